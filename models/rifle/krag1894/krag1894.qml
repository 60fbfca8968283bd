import Armourer

// 1267 mm from muzzle (x -3.57) to butt plate; the bore lies at z 0, the bolt's face at x 0.25.
ModelScene {
    cartridge: "6.5x55"

    RootDetail {
        id: receiver
        showsRightSide: true // there are the bolt's handle and the magazine's gate
        Lathe { profile: [0.13,0.05, 0.13,0.080, 0.16,0.088, 0.36,0.088, 0.36,0.05] } // ring in which the bolt locks
        Block { width: 0.022; middle: 0.080; round: 0.01; corners: [0.35,-0.10, 0.79,0.045] } // left wall
        BoltWay { from: 0.35; to: 0.80; radius: 0.064; top: 45 }
        Lathe { bevel: 0.006; profile: [0.79,0.05, 0.79,0.084, 0.98,0.080, 0.98,0.05] } // bridge
        Extrusion { width: 0.068; bevel: 0.012; outline: [0.96,-0.11, 0.96,-0.056, 1.24,-0.056, 1.42,-0.088, 1.42,-0.115] } // tang
        // the magazine goes round under the bolt, from the gate to the left
        Sheet { from: 0.30; to: 0.80; thickness: 0.012; round: 0.03; path: [-0.172,-0.150, -0.03,-0.165, 0.07,-0.15, 0.105,-0.08, 0.098,0.0] }
        Sheet { from: 0.30; to: 0.80; thickness: 0.014; path: [-0.072,-0.052, -0.12,-0.056, -0.168,-0.068] }
        Loft { // its housing swells out of the wood before and behind the gate
            material: "lacquered"; position: "0,-0.10,0"; widths: [0.212, 0.236, 0.247, 0.252, 0.254]; oval: [0.55]; round: 0.02; bevel: 0.008
            top: [0.222,-0.090, 0.229,-0.072, 0.243,-0.057, 0.264,-0.048, 0.290,-0.045, 0.314,-0.045]
            bottom: [0.222,-0.148, 0.229,-0.165, 0.243,-0.180, 0.264,-0.189, 0.290,-0.192, 0.314,-0.192]
        }
        Loft {
            material: "lacquered"; position: "0,-0.10,0"; widths: [0.254, 0.252, 0.236]; oval: [0.40]; round: 0.02; bevel: 0.006
            top: [0.786,-0.045, 0.826,-0.046, 0.840,-0.058]; bottom: [0.786,-0.192, 0.826,-0.191, 0.840,-0.180]
        }
        Block { material: "lacquered"; width: 0.080; middle: -0.143; bevel: 0.006; corners: [0.31,-0.062, 0.79,-0.045] } // the gate closes flush between these
        Block { material: "lacquered"; width: 0.080; middle: -0.143; bevel: 0.006; corners: [0.31,-0.192, 0.79,-0.176] }
        // trigger guard
        GuardBow { material: "rustblue"; width: 0.078; thickness: 0.022; roots: [0.030, 0.024]
            line: [0.74,-0.213, 0.82,-0.218, 0.872,-0.250, 0.912,-0.310, 0.975,-0.362, 1.055,-0.382, 1.135,-0.366, 1.198,-0.315, 1.238,-0.262, 1.285,-0.242,
                1.340,-0.245, 1.42,-0.262] }
        // ends in a tongue
        Loft { material: "rustblue"; oval: [0.1]; widths: [0.036, 0.068, 0.078, 0.078, 0.078, 0.078]; round: 0; bevel: 0.004; top: [0.55,-0.190, 0.76,-0.195]
            bottom: [0.55,-0.2205, 0.76,-0.2290] }
        ScrewHead { material: "rustblue"; angles: "-90,0,0"; x: 0.615; z: 0; wall: 0.2215; r: 0.024; tall: 0.006 }
        DrivenPlate { // the ejector lies in the bolt's way, and tips up once that is right back
            by: bolt.back; led: [0.90,0, 1,1]; at: "0.84,0.018,-0.058"; swings: [0,9]
            width: 0.016; outline: [0.66,-0.066, 0.66,-0.050, 0.84,-0.052, 0.84,-0.066]
        }
        Marking { text: "KONGSBERG  41702"; x: 0.57; z: 0.020; y: 0.0912; height: 0.026 }
        Marking { angles: "90,0,0"; text: "KONGSBERG 1897"; x: 0.26; y: 0.0874; height: 0.015 }

        Node {
            id: barrel
            Lathe { profile: [-3.555,0.017, -3.57,0.02, -3.57,0.036, -1.5,0.042, -0.55,0.050, -0.30,0.064, 0.13,0.070, 0.14,0.03] }
            Extrusion { width: 0.05; bevel: 0.01; round: 0.01; outline: [-3.52,0.02, -3.50,0.052, -3.38,0.052, -3.36,0.02] } // front sight
            Extrusion { width: 0.012; bevel: 0.002; outline: [-3.47,0.045, -3.455,0.098, -3.44,0.100, -3.41,0.045] }
            // rear sight: curved base, leaf and slider
            Extrusion { width: 0.095; bevel: 0.01; round: 0.02; outline: [-0.50,0.03, -0.50,0.088, -0.46,0.100, -0.07,0.102, -0.055,0.03] }
            TangentSight { hinge: -0.48; notch: -0.06; z: 0.100; rise: 0.004; slider: 0.5; width: 0.066 }
        }
        Node {
            id: wood
            Loft { // from nose cap to butt in one piece
                material: "wood"; round: 0.1; widest: 0.72; oval: [0.85, 0.75, 0.7, 0.7, 0.7, 0.9, 0.85, 0.8, 0.8]
                widths: [0.148, 0.165, 0.18, 0.205, 0.21, 0.165, 0.172, 0.182, 0.185]
                top: [-3.17,0.0, 0.02,0.0, 0.05,-0.055, 0.28,-0.055, 0.30,-0.155, 0.80,-0.155, 0.83,-0.055, 1.28,-0.064, 1.50,-0.112, 1.70,-0.124, 1.94,-0.108,
                    2.751,-0.160]
                bottom: [-3.17,-0.112, -1.8,-0.135, -0.4,-0.172, 0.20,-0.212, 0.85,-0.218, 1.24,-0.222, 1.40,-0.256, 1.52,-0.328, 1.61,-0.352, 1.73,-0.350,
                    2.1,-0.445, 2.751,-0.740]
                holes: [-0.54,-0.056, -0.60,-0.040, -1.32,-0.038, -1.38,-0.050, -1.38,-0.064, -1.32,-0.076, -0.60,-0.080, -0.54,-0.066]
            }
            // the bottom of its finger grooves
            Loft { material: "wood"; oval: [0.2]; widths: [0.146, 0.160]; bevel: 0; top: [-1.42,-0.025, -0.50,-0.025]; bottom: [-1.42,-0.09, -0.50,-0.09] }
            // handguard
            Loft { material: "wood"; oval: [0.8]; widest: 0.45; widths: [0.146, 0.160]; top: [-1.55,0.062, -0.51,0.080]; bottom: [-1.55,-0.02, -0.51,-0.02] }
            // butt plate
            Loft { oval: [0.8]; widest: 0.72; widths: [0.188]; round: 0.02; bevel: 0.008; top: [2.745,-0.156, 2.765,-0.166]
                bottom: [2.745,-0.744, 2.765,-0.744] }
            // the nose band's two rings
            Loft { oval: [0.8]; widest: 0.36; widths: [0.156, 0.160]; bevel: 0.010; top: [-3.22,0.050, -3.165,0.052]; bottom: [-3.22,-0.116, -3.165,-0.118] }
            Loft { oval: [0.8]; widest: 0.36; widths: [0.156, 0.162]; bevel: 0.010; top: [-3.085,0.050, -3.035,0.052]; bottom: [-3.085,-0.118, -3.035,-0.120] }
            Loft { oval: [0.8]; widest: 0.30; widths: [0.154]; bevel: 0.002; top: [-3.17,-0.012, -3.08,-0.012]; bottom: [-3.17,-0.115, -3.08,-0.117] }
            Lathe { axis: -0.078; profile: [-3.50,0, -3.50,0.013, -3.485,0.017, -3.44,0.017, -3.43,0.011, -3.2,0.011, -3.2,0] } // cleaning rod
            Extrusion { width: 0.028; bevel: 0.006; round: 0.01; outline: [-3.34,-0.116, -3.34,-0.090, -3.19,-0.086, -3.19,-0.116] } // bayonet lug
            // lower band
            Loft { oval: [0.62]; widest: 0.32; widths: [0.192]; bevel: 0.010; top: [-1.62,0.070, -1.54,0.070]; bottom: [-1.62,-0.148, -1.54,-0.150] }
            Block { width: 0.012; middle: -0.090; bevel: 0.004; round: 0.008; corners: [-1.545,-0.110, -1.25,-0.092] }
            WoodStamp { at: "2.25,-0.096,-0.28"; letters: "H7" }
            SlingSwivel { x: -1.58; z: -0.145; wide: 0.17 }
            SlingSwivel { x: 2.12; z: -0.45; wide: 0.15 }
        }
        Node { id: port; position: "0.58,-0.15,0.08"; angles: "53,304,0" } // cases fly along its z axis

        Toggle { // the magazine's side: opened downward, it is the tray over which rounds are pushed in
            id: gate; material: "lacquered"
            apart: "Open"; lockedWhen: rounds.passing > 0
            position: "0.55,-0.175,-0.152"; endAngles: "105,0,0"; fingerWay: "0,0,-0.15"; soundToggle: "latchHeavy"
            Notch { name: "Shut"; at: 0 }
            Notch { name: "Open"; at: 1 }
            Sheet { from: 0.318; to: 0.782; thickness: 0.014; round: 0.056; path: [-0.155,-0.172, -0.195,-0.172, -0.200,-0.115, -0.195,-0.062, -0.160,-0.062] }
            // swells outward
            Loft { position: "0,-0.198,0"; widths: [0.052, 0.056, 0.056, 0.052]; oval: [0.35]; bevel: 0.006; top: [0.315,-0.060, 0.785,-0.060]
                bottom: [0.315,-0.166, 0.785,-0.166] }
            // knuckles of its hinge
            Pin { angles: "0,0,90"; x: -0.207; z: -0.176; bevel: 0.003; radius: 0.012; from: -0.415; to: -0.325; count: 3; step: "0,-0.180,0" }
            Block { width: 0.045; middle: -0.212; bevel: 0.012; round: 0.02; corners: [0.67,-0.088, 0.76,-0.036] } // for the thumb
            Block { width: 0.012; middle: -0.2325; bevel: 0.002; corners: [0.684,-0.074, 0.746,-0.070]; count: 3; step: "0,0,0.010" }
            Pin { angles: "0,0,90"; x: -0.175; z: -0.152; radius: 0.013; from: -0.80; to: -0.30 }
            component Swing: Driven { position: "0.34,-0.178,-0.11"; endAngles: "0,0,6" }
            Swing { // the arm behind the rounds follows each of them, and folds against the open gate
                by: rounds.count < 5 && !gate.Open
                Swing {
                    by: rounds.count < 4 && !gate.Open
                    Swing {
                        by: rounds.count < 3 && !gate.Open
                        Swing {
                            by: rounds.count < 2 && !gate.Open
                            Swing {
                                by: rounds.count < 1 && !gate.Open
                                Block { angles: "0,0,30"; position: "-0.0434,-0.194,0"; material: "steel"; width: 0.010; middle: -0.178; bevel: 0.003
                                    round: 0.012; corners: [0.33,-0.130, 0.74,-0.090] }
                            }
                        }
                    }
                }
            }
        }
        Release { // from the other side, fingers reach it round the magazine
            id: gateGrip
            handsTo: gate
            position: "0.55,0.09,-0.09"
            TouchBox { position: "0.55,0.095,-0.085"; size: "0.44,0.04,0.13" }
        }
        TopLoadedStack {
            id: rounds
            position: "0.74,0.062,-0.055" // base of the first round
            capacity: 5; pitch: 0.061
            path: [0.062,-0.055, 0,-0.122, -0.17,-0.112]
            openWhen: gate.Open; restocksWhen: bolt.lift > 0.9
            TouchBox { position: "0.55,-0.12,-0.112"; size: "0.42,0.09,0.08" }
        }
        TopLoadedStack { // a single round right before the bolt
            id: tray
            position: "0.66,0,-0.012"
            capacity: 1; firingWith: 0; pitch: 0.03
            openWhen: bolt.Off || bolt.back > 0.9 // with the bolt behind the rounds
            TouchBox { position: "0.50,0,0.02"; size: "0.3,0.1,0.1" }
        }
        Toggle { // on the left of the bridge: up, the magazine keeps its rounds
            id: cutoff
            position: "0.88,0.09,0.0"; homeAngles: "55,0,0"; endAngles: "-55,0,0"; fingerWay: "0,0,0.2"
            Notch { name: "Feeds"; at: 0 }
            Notch { name: "Holds"; at: 1 }
            Rod { middle: 0.095; from: 0.80; to: 0.96; radius: 0.016 }
            Block { width: 0.07; middle: 0.12; bevel: 0.008; round: 0.012; corners: [0.86,-0.055, 0.94,-0.015] }
        }
    }

    CurvedTrigger {
        id: trigger; x: 1.05; tip: -0.345; pushedFraction: 0.33; pullsFromThere: true
        pushedBack: bolt.Closed && firingPin.Fallen // the fallen cocking piece lies on the sear
    }
    StrikerSear { id: sear; pivot: 0.86; nose: 1.20 }

    TurnBolt {
        id: bolt; material: "steel"
        tableAngles: "270,0,0"; mass: 0.3
        handAngles: "-80,0,0"
        stroke: Way { from: "0.25,0,0"; to: "0.78,0,0" }
        liftsWhen: !wing.Safe; risesFrom: 0.9; staysFrom: 0.5
        Catch { at: 0.745; when: tray.count > 0 && rounds.count > 0 && cutoff.Feeds && !gate.Open } // two rounds at once bar its way
        FrontStop { at: 0.72; when: tray.passing > 0 } // a round held up before it
        fittedAt: "0.78,0,0"; seatRadius: 0.4; Stretch { to: "0.83,0,0"; turnsTo: "-125,0,0" } Stretch { to: "1.12,0,0" } // turned further on, its lug passes the bridge
        freeWhen: bolt.Off || extractor.pressed; fitsWhen: sleeve.On
        Lathe { profile: [0.25,0.028, 0.25,0.044, 1.04,0.044, 1.04,0.032] }
        Block { width: 0.05; bevel: 0.006; corners: [0.262,-0.068, 0.32,0] } // its single lug
        Block { width: 0.032; middle: -0.050; bevel: 0.006; corners: [0.42,-0.018, 0.97,0.018] } // guide rib
        BentHandle { x: 1.0; falls: 18; out: 0.168; bent: 58; length: 0.165; thickness: 0.018; ball: 0.051 }
        Driven { // what does not turn with the handle
            id: upright
            by: bolt.lift
            position: "0.25,0,0"; endAngles: "80,0,0"
            Release { // the long extractor on top: lifted over the receiver, it lets the bolt turn on and out
                id: extractor
                handsTo: bolt; handsWhen: extractor.fingerHasMoved // unless it only holds it up while another one draws the bolt
                lockedWhen: bolt.On && bolt.back < 0.8 // further in front, a finger on it has the bolt
                position: "0.90,0,0.05"; swings: [0,4]
                soundPressed: "latchLight"
                Extrusion { width: 0.036; round: 0.008
                    outline: [0.245,0.046, 0.245,0.062, 0.92,0.070, 0.95,0.062, 0.95,0.046, 0.30,0.046, 0.27,0.040, 0.255,0.040] }
                TouchBox { position: "0.56,0,0.05"; size: "0.68,0.14,0.14" } // all of the bolt in front of its handle
            }
        }
    }

    SlidingPart { // the bolt's rear, with all that strikes
        id: sleeve; material: "steel"
        fittedTo: upright
        mass: 0.1
        fittedAt: "0.1,0,0"
        Stretch { name: "Turning"; to: "0.12,0,0"; turnsTo: "60,0,0"; fingerWay: "0.1,0,0"; letGo: Stretch.OuterEnd; clicksWhen: true }
        Stretch { to: "0.93,0,0"; letGo: Stretch.Onward; staysWhen: sleeve.out < 0.89 } // let go further out, it comes off
        freeWhen: bolt.Off; fitsWhen: striker.On
        covers: true; handsTo: bolt; handsWhen: !bolt.Off
        sounds: "latchHeavy"; soundFallDown: "fallSteel"
        Lathe { profile: [1.00,0.014, 1.00,0.030, 1.04,0.030, 1.045,0.050, 1.10,0.052, 1.20,0.048, 1.24,0.038, 1.245,0.014] }
        // its arm hooks over the extractor
        Extrusion { width: 0.04; bevel: 0.008; round: 0.01; outline: [0.96,0.050, 0.96,0.068, 1.14,0.074, 1.20,0.062, 1.20,0.0, 1.05,0.0, 1.05,0.05] }
        Hammer {
            id: firingPin
            handsTo: sleeve; handsWhen: bolt.Off
            lockedWhen: (bolt.On && !bolt.Closed) || sleeve.Off || wing.Safe
            position: "1.25,0,0"; slidesTo: "1.315,0,0"
            cam: [0,0, 0.03,0.065]   // the handle's lift cocks it
            Sear { state: Hammer.Cocked; at: 0.052; when: bolt.On && trigger.pulled < 0.65 }
            Sear { state: Hammer.Notched; at: 0.06; when: bolt.lift > 0.9; takesOver: true }
            Sear { state: Hammer.Safe; at: 0.058; when: bolt.On && wing.Safe; lifts: true } // drawn back a little further
            Rod { material: "steel"; from: 1.08; to: 1.20; radius: 0.006 }
            TouchBox { position: "1.385,0,0"; size: "0.09,0.10,0.10" } // a thumb draws it by its knob
        }
        Toggle { // upright it blocks the cocking piece and the bolt
            id: wing
            lockedWhen: !bolt.Closed
            position: "1.24,0,0.050"; homeAngles: "-78,0,0"; endAngles: "78,0,0"
            fingerWay: wing.notch ? "0,0,-0.2" : "0,0,0.2" // up raises it from either side
            Notch { name: "Fire"; at: 0 }
            Notch { name: "Safe"; at: 1; when: bolt.Closed && !firingPin.Fallen }
            Lathe { axis: 0.050; profile: [1.18,0, 1.18,0.018, 1.265,0.018, 1.27,0] }
            Node {
                angles: "-78,0,0"; position: "0,0,0.050"
                Extrusion { width: 0.018; bevel: 0.006; round: 0.012; outline: [1.235,0.0, 1.225,0.06, 1.23,0.10, 1.285,0.10, 1.285,0.06, 1.26,0.0] }
            }
        }
    }
    SlidingPart {
        id: striker
        fittedTo: firingPin
        mass: 0.02
        fittedAt: "0.45,0,0"
        Stretch { name: "Turning"; turnsTo: "60,0,0"; byItself: true } // off its hook
        Stretch { to: "0.05,0,0"; letGo: Stretch.Onward } // the spring throws it out
        leavesWhen: sleeve.Off; fitsWhen: mainspring.On
        soundIn: "latchLight"; sounds: "latchLight"; soundOut: "springOut"
        Lathe { material: "steel"; profile: [0.245,0, 0.25,0.006, 0.32,0.007, 0.35,0.014, 0.48,0.014, 0.49,0.026, 0.54,0.026, 0.54,0] }
        Node { id: strikerHead; position: "0.545,0,0" }
        TouchBox { position: "0.39,0,0"; size: "0.34,0.08,0.08" }
    }
    DrawnPart {
        id: mainspring
        fittedTo: sleeve
        mass: 0.03
        fittedAt: "0.75,0,0"; drawnTo: "0.10,0,0"
        freeWhen: striker.Off; fitsWhen: cockingPiece.On; pushedHomeWhen: striker.held
        soundIn: "springIn"; soundOut: "springOut"
        Coil { follows: strikerHead; from: 0.42; to: 0.99; pressedTo: 0.62; radius: 0.023; wire: 0.008; turns: 24 }
    }
    DrawnPart {
        id: cockingPiece; material: "steel"
        fittedTo: firingPin
        mass: 0.06
        fittedAt: "0.25,0,0"; drawnTo: "1.03,0,0"
        leavesWhen: bolt.Off && (mainspring.Off || !sleeve.Off); fitsWhen: mainspring.Off; pushedHomeWhen: mainspring.held
        handsTo: sleeve; handsWhen: !sleeve.Off
        Lathe { profile: [0.50,0, 0.50,0.012, 1.25,0.012, 1.255,0.034, 1.33,0.034, 1.335,0.028, 1.36,0.028] }
        Lathe { flutes: 20; depth: 0.003; profile: [1.355,0.026, 1.36,0.042, 1.40,0.044, 1.42,0.036, 1.425,0] }
        Extrusion { width: 0.038; bevel: 0.006; outline: [1.16,-0.068, 1.16,-0.05, 1.25,-0.02, 1.33,-0.02, 1.33,-0.045] }
    }

    RifleRounds {
        face: 0.25; sound: "shotHeavyRifle"; flash: 0.9; chamber: -0.1; muzzle: -3.57
        magazine: receiver; feed.stack: rounds; feed.tray: tray
        reachesRoundsWhen: feed.Feeding || (!gate.Open && cutoff.Feeds) // one that the bolt has already taken goes on
        ramp: "0.62,0.035,-0.03"; ejectsAt: 0.70; rampAngle: "0,3,4"; muzzleSpeed: 780
    }

    LooseRounds { // over the open gate, or from above
        stack: rounds; top: "0.74,-0.150,-0.110"; way: "0,-0.20,-0.20"; risesOut: true
        tray: tray; lies: "0.66,0,-0.012"; wayFromTray: "0,0,0.29"
        first: "-3.4,0,1.2"; next: "0,0,0.12"
    }

    GameController {
        TakeApart {
            Step { brings: gate.Open; reaches: feed.Empty; shows: [gate, bolt] }
            Step { brings: bolt.Off; shows: [bolt, extractor, sleeve, firingPin, striker, cockingPiece, wing, mainspring, upright] }
            Step { brings: sleeve.Off; shows: [sleeve, striker, cockingPiece, firingPin, wing, mainspring] }
            Step { name: "sleeve apart"; brings: striker.Off && mainspring.Off && cockingPiece.Off }
        }
        PutTogether {
            Step { name: "sleeve together"; brings: striker.On && mainspring.On && cockingPiece.On }
            Step { brings: sleeve.On; shows: [sleeve, striker, cockingPiece, firingPin, wing, mainspring] }
            Step { brings: bolt.On; shows: [bolt, extractor, sleeve, firingPin, striker, cockingPiece, wing, mainspring, upright] }
            Step { brings: !gate.Open; shows: [gate, bolt] }
        }
        SeeThrough { level: 1; glass: [receiver, wood, gate] }
        SeeThrough { level: 2; edges: [barrel, bolt, sleeve] }
    }
}
