import Armourer

// 273 mm long, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.52. The grip leans back by 0.24 for each unit down. Brushed chrome, with black levers and grip.
ModelScene {
    cartridge: "50 AE"; mmPerUnit: 100
    PistolFrame {
        id: frame; material: "bright"; position: "0.3,0,0.4"; port.position: "-0.05,-0.03,0.07"; port.angles: "25,0,0"
        Moulded { // milled from one forging, round below the barrel; the trigger guard is heavy, square, hooked for the other hand
            hollow: -0.33; thickness: 0.028; round: 0.03
            holes: [-0.430,-0.397, -0.447,-0.53, -0.452,-0.62, -0.466,-0.690, -0.130,-0.690, -0.050,-0.684, 0.018,-0.662, 0.064,-0.624, 0.089,-0.575,
                0.098,-0.515, 0.096,-0.450, 0.085,-0.415, 0.062,-0.397]
            outline: [
                -1.448,-0.192, 0.985,-0.192, 1.040,-0.195, 1.070,-0.207, 1.080,-0.231, 1.068,-0.262, 1.030,-0.294, 0.966,-0.322, 0.90,-0.338, 0.74,-0.36,
                0.30,-0.40, 0.25,-0.56,
                0.135,-0.625, 0.090,-0.668, 0.030,-0.702, -0.045,-0.722, -0.130,-0.730, -0.505,-0.737, -0.548,-0.728, -0.545,-0.700, -0.512,-0.62, -0.503,-0.53,
                -0.515,-0.44, -0.550,-0.390, -0.620,-0.372,
                -1.34,-0.354, -1.382,-0.346, -1.412,-0.312, -1.4265,-0.262]
            fields: [
                { y: 0.080, edge: 0.007 }, // the guard
                { y: 0.1397, edge: 0.014, soft: 0.040, round: 0.01, outline: [-1.7,-0.325, -0.5,-0.335, -0.10,-0.337, 0.30,-0.372, 1.2,-0.372, 1.2,0,
                        -1.7,0] } ]
        }
        Loft { // a short, massive tang, curved down into the grip
            widths: [0.262]; oval: [0.05]; bevel: 0.004
            top: [0.900,-0.196, 1.030,-0.198, 1.062,-0.210, 1.073,-0.234, 1.060,-0.260, 1.022,-0.290, 0.960,-0.318, 0.93,-0.330]
            bottom: [0.62,-0.270, 0.62,-0.370]
        }
        // dust cover, closed in front
        Extrusion { width: 0.18; bevel: 0.012; round: 0.02; outline: [-0.40,-0.33, -1.38,-0.32, -1.406,-0.31, -1.438,-0.20, -0.40,-0.28] }
        Extrusion { width: 0.148; bevel: 0.003; outline: [-0.511,-0.47, -0.495,-0.47, -0.496,-0.48, -0.512,-0.48]; count: 8; step: "-0.001,0,-0.019" }
        Pin { x: 0.03; z: -0.275; radius: 0.018; from: -0.143; to: 0.12 }
        Pin { x: 0.78; z: -0.28; radius: 0.016; length: 0.286 }
        Pin { x: 0.95; z: -0.245; radius: 0.02; length: 0.286 }
        Marking { material: "engraved"; text: "36204571"; x: 0.35; z: -0.30; y: 0.1412; height: 0.023 }
        Node {
            id: grips; material: "polymer"
            Loft { // one piece of rubber, wrapped round the whole handle
                widths: [0.304, 0.340, 0.356, 0.366, 0.366, 0.360, 0.356]; oval: [0.36, 0.62, 0.72, 0.70, 0.62]; bevel: 0.014
                top: [0.985,-0.322, 0.920,-0.362, 0.880,-0.410, 0.849,-0.465, 0.827,-0.530, 0.812,-0.610, 0.808,-0.720,
                    0.816,-0.830, 0.826,-0.940, 0.834,-1.050, 0.841,-1.150, 0.849,-1.230, 0.862,-1.290]
                bottom: [0.085,-0.40, 0.132,-0.46, 0.156,-0.54, 0.178,-0.64, 0.214,-0.80, 0.252,-0.96, 0.280,-1.08, 0.298,-1.17, 0.304,-1.24, 0.300,-1.29]
            }
            Loft { // roughened on both straps
                checkered: true; widths: [0.22, 0.25, 0.23]; oval: [0.55]; bevel: 0.004
                top: [0.812,-0.590, 0.814,-0.640, 0.813,-0.720, 0.821,-0.830, 0.831,-0.940, 0.838,-1.050, 0.838,-1.130]
                bottom: [0.175,-0.600, 0.171,-0.630, 0.209,-0.800, 0.247,-0.960, 0.276,-1.080, 0.300,-1.130]
            }
            // roughened on the palms, within a groove
            readonly property list<real> palm: [0.480,-0.540, 0.712,-0.505, 0.704,-0.610, 0.710,-0.740, 0.724,-0.880, 0.735,-1.020, 0.746,-1.180,
                0.600,-1.185, 0.392,-1.180, 0.348,-0.980, 0.300,-0.780, 0.262,-0.572, 0.480,-0.540]
            Pressed { y: 0.170; bothSides: true; round: 0.05; width: 0.016; out: -0.007; soft: 0.005; line: grips.palm }
            Pressed { checkered: true; y: 0.170; bothSides: true; round: 0.05; out: 0.0015; outline: grips.palm.slice(2) }
        }

        CatchButton { id: magazineCatch; at: "0.20,-0.52"; out: 0.168 }
        Trigger { // on its half cock the hammer holds it
            id: trigger; material: "nitrided"
            position: "0.03,0,-0.275"; swings: [70,53]; blockedFraction: 0.18
            blockedWhen: hammer.HalfCocked; disconnectsWhen: safety.Safe || (!slide.Closed && !slide.Off)
            TriggerBlade { root: "0.00,-0.26"; tip: "-0.115,-0.600"; thickness: "0.135,0.052"; bend: 0.045; widths: [0.085] }
        }
        TriggerBar { // running slide and safety press it off the sear, until the trigger is let go
            id: triggerBar; middle: -0.10
            outline: [0.0,-0.33, 0.0,-0.28, 0.12,-0.255, 0.60,-0.25, 0.72,-0.235, 0.72,-0.28, 0.58,-0.29, 0.12,-0.295]
            leaf: [0.1,-0.31, 0.35,-0.32, 0.55,-0.298]
        }
        PiecePlate { id: sear; at: "0.78,0,-0.28"; swings: [32,40]; angles: "0,40,0"; material: "steel"; width: 0.07
            outline: [0.72,-0.30, 0.735,-0.27, 0.83,-0.245, 0.85,-0.262, 0.82,-0.295, 0.78,-0.32] }
        // sends the sear home
        LeafSpring { by: trigger.onSear; led: [0.3,0, 1,1]; returnsIn: 0.02; bends: 4; width: 0.03; path: [0.74,-0.4, 0.755,-0.345, 0.785,-0.318] }
        DrivenPlate { id: strut; by: hammer.back; bevel: 0.004; round: 0.008; at: "0.79,0,-0.6"; swings: [40,36]; material: "steel"
            width: 0.035; outline: [0.775,-0.60, 0.83,-0.36, 0.90,-0.25, 0.94,-0.26, 0.865,-0.37, 0.81,-0.60] }
        DrivenPlate { // the strut's collar presses on the mainspring
            id: strutCollar; by: hammer.back; at: "0,0,-0.105"; slidesBy: "-0.02,0,-0.067" // level with the coil's end
            width: 0.07; bevel: 0.005; round: 0; outline: [0.80,-0.35, 0.865,-0.33, 0.87,-0.35, 0.805,-0.37]
        }
        Node { position: "0.835,0,-0.36"; angles: "0,107,0"; Spring { from: 0; to: 0.34; radius: 0.028; wire: 0.011; turns: 15; pressedBy: strutCollar }
            Rod { material: "steel"; from: 0.34; to: 0.365; radius: 0.032 } }
        Toggle { // holds the barrel. Open, it lets the barrel run forward; a finger on it draws the barrel home
            id: slideLock; material: "nitrided"; apart: "Open"
            position: "-0.62,0,-0.265"
            soundToggle: "latchHeavy"
            Notch { name: "Closed"; at: 40; when: !barrel.Lifting || slideLock.Closed }
            Notch { name: "Open"; at: 112 }
            Pin { x: -0.62; z: -0.265; profile: [-0.145,0, -0.145,0.03, 0.12,0.03, 0.12,0.045, 0.16,0.045, 0.16,0] }
            ForgedLever {
                wall: 0.140; flat: 0.022; high: 0.038; pad: [-0.458, -0.408]; groove: [-0.462, -0.452]; grooves: 3; spacing: 0.0150
                    bevel: 0.004
                top: [-0.667,-0.260, -0.658,-0.237, -0.640,-0.222, -0.618,-0.217, -0.590,-0.218, -0.500,-0.226, -0.450,-0.222, -0.408,-0.224]
                bottom: [-0.667,-0.270, -0.658,-0.293, -0.640,-0.308, -0.618,-0.313, -0.590,-0.312, -0.530,-0.298, -0.470,-0.312, -0.420,-0.312]
            }
            ScrewHead { x: -0.62; z: -0.265; wall: 0.168; tall: 0.010; r: 0.030; shank: 0.03 }
        }
        // on the right: pressed in, it frees the lever
        DrivenPin { id: lockButton; by: slideLock.held || slideLock.Open; at: "-0.46,-0.13,-0.28"; slidesBy: "0,0.02,0"; material: ""; from: -0.16; to: -0.10
            radius: 0.03 }
        StopLever {
            id: slideStop; material: "nitrided"; position: "-0.16,0,-0.265"
            Pin { x: -0.16; z: -0.265; radius: 0.022; from: 0.08; to: 0.167 }
            ForgedLever {
                wall: 0.140; flat: 0.018; high: 0.039; pad: [0.063, 0.236]; groove: [0.132, 0.132]; grooves: 6; spacing: 0.0165; bevel: 0.004
                top: [-0.205,-0.260, -0.198,-0.240, -0.180,-0.226, -0.158,-0.221, 0.040,-0.216, 0.085,-0.210, 0.236,-0.206]
                bottom: [-0.205,-0.270, -0.198,-0.290, -0.180,-0.304, -0.158,-0.309, -0.132,-0.306, -0.100,-0.284, 0.020,-0.274, 0.085,-0.276,
                    0.236,-0.262]
            }
        }
        Hammer {
            id: hammer; material: "nitrided"
            apart: Hammer.HalfCocked
            lockedWhen: slide.back > 0.2 && !slide.Off
            position: "0.95,0,-0.245"; swings: [40,104]
            strikesWhen: safety.Fire && barrel.On
            cam: [0,40, 0.3,104]
            Sear { state: Hammer.HalfCocked; at: 43; when: !trigger.trips; part: sear; drawnBy: trigger }
            Sear { state: Hammer.Cocked; at: 92; when: !trigger.trips }
            soundMisFire: "soundDryFire"
            Extrusion { width: 0.095; bevel: 0.012; round: 0.02
                outline: [0.91,-0.28, 0.935,-0.20, 0.990,-0.17, 0.990,-0.06, 0.993,-0.010, 1.004,0.020, 1.026,0.032, 1.060,0.028, 1.092,0.014, 1.096,-0.008,
                    1.078,-0.030, 1.064,-0.060, 1.060,-0.095, 1.068,-0.130, 1.100,-0.19, 1.03,-0.28] }
            HammerSpur { line: [1.020,0.032, 1.055,0.030, 1.088,0.020, 1.114,0.005]; wide: 0.115; thick: 0.036; lean: 0.002; finish: "nitrided" }
        }
    }

    SlidingPart { // fixed to the frame, but for its lever: without that, the recoil springs push it forward, and it lifts off
        id: barrel; material: "bright"
        mass: 0.6; seatRadius: 0.25
        fittedAt: "-0.70,0,0.02"
        Stretch { name: "Forward"; to: "-0.80,0,0.02"; barred: takenAlong.moved; letGo: Stretch.Home }
        Stretch { name: "Lifting"; to: "-0.80,0,0.23"; turnsTo: "0,4,0"; when: feed.Empty && barrel.held; letGo: Stretch.Nearer }
        pushedOutWhen: slideLock.Open && !slideLock.held && slide.Closed; pushedHomeWhen: barrel.Lifting && barrel.out < 0.5
        leavesWhen: slideLock.Open && slide.Closed; fitsWhen: !slide.Off && !slide.AlmostOut && feed.Empty
        // the lever draws it home as it closes; one that is closed already stops it
        closesWhen: slideLock.held || (slideLock.Closed && barrel.out < 1); stopsAt: slideLock.notch ? 0 : 1
        sounds: "latchHeavy"
        Lathe { material: "steel"; profile: [-1.522,0.064, -1.522,0.085, -1.50,0.09, -0.02,0.09, 0.0,0.08, 0.0,0.07] }
        Node { // seen from the muzzle, a triangle with its top cut off; below its front lies the gas cylinder
            id: roof
            Milled {
                section: [0.136,-0.19, 0.144,-0.180, 0.144,-0.136, 0.133,-0.122, 0.133,-0.004, 0.125,0.018, 0.081,0.116, 0.066,0.136]; round: 0.003
                nose: -0.030; bevel: 0.005; material: "bright"
                outline: [-1.004,-0.036, -1.004,-0.190, -1.455,-0.190, -1.500,-0.08, -1.510,0.0, -1.510,0.105, -1.494,0.136, -0.029,0.136, -0.027,0.000,
                    -0.035,-0.021, -0.053,-0.034, -0.075,-0.036]
                cuts: [-1.41,0.144,0, -1.41,0.144,1, -1.51,0.113,0]
            }
            Marking { material: "engraved"; text: "DESERT EAGLE  .50AE PISTOL"; x: -0.66; z: 0.066; y: 0.112; height: 0.028 }
            Marking { material: "engraved"; text: "ISRAEL MILITARY INDUSTRIES LTD."; x: -0.72; z: 0.070; y: -0.112; height: 0.022 }
        }
        Milled { // milled from its top, undercut on both sides, a rail for a sight: a slot every 10 mm
            section: [0.064,0.125, 0.064,0.143, 0.082,0.152, 0.082,0.180, 0.066,0.198]; material: "bright"
            outline: [-1.478,0.125, -1.472,0.165, -1.455,0.182, -1.352,0.182, -1.352,0.170,
                ...[].concat(...Array.from({length: 13}, (_, i) => [-1.302,0.170, -1.302,0.198, -1.248,0.198,
                    -1.248,0.170].map((at, k) => k % 2 ? at : at + 0.1 * i))), -0.029,0.170, -0.029,0.125]
        }
        // front sight
        Extrusion { material: "parkerised"; width: 0.04; bevel: 0.002; outline: [-1.452,0.170, -1.450,0.190, -1.410,0.232, -1.368,0.232, -1.365,0.170] }
        Extrusion { width: 0.07; bevel: 0.006; round: 0.012; outline: [-0.40,-0.07, -0.39,-0.15, -0.12,-0.15, -0.10,-0.07] } // lug for the lever
    }

    Driven { id: takenAlong; by: slide.back; led: [0.01,0, 0.185,1] } // how far the slide, as it runs back, takes the unlocked barrel home with it

    PistolSlide { // its arms reach forward under the barrel, to the gas piston
        id: slide; material: "bright"
        mass: 0.65; rear: 0.24
        sprungWhen: recoil.On; rate: 500
        Catch { at: 0.225; when: slideStop.Up }
        RearStop { at: -0.3; when: barrel.Lifting || (barrel.Forward && slideLock.Closed) } // it can't run back without the barrel
        fittedAt: "-0.3,0,0"; Stretch { to: "-0.4,0,0" } Stretch { to: "-0.55,0,0" }
        freeWhen: barrel.Off; fitsWhen: barrel.Off && !recoil.Tilted && !recoil.Sliding
        Milled {
            section: [0.138,-0.19, 0.147,-0.178, 0.147,-0.134, 0.136,-0.120, 0.136,-0.004, 0.128,0.020, 0.068,0.148, 0.048,0.168]; round: 0.003; bevel: 0.005
            material: "bright"
            outline: [-1.0,-0.19, -1.0,-0.041, -0.073,-0.041, -0.051,-0.038, -0.031,-0.025, -0.022,-0.002, -0.022,0.168, 0.975,0.168, 0.985,0.10,
                0.985,-0.19]
            leftNotches: [-0.022,-0.19, -0.025,-0.168, -0.062,-0.168, -0.080,-0.19]
            port: [-0.13,-0.045, 0.415]; grooves: slide.grooves(7, 0.030, [0.752,-0.108, 0.774,-0.008, 0.019])
        }
        Node { id: backPlate; angles: "0,0,90"
            Extrusion { width: 0.03; middle: -0.970; bevel: 0.004; outline: [-0.128,-0.17, -0.128,-0.006, -0.120,0.018, -0.058,0.146, 0.058,0.146, 0.120,0.018,
                0.128,-0.006, 0.128,-0.17] } }
        // dark behind the stop's notch
        Block { material: "engraved"; width: 0.004; middle: 0.118; bothSides: true; bevel: 0; corners: [-0.078,-0.189, -0.024,-0.165] }
        Block { width: 0.25; bevel: 0.006; corners: [-1.0,-0.19, -0.93,-0.095] } // bridge between the arms
        Block { material: "steel"; width: 0.16; bevel: 0.004; corners: [0.44,-0.10, 0.95,0.09] }
        Extrusion { material: "nitrided"; width: 0.11; bevel: 0.0015; outline: [0.74,0.158, 0.77,0.200, 0.90,0.200, 0.90,0.158] } // rear sight
        Extrusion { material: "nitrided"; width: 0.065; middle: 0.058; bothSides: true; bevel: 0.0015
            outline: [0.74,0.158, 0.74,0.180, 0.805,0.227, 0.902,0.227, 0.902,0.158] }
        Node { id: springSeat; position: "-0.925,0,-0.145" }
        DrivenRod { // the running slide turns its lugs out of the barrel before it takes it along
            id: bolt; by: slide.back; led: [0,0, 0.14,1]; at: "0.2,0,0"; homeAngles: "0,0,0"; endAngles: "28,0,0"
            from: 0.0; to: 0.44; radius: 0.085
            Block { width: 0.05; corners: [-0.04,-0.10, 0.08,0.10] }
            Block { width: 0.20; corners: [-0.04,0.0, 0.08,0.045] }
            // a spring behind it throws each case out: the round in the chamber holds it in
            DrivenRod { id: ejector; by: feed.Chambered; at: "0,0.05,-0.03"; slidesBy: "0.03,0,0"; from: -0.03; to: 0.10; radius: 0.012 }
            // its claw gives way to each rim
            PiecePlate { id: extractor; at: "0.24,-0.09,0"; endAngles: "0,0,5"; material: "steel"; width: 0.018; corners: [-0.03,-0.015, 0.24,0.015] }
        }
        FiringPin {
            id: firingPin; when: !slide.Off; at: "0.6,0,0"; slidesBy: "-0.015,0,0"
            profile: [1.027,0, 1.027,0.022, 0.80,0.022, 0.80,0.03, 0.76,0.03, 0.76,0.016, 0.08,0.016, 0.06,0.007, 0.012,0.007, 0.012,0]
        }
        Spring { from: 0.76; to: 0.52; radius: 0.028; wire: 0.008; turns: 11; pressedBy: firingPin }
        Toggle { // for either thumb. Down, it takes trigger bar and firing pin out of the hammer's way
            id: safety; material: "nitrided"
            lockedWhen: slide.fliesBack || slide.Off
            position: "0.66,0,-0.02"
            Notch { name: "Fire"; at: 60 }
            Notch { name: "Safe"; at: 30 }
            Pin { x: 0.66; z: -0.02; radius: 0.035; length: 0.34 }
            component Arm: ForgedLever {
                wall: 0.137; flat: 0.025; high: 0.039; pad: [0.567, 0.478]; groove: [0.494, 0.494]; grooves: 4; spacing: 0.0155; bevel: 0.004
                top: [0.478,-0.002, 0.490,0.010, 0.668,0.021, 0.690,0.013, 0.704,-0.004, 0.708,-0.018]
                bottom: [0.478,-0.034, 0.490,-0.046, 0.645,-0.058, 0.668,-0.060, 0.690,-0.052, 0.704,-0.036, 0.708,-0.022]
            }
            Arm {}
            Arm { wall: -0.137 }
            TouchBox { position: "0.58,0,-0.02"; size: "0.24,0.40,0.11" }
        }
        Pin { material: "red"; x: 0.545; z: -0.088; radius: 0.008; bevel: 0.001; from: 0.12; to: 0.1368; bothSides: true }
    }

    DrawnPart { // the gases that the barrel sends forward come back onto it, and so throw the slide back
        id: piston
        fittedTo: slide
        mass: 0.02
        fittedAt: "-1.0,0,-0.145"; drawnTo: "-1.25,0,-0.145"
        leavesWhen: slide.Off && recoil.Off; pushedHomeWhen: !recoil.Off || !slide.Off
        Lathe { material: "steel"; axis: -0.145
            profile: [-0.935,0, -0.935,0.028, -1.0,0.028, -1.0,0.04, -1.02,0.045, -1.06,0.045, -1.065,0.04, -1.08,0.04, -1.085,0.045, -1.15,0.045, -1.16,0.035,
                -1.16,0] }
    }

    LeftBehindPart { // two springs on two rods
        id: recoil; material: "steel"
        mass: 0.08
        fittedAt: "-0.20,0,-0.145"
        Stretch { name: "Tilted"; to: "-0.19,0,-0.21"; turnsTo: "0,5,0"; fingerWay: "0,0,-0.05"; letGo: Stretch.Home }
        Stretch { to: "0.05,0,-0.50"; turnsTo: "0,5,0"; fingerWay: "0.04,0,-0.2"; letGo: Stretch.Home }
        freeWhen: slide.Off; fitsWhen: !piston.Off
        sounds: "latchLight"
        Block { width: 0.20; bevel: 0.006; corners: [-0.20,-0.20, -0.155,-0.10] }
        TouchBox { position: "-0.62,0,-0.135"; size: "0.92,0.34,0.16" } // through the slide's arms, which hide them
        Lathe { axis: -0.145; middle: 0.065; bothSides: true; profile: [-0.20,0, -0.20,0.018, -0.90,0.018, -0.915,0.012, -0.915,0] }
        DrivenPoint { id: coilEnd; follows: springSeat; at: "-0.97,0,-0.145"; slidesBy: "0.61,0,0" }
        Spring { from: -0.97; to: -0.205; axis: -0.145; middle: 0.065; radius: 0.03; wire: 0.01; turns: 28; pressedBy: coilEnd }
        Spring { from: -0.97; to: -0.205; axis: -0.145; middle: -0.065; radius: 0.03; wire: 0.01; turns: 28; pressedBy: coilEnd }
    }

    PistolMagazine {
        id: magazine; dropsIn: true
        clear: -0.89; lips: "0.52,0,-0.17"; capacity: 7; slope: 0.24; bottom: -1.29; length: 0.409; wide: 0.17; single: true; pitch: 0.14
        // floor plate
        Loft { material: "nitrided"; widths: [0.28, 0.274]; oval: [0.32]; bevel: 0.010; top: [0.856,-1.288, 0.864,-1.328]
            bottom: [0.306,-1.288, 0.300,-1.328] }
        FloorCatch { x: 0.585; z: -1.328 }
    }

    PistolCases {}
    Shot { sound: "shotHeavyRifle"; flash: 1.4; from: "-0.3,0,0"; muzzle: "-1.52,0,0" }
    Feed {
        id: feed
        ramp: "0.36,0,-0.10"; ejectsAt: 0.46; rampAngle: "0,10,0"; muzzleSpeed: 470
        fallsOutWhen: barrel.Off
    }

    AmmoBox { position: "2.45,-0.07,1.0" }

    GameController {
        id: gun
        TakeApart {
            Step { brings: magazine.Off; still: slideLock.Closed }
            Step { name: "chamber checked"; brings: feed.Empty; still: slideLock.Closed; shows: slide }
            Step { brings: barrel.Off; shows: [slideLock, barrel] }
            Step { name: "slide off"; brings: slide.Off && recoil.Off && piston.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { name: "slide on"; brings: piston.On && recoil.On && !slide.Off; judgedWhen: !slide.Off }
            Step { brings: barrel.On && slideLock.Closed }
            Step { brings: magazine.On }
        }
        SeeThrough { when: gun.detaching && slide.Off && !piston.Off; glass: slide } // recoil springs and piston in the loose slide
        SeeThrough { level: 1; glass: [frame, grips, slide, backPlate] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, roof, safety, bolt] }
    }
}
