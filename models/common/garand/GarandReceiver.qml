import QtQuick
import Armourer

// The receiver of a Garand and its offspring. The closed bolt, its face at x -0.50, reaches up to the bridge, on which the aperture
// sight lies between two ears; behind it the heel closes over the open bolt. The operating rod runs in a track along the right side.
Node {
    Lathe { material: "parkerised"; profile: [-0.49,0.050, -0.49,0.090, -0.70,0.090, -0.72,0.080, -0.72,0.050] } // ring round the chamber
    Extrusion { material: "parkerised"; width: 0.022; middle: 0.078; bevel: 0.008; round: 0.015; outline: [-0.52,-0.085, -0.52,0.032, -0.03,0.032, 0.02,0.046, 0.05,0.078, 0.075,0.094, 0.11,0.102, 0.17,0.104, 0.21,0.099, 0.24,0.084, 0.28,0.068, 0.40,0.062, 0.47,0.045, 0.52,0.020, 0.57,-0.020, 0.60,-0.085] }
    Extrusion { material: "parkerised"; width: 0.022; middle: -0.078; bevel: 0.008; round: 0.015; outline: [-0.52,-0.085, -0.52,-0.030, -0.08,-0.030, -0.04,0.010, 0.02,0.044, 0.05,0.078, 0.075,0.094, 0.11,0.102, 0.17,0.104, 0.21,0.099, 0.24,0.084, 0.28,0.068, 0.40,0.062, 0.47,0.045, 0.52,0.020, 0.57,-0.020, 0.60,-0.085] }
    Loft { // bridge and heel
        material: "parkerised"; oval: [0.5, 0.7, 0.9]; widths: [0.16, 0.176, 0.178, 0.165, 0.10]; round: 0.03
        top: [0.03,0.060, 0.07,0.070, 0.24,0.073, 0.42,0.070, 0.48,0.054, 0.535,0.026, 0.58,-0.012, 0.62,-0.075]
        bottom: [0.03,0.052, 0.36,0.052, 0.48,0.030, 0.56,-0.05, 0.62,-0.10]
    }
    Extrusion { material: "parkerised"; width: 0.182; bevel: 0.004; round: 0.008; outline: [0.050,0.058, 0.066,0.082, 0.105,0.097, 0.17,0.099, 0.208,0.093, 0.232,0.078, 0.250,0.058] } // bosses for its knobs
    // rear sight
    Loft { widths: [0.07, 0.08, 0.07]; oval: [0.3]; round: 0.02; bevel: 0.004; top: [0.06,0.076, 0.09,0.092, 0.19,0.094, 0.24,0.078]; bottom: [0.06,0.062, 0.24,0.062] }
    Extrusion { width: 0.046; bevel: 0.004; round: 0.014; outline: [0.142,0.08, 0.146,0.152, 0.170,0.152, 0.180,0.08] }
    Lathe { material: "engraved"; axis: 0.131; bevel: 0; profile: [0.140,0, 0.140,0.007, 0.178,0.007, 0.178,0] } // its hole
    Pin { x: 0.112; z: 0.084; flutes: 22; depth: 0.004; profile: [0.090,0, 0.090,0.040, 0.117,0.040, 0.117,0] } // elevation
    Pin { x: 0.112; z: 0.084; flutes: 22; depth: 0.004; profile: [-0.124,0, -0.124,0.040, -0.086,0.040, -0.086,0] } // windage
}
