import Armourer

// The AK-74 and the rifles derived from it. Each model's own scene adds barrel, cover, furniture and steps.
KalashnikovAction {
    id: ak74; cartridge: "5.45x39"; material: "nitrided"
    hammer.strikesWhen: bolt.On; carrier.fitsWhen: !bolt.SlidingOut
    property real muzzle: -2.455 // the x coordinate of the muzzle's front end
    property string magazineMaterial: "polymer"
    property alias silencedFire: flash.silenced // the flash at the silencer's mouth
    readonly property alias boltSlidesOut: bolt.slidesOut
    property alias magazineShapes: magazine.data
    property alias magazineRibbed: magazine.ribbed
    property alias muzzleSpeed: feed.muzzleSpeed
    readonly property var follower: magazine.follower

    Ak74Magazine { id: magazine; finish: ak74.magazineMaterial; latches: ak74.magazineCatch }

    KalashnikovBolt { id: bolt; fittedTo: ak74.carrier }

    Cases { id: cases; maxRandomForce: 0.7 }
    Flash {
        id: flash
        soundDefault: "shotRifle"
        bare: Particles {}
        braked: Particles { size: 0.8; smoke: 1.2 }
    }

    FlyingBullet { id: bullet; from: "-0.28,0,0.02"; to: Qt.vector3d(ak74.muzzle, 0, 0.02) }

    Feed {
        id: feed
        face: bolt.face
        ramp: "0.22,0,-0.025"; ejectsAt: 0.30; rampAngle: "0,7,0"
        muzzleSpeed: 900
    }

    AmmoBox { position: "-1.1,-0.07,-1.5" }
}
