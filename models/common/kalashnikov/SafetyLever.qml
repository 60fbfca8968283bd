import QtQuick
import Armourer

// The safety lever of a Kalashnikov, put on safe: from its axis above the grip a narrow arm rises to a long, slim plate, which runs
// forward right under the cover's edge and closes the slot up to the handle. Springy, it stands off the wall.
Extrusion {
    property real down: 0 // degrees, where a round begins on fire
    position: "0.775,0,-0.03"; angles: Qt.vector3d(0, -down, 0) // its axis
    width: 0.012; middle: -0.117; bevel: 0.002; round: 0.008
    outline: [-0.042,-0.016, -0.051,0.020, -0.163,0.106, -0.539,0.110, -0.539,0.172, -0.140,0.170, -0.121,0.166, -0.107,0.154, -0.090,0.126, 0.012,0.041, 0.037,0.022, 0.045,0.000, 0.037,-0.026, 0.018,-0.041, -0.005,-0.045, -0.028,-0.036]
    Pressed { y: -0.124; line: [-0.480,0.139, -0.175,0.137, -0.135,0.120, -0.040,0.040]; width: 0.030; out: 0.009; soft: 0.008 } // a bead stiffens it
    Block { width: 0.044; middle: -0.130; bevel: 0.005; round: 0.005; corners: [-0.539,0.094, -0.519,0.148] } // bent out for the finger
    Pin { x: 0; z: 0; bevel: 0.002; radius: 0.017; from: -0.1375; to: -0.09 } // its axis, riveted over
    Pressed { y: -0.124; line: [0,0]; width: 0.060; out: 0.011; soft: 0.013 } // and the boss round that
}
