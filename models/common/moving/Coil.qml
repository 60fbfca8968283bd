import Armourer

// A coil spring whose free end is pressed. The end follows a point on another part, or is moved by a value like any Driven.
//
//     Coil { follows: springSeat; from: -1.35; to: -0.31; pressedTo: -0.45; axis: -0.145; turns: 24 }
Piece {
    id: coil
    property alias by: end.by
    property alias led: end.led
    property alias follows: end.follows
    property alias followsWhen: end.followsWhen
    property alias when: end.when
    required property real from      // the x coordinate of its free end
    required property real to        // that of its other end
    required property real pressedTo // that of its free end when the spring is fully compressed
    property real axis: 0            // the z coordinate of its axis
    property real middle: 0          // the y coordinate of its axis
    property real radius: 0.03
    property real wire: 0.01
    property int turns: 12
    Driven { id: end; position: Qt.vector3d(coil.from, coil.middle, coil.axis); slidesTo: Qt.vector3d(coil.pressedTo, coil.middle, coil.axis) }
    Spring { from: coil.from; to: coil.to; axis: coil.axis; middle: coil.middle; radius: coil.radius; wire: coil.wire; turns: coil.turns; pressedBy: end }
}
