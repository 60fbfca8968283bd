import QtQuick
import Armourer

// The well that takes a StanagMagazine, as it stands out of a forged receiver: it hugs the magazine, and is 70 mm long.
Extrusion {
    id: well
    property real side: 0.076 // y of the middle of its walls
    property bool flares: false // forward, toward its mouth
    property int ribs: 0        // across its front, for the left hand
    readonly property var mouth: flares ? [0.054,-0.391, 0.417,-0.368] : [0.066,-0.388, 0.417,-0.368] // cut straight, from front to rear
    material: "anodised"; width: 0.018; middle: -side + 0.004; bevel: 0.008; round: 0.004; count: 2; step: Qt.vector3d(0, 2 * side - 0.008, 0)
    outline: [0.066,-0.19].concat(mouth, [0.417,-0.25, 0.410,-0.18, 0.403,-0.158, 0.389,-0.146, 0.372,-0.143, 0.11,-0.143, 0.088,-0.150, 0.073,-0.166])
    Extrusion { material: "anodised"; width: 2 * well.side - 0.005; bevel: 0.014; round: 0.004; outline: well.mouth.slice(0, 2).concat([0.064,-0.19, 0.064,-0.12, 0.084,-0.12, 0.084,-0.387]) } // in front of the magazine
    Extrusion { material: "anodised"; width: 2 * well.side - 0.005; bevel: 0.012; round: 0.004; outline: [0.398,-0.369, 0.398,-0.10, 0.417,-0.10, 0.417,-0.368] } // and behind
    Extrusion { material: "anodised"; width: 0.024; middle: -well.side - 0.006; bevel: 0.007; round: 0.012; outline: [0.50,-0.166, 0.425,-0.166, 0.393,-0.195, 0.393,-0.268, 0.435,-0.268, 0.435,-0.257, 0.412,-0.25, 0.412,-0.20, 0.432,-0.186, 0.50,-0.186] } // a fence round the magazine's catch
    Block { visible: well.ribs; material: "anodised"; width: 2 * well.side + 0.018; bevel: 0.004; round: 0.004; corners: [0.075,-0.222, 0.165,-0.210]; count: Math.max(1, well.ribs); step: "0,0,-0.026" }
}
