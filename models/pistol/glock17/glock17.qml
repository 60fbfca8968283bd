import Armourer

// 200 mm long, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.14. The grip leans back by 0.35 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    PistolFrame {
        id: frame; material: "polymer"
        Moulded { // moulded in one, round the steel rails on which the slide runs
            hollow: -0.2; holes: [-0.325,-0.264, -0.348,-0.270, -0.358,-0.288, -0.361,-0.33, -0.364,-0.40, -0.366,-0.445,
                -0.360,-0.475, -0.343,-0.497, -0.31,-0.508, -0.18,-0.511, -0.07,-0.504, 0.01,-0.488, 0.07,-0.460, 0.118,-0.420,
                0.101,-0.35, 0.089,-0.29, 0.070,-0.264]
            outline: [
                -1.035,-0.115, 0.66,-0.115, 0.700,-0.1165, 0.734,-0.121, 0.752,-0.139, 0.741,-0.166, 0.690,-0.222, 0.652,-0.290, 0.642,-0.360,
                0.646,-0.440, 0.667,-0.540, 0.704,-0.650, 0.748,-0.765, 0.790,-0.870, 0.820,-0.955, 0.838,-1.030, 0.846,-1.100, 0.849,-1.165,
                0.352,-1.165, 0.356,-1.135, 0.350,-1.110, 0.333,-1.055, 0.316,-1.000, 0.298,-0.953, 0.276,-0.917, 0.256,-0.890, 0.246,-0.864, 0.246,-0.836,
                0.249,-0.806, 0.245,-0.776, 0.233,-0.748, 0.213,-0.722, 0.195,-0.700, 0.186,-0.676, 0.186,-0.648, 0.186,-0.618, 0.178,-0.583, 0.162,-0.545,
                0.140,-0.512, 0.12,-0.500,
                0.08,-0.520, 0.02,-0.548, -0.06,-0.566, -0.20,-0.574, -0.395,-0.572, -0.428,-0.564, -0.449,-0.545, -0.454,-0.520,
                -0.445,-0.48, -0.434,-0.42, -0.433,-0.34, -0.442,-0.300, -0.465,-0.272, -0.5,-0.264,
                -0.75,-0.267, -0.75,-0.239, -0.8,-0.239, -0.8,-0.267, -0.990,-0.267, -1.012,-0.262, -1.024,-0.252, -1.030,-0.237, -1.033,-0.217]
            fields: [
                { y: 0.070, edge: 0.012 }, // the trigger guard
                { y: 0.127, edge: 0.012, soft: 0.100, outline: [-0.700,0, -0.700,-0.299, -0.220,-0.299, -0.220,0] }, // the guard's front widens into the frame
                // the frame grows out of the grip
                { y: 0.127, edge: 0.012, soft: 0.24, outline: [-0.075,-0.24, -0.06,-0.38, -0.03,-0.60, -0.02,-1.3, 1.2,-1.3, 1.2,-0.24] },
                { y: 0.127, edge: 0.010, soft: 0.022, outline: [-1.1,0, -1.1,-0.30, -0.52,-0.30, -0.44,-0.262, -0.345,-0.262, -0.325,-0.298, 0.065,-0.298,
                        0.092,-0.35, 0.100,-0.440, 0.170,-0.54, 0.32,-1.3, 1.2,-1.3, 0.9,0] },
                { y: [0.127, 0.136, 0.150, 0.157, 0.158, 0.155, 0.152], edge: 0.120, soft: 0.030, round: 0.08,
                    outline: [0.100,-0.42, 0.22,-0.31, 0.40,-0.275, 0.9,-0.26, 1.2,-1.3, 0.3,-1.3, 0.16,-0.56] },
                // the rail begins with a step
                { out: -0.010, edge: 0.01, soft: 0.008, round: 0.03, outline: [-1.1,-0.165, -0.52,-0.165, -0.455,-0.215, -0.465,-0.30, -1.1,-0.30] },
                { out: -0.035, soft: 0.005, round: 0.006, outline: [-1.2,-0.226, -1.2,-0.198, -0.54,-0.198, -0.54,-0.226] }, // a lamp slides on
                // for thumb and finger, round the slide lock
                { out: -0.014, soft: 0.024, round: 0.025, outline: [-0.368,-0.212, -0.356,-0.140, -0.250,-0.140, -0.236,-0.212] },
                { only: "left", out: -0.008, soft: 0.007, round: 0.025, outline: [0.075,0, 0.075,-0.184, 0.295,-0.184, 0.295,0] }, // the slide stop lies in it
                // round the magazine catch
                { only: "left", out: -0.010, soft: 0.014, round: 0.025, outline: [0.05,-0.458, 0.05,-0.345, 0.218,-0.345, 0.226,-0.458] },
                { out: -0.016, soft: 0.040, round: 0.05, outline: [0.225,-0.485, 0.28,-0.385, 0.56,-0.355, 0.615,-0.42, 0.40,-0.470] }, // a thumb rests there
                { out: -0.007, soft: 0.008, round: 0.03, outline: frame.palm } ]
        }
        Sheet { from: -1.025; to: -0.40; thickness: 0.012; round: 0.03; path: [-0.082,-0.15, -0.074,-0.20, 0.074,-0.20, 0.082,-0.15] } // the spring lies in it
        Block { material: "blued"; width: 0.010; middle: 0.093; bothSides: true; bevel: 0.002; corners: [-0.75,-0.119, 0.6,-0.095] }
        Block { width: 0.096; bevel: 0.003; corners: [-0.4375,-0.359, -0.42,-0.35]; count: 8; step: "-0.002,0,-0.02" }
        Ejector { tip: "0.36,-0.035" }
        Pin { x: -0.02; z: -0.19; radius: 0.014; length: 0.258 }
        Pin { x: -0.13; z: -0.155; radius: 0.012; length: 0.258 }
        Pin { x: 0.60; z: -0.185; radius: 0.014; length: 0.27 }
        Block { material: "steel"; width: 0.056; bevel: 0.0008; corners: [-0.72,-0.2680, -0.56,-0.25] } // the plate with its number
        Marking { material: "engraved"; angles: "-90,0,0"; text: "RV 417"; x: -0.64; z: 0; y: 0.2682; height: 0.024 }
        Marking { text: "RV 417"; x: -0.66; z: -0.165; y: -0.1275; height: 0.022 }
        readonly property var palm: [0.225,-0.530, 0.345,-0.485, 0.575,-0.450, 0.597,-0.53, 0.628,-0.63, 0.674,-0.75, 0.716,-0.855, 0.745,-0.94, 0.763,-1.02,
            0.772,-1.092, 0.402,-1.092, 0.385,-1.04, 0.345,-0.93, 0.312,-0.87, 0.308,-0.80, 0.286,-0.74, 0.255,-0.69, 0.246,-0.62]
        Pressed { material: "stippled"; y: 0.15; bothSides: true; round: 0.03; out: 0.0015; outline: frame.palm }
        // the maker's letter, moulded in the corner
        Pressed { y: 0.152; bothSides: true; line: [0.713,-0.995, 0.699,-0.988, 0.682,-0.984, 0.664,-0.984, 0.647,-0.988, 0.633,-0.995, 0.624,-1.005,
                0.621,-1.017, 0.624,-1.029, 0.633,-1.039, 0.647,-1.046, 0.664,-1.05, 0.682,-1.05, 0.699,-1.046, 0.713,-1.039, 0.722,-1.029, 0.725,-1.017,
                0.685,-1.017]; width: 0.012; out: 0.004; soft: 0.004 }
        Marking { text: "GLOCK"; x: 0.60; z: -1.128; y: 0.145; height: 0.035; material: "rubber" }

        MagazineCatch {
            id: magazineCatch; material: "polymer"
            position: "0.165,0.1,-0.40"; slidesTo: "0.165,0.075,-0.40"
            Thumbpiece { corners: [0.12,-0.44, 0.2,-0.36]; from: 0.09; to: 0.15; ahead: true; across: 4 }
        }
        Trigger { // without a cocked striker it stays back
            id: trigger
            position: "-0.02,0,-0.19"; swings: [70,50]
            disconnectsWhen: !slide.Closed && !slide.Off; resets: 0.6
            pushedBack: striker.Fallen; pushedFraction: 0.95; blockedWhen: triggerRoot.pressed; blockedFraction: 0.5
            Loft { material: "polymer"; widths: [0.08]; oval: [0.5]
                top: [0.017,-0.143, 0.014,-0.19, 0.008,-0.236, -0.001,-0.281, -0.014,-0.323, -0.030,-0.364, -0.050,-0.402, -0.072,-0.437, -0.094,-0.466,
                    -0.099,-0.475, -0.106,-0.479, -0.116,-0.477, -0.123,-0.473]
                bottom: [-0.085,-0.17, -0.077,-0.206, -0.074,-0.241, -0.074,-0.275, -0.079,-0.308, -0.087,-0.341, -0.099,-0.373, -0.115,-0.404, -0.135,-0.435,
                    -0.139,-0.445, -0.137,-0.456, -0.132,-0.465, -0.127,-0.471] }
            // up here a finger misses the lever
            Release { id: triggerRoot; handsTo: trigger; slidesBy: "0.05,0,0"; TouchBox { position: "-0.04,0,-0.264"; size: "0.14,0.12,0.018" } }
            Driven { // in its face: unless a finger presses it in, the trigger stops half-way
                id: triggerLock; by: trigger.held && !triggerRoot.pressed
                position: "-0.05,0,-0.22"; swings: [47,40]
                Loft { material: "polymer"; widths: [0.030]; oval: [0.4]
                    top: [-0.034,-0.256, -0.034,-0.273, -0.037,-0.303, -0.046,-0.342, -0.06,-0.381, -0.076,-0.413, -0.087,-0.43]
                    bottom: [-0.070,-0.262, -0.082,-0.282, -0.092,-0.308, -0.105,-0.341, -0.119,-0.375, -0.132,-0.407, -0.134,-0.432] }
            }
        }
        Driven { // at the end of its way the connector's slope draws it down, off the striker
            by: trigger.onSear; led: [0.7,0, 1,1]; returnsIn: 0.02
            position: "0,0,-0.2"; swings: [0,3]
            DrivenPlate { // its cross at the rear holds the striker
                id: triggerBar; by: trigger.pulled; at: "0,-0.095,-0.2"; slidesBy: "0.05,0,0"
                width: 0.012; round: 0.015; outline: [-0.04,-0.225, -0.04,-0.17, 0.06,-0.145, 0.40,-0.15, 0.57,-0.13, 0.57,-0.17, 0.38,-0.19, 0.05,-0.20]
                Extrusion { width: 0.19; bevel: 0.003; outline: [0.53,-0.165, 0.53,-0.135, 0.57,-0.13, 0.57,-0.165] }
                Extrusion { width: 0.02; bevel: 0.003; outline: [0.535,-0.14, 0.535,-0.085, 0.56,-0.085, 0.57,-0.14] }
            }
        }
        // helps the finger, and lifts the bar
        Node { Spring { from: 0.565; to: 0.44; axis: -0.185; middle: 0.07; radius: 0.014; wire: 0.005; turns: 12; pressedBy: triggerBar } }
        DrivenPlate { // its slope draws the bar down, unless the slide presses it aside
            id: connector; by: !slide.Closed && !slide.Off; at: "0.5,-0.095,-0.15"; slidesBy: "0,0.017,0"
            width: 0.012; outline: [0.43,-0.24, 0.43,-0.19, 0.50,-0.115, 0.53,-0.115, 0.53,-0.15, 0.47,-0.24]
        }
        SlideLock {
            id: slideLock
            Block { width: 0.256; round: 0.008; corners: [-0.333,-0.188, -0.272,-0.150] }
            Block { material: "engraved"; width: 0.2575; bevel: 0; corners: [-0.327,-0.181, -0.278,-0.177]; count: 3; step: "0,0,0.010" }
            TouchBox { position: "-0.305,0,-0.175"; size: "0.15,0.30,0.12" }
        }
        StopLever {
            id: stopLever; material: "nitrided"; position: "-0.02,0,-0.175"; staysUp: true
            // the rest of it lies within the frame
            Extrusion { width: 0.012; middle: 0.131; round: 0.012; outline: [0.10,-0.165, 0.10,-0.143, 0.26,-0.140, 0.26,-0.168] }
            Block { width: 0.030; middle: 0.140; bevel: 0.013; round: 0.01; corners: [0.185,-0.172, 0.27,-0.14] }
            TouchBox { position: "0.22,0.13,-0.16"; size: "0.15,0.06,0.09" }
        }
    }

    PistolSlide { // a closed lock keeps it in its place; a cocked striker lets a finger draw it a little forward, but not off
        id: slide; material: "lacquered"
        mass: 0.36; sprungWhen: recoil.On || slideLock.Open
        Catch { at: 0.12; when: stopLever.Up }
        fittedAt: "-0.3,0,0"; Stretch { to: "-0.35,0,0" } Stretch { to: "-1.0,0,0"; when: !striker.Cocked } // its spring pushes it a little forward
        freeWhen: slideLock.Open || slide.AlmostOut || slide.Off; leavesWhen: !striker.Cocked || slide.held; fitsWhen: barrel.On && !recoil.Between
        SlideRails { from: -1.03; to: 0.72; low: -0.106; half: 0.126 }
        Milled { // square, with bevelled shoulders and a bevelled nose that reaches down before the dust cover
            section: [0.098,-0.205, 0.119,-0.193, 0.126,-0.172, 0.126,-0.106, 0.126,0.062, 0.090,0.102]; nose: -1.042
            outline: [-1.042,-0.106, -1.042,-0.205, -1.118,-0.204, -1.130,-0.192, -1.13,0.094, -1.122,0.102, 0.725,0.102, 0.725,-0.106]
            leftNotches: [-0.06,-0.106, -0.065,-0.084, -0.12,-0.084, -0.125,-0.106]
            port: [-0.34,-0.02, -0.01]; cuts: [-1.108,0.126,0, -1.108,0.126,1, -1.13,0.110,0]
            grooves: slide.grooves(9, 0.029, [0.463,-0.092, 0.463,0.066, 0.020])
        }
        // one sees into the gap above the frame
        Block { material: "engraved"; width: 0.004; middle: 0.112; bothSides: true; bevel: 0; corners: [-1.037,-0.1145, 0.71,-0.100] }
        Block { material: "polymer"; width: 0.225; bevel: 0.008; corners: [0.71,-0.103, 0.735,0.070] } // back plate
        Block { material: "polymer"; width: 0.176; bevel: 0.008; corners: [0.71,0.050, 0.735,0.096] }
        Block { material: "steel"; width: 0.14; bevel: 0.004; corners: [0,-0.06, 0.30,0.070] } // breech
        Block { material: "engraved"; width: 0.004; middle: 0.102; bevel: 0; corners: [-0.13,-0.112, -0.055,-0.08] } // the notch's
        component Rolled: Marking { y: 0.1265; z: -0.02; height: 0.020; material: "engraved" }
        Rolled { text: "GLOCK"; x: -0.820; height: 0.036 }
        Rolled { text: "17"; x: -0.668; height: 0.036 }
        Rolled { text: "AUSTRIA"; x: -0.52 }
        Rolled { text: "9x19"; x: -0.36 }
        PistolSights { material: "polymer"; front: -1.06; rear: 0.55; on: 0.102; tall: 0.043 }
        Node { id: springSeat; position: "-1.08,0,-0.145" }
        SlideStriker { // half cocked by the slide: the trigger draws it the rest of its way
            id: striker; drawnTo: 0.67; startsCocked: false
            drawnBackBy: trigger
            Sear { state: Hammer.Cocked; at: 0.055; when: !trigger.trips && !slide.Off }
        }
        Node { Spring { from: 0.175; to: 0.50; radius: 0.028; wire: 0.009; turns: 14; pressedBy: striker } }
        Lathe { material: "polymer"; profile: [0.50,0.03, 0.50,0.042, 0.55,0.042, 0.55,0.03] } // its sleeve
        FiringPinBlock { at: 0.38 }
        SideExtractor { pivot: "0.2,-0.122,0.005"; height: 0.034; }
    }

    TiltingBarrel {
        id: barrel; muzzle: -1.14; roof: 0.096
        ajar: Stretch.Stays; pushedHomeWhen: barrel.Sliding || !recoil.Off // let go half out, it springs back; the spring presses it home
        TouchBox { position: "-0.55,0,-0.06"; size: "1.08,0.32,0.32" }
    }

    RecoilSpring { id: recoil; seatRadius: 0.5; front: -1.015; rod: "polymer"; fitsWhen: slide.Off && !barrel.Off && !barrel.Sliding }

    PistolMagazine {
        id: magazine; moulded: true; lips: "0.36,0,-0.10"; capacity: 17; slope: 0.35; bottom: -1.19
        // floor plate
        Loft { material: "polymer"; widths: [0.30, 0.288]; oval: [0.45]; bevel: 0.014; top: [0.852,-1.167, 0.856,-1.222]; bottom: [0.343,-1.167, 0.336,-1.222] }
        FloorCatch { x: 0.596; z: -1.222 }
    }

    PistolRounds { muzzle: -1.14; keepsRoundWhen: slide.Off }

    GameController {
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: slide }
            Step { brings: slide.Off; shows: [trigger, slideLock, slide] }
            Step { brings: recoil.Off }
            Step { brings: barrel.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: barrel.On }
            Step { brings: recoil.On }
            Step { brings: slide.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, slide] }
        SeeThrough { level: 2; glass: magazine; edges: barrel }
    }
}
