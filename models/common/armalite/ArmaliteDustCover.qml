import Armourer

// The dust cover over an Armalite's port. The passing carrier throws it open; only a finger closes it. The scene must
// have a `carrier`.
FoldingPart {
    id: cover; material: "anodised"
    opensWhen: carrier.On && carrier.back > 0.15 && !carrier.FarBack; apartOpen: true
    lockedWhen: carrier.fliesBack
    onlyForFiring: true
    position: "0.23,-0.094,-0.060"; homeAngles: "0,90,10"; endAngles: "0,90,150" // further open, it would throw the lamp into the eye
    Block { width: 0.01; middle: -0.095; bevel: 0.004; round: 0.01; corners: [0.046,-0.058, 0.406,0.060] }
    Block { width: 0.012; middle: -0.102; round: 0.014; corners: [0.060,-0.048, 0.392,0.050] }
    // the bulge over its latch
    Loft { position: "0,-0.106,0"; widths: [0.016]; oval: [1]; round: 0.3; bevel: 0.006; top: [0.186,0.046, 0.192,0.052, 0.260,0.052, 0.266,0.046]
        bottom: [0.186,0.012, 0.196,0.004, 0.256,0.004, 0.266,0.012] }
    Rod { axis: -0.060; middle: -0.094; from: 0.43; to: 0.03; radius: 0.011 }
    Spring { material: "blued"; from: 0.18; to: 0.28; axis: -0.060; middle: -0.094; radius: 0.012; wire: 0.009; turns: 7 }
    // its latch, which is pressed in when the cover snaps shut
    DrivenPin { by: cover.openFraction; led: [0,0, 0.05,1, 0.15,0]; at: "0.226,-0.080,0.048"; slidesBy: "0,-0.013,0"; bevel: 0.002; from: -0.095; to: -0.076
        radius: 0.007 }
}
