import QtQuick
import Armourer

// A front sight: a post between two ears, on its pillar.
Extrusion {
    id: sight
    required property real x    // of the post
    required property real low  // z: there the pillar begins,
    required property real foot // there post and ears stand on it,
    required property real top  // and so high are those
    property real wide: 0.034   // from the post to each ear
    function at(...way) { return way.map((v, i) => i % 2 ? foot + v * (top - foot) : x + v) }
    width: 2 * wide; bevel: 0.010; round: 0.02; outline: [x + 0.070,low, x + 0.042,foot, x - 0.042,foot, x - 0.070,low]
    Extrusion { width: 0.012; middle: sight.wide; bothSides: true; bevel: 0.004; round: 0.02; outline: sight.at(0.034,-0.15, 0.040,0.50, 0.026,0.88, 0.010,1, -0.010,1, -0.026,0.88, -0.040,0.50, -0.034,-0.15) }
    Block { width: 0.012; bevel: 0.002; corners: sight.at(-0.006,-0.1, 0.006,0.88) }
}
