import QtQuick
import Armourer

// A plain pin through the receiver, pushed out to the right.
SlidingPart {
    id: pin
    required property real x
    required property real z
    property real r: 0.017
    property real half: 0.08 // half its length
    mass: 0.02; toAngle: "90,0,0"; angles: "90,0,0"; seat: 0.12
    home: Qt.vector3d(x, 0, z)
    Stretch { to: Qt.vector3d(pin.x, -0.25, pin.z); byItself: true }
    soundIn: "pinIn"; soundOut: "pinOut"
    Pin { x: pin.x; z: pin.z; radius: pin.r; length: 2 * pin.half }
    TouchBox { position: Qt.vector3d(pin.x, 0, pin.z); size: Qt.vector3d(0.09, 2 * pin.half + 0.01, 0.09) }
}
