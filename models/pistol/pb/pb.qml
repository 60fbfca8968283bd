import Armourer

// The silenced pistol: the Makarov's frame and lockwork under a slide that ends at the chamber. There is no room for a
// spring round the barrel: it stands in the grip, and a lever carries its push up to the slide. 310 mm long, at 100 mm
// to a unit. The bore lies at z 0, the closed slide's breech face at x 0. The grip leans back by 0.2 for each unit down.
ModelScene {
    cartridge: "9x18"; mmPerUnit: 100; material: "parkerised"
    RootDetail {
        id: frame
        position: "0,0,0.35"; centredAt: -0.85 // its left side up: there are safety and slide stop
        MakarovFrame { id: body; guardClicksAt: 0.95; stopStaysUp: false }
        MagazineCatch { // at the heel: pressed back
            id: magazineCatch; touchable: false
            position: "0.64,0,-0.90"; swings: [40,33]
            Extrusion { width: 0.10; bevel: 0.006; round: 0.01
                outline: [0.625,-1.060, 0.645,-1.040, 0.708,-1.060, 0.740,-1.110, 0.730,-1.132, 0.66,-1.137, 0.63,-1.100] }
            Block { width: 0.105; bevel: 0.002; corners: [0.688,-1.140, 0.695,-1.130]; count: 3; step: "0.013,0,0" }
        }
        Node {
            id: barrel
            Lathe { material: "steel"; profile: [-1.05,0.046, -1.05,0.058, -1.04,0.063, -0.015,0.063, -0.015,0.05] }
            Pin { material: "engraved"; x: -0.40; z: 0; radius: 0.007; length: 0.1276; count: 4; step: "-0.07,0,0" } // lets the gas out
        }
        // back strap, inside the grip
        Strip { width: 0.09; thickness: 0.02; round: 0.05; path: [0.60,-0.24, 0.548,-0.36, 0.562,-0.50, 0.598,-0.72, 0.642,-0.94, 0.685,-1.070] }
        Block { width: 0.15; bevel: 0.008; round: 0.012; corners: [-0.52,-0.175, -0.325,-0.130] } // the casing rests on it
        Marking { text: "ИН 1274"; x: -0.25; z: -0.196; y: 0.1045; height: 0.020 }
        Block { material: "steel"; width: 0.11; bevel: 0.006; corners: [0.50,-1.06, 0.66,-1.03] } // the spring stands on it
        Node { id: safetyStop; position: "-0.26,0,0" } // as far back as the slide can go with its safety on
        Driven { // how far the lever presses the spring
            id: spoon
            by: slide.back
            position: "0,0,-0.4465"; slidesTo: "0.055,0,-0.7265" // level with the coil's end
        }

        Release {
            id: casingCatch; handsTo: casing
            lockedWhen: !casing.On || !silencer.Off
            position: "-0.545,0,-0.20"; slidesTo: "-0.530,0,-0.20"
            Extrusion { width: 0.15; bevel: 0.008; round: 0.1
                outline: [-0.600,-0.130, -0.606,-0.140, -0.607,-0.152, -0.602,-0.165, -0.591,-0.176, -0.575,-0.185, -0.550,-0.195, -0.515,-0.207, -0.475,-0.222,
                    -0.460,-0.222, -0.455,-0.215, -0.475,-0.178, -0.515,-0.130] }
            TouchBox { position: "-0.555,0,-0.21"; size: "0.12,0.22,0.09" }
        }
        Release { // the magazine keeps it from being pressed
            id: gripLock; handsTo: grip
            lockedWhen: !grip.On; handsWhen: magazine.Off
            position: "0.47,0.12,-0.30"; slidesTo: "0.47,0.10,-0.30"
            Pin { x: 0.47; z: -0.30; profile: [0.05,0, 0.05,0.030, 0.143,0.030, 0.147,0.026, 0.147,0] }
            TouchBox { position: "0.47,0.14,-0.30"; size: "0.13,0.08,0.11" }
        }
    }

    MuzzleDevice { // the same width as the casing behind it, to which it is turned fast
        id: silencer
        silences: true
        mass: 0.25
        fittedAt: "-1.7,0,0"
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.35 }
        Stretch { to: "-1.87,0,0"; jumpsTo: 0.2 }
        fitsWhen: gasTube.On && casing.On
        thrownOffWhen: bullet.leaves && !silencer.On // left unlocked, the bullet blows it off
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"; soundFallDown: "fallSteelHeavy"
        Lathe { bevel: 0.002; profile: [-1.125,0.05, -1.125,0.128, -1.0705,0.128, -1.0705,0.138, -1.345,0.138, -1.345,0.132, -1.353,0.132, -1.353,0.138,
                -2.275,0.138, -2.275,0.132, -2.283,0.132, -2.283,0.138, -2.375,0.138, -2.392,0.135, -2.405,0.128,
                -2.415,0.116, -2.42,0.10, -2.42,0.05, -2.40,0.045] }
        // knurled
        Lathe { flutes: 64; bevel: 0.002; profile: [-1.130,0.13, -1.130,0.1415, -1.145,0.1415, -1.145,0.13]; count: 10; step: "-0.0185,0,0" }
        Lathe { material: "steel"; profile: [-0.96,0.066, -0.96,0.082, -1.08,0.082, -1.08,0.066] } // turned into the gas tube
        Lathe { material: "steel"; bevel: 0; profile: [-1.25,0.03, -1.33,0.125, -1.34,0.12]; count: 6; step: "-0.17,0,0" }
    }

    SlidingPart { // the casing round the barrel, drawn off to the rear
        id: casing
        mass: 0.2
        fittedAt: "-0.68,0,0"; Stretch { to: "0.40,0,0"; letGo: Stretch.Onward; staysWhen: casing.out < 0.95 } // let go further out, it goes on
        Stretch { name: "Lifting"; to: "0.40,0,0.22"; letGo: Stretch.Onward } // else it would lie down on the frame
        lockedWhen: casing.On && !casing.held; freeWhen: silencer.Off
        sounds: "latchHeavy"
        Lathe { profile: [-0.32,0.124, -0.32,0.133, -0.33,0.138, -1.068,0.138, -1.07,0.136, -1.07,0.124] }
        Extrusion { width: 0.022; bevel: 0.004; outline: [-1.03,0.13, -1.01,0.172, -0.97,0.172, -0.93,0.13] }
        // springs into the silencer once that has been turned home
        DrivenRod { id: silencerLatch; by: silencer.Turning; at: "-1.04,0.098,-0.07"; slidesBy: "0.02,0,0"; from: -1.088; to: -1.03; radius: 0.010 }
    }

    MuzzleDevice { // closes the casing, and holds the three rings in it: each pushes home the one behind it
        id: gasTube
        mass: 0.06
        fittedAt: "-0.96,0,0"
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.35 }
        Stretch { to: "-1.20,0,0"; jumpsTo: 0.12 }
        leavesWhen: silencer.Off && guard.Open; fitsWhen: !backLock.Off && !filter.Off && !frontLock.Off; closesWhen: guard.Open
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"
        Lathe { flutes: 10; depth: 0.014; bevel: 0.002; profile: [-1.12,0.084, -1.12,0.124, -1.07,0.124, -1.07,0.084] } // stands out: one sees it turn
        Lathe { profile: [-1.07,0.084, -1.07,0.121, -1.03,0.121, -1.03,0.096, -0.84,0.096, -0.84,0.084] }
        Block { material: "engraved"; width: 0.03; bevel: 0.002; corners: [-0.99,-0.097, -0.95,0.097]; count: 2; step: "0.07,0,0" }
    }
    DrawnPart {
        id: frontLock
        tableAngles: "0,0,90"; mass: 0.03
        fittedAt: "-0.79,0,0"; drawnTo: "-1.13,0,0"
        leavesWhen: gasTube.Off; fitsWhen: !slide.Between; pushedHomeWhen: !gasTube.Off
        sounds: "latchLight"
        Lathe { material: "steel"; profile: [-0.835,0.068, -0.835,0.119, -0.80,0.119, -0.79,0.104, -0.75,0.104, -0.75,0.068] }
    }
    DrawnPart { // a roll of steel mesh, which cools the gas
        id: filter
        mass: 0.04
        fittedAt: "-0.61,0,0"; drawnTo: "-1.21,0,0"
        freeWhen: frontLock.Off; leavesWhen: gasTube.Off; fitsWhen: !slide.Between; pushedHomeWhen: !frontLock.Off
        closesWhen: !backLock.Between || guard.Open
        sounds: "latchLight"
        Lathe { material: "steel"; checkered: true; profile: [-0.745,0.068, -0.745,0.114, -0.48,0.114, -0.48,0.068] }
    }
    DrawnPart {
        id: backLock
        tableAngles: "0,0,90"; mass: 0.03
        fittedAt: "-0.41,0,0"; drawnTo: "-1.14,0,0"
        freeWhen: frontLock.Off && filter.Off && !slide.Between; leavesWhen: guard.Open; closesWhen: guard.Open; pushedHomeWhen: !filter.Off
        sounds: "latchLight"
        Lathe { material: "steel"; profile: [-0.475,0.068, -0.475,0.104, -0.42,0.104, -0.40,0.119, -0.35,0.119, -0.35,0.068] }
    }

    DrawnPart {
        id: recoil
        mass: 0.015
        fittedAt: "0.50,0,-0.68"; drawnTo: "0.42,0,-0.28"
        freeWhen: grip.Off; pushedHomeWhen: !grip.Off || grip.held
        sounds: "spring"
        // level with the coil's end
        DrivenPin { id: coilEnd; follows: spoon; followsWhen: slidePusher.On && recoil.On; at: "0,0,-0.4465"; slidesBy: "0.055,0,-0.28"; x: 0.445; z: -0.36; from: -0.04
            to: 0.085 }
        Strip { material: "steel"; width: 0.024; thickness: 0.024; path: [0.455,-0.40, 0.575,-1.02] } // its guide
        Node { position: "0.445,0,-0.36"; angles: "0,79,0"; Spring { from: 0; to: 0.67; radius: 0.037; wire: 0.012; turns: 22; pressedBy: coilEnd } }
    }

    Condition { id: emptied; when: frontLock.Off && filter.Off && backLock.Off }
    GuardedSlide {
        id: slide
        away: "0.10,0,0.4"; lockedWhen: safety.held || slidePusher.Sliding
        sprungWhen: recoil.On && slidePusher.On && grip.On
        RearStop { on: safetyStop; when: safety.Safe }
        FrontStop { on: safetyStop; when: safety.Safe && slidePusher.held && !slidePusher.Off } // drawn at in vain, its lever pushes it there
        freeWhen: (guard.Open || !slide.On) && slidePusher.Off && emptied
        Milled { // the Makarov's, cut off before the port
            section: [0.107,-0.159, 0.107,0.034, 0.099,0.044, 0.094,0.062, 0.046,0.097, 0,0.099]; round: 0.03; thickness: 0.026
            outline: [-0.318,0.099, 0.625,0.099, 0.625,-0.159, -0.318,-0.159]; corners: 0.012; port: [-0.27,-0.03, -0.01]; grooves: breech.grooves
        }
        MakarovBreech { id: breech }
        // sights on a matt rib
        Block { width: 0.045; bevel: 0.003; corners: [-0.31,0.10, 0.58,0.112] }
        Extrusion { width: 0.10; bevel: 0.006; outline: [0.36,0.105, 0.43,0.138, 0.455,0.172, 0.515,0.172, 0.53,0.105] }
    }

    DrawnPart { // one end on the spring, the other in the slide
        id: slidePusher
        mass: 0.03
        fittedAt: "0.40,0,-0.95"; drawnTo: "0.95,0,-0.60"; letGo: Stretch.Home
        covers: true; lockedWhen: slidePusher.On && !grip.Off
        leavesWhen: safety.Fire; fitsWhen: grip.Off && slide.On; closesWhen: safety.Fire
        sounds: "latchHeavy"
        Pin { material: "steel"; x: 0.40; z: -0.95; radius: 0.045; from: 0.05; to: 0.105 }
        DrivenStrip {
            id: pusherArm; by: !slidePusher.Off && slide.back; at: "0.40,0,-0.95"; swings: [40,68]
            material: "steel"; width: 0.022; middle: 0.085; thickness: 0.06; round: 0.06; path: [0.40,-0.95, 0.37,-0.62, 0.28,-0.42, 0.25,-0.15]
        }
    }

    DrawnPart { // of one piece: drawn off to the rear
        id: grip
        mass: 0.06
        fittedAt: "0.45,0,-0.70"; drawnTo: "0.85,0,-0.70"; pushedHomeWhen: grip.out < 0.2
        covers: true; lockedWhen: grip.On && !gripLock.pressed && magazine.Off; leavesWhen: magazine.Off; fitsWhen: !slidePusher.Sliding; closesWhen: magazine.Off
        sounds: "latchHeavy"; soundFallDown: "fallPolymer"
        MakarovGrip { id: gripBody }
        // its inner wall
        Loft { material: "bakelite"; widths: [0.21, 0.27]; oval: [0.42]; top: [0.565,-0.29, 0.60,-0.72, 0.69,-1.12]
            bottom: [0.145,-0.29, 0.21,-0.72, 0.29,-1.12] }
    }

    PistolMagazine {
        id: magazine
        single: true; slot: 0.09; wide: 0.125; length: 0.25
        clear: -1.2; lips: "0.335,0,-0.11"; capacity: 8; slope: 0.2; bottom: -1.09; dropsIn: true
        TouchBox { position: "0.42,0,-1.06"; size: "0.44,0.40,0.20" } // also through the grip's lower end
        // floor plate
        Loft { widths: [0.130, 0.170, 0.176, 0.176, 0.176]; oval: [0.4, 0.25]; round: 0.03; bevel: 0.006; top: [0.232,-1.088, 0.62,-1.088]
            bottom: [0.226,-1.112, 0.250,-1.128, 0.625,-1.128] }
        Node { // held by a stud that shows in it
            position: "0.44,0,-1.128"; angles: "0,90,0"
            Lathe { material: "engraved"; bevel: 0; profile: [-0.0008,0, -0.0008,0.026, 0.0008,0.026, 0.0008,0] }
            Lathe { bevel: 0.003; profile: [-0.003,0, -0.003,0.021, 0.003,0.021, 0.003,0] }
        }
    }

    Condition { id: muffled; when: silencer.Off && gasTube.Off && filter.On } // the gas still has to pass the mesh
    Flash {
        id: flash; loudness: !muffled || 0.3
        soundDefault: "shotPistol"
        bare: Particles { size: 0.6 }
        silenced: Particles { position: "-2.42,0,0"; angles: "0,180,0"; size: 0.2; smoke: 0.6 }
    }
    PistolCases { port: body.port }
    FlyingBullet { id: bullet; from: "-0.15,0,0"; to: "-1.05,0,0" }
    Feed {
        id: feed; recoilDriven: true
        lips: "0.335,0,-0.11"; ramp: "0.23,0,-0.07"; ejectsAt: 0.29; rampAngle: "0,11,0"; muzzleSpeed: 300
    }

    AmmoBox { position: "2.65,-0.07,0.8" }

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: slide }
            Step { brings: silencer.Off; ignores: guard }
            Step { brings: grip.Off && slidePusher.Off; still: guard.Closed; ignores: [recoil, casing]; shows: [gripLock, grip, slidePusher] }
            Step { name: "gas tube out"; reaches: guard.Open; brings: gasTube.Off && emptied
                shows: [guard, gasTube, frontLock, filter, backLock]; through: casing }
            Step { brings: slide.Off && guard.Closed }
            Step { brings: recoil.Off && casing.Off; shows: [recoil, casingCatch, casing]; through: casing }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: casing.On && recoil.On; ignores: guard }
            Step { brings: slide.On; shows: [guard, slide] }
            Step { name: "gas tube in"; brings: slide.On && backLock.On && filter.On && frontLock.On && gasTube.On && guard.Closed; through: casing }
            Step { brings: slidePusher.On && grip.On; judgedWhen: grip.On; through: grip }
            Step { brings: silencer.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, body]; edges: [grip, gripBody, slide, breech, casing, gasTube] }
        SeeThrough { level: 2; glass: [slide, breech, gasTube, filter]; edges: [barrel, magazine, safety, stopLever] }
    }
}
