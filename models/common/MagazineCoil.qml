import QtQuick
import Armourer

CoilTurn {
    id: turn
    required property real from // the round's base,
    required property real to   // its tip
    property real wide: 0.07
    property real wire: 0.006 // thin enough to be seen turn by turn under a full column
    length: from - to
    rising: Strip { id: nearWire; material: "spring"; width: turn.wire; thickness: turn.wire; position: Qt.vector3d((turn.from + turn.to) / 2, -turn.wide / 2, 0); path: [(turn.to - turn.from) / 2,0, (turn.from - turn.to) / 2,0] }
    falling: Strip { id: farWire; material: "spring"; width: turn.wire; thickness: turn.wire; position: Qt.vector3d((turn.from + turn.to) / 2, turn.wide / 2, 0); path: [(turn.to - turn.from) / 2,0, (turn.from - turn.to) / 2,0] }
}
