import QtQuick
import Armourer

// The receiver of a Garand and its offspring. The closed bolt, its face at x -0.50, reaches up to the bridge, on which the aperture
// sight lies between two ears; behind it the heel closes over the open bolt. The operating rod runs in a track along the right side.
Node {
    Lathe { material: "parkerised"; profile: [-0.49,0.050, -0.49,0.090, -0.70,0.090, -0.72,0.080, -0.72,0.050] } // ring round the chamber
    Extrusion { material: "parkerised"; width: 0.022; middle: 0.078; bevel: 0.008; round: 0.015; outline: [-0.52,-0.085, -0.52,0.032, -0.03,0.032, 0.02,0.046, 0.10,0.050, 0.195,0.054, 0.225,0.076, 0.26,0.098, 0.32,0.102, 0.37,0.096, 0.405,0.080, 0.440,0.070, 0.475,0.056, 0.503,0.036, 0.525,0.008, 0.540,-0.030, 0.550,-0.085] }
    Extrusion { material: "parkerised"; width: 0.022; middle: -0.078; bevel: 0.008; round: 0.015; outline: [-0.52,-0.085, -0.52,-0.030, -0.08,-0.030, -0.04,0.010, 0.02,0.044, 0.10,0.050, 0.195,0.054, 0.225,0.076, 0.26,0.098, 0.32,0.102, 0.37,0.096, 0.405,0.080, 0.440,0.070, 0.475,0.056, 0.503,0.036, 0.525,0.008, 0.540,-0.030, 0.550,-0.085] }
    Loft { // bridge and heel
        material: "parkerised"; oval: [0.5, 0.7, 0.9]; widths: [0.16, 0.176, 0.178, 0.170, 0.12]; round: 0.03
        top: [0.03,0.053, 0.19,0.058, 0.26,0.073, 0.40,0.076, 0.44,0.070, 0.48,0.056, 0.51,0.034, 0.535,0.0, 0.555,-0.080]
        bottom: [0.03,0.047, 0.36,0.050, 0.43,0.030, 0.50,-0.03, 0.555,-0.10]
    }
    Extrusion { material: "parkerised"; width: 0.182; bevel: 0.004; round: 0.008; outline: [0.225,0.058, 0.241,0.082, 0.28,0.097, 0.345,0.099, 0.383,0.093, 0.407,0.078, 0.425,0.058] } // bosses for its knobs
    // rear sight
    Loft { widths: [0.07, 0.08, 0.07]; oval: [0.3]; round: 0.02; bevel: 0.004; top: [0.235,0.076, 0.265,0.092, 0.365,0.094, 0.415,0.078]; bottom: [0.235,0.062, 0.415,0.062] }
    Extrusion { width: 0.046; bevel: 0.004; round: 0.014; outline: [0.317,0.08, 0.321,0.152, 0.345,0.152, 0.355,0.08] }
    Lathe { material: "engraved"; axis: 0.131; bevel: 0; profile: [0.315,0, 0.315,0.007, 0.353,0.007, 0.353,0] } // its hole
    Pin { x: 0.287; z: 0.084; flutes: 22; depth: 0.004; profile: [0.090,0, 0.090,0.040, 0.117,0.040, 0.117,0] } // elevation
    Pin { x: 0.287; z: 0.084; flutes: 22; depth: 0.004; profile: [-0.124,0, -0.124,0.040, -0.086,0.040, -0.086,0] } // windage
}
