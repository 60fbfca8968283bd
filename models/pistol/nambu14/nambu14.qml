import Armourer

// 230 mm from muzzle to knob, at 100 mm to a unit. The bore lies at z 0, the closed bolt's face at x 0, the muzzle at x -1.21.
// The grip leans back by 0.42 for each unit down.
ModelScene {
    cartridge: "8x22 Nambu"; mmPerUnit: 100
    RootDetail {
        id: frame; material: "rustblue"; position: "0.2,0,0.4"
        // two side walls, and what closes them in front, below and behind
        Milled { // thicker above, where the barrel runs, than round the grip
            thickness: 0.022; corners: 0.012; bevel: 0.006; round: 0.008
            section: [0.102,-1.20, 0.102,-0.296, 0.118,-0.232, 0.118,-0.115, 0.108,-0.083, 0.108,0.1]
            outline: [-0.24,-0.195, -0.315,-0.18, -0.345,-0.14, -0.335,-0.10, -0.30,-0.085, 0.83,-0.085, 0.885,-0.097, 0.905,-0.13,
                0.885,-0.165, 0.80,-0.20, 0.715,-0.25, 0.655,-0.32, 0.635,-0.40, 0.650,-0.52, 0.705,-0.69, 0.785,-0.88, 0.862,-1.05, 0.922,-1.17,
                0.442,-1.17, 0.382,-0.995, 0.31,-0.79, 0.225,-0.58, 0.155,-0.42, 0.115,-0.31, 0.07,-0.235, 0.01,-0.195]
        }
        Block { width: 0.18; bevel: 0.003; corners: [-0.17,-0.192, -0.105,-0.170] } // closed below up to the trigger
        Extrusion { width: 0.19; bevel: 0.004; round: 0.03
            outline: [-0.238,-0.193, -0.315,-0.18, -0.345,-0.14, -0.335,-0.10, -0.30,-0.09, -0.14,-0.09, -0.14,-0.195] }
        // front strap
        Strip { width: 0.175; thickness: 0.022; round: 0.04
            path: [0.02,-0.205, 0.08,-0.24, 0.126,-0.31, 0.166,-0.42, 0.236,-0.58, 0.321,-0.79, 0.393,-0.995, 0.453,-1.17] }
        // back strap
        Strip { width: 0.175; thickness: 0.022; round: 0.06
            path: [0.89,-0.13, 0.873,-0.158, 0.793,-0.189, 0.706,-0.24, 0.645,-0.315, 0.624,-0.40, 0.639,-0.52, 0.694,-0.69, 0.772,-0.87, 0.851,-1.05,
                0.910,-1.17] }
        // on these rails runs the barrel
        Extrusion { width: 0.022; middle: 0.1125; bothSides: true; bevel: 0.008; round: 0.01
            outline: [-0.13,-0.112, -0.10,-0.086, 0.84,-0.086, 0.875,-0.098, 0.885,-0.112] }
        Ejector { tip: "0.44,-0.05"; middle: 0.045 }
        Pin { x: -0.005; z: -0.145; radius: 0.015; length: 0.240 }
        // lanyard ring
        Strip { width: 0.022; thickness: 0.022; round: 0.1; path: [0.825,-0.19, 0.775,-0.225, 0.785,-0.310, 0.885,-0.310, 0.895,-0.225, 0.85,-0.18] }
        Marking { text: "N 47283"; x: 0.44; z: -0.16; y: -0.1185; height: 0.020 }
        Marking { text: "17.5"; x: 0.70; z: -0.16; y: -0.1185; height: 0.020 }
        Marking { text: "十四年式"; x: 0.62; z: -0.165; y: 0.1185; height: 0.022 }
        Marking { text: "火"; x: -0.235; z: -0.168; y: 0.1185; height: 0.02 }
        Marking { text: "安"; x: -0.05; z: -0.140; y: 0.1185; height: 0.02 }
        Loft { // narrow grooves between flat ribs; the catch lies in a hollow of them
            id: grips
            readonly property list<real> wide: [0.256, 0.284, 0.303, 0.315, 0.321, 0.322, 0.320, 0.316, 0.310]
            readonly property int pieces: 28 // a groove and a rib each; the first and the last are plain
            function between(place) {
                const at = Math.min(place * (wide.length - 1), wide.length - 1.001), i = Math.floor(at)
                return wide[i] + (wide[i + 1] - wide[i]) * (at - i)
            }
            material: "wood"; oval: [0.35, 0.65, 0.65, 0.65, 0.6]; bevel: 0.014
            widths: Array.from({length: 6 * pieces + 1}, (_, i) => between(i / 6 / pieces) - (i >= 9 && i < 6 * pieces - 8 ? 0.013 * [1, 0.1, 0, 0, 0,
                    0.1][i % 6] : 0))
            top: [0.645,-0.305, 0.622,-0.40, 0.636,-0.52, 0.691,-0.69, 0.769,-0.87, 0.846,-1.05, 0.890,-1.145]
            bottom: [0.240,-0.305, 0.242,-0.43, 0.200,-0.475, 0.205,-0.49, 0.243,-0.58, 0.328,-0.79, 0.402,-0.995, 0.456,-1.145]
        }
        PanelScrew { material: "rustblue"; at: "0.545,-0.76"; out: 0.168; r: 0.032 }
        Node { id: safetyPoint; position: "0.035,0,0" }              // as far back the barrel lets guard and knob go

        MagazineCatch { // it holds the trigger guard, too
            id: magazineCatch; material: "rustblue"
            drawsOut: true; letsGoWhen: false
            handsTo: triggerGuard; handsWhen: !magazine.On && triggerGuard.On
            position: "0.16,0.1,-0.40"; slidesTo: "0.16,0.07,-0.40"
            Pin { x: 0.19; z: -0.40; profile: [-0.11,0, -0.11,0.024, 0.06,0.024, 0.06,0.036, 0.14,0.036, 0.14,0] }
            Pin { checkered: true; x: 0.19; z: -0.40; profile: [0.13,0, 0.13,0.030, 0.143,0.030, 0.147,0.020, 0.149,0] }
            TouchBox { position: "0.19,0.12,-0.40"; size: "0.09,0.08,0.09" }
        }
        Trigger { // short of firing without a magazine
            id: trigger
            lockedWhen: !triggerGuard.On
            position: "-0.005,0,-0.145"; swings: [70,53]; blockedFraction: 0.24
            blockedWhen: safety.Safe || !magazine.On; disconnectsWhen: !bolt.Closed && !bolt.Off
            Loft { material: "rustblue"; widths: [0.06]; oval: [0.22]; top: [0.045,-0.13, 0.008,-0.22, 0.0,-0.30, -0.02,-0.37, -0.06,-0.43, -0.095,-0.455]
                bottom: [-0.05,-0.13, -0.075,-0.22, -0.065,-0.29, -0.07,-0.35, -0.095,-0.405, -0.115,-0.435] }
        }
        PiecePlate { // on the left: it holds the striker, until the trigger turns it down
            id: triggerBar; at: "0.25,0.082,-0.12"; swings: [44,40]; angles: "0,40,0"
            material: "steel"; width: 0.014; outline: [-0.03,-0.16, -0.03,-0.125, 0.25,-0.10, 0.56,-0.095, 0.57,-0.06, 0.60,-0.06, 0.60,-0.13, 0.25,-0.135]
        }
        DrivenPlate { id: disconnector; by: !trigger.connected; at: "0.02,0.06,-0.12"; swings: [40,52]; width: 0.014
            outline: [0.0,-0.14, 0.0,-0.10, 0.12,-0.095, 0.13,-0.115, 0.05,-0.14] }
        // pushed up by the magazine, it frees the trigger
        DrivenPlate { id: magazineSafety; by: magazine.On; at: "0.115,0,-0.3"; swings: [52,40]; width: 0.04
            outline: [0.10,-0.32, 0.095,-0.20, 0.115,-0.19, 0.125,-0.32] }
        DrivenStrip { // a leaf in the front strap: it brakes the magazine
            id: brakeSpring; by: magazine.On; at: "0.36,0,-0.80"; swings: [52,40]
            material: "steel"; width: 0.05; round: 0.05; path: [0.345,-0.80, 0.395,-0.92, 0.46,-1.03, 0.455,-1.07]
        }
        Toggle { // half a turn
            id: safety; material: "rustblue"
            position: "-0.18,0,-0.135"; clicksAt: 0.3 // also when it is only lifted
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 205; when: bolt.back < 0.09 } // as far as it lets the barrel back
            Pin { x: -0.18; z: -0.135; bevel: 0.006; profile: [0.10,0, 0.10,0.042, 0.141,0.042, 0.141,0] }
            Extrusion { width: 0.020; middle: 0.129; bevel: 0.008; round: 0.014
                outline: [-0.15,-0.158, -0.15,-0.112, -0.32,-0.12, -0.335,-0.135, -0.32,-0.15] }
            Pin { checkered: true; x: -0.312; z: -0.135; radius: 0.022; from: 0.12; to: 0.158 }
            TouchBox { position: "-0.26,0.13,-0.135"; size: "0.20,0.07,0.11" }
        }
        BoltCatch { // the empty magazine's follower stands in the bolt's way, as long as the magazine is in
            id: follower
            touchable: false; position: "0.30,0,-0.16"; slidesFrom: "0.30,0,-0.20"; slidesTo: "0.30,0,-0.16"
        }
    }

    Condition { id: guardPresses; when: triggerGuard.held && (triggerGuard.On || triggerGuard.Freed) }
    SlidingPart { // pressed in by the barrel's nose, held by the magazine catch
        id: triggerGuard; material: "rustblue"
        tableAt: "-1.5,0,-0.70"; mass: 0.03; seatRadius: 0.2
        fittedAt: "-0.09,0,-0.20"
        Stretch { name: "Freed"; to: "-0.09,0,-0.23"; clicksWhen: triggerGuard.heldThroughOther } // so far the catch lets it
        Stretch { to: "-0.09,0,-0.62" }
        lockedWhen: triggerGuard.On && !triggerGuard.held // only through its catch
        latches: [magazineCatch]
        leavesWhen: !magazine.On; closesWhen: !barrel.Between
        sounds: "latchHeavy"
        GuardBow { // its ends lie against frame and front strap
            width: 0.106; thickness: 0.030; bevel: 0.014; roots: [0.075, 0.050]; grows: 0.16
            line: [-0.280,-0.165, -0.300,-0.25, -0.303,-0.32, -0.286,-0.385, -0.252,-0.440, -0.205,-0.479, -0.148,-0.502, -0.080,-0.510, -0.012,-0.507,
                0.048,-0.492, 0.096,-0.464, 0.126,-0.415, 0.128,-0.355, 0.108,-0.300, 0.062,-0.228]
        }
        Extrusion { width: 0.085; bevel: 0.006; outline: [-0.27,-0.20, -0.265,-0.13, -0.225,-0.13, -0.225,-0.20] }
    }

    RecoilingBarrel { // with the tube in which the bolt runs
        id: barrel; material: "rustblue"
        recoils: 0.055
        tableAt: "-0.7,0,0.80"; mass: 0.35; seatRadius: 0.25
        fittedAt: "0,0,0"; givesWay: 0.7
        Stretch { name: "Forward"; to: "-0.20,0,0"; letGo: Stretch.Nearer }
        Stretch { to: "-0.27,0,0.18"; letGo: Stretch.Home }
        covers: true; leavesWhen: triggerGuard.Off && slideCap.Off && (bolt.Closed || bolt.Off) && !magazine.On
        handsTo: bolt; handsWhen: barrel.On && !bolt.Off && !(triggerGuard.Off && slideCap.Off && !magazine.On) // drawn back, it unlocks the bolt
        fitsWhen: slideLock.On && magazine.Off
        closesWhen: !triggerGuard.On; stopsAt: 0.85 // the guard's tongue stops its lug
        pushedHomeWhen: guardPresses // the guard's tongue pushes it home
        sounds: "latchHeavy"
        Lathe { profile: [-1.21,0.042, -1.21,0.052, -1.20,0.057, -0.60,0.066, -0.34,0.076, -0.325,0.088, -0.20,0.092, -0.185,0.093, -0.02,0.093, -0.02,0.043] }
        Extrusion { material: "nitrided"; width: 0.045; outline: [-1.16,0.05, -1.145,0.08, -1.03,0.08, -1.015,0.05] }
        Extrusion { material: "nitrided"; width: 0.028; bevel: 0.006; outline: [-1.13,0.075, -1.09,0.148, -1.065,0.148, -1.045,0.075] } // front sight
        Node { id: port; position: "0.10,0.02,0.12"; angles: "-10,0,0" } // cases fly along its z axis
        Piece {
            id: tube
            Way { id: chamberWay; from: "0,0,0"; to: "0.38,0,0" } // it keeps its round on the table, too
            SlideRails { from: -0.02; to: 0.81; low: -0.085; half: 0.1315 }
            Milled { // flat sides, a round back; open above for the cases, below for the rounds
                section: [0.1235,-0.085, 0.1235,-0.0500, 0.1228,-0.0318, 0.1208,-0.0138, 0.1175,0.0038, 0.1128,0.0208, 0.1070,0.0370, 0.0999,0.0523,
                    0.0918,0.0664, 0.0826,0.0793, 0.0726,0.0908, 0.0618,0.1007, 0.0502,0.1090, 0.0382,0.1155, 0.0257,0.1202, 0.0129,0.1230, 0,0.124]
                round: 0.002; thickness: 0.02; corners: 0.01
                outline: [-0.185,-0.085, -0.185,0.124, -0.03,0.124, -0.025,0.105, 0.455,0.105, 0.46,0.124, 0.82,0.124, 0.82,-0.085]
            }
        }
        Extrusion { width: 0.13; bevel: 0.006; round: 0.02; outline: [0.595,0.090, 0.635,0.150, 0.742,0.152, 0.752,0.090] } // rear sight
        Extrusion { width: 0.045; middle: 0.04; bothSides: true; bevel: 0.004; outline: [0.668,0.145, 0.690,0.174, 0.738,0.174, 0.742,0.145] }
        Block { width: 0.06; corners: [-0.16,-0.16, -0.10,-0.10] } // lug
    }

    Carrier { // locked to the barrel until that has recoiled
        id: bolt; material: "steel"
        fittedTo: barrel
        lockedWhen: barrel.Forward || barrel.Sliding
        tableAt: "0.9,0,1.20"; mass: 0.12
        stroke: Way { from: "0,0,0"; to: "0.46,0,0" }
        rate: 700; sprungWhen: (leftRecoilSpring.On || rightRecoilSpring.On) && !barrel.Off
        Catch { at: 0.39; when: follower.Up && magazine.On }
        FrontStop { on: safetyPoint; when: barrel.On && (guardPresses || (slideCap.held && !slideCap.Off)) }
        RearStop { at: 0.035; when: safety.Safe }
        fittedAt: "0.46,0,0"; Stretch { to: "0.84,0,0" }
        freeWhen: barrel.Off; fitsWhen: barrel.Off; pushedHomeWhen: barrel.held // in the hand the barrel tips, and what stands out of it slides in
        sounds: "lightSlide"
        Lathe { profile: [0,0.02, 0,0.085, 0.10,0.085, 0.10,0.074, 0.80,0.074, 0.80,0.092, 0.86,0.092, 0.86,0.06] }
        TubeWall { from: 0.09; to: 0.81; radius: 0.084; first: 6; last: 174 } // the recoil springs lie along its grooves
        TubeWall { from: 0.09; to: 0.81; radius: 0.084; first: -50; last: -130 }
        Block { width: 0.05; corners: [0.30,-0.115, 0.42,-0.07] } // notch for the locking block
        Node { id: springSeat; position: "0.48,0,0" }
        TouchBox { position: "0.86,0,0"; size: "0.10,0.16,0.22" }
        Driven { // its claw lies on the rim of the round in the chamber
            id: extractor
            by: !feed.Chambered
            position: "0.22,0,0.088"; homeAngles: "0,4,0"
            // snaps over the rim as that comes past
            PiecePlate { id: claw; at: "0.22,0,0.088"; swings: [0,4]; material: "steel"; width: 0.05; corners: [-0.03,0.08, 0.22,0.10] }
        }
    }

    SlidingPart { // pushed up by the frame, it joins bolt and barrel; in the recoiled barrel it falls
        id: slideLock
        fittedTo: barrel
        tableAt: "-0.75,0,0.30"; mass: 0.02; seatRadius: 0.2
        fittedAt: "0.36,0,-0.13"
        Stretch { name: "Turned"; turnsTo: "0,-35,0"; byItself: true }
        Stretch { to: "0.25,0,-0.45"; turnsTo: "0,-35,0"; letGo: Stretch.Onward }
        freeWhen: barrel.Off
        sounds: "latchLight"
        Block { visible: false; width: 0.11; corners: [0.28,-0.175, 0.45,-0.085] } // what lies on the table
        DrivenPlate {
            id: lockingBlock; by: barrel.back; led: [0.5,0, 1,1]; at: "0.42,0,-0.13"; swings: [40,28]; width: 0.08
            outline: [0.28,-0.175, 0.28,-0.10, 0.31,-0.085, 0.36,-0.085, 0.38,-0.11, 0.45,-0.115, 0.45,-0.165]
            Node { id: blockHeel; position: "0.435,0,-0.115" }
        }
        Spring { position: "0.435,0,-0.115"; angles: "0,270,0"; from: 0; to: 0.05; radius: 0.014; wire: 0.005; turns: 4; pressedBy: blockHeel } // on its heel
        Pin { material: "steel"; x: 0.42; z: -0.14; radius: 0.02; length: 0.11 }
    }

    SpringPart { // one on either side of the bolt, low: through glass the striker shows above it
        id: leftRecoilSpring
        fittedTo: barrel
        tableAt: "1.25,0,1.52"; mass: 0.01; seatRadius: 0.2
        fittedAt: "0.45,0.095,0.0"; drawnTo: "0.95,0.095,0.0"
        freeWhen: barrel.Off || bolt.Off; pushedHomeWhen: barrel.held
        Coil { by: bolt.back; when: !barrel.Off; from: 0.08; to: 0.76; pressedTo: 0.50; middle: 0.095; axis: -0.062; radius: 0.024; wire: 0.008; turns: 26 }
        TouchBox { position: "0.60,0.12,-0.09"; size: "0.34,0.05,0.12" } // down to the tube's edge, or fingers would take the other one
    }
    SpringPart {
        id: rightRecoilSpring
        fittedTo: barrel
        tableAt: "1.35,0,1.78"; mass: 0.01; seatRadius: 0.2
        fittedAt: "0.45,-0.095,0.0"; drawnTo: "0.95,-0.095,0.0"
        freeWhen: barrel.Off || bolt.Off; pushedHomeWhen: barrel.held
        Coil { by: bolt.back; when: !barrel.Off; from: 0.08; to: 0.76; pressedTo: 0.50; middle: -0.095; axis: -0.062; radius: 0.024; wire: 0.008; turns: 26 }
        TouchBox { position: "0.62,-0.12,0"; size: "0.38,0.05,0.30" } // looks out above and below the bolt, under which it lies
    }

    DrawnPart { // runs in the bolt
        id: striker
        fittedTo: bolt
        tableAt: "1.75,0,0.80"; mass: 0.02; seatRadius: 0.2
        fittedAt: "0.45,0,0"; drawnTo: "1.05,0,0"
        lockedWhen: !striker.Off && !strikerGuide.Off
        leavesWhen: strikerGuide.Off; freeWhen: !barrel.Sliding; pushedHomeWhen: barrel.held || strikerGuide.held
        Lathe { material: "steel"; profile: [0.62,0.048, 0.62,0.055, 0.74,0.055, 0.74,0.048] }
        TouchBox { position: "0.78,0,0"; size: "0.26,0.28,0.24" } // stands out of the tube, which hides it
        Hammer { // cocked as the action closes: the bolt runs on, the trigger bar keeps it back
            id: needle; material: "steel"
            touchable: false
            position: "0.56,0,0"; slidesTo: "0.67,0,0"
            loweredWhen: slideCap.Off; strikesWhen: barrel.On && strikerGuide.On // whose spring drives it
            cam: [0,0, 0.3,0.10]
            Sear { state: Hammer.Cocked; at: 0.08; when: !trigger.trips && !barrel.Sliding && !barrel.Off; part: triggerBar }
            soundMisFire: "soundDryFire"
            Lathe { profile: [0.008,0, 0.008,0.006, 0.05,0.008, 0.07,0.014, 0.50,0.014, 0.50,0.045, 0.76,0.045, 0.76,0.03, 0.52,0.03, 0.52,0] }
            Block { width: 0.03; middle: 0.05; bevel: 0.004; corners: [0.50,-0.075, 0.53,-0.02] }
        }
    }

    SpringPart { // guides the striker's spring
        id: strikerGuide
        fittedTo: bolt
        tableAt: "1.95,0,0.52"; mass: 0.01; seatRadius: 0.2
        fittedAt: "0.80,0,0"; drawnTo: "1.12,0,0"
        leavesWhen: slideCap.Off; fitsWhen: striker.On; pushedHomeWhen: barrel.held || slideCap.held
        Lathe { material: "steel"; profile: [0.60,0, 0.60,0.012, 0.84,0.012, 0.84,0.045, 0.90,0.045, 0.90,0] }
        Coil { by: needle.back; when: striker.On; from: 0.54; to: 0.84; pressedTo: 0.65; radius: 0.024; wire: 0.007; turns: 18 }
        TouchBox { position: "0.87,0,0"; size: "0.12,0.18,0.18" }
    }

    DrawnPart { // the knob behind the bolt
        id: slideCap; material: "lacquered"
        fittedTo: bolt
        tableAt: "2.35,0,1.18"; mass: 0.03; seatRadius: 0.22
        fittedAt: "0.90,0,0"; drawnTo: "1.06,0,0"; turnsTo: "350,0,0"; byItself: true; time: 0.7; handAngles: "0,0,0"
        leavesWhen: !bolt.fliesBack; fitsWhen: !bolt.Off && barrel.On
        sounds: "screw"
        Lathe { bevel: 0.006; profile: [0.825,0.06, 0.825,0.11, 0.85,0.119, 0.88,0.119, 0.885,0.108, 1.075,0.108, 1.085,0.10, 1.09,0.06, 1.09,0] }
        // three knurled rings
        Lathe { flutes: 44; depth: 0.0035; profile: [0.90,0.09, 0.90,0.119, 0.903,0.122, 0.942,0.122, 0.945,0.119, 0.945,0.09]; count: 3; step: "0.058,0,0" }
    }

    PistolMagazine {
        id: magazine
        tableAt: "2.1,0,0.1"
        clear: -0.83; lips: "0.40,0,-0.11"; capacity: 8; slope: 0.42; bottom: -1.17; length: 0.318; wide: 0.125; single: true; slot: 0.04; pitch: 0.106
        closesWhen: !barrel.Forward && !barrel.Sliding // which lies in its way
        Loft { // its foot, grooved for the fingers
            material: "steel"; widths: [0.110, 0.158, 0.172, 0.176, 0.176, 0.172, 0.158, 0.110]; oval: [0.4]; round: 0.03; bevel: 0.008
            top: [0.440,-1.171, 0.925,-1.171]; bottom: [0.440,-1.205, 0.458,-1.222, 0.500,-1.228, 0.890,-1.228, 0.925,-1.218, 0.940,-1.198]
        }
        Pressed { material: "steel"; y: 0.088; bothSides: true; line: [0.540,-1.192, 0.840,-1.192]; width: 0.008; out: -0.005; soft: 0.004; count: 2
            step: "0,0,-0.014" }
    }

    PistolRounds {
        muzzle: -1.21; muzzleSpeed: 300; box: "2.4,-0.07,-2.1"
        extractor: claw; reachesRoundsWhen: !barrel.Off; ramp: "0.26,0,-0.06"; ejectAngle: "0,20,0"
    }

    GameController {
        id: gun
        TakeApart {
            still: bullet.Unfired && feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: bolt }
            Step { brings: slideCap.Off && triggerGuard.Off; ignores: [striker, strikerGuide] }
            Step { brings: barrel.Off }
            Step { name: "bolt out"; brings: strikerGuide.Off && striker.Off && slideLock.Off && leftRecoilSpring.Off && rightRecoilSpring.Off && bolt.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "bolt in"; brings: bolt.On && slideLock.On && leftRecoilSpring.On && rightRecoilSpring.On; ignores: [striker, strikerGuide] }
            Step { brings: barrel.On; judgedWhen: barrel.Forward && triggerGuard.On }
            Step { name: "knob and guard on"; brings: striker.On && strikerGuide.On && slideCap.On && triggerGuard.On
                judgedWhen: slideCap.On && triggerGuard.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, grips]; edges: [barrel, tube] }
        SeeThrough { level: 2; glass: [barrel, tube]; edges: [magazine, triggerGuard, slideCap, bolt, safety] }
    }
}
