import Armourer

// 617 mm with the stock open, from muzzle (x -1.50) to butt. The bore lies at z 0, level with the hand; the closed bolt's
// face at x -0.80. A shot drives a heavy buffer down behind the magazine, not back toward the shoulder.
ModelScene {
    cartridge: "45 ACP"
    RootDetail {
        id: lower; material: "earth"
        PinBore { of: pin1 } PinBore { of: pin2 } PinBore { of: pin3 } PinBore { of: pin4 }
        Node {
            id: body
            readonly property var finger: [-0.225,-0.206, 0.05,-0.190, 0.105,-0.188, 0.142,-0.230, 0.165,-0.285, 0.172,-0.335,
                0.150,-0.385, 0.095,-0.438, 0.030,-0.468, -0.040,-0.480, -0.130,-0.478, -0.168,-0.472]
            readonly property var palm: [0.222,-0.345, 0.385,-0.318, 0.497,-0.625, 0.305,-0.660]
            component Shell: Moulded { // barrel and bolt, the magazine's well a step lower, behind that the buffer's channel, trigger group, guard and grip
                round: 0.02; whole: true
                outline: [
                    -1.13,0.092, -0.192,0.092, 0.53,0.088, 0.53,0.0, 0.448,-0.095, 0.415,-0.145, 0.400,-0.200, 0.404,-0.260, 0.502,-0.534, 0.545,-0.680,
                    0.530,-0.695, 0.315,-0.722, 0.300,-0.715, 0.258,-0.570, 0.214,-0.432,
                    0.170,-0.440, 0.115,-0.486, 0.042,-0.516, -0.040,-0.528, -0.130,-0.526, -0.158,-0.522, -0.145,-0.590,
                    -0.200,-0.630, -0.725,-0.510, -0.870,-0.124, -0.895,-0.086, -1.125,-0.086, -1.15,0.02]
                fields: [
                    { y: 0.060, edge: 0.014 }, // the guard
                    { y: [0.097, 0.097, 0.092, 0.084], edge: 0.010, soft: 0.012, outline: [-1.2,-0.050, -0.262,-0.050, -0.160,-0.50, -0.130,-0.62, -0.130,-0.70,
                            -1.2,-0.70] },
                    { out: -0.024, soft: 0.040, round: 0.005, outline: [-1.2,-0.105, -0.836,-0.105, -0.694,-0.50, -0.694,-0.9, -1.2,-0.9] },
                    { y: 0.107, edge: 0.010, soft: 0.016, round: 0.02, outline: [-0.455,-0.05, -0.352,-0.545, -0.215,-0.580, -0.285,-0.05] },
                    { y: [0.090, 0.099, 0.109, 0.101], edge: 0.010, soft: 0.010, round: 0.01,
                        outline: [-1.2,0.2, -0.1,0.2, -0.1,-0.124, -0.88,-0.124, -0.895,-0.080, -1.2,-0.080] },
                    { out: -0.024, soft: 0.080, outline: [-1.2,0.3, -1.095,0.3, -1.095,-0.075, -1.2,-0.075] },
                    // the grip
                    { y: [0.082, 0.086, 0.089, 0.086], edge: 0.060, soft: 0.070, round: 0.05,
                        outline: [0.060,-0.150, 0.44,-0.085, 0.9,-0.1, 0.9,-0.80, 0.15,-0.80, 0.180,-0.44, 0.140,-0.27] },
                    { out: -0.005, soft: 0.007, round: 0.03, outline: body.palm },
                    { y: 0.092, edge: 0.010, soft: 0.012, round: 0.02, outline: [-0.189,0.2, -0.189,0.09, -0.237,0.0, -0.247,-0.205,
                            0.10,-0.183, 0.435,-0.098, 0.60,-0.01, 0.60,0.2] },
                    // planed off below and behind
                    { y: [0.092, 0.100, 0.108], edge: 0.008, soft: 0.022, round: 0.02, outline: [-0.189,0.2, -0.189,0.09, -0.237,0.0, -0.245,-0.166,
                            0.10,-0.144, 0.412,-0.066, 0.490,0.01, 0.490,0.2] },
                    // a joint
                    { out: -0.010, soft: 0.005, round: 0.002, outline: [-0.1925,0.2, -0.1925,0.088, -0.2415,0.0, -0.2505,-0.13,
                            -0.2455,-0.13, -0.2365,0.0, -0.1875,0.088, -0.1875,0.2] },
                    // the bolt's catch lies in it
                    { only: "left", out: -0.010, soft: 0.008, round: 0.03, outline: [-0.214,-0.156, -0.214,-0.092, -0.026,-0.092, -0.026,-0.150] } ]
            }
            Shell { only: "left"; holes: [body.finger] }
            Shell { only: "right"; holes: [body.finger, [-0.82,-0.012, -0.82,0.054, -0.47,0.054, -0.47,-0.012]] } // the right half has the port
            Block { width: 0.09; middle: 0.048; bevel: 0.004; round: 0.02; corners: [-0.85,-0.036, -0.44,0.074] } // what one sees through it
            Pressed { material: "engraved"; y: 0.1072; bothSides: true; line: [-0.374,-0.180, -0.304,-0.180]; width: 0.018; out: -0.010; soft: 0.004; count: 9
                step: "0.0070,0,-0.034" }
            Pressed { y: 0.096; bothSides: true; outline: [-0.755,-0.150, -0.690,-0.325, -0.470,-0.325, -0.506,-0.150]; out: -0.013; soft: 0.014 }
            Pin { x: 0.24; z: -0.05; bevel: 0.003; from: 0.08; to: 0.115; radius: 0.037 } // boss for the safety's axle
            Pin { x: 0.02; z: -0.04; bevel: 0.003; from: 0.08; to: 0.115; radius: 0.039 } // boss for the selector's axle
            Pressed { checkered: true; y: 0.086; bothSides: true; out: 0.0015; round: 0.03; outline: body.palm } // rough where the palm lies
            component Screw: ScrewHead { material: "anodised"; wall: 0.101; r: 0.011; drive: "hex" }
            Screw { x: -1.04; z: -0.050; wall: 0.106 }
            Screw { x: -0.85; z: -0.065; wall: 0.106 }
            Screw { x: 0.36; z: -0.03; wall: 0.103 }
            // in it the cocking handle runs
            Pressed { material: "engraved"; y: 0.1065; line: [-1.04,0.004, -0.72,0.004]; width: 0.026; out: -0.010; soft: 0.006 }
            // its frame
            Extrusion { width: 0.022; middle: -0.101; bevel: 0.006; round: 0.02; outline: [-0.85,-0.036, -0.85,0.074, -0.44,0.074, -0.44,-0.036]
                holes: [-0.82,-0.012, -0.82,0.054, -0.47,0.054, -0.47,-0.012] }
            Marking { material: "engraved"; text: "KRISS"; x: -0.634; z: -0.225; y: 0.0985; height: 0.03 }
            Marking { material: "engraved"; text: "VECTOR  .45 ACP"; x: -0.634; z: -0.270; y: 0.0985; height: 0.014 }
            Marking { material: "white"; text: "1"; x: -0.109; z: -0.036; y: 0.1075; height: 0.020 }
            Marking { material: "white"; text: "2"; x: -0.078; z: 0.046; y: 0.1075; height: 0.020 }
            Marking { material: "white"; text: "F"; x: -0.024; z: 0.066; y: 0.1075; height: 0.020 }
        }
        Node {
            id: barrel; material: "blued"
            Lathe { profile: [-0.81,0.03, -0.81,0.066, -1.00,0.066, -1.01,0.05, -1.48,0.046, -1.50,0.04, -1.50,0.03] }
            Lathe { profile: [-1.10,0.05, -1.10,0.078, -1.19,0.078, -1.20,0.05] }
        }
        Node { id: port; position: "-0.62,-0.11,0.05"; angles: "335,0,0" }
        PinHole { id: hole0; position: "-0.98,0,0.064"; fitsWhen: upper.On }
        PinHole { id: hole1; position: "0.42,0,0.06"; fitsWhen: upper.On }
        PinHole { id: hole2; position: "-0.27,0,-0.09"; fitsWhen: upper.On && recoil.On }
        PinHole { id: hole3; position: "-0.30,0,-0.53"; fitsWhen: recoil.On }

        CockingHandle { // it folds out under the finger
            id: boltPusher; sprung: true
            fittedAt: "-0.98,0.105,0.02"; captive: true; Stretch { name: "Drawn"; to: "-0.66,0.105,0.02"; time: 0.1 }
            DrivenPlate {
                id: carryingHandle; material: "anodised"; by: boltPusher.held; at: "-1.04,0.117,0.004"; homeAngles: "0,0,0"; endAngles: "0,0,290"
                width: 0.022; outline: [-1.06,-0.020, -1.06,0.028, -1.0,0.030, -0.83,0.024, -0.83,-0.016, -1.0,-0.020] // below the front pin
                Pin { x: -1.035; z: 0.004; bevel: 0.003; from: 0.10; to: 0.137; radius: 0.013 }
                // bent out for the finger
                Extrusion { width: 0.05; middle: 0.13; bevel: 0.008; round: 0.008; outline: [-0.87,-0.016, -0.87,0.025, -0.83,0.024, -0.83,-0.016] }
            }
        }
        DrivenPoint { id: hook; by: boltPusher.out; at: "-0.43,0,-0.14"; slidesBy: "0.09,0,-0.32" } // the rail inside that turns its pull down the channel
        MagazineCatchPlate { id: magazineCatch; at: "-0.50,0.09,-0.28"; slidesBy: "0,-0.015,0"; material: "polymer"; middle: 0.10; round: 0.015
            corners: [-0.53,-0.31, -0.465,-0.25] }
        BoltCatchPlate {
            id: slideStop; at: "-0.22,0.09,-0.13"; swings: [40,28]
            material: "polymer"; width: 0.022; middle: 0.108; round: 0.014
            outline: [-0.200,-0.144, -0.200,-0.108, -0.12,-0.102, -0.042,-0.108, -0.042,-0.140]
        }
        ThumbLever { // its lever lies over the grip, for the thumb
            id: safety; material: "polymer"
            lockedWhen: !upper.On
            x: 0.24; z: -0.05; wall: 0.113; reach: 0.13; deep: 0.03
            Notch { name: "Fire"; at: 20 }
            Notch { name: "Safe"; at: 80 }
        }
        Toggle {
            id: selector; material: "polymer"
            starts: "Auto"
            lockedWhen: !upper.On
            position: "0.02,0.10,-0.04"
            Notch { name: "Single"; at: 20 }
            Notch { name: "Burst"; at: 60 }
            Notch { name: "Auto"; at: 100 }
            Pin { x: 0.02; z: -0.04; radius: 0.028; from: 0.09; to: 0.134 }
            Extrusion { width: 0.018; middle: 0.122; round: 0.012; outline: [-0.006,-0.055, 0.042,-0.048, 0.020,0.070, -0.010,0.066] }
        }
        Trigger {
            id: trigger
            lockedWhen: !upper.On
            blockedWhen: safety.Safe; blockedFraction: 0.25; resets: 0.4
            position: "0,0,-0.25"; slidesTo: "0.09,0,-0.25"
            Extrusion { material: "polymer"; width: 0.055; bevel: 0.012; round: 0.05
                outline: [-0.043,-0.18, 0.042,-0.18, 0.05,-0.25, 0.017,-0.375, -0.035,-0.417, -0.07,-0.403, -0.040,-0.30] }
        }
        Hammer {
            id: hammer
            touchable: false; position: "-0.06,0,-0.12"; swings: [20,115]
            carrierReachesWhen: upper.On && recoil.On && bolt.On; strikesWhen: bolt.On
            countsWhen: selector.Burst; countsOnWhen: hammer.strokes < 2 || !trigger.reset // its ratchet also counts when a hand cocks it: the burst is then a round shorter
            cam: [0,20, 0.35,113, 1,114]
            Sear { state: Hammer.UntilLocked; at: 106; when: !buffer.Closed; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 106
                when: !trigger.reset && (selector.Single || (selector.Burst && hammer.strokes > 1)); sound: "soundOnBackCock" }
            Sear { state: Hammer.Cocked; at: 100; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
            Extrusion { material: "steel"; width: 0.06; bevel: 0.006; round: 0.01
                outline: [-0.085,-0.145, -0.095,0.01, -0.04,0.02, -0.02,-0.02, -0.035,-0.145] }
        }
        DrivenPlate {
            id: searMain; by: trigger.pulled; at: "0.05,0,-0.1"; swings: [30,24]; width: 0.05; outline: [-0.04,-0.135, -0.04,-0.105, 0.16,-0.08, 0.16,-0.11]
            Node { id: searTail; position: "0.14,0,-0.085" }
        }
        component RearSear: Driven { // three side by side behind the hammer
            id: rear
            required property real y
            readonly property alias nose: nose
            position: Qt.vector3d(0.03, y, -0.10); swings: [24,36]
            Extrusion { material: "steel"; width: 0.014; middle: rear.y; bevel: 0.003; round: 0.006
                outline: [-0.035,-0.11, -0.035,-0.03, -0.015,-0.03, 0.0,-0.085, 0.06,-0.085, 0.06,-0.11] }
            Node { id: nose; position: Qt.vector3d(-0.025, rear.y, -0.11) }
        }
        RearSear { id: searAuto; y: 0.035; by: buffer.back; led: [0,0, 0.08,1] } // lets the hammer go only once the buffer is up again
        RearSear { id: searSingle; y: -0.035; by: selector.Single && trigger.pulled > 0.4 } // keeps it after a single shot, until the trigger is let go
        RearSear { id: searBurst; y: -0.055; by: selector.Burst && hammer.strokes > 1 } // keeps it after the second shot of a burst
        Spring { position: "0.14,0,-0.085"; angles: "0,270,0"; from: 0; to: 0.06; radius: 0.012; wire: 0.004; turns: 6; pressedBy: searTail }
        UprightCoil { position: "-0.025,0.035,-0.11"; height: 0.05; pressedBy: searAuto.nose }
        UprightCoil { position: "-0.025,-0.035,-0.11"; height: 0.05; pressedBy: searSingle.nose }
        UprightCoil { position: "-0.025,-0.055,-0.11"; height: 0.05; pressedBy: searBurst.nose }
        Driven { // one step for each shot of a burst
            id: ratchet
            by: hammer.strokes; led: [0,0, 2,1]
            position: "0.12,0.0,-0.06"; swings: [0,90]
            Rod { material: "steel"; position: "0.12,-0.02,-0.06"; angles: "0,0,90"; flutes: 8; depth: 0.006; from: -0.02; to: 0.02; radius: 0.03 }
        }
    }

    component LikePin: AnyHolePin {
        id: like; half: 0.104; tail: 0.110; tableAngles: "0,0,90"; holes: [hole0, hole1, hole2, hole3]
        // its head is coated black
        Pin { material: "anodised"; x: like.x; z: like.z; bevel: 0.003
            profile: [like.half,0, like.half,like.r + 0.004, like.half + 0.012,like.r + 0.004, like.half + 0.019,like.r - 0.001, like.half + 0.019,like.r * 0.5,
                like.half + 0.012,like.r * 0.4, like.half + 0.012,0] }
        TouchBox { position: Qt.vector3d(like.x, 0.13, like.z + 0.03); size: "0.13,0.05,0.10" } // the front one lies close above the charging handle
    }
    LikePin { id: pin1; hole: hole0; x: -0.98; z: 0.064 }
    LikePin { id: pin2; hole: hole1; x: 0.42; z: 0.06 }
    LikePin { id: pin3; hole: hole2; x: -0.27; z: -0.09 }
    LikePin { id: pin4; hole: hole3; x: -0.30; z: -0.53 }

    BoxMagazine {
        id: magazine; material: "polymer"
        mass: 0.2
        lips: "-0.565,0,-0.08"; capacity: 25; pitch: 0.036; side: 0.025; lean: 15; room: 1
        fittedAt: "-0.60,0,-0.3"
        Stretch { to: "-0.47,0,-0.80"; fingerWay: "0,0,-0.4" }
        sounds: "polymerMagazine"
        MagazineBox { wide: 0.14; ribs: []; plate: 0.038; back: [-0.54,-0.09, -0.275,-1.10]; front: [-0.750,-0.09, -0.485,-1.10] }
        // lengthened by a sleeve, ribbed for the hand
        Extrusion { width: 0.156; bevel: 0.008; round: 0.008; outline: [-0.576,-0.800, -0.496,-1.105, -0.264,-1.105, -0.344,-0.800] }
        Pressed { y: 0.078; bothSides: true; line: [-0.534,-0.850, -0.362,-0.850]; width: 0.016; out: -0.006; soft: 0.005; count: 6; step: "0.0105,0,-0.040" }
    }

    Condition { id: unpinned; when: hole2.Empty && hole3.Empty }
    SlidingPart { // spring and buffer in their housing
        id: recoil
        tableAngles: "0,30,0"; mass: 0.35
        fittedAt: "-0.34,0,-0.34"
        Stretch { to: "-0.20,0,-0.84"; letGo: Stretch.Onward; staysWhen: buffer.Closed }
        freeWhen: unpinned; leavesWhen: !buffer.fliesBack; fitsWhen: bolt.On
        pushedOutWhen: unpinned && buffer.back > 0.75 // by its own buffer, once no pin holds it
        // open frames: one sees it work
        Extrusion { material: "steel"; width: 0.012; middle: 0.055; bothSides: true; bevel: 0.003; outline: [-0.48,-0.11, -0.37,-0.56, -0.25,-0.58, -0.33,-0.11]
            holes: [-0.452,-0.135, -0.358,-0.525, -0.272,-0.543, -0.345,-0.135] }
        Extrusion { material: "polymer"; width: 0.13; bevel: 0.008; round: 0.015; outline: [-0.385,-0.60, -0.375,-0.54, -0.235,-0.57, -0.24,-0.63] }
        HeavyCarrier { // it weighs more than the bolt, and takes its recoil down with it
            id: buffer
            fittedTo: recoil; apart: "On"
            lockedWhen: true
            homeAngles: "0,0,0"; handAngles: "0,0,0"
            handle: boltPusher; stroke: Way { from: "-0.43,0,-0.14"; to: "-0.34,0,-0.46" }
            fittedAt: "-0.43,0,-0.14"; Stretch { to: "-0.43,0,0.0" } // never: its housing holds it
            rate: 1200; sprungWhen: true
            Catch { at: -0.35; when: slideStop.Up && !recoil.Off }
            FrontStop { on: hook; when: boltPusher.held && !recoil.Off }
            Extrusion { material: "steel"; width: 0.09; bevel: 0.01; round: 0.01; outline: [-0.475,-0.09, -0.455,-0.21, -0.365,-0.235, -0.365,-0.09] }
        }
        Spring { position: "-0.40,0,-0.23"; angles: "0,74,0"; from: -0.11; to: 0.32; radius: 0.03; wire: 0.008; turns: 12; pressedBy: bufferEnd }
        DrivenPoint { id: bufferEnd; by: buffer.back; at: "-0.40,0,-0.23"; slidesBy: "0.08,0,-0.29" }
    }

    BoltInCarrier { // led by its slot in the buffer: back, and then down with it
        id: bolt
        led: [0,0, 0.12,0.08, 0.9,0.96, 1,1]
        unlocks: Way { from: "-0.58,0,0"; to: "-0.25,0,-0.03" }
        lockedAngle: "0,0,0"; turns: [0,0, 1,0]
        handsTo: boltPusher; handsWhen: bolt.On && recoil.On
        covers: true; lockedWhen: buffer.fliesBack
        allAngles: "0,90,0"; mass: 0.3
        fittedAt: "-0.58,0,0"
        Stretch { name: "Loosened"; to: "-0.54,0,0.02"; byItself: true } // held, it runs to where it can be lifted out
        Stretch { to: "-0.54,0,0.22"; jumpsTo: 0.3; letGo: Stretch.Onward }
        freeWhen: recoil.Off
        Milled {
            material: "steel"; nose: 100; corners: 0.010; bevel: 0.005
            section: [0.050,-0.060, 0.060,-0.050, 0.060,0.020, 0.051,0.026, 0.051,0.046, 0.042,0.060]
            outline: [-0.80,-0.055, -0.80,0.060, -0.38,0.060, -0.34,0.020, -0.34,-0.060, -0.60,-0.060]
            holes: [[-0.505,-0.042, -0.468,0.014, -0.425,0.014, -0.462,-0.042]] // the slot that leads it
        }
        Block { material: "steel"; width: 0.05; corners: [-0.795,-0.07, -0.60,-0.03] }
        // the fallen hammer presses it forward
        DrivenRod { id: striker; by: hammer.Fallen; at: "-0.34,0,0"; slidesBy: "-0.02,0,0"
            profile: [-0.78,0, -0.78,0.007, -0.40,0.007, -0.40,0.018, -0.30,0.018, -0.30,0.011, -0.10,0.011, -0.10,0] }
        TopExtractor { id: extractor; pivot: "-0.66,0,0.03"; face: -0.80 }
        TouchBox { position: "-0.58,0,0.08"; size: "0.4,0.10,0.10" } // above the rim
    }

    Condition { id: upperFree; when: hole0.Empty && hole1.Empty && hole2.Empty }
    DrawnPart {
        id: upper; material: "polymer"
        mass: 0.4
        fittedAt: "-0.3,0,0.2"; drawnTo: "-0.3,0,0.29"; turnsTo: "0,57,0"; homeAngles: "0,60,0"; handAngles: "0,54,0"; tableAngles: "0,60,0" // its rear comes up first
        freeWhen: upperFree; fitsWhen: !bolt.Sliding
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        Node {
            id: cover; material: "nitrided"
            Extrusion { material: "engraved"; width: 0.17; bevel: 0; outline: [-1.10,0.085, -1.10,0.102, 0.50,0.102, 0.50,0.085] } // the gap between them
            Milled { // flat facets, with a step along them; above the barrel there is room for a lamp
                corners: 0.014; round: 0.005; bevel: 0.006; thickness: 0.02
                section: [0.107,0.096, 0.107,0.196, 0.091,0.212, 0.091,0.284, 0.054,0.325]
                outline: [-1.12,0.096, -1.165,0.135, -1.165,0.235, -1.105,0.325, 0.46,0.325, 0.535,0.26, 0.535,0.096]
                cuts: [-1.165,0.080,0, -1.165,0.080,0.1, -1.08,0.107,0,   0.535,0.090,0, 0.535,0.090,0.1, 0.48,0.107,0]
            }
            Block { width: 0.15; bevel: 0.004; corners: [-1.10,0.11, -1.07,0.27] } // its ends
            Block { width: 0.15; bevel: 0.004; corners: [0.47,0.11, 0.50,0.25] }
            Pressed { material: "engraved"; y: 0.107; bothSides: true; round: 0.012; outline: [-1.045,0.124, -1.020,0.174, -0.890,0.174, -0.915,0.124]
                out: -0.014; soft: 0.005; count: 4; step: "0.175,0,0" }
            Pressed { y: 0.107; bothSides: true; round: 0.012; outline: [-0.32,0.118, -0.29,0.180, 0.62,0.180, 0.62,0.118]; out: -0.010 }
            component SideScrew: ScrewHead { z: 0.248; wall: 0.091; r: 0.010; drive: "hex" } // they hold a rail
            SideScrew { x: -0.96 }
            SideScrew { x: -0.66 }
            SideScrew { x: 0.30 }
            Pressed { y: 0.0912; bothSides: true; round: 0.008; outline: [-0.58,0.226, -0.58,0.270, 0.22,0.270, 0.22,0.226]; out: -0.008; soft: 0.014 }
        }
        Block { visible: false; width: 0.214; corners: [-1.165,0.096, 0.535,0.325] } // what lies on the table
        PicatinnyRail { material: "nitrided"; from: -1.08; teeth: 31; top: 0.352 }
        FlipFrontSight { id: sightFront; along: -0.92; rail: 0.352; onlyForFiring: false; apartOpen: true; lockedWhen: !upper.On }
        FlipRearSight { id: sightRear; along: 0.35; rail: 0.352; onlyForFiring: false; apartOpen: true; lockedWhen: !upper.On }
    }
    Condition { id: stockFree; when: stockPin.Off && butt.openFraction > 0.999 } // folded, it stays on
    DrawnPart { // hinge and stock in one; pinned to the upper receiver
        id: stock
        PinBore { of: stockPin }
        fittedTo: upper; apart: "On"
        handsTo: upper; handsWhen: !upper.On
        mass: 0.35
        fittedAt: "0.56,0,0.2"; drawnTo: "0.80,0,0.2"; homeAngles: "0,300,0"; handAngles: "0,0,0" // upright in the tilted frame of the receiver, or the butt would fold askew
        leavesWhen: stockFree; fitsWhen: stockPin.Off; letGo: Stretch.Home
        soundFallDown: "fallPolymer"
        Extrusion { material: "polymer"; width: 0.17; bevel: 0.012; round: 0.02; outline: [0.50,0.10, 0.50,0.30, 0.62,0.28, 0.62,0.10] }
        HeldButton { id: stockLock; by: butt.held; x: 0.575; z: 0.15; radius: 0.026; from: 0.062; to: 0.10 }
        FoldingPart { // to the right side
            id: butt
            startsOpen: true; opensWhen: upper.Off && lower.turnedOver
            blocked: butt.Open && !lower.turnedOver // the table is in its way
            handsTo: stock; handsWhen: !upper.On || stockFree
            position: "0.63,-0.085,0.2"; homeAngles: "0,0,186"; endAngles: "0,0,0"; sounds: "stockFold"
            Extrusion { // a skeleton in one piece
                material: "polymer"; width: 0.12; bevel: 0.025; round: 0.03
                outline: [0.62,0.10, 0.62,0.285, 0.74,0.285, 0.80,0.265, 1.54,0.265, 1.54,-0.375, 1.46,-0.36, 1.40,-0.31, 0.98,0.05, 0.80,0.10]
                holes: [0.96,0.14, 1.02,0.175, 1.40,0.175, 1.435,0.145, 1.435,-0.20, 1.41,-0.225, 1.38,-0.21]
            }
            Extrusion { material: "rubber"; width: 0.135; bevel: 0.012; round: 0.015
                outline: [1.53,-0.385, 1.53,0.272, 1.572,0.268, 1.582,0.10, 1.578,-0.15, 1.588,-0.385] }
            component Hollow: Pressed { material: "polymer"; y: 0.0602; bothSides: true; round: 0.012; out: -0.010; soft: 0.008 }
            Hollow { outline: [0.67,0.135, 0.67,0.250, 0.745,0.250, 0.790,0.232, 0.880,0.232, 0.835,0.135] }
            Hollow { outline: [0.970,0.202, 0.970,0.240, 1.500,0.240, 1.500,0.202] }
            Hollow { outline: [1.462,0.165, 1.500,0.165, 1.500,-0.325, 1.462,-0.310] }
            Pressed { material: "rubber"; y: 0.0677; bothSides: true; line: [1.548,0.235, 1.566,0.235]; width: 0.012; out: -0.010; soft: 0.004; count: 15
                step: "0,0,-0.041" }
        }
    }
    RaisedWeapon { when: butt.Folded && upper.On && !lower.turnedOver; by: 0.15 } // it then lies on its stock
    RaisedWeapon { when: butt.openFraction && butt.foldedFraction && upper.On && !lower.turnedOver; by: 1.8 } // the stock swings through below
    LoosePin {
        id: stockPin; x: 0.55; z: 0.26; half: 0.09
        fittedTo: upper; onlyForFiring: true; lockedWhen: stockPin.On && !upper.On; fitsWhen: stock.On
    }
    DrawnPart { // rail for a grip under the barrel
        id: foreEnd; material: "nitrided"
        handsTo: upper; handsWhen: foreEnd.On && foreEnd.drawnHome && foreEnd.fingerHasMoved && upperFree // pushed up from below, that comes off
        onlyForFiring: true
        mass: 0.05
        fittedAt: "-1.0,0,-0.09"; drawnTo: "-1.0,0,-0.34"
        soundFallDown: "fallPolymer"
        Extrusion { width: 0.10; bevel: 0.006; outline: [-1.115,-0.115, -1.105,-0.080, -0.905,-0.080, -0.895,-0.115] }
        Extrusion { width: 0.11; bevel: 0.004; outline: [-1.108,-0.138, -1.108,-0.110, -1.082,-0.110, -1.082,-0.138]; count: 5; step: "0.046,0,0" }
    }

    MuzzleDevice { // protects the thread
        id: nut
        onlyForFiring: true
        mass: 0.03
        fittedAt: "-1.47,0,0"
        Stretch { name: "OnThread"; to: "-1.56,0,0"; turnsTo: "300,0,0"; byItself: true; time: 0.6 }
        fitsWhen: silencer.Off
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"
        Lathe { flutes: 16; profile: [-1.42,0.045, -1.42,0.062, -1.50,0.062, -1.50,0.045] }
    }
    Silencer {
        id: silencer
        from: -1.40; to: -2.42; radius: 0.10
        fitsWhen: nut.Off
    }
    RailSight { // held, its screw opens
        id: eotech; material: "anodised"
        fittedTo: upper
        accessory: true
        mass: 0.2
        fittedAt: "-0.25,0,0.45"
        Stretch { to: "-0.25,0,0.62"; letGo: Stretch.Home }
        fitsWhen: upper.On; soundFallDown: "fallPolymer"
        Extrusion { width: 0.15; bevel: 0.012; round: 0.02; outline: [-0.48,0.355, -0.48,0.44, -0.30,0.45, -0.02,0.45, -0.02,0.355] }
        Strip { width: 0.15; thickness: 0.012; round: 0.04; path: [-0.40,0.44, -0.38,0.62, -0.16,0.62, -0.14,0.44] }
        Extrusion { material: "lens"; width: 0.12; bevel: 0.002; outline: [-0.31,0.45, -0.29,0.60, -0.285,0.60, -0.305,0.45] }
        ClampScrew { x: -0.25; z: 0.38; wall: 0.075; by: eotech.held || eotech.Off }
    }

    SubmachineRounds {
        face: -0.80; muzzle: -1.51; quiet: -2.42; box: "1.75,-0.07,-1.6"
        flyOutForce: 4; reachesRoundsWhen: recoil.On; ramp: "-0.64,0,-0.055"; ejectsAt: -0.49
    }

    Condition { id: pinned; when: hole0.Filled && hole1.Filled && hole2.Filled }
    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered && pinned }
            Step { name: "chamber checked"; reaches: feed.Empty; still: pinned; shows: boltPusher }
            Step { brings: upper.Off; ignores: hole3; shows: [pin1, pin2, pin3, upper] }
            Step { name: "buffer and bolt out"; brings: recoil.Off && bolt.Off && hole3.Empty; shows: [pin4, recoil, bolt]; through: body }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "bolt and buffer in"; brings: bolt.On && recoil.On && hole3.Filled; shows: [bolt, recoil, pin4]; through: body }
            Step { name: "upper receiver on"; brings: upper.On && pinned; shows: [upper, pin2, pin3, pin1] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [lower, body, upper, cover, silencer]; edges: [magazine, stock, butt] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, baffles, bolt, buffer, boltPusher] }
    }
}
