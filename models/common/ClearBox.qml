import QtQuick
import Armourer

// A magazine's box of smoky plastic. Its back and its front run down from the lips, with few points each; seen along, both are dark.
Loft {
    id: box
    required property var back  // x,z, x,z ...
    required property var front
    property real wide: 0.118
    function within(line, by) { return line.map((v, i) => i % 2 ? v : v + by) }
    material: "smoked"; oval: [0.1]; widths: [wide]; round: 1; top: back; bottom: front
    component Wall: Strip { material: "polymer"; width: box.wide + 0.004; thickness: 0.018; round: 1 }
    Wall { path: box.within(box.back, -0.011) }
    Wall { path: box.within(box.front, 0.011) }
}
