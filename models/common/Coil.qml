import QtQuick
import Armourer

// A coil spring whose free end something presses: it follows a place on another part, or is led as any Driven.
//
//     Coil { follows: springSeat; by: !guide.Off; from: -1.35; to: -0.31; pressedTo: -0.45; axis: -0.145; turns: 24 }
Detail {
    id: coil
    property alias by: end.by
    property alias led: end.led
    property alias follows: end.follows
    property alias when: end.when
    required property real from      // x of its free end,
    required property real to        // of its other end,
    required property real pressedTo // and of its free end when it is pressed flat
    property real axis: 0            // z of it
    property real middle: 0          // y of it
    property real radius: 0.03
    property real wire: 0.01
    property int turns: 12
    Driven { id: end; position: Qt.vector3d(coil.from, coil.middle, coil.axis); slidesTo: Qt.vector3d(coil.pressedTo, coil.middle, coil.axis) }
    Spring { from: coil.from; to: coil.to; axis: coil.axis; middle: coil.middle; radius: coil.radius; wire: coil.wire; turns: coil.turns; pressedBy: end }
}
