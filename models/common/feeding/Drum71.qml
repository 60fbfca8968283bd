import Armourer

// The drum magazine for 71 rounds that the Suomi, the PPD-40 and the PPSh-41 share. All three
// scenes shape the bore at z 0 and the drum's axis at x -0.595.
Magazine {
    tableAngles: "0,0,90"; mass: 0.6; material: "blued"
    handAngles: "0,0,90" // it lies on the table on its back
    fittedAt: "-0.595,0,-0.501"
    Stretch { to: "-0.595,0,-0.75" }
    givesWay: 0.6; seatRadius: 0.3 // the drum is broad, so a finger pushes it in by its middle, and a little too far
    soundHome: "drumIn"; soundUnlock: "magazineOutSteel"; soundFallDown: "fallSteelHeavy"
    Lathe { axis: -0.501; flutes: 8; depth: 0
        profile: [-0.68,0.380, -0.595,0.380, -0.590,0.387, -0.575,0.387, -0.570,0.380, -0.490,0.380, -0.485,0.392, -0.460,0.392, -0.455,0.382, -0.455,0.30,
            -0.445,0.29, -0.445,0.12, -0.435,0.11, -0.435,0] }
    // the neck with its lips, and the seam that stops it in the receiver
    Loft { widths: [0.078, 0.106]; oval: [0.2]; bevel: 0.004; top: [-0.485,-0.082, -0.485,-0.19]; bottom: [-0.685,-0.092, -0.69,-0.19] }
    Sheet { bothSides: true; from: -0.61; to: -0.487; thickness: 0.009; round: 0.02; path: [0.036,-0.11, 0.034,-0.060, 0.018,-0.035] }
    Block { width: 0.13; bevel: 0.004; round: 0.012; corners: [-0.70,-0.155, -0.475,-0.137] }
    Node {
        id: drumCover
        Lathe { axis: -0.501; flutes: 8; depth: 0
            profile: [-0.675,0.396, -0.715,0.396, -0.725,0.386, -0.725,0.335, -0.715,0.325, -0.715,0.29, -0.73,0.28, -0.73,0.15, -0.745,0.14, -0.745,0.06,
                -0.735,0.05, -0.735,0] }
        Extrusion { width: 0.05; bevel: 0.006; round: 0.01; outline: [-0.765,-0.62, -0.765,-0.40, -0.74,-0.37, -0.73,-0.37, -0.73,-0.62] } // its latch
        Lathe { axis: -0.501; profile: [-0.735,0.035, -0.775,0.035, -0.785,0.025, -0.785,0] }
    }
    PieceRod { id: rotor; at: "-0.595,0,-0.501"; material: "steel"; from: -0.68; to: -0.50; radius: 0.10 }
    PiecePlate { id: pusher; at: "-0.595,0,-0.501"; material: "steel"; bevel: 0.005; round: 0; corners: [-0.66,-0.42, -0.52,-0.19] }
    PieceRod {
        id: guide; at: "-0.595,0,-0.501"
        material: "steel"; bevel: 0; profile: [-0.65,0.314, -0.65,0.320, -0.56,0.320, -0.56,0.314]
        Block { width: 0.02; corners: [-0.66,-0.18, -0.52,-0.13] }
    }
    stack: DrumStack {
        id: rounds
        position: "-0.505,0,-0.055" // the top round's base, under the path of the bolt
        capacity: 71; pitch: 0.0505; outer: 0.345; inner: 0.284; middle: 0.446
        guide: guide; pusher: pusher
        round: Component { Round { // simpler than the round in the feed: through glass all 71 are visible at once
            Lathe { material: "brass"; bevel: 0; profile: [0,0, 0,0.0249, -0.099,0.0225, -0.110,0.0213, -0.125,0.0213] }
            onlyWhole: Lathe { material: "copper"; bevel: 0; profile: [-0.125,0.0195, -0.150,0.0165, -0.170,0.007, -0.174,0] }
        } }
    }
}
