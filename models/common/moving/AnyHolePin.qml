import Armourer

// One of several identical pins, pushed in from the left. The scene says which holes they fit.
AnyHolePart {
    id: pin
    required property real x
    required property real z
    property real r: 0.018
    property real half: 0.108 // half its length, without the head
    property real tail: half // how far it reaches to the right
    fittedAt: Qt.vector3d(x, 0, z); mass: 0.02; sounds: "pin"; material: "nitrided"
    Stretch { to: Qt.vector3d(pin.x, 0.32, pin.z); byItself: true }
    Pin { x: pin.x; z: pin.z; profile: [-pin.tail,0, -pin.tail,pin.r, pin.half,pin.r, pin.half,pin.r + 0.008, pin.half + 0.011,pin.r + 0.008,
            pin.half + 0.018,pin.r, pin.half + 0.018,pin.r * 0.55, pin.half + 0.011,pin.r * 0.4, pin.half + 0.011,0] }
    TouchBox { position: Qt.vector3d(pin.x, 0.11, pin.z); size: "0.09,0.05,0.09" }
}
