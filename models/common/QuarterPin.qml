import QtQuick
import Armourer

// A pin across the weapon with a lever on its right end. Turning the lever frees the pin, which then comes out on the right.
SlidingPart {
    id: pin
    required property real x
    required property real z
    property real wall: 0.10 // distance of the head from the middle of the weapon
    property real lever: 0.15 // how far the lever reaches forward; below 0: to the rear
    angles: "90,0,0"; mass: 0.04
    home: Qt.vector3d(x, 0, z); toAngle: "0,75,0"
    Stretch { name: "Turned"; turnsTo: "0,75,0"; byItself: true; time: 0.12 }
    Stretch { to: Qt.vector3d(pin.x, -0.20 - pin.wall, pin.z); byItself: true; time: 0.18 }
    sounds: "latchLight"
    Pin { x: pin.x; z: pin.z; bevel: 0.005; profile: [-0.016,0, -0.016,0.025, 0,0.025, 0,0.016, 2.1 * pin.wall,0.016,
            2.1 * pin.wall,0].map((v, i) => i % 2 ? v : v - pin.wall) }
    Extrusion { width: 0.013; middle: -0.008 - pin.wall; bevel: 0.004; round: 0.012
        outline: [pin.x + pin.lever / 7,pin.z - 0.018, pin.x + pin.lever / 7,pin.z + 0.018, pin.x - pin.lever,pin.z + 0.012, pin.x - pin.lever,pin.z - 0.012] }
    TouchBox { position: Qt.vector3d(pin.x - pin.lever / 2, 0, pin.z); size: Qt.vector3d(Math.abs(pin.lever) + 0.08, 2.4 * pin.wall, 0.07) }
}
