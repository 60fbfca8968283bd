import Armourer

// 1105 mm from muzzle (x -3.61) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.50. One spring, in the long
// operating rod, closes the action; through follower rod and arm it also lifts the rounds.
ModelScene {
    cartridge: "30-06"
    RootDetail {
        id: receiver
        centredAt: -0.85; showsRightSide: true // there are rod and ejection port
        GarandReceiver { id: body }
        Marking { text: "U.S. RIFLE  CAL. .30 M1"; angles: "90,0,0"; x: 0.335; y: 0.0775; height: 0.010 }
        Node {
            id: barrel; material: "lacquered"
            Lathe { profile: [-0.51,0.030, -0.51,0.076, -0.80,0.072, -0.92,0.056, -2.4,0.048, -3.61,0.042, -3.61,0.020] }
            // lower band
            Sheet { from: -2.06; to: -1.97; thickness: 0.012; round: 0.05; path: [-0.088,-0.04, -0.088,0.05, -0.05,0.088, 0.05,0.088, 0.088,0.05, 0.088,-0.04] }
        }
        Node { // both handguards
            id: handguard; material: "wood"
            Loft { oval: [0.9]; widest: 0.35; widths: [0.165, 0.185, 0.19]; round: 0.04; bevel: 0.005; top: [-1.98,0.080, -1.4,0.092, -0.722,0.096]
                bottom: [-1.98,-0.010, -1.4,-0.010, -0.722,-0.010] }
            Loft { oval: [0.8]; widest: 0.5; widths: [0.145, 0.16, 0.165]; round: 0.04; top: [-2.94,0.070, -2.5,0.077, -2.05,0.082]
                bottom: [-2.94,-0.064, -2.5,-0.068, -2.05,-0.070] }
        }
        Node { id: port; position: "-0.24,-0.05,0.10"; angles: "66,304,0" } // cases fly along its z axis
        Node { id: outlet; position: "-0.07,0,0.45"; angles: "-12,0,0" }    // the clip flies along its z axis

        Release { // lets the clip go while the action is open
            id: clipLatch
            position: "-0.20,0.09,-0.04"; endAngles: "12,0,0"
            soundPressed: "latchLight"
            DrivenPlate { // a clip on its way in presses it, and so does the catch that holds the rod
                by: clip.Sliding || carrier.caught; at: "-0.2,0.097,-0.04"; endAngles: "10,0,0"
                material: ""; width: 0.014; outline: [-0.34,-0.06, -0.34,-0.025, -0.06,-0.015, -0.03,-0.035, -0.06,-0.06]
            }
        }
    }

    Magazine { // eight rounds and the steel round them, pushed in from above. It stays until its latch lets go: then the spring under it throws it out, ringing
        id: clip; material: "lacquered"
        mass: 0.25
        fittedAt: "-0.07,0,-0.10"; seatRadius: 0.2
        Stretch { to: "-0.07,0,0.50"; letGo: Stretch.Onward } // short of its latch, the follower pushes it out again
        leftOut: true; startsWith: 0; firingWith: 7; lockedWhen: clip.On || rounds.count < 8
        fallsOutWhen: carrier.back > 0.95 && (clipLatch.pressed || (rounds.count < 1 && feed.Empty))
        fitsWhen: carrier.back > 0.88 && triggerGroup.On && !bolt.Off; closesWhen: carrier.back > 0.88
        outlet: outlet
        soundIn: "roundsIn"; soundHome: "magazineInSteel"; soundOut: "clipPing"; soundFallDown: "fallSteelLight"
        Extrusion { width: 0.006; middle: 0.062; bothSides: true; bevel: 0.001; round: 0.02
            outline: [-0.25,-0.10, -0.21,-0.055, -0.06,-0.055, -0.06,-0.225, -0.21,-0.225, -0.25,-0.20] }
        // stiffen its sides
        Pressed { y: 0.065; bothSides: true; line: [-0.205,-0.10, -0.085,-0.10]; width: 0.020; out: 0.003; soft: 0.005; count: 2; step: "0,0,-0.08" }
        Block { width: 0.13; bevel: 0.001; corners: [-0.066,-0.22, -0.060,-0.08] }
        stack: RoundStack {
            id: rounds
            position: "-0.07,0,-0.085"
            capacity: 8; pitch: 0.0205; side: 0.030; room: 0
        }
    }

    // --- furniture and trigger group ---

    GarandTriggerGroup {
        id: triggerGroup
        seatRadius: 0.35
        comesOutWhen: clip.Off; fitsWhen: stock.On
        pushedHomeWhen: triggerGroup.Unlatched && hammer.Fallen // its guard swings shut until it has cocked the hammer
        TouchBox { position: "0.35,0,-0.43"; size: "0.45,0.14,0.12" }
        // its spring throws the clip out; a full one has pressed it down
        LeafSpring { by: clip.On; path: [0.05,-0.232, 0,-0.226, -0.09,-0.195, -0.13,-0.192]; bends: -16 }
        GarandHammer {
            id: hammer
            carrierReachesWhen: !carrier.Off && (triggerGroup.On || (triggerGroup.Unlatched && triggerGroup.out < 0.9))
            Sear { state: Hammer.Disconnected; at: 106; when: !trigger.reset; sound: "soundOnBackCock" } // one shot a pull
        }
    }
    SlidingPart { // with the trigger group out, its butt swings down
        id: stock
        mass: 1.2
        fittedAt: "-2.0,0,-0.05"; seatRadius: 0.3; homeAngles: "0,20,0"; handAngles: "0,24,0"; tableAngles: "0,14,0"
        Stretch { name: "Swinging"; to: "-1.98,0,-0.31"; turnsTo: "0,24,0"; letGo: Stretch.Nearer }
        leavesWhen: triggerGroup.Off; fitsWhen: followerPin.On
        soundFallDown: "fallWood"
        Loft {
            material: "wood"; round: 0.06; widest: 0.75; oval: [0.8, 0.8, 0.8, 0.75, 0.75, 0.9, 0.8]
            widths: [0.16, 0.185, 0.205, 0.215, 0.206, 0.178, 0.185, 0.195]
            top: [-1.99,-0.012, -1.12,-0.012, -1.08,-0.052, 0.50,-0.045, 0.56,-0.050, 0.62,-0.061, 0.69,-0.076, 0.77,-0.090, 0.85,-0.098, 0.92,-0.098,
                0.98,-0.092, 1.04,-0.085, 1.11,-0.082, 1.20,-0.086, 1.35,-0.100, 1.906,-0.151]
            bottom: [-1.99,-0.152, -1.3,-0.212, -0.74,-0.246, 0.0,-0.262, 0.62,-0.264, 0.70,-0.277, 0.77,-0.300, 0.84,-0.333, 0.90,-0.370, 0.96,-0.400,
                1.01,-0.414, 1.07,-0.418, 1.13,-0.423, 1.23,-0.449, 1.906,-0.752]
        }
        // higher on the left, where no rod runs, up to the catch and behind it
        Loft { material: "wood"; position: "0,0.079,0"; widths: [0.010, 0.022, 0.026, 0.028, 0.028]; oval: [0.6]; widest: 0.5; round: 0.04; bevel: 0.004
            top: [-1.24,-0.040, -1.12,-0.012, -0.45,-0.012, -0.38,-0.052]; bottom: [-1.24,-0.105, -0.38,-0.125] }
        Loft { material: "wood"; position: "0,0.078,0"; widths: [0.028, 0.028, 0.028, 0.027, 0.025]; oval: [0.7]; widest: 0.5; round: 0.04; bevel: 0.004
            top: [0.00,-0.052, 0.07,-0.012, 0.42,-0.012, 0.51,-0.026, 0.57,-0.054]; bottom: [0.00,-0.125, 0.57,-0.120] }
        // butt plate
        Loft { material: "lacquered"; oval: [0.75]; widths: [0.197]; round: 0.02; top: [1.900,-0.147, 1.920,-0.157]; bottom: [1.900,-0.756, 1.920,-0.756] }
        Extrusion { material: "lacquered"; width: 0.166; bevel: 0.03; round: 0.03; outline: [-2.05,-0.14, -2.05,-0.005, -1.97,-0.005, -1.97,-0.15] } // ferrule
        WoodStamp { at: "0.98,-0.090,-0.27"; letters: "P"; r: 0.024 }
        WoodStamp { at: "0.80,0.084,-0.19"; letters: "SA"; r: 0.034 }
        SlingSwivel { x: 1.52; z: -0.55 }
        SlingSwivel { x: -2.005; z: -0.135 }
    }

    // --- below the receiver: what lifts the rounds, and holds the action open for the next clip ---

    SlidingPart { // the rod's spring sits on it; its fork hooks onto the follower arm
        id: followerRod; material: "steel"
        mass: 0.1
        fittedAt: "-0.70,0,-0.095"
        Stretch { name: "Pressed"; to: "-0.76,0,-0.095"; fingerWay: "-0.06,0,-0.06"; letGo: Stretch.Home } // drawn down, it slips forward out of the arm, too
        Stretch { to: "-0.78,0,-0.30"; letGo: Stretch.Onward; staysWhen: followerRod.out < 0.3 } // let go further out, it comes off
        freeWhen: triggerGroup.Off && carrier.Closed; fitsWhen: followerPin.On; givesWay: 0.5
        soundHome: "springIn"; soundOut: "springOut"
        Lathe { axis: -0.092; profile: [-1.95,0, -1.95,0.010, -0.76,0.010, -0.76,0.020, -0.70,0.020, -0.70,0] }
        Extrusion { width: 0.008; middle: 0.014; bothSides: true; bevel: 0.002; round: 0.01; outline: [-0.74,-0.110, -0.74,-0.078, -0.57,-0.092, -0.57,-0.122] }
        Coil { follows: carrier; followsWhen: followerRod.On && carrier.On; from: -1.94; to: -0.76; pressedTo: -1.35; axis: -0.092; radius: 0.018; wire: 0.006
            turns: 56 }
        TouchBox { position: "-0.70,0,-0.098"; size: "0.16,0.14,0.07" }
    }
    DrawnPart {
        id: followerPin
        tableAt: "0.5,0,0.42"; tableAngles: "0,0,90"; mass: 0.01
        fittedAt: "-0.50,0,-0.112"; drawnTo: "-0.50,-0.28,-0.112"; byItself: true; time: 0.3
        freeWhen: stock.Off; leavesWhen: followerRod.Off; fitsWhen: rodCatch.On
        sounds: "pin"
        Pin { material: "steel"; x: -0.50; z: -0.112; bevel: 0.003; radius: 0.014; length: 0.184 }
        TouchBox { position: "-0.50,0,-0.112"; size: "0.07,0.20,0.06" }
    }
    DrawnPart { // holds the operating rod back for as long as there is no clip
        id: rodCatch
        mass: 0.04
        fittedAt: "-0.20,0,-0.12"; drawnTo: "-0.12,0,-0.28"; letGo: Stretch.Nearer; turnsTo: "0,10,0"; handAngles: "0,10,0"
        freeWhen: carrier.Off || carrier.back < 0.6; leavesWhen: followerPin.Off; fitsWhen: stock.Off && followerArm.On
        sounds: "latchLight"
        DrivenPlate { // the risen follower tips its hook up, before the rod
            by: carrier.caught && !clip.On; at: "-0.14,-0.05,-0.108"; swings: [30,18]
            width: 0.018; outline: [-0.17,-0.120, -0.16,-0.088, -0.10,-0.088, 0.02,-0.115, 0.04,-0.165, -0.02,-0.165, -0.08,-0.125]
        }
        Extrusion { material: "steel"; width: 0.010; middle: -0.050; bevel: 0.003; round: 0.012
            outline: [-0.56,-0.125, -0.56,-0.095, -0.12,-0.092, -0.12,-0.118] }
    }
    DrawnPart {
        id: followerArm; material: "steel"
        mass: 0.03
        fittedAt: "-0.50,0,-0.13"; drawnTo: "-0.42,0,-0.30"; letGo: Stretch.Home; handAngles: "0,352,0"; homeAngles: "0,0,0"
        leavesWhen: rodCatch.Off; fitsWhen: stock.Off && follower.On && bulletGuide.On
        sounds: "latchLight"
        DrivenPlate { // it swings up on its pin as the clip empties, and takes the follower along
            by: rounds.count; led: [0,0, 8,1]; when: !clip.Between; at: "-0.50,0,-0.112"; swings: [30,49]
            width: 0.020; middle: 0.030; bothSides: true; bevel: 0.004; round: 0.014
            outline: [-0.64,-0.125, -0.62,-0.092, -0.46,-0.095, -0.20,-0.075, -0.20,-0.095, -0.44,-0.125, -0.52,-0.165, -0.58,-0.165]
        }
        Pin { x: -0.50; z: -0.112; bevel: 0.003; profile: [-0.045,0.015, -0.045,0.024, 0.045,0.024, 0.045,0.015] }
        // bridge between its two arms
        Extrusion { width: 0.036; bevel: 0.004; round: 0.010; outline: [-0.60,-0.150, -0.60,-0.120, -0.42,-0.110, -0.42,-0.130, -0.52,-0.155] }
    }
    DrawnPart {
        id: bulletGuide
        mass: 0.03
        fittedAt: "-0.40,0,-0.13"; drawnTo: "-0.34,0,-0.22"; letGo: Stretch.Home
        leavesWhen: followerArm.Off; fitsWhen: stock.Off
        sounds: "latchLight"
        // a saddle over the arm
        Extrusion { material: "steel"; width: 0.016; middle: 0.032; bothSides: true; bevel: 0.003; round: 0.008
            outline: [-0.47,-0.165, -0.48,-0.085, -0.42,-0.070, -0.34,-0.095, -0.33,-0.165, -0.365,-0.165, -0.375,-0.130, -0.42,-0.118,
                -0.435,-0.165] }
        Extrusion { material: "steel"; width: 0.060; bevel: 0.003; outline: [-0.475,-0.098, -0.475,-0.085, -0.42,-0.072, -0.35,-0.092, -0.35,-0.106] }
    }
    DrawnPart { // it slides on the arm, and pushes the rounds up
        id: follower
        mass: 0.03
        fittedAt: "-0.20,0,-0.13"; drawnTo: "-0.13,0,-0.22"
        leavesWhen: followerArm.Off; fitsWhen: stock.Off
        sounds: "latchLight"
        DrivenPlate { // the rounds hold its table down
            by: rounds.count; led: [0,0, 8,1]; when: !clip.Between; at: "-0.2,0,-0.13"; slidesBy: "0,0,-0.08"
            width: 0.060; outline: [-0.30,-0.130, -0.30,-0.105, -0.12,-0.100, -0.12,-0.125]
        }
        Extrusion { material: "steel"; width: 0.040; round: 0.010; outline: [-0.28,-0.165, -0.28,-0.122, -0.14,-0.118, -0.20,-0.165] }
    }

    // --- the action ---

    HeavyCarrier { // the operating rod
        id: carrier; material: "lacquered"
        allAngles: "0,90,0"; mass: 0.55
        stroke: Way { from: "-0.50,0,-0.05"; to: "0.05,0,-0.05" }
        rate: 500; thrownBackWhen: gasScrew.On && gasCylinder.On; sprungWhen: followerRod.On
        // until a full clip presses the follower down, or a hand eases it off
        Catch { at: 0.03; when: !clip.On && !carrier.fingerHasMoved && rodCatch.On && followerRod.On }
        FrontStop { at: -0.01; when: clip.Sliding } // it is in the bolt's way
        fittedAt: "0.05,0,-0.05"; seatRadius: 0.35; Stretch { to: "0.055,0,-0.13" } // a notch at the end of its track
        freeWhen: followerRod.Off && rodCatch.Off; closesWhen: bolt.On && bolt.back > 0.8
        Lathe { axis: -0.095; profile: [-3.30,0, -3.30,0.026, -3.00,0.026, -2.98,0.031, -2.00,0.031, -1.04,0.030, -1.04,0.022] }
        GarandRodArm {}
        Block { visible: false; width: 0.02; middle: 0.02; corners: [-1.06,-0.118, -0.30,0.05] } // on the table it lies flat on this
    }
    GarandBolt {
        id: bolt
        leavesWhen: !carrier.On
        TouchBox { position: "-0.48,0,0.01"; size: "0.96,0.20,0.16" } // open, it lies under the receiver's roof: one reaches for it through the opening
    }

    // --- gas, at the muzzle ---

    ScrewedPart {
        id: gasScrew
        mass: 0.03
        fittedAt: "-3.54,0,-0.095"; unscrewedTo: "-3.66,0,-0.095"; turns: "1080,0,0"; time: 0.2; handAngles: "1080,0,0"
        Stretch { to: "-3.80,0,-0.095"; jumpsTo: 0.12 }
        fitsWhen: gasLock.On
        Lathe { material: "lacquered"; axis: -0.095; flutes: 4; depth: 0.010
            profile: [-3.58,0, -3.58,0.036, -3.545,0.036, -3.545,0.026, -3.44,0.026, -3.44,0] }
    }
    ScrewedPart {
        id: gasLock; material: "lacquered"
        mass: 0.04
        fittedAt: "-3.50,0,0"; unscrewedTo: "-3.66,0,0"; turns: "720,0,0"; time: 0.2; handAngles: "720,0,0"
        Stretch { to: "-3.80,0,0"; jumpsTo: 0.12 }
        leavesWhen: gasScrew.Off; fitsWhen: gasCylinder.On
        TwinRing { from: -3.54; to: -3.485; low: [-0.095, 0.046]; high: [0, 0.062]; web: 0.043 }
        Rod { material: "engraved"; bevel: 0; from: -3.5405; to: -3.4845; radius: 0.040 } // its bores
        Rod { material: "engraved"; axis: -0.095; bevel: 0; from: -3.5405; to: -3.4845; radius: 0.026 }
    }
    SlidingPart { // with the front sight on it
        id: gasCylinder; material: "lacquered"
        tableAngles: "0,0,0"; mass: 0.25
        fittedAt: "-3.25,0,0"
        Stretch { to: "-3.98,0,0"; staysWhen: gasCylinder.out > 0.15; letGo: Stretch.Home }
        freeWhen: gasLock.Off
        sounds: "latchHeavy"
        Lathe { axis: -0.095; profile: [-3.48,0.028, -3.48,0.042, -2.94,0.042, -2.94,0.034] }
        Lathe { profile: [-3.47,0.043, -3.47,0.060, -3.38,0.060, -3.38,0.043] }
        Lathe { profile: [-3.06,0.046, -3.06,0.062, -2.95,0.062, -2.95,0.046] }
        Block { width: 0.045; bevel: 0.008; round: 0.01; corners: [-3.47,-0.07, -2.95,-0.04] }
        EaredSight { x: -3.425; low: 0.045; foot: 0.085; top: 0.158; wide: 0.028; half: 0.036 }
        Extrusion { width: 0.045; bevel: 0.006; round: 0.010; outline: [-3.44,-0.172, -3.44,-0.125, -3.30,-0.125, -3.33,-0.172] } // bayonet lug
        Extrusion { width: 0.050; bevel: 0.004; round: 0.016; outline: [-3.035,-0.120, -3.028,-0.160, -2.985,-0.160, -2.965,-0.120] }
        // stacking swivel
        Sheet { from: -3.022; to: -2.996; thickness: 0.018; round: 0.04
            path: [-0.035,-0.145, -0.055,-0.165, -0.055,-0.245, 0.055,-0.245, 0.055,-0.165, 0.020,-0.145] }
    }

    // --- the shot ---

    RifleRounds {
        face: bolt.face; flash: 1.1; chamber: -0.82; muzzle: -3.63; magazine: clip
        reachesRoundsWhen: followerRod.On || rounds.count > 7 // the first round of a full clip needs no lifting
        ramp: "-0.22,0,-0.050"; ejectsAt: -0.02; rampAngle: "0,7,0"; muzzleSpeed: 850
    }
    AmmoBox { position: "1.35,-0.07,-1.2" }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired && (triggerGroup.On || triggerGroup.Unlatched); shows: [carrier, bolt, clip] }
            Step { brings: triggerGroup.Off }
            Step { brings: stock.Off }
            Step { brings: followerRod.Off; shows: [carrier, followerRod] }
            Step { name: "follower out"; brings: followerPin.Off && rodCatch.Off && followerArm.Off && bulletGuide.Off && follower.Off; ignores: carrier }
            Step { brings: carrier.Off && bolt.Off; judgedWhen: bolt.Off }
            Step { name: "gas cylinder off"; brings: gasScrew.Off && gasLock.Off && gasCylinder.Off }
        }
        PutTogether {
            Step { name: "gas cylinder on"; brings: gasCylinder.On && gasLock.On && gasScrew.On; ignores: [bolt, follower, bulletGuide, followerArm] }
            Step { brings: bolt.On && carrier.On }
            Step { name: "follower in"; brings: follower.On && bulletGuide.On && followerArm.On && rodCatch.On && followerPin.On }
            Step { brings: followerRod.On }
            Step { brings: stock.On }
            Step { brings: triggerGroup.On }
        }
        SeeThrough { level: 1; glass: [stock, handguard]; edges: [receiver, body] }
        SeeThrough { level: 2; edges: [barrel, triggerGroup, gasCylinder, carrier, bolt] }
    }
}
