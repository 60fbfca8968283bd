import Armourer

// The two panels of a grip, drawn as one body around the magazine, with round ribs across the whole width.
Node {
    id: panels
    required property var widths    // the widths of the body between the grooves, as for a Loft. The next properties are also those of a Loft
    property var oval: [0.7]
    property real round: 0.2
    property real bevel: 0.012
    required property var top
    required property var bottom
    property var holes: []
    required property real first  // the z coordinate of the uppermost groove
    required property int grooves
    required property real spacing  // distance from one groove to the next below
    property real deep: 0.2 * spacing
    readonly property real tall: top[1] - top[top.length - 1]
    readonly property int pieces: Math.round(tall / spacing) // number of pieces, each as long as a groove and a rib
    readonly property int smooth: Math.round((top[1] - first) / spacing)
    function between(place) { // the width at this fraction of the height, interpolated from `wide`
        const at = Math.min(place * (panels.widths.length - 1), panels.widths.length - 1.001), i = Math.floor(at)
        return panels.widths[i] + (panels.widths[i + 1] - panels.widths[i]) * (at - i)
    }
    Loft {
        widths: Array.from({length: 4 * panels.pieces + 1}, (_, i) => {
            const isGrooved = i >= 4 * panels.smooth && i <= 4 * (panels.smooth + panels.grooves - 1)
            return panels.between(i / 4 / panels.pieces) - (isGrooved ? 2 * panels.deep * [1, 0.2, 0, 0.2][i % 4] : 0)
        })
        oval: panels.oval; round: panels.round; bevel: panels.bevel; top: panels.top; bottom: panels.bottom; holes: panels.holes
    }
}
