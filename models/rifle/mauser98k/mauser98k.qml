import Armourer

// 1110 mm from muzzle (x -2.75) to butt plate; the bore lies at z 0, the bolt's face at x 0.25.
ModelScene {
    cartridge: "7.92x57"

    Condition { id: handleUp; when: bolt.lift > 0.9 } // the bolt is unlocked
    Condition { id: clipFits; when: bolt.back > 0.945 } // further forward, the bolt covers the magazine
    RootDetail {
        id: receiver
        showsRightSide: true // there is the bolt's handle
        Lathe { profile: [0.16,0.05, 0.16,0.09, 0.38,0.09, 0.38,0.05] } // ring in which the bolt locks
        // left wall, with room for the thumb
        Extrusion { width: 0.024; middle: 0.076; round: 0.015; outline: [0.36,-0.10, 0.36,0.05, 0.64,0.05, 0.67,0.0, 0.75,0.0, 0.78,0.05, 1.0,0.05, 1.0,-0.10] }
        BoltWay { from: 0.36; to: 0.655 } // up to the room for the thumb
        Extrusion { width: 0.012; middle: -0.068; bevel: 0.003; outline: [0.36,-0.10, 0.36,-0.034, 0.78,-0.046, 0.78,-0.10] }
        Lathe { bevel: 0.006; profile: [0.78,0.05, 0.78,0.088, 0.98,0.086, 0.98,0.05] } // bridge
        Extrusion { width: 0.03; middle: 0.056; bothSides: true; outline: [0.78,0.05, 0.78,0.112, 0.82,0.112, 0.85,0.07] } // clip guide
        Extrusion { width: 0.068; bevel: 0.012; outline: [0.96,-0.11, 0.96,-0.062, 1.20,-0.066, 1.36,-0.088, 1.36,-0.11] } // tang
        Block { width: 0.012; middle: 0.06; bothSides: true; bevel: 0.003; corners: [0.31,-0.20, 0.78,-0.10] } // magazine
        Block { width: 0.12; bevel: 0.003; corners: [0.77,-0.20, 0.79,-0.10] }
        // trigger guard
        Strip { material: "rustblue"; width: 0.08; round: 0.06; thickness: 0.030
            path: [0.79,-0.262, 0.865,-0.273, 0.876,-0.291, 0.879,-0.327, 0.893,-0.353, 0.936,-0.394, 0.996,-0.415, 1.034,-0.418, 1.088,-0.407, 1.135,-0.376,
                1.174,-0.327, 1.192,-0.293, 1.214,-0.277, 1.244,-0.268, 1.3,-0.264, 1.395,-0.277] }
        // its tongue is let into the wood ahead of the floor plate
        Loft { material: "rustblue"; oval: [0.1]; widths: [0.046, 0.076, 0.092, 0.104, 0.110, 0.110]; round: 0; bevel: 0.003; top: [0.05,-0.235, 0.287,-0.245]
            bottom: [0.05,-0.2515, 0.287,-0.2655] }
        // the tongue's big screw, and the small one that keeps it
        ScrewHead { material: "rustblue"; angles: "-90,0,0"; x: 0.125; z: 0; wall: 0.2565; r: 0.026; tall: 0.005 }
        ScrewHead { material: "rustblue"; angles: "-90,0,0"; x: 0.078; z: 0; wall: 0.2535; r: 0.012; tall: 0.004 }
        Marking { angles: "90,0,0"; text: "byf 43"; x: 0.27; y: 0.0894; height: 0.020 }
        Marking { text: "Mod. 98"; x: 0.50; z: 0.015; y: 0.089; height: 0.030 }
        Marking { text: "7412 f"; x: 0.27; z: -0.01; y: 0.0905; height: 0.022 }

        Node {
            id: barrel
            Lathe { profile: [-2.735,0.02, -2.75,0.024, -2.75,0.038, -1.35,0.043, -1.33,0.050, -0.52,0.055, -0.50,0.068, 0.10,0.074, 0.17,0.076, 0.17,0.03] }
            Extrusion { width: 0.07; bevel: 0.012; round: 0.01; outline: [-2.70,0.02, -2.70,0.058, -2.55,0.058, -2.53,0.02] } // front sight under its hood
            Extrusion { width: 0.014; bevel: 0.002; outline: [-2.65,0.05, -2.635,0.102, -2.62,0.102, -2.60,0.05] }
            Sheet { from: -2.675; to: -2.575; thickness: 0.006; round: 0
                path: [-0.037,0.040, -0.037,0.085, -0.033,0.102, -0.020,0.117, 0,0.122, 0.020,0.117, 0.033,0.102, 0.037,0.085, 0.037,0.040] }
            // rear sight: base, its two ramps, leaf, slider
            Extrusion { width: 0.11; bevel: 0.01; round: 0.01; outline: [-0.46,0.03, -0.455,0.072, 0.015,0.076, 0.04,0.03] }
            Extrusion { width: 0.015; middle: 0.046; bothSides: true; bevel: 0.003
                outline: [-0.445,0.06, -0.432,0.084, -0.38,0.094, -0.30,0.100, -0.22,0.101, -0.14,0.098, -0.05,0.091, 0.012,0.084, 0.025,0.06] }
            TangentSight { hinge: -0.435; notch: 0.0; z: 0.100; slider: 0.35 }
        }
        Node {
            id: wood
            Loft { // from nose cap to butt in one piece
                material: "wood"; round: 0.1; widest: 0.72; oval: [0.8, 0.7, 0.7, 0.7, 0.7, 0.7, 0.85, 0.8, 0.8]
                widths: [0.165, 0.185, 0.20, 0.225, 0.23, 0.17, 0.175, 0.185, 0.19]
                top: [-2.36,0.0, -0.50,0.0, 0.16,-0.036, 0.40,-0.052, 0.96,-0.062, 1.30,-0.075, 1.56,-0.125, 1.76,-0.135, 2.0,-0.118, 2.786,-0.175]
                bottom: [-2.36,-0.130, -1.4,-0.174, -0.3,-0.226, 0.28,-0.254, 0.85,-0.262, 1.24,-0.258, 1.40,-0.288, 1.53,-0.362, 1.62,-0.384, 1.72,-0.376,
                    2.0,-0.452, 2.786,-0.767]
                // for the sling
                holes: [[2.293,-0.434, 2.289,-0.445, 2.282,-0.454, 2.271,-0.459, 2.259,-0.46, 2.248,-0.456, 2.239,-0.449, 2.234,-0.438, 2.233,-0.426,
                        2.247,-0.31, 2.251,-0.299, 2.258,-0.29, 2.269,-0.285, 2.281,-0.284, 2.292,-0.288, 2.301,-0.295, 2.306,-0.306, 2.307,-0.318]]
            }
            // handguard
            Loft { material: "wood"; oval: [0.8]; widest: 0.45; widths: [0.162, 0.175]; top: [-2.274,0.066, -0.49,0.088]; bottom: [-2.274,-0.02, -0.49,-0.02] }
            // butt plate
            Loft { oval: [0.8]; widest: 0.72; widths: [0.196]; round: 0.02; bevel: 0.008; top: [2.780,-0.171, 2.800,-0.181]
                bottom: [2.780,-0.771, 2.800,-0.771] }
            WoodStamp { at: "2.52,-0.094,-0.36"; letters: "WaA" }
            Pin { x: 2.04; z: -0.29; radius: 0.046; length: 0.198 } // disc on which the bolt is taken apart
            Pin { x: 2.04; z: -0.29; material: "engraved"; radius: 0.014; length: 0.201 }
            // upper band
            Loft { oval: [0.66]; widest: 0.4; widths: [0.178, 0.182]; top: [-2.40,0.070, -2.27,0.074]; bottom: [-2.40,-0.137, -2.27,-0.143] }
            Block { width: 0.056; bevel: 0.006; round: 0.010; corners: [-2.57,-0.130, -2.38,-0.052] } // bayonet lug, round the cleaning rod
            Block { material: "engraved"; width: 0.057; bevel: 0; corners: [-2.572,-0.096, -2.41,-0.078] } // the bayonet's rail
            // lower one
            Loft { oval: [0.62]; widest: 0.36; widths: [0.202]; bevel: 0.010; top: [-1.78,0.080, -1.71,0.081]; bottom: [-1.78,-0.166, -1.71,-0.169] }
            Block { width: 0.016; middle: -0.094; bevel: 0.004; round: 0.008; corners: [-2.27,-0.065, -1.77,-0.040] } // one long spring holds both
            Pin { x: 0.21; z: -0.13; radius: 0.028; length: 0.234 } // recoil bolt
        }
        Node { id: port; position: "0.60,-0.15,0.08"; angles: "53,304,0" } // cases fly along its z axis

        WellStack {
            id: rounds; base: "0.745,0,-0.064"
            firingWith: 4; stopsBolt: true; openWhen: clipFits; keptWhen: magazineFloor.On; restocksWhen: handleUp
        }
    }

    DrawnPart {
        id: scope
        accessory: true; starts: "On"
        tableAngles: "90,0,0"; mass: 0.2
        fittedAt: "-0.25,0.10,0.13"; drawnTo: "0.25,0.10,0.13" // onto its rail on the rear sight, from behind
        latches: [scopeLever]
        soundUnlock: "latchLight"; soundHome: "latchHeavy"
        Telescope { z: 0.24; y: 0.04; body: [-0.62,0.05, -0.62,0.075, -0.52,0.075, -0.48,0.055, 0.08,0.055, 0.12,0.068, 0.20,0.068, 0.20,0.045] }
        Lathe { axis: 0.24; middle: 0.04; flutes: 24; profile: [-0.24,0.05, -0.24,0.07, -0.16,0.07, -0.16,0.05] } // its range ring
        Block { width: 0.03; middle: 0.075; bevel: 0.006; round: 0.015; corners: [-0.42,0.08, 0.0,0.21] }
        Block { width: 0.10; middle: 0.05; bevel: 0.012; round: 0.015; corners: [-0.40,0.165, -0.30,0.215]; count: 2; step: "0.26,0,0" }
        PiecePin {
            id: scopeLever; at: "-0.2,0.10,0.11"; swings: [0,70]
            from: 0.08; to: 0.115; radius: 0.022
            Extrusion { width: 0.014; middle: 0.11; bevel: 0.003; round: 0.01; outline: [-0.215,0.095, -0.215,0.125, -0.08,0.12, -0.08,0.10] }
        }
    }

    Bayonet {
        id: bayonet
        fitsWhen: !cleaningRod.Between
        pommel: -2.38; guard: -2.89; tip: -4.17; axis: -0.10; above: -0.045; ring: 0; grip: "bakelite"
    }

    DrawnPart {
        id: cleaningRod
        mass: 0.1
        fittedAt: "0,0,-0.085"; drawnTo: "-1.2,0,-0.085"
        freeWhen: bayonet.Off
        soundUnlock: "rodOut"; soundIn: "rodIn"; soundHome: "rodHome"
        Lathe { axis: -0.085; profile: [-2.62,0, -2.62,0.018, -2.55,0.018, -2.54,0.012, -2.50,0.012, -2.49,0.015, -1.30,0.015, -1.30,0] }
        TouchBox { position: "-2.54,0,-0.085"; size: "0.2,0.07,0.06" }
    }

    SlidingPart {
        id: magazineFloor
        seatRadius: 0.25; tableAngles: "270,0,0"; mass: 0.1
        fittedAt: "0.55,0,-0.268"
        lockedWhen: magazineFloor.On && !magazineFloor.held; leavesWhen: rounds.Empty // their spring would press against it
        Stretch { to: "0.61,0,-0.268" } // back, out of its undercut
        Stretch { name: "Dropping"; to: "0.61,0,-0.50" }
        soundUnlock: "latchLight"; soundHome: "latchHeavy"
        Extrusion { material: "rustblue"; width: 0.112; bevel: 0.004; outline: [0.29,-0.252, 0.29,-0.267, 0.84,-0.278, 0.84,-0.258] }
        Pin { material: "engraved"; angles: "90,0,0"; x: 0.815; z: 0; bevel: 0; radius: 0.019; from: -0.2785; to: -0.26 } // the hole for its latch
        Marking { angles: "90,180,0"; text: "2846"; x: -0.56; z: 0; y: 0.2735; height: 0.030 }
    }
    Release { // shows in a hole of the floor plate
        id: floorLatch; handsTo: magazineFloor
        lockedWhen: !magazineFloor.On; handsWhen: rounds.Empty; staysInWhen: magazineFloor.Sliding
        position: "0.815,0,-0.27"; slidesTo: "0.815,0,-0.25"; soundPressed: "latchLight"
        Pin { angles: "90,0,0"; x: 0.815; z: 0; radius: 0.014; from: -0.289; to: -0.265 }
        TouchBox { position: "0.79,0,-0.275"; size: "0.16,0.14,0.06" }
    }

    Release { // on the left of the bridge: a finger there draws it aside, and the bolt past it
        id: boltStop
        handsTo: bolt; handsWhen: bolt.back > 0.8 && bolt.On; staysInWhen: bolt.Leaving // the bolt slides along it
        position: "0.83,0.09,0"; endAngles: "0,0,14"
        soundPressed: "latchLight"
        Extrusion { width: 0.03; middle: 0.108; bevel: 0.008; round: 0.012; outline: [0.81,-0.035, 0.81,0.035, 0.96,0.035, 0.99,0.02, 0.99,-0.02, 0.96,-0.035] }
        Block { width: 0.025; middle: 0.125; bevel: 0.006; round: 0.01; corners: [0.93,-0.03, 0.99,0.03] }
        TouchBox { position: "0.89,0,0.03"; size: "0.17,0.21,0.13" }
        DrivenPlate { // the ejector in it springs through the slit in the lug as the bolt comes right back
            by: bolt.back; led: [0.90,0, 1,1]; at: "0.94,0.072,0"; endAngles: "0,0,9"
            width: 0.010; corners: [0.79,-0.010, 0.94,0.010]
        }
    }

    CurvedTrigger { id: trigger; x: 1.05; tip: -0.365 }
    StrikerSear {
        id: sear
        pivot: 0.86; nose: 1.20; top: -0.066
    }

    TurnBolt {
        id: bolt; material: "steel"
        seatRadius: 0.3; tableAngles: "270,0,0"; mass: 0.3
        stroke: Way { from: "0.25,0,0"; to: "0.79,0,0" }
        liftsWhen: !wing.Locked; risesFrom: 0.72
        Catch { at: 0.763; when: rounds.stops || !clip.Off || rounds.passing > 0 }
        fittedAt: "0.79,0,0"; Stretch { to: "1.14,0,0" }
        freeWhen: bolt.Off || boltStop.pressed; fitsWhen: !striker.Between
        Lathe { profile: [0.25,0.028, 0.25,0.044, 1.055,0.044, 1.055,0.032] }
        Block { width: 0.046; bevel: 0.006; corners: [0.262,-0.072, 0.315,0.072] } // its two lugs
        Block { width: 0.04; bevel: 0.006; corners: [0.90,-0.064, 0.945,0] } // its third lug
        Lathe { profile: [0.99,0.042, 1.0,0.054, 1.05,0.054, 1.055,0.046] }
        BentHandle { x: 1.025; out: 0.163; length: 0.183; ball: 0.055 }
        DrivenRod { // what does not turn with the handle
            id: upright; by: bolt.lift; at: "0.25,0,0"; endAngles: "90,0,0"
            bevel: 0.002; profile: [0.50,0.044, 0.50,0.049, 0.54,0.049, 0.54,0.044] // the claw's ring
            PiecePlate { id: extractor; at: "0.52,-0.055,0"; endAngles: "0,0,-2"; width: 0.016
                outline: [0.245,-0.02, 0.245,0.02, 0.68,0.016, 0.70,0, 0.68,-0.016] }
        }
    }

    ScrewedPart { // firing pin and all that sits on it
        id: striker
        fittedTo: upright
        tableAngles: "90,0,0"; mass: 0.06
        fittedAt: "0.05,0,0"; unscrewedTo: "0.13,0,0"; turns: "1080,0,0"; time: 0.2
        Stretch { to: "0.85,0,0"; jumpsTo: 0.05 }
        leavesWhen: bolt.Off && wing.notchesTurned > 0.9; fitsWhen: bolt.Off && cockingPiece.On // the first pull only puts it on safe
        handsTo: bolt; handsWhen: bolt.On && handleUp // its rear end draws the whole open bolt
        Rod { material: "steel"; from: 0.40; to: 1.30; radius: 0.009 }
        Hammer {
            id: firingPin
            handsTo: striker
            lockedWhen: bolt.On && !handleUp
            position: "1.30,0,0"; slidesTo: "1.365,0,0"
            cam: [0,0, 0.03,0.065]   // the handle's lift cocks it
            Sear { state: Hammer.Cocked; at: 0.052; when: bolt.On && trigger.pulled < 0.65 }
            Sear { state: Hammer.Notched; at: 0.06; when: handleUp || striker.Off; takesOver: true }
            Sear { state: Hammer.Safe; at: 0.058; when: bolt.On && !wing.Fire; lifts: true; takesOver: true } // drawn back a little further
            Lathe { material: "steel"; profile: [0.245,0, 0.25,0.006, 0.30,0.007, 0.32,0.013, 0.335,0.013, 0.335,0.024, 0.36,0.024, 0.36,0.013, 1.32,0.012,
                    1.32,0] }
        }
    }

    DrawnPart {
        id: mainspring
        fittedTo: firingPin
        mass: 0.03
        fittedAt: "-0.38,0,0"; drawnTo: "0.3,0,0"
        freeWhen: sleeve.Off
        soundIn: "springIn"; soundOut: "springOut"
        Coil { follows: sleeveFront; from: 1.15; to: 0.37; pressedTo: 0.88; radius: 0.022; wire: 0.008; turns: 26 }
    }

    SlidingPart {
        id: sleeve
        fittedTo: striker
        mass: 0.06
        fittedAt: "0.14,0,0"
        Stretch { to: "0.55,0,0"; letGo: Stretch.Onward; staysWhen: sleeve.out > 0.45 } // the mainspring pushes it, but not off
        lockedWhen: cockingPiece.held && !sleeve.Off
        leavesWhen: (striker.Off && cockingPiece.Off) || (!striker.Off && (bolt.Off || handleUp)); fitsWhen: mainspring.On && safety.On && cockingPiece.Off
        handsTo: striker; handsWhen: !striker.Off
        DrivenRod { // pressed in against the spring, it lets the cocking piece turn
            id: sleeveBody; by: striker.Off && (cockingPiece.Turning || (cockingPiece.On && cockingPiece.held)); at: "1.1,0,0"; slidesBy: "-0.035,0,0"
            profile: [0.965,0.014, 0.965,0.030, 1.055,0.030, 1.06,0.050, 1.075,0.058, 1.10,0.054, 1.19,0.052, 1.23,0.040, 1.235,0.014]
            Node { id: sleeveFront; position: "0.96,0,0" }
            Extrusion { width: 0.07; bevel: 0.012; round: 0.015; outline: [1.085,0.0, 1.085,0.072, 1.20,0.072, 1.215,0.03, 1.215,0.0] } // seat of the safety
            Extrusion { width: 0.045; bevel: 0.006; outline: [1.065,-0.058, 1.065,0, 1.20,0, 1.20,-0.045] }
            // its stop, pressed in while the striker is screwed out
            DrivenRod { by: striker.Unscrewing || (striker.held && !striker.Off); at: "1.06,0.042,0"; slidesBy: "0.015,0,0"; from: 1.035; to: 1.10 }
        }
    }

    DrawnPart {
        id: safety
        fittedTo: sleeveBody
        mass: 0.02
        fittedAt: "0.15,0,0.056"; drawnTo: "0.45,0,0.056"
        freeWhen: sleeve.Off
        sounds: "latchLight"
        Lathe { axis: 0.056; profile: [1.06,0, 1.06,0.014, 1.21,0.014, 1.21,0.026, 1.245,0.026, 1.25,0] }
        Toggle { // from the left over the top to the right
            id: wing
            apart: "Safe"
            handsTo: safety; handsWhen: sleeve.Off
            lockedWhen: (bolt.On && ((bolt.lift > 0.1 && !handleUp) || firingPin.Fallen)) || (!bolt.On && !sleeve.Off)
            position: "1.22,0,0.056"; homeAngles: "-75,0,0"; endAngles: "75,0,0"
            // up raises it from either side; at the top, up turns it away from the user, and down toward them
            fingerWay: wing.notch > receiver.turnedOver ? "0,0,-0.3" : "0,0,0.3"
            Notch { name: "Fire"; at: 0; when: bolt.On || !striker.held }
            Notch { name: "Safe"; at: 0.5 }
            Notch { name: "Locked"; at: 1; when: bolt.Closed && !firingPin.Fallen }
            Node { // drawn as it points to the left
                angles: "-75,0,0"; position: "0,0,0.056"
                Extrusion { width: 0.022; bevel: 0.006; round: 0.012; outline: [1.215,0.0, 1.205,0.085, 1.22,0.125, 1.275,0.125, 1.28,0.085, 1.245,0.0] }
            }
        }
    }

    SlidingPart {
        id: cockingPiece; material: "steel"
        fittedTo: firingPin
        mass: 0.05
        fittedAt: "0.3,0,0"
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.1 }
        Stretch { to: "0.55,0,0"; letGo: Stretch.Onward } // the mainspring drives it off
        leavesWhen: bolt.Off || handleUp || striker.Off; fitsWhen: sleeve.On && striker.Off
        handsTo: striker; handsWhen: !striker.Off
        sounds: "latchLight"
        TouchBox { position: "1.26,0,0"; size: "0.06,0.10,0.09" } // else one takes the striker before it
        Lathe { profile: [1.235,0.013, 1.235,0.030, 1.30,0.034, 1.345,0.034, 1.355,0.026, 1.355,0] }
        Extrusion { width: 0.04; bevel: 0.006; outline: [1.16,-0.068, 1.16,-0.05, 1.24,-0.02, 1.32,-0.02, 1.32,-0.045] }
    }

    SteelClip {
        id: clip
        fitsWhen: clipFits
        x: 0.745; wide: 0.07; length: 0.33; pitch: 0.061
        thrownOffWhen: clip.count < 1 && bolt.held && bolt.back < 0.96 // the closing bolt does it
    }

    RifleRounds {
        face: 0.25; sound: "shotHeavyRifle"; flash: 1.3; chamber: -0.1; muzzle: -2.75
        magazine: magazineFloor
        ramp: "0.62,0,-0.06"; ejectsAt: 0.72; muzzleSpeed: 750
    }

    LooseRounds { stack: rounds; top: "0.745,0,-0.064"; first: "-3.2,0,1.1"; next: "0,0,0.12" }

    GameController {
        id: gun
        TakeApart {
            Step { brings: feed.Empty; still: !bolt.Off; shows: [bolt] }
            Step { name: "bolt, floor plate and rod out"; brings: bolt.Off && magazineFloor.Off && cleaningRod.Off; through: [receiver, wood]
                shows: [bolt, boltStop, floorLatch, magazineFloor, cleaningRod, striker, firingPin, cockingPiece, sleeve, safety, wing, mainspring, upright] }
            Step { brings: striker.Off; shows: [striker, sleeve, cockingPiece, firingPin, safety, wing, mainspring] }
            Step { name: "striker apart"; brings: cockingPiece.Off && sleeve.Off && safety.Off && mainspring.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { name: "striker together"; brings: cockingPiece.On && sleeve.On && safety.On && mainspring.On }
            Step { brings: striker.On; shows: [striker, sleeve, cockingPiece, firingPin, safety, wing, mainspring] }
            Step { name: "bolt, floor plate and rod in"; brings: bolt.Closed && magazineFloor.On && cleaningRod.On
                shows: [bolt, magazineFloor, cleaningRod, striker, firingPin, cockingPiece, sleeve, safety, wing, mainspring, upright] }
        }
        SeeThrough { level: 1; glass: wood; edges: [receiver, bolt] }
        SeeThrough { level: 2; glass: [receiver, bolt]; edges: [barrel, extractor, sleeve] }
    }
}
