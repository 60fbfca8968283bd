import Armourer

// 312 mm from muzzle to butt, at 100 mm to a unit. The bore lies at z 0, the closed bolt's face at x 0, the muzzle at x -1.40.
ModelScene {
    cartridge: "7.63x25"; mmPerUnit: 100
    RootDetail { // what stays when the frame is taken off behind: barrel and receiver, one piece, which recoil in that
        id: root
        position: "-0.1,0,0.45" // its left side up: there is the safety
        Node { id: port; position: "0.12,0,0.10"; angles: "-10,0,0" } // cases fly along its z axis
        Pin { material: "rustblue"; x: -0.18; z: -0.05; radius: 0.01; length: 0.1 }
        Driven { // slides with the bolt as far as that is locked to it
            id: receiver; material: "rustblue"
            by: bolt.back; led: [0,0, 0.1,1]; when: grip.On
            position: "0,0,0"; slidesTo: "0.045,0,0"
            Node {
                id: barrel
                Lathe { bevel: 0.003; profile: [-1.40,0.039, -1.40,0.050, -1.394,0.055, -0.64,0.064, -0.56,0.066, -0.50,0.070, -0.45,0.077, -0.41,0.083,
                        -0.34,0.085, -0.02,0.085, -0.02,0.045] }
                Extrusion { width: 0.03; outline: [-1.39,0.045, -1.385,0.07, -1.365,0.128, -1.335,0.132, -1.29,0.045] } // front sight
            }
            // square, open above for the rounds and the cases
            Milled { // its upper edges are planed off
                thickness: 0.028; corners: 0.006; bevel: 0.004; section: [0.106,-0.15, 0.106,0.048, 0.084,0.098, 0.084,0.15]
                cuts: [-0.365,0.090,0, -0.365,0.090,1, -0.31,0.106,0] // its front runs into the barrel
                outline: [-0.295,-0.10, -0.345,-0.078, -0.36,-0.045, -0.36,0.062, -0.345,0.083, -0.31,0.092, 0.0,0.092, 0.05,0.035, 0.44,0.035, 0.48,0.095,
                    1.04,0.095, 1.06,0.07, 1.06,-0.10]
            }
            Extrusion { width: 0.164; bevel: 0.006
                outline: [-0.293,-0.099, -0.340,-0.077, -0.354,-0.045, -0.354,0.062, -0.34,0.086, -0.305,0.096, -0.01,0.096, -0.01,-0.10] }
            Extrusion { width: 0.164; bevel: 0.006; outline: [0.48,0.05, 0.48,0.105, 1.04,0.105, 1.057,0.07, 1.057,0.05] }
            Block { width: 0.208; bevel: 0.003; corners: [0.0,0.0, 0.44,0.012] }
            Block { material: "engraved"; width: 0.010; middle: 0.1018; bothSides: true; bevel: 0; corners: [0.518,-0.024, 0.602,0.029] } // the bolt stop's slot
            Marking { text: "140925"; x: -0.145; z: -0.002; y: 0.1068; height: 0.020 }
            // the sight, with a slider on its leaf
            Extrusion { width: 0.10; round: 0.01
                outline: [0.50,0.10, 0.503,0.128, 0.515,0.139, 0.535,0.141, 0.555,0.134, 0.94,0.140, 0.975,0.172, 1.005,0.172, 1.012,0.10] }
            Block { material: "royalblue"; width: 0.13; bevel: 0.004; round: 0.008; corners: [0.665,0.116, 0.735,0.152] }
            Pin { x: 0.700; z: 0.132; radius: 0.013; length: 0.168; flutes: 12 } // by which it slides
        }
    }

    Condition { id: latchOpen; when: hammer.Cocked && !hammer.held && heldLatch.pressed }
    SlidingPart { // the frame: grip, trigger and magazine. It runs off behind
        id: grip; material: "rustblue"
        mass: 0.45; seatRadius: 0.6
        fittedAt: "0.9,0,-0.3"; givesWay: 0.9
        Stretch { name: "Unlatched"; to: "0.98,0,-0.3"; fingerWay: "0.06,0,-0.04"; letGo: Stretch.Nearer }
        Stretch { to: "1.60,0,-0.3"; fingerWay: "0.22,0,-0.15"; when: magazine.Off }
        latches: [gripLock]
        leavesWhen: latchOpen; pushedOutWhen: latchOpen
        fitsWhen: innerBlock.On && magazine.Off
        sounds: "latchHeavy"
        Milled { // its side walls, down to the floor of the magazine, milled out between ribs
            thickness: 0.024; corners: 0.02; section: [0.121,-0.80, 0.121,-0.067, 0.112,-0.0545, 0.112,0.10]
            cuts: [1.10,0.121,0, 1.10,0.121,1, 1.345,0.106,0] // it grows narrower toward the hammer
            outline: [0.035,-0.70, 0.0,-0.67, -0.005,-0.17, -0.03,-0.135, -0.27,-0.13, -0.30,-0.095, -0.285,-0.055, 1.20,-0.055, 1.240,-0.057, 1.275,-0.065,
                1.304,-0.080, 1.327,-0.101, 1.341,-0.128, 1.345,-0.158, 1.340,-0.187, 1.328,-0.212, 1.314,-0.232, 1.306,-0.25, 0.96,-0.25, 0.89,-0.215,
                0.47,-0.215, 0.425,-0.25, 0.412,-0.66, 0.385,-0.70]
            holes: [[0.03,-0.155, 0.03,-0.10, 0.38,-0.10, 0.38,-0.155], [0.50,-0.185, 0.50,-0.095, 1.02,-0.095, 1.02,-0.185],
                [0.045,-0.635, 0.045,-0.21, 0.365,-0.21, 0.365,-0.635]]
        }
        // the floor between them
        Extrusion { width: 0.008; middle: 0.091; bothSides: true; bevel: 0; outline: [0.02,-0.65, 0.02,-0.08, 1.04,-0.08, 1.04,-0.20, 0.39,-0.20, 0.39,-0.65] }
        // the floor under the barrel's root
        Extrusion { width: 0.205; bevel: 0.003; round: 0.01; outline: [-0.288,-0.104, -0.270,-0.1285, -0.03,-0.1335, 0.015,-0.165, 0.015,-0.104] }
        Strip { width: 0.216; thickness: 0.024; path: [-0.02,-0.145, 0.007,-0.18, 0.012,-0.66, 0.035,-0.69] }
        Strip { width: 0.216; thickness: 0.024; round: 0.03; path: [0.40,-0.67, 0.412,-0.255, 0.47,-0.203, 0.89,-0.203, 0.96,-0.24] }
        Strip { width: 0.216; thickness: 0.024; round: 0.04
            path: [1.25,-0.073, 1.30,-0.092, 1.325,-0.12, 1.333,-0.155, 1.324,-0.185, 1.305,-0.213, 1.27,-0.24] }
        Extrusion { // the trigger guard: a small round bow from the magazine to the grip
            width: 0.108; bevel: 0.014; round: 0.02
            outline: [0.4,-0.205, 0.4,-0.381, 0.424,-0.438, 0.436,-0.485, 0.459,-0.524, 0.491,-0.555, 0.533,-0.579, 0.584,-0.596, 0.646,-0.604, 0.73,-0.604,
                0.792,-0.596, 0.843,-0.579, 0.885,-0.555, 0.917,-0.524, 0.94,-0.485, 0.952,-0.438, 0.957,-0.381, 0.968,-0.345, 1.03,-0.327, 1.03,-0.205]
            holes: [0.918,-0.395, 0.912,-0.335, 0.892,-0.292, 0.860,-0.262, 0.817,-0.244, 0.76,-0.234, 0.688,-0.232, 0.616,-0.234, 0.559,-0.244, 0.516,-0.262,
                0.484,-0.292, 0.464,-0.335, 0.456,-0.395, 0.461,-0.455, 0.481,-0.498, 0.514,-0.531, 0.558,-0.554, 0.614,-0.569, 0.688,-0.575, 0.762,-0.569,
                0.818,-0.554, 0.862,-0.531, 0.895,-0.498, 0.914,-0.455]
        }
        Marking { text: "WAFFENFABRIK MAUSER"; x: 0.76; z: -0.124; y: -0.0958; height: 0.020 }
        Marking { text: "OBERNDORF A. NECKAR"; x: 0.76; z: -0.158; y: -0.0958; height: 0.020 }
        Node { // the broomstick: two wooden scales on a steel frame, which shows as a strap in front and behind
            id: gripInner
            Loft {
                widths: [0.15]; oval: [0.5]; round: 0.25; bevel: 0.02
                top: [1.315,-0.215, 1.278,-0.290, 1.290,-0.400, 1.356,-0.586, 1.434,-0.772, 1.504,-0.958, 1.537,-1.051, 1.547,-1.116,
                    1.532,-1.167, 1.495,-1.207, 1.441,-1.234]
                bottom: [0.967,-0.235, 1.024,-0.340, 1.061,-0.456, 1.092,-0.605, 1.110,-0.772, 1.124,-0.930, 1.141,-1.051, 1.167,-1.130, 1.213,-1.189, 1.278,-1.230,
                    1.350,-1.243]
            }
            GroovedPanels {
                id: gripPanels
                material: "wood"; widths: [0.215, 0.225, 0.243, 0.265, 0.285]; oval: [0.6]; round: 0.2; bevel: 0.012
                top: [1.256,-0.249, 1.250,-0.320, 1.272,-0.419, 1.334,-0.586, 1.412,-0.772, 1.482,-0.958, 1.512,-1.042, 1.518,-1.102,
                    1.504,-1.147, 1.471,-1.181, 1.426,-1.204]
                bottom: [0.980,-0.249, 1.034,-0.350, 1.072,-0.456, 1.104,-0.605, 1.123,-0.772, 1.138,-0.930, 1.158,-1.046, 1.187,-1.116, 1.231,-1.167, 1.291,-1.200,
                    1.354,-1.211]
                first: -0.345; grooves: 31; spacing: 0.0260
            }
            PanelScrew { material: "rustblue"; at: "1.260,-0.698"; out: 0.132; r: 0.030 }
            Strip { width: 0.024; thickness: 0.024; round: 0.1; path: [1.386,-1.209, 1.367,-1.321, 1.477,-1.321, 1.466,-1.209] }
        }
        Trigger {
            id: trigger
            lockedWhen: !grip.On
            position: "0.77,0,-0.11"; swings: [70,55]; blockedFraction: 0.2
            blockedWhen: !safety.Fire; disconnectsWhen: !bolt.Closed && !bolt.Off
            Loft { material: "royalblue"; widths: [0.06]; oval: [0.5]; top: [0.8,-0.18, 0.775,-0.27, 0.76,-0.34, 0.73,-0.4, 0.685,-0.45, 0.645,-0.47]
                bottom: [0.71,-0.18, 0.69,-0.27, 0.69,-0.33, 0.67,-0.385, 0.64,-0.43, 0.62,-0.445] }
        }
        // a leaf that takes the trigger home
        LeafSpring { id: triggerSpring; by: trigger.pulled; bends: 6; width: 0.035; path: [1.03,-0.205, 0.92,-0.185, 0.8,-0.15] }
        Piece { // below the hammer: pressed up, it lets the frame go
            id: gripLock
            position: "1.30,0,-0.17"; swings: [40,28]; angles: "0,40,0"
            Release { // with the hammer down it gives no more than a hair
                id: heldLatch
                lockedWhen: !grip.On; handsTo: grip; handsWhen: hammer.Cocked
                position: "1.30,0,-0.17"; swings: [40,38]
                soundPressed: "latchLight"
                Extrusion { material: "rustblue"; width: 0.07; bevel: 0.006; round: 0.012
                    outline: [1.22,-0.20, 1.22,-0.14, 1.30,-0.112, 1.365,-0.118, 1.38,-0.15, 1.35,-0.16, 1.32,-0.20] }
                TouchBox { position: "1.31,0,-0.17"; size: "0.24,0.28,0.16" }
            }
            Node { id: gripLockToe; position: "1.24,0,-0.20" }
        }
        Spring { position: "1.24,0,-0.20"; angles: "0,90,0"; from: 0; to: 0.10; radius: 0.018; wire: 0.007; turns: 6; pressedBy: gripLockToe }
        MagazineCatchPlate { // a stud in front of the floor
            id: magazineCatch; lockedWhen: !grip.On; at: "0.365,0,-0.70"; slidesBy: "0,0,0.015"
            material: "rustblue"; width: 0.06; round: 0.01; corners: [0.345,-0.730, 0.375,-0.70]
            TouchBox { position: "0.36,0,-0.745"; size: "0.08,0.24,0.05" }
        }
    }

    Magazine { // its floor with spring, follower and rounds: the rest of it is the frame
        id: magazine
        fittedTo: grip
        mass: 0.04; seatRadius: 0.2
        fittedAt: "0.17,0,-0.69"; givesWay: 0.9
        Stretch { name: "Unlatched"; to: "0.14,0,-0.69"; fingerWay: "-0.05,0,0"; letGo: Stretch.Nearer }
        Stretch { to: "0.14,0,-1.25" } // follower and rounds have to pass down through the frame
        latches: [magazineCatch]
        closesWhen: !grip.Sliding
        sounds: "steelMagazine"
        Extrusion { material: "rustblue"; width: 0.238; bevel: 0.007; round: 0.008; outline: [0.030,-0.7185, 0.018,-0.7015, 0.400,-0.7015, 0.388,-0.7185] }
        Block { material: "rustblue"; width: 0.180; bevel: 0.002; corners: [0.035,-0.704, 0.385,-0.688] } // its rim reaches into the frame
        Block { visible: false; width: 0.236; corners: [0.003,-0.718, 0.41,-0.20] } // what lies on the table
        Driven { // relaxed, the spring holds it a little above the floor
            id: followerFrame
            by: magazine.Off && rounds.Empty
            position: "0,0,-0.17"; slidesTo: "0,0,-0.47"
            DrivenPlate { // rises as the rounds leave
                id: follower; by: rounds.count; led: [0,0, 10,1]; at: "0,0,-0.17"; slidesBy: "0,0,-0.48"; width: 0.16; bevel: 0.008
                corners: [0.03,-0.195, 0.38,-0.175]
                // the last round lies beside its step
                Extrusion { width: 0.07; middle: 0.04; bevel: 0.008; round: 0.01; outline: [0.03,-0.18, 0.03,-0.155, 0.36,-0.155, 0.38,-0.18] }
            }
        }
        // level with the follower
        Node { position: "0.2,0,-0.17"; angles: "0,90,0"; Spring { from: 0.03; to: 0.52; radius: 0.07; wire: 0.014; turns: 8; pressedBy: follower } }
        stack: TopLoadedStack {
            id: rounds
            position: "0.38,0,-0.135" // base of the top round
            capacity: 10; pitch: 0.05; side: 0.043; open: true
            openWhen: magazine.On && bolt.back > 0.85 // with the bolt behind the rounds
        }
    }
    Carrier {
        id: bolt; material: "steel"
        lockedWhen: !grip.On && !innerBlock.Off
        mass: 0.15
        stroke: Way { from: "0,0,0"; to: "0.49,0,0" }
        rate: 900; sprungWhen: recoilSpring.On && boltLock.On
        Catch { at: 0.445; when: rounds.Empty && magazine.On && grip.On && !feed.Feeding } // the follower stands in its way
        Catch { at: 0.445; when: !clip.Off } // a clip stands in its way
        fittedAt: "0.49,0,0"; Stretch { to: "1.29,0,0" }
        freeWhen: boltLock.Off
        sounds: "lightSlide"
        Extrusion { // notched below for the two teeth of its lock
            width: 0.13; bevel: 0.010; holes: [0.52,-0.02, 0.60,-0.02, 0.60,0.025, 0.52,0.025]
            outline: [0,-0.075, 0,0.062, 1.12,0.062, 1.12,-0.075, 0.82,-0.075, 0.82,-0.045, 0.74,-0.045, 0.74,-0.075, 0.68,-0.075, 0.68,-0.045, 0.60,-0.045, 0.60,-0.075]
        }
        // grooved ears
        Loft { widths: [0.236, 0.252, 0.256, 0.250]; oval: [0.3]; top: [1.072,0.074, 1.168,0.086]; bottom: [1.072,-0.045, 1.168,-0.045] }
        Pressed { y: 0.126; bothSides: true; line: [1.090,-0.030, 1.090,0.062]; width: 0.009; out: -0.007; soft: 0.003; count: 5; step: "0.0155,0,0" }
        Driven { // its claw lies on the rim of the round in the chamber
            id: extractor
            by: !feed.Chambered
            position: "0.28,0,0.065"; homeAngles: "0,1.5,0"
            // snaps over the rim as that comes past
            PiecePlate { id: claw; at: "0.28,0,0.065"; swings: [0,4]; material: "steel"; width: 0.05
                outline: [-0.03,0.052, -0.03,0.072, 0.28,0.072, 0.28,0.055] }
        }
    }

    DrawnPart { // its two teeth reach into the bolt from below, until the barrel has recoiled and drawn it off its ramp
        id: breechLock
        mass: 0.03; seatRadius: 0.22
        fittedAt: "0.72,0,-0.12"; drawnTo: "0.72,0,-0.31"; turnsTo: "0,-12,0"; letGo: Stretch.Home
        leavesWhen: innerBlock.Off
        sounds: "latchLight"
        Pin { material: "steel"; x: 0.84; z: -0.145; radius: 0.02; length: 0.12 }
        Block { visible: false; width: 0.12; corners: [0.58,-0.215, 0.89,-0.07] } // what lies on the table
        DrivenPlate { // once the barrel has recoiled
            id: lockTeeth; by: bolt.back; when: !breechLock.Off; led: [0.05,0, 0.1,1]; at: "0.84,0,-0.145"; swings: [40,34]
            width: 0.10; outline: [0.58,-0.17, 0.58,-0.095, 0.62,-0.07, 0.66,-0.07, 0.67,-0.095, 0.75,-0.095, 0.76,-0.07, 0.80,-0.07, 0.82,-0.10, 0.88,-0.14,
                0.86,-0.18, 0.70,-0.15]
        }
        DrivenPlate { // hangs from the lock's rear and takes the mainspring along: the barrel recoils against that, too
            id: shackle; by: bolt.back; when: !breechLock.Off; led: [0,0, 0.1,1]; at: "0.84,0,-0.145"; swings: [40,22]
            width: 0.12; outline: [0.815,-0.165, 0.815,-0.125, 0.865,-0.125, 0.89,-0.20, 0.85,-0.215]
        }
        DrivenPlate { // drawn back with the lock, it parts sear and trigger
            id: disconnector; by: bolt.back; when: !breechLock.Off; led: [0,0, 0.1,1]; at: "0.8,0.062,-0.1"; slidesBy: "0.045,0,0"
            width: 0.014; outline: [0.70,-0.13, 0.70,-0.10, 0.86,-0.10, 0.89,-0.12, 0.86,-0.135]
        }
    }

    DrawnPart { // hammer, sear and safety, all on one block
        id: innerBlock
        mass: 0.12; seatRadius: 0.25
        fittedAt: "1.05,0,-0.15"; drawnTo: "1.05,0,-0.30"; letGo: Stretch.Nearer
        leavesWhen: grip.Off; fitsWhen: breechLock.On && boltLock.On && firingPin.On && bolt.On
        sounds: "latchHeavy"
        Extrusion { material: "rustblue"; width: 0.17; bevel: 0.006; round: 0.01
            outline: [0.70,-0.20, 0.70,-0.155, 0.90,-0.14, 0.93,-0.095, 1.12,-0.095, 1.14,-0.14, 1.24,-0.14, 1.30,-0.12, 1.30,-0.20]
            holes: [0.95,-0.18, 0.95,-0.12, 1.17,-0.12, 1.17,-0.18] }
        RidingSear {
            id: sear; at: "1.05,0,-0.16"; led: [0.15,0, 0.3,0.7, 0.75,1, 0.79,0]
            outline: [0.90,-0.185, 0.90,-0.165, 1.04,-0.14, 1.14,-0.125, 1.155,-0.145, 1.06,-0.175]
            Node { id: searTip; position: "0.915,0,-0.165" }
        }
        // under the block's roof
        Spring { position: "0.915,0,-0.165"; angles: "0,270,0"; from: 0; to: 0.055; radius: 0.014; wire: 0.005; turns: 5; pressedBy: searTip }
        Hammer {
            id: hammer; material: "rustblue"
            lockedWhen: !innerBlock.On || !grip.On
            position: "1.22,0,-0.115"; swings: [40,108]
            strikesWhen: safety.Fire && firingPin.On; carrierReachesWhen: innerBlock.On
            cam: [0,40, 0.4,108]
            Sear { state: Hammer.Cocked; at: 94; when: !trigger.trips || !grip.On; part: sear }
            Sear { state: Hammer.Safe; at: 47; when: safety.Safe; lifts: true; sound: "" }
            soundMisFire: "soundDryFire"
            Extrusion { // with a ring for the thumb
                width: 0.078; bevel: 0.012; round: 0.03; slots: [1.283,0.062, 1.283,0.062, 0.048]
                outline: [1.18,-0.15, 1.205,-0.05, 1.206,0.025, 1.220,0.048, 1.225,0.085, 1.247,0.112, 1.283,0.122, 1.319,0.112, 1.341,0.085, 1.343,0.050,
                    1.322,0.015, 1.305,-0.015, 1.298,-0.06, 1.29,-0.15]
            }
        }
        // the hammer presses it into the mainspring
        DrivenRod { id: springPin; by: hammer.back; at: "1.13,0.05,-0.15"; slidesBy: "-0.07,0,0"
            profile: [1.13,0, 1.13,0.024, 1.145,0.024, 1.145,0.012, 1.21,0.012, 1.21,0] }
        Spring { from: 1.13; to: 0.955; axis: -0.15; middle: 0.05; radius: 0.02; wire: 0.008; turns: 13; pressedBy: springPin }
        Toggle { // beside the hammer: up is safe
            id: safety; material: "royalblue"
            lockedWhen: !innerBlock.On || !grip.On
            position: "1.10,0,-0.10"
            Notch { name: "Fire"; at: 60 }
            Notch { name: "OnMiddle"; at: 45 }
            Notch { name: "Safe"; at: 30 }
            ForgedLever {
                wall: 0.120; flat: 0.015
                top: [1.062,-0.094, 1.068,-0.076, 1.084,-0.065, 1.102,-0.063, 1.140,-0.070, 1.335,-0.100]
                bottom: [1.062,-0.106, 1.068,-0.124, 1.084,-0.135, 1.102,-0.137, 1.120,-0.136, 1.140,-0.124, 1.290,-0.125, 1.335,-0.122]
            }
            Pin { x: 1.32; z: -0.11; bevel: 0.003; profile: [0.12,0, 0.12,0.030, 0.150,0.030, 0.150,0] }
            Pin { checkered: true; x: 1.32; z: -0.11; bevel: 0.002; profile: [0.14,0.012, 0.14,0.028, 0.156,0.024, 0.158,0.014, 0.14,0.012] } // its ring
            TouchBox { position: "1.31,0.13,-0.09"; size: "0.13,0.08,0.10" } // clear of the latch below it
        }
    }

    SlidingPart { // pressed in and turned, it leaves the bolt
        id: firingPin
        fittedTo: bolt
        mass: 0.02; seatRadius: 0.2
        fittedAt: "1.16,0,0"
        Stretch { name: "Turned"; to: "1.13,0,0"; turnsTo: "90,0,0"; time: 0.25; byItself: true }
        Stretch { to: "1.9,0,0"; jumpsTo: 0.12 }
        leavesWhen: innerBlock.Off
        sounds: "latchLight"
        DrivenRod { // the fallen hammer keeps it pressed in; drawn back, it lets its spring return it
            id: needle; by: hammer.back; when: innerBlock.On; led: [0,1, 0.05,0]; at: "1.16,0,0"; slidesBy: "-0.018,0,0"
            profile: [0.012,0, 0.012,0.008, 0.06,0.010, 0.08,0.018, 0.80,0.018, 0.80,0.028, 1.16,0.028, 1.175,0.028, 1.205,0.028, 1.205,0]
            Block { width: 0.075; bevel: 0.004; corners: [1.12,-0.02, 1.18,0.02] }
        }
        Spring { from: 0.80; to: 0.30; radius: 0.026; wire: 0.007; turns: 20; pressedBy: needle }
        TouchBox { position: "1.18,0,0.01"; size: "0.10,0.34,0.18" }
    }

    DrawnPart { // a key through bolt and receiver, on which the recoil spring leans
        id: boltLock
        fittedTo: bolt
        tableAngles: "90,0,0"; mass: 0.02; seatRadius: 0.35
        fittedAt: "0.56,0,0.0"; drawnTo: "0.56,0.42,0.0"; byItself: true
        freeWhen: firingPin.Off; fitsWhen: bolt.On
        sounds: "pin"
        Block { width: 0.22; bevel: 0.006; round: 0.008; corners: [0.525,-0.018, 0.595,0.023] }
        TouchBox { position: "0.56,0,0.0"; size: "0.16,0.28,0.30" } // also where it has slipped into the receiver
    }

    SpringPart { // in the bolt, in front of the key
        id: recoilSpring
        fittedTo: bolt
        mass: 0.01; seatRadius: 0.25
        fittedAt: "0.80,0,-0.04"; drawnTo: "1.4,0,-0.04"
        freeWhen: boltLock.Off && firingPin.Off; pushedHomeWhen: !boltLock.Off
        Coil { by: bolt.back; when: boltLock.On; from: 0.62; to: 1.06; pressedTo: 0.95; axis: -0.04; radius: 0.026; wire: 0.009; turns: 18 }
        Lathe { material: "steel"; axis: -0.04; profile: [1.06,0, 1.06,0.03, 1.08,0.03, 1.08,0.018, 1.20,0.018, 1.20,0] }
        TouchBox { position: "1.18,0,-0.04"; size: "0.10,0.30,0.14" } // it looks out of the bolt behind
    }

    StripperClip {
        id: clip; material: "steel";
        fitsWhen: grip.On && bolt.back > 0.9; pushedOutWhen: !grip.On; closesWhen: grip.On // without the frame it slides up, and falls off
        mass: 0.08
        fittedAt: "0.38,0,0.16"; seatRadius: 0.36
        Stretch { to: "0.38,0,0.40"; letGo: Stretch.Home }
        pitch: 0.1; capacity: 10
        column: Node { position: "0.38,0,0.0" }
        Block { width: 0.10; bevel: 0.002; corners: [0.38,-0.05, 0.395,0.98] }
        Block { width: 0.008; middle: 0.052; bothSides: true; bevel: 0.001; corners: [0.355,-0.05, 0.395,0.98] }
    }
    AmmoBox { position: "-2.45,-0.07,-1.4" }

    PistolCases {}
    Shot { sound: "shotPistol"; flash: 0.9; from: "-0.2,0,0"; muzzle: "-1.40,0,0" }
    Feed {
        id: feed; recoilDriven: true
        extractor: claw
        reachesRoundsWhen: grip.On
        ramp: "0.26,0,-0.07"; ejectsAt: 0.42; rampAngle: "0,10,0"; ejectAngle: "0,20,0"; muzzleSpeed: 450
    }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: bullet.Unfired; ignores: feed }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: [bolt, hammer] }
            Step { brings: grip.Off }
            Step { brings: innerBlock.Off && breechLock.Off }
            Step { brings: firingPin.Off }
            Step { brings: boltLock.Off }
            Step { brings: recoilSpring.Off && bolt.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: recoilSpring.On && bolt.On }
            Step { brings: boltLock.On }
            Step { brings: firingPin.On }
            Step { brings: breechLock.On && innerBlock.On }
            Step { brings: grip.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [grip, gripPanels, gripInner]; edges: [barrel, receiver] }
        SeeThrough { level: 2; glass: [magazine, barrel, receiver]; edges: [bolt, innerBlock] }
    }
}
