import Armourer

// A stripper clip: a strip of spring steel with folded edges that hold the rounds by their grooves or rims.
StripperClip {
    id: clip; material: "steel"
    required property real x      // the x coordinate of the top round's base in the magazine
    property real length: 0.36
    property real wide: 0.08
    drops: 0.06                   // all rounds of the fitted clip are visible above the receiver
    fittedAt: Qt.vector3d(x, 0, 0.12); seatRadius: 0.36; mass: 0.1
    Stretch { to: Qt.vector3d(clip.x, 0, 0.50) }
    column: Node { position: Qt.vector3d(clip.x, 0, 0.058) }
    Block { width: clip.wide; bevel: 0.002; corners: [clip.x + 0.002,0.01, clip.x + 0.016,clip.length + 0.01] }
    Block { width: 0.006; middle: clip.wide / 2 - 0.002; bothSides: true; bevel: 0.001; corners: [clip.x - 0.018,0.01, clip.x + 0.016,clip.length + 0.01] }
}
