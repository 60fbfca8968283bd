import Armourer

// 203 mm long, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.20. The grip leans back by 0.31 for each unit down. All that fires sits in one unit, which comes out of the frame.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    PistolFrame {
        id: frame; material: "earth"
        readonly property var palm: [0.175,-0.545, 0.218,-0.528, 0.334,-0.540, 0.364,-0.542, 0.419,-0.538, 0.469,-0.522, 0.529,-0.488, 0.549,-0.474,
            0.554,-0.505, 0.568,-0.560, 0.595,-0.655, 0.622,-0.750, 0.646,-0.855, 0.661,-0.950, 0.676,-1.075,
            0.325,-1.075, 0.309,-1.010, 0.261,-0.860, 0.227,-0.746, 0.198,-0.630]
        Moulded { // full in the palm; the trigger guard is cut out high under the fingers
            hollow: -0.2; holes: [-0.335,-0.264, -0.346,-0.290, -0.347,-0.400, -0.353,-0.470, -0.354,-0.498,
                -0.344,-0.518, -0.322,-0.529, -0.283,-0.531, -0.130,-0.529, -0.084,-0.523, -0.043,-0.511, -0.006,-0.491, 0.030,-0.454, 0.053,-0.416,
                0.069,-0.366, 0.072,-0.330, 0.062,-0.290, 0.045,-0.264]
            outline: [
                -1.035,-0.124, 0.66,-0.124, 0.718,-0.127, 0.741,-0.137, 0.751,-0.155, 0.744,-0.179, 0.716,-0.208, 0.668,-0.245, 0.629,-0.290, 0.605,-0.342,
                0.596,-0.400, 0.600,-0.465, 0.618,-0.550, 0.647,-0.650, 0.674,-0.745, 0.698,-0.850, 0.713,-0.950, 0.723,-1.040, 0.735,-1.100, 0.754,-1.145,
                0.280,-1.145, 0.282,-1.110, 0.274,-1.050, 0.257,-0.980, 0.225,-0.860, 0.192,-0.746, 0.153,-0.600, 0.126,-0.480, 0.112,-0.448, 0.097,-0.455,
                0.062,-0.504, 0.045,-0.520, 0.028,-0.533, -0.009,-0.556, -0.053,-0.572, -0.126,-0.582, -0.180,-0.583, -0.330,-0.583, -0.378,-0.577,
                -0.403,-0.560, -0.413,-0.532, -0.411,-0.490, -0.402,-0.430, -0.402,-0.345, -0.418,-0.300, -0.455,-0.272, -0.50,-0.268,
                -0.672,-0.27, -0.672,-0.241, -0.725,-0.241, -0.725,-0.27, -0.772,-0.27, -0.772,-0.241, -0.825,-0.241, -0.825,-0.27, -0.872,-0.27, -0.872,-0.241,
                -0.925,-0.241, -0.925,-0.27, -0.982,-0.27, -1.007,-0.265, -1.021,-0.255, -1.028,-0.24, -1.032,-0.22]
            fields: [
                { y: 0.068, edge: 0.012 }, // the trigger guard
                { y: 0.129, edge: 0.012, soft: 0.100, outline: [-0.700,0, -0.700,-0.299, -0.220,-0.299, -0.220,0] }, // the guard's front widens into the frame
                // the frame grows out of the grip
                { y: 0.126, edge: 0.012, soft: 0.160, outline: [0.00,-0.24, 0.010,-0.40, 0.025,-0.60, 0.035,-1.3, 1.2,-1.3, 1.2,-0.24] },
                { y: 0.129, edge: 0.006, soft: 0.010, outline: [-1.2,0, -1.2,-0.32, -0.50,-0.32, -0.42,-0.265, -0.350,-0.265, -0.335,-0.300, 0.045,-0.300,
                        0.074,-0.33, 0.078,-0.40, 0.110,-0.47, 0.160,-0.60, 0.349,-1.3, 1.2,-1.3, 0.9,0] },
                { y: [0.129, 0.139, 0.152, 0.159, 0.159, 0.155, 0.152], edge: 0.120, soft: 0.100, round: 0.05,
                    outline: [0.100,-0.44, 0.20,-0.33, 0.36,-0.28, 0.9,-0.25, 1.2,-1.3, 0.10,-1.3, 0.122,-0.50] },
                // the rail begins with a step
                { out: -0.009, soft: 0.006, round: 0.02, outline: [-1.2,-0.158, -0.54,-0.158, -0.475,-0.215, -0.475,-0.33, -1.2,-0.33] },
                { out: -0.032, soft: 0.005, round: 0.006, outline: [-1.2,-0.223, -1.2,-0.199, -0.52,-0.199, -0.52,-0.223] }, // a lamp slides on
                // the takedown lever lies in it
                { only: "left", out: -0.016, soft: 0.006, round: 0.035, outline: [-0.402,0, -0.402,-0.238, -0.300,-0.238, -0.240,-0.226, -0.140,-0.226,
                        -0.140,0] },
                // slide stop and safety in one long cut
                { only: "left", out: -0.014, soft: 0.006, round: 0.020, outline: [-0.092,-0.214, -0.092,0, 0.655,0, 0.655,-0.208, 0.385,-0.208, 0.335,-0.190,
                        0.12,-0.194, -0.02,-0.214] },
                { only: "right", out: -0.014, soft: 0.006, round: 0.020, outline: [0.375,-0.210, 0.375,0, 0.655,0, 0.655,-0.214] },
                // round the magazine catch
                { only: "left", out: -0.010, soft: 0.005, round: 0.03, outline: [0.085,-0.425, 0.085,-0.366, 0.216,-0.346, 0.216,-0.40, 0.200,-0.492,
                        0.160,-0.492] },
                { out: -0.007, soft: 0.005, round: 0.02, outline: frame.palm } ]
        }
        Sheet { from: -1.025; to: -0.42; thickness: 0.012; round: 0.03; path: [-0.096,-0.15, -0.09,-0.198, 0.09,-0.198, 0.096,-0.15] } // the spring lies in it
        Pressed { checkered: true; y: 0.152; bothSides: true; out: 0.0015; outline: frame.palm }
        // the takedown lever's hole
        Pin { material: "engraved"; x: -0.34; z: -0.185; radius: 0.032; from: 0.10; to: 0.1145 }
        Pin { material: "engraved"; x: -0.34; z: -0.185; radius: 0.032; from: -0.1305; to: -0.10 }
        Marking { text: "SIG SAUER"; x: 0.37; z: -0.36; y: 0.134; height: 0.036; material: "rubber" }
        // the housing's number shows through a window
        Block { material: "steel"; width: 0.004; middle: -0.1285; bevel: 0.001; round: 0.015; corners: [0.02,-0.205, 0.34,-0.155] }
        Marking { material: "engraved"; text: "58C 048127"; x: 0.18; z: -0.180; y: -0.1306; height: 0.026 }

        MagazineCatch {
            id: magazineCatch; material: "polymer"
            position: "0.16,0.1,-0.42"; slidesTo: "0.16,0.075,-0.42"
            Extrusion { width: 0.07; middle: 0.138; bevel: 0.004; round: 0.035; outline: [0.098,-0.385, 0.200,-0.368, 0.190,-0.472] }
            Block { width: 0.076; middle: 0.143; bevel: 0.003; corners: [0.14,-0.395, 0.175,-0.39]; count: 3; step: "0.006,0,-0.014" }
        }
    }

    SlidingPart { // turned down past a slide that is drawn back, it lets that off, and a cocked striker down; with the slide off it can be drawn out
        id: takedownLever; material: "nitrided"
        fittedTo: frame
        mass: 0.02; seatRadius: 0.2
        fittedAt: "-0.34,0,-0.185"; homeAngles: "0,40,0"; tableAngles: "90,0,0"
        Stretch { name: "Open"; turnsTo: "0,125,0"; fingerWay: "-0.04,0,-0.10"; letGo: Stretch.Nearer
            returnsWhen: slide.On && (slide.back > 0.87 || takedownLever.out < 0.65) } // past the notch of a slide that is drawn back
        Stretch { name: "Drawn"; to: "-0.34,0.30,-0.185"; turnsTo: "0,125,0"; fingerWay: "0,0,-0.3"; byItself: true; when: slide.Off }
        covers: true; givesWay: 0.55
        leavesWhen: !magazine.On && slide.On && slide.back > 0.725 && slide.back < 0.93 // the slide's notch stands above it
        fitsWhen: slide.Off && unit.On
        sounds: "latchHeavy"; soundIn: "pinIn"; soundOut: "pinOut"
        Pin { x: -0.34; z: -0.185; profile: [-0.14,0, -0.14,0.03, 0.13,0.03, 0.13,0.038, 0.158,0.038, 0.158,0] }
        ForgedLever {
            wall: 0.130; flat: 0.016; high: 0.022; pad: [-0.239, -0.178]; groove: [-0.236, -0.236]; grooves: 4; spacing: 0.0130; bevel: 0.004
            top: [-0.378,-0.180, -0.370,-0.160, -0.357,-0.150, -0.338,-0.147, -0.178,-0.161]
            bottom: [-0.378,-0.190, -0.370,-0.209, -0.357,-0.220, -0.338,-0.223, -0.178,-0.209]
        }
    }

    SlidingPart { // trigger, sear, safety and slide stop in one steel housing: this is the weapon, all else can be changed
        id: unit; material: "steel"
        fittedTo: frame
        mass: 0.09
        fittedAt: "0.30,0,-0.15"; seatRadius: 0.25
        Stretch { name: "Tilting"; to: "0.24,0,-0.13"; turnsTo: "0,7,0" }
        Stretch { to: "0.14,0,0.30"; turnsTo: "0,7,0"; letGo: Stretch.Onward }
        freeWhen: !magazine.On; leavesWhen: takedownLever.Off; fitsWhen: slide.Off
        soundFallDown: "fallSteel"
        Extrusion { // its walls, with the four rails on which the slide runs
            width: 0.014; middle: 0.088; bothSides: true; bevel: 0.003; round: 0.012
            outline: [-0.36,-0.22, -0.36,-0.15, -0.28,-0.13, -0.20,-0.095, -0.06,-0.095, -0.04,-0.13, 0.44,-0.13, 0.46,-0.095, 0.62,-0.095, 0.64,-0.12,
                0.64,-0.21, 0.50,-0.235, 0.12,-0.21, -0.06,-0.235]
            holes: [[-0.11,-0.20, -0.11,-0.17, -0.08,-0.17, -0.08,-0.20], [0.10,-0.185, 0.10,-0.155, 0.24,-0.155, 0.24,-0.185]]
        }
        Block { width: 0.18; bevel: 0.003; corners: [0.62,-0.21, 0.64,-0.13] }
        Block { width: 0.18; bevel: 0.003; corners: [-0.20,-0.12, -0.08,-0.105] }
        Ejector { tip: "0.36,-0.035" }
        Pin { material: "blued"; x: -0.02; z: -0.17; radius: 0.014; length: 0.196 }
        Pin { material: "blued"; x: 0.60; z: -0.18; radius: 0.012; length: 0.196 }

        Trigger { // on safe its bar does not reach the sear. Out of its seat, the unit is moved by trigger and levers, too
            id: trigger; material: "nitrided"
            handsTo: unit; handsWhen: !unit.On
            position: "-0.02,0,-0.17"; swings: [70,54]
            disconnectsWhen: (!slide.Closed && !slide.Off) || safety.Safe; resets: 0.05
            TriggerBlade { root: "-0.032,-0.150"; tip: "-0.104,-0.445"; thickness: "0.112,0.050"; bend: 0.035; widths: [0.09] }
        }
        TriggerBar { // on the right, along the housing
            id: triggerBar; middle: -0.105; draws: -0.05
            outline: [-0.04,-0.215, -0.04,-0.165, 0.06,-0.15, 0.40,-0.15, 0.57,-0.135, 0.57,-0.17, 0.38,-0.185, 0.05,-0.195]
            leaf: [0.08,-0.205, 0.25,-0.215, 0.4,-0.192]
        }
        DrivenPlate { // swings up to the striker's block
            id: blockLever; by: trigger.onSear; led: [0.3,0, 0.95,1]; at: "0.44,0.03,-0.15"; swings: [0,14]
            width: 0.02; outline: [0.36,-0.135, 0.365,-0.085, 0.39,-0.085, 0.40,-0.125, 0.46,-0.13, 0.46,-0.165, 0.39,-0.16]
        }
        // the slide presses the bar off the sear by it
        DrivenPlate { id: disconnector; by: !trigger.connected; at: "0.3,-0.105,-0.13"; slidesBy: "0,0,-0.02"; width: 0.012
            outline: [0.24,-0.16, 0.27,-0.115, 0.33,-0.115, 0.36,-0.16] }
        DrivenPlate { // the takedown lever pushes it back against the sear: so the striker is let down before the slide comes off
            id: lockBar; by: takedownLever.Open; at: "0,0.075,-0.2"; slidesBy: "0.03,0,0"
            width: 0.012; outline: [-0.30,-0.205, -0.30,-0.17, -0.20,-0.17, 0.50,-0.195, 0.50,-0.215, -0.20,-0.205]
        }
        // keeps the trigger bar away from the sear
        DrivenPin { id: safetyPin; by: safety.Safe; at: "0.53,-0.06,-0.19"; slidesBy: "0,0,0.025"; from: -0.10; to: -0.03; radius: 0.01 }
        PiecePlate { id: sear; at: "0.6,0,-0.18"; swings: [32,40]; angles: "0,40,0"; material: "steel"; width: 0.12
            outline: [0.535,-0.15, 0.535,-0.08, 0.56,-0.085, 0.57,-0.135, 0.62,-0.16, 0.62,-0.195, 0.57,-0.195] }
        Toggle { // for either thumb: up is safe
            id: safety; material: "nitrided"
            handsTo: unit; handsWhen: !unit.On
            position: "0.62,0,-0.175"
            Notch { name: "Fire"; at: 60 }
            Notch { name: "Safe"; at: 78 }
            Pin { x: 0.62; z: -0.175; radius: 0.022; length: 0.29 }
            component Arm: ForgedLever {
                wall: 0.121; flat: 0.018; high: 0.027; pad: [0.529, 0.396]; groove: [0.414, 0.414]; grooves: 6; spacing: 0.0135; bevel: 0.004
                top: [0.396,-0.158, 0.404,-0.151, 0.622,-0.147, 0.644,-0.158, 0.650,-0.172]
                bottom: [0.396,-0.180, 0.404,-0.187, 0.622,-0.203, 0.644,-0.192, 0.650,-0.178]
            }
            Arm {}
            Arm { wall: -0.121 }
        }
        StopLever {
            id: stopLever; drawnByCarrier: true; material: "nitrided"
            handsTo: unit; handsWhen: !unit.On
            position: "-0.04,0,-0.175"
            ForgedLever {
                wall: 0.121; flat: 0.014; high: 0.026; pad: [0.178, 0.300]; groove: [0.212, 0.212]; grooves: 6; spacing: 0.0140; bevel: 0.004
                top: [-0.070,-0.160, -0.062,-0.148, 0.194,-0.135, 0.292,-0.134, 0.300,-0.140]
                bottom: [-0.070,-0.186, -0.062,-0.198, -0.020,-0.198, 0.180,-0.177, 0.194,-0.184, 0.292,-0.178, 0.300,-0.172]
            }
            TouchBox { position: "0.22,0.14,-0.155"; size: "0.17,0.06,0.08" }
        }
    }

    PistolSlide { // the army's is coated brown, as its plastic is; levers and sights stay black
        id: slide; material: "coyote"
        // broad and slanted, where fingers draw it back, and in front
        readonly property var grooves: [].concat(...[0.425, 0.472, 0.519, 0.566, 0.613, 0.660, -1.115, -1.068, -1.021,
                -0.974].map(x => [x - 0.018,-0.092, x + 0.015,0.032, 0.022]))
        mass: 0.40
        Catch { at: 0.14; when: stopLever.Up || (takedownLever.Open && takedownLever.out > 0.16 && takedownLever.out < 0.65) }
        fittedAt: "-0.28,0,0"; Stretch { to: "-2.05,0,0" }
        freeWhen: takedownLever.Open && takedownLever.out > 0.9; fitsWhen: barrel.On
        SlideRails { from: -1.04; to: 0.70; low: -0.125; half: 0.127 }
        Milled { // tall, with flat sides; its nose reaches down before the dust cover
            section: [0.088,-0.203, 0.114,-0.190, 0.127,-0.160, 0.127,-0.125, 0.127,0.044, 0.062,0.124]; nose: -1.045
            outline: [-1.045,-0.125, -1.045,-0.203, -1.12,-0.203, -1.145,-0.196, -1.162,-0.180, -1.172,-0.155, -1.180,-0.08, -1.185,0.068, -1.185,0.1,
                -1.165,0.124, 0.725,0.124, 0.735,0.070, 0.735,0.0, 0.725,-0.125]
            leftNotches: [-0.10,-0.125, -0.105,-0.092, -0.16,-0.092, -0.165,-0.125]
            port: [-0.34,-0.03, -0.01]; cuts: [-1.13,0.127,0, -1.13,0.127,1, -1.185,0.100,0]; grooves: slide.grooves
        }
        Extrusion { width: 0.215; material: "polymer"; bevel: 0.01; outline: [0.705,-0.11, 0.705,0.048, 0.738,0.048, 0.743,0.0, 0.737,-0.11] } // back plate
        Block { material: "polymer"; width: 0.13; bevel: 0.004; corners: [0.705,0.044, 0.729,0.1] }
        Block { material: "steel"; width: 0.14; bevel: 0.004; corners: [0,-0.06, 0.30,0.086] } // breech
        Block { width: 0.232; bevel: 0; corners: [0.37,-0.115, 0.70,0.049] } // the grooves' bottom
        Block { material: "engraved"; width: 0.004; middle: 0.1; bevel: 0; corners: [-0.17,-0.122, -0.095,-0.08] } // the notch's
        Block { width: 0.232; bevel: 0; corners: [-1.15,-0.115, -0.88,0.049] }
        Marking { text: "P320"; x: -0.70; z: -0.02; y: 0.1275; height: 0.049 }
        Marking { text: "9mm"; x: 0.25; z: -0.02; y: 0.1275; height: 0.027 }
        PistolSights { material: "nitrided"; front: -1.125; rear: 0.54; on: 0.122; tall: 0.044 }
        // a plate where an optic could sit, and the joint round it
        Sheet { material: "engraved"; from: 0.304; to: 0.712; thickness: 0.005; round: 0.003; path: [-0.096,0.083, -0.0637,0.122, 0.0637,0.122, 0.096,0.083] }
        Sheet { from: 0.312; to: 0.706; thickness: 0.016; round: 0.003; path: [-0.092,0.089, -0.0645,0.123, 0.0645,0.123, 0.092,0.089] }
        Node { id: springSeat; position: "-1.13,0,-0.145" }
        SlideStriker { // cocked by the slide alone
            id: striker; startsCocked: false
            loweredWhen: !takedownLever.On
            Sear { state: Hammer.Notched; at: 0.05; when: !trigger.trips && takedownLever.On; part: sear; drawnBy: trigger } // a slide drawn only half way
            Sear { state: Hammer.Cocked; at: 0.08; when: !trigger.trips && takedownLever.On }
        }
        Node { Spring { from: 0.175; to: 0.50; radius: 0.028; wire: 0.009; turns: 14; pressedBy: striker } }
        Lathe { material: "polymer"; profile: [0.50,0.03, 0.50,0.042, 0.55,0.042, 0.55,0.03] } // the striker's tube
        FiringPinBlock { at: 0.38 }
        // behind the port: a round in the chamber raises it
        DrivenPlate { id: indicator; by: feed.Chambered && slide.Closed; at: "0.15,0,0.118"; swings: [0,7]; width: 0.04
            outline: [0.0,0.086, 0.0,0.116, 0.15,0.116, 0.15,0.094] }
        SideExtractor { pivot: "0.2,-0.122,-0.004"; height: 0.032; }
    }

    TiltingBarrel { id: barrel; muzzle: -1.20; roof: 0.114; TouchBox { position: "-0.53,0,-0.04"; size: "0.98,0.256,0.14" } }

    LeftBehindPart { // with its spring
        id: recoil
        mass: 0.03; seatRadius: 0.5
        fittedAt: "-0.30,0,-0.145"; givesWay: 0.4
        Stretch { name: "Swung"; to: "-0.28,0,-0.20"; turnsTo: "0,5,0"; letGo: Stretch.Onward }
        Stretch { to: "0.0,0,-0.45"; turnsTo: "0,5,0"; letGo: Stretch.Onward } // it springs out
        freeWhen: slide.Off; fitsWhen: barrel.On; pushedHomeWhen: recoil.Swung && recoil.out < 0.2
        sounds: "latchLight"
        DrivenRod { // the takedown lever's axle presses it forward
            id: guideRod; by: takedownLever.Open && slide.On; at: "-0.29,0,-0.145"; slidesBy: "-0.025,0,0"
            material: "polymer"; profile: [-0.28,0, -0.28,0.045, -0.305,0.045, -0.305,0.021, -1.06,0.021, -1.075,0.014, -1.075,0]
        }
        Coil { follows: springSeat; from: -1.17; to: -0.308; pressedTo: -0.43; axis: -0.145; radius: 0.03; wire: 0.011; turns: 27 }
    }

    PistolMagazine {
        id: magazine
        seatRadius: 0.3; clear: -1.31
        lips: "0.36,0,-0.10"; capacity: 17; slope: 0.31; bottom: -1.17
        // an open lever and a half-lifted unit stand in its way
        closesWhen: (slide.On || takedownLever.Off) && !takedownLever.Between && !unit.Between && !magazineCatch.held
        pushedOutWhen: takedownLever.Open || takedownLever.Drawn
        // floor plate
        Loft { material: "polymer"; widths: [0.302, 0.290]; oval: [0.5]; top: [0.750,-1.147, 0.759,-1.180, 0.750,-1.210]
            bottom: [0.284,-1.147, 0.279,-1.180, 0.296,-1.210] }
        FloorCatch { x: 0.523; z: -1.21 }
    }

    PistolRounds { muzzle: -1.20 }

    GameController {
        PistolSteps {}
        TakeApart {
            Step { name: "magazine out"; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; still: bullet.Unfired } // by hand, not by a shot
            Step { name: "slide off"; reaches: !takedownLever.On; shows: [takedownLever, slide]; ignores: feed }
            Step { name: "barrel out"; brings: takedownLever.Off && unit.Off }
        }
        PutTogether {
            Step { name: "barrel in"; brings: unit.On && !takedownLever.Off }
            Step { name: "slide on"; brings: takedownLever.On; still: bullet.Unfired; shows: [slide, takedownLever] }
            Step { name: "magazine in"; still: bullet.Unfired; shows: [slide, magazine] }
        }
        SeeThrough { level: 1; glass: [frame, slide, unit]; edges: magazine }
        SeeThrough { level: 2; glass: [lockBar, safety, magazine]; edges: [barrel, takedownLever, safetyPin, stopLever] }
    }
}
