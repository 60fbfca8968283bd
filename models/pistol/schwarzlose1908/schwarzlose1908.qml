import Armourer

// 142 mm from the muzzle (x -1.05) to the rounded back, at 100 mm to a unit. The breech stands still at x 0, z 0: a shot drags
// the barrel forward off its case.
ModelScene {
    cartridge: "32 ACP"; mmPerUnit: 100
    RootDetail {
        id: frame; material: "rustblue"
        Node {
            id: body
            Moulded { // the standing breech, the round back, the grip, and the two rails on which the barrel runs, milled in one
                whole: true; hollow: -1; thickness: 0.024; round: 0.04; bevel: 0.003
                fields: [
                    { y: 0.098, edge: 0.008 },
                    { y: 0.098, edge: 0.012, soft: 0.06, outline: [0.034,0.2, 0.034,0.02, 0.25,-0.08, 0.20,-1.0, 0.6,-1.0, 0.6,0.2] }, // round in the hand
                    { y: 0.097, edge: 0.010, soft: 0.16, outline: [-1.1,0, -1.1,-0.4, -0.72,-0.4, -0.72,0] },
                    { y: 0.098, edge: 0.012, soft: 0.05, outline: [-1.1,-0.185, -0.20,-0.215, -0.06,-0.33, -0.16,-0.42, -1.1,-0.42] } ]
                outline: [-0.800,-0.262, -0.850,-0.260, -0.880,-0.252, -0.902,-0.232, -0.914,-0.205, -0.917,-0.175,
                    -0.910,-0.145, -0.893,-0.118, -0.868,-0.105, -0.840,-0.103, -0.012,-0.103, 0.000,-0.103, 0.000,-0.091, 0.000,0.096, 0.000,0.109,
                    0.014,0.109,
                    0.110,0.108, 0.160,0.106, 0.205,0.100, 0.247,0.089, 0.286,0.071, 0.320,0.045, 0.349,0.012, 0.371,-0.028, 0.385,-0.072, 0.391,-0.118,
                    0.389,-0.163, 0.379,-0.208, 0.364,-0.252, 0.346,-0.298, 0.331,-0.344, 0.322,-0.390, 0.320,-0.440,
                    0.326,-0.495, 0.340,-0.555, 0.435,-0.881, 0.437,-0.913, 0.425,-0.917, 0.045,-0.917, 0.028,-0.913, 0.000,-0.864, -0.115,-0.579,
                    -0.165,-0.465,
                    -0.200,-0.395, -0.235,-0.350, -0.285,-0.315, -0.340,-0.298]
            }
            Extrusion { // solid behind
                width: 0.150; bevel: 0.010; round: 0.2
                outline: [0.000,-0.280, 0.000,0.108, 0.040,0.109, 0.120,0.108, 0.270,0.090, 0.365,0.000, 0.395,-0.120, 0.355,-0.260, 0.312,-0.380,
                    0.322,-0.481, 0.352,-0.595, 0.435,-0.881, 0.437,-0.913, 0.430,-0.917, 0.035,-0.917, 0.028,-0.913, 0.000,-0.864, -0.115,-0.579,
                    -0.165,-0.465,
                    -0.205,-0.390, -0.260,-0.330, -0.300,-0.280]
            }
            Extrusion { // the bed of its spring
                width: 0.16; bevel: 0.008; round: 0.01; outline: [-0.85,-0.258, -0.89,-0.246, -0.87,-0.235, -0.20,-0.265, -0.20,-0.33, -0.30,-0.303]
            }
            GuardBow { line: [-0.660,-0.250, -0.672,-0.32, -0.658,-0.410, -0.600,-0.495, -0.500,-0.540, -0.380,-0.536, -0.270,-0.490, -0.195,-0.415,
                    -0.165,-0.33]; thickness: 0.028; width: 0.094; bevel: 0.013; roots: [0.07, 0.06] }
            Pin { x: 0.20; z: -0.185; radius: 0.022; length: 0.204 }
            Pin { x: 0.06; z: -0.235; radius: 0.017; length: 0.204 }
            Marking { text: "A.W. SCHWARZLOSE G.M.B.H."; x: -0.36; z: -0.160; y: 0.0982; height: 0.021 }
            Marking { text: "BERLIN"; x: -0.36; z: -0.198; y: 0.0982; height: 0.021 }
            Marking { text: "1047"; x: 0.285; z: -0.195; y: 0.0985; height: 0.016 }
            Node { // the works' mark: their machine gun on its tripod
                component Stroke: Marking { y: 0.0982; material: "engraved" }
                Stroke { thickness: 0.018; line: [0.046,0.010, 0.058,0.010] }
                Stroke { thickness: 0.008; line: [0.058,0.010, 0.078,0.010] }
                Stroke { thickness: 0.030; line: [0.078,0.010, 0.150,0.010] }
                Stroke { thickness: 0.044; line: [0.155,0.003, 0.212,0.003] }
                Stroke { thickness: 0.005; line: [0.192,0.025, 0.192,0.036] }
                Stroke { thickness: 0.005; line: [0.212,0.016, 0.226,0.016]; count: 2; step: "0,0,-0.026" }
                Stroke { thickness: 0.008; line: [0.230,0.023, 0.230,-0.017] }
                Stroke { thickness: 0.016; line: [0.166,-0.019, 0.166,-0.036] }
                Stroke { thickness: 0.008; line: [0.161,-0.032, 0.085,-0.090] }
                Stroke { thickness: 0.008; line: [0.166,-0.034, 0.144,-0.096] }
                Stroke { thickness: 0.008; line: [0.171,-0.032, 0.262,-0.088] }
            }
        }
        CheckeredPanels { // hard rubber
            id: panels; material: "polymer"; widths: [0.220, 0.244, 0.254, 0.252, 0.236]; oval: [0.35]; round: 0.1; bevel: 0.018; corners: 0.03
            top: [0.288,-0.325, 0.284,-0.416, 0.296,-0.498, 0.330,-0.616, 0.372,-0.750, 0.414,-0.897]
            bottom: [-0.020,-0.325, -0.088,-0.375, -0.128,-0.441, -0.132,-0.498, -0.100,-0.579, -0.042,-0.718, 0.038,-0.897]
            field: [0.266,-0.346, 0.263,-0.417, 0.275,-0.502, 0.310,-0.622, 0.352,-0.756, 0.386,-0.876,
                0.052,-0.876, -0.023,-0.710, -0.081,-0.571, -0.111,-0.495, -0.107,-0.448, -0.072,-0.389, -0.013,-0.346]
        }
        PanelScrew { at: "0.135,-0.66"; out: 0.134; r: 0.028 }
        Extrusion { width: 0.020; bevel: 0.003; round: 0.005; outline: [0.12,0.10, 0.13,0.138, 0.155,0.138, 0.175,0.09] } // rear sight
        Block { material: "steel"; width: 0.130; bevel: 0.004; round: 0.03; corners: [-0.004,-0.075, 0.02,0.080] } // breech face
        Node { id: port; position: "-0.08,0.02,0.10"; angles: "340,0,0" } // cases fly up
        Node { id: pressedAhead; position: "-0.406,0,0" }                 // a finger on the spring's rod draws the barrel a little out
        Node { id: allAhead; position: "-0.76,0,0" }

        MagazineCatchPlate {
            id: magazineCatch
            at: "0.400,0,-0.905"; swings: [30,18]; angles: "0,30,0"; width: 0.09; bevel: 0.008
            outline: [0.375,-0.946, 0.372,-0.909, 0.425,-0.889, 0.448,-0.901, 0.455,-0.925, 0.435,-0.944]
            TouchBox { position: "0.430,0,-0.925"; size: "0.12,0.14,0.08" }
            Node { id: catchHeel; position: "0.385,0,-0.905" }
        }
        Spring { position: "0.385,0,-0.905"; angles: "0,270,0"; from: 0; to: 0.10; radius: 0.018; wire: 0.007; turns: 6; pressedBy: catchHeel }
        Trigger {
            id: trigger
            disconnectsWhen: !barrel.Closed
            position: "-0.38,0,-0.26"; swings: [100,84]
            Extrusion { width: 0.064; bevel: 0.016; round: 0.025
                outline: [-0.42,-0.265, -0.36,-0.248, -0.325,-0.265, -0.325,-0.315, -0.345,-0.38, -0.365,-0.44, -0.395,-0.495, -0.43,-0.485,
                    -0.41,-0.43, -0.405,-0.37] }
            Pin { material: "steel"; x: -0.375; z: -0.272; radius: 0.012; length: 0.17 }
            Pin { x: -0.345; z: -0.280; radius: 0.009; from: 0.02; to: 0.080 } // takes the bar along
        }
        Lever { // a hand round the grip squeezes it in, and so does a finger on the trigger
            id: safety
            pressed: trigger.held || safetyLock.pressed || safetyLug.moved > 0.5
            fittedAt: "0.040,0,-0.864"; allAngles: "0,30,0"
            Stretch { turnsTo: "0,33,0"; letGo: Stretch.Home }
            Extrusion { material: "rustblue"; width: 0.11; bevel: 0.032; round: 0.03
                outline: [-0.100,-0.445, -0.172,-0.441, -0.208,-0.455, -0.215,-0.486, -0.202,-0.526, -0.170,-0.591, -0.098,-0.734, -0.030,-0.864, 0.030,-0.864,
                    -0.050,-0.644] }
            Node { id: leverBack; position: "-0.130,0.07,-0.481" }
        }
        Spring { from: -0.13; to: -0.03; axis: -0.481; middle: 0.07; radius: 0.016; wire: 0.006; turns: 7; pressedBy: leverBack } // beside the magazine
        Release { // let go while the trigger keeps the lever in, it holds that there
            id: safetyLock
            position: "-0.135,0.112,-0.415"; slidesTo: "-0.135,0.095,-0.415"
            soundPressed: "soundOnPosition"
            Pin { x: -0.135; z: -0.415; checkered: true; radius: 0.026; from: 0.06; to: 0.122 }
        }
        Spring { position: "-0.135,0.06,-0.415"; angles: "0,0,270"; from: 0; to: 0.07; radius: 0.016; wire: 0.006; turns: 5; pressedBy: safetyLock }
        DrivenPin { id: safetyLug; by: trigger.held; when: safetyLock.pressed; at: "-0.135,0.05,-0.44"; slidesBy: "0,0.02,0"; from: 0.04; to: 0.06
            radius: 0.008 }
        Hammer { // inside the round back; the barrel cocks it on its way out
            id: hammer
            touchable: false
            position: "0.20,0,-0.17"; swings: [20,66]; angles: "0,20,0"
            cam: [0.05,20, 0.6,64]
            Sear { state: Hammer.Cocked; at: 58; when: !trigger.trips; part: sear }
            Extrusion { material: "steel"; width: 0.06; bevel: 0.006; round: 0.02
                outline: [0.165,-0.205, 0.24,-0.205, 0.235,-0.10, 0.175,0.02, 0.115,0.03, 0.095,-0.02, 0.155,-0.05] }
        }
        Piece {
            id: sear
            position: "0.06,0,-0.22"; swings: [20,13]; angles: "0,13,0"
            DrivenPlate { // rides on the hammer as that is drawn, and drops into its notch
                id: searNose; by: hammer.back; led: [0.1,0, 0.3,0.7, 0.78,1, 0.82,0]; at: "0.06,0,-0.22"; swings: [40,44]
                width: 0.05; outline: [0.03,-0.245, 0.03,-0.200, 0.24,-0.205, 0.24,-0.245]
            }
            Node { id: searTail; position: "0.15,0,-0.245" }
        }
        Spring { position: "0.15,0,-0.245"; angles: "0,90,0"; from: 0; to: 0.08; radius: 0.016; wire: 0.006; turns: 6; pressedBy: searTail }
        DrivenPlate { // the hammer presses it on the mainspring, which lies behind the magazine
            id: strut; by: hammer.back; at: "0,0,-0.362"; slidesBy: "0.01,0,-0.059" // level with the coil's end
            outline: [0.205,-0.19, 0.228,-0.32, 0.252,-0.32, 0.228,-0.19]
            Extrusion { width: 0.06; bevel: 0.004; outline: [0.208,-0.310, 0.211,-0.328, 0.272,-0.338, 0.269,-0.320] }
        }
        Node { position: "0.24,0,-0.325"; angles: "0,80.1,0"; Spring { from: 0; to: 0.42; radius: 0.026; wire: 0.010; turns: 15; pressedBy: strut } }
        DrivenPlate { // the barrel presses it down as it leaves: then the trigger no longer reaches the sear
            id: disconnector; by: !trigger.connected; at: "0,0.086,-0.17"; slidesBy: "0,0,-0.025"
            material: "rustblue"; width: 0.014; outline: [-0.03,-0.24, -0.03,-0.106, 0.0,-0.106, 0.02,-0.20, 0.02,-0.24]
        }
        DrivenPlate { // from the trigger back to the sear
            id: triggerBar; by: trigger.pulled; at: "-0.2,0.07,-0.25"; slidesBy: "0.025,0,0"
            material: "blued"; width: 0.014; outline: [-0.362,-0.292, -0.362,-0.265, -0.32,-0.240, 0.03,-0.235, 0.03,-0.260, -0.30,-0.268, -0.33,-0.292]
        }
        Spring { from: 0.03; to: 0.13; axis: -0.247; middle: 0.070; radius: 0.013; wire: 0.005; turns: 8; pressedBy: triggerBar } // takes bar and trigger home
    }

    Condition { id: unsprung; when: recoilLock.Locked || recoil.Off } // no recoil spring presses on the barrel
    Carrier { // it runs forward; what is behind others here is ahead
        id: barrel; material: "rustblue"
        allAngles: "0,90,0"; mass: 0.25
        stroke: Way { from: "-0.40,0,0"; to: "-0.76,0,0" }
        rate: 500; sprungWhen: recoil.On && recoilLock.Free
        FrontStop { on: pressedAhead; when: (recoil.held || recoilLock.held) && barrel.On }
        // with no spring against it, the hammer pushes an open barrel on
        FrontStop { on: allAhead; when: barrel.back > 0.1 && unsprung && !barrel.held && !barrel.fliesBack }
        thrownOffWhen: barrel.hitsRear && unsprung // with nothing to bring it home, a shot throws it off the frame
        fittedAt: "-0.76,0,0"; seatRadius: 0.2; Stretch { to: "-0.95,0,0" }
        freeWhen: unsprung
        sounds: "lightSlide"
        // slender, ahead of where a hand takes it
        Lathe { profile: [-0.005,0.042, -0.005,0.084, -0.415,0.084, -0.50,0.076, -1.03,0.060, -1.05,0.052, -1.05,0.038] }
        Milled { // on the rails; its round back runs on in the breech's. Grooved, to draw it by
            nose: 100; corners: 0.006; round: 0.002
            section: [0.098,-0.11, 0.0980,0.0590, 0.0963,0.0719, 0.0913,0.0840, 0.0834,0.0944, 0.0730,0.1023, 0.0609,0.1073, 0.0480,0.1090]
            outline: [-0.003,-0.103, -0.003,0.109, -0.375,0.109, -0.400,0.098, -0.415,0.070, -0.415,-0.103]
            grooves: [].concat(...Array.from({length: 17}, (none, i) => [-0.040 - 0.0205 * i,-0.094, -0.040 - 0.0205 * i,0.054, 0.0125])); depth: 0.004
        }
        Extrusion { width: 0.094; bevel: 0.004; round: 0.02; outline: [-0.40,-0.103, -0.40,0, -0.80,0, -0.905,-0.103] } // its keel runs in the frame
        Block { width: 0.080; bevel: 0.008; corners: [-0.325,-0.20, -0.270,-0.08] } // this lug presses the spring forward
        // front sight
        Extrusion { material: "nitrided"; width: 0.020; bevel: 0.004; round: 0.008; outline: [-1.02,0.05, -0.99,0.112, -0.965,0.112, -0.90,0.05] }
        PiecePlate { id: extractor; at: "-0.2,0,0.1"; swings: [20,27]; angles: "0,110,0"; corners: [-0.20,0.095, 0.0,0.112] }
    }

    DrawnPart { // the spring on its rod. Turned across, the rod holds it pressed, and the barrel is free
        id: recoil
        mass: 0.04
        fittedAt: "-0.50,0,-0.20"; drawnTo: "-1.15,0,-0.20"; letGo: Stretch.Home
        drawnBy: recoilLock; givesWay: 0.01; leavesWhen: recoilLock.Free; fitsWhen: barrel.Off
        soundIn: "springIn"; soundOut: "springOut"
        Rod { material: "steel"; axis: -0.20; from: -0.89; to: -0.335; radius: 0.022 }
        Coil { follows: barrel; followsWhen: barrel.On; from: -0.33; to: -0.885; pressedTo: -0.70; axis: -0.20; radius: 0.040; wire: 0.012; turns: 14 }
        TouchBox { position: "-0.60,0,-0.20"; size: "0.50,0.26,0.10" } // also through the rails
        Toggle {
            id: recoilLock
            lockedWhen: barrel.Leaving
            handsTo: recoil; handsWhen: recoil.out > 0.1 // drawn, not turned
            position: "-0.94,0,-0.20"; homeAngles: "0,0,0"; endAngles: "-88,0,0"; fingerWay: "0,0,-0.20"
            Notch { name: "Free"; at: 0 }
            Notch { name: "Locked"; at: 1 }
            soundToggle: "latchLight"
            Lathe { axis: -0.20; flutes: 16; profile: [-0.895,0, -0.895,0.050, -0.928,0.050, -0.934,0.044, -0.934,0] }
            Block { material: "steel"; width: 0.020; bevel: 0.004; round: 0.01; corners: [-0.948,-0.262, -0.930,-0.138] }
            TouchBox { position: "-0.96,0,-0.21"; size: "0.14,0.18,0.18" }
        }
    }

    PistolMagazine {
        id: magazine
        lips: "0.0,0,-0.16"; capacity: 7; slope: 0.344; bottom: -0.905; length: 0.25; wide: 0.115; single: true; pitch: 0.088; staysWhen: magazine.out < 1
        // floor plate
        Loft { material: "rustblue"; widths: [0.120, 0.158, 0.164, 0.164, 0.158]; oval: [0.3]; round: 0.015; bevel: 0.005; top: [0.022,-0.915, 0.366,-0.915]
            bottom: [0.018,-0.928, 0.036,-0.940, 0.366,-0.940] }
    }

    PistolCases {}
    Shot { sound: "shotPistol"; flash: 0.7; from: "-0.20,0,0"; muzzle: "-1.05,0,0" }
    Schwarzlose1908Feed {
        id: feed
        feedWay: Way { from: "0.0,0,-0.16"; to: "-0.03,0,-0.06"; then: "0,0,0" } // up out of the lips, and over the ramp to the breech
        chamberWay: Way { from: "0,0,0"; to: "-0.02,0,0" }
        rampAngle: "0,14,0"; ejectAngle: "0,0,0"; muzzleSpeed: 300; recoilDriven: true
    }
    AmmoBox { position: "2.0,-0.07,-1.8" }

    GameController {
        TakeApart {
            still: bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered && recoilLock.Free }
            Step { name: "chamber checked"; reaches: feed.Empty; still: recoilLock.Free; shows: barrel }
            Step { brings: barrel.Off; still: feed.Empty; ignores: recoil; shows: [recoilLock, barrel]; through: body }
            Step { brings: recoil.Off; shows: [recoilLock, recoil]; through: body }
        }
        PutTogether {
            still: bullet.Unfired
            Step { brings: recoil.On; reaches: recoilLock.Locked; through: body }
            Step { brings: barrel.On && recoil.On && recoilLock.Free; still: feed.Empty }
            Step { brings: magazine.On; still: feed.Empty }
        }
        SeeThrough { level: 1; glass: [frame, body, panels]; edges: magazine }
        SeeThrough { level: 2; glass: magazine; edges: barrel }
    }
}
