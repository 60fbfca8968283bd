import Armourer

// 845 mm from the muzzle (x -2.05) to the butt plate; the bore lies at z 0.02, the breech at x -0.1. A short piston knocks the
// carrier back. Its bolt does not turn: a piece that hangs below it stands against two shoulders of the receiver until the
// carrier lifts it out of them. Behind the bolt a hammer runs straight ahead. Both springs hang on the cover.
ModelScene {
    cartridge: "7.62x39"; caseMaterial: "olive"; material: "nitrided"
    Condition { id: hammerSprung; when: striker.On && cover.On }
    RootDetail {
        id: receiver
        showsRightSide: true // there are handle, selector and pins
        Node {
            id: walls
            // milled box, open above: there the carrier is its roof
            Extrusion { width: 0.024; middle: 0.080; bothSides: true; bevel: 0.004; round: 0.012
                outline: [-0.27,-0.13, -0.27,0.08, 0.92,0.09, 0.98,0.06, 0.98,-0.13] }
            // its ears, inside the cover, through which the cover's pin goes
            Extrusion { width: 0.020; middle: 0.068; bothSides: true; bevel: 0.003; round: 0.02
                outline: [0.895,0.05, 0.895,0.10, 0.910,0.130, 0.968,0.130, 0.980,0.10, 0.980,0.05] }
            // lightened above the trigger; it is left thick round the magazine, under the carrier's rails and where the butt is screwed on
            Pressed { y: 0.092; bothSides: true; round: 0.035; out: -0.018; soft: 0.022
                outline: [0.375,-0.112, 0.390,-0.05, 0.435,0.005, 0.495,0.040, 0.895,0.044, 0.895,-0.112] }
            Pressed { y: 0.092; bothSides: true; out: -0.006; soft: 0.012; outline: [-0.24,0.040, -0.24,0.062, 0.40,0.066, 0.40,0.044] }
            Pin { x: -0.22; z: -0.075; bevel: 0.003; radius: 0.014; length: 0.194 }
            Block { width: 0.178; bevel: 0.001; corners: [-0.27,-0.1305, -0.005,-0.115] } // closed below, as far as the magazine
            Marking { material: "white"; text: "1"; x: 0.757; y: -0.094; z: -0.072; height: 0.024 }
            Marking { material: "white"; text: "30"; x: 0.450; y: -0.094; z: -0.045; height: 0.024 }
            Marking { text: "she  59  48127 A"; x: 0.12; y: 0.0955; z: -0.065; height: 0.028 }
        }
        // trigger guard, a strap as far as the grip
        Strip { width: 0.09; thickness: 0.024; round: 0.06; path: [0.40,-0.137, 0.435,-0.15, 0.465,-0.29, 0.74,-0.295, 0.80,-0.23, 0.83,-0.13] }
        Loft { id: grip; material: "birch"; bevel: 0.03; round: 0.1; oval: [0.5, 0.8, 0.75]; widths: [0.13, 0.16, 0.165, 0.17]
            top: [1.0,-0.125, 0.996,-0.175, 1.006,-0.23, 1.035,-0.31, 1.072,-0.40, 1.112,-0.49, 1.152,-0.585]
            bottom: [0.80,-0.125, 0.813,-0.20, 0.835,-0.28, 0.858,-0.37, 0.878,-0.46, 0.892,-0.55, 0.896,-0.63] }

        Node {
            id: breech
            // breech and feed ramp
            Extrusion { width: 0.136; material: "steel"; outline: [-0.27,-0.125, -0.27,0.07, -0.105,0.07, -0.105,-0.02, -0.02,-0.075, -0.02,-0.125] }
            // the shoulders that hold the locking piece
            Block { width: 0.03; middle: 0.053; bothSides: true; material: "steel"; corners: [0.235,-0.085, 0.29,-0.035] }
            Block { width: 0.178; bevel: 0.001; corners: [0.38,-0.1305, 0.98,-0.115] } // floor
            Block { width: 0.136; corners: [0.945,-0.13, 0.98,0.05] }
        }
        Node { id: port; position: "0.16,0,0.12"; angles: "53,304,0" } // cases fly along its z axis

        Node {
            id: barrel
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.28,0.05, -0.30,0.046, -0.965,0.044, -0.965,0.060, -1.10,0.060, -1.10,0.042, -1.72,0.040, -1.93,0.040,
                    -1.93,0.05, -2.045,0.05, -2.05,0.045, -2.05,0.02] }
            // rear sight, ahead of the open action
            Milled { nose: 100; round: 0.02; bevel: 0.004; corners: 0.012; section: [0.080,0.06, 0.080,0.135, 0.072,0.150, 0.048,0.158, 0.045,0.214]
                outline: [-0.29,0.06, -0.29,0.165, -0.282,0.205, -0.245,0.206, -0.225,0.190, -0.165,0.189, -0.075,0.213, -0.035,0.211, -0.035,0.085, -0.10,0.075] }
            TangentSight { hinge: -0.265; notch: -0.01; z: 0.203; rise: 0.014; slider: 0.5 }
            // gas block, with the bayonet's lug
            Lathe { axis: 0.13; profile: [-0.96,0.03, -0.96,0.054, -1.045,0.054, -1.050,0.046, -1.080,0.046, -1.085,0.040, -1.085,0] }
            Extrusion { width: 0.074; bevel: 0.006; round: 0.008; outline: [-1.09,0.0, -1.075,0.06, -1.06,0.13, -0.97,0.13, -0.97,0.0] }
            Extrusion { width: 0.045; bevel: 0.006; round: 0.01; outline: [-1.09,-0.09, -1.09,-0.04, -0.98,-0.04, -0.98,-0.065, -1.01,-0.09] }
            // front sight under its ring
            Lathe { axis: 0.02; profile: [-1.71,0.04, -1.715,0.06, -1.92,0.06, -1.925,0.04] }
            Loft { oval: [0.5]; widths: [0.11, 0.08]; round: 0.06; top: [-1.900,0.04, -1.882,0.10, -1.874,0.175]
                bottom: [-1.735,0.04, -1.765,0.10, -1.792,0.175] }
            // ears
            Extrusion { width: 0.016; middle: 0.042; bothSides: true; round: 0.025
                outline: [-1.878,0.165, -1.874,0.235, -1.860,0.262, -1.833,0.270, -1.806,0.262, -1.792,0.235, -1.788,0.165]
                holes: [-1.850,0.205, -1.850,0.242, -1.816,0.242, -1.816,0.205] }
            Block { width: 0.016; bevel: 0.002; corners: [-1.840,0.165, -1.826,0.250] }
        }
        Node {
            id: handguard
            Loft { material: "birch"; bevel: 0.005; oval: [0.55, 0.65, 0.55]; widest: 0.85; widths: [0.19, 0.215, 0.185]; top: [-0.275,0.095, -0.95,0.09]
                bottom: [-0.275,-0.125, -0.33,-0.15, -0.62,-0.145, -0.80,-0.125, -0.95,-0.085] }
            Loft { oval: [0.55]; widest: 0.85; widths: [0.188]; top: [-0.94,0.095, -0.965,0.095]; bottom: [-0.94,-0.09, -0.965,-0.085] }
        }
        Node {
            id: butt
            Loft { material: "birch"; bevel: 0.005; oval: [0.5, 0.85, 0.8]; widths: [0.155, 0.16, 0.175, 0.18]
                top: [0.985,0.068, 1.06,0.055, 1.30,0.022, 2.16,-0.075]; bottom: [0.985,-0.125, 1.08,-0.14, 1.30,-0.20, 1.60,-0.335, 2.16,-0.60] }
            Loft { bevel: 0.006; oval: [0.8]; widths: [0.184]; top: [2.157,-0.073, 2.177,-0.078]; bottom: [2.157,-0.602, 2.177,-0.602] } // butt plate
        }

        KalashnikovCatch { id: magazineCatch }
        Trigger {
            id: trigger
            position: "0.60,0,-0.08"; swings: [187,160]; pushedFraction: 0.3; resets: 0.35 // on safe it moves, too, but no lever reaches the sear
            Extrusion { width: 0.045; round: 0.02
                outline: [0.50,-0.07, 0.66,-0.07, 0.66,-0.10, 0.63,-0.11, 0.615,-0.18, 0.57,-0.265, 0.54,-0.26, 0.575,-0.18, 0.57,-0.11, 0.50,-0.095] }
            DrivenPlate { // for single shots: it slips off the sear as soon as that has let go
                id: leftLever; by: hammer.Disconnected || !selector.Single; at: "0.56,0.022,-0.08"; swings: [10,24]
                width: 0.012; outline: [0.55,-0.09, 0.55,-0.03, 0.565,-0.02, 0.575,-0.09]
            }
            // for automatic fire
            DrivenPlate { id: rightLever; by: selector.Auto; at: "0.56,-0.022,-0.08"; swings: [30,10]; width: 0.012
                outline: [0.55,-0.09, 0.55,-0.03, 0.565,-0.02, 0.575,-0.09] }
        }
        ThumbLever { // to the rear single shots, down safe, to the front automatic fire
            id: selector
            lockedWhen: trigger.held
            x: 0.615; z: -0.04; wall: -0.088; starts: "Auto"
            Notch { name: "Single"; at: 30 }
            Notch { name: "Safe"; at: 110 }
            Notch { name: "Auto"; at: 190 }
        }
        SelectorDetent { tip: "0.615,-0.076,-0.065" }
        Driven {
            id: sear
            by: trigger.pulled; when: !selector.Safe
            position: "0.76,0,-0.05"; swings: [20,10]
            DrivenPlate { // gives way to the striker as that runs over it
                by: hammer.back; led: [0.68,0, 0.735,1, 0.745,0]; at: "0.76,0,-0.05"; swings: [0,-7]; width: 0.05
                outline: [0.64,-0.085, 0.68,-0.03, 0.745,-0.03, 0.775,-0.075]
                Node { id: searFoot; position: "0.67,0,-0.083" }
            }
        }
        UprightCoil { position: "0.67,0,-0.083"; height: 0.035; pressedBy: searFoot }
        Driven { // the carrier trips it as it closes
            id: autoSear
            by: carrier.back; led: [0,1, 0.04,0]
            position: "0.86,0.05,-0.05"; swings: [20,8]
            DrivenPlate { // gives way, too
                by: hammer.back; led: [0.77,0, 0.828,1, 0.838,0]; at: "0.86,0.05,-0.05"; swings: [0,-6]; width: 0.014
                outline: [0.72,-0.075, 0.73,-0.02, 0.76,-0.02, 0.88,-0.045, 0.88,-0.075]
                Node { id: autoSearFoot; position: "0.735,0.05,-0.074" }
            }
        }
        UprightCoil { position: "0.735,0.05,-0.074"; height: 0.04; pressedBy: autoSearFoot }
        BoltCatchPlate { // behind the magazine: its last round raises it
            id: boltCatch
            lockedWhen: carrier.caught // only drawn back the carrier lets go of it
            underCarrier: 0.25
            at: "0.385,0.045,-0.06"; slidesBy: "0,0,0.06"; material: "steel"; bevel: 0.004; outline: [0.365,-0.24, 0.365,-0.02, 0.40,-0.02, 0.405,-0.24]
            TouchBox { position: "0.385,0.045,-0.20"; size: "0.07,0.12,0.10" }
        }
        Hammer { // the straight one's mechanism: nothing holds it unless it can strike
            id: hammer
            touchable: false; position: "0.30,0,0.02"; slidesTo: "0.84,0,0.02"
            strikesWhen: hammerSprung && bolt.On; loweredWhen: !hammerSprung
            cam: [0.04,0, 1,0.528] // the carrier takes it along
            Sear { state: Hammer.UntilLocked; at: 0.45; when: !carrier.Closed && hammerSprung; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 0.42; when: selector.Single && !trigger.reset && hammerSprung; sound: "soundOnBackCock" }
            Sear { state: Hammer.Cocked; at: 0.40; when: (trigger.pulled < 0.6 || selector.Safe) && hammerSprung; sound: "soundOnFrontCock" }
        }
    }

    // --- the gas system, under the upper handguard ---

    // across the weapon; it holds the gas tube's rear end
    PushedPin { id: gasPin; x: -0.255; z: 0.145; half: 0.088; to: -0.05; lockedWhen: gasPin.Out && !gasTube.On }
    SlidingPart {
        id: gasTube
        seatRadius: 0.3; allAngles: "0,270,0"; mass: 0.1
        fittedAt: "-0.95,0,0.13"
        Stretch { name: "Turned"; turnsTo: "0,258,0"; fingerWay: "0,0,0.06" }
        Stretch { name: "Sliding"; to: "-0.78,0,0.30"; fingerWay: "0,0,0.12" }
        covers: true; leavesWhen: gasPin.Out; fitsWhen: !piston.Between
        givesWay: 0.2; soundFallDown: "fallWood"
        Loft { material: "birch"; bevel: 0.005; oval: [0.7]; widest: 0.1; widths: [0.19, 0.18]; top: [-0.295,0.205, -0.930,0.19]
            bottom: [-0.295,0.098, -0.930,0.093] }
        Block { visible: false; width: 0.01; middle: 0.09; corners: [-0.95,-0.04, -0.25,0.32] } // on the table it lies on this side
        Loft { oval: [0.7]; widest: 0.1; bevel: 0.004; widths: [0.186]; top: [-0.928,0.194, -0.950,0.193]; bottom: [-0.928,0.090, -0.950,0.090] } // its cap
        Sheet { from: -0.945; to: -0.25; round: 0.03; thickness: 0.012; path: [-0.06,0.085, -0.06,0.15, -0.03,0.178, 0.03,0.178, 0.06,0.15, 0.06,0.085] }
    }
    StrokeRod {
        id: piston
        seatRadius: 0.3; allAngles: "0,270,0"; mass: 0.08
        x: -0.96; axis: 0.13; travel: 0.09; pushes: 0.12; taken: [-0.93, -0.27]
        profile: [-1.04,0, -1.04,0.026, -0.93,0.026, -0.92,0.016, -0.36,0.016, -0.35,0.024, -0.31,0.024, -0.30,0.014, -0.035,0.014, -0.035,0]
        Stretch { name: "Drawn"; to: "-0.87,0,0.13"; fingerWay: "0.07,0,0.07"; letGo: Stretch.Home } // out of the gas block, against its spring: a finger may draw it back or up
        Stretch { name: "Lifted"; to: "-0.864,0,0.223"; turnsTo: "0,278,0"; fingerWay: "0,0,0.09"; time: 0.1; letGo: Stretch.Home } // over it; let go here, it still springs home
        Stretch { to: "-1.26,0,0.279"; fingerWay: "-0.4,0,0"; letGo: Stretch.Onward; staysWhen: piston.out > 0.3 } // forward out of the sight's base
        Stretch { name: "Clear"; to: "-1.34,0,0.70"; letGo: Stretch.Onward } // clear of the rifle
        freeWhen: gasTube.Off; leavesWhen: !carrier.fliesBack
        givesWay: 0.55
        Coil { by: piston.back; from: -0.1; to: -0.35; pressedTo: -0.19; axis: 0.13; radius: 0.022; wire: 0.006; turns: 14 }
        Node { id: pistonTail; position: "-0.02,0,0.13" } // bears on the carrier
    }

    // --- magazine ---

    KalashnikovMagazine {
        id: magazine; mass: 0.2
        latches: magazineCatch
        // light alloy, enamelled black
        Loft { material: "nitrided"; oval: [0.12]; widths: [0.124]; round: 1; top: [0.355,-0.045, 0.35,-0.29, 0.27,-0.60, 0.115,-0.90]
            bottom: [0.03,-0.045, 0.02,-0.27, -0.04,-0.49, -0.15,-0.72] }
        Block { material: "nitrided"; width: 0.150; bevel: 0.004; round: 0.006; corners: [0.085,-0.145, 0.30,-0.13] }
        // wider behind the bullets' shoulders
        Loft { material: "nitrided"; oval: [0.10]; widths: [0.150]; round: 1; bevel: 0.009; top: [0.342,-0.14, 0.338,-0.29, 0.260,-0.59, 0.118,-0.865]
            bottom: [0.165,-0.14, 0.160,-0.28, 0.092,-0.535, -0.022,-0.760] }
        // its rim
        Loft { material: "nitrided"; oval: [0.12]; widths: [0.154]; bevel: 0.006; top: [0.145,-0.855, 0.118,-0.905]; bottom: [-0.135,-0.68, -0.155,-0.725] }
        FloorPlate { material: "nitrided"; thick: 0.026; front: "-0.155,-0.725"; back: "0.118,-0.905"; wide: 0.144; hole: -0.25 }
        pitch: 0.0275; side: 0.023; bend: 0.95
    }

    // --- what runs in the receiver ---

    Carrier {
        id: carrier; material: "steel"
        lockedWhen: cover.Between
        allAngles: "0,90,0"; mass: 0.4
        stroke: Way { from: "-0.02,0,0.14"; to: "0.53,0,0.14"; seatRadius: 0.3 }
        rate: 800; thrownBackWhen: piston.On; sprungWhen: cover.On
        Catch { at: 0.47; when: boltCatch.Up && bolt.On && cover.On } // behind the next round
        FrontStop { on: pistonTail; when: piston.Drawn || piston.Lifted }
        fittedAt: "0.53,0,0.14"; Stretch { to: "0.57,0,0.155"; turnsTo: "0,82,0" }
        Stretch { to: "0.63,0,0.38"; fingerWay: "0,0,0.1" }
        freeWhen: cover.Off; fitsWhen: !striker.Between && !bolt.Between
        soundFallDown: "fallSteelHeavy"
        Milled { material: "lacquered"; nose: 100; round: 0.03; bevel: 0.004; section: [0.081,0.088, 0.081,0.157, 0.041,0.204]
            outline: [-0.028,0.088, -0.028,0.204, 0.405,0.204, 0.420,0.192, 0.420,0.088] }
        // its cheeks straddle the bolt
        Extrusion { width: 0.018; middle: 0.055; bothSides: true; bevel: 0.004; round: 0.01
            outline: [-0.02,0.0, -0.02,0.10, 0.41,0.10, 0.41,0.045, 0.30,0.02] }
        Node { // what sticks out is no part of its body, or it would lie askew
            HandleHook { material: "nitrided"; position: "0.046,0.035,0.115" }
        }
    }

    Condition { id: noseOut; when: carrier.Off && !striker.On && !(striker.Drawn && striker.out < 0.56) }
    BoltInCarrier { // it waits until the carrier has lifted the locking piece
        id: bolt; material: "steel"
        led: [0,1, 0.165,0]
        fittedTo: carrier
        allAngles: "0,270,0"; mass: 0.12
        fittedAt: "-0.19,0,0.02"
        Stretch { name: "Forward"; to: "-0.10,0,0.02"; fingerWay: "-0.06,0,0"; time: 0.1 } // as far as the carrier runs meanwhile
        Stretch { name: "SlidingOut"; to: "-0.30,0,-0.10"; byItself: true; time: 0.1 }
        pushedHomeWhen: bolt.Forward && carrier.held
        leavesWhen: noseOut; fitsWhen: noseOut && lockingPiece.On // the striker's nose keeps it in, or out
        Block { visible: false; width: 0.012; middle: -0.066; corners: [-0.10,-0.16, 0.20,0.16] } // it lies on its side, so that the locking piece can go in
        Lathe { axis: 0.02; profile: [-0.09,0, -0.09,0.029, -0.10,0.031, -0.10,0.042, -0.03,0.042, -0.03,0] }
        Extrusion { width: 0.088; bevel: 0.008; round: 0.008; outline: [-0.05,-0.01, -0.05,0.062, 0.27,0.062, 0.285,0.05, 0.285,0.0, 0.08,0.0, 0.06,-0.01] }
        PiecePlate { id: extractor; at: "-0.03,-0.045,0.035"; endAngles: "0,0,12"; width: 0.014; outline: [-0.112,0.022, -0.112,0.045, 0.0,0.047, 0.0,0.02] }
        FiringPin { id: firingPin; at: "0.30,0,0.02"; slidesBy: "-0.02,0,0"; from: -0.08; to: 0.30 }
    }

    BoltInCarrier { // two legs that stand against the receiver's shoulders
        id: lockingPiece; material: "steel"
        led: [0,0, 1,0]; lockedAngle: "0,10,0"; turns: [0.05,1, 0.15,0]
        fittedTo: bolt
        seatRadius: 0.25; allAngles: "0,270,0"; mass: 0.03
        fittedAt: "0.10,0,0.0"
        Stretch { to: "0.12,0,-0.16"; byItself: true; time: 0.1 }
        freeWhen: bolt.Off
        Extrusion { width: 0.086; round: 0.006; outline: [0.085,-0.028, 0.085,0.0, 0.225,-0.005, 0.225,-0.04, 0.17,-0.045] }
        Extrusion { width: 0.02; middle: 0.04; bothSides: true; bevel: 0.003; outline: [0.17,-0.065, 0.17,-0.01, 0.225,-0.01, 0.225,-0.07] }
        TouchBox { position: "0.15,0,-0.03"; size: "0.20,0.14,0.12" }
    }

    SlidingPart {
        id: striker
        fittedTo: carrier
        mass: 0.05
        fittedAt: "0.30,0,0.02"; homeAngles: "0,0,0"; handAngles: "90,0,0"; seatRadius: 0.3
        Stretch { name: "Drawn"; to: "0.40,0,0.02"; time: 0.1 } // to the carrier's end; there it lets the bolt out
        Stretch { name: "Turning"; turnsTo: "90,0,0"; fingerWay: "0.1,0,0" }
        Stretch { name: "SlidingOut"; to: "0.55,0,0.02" }
        pushedHomeWhen: striker.Drawn && carrier.held // it stays there until a hand takes the carrier
        freeWhen: carrier.Off
        Driven { // in the weapon it is where its spring and the sears have it, however far the carrier has run
            follows: hammer; followsWhen: carrier.On && striker.On; position: "0.30,0,0.02"; slidesTo: "0.84,0,0.02"
            Lathe { material: "steel"; axis: 0.02; profile: [0.30,0, 0.30,0.024, 0.33,0.034, 0.49,0.034, 0.49,0.024, 0.34,0.022] }
            Block { material: "steel"; width: 0.10; bevel: 0.006; corners: [0.34,-0.01, 0.42,0.012] } // runs in the carrier's grooves
            Node { id: strikerSeat; position: "0.20,0,0.02" } // its spring sits deep in it
        }
    }

    // --- the cover, with both springs ---

    PushedPin { id: coverPin; x: 0.94; z: 0.10; half: 0.100; to: -0.05; lockedWhen: coverPin.Out && !cover.On }
    SlidingPart {
        id: cover
        seatRadius: 0.3; allAngles: "0,270,0"; mass: 0.15
        fittedAt: "0.42,0,0.10"
        Stretch { name: "Turning"; turnsTo: "0,267,0"; letGo: Stretch.Onward; time: 0.1; fingerWay: "0,0,0.02" }
        Stretch { name: "Sliding"; to: "0.95,0,0.15"; letGo: Stretch.Onward; time: 0.25 } // the springs throw it off
        Stretch { name: "Clear"; to: "1.05,0,0.62"; letGo: Stretch.Onward } // clear of the rifle
        freeWhen: carrier.Closed; leavesWhen: coverPin.Out && hammer.Fallen
        givesWay: 0.3; covers: true; sounds: "cover"; soundFallDown: "fallSheet"
        // drawn down behind
        Milled { round: 0.05; thickness: 0.010; corners: 0.006; section: [0.094,0.092, 0.094,0.168, 0.050,0.219]
            outline: [0.415,0.092, 0.415,0.219, 0.945,0.219, 0.970,0.214, 0.990,0.202, 1.018,0.168, 1.026,0.145, 1.028,0.092] }
        // the post from which both springs start, in sight when the cover is glass
        Node { Block { width: 0.10; corners: [0.90,-0.01, 0.93,0.18] } }
        Spring { from: 0.05; to: 0.90; axis: 0.15; radius: 0.022; wire: 0.008; turns: 34; pressedBy: returnEnd }
        Spring { from: 0.20; to: 0.90; axis: 0.02; radius: 0.018; wire: 0.007; turns: 26; pressedBy: strikerEnd }
        DrivenRod { id: returnEnd; follows: carrier; followsWhen: cover.On; at: "0.05,0,0.15"; slidesBy: "0.61,0,0"; from: 0.05; to: 0.06; radius: 0.024 }
        DrivenRod { id: strikerEnd; follows: strikerSeat; followsWhen: hammerSprung; at: "0.2,0,0.02"; slidesBy: "0.55,0,0"; from: 0.20; to: 0.21; radius: 0.02 }
    }

    Cases { maxRandomForce: 0.7 }
    Shot { sound: "shotRifle"; from: "-0.28,0,0.02"; muzzle: "-2.05,0,0.02" }
    Feed {
        id: feed; face: "-0.10,0,0.02"
        lips: "0.30,0,-0.045"; ramp: "0.22,0,-0.025"; ejectsAt: 0.29; rampAngle: "0,7,0"; muzzleSpeed: 715
    }
    AmmoBox { position: "-1.0,-0.07,-1.5" }

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [carrier, bolt] }
            Step { brings: coverPin.Out && cover.Off; shows: [trigger, hammer, coverPin, cover]; through: walls }
            Step { name: "carrier apart"; brings: carrier.Off && striker.Off && bolt.Off && lockingPiece.Off }
            Step { name: "gas system out"; brings: gasPin.Out && gasTube.Off && piston.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "gas system in"; brings: piston.On && gasTube.On && gasPin.In }
            Step { name: "carrier in"; brings: lockingPiece.On && bolt.On && striker.On && carrier.On }
            Step { brings: cover.On && coverPin.In; shows: [carrier, cover, coverPin]; through: walls }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, walls]; edges: [handguard, magazine, gasTube, cover, butt, grip] }
        SeeThrough { level: 2; glass: [handguard, magazine, gasTube, cover, breech, butt, grip]; edges: [barrel, carrier, bolt, selector] }
    }
}
