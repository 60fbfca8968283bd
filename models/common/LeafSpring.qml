import QtQuick
import Armourer

// A leaf spring: held at its path's first end, it bends as far as what works it has come.
Driven {
    id: leaf
    required property var path    // seen from the side: x,z, x,z ...
    required property real bends  // degrees
    property real wide: 0.05
    property real thick: 0.008
    property real beside: 0       // the weapon's middle
    property real round: 0.04
    position: Qt.vector3d(path[0], beside, path[1]); swings: [0,bends]
    Strip { material: "spring"; width: leaf.wide; middle: leaf.beside; thickness: leaf.thick; round: leaf.round; path: leaf.path }
}
