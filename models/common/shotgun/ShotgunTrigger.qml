import Armourer

// A shotgun's trigger: a thin blade that hangs from its pin.
Trigger {
    id: trigger; material: "blued"
    required property real pinX
    property real pinZ: -0.095
    position: Qt.vector3d(pinX, 0, pinZ); swings: [187,167]; blockedFraction: 0.15
    Extrusion { width: 0.04; bevel: 0.01; round: 0.02
        outline: [-0.015,0, 0.02,0, 0.018,-0.065, 0,-0.115, -0.035,-0.161, -0.05,-0.153, -0.03,-0.105,
            -0.018,-0.06].map((v, i) => v + (i % 2 ? trigger.pinZ : trigger.pinX)) }
    TouchBox { position: Qt.vector3d(trigger.pinX - 0.015, 0, trigger.pinZ - 0.095); size: "0.07,0.07,0.11" }
}
