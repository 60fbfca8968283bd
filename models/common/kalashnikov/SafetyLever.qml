import QtQuick
import Armourer

// The safety lever of a Kalashnikov, put on safe: a long tongue pressed from sheet, which runs from its axis above the grip forward
// along the cover's lower edge, and closes the slot almost up to the handle. Springy, it stands off the wall.
Extrusion {
    width: 0.014; middle: -0.117; bevel: 0.005; round: 0.02
    outline: [0.742,-0.058, 0.705,-0.014, 0.650,0.022, 0.580,0.048, 0.50,0.060, 0.262,0.062, 0.240,0.070, 0.235,0.095, 0.240,0.128, 0.262,0.138, 0.62,0.138, 0.665,0.124, 0.715,0.092, 0.762,0.050, 0.800,0.006, 0.815,-0.03, 0.803,-0.060, 0.775,-0.071]
    Extrusion { width: 0.012; middle: -0.1215; bevel: 0.006; round: 0.010; outline: [0.728,0.016, 0.680,0.054, 0.610,0.082, 0.30,0.086, 0.30,0.108, 0.62,0.106, 0.695,0.075, 0.744,0.034] } // a bead stiffens it
    Extrusion { width: 0.040; middle: -0.130; bevel: 0.006; round: 0.006; outline: [0.250,0.062, 0.250,0.080, 0.330,0.080, 0.330,0.062] } // for the finger
    Pin { x: 0.775; z: -0.03; bevel: 0.008; profile: [-0.132,0, -0.132,0.026, -0.09,0.026, -0.09,0] }
}
