import Armourer

// The firing pin: driven in by the last of the hammer's way, thrown back by its spring.
DrivenRod {
    by: hammer.pushed; led: [0,1, 0.06,0]
}
