import QtQuick
import Armourer

// The flashes of a rifle for 5.56 x 45 mm. The bore lies at z 0, the closed bolt's face at x 0.
Flash {
    id: flame
    property real muzzle                  // x, with what is on it
    property real bareMuzzle: muzzle
    property real silencedMuzzle: muzzle
    position: Qt.vector3d(flame.muzzle, 0, 0)
    soundDefault: "shotRifle"; soundMuzzle: "shotRifle"; soundSilent: "shotSilenced"
    psDefault: Particles { position: Qt.vector3d(flame.bareMuzzle, 0, 0); angles: "0,180,0"; size: 1.2 }
    psMuzzle: Particles { position: Qt.vector3d(flame.muzzle, 0, 0); angles: "0,180,0"; size: 0.6 }
    psSilencer: Particles { position: Qt.vector3d(flame.silencedMuzzle, 0, 0); angles: "0,180,0"; size: 0.15; smoke: 2 }
    psChamber: Particles { position: "0.2,-0.09,0"; angles: "0,0,270"; size: 0.15; smoke: 0.5 }
}
