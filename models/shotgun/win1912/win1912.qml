import Armourer

// 1230 mm from muzzle (x -3.10) to butt plate; the bore lies at z 0.10, the tube under it at -0.04, the breech at x 0.475.
ModelScene {
    cartridge: "12/70"

    RootDetail {
        id: receiver; material: "royalblue"
        showsRightSide: true // there is the ejection port
        // one smooth block without a hammer in sight
        Milled { // its lower edges are planed off, and so is its rear, toward the narrow wrist
            thickness: 0.045; nose: 100; corners: 0.02; bevel: 0.004; port: [0.485,0.04, 0.86]
            section: [0.056,-0.115, 0.0675,-0.104, 0.0735,-0.084, 0.0765,-0.050, 0.0780,-0.005, 0.0780,0.045, 0.0765,0.095, 0.0735,0.140, 0.0705,0.170]
            cuts: [1.24,0.0765,0, 1.24,0.0765,0.1, 1.475,0.063,0]
            outline: [0.28,-0.115, 0.28,0.1545, 0.93,0.1565, 1.20,0.1065, 1.40,0.0595, 1.462,0.0425, 1.475,-0.092, 1.40,-0.115]
        }
        // flat over the port, and from there it slants down to the wrist
        Loft { widths: [0.1448, 0.1448, 0.1448, 0.125]; oval: [1]; widest: 0; round: 0.1; bevel: 0.006
            top: [0.28,0.199, 0.93,0.200, 1.20,0.151, 1.40,0.104, 1.465,0.087]; bottom: [0.28,0.150, 0.93,0.152, 1.20,0.102, 1.40,0.055, 1.465,0.038] }
        Strip { width: 0.085; thickness: 0.024; round: 0.03; path: [1.452,0.05, 1.462,-0.083, 1.39,-0.102] }
        Block { material: "engraved"; width: 0.080; bevel: 0; corners: [0.425,-0.1158, 0.825,-0.11] } // open below, for the shells
        Extrusion { width: 0.085; outline: [0.285,-0.11, 0.285,-0.085, 0.42,-0.095, 0.42,-0.11] }
        Marking { text: "WINCHESTER"; x: 0.92; z: -0.04; y: 0.0765 }
        Marking { text: "MODEL 1912"; x: 0.92; z: -0.075; y: 0.0765 }
        Marking { text: "382 514"; x: 0.355; z: -0.070; y: -0.0765; height: 0.016 }

        Node {
            id: stock
            Loft { // with its pistol grip
                material: "wood"; widths: [0.128, 0.130, 0.142, 0.150, 0.156, 0.164, 0.170, 0.174, 0.178, 0.181, 0.183, 0.185]
                oval: [0.8, 0.95, 0.85, 0.85, 0.95, 1, 1, 0.95, 0.9, 0.85]
                top: [1.460,0.084, 1.63,0.002, 1.78,-0.024, 1.96,0.002, 3.02,-0.14]; round: 0.3
                bottom: [1.47,-0.09, 1.586,-0.159, 1.677,-0.435, 1.967,-0.317, 2.98,-0.76]
            }
            // butt plate
            Loft { material: "polymer"; widths: [0.187]; oval: [0.85]; bevel: 0.008; top: [3.01,-0.137, 3.05,-0.142]; bottom: [2.97,-0.756, 3.01,-0.772] }
        }
        Node { id: port; position: "0.90,-0.04,0.11"; angles: "50,340,0" } // shells fly along its z axis
        Node { id: outlet; position: "0.70,0,-0.30"; angles: "180,0,0" }   // out of the open receiver

        ShellLifter {
            id: lifter
            led: [0.30,0, 0.36,1, 0.80,1, 0.96,0]
            outlet: outlet; keptWhen: !(guard.Off && lifter.Loaded)
            openWhen: foreEnd.back > 0.93 // with the bolt behind the rounds
            takesWhen: foreEnd.back > 0.9 && barrel.On && magazineTube.On && cutoff.On
        }
    }

    Condition { id: emptied; when: lifter.Empty && tube.Empty }
    SlidingPart { // it takes magazine tube and fore-end along
        id: barrel
        mass: 1.2
        fittedAt: "-1.3,0,0.10"; handAngles: "0,0,0"; seatRadius: 0.25
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.3 } // its thread is cut away in part
        Stretch { to: "-1.47,0,0.10" }
        lockedWhen: barrel.On && !magazineTube.Forward
        covers: true; leavesWhen: foreEnd.Closed && emptied // with a shell in the way it only jerks
        soundUnlock: "screwClick"; soundHome: "latchHeavy"
        Lathe { axis: 0.10; profile: [0.30,0.05, 0.30,0.071, 0.10,0.070, -0.5,0.062, -1.4,0.056, -3.10,0.052, -3.10,0.046, -2.9,0.046] }
        Lathe { material: "steel"; axis: 0.10; profile: [0.47,0.054, 0.47,0.058, 0.30,0.060, 0.30,0.051] }
        // its extension, which closes the receiver
        Loft { material: "royalblue"; widths: [0.150]; oval: [0.45]; bevel: 0.005; top: [0.205,0.188, 0.277,0.190]; bottom: [0.205,-0.106, 0.277,-0.108] }
        Rod { material: "brass"; axis: 0.157; bevel: 0.003; from: -3.05; to: -3.075; radius: 0.010 } // bead
        Lathe { material: "engraved"; axis: 0.10; bevel: 0; profile: [-3.1015,0, -3.1015,0.046, -3.090,0.046] } // the bore
        Marking { text: "WINCHESTER REPEATING ARMS CO.  NEW HAVEN CONN."; x: -0.55; z: 0.10; y: 0.0695; height: 0.02 }
        Marking { text: "WINCHESTER - MODEL 12 - 12 GA. FULL"; x: -0.40; z: 0.105; y: -0.0705; height: 0.026 }
        Lathe { axis: -0.04; profile: [-1.16,0.065, -1.16,0.076, -1.22,0.076, -1.22,0.065, -1.16,0.065] } // band round the tube
        Extrusion { width: 0.045; bevel: 0.008; outline: [-1.155,0.02, -1.15,0.055, -1.23,0.055, -1.225,0.02] }
        // the fore-end turns with the tube, and so lets go of the bolt
        DrivenPoint { id: turning; by: !magazineTube.On; at: "-0.4,0,-0.04"; endAngles: "-90,0,0" }
    }

    SlidingPart {
        id: magazineTube
        fittedTo: barrel; captive: true; apart: "Forward"
        mass: 0.2
        fittedAt: "-0.4,0,-0.04"; handAngles: "0,0,0"
        Stretch { name: "Turning"; turnsTo: "-90,0,0"; byItself: true; time: 0.3 }
        Stretch { to: "-0.605,0,-0.04" }
        Stretch { name: "Forward"; to: "-0.62,0,-0.04"; jumpsTo: 1 }
        leavesWhen: tubeLock.Out
        handsTo: barrel; handsWhen: !barrel.On
        soundUnlock: "screwClick"; soundHome: "latchLight"
        Lathe { axis: -0.04; profile: [0.42,0.0575, 0.42,0.0635, -1.25,0.0635, -1.25,0.0] }
        Lathe { axis: -0.04; flutes: 28; depth: 0.003; profile: [-1.235,0.06, -1.24,0.072, -1.31,0.072, -1.325,0.06, -1.33,0] } // its cap
        Spring { from: 0.36; to: -1.22; axis: -0.04; radius: 0.045; wire: 0.009; turns: 34; pressedBy: tube.end }
        ShellTube {
            id: tube
            capacity: 5; firingWith: 4
            openWhen: foreEnd.back < 0.2 && !feed.Feeding && !lifter.Arriving && barrel.On && magazineTube.On
            heldBackWhen: foreEnd.back > 0.2
            keptWhen: !cutoff.Off; outlet: outlet
            restocksWhen: !feed.Chambered
        }
        SlideSwitch { // a pin through the cap, pushed across
            id: tubeLock
            lockedWhen: !magazineTube.On
            apartOpen: true
            position: "-1.285,0,-0.04"; slidesTo: "-1.285,0.03,-0.04"
            sounds: "latchLight"
            Pin { x: -1.285; z: -0.04; bevel: 0.005; radius: 0.016; from: -0.095; to: 0.075 }
            TouchBox { position: "-1.285,0,-0.04"; size: "0.13,0.20,0.15" }
        }
    }

    ForeEnd {
        id: foreEnd
        fittedTo: turning; apart: "On"
        mass: 0.3
        stroke: Way { from: "-0.64,0,-0.04"; to: "-0.16,0,-0.04" }
        sprungWhen: barrel.On && foreEnd.back < 0.05 && !foreEnd.held
        Catch { at: -0.20; when: lifter.Arriving }
        RearStop { at: -0.632; when: slideStop.Holding || !barrel.On || !magazineTube.On }
        RearStop { at: -0.54; when: tube.passing > 0 }
        fittedAt: "-0.64,0,-0.04"; Stretch { to: "-1.64,0,-0.04" }
        handsTo: barrel; handsWhen: !barrel.On
        Lathe { axis: -0.04; profile: [-0.26,0.066, -0.26,0.072, -1.06,0.072, -1.06,0.066] }
        // the only bar, on the left
        Extrusion { width: 0.012; middle: 0.071; bevel: 0.003; outline: [-0.28,-0.035, -0.28,0.005, 0.60,0.005, 0.66,0.03, 0.74,0.03, 0.74,-0.01, 0.62,-0.035] }
        Node {
            id: wood
            Lathe { // eighteen round grooves for the hand
                material: "wood"; axis: -0.04; bevel: 0.002
                profile: {
                    const points = [-0.27,0.066, -0.27,0.088, -0.278,0.096, -0.295,0.1005]
                    for (let x = -0.318; x > -0.99; x -= 0.038) points.push(x,0.1045, x - 0.005,0.0965, x - 0.011,0.0965, x - 0.016,0.1045, x - 0.027,0.1065)
                    return points.concat([-1.012,0.1005, -1.032,0.096, -1.04,0.088, -1.04,0.066])
                }
            }
        }
    }

    ShellBolt { // closed, its rear stands up in a step of the receiver's roof
        id: bolt; struckAt: 0.925
        mass: 0.25
        led: [0.12,0, 1,1]; ridesWhen: barrel.On; lockedAngle: "0,-3,0"; turns: [0,1, 0.12,0]
        fittedAt: "0.475,0,0.10"; unlocks: Way { from: "0.475,0,0.10"; to: "0.935,0,0.06" }
        Stretch { name: "Drawn"; to: "0.90,0,0.10"; fingerWay: "0.2,0,0" }
        Stretch { to: "0.90,0,-0.45"; fingerWay: "0.1,0,-0.55"; letGo: Stretch.Onward } // pushed forward, it goes in, not down again
        freeWhen: guard.Off && ejector.Off && cutoff.Off
        pushedHomeWhen: barrel.On // by the action bar's hook
        soundHome: "boltTurnDown"
        Lathe { material: "bright"; axis: 0.104; profile: [0.505,0, 0.505,0.056, 0.84,0.056, 0.84,0] }
        Extrusion { width: 0.090; bevel: 0.020; round: 0.02; outline: [0.72,0.05, 0.72,0.157, 0.825,0.155, 0.90,0.138, 0.93,0.122, 0.92,0.072] }
        Block { width: 0.012; middle: 0.056; bevel: 0.003; corners: [0.62,0.02, 0.74,0.08] } // in which the action bar's hook sits
        Block { material: "blued"; width: 0.010; middle: 0.052; bevel: 0.003; corners: [0.468,0.085, 0.60,0.115] } // left claw
    }

    BoltInCarrier { // no bolt, but the same: the fore-end turns it over the tube's mouth. Closed, it holds the shells
        id: cutoff
        mass: 0.03
        led: [0.1,0, 0.3,0.7]; ridesWhen: barrel.On
        fittedAt: "0.62,-0.058,-0.06"
        Stretch { name: "Turning"; turnsTo: "0,-8,0"; byItself: true; time: 0.1 }
        Stretch { to: "0.62,-0.058,-0.40"; letGo: Stretch.Onward }
        freeWhen: guard.Off && foreEnd.Closed; leavesWhen: lifter.Empty; fitsWhen: bolt.On
        sounds: "latchLight"
        Extrusion { material: "steel"; width: 0.010; middle: -0.058; bevel: 0.003; round: 0.01
            outline: [0.33,-0.075, 0.33,-0.045, 0.60,-0.035, 0.66,-0.045, 0.66,-0.08, 0.58,-0.085, 0.45,-0.10, 0.42,-0.08]
            slots: [0.625,-0.06, 0.625,-0.06, 0.018] }
        Pressed { material: "steel"; y: -0.063; line: [0.37,-0.060, 0.57,-0.058]; width: 0.014; out: 0.004; soft: 0.005 }
    }
    SlidingPart {
        id: ejector
        mass: 0.03
        fittedAt: "0.80,0.058,0.02"
        Stretch { name: "Tilting"; to: "0.83,0.048,0.02"; byItself: true; time: 0.1 }
        Stretch { to: "0.83,0.048,-0.40"; letGo: Stretch.Onward }
        freeWhen: guard.Off && foreEnd.Closed; fitsWhen: bolt.On
        soundHome: "latchLight"
        Extrusion { material: "steel"; width: 0.010; middle: 0.058; bevel: 0.003; round: 0.01
            outline: [0.66,0.0, 0.66,0.02, 0.88,0.045, 1.02,0.04, 1.02,0.0, 0.90,-0.015]; slots: [0.73,0.013, 0.82,0.019, 0.012] }
        Pin { material: "blued"; x: 0.92; z: 0.012; bevel: 0.002; radius: 0.010; from: 0.046; to: 0.067 } // its spring is riveted to it
        DrivenStrip { // the bolt presses its spring, as it comes back
            by: foreEnd.back; led: [0.2,0, 0.5,1]; at: "0.92,0.052,0.01"; homeAngles: "0,0,4"; endAngles: "0,0,10"
            width: 0.01; thickness: 0.006; path: [0.92,0.01, 1.02,0.02, 1.10,0.01]
        }
    }

    SlidingPart { // with lock and lifter
        id: guard; material: "royalblue"
        mass: 0.3
        fittedAt: "0.83,0,-0.10"; handAngles: "0,14,0"
        Stretch { name: "Hanging"; turnsTo: "0,14,0"; fingerWay: "0,0,-0.1"; letGo: Stretch.Home }
        Stretch { to: "0.87,0,-0.50"; letGo: Stretch.Onward }
        freeWhen: emptied; leavesWhen: guardScrew.Off && foreEnd.back < 0.47; fitsWhen: cutoff.On && bolt.On
        soundHome: "latchHeavy"
        Extrusion { width: 0.012; middle: 0.034; bothSides: true; bevel: 0.003
            outline: [0.83,-0.12, 0.83,-0.05, 0.92,-0.03, 1.12,-0.015, 1.33,-0.03, 1.40,-0.11] }
        Extrusion { width: 0.115; bevel: 0.010; round: 0.012; outline: [0.82,-0.130, 0.82,-0.105, 1.44,-0.098, 1.44,-0.116, 1.40,-0.130] }
        TouchBox { position: "1.17,0,-0.34"; size: "0.40,0.10,0.12" }
        // its bow, in one with it
        GuardBow { width: 0.078; thickness: 0.019; roots: [0.050, 0.050]
            line: [0.955,-0.112, 0.985,-0.200, 1.050,-0.280, 1.150,-0.312, 1.255,-0.298, 1.335,-0.230, 1.385,-0.112] }
        // the guard's broad front, for the safety
        Extrusion { width: 0.084; bevel: 0.012; round: 0.02; outline: [0.925,-0.11, 0.97,-0.165, 0.99,-0.22, 1.02,-0.22, 1.045,-0.11] }
        LifterPlate {
            id: lifterPlate; material: "blued"
            // its round belly
            Loft { widths: [0.064]; oval: [1]; widest: 1; bevel: 0.004; top: [0.490,-0.108, 0.80,-0.108]; bottom: [0.490,-0.118, 0.60,-0.121, 0.80,-0.118] }
        }
        Hammer { // nothing disconnects the trigger: held back, it fires as the action closes
            id: hammer
            touchable: false; position: "0.955,0,-0.07"; swings: [0,86]
            cam: [0.12,0, 0.22,22, 0.36,48, 0.55,66, 0.75,76, 1,80]
            carrierReachesWhen: guard.On
            strikesWhen: barrel.On && bolt.On
            Sear { state: Hammer.Cocked; at: 72; when: trigger.pulled < 0.51 }
            Sear { state: Hammer.UntilLocked; at: 72; when: foreEnd.back > 0.015 } // the slide stop's
            Extrusion { material: "steel"; width: 0.05; round: 0.01
                outline: [0.94,-0.09, 0.98,-0.09, 0.995,0.06, 0.985,0.135, 0.927,0.135, 0.927,0.06, 0.945,0.03] }
        }
        // its strut, on which the mainspring sits
        DrivenRod { id: strut; by: hammer.back; at: "1,0,-0.085"; slidesBy: "0.06,0,0"; profile: [0.985,0, 0.985,0.018, 1.0,0.018, 1.0,0.007, 1.14,0.007, 1.14,0] }
        Spring { from: 1.0; to: 1.18; axis: -0.085; radius: 0.014; wire: 0.006; turns: 12; pressedBy: strut }
        ShotgunTrigger {
            id: trigger; material: "blued"
            lockedWhen: guard.Off
            pinX: 1.26
            blockedWhen: safety.Safe
            pushedBack: !hammer.Cocked; pushedFraction: 0.1; pullsFromThere: true // only a cocked one presses it right forward
        }
        DrivenPlate {
            by: trigger.pulled; led: [0.1,1, 0.51,0]; at: "1.06,0,-0.06"; swings: [2,10]
            outline: [1.0,-0.06, 1.0,-0.04, 1.07,-0.045, 1.28,-0.066, 1.28,-0.082, 1.06,-0.07]
            Node { id: searTail; position: "1.17,0,-0.056" }
        }
        Pin { material: "steel"; x: 1.17; z: -0.024; radius: 0.006; length: 0.068 }
        Spring { position: "1.17,0,-0.056"; angles: "0,270,0"; from: 0; to: 0.028; radius: 0.010; wire: 0.004; turns: 4; pressedBy: searTail }
        SafetyButton {
            id: safety
            onlyForFiring: true
            lockedWhen: guard.Off || (safety.Fire && !hammer.Cocked) // it goes on only over a cocked hammer
            position: "1.0,-0.012,-0.152"; slidesTo: "1.0,0.012,-0.152"
            sounds: "latchLight"
            Pin { material: "blued"; x: 1.0; z: -0.152; radius: 0.018; from: -0.044; to: 0.044 }
            TouchBox { position: "1.0,0,-0.152"; size: "0.05,0.13,0.05" }
        }
        // the slide stop's spring
        LeafSpring { by: slideStop.Holding; bends: 5; width: 0.008; thickness: 0.006; middle: 0.044; round: 0.02; path: [1.24,-0.099, 1.10,-0.101, 0.96,-0.085] }
        Release { // Winchester's slide stop, a button behind the guard
            id: slideStop
            lockedWhen: guard.Off
            waitsWhen: !hammer.Fallen && guard.On && barrel.On && foreEnd.Closed; soundPressed: "latchLight"
            staysInWhen: hammer.Fallen || !guard.On || !barrel.On || !foreEnd.Closed
            position: "1.04,0.045,-0.08"; swings: [8,2]; angles: "0,2,0"
            Extrusion { width: 0.012; middle: 0.044; bevel: 0.003; round: 0.01
                outline: [0.83,-0.07, 0.83,-0.03, 1.04,-0.06, 1.46,-0.08, 1.46,-0.105, 1.41,-0.103, 1.04,-0.09] }
            Extrusion { width: 0.050; bevel: 0.012; round: 0.012
                outline: [1.438,-0.085, 1.440,-0.128, 1.452,-0.148, 1.474,-0.150, 1.480,-0.132, 1.472,-0.085] }
            TouchBox { position: "1.47,0,-0.15"; size: "0.10,0.14,0.08" }
        }
    }
    SlidingPart {
        id: guardScrew
        mass: 0.02; handAngles: "0,0,0"; seatRadius: 0.14
        fittedAt: "1.41,0,-0.12"
        Stretch { name: "Unscrewing"; to: "1.41,0,-0.17"; turnsTo: "0,0,1080"; byItself: true; time: 0.5 }
        Stretch { to: "1.41,0,-0.47"; letGo: Stretch.Onward }
        fitsWhen: guard.On
        sounds: "screw"
        Block { width: 0.03; bevel: 0.004; corners: [1.395,-0.125, 1.425,0.0] }
        // its head stands out, so that one finds it beside the button behind it
        Loft { material: "blued"; widths: [0.020, 0.042, 0.048, 0.042, 0.020]; oval: [0.2]; bevel: 0.006; top: [1.384,-0.118, 1.432,-0.118]
            bottom: [1.384,-0.154, 1.432,-0.154] }
        TouchBox { position: "1.38,0,-0.155"; size: "0.08,0.10,0.10" }
    }

    Cases { flyOutForce: 2.6; maxRandomForce: 0.5 }
    ShellShot { muzzle: "-3.10,0,0.10" }
    ShellFeed { id: feed; magazine: guard; ejectsAt: 0.90; reachesRoundsWhen: barrel.On; fallsOutWhen: bolt.Sliding || bolt.Off }
    LooseShells { tube: tube; lifter: lifter; takesCases: true; first: "-0.6,-0.08,-1.2" }

    GameController {
        TakeApart {
            still: bullet.Unfired
            Step { name: "unloaded"; brings: feed.Empty && tube.Empty && lifter.Empty; reaches: bolt.On; judgedWhen: !bullet.Unfired
                shows: [foreEnd, lifter, round22]; through: receiver }
            // forward, the bolt lets the barrel turn
            Step { name: "barrel off"; brings: tubeLock.Out && magazineTube.Forward && barrel.Off; shows: [foreEnd, tubeLock, magazineTube, barrel] }
            Step { brings: guardScrew.Off && guard.Off }
            Step { name: "bolt out"; brings: cutoff.Off && ejector.Off && bolt.Off; through: receiver }
        }
        PutTogether {
            still: bullet.Unfired && feed.Empty && emptied
            Step { name: "bolt in"; brings: bolt.On && cutoff.On && ejector.On; through: receiver }
            Step { brings: guard.On && guardScrew.On }
            Step { name: "barrel on"; brings: barrel.On && magazineTube.On && tubeLock.In }
        }
        SeeThrough { level: 1; glass: [receiver]; edges: [magazineTube] }
        SeeThrough { level: 2; glass: [magazineTube, guard]; edges: [foreEnd, wood, barrel, bolt, lifterPlate] }
    }
}
