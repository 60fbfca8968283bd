import Armourer

// 1145 mm from the choke's mouth (x -3.275) to the butt plate; the bore lies at z 0.02, the breech at x -0.1. Its action is the
// Kalashnikov's, but its piston lies loose between the carrier and the regulator.
ModelScene {
    cartridge: "12/70"; material: "nitrided"

    RootDetail {
        id: receiver
        showsRightSide: true // there are handle, selector and ejection port
        // the box: a wall on each side, with its shallow cut above the magazine; the right one is lower where the handle runs
        component Wall: Extrusion { width: 0.02; middle: 0.082; bevel: 0.004
            outline: [-0.25,-0.135, -0.25,0.07, -0.22,0.092, 1.02,0.092, 1.08,0.06, 1.08,-0.135] }
        Wall {}
        Wall { middle: -0.082; round: 0.02; outline: [-0.25,-0.135, -0.25,0.07, -0.22,0.10, -0.13,0.10, -0.11,0.05, 0.20,0.05, 0.25,0.078, 0.38,0.078,
                0.39,0.085, 0.655,0.085, 0.665,0.092, 1.02,0.092, 1.08,0.06, 1.08,-0.135] }
        Pressed { y: 0.092; bothSides: true; line: [0.05,-0.055, 0.24,-0.055]; width: 0.05; out: -0.010; soft: 0.016 } // guides the magazine
        // breech and feed ramp
        Extrusion { width: 0.15; material: "steel"; outline: [-0.25,-0.13, -0.25,0.07, -0.105,0.07, -0.105,-0.02, -0.02,-0.08, -0.02,-0.13] }
        Block { width: 0.178; bevel: 0.001; corners: [0.38,-0.1355, 1.08,-0.115] } // floor behind the magazine
        Block { width: 0.178; bevel: 0.001; corners: [-0.25,-0.1355, -0.005,-0.12] } // floor ahead of the magazine
        // rear block: behind its ledge sits the spring
        Extrusion { width: 0.15; outline: [0.985,-0.13, 0.985,0.06, 1.045,0.06, 1.045,0.11, 1.08,0.11, 1.08,-0.13] }
        Pin { x: 0.45; z: -0.07; radius: 0.013; length: 0.196 } // the hammer's axis
        Pin { x: 0.64; z: -0.07; radius: 0.013; length: 0.196 } // the trigger's
        Pin { x: -0.17; z: -0.09; radius: 0.014; length: 0.194; count: 2; step: "0,0,0.10" } // rivets
        Pin { x: 0.92; z: -0.09; radius: 0.013; length: 0.194; count: 2; step: "0.10,0,0.02" }
        Pressed { y: 0.092; bothSides: true; line: [-0.215,-0.118, 1.05,-0.118]; width: 0.010; out: -0.002; soft: 0.004 } // above its bent lower edge
        Marking { text: "ПР"; x: 0.300; y: -0.093; z: 0.036 }
        Marking { text: "О"; x: 0.200; y: -0.093; z: -0.098 }
        Marking { text: "САЙГА-12   к. 12/70"; x: 0.40; y: 0.093; z: 0.045 }
        Marking { text: "Н 0041 728"; x: 0.40; y: 0.093; z: 0.005 }
        // trigger guard
        Strip { width: 0.10; thickness: 0.018; round: 0.06; path: [0.37,-0.142, 0.43,-0.146, 0.45,-0.31, 0.775,-0.31, 0.805,-0.146, 0.845,-0.142] }
        KalashnikovGrip { id: grip }

        KalashnikovCatch { id: magazineCatch }
        HammerSpring {}
        StockLatches {}
        // snaps into the regulator's rim
        PieceRod { id: regulatorLatch; at: "-1.06,0,0.095"; slidesBy: "0.015,0,0"; material: "steel"; bevel: 0.003; from: -1.04; to: -1.075; radius: 0.014 }

        Node {
            id: barrel; material: "nitrided"
            Lathe { axis: 0.02; profile: [-0.11,0.070, -0.45,0.074, -0.95,0.068, -1.15,0.061, -3.0,0.057] }
            Lathe { axis: 0.02; profile: [-2.992,0.054, -2.992,0.062, -3.265,0.062, -3.275,0.058, -3.275,0.047, -3.1,0.046] } // choke
            Lathe { material: "engraved"; axis: 0.02; bevel: 0; profile: [-3.2765,0, -3.2765,0.047, -3.265,0.047] } // the bore
            Pin { material: "engraved"; x: -3.20; z: 0.02; radius: 0.012; length: 0.130; count: 2; step: "0.06,0,0" } // its key's holes
            // rear sight on its block, front sight on its ring
            Extrusion { width: 0.15; bevel: 0.012; round: 0.015
                outline: [-0.40,-0.04, -0.40,0.185, -0.385,0.213, -0.35,0.226, -0.21,0.236, -0.19,0.22, -0.19,0.105, -0.25,0.105, -0.25,-0.04] }
            Extrusion { width: 0.07; bevel: 0.004; outline: [-0.33,0.220, -0.33,0.236, -0.20,0.246, -0.20,0.230] }
            Block { width: 0.08; bevel: 0.004; corners: [-0.222,0.235, -0.20,0.257] }
            Lathe { axis: 0.02; profile: [-2.89,0.05, -2.89,0.070, -2.73,0.070, -2.73,0.05] }
            Extrusion { width: 0.05; bevel: 0.008; round: 0.008; outline: [-2.880,0.07, -2.866,0.160, -2.815,0.160, -2.742,0.105, -2.735,0.07] } // a ramp
            Extrusion { width: 0.018; bevel: 0.003; round: 0.006; outline: [-2.862,0.15, -2.857,0.212, -2.838,0.212, -2.820,0.15] }            // the ramp's blade
        }
        Node {
            id: gasPort; material: "nitrided"
            Lathe { axis: 0.155; profile: [-0.39,0.048, -0.39,0.058, -1.04,0.058, -1.04,0.048] }
            Loft { oval: [0.4]; widths: [0.12, 0.13]; top: [-1.05,-0.062, -1.05,0.218]; bottom: [-0.94,-0.062, -0.94,0.218] }
            Lathe { axis: 0.02; bevel: 0.010; profile: [-1.085,0.056, -1.080,0.074, -1.060,0.082, -0.93,0.082, -0.93,0.056] }
        }
        Node {
            id: handguard; material: "polymer"
            Milled { // one deep trough: the gas tube lies bare in it
                nose: 100; corners: 0.05; bevel: 0.006; round: 0.030; section: [0.066,-0.200, 0.112,-0.160, 0.126,-0.090, 0.126,0.078, 0.106,0.128]
                outline: [-0.255,0.088, -0.405,0.088, -0.425,0.128, -0.945,0.128, -0.945,-0.140, -0.890,-0.172, -0.420,-0.200, -0.320,-0.190, -0.255,-0.140]
                // for the hand
                grooves: [].concat(...Array.from({length: 5}, (_, i) => [-0.885,-0.115 + 0.040 * i, -0.315,-0.115 + 0.040 * i, 0.018])); depth: 0.012
            }
        }
        Node { id: port; position: "0.28,-0.05,0.07"; angles: "53,304,0" } // shells fly along its z axis
        PiecePlate { id: backSear; at: "0.64,0.045,-0.07"; swings: [180,150]; angles: "0,180,0"; material: "steel"; width: 0.016
            outline: [0.55,-0.06, 0.55,-0.038, 0.66,-0.045, 0.66,-0.09, 0.62,-0.09] }
    }

    Magazine {
        id: magazine; material: "polymer"
        mass: 0.25
        fittedAt: "0.08,0,0"; handAngles: "0,25,0"; seatRadius: 0.2
        Stretch { name: "Rocking"; to: "0.07,0,-0.03"; turnsTo: "0,25,0"; fingerWay: "-0.06,0,-0.06"; letGo: Stretch.Onward; time: 0.05 }
        Stretch { to: "0,0,-0.32" }
        givesWay: 0.75; latches: magazineCatch
        Loft { oval: [0.12]; widths: [0.155]; round: 1; top: [0.365,-0.05, 0.362,-0.30, 0.33,-0.58, 0.292,-0.76]
            bottom: [-0.05,-0.05, -0.055,-0.27, -0.08,-0.52, -0.12,-0.70] }
        FloorPlate { front: "-0.121,-0.700"; back: "0.292,-0.760"; wide: 0.156; thick: 0.028; hole: 0; sunk: 0.014 }
        // moulded ribs
        Pressed { y: 0.0775; bothSides: true; line: [0.020,-0.170, 0.012,-0.33, -0.008,-0.50, -0.040,-0.650]; round: 0.5; width: 0.030; out: 0.016; soft: 0.013
            count: 5; step: "0.069,0,-0.009" }
        Extrusion { width: 0.012; middle: 0.065; bothSides: true; bevel: 0.003; outline: [0.06,-0.055, 0.08,-0.015, 0.33,-0.015, 0.35,-0.055] } // lips
        Block { material: "blued"; width: 0.08; bevel: 0.004; corners: [-0.06,-0.055, -0.03,-0.025] } // hook
        Extrusion { material: "blued"; width: 0.05; bevel: 0.004; outline: [0.355,-0.12, 0.355,-0.085, 0.385,-0.085, 0.375,-0.12] } // under the catch
        stack: PressedStack {
            id: rounds
            byBolt: [0.4,0.12, 0.48,0.2]; byCarrier: [0.25,0.12, 0.26,0]; followerByBolt: [0.26,0.3, 0.35,0.3, 0.4,0.4, 0.7,0.4, 0.72,0]
            followerByCarrier: [0.26,0.3, 0.34,0]
            position: "0.33,0,-0.075" // base of the top shell, under the bolt's path
            capacity: 5; pitch: 0.11; bend: 2.2; room: 0.6; followerHeight: 0.25
            follower: Piece { position: "0.33,0,-0.075"; Block { material: "polymer"; width: 0.12; corners: [0.04,-0.10, 0.33,-0.055] } }
            coil: Component { MagazineCoil { from: -0.05; to: -0.26; wide: 0.09 } }
        }
    }

    LeftFoldingStock {
        id: stock
        blocked: !receiver.turnedOver || selector.Fire // folded, the gun does not fire
        fingerWay: "1.7,0,0" // turned over again while folded, it lies near the edge of the window
        position: "1.10,0.09,0"; homeAngles: "0,0,173"
        Loft {
            material: "polymer"; round: 0.08; oval: [0.5, 0.7, 0.6]; widths: [0.152, 0.150, 0.155]
            top: [1.095,0.084, 1.38,0.073, 2.41,-0.005]; bottom: [1.095,-0.132, 1.20,-0.142, 1.27,-0.166, 1.42,-0.235, 1.66,-0.347, 2.38,-0.620]
        }
        // hollowed on both sides
        Pressed { material: "polymer"; y: 0.075; bothSides: true; outline: [1.56,0.020, 2.28,-0.035, 2.27,-0.500, 1.74,-0.270, 1.56,-0.180]; out: -0.030
            soft: 0.030; round: 0.07 }
        SlingSwivel { x: 2.09; z: -0.51 }
        // its steel head, which hangs on the hinge
        Extrusion { width: 0.163; bevel: 0.008; round: 0.010; outline: [1.086,0.086, 1.160,0.083, 1.160,-0.141, 1.086,-0.137] }
        Loft { material: "rubber"; widths: [0.157]; bevel: 0.01; top: [2.40,-0.004, 2.45,-0.008]; bottom: [2.37,-0.622, 2.42,-0.63] }
        Pin { x: 1.10; z: -0.03; radius: 0.03; from: 0.07; to: 0.11 } // hinge
        Block { width: 0.03; middle: 0.085; bevel: 0.006; corners: [1.07,-0.10, 1.17,0.04] }
        // behind the kit case
        DrivenRod { id: kitSpring; follows: kitCase; at: "1.92,0,-0.28"; slidesFrom: "2.12,0,-0.28"; slidesTo: "1.84,0,-0.28"; from: 1.905
            to: 1.92; radius: 0.035 }
        Spring { from: 1.905; to: 1.74; axis: -0.28; radius: 0.026; wire: 0.007; turns: 9; pressedBy: kitSpring }
        // the kit case's lid
        DrivenPlate { id: trapLid; by: kitCase.PressedIn || kitCase.Sliding; material: "blued"; bevel: 0.004; round: 0.008; at: "2.452,0,-0.21"
            swings: [100,20]; width: 0.11; corners: [2.430,-0.35, 2.444,-0.21] }
    }
    PoppingCase {
        id: kitCase
        fittedTo: stock
        home: "1.92,0,-0.28"
        Lathe { axis: -0.28; profile: [1.92,0, 1.92,0.05, 2.37,0.05, 2.37,0.052, 2.43,0.052, 2.43,0] }
        TouchBox { position: "2.43,0,-0.28"; size: "0.09,0.24,0.16" } // the stock round it has a finger's way of its own
    }

    SlidingPart {
        id: cover
        tableAngles: "0,270,270"; mass: 0.1
        fittedAt: "-0.30,0,0.17"; homeAngles: "0,270,0"; handAngles: "0,270,270" // carried off, it turns its back up
        Stretch { name: "Tilting"; turnsTo: "0,258,0"; fingerWay: "0.10,0,0.16"; letGo: Stretch.Onward; time: 0.05 }
        Stretch { name: "Sliding"; to: "0.03,0,0.42"; letGo: Stretch.Onward }
        leavesWhen: !carrier.FarBack; fitsWhen: !carrier.Leaving && !carrier.AlmostOut && !spring.Between; closesWhen: spring.On
        pushedHomeWhen: cover.Tilting && cover.out < 0.5 && spring.On // hardly open, it snaps shut
        givesWay: 0.2; sounds: "cover"; soundFallDown: "fallSheet"
        CoverSheet { ribs: 0 }
    }

    Carrier {
        id: carrier; material: "bright"
        allAngles: "0,90,0"; mass: 0.5
        stroke: Way { from: "-1.25,0,0.155"; to: "-0.67,0,0.155" }
        rate: 400; thrownBackWhen: piston.On && regulator.On; sprungWhen: !spring.Off; lockedWhen: spring.held && !spring.Off
        RearStop { at: -1.08; when: selector.Safe } // the lever closes the slot in which the handle runs
        RearStop { at: -1.18; when: selector.Safe && !hammer.Cocked } // on safe, an uncocked hammer stops it at once
        fittedAt: "-0.67,0,0.155"; seatRadius: 0.3; Stretch { to: "-0.67,0,0.175"; turnsTo: "0,82,0" } // past the spring's end its rear turns up
        Stretch { to: "-0.46,0,0.20"; fingerWay: "0.06,0,0.05"; returnsWhen: !hammer.Fallen } // put back, it meets a fallen hammer
        freeWhen: spring.Off; fitsWhen: bolt.On
        pushedOutWhen: carrier.hitsRear // by a shot without the spring
        Extrusion { width: 0.125; bevel: 0.006; round: 0.01; outline: [-0.11,0.075, -0.11,0.122, 0.38,0.122, 0.38,0.08, 0.30,0.075] } // its rails
        // its slimmer back
        Extrusion { width: 0.085; bevel: 0.015; round: 0.02; outline: [-0.12,0.10, -0.11,0.20, 0.02,0.208, 0.38,0.208, 0.38,0.10] }
        Lathe { axis: 0.155; profile: [-0.08,0.036, -0.17,0.036, -0.20,0.026] }
        Lathe { axis: 0.155; profile: [-0.11,0.034, -0.60,0.030, -0.62,0.040, -0.72,0.040, -0.72,0] } // the loose piston strikes here
        Node { // what sticks out is no part of its body, or it would lie askew
            BoltSleeve {}
            CarrierFlank {}
        }
        Node { id: springSeat; position: "0,0,0.135" } // the bottom of the hole in which the spring sits
    }

    BoltInCarrier { // turns in the carrier's cam track. In a loose carrier it is turned once more, and drawn out
        id: bolt; material: "steel"
        led: [0,1, 0.172,0]; lockedAngle: "-35,0,0"; turns: [0.069,1, 0.172,0]
        fittedTo: carrier // whose axes it uses: there z points to the butt
        tableAngles: "0,270,0"; mass: 0.1
        fittedAt: "-0.20,0,0.02"; homeAngles: "35,270,0"; handAngles: "0,270,0"
        Stretch { name: "Turning"; to: "-0.10,0,0.02"; turnsTo: "0,270,0"; byItself: true; time: 0.1 } // as far as the carrier runs meanwhile
        Stretch { name: "SlidingOut"; to: "-0.35,0,0.02"; jumpsTo: 0.2 }
        freeWhen: carrier.Off
        soundFallDown: "fallSteel"
        Lathe { axis: 0.02; profile: [-0.09,0, -0.09,0.045, -0.10,0.047, -0.10,0.058, -0.02,0.058, -0.02,0.029, 0.37,0.029, 0.38,0.02, 0.38,0] }
        Extrusion { width: 0.136; bevel: 0.008; round: 0.010 // locking lugs
            outline: [-0.090,0.006, -0.086,0.044, -0.044,0.044, -0.024,0.026, -0.026,-0.006, -0.074,-0.006] }
        Extrusion { width: 0.028; round: 0.008; outline: [-0.02,0.04, -0.02,0.07, 0.08,0.07, 0.10,0.04] } // runs in the carrier's cam track
        PiecePlate { id: extractor; at: "-0.03,-0.058,0.02"; endAngles: "0,0,12"; material: "parkerised"; width: 0.014; middle: -0.064; bevel: 0.003
            round: 0.003
            outline: [-0.112,0.010, -0.112,0.030, -0.050,0.033, -0.012,0.030, -0.012,0.010, -0.050,0.007] }
        FiringPin { id: striker; at: "0.36,0,0.02"; slidesBy: "-0.02,0,0"; from: -0.08; to: 0.41 }
    }

    ReturnSpring {
        id: spring; pusher: springSeat
    }

    GasPiston {
        id: piston
        pushes: 0.13
        mass: 0.08
        fittedAt: "-0.80,0,0.155"; stroke: Way { from: "-0.80,0,0.155"; to: "-0.725,0,0.155" }
        Stretch { to: "-1.30,0,0.155" }
        freeWhen: regulator.Off; pushedHomeWhen: !regulator.Off
        thrownOffWhen: bullet.leaves && piston.Sliding && piston.out > 0.6
        Lathe { material: "steel"; axis: 0.155
            profile: [-0.72,0, -0.72,0.040, -0.80,0.040, -0.80,0.030, -0.84,0.030, -0.84,0.044, -0.86,0.044, -0.86,0.036, -0.88,0.036, -0.88,0.044, -0.90,0.044,
                -0.90,0.036, -0.92,0.036, -0.92,0.044, -0.95,0.044, -0.95,0] }
    }
    SlidingPart { // pressed in, it turns out of its catch
        id: regulator
        mass: 0.05
        fittedAt: "-1.04,0,0.155"; handAngles: "90,0,0"
        Stretch { name: "Pressed"; to: "-1.025,0,0.155"; turnsTo: "90,0,0"; byItself: true }
        Stretch { to: "-1.20,0,0.155"; jumpsTo: 0.1 }
        latches: regulatorLatch
        thrownOffWhen: bullet.leaves && regulator.Sliding // half drawn, the gas blows it out
        soundUnlock: "screwClick"; soundHome: "screwIn"
        Lathe { material: "steel"; axis: 0.155; profile: [-0.97,0, -0.97,0.040, -1.05,0.040] }
        Lathe { axis: 0.155; flutes: 14; profile: [-1.05,0.05, -1.055,0.058, -1.11,0.058, -1.125,0.05, -1.13,0] }
        Block { material: "engraved"; width: 0.012; bevel: 0.001; corners: [-1.132,0.11, -1.12,0.20] } // slot for a rim
    }

    Toggle {
        id: selector
        position: "0.775,-0.1,-0.03"
        Notch { name: "Fire"; at: 22; when: stock.Open }
        Notch { name: "Safe"; at: 40; when: !carrier.FarBack && !carrier.Leaving }
        SafetyLever { down: 18 }
        TouchBox { position: "0.62,0.105,0.02"; size: "0.2,0.03,0.15" } // turned over, it is moved through the wall
    }

    Trigger {
        id: trigger; resets: 0.45
        position: "0.64,0,-0.07"; swings: [187,156]; blockedFraction: 0.16
        blockedWhen: selector.Safe; pushedBack: hammer.Fallen && hammer.back > 0.65 && hammer.back < 0.84
        pushedFraction: 0.61
        KalashnikovTrigger {}
    }

    Cases { flyOutForce: 3.5; maxRandomForce: 0.8 }
    ShellShot { from: "-0.45,0,0.02"; muzzle: "-3.275,0,0.02" }
    Feed {
        id: feed; face: "-0.10,0,0.02"
        ramp: "0.22,0,-0.03"; ejectsAt: 0.30; rampAngle: "0,8,0"; muzzleSpeed: 500
    }

    Hammer {
        id: hammer
        lockedWhen: !cover.Off || !hammer.Fallen || !(carrier.Closed || carrier.Off); blocked: selector.Safe
        position: "0.45,0,-0.07"; swings: [0,95]; firesFrom: 1
        strikesWhen: bolt.On; passedOverWhen: carrier.AlmostOut
        cam: [0.093,0, 0.2,27, 0.27,44.5, 0.3,60, 0.35,78, 0.4,88, 0.45,93, 0.53,94, 0.78,94, 0.84,87, 0.88,87, 1,93] // the carrier's underside
        Sear { state: Hammer.Disconnected; at: 86; when: !trigger.reset; part: backSear; sound: "soundOnBackCock" } // one shot a pull
        Sear { state: Hammer.Cocked; at: 80; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
        Extrusion { material: "steel"; width: 0.06; round: 0.01
            outline: [0.43,-0.095, 0.475,-0.095, 0.48,0.03, 0.455,0.058, 0.383,0.058, 0.383,0.0, 0.43,-0.025] }
        TouchBox { position: "0.43,0,0.035"; size: "0.12,0.197,0.08" } // a thumb reaches it over the wall
    }

    AmmoBox { position: "-1.0,-0.07,-1.6" }

    GameController {
        id: gun
        TakeApart {
            still: bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { brings: feed.Empty; shows: [carrier] }
            Step { brings: kitCase.Off; through: stock }
            Step { brings: cover.Off }
            Step { brings: spring.Off }
            Step { brings: carrier.Off && bolt.Off }
            Step { brings: regulator.Off && piston.Off; through: gasPort }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: piston.On && regulator.On; judgedWhen: regulator.On; through: gasPort }
            Step { brings: carrier.On && bolt.On }
            Step { brings: spring.On; shows: [carrier, spring] }
            Step { brings: cover.On }
            Step { brings: kitCase.On; through: stock }
            Step { brings: magazine.On }
        }
        SeeThrough { when: gun.detaching && regulator.Off && !piston.Off; edges: gasPort } // it can come out early, too
        SeeThrough { when: carrier.AlmostOut && hammer.Fallen; glass: [receiver, selector] } // one sees what stops the carrier
        SeeThrough { level: 1; glass: [receiver, grip, handguard, stock, magazine, cover] }
        SeeThrough { level: 2; edges: [barrel, gasPort, selector, carrier, bolt] }
    }
}
