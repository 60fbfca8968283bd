import QtQuick
import Armourer

// What a pistol fires: the shot, the round on its way from the magazine into the chamber and out, the cases that it leaves,
// and a box of rounds on the table. Conditions find its feed and its bullet.
Node {
    id: rounds
    required property real muzzle // x of it
    property real flash: 0.8
    property vector3d box: "2.3,-0.07,0.95"
    property alias muzzleSpeed: feed.muzzleSpeed
    property alias bolt: feed.bolt
    property alias extractor: feed.extractor
    property alias ramp: feed.ramp
    property alias rampAngle: feed.rampAngle
    property alias ejectsAt: feed.ejectsAt
    property alias ejectAngle: feed.ejectAngle
    property alias takesRounds: feed.takesRounds
    property alias fallsOut: feed.fallsOut
    PistolCases {}
    Shot { sound: "shotPistol"; flash: rounds.flash; from: "-0.2,0,0"; muzzle: Qt.vector3d(rounds.muzzle, 0, 0) }
    MagazineFeed { id: feed; muzzleSpeed: 400; ramp: "0.26,0,-0.065"; ejectsAt: 0.34; rampAngle: "0,10,0" }
    AmmoBox { position: rounds.box }
}
