import Armourer

// 1132 mm from the nose cap (x -2.95) to butt plate; the bore lies at z 0, the bolt's face at x 0.25.
ModelScene {
    cartridge: "303 British"

    RootDetail {
        id: receiver
        showsRightSide: true // there is the bolt's handle
        Lathe { profile: [0.12,0.05, 0.12,0.085, 0.36,0.088, 0.36,0.05] } // ring, without lugs: the bolt locks at its rear
        // left wall
        Extrusion { width: 0.024; middle: 0.078; round: 0.012
            outline: [0.35,-0.10, 0.35,0.035, 0.68,0.035, 0.72,0.06, 0.80,0.06, 0.84,0.03, 1.06,0.03, 1.06,-0.10] }
        Extrusion { width: 0.024; middle: -0.078; round: 0.012
            outline: [0.35,-0.10, 0.35,-0.058, 0.70,-0.058, 0.72,0.0, 0.84,0.0, 0.85,-0.02, 0.91,-0.02, 0.91,-0.10] }
        BoltWay { from: 0.36; to: 1.04; radius: 0.062; top: 32 }
        Block { width: 0.024; middle: -0.078; round: 0.010; corners: [1.01,-0.10, 1.06,-0.025] }
        // the bridge takes clips
        TubeWall { from: 0.725; to: 0.815; radius: 0.084; thickness: 0.014; first: -5; last: 185 }
        Extrusion { width: 0.022; middle: 0.046; bothSides: true; bevel: 0.004; round: 0.01; outline: [0.732,0.06, 0.732,0.100, 0.765,0.100, 0.806,0.078, 0.806,0.06] }
        // socket of the butt
        Loft { oval: [0.25, 0.45, 0.7]; widths: [0.186, 0.192, 0.188]; round: 0.3; bevel: 0.004; top: [1.03,-0.045, 1.12,-0.040, 1.245,-0.060]
            bottom: [1.03,-0.235, 1.14,-0.262, 1.245,-0.282] }
        Node {
            id: triggerGuard; material: "nitrided"
            GuardBow { width: 0.085; thickness: 0.021; roots: [0.040, 0.045]; grows: 0.06; bevel: 0.004
                line: [0.822,-0.204, 0.842,-0.262, 0.868,-0.312, 0.915,-0.346, 0.985,-0.359, 1.055,-0.346, 1.108,-0.308, 1.150,-0.256] }
            Strip { width: 0.085; thickness: 0.020; path: [0.62,-0.205, 0.845,-0.208] } // the guard's plate
            // ahead of the magazine the guard's tongue with the front screw
            Loft { oval: [0.1]; widths: [0.044, 0.080, 0.094, 0.104, 0.110, 0.110]; round: 0; bevel: 0.003; top: [0.09,-0.175, 0.31,-0.180]
                bottom: [0.09,-0.1965, 0.31,-0.2035] }
            ScrewHead { angles: "-90,0,0"; x: 0.165; z: 0; wall: 0.1985; r: 0.026; tall: 0.006 }
        }
        Marking { text: "G 6172"; x: 0.50; z: -0.01; y: 0.0905; height: 0.024 }
        Marking { material: "engraved"; text: "G  R"; height: 0.022; x: 1.13; z: -0.095; y: -0.0965 }
        Marking { text: "ENFIELD"; height: 0.018; x: 1.13; z: -0.125; y: -0.0965 }
        Marking { text: "1916"; height: 0.018; x: 1.13; z: -0.150; y: -0.0965 }
        Marking { text: "SHT. L.E."; height: 0.018; x: 1.13; z: -0.175; y: -0.0965 }
        Marking { material: "engraved"; text: "III"; height: 0.018; x: 1.13; z: -0.200; y: -0.0965 }
        DrivenPlate { // holds the bolt's head down on its rib, and gives way as that is turned over it
            by: headSeat.notchesTurned; led: [0,0, 0.5,1, 0.9,0, 1,0]; at: "0.77,-0.094,-0.02"; slidesBy: "0,-0.012,0"
            material: ""; width: 0.010; outline: [0.735,-0.035, 0.735,-0.005, 0.90,-0.010, 0.90,-0.030]
        }

        Node {
            id: barrel
            Lathe { profile: [-2.94,0.019, -2.965,0.022, -2.965,0.038, -0.6,0.048, -0.2,0.062, 0.12,0.070, 0.13,0.03] }
            // rear sight: bed, leaf, slider
            Extrusion { width: 0.11; bevel: 0.01; round: 0.015; outline: [-0.66,0.03, -0.66,0.092, -0.12,0.092, -0.10,0.03] }
            Extrusion { width: 0.014; middle: 0.048; bothSides: true; bevel: 0.003; round: 0.02
                outline: [-0.63,0.07, -0.615,0.104, -0.40,0.116, -0.20,0.128, -0.135,0.126, -0.118,0.07] }
            Extrusion { width: 0.066; bevel: 0.004; outline: [-0.64,0.104, -0.64,0.120, -0.12,0.140, -0.12,0.122] }
            Extrusion { width: 0.092; bevel: 0.006; round: 0.01; outline: [-0.42,0.105, -0.42,0.142, -0.35,0.146, -0.35,0.108] }
            Block { width: 0.076; bevel: 0.003; corners: [-0.15,0.128, -0.125,0.162] }
            // the wings that guard it stand on the handguard
            Sheet { from: -0.785; to: -0.555; thickness: 0.012; round: 0.03; path: [-0.088,0.02, -0.086,0.07, -0.04,0.090, 0.04,0.090, 0.086,0.07, 0.088,0.02] }
            Extrusion { width: 0.014; middle: 0.089; bothSides: true; bevel: 0.003; round: 0.07
                outline: [-0.790,0.012, -0.790,0.100, -0.768,0.140, -0.720,0.160, -0.665,0.162, -0.610,0.146, -0.575,0.108, -0.560,0.060, -0.560,0.012] }
            ScrewHead { x: -0.67; z: 0.045; wall: 0.0965; r: 0.014 }
            ScrewHead { x: -0.67; z: 0.045; wall: -0.0965; r: 0.014 }
        }
        Node {
            id: wood
            Loft { // the fore-end reaches to the muzzle
                material: "wood"; round: 0.06; widest: 0.72; oval: [0.75, 0.7, 0.7, 0.7]
                widths: [0.165, 0.178, 0.19, 0.215, 0.205]
                top: [-2.70,0.0, -0.10,0.0, 0.10,-0.010, 0.24,-0.042, 0.40,-0.055, 1.045,-0.058]
                bottom: [-2.70,-0.140, -1.4,-0.160, -0.1,-0.186, 0.30,-0.196, 1.045,-0.205]
            }
            // handguards
            Loft { material: "wood"; oval: [0.8]; widest: 0.45; widths: [0.160, 0.170]; top: [-2.68,0.066, -0.68,0.086]; bottom: [-2.68,-0.02, -0.68,-0.02] }
            Loft { material: "wood"; oval: [0.8]; widest: 0.45; widths: [0.175]; bevel: 0.004; top: [-0.09,0.088, 0.11,0.092]
                bottom: [-0.09,-0.02, 0.11,-0.02] }
            Loft { // butt
                material: "wood"; round: 0.06; widest: 0.72; oval: [0.85, 0.9, 0.85, 0.8]
                widths: [0.172, 0.165, 0.172, 0.185, 0.19]
                top: [1.20,-0.062, 1.36,-0.092, 1.52,-0.130, 1.64,-0.130, 1.86,-0.092, 2.691,-0.156]
                bottom: [1.20,-0.258, 1.36,-0.282, 1.50,-0.345, 1.62,-0.352, 1.90,-0.405, 2.691,-0.750]
            }
            // butt plate
            Loft { material: "brass"; oval: [0.8]; widest: 0.72; widths: [0.187]; round: 0.02; bevel: 0.006; top: [2.688,-0.157, 2.702,-0.164]
                bottom: [2.688,-0.749, 2.702,-0.750] }
            WoodStamp { at: "2.06,-0.094,-0.30"; letters: "EFD" }
            // the blunt nose cap, with the ears of the front sight
            // its flat front lets barrel and boss stand out
            Loft { oval: [0.45, 0.6]; widest: 0.45; widths: [0.160, 0.174, 0.178]; round: 0.06; bevel: 0.005; top: [-2.905,0.060, -2.86,0.072, -2.62,0.076]
                bottom: [-2.905,-0.072, -2.865,-0.146, -2.62,-0.152] }
            Extrusion { width: 0.026; middle: 0.064; bothSides: true; bevel: 0.004; round: 0.04
                outline: [-2.900,0.04, -2.902,0.126, -2.888,0.150, -2.862,0.160, -2.826,0.158, -2.796,0.142, -2.768,0.104, -2.740,0.078, -2.69,0.066,
                    -2.69,0.04] }
            // its rim holds the wood
            Loft { oval: [0.6]; widest: 0.45; widths: [0.188]; bevel: 0.004; top: [-2.665,0.080, -2.615,0.081]; bottom: [-2.665,-0.156, -2.615,-0.157] }
            ScrewHead { x: -2.76; z: -0.055; wall: 0.0875; r: 0.020 }
            ScrewHead { x: -2.76; z: -0.055; wall: -0.0875; r: 0.020 }
            Extrusion { width: 0.012; bevel: 0.002; outline: [-2.84,0.06, -2.83,0.125, -2.815,0.125, -2.80,0.06] }
            Lathe { axis: -0.105; profile: [-2.995,0, -2.995,0.026, -2.985,0.030, -2.86,0.031, -2.86,0] } // the bayonet's ring goes round this
            SlingSwivel { x: -2.70; z: -0.148; wide: 0.08 }
            // middle band
            Loft { oval: [0.62]; widest: 0.36; widths: [0.196]; bevel: 0.004; top: [-1.46,0.082, -1.39,0.083]; bottom: [-1.46,-0.166, -1.39,-0.168] }
            SlingSwivel { x: -1.42; z: -0.163 }
            SlingSwivel { x: 2.29; z: -0.57; wide: 0.15 }
        }
        Node { id: port; position: "0.56,-0.15,0.08"; angles: "53,304,0" } // cases fly along its z axis

        MagazineCatchPlate {
            id: magazineCatch
            at: "0.80,0,-0.20"; swings: [40,55]; width: 0.04; outline: [0.765,-0.20, 0.775,-0.285, 0.80,-0.29, 0.815,-0.20]
            TouchBox { position: "0.79,0,-0.25"; size: "0.07,0.12,0.09" }
        }
        // the leaf that keeps the catch forward
        LeafSpring { by: magazineCatch.held || magazine.held; path: [0.93,-0.194, 0.86,-0.196, 0.812,-0.208]; bends: 5; width: 0.026 }
        Toggle { // on the left of the socket: turned back, it holds bolt and cocking piece
            id: safety
            position: "1.10,0.10,-0.09"; swings: [20,95]; fingerWay: "0.2,0,0"
            Notch { name: "Fire"; at: 0 }
            Notch { name: "Safe"; at: 1; when: bolt.Off || (bolt.Closed && !striker.Notched) }
            Pin { x: 1.10; z: -0.09; radius: 0.032; from: 0.09; to: 0.115 }
            Extrusion { width: 0.016; middle: 0.115; round: 0.012; outline: [1.085,-0.09, 1.08,0.02, 1.12,0.025, 1.12,-0.09] }
        }
        // its thread draws the locking piece into cocking piece and bolt
        DrivenPin { by: safety.notchesTurned; at: "1.13,0.072,-0.035"; slidesBy: "0,-0.02,0"; material: ""; from: 0.05; to: 0.088; radius: 0.014 }
    }

    Condition { id: clipFits; when: bolt.back > 0.94 } // further forward, its head covers the magazine
    Magazine {
        id: magazine; material: "rustblue"
        mass: 0.2
        fittedAt: "0.52,0,-0.25"; startsWith: 0
        Stretch { to: "0.52,0,-0.50" }
        latches: magazineCatch; sounds: "steelMagazine"
        Loft { oval: [0.16]; widths: [0.135]; round: 0.05; bevel: 0.005; top: [0.762,-0.10, 0.762,-0.420]
            bottom: [0.300,-0.10, 0.300,-0.300, 0.318,-0.345, 0.362,-0.372] }
        // stiffen it
        Pressed { y: 0.0675; bothSides: true; line: [0.415,-0.12, 0.415,-0.325]; width: 0.030; out: 0.010; count: 2; step: "0.215,0,-0.014" }
        Strip { width: 0.138; thickness: 0.010; round: 0.01; path: [0.764,-0.33, 0.764,-0.422, 0.68,-0.411] } // its folded rear corner
        Sheet { bothSides: true; from: 0.44; to: 0.745; thickness: 0.010; round: 0.02; path: [0.062,-0.115, 0.062,-0.070, 0.044,-0.050] } // lips
        stack: WellStack {
            id: rounds; base: "0.715,0,-0.066"
            capacity: 10; pitch: 0.0285; side: 0.027; bend: 0.8
            openWhen: magazine.On && clipFits; restocksWhen: bolt.back > 0.1
        }
    }

    DrawnPart {
        id: scope
        accessory: true; starts: "On"
        mass: 0.3
        fittedAt: "0.6,0.11,0.12"; drawnTo: "0.6,0.11,0.35"; byItself: true; time: 0.4 // held, it rises off its mount
        soundHome: "latchHeavy"; soundOut: "latchLight"
        Telescope { rings: [0.22, 0.96]; drums: 0.55; z: 0.235; y: 0.10
            body: [-0.18,0.05, -0.18,0.088, -0.02,0.088, 0.04,0.062, 1.10,0.062, 1.16,0.076, 1.30,0.076, 1.30,0.05] }
        Extrusion { width: 0.026; middle: 0.11; bevel: 0.006; round: 0.02
            outline: [0.16,0.0, 0.16,0.19, 1.02,0.19, 1.02,0.0, 0.90,0.0, 0.88,0.12, 0.30,0.12, 0.28,0.0] }
        MountScrew { by: scope.out; x: 0.22; z: 0.03; wall: 0.120; r: 0.017; rises: 0.02 }
        MountScrew { by: scope.out; x: 0.22; z: 0.09; wall: 0.120; r: 0.017; rises: 0.02 }
        MountScrew { by: scope.out; x: 0.96; z: 0.03; wall: 0.120; r: 0.017; rises: 0.02 }
        MountScrew { by: scope.out; x: 0.96; z: 0.09; wall: 0.120; r: 0.017; rises: 0.02 }
    }

    Bayonet {
        id: bayonet
        pommel: -2.405; guard: -2.90; tip: -5.10; axis: -0.208; ring: 0.030; ringAxis: -0.105
    }

    CurvedTrigger {
        id: trigger; x: 0.99; tip: -0.338; pushedFraction: 0.33; pullsFromThere: true
        pushedBack: bolt.Closed && striker.Fallen // the fallen cocking piece lies on the sear
        blockedWhen: striker.Notched; blockedFraction: 0.26 // the deep notch of the half cock holds it
    }
    StrikerSear { id: sear; pivot: 0.86; nose: 1.034 }

    TurnBolt {
        id: bolt; material: "steel"
        tableAngles: "270,0,0"; mass: 0.3
        handAngles: "-62,0,0"
        stroke: Way { from: "0.25,0,0"; to: "0.765,0,0" }
        liftsWhen: (!striker.Notched || bolt.lift > 0.1) && !safety.Safe // half cock locks it, too, while it is shut
        pushedBackWhen: (striker.Cocked || striker.Notched) && bolt.back > 0.09 // a second touch can turn it down
        soundCaught: ""; Catch { at: 0.758; when: headSeat.Free } // until a finger turns the head down again
        FrontStop { at: 0.738; when: !clip1.Off || !clip2.Off || rounds.passing > 0 }
        fittedAt: "0.765,0,0"; Stretch { to: "1.32,0,0" }
        freeWhen: bolt.Off || bolt.Leaving || (headSeat.Free && bolt.held); fitsWhen: boltHead.On
        Lathe { profile: [0.33,0.028, 0.33,0.044, 1.00,0.044, 1.01,0.030] }
        Extrusion { width: 0.036; middle: -0.052; bevel: 0.006; outline: [0.42,-0.020, 0.42,0.020, 0.90,0.022, 0.90,-0.022] } // the long rib is one of its lugs
        Block { width: 0.036; middle: 0.052; bevel: 0.006; corners: [0.82,-0.020, 0.90,0.020] } // the other lug
        Lathe { profile: [0.915,0.042, 0.925,0.054, 0.985,0.054, 1.0,0.046] }
        BentHandle { x: 0.955; falls: 22; out: 0.126; bent: 68; length: 0.14 } // close to the wood
        Driven { // what does not turn with the handle
            id: upright
            by: bolt.lift
            position: "0.25,0,0"; endAngles: "62,0,0"
            Hammer { // the cocking piece on the firing pin
                id: striker; material: "steel"
                lockedWhen: safety.Safe
                position: "1.15,0,0"; slidesTo: "1.21,0,0"
                loweredWhen: !bolt.Closed && trigger.pulled < 0.6 // as the bolt gives way
                // only a thumb brings it there: a bolt that was hardly open does not
                Sear { state: Hammer.Notched; at: 0.022; when: bolt.Closed && trigger.pulled < 0.65; stands: true }
                Sear { state: Hammer.Cocked; at: 0.050; when: bolt.On && trigger.pulled < 0.65; stands: true } // the closing bolt cocks it
                Sear { state: Hammer.Safe; at: 0.054; when: bolt.Closed && safety.Safe && striker.back > 0.7; lifts: true }
                Lathe { profile: [0.245,0, 0.25,0.006, 0.32,0.007, 0.46,0.013, 0.46,0.025, 0.48,0.025, 0.48,0.012, 1.06,0.012, 1.06,0.026, 1.18,0.026,
                        1.19,0.012] }
                Node { id: collar; position: "0.48,0,0" }
                Extrusion { width: 0.044; bevel: 0.006; round: 0.012; outline: [1.07,-0.030, 1.07,0.022, 1.14,0.026, 1.185,0.034, 1.200,0.026, 1.200,-0.030] }
                Block { width: 0.045; bevel: 0.002; corners: [1.190,-0.025, 1.206,-0.020]; count: 5; step: "0,0,0.011" } // grooves for the thumb
                // its long nose rests on the sear
                Extrusion { width: 0.036; bevel: 0.006; outline: [0.99,-0.072, 0.99,-0.05, 1.08,-0.03, 1.18,-0.03, 1.18,-0.06, 1.05,-0.072] }
                TouchBox { position: "1.16,0,0.01"; size: "0.15,0.09,0.11" }
            }
            Spring { from: 0.48; to: 0.99; radius: 0.021; wire: 0.008; turns: 20; pressedBy: collar }
            Toggle { // turned up out of its rib, the head lets the bolt pass; and it goes forward only once that is turned down again
                id: headSeat
                lockedWhen: !bolt.On || bolt.back < 0.97
                apart: "Free"
                position: "0.33,0,0"; endAngles: "-38,0,0"; fingerWay: "0,0,0.08"
                Notch { name: "Locked"; at: 0; when: bolt.On }
                Notch { name: "Free"; at: 1; when: !bolt.On || bolt.back > 0.97 }
                Lathe { material: "steel"; bevel: 0; profile: [0.34,0.016, 0.34,0.026, 0.36,0.026, 0.36,0.016] }
            }
        }
    }

    ScrewedPart {
        id: boltHead; material: "steel"
        fittedTo: headSeat
        mass: 0.04
        fittedAt: "0.30,0,0"; unscrewedTo: "0.12,0,0"; turns: "720,0,0"; time: 0.4
        leavesWhen: bolt.Off || bolt.back > 0.97; fitsWhen: bolt.Off
        handsTo: headSeat; handsWhen: !bolt.Off
        Lathe { profile: [0.25,0.010, 0.25,0.042, 0.325,0.044, 0.33,0.026, 0.44,0.026, 0.44,0.016] }
        Block { width: 0.045; middle: -0.060; bevel: 0.006; round: 0.008; corners: [0.262,-0.026, 0.325,0.026] } // the lug that rides on the rib
        PiecePlate { id: extractor; at: "0.32,-0.048,0.01"; endAngles: "0,0,-5"; width: 0.014; corners: [0.243,0.0, 0.31,0.020] }
        TouchBox { position: "0.36,0,0"; size: "0.26,0.15,0.16" } // also behind the bridge, under which it stands
    }

    Release { // from the left, fingers reach the head over the wall
        id: headGrip
        handsTo: boltHead
        lockedWhen: !bolt.On || bolt.back < 0.97
        position: "0.80,0.09,0"
        TouchBox { position: "0.80,0.095,0.0"; size: "0.14,0.03,0.10" }
    }

    SteelClip {
        id: clip1
        x: 0.715; wide: 0.075; length: 0.35; pitch: 0.066
        // the closing bolt does it
        fitsWhen: clipFits; other: clip2; thrownOffWhen: clip1.count < 1 && bolt.held && bolt.back < 0.96
    }
    SteelClip {
        id: clip2
        x: 0.715; wide: 0.075; length: 0.35; pitch: 0.066
        fitsWhen: clipFits; other: clip1; thrownOffWhen: clip2.count < 1 && bolt.held && bolt.back < 0.96
    }

    AmmoBox { position: "1.4,-0.07,-1.3" }
    RifleRounds {
        face: 0.25; sound: "shotHeavyRifle"; flash: 1.2; chamber: -0.1; muzzle: -2.96
        ramp: "0.60,0,-0.05"; ejectsAt: 0.70; muzzleSpeed: 750
    }

    LooseRounds { stack: rounds; top: "0.715,0,-0.066"; first: "-3.2,0,1.1"; next: "0,0,0.12" }

    GameController {
        TakeApart {
            still: bullet.Unfired
            Step { brings: magazine.Off; still: bolt.On && headSeat.Locked; ignores: bullet }
            Step { name: "unloaded"; brings: feed.Empty; reaches: bolt.FarBack; shows: [bolt] }
            Step { brings: bolt.Off; shows: [bolt, boltHead, striker, upright, headSeat] }
            Step { brings: boltHead.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: boltHead.On }
            Step { brings: bolt.Closed; shows: [bolt, boltHead, striker, upright, headSeat] }
            Step { brings: magazine.On; still: bolt.On }
        }
        SeeThrough { level: 1; glass: wood; edges: receiver }
        SeeThrough { level: 2; glass: receiver; edges: [barrel, triggerGuard, magazine, bolt] }
    }
}
