import Armourer

// The scene's bullet, on its way through the barrel and beyond.
Projectile {
    id: shot
    required property vector3d from // just in front of the chamber
    required property vector3d to   // the muzzle
    barrelWay: Way { from: shot.from; to: shot.to }
    Bullet {}
}
