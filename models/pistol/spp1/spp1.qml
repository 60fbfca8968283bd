import Armourer

// 244 mm from the muzzles (x -2.03) to the back, at 100 mm to a unit; the breech lies at x 0. Four barrels in one block tip down
// on their hinge; behind them a striker that turns a quarter with each pull of the trigger.
ModelScene {
    material: "lacquered"
    RootDetail {
        id: frame
        PinBore { of: pin }
        Node {
            id: body
            // carries hinge and guard
            Extrusion { width: 0.24; bevel: 0.026; round: 0.05
                outline: [-1.07,-0.180, 0.03,-0.180, 0.03,-0.34, -0.30,-0.335, -0.60,-0.325, -0.72,-0.285, -1.00,-0.285, -1.07,-0.25] }
            Extrusion { // walls beside the hammer; their rounded back runs down into the grip
                width: 0.030; middle: 0.112; bothSides: true; bevel: 0.004; round: 0.04
                outline: [-0.04,-0.33, -0.04,-0.18, 0.015,-0.165, 0.015,0.080, 0.060,0.080, 0.075,-0.04, 0.295,-0.04, 0.310,0.060, 0.40,0.060, 0.41,-0.125,
                    0.462,-0.145, 0.468,-0.20, 0.45,-0.27, 0.405,-0.35]
            }
            Extrusion { width: 0.22; round: 0.04; outline: [0.015,-0.33, 0.015,-0.165, 0.40,-0.165, 0.455,-0.155, 0.46,-0.20, 0.442,-0.27, 0.40,-0.34] }
            Block { width: 0.276; bevel: 0.006; round: 0.03; corners: [0.010,-0.175, 0.040,0.158] } // stands behind the barrels
            Pin { x: 0.0; z: -0.255; bevel: 0.008; radius: 0.020; length: 0.256 } // axles of trigger and hammer
            Pin { x: 0.24; z: -0.235; bevel: 0.008; radius: 0.024; length: 0.268 }
            ScrewHead { x: -0.60; z: -0.235; wall: 0.120; r: 0.026 }
            // milled out round the lever
            Pressed { y: 0.127; bothSides: true; round: 0.03; out: -0.009; soft: 0.005
                outline: [0.078,-0.030, 0.078,-0.185, 0.330,-0.185, 0.330,-0.158, 0.430,-0.140, 0.430,-0.030] }
            Marking { material: "spring"; text: "СПП-1М"; x: -0.42; z: -0.250; y: 0.1205; height: 0.038 }
            Marking { material: "spring"; text: "3 0418"; x: -0.13; z: -0.250; y: 0.1205; height: 0.024 }
            Marking { text: "●"; x: 0.345; z: -0.215; y: 0.1275; height: 0.030; material: "red" }
        }
        Block { material: "steel"; width: 0.20; bevel: 0.006; round: 0.02; corners: [0.004,-0.15, 0.030,0.135] } // breech face
        // the grip's frame
        Strip { thickness: 0.040; round: 0.06; path: [0.02,-0.33, 0.06,-0.52, 0.16,-0.86, 0.25,-1.10, 0.50,-1.10, 0.40,-0.76, 0.345,-0.50, 0.36,-0.33] }
        Pin { x: 0.215; z: -0.66; profile: [-0.05,0, -0.05,0.045, 0.05,0.045, 0.05,0.020, -0.05,0.020] } // for the grips' screw
        Block { width: 0.080; bevel: 0.004; corners: [0.09,-0.68, 0.38,-0.64] }
        Pin { x: -0.95; z: -0.225; bevel: 0.006; radius: 0.030; length: 0.256 } // the hinge
        Flash {
            id: flash; soundDefault: "shotPistol"; soundSilent: "shotSilenced"
            bare: Particles { position: "-2.03,0,0"; angles: "0,180,0"; size: 0.5 }
            silenced: Particles { position: "-2.03,0,0"; angles: "0,180,0"; size: 0.5; isUnderWater: true }
        }

        Toggle { // its last notch lets the barrels go, for as long as a finger holds it there
            id: safety
            position: "0.16,0.13,-0.10"
            Notch { name: "Fire"; at: 20; when: !barrel.Open || barrel.out > 0.2 } // the closing barrels put it on safe
            Notch { name: "Safe"; at: 55; when: drive.back < 0.2 || drive.held } // the falling hammer knocks it up
            Notch { name: "Load"; at: 95; heldOnlyWhen: true }
            soundToggle: "soundOnPosition"
            Pin { x: 0.16; z: -0.10; radius: 0.045; from: 0.10; to: 0.150 }
            ForgedLever {
                wall: 0.128; flat: 0.016; high: 0.034; pad: [0.334, 0.398]; groove: [0.338, 0.334]; grooves: 4; spacing: 0.0150
                top: [0.108,-0.096, 0.118,-0.068, 0.142,-0.051, 0.172,-0.050, 0.208,-0.063, 0.305,-0.058, 0.398,-0.056]
                bottom: [0.108,-0.104, 0.118,-0.132, 0.142,-0.149, 0.172,-0.150, 0.208,-0.135, 0.305,-0.123, 0.398,-0.121]
            }
            TouchBox { position: "0.28,0,-0.10"; size: "0.26,0.34,0.10" } // also through the walls: it may lie on this side
        }
        DrivenStrip { // a leaf on its hub
            id: safetySpring; by: safety.notchesTurned; led: [0,0, 1,0.5, 2,1]; at: "-0.02,0.09,-0.20"; swings: [20,27]
            width: 0.02; middle: 0.085; thickness: 0.008; round: 0.03; path: [-0.02,-0.21, 0.07,-0.185, 0.16,-0.150, 0.20,-0.140]
        }
        Trigger {
            id: trigger
            onlyForFiring: true; blockedWhen: !safety.Fire; blockedFraction: 0.15
            position: "-0.20,0,-0.29"; swings: [104,78]
            pushedBack: !trigger.held && triggerReturn.moved; pushedFraction: 1; resets: 0.5
            TriggerBlade { root: "-0.185,-0.305"; tip: "-0.262,-0.555"; thickness: "0.090,0.048"; bend: 0.034; widths: [0.074] }
        }
        DrivenPlate { // carries the pull back to the hammer
            id: triggerBar; by: trigger.pulled; at: "-0.15,0.088,-0.27"; slidesBy: "0.09,0,0.01"
            width: 0.014; outline: [-0.20,-0.285, -0.20,-0.255, 0.05,-0.240, 0.09,-0.100, 0.12,-0.100, 0.09,-0.265]
        }
        Driven { id: triggerReturn; by: trigger.held && trigger.pulled; led: [0,0, 1,1]; returnsIn: 0.01 } // in slow motion it returns slowly
        DrivenStrip { // a leaf that takes the trigger home
            id: triggerSpring; by: trigger.pulled; at: "0.0,0,-0.24"; swings: [20,34]
            material: "steel"; thickness: 0.008; round: 0.03; path: [0.02,-0.235, -0.08,-0.245, -0.145,-0.315]
        }
        // after a blow the hammer is pushed off the firing pin
        Coil { by: drive.back; led: [0,0, 0.1,1]; from: 0.083; to: 0.032; pressedTo: 0.097; axis: -0.10; radius: 0.020; wire: 0.007; turns: 5 }
        DrivenPlate { // hooks over the barrels' lump
            id: barrelLock; by: safety.Load || !barrel.On; at: "0.02,0,-0.21"; swings: [20,34]; width: 0.05
            outline: [-0.01,-0.24, 0.03,-0.24, 0.03,-0.17, -0.05,-0.155, -0.05,-0.175, -0.01,-0.185]
            Node { id: lockBack; position: "0.03,0,-0.178" }
        }
        Spring { from: 0.03; to: 0.11; axis: -0.178; radius: 0.014; wire: 0.006; turns: 6; pressedBy: lockBack }
        Hammer { // the straight one's mechanism; after a blow it stands off the firing pin
            id: drive
            touchable: false; position: "0.05,0,0"; slidesTo: "0.19,0,0"
            raisedBy: trigger; fires: striker; strikesWhen: barrel.On && hammer.On && pin.On; loweredWhen: hammer.Off
            blocked: !safety.Fire && drive.back < 0.2
            Sear { state: Hammer.HalfCocked; at: 0.012; when: !drive.Cocked && !trigger.trips; lifts: true; sound: "soundConnect" }
            Sear { state: Hammer.Cocked; at: 0.130; when: drive.held } // so far the trigger draws it; a thumb, too, and it fires as that lets go
        }
    }

    // --- four barrels ---

    Condition { id: wide; when: !barrel.On && !barrel.Open } // further open than it needs to be loaded
    Condition { id: opened; when: wide || barrel.out > 0.66 }
    SlidingPart {
        id: barrel
        mass: 0.5; allAngles: "0,60,0"
        fittedAt: "-0.95,0,-0.225"; seatRadius: 0.35
        Stretch { name: "Open"; turnsTo: "0,42,0"; letGo: Stretch.OuterEnd; time: 0.3 } // to be loaded
        Stretch { name: "Wide"; turnsTo: "0,28,0" } // as far as the trigger guard lets it
        Stretch { to: "-1.50,0,-0.57"; turnsTo: "0,28,0"; when: triggerGuard.Off; letGo: Stretch.Onward; staysWhen: barrel.out < 0.5 } // let go further out, it comes off
        leavesWhen: safety.Load; pushedOutWhen: safety.Load
        fitsWhen: triggerGuard.Off; closesWhen: !safety.Load && !clip.Between
        sounds: "latchHeavy"; soundOut: "rodOut"; soundIn: "rodIn"
        Lathe { material: "nitrided"; axis: 0.075; middle: 0.075; bothSides: true
            profile: [-0.010,0.049, -0.010,0.080, -1.98,0.079, -2.03,0.072, -2.03,0.024, -1.96,0.024] }
        Lathe { material: "nitrided"; axis: -0.075; middle: 0.075; bothSides: true
            profile: [-0.010,0.049, -0.010,0.080, -1.98,0.079, -2.03,0.072, -2.03,0.024, -1.96,0.024] }
        Block { width: 0.05; bevel: 0.002; corners: [-2.02,-0.025, -0.012,0.025] }
        Block { width: 0.02; bevel: 0.002; corners: [-2.00,-0.14, -0.03,0.14] }
        Sheet { from: -0.006; to: -0.80; thickness: 0.020; round: 0.075; path: [0,-0.162, 0.162,-0.162, 0.162,0.162, -0.162,0.162, -0.162,-0.162, 0,-0.162] }
        // it ends in a step
        Sheet { from: -0.79; to: -0.845; thickness: 0.014; round: 0.070; path: [0,-0.152, 0.152,-0.152, 0.152,0.152, -0.152,0.152, -0.152,-0.152, 0,-0.152] }
        // the upper barrels are joined to the lower ones
        Pressed { y: 0.171; bothSides: true; line: [-0.715,0.0, -0.07,0.0]; width: 0.062; out: -0.020; soft: 0.018 }
        Sheet { // a clamp holds them, drawn in between the upper and the lower ones
            readonly property list<real> side: [].concat(...Array.from({length: 14}, (_, i) => {
                const turn = (i < 7 ? 24 * i - 90 : 24 * i - 222) * Math.PI / 180
                return [0.075 + 0.088 * Math.cos(turn), (i < 7 ? -0.075 : 0.075) + 0.088 * Math.sin(turn)]
            }))
            from: -1.835; to: -1.955; thickness: 0.020; round: 0.004
            path: [0,-0.163].concat(side, ...Array.from({length: 14}, (_, i) => [-side[26 - 2 * i], side[27 - 2 * i]]), [0,-0.163])
        }
        Extrusion { width: 0.12; bevel: 0.010; round: 0.02; outline: [-0.86,-0.155, -0.89,-0.255, -1.01,-0.255, -1.05,-0.155] } // turns on the hinge
        Extrusion { material: "steel"; width: 0.06; outline: [-0.012,-0.165, -0.012,-0.205, -0.06,-0.205, -0.10,-0.165] } // here it is locked
        Extrusion { width: 0.024; bevel: 0.004; round: 0.008; outline: [-1.94,0.165, -1.92,0.245, -1.89,0.245, -1.83,0.165] } // front sight
        Extrusion { width: 0.11; round: 0.01; outline: [-0.02,0.168, -0.02,0.215, -0.09,0.215, -0.14,0.168] } // rear sight
        Block { material: "engraved"; width: 0.024; bevel: 0; corners: [-0.092,0.190, -0.019,0.2165] }
        // a frame between the barrels that pushes the clip back
        DrivenRod { id: ejector; by: wide || barrel.out; led: [0.4,0, 1,1]; at: "0,0,0"; slidesBy: "0.1,0,0"
            profile: [-0.40,0, -0.40,0.020, -0.004,0.020, -0.004,0.028, 0.0,0.028, 0.0,0] }
        Chambers {
            id: rounds
            position: "0,0,0"; angles: "-45,0,0"
            count: 4; radius: 0.106; travel: 1.1; firingEmpty: [0, 1, 2, 3]; passWhen: clip.Off && opened; inLineWhen: barrel.On; renewsWhen: !barrel.On
            breechOpen: wide || barrel.out; sparesAt: "2.55,-0.05,-0.55"; sparesStep: "0,0,-0.2"; seatRadius: 0.13; muzzleSpeed: 250
        }
    }

    Spp1Clip { // holds four rounds by their rims
        id: clip; material: "brass"
        fittedTo: barrel
        mass: 0.1
        fittedAt: "0.0,0,0"; seatRadius: 0.2; givesWay: 0.04
        Stretch { to: "1.75,0,0"; letGo: Stretch.Onward; staysWhen: clip.out < 0.88 } // let go further out, it comes off
        // the ejector pushes it out as they open, and their frame presses it home as they close
        freeWhen: opened; fitsWhen: rounds.Empty && gun.firing
        pushedOutWhen: barrel.Open && barrel.out > 0.8; pushedHomeWhen: barrel.Open && barrel.out < 0.5 && clip.out < 0.88
        soundIn: "soundClipIn1"; soundHome: "soundClipIn2"; soundOut: "soundClipOut2"; soundUnlock: "soundClipOut1"
        Block { material: "steel"; width: 0.235; bevel: 0.003; round: 0.04; corners: [-0.009,-0.118, 0.001,0.118] }
        TouchBox { position: "-0.03,0,0"; size: "0.10,0.24,0.24" } // also between the cases
        Lathe { axis: 0.075; middle: 0.075; bothSides: true; bevel: 0.003
            profile: [0.004,0, 0.004,0.048, -0.020,0.048, -0.020,0.040, -0.30,0.038, -0.33,0.027, -0.40,0.027] }
        Lathe { axis: -0.075; middle: 0.075; bothSides: true; bevel: 0.003
            profile: [0.004,0, 0.004,0.048, -0.020,0.048, -0.020,0.040, -0.30,0.038, -0.33,0.027, -0.40,0.027] }
        component Dart: Node { // of its own, as it hides once it is fired
            Lathe { material: "steel"; bevel: 0.002
                profile: [-0.38,0, -0.38,0.0225, -1.30,0.0225, -1.43,0.010, -1.45,0.008, -1.45,0] }
        }
        Node {
            id: darts
            Dart { position: "0,0.075,0.075" }
            Dart { position: "0,0.075,-0.075" }
            Dart { position: "0,-0.075,-0.075" }
            Dart { position: "0,-0.075,0.075" }
        }
    }

    // --- what strikes ---

    SlidingPart {
        id: hammer; material: "steel"; pressed: drive.back
        tableAngles: "90,0,0"; mass: 0.08
        fittedAt: "0.05,0,0"
        Stretch { name: "Drawn"; to: "0.19,0,0" } // as far as it runs
        Stretch { name: "Leaving"; to: "0.62,0,0"; letGo: Stretch.Onward; staysWhen: hammer.out < 0.85 } // let go further out, it comes off
        pushedHomeWhen: hammer.Drawn && pin.held // which is about to go in behind it
        handsTo: drive; handsWhen: hammer.On && !pin.Off // a thumb draws it, too
        leavesWhen: cover.Off && (safety.Fire || !pin.Off) // on safe the lever stands behind it
        Block { width: 0.18; bevel: 0.010; round: 0.02; corners: [0.085,-0.13, 0.20,0.06] }
        Rod { from: 0.19; to: 0.30; radius: 0.036 } // guides its spring
        Coil { follows: frame; followsWhen: hammer.On && !pin.Off; from: 0.345; to: 0.20; pressedTo: 0.215; radius: 0.048; wire: 0.011; turns: 8 }
        Spp1Striker {
            id: striker
            position: "0.05,0,0"
            Rod { material: "steel"; from: 0.055; to: 0.085; radius: 0.125 }
            Lathe { material: "steel"; axis: 0.075; middle: 0.075; profile: [0.028,0, 0.028,0.010, 0.045,0.018, 0.055,0.018, 0.055,0] } // the firing pin
        }
    }
    // the hammer's spring leans on it
    LoosePin { id: pin; x: 0.36; z: 0; half: 0.112; seatRadius: 0.12; fitsWhen: hammer.On }
    DrawnPart {
        id: cover
        mass: 0.06
        fittedAt: "0.20,0,0.08"; drawnTo: "0.50,0,0.08"; seatRadius: 0.2
        freeWhen: drive.back < 0.45; fitsWhen: hammer.On; latches: [coverLock]
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        Sheet { from: 0.035; to: 0.325; thickness: 0.018; round: 0.05; path: [0.137,-0.050, 0.137,0.158, -0.137,0.158, -0.137,-0.050] }
        // cut out round the pin
        Sheet { from: 0.325; to: 0.400; thickness: 0.018; round: 0.05; path: [0.137,0.035, 0.137,0.158, -0.137,0.158, -0.137,0.035] }
        // closes the back, too
        Extrusion { width: 0.291; bevel: 0.009; round: 0.012
            outline: [0.388,-0.049, 0.388,0.165, 0.415,0.163, 0.440,0.148, 0.458,0.120, 0.472,0.080, 0.482,0.030, 0.484,-0.020,
                0.480,-0.080, 0.468,-0.138, 0.413,-0.123, 0.413,-0.049] }
        Block { width: 0.150; bevel: 0.002; corners: [0.30,0.160, 0.308,0.168]; count: 5; step: "0.022,0,0" }
        PiecePlate { id: coverLock; at: "0.4,0,-0.1"; swings: [20,8]; angles: "0,20,0"; material: "steel"; width: 0.05
            outline: [0.33,-0.155, 0.33,-0.140, 0.41,-0.120, 0.41,-0.145] }
    }

    // --- grips and guard ---

    ScrewedPart { // holds both panels
        id: gripScrew
        mass: 0.01
        fittedAt: "0.215,0,-0.66"; unscrewedTo: "0.215,0.32,-0.66"; turns: "0,1080,0"; seatRadius: 0.12
        fitsWhen: leftGrip.On && rightGrip.On
        ScrewHead { x: 0.215; z: -0.66; wall: 0.136; r: 0.036; shank: 0.276 }
    }
    component Panel: SlidingPart { // one of two shells that close round the frame, roughened where the hand lies on it
        id: panel; material: "polymer"
        property real side: 1
        mass: 0.04; seatRadius: 0.2
        fittedAt: Qt.vector3d(0.2, 0.07 * side, -0.70)
        Stretch { to: Qt.vector3d(0.2, 0.30 * panel.side, -0.70); byItself: true }
        leavesWhen: gripScrew.Off; fitsWhen: !cover.Between
        soundUnlock: "soundUnlock"; soundFallDown: "fallPolymer"
        Loft {
            position: Qt.vector3d(0, 0.052 * panel.side, 0); widths: [0.128, 0.140, 0.158, 0.168, 0.170, 0.164, 0.156, 0.158]
            oval: [0.42, 0.6, 0.65, 0.6]; bevel: 0.03
            top: [0.432,-0.315, 0.390,-0.39, 0.366,-0.48, 0.384,-0.60, 0.440,-0.74, 0.490,-0.87, 0.516,-0.98, 0.535,-1.08, 0.572,-1.165]
            bottom: [-0.035,-0.345, 0.010,-0.42, 0.036,-0.52, 0.055,-0.64, 0.092,-0.79, 0.142,-0.94, 0.184,-1.06, 0.196,-1.13, 0.190,-1.195]
        }
        Pressed { // hollow where it lies on the frame
            position: Qt.vector3d(0, 0.052 * panel.side, 0); y: -0.083 * panel.side; round: 0.04; out: -0.010
            outline: [0.065,-0.42, 0.325,-0.42, 0.325,-0.50, 0.380,-0.77, 0.465,-1.07, 0.270,-1.07, 0.185,-0.85, 0.085,-0.52]
        }
        Pin { material: "engraved"; position: "0.215,0,-0.66"; x: 0; z: 0; from: -0.036 * panel.side; to: 0.1435 * panel.side; radius: 0.024 } // the screw's hole
        Pressed { // roughened within a groove
            y: 0.138 * panel.side; round: 0.04; width: 0.012; out: -0.005; soft: 0.004
            line: [0.200,-0.475, 0.330,-0.475, 0.342,-0.60, 0.396,-0.74, 0.446,-0.87, 0.484,-1.065, 0.232,-1.065, 0.188,-0.94, 0.140,-0.79, 0.102,-0.64,
                0.080,-0.475, 0.200,-0.475]
        }
        Pressed {
            checkered: true; y: 0.138 * panel.side; round: 0.04; out: 0.0015
            outline: [0.330,-0.475, 0.342,-0.60, 0.396,-0.74, 0.446,-0.87, 0.484,-1.065, 0.232,-1.065, 0.188,-0.94, 0.140,-0.79, 0.102,-0.64, 0.080,-0.475]
        }
    }
    Panel { id: leftGrip }
    Panel { id: rightGrip; side: -1 }
    DrawnPart { // large enough for a diver's glove; the grips hold its rear end
        id: triggerGuard
        mass: 0.06
        fittedAt: "-0.60,0,-0.35"; drawnTo: "-0.60,0,-0.58"; seatRadius: 0.2
        letGo: Stretch.Onward; pushedHomeWhen: triggerGuard.Sliding && triggerGuard.out < 0.29 // its spring works either way
        freeWhen: leftGrip.Off && rightGrip.Off; fitsWhen: !barrel.Sliding; latches: [guardLock]
        soundUnlock: "soundUnlock"
        GuardBow {
            width: 0.11; thickness: 0.036; bevel: 0.015; roots: [0.125, 0.050]; grows: 0.22
            line: [-0.600,-0.295, -0.648,-0.37, -0.668,-0.46, -0.648,-0.56, -0.585,-0.650, -0.480,-0.710, -0.345,-0.735, -0.200,-0.733, -0.050,-0.708,
                0.105,-0.655]
        }
        Extrusion { width: 0.085; bevel: 0.006; round: 0.015; outline: [-0.645,-0.36, -0.645,-0.300, -0.52,-0.300, -0.54,-0.355] }
        PiecePlate { id: guardLock; at: "-0.56,0,-0.33"; slidesBy: "0.03,0,0"; width: 0.05; corners: [-0.60,-0.350, -0.49,-0.332] }
        Spring { from: -0.60; to: -0.635; axis: -0.341; radius: 0.008; wire: 0.004; turns: 4; pressedBy: guardLock }
    }

    AmmoSupply { // a tin of rounds
        position: "2.4,-0.07,-1.45"
        Block { material: "olive"; width: 0.03; middle: -0.055; corners: [-0.80,-0.30, 0.80,0.30] }
        Block { material: "olive"; width: 0.13; bevel: 0.01; corners: [-0.81,-0.32, 0.81,-0.295]; count: 2; step: "0,0,0.615" }
        Block { material: "olive"; width: 0.13; bevel: 0.01; corners: [-0.81,-0.30, -0.785,0.30]; count: 2; step: "1.595,0,0" }
        Lathe { material: "brass"; axis: -0.25; profile: [0.73,0, 0.73,0.045, 0.43,0.040, 0.33,0.027]; count: 6; step: "0,0,0.1" }
        Lathe { material: "steel"; axis: -0.25; profile: [0.33,0.0225, -0.57,0.0225, -0.72,0.006, -0.72,0]; count: 6; step: "0,0,0.1" }
    }

    Projectile {
        id: bullet
        barrelWay: Way { from: "-1.10,0,0"; to: "-2.03,0,0" }
        Lathe { material: "steel"; profile: [0.9,0, 0.9,0.0225, -0.02,0.0225, -0.15,0.008, -0.17,0] }
    }

    GameController {
        id: gun
        firesUnderWater: true
        round: Component {
            Round {
                Lathe { material: "brass"; bevel: 0.003; profile: [0,0, 0,0.048, -0.020,0.048, -0.020,0.040, -0.30,0.038, -0.33,0.027, -0.40,0.027] }
                onlyWhole: Lathe { material: "steel"; bevel: 0.002; profile: [-0.38,0, -0.38,0.0225, -1.30,0.0225, -1.43,0.010, -1.45,0.008, -1.45,0] }
            }
        }
        TakeApart {
            Step { brings: clip.Off; still: !barrel.Off; shows: [safety, barrel, clip] }
            Step { name: "hammer out"; brings: cover.Off && pin.Off && hammer.Off; still: !barrel.Off; shows: [cover, pin, safety, hammer] }
            Step { name: "grips off"; brings: gripScrew.Off && leftGrip.Off && rightGrip.Off; still: !barrel.Off }
            Step { brings: triggerGuard.Off && barrel.Off; shows: [triggerGuard, safety, barrel] }
        }
        PutTogether {
            Step { brings: barrel.On && triggerGuard.On; reaches: clip.Off; shows: [barrel, triggerGuard] }
            Step { name: "grips on"; brings: leftGrip.On && rightGrip.On && gripScrew.On; still: !barrel.Off }
            Step { name: "hammer in"; brings: hammer.On && pin.On && cover.On && barrel.On; judgedWhen: pin.On && cover.On && barrel.Off
                shows: [hammer, pin, cover] }
        }
        SeeThrough { level: 1; glass: [frame, body]; edges: [leftGrip, rightGrip, barrel, cover] }
        SeeThrough { level: 2; glass: [leftGrip, rightGrip, barrel, cover]; edges: [hammer, safety] }
    }
}
