import Armourer

// 1105 mm from the flash hider (x -3.12) to the butt plate (2.40); the bore lies at z 0, the closed bolt's face at x 0,
// the operating rod and the gas piston that drives it run at z -0.17.
ModelScene {
    cartridge: "7.62x51"
    RootDetail {
        id: receiver; material: "anodised"
        showsRightSide: true // there are the cocking handle and the barrel's lock
        Node {
            id: walls
            // trunnion
            Extrusion { width: 0.23; bevel: 0.02; round: 0.02; outline: [-0.44,-0.245, -0.44,0.04, -0.40,0.080, -0.34,0.100, -0.10,0.100, -0.10,-0.245] }
            // ears of the cover's hinge
            Extrusion { width: 0.05; middle: 0.10; bothSides: true; bevel: 0.01; round: 0.02
                outline: [-0.14,0.09, -0.13,0.175, -0.09,0.20, -0.03,0.20, 0.02,0.09] }
            Extrusion { width: 0.016; middle: 0.116; round: 0.012; outline: [-0.12,-0.257, -0.12,0.095, 1.20,0.095, 1.62,0.06, 1.62,-0.257] }
            Extrusion { // on the right: ejection port and the slot of the cocking handle
                width: 0.016; middle: -0.116; round: 0.012
                outline: [-0.12,-0.257, -0.12,0.095, 1.20,0.095, 1.62,0.06, 1.62,-0.257]; holes: [0.06,-0.03, 0.06,0.085, 0.50,0.085, 0.50,-0.03]
                slots: [0.44,-0.115, 1.20,-0.115, 0.036]
            }
            Block { width: 0.232; corners: [-0.12,-0.262, 0.62,-0.250] }
            Extrusion { // the cocking handle's rail, riveted on
                width: 0.024; middle: -0.134; round: 0.012; outline: [0.40,-0.180, 0.40,-0.050, 1.215,-0.050, 1.215,-0.180]
                holes: [0.425,-0.150, 0.425,-0.080, 1.215,-0.080, 1.215,-0.150]
            }
            // on which the bolt runs
            Extrusion { width: 0.020; middle: 0.128; round: 0.012; outline: [0.56,-0.150, 0.56,-0.080, 1.215,-0.080, 1.215,-0.150] }
            Block { material: "engraved"; width: 0.002; middle: -0.1095; bevel: 0; corners: [0.43,-0.140, 1.20,-0.090] } // the dark behind the slot
            component Rivet: Pin { radius: 0.016 }
            Rivet { x: -0.38; z: -0.205; length: 0.251; count: 3; step: "0.10,0,0" }
            Rivet { x: -0.04; z: -0.222; length: 0.262; count: 3; step: "0.42,0,0" }
            Rivet { x: 0.06; z: -0.222; length: 0.262; count: 3; step: "0.42,0,0" }
            Rivet { x: 0.66; z: 0.050; length: 0.262; count: 2; step: "0.38,0,0" }
            Rivet { x: 0.56; z: -0.165; radius: 0.011; from: -0.10; to: -0.154; count: 4; step: "0.19,0,0" }
            Rivet { x: 0.56; z: -0.065; radius: 0.011; from: -0.10; to: -0.154; count: 4; step: "0.19,0,0" }
            Marking { text: "MACHINE GUN 7.62 MM M60"; x: 0.87; z: -0.035; y: -0.1245; height: 0.028 }
        }
        Node { // of the belt's bag
            id: hanger
            Extrusion { width: 0.012; middle: 0.138; bevel: 0.004; round: 0.02
                outline: [0.02,-0.20, 0.02,0.07, 0.52,0.07, 0.52,-0.20, 0.47,-0.20, 0.45,0.01, 0.09,0.01, 0.07,-0.20] }
        }
        // the rear sight stands ahead of the cover, its leaf folded forward
        Loft { widths: [0.17, 0.15]; bevel: 0.010; round: 0.015; top: [-0.455,0.070, -0.452,0.125, -0.435,0.150, -0.26,0.152, -0.225,0.115]
            bottom: [-0.455,0.055, -0.225,0.055] }
        Extrusion { width: 0.014; middle: 0.062; bothSides: true; bevel: 0.004; round: 0.008
            outline: [-0.225,0.145, -0.460,0.145, -0.475,0.160, -0.460,0.176, -0.240,0.186, -0.222,0.175] }
        Extrusion { width: 0.13; bevel: 0.004; round: 0.006; outline: [-0.455,0.146, -0.475,0.152, -0.475,0.168, -0.455,0.176] }
        Block { width: 0.11; bevel: 0.006; round: 0.008; corners: [-0.395,0.146, -0.34,0.192] } // its slide
        Pin { x: -0.258; z: 0.172; flutes: 26; depth: 0.0025; profile: [-0.115,0, -0.115,0.030, -0.075,0.030, -0.075,0.012, 0.08,0.012, 0.08,0] }
        Node {
            id: frameInner; material: "steel"
            Block { width: 0.016; middle: 0.10; bothSides: true; bevel: 0.004; corners: [-0.06,-0.095, 1.14,-0.07] } // on which rod and bolt run
            Lathe { bevel: 0.005; profile: [-0.01,0.075, -0.01,0.098, -0.10,0.098, -0.10,0.075] } // into which the bolt's lugs turn
        }
        FoldingPart { // over the ejection port: the first case throws it open
            id: dustCover; material: "anodised"
            opensWhen: slide.On && slide.back > 0.3 && slide.back < 0.9; apartOpen: true; touchable: false
            position: "0.28,-0.126,-0.035"; homeAngles: "70,0,0"; endAngles: "250,0,0"; sounds: "latchLight"
            Block { width: 0.010; middle: -0.128; bevel: 0.003; round: 0.012; corners: [0.04,-0.035, 0.52,0.092] }
            Block { width: 0.020; middle: -0.134; bevel: 0.007; round: 0.016; corners: [0.075,-0.004, 0.485,0.066] }
            Rod { axis: -0.036; middle: -0.134; from: 0.03; to: 0.13; radius: 0.013; count: 3; step: "0.20,0,0" } // knuckles of its hinge
        }
        Release { // turned up it lets the barrel go, as long as the bolt is out of that, and stays so until one is home again
            id: barrelLock; material: "anodised"
            handsTo: barrel; handsWhen: slide.Off || slide.FarBack; staysInWhen: !barrel.On; lockedWhen: !barrel.On
            position: "-0.30,-0.13,-0.06"; swings: [190,100]; angles: "0,190,0"; soundPressed: "latchHeavy"
            Pin { x: -0.30; z: -0.06; bevel: 0.006; profile: [-0.10,0, -0.10,0.048, -0.15,0.048, -0.155,0.040, -0.155,0] }
            Extrusion { width: 0.022; middle: -0.145; bevel: 0.006; round: 0.015
                outline: [-0.325,-0.085, -0.325,-0.035, -0.06,-0.04, -0.03,-0.06, -0.06,-0.08] }
            Block { width: 0.045; middle: -0.155; bevel: 0.01; round: 0.015; corners: [-0.10,-0.085, -0.03,-0.035] } // bent out for the thumb
            // its plunger, pressed in as one takes it
            DrivenPin { by: !barrelLock.Holding; at: "-0.30,-0.16,-0.06"; slidesBy: "0,0.015,0"; from: -0.14; to: -0.174; radius: 0.024 }
        }
        Node { id: port; position: "0.40,-0.12,0.02"; angles: "120,300,0" }    // cases fly along its z axis
        Node { id: linkPort; position: "0.36,-0.14,0.15"; angles: "60,0,0" }
    }

    // --- the butt ---

    DrawnPart { // held down in its slots, it keeps the butt on
        id: plate; material: "anodised"
        tableAngles: "0,0,90"; mass: 0.1 // flat
        fittedAt: "1.175,0,0.04"; drawnTo: "1.175,0,0.36"; letGo: Stretch.Home; time: 0.1; seatRadius: 0.2
        leavesWhen: !cover.On && (slide.Off || !slide.FarBack); fitsWhen: stock.On && cover.Open
        soundIn: "soundIn1"; sounds: "latchLight"
        Block { width: 0.014; middle: 0.098; bothSides: true; bevel: 0.004; round: 0.01; corners: [1.15,-0.20, 1.20,0.125] } // inside the receiver
        Block { width: 0.24; round: 0.008; corners: [1.145,0.100, 1.205,0.140] }
    }
    SlidingPart {
        id: stock; material: "polymer"
        mass: 0.8
        fittedAt: "1.70,0,-0.10"; seatRadius: 0.25
        Stretch { to: "2.12,0,-0.10"; letGo: Stretch.Onward; staysWhen: stock.out < 0.8 && (spring.Off || !slide.FarBack) } // the spring presses it off, too
        leavesWhen: plate.Off; fitsWhen: buffer.On && !slide.Leaving && (spring.Off || spring.out < 0.17)
        thrownOffWhen: slide.hitsRear && plate.Off // nothing but the plate holds it
        soundIn: "stockPolymer"; soundOut: "stockWoodOff"; soundHome: "latchHeavy"
        Node {
            id: skirt
            // reaches over the receiver
            Sheet { from: 1.225; to: 1.62; thickness: 0.016; round: 0.06
                path: [-0.100,-0.264, -0.138,-0.208, -0.138,0.044, -0.100,0.106, 0.100,0.106, 0.138,0.044, 0.138,-0.208, 0.100,-0.264] }
        }
        Loft { // rubber over steel
            material: "rubber"; oval: [0.30, 0.42, 0.48]; widths: [0.302, 0.318, 0.306]; round: 0.06; bevel: 0.010
            top: [1.61,0.118, 2.34,0.091]; bottom: [1.61,-0.276, 1.74,-0.288, 1.86,-0.346, 2.34,-0.588]
        }
        ScrewHead { x: 2.14; z: -0.24; wall: -0.151; r: 0.024 }
        Lathe { material: "engraved"; axis: -0.17; bevel: 0; profile: [1.628,0, 1.628,0.085, 1.64,0.085] } // in which the buffer sits
        Extrusion { width: 0.272; bevel: 0.026; round: 0.03; outline: [2.325,0.082, 2.375,0.070, 2.40,-0.08, 2.392,-0.46, 2.370,-0.595, 2.325,-0.60] }
        SlingSwivel { x: 1.98; z: -0.412 }
        FoldingPart { // the shoulder rest on its top
            id: shoulderRest; material: "anodised"
            lockedWhen: shoulderRest.Folded && !stock.On
            position: "2.36,0,0.085"; swings: [160,330]; sounds: "latchLight"
            Extrusion { width: 0.20; round: 0.01; outline: [2.03,0.098, 2.03,0.113, 2.36,0.105, 2.36,0.088] }
            Pin { x: 2.36; z: 0.093; radius: 0.018; length: 0.22 }
        }
    }
    SlidingPart { // lifted out of its seat in the butt, then drawn forward
        id: buffer
        fittedTo: stock
        mass: 0.3
        fittedAt: "1.60,0,-0.17"; seatRadius: 0.2
        Stretch { name: "Lifted"; to: "1.60,0,-0.145"; fingerWay: "-0.08,0,0"; time: 0.1; letGo: Stretch.Home }
        Stretch { to: "0.85,0,-0.145"; letGo: Stretch.Onward }
        freeWhen: stock.Off
        soundIn: "rodIn"; soundHome: "rodHome"
        Lathe { material: "steel"; axis: -0.17
            profile: [1.50,0.02, 1.50,0.070, 1.53,0.070, 1.54,0.062, 1.58,0.062, 1.59,0.072, 1.98,0.072, 2.00,0.060, 2.00,0] }
        TouchBox { position: "1.50,0,-0.17"; size: "0.24,0.26,0.26" } // fingers reach in through the skirt
        // its plunger, on which the rod lands
        DrivenRod { by: slide.back; when: buffer.On; led: [0.93,0, 1,1]; at: "1.48,0,-0.17"; slidesBy: "0.02,0,0"
            profile: [1.455,0, 1.455,0.040, 1.47,0.044, 1.56,0.044, 1.56,0] }
    }

    // --- trigger group ---

    SlidingPart { // a leaf spring: turned off the pin's end, it is drawn out to the rear
        id: gripLock
        mass: 0.03
        fittedAt: "1.14,-0.13,-0.315"
        homeAngles: "0,170,0"; handAngles: "0,185,0"
        Stretch { name: "Turned"; turnsTo: "0,185,0"; fingerWay: "0.05,0,0.05"; time: 0.1; letGo: Stretch.Home } // up or back
        Stretch { to: "1.36,-0.13,-0.315"; fingerWay: "0.15,0,0"; letGo: Stretch.Home }
        fitsWhen: gripPin.On
        soundIn: "soundIn1"; sounds: "latchLight"
        Extrusion { width: 0.010; middle: -0.13; bevel: 0.002; round: 0.012
            outline: [0.79,-0.335, 0.79,-0.295, 0.88,-0.295, 0.92,-0.305, 1.14,-0.303, 1.16,-0.315, 1.14,-0.327, 0.92,-0.325, 0.88,-0.335] }
        TouchBox { position: "0.86,-0.14,-0.315"; size: "0.18,0.05,0.07" }
    }
    LoosePin { id: gripPin; x: 0.83; z: -0.315; half: -0.105; leavesWhen: gripLock.Off; fitsWhen: grip.On }
    DrawnPart {
        id: grip; material: "anodised"
        PinBore { of: gripPin }
        allAngles: "0,20,0"; mass: 0.4
        fittedAt: "1.10,0,-0.30"; drawnTo: "1.10,0,-0.48"; seatRadius: 0.25
        leavesWhen: gripPin.Off
        soundFallDown: "fallPolymer"
        // housing
        Extrusion { width: 0.012; middle: 0.096; bothSides: true; round: 0.02
            outline: [0.78,-0.245, 0.78,-0.335, 0.84,-0.345, 1.02,-0.368, 1.43,-0.368, 1.46,-0.245] }
        Block { width: 0.19; bevel: 0.006; corners: [1.06,-0.370, 1.43,-0.350] }
        // trigger guard
        GuardBow { width: 0.075; thickness: 0.022; roots: [0.034, 0.03]; bevel: 0.005
            line: [0.800,-0.335, 0.802,-0.43, 0.838,-0.508, 0.930,-0.543, 1.08,-0.545, 1.23,-0.515] }
        Loft {
            material: "polymer"; widths: [0.165, 0.16, 0.175, 0.175]; oval: [0.45, 0.5]; bevel: 0.016
            top: [1.45,-0.355, 1.42,-0.44, 1.46,-0.60, 1.54,-0.84]; bottom: [1.14,-0.355, 1.185,-0.48, 1.245,-0.62, 1.31,-0.875]
        }
        Pressed { material: "stippled"; y: 0.086; bothSides: true; out: 0.004; round: 0.03
            outline: [1.225,-0.46, 1.385,-0.46, 1.425,-0.60, 1.490,-0.80, 1.335,-0.825, 1.285,-0.64] }
        Pin { x: 1.35; z: -0.64; radius: 0.020; length: 0.18 }
        BladeTrigger {
            id: trigger; x: 1.005; top: -0.34; tip: -0.531; material: "anodised"; blockedFraction: 0.08
            blockedWhen: safety.Safe || !grip.On; handsTo: grip; handsWhen: !grip.On
        }
        Driven { // the sear
            id: sear
            by: trigger.pulled
            position: "1.32,0,-0.31"; swings: [30,22]
            DrivenPlate { // the rod, too, pushes it down as it comes over
                by: slide.back; led: [0.52,0, 0.57,1, 0.85,1, 0.88,0, 0.91,0.6, 0.94,0]; at: "1.32,0,-0.31"; swings: [330,324]
                width: 0.08; outline: [1.06,-0.33, 1.05,-0.255, 1.09,-0.255, 1.12,-0.30, 1.35,-0.295, 1.35,-0.335]
            }
        }
        // on its spring
        DrivenRod { id: searPlunger; by: trigger.pulled; at: "1.1,0,-0.345"; slidesBy: "0.025,0,0"
            profile: [1.085,0, 1.085,0.012, 1.10,0.018, 1.11,0.018, 1.11,0] }
        Spring { from: 1.11; to: 1.18; axis: -0.345; radius: 0.015; wire: 0.006; turns: 6; pressedBy: searPlunger }
        ThumbLever { // it will not stay on while trigger or rod keep the sear down
            id: safety; material: "anodised"; x: 1.20; z: -0.345; wall: 0.104; reach: -0.14; twoSided: true
            lockedWhen: !grip.On
            Notch { name: "Fire"; at: 200 }
            Notch { name: "Safe"; at: 140; when: trigger.pulled < 0.2 && (!grip.On || slide.back < 0.54 || slide.back > 0.87) }
            soundToggle: "soundOnPosition"
        }
        TwoSidedMarking { finish: "stamped"; text: "F"; x: 1.40; z: -0.345; y: 0.1025 }
        TwoSidedMarking { finish: "stamped"; text: "S"; x: 1.268; z: -0.300; y: 0.1025 }
    }

    // --- what runs ---

    CockingHandle {
        id: handle; material: "anodised"; tornAway: false
        blockedWhen: safety.Safe && grip.On; blockedFraction: 0.5
        fittedAt: "0.46,-0.13,-0.115"; captive: true; Stretch { name: "Drawn"; to: "1.19,-0.13,-0.115"; time: 0.1 }
        Node { id: hook; position: "0.60,0,-0.17" } // draws the rod
        Block { width: 0.018; middle: -0.135; bevel: 0.004; round: 0.01; corners: [0.42,-0.145, 0.74,-0.085] }
        Extrusion { width: 0.10; middle: -0.185; bevel: 0.014; round: 0.03; outline: [0.43,-0.145, 0.425,-0.088, 0.53,-0.085, 0.56,-0.115, 0.53,-0.145] }
        TouchBox { position: "0.48,0.14,-0.115"; size: "0.16,0.04,0.14" } // from the other side, fingers reach round to it
    }

    Condition { id: searUp; when: grip.On && spring.On && trigger.pulled < 0.6 }
    OpenBolt {
        id: slide; material: "steel"
        lockedWhen: slide.On && !slide.held && cover.On && stock.On
        mass: 0.6
        stroke: Way { from: "0.60,0,-0.17"; to: "1.32,0,-0.17" }
        rate: 550; thrownBackWhen: gasCap.On && piston.On; sprungWhen: spring.On; fires: fired.feed; firesAtSpeed: 0.06; firesFrom: 0.13 // no piston presses it so far back
        thrownOffWhen: slide.hitsRear && stock.Off && spring.Off; barrelFixedWhen: barrel.On
        // two notches for the sear; without its spring a finger eases the rod over it
        Catch { at: 1.26; when: searUp } Catch { at: 1.28; when: searUp }
        FrontStop { on: hook; when: handle.held }
        RearStop { at: 0.96; when: safety.Safe && grip.On } // it cannot be cocked on safe
        fittedAt: "1.32,0,-0.17"; seatRadius: 0.45; Stretch { to: "3.25,0,-0.17" }
        freeWhen: stock.Off && spring.Off; fitsWhen: bolt.On
        // two notches for the sear
        Extrusion { width: 0.15; bevel: 0.008; round: 0.010
            outline: [0.08,-0.215, 0.08,-0.125, 0.16,-0.11, 0.30,-0.11, 0.33,-0.045, 0.43,-0.045, 0.46,-0.11, 0.65,-0.11, 0.65,-0.235, 0.50,-0.245,
                0.472,-0.245, 0.462,-0.212, 0.446,-0.212, 0.438,-0.240, 0.412,-0.240, 0.402,-0.212] }
        Pressed { y: 0.075; bothSides: true; outline: [0.345,-0.062, 0.415,-0.062, 0.432,-0.112, 0.328,-0.112]; out: -0.008; soft: 0.006; round: 0.01 }
        SideGroove { y: 0.075; line: [0.12,-0.165, 0.61,-0.165]; width: 0.034 }
        Lathe { axis: -0.17; profile: [0.10,0.032, -1.22,0.032, -1.24,0.040, -1.28,0.040, -1.28,0] }
        Pin { x: 0.38; z: -0.085; bevel: 0.004; radius: 0.016; length: 0.148 } // the axle of
        Pin { x: 0.38; z: -0.04; radius: 0.026; length: 0.1 } // the roller that drives the bolt
        TouchBox { position: "0.465,0,-0.0875"; size: "0.77,0.20,0.325" } // in the receiver one takes it anywhere, by its bolt, too
        Node { id: springSeat; position: "0.22,0,-0.17" } // the bottom of the hole in which the spring sits
    }

    BoltInCarrier { // the rod's roller turns its lugs out of the barrel's socket before it takes it along
        id: bolt; material: "steel"
        led: [0,0, 0.14,1]; lockedAngle: "50,0,0"; turns: [0.03,1, 0.14,0]
        fittedTo: slide
        mass: 0.3
        fittedAt: "0.20,0,0"; seatRadius: 0.2; unlocks: Way { from: "0.30,0,0"; to: "0.20,0,0" }
        Stretch { to: "0.20,0,0.20"; letGo: Stretch.Home }
        freeWhen: slide.Off
        soundIn: "soundIn1"
        Lathe { bevel: 0.005; profile: [0.0,0.0, 0.0,0.034, 0.10,0.036, 0.11,0.058, 0.66,0.058, 0.68,0.045, 0.68,0] }
        Block { width: 0.055; bevel: 0.006; corners: [0.012,-0.072, 0.085,0.072] } // two lugs
        TouchBox { position: "0.35,0,-0.02"; size: "0.70,0.24,0.19" }
        TopExtractor { id: extractor; swings: [0,4]; pivot: "0.12,0,0.031"; face: 0 }
        DrivenRod { by: !feed.Empty; at: "0,0,-0.018"; slidesBy: "0.016,0,0"; from: -0.012; to: 0.05; radius: 0.007 } // the ejector
        // the striker reaches the primer once the bolt is locked
        DrivenRod { by: slide.back; led: [0,0, 0.14,1]; at: "0.60,0,0"; slidesBy: "0.04,0,0"
            profile: [-0.006,0, -0.006,0.006, 0.08,0.006, 0.09,0.014, 0.70,0.014, 0.70,0] }
        DrivenRod { // its roller runs in the cover's cam, and so stays up as the bolt turns
            by: slide.back; led: [0.03,1, 0.14,0]; at: "0.58,0,0"; endAngles: "310,0,0"
            bevel: 0.003; profile: [0.52,0.052, 0.52,0.063, 0.64,0.063, 0.64,0.052]
            Extrusion { width: 0.035; bevel: 0.004; round: 0.01; outline: [0.545,0.05, 0.55,0.115, 0.61,0.115, 0.615,0.05] }
        }
    }

    GuidedSpring {
        id: spring; follows: springSeat; material: "steel"
        mass: 0.15
        fittedAt: "1.42,0,-0.17"; seatRadius: 0.2
        Stretch { to: "2.40,0,-0.17"; letGo: Stretch.Onward; staysWhen: spring.out < 0.53 && !slide.FarBack } // cocked, the rod presses it out
        freeWhen: stock.Off; leavesWhen: !slide.fliesBack; fitsWhen: slide.On; pushedHomeWhen: !stock.Off
        thrownOffWhen: slide.hitsRear && plate.Off // it goes with the butt
        axis: -0.17; free: 0.22; pressedTo: 1.05; rear: 1.375; coil: 0.025; wire: 0.009
        Rod { axis: -0.17; from: 0.40; to: 1.38; radius: 0.012 }
        Lathe { axis: -0.17; profile: [1.375,0, 1.375,0.050, 1.40,0.055, 1.455,0.055, 1.455,0.028, 1.71,0.028, 1.71,0] } // its end stands out of the receiver
        TouchBox { position: "1.69,0,-0.17"; size: "0.10,0.12,0.14" }
    }

    // --- the feed ---

    FoldingPart { // raised, it stays where it is let go, until the closing cover takes it down
        id: tray; material: "anodised"
        lockedWhen: cover.On || belt.On; foldsWhen: cover.On || cover.out < 0.6; apartOpen: true
        snapsAt: 0.1; staysWhen: tray.Open
        position: "-0.06,0,0.15"; swings: [200,140]
        soundOpen: "latchLight"; soundClose: "soundIn0"
        // between its two halves the rounds drop
        Block { width: 0.075; middle: 0.10; bevel: 0.004; corners: [-0.02,0.098, 0.66,0.114]; count: 2; step: "0,-0.185,0" }
        Extrusion { width: 0.24; bevel: 0.004; outline: [-0.08,0.115, -0.08,0.135, 0.08,0.114, 0.08,0.098, -0.02,0.098] }
        Block { width: 0.24; bevel: 0.004; corners: [0.52,0.098, 0.68,0.118] }
        Block { width: 0.012; middle: 0.14; bevel: 0.003; round: 0.01; corners: [0.04,0.085, 0.50,0.125] } // lip on the left, over which the belt comes in
        // ledge on the right, over which the links leave
        Extrusion { width: 0.040; middle: -0.140; bevel: 0.006; round: 0.015; outline: [-0.01,0.092, -0.01,0.114, 0.62,0.114, 0.66,0.092] }
        Block { width: 0.05; middle: -0.095; bevel: 0.004; corners: [0.10,0.11, 0.13,0.155]; count: 2; step: "0.35,0,0" } // against which each round stops
        // keeps the belt from slipping back: each round presses it down
        DrivenPlate { by: belt.fed; led: [0,0, 0.3,1, 0.5,0]; at: "0.28,0.095,0.115"; endAngles: "12,0,0"; width: 0.045; corners: [0.20,0.108, 0.36,0.128] }
    }
    FeedCover {
        id: cover; material: "anodised"
        captive: true; apart: "Open"
        mass: 0.5
        homeAngles: "0,200,0"
        fittedAt: "-0.06,0,0.15"
        Stretch { name: "Open"; turnsTo: "0,108,0"; letGo: Stretch.OuterEnd; fingerWay: "-0.6,0,0.7" } // it falls right open
        stopsAt: 0.25; closesWhen: slide.back > 0.15 || belt.Off // it does not latch on a round that lies on the closed bolt
        latches: coverLatch
        soundUnlock: "latchHeavy"; soundHome: "coverOn"
        component Lid: Milled { // folded from sheet over the feed, its front end slanted above the hinge's ears
            nose: -10; thickness: 0.016; round: 0.040; corners: 0.014; bevel: 0.004; section: [0.136,0.098, 0.136,0.210, 0.120,0.250, 0.084,0.272]
        }
        // here the belt comes in
        Lid { only: "left"; outline: [0.62,0.185, 0.62,0.272, 0.02,0.272, -0.052,0.256, -0.095,0.220, -0.095,0.204, -0.042,0.204, -0.030,0.185] }
        Lid { // here the links leave
            only: "right"; outline: [0.62,0.100, 0.62,0.272, 0.02,0.272, -0.052,0.256, -0.095,0.220, -0.095,0.204, -0.042,0.204, -0.042,0.150, 0.05,0.100]
            holes: [[0.075,0.116, 0.075,0.178, 0.545,0.178, 0.545,0.116]]
        }
        Block { material: "engraved"; width: 0.006; middle: -0.119; bevel: 0; corners: [0.06,0.108, 0.56,0.186] }
        Block { material: "blued"; width: 0.012; middle: -0.126; bevel: 0.003; corners: [0.085,0.118, 0.535,0.130] } // the sill
        Block { width: 0.17; bevel: 0.001; corners: [0.02,0.257, 0.60,0.262] } // its roof, seen from within
        Lid { nose: 100; outline: [0.57,0.100, 0.57,0.272, 0.72,0.262, 0.86,0.238, 1.02,0.203, 1.14,0.176, 1.215,0.164, 1.215,0.100] } // lower behind the feed
        // over the cam
        Extrusion { width: 0.11; bevel: 0.006; round: 0.02
            outline: [-0.02,0.240, 0.02,0.274, 0.12,0.286, 0.30,0.290, 0.52,0.288, 0.70,0.276, 0.86,0.252, 1.02,0.213, 1.02,0.18, 0.70,0.24] }
        // knuckle of the hinge
        Extrusion { width: 0.15; bevel: 0.02; round: 0.03; outline: [-0.10,0.125, -0.108,0.17, -0.085,0.212, -0.04,0.245, 0.03,0.268, 0.03,0.20, -0.03,0.125] }
        Pin { x: -0.06; z: 0.15; radius: 0.020; length: 0.28 }
        Pressed { y: 0.136; bothSides: true; line: [0.72,0.130, 1.00,0.130]; width: 0.030; out: 0.006 } // it is pressed from sheet, and welded
        Pressed { y: 0.136; bothSides: true; line: [0.70,0.176]; width: 0.018; out: -0.002; soft: 0.005; count: 3; step: "0.09,0,-0.010" }
        DrivenPlate { // the cam, in which the bolt's roller runs, swings the feed lever
            by: slide.back; led: [0.14,0, 0.87,1]; at: "0.95,0,0.24"; homeAngles: "0,160,5"; endAngles: "0,160,355"
            width: 0.035; outline: [0.14,0.222, 0.14,0.246, 1.00,0.200, 1.00,0.170]
        }
        FeedSlide { front: 0.15; rear: 0.44; height: 0.215 }
        DrivenPlate { // two guides press the next round down before the bolt
            by: belt.fed; led: [0,0, 0.5,1, 0.9,0.2, 1,0]; at: "0.3,-0.085,0.235"; endAngles: "346,0,0"
            width: 0.075; middle: -0.045; corners: [0.06,0.195, 0.14,0.208]; count: 2; step: "0.33,0,0"
        }
        PiecePin {
            id: coverLatch; at: "1.12,-0.115,0.165"; swings: [200,250]; angles: "0,200,0"
            material: "anodised"; from: -0.10; to: -0.145; radius: 0.028
            Extrusion { width: 0.018; middle: -0.138; round: 0.012; outline: [1.095,0.145, 1.095,0.185, 0.93,0.18, 0.92,0.165, 0.93,0.15] }
        }
    }

    HangingBelt {
        id: belt; material: "anodised"
        kind: "7.62x51"; links: fired.links; startsWith: 10
        fitsWhen: cover.Open && tray.Folded
    }

    // --- barrel and gas ---

    readonly property Node leftChannel: leftLeg.channel
    readonly property Node rightChannel: rightLeg.channel
    component SideLeg: FoldingPart { // it folds back along the barrel by itself
        id: leg; material: "anodised"
        required property real y
        property alias spreads: spread.by
        readonly property Node channel: channel
        startsOpen: true; onlyForFiring: true; foldsWhen: !barrel.On; handsTo: barrel; handsWhen: !barrel.On
        position: Qt.vector3d(-2.73, y, -0.075); swings: [100,190]; sounds: "latchHeavy"
        Extrusion { width: 0.045; middle: leg.y; bevel: 0.012; round: 0.02; outline: [-2.73,-0.28, -2.72,-0.03, -2.64,-0.03, -2.63,-0.28] }
        BipodLeg { // a channel of sheet, out of which a thinner one comes
            id: spread; material: "anodised"; spreads: leg.y < 0 ? -20 : 20; leans: leg.y < 0 ? 7 : -2; hinge: Qt.vector3d(-2.68, leg.y, -0.24)
            Node {
                id: channel
                position: spread.hinge; angles: spread.stands
                Passage { when: leg.Open; position: "0,0,-0.55"; size: "0.3,1.0,1.1" } // what is carried past behind it can be seen
                Extrusion { width: 0.062; bevel: 0.008; round: 0.012; outline: [-0.050,0.01, 0.050,0.01, 0.044,-0.66, 0.036,-0.70, -0.036,-0.70, -0.044,-0.66]
                    slots: [0,-0.11, 0,-0.58, 0.044] }
                Extrusion { width: 0.040; bevel: 0.010; outline: [-0.030,-0.06, 0.030,-0.06, 0.030,-1.06, -0.030,-1.06] }
                Extrusion { width: 0.110; bevel: 0.010; round: 0.03
                    outline: [-0.050,-1.04, 0.050,-1.04, 0.080,-1.065, 0.125,-1.065, 0.110,-1.100, -0.075,-1.100, -0.090,-1.065] }
            }
        }
    }

    DrawnPart {
        id: barrel; material: "anodised"
        mass: 1.5
        fittedAt: "-0.30,0,0"; drawnTo: "-0.90,0,0"; seatRadius: 0.25
        leavesWhen: barrelLock.pressed; fitsWhen: !handguard.Sliding
        thrownOffWhen: slide.hitsBarrel // the bolt runs against it
        soundIn: "rodIn"; sounds: "latchHeavy"
        Lathe { profile: [-0.005,0.031, -0.005,0.068, -0.42,0.068, -0.43,0.082, -0.60,0.082, -0.64,0.072, -1.60,0.056, -2.0,0.052, -2.62,0.044, -2.80,0.044,
                -2.80,0.016] }
        Lathe { profile: [-2.77,0.043, -2.77,0.052, -2.83,0.052, -2.84,0.046, -3.10,0.047, -3.12,0.044, -3.12,0.024] } // flash hider
        Block { material: "engraved"; angles: "18,0,0"; width: 0.096; bevel: 0.001; round: 0.006; corners: [-3.09,-0.008, -2.86,0.008] } // its long slots
        Block { material: "engraved"; angles: "78,0,0"; width: 0.096; bevel: 0.001; round: 0.006; corners: [-3.09,-0.008, -2.86,0.008] }
        Block { material: "engraved"; angles: "138,0,0"; width: 0.096; bevel: 0.001; round: 0.006; corners: [-3.09,-0.008, -2.86,0.008] }
        // front sight
        Block { width: 0.11; bevel: 0.02; round: 0.02; corners: [-2.55,-0.06, -2.40,0.055] }
        Extrusion { width: 0.040; bevel: 0.010; round: 0.012; outline: [-2.37,0.045, -2.42,0.13, -2.455,0.29, -2.515,0.29, -2.545,0.13, -2.56,0.045] }
        Extrusion { width: 0.016; bevel: 0.003; outline: [-2.458,0.27, -2.468,0.365, -2.496,0.365, -2.512,0.27] }
        // gas cylinder
        Lathe { axis: -0.17; profile: [-1.00,0.045, -1.00,0.062, -1.56,0.062, -1.56,0.045] }
        Lathe { axis: -0.17; flutes: 6; depth: 0.008; profile: [-1.51,0.05, -1.51,0.088, -1.58,0.088, -1.58,0.05] } // its rear plug
        Node {
            id: gasCylinder
            Lathe { material: "anodised"; axis: -0.17; bevel: 0.008; profile: [-1.57,0.05, -1.57,0.084, -1.60,0.096, -2.14,0.096, -2.14,0.05] }
        }
        // wire that keeps the plug from turning
        Strip { material: "steel"; width: 0.006; middle: -0.050; thickness: 0.006; path: [-1.545,-0.100, -1.60,-0.088, -1.82,-0.090, -2.13,-0.088] }
        Lathe { bevel: 0.006; profile: [-1.885,0.045, -1.885,0.078, -2.055,0.078, -2.055,0.045] } // through this collar the gas comes
        Extrusion { width: 0.10; bevel: 0.020; round: 0.02; outline: [-1.865,-0.14, -1.890,-0.075, -1.885,-0.03, -2.055,-0.03, -2.050,-0.075, -2.075,-0.14] }
        Extrusion { width: 0.07; bevel: 0.012; round: 0.01; outline: [-1.62,-0.12, -1.63,-0.03, -1.70,-0.03, -1.71,-0.12] }
        Lathe { profile: [-2.61,0.045, -2.61,0.078, -2.75,0.078, -2.75,0.045] } // the bipod's head
        Pin { x: -2.69; z: -0.065; radius: 0.040; length: 0.23 }
        SideLeg { id: leftLeg; y: 0.09; spreads: leftLeg.Open && receiver.turnedOver }
        SideLeg { id: rightLeg; y: -0.09; spreads: rightLeg.Open && !receiver.turnedOver }
        FoldingPart { // by which one carries gun or barrel; it swings round that, out of the sights
            id: carryHandle; material: "anodised"
            onlyForFiring: true
            handsTo: barrel; handsWhen: !barrel.On
            position: "-0.52,0,0"; homeAngles: "100,0,0"; endAngles: "175,0,0"; sounds: "latchLight"
            Lathe { profile: [-0.46,0.078, -0.46,0.094, -0.58,0.094, -0.58,0.078] }
            Extrusion { width: 0.045; bevel: 0.012; round: 0.03
                outline: [-0.49,0.08, -0.50,0.27, -0.56,0.335, -0.60,0.335, -0.60,0.30, -0.55,0.25, -0.545,0.08] }
            Lathe { material: "polymer"; axis: 0.318; bevel: 0.012; profile: [-0.57,0, -0.57,0.038, -0.62,0.046, -1.06,0.046, -1.10,0.038, -1.10,0] }
        }
    }
    GasPiston { // a short one: it starts the rod on its way, and that carries it home
        id: piston
        fittedTo: barrel
        mass: 0.05
        fittedAt: "-1.60,0,-0.17"; stroke: Way { from: "-1.60,0,-0.17"; to: "-1.515,0,-0.17" }
        Stretch { to: "-2.42,0,-0.17" }
        freeWhen: gasCap.Off; pushedHomeWhen: !gasCap.Off
        thrownOffWhen: bullet.leaves && gasCap.Off && piston.out > 0.53 // nothing ahead of it holds it
        soundIn: "rodIn"; soundOut: "rodOut"
        Lathe { material: "bright"; axis: -0.17
            profile: [-1.29,0, -1.29,0.034, -1.36,0.034, -1.38,0.026, -1.62,0.026, -1.64,0.060, -1.70,0.060, -1.70,0.052, -1.73,0.052, -1.73,0.060, -1.92,0.060,
                -1.92,0.048, -2.02,0.048, -2.03,0.040, -2.25,0.040, -2.25,0] }
        TouchBox { position: "-1.95,0,-0.17"; size: "0.72,0.22,0.20" } // all round the cylinder
    }
    ScrewedPart {
        id: gasCap; material: "anodised"
        fittedTo: barrel
        tableAngles: "10,0,0"; mass: 0.06
        homeAngles: "10,0,0"; handAngles: "340,0,0"
        fittedAt: "-2.20,0,-0.17"; unscrewedTo: "-2.26,0,-0.17"; turns: "340,0,0"; time: 0.25
        Stretch { to: "-2.44,0,-0.17"; byItself: true }
        fitsWhen: piston.Off || piston.out < 0.77
        Lathe { axis: -0.17; profile: [-2.13,0.05, -2.13,0.078, -2.17,0.078, -2.17,0.05] }
        Lathe { axis: -0.17; flutes: 6; depth: 0.008; profile: [-2.16,0.045, -2.16,0.076, -2.25,0.076, -2.27,0.05, -2.27,0] }
    }
    DrawnPart {
        id: handguard; material: "polymer"
        mass: 0.3
        fittedAt: "-0.95,0,-0.13"; drawnTo: "-1.10,0,-0.13"; seatRadius: 0.25
        freeWhen: barrel.Off; latches: handguardLatch
        soundIn: "stockPolymer"; sounds: "latchLight"
        // planed off toward barrel and floor, with ribs along its sides
        component Trough: Milled { nose: -10; thickness: 0.024; round: 0.008; corners: 0.004; bevel: 0.006 }
        Trough { section: [0.074,-0.302, 0.108,-0.272, 0.139,-0.226, 0.139,-0.222, 0.127,-0.217, 0.127,-0.2060, 0.139,-0.2010, 0.139,-0.1830, 0.127,-0.1780,
                0.127,-0.1665, 0.139,-0.1615, 0.139,-0.1435, 0.127,-0.1385, 0.127,-0.1270, 0.139,-0.1220, 0.139,-0.1040, 0.127,-0.0990, 0.127,-0.0875,
                0.139,-0.0825, 0.139,-0.0645, 0.127,-0.0595, 0.127,-0.054, 0.139,-0.048, 0.139,-0.036, 0.112,0.010, 0.104,0.036, 0.104,0.30]
            outline: [-0.450,0.034, -0.450,-0.300, -1.34,-0.300, -1.415,-0.262, -1.415,0.010, -1.39,0.034] }
        component Lip: Trough { section: [0.076,-0.304, 0.110,-0.274, 0.142,-0.226, 0.142,-0.036, 0.114,0.012, 0.106,0.038, 0.106,0.30] }
        Lip { outline: [-0.445,0.038, -0.445,-0.304, -0.495,-0.304, -0.495,0.038] }
        Lip { outline: [-1.375,0.038, -1.375,-0.285, -1.420,-0.264, -1.420,0.012, -1.392,0.038] }
        Extrusion { width: 0.20; bevel: 0.02; round: 0.02; outline: [-1.40,-0.30, -1.40,-0.25, -1.50,-0.25, -1.49,-0.28] }
        PiecePlate { id: handguardLatch; at: "-0.55,0,-0.31"; swings: [190,200]; angles: "0,190,0"; material: "anodised"; width: 0.05
            corners: [-0.62,-0.325, -0.46,-0.305] }
    }

    // --- the shot ---

    BeltRounds {
        id: fired; magazine: belt; reachesRoundsWhen: tray.Folded && cover.On
        muzzle: -3.12; radius: 0.03; pitch: 0.0715; links.port: linkPort
        ramp: "0.36,0,0.115"; ejectsAt: 0.46; feed.ejectAngle: "0,0,-20"; muzzleSpeed: 850
    }
    AmmoBox { position: "1.75,-0.07,-1.45" }

    GameController {
        id: gun
        TakeApart {
            Step { brings: belt.Off && cover.Open && feed.Empty; reaches: slide.FarBack && tray.Open; still: bullet.Unfired
                shows: [slide, bolt, handle, cover, tray, belt] }
            // the rod has to run forward first
            Step { name: "butt off"; brings: plate.Off && stock.Off && buffer.Off; shows: [trigger, slide, plate, stock, buffer] }
            Step { name: "rod and bolt out"; brings: spring.Off && slide.Off && bolt.Off; shows: [spring, slide, handle, bolt]; through: walls }
            Step { name: "trigger group off"; brings: gripLock.Off && gripPin.Off && grip.Off }
            Step { name: "barrel apart"; brings: barrel.Off && handguard.Off && gasCap.Off && piston.Off
                shows: [barrelLock, barrel, handguard, gasCap, piston]; through: gasCylinder }
        }
        PutTogether {
            Step { name: "barrel on"; brings: piston.On && gasCap.On && handguard.On && barrel.On; reaches: belt.Off; ignores: [buffer, bolt, cover]
                shows: [barrelLock, barrel, handguard, gasCap, piston] }
            Step { name: "rod and bolt in"; brings: bolt.On && slide.On && spring.On; still: belt.Off
                shows: [spring, slide, handle, bolt] }
            Step { name: "trigger group on"; brings: grip.On && gripPin.On && gripLock.On; still: belt.Off }
            Step { name: "butt on"; brings: buffer.On && stock.On && plate.On; still: belt.Off }
            Step { brings: cover.On; shows: [cover, tray] }
        }
        SeeThrough { when: stock.Off && !buffer.Off; glass: skirt } // it covers the buffer
        SeeThrough { when: gun.detaching && grip.Off && barrel.On; edges: [barrel, handguard] } // the gas piston is next, too
        SeeThrough { level: 1; glass: [receiver, walls, dustCover, cover, skirt]; edges: [handguard, stock] }
        SeeThrough { level: 2; glass: [handguard, stock]; edges: [tray, hanger, frameInner, grip, barrel, gasCylinder, leftLeg, rightLeg, leftChannel, rightChannel,
                buffer, slide, handle, bolt] }
    }
}
