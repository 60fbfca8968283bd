import Armourer

// A trigger with a curved blade, as most self-loading rifles and machine guns
// have it. It turns about an axle inside the weapon.
Trigger {
    id: trigger
    required property real x   // the x coordinate of the blade's middle, where it comes out of the housing
    required property real top // the z coordinate of the same place
    required property real tip // the z coordinate of its lower end
    property real width: 0.046
    function at(...way) { return way.map((v, i) => i % 2 ? top + v * (top - tip) : x + v * (top - tip)) } // x,z ... from its root, in lengths of the blade
    position: Qt.vector3d(x, 0, top + 0.22); swings: [100,88]
    Extrusion { width: trigger.width; bevel: 0.009; round: 0.05
        outline: trigger.at(-0.26,0, 0.27,0, 0.25,-0.38, 0.13,-0.72, -0.13,-1.00, -0.22,-0.95, -0.06,-0.66, -0.02,-0.30) }
}
