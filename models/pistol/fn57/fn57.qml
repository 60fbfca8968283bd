import Armourer

// 208 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.22. Its long rounds make the grip deep; it leans back by 0.19 for each unit down.
ModelScene {
    cartridge: "5.7x28"; mmPerUnit: 100
    PistolFrame {
        id: frame; material: "polymer"; port.position: "-0.16,-0.02,0.05"
        readonly property var palm: [0.222,-0.570, 0.270,-0.516, 0.400,-0.478, 0.572,-0.448, 0.574,-0.50, 0.604,-0.76, 0.618,-0.90, 0.628,-1.075,
            0.318,-1.075, 0.297,-0.95, 0.273,-0.83, 0.243,-0.68]
        Moulded { // in one round its deep magazine; a long tail lies over the web of the hand, and the guard has a hook for the other one
            hollow: -0.2; holes: [-0.320,-0.280, -0.342,-0.286, -0.355,-0.303, -0.360,-0.335, -0.364,-0.40, -0.366,-0.452,
                -0.361,-0.483, -0.345,-0.506, -0.31,-0.518, -0.20,-0.519, -0.09,-0.509, 0.0,-0.490, 0.06,-0.464, 0.105,-0.435, 0.095,-0.35, 0.080,-0.280]
            outline: [
                -1.035,-0.117, 0.66,-0.117, 0.785,-0.119, 0.838,-0.128, 0.858,-0.147, 0.853,-0.172, 0.825,-0.200, 0.775,-0.235, 0.720,-0.280, 0.674,-0.340,
                0.650,-0.410, 0.649,-0.500, 0.682,-0.760, 0.699,-0.900, 0.709,-1.040, 0.719,-1.145,
                0.240,-1.145, 0.228,-1.080, 0.205,-0.950, 0.180,-0.830, 0.150,-0.680, 0.122,-0.535, 0.09,-0.515,
                0.02,-0.545, -0.08,-0.567, -0.20,-0.578, -0.390,-0.580, -0.425,-0.573, -0.446,-0.555, -0.452,-0.528, -0.441,-0.485, -0.428,-0.43, -0.425,-0.36,
                -0.442,-0.305, -0.48,-0.276, -0.50,-0.273,
                -0.56,-0.276, -0.56,-0.247, -0.612,-0.247, -0.612,-0.276, -0.66,-0.276, -0.66,-0.247, -0.712,-0.247, -0.712,-0.276, -0.76,-0.276, -0.76,-0.247,
                -0.812,-0.247, -0.812,-0.276, -0.86,-0.276, -0.86,-0.247, -0.912,-0.247, -0.912,-0.276, -0.96,-0.276, -0.96,-0.247, -0.990,-0.247,
                -1.012,-0.245,
                -1.025,-0.237, -1.032,-0.222]
            fields: [
                { y: 0.070, edge: 0.012 }, // the trigger guard
                { y: 0.129, edge: 0.012, soft: 0.100, outline: [-0.700,0, -0.700,-0.315, -0.220,-0.315, -0.220,0] }, // the guard's front widens into the frame
                // the frame grows out of the grip
                { y: 0.122, edge: 0.012, soft: 0.20, outline: [-0.075,-0.24, -0.06,-0.40, -0.03,-0.62, -0.02,-1.3, 1.2,-1.3, 1.2,-0.24] },
                { y: [0.116, 0.129, 0.149, 0.159, 0.161, 0.158, 0.152], edge: 0.120, soft: 0.085, round: 0.06, outline: [0.055,-0.22, 0.9,-0.17, 1.2,-1.3,
                        0.02,-1.3, 0.100,-0.56] },
                // under a ledge it is hollowed for thumb and finger
                { y: 0.129, edge: 0.005, soft: 0.010, outline: [-1.1,0, -1.1,-0.30, -0.52,-0.30, -0.44,-0.272, -0.338,-0.274, -0.325,-0.318, 0.060,-0.318,
                        0.24,-0.290, 0.50,-0.270, 0.72,-0.232, 0.9,-0.200, 0.9,0] },
                // the rail begins with a step
                { out: -0.008, soft: 0.006, round: 0.01, outline: [-1.2,-0.195, -0.56,-0.195, -0.52,-0.225, -0.52,-0.32, -1.2,-0.32] },
                { out: -0.030, soft: 0.005, round: 0.006, outline: [-1.2,-0.244, -1.2,-0.219, -0.52,-0.219, -0.52,-0.244] }, // the rail on which a lamp slides
                // the takedown lever slides in it
                { out: -0.016, soft: 0.006, round: 0.03, outline: [-0.485,-0.205, -0.485,-0.136, -0.285,-0.136, -0.285,-0.205] },
                { out: -0.016, soft: 0.006, round: 0.02, outline: [0.008,0, 0.008,-0.200, 0.420,-0.200, 0.420,0] }, // the slide stop lies in it
                { out: -0.014, soft: 0.006, round: 0.025, outline: [0.02,-0.456, 0.02,-0.345, 0.192,-0.345, 0.200,-0.456] }, // round the magazine catch
                { out: -0.010, soft: 0.075, round: 0.05, outline: [0.215,-0.490, 0.26,-0.385, 0.56,-0.345, 0.62,-0.40, 0.40,-0.452] }, // a thumb rests there
                { out: -0.009, soft: 0.006, round: 0.03, outline: frame.palm } ]
        }
        Sheet { from: -1.025; to: -0.40; thickness: 0.026; path: [-0.104,-0.15, -0.10,-0.205, 0.10,-0.205, 0.104,-0.15] } // dust cover
        Block { material: "blued"; width: 0.010; middle: 0.093; bothSides: true; bevel: 0.002; corners: [-0.75,-0.129, 0.6,-0.105] } // the slide runs on them
        Block { width: 0.096; bevel: 0.003; corners: [-0.431,-0.368, -0.415,-0.36]; count: 6; step: "-0.0015,0,-0.02" }
        Ejector { id: ejector; tip: "0.50,-0.035" }
        Pin { material: "blued"; x: -0.02; z: -0.20; radius: 0.014; length: 0.25 }
        Pressed { material: "stippled"; y: 0.155; bothSides: true; round: 0.03; out: 0.0015; outline: frame.palm }
        Marking { text: "FN HERSTAL BELGIUM"; x: -0.74; z: -0.158; y: 0.1295; height: 0.020 }
        TwoSidedMarking { line: [-0.194,-0.137, -0.184,-0.137]; thickness: 0.014; y: 0.1305; finish: "red" } // hidden while the safety is up

        MagazineCatch {
            id: magazineCatch; material: "polymer"
            position: "0.125,0.1,-0.40"; slidesTo: "0.125,0.075,-0.40"
            Thumbpiece { corners: [0.09,-0.435, 0.17,-0.365]; from: 0.09; to: 0.16; ahead: true; across: 4 }
        }
        Toggle { // its disc lies above the trigger, on both sides. Up, it holds that
            id: safety; material: "polymer"
            position: "-0.07,0,-0.175"
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 62 }
            Pin { x: -0.07; z: -0.175; bevel: 0.005; radius: 0.034; length: 0.332 }
            Extrusion { width: 0.022; middle: 0.148; bothSides: true; bevel: 0.004; round: 0.018
                outline: [-0.070,-0.132, -0.040,-0.144, -0.027,-0.175, -0.040,-0.206, -0.070,-0.218, -0.160,-0.214, -0.262,-0.212, -0.274,-0.183,
                    -0.262,-0.156, -0.160,-0.148] }
            Thumbpiece { corners: [-0.264,-0.212, -0.160,-0.152]; from: 0.140; to: 0.186; ahead: true; across: 5; bothSides: true }
        }
        LeverPlunger { lever: safety.notchesTurned; at: "-0.108,0.08,-0.18"; tail: -0.19 }
        Trigger { // without its magazine it no longer reaches the sear
            id: trigger
            position: "-0.02,0,-0.19"; swings: [70,56]; blockedFraction: 0.14
            blockedWhen: safety.Safe; disconnectsWhen: (!slide.Closed && !slide.Off) || !magazine.On; resets: 0.5
            Loft { material: "polymer"; widths: [0.075]; oval: [0.5]
                top: [0.015,-0.138, 0.021,-0.188, 0.022,-0.236, 0.017,-0.283, 0.006,-0.328, -0.009,-0.371, -0.03,-0.411, -0.054,-0.449, -0.083,-0.484,
                    -0.091,-0.49, -0.102,-0.492, -0.111,-0.491, -0.119,-0.487]
                bottom: [-0.085,-0.17, -0.075,-0.207, -0.07,-0.244, -0.069,-0.28, -0.072,-0.316, -0.08,-0.35, -0.092,-0.384, -0.109,-0.417, -0.13,-0.45,
                    -0.134,-0.46, -0.132,-0.47, -0.127,-0.479, -0.122,-0.485] }
        }
        TriggerBar { // running slide and missing magazine press it off the sear, until the trigger is let go
            id: triggerBar; middle: -0.098
            outline: [-0.04,-0.225, -0.04,-0.17, 0.06,-0.155, 0.30,-0.18, 0.50,-0.18, 0.50,-0.22, 0.28,-0.22, 0.05,-0.215]
            leaf: [0.08,-0.235, 0.28,-0.245, 0.4,-0.228]
        }
        Toggle { // drawn back, it turns the locking piece out of the slide's way; the slide drawn back sends it home again
            id: takedownLever
            position: "-0.40,0,-0.17"; slidesTo: "-0.32,0,-0.17"
            soundToggle: ""
            Notch { name: "Closed"; at: 0 }
            Notch { name: "Open"; at: 1; heldOnlyWhen: slide.back > 0.15 && !slide.Off }
            Extrusion { material: "polymer"; width: 0.03; middle: 0.137; bevel: 0.013; round: 0.015
                outline: [-0.46,-0.195, -0.46,-0.145, -0.33,-0.145, -0.31,-0.17, -0.33,-0.195] }
            Pressed { line: [-0.441,-0.182, -0.441,-0.158]; width: 0.005; out: -0.006; soft: 0.002; y: 0.1526; count: 6; step: "0.017,0,0" }
        }
        Toggle { // turned out of the slide's way, it stays so until the slide goes back again
            id: lockingPiece
            touchable: false; position: "-0.28,0,-0.235"; apart: "Aside"
            soundToggle: "latchHeavy"
            Notch { name: "Locking"; at: 0; when: takedownLever.Closed && !slide.Off }
            Notch { name: "Aside"; at: 40; when: slide.back < 0.12 || slide.Off }
            DrivenPlate { // the barrel's foot rests on it: as that goes back it turns, and lets the slide go on alone
                id: lockingBody; by: slide.back; led: [0,0, 0.12,1]; when: lockingPiece.Locking; at: "-0.28,0,-0.235"; swings: [0,40]
                width: 0.09; outline: [-0.30,-0.25, -0.305,-0.20, -0.25,-0.195, -0.21,-0.21, -0.215,-0.235, -0.26,-0.255]
                Pin { x: -0.28; z: -0.235; radius: 0.018; length: 0.19 }
            }
        }
        // turns the locking piece up again
        LeafSpring { by: lockingPiece.Aside || lockingBody.moved; bends: -10; width: 0.03; path: [-0.09,-0.262, -0.16,-0.262, -0.225,-0.245] }
        DrivenPlate { // without a magazine it stands between trigger bar and sear
            id: magazineSafety; by: !magazine.On; at: "0.42,-0.085,-0.2"; slidesBy: "0,0,0.03"
            width: 0.012; outline: [0.38,-0.26, 0.38,-0.205, 0.46,-0.195, 0.46,-0.225, 0.41,-0.235, 0.41,-0.26]
        }
        StopLever {
            id: stopLever; material: "nitrided"; position: "0.06,0,-0.165"
            ForgedLever {
                wall: 0.119; flat: 0.020; high: 0.038; pad: [0.260, 0.390]; groove: [0.300, 0.300]; grooves: 6; spacing: 0.0140; bevel: 0.004
                top: [0.030,-0.156, 0.038,-0.147, 0.284,-0.135, 0.382,-0.133, 0.390,-0.140]
                bottom: [0.030,-0.170, 0.038,-0.180, 0.180,-0.182, 0.270,-0.181, 0.284,-0.184, 0.382,-0.185, 0.390,-0.178]
            }
        }
        LeafSpring { by: stopLever.Up; bends: -6; width: 0.008; middle: 0.095; path: [-0.02,-0.19, 0.06,-0.195, 0.18,-0.172] } // keeps it down
        DrivenPlate { // beside the magazine: lifts the block out of the firing pin's way
            id: pinLever; by: trigger.pulled; led: [0.6,0, 0.95,1]; at: "0.55,0.095,-0.18"; swings: [40,50]
            width: 0.014; outline: [0.40,-0.11, 0.42,-0.085, 0.565,-0.16, 0.57,-0.20, 0.53,-0.195]
        }
        PiecePlate { id: sear; at: "0.565,0,-0.265"; swings: [32,40]; angles: "0,40,0"; material: "steel"; width: 0.05
            outline: [0.55,-0.325, 0.56,-0.245, 0.605,-0.20, 0.62,-0.215, 0.595,-0.265, 0.59,-0.335] }
        Hammer { // under the slide, where no thumb reaches it
            id: hammer
            lockedWhen: !slide.Off
            position: "0.665,0,-0.165"; swings: [40,88]
            cam: [0,40, 0.3,88]
            Sear { state: Hammer.Cocked; at: 78; when: !trigger.trips; part: sear; drawnBy: trigger }
            soundMisFire: "soundDryFire"
            Extrusion { width: 0.08; bevel: 0.008; round: 0.02; outline: [0.63,-0.19, 0.635,0.0, 0.65,0.03, 0.69,0.03, 0.705,0.0, 0.70,-0.19] }
        }
        DrivenPlate { // pressed down on its spring as the hammer goes back
            id: strut; by: hammer.back; at: "0,0,-0.526"; slidesBy: "0.010,0,-0.074" // level with the coil's end
            bevel: 0.004; round: 0; outline: [0.625,-0.20, 0.645,-0.19, 0.618,-0.43, 0.593,-0.43]
        }
        Node { position: "0.605,0,-0.42"; angles: "0,82,0"; Spring { from: 0; to: 0.42; radius: 0.022; wire: 0.01; turns: 18; pressedBy: strut } }
    }

    PistolSlide { // steel under a plastic shell
        id: slide; material: "polymer"
        mass: 0.30; rear: 0.23
        sprungWhen: barrel.On
        Catch { at: 0.215; when: stopLever.Up }
        fittedAt: "-0.28,0,0"; Stretch { to: "-0.60,0,0" } Stretch { to: "-1.9,0,0.10"; letGo: Stretch.Onward } // forward out of its rails, then clear of the frame
        freeWhen: lockingPiece.Aside; fitsWhen: barrel.On
        soundFallDown: "fallSteel"
        SlideRails { from: -1.03; to: 0.80; low: -0.115; half: 0.122 }
        Milled { // the shell, smoother than the frame: a round back over full sides; its nose reaches down before the dust cover
            section: [0.086,-0.205, 0.110,-0.192, 0.122,-0.162, 0.122,-0.115, 0.130,-0.096, 0.130,0.018, 0.115,0.033, 0.089,0.096, 0.058,0.116, 0.030,0.121,
                0,0.121]; round: 0.003; corners: 0.012; nose: -1.045
            grooves: slide.grooves(10, 0.034, [0.500,-0.096, 0.530,0.006, 0.017]).concat(slide.grooves(7, 0.034, [-1.005,-0.096, -0.975,0.006, 0.017]))
            outline: [-1.045,-0.115, -1.045,-0.205, -1.120,-0.203, -1.146,-0.196, -1.162,-0.182, -1.172,-0.162, -1.180,-0.12, -1.190,-0.04, -1.190,0.100,
                -1.180,0.114, -1.166,0.121, 0.835,0.121, 0.862,0.090, 0.862,-0.115]
            leftNotches: [-0.135,-0.115, -0.14,-0.08, -0.20,-0.08, -0.205,-0.115]
            port: [-0.46,-0.02, -0.01]; cuts: [-1.172,0.129,0, -1.172,0.129,1, -1.190,0.118,0]
        }
        // closed behind
        Extrusion { material: "polymer"; width: 0.180; bevel: 0.012; round: 0.02
            outline: [0.82,-0.10, 0.82,0.085, 0.850,0.075, 0.872,0.039, 0.872,-0.08, 0.866,-0.10] }
        Block { material: "steel"; width: 0.15; bevel: 0.004; corners: [0,-0.06, 0.59,0.085] } // breech
        // dark behind the stop's notch
        Block { material: "engraved"; width: 0.004; middle: 0.101; bothSides: true; bevel: 0; corners: [-0.21,-0.116, -0.13,-0.075] }
        Block { material: "engraved"; width: 0.22; bevel: 0; corners: [-1.050,-0.190, -1.040,-0.110] } // closed behind its nose
        Marking { text: "Five-seveN"; x: -0.54; z: -0.044; y: 0.1305; height: 0.044 }
        Marking { material: "engraved"; text: "FN"; x: -0.280; z: -0.044; y: 0.1305; height: 0.026 } // the maker's emblem
        Marking { text: "CAL. 5.7x28"; x: 0.22; z: -0.056; y: 0.1305; height: 0.023 }
        PistolSights { front: -1.14; rear: 0.63; on: 0.118; tall: 0.05 }
        Node { id: springSeat; position: "-1.15,0,0" }
        FiringPin {
            id: firingPin; at: "0.64,0,0"; slidesBy: "-0.015,0,0"
            profile: [0.63,0, 0.63,0.018, 0.50,0.018, 0.50,0.026, 0.47,0.026, 0.47,0.014, 0.08,0.014, 0.06,0.006, 0.012,0.006, 0.012,0]
        }
        FiringPinBlock { by: trigger.pulled }
        SideExtractor { pivot: "0.2,-0.123,0.005"; height: 0.034; }
        DrivenPin { // a pin that can be felt and seen while a round is in the chamber
            id: chamberPin; by: feed.Chambered; at: "0.1,0.11,0.02"; slidesBy: "0,0.018,0"
            x: 0.04; z: 0.025; material: ""; profile: [0.08,0, 0.08,0.013, 0.122,0.013, 0.128,0.008, 0.128,0]
        }
    }

    LeftBehindPart { // goes a little way back with the slide, which only then leaves it behind: so the pressure has time to fall
        id: barrel
        ridesAlong: 0.03
        seatRadius: 0.4; mass: 0.12
        fittedAt: "-1.15,0,0"
        Stretch { name: "Tilting"; to: "-1.12,0,-0.02"; turnsTo: "0,6,0"; fingerWay: "0.03,0,-0.06"; letGo: Stretch.Home }
        Stretch { name: "Tilted"; to: "-1.05,0,-0.08"; fingerWay: "0.03,0,-0.06" }
        Stretch { to: "-0.88,0,-0.25"; letGo: Stretch.Onward } // free before it would run into a frame that lies below the slide
        freeWhen: slide.Off
        sounds: "latchLight"
        Lathe { profile: [-1.22,0.028, -1.22,0.045, -1.21,0.052, -0.52,0.055, -0.50,0.085, -0.47,0.085, -0.45,0.075, -0.02,0.075, -0.02,0.042] }
        Block { width: 0.172; bevel: 0.008; corners: [-0.50,-0.05, -0.02,0.085] }
        ChamberMouth { rear: -0.02; radius: 0.039 }
        TouchBox { position: "-0.26,0,-0.13"; size: "0.44,0.30,0.20" } // the slide's walls hide it
        Block { width: 0.136; bevel: 0.020; corners: [-0.455,0.048, -0.02,0.112] } // fills the port
        // rests on the locking piece
        Extrusion { width: 0.08; bevel: 0.006; round: 0.012
            outline: [-0.42,-0.04, -0.41,-0.14, -0.36,-0.20, -0.24,-0.20, -0.20,-0.13, -0.05,-0.10, -0.03,-0.04] }
        DrivenRod { id: coilEnd; follows: springSeat; at: "-1.17,0,0"; slidesBy: "0.59,0,0"
            profile: [-1.17,0.056, -1.17,0.085, -1.155,0.085, -1.155,0.056] }
        Spring { from: -1.155; to: -0.505; radius: 0.068; wire: 0.011; turns: 20; pressedBy: coilEnd }
    }

    PistolMagazine {
        id: magazine; seatRadius: 0.3
        lips: "0.49,0,-0.10"; capacity: 20; slope: 0.19; bottom: -1.17; length: 0.405; wide: 0.17
        // floor plate
        Loft { material: "polymer"; widths: [0.298, 0.288]; oval: [0.48]; top: [0.719,-1.147, 0.728,-1.206]; bottom: [0.239,-1.147, 0.244,-1.206] }
        FloorCatch { x: 0.486; z: -1.206 }
    }

    PistolRounds {
        muzzle: -1.22; keepsRoundWhen: slide.Off; muzzleSpeed: 650
        ramp: "0.37,0,-0.065"; ejectsAt: 0.46; rampAngle: "0,8,0"
    }

    GameController {
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired && lockingPiece.Locking }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: slide }
            Step { brings: slide.Off; still: feed.Empty; shows: [takedownLever, slide] }
            Step { brings: barrel.Off; still: feed.Empty }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: barrel.On }
            Step { brings: slide.On && lockingPiece.Locking; shows: slide }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, slide] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, takedownLever, lockingBody, ejector] }
    }
}
