import Armourer

// 210 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.25. The grip leans back by 0.22 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    PistolFrame {
        id: frame; position: "0.4,0,0.4"; port.position: "-0.12,-0.02,0.06"
        Moulded { // forged in one: round below along the dust cover, a guard hooked for the other hand, a heel and a toe that flare
            material: "anodised"; hollow: -0.205; thickness: 0.024; round: 0.03
            holes: [-0.28,-0.241, -0.325,-0.255, -0.350,-0.290, -0.353,-0.34, -0.361,-0.405, -0.382,-0.465, -0.398,-0.503,
                -0.386,-0.522, -0.34,-0.525, -0.20,-0.522, -0.08,-0.516, 0.0,-0.503, 0.060,-0.476, 0.096,-0.436, 0.108,-0.39,
                0.104,-0.33, 0.083,-0.28, 0.05,-0.241]
            outline: [
                -1.022,-0.115, 0.76,-0.115, 0.810,-0.118, 0.850,-0.126, 0.875,-0.138, 0.885,-0.153, 0.879,-0.169, 0.856,-0.182, 0.816,-0.196, 0.770,-0.221,
                0.726,-0.260, 0.691,-0.309, 0.674,-0.365, 0.667,-0.435, 0.668,-0.53, 0.684,-0.64, 0.711,-0.76, 0.736,-0.88, 0.752,-0.98, 0.765,-1.06,
                0.781,-1.125,
                0.196,-1.125, 0.212,-1.085, 0.219,-1.04, 0.211,-0.985, 0.180,-0.85, 0.142,-0.69, 0.112,-0.575, 0.098,-0.533, 0.076,-0.523,
                0.04,-0.537, -0.02,-0.553, -0.10,-0.562, -0.25,-0.567, -0.39,-0.569, -0.442,-0.567, -0.463,-0.548,
                -0.458,-0.518, -0.432,-0.465, -0.412,-0.405, -0.404,-0.345, -0.412,-0.297, -0.440,-0.260, -0.490,-0.236, -0.56,-0.226, -1.005,-0.203,
                -1.022,-0.193]
            fields: [
                { y: 0.064, edge: 0.007 }, // the trigger guard
                { y: 0.124, edge: 0.007, soft: 0.100, outline: [-0.700,0, -0.700,-0.276, -0.220,-0.276, -0.220,0] }, // the guard's front widens into the frame
                { y: 0.124, edge: 0.007, soft: 0.20, outline: [-0.05,0.2, -0.03,-0.40, 0.0,-0.62, 0.0,-1.4, 1.2,-1.4, 1.2,0.2] }, // the frame grows out of the grip
                // sharp edges
                { y: 0.124, edge: 0.004, soft: 0.018, outline: [-1.1,0.1, -1.1,-0.34, -0.52,-0.34, -0.44,-0.241, -0.310,-0.241, -0.285,-0.285, 0.050,-0.285,
                        0.080,-0.262, 0.125,-0.32, 0.135,-0.42, 0.17,-0.54, 0.36,-1.4, 1.2,-1.4, 0.9,0.1] },
                { y: 0.124, edge: 0.034, soft: 0.060, outline: [-1.1,0, -1.1,-0.34, -0.58,-0.34, -0.58,0] }, // round below the barrel
                { y: 0.124, edge: 0.045, soft: 0.150, outline: [0.42,-0.34, 1.2,-0.34, 1.2,-1.5, 0,-1.5, 0,-0.61, 0.42,-0.61] },
                { y: 0.124, edge: 0.024, soft: 0.080, outline: [-1.1,0, -1.1,-0.34, -0.96,-0.34, -0.96,0] }, // cut square behind the slide's nose
                { y: 0.124, edge: 0.105, soft: 0.140, outline: [0.038,-0.590, 0.183,-1.300, 0.393,-1.300, 0.248,-0.590] }, // the front strap
                // in which the magazine catch lies
                { out: -0.009, soft: 0.014, round: 0.05, outline: [0.118,-0.482, 0.118,-0.378, 0.222,-0.378, 0.222,-0.482] } ]
        }
        // the tail is solid but for the hammer's slot
        Extrusion { material: "anodised"; width: 0.070; middle: 0.083; bothSides: true; bevel: 0.002
            outline: [0.725,-0.119, 0.760,-0.119, 0.810,-0.122, 0.849,-0.130, 0.873,-0.141, 0.881,-0.154,
                0.876,-0.166, 0.854,-0.178, 0.814,-0.192, 0.768,-0.218, 0.725,-0.218] }
        // closes that slot below
        Extrusion { material: "anodised"; width: 0.110; bevel: 0.002
            outline: [0.882,-0.152, 0.879,-0.160, 0.878,-0.166, 0.866,-0.173, 0.855,-0.179, 0.835,-0.186, 0.815,-0.193, 0.792,-0.206, 0.781,-0.187,
                0.804,-0.174, 0.826,-0.160, 0.846,-0.153, 0.867,-0.146] }
        // closes the dust cover below
        Sheet { material: "anodised"; from: -1.012; to: -0.40; thickness: 0.012; round: 0.04; path: [-0.098,-0.14, -0.078,-0.190, 0.078,-0.190, 0.098,-0.14] }
        // for the other hand's finger
        Block { material: "anodised"; width: 0.088; bevel: 0.002; corners: [-0.4105,-0.352, -0.392,-0.343]; count: 5; step: "-0.0035,0,-0.018" }
        // the front strap is grooved
        Strip { material: "engraved"; width: 0.004; thickness: 0.003; middle: -0.036; round: 0.03; count: 7; step: "0,0.012,0"
            path: [0.124,-0.62, 0.142,-0.69, 0.180,-0.85, 0.211,-0.985, 0.217,-1.03] }
        Ejector { tip: "0.36,-0.035" }
        Marking { text: "U.S. 9mm M9-BERETTA U.S.A.-65490"; x: -0.70; z: -0.16; y: 0.1245; height: 0.018 }
        Pin { x: 0.03; z: -0.195; radius: 0.018; length: 0.256 }
        Pin { x: 0.735; z: -0.16; radius: 0.014; length: 0.252 }
        Strip { width: 0.05; thickness: 0.022; round: 0.04; path: [0.715,-1.115, 0.72,-1.175, 0.775,-1.175, 0.775,-1.115] } // lanyard loop
        CheckeredPanels {
            id: grips; material: "polymer"; widths: [0.292, 0.322, 0.344, 0.350, 0.334]; oval: [0.38, 0.54, 0.56, 0.52]; bevel: 0.010
            top: [0.646,-0.238, 0.661,-0.243, 0.665,-0.259, 0.652,-0.325, 0.641,-0.425, 0.643,-0.535, 0.659,-0.645, 0.685,-0.765, 0.709,-0.880, 0.726,-0.985,
                0.747,-1.108]
            bottom: [0.229,-0.238, 0.212,-0.243, 0.208,-0.259, 0.222,-0.350, 0.228,-0.425, 0.212,-0.485, 0.170,-0.530, 0.146,-0.572,
                0.172,-0.69, 0.210,-0.85, 0.241,-0.985, 0.249,-1.045, 0.240,-1.108]
            field: [0.232,-0.256, 0.637,-0.256, 0.624,-0.330, 0.615,-0.425, 0.616,-0.540, 0.632,-0.652, 0.659,-0.772, 0.683,-0.885, 0.707,-1.086,
                0.272,-1.086, 0.261,-0.985, 0.231,-0.85, 0.194,-0.69, 0.172,-0.584, 0.243,-0.505, 0.250,-0.400]
            PanelScrew { at: "0.40,-0.43"; out: 0.177; r: 0.028 }
            PanelScrew { at: "0.52,-0.985"; out: 0.193; r: 0.028 }
            Pin { // maker's medal
                material: "rubber"; x: 0; z: 0; position: "0.455,0,-0.70"; bevel: 0.002
                profile: [-0.177,0, -0.177,0.033, -0.1795,0.035, -0.1795,0.040, 0.1795,0.040, 0.1795,0.035, 0.177,0.033, 0.177,0]
                TwoSidedMarking { text: "PB"; y: 0.1775; height: 0.024; finish: "engraved" }
            }
        }

        CatchButton { id: magazineCatch; at: "0.17,-0.43"; out: 0.155 }
        Trigger { // on safe it moves, but no longer reaches hammer and sear
            id: trigger; material: "nitrided"
            position: "0.03,0,-0.12"; swings: [70,51]; pushedFraction: 0.47
            pullsFromThere: true; pushedBack: hammer.Cocked // a cocked hammer takes up half its way
            disconnectsWhen: slide.On && (!slide.Closed || safety.Safe); resets: 0.6
            TriggerBlade { root: "0.018,-0.15"; tip: "-0.082,-0.455"; thickness: "0.100,0.034"; bend: 0.040 }
        }
        TriggerBar {
            id: triggerBar; middle: -0.128; finish: "blued"
            // its hook reaches under the panel, to the spring
            outline: [0.01,-0.225, 0.01,-0.17, 0.06,-0.165, 0.3,-0.185, 0.535,-0.15, 0.579,-0.19, 0.45,-0.206, 0.44,-0.250, 0.39,-0.250, 0.38,-0.214,
                0.28,-0.225, 0.05,-0.225]
            leaf: [0.25,-0.315, 0.33,-0.295, 0.42,-0.255]
        }
        Toggle { // its half-round axle keeps the slide on until it is turned down
            id: takedownLever; material: "nitrided"
            apart: "Open"
            position: "-0.33,0,-0.155"
            soundToggle: "latchHeavy"
            Notch { name: "Closed"; at: 40; when: !slide.AlmostOut || takedownLever.Closed } // not behind one that stands half off
            Notch { name: "Open"; at: 125 }
            Pin { x: -0.33; z: -0.155; profile: [-0.128,0, -0.128,0.03, 0.128,0.03, 0.145,0.036, 0.145,0] }
            ForgedLever {
                wall: 0.124; flat: 0.025; high: 0.035; pad: [-0.233, -0.174]; groove: [-0.228, -0.228]; grooves: 4; spacing: 0.0135
                top: [-0.372,-0.150, -0.364,-0.131, -0.348,-0.118, -0.328,-0.114, -0.308,-0.116, -0.280,-0.123, -0.250,-0.122, -0.174,-0.129]
                bottom: [-0.372,-0.160, -0.364,-0.179, -0.348,-0.192, -0.328,-0.196, -0.308,-0.194, -0.280,-0.187, -0.250,-0.188, -0.174,-0.180]
            }
        }
        // on the right: pressed in, it lets the lever turn
        DrivenPin { id: takedownButton; by: takedownLever.held || takedownLever.Open; at: "-0.33,0,-0.155"; slidesBy: "0,0.02,0"; material: ""; from: -0.155
            to: -0.10 }
        StopLever {
            id: stopLever; material: "nitrided"; position: "-0.02,0,-0.155"
            ForgedLever {
                wall: 0.124; flat: 0.014; high: 0.036; pad: [0.139, 0.252]; groove: [0.158, 0.158]; grooves: 6; spacing: 0.0145
                top: [-0.040,-0.142, -0.030,-0.134, 0.130,-0.123, 0.252,-0.123]
                bottom: [-0.040,-0.166, -0.030,-0.172, 0.020,-0.174, 0.090,-0.172, 0.130,-0.177, 0.252,-0.177]
            }
            Pin { x: -0.02; z: -0.155; bevel: 0.006; radius: 0.031; from: 0.11; to: 0.147 } // turns on this
            Block { width: 0.065; middle: 0.0875; bevel: 0.004; corners: [0.10,-0.165, 0.14,-0.12] } // the lug that the follower lifts
        }
        DrivenPlate { // lifts the block out of the firing pin's way
            id: pinLever; by: trigger.onSear; led: [0.7,0, 1,1]; at: "0.46,-0.075,-0.17"; swings: [40,50]
            width: 0.014; outline: [0.28,-0.12, 0.3,-0.09, 0.473,-0.15, 0.491,-0.19, 0.44,-0.185]
        }
        HammerSear { id: sear }
        DrivenPlate { // the safety's plunger turns it, and it the sear, as long as the slide stands above it
            id: decocker; by: safety.Safe && slide.Closed; at: "0.585,-0.1,-0.20"; swings: [40,28]
            width: 0.014; outline: [0.505,-0.185, 0.51,-0.155, 0.60,-0.18, 0.63,-0.235, 0.61,-0.25, 0.575,-0.215]
        }
        PistolHammer {
            id: hammer
            apart: Hammer.HalfCocked
            lockedWhen: !slide.Off && slide.back > 0.3 // under the slide
            axle: "0.735,0,-0.16"
            loweredWhen: safety.Safe && slide.On
            Sear { state: Hammer.HalfCocked; at: 43; when: !trigger.trips && (safety.Fire || !slide.Closed); part: sear; drawnBy: trigger }
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.trips && (safety.Fire || !slide.Closed) }
            Extrusion { // a ring for the thumb
                width: 0.08; bevel: 0.004; round: 0.02; slots: [0.735,0.006, 0.735,0.006, 0.054]
                outline: [0.695,-0.185, 0.692,-0.065, 0.680,-0.030, 0.676,0.004, 0.685,0.038, 0.708,0.058, 0.738,0.063, 0.769,0.053, 0.790,0.028, 0.794,-0.005,
                    0.784,-0.040, 0.776,-0.070, 0.776,-0.185]
            }
        }
        StrutSpring { id: strutSpring; at: "0.61,0,-0.44"; leans: 83 }
    }

    PistolRounds { muzzle: -1.25; keepsRoundWhen: slide.Off }

    PistolSlide {
        id: slide; material: "nitrided"
        mass: 0.36
        Catch { at: 0.12; when: stopLever.Up }
        fittedAt: "-0.3,0,0"; Stretch { to: "-0.35,0,0" } // its spring pushes it a little forward
        // off its rails, it goes on until it is clear of the frame; on its way back, the closed lever stops it
        Stretch { to: "-1.8,0,0"; staysWhen: slide.out < 0.45; letGo: Stretch.Onward; returnsWhen: takedownLever.Open || slide.out > 0.22 }
        freeWhen: !slide.fliesBack; leavesWhen: takedownLever.Open && !takedownLever.held; fitsWhen: barrel.On && !recoil.Swung && !recoil.Sliding
        SlideRails { from: -1.02; to: 0.60; low: -0.11; half: 0.122 }
        Milled { // open on top as far as the barrel goes, but for the bridge that holds the muzzle; its nose holds the spring's front end
            section: [0.062,-0.194, 0.092,-0.180, 0.114,-0.150, 0.122,-0.11, 0.122,-0.052, 0.106,0.040, 0.098,0.068, 0.080,0.092, 0.054,0.108, 0.026,0.113,
                0,0.114]; round: 0.010; corners: 0.012; bevel: 0.007; nose: -1.09
            outline: [-1.027,-0.11, -1.027,-0.194, -1.08,-0.187, -1.13,-0.168, -1.165,-0.13, -1.188,-0.06, -1.18,0.113, -1.09,0.113, -1.085,0.026,
                -1.070,0.000, -1.035,-0.016, -0.115,-0.010, -0.075,0.006, -0.045,0.044, -0.030,0.080, -0.026,0.113, 0.595,0.113, 0.640,0.105, 0.668,0.080,
                0.67,-0.11]
            leftNotches: [-0.285,-0.11, -0.29,-0.075, -0.35,-0.075, -0.355,-0.11]
            port: [-0.40,-0.004, -0.012]; grooves: slide.grooves(10, 0.0185, [0.480,-0.09, 0.480,0.018, 0.0105])
        }
        // closes its nose below
        Extrusion { width: 0.13; bevel: 0.003; outline: [-1.125,-0.171, -1.08,-0.187, -1.028,-0.194, -1.028,-0.187, -1.08,-0.180, -1.125,-0.163] }
        // closed behind, on both sides of the spring
        Block { material: "engraved"; width: 0.044; middle: 0.078; bothSides: true; bevel: 0; corners: [-1.033,-0.165, -1.025,-0.112] }
        Block { material: "steel"; width: 0.15; bevel: 0.004; corners: [0,-0.06, 0.66,0.085] } // breech
        // sights
        Extrusion { material: "parkerised"; width: 0.03; bevel: 0.0015; outline: [-1.172,0.108, -1.145,0.146, -1.105,0.148, -1.098,0.108] }
        NotchedSight { front: 0.370; on: 0.104; tall: 0.044; length: 0.100 }
        Marking { text: "ASSY 9346487 65490"; x: 0.22; z: -0.085; y: -0.1215; height: 0.017 }
        Node { id: springSeat; position: "-1.12,0,-0.145" }
        Pin { material: "red"; x: 0.406; z: 0.004; bevel: 0.001; radius: 0.010; from: 0.110; to: 0.1216; bothSides: true } // seen when it is ready to fire
        Toggle { // on both sides. Pressed down it turns the firing pin's rear end aside and lets the hammer down
            id: safety; material: "nitrided"
            lockedWhen: slide.fliesBack || !slide.On
            position: "0.53,0,0.035"
            Notch { name: "Fire"; at: 60 }
            Notch { name: "Safe"; at: 28 }
            Piece { // the firing pin's rear end: on safe the hammer misses it
                position: "0.53,0,0.035"
                Rod { material: "steel"; from: 0.682; to: 0.464; radius: 0.018 }
            }
            Pin { x: 0.53; z: 0.035; bevel: 0.006; radius: 0.046; length: 0.294 }
            component Arm: ForgedLever { // ribbed in front, where it stands off for the thumb
                wall: 0.119; flat: 0.025; high: 0.041; pad: [0.446, 0.362]; groove: [0.374, 0.374]; grooves: 4; spacing: 0.014
                top: [0.362,0.094, 0.372,0.103, 0.425,0.101, 0.450,0.096, 0.492,0.083, 0.512,0.085, 0.535,0.081, 0.558,0.072, 0.573,0.052,
                    0.577,0.035]
                bottom: [0.362,0.060, 0.372,0.051, 0.425,0.040, 0.450,0.036, 0.482,0.014, 0.494,0, 0.512,-0.008, 0.535,-0.011, 0.558,-0.002,
                    0.573,0.018, 0.577,0.034]
            }
            Arm {}
            Arm { wall: -0.119 }
            TouchBox { position: "0.43,0,0.075"; size: "0.20,0.36,0.13" }
        }
        // on safe it presses the trigger bar down
        DrivenPlate { id: safetyPlunger; by: safety.Safe; at: "0.53,-0.1,0"; slidesBy: "0,0,-0.028"; width: 0.016; corners: [0.518,-0.108, 0.542,0.0] }
        SlideFiringPin { rear: 0.462; collar: 0.4; struckAt: 0.71 }
        // blocks the firing pin until the trigger lifts it
        DrivenPlate { id: pinBlock; by: trigger.onSear; when: !slide.Off; led: [0.6,0, 0.95,1]; at: "0.3,0,0.03"; slidesBy: "0,0,0.025"; width: 0.05
            corners: [0.275,-0.02, 0.325,0.095] }
        DrivenPlate { // its claw stands out while a round is in the chamber
            id: extractorClaw; by: feed.Chambered; at: "0.2,-0.109,0.02"; homeAngles: "0,0,0"; endAngles: "0,0,3"; material: ""; width: 0.018
            corners: [-0.03,0.005, 0.22,0.035]
            Marking { line: [0.06,0.02, 0.066,0.02]; thickness: 0.014; y: -0.1185; material: "red" }
        }
    }

    LeftBehindPart { // goes straight back with the slide until its block lets go
        id: barrel; material: "blued"
        ridesAlong: 0.09; givesWay: 0.5
        mass: 0.14
        fittedAt: "-1.15,0,0"; seatRadius: 0.3
        Stretch { name: "Tilting"; to: "-1.12,0,-0.02"; turnsTo: "0,6,0"; fingerWay: "0.03,0,-0.06" }
        Stretch { name: "Tilted"; to: "-1.05,0,-0.08"; turnsTo: "0,9,0"; fingerWay: "0.03,0,-0.06" }
        Stretch { to: "-0.90,0,-0.28"; turnsTo: "0,9,0"; fingerWay: "0.06,0,-0.10" }
        freeWhen: slide.Off; leavesWhen: recoil.Off
        sounds: "latchLight"
        Lathe { profile: [-1.25,0.045, -1.25,0.062, -1.24,0.068, -0.45,0.068, -0.38,0.084, -0.02,0.084, -0.02,0.05] }
        Extrusion { width: 0.12; bevel: 0.008; round: 0.02 // lugs round the block
            outline: [-0.36,-0.07, -0.36,-0.125, -0.31,-0.182, -0.215,-0.185, -0.190,-0.160, -0.130,-0.160, -0.105,-0.185, -0.055,-0.185, -0.04,-0.06] }
        DrivenPlate { // its wings lock into the slide's walls; the frame presses it down out of them
            id: lockingBlock; by: slide.back; led: [0.02,0, 0.18,1]; at: "-0.32,0,-0.08"; swings: [0,-12]; width: 0.06
            outline: [-0.34,-0.10, -0.32,-0.06, -0.10,-0.075, -0.09,-0.16, -0.16,-0.19, -0.30,-0.13]
            Extrusion { // wings
                width: 0.20; bevel: 0.008; round: 0.012; outline: [-0.225,-0.125, -0.210,-0.076, -0.125,-0.078, -0.100,-0.098, -0.112,-0.130] }
        }
        // the frame stops it, and so it wedges the block down
        DrivenRod { id: lockingPin; by: slide.back; led: [0.02,0, 0.09,1]; at: "-0.05,0,-0.13"; slidesBy: "-0.025,0,0"; from: -0.10; to: -0.02; radius: 0.014 }
    }

    RecoilSpring { id: recoil; front: -1.085; head: -0.36; wire: 0.009; turns: 28 }

    PistolMagazine {
        id: magazine; dropsIn: true
        lips: "0.36,0,-0.10"; capacity: 15; slope: 0.22; bottom: -1.13
        // floor plate
        Loft { material: "nitrided"; widths: [0.24, 0.236]; oval: [0.34]; bevel: 0.010; top: [0.675,-1.126, 0.682,-1.162]
            bottom: [0.206,-1.126, 0.203,-1.162] }
        FloorCatch { x: 0.44; z: -1.162 }
    }


    GameController {
        PistolSteps {}
        TakeApart { Step { name: "slide off"; reaches: takedownLever.Open; shows: [takedownLever, slide] } }
        PutTogether { Step { name: "slide on"; brings: takedownLever.Closed && slide.On; shows: [slide, takedownLever] } }
        SeeThrough { level: 1; glass: [frame, grips]; edges: slide }
        SeeThrough { level: 2; glass: [slide, magazine]; edges: [barrel, safety, stopLever] }
    }
}
