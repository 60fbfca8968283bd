import Armourer

// A Birdcage flash hider that can be unscrewed.
MuzzleDevice {
    id: hider
    property real muzzle: -1.985 // the x coordinate of its front end
    onlyForFiring: true
    tableAngles: "0,0,0"; mass: 0.05
    fittedAt: Qt.vector3d(muzzle + 0.105, 0, 0)
    Stretch { name: "OnThread"; to: Qt.vector3d(hider.muzzle + 0.03, 0, 0); turnsTo: "720,0,0"; byItself: true; time: 0.5 }
    sounds: "screw"
    Birdcage { muzzle: hider.muzzle }
}
