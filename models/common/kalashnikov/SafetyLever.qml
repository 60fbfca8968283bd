import QtQuick
import Armourer

// The safety lever of a Kalashnikov, put on safe: pressed from sheet, it runs forward from its axis above the grip and closes the
// slot under the cover. Springy, it stands off the wall.
Extrusion {
    width: 0.014; middle: -0.117; bevel: 0.005; round: 0.02
    outline: [0.742,-0.062, 0.62,0.006, 0.50,0.056, 0.40,0.086, 0.365,0.090, 0.365,0.138, 0.40,0.141, 0.63,0.141, 0.70,0.124, 0.758,0.080, 0.798,0.025, 0.815,-0.03, 0.803,-0.060, 0.775,-0.071]
    Extrusion { width: 0.012; middle: -0.1215; bevel: 0.006; round: 0.011; outline: [0.738,0.014, 0.45,0.098, 0.45,0.120, 0.745,0.034] } // a bead stiffens it
    Extrusion { width: 0.05; middle: -0.125; bevel: 0.006; round: 0.006; outline: [0.365,0.088, 0.365,0.137, 0.39,0.139, 0.39,0.085] } // for the finger
    Pin { x: 0.775; z: -0.03; bevel: 0.008; profile: [-0.132,0, -0.132,0.026, -0.09,0.026, -0.09,0] }
}
