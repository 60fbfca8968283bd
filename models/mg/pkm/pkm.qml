import Armourer

// 1192 mm from the flash hider (x -3.20) to the butt plate (2.76); the bore lies at z 0, the closed bolt's face at x 0, the
// carrier's gas piston runs at z -0.15. The belt lies over the barrel: rimmed rounds leave it to the rear.
ModelScene {
    cartridge: "7.62x54R"; material: "nitrided"; caseMaterial: "brass"
    RootDetail {
        id: receiver; material: "nitrided"
        showsRightSide: true
        Node {
            id: walls
            Extrusion { width: 0.22; bevel: 0.02; round: 0.02; outline: [-0.48,-0.22, -0.48,0.03, -0.42,0.080, -0.02,0.080, -0.02,-0.22] }
            // bent from sheet
            component Wall: Milled { nose: -10; thickness: 0.014; round: 0.020; corners: 0.008
                section: [0.090,-0.226, 0.112,-0.218, 0.122,-0.196, 0.122,0.085]; outline: [-0.44,-0.226, -0.44,0.085, 1.32,0.085, 1.32,-0.226] }
            Wall { only: "left" }
            Wall { only: "right"; holes: [[0.395,-0.091, 0.385,-0.075, 0.395,-0.059, 1.245,-0.059, 1.255,-0.075, 1.245,-0.091]] }
            Block { width: 0.190; corners: [-0.42,-0.226, 1.31,-0.212] }
            Block { material: "engraved"; width: 0.002; middle: -0.1095; bevel: 0; corners: [0.38,-0.093, 1.26,-0.057] } // closes the view in through the slot
            Pressed { y: 0.122; bothSides: true; line: [0.36,-0.150, 1.26,-0.150]; width: 0.036; out: 0.007; soft: 0.012 } // stiffen its sides
            Pressed { y: 0.122; bothSides: true; line: [0.36,0.023, 1.26,0.023]; width: 0.036; out: 0.007; soft: 0.012 }
            // the long guide of the cocking handle
            Block { width: 0.018; middle: -0.126; bevel: 0.004; round: 0.006; corners: [0.36,-0.056, 1.29,-0.040]; count: 2; step: "0,0,-0.054" }
            Pin { x: -0.36; z: 0.02; bevel: 0.005; radius: 0.016; length: 0.26; count: 4; step: "0.11,0,0" } // rivets
            Pin { x: -0.36; z: -0.18; bevel: 0.005; radius: 0.016; length: 0.26; count: 5; step: "0.12,0,0" }
            Pin { x: 1.20; z: -0.19; bevel: 0.005; radius: 0.013; length: 0.26; count: 2; step: "0.08,0,0" }
            Pressed { y: 0.122; bothSides: true; line: [0.24,-0.196]; width: 0.020; out: -0.003; soft: 0.008; count: 8; step: "0.115,0,0" } // spot welds
            Marking { material: "engraved"; text: "ПКМ"; x: 0.62; z: -0.014; y: -0.124; height: 0.024 }
            Marking { text: "АГ 4071"; x: 0.84; z: -0.014; y: -0.124; height: 0.020 }
        }
        // ears of the cover's hinge
        Extrusion { width: 0.05; middle: 0.090; bothSides: true; bevel: 0.01; round: 0.02
            outline: [-0.50,0.06, -0.49,0.17, -0.45,0.195, -0.40,0.195, -0.36,0.06] }
        Lathe { axis: -0.15; profile: [-0.46,0.045, -0.46,0.070, -0.52,0.070, -0.53,0.060, -1.80,0.060, -1.80,0.045] } // gas tube
        Node {
            id: frameInner
            Block { material: "steel"; width: 0.014; middle: 0.102; bothSides: true; bevel: 0.004; corners: [-0.02,-0.085, 1.30,-0.062] }
            Block { width: 0.16; round: 0.01; corners: [1.24,-0.21, 1.31,-0.10] }
        }
        // trigger guard and grip
        GuardBow { width: 0.075; thickness: 0.018; roots: [0.03, 0.026]; bevel: 0.004
            line: [0.790,-0.240, 0.790,-0.345, 0.822,-0.412, 0.910,-0.436, 1.04,-0.432, 1.13,-0.395] }
        Block { width: 0.17; bevel: 0.01; round: 0.02; corners: [0.76,-0.255, 1.30,-0.215] }
        KalashnikovGrip { finish: "bakelite"; x: 0.205; z: -0.110 }
        Node { // the butt is cut out like a skeleton
            id: stock
            Loft {
                material: "wood"; widths: [0.20, 0.165, 0.16, 0.175, 0.185]; oval: [0.4, 0.5]; round: 0.12; bevel: 0.02
                top: [1.32,0.080, 1.52,0.050, 2.72,0.020]
                bottom: [1.32,-0.220, 1.48,-0.235, 2.34,-0.560, 2.50,-0.590, 2.72,-0.600]
                holes: [1.66,-0.050, 2.36,-0.075, 2.43,-0.125, 2.43,-0.410, 2.37,-0.455, 2.28,-0.430, 1.70,-0.205, 1.62,-0.140, 1.61,-0.085]
            }
            Extrusion { width: 0.190; bevel: 0.012; round: 0.03; outline: [2.705,0.025, 2.735,0.025, 2.75,-0.10, 2.745,-0.56, 2.725,-0.605, 2.705,-0.605] }
            ScrewHead { x: 1.42; z: -0.03; wall: -0.094; r: 0.022; shank: 0.03; bothSides: true } // of its tang
            ScrewHead { x: 1.42; z: -0.14; wall: -0.094; r: 0.022; shank: 0.03; bothSides: true }
        }
        FoldingPart { // a door in the butt plate, over the cleaning kit
            id: shoulder
            lockedWhen: shoulder.Open && kitCase.Sliding; apartOpen: true
            position: "2.758,0,-0.385"; swings: [190,330]; sounds: "latchLight"
            Extrusion { material: "anodised"; width: 0.12; bevel: 0.004; round: 0.015
                outline: [2.740,-0.395, 2.768,-0.395, 2.772,-0.245, 2.785,-0.225, 2.745,-0.225] }
            TouchBox { position: "2.765,0,-0.31"; size: "0.07,0.16,0.17" }
        }
        Driven { id: trapLid; by: kitCase.Sliding; position: "2.70,0,-0.35"; swings: [190,200]
            Block { material: "anodised"; width: 0.03; bevel: 0.002; corners: [2.69,-0.355, 2.70,-0.345] } }
        DrivenPoint { id: kitSpring; follows: kitCase; at: "2.42,0,-0.30"; slidesBy: "0.18,0,0" }
        BladeTrigger {
            id: trigger; x: 0.962; top: -0.23; tip: -0.402; material: "anodised"; blockedFraction: 0.08
            blockedWhen: safety.Safe
        }
        OpenSear { pivot: "1.18,0,-0.20"; ridden: [0.46,0, 0.53,1, 0.90,1, 0.92,0]
            outline: [0.99,-0.225, 0.98,-0.165, 1.02,-0.165, 1.05,-0.20, 1.21,-0.195, 1.21,-0.23] }
        ThumbLever {
            id: safety; material: "lacquered"; x: 1.16; z: -0.190; wall: 0.136; reach: -0.12; twoSided: true
            freeWhen: safety.Safe || (trigger.pulled < 0.1 && (slide.back < 0.48 || slide.back > 0.91)) // it goes on only over a raised sear
            Notch { name: "Fire"; at: 190 }
            Notch { name: "Safe"; at: 250 }
            soundToggle: "soundOnPosition"
        }
        Toggle { // the bipod folds forward or back
            id: bipod
            starts: "Open"; onlyForFiring: true
            position: "-1.665,0,-0.23"
            Notch { name: "Back"; at: 100 }
            Notch { name: "Open"; at: 190 }
            Notch { name: "Forward"; at: 280 }
            soundToggle: "latchHeavy"
            Extrusion { material: "anodised"; width: 0.17; bevel: 0.02; round: 0.02; outline: [-1.73,-0.31, -1.72,-0.17, -1.61,-0.17, -1.60,-0.31] }
            // snaps in as the folded bipod is let go
            DrivenPlate { by: bipod.held || bipod.Open; at: "-1.735,0,-0.19"; swings: [20,32]; material: "anodised"; width: 0.09
                corners: [-1.755,-0.275, -1.735,-0.185] }
            BipodLeg { by: bipod.Open && receiver.turnedOver; spreads: 20; leans: -22; hinge: "-1.665,0.065,-0.27"; foot: 1.18; material: "anodised" }
            BipodLeg { id: rightLeg; by: bipod.Open && !receiver.turnedOver; spreads: -20; hinge: "-1.665,-0.065,-0.27"; foot: 1.18; material: "anodised" }
            SlideSwitch { // holds the cleaning rod in its leg. Out: open
                id: ramrodLock
                apartOpen: true
                position: "-1.665,-0.10,-1.20"; slidesTo: "-1.665,-0.10,-1.06"; sounds: "latchLight"
                Block { // round rod and leg
                    material: "anodised"; width: 0.105; middle: 0.048; bevel: 0.010; round: 0.008; corners: [-1.703,-1.23, -1.627,-1.17] }
                TouchBox { position: "-1.665,0,-1.20"; size: "0.16,0.30,0.17" }
            }
        }
        Lathe { axis: -0.15; profile: [-1.59,0.058, -1.59,0.080, -1.74,0.080, -1.74,0.058] }
        DrivenPlate { // over the ejection port on the left: the carrier opens it in passing, and it falls shut behind
            id: door; by: slide.back; led: [0.41,0, 0.51,0.45, 0.85,1, 0.88,0]; returnsIn: 0.33; at: "0.3,0.126,0.05"; homeAngles: "290,0,0"; endAngles: "340,0,0"
            material: "anodised"; width: 0.010; corners: [0.12,-0.040, 0.48,0.050]
        }
        Node { id: port; position: "0.34,0.06,-0.16"; angles: "200,330,0" }   // cases leave on the left, behind the box, to lie beneath
        Node { id: beltPort; position: "-0.05,0.10,0.26"; angles: "20,0,0" }
        Node { id: roundPort; position: "0.50,-0.06,0.12"; angles: "40,0,0" }
    }

    // --- in the butt and on the bipod ---

    PoppingCase {
        id: kitCase
        freeWhen: shoulder.Open
        home: "2.44,0,-0.30"; seatRadius: 0.15
        Lathe { material: "anodised"; axis: -0.30; profile: [2.44,0, 2.44,0.045, 2.68,0.045, 2.68,0.048, 2.770,0.048, 2.770,0] }
        TouchBox { position: "2.64,0,-0.30"; size: "0.28,0.40,0.12" } // through the open trap, fingers reach into the butt
    }
    SlidingPart { // an oil brush, screwed into the comb
        id: brush; material: "steel"
        onlyForFiring: true
        tableAngles: "0,90,0"; mass: 0.04
        handAngles: "0,90,0"
        fittedAt: "2.58,0,0.03"
        Stretch { name: "OnThread"; to: "2.58,0,0.05"; turnsTo: "0,0,720"; byItself: true; time: 0.4 }
        Stretch { to: "2.58,0,0.34"; jumpsTo: 0.05 }
        soundIn: "screwIn"; sounds: "screw"
        Loft { checkered: true; widths: [0.080]; oval: [1]; bevel: 0.006; top: [2.620,0.044, 2.620,0.010]; bottom: [2.540,0.044, 2.540,0.010] }
        Loft { widths: [0.050]; oval: [1]; bevel: 0.004; top: [2.605,0.012, 2.605,-0.05]; bottom: [2.555,0.012, 2.555,-0.05] }
        // bristles
        Loft { material: "polymer"; checkered: true; widths: [0.044]; oval: [1]; bevel: 0.010; top: [2.602,-0.05, 2.602,-0.20]
            bottom: [2.558,-0.05, 2.558,-0.20] }
    }
    SlidingPart { // three pieces screwed together: laid down, they part
        id: ramrod
        fittedTo: bipod
        tableAngles: "0,0,0"; mass: 0.1
        homeAngles: "0,90,0"; handAngles: "0,300,0"
        fittedAt: "-1.665,-0.095,-0.80"; seatRadius: 0.9
        Stretch { name: "Swung"; turnsTo: "0,85,0"; byItself: true; time: 0.1 } // out of its clip
        Stretch { to: "-1.665,-0.095,-1.25"; letGo: Stretch.Onward; time: 0.3 }
        freeWhen: bipod.Open && ramrodLock.Out
        soundIn: "rodIn"; soundHome: "rodHome"; soundUnlock: "rodOut"
        Lathe { material: "steel"; position: "-1.665,0.018,0"; angles: "0,90,0"; bevel: 0.002
            profile: [0.98,0, 0.98,0.012, 1.32,0.012, 1.33,0.018, 1.36,0.018, 1.36,0] }
        Block { visible: false; width: 0.026; middle: 0.018; corners: [-1.76,-1.36, -1.57,-0.98] } // what lies on the table
        component Screwed: DrivenRod { by: ramrod.Off && !ramrod.held; tilt: "0,90,0"; bevel: 0.002
            profile: [0.03,0, 0.03,0.006, 0,0.006, 0,0.012, -0.355,0.012, -0.355,0] }
        Screwed { id: ramrod2; at: "-1.665,0.018,-0.975"; slidesBy: "0.085,0,-0.15" }
        Screwed { id: ramrod3; at: "-1.665,0.018,-0.595"; slidesBy: "-0.085,0,-0.55" }
    }

    // --- what runs ---

    CockingHandle {
        id: handle
        blockedWhen: safety.Safe; blockedFraction: 0.4
        fittedAt: "0.42,-0.13,-0.075"; captive: true; Stretch { name: "Drawn"; to: "1.24,-0.13,-0.075"; time: 0.1 }
        Node { id: hook; position: "0.55,0,-0.15" }
        Block { material: "anodised"; width: 0.016; middle: -0.132; bevel: 0.004; round: 0.01; corners: [0.38,-0.105, 0.60,-0.045] }
        DrivenPlate { // its knob lies against the receiver, and stands out while it is drawn
            by: handle.held || handle.out > 0.01; at: "0.42,-0.168,-0.1"; endAngles: "90,0,0"
            material: "anodised"; width: 0.055; bevel: 0.014; round: 0.025; outline: [0.385,-0.105, 0.380,0.005, 0.455,0.005, 0.485,-0.030, 0.455,-0.105]
        }
        TouchBox { position: "0.44,0.17,-0.075"; size: "0.16,0.04,0.12" } // from the other side, fingers reach round to it
    }

    OpenBolt {
        id: slide; material: "steel"
        lockedWhen: slide.On && !slide.held && cover.On
        mass: 0.5
        stroke: Way { from: "0.55,0,-0.15"; to: "1.37,0,-0.15" }
        rate: [690, 650, 590][gasKey.notch]; sprungWhen: recoil.On || (trigger.pulled > 0.5 && slide.back > 0.8); fires: fired.feed; firesAtSpeed: 0; barrelFixedWhen: barrel.On
        Catch { at: 1.32; when: trigger.pulled < 0.25 } // the sear
        FrontStop { on: hook; when: handle.held }
        RearStop { at: 0.86; when: safety.Safe && !slide.fliesBack } // it cannot be cocked on safe
        fittedAt: "1.37,0,-0.15"; seatRadius: 1; Stretch { to: "1.50,0,0.02"; turnsTo: "0,-8,0" } Stretch { to: "2.90,0,0.22"; fingerWay: "0.35,0,0.25" }
        freeWhen: cover.Open && recoil.Off; fitsWhen: bolt.On
        Extrusion { width: 0.14; bevel: 0.008; round: 0.010 // below, the notch for the sear
            outline: [0.10,-0.20, 0.10,-0.095, 0.16,-0.080, 0.26,-0.080, 0.28,0.030, 0.40,0.030, 0.48,-0.05, 0.48,-0.20, 0.265,-0.20, 0.255,-0.165,
                0.165,-0.165, 0.155,-0.20] }
        Pressed { // milled lighter
            y: 0.07; bothSides: true; outline: [0.40,-0.012, 0.465,-0.078, 0.465,-0.118, 0.40,-0.118]; out: -0.010; soft: 0.006; round: 0.012 }
        Pin { x: 0.125; z: -0.15; bevel: 0.004; radius: 0.016; length: 0.146 } // on which the piston hangs
        SideGroove { y: 0.07; line: [0.14,-0.145, 0.45,-0.145] }
        SideGroove { y: 0.07; line: [0.325,-0.010, 0.325,-0.055, 0.38,-0.095]; width: 0.036; out: -0.014 } // the bolt's cam track
        DrivenRod { // the piston hangs on a pin: it stays in its tube while the carrier's rear is lifted out
            by: slide.Leaving || (slide.AlmostOut && slide.out < 0.4); at: "0.12,0,-0.15"; swings: [0,8]
            profile: [0.12,0.026, -1.40,0.026, -1.42,0.044, -1.46,0.044, -1.47,0.036, -1.49,0.036, -1.50,0.044, -1.56,0.044, -1.56,0]
        }
        Node { // the claw reaches forward over the bolt to the belt
            Extrusion { width: 0.018; middle: 0.040; bothSides: true; bevel: 0.003; round: 0.006
                outline: [0.30,0.02, 0.30,0.120, 0.055,0.135, 0.055,0.160, 0.075,0.160, 0.080,0.150, 0.34,0.138, 0.36,0.02] }
        }
        Node { id: springSeat; position: "0.16,0,-0.15" }
    }
    BoltInCarrier { // the carrier's cam turns its lugs out of the barrel before it takes it along
        id: bolt; material: "steel"
        led: [0,0, 0.12,1]; lockedAngle: "40,0,0"; turns: [0.03,1, 0.12,0]
        fittedTo: slide
        mass: 0.2
        fittedAt: "0.10,0,0"; seatRadius: 0.2; unlocks: Way { from: "0.20,0,0"; to: "0.10,0,0" }
        Stretch { to: "-0.15,0,0" }
        freeWhen: slide.Off
        soundIn: "soundIn1"
        Lathe { bevel: 0.005; profile: [0.0,0.0, 0.0,0.040, 0.09,0.042, 0.10,0.050, 0.40,0.050, 0.42,0.032, 0.42,0] }
        Block { width: 0.055; bevel: 0.006; corners: [0.015,-0.074, 0.085,0.074] } // two lugs
        Block { width: 0.026; bevel: 0.004; round: 0.008; corners: [0.26,-0.085, 0.33,-0.04] } // runs in the cam
        TopExtractor { id: extractor; swings: [0,4]; pivot: "0.12,0,0.035"; face: 0 }
        DrivenRod { // the striker slides out of a bolt that is laid down, and is back in as soon as one takes that up
            id: striker; by: bolt.Off && !bolt.held; at: "0.3,0,0"; slidesBy: "0.56,0,-0.03"
            profile: [-0.004,0, -0.004,0.006, 0.08,0.006, 0.09,0.018, 0.40,0.018, 0.40,0]
        }
    }

    GuidedSpring { // lifted out of its groove, it comes out above
        id: recoil; follows: springSeat; material: "steel"
        mass: 0.12
        fittedAt: "1.26,0,-0.15"; seatRadius: 1
        Stretch { name: "Lifted"; turnsTo: "0,266,0"; fingerWay: "0,0,0.10"; time: 0.1; letGo: Stretch.Home }
        Stretch { to: "1.85,0,0.16"; letGo: Stretch.Onward }
        Stretch { name: "Aside"; to: "2.10,0,0.85"; letGo: Stretch.Onward } // clear of the carrier that follows
        freeWhen: cover.Open && slide.back < 0.1
        soundHome: "latchLight"
        axis: -0.15; free: 0.16; pressedTo: 1.00; rear: 1.195; wire: 0.007
        Rod { axis: -0.15; from: 0.36; to: 1.20; radius: 0.011 }
        Extrusion { width: 0.08; bevel: 0.008; round: 0.012
            outline: [1.195,-0.185, 1.195,-0.110, 1.207,-0.060, 1.238,-0.055, 1.258,-0.075, 1.250,-0.115, 1.262,-0.130, 1.262,-0.185] }
        Pin { x: 1.229; z: -0.15; bevel: 0.003; radius: 0.014; length: 0.088 }
        TouchBox { position: "1.22,0,-0.13"; size: "0.18,0.30,0.24" } // also a little beside it
    }

    // --- the feed ---

    FoldingPart { // raised, it leans against the open cover, which takes it down again
        id: tray; material: "anodised"
        lockedWhen: cover.On || belt.Laid || !inserter.Empty || feed.Feeding || (tray.Open && barrelLock.Out)
        foldsWhen: barrelLock.In && (cover.On || cover.out < 0.6); apartOpen: true
        position: "-0.43,0,0.15"; swings: [200,140]
        soundOpen: "latchLight"; soundClose: "soundIn0"
        Extrusion { // seen from above: between its two arms the rounds drop
            angles: "90,0,0"; width: 0.016; middle: 0.097; bevel: 0.004; round: 0.016
            outline: [-0.46,-0.122, -0.46,0.122, 0.84,0.122, 0.84,-0.122]; holes: [[0.18,-0.048, 0.18,0.048, 0.74,0.048, 0.74,-0.048],
                [-0.22,-0.020, -0.22,0.060, -0.06,0.060, -0.06,-0.020]]
        }
        Block { width: 0.020; middle: -0.118; bevel: 0.004; round: 0.01; corners: [-0.36,0.10, 0.08,0.125] }
        Block { width: 0.04; middle: 0.100; bevel: 0.004; corners: [-0.30,0.10, -0.27,0.150]; count: 2; step: "0.28,0,0" }
    }
    SlidingPart {
        id: cover; material: "nitrided"
        captive: true; apart: "Open"
        mass: 0.6
        homeAngles: "0,200,0"
        fittedAt: "-0.43,0,0.15"
        Stretch { name: "Open"; turnsTo: "0,108,0"; letGo: Stretch.OuterEnd; fingerWay: "-0.6,0,0.7" } // it falls right open
        closesWhen: barrelLock.In && !slide.Leaving && !slide.AlmostOut; latches: coverLatch
        soundUnlock: "latchHeavy"; soundHome: "coverOn"
        component Lid: Milled { round: 0.030; thickness: 0.014; corners: 0.016; bevel: 0.004; section: [0.125,0.086, 0.125,0.214, 0.110,0.252, 0.080,0.272] }
        Lid { nose: -0.36; outline: [0.18,0.190, 0.18,0.272, -0.33,0.272, -0.395,0.254, -0.436,0.222, -0.442,0.190] } // over the feed it is open on both sides
        Driven { // a door over each side keeps the dirt out: the belt pushes in on the right
            id: doorIn; by: belt.Laid && cover.On
            position: "-0.13,-0.126,0.197"; homeAngles: "62,160,0"; endAngles: "0,160,0"
            Sheet { material: "anodised"; from: -0.40; to: 0.14; thickness: 0.010; path: [-0.126,0.200, -0.128,0.194, -0.198,0.158] }
        }
        DrivenPlate { // on the left the belt pushes out once its first links are empty
            id: doorOut; by: belt.Laid && cover.On && rounds.count > 0 && rounds.count < 99; at: "-0.13,0.127,0.195"; homeAngles: "0,160,0"; endAngles: "65,160,0"
            material: "anodised"; width: 0.010; corners: [-0.40,0.118, 0.14,0.205]
        }
        Block { width: 0.17; bevel: 0.001; corners: [-0.36,0.258, 0.16,0.263] } // its roof, seen from within
        // behind it falls to the receiver
        Lid { nose: 100; outline: [0.14,0.086, 0.14,0.272, 0.46,0.254, 0.80,0.210, 1.18,0.170, 1.24,0.146, 1.24,0.086]; bevel: 0.016 }
        Extrusion { width: 0.12; bevel: 0.012; round: 0.02; outline: [-0.36,0.262, -0.32,0.290, 0.30,0.288, 0.42,0.262, 0.42,0.24] }
        Extrusion { width: 0.13; bevel: 0.02; round: 0.03; outline: [-0.47,0.13, -0.475,0.18, -0.43,0.235, -0.36,0.262, -0.36,0.19, -0.40,0.13] }
        Pin { x: -0.43; z: 0.15; radius: 0.020; length: 0.26 }
        // rear sight
        Extrusion { width: 0.100; round: 0.012; outline: [0.44,0.235, 0.46,0.282, 0.54,0.296, 0.64,0.284, 0.90,0.272, 0.92,0.185] }
        TangentSight { hinge: 0.48; notch: 0.945; z: 0.292; rise: -0.012; slider: 0.40; width: 0.072 }
        DrivenPlate { // presses the drawn round down before the bolt
            by: inserter.Drawn && slide.back; led: [0.6,0, 0.93,1]; at: "0.2,0,0.22"; swings: [160,172]
            width: 0.05; outline: [0.18,0.20, 0.18,0.225, 0.60,0.180, 0.62,0.160, 0.58,0.162]
        }
        // the pawls hold the belt
        DrivenPlate { by: boxMag.fed; at: "-0.15,0.03,0.215"; homeAngles: "0,160,0"; endAngles: "12,160,0"; width: 0.05; corners: [-0.28,0.190, 0.02,0.204] }
        PiecePlate { id: coverLatch; at: "1.2,0,0.13"; slidesBy: "-0.02,0,0"; material: "anodised"; width: 0.10; bevel: 0.008
            outline: [1.20,0.095, 1.20,0.150, 1.28,0.140, 1.28,0.095] }
    }
    DrivenPlate { // the feed lever, which the carrier swings, takes the belt along
        by: boxMag.fed; at: "-0.15,-0.06,0.09"; homeAngles: "0,160,0"; endAngles: "345,160,0"
        middle: -0.07; round: 0; corners: [-0.24,0.085, -0.18,0.115]; count: 2; step: "0.14,0,0"
    }

    PkmInserter {
        id: inserter
        belt: rounds; waiting: waitingRound; outlet: roundPort
        gripsWhen: belt.Laid && !belt.held && tray.Folded; pressesWhen: cover.On
        lockedWhen: !cover.Open
        position: "0.63,0,0.065"; slidesTo: "0.63,0,0.24"
        way: Way { from: "0.05,0,0.14"; to: "0.63,0,0.135"; then: "0.63,0,0.065" }
        RoundStack { id: waitingRound; position: "0.63,0,0.065"; capacity: 1; pitch: 0.07 }
        Node { id: drawnRound; position: "0.05,0,0.14"; Cartridge {} }
        TouchBox { position: "0.45,0,0.10"; size: "0.36,0.10,0.10" }
    }

    Belt { // a hundred rounds, whose free end lies in the feed or under its lid
        id: boxMag; material: "olive"
        mass: 0.9
        fittedAt: "-0.14,0,-0.23"; seatRadius: 0.25
        handAngles: "10,0,0"; tableAngles: "0,0,0"
        Stretch { name: "Tilted"; turnsTo: "10,0,0"; fingerWay: "0,0,-0.1"; time: 0.1; letGo: Stretch.Home }
        Stretch { to: "-0.14,0,-0.45"; turnsTo: "10,0,0"; letGo: Stretch.Nearer } // unhooked, it falls off
        leavesWhen: belt.Stowed; latches: boxLatch
        led: [0.17,0, 0.70,1]; stack: rounds; end: belt; startsWith: 99; firingWith: 99 // the hundredth waits before the bolt
        soundIn: "magazineInSteel"; sounds: "latchHeavy"; soundOut: "magazineOutSteel"; soundFallDown: "fallSteel"
        Block { width: 0.40; bevel: 0.010; round: 0.030; corners: [-0.42,-0.93, 0.13,-0.255] }
        Block { width: 0.418; bevel: 0.008; round: 0.04; corners: [-0.385,-0.885, 0.095,-0.385] } // stiffened, as all that is welded from sheet
        Pressed { y: 0.209; bothSides: true; line: [-0.300,-0.835, -0.300,-0.535]; width: 0.050; out: 0.012; soft: 0.014; count: 2; step: "0.310,0,0" }
        Block { width: 0.412; round: 0.034; corners: [-0.428,-0.936, 0.138,-0.905] }
        // the sides are folded round the bottom
        Extrusion { angles: "90,0,0"; width: 0.022; middle: -0.938; bevel: 0.003; round: 0.02; outline: [-0.428,-0.206, -0.428,0.206, 0.138,0.206, 0.138,-0.206]
            holes: [-0.406,-0.184, -0.406,0.184, 0.116,0.184, 0.116,-0.184] }
        // the lid's catch
        Extrusion { material: "blued"; width: 0.414; bevel: 0.004; round: 0.012
            outline: [-0.175,-0.345, -0.175,-0.285, -0.115,-0.285, -0.115,-0.345, -0.130,-0.375, -0.160,-0.375] }
        Marking { material: "white"; text: "7,62"; x: -0.145; z: -0.640; y: -0.209; height: 0.040 }
        Block { width: 0.412; round: 0.012; corners: [-0.428,-0.302, 0.138,-0.25] } // lid
        Block { material: "anodised"; width: 0.16; bevel: 0.012; round: 0.02; corners: [-0.30,-0.27, 0.06,-0.215] }
        // handle, folded down
        Strip { width: 0.026; middle: -0.218; thickness: 0.020; round: 0.04; path: [-0.285,-0.345, -0.285,-0.46, -0.005,-0.46, -0.005,-0.345] }
        Block { width: 0.444; bevel: 0.008; round: 0.01; corners: [-0.31,-0.36, -0.26,-0.325]; count: 2; step: "0.28,0,0" } // the handle's lugs
        // the lip along which the belt rises
        Extrusion { width: 0.008; middle: -0.268; bevel: 0.003; round: 0.03
            outline: [-0.36,-0.262, -0.355,-0.125, -0.33,-0.105, 0.035,-0.105, 0.06,-0.125, 0.065,-0.262] }
        Block { width: 0.07; middle: -0.236; bevel: 0.004; round: 0.006; corners: [-0.36,-0.262, -0.352,-0.13]; count: 2; step: "0.417,0,0" }
        Block { width: 0.07; middle: -0.236; bevel: 0.003; corners: [-0.36,-0.264, 0.065,-0.252] }
        PiecePlate { id: boxLatch; at: "0.1,0,-0.24"; swings: [190,215]; angles: "0,190,0"; material: "anodised"; width: 0.07
            outline: [0.08,-0.255, 0.08,-0.230, 0.20,-0.238, 0.20,-0.252] }
        BeltEnd {
            id: belt
            lockedWhen: !boxMag.On || cover.held
            leavesWhen: !cover.On; fitsWhen: gun.firing && cover.Open && tray.Folded && rounds.count > 0
            position: "0.05,0,0.14"; slidesTo: "0.05,0,0.29"
            Block { material: "olive"; width: 0.44; bevel: 0.008; round: 0.012; corners: [-0.38,-0.294, 0.09,-0.262] } // the box's lid, under which it lies
            TouchBox { position: "-0.145,0,-0.60"; size: "0.60,0.50,0.70" }
            LinkBelt {
                id: rounds
                position: "0.05,0,0.14" // base of the round that the claw takes next
                capacity: 100; shown: 43; pitch: 0.083; stowedBy: 6; reaches: 6.5
                path: [0,0.14, -0.125,0.14, -0.190,0.115, -0.230,0.05, -0.230,-0.04, -0.195,-0.15, -0.175,-0.24, -0.175,-0.34, 0.16,-0.34, 0.16,-0.412,
                    -0.165,-0.412, -0.165,-0.484, 0.16,-0.484, 0.16,-0.556, -0.165,-0.556, -0.165,-0.628, 0.16,-0.628, 0.16,-0.7, -0.165,-0.7, -0.165,-0.772,
                    0.16,-0.772, 0.16,-0.844, -0.165,-0.844, -0.165,-0.916]
                pathOut: [0,0.14, 0.12,0.14, 0.15,0.20, 0.12,0.36, 0.08,0.55, 0.08,2.0]; trails: 22 // its links stay joined
                round: Component { LinkedRound { kind: "7.62x54R"; pitch: 0.083; joined: true } }
                emptyLink: Component { Link { radius: 0.031; pitch: 0.083; joined: true } }
            }
        }
    }

    // --- barrel and gas ---

    SlideSwitch { // a wedge through trunnion and barrel. Out: open
        id: barrelLock
        apartOpen: true; lockedWhen: !tray.Open || (barrelLock.Out && barrel.Sliding && barrel.out < 0.7)
        position: "-0.30,0,0.075"; slidesTo: "-0.30,-0.07,0.075"; sounds: "latchHeavy"
        Block { material: "anodised"; width: 0.262; bevel: 0.008; round: 0.012; corners: [-0.36,0.055, -0.24,0.098] }
        TouchBox { position: "-0.30,0,0.085"; size: "0.14,0.42,0.07" }
    }
    DrawnPart {
        id: barrel; material: "anodised"
        mass: 1.2
        fittedAt: "-0.30,0,0"; drawnTo: "-0.78,0,0"; seatRadius: 0.25
        leavesWhen: barrelLock.Out; closesWhen: barrelLock.Out; stopsAt: 0.7 // in front of the wedge
        soundIn: "rodIn"; sounds: "latchHeavy"
        Lathe { profile: [-0.005,0.036, -0.005,0.072, -0.48,0.072, -0.50,0.062, -0.74,0.060, -0.80,0.052, -1.90,0.046, -2.86,0.040, -2.86,0.016] }
        Lathe { bevel: 0.006; profile: [-1.800,0.040, -1.800,0.064, -1.945,0.064, -1.945,0.040] } // gas block: a ring about the barrel, one for the regulator
        Extrusion { width: 0.075; bevel: 0.015; round: 0.02; outline: [-1.805,-0.12, -1.825,-0.075, -1.810,-0.03, -1.935,-0.03, -1.920,-0.075, -1.940,-0.12] }
        Lathe { axis: -0.15; bevel: 0.006; profile: [-1.78,0.044, -1.78,0.068, -1.975,0.068, -1.975,0.044] }
        // front sight: a post between two ears
        Block { width: 0.09; bevel: 0.018; round: 0.02; corners: [-2.70,-0.055, -2.56,0.055] }
        KalashnikovFrontSight { material: "blued"; position: "0,0,0.045"; x: -2.632; foot: 0.003 }
        PiecePlate { id: flashHiderCatch; at: "-2.75,0,0.048"; slidesBy: "0.03,0,0"; width: 0.024; corners: [-2.815,0.040, -2.69,0.058] } // sprung
        Dial { // lets more gas through, or less
            id: gasKey; material: "anodised"; atTouch: false
            onlyForFiring: true
            settings: 3; starts: "1"; toAndFro: true; turns: 120
            position: "-2.02,0,-0.15"
            Lathe { axis: -0.15; flutes: 8; depth: 0.007; profile: [-1.97,0.03, -1.97,0.062, -2.04,0.062, -2.06,0.045, -2.06,0] }
            Block { width: 0.03; bevel: 0.006; round: 0.01; corners: [-2.05,-0.10, -1.98,-0.07] }
        }
        FoldingPart { // by which one carries the gun, or draws the barrel
            id: barrelHand; material: "anodised"
            handsTo: barrel; handsWhen: !barrel.On || barrelLock.Out
            opensWhen: !barrel.On || barrel.held; foldsWhen: barrelLock.Out; blocked: barrelHand.barred; staysWhen: barrelLock.In; fingerWay: "-0.2,0,0.2"
            readonly property real barred: 0.8 // over a locked barrel a finger raises it only by a fifth
            sounds: "latchLight"
            position: "-0.66,0,0"; homeAngles: "20,0,0"; endAngles: "50,0,0"
            Lathe { profile: [-0.60,0.058, -0.60,0.074, -0.74,0.074, -0.74,0.058] }
            Extrusion { width: 0.030; bevel: 0.010; round: 0.03
                outline: [-0.62,0.06, -0.63,0.225, -0.69,0.285, -0.76,0.285, -0.76,0.255, -0.70,0.215, -0.69,0.06] }
            Lathe { material: "wood"; axis: 0.270; bevel: 0.014; profile: [-0.74,0, -0.74,0.032, -0.79,0.040, -1.13,0.040, -1.18,0.032, -1.18,0] }
        }
    }
    MuzzleDevice {
        id: flashHider
        onlyForFiring: true
        fittedTo: barrel; latches: flashHiderCatch
        mass: 0.1
        fittedAt: "-2.84,0,0"
        Stretch { name: "OnThread"; to: "-2.92,0,0"; turnsTo: "1080,0,0"; byItself: true; time: 0.5 }
        sounds: "screw"
        Lathe { material: "anodised"; flutes: 5; depth: 0.014; profile: [-2.80,0.042, -2.80,0.056, -2.90,0.056, -3.16,0.062, -3.20,0.056, -3.20,0.024] }
        Block { material: "engraved"; width: 0.118; bevel: 0.001; round: 0.009; corners: [-3.15,-0.011, -2.94,0.011] } // its long slots
    }

    EmptyJoinedBelt { id: emptyBelt; radius: 0.031; pitch: 0.083; links: 22 }

    // --- the shot ---

    BeltRounds {
        id: fired; magazine: inserter; feed.stack: waitingRound; reachesRoundsWhen: tray.Folded
        muzzle: -3.20; bareMuzzle: -2.86; radius: 0.031; pitch: 0.083
        ramp: "0.44,0,0.055"; ejectsAt: 0.44; feed.rampAngle: "0,-8,0"; feed.ejectAngle: "0,0,0"; muzzleSpeed: 850
    }
    AmmoBox { position: "2.75,-0.07,-1.45" }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty
            Step { name: "belt and round out, box off"; brings: belt.Stowed && inserter.Empty && boxMag.Off && cover.Open && tray.Open
                judgedWhen: !bullet.Unfired; shows: [cover, tray, belt, inserter, boxMag]; through: tray }
            Step { brings: kitCase.Off && ramrod.Off; shows: [shoulder, kitCase, ramrodLock, ramrod]; through: [stock, rightLeg] }
            Step { brings: recoil.Off; shows: [trigger, slide, recoil] } // the carrier has to run forward first
            Step { brings: slide.Off && bolt.Off; shows: [slide, handle, bolt] }
            Step { brings: barrel.Off; shows: [barrelLock, barrel] }
        }
        PutTogether {
            Step { brings: barrel.On && barrelLock.In }
            Step { name: "carrier, bolt and spring in"; brings: bolt.On && slide.On && recoil.On; shows: [bolt, slide, trigger, recoil] }
            Step { brings: tray.Folded && cover.On }
            Step { name: "cleaning kit in"; brings: kitCase.On && ramrod.On && ramrodLock.In; shows: [shoulder, kitCase, ramrodLock, ramrod]; through: [stock, rightLeg] }
            Step { brings: boxMag.On }
        }
        SeeThrough { level: 1; glass: [stock, tray, doorIn, doorOut]; edges: [receiver, walls, frameInner, cover, rightLeg] }
        SeeThrough { level: 2; glass: [barrel, slide, bolt, door]; edges: [tray, doorIn, doorOut, boxMag] }
    }
}
