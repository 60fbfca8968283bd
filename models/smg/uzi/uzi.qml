import Armourer

// 470 mm with the stock folded, from muzzle (x -1.40) to the rear of its box. The bore lies at z 0, the closed bolt's face
// at x -0.10: the bolt reaches forward round the barrel, so that the magazine sits in the grip.
ModelScene {
    cartridge: "9x19"
    RootDetail {
        id: receiver; material: "parkerised"
        Node { // a pressed box, open above
            id: box
            Sheet { from: -0.96; to: 0.90; thickness: 0.014; round: 0.03; path: [-0.105,-0.13, 0.105,-0.13, 0.105,0.125] }
            // the port is on the right
            Block { width: 0.014; middle: -0.105; bevel: 0.002; corners: [-0.96,-0.13, 0.90,0.125]; holes: [-0.27,-0.015, -0.27,0.088, 0.02,0.088, 0.02,-0.015] }
            Block { width: 0.21; bevel: 0.006; round: 0.02; corners: [0.88,-0.135, 0.905,0.13] }
            Block { width: 0.20; bevel: 0.006; corners: [-0.98,-0.13, -0.95,0.12]; holes: [-0.97,-0.02, -0.97,0.02, -0.96,0.02, -0.96,-0.02] }
            // ribs stiffen its sides
            Pressed { y: 0.112; line: [-0.27,0.058, 0.80,0.058]; width: 0.060; out: 0.009; soft: 0.021 }
            Pressed { y: -0.112; line: [0.13,0.058, 0.80,0.058]; width: 0.060; out: 0.009; soft: 0.021 }
            Pressed { y: 0.112; bothSides: true; line: [0.39,-0.062, 0.80,-0.062]; width: 0.060; out: 0.009; soft: 0.021 }
            Pressed { y: 0.112; bothSides: true; line: [-0.87,0.058, -0.47,0.058]; width: 0.060; out: 0.009; soft: 0.021 }
            // spot welds hold its rear wall
            Pressed { y: 0.112; bothSides: true; line: [0.885,-0.09]; width: 0.02; out: -0.001; soft: 0.007; count: 4; step: "0,0,0.055" }
            Pin { material: "blued"; x: 0.80; z: -0.115; radius: 0.014; length: 0.236 }
            Marking { text: "UZI  9mm  PARA"; x: 0.08; z: -0.02; y: 0.1125; height: 0.030 }
            Marking { text: "084213"; x: 0.08; z: -0.065; y: 0.1125; height: 0.024 }
        }
        // sights between high ears
        EaredSight { x: -0.86; low: 0.115; foot: 0.134; top: 0.238; wide: 0.045; half: 0.058 }
        EaredSight { x: 0.77; low: 0.115; foot: 0.134; top: 0.238; wide: 0.045; half: 0.058 }
        Pressed { y: 0.050; bothSides: true; line: [-0.86,0.166]; width: 0.026; out: -0.004; soft: 0.004 } // a key turns the post through it
        Pressed { y: 0.050; bothSides: true; line: [0.785,0.170]; width: 0.024; out: 0.005; soft: 0.004 } // the axle of the aperture
        Block { width: 0.150; bevel: 0.003; round: 0.01; corners: [-0.952,0.119, -0.768,0.134] }
        Block { width: 0.150; bevel: 0.003; round: 0.01; corners: [0.678,0.119, 0.862,0.134] }
        Node { // of black plastic, on both sides
            id: handguard; material: "polymer"
            Milled { // its flanks lean in below the hand's hold, and above it
                nose: 100; corners: 0.03; bevel: 0.008
                section: [0.090,-0.245, 0.130,-0.196, 0.134,-0.086, 0.114,-0.040]
                outline: [-0.945,-0.040, -0.39,-0.040, -0.362,-0.072, -0.372,-0.190, -0.405,-0.245, -0.895,-0.245, -0.945,-0.190]
            }
            // ribs
            Pressed { y: 0.132; bothSides: true; line: [-0.868,-0.186, -0.868,-0.096]; width: 0.029; out: 0.007; soft: 0.005; count: 9; step: "0.0545,0,0" }
        }
        Block { width: 0.12; bevel: 0.006; corners: [-0.40,-0.20, 0.30,-0.12] } // where the lower hangs
        PiecePlate { id: nutCatch; at: "-0.99,0,0.135"; slidesBy: "0,0,0.02"; width: 0.05; outline: [-1.03,0.11, -1.03,0.14, -0.95,0.145, -0.95,0.12] } // springs up out of the nut's flutes
        Node { id: port; position: "-0.17,-0.11,0.03"; angles: "60,0,0" } // cases fly along its z axis, to the right
        Spring { id: catchSpring; from: -0.02; to: 0.05; axis: -0.16; radius: 0.01; wire: 0.004; turns: 6 }
    }

    SlidingPart { // in two under the box, as it is drawn here; pulled out it straightens
        id: stock; material: "parkerised"
        captive: true
        fittedAt: "0.86,0,-0.145"; allAngles: "0,305,0"
        Stretch { name: "HalfOpen"; turnsTo: "0,220,0" }
        Stretch { name: "Open"; turnsTo: "0,135,0"; clicksWhen: true; letGo: Stretch.Home }
        closesWhen: stock.out < 0.8 // else it goes on, and locks
        soundHome: "stockFold"
        Extrusion { width: 0.022; middle: 0.078; bothSides: true; bevel: 0.004; round: 0.034
            outline: [0.895,-0.124, 0.895,-0.196, 0.403,-0.210, 0.403,-0.137] }
        Pressed { y: 0.09; bothSides: true; line: [0.80,-0.162, 0.50,-0.170]; out: -0.006 }
        Pin { x: 0.860; z: -0.145; radius: 0.02; length: 0.19 }
        DrivenPlate { // springs aside before the stock locks, and back into it
            id: stockLock; by: stock.Open && stock.out; led: [0.6,0, 0.8,1, 0.95,1, 1,0]; at: "0.8,0,-0.15"; slidesBy: "-0.04,0,0"
            material: ""; width: 0.05; corners: [0.78,-0.175, 0.83,-0.135]
        }
        DrivenPin {
            id: stockButt; by: stock.Open && stock.out; at: "0.439,0,-0.176"; swings: [-138,40]
            material: "parkerised"; from: -0.095; to: 0.095; radius: 0.018
            Strip { width: 0.022; middle: 0.052; bothSides: true; thickness: 0.066; round: 0; path: [0.429,-0.174, 0.930,-0.158] }
            // pressed hollow, for the shoulder
            Loft { oval: [0.2]; widths: [0.12, 0.15, 0.15, 0.15, 0.12]; round: 1; bevel: 0.006
                top: [0.934,0.050, 0.962,-0.07, 0.972,-0.19, 0.968,-0.31, 0.944,-0.435]
                bottom: [0.908,0.045, 0.914,-0.07, 0.918,-0.19, 0.914,-0.31, 0.902,-0.425] }
            Pressed { y: 0.075; bothSides: true; line: [0.936,0.0, 0.944,-0.19, 0.934,-0.38]; width: 0.014; out: -0.005; soft: 0.005 }
        }
    }

    SlidingPart { // its nut screws it to the box
        id: barrelNut
        mass: 0.06
        fittedAt: "-1.0,0,0"
        Stretch { name: "Turning"; to: "-1.07,0,0"; turnsTo: "320,0,0"; byItself: true; time: 0.6
            staysWhen: barrel.Off } // it waits for the barrel, and then presses that home by its collar
        Stretch { to: "-1.6,0,0"; jumpsTo: 0.12 }
        latches: nutCatch
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"
        Lathe { material: "nitrided"; flutes: 36; profile: [-0.98,0.047, -0.98,0.105, -1.075,0.105, -1.085,0.09, -1.085,0.047, -0.98,0.047] }
    }
    Condition { id: nutOnThread; when: barrelNut.On || barrelNut.Turning }
    DrawnPart {
        id: barrel; material: "nitrided"
        seatRadius: 0.25; tableAngles: "22,0,0"; mass: 0.4
        fittedAt: "-0.7,0,0"; drawnTo: "-1.6,0,0"
        leavesWhen: !nutOnThread; lockedWhen: nutOnThread && !barrel.Off; pushedHomeWhen: nutOnThread; givesWay: 0.03; pushedOutWhen: bolt.hitsBarrel && !feed.Empty
        Lathe { profile: [-0.105,0.022, -0.105,0.052, -0.88,0.052, -0.88,0.068, -0.94,0.068, -0.94,0.046, -1.39,0.043, -1.40,0.039, -1.40,0.024] }
        Lathe { material: "engraved"; bevel: 0; profile: [-1.39,0.025, -1.39,0] }
    }

    SlidingPart {
        id: cover; material: "parkerised"
        tableAngles: "0,90,-90"; mass: 0.15
        fittedAt: "-0.93,0,0.13"; seatRadius: 0.5; homeAngles: "0,90,0"; handAngles: "0,72,0"
        Stretch { name: "Tilting"; turnsTo: "0,72,0" }
        Stretch { to: "-0.88,0,0.26" }
        givesWay: 0.2; latches: coverCatch; closesWhen: !bolt.Between
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        Sheet { from: -0.94; to: -0.62; thickness: 0.014; round: 0.04; path: [-0.108,0.115, -0.108,0.142, 0.108,0.142, 0.108,0.115] }
        Sheet { from: -0.62; to: 0.30; thickness: 0.014; round: 0.04; path: [-0.108,0.115, -0.108,0.142, -0.02,0.142] }
        Sheet { from: -0.62; to: 0.30; thickness: 0.014; round: 0.04; path: [0.02,0.142, 0.108,0.142, 0.108,0.115] }
        Sheet { from: 0.30; to: 0.70; thickness: 0.014; round: 0.04; path: [-0.108,0.115, -0.108,0.142, 0.108,0.142, 0.108,0.115] }
        PiecePlate { id: coverCatch; at: "0.69,0,0.14"; slidesBy: "0.03,0,0"; material: "parkerised"; width: 0.08; corners: [0.66,0.13, 0.705,0.165] }
        CockingHandle { // rides in the cover's slot and takes the bolt along
            id: handle; material: "parkerised"; sprung: true
            lockedWhen: !cover.On || trigger.held
            fittedTo: cover; fittedAt: "-0.42,0,0.16"; captive: true; Stretch { name: "Drawn"; to: "0.06,0,0.16"; time: 0.1 }
            Node { id: hook; position: "0.0,0,0.06" }
            Block { width: 0.09; bevel: 0.006; corners: [-0.47,0.15, -0.37,0.165] }
            Block { bevel: 0.008; corners: [-0.47,0.16, -0.37,0.188] }
            // one aims through between its halves
            Extrusion { width: 0.036; middle: 0.034; bothSides: true; bevel: 0.010; round: 0.02
                outline: [-0.478,0.165, -0.48,0.195, -0.455,0.214, -0.385,0.214, -0.36,0.195, -0.362,0.165] }
            TouchBox { position: "-0.42,0,0.16"; size: "0.2,0.25,0.22" } // also in front of the cover's edge
        }
    }

    OpenBolt {
        id: bolt; material: "steel"
        lockedWhen: bolt.On && (!cover.Off || trigger.held)
        seatRadius: 0.3; allAngles: "0,90,0"; mass: 0.7
        stroke: Way { from: "0.0,0,0"; to: "0.46,0,0" }
        rate: 600; sprungWhen: spring.On; fires: shots.feed; firesFrom: 0.3; barrelFixedWhen: barrelNut.On && barrel.On
        Catch { at: 0.40; when: lower.On && !trigger.trips && !bolt.held } // the sear; a hand pushes the bolt off it
        FrontStop { on: hook; when: handle.held }
        fittedAt: "0.04,0,0"; Stretch { to: "0,0,0.39"; turnsTo: "0,115,0" }
        freeWhen: cover.Off && !feed.Chambered
        // a block whose front half reaches round the barrel; the handle hooks into its roof
        Milled {
            corners: 0.010; bevel: 0.005
            section: [0.076,-0.090, 0.085,-0.078, 0.085,-0.008, 0.077,-0.002, 0.077,0.030, 0.085,0.036, 0.085,0.086, 0.076,0.095]
            outline: [-0.62,-0.060, -0.62,0.095, -0.46,0.095, -0.46,0.080, -0.38,0.080, -0.38,0.095, 0.14,0.095, 0.14,-0.090, -0.10,-0.090, -0.12,-0.060]
            port: [-0.30,-0.036, -0.10]
        }
        Extrusion { width: 0.14; bevel: 0.003; outline: [-0.10,-0.088, -0.10,0.058, -0.31,0.058, -0.31,0.092, 0.138,0.092, 0.138,-0.088] }
        Node { id: springSeat; position: "-0.35,0,0.076" }
        TopExtractor { id: extractor; pivot: "0.0,0,0.035"; face: -0.10 }
        TouchBox { position: "-0.24,0,0.12"; size: "0.7,0.12,0.08" } // above the rim
    }
    SlidingPart {
        id: spring; material: "steel"
        seatRadius: 0.2; allAngles: "0,270,0"; mass: 0.05
        fittedAt: "0.84,0,0.076"
        Stretch { to: "0.74,0,0.30" }
        freeWhen: bolt.Off && cover.Off; pushedHomeWhen: bolt.held || !cover.Off
        soundIn: "springIn"; soundOut: "springOut"
        Driven { // its rod reaches through the bolt, and tilts with that as it is taken off along the rod
            material: "steel"; follows: springSeat; followsWhen: bolt.Leaving; position: "0.84,0,0.076"; angles: "0,270,0"
            Rod { axis: 0.076; from: -0.20; to: 0.84; radius: 0.008 }
            Block { width: 0.12; bevel: 0.006; round: 0.01; corners: [0.84,-0.02, 0.865,0.115] }
            DrivenRod { id: freeEnd; follows: springSeat; at: "-0.35,0,0.076"; slidesBy: "0.55,0,0"; material: "steel"; profile: [-0.35,0.009, -0.35,0.017, -0.34,0.017, -0.34,0.009] }
            Spring { from: -0.34; to: 0.83; axis: 0.076; radius: 0.0145; wire: 0.006; turns: 50; pressedBy: freeEnd }
        }
    }

    LoosePin { id: lowerPin; material: "nitrided"; x: -0.36; z: -0.165; half: 0.115; fitsWhen: lower.On } // holds the lower
    SlidingPart { // grip and fire control in one
        id: lower; material: "parkerised"
        PinBore { of: lowerPin; wall: 0.072 }
        allAngles: "0,55,0"; mass: 0.5
        fittedAt: "0.32,0,-0.13"
        Stretch { to: "0.32,0,-0.24"; turnsTo: "0,49,0" }
        freeWhen: lowerPin.Off
        soundHome: "coverOn"; soundFallDown: "fallSteel"
        Extrusion { width: 0.15; bevel: 0.01; round: 0.02; outline: [-0.41,-0.205, -0.41,-0.135, 0.34,-0.135, 0.34,-0.21, 0.16,-0.25, -0.14,-0.25] }
        Node {
            id: grip; material: "polymer"
            Milled { // two shells round the magazine's well, their corners planed off
                nose: 100; corners: 0.03; bevel: 0.010
                section: [0.098,-0.735, 0.098,-0.300, 0.084,-0.215]
                outline: [-0.160,-0.215, -0.146,-0.285, -0.136,-0.42, -0.142,-0.735, 0.160,-0.735, 0.150,-0.42, 0.156,-0.29, 0.178,-0.215]
                cuts: [-0.136,0.062,-0.42, -0.142,0.062,-0.735, -0.094,0.098,-0.50,   0.150,0.062,-0.42, 0.160,0.062,-0.735, 0.112,0.098,-0.50]
            }
            // in each a field for the hand
            Pressed { y: 0.098; bothSides: true; round: 0.03; out: -0.007; soft: 0.005
                outline: [-0.090,-0.305, -0.090,-0.640, -0.015,-0.700, 0.108,-0.700, 0.104,-0.305] }
            Pressed { checkered: true; y: 0.098; bothSides: true; round: 0.022; out: 0.003; soft: 0.004
                outline: [-0.078,-0.317, -0.078,-0.635, -0.010,-0.688, 0.096,-0.688, 0.092,-0.317] }
        }
        Block { material: "nitrided"; width: 0.16; bevel: 0.006; round: 0.012; corners: [-0.137,-0.748, 0.153,-0.73] }
        Pin { material: "blued"; x: 0.245; z: -0.170; radius: 0.013; length: 0.158 }
        Pin { x: -0.215; z: -0.170; radius: 0.013; length: 0.162 }
        GuardBow { material: "nitrided"; width: 0.086; bevel: 0.007; thickness: 0.020; roots: [0.034, 0.030]
            line: [-0.392,-0.19, -0.380,-0.30, -0.335,-0.380, -0.250,-0.408, -0.13,-0.412] }
        MagazineCatchKnob { id: magazineCatch; at: "-0.06,0.10,-0.70"; slidesBy: "0,-0.02,0"; material: "parkerised"; checkered: true
            from: 0.07; to: 0.12; radius: 0.03 }
        Driven { // pressed by the palm that fires or cocks
            id: gripSafety
            by: lower.On && (trigger.held || handle.held || (bolt.held && bolt.On))
            position: "0.17,0,-0.40"; slidesTo: "0.145,0,-0.40"
            Loft { material: "nitrided"; oval: [0.5]; widths: [0.10]; bevel: 0.02; top: [0.232,-0.205, 0.208,-0.28, 0.200,-0.45, 0.174,-0.52]
                bottom: [0.120,-0.205, 0.120,-0.28, 0.120,-0.45, 0.120,-0.52] }
        }
        Toggle { // a slide above the grip: automatic in front, then single shots, then safe
            id: selector; material: "nitrided"
            lockedWhen: !lower.On || trigger.held
            position: "-0.06,0.09,-0.175"; slidesTo: "0.10,0.09,-0.175"
            Notch { name: "Auto"; at: 0 }
            Notch { name: "Single"; at: 0.5 }
            Notch { name: "Safe"; at: 1 }
            Block { width: 0.05; middle: 0.09; bevel: 0.008; round: 0.015; corners: [-0.10,-0.208, -0.02,-0.166] }
            Block { width: 0.056; middle: 0.09; bevel: 0.003; corners: [-0.09,-0.204, -0.08,-0.170]; count: 4; step: "0.018,0,0" }
            TouchBox { position: "-0.06,0.09,-0.187"; size: "0.36,0.06,0.06" } // all along its slot
        }
        DrivenRod { // a ball that clicks into the slide's three notches
            id: detent; by: selector.notchesTurned; led: [0,0, 0.1,1, 0.9,1, 1,0, 1.1,1, 1.9,1, 2,0]; at: "0.13,0.055,-0.165"; slidesBy: "0.02,0,0"
            profile: [0.115,0, 0.118,0.008, 0.13,0.010, 0.135,0]
        }
        Spring { from: 0.13; to: 0.21; axis: -0.165; middle: 0.055; radius: 0.009; wire: 0.004; turns: 9; pressedBy: detent }
        Marking { material: "engraved"; text: "A"; x: -0.06; z: -0.150; y: 0.076; height: 0.017 }
        Marking { material: "engraved"; text: "R"; x: 0.02; z: -0.150; y: 0.076; height: 0.017 }
        Marking { material: "engraved"; text: "S"; x: 0.10; z: -0.150; y: 0.076; height: 0.017 }
        Pressed { y: 0.075; line: [-0.085,-0.187, 0.125,-0.187]; width: 0.034; out: -0.008; soft: 0.005 } // in it the selector slides
        BentTrigger {
            id: trigger
            lockedWhen: !lower.On || handle.held || bolt.held || selector.held
            blockedWhen: selector.Safe
            disconnectsWhen: selector.Single && !bolt.FarBack // one shot a pull
            x: -0.2; z: -0.16; tip: -0.385; material: "nitrided"
            Node { id: triggerHook; position: "-0.25,0,-0.165" }
        }
        DrivenPlate { // pushed by the trigger, it draws the sear down
            id: disconnector; by: trigger.pulled; at: "-0.30,0,-0.175"; swings: [30,36]
            width: 0.034; bevel: 0.004; round: 0.01; outline: [-0.325,-0.195, -0.325,-0.155, -0.22,-0.165, -0.22,-0.19]
            DrivenPlate { // slips off the sear after a single shot
                by: selector.Single && trigger.pulled > 0.9; at: "-0.22,0,-0.178"; swings: [0,14]
                width: 0.034; outline: [-0.235,-0.19, -0.235,-0.163, -0.125,-0.15, -0.115,-0.175, -0.14,-0.185]
            }
        }
        Spring { from: -0.25; to: -0.39; axis: -0.15; radius: 0.011; wire: 0.005; turns: 11; pressedBy: triggerHook } // draws it forward again
        DrivenPlate {
            id: sear; by: trigger.onSear || (lower.On && bolt.Midway && bolt.back > 0.04); at: "0.10,0,-0.13"; swings: [30,36]
            material: "parkerised"; width: 0.1; bevel: 0.004; round: 0; outline: [0.28,-0.145, 0.28,-0.09, 0.30,-0.09, 0.32,-0.145]
            Extrusion { width: 0.03; middle: 0.054; bothSides: true; bevel: 0.004; outline: [-0.20,-0.165, -0.20,-0.14, 0.30,-0.135, 0.30,-0.155] }
        }
    }

    BoxMagazine {
        id: magazine
        fittedTo: lower
        material: "parkerised"; allAngles: "0,305,0"; mass: 0.2
        lips: "0.075,0,-0.065"; capacity: 32; pitch: 0.0325; side: 0.022; room: 1.5
        fittedAt: "0.0,0,-0.2"
        Stretch { to: "0.0,0,-0.75" }
        givesWay: 0.25; seatRadius: 0.25
        MagazineBox { wide: 0.12; ribs: [0.22]; out: -0.005; plain: 0.25; plate: 0.020; back: [0.088,-0.07, 0.088,-1.15]; front: [-0.084,-0.07, -0.084,-1.15] }
        // through the floor plate's hole the stud that holds it
        Pin { material: "engraved"; angles: "-90,0,0"; x: 0.002; z: 0; bevel: 0; radius: 0.026; from: 1.16; to: 1.171 }
        Pin { angles: "-90,0,0"; x: 0.002; z: 0; radius: 0.02; from: 1.16; to: 1.174 }
        // holes to count the rounds
        Pressed { y: 0.061; bothSides: true; line: [0.03,-0.42]; width: 0.024; out: -0.01; soft: 0.004; material: "engraved"; count: 6; step: "0,0,-0.13" }
    }

    SubmachineRounds {
        id: shots
        face: -0.10; muzzle: -1.41; box: "1.9,-0.07,-1.95"
        risesEarly: true; reachesRoundsWhen: lower.On
    }

    GameController {
        id: gun
        TakeApart {
            Step { brings: magazine.Off; still: bullet.Unfired }
            Step { name: "chamber checked"; brings: !feed.Chambered && lower.On; reaches: bolt.FarBack; still: bullet.Unfired; shows: handle }
            Step { name: "spring out"; brings: cover.Off && bolt.Off && spring.Off; still: bullet.Unfired; through: box }
            Step { brings: barrelNut.Off && barrel.Off }
            Step { brings: lowerPin.Off && lower.Off }
        }
        PutTogether {
            still: !feed.Chambered
            Step { brings: lower.On && lowerPin.On }
            Step { brings: barrel.On && barrelNut.On }
            Step { name: "cover on"; brings: !spring.Off && bolt.On && cover.On; judgedWhen: cover.On; still: bullet.Unfired }
            Step { brings: magazine.On; still: bullet.Unfired }
        }
        SeeThrough { when: !gun.firing && cover.Off && bolt.Off && !spring.Off; edges: box } // the spring lies in it, in whichever order one got there
        SeeThrough { level: 1; glass: [receiver, box, magazine, lower]; edges: [handguard, grip] }
        SeeThrough { level: 2; edges: [bolt, cover, barrel, stock, stockButt] }
    }
}
