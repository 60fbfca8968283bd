import Armourer

// A bayonet for firing mode. It is pushed onto its lug from the front until its catch
// clicks. Its measures go from the pommel forward to the tip.
SlidingPart {
    id: knife
    required property real pommel // the x coordinate of the pommel; below: those of guard and tip
    required property real guard
    required property real tip
    required property real axis   // the z coordinate of its grip
    property real above: ringAxis - ring - 0.008 // the z coordinate of the guard's upper end, in the ring's wall: its hole stays open
    property real ring: 0.037     // the radius of the ring around the muzzle; 0: there is no ring
    property real ringAxis: 0
    property string grip: "wood"
    accessory: true; mass: 0.3
    fittedAt: Qt.vector3d(pommel - 0.12, 0, axis)
    Stretch { to: Qt.vector3d(knife.pommel - 0.56, 0, knife.axis) }
    latches: [bayonetCatch]; soundHome: "latchHeavy"; soundUnlock: "latchLight"
    Loft { material: knife.grip; oval: [0.7]; widths: [0.09, 0.083, 0.09]; top: [knife.pommel - 0.06,knife.axis + 0.050, knife.guard,knife.axis + 0.048]
        bottom: [knife.pommel - 0.06,knife.axis - 0.055, (knife.pommel + knife.guard) / 2,knife.axis - 0.044, knife.guard,knife.axis - 0.052] }
    Extrusion { width: 0.062; bevel: 0.013; round: 0.022
        outline: [knife.pommel,knife.axis + 0.050, knife.pommel + 0.005,knife.axis - 0.058, knife.pommel - 0.08,knife.axis - 0.062,
            knife.pommel - 0.08,knife.axis + 0.050] }
    Block { width: 0.055; bevel: 0.01; round: 0.015; corners: [knife.guard - 0.045,knife.axis - 0.095, knife.guard,knife.above] }
    Lathe { visible: knife.ring > 0; axis: knife.ringAxis
        profile: [-0.045,0, -0.045,0.019, 0,0.019, 0,0, -0.045,0].map((v, i) => v + (i % 2 ? knife.ring : knife.guard)) }
    Extrusion { material: "steel"; width: 0.026; bevel: 0.008
        outline: [knife.guard - 0.03,knife.axis + 0.040, knife.guard - 0.03,knife.axis - 0.048, knife.tip + 0.24,knife.axis - 0.042,
            knife.tip,knife.axis + 0.010, knife.tip + 0.05,knife.axis + 0.037] }
    // fuller
    Extrusion { material: "engraved"; width: 0.0275; bevel: 0.001; round: 0.008
        outline: [knife.guard - 0.12,knife.axis + 0.014, knife.guard - 0.12,knife.axis - 0.008, knife.tip + 0.35,knife.axis - 0.006,
            knife.tip + 0.35,knife.axis + 0.013] }
    Piece {
        id: bayonetCatch
        position: Qt.vector3d(knife.pommel - 0.05, 0, knife.axis - 0.025); slidesTo: Qt.vector3d(knife.pommel - 0.05, 0.014, knife.axis - 0.025)
        Pin { x: knife.pommel - 0.05; z: knife.axis - 0.025; radius: 0.015; from: -0.038; to: 0.028 }
    }
}
