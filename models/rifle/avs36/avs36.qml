import Armourer

// 1230 mm from muzzle brake (x -3.97) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.50. Behind the
// magazine a steel block stands in the receiver like a gate: up, it bars the bolt's way.
ModelScene {
    cartridge: "7.62x54R"
    RootDetail {
        id: receiver; material: "rustblue"
        centredAt: -0.5; showsRightSide: true // there are handle, selector, ramrod and ejection port
        Node {
            id: body
            Block { width: 0.018; middle: 0.082; bevel: 0.006; round: 0.02; corners: [-0.66,-0.09, 0.86,0.06] }
            Extrusion { width: 0.018; middle: -0.082; bevel: 0.006; round: 0.02
                outline: [-0.66,-0.09, -0.66,0.06, -0.48,0.06, -0.46,0.035, 0.60,0.035, 0.62,0.06, 0.86,0.06, 0.86,-0.09] }
            Lathe { profile: [-0.50,0.050, -0.50,0.094, -0.72,0.094, -0.76,0.080, -0.76,0.050] } // ring round the chamber
            Extrusion { width: 0.183; round: 0.035; outline: [0.80,-0.09, 0.80,0.060, 0.89,0.060, 0.985,0.0, 0.985,-0.09] }
        }
        Marking { text: "1937 г.  ВК 2164"; x: 0.34; z: 0.01; y: 0.0915; height: 0.03 }
        Node {
            id: barrel
            // of the brake, above and below its ports
            function shell(side) { return [].concat(...Array.from({length: 23}, (_, i) => (24 + i * 6) * Math.PI / 180).map(a => [-0.084 * Math.cos(a),
                    side * 0.084 * Math.sin(a)])) }
            Lathe { profile: [-0.51,0.032, -0.51,0.076, -0.80,0.070, -1.20,0.056, -2.9,0.046, -3.58,0.040, -3.58,0.020] }
            // the brake: two wide ports to either side
            Lathe { profile: [-3.43,0.020, -3.43,0.056, -3.466,0.056, -3.476,0.088, -3.56,0.088, -3.56,0.04] }
            Lathe { material: "blued"; profile: [-3.55,0.03, -3.55,0.040, -3.94,0.040, -3.94,0.026] } // seen through them
            Lathe { profile: [-3.725,0.03, -3.725,0.086, -3.765,0.086, -3.765,0.03] }
            Lathe { profile: [-3.925,0.03, -3.925,0.088, -3.97,0.088, -3.97,0.026] }
            Sheet { from: -3.94; to: -3.55; thickness: 0.010; round: 0; path: barrel.shell(1) }
            Sheet { from: -3.94; to: -3.55; thickness: 0.010; round: 0; path: barrel.shell(-1) }
            // gas chamber
            TwinRing { from: -3.11; to: -2.92; low: [0, 0.064]; high: [0.12, 0.053]; web: 0.044 }
            Lathe { material: "steel"; axis: 0.12; profile: [-2.92,0.012, -2.92,0.018, -2.84,0.018, -2.84,0.012] } // the nozzle on which the piston sits
            // front sight in its ring, and the bayonet's lug
            HoodedSight { material: ""; x: -3.345; ring: 0.180 }
            Block { width: 0.05; bevel: 0.006; round: 0.01; corners: [-3.42,-0.085, -3.20,-0.03] }
            // rear sight: base, leaf, slider
            Loft { oval: [0.75]; widest: 0.3; widths: [0.170]; round: 0.02; bevel: 0.006; top: [-1.165,0.165, -0.72,0.163]
                bottom: [-1.165,-0.01, -0.72,-0.01] }
            // it sits against the receiver's ring
            Loft { oval: [0.75]; widest: 0.3; widths: [0.190]; round: 0.02; bevel: 0.010; top: [-0.745,0.157, -0.515,0.154]
                bottom: [-0.745,-0.01, -0.515,-0.01] }
            // cheeks, on whose curve the slider climbs
            Extrusion { width: 0.014; middle: 0.047; bothSides: true; bevel: 0.004; round: 0.02
                outline: [-1.160,0.14, -1.155,0.184, -1.09,0.194, -0.97,0.190, -0.84,0.176, -0.74,0.163, -0.74,0.14] }
            TangentSight { hinge: -1.135; notch: -0.70; z: 0.164; width: 0.075; slider: 0.62 }
        }
        Node { id: port; position: "-0.26,-0.05,0.10"; angles: "25,304,0" } // cases fly along its z axis
        Piece { // its eye turns over the rod
            id: ramrodEye
            position: "-3.04,-0.05,0.0"; endAngles: "70,0,0"
            Strip { width: 0.014; thickness: 0.010; round: 0.01; position: "0,-0.080,0"; path: [-3.06,-0.085, -3.06,-0.036, -3.02,-0.036, -3.02,-0.085] }
        }
        DrivenPlate { // swings in behind a case as the bolt comes back
            id: ejector; by: carrier.back; led: [0.05,0, 0.25,1]; at: "0.06,0.062,0"; endAngles: "0,0,8"
            width: 0.012; outline: [-0.12,-0.015, -0.12,0.012, 0.08,0.018, 0.08,-0.018]
        }

        // the follower of an empty magazine lifts it
        BoltCatchPlate { id: boltCatch; touchable: false; at: "0.02,0.03,-0.08"; slidesBy: "0,0,0.035"; bevel: 0.004; corners: [-0.01,-0.12, 0.05,-0.06] }
    }

    Condition { id: clipFits; when: carrier.back > 0.85 } // further forward, the bolt covers the magazine
    Magazine {
        id: magazine; material: "rustblue"; seatRadius: 0.25
        tableAt: "-1.0,0,-0.72"; mass: 0.35
        fittedAt: "-0.28,0,-0.2"; handAngles: "0,6,0"
        Stretch { name: "Rocking"; to: "-0.28,0,-0.24"; turnsTo: "0,6,0"; fingerWay: "-0.03,0,-0.03"; letGo: Stretch.OuterEnd }
        Stretch { to: "-0.26,0,-0.59" }
        fitsWhen: triggerGuard.On
        givesWay: 0.3; latches: magazineCatch; sounds: "steelMagazine"
        // bent like the column of its rimmed rounds
        MagazineBox { wide: 0.14; back: [-0.062,-0.10, -0.066,-0.25, -0.108,-0.46, -0.222,-0.74]
            front: [-0.49,-0.10, -0.494,-0.20, -0.527,-0.37, -0.632,-0.615]; rib: 0.050; out: 0.010; plain: 0.22; plate: 0.018 }
        Extrusion { width: 0.012; middle: 0.06; bothSides: true; bevel: 0.003; outline: [-0.47,-0.105, -0.45,-0.065, -0.10,-0.065, -0.07,-0.105] }
        stack: TopLoadedStack {
            id: rounds
            position: "-0.08,0,-0.085"
            capacity: 15; pitch: 0.028; side: 0.028; bend: 1; room: 2
            openWhen: magazine.On && clipFits
            follower: Piece { position: "-0.08,0,-0.085"; Block { material: "steel"; width: 0.10; corners: [-0.46,-0.125, -0.08,-0.085] } }
            coil: Component { MagazineCoil { from: -0.03; to: -0.34; wide: 0.08 } }
        }
    }

    // --- only for firing ---

    DrawnPart { // its two screws loosen in the hand, and it slides back off its rail
        id: scope
        accessory: true; starts: "On"
        tableAt: "2.1,-0.1,1.5"; mass: 0.4
        fittedAt: "0.40,0,0.1"; drawnTo: "1.0,0,0.1"
        soundHome: "latchHeavy"; soundOut: "latchHeavy"
        Extrusion { width: 0.024; middle: 0.108; bevel: 0.006; round: 0.02; outline: [0.16,-0.05, 0.16,0.03, 0.30,0.22, 0.56,0.22, 0.70,0.03, 0.70,-0.05]
            holes: [0.33,0.05, 0.38,0.15, 0.49,0.15, 0.54,0.05] }
        Block { width: 0.10; middle: 0.065; bevel: 0.008; corners: [0.28,0.19, 0.58,0.225] }
        Telescope { rings: [0.31, 0.55]; drums: 0.43; z: 0.29
            body: [0.0,0.072, 0.0,0.086, 0.14,0.086, 0.20,0.060, 0.70,0.060, 0.76,0.080, 0.96,0.080, 0.96,0.066] }
        MountScrew { by: scope.held || !scope.On; x: 0.24; z: -0.01; wall: 0.12; flutes: 14 }
        MountScrew { by: scope.held || !scope.On; x: 0.62; z: -0.01; wall: 0.12; flutes: 14 }
    }
    SlidingPart { // swings up onto its lug
        id: bayonet; material: "steel"
        accessory: true; starts: "On"
        tableAt: "1.5,0,1.0"; mass: 0.35
        fittedAt: "-3.45,0,0"; homeAngles: "0,20,0"; handAngles: "0,28,0"; tableAngles: "0,20,0"
        Stretch { name: "Swinging"; turnsTo: "0,28,0"; staysWhen: bayonet.out < 0.7; fingerWay: "0,0,-0.15"; letGo: Stretch.Home }
        Stretch { to: "-3.75,0,-0.10" }
        latches: [bayonetLatch]
        soundHome: "latchHeavy"; soundUnlock: "latchLight"; soundOut: "latchLight"
        Loft { material: "wood"; oval: [0.6, 0.7]; widths: [0.075, 0.085, 0.08]; round: 0.04; top: [-3.68,-0.095, -3.44,-0.10, -3.18,-0.095]
            bottom: [-3.68,-0.18, -3.44,-0.195, -3.18,-0.20] }
        Loft { oval: [0.5]; widths: [0.07]; round: 0.02; top: [-3.19,-0.085, -3.10,-0.09]; bottom: [-3.19,-0.20, -3.10,-0.20] }
        Block { width: 0.03; round: 0.012; corners: [-3.72,-0.23, -3.68,-0.08] } // guard
        Extrusion { width: 0.028; bevel: 0.012; outline: [-3.72,-0.185, -3.72,-0.105, -5.0,-0.105, -5.35,-0.135, -5.0,-0.185] } // blade
        Block { material: "engraved"; width: 0.030; bevel: 0.002; round: 0.01; corners: [-4.9,-0.152, -3.82,-0.138] }
        PiecePin { id: bayonetLatch; at: "-3.14,0.035,-0.14"; slidesBy: "0,-0.015,0"; from: 0.02; to: 0.05; radius: 0.022 }
    }

    // --- what is below the receiver ---

    DrawnPart { // along the right side of the fore-end
        id: ramrod
        tableAt: "1.7,-0.12,-0.55"; mass: 0.06
        fittedAt: "-2.4,-0.067,-0.062"; drawnTo: "-3.7,-0.067,-0.062"; seatRadius: 0.4
        fitsWhen: stock.On; closesWhen: !gasCover.Between
        latches: [ramrodCatch, ramrodEye]
        soundHome: "latchLight"; soundIn: "rodIn"; soundOut: "rodOut"
        Lathe { material: "blued"; axis: -0.062; middle: -0.088; profile: [-3.34,0, -3.34,0.018, -3.22,0.020, -3.20,0.014, -1.60,0.014, -1.60,0] }
    }
    ScrewedPart {
        id: guardScrew
        tableAt: "-2.2,0,-0.75"; mass: 0.02
        fittedAt: "0.84,0,-0.20"; unscrewedTo: "0.84,0,-0.42"; turns: "0,0,1080"; handAngles: "0,0,1080"
        fitsWhen: triggerGuard.On
        sounds: "metal"
        Block { material: "steel"; width: 0.036; bevel: 0.006; corners: [0.822,-0.20, 0.858,-0.06] }
        Block { width: 0.07; bevel: 0.012; corners: [0.805,-0.232, 0.875,-0.20] }
    }
    SlidingPart { // the lockwork stands on it
        id: triggerGuard; material: "nitrided"
        tableAt: "0.9,0,-0.95"; tableAngles: "0,20,0"; mass: 0.3
        fittedAt: "-0.02,0,-0.17"; homeAngles: "0,20,0"; handAngles: "0,34,0"
        Stretch { name: "Swinging"; turnsTo: "0,34,0"; letGo: Stretch.OuterEnd }
        Stretch { to: "0.01,0,-0.46" }
        covers: true; lockedWhen: triggerGuard.On && !guardScrew.Off; freeWhen: magazine.Off; fitsWhen: !stock.Between && guardScrew.Off
        sounds: "latchHeavy"
        Extrusion { width: 0.11; bevel: 0.008; round: 0.015; outline: [-0.005,-0.22, -0.005,-0.185, 0.88,-0.195, 0.89,-0.222] }
        Extrusion { // its guard, milled in one with it
            width: 0.070; bevel: 0.012; round: 0.05
            outline: [-0.002,-0.195, 0.68,-0.205, 0.68,-0.238, 0.58,-0.275, 0.50,-0.355, 0.40,-0.39, 0.22,-0.39, 0.13,-0.345, 0.08,-0.255, -0.002,-0.228]
            holes: [0.12,-0.222, 0.56,-0.226, 0.48,-0.32, 0.39,-0.355, 0.23,-0.355, 0.16,-0.32]
        }
        Extrusion { width: 0.01; middle: 0.045; bothSides: true; bevel: 0.003; outline: [0.08,-0.19, 0.10,-0.08, 0.60,-0.08, 0.66,-0.19] }
        Pin { material: "steel"; x: 0.32; z: -0.105; bevel: 0.003; radius: 0.014; length: 0.106; count: 2; step: "0.10,0,-0.025" } // axles of sear and disconnector
        // the catch hangs between these ears
        Extrusion { width: 0.010; middle: 0.032; bothSides: true; bevel: 0.003; round: 0.008; outline: [0.03,-0.215, 0.03,-0.160, -0.035,-0.160, -0.035,-0.200] }
        PaddleCatch { id: magazineCatch; handsTo: magazine; lockedWhen: magazine.Off; x: -0.015; z: -0.17; tip: -0.32; width: 0.05 }
        Toggle { // a flag behind the trigger: down, it stands in its way
            id: safety
            lockedWhen: !triggerGuard.On; onlyForFiring: true
            position: "0.49,0,-0.20"; swings: [20,75]; fingerWay: "-0.05,0,-0.1"
            Notch { name: "Fire"; at: 0 }
            Notch { name: "Safe"; at: 1; when: triggerGuard.On }
            Extrusion { width: 0.04; bevel: 0.006; round: 0.01; outline: [0.475,-0.215, 0.49,-0.19, 0.565,-0.238, 0.577,-0.268, 0.558,-0.272] }
            TouchBox { position: "0.55,0,-0.265"; size: "0.12,0.08,0.10" }
        }
        BladeTrigger {
            id: trigger; x: 0.361; top: -0.16; tip: -0.345; resets: 0.1
            lockedWhen: !triggerGuard.On
            blockedWhen: safety.Safe || (fireLever.notchesTurned > 0.1 && fireLever.notchesTurned < 0.9); blockedFraction: 0.25 // the turning lever lets go of it
        }
        DrivenPlate { // the sear: the striker's tail rests on it
            id: sear; by: trigger.pulled > 0.84 && !hammer.Disconnected; at: "0.32,0,-0.09"; swings: [20,8]
            width: 0.04; outline: [0.10,-0.075, 0.10,-0.014, 0.125,-0.014, 0.15,-0.06, 0.32,-0.075, 0.36,-0.11, 0.33,-0.125, 0.29,-0.095]
        }
        DrivenPlate { // the trigger's bar turns it, unless the disconnector has drawn it aside
            id: triggerBar; by: trigger.pulled; at: "0.36,0.026,-0.14"; slidesBy: "-0.03,0,0"
            width: 0.012; outline: [0.34,-0.125, 0.34,-0.105, 0.40,-0.125, 0.41,-0.17, 0.385,-0.17, 0.38,-0.14]
        }
        DrivenPlate { id: disconnector; by: hammer.Disconnected; at: "0.42,-0.026,-0.13"; swings: [20,36]; width: 0.012
            outline: [0.33,-0.125, 0.33,-0.105, 0.41,-0.10, 0.44,-0.12, 0.44,-0.145, 0.40,-0.14] }
        LeafSpring { by: trigger.pulled; path: [0.57,-0.165, 0.5,-0.15, 0.43,-0.15, 0.37,-0.13]; bends: 4; width: 0.03 } // a leaf spring keeps both up
    }
    SlidingPart {
        id: stock
        tableAt: "2.3,0,-1.6"; mass: 1.3
        fittedAt: "-2.4,0,-0.10"; seatRadius: 0.3; homeAngles: "0,20,0"; handAngles: "0,24,0"; tableAngles: "0,20,0"
        Stretch { name: "Swinging"; turnsTo: "0,24,0"; fingerWay: "0,0,-0.03" }
        Stretch { to: "-2.38,0,-0.33" }
        covers: true; lockedWhen: stock.On && !triggerGuard.Off; leavesWhen: ramrod.Off; fitsWhen: triggerGuard.Off
        soundFallDown: "fallWood"
        Loft {
            material: "wood"; round: 0.06; widest: 0.72; oval: [0.6, 0.55, 0.5, 0.5, 0.5, 0.9, 0.8]
            widths: [0.176, 0.184, 0.206, 0.215, 0.215, 0.20, 0.18, 0.195]
            top: [-2.70,0.005, -0.72,-0.005, 0.83,-0.006, 0.92,-0.010, 1.00,-0.034, 1.08,-0.070, 1.16,-0.094, 1.24,-0.095, 1.32,-0.074, 1.39,-0.056,
                1.47,-0.052,
                2.165,-0.120]
            bottom: [-2.70,-0.122, -0.76,-0.175, 0.0,-0.200, 0.50,-0.207, 0.76,-0.212, 0.90,-0.228, 0.98,-0.258, 1.07,-0.302, 1.14,-0.320, 1.21,-0.322,
                1.32,-0.345, 2.165,-0.635]
        }
        // butt plate
        Loft { oval: [0.75]; widest: 0.72; widths: [0.20]; round: 0.02; bevel: 0.006; top: [2.162,-0.117, 2.182,-0.122]; bottom: [2.162,-0.637, 2.182,-0.637] }
        Extrusion { width: 0.176; bevel: 0.03; round: 0.03; outline: [-2.75,-0.112, -2.75,0.008, -2.67,0.008, -2.67,-0.127] } // ferrule
        Pressed { material: "wood"; y: -0.092; line: [-2.66,-0.062, -1.60,-0.062]; width: 0.040; out: -0.016 } // groove of the cleaning rod
        SlingSwivel { x: 1.68; z: -0.47 }

        SlingSwivel { x: -1.95; z: -0.135 }
        PiecePlate { id: ramrodCatch; at: "-2.71,-0.105,-0.005"; endAngles: "50,0,0"; width: 0.012; corners: [-2.73,-0.080, -2.69,-0.010] }
    }

    // --- gas ---

    SlidingPart { // turned down it comes out of the gas chamber; it holds regulator and cover
        id: gasLock
        tableAt: "2.6,0,0.75"; tableAngles: "90,0,0"; mass: 0.02
        fittedAt: "-3.01,0,0.12"; handAngles: "0,0,90"
        Stretch { name: "Turning"; turnsTo: "0,0,90"; byItself: true }
        Stretch { to: "-3.01,0,0.36"; byItself: true; time: 0.3 }
        fitsWhen: !regulator.Between && !gasCover.Between; leavesWhen: true
        sounds: "latchLight"
        Block { material: "steel"; width: 0.024; bevel: 0.004; corners: [-3.022,0.05, -2.998,0.17] }
        Block { width: 0.036; round: 0.012; corners: [-3.05,0.168, -2.90,0.188] }
        TouchBox { position: "-2.99,0,0.185"; size: "0.16,0.10,0.05" }
    }
    ScrewedPart { // out of its thread, it comes up before the front sight
        id: regulator
        tableAt: "3.0,0,0.75"; mass: 0.03
        fittedAt: "-3.15,0,0.12"; unscrewedTo: "-3.255,0,0.12"; time: 0.35; turns: "1080,0,0"; handAngles: "1080,0,0"
        Stretch { to: "-3.255,0,0.36"; byItself: true; letGo: Stretch.Onward }
        freeWhen: gasLock.Off && !gasCover.Between
        sounds: "metal"
        Lathe { axis: 0.12; flutes: 5; depth: 0.006; profile: [-3.10,0.0, -3.10,0.036, -3.175,0.036, -3.185,0.028, -3.185,0] }
        Rod { material: "steel"; axis: 0.12; from: -3.00; to: -3.10; radius: 0.016 }
    }
    SlidingPart { // the upper handguard, wood behind and steel in front
        id: gasCover; material: "engraved"
        tableAt: "2.6,0,1.35"; tableAngles: "0,270,0"; mass: 0.2
        fittedAt: "-2.0,0,0.10"; homeAngles: "0,270,0"; handAngles: "0,262,0"
        Stretch { name: "Pushed"; to: "-2.06,0,0.12"; turnsTo: "0,266,0" }
        Stretch { to: "-2.10,0,0.50"; turnsTo: "0,262,0" }
        freeWhen: gasLock.Off; leavesWhen: !ramrod.On; fitsWhen: (ramrod.Off || ramrod.out > 0.2) && !pistonRod.Between
        givesWay: 0.3; sounds: "cover"; soundFallDown: "fallWood"
        // its cap
        Loft { material: "blued"; oval: [0.75]; widest: 0.1; widths: [0.160, 0.168]; round: 0.02; bevel: 0.006; top: [-2.92,0.160, -2.84,0.164]
            bottom: [-2.92,0.004, -2.84,0.004] }
        Loft { material: "wood"; oval: [0.7]; widest: 0.45; widths: [0.168, 0.188, 0.198]; round: 0.04; top: [-2.845,0.160, -1.8,0.174, -1.17,0.172]
            bottom: [-2.845,0.004, -1.8,0.004, -1.17,0.004]
            // air slots
            holes: [-2.74, -2.42, -2.10, -1.78, -1.46].map(x => [x + 0.006,0.055, x,0.061, x,0.079, x + 0.006,0.085, x + 0.234,0.085, x + 0.24,0.079,
                    x + 0.24,0.061, x + 0.234,0.055]) }
        Block { width: 0.12; bevel: 0.001; corners: [-2.76,0.045, -1.20,0.095] } // the dark behind them
    }
    StrokeRod { // a cup on the nozzle
        id: piston
        tableAt: "2.36,0,0.5"; mass: 0.03
        x: -2.86; axis: 0.12
        profile: [-2.915,0.019, -2.915,0.030, -2.70,0.030, -2.70,0.020, -2.66,0.020, -2.66,0]
        Stretch { name: "Sliding"; to: "-2.70,0,0.12" }
        Stretch { name: "Free"; to: "-2.66,0,0.45" }
        freeWhen: pistonRod.Off && gasCover.Off; pushedHomeWhen: !gasCover.Off || !pistonRod.Off; givesWay: 0.55
        thrownOffWhen: bullet.leaves && pistonRod.Off && gasCover.Off && regulator.On // nothing behind it holds it
    }
    StrokeRod { // pressed back against the pusher's spring, it turns up and out
        id: pistonRod
        tableAt: "-1.7,-0.12,0.55"; mass: 0.05
        x: -1.90; axis: 0.12
        profile: [-2.66,0, -2.66,0.016, -1.25,0.016, -1.25,0]
        Stretch { name: "Pressed"; to: "-1.82,0,0.12"; letGo: Stretch.Home }
        Stretch { to: "-1.74,0,0.48"; when: !pistonRod.heldThroughOther } // the pusher only moves it to and fro
        freeWhen: gasCover.Off; givesWay: 0.55
    }
    StrokeRod { // it stays in the receiver. With the rod before it, a finger on it has the rod
        id: pusher
        captive: true; handsTo: pistonRod; handsWhen: pistonRod.On
        lockedWhen: gasCover.On
        pressed: (pistonRod.Pressed && pistonRod.out) || pistonRod.Sliding
        x: -0.90; axis: 0.12
        profile: [-1.25,0, -1.25,0.024, -1.16,0.026, -1.14,0.014, -0.53,0.014, -0.53,0]; taken: [-1.18, -0.53]
        Stretch { name: "Pressed"; to: "-0.82,0,0.12"; letGo: Stretch.Home }
        // pressed against a shoulder of the receiver
        Coil { follows: receiver; from: -0.72; to: -1.13; pressedTo: -0.90; axis: 0.12; radius: 0.021; wire: 0.006; turns: 18 }
    }

    // --- the action ---

    Condition { id: selectorBare; when: dustCover.back > 0.6 } // further forward, the dust cover lies over the selector
    SlidingPart { // holds the cover. Between single shots and nothing it comes up out of the receiver
        id: selector
        tableAt: "1.45,-0.1,0.55"; mass: 0.03
        fittedAt: "0.74,-0.05,0.04"; handAngles: "0,0,90"
        Stretch { name: "Turning"; turnsTo: "0,0,90"; fingerWay: "0,0,0.1"; letGo: Stretch.Home }
        Stretch { to: "0.74,-0.05,0.34"; byItself: true; time: 0.3 }
        freeWhen: dustCover.Off || selectorBare; leavesWhen: fireLever.Single; fitsWhen: cover.On
        sounds: "latchLight"
        Block { width: 0.036; middle: -0.05; bevel: 0.006; corners: [0.722,-0.06, 0.758,0.16] }
        TouchBox { position: "0.74,-0.05,0.16"; size: "0.14,0.14,0.10" }
        // reaches down to the disconnector
        DrivenPlate { by: fireLever.Auto; at: "0.74,-0.05,-0.05"; slidesBy: "0,0,-0.02"; width: 0.02; corners: [0.73,-0.09, 0.75,-0.04] }
        Toggle {
            id: fireLever
            handsTo: selector; handsWhen: !gun.firing && fireLever.Single && selectorBare
            position: "0.74,-0.05,0.17"; endAngles: "0,0,50"; fingerWay: "0.15,0,0"
            Notch { name: "Single"; at: 0 }
            Notch { name: "Auto"; at: 1 }
            Extrusion { material: "nitrided"; width: 0.040; middle: -0.05; bevel: 0.004; round: 0.010
                outline: [0.58,0.158, 0.585,0.180, 0.61,0.186, 0.66,0.174, 0.72,0.174, 0.745,0.190, 0.772,0.182, 0.772,0.155] }
            TouchBox { position: "0.67,-0.06,0.18"; size: "0.24,0.09,0.08" }
        }
    }
    SlidingPart { // the recoil spring in it drives it off
        id: cover; material: "rustblue"
        tableAt: "0.8,0,1.35"; tableAngles: "0,270,270"; mass: 0.16
        fittedAt: "0.40,0,0.12"; homeAngles: "0,270,0"; handAngles: "0,270,270" // carried off, it turns its back up
        Stretch { name: "Sliding"; to: "0.52,0,0.13"; letGo: Stretch.Onward; fingerWay: "0.05,0,0.10" }
        Stretch { name: "Rising"; to: "0.54,0,0.35"; letGo: Stretch.Onward }
        freeWhen: selector.Off && carrier.Closed; leavesWhen: clip1.Off && clip2.Off
        givesWay: 0.3; sounds: "cover"; soundFallDown: "fallSheet"
        Sheet { from: 0.0; to: 0.80; thickness: 0.014; round: 0.075; path: [-0.094,0.082, -0.094,0.161, 0.094,0.161, 0.094,0.062] }
        // drawn down behind
        Loft { oval: [0.6, 0.7, 0.8]; widest: 0; widths: [0.212, 0.210, 0.198, 0.160]; bevel: 0.005; round: 0.03
            top: [0.795,0.173, 0.850,0.170, 0.890,0.150, 0.914,0.106]; bottom: [0.795,0.058, 0.914,0.058] }
        // the depth of the slot in which handle and dust cover run
        Block { material: "nitrided"; width: 0.002; middle: -0.072; bevel: 0; corners: [0.06,0.03, 0.74,0.10] }
        Block { width: 0.014; middle: -0.0875; bevel: 0.001; corners: [0.71,0.034, 0.82,0.084] }
        // the clip's guide
        Extrusion { width: 0.035; middle: 0.062; bothSides: true; round: 0.008
            outline: [-0.09,0.09, -0.086,0.172, -0.070,0.184, -0.025,0.184, 0.03,0.152, 0.03,0.09] }
        Node { Rod { material: "steel"; axis: 0.095; from: 0.10; to: 0.80; radius: 0.012 } }
        Coil { follows: carrier; followsWhen: (cover.On || cover.Sliding) && carrier.On; from: -0.10; to: 0.79; pressedTo: 0.50; axis: 0.095; radius: 0.022
            wire: 0.006; turns: 33 }
    }

    HeavyCarrier {
        id: carrier; material: "rustblue"
        tableAt: "-1.4,0,1.35"; allAngles: "0,90,0"; mass: 0.4
        stroke: Way { from: "-0.30,0,0"; to: "0.28,0,0" }
        rate: 800; thrownBackWhen: piston.On && pistonRod.On && regulator.On; sprungWhen: cover.On || cover.Sliding
        Catch { at: 0.23; when: boltCatch.Up }
        Catch { at: 0.23; when: !clip1.Off || !clip2.Off }
        fittedAt: "0.28,0,0"; Stretch { to: "0.34,0,0.02" } Stretch { to: "0.46,0,0.35" }
        freeWhen: cover.Off; fitsWhen: bolt.On && (dustCover.Off || dustCover.back > 0.5)
        soundFallDown: "fallSteelHeavy"
        // what lies on the table: a round back would roll
        Extrusion { visible: false; width: 0.14; outline: [-0.50,0.06, -0.50,0.115, -0.44,0.135, 0.08,0.135, 0.10,0.11, 0.10,0.02, 0.08,0.02, 0.06,0.055] }
        Node { Loft { oval: [0.85]; widest: 0; widths: [0.146]; round: 0.03; bevel: 0.006; top: [-0.505,0.105, -0.455,0.134, -0.40,0.141, 0.10,0.141]
                bottom: [-0.505,0.055, 0.10,0.055] } }
        Block { width: 0.14; bevel: 0.006; corners: [0.07,0.02, 0.10,0.07] }
        Pin { x: 0.025; z: 0.060; profile: [-0.17,0.016, -0.05,0.018] } // handle: a hook for one finger
        Extrusion { material: "blued"; width: 0.075; middle: -0.185; bevel: 0.018; round: 0.026
            outline: [0.0,0.030, -0.012,0.080, 0.008,0.118, 0.045,0.122, 0.064,0.088, 0.058,0.030] }
        Node { id: dustPusher; position: "0.05,0,0" }
    }
    Carrier { // closes the handle's slot behind it. The handle drives it back; a finger brings it forward again
        id: dustCover; handsTo: selector; handsWhen: !gun.firing && !selector.Off && selectorBare // it lies right below
        tableAt: "-1.5,0,0.95"; tableAngles: "0,270,270"; mass: 0.03
        homeAngles: "0,270,0"; handAngles: "0,270,270"
        stroke: Way { from: "0.05,0,0"; to: "0.63,0,0" }
        thrownBackWhen: false; sprungWhen: false
        FrontStop { on: dustPusher; when: carrier.On }
        fittedAt: "0.63,0,0"; Stretch { to: "0.85,0,0.05" } Stretch { to: "0.92,0,0.18" }
        freeWhen: cover.Off && selector.Off; pushedHomeWhen: !cover.Off
        soundFallDown: "fallSheet"
        Sheet { from: 0.06; to: 0.20; thickness: 0.008; round: 0.05; path: [-0.078,0.030, -0.078,0.098, -0.048,0.143, 0.048,0.143, 0.078,0.098] }
    }
    DrivenPlate { // the gate: down, it lets the bolt pass
        id: slideLock; by: carrier.back; led: [0.02,0, 0.09,1]; at: "0.12,0,0"; slidesBy: "0,0,-0.065"
        width: 0.045; middle: 0.045; bothSides: true; bevel: 0.006; round: 0.008; corners: [0.07,-0.07, 0.15,0.045]
    }
    Condition { id: boltIn; when: !bolt.Off && !carrier.Off }
    BoltInCarrier { // hangs under the carrier
        id: bolt; material: "steel"
        led: [0,0, 0.09,1]
        fittedTo: carrier
        tableAt: "-0.4,0,1.35"; allAngles: "0,270,0"; mass: 0.15
        fittedAt: "-0.48,0,0.0"
        Stretch { name: "Unlocked"; to: "-0.485,0,0.0"; letGo: Stretch.Home }
        Stretch { to: "-1.05,0,0.0"; letGo: Stretch.Nearer }
        lockedWhen: boltIn; fitsWhen: carrier.Off && strikerLock.On
        soundFallDown: "fallSteelLight"
        Extrusion { width: 0.10; bevel: 0.012; round: 0.012; outline: [-0.48,-0.045, -0.48,0.048, 0.06,0.048, 0.06,-0.045, -0.10,-0.050] }
        Lathe { profile: [-0.50,0.014, -0.50,0.048, -0.46,0.048, -0.46,0.014] }
        SideGroove { y: 0.05; line: [-0.43,0.0, -0.28,0.0] }
        TopExtractor { id: extractor; swings: [0,4]; pivot: "-0.34,0,0.043"; face: -0.505 }
        DrivenPlate { // its twin on the left turns as the carrier unlocks the bolt
            by: carrier.back; led: [0,0, 0.09,1]; when: carrier.On; at: "-0.1,0.053,0"; endAngles: "0,0,10"
            material: ""; width: 0.012; corners: [-0.24,-0.014, -0.09,0.014]
        }
        FoldingPart { // keeps the striker back while the bolt is open, or in the hand
            id: sideLock
            apartOpen: true; foldsWhen: !bolt.Off || bolt.held
            opensWhen: bolt.Off && striker.held
            lockedWhen: !bolt.Off || striker.Off
            position: "-0.10,-0.05,0"; endAngles: "0,0,-14"; fingerWay: "0,0,0.1"; sounds: "latchLight"
            Block { width: 0.012; middle: -0.053; bevel: 0.003; round: 0.008; corners: [-0.24,-0.014, -0.09,0.014] }
            TouchBox { position: "-0.165,0,0"; size: "0.17,0.12,0.06" }
        }
        Hammer { // the striker's way
            id: hammer
            touchable: false; position: "-0.20,0,0"; slidesTo: "-0.10,0,0"
            carrierReachesWhen: boltIn
            strikesWhen: striker.On && strikerPin.On && strikerLock.On
            cam: [0,0, 0.09,0.075, 1,0.075]
            Sear { state: Hammer.UntilLocked; at: 0.06; when: strikerLock.On && !carrier.Closed && (!bolt.Off || sideLock.Folded); sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 0.055; when: triggerGuard.On && strikerLock.On && fireLever.notchesTurned < 0.9 && !trigger.reset && boltIn
                sound: "soundOnBackCock" }
            Sear { state: Hammer.Cocked; at: 0.05; when: triggerGuard.On && strikerLock.On && trigger.pulled < 0.84 && boltIn; sound: "soundOnFrontCock" }
        }
    }
    SlidingPart {
        id: striker
        fittedTo: bolt; pressed: hammer.back
        tableAt: "-0.8,-0.1,0.75"; mass: 0.03
        fittedAt: "-0.20,0,0"
        Stretch { name: "Drawn"; to: "-0.10,0,0"; staysWhen: strikerPin.Off; letGo: Stretch.Home }
        Stretch { to: "0.36,0,0"; when: strikerPin.Off }
        freeWhen: bolt.Off; fitsWhen: strikerPin.Off; pushedHomeWhen: strikerLock.Off && strikerLock.held
        soundOut: "soundOut1"
        Lathe { material: "steel"; profile: [-0.50,0, -0.48,0.006, -0.42,0.006, -0.40,0.014, -0.14,0.014, -0.14,0.026, -0.08,0.026, -0.08,0.010, 0.12,0.010,
                0.12,0] }
        Node { id: strikerCollar; position: "-0.08,0,0" }
        TouchBox { position: "0.09,0,0"; size: "0.10,0.08,0.08" }
    }
    SpringPart { // the striker's spring sits on it, and pushes it out
        id: strikerPin
        fittedTo: bolt
        tableAt: "0.05,-0.1,0.75"; mass: 0.02
        fittedAt: "0.02,0,0"; drawnTo: "0.22,0,0"
        freeWhen: bolt.Off && strikerLock.Off; fitsWhen: striker.On
        pushedOutWhen: strikerLock.Off && !strikerLock.held && !strikerPin.held; pushedHomeWhen: strikerLock.Off && strikerLock.held; givesWay: 0.4; drawnBy: striker
        Lathe { material: "steel"; profile: [0.03,0.011, 0.03,0.028, 0.08,0.028, 0.08,0.011] }
        Rod { visible: false; from: -0.13; to: 0.08; radius: 0.028 } // what lies on the table
        TouchBox { position: "0.035,0,0"; size: "0.11,0.12,0.12" } // pushed out, it has fingers before the striker's tail
        // the striker presses it as it is drawn back
        Coil { follows: strikerCollar; from: -0.13; to: 0.03; pressedTo: -0.01; radius: 0.018; wire: 0.005; turns: 10 }
    }
    DrawnPart { // across the bolt's rear, from below
        id: strikerLock
        fittedTo: bolt
        tableAt: "0.5,-0.1,0.75"; mass: 0.01
        fittedAt: "0.04,0,0"; drawnTo: "0.04,0,-0.16"; byItself: true; time: 0.15
        freeWhen: bolt.Off; fitsWhen: striker.On && strikerPin.On; closesWhen: strikerPin.On
        handsTo: striker; handsWhen: strikerLock.On && sideLock.Folded
        sounds: "latchLight"
        Block { width: 0.06; bevel: 0.004; round: 0.006; corners: [0.02,-0.062, 0.05,0.03] }
        TouchBox { position: "0.035,0,-0.03"; size: "0.09,0.12,0.09" }
    }

    // --- rounds ---

    Condition { id: onClip; when: carrier.caught && !boltCatch.Up } // a clip keeps the carrier open until it is drawn out half way
    SteelClip {
        id: clip1
        tableAt: "-2.4,0,1.0"; fitsWhen: cover.On && clipFits; other: clip2
        thrownOffWhen: onClip && clip1.out > 0.4
        x: -0.08; pitch: 0.068
    }
    SteelClip {
        id: clip2
        tableAt: "-2.9,0,1.0"; fitsWhen: cover.On && clipFits; other: clip1
        thrownOffWhen: onClip && clip2.out > 0.4
        x: -0.08; pitch: 0.068
    }

    RifleRounds {
        face: -0.50; flash: 1.1; chamber: -0.77; muzzle: -3.99
        ramp: "-0.22,0,-0.055"; ejectsAt: -0.05; rampAngle: "0,7,0"; muzzleSpeed: 850
    }
    AmmoBox { position: "-2.3,-0.07,-1.2" }

    GameController {
        id: gun
        TakeApart {
            still: bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; brings: feed.Empty; shows: [carrier, bolt] }
            Step { brings: ramrod.Off }
            Step { name: "bolt out"
                brings: selector.Off && cover.Off && carrier.Off && bolt.Off && dustCover.Off && strikerLock.Off && strikerPin.Off && striker.Off
                shows: [selector, cover, carrier, bolt, dustCover, sideLock, strikerLock, strikerPin, striker] }
            Step { name: "stock off"; brings: guardScrew.Off && triggerGuard.Off && stock.Off }
            Step { name: "gas piston out"; brings: gasLock.Off && regulator.Off && gasCover.Off && pistonRod.Off && piston.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "gas piston in"; brings: piston.On && pistonRod.On && gasCover.On && regulator.On && gasLock.On }
            Step { name: "stock on"; brings: stock.On && triggerGuard.On && guardScrew.On }
            Step { name: "bolt in"; brings: striker.On && strikerPin.On && strikerLock.On && dustCover.On && bolt.On && carrier.On && cover.On && selector.On }
            Step { brings: ramrod.On }
            Step { brings: magazine.On }
        }
        // the gate and the screw behind it
        SeeThrough { when: gun.detaching && dustCover.Off && striker.Off && !stock.Off; glass: stock; edges: triggerGuard }
        SeeThrough { level: 1; glass: [receiver, body, stock, magazine, cover, gasCover] }
        SeeThrough { level: 2; edges: [carrier, bolt, barrel, dustCover, pusher, slideLock, striker] }
    }
}
