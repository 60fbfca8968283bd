import Armourer

// A speedloader whose knob releases six rounds. It is put onto the swung-out cylinder from behind. The scene must have
// a SwingOutCylinder.
Speedloader {
    id: speedloader
    property real axis: -0.15 // the z coordinate of the cylinder's axis
    mass: 0.1; seatRadius: 0.5
    fittedAt: Qt.vector3d(0.43, 0, speedloader.axis)
    Stretch { to: Qt.vector3d(0.78, 0, speedloader.axis) }
    fitsWhen: swungOut && rounds.Empty && speedloader.loaded
    thrownOffWhen: ejector.Pushed && ejector.out > 0.3
    releasesWhen: speedloaderLock.Open; refillsWhen: crane.On
    soundIn: "soundIn1"; soundOut: "soundOut1"; soundFallDown: "fallSteelLight"
    Lathe { material: "anodised"; axis: speedloader.axis; bevel: 0.01; profile: [0.435,0, 0.435,0.10, 0.45,0.205, 0.545,0.205, 0.56,0.19, 0.56,0] }
    // when the knob has been turned, a finger on it takes the whole loader
    TouchBox { position: Qt.vector3d(0.62, 0, speedloader.axis); size: "0.20,0.36,0.36" }
    Node { id: ring; position: Qt.vector3d(0.43, 0, speedloader.axis) }
    Toggle {
        id: speedloaderLock
        lockedWhen: !speedloader.On || !speedloader.loaded
        position: Qt.vector3d(0.62, 0, speedloader.axis); homeAngles: "0,0,0"; endAngles: "60,0,0"
        fingerWay: "0.25,0,0.25"; passes: true; handsTo: speedloader; handsWhen: !speedloader.loaded // drawn back it turns, too, and then comes along
        Notch { name: "Shut"; at: 0 }
        Notch { name: "Open"; at: 1; when: speedloader.On || !speedloader.loaded }
        Lathe { material: "aluminium"; axis: speedloader.axis; flutes: 24; depth: 0.008; bevel: 0.006
            profile: [0.56,0, 0.56,0.175, 0.60,0.175, 0.615,0.085, 0.69,0.085, 0.69,0] }
        // large, because the frame may hide the knob
        TouchBox { position: Qt.vector3d(0.59, 0, speedloader.axis); size: "0.30,0.44,0.44" }
    }
}
