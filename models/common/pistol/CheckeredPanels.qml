import Armourer

// The two panels of a grip, made as one body around the magazine, with a checkered field inside a smooth border.
Node {
    id: panels
    required property var widths  // the widths of the body, as for a Loft. The next properties are also those of a Loft
    property var oval: [0.7]
    property real round: 0.2
    property real bevel: 0.012
    required property var top
    required property var bottom
    required property var field // the outline of the checkered field
    property real corners: 0.05 // the radius of its corners
    property real out: 0.0015
    // has no id, so that the pressed shapes follow it
    Loft { widths: panels.widths; oval: panels.oval; round: panels.round; bevel: panels.bevel; top: panels.top; bottom: panels.bottom }
    readonly property list<real> seam: [(field[0] + field[field.length - 2]) / 2, (field[1] + field[field.length - 1]) / 2]
    // a groove around the field
    Pressed { y: Math.max(...panels.widths) / 2 - 0.01; bothSides: true; round: panels.corners; width: 0.016; out: -0.004
        line: panels.seam.concat(panels.field, panels.seam) }
    Pressed { checkered: true; y: Math.max(...panels.widths) / 2 - 0.01; bothSides: true; round: panels.corners; out: panels.out; outline: panels.field }
}
