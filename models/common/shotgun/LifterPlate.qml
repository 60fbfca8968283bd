import Armourer

// The visible part that lifts the shells: two arms with a plate between them. The scene must have a part called `lifter`.
DrivenPlate {
    material: "blued"
    by: lifter.lift; at: "1.12,0,-0.02"; swings: [0,12]
    width: 0.010; middle: 0.047; bothSides: true; round: 0.01
    outline: [1.15,-0.04, 1.15,0.0, 1.08,0.0, 0.93,-0.05, 0.82,-0.085, 0.50,-0.09, 0.47,-0.108, 0.84,-0.108, 0.96,-0.075, 1.10,-0.04]
    Block { width: 0.09; bevel: 0.003; corners: [0.47,-0.109, 0.80,-0.099] }
}
