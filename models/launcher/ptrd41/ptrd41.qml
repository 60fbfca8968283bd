import Armourer

// 2020 mm, drawn at 300 to a unit: from the brake (x -4.35) to the shoulder pad; the bore lies at z 0, the bolt's face at x 0.25.
ModelScene {
    component Leg: Node { // a tube with a small spade and its spike
        position: "-1.0,0,-0.16"
        Lathe { angles: "0,90,0"; profile: [0,0, 0,0.042, 0.62,0.040, 0.63,0.034, 1.19,0.032, 1.19,0] }
        Extrusion { width: 0.13; bevel: 0.008; round: 0.02; outline: [-0.070,-1.180, -0.085,-1.208, 0.085,-1.208, 0.070,-1.180] }
        Extrusion { width: 0.022; outline: [-0.012,-1.20, -0.007,-1.29, 0.007,-1.29, 0.012,-1.20] }
    }
    cartridge: "14.5x114"; mmPerUnit: 300; material: "nitrided"

    RootDetail { // barrel and receiver, which recoil within the stock
        id: receiver
        centredAt: -0.6; showsRightSide: true // there is the bolt's handle
        Lathe { profile: [0.02,0.06, 0.02,0.105, 0.46,0.105, 0.46,0.06] } // one tube, in whose front the bolt locks
        // open above and on the right: there the round is laid in, and seen
        Sheet { from: 0.45; to: 0.95
            path: [-0.092,-0.035, -0.061,-0.077, -0.013,-0.098, 0.014,-0.098, 0.062,-0.077, 0.092,-0.034, 0.097,0.018, 0.074,0.065, 0.054,0.083] }
        Lathe { profile: [0.94,0.066, 0.94,0.105, 1.09,0.105, 1.09,0.066] }
        // behind, the handle runs in its open top, and comes down in a notch
        Sheet { from: 1.08; to: 1.115; round: 0.06
            path: [-0.038,0.088, -0.081,0.069, -0.105,-0.022, -0.047,-0.096, 0.047,-0.096, 0.105,-0.022, 0.081,0.069, 0.038,0.088] }
        Sheet { from: 1.11; to: 1.19; round: 0.06; path: [-0.063,-0.072, -0.030,-0.101, 0.057,-0.089, 0.105,-0.014, 0.079,0.070, 0.038,0.088] }
        Sheet { from: 1.185; to: 1.36; round: 0.06
            path: [-0.038,0.088, -0.081,0.069, -0.105,-0.022, -0.047,-0.096, 0.047,-0.096, 0.105,-0.022, 0.081,0.069, 0.038,0.088] }
        Marking { text: "ПТРД  1942"; x: 0.22; z: 0.01; y: -0.1055; height: 0.045 }

        Node {
            id: barrel
            Lathe { bevel: 0.003; profile: [-4.13,0.026, -4.13,0.053, -3.30,0.056, -2.20,0.064, -2.19,0.067, -1.10,0.076, -0.95,0.080, -0.92,0.088, -0.70,0.094,
                    0.02,0.096, 0.03,0.03] }
            // the box of the brake, open on both sides
            Extrusion { width: 0.25; bevel: 0.022; round: 0.020; outline: [-4.35,-0.115, -4.35,0.115, -4.12,0.085, -4.02,0.060, -4.02,-0.060, -4.12,-0.085]
                holes: [-4.315,-0.082, -4.315,0.082, -4.135,0.060, -4.135,-0.060] }
            Extrusion { width: 0.25; bevel: 0.006; outline: [-4.245,-0.085, -4.225,-0.085, -4.205,0.080, -4.225,0.082] } // a baffle between its two windows
            Rod { material: "engraved"; bevel: 0; from: -4.352; to: -4.34; radius: 0.042 }
            Node {
                position: "0.16,0,0" // clear of the brake
                Lathe { profile: [-4.08,0.05, -4.08,0.066, -3.92,0.066, -3.92,0.05] } // front sight
                Extrusion { width: 0.045; bevel: 0.008; round: 0.01; outline: [-4.04,0.05, -4.03,0.115, -3.98,0.118, -3.95,0.05] }
                Extrusion { width: 0.010; bevel: 0.001; outline: [-4.015,0.11, -4.01,0.165, -3.995,0.165, -3.99,0.11] }
            }
            Lathe { profile: [-0.62,0.08, -0.62,0.112, -0.50,0.112, -0.50,0.08] } // collar of the handle
        }
        Extrusion { width: 0.030; middle: 0.115; bevel: 0.006; round: 0.012; outline: [0.22,0.06, 0.22,0.20, 0.34,0.20, 0.36,0.06] } // rear sight, on the left
        Block { width: 0.11; middle: 0.09; bevel: 0.006; round: 0.01; corners: [0.25,0.185, 0.32,0.215] }
        Block { width: 0.012; middle: 0.06; bevel: 0.002; corners: [0.26,0.21, 0.275,0.245]; count: 2; step: "0,0.04,0" }
        Node { id: port; position: "0.75,-0.12,-0.12"; angles: "110,300,0" } // cases drop out of the window

        // the trigger's housing
        Extrusion { width: 0.15; bevel: 0.020; round: 0.03; outline: [0.92,-0.085, 0.92,-0.165, 0.96,-0.185, 1.76,-0.185, 1.76,-0.105, 1.40,-0.085] }
        Pin { x: 0.985; z: -0.145; bevel: 0.003; radius: 0.013; length: 0.166; count: 3; step: "0.235,0,-0.012" } // on which trigger and sear turn
        Loft { // grip
            material: "birch"; oval: [0.75, 0.9]; widths: [0.100, 0.112, 0.128, 0.126, 0.116]; round: 0.10; bevel: 0.026
            top: [1.530,-0.180, 1.492,-0.225, 1.482,-0.295, 1.510,-0.400, 1.560,-0.495, 1.596,-0.550]
            bottom: [1.340,-0.180, 1.350,-0.245, 1.358,-0.315, 1.388,-0.420, 1.428,-0.520, 1.455,-0.580]
        }
        ScrewHead { x: 1.470; z: -0.410; wall: -0.063; r: 0.016; bothSides: true }
        GuardBow { width: 0.056; thickness: 0.016; roots: [0.024, 0.022]; bevel: 0.003
            line: [1.080,-0.180, 1.086,-0.250, 1.125,-0.308, 1.215,-0.330, 1.30,-0.322, 1.365,-0.290] }
        Node { id: springFront; position: "1.79,0,-0.150"
            Lathe { material: "steel"; position: "-1.79,0,0.150"; axis: -0.150; profile: [1.74,0, 1.74,0.030, 1.785,0.030, 1.785,0.054, 1.80,0.054, 1.80,0] } }
        Driven { // the butt stands still while all the rest runs back: seen from there, it comes forward
            id: stock
            by: bolt.recoil
            position: "1.5,0,-0.2"; slidesTo: "1.32,0,-0.2"
            Lathe { axis: -0.150; bevel: 0.006; profile: [1.62,0, 1.62,0.074, 1.78,0.074, 1.80,0.060, 2.29,0.060, 2.29,0] } // the tube of its spring
            Extrusion { width: 0.05; bevel: 0.01; round: 0.03; outline: [1.70,-0.17, 1.76,-0.265, 2.28,-0.405, 2.28,-0.360, 1.82,-0.235, 1.80,-0.17] } // strut
            Spring { from: 1.80; to: 2.28; axis: -0.150; radius: 0.044; wire: 0.014; turns: 14; pressedBy: springFront }
            Block { width: 0.17; bevel: 0.01; round: 0.01; corners: [2.275,-0.45, 2.305,0.02] }
            // leather over a thin cushion
            Loft { material: "bakelite"; oval: [0.7]; widths: [0.18, 0.20, 0.18]; round: 0.3; bevel: 0.02; top: [2.305,0.03, 2.365,0.02]
                bottom: [2.305,-0.46, 2.365,-0.445] }
            // cheek rest, on the left of it
            Loft { material: "birch"; oval: [0.8]; widths: [0.07, 0.08, 0.07]; bevel: 0.02; position: "0,0.085,0"; top: [1.82,-0.06, 2.0,-0.035, 2.22,-0.06]
                bottom: [1.82,-0.21, 2.0,-0.23, 2.22,-0.21] }
        }

        TopLoadedStack { // a single round is laid before the open bolt
            id: rounds
            position: "0.815,0,-0.028"
            capacity: 1; firingWith: 0; pitch: 0.08
            restocksWhen: feed.Empty
            openWhen: bolt.back > 0.9 // with the bolt behind the rounds
            TouchBox { position: "0.62,0,0.0"; size: "0.36,0.14,0.13" }
        }
        FoldingPart {
            id: handle
            Condition { id: pushed; when: bipod.On && legs.foldedFraction > 0.6 } // folded back, the legs leave no room below
            opensWhen: pushed; blocked: pushed; staysWhen: !pushed
            position: "-0.56,0,0"; homeAngles: "-175,0,0"; endAngles: "0,0,0"; sounds: "latchLight"
            Extrusion { width: 0.05; bevel: 0.010; round: 0.02
                outline: [-0.612,-0.090, -0.592,-0.125, -0.578,-0.19, -0.576,-0.27, -0.544,-0.27, -0.542,-0.19, -0.528,-0.125, -0.508,-0.090] }
            Lathe { axis: -0.285; profile: [-0.765,0, -0.765,0.026, -0.752,0.026, -0.752,0.016, -0.368,0.016, -0.368,0.026, -0.355,0.026,
                    -0.355,0] }
            Lathe { material: "birch"; axis: -0.285; bevel: 0.012
                profile: [-0.750,0, -0.750,0.033, -0.66,0.042, -0.56,0.045, -0.46,0.042, -0.370,0.033, -0.370,0] }
        }
    }

    ScrewedPart {
        id: bipodScrew
        onlyForFiring: true
        mass: 0.05
        fittedAt: "-1.0,-0.06,-0.135"; unscrewedTo: "-1.0,-0.22,-0.135"; turns: "0,720,0"; time: 0.3
        fitsWhen: bipod.On
        Pin { x: -1.0; z: -0.135; profile: [0.06,0, 0.06,0.014, -0.065,0.014, -0.065,0.032, -0.09,0.032, -0.09,0] }
        Block { width: 0.018; middle: -0.10; bevel: 0.004; round: 0.01; corners: [-1.05,-0.147, -0.95,-0.123] }
    }
    DrawnPart {
        id: bipod
        onlyForFiring: true
        mass: 0.8
        fittedAt: "-1.0,0,-0.1"; drawnTo: "-1.0,0,-0.45"; letGo: Stretch.Home
        freeWhen: bipodScrew.Off
        soundHome: "latchHeavy"; soundOut: "latchLight"; soundFallDown: "fallSteel"
        Sheet { from: -1.05; to: -0.95; thickness: 0.022
            path: [0.087,-0, 0.08,-0.033, 0.062,-0.062, 0.033,-0.08, 0,-0.087, -0.033,-0.08, -0.062,-0.062, -0.08,-0.033, -0.087,-0] }
        Driven { // the clamp's upper half opens as it is taken down
            by: !bipod.On
            position: "-1.0,0.087,0"; endAngles: "-110,0,0"
            Sheet { from: -1.05; to: -0.95; thickness: 0.022
                path: [0.087,0, 0.08,0.033, 0.062,0.062, 0.033,0.08, 0,0.087, -0.033,0.08, -0.062,0.062, -0.08,0.033, -0.087,0] }
        }
        Block { width: 0.06; bevel: 0.008; round: 0.012; corners: [-1.03,-0.15, -0.97,-0.085] }
        Driven { // the yoke turns on the barrel as its legs fold: then they lie on either side of it
            by: legs.foldedFraction; position: "-1.0,0,0"; endAngles: "-25,0,0"
            DrivenPlate { // holds the folded legs
                by: legs.Folded && !legs.held; at: "-0.97,0,-0.125"; swings: [-12,0]
                material: ""; width: 0.05; outline: [-0.975,-0.135, -0.975,-0.115, -0.80,-0.115, -0.80,-0.175, -0.815,-0.175, -0.825,-0.135]
            }
            Block { width: 0.07; bevel: 0.008; round: 0.012; corners: [-1.04,-0.17, -0.96,-0.085] }
            FoldingPart {
                id: legs
                startsOpen: true; opensWhen: !bipod.On; snapsAt: 0.1 // folded, they latch
                handsTo: bipod; handsWhen: bipodScrew.Off && legs.Open && legs.heldFor < 0.05 // taken open
                position: "-1.0,0,-0.16"; swings: [-84,8]; sounds: "latchHeavy"; soundTaken: "latchLight"
                Passage { when: !legs.Folded; position: "-1.0,0,-0.76"; size: "0.26,0.70,1.10" } // what is carried past behind them can be seen
                Leg { angles: "14,-10,0" }
                Leg { angles: "-14,10,0" }
            }
        }
    }

    Trigger {
        id: trigger
        position: "1.22,0,-0.17"; swings: [187,160]
        Extrusion { width: 0.035; round: 0.015
            outline: [1.205,-0.16, 1.235,-0.16, 1.24,-0.21, 1.245,-0.245, 1.225,-0.305, 1.205,-0.30, 1.22,-0.245, 1.207,-0.21] }
    }
    Driven {
        id: sear
        by: trigger.pulled
        position: "1.02,0,-0.15"; swings: [0,5]
        DrivenPlate { // fallen, the striker lies on it
            by: bolt.Closed && cocker.Fallen; at: "1.02,0,-0.15"; swings: [-4,0]
            material: ""; width: 0.035; outline: [1.02,-0.165, 1.02,-0.14, 1.258,-0.134, 1.258,-0.095, 1.296,-0.095, 1.296,-0.16]
        }
    }
    DrivenPlate { // the lever between them, with its spring
        by: trigger.pulled; at: "1.10,0,-0.18"; swings: [0,-9]
        material: ""; width: 0.022; round: 0.01; outline: [1.09,-0.192, 1.09,-0.172, 1.23,-0.168, 1.23,-0.186]
        Strip { material: "spring"; width: 0.018; thickness: 0.006; path: [1.05,-0.166, 1.12,-0.174, 1.20,-0.166] }
    }
    Release { // behind the window on the left: pressed, it lets the bolt pass
        id: boltStop
        handsTo: bolt; handsWhen: bolt.back > 0.8 && bolt.On; staysInWhen: bolt.Leaving; waitsWhen: bolt.back > 0.8 && !bolt.Off // the bolt slides along it
        position: "1.0,0.10,0"; endAngles: "0,0,12"
        soundPressed: "latchLight"
        Extrusion { width: 0.028; middle: 0.118; bevel: 0.008; round: 0.012; outline: [0.965,-0.035, 0.965,0.035, 1.12,0.030, 1.12,-0.030] }
        TouchBox { position: "1.02,0,0.03"; size: "0.13,0.24,0.16" }
    }

    Ptrd41Bolt {
        id: bolt
        tableAngles: "270,0,0"; mass: 0.8
        handle: bolt; stroke: Way { from: "0.25,0,0"; to: "0.88,0,0" }
        rate: 120; recoils: 0.18
        liftsWhen: !cocker.Safe; lockedWhen: bolt.recoil > 0
        pushedBackWhen: cocker.Notched && bolt.back < 0.08
        fittedAt: "0.88,0,0"; seatRadius: 0.6; Stretch { to: "1.38,0,0" }
        freeWhen: bolt.Off || boltStop.pressed; fitsWhen: striker.On
        Lathe { profile: [0.25,0.036, 0.25,0.060, 1.20,0.060, 1.20,0.040] }
        Extrusion { material: "steel"; width: 0.062; bevel: 0.014; round: 0.010 // its two lugs
            outline: [0.262,-0.088, 0.262,0.088, 0.330,0.090, 0.356,0.066, 0.356,-0.066, 0.330,-0.090] }
        Lathe { profile: [1.10,0.058, 1.11,0.072, 1.19,0.072, 1.20,0.062] }
        Node { // the handle
            angles: "18,0,0"
            Pin { material: "blued"; x: 1.15; z: 0; bevel: 0.012
                profile: [-0.055,0.034, -0.085,0.026, -0.16,0.019, -0.275,0.016, -0.290,0.026, -0.305,0.037, -0.325,0.045, -0.348,0.048, -0.370,0.044,
                    -0.390,0.033, -0.402,0.016, -0.404,0] }
        }
        TopExtractor { id: extractor; swings: [0,4]; pivot: "0.42,0,0.049"; face: 0.247 }
        DrivenRod { by: !feed.Empty; at: "0.235,0.034,-0.020"; slidesBy: "0.015,0,0"; from: 0.235; to: 0.36 } // the ejector, which a round presses in
        Driven { // what does not turn with the handle
            id: upright
            by: bolt.lift
            position: "0.25,0,0"; endAngles: "90,0,0"
            DrawnHammer { // drawn by its hook and turned, the striker is safe
                id: cocker
                handsTo: bolt; handsWhen: !bolt.Off && !bolt.Closed; lockedWhen: bolt.recoil > 0
                position: "1.30,0,0"; slidesTo: "1.385,0,0"
                turnedAngle: "60,0,0"
                cam: [0,0, 0.025,0.080]  // the handle's lift cocks it
                Sear { state: Hammer.Cocked; at: 0.062; when: bolt.On && trigger.pulled < 0.9 }
                Sear { state: Hammer.Notched; at: 0.075; when: bolt.lift > 0.9; takesOver: true }
                Sear { state: Hammer.Safe; at: 0.0805; when: bolt.Closed && cocker.turned }
                Rod { material: "steel"; from: 1.10; to: 1.18; radius: 0.008 }
                Node { id: drawnPin; position: "0.25,0,0" }
            }
        }
        Driven { // what the spring pushes forward as soon as the striker is off
            id: relaxed
            by: striker.Off
            position: "0.25,0,0"; slidesTo: "0.15,0,0"
            Driven { // what the striker draws back against that spring
                id: drawn
                follows: drawnPin
                position: "0.25,0,0"; slidesTo: "0.335,0,0"
                // what springs out further, once the pin no longer holds it back: fingers that bring the pin press it in
                DrivenPoint { id: sprungOut; by: firingPin.Off && !firingPin.held; at: "0.25,0,0"; slidesBy: "-0.08,0,0" }
            }
        }
    }

    ScrewedPart {
        id: striker
        fittedTo: cocker
        mass: 0.12
        fittedAt: "0.40,0,0"; unscrewedTo: "0.46,0,0"; turns: "720,0,0"; time: 0.3
        Stretch { to: "0.65,0,0" }
        fitsWhen: bolt.Off && firingPin.On
        handsTo: cocker; handsWhen: !bolt.Off
        Lathe { bevel: 0.008; profile: [1.12,0.012, 1.12,0.036, 1.21,0.038, 1.215,0.055, 1.40,0.055, 1.42,0.040, 1.45,0.036, 1.455,0] }
        // its hook
        Extrusion { width: 0.05; bevel: 0.008; round: 0.02; outline: [1.370,0.0, 1.370,0.060, 1.385,0.085, 1.430,0.098, 1.445,0.086, 1.420,0.064, 1.415,0.0] }
        Extrusion { material: "steel"; width: 0.05; bevel: 0.006; outline: [1.24,-0.090, 1.24,-0.03, 1.36,-0.03, 1.36,-0.07] }
    }
    DrawnPart {
        id: firingPin
        fittedTo: drawn
        mass: 0.03
        fittedAt: "0.35,0,0"; drawnTo: "-0.10,0,0"; byItself: true
        freeWhen: striker.Off; leavesWhen: bolt.Off; fitsWhen: pinSleeve.On
        soundIn: "latchLight"; soundOut: "latchLight"
        Lathe { material: "steel"; profile: [0.235,0, 0.24,0.010, 0.30,0.011, 0.31,0.020, 0.52,0.020, 0.52,0] }
        TouchBox { position: "0.28,0,0"; size: "0.16,0.09,0.09" }
    }
    DrawnPart {
        id: pinSleeve
        fittedTo: sprungOut
        mass: 0.03
        fittedAt: "0.45,0,0"; drawnTo: "0.07,0,0"; pushedHomeWhen: firingPin.held
        freeWhen: firingPin.Off; leavesWhen: bolt.Off; fitsWhen: mainspring.On
        Lathe { material: "steel"; profile: [0.245,0.022, 0.245,0.034, 0.50,0.034, 0.50,0.022] }
        TouchBox { position: "0.34,0,0"; size: "0.20,0.09,0.09" }
        Node { id: sleeveEnd; position: "0.51,0,0" }
    }
    DrawnPart {
        id: mainspring
        fittedTo: relaxed
        mass: 0.05
        fittedAt: "0.70,0,0"; drawnTo: "0.05,0,0"; pushedHomeWhen: pinSleeve.held && mainspring.out < 0.1
        freeWhen: pinSleeve.Off; leavesWhen: bolt.Off; fitsWhen: springTube.On
        soundIn: "springIn"; soundOut: "springOut"
        Spring { from: 0.22; to: 0.95; radius: 0.028; wire: 0.009; turns: 26; pressedBy: springEnd }
        TouchBox { position: "0.28,0,0"; size: "0.16,0.09,0.09" }
        DrivenRod { id: springEnd; follows: sleeveEnd; followsWhen: pinSleeve.On; at: "0.22,0,0"; slidesBy: "0.38,0,0"; bevel: 0.002
            profile: [0.215,0.018, 0.215,0.034, 0.23,0.034, 0.23,0.018] }
    }
    DrawnPart {
        id: springTube
        fittedTo: relaxed
        mass: 0.05
        fittedAt: "0.75,0,0"; drawnTo: "0.0,0,0"; pushedHomeWhen: mainspring.held && springTube.out < 0.33
        freeWhen: mainspring.Off; leavesWhen: bolt.Off; fitsWhen: clutch.out < 0.78
        Lathe { material: "steel"; profile: [0.244,0.010, 0.244,0.016, 0.96,0.016, 0.96,0.030, 0.98,0.030, 0.98,0.010] }
        TouchBox { position: "0.28,0,0"; size: "0.16,0.09,0.09" }
    }
    DrawnPart {
        id: clutch
        fittedTo: drawn
        mass: 0.05
        fittedAt: "1.0,0,0"; drawnTo: "0.10,0,0"; pushedHomeWhen: !springTube.Off
        freeWhen: springTube.Off; leavesWhen: bolt.Off
        Lathe { material: "steel"; profile: [0.246,0.0345, 0.246,0.038, 1.10,0.038, 1.10,0.014, 0.985,0.014, 0.985,0.0345] }
        TouchBox { position: "0.28,0,0"; size: "0.16,0.09,0.09" }
    }

    Cases {}
    Flash {
        id: flash
        soundDefault: "shotHeavyRifle"
        bare: Particles { size: 2.4 }
    }
    Flash { id: armour; soundDefault: "fallSteelHeavy" }
    FlyingBullet { id: bullet; from: "-0.1,0,0"; to: "-4.35,0,0"; impact: armour }
    Feed {
        id: feed; firingLoaded: true; face: "0.25,0,0"
        magazine: receiver
        ramp: "0.70,0,-0.015"; ejectsAt: 0.80
        ejectAngle: "0,0,10"; muzzleSpeed: 1000
    }

    Ptrd41Round {
        id: round1
        mass: 0.2
        fittedAt: "0.815,0,-0.028"; seatRadius: 0.2
        Stretch { name: "Rising"; to: "0.815,0,0.175"; byItself: true }
        Stretch { to: "0.815,0,0.262"; letGo: Stretch.Home }
    }

    GameController {
        id: gun
        TakeApart {
            Step { name: "unloaded"; brings: feed.Empty; reaches: bolt.Open; still: bullet.Unfired; shows: [bolt] }
            Step { brings: bolt.Off; through: receiver
                shows: [bolt, boltStop, cocker, striker, firingPin, pinSleeve, mainspring, springTube, clutch, upright, relaxed] }
            Step { brings: striker.Off }
            Step { name: "inner parts out"; brings: firingPin.Off && pinSleeve.Off && mainspring.Off && springTube.Off && clutch.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { name: "inner parts in"; brings: firingPin.On && pinSleeve.On && mainspring.On && springTube.On && clutch.On }
            Step { brings: striker.On }
            Step { brings: bolt.Closed; shows: [bolt, cocker, striker, firingPin, pinSleeve, mainspring, springTube, clutch, upright, relaxed] }
        }
        SeeThrough { when: gun.detaching && feed.Empty && !bolt.Off; edges: bolt } // unloaded, it is next
        SeeThrough { level: 1; glass: [receiver, stock] }
        SeeThrough { level: 2; edges: [barrel, bolt] }
    }
}
