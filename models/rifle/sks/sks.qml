import Armourer

// 1020 mm from muzzle (x -3.10) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.50.
ModelScene {
    cartridge: "7.62x39"; material: "nitrided"
    RootDetail {
        id: receiver
        showsRightSide: true // there are handle and ejection port
        Node {
            id: body
            Block { width: 0.018; middle: 0.080; bevel: 0.006; round: 0.02; corners: [-0.64,-0.09, 0.62,0.065] }
            Extrusion { width: 0.018; middle: -0.080; bevel: 0.006; round: 0.02
                outline: [-0.64,-0.09, -0.64,0.065, -0.48,0.065, -0.46,0.035, 0.42,0.035, 0.44,0.065, 0.62,0.065, 0.62,-0.09] }
            Loft { oval: [0.7]; widest: 0.3; widths: [0.168]; round: 0.02; bevel: 0.006; top: [-0.69,0.132, -0.52,0.132]; bottom: [-0.69,-0.08, -0.52,-0.08] }
            Extrusion { width: 0.15; bevel: 0.012; round: 0.02; outline: [0.60,-0.09, 0.60,0.075, 0.66,0.07, 0.72,0.0, 0.72,-0.09] }
        }
        Node {
            id: barrel
            Lathe { profile: [-0.51,0.030, -0.51,0.066, -0.74,0.066, -0.80,0.054, -2.0,0.046, -3.10,0.038, -3.10,0.020] }
            // gas block
            Lathe { profile: [-2.21,0.040, -2.21,0.058, -2.03,0.058, -2.03,0.040] }
            Lathe { axis: 0.10; profile: [-2.01,0.04, -2.01,0.052, -2.13,0.052, -2.16,0.040, -2.16,0] }
            Extrusion { width: 0.066; bevel: 0.006; round: 0.008; outline: [-2.20,0.0, -2.18,0.05, -2.14,0.10, -2.04,0.10, -2.04,0.0] }
            // front sight, with the ears of its guard
            HoodedSight { x: -2.960; ring: 0.166; collar: 0.056 }
            // the bayonet's hinge
            Extrusion { width: 0.046; bevel: 0.008; round: 0.030
                outline: [-2.880,-0.020, -2.865,-0.085, -2.845,-0.152, -2.755,-0.152, -2.735,-0.085, -2.700,-0.020] }
            // rear sight
            Extrusion { width: 0.12; bevel: 0.012; round: 0.015
                outline: [-0.985,-0.02, -0.985,0.125, -0.96,0.142, -0.90,0.142, -0.72,0.150, -0.64,0.125, -0.64,-0.02] }
            TangentSight { hinge: -0.965; notch: -0.65; z: 0.142; rise: 0.008 }
        }
        Node { id: port; position: "-0.26,-0.05,0.10"; angles: "25,304,0" } // cases fly along its z axis
        Node { id: outlet; position: "-0.28,-0.05,-0.50"; angles: "180,0,0" } // out of the open magazine

        BoltCatchPlate { // an empty magazine's follower lifts it
            id: boltCatch; touchable: false; liftedWhen: rounds.Empty && magazineCover.On && !feed.Feeding; at: "0.0,0.03,-0.08"; slidesBy: "0,0,0.035"
            bevel: 0.004; corners: [-0.03,-0.12, 0.03,-0.06]
        }
        Driven { // a lever at the receiver's rear right: turned up, its pin slides out of the cover
            by: coverLock.Open
            position: "0.57,-0.09,0.035"; slidesTo: "0.57,-0.14,0.035"
            Toggle {
                id: coverLock
                lockedWhen: !cover.On || carrier.fliesBack
                position: "0.57,-0.09,0.035"; apart: "Open"; clicksAt: 0.2
                Notch { name: "Closed"; at: 50 }
                Notch { name: "Open"; at: 140 }
                soundToggle: "latchLight"
                Extrusion { width: 0.016; middle: -0.114; bevel: 0.004; round: 0.012
                    outline: [0.545,0.015, 0.545,0.06, 0.595,0.06, 0.61,-0.01, 0.60,-0.07, 0.57,-0.07] }
                Extrusion { width: 0.03; middle: -0.120; bevel: 0.004; round: 0.008; outline: [0.57,-0.075, 0.565,-0.05, 0.605,-0.05, 0.60,-0.075] }
                Pin { x: 0.57; z: 0.035; bevel: 0.006; radius: 0.020; from: -0.126; to: 0.102 }
                TouchBox { position: "0.58,0.03,-0.01"; size: "0.10,0.31,0.15" } // from the left its pin is turned
            }
        }
        Toggle { // a lever beside the rear sight: turned up, it lets the gas tube go; with that off, it turns on and lets the pusher out
            id: tubeLock
            position: "-0.93,-0.06,0.09"; apart: "Open"
            Notch { name: "Closed"; at: 130; when: tubeLock.Closed || (!gasTube.Raised && !gasTube.Sliding && !pusher.Sliding) }
            Notch { name: "Open"; at: 50; when: !pusher.Sliding }
            Notch { name: "Released"; at: 15; when: gun.firing && gasTube.Off; heldOnlyWhen: pusher.On } // back home, that turns it back
            soundToggle: "latchLight"
            Extrusion { width: 0.014; middle: -0.072; bevel: 0.004; round: 0.012; outline: [-0.95,0.07, -0.95,0.115, -0.80,0.105, -0.77,0.09, -0.80,0.075] }
            Pin { x: -0.93; z: 0.09; radius: 0.022; from: -0.08; to: 0.072 }
            TouchBox { position: "-0.86,0,0.09"; size: "0.20,0.2,0.09" }
        }
        Toggle { // it folds back under the barrel
            id: bayonet
            position: "-2.80,0,-0.11"; passes: true; clicksAt: [0.06, 0.8, 0.15][notch] // let go on its way, it stands half open
            Notch { name: "Folded"; at: 10; when: !stock.Tilted && !stock.Sliding }
            Notch { name: "Halfway"; at: 100 }
            Notch { name: "Open"; at: 190; when: !ramrod.Drawn && !ramrod.Sliding }
            soundToggle: "latchHeavy"
            Extrusion { width: 0.074; bevel: 0.010; round: 0.036; outline: [-2.845,-0.153, -2.845,-0.068, -2.72,-0.075, -2.72,-0.153] }
            Pin { x: -2.800; z: -0.110; bevel: 0.005; radius: 0.022; length: 0.092 } // turns on this
            Driven { // its handle, on a spring: it locks over the hinge at either end
                id: bayonetLatch
                by: bayonet.notchesTurned; led: [0,0, 0.06,1, 1.9,1, 2,0]
                position: "-2.70,0,-0.11"; slidesTo: "-2.67,0,-0.11"
                Loft { oval: [0.7]; widths: [0.068, 0.06]; round: 0.01; top: [-2.745,-0.073, -2.54,-0.075]; bottom: [-2.745,-0.155, -2.54,-0.158] }
            }
            Extrusion { material: "parkerised"; width: 0.034; bevel: 0.014
                outline: [-2.62,-0.152, -2.62,-0.076, -1.66,-0.078, -1.48,-0.10, -1.62,-0.14, -1.72,-0.15] }
            // its fuller
            Pressed { material: "parkerised"; y: 0.017; bothSides: true; line: [-2.50,-0.114, -1.74,-0.114]; width: 0.018; out: -0.006; soft: 0.008 }
        }
    }

    // --- below the receiver ---

    SlidingPart { // wood and butt plate; in firing mode it comes off when all else below the receiver is out
        id: stock
        onlyForFiring: true
        mass: 1.2
        fittedAt: "-1.75,0,-0.10"; handAngles: "0,6,0" // its butt swings down first
        Stretch { name: "Tilted"; turnsTo: "0,6,0" }
        Stretch { to: "-1.73,0,-0.31" }
        freeWhen: triggerHousing.Off && magazineBox.Off && (ramrod.Off || ramrod.Sliding) && !bayonet.Folded
        soundFallDown: "fallWood"
        Loft {
            material: "birch"; round: 0.06; widest: 0.75; oval: [0.8, 0.8, 0.8, 0.75, 0.7, 0.9, 0.8]
            widths: [0.165, 0.185, 0.20, 0.21, 0.21, 0.165, 0.175, 0.19]
            top: [-1.78,0.005, -0.72,0.012, -0.66,-0.016, 0.60,-0.016, 0.69,-0.012, 0.77,-0.030, 0.85,-0.070, 0.93,-0.098, 1.02,-0.102, 1.12,-0.075,
                1.22,-0.062,
                1.985,-0.130]
            bottom: [-1.78,-0.138, -1.20,-0.150, -0.70,-0.182, -0.54,-0.205, 0.58,-0.210, 0.70,-0.235, 0.80,-0.29, 0.88,-0.335, 0.95,-0.345, 1.02,-0.325,
                1.12,-0.335, 1.985,-0.672]
        }
        Loft { oval: [0.75]; widths: [0.195]; round: 0.02; bevel: 0.006; top: [1.982,-0.126, 2.002,-0.132]; bottom: [1.982,-0.674, 2.002,-0.674] } // butt plate
        // ferrule
        Loft { widest: 0.75; oval: [0.8]; widths: [0.162, 0.172, 0.174]; round: 0.03; bevel: 0.010; top: [-1.850,0.000, -1.825,0.009, -1.760,0.011]
            bottom: [-1.850,-0.132, -1.825,-0.141, -1.760,-0.145] }
        WoodStamp { at: "1.55,-0.096,-0.24"; letters: "Т" }
        SlingSwivel { x: 1.54; z: -0.50 }
        Pin { x: -0.60; z: -0.085; radius: 0.022; length: 0.212 } // takes the recoil
    // behind the kit case
    DrivenRod { id: kitSpring; follows: kitCase; at: "1.48,0,-0.35"; slidesFrom: "1.68,0,-0.35"; slidesTo: "1.40,0,-0.35"; from: 1.465
        to: 1.48; radius: 0.035 }
    Spring { from: 1.465; to: 1.28; axis: -0.35; radius: 0.026; wire: 0.007; turns: 9; pressedBy: kitSpring }
    // the kit case's lid
    DrivenPlate { id: trapLid; by: kitCase.Between; material: "blued"; bevel: 0.004; round: 0.008; at: "1.992,0,-0.28"; swings: [100,20]
        width: 0.13; corners: [1.988,-0.42, 2.005,-0.28] }
    }
    SlidingPart {
        id: magazineBox
        onlyForFiring: true
        mass: 0.12
        fittedAt: "-0.49,0,-0.12"; handAngles: "0,14,0"
        Stretch { name: "Tilted"; turnsTo: "0,14,0" }
        Stretch { to: "-0.47,0,-0.40" }
        leavesWhen: triggerHousing.Off && rounds.Empty; fitsWhen: stock.On
        sounds: "steelMagazine"
        Extrusion { width: 0.010; middle: 0.052; bothSides: true; bevel: 0.003; outline: [-0.49,-0.09, -0.50,-0.17, -0.10,-0.17, -0.10,-0.09] }
    TopLoadedStack {
        id: rounds
        position: "-0.15,0,-0.075" // base of the top round
        capacity: 10; firingWith: 9; startsWith: 2; pitch: 0.0285; side: 0.026; bend: 2.4 // one of these goes on into the chamber
        keptWhen: magazineCover.out < 0.5; outlet: outlet
        openWhen: carrier.back > 0.85 // with the bolt behind the rounds
        follower: Piece {
            position: "-0.15,0,-0.075"
            Extrusion { material: "steel"; width: 0.07; bevel: 0.003; round: 0.006
                outline: [-0.43,-0.092, -0.40,-0.081, -0.14,-0.081, -0.13,-0.100, -0.15,-0.089] }
            Node { id: underFollower; position: "-0.29,0,-0.108" }
        }
        TouchBox { position: "-0.29,0,-0.02"; size: "0.28,0.1,0.12" }
    }
    DrivenStrip { // the lever that lifts the follower, on its leaf spring
        follows: underFollower; at: "-0.48,0,-0.18"; swings: [60,130]; angles: "0,69,0"
        material: "steel"; width: 0.045; path: [-0.48,-0.18, -0.40,-0.15, -0.29,-0.115]
        Strip { material: "spring"; width: 0.025; thickness: 0.006; round: 0.04; path: [-0.47,-0.195, -0.38,-0.175, -0.31,-0.13] }
    }

    }
    SlidingPart { // the magazine's floor: let down, it lets the rounds fall out
        id: magazineCover
        captive: true; apart: "Open"; fittedTo: magazineBox; closesWhen: triggerHousing.On // whose front end holds it
        handsTo: magazineBox; handsWhen: magazineBox.Off
        fittedAt: "-0.47,0,-0.20"; homeAngles: "0,20,0"; handAngles: "0,80,0"
        Stretch { name: "Open"; turnsTo: "0,80,0"; letGo: Stretch.OuterEnd; staysWhen: rounds.Empty && magazineCover.out > 0.1
            returnsWhen: rounds.Empty || magazineCover.out < 0.5 } // falling rounds keep it open
        latches: [magazineCatch]; sounds: "latchHeavy"
        Loft {
            oval: [0.14]; widths: [0.112, 0.125, 0.125]; top: [-0.535,-0.16, -0.06,-0.16]
            bottom: [-0.535,-0.200, -0.534,-0.222, -0.529,-0.240, -0.518,-0.254, -0.502,-0.264, -0.480,-0.272, -0.20,-0.388, -0.170,-0.398, -0.140,-0.402,
                -0.112,-0.398, -0.088,-0.384, -0.070,-0.360, -0.060,-0.325]
        }
        Pressed { y: 0.062; bothSides: true; round: 0.03; outline: [-0.480,-0.196, -0.480,-0.238, -0.200,-0.352, -0.135,-0.364, -0.095,-0.330, -0.095,-0.196]
            out: 0.016; soft: 0.024 }
    }
    SlidingPart { // hammer, trigger and sears; when firing it comes out on safe
        id: triggerHousing
        onlyForFiring: true
        mass: 0.25
        fittedAt: "-0.04,0,-0.16"; handAngles: "0,16,0" // it hooks in at its front
        Stretch { name: "Tilted"; turnsTo: "0,16,0" }
        Stretch { to: "-0.01,0,-0.41" }
        lockedWhen: triggerHousing.On && !carrier.Off
        covers: true; leavesWhen: safety.Safe && !magazineCover.On; fitsWhen: magazineBox.On
        latches: [housingLatch]; sounds: "latchHeavy"
        Extrusion { width: 0.01; middle: 0.045; bothSides: true; bevel: 0.003; outline: [0.0,-0.18, 0.0,-0.07, 0.48,-0.07, 0.56,-0.18] }
        Extrusion { width: 0.10; bevel: 0.003; round: 0.015; outline: [-0.04,-0.215, -0.04,-0.175, 0.60,-0.185, 0.62,-0.225] }
        Extrusion { // its guard, milled in one with it
            width: 0.066; bevel: 0.010; round: 0.05
            outline: [-0.03,-0.19, 0.61,-0.20, 0.60,-0.24, 0.54,-0.262, 0.44,-0.372, 0.35,-0.395, 0.11,-0.395, 0.035,-0.34, 0.015,-0.25, -0.03,-0.225]
            holes: [0.055,-0.218, 0.505,-0.222, 0.42,-0.335, 0.34,-0.362, 0.12,-0.362, 0.07,-0.325]
        }
        // at the guard's rear end
        PiecePlate { id: housingLatch; at: "0.6,0,-0.19"; slidesBy: "-0.025,0,0"; material: "steel"; width: 0.05
            outline: [0.56,-0.178, 0.58,-0.15, 0.63,-0.15, 0.64,-0.165, 0.60,-0.178] }
        Node { Spring { from: 0.56; to: 0.49; axis: -0.164; radius: 0.011; wire: 0.004; turns: 7; pressedBy: housingLatch } }
        PiecePlate { id: magazineCatch; at: "-0.03,0,-0.18"; swings: [40,52]; angles: "0,40,0"; width: 0.04
            outline: [-0.06,-0.30, -0.055,-0.18, -0.01,-0.18, 0.0,-0.25, -0.035,-0.31] }
        Toggle { // turned up behind the trigger, it stands in its way
            id: safety
            lockedWhen: trigger.held || !triggerHousing.On
            position: "0.47,0,-0.20"; apart: "Safe"
            Notch { name: "Fire"; at: 20 }
            Notch { name: "Safe"; at: 75 }
            Extrusion { width: 0.03; bevel: 0.006; round: 0.01; outline: [0.455,-0.215, 0.47,-0.19, 0.54,-0.232, 0.553,-0.260, 0.533,-0.264] }
            TouchBox { position: "0.53,0,-0.255"; size: "0.12,0.08,0.10" }
        }
        // its detent gives way between the notches
        DrivenPlate { by: safety.notchesTurned; led: [0,0, 0.5,1, 1,0]; at: "0.46,0,-0.17"; slidesBy: "0,0,0.013"; width: 0.018; corners: [0.452,-0.19, 0.47,-0.12] }
        BladeTrigger {
            id: trigger; x: 0.311; top: -0.16; tip: -0.345; resets: 0.1
            lockedWhen: carrier.Off || safety.held
            blockedWhen: safety.Safe; blockedFraction: 0.25
        }
        RearSearLock {
            id: lock
            carrierReachesWhen: triggerHousing.On && bolt.On
        }
    }
    PoppingCase {
        id: kitCase
        fittedTo: stock; fitsWhen: stock.On
        home: "1.48,0,-0.35"
        Lathe { axis: -0.35; profile: [1.48,0, 1.48,0.05, 1.92,0.05, 1.92,0.052, 1.97,0.052, 1.97,0] }
    }
    SlidingPart {
        id: ramrod
        mass: 0.06
        fittedAt: "-2.0,0,-0.062"
        Stretch { name: "Drawn"; to: "-2.12,0,-0.062" } // its head leaves the catch
        Stretch { // out of the wood, and not back into one that hangs
            to: "-2.9,0,-0.062"; returnsWhen: !stock.Between || ramrod.out > 0.1
        }
        lockedWhen: bayonet.held; freeWhen: !bayonet.Open
        latches: [rodHead]; sounds: "latchLight"
        soundIn: "rodIn"; soundOut: "rodOut"
        Rod { material: "steel"; axis: -0.062; from: -2.92; to: -1.0; radius: 0.011 }
        PieceRod { id: rodHead; at: "-2.95,0,-0.062"; slidesBy: "-0.015,0,0"; material: "steel"
            profile: [-2.99,0.006, -2.99,0.016, -2.915,0.017, -2.90,0.011, -2.90,0] }
        // the folded bayonet lies close below it: fingers take the rod by its head, or above that
        TouchBox { position: "-2.95,0,-0.07"; size: "0.20,0.10,0.14" }
        TouchBox { position: "-2.20,0,-0.04"; size: "1.30,0.10,0.07" }
    }

    SlidingPart {
        id: cover; material: "nitrided"
        tableAngles: "0,270,270"; mass: 0.1
        fittedAt: "0.32,0,0.12"; homeAngles: "0,270,0"; handAngles: "0,270,270" // carried off, it turns its back up
        Stretch { name: "Pushed"; to: "0.42,0,0.136"; letGo: Stretch.OuterEnd; staysWhen: !recoilSpring.On }
        Stretch { to: "0.81,0,0.20" }
        pushedOutWhen: recoilSpring.On && coverLock.Open && coverLock.notchesTurned < 0.7 // by the compressed spring, as the lock opens
        freeWhen: coverLock.Open; fitsWhen: carrier.On
        thrownOffWhen: carrier.hitsRear && coverLock.Open // nothing holds it against the spring
        sounds: "cover"; soundFallDown: "fallSheet"
        Sheet { from: 0.03; to: 0.60; thickness: 0.014; round: 0.05
            path: [-0.092,0.060, -0.092,0.088, -0.078,0.122, -0.045,0.143, 0,0.150, 0.045,0.143, 0.078,0.122, 0.092,0.088, 0.092,0.04] }
        Block { width: 0.006; middle: -0.082; bevel: 0; corners: [0.035,0.03, 0.60,0.10] } // behind the handle's track
        Marking { text: "1951 г.  ДК 2846"; x: 0.30; z: 0.072; y: 0.0995; height: 0.026 }
        Marking { text: "ДК 2846"; x: 0.45; z: 0.078; y: -0.099; height: 0.014 }
        // domed behind
        Loft { oval: [0.95]; widest: 0; widths: [0.212, 0.210, 0.194, 0.150]; bevel: 0.005; round: 0.03
            top: [0.575,0.165, 0.625,0.162, 0.655,0.145, 0.675,0.112]; bottom: [0.575,0.060, 0.675,0.066] }
    }
    SpringPart {
        id: recoilSpring
        mass: 0.04
        fittedAt: "0.30,0,0.09"; drawnTo: "0.69,0,0.12"
        freeWhen: cover.Off; pushedHomeWhen: !cover.Off
        thrownOffWhen: carrier.hitsRear && cover.Off
        Lathe { material: "steel"; axis: 0.09; profile: [0.02,0, 0.02,0.012, 0.54,0.012, 0.54,0.026, 0.57,0.026, 0.57,0] }
        Coil { follows: carrier; followsWhen: recoilSpring.On && carrier.On; from: -0.14; to: 0.54; pressedTo: 0.34; axis: 0.09; radius: 0.021; wire: 0.007
            turns: 30 }
    }

    HeavyCarrier { // the clip's guide is cut into its front
        id: carrier; material: "steel"
        lockedWhen: carrier.On && !clip.Off
        allAngles: "0,90,0"; mass: 0.35
        stroke: Way { from: "-0.30,0,0"; to: "0.16,0,0" }
        rate: 450; thrownBackWhen: piston.On && pusher.On && gasTube.On; sprungWhen: recoilSpring.On
        Catch { at: 0.12; when: boltCatch.Up }
        Catch { at: 0.12; when: !clip.Off }
        fittedAt: "0.16,0,0"; Stretch { to: "0.22,0,0.02" } Stretch { to: "0.28,0,0.17" }
        freeWhen: cover.Off; fitsWhen: triggerHousing.On; pushedHomeWhen: recoilSpring.On
        soundFallDown: "fallSteelHeavy"
        Extrusion { width: 0.135; round: 0.012; outline: [-0.50,0.058, -0.50,0.095, 0.115,0.095, 0.12,0.02, -0.03,0.02, -0.06,0.040, -0.42,0.040, -0.44,0.058] }
        // its back is round under the cover
        Loft { oval: [0.9]; widest: 0; widths: [0.135]; bevel: 0.004; round: 0.02; top: [-0.50,0.120, -0.45,0.137, 0.07,0.137, 0.115,0.112]
            bottom: [-0.50,0.080, 0.115,0.080] }
        Pressed { y: -0.0675; line: [-0.39,0.064, -0.08,0.064]; width: 0.018; out: -0.008; soft: 0.006 } // runs on the receiver's edge
        Extrusion { width: 0.03; middle: 0.05; bothSides: true; bevel: 0.003; round: 0.006; outline: [-0.49,0.12, -0.49,0.165, -0.42,0.165, -0.40,0.12] }
        Pin { x: 0.0; z: 0.065; bevel: 0.01; profile: [-0.225,0, -0.225,0.022, -0.205,0.026, -0.16,0.020, -0.10,0.017, -0.05,0.019] } // handle
    }
    TiltingBolt {
        id: bolt; rear: -0.06; free: 0.10; turns: [0.03,1, 0.10,0]; off: -1.0; letGo: Stretch.Home
        fittedTo: carrier; mass: 0.12
        FiringPin { id: striker; at: "0.0,0,0"; slidesBy: "-0.02,0,0"; profile: [-0.46,0, -0.46,0.008, -0.10,0.008, -0.08,0.012, 0.0,0.012, 0.0,0] }
    }

    // --- gas ---

    SlidingPart { // with the upper handguard on it
        id: gasTube
        tableAngles: "0,270,0"; mass: 0.12
        fittedAt: "-2.02,0,0.10"; seatRadius: 0.25; homeAngles: "0,270,0"; handAngles: "0,250,0"
        Stretch { name: "Raised"; turnsTo: "0,250,0"; letGo: Stretch.Onward } // let go at its place, it lies down
        Stretch { to: "-1.96,0,0.24"; letGo: Stretch.Onward }
        leavesWhen: tubeLock.Open; fitsWhen: !pusher.Between; closesWhen: !tubeLock.Closed; pushedHomeWhen: gasTube.Raised && gasTube.out < 0.5
        givesWay: 0.3; sounds: "cover"; soundFallDown: "fallWood"
        Lathe { axis: 0.10; profile: [-2.03,0.034, -2.03,0.045, -0.99,0.045, -0.99,0.034] }
        Lathe { axis: 0.10; profile: [-1.91,0.044, -1.91,0.056, -1.885,0.056, -1.885,0.044] } // a ferrule holds the wood
        Loft { material: "birch"; bevel: 0.005; oval: [0.9]; widest: 0.35; widths: [0.15, 0.165, 0.165]; round: 0.04
            top: [-1.89,0.152, -1.5,0.164, -1.015,0.166]; bottom: [-1.89,0.005, -1.5,0.005, -1.015,0.005] }
        // another ferrule, behind it
        Loft { oval: [0.9]; widest: 0.35; bevel: 0.004; widths: [0.171]; top: [-1.018,0.169, -0.995,0.169]; bottom: [-1.018,0.003, -0.995,0.003] }
    }
    StrokeRod {
        id: piston
        mass: 0.06
        x: -1.5; axis: 0.10
        profile: [-2.00,0, -2.00,0.032, -1.92,0.032, -1.92,0.018, -1.12,0.018, -1.12,0.026, -1.06,0.026, -1.06,0]
        Stretch { to: "-1.47,0,0.30" }
        lockedWhen: !piston.Off && gasTube.held; freeWhen: gasTube.Off; pushedHomeWhen: gasTube.held
    }
    StrokeRod { // a spring brings it forward again; it comes out only when firing
        id: pusher
        onlyForFiring: true
        mass: 0.03
        x: -0.80; axis: 0.10; taken: [-1.05, -0.95]
        profile: [-1.05,0, -1.05,0.024, -0.98,0.024, -0.98,0.012, -0.51,0.012, -0.51,0]
        Stretch { to: "-1.45,0,0.10" }
        freeWhen: tubeLock.Released && piston.Off; pushedOutWhen: tubeLock.Released
        // pressed against a shoulder of the receiver
        Coil { follows: receiver; from: -0.64; to: -0.97; pressedTo: -0.80; axis: 0.10; radius: 0.020; wire: 0.006; turns: 14 }
    }

    // --- rounds ---

    SteelClip {
        id: clip
        fitsWhen: carrier.caught
        x: -0.15; wide: 0.075; length: 0.61; pitch: 0.058; capacity: 10
    }
    AmmoBox { position: "1.6,-0.07,1.2" }
    LooseRounds { laid: 0; stack: rounds; top: "-0.15,0,-0.075"; first: "2.6,0,-0.7"; next: "0,0,-0.12" }

    RifleRounds {
        face: bolt.face; flash: 0.9; chamber: -0.69; muzzle: -3.12
        magazine: magazineCover
        ramp: "-0.26,0,-0.05"; ejectsAt: -0.12; rampAngle: "0,7,0"; muzzleSpeed: 750
    }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty && tubeLock.Closed && magazineCover.Open
            Step { reaches: rounds.Empty; ignores: [feed, magazineCover]; shows: magazineCover } // thrown out through the action, they are out, too
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [carrier, bolt] }
            Step { brings: ramrod.Off && kitCase.Off; shows: [ramrod, kitCase]; through: stock }
            Step { brings: coverLock.Open && cover.Off }
            Step { name: "carrier and bolt out"; brings: recoilSpring.Off && carrier.Off && bolt.Off }
            Step { name: "gas tube off"; brings: gasTube.Off && piston.Off; ignores: tubeLock; shows: [tubeLock, gasTube, piston] }
        }
        PutTogether {
            still: feed.Empty
            Step { name: "gas tube on"; brings: piston.On && gasTube.On && tubeLock.Closed }
            Step { name: "bolt and carrier in"; brings: bolt.On && carrier.On && recoilSpring.On }
            Step { brings: cover.On && coverLock.Closed }
            Step { brings: kitCase.On && ramrod.On; through: stock }
            Step { brings: !magazineCover.Open }
        }
        SeeThrough { when: gun.detaching && recoilSpring.Off && carrier.Off && bolt.Off && !gasTube.Off; edges: gasTube }
        SeeThrough { level: 1; edges: [receiver, body, stock, cover, gasTube] }
        SeeThrough { level: 2; glass: [receiver, body, stock, magazineCover, cover, gasTube]
            edges: [carrier, bolt, barrel, bayonetLatch, triggerHousing, magazineBox] }
    }
}
