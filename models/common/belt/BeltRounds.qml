import Armourer

// The rounds of a belt-fed gun: the shot, the feed, and the cases and links that fall out.
Node {
    id: rounds
    required property real muzzle  // the x coordinate of the muzzle
    property real bareMuzzle: muzzle // without its flash hider
    required property real radius  // the radius of the cases, in units
    required property real pitch   // the distance from one round of the belt to the next
    property real flash: 1.2
    property alias magazine: feed.magazine
    property alias reachesRoundsWhen: feed.reachesRoundsWhen
    property alias ramp: feed.ramp
    property alias ejectsAt: feed.ejectsAt
    property alias muzzleSpeed: feed.muzzleSpeed
    readonly property alias feed: feed
    readonly property alias links: links
    Cases { id: cases; maxRandomForce: 1 }
    Cases {
        id: links
        flyOutForce: 3; maxRandomForce: 0.6
        round: Component { SpentLinks { radius: rounds.radius; pitch: rounds.pitch } }
    }
    Shot { sound: "shotMachineGun"; flash: rounds.flash; from: "-0.30,0,0"; muzzle: Qt.vector3d(rounds.muzzle, 0, 0)
        bareMuzzle: Qt.vector3d(rounds.bareMuzzle, 0, 0) }
    Feed { id: feed; rampAngle: "0,-10,0"; ejectAngle: "0,-20,0" }
}
