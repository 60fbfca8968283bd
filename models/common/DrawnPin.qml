import QtQuick
import Armourer

// A pin through the whole weapon, drawn out by its head on the right.
SlidingPart {
    id: pin
    required property real x
    required property real z
    property real wall: 0.125 // distance of the head from the middle of the weapon
    angles: "0,0,90"; toAngle: "0,0,90"; mass: 0.03
    home: Qt.vector3d(x, 0, z); seat: 0.12
    Stretch { to: Qt.vector3d(pin.x, -0.16 - pin.wall, pin.z); byItself: true }
    soundIn: "pinIn"; soundOut: "pinOut"
    Pin { x: pin.x; z: pin.z; profile: [-0.022,0, -0.022,0.026, 0,0.026, 0.005,0.016, 2 * pin.wall,0.016,
            2 * pin.wall,0].map((v, i) => i % 2 ? v : v - pin.wall) }
    TouchBox { position: Qt.vector3d(pin.x, -0.02, pin.z); size: Qt.vector3d(0.08, 2 * pin.wall + 0.04, 0.08) }
}
