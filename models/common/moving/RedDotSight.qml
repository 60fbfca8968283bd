import Armourer

// A short tube with a red dot, clamped to the top rail by a screw that is loose while a finger holds the sight.
RailSight {
    id: sight; material: "anodised"
    property real rail // the z coordinate of its middle, 0.065 above the surface on which it sits
    readonly property real axis: rail + 0.05
    accessory: true; mass: 0.1
    fittedAt: Qt.vector3d(0, 0, rail)
    Stretch { to: Qt.vector3d(0, 0, sight.rail + 0.2) }
    soundFallDown: "fallPolymer"
    Extrusion { width: 0.11; bevel: 0.01; round: 0.015
        outline: [-0.16,sight.rail - 0.067, -0.16,sight.rail - 0.02, 0.16,sight.rail - 0.02, 0.16,sight.rail - 0.067] }
    Lathe { axis: sight.axis; profile: [-0.20,0.062, -0.20,0.08, 0.18,0.08, 0.18,0.062] }
    Rod { material: "lens"; axis: sight.axis; from: -0.185; to: -0.175; radius: 0.063 }
    Rod { material: "lens"; axis: sight.axis; from: 0.16; to: 0.17; radius: 0.063 }
    Driven {
        by: sight.held
        position: Qt.vector3d(0, 0.06, sight.rail - 0.045); swings: [0,170]
        Pin { x: 0; z: sight.rail - 0.045; flutes: 26; depth: 0.0025; radius: 0.022; from: 0.055; to: 0.08 }
    }
}
