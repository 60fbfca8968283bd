import Armourer

// 940 mm from muzzle (x -2.10) to butt. The bore lies at z 0, the closed bolt's face at x 0. Pressed from sheet steel: one pin
// holds the butt, and that holds all the rest.
ModelScene {
    cartridge: "7.92x33"
    RootDetail {
        id: receiver
        Node {
            id: body; material: "lacquered"
            Extrusion { width: 0.014; middle: 0.093; round: 0.02 // the handle's slot is open to the rear: the butt closes it
                outline: [-0.45,-0.110, -0.45,0.13, 1.33,0.13, 1.33,0.113, 0.062,0.113, 0.062,0.077, 1.33,0.077, 1.33,-0.125, 0.40,-0.125, 0.36,-0.150, -0.04,-0.150, -0.10,-0.142, -0.18,-0.116, -0.25,-0.110] }
            Extrusion { width: 0.014; middle: -0.093; round: 0.02
                outline: [-0.45,-0.110, -0.45,0.13, 1.33,0.13, 1.33,-0.125, 0.40,-0.125, 0.36,-0.150, -0.04,-0.150, -0.10,-0.142, -0.18,-0.116, -0.25,-0.110]
                holes: [0.03,-0.06, 0.03,0.05, 0.37,0.05, 0.37,-0.06] }
            Sheet { from: -0.45; to: 1.33; thickness: 0.014; round: 0.05; path: [-0.086,0.12, -0.080,0.172, -0.04,0.198, 0.04,0.198, 0.080,0.172, 0.086,0.12] }
            Extrusion { width: 0.18; bevel: 0.004
                outline: [-0.45,-0.110, -0.45,-0.096, -0.24,-0.096, -0.16,-0.104, -0.09,-0.128, 0.0,-0.135, 0.0,-0.150, -0.04,-0.150, -0.10,-0.142,
                    -0.18,-0.116, -0.25,-0.110] }
            Block { material: "engraved"; width: 0.002; middle: 0.0845; bevel: 0; corners: [0.06,0.072, 1.33,0.118] } // the dark behind the handle's slot
            // what is pressed out of its sides: a bulge along the way of the bolt, and the seat of the barrel in front of it
            Pressed { y: 0.1; bothSides: true; round: 0.035; out: 0.030; soft: 0.026
                outline: [-0.440,-0.076, -0.440,0.066, -0.10,0.066, -0.025,0.024, -0.025,-0.076] }
            Pressed { y: 0.1; bothSides: true; round: 0.035; out: 0.030; soft: 0.028
                outline: [0.395,-0.066, 0.395,0.050, 1.235,0.050, 1.235,-0.066] }
            Pressed { y: 0.1; bothSides: true; line: [0.51,-0.006, 1.12,-0.006]; width: 0.060; out: 0.044; soft: 0.016 } // a rib stiffens it
            Block { width: 0.212; bevel: 0.009; round: 0.01; corners: [-0.445,0.122, 1.24,0.142] } // where its halves are folded over each other
            Pressed { y: 0.100; bothSides: true; line: [-0.40,-0.085]; width: 0.016; out: -0.002; count: 4; step: "0.085,0,0" } // spot welds
            // the magazine's well
            Extrusion { width: 0.016; middle: 0.085; bothSides: true; bevel: 0.006; round: 0.02
                outline: [-0.045,-0.12, -0.033,-0.33, 0.352,-0.33, 0.385,-0.12] }
            Extrusion { width: 0.16; outline: [-0.031,-0.32, -0.043,-0.12, -0.025,-0.12, -0.013,-0.32] }
            Extrusion { width: 0.16; outline: [0.330,-0.32, 0.345,-0.12, 0.380,-0.12, 0.350,-0.32] }
            Extrusion { width: 0.186; bevel: 0.007; round: 0.012; outline: [-0.040,-0.335, -0.042,-0.300, 0.362,-0.300, 0.360,-0.335]
                holes: [-0.013,-0.34, -0.013,-0.29, 0.33,-0.29, 0.33,-0.34] }
            Marking { text: "MP 44"; x: 0.16; z: -0.190; y: 0.0935; height: 0.030 }
            Marking { text: "6482 l/44"; x: 0.16; z: -0.240; y: 0.0935; height: 0.020 }
        }
        Node { // the tangent sight
            id: rearSight
            Extrusion { width: 0.115; bevel: 0.008; round: 0.012; outline: [-0.42,0.17, -0.405,0.228, -0.28,0.240, -0.12,0.262, 0.01,0.270, 0.05,0.17] }
            TangentSight { hinge: -0.395; notch: 0.015; z: 0.234; rise: 0.042; slider: 0.55 }
        }
        Node {
            id: barrel; material: "lacquered"
            Lathe { profile: [0.0,0.024, 0.0,0.07, -0.42,0.07, -0.44,0.052, -1.35,0.047, -1.60,0.043, -2.0,0.042] }
            Lathe { flutes: 18; profile: [-1.99,0.03, -1.99,0.052, -2.085,0.052, -2.10,0.045, -2.10,0.0206, -2.05,0.0206] } // covers the thread
            GasBlock { rear: -1.64; front: -1.83; z: 0.115 }
            Extrusion { width: 0.046; bevel: 0.008; round: 0.015; outline: [-1.65,0.155, -1.685,0.245, -1.765,0.245, -1.80,0.155] }
            Lathe { axis: 0.272; bevel: 0.003; profile: [-1.685,0.031, -1.685,0.040, -1.768,0.040, -1.768,0.031, -1.685,0.031] }
            Extrusion { width: 0.013; bevel: 0.002; outline: [-1.733,0.23, -1.731,0.288, -1.725,0.288, -1.723,0.23] }
            Lathe { axis: 0.115; profile: [-0.43,0.032, -0.43,0.040, -1.62,0.040, -1.62,0.032] } // gas tube, thinner than the barrel
        }
        Node {
            id: handguard; material: "lacquered" // of sheet steel: it grows hot
            readonly property var section: [0,0.178, -0.055,0.172, -0.086,0.120, -0.088,0.082, -0.114,0.056, -0.114,-0.048, -0.094,-0.080, -0.055,-0.114,
                0.055,-0.114, 0.094,-0.080, 0.114,-0.048, 0.114,0.056, 0.088,0.082, 0.086,0.120, 0.055,0.172, 0,0.178]
            Sheet { from: -0.442; to: -1.34; thickness: 0.012; round: 0.014; path: handguard.section } // its flanks stand out for the hand
            Sheet { from: -1.335; to: -1.355; thickness: 0.018; round: 0.014; path: handguard.section } // its front edge is folded over
            // beads stiffen the sheet
            Rod { axis: -0.026; middle: 0.098; bothSides: true; bevel: 0.026; from: -1.29; to: -0.50; radius: 0.030; count: 2; step: "0,0,0.058" }
            Pin { material: "engraved"; x: -0.56; z: 0.110; bevel: 0; radius: 0.013; length: 0.196; count: 8; step: "-0.100,0,0" }
        }
        Node { id: port; position: "0.22,-0.10,0"; angles: "80,0,0" }
        // a button on the well
        MagazineCatchKnob { id: magazineCatch; at: "0.30,0.10,-0.20"; slidesBy: "0,-0.015,0"; bevel: 0.008; checkered: true; from: 0.07; to: 0.125; radius: 0.032 }
        FoldingPart { // the bolt throws it open; only a finger shuts it
            id: dustCover
            opensWhen: carrier.On && carrier.back > 0.12
            lockedWhen: carrier.fliesBack
            position: "0.20,-0.104,0.06"; homeAngles: "0,90,185"; endAngles: "0,90,30"; angles: "0,90,185"; sounds: "latchLight"
            Block { width: 0.010; middle: -0.105; bevel: 0.004; round: 0.01; corners: [0.02,-0.07, 0.38,0.06] }
            Block { width: 0.006; middle: -0.112; bevel: 0.003; round: 0.01; corners: [0.06,-0.045, 0.34,0.03] }
        }
    }

    SlidingPart { // the lower half hangs from the well, and keeps closed as long as the butt holds it
        id: lower; material: "lacquered"
        captive: true; apart: "Open"
        fittedAt: "0.42,0,-0.14"; homeAngles: "0,20,0"; handAngles: "0,58,0"
        Stretch { name: "Open"; turnsTo: "0,58,0"; letGo: Stretch.OuterEnd; time: 0.4; fingerWay: "0,0,-0.25" }
        leavesWhen: stock.Off; closesWhen: stock.Off
        soundHome: "coverOn"; soundUnlock: "latchHeavy"
        Extrusion { width: 0.014; middle: 0.081; bothSides: true; round: 0.02
            outline: [0.386,-0.115, 0.380,-0.225, 0.42,-0.242, 0.52,-0.25, 0.90,-0.25, 1.10,-0.222, 1.25,-0.175, 1.325,-0.115] }
        Pressed { y: 0.088; bothSides: true; line: [0.475,-0.216, 0.78,-0.216]; width: 0.030; out: 0.010; soft: 0.009; count: 2; step: "0,0,0.056" } // beads
        Extrusion { width: 0.15; bevel: 0.004; outline: [0.405,-0.23, 0.405,-0.21, 0.66,-0.232, 0.66,-0.252, 0.52,-0.252] }
        Extrusion { width: 0.15; bevel: 0.004; outline: [0.82,-0.252, 0.82,-0.232, 1.25,-0.16, 1.325,-0.11, 1.325,-0.13, 1.25,-0.182, 0.86,-0.252] }
        Pin { x: 0.42; z: -0.14; radius: 0.022; length: 0.2 } // the hinge
        Strip { width: 0.075; thickness: 0.028; round: 0.11; path: [0.450,-0.225, 0.475,-0.260, 0.515,-0.425, 0.70,-0.447, 0.96,-0.437] }
        // the grip: a steel frame
        Loft { widths: [0.100, 0.056, 0.056]; oval: [0.3]; round: 0.12; top: [1.17,-0.190, 1.135,-0.31, 1.295,-0.69]
            bottom: [0.87,-0.24, 0.905,-0.36, 1.045,-0.765] }
        // two panels on the grip
        Loft { material: "wood"; bevel: 0.015; oval: [0.5]; widths: [0.155, 0.17, 0.165]; round: 0.12; top: [1.152,-0.238, 1.130,-0.318, 1.290,-0.686]
            bottom: [0.884,-0.264, 0.910,-0.362, 1.048,-0.759] }
        Pin { x: 1.085; z: -0.50; radius: 0.022; length: 0.178 }
        Pin { material: "engraved"; x: 1.085; z: -0.50; bevel: 0; radius: 0.009; length: 0.179 }
        Marking { text: "F"; x: 0.835; z: -0.222; y: 0.0895; height: 0.026 }
        Marking { text: "S"; x: 0.830; z: -0.146; y: 0.0895; height: 0.026 }
        Marking { text: "E"; x: 1.14; z: -0.155; y: 0.0895; height: 0.024 }
        Marking { text: "D"; x: 1.14; z: -0.155; y: -0.0895; height: 0.024 }
        Toggle {
            id: safety
            lockedWhen: trigger.held
            position: "0.97,0.09,-0.18"
            Notch { name: "Fire"; at: 30 }
            Notch { name: "Safe"; at: 65 }
            Extrusion { width: 0.018; middle: 0.120; bevel: 0.006; round: 0.014
                outline: [0.985,-0.207, 0.972,-0.152, 0.868,-0.188, 0.862,-0.212, 0.875,-0.228] }
            Extrusion { width: 0.05; middle: 0.130; bevel: 0.006; round: 0.01; outline: [0.885,-0.225, 0.879,-0.185, 0.866,-0.19, 0.862,-0.216] }
            Pin { x: 0.97; z: -0.18; radius: 0.026; from: 0.08; to: 0.132 }
            TouchBox { position: "0.92,0,-0.195"; size: "0.17,0.32,0.11" } // from either side
        }
        SlideSwitch { // pushed through from either side: automatic or, once pressed, single shots
            id: selector
            position: "1.08,0.02,-0.12"; slidesTo: "1.08,-0.02,-0.12"
            sounds: "latchLight"
            Pin { x: 1.08; z: -0.12; bevel: 0.008; radius: 0.026; from: -0.11; to: 0.13 }
            TouchBox { position: "1.08,0.01,-0.12"; size: "0.09,0.30,0.09" }
        }
        BentTrigger {
            id: trigger
            lockedWhen: safety.held
            blockedFraction: 0.12; resets: 0.65
            blockedWhen: safety.Safe || ((!carrier.Closed || lower.Open) && trigger.pulled < 0.2) // only a closed bolt above it lets it be pulled
            x: 0.73; z: -0.16; tip: -0.405
        }
        Hammer {
            id: hammer; material: "steel"
            touchable: false; position: "0.82,0,-0.12"; swings: [20,115]
            carrierReachesWhen: lower.On; strikesWhen: lower.On && bolt.On
            cam: [0,20, 0.3,113, 1,114]
            Sear { state: Hammer.UntilLocked; at: 106; when: hammer.actionOpen; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 106; when: selector.Out && !trigger.reset; sound: "soundOnBackCock"; part: backSear }
            Sear { state: Hammer.Cocked; at: 100; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
            Extrusion { width: 0.06; bevel: 0.006; round: 0.01
                outline: [0.803,-0.165, 0.795,-0.125, 0.785,0.02, 0.84,0.03, 0.86,-0.01, 0.845,-0.13, 0.835,-0.165] }
            Pin { x: 0.82; z: -0.12; radius: 0.014; length: 0.144 }
        }
        HammerRod { id: hammerRod; foot: 0.825; axis: -0.175; floor: -0.232 }
        DrivenPlate {
            id: frontSear; by: trigger.pulled; at: "0.74,0,-0.16"; swings: [30,24]; width: 0.05; outline: [0.68,-0.165, 0.68,-0.135, 0.88,-0.12, 0.88,-0.15]
            Pin { x: 0.74; z: -0.15; radius: 0.010; length: 0.144 }
        }
        PiecePlate {
            id: backSear; at: "0.99,0.03,-0.13"; swings: [20,28]; material: "steel"; width: 0.02
            outline: [0.90,-0.10, 0.90,-0.125, 1.0,-0.15, 1.02,-0.11, 0.98,-0.10]
            Pin { x: 0.99; z: -0.125; radius: 0.010; length: 0.144 }
        }
        DrivenPlate { // the carrier tips it just before it is home; a shot that throws that back only bends its head aside
            id: disconnector; by: carrier.back; led: [0.01,0, 0.03,1, 0.06,1, 0.10,0]; when: !carrier.fliesBack; at: "0.99,-0.05,-0.125"; swings: [20,14]
            width: 0.016; outline: [0.80,-0.092, 0.80,-0.068, 1.0,-0.105, 1.012,-0.125, 0.99,-0.142, 0.97,-0.130]
            DrivenPlate {
                id: disconnectorHead; by: carrier.back; led: [0.01,0, 0.03,1, 0.06,1, 0.10,0]; when: carrier.fliesBack; at: "0.81,-0.05,-0.08"; swings: [40,14]
                width: 0.022; outline: [0.825,-0.092, 0.80,-0.094, 0.75,-0.070, 0.745,-0.050, 0.765,-0.052, 0.825,-0.066]
            }
            DrivenPlate { // the selector pushes it aside: then it lets no sear go
                id: disconnectorTail; by: selector.Out; at: "0.99,-0.035,-0.125"; slidesBy: "0,-0.025,0"
                width: 0.012; outline: [0.98,-0.135, 0.98,-0.115, 1.06,-0.080, 1.11,-0.080, 1.11,-0.092, 1.065,-0.094]
            }
        }
        DrivenPlate { // lets the trigger move once the carrier has turned it; a pulled one holds it
            id: autoSear; by: carrier.back || lower.Open; led: [0,0, 0.05,1]; when: trigger.pulled < 0.2; at: "0.62,-0.03,-0.16"; swings: [20,8]
            width: 0.02; outline: [0.60,-0.18, 0.59,-0.09, 0.615,-0.08, 0.64,-0.16, 0.72,-0.175, 0.72,-0.19]
            Pin { x: 0.62; z: -0.165; radius: 0.010; length: 0.144 }
        }
    }

    DrawnPart { // the butt closes the receiver and holds the spring
        id: stock
        PinBore { of: stockPin }
        seatRadius: 0.3; mass: 0.6
        fittedAt: "1.9,0,0"; drawnTo: "2.55,0,0"
        leavesWhen: stockPin.Off
        fitsWhen: carrier.Off || (carrier.On && carrier.back < 0.7)
        thrownOffWhen: carrier.hitsRear && stockPin.Off && gasPin.On // by the carrier
        soundFallDown: "fallWood"
        // a shoe that narrows down to the wood
        Loft { material: "lacquered"; round: 0.03; bevel: 0.006; oval: [0.3, 0.5]; widths: [0.206, 0.186]; top: [1.24,0.193, 1.33,0.182, 1.43,0.142]
            bottom: [1.24,-0.122, 1.34,-0.130, 1.43,-0.155] }
        Loft { material: "wood"; round: 0.05; bevel: 0.004; oval: [0.5, 0.8, 0.75]; widths: [0.178, 0.178, 0.20]
            top: [1.42,0.139, 1.62,0.113, 2.05,0.079, 2.57,0.02]; bottom: [1.42,-0.150, 1.62,-0.215, 2.57,-0.575]
            // the sling goes through it
            holes: [2.205,-0.318, 2.213,-0.303, 2.230,-0.300, 2.378,-0.356, 2.396,-0.372, 2.398,-0.394, 2.388,-0.409, 2.370,-0.412, 2.222,-0.356, 2.206,-0.340] }
        Loft { round: 0.02; oval: [0.75]; widths: [0.205, 0.20]; top: [2.565,0.025, 2.60,0.02]; bottom: [2.565,-0.58, 2.60,-0.575] }
        Lathe { material: "steel"; axis: 0.05; profile: [1.30,0.032, 1.30,0.036, 1.88,0.036, 1.88,0] } // the spring's tube
        Extrusion { width: 0.05; bevel: 0.006; round: 0.01; outline: [2.10,0.060, 2.10,0.080, 2.22,0.067, 2.22,0.047] } // lid over the tools
    }
    LoosePin {
        id: stockPin; x: 1.29; z: -0.045; half: 0.114; seatRadius: 0.25; fitsWhen: stock.On
        TouchBox { position: "1.29,0,-0.045"; size: "0.2,0.27,0.17" }
    }

    DrawnPart {
        id: spring
        seatRadius: 0.3; mass: 0.08
        fittedAt: "0.80,0,0.05"; drawnTo: "1.58,0,0.05"; letGo: Stretch.Nearer
        freeWhen: stock.Off
        Driven { // without the butt nothing holds its rear end: the carrier pushes all of it back
            id: coil
            follows: springSeat; followsWhen: spring.On && carrier.On && stock.Off
            position: "0.74,0,0.05"; slidesTo: "1.30,0,0.05"
            DrivenRod { id: coilEnd; follows: springSeat; followsWhen: spring.On && carrier.On; at: "0.74,0,0.05"; slidesBy: "0.56,0,0"
                profile: [0.735,0, 0.735,0.03, 0.75,0.03, 0.75,0.018, 0.84,0.018, 0.84,0] }
            Spring { from: 0.75; to: 1.86; axis: 0.05; radius: 0.029; wire: 0.008; turns: 40; pressedBy: coilEnd }
        }
    }

    DrawnPart { // drawn, it lets the gas go: the next shot throws the carrier back no further than it must to unlock
        id: gasPin
        apart: "On"
        mass: 0.03
        fittedAt: "-1.84,0,0.115"; drawnTo: "-1.97,0,0.115"; turnsTo: "90,0,0"
        soundHome: "screwIn"; soundUnlock: "screwClick"
        Lathe { axis: 0.115; profile: [-1.70,0, -1.70,0.030, -1.86,0.030, -1.86,0.042, -1.90,0.042, -1.90,0.018, -1.95,0.018, -1.96,0.012, -1.96,0] }
        Pin { material: "engraved"; x: -1.88; z: 0.115; bevel: 0; radius: 0.008; length: 0.085 }
    }

    Carrier { // one piece with its rod and piston
        id: carrier; material: "steel"
        seatRadius: 0.45; allAngles: "0,90,0"; mass: 0.5
        stroke: Way { from: "0.40,0,0"; to: "0.84,0,0" }
        rate: 550; sprungWhen: spring.On && !stock.Off
        RearStop { at: 0.49; when: gasPin.Off && carrier.fliesBack }
        fittedAt: "0.84,0,0"; Stretch { to: "1.7,0,0" } Stretch { to: "3.3,0,0" }
        freeWhen: stock.Off
        thrownOffWhen: carrier.hitsRear && stock.Off; sounds: "heavyBolt"
        Extrusion { width: 0.14; bevel: 0.008; round: 0.010 // a hook below takes the bolt along
            outline: [0.0,0.070, 0.0,0.135, 0.03,0.15, 0.74,0.15, 0.74,-0.05, 0.66,-0.05, 0.65,-0.025, 0.58,-0.025, 0.57,-0.05, 0.50,-0.05,
                0.47,0.055, 0.16,0.055, 0.14,0.070] }
        SideGroove { y: 0.07; line: [0.16,0.105, 0.70,0.105] }
        SideGroove { y: 0.07; line: [0.55,0.030, 0.70,0.030]; width: 0.030 }
        Node { // what sticks out is no part of its body, or it would lie askew
            Lathe { axis: 0.115; profile: [0.02,0, 0.02,0.026, -0.30,0.020, -1.45,0.020, -1.46,0.030, -1.50,0.030, -1.505,0.026, -1.515,0.026, -1.52,0.030,
                    -1.56,0.030, -1.56,0] }
            // cocking handle
            Pin { material: "lacquered"; x: 0.08; z: 0.095; bevel: 0.008; profile: [0.06,0, 0.06,0.015, 0.13,0.015, 0.15,0.026, 0.27,0.030, 0.27,0] }
        }
        TouchBox { position: "0.12,0.17,0.125"; size: "0.26,0.2,0.15" }
        TouchBox { position: "0.37,0,0.12"; size: "0.74,0.16,0.14" } // the bolt is taken from below
        TouchBox { position: "0.08,-0.12,0.125"; size: "0.14,0.05,0.08" } // turned over, it is moved through the wall
        Extrusion { width: 0.026; middle: -0.05; bevel: 0.004; outline: [0.70,-0.045, 0.71,-0.062, 0.73,-0.062, 0.74,-0.045] } // tips the disconnector
        // passes the hammer's blow on to the bolt's
        FiringPin { id: striker; at: "0.80,0,0"; slidesBy: "-0.015,0,0"; profile: [0.615,0, 0.615,0.014, 0.64,0.014, 0.64,0.010, 0.80,0.010, 0.80,0] }
        Node { id: springSeat; position: "0.74,0,0.05" }
    }
    TiltingBolt {
        id: bolt; face: 0; rear: 0.46; free: 0.12; drops: 2.5; unlocked: 0.012; off: -0.60; letGo: Stretch.Onward
        fittedTo: carrier
        FiringPin { id: firingPin; at: "0.80,0,0"; slidesBy: "-0.015,0,0"; from: 0.40; to: 0.61; radius: 0.012 }
        TouchBox { position: "0.22,0,-0.08"; size: "0.5,0.12,0.12" }
    }

    Magazine {
        id: magazine; material: "lacquered"
        seatRadius: 0.3; mass: 0.3
        fittedAt: "0.16,0,-0.25"
        Stretch { to: "0.12,0,-0.78" }
        givesWay: 0.3; latches: magazineCatch; sounds: "steelMagazine"
        MagazineBox { wide: 0.13; ribs: [0.24, 0.5, 0.76]; rib: 0.066; out: 0.006; back: [0.315,-0.07, 0.31,-0.36, 0.245,-0.80, 0.10,-1.22]
            front: [0.0,-0.07, -0.005,-0.34, -0.06,-0.73, -0.185,-1.10] }
        Extrusion { width: 0.012; middle: 0.055; bothSides: true; bevel: 0.003; outline: [0.10,-0.08, 0.12,-0.04, 0.29,-0.04, 0.31,-0.08] }
        stack: RoundStack {
            id: rounds
            position: "0.285,0,-0.075"
            capacity: 30; pitch: 0.0325; side: 0.026; bend: 0.75
            follower: Piece { position: "0.285,0,-0.075"; Block { material: "steel"; width: 0.10; corners: [0.085,-0.12, 0.285,-0.08] } }
            coil: Component { MagazineCoil { from: -0.03; to: -0.24; wide: 0.08 } }
        }
    }

    RifleRounds { chamber: -0.165; muzzle: -2.10; ramp: "0.18,0,-0.045"; ejectsAt: 0.38; rampAngle: "0,7,0"; muzzleSpeed: 685 }
    AmmoBox { position: "2.1,-0.07,-1.9" }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; ignores: feed }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: carrier }
            Step { brings: stockPin.Off && stock.Off }
            Step { brings: spring.Off }
            Step { brings: lower.Open }
            Step { brings: carrier.Off }
            Step { brings: bolt.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: bolt.On }
            Step { brings: carrier.On }
            Step { brings: lower.On }
            Step { brings: spring.On }
            Step { brings: stock.On && stockPin.On; shows: [carrier, stock, stockPin] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body, lower, handguard, magazine, stock]; edges: [barrel, rearSight] }
        SeeThrough { level: 2; edges: [carrier, bolt, disconnector, disconnectorHead, disconnectorTail, autoSear] }
    }
}
