import Armourer

// 823 mm from the muzzle (x -1.50) to the drawn out butt; the bore lies at z 0, the closed bolt's face at x 0. The darts are as
// long as a hand, so the bolt runs back 176 mm to get behind them.
ModelScene {
    cartridge: "5.66x39"; material: "nitrided";
    RootDetail {
        id: receiver
        showsRightSide: true // there are handle, selector and ejection port
        Pin { material: "engraved"; x: 1.16; z: -0.07; radius: 0.027; from: -0.08; to: -0.0955; count: 2; step: "0.195,0,0.115" } // both its pins
        Node {
            id: walls
            Extrusion { width: 0.018; middle: 0.086; bevel: 0.004; round: 0.02
                outline: [-0.10,-0.150, -0.10,0.075, 1.38,0.075, 1.40,0.05, 1.40,-0.185, 0.90,-0.185, 0.88,-0.150] }
            // lower where the handle runs
            Extrusion { width: 0.018; middle: -0.086; bevel: 0.004; round: 0.02
                outline: [-0.10,-0.150, -0.10,0.075, 0.12,0.075, 0.14,0.015, 1.31,0.015, 1.33,0.075, 1.38,0.075, 1.40,0.05, 1.40,-0.185, 0.90,-0.185,
                    0.88,-0.150] }
            Extrusion { width: 0.19; bevel: 0.008; round: 0.02; outline: [1.385,-0.185, 1.385,0.020, 1.42,0.015, 1.42,-0.175] }
            Block { width: 0.16; bevel: 0.004; corners: [0.90,-0.190, 1.40,-0.172] }
            Block { width: 0.184; bevel: 0.001; corners: [-0.10,-0.1505, 0.065,-0.134] } // closed below, as far as the
            Block { width: 0.20; bevel: 0.006; round: 0.012; corners: [0.06,-0.165, 0.10,-0.125] } // lip of the magazine's well
            Pin { x: 0.98; z: -0.08; radius: 0.012; length: 0.196; count: 2; step: "0.24,0,0.02" }
            Pressed { y: 0.095; bothSides: true; line: [0.20,-0.110, 0.82,-0.110]; width: 0.040; out: -0.012; soft: 0.014 } // grooves stiffen the sheet
            Pressed { y: 0.095; bothSides: true; line: [0.16,-0.138]; width: 0.016; out: -0.0015; soft: 0.006; count: 8; step: "0.088,0,0" } // spot welds
            Pin { x: 0.93; z: -0.140; bevel: 0.006; radius: 0.015; length: 0.202 } // rivets
            Pin { x: -0.05; z: -0.105; bevel: 0.006; radius: 0.015; length: 0.202; count: 3; step: "0,0,0.062" }
        }
        Lathe { axis: -0.145; middle: 0.118; bothSides: true; profile: [1.25,0.020, 1.25,0.030, 1.40,0.030, 1.40,0.020] } // guides of the butt's rods
        // holds the barrel
        Extrusion { width: 0.16; bevel: 0.012; round: 0.02; outline: [-0.14,-0.10, -0.14,0.155, 0.09,0.155, 0.12,0.07, 0.12,-0.02, 0.05,-0.06, 0.04,-0.10]
            holes: [-0.15,-0.036, -0.15,0.036, 0.13,0.036, 0.13,-0.036] }
        Block { width: 0.176; bevel: 0.008; round: 0.02; corners: [-0.155,-0.145, -0.085,0.072] } // closes the front
        Marking { material: "engraved"; text: "АПС"; x: 0.20; z: -0.075; y: -0.0955; height: 0.028 }
        Marking { text: "0173"; x: 0.42; z: -0.075; y: -0.0955; height: 0.022 }
        Marking { text: "О"; x: 0.978; z: -0.004; y: -0.0955; height: 0.018 }
        Marking { text: "АВ"; x: 0.952; z: -0.070; y: -0.0955; height: 0.018 }
        Marking { text: "ПР"; x: 0.974; z: -0.150; y: -0.0955; height: 0.018 }
        Node {
            id: barrel
            Lathe { profile: [0.0,0.028, 0.0,0.046, -0.14,0.046, -0.15,0.040, -0.70,0.037, -1.20,0.033, -1.50,0.032, -1.50,0.0145] }
            Lathe { profile: [-1.02,0.035, -1.02,0.052, -0.87,0.052, -0.87,0.035] }
            Lathe { axis: 0.11; profile: [-0.86,0.036, -0.86,0.052, -0.975,0.052, -0.995,0.038, -0.995,0] }
            Extrusion { width: 0.07; bevel: 0.006; round: 0.008; outline: [-1.01,0.0, -0.99,0.11, -0.88,0.11, -0.88,0.0] } // gas block
            Lathe { profile: [-1.30,0.032, -1.31,0.048, -1.45,0.048, -1.46,0.032] }
            EaredSight { x: -1.385; low: 0.02; foot: 0.095; top: 0.172 }
        }
        Extrusion { width: 0.09; bevel: 0.008; round: 0.015; outline: [-0.12,0.145, -0.112,0.192, -0.07,0.192, 0.04,0.150] } // rear sight
        Block { material: "engraved"; width: 0.014; bevel: 0; corners: [-0.106,0.172, -0.072,0.1928] }
        Flash {
            id: flash; soundDefault: "shotRifle"; soundSilent: "shotSilenced"
            bare: Particles { position: "-1.50,0,0"; angles: "0,180,0"; size: 0.9 }
            silenced: Particles { position: "-1.50,0,0"; angles: "0,180,0"; size: 0.6; isUnderWater: true }
        }
        Node { id: port; position: "0.70,-0.10,0.06"; angles: "75,0,0" } // cases fly along its z axis
        Node { id: recoilSeat; position: "1.34,0,0.085" }

        MagazineCatchPlate {
            id: magazineCatch; at: "0.935,0,-0.15"; swings: [100,84]; angles: "0,100,0"
            width: 0.06; round: 0.015; outline: [0.915,-0.14, 0.915,-0.20, 0.935,-0.30, 0.965,-0.30, 0.955,-0.20, 0.955,-0.14]
        }
        SlidingPart { // turned past safe, once the cover's lock is out, the selector lifts out
            id: selectorPiece
            tableAt: "0.45,-0.03,0.75"; mass: 0.02
            fittedAt: "1.16,-0.12,-0.07"; seatRadius: 0.12
            Stretch { to: "1.16,-0.42,-0.07"; byItself: true; staysWhen: !coverLock.Off } // that lock keeps it from going home
            lockedWhen: selectorPiece.On && !selectorPiece.held; fitsWhen: grip.On; closesWhen: coverLock.Off; sounds: "pin"
            Pin { material: "steel"; x: 1.16; z: -0.07; radius: 0.026; from: -0.122; to: 0.095 }
            Toggle {
                id: selector
                starts: "Auto"; apart: "Out"
                handsTo: selectorPiece; handsWhen: !selectorPiece.On || selector.Out
                position: "1.16,-0.12,-0.07"
                Notch { name: "Single"; at: 100 }
                Notch { name: "Auto"; at: 75 }
                Notch { name: "Safe"; at: 50 }
                // put in again, it turns to safe
                Notch { name: "Out"; at: 15; when: coverLock.Off; heldOnlyWhen: selectorPiece.On && !selectorPiece.held }
                soundToggle: "latchHeavy"
                Extrusion { width: 0.016; middle: -0.112; bevel: 0.003; round: 0.012
                    outline: [1.172,-0.098, 1.188,-0.070, 1.172,-0.042, 1.010,-0.055, 1.010,-0.085] }
                // for the thumb
                Extrusion { width: 0.042; middle: -0.122; round: 0.010; outline: [1.045,-0.050, 0.992,-0.056, 0.992,-0.084, 1.045,-0.090] }
                Pin { x: 1.16; z: -0.07; bevel: 0.003; profile: [-0.132,0, -0.132,0.017, -0.122,0.017, -0.122,0.031, -0.09,0.031, -0.09,0] }
                TouchBox { position: "1.07,0,-0.07"; size: "0.24,0.28,0.11" } // also through the walls: it may lie on this side
            }
        }
    }

    // --- the wire butt ---

    SlidingPart { // pushed right in, its rods lie along the receiver
        id: stock
        lockedWhen: stock.Extending && stock.out > 0.99 && !stock.held // moves only by its catch
        tableAt: "-3.2,0,-1.0"; mass: 0.4
        fittedAt: "1.50,0,-0.145"; seatRadius: 0.35; starts: "Extending"
        Stretch { name: "Extending"; to: "2.50,0,-0.145"; clicksWhen: true }
        Stretch { to: "3.05,0,-0.145" }
        soundHome: "latchHeavy"
        Rod { axis: -0.145; middle: 0.118; bothSides: true; from: 1.22; to: 2.56; radius: 0.021 }
        Strip { width: 0.044; middle: 0.118; bothSides: true; thickness: 0.044; round: 0.06; path: [2.53,-0.145, 2.60,-0.155, 2.63,-0.36, 2.60,-0.60] }
        Pin { x: 2.601; z: -0.600; bevel: 0.010; radius: 0.024; length: 0.280 } // where the wire turns
        // for the shoulder
        Loft { round: 0.05; bevel: 0.006; oval: [0.3]; widths: [0.22, 0.235, 0.22]; top: [2.575,-0.135, 2.615,-0.36, 2.585,-0.598]
            bottom: [2.600,-0.130, 2.645,-0.36, 2.612,-0.598] }
    }
    Release { // on the rods' guide: the butt moves while it is pressed
        id: stockLock; handsTo: stock
        lockedWhen: !stock.Extending || stock.out < 0.99
        position: "1.30,-0.10,-0.08"; slidesTo: "1.30,-0.085,-0.08"
        soundPressed: "soundUnlock"
        Pin { x: 1.30; z: -0.08; flutes: 26; depth: 0.0025; radius: 0.026; from: -0.120; to: -0.08 }
        TouchBox { position: "1.38,0,-0.12"; size: "0.30,0.28,0.14" }
    }

    // --- grip with the trigger ---

    Condition { id: onSafe; when: selector.Safe && selectorPiece.On }
    SlidingPart {
        id: grip; material: "polymer"
        tableAt: "-1.1,-0.05,-0.8"; mass: 0.2
        homeAngles: "0,40,0"; handAngles: "0,50,0"; tableAngles: "0,40,0"
        fittedAt: "0.98,0,-0.19"; seatRadius: 0.2
        Stretch { name: "Tilting"; turnsTo: "0,50,0"; fingerWay: "0,0,-0.1" }
        Stretch { to: "0.98,0,-0.40"; turnsTo: "0,50,0" }
        leavesWhen: selectorPiece.Off
        soundUnlock: "soundUnlock"
        KalashnikovGrip { id: gripBody; x: 0.325; z: -0.068; size: 1.12 }
        GuardBow { width: 0.08; thickness: 0.018; roots: [0.018, 0.022]; bevel: 0.005
            line: [0.975,-0.200, 0.974,-0.300, 0.984,-0.365, 1.014,-0.410, 1.062,-0.428, 1.130,-0.424, 1.235,-0.395] }
        Block { width: 0.12; bevel: 0.008; corners: [0.97,-0.215, 1.38,-0.192] }
        // between two cheeks turns the sear
        Extrusion { material: "nitrided"; width: 0.010; middle: 0.048; bothSides: true; bevel: 0.003; round: 0.012
            outline: [1.06,-0.200, 1.08,-0.168, 1.27,-0.160, 1.31,-0.120, 1.37,-0.120, 1.375,-0.200] }
        Pin { material: "steel"; x: 1.34; z: -0.14; bevel: 0.002; radius: 0.010; length: 0.110 }
        BladeTrigger {
            id: trigger
            lockedWhen: !grip.On; blockedWhen: onSafe; blockedFraction: 0.17
            disconnectsWhen: (selector.Single || selectorPiece.Off) && !slide.FarBack; resets: 0.15 // one shot a pull
            x: 1.097; top: -0.2; tip: -0.382
        }
        Driven { // the slide presses the sear down as it runs over it, and rests against its nose
            by: slide.back; led: [0.86,0, 0.92,1, 0.955,1, 0.965,0]
            position: "1.34,0,-0.14"; swings: [30,24]
            DrivenPlate { id: sear; by: trigger.trips; at: "1.34,0,-0.14"; swings: [30,20]; width: 0.05
                outline: [1.16,-0.150, 1.16,-0.060, 1.195,-0.060, 1.22,-0.130, 1.35,-0.125, 1.35,-0.155] }
        }
        // from the trigger to the sear
        DrivenPlate { id: searRod; by: trigger.pulled; at: "1.12,-0.03,-0.165"; slidesBy: "0.02,0,0"; width: 0.012
            outline: [1.10,-0.172, 1.10,-0.155, 1.30,-0.140, 1.30,-0.157] }
        // the selector shifts the sear: nearer to the disc for single shots
        DrivenPlate { id: searMover; by: selector.notchesTurned; led: [0,1, 1,0]; at: "1.32,0,-0.165"; slidesBy: "-0.02,0,0"; width: 0.07
            corners: [1.30,-0.175, 1.36,-0.160] }
        // parts trigger and sear in single fire
        DrivenPin { id: triggerDisc; by: trigger.pulled; at: "1.20,0.03,-0.155"; swings: [30,60]; from: 0.030; to: 0.042; radius: 0.026 }
    }

    // --- under the cover ---

    SlidingPart { // a pin through cover and receiver
        id: coverLock
        tableAt: "1.0,-0.03,0.75"; mass: 0.02
        fittedAt: "1.355,-0.10,0.045"; seatRadius: 0.12
        Stretch { name: "Turning"; turnsTo: "0,80,0"; byItself: true }
        Stretch { to: "1.355,-0.40,0.045"; byItself: true }
        fitsWhen: cover.On; sounds: "pin"
        Pin { material: "steel"; x: 1.355; z: 0.045; radius: 0.022; from: -0.108; to: 0.096 }
        Extrusion { width: 0.016; middle: -0.112; bevel: 0.004; round: 0.015; outline: [1.330,0.070, 1.380,0.070, 1.372,-0.030, 1.355,-0.050, 1.338,-0.030] }
        TouchBox { position: "1.355,0,0.01"; size: "0.08,0.28,0.13" }
    }
    SlidingPart {
        id: cover; material: "nitrided"
        Pin { material: "engraved"; x: 1.355; z: 0.045; radius: 0.024; from: -0.09; to: -0.1035 }
        tableAt: "-1.8,-0.05,1.5"; mass: 0.2; allAngles: "0,20,0"
        fittedAt: "1.30,0,0.10"; seatRadius: 0.4
        Stretch { to: "1.75,0,0.50"; turnsTo: "0,32,0"; letGo: Stretch.Onward }
        leavesWhen: coverLock.Off && (slide.Closed || slide.Off || (slide.On && recoil.Off))
        fitsWhen: ((slide.Closed || slide.Off) && recoil.On) || (!slide.Between && recoil.Off)
        givesWay: 0.2
        soundHome: "coverOn"; soundUnlock: "soundUnlock"; soundFallDown: "fallSteelLight"
        // below its right edge the handle runs; in its middle the cases fly out
        component Half: Sheet { thickness: 0.014; round: 0.06; path: [0.096,0.030, 0.096,0.150, -0.096,0.150, -0.096,0.076] }
        Half { from: 0.13; to: 0.52 }
        Sheet { from: 0.52; to: 0.80; thickness: 0.014; round: 0.06; path: [0.096,0.030, 0.096,0.150, -0.060,0.150, -0.090,0.125] }
        Half { from: 0.80; to: 1.325 }
        Block { material: "polymer"; width: 0.004; middle: -0.072; bevel: 0; corners: [0.14,0.0, 0.52,0.08] } // behind the handle's slot
        Block { material: "polymer"; width: 0.004; middle: -0.072; bevel: 0; corners: [0.80,0.0, 1.32,0.08] }
        Block { material: "parkerised"; width: 0.003; middle: -0.034; bevel: 0; corners: [0.48,0.025, 0.84,0.142] } // keeps what flies out away from the spring
        Pressed { material: "parkerised"; y: -0.036; line: [0.56,0.075, 0.76,0.075]; width: 0.024; out: 0.005; soft: 0.008 }
        Sheet { from: 1.325; to: 1.395; thickness: 0.014; round: 0.06; path: [0.096,0.030, 0.096,0.150, -0.096,0.150, -0.096,0.030] }
    }
    SlidingPart { // return spring on its guide, which the cover holds
        id: recoil
        tableAt: "-1.1,-0.05,0.75"; mass: 0.1
        fittedAt: "1.30,0,0.085"; seatRadius: 0.2
        Stretch { to: "1.90,0,0.085"; fingerWay: "0.35,0,0.25" } // also by who lifts its rear end
        leavesWhen: cover.Off; fitsWhen: cover.Off || slide.Off
        pushedHomeWhen: cover.held // the cover is about to go on; the slide runs home before the cover, too
        sounds: "spring"
        Rod { material: "steel"; axis: 0.085; from: 0.62; to: 1.34; radius: 0.016 }
        DrivenRod { // the cover pushes its rear end in
            by: cover.On; at: "1.35,0,0.085"; slidesFrom: "1.375,0,0.085"; slidesTo: "1.35,0,0.085"
            profile: [1.30,0.018, 1.30,0.024, 1.33,0.024, 1.33,0.040, 1.375,0.040, 1.375,0]
        }
        Coil { follows: slide; followsWhen: recoil.On && slide.On; from: 0.16; to: 1.33; pressedTo: 1.18; axis: 0.085; radius: 0.026; wire: 0.009; turns: 34 }
    }

    OpenBolt {
        id: slide
        tableAt: "-2.85,-0.05,0.78"; mass: 0.5; seatRadius: 0.5
        stroke: Way { from: "0.30,0,0"; to: "1.30,0,0" }
        rate: 600; changesRateWhen: gasNozzle.Off; changedRate: 410; firesAtSpeed: 0.06; sprungWhen: recoil.On && (cover.On || (cover.held && !feed.Chambered))
        fires: feed
        // the sear
        Catch { at: 1.26; when: grip.On && (!trigger.trips || onSafe) } RearStop { at: 0.44; when: onSafe }
        fittedAt: "1.30,0,0"; Stretch { to: "1.33,0,0.10" } Stretch { to: "1.85,0,0.30" } // over the rear wall
        freeWhen: cover.Off; fitsWhen: bolt.On && cover.Off
        Extrusion { material: "steel"; width: 0.016; middle: 0.062; bothSides: true; round: 0.012
            outline: [0.08,-0.050, 0.08,0.060, 0.12,0.12, 0.36,0.12, 0.36,-0.050]; slots: [0.15,-0.012, 0.23,0.014, 0.030] } // its cam track
        SideGroove { material: "steel"; y: 0.070; line: [0.15,0.078, 0.33,0.078] }
        Block { material: "steel"; width: 0.13; bevel: 0.008; corners: [0.10,0.040, 0.16,0.125] }
        Block { material: "steel"; width: 0.13; bevel: 0.006; corners: [0.16,0.040, 0.36,0.055] }
        Block { material: "steel"; width: 0.05; bevel: 0.004; corners: [0.25,-0.065, 0.36,-0.045] } // the sear's notch is ahead of it
        Lathe { material: "steel"; axis: 0.10; profile: [0.12,0.022, -0.72,0.020, -0.73,0.029, -0.78,0.029, -0.78,0] } // piston
        Node { // the handle is no part of its body, or it would lie askew
            HandleHook { position: "0.28,0,0.045" }
        }
        DrivenPlate { // pushes the top dart back to its place: two would never go in
            id: ammoHolder; by: slide.back; led: [0.1,0, 0.5,1]; at: "0.12,0.045,-0.05"; swings: [20,34]
            width: 0.012; outline: [0.10,-0.075, 0.10,-0.045, 0.32,-0.045, 0.32,-0.060]
        }
        DrivenRod { id: ammoDisc; by: slide.Off; at: "0.34,0,-0.02"; slidesBy: "-0.03,0,0"; profile: [0.335,0.010, 0.335,0.034, 0.35,0.034, 0.35,0.010] }
    }
    BoltInCarrier { // turns in the slide, and so locks
        id: bolt; material: "steel"
        fittedTo: slide
        tableAt: "-2.6,-0.05,1.45"; mass: 0.1; tableAngles: "0,270,0"
        led: [0,1, 0.08,0]; lockedAngle: "0,0,-35"; turns: [0.02,1, 0.08,0]
        fittedAt: "0.10,0,0"; homeAngles: "0,270,35"; handAngles: "0,270,0"
        Stretch { name: "Turning"; to: "0.17,0,0"; turnsTo: "0,270,0"; byItself: true; time: 0.1 }
        Stretch { name: "SlidingOut"; to: "-0.12,0,0" }
        freeWhen: slide.Off
        soundFallDown: "fallSteel"
        Lathe { profile: [0.006,0, 0.006,0.026, 0.0,0.028, 0.0,0.042, 0.08,0.042, 0.08,0.030, 0.40,0.030, 0.41,0.02, 0.41,0] }
        Block { width: 0.11; bevel: 0.006; corners: [0.015,-0.020, 0.07,0.020] } // locking lugs
        Extrusion { width: 0.028; outline: [0.10,0.028, 0.10,0.060, 0.20,0.060, 0.22,0.028] } // runs in the slide's cam track
        PiecePlate { id: extractor; at: "0.09,-0.044,0"; homeAngles: "0,90,0"; endAngles: "0,90,12"; width: 0.012
            outline: [-0.012,-0.010, -0.012,0.010, 0.09,0.012, 0.09,-0.012] }
        DrivenRod { // the slide drives it on as it closes
            id: striker; by: slide.back; led: [0,1, 0.02,0]; at: "0,0,0"; slidesFrom: "0.012,0,0"; slidesTo: "0,0,0"
            profile: [-0.006,0, -0.006,0.006, 0.06,0.010, 0.44,0.010, 0.44,0]
        }
    }

    // --- gas ---

    DrawnPart {
        id: gasTube
        tableAt: "-2.2,-0.05,0.15"; mass: 0.1
        fittedAt: "-0.35,0,0.10"; drawnTo: "0.35,0,0.10"; seatRadius: 0.2
        freeWhen: slide.Off; fitsWhen: cover.Off && !gasNozzle.Between; pushedHomeWhen: !slide.Off
        Lathe { axis: 0.10; profile: [-0.10,0.030, -0.10,0.046, -0.16,0.046, -0.17,0.040, -0.82,0.040, -0.83,0.046, -0.88,0.046, -0.88,0.030] }
        Lathe { axis: 0.10; profile: [-0.30,0.038, -0.30,0.046, -0.318,0.046, -0.318,0.038]; count: 4; step: "-0.05,0,0" }
    }
    ScrewedPart { // the nozzle through which the gas reaches the piston
        id: gasNozzle; material: "steel"
        tableAt: "-2.9,-0.05,0.15"; mass: 0.02
        fittedAt: "-0.88,0,0.10"; unscrewedTo: "-0.78,0,0.10"; turns: "170,0,0"; time: 0.33; seatRadius: 0.14; handAngles: "170,0,0"
        Stretch { to: "-0.55,0,0.10"; letGo: Stretch.Home }
        freeWhen: gasTube.Off && slide.back > 0.15
        Lathe { axis: 0.10; profile: [-0.95,0, -0.95,0.018, -0.86,0.018, -0.86,0.026, -0.80,0.026, -0.80,0.012] }
        Block { width: 0.06; bevel: 0.003; corners: [-0.855,0.085, -0.825,0.115] }
    }

    // --- 26 darts ---

    Magazine {
        id: magazine; material: "polymer"
        tableAt: "0.3,-0.067,-0.65"; mass: 0.8
        fittedAt: "0.10,0,-0.14"; handAngles: "0,14,0"; seatRadius: 0.25
        Stretch { name: "Rocking"; to: "0.09,0,-0.17"; turnsTo: "0,14,0"; fingerWay: "0,0,-0.1"; letGo: Stretch.Onward; time: 0.05 }
        Stretch { to: "0.07,0,-0.37" }
        givesWay: 0.75; latches: magazineCatch
        soundIn: "magazineInPolymer"; soundOut: "magazineOutPolymer"
        // a fan, for the darts are thinner than their cases; its ribs lie as they do
        Loft { bevel: 0.02; oval: [0.3]; round: 1; widths: [0.130, 0.142, 0.146]; top: [0.895,-0.112, 0.868,-0.525, 0.786,-0.945]
            bottom: [0.075,-0.106, 0.057,-0.376, 0.010,-0.655] }
        Loft { oval: [0.3]; widths: [0.158]; top: [0.797,-0.905, 0.780,-0.965]; bottom: [0.018,-0.625, -0.002,-0.675] } // its foot
        // its walls are thin
        Pressed { y: 0.07; bothSides: true; out: -0.014; soft: 0.022; round: 0.05
            outline: [0.835,-0.185, 0.120,-0.150, 0.112,-0.385, 0.062,-0.606, 0.752,-0.854, 0.812,-0.525] }
        component Rib: Pressed { y: 0.07; bothSides: true; width: 0.046; out: 0.0135; soft: 0.014 } // ribs stiffen the thin walls
        Rib { line: [0.798,-0.309, 0.146,-0.247] }
        Rib { line: [0.788,-0.446, 0.136,-0.348] }
        Rib { line: [0.768,-0.583, 0.120,-0.445] }
        Rib { line: [0.744,-0.719, 0.100,-0.537] }
        // lips
        Extrusion { material: "blued"; width: 0.012; middle: 0.058; bothSides: true; bevel: 0.003
            outline: [0.50,-0.115, 0.52,-0.070, 0.89,-0.070, 0.90,-0.115] }
        stack: RoundStack {
            id: rounds
            position: "0.85,0,-0.095"
            capacity: 26; pitch: 0.0245; side: 0.025; bend: 0.6; room: 1.5
            follower: Piece { position: "0.85,0,-0.095"; Block { material: "polymer"; width: 0.10; corners: [0.14,-0.130, 0.87,-0.100] } }
            coil: Component { MagazineCoil { from: -0.10; to: -0.68; wide: 0.08 } }
        }
    }

    Cases {}
    Projectile {
        id: bullet
        barrelWay: Way { from: "-0.76,0,0"; to: "-1.50,0,0" }
        Lathe { material: "steel"; profile: [0.56,0, 0.56,0.014, 0.02,0.014, -0.03,0.008, -0.03,0] }
    }
    Feed {
        id: feed; startsLoaded: true
        ramp: "0.55,0,-0.045"; ejectsAt: 0.80; rampAngle: "0,5,0"; muzzleSpeed: 300
    }
    AmmoBox { position: "1.5,-0.07,-1.1" }

    GameController {
        firesUnderWater: true
        round: Component {
            Round {
                Lathe { material: "olive"; bevel: 0.002
                    profile: [0,0, 0,0.025, -0.007,0.025, -0.009,0.021, -0.014,0.021, -0.018,0.025, -0.155,0.0225, -0.172,0.0158, -0.1975,0.0158] }
                onlyWhole: Lathe { material: "steel"; bevel: 0.001; profile: [-0.19,0, -0.19,0.0141, -0.66,0.0141, -0.735,0.006, -0.75,0.005, -0.75,0] }
            }
        }
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty && slide.Closed; still: bullet.Unfired; judgedWhen: !bullet.Unfired
                shows: [slide, trigger] }
            Step { name: "spring out"; brings: coverLock.Off && cover.Off && recoil.Off; still: feed.Empty && bullet.Unfired; ignores: stock
                shows: [coverLock, cover, recoil] }
            Step { name: "butt and grip off"; brings: stock.Off && selectorPiece.Off && grip.Off; still: feed.Empty && bullet.Unfired
                shows: [stockLock, stock, selector, selectorPiece, grip]; through: [receiver, walls] }
            Step { brings: slide.Off && bolt.Off }
            Step { brings: gasTube.Off && gasNozzle.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: gasNozzle.On && gasTube.On; ignores: [feed, bullet] }
            Step { brings: bolt.On && slide.On; ignores: recoil }
            Step { name: "butt and grip on"; brings: grip.On && !selectorPiece.Off && !stock.Off
                shows: [slide, grip, selectorPiece, stock] } // the slide first: with the grip comes the sear
            Step { name: "spring in"; brings: recoil.On && cover.On && coverLock.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, walls, gasTube]; edges: [magazine, grip, gripBody, cover] }
        SeeThrough { level: 2; glass: [magazine, cover, grip, gripBody]; edges: [barrel, slide, bolt, stock, gasNozzle, selectorPiece, selector, coverLock] }
    }
}
