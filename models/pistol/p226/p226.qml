import Armourer

// 196 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.13. The grip leans back by 0.29 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    PistolFrame {
        id: frame
        Moulded { // milled from one forging: round below, with a short tail over the web of the hand, and a hooked guard
            material: "anodised"; hollow: -0.205; thickness: 0.0236; round: 0.03
            holes: [-0.366,-0.2555, -0.388,-0.275, -0.394,-0.330, -0.393,-0.395, -0.389,-0.432, -0.379,-0.464, -0.360,-0.489, -0.332,-0.505, -0.290,-0.514,
                -0.230,-0.517, -0.130,-0.514, -0.040,-0.505, 0.030,-0.489, 0.079,-0.460, 0.103,-0.424, 0.105,-0.380, 0.094,-0.310, 0.066,-0.2555]
            outline: [
                -0.914,-0.1165, 0.69,-0.1165, 0.734,-0.118, 0.772,-0.126, 0.796,-0.141, 0.802,-0.158, 0.794,-0.175, 0.764,-0.191, 0.720,-0.213, 0.679,-0.245,
                0.649,-0.290, 0.630,-0.345, 0.622,-0.405, 0.625,-0.465, 0.635,-0.530, 0.654,-0.610, 0.678,-0.700, 0.702,-0.790, 0.722,-0.880, 0.739,-0.980,
                0.756,-1.080, 0.775,-1.160, 0.774,-1.180, 0.761,-1.190,
                0.327,-1.190, 0.294,-1.070, 0.238,-0.900, 0.185,-0.740, 0.146,-0.600, 0.134,-0.545, 0.121,-0.518,
                0.070,-0.521, 0.020,-0.535, -0.050,-0.546, -0.140,-0.553, -0.300,-0.555, -0.378,-0.552, -0.424,-0.543, -0.447,-0.525, -0.455,-0.500,
                -0.447,-0.450, -0.440,-0.380, -0.437,-0.320, -0.450,-0.282, -0.478,-0.259, -0.53,-0.251,
                -0.850,-0.251, -0.884,-0.247, -0.903,-0.232, -0.914,-0.205]
            fields: [
                { y: 0.062, edge: 0.007 }, // the trigger guard, a strap
                { y: 0.1256, edge: 0.007, soft: 0.100, outline: [-0.700,0, -0.700,-0.290, -0.220,-0.290, -0.220,0] }, // the guard's front widens into the frame
                { y: 0.1256, edge: 0.007, soft: 0.20, outline: [-0.05,0.2, -0.03,-0.40, 0.0,-0.62, 0.0,-1.4, 1.2,-1.4, 1.2,0.2] }, // the frame grows out of the grip
                // sharp edges
                { y: 0.1256, edge: 0.004, soft: 0.018, outline: [-1.1,0.1, -1.1,-0.38, -0.56,-0.38, -0.49,-0.2555, -0.372,-0.2555, -0.355,-0.300, 0.060,-0.300,
                        0.085,-0.280, 0.130,-0.34, 0.145,-0.44, 0.194,-0.56, 0.442,-1.4, 1.2,-1.4, 0.9,0.1] },
                // round below the barrel
                { y: 0.1256, edge: 0.034, soft: 0.006, round: 0.03, outline: [-1.1,-0.200, -0.640,-0.200, -0.585,-0.222, -0.572,-0.30, -1.1,-0.30] },
                { y: 0.1256, edge: 0.042, soft: 0.150, outline: [0.42,-0.34, 1.2,-0.34, 1.2,-1.5, 0,-1.5, 0,-0.61, 0.439,-0.61] },
                { y: 0.1256, edge: 0.107, soft: 0.140, outline: [0.066,-0.600, 0.281,-1.300, 0.491,-1.300, 0.276,-0.600] }, // the front strap
                // milled away for the slide stop
                { only: "left", out: -0.010, soft: 0.006, round: 0.035, outline: [0.056,0, 0.056,-0.197, 0.466,-0.197, 0.466,0] },
                // lighter under the barrel
                { out: -0.008, soft: 0.006, round: 0.03, outline: [-1.1,-0.200, -0.640,-0.200, -0.585,-0.222, -0.572,-0.30, -1.1,-0.30] } ]
        }
        // the tail is solid but for the hammer's slot
        Extrusion { material: "anodised"; width: 0.072; middle: 0.084; bothSides: true; bevel: 0.002
            outline: [0.715,-0.119, 0.734,-0.122, 0.771,-0.130, 0.793,-0.144, 0.798,-0.158, 0.791,-0.172, 0.762,-0.187, 0.718,-0.210, 0.715,-0.210] }
        Ejector { tip: "0.36,-0.035" }
        Marking { text: "U 427 319"; x: -0.62; z: -0.165; y: 0.127; height: 0.024 }
        Pin { x: 0.03; z: -0.195; radius: 0.018; length: 0.26 }
        Pin { x: 0.725; z: -0.165; radius: 0.014; length: 0.256 }
        Pin { x: 0.545; z: -0.190; radius: 0.013; length: 0.255 }
        CheckeredPanels {
            id: grips; material: "polymer"; widths: [0.292, 0.314, 0.342, 0.354, 0.348, 0.322]; oval: [0.38, 0.54, 0.58, 0.52]; bevel: 0.010
            corners: 0.05
            top: [0.664,-0.262, 0.642,-0.300, 0.625,-0.350, 0.618,-0.405, 0.621,-0.465, 0.631,-0.530, 0.650,-0.610, 0.674,-0.700, 0.698,-0.790, 0.718,-0.880,
                0.735,-0.980, 0.752,-1.080, 0.767,-1.168]
            bottom: [0.226,-0.262, 0.236,-0.420, 0.230,-0.460, 0.174,-0.500, 0.155,-0.520, 0.166,-0.580, 0.193,-0.680, 0.239,-0.830, 0.302,-1.020, 0.351,-1.168]
            field: [0.268,-0.298, 0.592,-0.298, 0.578,-0.350, 0.572,-0.410, 0.575,-0.470, 0.585,-0.535, 0.604,-0.615, 0.628,-0.705, 0.652,-0.795, 0.673,-0.885,
                0.690,-0.985, 0.714,-1.128, 0.376,-1.128, 0.306,-0.930, 0.250,-0.750, 0.210,-0.600, 0.209,-0.545, 0.275,-0.470]
            PanelScrew { at: "0.410,-0.50"; out: 0.180; r: 0.028 }
            PanelScrew { at: "0.547,-0.96"; out: 0.190; r: 0.028 }
        }

        CatchButton { id: magazineCatch; at: "0.165,-0.43"; out: 0.155 }
        PistolTrigger {
            id: trigger; material: "anodised"
            position: "0.03,0,-0.12"
            disconnectsWhen: !slide.Closed && !slide.Off
            TriggerBlade { root: "0.012,-0.160"; tip: "-0.090,-0.455"; thickness: "0.135,0.032"; bend: 0.058; widths: [0.078] }
        }
        TriggerBar {
            id: triggerBar; middle: -0.13; finish: "blued"
            // its hook reaches under the panel, to the spring
            outline: [0.01,-0.225, 0.01,-0.17, 0.06,-0.165, 0.3,-0.2, 0.535,-0.2, 0.530,-0.280, 0.485,-0.280, 0.475,-0.24, 0.28,-0.24, 0.05,-0.225]
            leaf: [0.35,-0.350, 0.43,-0.325, 0.515,-0.285]
        }
        Toggle { // turned down, it lets the slide off; only past a slide that is drawn back has it room to turn
            id: takedownLever; material: "nitrided"
            freeWhen: slide.Off || slide.back > 0.8
            apart: "Open"
            position: "-0.31,0,-0.165"; homeAngles: "0,0,0"; endAngles: "0,85,0"; fingerWay: "-0.08,0,-0.18"
            soundToggle: "latchHeavy"
            Notch { name: "Closed"; at: 0; when: slide.On }
            Notch { name: "Open"; at: 1 }
            Pin { x: -0.31; z: -0.165; profile: [-0.128,0, -0.128,0.03, 0.128,0.03, 0.146,0.024, 0.146,0] }
            ForgedLever {
                wall: 0.124; flat: 0.017; high: 0.034; pad: [-0.214, -0.142]; groove: [-0.191, -0.191]; grooves: 4; spacing: 0.012
                    bevel: 0.004
                top: [-0.352,-0.159, -0.348,-0.148, -0.342,-0.137, -0.333,-0.130, -0.322,-0.125, -0.310,-0.123, -0.294,-0.124, -0.146,-0.140,
                    -0.142,-0.145]
                bottom: [-0.352,-0.171, -0.348,-0.182, -0.342,-0.193, -0.333,-0.200, -0.322,-0.205, -0.310,-0.207, -0.294,-0.206, -0.146,-0.190,
                    -0.142,-0.185]
            }
        }
        // a leg of its spring turns with it
        LeafSpring { by: takedownLever.notchesTurned; bends: -12; width: 0.008; middle: 0.06; path: [-0.31,-0.165, -0.22,-0.215, -0.12,-0.225] }
        Toggle { // lets a cocked hammer down to its safety notch, and springs back
            id: decocker; material: "nitrided"
            onlyForFiring: true
            position: "0.115,0,-0.285"
            Notch { name: "Up"; at: 40 }
            Notch { name: "Pressed"; at: 60; heldOnlyWhen: true }
            ForgedLever { // from under the panel's corner up to the thumb
                wall: 0.125; flat: 0.014; high: 0.036; pad: [0.211, 0.298]; groove: [0.214, 0.214]; grooves: 6; spacing: 0.0125; bevel: 0.004
                top: [0.090,-0.318, 0.104,-0.282, 0.128,-0.252, 0.162,-0.229, 0.200,-0.213, 0.290,-0.209, 0.298,-0.215]
                bottom: [0.094,-0.332, 0.122,-0.318, 0.150,-0.294, 0.182,-0.277, 0.207,-0.275, 0.290,-0.265, 0.298,-0.259]
            }
        }
        StopLever {
            id: stopLever; drawnByCarrier: true; material: "nitrided"; position: "0.10,0,-0.165"
            ForgedLever {
                wall: 0.116; flat: 0.016; high: 0.039; pad: [0.321, 0.448]; groove: [0.352, 0.352]; grooves: 6; spacing: 0.0145; bevel: 0.004
                top: [0.070,-0.152, 0.078,-0.143, 0.200,-0.136, 0.318,-0.134, 0.334,-0.127, 0.440,-0.124, 0.448,-0.131]
                bottom: [0.070,-0.168, 0.078,-0.182, 0.130,-0.183, 0.318,-0.180, 0.334,-0.186, 0.440,-0.187, 0.448,-0.180]
            }
            Block { width: 0.05; middle: 0.08; bevel: 0.004; corners: [0.18,-0.175, 0.22,-0.125] } // the lug that the follower lifts
        }
        DrivenPlate { // lifts the block out of the firing pin's way
            id: pinLever; by: trigger.onSear; led: [0.6,0, 0.95,1]; at: "0.597,0.02,-0.17"; swings: [40,51]
            outline: [0.4,-0.1, 0.43,-0.08, 0.615,-0.15, 0.62,-0.185, 0.558,-0.185, 0.42,-0.115]
        }
        HammerSear { id: sear }
        PistolHammer {
            id: hammer; material: "nitrided"; apart: Hammer.HalfCocked
            strikesWhen: takedownLever.Closed // else nothing keeps the slide from running off
            axle: "0.725,0,-0.165"
            leverPressed: decocker.notchesTurned; leverLifts: 0.3 // it comes down onto the decocker, and with that to its notch
            Sear { state: Hammer.HalfCocked; at: 43; when: !trigger.trips; lifts: true; part: sear; drawnBy: trigger } // off the firing pin again
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.trips && !decocker.Pressed }
            Extrusion { width: 0.08; bevel: 0.008; round: 0.012
                outline: [0.692,-0.19, 0.690,-0.02, 0.692,0.004, 0.699,0.019, 0.714,0.029, 0.735,0.032, 0.760,0.027, 0.782,0.016, 0.797,0.002, 0.803,-0.012,
                    0.799,-0.025, 0.787,-0.032, 0.779,-0.046, 0.776,-0.08, 0.776,-0.19] }
            Extrusion { width: 0.085; bevel: 0.002; outline: [0.752,0.014, 0.756,0.027, 0.762,0.024, 0.758,0.011]; count: 4; step: "0.0105,0,-0.0075" }
        }
        StrutSpring { id: strutSpring; at: "0.581,0,-0.46"; leans: 79.5 }
    }

    PistolSlide {
        id: slide
        material: "nitrided"; mass: 0.42
        Catch { at: 0.12; when: stopLever.Up }
        fittedAt: "-0.28,0,0"; Stretch { to: "-1.9,0,0" }
        freeWhen: takedownLever.Open; fitsWhen: barrel.On && !recoil.Between
        SlideRails { from: -0.91; to: 0.60; low: -0.115; half: 0.124 }
        Milled { // folded: its sides run over into the round top. The nose reaches down before the dust cover
            section: [0.074,-0.236, 0.104,-0.224, 0.121,-0.196, 0.124,-0.165, 0.124,-0.115, 0.124,0.012, 0.110,0.034, 0.106,0.066, 0.090,0.094, 0.064,0.112,
                0.032,0.119, 0,0.120]; round: 0.008; nose: -0.917
            outline: [-0.917,-0.115, -0.917,-0.236, -0.990,-0.235, -1.030,-0.226, -1.064,-0.206, -1.090,-0.176, -1.107,-0.138, -1.116,-0.090,
                -1.120,-0.030, -1.120,0.088, -1.095,0.120, 0.683,0.120, 0.683,-0.115]
            leftNotches: [-0.205,-0.115, -0.21,-0.08, -0.27,-0.08, -0.275,-0.115]
            bevel: 0.007; port: [-0.34,-0.02, -0.01]; cuts: [-1.055,0.124,0, -1.055,0.124,1, -1.12,0.1145,0]
            grooves: slide.grooves(11, 0.0205, [0.452,-0.098, 0.452,0.020, 0.0115])
        }
        Block { material: "steel"; width: 0.14; bevel: 0.004; corners: [0,-0.06, 0.66,0.081] } // breech
        Marking { text: "SIG SAUER"; x: -0.72; z: -0.035; y: 0.1235; height: 0.038 }
        Marking { text: "P226"; x: 0.22; z: -0.035; y: 0.1235; height: 0.030 }
        ProofMark { at: "-0.62,-0.1235,-0.035" }
        Marking { material: "engraved"; text: "KG"; x: -0.56; z: -0.035; y: -0.1235; height: 0.020 }
        // dark behind the stop's notch
        Block { material: "engraved"; width: 0.004; middle: 0.094; bothSides: true; bevel: 0; corners: [-0.28,-0.112, -0.20,-0.075] }
        PistolSights { front: -1.06; rear: 0.495; on: 0.116; tall: 0.046 }
        Node { id: springSeat; position: "-1.05,0,-0.145" }
        Pin { x: 0.375; z: 0.012; radius: 0.017; length: 0.249 } // holds the breech block in the folded slide
        Pin { material: "engraved"; x: 0.375; z: 0.012; radius: 0.008; length: 0.250 }
        SlideFiringPin { rear: 0.69; collar: 0.535 }
        FiringPinBlock { }
        SideExtractor { pivot: "0.2,-0.12,0.005"; height: 0.034 }
    }

    TiltingBarrel { id: barrel; material: "steel"; muzzle: -1.148; roof: 0.095; neck: 0.062; TouchBox { position: "-0.53,0,-0.04"; size: "0.98,0.256,0.14" } }

    RecoilSpring { id: recoil; seatRadius: 0.5; ajar: Stretch.Onward; front: -1.015 } // a strand of several wires

    PistolMagazine {
        id: magazine; closesWhen: !magazineCatch.held; clear: -1.31; lips: "0.36,0,-0.10"; capacity: 15; slope: 0.29; bottom: -1.19
        // floor plate
        Loft { material: "polymer"; widths: [0.262, 0.250]; oval: [0.4]; top: [0.771,-1.188, 0.779,-1.232]; bottom: [0.325,-1.188, 0.313,-1.234] }
        FloorCatch { x: 0.546; z: -1.233 }
    }

    PistolRounds { muzzle: -1.13; keepsRoundWhen: slide.Off && barrel.On }

    GameController {
        PistolSteps {}
        TakeApart {
            Step { name: "magazine out"; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; still: bullet.Unfired } // by hand, not by a shot
            Step { name: "slide off"; brings: takedownLever.Open; shows: [takedownLever, slide]; ignores: feed }
        }
        PutTogether {
            Step { name: "slide on"; brings: takedownLever.Closed; still: bullet.Unfired; shows: [slide, takedownLever] }
            Step { name: "magazine in"; still: bullet.Unfired; shows: [slide, magazine] }
        }
        SeeThrough { level: 1; glass: [frame, grips, slide, magazine] }
        SeeThrough { level: 2; edges: [barrel, takedownLever, pinLever, decocker, stopLever] }
    }
}
