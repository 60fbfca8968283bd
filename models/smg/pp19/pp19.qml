import Armourer

// 690 mm from muzzle (x -1.25) to butt plate. A Kalashnikov without gas: its bolt is one with the carrier, and only their mass
// keeps the breech closed. Under the barrel lies a tube of 64 rounds on a screw thread.
KalashnikovAction {
    id: pp19; material: "nitrided"; cartridge: "9x18"
    pistonTo: -0.20; carrier.rate: 680; carrierMaterial: "nitrided"; carrierLetGo: Stretch.Onward; carrier.pushedHomeWhen: false
    selector.apart: "Single"; selector.lockedWhen: trigger.held
    spring.fitsWhen: !cover.On && carrier.On // one that stands back runs home as the spring goes in
    spring.pressedBy: "-0.05,0,0"; carrier.pushedOutWhen: false

    receiverShapes: [
        StockLatches {},
        SelectorLetters {},
        Marking { text: "ПП-19   9×18"; x: 0.16; y: 0.093; z: 0.045 },
        Block { width: 0.05; middle: 0.10; bevel: 0.006; round: 0.012; corners: [1.03,0.03, 1.15,0.055]; count: 2; step: "0,0,-0.165" }, // the stock's hinge
        PieceRod { id: muzzleCatch; at: "-1.085,0,0.085"; slidesBy: "0.015,0,0"; from: -1.105; to: -1.06; radius: 0.009 }, // keeps the muzzle device from turning
        PiecePlate { // holds the handguard's rear end
            id: handguardLock; at: "-0.33,-0.08,0.07"; swings: [90,40]; angles: "0,90,0"
            width: 0.018; middle: -0.086; round: 0.015; outline: [-0.36,0.05, -0.36,0.09, -0.20,0.085, -0.17,0.07, -0.19,0.055]
        },
        Node {
            id: barrel
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.44,0.05, -0.46,0.038, -0.927,0.035, -0.927,0.060, -1.09,0.060, -1.09,0.030, -1.16,0.030, -1.16,0.024] }
            // rear sight on its block, as low as the cover
            Block { width: 0.125; bevel: 0.03; round: 0.01; corners: [-0.47,-0.045, -0.25,0.12] }
            Milled { nose: 100; round: 0.010; corners: 0.008; bevel: 0.004; section: [0.070,0.105, 0.070,0.150, 0.064,0.164, 0.044,0.172, 0.042,0.238]
                outline: [-0.466,0.105, -0.466,0.175, -0.452,0.222, -0.425,0.228, -0.400,0.206, -0.34,0.205, -0.24,0.236, -0.185,0.234, -0.185,0.150,
                    -0.235,0.105] }
            TangentSight { hinge: -0.435; notch: -0.11; z: 0.226; rise: 0.014 }
            // front sight: its block also carries the magazine's front end
            Loft { oval: [0.5, 0.4]; widths: [0.085, 0.065, 0.060]; round: 0.04; bevel: 0.008; top: [-0.935,0.0, -0.965,-0.06, -0.980,-0.16]
                bottom: [-1.085,0.0, -1.062,-0.06, -1.055,-0.16] }
            KalashnikovFrontSight { x: -1.01 }
        }
    ]

    carrierShapes: [
        RearStop { at: -1.18; when: selector.Safe }, // also with the hammer cocked
        // the bolt
        Lathe { material: "steel"; axis: 0.02; profile: [-0.10,0, -0.10,0.050, 0.14,0.050, 0.14,0.046] },
        Block { material: "steel"; width: 0.09; bevel: 0.008; corners: [-0.09,0.02, 0.15,0.10] },
        PiecePlate {
            id: extractor; at: "-0.03,-0.05,0.02"; endAngles: "0,0,12"
            width: 0.012; middle: -0.052; bevel: 0.003; round: 0; outline: [-0.112,0.01, -0.112,0.03, -0.02,0.032, -0.02,0.008]
        },
        FiringPin { id: striker; at: "0.36,0,0.02"; slidesBy: "-0.02,0,0"; from: -0.08; to: 0.41; by: hammer.back || !carrier.Closed; led: [0.08,1, 0.14,0] }
    ]

    KalashnikovCover { id: cover; opensBy: "0,0,0.16"; ajar: Stretch.Onward; leavesWhen: optics.Off; fitsWhen: optics.Off && !carrier.Leaving && !carrier.AlmostOut && !spring.Between }

    Magazine { // its front end hangs under the front sight; behind, the same catch holds it as any Kalashnikov's
        id: magazine; material: "polymer"
        mass: 0.4
        fittedAt: "-0.95,0,-0.22"; handAngles: "0,11,0"; seatRadius: 0.2
        Stretch { name: "Rocking"; turnsTo: "0,11,0"; letGo: Stretch.Onward; time: 0.05 }
        Stretch { to: "-0.70,0,-0.34"; letGo: Stretch.Onward }
        givesWay: 0.3; latches: pp19.magazineCatch
        soundIn: "magazineInPolymer"; soundOut: "magazineOutPolymer"
        Lathe { axis: -0.285; profile: [0.33,0, 0.335,0.13, 0.32,0.148, 0.29,0.150, -0.99,0.150, -1.02,0.135, -1.02,0] }
        Lathe { axis: -0.285; profile: [0.20,0.14, 0.20,0.160, 0.16,0.160, 0.16,0.14]; count: 5; step: "-0.25,0,0" } // bands
        Lathe { axis: -0.285; bevel: 0.002; profile: [0.125,0.146, 0.125,0.154, 0.105,0.154, 0.105,0.146]; count: 8; step: "-0.125,0,0" }
        // through these one counts the rounds
        Pin { material: "engraved"; x: 0.055; z: -0.285; radius: 0.011; from: 0.146; to: 0.152; bothSides: true; count: 4; step: "-0.25,0,0" }
        Marking { text: "4"; x: 0.055; z: -0.245; y: -0.151; height: 0.026 }
        Marking { text: "24"; x: -0.195; z: -0.245; y: -0.151; height: 0.026 }
        Marking { text: "44"; x: -0.445; z: -0.245; y: -0.151; height: 0.026 }
        Marking { text: "64"; x: -0.695; z: -0.245; y: -0.151; height: 0.026 }
        Block { bevel: 0.008; round: 0.01; corners: [-0.02,-0.16, 0.20,-0.09] } // mouth
        // hook
        Extrusion { width: 0.06; bevel: 0.006; round: 0.01
            outline: [-1.0,-0.20, -1.0,-0.125, -0.955,-0.125, -0.94,-0.10, -0.90,-0.10, -0.86,-0.16, -0.86,-0.20] }
        Extrusion { width: 0.05; bevel: 0.004; outline: [0.33,-0.20, 0.30,-0.085, 0.375,-0.085, 0.365,-0.20] } // under the catch
        // lips
        Extrusion { width: 0.012; middle: 0.04; bothSides: true; bevel: 0.003; outline: [0.0,-0.10, 0.02,-0.035, 0.17,-0.035, 0.19,-0.10] }
        PieceRod {
            id: screw; at: "-0.3,0,-0.285"
            material: "polymer"; from: 0.28; to: -0.98; radius: 0.05
            Block { width: 0.20; bevel: 0.003; corners: [0.20,-0.37, 0.212,-0.285]; count: 9; step: "-0.14,0,0" }
        }
        stack: RoundStack { // from the mouth down into the tube, and along that on the screw's thread to the front
            id: rounds
            position: "0.17,0,-0.06" // base of the top round, under the bolt's path
            capacity: 64; pitch: 0.05; straight: 2.4; bend: 36; axis: "1,0,0"; about: "0,0,-0.105"; climb: "-0.014,0,0"; rotor: screw
            // a dummy round behind the last
            follower: Piece { position: "0.17,0,-0.06"; Rod { material: "aluminium"; axis: -0.085; from: 0.0; to: 0.165; radius: 0.024 } }
        }
    }

    SlidingPart {
        id: handguard; material: "polymer"
        mass: 0.1
        fittedAt: "-0.70,0,0.10"
        Stretch { name: "Forward"; to: "-0.71,0,0.12"; time: 0.05; letGo: Stretch.Home }
        Stretch { to: "-0.70,0,0.42"; turnsTo: "0,-6,0"; letGo: Stretch.Nearer } // its cheeks clear the sight last
        latches: [handguardLock]
        Milled { // from the receiver on: its rear end lies around the sight's block
            nose: 100; corners: 0.014; bevel: 0.004
            section: [0.060,-0.114, 0.084,-0.078, 0.092,0.010, 0.092,0.050, 0.080,0.068, 0.076,0.150, 0.048,0.206]
            outline: [-0.250,0.108, -0.462,0.110, -0.474,0.190, -0.50,0.203, -0.70,0.206, -0.925,0.175, -0.925,-0.088, -0.84,-0.114, -0.30,-0.114,
                -0.250,-0.100]
            cuts: [-0.86,0.092,0, -0.86,0.092,0.1, -0.925,0.080,0]
        }
        Pressed { y: 0.078; bothSides: true; line: [-0.620,0.108, -0.570,0.108]; width: 0.050; out: -0.008; soft: 0.004; count: 3; step: "-0.12,0,0" } // vents
        Pressed { material: "engraved"; y: 0.070; bothSides: true; line: [-0.620,0.108, -0.570,0.108]; width: 0.042; out: -0.012; soft: 0.002; count: 3
            step: "-0.12,0,0" }
        // grooves for the hand
        Pressed { y: 0.090; bothSides: true; line: [-0.83,-0.046, -0.34,-0.046]; width: 0.016; out: -0.012; soft: 0.003; count: 3; step: "0,0,0.032" }
    }

    LeftFoldingStock {
        id: stock; onlyForFiring: false; blocked: !receiver.turnedOver || !optics.Off
        Block { width: 0.045; middle: 0.10; bevel: 0.006; round: 0.012; corners: [1.085,-0.105, 1.20,0.025] }
        Block { width: 0.14; bevel: 0.012; round: 0.01; corners: [1.09,-0.12, 1.22,0.045] }
        Strip { width: 0.055; thickness: 0.05; round: 0.03; path: [1.20,0.015, 2.20,-0.03] }
        Strip { width: 0.055; thickness: 0.05; round: 0.03; path: [1.20,-0.09, 2.205,-0.505] }
        Strip { width: 0.05; thickness: 0.03; round: 0.03; path: [1.72,-0.02, 1.72,-0.29] }
        Extrusion { width: 0.11; bevel: 0.012; round: 0.03
            outline: [2.17,0.0, 2.21,0.0, 2.225,-0.1, 2.225,-0.44, 2.24,-0.56, 2.20,-0.57, 2.185,-0.44, 2.185,-0.1] }
        Block { width: 0.148; bevel: 0.004; round: 0.010; corners: [1.086,-0.124, 1.224,0.049] } // a forged knuckle on its hinge
        Pin { x: 1.155; z: -0.036; bevel: 0.003; radius: 0.020; length: 0.160 }
        Extrusion { width: 0.040; bevel: 0.004; round: 0.03; outline: [1.21,0.01, 1.21,-0.09, 1.33,-0.14, 1.375,0.0] } // a web between its arms
        Pressed { y: 0.0275; bothSides: true; line: [1.27,0.012, 2.15,-0.0277]; width: 0.020; out: -0.006; soft: 0.004 } // its arms are channels
        Pressed { y: 0.0275; bothSides: true; line: [1.27,-0.119, 2.15,-0.4825]; width: 0.020; out: -0.006; soft: 0.004 }
    }

    MuzzleDevice {
        id: brake
        mass: 0.08
        fittedAt: "-1.09,0,0.02"; seatRadius: 0.3
        Stretch { name: "OnThread"; to: "-1.17,0,0.02"; turnsTo: "1080,0,0"; byItself: true; time: 0.5 } // three turns
        Stretch { to: "-1.22,0,0.02"; letGo: Stretch.Onward; time: 0.05 }
        fitsWhen: silencer.Off; latches: [muzzleCatch]
        sounds: "screw"
        Lathe { axis: 0.02; flutes: 10; profile: [-1.095,0.032, -1.095,0.055, -1.13,0.055, -1.13,0.032] }
        Lathe { axis: 0.02; profile: [-1.13,0.032, -1.13,0.050, -1.24,0.050, -1.25,0.044, -1.25,0.026] }
        Rod { material: "engraved"; axis: 0.02; from: -1.247; to: -1.24; radius: 0.027 } // its bore
        Pin { material: "engraved"; x: -1.16; z: 0.02; radius: 0.01; length: 0.102; count: 3; step: "-0.03,0,0" }
    }
    Silencer { id: silencer; from: -1.095; to: -2.07; axis: 0.02; radius: 0.08; turns: 1080; fitsWhen: brake.Off; latches: [muzzleCatch]
        Stretch { to: "-1.285,0,0.02"; letGo: Stretch.Onward; time: 0.05 }
    }
    SideScope {
        id: optics; fitsWhen: stock.Open
        Toggle { // the cover of its lens: it shuts as the sight is locked on
            id: lensCover
            touchable: false; position: "-0.206,0,0.495"; starts: "Open"; soundToggle: ""
            Notch { name: "Shut"; at: 0; when: optics.On }
            Notch { name: "Open"; at: 110; when: !optics.On }
            Lathe { axis: 0.41; material: "polymer"; profile: [-0.200,0, -0.200,0.084, -0.212,0.084, -0.212,0] }
            Pin { x: -0.206; z: 0.495; radius: 0.010; length: 0.06 }
        }
    }

    Cases {}
    Flash {
        id: flash
        soundDefault: "shotSubmachineGun"; soundMuzzle: "shotSubmachineGun"
        bare: Particles { size: 0.7 }
        braked: Particles { size: 0.6 }
        silenced: Particles { position: "-2.07,0,0.02"; angles: "0,180,0"; size: 0.2; smoke: 0.6 }
    }
    FlyingBullet { id: bullet; from: "-0.20,0,0.02"; to: "-1.25,0,0.02" }
    Feed {
        id: feed; recoilDriven: true; face: "-0.10,0,0.02"
        ramp: "0.08,0,-0.03"; ejectsAt: 0.28; rampAngle: "0,9,0"; muzzleSpeed: 400
    }
    AmmoBox { position: "-1.1,-0.07,-1.5" }

    GameController {
        assembledWhen: brake.On || silencer.On
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty && carrier.Closed && hammer.Fallen; still: bullet.Unfired; shows: [carrier, selector, trigger, hammer] }
            Step { brings: brake.Off }
            Step { brings: cover.Off }
            Step { brings: spring.Off }
            Step { brings: carrier.Off }
            Step { brings: handguard.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: handguard.On }
            Step { brings: carrier.On }
            Step { brings: spring.On }
            Step { brings: cover.On }
            Step { name: "control check"; reaches: selector.Safe; still: hammer.Fallen; shows: [selector, trigger, hammer] }
            Step { brings: brake.On; still: selector.Safe && hammer.Fallen }
            Step { brings: magazine.On; still: selector.Safe && hammer.Fallen }
        }
        SeeThrough { level: 1; glass: [receiver, breech, cover, magazine, handguard, handguardLock] }
        SeeThrough { level: 2; glass: [screw, silencer, baffles]; edges: [barrel, carrier, selector] }
    }
}
