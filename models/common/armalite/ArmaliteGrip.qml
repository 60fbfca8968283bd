import Armourer

// The moulded grip of an Armalite, with a rest for the middle finger. Other grips change its lines.
Node {
    id: grip
    property string finish: "polymer"
    property var back: [0.955,-0.16, 0.935,-0.24, 0.945,-0.33, 1.00,-0.47, 1.085,-0.665]
    property var front: [0.70,-0.245, 0.715,-0.34, 0.755,-0.41, 0.738,-0.445, 0.775,-0.485, 0.83,-0.61, 0.87,-0.72]
    property var roughBack: [0.905,-0.30, 0.965,-0.47, 1.03,-0.635] // the rear edge of the rough fields on its sides
    property var roughFront: [0.78,-0.35, 0.82,-0.50, 0.885,-0.67]
    readonly property var field: roughFront.reduceRight((all, v, i) => i % 2 ? all : all.concat(v, roughFront[i + 1]), roughBack)
    Loft { material: grip.finish; bevel: 0.02; round: 0.05; oval: [0.45, 0.55, 0.6, 0.5]; widths: [0.13, 0.138, 0.144, 0.150]; top: grip.back
        bottom: grip.front }
    // sunk, so that a border remains around the rough field
    Pressed { material: grip.finish; y: 0.07; bothSides: true; outline: grip.field; round: 0.016; out: -0.005; soft: 0.005 }
    Pressed { material: grip.finish == "polymer" ? "stippled" : grip.finish; checkered: true; y: 0.07; bothSides: true; outline: grip.field; round: 0.016
        out: 0.003; soft: 0.012 }
}
