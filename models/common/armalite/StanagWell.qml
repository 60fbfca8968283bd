import QtQuick
import Armourer

// The well that takes a StanagMagazine, as it stands out of a forged receiver: it hugs the magazine, and is 70 mm long.
Extrusion {
    id: well
    property real side: 0.076 // y of the middle of its walls
    property bool flares: false // toward its mouth, which is cut obliquely
    material: "anodised"; width: 0.01; middle: -side; bevel: 0.006; round: 0.025; outline: flares ? [0.066,-0.19, 0.036,-0.345, 0.058,-0.406, 0.417,-0.366, 0.417,-0.25, 0.395,-0.143, 0.10,-0.143] : [0.066,-0.19, 0.057,-0.388, 0.414,-0.368, 0.417,-0.25, 0.395,-0.143, 0.10,-0.143]; count: 2; step: Qt.vector3d(0, 2 * side, 0)
    Extrusion { material: "anodised"; width: 2 * well.side - 0.005; bevel: well.flares ? 0.03 : 0.012; round: 0.004; outline: well.flares ? [0.030,-0.348, 0.060,-0.16, 0.075,-0.12, 0.084,-0.402, 0.056,-0.406] : [0.057,-0.387, 0.064,-0.16, 0.075,-0.12, 0.084,-0.387] } // in front of the magazine
    Extrusion { material: "anodised"; width: 2 * well.side - 0.005; bevel: 0.012; round: 0.004; outline: [0.398,-0.368, 0.398,-0.10, 0.417,-0.10, 0.417,-0.367] } // and behind
    Extrusion { material: "anodised"; width: 0.024; middle: -well.side - 0.006; bevel: 0.007; round: 0.012; outline: [0.50,-0.166, 0.425,-0.166, 0.393,-0.195, 0.393,-0.268, 0.435,-0.268, 0.435,-0.257, 0.412,-0.25, 0.412,-0.20, 0.432,-0.186, 0.50,-0.186] } // a fence round the magazine's catch
}
