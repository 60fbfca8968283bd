import QtQuick
import Armourer

// The two panels of a grip, seen as one body round the magazine, with round ribs across them.
Node {
    id: panels
    required property var wide       // as a Loft's widths; and what else one takes:
    property var oval: [0.7]
    property real round: 0.2
    property real bevel: 0.012
    required property var top
    required property var bottom
    property var hole: []
    required property var first      // the uppermost groove: x where it begins, x where it ends, z
    required property int grooves
    required property vector3d apart // from one to the next
    readonly property real broad: -0.62 * apart.z
    Loft { widths: panels.wide; oval: panels.oval; round: panels.round; bevel: panels.bevel; top: panels.top; bottom: panels.bottom; hole: panels.hole } // without a name, so that what is pressed in follows it
    Pressed { // in short pieces, to follow the bulge
        y: Math.max(...panels.wide) / 2 - 0.02; bothSides: true
        line: [].concat(...Array.from({length: 17}, (_, i) => [panels.first[0] + 0.02 + (panels.first[1] - panels.first[0] - 0.05) * i / 16, panels.first[2]]))
        width: panels.broad; out: -0.3 * panels.broad; soft: 0.5 * panels.broad; count: panels.grooves; step: panels.apart
    }
}
