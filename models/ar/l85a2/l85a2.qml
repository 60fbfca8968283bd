import Armourer

// 785 mm from muzzle (x -2.65) to butt: the magazine lies behind the grip. The bore lies at z 0, the closed bolt's face at x 0,
// the piston at z 0.105.
ModelScene {
    cartridge: "5.56x45"
    RootDetail {
        id: receiver; material: "nitrided"
        centredAt: -0.68
        showsRightSide: true // there are port and cocking handle
        // a long box of pressed steel, open below and behind
        component Half: Milled { // folded in along its shoulders
            thickness: 0.012; corners: 0.010; round: 0.008; bevel: 0.004
            section: [0.092,-0.082, 0.092,0.094, 0.078,0.106, 0.078,0.120, 0.046,0.156]
            outline: [-1.03,-0.080, -1.03,0.156, 1.14,0.156, 1.14,-0.080]
        }
        Half { only: "left" }
        Half { only: "right"; holes: [[0.380,0.058, 0.380,0.086, 0.980,0.086, 0.980,0.058], [0.052,-0.048, 0.052,0.050, 0.402,0.050, 0.402,-0.048]] }
        // welded on over the barrel's block
        Extrusion { width: 0.010; middle: 0.092; bothSides: true; bevel: 0.004; round: 0.015
            outline: [-1.030,-0.078, -1.030,0.086, -0.70,0.086, -0.615,0.040, -0.615,-0.078] }
        Extrusion { width: 0.006; middle: 0.0902; bothSides: true; bevel: 0.002; round: 0.015; outline: [1.015,-0.078, 1.015,0.088, 1.138,0.088, 1.138,-0.078] }
        Block { width: 0.178; bevel: 0.008; round: 0.02; corners: [-1.04,-0.10, -0.80,-0.07] }
        Pressed { y: 0.097; bothSides: true; line: [-0.99,-0.052]; width: 0.016; out: -0.0015; soft: 0.006; count: 5; step: "0.082,0,0" } // spot welds
        Pressed { y: 0.097; bothSides: true; line: [-0.99,0.062]; width: 0.016; out: -0.0015; soft: 0.006; count: 4; step: "0.082,0,0" }
        // pressed in, to stiffen it
        Pressed { y: 0.092; bothSides: true; outline: [-0.575,-0.034, -0.575,0.056, -0.05,0.056, -0.05,-0.034]; round: 0.036; out: -0.014; soft: 0.018 }
        // welds, with which its inner rails hold
        Pressed { y: 0.092; bothSides: true; line: [-0.54,-0.062]; width: 0.016; out: -0.0015; soft: 0.006; count: 6; step: "0.10,0,0" }
        // rivets of the rear block
        Pressed { y: 0.093; bothSides: true; line: [1.036,0.055]; width: 0.024; out: 0.006; soft: 0.004; count: 2; step: "0.060,0,0" }
        Block { width: 0.085; bevel: 0.01; corners: [-0.78,0.15, 0.0,0.185] } // the sight's dovetail
        Extrusion { width: 0.03; middle: -0.10; bevel: 0.014; round: 0.02; outline: [0.41,-0.05, 0.41,0.03, 0.47,0.025, 0.51,-0.03, 0.49,-0.05] }
        Marking { text: "RIFLE 5.56MM L85A2"; x: 0.20; y: 0.0925; z: 0.022; height: 0.024 }
        Marking { text: "UE 85 A 204117"; x: 0.20; y: 0.0925; z: -0.012; height: 0.018 }
        Node { // cheek piece, on the left, where the cheek lies
            id: cheekPiece; material: "olive"
            Loft { bevel: 0.02; round: 0.06; oval: [0.6]; widest: 0.7; widths: [0.10, 0.11, 0.10]; top: [0.52,0.165, 0.60,0.185, 1.05,0.185, 1.13,0.165]
                bottom: [0.52,0.10, 1.13,0.10] }
            Milled { only: "left"; nose: 100; corners: 0.03; round: 0.010; bevel: 0.006; section: [0.098,0.028, 0.108,0.045, 0.108,0.125, 0.070,0.172]
                outline: [0.55,0.028, 0.55,0.165, 1.112,0.165, 1.112,0.028] }
        }
        Node {
            id: barrel
            BarrelExtension {}
            Lathe { profile: [-0.085,0.045, -0.085,0.06, -1.03,0.055, -1.04,0.05, -2.30,0.045, -2.31,0.04, -2.47,0.038, -2.48,0.031, -2.59,0.031, -2.59,0.0145,
                    -2.55,0.0143] }
            GasBlock { rear: -2.08; front: -2.22; z: 0.105 }
            Block { width: 0.05; bevel: 0.008; corners: [-2.18,0.13, -2.11,0.165] }
            Birdcage { muzzle: -2.65 } // which also takes the bayonet
        }
        Node { // the fixed half of the handguard, under the barrel
            id: handguard; material: "olive"
            Milled { // flat sides, a keel, and a sloping nose
                nose: 100; corners: 0.030; round: 0.024; bevel: 0.016
                section: [0.050,-0.190, 0.090,-0.146, 0.102,-0.120, 0.102,0.020, 0.094,0.045]
                outline: [-1.035,0.045, -1.035,-0.150, -1.085,-0.190, -1.70,-0.182, -2.05,-0.080, -2.05,0.045]
            }
            // grooves for the fingers
            Pressed { y: 0.102; bothSides: true; line: [-1.13,-0.008, -1.80,-0.008]; width: 0.022; out: -0.010; soft: 0.007; count: 4; step: "0,0,-0.033" }
        }
        Node { id: port; position: "0.25,-0.08,0"; angles: "60,0,0" } // cases fly along its z axis
        Node { id: handleOut; position: "1.0,0,0" } // where the slot lets the handle out, seen from the carrier

        FoldingPart { // the handguard's upper half: the gas system lies under it
            id: gasTubeCover
            apartOpen: true; snapsAt: 0.45
            blocked: gasPusher.Between
            position: "-1.55,0.085,0.05"; homeAngles: "0,0,0"; endAngles: "-100,0,0"; sounds: "latchHeavy"
            Milled {
                material: "olive"; thickness: 0.014; corners: 0.024; round: 0.020; bevel: 0.011
                section: [0.094,0.050, 0.094,0.128, 0.048,0.172]; outline: [-1.037,0.050, -1.037,0.170, -2.05,0.170, -2.05,0.050]
                // through which the heat leaves
                holes: [0, 1, 2, 3, 4].map(i => -1.14 - 0.16 * i).map(x => [x,0.076, x,0.114, x - 0.110,0.114, x - 0.110,0.076])
            }
            Block { material: "olive"; width: 0.11; bevel: 0.001; corners: [-2.04,0.155, -1.047,0.162] } // the top's inner side
        }
    }

    Condition { id: clampOpen; when: susat.held || susat.Off }
    RailSight {
        id: susat; material: "nitrided"
        mass: 0.35
        fittedAt: "-0.40,0,0.20"
        Stretch { to: "-0.40,0,0.30"; letGo: Stretch.Home }
        play: 0.1
        Block { width: 0.11; bevel: 0.01; corners: [-0.74,0.178, -0.04,0.225] } // clamp
        Extrusion { width: 0.090; bevel: 0.006; round: 0.010; outline: [-0.66,0.22, -0.65,0.30, -0.55,0.30, -0.53,0.22] } // on it the casting tips
        Extrusion { width: 0.078; round: 0.008; outline: [-0.27,0.22, -0.27,0.30, -0.14,0.30, -0.12,0.22] }
        // by this wheel
        Lathe { position: "-0.205,0,0.244"; angles: "0,90,0"; flutes: 30; depth: 0.003; bevel: 0.003; profile: [-0.013,0, -0.013,0.056, 0.013,0.056, 0.013,0] }
        Milled { // one casting with planed edges, which grows slimmer to the eye
            nose: 100; corners: 0.014; round: 0.018; bevel: 0.005; section: [0.060,0.255, 0.083,0.280, 0.083,0.388, 0.056,0.432]
            outline: [-0.752,0.300, -0.728,0.430, -0.500,0.430, -0.455,0.408, -0.125,0.392, -0.125,0.264, -0.40,0.264, -0.44,0.256, -0.735,0.256]
            cuts: [-0.44,0.083,0.3, -0.44,0.083,0.4, -0.125,0.062,0.3]
        }
        // its name plate
        Pressed { y: 0.083; bothSides: true; outline: [-0.68,0.296, -0.68,0.372, -0.49,0.372, -0.49,0.296]; round: 0.012; out: -0.004; soft: 0.004 }
        Marking { text: "SIGHT UNIT"; x: -0.58; z: 0.345; y: -0.0830; height: 0.020 }
        Marking { text: "TRILUX L9A1"; x: -0.58; z: 0.313; y: -0.0830; height: 0.020 }
        Pressed { y: 0.083; bothSides: true; line: [-0.712,0.285, -0.706,0.405]; width: 0.008; out: -0.005; soft: 0.003 } // the front lens's ring is screwed on
        ScrewHead { x: -0.42; z: 0.375; wall: -0.082; r: 0.012; drive: "cross" }
        ScrewHead { x: -0.42; z: 0.285; wall: -0.082; r: 0.012; drive: "cross" }
        Pin { x: -0.28; z: 0.315; flutes: 26; depth: 0.0025; radius: 0.045; from: -0.105; to: -0.06 } // for the range
        Lathe { axis: 0.32; profile: [-0.138,0.05, -0.138,0.080, -0.130,0.086, -0.105,0.086, -0.105,0.06] } // the eyepiece's ring
        Lathe { material: "rubber"; axis: 0.32; profile: [-0.14,0.07, -0.12,0.082, -0.05,0.085, 0.01,0.096, 0.04,0.094, 0.04,0.06, -0.10,0.05] } // eyecup
        Rod { material: "lens"; axis: 0.32; from: 0.015; to: 0.0; radius: 0.061 }
        Rod { material: "lens"; axis: 0.345; from: -0.734; to: -0.725; radius: 0.045 }
        Extrusion { width: 0.03; bevel: 0.006; outline: [-0.71,0.425, -0.70,0.470, -0.685,0.470, -0.675,0.425] } // iron sights for when the glass breaks
        Extrusion { width: 0.03; bevel: 0.006; outline: [-0.28,0.39, -0.27,0.462, -0.25,0.462, -0.24,0.39] }
        ClampScrew { x: -0.60; z: 0.20; wall: -0.055; by: clampOpen }
        ClampScrew { x: -0.20; z: 0.20; wall: -0.055; by: clampOpen }
        DrivenPlate { by: clampOpen; at: "-0.43,-0.064,0.20"; slidesBy: "0.07,0,0"; width: 0.024; corners: [-0.47,0.186, -0.39,0.216] }
        TouchBox { position: "-0.40,0,0.32"; size: "0.72,0.18,0.25" }
    }

    HingedLower { // trigger, grip, magazine well and butt in one
        id: lower; material: "nitrided"
        leavesWhen: rearPin.Out && frontPin.Out
        pushedOutWhen: rearPin.Out && frontPin.Out && carrier.hitsRear
        // rods that are not latched are in its way, and a carrier behind its rear stop
        closesWhen: !recoil.Between && (carrier.Off || (carrier.On && carrier.back < 0.98))
        tableAngles: "0,90,0"; mass: 0.9
        hinge: "-0.90,0,-0.12"; opens: 35; slidesOff.letGo: Stretch.Stays; givesWay: 0.25
        Moulded { // pressed of two sheets
            hollow: -1; thickness: 0.013; round: 0.02
            outline: [-0.94,-0.083, -0.94,-0.16, -0.60,-0.19, 0.035,-0.20, 0.051,-0.335, 0.424,-0.325, 0.436,-0.25, 0.70,-0.26, 1.15,-0.42, 1.15,-0.083]
            fields: [
                { y: 0.079, edge: 0.012 },
                { out: -0.015, soft: 0.020, round: 0.03, outline: [0.78,-0.130, 0.78,-0.222, 1.085,-0.335, 1.085,-0.130] }, // to stiffen the butt
                { out: 0.012, soft: 0.012, outline: [0.0,-0.215, 0.0,-0.5, 0.5,-0.5, 0.427,-0.215] }, // the well
                { out: -0.012, soft: 0.014, round: 0.02, outline: [-0.54,-0.170, -0.54,-0.120, -0.03,-0.120, -0.03,-0.173] } ]
        }
        Extrusion { width: 0.135; outline: [-0.94,-0.115, -0.94,-0.16, -0.78,-0.175, -0.78,-0.16] }
        Extrusion { width: 0.135; outline: [-0.62,-0.19, -0.62,-0.175, 0.06,-0.185, 0.06,-0.20] }
        Extrusion { width: 0.135; bevel: 0.008; outline: [0.052,-0.334, 0.042,-0.185, 0.062,-0.15, 0.082,-0.334] }
        Block { width: 0.135; bevel: 0.008; corners: [0.399,-0.324, 0.423,-0.12] }
        Strip { width: 0.14; thickness: 0.014; path: [0.42,-0.255, 0.70,-0.265, 1.15,-0.415] }
        Block { width: 0.135; corners: [1.13,-0.41, 1.15,-0.09] }
        Block { width: 0.164; bevel: 0.003; corners: [-0.60,-0.100, 1.14,-0.088] } // its folded edge
        Pin { material: "nitrided"; x: 0.49; z: -0.20; radius: 0.012; length: 0.16 }
        // welds along its lower edge
        Pressed { y: 0.079; bothSides: true; line: [0.74,-0.243]; width: 0.016; out: -0.001; soft: 0.007; count: 5; step: "0.085,0,-0.031" }
        Strip { width: 0.07; thickness: 0.028; round: 0.06; path: [-0.915,-0.155, -0.897,-0.374, -0.55,-0.374] } // trigger guard
        Marking { text: "A"; x: 0.65; y: 0.0805; z: -0.13; height: 0.026; material: "white" }
        Marking { text: "R"; x: 0.65; y: 0.0805; z: -0.225; height: 0.026; material: "white" }
        Node {
            id: grip; material: "olive"
            Loft { // thick, with flat sides and a broad foot
                bevel: 0.025; round: 0.06; oval: [0.65, 0.6, 0.5]; widths: [0.14, 0.15, 0.16]
                top: [-0.325,-0.18, -0.365,-0.28, -0.35,-0.41, -0.27,-0.64]; bottom: [-0.605,-0.19, -0.59,-0.30, -0.555,-0.45, -0.51,-0.68]
            }
            Extrusion { width: 0.168; bevel: 0.012; round: 0.02; outline: [-0.515,-0.672, -0.51,-0.695, -0.27,-0.655, -0.265,-0.632] }
            Pressed { y: 0.074; bothSides: true; outline: [-0.565,-0.290, -0.385,-0.290, -0.372,-0.40, -0.305,-0.610, -0.500,-0.640, -0.535,-0.47]
                out: -0.007; soft: 0.008 }
            // ribs for the palm
            Pressed { y: 0.070; bothSides: true; line: [-0.535,-0.318, -0.405,-0.318]; width: 0.016; soft: 0.006; count: 10; step: "0.0085,0,-0.031" }
        }
        Node {
            id: butt
            Milled { // fits over the steel like a cap
                material: "olive"; nose: 100; corners: 0.02; round: 0.010; bevel: 0.008; section: [0.062,-0.468, 0.096,-0.42, 0.096,0.110, 0.050,0.166]
                outline: [1.115,0.100, 1.135,0.120, 1.135,0.166, 1.250,0.166, 1.262,-0.12, 1.246,-0.466, 1.115,-0.420]
            }
            Pressed { material: "olive"; y: 0.096; bothSides: true; line: [1.150,0.080, 1.150,-0.385]; width: 0.014; out: -0.008; soft: 0.006 }
            Loft { material: "rubber"; bevel: 0.016; round: 0.08; oval: [0.3]; widths: [0.178]; top: [1.288,0.158, 1.300,-0.12, 1.280,-0.474]
                bottom: [1.246,0.166, 1.256,-0.12, 1.240,-0.468] }
            Pressed { material: "rubber"; y: 0.0885; bothSides: true; line: [1.272,0.110, 1.272,-0.430]; width: 0.006; out: -0.003; soft: 0.003 }
        }

        PushedPin { id: frontPin; x: -0.90; z: -0.12; half: 0.085; lockedWhen: !lower.On }
        MagazineCatchPlate { id: magazineCatch; at: "0.50,0.08,-0.225"; slidesBy: "0,-0.015,0"; material: "nitrided"; middle: 0.085; bevel: 0.008; round: 0.015
            corners: [0.47,-0.25, 0.54,-0.195] }
        BoltCatch { // worked from the left
            id: boltCatch; material: "nitrided"
            lockedWhen: !lower.On
            position: "0.46,0.080,-0.15"; homeAngles: "0,0,10"; endAngles: "0,0,21"
            Extrusion { width: 0.016; middle: 0.092; round: 0.012; outline: [0.43,-0.178, 0.43,-0.145, 0.445,-0.125, 0.50,-0.125, 0.50,-0.178] }
            Block { width: 0.07; middle: 0.05; bevel: 0.004; corners: [0.45,-0.135, 0.48,-0.083] }
        }
        Release { // and, by a lever that reaches through, from the right
            id: boltCatchRight
            handsTo: boltCatch
            lockedWhen: !lower.On
            position: "0.47,-0.088,-0.16"; homeAngles: "0,0,0"; endAngles: "-6,0,0"
            Block { material: "nitrided"; width: 0.014; middle: -0.090; round: 0.012; corners: [0.455,-0.185, 0.52,-0.14] }
        }
        Toggle { // repetition or automatic, far from the grip
            id: selector; material: "nitrided"
            lockedWhen: !lower.On
            position: "0.72,0.08,-0.18"
            starts: "Auto"
            Notch { name: "Single"; at: 60 }
            Notch { name: "Auto"; at: 120 }
            Notch { name: "Safe"; at: 180; exists: false } // that is a button
            Extrusion { width: 0.016; middle: 0.09; round: 0.015; outline: [0.70,-0.20, 0.66,-0.15, 0.685,-0.135, 0.74,-0.165, 0.74,-0.195] }
            Pin { x: 0.72; z: -0.18; radius: 0.02; from: 0.04; to: 0.096 }
        }
        SafetyButton { // pushed through from the left it blocks the trigger
            id: safety
            lockedWhen: !lower.On
            position: "-0.66,0,-0.155"; slidesTo: "-0.66,-0.03,-0.155"
            sounds: "latchLight"
            Pin { material: "nitrided"; x: -0.66; z: -0.155; radius: 0.016; from: -0.085; to: 0.112 }
            Pin { material: "white"; x: -0.66; z: -0.155; radius: 0.0165; from: 0.098; to: 0.106 }
            TouchBox { position: "-0.66,0,-0.155"; size: "0.07,0.27,0.06" }
        }
        Trigger {
            id: trigger
            lockedWhen: !lower.On
            position: "-0.72,0,-0.13"; swings: [200,178]; blockedFraction: 0.14
            blockedWhen: safety.Safe
            soundPushed: ""
            Extrusion { material: "polymer"; width: 0.05; bevel: 0.01; round: 0.012
                outline: [-0.755,-0.135, -0.73,-0.098, -0.70,-0.098, -0.675,-0.135, -0.670,-0.20, -0.684,-0.265, -0.715,-0.325, -0.752,-0.335,
                    -0.730,-0.275, -0.728,-0.20] }
        }
        DrivenPlate { // the bar that carries the pull back past the magazine
            by: trigger.pulled; at: "-0.1,0.028,-0.15"; slidesBy: "-0.013,0,0"; width: 0.075; corners: [-0.05,-0.132, -0.02,-0.118]
            Strip { width: 0.02; thickness: 0.012; path: [-0.715,-0.108, -0.04,-0.125] }
            Extrusion { width: 0.007; middle: 0.061; bevel: 0.002; round: 0.01
                outline: [-0.05,-0.135, -0.05,-0.115, 0.02,-0.12, 0.50,-0.165, 0.61,-0.195, 0.61,-0.215, 0.50,-0.185, 0.02,-0.14] }
            Pin { x: 0.600; z: -0.205; radius: 0.007; from: 0.0; to: 0.064 }
        }
        Driven { // the sear: the hammer's foot pushes it aside as it passes
            by: hammer.back && hammer.Fallen && !trigger.pulled; led: [0,0, 0.1,1]; returnsIn: 0.05
            position: "0.595,0.03,-0.235"; swings: [0,-9]
            DrivenPlate { // the trigger's bar draws the sear off the hammer
                by: trigger.pulled; material: "nitrided"; at: "0.595,0.03,-0.235"; swings: [40,18]; width: 0.012
                outline: [0.582,-0.245, 0.588,-0.193, 0.612,-0.193, 0.610,-0.245]
                TriggerNose {}
                Pin { x: 0.595; z: -0.235; radius: 0.012; length: 0.156 }
            }
        }
        HammerGroup { id: hammerGroup; strikesWhen: firingPin.On
            cam: [0,202, 0.048,212, 0.143,231, 0.24,246, 0.33,257, 0.43,264, 0.52,267.5, 0.71,273] }
    }
    SlideSwitch { // drawn right out, it lets the recoil rods go, too
        id: rearPin; apartOpen: true
        lockedWhen: !lower.On
        position: "1.07,0,-0.03"; slidesTo: "1.07,-0.10,-0.03"
        sounds: "pin"
        DrivenPin {
            by: recoil.held || !recoil.On; at: "1.07,0,-0.03"; slidesBy: "0,-0.05,0"
            material: "nitrided"; profile: [-0.095,0, -0.095,0.02, 0.09,0.02, 0.09,0.028, 0.10,0.028, 0.10,0]
            Pin { material: "steel"; x: 1.07; z: -0.03; radius: 0.0205; from: -0.085; to: 0.09 }
        }
        TouchBox { position: "1.07,0.05,-0.03"; size: "0.08,0.30,0.08" }
        Release { // with the lower receiver open, a finger draws the pin right out, and the rods after it
            id: rodCatch
            handsTo: recoil
            lockedWhen: lower.On || !recoil.On
            position: "1.07,0,-0.03"; slidesTo: "1.07,-0.02,-0.03"
            TouchBox { position: "1.07,0.05,-0.03"; size: "0.08,0.30,0.08" }
        }
    }

    Carrier { // rides on two rods
        id: carrier; material: "parkerised"
        lockedWhen: handle.Off && lower.On
        handsTo: handle; handsWhen: carrier.heldThroughOther && handle.On && !recoil.On && carrier.back > 0.99 // there it comes out of its slot
        mass: 0.4
        stroke: Way { from: "0.5,0,0"; to: "1.0,0,0" }
        rate: 700; thrownBackWhen: gasPort.On && gasPiston.On && gasPusher.On; sprungWhen: !recoil.Off && !handle.held && (recoil.On || 0.2)
        Catch { at: 0.955; when: boltCatch.Up && lower.On }
        FrontStop { on: handleOut; when: handle.Off && handle.held && carrier.back > 0.97 } // the handle that is brought draws it on
        RearStop { at: 0.975; when: recoil.On || lower.On }
        fittedAt: "1.0,0,0"; Stretch { to: "1.95,0,0"; letGo: Stretch.OuterEnd; staysWhen: true } // pushed in, it leaves the hand where the handle goes in
        freeWhen: !lower.On && recoil.Off && handle.Off
        pushedHomeWhen: handle.held && handle.Off // drawn too far, it slips back to where the handle goes in
        fitsWhen: (camPin.On && (firingPinRetainer.On || firingPin.Off)) || (bolt.Off && firingPin.Off)
        soundFront: "soundForward"; soundFallDown: "fallSteelHeavy"
        Lathe { profile: [0.42,0, 0.42,0.056, 0.085,0.056, 0.075,0.05, 0.075,0.035, 0.30,0.032, 0.30,0] }
        CamTrack {}
        Extrusion { width: 0.12; bevel: 0.01; round: 0.01; outline: [0.09,0.03, 0.09,0.125, 0.13,0.125, 0.15,0.10, 0.44,0.10, 0.44,0.045, 0.42,0.03] }
        SideGroove { y: 0.06; line: [0.17,0.072, 0.35,0.072] }
        // bores of the rods
        Lathe { material: "engraved"; axis: 0.075; middle: 0.042; bothSides: true; bevel: 0; profile: [0.4415,0, 0.4415,0.014, 0.43,0.014] }
        Block { material: "engraved"; width: 0.1205; bevel: 0; round: 0.01; corners: [0.385,0.055, 0.425,0.09] } // seat of the handle
    }
    SlotHandle {
        id: handle; x: 0.405; z: 0.072
        // bent like a comma: cases that hit it fly clear
        Extrusion { width: 0.07; middle: -0.135; bevel: 0.012; round: 0.02
            outline: [0.37,0.045, 0.365,0.085, 0.39,0.11, 0.43,0.11, 0.45,0.085, 0.445,0.04, 0.42,0.0, 0.41,0.04] }
    }
    SlidingPart { // two rods, with a spring round each
        id: recoil; material: "steel"
        allAngles: "0,90,0"; mass: 0.12
        fittedAt: "1.10,0,0.075"; Stretch { to: "2.15,0,0.075"; letGo: Stretch.Onward; staysWhen: recoil.out > 0.2 } // the springs push it out a little
        leavesWhen: recoil.heldThroughOther; fitsWhen: !lower.On
        pushedOutWhen: rodCatch.pressed
        thrownOffWhen: recoil.Sliding && carrier.held && !carrier.heldThroughOther && carrier.back > 0.99 // drawn back against them, it sends them off
        soundIn: "springIn"; soundOut: "springOut"; soundFallDown: "fallSteelLight"
        Block { width: 0.13; bevel: 0.008; round: 0.012; corners: [1.095,0.045, 1.12,0.11] }
        // the rear pin goes through here
        Block { width: 0.03; bevel: 0.006; round: 0.01; corners: [1.045,-0.06, 1.12,0.06]; holes: [1.05,-0.05, 1.05,-0.01, 1.09,-0.01, 1.09,-0.05] }
        Lathe { axis: 0.075; middle: 0.042; bothSides: true; profile: [1.10,0, 1.10,0.009, 0.12,0.009, 0.11,0.005, 0.11,0] }
        Spring { from: 0.44; to: 1.095; axis: 0.075; middle: 0.042; radius: 0.014; wire: 0.005; turns: 30; pressedBy: springEnd }
        Spring { from: 0.44; to: 1.095; axis: 0.075; middle: -0.042; radius: 0.014; wire: 0.005; turns: 30; pressedBy: springEnd }
        Driven { id: springEnd; by: carrier.back; when: recoil.On && carrier.On; position: "0.44,0,0.075"; slidesTo: "0.94,0,0.075" }
    }

    ArmaliteBolt { id: bolt; fittedTo: carrier; led: [0,0, 0.08,1]; turns: [0,1, 0.08,0] }
    CamPin { id: camPin }
    ArmaliteFiringPin {
        id: firingPin
        handsTo: firingPinRetainer; handsWhen: firingPin.On && !firingPinRetainer.Off // which keeps it
        fitsWhen: carrier.Off && camPin.On && firingPinRetainer.Off
    }
    FiringPinRetainer { id: firingPinRetainer }

    Condition { id: gasOpen; when: gasTubeCover.Open && !gasPusher.On }
    SlidingPart { // drawn back, and out from under the open cover
        id: gasPort
        mass: 0.03
        fittedAt: "-2.10,0,0.105"
        Stretch { to: "-2.072,0,0.105"; fingerWay: "0.03,0,0.06" }
        Stretch { name: "Out"; to: "-2.072,0,0.22" }
        lockedWhen: gasPort.Between && gasTubeCover.Folded
        leavesWhen: gasOpen; fitsWhen: gasTubeCover.Open
        pushedHomeWhen: gasPusher.Turned || (gasPort.Out && gasPort.out > 0.25 && gasTubeCover.Folded) // the cover presses it down as it closes
        thrownOffWhen: bullet.leaves && gasPort.Out && gasTubeCover.Open
        Lathe { material: "steel"; axis: 0.105; profile: [-1.99,0, -1.99,0.024, -2.07,0.024, -2.075,0.018, -2.105,0.018, -2.105,0] }
        TouchBox { position: "-2.03,0,0.105"; size: "0.12,0.1,0.1" }
    }
    StrokeRod {
        id: gasPiston; material: "steel"
        mass: 0.03
        x: -1.85; axis: 0.105; travel: 0.057; pushes: 0.11; taken: [-1.94, -1.78]
        profile: [-1.75,0, -1.75,0.02, -1.80,0.02, -1.805,0.014, -1.90,0.014, -1.905,0.023, -1.96,0.023, -1.96,0]
        Stretch { to: "-1.85,0,0.22" }
        lockedWhen: gasPiston.Between && gasTubeCover.Folded
        leavesWhen: gasOpen; fitsWhen: gasTubeCover.Open
        pushedHomeWhen: gasPusher.Turned || (gasPiston.out > 0.25 && gasTubeCover.Folded) // likewise
        thrownOffWhen: bullet.leaves && gasOpen && gasPort.On // nothing holds it
        Lathe { axis: 0.105; profile: [-1.915,0.022, -1.915,0.0245, -1.923,0.0245, -1.923,0.022]; count: 3; step: "-0.014,0,0" }
    }
    StrokeRod { // held, it turns out of the piston and tips up at its front, and then comes out of the receiver over piston and gas block
        id: gasPusher; seatRadius: 0.3
        mass: 0.06
        x: -1; axis: 0.105; travel: 0.057; pushes: 0.11; taken: [-1.705, -1.095]
        profile: [0.085,0, 0.085,0.016, 0.03,0.016, 0.02,0.011, -1.04,0.011, -1.05,0.018, -1.08,0.018, -1.085,0.011, -1.70,0.011, -1.71,0.017, -1.745,0.017,
            -1.745,0]
        homeAngles: "0,0,0"
        Stretch { name: "Turned"; to: "-0.96,0,0.099"; turnsTo: "90,5,0"; byItself: true; time: 0.15; returnsWhen: gasPiston.On && gasPort.On }
        Stretch { to: "-2.15,0,0.203" }
        freeWhen: gasTubeCover.Open; leavesWhen: !carrier.fliesBack
        Coil { by: gasPusher.back; from: -0.88; to: -1.08; pressedTo: -0.937; axis: 0.105; radius: 0.019; wire: 0.005; turns: 16 }
    }

    StanagMagazine {
        id: magazine; material: "nitrided"
        fittedTo: lower; latches: magazineCatch
        tilts: 5
        byCarrier: [0.475,0.77, 0.485,0]; followerByBolt: [0.81,1.2, 0.89,0]; followerByCarrier: [0.62,1.2, 0.63,0]
    }
    FoldingPart { // the dust cover, drawn as it hangs open: the handle pushes it there
        id: dustCover; material: "nitrided"
        startsOpen: true; snapsAt: 0.1; opensWhen: handle.On && carrier.On && carrier.back > 0.1
        position: "0.23,-0.094,-0.052"; homeAngles: "0,90,10"; endAngles: "0,90,180"
        Block { position: "0,-0.094,-0.052"; angles: "170,0,0"; width: 0.01; middle: -0.001; bevel: 0.004; round: 0.01; corners: [0.048,0.002, 0.404,0.104] }
        Block { position: "0,-0.094,-0.052"; angles: "170,0,0"; width: 0.006; middle: -0.008; bevel: 0.003; round: 0.01; corners: [0.08,0.022, 0.37,0.08] }
        // stiffened
        Block { position: "0,-0.094,-0.052"; angles: "170,0,0"; width: 0.008; middle: 0.004; bevel: 0.004; round: 0.012; corners: [0.075,0.028, 0.375,0.046]
            count: 2; step: "0,0,0.030" }
        Rod { axis: -0.052; middle: -0.094; from: 0.43; to: 0.03; radius: 0.008 }
    }

    Cases {}
    RifleShot { muzzle: -2.65 }
    StanagFeed { id: feed; reachesRoundsWhen: lower.On }
    AmmoTray { position: "1.9,-0.14,-1.10" } // clear of the magazine, whichever side is up

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [handle, carrier] }
            Step { brings: susat.Off }
            Step { name: "lower off"; brings: frontPin.Out && rearPin.Out && lower.Off }
            Step { name: "carrier out"; brings: recoil.Off && handle.Off && carrier.Off }
            Step { name: "bolt taken apart"; brings: firingPinRetainer.Off && firingPin.Off && camPin.Off && bolt.Off
                shows: [carrier, firingPinRetainer, firingPin, camPin, bolt]; through: carrier }
            Step { name: "gas system out"; brings: gasTubeCover.Open && gasPusher.Off && gasPiston.Off && gasPort.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "gas system in"; brings: gasPort.On && gasPiston.On && gasPusher.On && gasTubeCover.Folded }
            Step { name: "bolt put together"; brings: bolt.On && camPin.On && firingPin.On && firingPinRetainer.On
                shows: [carrier, bolt, camPin, firingPin, firingPinRetainer]; through: carrier }
            Step { name: "carrier in"; brings: carrier.On && handle.On && recoil.On; judgedWhen: recoil.On }
            Step { name: "lower on"; brings: lower.On && frontPin.In && rearPin.In }
            Step { brings: susat.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, lower]; edges: [grip, butt, magazine, gasTubeCover, handguard, dustCover] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, carrier, bolt, cheekPiece] }
    }
}
