import Armourer

// The late model, 975 mm from the flared muzzle brake (x -2.72) to the butt (2.17); the bore lies at z 0, the closed bolt's face
// at x 0, the slide with its gas piston runs at z -0.13. The magazine sticks out to the left, so that side lies up. Of its two
// sears, the rear one holds the slide open for bursts, the front one holds it back a little behind the locked bolt.
ModelScene {
    cartridge: "7.92x57"
    RootDetail {
        id: receiver; material: "anodised"
        position: "0,0.12,0"; homeAngles: "336,0,0"; endAngles: "45,0,180"
        Node {
            id: barrel
            Lathe { profile: [-0.005,0.030, -0.005,0.062, -0.30,0.060, -0.36,0.050, -1.40,0.042, -2.40,0.036, -2.54,0.034, -2.54,0.020] }
            // gas block and cylinder
            TwinRing { from: -1.59; to: -1.42; low: [-0.13, 0.058]; high: [0, 0.060]; web: 0.046 }
            Lathe { axis: -0.13; profile: [-1.10,0.042, -1.10,0.054, -1.46,0.054, -1.46,0.042] }
            Lathe { axis: -0.13; flutes: 10; profile: [-1.57,0.044, -1.63,0.044, -1.65,0.036, -1.65,0] } // gas valve
            // collar that carries bipod, bayonet and front sight
            TwinRing { from: -2.44; to: -2.24; low: [-0.052, 0.046]; high: [0, 0.054]; web: 0.044 }
        }
        Node {
            id: handguard; material: "wood"
            Loft {
                widths: [0.195, 0.215, 0.210, 0.185]; oval: [0.45, 0.55]; bevel: 0.02
                top: [-0.35,0.034, -1.32,0.022]; bottom: [-0.35,-0.215, -0.45,-0.236, -0.60,-0.248, -0.95,-0.246, -1.20,-0.232, -1.32,-0.212]
            }
            // grooves for the fingers
            Pressed { y: 0.105; bothSides: true; line: [-1.18,-0.162, -0.48,-0.162]; width: 0.034; out: -0.012; soft: 0.012; count: 3; step: "0,0,0.056" }
        }
        Node { // stamped from sheet, open on the right for port and handle
            id: walls
            Lathe { profile: [-0.38,0.058, -0.375,0.070, -0.33,0.074, -0.12,0.100, -0.03,0.100, -0.03,0.060] } // trunnion, drawn in round the barrel
            Extrusion { width: 0.170; bevel: 0.018; round: 0.03; outline: [-0.36,-0.195, -0.36,-0.030, -0.10,-0.010, -0.03,-0.010, -0.03,-0.205, -0.28,-0.205] }
            Extrusion { width: 0.200; bevel: 0.008; round: 0.01; outline: [-0.10,-0.205, -0.10,0.020, -0.03,0.040, -0.03,-0.205] }
            Sheet { from: -0.05; to: 0.48; thickness: 0.014; round: 0.07; path: [0.093,0.050, 0.074,0.084, 0.0,0.106, -0.074,0.084, -0.093,0.050] }
            Block { width: 0.014; middle: 0.093; bevel: 0.004; corners: [-0.05,-0.205, 0.48,-0.062] }
            Block { width: 0.014; middle: -0.093; bevel: 0.004; corners: [-0.05,-0.205, 0.48,-0.048] }
            // open on the right for the handle
            Sheet { from: 0.47; to: 1.32; thickness: 0.014; round: 0.07
                path: [0.093,-0.205, 0.093,0.050, 0.074,0.084, 0.0,0.106, -0.074,0.084, -0.093,0.050, -0.093,-0.004] }
            Block { width: 0.014; middle: -0.093; bevel: 0.004; corners: [0.47,-0.205, 1.32,-0.056] }
            Block { width: 0.186; bevel: 0.004; corners: [-0.05,-0.205, 1.32,-0.192] }
            Pressed { y: 0.100; line: [0.62,0.026, 1.23,0.026]; width: 0.030; out: 0.008 } // ribs
            Pressed { y: 0.100; line: [0.62,-0.070, 1.23,-0.070]; width: 0.050; out: 0.010; soft: 0.014 }
            Pressed { y: -0.100; line: [0.55,-0.110, 1.23,-0.110]; width: 0.050; out: 0.010; soft: 0.014 }
            Block { width: 0.212; bevel: 0.008; round: 0.012; corners: [0.50,-0.205, 1.16,-0.150] } // lower edge, folded double
            Marking { text: "FG 42   fzs   04375"; x: 0.92; z: -0.012; y: 0.1008; height: 0.022 }
        }
        Node { id: port; position: "0.26,-0.10,0.0"; angles: "75,0,0" } // cases fly along its z axis, to the right
        Node { // takes the magazine
            id: well
            Block { width: 0.10; middle: 0.145; bevel: 0.006; corners: [-0.035,-0.088, -0.018,0.088]; count: 2; step: "0.49,0,0" }
            Block { width: 0.10; middle: 0.145; bevel: 0.006; corners: [-0.035,0.072, 0.472,0.088]; count: 2; step: "0,0,-0.160" }
            Block { width: 0.024; middle: 0.186; bevel: 0.008; round: 0.01; corners: [-0.050,0.068, 0.487,0.100]; count: 2; step: "0,0,-0.168" } // its rim
            Block { width: 0.012; middle: 0.112; round: 0.03; corners: [-0.01,-0.186, 0.44,-0.100] } // dust cover, hanging open
            Pin { x: 0.215; z: -0.104; radius: 0.010; from: 0.100; to: 0.124 }
        }
        MagazineCatchPlate {
            id: magazineCatch; drawsOut: true; letsGoWhen: false
            at: "0.50,0.15,0"; slidesBy: "-0.02,0,0"; width: 0.07; bevel: 0.008; round: 0.015; corners: [0.472,-0.045, 0.515,0.045]
            TouchBox { position: "0.50,0.15,0"; size: "0.09,0.12,0.12" }
        }
        Node { // stamped trigger housing
            id: housing
            Extrusion { width: 0.185; bevel: 0.016; round: 0.04; outline: [0.520,-0.195, 0.550,-0.285, 1.140,-0.300, 1.230,-0.195] }
            Block { width: 0.195; bevel: 0.006; round: 0.02; corners: [0.640,-0.262, 0.930,-0.225] }
            GuardBow { width: 0.085; thickness: 0.022; roots: [0.034, 0.032]; bevel: 0.005
                line: [0.520,-0.200, 0.528,-0.330, 0.572,-0.425, 0.690,-0.470, 0.82,-0.468, 0.905,-0.435] }
        }
        Node {
            id: grip
            Loft {
                material: "wood"; checkered: true; widths: [0.160, 0.168, 0.180, 0.185, 0.175]; oval: [0.75]; round: 0.08; bevel: 0.03
                top: [1.215,-0.280, 1.170,-0.325, 1.140,-0.390, 1.145,-0.460, 1.180,-0.570, 1.222,-0.680, 1.240,-0.765]
                bottom: [0.840,-0.280, 0.862,-0.345, 0.882,-0.410, 0.890,-0.480, 0.920,-0.590, 0.950,-0.700, 0.970,-0.805]
            }
        }

        FoldingPart { // a post in its ring
            id: frontSight
            startsOpen: true; onlyForFiring: true
            position: "-2.34,0,0.058"; swings: [290,200]; sounds: "latchLight"
            EaredSight { x: -2.34; low: 0.045; foot: 0.130; top: 0.236; wide: 0.028; half: 0.028; spread: 6 }
        }
        FoldingPart { // the telescope presses it down
            id: rearSight
            startsOpen: true; onlyForFiring: true
            foldsWhen: !scope.Off; lockedWhen: !scope.Off
            position: "1.16,0,0.105"; swings: [290,200]; sounds: "latchLight"
            Extrusion { width: 0.075; bevel: 0.006; round: 0.01; outline: [1.09,0.090, 1.095,0.150, 1.145,0.150, 1.15,0.090] }
            Block { width: 0.060; bevel: 0.004; round: 0.015; corners: [1.108,0.14, 1.130,0.245] }
            Pin { x: 1.12; z: 0.125; flutes: 26; depth: 0.0025; radius: 0.024; from: -0.068; to: -0.034 }
        }
        SideLeg { id: leftLeg; side: 1; spreads: leftLeg.Open && !receiver.turnedOver }
        SideLeg { id: rightLeg; side: -1; spreads: rightLeg.Open && receiver.turnedOver }
        ThumbLever {
            id: selector; x: 1.00; z: -0.235; wall: 0.092; reach: -0.10; twoSided: true
            Notch { name: "Auto"; at: 60 }
            Notch { name: "Safe"; at: 120 }
            Notch { name: "Single"; at: 180 }
        }
        // which of the two it chooses takes effect only while the slide is in front of them, or on its way out
        Condition { id: safe; when: selector.Safe && trigger.pulled < 0.5 } // a pulled trigger must be let go first
        Condition { id: single; when: frontSear.moved > 0 }
        Driven { id: frontSear; by: selector.Single; led: [0,0, 1,1]; when: slide.back < 0.07 || !slide.On }
        BladeTrigger {
            id: trigger; x: 0.706; top: -0.26; tip: -0.422
            blockedWhen: safe; blockedFraction: 0.17
            disconnectsWhen: single && slide.back > 0.3 // one shot a pull: the passing slide parts it from the sear
        }
        DrivenPlate { // rod from the trigger to the sear; on single fire the passing slide pushes it off
            by: slide.back > 0.3 && single; at: "0.74,0,-0.265"; swings: [30,20]
            width: 0.020; outline: [0.73,-0.275, 0.73,-0.250, 0.90,-0.238, 1.00,-0.236, 1.00,-0.252, 0.90,-0.256]
        }
        // the selector's detent gives way between its places
        DrivenRod { by: selector.notchesTurned; led: [0,0, 0.5,1, 1,0, 1.5,1, 2,0]; at: "1.035,0,-0.235"; slidesBy: "0.013,0,0"
            profile: [1.022,0, 1.028,0.008, 1.09,0.008, 1.09,0] }
        DrivenPlate {
            id: sear; by: trigger.onSear || (slide.Midway && slide.back > 0.09); at: "1.02,0,-0.21"; swings: [30,22]
            width: 0.06; bevel: 0.004; round: 0; outline: [0.780,-0.225, 0.770,-0.180, 0.800,-0.180, 0.830,-0.205, 1.040,-0.200, 1.040,-0.230]
        }
    }
    component SideLeg: FoldingPart { // it lies back along the barrel
        id: leg; material: "anodised"
        required property int side
        property alias spreads: spread.by
        readonly property real y: 0.074 * side
        onlyForFiring: true
        position: "-2.28,0,-0.09"; swings: [100,190]; sounds: "latchHeavy"
        Block { width: 0.055; middle: 0.055 * leg.side; bevel: 0.012; round: 0.02; corners: [-2.33,-0.125, -2.18,-0.055] }
        Driven { // lying on the table, the gun spreads only the leg that is up
            id: spread; material: "anodised"
            position: Qt.vector3d(-2.22, 0.07 * leg.side, -0.09); homeAngles: "0,0,10"; endAngles: "0,0,338"
            Extrusion { width: 0.036; middle: leg.y; bevel: 0.012; round: 0.02
                outline: [-2.26,-0.142, -2.26,-0.046, -2.10,-0.044, -1.80,-0.048, -1.36,-0.056, -1.36,-0.130, -1.80,-0.140, -2.10,-0.146] }
            // pressed rib
            Extrusion { width: 0.048; middle: leg.y; bevel: 0.009; round: 0.012; outline: [-2.16,-0.112, -2.16,-0.076, -1.46,-0.079, -1.46,-0.108] }
            Block { width: 0.075; middle: leg.y; bevel: 0.010; round: 0.018; corners: [-1.395,-0.165, -1.335,-0.022] }
        }
    }

    Magazine {
        id: magazine; material: "blued"
        tableAt: "-0.55,0,-1.05"; tableAngles: "270,0,0"; mass: 0.35
        fittedAt: "0.22,0.30,0"; handAngles: "270,0,0"
        Stretch { to: "0.22,0.75,0"; fingerWay: "0,0,-0.35" } // toward the eye: fingers draw it down
        givesWay: 0.3; latches: magazineCatch; sounds: "steelMagazine"
        Block { width: 0.82; middle: 0.500; bevel: 0.012; round: 0.02; corners: [0.000,-0.066, 0.440,0.066] }
        component Lip: Sheet { from: 0.150; to: 0.432; thickness: 0.010; round: 0.02 }
        Lip { path: [0.110,0.059, 0.072,0.059, 0.052,0.040] }
        Lip { path: [0.110,-0.059, 0.072,-0.059, 0.052,-0.040] }
        Block { width: 0.030; middle: 0.915; bevel: 0.012; round: 0.016; corners: [-0.010,-0.076, 0.450,0.076] } // floor plate
        // the floor plate's ring, pressed outward
        Block { width: 0.024; middle: 0.930; bevel: 0.011; round: 0.03; corners: [0.030,-0.046, 0.410,0.046]
            holes: [0.062,-0.016, 0.062,0.016, 0.378,0.016, 0.378,-0.016] }
        Block { width: 0.60; middle: 0.560; bevel: 0.009; round: 0.012; corners: [0.090,0.050, 0.140,0.078]; count: 3; step: "0.10,0,0" } // ribs
        Block { width: 0.60; middle: 0.560; bevel: 0.009; round: 0.012; corners: [0.090,-0.078, 0.140,-0.050]; count: 3; step: "0.10,0,0" }
        stack: RoundStack {
            id: rounds
            position: "0.425,0.078,0"; angles: "90,0,0" // base of the top round
            capacity: 20; pitch: 0.036; side: 0.026; room: 1.5
            follower: Piece { position: "0.425,0.078,0"; angles: "90,0,0"
                Block { material: "steel"; width: 0.02; middle: 0.135; corners: [0.03,-0.050, 0.42,0.050] } }
            coil: Component { MagazineCoil { from: -0.04; to: -0.36; wide: 0.08 } }
        }
    }

    // --- muzzle ---

    MuzzleDevice {
        id: muzzleBrake; material: "anodised"
        tableAt: "-2.6,0,0.75"; mass: 0.15
        fittedAt: "-2.50,0,0"; seatRadius: 0.2
        Stretch { name: "OnThread"; to: "-2.62,0,0"; turnsTo: "720,0,0"; byItself: true; time: 0.5 }
        sounds: "screw"
        latches: [muzzleLock]
        Lathe { profile: [-2.45,0.038, -2.45,0.060, -2.50,0.060, -2.52,0.052, -2.72,0.052, -2.72,0.030] }
        Lathe { flutes: 16; profile: [-2.46,0.058, -2.46,0.065, -2.49,0.065, -2.49,0.058] }
        Lathe { bevel: 0.003; profile: [-2.515,0.050, -2.515,0.072, -2.528,0.072, -2.528,0.050]; count: 8; step: "-0.026,0,0" } // fins
        Lathe { profile: [-2.72,0.030, -2.72,0.074, -2.745,0.074, -2.745,0.030] }
        // springs into the thread's notch
        PiecePlate { id: muzzleLock; at: "-2.45,0,0.06"; slidesBy: "0.02,0,0"; width: 0.02; corners: [-2.47,0.055, -2.42,0.075] }
    }
    Fg42Bayonet { // a spike, carried pointing back under the barrel. Taken by its tip and put back, it is fixed
        id: bayonet
        tableAt: "-2.2,0,0.45"; mass: 0.15
        fittedAt: "-2.36,0,-0.115"; seatRadius: 0.2
        Stretch { to: "-2.75,0,-0.115" }
        soundIn: "soundIn1"; soundHome: "latchHeavy"; soundUnlock: "latchLight"; soundOut: "soundOut1"; soundFallDown: "fallSteelLight"
        Rod { axis: -0.115; from: -2.30; to: -2.43; radius: 0.030 }
        TouchBox { position: "-2.37,0,-0.12"; size: "0.14,0.14,0.08" }
        Lathe { material: "steel"; axis: -0.115; flutes: 4; depth: 0.005; profile: [-2.30,0, -2.30,0.018, -1.80,0.016, -1.68,0.003, -1.68,0] }
    }

    // --- butt, buffer and spring ---

    Lever { // the butt's play against the buffer's spring
        id: stockPlay
        touchable: false
        fittedAt: "1.36,0,-0.05"; Stretch { to: "1.33,0,-0.05"; time: 0.1; letGo: Stretch.Home }
        soundUnlock: ""; soundHome: "stockWood"
    }
    DrawnPart {
        id: stock
        fittedTo: stockPlay; handsTo: stockPlay; handsWhen: stock.On && !stock.heldThroughOther
        tableAt: "1.35,0,-1.30"; mass: 0.7
        fittedAt: "1.36,0,-0.05"; drawnTo: "2.05,0,-0.05"; seatRadius: 0.25
        covers: true; leavesWhen: stock.heldThroughOther && !slide.fliesBack; fitsWhen: buffer.On // only its button frees it
        soundIn: "stockWood"; soundOut: "stockWoodOff"; sounds: "latchHeavy"; soundFallDown: "fallWood"
        Loft { // two shells that close round the receiver's rear
            material: "wood"; widths: [0.232, 0.242, 0.235, 0.230, 0.235]; oval: [0.35, 0.6, 0.85, 0.85]; round: 0.1; bevel: 0.006
            top: [1.145,0.114, 2.14,0.104]; bottom: [1.145,-0.218, 1.26,-0.224, 1.38,-0.236, 1.50,-0.256, 1.64,-0.290, 1.78,-0.328, 1.92,-0.368, 2.04,-0.403,
                2.14,-0.432]
        }
        Pressed { material: "wood"; y: 0.118; bothSides: true; line: [1.17,-0.001, 2.16,-0.001]; width: 0.010; out: -0.005; soft: 0.004 } // their seam
        Loft { widths: [0.232]; oval: [0.85]; top: [2.135,0.106, 2.172,0.098]; bottom: [2.135,-0.433, 2.172,-0.430] }
        Release { // pressed, and drawn back with the butt
            id: stockButton; handsTo: stock
            lockedWhen: !stock.On
            position: "1.42,0.12,-0.05"; slidesTo: "1.42,0.105,-0.05"
            Pin { x: 1.42; z: -0.05; from: 0.09; to: 0.136; radius: 0.028 }
            TouchBox { position: "1.42,0.13,-0.05"; size: "0.14,0.06,0.14" }
        }
    }
    SlidingPart { // pressed in and turned
        id: buffer
        tableAt: "0.3,0,-1.30"; mass: 0.3
        fittedAt: "1.36,0,-0.06"; seatRadius: 0.25
        Stretch { name: "Turned"; turnsTo: "90,0,0"; byItself: true; time: 0.15 }
        Stretch { to: "1.73,0,-0.06"; letGo: Stretch.Onward; staysWhen: recoil.Off } // the recoil spring pushes it out
        leavesWhen: stock.Off && !slide.fliesBack; fitsWhen: slide.On || slide.Off
        soundIn: "rodIn"; soundHome: "latchHeavy"; soundUnlock: "latchLight"; soundFallDown: "fallSteelHeavy"
        Lathe { material: "steel"; axis: -0.06; profile: [1.33,0, 1.33,0.086, 1.37,0.086, 1.37,0.055, 1.72,0.055, 1.74,0.045, 1.74,0] }
        // its head gives way to the slide
        DrivenRod { by: slide.back; when: buffer.On; led: [0.92,0, 1,1]; at: "1.28,0,-0.06"; slidesBy: "0.04,0,0"; from: 1.28; to: 1.335; radius: 0.070 }
        Block { width: 0.150; bevel: 0.006; round: 0.01; corners: [1.38,-0.080, 1.44,-0.040] }
        latches: [bufferLock]
        PiecePlate { id: bufferLock; at: "1.41,0,0"; slidesBy: "0,0,-0.015"; corners: [1.390,-0.02, 1.430,0.022] } // a hand that takes hold presses it in
    }
    SlidingPart { // it stands out behind until a hand brings the buffer
        id: recoil
        tableAt: "1.8,0,1.45"; mass: 0.08
        fittedAt: "1.20,0,-0.13"; seatRadius: 0.4
        Stretch { name: "Relaxed"; to: "1.42,0,-0.13"; letGo: Stretch.OuterEnd; time: 0.1 }
        Stretch { to: "2.37,0,-0.13" } // all of it behind the receiver
        freeWhen: buffer.Off; fitsWhen: slide.On; pushedOutWhen: buffer.Off && !buffer.held; pushedHomeWhen: buffer.held || !buffer.Off
        soundIn: "springIn"; soundOut: "springOut"; soundHome: "springIn"
        Lathe { material: "steel"; axis: -0.13; profile: [0.80,0, 0.80,0.014, 1.24,0.014, 1.24,0.046, 1.27,0.046, 1.27,0] }
        Coil { follows: slide; followsWhen: !recoil.Off && slide.On; from: 0.16; to: 1.24; pressedTo: 0.80; axis: -0.13; radius: 0.026; wire: 0.009; turns: 40 }
        TouchBox { position: "1.20,0,-0.13"; size: "0.18,0.14,0.16" } // little of it stands out
    }

    // --- what runs ---

    OpenBolt {
        id: slide; material: "steel"
        lockedWhen: slide.On && buffer.On && handle.Off
        handsTo: handle; handsWhen: slide.heldThroughOther && handle.On && buffer.Off && slide.back > 0.96 // there it comes out of its slot
        tableAt: "-0.1,0,1.00"; mass: 0.5
        stroke: Way { from: "0.50,0,-0.13"; to: "1.14,0,-0.13" }
        rate: 750; sprungWhen: recoil.On && buffer.On; fires: feed; firesFrom: 0.04
        Catch { at: 1.09; when: !single && !trigger.trips } // the rear sear
        Catch { at: 1.09; when: magazine.On && rounds.count < 1 && feed.Empty } // an empty magazine holds it open
        FrontStop { at: 0.55; when: !trigger.trips && single; sound: "latchHeavy" } // the front sear: the bolt is locked
        RearStop { at: 0.78; when: safe } RearStop { at: 1.10; when: safe }
        fittedAt: "1.14,0,-0.13"; seatRadius: 0.25; Stretch { to: "2.10,0,-0.13" }
        freeWhen: buffer.Off && recoil.Off && handle.Off && !safe; fitsWhen: bolt.Off || strikerLock.On
        // piston
        Lathe { axis: -0.13; profile: [0.12,0.028, -1.30,0.028, -1.32,0.041, -1.40,0.041, -1.41,0.034, -1.43,0.034, -1.44,0.041, -1.46,0.041, -1.46,0] }
        Lathe { axis: -0.13; profile: [0.10,0, 0.10,0.052, 0.80,0.052, 0.80,0.038] } // the spring sits in it
        Block { width: 0.130; bevel: 0.008; round: 0.012; corners: [0.16,-0.150, 0.74,-0.085] }
        Extrusion { width: 0.036; bevel: 0.004; round: 0.006; outline: [0.30,-0.095, 0.30,-0.018, 0.36,-0.018, 0.38,-0.095] } // the post that turns the bolt
        Extrusion { width: 0.040; middle: -0.062; bevel: 0.004; outline: [0.54,-0.10, 0.55,-0.005, 0.61,-0.005, 0.62,-0.10] } // holds the handle
    }
    DrawnPart { // comes out to the right, at the very end of its slot
        id: handle
        fittedTo: slide
        tableAt: "2.0,-0.12,0.5"; tableAngles: "0,0,90"; mass: 0.05
        fittedAt: "0.58,-0.07,-0.03"; drawnTo: "0.58,-0.42,-0.03"; byItself: true; seatRadius: 0.2
        lockedWhen: slide.fliesBack; handsTo: slide; handsWhen: handle.On && !(buffer.Off && slide.back > 0.96)
        fitsWhen: slide.On && slide.back > 0.6
        soundIn: "soundIn1"; soundOut: "soundOut1"
        // its knob stands up a little, and is seen over the receiver
        Pin { angles: "-20,0,0"; x: 0.58; z: -0.03; bevel: 0.008
            profile: [-0.345,0, -0.345,0.030, -0.335,0.039, -0.310,0.040, -0.250,0.026, -0.100,0.022, -0.050,0.020, -0.050,0] }
    }
    BoltInCarrier { // the slide's post turns it
        id: bolt; material: "steel"
        led: [0.09,0, 0.22,1]
        lockedAngle: "40,0,0"; turns: [0.09,1, 0.22,0]
        fittedTo: slide
        tableAt: "-1.0,0,0.72"; mass: 0.25
        fittedAt: "0.02,0,0"; seatRadius: 0.2; unlocks: Way { from: "0.10,0,0"; to: "0.02,0,0" }
        Stretch { name: "Turned"; turnsTo: "90,0,0"; byItself: true; time: 0.12 }
        Stretch { to: "-0.48,0,0" }
        freeWhen: slide.Off; leavesWhen: strikerLock.Off && strikerPusher.Off; fitsWhen: striker.On
        soundIn: "soundIn1"
        Lathe { profile: [-0.08,0.012, -0.08,0.042, 0.46,0.042, 0.46,0.030] }
        Block { width: 0.130; bevel: 0.006; round: 0.008; corners: [-0.04,-0.022, 0.06,0.022] } // two lugs
        Extrusion { material: "engraved"; width: 0.088; bevel: 0.001; round: 0.012; outline: [0.16,-0.018, 0.14,0.014, 0.34,0.014, 0.36,-0.018] } // its cam
        TopExtractor { id: extractor; swings: [0,4]; pivot: "0.08,0,0.035"; face: -0.08 }
    }
    SlidingPart { // turned, it lets the pusher out of the bolt's rear end
        id: strikerLock
        fittedTo: bolt
        tableAt: "0.6,0,0.8"; mass: 0.02
        fittedAt: "0.45,0,0"
        Stretch { name: "Turned"; to: "0.44,0,0"; turnsTo: "90,0,0"; byItself: true; time: 0.15 }
        Stretch { to: "0.80,0,0"; letGo: Stretch.Onward }
        freeWhen: slide.Off; fitsWhen: bolt.On && strikerPusher.On
        soundIn: "soundIn1"
        Lathe { flutes: 8; depth: 0.003; profile: [0.44,0, 0.44,0.026, 0.465,0.026, 0.465,0.044, 0.52,0.044, 0.52,0] }
        TouchBox { position: "0.50,0,0"; size: "0.08,0.12,0.11" }
    }
    DrawnPart { // with the striker's spring round it
        id: strikerPusher
        fittedTo: bolt
        tableAt: "1.05,0,0.8"; mass: 0.03
        fittedAt: "0.36,0,0"; drawnTo: "0.85,0,0"; pushedHomeWhen: strikerLock.held
        freeWhen: slide.Off && strikerLock.Off; fitsWhen: bolt.On
        soundIn: "springIn"; soundOut: "springOut"
        Lathe { material: "steel"; profile: [0.20,0, 0.20,0.012, 0.42,0.012, 0.42,0.026, 0.46,0.026, 0.46,0] }
        Coil { by: strikerLock.On; from: 0.15; to: 0.42; pressedTo: 0.24; axis: 0; radius: 0.020; wire: 0.006; turns: 12 } // the lock holds it pressed
        TouchBox { position: "0.44,0,0"; size: "0.12,0.10,0.10" }
    }
    DrawnPart { // sits on the slide's post
        id: striker
        fittedTo: slide
        tableAt: "-0.5,-0.12,1.45"; mass: 0.03
        fittedAt: "0.20,0,0"; drawnTo: "0.20,0,0.17"; letGo: Stretch.Home
        freeWhen: slide.Off && bolt.Off
        soundIn: "soundIn1"
        Lathe { material: "steel"; profile: [0.0,0, 0.0,0.007, 0.08,0.007, 0.10,0.016, 0.29,0.016, 0.29,0.026, 0.39,0.026, 0.39,0] }
        TouchBox { position: "0.20,0,0.03"; size: "0.42,0.10,0.10" }
    }
    DrawnPart { // ZF 4 on the rail of the receiver, ahead of the handle
        id: scope
        accessory: true
        tableAt: "1.9,0,1.15"; mass: 0.5
        fittedAt: "0.25,0,0.12"; drawnTo: "0.70,0,0.12"; seatRadius: 0.25
        latches: [scopeLever]
        soundIn: "soundIn1"; sounds: "latchHeavy"; soundFallDown: "fallSteel"
        Extrusion { width: 0.080; bevel: 0.008; round: 0.02; outline: [0.00,0.096, 0.03,0.220, 0.50,0.220, 0.50,0.205, 0.42,0.195, 0.38,0.096] }
        Telescope { rings: [0.085, 0.455]; drums: 0.28; z: 0.28
            body: [-0.21,0.070, -0.21,0.082, -0.03,0.082, 0.03,0.050, 0.57,0.050, 0.63,0.072, 0.79,0.072, 0.79,0.062] }
        PiecePlate { id: scopeLever; at: "0.22,0.05,0.13"; swings: [20,90]; angles: "0,20,0"; width: 0.014
            outline: [0.20,0.115, 0.20,0.145, 0.34,0.140, 0.34,0.120] }
    }

    // --- the shot ---

    Cases {}
    FlyingBullet { id: bullet; from: "-0.30,0,0"; to: "-2.54,0,0" }
    Flash {
        id: flash
        soundDefault: "shotRifle"; soundMuzzle: "shotRifle"
        bare: Particles { size: 1.2 }
        braked: Particles { position: "-2.75,0,0"; angles: "0,180,0"; size: 0.8 }
    }
    Feed {
        id: feed; face: "-0.08,0,0"
        feedWay: Way { from: "0.425,0.078,0"; to: "0.35,0.055,0"; then: "0,0,0" } // lips .. ramp .. chamber
        chamberWay: Way { from: "0,0,0"; to: "0.42,0,0" }
        rampAngle: "0,0,7"; muzzleSpeed: 750
    }
    AmmoBox { position: "-1.4,-0.07,-1.35" }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: bullet.Unfired }
            Step { name: "slide on a sear"; reaches: slide.FarBack && feed.Empty; still: selector.Auto && bullet.Unfired; shows: [slide, handle] }
            Step { brings: muzzleBrake.Off && bayonet.Off }
            Step { brings: stock.Off && buffer.Off }
            Step { name: "slide out"; brings: recoil.Off && handle.Off && slide.Off }
            Step { name: "bolt apart"; brings: strikerLock.Off && strikerPusher.Off && bolt.Off && striker.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { name: "bolt together"; brings: striker.On && bolt.On && strikerPusher.On && strikerLock.On }
            Step { name: "slide in"; brings: slide.On && handle.On && !recoil.Off }
            Step { brings: buffer.On && stock.On }
            Step { brings: muzzleBrake.On && bayonet.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, walls, well, housing, magazine]; edges: [handguard, grip, stock] }
        SeeThrough { level: 2; glass: [handguard, grip, stock]; edges: [barrel, buffer, slide, bolt] }
    }
}
