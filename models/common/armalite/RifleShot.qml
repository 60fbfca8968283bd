import Armourer

// A 5.56 x 45 mm shot with its flashes. Conditions in scenes can use its `bullet`.
// The bore is at z 0, the closed bolt's face at x 0.
Node {
    id: shot
    required property real muzzle // the x coordinate of the muzzle, with the device on it
    property real bareMuzzle: muzzle
    property real silencedMuzzle: muzzle
    FlyingBullet { id: bullet; from: "-0.25,0,0"; to: Qt.vector3d(shot.muzzle, 0, 0); flash: flash }
    Flash {
        id: flash
        soundDefault: "shotRifle"; soundMuzzle: "shotRifle"; soundSilent: "shotSilenced"
        bare: Particles { position: Qt.vector3d(shot.bareMuzzle, 0, 0); angles: "0,180,0"; size: 1.2 }
        braked: Particles { position: Qt.vector3d(shot.muzzle, 0, 0); angles: "0,180,0"; size: 0.6 }
        silenced: Particles { position: Qt.vector3d(shot.silencedMuzzle, 0, 0); angles: "0,180,0"; size: 0.15; smoke: 2 }
        atChamber: Particles { position: "0.2,-0.09,0"; angles: "0,0,270"; size: 0.15; smoke: 0.5 }
    }
}
