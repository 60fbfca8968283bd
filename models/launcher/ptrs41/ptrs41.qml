import Armourer

// 2100 mm, drawn at 300 to a unit: from the brake (x -4.10) to the shoulder pad; the bore lies at z 0, the closed bolt's face
// at x 0. A push of the piston starts the carrier, and that lifts the rear of the bolt out of its seat.
ModelScene {
    cartridge: "14.5x114"; mmPerUnit: 300; material: "nitrided"

    RootDetail {
        id: receiver; material: "nitrided"
        showsRightSide: true // there are handle, safety and ejection port
        Pin { material: "engraved"; x: 1.48; z: 0.065; radius: 0.018; from: 0.07; to: 0.0955; bothSides: true } // the hole of the cover's pin
        Node { // milled walls
            id: body
            // planed off above, where the carrier runs
            component Wall: Milled { nose: -10; thickness: 0.020; corners: 0.012; bevel: 0.004
                section: [0.090,-0.132, 0.096,-0.124, 0.096,-0.012, 0.086,0.000, 0.086,0.075] }
            Wall { only: "left"; outline: [-0.14,-0.132, -0.14,0.075, 1.60,0.075, 1.60,-0.132] }
            Wall { only: "right"; outline: [-0.14,-0.132, -0.14,0.075, 0.04,0.075, 0.06,0.03, 1.42,0.03, 1.44,0.075, 1.60,0.075, 1.60,-0.132] }
            Lathe { profile: [-0.16,0.075, -0.16,0.112, -0.01,0.112, -0.01,0.075] } // ring in which the barrel sits
            // runs out into the wood
            Loft { widths: [0.178, 0.150]; oval: [0.18, 0.65]; bevel: 0.003; round: 0.16; top: [1.59,0.078, 1.69,0.048]; bottom: [1.59,-0.132, 1.69,-0.128] }
            Block { width: 0.17; bevel: 0.006; corners: [0.70,-0.135, 1.60,-0.115] }
        }
        // thicker where the bolt locks
        Pressed { y: 0.095; bothSides: true; outline: [-0.135,-0.122, -0.135,0.068, 0.035,0.068, 0.055,0.020, 0.075,-0.030, 0.075,-0.122]; out: 0.009
            soft: 0.014 }
        Marking { text: "ПТРС  1942"; x: 1.02; z: -0.035; y: -0.0955; height: 0.044 }
        Marking { text: "№ 1873"; x: 1.02; z: -0.090; y: -0.0955; height: 0.030 }
        Node {
            id: magazineBox
            Extrusion { width: 0.016; middle: 0.0865; bothSides: true; bevel: 0.003; round: 0.01; outline: [0.0,-0.125, 0.0,-0.205, 0.70,-0.265, 0.70,-0.125] }
            Pressed { y: 0.0945; bothSides: true; line: [0.10,-0.165, 0.64,-0.165]; width: 0.036; out: 0.008; soft: 0.014 }
        }
        Node {
            id: stock
            Extrusion { width: 0.13; bevel: 0.012; round: 0.02; outline: [0.70,-0.13, 0.70,-0.175, 1.62,-0.185, 1.66,-0.13] } // trigger housing
            GuardBow { width: 0.062; thickness: 0.015; roots: [0.024, 0.024]; bevel: 0.003
                line: [0.775,-0.175, 0.790,-0.245, 0.845,-0.308, 0.950,-0.332, 1.07,-0.328, 1.165,-0.285, 1.225,-0.185] }
            Loft { // grip
                material: "birch"; oval: [0.75, 0.9, 0.9]; widths: [0.112, 0.122, 0.142, 0.146, 0.136]; round: 0.10; bevel: 0.030
                top: [1.545,-0.170, 1.490,-0.215, 1.468,-0.285, 1.490,-0.385, 1.535,-0.480, 1.585,-0.555]
                bottom: [1.215,-0.170, 1.242,-0.240, 1.256,-0.305, 1.285,-0.395, 1.330,-0.500, 1.372,-0.590]
            }
            ScrewHead { x: 1.405; z: -0.400; wall: -0.071; r: 0.018; bothSides: true }
            // with its cheek rest
            Loft { material: "birch"; oval: [0.8, 0.85, 0.8]; widths: [0.14, 0.145, 0.165, 0.165]; round: 0.1
                top: [1.66,0.050, 1.84,0.040, 1.98,0.080, 2.10,0.092, 2.50,0.088, 2.78,0.065]
                bottom: [1.66,-0.13, 1.86,-0.155, 2.10,-0.235, 2.40,-0.345, 2.78,-0.430] }
            Loft { oval: [0.74]; widths: [0.168]; bevel: 0.003; top: [2.768,0.068, 2.797,0.066]; bottom: [2.768,-0.434, 2.797,-0.438] }
            // leather cushion
            Loft { material: "russet"; oval: [0.6]; widths: [0.160, 0.166]; bevel: 0.035; top: [2.79,0.064, 2.90,0.050]; bottom: [2.79,-0.434, 2.90,-0.420] }
        }
        // rear sight, with its leaf
        Extrusion { width: 0.090; bevel: 0.004; round: 0.012
            outline: [-0.15,0.06, -0.142,0.165, -0.115,0.188, 0.0,0.184, 0.085,0.172, 0.085,0.158, 0.045,0.140, 0.03,0.06] }
        TangentSight { hinge: -0.125; notch: 0.125; z: 0.188; rise: -0.006; slider: 0.5; width: 0.056 }
        Node { id: port; position: "0.30,-0.05,0.10"; angles: "25,335,0" } // cases fly along its z axis

        BoltCatchPlate { // the follower of an empty clip lifts it, as long as the magazine is closed
            id: boltCatch; liftedWhen: magazineCover.On && (clip.Off || rounds.Empty) && !feed.Feeding; touchable: false; at: "0.72,0.03,-0.10"; slidesBy: "0,0,0.04"
            bevel: 0.004; corners: [0.69,-0.14, 0.75,-0.075]
        }
        ThumbLever { // it locks the hammer, and that only when it is cocked
            id: safety; x: 1.30; z: -0.10; wall: -0.100; reach: -0.11
            Notch { name: "Fire"; at: 20 }
            Notch { name: "Safe"; at: 80; when: !hammer.Fallen } // also while the action is drawn
        }
        BladeTrigger {
            id: trigger; x: 1.065; top: -0.15; tip: -0.295
            DrivenPlate { // the disconnector slips off the sear with each shot
                by: hammer.Disconnected || hammer.UntilLocked; at: "1.06,0.032,-0.185"; swings: [0,-24]
                width: 0.02; outline: [1.05,-0.192, 1.045,-0.140, 1.075,-0.136, 1.078,-0.150, 1.064,-0.154, 1.07,-0.192]
            }
        }
        Hammer {
            id: hammer
            touchable: false; position: "0.86,0,-0.115"; swings: [20,115]
            carrierReachesWhen: true; strikesWhen: bolt.On && barrel.On
            cam: [0,20, 0.3,113, 1,114]
            Sear { state: Hammer.UntilLocked; at: 106; when: !carrier.Closed; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 106; when: !trigger.reset; sound: "soundOnBackCock" } // one shot a pull
            Sear { state: Hammer.Cocked; at: 100; when: trigger.pulled < 0.96 || safety.Safe; sound: "soundOnFrontCock" }
            Extrusion { material: "steel"; width: 0.06; bevel: 0.006; round: 0.01
                outline: [0.835,-0.135, 0.825,0.020, 0.88,0.030, 0.90,-0.01, 0.888,-0.092, 0.922,-0.100, 0.918,-0.126, 0.885,-0.140] }
        }
        DrivenPlate { // the sear holds the hammer by its notch. The disconnector lets go of it with each shot, until the trigger is back
            by: trigger.pulled > 0.8 && !hammer.Disconnected && !hammer.UntilLocked; at: "1,0,-0.155"; swings: [30,16]
            width: 0.05; outline: [0.886,-0.172, 0.886,-0.155, 0.905,-0.165, 0.98,-0.150, 1.08,-0.150, 1.08,-0.168, 0.98,-0.172]
        }
        DrivenPlate { // the automatic sear: only the closed carrier takes it out of the hammer's way
            by: carrier.Closed; at: "0.76,0,-0.10"; swings: [30,50]
            width: 0.016; middle: 0.045; round: 0.008; outline: [0.75,-0.115, 0.75,-0.085, 0.80,-0.060, 0.90,-0.050, 0.91,-0.066, 0.82,-0.080, 0.77,-0.115]
            Node { id: autoSearFoot; position: "0.85,0.045,-0.072" }
        }
        Spring { position: "0.85,0.045,-0.072"; angles: "0,90,0"; from: 0; to: 0.045; radius: 0.011; wire: 0.004; turns: 5; pressedBy: autoSearFoot }
        // its rod
        DrivenRod { id: springEnd; by: hammer.back; at: "0.93,0,-0.092"; slidesBy: "0.07,0,0"
            profile: [0.885,0, 0.885,0.010, 0.918,0.010, 0.918,0.024, 0.93,0.024, 0.93,0.010, 1.30,0.010, 1.30,0] }
        Node { Spring { from: 0.93; to: 1.36; axis: -0.092; radius: 0.020; wire: 0.007; turns: 20; pressedBy: springEnd } } // the hammer's
    }

    // --- magazine ---

    Magazine { // the clip stays in with its rounds
        id: clip
        mass: 0.25
        startsWith: 0; firingWith: 4
        fittedAt: "0.35,0,-0.15"
        Stretch { to: "0.37,0,-0.42" }
        freeWhen: magazineCover.Open
        pushedHomeWhen: magazineCover.held && magazineCover.out < 0.6 // the cover presses it up as it closes
        givesWay: 0.08; sounds: "steelMagazine"
        Extrusion { width: 0.010; middle: 0.066; bothSides: true; bevel: 0.003; round: 0.01
            outline: [0.40,-0.075, 0.40,-0.31, 0.43,-0.345, 0.63,-0.385, 0.63,-0.055, 0.50,-0.055, 0.47,-0.075]
            slots: [0.47,-0.15, 0.47,-0.27, 0.05, 0.56,-0.15, 0.56,-0.285, 0.05] }
        Pressed { y: 0.071; bothSides: true; line: [0.425,-0.105, 0.60,-0.105]; width: 0.018; out: 0.005; soft: 0.006; count: 2; step: "0,0,-0.225" }
        Block { width: 0.034; middle: 0.052; bothSides: true; bevel: 0.004; corners: [0.50,-0.064, 0.63,-0.052] } // lips
        Block { width: 0.136; bevel: 0.003; corners: [0.62,-0.38, 0.635,-0.07] }
        stack: TopLoadedStack {
            id: rounds
            position: "0.615,0,-0.085"
            capacity: 5; pitch: 0.050; side: 0.030; bend: 1.9; room: 1
            openWhen: false
        }
    }
    SlidingPart { // let down, it carries the follower with it
        id: magazineCover; material: "nitrided"
        captive: true; apart: "Open"
        fittedAt: "0.02,0,-0.21"; homeAngles: "0,20,0"; handAngles: "0,85,0"
        Stretch { name: "Open"; turnsTo: "0,85,0"; fingerWay: "0,0,-0.4"; letGo: Stretch.OuterEnd }
        closesWhen: !clip.Between
        latches: [magazineCatch]; sounds: "latchHeavy"
        // a box, deep at the rear, whose walls go on from the receiver's
        Extrusion { width: 0.016; middle: 0.090; bothSides: true; round: 0.012
            outline: [-0.01,-0.200, 0.70,-0.260, 0.70,-0.452, 0.66,-0.450, 0.34,-0.372, 0.0,-0.240] }
        // pressed in, which stiffens the sheet
        Pressed { y: 0.098; bothSides: true; outline: [0.662,-0.290, 0.662,-0.414, 0.40,-0.352, 0.22,-0.296, 0.22,-0.250]; out: -0.006; soft: 0.014 }
        Pin { x: 0.02; z: -0.21; radius: 0.017; length: 0.206 } // its hinge
        Strip { width: 0.186; thickness: 0.018; path: [-0.01,-0.222, 0.33,-0.362, 0.66,-0.443, 0.698,-0.446] }
        Block { width: 0.17; bevel: 0.004; corners: [0.682,-0.45, 0.699,-0.27] }
        DrivenPlate { // the follower presses the rounds up
            by: rounds.count; led: [0,0, 5,1]; returnsIn: 0.4; at: "0.04,0,-0.232"; swings: [29,59]
            width: 0.045; outline: [0.02,-0.247, 0.02,-0.217, 0.44,-0.147, 0.56,-0.142, 0.54,-0.162, 0.44,-0.170]
        }
        // this lever presses the follower up
        DrivenPlate { by: rounds.count; led: [0,0, 2,0.4, 3,0.68, 4,0.88, 5,1]; returnsIn: 0.4; at: "0.36,0,-0.345"; swings: [0,78]
            outline: [0.352,-0.352, 0.365,-0.165, 0.38,-0.165, 0.368,-0.352] }
        DrivenRod { // the spring presses the lever up
            id: followerPlunger; by: rounds.count; led: [0,0, 5,1]; returnsIn: 0.4; at: "0.39,0,-0.358"; slidesBy: "0.078,0,-0.02"
            tilt: "0,14,0"; profile: [-0.02,0, -0.02,0.010, 0,0.015, 0.006,0.015, 0.006,0]
        }
        Spring { position: "0.39,0,-0.358"; angles: "0,14,0"; from: 0; to: 0.26; radius: 0.014; wire: 0.005; turns: 16; pressedBy: followerPlunger }
        PiecePlate { id: magazineCatch; at: "0.7,0,-0.3"; swings: [40,60]; angles: "0,60,0"; width: 0.045
            outline: [0.685,-0.43, 0.685,-0.28, 0.715,-0.28, 0.725,-0.43] }
    }

    // --- the action ---

    // A pin across the weapon with a lever on its right end. Turning the lever frees the pin, which then comes out on the right.
    component QuarterPin: SlidingPart {
        id: pin
        required property real x
        required property real z
        property real wall: 0.10 // distance of the head from the middle of the weapon
        property real lever: 0.15 // how far the lever reaches forward; below 0: to the rear
        tableAngles: "90,0,0"; mass: 0.04
        material: "steel" // worn bright, or nobody would find them
        fittedAt: Qt.vector3d(x, 0, z); handAngles: "0,75,0"
        Stretch { name: "Turned"; turnsTo: "0,75,0"; byItself: true; time: 0.12 }
        Stretch { to: Qt.vector3d(pin.x, -0.20 - pin.wall, pin.z); byItself: true; time: 0.18 }
        sounds: "latchLight"
        Pin { x: pin.x; z: pin.z; bevel: 0.005; profile: [-0.016,0, -0.016,0.025, 0,0.025, 0,0.016, 2.1 * pin.wall,0.016,
                2.1 * pin.wall,0].map((v, i) => i % 2 ? v : v - pin.wall) }
        Extrusion { width: 0.013; middle: -0.008 - pin.wall; bevel: 0.004; round: 0.012
            outline: [pin.x + pin.lever / 7,pin.z - 0.018, pin.x + pin.lever / 7,pin.z + 0.018, pin.x - pin.lever,pin.z + 0.012,
                pin.x - pin.lever,pin.z - 0.012] }
        TouchBox { position: Qt.vector3d(pin.x - pin.lever / 2, 0, pin.z); size: Qt.vector3d(Math.abs(pin.lever) + 0.08, 2.4 * pin.wall, 0.07) }
    }
    QuarterPin { // it lets the cover go
        id: coverLock
        x: 1.48; z: 0.065; fitsWhen: cover.On
    }
    SlidingPart { // the recoil spring in it drives it off
        id: cover; material: "nitrided"
        tableAngles: "0,270,270"; mass: 0.3
        fittedAt: "0.72,0,0.12"; homeAngles: "0,270,0"; handAngles: "0,270,270" // carried off, it turns its back up
        Stretch { name: "Raised"; turnsTo: "0,262,0"; fingerWay: "0,0,0.14"; letGo: Stretch.Home } // its rear
        Stretch { to: "1.30,0,0.50"; letGo: Stretch.Onward }
        covers: true; freeWhen: coverLock.Off && carrier.Closed
        givesWay: 0.2; sounds: "cover"; soundFallDown: "fallSheet"
        Sheet { from: 0.70; to: 1.56; thickness: 0.014; round: 0.06; path: [-0.094,0.070, -0.094,0.10, -0.055,0.155, 0.055,0.155, 0.094,0.10, 0.094,0.070] }
        Loft { oval: [0.7]; widths: [0.20, 0.18]; round: 0.04; top: [1.54,0.16, 1.65,0.145]; bottom: [1.54,0.070, 1.65,0.085] }
        Block { width: 0.006; middle: -0.080; bevel: 0; corners: [0.73,0.028, 1.54,0.11] } // behind the handle's track
        Rod { material: "steel"; axis: 0.10; from: 0.85; to: 1.55; radius: 0.012 }
        Coil { follows: carrier; followsWhen: cover.On && carrier.On; from: 0.50; to: 1.54; pressedTo: 1.20; axis: 0.10; radius: 0.024; wire: 0.008; turns: 40 }
    }
    HeavyCarrier {
        id: carrier; material: "blued"
        allAngles: "0,90,0"; mass: 0.9
        handle: carrier; stroke: Way { from: "0.30,0,0"; to: "1.00,0,0" }
        rate: 220; thrownBackWhen: piston.On && pistonRod.On && gasTube.On; sprungWhen: cover.On
        Catch { at: 0.95; when: boltCatch.Up }
        RearStop { at: 0.50; when: safety.Safe && hammer.Fallen }
        fittedAt: "1.00,0,0"; Stretch { to: "1.03,0,0.31" }
        freeWhen: cover.Off; fitsWhen: bolt.On
        Extrusion { width: 0.145; bevel: 0.015; round: 0.02; outline: [0.0,0.065, 0.0,0.125, 0.06,0.145, 0.72,0.145, 0.74,0.02, 0.60,0.02, 0.58,0.062] }
        Block { width: 0.014; middle: 0.065; bothSides: true; bevel: 0.003; corners: [0.005,0.036, 0.59,0.080] } // it reaches down past the bolt
        SideGroove { y: 0.0725; line: [0.06,0.102, 0.68,0.102] }
        Pin { x: 0.62; z: 0.07; bevel: 0.01; profile: [-0.29,0, -0.29,0.026, -0.265,0.034, -0.20,0.026, -0.12,0.021, -0.05,0.022] } // handle
        TouchBox { position: "0.62,-0.20,0.07"; size: "0.12,0.18,0.12" }
    }
    TiltingBolt {
        id: bolt; face: 0; radius: 0.055; rear: 0.60; off: -0.65; letGo: Stretch.Home
        fittedTo: carrier; mass: 0.5; soundFallDown: "fallSteel"
        DrivenRod { by: hammer.Fallen && carrier.Closed; at: "0.66,0,0"; slidesBy: "-0.02,0,0"; from: 0.50; to: 0.78; radius: 0.014 } // the striker
    }

    // --- barrel ---

    DrawnPart { // from below through receiver and barrel
        id: barrelPin; material: "steel"
        mass: 0.06
        fittedAt: "-0.08,0,-0.08"; drawnTo: "-0.08,0,-0.36"; byItself: true; time: 0.3
        fitsWhen: barrel.On
        latches: [pinCatch]; sounds: "latchLight"
        Block { material: "steel"; width: 0.04; bevel: 0.006; corners: [-0.10,-0.13, -0.06,0.02] }
        Block { width: 0.07; bevel: 0.008; round: 0.012; corners: [-0.13,-0.17, -0.03,-0.13] }
        TouchBox { position: "-0.08,0,-0.155"; size: "0.14,0.12,0.08" }
        PiecePin { id: pinCatch; at: "-0.08,-0.045,-0.15"; slidesBy: "0,0.015,0"; from: -0.052; to: -0.03; radius: 0.014 }
    }
    DrawnPart {
        id: barrel
        mass: 7
        fittedAt: "-0.10,0,0"; drawnTo: "-0.42,0,0"
        freeWhen: barrelPin.Off
        givesWay: 0.062; sounds: "latchHeavy"
        Lathe { profile: [-0.005,0.046, -0.005,0.074, -0.16,0.074, -0.17,0.096, -0.55,0.090, -0.62,0.072, -2.2,0.062, -3.86,0.050, -3.86,0.026] }
        // brake: a drum with slots to either side
        Lathe { profile: [-3.78,0.026, -3.78,0.056, -3.84,0.064, -3.86,0.086, -4.07,0.090, -4.10,0.080, -4.10,0.030] }
        Block { material: "engraved"; width: 0.182; bevel: 0.002; round: 0.01; corners: [-3.905,-0.05, -3.88,0.05]; count: 4; step: "-0.048,0,0" }
        // front sight
        HoodedSight { x: -3.66; ring: 0.175; collar: 0.066 }
        // gas chamber
        Pin { material: "engraved"; x: -2.00; z: 0.075; radius: 0.018; length: 0.104 }
        Extrusion { width: 0.10; bevel: 0.012; round: 0.02; outline: [-2.10,-0.07, -2.10,0.10, -2.08,0.19, -1.92,0.19, -1.90,0.10, -1.90,-0.07] }
        FoldingPart { // to carry it by, turned as long as a finger holds it or the barrel; with the pin out it draws that
            id: handle
            handsTo: barrel; handsWhen: barrelPin.Off
            opensWhen: barrel.On && !barrel.held; foldsWhen: !barrel.On || barrel.held
            startsOpen: true; liftsTo: 0; snapsAt: -1
            position: "-0.46,0,0"; homeAngles: "-150,0,0"; endAngles: "0,0,0"; sounds: "latchLight"
            Lathe { profile: [-0.50,0.08, -0.50,0.108, -0.40,0.108, -0.40,0.08] }
            Extrusion { width: 0.04; bevel: 0.008; round: 0.015; outline: [-0.53,0.088, -0.49,0.20, -0.49,0.335, -0.41,0.335, -0.41,0.20, -0.37,0.088]
                holes: [-0.478,0.115, -0.45,0.185, -0.422,0.115] }
            Lathe { axis: 0.365; profile: [-0.50,0.044, -0.50,0.056, -0.40,0.056, -0.40,0.044] }
            Lathe { material: "birch"; axis: 0.365; bevel: 0.020; profile: [-0.66,0, -0.66,0.042, -0.54,0.050, -0.36,0.050, -0.24,0.042, -0.24,0] }
        }
    }
    DrawnPart { // only with the gas tube off it can be drawn off the barrel
        id: bipod
        fittedTo: barrel; onlyForFiring: true
        mass: 1
        fittedAt: "-1.45,0,-0.06"; drawnTo: "-1.45,0,-0.40"; letGo: Stretch.Home
        freeWhen: gasTube.Off; leavesWhen: legs.Open
        handsTo: legs; handsWhen: bipod.On && legs.Folded
        latches: [clampLock]
        soundHome: "latchHeavy"; soundOut: "latchLight"; soundFallDown: "fallSteel"
        Sheet { from: -1.50; to: -1.40; thickness: 0.022
            path: [0.075,-0, 0.069,-0.029, 0.053,-0.053, 0.029,-0.069, 0,-0.075, -0.029,-0.069, -0.053,-0.053, -0.069,-0.029, -0.075,-0] }
        Driven { // the clamp's upper half
            by: !bipod.On
            position: "-1.45,0.075,0"; endAngles: "-110,0,0"
            Sheet { from: -1.50; to: -1.40; thickness: 0.022
                path: [0.075,0, 0.069,0.029, 0.053,0.053, 0.029,0.069, 0,0.075, -0.029,0.069, -0.053,0.053, -0.069,0.029, -0.075,0] }
        }
        Block { width: 0.08; bevel: 0.008; round: 0.012; corners: [-1.50,-0.16, -1.40,-0.07] }
        PiecePlate { id: clampLock; at: "-1.45,-0.052,-0.09"; swings: [0,100]; width: 0.016; outline: [-1.47,-0.105, -1.47,-0.075, -1.36,-0.08, -1.36,-0.10] }
        Driven { // the yoke turns on the barrel as its legs fold: then they lie on either side of it
            by: legs.foldedFraction; position: "-1.45,0,0"; endAngles: "25,0,0"
            DrivenPlate { // holds the folded legs
                by: legs.Folded && !legs.held; at: "-1.48,0,-0.115"; swings: [12,0]
                material: ""; width: 0.05; outline: [-1.475,-0.125, -1.475,-0.105, -1.66,-0.105, -1.66,-0.185, -1.645,-0.185, -1.635,-0.125]
            }
            FoldingPart {
                id: legs
                startsOpen: true; onlyForFiring: true; opensWhen: !bipod.On; snapsAt: 0.1 // folded, they latch
                handsTo: bipod; handsWhen: !bipod.On || (barrel.Off && legs.Open)
                position: "-1.45,0,-0.14"; swings: [98,8]; sounds: "latchHeavy"; soundTaken: "latchLight"
                Block { width: 0.06; bevel: 0.008; round: 0.012; corners: [-1.48,-0.27, -1.42,-0.13] }
                Passage { when: !bipod.Off && !barrel.Off; position: "-1.45,0,-0.50"; size: "0.40,0.60,0.80" } // what is carried past behind them can be seen
                Lathe { position: "-1.45,-0.03,-0.16"; angles: "0,98,-14"; profile: [-0.02,0, -0.02,0.042, 0.12,0.042, 0.14,0.036, 0.96,0.031, 0.96,0] }
                Lathe { position: "-1.45,0.03,-0.16"; angles: "0,82,14"; profile: [-0.02,0, -0.02,0.042, 0.12,0.042, 0.14,0.036, 0.96,0.031, 0.96,0] }
                // sledges with a spike
                Extrusion { position: "0.084,0,0"; width: 0.11; middle: 0.255; bevel: 0.012; round: 0.02
                    outline: [-1.515,-1.030, -1.528,-1.072, -1.422,-1.078, -1.400,-1.130, -1.378,-1.078, -1.272,-1.072, -1.285,-1.030, -1.350,-1.012, -1.450,-1.012]
                    count: 2; step: "-0.268,-0.51,0" }
            }
        }
    }

    // --- gas ---

    QuarterPin {
        id: gasPin
        x: -2.00; z: 0.075; wall: 0.066; lever: -0.12; fitsWhen: gasTube.On
    }
    DrawnPart { // regulator. With the tube on, a finger on it turns that
        id: gasKey
        mass: 0.06
        fittedAt: "-2.12,0,0.14"; drawnTo: "-2.42,0,0.14"
        lockedWhen: gasPin.On; leavesWhen: gasTube.Off || gasTube.held || !gasPin.On
        handsTo: gasTube; handsWhen: gasKey.On && !gasTube.Off
        fitsWhen: gasTube.Off && !piston.Off; pushedHomeWhen: !gasTube.Off
        soundHome: "latchLight"; soundOut: "latchLight"
        Lathe { material: "steel"; axis: 0.14; profile: [-2.11,0, -2.11,0.028, -1.96,0.028, -1.96,0.016, -1.92,0.016, -1.92,0] }
        Lathe { axis: 0.14; flutes: 5; depth: 0.006; profile: [-2.10,0, -2.10,0.044, -2.20,0.044, -2.22,0.034, -2.22,0] }
        TouchBox { position: "-2.14,0,0.14"; size: "0.20,0.20,0.14" }
    }
    SlidingPart { // reaches from the gas chamber to the receiver
        id: gasTube
        tableAngles: "0,264,0"; mass: 0.4
        fittedAt: "-1.90,0,0.14"; homeAngles: "0,270,0"; handAngles: "0,264,0"
        Stretch { name: "Raised"; turnsTo: "0,264,0"; fingerWay: "0,0,0.15" }
        Stretch { to: "-1.85,0,0.30" }
        lockedWhen: gasTube.On && !gasTube.held // only the regulator, turned up, lifts it out
        fitsWhen: !gasKey.Off && pistonRod.On && pusher.out < 0.4 && gasPin.Off
        givesWay: 0.25; sounds: "cover"
        Lathe { axis: 0.14; profile: [-1.93,0.034, -1.93,0.046, -1.70,0.046, -1.70,0.040, -0.17,0.040, -0.17,0.030] }
        Block { width: 0.05; bevel: 0.004; corners: [-0.30,0.095, -0.18,0.185] } // it hooks into the receiver
        Node { id: gasHoles; Pin { material: "engraved"; x: -1.60; z: 0.14; bevel: 0; radius: 0.012; length: 0.081; count: 4; step: "0.12,0,0" } }
    }
    StrokeRod {
        id: piston
        mass: 0.1
        x: -1.80; axis: 0.14; taken: [-1.93, -1.71]
        profile: [-1.92,0, -1.92,0.028, -1.78,0.028, -1.78,0.016, -1.58,0.016, -1.58,0]
        Stretch { to: "-2.30,0,0.14" }
        freeWhen: gasKey.Off
        pushedHomeWhen: gasKey.held || !gasKey.Off // it closes the chamber before it
    }
    StrokeRod {
        id: pistonRod
        mass: 0.2
        x: -1.00; axis: 0.14
        profile: [-1.58,0, -1.58,0.016, -0.48,0.016, -0.48,0]
        Stretch { to: "-0.92,0,0.50" }
        freeWhen: gasTube.Off; leavesWhen: gasKey.Off
        pushedHomeWhen: gasKey.held || !gasKey.Off
        soundFallDown: "fallSteelLight"
    }
    StrokeRod { // its spring takes it forward again
        id: pusher
        mass: 0.15
        x: -0.25; axis: 0.14; taken: [-0.48, -0.36]
        profile: [-0.48,0, -0.48,0.027, -0.40,0.027, -0.40,0.014, 0.02,0.014, 0.02,0]
        Stretch { to: "-0.55,0,0.14" }
        freeWhen: gasTube.Off; pushedHomeWhen: !gasTube.Off
        soundFallDown: "fallSteelLight"
        Coil { follows: receiver; followsWhen: pusher.On; from: -0.16; to: -0.39; pressedTo: -0.32; axis: 0.14; radius: 0.022; wire: 0.007; turns: 12 }
    }

    // --- the shot ---

    Cases {}
    Flash {
        id: flash
        soundDefault: "shotHeavyRifle"
        bare: Particles { size: 2.2 }
    }
    Flash { id: armour; soundDefault: "fallSteelHeavy" }
    FlyingBullet { id: bullet; from: "-0.35,0,0"; to: "-4.10,0,0"; impact: armour }
    Feed {
        id: feed
        magazine: clip
        reachesRoundsWhen: magazineCover.On || rounds.full
        ramp: "0.45,0,-0.055"; ejectsAt: 0.62; rampAngle: "0,6,0"; muzzleSpeed: 1000
    }
    WayHint { of: clip; when: magazineCover.Open && rounds.Empty && !clip.Off }
    AmmoBox { position: "-0.3,-0.07,-1.4" }

    Condition { id: unloaded; when: clip.Off && feed.Empty }
    GameController {
        id: gun
        TakeApart {
            still: unloaded
            Step { brings: magazineCover.Open; reaches: unloaded; shows: [magazineCover, clip, carrier, bolt] }
            Step { name: "bolt out"; brings: coverLock.Off && cover.Off && carrier.Off && bolt.Off }
            Step { name: "gas piston out"; brings: gasPin.Off && gasTube.Off && gasKey.Off && piston.Off && pistonRod.Off && pusher.Off }
            Step { brings: barrelPin.Off && barrel.Off }
        }
        PutTogether {
            Step { brings: barrel.On && barrelPin.On; still: unloaded }
            Step { name: "gas piston in"; brings: pusher.On && pistonRod.On && piston.On && gasKey.On && gasTube.On && gasPin.On; still: unloaded }
            Step { name: "bolt in"; brings: bolt.On && carrier.On && cover.On && coverLock.On && !magazineCover.Open; still: feed.Empty }
        }
        SeeThrough { when: gun.detaching && carrier.Off && pistonRod.On && gasTube.On; edges: [gasTube, gasHoles] }
        SeeThrough { level: 1; glass: [receiver, body, magazineBox, stock, cover, gasTube, gasHoles] }
        SeeThrough { level: 2; glass: [magazineCover, clip]; edges: [cover, carrier, bolt, barrel] }
    }
}
