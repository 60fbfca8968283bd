import Armourer

// 240 mm from muzzle (x -1.10) to grip; 1 unit is 100 mm. The bore lies at z 0; the flat cylinder with its two chambers
// turns about z -0.075, so that the lower one lies before the magazine. It lies on its right side.
ModelScene {
    cartridge: "7.5x23R"; mmPerUnit: 100

    RootDetail {
        id: frame; material: "rustblue"
        position: "-0.05,0.08,0.30"
        // milled off above, and thinner round the grip
        readonly property list<real> section: [0.070,-1.12, 0.0745,-0.45, 0.0745,0.034, 0.068,0.074, 0.048,0.118]
        readonly property list<real> within: section.map((v, i) => i % 2 ? v : v - 0.003) // what lies between its walls
        // the side plate closes it
        readonly property list<real> lockRoom: [0.415,-0.105, 0.421,-0.090, 0.436,-0.084, 0.694,-0.084, 0.709,-0.090, 0.715,-0.105, 0.715,-0.336, 0.709,-0.351,
            0.694,-0.357, 0.436,-0.357, 0.421,-0.351, 0.415,-0.336]
        component Wall: Moulded { // in one with the straps round the grip
            property bool windowed: false
            only: windowed ? "left" : "right"; whole: true; hollow: -10; thickness: 0.028
            fields: [
                { y: 0.0745, edge: 0.006 },
                { y: 0.0745, edge: 0.018, soft: 0.02, outline: [-0.4,0.020, -0.16,0.066, -0.02,0.088, 0.42,0.088, 0.45,0.3, -0.4,0.3] }, // vaulted above
                { y: 0.0745, edge: 0.016, soft: 0.03, outline: [-0.4,0.010, -0.03,0.010, -0.03,-0.4, -0.4,-0.4] }, // round in front
                { y: 0.070, edge: 0.022, soft: 0.08, outline: [0.4,-0.45, 1.3,-0.45, 1.3,-1.2, 0.4,-1.2] } ] // thinner round the grip
            outline: [-0.262,0.068, -0.160,0.088, -0.020,0.106, 0.200,0.110, 0.420,0.108, 0.500,0.088, 0.580,0.056, 0.740,0.036, 0.840,0.027, 0.852,0.018,
                0.855,0.004, 0.855,-0.098, 0.859,-0.112, 0.872,-0.117, 0.980,-0.118, 0.992,-0.128, 0.994,-0.138, 0.995,-0.148, 0.996,-0.160,
                0.995,-0.180, 0.993,-0.202, 0.990,-0.225, 0.986,-0.250, 0.982,-0.275, 0.979,-0.300, 0.977,-0.322, 0.975,-0.343, 0.974,-0.365,
                0.975,-0.389, 0.977,-0.414, 0.983,-0.440, 0.992,-0.468, 1.004,-0.498, 1.017,-0.530, 1.039,-0.584, 1.063,-0.645, 1.083,-0.705, 1.099,-0.759,
                1.111,-0.812, 1.122,-0.865, 1.143,-0.985, 1.148,-1.022, 1.146,-1.042, 1.138,-1.056, 1.120,-1.064, 1.085,-1.069, 0.765,-1.112, 0.740,-1.110,
                0.722,-1.100, 0.710,-1.080, 0.694,-1.030, 0.618,-0.760, 0.566,-0.580, 0.553,-0.525, 0.548,-0.490, 0.545,-0.465, 0.535,-0.450, 0.500,-0.442,
                0.484,-0.437, 0.464,-0.430, 0.444,-0.421, 0.425,-0.412, 0.409,-0.400, 0.393,-0.387, 0.378,-0.374, 0.360,-0.362, 0.341,-0.353, 0.322,-0.345,
                0.299,-0.338, 0.270,-0.332, 0.233,-0.327, 0.191,-0.322, 0.145,-0.318, 0.100,-0.314, 0.054,-0.310, 0.006,-0.306, -0.040,-0.302, -0.080,-0.296,
                -0.112,-0.288, -0.137,-0.279, -0.160,-0.268, -0.180,-0.256, -0.199,-0.242, -0.216,-0.226, -0.230,-0.208, -0.242,-0.190, -0.250,-0.173,
                -0.256,-0.157, -0.259,-0.137, -0.262,-0.110]
            holes: [frame.lockRoom,
                    // its rear edge covers the rims
                    [0.000,0.068, 0.015,0.068, 0.367,0.068, 0.381,0.068, 0.381,0.05, 0.381,-0.20, 0.381,-0.218, 0.367,-0.218, 0.015,-0.218, 0.000,-0.218,
                        0.000,-0.20, 0.000,0.05],
                    // the grip lies between its straps
                    [0.590,-0.450, 0.620,-0.447, 0.900,-0.404, 0.928,-0.402, 0.943,-0.415, 0.987,-0.530, 1.053,-0.705, 1.112,-0.992, 1.115,-1.015,
                        1.107,-1.030, 1.085,-1.037, 0.768,-1.080, 0.745,-1.078, 0.732,-1.062, 0.721,-1.025, 0.645,-0.755, 0.584,-0.540, 0.576,-0.490,
                        0.578,-0.462]].slice(windowed ? 0 : 1)
        }
        Wall {}
        Wall { windowed: true }
        component LockWall: Moulded { // behind the cylinder they are thicker by a step
            whole: true; hollow: -10; thickness: 0.012
            fields: [{ y: 0.084, edge: 0.003 }, { y: 0.084, edge: 0.012, soft: 0.06, outline: [0.48,0.3, 0.48,-0.02, 0.74,-0.02, 0.74,-0.6, 1.3,-0.6,
                    1.3,0.3] }]
            outline: [0.402,0.107, 0.420,0.1065, 0.500,0.087, 0.580,0.055, 0.740,0.035, 0.839,0.026, 0.851,0.017, 0.854,0.003, 0.854,-0.098, 0.858,-0.113,
                0.872,-0.118, 0.980,-0.119, 0.991,-0.129, 0.994,-0.148, 0.995,-0.160, 0.994,-0.180, 0.992,-0.202, 0.989,-0.225, 0.985,-0.250, 0.981,-0.275,
                0.978,-0.300, 0.976,-0.322, 0.974,-0.343, 0.973,-0.365, 0.973,-0.385, 0.620,-0.434, 0.515,-0.434, 0.464,-0.429, 0.444,-0.420, 0.425,-0.411,
                0.402,-0.395]
        }
        LockWall { only: "right" }
        LockWall { only: "left"; holes: [frame.lockRoom] }
        // seat of the barrel
        Milled { nose: 100; corners: 0.012; bevel: 0.001; section: [0.044,-1.12, 0.044,0.020].concat(frame.within.slice(4))
            outline: [-0.262,0.066, -0.16,0.088, -0.012,0.104, -0.012,-0.304, -0.040,-0.302, -0.080,-0.296, -0.112,-0.288, -0.137,-0.279, -0.160,-0.268,
                -0.180,-0.256, -0.199,-0.242, -0.216,-0.226, -0.230,-0.208, -0.242,-0.190, -0.250,-0.173, -0.256,-0.157, -0.259,-0.137, -0.262,-0.110] }
        // top strap
        Milled { nose: 100; corners: 0.01; bevel: 0.005; section: frame.within
            outline: [-0.13,0.080, -0.10,0.100, -0.02,0.113, 0.20,0.1170, 0.41,0.1150, 0.45,0.104, 0.465,0.080] }
        Block { material: "engraved"; width: 0.020; bevel: 0.001; corners: [0.02,0.112, 0.39,0.1175] } // along which one sights
        Extrusion { width: 0.12; bevel: 0.01; outline: [0.41,-0.34, 0.41,-0.385, 0.47,-0.42, 0.64,-0.43, 0.64,-0.34] }
        Extrusion { // trigger guard, forged in one with it
            width: 0.100; bevel: 0.013; round: 0.10
            outline: [-0.06,-0.285, -0.010,-0.312, 0.024,-0.360, 0.043,-0.440, 0.076,-0.524, 0.149,-0.590, 0.250,-0.617, 0.354,-0.609, 0.437,-0.566,
                0.494,-0.508, 0.542,-0.470, 0.600,-0.450, 0.55,-0.36, 0.30,-0.30]
            holes: [0.064,-0.316, 0.070,-0.380, 0.080,-0.450, 0.112,-0.516, 0.174,-0.565, 0.252,-0.587, 0.343,-0.580, 0.415,-0.542, 0.463,-0.488, 0.488,-0.444,
                0.42,-0.411, 0.355,-0.362, 0.270,-0.334]
        }
        // the grip's right half
        Extrusion { width: 0.05; middle: -0.045; bevel: 0.010; round: 0.04
            outline: [0.520,-0.380, 0.900,-0.300, 0.945,-0.420, 1.055,-0.720, 1.119,-1.000, 1.100,-1.050, 0.740,-1.100, 0.700,-1.020, 0.620,-0.740,
                0.550,-0.520] }
        // its inner side, where the magazine lies: milled lighter, with the screws of its wood
        Pressed { position: "0,-0.1,0"; y: 0.0805; out: -0.010; soft: 0.010; round: 0.05
            outline: [0.64,-0.50, 0.880,-0.455, 0.985,-0.745, 1.035,-0.985, 0.790,-1.015, 0.725,-0.80] }
        Node {
            position: "0,-0.1,0"
            ScrewHead { x: 0.765; z: -0.56; wall: 0.079; r: 0.024; shank: 0.02; tall: 0.010 }
            ScrewHead { x: 0.925; z: -0.93; wall: 0.079; r: 0.024; shank: 0.02; tall: 0.010 }
        }
        // closes them all round
        Strip { width: 0.100; thickness: 0.028; round: 0.08
            path: [0.968,-0.200, 0.960,-0.330, 0.964,-0.410, 1.001,-0.520, 1.068,-0.700, 1.128,-0.990, 1.128,-1.040, 1.085,-1.053, 0.755,-1.098, 0.724,-1.085,
                0.708,-1.03, 0.632,-0.76, 0.566,-0.53, 0.562,-0.445, 0.600,-0.39] }
        ScrewHead { x: 0.335; z: -0.275; wall: 0.0725; r: 0.024; shank: 0.16 }
        ScrewHead { x: 0.90; z: -0.24; wall: 0.078; r: 0.024; shank: 0.16 }
        ScrewHead { x: 0.50; z: -0.392; wall: 0.081; r: 0.022; shank: 0.16 }
        Pressed { y: 0.084; bothSides: true; line: [0.44,-0.030, 0.815,-0.030]; width: 0.020; out: -0.007; soft: 0.006 } // milled along the slide's way
        Marking { text: "LANDSTAD"; x: 0.845; z: -0.140; y: 0.0845; height: 0.016 }
        Marking { text: "PATENT 1900"; x: 0.845; z: -0.175; y: 0.0845; height: 0.014 }
        Marking { text: "HALVARD LANDSTAD"; x: 0.70; z: -0.160; y: -0.0845; height: 0.016 }
        Marking { text: "KRISTIANIA  No 1"; x: 0.70; z: -0.200; y: -0.0845; height: 0.014 }
        Node { id: port; position: "0.66,0,0.05"; angles: "12,0,0" }
        Loft {
            id: rightGrip
            material: "wood"; checkered: true; position: "0,-0.082,0"; widths: [0.03, 0.055, 0.060, 0.060, 0.05]; oval: [0.8, 0.9, 0.95, 0.95, 0.85]; round: 0.3
            bevel: 0.02
            top: [0.942,-0.388, 0.980,-0.500, 1.068,-0.750, 1.114,-1.000, 1.113,-1.030]
            bottom: [0.577,-0.452, 0.585,-0.56, 0.650,-0.80, 0.723,-1.03, 0.736,-1.068]
        }
        Node {
            id: barrel
            Lathe { material: "rustblue"; profile: [-0.004,0.042, -0.004,0.066, -0.16,0.0665, -0.262,0.0665, -0.290,0.0665, -0.296,0.062, -0.330,0.0605,
                    -1.08,0.052, -1.10,0.047, -1.10,0.040] }
            // front sight
            Extrusion { material: "nitrided"; width: 0.022; round: 0.03; outline: [-1.06,0.045, -1.03,0.115, -0.98,0.120, -0.93,0.05] }
            Lathe { axis: -0.135; profile: [-0.24,0.02, -0.24,0.045, -0.34,0.045, -0.34,0.02] } // on which the tube is turned fast
        }
        // the hand, which turns the cylinder by half a turn
        DrivenPlate { by: trigger.pulled; at: "0.43,-0.04,-0.25"; slidesBy: "0,0,0.13"; width: 0.022; outline: [0.415,-0.33, 0.405,-0.20, 0.42,-0.18, 0.44,-0.32] }
        // its spring, which also takes the trigger home
        LeafSpring { by: trigger.pulled; bends: -8; width: 0.03; path: [0.62,-0.385, 0.5,-0.375, 0.385,-0.335, 0.365,-0.3] }
        DrivenPlate { // the disconnector: the slide, as it runs back, presses it off the sear
            by: slide.back; led: [0,0, 0.12,1]; at: "0.575,0.035,-0.22"; swings: [0,-14]
            width: 0.02; bevel: 0.005; round: 0.012
            outline: [0.558,-0.150, 0.586,-0.148, 0.604,-0.200, 0.605,-0.238, 0.590,-0.268, 0.560,-0.285, 0.475,-0.306, 0.472,-0.288, 0.538,-0.262,
                0.550,-0.238, 0.549,-0.205]
            ScrewHead { x: 0.575; z: -0.22; wall: 0.045; r: 0.019; shank: 0.1; tall: 0.008 } // on which it turns
        }
        // the sear's spring
        LeafSpring { by: trigger.pulled; led: [0.7,0, 1,1]; when: slide.Closed; bends: -6; width: 0.025
            path: [0.8,-0.375, 0.68,-0.372, 0.58,-0.335, 0.5,-0.318] }
        DrivenPlate { // the sear
            id: sear; by: trigger.pulled; led: [0.7,0, 1,1]; when: slide.Closed; at: "0.66,0,-0.30"; swings: [12,0] // else the disconnector has it
            width: 0.035; bevel: 0.006; round: 0.012
            outline: [0.468,-0.312, 0.472,-0.286, 0.540,-0.292, 0.620,-0.288, 0.650,-0.264, 0.684,-0.262, 0.716,-0.204,
                0.738,-0.208, 0.702,-0.300, 0.682,-0.330, 0.644,-0.334, 0.612,-0.318]
            ScrewHead { x: 0.66; z: -0.30; wall: 0.0175; r: 0.019; shank: 0.07; tall: 0.008 }
        }
    }

    // --- grip lock and magazine ---

    Toggle { // at the foot of the grip: turned down, it lets the magazine swing out
        id: gripLock; material: "rustblue"
        apart: "Open"
        lockedWhen: gripLock.Open && !magazine.On
        position: "1.00,0.06,-1.07"; soundToggle: "latchLight"
        Notch { name: "Closed"; at: 90; when: !magazine.Swinging }
        Notch { name: "Open"; at: 35 }
        Extrusion { width: 0.03; middle: 0.085; bevel: 0.008; round: 0.015
            outline: [0.78,-1.115, 0.79,-1.075, 0.98,-1.04, 1.02,-1.05, 1.02,-1.09, 0.98,-1.10] }
        Pin { x: 1.00; z: -1.07; radius: 0.025; from: 0.02; to: 0.11 }
    }
    Magazine { // the left half of the grip
        id: magazine
        mass: 0.15
        fittedAt: "0.80,0.02,-0.36"; seatRadius: 0.22
        Stretch { name: "Swinging"; to: "0.80,0.16,-0.38"; turnsTo: "35,0,0"; byItself: true; time: 0.35 }
        leavesWhen: gripLock.Open; fitsWhen: !plateLock1.Sliding
        sounds: "steelMagazine"; soundFallDown: "fallWood"
        Extrusion { material: "rustblue"; width: 0.095; middle: 0.03; bevel: 0.010; round: 0.02
            outline: [0.505,-0.385, 0.885,-0.345, 0.930,-0.420, 1.040,-0.700, 1.096,-0.990, 0.740,-1.070, 0.665,-0.820, 0.585,-0.580] }
        // lips
        Extrusion { width: 0.010; middle: 0.052; bothSides: true; bevel: 0.003; round: 0.01
            outline: [0.55,-0.40, 0.562,-0.305, 0.64,-0.295, 0.70,-0.258, 0.77,-0.242, 0.872,-0.242, 0.89,-0.36] }
        Loft {
            material: "wood"; position: "0,0.085,0"; widths: [0.03, 0.055, 0.060, 0.060, 0.05]; oval: [0.8, 0.9, 0.95, 0.95, 0.85]; round: 0.3; bevel: 0.02
            top: [0.942,-0.388, 0.980,-0.500, 1.068,-0.750, 1.114,-1.000, 1.113,-1.030]
            bottom: [0.577,-0.452, 0.585,-0.56, 0.650,-0.80, 0.723,-1.03, 0.736,-1.068]
        }
        Pressed { position: "0,0.085,0"; material: "wood"; checkered: true; y: 0.025; round: 0.03; out: 0.003
            outline: [0.922,-0.422, 0.952,-0.510, 1.039,-0.758, 1.084,-1.002, 1.084,-1.003, 0.757,-1.036, 0.751,-1.021, 0.679,-0.792, 0.615,-0.555,
                0.609,-0.477] }
        stack: RoundStack {
            id: stack
            position: "0.86,0,-0.30"
            capacity: 6; pitch: 0.105; lean: 16; room: 0.1; followerHeight: 0.15
            follower: Piece { // it reaches down between the lips, also in an empty magazine
                position: "0.86,0,-0.30"
                Extrusion { material: "steel"; width: 0.08; outline: [0.57,-0.24, 0.85,-0.24, 0.868,-0.305, 0.588,-0.335] }
            }
            coil: Component { MagazineCoil { from: -0.04; to: -0.28; wide: 0.05 } }
        }
    }

    // --- the side plate and the three keys that hold it: flush with each other, they look like one ---

    component Key: SlidingPart {
        material: "rustblue"; mass: 0.01; seatRadius: 0.12; tableAngles: "0,0,0"; sounds: "latchLight"
    }
    Key { // along the plate's lower edge; its latch turns aside under the finger
        id: plateLock1
        fittedAt: "0.56,0.095,-0.335"; Stretch { to: "0.56,0.103,-0.60" }
        freeWhen: magazine.Off
        Extrusion { width: 0.023; middle: 0.0735; bevel: 0.0015
            outline: [0.436,-0.356, 0.422,-0.350, 0.416,-0.336, 0.416,-0.3125, 0.714,-0.3125, 0.714,-0.336, 0.708,-0.350, 0.694,-0.356] }
        DrivenPlate { by: !plateLock1.On || plateLock1.held; at: "0.56,0.092,-0.335"; swings: [90,150]; material: "rustblue"; width: 0.022
            bevel: 0.004; corners: [0.545,-0.35, 0.575,-0.28] }
    }
    Condition { id: slideAtRest; when: slide.Closed || slide.Off }
    Key { // the rear one; half drawn, it strikes against a cocked striker
        id: plateLock2
        fittedAt: "0.695,0.095,-0.20"
        Stretch { name: "Lifting"; to: "0.695,0.099,-0.14" }
        Stretch { to: "0.695,0.103,0.26"; when: !striker.Cocked }
        freeWhen: slideAtRest; leavesWhen: !plateLock1.On; fitsWhen: plateLock1.Off && plate.On && !striker.Cocked
        Extrusion { width: 0.023; middle: 0.0735; bevel: 0.0015
            outline: [0.6785,-0.3115, 0.6785,-0.085, 0.694,-0.085, 0.708,-0.091, 0.714,-0.105, 0.714,-0.3115] }
    }
    Key { // the front one
        id: plateLock3
        fittedAt: "0.435,0.095,-0.20"; Stretch { to: "0.435,0.103,0.32" }
        fitsWhen: plate.On
        Extrusion { width: 0.023; middle: 0.0735; bevel: 0.0015
            outline: [0.4515,-0.3115, 0.4515,-0.085, 0.436,-0.085, 0.422,-0.091, 0.416,-0.105, 0.416,-0.3115] }
        TouchBox { position: "0.43,0,-0.20"; size: "0.07,0.25,0.22" }
    }
    SlidingPart { // it bears the stop of the slide, and the trigger's lever
        id: plate; material: "rustblue"; tableAngles: "180,0,0" // with its inside up
        mass: 0.05
        fittedAt: "0.565,0.085,-0.20"; seatRadius: 0.2
        Stretch { name: "Lifting"; to: "0.565,0.30,-0.20"; byItself: true; time: 0.25 }
        freeWhen: slideAtRest; leavesWhen: plateLock2.Off && plateLock3.Off
        soundOut: "coverOff"; soundIn: "coverOn"
        Block { width: 0.0145; middle: 0.07775; bevel: 0.0015; corners: [0.4525,-0.3115, 0.6775,-0.085] }
        Extrusion { width: 0.014; middle: 0.066; bevel: 0.003; round: 0.01 // milled out within its rim
            outline: [0.458,-0.306, 0.458,-0.090, 0.672,-0.090, 0.672,-0.306]; holes: [0.474,-0.290, 0.474,-0.106, 0.656,-0.106, 0.656,-0.290] }
        Extrusion { material: "steel"; width: 0.03; middle: 0.060; bevel: 0.005; round: 0.012
            outline: [0.494,-0.268, 0.486,-0.240, 0.498,-0.214, 0.524,-0.208, 0.636,-0.196, 0.652,-0.212, 0.646,-0.240, 0.540,-0.262, 0.520,-0.274] }
        Pin { x: 0.514; z: -0.240; from: 0.038; to: 0.07; radius: 0.015 }
    }

    // --- slide, springs, tube ---

    DrawnPart { // behind the slide, in the frame's rear
        id: recoilBack
        mass: 0.02
        fittedAt: "0.75,0,-0.165"; drawnTo: "1.15,0,-0.165"; seatRadius: 0.18
        leavesWhen: slide.Off; fitsWhen: slide.Off || plate.Off
        pushedHomeWhen: slide.held || !slide.Off
        soundOut: "springOut"; soundIn: "springIn"
        Lathe { material: "steel"; axis: -0.165; profile: [0.96,0, 0.96,0.032, 0.94,0.032, 0.94,0.012, 0.60,0.012, 0.60,0] }
        Spring { position: "0,0,-0.165"; from: 0.62; to: 0.94; radius: 0.024; wire: 0.006; turns: 14; pressedBy: backSpringEnd }
        TouchBox { position: "0.80,0,-0.165"; size: "0.36,0.25,0.17" }
        Driven { id: backSpringEnd; by: plate.On && slide.On && slide.back; position: "0.62,0,-0.165"; slidesTo: "0.84,0,-0.165" }
    }
    Carrier {
        id: slide
        mass: 0.25; rate: 400
        stroke: Way { from: "0.40,0,0"; to: "0.88,0,0" }
        fittedAt: "0.88,0,0"; Stretch { to: "1.03,0,0" }
        freeWhen: plate.Off && tube.Off; fitsWhen: plate.Off
        sprungWhen: (recoilFront.On && tube.On) || (recoilBack.On && plate.On)
        RearStop { at: 0.44; when: plateLock2.Between } // half drawn, that stands in its way
        lockedWhen: plate.Lifting
        sounds: "lightSlide"
        Rod { material: "steel"; bevel: 0.006; from: 0.395; to: 0.86; radius: 0.050 } // the bolt
        // its foot pushes the next round in
        Extrusion { material: "steel"; width: 0.07; bevel: 0.008; round: 0.01
            outline: [0.41,-0.13, 0.41,-0.03, 0.86,-0.03, 0.86,-0.11, 0.48,-0.11, 0.46,-0.175, 0.41,-0.175] }
        Milled { // its block behind the frame, grooved for the fingers
            nose: 100; corners: 0.02; bevel: 0.005; round: 0.014; section: [0.085,-0.12, 0.085,0.034, 0.074,0.066, 0.050,0.088]
            outline: [0.857,-0.1165, 0.857,0.075, 0.93,0.085, 1.03,0.060, 1.05,-0.02, 1.046,-0.095, 1.030,-0.1165]
            grooves: [].concat(...Array.from({length: 12}, (_, i) => [0.882 + 0.0118 * i,-0.094, 0.882 + 0.0118 * i,0.028, 0.006])); depth: 0.004
        }
        Extrusion { width: 0.09; bevel: 0.006; round: 0.01; outline: [0.88,0.07, 0.89,0.125, 0.92,0.125, 0.92,0.07] } // rear sight
        Block { material: "engraved"; width: 0.020; bevel: 0.001; corners: [0.892,0.100, 0.923,0.1255] }
        PiecePlate { id: extractor; at: "0.52,0,0.055"; swings: [10,2]
            outline: [0.355,0.045, 0.355,0.080, 0.40,0.085, 0.62,0.068, 0.62,0.050, 0.39,0.062, 0.375,0.045] }
        Spring { from: 0.90; to: 1.02; radius: 0.024; wire: 0.006; turns: 7; pressedBy: strikerTail }
        Hammer { // the striker: drawn by the slide, held by the sear
            id: striker
            touchable: false
            position: "0.80,0,0"; slidesTo: "0.90,0,0"
            fires: feed
            cam: [0,0, 0.3,0.09]
            Sear { state: Hammer.Cocked; at: 0.08; when: !trigger.trips && plate.On && !slide.Off }
            soundMisFire: "soundDryFire"
            Node { id: strikerTail; position: "0.90,0,0" }
            Lathe { material: "steel"; profile: [0.90,0, 0.90,0.030, 0.82,0.030, 0.82,0.014, 0.42,0.012, 0.41,0.005, 0.386,0.005, 0.386,0] }
        }
    }
    DrawnPart { // in the tube below the barrel
        id: recoilFront
        mass: 0.02
        fittedAt: "-0.30,0,-0.135"; drawnTo: "-0.45,0,-0.135"; seatRadius: 0.18
        freeWhen: tube.Off
        pushedHomeWhen: tube.held
        soundOut: "springOut"; soundIn: "springIn"
        Lathe { material: "steel"; axis: -0.135; profile: [-0.25,0, -0.25,0.014, -0.76,0.014, -0.76,0.028, -0.78,0.028, -0.78,0] }
        Spring { position: "0,0,-0.135"; from: -0.35; to: -0.76; radius: 0.024; wire: 0.006; turns: 20; pressedBy: frontSpringEnd }
        Driven { id: frontSpringEnd; by: slide.back; when: slide.On && tube.On; position: "-0.35,0,-0.135"; slidesTo: "-0.60,0,-0.135" }
    }
    SlidingPart { // turned off its seat, it comes out to the front
        id: tube
        mass: 0.05
        fittedAt: "-0.34,0,-0.135"; seatRadius: 0.2
        Stretch { name: "Twisting"; to: "-0.80,0,-0.135"; turnsTo: "180,0,0"; byItself: true; time: 0.6 }
        Stretch { to: "-0.85,0,-0.135"; letGo: Stretch.Onward; time: 0.05 }
        freeWhen: slide.Closed; fitsWhen: !recoilFront.Between
        soundUnlock: "latchLight"; soundOut: "soundOut2"; soundIn: "soundIn1"; soundHome: "latchHeavy"
        Lathe { axis: -0.135; profile: [-0.30,0.032, -0.30,0.054, -0.80,0.054, -0.82,0.046, -0.82,0] }
        Lathe { axis: -0.135; flutes: 20; bevel: 0.003; profile: [-0.70,0.05, -0.70,0.060, -0.80,0.060, -0.80,0.05] }
        Release { // by its front end a finger draws the slide back
            id: tubeEnd; handsTo: slide; lockedWhen: !tube.On
            position: "-0.80,0,-0.135"
            TouchBox { position: "-0.82,0,-0.135"; size: "0.05,0.13,0.13" }
        }
    }

    // --- cylinder and lockwork ---

    Trigger {
        id: trigger; material: "rustblue"
        position: "0.335,0,-0.275"; swings: [100,68]
        blockedWhen: !feed.Empty && (trigger.Released || trigger.pulled < 0.2); blockedFraction: 0.19 // a round on its way stands between chamber and magazine
        disconnectsWhen: !slide.Closed || plate.Off
        pushedBack: cylinder.pastChamber; pushedFraction: 0.06 // a cylinder turned by hand draws it back a little
        Extrusion { width: 0.05; bevel: 0.014; round: 0.02
            outline: [0.290,-0.260, 0.335,-0.227, 0.385,-0.245, 0.403,-0.316, 0.401,-0.379, 0.385,-0.437, 0.353,-0.487, 0.317,-0.518, 0.295,-0.511,
                0.303,-0.491, 0.329,-0.462, 0.341,-0.419, 0.337,-0.370] }
    }
    Landstad1900Cylinder {
        id: cylinder; material: "steel"
        fingerWay: "0,0,0.12"; toNext: true
        mass: 0.15; seatRadius: 0.2
        fittedAt: "0,0,-0.075"
        Stretch { name: "Lifting"; to: "0,0.30,-0.075"; byItself: true; time: 0.35 } // out of the frame's window
        hand: trigger.pulled; led: [0.2,0, 0.75,1] // not while the trigger stands blocked
        turnsWhen: feed.Empty && trigger.pulled < 0.1 && !slide.Off
        freeWhen: slide.Off && feed.Empty
        soundFallDown: "fallSteelHeavy"; soundOut: "soundOut3"; soundIn: "soundIn1"
        Rod { bevel: 0.006; from: 0.004; to: 0.372; radius: 0.0625; count: 2; step: "0,0,-0.150" } // two chambers over each other
        Block { width: 0.062; bevel: 0.004; corners: [0.010,-0.125, 0.366,-0.025] } // joined by a web, which lies deep between them
        Rod { from: 0.338; to: 0.374; radius: 0.0660; count: 2; step: "0,0,-0.150" } // at the rear a rim round both joins them
        Extrusion { width: 0.096; bevel: 0.012; round: 0.01; outline: [0.338,-0.130, 0.338,-0.020, 0.374,-0.020, 0.374,-0.130] }
        // the stop's notches
        Pressed { y: 0.0625; bothSides: true; line: [0.250,0, 0.290,0]; width: 0.020; out: -0.008; soft: 0.006; count: 2; step: "0,0,-0.150" }
        Rod { axis: -0.075; bevel: 0.003; from: 0; to: 0.381; radius: 0.022 }
        Chambers {
            id: rounds
            position: "0.385,0,-0.075"
            count: 2; radius: 0.075; travel: 0.35; firingEmpty: [0, 1]; carried: 2
            inLineWhen: cylinder.On; muzzleSpeed: 300
        }
    }

    Cases {}
    Shot { sound: "shotRevolver"; flash: 0.7; from: "-0.05,0,0"; muzzle: "-1.10,0,0" }
    Landstad1900Feed {
        id: feed; face: "0.385,0,0"
        reachesRoundsWhen: cylinder.Off || (feed.hasRoom && cylinder.On); fallsOutWhen: cylinder.Off // through its empty window
        feedWay: Way { from: "0.86,0,-0.30"; to: "0.62,0,-0.21"; then: "0.385,0,-0.15" } // lips .. ramp .. lower chamber
        chamberWay: Way { from: "0.385,0,0"; to: "0.84,0,0" }
        lipsAngle: "0,0,0"; rampAngle: "0,12,0"; muzzleSpeed: 300
    }
    AmmoBox { position: "-1.9,-0.07,1.05" }

    GameController {
        id: gun
        TakeApart {
            still: rounds.Empty && feed.Empty
            Step { brings: magazine.Off && gripLock.Open; still: feed.RoundBelow && bullet.Unfired; ignores: rounds }
            Step { name: "chambers checked"; reaches: rounds.Empty && feed.Empty; still: bullet.Unfired; shows: [cylinder, slide] }
            Step { name: "plate off"; brings: plateLock1.Off && plateLock2.Off && plateLock3.Off && plate.Off; ignores: [tube, recoilFront]
                shows: [striker, plateLock3, plateLock1, plateLock2, plate] }
            Step { name: "slide off"; brings: tube.Off && recoilFront.Off && slide.Off && recoilBack.Off && cylinder.Off }
        }
        PutTogether {
            still: rounds.Empty && feed.Empty
            Step { name: "slide on"; brings: cylinder.On && recoilBack.On && slide.On && recoilFront.On && tube.On }
            Step { name: "plate on"; brings: plate.On && plateLock3.On && plateLock2.On && plateLock1.On }
            Step { brings: magazine.On && gripLock.Closed }
        }
        SeeThrough { when: gun.detaching && magazine.Off && rounds.Loaded; glass: cylinder }
        SeeThrough { level: 1; glass: [frame, magazine]; edges: [rightGrip, plateLock1, plateLock2] }
        SeeThrough { level: 2; edges: [barrel, plate, slide, cylinder] }
    }
}
