import QtQuick
import Armourer

// The well that takes a StanagMagazine, as it stands out of a forged receiver: it hugs the magazine, and is 70 mm long.
SlideBody {
    id: well
    property real side: 0.076 // y of the middle of its walls
    property bool flares: false // forward, toward its mouth
    property int ribs: 0        // across its front, for the left hand
    readonly property real out: side + 0.010 // y of its faces
    readonly property real front: flares ? 0.054 : 0.066 // x of its mouth, which is cut obliquely
    material: "anodised"; thickness: 0.017; corners: 0.003; round: 0.004; bevel: 0.003
    section: [out + 0.004,-0.40, out + 0.004,-0.372, out,-0.358, out,-0.122, out - 0.013,-0.110, out - 0.013,0.5]
    outline: [0.066,-0.19, front,-0.391, 0.417,-0.368, 0.417,-0.106, 0.12,-0.106, 0.090,-0.130, 0.073,-0.155]
    cuts: [0.058,out - 0.018,0, 0.058,out - 0.018,-0.3, 0.080,out,0,   0.408,out + 0.004,0, 0.408,out + 0.004,-0.3, 0.419,out - 0.014,0] // its corners are planed off
    Extrusion { material: "anodised"; width: 2 * well.out - 0.038; bevel: 0.005; round: 0.004; outline: [well.front,-0.391, 0.064,-0.19, 0.064,-0.12, 0.084,-0.12, 0.084,-0.389] } // in front of the magazine
    Extrusion { material: "anodised"; width: 2 * well.out - 0.034; bevel: 0.005; round: 0.004; outline: [0.398,-0.369, 0.398,-0.10, 0.417,-0.10, 0.417,-0.368] } // and behind
    Extrusion { material: "anodised"; width: 0.022; middle: -well.side - 0.005; bevel: 0.005; round: 0.010; outline: [0.50,-0.168, 0.425,-0.168, 0.397,-0.195, 0.397,-0.268, 0.435,-0.268, 0.435,-0.257, 0.414,-0.25, 0.414,-0.20, 0.432,-0.184, 0.50,-0.184] } // a fence round the magazine's catch
    Block { visible: well.ribs; material: "anodised"; width: 2 * well.out + 0.006; bevel: 0.004; round: 0.004; corners: [0.090,-0.222, 0.165,-0.210]; count: Math.max(1, well.ribs); step: "0,0,-0.026" }
}
