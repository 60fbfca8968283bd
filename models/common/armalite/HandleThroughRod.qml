import Armourer

// A charging handle that passes through carrier and piston rod, and so joins them. The scene shapes the knob. The scene
// must have a `carrier`, a `lower` and a `piston`.
SlidingPart {
    id: handle
    required property real z
    fittedTo: carrier
    handsTo: carrier; handsWhen: handle.On && (lower.On || carrier.back > 0.02)
    tableAngles: "90,0,0"; mass: 0.04; handAngles: "90,0,0"
    fittedAt: Qt.vector3d(0.085, 0, z)
    Stretch { to: Qt.vector3d(0.085, -0.28, handle.z); byItself: true }
    fitsWhen: carrier.Closed && piston.On
    soundIn: "latchLight"
    Pin { material: "parkerised"; x: 0.085; z: handle.z; radius: 0.013; from: 0.02; to: -0.125 }
    Driven { // its latch, inside the carrier
        by: handle.Sliding || handle.Off
        position: Qt.vector3d(0.085, 0, handle.z); homeAngles: "0,0,0"; endAngles: "0,0,14"
        Block { material: "steel"; width: 0.05; middle: -0.04; bevel: 0.002; corners: [0.070,handle.z + 0.012, 0.100,handle.z + 0.020] }
    }
    TouchBox { position: Qt.vector3d(0.09, -0.155, handle.z); size: "0.12,0.14,0.09" }
    TouchBox { position: Qt.vector3d(0.09, 0.11, handle.z); size: "0.14,0.03,0.10" } // when the weapon is turned over, a finger moves it through the wall
}
