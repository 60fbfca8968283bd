import QtQuick
import Armourer

// A coil spring with what presses it: its free end follows a place on another part, or is led as any Driven.
//
//     Coil { follows: springSeat; by: !guide.Off; from: -1.35; to: -0.31; pressedTo: -0.45; axis: -0.145; turns: 24 }
Detail {
    id: coil
    required property real from      // x of its free end,
    required property real to        // of the other,
    required property real pressedTo // and of the free one when it is pressed flat
    property real axis: 0            // z of it
    property real middle: 0          // y of it
    property alias follows: free.follows
    property alias by: free.by
    property alias led: free.led
    property alias when: free.when
    property alias radius: turns.radius
    property alias wire: turns.wire
    property alias turns: turns.turns
    Driven { id: free; position: Qt.vector3d(coil.from, coil.middle, coil.axis); slidesTo: Qt.vector3d(coil.pressedTo, coil.middle, coil.axis) }
    Spring { id: turns; from: coil.from; to: coil.to; axis: coil.axis; middle: coil.middle; pressedBy: free }
}
