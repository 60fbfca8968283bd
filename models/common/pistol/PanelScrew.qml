import Armourer

// The screw that holds the panels of a grip, with a head on both sides. Shapes
// that are pressed into the panels do not affect it.
ScrewHead {
    id: screw
    required property point at // x and z of its middle
    required property real out // distance of its heads' outer ends from the weapon's middle
    material: "blued"
    x: 0; z: 0; position: Qt.vector3d(at.x, 0, at.y)
    wall: out - tall; turned: (at.x * 611 - at.y * 373) % 75
    ScrewHead { x: 0; z: 0; r: screw.r; wall: -screw.wall; turned: screw.turned + 50 }
}
