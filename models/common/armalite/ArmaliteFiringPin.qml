import Armourer

// The firing pin, which lies loosely in an ArmaliteBolt and its carrier. The scene must have a `camPin`, a `carrier`
// and a `hammer`.
DrawnPart {
    fittedTo: carrier; tableAngles: "0,270,0"; mass: 0.02
    fittedAt: "0.2,0,0"; drawnTo: "0.75,0,0"; letGo: Stretch.Nearer; homeAngles: "0,270,0"
    leavesWhen: carrier.Off; fitsWhen: carrier.Off && camPin.On
    pressed: struck.moved
    Driven { id: struck; by: hammer.back || !carrier.Closed; led: [0,-0.0236, 0.04,0] } // moved by the hammer's face
    soundFallDown: "fallSteelLight"
    Lathe { material: "steel"; profile: [0.43,0, 0.43,0.02, 0.405,0.02, 0.405,0.011, 0.37,0.011, 0.365,0.02, 0.355,0.02, 0.35,0.0115, 0.06,0.0115, 0.05,0.006,
            0.012,0.006, 0.012,0] }
    TouchBox { position: "0.38,0,0"; size: "0.14,0.14,0.08" }
}
