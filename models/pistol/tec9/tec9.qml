import Armourer

// 317 mm from muzzle to cap, at 100 mm to a unit. The bore lies at z 0, the closed bolt's face at x 0, the muzzle at x -1.27.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    RootDetail { // the tube, with barrel and jacket
        id: receiver
        position: "-0.2,0,0.85" // its left side up: there is the charging handle
        component Tube: TubeWall { radius: 0.152; thickness: 0.02 }
        Tube { from: 0.0; to: 0.42; first: -58; last: 90 } // open on the right for the cases, below for the rounds
        Tube { from: 0.0; to: 0.42; first: 195; last: 238 }
        Tube { from: 0.42; to: 0.50; first: -71; last: 251 }
        Tube { from: 0.50; to: 1.12; first: 22; last: 251 } // the handle runs between
        Tube { from: 0.50; to: 1.12; first: -71; last: 4 }
        Tube { from: 1.12; to: 1.80; first: -71; last: 251 }
        Lathe { profile: [-0.22,0.10, -0.22,0.162, 0.0,0.162, 0.0,0.12] }
        Pin { material: "engraved"; x: -0.005; z: -0.10; radius: 0.024; from: 0.09; to: 0.136; bothSides: true } // the lower receiver's pin goes through
        Loft { // its holes cool the barrel, and show it
            oval: [1]; widths: [0.29]
            top: [-1.06,0.145, -0.22,0.145]; bottom: [-1.06,-0.145, -0.22,-0.145]
            holes: Array.from({length: 12}, (_, i) => Array.from({length: 24}, (_, k) =>
                k % 2 ? (i % 2 ? 0.058 : -0.058) + 0.034 * Math.sin((k - 1) * Math.PI / 12) : -0.97 + 0.13 * Math.floor(i / 2) + 0.034 * Math.cos(k * Math.PI / 12)))
        }
        Node {
            id: barrel
            Lathe { profile: [-1.27,0.045, -1.27,0.06, -1.26,0.068, -1.06,0.068, -0.20,0.072, -0.20,0.12, -0.01,0.12, -0.01,0.05] }
            Lathe { profile: [-1.255,0.06, -1.255,0.073, -1.245,0.073, -1.245,0.06]; count: 9; step: "0.02,0,0" } // thread
        }
        Pin { material: "engraved"; x: 0.515; z: 0.035; bevel: 0; radius: 0.030; from: 0.12; to: 0.1605 } // where the slot is wide enough for the handle
        Marking { text: "064813"; x: 0.24; z: 0.075; y: 0.160; height: 0.020 }
        // front sight
        Extrusion { material: "nitrided"; width: 0.05; round: 0.008; outline: [-1.00,0.13, -0.985,0.215, -0.955,0.225, -0.92,0.13] }
        Extrusion { width: 0.13; bevel: 0.006; round: 0.01; outline: [1.62,0.14, 1.65,0.185, 1.72,0.185, 1.74,0.14] }
        Extrusion { width: 0.045; middle: 0.042; bothSides: true; bevel: 0.004; outline: [1.655,0.18, 1.66,0.212, 1.715,0.212, 1.715,0.18] }
        Ejector { tip: "0.40,-0.05"; middle: 0.06 }
        Node { id: chargerHole; position: "0.46,0,0" } // where the slot is wide enough for the charging handle
        Node { id: port; position: "0.08,-0.04,0.16"; angles: "20,0,0" } // cases fly along its z axis
    }

    SlidingPart { // hooked into the tube at its rear. Without its pin it swings open in front, and so does a shot throw it
        id: lower; material: "polymer"
        PinBore { of: pin }
        mass: 0.4; seatRadius: 0.4
        fittedAt: "1.74,0,-0.12"; handAngles: "0,-16,0"; givesWay: 0.3
        Stretch { name: "Open"; turnsTo: "0,-16,0"; fingerWay: "0,0,-0.4" }
        Stretch { to: "1.84,0,-0.43"; letGo: Stretch.Onward }
        leavesWhen: pin.Off; fitsWhen: cap.On
        pushedOutWhen: pin.Off && bolt.hitsRear
        sounds: "cover"
        readonly property var palm: [1.185,-0.46, 1.470,-0.46, 1.480,-0.56, 1.522,-0.78, 1.592,-1.12, 1.312,-1.12, 1.250,-0.86, 1.200,-0.64]
        // one moulding: two side walls up to the slot of the handle, the well close round the magazine, trigger guard and grip
        Moulded {
            hollow: -0.205; thickness: 0.030; holes: [0.665,-0.245, 0.665,-0.53, 0.685,-0.55, 1.04,-0.55, 1.09,-0.535, 1.118,-0.49,
                1.106,-0.40, 1.08,-0.30, 1.045,-0.245]
            outline: [
                -0.06,-0.02, 1.76,-0.02, 1.79,-0.05, 1.79,-0.165, 1.755,-0.205, 1.68,-0.225, 1.60,-0.265, 1.545,-0.33, 1.520,-0.41,
                1.535,-0.55, 1.575,-0.78, 1.63,-1.02, 1.665,-1.22,
                1.29,-1.22, 1.225,-0.95, 1.17,-0.70, 1.145,-0.59, 1.09,-0.605, 0.63,-0.605, 0.615,-0.59, 0.605,-0.36, 0.46,-0.36, 0.46,-0.205, 0.0,-0.205,
                -0.06,-0.15]
            fields: [
                { y: 0.078, edge: 0.018 }, // the trigger guard
                { y: [0.150, 0.136, 0.130, 0.134, 0.136, 0.138], edge: 0.085, soft: 0.075, round: 0.04,
                    outline: [1.02,-0.15, 1.08,-0.32, 1.12,-0.46, 1.14,-0.62, 1.27,-1.3, 1.8,-1.3, 1.8,-0.15] },
                { y: 0.181, edge: 0.014, soft: 0.022, outline: [-0.2,0.1, -0.2,-0.206, 1.9,-0.206, 1.9,0.1] }, // a tray round the tube
                { out: -0.009, edge: 0.014, soft: 0.008, round: 0.01, outline: [-0.2,0.1, -0.2,-0.052, 1.9,-0.052, 1.9,0.1] }, // the tray's brim is thinner
                // its sides are hollowed where the maker's name stands
                { out: -0.007, edge: 0.014, soft: 0.008, round: 0.02, outline: [0.66,-0.178, 0.66,-0.072, 1.70,-0.072, 1.70,-0.178] },
                { out: -0.006, edge: 0.085, soft: 0.009, round: 0.04, outline: lower.palm }
            ]
        }
        Pressed { checkered: true; y: 0.134; bothSides: true; round: 0.03; out: 0.002; soft: 0.005
            outline: [1.202,-0.475, 1.456,-0.475, 1.466,-0.56, 1.508,-0.78, 1.574,-1.105, 1.324,-1.105, 1.264,-0.86, 1.214,-0.64] }
        Strip { width: 0.310; thickness: 0.03; round: 0.03; path: [-0.045,-0.06, -0.045,-0.14, 0.005,-0.187, 0.06,-0.19] }
        Strip { width: 0.310; thickness: 0.03; round: 0.03; path: [0.45,-0.19, 1.73,-0.19, 1.775,-0.155] }
        Sheet { from: 0.052; to: 0.450; thickness: 0.022; round: 0.03; path: [0.165,-0.175, 0.122,-0.245, 0.122,-0.60] }
        Sheet { from: 0.052; to: 0.450; thickness: 0.022; round: 0.03; path: [-0.122,-0.60, -0.122,-0.245, -0.165,-0.175] }
        Strip { width: 0.25; thickness: 0.024; round: 0.01; path: [0.064,-0.18, 0.064,-0.60] }
        Strip { width: 0.25; thickness: 0.024; round: 0.01; path: [0.438,-0.18, 0.438,-0.60] }
        Block { width: 0.018; middle: 0.129; bothSides: true; bevel: 0.004; round: 0.008; corners: [0.040,-0.614, 0.462,-0.570] } // the well's rim
        Block { width: 0.25; bevel: 0.004; corners: [0.042,-0.612, 0.068,-0.572]; count: 2; step: "0.392,0,0" }
        Marking { text: "INTRATEC"; x: 1.02; z: -0.105; y: 0.175; height: 0.040 }
        Marking { text: "TEC-9   CAL 9mm LUGER   MIAMI, FL."; x: 1.02; z: -0.153; y: 0.175; height: 0.017 }
        // the other hand holds it by the well: sunk fields with ribs
        Pressed { y: 0.135; bothSides: true; out: -0.010; soft: 0.006; outline: [0.085,-0.262, 0.085,-0.548, 0.417,-0.548, 0.417,-0.262] }
        Pressed { y: 0.135; bothSides: true; line: [0.118,-0.290, 0.384,-0.290]; width: 0.022; out: 0.010; soft: 0.006; count: 7; step: "0,0,-0.0385" }
        MagazineCatchPlate { // behind the magazine
            id: magazineCatch
            handsTo: magazine; lockedWhen: magazine.Off
            at: "0.51,0,-0.39"; swings: [40,44]; width: 0.11
            outline: [0.485,-0.365, 0.535,-0.365, 0.545,-0.50, 0.595,-0.575, 0.585,-0.60, 0.52,-0.57, 0.49,-0.50]
            TouchBox { position: "0.55,0,-0.50"; size: "0.14,0.20,0.24" }
        }
        Trigger {
            id: trigger
            handsTo: lower; handsWhen: !lower.On
            position: "0.89,0,-0.14"; swings: [70,52]; resets: 0.3
            // its spring's leg
            Strip { material: "spring"; width: 0.01; middle: -0.055; thickness: 0.010; path: [0.865,-0.135, 0.845,-0.19, 0.85,-0.25] }
            Loft { material: "nitrided"; widths: [0.09]; oval: [0.35]
                top: [0.93,-0.11, 0.94,-0.18, 0.90,-0.28, 0.89,-0.36, 0.875,-0.43, 0.83,-0.50, 0.79,-0.535]
                bottom: [0.85,-0.11, 0.83,-0.18, 0.80,-0.28, 0.81,-0.35, 0.805,-0.42, 0.78,-0.48, 0.76,-0.51] }
        }
        Pin { material: "steel"; x: 0.89; z: -0.14; radius: 0.02; length: 0.3 }
        // the coils of its spring
        Pin { material: "spring"; x: 0.89; z: -0.14; bevel: 0.001
            profile: [-0.10,0, -0.10,0.026, -0.094,0.034, -0.087,0.026, -0.08,0.034, -0.073,0.026, -0.066,0.034, -0.059,0.026, -0.052,0.034, -0.052,0] }
        Pin { material: "steel"; x: 1.28; z: -0.18; radius: 0.02; length: 0.3 }
        Pin { material: "spring"; x: 1.28; z: -0.18; bevel: 0.001; count: 2; step: "0,-0.124,0"
            profile: [0.035,0, 0.035,0.026, 0.042,0.034, 0.049,0.026, 0.056,0.034, 0.063,0.026, 0.070,0.034, 0.077,0.026, 0.084,0.034, 0.084,0] }
        Strip { material: "spring"; width: 0.01; middle: 0.045; thickness: 0.01; round: 0.01; path: [1.28,-0.152, 1.38,-0.160, 1.46,-0.172] }
        DrivenPlate { // after each shot the standard striker presses it off the sear
            id: disconnector; by: trigger.pulled > 0.05 && striker.On && (needle.Disconnected || (!bolt.Closed && !bolt.Off)); at: "0.95,0.05,-0.17"
            swings: [40,46]
            width: 0.014; outline: [0.90,-0.20, 0.92,-0.16, 1.16,-0.135, 1.20,-0.15, 1.16,-0.175]
        }
        PiecePlate { id: sear; at: "1.28,0,-0.18"; swings: [48,40]; angles: "0,40,0"; material: "steel"; width: 0.06
            outline: [1.03,-0.175, 1.03,-0.085, 1.06,-0.09, 1.08,-0.14, 1.30,-0.16, 1.30,-0.20, 1.08,-0.195] }
    }

    PistolMagazine {
        id: magazine; material: "lacquered"
        fittedTo: lower
        clear: -0.88; lips: "0.40,0,-0.16"; capacity: 32; slope: 0; bottom: -2.08
        Block { width: 0.226; bevel: 0.014; round: 0.014; corners: [0.048,-2.115, 0.450,-2.070] } // floor plate
        // through its hole the stud that holds it
        Pin { material: "engraved"; angles: "-90,0,0"; x: 0.25; z: 0; bevel: 0; radius: 0.044; from: 2.08; to: 2.1165 }
        Pin { angles: "-90,0,0"; x: 0.25; z: 0; bevel: 0.008; radius: 0.034; from: 2.08; to: 2.122 }
    }

    // in front: it joins lower and tube
    LoosePin { id: pin; material: "nitrided"; x: -0.005; z: -0.10; half: 0.18; seatRadius: 0.18; fitsWhen: lower.On }

    Tec9Bolt {
        id: bolt; material: "steel"; sounds: "heavyBolt"
        lockedWhen: bolt.On && charger.Off && !lower.Off
        mass: 0.45
        handle: charger; stroke: Way { from: "0,0,0"; to: "0.47,0,0" }
        rate: 1000; sprungWhen: !recoil.Off
        handsTo: charger; handsWhen: bolt.heldThroughOther && charger.On && bolt.back > 0.95 // drawn right back by its handle, the bolt lets that out
        Catch { at: 0.44; when: charger.Off && recoil.Off } // it waits there for the handle
        FrontStop { on: chargerHole; when: charger.Sliding } // the handle that comes in takes it along
        RearStop { at: 0.43; when: recoil.On } // the springs end its way before that
        RearStop { at: 0.0; when: safety.Safe }
        fittedAt: "0.47,0,0"; Stretch { to: "2.1,0,0" }
        freeWhen: cap.Off && recoil.Off && charger.Off && lower.Off; fitsWhen: lower.Off && cap.Off
        Lathe { profile: [0,0.03, 0,0.112, 0.62,0.112, 0.62,0.135, 0.70,0.135, 0.70,0.126, 0.73,0.126, 0.73,0.135, 0.77,0.135, 0.77,0.126, 0.80,0.126,
                0.80,0.135, 0.86,0.135, 0.87,0.12, 0.87,0.05] }
        Pressed { y: 0.125; line: [0.05,-0.045, 0.60,-0.045]; width: 0.030; out: -0.014; soft: 0.006 } // the ejector's groove
        TubeWall { from: 0.02; to: 0.64; radius: 0.123; thickness: 0.024; first: -25; last: 235 } // cut away below, over the magazine
        Pin { material: "engraved"; x: 0.56; z: 0.035; bevel: 0; radius: 0.022; from: 0.05; to: 0.134 } // the handle's hole
        Extrusion { width: 0.08; bevel: 0.006; outline: [0.01,-0.145, 0.01,-0.08, 0.30,-0.10, 0.30,-0.145] } // pushes the round
        Node { id: springSeat; position: "0.80,0,0.06" }
        SideExtractor { pivot: "0.25,-0.13,0.03"; height: 0.04 }
    }

    DrawnPart { // out of the bolt once nothing else is behind that
        id: charger
        fittedTo: bolt
        mass: 0.05
        fittedAt: "0.56,0,0.035"; drawnTo: "0.56,0.45,0.035"; byItself: true; time: 2; tableAngles: "90,0,0"; seatRadius: 0.4
        lockedWhen: bolt.fliesBack; handsTo: bolt; handsWhen: charger.On && bolt.back < 0.93
        fitsWhen: bolt.On && bolt.back > 0.5
        sounds: "pin"
        Pin { material: "steel"; x: 0.56; z: 0.035; radius: 0.026; from: 0.04; to: 0.16 }
        Toggle { // a click presses it in with the bolt closed, and locks that; drawn, it takes the handle along
            id: safety
            handsTo: charger; handsWhen: safety.fingerHasMoved || safety.heldFor > 0.3 || bolt.back > 0.93 || charger.Off
            Notch { name: "Free"; at: 0 }
            Notch { name: "Safe"; at: 1; when: bolt.Closed && !(needle.Fallen && firingPin.On) }
            position: "0.56,0.20,0.035"; slidesTo: "0.56,0.15,0.035"
            clicksAt: 1; soundToggle: "soundOn"
            Pin { x: 0.56; z: 0.035; bevel: 0.01; profile: [0.15,0, 0.15,0.034, 0.20,0.034, 0.22,0.05, 0.36,0.05, 0.37,0.04, 0.37,0] }
            TouchBox { position: "0.56,0.115,0.035"; size: "0.15,0.65,0.15" }
        }
    }

    Condition { id: boltOpen; when: bolt.Off && firingPin.Off }
    DrawnPart { // tells the disconnector that the pin has struck
        id: striker
        fittedTo: bolt
        mass: 0.01; seatRadius: 0.3
        fittedAt: "0.70,0,-0.09"; drawnTo: "0.70,0,-0.42"; byItself: true
        freeWhen: boltOpen; fitsWhen: strikerAuto.Off; soundHome: "soundConnect"
        Extrusion { material: "steel"; width: 0.07; bevel: 0.006; round: 0.01
            outline: [0.62,-0.135, 0.62,-0.04, 0.66,-0.02, 0.75,-0.02, 0.78,-0.05, 0.78,-0.17, 0.72,-0.17, 0.71,-0.135] }
        TouchBox { position: "0.70,0,-0.10"; size: "0.22,0.30,0.16" }
    }
    DrawnPart { // without its heel the disconnector stays where it is: the pin falls for as long as the trigger is held
        id: strikerAuto
        fittedTo: bolt; accessory: true
        mass: 0.01; seatRadius: 0.3
        fittedAt: "0.70,0,-0.09"; drawnTo: "0.70,0,-0.42"; byItself: true
        freeWhen: boltOpen; fitsWhen: striker.Off
        soundHome: "soundConnect"
        Extrusion { material: "parkerised"; width: 0.07; bevel: 0.006; round: 0.01
            outline: [0.62,-0.135, 0.62,-0.04, 0.66,-0.02, 0.75,-0.02, 0.78,-0.05, 0.78,-0.135] }
        TouchBox { position: "0.70,0,-0.10"; size: "0.22,0.30,0.16" }
    }

    DrawnPart { // runs in the bolt
        id: firingPin
        fittedTo: bolt
        mass: 0.02; seatRadius: 0.35
        fittedAt: "0.55,0,0"; drawnTo: "1.15,0,0"; letGo: Stretch.Onward
        freeWhen: bolt.Off; fitsWhen: striker.On || strikerAuto.On
        Lathe { material: "steel"; profile: [0.66,0.048, 0.66,0.056, 0.84,0.056, 0.84,0.048] }
        TouchBox { position: "0.90,0,0"; size: "0.14,0.20,0.16" }
        Hammer { // held by the sear while the bolt runs home
            id: needle; material: "steel"
            touchable: false
            position: "0.60,0,0"; slidesTo: "0.73,0,0"
            cam: [0.25,0, 0.35,0.105] // begins behind the sears, or it would click past them
            strikesWhen: cap.On && recoil.On && !safety.Safe
            loweredWhen: bolt.held && !bolt.Closed // the sear keeps it back: the bolt comes after it, without a blow
            Sear { state: Hammer.Cocked; at: 0.10; when: bolt.On && (safety.Safe || (cap.On && lower.On && trigger.pulled < 0.8)); stands: true; part: sear }
            Sear { state: Hammer.Disconnected; at: 0.115; when: bolt.On && lower.On && striker.On && !trigger.reset; stands: true }
            Sear { state: Hammer.UntilLocked; at: 0.095; when: needle.actionOpen || feed.Feeding } // in a burst it strikes as the bolt closes
            soundMisFire: "soundDryFire"
            Lathe { profile: [0.008,0, 0.008,0.008, 0.06,0.010, 0.08,0.018, 0.60,0.018, 0.60,0.045, 0.94,0.045, 0.95,0.035, 0.95,0] }
            Extrusion { width: 0.05; bevel: 0.004; outline: [0.86,-0.15, 0.86,-0.03, 0.93,-0.03, 0.90,-0.15] }
        }
    }

    SlidingPart { // two springs on one guide: for the bolt, and for the firing pin
        id: recoil; material: "steel"
        mass: 0.05; seatRadius: 0.3
        fittedAt: "1.78,0,0.06"; Stretch { to: "2.3,0,0.06"; letGo: Stretch.Onward; staysWhen: recoil.out < 0.7 } // let go further out, it comes off
        soundHome: "springIn"; soundOut: "springOut"
        pushedOutWhen: cap.Off && !cap.held && !recoil.held; pushedHomeWhen: cap.held; givesWay: 0.35 // the cap presses it in
        freeWhen: cap.Off; leavesWhen: !bolt.fliesBack; fitsWhen: lower.Off
        Block { width: 0.20; bevel: 0.01; round: 0.03; corners: [1.76,-0.09, 1.79,0.10] }
        Lathe { axis: 0.06; profile: [1.77,0, 1.77,0.016, 0.95,0.016, 0.94,0.010, 0.94,0] }
        Lathe { axis: -0.03; profile: [1.77,0, 1.77,0.014, 1.25,0.014, 1.24,0.010, 1.24,0] }
        Coil { follows: springSeat; from: 0.60; to: 1.76; pressedTo: 1.45; axis: 0.06; radius: 0.034; wire: 0.011; turns: 30 }
        Coil { follows: needle; followsWhen: !recoil.Off && firingPin.On; from: 0.96; to: 1.76; pressedTo: 1.43; axis: -0.03; radius: 0.028; wire: 0.008; turns: 26 }
    }

    DrawnPart { // screwed in behind the springs
        id: cap
        mass: 0.03; seatRadius: 0.25
        fittedAt: "1.85,0,0"; drawnTo: "2.02,0,0"; turnsTo: "350,0,0"; byItself: true; time: 0.7; handAngles: "0,0,0"
        freeWhen: lower.Off; leavesWhen: !bolt.fliesBack; fitsWhen: !recoil.held && !bolt.Leaving
        sounds: "screw"
        Lathe { flutes: 24; depth: 0.005; profile: [1.80,0, 1.80,0.165, 1.89,0.165, 1.90,0.155, 1.90,0] }
        Lathe { profile: [1.80,0.12, 1.74,0.12, 1.74,0.138, 1.80,0.138] }
    }

    PistolRounds {
        muzzle: -1.27; muzzleSpeed: 400; box: "3.2,-0.07,-2.3"
        reachesRoundsWhen: lower.On; ramp: "0.26,0,-0.08"; ejectsAt: 0.36; rampAngle: "0,12,0"
    }

    GameController {
        assembledWhen: striker.On || strikerAuto.On
        TakeApart {
            still: bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { brings: feed.Empty; shows: [bolt, charger] }
            Step { brings: pin.Off && lower.Off }
            Step { name: "bolt out"; brings: cap.Off && recoil.Off && charger.Off && bolt.Off; through: receiver }
            Step { brings: firingPin.Off && striker.Off; through: bolt }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: striker.On && firingPin.On }
            Step { name: "bolt in"; brings: bolt.On && charger.On && recoil.On && cap.On; through: receiver }
            Step { brings: lower.On && pin.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, lower]; edges: magazine }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, bolt] }
    }
}
