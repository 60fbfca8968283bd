import QtQuick
import Armourer

// A shot of the scene's cartridge: the bullet on its way through the barrel, flash and sound at the muzzle. Conditions
// find its `bullet`.
Node {
    id: shot
    required property vector3d from   // just ahead of the chamber
    required property vector3d muzzle
    required property string sound
    property real flash: 1            // a rifle's
    FlyingBullet { id: bullet; from: shot.from; to: shot.muzzle; flame: flame }
    Flash {
        id: flame
        soundDefault: shot.sound
        psDefault: Particles { size: shot.flash }
    }
}
