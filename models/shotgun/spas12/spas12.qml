import Armourer

// 1041 mm from muzzle (x -2.255) to butt; the bore lies at z 0.10, the tube under it at -0.04, the breech at x 0.475. It fires by its
// gas or by hand, as the button in its fore-end says.
ModelScene {
    cartridge: "12/70"

    RootDetail {
        id: receiver; material: "nitrided"
        showsRightSide: true // there is the ejection port
        component Wall: Milled { // milled of one block: planed off below, rolled over into its roof
            thickness: 0.040; corners: 0.008; round: 0.012; bevel: 0.004
            section: [0.064,-0.125, 0.0795,-0.099, 0.0795,0.135, 0.071,0.178, 0.045,0.206, 0,0.206]
            outline: [0.22,-0.125, 0.22,0.206, 1.376,0.206, 1.407,0.201, 1.435,0.187, 1.457,0.165, 1.471,0.137, 1.476,0.106, 1.476,-0.06, 1.450,-0.125]
        }
        Wall { only: "left" }
        Wall { only: "right"; holes: [[0.507,0.035, 0.491,0.041, 0.485,0.057, 0.485,0.143, 0.491,0.159, 0.507,0.165, 0.865,0.165, 0.881,0.159, 0.887,0.143,
                0.887,0.125, 0.893,0.119, 1.174,0.119, 1.185,0.114, 1.190,0.103, 1.190,0.097, 1.185,0.086, 1.174,0.081, 0.893,0.081, 0.887,0.075, 0.887,0.057,
                0.881,0.041, 0.865,0.035]] }
        Strip { width: 0.09; thickness: 0.022; round: 0.03; path: [1.445,0.125, 1.464,0.08, 1.464,-0.030, 1.41,-0.115] }
        // the stock hangs on it
        Extrusion { material: "nitrided"; width: 0.088; bevel: 0.008; round: 0.012
            outline: [1.36,0.160, 1.365,0.208, 1.43,0.218, 1.485,0.214, 1.496,0.185, 1.480,0.130, 1.44,0.110] }
        Extrusion { width: 0.09; outline: [0.225,-0.12, 0.225,0.02, 0.42,0.02, 0.42,0.0, 0.40,-0.12] } // the tube is screwed into it
        EaredSight { material: "nitrided"; x: 1.08; low: 0.195; foot: 0.215; top: 0.252; half: 0.038 } // behind it a square hole
        Pin { material: "blued"; x: 1.325; z: -0.082; bevel: 0.005; radius: 0.016; length: 0.176; count: 2; step: "-0.525,0,-0.008" } // through the housing
        Pressed { y: -0.0795; round: 0.022; outline: [0.598,-0.056, 0.598,0.015, 0.722,0.015, 0.722,-0.056]; out: -0.005; soft: 0.006 } // round the button
        Marking { text: "FRANCHI"; x: 1.19; z: 0.045; y: -0.0805 }
        Marking { text: "SPAS-12   12 GA."; x: 1.19; z: 0.005; y: -0.0805 }
        Marking { text: "LUIGI FRANCHI S.P.A.  BRESCIA  ITALY"; x: 0.85; z: 0.02; y: 0.0805 }
        Marking { text: "AB 08213"; x: 0.85; z: -0.03; y: 0.0805 }

        Lathe { id: magazineTube; material: "nitrided"; axis: -0.04; profile: [0.42,0.0575, 0.42,0.0635, -1.83,0.0635, -1.83,0.0575] }
        Spring { from: 0.36; to: -1.80; axis: -0.04; radius: 0.045; wire: 0.009; turns: 44; pressedBy: tube.end }
        Node {
            id: grip; material: "polymer"
            Loft {
                widths: [0.146, 0.148, 0.152, 0.168, 0.182, 0.187, 0.188, 0.187, 0.186, 0.184]; oval: [0.6, 0.75]; round: 0.1; bevel: 0.016
                top: [1.44,0.070, 1.535,0.0, 1.57,-0.17, 1.742,-0.6]
                bottom: [1.29,-0.1, 1.335,-0.24, 1.40,-0.43, 1.458,-0.64]
            }
            // roughened on its sides
            Pressed { checkered: true; y: 0.092; bothSides: true; out: -0.004; soft: 0.007; round: 0.03
                outline: [1.535,-0.195, 1.547,-0.250, 1.580,-0.345, 1.634,-0.470, 1.680,-0.570, 1.500,-0.595, 1.466,-0.470, 1.434,-0.360, 1.414,-0.280,
                    1.402,-0.215] }
        }
        Node { id: port; position: "0.90,-0.04,0.11"; angles: "50,340,0" } // shells fly along its z axis
        Node { id: outlet; position: "0.70,0,-0.30"; angles: "180,0,0" }   // out of the open receiver

        ShellTube {
            id: tube
            capacity: 7; firingWith: 7
            openWhen: action.Closed && barrel.On && !feed.Feeding && lifter.Empty
            restocksWhen: action.FarBack
            lockedWhen: true // what is in it comes out only through the action
        }
        ShellLifter {
            id: lifter; lockedWhen: lifter.Loaded // only the bolt takes it
            outlet: outlet
            openWhen: action.back > 0.9 // with the bolt behind the rounds
            led: [0.30,0, 0.36,1, 0.95,1, 0.98,0] // up while the action stands open: the shell on it shows in the port
            takesWhen: action.back > 0.97 && !cutoff.held && cap.On
        }
        LifterPlate {
            id: lifterPlate; material: "blued"
            Block { material: "engraved"; width: 0.005; middle: 0.024; bothSides: true; bevel: 0; corners: [0.469,-0.1096, 0.66,-0.105] } // its springy tongue
        }
        BoltCatch { // the button beside the port: it stops the action where no shell came out of the tube
            id: boltRelease
            liftedWhen: lifter.Empty && handle.On && action.back > 0.85 && (tube.Empty || cutoff.held || cap.Off)
            position: "0.66,-0.075,-0.02"; slidesTo: "0.66,-0.055,-0.02"
            Block { material: "nitrided"; width: 0.030; middle: -0.090; bevel: 0.006; round: 0.014; corners: [0.615,-0.042, 0.705,0.002] }
            Pressed { material: "nitrided"; y: -0.105; line: [0.636,-0.034, 0.636,-0.006]; width: 0.007; out: -0.005; soft: 0.003; count: 4; step: "0.016,0,0" }
            TouchBox { position: "0.66,0,-0.02"; size: "0.14,0.25,0.085" }
        }

        ShotgunLock {
            hammerX: 1; searX: 1.09; triggerX: 1.12
            startsCocked: true; firingCocked: true
            strikesWhen: barrel.On && bolt.On
            sears: [
                Sear { state: Hammer.Disconnected; at: 73; when: !trigger.reset }, // one shot a pull
                Sear { state: Hammer.Safe; at: 79; when: safety.Safe; lifts: true; sound: "" } // the safety takes it off its sear
            ]
        }
        ShotgunTrigger {
            id: trigger; material: "nitrided"; resets: 0.55
            pinX: 1.12; pinZ: -0.10
            disconnectsWhen: safety.Safe || autoSafety.Safe || (action.On && !action.Closed)
        }
        DrivenStrip { // the rod by which the lever before the trigger parts that from the sear
            by: autoSafety.notchesTurned; at: "0.98,0.02,-0.10"; slidesBy: "0.025,0,0.005"
            material: "steel"; width: 0.010; middle: 0.022; thickness: 0.008; round: 0.01; path: [0.955,-0.112, 1.00,-0.100, 1.10,-0.088]
        }
        DrivenPlate { // holds the shells in the tube, until the action has come right back
            by: action.back; led: [0.88,0, 0.97,1]; when: !cutoff.held; at: "0.66,-0.062,-0.06"; homeAngles: "0,0,10"; endAngles: "0,0,6"; width: 0.01
            corners: [0.30,-0.075, 0.66,-0.045]
            Block { width: 0.022; middle: -0.052; bevel: 0.003; corners: [0.434,-0.075, 0.45,-0.045] }
        }
        Node { // trigger guard and housing, of one piece with the grip
            id: housing
            Extrusion { material: "polymer"; width: 0.148; bevel: 0.014; round: 0.02; outline: [0.77,-0.134, 0.76,-0.105, 1.42,-0.105, 1.42,-0.134] }
            Extrusion {
                material: "polymer"; width: 0.120; bevel: 0.022; round: 1
                outline: [0.79,-0.110, 0.79,-0.13, 0.825,-0.152, 0.842,-0.2, 0.850,-0.27, 0.868,-0.325, 0.91,-0.354, 0.98,-0.361, 1.161,-0.36, 1.31,-0.351,
                    1.37,-0.361, 1.42,-0.395, 1.46,-0.36, 1.46,-0.110]
                holes: [0.879,-0.333, 1.272,-0.317, 1.328,-0.253, 1.208,-0.183, 1.202,-0.127, 1.2,-0.118, 0.919,-0.119, 0.891,-0.115]
            }
        }
        SafetyButton {
            id: safety
            lockedWhen: trigger.held || (safety.Fire && !hammer.Cocked) // it goes on only over a cocked hammer
            position: "1.25,-0.012,-0.155"; slidesTo: "1.25,0.012,-0.155"
            sounds: "latchLight"
            Pin { material: "nitrided"; x: 1.25; z: -0.155; bevel: 0.005; radius: 0.020; from: -0.065; to: 0.04 }
            TouchBox { position: "1.25,0,-0.155"; size: "0.055,0.2,0.055" } // from either side, in or out
        }
        Toggle { // before the trigger: down, it holds a cocked action shut; up, the trigger lifts no sear
            id: autoSafety
            apart: "Safe"
            position: "0.96,0,-0.135"
            Notch { name: "Fire"; at: 12 }
            Notch { name: "Safe"; at: 40 }
            Extrusion { material: "nitrided"; width: 0.022; bevel: 0.004; round: 0.01
                outline: [0.945,-0.125, 0.97,-0.125, 0.968,-0.17, 0.94,-0.222, 0.922,-0.217, 0.945,-0.17] }
            TouchBox { position: "0.955,0,-0.20"; size: "0.06,0.08,0.10" }
        }
        Release { // the cut-off: pressed, no shell leaves the tube
            id: cutoff; soundPressed: "soundPush"
            position: "0.33,-0.075,-0.085"; slidesTo: "0.33,-0.055,-0.085"
            Pin { x: 0.33; z: -0.085; bevel: 0.005; radius: 0.018; from: -0.092; to: -0.07 }
            TouchBox { position: "0.33,0,-0.085"; size: "0.06,0.20,0.05" }
        }
    }

    FoldingPart { // over the roof
        id: stock; material: "nitrided"
        onlyForFiring: true; startsOpen: true
        position: "1.46,0,0.19"; swings: [-176,0]
        soundOpen: "latchHeavy"; soundClose: "stockFold"
        Extrusion { width: 0.012; middle: 0.052; bothSides: true; bevel: 0.004; round: 0.02
            outline: [1.42,0.135, 1.42,0.22, 1.52,0.22, 2.90,0.10, 2.90,0.020, 2.76,0.0, 1.78,0.035, 1.58,0.085] }
        Strip { width: 0.10; thickness: 0.014; path: [1.50,0.213, 2.89,0.094] }
        // its edges are rolled
        Strip { width: 0.02; middle: 0.058; bothSides: true; thickness: 0.016; round: 0.06; path: [1.43,0.137, 1.58,0.091, 1.78,0.041, 2.76,0.006, 2.89,0.025] }
        Pin { x: 1.46; z: 0.19; radius: 0.022; length: 0.15 }
        Pressed { y: 0.058; bothSides: true; line: [1.66,0.135, 2.74,0.054]; width: 0.060; out: 0.012; soft: 0.024 } // a broad rib stiffens its sheet
        Pin { x: 2.84; z: 0.068; radius: 0.020; length: 0.132 }
        FoldingPart { // its butt plate folds, too
            id: butt; material: "nitrided"
            blocked: hookFolded; opensWhen: hookFolded
            onlyForFiring: true; startsOpen: true
            position: "2.88,0,0.07"; swings: [0,-84]; angles: "0,-84,0"; sounds: "latchLight"
            // broad, and hollowed for the shoulder
            Loft { oval: [0.4]; widths: [0.14, 0.175, 0.18, 0.17]; round: 0.08; bevel: 0.014
                top: [2.925,0.115, 2.965,0.050, 2.945,-0.12, 2.940,-0.28, 2.975,-0.50]
                bottom: [2.850,0.100, 2.870,0.040, 2.888,-0.12, 2.885,-0.28, 2.915,-0.50] }
            Extrusion { bevel: 0.003; round: 0.004; outline: [2.930,-0.06, 2.951,-0.06, 2.950,-0.08, 2.929,-0.08]; count: 7; step: "-0.001,0,-0.05" }
        }
    }
    Condition { id: hookFolded; when: stock.Folded && (hook.Turning || hook.Sliding) } // turned round, it has no room between butt and roof
    SlidingPart { // round the forearm, one hand holds the gun
        id: hook; material: "nitrided"
        fittedTo: butt; onlyForFiring: true
        mass: 0.1
        fittedAt: "2.91,0,-0.30"; handAngles: "0,0,180"
        Stretch { name: "Across"; turnsTo: "0,0,90"; fingerWay: "0,0,-0.3"; letGo: Stretch.Nearer; clicksWhen: true } // where it rests on the forearm
        Stretch { name: "Turning"; turnsTo: "0,0,180"; fingerWay: "0,0,-0.3"; when: stock.Open || butt.Open; letGo: Stretch.Home } // folded together they leave it no room
        Stretch { to: "2.91,0,-0.75" }
        fitsWhen: stock.Open || butt.Open
        sounds: "latchLight"
        Strip { thickness: 0.034; round: 0.10; path: [2.91,-0.28, 2.91,-0.545, 2.655,-0.545, 2.61,-0.43] }
        Block { bevel: 0.006; corners: [2.895,-0.32, 2.935,-0.27] }
        Passage { when: !hook.Off && !stock.held && !butt.held; position: "2.76,0,-0.42"; size: "0.36,1,0.32" } // hides nothing that is carried past it
    }

    Carrier { // what runs along the tube: by gas, or with the fore-end
        id: action
        mass: 0.4; lockedText: "PumpIsLocked"
        stroke: Way { from: "-0.30,0,-0.04"; to: "0.17,0,-0.04" }
        lockedWhen: !barrel.Off && !action.held // fingers draw it by handle, bolt or pump
        rate: 300; thrownBackWhen: selector.In; sprungWhen: recoilSpring.On && (handle.On || action.back > 0.02) && !action.held
            && (selector.In || gun.inSlowMotion || 0.1) // as a pump, it runs home slowly
        Catch { at: 0.145; when: boltRelease.Up && !boltRelease.held } // behind a shell that is dropped in through the port
        FrontStop { at: 0.145; when: lifter.Arriving }
        FrontStop { on: breech; when: barrel.Sliding || (barrel.held && barrel.On && cap.Off) } // the barrel pushes the bolt back
        RearStop { at: -0.25; when: autoSafety.Fire && hammer.Cocked; sound: "soundConnect" }
        RearStop { at: -0.22; when: tube.passing > 0 || handle.Off || (feed.Chambered && barrel.Sliding) }
        fittedAt: "-0.30,0,-0.04"; seatRadius: 0.25; Stretch { to: "-1.75,0,-0.04" }
        freeWhen: barrel.Off && handle.Off; fitsWhen: slide.On && bolt.On && rod.On
        soundFront: "pumpFront"; soundBack: "pumpBack"
        Lathe { axis: -0.04; profile: [-0.44,0.065, -0.44,0.079, -0.62,0.079, -0.62,0.065] } // the ring that presses the spring
        Node { // its bars: two shells round the spring, which run out into arms for the slide
            id: actionBars; material: "nitrided"
            TubeWall { position: "0,0,-0.04"; from: -0.44; to: 0.24; thickness: 0.004; radius: 0.0765; first: -68; last: 68; bothSides: true }
            Extrusion { width: 0.006; middle: 0.0755; bothSides: true; bevel: 0.001; round: 0.01
                outline: [0.20,-0.062, 0.20,-0.012, 0.28,0.002, 0.60,0.002, 0.66,0.03, 0.69,0.03, 0.70,0.012, 0.74,0.012, 0.75,0.03, 0.82,0.03,
                    0.82,-0.01, 0.70,-0.016, 0.62,-0.042, 0.28,-0.045] }
        }
        Block { visible: false; width: 0.158; corners: [-0.42,-0.115, -0.05,0.045] } // loose, it lies on its side
        TouchBox { position: "-0.7,0,-0.07"; size: "0.6,0.15,0.14" } // one takes it through the fore-end, too
    }
    ActionSlide {
        id: slide; width: 0.132; corners: [0.62,0.032, 0.84,0.058]
        fittedTo: action
        fittedAt: "0.71,0,0.04"; drawnTo: "0.71,0,0.14"; byItself: true
        freeWhen: action.Off; leavesWhen: bolt.Off
        TouchBox { position: "0.72,0,0.055"; size: "0.36,0.20,0.17" } // else one takes the action below it
    }
    ShellBolt {
        id: bolt; struckAt: 0.968
        fittedTo: slide
        mass: 0.2
        led: [0,0, 0.09,1]
        fittedAt: "0.435,0,0.11"; unlocks: Way { from: "0.475,0,0.11"; to: "0.435,0,0.11" } // the slide runs so far before it takes the bolt along
        Stretch { to: "0.435,0,0.28"; byItself: true; time: 0.1 }
        covers: true; freeWhen: action.Off; fitsWhen: slide.On
        handsTo: action; handsWhen: bolt.On && !action.Off
        Loft { material: "bright"; widths: [0.112]; oval: [0.7]; bevel: 0.006; top: [0.505,0.168, 0.90,0.168]; bottom: [0.505,0.056, 0.90,0.056] }
        Block { material: "engraved"; width: 0.058; bevel: 0; corners: [0.555,0.15, 0.665,0.1684] } // the hole from which the locking block rises
        DrivenPlate { id: lockingBlock; by: action.back; led: [0,0, 0.09,1]; at: "0.6,0,0.155"; slidesBy: "0,0,-0.008"; material: ""; width: 0.05
            corners: [0.56,0.11, 0.66,0.178] }
    }
    DrawnPart {
        id: handle
        fittedTo: bolt
        mass: 0.05; handAngles: "90,0,0"; tableAngles: "90,0,0"
        fittedAt: "0.74,-0.06,0.11"; drawnTo: "0.74,-0.36,0.11"; byItself: true; seatRadius: 0.5 // wherever the action stands
        handsTo: action; handsWhen: !barrel.Off || action.back > 0.1
        fitsWhen: action.On && barrel.Off
        soundIn: "latchLight"
        Pin { x: 0.74; z: 0.10; profile: [-0.05,0, -0.05,0.015, -0.11,0.015, -0.125,0.028, -0.19,0.030, -0.205,0.022, -0.205,0] }
        TouchBox { position: "0.74,-0.14,0.10"; size: "0.18,0.14,0.14" }
    }
    SlidingPart { // takes the gas's push to the action
        id: rod; material: "steel"
        fittedTo: action
        mass: 0.08
        fittedAt: "-0.58,0,0.035"; handAngles: "60,0,0"; seatRadius: 0.35
        Stretch { name: "Turning"; turnsTo: "60,0,0"; byItself: true }
        Stretch { to: "-0.92,0,0.035"; letGo: Stretch.Nearer }
        freeWhen: action.Off
        sounds: "latchLight"
        Lathe { axis: 0.035; profile: [-0.46,0, -0.46,0.016, -0.92,0.016, -0.92,0.024, -1.00,0.024, -1.00,0] }
        Block { width: 0.03; bevel: 0.004; corners: [-0.60,0.0, -0.54,0.04] } // its lug
    }
    DrawnPart {
        id: recoilSpring
        mass: 0.1
        fittedAt: "-0.11,0,-0.04"; drawnTo: "-2.06,0,-0.04"; seatRadius: 0.3
        freeWhen: action.Off && barrel.Off
        handsTo: action; handsWhen: !action.Off
        soundIn: "springIn"; soundOut: "springOut"
        Lathe { material: "steel"; axis: -0.04; profile: [0.205,0.064, 0.205,0.072, 0.218,0.072, 0.218,0.064] } // rests on the receiver
        Spring { from: -0.438; to: 0.207; axis: -0.04; radius: 0.0690; wire: 0.010; turns: 17; pressedBy: springEnd }
        DrivenPoint { id: springEnd; follows: action; at: "-0.44,0,-0.04"; slidesBy: "0.48,0,0" }
    }

    SlidingPart { // as a pump it goes with the action
        id: foreEnd
        captive: true
        mass: 0.4
        fittedAt: "-0.60,0,-0.04"; Stretch { to: "-0.13,0,-0.04"; letGo: Stretch.Home }
        pressed: action.back && action.On && selector.Out
        handsTo: action; handsWhen: selector.Out
        leavesWhen: barrel.On && selector.Out
        Driven { // drawn back to pump: there it takes hold of the action
            id: foreEndBody; material: "polymer"
            by: selector.Out
            position: "-0.60,0,-0.04"; slidesFrom: "-0.64,0,-0.04"; slidesTo: "-0.60,0,-0.04"
            Milled { // its cheeks reach up round the barrel; behind a smooth end, grooves run down and under it
                nose: 100; corners: 0.03; bevel: 0.010; round: 0.012; section: [0.092,-0.242, 0.132,-0.212, 0.152,-0.160, 0.152,0.034, 0.126,0.090]
                outline: [-1.175,0.090, -1.235,0.025, -1.235,-0.160, -1.195,-0.212, -1.10,-0.238, -0.62,-0.242, -0.20,-0.236, -0.115,-0.210, -0.075,-0.160,
                    -0.075,0.035, -0.125,0.090]
                cuts: [-1.190,0.152,0, -1.190,0.152,1, -1.240,0.120,0,   -0.120,0.152,0, -0.120,0.152,1, -0.070,0.120,0]
                grooves: [].concat(...Array.from({length: 11}, (_, i) => [-0.205 - 0.081 * i,-0.200, -0.205 - 0.081 * i,0.030, 0.046])); depth: 0.030
            }
            Block { material: "engraved"; width: 0.076; bevel: 0; round: 0.02; corners: [-0.700,-0.2428, -0.490,-0.23] } // the selector's bed
            Block { material: "engraved"; width: 0.17; bevel: 0; corners: [-1.15,0.07, -0.14,0.087] } // the barrel's trough
            Rod { material: "engraved"; axis: -0.04; bevel: 0.001; from: -0.073; to: -1.237; radius: 0.078 } // it is hollow
            SlideSwitch { // gas, or pump
                id: selector
                onlyForFiring: true; lockedWhen: !barrel.On || !action.Closed || action.held
                position: "-0.62,0,-0.175"; slidesTo: "-0.57,0,-0.175"
                sounds: "latchHeavy"
                Block { material: "parkerised"; width: 0.060; bevel: 0.008; round: 0.012; corners: [-0.680,-0.280, -0.560,-0.185] }
                // grooved for the thumb
                Block { material: "parkerised"; width: 0.044; bevel: 0.002; corners: [-0.660,-0.286, -0.650,-0.27]; count: 4; step: "0.024,0,0" }
                TouchBox { position: "-0.62,0,-0.25"; size: "0.24,0.16,0.12" }
            }
            DrivenPlate { // turns the key that shuts the gas off
                by: selector.Out; at: "-1.255,0,-0.04"; homeAngles: "10,0,0"; endAngles: "70,0,0"; material: ""; corners: [-1.263,0.038, -1.239,0.056]
                Lathe { axis: -0.04; profile: [-1.239,0.066, -1.239,0.082, -1.263,0.082, -1.263,0.066] }
            }
        }
    }

    DrawnPart {
        id: barrel; material: "nitrided"
        mass: 1.3
        fittedAt: "-1.0,0,0.10"; drawnTo: "-1.36,0,0.10"; seatRadius: 0.25
        leavesWhen: cap.Off && selector.In
        fitsWhen: action.On && handle.On
        soundHome: "rodHome"
        Lathe { axis: 0.10; profile: [0.24,0.05, 0.24,0.073, 0.0,0.069, -0.5,0.060, -2.255,0.055, -2.255,0.046, -2.1,0.046] }
        Lathe { material: "engraved"; axis: 0.1; bevel: 0; profile: [0.2,0.0718, 0.0,0.0695, -0.5,0.0605, -1.9,0.0565, -2.245,0.046, -2.2565,0.046, -2.2565,0] }
        Lathe { material: "steel"; axis: 0.10; profile: [0.53,0.054, 0.53,0.058, 0.24,0.060, 0.24,0.051] }
        Milled { // heat shield, bent of sheet: through its vents one sees the barrel, in the dark
            material: "nitrided"; thickness: 0.012; round: 0.03; section: [0.085,0.045, 0.085,0.152, 0.048,0.193, 0,0.197]
            outline: [-1.92,0.197, 0.219,0.197, 0.219,0.045, -1.92,0.045]
            holes: Array.from({length: 13}, (_, i) => [-0.03,0.108, -0.01,0.128, -0.03,0.148, -0.115,0.148, -0.135,0.128,
                    -0.115,0.108].map((v, k) => k % 2 ? v : v - 0.145 * i)); corners: 0.015
        }
        Block { width: 0.084; bevel: 0.008; round: 0.01; corners: [-1.92,-0.01, -1.80,0.08] } // holds tube and barrel together
        // its ring closes the line from tube to cap
        Lathe { axis: -0.04; bevel: 0.003; profile: [-1.795,0.0638, -1.795,0.0715, -1.926,0.0715, -1.926,0.0638, -1.795,0.0638] }
        EaredSight { x: -2.14; low: 0.14; foot: 0.175; top: 0.255; half: 0.038 }
        Lathe { axis: 0.10; profile: [-2.05,0.053, -2.05,0.064, -2.22,0.064, -2.22,0.053] }
        Node { id: breech; position: "-0.255,0,-0.04" } // as far as it pushes the action back, by the bolt
    }
    SlidingPart {
        id: cap; material: "nitrided"
        mass: 0.08
        fittedAt: "-1.95,0,-0.04"
        Stretch { name: "Unscrewing"; to: "-1.97,0,-0.04"; turnsTo: "216,0,0"; byItself: true; time: 0.12 }
        Stretch { to: "-2.05,0,-0.04"; turnsTo: "1080,0,0"; byItself: true; time: 0.48
            when: tube.count < 6 && tube.passing < 0.01 && !lifter.Arriving } // the column presses against it
        fitsWhen: barrel.On
        sounds: "screw"
        Lathe { axis: -0.04; flutes: 18; depth: 0.005; profile: [-1.925,0.05, -1.926,0.075, -1.935,0.078, -2.03,0.078] }
        Lathe { axis: -0.04; bevel: 0.012; profile: [-2.02,0.079, -2.06,0.070, -2.08,0.045, -2.085,0] }
    }

    Cases { flyOutForce: 3; maxRandomForce: 0.6 }
    ShellShot { muzzle: "-2.255,0,0.10"; muffledWhen: selector.Out } // as a pump no gas goes to the action: the shot sounds and looks different
    ShellFeed { id: feed; firingLoaded: true; magazine: receiver; ejectsAt: 0.88; fallsOutWhen: barrel.out > 0.7 }
    LooseShells { tube: tube; lifter: lifter; first: "-0.6,-0.08,-1.0"; anytime: true
        lies: "0.86,0,0.02"; window: "0.82,-0.19,-0.07" } // from below: one that is drawn down past the port stays in the hand

    GameController {
        id: gun
        TakeApart {
            Step { name: "unloaded"; brings: feed.Empty && tube.Empty && lifter.Empty; reaches: !action.Off && barrel.On; still: bullet.Unfired
                judgedWhen: !bullet.Unfired; shows: [autoSafety, handle, action]; through: housing }
            Step { brings: cap.Off; still: bullet.Unfired }
            Step { brings: barrel.Off }
            Step { brings: handle.Off; shows: [boltRelease, handle]; through: receiver }
            Step { name: "action apart"; brings: action.Off && bolt.Off && slide.Off && rod.Off && recoilSpring.Off }
        }
        PutTogether {
            still: feed.Empty && tube.Empty && lifter.Empty
            Step { name: "action in"; brings: slide.On && bolt.On && rod.On && recoilSpring.On && action.On }
            Step { brings: handle.On }
            Step { brings: barrel.On; still: bullet.Unfired }
            Step { brings: cap.On; still: bullet.Unfired }
        }
        SeeThrough { level: 1; glass: [receiver, magazineTube]; edges: [grip, housing, foreEndBody, cap, actionBars] }
        SeeThrough { level: 2; glass: [housing, foreEndBody]; edges: [stock, butt, barrel, bolt, slide, rod, autoSafety, lifterPlate] }
    }
}
