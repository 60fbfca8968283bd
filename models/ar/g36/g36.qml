import Armourer

// 999 mm from muzzle (x -2.55) to butt plate. The bore lies at z 0, the closed bolt's face at x 0. Three pins, all alike,
// hold grip, magazine housing and handguard in a receiver of polymer.
ModelScene {
    cartridge: "5.56x45";
    RootDetail {
        id: receiver; material: "polymer"
        Node {
            id: body
            // a shell whose flat sides are planed off broadly above a rib; it is open below, and in the middle for the charging handle
            component Wall: Milled {
                section: [0.104,-0.115, 0.123,-0.080, 0.123,0.070, 0.084,0.186, 0.080,0.5]; thickness: 0.018; corners: 0.015; round: 0.05; bevel: 0.005
                outline: [-0.33,-0.09, -0.33,0.182, 1.24,0.182, 1.24,-0.112, 0.40,-0.112, -0.10,-0.10]
            }
            Wall { only: "left" }
            Wall { only: "right"; holes: [[0.03,-0.05, 0.03,0.06, 0.46,0.06, 0.46,-0.05]] }
            Sheet { from: -0.33; to: 1.24; thickness: 0.016; round: 0.01; path: [-0.082,0.181, -0.03,0.195] }
            Sheet { from: -0.33; to: 1.24; thickness: 0.016; round: 0.01; path: [0.082,0.181, 0.03,0.195] }
            Block { width: 0.07; bevel: 0.004; corners: [0.70,0.18, 1.24,0.20] }
            Block { width: 0.07; bevel: 0.004; corners: [-0.33,0.18, -0.14,0.20] }
            Milled { nose: 100; section: [0.112,0, 0.112,0.070, 0.076,0.180]; outline: [-0.325,0, -0.325,0.178, -0.27,0.178, -0.27,0]
                holes: [[-0.34,0.065, -0.34,0.13, -0.26,0.13, -0.26,0.065]] }
            // a field that lies deeper
            Pressed { y: 0.120; bothSides: true; outline: [0.56,-0.050, 0.56,0.046, 1.19,0.046, 1.19,-0.030, 0.98,-0.050]; round: 0.012; out: -0.012
                soft: 0.006 }

            Marking { text: "G36  Kal. 5,56 mm x 45"; x: 0.30; z: 0.01; y: 0.1212; height: 0.015 }
            Marking { text: "83-021497"; x: 0.86; z: 0.0; y: 0.1112; height: 0.016 }
            // its floor, before the magazine's housing
            Extrusion { width: 0.206; bevel: 0.012; outline: [-0.330,-0.122, -0.330,-0.088, -0.115,-0.088, -0.132,-0.122] }
            Block { width: 0.020; middle: 0.121; bevel: 0.004; round: 0.008; corners: [-0.25,0.060, 1.16,0.080] } // ribs along its sides
            Block { width: 0.020; middle: -0.121; bevel: 0.004; round: 0.008; corners: [-0.25,0.066, 1.16,0.084] }
            // turns the cases aside
            Extrusion { width: 0.05; middle: -0.125; bevel: 0.02; round: 0.02; outline: [0.48,-0.05, 0.48,0.06, 0.58,0.05, 0.62,-0.04] }
            // the pins' holes
            Pin { material: "engraved"; x: 1.03; z: -0.075; profile: [0,0, 0,0.021, 0.124,0.021, 0.124,0] }
            Pin { material: "engraved"; x: 0.50; z: -0.085; profile: [0,0, 0,0.021, 0.124,0.021, 0.124,0] }
            Pin { material: "engraved"; x: -0.26; z: -0.055; profile: [0,0, 0,0.021, 0.124,0.021, 0.124,0] }
        }
        Node { // the carrying handle ends in the sights: a telescope, and a red dot above it
            id: handle
            Milled { // a bar with planed shoulders on two feet; in front it is narrower
                nose: 100; corners: 0.05; round: 0.05; bevel: 0.011
                section: [0.088,0.15, 0.080,0.285, 0.080,0.362, 0.040,0.452]
                outline: [-0.42,0.15, -0.350,0.300, -0.285,0.395, -0.215,0.418, 0.41,0.440, 1.19,0.452, 1.19,0.17]
                holes: [[-0.275,0.198, -0.225,0.272, -0.165,0.308, -0.100,0.318, 0.45,0.326, 0.56,0.312, 0.70,0.205]]

            }
            Pressed { y: 0.074; bothSides: true; line: [-0.10,0.362, 0.36,0.368]; width: 0.026; out: -0.007; soft: 0.008 } // hollowed for the fingers
            // nothing rolls in between it and the table, where no finger finds it
            Extrusion { material: "blued"; visible: false; width: 0.27; outline: [-0.15,0.31, -0.15,0.41, 1.15,0.47, 1.15,0.22, 0.62,0.22] }
            Milled { // the telescope's clamp, on its end
                material: "nitrided"; nose: 100; section: [0.088,0.215, 0.088,0.300, 0.076,0.322]; corners: 0.010; round: 0.02; bevel: 0.006
                outline: [0.790,0.215, 0.735,0.322, 1.205,0.322, 1.205,0.215]
            }
            Milled { // its housing widens from the eye toward the light
                material: "nitrided"; nose: 100; corners: 0.010; round: 0.012; bevel: 0.005; section: [0.060,0.306, 0.096,0.342, 0.100,0.446, 0.066,0.499]
                outline: [0.470,0.404, 0.470,0.484, 0.500,0.496, 0.760,0.498, 1.160,0.474, 1.160,0.308, 0.690,0.316, 0.575,0.388]
            }
            // its drums' housing
            Milled { material: "nitrided"; nose: 100; section: [0.101,0.345, 0.107,0.352, 0.107,0.436, 0.100,0.446]; corners: 0.006; round: 0.018
                bevel: 0.005; outline: [0.850,0.345, 0.850,0.446, 1.030,0.446, 1.030,0.345] }
            ScrewHead { material: "parkerised"; x: 1.120; z: 0.268; wall: 0.088; r: 0.022; drive: "hex" } // its clamp's screws
            ScrewHead { material: "parkerised"; x: 0.860; z: 0.268; wall: 0.088; r: 0.022; drive: "hex" }
            Marking { text: "HENSOLDT 3x"; x: 0.700; z: 0.415; y: 0.1; height: 0.013 }
            Milled { // the red dot's housing stands on the scope's, a lower box with a window at either end
                material: "nitrided"; nose: 100; section: [0.066,0.47, 0.066,0.556, 0.044,0.592]; corners: 0.006; round: 0.010; bevel: 0.004
                outline: [0.56,0.47, 0.552,0.548, 0.585,0.592, 0.86,0.592, 1.00,0.548, 1.06,0.530, 1.08,0.47]
            }
            Extrusion { material: "lens"; width: 0.090; bevel: 0.004; outline: [0.562,0.502, 0.556,0.545, 0.580,0.576, 0.595,0.576, 0.580,0.502] }
            Lathe { axis: 0.405; profile: [0.455,0.05, 0.455,0.068, 0.60,0.068] }
            Rod { material: "lens"; axis: 0.405; from: 0.485; to: 0.50; radius: 0.055 }
            Lathe { material: "rubber"; axis: 0.39; profile: [1.15,0.05, 1.15,0.080, 1.205,0.080, 1.212,0.088, 1.252,0.090, 1.262,0.082, 1.262,0.055] }
            Rod { material: "lens"; axis: 0.39; from: 1.20; to: 1.215; radius: 0.055 }
            Pin { material: "nitrided"; x: 0.94; z: 0.396; flutes: 30; depth: 0.003; bevel: 0.005; radius: 0.037; from: 0.07; to: 0.132 }
            Pin { material: "nitrided"; x: 0.72; z: 0.535; bevel: 0.005; flutes: 18; depth: 0.002; radius: 0.026; from: 0.05; to: 0.088 } // battery
        }
        Node {
            id: barrel; material: "nitrided"
            Lathe { material: "steel"; profile: [0.045,0.052, 0.045,0.072, -0.10,0.072, -0.10,0.045] } // its extension takes the bolt's lugs
            Lathe { profile: [-0.10,0.045, -0.10,0.066, -0.34,0.066, -0.35,0.052, -1.58,0.046, -1.72,0.045, -1.73,0.042, -2.36,0.041, -2.36,0.0145,
                    -0.03,0.0145] }
            Extrusion { width: 0.085; bevel: 0.012; round: 0.015; outline: [-1.60,-0.05, -1.60,0.125, -1.72,0.125, -1.76,0.055, -1.76,-0.05] } // gas block
            Lathe { material: "blued"; axis: 0.088; profile: [-1.60,0.02, -1.60,0.034, -1.55,0.034, -1.55,0.019] }
            Extrusion { width: 0.04; bevel: 0.006; round: 0.01; outline: [-1.80,-0.03, -1.80,-0.085, -1.90,-0.085, -1.93,-0.03] } // bayonet lug
            Lathe { profile: [-2.02,0.03, -2.02,0.052, -2.05,0.052, -2.05,0.03]; count: 2; step: "-0.17,0,0" } // for rifle grenades
            Birdcage { id: flashHider; muzzle: -2.55 }
        }
        Node { id: port; position: "0.24,-0.20,0.03"; angles: "75,0,0" }
        PinHole { id: rearHole; position: "1.03,0,-0.075"; fitsWhen: grip.On && spring.On }
        PinHole { id: middleHole; position: "0.50,0,-0.085"; fitsWhen: grip.On && magazineHousing.On }
        PinHole { id: frontHole; position: "-0.26,0,-0.055"; fitsWhen: handguard.On }
    }

    FoldingPart { // folded, it lies along the right side, out of the way of what leaves through the rear
        id: stock; material: "polymer"
        startsOpen: true; apartOpen: false
        foldsWhen: spring.Between || carrier.Leaving
        lockedWhen: stock.Folded && receiver.turnedOver; blocked: receiver.turnedOver
        position: "1.28,-0.12,0"; homeAngles: "0,0,180"; endAngles: "0,0,0"; sounds: "stockFold"
        Milled { // a frame with planed edges
            nose: 100; corners: 0.03; round: 0.04; bevel: 0.010
            section: [0.074,-0.50, 0.086,-0.25, 0.088,-0.02, 0.084,0.075, 0.048,0.165]
            outline: [1.292,0.165, 1.38,0.165, 1.46,0.143, 2.10,0.135, 2.38,0.145, 2.38,-0.50, 2.10,-0.400, 1.58,-0.18, 1.42,-0.135, 1.292,-0.12]
            holes: [[1.535,-0.05, 1.60,0.03, 2.10,0.02, 2.165,-0.03, 2.165,-0.305, 2.11,-0.330, 1.62,-0.115]]
            // here the pins wait while one cleans the rifle
            slots: [1.42,0.09, 1.42,0.09, 0.040, 1.50,0.08, 1.50,0.08, 0.040, 2.24,-0.10, 2.24,-0.10, 0.040, 2.24,-0.20, 2.24,-0.20, 0.040]
            cuts: [1.58,0.050,-0.180, 2.38,0.050,-0.515, 1.90,0.084,-0.265]
        }
        Pressed { y: 0.084; bothSides: true; line: [1.66,0.078, 2.24,0.074]; width: 0.030; out: -0.008; soft: 0.008 }
        Pressed { y: 0.084; bothSides: true; line: [1.68,-0.178, 2.10,-0.362]; width: 0.022; out: -0.007; soft: 0.007 }
        // its hinge's flange is broader
        Milled { nose: 100; corners: 0.02; round: 0.010; bevel: 0.010; section: [0.108,-0.13, 0.108,0.110, 0.078,0.180]
            outline: [1.292,0.178, 1.350,0.174, 1.375,0.10, 1.375,-0.08, 1.350,-0.125, 1.292,-0.125] }
        Milled { material: "rubber"; nose: 100; corners: 0.02; round: 0.012; bevel: 0.012; section: [0.060,-0.51, 0.088,-0.44, 0.088,0.090, 0.056,0.155]
            outline: [2.372,0.152, 2.43,0.146, 2.45,0.11, 2.45,-0.46, 2.43,-0.505, 2.372,-0.510]; grooves: [2.412,0.11, 2.412,-0.47, 0.012] }
        Block { width: 0.05; middle: -0.115; bevel: 0.012; round: 0.02; corners: [1.20,-0.09, 1.36,0.15] } // its hinge
        PinHole { id: stockHole1; fitsWhen: gun.firing; position: "1.42,0,0.09" }
        PinHole { id: stockHole2; fitsWhen: gun.firing; position: "1.50,0,0.08" }
        PinHole { id: stockHole3; fitsWhen: gun.firing; position: "2.24,0,-0.10" }
        PinHole { id: stockHole4; fitsWhen: gun.firing; position: "2.24,0,-0.20" }
        HeldButton { material: "polymer"; x: 1.29; z: 0.04; radius: 0.035; from: 0.06; to: 0.12; by: stock.held }
    }

    RaisedWeapon { when: stock.Folded && !receiver.turnedOver; by: 0.2 } // it then lies on the folded stock
    RaisedWeapon { when: stock.openFraction && stock.foldedFraction; by: 2.2 } // the stock swings through below
    component LikePin: AnyHolePart {
        id: pin
        required property real x
        required property real z
        tableAngles: "0,0,90"; mass: 0.02; sounds: "pin"
        holes: [rearHole, middleHole, frontHole, stockHole1, stockHole2, stockHole3, stockHole4]
        fittedAt: Qt.vector3d(x, 0, z)
        Stretch { to: Qt.vector3d(pin.x, 0.36, pin.z); byItself: true }
        Pin { material: "parkerised"; x: pin.x; z: pin.z; profile: [-0.128,0, -0.128,0.019, 0.12,0.019, 0.122,0.027, 0.136,0.027, 0.136,0] }
    }
    LikePin { id: receiverPin1; hole: rearHole; x: 1.03; z: -0.075; tableAt: "2.5,0,-1.1" }
    LikePin { id: receiverPin2; hole: middleHole; x: 0.50; z: -0.085; tableAt: "2.5,0,-1.35" }
    LikePin { id: receiverPin3; hole: frontHole; x: -0.26; z: -0.055; tableAt: "2.5,0,-1.6" }

    SlidingPart {
        id: handguard; material: "polymer"
        tableAt: "-2.6,0,0.55"; mass: 0.25
        fittedAt: "-1.0,0,0"; seatRadius: 0.4
        Stretch { to: "-2.4,0,0"; letGo: Stretch.Onward; staysWhen: handguard.out < 0.9 } // let go further out, it goes on
        Stretch { name: "Free"; to: "-2.7,0,0.5"; fingerWay: "0,0,0.12"; letGo: Stretch.Onward } // the window has no room for its whole length
        leavesWhen: frontHole.Empty; fitsWhen: !operatingRod.Between
        Milled { // planes, hollow round the barrel, and narrower toward its nose
            corners: 0.05; round: 0.05; bevel: 0.008; thickness: 0.02
            section: [0.064,-0.157, 0.112,-0.100, 0.125,-0.045, 0.125,0.055, 0.074,0.162]
            outline: [-0.335,0.165, -1.50,0.150, -1.70,0.125, -1.70,-0.10, -1.62,-0.135, -1.50,-0.155, -0.42,-0.155, -0.335,-0.10]
            holes: [[-0.460,-0.025, -0.460,0.035, -0.605,0.035, -0.605,-0.025], [-0.655,-0.025, -0.655,0.035, -0.800,0.035, -0.800,-0.025],
                [-0.850,-0.025, -0.850,0.035, -0.995,0.035, -0.995,-0.025], [-1.045,-0.025, -1.045,0.035, -1.190,0.035, -1.190,-0.025],
                [-1.240,-0.025, -1.240,0.035, -1.385,0.035, -1.385,-0.025], [-1.435,-0.025, -1.435,0.035, -1.580,0.035, -1.580,-0.025]]
            cuts: [-1.38,0.125,0, -1.38,0.125,0.1, -1.60,0.113,0,   -1.54,0.1165,0, -1.54,0.1165,0.1, -1.70,0.088,0]
        }
        Strip { width: 0.124; thickness: 0.014; round: 0.03; path: [-1.692,-0.090, -1.615,-0.126, -1.49,-0.146, -0.43,-0.146, -0.346,-0.096] } // its floor
    }

    SlidingPart { // it hangs from its front edge, and swings down before it comes off
        id: magazineHousing; material: "polymer"
        tableAt: "0.13,0,-1.25"; allAngles: "0,20,0"; mass: 0.15
        fittedAt: "-0.13,0,-0.12"
        Stretch { name: "Open"; turnsTo: "0,38,0"; fingerWay: "0,0,-0.12"; letGo: Stretch.OuterEnd }
        Stretch { to: "-0.16,0,-0.29" }
        freeWhen: middleHole.Empty; leavesWhen: magazine.Off; closesWhen: middleHole.Empty
        Milled { // a box open above and below, whose mouth is stiffened by a rim
            thickness: 0.030; corners: 0.025; bevel: 0.009; section: [0.109,-0.40, 0.109,-0.345, 0.098,-0.330, 0.106,-0.200, 0.106,0.3]
            outline: [-0.13,-0.09, -0.10,-0.17, 0.02,-0.215, 0.035,-0.395, 0.46,-0.375, 0.555,-0.27, 0.555,-0.105, 0.45,-0.09]
        }
        Extrusion { width: 0.17; bevel: 0.004; outline: [0.025,-0.39, 0.02,-0.215, 0.05,-0.205, 0.055,-0.385] }
        Extrusion { width: 0.17; bevel: 0.004; outline: [-0.12,-0.10, -0.10,-0.165, 0.03,-0.215, 0.03,-0.185, -0.08,-0.14] }
        Extrusion { width: 0.17; bevel: 0.004; outline: [0.43,-0.375, 0.425,-0.12, 0.445,-0.12, 0.46,-0.37] }
        Pressed { y: 0.104; bothSides: true; line: [0.115,-0.290, 0.115,-0.195]; width: 0.030; out: -0.012; soft: 0.005; count: 5; step: "0.065,0,0" }
        PaddleCatch { id: magazineCatch; x: 0.515; z: -0.3; tip: -0.49; width: 0.08; material: "polymer" }
    }

    DrawnPart {
        id: grip; material: "polymer"
        tableAt: "1.22,0,-1.5"; mass: 0.4
        fittedAt: "0.75,0,-0.13"; drawnTo: "0.75,0,-0.36"; seatRadius: 0.35
        givesWay: 0.34
        leavesWhen: rearHole.Empty && middleHole.Empty
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        Milled { // walls open above
            thickness: 0.024; corners: 0.02; bevel: 0.010; section: [0.084,-0.275, 0.101,-0.225, 0.101,0.3]
            outline: [0.56,-0.05, 0.56,-0.27, 0.86,-0.27, 1.14,-0.22, 1.22,-0.13, 1.22,-0.05]
        }
        Pressed { y: 0.101; bothSides: true; line: [0.60,-0.078, 1.18,-0.078]; width: 0.014; out: -0.006; soft: 0.004 }
        Pin { x: 0.685; z: -0.125; bevel: 0.003; radius: 0.014; length: 0.206 } // axles of hammer and sears
        Pin { x: 1.06; z: -0.125; bevel: 0.003; radius: 0.014; length: 0.206 }
        Block { width: 0.17; corners: [0.56,-0.265, 0.59,-0.12] }
        Extrusion { width: 0.17; outline: [0.76,-0.265, 0.76,-0.235, 1.10,-0.20, 1.20,-0.12, 1.21,-0.15, 1.14,-0.225, 0.86,-0.265] }
        Extrusion { width: 0.05; bevel: 0.004; outline: [0.46,-0.07, 0.46,-0.10, 0.60,-0.12, 0.60,-0.07] } // its nose, through which the middle pin goes
        Node {
            id: gripBody
            Loft { // broad, with a shelf for the thumb
                bevel: 0.02; round: 0.05; oval: [0.7, 0.7, 0.6]; widths: [0.145, 0.145, 0.15, 0.16]
                top: [1.21,-0.16, 1.12,-0.235, 1.107,-0.32, 1.163,-0.50, 1.265,-0.725]
                bottom: [0.86,-0.24, 0.885,-0.34, 0.928,-0.42, 0.920,-0.46, 0.955,-0.58, 1.01,-0.79]
            }
            Pressed { material: "stippled"; checkered: true; y: 0.080; bothSides: true; out: -0.004; soft: 0.008; round: 0.03
                outline: [0.935,-0.34, 1.075,-0.31, 1.135,-0.50, 1.215,-0.695, 1.045,-0.75, 0.970,-0.53] }
        }
        Extrusion { // the guard is moulded in one with it
            width: 0.13; bevel: 0.012; round: 0.05
            outline: [0.548,-0.22, 0.552,-0.455, 0.560,-0.495, 0.576,-0.523, 0.599,-0.540, 0.631,-0.548, 0.84,-0.553, 1.0,-0.54, 1.05,-0.22]
            holes: [0.588,-0.262, 0.591,-0.450, 0.597,-0.476, 0.610,-0.495, 0.632,-0.506, 0.84,-0.510, 0.888,-0.506, 0.92,-0.492, 0.94,-0.42,
                0.895,-0.335, 0.872,-0.298, 0.835,-0.280, 0.80,-0.272]
        }
        TwoSidedMarking { text: "S"; x: 0.714; z: -0.128; y: 0.1015; height: 0.020 }
        TwoSidedMarking { finish: "red"; text: "E"; x: 0.706; z: -0.177; y: 0.1015; height: 0.020 }
        TwoSidedMarking { finish: "red"; text: "F"; x: 0.716; z: -0.243; y: 0.1015; height: 0.020 }
        Toggle {
            id: selector; material: "polymer"
            lockedWhen: !grip.On || trigger.held
            position: "0.86,0.10,-0.185"
            Notch { name: "Auto"; at: 5 }
            Notch { name: "Single"; at: 30 }
            Notch { name: "Safe"; at: 55 }
            // it rises toward its end
            component Wing: Loft { oval: [0.3, 0.5]; bevel: 0.007; round: 0.02; widths: [0.014, 0.018, 0.030, 0.040]
                top: [0.872,-0.157, 0.834,-0.170, 0.790,-0.192, 0.724,-0.217]; bottom: [0.888,-0.200, 0.848,-0.215, 0.804,-0.230, 0.740,-0.257] }
            Node { position: "0,0.116,0"; Wing {} }
            Node { position: "0,-0.116,0"; Wing {} }
            // by its middle a finger turns it
            Extrusion { visible: false; width: 0.014; middle: 0.110; bothSides: true
                outline: [0.902,-0.205, 0.884,-0.145, 0.80,-0.178, 0.735,-0.222, 0.748,-0.250, 0.81,-0.232] }
            Pin { x: 0.86; z: -0.185; bevel: 0.005; radius: 0.031; length: 0.256 }
        }
        SelectorDetent { tip: "0.86,0.04,-0.219" }
        BentTrigger {
            id: trigger
            lockedWhen: !grip.On || selector.held
            blockedWhen: selector.Safe; blockedFraction: 0.08
            x: 0.742; z: -0.21; tip: -0.434; material: "polymer"
            Block { material: "steel"; width: 0.04; bevel: 0.006; corners: [0.62,-0.22, 0.79,-0.18] }
        }
        SelectiveHammer { id: hammer; pinX: 0.685; pinZ: -0.095; carrierReachesWhen: grip.On; strikesWhen: grip.On && bolt.On && striker.On }
        DrivenPlate {
            id: sear; by: trigger.pulled; at: "0.72,0,-0.16"; swings: [30,24]; width: 0.05; outline: [0.66,-0.165, 0.66,-0.135, 0.81,-0.125, 0.81,-0.153]
            Pin { x: 0.72; z: -0.155; radius: 0.010; length: 0.15 }
        }
        SelectiveSears { id: autoSear; pinX: 0.685; pinZ: -0.095 }
    }

    Condition { id: rearOpen; when: rearHole.Empty && stock.Folded } // the return spring then comes out behind
    SlidingPart { // its back plate rests in the receiver: tipped up, it lets go
        id: spring; material: "polymer"
        tableAt: "2.1,0,0.5"; allAngles: "0,90,0"; mass: 0.1
        fittedAt: "0.28,0,0.085"; seatRadius: 0.35
        Stretch { name: "Unhooked"; turnsTo: "0,88,0"; fingerWay: "0.1,0,0.06"; letGo: Stretch.Home }
        Stretch { name: "Pressed"; to: "0.38,0,0.085"; letGo: Stretch.OuterEnd } // its coil pushes it out so far
        Stretch { to: "1.25,0,0.085" }
        freeWhen: rearOpen; leavesWhen: !carrier.fliesBack && !carrier.held && !carrier.caught
        fitsWhen: carrier.On; closesWhen: !carrier.caught
        thrownOffWhen: bullet.leaves && rearOpen
        soundIn: "springIn"; soundOut: "springOut"; soundFallDown: "fallSteelLight"
        Rod { material: "steel"; axis: 0.085; from: 0.12; to: 1.16; radius: 0.011 }
        Block { width: 0.17; bevel: 0.010; corners: [1.14,-0.045, 1.25,0.165] }
        Block { width: 0.225; bevel: 0.012; round: 0.02; corners: [1.243,-0.115, 1.29,0.175] } // closes the receiver
        Lathe { material: "rubber"; axis: 0.0; profile: [1.10,0.016, 1.10,0.035, 1.16,0.035, 1.16,0.016] } // stops the carrier; the firing pin enters it
        DrivenPoint { id: coilEnd; follows: springSeat; followsWhen: !spring.Off && carrier.On; at: "0.22,0,0.085"; slidesFrom: "0.12,0,0.085"
            slidesTo: "0.80,0,0.085" }
        Spring { from: 0.22; to: 1.14; axis: 0.085; radius: 0.020; wire: 0.007; turns: 44; pressedBy: coilEnd }
    }

    StrokeRod { // pushed back against its spring, its front comes up out of the piston
        id: operatingRod; material: "steel"
        tableAt: "-0.3,0,0.85"; allAngles: "0,90,0"; mass: 0.06; seatRadius: 0.4
        x: 0.04; axis: 0.088; travel: 0.06; pushes: 0.12; taken: [-1.33, -0.37]
        profile: [0.055,0, 0.055,0.016, -0.30,0.016, -0.31,0.012, -1.33,0.012, -1.34,0.019, -1.40,0.019, -1.40,0]
        Stretch { name: "Lifted"; turnsTo: "0,96,0"; fingerWay: "-0.1,0,0.1"; letGo: Stretch.Onward }
        Stretch { to: "-0.70,0,0.45"; fingerWay: "-0.3,0,0.35"; letGo: Stretch.Onward }
        freeWhen: handguard.Off; leavesWhen: !carrier.fliesBack; fitsWhen: piston.Off || piston.out < 0.3
        Lathe { axis: 0.088; profile: [-0.62,0.011, -0.62,0.025, -0.63,0.025, -0.63,0.011] } // its spring stands between this and the receiver
        Coil { by: operatingRod.back; from: -0.36; to: -0.62; pressedTo: -0.42; axis: 0.088; radius: 0.02; wire: 0.006; turns: 14 }
    }
    StrokeRod {
        id: piston; material: "steel"
        handsTo: operatingRod; handsWhen: piston.On && !operatingRod.Off // which stands behind it
        tableAt: "-1.0,0,0.55"; mass: 0.03; seatRadius: 0.25
        x: -1.5; axis: 0.088; travel: 0.06; pushes: 0.12; taken: [-1.57, -1.39]; profile: [-1.40,0, -1.40,0.025, -1.46,0.025, -1.465,0.018, -1.60,0.018, -1.60,0]
        Stretch { to: "-1.26,0,0.10"; fingerWay: "0.1,0,0"; letGo: Stretch.OuterEnd; staysWhen: !bullet.flies; time: 0.04 } // as far as a shot drives it
        Stretch { name: "Free"; to: "-1.22,0,0.40"; fingerWay: "0.1,0,0.05" }
        freeWhen: handguard.Off; fitsWhen: operatingRod.Off
        pushedHomeWhen: operatingRod.On || (operatingRod.held && !operatingRod.Off)
        pushedOutWhen: operatingRod.Off && bullet.kicks // nothing brings it home again
        Lathe { axis: 0.088; profile: [-1.54,0.017, -1.54,0.0195, -1.55,0.0195, -1.55,0.017]; count: 3; step: "-0.015,0,0" }
    }

    TallCarrier {
        id: carrier; half: 0.065; top: 0.155
        Pin { material: "engraved"; x: 0.22; z: 0; radius: 0.019; from: 0.05; to: 0.061; count: 2; step: "0.275,0.006,-0.026" } // the holes of its two pins
        lockedWhen: spring.held && !carrier.Off
        tableAt: "2.3,0,-0.45"
        handle: chargingHandle; stroke: Way { from: "0.45,0,0"; to: "0.92,0,0" }
        rate: 750; sprungWhen: !spring.Off && !spring.Sliding; thrownBackWhen: operatingRod.On && piston.On
        Catch { at: 0.89; when: boltCatch.Up && grip.On }
        fittedAt: "0.92,0,0"; seatRadius: 0.4; Stretch { to: "1.6,0,0" }
        freeWhen: stock.Folded && spring.Off; thrownOffWhen: carrier.hitsRear && stock.Folded && spring.Off
        fitsWhen: (boltPin.On && ((striker.On && firingPinRetainer.On) || (striker.Off && firingPinRetainer.Off))) || (bolt.Off && striker.Off)
        Block { width: 0.17; bevel: 0.006; corners: [0.10,0.06, 0.59,0.085] } // its rails
        Node { id: springSeat; position: "0.22,0,0.085" }
        Block { width: 0.05; bevel: 0.006; round: 0.01; corners: [0.14,0.15, 0.20,0.207] }
        FoldingPart { // the charging handle folds out to the side from which one sees it
            id: chargingHandle
            lockedWhen: true // a finger there has the carrier
            opensWhen: carrier.held && carrier.On && spring.On; foldsWhen: true // by its spring
            position: "0.17,0,0.222"; homeAngles: "0,0,0"; endAngles: "90,0,0"; sounds: "latchLight"
            DrivenPlate { // flat on the receiver
                by: receiver.turnedOver && carrier.held && carrier.On && spring.On; at: "0.17,0,0.222"; homeAngles: "0,0,0"; endAngles: "-179,0,0"
                material: "polymer"; width: 0.055; bevel: 0.008; round: 0.02; outline: [-0.15,0.206, -0.15,0.228, -0.11,0.240, 0.20,0.240, 0.215,0.206]
                Block { width: 0.08; bevel: 0.006; round: 0.012; corners: [-0.15,0.206, -0.08,0.236] }
                Rod { material: "blued"; position: "0.17,0,0.225"; angles: "0,90,0"; from: -0.018; to: 0.018; radius: 0.018 }
            }
        }
        TouchBox { position: "0.02,0,0.23"; size: "0.34,0.12,0.10" }
    }
    Condition { id: pinFree; when: carrier.Off && striker.Off }
    ArmaliteBolt {
        id: bolt
        turnedRound: true
        handsTo: boltPin; handsWhen: bolt.On && !boltPin.Off // which holds it
        fittedTo: carrier
        tableAt: "1.45,0,-0.72"; leavesWhen: pinFree; fitsWhen: pinFree && boltPin.Off
    }
    BoltPin {
        id: boltPin; fittedTo: carrier
        tableAt: "2.75,-0.1,-0.12"; tableAngles: "0,0,90"; freeWhen: pinFree; fitsWhen: bolt.On
    }
    DrawnPart {
        id: striker
        pressed: struck.moved
        Driven { id: struck; by: hammer.back || !carrier.Closed; led: [0,-0.0217, 0.04,0] } // by the hammer's face
        handsTo: firingPinRetainer; handsWhen: striker.On && !firingPinRetainer.Off
        fittedTo: carrier
        tableAt: "3.1,-0.11,-0.8"; allAngles: "0,270,0"; mass: 0.02
        fittedAt: "0.30,0,0"; drawnTo: "0.90,0,0"
        freeWhen: carrier.Off; fitsWhen: boltPin.On && firingPinRetainer.Off
        Lathe { material: "steel"; profile: [0.015,0, 0.015,0.006, 0.07,0.014, 0.40,0.014, 0.40,0.030, 0.47,0.030, 0.475,0.012, 0.515,0.012, 0.52,0.030,
                0.61,0.030, 0.61,0.018, 0.665,0.018, 0.665,0] }
        TouchBox { position: "0.64,0,0"; size: "0.16,0.18,0.09" } // little of it stands out of the carrier
    }
    DrawnPart {
        id: firingPinRetainer
        fittedTo: carrier
        tableAt: "3.1,-0.1,-0.12"; tableAngles: "0,0,90"; mass: 0.01
        fittedAt: "0.495,0,0"; drawnTo: "0.495,0.26,0"; byItself: true
        freeWhen: carrier.Off; fitsWhen: striker.On
        soundIn: "pinIn"; soundOut: "pinOut"
        Pin { material: "steel"; x: 0.495; z: -0.026; profile: [-0.06,0, -0.06,0.014, 0.066,0.014, 0.066,0.026, 0.082,0.026, 0.082,0] }
        TouchBox { position: "0.495,0,-0.026"; size: "0.07,0.20,0.08" }
    }

    RifleMagazine {
        id: magazine; material: "polymer"; seatRadius: 0.25
        fittedTo: magazineHousing
        tableAt: "-0.7,0,-1.0"
        Stretch { name: "Rocking"; to: "0.235,0,-0.26"; turnsTo: "0,3,0" }
        Stretch { to: "0.20,0,-0.62" }
        latches: magazineCatch; fitsWhen: magazineHousing.On; sounds: "polymerMagazine"
        ClearBox { back: [0.407,-0.072, 0.400,-0.30, 0.345,-0.67, 0.267,-0.947]; front: [0.063,-0.072, 0.056,-0.27, 0.010,-0.57, -0.061,-0.837] }
        Extrusion { width: 0.13; bevel: 0.006; round: 0.01; outline: [0.284,-0.926, 0.272,-0.962, -0.073,-0.846, -0.060,-0.812] }
        component Stud: Pin { material: "polymer"; bevel: 0.006; radius: 0.021; from: 0.054; to: 0.082; bothSides: true } // joins two magazines
        Stud { x: 0.345; z: -0.475 }
        Stud { x: 0.085; z: -0.440 }
        Stud { x: 0.258; z: -0.855 }
        Stud { x: 0.006; z: -0.770 }
        pitch: 0.0262; side: 0.0195; bend: 0.517; room: 2
    }

    BoltCatchPlate { // only the carrier lets it down
        id: boltCatch; touchable: false
        at: "0.47,0.03,-0.14"; slidesBy: "0,0,0.04"; material: "steel"; bevel: 0.004; corners: [0.45,-0.20, 0.49,-0.105]
    }

    Cases { flyOutForce: 7 } // past the handle
    Shot { sound: "shotRifle"; from: "-0.224,0,0"; muzzle: "-2.55,0,0" }
    StanagFeed { id: feed }
    AmmoBox { position: "1.6,-0.07,-1.5" }

    Condition { id: pinned; when: rearHole.Filled && middleHole.Filled && frontHole.Filled }
    GameController {
        id: gun
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: pinned; ignores: feed }
            Step { name: "chamber checked"; reaches: feed.Empty; still: pinned; shows: carrier }
            Step { brings: magazineHousing.Off && grip.Off; shows: [receiverPin1, receiverPin2, magazineHousing, grip] }
            Step { brings: spring.Off; shows: [stock, spring] }
            Step { brings: carrier.Off }
            Step { name: "bolt apart"; brings: firingPinRetainer.Off && striker.Off && boltPin.Off && bolt.Off }
            Step { brings: handguard.Off; shows: [receiverPin3, handguard] }
            Step { brings: operatingRod.Off && piston.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: piston.On && operatingRod.On }
            Step { brings: handguard.On && frontHole.Filled; shows: [handguard, receiverPin3] }
            Step { name: "bolt together"; brings: bolt.On && boltPin.On && striker.On && firingPinRetainer.On }
            Step { brings: carrier.On }
            Step { brings: spring.On; shows: [spring, stock] }
            Step { name: "grip and housing on"; brings: grip.On && magazineHousing.On && rearHole.Filled && middleHole.Filled
                shows: [stock, magazineHousing, grip, receiverPin1, receiverPin2] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; edges: [receiver, body, handguard, handle] }
        SeeThrough { level: 2; glass: [body, handle, handguard, magazine]; edges: [barrel, flashHider, grip, gripBody, magazineHousing, selector, carrier, bolt] }
    }
}
