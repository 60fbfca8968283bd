import Armourer

// A pin through the weapon that a finger pushes out completely.
SlidingPart {
    id: pin
    required property real x
    required property real z
    required property real half // half the width of the parts through which it goes; below 0 it comes out to the right, not to the left
    property real r: 0.018
    property real head: r + 0.01 // the radius of its head; r: it has none
    readonly property real side: half < 0 ? -1 : 1
    mass: 0.02; tableAngles: "0,0,90"
    fittedAt: Qt.vector3d(x, 0, z)
    Stretch { to: Qt.vector3d(pin.x, 0.34 * pin.side, pin.z); byItself: true }
    sounds: "pin"
    Pin { x: pin.x; z: pin.z; profile: [-pin.half,0, -pin.half,pin.r, pin.half,pin.r, pin.half,pin.head, pin.half + 0.018 * pin.side,pin.head,
            pin.half + 0.018 * pin.side,0] }
    TouchBox { position: Qt.vector3d(pin.x, 0, pin.z); size: "0.08,0.29,0.08" }
}
