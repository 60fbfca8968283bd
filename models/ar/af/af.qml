import Armourer

// 1045 mm from muzzle (x -2.60) to butt. The bore lies at z 0, the closed bolt's face at x 0. Barrel and bolt recoil together
// for a short way, clasped by two locking pieces; then the barrel stays behind.
ModelScene {
    cartridge: "6.5x50"; material: "lacquered"
    Condition { id: barrelFreed; when: slideLock.Off && slide.Closed } // the closing bolt frees it from its stop
    Condition { id: barrelStopped; when: slide.Off || slide.back > 0.09 }
    Condition { id: triggerLoose; when: triggerCover.Off || (screw.Off && magazine.Off) }
    RootDetail {
        id: receiver
        showsRightSide: true // there is the cocking handle
        Node {
            id: body
            Extrusion { width: 0.016; middle: 0.088; round: 0.015; outline: [-0.22,-0.085, -0.22,0.075, 0.02,0.085, 0.62,0.060, 1.30,0.050, 1.30,-0.085] }
            Extrusion { width: 0.016; middle: -0.088; round: 0.015
                outline: [-0.22,-0.085, -0.22,0.075, 0.02,0.085, 0.05,0.035, 0.58,0.035, 0.62,0.030, 1.10,0.030, 1.13,0.050, 1.30,0.050, 1.30,-0.085] }
            Block { width: 0.16; bevel: 0.004; corners: [0.54,-0.085, 0.66,-0.068] }
            Extrusion { width: 0.16; bevel: 0.008; round: 0.01; outline: [1.27,-0.085, 1.27,0.045, 1.34,0.02, 1.36,-0.085] }
        }
        Node { // the jacket in which the barrel slides, and on it the rear sight
            id: jacket
            Lathe { profile: [-0.20,0.062, -0.20,0.084, -0.58,0.078, -0.60,0.074, -0.60,0.062] }
            Extrusion { width: 0.115; bevel: 0.008; round: 0.012; outline: [-0.58,0.06, -0.575,0.108, -0.24,0.110, -0.20,0.06] }
            TangentSight { hinge: -0.56; notch: -0.19; z: 0.112 }
        }
        // between these cheeks hang trigger, safety and selector
        Extrusion { width: 0.010; middle: 0.034; bothSides: true; bevel: 0.003; round: 0.014
            outline: [0.60,-0.075, 0.615,-0.158, 0.73,-0.158, 0.75,-0.138, 0.86,-0.138, 0.88,-0.158, 0.985,-0.158, 1.02,-0.12, 1.06,-0.075] }
        Pin { material: "steel"; x: 0.66; z: -0.145; bevel: 0.002; radius: 0.008; length: 0.084; count: 2; step: "0.30,0,0" }
        // the clip's guide
        Extrusion { width: 0.03; middle: 0.060; bothSides: true; round: 0.008; outline: [0.44,0.055, 0.45,0.14, 0.53,0.14, 0.56,0.055] }
        Marking { text: "1921"; x: 0.84; z: 0.0; y: -0.0965; height: 0.024 }
        Marking { text: "№ 1487"; x: 1.12; z: -0.035; y: -0.0965; height: 0.020 }
        Node { id: port; position: "0.30,-0.03,0.10"; angles: "75,0,0" }

        MagazineCatchPlate {
            id: magazineCatch
            at: "0.555,0,-0.11"; swings: [40,52]; width: 0.05; round: 0.015; corners: [0.525,-0.30, 0.565,-0.08]
            TouchBox { position: "0.545,0,-0.23"; size: "0.08,0.15,0.15" }
        }
        BoltCatchPlate { // turned up while one holds the bolt right back, it keeps it there
            id: slideStop; drawnByCarrier: true; liftedWhen: false // only by a finger
            at: "0.64,-0.07,0.0"; swings: [40,60]; width: 0.014; middle: -0.104; bevel: 0.004; round: 0.01
            outline: [0.615,-0.050, 0.615,0.015, 0.650,0.015, 0.655,-0.018, 0.725,-0.022, 0.725,-0.050]
        }
        Toggle { // a flag at the rear: turned down it lets the cover go
            id: coverLock
            lockedWhen: !cover.On
            position: "1.24,-0.09,0.02"; apart: "Open"
            Notch { name: "Closed"; at: 75 }
            Notch { name: "Open"; at: 20 }
            clicksAt: 0.8; staysWhen: true; soundToggle: "latchHeavy"
            Extrusion { width: 0.016; middle: -0.108; round: 0.012; outline: [1.26,0.0, 1.26,0.045, 1.13,0.035, 1.11,0.015, 1.13,-0.002] }
            Pin { x: 1.24; z: 0.02; radius: 0.024; from: -0.122; to: -0.08 }
            TouchBox { position: "1.18,0,0.02"; size: "0.26,0.27,0.16" } // from either side
        }

        BladeTrigger {
            id: trigger
            lockedWhen: triggerLoose || slide.Off; blockedWhen: safety.Safe; blockedFraction: 0.12
            x: 0.8; top: -0.13; tip: -0.315
        }
        Toggle { // in the guard, ahead of the trigger
            id: safety
            lockedWhen: triggerLoose || trigger.held
            position: "0.66,0,-0.145"
            Notch { name: "Fire"; at: 20 }
            Notch { name: "Safe"; at: 70; when: triggerCover.On }
            soundToggle: "latchLight"
            Extrusion { width: 0.045; bevel: 0.006; round: 0.01; outline: [0.645,-0.155, 0.645,-0.13, 0.68,-0.13, 0.705,-0.178, 0.69,-0.192, 0.670,-0.190] }
            TouchBox { position: "0.70,0,-0.20"; size: "0.09,0.10,0.10" }
        }
        Toggle { // and behind it: single shots or automatic fire
            id: selector
            lockedWhen: triggerLoose || trigger.held
            position: "0.96,0,-0.145"
            Notch { name: "Auto"; at: 20 }
            Notch { name: "Single"; at: 70 }
            soundToggle: "latchLight"
            Extrusion { width: 0.045; bevel: 0.006; round: 0.01; outline: [0.945,-0.155, 0.945,-0.13, 0.975,-0.13, 0.962,-0.202, 0.938,-0.202] }
            TouchBox { position: "0.945,0,-0.20"; size: "0.09,0.10,0.10" }
        }
        Hammer {
            id: hammer
            touchable: false; position: "0.84,0,-0.105"; swings: [20,115]
            strikesWhen: slide.On
            cam: [0,20, 0.3,113, 1,114]
            Sear { state: Hammer.UntilLocked; at: 106; when: hammer.actionOpen; part: autoSear; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 106; when: selector.Single && !trigger.reset; part: disconnector; sound: "soundOnBackCock" }
            Sear { state: Hammer.Cocked; at: 100; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
            Extrusion { material: "steel"; width: 0.06; bevel: 0.006; round: 0.01; outline: [0.815,-0.13, 0.805,0.02, 0.86,0.03, 0.88,-0.01, 0.865,-0.13] }
            Node { id: hammerHook; position: "0.83,0,-0.02" }
        }
        Driven { // the trigger turns it, and so does the hammer that passes it
            by: hammer.back; led: [0.3,0, 0.75,1, 0.84,1, 0.88,0]
            position: "0.76,0,-0.11"; swings: [30,27]
            DrivenPlate { id: sear; by: trigger.pulled; at: "0.76,0,-0.11"; swings: [30,24]; width: 0.05
                outline: [0.70,-0.125, 0.70,-0.095, 0.90,-0.08, 0.90,-0.11] }
        }
        DrivenRod { // the hammer's spring on its rod, which points at the hammer wherever that is
            follows: hammerHook; at: "1.19,0,-0.082"; angles: "0,270,0"
            bevel: 0.002; profile: [1.205,0, 1.205,0.018, 1.185,0.018, 1.185,0.007, 1.02,0.007, 1.02,0]
            Spring { from: 0.865; to: 1.184; axis: -0.082; radius: 0.013; wire: 0.006; turns: 18; pressedBy: hammerHook }
        }
        PiecePlate { id: autoSear; at: "1,0.03,-0.06"; swings: [20,28]; material: "steel"; width: 0.018
            outline: [0.93,-0.035, 0.93,-0.065, 1.0,-0.08, 1.015,-0.045, 0.99,-0.035] }
        PiecePlate { id: disconnector; at: "1,-0.03,-0.06"; swings: [20,28]; material: "steel"; width: 0.018
            outline: [0.93,-0.035, 0.93,-0.065, 1.0,-0.08, 1.015,-0.045, 0.99,-0.035] }
        DrivenPlate { // the recoiling barrel turns it, and it speeds the bolt up
            id: accelerator; by: slide.back; led: [0.07,0, 0.10,1]; at: "0.02,0,-0.075"; swings: [20,60]
            width: 0.05; outline: [-0.01,-0.085, 0.0,-0.015, 0.03,-0.015, 0.05,-0.085]
        }
        Node { Spring { from: -0.19; to: -0.03; axis: -0.055; middle: 0.066; radius: 0.014; wire: 0.005; turns: 11; pressedBy: barrelSpringEnd } }
        // it takes the barrel forward again
        DrivenPoint { id: barrelSpringEnd; follows: barrel; at: "-0.19,0.066,-0.055"; slidesBy: "0.06,0,0" }
        DrivenPlate { // keeps the barrel back until the bolt returns
            id: barrelStop; by: slide.back; led: [0.08,0, 0.10,1]; at: "-0.17,0,-0.09"; swings: [10,25]
            width: 0.04; outline: [-0.18,-0.10, -0.18,-0.075, -0.06,-0.065, -0.06,-0.09]
        }
    }

    // --- barrel and locking ---

    BoltInCarrier { // with the bolt out of the way it stands on its stop, and nothing moves it
        id: barrel
        led: [0,0, 0.09,1]
        unlocks: Way { from: "-1.00,0,0"; to: "-0.95,0,0" }
        mass: 0.9
        fittedAt: "-1.00,0,0"
        Stretch { name: "Free"; to: "-1.055,0,0"; letGo: Stretch.OuterEnd } // pushed back from here, it is caught by its stop
        Stretch { to: "-1.76,0,0" }
        pushedOutWhen: barrelFreed; closesWhen: !barrelFreed; leavesWhen: false; givesWay: 1
        Lathe { profile: [0.0,0.030, 0.0,0.058, -0.20,0.060, -0.22,0.054, -1.30,0.044, -2.40,0.038, -2.60,0.038, -2.60,0.0168, -0.02,0.0168] }
        Extrusion { width: 0.06; bevel: 0.008; round: 0.012; outline: [-2.52,-0.02, -2.50,0.075, -2.36,0.075, -2.33,-0.02] } // front sight
        Extrusion { width: 0.012; bevel: 0.002; outline: [-2.44,0.07, -2.438,0.145, -2.425,0.145, -2.423,0.07] }
        // bayonet lug; the ramrod ends in it
        Extrusion { width: 0.034; bevel: 0.006; round: 0.01; outline: [-2.30,-0.030, -2.30,-0.094, -2.16,-0.094, -2.12,-0.030] }
    }
    BoltInCarrier { // one on either side; they tip as soon as the barrel is at its end
        id: slideLock
        led: [0,0, 1,0]; lockedAngle: "0,-14,0"; turns: [0,1, 0.045,1, 0.09,0]
        mass: 0.05
        fittedAt: "0.0,0,0.0"; allAngles: "0,30,0"
        Stretch { to: "0.0,0,0.36"; byItself: true }
        freeWhen: barrelStopped; leavesWhen: wood.Off && slideLocksCover.Off; fitsWhen: barrel.On
        sounds: "pin"
        component Leaf: Extrusion { material: "steel"; width: 0.014; bevel: 0.004; round: 0.014
            outline: [-0.12,-0.04, -0.12,0.035, -0.07,0.05, -0.03,0.035, 0.06,0.035, 0.08,0.05, 0.12,0.045, 0.12,-0.04, 0.05,-0.025, -0.05,-0.025] }
        Leaf { middle: -0.070 }
        Driven { // off, it lies beside the other
            by: slideLock.Off
            position: "0,0.07,0"; slidesTo: "0.27,-0.07,0"
            Node { id: farLock; Leaf { middle: 0.070 } }
        }
        TouchBox { position: "0,0,0.02"; size: "0.26,0.20,0.13" }
    }
    SlidingPart { // a saddle over the locking pieces; it goes forward, and then off
        id: slideLocksCover
        mass: 0.06
        fittedAt: "0.0,0,0.08"; tableAngles: "90,0,0"
        Stretch { name: "Unlatched"; to: "-0.10,0,0.08"; byItself: true; time: 0.12; letGo: Stretch.Stays }
        Stretch { to: "-0.13,0,0.36" }
        freeWhen: wood.Off; fitsWhen: slideLock.On
        sounds: "cover"; soundFallDown: "fallSheet"
        Sheet { from: -0.19; to: 0.03; thickness: 0.013; round: 0.04; path: [-0.104,-0.03, -0.104,0.06, -0.07,0.105, 0.07,0.105, 0.104,0.06, 0.104,-0.03] }
        Block { width: 0.10; bevel: 0.004; corners: [-0.17,0.105, -0.155,0.118]; count: 6; step: "0.03,0,0" } // for the thumb
    }

    // --- the furniture ---

    DrawnPart {
        id: ramrod
        mass: 0.05
        fittedAt: "-1.2,0,-0.072"; drawnTo: "-2.90,0,-0.072"; pushedHomeWhen: ramrod.out < 0.11
        fitsWhen: ringFront.On
        soundHome: "rodHome"; soundIn: "rodIn"; soundOut: "rodOut"
        Lathe { material: "steel"; axis: -0.072; profile: [-2.32,0, -2.32,0.014, -2.18,0.014, -2.16,0.011, -0.55,0.011, -0.55,0] }
    }
    AfRingFront {
        id: ringFront
        ringBack: ringBack
        lockedWhen: ringBack.held
        mass: 0.04
        fittedAt: "-1.43,0,0"
        Stretch { name: "Unlatched"; to: "-1.51,0,0" }
        Stretch { to: "-2.64,0,0.02" }
        leavesWhen: ramrod.Off; fitsWhen: !ringBack.Off; closesWhen: ringBack.On; pushedHomeWhen: ringFront.Unlatched && ringFront.out < 0.2
        thrownOffWhen: ringBack.Off && ringFront.Sliding // pushed along to the muzzle
        latches: [frontSpring]
        soundHome: "latchLight"; soundUnlock: "latchLight"; soundFallDown: "fallSteelLight"
        Sheet { from: -1.47; to: -1.39; thickness: 0.014; round: 0.10
            path: [0.000,-0.125, -0.043,-0.125, -0.105,-0.057, -0.105,0.039, -0.043,0.107, 0.043,0.107, 0.105,0.039, 0.105,-0.057, 0.043,-0.125, 0.000,-0.125] }
        Extrusion { width: 0.05; bevel: 0.006; round: 0.01; outline: [-1.48,-0.115, -1.48,-0.16, -1.37,-0.16, -1.35,-0.115] }
        PiecePlate { id: frontSpring; at: "-1.32,-0.106,0"; homeAngles: "0,90,0"; endAngles: "0,90,6"; angles: "0,90,0"; width: 0.010
            outline: [-1.39,-0.012, -1.39,0.012, -1.23,0.010, -1.23,-0.010] }
    }
    SlidingPart {
        id: ringBack
        lockedWhen: ringFront.held
        mass: 0.04
        fittedAt: "-0.64,0,0"
        Stretch { name: "Unlatched"; to: "-0.72,0,0" }
        Stretch { to: "-1.75,0,0"; when: !ringFront.On }
        Stretch { name: "AtMuzzle"; to: "-2.65,0,0.02" }
        fitsWhen: barrelCover.On && !barrelCover.held; pushedHomeWhen: ringBack.Unlatched && ringBack.out < 0.2
        latches: [backSpring]; sounds: "latchLight"
        Sheet { from: -0.69; to: -0.59; thickness: 0.014; round: 0.05
            path: [0,0.112, -0.08,0.104, -0.112,0.05, -0.112,-0.08, -0.07,-0.142, 0.07,-0.142, 0.112,-0.08, 0.112,0.05, 0.08,0.104, 0,0.112] }
        SlingSwivel { x: -0.64; z: -0.142 }
        PiecePlate { id: backSpring; at: "-0.52,-0.112,0"; homeAngles: "0,90,0"; endAngles: "0,90,6"; angles: "0,90,0"; width: 0.010
            outline: [-0.59,-0.012, -0.59,0.012, -0.43,0.010, -0.43,-0.010] }
    }
    SlidingPart { // pressed steel round the barrel, which grows hot
        id: barrelCover
        mass: 0.12
        fittedAt: "-0.95,0,0"
        Stretch { name: "Twisted"; turnsTo: "35,0,0"; byItself: true }
        Stretch { to: "-0.95,0,0.33"; letGo: Stretch.Nearer }
        leavesWhen: ringBack.Off && !slide.Closed; fitsWhen: wood.On; closesWhen: !slide.Closed // the recoiled barrel makes room for it
        sounds: "cover"; soundFallDown: "fallSheet"
        Lathe { axis: -0.009; profile: [-0.61,0.082, -0.61,0.103, -0.725,0.103, -0.725,0.090, -1.37,0.090, -1.37,0.103, -1.48,0.103, -1.48,0.082] }
        // fins, which cool it
        Lathe { axis: -0.009; bevel: 0.002; profile: [-0.745,0.088, -0.745,0.1065, -0.757,0.1065, -0.757,0.088]; count: 20; step: "-0.0315,0,0" }
    }
    SlidingPart { // held, it turns itself out
        id: screw
        mass: 0.02
        fittedAt: "1.21,0,-0.14"
        Stretch { name: "Unscrewing"; to: "1.21,0,-0.20"; turnsTo: "0,0,900"; byItself: true; time: 0.6 }
        Stretch { to: "1.21,0,-0.50"; jumpsTo: 0.12 }
        fitsWhen: triggerCover.On
        soundIn: "screwIn"; soundUnlock: "screwOut"
        Block { material: "steel"; width: 0.026; bevel: 0.003; corners: [1.197,-0.155, 1.223,-0.06] }
        Block { width: 0.056; bevel: 0.006; round: 0.01; corners: [1.182,-0.175, 1.238,-0.152] }
    }
    SlidingPart { // guard and floor in one; it swings on its front end
        id: triggerCover
        allAngles: "0,20,0"; mass: 0.15
        fittedAt: "0.55,0,-0.14"
        Stretch { name: "Swinging"; turnsTo: "0,34,0"; letGo: Stretch.Home }
        Stretch { to: "0.55,0,-0.28" }
        leavesWhen: magazine.Off && screw.Off; fitsWhen: wood.On
        sounds: "latchHeavy"
        Extrusion { width: 0.10; bevel: 0.006; round: 0.012; outline: [0.57,-0.155, 0.57,-0.130, 1.28,-0.130, 1.30,-0.155] }
        GuardBow { width: 0.10; thickness: 0.019; roots: [0.028, 0.030]; bevel: 0.004
            line: [0.592,-0.145, 0.600,-0.235, 0.632,-0.305, 0.710,-0.335, 0.850,-0.340, 0.960,-0.312, 1.035,-0.235, 1.070,-0.145] }
    }
    DrawnPart {
        id: wood
        mass: 1.1
        fittedAt: "0.8,0,-0.10"; drawnTo: "0.8,0,-0.41"
        givesWay: 0.17
        leavesWhen: triggerCover.Off && ringBack.Off && barrelCover.Off; fitsWhen: barrel.On && slideLock.On && !slideLocksCover.Between
        soundHome: "stockWood"; soundUnlock: "stockWoodOff"; soundFallDown: "fallWood"
        Loft { // fore-end, frame of the magazine, wrist and butt from one plank
            material: "wood"; round: 0.06; oval: [0.40, 0.40, 0.45, 0.7, 0.85, 0.8]; widths: [0.20, 0.215, 0.215, 0.18, 0.17, 0.19, 0.205]
            top: [-0.59,-0.020, 1.26,-0.030, 1.36,0.030, 1.48,0.000, 1.62,-0.045, 1.78,-0.025, 2.605,-0.088]
            bottom: [-0.59,-0.135, 0.0,-0.155, 1.24,-0.150, 1.36,-0.180, 1.50,-0.245, 1.60,-0.255, 1.74,-0.270, 2.605,-0.648]
            holes: [[0.04,-0.20, 0.04,-0.075, 0.515,-0.075, 0.515,-0.20]]
        }
        Loft { // the first of all fore-grips
            material: "wood"; round: 0.10; bevel: 0.022; oval: [0.4, 0.75, 0.9]; widths: [0.196, 0.180, 0.160, 0.160]
            top: [0.000,-0.118, -0.020,-0.138, -0.062,-0.185, -0.084,-0.27, -0.072,-0.465]
            bottom: [-0.560,-0.108, -0.530,-0.128, -0.440,-0.170, -0.385,-0.26, -0.345,-0.480]
        }
        Loft { round: 0.02; oval: [0.75]; bevel: 0.006; widths: [0.207]; top: [2.602,-0.086, 2.622,-0.090]; bottom: [2.602,-0.650, 2.622,-0.650] } // butt plate
        SlingSwivel { x: 2.12; z: -0.436 }
    }

    // --- the action ---

    SlidingPart {
        id: cover
        mass: 0.12
        fittedAt: "0.95,0,0.09"; tableAngles: "90,0,0"
        Stretch { name: "Open"; to: "1.10,0,0.09" }
        Stretch { to: "1.18,0,0.17" }
        givesWay: 0.3
        drawnBy: slide // open, it comes along with the bolt
        leavesWhen: coverLock.Open && !slide.held; fitsWhen: slide.On
        thrownOffWhen: coverLock.Open && slide.back > 0.9 && slide.fliesBack
        sounds: "cover"; soundFallDown: "fallSheet"
        Sheet { from: 0.66; to: 1.29; thickness: 0.014; round: 0.05; path: [-0.092,0.045, -0.092,0.08, -0.055,0.128, 0.055,0.128, 0.092,0.08, 0.092,0.045] }
        Loft { oval: [0.7]; widths: [0.19, 0.17]; round: 0.03; top: [1.28,0.13, 1.36,0.10]; bottom: [1.28,0.045, 1.36,0.04] }
        Driven { // a plate closes the gap behind the clip's guide; the bolt pushes it under the cover
            id: coverPlate
            by: slide.back; led: [0,0, 0.05,0, 1,1]; when: slide.On && cover.On
            position: "0.63,0,0.11"; slidesTo: "1.13,0,0.11"
            Sheet { from: 0.565; to: 0.72; thickness: 0.010; round: 0.04
                path: [-0.076,0.065, -0.070,0.095, -0.045,0.112, 0.045,0.112, 0.070,0.095, 0.076,0.065] }
        }
    }
    SpringPart {
        id: recoil
        mass: 0.04
        fittedAt: "0.95,0,0.080"; drawnTo: "0.98,0,0.31"
        freeWhen: cover.Off; pushedHomeWhen: cover.held
        Lathe { material: "steel"; axis: 0.080; profile: [0.72,0.0, 0.72,0.010, 1.26,0.010, 1.26,0.026, 1.285,0.026, 1.285,0] }
        Coil { follows: slide; followsWhen: recoil.On && slide.On; from: 0.50; to: 1.26; pressedTo: 1.08; axis: 0.080; radius: 0.021; wire: 0.007; turns: 34 }
    }
    HeavyCarrier { // the bolt
        id: slide; material: "steel"
        allAngles: "0,90,0"; mass: 0.35
        stroke: Way { from: "0.45,0,0"; to: "1.03,0,0" }
        rate: 400; sprungWhen: recoil.On && !cover.Off; lockedWhen: slideStop.held
        Catch { at: 0.98; when: slideStop.Up || !clip1.Off || !clip2.Off }
        fittedAt: "1.03,0,0"; Stretch { to: "1.07,0,0.03" } Stretch { to: "1.13,0,0.17" }
        freeWhen: cover.Off
        soundFallDown: "fallSteelHeavy"
        Extrusion { width: 0.11; bevel: 0.012; round: 0.012; outline: [0.03,-0.045, 0.03,0.055, 0.30,0.075, 0.60,0.075, 0.62,-0.02, 0.56,-0.05] }
        Lathe { profile: [0.0,0.014, 0.0,0.047, 0.06,0.047, 0.06,0.014] }
        // the locks grip here
        Pressed { y: 0.055; bothSides: true; outline: [0.10,-0.022, 0.10,0.030, 0.19,0.030, 0.21,-0.022]; round: 0.008; out: -0.012; soft: 0.004 }
        SideGroove { y: 0.055; line: [0.26,-0.006, 0.54,-0.006] }
        Node { // what sticks out is no part of its body, or it would lie askew
            Pin { x: 0.46; z: 0.045; profile: [-0.236,0, -0.234,0.014, -0.224,0.026, -0.206,0.031, -0.188,0.026, -0.172,0.014, -0.05,0.020] }
        }
        TouchBox { position: "0.46,-0.16,0.045"; size: "0.12,0.14,0.11" }
        TopExtractor { id: extractor; pivot: "0.16,0,0.045"; face: 0 }
        DrivenRod { id: strikerPin; by: hammer.Fallen && slide.Closed; at: "0.64,0,0"; slidesBy: "-0.015,0,0"
            profile: [0.015,0, 0.015,0.006, 0.08,0.010, 0.64,0.010, 0.64,0] }
    }

    // --- rounds ---

    Condition { id: clipFits; when: slide.back > 0.85 } // further forward, the bolt covers the magazine
    Magazine {
        id: magazine
        mass: 0.25
        fittedAt: "0.28,0,-0.2"
        Stretch { name: "Rocking"; to: "0.28,0,-0.25"; turnsTo: "0,4,0"; letGo: Stretch.Onward }
        Stretch { to: "0.27,0,-0.40" }
        fitsWhen: triggerCover.On
        givesWay: 0.3; latches: magazineCatch; sounds: "steelMagazine"
        MagazineBox { wide: 0.14; ribs: [0.2, 0.5, 0.8]; rib: 0.056; out: 0.005; plain: 0.16; back: [0.500,-0.085, 0.490,-0.34, 0.415,-0.68, 0.275,-1.02]
            front: [0.070,-0.085, 0.063,-0.30, 0.000,-0.58, -0.110,-0.85] }
        Extrusion { width: 0.012; middle: 0.06; bothSides: true; bevel: 0.003; outline: [0.10,-0.09, 0.12,-0.055, 0.48,-0.055, 0.50,-0.09] }
        stack: TopLoadedStack {
            id: rounds
            position: "0.470,0,-0.080"
            capacity: 25; pitch: 0.0335; side: 0.027; bend: 0.90; room: 2
            openWhen: magazine.On && clipFits
            follower: Piece { position: "0.470,0,-0.080"; Block { material: "steel"; width: 0.10; corners: [0.10,-0.12, 0.470,-0.082] } }
            coil: Component { MagazineCoil { from: -0.03; to: -0.34; wide: 0.08 } }
        }
    }
    component Clip: StripperClip {
        fittedAt: "0.470,0,0.12"; seatRadius: 0.36; mass: 0.08; material: "steel"
        Stretch { to: "0.470,0,0.50" }
        pitch: 0.065
        Block { width: 0.08; bevel: 0.002; corners: [0.468,-0.05, 0.482,0.30] }
        Block { width: 0.006; middle: 0.038; bothSides: true; bevel: 0.001; corners: [0.450,-0.05, 0.482,0.30] }
    }
    Clip {
        id: clip1
        fitsWhen: clipFits; other: clip2
        column: Node { position: "0.470,0,0.002" }
    }
    Clip {
        id: clip2
        fitsWhen: clipFits; other: clip1
        column: Node { position: "0.470,0,0.002" }
    }

    RifleRounds { chamber: -0.254; muzzle: -2.60; flash: 1.1; feed.fallsOutWhen: barrel.Off; ramp: "0.33,0,-0.050"; ejectsAt: 0.52; muzzleSpeed: 650 }
    AmmoBox { position: "2.9,-0.07,-1.4" }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: slide }
            Step { brings: ramrod.Off }
            Step { name: "cover, spring and bolt out"; brings: cover.Off && recoil.Off; reaches: slide.Off; shows: [coverLock, cover, recoil, slide] }
            Step { name: "stock off"; brings: ringFront.Off && ringBack.Off && barrelCover.Off && screw.Off && triggerCover.Off && wood.Off; still: slide.Off }
            Step { name: "barrel out"; brings: slideLocksCover.Off && slideLock.Off && barrel.Off && slide.Off
                shows: [slideLocksCover, slideLock, slide, barrel] }
        }
        PutTogether {
            still: feed.Empty
            Step { name: "barrel in"; brings: barrel.On && slideLock.On && slideLocksCover.On }
            Step { name: "stock on"; brings: wood.On && triggerCover.On && (screw.On || screw.Unscrewing) && barrelCover.On && ringBack.On && ringFront.On }
            Step { name: "bolt, spring and cover in"; brings: slide.On && recoil.On && cover.On && coverLock.Closed; judgedWhen: coverLock.Closed }
            Step { brings: ramrod.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body, jacket, wood, magazine, cover, slideLocksCover] }
        SeeThrough { level: 1; when: !receiver.turnedOver; edges: slideLock } // the one in front
        SeeThrough { level: 1; when: receiver.turnedOver; edges: farLock }
        SeeThrough { level: 2; edges: [slideLock, farLock, slide, barrel, barrelCover, slideStop] }
    }
}
