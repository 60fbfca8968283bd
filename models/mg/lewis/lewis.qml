import Armourer

// 1280 mm from the casing's mouth (x -3.47) to the butt plate; the bore lies at z 0, the locked bolt's face at x 0, the rod
// runs below at z -0.17. A clock spring in front of the trigger drives it, by a toothed wheel.
ModelScene {
    cartridge: "303 British"
    RootDetail {
        id: receiver; material: "anodised"
        position: "0,0.20,0"; centredAt: -0.3; homeAngles: "341,0,180"; endAngles: "341,0,0" // its right side up: there is the handle, as a rule
        Node { // aluminium ribs lie in this casing; the blast draws cool air along them
            id: barrelCooler
            // the ribs' ends
            Lathe { material: "anodised"; axis: -0.05; flutes: 36; depth: 0.05; bevel: 0.003; profile: [-0.17,0.10, -0.17,0.218, -0.40,0.212, -0.40,0.10] }
            Lathe { profile: [-0.29,0.225, -0.29,0.240, -0.31,0.244, -2.38,0.244, -2.38,0.215]; axis: -0.05 }
            Lathe { profile: [-2.36,0.21, -2.36,0.260, -2.52,0.260, -2.52,0.21]; axis: -0.05 } // clamp between its halves
            Lathe { profile: [-2.51,0.21, -2.51,0.240, -3.06,0.236, -3.20,0.200, -3.26,0.186, -3.47,0.180, -3.47,0.166, -3.26,0.172]; axis: -0.05 }
            Lathe { profile: [-0.305,0.24, -0.315,0.251, -0.35,0.251, -0.36,0.24]; axis: -0.05; count: 2; step: "-1.02,0,0" } // rolled beads stiffen the sheet
            Pressed { y: 0.232; bothSides: true; line: [-2.34,-0.125, -0.38,-0.125]; width: 0.022; out: 0.005; soft: 0.005 } // the rolled seams of its sheet
            Pressed { y: -0.236; line: [-2.28,-0.090]; width: 0.024; out: 0.006; soft: 0.007; count: 7; step: "0.286,0,0" } // with rivets
            ScrewHead { x: -2.44; z: -0.05; wall: 0.258; r: 0.024; bothSides: true }
            Block { width: 0.08; bevel: 0.012; round: 0.015; corners: [-2.51,-0.35, -2.37,-0.29] }
            Pin { x: -2.44; z: -0.325; radius: 0.028; length: 0.14 }
            EaredSight { x: -2.44; low: 0.19; foot: 0.225; top: 0.330; spread: 8 }
        }
        Node {
            id: barrel
            Lathe { profile: [-0.005,0.034, -0.005,0.075, -0.16,0.075, -0.18,0.062, -1.20,0.052, -3.33,0.040, -3.35,0.036, -3.35,0.018] }
            Lathe { axis: -0.17; profile: [-0.20,0.036, -0.20,0.048, -2.30,0.048, -2.30,0.036] } // gas cylinder
            Block { width: 0.09; bevel: 0.012; round: 0.02; corners: [-2.34,-0.22, -2.22,0.05] }
        }
        Node {
            id: body
            Extrusion { width: 0.022; middle: 0.095; bevel: 0.004; round: 0.02
                outline: [-0.17,-0.25, -0.17,0.150, 0.58,0.160, 0.60,0.128, 1.50,0.128, 1.54,0.095, 1.54,-0.235, 1.44,-0.25]
                slots: [0.50,-0.12, 1.36,-0.12, 0.044] }
            // the port is on this side
            Extrusion { width: 0.022; middle: -0.095; bevel: 0.004; round: 0.02
                outline: [-0.17,-0.25, -0.17,0.150, 0.58,0.160, 0.60,0.128, 1.50,0.128, 1.54,0.095, 1.54,-0.235, 1.44,-0.25]
                slots: [0.50,-0.12, 1.36,-0.12, 0.044]; holes: [0.14,-0.035, 0.14,0.055, 0.46,0.055, 0.46,-0.035] }
            // thicker where the handle runs
            Extrusion { width: 0.012; middle: 0.109; bothSides: true; bevel: 0.004; round: 0.035; outline: [0.42,-0.160, 0.42,-0.078, 1.45,-0.078, 1.45,-0.160]
                slots: [0.50,-0.12, 1.36,-0.12, 0.044] }
            Block { width: 0.21; bevel: 0.012; corners: [-0.19,-0.255, -0.08,0.158] }
            Block { width: 0.18; bevel: 0.006; corners: [-0.10,-0.25, 0.46,-0.23] }
            Block { width: 0.18; bevel: 0.006; corners: [-0.10,0.115, 0.10,0.155] }
            Lathe { profile: [0.0,0.02, 0.0,0.04, 0.06,0.04, 0.06,0.02]; axis: 0.17 } // the pan turns about the post here
            Pin { x: -0.01; z: 0.16; radius: 0.03; length: 0.08 }
            Marking { text: "LEWIS AUTOMATIC"; x: 0.24; z: 0.095; y: -0.1075; height: 0.026 }
            Marking { text: "MACHINE GUN · B.S.A."; x: 0.84; z: -0.030; y: -0.1075; height: 0.026 }
            Marking { text: "PATENTED · No. 36517"; x: 0.84; z: -0.190; y: -0.1075; height: 0.022 }
        }
        Flash { id: flash; soundDefault: "shotMachineGun"; bare: Particles { position: "-3.47,0,0"; angles: "0,180,0"; size: 1.1 } }
        Node { id: port; position: "0.32,-0.08,0.01"; angles: "115,0,0" } // cases fly along its z axis
        // swings in behind the bolt, and the case runs against it
        DrivenPlate { id: ejector; by: slide.back; led: [0.50,0, 0.58,1]; at: "0.62,0.078,0.03"; endAngles: "0,0,14"; width: 0.012
            corners: [0.44,0.015, 0.66,0.045] }
        // holds the folded legs together
        DrivenPlate { by: leftBipodLeg.Folded && rightBipodLeg.Folded; at: "-2.36,0,-0.3"; swings: [0,-80]; material: ""; width: 0.085
            corners: [-2.375,-0.315, -2.25,-0.295] }
        Node { id: tooth; position: "0.30,0,-0.17" } // where the spring's pawl holds the rod
        LewisFeedTray { id: feedTray; position: "0.50,0,0.13"; capacity: 1; pitch: 0.08 } // here the next round lies while the rod is back
        Node { id: notch; position: "1.08,0,-0.17" } // behind the sear the slot is wide enough for the handle's root

        component SafetyPlate: Toggle { // pushed up across the slot it holds the handle: forward, or on the sear
            id: plate
            required property real y
            onlyForFiring: true; soundToggle: "soundOnPosition"
            Notch { name: "Fire"; at: 0 } Notch { name: "Safe"; at: 1 }
            position: Qt.vector3d(0.96, y, -0.185); slidesTo: Qt.vector3d(0.96, y, -0.125)
            Block { width: 0.014; middle: plate.y; bevel: 0.004; round: 0.01; corners: [0.62,-0.225, 1.30,-0.170] }
            Block { width: 0.030; middle: plate.y * 1.05; bevel: 0.004; round: 0.008; corners: [0.92,-0.215, 1.00,-0.185] }
        }
        SafetyPlate { id: safety; y: -0.113; lockedWhen: safety.Fire && charger.On && !(slide.Closed || slide.caught) }
        SafetyPlate { id: otherSafety; y: 0.113; lockedWhen: otherSafety.Fire && charger.OnLeft && !(slide.Closed || slide.caught) }
        Dial { // a larger hole for a dirty gun. Its lock must be off before it turns
            id: gasRegulator
            settings: 2; turns: 180
            lockedWhen: regulatorLock.On; onlyForFiring: true
            position: "-2.28,0,-0.30"; soundToggle: "latchLight"
            Rod { axis: -0.30; flutes: 10; depth: 0.006; from: -2.20; to: -2.34; radius: 0.040 }
            Block { material: "steel"; width: 0.014; bevel: 0.003; corners: [-2.32,-0.345, -2.22,-0.335] }
        }
    }
    DrawnPart {
        id: regulatorLock
        onlyForFiring: true
        mass: 0.02
        fittedAt: "-2.38,0,-0.30"; drawnTo: "-2.62,0,-0.30"; letGo: Stretch.Nearer
        soundUnlock: "latchLight"
        Lathe { axis: -0.30; profile: [-2.345,0.020, -2.345,0.030, -2.40,0.030, -2.41,0.024, -2.41,0] }
        Extrusion { width: 0.016; bevel: 0.003; outline: [-2.19,-0.352, -2.19,-0.342, -2.39,-0.342, -2.41,-0.325, -2.41,-0.352] }
        TouchBox { position: "-2.39,0,-0.32"; size: "0.1,0.12,0.1" }
    }

    // --- butt, grip and spring ---

    SlidingPart { // an eighth of a turn frees it from the receiver
        id: stock
        mass: 0.9
        fittedAt: "1.55,0,-0.06"; handAngles: "0,0,0"; seatRadius: 0.25
        Stretch { name: "Turned"; turnsTo: "45,0,0"; fingerWay: "0.05,0,0"; time: 0.05; returnsWhen: !grip.Sliding && !topCover.Between; letGo: Stretch.Home }
        Stretch { to: "1.85,0,-0.06"; turnsTo: "45,0,0" }
        leavesWhen: stock.heldThroughOther || grip.Off; fitsWhen: !slide.Leaving && !bolt.Between
        thrownOffWhen: slide.hitsRear && stock.Sliding
        soundOut: "stockWoodOff"; soundUnlock: "soundUnlock"; soundFallDown: "fallWood"
        Lathe { axis: -0.06; profile: [1.46,0.05, 1.46,0.080, 1.545,0.080, 1.55,0.128, 1.66,0.128, 1.68,0.115, 1.68,0] }
        Node {
            id: stockWood
            Loft { material: "wood"; oval: [0.95, 0.9, 0.85]; widths: [0.22, 0.20, 0.21, 0.218]; round: 0.25
                top: [1.66,0.060, 1.85,0.030, 2.05,0.002, 2.20,0.004, 2.38,0.028, 2.90,0.012]
                bottom: [1.66,-0.180, 1.85,-0.232, 2.05,-0.280, 2.25,-0.325, 2.50,-0.415, 2.87,-0.585] }
        }
        Loft { material: "hardened"; oval: [0.8]; widths: [0.215]; top: [2.895,0.014, 2.935,0.010]; bottom: [2.865,-0.587, 2.905,-0.591] }
    }
    Release {
        id: stockLock; handsTo: stock
        lockedWhen: !stock.On
        position: "1.58,0,-0.17"; slidesTo: "1.55,0,-0.17"
        staysInWhen: stock.Turned
        soundPressed: "soundUnlock"
        Extrusion { width: 0.275; bevel: 0.010; round: 0.015; outline: [1.54,-0.205, 1.54,-0.135, 1.62,-0.135, 1.63,-0.205] }
        Block { width: 0.278; bevel: 0.002; corners: [1.56,-0.195, 1.567,-0.145]; count: 4; step: "0.016,0,0" }
    }
    ScrewedPart { // the oil brush is screwed into the butt
        id: tassel; material: "brass"
        fittedTo: stock
        onlyForFiring: true
        seatRadius: 0.3; mass: 0.03
        fittedAt: "2.80,0,-0.20"; unscrewedTo: "2.86,0,-0.20"; turns: "170,0,0"; time: 0.3; handAngles: "170,0,0"
        Stretch { to: "3.35,0,-0.20"; turnsTo: "170,0,0"; fingerWay: "0.2,0,0" }
        Lathe { axis: -0.20; flutes: 16; profile: [2.91,0, 2.91,0.042, 2.955,0.042, 2.96,0.036, 2.96,0] }
        Lathe { axis: -0.20; profile: [2.62,0.008, 2.91,0.008, 2.91,0] }
        Rod { material: "wood"; axis: -0.20; bevel: 0; flutes: 12; depth: 0.008; from: 2.44; to: 2.63; radius: 0.024 } // bristles
    }

    Condition { id: buttFree; when: stock.Off || stock.Sliding } // turned free, the butt holds nothing any more
    DrawnPart { // pulled right through behind a free butt, the trigger unlatches it
        id: grip; material: "anodised"
        mass: 0.5
        fittedAt: "1.20,0,-0.27"; drawnTo: "1.75,0,-0.27"; seatRadius: 0.25
        freeWhen: buttFree; leavesWhen: trigger.pulled > 0.95 || grip.held
        soundHome: "latchHeavy"; soundUnlock: "soundUnlock"; soundFallDown: "fallSteel"
        Extrusion { width: 0.19; bevel: 0.012; round: 0.03 // it runs in the receiver's grooves
            outline: [0.96,-0.250, 0.96,-0.318, 1.00,-0.338, 1.10,-0.338, 1.14,-0.352, 1.42,-0.352, 1.45,-0.325, 1.45,-0.250] }
        Pressed { y: 0.095; bothSides: true; line: [0.995,-0.274, 1.415,-0.274]; width: 0.016; out: -0.010; soft: 0.005 }
        Pin { x: 1.125; z: -0.310; bevel: 0.003; radius: 0.016; length: 0.202 } // axles of trigger and sear
        Pin { x: 1.38; z: -0.310; bevel: 0.003; radius: 0.016; length: 0.202 }
        ScrewHead { x: 1.40; z: -0.56; wall: 0.074; r: 0.022 }
        ScrewHead { x: 1.40; z: -0.56; wall: -0.074; r: 0.022 }
        Strip { width: 0.07; thickness: 0.018; round: 0.08; path: [1.00,-0.32, 0.99,-0.50, 1.04,-0.55, 1.26,-0.55, 1.33,-0.50] }
        Loft { material: "wood"; checkered: true; oval: [0.9]; widths: [0.14, 0.155, 0.15]; round: 0.15; top: [1.42,-0.32, 1.42,-0.40, 1.50,-0.62, 1.54,-0.78]
            bottom: [1.24,-0.32, 1.26,-0.42, 1.33,-0.64, 1.36,-0.78] }
        Extrusion { width: 0.06; bevel: 0.008; round: 0.02; outline: [1.20,-0.32, 1.45,-0.32, 1.56,-0.79, 1.34,-0.79] }
        BladeTrigger {
            id: trigger; x: 1.125; top: -0.3; tip: -0.506
            lockedWhen: !grip.On; handsTo: grip; handsWhen: buttFree && trigger.pulled > 0.95
        }
        Driven {
            id: sear
            by: trigger.pulled
            position: "1.38,0,-0.27"; swings: [30,22]
            DrivenPlate { // the rod runs over it, and it springs up behind
                by: slide.back; led: [0.48,0, 0.53,1, 0.90,1, 0.92,0]; when: trigger.pulled < 0.24; at: "1.38,0,-0.27"; swings: [0,-6]
                width: 0.05; outline: [1.02,-0.28, 1.02,-0.235, 1.06,-0.235, 1.10,-0.26, 1.38,-0.255, 1.38,-0.285]
            }
        }
    }

    SlidingPart { // the clock spring; its wheel meshes with the rod's teeth
        id: recoilCase; material: "anodised"
        mass: 0.3; allAngles: "0,20,0"
        fittedAt: "0.50,0,-0.27"; seatRadius: 0.4
        Stretch { name: "Lowered"; turnsTo: "0,50,0"; fingerWay: "0,0,-0.2" }
        Stretch { to: "0.50,0,-0.46"; turnsTo: "0,50,0" }
        leavesWhen: !grip.On; closesWhen: !grip.On // hung in behind a closed grip, it can't turn home
        soundHome: "latchHeavy"; soundUnlock: "soundUnlock"
        Extrusion { width: 0.018; middle: 0.080; bothSides: true; bevel: 0.006; round: 0.10
            outline: [0.47,-0.25, 0.97,-0.25, 0.97,-0.42, 0.86,-0.55, 0.58,-0.55, 0.47,-0.42] }
        Strip { width: 0.165; thickness: 0.014; round: 0.14; path: [0.478,-0.255, 0.478,-0.42, 0.585,-0.542, 0.855,-0.542, 0.962,-0.42, 0.962,-0.255] }
        // the wheel's bearings, pressed out of its sides
        Pin { x: 0.72; z: -0.385; bevel: 0.002
            profile: [-0.112,0, -0.112,0.026, -0.104,0.026, -0.104,0.060, -0.098,0.064, -0.098,0.118, -0.085,0.124, 0.085,0.124, 0.098,0.118, 0.098,0.064,
                0.104,0.060, 0.104,0.026, 0.112,0.026, 0.112,0] }
        ScrewHead { x: 0.54; z: -0.30; wall: 0.089; r: 0.014; bothSides: true }
        ScrewHead { x: 0.90; z: -0.30; wall: 0.089; r: 0.014; bothSides: true }
        Condition { id: rodIn; when: slide.On && !slide.Leaving }
        DrivenPin { // wheel and spring wind up as the rod runs back; drawn out, that lets them run down unless the pawl holds them
            id: ratchet; by: rodIn && slide.back; when: recoilCase.On && (grip.On || rodIn); at: "0.72,0,-0.385"; swings: [10,370]
            flutes: 18; depth: 0.014; profile: [-0.022,0.02, -0.022,0.140, 0.022,0.140, 0.022,0.02]
            Strip { material: "spring"; width: 0.07; middle: -0.05; thickness: 0.006; round: 0.3
                path: [0.76,-0.385, 0.72,-0.335, 0.66,-0.385, 0.72,-0.455, 0.80,-0.385, 0.72,-0.295, 0.62,-0.385, 0.72,-0.495, 0.84,-0.385, 0.72,-0.265] }
        }
        LewisPawl {
            id: ratchetLock
            liftedWhen: grip.On || !recoilCase.On
            position: "0.90,0,-0.34"; swings: [40,28]; angles: "0,60,0"
            Extrusion { material: "steel"; width: 0.03; bevel: 0.003; round: 0.008; outline: [0.855,-0.375, 0.87,-0.345, 0.92,-0.32, 0.92,-0.35] }
        }
    }

    // --- the action ---

    BoltInCarrier { // the rod's post turns it out of its lugs, and takes it along
        id: bolt; material: "steel"
        led: [0,0, 0.10,0, 1,1]; unlocks: Way { from: "0,0,0"; to: "0.72,0,0" }
        lockedAngle: "35,0,0"; turns: [0.015,1, 0.10,0]
        mass: 0.3
        fittedAt: "0.72,0,0"; seatRadius: 0.2
        Stretch { name: "Drawn"; to: "1.54,0,0"; letGo: Stretch.Home } // through the receiver
        Stretch { to: "1.78,0,0"; letGo: Stretch.Nearer }
        freeWhen: slide.Off; fitsWhen: stock.Off
        handsTo: slide; handsWhen: !slide.Off
        soundIn: "soundIn1"
        Lathe { profile: [0.0,0.030, 0.0,0.044, 0.04,0.060, 0.50,0.060, 0.50,0.030, 0.58,0.028, 0.58,0] }
        Block { width: 0.155; bevel: 0.006; corners: [0.42,-0.028, 0.49,0.028] } // lugs at its rear
        Block { width: 0.028; bevel: 0.006; corners: [0.42,-0.078, 0.49,0.078] }
        PiecePlate { id: extractor; at: "0.18,-0.06,0"; endAngles: "0,0,-5"; width: 0.014; corners: [-0.008,-0.012, 0.18,0.012] }
        Block { material: "blued"; width: 0.014; middle: 0.060; bevel: 0.003; corners: [-0.008,-0.012, 0.18,0.012] } // a second claw on the left
    }

    Condition { id: onSafe; when: (safety.Safe && charger.On) || (otherSafety.Safe && charger.OnLeft) }
    OpenBolt {
        id: slide; material: "steel"
        lockedWhen: slide.On && !slide.held && grip.On && stock.On
        mass: 0.7
        handle: charger; stroke: Way { from: "0.30,0,-0.17"; to: "1.10,0,-0.17" }
        rate: [550, 510][gasRegulator.notch]; sprungWhen: recoilCase.On; fires: feed; firesAtSpeed: 0.06
        Catch { at: 1.03; when: grip.On && (trigger.pulled < 0.24 || onSafe) } // the sear
        FrontStop { on: tooth; when: ratchetLock.Holding }
        // here the handle goes in and out
        FrontStop { on: notch; when: stock.Off && charger.held && (slide.back > 0.7 || charger.Sliding) }
        RearStop { at: 1.08; when: !charger.Off } RearStop { at: 0.32; when: onSafe }
        handsTo: charger; handsWhen: slide.heldThroughOther && stock.Off && slide.back > 0.95 && !charger.Off
        fittedAt: "1.10,0,-0.17"; seatRadius: 0.45; Stretch { to: "2.10,0,-0.17" }
        freeWhen: stock.Off && charger.Off; fitsWhen: bolt.On; thrownOffWhen: slide.hitsRear && stock.Off && charger.Off
        pushedHomeWhen: charger.Off && (charger.held || slide.out < 0.3) // drawn too far, it slips back to where the handle goes in
        Extrusion { width: 0.075; bevel: 0.008; round: 0.01
            outline: [0.04,-0.205, 0.04,-0.135, 0.28,-0.135, 0.29,-0.035, 0.35,-0.035, 0.36,-0.135, 0.62,-0.135, 0.62,-0.205] }
        Extrusion { width: 0.060; bevel: 0.003; outline: [0.06,-0.225, 0.07,-0.203, 0.085,-0.203, 0.095,-0.225]; count: 12; step: "0.046,0,0" } // teeth
        Lathe { axis: -0.17; profile: [0.05,0.024, -2.10,0.024, -2.10,0.036, -2.24,0.036, -2.24,0] }
    }
    LewisCharger { // drawn right back, with the butt off, it comes out
        id: charger
        fittedTo: slide
        mass: 0.04
        fittedAt: "0.53,0,-0.12"; seatRadius: 0.2; turnsOnLeft: "180,0,0"
        Stretch { to: "0.53,-0.32,-0.12"; byItself: true; time: 0.1 }
        fitsWhen: slide.On && slide.back > 0.7 && stock.Off
        handsTo: slide; handsWhen: (charger.On || charger.OnLeft) && (!stock.Off || slide.back < 0.95)
        soundIn: "pinIn"; soundOut: "pinOut"
        Pin { material: "steel"; x: 0.53; z: -0.12; bevel: 0.01; profile: [-0.30,0, -0.30,0.032, -0.24,0.038, -0.16,0.020, -0.12,0.016, 0.03,0.016, 0.03,0] }
        TouchBox { position: "0.53,-0.06,-0.12"; size: "0.1,0.50,0.1" } // from the other side, fingers reach round to it
    }

    SlidingPart { // carries the feed arm and its pawls
        id: topCover; material: "anodised"
        tableAngles: "90,0,0"; mass: 0.3 // on its flat underside
        fittedAt: "0.90,0,0.15"; seatRadius: 0.4
        Stretch { to: "1.00,0,0.15"; fingerWay: "0.07,0,0.07" } // whoever lifts it draws it back, too
        Stretch { name: "Lifted"; to: "1.01,0,0.33"; when: magazine.out > 0.6 } // the pan lies over it
        givesWay: 0.55; freeWhen: buttFree; fitsWhen: magazine.out > 0.6; pushedHomeWhen: topCover.Lifted && magazine.out < 0.6
        soundHome: "coverOn"; soundUnlock: "soundUnlock"; soundOut: "coverOff"; soundFallDown: "fallSheet"
        Extrusion { width: 0.215; bevel: 0.010; round: 0.015; outline: [0.60,0.130, 0.60,0.165, 1.50,0.165, 1.53,0.130] }
        Pressed { angles: "90,0,0"; y: 0.167; line: [0.92,-0.078, 1.46,-0.078]; width: 0.020; out: -0.006; soft: 0.006; count: 2; step: "0,0,0.156" }
        // the sight's leaf stands up between its springs
        Extrusion { width: 0.11; bevel: 0.008; round: 0.01; outline: [1.02,0.16, 1.03,0.195, 1.44,0.195, 1.46,0.16] }
        Extrusion { width: 0.016; middle: 0.050; bothSides: true; bevel: 0.004; round: 0.012; outline: [1.06,0.18, 1.06,0.46, 1.09,0.46, 1.10,0.18] }
        Block { width: 0.11; bevel: 0.004; round: 0.01; corners: [1.055,0.44, 1.095,0.475] }
        Block { width: 0.13; bevel: 0.006; round: 0.01; corners: [1.045,0.27, 1.105,0.32] }
        component FeedArm: Extrusion { angles: "90,0,0"; material: "steel"; width: 0.022; middle: 0.172; bevel: 0.004; round: 0.012 } // seen from above
        Driven { // swings aside as the rod runs back, and turns the pan by a rib
            id: feeder; by: topCover.On && slide.back; position: "0.82,0,0.17"; homeAngles: "0,0,8"; endAngles: "0,0,-8"
            FeedArm { outline: [0.88,-0.026, 0.88,0.026, 0.82,0.046, 0.72,0.034, 0.40,0.018, 0.15,0.024, 0.11,0.012, 0.11,-0.012, 0.15,-0.024, 0.40,-0.018,
                    0.72,-0.034, 0.82,-0.046] }
            Rod { position: "0.82,0,0"; angles: "0,90,0"; from: -0.198; to: -0.17; radius: 0.024 }
            Block { width: 0.03; bevel: 0.004; corners: [0.13,0.17, 0.18,0.21] }
        }
        Driven { id: pawls; by: slide.back; led: [0.2,0, 0.9,1] } // how far that takes the pan: they have some play
        Driven {
            id: rightPawl; by: topCover.On && slide.back; led: [0.3,0, 0.5,1, 0.7,0, 0.9,1]; position: "0.66,-0.075,0.17"; endAngles: "0,0,12"
            FeedArm { outline: [0.69,0.060, 0.69,0.090, 0.62,0.090, 0.54,0.100, 0.51,0.096, 0.54,0.076, 0.62,0.062] }
            Block { material: "spring"; width: 0.004; middle: -0.092; bevel: 0; corners: [0.56,0.166, 0.74,0.181] }
        }
        Driven {
            id: leftPawl; by: topCover.On && slide.back; led: [0.3,1, 0.5,0, 0.7,1, 0.9,0]; position: "0.66,0.075,0.17"; endAngles: "0,0,-12"
            FeedArm { outline: [0.69,-0.060, 0.69,-0.090, 0.62,-0.090, 0.54,-0.100, 0.51,-0.096, 0.54,-0.076, 0.62,-0.062] }
            Block { material: "spring"; width: 0.004; middle: 0.092; bevel: 0; corners: [0.56,0.166, 0.74,0.181] }
        }
    }

    // --- the pan ---

    Magazine {
        id: magazine; material: "anodised"
        mass: 0.6
        handAngles: "90,0,0"; tableAngles: "90,0,0"
        fittedAt: "0.01,0,0.20"; seatRadius: 0.35
        Stretch { to: "0.01,0,0.45" }
        givesWay: 0.45; pushedHomeWhen: magazine.out < 0.4; latches: magazineCatch
        soundHome: "drumIn"; soundUnlock: "magazineOutSteel"
        Lathe { position: "0.01,0,0"; angles: "0,90,0"; profile: [-0.206,0.05, -0.206,0.25, -0.214,0.25, -0.214,0.05] } // carries the rounds' noses
        // its cover turns, but the table carries it, too
        Lathe { visible: false; position: "0.01,0,0"; angles: "0,90,0"; profile: [-0.198,0, -0.198,0.545, -0.44,0.545, -0.44,0] }
        Piece {
            id: panCover; material: "anodised"
            position: "0.01,0,0.3"
            // open below
            Lathe { position: "0.01,0,0"; angles: "0,90,0"; bevel: 0.010
                profile: [-0.435,0, -0.415,0.10, -0.413,0.24, -0.409,0.46, -0.395,0.490, -0.198,0.490, -0.198,0.510, -0.385,0.522, -0.407,0.522, -0.419,0.49,
                    -0.423,0.24, -0.425,0.10, -0.440,0.09, -0.445,0.08, -0.445,0] }
            // its wall is rolled into ridges
            Sheet { position: "0.01,0,0"; angles: "0,90,0"; from: -0.396; to: -0.198; thickness: 0.012; round: 0.10
                path: Array.from({length: 102}, (_, i) => (i >> 1) * Math.PI / 25).map((a,
                    i) => ((i >> 1) % 2 ? 0.508 : 0.554) * (i % 2 ? Math.sin(a) : Math.cos(a))) }
            Lathe { position: "0.01,0,0"; angles: "0,90,0"; profile: [-0.21,0.02, -0.21,0.07, -0.40,0.07, -0.40,0.02] }
            component Rib: Extrusion {
                required property real at // degrees
                position: "0.01,0,0"; angles: Qt.vector3d(0, 0, at)
                width: 0.022; bevel: 0.004; round: 0.008; outline: [0.26,0.418, 0.26,0.438, 0.44,0.438, 0.46,0.418]
            }
            Rib { at: 0 } Rib { at: 36 } Rib { at: 72 } Rib { at: 108 } Rib { at: 144 }
            Rib { at: 180 } Rib { at: 216 } Rib { at: 252 } Rib { at: 288 } Rib { at: 324 }
        }
        // the latch in its middle
        DrivenPlate { id: magazineCatch; by: magazine.held; at: "0.01,0,0.45"; endAngles: "0,0,40"; width: 0.05; round: 0.02
            corners: [-0.05,0.442, 0.14,0.462] }
        stack: LewisPan { // all round the pan's middle, their noses inward, in a spiral: the arm turns them on together
            id: rounds
            position: "0.50,0,0.250" // base of the round over the mouth
            capacity: 47; open: true; pitch: 0; bend: 14.4; axis: "0,0,1"; about: "-0.49,0,0"; climb: "0,0,0.003"; rotor: panCover; advanced: pawls.moved
            round: Component { Round { // plainer than the one that is fired
                Lathe { material: "brass"; bevel: 0; profile: [0,0, 0,0.034, -0.007,0.034, -0.010,0.030, -0.223,0.027, -0.248,0.0216, -0.282,0.0216] }
                onlyWhole: Lathe { material: "copper"; bevel: 0; profile: [-0.282,0.0195, -0.33,0.016, -0.375,0.006, -0.390,0] }
            } }
        }
    }

    // --- the bipod ---

    SplayedLeg { id: rightBipodLeg; material: "anodised"; hinge: "-2.44,-0.03,-0.33"; length: 1.20; onlyForFiring: true }
    SplayedLeg { id: leftBipodLeg; material: "anodised"; hinge: "-2.44,0.03,-0.33"; length: 1.20; onlyForFiring: true }

    // --- the shot ---

    Cases { flyOutForce: 3; maxRandomForce: 1 }
    FlyingBullet { id: bullet; from: "-0.30,0,0"; to: "-3.40,0,0" }
    Feed {
        id: feed
        tray: feedTray
        ramp: "0.40,0,0.13"; ejectsAt: 0.46; rampAngle: "0,-12,0"; muzzleSpeed: 750
    }

    AmmoBox { position: "3.2,-0.07,1.3" }

    GameController {
        TakeApart {
            still: bullet.Unfired && feed.Empty
            Step { brings: magazine.Off }
            Step { name: "cocked, empty"; brings: grip.On; reaches: slide.FarBack; shows: [charger, slide] }
            Step { brings: stock.Off; shows: [stockLock, stock] }
            Step { name: "grip, cover, spring off"; brings: grip.Off && topCover.Off && recoilCase.Off; ignores: charger
                shows: [trigger, grip, topCover, recoilCase] }
            Step { name: "rod and bolt out"; brings: charger.Off && slide.Off && bolt.Off; through: [body, stockLock] }
        }
        PutTogether {
            still: bullet.Unfired && feed.Empty && charger.On // on its right side
            Step { name: "bolt and rod in"; brings: bolt.On && slide.On && (charger.On || charger.OnLeft); still: charger.On }
            Step { name: "spring, cover, grip on"; brings: recoilCase.On && topCover.On && grip.On; through: [body, stockLock] }
            Step { brings: stock.On; shows: [stock, stockLock] }
            Step { brings: magazine.On && charger.On; judgedWhen: magazine.On; shows: magazine }
        }
        SeeThrough { level: 1; glass: [receiver, body, recoilCase, topCover, grip, panCover, stockWood] }
        SeeThrough { level: 2; glass: barrelCooler; edges: [barrel, stock, bolt, magazine, ratchet, safety, otherSafety] }
    }
}
