import Armourer

// 894 mm from the silencer's mouth (x -2.14) to the butt plate (2.33). The silencer swallows the barrel, whose holes let the gas
// out into it, and holds the handguard.
Vss {
    rate: 900

    receiverShapes: [
        Marking { text: "ВСС   Н 1724"; x: 0.12; y: 0.0965; z: -0.04 },
        Extrusion { width: 0.10; bevel: 0.006; outline: [0.99,-0.09, 0.99,0.03, 1.06,0.025, 1.16,0.012, 1.16,-0.04, 1.10,-0.09] }, // the butt slides onto this
        Extrusion { width: 0.13; bevel: 0.01; round: 0.015; outline: [-0.254,0.08, -0.254,0.210, -0.202,0.213, -0.202,0.08] }, // in which the gas tube ends
        Node {
            id: barrel
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.62,0.05, -0.62,0.036, -1.08,0.034, -1.10,0.030, -1.10,0.0235] }
            Pin { material: "engraved"; x: -0.74; z: 0.02; radius: 0.008; length: 0.073; count: 6; step: "-0.055,0,0" } // holes at the bottom of its grooves
            Extrusion { width: 0.09; bevel: 0.01; round: 0.015; outline: [-0.56,-0.02, -0.56,0.19, -0.66,0.19, -0.68,0.17, -0.68,-0.02] } // gas block
            // presses the silencer against its catch
            Spring { from: -1.05; to: -0.72; axis: 0.02; radius: 0.05; wire: 0.008; turns: 9; pressedBy: silencerRing }
        },
        DrivenRod { id: silencerRing; by: silencer.On || silencer.Turning; at: "-1.05,0,0.02"; slidesBy: "0.07,0,0"
            profile: [-1.045,0.036, -1.045,0.056, -1.060,0.056, -1.060,0.036] },
        DrivenPlate { // keeps the silencer from turning, and the handguard from leaving
            id: guardCatch; by: silencer.Turning || (handguard.Sliding && handguard.out < 0.33); at: "-0.7,0,-0.04"; slidesBy: "0.03,0,0"
            material: ""; width: 0.04; corners: [-0.73,-0.06, -0.66,-0.025]
        }
    ]

    DrawnPart {
        id: handguard; material: "polymer"
        mass: 0.1
        fittedAt: "-0.50,0,0.03"; drawnTo: "-1.35,0,0.03"; seatRadius: 0.3
        freeWhen: silencer.Off
        givesWay: 0.08
        Milled { // level sides; its back rolls over, and comes down to the silencer
            thickness: 0.014; corners: 0.022; round: 0.022; bevel: 0.010; section: [0.060,-0.102, 0.096,-0.076, 0.100,-0.040, 0.100,0.105, 0.088,0.160, 0.050,0.212]
            outline: [-0.252,-0.102, -0.252,0.212, -0.530,0.212, -0.600,0.206, -0.665,0.190, -0.722,0.163, -0.770,0.128, -0.770,-0.092]
        }
        // grooves for the hand
        Pressed { y: 0.1; bothSides: true; line: [-0.695,-0.062, -0.325,-0.062]; width: 0.020; out: -0.009; soft: 0.007; count: 5; step: "0,0,0.036" }
    }

    MuzzleDevice {
        id: silencer; material: "nitrided"
        silences: true
        mass: 0.5
        fittedAt: "-1.20,0,0.02"; handAngles: "90,0,0"
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.1 }
        Stretch { to: "-1.62,0,0.02" }
        fitsWhen: !handguard.Between
        thrownOffWhen: bullet.leaves && silencer.Sliding // half off, a shot blows it away
        sounds: "screw"; soundFallDown: "fallSteel"
        // its cap is welded on
        Lathe { axis: 0.02; bevel: 0.002; profile: [-1.12,0.09, -0.762,0.09, -0.762,0.106, -0.775,0.108, -1.215,0.108, -1.215,0.105, -1.222,0.105, -1.222,0.108,
                -2.055,0.108, -2.055,0.104, -2.064,0.104, -2.064,0.109, -2.128,0.109, -2.14,0.100, -2.14,0.04, -2.11,0.03, -2.11,0.024] }
        Lathe { axis: 0.02; flutes: 28; profile: [-0.80,0.10, -0.80,0.113, -0.90,0.113, -0.90,0.10] }
        // rear sight, for 25 to 420 metres, and front sight
        Extrusion { width: 0.09; bevel: 0.008; round: 0.012; outline: [-0.94,0.12, -0.955,0.158, -1.18,0.158, -1.20,0.12] }
        TangentSight { id: rearSight; hinge: -1.17; notch: -0.93; z: 0.160; width: 0.062; slider: 0.5 }
        EaredSight { x: -1.958; low: 0.12; foot: 0.172; top: 0.250 }
        Node {
            id: baffles; material: "steel" // crossed plates that break up the gas
            Strip { width: 0.12; thickness: 0.012; round: 0; path: [-1.22,0.10, -1.42,-0.06]; count: 3; step: "-0.28,0,0" }
            Strip { width: 0.12; thickness: 0.012; round: 0; path: [-1.30,-0.06, -1.50,0.10]; count: 3; step: "-0.28,0,0" }
            Lathe { axis: 0.02; profile: [-1.12,0.03, -1.12,0.105, -1.135,0.105, -1.135,0.03] }
        }
    }

    DrawnPart { // skeleton butt and grip in one
        id: butt
        mass: 0.5
        fittedAt: "1.10,0,-0.10"; drawnTo: "1.45,0,-0.10"
        latches: [buttButton]
        givesWay: 0.08
        soundUnlock: "latchHeavy"; soundHome: "stockWood"; soundOut: "stockWoodOff"; soundFallDown: "fallWood"
        Loft {
            material: "wood"; oval: [0.55, 0.6, 0.5, 0.45]; widest: 0.6; widths: [0.150, 0.142, 0.148, 0.165]; bevel: 0.018; round: 0.06
            top: [1.005,0.07, 1.10,0.040, 1.25,0.026, 1.45,0.045, 2.285,0.015]
            bottom: [0.835,-0.10, 0.872,-0.122, 0.902,-0.160, 0.920,-0.22, 0.950,-0.33, 0.985,-0.43, 1.008,-0.515, 1.024,-0.555, 1.050,-0.582, 1.09,-0.594,
                1.21,-0.596, 1.31,-0.580, 1.39,-0.556, 2.285,-0.565]
            holes: [1.095,-0.170, 1.110,-0.138, 1.150,-0.118, 1.25,-0.110, 1.60,-0.140, 1.90,-0.172, 1.985,-0.200, 2.035,-0.26, 2.045,-0.34,
                2.02,-0.41, 1.95,-0.455, 1.80,-0.462, 1.38,-0.460, 1.295,-0.448, 1.235,-0.415, 1.198,-0.360, 1.145,-0.270]
        }
        // a sheet of steel between wood
        Loft { material: "blued"; oval: [0.5]; widths: [0.164]; bevel: 0.003; top: [2.262,0.019, 2.279,0.019]; bottom: [2.262,-0.569, 2.279,-0.569] }
        // the butt's rubber
        Loft { material: "rubber"; oval: [0.5]; widths: [0.170]; round: 0.02; top: [2.278,0.018, 2.33,0.006]; bottom: [2.278,-0.569, 2.33,-0.563] }
        Pressed { material: "rubber"; y: 0.084; bothSides: true; line: [2.304,-0.545, 2.304,-0.010]; width: 0.010; out: -0.005; soft: 0.004 }
        PiecePin { id: buttButton; at: "1.09,0.07,-0.02"; slidesBy: "0,-0.015,0"; from: 0.05; to: 0.085; radius: 0.022 } // frees it
    }

    SideScope {
        id: optics; accessory: false; height: 0.36
        // its arms run together in an arch
        Extrusion { width: 0.030; middle: 0.135; bevel: 0.006; round: 0.035
            outline: [0.50,0.295, 0.50,0.18, 0.555,0.18, 0.585,0.245, 0.715,0.245, 0.745,0.18, 0.80,0.18, 0.80,0.295] }
    }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: bullet.Unfired; ignores: feed }
            Step { name: "chamber checked"; reaches: feed.Empty && carrier.Closed && hammer.Fallen; still: bullet.Unfired; judgedWhen: !bullet.Unfired
                shows: [safety, carrier, trigger] }
            Step { brings: optics.Off }
            Step { brings: silencer.Off }
            Step { brings: cover.Off }
            Step { brings: spring.Off }
            Step { brings: fireSpring.Off }
            Step { brings: striker.Off; through: [walls, safety] }
            Step { brings: carrier.Off }
            Step { brings: bolt.Off }
            Step { brings: handguard.Off }
            Step { brings: gasTube.Off }
            Step { brings: butt.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: butt.On }
            Step { brings: gasTube.On }
            Step { brings: handguard.On }
            Step { brings: bolt.On }
            Step { brings: carrier.On; reaches: carrier.Closed }
            Step { brings: striker.On; through: [walls, safety] }
            Step { brings: fireSpring.On }
            Step { brings: spring.On }
            Step { brings: cover.On; judgedWhen: cover.Tilting && spring.Off } // laid on without the spring, it opens again
            Step { brings: silencer.On }
            Step { brings: optics.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [cover, handguard, silencer, rearSight]; edges: [receiver, walls, breech] }
        SeeThrough { level: 2; glass: [magazine, gasTube]; edges: [barrel, baffles, carrier, safety] }
    }
}
