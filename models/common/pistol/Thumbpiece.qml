import Armourer

// The raised, grooved end of a lever, for the thumb.
Node {
    id: pad
    required property var corners // two opposite corners: x,z at the lower front, x,z at the upper rear
    required property real from   // the y coordinates of its back and of its face
    required property real to
    property bool ahead: false    // its free end is at the front
    property int across: 0        // number of grooves across it; 0: four grooves along it
    property bool bothSides: false
    readonly property real deep: to - from
    readonly property real length: corners[2] - corners[0]
    readonly property real tall: corners[3] - corners[1]
    function at(line) { return line.map((v, i) => corners[i % 2] + v * (i % 2 ? tall : length)) } // x,z ... as fractions of its length and height
    component Side: Node {
        required property int side
        position: Qt.vector3d(0, side * (pad.from + pad.to) / 2, 0)
        Loft {
            oval: [0.08]; bevel: 0.003; round: 0.006; widths: pad.ahead ? [pad.deep, pad.deep, 0.2 * pad.deep] : [0.2 * pad.deep, pad.deep, pad.deep]
            top: pad.at(pad.ahead ? [0,1, 0.75,1, 1.1,0.78] : [-0.1,0.78, 0.25,1, 1,1])
            bottom: pad.at(pad.ahead ? [0,0, 0.75,0, 1.1,0.14] : [-0.1,0.14, 0.25,0, 1,0])
        }
        Pressed {
            y: side * pad.deep / 2; width: 0.006; out: -0.006; soft: 0.003
            readonly property real first: pad.ahead ? 0.12 : 0.34
            line: pad.at(pad.across ? [first,0.06, first,0.94] : [first - 0.06,0.14, first + 0.6,0.14])
            count: pad.across || 4; step: pad.across ? Qt.vector3d(0.54 / (pad.across - 1) * pad.length, 0, 0) : Qt.vector3d(0, 0, 0.24 * pad.tall)
        }
    }
    Side { side: 1 }
    Side { side: -1; visible: pad.bothSides }
}
