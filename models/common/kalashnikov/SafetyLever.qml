import QtQuick
import Armourer

// The safety lever of a Kalashnikov, put on safe: a long tongue pressed from sheet, which runs from its axis above the grip forward
// along the cover's lower edge, and closes the slot almost up to the handle. Springy, it stands off the wall.
Extrusion {
    width: 0.014; middle: -0.117; bevel: 0.005; round: 0.02
    outline: [0.737,-0.066, 0.700,-0.030, 0.650,-0.002, 0.590,0.018, 0.52,0.030, 0.44,0.035, 0.262,0.036, 0.240,0.044, 0.234,0.070, 0.234,0.110, 0.242,0.130, 0.264,0.138, 0.655,0.138, 0.700,0.124, 0.745,0.092, 0.785,0.052, 0.813,0.010, 0.823,-0.03, 0.809,-0.065, 0.775,-0.078]
    Extrusion { width: 0.012; middle: -0.1215; bevel: 0.006; round: 0.010; outline: [0.735,0.008, 0.690,0.044, 0.625,0.068, 0.54,0.076, 0.30,0.078, 0.30,0.100, 0.55,0.099, 0.64,0.092, 0.705,0.066, 0.752,0.026] } // a bead stiffens it
    Extrusion { width: 0.040; middle: -0.130; bevel: 0.006; round: 0.006; outline: [0.250,0.036, 0.250,0.054, 0.335,0.054, 0.335,0.036] } // for the finger
    Pin { x: 0.775; z: -0.03; bevel: 0.008; profile: [-0.132,0, -0.132,0.026, -0.09,0.026, -0.09,0] }
}
