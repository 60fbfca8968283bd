import QtQuick
import Armourer

// The walls of the well that takes a StanagMagazine, as they stand out of a forged receiver.
Extrusion {
    id: well
    property real side: 0.076 // y of their middle
    material: "anodised"; width: 0.01; middle: -side; bevel: 0.006; round: 0.03; outline: [0.030,-0.15, 0.046,-0.375, 0.425,-0.365, 0.425,-0.27, 0.395,-0.15]; count: 2; step: Qt.vector3d(0, 2 * side, 0)
    Extrusion { material: "anodised"; width: 0.014; middle: -well.side - 0.001; bevel: 0.006; round: 0.006; outline: [0.027,-0.378, 0.024,-0.400, 0.450,-0.390, 0.448,-0.368]; count: 2; step: Qt.vector3d(0, 2 * well.side + 0.002, 0) } // its bevelled lip
    Strip { material: "anodised"; width: 0.03; middle: -well.side - 0.004; thickness: 0.012; round: 0.02; path: [0.50,-0.183, 0.415,-0.183, 0.408,-0.262, 0.435,-0.268] } // a fence round the magazine's catch
}
