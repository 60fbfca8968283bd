import Armourer

// 1448 mm, drawn at 250 to a unit: from the arrowhead brake (x -3.19) to the pad; the bore lies at z 0, the closed bolt's face at
// x 0. Barrel and bolt recoil together for an inch; then the bolt has turned free, and the carrier runs on by itself.
ModelScene {
    cartridge: "12.7x99"; mmPerUnit: 250

    Condition { id: searLifted; when: trigger.pulled > 0.8 && !hammer.Disconnected && !hammer.UntilLocked }
    RootDetail { // the lower shell
        id: receiver; material: "lacquered"
        // the holes of the two pins that join the shells
        Pin { material: "engraved"; x: 0.88; z: -0.075; profile: [-0.113,0, -0.113,0.02, 0.113,0.02, 0.113,0]; count: 2; step: "1.08,0,0" }
        PinHole { id: frontHole; position: "0.88,0,-0.075"; fitsWhen: upper.On }
        PinHole { id: rearHole; position: "1.96,0,-0.075"; fitsWhen: upper.On }
        showsRightSide: true // there are handle and ejection port
        Node {
            id: body
            Sheet { from: -0.82; to: 2.14; thickness: 0.014; path: [-0.100,-0.045, -0.100,-0.185, 0.100,-0.185, 0.100,-0.045] }
            Block { width: 0.19; bevel: 0.008; corners: [-0.84,-0.19, -0.80,-0.05] }
            // its rim, on which the upper shell sits
            Block { width: 0.012; middle: 0.105; bothSides: true; bevel: 0.003; round: 0.004; corners: [-0.84,-0.064, 2.12,-0.046] }
            Block { material: "engraved"; width: 0.004; middle: 0.1095; bothSides: true; bevel: 0; corners: [-0.84,-0.049, 2.10,-0.040] }
            Pressed { y: 0.107; bothSides: true; line: [-0.74,-0.125, 0.70,-0.125]; width: 0.05; soft: 0.016 } // stiffens it
            Pressed { y: 0.107; bothSides: true; line: [-0.79,-0.085]; width: 0.022; out: 0.005; soft: 0.009; count: 5; step: "0.36,0,0" } // rivets
            Extrusion { width: 0.21; bevel: 0.016; round: 0.03; outline: [2.09,-0.21, 2.09,0.170, 2.39,0.170, 2.44,0.13, 2.44,-0.21]
                slots: [2.20,-0.11, 2.20,0.07, 0.040, 2.30,-0.11, 2.30,0.07, 0.040] }
            Block { material: "engraved"; width: 0.170; bevel: 0.001; corners: [2.15,-0.15, 2.35,0.11] }
            Extrusion { width: 0.185; bevel: 0.008; round: 0.02; outline: [0.032,-0.18, 0.032,-0.212, 0.695,-0.212, 0.708,-0.18] } // mouth of the magazine well
        }
        // grip, with a ridge under the middle finger
        Loft { material: "polymer"; oval: [0.7, 0.8]; widths: [0.13, 0.152, 0.15, 0.148]; round: 0.02
            top: [1.525,-0.180, 1.500,-0.196, 1.478,-0.215, 1.462,-0.239, 1.452,-0.265, 1.451,-0.294,
                1.461,-0.325, 1.475,-0.361, 1.495,-0.400, 1.523,-0.449, 1.553,-0.500, 1.580,-0.549, 1.606,-0.598]
            bottom: [1.200,-0.180, 1.214,-0.235, 1.235,-0.285, 1.245,-0.318, 1.232,-0.338, 1.233,-0.352, 1.262,-0.372, 1.274,-0.390, 1.396,-0.628] }
        // rough where the palm lies
        Pressed { material: "stippled"; y: 0.074; bothSides: true; out: 0.004; round: 0.03
            outline: [1.275,-0.300, 1.430,-0.280, 1.474,-0.400, 1.587,-0.600, 1.432,-0.620, 1.331,-0.450] }
        GuardBow { width: 0.070; thickness: 0.018; roots: [0.026, 0.026]; bevel: 0.004
            line: [0.888,-0.185, 0.898,-0.262, 0.942,-0.322, 1.040,-0.348, 1.145,-0.340, 1.235,-0.300] }
        // hold for the left hand, with the monopod's socket in it, and pad
        Loft { material: "polymer"; oval: [0.8]; widths: [0.13, 0.14, 0.13]; round: 0.08; top: [2.25,-0.19, 2.21,-0.30, 2.23,-0.42]
            bottom: [1.94,-0.19, 2.03,-0.30, 2.05,-0.42] }
        Lathe { position: "2.14,0,-0.40"; angles: "0,90,0"; profile: [0,0.034, 0.06,0.034, 0.06,0.018, 0.04,0.018] }
        Loft { material: "rubber"; oval: [0.35]; widths: [0.20, 0.205]; round: 0.1; bevel: 0.035; top: [2.43,0.165, 2.60,0.150]
            bottom: [2.43,-0.235, 2.60,-0.225] }
        Pressed { y: 0.1; bothSides: true; line: [2.480,-0.17, 2.480,0.10]; width: 0.018; out: -0.010; soft: 0.007; count: 3; step: "0.034,0,0" }
        Marking { text: "BARRETT FIREARMS  CAL. .50"; x: 1.60; z: -0.12; y: -0.1085; height: 0.026 }
        Marking { text: "MODEL 82A1"; x: 1.60; z: -0.155; y: -0.1085; height: 0.022 }
        Node { id: port; position: "0.42,-0.10,0.08"; angles: "20,304,0" } // cases fly along its z axis

        PaddleCatch { id: magazineCatch; handsTo: magazine; handsWhen: !magazine.Off; x: 0.765; z: -0.20; tip: -0.34 }
        ThumbLever {
            id: safety; x: 1.20; z: -0.13; wall: 0.110; reach: -0.11; twoSided: true
            Notch { name: "Fire"; at: 20 }
            Notch { name: "Safe"; at: 85 }
        }
        BladeTrigger {
            id: trigger; x: 1.103; top: -0.16; tip: -0.318; resets: 0.1
            blockedWhen: safety.Safe; blockedFraction: 0.25
        }
        DrivenPlate { // the disconnector: pushed aside by the carrier, it comes back under the sear once the trigger has been let go
            by: hammer.Disconnected || hammer.UntilLocked; at: "1.16,0.035,-0.12"; swings: [30,15]
            width: 0.016; outline: [1.10,-0.150, 1.12,-0.135, 1.145,-0.055, 1.165,-0.055, 1.175,-0.150]
        }
        // a plunger clicks into its axle
        DrivenRod { by: safety.notchesTurned; led: [0,0, 0.25,1, 0.75,1, 1,0]; at: "1.235,0,-0.13"; slidesBy: "0.015,0,0"
            profile: [1.222,0, 1.228,0.009, 1.29,0.009, 1.29,0] }
        // a leaf lifts the sear again
        LeafSpring { by: searLifted; path: [1.06,-0.165, 0.98,-0.15, 0.88,-0.092]; bends: -8; width: 0.024 }
        DrivenPlate { // the sear: the striker's tail rests on it
            by: searLifted; at: "1.02,0,-0.1"; swings: [20,10]
            width: 0.04; outline: [0.86,-0.085, 0.86,-0.045, 0.885,-0.045, 0.91,-0.075, 1.10,-0.10, 1.14,-0.15, 1.08,-0.14]
        }
    }

    RockingMagazine {
        id: magazine; material: "lacquered"
        rockedLetGo: Stretch.Stays
        mass: 0.8
        lips: "0.62,0,-0.095"; capacity: 10; pitch: 0.040; side: 0.034; room: 1.5
        MagazineBox { wide: 0.168; ribs: [0.22, 0.5, 0.78]; rib: 0.060; back: [0.675,-0.115, 0.675,-0.64]; front: [0.050,-0.115, 0.050,-0.60] }
    }

    // --- the upper shell, with barrel, rail and what sits on that ---

    component Pin82: AnyHolePart { // with a ring to draw it by
        property real at
        property real down
        property alias time: out.time
        mass: 0.05; tableAngles: "0,0,90"
        holes: [frontHole, rearHole]
        fittedAt: Qt.vector3d(at, 0, down)
        Stretch { id: out; to: Qt.vector3d(at, -0.34, down); byItself: true; time: 0.3 }
        sounds: "pin"
        Pin { material: "blued"; x: at; z: down; profile: [-0.122,0, -0.126,0.036, -0.110,0.036, -0.110,0.017, 0.114,0.017, 0.114,0] }
        Strip { position: "0,-0.126,0"; width: 0.008; thickness: 0.008
            path: [at - 0.025,down - 0.01, at - 0.03,down - 0.075, at + 0.03,down - 0.075, at + 0.025,down - 0.01] }
        TouchBox { position: Qt.vector3d(at, 0, down - 0.02); size: "0.09,0.26,0.12" }
    }
    Pin82 { id: rearPin; hole: rearHole; at: 1.96; down: -0.075 }
    Pin82 { id: frontPin; hole: frontHole; lockedWhen: frontPin.On && bipod.On && rightLeg.Back; at: 0.88; down: -0.075; time: 0.6 }
    SlidingPart { // hooked in at its front, its rear swings up
        id: upper; material: "anodised"
        mass: 5
        fittedAt: "-0.80,0,0"; seatRadius: 0.5; homeAngles: "0,30,0"; handAngles: "0,22,0"; tableAngles: "0,30,0"
        Stretch { name: "Open"; turnsTo: "0,22,0"; fingerWay: "0.12,0,0.20" }
        Stretch { to: "-0.85,0,0.14" }
        givesWay: 0.4; pushedHomeWhen: upper.Open && !feed.Empty // a round on its way in closes it
        pushedOutWhen: rearPin.Off && frontPin.Off && feed.Empty && (carrier.held || carrier.fliesBack) && carrier.back > 0.5 // the carrier lifts it
        leavesWhen: rearPin.Off && frontPin.Off && feed.Empty && carrier.back > 0.15; fitsWhen: !carrier.Between && !recoilSpring.Sliding
        sounds: "cover"; soundFallDown: "fallSheet"
        // folded at its shoulders
        Sheet { material: "nitrided"; from: -0.86; to: 2.10; thickness: 0.014; round: 0.045; path: [0.100,0.112, 0.100,0.158, -0.100,0.158, -0.100,0.112] }
        component Side: Milled {
            // through which the barrel breathes
            readonly property var vents: [].concat(...Array.from({length: 7}, (_, i) => -0.74 + i * 0.105).map(x => [x,0.055, x,0.055, 0.068]))
            material: "nitrided"; nose: -10; thickness: 0.014; corners: 0.003; bevel: 0.008; section: [0.107,-0.045, 0.107,0.114]
            outline: [-0.86,-0.045, -0.86,0.114, 2.10,0.114, 2.10,-0.045]
        }
        Side { id: leftSide; only: "left"; slots: leftSide.vents }
        // port and the handle's slot
        Side { id: rightSide; only: "right"; slots: rightSide.vents.concat([0.70,0.055, 1.42,0.055, 0.054])
            holes: [[0.04,-0.025, 0.04,0.095, 0.60,0.095, 0.60,-0.025]] }
        Block { material: "engraved"; width: 0.003; middle: -0.0885; bevel: 0; corners: [0.66,0.022, 1.46,0.088] } // nobody looks in through that
        Pressed { material: "nitrided"; y: -0.107; line: [1.54,0.055, 2.00,0.055]; width: 0.050; soft: 0.016 }
        Pressed { material: "nitrided"; y: 0.107; line: [0.10,0.055, 2.00,0.055]; width: 0.050; soft: 0.016 }
        Block { material: "nitrided"; width: 0.20; bevel: 0.01; round: 0.01; corners: [-0.88,-0.045, -0.84,0.155] }
        // little light gets in through its holes
        Node { id: vents; Block { material: "engraved"; width: 0.003; middle: 0.0865; bothSides: true; bevel: 0; corners: [-0.80,0.012, -0.06,0.098] } }
        Node { // along the whole shell
            id: rail
            Block { width: 0.075; bevel: 0.004; corners: [-0.86,0.155, 1.55,0.180] }
            Block { width: 0.085; bevel: 0.003; corners: [-0.84,0.178, -0.815,0.196]; count: 48; step: "0.050,0,0" }
        }
        Extrusion { width: 0.06; bevel: 0.006; round: 0.012; outline: [1.62,0.15, 1.62,0.178, 1.66,0.192, 1.86,0.192, 1.86,0.15] } // its sights, folded down
        Extrusion { width: 0.05; bevel: 0.006; round: 0.012; outline: [-0.82,0.18, -0.82,0.228, -0.78,0.232, -0.62,0.218, -0.60,0.18] }
        Lever { // a hand can push it back, too
            id: barrel
            lockedWhen: carrier.fliesBack || feed.Feeding; handsTo: upper; handsWhen: !upper.On
            fittedTo: upper; fittedAt: "-0.40,0,0"; allAngles: "0,-30,0"
            Stretch { to: "-0.30,0,0"; letGo: Stretch.Home }
            Node { id: barrelFace; position: "0.50,0,0" }
            Driven { // locked to the bolt, it recoils with that for the first bit
                id: recoiling; material: "blued"
                by: carrier.back; led: [0,0, 0.13,1, 0.40,0]; when: carrier.fliesBack || carrier.Closed
                position: "-0.40,0,0"; slidesTo: "-0.30,0,0"
                Node { id: lugRing; Lathe { profile: [-0.02,0.078, 0.085,0.078, 0.085,0.091, -0.03,0.091, -0.03,0.078] } } // in which the bolt's lugs turn
                Lathe { profile: [-0.01,0.050, -0.01,0.082, -0.26,0.082, -0.30,0.068, -0.70,0.066, -0.95,0.064, -0.95,0.026] }
                Lathe { flutes: 8; depth: 0.010; profile: [-0.94,0.030, -0.94,0.062, -2.62,0.056, -2.62,0.026] }
                Lathe { profile: [-2.60,0.026, -2.60,0.058, -2.84,0.060, -2.84,0.030] }
                // the arrowhead: between two plates, baffles that sweep back drive the gas out to both sides
                component Baffle: Extrusion { material: "nitrided"; angles: "90,0,0"; width: 0.166; bevel: 0.003 } // these are seen from above
                Baffle { width: 0.020; middle: 0.084; bothSides: true
                    outline: [-2.790,0.068, -2.884,0.070, -2.910,0.152, -2.942,0.152, -3.040,0.076, -3.062,0.076, -3.078,0.138, -3.104,0.138, -3.195,0.074,
                        -3.195,-0.074, -3.104,-0.138, -3.078,-0.138, -3.062,-0.076, -3.040,-0.076, -2.942,-0.152, -2.910,-0.152, -2.884,-0.070, -2.790,-0.068] }
                Baffle { outline: [-2.792,-0.068, -2.792,0.068, -2.838,0.072, -2.838,-0.072] }
                Baffle { outline: [-2.912,0.148, -2.942,0.150, -3.040,0.030, -3.000,0.030] }
                Baffle { outline: [-2.912,-0.148, -2.942,-0.150, -3.040,-0.030, -3.000,-0.030] }
                Baffle { outline: [-3.076,0.134, -3.104,0.136, -3.194,0.074, -3.194,0.026, -3.155,0.030] }
                Baffle { outline: [-3.076,-0.134, -3.104,-0.136, -3.194,-0.074, -3.194,-0.026, -3.155,-0.030] }
                Block { material: "nitrided"; width: 0.060; bevel: 0.002; corners: [-3.194,0.028, -3.155,0.080]; count: 2; step: "0,0,-0.108" }
                Lathe { material: "engraved"; bevel: 0; profile: [-3.1955,0, -3.1955,0.030, -3.18,0.030, -3.18,0] } // the bore ends here
                Node { id: barrelHook; position: "-0.36,0,0.06" }
            }
        }
        Node { // its springs draw the barrel home
            Spring { position: "0,0.06,0"; from: -0.36; to: -0.80; axis: 0.06; radius: 0.016; wire: 0.006; turns: 16; pressedBy: barrelHook }
            Spring { position: "0,-0.06,0"; from: -0.36; to: -0.80; axis: 0.06; radius: 0.016; wire: 0.006; turns: 16; pressedBy: barrelHook }
        }
    }
    RailSight { // two screws clamp it to the rail
        id: scope; material: "anodised"
        fittedTo: upper; onlyForFiring: true
        mass: 0.9
        fittedAt: "0.90,0,0.25"; play: 0.15; Stretch { to: "0.90,0,0.40"; letGo: Stretch.Onward }
        soundHome: "latchHeavy"; soundOut: "latchHeavy"; soundFallDown: "fallSteel"
        Block { width: 0.085; bevel: 0.008; round: 0.012; corners: [0.62,0.195, 0.72,0.28]; count: 2; step: "0.44,0,0" }
        Telescope { rings: [0.67, 1.11]; drums: 0.92; z: 0.33
            body: [0.24,0.098, 0.24,0.116, 0.46,0.116, 0.64,0.062, 1.28,0.062, 1.40,0.084, 1.62,0.086, 1.63,0.090, 1.72,0.090, 1.72,0.074] }
        Lathe { axis: 0.33; bevel: 0.003; profile: [0.226,0.100, 0.226,0.119, 0.290,0.119, 0.290,0.100, 0.226,0.100] } // in it sits the coated front lens
        Lathe { material: "lens"; axis: 0.33; bevel: 0; profile: [0.270,0, 0.270,0.104, 0.280,0.104, 0.280,0] }
        ClampScrew { x: 0.67; z: 0.22; wall: -0.045; by: scope.held || scope.Off }
        ClampScrew { x: 1.11; z: 0.22; wall: -0.045; by: scope.held || scope.Off }
    }
    RailSight {
        id: carryHandle
        fittedTo: upper; onlyForFiring: true
        allAngles: "0,-30,0"; mass: 0.3
        fittedAt: "-0.13,0,0.20"; play: 0.12; Stretch { to: "-0.13,0,0.36"; letGo: Stretch.Onward }
        soundHome: "latchHeavy"; soundOut: "latchHeavy"
        Block { material: "anodised"; width: 0.095; bevel: 0.006; round: 0.01; corners: [-0.19,0.190, -0.05,0.225] }
        Driven { // it tips to whichever side lies lower
            by: receiver.turnedOver && !leftLeg.Back && !upper.Off && !carryHandle.Off; position: "-0.12,0,0.22"; endAngles: "80,0,0"
            Node {
                position: "0,0,0.22"; angles: "-40,0,0"
                Extrusion { material: "anodised"; width: 0.055; bevel: 0.014; round: 0.03
                    outline: [-0.185,-0.015, -0.085,-0.015, -0.085,0.100, -0.115,0.152, -0.17,0.165, -0.22,0.160, -0.22,0.100, -0.19,0.080] }
                Lathe { material: "polymer"; axis: 0.130; bevel: 0.018; flutes: 10; depth: 0.003
                    profile: [-0.67,0, -0.67,0.034, -0.65,0.042, -0.23,0.042, -0.20,0.034, -0.20,0] }
            }
        }
        ClampScrew { x: -0.12; z: 0.205; wall: -0.045; by: carryHandle.held || carryHandle.Off }
    }

    // --- the action, which stays in the lower shell ---

    SlidingPart {
        id: recoilSpring
        mass: 0.3
        fittedAt: "1.50,0,0.0"
        Stretch { name: "Pressed"; to: "1.45,0,0.0"; letGo: Stretch.Home }
        Stretch { to: "1.43,0,0.17" }
        freeWhen: upper.Off && carrier.Off; givesWay: 0.5
        soundHome: "springIn"; soundOut: "springOut"
        Lathe { material: "steel"; axis: 0; profile: [1.36,0, 1.36,0.020, 2.02,0.020, 2.02,0.046, 2.07,0.046, 2.07,0] }
        Coil { follows: carrier; followsWhen: recoilSpring.On && carrier.On; from: 1.10; to: 2.02; pressedTo: 1.82; axis: 0; radius: 0.040; wire: 0.012; turns: 26 }
    }
    HeavyCarrier {
        id: carrier
        allAngles: "0,90,0"; mass: 1.6
        stroke: Way { from: "0.50,0,0"; to: "1.20,0,0" }
        rate: 200; thrownBackWhen: upper.On; sprungWhen: recoilSpring.On
        handsTo: upper; handsWhen: upper.Open && carrier.back > 0.5 // which it has just lifted
        FrontStop { on: barrelFace; when: barrel.held }
        fittedAt: "0.52,0,0"; Stretch { to: "0.54,0,0.22" } // straight up, with the upper shell off
        freeWhen: upper.Off; fitsWhen: !recoilSpring.Sliding && !recoilSpring.Pressed
        Extrusion { width: 0.155; bevel: 0.014; round: 0.02; outline: [0.30,-0.075, 0.30,0.085, 0.36,0.105, 1.04,0.105, 1.08,0.07, 1.08,-0.075] }
        Block { material: "engraved"; width: 0.157; bevel: 0.001; round: 0.02; corners: [0.46,0.02, 0.98,0.05] }
        Pin { x: 0.74; z: 0.055; bevel: 0.012; profile: [-0.33,0, -0.33,0.030, -0.30,0.042, -0.22,0.034, -0.14,0.025, -0.07,0.025, -0.07,0] } // handle
        DrivenPlate { // keeps the turned-out bolt from turning back before it has closed
            by: carrier.back; led: [0.10,0, 0.14,1]; at: "0.42,0.062,0.03"; endAngles: "0,0,-9"
            width: 0.012; corners: [0.30,0.015, 0.43,0.045]
        }
        DrivenPlate { // the accelerator: as the barrel stops, it throws the carrier on
            by: carrier.back; led: [0.04,0, 0.14,1, 0.24,0]; at: "0.4,-0.06,-0.05"; swings: [40,10]
            outline: [0.27,-0.075, 0.27,-0.050, 0.40,-0.030, 0.42,-0.060, 0.40,-0.075]
        }
        // the cocking lever pushes the striker back
        DrivenPlate { by: carrier.back; led: [0.05,0, 0.35,1]; at: "0.86,0,-0.02"; swings: [20,60]; corners: [0.84,-0.10, 0.88,0.0] }
        Hammer { // a striker
            id: hammer
            touchable: false; position: "0.70,0,0"; slidesTo: "0.82,0,0"
            strikesWhen: upper.On; apart: Hammer.Fallen
            cam: [0,0, 0.35,0.095, 1,0.095]
            Sear { state: Hammer.UntilLocked; at: 0.085; when: !carrier.Closed; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 0.080; when: !trigger.reset; sound: "soundOnBackCock" } // one shot a pull
            Sear { state: Hammer.Cocked; at: 0.075; when: trigger.pulled < 0.84 || carrier.Off; sound: "soundOnFrontCock" }
            Lathe { material: "steel"; profile: [0.05,0, 0.07,0.008, 0.20,0.010, 0.60,0.014, 0.60,0.030, 0.70,0.030, 0.70,0.014, 0.88,0.014, 0.88,0] }
        }
    }
    BoltInCarrier { // three lugs; a pin in its curved slot turns it. It never leaves the carrier
        id: bolt; material: "steel"
        led: [0,0, 0.14,1]; lockedAngle: "-30,0,0"; turns: [0.02,1, 0.14,0]
        fittedTo: carrier; captive: true; lockedWhen: carrier.fliesBack; handsTo: carrier
        fittedAt: "0.20,0,0"; homeAngles: "0,270,0"
        Stretch { to: "0.14,0,0"; byItself: true }
        Lathe { profile: [0.0,0.022, 0.0,0.060, 0.06,0.062, 0.06,0.050, 0.40,0.050, 0.40,0.020] }
        Block { width: 0.150; bevel: 0.006; corners: [0.015,-0.022, 0.075,0.022] } // lugs
        Block { width: 0.044; bevel: 0.006; corners: [0.015,0.0, 0.075,0.076] }
        DrivenRod { by: feed.Chambered; at: "0.02,0.026,0"; slidesBy: "0.02,0,0"; from: -0.018; to: 0.06 } // the ejector, pressed in by the round before it
        TopExtractor { id: extractor; swings: [0,4]; pivot: "0.18,0,0.045"; face: -0.004 }
    }

    // --- bipod ---

    component Leg82: Toggle { // folded back, down, or ahead, each by itself; off the gun they hang. Hanging, the upper one swings ahead of what is moved against it
        property int side
        property alias hangs: down.when
        handsTo: bipod; handsWhen: bipod.Off
        starts: "Down"
        position: Qt.vector3d(-0.70, 0.06 * side, -0.325)
        swings: [15,185]; fingerWay: Qt.vector3d(-1.4, 0, 1.4 * (notch - 1)) // folded away, it is drawn toward the middle or down
        Notch { name: "Back"; at: 0; when: bipod.On }
        Notch { id: down; name: "Down"; at: 0.5 }
        Notch { name: "Ahead"; at: 1; when: bipod.On }
        soundToggle: "latchHeavy"
        Node {
            position: Qt.vector3d(-0.70, 0.065 * side, -0.325); angles: Qt.vector3d(0, 90 - 9 * side, 14 * side)
            Lathe { material: "nitrided"; profile: [-0.045,0, -0.045,0.046, 0.10,0.046, 0.12,0.040, 0.52,0.040, 0.53,0.047, 0.57,0.047, 0.58,0.029,
                    0.84,0.029] }
            Lathe { material: "anodised"; profile: [0.83,0.029, 0.84,0.036, 0.865,0.036, 0.866,0.062, 0.878,0.062, 0.879,0.020, 0.955,0.002, 0.955,0]
                bevel: 0.002 }
        }
    }
    LoosePin {
        id: bipodLock; x: -0.70; z: -0.225; half: -0.068
        lockedWhen: bipod.held; fitsWhen: bipod.On
    }
    DrawnPart {
        id: bipod; material: "nitrided"
        PinBore { of: bipodLock }
        mass: 0.9
        fittedAt: "-0.70,0,-0.24"; drawnTo: "-0.70,0,-0.41"; letGo: Stretch.Home
        freeWhen: bipodLock.Off
        soundHome: "latchHeavy"; soundOut: "latchLight"; soundFallDown: "fallSteel"
        Block { width: 0.13; bevel: 0.01; round: 0.015; corners: [-0.78,-0.275, -0.62,-0.195] }
        Block { visible: false; width: 0.19; corners: [-0.78,-1.26, -0.62,-0.195] } // what lies on the table
        TouchBox { position: "-0.70,0,-0.335"; size: "0.24,0.24,0.15" } // over the legs' upper ends, which fold
        Driven { // it swivels, so that a leg that hangs below lies higher
            by: bipod.On && leftLeg.Down && !receiver.turnedOver; position: "-0.70,0,-0.25"; endAngles: "-8,0,0"
            Driven {
                by: bipod.On && rightLeg.Down && receiver.turnedOver; position: "-0.70,0,-0.25"; endAngles: "8,0,0"
                Lathe { position: "-0.70,0,-0.25"; angles: "0,90,0"; profile: [0,0.050, 0.035,0.050, 0.035,0] }
                Pin { material: "steel"; x: -0.70; z: -0.325; radius: 0.028; length: 0.19 }
                Block { width: 0.060; bevel: 0.012; round: 0.03; corners: [-0.76,-0.365, -0.64,-0.28] }
                Leg82 { id: rightLeg; side: -1; hangs: bipod.Off || bipod.held || !legSpace.passed || rightLeg.held || receiver.turnedOver }
                Leg82 { id: leftLeg; side: 1; hangs: bipod.Off || bipod.held || !legSpace.passed || leftLeg.held || !receiver.turnedOver }
            }
        }
        // on a node of its own: what it hangs on turns to glass
        Node { Passage { id: legSpace; position: "-0.70,0,-0.85"; size: "0.10,0.60,0.70" } }
    }

    // --- the shot ---

    RifleRounds {
        sound: "shotHeavyRifle"; flash: 2; chamber: -0.36; muzzle: -3.20
        feed.recoilDriven: true; feed.fallsOutWhen: upper.Sliding || upper.Off
        ramp: "0.42,0,-0.060"; ejectsAt: 0.62; rampAngle: "0,7,0"; muzzleSpeed: 850
    }
    AmmoBox { position: "-2.3,-0.07,-1.3" } // on the way to it nothing passes the magazine well

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: [carrier, bolt] }
            Step { name: "upper shell off"; brings: rearPin.Off && frontPin.Off && upper.Off; shows: [rearPin, frontPin, carrier, upper] }
            Step { brings: carrier.Off; shows: [carrier, bolt] }
            Step { brings: recoilSpring.Off }
            Step { brings: bipodLock.Off && bipod.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: bipod.On && bipodLock.On }
            Step { brings: recoilSpring.On }
            Step { brings: carrier.On; shows: [carrier, bolt] }
            Step { name: "upper shell on"; brings: upper.On && rearPin.On && frontPin.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body, upper, vents, magazine, lugRing] }
        SeeThrough { level: 2; edges: [recoiling, rail, carrier, bolt] }
    }
}
