import Armourer

// A rifle's thin, curved trigger, whose axis is at z -0.13.
Trigger {
    id: trigger
    required property real x
    property real tip: -0.35 // the z coordinate of its lower end
    function at(...way) { return way.map((v, i) => i % 2 ? -0.13 + v * (-0.13 - tip) : trigger.x + v) } // x,z ...: x from its root, z upward in lengths of the blade
    position: Qt.vector3d(x, 0, -0.13); swings: [187,160]
    Extrusion { width: 0.042; round: 0.06; bevel: 0.007
        outline: trigger.at(-0.020,0.07, 0.020,0.07, 0.032,-0.42, 0.040,-0.72, -0.004,-1.02, -0.022,-0.96, 0.006,-0.68, -0.012,-0.35) }
    TouchBox { position: Qt.vector3d(trigger.x + 0.01, 0, (trigger.tip - 0.21) / 2); size: "0.07,0.06,0.15" }
}
