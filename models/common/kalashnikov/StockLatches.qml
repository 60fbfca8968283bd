import Armourer

// The catches for the stock of an AK-74 and the rifles derived from it: a button at the rear of the receiver holds it
// unfolded, a hook at the front holds it folded. The scene must have a `stock`.
Piece {
    HeldButton { material: "steel"; x: 0.94; z: 0.07; radius: 0.018; from: 0.085; to: 0.112; by: stock.held || stock.Folded }
    DrivenPlate { // the hook gives way to the stock's edge, and snaps in behind it
        by: stock.foldedFraction; led: [0.9,0, 0.98,1, 1,0]; at: "-0.17,0.098,-0.10"; homeAngles: "0,0,10"; endAngles: "0,0,40"
        material: "nitrided"; width: 0.075; middle: 0.132; bevel: 0.005; round: 0.008; corners: [-0.19,-0.12, -0.165,-0.08]
    }
}
