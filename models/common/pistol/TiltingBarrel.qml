import QtQuick
import Armourer

// A barrel whose square block fills the ejection port, and so locks in the slide, until the frame draws it down by the cam
// below. Off the frame it tips out of the slide the same way, once the recoil spring is out. Its scene has a slide and a recoil.
StayingPart {
    required property real muzzle    // x of its end
    required property real roof      // z of its block's top
    property real neck: 0.067        // its radius behind the muzzle
    readonly property real origin: muzzle + 0.09
    lockedFor: 0.06; unlocked: "0,1.3,0"
    position: "0.45,0,1.35"; mass: 0.12
    home: Qt.vector3d(origin, 0, 0)
    Stretch { name: "Tilting"; to: Qt.vector3d(origin + 0.03, 0, -0.02); turnsTo: "0,6,0" }
    Stretch { name: "Tilted"; to: Qt.vector3d(origin + 0.10, 0, -0.08); turnsTo: "0,9,0"; letGo: Stretch.Stays }
    Stretch { to: Qt.vector3d(origin + 0.55, 0, -0.42); turnsTo: "0,12,0"; letGo: Stretch.Off }
    leavesWhen: slide.Off && recoil.Off; fitsWhen: slide.Off
    sounds: "latchLight"
    Lathe { profile: [muzzle,0.045, muzzle,0.06, muzzle + 0.01,0.067, muzzle + 0.17,0.067, muzzle + 0.21,neck, -0.35,neck, -0.35,0.05] }
    Extrusion { width: 0.165; bevel: 0.012; outline: [-0.34,-0.07, -0.34,roof, 0.0,roof, 0.0,-0.05, -0.03,-0.07] }
    Extrusion { width: 0.09; bevel: 0.006; round: 0.012; outline: [-0.30,-0.06, -0.285,-0.14, -0.24,-0.205, -0.12,-0.205, -0.12,-0.16, -0.05,-0.13, -0.03,-0.06] }
}
