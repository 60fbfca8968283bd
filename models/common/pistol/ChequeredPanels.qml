import QtQuick
import Armourer

// The two panels of a grip, seen as one body round the magazine, chequered within a smooth border.
Node {
    id: panels
    required property var wide  // as a Loft's widths; and what else one takes:
    property var oval: [0.7]
    property real round: 0.2
    property real bevel: 0.012
    required property var top
    required property var bottom
    required property var field // outline of what is chequered
    property real corners: 0.05 // how round that is
    property real out: 0.0015
    Loft { widths: panels.wide; oval: panels.oval; round: panels.round; bevel: panels.bevel; top: panels.top; bottom: panels.bottom } // without a name, so that what is pressed in follows it
    readonly property list<real> seam: [(field[0] + field[field.length - 2]) / 2, (field[1] + field[field.length - 1]) / 2]
    Pressed { y: Math.max(...panels.wide) / 2 - 0.01; bothSides: true; round: panels.corners; width: 0.016; out: -0.004; soft: 0.010; line: panels.seam.concat(panels.field, panels.seam) } // a groove borders it
    Pressed { checkered: true; y: Math.max(...panels.wide) / 2 - 0.01; bothSides: true; round: panels.corners; out: panels.out; outline: panels.field }
}
