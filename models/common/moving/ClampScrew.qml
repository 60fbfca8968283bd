import Armourer

// A winged screw across the weapon that clamps a sight or a grip on its rail. It is turned open while `by` holds.
Driven {
    id: screw
    required property real x
    required property real z
    property real wall: -0.065 // the y coordinate of the surface from which it stands out; below 0: on the right side
    readonly property real side: wall < 0 ? -1 : 1
    material: "steel"
    position: Qt.vector3d(x, wall, z); swings: [0,110]
    Pin { x: screw.x; z: screw.z; radius: 0.021; from: screw.wall - 0.015 * screw.side; to: screw.wall + 0.018 * screw.side }
    Block { width: 0.016; middle: screw.wall + 0.024 * screw.side; bevel: 0.004; round: 0.008
        corners: [screw.x - 0.045,screw.z - 0.010, screw.x + 0.045,screw.z + 0.010] }
}
