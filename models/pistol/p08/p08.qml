import Armourer

// 222 mm from muzzle to the frame's rear, at 100 mm to a unit. The bore lies at z 0, the closed breechblock's face at x 0, the
// muzzle at x -1.00. The grip leans back by 0.6 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    Condition { id: moving; when: crank.fliesBack || upper.Pushed || upper.Sliding }
    RootDetail {
        id: frame; material: "rustblue"; position: "0.1,0,0.4"
        // two side walls, whose ramps break the toggle and keep its axle in, and what closes them in front, below and behind
        Milled { // they stand out above the grip
            thickness: 0.024; corners: 0.2; bevel: 0.006
            section: [0.099,-1.20, 0.099,-0.262, 0.112,-0.232, 0.112,0.15]
            outline: [-0.22,-0.205, -0.29,-0.20, -0.33,-0.165, -0.33,-0.115, -0.30,-0.10, 0.815,-0.10, 0.866,-0.082, 0.905,-0.042, 0.938,0.012, 0.968,0.050,
                1.01,0.070, 1.062,0.062, 1.098,0.025, 1.122,-0.04, 1.145,-0.125, 1.125,-0.178, 0.97,-0.212, 0.84,-0.252, 0.758,-0.325, 0.733,-0.40,
                0.746,-0.48, 0.792,-0.59, 1.037,-1.04, 1.064,-1.115, 1.063,-1.12, 0.58,-1.12, 0.575,-1.115, 0.56,-1.07, 0.523,-1, 0.271,-0.58, 0.21,-0.47,
                0.16,-0.37, 0.119,-0.26, 0.03,-0.205]
        }
        Extrusion { width: 0.17; bevel: 0.004; round: 0.2
            outline: [-0.21,-0.205, -0.29,-0.20, -0.33,-0.165, -0.33,-0.12, -0.30,-0.105, -0.21,-0.105, -0.20,-0.11, -0.20,-0.20] }
        Block { width: 0.17; bevel: 0.003; corners: [-0.225,-0.2035, -0.062,-0.182] } // and below, up to the trigger
        // front strap
        Strip { width: 0.17; thickness: 0.022; round: 0.04
            path: [0.04,-0.21, 0.13,-0.262, 0.171,-0.37, 0.221,-0.47, 0.282,-0.58, 0.372,-0.73, 0.462,-0.88, 0.534,-1, 0.571,-1.07, 0.586,-1.12] }
        // back strap
        Strip { width: 0.17; thickness: 0.022; round: 0.05
            path: [1.085,-0.112, 1.122,-0.138, 1.12,-0.162, 1.066,-0.184, 0.936,-0.211, 0.827,-0.255, 0.755,-0.318, 0.722,-0.40,
                0.735,-0.48, 0.781,-0.59, 1.026,-1.04, 1.054,-1.12] }
        // egg-shaped, one with the frame
        GuardBow { width: 0.100; thickness: 0.030; bevel: 0.014; roots: [0.085, 0.060]
            line: [-0.225,-0.190, -0.252,-0.255, -0.257,-0.335, -0.235,-0.410, -0.185,-0.465, -0.110,-0.495, -0.020,-0.502, 0.065,-0.488, 0.130,-0.448,
                0.172,-0.395, 0.180,-0.330] }
        Marking { text: "4917"; x: -0.02; z: -0.165; y: -0.1125; height: 0.025 }
        // in it the safety swings
        Pressed { y: 0.112; round: 0.04; out: -0.006; soft: 0.004
            outline: [0.685,-0.330, 0.733,-0.330, 0.745,-0.315, 0.832,-0.236, 0.945,-0.202, 0.945,-0.110, 0.800,-0.110, 0.685,-0.265] }
        Marking { material: "spring"; text: "GESICHERT"; x: 0.865; z: -0.142; y: 0.1070; height: 0.012 } // a bar over the word that the safety bares
        Strip { width: 0.022; thickness: 0.022; round: 0.1; path: [1.045,-0.18, 1.02,-0.265, 1.105,-0.265, 1.09,-0.17] } // lanyard loop
        CheckeredPanels {
            id: grips; material: "wood"; widths: [0.262, 0.296, 0.306, 0.306, 0.300]; oval: [0.4]; round: 0.06; bevel: 0.02; corners: 0.03; out: 0.003
            top: [0.655,-0.232, 0.676,-0.33, 0.712,-0.45, 0.765,-0.59, 0.845,-0.74, 1.032,-1.10]
            bottom: [0.245,-0.232, 0.255,-0.350, 0.208,-0.405, 0.245,-0.48, 0.55,-0.99, 0.607,-1.10]
            field: [0.270,-0.262, 0.342,-0.262, 0.414,-0.262, 0.486,-0.262, 0.559,-0.262, 0.632,-0.262, 0.655,-0.335, 0.690,-0.453, 0.743,-0.595, 0.822,-0.745,
                0.995,-1.076, 0.619,-1.076, 0.569,-0.98, 0.267,-0.475, 0.239,-0.413, 0.279,-0.360]
            PanelScrew { at: "0.895,-1.0"; out: 0.155; r: 0.026 }
        }
        Node { id: pressedBack; position: "0.02,0,0" }               // a finger on the takedown lever draws the toggle a little back

        MagazineCatch {
            id: magazineCatch
            position: "0.20,0.1,-0.335"; slidesTo: "0.20,0.07,-0.335"
            Pin { material: "rustblue"; flutes: 20; depth: 0.003; x: 0.195; z: -0.335
                profile: [-0.11,0, -0.11,0.024, 0.06,0.024, 0.06,0.038, 0.142,0.038, 0.142,0] }
        }
        Trigger { // a lever in the side plate takes its pull up to the sear
            id: trigger
            lockedWhen: !cover.Off && (cover.held || safety.held)
            position: "0.02,0,-0.17"; swings: [70,54]; blockedFraction: 0.19
            blockedWhen: safety.Safe && cover.On; disconnectsWhen: !cover.On || (!crank.Closed && !crank.Off)
            Loft { material: "rustblue"; widths: [0.06]; oval: [0.25]; top: [0.065,-0.16, 0.035,-0.25, 0.025,-0.32, 0.0,-0.38, -0.04,-0.43, -0.075,-0.445]
                bottom: [-0.04,-0.16, -0.05,-0.25, -0.04,-0.31, -0.05,-0.36, -0.075,-0.40, -0.095,-0.425] }
        }
        Toggle { // at the rear left: drawn back and down it shows that it is on
            id: safety; material: "rustblue"
            lockedWhen: trigger.held && !cover.Off
            position: "0.72,0,-0.295"
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 60 }
            Pin { x: 0.72; z: -0.295; radius: 0.02; from: 0.08; to: 0.11 }
            ForgedLever { // from its axle up to a checkered end
                wall: 0.108; flat: 0.010; round: 0.012
                top: [0.694,-0.288, 0.700,-0.272, 0.714,-0.254, 0.735,-0.252, 0.815,-0.158, 0.812,-0.128, 0.822,-0.119, 0.900,-0.116]
                bottom: [0.694,-0.298, 0.700,-0.314, 0.716,-0.322, 0.738,-0.318, 0.760,-0.300, 0.860,-0.190, 0.880,-0.180, 0.905,-0.166]
            }
            Extrusion { checkered: true; width: 0.018; middle: 0.125; bevel: 0.003; round: 0.008
                outline: [0.822,-0.163, 0.818,-0.124, 0.898,-0.119, 0.903,-0.163] }
        }
        DrivenPlate { // the bar that it pushes up, in front of the sear
            id: safetyBar; by: safety.Safe; at: "0.74,0.08,-0.14"; slidesBy: "0,0,0.03"
            material: "rustblue"; width: 0.014; outline: [0.70,-0.11, 0.76,-0.11, 0.765,-0.20, 0.765,-0.275, 0.735,-0.285, 0.735,-0.21]
        }
        Toggle { // in front: turned down it lets side plate and barrel go. A finger on it presses the barrel back
            id: upperLock; material: "rustblue"
            lockedWhen: moving; apart: "Open"
            position: "-0.145,0,-0.145"
            soundToggle: "latchHeavy"
            Notch { name: "Locked"; at: 40 }
            Notch { name: "Open"; at: 125 }
            Pin { x: -0.145; z: -0.145; profile: [-0.115,0, -0.115,0.028, 0.11,0.028, 0.11,0] }
            ForgedLever {
                wall: 0.112; flat: 0.020
                top: [-0.187,-0.140, -0.180,-0.122, -0.164,-0.108, -0.145,-0.104, -0.126,-0.109, -0.110,-0.118, -0.060,-0.126, -0.038,-0.132,
                    -0.026,-0.143]
                bottom: [-0.187,-0.150, -0.180,-0.168, -0.164,-0.182, -0.145,-0.186, -0.126,-0.181, -0.110,-0.172, -0.060,-0.165, -0.038,-0.160,
                    -0.026,-0.147]
            }
        }
        BoltCatch { // the empty magazine's follower lifts it
            id: holdOpen
            touchable: false; position: "0.34,0,-0.12"; slidesFrom: "0.34,0,-0.15"; slidesTo: "0.34,0,-0.11"
            Block { material: "steel"; width: 0.03; middle: -0.05; bevel: 0.004; corners: [0.31,-0.18, 0.35,-0.10] }
        }
        // the opening toggle draws this lever up
        DrivenPlate { id: recoilLever; by: crank.back; at: "0.62,0,-0.31"; swings: [40,18]; width: 0.05
            outline: [0.595,-0.33, 0.605,-0.29, 0.86,-0.165, 0.90,-0.16, 0.895,-0.19, 0.70,-0.33] }
        DrivenPlate { // the lever draws up the rod in the grip's rear, whose head presses the recoil spring together
            id: springRod; by: crank.back; at: "0,0,-1.378"; slidesBy: "-0.048,0,0.099" // level with the coil's end
            width: 0.02; bevel: 0.004; round: 0; outline: [0.664,-0.356, 0.646,-0.364, 0.921,-0.929, 0.939,-0.921]
            Extrusion { width: 0.05; bevel: 0.004; outline: [0.953,-0.914, 0.907,-0.936, 0.915,-0.954, 0.962,-0.932] }
        }
        Node { position: "0.93,0,-0.925"; angles: "0,244.0,0"; Spring { from: 0; to: 0.48; radius: 0.024; wire: 0.009; turns: 20; pressedBy: springRod } }
    }

    SlidingPart { // covers trigger and sear, and keeps the barrel on. With the lever open, a shot drives the barrel forward, which throws it off
        id: cover
        mass: 0.03; seatRadius: 0.25
        fittedAt: "0.07,0.12,-0.15"
        Stretch { name: "Slid"; to: "0.02,0.12,-0.15"; letGo: Stretch.Home }
        Stretch { to: "0.02,0.50,-0.15"; fingerWay: "-0.25,0,0"; byItself: true }
        freeWhen: upperLock.Open; leavesWhen: !trigger.held; fitsWhen: upper.On
        thrownOffWhen: upper.Sliding
        sounds: "cover"
        Extrusion { material: "rustblue"; width: 0.016; middle: 0.1115; bevel: 0.003; round: 0.1
            outline: [-0.085,-0.13, -0.035,-0.09, -0.030,-0.05, -0.025,-0.045, 0.185,-0.045, 0.19,-0.05, 0.20,-0.14, 0.13,-0.238, -0.02,-0.242, -0.09,-0.19] }
        // room for the lever in it
        Extrusion { material: "rustblue"; width: 0.024; middle: 0.1175; round: 0.02
            outline: [0.000,-0.124, 0.000,-0.050, 0.180,-0.050, 0.180,-0.092, 0.145,-0.124] }
        Marking { text: "17"; x: 0.065; z: -0.20; y: 0.1200; height: 0.020 }
        DrivenPlate { id: triggerLever; by: trigger.pulled; when: cover.On; at: "0.08,0.104,-0.12"; swings: [40,48]; width: 0.014
            outline: [0.02,-0.15, 0.03,-0.11, 0.14,-0.075, 0.15,-0.10, 0.06,-0.15] }
    }

    P08Barrel { // barrel and receiver, with the toggle in it
        id: upper; material: "rustblue"
        recoils: 0.055; runsOnWhen: upperLock.Open
        mass: 0.35; seatRadius: 0.25
        fittedAt: "0,0,0"
        Stretch { name: "Pushed"; to: "-0.06,0,0"; letGo: Stretch.Home }
        Stretch { to: "-0.34,0,0"; when: cover.Off }
        lockedWhen: upper.On && crank.caught // the open toggle holds it
        covers: true; freeWhen: upperLock.Open; leavesWhen: crank.Closed; fitsWhen: crank.On && crankAxis.On
        sounds: "latchHeavy"
        Piece {
            id: barrel
            Way { id: chamberWay; from: "0,0,0"; to: "0.36,0,0" } // it keeps its round on the table, too
            Lathe { bevel: 0.003; profile: [-1.0,0.045, -1.0,0.066, -0.995,0.07, -0.90,0.07, -0.895,0.062, -0.32,0.083, -0.285,0.088, -0.285,0.098, -0.02,0.098,
                    -0.02,0.05] }
            Extrusion { width: 0.03; bevel: 0.003; outline: [-0.985,0.06, -0.965,0.105, -0.945,0.145, -0.925,0.145, -0.905,0.06] } // front sight
        }
        // a ring round the chamber, from which two rails run back: between them runs the toggle
        Milled {
            thickness: 0.022; corners: 0.004; round: 0.002
            section: [0.106,-0.095, 0.1060,0.0000, 0.1056,0.0092, 0.1044,0.0184, 0.1024,0.0274, 0.0996,0.0363, 0.0961,0.0448, 0.0918,0.0530, 0.0868,0.0608,
                0.0812,0.0681, 0.0750,0.0750, 0.0681,0.0812, 0.0608,0.0868, 0.0530,0.0918, 0.0448,0.0961, 0.0363,0.0996, 0.0274,0.1024, 0.0184,0.1044,
                0.0092,0.1056, 0,0.106]
            outline: [-0.286,-0.095, -0.286,0.106, -0.020,0.106, -0.018,0.078, 0.035,0.078, 0.085,0.062, 0.15,0.048, 0.25,0.040, 0.55,0.034, 0.60,0.015,
                0.65,-0.020, 0.70,-0.040, 0.75,-0.045, 0.80,-0.045, 0.80,-0.095]
        }
        // thinner between the frame's ramps
        Extrusion { width: 0.016; middle: 0.08; bothSides: true; bevel: 0.004; round: 0.015
            outline: [0.79,-0.095, 0.79,-0.045, 0.86,-0.045, 0.93,0.055, 1.0,0.075, 1.055,0.065, 1.07,0.03, 1.07,-0.095] }
        Block { width: 0.20; bevel: 0.006; corners: [-0.285,-0.095, -0.10,0.0] }
        Marking { text: "1916"; angles: "90,0,0"; x: -0.16; y: 0.102; height: 0.029 }
        Marking { text: "4917"; x: -0.15; z: -0.03; y: 0.1065; height: 0.022 }
        ProofMark { at: "0.14,-0.1065,-0.035"; under: "N" }
        ProofMark { at: "0.24,-0.1065,-0.035"; under: "B" }
        ProofMark { at: "0.34,-0.1065,-0.035"; under: "S" }
        Driven { // on its left: it holds the striker until the side plate's lever presses it in
            id: sear
            by: trigger.onSear
            position: "0.20,0.11,-0.01"; homeAngles: "0,0,0"; endAngles: "0,0,2"
            DrivenPlate { // the striker's shoulder, too, pushes it aside on its way back
                id: searBar; by: crank.back; led: [0,0, 0.1,1, 0.13,0]; at: "0.2,0.111,-0.01"; endAngles: "0,0,2"
                material: "rustblue"; width: 0.014; round: 0.005
                outline: [0.08,-0.034, 0.08,0.008, 0.185,0.008, 0.205,0.002, 0.44,0.002, 0.44,-0.022, 0.205,-0.028, 0.185,-0.034]
            }
        }
        DrivenPin { // in the sear: pressed back behind the frame as the barrel recoils, it no longer meets the side plate's lever
            id: disconnector; by: !trigger.connected && cover.On; at: "0.11,0.127,-0.012"; slidesBy: "0,-0.022,0"
            material: "rustblue"; from: 0.10; to: 0.124; radius: 0.010
        }
        DrivenPlate { // on its right: the breechblock's groove lets it spring in behind the case
            id: ejector; by: crank.back; led: [0.55,0, 0.7,1]; at: "0.46,-0.082,-0.02"; homeAngles: "0,0,0"; endAngles: "0,0,3"
            width: 0.012; corners: [0.32,-0.035, 0.47,-0.005]
        }
        Node { id: axle; position: "1.02,0,0.015" }
        Node { id: port; position: "0.10,0,0.10"; angles: "10,0,0" } // cases fly out along its z axis
    }

    HeavyCarrier { // breechblock and toggle. Straight, that locks; as the barrel's recoil ends, its knobs run up the frame's ramps, and it breaks
        id: crank
        fittedTo: upper
        lockedWhen: moving
        mass: 0.2
        stroke: Way { from: "0,0,0"; to: "0.45,0,0" }
        fingerWay: "0.225,0,0.225" // drawn straight back, or straight up as the knobs begin to go
        rate: 600; sprungWhen: crankAxis.On
        Catch { at: 0.40; when: holdOpen.Up }
        FrontStop { on: pressedBack; when: upperLock.held && upper.On }
        fittedAt: "0.45,0,0"; Stretch { to: "1.02,0,0" }
        freeWhen: crankAxis.Off
        Node { id: breechblock; Extrusion { material: "rustblue"; width: 0.145; bevel: 0.012; round: 0.01
                outline: [0,-0.075, 0,0.065, 0.10,0.075, 0.50,0.06, 0.55,0.03, 0.56,-0.03, 0.50,-0.075] } }
        Driven { // its claw stands up over a loaded chamber
            id: extractor
            by: feed.Chambered
            position: "0.25,0,0.068"; swings: [0,3]
            // snaps over the rim as that comes past
            PiecePlate { id: claw; at: "0.25,0,0.068"; swings: [0,4]; material: "rustblue"; width: 0.05
                outline: [-0.025,0.055, -0.025,0.085, 0.25,0.083, 0.25,0.062] }
        }
        Driven { // the rear link turns on the receiver's axle
            id: linkSeat
            follows: axle; followsWhen: crankAxis.On
            position: "1.02,0,0.015"; slidesTo: "0.55,0,0.015"
            Driven {
                id: rearLink; material: "rustblue"
                by: crank.back; when: crankAxis.On; led: [0,0.000, 0.122,0.000, 0.15,0.165, 0.18,0.238, 0.22,0.311, 0.27,0.384, 0.34,0.469, 0.42,0.551,
                    0.52,0.643, 0.64,0.741, 0.78,0.846, 0.9,0.931, 1,1.000]
                position: "1.02,0,0.015"; swings: [40,117.9]
                Extrusion { width: 0.12; bevel: 0.012; round: 0.015
                    outline: [0.74,-0.025, 0.74,0.055, 0.82,0.075, 0.98,0.085, 1.05,0.06, 1.06,-0.02, 1.0,-0.045, 0.84,-0.04] }
                Pin { x: 0.79; z: 0.02; bevel: 0.003
                    profile: [-0.160,0, -0.160,0.086, -0.095,0.086, -0.095,0.03, 0.095,0.03, 0.095,0.086, 0.160,0.086, 0.160,0] }
                // a checkered slope round a plain face
                Pin { checkered: true; x: 0.79; z: 0.02; bevel: 0.002
                    profile: [-0.170,0, -0.170,0.046, -0.184,0.050, -0.160,0.082, 0.160,0.082, 0.184,0.050, 0.170,0.046, 0.170,0] }
                Pin { x: 0.79; z: 0.02; bevel: 0.003; radius: 0.052; length: 0.366 }
                // rear sight
                Extrusion { width: 0.05; middle: 0.035; bothSides: true; bevel: 0.004; outline: [0.965,0.075, 0.972,0.125, 1.012,0.125, 1.022,0.075] }
                Extrusion { width: 0.05; bevel: 0.002; outline: [0.966,0.075, 0.970,0.106, 1.015,0.106, 1.022,0.075] }
                Node { id: knee; position: "0.77,0,0.015" }
                DrivenPlate { // hangs down into the frame, hooked to the recoil lever
                    id: couplingLink; by: crank.back; when: crankAxis.On; at: "0.9,0,-0.015"; swings: [40,-33]
                    width: 0.035; outline: [0.88,-0.17, 0.88,0.0, 0.915,0.0, 0.915,-0.13, 0.93,-0.135, 0.93,-0.17]
                }
            }
        }
        DrivenPlate { // and the front one, drawn upright, joins it to the breechblock
            id: frontLink; follows: knee; at: "0.52,0,0.015"
            material: "rustblue"; width: 0.11; bevel: 0.012; round: 0.02
            outline: [0.560,-0.015, 0.475,-0.015, 0.460,0.095, 0.465,0.235, 0.490,0.295, 0.550,0.295, 0.565,0.235]
        }
    }

    DrawnPart { // the toggle's axle
        id: crankAxis
        fittedTo: upper
        tableAngles: "90,0,0"; mass: 0.01; seatRadius: 0.25
        fittedAt: "1.02,0,0.015"; drawnTo: "1.02,0.42,0.015"; byItself: true
        freeWhen: crank.Closed; leavesWhen: upper.Off
        sounds: "pin"
        Pin { material: "rustblue"; x: 1.02; z: 0.015; profile: [-0.088,0, -0.088,0.026, 0.080,0.026, 0.080,0.032, 0.088,0.032, 0.088,0] }
        TouchBox { position: "1.04,0,0.015"; size: "0.24,0.40,0.24" }
    }

    DrawnPart { // runs in the breechblock
        id: striker
        fittedTo: crank
        mass: 0.01; seatRadius: 0.22
        fittedAt: "0.30,0,-0.01"; drawnTo: "0.43,0,-0.14"
        freeWhen: crank.Off && strikerStop.Off; pushedHomeWhen: !strikerStop.Off
        Lathe { material: "steel"; axis: -0.01; profile: [0.20,0.03, 0.20,0.04, 0.30,0.04, 0.30,0.03] }
        TouchBox { position: "0.24,0,-0.02"; size: "0.20,0.20,0.18" }
        TouchBox { position: "0.07,0,-0.01"; size: "0.14,0.08,0.08" } // its needle, on the table
        Hammer { // the opening toggle cocks it, and the sear keeps it
            id: needle
            touchable: false; startsCocked: true; firingCocked: true
            position: "0.30,0,-0.01"; slidesTo: "0.37,0,-0.01"
            loweredWhen: !strikerStop.On; strikesWhen: upper.On
            cam: [0,0, 0.35,0.07]
            Sear { state: Hammer.Cocked; at: 0.05; when: (!trigger.trips || strikerSpring.Off) && strikerStop.On; sound: "soundCock" }
            soundMisFire: "soundDryFire"
            Lathe { material: "steel"; axis: -0.01; profile: [0.008,0, 0.008,0.007, 0.05,0.009, 0.07,0.03, 0.30,0.03, 0.30,0] }
        }
    }
    SpringPart {
        id: strikerSpring
        fittedTo: crank
        mass: 0.01; seatRadius: 0.22
        fittedAt: "0.36,0,-0.01"; drawnTo: "0.49,0,-0.14"
        freeWhen: strikerStop.Off; pushedHomeWhen: !strikerStop.Off
        Coil { by: needle.back; when: striker.On; from: 0.26; to: 0.46; pressedTo: 0.33; axis: -0.01; radius: 0.022; wire: 0.007; turns: 14 }
        TouchBox { position: "0.44,0,-0.02"; size: "0.22,0.20,0.22" } // as far as the hole that the plug leaves
    }
    SlidingPart { // pressed in and turned, it comes out: the spring leans on it
        id: strikerStop
        fittedTo: crank
        mass: 0.01; seatRadius: 0.22
        fittedAt: "0.47,0,-0.01"
        Stretch { name: "Turned"; turnsTo: "90,0,0"; byItself: true; time: 0.25 }
        Stretch { to: "0.60,0,-0.14"; turnsTo: "90,0,0"; letGo: Stretch.Home }
        freeWhen: crank.Off
        sounds: "screw"
        Lathe { material: "steel"; axis: -0.01; profile: [0.40,0, 0.40,0.016, 0.46,0.016, 0.46,0.04, 0.495,0.04, 0.495,0] }
        Block { material: "engraved"; width: 0.012; bevel: 0.001; corners: [0.492,-0.045, 0.497,0.025] }
        TouchBox { position: "0.49,0,-0.02"; size: "0.12,0.20,0.18" }
    }

    PistolMagazine {
        id: magazine
        lips: "0.36,0,-0.10"; capacity: 8; slope: 0.6; bottom: -1.11; wide: 0.125; single: true; slot: 0.04; pitch: 0.102
        Loft { // its foot, turned and carved
            material: "wood"; widths: [0.126, 0.146, 0.148, 0.148, 0.146, 0.126]; oval: [0.12]; round: 0.01; bevel: 0.006
            top: [0.586,-1.118, 1.078,-1.118]; bottom: [0.590,-1.190, 0.602,-1.206, 1.076,-1.206, 1.088,-1.190]
        }
        Pin { material: "wood"; x: 0.835; z: -1.162; profile: [-0.095,0, -0.095,0.020, -0.085,0.030, 0.085,0.030, 0.095,0.020, 0.095,0] }
    }

    PistolRounds {
        muzzle: -1.0
        extractor: claw; reachesRoundsWhen: upper.On; ramp: "0.26,0,-0.06"; rampAngle: "0,12,0"; ejectAngle: "0,20,0"
    }

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered && upperLock.Locked }
            Step { name: "chamber checked"; reaches: feed.Empty; still: upperLock.Locked; shows: [crank, rearLink, frontLink] }
            Step { brings: cover.Off && upper.Off; shows: [upperLock, cover, upper] }
            Step { brings: crankAxis.Off && crank.Off }
            Step { name: "striker out"; brings: strikerStop.Off && strikerSpring.Off && striker.Off; through: [crank, breechblock] }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "striker in"; brings: striker.On && strikerSpring.On && strikerStop.On; judgedWhen: strikerStop.On }
            Step { brings: crank.On && crankAxis.On }
            Step { name: "barrel on"; brings: upper.On && cover.On && upperLock.Locked }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, grips, upper, barrel]; edges: cover }
        SeeThrough { level: 2; glass: [cover, magazine]; edges: [breechblock, sear] }
    }
}
