import Armourer

// The visible sears of a SelectiveHammer, without the trigger's own. On the left is the one that waits for the bolt to
// close, on the right the one that holds the hammer after a single shot. They reach for the hammer's head, which lies
// back between them. The scene must have a `hammer`, a `selector` and a `trigger`.
Piece {
    id: sears
    property real pinX // the x coordinate of the hammer's axis
    property real pinZ
    property real scale: 1
    property alias linkedWhen: single.when // the trigger acts on the second sear only while this holds
    function at(pairs) { return pairs.map((v, i) => (i % 2 ? pinZ : pinX) + v * scale) } // x,z ... from its pin
    Driven {
        by: hammer.actionOpen
        position: Qt.vector3d(sears.pinX + 0.20 * sears.scale, 0.036 * sears.scale, sears.pinZ - 0.01 * sears.scale); swings: [32,20]
        Extrusion { material: "steel"; width: 0.016 * sears.scale; middle: 0.036 * sears.scale; bevel: 0.003; round: 0.006
            outline: sears.at([0.185,-0.015, 0.185,0.035, 0.15,0.045, 0.155,0.065, 0.205,0.06, 0.215,-0.015]) }
    }
    Driven {
        id: single
        by: hammer.Disconnected || (selector.Single && trigger.pulled > 0.65)
        position: Qt.vector3d(sears.pinX + 0.16 * sears.scale, -0.036 * sears.scale, sears.pinZ - 0.01 * sears.scale); swings: [32,20]
        Extrusion { material: "steel"; width: 0.016 * sears.scale; middle: -0.036 * sears.scale; bevel: 0.003; round: 0.006
            outline: sears.at([0.10,-0.015, 0.15,-0.005, 0.145,0.025, 0.115,0.035, 0.12,0.055, 0.165,0.05, 0.175,-0.015]) }
    }
}
