import Armourer

// A slotted screw on the left side, or on the right if `wall` is below 0. Its `by` turns it, and brings it out by `rises`:
// `by: scope.out`, as the part comes off that it holds.
Driven {
    id: screw
    required property real x
    required property real z
    required property real wall // the y coordinate of the surface in which it sits
    property real r: 0.026
    property int flutes: 0
    property real rises: 0
    readonly property int side: wall < 0 ? -1 : 1
    position: Qt.vector3d(x, wall, z); swings: [0,170]
    Driven {
        by: screw.moved; slidesBy: Qt.vector3d(0, screw.side * screw.rises, 0)
        Pin { x: screw.x; z: screw.z; flutes: screw.flutes; depth: 0.003; radius: screw.r
            from: screw.wall - screw.side * screw.rises; to: screw.wall + screw.side * screw.r }
        Block { material: "engraved"; width: 0.002; middle: screw.wall + screw.side * screw.r; bevel: 0
            corners: [screw.x - screw.r * 0.9,screw.z - 0.003, screw.x + screw.r * 0.9,screw.z + 0.003] }
    }
}
