import QtQuick
import Armourer

// The receiver of a Garand and its offspring. The closed bolt, its face at x -0.50, reaches up to the bridge, on which the aperture
// sight lies between two ears; behind it the heel closes over the open bolt. The operating rod runs in a track along the right side.
Node {
    Lathe { material: "parkerised"; profile: [-0.49,0.050, -0.49,0.090, -0.70,0.090, -0.72,0.080, -0.72,0.050] } // ring round the chamber
    Extrusion { material: "parkerised"; width: 0.022; middle: 0.078; bevel: 0.008; round: 0.015; outline: [-0.52,-0.085, -0.52,0.032, -0.03,0.032, 0.02,0.046, 0.10,0.050, 0.175,0.054, 0.205,0.076, 0.24,0.098, 0.30,0.102, 0.35,0.096, 0.385,0.076, 0.43,0.060, 0.50,0.040, 0.555,0.005, 0.585,-0.040, 0.60,-0.085] }
    Extrusion { material: "parkerised"; width: 0.022; middle: -0.078; bevel: 0.008; round: 0.015; outline: [-0.52,-0.085, -0.52,-0.030, -0.08,-0.030, -0.04,0.010, 0.02,0.044, 0.10,0.050, 0.175,0.054, 0.205,0.076, 0.24,0.098, 0.30,0.102, 0.35,0.096, 0.385,0.076, 0.43,0.060, 0.50,0.040, 0.555,0.005, 0.585,-0.040, 0.60,-0.085] }
    Loft { // bridge and heel
        material: "parkerised"; oval: [0.5, 0.7, 0.9]; widths: [0.16, 0.176, 0.178, 0.165, 0.10]; round: 0.03
        top: [0.03,0.053, 0.17,0.058, 0.24,0.073, 0.38,0.070, 0.44,0.060, 0.51,0.042, 0.57,0.002, 0.61,-0.080]
        bottom: [0.03,0.047, 0.36,0.050, 0.45,0.030, 0.54,-0.03, 0.61,-0.10]
    }
    Extrusion { material: "parkerised"; width: 0.182; bevel: 0.004; round: 0.008; outline: [0.205,0.058, 0.221,0.082, 0.26,0.097, 0.325,0.099, 0.363,0.093, 0.387,0.078, 0.405,0.058] } // bosses for its knobs
    // rear sight
    Loft { widths: [0.07, 0.08, 0.07]; oval: [0.3]; round: 0.02; bevel: 0.004; top: [0.215,0.076, 0.245,0.092, 0.345,0.094, 0.395,0.078]; bottom: [0.215,0.062, 0.395,0.062] }
    Extrusion { width: 0.046; bevel: 0.004; round: 0.014; outline: [0.297,0.08, 0.301,0.152, 0.325,0.152, 0.335,0.08] }
    Lathe { material: "engraved"; axis: 0.131; bevel: 0; profile: [0.295,0, 0.295,0.007, 0.333,0.007, 0.333,0] } // its hole
    Pin { x: 0.267; z: 0.084; flutes: 22; depth: 0.004; profile: [0.090,0, 0.090,0.040, 0.117,0.040, 0.117,0] } // elevation
    Pin { x: 0.267; z: 0.084; flutes: 22; depth: 0.004; profile: [-0.124,0, -0.124,0.040, -0.086,0.040, -0.086,0] } // windage
}
