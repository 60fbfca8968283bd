import Armourer

// 1126 mm from flash hider (x -3.46) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.50. A hollow piston under
// the muzzle gives the long operating rod a push; the rod turns the bolt free and takes it along.
ModelScene {
    cartridge: "7.62x51"
    RootDetail {
        id: receiver; material: "lacquered"
        showsRightSide: true // there are rod, selector and ejection port
        GarandReceiver { material: "blued"; id: body }
        // guides a clip into the open action
        Block { width: 0.094; bevel: 0.003; round: 0.006; corners: [0.056,0.060, 0.150,0.083] }
        Block { width: 0.016; middle: 0.039; bothSides: true; bevel: 0.003; round: 0.006; corners: [0.056,0.075, 0.136,0.104] }
        Marking { text: "U.S. RIFLE  7.62 MM  M14"; angles: "90,0,0"; x: 0.335; y: 0.0735; height: 0.010 }
        Node {
            id: barrel
            Lathe { profile: [-0.51,0.030, -0.51,0.076, -0.80,0.072, -0.92,0.056, -2.13,0.047, -2.13,0.06, -2.43,0.06, -2.43,0.045, -3.06,0.042, -3.06,0.02] }
            // flash hider with its slots, front sight and bayonet lug on it
            Lathe { profile: [-2.96,0.040, -2.96,0.060, -3.10,0.060, -3.13,0.050, -3.20,0.050, -3.46,0.062, -3.46,0.030] }
            Pressed { material: "engraved"; y: 0.055; bothSides: true; line: [-3.42,0, -3.18,0]; width: 0.020; out: -0.010; soft: 0.002 }
            Pressed { material: "engraved"; y: 0.040; bothSides: true; line: [-3.42,0.038, -3.18,0.034]; width: 0.016; out: -0.010; soft: 0.002 }
            Pressed { material: "engraved"; y: 0.040; bothSides: true; line: [-3.42,-0.038, -3.18,-0.034]; width: 0.016; out: -0.010; soft: 0.002 }
            EaredSight { x: -3.045; low: 0.04; foot: 0.085; top: 0.164; wide: 0.030; half: 0.038 }
            Block { width: 0.045; bevel: 0.006; round: 0.01; corners: [-3.12,-0.105, -2.98,-0.04] }
            // gas cylinder below the barrel
            Lathe { axis: -0.095; profile: [-2.625,0.030, -2.625,0.050, -2.105,0.050, -2.105,0.030] }
            Extrusion { width: 0.086; bevel: 0.012; round: 0.02; outline: [-2.48,-0.10, -2.435,-0.04, -2.42,0.03, -2.14,0.03, -2.14,-0.10] }
            Pin { x: -2.35; z: 0; radius: 0.040; length: 0.104; bevel: 0.005 } // the valve's seat
            TwinRing { from: -2.145; to: -2.118; low: [-0.095, 0.062]; high: [0, 0.084]; web: 0.060 } // the band between it and the furniture
            Rod { material: "engraved"; axis: -0.095; bevel: 0; from: -2.125; to: -2.1175; radius: 0.032 } // the rod goes in here
            // its lock holds both together in front
            TwinRing { from: -2.622; to: -2.560; low: [-0.095, 0.060]; high: [0, 0.064]; web: 0.054 }
        }
        Loft { // glass fibre, ribbed across
            id: handguard
            readonly property var ribs: [].concat(...Array.from({length: 26}, (_, i) => [-2.03 + i * 0.046, 0.0835 + i * 0.0005]).map(p => [p[0],p[1],
                    p[0] + 0.005,p[1] - 0.004, p[0] + 0.016,p[1] - 0.004, p[0] + 0.021,p[1]]))
            material: "bakelite"; oval: [0.9]; widest: 0.35; widths: [0.175, 0.198, 0.205]; round: 0.003
            top: [-2.118,0.082].concat(ribs, [-0.74,0.097]); bottom: [-2.118,-0.022, -0.74,-0.022]
        }
        Node { id: port; position: "-0.24,-0.05,0.10"; angles: "25,304,0" } // cases fly along its z axis

        BoltCatchPlate { // an empty magazine's follower lifts it
            id: boltCatch
            at: "0.04,0.085,-0.04"; slidesBy: "0,0,0.035"; width: 0.016; middle: 0.097; round: 0.012
            outline: [-0.04,-0.06, -0.04,0.0, 0.10,0.005, 0.12,-0.02, 0.10,-0.06]
        }
        Toggle { // behind the receiver's right side; without its rod the rifle fires single shots only
            id: selector; atTouch: true
            position: "0.36,-0.095,-0.02"
            Notch { name: "Single"; at: 20 }
            Notch { name: "Auto"; at: 110 }
            DrivenPin { // it turns only while it is pressed in
                by: selector.notchesTurned; led: [0,0, 0.05,1, 0.95,1, 1,0]; at: "0.36,-0.095,-0.02"; slidesBy: "0,0.018,0"
                material: ""; bevel: 0.005; from: -0.125; to: -0.09; radius: 0.030
                Extrusion { width: 0.016; middle: -0.122; bevel: 0.004; round: 0.014; outline: [0.34,-0.04, 0.38,-0.04, 0.378,0.062, 0.342,0.062] }
            }
            TouchBox { position: "0.36,0,0.01"; size: "0.17,0.26,0.17" } // from the left its axle is turned
        }
        DrivenPlate { // the selector's lever: set to automatic, it frees the second sear each time the action closes
            by: carrier.Closed && selector.Auto && searRod.On; at: "0.34,-0.068,-0.06"; swings: [30,18]
            width: 0.012; outline: [0.24,-0.145, 0.24,-0.115, 0.32,-0.045, 0.36,-0.045, 0.36,-0.075, 0.32,-0.08]
        }
        Dial { // a valve across the gas cylinder: turned crosswise, the rifle does not load itself
            id: gasValve
            onlyForFiring: true
            settings: 2; turns: 90; toAndFro: true; about: "0,1,0"
            position: "-2.35,-0.05,0.0"
            DrivenPin { // pressed in, it turns
                by: gasValve.notchesTurned; led: [0,0, 0.5,1, 1,0]; at: "-2.35,-0.05,0.0"; slidesBy: "0,0.013,0"
                material: ""; bevel: 0.003; from: -0.066; to: 0.056; radius: 0.026
                Block { material: "engraved"; width: 0.002; middle: -0.067; bevel: 0; corners: [-2.373,-0.004, -2.327,0.004] }
            }
            TouchBox { position: "-2.35,0,0.0"; size: "0.09,0.15,0.09" }
        }
    }

    RockingMagazine {
        id: magazine; material: "lacquered"; seatRadius: 0.25
        mass: 0.3
        fitsWhen: triggerGroup.On || triggerGroup.Unlatched
        lips: "-0.105,0,-0.085"; capacity: 20; pitch: 0.0275; side: 0.027; bend: 0.6; straight: 6; room: 1.5; rockedLetGo: Stretch.Stays
        Block { width: 0.060; bevel: 0.004; round: 0.008; corners: [-0.092,-0.30, -0.066,-0.15] } // for the catch
        Block { width: 0.075; bevel: 0.004; round: 0.010; corners: [-0.506,-0.24, -0.488,-0.115] } // for the hook in front
        MagazineBox { wide: 0.124; plate: 0.016; ribs: [0.2, 0.72]; rib: 0.05; out: 0.011; plain: 0.22
            back: [-0.085,-0.10, -0.087,-0.26, -0.097,-0.42, -0.113,-0.58, -0.137,-0.73]
            front: [-0.495,-0.10, -0.496,-0.24, -0.504,-0.38, -0.518,-0.53, -0.536,-0.667] }
    }

    // --- for firing ---

    Condition { id: clampOpen; when: scope.held || scope.Off }
    RailSight { // its clamp loosens in the hand
        id: scope
        accessory: true
        mass: 0.5
        fittedAt: "0.30,0,0.1"; play: 0.1; Stretch { to: "0.30,0,0.46"; letGo: Stretch.Onward; staysWhen: scope.out < 0.3 } // let go further out, it comes off
        soundHome: "latchHeavy"; soundOut: "latchHeavy"; soundFallDown: "fallSteel"
        Extrusion { width: 0.022; middle: 0.108; bevel: 0.006; round: 0.02; outline: [0.10,-0.03, 0.06,0.10, 0.14,0.24, 0.50,0.24, 0.56,0.10, 0.46,-0.03] }
        Block { width: 0.14; middle: 0.04; bevel: 0.008; corners: [0.10,0.185, 0.52,0.24] }
        Telescope { z: 0.31; rings: [0.135, 0.475]; drums: 0.31
            body: [-0.42,0.096, -0.42,0.110, -0.16,0.110, -0.06,0.062, 0.66,0.062, 0.74,0.088, 1.02,0.088, 1.02,0.074] }
        ClampScrew { x: 0.16; z: 0.212; wall: -0.03; by: clampOpen }
        ClampScrew { x: 0.46; z: 0.212; wall: -0.03; by: clampOpen }
        DrivenPlate { by: clampOpen; at: "0.28,-0.04,0.21"; slidesBy: "0.07,0,0"; width: 0.024; corners: [0.235,0.198, 0.315,0.226] }
    }
    Bayonet {
        id: bayonet; material: "lacquered"
        pommel: -2.86; guard: -3.42; tip: -4.30; axis: -0.13; ring: 0.062; grip: "polymer"
    }

    // --- furniture and trigger group ---

    GarandTriggerGroup {
        id: triggerGroup
        comesOutWhen: magazine.Off; fitsWhen: stock.On; worksWhen: triggerGroup.On || triggerGroup.Unlatched // with its guard open, too
        PaddleCatch { id: magazineCatch; x: -0.025; z: -0.17; tip: -0.345; width: 0.05 }
        GarandHammer { // one shot a pull
            id: hammer; cockedWhen: trigger.pulled < 0.56
            Sear { state: Hammer.Disconnected; at: 106; when: (selector.Single || searRod.Off) && trigger.pulled > 0.5; sound: "soundOnBackCock" }
        }
    }
    SlidingPart { // with the trigger group out, its butt swings down
        id: stock
        mass: 1.2
        fittedAt: "-2.05,0,-0.05"; seatRadius: 0.9; homeAngles: "0,20,0"; handAngles: "0,14,0"; tableAngles: "0,14,0"
        Stretch { name: "Swinging"; turnsTo: "0,24,0"; fingerWay: "0,0,-0.03" }
        Stretch { to: "-2.03,0,-0.31" }
        // below trigger group and magazine, where they came out: clear of the rifle, it goes there by itself
        Stretch { name: "Aside"; to: "-2.03,0,-1.9"; turnsTo: "0,14,0"; letGo: Stretch.Onward }
        leavesWhen: triggerGroup.Off; fitsWhen: !carrier.Between && !recoilSpring.Between && !searRod.Between
        soundFallDown: "fallWood"
        Loft {
            material: "wood"; round: 0.06; widest: 0.75; oval: [0.8, 0.8, 0.8, 0.75, 0.75, 0.9, 0.8]
            widths: [0.16, 0.185, 0.205, 0.215, 0.204, 0.165, 0.18, 0.195]
            top: [-2.04,-0.012, -1.12,-0.012, -1.08,-0.052, 0.50,-0.045, 0.60,-0.052, 0.68,-0.080, 0.76,-0.108, 0.85,-0.126, 0.92,-0.124, 0.98,-0.108,
                1.03,-0.086, 1.08,-0.076, 1.16,-0.078, 1.35,-0.095, 2.156,-0.168]
            bottom: [-2.04,-0.152, -1.3,-0.205, -0.74,-0.238, 0.0,-0.260, 0.64,-0.262, 0.72,-0.272, 0.78,-0.298, 0.84,-0.340, 0.90,-0.380, 0.96,-0.404,
                1.01,-0.408, 1.07,-0.396, 1.13,-0.392, 1.22,-0.414, 2.156,-0.765]
        }
        // higher on the left, where no rod runs, up to the catch and behind it
        Loft { material: "wood"; position: "0,0.079,0"; widths: [0.010, 0.022, 0.026, 0.028, 0.028]; oval: [0.6]; widest: 0.5; round: 0.04; bevel: 0.004
            top: [-1.24,-0.040, -1.12,-0.012, -0.15,-0.012, -0.08,-0.052]; bottom: [-1.24,-0.105, -0.08,-0.125] }
        Loft { material: "wood"; position: "0,0.078,0"; widths: [0.028, 0.028, 0.028, 0.027, 0.025]; oval: [0.7]; widest: 0.5; round: 0.04; bevel: 0.004
            top: [0.15,-0.052, 0.22,-0.012, 0.42,-0.012, 0.51,-0.026, 0.57,-0.054]; bottom: [0.15,-0.125, 0.57,-0.120] }
        // butt plate
        Loft { material: "lacquered"; oval: [0.75]; widths: [0.197]; round: 0.02; top: [2.150,-0.164, 2.170,-0.174]; bottom: [2.150,-0.769, 2.170,-0.769] }
        Extrusion { material: "lacquered"; width: 0.166; bevel: 0.03; round: 0.03; outline: [-2.10,-0.14, -2.10,-0.005, -2.02,-0.005, -2.02,-0.15] } // ferrule
        SlingSwivel { x: 1.64; z: -0.575 }
        SlingSwivel { x: -1.8; z: -0.155 }
        FoldingPart { // over the place of the cleaning kit
            id: trapDoor
            onlyForFiring: true
            position: "2.175,0,-0.29"; swings: [110,20]; sounds: "latchLight"
            Block { material: "lacquered"; width: 0.12; bevel: 0.004; round: 0.02; corners: [2.170,-0.57, 2.188,-0.29] }
        }
    }

    // --- the action ---

    SlidingPart { // links the rod to the selector: only with it is there automatic fire
        id: searRod
        mass: 0.05
        fittedAt: "0.30,-0.06,-0.06"; seatRadius: 0.25; homeAngles: "0,20,0"; handAngles: "0,26,0"; tableAngles: "0,20,0"
        Stretch { name: "Turned"; turnsTo: "0,26,0"; fingerWay: "0,0,-0.05" }
        Stretch { to: "0.30,-0.06,-0.20"; letGo: Stretch.Onward }
        freeWhen: stock.Off && !recoilSpring.Pressed; fitsWhen: !carrier.Leaving
        sounds: "latchLight"
        DrivenPlate { // its spring pushes it after the operating rod, which takes it home again
            by: carrier.back; led: [0,0, 0.08,1]; at: "0.3,-0.062,-0.06"; slidesBy: "0.04,0,0"
            width: 0.016; outline: [-0.14,-0.127, -0.14,-0.060, -0.11,-0.060, -0.10,-0.100, 0.20,-0.100, 0.20,-0.124]
        }
        Extrusion { material: "steel"; width: 0.024; middle: -0.062; bevel: 0.003; round: 0.010
            outline: [0.06,-0.127, 0.06,-0.097, 0.32,-0.097, 0.38,-0.055, 0.40,-0.085, 0.34,-0.127] }
        Pin { x: 0.368; z: -0.078; radius: 0.010; from: -0.080; to: -0.044; bevel: 0.002 } // the selector turns it
    }
    SlidingPart { // its guide hooks into the receiver, its coil sits in the rod
        id: recoilSpring
        mass: 0.08
        fittedAt: "-0.66,0,-0.085"; seatRadius: 0.5
        Stretch { name: "Pressed"; to: "-0.60,0,-0.090"; fingerWay: "0.03,0,-0.06"; letGo: Stretch.Home }
        Stretch { to: "-0.58,0,-0.62"; letGo: Stretch.Onward } // below where the operating rod comes out
        freeWhen: stock.Off; leavesWhen: carrier.Closed && !searRod.Turned; fitsWhen: carrier.back < 0.2; givesWay: 0.5
        closesWhen: !searRod.Turned
        latches: [guideLock]
        soundUnlock: "latchLight"; soundHome: "springIn"; soundOut: "springOut"
        Rod { material: "steel"; axis: -0.088; from: -1.85; to: -0.62; radius: 0.010 }
        // the magazine's front hooks in here, and pushes it as it rocks
        DrivenRod { by: magazine.Rocking; at: "-0.61,0,-0.088"; slidesBy: "-0.015,0,0"; from: -0.64; to: -0.58; radius: 0.022 }
        Coil { follows: carrier; followsWhen: recoilSpring.On && carrier.On; from: -1.84; to: -0.64; pressedTo: -1.25; axis: -0.088; radius: 0.018; wire: 0.006
            turns: 56 }
        TouchBox { position: "-0.64,0,-0.088"; size: "0.16,0.10,0.08" }
        PiecePin { id: guideLock; at: "-0.61,0.03,-0.088"; slidesBy: "0,0.02,0"; material: "steel"; from: -0.03; to: 0.03; radius: 0.010 }
    }
    HeavyCarrier { // the operating rod
        id: carrier; material: "lacquered"
        lockedWhen: carrier.On && recoilSpring.Between // half out, that stands in its way
        allAngles: "0,90,0"; mass: 0.5
        stroke: Way { from: "-0.50,0,-0.05"; to: "0.05,0,-0.05" }
        rate: 750; thrownBackWhen: piston.On && !gasPlug.Off && gasValve.notch < 1; sprungWhen: recoilSpring.On
        Catch { at: 0.0; when: boltCatch.Up }
        fittedAt: "0.05,0,-0.05"; Stretch { to: "0.06,0,-0.27" } // a notch at the end of its track
        freeWhen: stock.Off && recoilSpring.Off && searRod.Off; fitsWhen: bolt.On && bolt.back > 0.9
        Lathe { axis: -0.088; profile: [-2.14,0, -2.14,0.024, -1.90,0.024, -1.88,0.030, -0.92,0.030, -0.92,0.022] }
        GarandRodArm {}
        Block { visible: false; width: 0.02; middle: 0.02; corners: [-1.06,-0.118, -0.30,0.05] } // on the table it lies flat on this
    }
    GarandBolt {
        id: bolt
        leavesWhen: carrier.Off && feed.Empty
        Pin { angles: "90,0,0"; x: -0.41; z: 0.086; radius: 0.026; from: -0.020; to: 0.020 } // the roller that runs in the operating rod
        TouchBox { position: "-0.25,0,0.01"; size: "0.50,0.20,0.16" } // open, it lies under the receiver's roof
    }

    // --- gas ---

    ScrewedPart {
        id: gasPlug
        mass: 0.04
        fittedAt: "-2.65,0,-0.095"; unscrewedTo: "-2.74,0,-0.095"; turns: "1080,0,0"; handAngles: "1080,0,0"
        Stretch { to: "-3.0,0,-0.095"; jumpsTo: 0.1 }
        fitsWhen: !piston.Between
        thrownOffWhen: bullet.leaves && gasPlug.Sliding && gasValve.notchesTurned < 0.5 // half out, a shot blows it away
        Lathe { material: "lacquered"; axis: -0.095; flutes: 6; depth: 0.006; profile: [-2.715,0, -2.715,0.046, -2.628,0.046, -2.628,0.028] }
        Rod { material: "steel"; axis: -0.095; from: -2.63; to: -2.54; radius: 0.026 }
    }
    GasPiston { // hollow: gas fills it, pushes it, and is cut off by it
        id: piston
        pushes: 0.13
        mass: 0.08; seatRadius: 0.35
        fittedAt: "-2.30,0,-0.095"; stroke: Way { from: "-2.30,0,-0.095"; to: "-2.23,0,-0.095" }
        Stretch { to: "-2.95,0,-0.095" } Stretch { name: "Free"; to: "-2.95,0,-0.3"; fingerWay: "-0.15,0,0"; letGo: Stretch.Onward }
        freeWhen: gasPlug.Off
        Lathe { material: "steel"; axis: -0.095; profile: [-2.62,0.014, -2.62,0.028, -2.34,0.028, -2.34,0.014, -2.16,0.014, -2.16,0] }
        TouchBox { position: "-2.63,0,-0.095"; size: "0.08,0.11,0.11" }
    }

    // --- the shot ---

    RifleRounds {
        face: bolt.face; flash: 0.9; chamber: -0.74; muzzle: -3.48
        ramp: "-0.24,0,-0.055"; ejectsAt: -0.03; rampAngle: "0,7,0"; muzzleSpeed: 850
    }
    AmmoBox { position: "2.2,-0.07,-1.2" }

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [carrier, bolt] }
            Step { brings: triggerGroup.Off && stock.Off }
            Step { brings: recoilSpring.Off && searRod.Off }
            Step { brings: carrier.Off && bolt.Off }
            Step { brings: gasPlug.Off && piston.Off; through: barrel }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: piston.On && gasPlug.On }
            Step { brings: bolt.On && carrier.On }
            Step { brings: recoilSpring.On && searRod.On; shows: [carrier, recoilSpring, searRod] }
            Step { brings: stock.On && triggerGroup.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body, stock, trapDoor, handguard]; edges: magazine }
        SeeThrough { level: 2; glass: magazine; edges: [triggerGroup, carrier, bolt, barrel] }
    }
}
