import QtQuick
import Armourer

// What a submachine gun fires: the shot, the round on its way from the magazine into the chamber and out, the cases that it
// leaves, and a box of rounds on the table. Conditions find its feed and its bullet.
Node {
    id: rounds
    required property real face   // x of the closed bolt's
    required property real muzzle // and of that
    required property vector3d box
    property real flash: 0.7
    property real quiet: muzzle // x of a silencer's mouth
    property string sound: "shotSubmachineGun"
    readonly property real k: 1 / mmPerUnit
    readonly property alias feed: feed // for an open bolt, which fires it
    property alias muzzleSpeed: feed.muzzleSpeed
    property alias bolt: feed.bolt
    property alias ramp: feed.ramp
    property alias ejectsAt: feed.ejectsAt
    property alias ejectAngle: feed.ejectAngle
    property alias risesEarly: feed.risesEarly
    property alias takesRounds: feed.takesRounds
    property alias fallsOut: feed.fallsOut
    property alias lips: feed.lips
    property alias stack: feed.stack
    Cases {}
    FlyingBullet { id: bullet; from: Qt.vector3d(rounds.face - 34 * k, 0, 0); to: Qt.vector3d(rounds.muzzle, 0, 0); flame: flame }
    Flash {
        id: flame
        soundDefault: rounds.sound
        psDefault: Particles { size: rounds.flash }
        psSilencer: Particles { position: Qt.vector3d(rounds.quiet, 0, 0); angles: "0,180,0"; size: 0.2; smoke: 0.6 }
    }
    MagazineFeed {
        id: feed
        muzzleSpeed: 400
        ramp: Qt.vector3d(rounds.face + 23 * k, 0, -10 * k); ejectsAt: rounds.face + 54 * k; rampAngle: "0,9,0"
    }
    AmmoBox { position: rounds.box }
}
