import QtQuick
import Armourer

// A leaf spring. It is held at the first point of its path, and bends with the value of `by`.
Driven {
    id: leaf
    required property var path    // its shape from the side: x,z, x,z ...
    required property real bends  // how far it bends, in degrees
    property real wide: 0.05
    property real thick: 0.008
    property real beside: 0       // the y coordinate of its middle
    property real round: 0.04
    position: Qt.vector3d(path[0], beside, path[1]); swings: [0,bends]
    Strip { material: "spring"; width: leaf.wide; middle: leaf.beside; thickness: leaf.thick; round: leaf.round; path: leaf.path }
}
