import Armourer

// A charging handle that comes out of the carrier at the end of its slot, once the recoil spring is unlatched. The
// scene shapes the knob. The scene must have a `carrier` and a `recoil`.
SlidingPart {
    id: handle; material: "nitrided"
    required property real x
    required property real z
    fittedTo: carrier
    handsTo: carrier; handsWhen: handle.On && (recoil.On || carrier.back < 0.99)
    tableAngles: "90,0,0"; mass: 0.04; handAngles: "90,0,0"
    fittedAt: Qt.vector3d(x, 0, z)
    Stretch { to: Qt.vector3d(handle.x, -0.28, handle.z); byItself: true; time: 0.15 }
    fitsWhen: carrier.On && carrier.back > 0.99
    soundIn: "latchLight"
    Pin { x: handle.x; z: handle.z; radius: 0.013; from: -0.02; to: -0.12 }
    TouchBox { position: Qt.vector3d(handle.x, -0.15, handle.z); size: "0.12,0.13,0.13" }
    TouchBox { position: Qt.vector3d(handle.x, 0.11, handle.z); size: "0.14,0.03,0.10" } // when the weapon is turned over, a finger moves it through the wall
}
