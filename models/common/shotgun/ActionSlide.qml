import Armourer

// The slide on which a shotgun's bolt rides. The action bars take hold of its sides, and its lug draws the locking block down.
DrawnPart {
    id: slide; material: "steel"
    required property var corners // x,z of two opposite ones, without the lug
    required property real width
    readonly property real lug: (corners[0] + corners[2]) / 2 - 0.025
    tableAngles: "90,0,0"; mass: 0.1 // its lug up
    soundFallDown: "fallSteel"
    Block { width: slide.width - 0.02; bevel: 0.003; corners: [slide.corners[0] + 0.02,slide.corners[1], slide.corners[2],slide.corners[3] - 0.012] }
    Extrusion { width: 0.018; middle: slide.width / 2 - 0.009; bothSides: true; bevel: 0.003; round: 0.004 // notched for the bars
        outline: [slide.corners[0],slide.corners[1], slide.corners[0],slide.corners[3], slide.lug - 0.01,slide.corners[3], slide.lug,slide.corners[1] + 0.008,
            slide.lug + 0.045,slide.corners[1] + 0.008, slide.lug + 0.055,slide.corners[3], slide.corners[2],slide.corners[3], slide.corners[2],slide.corners[1]] }
    Extrusion { width: 0.05; bevel: 0.004; round: 0.006
        outline: [slide.lug - 0.045,slide.corners[1] + 0.01, slide.lug - 0.035,slide.corners[3] + 0.03, slide.lug + 0.04,slide.corners[3] + 0.03,
            slide.lug + 0.06,slide.corners[1] + 0.01] }
}
