import Armourer

// 1280 mm from muzzle (x -3.74) to butt plate; the bore lies at z 0, the bolt's face at x 0.25.
ModelScene {
    cartridge: "6.5x50";

    Condition { id: clipFits; when: bolt.back > 0.945 } // further forward, the bolt covers the magazine
    RootDetail {
        id: receiver
        showsRightSide: true // there is the bolt's handle
        Lathe { bevel: 0.003; profile: [0.14,0.05, 0.14,0.092, 0.155,0.094, 0.385,0.094, 0.385,0.05] } // ring in which the bolt locks
        Block { width: 0.022; middle: 0.074; round: 0.01; corners: [0.37,-0.10, 0.96,0.02] } // left wall
        BoltWay { from: 0.37; to: 0.77 }
        Extrusion { width: 0.022; middle: -0.074; round: 0.01
            outline: [0.16,-0.10, 0.18,-0.048, 0.37,-0.040, 0.72,-0.036, 0.76,0.0, 0.94,0.0, 0.965,-0.034, 0.965,-0.10] }
        Lathe { bevel: 0.005; profile: [0.76,0.05, 0.76,0.082, 0.95,0.082, 0.95,0.05] } // bridge
        Extrusion { width: 0.068; bevel: 0.012; outline: [0.94,-0.11, 0.94,-0.056, 1.25,-0.056, 1.55,-0.098, 1.55,-0.12] } // long tang
        Block { width: 0.012; middle: 0.058; bothSides: true; bevel: 0.003; corners: [0.31,-0.195, 0.755,-0.10] } // magazine
        Block { width: 0.116; bevel: 0.003; corners: [0.75,-0.195, 0.765,-0.10] }
        // trigger guard
        GuardBow { material: "rustblue"; width: 0.075; thickness: 0.021; roots: [0.040, 0.050]; grows: 0.06; bevel: 0.004
            line: [0.868,-0.258, 0.876,-0.325, 0.908,-0.376, 0.980,-0.398, 1.080,-0.392, 1.168,-0.352, 1.232,-0.296, 1.275,-0.258] }
        Strip { material: "rustblue"; width: 0.062; round: 0.2; thickness: 0.020; path: [0.79,-0.262, 0.90,-0.262] } // the guard's plate
        // the guard's tang, let into the wrist
        Loft { material: "rustblue"; oval: [0.1]; widths: [0.062, 0.062, 0.060, 0.058, 0.050, 0.024]; round: 0.1; bevel: 0.003
            top: [1.21,-0.242, 1.28,-0.247, 1.42,-0.273, 1.54,-0.318]; bottom: [1.21,-0.264, 1.28,-0.269, 1.42,-0.295, 1.54,-0.340] }
        // its plate ends in a tongue before the floor
        Loft { material: "rustblue"; oval: [0.1]; widths: [0.050, 0.094, 0.106, 0.108, 0.108, 0.108]; round: 0; bevel: 0.004; top: [0.06,-0.225, 0.262,-0.235]
            bottom: [0.06,-0.2485, 0.262,-0.2640] }
        ScrewHead { material: "rustblue"; angles: "-90,0,0"; x: 0.125; z: 0; wall: 0.2530; r: 0.024; tall: 0.006 }
        Marking { text: "2481907"; x: 0.27; z: -0.01; y: 0.0942; height: 0.024 }
        Pin { angles: "90,0,0"; material: "engraved"; bevel: 0; x: 0.20; z: 0; radius: 0.011; from: 0.080; to: 0.0945; count: 2; step: "0.045,0,0" } // vents

        Node { // the chrysanthemum on the ring
            position: "0.31,0,0.0948"; angles: "90,0,0"
            Pin { x: 0; z: 0; flutes: 16; depth: 0.006; bevel: 0.0005; material: "steel"; radius: 0.026; length: 0.0016 }
        }
        Node {
            id: barrel
            Lathe { profile: [-3.725,0.017, -3.74,0.02, -3.74,0.035, -1.6,0.041, -0.7,0.046, -0.45,0.060, 0.14,0.072, 0.15,0.03] }
            EaredSight { x: -3.605; low: 0.03; foot: 0.060; top: 0.122 }
            // rear sight: its leaf lies folded forward
            Extrusion { width: 0.095; bevel: 0.01; round: 0.01; outline: [-0.52,0.03, -0.50,0.088, -0.06,0.094, -0.03,0.03] }
            Extrusion { width: 0.014; middle: 0.030; bothSides: true; bevel: 0.003; outline: [-0.56,0.092, -0.56,0.108, -0.06,0.114, -0.06,0.098] }
            Extrusion { width: 0.088; round: 0.01; outline: [-0.36,0.088, -0.36,0.128, -0.30,0.128, -0.30,0.09] }
            Block { width: 0.074; bevel: 0.003; corners: [-0.57,0.09, -0.54,0.118] }
            Pin { x: -0.075; z: 0.10; radius: 0.016; length: 0.1 }
        }
        Node {
            id: wood
            Loft { // from nose cap to butt
                material: "wood"; round: 0.1; widest: 0.72; oval: [0.85, 0.75, 0.7, 0.7, 0.7, 0.9, 0.85, 0.8, 0.8]
                widths: [0.15, 0.165, 0.18, 0.212, 0.215, 0.16, 0.17, 0.18, 0.185]
                top: [-3.17,0.0, 0.04,0.0, 0.07,-0.05, 0.94,-0.05, 1.28,-0.062, 1.50,-0.11, 1.72,-0.125, 1.94,-0.108, 2.66,-0.15]
                bottom: [-3.17,-0.115, -1.8,-0.135, -0.4,-0.175, 0.15,-0.248, 0.85,-0.263, 1.24,-0.256, 1.42,-0.285, 1.54,-0.335, 1.64,-0.338, 1.98,-0.42,
                    2.66,-0.735]
            }
            // nothing rolls in between it and the table, where no finger finds it
            Extrusion { visible: false; width: 0.212; outline: [-3.17,0.01, -1.62,0.062, 0.04,0.085, 0.04,-0.24, -0.4,-0.175, -1.8,-0.135, -3.17,-0.115] }
            // the butt is joined of two pieces
            Loft { material: "engraved"; oval: [0]; round: 0; bevel: 0.0005; widths: [0.181, 0.188]; top: [1.80,-0.300, 2.655,-0.500]
                bottom: [1.80,-0.3025, 2.655,-0.5030] }
            // handguard
            Loft { material: "wood"; oval: [0.8]; widest: 0.45; widths: [0.148, 0.162]; top: [-1.62,0.062, -0.54,0.085]; bottom: [-1.62,-0.02, -0.54,-0.02] }
            // butt plate
            Loft { oval: [0.8]; widest: 0.72; widths: [0.188]; round: 0.02; bevel: 0.008; top: [2.657,-0.147, 2.675,-0.154]
                bottom: [2.657,-0.740, 2.675,-0.744] }
            // nose cap
            Loft { oval: [0.7]; widest: 0.36; widths: [0.156, 0.160]; bevel: 0.005; top: [-3.21,0.052, -3.03,0.055]; bottom: [-3.21,-0.119, -3.03,-0.121] }
            Block { width: 0.012; middle: 0.077; bothSides: true; bevel: 0.004; round: 0.012; corners: [-3.03,-0.06, -2.56,-0.03] } // its long straps
            Block { width: 0.028; bevel: 0.006; round: 0.01; corners: [-3.36,-0.098, -3.19,-0.062] } // bayonet lug
            // lower band
            Loft { oval: [0.7]; widest: 0.55; widths: [0.197]; bevel: 0.004; top: [-1.70,0.070, -1.62,0.071]; bottom: [-1.70,-0.145, -1.62,-0.147] }
            SlingSwivel { x: -1.66; z: -0.145; wide: 0.16 }
            SlingSwivel { x: 2.09; z: -0.465; wide: 0.15 }
            Pin { x: 0.20; z: -0.125; radius: 0.024; length: 0.218 } // recoil bolt
        }
        Node { id: port; position: "0.58,-0.15,0.08"; angles: "53,304,0" } // cases fly along its z axis
        Node { id: outlet; position: "0.55,-0.05,-0.45"; angles: "180,0,0" } // out of the open magazine

        // a spring catch in the nose cap holds the rod
        PiecePlate { id: rodCatch; at: "-3.12,0,-0.12"; slidesBy: "0,0,-0.015"; width: 0.04; outline: [-3.16,-0.105, -3.16,-0.13, -3.08,-0.135, -3.06,-0.105] }
        // its catch is in the front of the trigger guard
        PiecePlate { id: floorLatch; at: "0.89,0,-0.31"; swings: [0,18]; width: 0.04
            outline: [0.835,-0.275, 0.90,-0.285, 0.925,-0.345, 0.90,-0.345, 0.875,-0.30, 0.835,-0.295] }
        WellStack {
            id: rounds; base: "0.715,0,-0.064"
            firingWith: 4; stopsBolt: true; openWhen: clipFits; keptWhen: !magazineFloor.Off; fallsThrough: true; outlet: outlet
            restocksWhen: bolt.lift > 0.9
        }
    }

    Bayonet {
        id: bayonet
        fitsWhen: !cleaningRod.Between
        tableAt: "1.8,0,1.35"
        pommel: -3.22; guard: -3.705; tip: -5.71; axis: -0.09
        Strip { width: 0.045; thickness: 0.03; round: 0.04; path: [-3.728,-0.17, -3.74,-0.215, -3.805,-0.235] } // its guard's hook
    }

    SlidingPart {
        id: cleaningRod
        tableAt: "1.0,-0.125,-0.65"; mass: 0.1
        fittedAt: "0,0,-0.078"; seatRadius: 0.35
        Stretch { to: "-1.18,0,-0.078" }
        Stretch { name: "HalfOut"; to: "-2.35,0,-0.078" } // only its tip is left in the nose cap: there the window ends
        freeWhen: bayonet.Off
        latches: [rodCatch]
        soundUnlock: "latchLight"; soundHome: "rodHome"; soundIn: "rodIn"; soundOut: "rodOut"
        Lathe { axis: -0.078; profile: [-3.64,0, -3.64,0.017, -3.55,0.018, -3.54,0.011, -3.50,0.011, -3.49,0.014, -0.75,0.014, -0.75,0] }
    }

    SlidingPart {
        id: magazineFloor
        tableAt: "0.4,-0.1,-1.2"; tableAngles: "270,0,0"; mass: 0.1
        fittedAt: "0.29,0,-0.262"; seatRadius: 0.3; homeAngles: "0,20,0"; handAngles: "0,75,0"
        Stretch { name: "Hanging"; turnsTo: "0,75,0"; letGo: Stretch.OuterEnd; staysWhen: rounds.count < 1 } // full, the follower's spring opens it
        Stretch { to: "0.27,0,-0.43" }
        latches: [floorLatch]; givesWay: 0.5 // the follower pushes it
        soundUnlock: "latchLight"; soundHome: "latchHeavy"
        Extrusion { material: "rustblue"; width: 0.108; bevel: 0.008; outline: [0.268,-0.240, 0.268,-0.264, 0.84,-0.271, 0.84,-0.250] }
        Pressed { angles: "270,0,0"; y: 0.267; outline: [0.31,-0.036, 0.31,0.036, 0.76,0.036, 0.76,-0.036]; round: 0.02; out: 0.005 }
        Pin { material: "rustblue"; x: 0.285; z: -0.250; radius: 0.010; length: 0.112 }
    }

    Release { // on the left of the bridge: a finger draws it aside, and the bolt past it
        id: boltStop
        handsTo: bolt; handsWhen: (bolt.back > 0.8 && bolt.On) || bolt.Leaving; staysInWhen: bolt.Leaving // the bolt slides along it
        position: "0.79,0.088,0"; endAngles: "0,0,14"
        soundPressed: "latchLight"
        Extrusion { width: 0.028; middle: 0.10; bevel: 0.008; round: 0.012; outline: [0.77,-0.03, 0.77,0.03, 0.92,0.03, 0.95,0.015, 0.95,-0.015, 0.92,-0.03] }
        TouchBox { position: "0.85,0,0.03"; size: "0.26,0.20,0.18" }
        // the ejector in it springs into the bolt's way as that comes right back
        DrivenPlate { by: bolt.back; led: [0.90,0, 1,1]; at: "0.9,0.07,0"; endAngles: "0,0,9"; width: 0.010; corners: [0.755,-0.010, 0.90,0.010] }
    }

    CurvedTrigger { id: trigger; x: 1.05 }
    Driven { // fallen, the striker lies on its sear
        by: bolt.Closed && firingPin.Fallen
        position: "0.84,0,-0.12"; swings: [-5,0]
        StrikerSear { pivot: 0.84; nose: 1.080; top: -0.066 }
    }

    TurnBolt {
        id: bolt; material: "steel"
        tableAt: "-0.6,0,1.1"; tableAngles: "270,0,0"; mass: 0.3
        stroke: Way { from: "0.25,0,0"; to: "0.76,0,0" }
        liftsWhen: !knob.Safe; lockedWhen: bolt.Closed && knob.notchesTurned > 0.02 && knob.notchesTurned < 0.98 // while the safety turns
        Catch { at: 0.735; when: rounds.stops || !clip.Off || rounds.passing > 0 }
        fittedAt: "0.76,0,0"; Stretch { to: "1.13,0,0" }
        freeWhen: bolt.Off || boltStop.pressed; fitsWhen: safety.On || (safety.Off && striker.Off)
        Lathe { profile: [0.25,0.028, 0.25,0.044, 1.08,0.044, 1.08,0.034] }
        Block { width: 0.046; bevel: 0.006; corners: [0.262,-0.072, 0.315,0.072] } // its two lugs
        Node { // the handle: straight, with an egg of a knob
            angles: "24,0,0"
            Pin { x: 1.0; z: 0; bevel: 0.01; profile: [-0.04,0.027, -0.1,0.021, -0.195,0.018, -0.19,0.018,
                    -0.2,0.027, -0.214,0.033, -0.231,0.039, -0.25,0.042, -0.27,0.043, -0.289,0.042, -0.308,0.039, -0.325,0.034, -0.339,0.027, -0.35,0.019,
                    -0.357,0.01, -0.359,0] }
        }
        DrivenRod { // what does not turn with the handle
            id: upright; by: bolt.lift; at: "0.25,0,0"; endAngles: "90,0,0"
            bevel: 0.002; profile: [0.50,0.044, 0.50,0.049, 0.54,0.049, 0.54,0.044] // the claw's ring
            PiecePlate { id: extractor; at: "0.52,-0.055,0"; endAngles: "0,0,-2"; width: 0.014
                outline: [0.245,-0.02, 0.245,0.02, 0.66,0.016, 0.68,0, 0.66,-0.016] }
        }
    }

    SlidingPart { // the thin lid that runs along with the bolt: its slot lets the handle turn
        id: dustCover; material: "nitrided"
        fittedTo: upright
        tableAt: "0.5,0,1.25"; tableAngles: "180,0,0"; mass: 0.08
        fittedAt: "0.6,0,0"; Stretch { to: "-0.2,0,0"; fingerWay: "-0.5,0,0"; letGo: Stretch.Home }
        freeWhen: bolt.Off
        soundIn: "coverOn"; soundOut: "coverOff"; soundFallDown: "fallSheet"
        Sheet { from: 0.39; to: 0.96; thickness: 0.007; round: 0.1
            path: [-0.0937,-0.0287, -0.098,0, -0.0905,0.0375, -0.0693,0.0693, -0.0375,0.0905, 0,0.098, 0.0375,0.0905, 0.0693,0.0693, 0.0905,0.0375, 0.098,0,
                0.0937,-0.0287] }
        Sheet { from: 0.95; to: 1.08; thickness: 0.007; round: 0.1; path: [0,0.098, 0.0375,0.0905, 0.0693,0.0693, 0.0905,0.0375, 0.098,0, 0.0959,-0.0204] }
        Block { visible: false; width: 0.19; corners: [0.39,-0.029, 1.08,0.03] } // on the table it lies on its edges
        // its rim
        Sheet { from: 0.39; to: 0.415; thickness: 0.012; round: 0.1
            path: [-0.0966,-0.0295, -0.101,0, -0.0933,0.0387, -0.0714,0.0714, -0.0387,0.0933, 0,0.101, 0.0387,0.0933, 0.0714,0.0714, 0.0933,0.0387, 0.101,0,
                0.0966,-0.0295] }
        // ridges that stiffen it
        Sheet { from: 0.43; to: 0.94; thickness: 0.016; round: 0.01; path: [-0.086,0.054, -0.081,0.062, -0.075,0.069, -0.068,0.075] }
        Sheet { from: 0.43; to: 0.94; thickness: 0.016; round: 0.01; path: [0.068,0.075, 0.075,0.069, 0.081,0.062, 0.086,0.054] }
    }
    // it rattles at the end of each movement: up, back, forward, down
    Noise { plays: "coverOff"; when: dustCover.On && (bolt.lift < 0.001 || bolt.lift > 0.999) && (bolt.back < 0.04 || bolt.back > 0.99) }

    DrawnPart {
        id: striker
        fittedTo: upright
        tableAt: "-0.6,-0.08,0.6"; mass: 0.06
        fittedAt: "-0.3,0,0"; drawnTo: "0.5,0,0"; pushedHomeWhen: safety.held
        freeWhen: bolt.Off && safety.Off
        Rod { material: "steel"; from: 0.34; to: 0.40; radius: 0.005 }
        TouchBox { position: "1.20,0,0"; size: "0.24,0.14,0.14" } // with the spring that stands out of it
        Hammer { // hollow, with the spring inside
            id: firingPin; material: "steel"
            handsTo: striker
            lockedWhen: bolt.On || !safety.Off
            position: "1.0,0,0"; slidesTo: "1.055,0,0"
            cam: [0,0, 0.03,0.055] // the handle's lift cocks it
            Sear { state: Hammer.Cocked; at: 0.048; when: bolt.On && trigger.pulled < 0.65 }
            Sear { state: Hammer.Notched; at: 0.051; when: bolt.lift > 0.9; takesOver: true } // lifted, the handle keeps it
            Sear { state: Hammer.Safe; at: 0.052; when: bolt.Closed && knob.Safe; lifts: true }
            Lathe { profile: [0.245,0, 0.25,0.006, 0.32,0.007, 0.34,0.016, 0.42,0.030, 1.09,0.030, 1.09,0.024, 0.43,0.024] }
            Block { width: 0.03; corners: [1.035,-0.062, 1.085,-0.025] } // the sear's notch
        }
    }

    SlidingPart {
        id: mainspring
        fittedTo: firingPin
        tableAt: "-1.8,-0.08,0.95"; mass: 0.03
        fittedAt: "-0.25,0,0"; Stretch { to: "0.62,0,0"; fingerWay: "0.6,0,0" }
        pushedHomeWhen: striker.held || !striker.Off
        leavesWhen: striker.Off; fitsWhen: safety.Off
        soundIn: "springIn"; soundOut: "springOut"
        Spring { from: 1.30; to: 0.44; radius: 0.017; wire: 0.008; turns: 26; pressedBy: springEnd }
        TouchBox { position: "1.22,0,0"; size: "0.24,0.16,0.16" }
        // its last coil is ground flat
        DrivenRod { id: springEnd; follows: capFront; at: "1.30,0,0"; slidesBy: "-0.3,0,0"; bevel: 0.002
            profile: [1.295,0.010, 1.295,0.021, 1.31,0.021, 1.31,0.010] }
    }

    SlidingPart { // the knurled cap: pressed in and turned
        id: safety
        fittedTo: upright
        tableAt: "-1.6,-0.12,1.35"; mass: 0.08
        fittedAt: "0.13,0,0"
        Stretch { name: "Turning"; to: "0.11,0,0"; turnsTo: "70,0,0"; byItself: true }
        Stretch { to: "0.34,0,0"; letGo: Stretch.Onward } // by the mainspring
        leavesWhen: bolt.Off; fitsWhen: striker.On && mainspring.On
        sounds: "latchHeavy"
        Node { id: capFront; position: "1.08,0,0" }
        Rod { material: "steel"; from: 0.98; to: 1.10; radius: 0.012 }
        Toggle {
            id: knob
            handsTo: safety; handsWhen: bolt.Off
            lockedWhen: !bolt.Off && (bolt.lift > 0.1 || firingPin.Fallen)
            position: "1.13,0,0"; endAngles: "-60,0,0"; fingerWay: "0,0,0.2"
            Notch { name: "Fire"; at: 0 }
            Notch { name: "Safe"; at: 1; when: bolt.Closed && !firingPin.Fallen }
            Driven {
                by: knob.held
                position: "1.13,0,0"; slidesTo: "1.115,0,0"
                Lathe { material: "steel"; profile: [1.085,0.03, 1.085,0.046, 1.13,0.050, 1.14,0.066, 1.14,0.03] }
                Lathe { flutes: 36; depth: 0.003; bevel: 0.008; profile: [1.135,0, 1.135,0.070, 1.20,0.070, 1.225,0.055, 1.235,0] }
                Extrusion { material: "steel"; width: 0.022; bevel: 0.004; outline: [1.06,0.03, 1.06,0.058, 1.15,0.066, 1.15,0.03] } // its lug
            }
        }
    }

    SteelClip {
        id: clip; material: "brass"
        fitsWhen: clipFits
        tableAt: "-2.4,0,1.8"
        x: 0.715; wide: 0.07; length: 0.33; pitch: 0.061
    }

    RifleRounds {
        face: 0.25; sound: "shotHeavyRifle"; flash: 0.8; chamber: -0.1; muzzle: -3.74
        magazine: magazineFloor
        ramp: "0.60,0,-0.058"; ejectsAt: 0.69; muzzleSpeed: 750
    }

    LooseRounds { stack: rounds; top: "0.715,0,-0.064"; first: "-3.4,0,1.2"; next: "0,0,0.12" }

    GameController {
        assembledWhen: bolt.back < 0.04 // right at the front; its handle may still be up
        TakeApart {
            Step { name: "unloaded"; brings: feed.Empty; reaches: bolt.FarBack; shows: [bolt] }
            Step { name: "bolt, floor and rod out"; brings: bolt.Off && magazineFloor.Off && cleaningRod.Off; through: [receiver, wood, dustCover]
                shows: [bolt, boltStop, magazineFloor, cleaningRod, dustCover, striker, firingPin, safety, knob, mainspring, upright] }
            Step { brings: dustCover.Off && safety.Off }
            Step { brings: striker.Off && mainspring.Off; shows: [striker, firingPin, mainspring] }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: striker.On && mainspring.On; shows: [striker, firingPin, mainspring] }
            Step { brings: dustCover.On && safety.On }
            Step { name: "bolt, floor and rod in"; brings: !(bolt.Off || bolt.Leaving || bolt.FarBack) && magazineFloor.On && cleaningRod.On
                shows: [bolt, magazineFloor, cleaningRod, dustCover, striker, firingPin, safety, knob, mainspring, upright] }
        }
        SeeThrough { level: 1; glass: [receiver, wood, dustCover] }
        SeeThrough { level: 2; glass: bolt; edges: [barrel, upright, striker, firingPin, boltStop] }
    }
}
