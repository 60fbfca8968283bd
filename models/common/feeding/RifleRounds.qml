import Armourer

// The rounds of a rifle: the shot, the feed, and the cases that are thrown out.
// Conditions in scenes can use its `feed` and `bullet`.
Node {
    id: rounds
    required property real chamber // the x coordinate just in front of the chamber
    required property real muzzle
    property real face: 0 // the x coordinate of the closed bolt's face
    property string sound: "shotRifle"
    property real flash: 1
    property alias muzzleSpeed: feed.muzzleSpeed
    property alias ramp: feed.ramp
    property alias rampAngle: feed.rampAngle
    property alias ejectsAt: feed.ejectsAt
    property alias magazine: feed.magazine
    property alias reachesRoundsWhen: feed.reachesRoundsWhen
    readonly property alias feed: feed
    Cases {}
    Shot { sound: rounds.sound; flash: rounds.flash; from: Qt.vector3d(rounds.chamber, 0, 0); muzzle: Qt.vector3d(rounds.muzzle, 0, 0) }
    Feed { id: feed; face: Qt.vector3d(rounds.face, 0, 0); rampAngle: "0,6,0" }
}
