import Armourer

// 870 mm with the stock drawn out. A short piston under the handguard drives a rod against the carrier.
Armalite {
    id: rifle
    carrier.thrownBackWhen: piston.On && pistonRod.On
    lower.wellFlares: true; lower.guardBows: true; lower.triggerResets: 0.3
    buffer.lockedWhen: false
    upperShapes: [
        Block { material: "anodised"; width: 0.150; bevel: 0.006; corners: [-0.086,-0.096, -0.052,-0.066] }, // closes it below, before the hinge
        Node {
            id: barrel; material: "nitrided"
            BarrelExtension {}
            Lathe { profile: [-0.085,0.045, -0.085,0.062, -0.17,0.062, -0.18,0.05, -1.16,0.05, -1.17,0.048, -1.60,0.048, -1.61,0.041, -1.775,0.041, -1.78,0.031,
                    -1.84,0.031, -1.84,0.0145, -1.80,0.0143] }
            Lathe { flutes: 14; depth: 0.008; profile: [-0.10,0.05, -0.10,0.085, -0.17,0.085, -0.17,0.05] } // its nut, on which the handguard sits
            Extrusion { width: 0.095; bevel: 0.015; round: 0.015; outline: [-1.16,-0.06, -1.16,0.118, -1.34,0.118, -1.36,0.06, -1.34,-0.06] } // gas block
            Lathe { axis: 0.088; profile: [-1.16,0.02, -1.16,0.034, -1.10,0.034, -1.10,0.019] }
            Strip { width: 0.05; thickness: 0.014; round: 0.03; path: [-1.20,-0.055, -1.205,-0.115, -1.30,-0.115, -1.305,-0.055] } // sling loop
            Birdcage { muzzle: -1.985 }
        },
        Node { // drum sight: each of its holes is another range
            material: "nitrided"
            Extrusion { width: 0.125; bevel: 0.008; round: 0.01; outline: [0.61,0.135, 0.62,0.180, 0.86,0.180, 0.87,0.135] }
            Extrusion { width: 0.104; bevel: 0.010; round: 0.02; outline: [0.62,0.170, 0.660,0.205, 0.69,0.240, 0.835,0.240, 0.858,0.215, 0.862,0.170] }
            Node { // a leaning cup: the view goes through its rear wall, over the lower front one
                position: "0.765,0,0.240"; angles: "0,68,0"
                Lathe { bevel: 0.003; profile: [-0.03,0, -0.03,0.045, -0.068,0.045, -0.068,0.055, -0.020,0.056, -0.020,0.052, -0.012,0.052, -0.012,0] }
                Lathe { flutes: 24; bevel: 0.003; profile: [-0.012,0, -0.012,0.064, 0.012,0.064, 0.012,0] } // turned by its rim
                Lathe { bevel: 0.003; profile: [0.012,0, 0.012,0.058, 0.030,0.058, 0.030,0] }
                Pin { material: "engraved"; x: -0.044; z: 0; bevel: 0.001; radius: 0.008; length: 0.1125 }
            }
            Pin { x: 0.815; z: 0.205; radius: 0.014; length: 0.112 } // its windage screw, locked by another
            Block { material: "engraved"; width: 0.1125; bevel: 0; corners: [0.802,0.203, 0.828,0.207] }
            Pressed { y: 0.0625; bothSides: true; outline: [0.70,0.146, 0.70,0.168, 0.845,0.168, 0.845,0.146]; round: 0.008; out: -0.005; soft: 0.005 }
            Pin { flutes: 26; depth: 0.0035; x: 0.66; z: 0.160; radius: 0.024; from: -0.088; to: -0.055 }
            Block { material: "engraved"; width: 0.002; middle: -0.088; bevel: 0; corners: [0.642,0.157, 0.678,0.163] }
        },
        Toggle {
            id: frontSight
            starts: "Open"; apart: "Folded"; fingerWay: "0.12,0,0.12" // it folds forward
            position: "-1.31,0,0.125"; swings: [270,358]; angles: "0,358,0"; soundToggle: "latchLight"
            Notch { name: "Folded"; at: 0 }
            Notch { name: "Open"; at: 1 }
            DrivenPlate { // the handguard presses it down into itself as it passes, and its spring raises it again
                by: handguard.Sliding && frontSight.Open; material: "nitrided"; at: "-1.31,0,0.080"; swings: [0,-95]
                width: 0.050; bevel: 0.005; outline: [-1.346,0.10, -1.346,0.150, -1.326,0.240, -1.284,0.240, -1.266,0.150, -1.262,0.10]
                Lathe { axis: 0.278; bevel: 0.002; profile: [-1.328,0.036, -1.328,0.043, -1.282,0.043, -1.282,0.036, -1.328,0.036] } // hood
                Extrusion { width: 0.012; bevel: 0.002; outline: [-1.311,0.23, -1.309,0.280, -1.299,0.280, -1.297,0.23] }
            }
            // raises it
            Pin { material: "nitrided"; x: -1.31; z: 0.125; bevel: 0.001; count: 2; step: "0,-0.078,0"
                profile: [0.030,0, 0.030,0.016, 0.034,0.020, 0.038,0.016, 0.042,0.020, 0.046,0.016, 0.048,0.016, 0.048,0] }
        }
    ]
    magazineMaterial: "nitrided"
    magazineShapes: [ // with ribs of its own
        MagazineBox { wide: 0.116; ribs: [0.2, 0.5, 0.8]; rib: 0.046; out: 0.005; plain: 0.10; plate: 0.016
            back: [0.397,-0.30, 0.397,-0.56, 0.382,-0.745, 0.337,-0.932]; front: [0.085,-0.30, 0.085,-0.54, 0.074,-0.685, 0.037,-0.832] }
    ]
    carrierShapes: [
        DrivenPlate { // keeps the firing pin back until the hammer comes
            id: strikerLock; by: hammer.back || !carrier.Closed; led: [0,1, 0.12,0]; at: "0.425,0,-0.042"; swings: [20,8]
            material: "parkerised"; width: 0.016; outline: [0.382,-0.050, 0.382,-0.014, 0.400,-0.014, 0.402,-0.034, 0.455,-0.036, 0.462,-0.050]
        }
    ]
    lowerShapes: [
        // a field, sunk into each side of the well
        Pressed { material: "anodised"; y: 0.105; bothSides: true; outline: [0.125,-0.170, 0.370,-0.170, 0.370,-0.290, 0.330,-0.330, 0.125,-0.337]
            out: -0.006; soft: 0.006 },
        ForgedRidge {},
        Marking { text: "HK"; x: 0.243; y: -0.105; z: -0.25; height: 0.075 },
        Marking { text: "HK416"; x: 0.243; y: 0.105; z: -0.21; height: 0.034 },
        Marking { text: "Kal. 5,56 mm x 45"; x: 0.243; y: 0.105; z: -0.255; height: 0.018 },
        Marking { text: "88-004127"; x: 0.243; y: 0.105; z: -0.29; height: 0.018 },
        TwoSidedMarking { line: [0.546,-0.165, 0.572,-0.165]; thickness: 0.008; y: 0.0745 }, // shots beside the selector; white: safe
        TwoSidedMarking { line: [0.643,-0.115, 0.669,-0.115]; thickness: 0.008; y: 0.0755; finish: "red" },
        TwoSidedMarking { line: [0.832,-0.150, 0.858,-0.150]; thickness: 0.008; y: 0.0755; finish: "red" },
        TwoSidedMarking { line: [0.832,-0.165, 0.858,-0.165]; thickness: 0.008; y: 0.0755; finish: "red" },
        TwoSidedMarking { line: [0.832,-0.180, 0.858,-0.180]; thickness: 0.008; y: 0.0755; finish: "red" },
        ArmaliteGrip { // a lid closes its foot
            id: grip
            back: [0.98,-0.145, 0.938,-0.225, 0.935,-0.285, 0.955,-0.355, 1.015,-0.485, 1.082,-0.635]
            front: [0.70,-0.245, 0.715,-0.33, 0.762,-0.405, 0.790,-0.475, 0.815,-0.555, 0.850,-0.675]
            roughBack: [0.910,-0.285, 0.968,-0.455, 1.027,-0.602]; roughFront: [0.775,-0.335, 0.830,-0.480, 0.877,-0.640]
            Extrusion { material: "polymer"; width: 0.142; bevel: 0.01; round: 0.012; outline: [0.847,-0.668, 0.850,-0.692, 1.084,-0.656, 1.081,-0.629] }
        },
        TelescopicStock {
            id: stock; handsWhen: !gun.firing
            slidesFrom: "1.42,0,0"; slidesTo: "1.805,0,0"
            notches: [0, 0.2, 0.4, 0.6, 0.8, 1]; starts: "1"
            Milled { // sloped, and full: tubes along its sides hold batteries
                nose: 100; corners: 0.04; round: 0.03; bevel: 0.014; section: [0.050,-0.35, 0.070,-0.240, 0.084,-0.090, 0.088,0.0, 0.082,0.055, 0.056,0.092]
                outline: [1.30,0.075, 1.35,0.092, 1.98,0.092, 1.98,-0.345, 1.86,-0.255, 1.60,-0.125, 1.42,-0.088, 1.30,-0.075]
                holes: [[1.880,-0.245, 1.908,-0.262, 1.908,-0.175, 1.880,-0.165]]
            }
            Lathe { middle: 0.066; bothSides: true; axis: 0.022; bevel: 0.006
                profile: [1.955,0, 1.955,0.046, 1.925,0.046, 1.922,0.050, 1.40,0.050, 1.37,0.040, 1.355,0.022, 1.35,0] }
            Pressed { y: 0.078; bothSides: true; outline: [1.645,-0.078, 1.84,-0.078, 1.84,-0.200, 1.635,-0.105]; out: -0.012; soft: 0.014 }
            lever: Extrusion { material: "polymer"; width: 0.08; bevel: 0.01; round: 0.015
                outline: [1.37,-0.130, 1.37,-0.08, 1.56,-0.115, 1.58,-0.165, 1.48,-0.170] }
        }
    ]

    SlidingPart { // swings aside, then slides off the stock's rear
        id: stockButt
        fittedTo: stock
        onlyForFiring: true
        tableAt: "3.0,0,0.6"; tableAngles: "0,40,0"; mass: 0.06
        fittedAt: "2.0,0,0.07"; homeAngles: "0,180,0"; handAngles: "0,40,0"
        Stretch { name: "Open"; turnsTo: "0,150,0"; byItself: true }
        Stretch { to: "2.09,0,0.07"; letGo: Stretch.Home } // short: drawn out, the stock ends at the edge of the screen
        sounds: "latchLight"; soundFallDown: "fallPolymer"
        Loft { material: "rubber"; bevel: 0.03; oval: [0.6]; widths: [0.175, 0.18, 0.16]; top: [2.005,0.095, 2.035,-0.12, 2.01,-0.36]
            bottom: [1.965,0.095, 1.965,-0.12, 1.965,-0.36] }
    }

    Condition { id: pistonRests; when: !pistonRod.Between && !piston.Between }
    DrawnPart {
        id: handguard; material: "nitrided"
        tableAt: "2.3,0,0.9"; mass: 0.3
        fittedAt: "-0.65,0,0.0"; drawnTo: "-1.95,0,0"
        leavesWhen: handguardScrew.Out; closesWhen: pistonRests; stopsAt: 0.5
        QuadRail { rear: -0.09; front: -1.20; teeth: 22; vents: 10; first: -0.245; spacing: 0.10 }
        SlideSwitch { // a lug of the bolt can turn it
            id: handguardScrew; apartOpen: true
            lockedWhen: !handguard.On; foldsWhen: !handguardScrew.held && handguardScrew.openFraction < 0.99 // let go too soon, it turns back in
            position: "-0.17,0.0,-0.108"; slidesTo: "-0.17,-0.1,-0.108"
            time: 0.35; sounds: "screw"
            DrivenPlate { // it turns out, and in
                by: handguardScrew.openFraction; at: "-0.17,-0.1255,-0.108"; swings: [20,740]; material: "engraved"; width: 0.002; bevel: 0
                corners: [-0.186,-0.111, -0.154,-0.105]
                Pin { material: "nitrided"; x: -0.17; z: -0.108; profile: [-0.125,0, -0.125,0.02, -0.11,0.024, 0.10,0.024, 0.10,0] }
            }
            TouchBox { position: "-0.17,0,-0.108"; size: "0.09,0.36,0.09" }
        }
    }

    Condition { id: uncovered; when: handguard.Off || (handguard.Sliding && handguard.out > 0.4) }
    StrokeRod { // pushed back against its spring, the rod's front comes up out of the piston
        id: pistonRod; material: "steel"
        tableAt: "1.9,0,-0.95"; allAngles: "0,90,0"; mass: 0.06; seatRadius: 0.3
        x: 0.1; axis: 0.088; travel: 0.057; pushes: 0.12; taken: [-0.88, -0.12]
        profile: [0.165,0, 0.165,0.014, 0.04,0.014, 0.035,0.018, -0.06,0.018, -0.07,0.012, -0.89,0.012, -0.90,0.019, -0.95,0.019, -0.95,0]
        Stretch { name: "Lifted"; turnsTo: "0,97,0"; fingerWay: "-0.1,0,0.1"; letGo: Stretch.Home }
        Stretch { to: "-0.2,0,0.14"; staysWhen: pistonRod.out > 0.1 || !piston.On; letGo: Stretch.Home } // put in first, it waits for the piston
        freeWhen: uncovered; leavesWhen: !carrier.fliesBack; closesWhen: piston.On
        Lathe { axis: 0.088; profile: [-0.33,0.011, -0.33,0.025, -0.34,0.025, -0.34,0.011] } // its spring stands between this and the receiver
        Coil { by: pistonRod.back; from: -0.09; to: -0.33; pressedTo: -0.147; axis: 0.088; radius: 0.02; wire: 0.006; turns: 14 }
    }
    StrokeRod {
        id: piston; material: "steel"
        tableAt: "2.0,0,-1.2"; mass: 0.03
        x: -1.05; axis: 0.088; travel: 0.057; pushes: 0.12; taken: [-1.12, -0.94]
        profile: [-0.955,0, -0.955,0.025, -1.01,0.025, -1.015,0.018, -1.15,0.018, -1.15,0]
        Stretch { to: "-0.85,0,0.12" }
        freeWhen: uncovered; leavesWhen: pistonRod.Off; fitsWhen: !pistonRod.On
        pushedHomeWhen: !pistonRod.Off
        thrownOffWhen: bullet.leaves && piston.On && !pistonRod.On && uncovered // nothing holds it
        Lathe { axis: 0.088; profile: [-1.09,0.017, -1.09,0.0195, -1.10,0.0195, -1.10,0.017]; count: 3; step: "-0.015,0,0" }
    }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [handle, carrier] }
            Step { name: "buffer out"; brings: rearPin.Out && lower.Between && buffer.Off; still: !carrier.Off && !handle.Off
                shows: [rearPin, lower, buffer]; through: [lower, grip] }
            Step { name: "carrier out"; brings: carrier.Off && handle.Off && firingPin.Off && camPin.Off && bolt.Off
                shows: [handle, carrier, bolt, camPin, firingPin, retainingPin] }
            Step { name: "gas system out"; brings: handguardScrew.Out && handguard.Off && pistonRod.Off && piston.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "gas system in"; brings: piston.On && pistonRod.On && handguard.On && handguardScrew.In }
            Step { name: "carrier in"; brings: bolt.On && camPin.On && firingPin.On && !handle.Off && !carrier.Off
                shows: [handle, carrier, bolt, camPin, firingPin, retainingPin] }
            Step { name: "lower closed"; brings: buffer.On && carrier.On && handle.On && lower.On && frontPin.In && rearPin.In
                shows: [buffer, rearPin, lower] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [upper, lower, stock]; edges: [handguard, magazine, grip, dustCover, tube] }
        SeeThrough { level: 2; glass: [handguard, magazine]; edges: [barrel, carrier, bolt, handle, lever] }
        SeeThrough { when: firingPin.Sliding || (gun.detaching && buffer.Off && firingPin.On); edges: [carrier, strikerLock] } // one sees where it goes
        SeeThrough { when: !gun.detaching && !gun.firing && handguardScrew.In && firingPin.Off; edges: [carrier, strikerLock] }
        SeeThrough { when: gun.detaching && !lower.On && !buffer.Off; edges: tube } // the buffer in the opened lower receiver
    }
}
