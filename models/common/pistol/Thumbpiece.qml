import QtQuick
import Armourer

// A lever's end, which stands off for the thumb: rounded, and grooved across.
Node {
    id: pad
    required property var corners // x,z, x,z: front and low, rear and high
    required property real from   // y of its back, and of its face
    required property real to
    property int grooves: 5
    property bool bothSides: false
    readonly property real apart: (corners[2] - corners[0]) / (grooves + 1)
    readonly property real margin: (corners[3] - corners[1]) * 0.28
    Block { width: pad.to - pad.from; middle: (pad.from + pad.to) / 2; bevel: 0.005; round: 0.012; corners: pad.corners; bothSides: pad.bothSides }
    Marking {
        material: "engraved"; thickness: 0.005; y: pad.to + 0.0006; bothSides: pad.bothSides; count: pad.grooves; step: Qt.vector3d(pad.apart, 0, 0)
        line: [pad.corners[0] + pad.apart,pad.corners[1] + pad.margin, pad.corners[0] + pad.apart,pad.corners[3] - pad.margin]
    }
}
