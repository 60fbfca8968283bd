import QtQuick
import Armourer

// The safety lever of a Kalashnikov, put on safe: from its axis above the grip a narrow arm rises to a long, slim plate, which runs
// forward right under the cover's edge and closes the slot up to the handle. Springy, it stands off the wall.
Extrusion {
    property real down: 0 // degrees, where a round begins on fire
    function at(line) {
        const sin = Math.sin(down * Math.PI / 180), cos = Math.cos(down * Math.PI / 180)
        const x = i => line[i] - 0.775, z = i => line[i] + 0.03 // from its axis
        return line.map((value, i) => i % 2 ? x(i - 1) * sin + z(i) * cos - 0.03 : x(i) * cos - z(i + 1) * sin + 0.775)
    }
    width: 0.014; middle: -0.117; bevel: 0.004; round: 0.008
    outline: at([0.733,-0.046, 0.724,-0.010, 0.612,0.076, 0.236,0.080, 0.236,0.142, 0.600,0.136, 0.652,0.106, 0.790,0.008, 0.812,-0.008, 0.820,-0.030, 0.812,-0.056, 0.793,-0.071, 0.770,-0.075, 0.747,-0.066])
    Extrusion { width: 0.012; middle: -0.1215; bevel: 0.006; round: 0.010; outline: at([0.285,0.099, 0.285,0.119, 0.585,0.117, 0.585,0.097]) } // a bead stiffens it
    Extrusion { width: 0.044; middle: -0.130; bevel: 0.005; round: 0.005; outline: at([0.236,0.064, 0.236,0.118, 0.256,0.118, 0.256,0.064]) } // bent out for the finger
    Pin { x: 0.775; z: -0.03; bevel: 0.008; profile: [-0.132,0, -0.132,0.026, -0.09,0.026, -0.09,0] }
}
