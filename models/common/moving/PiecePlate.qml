import Armourer

// A small latch, catch or sear, cut from plate. The part that names it moves it: `latches: catch`, `Sear { part: sear }`.
Piece {
    id: plate
    required property vector3d at // the point about which it turns, or from which it slides
    property real width: 0.03
    property real middle: at.y
    property real bevel: 0.004
    property real round: 0.008
    property var corners          // x,z of two opposite corners, for a plain block
    property var outline: [corners[0],corners[1], corners[0],corners[3], corners[2],corners[3], corners[2],corners[1]]
    position: at
    Extrusion { width: plate.width; middle: plate.middle; bevel: plate.bevel; round: plate.round; outline: plate.outline }
}
