import Armourer

// 216 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.25. The grip leans back by 0.31 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100; material: "rustblue"
    Condition { id: onSafe; when: safety.Safe && slide.Closed } // only in the closed slide does the safety reach the lockwork
    PistolFrame {
        id: frame; position: "0.4,0,0.4"; port.position: "-0.12,0.02,0.06"; port.angles: "-12,0,0"
        Moulded { // milled from one forging: round below in front of the trigger, with a strap for a guard and a broad tail over the hand
            whole: true; hollow: -0.200; thickness: 0.024; round: 0.04
            holes: [-0.258,-0.226, -0.302,-0.241, -0.327,-0.280, -0.336,-0.335, -0.325,-0.395, -0.290,-0.446, -0.228,-0.481, -0.150,-0.497, -0.066,-0.497,
                0.014,-0.483, 0.078,-0.457, 0.120,-0.420, 0.128,-0.375, 0.113,-0.300, 0.094,-0.250, 0.062,-0.226]
            outline: [
                -0.675,-0.115, 0.720,-0.115, 0.764,-0.118, 0.793,-0.127, 0.808,-0.145, 0.807,-0.166, 0.788,-0.190, 0.744,-0.219, 0.696,-0.257, 0.660,-0.303,
                0.637,-0.357, 0.629,-0.415, 0.635,-0.475, 0.656,-0.560, 0.685,-0.655, 0.715,-0.755, 0.738,-0.855, 0.757,-0.955, 0.772,-1.050, 0.785,-1.135,
                0.371,-1.135, 0.286,-0.860, 0.214,-0.650, 0.165,-0.485, 0.149,-0.462,
                0.100,-0.492, 0.026,-0.522, -0.062,-0.538, -0.152,-0.538, -0.246,-0.518, -0.320,-0.474, -0.363,-0.410, -0.380,-0.345, -0.386,-0.290,
                -0.410,-0.250, -0.450,-0.228, -0.505,-0.222, -0.640,-0.222, -0.664,-0.208, -0.675,-0.182]
            fields: [
                { y: 0.060, edge: 0.007 }, // the trigger guard
                { y: 0.124, edge: 0.007, soft: 0.20, outline: [-0.05,0.2, -0.03,-0.40, 0.0,-0.62, 0.0,-1.4, 1.2,-1.4, 1.2,0.2] }, // the frame grows out of the grip
                // sharp edges
                { y: 0.124, edge: 0.004, soft: 0.024, outline: [-1.1,0.1, -1.1,-0.206, 0.080,-0.206, 0.145,-0.32, 0.156,-0.42, 0.197,-0.52, 0.436,-1.4,
                        1.2,-1.4,
                        1.0,0.1] },
                { y: 0.124, edge: 0.026, soft: 0.150, outline: [0.42,-0.34, 1.2,-0.34, 1.2,-1.5, 0,-1.5, 0,-0.61, 0.432,-0.61] },
                { y: 0.124, edge: 0.076, soft: 0.140, outline: [0.116,-0.590, 0.278,-1.095, 0.488,-1.095, 0.326,-0.590] }, // the front strap
                // the slide stop lies in it
                { only: "left", out: -0.006, soft: 0.012, round: 0.020, outline: [0.068,-0.182, 0.068,-0.121, 0.382,-0.121, 0.382,-0.182] } ]
        }
        // the tail is solid but for the hammer's slot
        Extrusion { width: 0.070; middle: 0.083; bothSides: true; bevel: 0.002
            outline: [0.715,-0.119, 0.720,-0.119, 0.763,-0.122, 0.791,-0.130, 0.804,-0.146, 0.803,-0.164, 0.785,-0.187, 0.742,-0.216, 0.715,-0.216] }
        DrivenPlate { // lies low while the slide passes over it
            id: ejector; by: slide.Leaving || slide.AlmostOut; at: "0.597,0.055,-0.15"; swings: [40,30]
            material: "blued"; width: 0.014
            outline: [0.405,-0.16, 0.40,-0.045, 0.40,-0.035, 0.422,-0.035, 0.446,-0.105, 0.61,-0.12, 0.61,-0.16]
        }
        Marking { text: "P.38"; x: -0.12; z: -0.165; y: 0.1245; height: 0.019 }
        Pin { x: 0.03; z: -0.195; radius: 0.016; length: 0.256 }
        Pin { x: 0.725; z: -0.16; radius: 0.014; length: 0.252 }
        MouldedPanels { // their upper edge is an arc
            id: grips
            material: "bakelite"; halves: [0.150, 0.160, 0.166, 0.168, 0.166, 0.160]; soft: 0.036; border: 0.036; round: 0.02
            back: [0.652,-0.264, 0.624,-0.310, 0.602,-0.362, 0.594,-0.415, 0.600,-0.475, 0.621,-0.560, 0.650,-0.655, 0.680,-0.755, 0.703,-0.855, 0.722,-0.955,
                0.737,-1.050, 0.749,-1.126]
            front: [0.580,-0.252, 0.520,-0.247, 0.450,-0.243, 0.380,-0.248, 0.300,-0.259, 0.220,-0.276, 0.168,-0.292, 0.160,-0.312,
                0.172,-0.360, 0.194,-0.44, 0.254,-0.65, 0.326,-0.87, 0.404,-1.12]
            first: -0.355; grooves: 29; spacing: 0.0255; wide: 0.011
        }
        // the left one is cut out for the lanyard's loop
        Extrusion { material: "engraved"; width: 0.085; middle: 0.118; bevel: 0.002; round: 0.01
            outline: [0.699,-0.981, 0.731,-0.978, 0.757,-1.078, 0.723,-1.081] }
        Extrusion { width: 0.022; middle: 0.153; bevel: 0.008; round: 0.02; outline: [0.688,-0.972, 0.738,-0.968, 0.767,-1.086, 0.717,-1.090]
            holes: [0.706,-0.988, 0.726,-0.986, 0.749,-1.071, 0.728,-1.073] }
        PanelScrew { at: "0.465,-0.70"; out: 0.176 }
        // two recoil springs, one in each rail
        DrivenPlate { id: springRods; by: slide.back; at: "-0.25,0,-0.131"; slidesBy: "0.5,0,0"; width: 0.20; corners: [-0.26,-0.146, -0.245,-0.118] }
        Spring { from: -0.25; to: 0.57; axis: -0.131; middle: 0.085; bothSides: true; radius: 0.014; wire: 0.007; turns: 34; pressedBy: springRods }
        Node { id: pressedBack; position: "-0.28,0,0" }                   // a finger on the takedown lever draws the slide a little back

        MagazineCatch { // at the heel: pressed back
            id: magazineCatch; touchable: false
            position: "0.72,0,-0.88"; swings: [40,33]
            Extrusion { width: 0.10; bevel: 0.006; round: 0.01; outline: [0.740,-1.09, 0.755,-1.07, 0.800,-1.085, 0.821,-1.15, 0.776,-1.17, 0.751,-1.13] }
            Extrusion { width: 0.105; bevel: 0.002; outline: [0.800,-1.09, 0.808,-1.094, 0.810,-1.102, 0.802,-1.10]; count: 4; step: "0.0036,0,-0.014" }
        }
        Trigger { // on safe it moves, but not all the way; or in vain, once the safety has let the hammer down
            id: trigger
            position: "0.03,0,-0.12"; swings: [70,51]; pushedFraction: 0.47
            pullsFromThere: true; pushedBack: !hammer.Fallen // a cocked hammer takes up half its way
            disconnectsWhen: hammer.Safe || (!slide.Closed && (slide.On || slide.Leaving))
            blockedWhen: onSafe && hammer.Fallen; blockedFraction: 0.68
            TriggerBlade { root: "0.016,-0.15"; tip: "-0.077,-0.420"; thickness: "0.114,0.046"; bend: 0.050; widths: [0.07] }
        }
        Driven { // on the right, outside: an open slide presses it down, off the sear, until the trigger has been let go
            id: disconnector
            by: !trigger.connected
            position: "0.02,0,-0.20"; swings: [40,42]
            DrivenPlate {
                id: triggerBar; by: trigger.pulled; at: "0,-0.128,-0.2"; slidesBy: "0.06,0,0"
                material: ""; width: 0.012; round: 0.015
                outline: [0.01,-0.22, 0.01,-0.17, 0.06,-0.165, 0.3,-0.175, 0.535,-0.15, 0.579,-0.185, 0.28,-0.205, 0.05,-0.22]
            }
        }
        // a leaf under it, which presses it up again
        LeafSpring { id: triggerBarSpring; by: !trigger.connected; bends: 3; width: 0.018; middle: -0.09
            path: [0.19,-0.31, 0.28,-0.285, 0.38,-0.235, 0.47,-0.205] }
        DrivenPlate { // raises the firing pin's lock as the trigger comes back
            id: lockLifter; by: trigger.pulled > 0.7 && trigger.connected; at: "0.65,-0.06,-0.17"; swings: [40,50]
            width: 0.016; outline: [0.46,-0.135, 0.46,-0.11, 0.535,-0.115, 0.665,-0.155, 0.66,-0.185, 0.63,-0.18]
        }
        DrivenPlate { // keeps a lowered hammer off the firing pin
            id: hammerLock; by: hammer.back; led: [0.1,0, 0.4,1]; at: "0.63,0.045,-0.2"; swings: [40,30]
            width: 0.014; outline: [0.615,-0.21, 0.635,-0.14, 0.68,-0.125, 0.685,-0.145, 0.655,-0.16, 0.644,-0.215]
        }
        Toggle { // turned down, it lets the slide off
            id: takedownLever
            lockedWhen: slide.held; apart: "Open"
            position: "-0.58,0,-0.16"; homeAngles: "0,0,0"; endAngles: "0,85,0"; fingerWay: "-0.08,0,-0.18"
            soundToggle: "latchHeavy"
            Notch { name: "Closed"; at: 0; when: takedownLever.Closed || !slide.Between }
            Notch { name: "Open"; at: 1; when: takedownLever.Open || !slide.Between }
            Pin { x: -0.58; z: -0.16; profile: [-0.135,0, -0.135,0.03, 0.128,0.03, 0.158,0.028, 0.158,0] }
            ForgedLever {
                wall: 0.124; flat: 0.025; high: 0.035; pad: [-0.471, -0.405]; groove: [-0.474, -0.474]; grooves: 5; spacing: 0.0130
                top: [-0.624,-0.154, -0.620,-0.142, -0.613,-0.131, -0.604,-0.123, -0.592,-0.118, -0.580,-0.116, -0.567,-0.117, -0.418,-0.134,
                    -0.405,-0.142]
                bottom: [-0.624,-0.166, -0.620,-0.178, -0.613,-0.189, -0.604,-0.197, -0.592,-0.202, -0.580,-0.204, -0.567,-0.203, -0.428,-0.186,
                    -0.405,-0.170]
            }
        }
        LeverPlunger { lever: takedownLever.notchesTurned; at: "-0.552,0.06,-0.17"; tail: -0.43 }
        StopLever {
            id: stopLever; position: "0.0,0,-0.155"
            ForgedLever {
                wall: 0.124; flat: 0.010; high: 0.036; pad: [0.182, 0.368]; groove: [0.262, 0.262]; grooves: 7; spacing: 0.0145
                top: [0.080,-0.142, 0.088,-0.132, 0.245,-0.128, 0.368,-0.128]
                bottom: [0.080,-0.161, 0.088,-0.171, 0.245,-0.176, 0.368,-0.176]
            }
        }
        RidingSear {
            id: sear; at: "0.636,0,-0.25"; led: [0.1,0, 0.3,0.7, 0.75,1, 0.8,0]; swings: [27,40]
            outline: [0.580,-0.310, 0.621,-0.230, 0.678,-0.158, 0.700,-0.166, 0.661,-0.250, 0.625,-0.320]
            Node { id: searTail; position: "0.592,0.04,-0.300" }
        }
        Spring { from: 0.592; to: 0.50; axis: -0.300; middle: 0.04; radius: 0.014; wire: 0.006; turns: 8; pressedBy: searTail }
        PistolHammer {
            id: hammer
            lockedWhen: slide.held; blocked: onSafe && 0.4 // short of its notch
            apart: Hammer.Fallen
            strikesWhen: pinLock.moved > 0
            axle: "0.725,0,-0.16"
            loweredWhen: safety.Safe && slide.On
            Sear { state: Hammer.Safe; at: 40.5; when: onSafe && !hammer.Fallen; sound: "" } // let down by the safety
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.trips && (safety.Fire || !slide.Closed); part: sear }
            Extrusion { // a ring for the thumb
                width: 0.08; bevel: 0.01; slots: [0.737,-0.024, 0.737,-0.024, 0.048]
                outline: [0.692,-0.185, 0.685,-0.063, 0.675,-0.042, 0.673,-0.018, 0.680,0.004, 0.695,0.022, 0.715,0.034, 0.738,0.038, 0.760,0.034, 0.780,0.021,
                    0.794,0.003, 0.801,-0.019, 0.799,-0.043, 0.789,-0.064, 0.782,-0.100, 0.778,-0.185]
            }
            Extrusion { width: 0.082; bevel: 0.002; outline: [0.745,0.027, 0.747,0.043, 0.753,0.042, 0.751,0.027]; count: 4; step: "0.012,0,-0.0065" }
            DrivenPlate { // by it a pull raises the hammer. Let go, the trigger slips past
                id: hammerLever; by: trigger.pulled; led: [0.15,0, 0.75,1, 1,0]; at: "0.71,0.03,-0.12"; swings: [40,60]
                width: 0.016; outline: [0.685,-0.195, 0.692,-0.115, 0.72,-0.11, 0.72,-0.135, 0.705,-0.2]
            }
        }
        StrutSpring { id: strutSpring; at: "0.587,0,-0.43"; leans: 75.5 }
    }

    PistolRounds {
        muzzle: -1.25
        ramp: "0.28,0,-0.065"; ejectsAt: 0.34; ejectAngle: "0,0,-20"
    }

    PistolSlide {
        id: slide
        sprungWhen: true; lockedWhen: hammer.held || takedownLever.held
        mass: 0.36
        Catch { at: 0.12; when: stopLever.Up }
        FrontStop { on: pressedBack; when: takedownLever.held && slide.On }
        // a magazine keeps the ejector up, which stops it
        fittedAt: "-0.28,0,0"; Stretch { to: "-0.36,0,0" }
        Stretch { to: "-1.85,0,0"; when: magazine.Off; returnsWhen: magazine.Off && lockingBlock.Locked && takedownLever.Open }
        pushedOutWhen: bullet.flies && slide.Closed && !slide.fliesBack // fired with the lever open, it runs on past its closed place
        freeWhen: true; leavesWhen: takedownLever.Open; fitsWhen: barrel.On; pushedHomeWhen: takedownLever.held
        SlideRails { from: -0.65; to: 0.66; low: -0.1145; half: 0.121 }
        Milled { // open above the barrel, but for the bridge in front
            section: [0.121,-0.1145, 0.121,-0.005, 0.108,0.068, 0.056,0.111, 0,0.114]; round: 0.05; corners: 0.012
            outline: [-0.66,-0.1145, -0.68,-0.06, -0.672,0.098, -0.570,0.098, -0.555,0.034, -0.105,0.034, -0.06,0.07, -0.025,0.114, 0.67,0.114,
                0.67,-0.1145]
            leftNotches: [-0.255,-0.1145, -0.26,-0.075, -0.32,-0.075, -0.325,-0.1145]
            port: [-0.22,0, -0.01]; grooves: slide.grooves(12, 0.0175, [0.455,-0.092, 0.455,-0.008, 0.0105])
        }
        Block { material: "steel"; width: 0.15; bevel: 0.004; corners: [0,-0.06, 0.66,0.085] } // breech
        // dark behind the stop's notch
        Block { material: "engraved"; width: 0.004; middle: 0.106; bothSides: true; bevel: 0; corners: [-0.33,-0.112, -0.25,-0.07] }
        ProofMark { at: "-0.33,-0.1215,-0.02"; under: "359" }
        ProofMark { at: "0.30,-0.1215,-0.045"; under: "359" }
        Marking { text: "480   P.38   ac 43"; x: 0.08; z: -0.03; y: 0.1215; height: 0.020 }
        NotchedSight { front: 0.300; on: 0.106; tall: 0.036; length: 0.080 }
        Pin { material: "red"; x: 0.438; z: -0.034; radius: 0.012; from: 0.110; to: 0.1225 }
        DrivenRod { // looks out above the hammer while a round is in the chamber
            id: chamberPin; by: feed.Chambered; at: "0.64,0,0.065"; slidesBy: "0.035,0,0"
            profile: [0.02,0, 0.02,0.008, 0.30,0.008, 0.30,0.014, 0.312,0.014, 0.312,0.008, 0.662,0.008, 0.670,0.004, 0.670,0]
        }
        Spring { from: 0.312; to: 0.46; axis: 0.065; radius: 0.012; wire: 0.004; turns: 12; pressedBy: chamberPin }
        Toggle { // pressed down it blocks the firing pin and lets the hammer down
            id: safety
            lockedWhen: !slide.Closed || (!hammer.Cocked && hammer.back > 0.02)
            position: "0.54,0,0.03"
            Notch { name: "Fire"; at: 60 }
            Notch { name: "Safe"; at: 28 }
            TouchBox { position: "0.46,0.16,0.05"; size: "0.28,0.08,0.14" }
            Pin { x: 0.54; z: 0.03; radius: 0.027; length: 0.304 }
            ForgedLever {
                wall: 0.119; flat: 0.026; high: 0.041; pad: [0.448, 0.366]; groove: [0.381, 0.381]; grooves: 5; spacing: 0.013
                top: [0.366,0.052, 0.374,0.059, 0.524,0.072, 0.540,0.073, 0.552,0.072, 0.564,0.067, 0.573,0.058, 0.580,0.048, 0.584,0.036]
                bottom: [0.366,0.008, 0.374,0.001, 0.524,-0.012, 0.540,-0.013, 0.552,-0.012, 0.564,-0.007, 0.573,0.002, 0.580,0.012, 0.584,0.024]
            }
        }
        FiringPin {
            id: firingPin; when: !slide.Off; at: "0.7,0,0"; slidesBy: "-0.015,0,0"
            profile: [0.69,0, 0.69,0.018, 0.4,0.018, 0.4,0.026, 0.37,0.026, 0.37,0.014, 0.275,0.014, 0.275,0.025, 0.255,0.025, 0.255,0.014, 0.08,0.014,
                0.06,0.006, 0.012,0.006, 0.012,0]
            Spring { from: 0.085; to: 0.255; radius: 0.021; wire: 0.007; turns: 9 }
        }
        DrivenPlate { id: pinLock; by: trigger.pulled > 0.7 && trigger.connected; returnsIn: 0.2; when: !slide.Off; at: "0.473,-0.05,-0.05"; slidesBy: "0,0,0.018"
            material: "spring"; corners: [0.455,-0.075, 0.501,-0.015] }
        SideExtractor { pivot: "0.2,0.1185,0.0185"; height: 0.027 }
    }

    BoltInCarrier { // goes straight back with the slide until its block lets go, and stays on the frame
        id: barrel
        led: [0,0, 0.16,1]; unlocks: Way { from: "-1.1,0,0"; to: "-1.02,0,0" }
        ridesWhen: slide.On; fittedTo: frame
        mass: 0.2
        fittedAt: "-1.1,0,0"
        Stretch { to: "-2.1,0,0"; staysWhen: barrel.out > 0.1; letGo: Stretch.Home }
        givesWay: 0.05; freeWhen: slide.Off; leavesWhen: lockingBlock.Unlocked; closesWhen: lockingBlock.Unlocked
        Lathe { profile: [-1.25,0.045, -1.25,0.058, -1.24,0.064, -1.165,0.064, -1.15,0.055, -0.72,0.060, -0.66,0.076, -0.02,0.085, -0.02,0.05] }
        Extrusion { material: "nitrided"; width: 0.022; bevel: 0.0015; outline: [-1.235,0.055, -1.215,0.098, -1.185,0.103, -1.165,0.055] } // front sight
        Extrusion { width: 0.13; bevel: 0.008; round: 0.02 // lugs round the block
            outline: [-0.48,-0.07, -0.48,-0.125, -0.43,-0.182, -0.300,-0.185, -0.275,-0.160, -0.150,-0.160, -0.125,-0.185, -0.055,-0.185, -0.04,-0.06] }
        Toggle { // its wings lock into the slide's walls. Turned by a finger it lets the barrel off
            id: lockingBlock
            lockedWhen: slide.On || slide.Leaving; apart: "Unlocked"
            position: "-0.45,0,-0.10"
            Notch { name: "Locked"; at: 40; when: !barrel.Sliding || lockingBlock.Locked }
            Notch { name: "Unlocked"; at: 50 }
            TouchBox { position: "-0.22,0,-0.13"; size: "0.24,0.28,0.16" } // through the frame's wall
            DrivenPlate { id: block; by: slide.back; led: [0.02,0, 0.18,1]; at: "-0.3,0,-0.12"; slidesBy: "0,0,-0.035"; width: 0.06
                outline: [-0.47,-0.10, -0.45,-0.06, -0.14,-0.075, -0.13,-0.12, -0.20,-0.14, -0.42,-0.13] }
            DrivenRod { // strikes the frame as the barrel comes back, and drives the block down
                id: plunger; by: slide.back; led: [0.02,0, 0.14,1]; at: "-0.06,0,-0.135"; slidesBy: "-0.03,0,0"
                profile: [-0.12,0, -0.12,0.014, -0.02,0.014, -0.015,0.01, -0.015,0]
            }
            // a leaf that lifts it again
            LeafSpring { id: blockSpring; by: slide.back; led: [0.02,0, 0.18,1]; bends: -8; width: 0.03; path: [-0.09,-0.135, -0.2,-0.150, -0.33,-0.140] }
            Extrusion { material: "steel"; width: 0.20; bevel: 0.008; round: 0.012 // wings
                outline: [-0.290,-0.136, -0.276,-0.080, -0.165,-0.083, -0.140,-0.104, -0.152,-0.138] }
        }
    }

    PistolMagazine {
        id: magazine
        closesWhen: ejector.moved < 0.1
        single: true; wide: 0.13
        lips: "0.40,0,-0.10"; capacity: 8; slope: 0.31; bottom: -1.14
        Loft { widths: [0.18, 0.176]; oval: [0.30]; bevel: 0.008; top: [0.731,-1.138, 0.738,-1.166]; bottom: [0.364,-1.138, 0.356,-1.166] } // floor plate
        FloorCatch { x: 0.548; z: -1.166; r: 0.022 }
    }

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered && takedownLever.Closed }
            Step { name: "chamber checked"; reaches: feed.Empty; still: takedownLever.Closed; shows: slide }
            Step { brings: slide.Off; shows: [takedownLever, slide] }
            Step { brings: barrel.Off; shows: [lockingBlock, barrel] }
        }
        PutTogether {
            Step { brings: barrel.On && lockingBlock.Locked; ignores: [slide, magazine] }
            Step { brings: slide.On && takedownLever.Closed; judgedWhen: takedownLever.Closed; still: magazine.Off && feed.Empty && bullet.Unfired }
            Step { brings: magazine.On; still: feed.Empty && bullet.Unfired }
        }
        SeeThrough { level: 1; glass: [frame, grips, slide]; edges: magazine }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, hammerLock, lockLifter] }
    }
}
