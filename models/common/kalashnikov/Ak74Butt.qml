import QtQuick
import Armourer

// The solid butt of an AK-74M, with the chamber for the cleaning kit.
ButtTrap {
    x: 1.74; z: -0.285; lid: 2.257
    Node {
        id: butt
        Loft { material: "polymer"; round: 0.08; oval: [0.5, 0.7, 0.6]; widths: [0.152, 0.157, 0.165]; top: [1.095,0.080, 1.35,0.070, 2.235,0.01]; bottom: [1.095,-0.132, 1.20,-0.142, 1.26,-0.165, 1.40,-0.235, 1.62,-0.347, 2.235,-0.585] }
        Extrusion { material: "rubber"; width: 0.165; bevel: 0.012; round: 0.02; outline: [2.23,0.012, 2.25,0.006, 2.26,-0.575, 2.23,-0.588] } // butt plate
    }
}
