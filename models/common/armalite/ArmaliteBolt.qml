import Armourer

// The bolt of an Armalite and the rifles derived from it. The carrier turns it out of its seven lugs by a cam pin. The
// bore is at z 0, the closed bolt's face at x 0. The scene must have a `carrier`, a `feed`, a `camPin` and a `firingPin`.
BoltInCarrier {
    id: bolt; material: "steel"
    property bool turnedRound: false // its carrier lies the other way round on the table
    readonly property string inCarrier: turnedRound ? "22,270,0" : "0,270,22" // its angles there
    led: [0,0, 0.084,1]; lockedAngle: turnedRound ? "-22,0,0" : "0,0,-22"; turns: [0,1, 0.084,0]
    tableAngles: "0,270,0"; mass: 0.06; fittedAt: "0.1,0,0"; homeAngles: inCarrier
    Stretch { name: "SlidingOut"; to: "-0.25,0,0" }
    leavesWhen: carrier.Off && firingPin.Off; fitsWhen: carrier.Off
    unlocks: Way { from: "0.1,0,0"; to: "0.06,0,0" } // the distance that the carrier moves meanwhile
    handsTo: camPin; handsWhen: bolt.On && !camPin.Off // which holds it
    soundFallDown: "fallSteelLight"
    Lathe { flutes: 8; depth: 0.012; profile: [0.045,0.03, 0.045,0.048, 0.0,0.048, 0.0,0.026, 0.01,0.024] } // its lugs
    Lathe { profile: [0.355,0, 0.355,0.018, 0.33,0.022, 0.19,0.022, 0.19,0.031, 0.145,0.031, 0.14,0.029, 0.07,0.033, 0.045,0.033] }
    Lathe { material: "engraved"; bevel: 0; profile: [0.156,0.030, 0.156,0.0316, 0.160,0.0316, 0.160,0.030]; count: 3 // between its gas rings
        step: "0.010,0,0" }
    PiecePlate {
        id: extractor; at: "0.06,-0.035,0"; homeAngles: bolt.turnedRound ? "0,0,0" : "0,90,0"; endAngles: bolt.turnedRound ? "0,0,10" : "0,90,10"
        material: "parkerised"; width: 0.014; middle: -0.038; bevel: 0.003; round: 0; outline: [0.005,-0.012, 0.005,0.012, 0.12,0.009, 0.12,-0.009]
    }
    // the ejector, which the round in front of it presses in
    DrivenRod { by: feed.Chambered && bolt.On; at: "0.01,0.018,0"; slidesBy: "0.015,0,0"; bevel: 0.001; from: -0.012; to: 0.05; radius: 0.005 }
}
