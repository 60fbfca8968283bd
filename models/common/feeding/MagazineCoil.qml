import Armourer

// One turn of a magazine's spring, bent around a rectangle as long as the rounds.
// The wire rises on one side, and falls on the other.
Node {
    id: turn
    required property real from // the x coordinate of the round's base
    required property real to   // the x coordinate of the round's tip
    property real wide: 0.07
    property real wire: 0.006   // thin, so that single turns can be seen under a full column
    property real height        // distance to the next turn
    component Side: Node { // a node of its own, since it tilts as the spring stretches
        property real side
        position: Qt.vector3d((turn.from + turn.to) / 2, side * turn.wide / 2, side * turn.height / 4)
        angles: Qt.vector3d(0, -side * Math.atan2(turn.height / 2, turn.from - turn.to) * 180 / Math.PI, 0)
        Strip { material: "spring"; width: turn.wire; thickness: turn.wire; path: [(turn.to - turn.from) / 2,0, (turn.from - turn.to) / 2,0] }
    }
    Side { side: -1 }
    Side { side: 1 }
}
