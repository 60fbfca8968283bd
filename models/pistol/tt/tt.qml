import Armourer

// 195 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the
// muzzle at x -1.16. The grip leans back by 0.2 for each unit down.
ModelScene {
    cartridge: "7.62x25"; mmPerUnit: 100; material: "rustblue"
    PistolFrame {
        id: frame; position: "0.35,0,0.6" // the magazine comes out in full view
        Moulded { // milled from one forging: round below along the dust cover, a narrow strap for a trigger guard, an upright grip
            hollow: -0.197; thickness: 0.026; round: 0.04
            holes: [-0.236,-0.232, -0.270,-0.242, -0.291,-0.262, -0.294,-0.318, -0.284,-0.370, -0.255,-0.417, -0.205,-0.452, -0.140,-0.472, -0.070,-0.474,
                -0.002,-0.462, 0.052,-0.437, 0.080,-0.404, 0.076,-0.340, 0.064,-0.272, 0.046,-0.232]
            outline: [
                -0.960,-0.115, 0.62,-0.115, 0.676,-0.118, 0.716,-0.127, 0.735,-0.144, 0.734,-0.163, 0.712,-0.186, 0.670,-0.216, 0.628,-0.256, 0.596,-0.308,
                0.576,-0.370, 0.569,-0.440, 0.574,-0.530, 0.590,-0.630, 0.610,-0.740, 0.627,-0.850, 0.640,-0.950, 0.650,-1.040, 0.656,-1.100,
                0.655,-1.119, 0.648,-1.130,
                0.218,-1.130, 0.215,-1.118, 0.095,-0.500, 0.084,-0.462,
                0.052,-0.478, -0.004,-0.498, -0.072,-0.508, -0.144,-0.505, -0.214,-0.486, -0.272,-0.452, -0.313,-0.402, -0.334,-0.345, -0.350,-0.290,
                -0.376,-0.246, -0.416,-0.218, -0.470,-0.2085, -0.952,-0.2085, -0.960,-0.203]
            fields: [
                { y: 0.052, edge: 0.007 }, // the trigger guard
                { y: 0.102, edge: 0.007, soft: 0.20, outline: [-0.07,0.2, -0.05,-0.40, -0.02,-0.62, -0.02,-1.4, 1.2,-1.4, 1.2,0.2] }, // the frame grows out of the grip
                // sharp edges
                { y: 0.102, edge: 0.005, soft: 0.024, outline: [-1.1,0.1, -1.1,-0.198, -0.40,-0.198, -0.26,-0.236, 0.056,-0.236, 0.102,-0.32, 0.112,-0.41,
                        0.15,-0.52, 0.32,-1.4, 1.2,-1.4, 0.9,0.1] },
                { y: 0.102, edge: 0.026, soft: 0.150, outline: [0.42,-0.34, 1.2,-0.34, 1.2,-1.5, 0,-1.5, 0,-0.61, 0.42,-0.61] },
                { y: 0.102, edge: 0.087, soft: 0.140, outline: [0.035,-0.590, 0.170,-1.300, 0.380,-1.300, 0.245,-0.590] } ] // the front strap
        }
        // the tail is solid but for the hammer's slot
        Extrusion { width: 0.048; middle: 0.072; bothSides: true; bevel: 0.002
            outline: [0.610,-0.119, 0.620,-0.119, 0.676,-0.122, 0.714,-0.131, 0.731,-0.146, 0.730,-0.161, 0.709,-0.183, 0.667,-0.213, 0.610,-0.213] }
        // closes that slot below
        Extrusion { width: 0.110; bevel: 0.002; outline: [0.721,-0.172, 0.710,-0.184, 0.689,-0.199, 0.672,-0.174, 0.697,-0.166, 0.711,-0.163] }
        Pin { material: "engraved"; x: -0.20; z: -0.19; radius: 0.024; from: 0.085; to: 0.1038; bothSides: true } // the slide stop's hole
        // lanyard loop
        Extrusion { width: 0.032; middle: 0.070; bevel: 0.008; round: 0.015; outline: [0.612,-1.105, 0.612,-1.178, 0.655,-1.178, 0.642,-1.105]
            holes: [0.624,-1.138, 0.624,-1.166, 0.643,-1.166, 0.638,-1.138] }
        Marking { text: "ТЖ 3478"; x: -0.56; z: -0.150; y: 0.1025; height: 0.021 }
        Marking { text: "1943 г."; x: 0.36; z: -0.185; y: 0.1025; height: 0.021 }
        // the leaf spring inside the grip holds magazine catch and trigger
        LeafSpring { by: trigger.pulled; bends: 4; path: [0.608,-0.95, 0.555,-0.62, 0.535,-0.45] }
        Node {
            id: grips; material: "ebonite"
            Moulded { // ribbed from top to foot. The left one makes room for the magazine catch
                whole: true; round: 0.02
                outline: [
                    0.178,-0.262, 0.180,-0.435, 0.166,-0.466, 0.130,-0.490, 0.128,-0.520, 0.152,-0.660, 0.182,-0.820, 0.212,-0.980, 0.234,-1.098,
                    0.624,-1.100, 0.618,-1.040, 0.608,-0.950, 0.595,-0.850, 0.578,-0.740, 0.558,-0.630, 0.543,-0.530, 0.538,-0.440,
                    0.544,-0.370, 0.558,-0.308, 0.576,-0.264]
                fields: [{ y: [0.132, 0.141, 0.145, 0.145, 0.143, 0.138], edge: 0.024 }]
            }
            component Groove: Pressed { y: 0.145; bothSides: true; width: 0.017; out: -0.009; soft: 0.008; step: "0.0285,0,0" }
            Groove { line: [0.171,-0.535, 0.261,-1.080]; count: 2 }
            Groove { line: [0.190,-0.300, 0.318,-1.080]; count: 11 }
            Pin { // bears the star
                x: 0; z: 0; position: "0.360,0,-0.690"; bevel: 0.008; radius: 0.112; length: 0.294
                Extrusion { width: 0.052; middle: 0.139; bothSides: true; bevel: 0.024
                    outline: [0.000,0.100, 0.023,0.032, 0.095,0.031, 0.038,-0.012, 0.059,-0.081, 0.000,-0.040, -0.059,-0.081, -0.038,-0.012, -0.095,0.031,
                        -0.023,0.032] }
                component Letter: Marking { y: 0.147; height: 0.034; material: "stamped" }
                Letter { text: "С"; x: -0.055; z: 0.055; count: 2; step: "0.11,0,0" }
                Letter { text: "С"; x: -0.075; z: -0.035 }
                Letter { text: "Р"; x: 0.075; z: -0.035 }
                Letter { text: "С"; x: -0.055; z: 0.055; y: -0.147; count: 2; step: "0.11,0,0" }
                Letter { text: "С"; x: 0.075; z: -0.035; y: -0.147 }
                Letter { text: "Р"; x: -0.075; z: -0.035; y: -0.147 }
            }
        }
        Node { id: linkPin; position: "-0.20,0,-0.19" } // the slide stop's axis, on which barrel and link swing

        CatchButton { id: magazineCatch; at: "0.13,-0.41"; out: 0.135 }
        Trigger {
            id: trigger
            position: "0,0,-0.33"; slidesTo: "0.06,0,-0.33"
            blockedWhen: hammer.HalfCocked && housing.On; disconnectsWhen: slide.Open || !housing.On
            Extrusion { width: 0.075; bevel: 0.008; round: 0.02
                outline: [-0.025,-0.20, 0.004,-0.26, 0.004,-0.31, -0.014,-0.35, -0.046,-0.385, -0.03,-0.402, 0.02,-0.392, 0.065,-0.365, 0.09,-0.32,
                    0.09,-0.20] }
            // its bow passes the magazine on either side
            Block { width: 0.012; middle: 0.062; bothSides: true; bevel: 0.002; corners: [0.095,-0.34, 0.49,-0.265] }
            Block { width: 0.136; bevel: 0.002; corners: [0.48,-0.34, 0.49,-0.265] }
        }
        Toggle { // slotted, on the slide stop's end on the right; a finger reaches it from the left as well
            id: clip; material: "spring"
            apart: "Open"
            position: "0,0,-0.19"; slidesTo: "0.09,0,-0.19"
            soundToggle: "latchLight"
            Notch { name: "Closed"; at: 0 }
            Notch { name: "Open"; at: 1 }
            Extrusion { width: 0.014; middle: -0.11; bevel: 0.003; round: 0.012
                outline: [-0.24,-0.215, -0.24,-0.165, 0.09,-0.165, 0.11,-0.175, 0.11,-0.205, 0.09,-0.215]; slots: [-0.20,-0.19, -0.05,-0.19, 0.018] }
            Pin { x: 0.085; z: -0.19; radius: 0.018; from: -0.135; to: -0.11 }
            TouchBox { position: "-0.29,0,-0.19"; size: "0.18,0.33,0.14" }
        }
    }

    DrawnPart { // the block that carries hammer, sear and the guides of the top round
        id: housing
        mass: 0.06
        fittedAt: "0.52,0,-0.25"; drawnTo: "0.52,0,0"
        freeWhen: slide.Off
        soundHome: "soundConnect"
        Extrusion { width: 0.13; outline: [0.50,-0.40, 0.50,-0.13, 0.555,-0.13, 0.555,-0.30, 0.58,-0.33, 0.58,-0.40] }
        Extrusion { width: 0.026; middle: 0.057; bothSides: true; round: 0.015
            outline: [0.50,-0.36, 0.50,-0.13, 0.44,-0.115, 0.30,-0.115, 0.30,-0.085, 0.56,-0.085, 0.655,-0.10, 0.66,-0.15, 0.58,-0.29, 0.575,-0.36] }
        Ejector { tip: "0.32,-0.035"; middle: 0.057; foot: -0.10 }
        Pin { x: 0.62; z: -0.135; radius: 0.016; length: 0.144 }
        PiecePlate { id: sear; at: "0.545,0,-0.24"; swings: [32,40]; angles: "0,40,0"; material: "steel"; width: 0.05
            outline: [0.52,-0.30, 0.53,-0.22, 0.585,-0.185, 0.60,-0.20, 0.57,-0.24, 0.565,-0.31] }
        // the slide presses it down; it comes up again only once the trigger is let go
        DrivenPlate { id: disconnector; by: !trigger.connected && housing.On; at: "0.46,0,-0.2"; slidesBy: "0,0,-0.025"; corners: [0.465,-0.32, 0.495,-0.09] }
        Hammer {
            id: hammer
            lockedWhen: !housing.On; apart: Hammer.HalfCocked
            position: "0.62,0,-0.135"; swings: [40,106]
            cam: [0,40, 0.35,106]
            Sear { state: Hammer.HalfCocked; at: 54; when: !trigger.trips; part: sear; drawnBy: trigger }
            Sear { state: Hammer.Cocked; at: 92; when: !trigger.trips }
            soundMisFire: "soundDryFire"
            Extrusion { width: 0.075; bevel: 0.008; round: 0.012
                outline: [0.585,-0.17, 0.587,0.045, 0.600,0.068, 0.628,0.080, 0.704,0.0815, 0.738,0.034, 0.704,-0.013, 0.682,-0.06, 0.668,-0.17] }
            Rod { material: "spring"; axis: -0.145; from: 0.60; to: 0.64; radius: 0.02 } // its spring lies inside it
            Pin { x: 0.704; z: 0.034; flutes: 30; depth: 0.003; radius: 0.048; length: 0.084 } // its round head
        }
    }

    SlidingPart { // its axle goes through the barrel's link
        id: slideStop
        tableAngles: "80,0,0"; mass: 0.02
        fittedAt: "-0.20,0,-0.19"
        Stretch { to: "-0.20,0.22,-0.19"; turnsTo: "0,-20,0"; fingerWay: "0,0,-0.1"; letGo: Stretch.Onward } // let go, it goes on to the end of its hole
        Stretch { name: "Hanging"; to: "-0.20,0.26,-0.19"; turnsTo: "0,-25,0"; fingerWay: "0,0,-0.05" }
        leavesWhen: clip.Open; fitsWhen: slide.On && barrel.On
        sounds: "pin"
        Pin { x: -0.20; z: -0.19; profile: [-0.135,0, -0.135,0.02, -0.12,0.02, -0.12,0.014, -0.10,0.014, -0.10,0.022, 0.10,0.022, 0.122,0.028, 0.122,0] }
        Block { visible: false; width: 0.03; middle: 0.115; corners: [-0.20,-0.21, 0.10,-0.14] } // its lever, as it lies on the table
        TouchBox { position: "0.04,0.10,-0.155"; size: "0.24,0.13,0.10" }
        BoltCatch {
            id: stopLever
            handsTo: slideStop; handsWhen: !slideStop.On || clip.Open
            position: "-0.20,0,-0.19"; swings: [40,30]; underCarrier: 0.2
            ForgedLever {
                wall: 0.102; flat: 0.015; high: 0.030; pad: [-0.018, 0.138]; groove: [0.056, 0.056]; grooves: 5; spacing: 0.0130
                top: [-0.236,-0.185, -0.232,-0.174, -0.226,-0.165, -0.217,-0.158, -0.207,-0.155, -0.196,-0.154, -0.176,-0.153, -0.140,-0.158,
                    0,-0.136, 0.030,-0.133, 0.128,-0.128, 0.138,-0.136]
                bottom: [-0.236,-0.195, -0.232,-0.206, -0.226,-0.215, -0.217,-0.222, -0.207,-0.225, -0.196,-0.226, -0.176,-0.223, -0.140,-0.208,
                    0,-0.183, 0.030,-0.188, 0.112,-0.176, 0.138,-0.160]
            }
            Block { width: 0.06; middle: 0.070; bevel: 0.004; corners: [0.04,-0.17, 0.08,-0.13] } // the lug that the follower lifts
        }
    }

    PistolSlide {
        id: slide
        // wide and narrow in turn, where fingers draw it back
        readonly property var grooves: [].concat(...Array.from({length: 14}, (_, i) => { const x = 0.318 + 0.0185 * i + (i % 2) * 0.002; return [x,-0.103,
                x,0.045, i % 2 ? 0.0065 : 0.0135] }))
        mass: 0.35; rear: 0.25
        sprungWhen: guide.On && bushing.On; lockedText: "HammerHoldsIt"
        Catch { at: 0.18; when: stopLever.Up && slideStop.On }
        RearStop { at: -0.3; when: hammer.HalfCocked }
        RearStop { at: -0.24; when: slideStop.Off } // with nothing to swing the barrel down, that stays locked to it
        fittedAt: "-0.28,0,0"; // not from where it is closed, or its spring would push it off
        Stretch { to: "-2.0,0,0" } // clear of the frame
        freeWhen: slideStop.Off; fitsWhen: barrel.On && housing.On && !guide.Sliding && !bushing.Sliding
        SlideRails { from: -0.95; to: 0.66; low: -0.115; half: 0.112 }
        Milled { // flat sides with the stop's notch below, and the round top
            section: [0.112,-0.115, 0.112,0.054, 0.046,0.120, 0,0.120]; round: 0.112
            outline: [-1.14,-0.115, -1.14,0.120, 0.61,0.120, 0.635,0.035, 0.668,-0.005, 0.675,-0.03, 0.675,-0.115]
            leftNotches: [-0.37,-0.115, -0.375,-0.08, -0.46,-0.08, -0.465,-0.115]
            port: [-0.36,-0.02, -0.01]; grooves: slide.grooves; depth: 0.005
            cuts: [].concat(...Array.from({length: 6}, (_, i) => { // its front edge is broken
                const turn = 0.13 * (i + 1), x = -1.118 - 0.024 * Math.sin(turn), y = 0.088 + 0.024 * Math.cos(turn)
                return [x,y,0, x,y,1, x - 0.05 * Math.cos(turn),y - 0.05 * Math.sin(turn),0]
            }))
        }
        Sheet { from: -0.01; to: 0.615; thickness: 0.024; round: 0.05; path: [-0.098,0.0, -0.094,0.042, -0.076,0.078, -0.045,0.098, 0,0.104] }
        // its front reaches down before the dust cover
        Sheet { from: -1.14; to: -0.963; thickness: 0.024; round: 0.05
            path: [-0.1,-0.10, -0.1,-0.150, -0.084,-0.182, -0.050,-0.198, 0.050,-0.198, 0.084,-0.182, 0.1,-0.150, 0.1,-0.10] }
        Block { material: "steel"; width: 0.156; bevel: 0.004; corners: [0,-0.06, 0.56,0.086] } // breech

        // dark behind the stop's notch
        Block { material: "engraved"; width: 0.004; middle: 0.080; bothSides: true; bevel: 0; corners: [-0.47,-0.112, -0.36,-0.075] }
        // sights
        Extrusion { material: "nitrided"; width: 0.022; bevel: 0.004; round: 0.03
            outline: [-1.108,0.108, -1.096,0.128, -1.080,0.143, -1.060,0.153, -1.038,0.157, -1.016,0.153, -0.994,0.142, -0.976,0.127, -0.962,0.108] }
        Extrusion { material: "nitrided"; width: 0.114; bevel: 0.003; outline: [0.452,0.092, 0.462,0.112, 0.480,0.126, 0.572,0.132, 0.576,0.092] }
        Extrusion { material: "nitrided"; width: 0.044; middle: 0.034; bothSides: true; bevel: 0.003
            outline: [0.470,0.110, 0.484,0.128, 0.508,0.142, 0.534,0.150, 0.570,0.150, 0.574,0.110] }
        SlideFiringPin { rear: 0.59; collar: 0.47 }
        SideExtractor { pivot: "0.18,-0.108,0.0125"; height: 0.035 }
    }

    LeftBehindPart {
        id: barrel; material: "steel"
        ridesAlong: 0.06; unlockedAngles: "0,1.2,0"; pinnedWhen: !slideStop.Off
        mass: 0.12
        fittedAt: "-1.1,0,0"
        Stretch { to: "-2.3,0,0" }
        freeWhen: slide.Off; leavesWhen: guide.Off && bushing.Off
        sounds: "latchLight"
        // ribs all the way round, as they come off a lathe
        Lathe { profile: [-1.16,0.04, -1.16,0.058, -1.15,0.062, -0.42,0.062, -0.40,0.084, -0.35,0.084, -0.35,0.074, -0.31,0.074, -0.31,0.084, -0.265,0.084,
                -0.265,0.074, -0.23,0.074, -0.23,0.084, -0.02,0.084, -0.02,0.05] }
        Extrusion { width: 0.09; bevel: 0.006; round: 0.01; outline: [-0.31,-0.07, -0.30,-0.14, -0.26,-0.155, -0.15,-0.15, -0.13,-0.10, -0.05,-0.07] } // lug
        DrivenPlate {
            id: link; follows: linkPin; followsWhen: slide.On && !slideStop.Off; at: "-0.22,0,-0.125"; homeAngles: "0,163,0"; angles: "0,163,0"
            width: 0.04; round: 0.025; outline: [-0.253,-0.108, -0.203,-0.092, -0.167,-0.207, -0.217,-0.223]
        }
    }

    SlidingPart { // holds the barrel's muzzle; half a turn frees it
        id: bushing
        fittedTo: slide
        tableAngles: "0,90,0"; mass: 0.03
        fittedAt: "-1.14,0,0"
        Stretch { name: "Turned"; turnsTo: "120,0,0"; byItself: true; time: 0.22 }
        Stretch { to: "-1.6,0,0"; jumpsTo: 0.15 }
        leavesWhen: !slide.Midway && !slide.FarBack; fitsWhen: barrel.On && guide.Off
        soundUnlock: "soundUnlock"
        Lathe { profile: [-1.05,0.064, -1.05,0.074, -1.14,0.074, -1.14,0.088, -1.165,0.088, -1.165,0.064] }
        Block { width: 0.13; bevel: 0.008; round: 0.03; corners: [-1.165,-0.19, -1.14,-0.06] } // under it the recoil spring rests
        TouchBox { position: "-1.19,0,-0.04"; size: "0.28,0.27,0.36" } // seen from the side it is a mere rim
    }

    LeftBehindPart { // with its spring
        id: guide
        mass: 0.04
        fittedAt: "-0.34,0,-0.145"
        Stretch { to: "-0.07,0,-0.36"; letGo: Stretch.Nearer }
        freeWhen: slide.Off; fitsWhen: barrel.On && bushing.On
        Lathe { material: "steel"; axis: -0.145; profile: [-0.32,0, -0.32,0.046, -0.345,0.046, -0.345,0.022, -0.72,0.022, -0.735,0.014, -0.735,0] }
        TouchBox { position: "-0.62,0,-0.185"; size: "0.75,0.24,0.17" } // all that hangs below the slide
        Driven { id: springHeld; by: !slide.Off && slide.back; led: [0,0.15, 1,1] } // by the slide's front
        Lever { // its free end: without the bushing it jumps out, and a finger can press it
            id: springEnd; fittedTo: guide
            fittedAt: "-1.17,0,-0.145"; pressed: !guide.Off && bushing.On && springHeld.moved; leavesWhen: bushing.Off
            Stretch { to: "-0.60,0,-0.145"; letGo: Stretch.Home }
            Rod { id: springTip; from: -1.17; to: -1.16; axis: -0.145; radius: 0.03 }
            TouchBox { position: "-1.12,0,-0.145"; size: "0.16,0.12,0.12" }
        }
        Coil { by: springEnd.out; from: -1.17; to: -0.348; pressedTo: -0.60; axis: -0.145; radius: 0.03; wire: 0.009; turns: 30 }
    }

    PistolMagazine {
        id: magazine
        mass: 0.13
        single: true; wide: 0.118; length: 0.348
        lips: "0.40,0,-0.10"; capacity: 8; slope: 0.2; bottom: -1.13
        Loft { widths: [0.15, 0.147]; oval: [0.30]; bevel: 0.007; top: [0.650,-1.128, 0.654,-1.155]; bottom: [0.212,-1.128, 0.208,-1.155] } // floor plate
        FloorCatch { x: 0.435; z: -1.155; r: 0.02 }
    }

    PistolRounds {
        muzzle: -1.16; muzzleSpeed: 450; flash: 1; ramp: "0.29,0,-0.065"; ejectsAt: 0.36; rampAngle: "0,9,0"
        keepsRoundWhen: slide.Off && slide.held // in the barrel, which comes off with it, until they are laid down
    }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: bullet.Unfired && clip.Closed; ignores: feed }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired && clip.Closed; shows: [hammer, slide] }
            Step { brings: slideStop.Off; ignores: bushing; shows: [clip, slideStop] }
            Step { brings: slide.Off }
            Step { brings: guide.Off }
            Step { brings: bushing.Off }
            Step { brings: barrel.Off }
            Step { brings: housing.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: housing.On }
            Step { brings: barrel.On }
            Step { brings: bushing.On }
            Step { brings: guide.On }
            Step { brings: !slide.Off }
            Step { brings: slideStop.On && clip.Closed }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, grips, slide] }
        SeeThrough { level: 2; glass: magazine; edges: [slideStop, stopLever, barrel, link, housing] }
    }
}
