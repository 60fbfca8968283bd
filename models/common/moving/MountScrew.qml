import Armourer

// A slotted screw on the left side, or on the right if `wall` is below 0. It turns when the part that it holds comes off.
Piece {
    id: screw
    required property real x
    required property real z
    required property real wall // the y coordinate of the surface in which it sits
    property real r: 0.026
    property int flutes: 0
    readonly property int side: wall < 0 ? -1 : 1
    position: Qt.vector3d(x, wall, z); swings: [0,170]
    Pin { x: screw.x; z: screw.z; flutes: screw.flutes; depth: 0.003; radius: screw.r; from: screw.wall; to: screw.wall + screw.side * screw.r }
    Block { material: "engraved"; width: 0.002; middle: screw.wall + screw.side * screw.r; bevel: 0
        corners: [screw.x - screw.r * 0.9,screw.z - 0.003, screw.x + screw.r * 0.9,screw.z + 0.003] }
}
