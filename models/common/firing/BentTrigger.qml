import Armourer

// The trigger of most submachine guns: a bent blade. It turns about a pin far above, so its tip moves nearly straight back.
Trigger {
    id: trigger
    required property real x     // the x coordinate of the blade's root
    required property real z     // the z coordinate of the root, which the housing hides
    required property real tip   // the z coordinate of the tip
    property real pin: 0.21      // height of the pin above the root
    property real width: 0.05
    function at(...way) { return way.map((v, i) => i % 2 ? z + v * (z - tip) : x + v) } // x,z ...: x from its root, z upward in lengths of the blade
    position: Qt.vector3d(x, 0, z + pin); swings: [100,88]; blockedFraction: 0.25
    Extrusion { width: trigger.width; bevel: 0.010; round: 0.05
        outline: trigger.at(-0.036,0, 0.040,0, 0.036,-0.28, 0.018,-0.56, -0.010,-0.84, -0.040,-1, -0.072,-0.96, -0.050,-0.78, -0.032,-0.55, -0.028,-0.28) }
}
