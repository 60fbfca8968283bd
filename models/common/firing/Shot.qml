import Armourer

// A shot of the scene's cartridge: the bullet that flies through the barrel, and flash and sound at the muzzle.
// Conditions in scenes can use its `bullet`.
Node {
    id: shot
    required property vector3d from   // just in front of the chamber
    required property vector3d muzzle
    property vector3d bareMuzzle      // without the brake or flash hider on it
    required property string sound
    property real flash: 1            // size of the flash; 1 for rifles
    property alias silenced: flash.silenced
    FlyingBullet { id: bullet; from: shot.from; to: shot.muzzle; flash: flash }
    Flash {
        id: flash
        soundDefault: shot.sound; soundMuzzle: shot.sound
        bare: Particles { position: shot.bareMuzzle; angles: "0,180,0"; size: shot.flash }
        braked: Particles { size: shot.flash * 0.5 }
    }
}
