import QtQuick
import Armourer

// A lump right behind the port, which throws the cases forward, past the cheek of who shoots left-handed.
Loft {
    position: "0,-0.084,0"
    material: "anodised"; bevel: 0.004; round: 0.03; oval: [0.35, 0.5, 0.8, 1]; widths: [0.018, 0.060, 0.074, 0.066, 0.050, 0.030, 0.006]
    top: [0.405,0.060, 0.450,0.058, 0.500,0.044, 0.560,0.016]; bottom: [0.405,-0.054, 0.450,-0.052, 0.500,-0.038, 0.560,-0.006]
}
