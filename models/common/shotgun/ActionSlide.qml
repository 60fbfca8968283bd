import Armourer

// The slide on which a shotgun's bolt rides. The action bars take hold of its sides, and its lug draws the locking block down.
DrawnPart {
    id: slide; material: "steel"
    required property var corners // x,z of two opposite ones, without the lug
    required property real width
    readonly property real front: corners[0]
    readonly property real low: corners[1]
    readonly property real rear: corners[2]
    readonly property real top: corners[3]
    readonly property real lug: (front + rear) / 2 - 0.025
    tableAngles: "90,0,0"; mass: 0.1 // its lug up
    soundFallDown: "fallSteel"
    Block { width: slide.width - 0.02; bevel: 0.003; corners: [front + 0.02,low, rear,top - 0.012] }
    Extrusion { width: 0.018; middle: slide.width / 2 - 0.009; bothSides: true; bevel: 0.003; round: 0.004 // notched for the bars
        outline: [front,low, front,top, lug - 0.01,top, lug,low + 0.008, lug + 0.045,low + 0.008, lug + 0.055,top, rear,top, rear,low] }
    Extrusion { width: 0.05; bevel: 0.004; round: 0.006
        outline: [lug - 0.045,low + 0.01, lug - 0.035,top + 0.03, lug + 0.04,top + 0.03, lug + 0.06,low + 0.01] }
}
