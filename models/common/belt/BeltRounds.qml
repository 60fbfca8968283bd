import QtQuick
import Armourer

// What a belt-fed gun fires and leaves behind: the shot, the round on its way into the chamber and out, cases and links.
Node {
    id: rounds
    required property real muzzle  // x of it
    required property real radius  // of the cases, in units
    required property real pitch   // of the belt
    property int joined: 1         // so many links hang together as they fall
    property string sound: "shotMachineGun"
    property real flash: 1.2
    property alias linksFrom: links.port
    property alias magazine: feed.magazine
    property alias stack: feed.stack
    property alias takesRounds: feed.takesRounds
    property alias fallsOut: feed.fallsOut
    property alias ramp: feed.ramp
    property alias rampAngle: feed.rampAngle
    property alias ejectsAt: feed.ejectsAt
    property alias ejectAngle: feed.ejectAngle
    property alias muzzleSpeed: feed.muzzleSpeed
    readonly property alias feed: feed
    readonly property alias cases: cases
    readonly property alias links: links
    Cases { id: cases; flyOutForce: 3; maxRandomForce: 1 }
    Cases {
        id: links
        flyOutForce: rounds.joined > 1 ? 1.5 : 3; maxRandomForce: 0.6; bulletCount: rounds.joined > 1 ? 2 : 30
        round: Component { SpentLinks { radius: rounds.radius; pitch: rounds.pitch; count: rounds.joined } }
    }
    Shot { sound: rounds.sound; flash: rounds.flash; from: "-0.30,0,0"; muzzle: Qt.vector3d(rounds.muzzle, 0, 0) }
    MagazineFeed { id: feed; pool: cases; rampAngle: "0,-10,0"; ejectAngle: "0,-20,0" }
}
