import Armourer

// A short tube with a red dot, clamped to the top rail by a screw on either side.
RailSight {
    id: sight; material: "anodised"
    property real rail // the z coordinate of its middle, 0.065 above the surface on which it sits
    readonly property real axis: rail + 0.05
    accessory: true; mass: 0.1
    fittedAt: Qt.vector3d(0, 0, rail)
    Stretch { to: Qt.vector3d(0, 0, sight.rail + 0.2); letGo: Stretch.Home }
    soundFallDown: "fallPolymer"
    Extrusion { width: 0.11; bevel: 0.01; round: 0.015
        outline: [-0.16,sight.rail - 0.067, -0.16,sight.rail - 0.02, 0.16,sight.rail - 0.02, 0.16,sight.rail - 0.067] }
    Lathe { axis: sight.axis; profile: [-0.20,0.062, -0.20,0.08, 0.18,0.08, 0.18,0.062] }
    Rod { material: "lens"; axis: sight.axis; from: -0.185; to: -0.175; radius: 0.063 }
    Rod { material: "lens"; axis: sight.axis; from: 0.16; to: 0.17; radius: 0.063 }
    ClampScrew { x: 0; z: sight.rail - 0.045; wall: 0.055; by: sight.held || sight.Off }
    ClampScrew { x: 0; z: sight.rail - 0.045; wall: -0.055; by: sight.held || sight.Off }
}
