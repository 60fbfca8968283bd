import QtQuick
import Armourer

// The front sight of a Kalashnikov: on its sleeve a waisted foot, in which a drum carries the post between two ears.
Node {
    id: sight
    property real x: -1.95 // of the post
    property real foot: 0.05 // z where it grows out of its sleeve
    function at(line) { return line.map((value, i) => i % 2 ? value : value + x) }
    Loft {
        bevel: 0.006; round: 0.03; oval: [0.5, 0.5, 0.3]; widths: [0.10, 0.07, 0.07, 0.10]
        top: at([-0.085,foot, -0.052,foot + 0.035, -0.038,foot + 0.08, -0.037,0.215]); bottom: at([0.085,foot, 0.052,foot + 0.035, 0.038,foot + 0.08, 0.037,0.215])
    }
    Extrusion { width: 0.016; middle: 0.044; bothSides: true; bevel: 0.004; round: 0.006; outline: at([-0.038,0.185, -0.036,0.25, -0.035,0.259, -0.031,0.268, -0.025,0.275, -0.018,0.281, -0.009,0.285, 0,0.286, 0.009,0.285, 0.018,0.281, 0.025,0.275, 0.031,0.268, 0.035,0.259, 0.036,0.25, 0.038,0.185]) }
    Pin { material: "steel"; x: sight.x; z: 0.196; bevel: 0.004; radius: 0.019; length: 0.11 }
    Extrusion { material: "steel"; width: 0.014; bevel: 0.002; outline: at([-0.007,0.20, -0.007,0.264, 0.007,0.264, 0.007,0.20]) }
}
