import QtQuick
import Armourer

// The two panels of a grip, seen as one body round the magazine, with round ribs across them.
Loft {
    id: panels
    required property var wide       // as a Loft's widths
    required property var first      // the uppermost groove: x where it begins, x where it ends, z
    required property int grooves
    required property vector3d apart // from one to the next
    readonly property real broad: -0.62 * apart.z
    widths: wide
    Pressed { // in short pieces, to follow the bulge
        y: Math.max(...panels.wide) / 2; bothSides: true
        line: [].concat(...Array.from({length: 9}, (_, i) => [panels.first[0] + 0.02 + (panels.first[1] - panels.first[0] - 0.055) * i / 8, panels.first[2]]))
        width: panels.broad; out: -0.12 * panels.broad; soft: 0.5 * panels.broad; count: panels.grooves; step: panels.apart
    }
}
