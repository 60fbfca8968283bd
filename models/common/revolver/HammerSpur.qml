import QtQuick
import Armourer

// What a thumb draws a hammer by: broader than that, and chequered on top.
Loft {
    id: spur
    required property list<real> line // its upper side, x,z from the hammer to the tip
    property string finish: "blued"
    property real thick: 0.036
    property real lean: 0.012   // its lower side lies so much further back
    material: finish; widths: [0.08, 0.105, 0.115, 0.095]; oval: [0.5]; bevel: 0.015
    top: line; bottom: line.map((at, i) => i % 2 ? at - thick : at + lean)
    Strip { material: spur.finish; checkered: true; width: 0.085; thickness: 0.010; round: 0.1; path: spur.line }
}
