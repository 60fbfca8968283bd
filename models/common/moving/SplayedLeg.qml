import Armourer

// One of the two thin legs of a bipod, each of which folds separately. They spread to the sides, and a little to the
// front and the rear, so that both can be seen.
FoldingPart {
    id: leg
    required property vector3d hinge // y below 0: the right leg
    required property real length
    readonly property int side: hinge.y < 0 ? -1 : 1
    startsOpen: true
    position: hinge; swings: [95,10]; sounds: "latchHeavy"
    Block { width: 0.070; middle: leg.hinge.y; bevel: 0.009; round: 0.02
        corners: [leg.hinge.x - 0.035,leg.hinge.z - 0.10, leg.hinge.x + 0.035,leg.hinge.z + 0.025] }
    Node {
        position: leg.hinge; angles: Qt.vector3d(14 * leg.side, -4 * leg.side, 0)
        Lathe { angles: "0,90,0"; profile: [-0.02,0, -0.02,0.034, leg.length * 0.9,0.030, leg.length,0.024, leg.length,0] }
        Extrusion { width: 0.085; bevel: 0.012; round: 0.02
            outline: [-0.07,0.01 - leg.length, -0.06,-0.03 - leg.length, 0.07,-0.03 - leg.length, 0.08,0.01 - leg.length] }
        // what is carried past behind it can be seen. Not near its hinge: barrels and screws come out there
        Passage { when: leg.openFraction > 0.5; position: Qt.vector3d(0, 0, -leg.length * 0.65); size: Qt.vector3d(0.3, 1, leg.length * 0.7) }
    }
}
