import QtQuick
import Armourer

CoilTurn { // two legs of the flat spring in a rifle's magazine, which is bent like a W
    id: fold
    required property real from // the round's base,
    required property real to   // its shoulder
    property real wide: 0.055
    property real thickness: 0.005
    length: from - to; folded: true
    component Leg: Strip { material: "spring"; width: fold.wide; thickness: fold.thickness; position: Qt.vector3d((fold.from + fold.to) / 2, 0, 0); path: [(fold.to - fold.from) / 2,0, (fold.from - fold.to) / 2,0] }
    rising: Leg { id: upperLeg }
    falling: Leg { id: lowerLeg }
}
