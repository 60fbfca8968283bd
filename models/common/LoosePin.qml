import QtQuick
import Armourer

// A pin through the weapon that a finger pushes out completely, to the left.
SlidingPart {
    id: pin
    required property real x
    required property real z
    required property real half // half the width of the parts through which it goes
    mass: 0.02; angles: "0,0,90"
    home: Qt.vector3d(x, 0, z)
    Stretch { to: Qt.vector3d(pin.x, 0.34, pin.z); byItself: true }
    sounds: "pin"
    Pin { x: pin.x; z: pin.z; profile: [-pin.half,0, -pin.half,0.018, pin.half,0.018, pin.half,0.028, pin.half + 0.018,0.028, pin.half + 0.018,0] }
    TouchBox { position: Qt.vector3d(pin.x, 0, pin.z); size: "0.08,0.29,0.08" }
}
