import Armourer

// A small lever or slide of the lockwork, cut from plate, that moves as its `by` or `follows` says.
Driven {
    id: plate
    required property vector3d at // the point about which it turns, or from which it slides
    property real width: 0.03
    property real middle: at.y
    property bool bothSides: false
    property int count: 1         // number of copies, each moved by `step` from the one before
    property vector3d step
    property real bevel: 0.003
    property real round: 0.006
    property var corners          // x,z of two opposite corners, for a plain block
    property var outline: [corners[0],corners[1], corners[0],corners[3], corners[2],corners[3], corners[2],corners[1]]
    material: "steel"
    position: at
    Extrusion { width: plate.width; middle: plate.middle; bothSides: plate.bothSides; count: plate.count; step: plate.step; bevel: plate.bevel
        round: plate.round; outline: plate.outline }
}
