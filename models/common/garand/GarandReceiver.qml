import QtQuick
import Armourer

// The receiver of a Garand and its offspring, with the aperture sight between its knobs. The bore lies at z 0, the closed
// bolt's face at x -0.50. The operating rod runs in a track along its right side.
Node {
    Lathe { material: "parkerised"; profile: [-0.49,0.050, -0.49,0.090, -0.70,0.090, -0.72,0.080, -0.72,0.050] } // ring round the chamber
    Extrusion { material: "parkerised"; width: 0.022; middle: 0.078; bevel: 0.008; round: 0.02; outline: [-0.52,-0.085, -0.52,0.030, 0.54,0.030, 0.60,0.072, 0.78,0.078, 0.93,0.0, 0.95,-0.085] }
    Extrusion { material: "parkerised"; width: 0.022; middle: -0.078; bevel: 0.008; round: 0.02; outline: [-0.52,-0.085, -0.52,-0.030, 0.52,-0.030, 0.56,0.03, 0.60,0.072, 0.78,0.078, 0.93,0.0, 0.95,-0.085] }
    Loft { material: "parkerised"; oval: [0.85]; widths: [0.16, 0.178, 0.13]; round: 0.08; top: [0.58,0.065, 0.78,0.094, 0.98,-0.02]; bottom: [0.58,0.035, 0.78,0.03, 0.98,-0.08] } // heel
    // rear sight
    Extrusion { width: 0.014; middle: 0.048; bevel: 0.004; round: 0.02; outline: [0.62,0.08, 0.64,0.155, 0.78,0.155, 0.82,0.09]; count: 2; step: "0,-0.096,0" }
    Extrusion { width: 0.075; bevel: 0.004; round: 0.012; outline: [0.66,0.085, 0.67,0.118, 0.80,0.118, 0.80,0.085] }
    Extrusion { width: 0.045; bevel: 0.004; round: 0.018; outline: [0.755,0.11, 0.755,0.185, 0.775,0.185, 0.775,0.11] }
    Pin { x: 0.70; z: 0.122; flutes: 22; depth: 0.004; profile: [0.056,0, 0.056,0.036, 0.095,0.036, 0.095,0] } // elevation
    Pin { x: 0.70; z: 0.122; flutes: 22; depth: 0.004; profile: [-0.095,0, -0.095,0.036, -0.056,0.036, -0.056,0] } // windage
}
