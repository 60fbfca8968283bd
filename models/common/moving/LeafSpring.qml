import Armourer

// A leaf spring. It is held at the first point of its path, and bends with the value of `by`.
Driven {
    id: leaf
    required property var path    // its shape from the side: x,z, x,z ...
    required property real bends  // how far it bends, in degrees
    property real width: 0.05
    property real thickness: 0.008
    property real middle: 0       // the y coordinate of its middle
    property real round: 0.04
    position: Qt.vector3d(path[0], leaf.middle, path[1]); swings: [0,bends]
    Strip { material: "spring"; width: leaf.width; middle: leaf.middle; thickness: leaf.thickness; round: leaf.round; path: leaf.path }
}
