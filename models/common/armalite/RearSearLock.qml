import Armourer

// The lockwork behind the magazine of Simonov's and Tokarev's self-loading rifles. The sear slides on the housing's
// rails, and the trigger's bar pushes it back. The scene must have a `carrier`, and a `trigger` whose blade
// begins at x 0.31. The bore is at z 0, the end of the closed bolt's firing pin at x 0. The housing,
// which comes off, carries the lockwork.
Piece {
    property alias carrierReachesWhen: hammer.carrierReachesWhen
    property alias strikesWhen: hammer.strikesWhen
    Pin { material: "steel"; x: 0.06; z: -0.11; radius: 0.012; length: 0.11 }
    DrivenPlate {
        id: triggerBar; by: trigger.pulled; at: "0.32,0.02,-0.15"; slidesBy: "0.03,0,0"
        width: 0.012; bevel: 0.002; outline: [0.24,-0.125, 0.24,-0.105, 0.26,-0.115, 0.34,-0.145, 0.35,-0.17, 0.33,-0.17, 0.32,-0.15]
    }
    DrivenPlate { // when disconnected, it has moved forward again over the bar
        id: sear; by: trigger.pulled > 0.84 && !hammer.Disconnected; at: "0.28,0,-0.085"; slidesBy: "0.035,0,0"
        width: 0.07; bevel: 0.004; outline: [0.205,-0.085, 0.20,-0.068, 0.35,-0.066, 0.35,-0.10, 0.245,-0.10]
    }
    Spring { from: 0.35; to: 0.43; axis: -0.085; radius: 0.012; wire: 0.004; turns: 7; pressedBy: sear }
    PiecePlate { // the closed and locked carrier holds it away from the hammer
        id: autoSear; at: "0.03,-0.034,-0.145"; swings: [40,28]; angles: "0,40,0"
        material: "steel"; width: 0.012; bevel: 0.002; round: 0.006; outline: [0.02,-0.16, 0.005,-0.06, 0.02,-0.052, 0.045,-0.10, 0.10,-0.135, 0.10,-0.155]
    }
    PiecePlate {
        id: disconnector; at: "0.27,-0.02,-0.145"; swings: [40,52]; angles: "0,40,0"
        material: "steel"; width: 0.010; bevel: 0.002; round: 0.005; outline: [0.205,-0.118, 0.20,-0.102, 0.28,-0.125, 0.29,-0.155, 0.26,-0.155]
    }
    Hammer {
        id: hammer
        touchable: false; position: "0.06,0,-0.11"; swings: [20,112]
        cam: [0,20, 0.1,45, 0.2,62, 0.3,78, 0.4,92, 0.5,103, 0.62,109, 1,110]
        Sear { state: Hammer.UntilLocked; at: 107; when: !carrier.Closed; part: autoSear; sound: "soundOnAutoCock"; takesOver: true }
        Sear { state: Hammer.Disconnected; at: 107; when: !trigger.reset; part: disconnector; sound: "soundOnBackCock"; takesOver: true } // one shot for each pull
        Sear { state: Hammer.Cocked; at: 101; when: trigger.pulled < 0.84 || !carrier.Closed; sound: "soundOnFrontCock" }
        Extrusion { material: "steel"; width: 0.05; bevel: 0.006; round: 0.01
            outline: [0.03,-0.13, 0.02,-0.06, -0.008,-0.02, -0.008,0.022, 0.04,0.03, 0.07,0.0, 0.085,-0.07, 0.085,-0.13] }
    }
    // pressed back into its spring
    DrivenRod { id: strut; by: hammer.back; at: "0.12,0,-0.14"; slidesBy: "0.05,0,0"
        profile: [0.085,0, 0.085,0.012, 0.12,0.016, 0.13,0.016, 0.13,0.006, 0.24,0.006, 0.24,0] }
    Spring { from: 0.13; to: 0.262; axis: -0.14; radius: 0.013; wire: 0.005; turns: 9; pressedBy: strut }
    Block { width: 0.08; bevel: 0.003; corners: [0.262,-0.185, 0.272,-0.125] } // the plate against which the spring rests
}
