import Armourer

// The chamber for the cleaning kit in a stock: the spring behind the case, and the lid that the case opens. The scene
// must have a `kitCase`.
Piece {
    id: trap
    required property real x   // the x coordinate of the case's front end
    property real z: -0.30
    required property real lid // the x coordinate of the lid
    Driven {
        id: kitSpring
        by: !kitCase.On && !kitCase.PressedIn
        position: Qt.vector3d(trap.x, 0, trap.z); slidesTo: Qt.vector3d(trap.x + 0.20, 0, trap.z)
        Rod { material: "steel"; axis: trap.z; from: trap.x - 0.015; to: trap.x; radius: 0.035 }
    }
    Spring { from: trap.x - 0.015; to: trap.x - 0.16; axis: trap.z; radius: 0.026; wire: 0.007; turns: 9; pressedBy: kitSpring }
    Driven {
        id: trapLid
        by: kitCase.Between
        position: Qt.vector3d(trap.lid, 0, trap.z + 0.07); swings: [100,20]
        Block { width: 0.12; bevel: 0.004; corners: [trap.lid - 0.009,trap.z - 0.07, trap.lid + 0.005,trap.z + 0.07] }
    }
}
