import Armourer

// The bolt of a Garand and its kind. The operating rod turns it out of its two lugs and takes it along. Without the rod a finger moves
// it, and at the rear its front swings up out of the receiver. The scene must have a `carrier`, a `feed`, a `hammer` and a `triggerGroup`.
BoltInCarrier {
    id: bolt
    readonly property real face: -0.50 // its x coordinate when it is closed
    led: [0.07,0, 1,1]; lockedAngle: "-25,0,0"; turns: [0.02,1, 0.08,0]; material: "steel"
    mass: 0.18
    fittedAt: "0.03,0,0"; unlocks: Way { from: "-0.48,0,0"; to: "0.03,0,0" }
    runsFreeWhen: !carrier.On; homeAngles: "0,0,0"; handAngles: "0,16,0"
    Stretch { name: "Tilted"; to: "-0.43,0,0.02"; turnsTo: "0,16,0"; fingerWay: "0,0,0.12" } // out from under the rear sight
    Stretch { to: "-0.46,0,0.40" }
    soundHome: "latchHeavy"; soundUnlock: "latchLight"; soundFallDown: "fallSteel"
    Lathe { profile: [-0.50,0.014, -0.50,0.050, -0.10,0.050, -0.08,0.042, -0.01,0.036, -0.01,0.010] }
    Block { width: 0.150; bevel: 0.008; corners: [-0.45,-0.020, -0.37,0.020] } // lugs
    // the firing pin
    DrivenRod { by: hammer.Fallen && carrier.Closed && triggerGroup.On; at: "0.0,0,0"; slidesBy: "-0.015,0,0"; from: -0.04; to: 0.055; radius: 0.010 }
    // the ejector, which the round in front of it presses in
    DrivenRod { by: feed.Chambered && bolt.On; at: "-0.49,0.020,0"; slidesBy: "0.015,0,0"; bevel: 0.001; from: -0.514; to: -0.45; radius: 0.006 }
    PiecePlate { id: extractor; at: "-0.38,0,0.042"; swings: [0,5]; bevel: 0.003; round: 0; outline: [-0.514,0.036, -0.514,0.052, -0.35,0.056, -0.35,0.042] }
}
