import Armourer

// 950 mm from the muzzle (x -1.55) to the cone's rim; the tube's middle lies at z 0. A hammer under it strikes upward, through
// a pin in the tube's wall, at the primer of the grenade's charge.
ModelScene {
    round: null; material: "nitrided" // it fires grenades
    RootDetail {
        id: tube
        Node {
            id: barrel
            Lathe { profile: [-1.55,0.101, -1.55,0.130, -1.44,0.130, -1.43,0.115, 0.95,0.115, 0.95,0.101] }
            Block { material: "engraved"; width: 0.03; bevel: 0; corners: [-1.552,0.09, -1.50,0.132] } // notch for the grenade's stud
            Strip { width: 0.03; thickness: 0.016; path: [-1.37,-0.105, -1.37,-0.165, -1.29,-0.165, -1.29,-0.105] } // for the sling
            Lathe { profile: [-1.22,0.112, -1.22,0.128, -1.10,0.128, -1.10,0.112] } // foot of the front sight
            Lathe { profile: [-0.12,0.112, -0.12,0.130, 0.12,0.130, 0.12,0.112] }
            Marking { text: "РПГ-7В"; x: -0.92; z: 0.01; y: 0.1155; height: 0.045 }
            Marking { text: "ЛР 2384   1972"; x: -0.92; z: -0.045; y: 0.110; height: 0.028 }
        }
        Node { // here the charge's gas expands, then leaves through the throat and the cone
            id: chamber
            Lathe { profile: [0.90,0.101, 0.92,0.118, 1.00,0.145, 2.12,0.145, 2.26,0.124, 2.58,0.120, 2.66,0.116, 2.80,0.138, 3.00,0.186, 3.14,0.232,
                    3.16,0.256,
                    3.20,0.262, 3.215,0.250, 3.20,0.222, 2.98,0.160, 2.72,0.100, 2.30,0.105, 2.10,0.130, 1.02,0.130] }
            Lathe { profile: [2.42,0.12, 2.42,0.138, 2.54,0.138, 2.54,0.12] }
            Strip { width: 0.03; thickness: 0.016; path: [2.44,-0.13, 2.44,-0.185, 2.52,-0.185, 2.52,-0.13] } // for the sling
        }
        Node { // keeps the hot tube off the cheek
            id: wood
            Lathe { material: "birch"; bevel: 0.010; profile: [0.66,0.112, 0.66,0.150, 0.70,0.164, 2.17,0.168, 2.21,0.154, 2.21,0.130] }
            Pressed { material: "engraved"; y: 0.164; bothSides: true; line: [0.70,0, 2.17,0]; width: 0.006; out: -0.004; soft: 0.003 } // its halves meet here
        }
        Lathe { bevel: 0.003; profile: [0.90,0.150, 0.90,0.172, 0.945,0.172, 0.945,0.150]; count: 2; step: "1.07,0,0" } // its bands
        Pin { x: 0.922; z: 0; profile: [0.160,0, 0.160,0.016, 0.178,0.012, 0.178,0]; count: 2; step: "1.07,0,0" }
        // the rear grip, only to hold it by
        Block { width: 0.10; bevel: 0.012; round: 0.02; corners: [0.28,-0.19, 0.54,-0.10] }
        Lathe { profile: [0.30,0.11, 0.30,0.126, 0.52,0.126, 0.52,0.11] }
        Node {
            id: rearGrip
            Loft { material: "bakelite"; oval: [0.95]; widths: [0.13, 0.145, 0.14]; bevel: 0.02; top: [0.53,-0.18, 0.52,-0.40, 0.55,-0.74]
                bottom: [0.29,-0.18, 0.31,-0.40, 0.34,-0.74] }
            ScrewHead { x: 0.43; z: -0.60; wall: 0.070; r: 0.022; tall: 0.008 }
        }
        // lugs that carry the grip
        Extrusion { width: 0.09; bevel: 0.010; round: 0.015
            outline: [-0.86,-0.10, -0.86,-0.155, -0.72,-0.155, -0.70,-0.125, -0.30,-0.125, -0.28,-0.165, -0.18,-0.165, -0.18,-0.10] }
        Block { width: 0.040; middle: 0.100; bevel: 0.004; corners: [-0.44,-0.012, 0.04,0.042] }
        Block { width: 0.018; middle: 0.127; bevel: 0.009; round: 0.010; corners: [-0.44,-0.030, 0.04,0.060] } // dovetail of the optical sight
        Pressed { y: 0.136; line: [-0.31,0.015, -0.09,0.015]; width: 0.026; out: -0.006; soft: 0.008 }
        ScrewHead { x: -0.38; z: 0.015; wall: 0.136; r: 0.020; shank: 0.03; tall: 0.006 }
        ScrewHead { x: -0.02; z: 0.015; wall: 0.136; r: 0.020; shank: 0.03; tall: 0.006 }
        Node { id: muzzle; position: "-1.57,0,0"; angles: "0,270,0" } // the charge's sleeve flies along its z axis
        Flash {
            id: flash; soundDefault: "shotLauncher"
            bare: Particles { position: "-1.6,0,0"; angles: "0,180,0"; size: 2.4 }
            atChamber: Particles { position: "3.25,0,0"; angles: "0,0,0"; size: 4.5 } // as much gas leaves behind
        }
        Flash { id: motor; soundDefault: "shotRocket" }
        Flash { id: blast; soundDefault: "shotHeavyRifle" }
        Flash { id: crater; soundDefault: "shotLauncher" }

        FoldingPart { // both lie folded down on the tube
            id: sightFront
            position: "-1.16,0,0.135"; swings: [100,10]; sounds: "latchLight"
            Block { width: 0.07; bevel: 0.006; round: 0.01; corners: [-1.20,0.112, -1.12,0.160] }
            Extrusion { width: 0.026; bevel: 0.006; round: 0.01; outline: [-1.14,0.122, -1.14,0.156, -0.94,0.154, -0.94,0.124] }
            Block { width: 0.010; bevel: 0.001; corners: [-0.95,0.132, -0.87,0.142] }
            Block { width: 0.010; middle: 0.026; bothSides: true; bevel: 0.003; round: 0.01; corners: [-1.00,0.118, -0.84,0.172] }
        }
        FoldingPart {
            id: sightRear
            position: "0,0,0.135"; swings: [80,170]; sounds: "latchLight"
            Block { width: 0.08; bevel: 0.006; round: 0.01; corners: [-0.04,0.112, 0.04,0.160] }
            Block { width: 0.014; middle: 0.034; bothSides: true; bevel: 0.003; round: 0.008; corners: [-0.32,0.128, -0.02,0.152] }
            Block { width: 0.084; bevel: 0.003; round: 0.006; corners: [-0.33,0.124, -0.30,0.154] }
            Block { width: 0.094; bevel: 0.004; round: 0.006; corners: [-0.19,0.120, -0.15,0.162] }
            TouchBox { position: "-0.16,0,0.15"; size: "0.36,0.12,0.10" }
        }
    }

    SlidingPart { // the telescope hangs on the left. Taken in the hand its clamp opens
        id: pgo7
        mass: 0.5; accessory: true; starts: "On"
        latches: [clamp]
        fittedAt: "-0.20,0.14,0.01"
        Stretch { name: "OnRail"; to: "0.35,0.14,0.01" }
        soundIn: "latchHeavy"; soundOut: "latchHeavy"; soundFallDown: "fallSteel"
        Node { // its foot clasps the dovetail, and a waisted arm, cut through, carries the case
            position: "0,0.152,0"
            Milled { nose: 100; corners: 0.012; bevel: 0.004; section: [0.012,-0.052, 0.026,-0.034, 0.026,0.056, 0.010,0.084]
                outline: [-0.42,-0.052, -0.42,0.060, -0.395,0.084, -0.005,0.084, 0.02,0.060, 0.02,-0.052] }
            Milled {
                nose: 100; corners: 0.025; bevel: 0.006; section: [0.016,0.05, 0.016,0.28]
                outline: [-0.335,0.05, -0.318,0.120, -0.335,0.180, -0.385,0.235, -0.385,0.28, -0.045,0.28, -0.045,0.235, -0.085,0.180, -0.102,0.120,
                    -0.085,0.05]
                holes: [[-0.265,0.108, -0.280,0.190, -0.140,0.190, -0.155,0.108]]
            }
        }
        ScrewHead { x: -0.375; z: 0.012; wall: 0.178; r: 0.016; shank: 0.02; tall: 0.005 }
        ScrewHead { x: -0.245; z: 0.012; wall: 0.178; r: 0.016; shank: 0.02; tall: 0.005 }
        Node { // its case, with the drums that set its reticle
            position: "0,0.17,0"; material: "nitrided"
            Loft { oval: [0.22]; widths: [0.170, 0.170, 0.170, 0.150]; round: 0.006; bevel: 0.008; top: [-0.49,0.418, -0.08,0.418, -0.05,0.400, 0.05,0.400]
                bottom: [-0.49,0.212, -0.06,0.212, -0.02,0.240, 0.05,0.240] }
            // the lid of its lamp
            Pressed { y: 0.085; outline: [-0.455,0.245, -0.455,0.388, -0.345,0.388, -0.345,0.245]; round: 0.012; out: 0.004; soft: 0.005 }
            Lathe { position: "-0.22,0,0"; angles: "0,90,0"; flutes: 24; depth: 0.003
                profile: [-0.42,0.052, -0.445,0.052, -0.450,0.040, -0.480,0.040, -0.480,0] }
        }
        Lathe { material: "nitrided"; axis: 0.32; middle: 0.17
            profile: [-0.48,0.070, -0.48,0.094, -0.525,0.094, -0.530,0.080, -0.62,0.080, -0.73,0.080, -0.73,0.068] }
        // in it sits the coated lens
        Lathe { material: "nitrided"; axis: 0.32; middle: 0.17; bevel: 0.003; profile: [-0.734,0.066, -0.734,0.079, -0.64,0.079, -0.64,0.066, -0.734,0.066] }
        Lathe { material: "lens"; axis: 0.32; middle: 0.17; bevel: 0; profile: [-0.700,0, -0.700,0.068, -0.694,0.068, -0.694,0] }
        Lathe { material: "nitrided"; axis: 0.32; middle: 0.17
            profile: [0.04,0.06, 0.04,0.072, 0.085,0.072, 0.090,0.056, 0.15,0.056, 0.155,0.066, 0.22,0.066] }
        Lathe { material: "rubber"; axis: 0.32; middle: 0.17; profile: [0.20,0.062, 0.20,0.074, 0.27,0.070, 0.36,0.092, 0.42,0.096, 0.42,0.078] } // eyecup
        Pin { x: -0.22; z: 0.32; flutes: 18; radius: 0.055; from: 0.235; to: 0.285 }
        PiecePlate { id: clamp; at: "-0.16,0.190,0.01"; homeAngles: "0,0,0"; endAngles: "0,0,90"; width: 0.016; round: 0.012
            outline: [-0.185,-0.010, -0.185,0.034, -0.14,0.034, 0.01,0.022, 0.01,-0.002, -0.14,-0.010]
            Pin { x: -0.16; z: 0.012; radius: 0.024; from: 0.160; to: 0.206 }
        }
    }

    // --- grip with the lock ---

    LoosePin { id: pin; x: -0.23; z: -0.145; half: 0.10; fitsWhen: grip.On } // crosses the rear lug

    SlidingPart { // hooked in at its front, it swings down
        id: grip
        mass: 0.5; allAngles: "0,20,0"
        fittedAt: "-0.80,0,-0.15"; seatRadius: 0.3
        Stretch { name: "Open"; turnsTo: "0,46,0"; fingerWay: "-0.1,0,-0.25" }
        Stretch { to: "-0.83,0,-0.30"; turnsTo: "0,46,0"; letGo: Stretch.Onward }
        freeWhen: pin.Off
        soundHome: "coverOn"; soundUnlock: "soundUnlock"; soundFallDown: "fallSteel"
        // one wall carries the lock, the plate is the other
        Extrusion { width: 0.018; middle: -0.058; bevel: 0.006; round: 0.02
            outline: [-0.835,-0.112, -0.875,-0.165, -0.875,-0.275, -0.855,-0.312, -0.80,-0.335, -0.24,-0.342, -0.185,-0.325, -0.16,-0.285,
                -0.165,-0.205, -0.172,-0.104, -0.30,-0.104]; slots: [-0.23,-0.145, -0.23,-0.145, 0.042] }
        Strip { width: 0.13; thickness: 0.014; path: [-0.862,-0.125, -0.862,-0.283, -0.797,-0.328, -0.23,-0.333] }
        // the bosses in which its screws hold
        Pin { x: -0.79; z: -0.20; bevel: 0.003; radius: 0.022; from: -0.052; to: -0.034; count: 2; step: "0.575,0,-0.007" }
        Pin { x: -0.42; z: -0.165; bevel: 0.003; radius: 0.022; from: -0.052; to: -0.034 }
        Strip { width: 0.07; thickness: 0.018; round: 0.07; path: [-0.70,-0.335, -0.68,-0.52, -0.38,-0.53, -0.31,-0.44] }
        Loft { material: "bakelite"; oval: [0.7]; widths: [0.13, 0.145, 0.14]; round: 0.15; top: [-0.18,-0.30, -0.19,-0.40, -0.09,-0.62, -0.03,-0.84]
            bottom: [-0.40,-0.33, -0.38,-0.42, -0.30,-0.62, -0.25,-0.86] }
        Pressed { material: "bakelite"; checkered: true; y: 0.070; bothSides: true; out: 0.002; soft: 0.004
            outline: [-0.350,-0.41, -0.220,-0.41, -0.130,-0.62, -0.080,-0.785, -0.230,-0.800, -0.275,-0.62] }
        ScrewHead { x: -0.285; z: -0.375; wall: 0.068; r: 0.016; tall: 0.006 }
        // the mainspring
        DrivenStrip { by: hammer.back; at: "-0.80,0,-0.31"; swings: [20,26]; path: [-0.535,-0.162, -0.809,-0.287, -0.797,-0.318, -0.467,-0.202] }
        Hammer { // its spur stands out at the rear, for a thumb
            id: hammer
            lockedWhen: !grip.On; carrierReachesWhen: grip.On // swung open, nothing is above it: it goes right back, into its notch
            position: "-0.74,0,-0.245"; swings: [20,40]; angles: "0,40,0"
            strikesWhen: strikerCover.On; firesFrom: 1
            Sear { state: Hammer.Cocked; at: 36; when: !trigger.trips }
            Extrusion { width: 0.05; bevel: 0.006; round: 0.012
                outline: [-0.78,-0.27, -0.78,-0.215, -0.60,-0.200, -0.585,-0.170, -0.535,-0.170, -0.52,-0.205, -0.22,-0.225, -0.13,-0.195, -0.07,-0.195,
                    -0.07,-0.225, -0.20,-0.265, -0.50,-0.255] }
        }
        Trigger {
            id: trigger
            lockedWhen: !grip.On; blockedWhen: safety.Safe; blockedFraction: 0.11
            position: "-0.50,0,-0.29"; swings: [100,82]
            pushedBack: hammer.Fallen && trigger.pulled > 0; pushedFraction: 0.33; pullsFromThere: true // once pulled, it hangs back a little until the hammer is drawn
            Extrusion { width: 0.045; bevel: 0.008; round: 0.02; outline: [-0.535,-0.33, -0.455,-0.33, -0.47,-0.40, -0.505,-0.50, -0.54,-0.49, -0.515,-0.40] }
            Extrusion { material: "steel"; width: 0.03; bevel: 0.004; outline: [-0.52,-0.34, -0.52,-0.285, -0.42,-0.275, -0.42,-0.295, -0.47,-0.34] }
        }
        DrivenPlate { // holds the hammer by its notch
            id: sear; by: trigger.pulled; at: "-0.36,0,-0.305"; swings: [30,20]
            width: 0.04; outline: [-0.43,-0.305, -0.43,-0.285, -0.34,-0.275, -0.32,-0.255, -0.29,-0.255, -0.31,-0.315]
        }
        SafetyButton { // a button through the housing
            id: safety
            lockedWhen: !grip.On
            position: "-0.30,0.015,-0.305"; slidesTo: "-0.30,-0.015,-0.305"; sounds: "soundOnPosition"
            Pin { x: -0.30; z: -0.305; radius: 0.018; length: 0.2 }
            TouchBox { position: "-0.30,0.09,-0.305"; size: "0.08,0.06,0.07" }
        }
        PinHole { id: hole1; position: "-0.79,0.06,-0.20"; fitsWhen: gripPlate.On }
        PinHole { id: hole2; position: "-0.79,0.06,-0.29"; fitsWhen: gripPlate.On }
        PinHole { id: hole3; position: "-0.215,0.06,-0.207"; fitsWhen: gripPlate.On }
        PinHole { id: hole4; position: "-0.42,0.06,-0.165"; fitsWhen: gripPlate.On }
    }
    SlidingPart { // the lock's other wall
        id: gripPlate
        fittedTo: grip
        mass: 0.05
        fittedAt: "-0.50,0.06,-0.25"; seatRadius: 0.2
        Stretch { to: "-0.50,0.22,-0.25"; byItself: true; time: 0.12 }
        leavesWhen: screw0.Off && screw1.Off && screw2.Off && screw3.Off
        soundIn: "soundIn0"; soundFallDown: "fallSheet"
        component ScrewSeat: Pin { material: "engraved"; bevel: 0; radius: 0.015; from: 0.050; to: 0.0655 }
        ScrewSeat { x: -0.79; z: -0.20 }
        ScrewSeat { x: -0.79; z: -0.29 }
        ScrewSeat { x: -0.215; z: -0.207 }
        ScrewSeat { x: -0.42; z: -0.165 }
        Extrusion { width: 0.014; middle: 0.058; round: 0.02
            outline: [-0.835,-0.112, -0.875,-0.165, -0.875,-0.275, -0.855,-0.312, -0.80,-0.335, -0.24,-0.342, -0.185,-0.325, -0.16,-0.285,
                -0.165,-0.205, -0.172,-0.104, -0.30,-0.104]; slots: [-0.23,-0.145, -0.23,-0.145, 0.042] }
        Pressed { y: 0.065; outline: [-0.72,-0.145, -0.50,-0.145, -0.33,-0.225, -0.33,-0.305, -0.72,-0.300]; round: 0.03; out: 0.007; soft: 0.016 }
    }
    component LikeScrew: AnyHolePart { // any of them fits any hole
        id: screw
        required property real x
        required property real z
        fittedTo: grip
        holes: [hole1, hole2, hole3, hole4]; leavesWhen: grip.Off
        tableAngles: "0,0,90"; mass: 0.01; seatRadius: 0.08; sounds: "screw"
        fittedAt: Qt.vector3d(x, 0.06, z)
        Stretch { to: Qt.vector3d(screw.x, 0.20, screw.z); turnsTo: "0,360,0"; byItself: true }
        ScrewHead { x: screw.x; z: screw.z; wall: 0.066; r: 0.024; tall: 0.012; shank: 0.106 } // its slot tells it from the safety's button
        TouchBox { position: Qt.vector3d(screw.x, 0.06, screw.z); size: "0.13,0.08,0.09" }
    }
    LikeScrew { id: screw0; hole: hole1; x: -0.79; z: -0.20 }
    LikeScrew { id: screw1; hole: hole2; x: -0.79; z: -0.29 }
    LikeScrew { id: screw2; hole: hole3; x: -0.215; z: -0.207 }
    LikeScrew { id: screw3; hole: hole4; x: -0.42; z: -0.165 }

    ScrewedPart { // a nut that holds the firing pin in the tube's wall
        id: strikerCover
        mass: 0.04
        fittedAt: "-0.56,0,-0.14"; unscrewedTo: "-0.56,0,-0.20"; turns: "0,0,530"; time: 0.4; handAngles: "0,0,170"; seatRadius: 0.2
        Stretch { to: "-0.56,0,-0.45"; turnsTo: "0,0,530"; jumpsTo: 0.1 }
        leavesWhen: grip.Off; pushedHomeWhen: !grip.Off
        Lathe { material: "steel"; angles: "0,90,0"; position: "-0.56,0,0"; flutes: 12; depth: 0.005
            profile: [0.116,0.018, 0.116,0.048, 0.160,0.048, 0.165,0.040, 0.165,0.018] }
        Driven { // the pin, driven up by the hammer
            id: striker
            by: hammer.back < 0.05 && strikerCover.On
            position: "-0.56,0,-0.13"; slidesTo: "-0.56,0,-0.112"
            Lathe { material: "steel"; angles: "0,90,0"; position: "-0.56,0,0"; profile: [0.088,0, 0.090,0.007, 0.12,0.010, 0.175,0.012, 0.175,0] }
        }
        Spring { position: "-0.56,0,-0.158"; angles: "0,270,0"; from: 0; to: 0.042; radius: 0.015; wire: 0.004; turns: 5; pressedBy: striker }
    }

    // --- the grenade ---

    component Stencil: Marking { material: "rubber"; y: 0.0975; height: 0.050 }
    component Warhead: Node { // from the motor's rear end to the fuze
        Lathe { material: "olive"; profile: [-1.50,0, -1.50,0.080, -1.56,0.097, -2.18,0.097, -2.20,0.106, -2.32,0.106, -2.34,0.098, -2.42,0.104, -2.94,0.204,
                -2.99,0.2125, -3.12,0.2125, -3.17,0.207, -3.55,0.142, -3.95,0.074, -3.96,0.068, -4.06,0.066, -4.08,0.052, -4.14,0.045, -4.14,0] }
        Lathe { material: "anodised"; profile: [-2.235,0.10, -2.235,0.110, -2.285,0.110, -2.285,0.10] } // its nozzles are in this ring
        Lathe { material: "olive"; bevel: 0.002; profile: [-3.04,0.2125, -3.04,0.2165, -3.062,0.2165, -3.062,0.2125] } // where its halves are rolled together
        Stencil { text: "ПГ-7В"; x: -2.05; z: 0.012 }
        Stencil { text: "254-75-81"; x: -1.80; z: 0.012; height: 0.034 }
        Stencil { text: "ОКФОЛ"; x: -2.72; z: 0.01; y: 0.16; height: 0.045 }
    }
    Rpg7Grenade {
        id: grenade; material: "steel"
        lockedWhen: rocket.flies; accessory: true; starts: "On"
        tableAt: "-0.9,0.22,1.2"; mass: 1.5
        fittedAt: "-1.55,0,0"; handAngles: "0,0,0"; seatRadius: 0.6
        Stretch { name: "Turned"; turnsTo: "40,0,0"; fingerWay: "-0.2,0,0" } // its stud must find the notch in the muzzle
        Stretch { to: "-2.78,0,0"; turnsTo: "40,0,0" }
        fitsWhen: tail.On
        soundHome: "latchHeavy"; soundIn: "rodIn"; soundOut: "rodOut"
        Warhead {}
        Block { visible: false; width: 0.425; corners: [-4.14,-0.2, -1.50,0.2] } // loose, it does not roll
        Block { width: 0.02; bevel: 0.003; corners: [-1.575,0.09, -1.545,0.118] } // the stud
        Lathe { profile: [-1.50,0.030, -1.40,0.028, -1.38,0.022, -1.30,0.022, -1.30,0] }
    }
    SlidingPart { // charge and folded fins, screwed on before it is loaded
        id: tail; material: "steel"
        fittedTo: grenade
        onlyForFiring: true; lockedWhen: tail.On && !grenade.Off
        tableAt: "0.9,0.05,1.2"; mass: 0.2
        fittedAt: "-1.30,0,0"; handAngles: "170,0,0"; seatRadius: 0.8
        Stretch { name: "Unscrewing"; to: "-1.20,0,0"; turnsTo: "530,0,0"; byItself: true; time: 0.4 }
        Stretch { to: "-0.95,0,0"; turnsTo: "530,0,0"; jumpsTo: 0.4; letGo: Stretch.Onward }
        fitsWhen: grenade.Off
        sounds: "screw"; soundFallDown: "fallPolymer"
        Node { id: charge; Lathe { material: "earth"; profile: [-1.50,0.030, -1.50,0.092, -0.35,0.092, -0.34,0.085, -0.34,0.030] } }
        Rod { from: -1.34; to: -0.35; radius: 0.022 } // within it, round this tube, lie the fins
        component FoldedFin: Block { material: "steel"; width: 0.008; bevel: 0.001; corners: [-1.25,0.022, -0.50,0.042] }
        FoldedFin {} FoldedFin { angles: "90,0,0" } FoldedFin { angles: "180,0,0" } FoldedFin { angles: "270,0,0" }
        Node { id: powder; Lathe { material: "rubber"; profile: [-1.30,0.050, -1.30,0.084, -0.55,0.084, -0.55,0.050] } }
        Lathe { profile: [-0.35,0.03, -0.35,0.070, -0.28,0.075, -0.26,0.060, -0.26,0] } // the turbine that spins it
    }
    DrawnPart { // a cap protects the fuze; the key holds it on
        id: cap
        fittedTo: grenade
        onlyForFiring: true
        mass: 0.02
        fittedAt: "-4.12,0,0"; drawnTo: "-4.42,0,0"
        lockedWhen: rocket.flies; leavesWhen: key.Off; fitsWhen: !rocket.flies
        soundIn: "soundIn0"; soundFallDown: "fallPolymer"
        Lathe { material: "polymer"; profile: [-4.05,0.058, -4.05,0.072, -4.20,0.070, -4.24,0.055, -4.25,0] }
    }
    DrawnPart { // goes through cap and fuze
        id: key; material: "rubber"
        fittedTo: grenade
        onlyForFiring: true
        mass: 0.01
        fittedAt: "-4.10,0,0.06"; drawnTo: "-4.10,0,0.28"; byItself: true
        lockedWhen: key.Off || rocket.flies; fitsWhen: false // once out, it stays out until the next grenade
        soundUnlock: "pinOut"
        Block { width: 0.016; bevel: 0.002; corners: [-4.108,0.02, -4.096,0.10] }
        Block { width: 0.016; bevel: 0.003; round: 0.03; corners: [-4.15,0.09, -4.05,0.17]; holes: [-4.135,0.105, -4.135,0.155, -4.065,0.155, -4.065,0.105] }
        Driven { // a loop of chain in the ring: it lies over the nose, and hangs down as the key is drawn
            id: chain
            by: key.out; led: [0.3,0, 1,1]
            position: "-4.08,0,0.13"; endAngles: "-45,30,0"
            function around(half) { return [].concat(...Array.from({length: 72}, (_, i) => { // six points to each link
                const a = i * Math.PI / 36, wide = half * [0.4, 0.9, 1, 1, 1, 0.9][i % 6]
                return [0.125 + (0.125 + wide) * Math.cos(a), -0.06 + (0.055 + wide) * Math.sin(a) - 0.0625 * Math.cos(a)]
            })) }
            Extrusion { position: "-4.08,0,0.13"; angles: "45,0,0"; width: 0.012; bevel: 0.004; outline: chain.around(0.011); holes: chain.around(-0.011) }
        }
    }

    Cases {
        id: sleeves
        port: muzzle; flyOutForce: 1.5; maxRandomForce: 0.2 // even in slow motion it stays behind the grenade
        round: Component { Round {
            material: "earth"; onlyWhole: Node {}
            component Shred: Sheet { // a sixth of the cardboard tube, torn off at its own length
                property int number
                thickness: 0.006; round: 0
                path: [].concat(...[0, 12, 24, 36, 48, 60].map(a => (a + 60 * number) * Math.PI / 180).map(a => [0.087 * Math.sin(a), 0.087 * Math.cos(a)]))
            }
            Shred { from: -0.33; to: 0 } Shred { number: 1; from: -0.27; to: 0.02 } Shred { number: 2; from: -0.35; to: -0.03 }
            Shred { number: 3; from: -0.30; to: 0.01 } Shred { number: 4; from: -0.22; to: -0.02 } Shred { number: 5; from: -0.34; to: 0.02 }
        } }
    }
    Rpg7Rocket {
        id: rocket
        barrelWay: Way { from: "0,0,0"; to: "-1.75,0,0" } // until its tail is out
        impact: blast; bareWhen: cap.Off
        trail: Particles { position: "-0.25,0,0"; smoke: 0.4 }
        Node { // drawn as it lies in the tube
            position: "0,0,0"
            Warhead {}
            Lathe { material: "steel"; profile: [-1.52,0.030, -1.30,0.022, -0.35,0.022, -0.34,0.070, -0.27,0.075, -0.25,0.060, -0.25,0] }
        }
        component Fin: Driven { // each opens on its hinge near the motor
            id: fin
            property real round: 0 // degrees from the uppermost one
            by: rocket.flown; led: [1.7,0, 3.2,1]
            Block { angles: Qt.vector3d(fin.round, 0, 0); material: "steel"; width: 0.008; bevel: 0.001; corners: [-1.25,0.022, -0.50,0.042] }
        }
        Fin { position: "-1.25,0,0.025"; endAngles: "0,-75,0" } Fin { position: "-1.25,-0.025,0"; endAngles: "0,0,-75"; round: 90 }
        Fin { position: "-1.25,0,-0.025"; endAngles: "0,75,0"; round: 180 } Fin { position: "-1.25,0.025,0"; endAngles: "0,0,75"; round: 270 }
    }
    Rpg7Tube { id: loaded }

    GameController {
        TakeApart {
            Step { brings: pin.Off && grip.Off }
            Step { brings: strikerCover.Off }
            Step { name: "lock open"; brings: screw0.Off && screw1.Off && screw2.Off && screw3.Off && gripPlate.Off }
        }
        PutTogether {
            Step { name: "lock closed"; brings: gripPlate.On && screw0.On && screw1.On && screw2.On && screw3.On }
            Step { brings: strikerCover.On }
            Step { brings: grip.On && pin.On }
        }
        SeeThrough { level: 1; glass: [tube, barrel, chamber, wood, rearGrip, grip, charge] }
        SeeThrough { level: 2; glass: [gripPlate, strikerCover, powder]; edges: [wood, rearGrip] }
    }
}
