import Armourer

// 500 mm from the flash hider (x -1.05) to the butt. The bore lies at z 0, the closed bolt's face at x 0.35. The magazine
// lies on top; its rounds lie across, and turn into line on their way down.
ModelScene {
    cartridge: "5.7x28"
    RootDetail {
        id: frame; material: "polymer"
        Node { // one smooth shell with two holes for the hands
            id: shell
            Moulded {
                whole: true; round: 0.03; hollow: -0.11; thickness: 0.030 // open above and in front for receiver and bolt
                outline: [
                    -0.785,0.070, 0.289,0.070, 0.289,0.148, 0.772,0.148, 0.792,0.212, 0.825,0.228, 1.30,0.226, 1.385,0.200, 1.410,0.182, 1.435,0.05,
                    1.440,-0.370, 1.329,-0.401, 0.560,-0.402, 0.520,-0.425,
                    0.334,-0.622, 0.230,-0.668, 0.130,-0.662, 0.045,-0.615, -0.058,-0.513, -0.130,-0.492, -0.203,-0.496, -0.300,-0.560, -0.397,-0.638,
                    -0.455,-0.645, -0.511,-0.629, -0.582,-0.561, -0.628,-0.464, -0.705,-0.215, -0.782,-0.081, -0.795,-0.03, -0.795,0.040]
                holes: [[-0.42,-0.148, -0.08,-0.135, -0.05,-0.15, -0.035,-0.185, -0.022,-0.26, -0.012,-0.33,
                        -0.025,-0.372, -0.065,-0.388, -0.18,-0.395, -0.27,-0.42, -0.34,-0.455, -0.4,-0.468, -0.45,-0.455, -0.48,-0.415, -0.492,-0.34,
                        -0.488,-0.25, -0.465,-0.18], [0.135,-0.142, 0.38,-0.13, 0.44,-0.14, 0.482,-0.17, 0.502,-0.215,
                        0.5,-0.27, 0.475,-0.325, 0.435,-0.375, 0.385,-0.42, 0.335,-0.452, 0.285,-0.47, 0.24,-0.468, 0.208,-0.445, 0.187,-0.4, 0.165,-0.33,
                        0.142,-0.24, 0.122,-0.17]]
                fields: [
                    { y: 0.092, edge: 0.045 }, // slender where the hands hold it
                    // a shoulder on which the receiver lies
                    { y: 0.118, edge: 0.008, soft: 0.060, outline: [-1.2,0.3, 0.40,0.3, 0.40,-0.095, -1.2,-0.095] },
                    // broader from behind the thumb's hole on
                    { y: [0.126, 0.126, 0.127, 0.126, 0.118], edge: 0.045, soft: 0.046, round: 0.05,
                        outline: [0.289,0.3, 0.289,-0.076, 0.470,-0.076, 0.540,-0.10, 0.582,-0.17, 0.592,-0.25,
                            0.575,-0.33, 0.530,-0.425, 0.53,-0.5, 1.7,-0.5, 1.7,0.3] },
                    // broader again above; the magazine lies sunk between its edges
                    { y: [0.068, 0.100, 0.126, 0.132, 0.132, 0.132], edge: 0.012, soft: 0.007, round: 0.012,
                        outline: [0.2845,0.3, 0.2845,-0.038, 0.955,-0.038, 1.020,0.018, 1.7,0.018, 1.7,0.3] },
                    { out: -0.028, soft: 0.130, outline: [-1.2,0.5, -0.745,0.5, -0.745,-0.5, -1.2,-0.5] },
                    { out: -0.008, soft: 0.010, round: 0.03, outline: [0.70,-0.085, 0.940,-0.085, 1.005,-0.030, 1.345,-0.030, 1.345,-0.270, 0.70,-0.270] } ]
            }
            Strip { width: 0.212; path: [0.774,0.138, 0.788,0.202, 0.825,0.218, 1.30,0.216, 1.380,0.191, 1.415,0.165] } // its roof behind the magazine
            Block { material: "engraved"; width: 0.19; bevel: 0; round: 0.02; corners: [1.420,-0.345, 1.442,-0.10] } // open for the trigger group
            Pressed { y: 0.131; bothSides: true; material: "engraved"; line: [1.335,0.075, 1.335,0.130]; width: 0.032; out: -0.014; soft: 0.008 } // for a sling
            Pressed { y: 0.117; bothSides: true; line: [-0.49,0.020, 0.06,0.020]; width: 0.034; out: -0.010; soft: 0.005 } // the handle's way
            // for the palm
            Pressed { y: 0.092; bothSides: true; round: 0.03
                outline: [0.030,-0.20, 0.090,-0.20, 0.130,-0.36, 0.165,-0.46, 0.160,-0.60, 0.060,-0.56, 0.035,-0.42]; out: -0.004; soft: 0.006
                checkered: true }
            // for the other hand
            Pressed { y: 0.092; bothSides: true; round: 0.03; outline: [-0.665,-0.19, -0.535,-0.19, -0.540,-0.38, -0.515,-0.47, -0.545,-0.52, -0.582,-0.46]
                out: -0.004; soft: 0.006; checkered: true }
            Marking { text: "FN HERSTAL  BELGIUM"; x: 1.10; z: 0.050; y: 0.1315; height: 0.011 }
            Marking { text: "P90  5.7x28"; x: 1.10; z: 0.085; y: 0.1315; height: 0.020 }
        }
        Node { id: port; position: "0.52,0,-0.30"; angles: "180,0,0" } // cases fall down behind the grip
        FoldingPart { // the dust cover below. Swung up behind the drawn bolt it keeps that back until it is opened again; before, the bolt is in its way
            id: dustCover
            startsOpen: true; snapsAt: 0.02; blocked: !bolt.Off && bolt.back < 0.7
            opensWhen: !triggerGroup.On || (!bolt.Off && bolt.back < 0.7)
            position: "0.50,0,-0.415"; swings: [40,110]
            Extrusion { material: "polymer"; width: 0.16; bevel: 0.008; round: 0.01; outline: [0.49,-0.435, 0.49,-0.41, 0.56,-0.395, 0.72,-0.395, 0.72,-0.42] }
        }
        Toggle { // a disc under the trigger, turned by its rim
            id: selector
            lockedWhen: trigger.held
            position: "-0.06,0,-0.445"; homeAngles: "0,0,10"; endAngles: "0,0,70"; fingerWay: "0.12,0,0"
            Notch { name: "Auto"; at: 0 }
            Notch { name: "Single"; at: 0.5 }
            Notch { name: "Safe"; at: 1 }
            Lathe { material: "polymer"; position: "-0.06,0,-0.445"; angles: "0,90,0"; flutes: 30
                profile: [-0.026,0, -0.026,0.110, -0.02,0.116, 0.02,0.116, 0.026,0.110, 0.026,0] }
        }
        DrivenRod { // a pin that clicks into the disc's three notches
            id: detent; by: selector.notchesTurned; led: [0,0, 0.1,1, 0.9,1, 1,0, 1.1,1, 1.9,1, 2,0]; at: "0.03,0,-0.41"; slidesBy: "0,0,0.015"
            tilt: "0,90,0"; profile: [-0.012,0, -0.012,0.009, 0.010,0.009, 0.018,0]
        }
        Spring { position: "0.03,0,-0.40"; angles: "0,270,0"; from: 0; to: 0.06; radius: 0.009; wire: 0.004; turns: 7; pressedBy: detent }
        Trigger { // slides
            id: trigger
            lockedWhen: !receiver.On || selector.held
            blockedWhen: selector.Safe; blockedFraction: 0.15
            position: "-0.08,0,-0.22"; slidesTo: "-0.03,0,-0.22"; fingerWay: "0.2,0,0"
            Extrusion { material: "polymer"; width: 0.07; bevel: 0.01; round: 0.02
                outline: [-0.01,-0.10, -0.095,-0.10, -0.093,-0.15, -0.10,-0.19, -0.102,-0.23, -0.101,-0.27, -0.107,-0.305, -0.118,-0.335,
                    -0.107,-0.352, -0.08,-0.35, -0.03,-0.335, -0.005,-0.30] }
        }
        DrivenPlate { // the bar runs back to the trigger group in the butt
            id: triggerBar; by: trigger.pulled; at: "0.3,0,-0.10"; slidesBy: "0.06,0,0"
            width: 0.012; middle: 0.075; bothSides: true; round: 0; corners: [-0.05,-0.115, 0.95,-0.095]
        }
        Release {
            id: receiverLock; handsTo: receiver; staysInWhen: receiver.Sliding && receiver.out < 0.74
            lockedWhen: !receiver.On || !magazine.Off
            position: "0.20,0.12,0.0"; slidesTo: "0.23,0.12,0.0"
            Block { material: "polymer"; width: 0.03; middle: 0.13; bevel: 0.008; round: 0.015; corners: [0.15,-0.03, 0.27,0.03] }
        }
    }

    SlidingPart { // barrel, sight and charging handles in one
        id: receiver; material: "nitrided"
        mass: 0.6
        fittedAt: "-0.3,0,0.1"; seatRadius: 0.6
        Stretch { to: "-0.85,0,0.22" }
        pushedOutWhen: receiverLock.pressed; leavesWhen: receiverLock.pressed; fitsWhen: buttPlate.On && bolt.On
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        Node {
            id: barrel; material: "nitrided"
            Lathe { profile: [0.345,0.015, 0.345,0.06, 0.20,0.06, 0.20,0.045, -0.64,0.040, -0.64,0.056, -0.74,0.056, -0.74,0.039, -0.86,0.038,
                    -0.86,0.015] }
            Block { width: 0.10; bevel: 0.006; corners: [-0.74,-0.01, -0.64,0.08] } // its two mounts below the receiver
            Block { width: 0.11; bevel: 0.006; corners: [0.19,-0.01, 0.28,0.08] }
            Lathe { bevel: 0.003; profile: [-0.82,0.03, -0.82,0.044, -0.85,0.044, -0.855,0.040, -0.870,0.040, -0.875,0.045, -0.90,0.046, -1.035,0.056,
                    -1.05,0.053, -1.05,0.03, -1.02,0.024] }
            Pressed { material: "engraved"; y: 0.050; line: [-1.025,0.002, -0.905,0.002]; width: 0.014; out: -0.008; soft: 0.003 } // lets the flash out
            Pressed { material: "engraved"; y: 0.036; bothSides: true; line: [-1.025,0.038, -0.905,0.032]; width: 0.011; out: -0.008; soft: 0.003 }
            Pressed { material: "engraved"; y: 0.036; bothSides: true; line: [-1.025,-0.036, -0.905,-0.030]; width: 0.011; out: -0.008; soft: 0.003 }
        }
        Milled { // the magazine lies flush on it
            nose: 100; corners: 0.014; bevel: 0.006
            section: [0.124,0.045, 0.124,0.112, 0.108,0.148]
            outline: [-0.785,0.045, -0.79,0.095, -0.74,0.148, 0.285,0.148, 0.285,0.045]
            cuts: [-0.79,0.098,0, -0.79,0.098,0.1, -0.68,0.124,0]
        }
        // the bridge over the magazine
        Extrusion { width: 0.022; middle: 0.126; bothSides: true; bevel: 0.006; round: 0.03
            outline: [-0.46,0.085, -0.425,0.135, -0.365,0.240, -0.345,0.256, -0.015,0.256, 0.005,0.240, 0.065,0.135, 0.10,0.085] }
        Pressed { y: 0.137; bothSides: true; outline: [-0.345,0.185, -0.320,0.236, -0.040,0.236, -0.015,0.185]; round: 0.012; out: -0.006; soft: 0.005 }
        Loft { oval: [0.35]; widest: 0; widths: [0.262]; top: [-0.345,0.286, -0.015,0.286]; bottom: [-0.355,0.232, -0.005,0.232] }
        component Hex: ScrewHead { z: 0.155; r: 0.017; tall: 0.005; drive: "hex" }
        Hex { x: -0.315; wall: 0.139 }
        Hex { x: -0.045; wall: 0.139 }
        Hex { x: -0.315; wall: -0.139 }
        Hex { x: -0.045; wall: -0.139 }
        // a sight without magnification, low in its block; notches on top serve if its glass breaks
        Extrusion { width: 0.132; bevel: 0.022; round: 0.015; outline: [-0.375,0.270, -0.360,0.382, -0.020,0.382, 0.005,0.350, 0.005,0.270] } // its housing
        Pressed { y: 0.066; bothSides: true; line: [-0.330,0.298, -0.030,0.298]; width: 0.010; out: -0.004; soft: 0.004 }
        Extrusion { width: 0.030; bevel: 0.004; outline: [-0.350,0.375, -0.340,0.408, -0.318,0.408, -0.300,0.375] }
        Extrusion { width: 0.050; bevel: 0.004; outline: [-0.075,0.375, -0.060,0.404, -0.035,0.404, -0.030,0.375] }
        Pin { x: -0.18; z: 0.340; profile: [0.05,0.024, 0.074,0.024, 0.074,0.019, 0.080,0.019] } // sets it
        ScrewHead { x: -0.18; z: 0.340; wall: 0.080; r: 0.014 }
        Lathe { axis: 0.330; profile: [-0.385,0.044, -0.385,0.054, -0.36,0.054] }
        Lathe { axis: 0.330; profile: [0.00,0.054, 0.015,0.054, 0.015,0.044] }
        Rod { material: "lens"; axis: 0.330; from: -0.385; to: -0.378; radius: 0.046 }
        Rod { material: "lens"; axis: 0.330; from: 0.005; to: 0.010; radius: 0.046 }
        CockingHandle {
            id: handle; sprung: true
            lockedWhen: !receiver.On
            fittedTo: receiver; fittedAt: "-0.45,0.10,0.03"; captive: true; Stretch { name: "Drawn"; to: "-0.03,0.10,0.03"; time: 0.1 }
            Node { id: hook; position: "0.55,0,0.0" }
            // a tab for either hand
            Extrusion { material: "polymer"; width: 0.065; middle: 0.15; bothSides: true; bevel: 0.01; round: 0.015
                outline: [-0.50,0.005, -0.50,0.045, -0.41,0.05, -0.41,0.0] }
        }
    }

    Magazine { // its rear lifted, it slides off to the rear
        id: magazine; material: "smoked"
        seatRadius: 0.25; mass: 0.3
        fittedAt: "-0.68,0,0.17"; homeAngles: "0,40,0"; tableAngles: "50,90,90"
        Stretch { name: "Tilting"; turnsTo: "0,36.5,0" }
        Stretch { to: "0.10,0,0.17" } // from under the sight
        freeWhen: receiver.On
        givesWay: 0.6; latches: magazineCatch; sounds: "polymerMagazine"
        Extrusion { width: 0.184; bevel: 0.008; round: 0.02; outline: [-0.70,0.112, -0.70,0.226, 0.72,0.226, 0.72,0.112]
            holes: [-0.675,0.124, -0.675,0.204, 0.57,0.204, 0.57,0.124] }
        Block { width: 0.230; bevel: 0.007; round: 0.004; corners: [-0.70,0.214, 0.72,0.229] } // its lid
        Block { width: 0.215; bevel: 0.01; round: 0.03; corners: [0.44,0.095, 0.74,0.135] } // in this drum each round makes its quarter turn
        Sheet { from: -0.70; to: 0.72; thickness: 0.004; bothSides: true; round: 0; path: [0.094,0.130, 0.112,0.214] }
        stack: RoundStack {
            id: rounds
            position: "0.56,-0.10,0.165"; angles: "0,90,270" // the base of the last one in line: they point to the left
            capacity: 50; pitch: 0.0238; side: 0.019; room: 2; coils: 26
            coil: Component { MagazineCoil { from: -0.02; to: -0.18; wide: 0.06 } }
            follower: Piece { position: "0.56,-0.10,0.165"; Block { material: "polymer"; width: 0.075; middle: -0.10; corners: [0.375,0.115, 0.545,0.150] } }
        }
        MagazineCatchPlate {
            id: magazineCatch; at: "0.76,0,0.18"; slidesBy: "-0.03,0,0"
            material: "polymer"; width: 0.16; bevel: 0.008; round: 0.01; outline: [0.72,0.14, 0.72,0.21, 0.775,0.20, 0.775,0.15]
        }
    }

    HeavyCarrier {
        id: bolt
        lockedWhen: bolt.On && !receiver.Off
        seatRadius: 0.25; allAngles: "0,90,0"; mass: 0.5
        stroke: Way { from: "0.5,0,0"; to: "0.92,0,0" }
        rate: 900; sprungWhen: receiver.On || bolt.back > 0.03 // closed, nothing pushes it out
        FrontStop { on: hook; when: handle.held }
        Catch { at: 0.82; when: dustCover.Folded && !bolt.held }
        fittedAt: "0.5,0,0"; Stretch { to: "-0.28,0,0.03" }
        freeWhen: receiver.Off && !hammer.Fallen && feed.Empty; pushedHomeWhen: bolt.Leaving && bolt.out < 0.3 && receiver.held && receiver.Off // out of its way
        Milled { // narrower round its face; the springs stand in its wings, and the hammer below its rear end
            material: "steel"; nose: 100; corners: 0.010; bevel: 0.005
            section: [0.052,-0.070, 0.066,-0.052, 0.066,-0.030, 0.085,-0.024, 0.085,0.024, 0.066,0.030, 0.066,0.052, 0.052,0.065]
            outline: [0.35,-0.05, 0.35,0.05, 0.40,0.05, 0.42,0.065, 0.72,0.065, 0.72,-0.026, 0.62,-0.026, 0.59,-0.070, 0.42,-0.070, 0.40,-0.05]
            cuts: [0.43,0.085,0, 0.43,0.085,0.1, 0.40,0.050,0]
        }
        BoltFiringPin { id: striker; tip: 0.37; head: 0.73 }
        TouchBox { position: "0.53,0,0"; size: "0.38,0.30,0.14" } // through the walls
        // the round's base presses it in, and is thrown out by it
        DrivenRod { id: ejector; by: feed.Chambered; at: "0.33,0,-0.03"; slidesBy: "0.02,0,0"; profile: [0.33,0, 0.333,0.006, 0.46,0.006, 0.46,0] }
        TopExtractor { id: extractor; pivot: "0.45,0,0.03"; face: 0.35 }
        DrivenRod { // two springs on rods that rest against the butt
            id: rods; follows: frame; followsWhen: bolt.On; at: "1.18,0,0"; slidesBy: "-0.43,0,0"
            middle: 0.055; bothSides: true; profile: [0.40,0, 0.40,0.009, 1.17,0.009, 1.17,0.018, 1.19,0.018, 1.19,0]
            Block { width: 0.15; bevel: 0.003; round: 0.008; corners: [1.172,-0.022, 1.188,0.022] }
        }
        Spring { from: 1.17; to: 0.58; middle: 0.055; radius: 0.017; wire: 0.006; turns: 26; pressedBy: rods }
        Spring { from: 1.17; to: 0.58; middle: -0.055; radius: 0.017; wire: 0.006; turns: 26; pressedBy: rods }
    }

    DrawnPart { // hammer and sears in one block in the butt
        id: triggerGroup
        seatRadius: 0.25; mass: 0.15
        fittedAt: "1.0,0,-0.22"; drawnTo: "1.75,0,-0.22"
        freeWhen: buttPlate.Off || buttPlate.out > 0.8; latches: groupLatch
        soundFallDown: "fallPolymer"
        Extrusion { material: "polymer"; width: 0.024; middle: 0.073; bothSides: true; bevel: 0.007; round: 0.02 // through its windows one sees the works
            outline: [0.66,-0.33, 0.66,-0.11, 0.80,-0.08, 0.95,-0.20, 1.36,-0.20, 1.36,-0.33]
            holes: [[0.905,-0.302, 0.905,-0.236, 1.135,-0.236, 1.135,-0.302], [1.165,-0.302, 1.165,-0.236, 1.315,-0.236, 1.315,-0.302]] }
        Strip { material: "polymer"; width: 0.13; thickness: 0.016; round: 0.01; path: [0.79,-0.092, 0.670,-0.118, 0.670,-0.321, 1.352,-0.321, 1.352,-0.208, 1.06,-0.208] }
        HammerRod { id: hammerRod; foot: 0.92; axis: -0.268; floor: -0.315 }
        Pin { material: "blued"; x: 0.765; z: -0.16; radius: 0.015; length: 0.178; count: 2; step: "0.08,0,-0.09" } // axles of hammer and sears
        TouchBox { position: "1.22,0,-0.26"; size: "0.36,0.32,0.15" } // through the walls
        PiecePlate { // its lever at the rear end springs into the butt
            id: groupLatch; at: "1.34,0,-0.3"; swings: [30,48]
            material: "steel"; width: 0.07; outline: [1.325,-0.315, 1.325,-0.285, 1.375,-0.275, 1.39,-0.21, 1.405,-0.21, 1.40,-0.29, 1.375,-0.315]
        }
        SelectiveHammer { id: hammer; pinX: 0.765; pinZ: -0.16; carrierReachesWhen: triggerGroup.On; strikesWhen: triggerGroup.On && receiver.On
            // on automatic, too, it fires one shot when its trigger is not pulled all the way
            cockedWhen: trigger.pulled < 0.2; disconnectedWhen: trigger.pulled > 0.02 && !(selector.Auto && trigger.pulled > 0.88)
        }
        SelectiveSears { id: autoSear; pinX: 0.765; pinZ: -0.16 }
        DrivenPlate { id: sear; by: trigger.pulled; at: "0.95,0,-0.2"; slidesBy: "0.05,0,0"; width: 0.05
            outline: [0.86,-0.21, 0.86,-0.17, 1.05,-0.18, 1.05,-0.21] }
    }
    SlidingPart {
        id: buttPlate; material: "rubber"
        tableAngles: "0,0,90"; handAngles: "0,0,90"; mass: 0.12
        fittedAt: "1.45,0,-0.15"
        Stretch { to: "1.45,0,-0.79"; returnsWhen: !triggerGroup.Sliding }
        leavesWhen: bolt.Off
        // its rounded back
        Loft { oval: [0.45, 0.5]; widths: [0.252, 0.24, 0.20]; bevel: 0.025; round: 0.1; top: [1.405,0.19, 1.440,0.168, 1.466,0.110, 1.478,0.02]
            bottom: [1.405,-0.385, 1.450,-0.372, 1.472,-0.335, 1.478,-0.27] }
        // ribs, so that it does not slip
        Block { width: 0.150; bevel: 0.004; corners: [1.468,0.030, 1.497,0.046]; count: 10; step: "0,0,-0.034" }
        Pressed { y: 0.115; bothSides: true; line: [1.432,0.060, 1.452,0.060]; width: 0.010; out: -0.008; soft: 0.004; count: 9; step: "0,0,-0.042" }
    }

    Cases { flyOutForce: 1.8; maxRandomForce: 0.5 }
    Shot { sound: "shotSubmachineGun"; flash: 0.6; from: "0.213,0,0"; muzzle: "-1.06,0,0" }
    Feed {
        id: feed; recoilDriven: true; face: "0.35,0,0"
        lipsAngle: "0,0,-90"
        lips: "0.56,-0.10,0.10"; ramp: "0.50,-0.07,0.04"; ejectsAt: 0.62; rampAngle: "0,340,-45"; ejectAngle: "0,0,10"; muzzleSpeed: 715
    }
    AmmoBox { position: "1.5,-0.07,-1.4" }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: handle }
            Step { brings: receiver.Off; shows: [receiverLock, receiver] }
            Step { brings: bolt.Off; through: shell }
            Step { brings: buttPlate.Off && triggerGroup.Off; through: shell }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: buttPlate.On; still: triggerGroup.On; shows: [triggerGroup, buttPlate] }
            Step { brings: bolt.On && triggerGroup.On; judgedWhen: bolt.On; shows: bolt; through: shell }
            Step { brings: receiver.On }
            Step { brings: magazine.On }
        }
        SeeThrough { when: gun.detaching && magazine.Off; edges: shell } // to reach what is inside
        SeeThrough { level: 1; glass: [frame, shell]; edges: [magazine, receiver, triggerGroup] }
        SeeThrough { level: 2; glass: [magazine, receiver, triggerGroup]; edges: [barrel, bolt, handle, sear] }
    }
}
