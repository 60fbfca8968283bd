import Armourer

// 940 mm with the stock drawn out: from the muzzle brake (x -2.455) to the butt plate. An AK-74M whose cover is shut by a lock,
// and so can carry a sight; the gas tube stays on, and is cleaned through a plug at its front.
Ak74 {
    id: ak12
    carrier.rate: 700; bursts: true; carrier.thrownBackWhen: gasPlug.On // the gas blows a loose plug out, not the carrier back
    spring.leavesWhen: cover.Off && !carrier.FarBack; spring.fitsWhen: cover.Off && (carrier.Closed || carrier.Midway) // a cover that is half off stays there
    spring.shutBy: cover.Swinging && !cover.out; carrier.freeWhen: spring.Off && cover.Off; boltSlidesOut.jumpsTo: 0.1
    sideRail: false; gripMaterial: ""; guarded: false

    trigger.resets: 0.3
    // the ratchet has counted two
    sears: Sear { state: Hammer.Disconnected; at: 86; when: selector.Burst && !trigger.reset && hammer.strokes > 1; sound: "soundOnBackCock" }
    // a shelf for the trigger finger
    selectorShapes: Extrusion { width: 0.035; middle: -0.128; bevel: 0.006; round: 0.01; outline: [0.716,-0.006, 0.620,0.068, 0.632,0.084, 0.728,0.010] }
    magazineRibbed: false
    magazineShapes: [
        Extrusion { // ribbed like a waffle
            material: "polymer"; width: 0.150; round: 0.006
            outline: [0.049,-0.200, 0.042,-0.273, 0.032,-0.346, 0.019,-0.418, 0.003,-0.490, -0.017,-0.561, -0.039,-0.631, -0.064,-0.700, -0.092,-0.769,
                0.153,-0.874, 0.185,-0.796, 0.213,-0.716, 0.239,-0.636, 0.261,-0.554, 0.279,-0.471, 0.294,-0.388, 0.306,-0.304, 0.314,-0.219]
            holes: [[0.061,-0.215, 0.054,-0.282, 0.165,-0.295, 0.172,-0.224], [0.052,-0.295, 0.042,-0.362, 0.153,-0.380, 0.163,-0.309],
                [0.040,-0.375, 0.027,-0.442, 0.137,-0.465, 0.150,-0.394], [0.024,-0.454, 0.008,-0.520, 0.117,-0.549, 0.134,-0.479],
                [0.005,-0.533, -0.014,-0.598,
                    0.093,-0.631, 0.113,-0.562], [-0.018,-0.610, -0.040,-0.674, 0.065,-0.713, 0.089,-0.644], [-0.044,-0.687, -0.069,-0.750,
                    0.034,-0.793, 0.060,-0.726], [0.189,-0.225, 0.182,-0.297, 0.292,-0.311, 0.300,-0.234], [0.180,-0.311, 0.169,-0.383,
                    0.279,-0.402, 0.290,-0.326], [0.167,-0.397, 0.153,-0.469, 0.262,-0.492, 0.276,-0.416], [0.150,-0.482, 0.133,-0.553,
                    0.240,-0.581, 0.258,-0.506], [0.129,-0.566, 0.109,-0.636, 0.215,-0.669, 0.236,-0.596], [0.105,-0.650, 0.081,-0.718,
                    0.186,-0.756, 0.210,-0.684], [0.076,-0.732, 0.050,-0.799, 0.152,-0.842, 0.180,-0.770]]
        },
        // windows: for so many rounds
        Pressed { material: "polymer"; y: 0.072; bothSides: true; line: [0.297,-0.395, 0.283,-0.465]; width: 0.010; out: -0.003; soft: 0.003 },
        Pressed { material: "polymer"; y: 0.072; bothSides: true; line: [0.240,-0.640, 0.218,-0.708]; width: 0.010; out: -0.003; soft: 0.003 },
        DrivenPlate { // rides on the follower
            id: roundsIndicator; follows: ak12.follower; at: "0.31,0,-0.38"; slidesFrom: "0.33,0,-0.10"; slidesTo: "0.215,0,-0.72"
            material: "red"; width: 0.1; bevel: 0.002; round: 0; corners: [0.295,-0.39, 0.315,-0.37]
        }
    ]

    receiverShapes: [
        BurstRatchet {},
        StockLatches {},
        SelectorLetters { burst: "2" },
        Pin { material: "blued"; x: 0.45; z: -0.07; bevel: 0.003; radius: 0.017; length: 0.198 }, // the hammer's axis
        Pin { material: "blued"; x: 0.64; z: -0.07; bevel: 0.003; radius: 0.017; length: 0.198 }, // the trigger's axis
        Marking { text: "АК-12   5,45×39   2018"; x: 0.17; y: 0.0925; z: 0.045 },
        // the wall bulges over a stouter breech
        Pressed { y: 0.092; bothSides: true; round: 0.03; outline: [-0.232,-0.112, -0.232,0.060, -0.150,0.060, -0.040,-0.045, -0.040,-0.112]; out: 0.011
            soft: 0.012 },
        // the breech's rivets; in a node of their own, or the bulge would cover them
        Node { Pin { x: -0.20; z: 0.03; radius: 0.013; length: 0.224; count: 3; step: "0.055,0,-0.055" } },
        Node {
            id: grip; material: "polymer" // more upright than its forefathers', with a hump for the web of the thumb; one piece with the guard
            Loft {
                round: 0.07; oval: [0.45, 0.65, 0.6]; widths: [0.135, 0.16, 0.165, 0.16]
                top: [1.10,-0.13, 1.085,-0.165, 1.055,-0.205, 1.04,-0.25, 1.055,-0.33, 1.10,-0.45, 1.155,-0.595]
                bottom: [0.78,-0.13, 0.785,-0.20, 0.805,-0.28, 0.835,-0.36, 0.87,-0.45, 0.905,-0.56, 0.92,-0.625]
            }
            Loft { checkered: true; bevel: 0.01; round: 0.06; oval: [0.2]; widths: [0.158, 0.169, 0.166]; top: [0.995,-0.235, 1.015,-0.34, 1.10,-0.555]
                bottom: [0.86,-0.255, 0.89,-0.37, 0.945,-0.58] }
            Extrusion { // the guard is thick, too, and flows into the grip
                width: 0.115; bevel: 0.016; round: 0.012
                outline: [0.425,-0.132, 0.428,-0.20, 0.436,-0.27, 0.444,-0.305, 0.458,-0.334, 0.48,-0.354, 0.51,-0.363, 0.60,-0.366, 0.70,-0.366, 0.77,-0.370,
                    0.82,-0.384, 0.855,-0.410, 0.90,-0.46, 0.92,-0.30, 0.90,-0.132]
                holes: [[0.468,-0.158, 0.472,-0.22, 0.480,-0.28, 0.490,-0.304, 0.508,-0.318, 0.53,-0.322, 0.62,-0.323, 0.72,-0.321, 0.775,-0.314, 0.800,-0.298,
                        0.805,-0.27, 0.793,-0.22, 0.785,-0.158]]
            }
        },
        Block { width: 0.05; middle: 0.10; bevel: 0.006; round: 0.012; corners: [1.03,0.03, 1.15,0.055]; count: 2; step: "0,0,-0.165" }, // hinge of the stock
        DrivenStrip { // sling ring: hangs down whichever side is up
            id: ring; by: receiver.turnedOver; at: "1.07,0,-0.135"; homeAngles: "10,0,0"; endAngles: "60,0,0"
            material: ""; width: 0.012; thickness: 0.012; round: 0.03; path: [1.05,-0.135, 1.04,-0.215, 1.12,-0.215, 1.09,-0.135]
        },
        Piece { // keeps the muzzle device from turning
            id: muzzleCatch
            position: "-2.06,0,0.09"; slidesTo: "-2.045,0,0.09"
            Rod { axis: 0.072; from: -2.085; to: -2.03; radius: 0.009 }
        },
        PiecePlate { id: plugCatch; at: "-1.37,0,0.222"; slidesBy: "0.025,0,0"; round: 0.006; corners: [-1.41,0.205, -1.34,0.232] }, // keeps the plug from turning
        Node {
            id: barrel
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.47,0.05, -0.50,0.044, -1.22,0.040, -1.42,0.037, -2.02,0.036, -2.02,0.033, -2.14,0.033, -2.14,0.014] }
            Lathe { axis: 0.155; profile: [-0.45,0.045, -0.45,0.05, -1.25,0.05, -1.25,0.045] } // gas tube
            // block behind the handguards
            Extrusion { material: "nitrided"; width: 0.15; bevel: 0.012; round: 0.015
                outline: [-0.47,-0.03, -0.47,0.180, -0.262,0.180, -0.262,0.225, -0.21,0.225, -0.19,0.20, -0.19,0.105, -0.25,0.105, -0.25,-0.03] }
            // gas block, with the bayonet's lug
            Lathe { axis: 0.155; profile: [-1.20,0.05, -1.20,0.062, -1.40,0.062, -1.40,0.04] }
            Lathe { axis: 0.02; profile: [-1.21,0.04, -1.21,0.06, -1.41,0.06, -1.41,0.037] }
            Extrusion { width: 0.085; bevel: 0.015; round: 0.015; outline: [-1.40,-0.07, -1.40,0.20, -1.23,0.20, -1.21,0.17, -1.21,-0.03, -1.25,-0.07] }
            Extrusion { width: 0.05; bevel: 0.008; round: 0.01; outline: [-1.39,-0.105, -1.39,-0.06, -1.27,-0.06, -1.27,-0.09, -1.30,-0.105] }
            // front sight at the muzzle
            Lathe { axis: 0.02; profile: [-2.06,0.03, -2.06,0.058, -1.85,0.058, -1.85,0.036] }
            Extrusion { width: 0.05; bevel: 0.006; round: 0.008; outline: [-2.05,-0.090, -2.05,0.0, -1.87,0.0, -1.89,-0.05, -1.93,-0.090] }
            KalashnikovFrontSight { x: -1.955; foot: 0.02; position: "0,0,0.052" }
        },
        Node {
            id: handguard; material: "polymer"
            readonly property list<real> vents: [-0.555, -0.810, -1.065] // the middles of both rows
            function slots(low, high, half) { const r = (high - low) / 2; return vents.map(x => [x - half,low + r, x - half + r,low, x + half - r,low,
                    x + half,low + r, x + half - r,high, x - half + r,high]) }
            Milled { // the lower half of an angular shell round barrel and gas tube, slimmer where the hand lies: through its vents one sees them
                thickness: 0.020; corners: 0.012; bevel: 0.004; round: 0.010
                section: [0.004,-0.134, 0.060,-0.134, 0.098,-0.098, 0.116,-0.045, 0.116,0.050, 0.108,0.064]
                outline: [-1.285,0.064, -0.255,0.064, -0.255,-0.134, -0.40,-0.134, -0.48,-0.104, -1.245,-0.104, -1.285,-0.070]
                holes: handguard.slots(-0.028, 0.022, 0.094)
            }
            Milled { // the upper one, a step narrower
                thickness: 0.020; corners: 0.012; bevel: 0.004; round: 0.010; section: [0.098,0.050, 0.102,0.125, 0.086,0.188, 0.050,0.230]
                outline: [-1.285,0.200, -1.255,0.230, -0.255,0.230, -0.255,0.050, -1.285,0.050]; holes: handguard.slots(0.135, 0.172, 0.094)
            }
            ScrewHead { x: -0.34; z: 0; wall: -0.116; r: 0.018; drive: "hex" }
            ScrewHead { x: -1.235; z: 0; wall: -0.116; r: 0.018; drive: "hex" }
            // rails above and below
            Block { material: "anodised"; width: 0.07; bevel: 0.002; corners: [-1.28,0.22, -0.195,0.25] }
            Block { material: "anodised"; width: 0.106; bevel: 0.002; corners: [-0.233,0.245, -0.205,0.272]; count: 21; step: "-0.05,0,0" }
            Block { width: 0.076; bevel: 0.003; corners: [-1.27,-0.150, -0.82,-0.090] }
            Block { width: 0.106; bevel: 0.003; corners: [-0.858,-0.165, -0.83,-0.143]; count: 9; step: "-0.05,0,0" }
        }
    ]

    // --- the cover, which carries rail and rear sight ---

    CoverLock {
        id: coverLock; staysHalfTurned: true
        // slides aside, out of the cover
        DrivenPin { id: coverPin; by: coverLock.Open; at: "0.985,-0.10,0.09"; slidesBy: "0,-0.06,0"; from: -0.125; to: -0.03; radius: 0.017 }
    }

    SlidingPart {
        id: cover
        tableAngles: "0,270,270"; mass: 0.2
        fittedAt: "-0.20,0,0.17"; homeAngles: "0,270,0"; handAngles: "0,270,270" // carried off, it turns its back up
        Stretch { name: "Sliding"; to: "-0.10,0,0.17"; letGo: Stretch.Onward }
        Stretch { name: "Swinging"; to: "0.12,0,0.42"; turnsTo: "0,258,0"; letGo: Stretch.Onward }
        leavesWhen: coverLock.Open; fitsWhen: !carrier.Leaving && !carrier.AlmostOut && !spring.Between
        thrownOffWhen: carrier.hitsRear && coverLock.Open && spring.Off // nothing brakes the carrier
        givesWay: 0.2; sounds: "cover"; soundFallDown: "fallSheet"
        CoverSheet { ribs: 0; roof: 0.235; arch: 0.022; bends: [-0.083,0.142, -0.083,0.205, -0.058,0.235, 0.058,0.235, 0.083,0.205, 0.083,0.09] }
        Block { material: "anodised"; width: 0.07; bevel: 0.002; corners: [-0.18,0.225, 1.04,0.25] } // rail
        Block { material: "anodised"; width: 0.106; bevel: 0.002; corners: [-0.183,0.245, -0.155,0.272]; count: 24; step: "0.05,0,0" }
        // rear sight: a drum of holes between two cheeks
        EaredSight { x: 0.915; low: 0.262; foot: 0.298; top: 0.37; wide: 0.048; half: 0.058 }
        Pin { x: 0.86; z: 0.283; flutes: 26; depth: 0.0025; profile: [-0.082,0, -0.082,0.022, -0.05,0.022] }
    }

    // --- what is ahead of the receiver ---

    SlidingPart {
        id: gasPlug
        tableAngles: "0,0,0"; mass: 0.05
        fittedAt: "-1.40,0,0.155"; homeAngles: "0,0,0"; handAngles: "90,0,0"; seatRadius: 0.2
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.3 }
        Stretch { to: "-1.62,0,0.155"; jumpsTo: 0.12 }
        thrownOffWhen: bullet.leaves && gasPlug.Sliding
        latches: [plugCatch]; sounds: "screw"
        Lathe { axis: 0.155; profile: [-1.30,0, -1.30,0.038, -1.40,0.038, -1.40,0.062, -1.46,0.062, -1.475,0.05, -1.475,0] }
        Extrusion { width: 0.028; bevel: 0.006; round: 0.01; outline: [-1.41,0.205, -1.41,0.235, -1.46,0.235, -1.465,0.205] } // thumb-piece
        Extrusion { width: 0.028; bevel: 0.006; round: 0.01; outline: [-1.41,0.075, -1.41,0.105, -1.465,0.105, -1.46,0.075] }
    }

    MuzzleDevice {
        id: brake
        mass: 0.1
        fittedAt: "-2.06,0,0.02"; homeAngles: "0,0,0"; handAngles: "60,0,0"; seatRadius: 0.25
        Stretch { name: "Turning"; to: "-2.07,0,0.02"; turnsTo: "60,0,0"; byItself: true; time: 0.15 }
        Stretch { to: "-2.32,0,0.02"; jumpsTo: 0.03 }
        thrownOffWhen: bullet.leaves && brake.Sliding // half off, a shot blows it away
        latches: [muzzleCatch]; sounds: "screw"
        Lathe { axis: 0.02; flutes: 12; profile: [-2.065,0.035, -2.065,0.062, -2.115,0.062, -2.125,0.055] } // collar
        Lathe { axis: 0.02; profile: [-2.12,0.03, -2.12,0.052, -2.17,0.052, -2.18,0.057, -2.415,0.057, -2.42,0.053, -2.42,0.02] }
        Lathe { axis: 0.02; flutes: 8; depth: 0.016; profile: [-2.415,0.03, -2.415,0.055, -2.455,0.053, -2.455,0.035] } // crown, to break glass with
        // the muzzle device's windows, on both sides
        Extrusion { material: "engraved"; width: 0.1145; bevel: 0.002; round: 0.010; outline: [-2.205,0.000, -2.225,0.046, -2.265,0.046, -2.245,0.000]; count: 3
            step: "-0.065,0,0" }
        Block { material: "engraved"; width: 0.016; bevel: 0.001; corners: [-2.39,0.06, -2.20,0.0775] }
    }

    // --- the stock, with one of the cases ---

    Condition { id: underStock; when: stock.Folded && !receiver.turnedOver }
    LeftFoldingStock {
        id: stock
        StockKnuckle {}
        ScrewHead { x: 1.14; z: -0.035; wall: -0.07; r: 0.024; drive: "hex" }
        Lathe { axis: -0.01; profile: [1.17,0, 1.17,0.068, 1.22,0.068, 1.23,0.062, 2.0,0.062, 2.0,0] } // the tube on which its body slides

        Toggle { // four lengths. Its body folds it; only the lever below lets it slide
            id: stockBody; material: "polymer"
            onlyForFiring: true; lockedWhen: underStock
            handsTo: stock; handsWhen: !stockBody.heldThroughOther
            position: "1.7,0,0"; slidesFrom: "1.60,0,0"; slidesTo: "1.90,0,0"
            notches: [0, 0.333, 0.666, 1]; starts: "1"; passes: true
            soundToggle: "latchLight"
            Node {
                id: butt
                Extrusion { // a lean triangle
                    width: 0.124; bevel: 0.022; round: 0.05
                    outline: [1.48,-0.05, 2.16,-0.05, 2.16,-0.540, 1.98,-0.455, 1.80,-0.275, 1.66,-0.175, 1.50,-0.118]
                    holes: [[1.78,-0.165, 1.97,-0.165, 2.03,-0.24, 2.03,-0.39, 1.97,-0.38]]
                }
                Milled { // hung on the stouter sleeve that runs on the tube
                    nose: 100; corners: 0.03; bevel: 0.012; round: 0.03; section: [0.058,-0.122, 0.077,-0.092, 0.084,-0.030, 0.080,0.038, 0.046,0.092]
                    outline: [1.335,0.070, 1.365,0.090, 2.16,0.090, 2.16,-0.122, 1.52,-0.122, 1.365,-0.098, 1.335,-0.080]
                    cuts: [1.375,0.081,0, 1.375,0.081,1, 1.335,0.070,0]
                }
                Pressed { y: 0.081; bothSides: true; line: [1.55,-0.025, 2.04,-0.025]; width: 0.046; out: -0.010; soft: 0.008 }
                Extrusion { width: 0.150; bevel: 0.012; round: 0.02; outline: [2.095,-0.10, 2.16,-0.10, 2.16,-0.540, 2.095,-0.509] } // the butt plate's rail
            }
            Release {
                id: stockLever
                onlyForFiring: true; lockedWhen: underStock
                handsTo: stockBody
                position: "1.50,0,-0.13"; swings: [10,18]
                Extrusion { material: "polymer"; width: 0.07; bevel: 0.008; round: 0.015
                    outline: [1.43,-0.07, 1.43,-0.106, 1.52,-0.134, 1.71,-0.206, 1.72,-0.17, 1.54,-0.095] }
                TouchBox { position: "1.57,0,-0.17"; size: "0.28,0.14,0.10" }
            }
        }
    }

    DrawnPart { // what the butt plate runs on: lifted past its highest notch, that takes it along
        id: plateMount
        fittedTo: stockBody; apart: "On"
        lockedWhen: underStock
        mass: 0.08
        fittedAt: "2.19,0,-0.13"; drawnTo: "2.19,0,0.15"; seatRadius: 0.2 // upward
        fitsWhen: !stockCase.Between; pushedHomeWhen: plateMount.out < 0.25
        soundUnlock: "latchLight"; soundHome: "latchLight"; soundFallDown: "fallPolymer"
        Toggle { // for tall shooters and small ones
            id: buttPlate
            lockedWhen: underStock
            handsTo: plateMount; handsWhen: plateMount.Off || buttPlate.Lifted
            position: "2.19,0,-0.34"; slidesTo: "2.19,0,-0.11"; passes: true; starts: "Middle"; apart: "Open"; soundToggle: "latchLight"
            Notch { name: "Open"; at: 0 } // in two places it clears the chamber behind it
            Notch { name: "Open"; at: 0.11 }
            Notch { name: "Lowest"; at: 0.304; when: !stockCase.Between }
            Notch { name: "Low"; at: 0.457 }
            Notch { name: "Middle"; at: 0.609 }
            Notch { name: "High"; at: 0.761 }
            Notch { name: "Highest"; at: 0.913 }
            Notch { name: "Lifted"; at: 1; heldOnlyWhen: plateMount.On && !plateMount.held }
            Release { // pressed in while the plate is moved
                id: plateCatch
                lockedWhen: underStock; handsTo: buttPlate; staysInWhen: buttPlate.held
                position: "2.19,0,-0.555"; slidesBy: "0,0,0.02"
                Block { material: "polymer"; width: 0.05; corners: [2.17,-0.566, 2.205,-0.52] }
            }
            Loft { material: "rubber"; bevel: 0.025; round: 0.1; oval: [0.6]; widths: [0.155, 0.165, 0.15]
                top: [2.205,0.08, 2.245,-0.15, 2.235,-0.4, 2.205,-0.545]; bottom: [2.152,0.08, 2.152,-0.15, 2.152,-0.4, 2.152,-0.545] }
            Block { material: "rubber"; width: 0.104; bevel: 0.003; round: 0.004; corners: [2.18,-0.06, 2.240,-0.040]; count: 7; step: "0.001,0,-0.06" }
        }
    }

    DrawnPart {
        id: stockCase
        fittedTo: stockBody
        lockedWhen: underStock; mass: 0.1
        fittedAt: "1.80,0,0.005"; drawnTo: "2.24,0,0.005"; seatRadius: 0.12
        freeWhen: buttPlate.Open || plateMount.Off
        pushedHomeWhen: buttPlate.held && stockCase.out < 0.2 // the closing plate takes it along
        soundIn: "rodIn"; soundFallDown: "fallPolymer"
        // its end looks out, for the fingers
        Lathe { material: "olive"; axis: 0.012; profile: [1.78,0, 1.78,0.042, 2.08,0.042, 2.08,0.046, 2.185,0.046, 2.19,0.04, 2.19,0] }
    }

    DrawnPart { // oiler, in the grip. Its bottom closes that
        id: gripCase
        tableAngles: "0,72,0"; mass: 0.06
        fittedAt: "1.0,0,-0.58"; drawnTo: "1.11,0,-0.93"; seatRadius: 0.12
        latches: [gripLatchLeft, gripLatchRight]
        soundIn: "soundIn1"; sounds: "latchLight"; soundFallDown: "fallPolymer"
        Extrusion { material: "olive"; width: 0.075; bevel: 0.02; round: 0.02; outline: [0.925,-0.25, 1.0,-0.225, 1.11,-0.585, 1.03,-0.61] }
        Extrusion { material: "polymer"; width: 0.13; bevel: 0.015; round: 0.02; outline: [0.92,-0.610, 1.145,-0.575, 1.157,-0.61, 0.93,-0.648] }
        PiecePlate { id: gripLatchLeft; at: "1.03,0.066,-0.59"; slidesBy: "0,-0.015,0"; width: 0.012; outline: [1.0,-0.61, 1.0,-0.585, 1.06,-0.575, 1.06,-0.60] }
        PiecePlate { id: gripLatchRight; at: "1.03,-0.066,-0.59"; slidesBy: "0,0.015,0"; width: 0.012; outline: [1.0,-0.61, 1.0,-0.585, 1.06,-0.575, 1.06,-0.60] }
    }

    // --- for firing ---

    RedDotSight { id: optics; fittedTo: cover; rail: 0.335; fitsWhen: cover.On }
    DrawnPart {
        id: foregrip; material: "polymer"
        tableAngles: "0,90,0"; mass: 0.1
        fittedAt: "-0.98,0,-0.17"; drawnTo: "-1.35,0,-0.17"; accessory: true
        soundHome: "soundScrewIn"; soundUnlock: "soundScrew"
        Block { width: 0.13; bevel: 0.008; round: 0.01; corners: [-1.06,-0.20, -0.90,-0.145] }
        Loft { round: 0.06; oval: [0.8]; widths: [0.10, 0.115, 0.11]; top: [-0.92,-0.19, -0.925,-0.34, -0.92,-0.52]
            bottom: [-1.04,-0.19, -1.035,-0.34, -1.04,-0.52] }
        ClampScrew { x: -0.93; z: -0.175; wall: -0.065; by: foregrip.held || foregrip.Off }
        ClampScrew { x: -1.03; z: -0.175; wall: -0.065; by: foregrip.held || foregrip.Off }
    }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty && carrier.Closed && hammer.Fallen; judgedWhen: !bullet.Unfired
                   shows: [carrier, bolt, selector, trigger, hammer] }
            Step { name: "cases, brake off"; brings: gripCase.Off && stockCase.Off && (buttPlate.Open || buttPlate.Lifted) && brake.Off
                judgedWhen: gripCase.Off && stockCase.Off && brake.Off; shows: [gripCase, stockCase, buttPlate, brake] }
            Step { name: "cover, spring out"; brings: coverLock.Open && cover.Off && spring.Off }
            Step { brings: carrier.Off && bolt.Off }
            Step { brings: gasPlug.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: gasPlug.On }
            Step { brings: carrier.On && bolt.On; judgedWhen: carrier.On }
            Step { name: "spring, cover on"; brings: spring.On && cover.On && coverLock.Closed; judgedWhen: coverLock.Closed
                   shows: [carrier, spring, cover, coverLock] }
            Step { name: "control check"; reaches: selector.Safe; still: hammer.Fallen; shows: [selector, trigger, hammer] }
            Step { name: "cases, brake on"; brings: gripCase.On && stockCase.On && brake.On && !(buttPlate.Open || buttPlate.Lifted)
                   reaches: plateCatch.Holding; still: selector.Safe; shows: [gripCase, stockCase, buttPlate, brake] }
            Step { brings: magazine.On; still: selector.Safe }
        }
        SeeThrough { level: 1; glass: [receiver, grip]; edges: [handguard, breech, magazine, butt, cover, selector] }
        SeeThrough { level: 2; glass: [cover, handguard, breech, magazine]; edges: [barrel, carrier, bolt, slower, slowerHead, stock, buttPlate] }
    }
}
