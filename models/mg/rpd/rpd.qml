import Armourer

// 1037 mm from the muzzle (x -2.62) to the butt plate (2.56); the bore lies at z 0, the closed bolt's face at x 0, the
// slide with its gas piston runs at z -0.13.
ModelScene {
    cartridge: "7.62x39"
    RootDetail {
        id: receiver; material: "nitrided"
        showsRightSide: true
        Node { id: barrel; Lathe { profile: [-0.10,0.06, -0.44,0.060, -0.46,0.052, -1.60,0.046, -2.56,0.040, -2.62,0.036, -2.62,0.016] } }
        Lathe { bevel: 0.006; profile: [-1.740,0.040, -1.740,0.062, -1.870,0.062, -1.870,0.040] } // gas block: a ring about the barrel, one for the regulator
        Extrusion { width: 0.070; bevel: 0.015; round: 0.02; outline: [-1.745,-0.11, -1.765,-0.07, -1.750,-0.03, -1.860,-0.03, -1.845,-0.07, -1.865,-0.11] }
        Lathe { axis: -0.13; profile: [-1.18,0.04, -1.18,0.052, -1.72,0.052, -1.72,0.060, -1.905,0.060, -1.905,0.040] }
        // front sight: a post between two ears; before it a ring that protects the muzzle's thread
        Lathe { profile: [-2.36,0.038, -2.36,0.058, -2.48,0.058, -2.48,0.038, -2.54,0.038, -2.54,0.046, -2.60,0.046, -2.60,0.04] }
        EaredSight { x: -2.422; low: 0.03; foot: 0.165; top: 0.272; wide: 0.040; half: 0.032; spread: 8 }
        Node { // handguard: two wooden halves, riveted on
            id: handguard
            Loft {
                material: "wood"; widths: [0.205, 0.228, 0.228, 0.20]; oval: [0.45, 0.5]; round: 0.1; bevel: 0.02
                top: [-0.31,0.032, -1.34,0.028]; bottom: [-0.31,-0.212, -0.50,-0.232, -1.20,-0.232, -1.34,-0.205]
            }
            // a groove for the fingers
            Pressed { y: 0.114; bothSides: true; material: "wood"; line: [-1.20,-0.095, -0.46,-0.095]; width: 0.062; out: -0.010; soft: 0.020 }
            Pin { x: -0.38; z: -0.15; radius: 0.016; length: 0.222; count: 2; step: "-0.88,0,0" }
            Block { width: 0.215; bevel: 0.01; round: 0.02; corners: [-1.375,-0.21, -1.33,0.036] }
        }
        Node {
            id: walls
            Moulded { // milled out of the solid, with hollows to save weight
                hollow: -10; thickness: 0.018; whole: true; round: 0.02
                outline: [-0.33,-0.20, -0.33,0.036, -0.27,0.072, -0.06,0.078, 0.92,0.080, 0.98,0.055, 1.20,0.055, 1.20,-0.195]
                fields: [
                    { y: 0.109, edge: 0.006 },
                    { y: 0.095, edge: 0.010, soft: 0.016, round: 0.04, outline: [0.335,-0.030, 0.335,0.3, 2,0.3, 2,-0.030] },
                    { out: -0.014, soft: 0.018, round: 0.035, outline: [-0.050,-0.125, -0.050,0.026, 0.285,0.026, 0.285,-0.125] },
                    { only: "right", out: -0.017, soft: 0.004, round: 0.015, outline: [0.345,-0.101, 0.345,-0.069, 0.995,-0.069, 0.995,-0.101] } ]
            }
            // there the barrel's trunnion ends
            Pressed { y: 0.109; bothSides: true; line: [-0.115,-0.19, -0.115,0.072]; width: 0.007; out: -0.004; soft: 0.004 }
            Block { material: "engraved"; width: 0.002; middle: -0.0935; bevel: 0; corners: [0.35,-0.097, 0.99,-0.073] } // the slot's dark
            Block { width: 0.184; corners: [0.90,0.038, 1.19,0.055] }
            Block { width: 0.206; bevel: 0.002; corners: [-0.33,-0.2005, 0.065,-0.184] } // closed below, as far as the drum
            Marking { material: "engraved"; text: "РПД"; x: 0.62; z: 0.025; y: -0.096; height: 0.024 }
            Marking { text: "ВЛ 1953"; x: 0.84; z: 0.025; y: -0.096; height: 0.020 }
        }
        Node {
            id: frameInner; material: "steel"
            Block { width: 0.014; middle: 0.083; bothSides: true; bevel: 0.004; corners: [-0.04,-0.085, 1.18,-0.065] }
            Block { width: 0.03; middle: 0.078; bothSides: true; bevel: 0.004; corners: [0.30,-0.04, 0.40,0.05] } // the flaps lock against these shoulders
        }
        Block { width: 0.05; bevel: 0.006; round: 0.01; corners: [-1.82,-0.252, -1.79,-0.17] } // holds the cleaning rod
        // with the butt on, the rod turns its two latches aside as it slides
        DrivenPlate { by: ramrod.out; when: !stock.Off; led: [0,0, 0.15,1, 0.9,1, 1,0]; at: "-0.41,0,-0.205"; swings: [100,20]; material: "blued"
            width: 0.05; round: 0.01; outline: [-0.425,-0.20, -0.425,-0.255, -0.405,-0.255, -0.395,-0.20] }
        DrivenPlate { by: ramrod.out; when: !stock.Off; led: [0.1,0, 0.5,1, 1,0]; at: "-1.76,0,-0.20"; swings: [100,88]; material: "blued"
            width: 0.02; round: 0.01; outline: [-1.79,-0.170, -1.79,-0.215, -1.68,-0.215, -1.68,-0.170] }
        Dial { // lets more gas through, or less
            id: gasRegulator; material: "blued"
            onlyForFiring: true
            settings: 3; starts: "1"; toAndFro: true; turns: 120
            position: "-1.95,0,-0.13"
            Lathe { axis: -0.13; flutes: 10; depth: 0.006; profile: [-1.90,0.03, -1.90,0.054, -1.97,0.054, -1.99,0.04, -1.99,0] }
            Block { width: 0.03; bevel: 0.006; round: 0.01; corners: [-1.98,-0.09, -1.91,-0.065] }
        }
        Lathe { profile: [-2.20,0.044, -2.20,0.068, -2.33,0.068, -2.33,0.044] }
        FoldingPart { // lies back along the barrel
            id: bipod
            startsOpen: true; snapsAt: 0.1; onlyForFiring: true
            position: "-2.27,0,-0.05"; swings: [110,190]; sounds: "latchHeavy"; soundTaken: "latchLight"
            Extrusion { material: "nitrided"; width: 0.15; bevel: 0.02; round: 0.02; outline: [-2.33,-0.15, -2.32,-0.05, -2.22,-0.05, -2.21,-0.15] }
            BipodLeg { by: bipod.Open && receiver.turnedOver; spreads: 20; leans: -2; hinge: "-2.27,0.055,-0.12"; foot: 1.20; material: "nitrided" }
            BipodLeg { by: bipod.Open && !receiver.turnedOver; spreads: -20; hinge: "-2.27,-0.055,-0.12"; foot: 1.20; material: "nitrided" }
        }
        FoldingPart { // a door over each feed port keeps the dirt out, drawn as it hangs open: the belt comes in on the left
            id: leftFeedDoor; material: "blued"
            startsOpen: true; lockedWhen: belt.Laid || belt.held; handsTo: tray; handsWhen: cover.Open
            opensWhen: cover.Open || slide.back < 0.66 // there stands the feed slide, as long as the bolt is not drawn back
            position: "0.24,0.116,0.088"; homeAngles: "330,0,0"; endAngles: "200,0,0"; sounds: "latchLight"
            Block { position: "0.24,0.116,0.088"; angles: "-130,0,0"; width: 0.010; bevel: 0.003; round: 0.01; corners: [-0.18,-0.003, 0.18,0.062] }
        }
        FoldingPart { // the belt goes out on the right
            id: rightFeedDoor; material: "blued"
            startsOpen: true; lockedWhen: belt.Laid && (cover.Open || rounds.count < 99); handsTo: tray; handsWhen: cover.Open
            opensWhen: cover.Open || (belt.Laid && rounds.count < 99) // spent links hang out of it
            position: "0.24,-0.116,0.088"; homeAngles: "30,0,0"; endAngles: "160,0,0"; sounds: "latchLight"
            Block { position: "0.24,-0.116,0.088"; angles: "130,0,0"; width: 0.010; bevel: 0.003; round: 0.01; corners: [-0.18,-0.003, 0.18,0.062] }
        }
        Node { id: port; position: "0.46,0,-0.06"; angles: "25,160,0" } // cases fall out below, behind the drum
        Node { id: beltPort; position: "0.26,-0.16,0.12"; angles: "60,0,0" }
    }

    DrawnPart {
        id: ramrod
        mass: 0.1
        fittedAt: "-0.46,0,-0.232"; drawnTo: "0.10,0,-0.244"; seatRadius: 0.2
        soundIn: "rodIn"; soundHome: "rodHome"; soundUnlock: "rodOut"
        Lathe { material: "blued"; axis: -0.232
            profile: [-0.45,0, -0.45,0.018, -0.48,0.022, -0.53,0.022, -0.54,0.012, -1.84,0.012, -1.85,0.016, -1.88,0.016, -1.88,0] }
    }

    // --- the butt: it carries the trigger ---

    PushedPin { id: pin; x: 1.08; z: -0.03; half: 0.122; lockedWhen: pin.Out && !stock.On } // pushed out it lets the butt go
    DrawnPart {
        id: stock; material: "nitrided"
        mass: 1
        fittedAt: "1.20,0,-0.13"; drawnTo: "1.61,0,-0.13"; seatRadius: 0.25
        freeWhen: pin.Out; leavesWhen: !slide.fliesBack; fitsWhen: !slide.Leaving
        covers: true; thrownOffWhen: slide.hitsRear && pin.Out // nothing but the pin holds it
        soundIn: "stockWood"; soundOut: "stockWoodOff"; soundHome: "latchHeavy"; soundFallDown: "fallWood"
        // trigger housing
        Extrusion { width: 0.200; round: 0.02; outline: [0.64,-0.20, 0.64,-0.265, 0.90,-0.285, 1.22,-0.265, 1.26,0.05, 1.20,0.05, 1.20,-0.20] }
        GuardBow { width: 0.075; thickness: 0.018; roots: [0.03, 0.03]; bevel: 0.005
            line: [0.660,-0.265, 0.664,-0.345, 0.712,-0.418, 0.820,-0.440, 0.965,-0.425] }
        Loft {
            material: "wood"; widths: [0.135, 0.14, 0.155, 0.155]; oval: [0.6]; bevel: 0.016 // two panels
            top: [1.185,-0.265, 1.135,-0.34, 1.165,-0.48, 1.255,-0.685]; bottom: [0.915,-0.275, 0.950,-0.37, 0.985,-0.51, 1.045,-0.720]
        }
        Loft { // on a steel tang
            widths: [0.030]; oval: [0.2]
            top: [1.200,-0.265, 1.147,-0.34, 1.177,-0.48, 1.268,-0.692]; bottom: [0.903,-0.275, 0.938,-0.37, 0.973,-0.51, 1.033,-0.728]
        }
        Pin { x: 1.09; z: -0.52; radius: 0.022; length: 0.164 }
        Loft { // a thin neck for the left hand, then the deep foot
            material: "wood"; widths: [0.20, 0.185, 0.18, 0.19, 0.20, 0.20]; oval: [0.45, 0.7, 0.75, 0.6]; bevel: 0.02
            top: [1.24,0.055, 1.40,0.045, 1.75,0.010, 2.10,-0.005, 2.53,-0.01]
            bottom: [1.24,-0.245, 1.42,-0.22, 1.62,-0.235, 1.78,-0.33, 1.92,-0.47, 2.08,-0.535, 2.53,-0.52]
        }
        Loft { oval: [0.6]; widths: [0.206, 0.200]; bevel: 0.008; top: [2.512,-0.006, 2.560,-0.012]; bottom: [2.512,-0.525, 2.560,-0.512] } // the butt plate
        Lathe { material: "engraved"; axis: -0.13; bevel: 0; profile: [2.563,0.052, 2.563,0] } // the hole through which the spring comes out
        // the lid over that hole swings aside
        DrivenPlate { by: recoil.On; at: "2.57,0,-0.225"; homeAngles: "175,0,0"; endAngles: "0,0,0"; material: "blued"; width: 0.125
            corners: [2.564,-0.240, 2.575,-0.060] }
        BladeTrigger {
            id: trigger; x: 0.833; top: -0.24; tip: -0.412; material: "blued"; blockedFraction: 0.08
            blockedWhen: safety.Safe; lockedWhen: stock.Off
        }
        OpenSear { pivot: "1.14,0,-0.22"; ridden: [0.42,0, 0.48,1, 0.86,1, 0.88,0]
            outline: [0.88,-0.24, 0.87,-0.18, 0.91,-0.18, 0.94,-0.215, 1.17,-0.21, 1.17,-0.245] }
        ThumbLever { // blocks trigger and slide
            id: safety; material: "blued"; x: 0.98; z: -0.235; wall: -0.106; reach: -0.14
            lockedWhen: stock.Off
            Notch { name: "Fire"; at: 190 }
            Notch { name: "Safe"; at: 260 }
            soundToggle: "soundOnPosition"
        }
    }
    GuidedSpring { // in the butt: its plate is pressed in and turned before it comes out
        id: recoil; follows: springSeat
        fittedTo: stock
        mass: 0.15; lockedWhen: recoil.On && slide.fliesBack && !stock.Off
        fittedAt: "2.53,0,-0.13"; seatRadius: 0.2
        Stretch { name: "Turned"; turnsTo: "0,270,90"; byItself: true; time: 0.12 }
        Stretch { to: "3.30,0,-0.13"; letGo: Stretch.Onward; staysWhen: !slide.FarBack || recoil.out > 0.66 } // till there a cocked slide presses it out
        sounds: "screw"
        axis: -0.13; free: 1.24; pressedTo: 1.84; rear: 2.50; coil: 0.024; turns: 46
        Rod { material: "steel"; axis: -0.13; from: 1.45; to: 2.50; radius: 0.012 }
        Lathe { material: "blued"; axis: -0.13; flutes: 2; depth: 0.010; profile: [2.50,0.03, 2.50,0.050, 2.572,0.050, 2.572,0] }
        TouchBox { position: "2.57,0,-0.13"; size: "0.09,0.20,0.19" }
    }

    // --- what runs ---

    CockingHandle { // with the butt off it can be drawn right back, folded out of its slot, and taken off
        id: charger
        blockedWhen: safety.Safe && stock.On; blockedFraction: 0.5
        mass: 0.08
        fittedAt: "0.42,-0.11,-0.085"; seatRadius: 0.2
        Stretch { name: "Drawn"; to: "0.96,-0.11,-0.085"; time: 0.1; letGo: Stretch.Home }
        Stretch { name: "FoldedOut"; to: "0.98,-0.13,-0.12"; when: stock.Off; letGo: Stretch.Home }
        Stretch { to: "0.98,-0.20,-0.45"; letGo: Stretch.Onward }
        fitsWhen: !stock.On; pushedHomeWhen: stock.On
        soundIn: "soundIn1"
        Node { id: hook; position: "0.55,0,-0.13" } // draws the slide
        Block { material: "blued"; width: 0.020; middle: -0.112; round: 0.012; corners: [0.33,-0.115, 0.66,-0.055] }
        Toggle { // it lies folded up against the receiver; a hand that draws the charger down unfolds it
            id: chargerArm; material: "blued"
            drawnBy: charger; handsTo: charger; passes: true; starts: "Folded"; apart: "Unfolded"
            Notch { name: "Unfolded"; at: 0 }
            Notch { name: "Folded"; at: 1; when: charger.On }
            position: "0.40,-0.125,-0.085"; endAngles: "-85,0,0"; fingerWay: "0,0,0.1"
            Block { width: 0.05; middle: -0.138; bevel: 0.016; round: 0.02; corners: [0.365,-0.095, 0.435,0.015] }
        }
        TouchBox { position: "0.44,0,-0.085"; size: "0.20,0.34,0.12" } // from the other side, fingers reach round to it
    }

    OpenBolt {
        id: slide; material: "steel"
        lockedWhen: slide.On && !slide.held && cover.On && !stock.Off
        mass: 0.5
        handle: charger; stroke: Way { from: "0.55,0,-0.13"; to: "1.13,0,-0.13" }
        rate: [665, 700, 750][gasRegulator.notch]; sprungWhen: recoil.On && stock.On; fires: fired.feed; firesAtSpeed: 0.06
        thrownOffWhen: slide.hitsRear && stock.Off
        Catch { at: 1.06; when: !stock.Off && trigger.pulled < 0.67 } // the sear
        FrontStop { on: hook; when: charger.held && !charger.Off }
        RearStop { at: 0.84; when: safety.Safe && stock.On } // it cannot be cocked on safe
        fittedAt: "1.13,0,-0.13"; seatRadius: 0.25; Stretch { to: "2.30,0,-0.13"; letGo: Stretch.Onward } // behind the receiver nothing holds it
        freeWhen: stock.Off; fitsWhen: bolt.On
        Extrusion { width: 0.13; bevel: 0.010; round: 0.015
            outline: [0.06,-0.165, 0.06,-0.085, 0.12,-0.075, 0.34,-0.075, 0.36,-0.010, 0.44,-0.010, 0.47,-0.075, 0.62,-0.075, 0.62,-0.175,
                0.395,-0.175, 0.385,-0.150, 0.30,-0.150, 0.28,-0.165] } // below, the notch for the sear
        SideGroove { y: 0.065; line: [0.10,-0.122, 0.58,-0.122] }
        Lathe { axis: -0.13; profile: [0.08,0.026, -1.52,0.026, -1.54,0.042, -1.66,0.042, -1.67,0.034, -1.69,0.034, -1.70,0.042, -1.72,0.042, -1.72,0] }
        Lathe { axis: -0.13; profile: [0.61,0.028, 1.20,0.022, 1.235,0.022, 1.235,0] } // presses the spring in the butt
        Node { id: springSeat; position: "1.24,0,-0.13" }
    }
    BoltInCarrier { // its striker, fixed to the slide, spreads the flaps as it runs on; drawn back, it lets them in again
        id: bolt; material: "steel"
        led: [0,0, 0.14,1]
        fittedTo: slide
        mass: 0.2
        fittedAt: "0.12,0,0"; seatRadius: 0.2; unlocks: Way { from: "0.20,0,0"; to: "0.12,0,0" }
        Stretch { to: "0.12,0,0.20"; letGo: Stretch.Home }
        freeWhen: slide.Off; fitsWhen: boltLocks.On
        soundIn: "soundIn1"
        Extrusion { width: 0.10; bevel: 0.008; round: 0.01; outline: [0.03,-0.052, 0.03,0.050, 0.56,0.050, 0.58,0.02, 0.58,-0.052] }
        // the beds of its flaps
        Pressed { y: 0.05; bothSides: true; outline: [0.17,-0.052, 0.17,0.034, 0.42,0.038, 0.42,-0.052]; round: 0.008; out: -0.012; soft: 0.004 }
        SideGroove { y: 0.05; line: [0.46,0.0, 0.55,0.0] }
        Rod { from: 0.0; to: 0.05; radius: 0.034 }
        Extrusion { width: 0.028; bevel: 0.004; outline: [0.0,0.03, 0.0,0.092, 0.05,0.092, 0.12,0.05] } // takes the round out of its link
        Extrusion { width: 0.030; bevel: 0.004; round: 0.01; outline: [0.44,0.045, 0.45,0.085, 0.52,0.085, 0.53,0.045] } // drives the feed lever
        TopExtractor { id: extractor; swings: [0,4]; pivot: "0.12,0,0.029"; face: 0 }
        DrivenRod { // the striker, carried by the slide
            by: slide.back; led: [0,1, 0.14,0]; at: "0.50,0,0"; slidesFrom: "0.55,0,0"; slidesTo: "0.50,0,0"
            profile: [-0.006,0, -0.006,0.006, 0.08,0.006, 0.09,0.016, 0.50,0.016, 0.50,0]
        }
    }
    DrawnPart { // the two flaps come off as a pair
        id: boltLocks
        fittedTo: bolt
        mass: 0.04
        fittedAt: "0.30,0,-0.005"; drawnTo: "0.30,0,-0.22"; letGo: Stretch.Home
        freeWhen: bolt.Off
        soundIn: "soundIn1"
        Block { material: "steel"; width: 0.104; bevel: 0.003; round: 0.006; corners: [0.20,-0.056, 0.40,-0.038] }
        Block { visible: false; width: 0.124; corners: [0.18,-0.056, 0.40,0.034] } // loose, they lie on the table as a whole
        DrivenPlate { by: slide.back; led: [0.03,1, 0.13,0]; at: "0.2,0.052,-0.005"; endAngles: "0,0,9"; width: 0.020
            outline: [0.18,-0.038, 0.18,0.030, 0.40,0.034, 0.40,-0.042] }
        DrivenPlate { by: slide.back; led: [0.03,1, 0.13,0]; at: "0.2,-0.052,-0.005"; endAngles: "0,0,351"; width: 0.020
            outline: [0.18,-0.038, 0.18,0.030, 0.40,0.034, 0.40,-0.042] }
    }

    // --- the feed ---

    FoldingPart { // raised, it stays where it is let go, until the closing cover takes it down
        id: tray; material: "blued"
        lockedWhen: cover.On || belt.Laid; foldsWhen: cover.On || cover.out < 0.6; apartOpen: true
        snapsAt: 0.1; staysWhen: tray.Open
        position: "-0.04,0,0.12"; swings: [200,140]
        soundOpen: "latchLight"; soundClose: "soundIn0"
        Block { width: 0.065; middle: 0.08; bevel: 0.004; corners: [0.0,0.083, 0.54,0.097]; count: 2; step: "0,-0.15,0" }
        Extrusion { width: 0.20; bevel: 0.004; outline: [-0.06,0.10, -0.06,0.118, 0.05,0.097, 0.05,0.083, 0.0,0.083] }
        Block { width: 0.20; bevel: 0.004; corners: [0.42,0.083, 0.56,0.100] }
        Block { width: 0.04; middle: -0.08; bevel: 0.004; corners: [0.09,0.093, 0.115,0.132]; count: 2; step: "0.26,0,0" }
        // keeps the belt from slipping back: each round presses it down
        DrivenPlate { by: beltDrum.fed; led: [0,0, 0.3,1, 0.5,0]; at: "0.22,0.08,0.095"; endAngles: "12,0,0"; width: 0.04; corners: [0.16,0.090, 0.28,0.108] }
    }
    SlidingPart {
        id: cover; material: "lacquered"
        captive: true; apart: "Open"
        mass: 0.5
        homeAngles: "0,200,0"
        fittedAt: "-0.04,0,0.12"
        Stretch { name: "Open"; turnsTo: "0,108,0"; letGo: Stretch.OuterEnd; fingerWay: "-0.6,0,0.7" } // it falls right open
        latches: coverLatch
        soundUnlock: "latchHeavy"; soundHome: "coverOn"
        Loft { // vaulted over the feed lever, and closed but for the two feed ports
            widths: [0.20, 0.222, 0.222, 0.215, 0.18]; oval: [0.45, 0.4]; widest: 0; round: 0.012; bevel: 0.02
            top: [-0.08,0.130, -0.055,0.170, 0.0,0.200, 0.08,0.215, 0.52,0.217, 0.74,0.190, 0.98,0.130]
            bottom: [-0.08,0.083, 0.92,0.083, 0.98,0.060]; holes: [0.045,0.0855, 0.045,0.150, 0.435,0.150, 0.435,0.0855]
        }
        Pin { x: -0.04; z: 0.12; radius: 0.020; length: 0.224 }
        // rear sight: a leaf that its slide raises
        Extrusion { width: 0.080; round: 0.01; outline: [0.16,0.190, 0.18,0.236, 0.30,0.250, 0.40,0.240, 0.66,0.236, 0.67,0.185] }
        TangentSight { hinge: 0.24; notch: 0.685; z: 0.246; rise: -0.004; slider: 0.45; width: 0.062 }
        // swings with the slide
        DrivenPlate { by: slide.back; led: [0.14,0, 0.87,1]; at: "0.8,0,0.17"; homeAngles: "0,160,5"; endAngles: "0,160,355"
            outline: [0.12,0.165, 0.12,0.188, 0.82,0.152, 0.82,0.130] }
        FeedSlide { front: 0.11; rear: 0.36; height: 0.158; middle: 0.04; travel: -0.03 }
        DrivenPlate { // presses the next round down before the bolt
            by: beltDrum.fed; led: [0,0, 0.5,1, 0.9,0.2, 1,0]; at: "0.24,-0.065,0.172"; endAngles: "346,0,0"
            width: 0.06; middle: -0.035; corners: [0.06,0.148, 0.12,0.160]; count: 2; step: "0.27,0,0"
        }
        PiecePlate { id: coverLatch; at: "0.97,0,0.1"; slidesBy: "-0.02,0,0"; material: "blued"; width: 0.09; bevel: 0.008
            outline: [0.95,0.075, 0.95,0.125, 1.03,0.115, 1.03,0.075] }
    }

    Belt { // the drum: a hundred rounds, whose free end lies in the feed or behind its door
        id: beltDrum; material: "parkerised"
        mass: 0.9
        fittedAt: "0.22,0,-0.22"; seatRadius: 0.25
        Stretch { name: "OnRail"; to: "0.34,0,-0.22"; fingerWay: "0.06,0,-0.06"; time: 0.1 } // a finger may also go down at once
        Stretch { to: "0.34,0,-0.46"; letGo: Stretch.Onward }
        leavesWhen: belt.Stowed; latches: beltDrumLatch
        led: [0.14,0, 0.87,1]; end: belt
        soundIn: "drumIn"; sounds: "steelMagazine"; soundOut: "magazineOutSteel"; soundFallDown: "fallSteel"
        // pressed with round shoulders
        Lathe { axis: -0.60; bevel: 0.010; profile: [0.030,0, 0.030,0.330, 0.038,0.362, 0.058,0.386, 0.088,0.398, 0.352,0.398, 0.382,0.386, 0.402,0.362,
                0.410,0.330, 0.410,0] }
        Lathe { axis: -0.60; profile: [0.212,0.39, 0.212,0.405, 0.228,0.405, 0.228,0.39] } // the seam of its halves
        // pressed rings
        Lathe { axis: -0.60; bevel: 0.008; profile: [0.030,0.12, 0.026,0.13, 0.026,0.30, 0.030,0.31, 0.410,0.31, 0.414,0.30, 0.414,0.13, 0.410,0.12] }
        Block { width: 0.16; bevel: 0.012; round: 0.02; corners: [0.02,-0.26, 0.42,-0.195] } // hangs on the receiver
        // folding handle
        Strip { material: "blued"; width: 0.030; middle: -0.412; thickness: 0.012; round: 0.05; path: [0.07,-0.545, 0.09,-0.655, 0.35,-0.655, 0.37,-0.545] }
        Pin { material: "blued"; x: 0.07; z: -0.545; radius: 0.016; from: -0.425; to: -0.38; count: 2; step: "0.30,0,0" }
        PiecePlate { id: beltDrumLatch; at: "0.4,0,-0.24"; swings: [190,215]; angles: "0,190,0"; material: "parkerised"; width: 0.07
            outline: [0.39,-0.265, 0.39,-0.235, 0.50,-0.245, 0.50,-0.262] }
        DrivenPlate { // a flap over the mouth, which the belt holds open until its end has passed
            by: (belt.Laid && rounds.count > 7) || (belt.held && !belt.Laid); at: "0.22,0.212,-0.212"; homeAngles: "270,0,0"; endAngles: "0,0,0"
            material: "parkerised"; width: 0.068; middle: 0.178; corners: [0.09,-0.216, 0.37,-0.208]
        }
        Block { material: "blued"; width: 0.30; bevel: 0.008; round: 0.012; corners: [0.08,-0.268, 0.38,-0.228] } // the drum's door, behind which the belt lies
        BeltEnd {
            id: belt; byItself: true
            lockedWhen: !beltDrum.On
            leavesWhen: !cover.On; fitsWhen: cover.Open && tray.Folded && rounds.count > 0
            position: "0.36,0,0.11"; slidesTo: "0.36,0,0.26"
            TouchBox { position: "0.22,0,-0.61"; size: "0.44,0.86,0.80" }
            Block { visible: false; width: 0.06; middle: 0.17; corners: [0.08,-0.27, 0.38,-0.23] } // its middle: there it lies in the drum's mouth
            LinkBelt {
                id: rounds
                position: "0.36,0,0.11" // base of the round that the bolt takes next
                capacity: 100; pitch: 0.065; stowedBy: 7; reaches: 7.5
                path: [0,0.11, 0.15,0.11, 0.175,0.05, 0.175,-0.297, 0.323,-0.483, 0.316,-0.715, 0.165,-0.886, -0.056,-0.918, -0.243,-0.804, -0.31,-0.6,
                    -0.232,-0.405, -0.052,-0.308, 0.145,-0.349, 0.266,-0.503, 0.26,-0.695, 0.135,-0.834, -0.046,-0.859, -0.197,-0.765, -0.25,-0.6,
                    -0.186,-0.444, -0.041,-0.367, 0.115,-0.401, 0.21,-0.524, 0.204,-0.674, 0.105,-0.782, -0.035,-0.8, -0.151,-0.726, -0.19,-0.6,
                    -0.14,-0.482, -0.031,-0.426, 0.085,-0.453, 0.153,-0.544, 0.147,-0.654, 0.075,-0.73, -0.025,-0.741, -0.105,-0.688, -0.13,-0.6,
                    -0.094,-0.521, -0.02,-0.485, 0.055,-0.505, 0.097,-0.565, 0.091,-0.633, 0.045,-0.678, -0.014,-0.682, -0.059,-0.649]
                pathOut: [0,0.11, -0.14,0.11, -0.18,0.17, -0.16,0.30, -0.04,0.50, 0.0,0.70, 0.0,2.0]; trails: 25 // its links stay joined
                round: Component { LinkedRound { kind: "7.62x39"; pitch: 0.065; joined: true } }
                emptyLink: Component { Link { radius: 0.0285; pitch: 0.065; joined: true } }
            }
        }
    }

    EmptyJoinedBelt { id: emptyBelt; tableAngles: "0,90,0"; radius: 0.0285; pitch: 0.065; links: 25 }

    // --- the shot ---

    BeltRounds {
        id: fired; magazine: beltDrum; reachesRoundsWhen: belt.Laid && cover.On
        muzzle: -2.62; flash: 1; radius: 0.0285; pitch: 0.065
        ramp: "0.29,0,0.095"; ejectsAt: 0.44; muzzleSpeed: 750
    }
    AmmoBox { position: "1.5,-0.07,-1.45" }

    GameController {
        id: gun
        TakeApart {
            still: bullet.Unfired
            Step { name: "drum off, cocked, empty"; brings: belt.Stowed && beltDrum.Off && cover.Open && feed.Empty && stock.On
                reaches: tray.Open && slide.FarBack; shows: [slide, charger, cover, tray, belt, beltDrum] }
            Step { brings: ramrod.Off; ignores: pin; through: stock }
            Step { name: "butt and spring off"; brings: recoil.Off && pin.Out && stock.Off; through: stock }
            Step { name: "slide and bolt out"; brings: charger.Off && slide.Off && bolt.Off && boltLocks.Off }
        }
        PutTogether {
            still: bullet.Unfired
            Step { name: "slide and bolt in"; brings: boltLocks.On && bolt.On && slide.On && !charger.Off }
            Step { name: "butt and spring on"; brings: stock.On && pin.In && recoil.On }
            Step { brings: ramrod.On; through: stock }
            Step { brings: beltDrum.On && cover.On; shows: [cover, tray, beltDrum] }
        }
        SeeThrough { level: 1; glass: [receiver, walls, cover, beltDrum]; edges: [handguard, stock, leftFeedDoor, rightFeedDoor] }
        SeeThrough { level: 2; edges: [tray, frameInner, barrel, bolt, boltLocks] }
    }
}
