import QtQuick
import Armourer

// A lump right behind the port, which throws the cases forward, past the cheek of who shoots left-handed.
Loft {
    position: "0,-0.085,0"
    material: "anodised"; bevel: 0.01; round: 0.015; oval: [0.15]; widths: [0.004, 0.03, 0.06, 0.075, 0.065]
    top: [0.408,0.056, 0.47,0.05, 0.505,0.035]; bottom: [0.408,-0.05, 0.47,-0.046, 0.505,-0.035]
}
