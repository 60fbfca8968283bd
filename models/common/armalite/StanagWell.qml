import Armourer

// The magazine well for a StanagMagazine, as part of a forged receiver. It fits
// closely around the magazine, and is 70 mm long.
Milled {
    id: well
    property real side: 0.076 // the y coordinate of the middle of its walls
    property bool flares: false // it widens to the front toward its mouth
    property int ribs: 0        // number of ribs across its front, for the left hand
    readonly property real out: side + 0.010 // the y coordinate of its outer surfaces
    readonly property real front: flares ? 0.054 : 0.066 // the x coordinate of the front edge at its mouth, which is cut at an angle
    material: "anodised"; thickness: 0.017; corners: 0.003; round: 0.004
    section: [out + 0.004,-0.40, out + 0.004,-0.372, out,-0.358, out,-0.122, out - 0.013,-0.110, out - 0.013,0.5]
    outline: [0.066,-0.19, front,-0.391, 0.417,-0.368, 0.417,-0.106, 0.12,-0.106, 0.090,-0.130, 0.073,-0.155]
    // its corners are cut off
    cuts: [0.058,out - 0.018,0, 0.058,out - 0.018,-0.3, 0.080,out,0,   0.408,out + 0.004,0, 0.408,out + 0.004,-0.3, 0.419,out - 0.014,0]
    // the wall in front of the magazine
    Extrusion { material: "anodised"; width: 2 * well.out - 0.038; round: 0.004
        outline: [well.front,-0.391, 0.064,-0.19, 0.064,-0.12, 0.084,-0.12, 0.084,-0.389] }
    // the wall behind it
    Extrusion { material: "anodised"; width: 2 * well.out - 0.034; round: 0.004; outline: [0.398,-0.369, 0.398,-0.10, 0.417,-0.10, 0.417,-0.368] }
    // a raised rim around the magazine catch
    Extrusion { material: "anodised"; width: 0.022; middle: -well.side - 0.005; round: 0.010
        outline: [0.50,-0.168, 0.425,-0.168, 0.397,-0.195, 0.397,-0.268, 0.435,-0.268, 0.435,-0.257, 0.414,-0.25, 0.414,-0.20, 0.432,-0.184, 0.50,-0.184] }
    Block { visible: well.ribs; material: "anodised"; width: 2 * well.out + 0.006; bevel: 0.004; round: 0.004; corners: [0.090,-0.222, 0.165,-0.210]
        count: Math.max(1, well.ribs); step: "0,0,-0.026" }
}
