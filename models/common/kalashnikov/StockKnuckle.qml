import Armourer

// The part of a Kalashnikov's stock that hangs on the hinge.
Block {
    property real side: 1 // -1: on the right
    material: "nitrided"; width: 0.055; middle: 0.095 * side; bevel: 0.006; round: 0.012; corners: [1.085,-0.105, 1.20,0.025]
    Extrusion { width: 0.14; bevel: 0.016; round: 0.02; outline: [1.09,0.045, 1.09,-0.12, 1.135,-0.12, 1.20,-0.075, 1.20,0.015, 1.165,0.045] }
}
