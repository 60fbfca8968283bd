import Armourer

// 904 mm from muzzle (x -2.69) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.40. The piston kicks the
// slide, and that turns the bolt free and takes it along. Bolt and slide both run in the receiver, each in its own track.
ModelScene {
    cartridge: "30 Carbine"
    RootDetail {
        id: receiver
        showsRightSide: true // there are slide, magazine catch and safety
        Node {
            id: body; material: "lacquered"
            Lathe { profile: [-0.62,0.048, -0.62,0.076, -0.60,0.082, -0.38,0.082, -0.38,0.048] } // ring round the chamber
            Extrusion { width: 0.020; middle: 0.070; bevel: 0.003; round: 0.02
                outline: [-0.40,-0.050, -0.40,0.028, 0.02,0.028, 0.045,-0.020, 0.31,-0.020, 0.31,-0.095, 0.08,-0.095, 0.07,-0.050] }
            Extrusion { width: 0.020; middle: -0.070; bevel: 0.003; round: 0.02
                outline: [-0.40,-0.050, -0.40,-0.035, -0.05,-0.035, -0.03,-0.022, 0.0,0.004, 0.030,0.010, 0.045,-0.020, 0.31,-0.020, 0.31,-0.095, 0.08,-0.095,
                    0.07,-0.050] }
            Pin { material: "engraved"; x: 0.105; z: -0.075; radius: 0.017; from: 0.0595; to: 0.0805; bothSides: true } // hole for the housing's pin
            // rear bridge
            Loft { oval: [0.5]; widest: 0.1; widths: [0.160, 0.160, 0.160, 0.145]; round: 0.04; bevel: 0.003
                top: [0.036,0.047, 0.27,0.047, 0.295,0.043, 0.32,0.034, 0.342,0.020, 0.358,0.0, 0.368,-0.030]
                bottom: [0.036,-0.05, 0.25,-0.05, 0.33,-0.05, 0.368,-0.06] }
        }
        Marking { text: "U.S. CARBINE CAL. .30 M1"; angles: "90,0,0"; x: -0.49; y: 0.0814; height: 0.010 }
        // rear sight: a sliding aperture between its wings
        Node {
            position: "-0.036,0,-0.009"; material: "lacquered"
            Extrusion { width: 0.10; bevel: 0.002; round: 0.004; outline: [0.145,0.05, 0.145,0.066, 0.300,0.066, 0.300,0.045] }
            Extrusion { width: 0.010; middle: 0.045; bothSides: true; bevel: 0.002; round: 0.010
                outline: [0.155,0.060, 0.162,0.086, 0.200,0.104, 0.262,0.104, 0.285,0.086, 0.292,0.060] }
            Extrusion { width: 0.05; bevel: 0.002; round: 0.006; outline: [0.205,0.06, 0.222,0.118, 0.238,0.118, 0.245,0.06] }
            Pin { x: 0.232; z: 0.082; bevel: 0.002; flutes: 26; depth: 0.0025; radius: 0.014; from: -0.072; to: -0.048 }
        }
        Node {
            id: barrel
            Lathe { material: "lacquered"; profile: [-0.41,0.024, -0.41,0.060, -0.66,0.058, -0.72,0.048, -1.5,0.042, -2.69,0.036, -2.69,0.016] }
            TwinRing { material: "lacquered"; from: -1.16; to: -0.98; low: [-0.085, 0.040]; high: [0, 0.050]; web: 0.034 } // gas cylinder
            // front sight with its wings
            Lathe { profile: [-2.62,0.034, -2.62,0.050, -2.50,0.050, -2.50,0.034] }
            EaredSight { x: -2.56; low: 0.03; foot: 0.058; top: 0.136; wide: 0.028; half: 0.042 }
        }
        Node { id: port; position: "-0.18,-0.05,0.10"; angles: "25,304,0" } // cases fly along its z axis
    }

    SlidingPart { // drawn forward off stock and handguard, it stays on the barrel
        id: band
        captive: true; apart: "Forward"
        fittedAt: "-1.52,0,0"
        Stretch { name: "Forward"; to: "-1.85,0,0" }
        closesWhen: stock.On && !handguard.Between; stopsAt: 0.3 // in front of the wood
        givesWay: 0.1; sounds: "latchLight"
        Sheet { material: "lacquered"; from: -1.55; to: -1.49; thickness: 0.010; round: 0.06
            path: [-0.083,-0.045, -0.083,0.025, -0.071,0.056, -0.042,0.076, 0.042,0.076, 0.071,0.056, 0.083,0.025, 0.083,-0.045, 0.080,-0.078, 0.066,-0.104,
                0.040,-0.121, -0.040,-0.121, -0.066,-0.104, -0.080,-0.078, -0.083,-0.045] }
        // sling swivel, on the left
        Block { width: 0.014; middle: 0.094; bevel: 0.004; round: 0.02; corners: [-1.56,-0.14, -1.48,-0.01]
            holes: [-1.545,-0.125, -1.545,-0.025, -1.495,-0.025, -1.495,-0.125] }
        Pin { x: -1.52; z: -0.098; radius: 0.014; length: 0.136 } // its screw
    }
    Condition { id: woodFree; when: band.out > 0.28 } // further back, the band still holds stock and handguard
    DrawnPart {
        id: handguard
        tableAngles: "0,270,270"; mass: 0.06
        fittedAt: "-0.64,0,0.02"; drawnTo: "-0.66,0,0.18"; turnsTo: "0,262,0"; homeAngles: "0,270,0"; handAngles: "0,262,0"
        freeWhen: woodFree
        soundFallDown: "fallWood"
        Loft { material: "wood"; oval: [0.8]; widest: 0.1; widths: [0.15, 0.165, 0.17]; round: 0.04; top: [-1.566,0.064, -1.0,0.080, -0.63,0.086]
            bottom: [-1.566,-0.004, -1.0,-0.004, -0.63,-0.004] }
    }
    SlidingPart { // hooked in at the receiver's tang: its front goes down first
        id: stock
        mass: 0.9
        fittedAt: "0.48,0,-0.07"; homeAngles: "0,30,0"; handAngles: "0,26,0"; tableAngles: "0,30,0"
        Stretch { name: "Tilted"; turnsTo: "0,28.5,0"; fingerWay: "0,0,-0.045" } // as far as a magazine lets it
        Stretch { name: "Swinging"; turnsTo: "0,26,0"; fingerWay: "0,0,-0.075"; when: magazine.Off }
        Stretch { to: "0.54,0,-0.46" }
        freeWhen: woodFree; leavesWhen: stock.heldThroughOther
        fitsWhen: magazine.Off && !housing.Between && !recoilSpring.Between && !piston.Between && !carrier.Leaving
        soundFallDown: "fallWood"
        Release { // only by its fore-end it can be drawn down
            id: foreEnd; handsTo: stock
            position: "-1.1,0,-0.06"
            TouchBox { position: "-1.1,0,-0.06"; size: "0.94,0.20,0.15" }
        }
        Loft {
            material: "wood"; round: 0.06; widest: 0.72; oval: [0.75, 0.7, 0.7, 0.7, 0.75, 0.9, 0.8]
            widths: [0.15, 0.168, 0.182, 0.19, 0.186, 0.15, 0.165, 0.175]
            top: [-1.572,0.0, -0.82,0.0, -0.78,-0.045, -0.45,-0.034, 0.26,-0.032, 0.285,-0.012, 0.32,-0.004, 0.38,-0.012, 0.46,-0.034, 0.55,-0.058, 0.64,-0.076,
                0.72,-0.081, 0.80,-0.074, 0.87,-0.060, 0.94,-0.054, 1.04,-0.060, 1.816,-0.128]
            bottom: [-1.572,-0.114, -0.66,-0.188, 0.0,-0.214, 0.46,-0.218, 0.54,-0.229, 0.62,-0.250, 0.70,-0.276, 0.77,-0.293, 0.84,-0.302, 0.92,-0.312,
                1.02,-0.342, 1.816,-0.670]
        }
        // higher on the left, where no slide runs
        Loft { material: "wood"; position: "0,0.078,0"; widths: [0.010, 0.026, 0.028, 0.028, 0.012]; oval: [0.5]; widest: 0.3; round: 0.08; bevel: 0.004
            top: [-0.98,-0.060, -0.84,0.0, 0.26,-0.006, 0.42,-0.050, 0.54,-0.100]; bottom: [-0.98,-0.105, 0.54,-0.120] }
        // butt plate
        Loft { material: "lacquered"; oval: [0.75]; widest: 0.72; widths: [0.178]; round: 0.02; top: [1.810,-0.124, 1.830,-0.134]
            bottom: [1.810,-0.674, 1.830,-0.674] }
        DrivenPlate { // a leaf spring beside the barrel: the band slides over it, and it catches behind
            by: band.out; when: stock.On; led: [0,0, 0.04,1, 0.2,0]; at: "-1.42,-0.08,-0.04"; slidesBy: "0,0.014,0"
            material: "lacquered"; width: 0.010; outline: [-1.486,-0.052, -1.486,-0.028, -1.36,-0.032, -1.36,-0.048]
        }
        // the sling's slot, held open by the oiler
        Extrusion { material: "engraved"; width: 0.1775; bevel: 0.001; round: 0.028; outline: [1.150,-0.232, 1.150,-0.178, 1.490,-0.216, 1.490,-0.270] }
        Node {
            position: "1.32,0,-0.224"; angles: "0,6.3,0" // lies as the slot does
            // its screwed cap
            Lathe { material: "lacquered"; middle: 0.074; bothSides: true
                profile: [-0.155,0, -0.155,0.017, -0.147,0.023, 0.120,0.023, 0.120,0.020, 0.126,0.020, 0.126,0.024, 0.150,0.024, 0.155,0.018, 0.155,0] }
        }
    }

    BoxMagazine {
        id: magazine
        mass: 0.15
        fittedAt: "-0.21,0,-0.2"
        Stretch { to: "-0.21,0,-0.44" }
        fitsWhen: !stock.Swinging && !stock.Sliding; closesWhen: !magazineCatch.held
        givesWay: 0.3
        lips: "-0.105,0,-0.072"; capacity: 15; pitch: 0.0235; side: 0.019; room: 2
        MagazineBox { material: "rustblue"; wide: 0.085; plate: 0.014; rib: 0.032; out: 0.007; ribs: [0.2, 0.8]; back: [-0.094,-0.085, -0.094,-0.490]
            front: [-0.329,-0.085, -0.329,-0.490] }
    }

    // --- trigger housing ---

    DrawnPart { // across receiver and housing
        id: housingPin
        tableAngles: "0,0,90"; mass: 0.01
        fittedAt: "0.105,0,-0.075"; drawnTo: "0.105,-0.26,-0.075"; byItself: true; time: 0.3
        freeWhen: stock.Off; fitsWhen: housing.On
        sounds: "latchLight"
        Pin { material: "steel"; x: 0.105; z: -0.075; radius: 0.014; length: 0.172 }
        TouchBox { position: "0.105,0,-0.075"; size: "0.07,0.18,0.07" }
    }
    SlidingPart { // slides forward out of its groove, and down
        id: housing; material: "lacquered"
        mass: 0.25
        fittedAt: "0.20,0,-0.14"
        Stretch { name: "Pushed"; to: "0.12,0,-0.14"; fingerWay: "-0.05,0,-0.05" }
        Stretch { to: "0.12,0,-0.33" }
        freeWhen: stock.Off && housingPin.Off
        givesWay: 0.5; sounds: "latchHeavy"
        // its walls
        Extrusion { width: 0.016; middle: 0.040; bothSides: true; round: 0.015; outline: [-0.07,-0.215, -0.07,-0.1, 0.36,-0.1, 0.46,-0.17, 0.46,-0.215] }
        // ears for the pin
        Extrusion { width: 0.012; middle: 0.049; bothSides: true; round: 0.02; outline: [0.07,-0.13, 0.07,-0.05, 0.14,-0.05, 0.14,-0.13] }
        Pin { material: "engraved"; x: 0.105; z: -0.075; radius: 0.017; from: 0.0425; to: 0.0555; bothSides: true }
        // floor, with the block for the two buttons
        Extrusion { width: 0.064; bevel: 0.008; round: 0.008
            outline: [-0.085,-0.165, -0.085,-0.242, -0.075,-0.25, 0.071,-0.252, 0.088,-0.246, 0.10,-0.230, 0.40,-0.230, 0.497,-0.231, 0.5,-0.165] }
        GuardBow { width: 0.070; thickness: 0.019; roots: [0.034, 0.034]; bevel: 0.006
            line: [0.084,-0.228, 0.092,-0.276, 0.124,-0.317, 0.180,-0.340, 0.245,-0.346, 0.315,-0.337, 0.372,-0.308, 0.406,-0.260, 0.470,-0.208] }
        MagazineCatchKnob { // a button on the right
            id: magazineCatch
            handsTo: housing; handsWhen: !housing.On
            at: "-0.04,-0.05,-0.22"; slidesBy: "0,0.02,0"; flutes: 26; depth: 0.0025; from: -0.066; to: -0.03
            TouchBox { position: "-0.04,-0.02,-0.22"; size: "0.07,0.24,0.07" }
        }
        Toggle { // its lever lies down for fire
            id: safety
            lockedWhen: !housing.On; onlyForFiring: true
            position: "0.04,-0.06,-0.22"
            Notch { name: "Fire"; at: 20 }
            Notch { name: "Safe"; at: 110 }
            Pin { x: 0.04; z: -0.22; radius: 0.018; from: -0.062; to: 0.045 }
            Extrusion { width: 0.012; middle: -0.058; bevel: 0.003; round: 0.012; outline: [0.025,-0.205, 0.055,-0.205, 0.054,-0.28, 0.028,-0.28] }
            TouchBox { position: "0.04,0,-0.25"; size: "0.08,0.24,0.11" }
        }
        BladeTrigger {
            id: trigger; x: 0.277; top: -0.155; tip: -0.322; resets: 0.2
            lockedWhen: !housing.On
            blockedWhen: safety.Safe; blockedFraction: 0.17
        }
        // a plunger clicks into its shaft
        DrivenRod { by: safety.notchesTurned; led: [0,0, 0.5,1, 1,0]; at: "0.018,0,-0.22"; slidesBy: "-0.012,0,0"; profile: [-0.012,0, -0.012,0.008, 0.020,0.008, 0.026,0] }
        DrivenPoint { id: triggerHeel; by: trigger.pulled; at: "0.325,0,-0.180"; slidesBy: "0.02,0,0" } // the trigger presses the spring that returns it
        Node { Spring { from: 0.325; to: 0.43; axis: -0.180; radius: 0.012; wire: 0.004; turns: 9; pressedBy: triggerHeel } }
        Hammer {
            id: hammer
            touchable: false; position: "0.16,0,-0.095"; swings: [20,115]
            carrierReachesWhen: housing.On && !carrier.Off; strikesWhen: housing.On && !bolt.Off
            cam: [0,20, 0.3,113, 1,114]
            Sear { state: Hammer.UntilLocked; at: 106; when: !carrier.Closed; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 106; when: !trigger.reset; sound: "soundOnBackCock" } // one shot a pull
            Sear { state: Hammer.Cocked; at: 100; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
            // the notch in which the sear holds it
            Extrusion { material: "steel"; width: 0.05; bevel: 0.006; round: 0.01
                outline: [0.135,-0.115, 0.105,0.01, 0.175,0.02, 0.19,-0.02, 0.185,-0.075, 0.215,-0.083, 0.212,-0.105, 0.175,-0.12] }
            Node { id: hammerStrut; position: "0.165,0,-0.055" }
        }
        DrivenPlate { // the sear slips off the trigger's lip as the hammer falls, and waits for it to come back
            by: trigger.pulled > 0.8 && !hammer.Disconnected && !hammer.UntilLocked; at: "0.29,0,-0.145"; swings: [30,18]
            width: 0.040; outline: [0.180,-0.148, 0.182,-0.128, 0.20,-0.134, 0.33,-0.130, 0.33,-0.155, 0.20,-0.156]
        }
        Node { Spring { from: 0.175; to: 0.37; axis: -0.082; radius: 0.012; wire: 0.005; turns: 13; pressedBy: hammerStrut } } // the hammer's
    }

    // --- the action ---

    SlidingPart { // its guide sits in the slide's rear
        id: recoilSpring
        mass: 0.03
        fittedAt: "0.0,0.03,-0.075"; homeAngles: "0,20,0"; handAngles: "0,12,0"; tableAngles: "0,20,0"
        Stretch { name: "Pressed"; to: "0.05,0.03,-0.085"; letGo: Stretch.Home } // out of its recess in the slide
        Stretch { name: "Tilted"; turnsTo: "0,12,0"; fingerWay: "0,0,-0.10"; letGo: Stretch.Home }
        Stretch { to: "-0.03,0.03,-0.19"; letGo: Stretch.Onward } // it flies out
        freeWhen: stock.Off && carrier.Closed; givesWay: 0.95
        soundHome: "springIn"; soundOut: "springOut"
        Lathe { material: "steel"; axis: -0.075; middle: 0.03
            profile: [-0.58,0, -0.58,0.008, -0.42,0.008, -0.42,0.015, -0.40,0.015, -0.40,0.006, 0.0,0.006, 0.0,0] }
        Coil { follows: carrier; followsWhen: recoilSpring.On && carrier.On; from: -0.42; to: 0.06; pressedTo: -0.10; axis: -0.075; middle: 0.03; radius: 0.013
            wire: 0.005; turns: 34 }
    }
    Carrier { // the operating slide: a block under the barrel, an arm along the right side, and the handle that turns the bolt
        id: carrier; material: "lacquered"
        lockedWhen: carrier.On && recoilSpring.Between // half out, that stands in its way
        allAngles: "0,90,0"; mass: 0.3
        stroke: Way { from: "-0.50,0,-0.05"; to: "-0.10,0,-0.05" }
        rate: 600; thrownBackWhen: piston.On; sprungWhen: recoilSpring.On
        Catch { at: -0.14; when: slideStop.Up }
        fittedAt: "-0.10,0,-0.05"; Stretch { to: "-0.09,0,-0.26" } // a notch at the end of its track
        freeWhen: stock.Off && recoilSpring.Off; fitsWhen: bolt.On && bolt.back > 0.7
        sounds: "heavyBolt"; soundFallDown: "fallSteelHeavy"
        Block { visible: false; width: 0.02; middle: 0.02; corners: [-0.96,-0.13, -0.14,0.05] } // on the table it lies flat on this
        Node {
            Loft { widths: [0.100]; oval: [0.3]; bevel: 0.008; round: 0.02; top: [-0.96,-0.062, -0.62,-0.062]
                bottom: [-0.96,-0.124, -0.92,-0.132, -0.62,-0.132] }
            // the knee, within the wood
            Loft { position: "0,-0.062,0"; widths: [0.030, 0.040, 0.050]; oval: [0.3]; bevel: 0.004; round: 0.04
                top: [-0.90,-0.060, -0.76,-0.008, -0.56,0.006]; bottom: [-0.90,-0.110, -0.70,-0.110, -0.56,-0.044] }
            Extrusion { width: 0.030; middle: -0.092; bevel: 0.010; round: 0.030
                outline: [-0.775,-0.056, -0.765,-0.004, -0.62,0.004, -0.50,0.024, -0.14,0.024, -0.14,-0.028, -0.46,-0.040, -0.62,-0.052] }
            // its cam takes the bolt's lug
            Extrusion { width: 0.05; middle: -0.070; bevel: 0.004; round: 0.012; outline: [-0.40,0.005, -0.37,0.055, -0.24,0.055, -0.21,0.005] }
            Extrusion { width: 0.100; middle: -0.150; bevel: 0.016; round: 0.016 // handle
                outline: [-0.200,-0.030, -0.218,0.012, -0.206,0.038, -0.172,0.042, -0.150,0.022, -0.152,-0.012, -0.170,-0.032] }
        }
        BoltCatch { // pressed into a notch of the receiver, it holds the slide open
            id: slideStop; drawnByCarrier: true; liftedWhen: false // only by a finger
            onlyForFiring: true; lockedWhen: !recoilSpring.On
            handsTo: carrier; handsWhen: slideStop.fingerHasMoved // whoever draws it has the slide
            position: "-0.28,-0.10,0.0"; slidesTo: "-0.28,-0.085,0.0"
            Pin { x: -0.28; z: -0.005; radius: 0.014; from: -0.122; to: -0.10 }
        }
    }
    BoltInCarrier { // two lugs; without the slide it is pushed back by hand, turned and lifted out
        id: bolt; material: "steel"
        led: [0.10,0, 1,1]; lockedAngle: "-25,0,0"; turns: [0.02,1, 0.12,0]
        mass: 0.1
        fittedAt: "-0.03,0,0"; seatRadius: 0.3; unlocks: Way { from: "-0.38,0,0"; to: "-0.03,0,0" }
        handAngles: "0,16,0"; homeAngles: "0,0,0"
        Stretch { name: "Turned"; turnsTo: "0,16,0"; fingerWay: "0,0,0.12" }
        Stretch { to: "-0.06,0,0.20" }
        runsFreeWhen: carrier.Off; freeWhen: carrier.Off; leavesWhen: feed.Empty
        soundHome: "latchHeavy"; soundUnlock: "latchLight"; soundFallDown: "fallSteel"
        Lathe { profile: [-0.40,0.012, -0.40,0.044, -0.06,0.044, -0.04,0.034, 0.0,0.026, 0.0,0.010] }
        Block { width: 0.125; bevel: 0.006; corners: [-0.36,-0.016, -0.29,0.016] } // lugs
        Driven { // the firing pin lies loose in the bolt: the receiver's rear pushes it in
            by: bolt.back || bolt.Off; led: [0.65,0, 1,1]; slidesTo: "-0.105,0,0"
            DrivenRod { by: hammer.Fallen && carrier.Closed && housing.On; at: "0.05,0,0"; slidesBy: "-0.015,0,0"; from: -0.02; to: 0.10; radius: 0.009 }
        }
        // the ejector, pressed in by the round before it
        DrivenRod { by: feed.Chambered && bolt.On; at: "-0.39,0.018,0"; slidesBy: "0.015,0,0"; from: -0.412; to: -0.35; radius: 0.005 }
        TopExtractor { id: extractor; swings: [0,4]; pivot: "-0.27,0,0.024"; face: -0.402 }
    }

    // --- gas ---

    ScrewedPart {
        id: pistonNut
        mass: 0.02
        fittedAt: "-0.96,0,-0.085"; unscrewedTo: "-0.82,0,-0.085"; turns: "1080,0,0"; handAngles: "1080,0,0"
        freeWhen: stock.Off && (carrier.Off || carrier.back > 0.88)
        Lathe { material: "steel"; axis: -0.085; flutes: 6; depth: 0.003; profile: [-1.00,0.015, -1.00,0.026, -0.95,0.032, -0.94,0.032, -0.94,0.015] }
    }
    GasPiston { // no larger than a thimble; it moves a few millimetres
        id: piston
        pushes: 0.06
        mass: 0.02
        fittedAt: "-1.00,0,-0.085"; stroke: Way { from: "-1.00,0,-0.085"; to: "-0.975,0,-0.085" }
        Stretch { to: "-0.72,0,-0.085" } Stretch { name: "Free"; to: "-0.72,0,-0.55"; fingerWay: "0.15,0,0" }
        freeWhen: pistonNut.Off && carrier.back > 0.95 && stock.Off; pushedHomeWhen: carrier.back < 0.95
        Lathe { material: "steel"; axis: -0.085; profile: [-1.10,0, -1.10,0.022, -1.02,0.022, -1.02,0.014, -0.965,0.014, -0.965,0] }
        TouchBox { position: "-0.985,0,-0.085"; size: "0.06,0.07,0.07" }
    }

    // --- the shot ---

    RifleRounds {
        face: -0.40; flash: 0.7; chamber: -0.56; muzzle: -2.71
        reachesRoundsWhen: housing.On
        ramp: "-0.20,0,-0.045"; ejectsAt: -0.09; rampAngle: "0,8,0"; muzzleSpeed: 600
    }
    AmmoBox { position: "2.2,-0.07,-1.2" }

    GameController {
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; brings: feed.Empty; still: bullet.Unfired; shows: [carrier, bolt] }
            Step { name: "stock off"; brings: !band.On && handguard.Off && stock.Off }
            Step { brings: housingPin.Off && housing.Off; ignores: recoilSpring }
            Step { name: "bolt out"; brings: recoilSpring.Off && carrier.Off && bolt.Off }
            Step { brings: pistonNut.Off && piston.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: piston.On && pistonNut.On }
            Step { name: "bolt in"; brings: bolt.On && carrier.On && recoilSpring.On }
            Step { brings: housing.On && housingPin.On; still: bullet.Unfired }
            Step { name: "stock on"; brings: stock.On && handguard.On && band.On; still: bullet.Unfired }
            Step { brings: magazine.On; still: bullet.Unfired }
        }
        SeeThrough { level: 1; glass: [receiver, body, stock, handguard]; edges: [magazine, housing] }
        SeeThrough { level: 2; glass: [magazine, housing]; edges: [carrier, bolt, barrel] }
    }
}
