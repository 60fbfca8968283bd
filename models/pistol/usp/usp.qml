import Armourer

// 194 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.15. The grip leans back by 0.26 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    PistolFrame {
        id: frame; material: "polymer"
        readonly property var palm: [0.160,-0.545, 0.196,-0.505, 0.274,-0.470, 0.383,-0.445, 0.482,-0.432, 0.558,-0.430, 0.562,-0.510, 0.578,-0.600,
            0.601,-0.700, 0.623,-0.800, 0.638,-0.890, 0.651,-1.000, 0.610,-1.020, 0.568,-1.018, 0.511,-1.008, 0.454,-1.010, 0.385,-1.028, 0.312,-1.040,
            0.268,-0.900, 0.204,-0.680]
        Moulded { // from the tail over the web of the hand in one curve to the heel; thumbs reach the magazine at its foot
            hollow: -0.19; round: 0.03; holes: [-0.364,-0.256, -0.362,-0.30, -0.365,-0.38, -0.367,-0.445,
                -0.361,-0.480, -0.340,-0.501, -0.300,-0.508, -0.22,-0.508, -0.11,-0.502, -0.03,-0.488, 0.035,-0.462, 0.086,-0.425,
                0.080,-0.35, 0.073,-0.28, 0.055,-0.256]
            outline: [
                -1.067,-0.105, 0.66,-0.105, 0.722,-0.106, 0.750,-0.112, 0.766,-0.126, 0.770,-0.147, 0.761,-0.169, 0.729,-0.196, 0.684,-0.234, 0.644,-0.286,
                0.619,-0.349, 0.610,-0.420, 0.616,-0.500, 0.632,-0.600, 0.655,-0.700, 0.677,-0.800, 0.693,-0.890, 0.704,-0.980, 0.716,-1.060, 0.733,-1.125,
                0.607,-1.125, 0.591,-1.095, 0.558,-1.065, 0.515,-1.053, 0.487,-1.053, 0.437,-1.065, 0.404,-1.095, 0.391,-1.125, 0.267,-1.125, 0.266,-1.080,
                0.249,-0.990, 0.186,-0.770, 0.134,-0.580, 0.121,-0.528, 0.092,-0.505,
                0.04,-0.526, -0.03,-0.546, -0.12,-0.558, -0.24,-0.563, -0.365,-0.562, -0.408,-0.553, -0.430,-0.531, -0.435,-0.495, -0.430,-0.38,
                -0.436,-0.32, -0.450,-0.284, -0.48,-0.256, -0.53,-0.243, -1.05,-0.240, -1.06,-0.230, -1.067,-0.200]
            fields: [
                { y: 0.070, edge: 0.012 }, // the trigger guard
                { y: 0.125, edge: 0.012, soft: 0.100, outline: [-0.700,0, -0.700,-0.291, -0.220,-0.291, -0.220,0] }, // the guard's front widens into the frame
                // the frame grows out of the grip
                { y: 0.122, edge: 0.012, soft: 0.18, outline: [-0.05,-0.24, -0.035,-0.40, -0.01,-0.62, 0.0,-1.3, 1.2,-1.3, 1.2,-0.24] },
                { y: [0.113, 0.126, 0.150, 0.160, 0.158, 0.152, 0.150], edge: 0.085, soft: 0.085, round: 0.06, outline: [0.045,-0.22, 0.9,-0.17, 1.0,-1.2,
                        0.10,-1.2, 0.120,-0.56] },
                // under a ledge it is hollowed for thumb and finger
                { y: 0.125, edge: 0.005, soft: 0.006, round: 0.012, outline: [-1.2,0, -1.2,-0.30, -0.54,-0.30, -0.44,-0.256, -0.372,-0.256, -0.350,-0.290,
                        0.045,-0.290, 0.24,-0.272, 0.50,-0.260, 0.70,-0.208, 0.9,-0.15, 0.9,0] },
                { out: -0.035, soft: 0.005, round: 0.006, outline: [-1.2,-0.198, -1.2,-0.165, -0.47,-0.165, -0.47,-0.198] }, // open in front: a lamp slides on
                // the slide stop lies in it
                { only: "left", out: -0.018, soft: 0.006, round: 0.03, outline: [-0.196,0, -0.208,-0.110, -0.236,-0.145, -0.236,-0.192, -0.198,-0.226,
                        -0.140,-0.228, 0.0,-0.206, 0.13,-0.188, 0.264,-0.186, 0.264,0] },
                // the safety lies in it
                { only: "left", out: -0.018, soft: 0.006, round: 0.03, outline: [0.340,-0.222, 0.340,0, 0.590,0, 0.600,-0.13, 0.600,-0.185, 0.565,-0.212,
                        0.50,-0.222] },
                { out: -0.012, soft: 0.006, round: 0.03, outline: frame.palm } ]
        }
        Sheet { from: -1.05; to: -0.40; thickness: 0.012; round: 0.03; path: [-0.092,-0.15, -0.09,-0.195, 0.09,-0.195, 0.092,-0.15] } // the spring lies in it
        Block { material: "blued"; width: 0.010; middle: 0.086; bothSides: true; bevel: 0.002; corners: [-1.03,-0.130, 0.6,-0.088] } // the slide runs on them
        Block { width: 0.09; bevel: 0.003; corners: [-0.4365,-0.367, -0.424,-0.36]; count: 6; step: "-0.0006,0,-0.02" }
        Pressed { material: "stippled"; checkered: true; y: 0.142; bothSides: true; round: 0.03; out: 0.0015; outline: frame.palm }
        Block { width: 0.17; bevel: 0.003; corners: [0.1295,-0.592, 0.165,-0.580]; count: 19; step: "0.0060,0,-0.0215" } // its front is ribbed, too
        Marking { text: "HK"; x: 0.39; z: -0.335; y: 0.128; height: 0.040; material: "rubber" }
        Block { material: "steel"; width: 0.062; bevel: 0.001; corners: [-0.72,-0.2442, -0.54,-0.19] } // the plate with its number
        Marking { material: "engraved"; angles: "-90,0,0"; text: "24-068127"; x: -0.63; z: 0; y: 0.2444; height: 0.022 }
        Ejector { tip: "0.36,-0.035" }
        // the slide stop's hole
        Pin { material: "engraved"; x: -0.16; z: -0.17; radius: 0.024; from: 0.095; to: 0.109 }
        Pin { material: "engraved"; x: -0.16; z: -0.17; radius: 0.024; from: -0.127; to: -0.095 }
        Pin { material: "blued"; x: 0.035; z: -0.175; radius: 0.014; from: -0.126; to: 0.10 }
        Pin { material: "blued"; x: 0.655; z: -0.15; radius: 0.014; length: 0.251 }
        Node { id: takedown; position: "-0.155,0,0" } // there the slide lets the slide stop out

        MagazineCatch { // a lever behind the guard, for either thumb
            id: magazineCatch; material: "polymer"
            position: "0.10,0,-0.38"; swings: [40,32]
            Extrusion { width: 0.308; bevel: 0.006; round: 0.010
                outline: [0.060,-0.392, 0.078,-0.360, 0.196,-0.388, 0.212,-0.408, 0.200,-0.436, 0.072,-0.418] }
            Extrusion { width: 0.324; bevel: 0.003; outline: [0.110,-0.414, 0.114,-0.376, 0.124,-0.378, 0.120,-0.416]; count: 5; step: "0.018,0,-0.0042" }
        }
        PistolTrigger {
            id: trigger
            position: "0.035,0,-0.08"; swings: [70,53]; blockedFraction: 0.12; pushedFraction: 0.47
            blockedWhen: safety.Safe
            TriggerBlade { material: "polymer"; root: "0.010,-0.145"; tip: "-0.075,-0.474"; thickness: "0.105,0.036"; bend: 0.055; widths: [0.08]
                oval: [0.35] }
        }
        TriggerBar {
            id: triggerBar; middle: -0.094
            outline: [0.02,-0.215, 0.02,-0.185, 0.30,-0.165, 0.50,-0.165, 0.50,-0.20, 0.32,-0.205]
            leaf: [0.13,-0.235, 0.3,-0.245, 0.4,-0.215]
        }
        Toggle { // up is safe; pressed all the way down it lets the hammer down, and springs back
            id: safety; material: "nitrided"
            position: "0.545,0,-0.16"
            starts: "Fire"
            Notch { name: "Decock"; at: 26; heldOnlyWhen: true }
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 58 }
            Pin { x: 0.545; z: -0.16; radius: 0.030; from: 0.10; to: 0.158 }
            ForgedLever { // as it stands on fire
                angles: "0,-7,0"; position: "0.545,0.119,-0.16"; wall: 0.119; flat: 0.022; high: 0.038; pad: [-0.068, -0.200]
                groove: [-0.180, -0.180]; spacing: 0.0145; bevel: 0.004
                top: [-0.200,0.022, -0.194,0.029, -0.170,0.030, -0.112,0.032, -0.100,0.030, -0.055,0.030, -0.020,0.034, 0.008,0.035, 0.030,0.023,
                    0.038,0.004]
                bottom: [-0.200,-0.017, -0.194,-0.023, -0.112,-0.028, -0.100,-0.024, -0.055,-0.028, -0.022,-0.034, 0.007,-0.036, 0.030,-0.024,
                    0.038,-0.004]
            }
        }
        DrivenPlate { // its spring gives way between the notches
            id: safetySpring; material: "spring"; by: safety.notchesTurned; led: [0,0, 0.5,1, 1,0, 1.5,1, 2,0]; at: "0.545,0.095,-0.24"; slidesBy: "0,0,-0.025"; width: 0.012
            corners: [0.545,-0.30, 0.555,-0.22]
            Pin { x: 0.55; z: -0.215; radius: 0.014; from: 0.08; to: 0.105 }
        }
        Marking { text: "S"; x: 0.318; z: -0.120; y: 0.126; height: 0.018 }
        Marking { text: "F"; x: 0.318; z: -0.193; y: 0.126; height: 0.022; material: "red" }
        DrivenPlate { // the running slide presses it down, and with it the bar
            id: disconnector; by: !slide.Closed && !slide.Off; at: "0.3,-0.08,-0.13"; slidesBy: "0,0,-0.025"
            width: 0.014; outline: [0.29,-0.19, 0.29,-0.10, 0.315,-0.095, 0.34,-0.12, 0.335,-0.19]
        }
        DrivenPlate { // lifts the block out of the firing pin's way
            id: pinLever; by: trigger.onSear; led: [0.6,0, 0.95,1]; at: "0.53,0.02,-0.17"; swings: [40,51]
            outline: [0.40,-0.10, 0.43,-0.08, 0.545,-0.15, 0.55,-0.185, 0.51,-0.185, 0.42,-0.115]
        }
        // send lever and sear home
        LeafSpring { id: leverSpring; by: pinLever.moved; bends: -6; width: 0.02; middle: 0.02; path: [0.60,-0.235, 0.55,-0.205, 0.47,-0.145] }
        LeafSpring { id: searSpring; by: trigger.onSear; led: [0.3,0, 1,1]; returnsIn: 0.02; bends: 3; width: 0.03; path: [0.625,-0.6, 0.612,-0.46, 0.61,-0.315] }
        Node { id: searPlate; Extrusion { material: "steel"; width: 0.01; middle: -0.045; bevel: 0.002; round: 0.015
                outline: [0.50,-0.31, 0.50,-0.165, 0.62,-0.155, 0.625,-0.30] } }
        HammerSear { id: sear }
        LeafSpring { by: stopLever.Up; bends: 8; width: 0.008; middle: 0.09; path: [0.03,-0.165, -0.1,-0.172] } // keeps the slide stop down
        PistolHammer {
            id: hammer
            apart: Hammer.Fallen
            blocked: safety.Safe; strikesWhen: !slideStop.Off && pinBlock.moved > 0 // without the stop nothing locks the slide
            axle: "0.655,0,-0.15"
            loweredWhen: safety.Decock
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.trips && !safety.Decock; part: sear; drawnBy: trigger }
            Extrusion { width: 0.08; bevel: 0.008; round: 0.02
                outline: [0.62,-0.175, 0.622,0.0, 0.632,0.03, 0.655,0.046, 0.69,0.046, 0.715,0.036, 0.722,0.022, 0.712,0.004, 0.694,-0.02, 0.686,-0.06,
                    0.69,-0.175] }
            Block { width: 0.085; bevel: 0.002; corners: [0.668,0.036, 0.676,0.047]; count: 4; step: "0.011,0,-0.003" }
        }
        StrutSpring { id: strutSpring; at: "0.568,0,-0.45"; leans: 82 }
    }

    SlideStop {
        id: slideStop; finish: "nitrided"; seatRadius: 0.35; at: "-0.16,0,-0.17"; head: 0.15
        freeWhen: slide.On; leavesWhen: !slide.fliesBack && !slide.caught
        ForgedLever {
            wall: 0.117; flat: 0.020; high: 0.039; pad: [0.089, 0.246]; groove: [0.152, 0.152]; grooves: 7; spacing: 0.0135; bevel: 0.004
            top: [-0.204,-0.164, -0.196,-0.147, -0.176,-0.136, -0.010,-0.113, 0.136,-0.111, 0.238,-0.111, 0.246,-0.118]
            bottom: [-0.204,-0.178, -0.196,-0.194, -0.176,-0.205, -0.150,-0.203, -0.116,-0.194, 0.020,-0.169, 0.128,-0.161, 0.136,-0.180,
                0.238,-0.172, 0.246,-0.165]
        }
    }

    Condition { id: stopInHand; when: slideStop.Sliding || (slideStop.Off && slideStop.held) } // the slide goes to where its notch is
    PistolSlide {
        id: slide; material: "nitrided"
        mass: 0.42; seatRadius: 0.35
        Catch { at: 0.12; when: stopLever.Up && slideStop.On }
        FrontStop { on: takedown; when: stopInHand }
        RearStop { on: takedown; when: stopInHand }
        fittedAt: "-0.28,0,0"; Stretch { to: "-2.05,0,0"; letGo: Stretch.Onward; staysWhen: slide.out < 0.43 } // clear of the frame
        freeWhen: slideStop.Off
        SlideRails { from: -1.06; to: 0.60; low: -0.10; half: 0.124 }
        Milled { // flat sides with the stop's two notches below; from them the top slopes in to a narrow flat. Its nose holds the spring's front end
            section: [0.104,-0.192, 0.124,-0.160, 0.124,0.042, 0.060,0.124]; round: 0.004; nose: -1.068
            outline: [-1.068,-0.10, -1.068,-0.192, -1.09,-0.192, -1.112,-0.183, -1.126,-0.163, -1.130,-0.14, -1.130,0.095, -1.112,0.124, 0.61,0.124,
                0.61,-0.10]
            leftNotches: [0.01,-0.10, 0.005,-0.075, -0.03,-0.075, -0.035,-0.10, -0.385,-0.10, -0.39,-0.065, -0.45,-0.065, -0.455,-0.10]
            port: [-0.34,-0.02, -0.01]; cuts: [-1.045,0.124,0, -1.045,0.124,1, -1.13,0.100,0]
            grooves: slide.grooves(9, 0.025, [0.362,-0.090, 0.376,0.033, 0.014])
        }
        Block { material: "steel"; width: 0.15; bevel: 0.004; corners: [0,-0.06, 0.60,0.089] } // breech
        Marking { material: "engraved"; text: "USP"; x: -0.86; z: -0.035; y: 0.1245; height: 0.046 }
        Marking { text: "9 mm × 19"; x: -0.60; z: -0.035; y: 0.1245; height: 0.022 }
        Marking { material: "engraved"; text: "24-068127"; x: 0.20; z: -0.035; y: 0.1245; height: 0.021 }
        ProofMark { at: "-0.52,-0.1245,-0.005" }
        Marking { material: "engraved"; text: "AD"; x: -0.46; z: -0.005; y: -0.1245; height: 0.020 }
        // dark behind the stop's notches
        Block { material: "engraved"; width: 0.004; middle: 0.092; bothSides: true; bevel: 0; corners: [-0.46,-0.104, -0.38,-0.06] }
        Block { material: "engraved"; width: 0.004; middle: 0.092; bothSides: true; bevel: 0; corners: [-0.04,-0.104, 0.015,-0.07] }
        PistolSights { front: -1.09; rear: 0.43; on: 0.122; tall: 0.046 }
        Node { id: springSeat; position: "-1.06,0,-0.145" }
        SlideFiringPin { rear: 0.62; collar: 0.5 }
        FiringPinBlock { id: pinBlock; returnsIn: 0.2 }
        SideExtractor { pivot: "0.2,-0.1240,0.005"; height: 0.034 }
    }

    TippingBarrel {
        id: barrel; material: "steel"; origin: -1.05; seatRadius: 0.4; pinnedWhen: slide.On
        TouchBox { position: "-0.53,0,-0.04"; size: "0.98,0.256,0.14" }
        Lathe { profile: [-1.15,0.045, -1.15,0.058, -1.14,0.064, -0.98,0.068, -0.94,0.06, -0.33,0.064, -0.33,0.05] }
        Lathe { material: "rubber"; profile: [-1.06,0.066, -1.06,0.071, -1.04,0.071, -1.04,0.066] } // the ring that centres it in the slide
        // its square block locks in the ejection port
        Extrusion { width: 0.15; bevel: 0.008; outline: [-0.34,-0.07, -0.34,0.104, 0.0,0.104, 0.0,-0.05, -0.03,-0.07] }
        ChamberMouth {}
        Extrusion { width: 0.08; bevel: 0.006; round: 0.012; outline: [-0.30,-0.06, -0.28,-0.14, -0.245,-0.205, -0.05,-0.205, -0.03,-0.14, -0.04,-0.06]
            slots: [-0.18,-0.17, -0.09,-0.15, 0.055] }
    }

    LeftBehindPart { // with two springs: the small one at its rear takes up the last of the blow
        id: recoil
        mass: 0.04; seatRadius: 0.5
        fittedAt: "-0.30,0,-0.145"
        Stretch { name: "Tilted"; to: "-0.27,0,-0.19"; turnsTo: "0,6,0"; letGo: Stretch.Onward } // it springs out
        Stretch { to: "0.9,0,-0.95"; turnsTo: "0,6,0"; letGo: Stretch.Onward } // out of the way of the barrel
        freeWhen: slide.Off; fitsWhen: barrel.On
        sounds: "latchLight"
        Lathe { material: "steel"; axis: -0.145; profile: [-0.275,0, -0.275,0.042, -0.305,0.042, -0.305,0.021, -1.12,0.021, -1.135,0.014, -1.135,0] }
        // the slide reaches it at the end of its way
        DrivenRod { id: buffer; by: slide.back; led: [0.85,0, 1,1]; when: slide.On; at: "-0.39,0,-0.145"; slidesBy: "0.04,0,0"
            profile: [-0.39,0.02, -0.39,0.044, -0.405,0.044, -0.405,0.02] }
        Spring { from: -0.388; to: -0.308; axis: -0.145; radius: 0.03; wire: 0.014; turns: 4; pressedBy: buffer }
        Coil { follows: springSeat; from: -1.1; to: -0.408; pressedTo: -0.50; axis: -0.145; radius: 0.03; wire: 0.01; turns: 22 }
    }

    PistolMagazine {
        id: magazine; moulded: true; clear: -1.31; lips: "0.36,0,-0.10"; capacity: 15; slope: 0.26; bottom: -1.12; seatRadius: 0.35; sounds: "polymerMagazine"
        // floor plate
        Loft { material: "polymer"; widths: [0.29, 0.28]; oval: [0.42]; bevel: 0.014; top: [0.723,-1.127, 0.733,-1.177]; bottom: [0.280,-1.127, 0.281,-1.177] }
        FloorCatch { x: 0.507; z: -1.177 }
        Block { material: "polymer"; width: 0.25; bevel: 0.004; corners: [0.375,-1.13, 0.64,-1.08] }
    }

    PistolRounds { muzzle: -1.15; keepsRoundWhen: slide.Off; box: "2.7,-0.07,-2.3" }

    GameController {
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: slide } // by hand, not by a shot
            Step { brings: slideStop.Off && slide.Off }
            Step { brings: recoil.Off && barrel.Off }
        }
        PutTogether {
            Step { brings: barrel.On && recoil.On }
            Step { brings: !slide.Off && slideStop.On; still: feed.Empty && bullet.Unfired; shows: [slide, slideStop] }
            Step { brings: magazine.On; still: feed.Empty && bullet.Unfired }
        }
        SeeThrough { level: 1; glass: [frame, slide]; edges: [magazine, safety] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, safetySpring, triggerBar, disconnector, pinLever, searPlate] }
    }
}
