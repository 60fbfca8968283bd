import Armourer

// 735 mm from the booster's mouth (x -1.415) to the butt plate. Barrel and piston are half as long as the AK-74's; its cover
// never comes off, but swings open on a hinge at the front, and carries the rear sight.
Ak74 {
    silencedFire: quietFire; selector.lockedWhen: trigger.held; carrierBars: true
    spring.leavesWhen: !cover.On && carrier.back < 0.3; spring.fitsWhen: !cover.On && carrier.back < 0.3; spring.shutBy: cover.Open && !cover.out
    muzzle: -1.415; muzzleSpeed: 750; pistonTo: -0.93
    gripMaterial: "bakelite"; magazineMaterial: "russet"
    magazineShapes: [ // the works' arrow in its triangle, moulded in
        Pressed { material: "russet"; y: -0.064; line: [0.030,-0.834, 0.001,-0.816, 0.012,-0.884, 0.060,-0.852, 0.026,-0.832]; width: 0.007; round: 0.004
            out: 0.002; soft: 0.002 },
        Pressed { material: "russet"; y: -0.064; line: [0.014,-0.834, 0.032,-0.860]; width: 0.007; out: 0.002; soft: 0.002 }
    ]

    receiverShapes: [
        StockLatches {},
        SelectorLetters {},
        Pin { material: "blued"; x: 0.45; z: -0.07; bevel: 0.003; radius: 0.017; length: 0.198 }, // the hammer's axis
        Pin { material: "blued"; x: 0.64; z: -0.07; bevel: 0.003; radius: 0.017; length: 0.198 }, // the trigger's axis
        // there years of the selector have rubbed
        Pressed { material: "blued"; y: -0.092; line: [0.329,0.057, 0.321,0.002, 0.3205,-0.045, 0.325,-0.095]; round: 0.3; width: 0.013; out: 0.0005
            soft: 0.003 },
        Marking { text: "1983   № 418527"; x: 0.12; y: 0.0925; z: 0.045 },
        Block { width: 0.05; middle: 0.10; bevel: 0.006; round: 0.012; corners: [1.03,0.03, 1.15,0.055]; count: 2; step: "0,0,-0.165" }, // the stock's hinge
        PieceRod { id: muzzleCatch; at: "-1.13,0,0.098"; slidesBy: "0.015,0,0"; from: -1.15; to: -1.11; radius: 0.009 }, // keeps the muzzle device from turning
        // holds the gas tube's front end
        PiecePlate { id: gasTubeCatch; at: "-0.40,-0.075,0.10"; slidesBy: "0.02,0,0"; width: 0.02; middle: -0.08; corners: [-0.43,0.085, -0.36,0.115] },
        Node {
            id: barrel
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.44,0.05, -0.46,0.044, -1.10,0.040, -1.10,0.034, -1.20,0.034, -1.20,0.014] }
            // the block behind the handguards, with the cover's hinge
            Extrusion { width: 0.15; bevel: 0.012; round: 0.015
                outline: [-0.43,-0.03, -0.43,0.185, -0.40,0.205, -0.24,0.205, -0.19,0.18, -0.19,0.105, -0.25,0.105, -0.25,-0.03] }
            Extrusion { width: 0.03; middle: 0.055; bothSides: true; bevel: 0.006; round: 0.02; outline: [-0.30,0.19, -0.29,0.25, -0.23,0.25, -0.21,0.19] }
            Pin { x: -0.26; z: 0.225; radius: 0.013; length: 0.164 }
            // gas block and front sight in one, right behind the muzzle
            Lathe { axis: 0.155; profile: [-0.90,0.04, -0.90,0.058, -0.98,0.058, -1.0,0.05, -1.0,0] }
            Lathe { axis: 0.02; profile: [-0.895,0.04, -0.895,0.060, -1.122,0.060, -1.122,0.034] }
            Extrusion { width: 0.084; bevel: 0.010; round: 0.012
                outline: [-1.115,-0.045, -1.115,0.08, -1.06,0.19, -0.92,0.195, -0.905,0.17, -0.905,-0.02, -0.94,-0.045] }
            KalashnikovFrontSight { x: -0.975; foot: 0.10 }
            Strip { width: 0.03; thickness: 0.014; path: [-0.98,-0.04, -0.99,-0.10, -0.93,-0.10, -0.92,-0.04] } // sling loop
        },
        Node {
            id: handguard
            Loft { material: "birch"; bevel: 0.005; oval: [0.4, 0.65, 0.55]; widest: 0.95; widths: [0.185, 0.22, 0.215, 0.185]; top: [-0.255,0.084, -0.87,0.084]
                bottom: [-0.255,-0.13, -0.34,-0.15, -0.72,-0.148, -0.87,-0.115] }
            Loft { oval: [0.5]; widest: 0.9; widths: [0.19]; top: [-0.86,0.086, -0.905,0.086]; bottom: [-0.86,-0.12, -0.905,-0.115] } // ferrule
        }
    ]

    SlidingPart {
        id: cover
        captive: true; apart: "Open"
        mass: 0.1
        fittedAt: "-0.26,0,0.225"; homeAngles: "0,200,0"; handAngles: "0,112,0"
        // a lifted carrier is in its way
        Stretch { name: "Open"; turnsTo: "0,112,0"; letGo: Stretch.OuterEnd; time: 0.4; returnsWhen: !carrier.Leaving && !carrier.AlmostOut }
        lockedWhen: cover.Open && carrier.On && carrier.held
        leavesWhen: carrier.back < 0.3 && optics.Off; closesWhen: spring.On
        givesWay: 0.06; sounds: "cover"
        CoverSheet { from: -0.21; ribs: 0.50; spacing: 0.09 }
        // its eye on the hinge
        Extrusion { width: 0.06; bevel: 0.008; round: 0.015; outline: [-0.285,0.205, -0.285,0.245, -0.20,0.25, -0.16,0.235, -0.16,0.215] }
        // the rear sight: a leaf that turns over, for 350 and 500 metres, between two ears
        EaredSight { material: "nitrided"; x: 0.140; low: 0.230; foot: 0.250; top: 0.306; wide: 0.055; half: 0.052 }
    }

    SlidingPart {
        id: gasTube
        lockedWhen: gasTube.Between && !carrier.Off
        allAngles: "0,270,0"; mass: 0.15
        fittedAt: "-0.90,0,0.155"
        Stretch { name: "Swinging"; turnsTo: "0,256,0"; letGo: Stretch.OuterEnd; time: 0.05 }
        Stretch { name: "Sliding"; to: "-0.62,0,0.33"; letGo: Stretch.Onward }
        freeWhen: carrier.Off; pushedHomeWhen: !carrier.Off; latches: [gasTubeCatch] // by its piston
        givesWay: 0.2; soundFallDown: "fallSteelLight"
        Lathe { axis: 0.155; profile: [-0.42,0.045, -0.42,0.05, -0.92,0.05, -0.92,0.045] }
        Node {
            id: upperHandguard
            Loft { material: "birch"; oval: [0.7]; widest: 0.05; bevel: 0.004; widths: [0.188, 0.203, 0.185]; top: [-0.452,0.223, -0.65,0.229, -0.862,0.220]
                bottom: [-0.452,0.090, -0.862,0.090] }
            // held in caps of sheet steel
            Loft { oval: [0.7]; widest: 0.05; bevel: 0.004; widths: [0.195]; top: [-0.436,0.225, -0.455,0.226]; bottom: [-0.436,0.087, -0.455,0.087] }
            Loft { oval: [0.7]; widest: 0.05; bevel: 0.004; widths: [0.191]; top: [-0.860,0.223, -0.882,0.221]; bottom: [-0.860,0.087, -0.882,0.087] }
        }
    }

    LeftFoldingStock {
        id: stock
        blocked: !receiver.turnedOver || !optics.Off; snapsAt: 0.07 // it latches only when nearly folded
        // a frame of struts pressed from sheet, each with a channel along it
        component Channel: Pressed { y: 0.0275; bothSides: true; width: 0.022; out: -0.012; soft: 0.006 }
        Block { width: 0.055; middle: 0.095; bevel: 0.006; round: 0.012; corners: [1.085,-0.105, 1.20,0.025] }
        Block { width: 0.14; bevel: 0.006; round: 0.012; corners: [1.09,-0.12, 1.22,0.045] }
        Extrusion { width: 0.055; bevel: 0.006; outline: [1.20,0.042, 2.20,-0.004, 2.20,-0.054, 1.20,-0.010] }
        Extrusion { width: 0.055; bevel: 0.006; outline: [1.21,-0.067, 2.215,-0.482, 2.195,-0.528, 1.19,-0.113] }
        Block { width: 0.040; bevel: 0.004; corners: [1.705,-0.30, 1.735,-0.02] }
        Channel { line: [1.26,0.0135, 2.13,-0.0265] }
        Channel { line: [1.28,-0.123, 2.13,-0.474] }
        Extrusion { width: 0.11; bevel: 0.008; round: 0.03
            outline: [2.17,0.0, 2.21,0.0, 2.225,-0.1, 2.225,-0.44, 2.24,-0.56, 2.20,-0.57, 2.185,-0.44, 2.185,-0.1] }
        Strip { width: 0.02; middle: 0.03; thickness: 0.014; path: [2.04,-0.045, 2.05,-0.10, 2.13,-0.103, 2.14,-0.048] } // sling loop
    }

    MuzzleDevice { // a chamber that gives the short piston its gas, and a cone that hides the flash
        id: brake
        mass: 0.1
        fittedAt: "-1.13,0,0.02"
        Stretch { name: "OnThread"; to: "-1.21,0,0.02"; turnsTo: "1080,0,0"; byItself: true; time: 0.5 } // three turns
        fitsWhen: silencer.Off; latches: [muzzleCatch]
        sounds: "screw"
        Lathe { axis: 0.02; flutes: 12; depth: 0.005; profile: [-1.122,0.035, -1.122,0.088, -1.155,0.088, -1.16,0.080] }
        Lathe { axis: 0.02; profile: [-1.155,0.035, -1.155,0.084, -1.315,0.084, -1.325,0.066, -1.335,0.062, -1.40,0.088, -1.415,0.088,
                -1.412,0.079, -1.335,0.02] }
    }
    Silencer {
        id: silencer
        from: -1.125; to: -2.30; axis: 0.02; radius: 0.088; turns: 1080
        fitsWhen: brake.Off; latches: [muzzleCatch]
        Particles { id: quietFire; position: "-2.31,0,0.02"; angles: "0,180,0"; size: 0.2; smoke: 0.6 }
    }
    SideScope { id: optics; lockedWhen: stock.held; fitsWhen: stock.Open && cover.On }

    GameController {
        assembledWhen: brake.On || silencer.On
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty && carrier.Closed && hammer.Fallen; judgedWhen: !bullet.Unfired
                shows: [carrier, bolt, selector, trigger, hammer] }
            Step { brings: brake.Off }
            Step { brings: cover.Open && spring.Off }
            Step { brings: carrier.Off && bolt.Off }
            Step { brings: gasTube.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: gasTube.On }
            Step { brings: carrier.On && bolt.On; judgedWhen: carrier.On }
            Step { brings: cover.On && spring.On; shows: [carrier, spring, cover] }
            Step { name: "control check"; reaches: selector.Safe; still: hammer.Fallen; shows: [selector, trigger, hammer] }
            Step { brings: brake.On; still: selector.Safe }
            Step { brings: magazine.On; still: selector.Safe }
        }
        SeeThrough { level: 1; glass: receiver; edges: [cover, handguard, breech, magazine, upperHandguard, silencer, selector] }
        SeeThrough { level: 2; glass: [cover, handguard, magazine, upperHandguard, silencer, gasTube]
            edges: [baffles, barrel, carrier, bolt, slower, slowerHead] }
    }
}
