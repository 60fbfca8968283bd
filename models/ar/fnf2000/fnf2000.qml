import Armourer

// 688 mm from muzzle (x -2.10) to butt. The bore lies at z 0, the closed bolt's face at x 0. Cases leave through a tube
// beside the barrel, far from the cheek, on either shoulder. Its shell is olive: it is made in that, too.
ModelScene {
    cartridge: "5.56x45"
    RootDetail {
        id: lower; material: "olive"
        Spring { from: 0.63; to: 1.20; axis: 0.09; radius: 0.022; wire: 0.007; turns: 32; pressedBy: slideTube } // the slide's spring, which stays in the butt
        Node {
            id: body
            Milled { // the frame with its large guard: flat sides, whose rims are planed off
                nose: 100; corners: 0.05; round: 0.05; bevel: 0.024
                section: [0.060,-0.82, 0.086,-0.755, 0.098,-0.66, 0.103,-0.48, 0.102,-0.26, 0.108,-0.13, 0.116,-0.045]
                outline: [-1.10,-0.045, -1.10,-0.38, -0.98,-0.56, -0.960,-0.635, -0.915,-0.684, -0.80,-0.736, -0.62,-0.777, -0.40,-0.799, -0.42,-0.50,
                    -0.36,-0.25, -0.06,-0.26, -0.06,-0.045]
                holes: [[-0.955,-0.17, -0.95,-0.30, -0.90,-0.40, -0.81,-0.475, -0.67,-0.525, -0.485,-0.545, -0.52,-0.42, -0.57,-0.17]]
            }
            Milled { // before it the handguard, which comes off for a grenade launcher: a step higher
                nose: 100; corners: 0.02; bevel: 0.010
                round: 0.04; section: [0.094,-0.75, 0.108,-0.60, 0.116,-0.42, 0.118,-0.22, 0.120,-0.045]
                outline: [-1.470,-0.045, -1.470,-0.090, -1.40,-0.155, -1.20,-0.42, -1.045,-0.592, -0.905,-0.690, -0.935,-0.56, -1.025,-0.45, -1.055,-0.32,
                    -1.045,-0.045]
                cuts: [-1.40,0.050,-0.155, -1.20,0.050,-0.42, -1.264,0.114,-0.260,   -1.20,0.050,-0.42, -1.045,0.050,-0.596, -1.089,0.114,-0.478,
                    -1.045,0.050,-0.596, -0.90,0.050,-0.693, -0.9475,0.114,-0.607,   -1.47,0.085,-0.05, -1.47,0.085,-0.2, -1.25,0.118,-0.05]
            }
            Milled { // behind it the magazine's well
                nose: 100; corners: 0.03; bevel: 0.008
                round: 0.03; section: [0.092,-0.33, 0.116,-0.285, 0.126,-0.20, 0.128,-0.045]
                outline: [-0.20,-0.045, -0.12,-0.272, -0.07,-0.275, -0.02,-0.322, 0.596,-0.312, 0.596,-0.045]
            }
            Milled { // the shell on to the butt: in it the action runs
                section: [0.090,-0.43, 0.112,-0.36, 0.126,-0.22, 0.132,-0.05, 0.131,0.08, 0.121,0.165, 0.095,0.235, 0.050,0.285]; corners: 0.03; round: 0.04
                bevel: 0.010
                outline: [0.596,-0.312, 0.596,0.275, 0.90,0.268, 1.22,0.235, 1.22,-0.43, 1.03,-0.375, 0.84,-0.335]
                holes: [[0.650,-0.180, 0.650,0.000, 0.700,0.035, 1.180,0.035, 1.180,-0.180]]
            }
            Strip { width: 0.190; thickness: 0.016; round: 0.06; path: [0.600,-0.304, 0.84,-0.326, 1.03,-0.364, 1.222,-0.418] } // closed below
            Block { width: 0.012; middle: 0.107; bothSides: true; bevel: 0; corners: [0.63,-0.20, 1.20,0.06] } // a field lies deeper, with ribs
            Extrusion { width: 0.024; middle: 0.110; bothSides: true; bevel: 0.006; round: 0.008
                outline: [0.705,-0.150, 0.705,-0.132, 1.145,-0.132, 1.145,-0.150]; count: 5; step: "0,0,0.035" }
            Loft {
                round: 0.08; oval: [0.5]; widths: [0.17, 0.212, 0.214, 0.206]
                top: [-0.14,-0.20, -0.285,-0.31, -0.275,-0.43, -0.236,-0.56, -0.200,-0.675, -0.187,-0.725, -0.183,-0.755,
                    -0.189,-0.781, -0.206,-0.799, -0.232,-0.808]; bottom: [-0.64,-0.19, -0.56,-0.34, -0.505,-0.52, -0.445,-0.795]
            }
            // for the palm
            Pressed { y: 0.105; bothSides: true; round: 0.04
                outline: [-0.500,-0.335, -0.330,-0.335, -0.325,-0.43, -0.285,-0.57, -0.240,-0.72, -0.420,-0.745, -0.445,-0.60]; out: 0.004; soft: 0.008
                checkered: true }
            // for the other hand
            Pressed { y: 0.114; bothSides: true; outline: [-1.285,-0.185, -1.085,-0.185, -1.092,-0.32, -1.062,-0.455, -1.075,-0.46, -1.14,-0.385]
                out: 0.004; soft: 0.008; checkered: true }
            // the upper half stands on these
            Extrusion { width: 0.026; middle: 0.113; bothSides: true; bevel: 0.006; round: 0.01
                outline: [-1.37,-0.088, -1.43,-0.045, -1.43,-0.038, 0.592,-0.047, 0.592,-0.088] }
            // for the sling
            Pressed { material: "engraved"; y: 0.132; bothSides: true; line: [1.165,0.065, 1.165,0.125]; width: 0.030; out: -0.014; soft: 0.006 }
            ScrewHead { x: 0.10; z: -0.225; wall: 0.126; r: 0.018; drive: "torx" }
            ScrewHead { x: 0.53; z: -0.225; wall: 0.126; r: 0.018; drive: "torx" }
            ScrewHead { x: 1.10; z: -0.245; wall: 0.128; r: 0.018; drive: "torx" }
            Marking { text: "FN F2000"; x: 0.80; z: 0.115; y: 0.1315; height: 0.026 }
            Marking { text: "FN HERSTAL BELGIUM  CAL 5.56x45"; x: 0.86; z: 0.072; y: 0.1315; height: 0.012 }
            TwoSidedMarking { text: "1"; x: -0.822; z: -0.565; y: 0.103; height: 0.026 }
            TwoSidedMarking { finish: "red"; text: "A"; x: -0.835; z: -0.615; y: 0.103; height: 0.026 }
            TwoSidedMarking { text: "S"; x: -0.785; z: -0.530; y: 0.103; height: 0.026 }
        }
        PaddleCatch { id: magazineLock; x: 0.525; z: -0.25; tip: -0.39; width: 0.08; material: "polymer" } // a bar on both sides of the well
        Toggle { // a disc in the guard, under the trigger
            id: selector; material: "polymer"
            position: "-0.74,0,-0.615"
            Notch { name: "Auto"; at: 20 }
            Notch { name: "Single"; at: 50 }
            Notch { name: "Safe"; at: 80 }
            Pin { x: -0.74; z: -0.615; bevel: 0.006; radius: 0.055; length: 0.216 }
            Block { width: 0.236; bevel: 0.006; round: 0.01; corners: [-0.80,-0.628, -0.695,-0.602] }
            Block { material: "white"; width: 0.242; bevel: 0.002; corners: [-0.795,-0.620, -0.755,-0.610] } // it points at the letter
        }
        SelectorDetent { tip: "-0.74,0,-0.672" }
        Trigger { // it slides
            id: trigger
            blockedWhen: selector.Safe; blockedFraction: 0.1; resets: 0.13
            position: "-0.62,0,-0.30"; slidesTo: "-0.53,0,-0.30"
            Extrusion { material: "polymer"; width: 0.07; bevel: 0.012; round: 0.03
                outline: [-0.705,-0.115, -0.570,-0.115, -0.575,-0.25, -0.590,-0.36, -0.632,-0.455, -0.700,-0.462, -0.676,-0.39, -0.662,-0.32, -0.668,-0.24] }
            Pin { material: "steel"; x: -0.615; z: -0.135; radius: 0.010; from: 0; to: 0.074 } // draws the bar
        }
        // from the trigger past the magazine to the sears
        DrivenPlate { id: triggerGuide; by: trigger.pulled; at: "-0.6,0.066,-0.13"; slidesBy: "0.07,0,0"; width: 0.008
            outline: [-0.64,-0.15, -0.64,-0.12, 0.66,-0.15, 0.66,-0.18] }
        SlideSwitch { // lets the upper half go
            id: upperLock
            apartOpen: true
            lockedWhen: !upper.On
            position: "-1.16,0,-0.10"; slidesTo: "-1.16,0.05,-0.10"
            sounds: "latchHeavy"
            Pin { material: "polymer"; x: -1.16; z: -0.10; bevel: 0.010; radius: 0.036; from: -0.136; to: 0.138 }
            TouchBox { position: "-1.16,0,-0.10"; size: "0.12,0.42,0.11" }
        }
        // its bolt, which reaches into the upper half
        DrivenPlate { by: upperLock.openFraction; at: "-1.16,0,-0.04"; slidesBy: "0,0,-0.035"; width: 0.09
            outline: [-1.185,-0.075, -1.185,-0.01, -1.175,0.0, -1.145,0.0, -1.135,-0.01, -1.135,-0.075] }
        Node { id: above; position: "0.25,0,0.10"; angles: "0,0,0" } // out of the open receiver a round falls upward, as the rifle lies
    }

    DrawnPart { // barrel, sight and ejection tube are one with it
        id: upper; material: "nitrided"
        mass: 0.8
        fittedAt: "-0.50,0,0.10"; drawnTo: "-1.70,0,0.10"
        givesWay: 0.05
        leavesWhen: upperLock.Out; fitsWhen: slide.On && slide.back < 0.75; closesWhen: !cases.jammed
        sounds: "cover"; soundFallDown: "fallPolymer"
        Milled { // upright walls, sloping shoulders, and narrower toward the muzzle
            material: "olive"; corners: 0.03; round: 0.04; bevel: 0.010; thickness: 0.012
            section: [0.129,-0.045, 0.132,0.03, 0.131,0.08, 0.121,0.165, 0.095,0.235, 0.050,0.285]
            outline: [-1.435,-0.045, -1.435,0.155, -1.40,0.181, -1.30,0.207, -1.16,0.232, -0.98,0.253, 0.20,0.285, 0.594,0.275, 0.594,-0.045]
            cuts: [-1.19,0.131,0, -1.19,0.131,0.1, -1.435,0.118,0]
        }
        // in it lies the charging handle
        Pressed { material: "olive"; y: 0.131; round: 0.034; outline: [-1.325,-0.010, -1.325,0.080, -0.66,0.080, -0.66,-0.010]; out: -0.012 }
        Pressed { material: "engraved"; y: 0.1312; line: [-1.12,0.035, -0.70,0.035]; width: 0.024; out: -0.010; soft: 0.004 } // the charging handle's way
        Extrusion { width: 0.09; bevel: 0.006; outline: [-1.09,0.22, -1.07,0.268, 0.20,0.292, 0.22,0.26] }
        Block { width: 0.106; bevel: 0.004; corners: [-1.06,0.235, -1.03,0.288]; count: 25; step: "0.05,0,0.0006" } // the rail under the sight
        Milled { // a hood over the telescope, like a fin: upright walls, sloping shoulders, narrower at both ends
            material: "polymer"; nose: 100; corners: 0.03; round: 0.08; bevel: 0.012; section: [0.070,0.210, 0.108,0.272, 0.108,0.400, 0.080,0.500, 0.046,0.555]
            outline: [-1.06,0.215, -1.055,0.290, -0.985,0.345, -0.895,0.465, -0.82,0.512, -0.70,0.538, -0.52,0.550, -0.28,0.541, -0.10,0.512, -0.015,0.462,
                0.030,0.350, 0.19,0.306, 0.19,0.230]
        }
        // its mount, clamped to the rail
        Extrusion { material: "nitrided"; width: 0.220; bevel: 0.006; round: 0.012; outline: [-0.80,0.262, -0.79,0.302, -0.10,0.302, -0.09,0.262] }
        Extrusion { material: "lens"; width: 0.08; bevel: 0.003; outline: [-0.900,0.345, -0.845,0.455, -0.833,0.455, -0.888,0.345] } // its front window
        Pressed { material: "polymer"; y: 0.106; bothSides: true; outline: [-0.72,0.335, -0.66,0.405, -0.18,0.405, -0.15,0.335]; out: -0.010; round: 0.025 }
        // its drum: by itself, or the hollow would bend it
        Node { Pin { material: "nitrided"; x: -0.21; z: 0.365; radius: 0.026; length: 0.224 } }
        ScrewHead { x: -0.68; z: 0.282; wall: 0.110; r: 0.015; drive: "hex" }
        ScrewHead { x: -0.20; z: 0.282; wall: 0.110; r: 0.015; drive: "hex" }
        Lathe { material: "rubber"; axis: 0.415
            profile: [-0.04,0.04, -0.04,0.054, 0.045,0.054, 0.055,0.060, 0.085,0.060, 0.095,0.068, 0.115,0.070, 0.12,0.062, 0.12,0.040] }
        Rod { material: "lens"; axis: 0.415; from: 0.07; to: 0.08; radius: 0.042 }
        Node {
            id: barrel
            Lathe { material: "steel"; profile: [0.05,0.052, 0.05,0.068, -0.10,0.068, -0.10,0.045] }
            Lathe { profile: [-0.10,0.045, -0.10,0.058, -0.30,0.058, -0.31,0.047, -1.50,0.043, -1.62,0.042, -1.63,0.036, -1.92,0.035, -1.92,0.0145,
                    -0.03,0.0145] }
            GasBlock { rear: -1.42; front: -1.57; z: 0.088 }
            Birdcage { muzzle: -2.10 }
        }
        // it sinks toward its mouth, as the shell does
        Lathe { id: tube; position: "0.10,-0.075,0.165"; angles: "0,358.7,0"; profile: [0,0.031, 0,0.037, -1.59,0.037, -1.59,0.031] }
        Fnf2000Tube {
            id: cases
            openWhen: upper.Off || upper.out > 0.155; shutWhen: upper.On
            drawnOut: "0.34,0,0"; lifted: "0.31,-0.05,0.13"; inTube: "0.08,-0.075,0.165"; atMouth: "-1.30,-0.075,0.134"
            caseLength: 0.225; roundLength: 0.29
            aside: above; flyOutForce: 2; maxRandomForce: 0.6
        }
        Node { id: port; position: "-1.52,-0.075,0.130"; angles: "0,270,0" }
        FoldingPart { // the first case of a row pushes it open
            id: dustCover
            lockedWhen: upper.Off; opensWhen: cases.front > 0.9
            position: "-1.49,-0.075,0.170"; swings: [0,100]; sounds: "latchLight"
            Rod { material: "polymer"; axis: 0.130; middle: -0.075; from: -1.49; to: -1.505; radius: 0.040 }
            TouchBox { position: "-1.51,-0.06,0.135"; size: "0.07,0.14,0.10" }
        }
        FoldingPart { // one looks into the chamber through it
            id: chamberCover
            apartOpen: true
            position: "0.24,0,0.285"; swings: [0,-70]; sounds: "latchLight"
            Extrusion { material: "polymer"; width: 0.15; bevel: 0.010; round: 0.012; outline: [0.235,0.275, 0.235,0.315, 0.555,0.305, 0.555,0.265] }
            // its spring
            Pin { material: "spring"; x: 0.24; z: 0.272; bevel: 0.001
                profile: [-0.024,0, -0.024,0.010, -0.018,0.014, -0.012,0.010, -0.006,0.014, 0,0.010, 0.006,0.014, 0.012,0.010, 0.018,0.014, 0.024,0.010,
                    0.024,0] }
        }
        CockingHandle { // it stays in front while one fires; its rear end has a notch
            id: charger
            lockedWhen: upper.Off
            fittedTo: upper; fittedAt: "-1.16,0.10,0.035"; keptBackWhen: notch.Notched; captive: true; Stretch { name: "Drawn"; to: "-0.70,0.10,0.035"; time: 0.1 }
            Node { id: hook; position: "0.45,0,0.035" }
            Block { material: "steel"; width: 0.010; middle: 0.098; bevel: 0.003; corners: [-1.18,0.02, -0.62,0.05] }
            HandleNotch {
                id: notch; lockedWhen: upper.Off; handle: charger
                position: "-1.16,0.10,0.035"; homeAngles: "0,0,0"; endAngles: "40,0,0"
                Pin { material: "steel"; x: -1.16; z: 0.035; radius: 0.020; from: 0.10; to: 0.142 }
                DrivenRod { // its grip lies along the side until a finger draws it
                    id: chargerGrip; by: charger.held || charger.out > 0.02; at: "-1.16,0.158,0.035"; homeAngles: "0,0,0"; endAngles: "0,0,-90"
                    material: "polymer"; bevel: 0.010; profile: [-1.13,0, -1.13,0.027, -1.150,0.027, -1.155,0.023, -1.275,0.026, -1.28,0.030, -1.30,0.030,
                        -1.30,0]
                }
                TouchBox { position: "-1.20,0.18,0.035"; size: "0.22,0.12,0.12" }
            }
        }
    }

    GasPlug {
        id: gasKey; x: -1.56; z: 0.088; comes: -0.34; jumpsTo: 0
        fittedTo: upper
        leavesWhen: !slide.fliesBack; fitsWhen: piston.On || piston.Off || piston.out < 0.25 // which it pushes home
        thrownOffWhen: bullet.leaves && gasKey.Sliding && gasKey.out > 0.5 // half drawn, the gas blows it out
    }
    StrokeRod {
        id: piston
        fittedTo: upper
        allAngles: "0,90,0"; mass: 0.06
        x: -0.55; axis: 0.088; travel: 0.06; pushes: 0.12; taken: [-1.48, -1.32]; sprung: false
        profile: [0.09,0, 0.09,0.012, -0.80,0.012, -0.81,0.019, -1.36,0.019, -1.36,0.023, -1.44,0.023, -1.44,0]
        Stretch { to: "-1.85,0,0.088" }
        freeWhen: gasKey.Off; leavesWhen: !slide.fliesBack; pushedHomeWhen: !gasKey.Off
        thrownOffWhen: bullet.leaves && piston.Sliding && piston.out > 0.32
        TouchBox { position: "-1.42,0,0.088"; size: "0.40,0.40,0.22" } // no finger would hit its head in the tube
    }

    SlidingPart { // the catch turned, it slides up and off
        id: buttPlate
        mass: 0.12
        fittedAt: "1.27,0,-0.10"
        Stretch { name: "Unlatched"; to: "1.27,0,-0.06"; byItself: true; time: 0.15 }
        Stretch { to: "1.27,0,0.25" }
        fitsWhen: !hammerGroup.Between
        latches: buttCatch
        soundUnlock: "latchHeavy"; soundFallDown: "fallPolymer"
        Milled {
            material: "polymer"; nose: 100; corners: 0.015; round: 0.008; bevel: 0.008
            section: [0.100,-0.44, 0.133,-0.20, 0.133,0.145, 0.060,0.245]
            outline: [1.224,-0.430, 1.224,0.235, 1.275,0.228, 1.275,-0.440]
        }
        Milled { // the pad gives way to the shoulder
            material: "rubber"; nose: 100; corners: 0.03; round: 0.01; bevel: 0.014
            section: [0.098,-0.44, 0.127,-0.20, 0.127,0.140, 0.060,0.235]
            outline: [1.274,-0.443, 1.274,0.228, 1.325,0.205, 1.340,0.16, 1.340,-0.38, 1.325,-0.425]
        }
        Pressed { material: "rubber"; y: 0.127; bothSides: true; line: [1.296,0.125, 1.324,0.125]; width: 0.014; out: -0.010; soft: 0.005; count: 8
            step: "0,0,-0.06" }
        PiecePlate { id: buttCatch; at: "1.24,0.128,0.13"; swings: [0,60]; width: 0.014; corners: [1.222,0.06, 1.258,0.145] }
    }

    DrawnPart { // hammer and sears, in a box that the butt holds
        id: hammerGroup; material: "polymer"
        allAngles: "0,90,0"; mass: 0.2
        fittedAt: "0.86,0,-0.14"; drawnTo: "1.95,0,-0.14"
        freeWhen: buttPlate.Off
        soundFallDown: "fallSteel"
        Block { width: 0.012; middle: 0.066; bothSides: true; bevel: 0.003; round: 0.01; corners: [0.66,-0.215, 1.20,-0.07]
            holes: [0.73,-0.19, 0.73,-0.115, 0.92,-0.095, 0.92,-0.19] } // there one sees the sears
        Pressed { y: 0.072; bothSides: true; outline: [0.97,-0.19, 0.97,-0.095, 1.16,-0.095, 1.16,-0.19]; out: -0.004; soft: 0.004 }
        Block { width: 0.144; bevel: 0.006; round: 0.01; corners: [0.655,-0.235, 1.205,-0.205] }
        Pin { material: "steel"; x: 0.685; z: -0.10; bevel: 0.003; radius: 0.012; length: 0.148 } // the axles of hammer and sear
        Pin { material: "steel"; x: 0.955; z: -0.145; bevel: 0.003; radius: 0.012; length: 0.148 }
        SelectiveHammer { id: hammer; pinX: 0.685; pinZ: -0.10; carrierReachesWhen: hammerGroup.On
            strikesWhen: hammerGroup.On && upper.On && bolt.On && striker.On
            cockedWhen: trigger.pulled < 0.285 }
        DrivenPlate {
            id: searFront; by: trigger.pulled; when: hammerGroup.On; at: "0.72,0,-0.165"; swings: [30,24]; width: 0.05
            outline: [0.66,-0.17, 0.66,-0.14, 0.81,-0.13, 0.81,-0.157]
            Pin { x: 0.72; z: -0.155; radius: 0.009; length: 0.12 }
        }
        SelectiveSears { id: searAuto; pinX: 0.685; pinZ: -0.10; linkedWhen: hammerGroup.On }
        TouchBox { position: "1.20,0,-0.15"; size: "0.12,0.30,0.18" }
    }

    TallCarrier { // with the upper half gone it lies open, and comes off to the front
        id: slide; half: 0.07; low: -0.04
        Pin { material: "engraved"; x: 0.22; z: 0; radius: 0.019; from: 0.05; to: 0.061 } // the hole of the bolt's pin
        lockedWhen: slide.On && !upper.Off
        handle: charger; stroke: Way { from: "0.45,0,0"; to: "0.92,0,0" }
        rate: 850; thrownBackWhen: (gasKey.On || gasKey.Turned) && piston.On; sprungWhen: upper.On || slide.back > 0.01 // that does not push it out
        FrontStop { on: hook; when: !upper.Off && (charger.held || notch.Notched) }
        fittedAt: "0.45,0,0"; Stretch { to: "-0.30,0,0" }
        freeWhen: upper.Off; fitsWhen: bolt.On && boltPin.On
        DrivenPlate { // bears down on the extractor's claw while the bolt is locked
            id: extractorLever; by: slide.back; led: [0,0, 0.08,1]; at: "0.24,-0.058,0.07"; swings: [20,28]
            width: 0.014; outline: [0.08,0.055, 0.08,0.072, 0.25,0.085, 0.26,0.06]
        }
        DrivenPlate { // pushes the lifted case into its tube as the carrier closes
            id: ammoPusher; by: slide.back; led: [0,1, 0.55,1, 0.9,0]; at: "0.36,-0.045,0.135"; swings: [20,42]
            width: 0.022; outline: [0.10,0.135, 0.085,0.155, 0.10,0.185, 0.13,0.165, 0.37,0.155, 0.38,0.13]
        }
        // lifts what the extractor draws out
        DrivenPlate { id: ammoGuide; by: slide.back; led: [0,0, 0.6,0, 0.95,1]; at: "0.3,0,0.14"; swings: [90,100]; material: ""
            outline: [0.06,0.138, 0.06,0.155, 0.34,0.160, 0.34,0.138] }
    }
    DrivenRod { id: slideTube; follows: slide; followsWhen: slide.On; at: "0.6,0,0.09"; slidesBy: "0.48,0,0"
        profile: [0.60,0, 0.60,0.022, 0.63,0.022, 0.63,0.010, 0.82,0.010, 0.82,0] }
    Condition { id: pinFree; when: slide.Off && striker.Off }
    ArmaliteBolt {
        id: bolt
        turnedRound: true
        handsTo: boltPin; handsWhen: bolt.On && !boltPin.Off // which holds it
        fittedTo: slide
        leavesWhen: pinFree; fitsWhen: pinFree && boltPin.Off; pushedHomeWhen: boltPin.held // the pin goes in only there
    }
    BoltPin {
        id: boltPin; fittedTo: slide
        freeWhen: pinFree; fitsWhen: bolt.On
    }
    SlidingPart {
        id: striker
        pressed: struck.moved
        Driven { id: struck; by: hammer.back || !slide.Closed; led: [0,-0.065, 0.04,0] } // by the hammer's face
        fittedTo: slide
        allAngles: "0,270,0"; mass: 0.02
        fittedAt: "0.30,0,0"
        Stretch { name: "Pressed"; to: "0.50,0,0"; letGo: Stretch.Home } // against its spring
        Stretch { to: "0.90,0,0"; letGo: Stretch.Onward } // the spring then throws it out
        freeWhen: slide.Off; fitsWhen: boltPin.On
        Lathe { material: "steel"; profile: [0.015,0, 0.015,0.006, 0.07,0.011, 0.40,0.011, 0.40,0.019, 0.61,0.019, 0.61,0.010, 0.665,0.010, 0.665,0] }
        // stands in the carrier, and so is pressed as the pin is struck
        Coil { by: hammer.back; led: [0,1, 0.05,0]; from: 0.35; to: 0.40; pressedTo: 0.363; radius: 0.016; wire: 0.004; turns: 5 }
        TouchBox { position: "0.59,0,0"; size: "0.09,0.17,0.13" }
    }

    StanagMagazine {
        id: magazine; material: "nitrided"
        latches: magazineLock
    }

    RifleShot { muzzle: -2.10 }
    StanagFeed {
        id: feed
    }
    AmmoBox { position: "1.5,-0.07,-1.3" }

    GameController {
        id: gun
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired; ignores: chamberCover }
            Step { name: "chamber checked"; reaches: feed.Empty && chamberCover.Open; judgedWhen: !bullet.Unfired; ignores: upperLock
                shows: [charger, notch, chamberCover] }
            Step { brings: upperLock.Out && upper.Off }
            Step { name: "action out and apart"; brings: slide.Off && striker.Off && boltPin.Off && bolt.Off }
            Step { brings: gasKey.Off && piston.Off; through: [upper, barrel] }
            Step { brings: buttPlate.Off && hammerGroup.Off; through: body }
        }
        PutTogether {
            Step { brings: hammerGroup.On && buttPlate.On }
            Step { brings: piston.On && gasKey.On; through: [upper, barrel] }
            Step { name: "action together and in"; brings: bolt.On && boltPin.On && striker.On && slide.On }
            Step { brings: upper.On && upperLock.In; still: feed.Empty && bullet.Unfired }
            Step { brings: magazine.On; still: feed.Empty && bullet.Unfired }
        }
        SeeThrough { level: 1; glass: [lower, body]; edges: [upper, magazine, hammerGroup, tube, chamberCover] } // in it the cases stand in a row
        SeeThrough { level: 2; glass: [upper, tube, magazine, hammerGroup]; edges: [barrel, slide, slideTube, ammoGuide, bolt, buttPlate, chargerGrip, triggerGuide] }
    }
}
