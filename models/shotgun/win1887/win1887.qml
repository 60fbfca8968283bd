import Armourer

// 997 mm from muzzle (x -2.07) to butt plate; the bore lies at z 0.10, the tube under it at -0.04, the closed breech at x 0.475.
ModelScene {
    cartridge: "12/70"

    Condition { id: leverIn; when: !lever.Off && !lever.Drawn }
    RootDetail {
        id: receiver; centredAt: 0.35
        showsRightSide: true
        PinBore { of: leverPin }
        Pin { material: "engraved"; x: 1.02; z: -0.06; radius: 0.015; from: 0.07; to: 0.094; bothSides: true } // the holes of the carriers' screws
        // two deep cheeks, open above and below, between which the breech block rolls
        Moulded { // round toward the hand and over the breech block, flat where the barrel enters
            material: "casehardened"; hollow: -1; thickness: 0.022; round: 0.05; whole: true
            outline: [0.357,0.172, 0.357,0.181, 0.366,0.1815, 0.56,0.195, 0.70,0.207, 0.78,0.206, 0.84,0.190, 0.89,0.160, 0.95,0.118, 1.05,0.080, 1.185,0.052,
                1.212,0.036, 1.226,0.0, 1.222,-0.05, 1.203,-0.095, 1.170,-0.121, 1.02,-0.142, 0.86,-0.170, 0.70,-0.181, 0.53,-0.168, 0.366,-0.139, 0.357,-0.137,
                0.357,-0.128]
            fields: [
                { y: 0.093, edge: 0.008 },
                { y: [0.0780, 0.0885, 0.0945, 0.0955, 0.0940, 0.0905, 0.0855, 0.0790], edge: 0.010, soft: 0.004,
                    outline: [0.2,0.22, 0.2,-0.19, 1.35,-0.19, 1.35,0.22] } ]
        }
        Extrusion { width: 0.13; bevel: 0.006; outline: [0.365,0.02, 0.365,0.175, 0.47,0.180, 0.47,0.158, 0.40,0.155, 0.40,0.02] } // ring that holds the barrel
        Block { material: "casehardened"; width: 0.15; bevel: 0.004; corners: [0.362,-0.136, 0.455,-0.104] } // joins the cheeks under the magazine's mouth
        Extrusion { width: 0.13; bevel: 0.006; outline: [1.08,-0.125, 1.06,0.02, 1.10,0.060, 1.18,0.045, 1.18,-0.10] }
        // tang, let into the wood
        Extrusion { width: 0.06; bevel: 0.004; round: 0.01; outline: [1.12,0.064, 1.18,0.0545, 1.35,0.0225, 1.55,-0.010, 1.55,-0.03, 1.35,0.0, 1.12,0.03] }
        Marking { text: "W.R.A.Co."; x: 0.62; z: -0.055; y: -0.0925; height: 0.022 }
        Marking { text: "64 887"; x: 0.62; z: -0.055; y: 0.0925; height: 0.022 }

        Node { // with the magazine tube below, and the band that holds it
            id: barrel
            Lathe { axis: 0.10; profile: [0.47,0.048, 0.47,0.074, 0.10,0.074, -0.5,0.064, -1.4,0.056, -2.07,0.052, -2.07,0.046, -1.9,0.046] }
            Rod { material: "brass"; axis: 0.157; bevel: 0.003; from: -2.02; to: -2.045; radius: 0.010 } // bead
            Lathe { axis: -0.04; profile: [0.42,0.0555, 0.42,0.0625, -1.44,0.0625, -1.44,0.074, -1.50,0.074, -1.50,0.0625, -1.52,0.0625, -1.53,0.055, -1.53,0] }
            Block { width: 0.04; bevel: 0.008; corners: [-1.495,0.02, -1.445,0.055] }
            Lathe { material: "engraved"; axis: 0.10; bevel: 0; profile: [-2.0715,0, -2.0715,0.046, -2.060,0.046] } // the bore
            Marking { text: "WINCHESTER REPEATING ARMS CO.  NEW HAVEN CONN."; x: -0.75; z: 0.112; y: -0.0655 }
        }
        Node {
            id: wood; material: "wood"
            // one half of the fore-end on each side, screwed to the tube
            Loft { position: "0,-0.060,0"; widths: [0.055, 0.055, 0.045]; oval: [0.9]; widest: 0.6; bevel: 0.02; top: [0.372,0.045, -0.2,0.04, -0.83,0.02]
                bottom: [0.372,-0.105, -0.2,-0.11, -0.83,-0.095] }
            Loft { position: "0,0.060,0"; widths: [0.055, 0.055, 0.045]; oval: [0.9]; widest: 0.6; bevel: 0.02; top: [0.372,0.045, -0.2,0.04, -0.83,0.02]
                bottom: [0.372,-0.105, -0.2,-0.11, -0.83,-0.095] }
            Loft {
                widths: [0.13, 0.135, 0.14, 0.155, 0.17, 0.18]; oval: [0.8, 1, 1, 0.9, 0.85]
                top: [1.17,0.055, 1.55,-0.01, 1.80,-0.062, 2.05,-0.054, 2.88,-0.15]
                bottom: [1.15,-0.122, 1.35,-0.146, 1.55,-0.21, 1.74,-0.365, 1.83,-0.425, 1.90,-0.425, 1.98,-0.385, 2.09,-0.380, 2.84,-0.66]; round: 0.14
            }
            // butt plate
            Loft { material: "casehardened"; widths: [0.182]; oval: [0.85]; bevel: 0.008; top: [2.87,-0.148, 2.905,-0.153]
                bottom: [2.83,-0.657, 2.865,-0.672] }
        }
        Pin { x: -0.35; z: -0.02; radius: 0.016; length: 0.184 }
        // either screw goes into the side that is up, unless that has one
        PinHole { id: rightHole; position: "1.02,0,-0.06"; fitsWhen: rightCarrier.On && (!receiver.turnedOver || leftHole.Filled) }
        PinHole { id: leftHole; position: "1.02,0,-0.06"; fitsWhen: rightCarrier.On && (receiver.turnedOver || rightHole.Filled) }
        Node { id: port; position: "0.74,-0.02,0.24"; angles: "15,20,0" } // shells fly along its z axis, out of the top
        Node { id: outlet; position: "0.74,0,-0.40"; angles: "180,0,0" }  // out of the open receiver

        TubeMagazine {
            id: tube
            position: "0.43,0,-0.04" // base of the shell at its mouth
            capacity: 5; pitch: 0.29; firingWith: 4
            openWhen: action.back > 0.85 && feed.Empty && rightCarrier.On // with the bolt behind the rounds
            restocksWhen: action.Closed
            follower: Piece {
                id: follower
                position: "0.43,0,-0.04"
                Lathe { material: "steel"; axis: -0.04; profile: [0.43,0, 0.43,0.05, 0.33,0.052, 0.33,0.04, 0.41,0.04, 0.41,0] }
            }
            TouchBox { position: "0.44,0,-0.06"; size: "0.12,0.20,0.11" }
        }
        Spring { from: 0.36; to: -1.50; axis: -0.04; radius: 0.045; wire: 0.009; turns: 34; pressedBy: follower }

        Lifter { // the two carriers hold the shell between them
            id: lifter
            position: "0.80,0,-0.055"; liftsTo: "0.82,0,0.05"; liftedAngle: "0,9,0"
            capacity: 2; pitch: 0 // one more can be laid straight before the chamber
            firingWith: 1; startsWith: 2 // of which one is chambered
            led: [0.10,0, 0.35,1, 0.97,1]; raised: [0.6,0, 0.97,1]
            keptWhen: !lever.Off && rightCarrier.On; outlet: outlet
            openWhen: action.back > 0.85 && !feed.Chambered // with the bolt behind the rounds
            takesWhen: action.Closed // a closed lever lets the next one out of the tube
            TouchBox { position: "0.67,0,0.05"; size: "0.32,0.20,0.16" }
        }

        Carrier { // unseen: how far the lever has drawn the breech back
            id: action
            touchable: false; apart: "On"
            stroke: Way { from: "0.475,0,0.10"; to: "0.90,0,0.10" }
            thrownBackWhen: false
            FrontStop { on: cam; when: leverIn } RearStop { on: cam; when: leverIn }
            fittedAt: "0.475,0,0.10"; Stretch { to: "0.475,0,0.60" }
            soundFront: ""; soundBack: "soundDown"
        }
    }

    Win1887Lever { // finger lever and breech block are one piece
        id: lever; material: "casehardened"
        hand: "1.05,0,-0.42"; swingsWhen: leverPin.On && rightScrew.On && leftScrew.On
        tableAngles: "0,58,0"; mass: 0.5
        fittedAt: "0.60,0,-0.12"; handAngles: "0,58,0"; seatRadius: 0.25
        Stretch { name: "Open"; turnsTo: "0,58,0"; time: 0.5
            letGo: Stretch.Nearer; staysWhen: !leverPin.Off || !rightCarrier.Off // else nothing holds it up
            returnsWhen: rightCarrier.On || (rightCarrier.Off && leverPin.On) } // not past carriers that hang
        Stretch { name: "Drawn"; to: "0.60,0,-0.50"; when: rightCarrier.Off && leverPin.Off }
        // a carrier that has dropped stops it
        fitsWhen: hammerAxle.On; closesWhen: leverPin.On && ((rightScrew.On && leftScrew.On) || rightCarrier.Off); givesWay: 0.05
        pushedHomeWhen: lever.Open && lever.out < 0.08 && trigger.held // the finger there draws it shut
        soundUnlock: "boltTurnUp"; soundHome: "boltTurnDown"
        Node { id: cam; position: "0.475,0,0.312" } // its arc draws the breech back
        Extrusion { material: "steel"; width: 0.088; bevel: 0.008; round: 0.06
            outline: [0.478,-0.07, 0.478,0.165, 0.63,0.219, 0.787,0.231, 0.915,0.205, 0.925,0.165, 0.90,0.12, 0.875,-0.05, 0.80,-0.125, 0.56,-0.165] }
        Pressed { material: "steel"; y: 0.044; bothSides: true; round: 0.02; out: -0.008; soft: 0.004 // the carriers swing past it
            outline: [0.500,-0.080, 0.498,0.050, 0.63,0.050, 0.70,0.010, 0.875,0.010, 0.862,-0.045, 0.790,-0.095, 0.66,-0.082] }
        Extrusion { material: "steel"; width: 0.018; middle: 0.035; bothSides: true; bevel: 0.006; round: 0.02 // it stands on the lever with two cheeks
            outline: [0.52,-0.175, 0.52,-0.10, 0.84,-0.06, 0.880,-0.04, 0.895,-0.175] }
        Pin { material: "engraved"; x: 0.60; z: -0.12; bevel: 0; radius: 0.026; length: 0.0895 } // the hole of its pin
        Extrusion { width: 0.11; bevel: 0.012; round: 0.02
            outline: [0.49,-0.13, 0.50,-0.166, 0.54,-0.181, 0.62,-0.195, 0.70,-0.203, 0.80,-0.206, 0.88,-0.204, 0.92,-0.198, 0.93,-0.165, 0.64,-0.160] }
        // forged in one with it: the trigger's bow, and a loop for the fingers that lies close under the wrist
        Extrusion {
            width: 0.080; bevel: 0.017; round: 0.05
            outline: [0.79,-0.190, 0.80,-0.208, 0.875,-0.217, 0.902,-0.255, 0.935,-0.315, 1.00,-0.360, 1.09,-0.377, 1.18,-0.374, 1.26,-0.362, 1.26,-0.330,
                1.18,-0.341, 1.09,-0.343, 1.018,-0.328, 0.968,-0.290, 0.940,-0.235, 0.925,-0.190]
        }
        Extrusion {
            width: 0.080; bevel: 0.017; round: 0.06
            outline: [1.203,-0.345, 1.192,-0.245, 1.222,-0.168, 1.30,-0.146, 1.42,-0.166, 1.53,-0.212, 1.625,-0.285, 1.695,-0.375, 1.715,-0.440,
                1.700,-0.500, 1.650,-0.538, 1.56,-0.540, 1.45,-0.505, 1.35,-0.445, 1.26,-0.385]
            holes: [1.240,-0.325, 1.229,-0.250, 1.252,-0.200, 1.305,-0.182, 1.41,-0.201, 1.512,-0.243, 1.598,-0.310, 1.660,-0.392, 1.677,-0.444,
                1.665,-0.482, 1.632,-0.502, 1.565,-0.503, 1.465,-0.472, 1.370,-0.414, 1.290,-0.360]
        }
        TouchBox { position: "1.48,0,-0.34"; size: "0.34,0.08,0.14" } // the loop can be taken by its middle, too
        TouchBox { position: "1.07,0,-0.38"; size: "0.28,0.08,0.10" }
        Block { width: 0.010; middle: 0.050; bevel: 0.003; corners: [0.468,0.085, 0.62,0.115] } // a claw on either side
        Pin { material: "steel"; x: 0.56; z: 0.10; radius: 0.009; length: 0.114 }
        PiecePlate { id: extractor; at: "0.56,-0.05,0.1"; homeAngles: "0,0,0"; endAngles: "0,0,8"; width: 0.010; corners: [0.468,0.085, 0.62,0.115] }
        FiringPin { id: firingPin; at: "0.905,0,0.10"; slidesBy: "-0.02,0,0"; profile: [0.49,0, 0.49,0.008, 0.84,0.008, 0.84,0.012, 0.905,0.012, 0.905,0] }
    }

    DrawnPart { // a leaf in the lever's channel, which bears on the hammer's toe
        id: mainspring
        fittedTo: lever
        mass: 0.04
        fittedAt: "0.80,0,-0.15"; drawnTo: "1.10,0,-0.15"; letGo: Stretch.Onward
        freeWhen: lever.Open && lever.out > 0.7; leavesWhen: !lever.spins; fitsWhen: leverPin.On
        soundUnlock: "latchLight"; soundHome: "latchHeavy"
        // bent round on itself
        Strip { material: "spring"; width: 0.05; thickness: 0.012; round: 0.03; path: [0.88,-0.168, 0.70,-0.168, 0.665,-0.155, 0.70,-0.142] }
        DrivenStrip { // its upper leg is drawn up as the hammer goes back; an open lever takes it away from there
            by: hammer.back; when: mainspring.On && lever.out < 0.12; at: "0.70,0,-0.142"; swings: [12,4]
            width: 0.05; thickness: 0.012; path: [0.70,-0.142, 0.84,-0.142, 0.955,-0.135]
            DrivenStrip { // the link hooks over the hammer's toe
                follows: hammerToe; followsWhen: mainspring.On && lever.out < 0.12; at: "0.955,0,-0.135"; homeAngles: "0,70,0"; angles: "0,28,0"
                material: "steel"; width: 0.03; thickness: 0.014; path: [0.951,-0.142, 0.978,-0.092]
            }
        }
        TouchBox { position: "0.92,0,-0.13"; size: "0.32,0.14,0.17" }
    }

    LoosePin {
        id: leverPin; x: 0.60; z: -0.12; r: 0.024; head: r; half: -0.088
        leavesWhen: mainspring.Off && !lever.spins; fitsWhen: leverIn
    }

    component SideScrew: AnyHolePart { // one on each side: it turns home by itself
        holes: [rightHole, leftHole]; mass: 0.02; seatRadius: 0.12; leavesWhen: !lever.spins
        handAngles: "90,0,0"; tableAngles: "90,0,0"
        sounds: "screw"
    }
    SideScrew {
        id: rightScrew; hole: rightHole; fittedAt: "1.02,0,-0.06"
        Stretch { name: "Unscrewing"; to: "1.02,-0.22,-0.06"; turnsTo: "0,1080,0"; byItself: true; time: 0.6 }
        Pin { material: "blued"; x: 1.02; z: -0.06; profile: [-0.101,0, -0.101,0.024, -0.088,0.026, -0.088,0.013, -0.05,0.013, -0.05,0] }
        Marking { line: [1.004,-0.072, 1.036,-0.048]; y: -0.102; material: "engraved" }
        TouchBox { position: "1.02,-0.075,-0.06"; size: "0.11,0.07,0.11" }
    }
    SideScrew {
        id: leftScrew; hole: leftHole
        fittedAt: "1.02,0,-0.06"
        Stretch { name: "Unscrewing"; to: "1.02,0.22,-0.06"; turnsTo: "0,1080,0"; byItself: true; time: 0.6 }
        Pin { material: "steel"; x: 1.02; z: -0.06; profile: [0.05,0, 0.05,0.013, 0.088,0.013, 0.088,0.026, 0.101,0.024, 0.101,0] }
        Marking { line: [1.004,-0.072, 1.036,-0.048]; y: 0.102; material: "engraved" }
        TouchBox { position: "1.02,0.075,-0.06"; size: "0.11,0.07,0.11" }
    }

    component ShellCarrier: Driven { // one on either side
        property real side: 1
        by: lifter.lift; when: rightCarrier.On; material: "steel"
        position: "1.02,0,-0.06"; swings: [0,10]
        Extrusion { width: 0.010; middle: 0.052 * side; bevel: 0.003; round: 0.02
            outline: [1.06,-0.09, 1.06,-0.03, 0.98,-0.02, 0.86,-0.07, 0.50,-0.07, 0.46,-0.10, 0.50,-0.125, 0.98,-0.115] }
        Pin { material: "engraved"; x: 1.02; z: -0.06; bevel: 0; radius: 0.014; from: 0.046 * side; to: 0.058 * side } // the screw's hole
        Pressed { y: 0.047 * side; line: [0.55,-0.090, 0.84,-0.090]; width: 0.014; out: -0.003; soft: 0.003 }
        Pressed { y: 0.057 * side; line: [0.55,-0.098, 0.84,-0.098, 0.94,-0.070]; width: 0.022; round: 0.1; out: 0.004; soft: 0.005 } // stiffened by a rib
        Block { width: 0.022; middle: 0.040 * side; bevel: 0.003; corners: [0.50,-0.122, 0.82,-0.110] } // lip under the shell
        DrivenPlate { // keeps it down
            by: lifter.lift; when: rightCarrier.On; at: "1.02,0,-0.06"; swings: [10,6]
            material: "spring"; width: 0.006; middle: 0.052 * side; bevel: 0.001; round: 0.01
            outline: [1.05,-0.085, 1.05,-0.035, 0.99,-0.035, 0.96,-0.085, 0.52,-0.09, 0.52,-0.105, 0.98,-0.105]
        }
    }
    SlidingPart {
        id: rightCarrier
        mass: 0.06; fittedAt: "1.02,0,-0.06"; seatRadius: 0.3
        Stretch { name: "Hanging"; turnsTo: "0,-12,0"; byItself: true }
        Stretch { to: "1.42,0,-0.46" }
        freeWhen: lever.Open && lever.out > 0.76; leavesWhen: rightScrew.Off && leftScrew.Off && lifter.Empty && tube.Empty
        soundHome: "latchLight"; soundFallDown: "fallSteelLight"
        ShellCarrier { side: -1 }
        TouchBox { position: "0.70,0,-0.10"; size: "0.50,0.12,0.08" }
    }
    SlidingPart { // comes along with the right one, slips off that once it lies on the table, and joins it again in the hand
        id: leftCarrier
        fittedTo: rightCarrier; handsTo: rightCarrier
        pushedOutWhen: rightCarrier.Off && !rightCarrier.held; pushedHomeWhen: rightCarrier.held || !rightCarrier.Off; refitsWhen: rightCarrier.held
        mass: 0.06; fittedAt: "1.02,0,-0.06"
        Stretch { to: "1.02,0,0.10"; letGo: Stretch.Onward }
        soundFallDown: "fallSteelLight"
        ShellCarrier {}
    }

    DrawnPart {
        id: hammerAxle
        mass: 0.1
        fittedAt: "1.00,0,-0.06"; drawnTo: "1.00,0,-0.55"; handAngles: "0,0,0"
        freeWhen: lever.Off
        soundHome: "latchHeavy"; soundFallDown: "fallSteel"
        Pin { material: "steel"; x: 1.00; z: -0.06; radius: 0.018; length: 0.09 }
        Block { visible: false; width: 0.09; corners: [0.89,-0.10, 1.072,0.201] } // what lies on the table
        Hammer {
            id: hammer
            position: "1.00,0,-0.06"; swings: [0,66]
            handsTo: hammerAxle; handsWhen: lever.Off; lockedWhen: lever.spins
            cam: [0.05,0, 0.5,52, 1,62]
            carrierReachesWhen: leverIn
            strikesWhen: mainspring.On && leverPin.On; sprungWhen: mainspring.On
            Sear { state: Hammer.HalfCocked; at: 14; when: trigger.pulled < 0.83 && hammer.back > 0.1 } // only once it has been raised
            Sear { state: Hammer.Cocked; at: 37; when: trigger.pulled < 0.83 || !hammerAxle.On }
            Extrusion { width: 0.070; bevel: 0.006; round: 0.03
                outline: [0.963,-0.1, 0.950,0.030, 0.891,0.087, 0.900,0.140, 0.925,0.154, 0.965,0.152, 1.000,0.166, 1.030,0.195, 1.060,0.219, 1.095,0.230,
                    1.120,0.226, 1.118,0.212, 1.088,0.196, 1.064,0.168, 1.052,0.130, 1.046,-0.028, 1.029,-0.1] }
            HammerSpur { wide: 0.094; thick: 0.020; lean: 0.004; line: [1.034,0.199, 1.060,0.2195, 1.095,0.2305, 1.120,0.2265] }
            Node { id: hammerToe; position: "0.975,0,-0.098" }
        }
    }
    Trigger {
        id: trigger
        lockedWhen: lever.spins
        position: "1.11,0,-0.095"; swings: [187,167]
        blockedWhen: !action.Closed || hammer.HalfCocked; blockedFraction: 0.15
        pushedBack: hammer.back; pushedFraction: 0.3; pullsFromThere: true // its nose rides on the hammer
        Extrusion { width: 0.035; bevel: 0.01; round: 0.02
            outline: [1.095,-0.095, 1.13,-0.095, 1.128,-0.17, 1.11,-0.22, 1.075,-0.272, 1.06,-0.264, 1.08,-0.21, 1.092,-0.155] }
    }

    LeafSpring { by: trigger.pulled; bends: 10; width: 0.03; thickness: 0.006; round: 0.02
        path: [1.20,-0.085, 1.16,-0.115, 1.128,-0.122] } // the trigger's spring

    Cases { flyOutForce: 2.2; maxRandomForce: 0.5 }
    ShellShot { muzzle: "-2.07,0,0.10" }
    Feed {
        id: feed; face: "0.475,0,0.10"; risesEarly: true
        magazine: rightCarrier; stack: lifter
        lips: "0.82,0,0.05"; ramp: "0.70,0,0.07"; ejectsAt: 0.86
        lipsAngle: "0,9,0"; rampAngle: "0,7,0"; ejectAngle: "0,20,0"
        reachesRoundsWhen: !lever.Off
        muzzleSpeed: 500
    }
    LooseShells { // through the open top: forward into the tube, or straight down onto the carriers
        tube: tube; lifter: lifter
        mouth: "0.43,0,-0.04"; door: "0.76,0,0.02"; below: "0.76,0,0.48"; lies: "0.80,0,-0.055"; window: "1.14,0,0.36"; letGo: Stretch.Onward
        first: "-0.9,-0.08,-1.6"
    }

    Noise { id: farewell; plays: "hastaLaVista"; when: lever.swung && !feed.Empty; onlyWhen: gun.firing && !gun.inSlowMotion; chance: 0.2 }
    Noise { plays: "baby"; when: farewell.heard && hammer.Fallen; after: 1 }

    GameController {
        id: gun
        TakeApart {
            Step { name: "unloaded"; reaches: feed.Empty && tube.Empty && lifter.Empty; judgedWhen: !bullet.Unfired; ignores: [rightScrew, leftScrew]
                shows: [lever, lifter, round22]; through: receiver }
            Step { name: "carriers out"; brings: rightScrew.Off && leftScrew.Off && rightCarrier.Off; ignores: [mainspring, leverPin]
                shows: [rightScrew, leftScrew, rightCarrier, leftCarrier]; through: receiver }
            Step { name: "lever off"; brings: mainspring.Off && leverPin.Off && lever.Off }
            Step { brings: hammerAxle.Off }
        }
        PutTogether {
            Step { brings: hammerAxle.On }
            Step { name: "lever on"; brings: !lever.Off && leverPin.On && mainspring.On }
            Step { name: "carriers in"; brings: rightCarrier.On && rightScrew.On && leftScrew.On; shows: [rightCarrier, leftCarrier, rightScrew, leftScrew]
                through: receiver }
        }
        SeeThrough { level: 1; glass: [receiver]; edges: [wood] }
        SeeThrough { level: 2; glass: wood; edges: [barrel, lever, rightCarrier, leftCarrier] }
    }
}
