import Armourer

// The rounds of a submachine gun: the shot, the feed, the cases that are thrown out, and a box of rounds
// on the table. Conditions in scenes can use its `feed` and `bullet`.
Node {
    id: rounds
    required property real face   // the x coordinate of the closed bolt's face
    required property real muzzle // the x coordinate of the muzzle
    required property vector3d box
    property real flash: 0.7
    property real quiet: muzzle // the x coordinate of the silencer's mouth
    property string sound: "shotSubmachineGun"
    readonly property real k: 1 / mmPerUnit
    readonly property alias feed: feed // for open bolts, which fire the round in it
    property alias muzzleSpeed: feed.muzzleSpeed
    property alias ramp: feed.ramp
    property alias ejectsAt: feed.ejectsAt
    property alias ejectAngle: feed.ejectAngle
    property alias risesEarly: feed.risesEarly
    property alias reachesRoundsWhen: feed.reachesRoundsWhen
    property alias flyOutForce: cases.flyOutForce // more, where cases would heap up on the gun
    Cases { id: cases; flyOutForce: 2.5; maxRandomForce: 1 } // they stay on the screen
    Shot {
        sound: rounds.sound; flash: rounds.flash; from: Qt.vector3d(rounds.face - 34 * k, 0, 0); muzzle: Qt.vector3d(rounds.muzzle, 0, 0)
        silenced: Particles { position: Qt.vector3d(rounds.quiet, 0, 0); angles: "0,180,0"; size: 0.2; smoke: 0.6 }
    }
    Feed {
        id: feed
        recoilDriven: true; muzzleSpeed: 400; face: Qt.vector3d(rounds.face, 0, 0)
        ramp: Qt.vector3d(rounds.face + 23 * k, 0, -10 * k); ejectsAt: rounds.face + 54 * k; rampAngle: "0,9,0"
    }
    AmmoBox { position: rounds.box }
}
