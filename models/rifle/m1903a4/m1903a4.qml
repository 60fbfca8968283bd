import Armourer

// 1097 mm from muzzle (x -2.80) to butt plate; the bore lies at z 0, the bolt's face at x 0.25.
ModelScene {
    cartridge: "30-06"

    Condition { id: handleUp; when: bolt.lift > 0.9 } // the bolt is unlocked
    RootDetail {
        id: receiver; material: "lacquered"
        showsRightSide: true // there is the bolt's handle
        Lathe { profile: [0.15,0.05, 0.15,0.086, 0.38,0.086, 0.38,0.05] } // ring in which the bolt locks
        Extrusion { width: 0.024; middle: 0.074; round: 0.015; outline: [0.36,-0.10, 0.36,0.04, 0.70,0.04, 0.80,0.04, 1.01,0.04, 1.01,-0.10] } // left wall
        BoltWay { from: 0.37; to: 0.81; top: 40 }
        TubeWall { from: 0.37; to: 0.81; thickness: 0.018; radius: 0.074; first: 212; last: 250 } // the right one is low, for the rounds
        Lathe { bevel: 0.006; profile: [0.80,0.05, 0.80,0.084, 0.99,0.082, 0.99,0.05] } // bridge
        Extrusion { width: 0.068; bevel: 0.012; outline: [0.97,-0.11, 0.97,-0.058, 1.27,-0.058, 1.38,-0.085, 1.38,-0.11] } // tang
        Block { width: 0.012; middle: 0.06; bothSides: true; bevel: 0.003; corners: [0.31,-0.20, 0.80,-0.10] } // magazine
        // its floor, stamped with the guard
        Extrusion { material: "lacquered"; width: 0.11; bevel: 0.008; outline: [0.29,-0.260, 0.29,-0.276, 0.86,-0.284, 0.86,-0.266] }
        Extrusion { material: "lacquered"; width: 0.074; bevel: 0.004; round: 0.01; outline: [0.34,-0.262, 0.34,-0.2805, 0.80,-0.2868, 0.80,-0.266] }
        Loft { material: "lacquered"; oval: [0.1]; widths: [0.044, 0.080, 0.100, 0.108, 0.110, 0.110]; round: 0; bevel: 0.003; top: [0.07,-0.235, 0.292,-0.250]
            bottom: [0.07,-0.2530, 0.20,-0.2715, 0.292,-0.2760] }
        ScrewHead { material: "lacquered"; angles: "-90,0,0"; x: 0.135; z: 0; wall: 0.2610; r: 0.025; tall: 0.009 }
        // stamped guard
        GuardBow { material: "lacquered"; width: 0.085; thickness: 0.018; roots: [0.022, 0.020]
            line: [0.80,-0.272, 0.850,-0.280, 0.876,-0.326, 0.900,-0.368, 0.950,-0.388, 1.05,-0.394, 1.145,-0.386, 1.205,-0.350, 1.255,-0.303, 1.315,-0.284,
                1.40,-0.295] }
        Marking { angles: "90,0,0"; text: "U.S. REMINGTON"; x: 0.27; y: 0.0854; height: 0.015 }

        Node {
            id: barrel
            Lathe { profile: [-2.785,0.019, -2.80,0.023, -2.80,0.039, -2.30,0.042, -0.4,0.056, -0.05,0.070, 0.15,0.072, 0.16,0.03] }
            // the slot in which no front sight sits
            Extrusion { material: "engraved"; width: 0.016; bevel: 0.001; outline: [-2.72,0.02, -2.72,0.0405, -2.62,0.041, -2.62,0.02] }
        }
        Node {
            id: wood
            Loft { // from nose cap to butt in one piece
                material: "wood"; round: 0.1; widest: 0.72; oval: [0.85, 0.7, 0.7, 0.7, 0.7, 0.7, 0.9, 0.85, 0.8]
                widths: [0.155, 0.18, 0.195, 0.22, 0.225, 0.17, 0.18, 0.19, 0.19]
                top: [-2.33,0.0, 0.04,0.0, 0.07,-0.058, 0.97,-0.058, 1.32,-0.075, 1.54,-0.122, 1.70,-0.128, 1.96,-0.095, 2.666,-0.145]
                bottom: [-2.33,-0.110, -1.4,-0.142, -0.3,-0.190, 0.20,-0.266, 0.85,-0.276, 1.22,-0.264, 1.38,-0.300, 1.50,-0.385, 1.60,-0.415, 1.68,-0.385,
                    1.86,-0.385, 2.666,-0.702]
                holes: [-0.17,-0.076, -0.20,-0.058, -0.26,-0.050, -1.06,-0.050, -1.12,-0.057, -1.15,-0.072,
                    -1.12,-0.087, -1.06,-0.094, -0.26,-0.100, -0.20,-0.093]
            }
            // the bottom of its finger grooves
            Loft { material: "wood"; oval: [0.25]; widths: [0.166, 0.182]; bevel: 0; top: [-1.19,-0.03, -0.13,-0.03]; bottom: [-1.19,-0.11, -0.13,-0.115] }
            // handguard
            Loft { material: "wood"; oval: [0.8]; widest: 0.45; widths: [0.152, 0.172, 0.178]; top: [-2.234,0.062, -0.6,0.086, 0.13,0.094]
                bottom: [-2.234,-0.02, 0.13,-0.02] }
            // butt plate
            Loft { oval: [0.8]; widest: 0.72; widths: [0.192]; round: 0.02; bevel: 0.008; top: [2.660,-0.141, 2.680,-0.151]
                bottom: [2.660,-0.706, 2.680,-0.706] }
            // upper band
            Loft { oval: [0.7]; widest: 0.38; widths: [0.164, 0.170]; top: [-2.37,0.064, -2.23,0.069]; bottom: [-2.37,-0.117, -2.23,-0.121] }
            Block { width: 0.03; bevel: 0.006; round: 0.01; corners: [-2.46,-0.095, -2.35,-0.065] } // bayonet lug
            // lower one
            Loft { oval: [0.62]; widest: 0.36; widths: [0.208]; bevel: 0.010; top: [-1.34,0.083, -1.27,0.084]; bottom: [-1.34,-0.150, -1.27,-0.153] }
            WoodStamp { at: "1.56,-0.092,-0.31"; letters: "P"; r: 0.028 }
            SlingSwivel { x: -1.305; z: -0.15 }
            SlingSwivel { x: 2.16; z: -0.50; wide: 0.15 }
            Pin { x: 0.22; z: -0.13; radius: 0.022; length: 0.228 } // stock screw
        }
        // the telescope's base bridges the port
        Extrusion { material: "nitrided"; width: 0.10; bevel: 0.012; round: 0.012
            outline: [0.15,0.078, 0.15,0.128, 0.36,0.128, 0.40,0.122, 0.78,0.122, 0.82,0.128, 0.97,0.128, 0.97,0.078, 0.80,0.078, 0.77,0.096, 0.41,0.096,
                0.38,0.078] }
        Pin { material: "blued"; angles: "90,0,0"; x: 0.185; z: 0; profile: [0.12,0, 0.12,0.020, 0.132,0.018, 0.132,0] }
        Node { id: port; position: "0.60,-0.15,0.06"; angles: "53,304,0" } // cases fly along its z axis

        WellStack {
            id: rounds; base: "0.76,0,-0.064"
            stopsBolt: true; restocksWhen: handleUp
            openWhen: bolt.back > 0.8 // with the bolt behind the rounds
        }
        TopLoadedStack { // a single round right before the bolt, over a full magazine. The bolt, drawn right back, throws it out
            id: tray
            position: "0.66,0,-0.015"
            capacity: 1; firingWith: 0; pitch: 0.03
            keptWhen: bolt.back < 0.95; outlet: port
            openWhen: bolt.back > 0.8 && rounds.full // with the bolt behind the rounds
            TouchBox { position: "0.50,0,0.02"; size: "0.3,0.1,0.1" }
        }

        Toggle { // lies on the left of the bridge: up the magazine feeds, down it does not, and half way the bolt comes out
            id: cutoff
            starts: "Feeds"; apart: "Middle"
            position: "0.89,0.09,0.0"; homeAngles: "62,0,0"; endAngles: "-62,0,0"; fingerWay: "0,0,0.22"
            // over it, the bolt keeps it half way
            Notch { name: "Holds"; at: 0; when: cutoff.Holds || bolt.Off || bolt.back < 0.91 }
            Notch { name: "Middle"; at: 0.5 }
            Notch { name: "Feeds"; at: 1; when: cutoff.Feeds || bolt.Off || bolt.back < 0.91 }
            Node {
                angles: "-62,0,0"; position: "0,0.034,0.0797"
                Block { width: 0.085; middle: 0.135; bevel: 0.008; round: 0.012; corners: [0.84,-0.012, 0.95,0.012] }
            }
            Rod { axis: 0; middle: 0.095; from: 0.82; to: 0.97; radius: 0.018 }
            // a hand round the bridge has it under its thumb, also from the other side, whether up or half way
            TouchBox { position: "0.89,0,0.01"; size: "0.15,0.20,0.12" }
            Node { angles: "-62,0,0"; position: "0,0.048,0.0795"; TouchBox { position: "0.89,-0.09,-0.015"; size: "0.15,0.02,0.07" } }
        }
        // a plunger clicks into its spindle
        DrivenRod { by: cutoff.notchesTurned; led: [0,0, 0.5,1, 1,0, 1.5,1, 2,0]; at: "0.985,0.095,0"; slidesBy: "0.013,0,0"; material: ""
            profile: [0.965,0, 0.97,0.007, 1.0,0.007, 1.0,0] }
        // turned down, the cut-off first sends the bolt forward, out of its own way
        DrivenPoint { id: cutoffNose; by: cutoff.notchesTurned; led: [1.5,1, 2,0]; at: "0.81,0,0"; slidesBy: "-0.055,0,0" }
        // the ejector tips into the bolt's way as that comes right back
        DrivenPlate { by: bolt.back; led: [0.90,0, 1,1]; at: "0.94,0.07,0"; endAngles: "0,0,9"; width: 0.010; corners: [0.79,-0.010, 0.94,0.010] }
    }

    ScrewedPart {
        id: scopeScrew // the one on the far side turns with it
        onlyForFiring: true
        mass: 0.02
        fittedAt: "0.90,-0.075,0.125"; unscrewedTo: "0.90,-0.20,0.125"; turns: "0,720,0"; time: 0.3
        fitsWhen: scope.On
        Pin { x: 0.90; z: 0.125; radius: 0.042; from: -0.075; to: -0.095 }
        Block { material: "engraved"; width: 0.002; middle: -0.0955; bevel: 0; corners: [0.862,0.121, 0.938,0.129] }
    }
    SlidingPart {
        id: scopeScrew2
        drawnBy: scopeScrew; refitsWhen: scopeScrew.On; handsTo: scopeScrew; handsWhen: !scopeScrew2.Off && !scopeScrew.Off
        onlyForFiring: true
        mass: 0.02
        fittedAt: "0.90,0.075,0.125"
        // out before the near one, which it would else outlast
        Stretch { name: "Unscrewing"; to: "0.90,0.20,0.125"; turnsTo: "0,720,0"; byItself: true }
        fitsWhen: scope.On
        Pin { x: 0.90; z: 0.125; radius: 0.042; from: 0.075; to: 0.095 }
    }
    SlidingPart {
        id: scope; material: "nitrided"
        onlyForFiring: true
        tableAngles: "90,0,0"; mass: 0.3
        fittedAt: "0.25,0,0.13"
        Stretch { name: "Turning"; turnsTo: "0,0,90"; byItself: true; time: 0.35 } // in the front ring's dovetail
        Stretch { to: "0.25,0,0.32"; jumpsTo: 0.1 }
        freeWhen: scopeScrew.Off && scopeScrew2.Off
        soundHome: "latchHeavy"; soundOut: "latchLight"
        Passage { when: scope.Sliding; position: "0.43,0,0.205"; size: "1.50,0.14,0.14" } // half lifted, it hides nothing that is carried past behind it
        Telescope { rings: [0.25, 0.90]; drums: 0.57; z: 0.205
            body: [-0.32,0.045, -0.32,0.054, -0.22,0.054, -0.18,0.048, 0.95,0.048, 1.02,0.068, 1.16,0.070, 1.18,0.064, 1.18,0.048] }
        Block { width: 0.075; bevel: 0.008; corners: [0.20,0.122, 0.30,0.17]; count: 2; step: "0.65,0,0" } // feet of the telescope's rings
        Block { width: 0.142; bevel: 0.006; round: 0.008; corners: [0.205,0.188, 0.295,0.200]; count: 2; step: "0.65,0,0" } // ears, drawn together by screws
        Block { width: 0.142; bevel: 0.006; round: 0.008; corners: [0.205,0.206, 0.295,0.220]; count: 2; step: "0.65,0,0" }
    }

    CurvedTrigger {
        id: trigger; x: 1.07; tip: -0.358; material: "lacquered"; pushedFraction: 0.33; pullsFromThere: true
        pushedBack: bolt.Closed && firingPin.Fallen // the fallen cocking piece lies on the sear
    }
    StrikerSear { id: sear; pivot: 0.88; nose: 1.22 }

    TurnBolt {
        id: bolt; material: "lacquered"
        tableAngles: "270,0,0"; seatRadius: 0.35; mass: 0.3
        stroke: Way { from: "0.25,0,0"; to: "0.81,0,0"; seatRadius: 0.35 }
        liftsWhen: !wing.Locked; risesFrom: 0.83; staysFrom: 0.5
        Catch { at: 0.782; when: (rounds.stops && !cutoff.Middle && !cutoff.held) || rounds.passing > 0 }
        FrontStop { at: 0.69; when: tray.passing > 0 } // a round held up before it
        RearStop { on: cutoffNose; when: cutoff.notchesTurned > 1.2 && cutoff.notchesTurned < 1.98 }
        RearStop { at: 0.755; when: cutoff.Holds } // short of the magazine's rounds
        fittedAt: "0.81,0,0"; Stretch { to: "1.13,0,0"; returnsWhen: cutoff.Middle }
        freeWhen: bolt.Off || cutoff.Middle; fitsWhen: cockingPiece.On
        Lathe { profile: [0.25,0.028, 0.25,0.044, 1.075,0.044, 1.075,0.032] }
        Block { width: 0.046; bevel: 0.006; corners: [0.262,-0.072, 0.315,0.072] } // its two lugs
        Block { width: 0.04; bevel: 0.006; corners: [0.74,0, 0.785,0.064] } // its third lug
        Lathe { profile: [1.01,0.042, 1.02,0.054, 1.07,0.054, 1.075,0.046] }
        BentHandle { x: 1.045; falls: 12; out: 0.138; bent: 56; length: 0.215; ball: 0.051 } // it passes the telescope
        DrivenRod { // what does not turn with the handle
            id: upright; by: bolt.lift; at: "0.25,0,0"; endAngles: "90,0,0"
            material: "lacquered"; bevel: 0.002; profile: [0.50,0.044, 0.50,0.049, 0.54,0.049, 0.54,0.044] // the claw's ring
            PiecePlate { id: extractor; at: "0.52,-0.055,0"; endAngles: "0,0,-2"; width: 0.016
                outline: [0.245,-0.02, 0.245,0.02, 0.68,0.016, 0.70,0, 0.68,-0.016] }
        }
    }

    ScrewedPart { // the cocking piece on its long rod, and all that sits on it
        id: cockingPiece
        fittedTo: upright
        tableAngles: "-23,0,0"; mass: 0.06
        fittedAt: "0.07,0,0"; unscrewedTo: "0.15,0,0"; turns: "1080,0,0"; time: 0.2
        Stretch { to: "0.85,0,0"; fingerWay: "0.2,0,0"; jumpsTo: 0.05 } // the loose bolt may lie near the edge of the window
        covers: true; lockedWhen: (bolt.On && !handleUp) || (wing.notchesTurned > 0.1 && wing.notchesTurned < 0.9)
        leavesWhen: bolt.Off && wing.Safe && wing.notchesTurned > 0.9; fitsWhen: bolt.Off && striker.On && wing.Safe // a first touch turns the safety up
        handsTo: bolt; handsWhen: bolt.On && handleUp // by its rear end, too, an open bolt is drawn
        Rod { material: "lacquered"; from: 0.50; to: 1.30; radius: 0.009 }
        Hammer {
            id: firingPin; material: "lacquered"
            handsTo: cockingPiece; handsWhen: bolt.Off || handleUp // closed in, a thumb draws it by its knob
            lockedWhen: bolt.On && !handleUp && !(bolt.Closed && wing.Fire)
            position: "1.30,0,0"; slidesTo: "1.365,0,0"
            cam: [0,0, 0.028,0.065]  // the handle's lift cocks it
            Sear { state: Hammer.Cocked; at: 0.052; when: bolt.On && trigger.pulled < 0.65 }
            Sear { state: Hammer.Notched; at: 0.06; when: handleUp; takesOver: true }
            Sear { state: Hammer.Safe; at: 0.058; when: bolt.On && !wing.Fire && !firingPin.Fallen; lifts: true } // drawn back a little further
            Lathe { profile: [0.44,0, 0.44,0.018, 0.47,0.018, 0.48,0.012, 1.25,0.012, 1.26,0.032, 1.33,0.034, 1.34,0.026, 1.36,0.026] }
            Lathe { flutes: 20; depth: 0.003; profile: [1.355,0.03, 1.36,0.042, 1.40,0.044, 1.42,0.036, 1.425,0] } // its knob
            Extrusion { width: 0.04; bevel: 0.006; outline: [1.18,-0.068, 1.18,-0.05, 1.26,-0.02, 1.34,-0.02, 1.34,-0.045] }
        }
    }

    SlidingPart {
        id: striker
        fittedTo: firingPin
        mass: 0.02
        fittedAt: "0.40,0,0"; Stretch { to: "0.02,0,0"; fingerWay: "-0.15,0,0"; byItself: true }
        leavesWhen: cockingPiece.Off && wing.Fire; fitsWhen: tube.On
        soundIn: "latchLight"; soundOut: "latchLight"
        Lathe { material: "steel"; profile: [0.245,0, 0.25,0.006, 0.30,0.007, 0.33,0.018, 0.34,0.026, 0.48,0.026, 0.49,0.02, 0.49,0] }
    }
    SlidingPart {
        id: tube
        fittedTo: firingPin
        mass: 0.03
        fittedAt: "0.58,0,0"; Stretch { to: "0.06,0,0"; fingerWay: "-0.15,0,0" }
        freeWhen: striker.Off; fitsWhen: mainspring.On
        pushedOutWhen: striker.Off && !striker.held && !tube.held; pushedHomeWhen: !striker.Off || striker.held; givesWay: 0.3 // by the spring, as far as that reaches
        Node { id: tubeCollar; position: "0.57,0,0" }
        Lathe { material: "steel"; profile: [0.49,0.013, 0.49,0.028, 0.55,0.028, 0.56,0.020, 0.72,0.020, 0.72,0.013] }
    }
    SlidingPart {
        id: mainspring
        fittedTo: cockingPiece
        mass: 0.03
        fittedAt: "0.75,0,0"; Stretch { to: "0.05,0,0"; fingerWay: "-0.15,0,0" }
        freeWhen: tube.Off; fitsWhen: sleeve.On; pushedHomeWhen: tube.held
        soundIn: "springIn"; soundOut: "springOut"
        Coil { follows: tubeCollar; from: 0.40; to: 0.97; pressedTo: 0.64; radius: 0.026; wire: 0.008; turns: 24 }
    }
    SlidingPart {
        id: sleeve; material: "lacquered"
        fittedTo: cockingPiece
        mass: 0.06
        fittedAt: "1.14,0,0"; Stretch { to: "0.30,0,0"; fingerWay: "-0.15,0,0" }
        leavesWhen: (bolt.Off || handleUp) && (mainspring.Off || !cockingPiece.Off); fitsWhen: mainspring.Off && safety.On
        handsTo: cockingPiece; handsWhen: !cockingPiece.Off
        Lathe { profile: [0.985,0.014, 0.985,0.030, 1.075,0.030, 1.08,0.048, 1.12,0.052, 1.21,0.050, 1.25,0.040, 1.255,0.014] }
        Release { // out of the bolt, a touch lets the safety go, and the spring with it
            id: sleeveOut
            handsTo: wing; lockedWhen: !(cockingPiece.Off && wing.Safe && !mainspring.Off)
            position: "1.12,0,0"
            Extrusion { width: 0.065; bevel: 0.012; round: 0.015; outline: [1.10,0.0, 1.10,0.072, 1.22,0.072, 1.235,0.03, 1.235,0.0] } // seat of the safety
            TouchBox { position: "1.12,0,0"; size: "0.26,0.12,0.12" }
        }
        Release { // a touch presses the sleeve in, where the safety holds it
            id: sleeveIn
            handsTo: wing; lockedWhen: !(cockingPiece.Off && wing.Fire && striker.On)
            position: "1.12,0,0"
            Extrusion { width: 0.045; bevel: 0.006; outline: [1.085,-0.063, 1.085,0, 1.225,0, 1.205,-0.063] }
            TouchBox { position: "1.12,0,0"; size: "0.26,0.12,0.12" }
        }
        // its lock, pressed in while the cocking piece is screwed out
        DrivenRod { by: cockingPiece.Unscrewing || (cockingPiece.held && !cockingPiece.Off); at: "1.08,0.042,0"; slidesBy: "0.015,0,0"; from: 1.055
            to: 1.12 }
    }
    DrawnPart {
        id: safety
        fittedTo: sleeve
        mass: 0.02
        fittedAt: "0.17,0,0.056"; drawnTo: "0.36,0,0.056"
        freeWhen: sleeve.Off; leavesWhen: bolt.Off
        soundIn: "latchLight"; soundOut: "latchLight"
        Lathe { axis: 0.056; profile: [1.08,0, 1.08,0.014, 1.23,0.014, 1.23,0.024, 1.265,0.024, 1.27,0] }
        TouchBox { position: "1.30,0,0.04"; size: "0.20,0.26,0.28" }
        // a plunger keeps it in each of its places
        DrivenRod { by: wing.notchesTurned; led: [0,0, 0.5,1, 1,0, 1.5,1, 2,0]; at: "1.225,0.022,0.056"; slidesBy: "-0.012,0,0"
            profile: [1.17,0, 1.17,0.006, 1.23,0.006, 1.235,0] }
        Toggle { // from the left over the top to the right
            id: wing
            handsTo: safety; handsWhen: sleeve.Off
            lockedWhen: (bolt.On && bolt.lift > 0.1 && !handleUp) || (!bolt.On && !sleeve.Off && !cockingPiece.Off)
            position: "1.24,0,0.056"; homeAngles: "-75,0,0"; endAngles: "75,0,0"
            // up raises it from either side; at the top, up turns it away from the user, and down toward them
            fingerWay: wing.notch > receiver.turnedOver ? "0,0,-0.3" : "0,0,0.3"
            Notch { name: "Fire"; at: 0; when: (bolt.On || cockingPiece.Off || !cockingPiece.held) && !sleeveIn.pressed }
            Notch { name: "Safe"; at: 0.5; when: !sleeveOut.pressed }
            Notch { name: "Locked"; at: 1; when: bolt.Closed }
            Node { // drawn as it points to the left
                angles: "-75,0,0"; position: "0,0,0.056"
                Extrusion { width: 0.020; bevel: 0.006; round: 0.012; outline: [1.235,0.0, 1.22,0.06, 1.225,0.105, 1.30,0.105, 1.30,0.06, 1.265,0.0] }
            }
        }
    }

    RifleRounds {
        face: 0.25; sound: "shotHeavyRifle"; flash: 1.3; chamber: -0.1; muzzle: -2.80
        magazine: receiver; feed.stack: rounds; feed.tray: tray
        ramp: "0.64,0,-0.05"; ejectsAt: 0.70; muzzleSpeed: 850
    }

    LooseRounds { // in from the right, under the telescope
        stack: rounds; top: "0.76,0,-0.064"; way: "0,-0.16,0.20"; risesOut: true
        tray: tray; lies: "0.66,0,-0.015"
        first: "-3.2,0,1.1"; next: "0,0,0.12"
    }

    GameController {
        assembledWhen: bolt.back < 0.04 // right at the front; its handle may still be up
        TakeApart {
            Step { name: "unloaded"; brings: feed.Empty; reaches: !bolt.Closed; still: !cutoff.Middle; shows: [bolt] }
            Step { brings: bolt.Off; through: receiver
                shows: [bolt, cutoff, cockingPiece, firingPin, striker, tube, sleeve, safety, wing, mainspring, upright] }
            Step { brings: cockingPiece.Off; shows: [cockingPiece, sleeve, striker, tube, firingPin, safety, wing, mainspring] }
            Step { name: "all off its rod"; brings: striker.Off && tube.Off && mainspring.Off && sleeve.Off && safety.Off
                shows: [sleeveOut, wing, cockingPiece, firingPin, striker, tube, mainspring, sleeve, safety] }
        }
        PutTogether {
            still: feed.Empty
            Step { name: "all on its rod"; brings: striker.On && tube.On && mainspring.On && sleeve.On && safety.On }
            Step { brings: cockingPiece.On; shows: [sleeveIn, cockingPiece, sleeve, striker, tube, firingPin, safety, wing, mainspring] }
            Step { brings: !(bolt.Off || bolt.Leaving || bolt.FarBack) && !cutoff.Middle; through: receiver
                shows: [bolt, cutoff, cockingPiece, firingPin, striker, tube, sleeve, safety, wing, mainspring, upright] }
        }
        SeeThrough { level: 1; glass: [receiver, wood]; edges: bolt }
        SeeThrough { level: 2; edges: [barrel, sleeve] }
    }
}
