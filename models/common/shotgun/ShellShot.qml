import Armourer

// A shotgun's shot: the charge on its way to the muzzle, and its flash. Most shotguns have the bore at z 0.10.
Node {
    id: shot
    property vector3d from: Qt.vector3d(0.12, 0, muzzle.z) // just in front of the chamber
    required property vector3d muzzle
    property alias muffledWhen: flash.muffledWhen
    Flash {
        id: flash; soundDefault: "shotShotgun"; soundSilent: "shotSilenced"
        bare: Particles {}
        silenced: Particles { size: 0.6; smoke: 2 }
    }
    Projectile {
        id: bullet
        barrelWay: Way { from: shot.from; to: shot.muzzle }
        flash: flash
        Lathe { material: "steel"; profile: [0.05,0.04, 0,0.04, -0.02,0.03] }
    }
}
