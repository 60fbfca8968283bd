import Armourer

// A knurled screw across the weapon that clamps a sight or a grip on its rail. It turns while `by` holds.
Driven {
    id: screw
    required property real x
    required property real z
    property real wall: -0.065 // the y coordinate of the surface from which it stands out; below 0: on the right side
    readonly property real side: wall < 0 ? -1 : 1
    position: Qt.vector3d(x, wall, z); swings: [10,170]
    Pin { x: screw.x; z: screw.z; flutes: 26; depth: 0.0025; radius: 0.021; from: screw.wall - 0.015 * screw.side; to: screw.wall + 0.018 * screw.side }
}
