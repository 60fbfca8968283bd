import Armourer

// 1010 mm from muzzle (x -1.875) to the butt pad drawn out; the bore lies at z 0.10, the tube under it at -0.04, the breech at x 0.475.
ModelScene {
    cartridge: "12/70";

    RootDetail {
        id: receiver; material: "nitrided" // matt black
        showsRightSide: true // there is the ejection port
        // with a rail on its straight roof
        component Wall: Milled { // flat sides, planed off toward roof and floor, and slanted in front
            nose: -10; thickness: 0.018; round: 0.008; corners: 0.05; bevel: 0.004
            section: [0.058,-0.115, 0.0715,-0.098, 0.0785,0.010, 0.0785,0.116, 0.050,0.168, 0.046,0.182, 0.046,0.30]
            outline: [0.22,-0.115, 0.22,0.18, 1.40,0.18, 1.55,0.14, 1.552,0.0, 1.53,-0.07, 1.40,-0.115]
            cuts: [0.26,0.0785,0, 0.26,0.0785,1, 0.22,0.0735,0]
        }
        Wall { only: "left" }
        Wall { only: "right"; holes: [[0.485,0.035, 0.485,0.165, 0.872,0.165, 0.872,0.118, 1.112,0.117, 1.112,0.083, 0.872,0.082, 0.872,0.035]] }
        Strip { width: 0.09; thickness: 0.022; round: 0.03; path: [0.22,0.169, 1.32,0.169, 1.40,0.167, 1.46,0.160, 1.51,0.148, 1.54,0.134, 1.54,0.12] }
        Extrusion { width: 0.09; outline: [0.225,-0.11, 0.225,0.02, 0.42,0.02, 0.42,0.0, 0.40,-0.11] } // the tube is screwed into it
        PicatinnyRail { from: 0.40; teeth: 15; top: 0.218 }
        EaredSight { material: "polymer"; x: 1.266; low: 0.175; foot: 0.225; top: 0.306; wide: 0.048; half: 0.074 } // behind its post the ghost ring
        ScrewHead { x: 1.262; z: 0.266; wall: -0.050; r: 0.017; tall: 0.010 } // sets it
        Lathe { axis: 0.268; bevel: 0.002; profile: [1.26,0.014, 1.26,0.026, 1.275,0.026, 1.275,0.014, 1.26,0.014] }
        Block { visible: false; width: 0.27; corners: [0.22,-0.115, 1.53,-0.03] } // nothing slides in between it and the table, where no finger finds it
        Block { visible: false; width: 0.27; corners: [0.22,0.10, 1.40,0.18] }
        Marking { text: "BENELLI"; x: 1.20; z: 0.05; y: -0.0785 }
        Marking { text: "M4 SUPER 90"; x: 1.20; z: 0.01; y: -0.0785 }
        Marking { text: "CAL. 12-76"; x: 0.365; z: 0.045; y: -0.0785; height: 0.017 }
        Marking { text: "M 076214"; x: 0.365; z: 0.015; y: -0.0785; height: 0.017 }
        Marking { text: "BENELLI ARMI  URBINO  ITALY"; x: 0.75; z: 0.02; y: 0.0785 }

        Lathe { id: magazineTube; material: "nitrided"; axis: -0.04; profile: [0.42,0.0575, 0.42,0.0635, -1.66,0.0635, -1.66,0.0575] }
        Spring { from: 0.36; to: -1.64; axis: -0.04; radius: 0.045; wire: 0.009; turns: 40; pressedBy: tube.end }
        // slimmer where the butt slides over it
        Lathe { id: recoilTube; material: "nitrided"; axis: 0.06
            profile: [1.40,0.02, 1.40,0.075, 1.57,0.075, 1.57,0.072, 1.97,0.072, 1.98,0.062, 2.38,0.062, 2.38,0.0] }
        Spring { from: 1.46; to: 2.35; axis: 0.06; radius: 0.036; wire: 0.009; turns: 22; pressedBy: recoilEnd }
        // the link presses the recoil spring together
        DrivenRod { id: recoilEnd; by: carrier.back; at: "1.46,0,0.06"; slidesBy: "0.42,0,0"; from: 1.46; to: 1.50; radius: 0.038 }
        Node {
            id: grip
            Loft { // grows out of the receiver, below the recoil tube: slim where the thumb lies, with a swell for the palm
                material: "polymer"; widths: [0.124, 0.140, 0.150, 0.164, 0.182, 0.186, 0.178, 0.170]; oval: [0.5, 0.7, 0.8]; round: 0.05; bevel: 0.03
                top: [1.48,0.03, 1.560,-0.02, 1.522,-0.12, 1.516,-0.175, 1.536,-0.250, 1.588,-0.345, 1.642,-0.440, 1.686,-0.530, 1.728,-0.628]
                bottom: [1.295,-0.09, 1.338,-0.185, 1.366,-0.240, 1.368,-0.300, 1.380,-0.365, 1.420,-0.450, 1.448,-0.530, 1.452,-0.600, 1.430,-0.662]
            }
            Loft { // the grip ends above in a collar round the recoil tube
                material: "polymer"; widths: [0.150, 0.162, 0.164, 0.164]; oval: [0.5, 0.9]; round: 0.02; bevel: 0.010
                top: [1.549,0.134, 1.565,0.145, 1.630,0.143]; bottom: [1.534,-0.090, 1.575,-0.052, 1.630,-0.024]
            }
            Pressed { material: "stippled"; y: 0.085; bothSides: true; out: 0.004; round: 0.03
                outline: [1.512,-0.272, 1.556,-0.352, 1.608,-0.445, 1.658,-0.565, 1.486,-0.600, 1.478,-0.525, 1.444,-0.435, 1.414,-0.360, 1.412,-0.290] }
        }
        Node { id: port; position: "0.90,-0.04,0.11"; angles: "50,340,0" } // shells fly along its z axis
        Node { id: outlet; position: "0.70,0,-0.30"; angles: "180,0,0" }   // out of the open receiver

        ShellTube {
            id: tube
            capacity: 6; firingWith: 6
            openWhen: (carrier.Closed || carrier.Off || barrel.Off) && !feed.Feeding && lifter.Empty
            keptWhen: !triggerGroup.Off; outlet: outlet
            restocksWhen: carrier.FarBack
            TouchBox { position: "0.46,0,-0.10"; size: "0.14,0.10,0.06" }
        }
        ShellLifter { // the hammer, cocked by each stroke, lets a shell onto it, and so does the lever
            id: lifter; lockedWhen: lifter.Loaded // only the bolt takes it
            outlet: outlet; keptWhen: !triggerGroup.Off
            openWhen: carrier.back > 0.9 // with the bolt behind the rounds
            takesWhen: carrier.FarBack || releaseLever.held
        }
        BoltCatchPlate { // the button under the port
            id: boltRelease
            handsTo: triggerGroup; handsWhen: groupPin.Out && triggerGroup.On && lifter.Empty && !feed.Feeding
            liftedWhen: tube.Empty && lifter.Empty && carrier.back > 0.5 && !triggerGroup.Off && barrel.On
            at: "0.66,-0.075,-0.005"; slidesBy: "0,-0.012,0"; width: 0.02; middle: -0.085; round: 0.01; corners: [0.60,-0.018, 0.72,0.008]
            TouchBox { position: "0.66,0,-0.012"; size: "0.16,0.25,0.075" } // also over a shell on the lifter
        }
    }

    DrivenPlate { // keeps the shells in the tube, until one is wanted
        by: lifter.Arriving || tube.held || tube.passing > 0; at: "0.66,-0.062,-0.06"; homeAngles: "0,0,10"; endAngles: "0,0,6"; material: ""; width: 0.01
        corners: [0.30,-0.075, 0.66,-0.045]
        Block { width: 0.022; middle: -0.052; bevel: 0.003; corners: [0.434,-0.075, 0.45,-0.045] }
    }

    SlidingPart { // on the recoil tube, with notches for three lengths
        id: stock
        onlyForFiring: true; captive: true
        tableAt: "2.6,0,0.06"; mass: 0.3
        fittedAt: "2.6,0,0.06"
        Stretch { name: "Middle"; to: "2.464,0,0.06"; letGo: Stretch.Nearer }
        Stretch { name: "Short"; to: "2.26,0,0.06"; letGo: Stretch.Nearer }
        sounds: "latchLight"
        Driven { // turned a little, it leaves its notch
            id: butt
            by: stock.held || (stock.out > 0.01 && stock.out < 0.99)
            position: "2.6,0,0.06"; homeAngles: "0,0,0"; endAngles: "-12,0,0"
            Loft {
                material: "polymer"; widths: [0.160, 0.162, 0.158, 0.152, 0.144]; oval: [0.85, 0.7, 0.5]; round: 0.1
                top: [1.98,0.137, 2.10,0.142, 3.06,0.138, 3.12,0.126]
                bottom: [1.98,-0.018, 2.10,-0.023, 2.38,-0.028, 2.52,-0.080, 2.75,-0.265, 2.93,-0.445, 3.08,-0.475]
                holes: [2.64,-0.048, 2.92,-0.048, 2.955,-0.080, 2.978,-0.315, 2.940,-0.328, 2.620,-0.072]
            }
            Loft { material: "rubber"; widths: [0.142]; oval: [0.6]; bevel: 0.014; top: [3.10,0.122, 3.175,0.105]; bottom: [3.06,-0.480, 3.13,-0.485] }
            // its latch: pressed in, it leaves its notch
            DrivenPlate { by: stock.held; at: "2.3,0,-0.03"; slidesBy: "0,0,0.015"; material: "polymer"; width: 0.05; bevel: 0.008
                outline: [2.14,-0.036, 2.14,-0.01, 2.30,-0.01, 2.285,-0.036] }
        }
    }

    Carrier {
        id: carrier; material: "blued"
        PinBore { of: firingPinRetainer }
        tableAt: "-0.3,0,-1.5"; tableAngles: "21,0,0"; mass: 0.35
        stroke: Way { from: "0.475,0,0.10"; to: "0.945,0,0.10" }
        // at its front its spring no longer reaches it
        rate: 400; thrownBackWhen: (rightPiston.On && rightValve.On) || (leftPiston.On && leftValve.On); sprungWhen: barrel.On || carrier.back > 0.03
        lockedWhen: barrel.On && handle.Off
        Catch { at: 0.925; when: boltRelease.Up && !boltRelease.held } // behind a shell that is dropped in through the port
        FrontStop { at: 0.925; when: lifter.Arriving }
        RearStop { at: 0.56; when: (safety.Safe && hammer.Fallen) || tube.passing > 0 || (feed.Chambered && barrel.Sliding) }
        fittedAt: "0.475,0,0.10"; seatRadius: 0.25; Stretch { to: "-0.35,0,0.10" }
        freeWhen: (barrel.Off || barrel.out > 0.4) && handle.Off && !(carrier.On && hammer.Fallen && triggerGroup.On)
            fitsWhen: boltPin.On && (firingPinRetainer.On || striker.Off)
        sounds: "heavyBolt"; soundFallDown: "fallSteelHeavy"
        Milled { // milled, with a track for the bolt's pin, and a bed for the handle
            nose: 100; round: 0.008; corners: 0.010; bevel: 0.005; section: [0.040,0.030, 0.061,0.052, 0.061,0.118, 0.034,0.166]
            outline: [0.60,0.030, 0.60,0.138, 0.632,0.166, 0.97,0.166, 0.97,0.030]
            cuts: [0.665,0.061,0, 0.665,0.061,1, 0.60,0.050,0]
        }
        Pressed { y: -0.061; outline: [0.602,0.070, 0.602,0.128, 0.66,0.128, 0.675,0.100, 0.66,0.070]; out: -0.006; soft: 0.006; round: 0.012 }
        Pressed { y: -0.061; line: [0.71,0.104, 0.93,0.104]; width: 0.014; out: -0.005; soft: 0.005 }
        Pressed { y: -0.061; line: [0.69,0.052, 0.95,0.052]; width: 0.008; out: -0.004; soft: 0.004 }
        Extrusion { width: 0.124; bevel: 0.006; outline: [0.40,0.03, 0.40,0.055, 0.72,0.07, 0.72,0.03] } // its arms, on which the pistons strike
        Node { Strip { width: 0.03; thickness: 0.018; path: [0.94,0.05, 1.16,0.045, 1.45,0.06] } } // link to the recoil spring
    }
    DrawnPart {
        id: handle
        fittedTo: carrier
        tableAt: "0.45,-0.1,-0.75"; mass: 0.05; handAngles: "90,0,0"; tableAngles: "90,0,0"
        fittedAt: "0.63,-0.06,0.10"; drawnTo: "0.63,-0.36,0.10"; byItself: true
        handsTo: carrier; handsWhen: barrel.On && !handle.Off
        fitsWhen: carrier.On
        soundIn: "latchLight"
        Pin { x: 0.63; z: 0.10; profile: [-0.04,0, -0.04,0.014, -0.10,0.014, -0.115,0.026, -0.165,0.030, -0.18,0.024, -0.18,0] }
        TouchBox { position: "0.63,-0.13,0.10"; size: "0.16,0.12,0.14" }
        TouchBox { position: "0.63,0.09,0.10"; size: "0.10,0.03,0.09" } // from the other side, fingers reach round to it
    }
    BoltInCarrier { // it stays a moment as the carrier starts back, turns, and is free
        id: bolt; material: "steel"
        fittedTo: carrier
        tableAt: "1.0,0,-1.5"; mass: 0.15
        led: [0,0, 0.096,1]
        fittedAt: "0.55,0,0.10"; givesWay: 0.9
        Stretch { name: "Unlocked"; to: "0.505,0,0.10"; turnsTo: "30,0,0"; letGo: Stretch.Home }
        Stretch { to: "0.15,0,0.10" }
        freeWhen: carrier.Off; leavesWhen: striker.Off
        handsTo: boltPin; handsWhen: bolt.On && !boltPin.Off // which holds it
        Lathe { axis: 0.10; profile: [0.475,0.012, 0.475,0.052, 0.56,0.052, 0.56,0.044, 0.80,0.044, 0.80,0.012] }
        Extrusion { width: 0.044; bevel: 0.008; round: 0.006 // locking lugs
            outline: [0.505,0.034, 0.505,0.166, 0.548,0.166, 0.562,0.150, 0.562,0.050, 0.548,0.034] }
        Pressed { material: "engraved"; y: -0.044; line: [0.672,0.086, 0.735,0.112]; width: 0.026; out: 0.003; soft: 0.001 } // the slot of its pin
        // the ejector: its spring throws out what nothing holds against the bolt any more
        DrivenRod { by: feed.Empty; at: "0.485,0.028,0.125"; slidesBy: "-0.02,0,0"; material: ""; bevel: 0.002; from: 0.473; to: 0.56 }
        PiecePlate { id: extractor; at: "0.58,-0.05,0.1"; homeAngles: "0,0,0"; endAngles: "0,0,8"; width: 0.010; corners: [0.468,0.088, 0.60,0.112] }
    }
    DrawnPart { // the pin on which the bolt turns
        id: boltPin
        fittedTo: carrier
        tableAt: "0.75,-0.1,-1.15"; mass: 0.02
        fittedAt: "0.70,0,0.12"; drawnTo: "0.70,0,0.42"; byItself: true
        freeWhen: carrier.Off; leavesWhen: striker.Off; fitsWhen: bolt.On
        soundIn: "pinIn"; soundOut: "pinOut"
        Block { width: 0.04; bevel: 0.008; corners: [0.68,0.05, 0.72,0.178] }
        TouchBox { position: "0.70,0,0.16"; size: "0.09,0.14,0.07" }
    }
    DrawnPart {
        id: striker
        fittedTo: carrier
        tableAt: "-1.9,-0.05,-1.1"; mass: 0.03
        fittedAt: "0.80,0,0.10"; drawnTo: "1.40,0,0.10"
        freeWhen: carrier.Off; leavesWhen: firingPinRetainer.Off; fitsWhen: boltPin.On
        Spring { from: 0.86; to: 0.64; axis: 0.10; radius: 0.016; wire: 0.005; turns: 12; pressedBy: collar }
        FiringPin {
            id: firingPin; at: "0.985,0,0.10"; slidesBy: "-0.017,0,0"
            profile: [0.49,0, 0.49,0.007, 0.60,0.009, 0.86,0.010, 0.86,0.020, 0.975,0.020, 0.985,0.012, 0.985,0]
            Node { id: collar; position: "0.86,0,0.10" }
        }
        TouchBox { position: "1.03,0,0.10"; size: "0.27,0.13,0.13" } // its end stands out little
    }
    LoosePin { // keeps the striker in
        id: firingPinRetainer; x: 0.90; z: 0.075; r: 0.012; head: r; half: -0.059
        fittedTo: carrier; tableAt: "1.3,-0.1,-1.15"; freeWhen: carrier.Off; fitsWhen: striker.On
    }

    SlidingPart {
        id: barrel; material: "nitrided"
        tableAt: "0.6,0,1.05"; mass: 1.0
        handAngles: "270,0,0"; tableAngles: "270,0,0"                                    // its gas cylinders up
        fittedAt: "-0.9,0,0.10"; seatRadius: 0.25
        Stretch { to: "-1.75,0,0.10"; returnsWhen: !carrier.Leaving } // not over a carrier that stands out
        leavesWhen: cap.Off
        soundHome: "rodHome"
        Lathe { axis: 0.10; profile: [0.24,0.05, 0.24,0.073, 0.02,0.070, -0.30,0.062, -1.2,0.055, -1.875,0.054, -1.875,0.046, -1.75,0.046] }
        Lathe { material: "steel"; axis: 0.10; profile: [0.56,0.058, 0.56,0.066, 0.24,0.068, 0.24,0.051] } // extension in which the bolt locks
        Lathe { axis: 0.10; bevel: 0.006; profile: [-0.115,0.055, -0.125,0.074, -0.375,0.074, -0.395,0.055] } // the gas block is cast round it,
        Block { width: 0.12; bevel: 0.012; round: 0.03; corners: [-0.385,-0.012, -0.12,0.075] }
        Lathe { axis: 0.015; middle: 0.058; bothSides: true; profile: [-0.10,0.020, -0.10,0.032, -0.42,0.032, -0.42,0.020] } // with a cylinder on each side
        // a ring round the tube, before the fore-end
        Lathe { axis: -0.04; bevel: 0.006; profile: [-0.955,0.065, -0.955,0.086, -1.045,0.086, -1.045,0.065, -0.955,0.065] }
        Extrusion { width: 0.11; bevel: 0.02; round: 0.01; outline: [-0.955,0.00, -0.950,0.075, -1.075,0.075, -1.045,0.00] }
        Extrusion { width: 0.05; bevel: 0.01; outline: [-1.54,0.02, -1.53,0.055, -1.69,0.055, -1.68,0.02] } // a ring by the tube's cap
        Lathe { axis: -0.04; profile: [-1.55,0.065, -1.55,0.078, -1.65,0.078, -1.65,0.065, -1.55,0.065] }
        EaredSight { x: -1.73; low: 0.14; foot: 0.175; top: 0.27 }
        Lathe { material: "engraved"; axis: 0.10; bevel: 0; profile: [-1.8765,0, -1.8765,0.046, -1.865,0.046] } // the bore
    }
    SlidingPart {
        id: cap; material: "nitrided"
        tableAt: "2.2,-0.06,0.55"; mass: 0.06
        fittedAt: "-1.70,0,-0.04"
        Stretch { name: "Unscrewing"; to: "-1.79,0,-0.04"; turnsTo: "1080,0,0"; byItself: true; time: 0.5 }
        fitsWhen: barrel.On
        soundUnlock: "screwOut"; soundOut: ""; soundIn: "screwIn"
        Lathe { axis: -0.04; flutes: 16; depth: 0.005; profile: [-1.655,0.06, -1.66,0.077, -1.76,0.077] }
        Lathe { axis: -0.04; bevel: 0.012; profile: [-1.75,0.076, -1.79,0.068, -1.815,0.04, -1.82,0] }
    }
    component HandGuard: SlidingPart { // a half on each side of tube and barrel
        id: guard; material: "polymer"
        property real side: 1
        mass: 0.08; handAngles: Qt.vector3d(90 * side, 0, 0); tableAngles: Qt.vector3d(side < 0 ? 0 : 180, 0, 0)
        fittedAt: Qt.vector3d(-0.35, 0.05 * side, 0)
        Stretch { to: Qt.vector3d(-0.35, 0.40 * guard.side, 0); byItself: true }
        handsTo: barrel; handsWhen: barrel.On && !guard.Off // which holds them, and comes along
        leavesWhen: cap.Off; fitsWhen: !barrel.On
        soundIn: "coverOn"; soundOut: "coverOff"
        function shell(size) { return [0.035,0.105, 0.092,0.080, 0.114,0.0, 0.106,-0.085, 0.055,-0.133,
                0.002,-0.140].map((v, i) => i % 2 ? v * size : v * size * side) }
        Milled { // wide round the pistons, slimmer before them; its foot rises to the front
            only: guard.side < 0 ? "right" : "left"
            nose: -10; thickness: 0.018; round: 0.030; corners: 0.035; bevel: 0.007
            section: [0.010,-0.146, 0.066,-0.138, 0.104,-0.098, 0.119,-0.040, 0.119,0.018, 0.098,0.070, 0.046,0.108, 0.046,0.30]
            outline: [0.222,0.100, 0.222,-0.138, 0.12,-0.146, -0.28,-0.146, -0.48,-0.128, -0.84,-0.126, -0.915,-0.110, -0.945,-0.070, -0.945,0.040,
                -0.915,0.076,
                -0.48,0.084, -0.30,0.104]
            cuts: [-0.20,0.119,0, -0.20,0.119,1, -0.945,0.098,0]
        }
        Sheet { from: 0.196; to: 0.214; thickness: 0.036; round: 0.05; path: guard.shell(0.82) } // closed against the receiver
        Sheet { from: -0.93; to: -0.915; thickness: 0.03; round: 0.05; path: guard.shell(0.74) } // closed in front
        // rough where the hand lies
        Pressed { material: "stippled"; y: 0.119 * guard.side; out: -0.003; soft: 0.008; round: 0.03
            outline: [-0.86,-0.062, -0.870,0.010, -0.845,0.026, -0.33,0.026, -0.290,0.006, -0.290,-0.054, -0.33,-0.080, -0.82,-0.080] }
        Pressed { y: 0.119 * guard.side; line: [-0.135,-0.050, -0.135,0.022]; width: 0.016; out: -0.006; soft: 0.008; count: 8; step: "0.040,0,0" }
    }
    HandGuard { id: rightGuard; side: -1; tableAt: "2.0,-0.1,-0.55" }
    HandGuard {
        id: leftGuard
        tableAt: "2.0,-0.1,-1.05"
        TouchBox { position: "-0.35,-0.075,0"; size: "1.10,0.02,0.25" } // also over the tube, once the other half is off
    }

    Condition { id: guardsOff; when: rightGuard.Off && leftGuard.Off }
    component Valve: SlidingPart { // closes the cylinder at its front
        id: valve
        required property real y
        fittedTo: barrel; mass: 0.02; seatRadius: 0.25
        fittedAt: Qt.vector3d(-0.42, y, 0.015)
        Stretch { name: "Unscrewing"; to: Qt.vector3d(-0.50, valve.y, 0.015); turnsTo: Qt.vector3d(720, 0, 0); byItself: true; time: 0.4 }
        leavesWhen: guardsOff
        soundUnlock: "screwOut"; soundOut: ""; soundIn: "screwIn"
        Lathe { material: "steel"; middle: valve.y; axis: 0.015; flutes: 8
            profile: [-0.36,0, -0.36,0.018, -0.42,0.018, -0.42,0.029, -0.47,0.029, -0.48,0.02, -0.48,0] }
        // too much gas drives its plug out
        DrivenRod { by: carrier.fliesBack; at: Qt.vector3d(-0.47, valve.y, 0.015); slidesBy: "-0.015,0,0"; material: ""; from: -0.45; to: -0.484; radius: 0.010 }
    }
    Valve {
        id: rightValve
        y: -0.058; tableAt: "-0.5,-0.1,1.5"; fitsWhen: guardsOff && !rightPiston.Sliding
        TouchBox { position: "-0.45,-0.06,0.015"; size: "0.12,0.08,0.07" }
    }
    Valve {
        id: leftValve
        y: 0.058; tableAt: "-0.5,-0.1,1.75"
        fitsWhen: guardsOff && !leftPiston.Sliding
        TouchBox { position: "-0.48,0.06,-0.015"; size: "0.20,0.08,0.13" } // it shows beside the other one
    }
    component Piston: GasPiston {
        id: piston
        required property real y
        fittedTo: barrel; mass: 0.03; seatRadius: 0.3
        fittedAt: Qt.vector3d(-0.20, y, 0.015); stroke: Way { from: Qt.vector3d(-0.20, piston.y, 0.015); to: Qt.vector3d(-0.14, piston.y, 0.015) }
        Stretch { to: Qt.vector3d(-0.60, piston.y, 0.015) }
        Lathe { material: "steel"; middle: piston.y; axis: 0.015; profile: [-0.34,0, -0.34,0.019, -0.20,0.019, -0.19,0.012, 0.395,0.012, 0.395,0] }
    }
    Piston {
        id: rightPiston
        y: -0.058; tableAt: "-1.1,-0.1,1.5"
        freeWhen: rightValve.Off && guardsOff
        TouchBox { position: "0.25,-0.058,0.015"; size: "0.29,0.05,0.07" }
    }
    Piston {
        id: leftPiston
        y: 0.058; tableAt: "-1.1,-0.1,1.75"
        freeWhen: leftValve.Off && guardsOff
        TouchBox { position: "0.27,0.058,-0.015"; size: "0.35,0.05,0.13" }
    }

    DrawnPart {
        id: triggerGroup; material: "polymer"
        tableAt: "-0.75,0,-0.85"; mass: 0.25
        fittedAt: "1.1,0,-0.10"; drawnTo: "1.1,0,-0.50"; turnsTo: "0,8,0"; handAngles: "0,8,0"; seatRadius: 0.3
        lockedWhen: triggerGroup.On && !triggerGroup.held // only the bolt release lets it drop
        freeWhen: lifter.Empty; leavesWhen: groupPin.Out && !feed.Feeding
        fitsWhen: tube.passing < 0.01
        sounds: "latchHeavy"
        Extrusion { width: 0.012; middle: 0.034; bothSides: true; bevel: 0.003
            outline: [0.83,-0.12, 0.83,-0.04, 0.90,-0.02, 1.20,-0.015, 1.28,-0.03, 1.30,-0.12]; slots: [0.855,-0.075, 0.855,-0.075, 0.036] }
        Block { width: 0.115; bevel: 0.012; round: 0.012; corners: [0.83,-0.142, 1.30,-0.112] }
        Extrusion { // guard, in one with it
            width: 0.10; bevel: 0.02; round: 0.035
            outline: [0.83,-0.115, 0.83,-0.145, 0.862,-0.20, 0.882,-0.275, 0.935,-0.325, 1.03,-0.340, 1.20,-0.336, 1.30,-0.322, 1.40,-0.302, 1.41,-0.24,
                1.35,-0.115]
            holes: [0.895,-0.145, 0.907,-0.215, 0.925,-0.268, 0.965,-0.300, 1.04,-0.311, 1.175,-0.306, 1.230,-0.280, 1.250,-0.235, 1.225,-0.195, 1.215,-0.145]
        }
        DrivenPlate { // the breech latch: the carrier presses it down, and it lifts the shell on its way home
            by: carrier.back; led: [0.04,0, 0.12,1, 0.85,1, 0.95,0.3]; at: "1.12,-0.03,-0.02"; swings: [0,-6]
            width: 0.010; outline: [0.92,0.015, 0.93,0.035, 0.98,0.030, 1.13,-0.005, 1.13,-0.03, 0.98,0.0]
        }
        LifterPlate {
            id: lifterPlate; material: "blued"
            Block { material: "engraved"; width: 0.005; middle: 0.024; bothSides: true; bevel: 0; corners: [0.469,-0.1096, 0.66,-0.105] } // its springy tongue
        }
        ShotgunLock {
            hammerX: 1; searX: 1.1; triggerX: 1.13
            startsCocked: true; firingCocked: true
            carrierReachesWhen: triggerGroup.On; strikesWhen: barrel.On && bolt.On && striker.On
            sears: Sear { state: Hammer.Disconnected; at: 73; when: !trigger.reset; part: rearSear } // one shot a pull
        }
        ShotgunTrigger {
            id: trigger; material: "nitrided"
            lockedWhen: triggerGroup.Off || groupPin.Out
            pinX: 1.13
            blockedWhen: safety.Safe; disconnectsWhen: carrier.On && !carrier.Closed && !carrier.held
        }
        PiecePlate { // the trigger brings it up behind the hammer: it holds that until the finger lets go
            id: rearSear; at: "1.16,0.022,-0.05"; swings: [2,12]
            material: "steel"; width: 0.010; outline: [1.065,-0.035, 1.065,-0.015, 1.10,-0.030, 1.20,-0.045, 1.20,-0.060, 1.10,-0.045]
        }
        SafetyButton {
            id: safety
            lockedWhen: !triggerGroup.On
            position: "1.265,-0.012,-0.165"; slidesTo: "1.265,0.012,-0.165"
            sounds: "latchLight"
            Pin { material: "nitrided"; x: 1.265; z: -0.165; bevel: 0.005; radius: 0.020; from: -0.060; to: 0.04 }
            TouchBox { position: "1.265,0,-0.165"; size: "0.055,0.14,0.055" }
        }
        DrivenPlate { // before the guard: pressed, it lets a shell out of the tube
            // the falling hammer pushes it, too
            id: leverPiece; by: releaseLever.held || boltRelease.Up || carrier.fliesBack; when: triggerGroup.On; at: "0.90,0,-0.10"; swings: [0,8]
            material: "nitrided"; width: 0.035; bevel: 0.008; round: 0.01; outline: [0.78,-0.10, 0.90,-0.10, 0.90,-0.125, 0.82,-0.155, 0.79,-0.155]
        }
    }
    Lever {
        id: releaseLever
        lockedWhen: !triggerGroup.On; soundHome: "latchLight"
        fittedAt: "0.90,0,-0.10"
        Stretch { turnsTo: "0,8,0"; fingerWay: "0,0,0.06"; letGo: Stretch.Home }
        TouchBox { position: "0.81,0,-0.14"; size: "0.08,0.14,0.06" }
    }
    SlideSwitch { // holds the trigger group
        id: groupPin
        apartOpen: true
        lockedWhen: groupPin.Out && !triggerGroup.On
        position: "0.855,0,-0.075"; slidesTo: "0.855,-0.06,-0.075"; sounds: "pin"
        Pin { material: "nitrided"; x: 0.855; z: -0.075; radius: 0.017; from: -0.080; to: 0.079 }
        TouchBox { position: "0.855,0,-0.072"; size: "0.06,0.32,0.05" }
    }

    Cases { flyOutForce: 3; maxRandomForce: 0.6 }
    ShellShot { muzzle: "-1.875,0,0.10" }
    ShellFeed { id: feed; firingLoaded: true; magazine: triggerGroup; ejectsAt: 0.875; fallsOutWhen: barrel.out > 0.3 && carrier.Closed }
    LooseShells { tube: tube; lifter: lifter; first: "-0.6,-0.08,-1.0"; anytime: true }

    GameController {
        TakeApart {
            still: bullet.Unfired
            Step { name: "unloaded"; brings: feed.Empty && tube.Empty && lifter.Empty; reaches: barrel.On; shows: [handle, carrier]; through: receiver }
            Step { name: "barrel and handguards off"; brings: cap.Off && barrel.Off && rightGuard.Off && leftGuard.Off }
            Step { brings: handle.Off && carrier.Off; shows: [boltRelease, handle, carrier] }
            Step { name: "bolt out"; brings: firingPinRetainer.Off && striker.Off && boltPin.Off && bolt.Off }
            Step { brings: groupPin.Out && triggerGroup.Off; shows: [groupPin, boltRelease, triggerGroup] }
            Step { name: "gas pistons out"; brings: rightValve.Off && leftValve.Off && rightPiston.Off && leftPiston.Off }
        }
        PutTogether {
            still: bullet.Unfired && feed.Empty && tube.Empty && lifter.Empty
            Step { name: "gas pistons in"; brings: rightPiston.On && leftPiston.On && rightValve.On && leftValve.On }
            Step { brings: triggerGroup.On && groupPin.In }
            Step { name: "bolt in"; brings: bolt.On && boltPin.On && striker.On && firingPinRetainer.On }
            Step { brings: carrier.On && handle.On }
            Step { name: "barrel on"; brings: rightGuard.On && leftGuard.On && barrel.On && cap.On }
        }
        SeeThrough { level: 1; glass: [receiver, magazineTube, recoilTube]; edges: [grip, butt, rightGuard, leftGuard] }
        SeeThrough { level: 2; glass: [barrel, grip, butt, rightGuard, leftGuard]; edges: [rightValve, leftValve, carrier, bolt, triggerGroup] }
    }
}
