import QtQuick
import Armourer

// Two legs of the flat spring in a rifle's magazine, which is bent like a W.
Node {
    id: fold
    required property real from // the round's base,
    required property real to   // its shoulder
    property real wide: 0.055
    property real thickness: 0.005
    property real height        // to the next two
    component Leg: Strip {
        property real side
        material: "spring"; width: fold.wide; thickness: fold.thickness
        position: Qt.vector3d((fold.from + fold.to) / 2, 0, side * fold.height / 4); path: [(fold.to - fold.from) / 2,0, (fold.from - fold.to) / 2,0]
        angles: Qt.vector3d(0, side * Math.atan2(fold.height / 2, fold.from - fold.to) * 180 / Math.PI, 0)
    }
    Leg { side: 1 }
    Leg { side: -1 }
}
