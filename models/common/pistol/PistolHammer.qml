import Armourer

// A pistol's hammer, which can be cocked by the trigger, the slide or a finger. A strut on a pin in the hammer drives
// it forward. The scene must have a `trigger`, and a `strutSpring` behind the magazine.
Hammer {
    id: hammer
    required property vector3d axle
    readonly property vector3d pin: axle.plus(Qt.vector3d(0.0295, 0, 0.0052))
    readonly property vector3d foot: strutSpring.at
    position: axle; swings: [40,100]; raisedBy: trigger
    cam: [0,40, 0.35,100]
    soundMisFire: "soundDryFire"
    TouchBox { position: Qt.vector3d(hammer.axle.x + 0.055, 0, 0.03); size: "0.20,0.17,0.18" }
    Pin { material: "steel"; x: hammer.pin.x; z: hammer.pin.z; radius: 0.009; length: 0.088 }
    Driven {
        id: strut
        follows: strutSpring.foot
        position: hammer.pin; angles: Qt.vector3d(0, 180 + Math.atan2(hammer.pin.x - hammer.foot.x, hammer.pin.z - hammer.foot.z) * 180 / Math.PI, 0)
        Strip {
            material: "steel"; width: 0.03; thickness: 0.02; round: 0.2
            path: [hammer.pin.x,hammer.pin.z, hammer.pin.x * 0.15 + hammer.foot.x * 0.85,hammer.pin.z * 0.62 + hammer.foot.z * 0.38,
                hammer.foot.x,hammer.foot.z]
        }
    }
}
