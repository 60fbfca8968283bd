import Armourer

// 675 mm from the muzzle (x -1.015) to the butt plate. The VSS cut short: a stock that folds to the left, a grip that folds
// back under the handguard, and the silencer is for firing only.
Vss {
    material: "nitrided"; rate: 900; capacity: 30
    muzzle: -0.95; silencedMuzzle: -2.34

    receiverShapes: [
        Marking { text: "СР-3М   Н 0316"; x: 0.12; y: 0.0965; z: -0.04 },
        KalashnikovGrip { x: -0.03; z: 0.04 },
        // the milled receiver's rim
        Extrusion { width: 0.012; middle: 0.085; bothSides: true; round: 0.008
            outline: [-0.252,-0.106, -0.252,0.080, -0.222,0.080, -0.210,0.060, -0.210,-0.086, 0.985,-0.086, 1.002,-0.092, 1.002,-0.106] },
        Extrusion { width: 0.156; bevel: 0.004; round: 0.012; outline: [0.98,-0.105, 0.98,0.078, 1.020,0.078, 1.050,0.050, 1.050,-0.105] },
        Block { width: 0.05; middle: 0.09; bevel: 0.006; round: 0.012; corners: [0.99,0.02, 1.11,0.045]; count: 2; step: "0,0,-0.13" }, // the stock's hinge
        Node {
            id: barrel
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.62,0.05, -0.62,0.040, -0.865,0.040, -0.865,0.047, -0.885,0.047, -0.885,0.042, -0.895,0.042,
                    -0.90,0.050,
                    -0.995,0.058, -1.010,0.058, -1.015,0.054, -1.015,0.030, -0.95,0.030, -0.95,0.0235] }
            Block { material: "engraved"; width: 0.110; bevel: 0; round: 0.009; corners: [-0.980,0.011, -0.915,0.029] } // the flash hider's slots
            Extrusion { width: 0.09; bevel: 0.01; round: 0.015; outline: [-0.56,-0.02, -0.56,0.19, -0.66,0.19, -0.68,0.17, -0.68,-0.02] } // gas block
            // front sight, on a casting that closes the handguard in front
            Extrusion { width: 0.150; bevel: 0.016; round: 0.02; outline: [-0.797,-0.060, -0.797,0.150, -0.790,0.168, -0.768,0.168, -0.768,-0.060] }
            Lathe { axis: 0.02; profile: [-0.79,0.04, -0.79,0.060, -0.862,0.060, -0.862,0.04] }
            Loft { material: "nitrided"; oval: [0.4, 0.3, 0.2]; widths: [0.108, 0.078, 0.082]; round: 0.03; bevel: 0.006
                top: [-0.790,0.045, -0.790,0.10, -0.790,0.187]; bottom: [-0.864,0.045, -0.856,0.10, -0.852,0.187] }
            EaredSight { x: -0.821; low: 0.060; foot: 0.185; top: 0.262; wide: 0.038; half: 0.034 }
        },
        // rear sight, on a bridge over the breech
        Extrusion { width: 0.13; bevel: 0.008; round: 0.012; outline: [-0.255,0.08, -0.268,0.210, -0.262,0.228, -0.205,0.228, -0.203,0.08] },
        // between its ears
        Extrusion { width: 0.014; middle: 0.05; bothSides: true; bevel: 0.004; round: 0.010
            outline: [-0.300,0.205, -0.292,0.228, -0.268,0.262, -0.252,0.270, -0.222,0.270, -0.207,0.262, -0.196,0.228, -0.196,0.205] },
        Pin { material: "steel"; x: -0.240; z: 0.242; bevel: 0.003; radius: 0.010; length: 0.12 },
        Block { width: 0.07; bevel: 0.003; round: 0.004; corners: [-0.249,0.22, -0.231,0.284] }, // a leaf is turnedOver up
        Node { id: boss; Pin { x: 0.72; z: -0.02; bevel: 0.003; radius: 0.052; from: -0.098; to: -0.07 } }, // on it the safety turns
        HeldButton { id: stockButton; x: 0.90; z: 0.055; radius: 0.016; from: 0.06; to: 0.099; by: stock.held || stock.Folded }, // keeps the stock unfolded
        DrivenPlate { // keeps the stock folded: it gives way to the butt plate's edge, and snaps behind that
            by: stock.foldedFraction; led: [0.9,0, 0.98,1, 1,0]; at: "-0.215,0.085,-0.03"; homeAngles: "0,0,10"; endAngles: "0,0,40"
            material: ""; width: 0.04; middle: 0.105; bevel: 0.005; corners: [-0.235,-0.05, -0.215,-0.01]
        },
        PiecePlate { id: guardCatch; at: "-0.28,0,-0.1"; slidesBy: "0.03,0,0"; width: 0.04; corners: [-0.30,-0.115, -0.24,-0.09] },
        // the front grip hangs below the gas block
        Extrusion { width: 0.095; bevel: 0.010; round: 0.015; outline: [-0.76,-0.145, -0.76,-0.085, -0.68,-0.085, -0.68,-0.015, -0.60,-0.015, -0.60,-0.145] },
        DrivenPlate { // its latch also lets the handguard go
            id: gripLatch; by: grip.held || (handguard.Sliding && handguard.out < 0.38); at: "-0.6,0,-0.1"; slidesBy: "0,0,0.015"
            material: ""; width: 0.04; outline: [-0.615,-0.125, -0.615,-0.09, -0.555,-0.09, -0.555,-0.115]
        },
        FoldingPart {
            id: grip; material: "polymer"
            startsOpen: true
            position: "-0.68,0,-0.125"; swings: [276,360]; sounds: "latchHeavy"
            Loft { oval: [0.8]; widths: [0.112, 0.130, 0.130, 0.130, 0.138]; round: 0.06; bevel: 0.010
                top: [-0.612,-0.125, -0.602,-0.20, -0.602,-0.50, -0.594,-0.53, -0.594,-0.570]
                bottom: [-0.745,-0.125, -0.752,-0.20, -0.752,-0.50, -0.760,-0.53, -0.760,-0.570] }
            // ribs for the fingers
            Loft { oval: [0.8]; widths: [0.137]; bevel: 0.004; top: [-0.598,-0.228, -0.598,-0.244]; bottom: [-0.756,-0.228, -0.756,-0.244]; count: 10
                step: "0,0,-0.026" }
        }
    ]

    SlidingPart {
        id: handguard; material: "polymer"
        seatRadius: 0.35; mass: 0.15
        fittedAt: "-0.50,0,0.03"
        Stretch { name: "Forward"; to: "-0.525,0,0.03"; letGo: Stretch.Home; time: 0.1 }
        Stretch { to: "-0.525,0,0.40" } // open below, it lifts off between the sights
        latches: [guardCatch]
        givesWay: 1
        // the fore-end
        Milled { thickness: 0.014; round: 0.014; corners: 0.010; bevel: 0.006; section: [0.050,-0.112, 0.084,-0.080, 0.099,-0.040, 0.099,0.050, 0.086,0.092]
            outline: [-0.252,-0.100, -0.252,0.092, -0.765,0.092, -0.765,-0.070, -0.735,-0.112, -0.262,-0.112] }
        Block { material: "engraved"; width: 0.160; bevel: 0; corners: [-0.755,0.086, -0.275,0.100] } // the fore-end's seam
        // covers the gas tube
        Milled { thickness: 0.014; round: 0.020; corners: 0.010; bevel: 0.006; section: [0.083,0.096, 0.081,0.140, 0.052,0.198, 0.030,0.208]
            outline: [-0.269,0.096, -0.269,0.208, -0.58,0.208, -0.765,0.178, -0.765,0.096] }
        // grooves for the hand
        Pressed { y: 0.094; bothSides: true; line: [-0.735,-0.034, -0.285,-0.034]; width: 0.016; out: -0.012; soft: 0.004; count: 3; step: "0,0,0.038" }
    }

    LeftFoldingStock {
        id: stock
        onlyForFiring: false; blocked: !receiver.turnedOver || (!optics.Off && sightFoot.moved)
        position: "1.05,0.09,0"
        Block { width: 0.045; middle: 0.09; bevel: 0.006; round: 0.012; corners: [1.03,-0.08, 1.15,0.015] }
        Extrusion { width: 0.136; round: 0.012; outline: [1.056,-0.100, 1.056,0.050, 1.125,0.050, 1.148,0.036, 1.148,-0.090, 1.135,-0.100] }
        // sockets, in which the tubes are welded
        Extrusion { width: 0.074; bevel: 0.006; round: 0.010; outline: [1.14,0.040, 1.20,0.038, 1.20,-0.022, 1.14,-0.020] }
        Extrusion { width: 0.074; bevel: 0.006; round: 0.010; outline: [1.14,-0.034, 1.20,-0.038, 1.20,-0.097, 1.14,-0.092] }
        Pin { x: 1.102; z: -0.025; bevel: 0.003; radius: 0.020; from: -0.076; to: 0 }
        Extrusion { width: 0.05; bevel: 0.02; outline: [1.13,0.032, 2.32,0.022, 2.32,-0.022, 1.13,-0.012] } // tubes
        Extrusion { width: 0.05; bevel: 0.02; round: 0.10; outline: [1.13,-0.043, 1.425,-0.064, 2.328,-0.420, 2.312,-0.460, 1.415,-0.106, 1.13,-0.087] }
        Extrusion { width: 0.11; bevel: 0.01; round: 0.025
            outline: [2.295,0.045, 2.330,0.045, 2.345,-0.10, 2.345,-0.30, 2.365,-0.475, 2.325,-0.485, 2.300,-0.30, 2.300,-0.10] }
    }

    Silencer {
        id: silencer
        from: -0.880; to: -2.34; axis: 0.02; radius: 0.10; turns: 180
        lockedWhen: silencer.Sliding && carrier.fliesBack
        starts: "On"
        Stretch { to: "-1.42,0,0.02"; jumpsTo: 0.12 }
        thrownOffWhen: bullet.leaves && silencer.Sliding // half off, a shot blows it away
    }

    Driven { id: sightFoot; by: optics.out; led: [0,0.05, 1,0.44] } // it bars the stock the more, the further back it is
    SideScope { id: optics; starts: "On"; height: 0.395; fitsWhen: stock.Open }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: bullet.Unfired; ignores: feed }
            Step { name: "chamber checked"; reaches: feed.Empty && carrier.Closed && hammer.Fallen; still: bullet.Unfired; judgedWhen: !bullet.Unfired
                shows: [safety, carrier, trigger] }
            Step { brings: cover.Off }
            Step { brings: spring.Off }
            Step { brings: fireSpring.Off }
            Step { brings: striker.Off; through: [walls, safety, boss, stockButton] }
            Step { brings: carrier.Off }
            Step { brings: bolt.Off }
            Step { brings: handguard.Off }
            Step { brings: gasTube.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: gasTube.On }
            Step { brings: handguard.On }
            Step { brings: bolt.On }
            Step { brings: carrier.On; reaches: carrier.Closed }
            Step { brings: striker.On; through: [walls, safety, boss, stockButton] }
            Step { brings: fireSpring.On }
            Step { brings: spring.On }
            Step { brings: cover.On; judgedWhen: cover.Tilting && spring.Off } // laid on without the spring, it opens again
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [cover, handguard, silencer]; edges: [receiver, walls, boss, breech] }
        SeeThrough { level: 2; glass: [magazine, gasTube]; edges: [barrel, baffles, carrier, safety] }
    }
}
