import Armourer

// The same letters, or the same line, on both sides of the weapon.
Node {
    id: both
    property string text
    property var line: []
    property real x
    property real y
    property real z
    property real height: 0.025
    property real thickness: 0.004
    property string finish: "white"
    Marking { text: both.text; line: both.line; thickness: both.thickness; x: both.x; y: both.y; z: both.z; height: both.height; material: both.finish }
    Marking { text: both.text; line: both.line; thickness: both.thickness; x: both.x; y: -both.y; z: both.z; height: both.height; material: both.finish }
}
