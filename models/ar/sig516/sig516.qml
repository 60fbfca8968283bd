import Armourer

// 920 mm with the stock drawn out. A short piston with its own rod lies above the barrel, and comes out at the front.
Armalite {
    id: rifle
    muzzle: -2.175; bareMuzzle: -2.03; silencedMuzzle: -2.72
    carrier.thrownBackWhen: gasKey.On && !gasKey.shut && piston.On
    lower.wellFlares: true; lower.wellRibs: 6; lower.guardBows: true
    upperShapes: [
        Block { material: "anodised"; width: 0.150; bevel: 0.006; corners: [-0.086,-0.096, -0.056,-0.066] }, // closes it below, before the hinge
        Node {
            id: barrel; material: "nitrided"
            BarrelExtension {}
            Lathe { profile: [-0.085,0.045, -0.085,0.06, -0.18,0.06, -0.19,0.046, -1.46,0.046, -1.47,0.038, -1.955,0.038, -1.965,0.031, -2.03,0.031,
                    -2.03,0.0145, -1.99,0.0143] }
            Lathe { flutes: 14; depth: 0.008; profile: [-0.10,0.05, -0.10,0.072, -0.17,0.072, -0.17,0.05] } // its nut
        },
        Node { // with the sleeve in which the gas key and the piston sit
            id: gasBlock; material: "nitrided"
            Lathe { bevel: 0.006; profile: [-1.285,0.04, -1.285,0.064, -1.42,0.064, -1.435,0.054, -1.435,0.036] }
            Lathe { axis: 0.088; bevel: 0.006; profile: [-1.285,0.03, -1.285,0.052, -1.40,0.052, -1.41,0.046, -1.465,0.046, -1.465,0.029] }
            Extrusion { width: 0.076; bevel: 0.010; round: 0.02; outline: [-1.30,0.0, -1.30,0.10, -1.385,0.10, -1.415,0.045, -1.415,0.0] } // joins them
            Block { width: 0.04; bevel: 0.006; round: 0.01; corners: [-1.42,-0.115, -1.31,-0.05] } // bayonet lug
            Pin { material: "engraved"; x: -1.33; z: -0.035; bevel: 0; radius: 0.011; length: 0.112; count: 2; step: "-0.06,0,0" }
        },
        Node { // four rails in one with the tube that holds them
            id: handguard; material: "nitrided"
            Lathe { profile: [-0.088,0.05, -0.088,0.122, -0.10,0.122, -0.10,0.05] }
            QuadRail { rear: -0.09; front: -1.28; teeth: 24; vents: 6; first: -0.27; spacing: 0.175; ventLength: 0.13 }
        },
        FlipFrontSight { id: frontSight; material: "nitrided"; along: -1.16 },
        FlipRearSight { id: rearSight; material: "nitrided"; along: 0.768 },
        Extrusion { material: "nitrided"; width: 0.125; bevel: 0.008; round: 0.01; outline: [0.66,0.135, 0.67,0.175, 0.84,0.175, 0.85,0.135] },
        Extrusion { material: "nitrided"; width: 0.125; bevel: 0.008; round: 0.01; outline: [-1.26,0.135, -1.25,0.172, -1.10,0.172, -1.09,0.135] }
    ]
    magazineShapes: [ // moulded, and ribbed for the hand
        Extrusion { material: "polymer"; width: 0.1236; bevel: 0.016
            outline: [0.397,-0.30, 0.398,-0.435, 0.397,-0.497, 0.395,-0.559, 0.392,-0.621, 0.387,-0.682, 0.381,-0.744, 0.374,-0.805, 0.365,-0.866, 0.357,-0.912,
                0.042,-0.862, 0.055,-0.80, 0.063,-0.75, 0.070,-0.70, 0.076,-0.645, 0.080,-0.59, 0.082,-0.54, 0.083,-0.49, 0.084,-0.435, 0.085,-0.30] },
        Extrusion { material: "polymer"; width: 0.146; bevel: 0.011; round: 0.008
            outline: [0.100,-0.486, 0.24,-0.498, 0.376,-0.521, 0.375,-0.547, 0.24,-0.524, 0.099,-0.512]; count: 8; step: "-0.004,0,-0.044" },
        Extrusion { material: "polymer"; width: 0.142; bevel: 0.012; round: 0.012; outline: [0.370,-0.905, 0.363,-0.957, 0.018,-0.895, 0.026,-0.852] }
    ]
    lowerShapes: [
        Extrusion { // the well's sides are milled, but for a raised field
            material: "anodised"; width: 0.010; middle: 0.087; bothSides: true; bevel: 0.003; round: 0.012
            outline: [0.190,-0.345, 0.190,-0.205, 0.232,-0.160, 0.392,-0.160, 0.392,-0.345]
        },
        Marking { text: "SIG516"; x: 0.288; y: 0.092; z: -0.19; height: 0.028 },
        Marking { text: "SIG SAUER  EXETER NH"; x: 0.288; y: 0.092; z: -0.230; height: 0.011 },
        Marking { text: "CAL 5.56 NATO"; x: 0.288; y: 0.092; z: -0.26; height: 0.016 },
        Marking { text: "53B 004516"; x: 0.288; y: 0.092; z: -0.295; height: 0.016 },
        Marking { material: "white"; text: "SIG SAUER"; x: 0.288; y: -0.092; z: -0.25; height: 0.022 },
        SelectorWords {},
        ArmaliteGrip { // rises behind the receiver, and has no rest for a finger
            id: grip
            back: [0.985,-0.135, 0.945,-0.22, 0.94,-0.32, 0.99,-0.48, 1.07,-0.69]
            front: [0.70,-0.245, 0.712,-0.34, 0.755,-0.45, 0.795,-0.56, 0.85,-0.735]
            roughBack: [0.91,-0.29, 0.955,-0.47, 1.02,-0.65]; roughFront: [0.755,-0.34, 0.80,-0.50, 0.86,-0.69]
        },
        TelescopicStock {
            id: stock; lockedWhen: !gun.firing && rearPin.In
            slidesFrom: "1.50,0,0"; slidesTo: "1.92,0,0"
            notches: [0, 0.25, 0.5, 0.75, 1]; starts: "1"
            Milled { // a frame like an A lying on its side, with the lever safe inside it
                nose: 100; corners: 0.05; round: 0.03; bevel: 0.018; section: [0.056,-0.48, 0.074,-0.38, 0.084,-0.16, 0.086,-0.02, 0.078,0.06, 0.052,0.097]
                outline: [1.25,0.078, 1.31,0.097, 2.08,0.097, 2.08,-0.475, 1.95,-0.465, 1.42,-0.215, 1.29,-0.145, 1.25,-0.09]
                holes: [[1.46,-0.118, 1.89,-0.118, 1.91,-0.138, 1.91,-0.328, 1.897,-0.347, 1.87,-0.342, 1.46,-0.150]]
                cuts: [1.25,0.070,0, 1.25,0.070,0.1, 1.30,0.082,0]
            }
            // the tube's housing stands out, and is grooved
            Milled { nose: 100; corners: 0.012; round: 0.004; bevel: 0.004; section: [0.082,-0.062, 0.088,-0.054, 0.088,0.042, 0.080,0.054]
                outline: [1.34,-0.062, 1.34,0.054, 1.94,0.054, 1.94,-0.020, 1.90,-0.062]
                grooves: [1.39,0.018, 1.88,0.018, 0.010, 1.39,-0.004, 1.88,-0.004, 0.010, 1.39,-0.026, 1.88,-0.026, 0.010] }
            Block { material: "engraved"; width: 0.168; bevel: 0; round: 0.012; corners: [2.005,-0.02, 2.033,0.05] } // for a sling
            Milled { material: "rubber"; nose: 100; corners: 0.012; round: 0.010; bevel: 0.008; section: [0.060,-0.48, 0.084,-0.42, 0.084,0.060, 0.058,0.098]
                outline: [2.072,0.098, 2.10,0.094, 2.118,0.05, 2.122,-0.2, 2.112,-0.455, 2.095,-0.48, 2.072,-0.48]; grooves: [2.094,0.06, 2.094,-0.44, 0.008] }
            lever: Extrusion { material: "polymer"; width: 0.075; bevel: 0.01; round: 0.012
                outline: [1.36,-0.145, 1.36,-0.09, 1.55,-0.09, 1.60,-0.125, 1.615,-0.165, 1.595,-0.175, 1.54,-0.145, 1.44,-0.13] }
        }
    ]

    Sig516GasKey {
        id: gasKey; material: "anodised"
        shutAt: -75
        mass: 0.03
        fittedAt: "-1.44,0,0.088"; homeAngles: "0,0,0"; handAngles: "80,0,0"
        Stretch { name: "Unscrewed"; to: "-1.475,0,0.088"; turnsTo: "80,0,0"; byItself: true; time: 0.5 }
        Stretch { to: "-1.56,0,0.088"; jumpsTo: 0.12 }
        Stretch { name: "Out"; to: "-1.59,0,0.088"; when: silencer.Off } // which stands in its way
        fitsWhen: silencer.Off && !piston.Out
        thrownOffWhen: bullet.leaves && (gasKey.Sliding || gasKey.Out) && silencer.Off // half drawn, the gas blows it out
        Rod { material: "steel"; axis: 0.088; from: -1.33; to: -1.47; radius: 0.026 }
        Lathe { material: "nitrided"; axis: 0.088; flutes: 12; depth: 0.006; profile: [-1.467,0, -1.467,0.048, -1.525,0.048, -1.53,0.044, -1.53,0] }
        Lathe { material: "nitrided"; axis: 0.088; profile: [-1.53,0, -1.53,0.030, -1.565,0.030, -1.565,0] }
        // points to its setting
        Extrusion { material: "nitrided"; width: 0.026; bevel: 0.004; round: 0.006; outline: [-1.470,0.11, -1.474,0.158, -1.515,0.158, -1.525,0.11] }
    }
    StrokePiston {
        id: piston; z: 0.088; head: -1.325; rear: 0.165; collar: -0.34
        sprung: true
        Stretch { to: "-1.55,0,0.088" }
        Stretch { name: "Out"; to: "-2.55,0,0.088"; when: silencer.Off }
        freeWhen: gasKey.Off; leavesWhen: !carrier.fliesBack; fitsWhen: silencer.Off
        pushedHomeWhen: !gasKey.Off // a little way out, it goes in before the key
        thrownOffWhen: bullet.leaves && piston.Out && silencer.Off
    }

    BirdcageHider { id: flashHider; muzzle: -2.175; fitsWhen: silencer.Off }
    Silencer {
        id: silencer
        from: -1.955; to: -2.72
        Stretch { name: "OnMuzzle"; to: "-2.18,0,0"; turnsTo: "720,0,0"; jumpsTo: 0.12 }
        fitsWhen: flashHider.Off && !gasKey.Out && !piston.Out
        thrownOffWhen: bullet.leaves && silencer.OnMuzzle // only pushed on, it goes after the bullet
    }
    RedDotSight {
        id: optics
        rail: 0.217
    }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: [handle, carrier] }
            Step { name: "lower opened"; brings: rearPin.Out && lower.Between }
            Step { brings: buffer.Off; still: !handle.Off && !carrier.Off; shows: [lower, buffer] }
            Step { brings: carrier.Off && handle.Off; shows: [handle, carrier] }
            Step { name: "bolt taken apart"; brings: firingPin.Off && camPin.Off && bolt.Off; shows: [carrier, bolt, camPin, firingPin, retainingPin] }
            Step { brings: gasKey.Off && piston.Off; through: handguard }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: piston.On && gasKey.On; judgedWhen: gasKey.On }
            Step { name: "bolt put together"; brings: bolt.On && camPin.On && firingPin.On; shows: [carrier, bolt, camPin, firingPin, retainingPin]
                through: carrier }
            Step { brings: !handle.Off && !carrier.Off }
            Step { brings: buffer.On; shows: [lower, buffer] }
            Step { name: "lower closed"; brings: carrier.On && handle.On && lower.On && frontPin.In && rearPin.In; judgedWhen: rearPin.In; shows: [rearPin, lower] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [upper, lower, stock]; edges: [tube, grip, gasBlock, handguard, silencer, magazine, dustCover] }
        SeeThrough { level: 2; glass: [gasBlock, handguard, silencer, magazine, lever]; edges: [barrel, baffles, gasKey, carrier] }
        SeeThrough { when: firingPin.Sliding || (gun.detaching && handle.Off && firingPin.On); edges: carrier } // one sees where it goes
        SeeThrough { when: gun.detaching && !lower.On && !buffer.Off; edges: tube } // the buffer in the opened lower receiver
    }
}
