import Armourer

// A bolt with two large lugs. After a turn it comes out at the front of its carrier. The bore is at z 0, the closed
// bolt's face at x 0. The scene must have a `carrier`.
BoltInCarrier {
    id: bolt; material: "steel"
    readonly property alias slidesOut: slidesOut
    led: [0,0, 0.084,1]; lockedAngle: "0,0,-35"; turns: [0,1, 0.084,0]
    mass: 0.07
    fittedAt: "0.1,0,0"; homeAngles: "0,270,35"; handAngles: "0,270,80"
    Stretch { name: "Turning"; turnsTo: "0,270,80"; byItself: true; time: 0.13 } // out of the carrier's cam
    Stretch { id: slidesOut; name: "SlidingOut"; to: "-0.25,0,0" }
    leavesWhen: carrier.Off; fitsWhen: carrier.Off
    unlocks: Way { from: "0.1,0,0"; to: "0.06,0,0" }
    soundFallDown: "fallSteelLight"
    Lathe { profile: [0.045,0.03, 0.045,0.036, 0.0,0.036, 0.0,0.026, 0.01,0.024] }
    Extrusion { width: 0.036; bevel: 0.006; round: 0.006 // its lugs
        outline: [0.006,-0.049, 0.006,0.049, 0.036,0.049, 0.052,0.038, 0.052,-0.038, 0.036,-0.049] }
    Lathe { profile: [0.36,0, 0.36,0.022, 0.19,0.022, 0.19,0.031, 0.145,0.031, 0.14,0.029, 0.07,0.033, 0.045,0.033] }
    Pin { x: 0.17; z: 0; radius: 0.014; from: 0; to: 0.05 }
    PiecePlate {
        id: extractor; at: "0.06,-0.03,0"; homeAngles: "0,90,0"; endAngles: "0,90,10"
        material: "parkerised"; width: 0.014; middle: -0.034; bevel: 0.003; round: 0; outline: [0.005,-0.012, 0.005,0.012, 0.12,0.009, 0.12,-0.009]
    }
}
