import Armourer

// The rounds of a pistol: the shot, the round that moves from the magazine into the chamber and out, the cases that
// are thrown out, and a box of rounds on the table. Conditions in scenes can use its `feed` and `bullet`.
Node {
    id: rounds
    required property real muzzle // the x coordinate of the muzzle
    property real flash: 0.8
    property vector3d box: "2.4,-0.07,-2.3"
    property alias muzzleSpeed: feed.muzzleSpeed
    property alias bolt: feed.bolt
    property alias extractor: feed.extractor
    property alias ramp: feed.ramp
    property alias rampAngle: feed.rampAngle
    property alias ejectsAt: feed.ejectsAt
    property alias ejectAngle: feed.ejectAngle
    property alias reachesRoundsWhen: feed.reachesRoundsWhen
    property alias keepsRoundWhen: feed.keepsRoundWhen
    PistolCases {}
    Shot { sound: "shotPistol"; flash: rounds.flash; from: "-0.2,0,0"; muzzle: Qt.vector3d(rounds.muzzle, 0, 0) }
    Feed { id: feed; muzzleSpeed: 400; recoilDriven: true; ramp: "0.26,0,-0.065"; ejectsAt: 0.34; rampAngle: "0,10,0" }
    AmmoBox { position: rounds.box }
}
