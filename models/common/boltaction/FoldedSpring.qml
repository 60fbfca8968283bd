import Armourer

// Two legs of the flat W-shaped spring in a rifle's magazine.
Node {
    id: fold
    required property real from // the x coordinate of the round's base
    required property real to   // the x coordinate of the round's shoulder
    property real thickness: 0.005
    property real height        // distance to the next two legs
    component Leg: Strip {
        property real side
        material: "spring"; width: 0.055; thickness: fold.thickness
        position: Qt.vector3d((fold.from + fold.to) / 2, 0, side * fold.height / 4); path: [(fold.to - fold.from) / 2,0, (fold.from - fold.to) / 2,0]
        angles: Qt.vector3d(0, side * Math.atan2(fold.height / 2, fold.from - fold.to) * 180 / Math.PI, 0)
    }
    Leg { side: 1 }
    Leg { side: -1 }
}
