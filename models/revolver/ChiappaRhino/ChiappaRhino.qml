import Armourer

// 267 mm from muzzle (x -1.52) to grip; 1 unit is 100 mm. Its barrel lies before the lowest chamber: the bore at z 0, the
// cylinder's axis at z 0.15. It lies on its right side.
ModelScene {
    id: rhino
    cartridge: "357 Magnum"; mmPerUnit: 100
    readonly property var housing: [0.46,0.39, 0.575,0.39].concat(rhino.back.slice(2), [0.46,-0.19])
    // from the strap down to the guard
    readonly property var back: [0.545,0.440, 0.60,0.36, 0.70,0.29, 0.79,0.18, 0.845,0.10, 0.835,0.04, 0.80,-0.02, 0.75,-0.185, 0.60,-0.222]

    RootDetail {
        id: frame; material: "nitrided"
        position: "0,0.08,0.22"
        component Half: Milled { // its edges are planed off above and below, and it grows narrower toward the hand
            nose: 100; corners: 0.014; round: 0.012; bevel: 0.004
            section: [0.058,-0.225, 0.086,-0.130, 0.086,0.345, 0.072,0.395, 0.042,0.447]
            cuts: [0.60,0.086,0, 0.60,0.086,0.1, 0.85,0.072,0]
        }
        Half { // milled in one round its window: the right half
            only: "right"
            outline: [-0.200,0.447, 0.545,0.445].concat(rhino.back, [0.10,-0.218, 0.02,-0.214, -0.06,-0.198, -0.13,-0.176, -0.182,-0.163, -0.198,-0.156,
                    -0.204,-0.145])
            holes: [[-0.002,-0.056, -0.002,0.357, 0.436,0.357, 0.446,0.357, 0.446,0.347, 0.446,-0.046, 0.446,-0.056, 0.436,-0.056],
                    // the half over which the plate lies
                    [0.470,-0.165, 0.470,-0.067, 0.544,-0.012, 0.580,0.07, 0.585,0.15, 0.555,0.24, 0.565,0.315, 0.617,0.315, 0.705,0.247, 0.795,0.137,
                        0.810,0.07, 0.766,-0.038, 0.736,-0.150, 0.62,-0.170]]
        }
        Half { // the left one, which leaves room for the crane and rises beside the cocking lever
            only: "left"
            outline: [-0.200,0.447, 0.545,0.445, 0.580,0.418, 0.640,0.400, 0.710,0.380, 0.772,0.325, 0.818,0.220, 0.845,0.120,
                0.838,0.045, 0.802,-0.020, 0.775,-0.100, 0.750,-0.185, 0.600,-0.222,
                      0.10,-0.218, 0.02,-0.214, -0.06,-0.198, -0.13,-0.176, -0.182,-0.163, -0.198,-0.156, -0.204,-0.145, -0.204,0.02, -0.18,-0.070, 0.02,-0.056,
                      0.436,-0.056, 0.446,-0.056, 0.446,-0.046, 0.446,0.347, 0.446,0.357, 0.436,0.357, -0.002,0.357, -0.002,0.192, -0.200,0.192]
        }
        Extrusion {
            width: 0.105; middle: -0.0175; bevel: 0.010; round: 0.05; outline: rhino.housing
            holes: [0.485,-0.160, 0.485,-0.075, 0.555,-0.020, 0.590,0.070, 0.595,0.150, 0.568,0.240, 0.575,0.305, 0.615,0.305, 0.700,0.240, 0.785,0.135,
                0.798,0.075, 0.756,-0.035, 0.726,-0.145, 0.62,-0.160]
        }
        Pin { x: 0.50; z: -0.13; radius: 0.028; from: -0.068; to: 0.03 } // into which the plate's screws go
        Pin { x: 0.585; z: 0.285; radius: 0.028; from: -0.068; to: 0.03 }
        Pin { x: 0.71; z: -0.10; radius: 0.028; from: -0.068; to: 0.03 }
        Pin { x: 0.765; z: 0.03; radius: 0.028; from: -0.068; to: 0.03 }
        // ear beside the cocking lever
        Extrusion { width: 0.034; middle: -0.061; bevel: 0.010; round: 0.03
            outline: [0.55,0.41, 0.64,0.388, 0.71,0.380, 0.775,0.325, 0.82,0.22, 0.81,0.14, 0.58,0.24] }
        // the shield behind the cylinder
        Loft { widths: [0.16, 0.28, 0.35, 0.37, 0.35, 0.28, 0.16]; oval: [0.6]; widest: 0; bevel: 0.006
            top: [0.470,0.360, 0.500,0.300, 0.520,0.225, 0.526,0.150, 0.520,0.075, 0.500,0.000, 0.470,-0.060]; bottom: [0.432,0.360, 0.432,-0.060] }
        Extrusion { // trigger guard, milled in one with it
            width: 0.130; bevel: 0.018; round: 0.06
            outline: [-0.15,-0.16, -0.130,-0.180, -0.070,-0.206, -0.025,-0.248, 0.001,-0.315, 0.013,-0.362, 0.031,-0.403, 0.057,-0.439, 0.091,-0.468,
                0.133,-0.489, 0.182,-0.502, 0.240,-0.507, 0.330,-0.507, 0.392,-0.502, 0.446,-0.490, 0.494,-0.470, 0.535,-0.441, 0.570,-0.404, 0.605,-0.355,
                0.70,-0.16]
            holes: [0.030,-0.242, 0.050,-0.222, 0.300,-0.226, 0.552,-0.234, 0.574,-0.252, 0.571,-0.305, 0.557,-0.354, 0.530,-0.397, 0.491,-0.431, 0.443,-0.453,
                0.390,-0.466, 0.330,-0.471, 0.250,-0.471, 0.194,-0.467, 0.146,-0.455, 0.108,-0.435, 0.078,-0.406, 0.057,-0.366]
        }
        // on which the grip slides
        Extrusion { width: 0.07; bevel: 0.015; round: 0.03; outline: [0.66,-0.12, 0.79,-0.02, 0.82,-0.22, 0.925,-0.57, 0.81,-0.59, 0.73,-0.38] }
        Pin { material: "blued"; x: 0.385; z: -0.155; bevel: 0.006; radius: 0.020; from: -0.084; to: 0.094 } // axles of trigger, hammer and lever
        Pin { material: "blued"; x: 0.665; z: -0.10; bevel: 0.006; radius: 0.024; from: 0; to: 0.094 }
        Pin { material: "blued"; x: 0.565; z: 0.335; bevel: 0.006; radius: 0.016; from: 0; to: 0.094 }
        Marking { text: "RHINO"; x: 0.60; z: 0.045; y: 0.0865; height: 0.026; material: "engraved" }
        Marking { text: "60DS"; x: 0.60; z: 0.000; y: 0.0865; height: 0.016; material: "engraved" }
        Marking { text: "CHIAPPA FIREARMS"; x: -0.80; z: 0.11; y: 0.0885; height: 0.018; material: "engraved" }
        Marking { text: "CAL. 357 MAG"; x: -0.80; z: 0.05; y: 0.0885; height: 0.018; material: "engraved" }
        // rear sight
        Extrusion { width: 0.12; bevel: 0.01; round: 0.01; outline: [0.30,0.44, 0.30,0.455, 0.42,0.495, 0.50,0.495, 0.50,0.44] }
        Block { material: "engraved"; width: 0.030; bevel: 0.001; corners: [0.40,0.475, 0.502,0.4965] }
        Rod { material: "white"; axis: 0.478; middle: 0.038; bothSides: true; bevel: 0.001; from: 0.503; to: 0.44; radius: 0.008 }
        PinHole { id: hole1; position: "0.50,-0.09,-0.13"; fitsWhen: plate.On }
        PinHole { id: hole2; position: "0.585,-0.09,0.285"; fitsWhen: plate.On }
        PinHole { id: hole3; position: "0.71,-0.09,-0.10"; fitsWhen: plate.On; freeWhen: grip.Off || grip.out > 0.55 }
        PinHole { id: hole4; position: "0.765,-0.09,0.03"; fitsWhen: plate.On }
        // one spring for hammer and trigger
        LeafSpring { by: hammer.back; bends: 6; width: 0.045; thickness: 0.016; round: 0.08
            path: [0.865,-0.585, 0.85,-0.55, 0.8,-0.36, 0.745,-0.17, 0.725,-0.14] }
        DrivenPlate { // the sear that holds the cocked hammer
            id: searSA; by: trigger.pulled; led: [0.74,0, 1,1]; at: "0.50,0,-0.10"; swings: [12,0] // the cocked hammer has drawn the trigger so far
            width: 0.04; bevel: 0.006; round: 0.012
            outline: [0.470,-0.116, 0.484,-0.082, 0.520,-0.082, 0.600,-0.078, 0.622,-0.100, 0.600,-0.116, 0.520,-0.120]
        }
        // the sear of the double action, which lifts the hammer
        DrivenPlate { by: trigger.pulled; at: "0.455,-0.035,-0.135"; swings: [14,0]
            outline: [0.44,-0.15, 0.44,-0.115, 0.52,-0.095, 0.615,-0.125, 0.615,-0.145] }
        // the bar that passes the hammer's blow on, raised by the trigger
        DrivenPlate { by: trigger.pulled; at: "0.575,0.02,-0.08"; slidesBy: "0,0,0.08"; corners: [0.567,-0.16, 0.582,-0.04] }
        DrivenPlate { // the lever by which the spring drives the trigger forward
            by: trigger.pulled; at: "0.7,0.03,-0.15"; swings: [10,-6]
            width: 0.025; bevel: 0.005; round: 0.012
            outline: [0.722,-0.168, 0.718,-0.134, 0.688,-0.132, 0.590,-0.165, 0.480,-0.172, 0.478,-0.186, 0.600,-0.190]
        }
        DrivenRod { // the bolt that holds the crane, drawn back by its lever
            by: craneLockLever.pressed; at: "0.46,0,0.15"; slidesBy: "0.04,0,0"; bevel: 0.002; from: 0.62; to: 0.425; radius: 0.016
            Node { id: boltEnd; position: "0.62,0,0.15" }
        }
        Spring { axis: 0.15; from: 0.62; to: 0.71; radius: 0.014; wire: 0.004; turns: 7; pressedBy: boltEnd }
        // the upper pin, which springs into the crane's arm
        DrivenRod { by: crane.On; at: "-0.10,0.04,0.20"; slidesBy: "0,0,-0.02"; tilt: "0,90,0"; bevel: 0.002; from: -0.03; to: 0.02; radius: 0.012 }
        // cylinder stop
        DrivenPlate { by: trigger.pulled; led: [0,0, 0.15,1, 0.6,1, 0.8,0]; at: "0.3,0,-0.14"; swings: [20,10]; width: 0.04
            outline: [0.14,-0.145, 0.14,-0.081, 0.17,-0.081, 0.18,-0.115, 0.36,-0.125, 0.36,-0.155] }
        // from the cocking lever down to the hammer
        DrivenPlate { by: cocker.out; at: "0.66,0.045,0.1"; slidesBy: "0.03,0,-0.06"; width: 0.02; bevel: 0.005; round: 0.014
            outline: [0.630,0.272, 0.668,0.276, 0.680,0.150, 0.704,0.010, 0.690,-0.022, 0.664,-0.014, 0.650,0.130] }
        // red, beside the rear sight, while the hammer is cocked
        DrivenPlate { id: indicator; by: hammer.Cocked; at: "0.535,0.03,0.43"; slidesBy: "0,0,0.035"; material: "red"; width: 0.014
            corners: [0.525,0.40, 0.54,0.44] }
        // the firing pin
        DrivenRod { by: hammer.back; led: [0,1, 0.1,0]; at: "0.52,0,0"; slidesBy: "-0.02,0,0"; bevel: 0.002
            profile: [0.585,0, 0.585,0.02, 0.50,0.018, 0.49,0.008, 0.462,0.006, 0.462,0] }
        Node {
            id: barrel
            Lathe { material: "blued"; profile: [0,0.052, 0,0.068, -0.20,0.072, -1.51,0.072, -1.53,0.066, -1.53,0.052] }
            Milled { // its shroud, in one with the rib above it
                nose: 100; corners: 0.012; round: 0.004; bevel: 0.004
                section: [0.050,-0.118, 0.098,-0.050, 0.098,0.004, 0.088,0.010, 0.088,0.130, 0.054,0.176, 0.054,0.410, 0.036,0.446]
                outline: [-0.2045,-0.118, -0.2045,0.446, -1.440,0.446, -1.465,0.425, -1.505,0.10, -1.505,-0.070, -1.475,-0.118]
                holes: [0, 1, 2].map(i => [0,0.242, 0.001,0.234, 0.006,0.228, 0.014,0.226, 0.246,0.226, 0.258,0.229, 0.266,0.236, 0.271,0.245, 0.313,0.330,
                        0.315,0.338, 0.310,0.344, 0.302,0.346, 0.070,0.346, 0.058,0.343, 0.050,0.336,
                        0.045,0.327].map((v, k) => k % 2 ? v : v - 1.335 + i * 0.36))
            }
            // its underside slopes down to the frame; beside it there is room to draw the crane's axis
            Extrusion { width: 0.085; middle: -0.0175; bevel: 0.014; round: 0.02
                outline: [-0.80,-0.08, -0.80,-0.104, -0.62,-0.110, -0.40,-0.130, -0.198,-0.157, -0.198,-0.08] }
            Block { material: "blued"; visible: false; width: 0.16; corners: [-1.45,0.18, -0.19,0.39] } // no screw falls through its windows
            Block { width: 0.106; bevel: 0.003; corners: [-1.450,-0.142, -0.83,-0.10] } // for a lamp
            Block { material: "engraved"; width: 0.06; bevel: 0; corners: [-0.24,0.02, -0.17,0.438] } // no light falls through its joint with the frame
            Milled { nose: 100; corners: 0.002; round: 0.002; section: [0.056,-0.162, 0.069,-0.149, 0.069,-0.139, 0.051,-0.121]
                outline: [-1.447,-0.162, -1.447,-0.121, -1.399,-0.121, -1.399,-0.162]; count: 7; step: "0.0943,0,0" }
            // front sight
            Extrusion { width: 0.035; bevel: 0.004; round: 0.01
                outline: [-1.445,0.44, -1.438,0.483, -1.430,0.492, -1.412,0.495, -1.36,0.487, -1.19,0.45, -1.19,0.44] }
            Rod { material: "red"; axis: 0.481; bevel: 0.001; from: -1.325; to: -1.43; radius: 0.010 }
        }
    }

    // --- grip and side plate ---

    SlidingPart { // out of the butt: first off its thread, then along its channel
        id: gripScrew
        mass: 0.01; seatRadius: 0.18
        fittedAt: "0.923,0,-0.857"
        Stretch { name: "Unscrewing"; to: "0.938,0,-0.917"; byItself: true; time: 0.5 }
        Stretch { name: "InChannel"; to: "1.008,0,-1.187"; jumpsTo: 0.1 }
        fitsWhen: grip.On
        soundUnlock: "screwOut"; soundIn: "soundIn1"; soundHome: "screwIn"
        Lathe { position: "0.923,0,-0.857"; angles: "0,75,0"; profile: [-0.505,0, -0.505,0.014, 0,0.014, 0,0.032, 0.035,0.032, 0.035,0] }
        Driven {
            by: gripScrew.out; when: gripScrew.Unscrewing // half a turn after the other: its slot looks the same then
            led: [0,0, 0.25,1, 0.2501,0, 0.5,1, 0.5001,0, 0.75,1, 0.7501,0, 1,1]
            position: "0.923,0,-0.857"; homeAngles: "0,75,0"; endAngles: "178,75,0"
            Block { material: "engraved"; position: "0.923,0,-0.857"; angles: "0,75,0"; width: 0.05; bevel: 0.001; corners: [0.030,-0.005, 0.0365,0.005] }
        }
    }
    DrawnPart {
        id: grip; material: "wood"
        mass: 0.12; seatRadius: 0.25
        fittedAt: "0.80,0,-0.45"; drawnTo: "0.98,0,-1.10"
        freeWhen: gripScrew.Off
        closesWhen: !plateScrew3.Unscrewing; stopsAt: 0.55 // that stands in its way
        soundUnlock: "stockWoodOff"; soundHome: "stockWood"
        Loft {
            widths: [0.150, 0.200, 0.232, 0.260, 0.278, 0.286, 0.282, 0.276, 0.276]; oval: [0.6, 0.75, 0.85, 0.85, 0.8, 0.75, 0.7]; round: 0.12; bevel: 0.016
            top: [0.792,0.250, 0.838,0.222, 0.868,0.172, 0.878,0.105, 0.880,0.025, 0.892,-0.068, 0.925,-0.170, 0.974,-0.290, 1.012,-0.415, 1.036,-0.550,
                1.058,-0.690, 1.088,-0.795, 1.100,-0.840, 1.080,-0.875]
            bottom: [0.788,0.225, 0.780,0.165, 0.745,0.100, 0.685,0.045, 0.632,-0.025, 0.600,-0.110, 0.606,-0.205, 0.646,-0.300, 0.664,-0.380,
                0.646,-0.470, 0.644,-0.560, 0.672,-0.650, 0.672,-0.740, 0.632,-0.825, 0.628,-0.885, 0.680,-0.925]
        }
        Pressed { // its checkering
            checkered: true; y: 0.14; bothSides: true; out: 0.002
            outline: grip.field
        }
        readonly property list<real> field: [0.735,-0.330, 0.842,-0.210, 0.905,-0.330, 0.945,-0.450, 0.975,-0.580, 0.998,-0.700,
            0.905,-0.800, 0.755,-0.752, 0.742,-0.660, 0.714,-0.560, 0.722,-0.440]
        Pressed { y: 0.14; bothSides: true; width: 0.012; out: -0.005; soft: 0.004; line: grip.field.concat(grip.field.slice(0, 2)) }
    }

    component RightScrew: AnyHoleScrew { wall: -0.088; holes: [hole1, hole2, hole3, hole4]; seatRadius: 0.18 }
    RightScrew { id: plateScrew1; at: "0.50,-0.13"; hole: hole1 }
    RightScrew { id: plateScrew2; at: "0.585,0.285"; hole: hole2 }
    RightScrew { id: plateScrew3; at: "0.71,-0.10"; hole: hole3 } // under the grip
    RightScrew { id: plateScrew4; at: "0.765,0.03"; hole: hole4 }
    Condition { id: unscrewed; when: plateScrew1.Off && plateScrew2.Off && plateScrew3.Off && plateScrew4.Off }
    SlidingPart {
        id: plate
        mass: 0.05
        fittedAt: "0.65,-0.085,0.05"; seatRadius: 0.25
        Stretch { name: "Lifting"; to: "0.65,-0.32,0.05"; byItself: true; time: 0.25 }
        freeWhen: grip.Off; leavesWhen: unscrewed
        soundOut: "coverOff"; soundIn: "coverOn"
        Extrusion { material: "nitrided"; width: 0.018; middle: -0.081; bevel: 0.006; round: 0.035
            outline: [0.465,-0.17, 0.465,-0.065, 0.54,-0.01, 0.575,0.07, 0.58,0.15, 0.55,0.24, 0.56,0.32, 0.62,0.32, 0.71,0.25, 0.80,0.14, 0.815,0.07,
                0.77,-0.04, 0.74,-0.155, 0.62,-0.175] }
        ScrewBore { of: plateScrew1 }
        ScrewBore { of: plateScrew2 }
        ScrewBore { of: plateScrew3 }
        ScrewBore { of: plateScrew4 }
    }

    // --- crane, cylinder, ejector ---

    SideScrew { id: craneScrew; at: "-0.10,-0.06"; wall: -0.088; r: 0.036; fitsWhen: craneAxis.On } // holds the axis
    SlidingPart { // the pin on which the crane swings: drawn out to the front
        id: craneAxis
        tableAngles: "0,0,0"; mass: 0.02
        fittedAt: "-0.15,0.06,-0.125"
        Stretch { name: "Drawn"; to: "-0.62,0.06,-0.125" }
        leavesWhen: craneScrew.Off; closesWhen: !crane.Sliding; stopsAt: 0.5 // or the crane would slide on through it
        sounds: "pin"
        Lathe { material: "nitrided"; axis: -0.125; middle: 0.06; bevel: 0.006; profile: [0.20,0, 0.20,0.018, -0.17,0.018, -0.17,0.025, -0.27,0.025, -0.27,0] }
    }
    SwingOutCylinder {
        id: swing
        axis: 0.15; side: 0.06; caliber: 0.0455; rounds.muzzleSpeed: 300;
        cylinder.led: [0,0, 0.72,1]; rounds.barrelAt: 180; rounds.startsLoaded: [4]; rounds.carried: 6; rounds.coveredWhen: !speedloader.Off
        crane.pushedOutWhen: craneLockLever.pressed && trigger.pulled < 0.1
        crane.leavesWhen: craneLockLever.pressed
        returnsWhen: speedloader.Off // it would meet the frame
        slidesWhen: craneAxis.out > 0.5 && !cylinder.held; crane.fitsWhen: craneAxis.out > 0.5
        fluted: false; finish: "nitrided"
        yoke: [-0.201,0.191, -0.002,0.191, -0.003,-0.128, -0.055,-0.136, -0.110,-0.130, -0.155,-0.105, -0.185,-0.060, -0.198,0.0]
        cylinderShapes: [ // turned round, then six flats milled into it: a chamber lies behind each land between them
            Milled {
                material: "blued"; nose: 100; corners: 0.002; round: 0.004; bevel: 0.007
                section: [0,-0.055, 0.017,-0.055, 0.169,0.033, 0.186,0.062, 0.186,0.238, 0.169,0.267, 0.017,0.355, 0,0.355]
                outline: [0,-0.055, 0,0.355, 0.414,0.355, 0.414,-0.055]
            },
            Lathe { material: "blued"; axis: 0.15; bevel: 0.006; profile: [0.390,0.05, 0.390,0.204, 0.414,0.204, 0.414,0.05] },
            StopNotches { axis: 0.15; radius: 0.1865; x: 0.345; turned: 30 }
        ]
    }
    Release { // pressed down, it lets the crane go
        id: craneLockLever; material: "blued"
        position: "0.62,0.09,0.24"; swings: [0,28]
        soundPressed: "latchLight"; barredWhen: crane.On && trigger.pulled > 0.1
        Extrusion { width: 0.035; middle: 0.10; bevel: 0.010; round: 0.03
            outline: [0.605,0.265, 0.66,0.275, 0.775,0.195, 0.79,0.15, 0.755,0.135, 0.65,0.20, 0.605,0.205] }
        Extrusion { width: 0.045; middle: 0.105; bevel: 0.002; outline: [0.70,0.175, 0.715,0.225, 0.722,0.22, 0.707,0.17]; count: 5; step: "0.013,0,-0.008" }
        TouchBox { position: "0.715,0.03,0.20"; size: "0.13,0.30,0.12" } // it can be reached from the other side, too
    }

    RaisedWeapon { when: frame.turnedOver && crane.Between; by: 0.46 } // on its cylinder

    // --- lockwork ---

    Trigger {
        id: trigger
        position: "0.385,0,-0.155"; swings: [100,70]
        pushedBack: hammer.cockedFraction; pushedFraction: 0.73; pullsFromThere: true
        Extrusion { width: 0.07; bevel: 0.018; round: 0.02
            outline: [0.340,-0.140, 0.385,-0.107, 0.435,-0.125, 0.453,-0.199, 0.451,-0.268, 0.435,-0.331, 0.403,-0.386, 0.367,-0.420, 0.345,-0.412,
                0.353,-0.390, 0.379,-0.359, 0.391,-0.312, 0.387,-0.258] }
        // the hand that turns the cylinder
        DrivenPlate { by: trigger.pulled; at: "0.43,-0.03,-0.15"; swings: [10,36]; round: 0.012; bevel: 0.006
            outline: [0.418,-0.172, 0.424,-0.080, 0.436,0.070, 0.452,0.098, 0.466,0.104, 0.462,0.020, 0.456,-0.085, 0.470,-0.140, 0.452,-0.174] }
    }
    Lever { // looks like a hammer, but only cocks the one inside
        id: cocker
        fittedAt: "0.60,0,0.27"
        Stretch { turnsTo: "0,42,0"; letGo: Stretch.Home }
        soundUnlock: "latchLight"
        Extrusion { width: 0.075; bevel: 0.014; round: 0.02
            outline: [0.565,0.25, 0.64,0.25, 0.655,0.35, 0.70,0.395, 0.765,0.385, 0.775,0.405, 0.72,0.445, 0.62,0.455, 0.58,0.42, 0.56,0.33] }
        Extrusion { width: 0.085; bevel: 0.003; outline: [0.69,0.44, 0.695,0.455, 0.705,0.454, 0.705,0.44]; count: 4; step: "0.015,0,-0.007" }
    }
    Hammer {
        id: hammer
        touchable: false
        position: "0.66,0,-0.10"; swings: [20,68]
        raisedBy: trigger; leverPressed: cocker.out; loweredWhen: cocker.held
        Sear { state: Hammer.HalfCocked; at: 25; when: !trigger.trips || trigger.pulled < 0.5; lifts: true; sound: "" } // it rebounds off the firing pin
        Sear { state: Hammer.Cocked; at: 62; when: !trigger.trips }
        Extrusion { material: "steel"; width: 0.07; bevel: 0.008; round: 0.02
            outline: [0.618,-0.140, 0.665,-0.158, 0.708,-0.138, 0.722,-0.090, 0.712,-0.030, 0.716,0.030, 0.694,0.062, 0.640,0.070, 0.596,0.056, 0.584,0.010,
                0.598,-0.030, 0.606,-0.080] }
    }
    Shot { sound: "shotRevolver"; flash: 0.9; from: "-0.05,0,0"; muzzle: "-1.53,0,0" }
    KnobLoader { id: speedloader; axis: 0.15; fittedTo: swing.cylinder }

    GameController {
        id: gun; assembledWhen: crane.On
        TakeApart {
            still: rounds.Empty
            Step { name: "unloaded"; reaches: rounds.Empty; judgedWhen: !bullet.Unfired
                ignores: [gripScrew, plateScrew1, plateScrew2, plateScrew3, plateScrew4, craneScrew, craneAxis]; shows: [crane, craneLockLever, ejector] }
            Step { brings: gripScrew.Off && grip.Off; shows: [crane, gripScrew, grip] }
            Step { name: "plate off"; brings: unscrewed && plate.Off }
            Step { name: "crane off"; brings: craneScrew.Off && craneAxis.Off && crane.Off; through: frame }
        }
        PutTogether {
            still: rounds.Empty && crane.On
            Step { name: "crane on"; reaches: crane.On; brings: !crane.Off && craneAxis.On && craneScrew.On; through: frame }
            Step { name: "plate on"; brings: plate.On && plateScrew1.On && plateScrew2.On && plateScrew3.On && plateScrew4.On }
            Step { brings: grip.On && gripScrew.On }
        }
        SeeThrough { when: gun.detaching && rounds.Empty && grip.On; edges: grip } // the screw runs right through it
        SeeThrough { level: 1; glass: frame; edges: [plate, grip, cylinder] }
        SeeThrough { level: 2; glass: [plate, grip, cylinder]; edges: [barrel, crane, speedloader] }
    }
}
