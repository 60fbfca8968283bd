import QtQuick
import Armourer

// The two panels of a grip, seen as one body round the magazine. Grooves run across them, and are dark at their bottom.
Loft {
    required property var back  // x,z, x,z ...
    required property var front
    required property var wide  // how wide they are so far down, as a share of their height
    required property int grooves
    required property real from // between these shares they lie
    required property real to
    property real deep: 0.012
    property real rounded: 0.4  // as a Loft's oval
    readonly property int fine: 5 // sections for each groove
    readonly property int sections: Math.round(grooves * fine / (to - from))
    readonly property int first: Math.round(from * sections)
    function cut(i) { return i < first || i >= first + grooves * fine ? 0 : Math.max(0, (i - first) % fine - 2) / 2 }
    oval: [rounded]; round: 0.2; bevel: 0.006; top: back; bottom: front
    widths: Array.from({length: sections + 1}, (_, i) => wide(i / sections) - deep * cut(i))
    Loft {
        material: "engraved"; oval: [rounded]; round: 0.2; bevel: 0.006; top: back; bottom: front
        widths: Array.from({length: 21}, (_, i) => wide(i / 20) - 0.7 * deep)
    }
}
