import Armourer

// The firing pin. The last part of the hammer's fall drives it in, and its spring pushes it back. The scene must have a
// `hammer`.
DrivenRod {
    by: hammer.back; led: [0,1, 0.06,0]
}
