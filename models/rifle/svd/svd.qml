import Armourer

// 1225 mm from muzzle (x -3.90) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.50.
ModelScene {
    cartridge: "7.62x54R"; material: "lacquered"
    RootDetail {
        id: receiver
        centredAt: -0.4; showsRightSide: true // there are handle, selector and ejection port
        Pin { material: "engraved"; x: 0.64; z: -0.03; radius: 0.020; from: 0.08; to: 0.0935; bothSides: true } // the hole of the selector
        Node { // milled from one block
            id: body
            Block { width: 0.016; middle: 0.085; round: 0.015; corners: [-0.66,-0.135, 0.78,0.10] }
            Extrusion { width: 0.016; middle: -0.085; round: 0.015
                outline: [-0.66,-0.135, -0.66,0.10, -0.48,0.10, -0.46,0.045, 0.68,0.045, 0.70,0.10, 0.78,0.10, 0.78,-0.135] }
            // lightened
            Pressed { y: -0.093; outline: [-0.43,-0.108, -0.43,-0.010, 0.50,-0.010, 0.53,-0.050, 0.53,-0.108]; round: 0.03; out: -0.018; soft: 0.020 }
            Block { width: 0.17; bevel: 0.01; corners: [-0.68,-0.12, -0.54,0.14] }
            Block { width: 0.17; bevel: 0.01; corners: [0.70,-0.13, 0.79,0.09] }
        }
        Marking { text: "1963 г.  КА 0417"; x: -0.36; z: 0.01; y: 0.0935; height: 0.028 }
        Block { width: 0.02; middle: 0.105; bevel: 0.006; corners: [0.08,-0.05, 0.62,0.03] } // rail for the sight
        Node {
            id: barrel
            Lathe { profile: [-0.51,0.032, -0.51,0.062, -0.75,0.062, -0.80,0.050, -2.2,0.040, -3.56,0.034, -3.56,0.020] }
            Lathe { profile: [-3.40,0.020, -3.40,0.044, -3.58,0.046, -3.60,0.052, -3.88,0.056, -3.90,0.050, -3.90,0.030] } // flash hider
            component HiderSlot: Block { material: "engraved"; width: 0.1135; bevel: 0; round: 0.010; corners: [-3.86,-0.011, -3.64,0.011] }
            HiderSlot {} HiderSlot { angles: "55,0,0" }
            HiderSlot { angles: "-55,0,0" }
            HoodedSight { material: ""; x: -3.37; ring: 0.235; collar: 0.052; within: 0.040 }
            // gas block with its regulator; rear sight
            TwinRing { from: -2.45; to: -2.26; low: [0, 0.056]; high: [0.115, 0.050]; web: 0.038 }
            Rod { material: "engraved"; axis: 0.115; bevel: 0; from: -2.265; to: -2.2595; radius: 0.033 } // the piston goes in here
            Lathe { axis: 0.115; profile: [-2.44,0.03, -2.50,0.03, -2.50,0.044, -2.54,0.044, -2.54,0] }
            Extrusion { width: 0.15; bevel: 0.012; round: 0.015; outline: [-0.915,0.06, -0.915,0.17, -0.89,0.190, -0.69,0.196, -0.665,0.178, -0.665,0.06] }
            TangentSight { hinge: -0.88; notch: -0.57; z: 0.188; rise: 0.010 }
        }
        Node { // skeleton butt and grip in one
            id: butt
            Loft {
                material: "birch"; oval: [0.65, 0.5, 0.45]; widths: [0.12, 0.15, 0.155, 0.165, 0.175]; round: 0.05
                top: [0.60,-0.132, 0.785,-0.134, 0.792,0.075, 1.00,0.055, 2.21,-0.03]
                bottom: [0.60,-0.142, 0.675,-0.215, 0.725,-0.32, 0.755,-0.42, 0.80,-0.55, 0.835,-0.635, 0.90,-0.672, 1.02,-0.680, 1.20,-0.668, 2.21,-0.625]
                holes: [0.985,-0.20, 1.03,-0.145, 1.12,-0.125, 1.40,-0.140, 1.86,-0.180, 1.925,-0.205, 1.95,-0.26, 1.95,-0.44, 1.925,-0.495, 1.86,-0.515,
                    1.32,-0.545, 1.21,-0.535, 1.13,-0.485, 1.07,-0.395, 1.00,-0.27]
            }
            Loft { oval: [0.75]; widths: [0.178]; bevel: 0.006; top: [2.207,-0.028, 2.23,-0.031]; bottom: [2.207,-0.627, 2.23,-0.626] }
            Pin { material: "steel"; x: 0.90; z: -0.03; radius: 0.02; length: 0.164 }
        }
        Node { id: port; position: "-0.22,-0.05,0.06"; angles: "53,304,0" } // cases fly along its z axis

        PaddleCatch { id: magazineCatch; handsTo: magazine; handsWhen: !magazine.Off; x: -0.01; z: -0.13; tip: -0.255 }
        // the follower of an empty magazine lifts it
        BoltCatchPlate { id: boltCatch; at: "0.02,0.03,-0.08"; slidesBy: "0,0,0.035"; material: "steel"; bevel: 0.004; corners: [-0.01,-0.12, 0.05,-0.06] }
        SlidingPart {
            id: coverLock
            lockedWhen: !cover.On && coverLock.Open
            fittedAt: "0.76,-0.09,0.04"; homeAngles: "0,50,0"; captive: true; apart: "Open"
            Stretch { name: "Ajar"; turnsTo: "0,70,0"; letGo: Stretch.Home }
            Stretch { name: "Turned"; turnsTo: "0,110,0" }
            Stretch { name: "Open"; turnsTo: "0,130,0"; letGo: Stretch.OuterEnd }
            soundUnlock: "latchLight"; soundHome: "latchLight"
            Extrusion { material: "steel"; width: 0.026; middle: -0.112; bevel: 0.006; round: 0.012
                outline: [0.730,0.015, 0.730,0.070, 0.785,0.070, 0.805,-0.02, 0.795,-0.10, 0.755,-0.10] }
            TouchBox { position: "0.75,-0.10,-0.035"; size: "0.14,0.08,0.14" }
        }
        SlideSwitch { // the ring that holds both halves of the handguard
            id: ring
            lockedWhen: flag.On || leftGuard.Off || rightGuard.Off
            apartOpen: true
            position: "-2.06,0,0.02"; slidesTo: "-2.17,0,0.02"; sounds: "latchHeavy"
            Sheet { from: -2.10; to: -1.99; thickness: 0.014; round: 0.05
                path: [-0.110,-0.05, -0.110,0.11, -0.07,0.155, 0.07,0.155, 0.110,0.11, 0.110,-0.05, 0.07,-0.092, -0.07,-0.092, -0.110,-0.05] }
        }
        SlidingPart { // a flag on the ring: turned out, it lets that slide
            id: flag
            fittedTo: ring
            lockedWhen: ring.Out && flag.Open
            fittedAt: "-2.14,-0.075,0.0"; homeAngles: "0,20,0"; captive: true; apart: "Open"
            givesWay: 0.3 // let go a few degrees before its end, it looks closed
            Stretch { name: "Turned"; turnsTo: "0,90,0"; fingerWay: "0,0,-0.06" }
            Stretch { name: "Open"; turnsTo: "0,100,0"; fingerWay: "0,0,-0.02"; letGo: Stretch.OuterEnd }
            soundUnlock: "latchLight"; soundHome: "latchLight"
            Extrusion { material: "steel"; width: 0.016; middle: -0.122; bevel: 0.004; round: 0.012; outline: [-2.165,-0.025, -2.165,0.03, -2.05,0.025, -2.02,0.0, -2.05,-0.02] }
            TouchBox { position: "-2.08,-0.10,0.0"; size: "0.24,0.08,0.16" }
        }
    }

    RockingMagazine {
        id: magazine
        rockedLetGo: Stretch.Onward; outLetGo: Stretch.Onward
        mass: 0.21
        fitsWhen: !triggerGroup.Between
        lips: "-0.08,0,-0.085"; capacity: 10; pitch: 0.034; side: 0.028; bend: 1; room: 2
        MagazineBox { wide: 0.136; plate: 0.018; rib: 0.034; out: 0.007; ribs: [0.06, 0.35, 0.65, 0.94]; plain: 0.15
            back: [-0.06,-0.10, -0.06,-0.32, -0.10,-0.575]; front: [-0.50,-0.10, -0.505,-0.30, -0.54,-0.50] }
        // with those across, its sides are a lattice
        Pressed { y: 0.072; bothSides: true; line: [-0.480,-0.175, -0.085,-0.178]; width: 0.034; out: 0.007; count: 4; step: "-0.009,0,-0.090" }
    }

    SideScope {
        id: sight
        accessory: false; x: -0.30; height: 0.345
        // its sun shade is black inside
        Lathe { material: "engraved"; axis: 0.345; bevel: 0; profile: [-0.496,0.067, -0.496,0.074, -0.19,0.074, -0.19,0.067, -0.496,0.067] }
        Rod { material: "engraved"; axis: 0.345; bevel: 0; from: -0.185; to: -0.18; radius: 0.072 } // the tube behind the lens is black, too
    }

    SlidingPart { // its spring draws it back onto the butt until it is well clear of that
        id: cheekRest
        mass: 0.08
        fittedAt: "1.55,0,0.05"
        Stretch { name: "Lifted"; to: "1.55,0,0.13"; letGo: Stretch.Home }
        Stretch { to: "1.55,0,0.45"; letGo: Stretch.Onward }
        latches: [cheekLatch]
        sounds: "latchLight"; soundFallDown: "fallPolymer"
        Loft { material: "polymer"; oval: [0.8]; widths: [0.155, 0.175, 0.165]; round: 0.1; top: [1.25,0.085, 1.50,0.10, 1.88,0.075]
            bottom: [1.25,0.005, 1.50,-0.03, 1.88,-0.03] }
        PiecePlate { id: cheekLatch; at: "1.6,-0.092,-0.02"; swings: [0,80]; width: 0.010; round: 0.012
            outline: [1.585,0.0, 1.585,-0.062, 1.77,-0.060, 1.77,-0.040, 1.625,-0.036, 1.615,0.0] }
    }

    SlidingPart { // it brings the return spring on its guide
        id: cover
        tableAngles: "0,270,90"; mass: 0.15
        fittedAt: "-0.50,0,0.12"; homeAngles: "0,270,0"; handAngles: "0,270,90" // carried off, it shows the spring inside
        Stretch { name: "Tilting"; turnsTo: "0,262,0"; fingerWay: "0.10,0,0.16"; time: 0.05; letGo: Stretch.Home }
        Stretch { name: "Sliding"; to: "-0.40,0,0.40"; letGo: Stretch.Onward }
        freeWhen: sight.Off; leavesWhen: coverLock.Open && carrier.back < 0.1; fitsWhen: carrier.Closed
        givesWay: 0.2; sounds: "cover"; soundFallDown: "fallSheet"
        Sheet { from: -0.54; to: 0.70; thickness: 0.014; round: 0.05; path: [-0.092,0.118, -0.092,0.14, -0.058,0.178, 0.058,0.178, 0.092,0.14, 0.092,0.095] }
        // drawn down behind
        Milled { nose: 100; bevel: 0.014; corners: 0.012; round: 0.05; section: [0.099,0.098, 0.099,0.143, 0.061,0.185, 0.004,0.185]
            outline: [0.675,0.098, 0.675,0.185, 0.730,0.185, 0.762,0.178, 0.785,0.160, 0.795,0.135, 0.796,0.098] }
        Block { width: 0.014; middle: -0.092; bevel: 0.004; corners: [0.10,0.105, 0.70,0.14] }
        Block { width: 0.004; middle: -0.080; bevel: 0; corners: [0.09,0.04, 0.70,0.13] } // behind the handle's slot
        Node { Rod { material: "steel"; axis: 0.095; from: -0.02; to: 0.70; radius: 0.011 } }
        Coil { follows: carrier; followsWhen: cover.On && carrier.On; from: -0.10; to: 0.69; pressedTo: 0.50; axis: 0.095; radius: 0.022; wire: 0.006; turns: 30 }
    }

    HeavyCarrier {
        id: carrier; material: "steel"
        allAngles: "0,90,0"; mass: 0.5
        stroke: Way { from: "-0.30,0,0"; to: "0.28,0,0" }
        rate: 450; thrownBackWhen: piston.On && pusher.On; sprungWhen: cover.On
        RearStop { at: -0.07; when: selectorLever.Safe && selector.On } // the lever closes the slot in which the handle runs
        RearStop { at: -0.19; when: selectorLever.Safe && selector.On && !hammer.Cocked } // on safe, an uncocked hammer stops it sooner
        Catch { at: 0.23; when: boltCatch.Up }
        FrontStop { on: pusherTail; when: (pusher.Pressed && pusher.held) || piston.Pressed } // a hand that presses the push rod back takes it along
        fittedAt: "0.28,0,0"; Stretch { to: "0.34,0,0.02"; letGo: Stretch.Nearer } Stretch { to: "0.34,0,0.27"; letGo: Stretch.Nearer }
        lockedWhen: carrier.On && pusher.held && !pusher.Off
        freeWhen: cover.Off; fitsWhen: !bolt.Sliding
        Extrusion { width: 0.14; bevel: 0.015; round: 0.02
            outline: [-0.50,-0.02, -0.50,0.125, -0.44,0.15, 0.12,0.15, 0.12,0.02, 0.04,0.02, 0.02,0.03, -0.32,0.03, -0.35,-0.02] }
        SideGroove { y: 0.070; line: [-0.47,0.060, 0.09,0.060] }
        Pressed { y: 0.070; bothSides: true; outline: [-0.40,0.092, -0.38,0.128, -0.08,0.128, -0.06,0.092]; round: 0.014; out: -0.010; soft: 0.006 }
        SideGroove { y: 0.070; line: [-0.43,0.005, -0.415,0.035]; width: 0.030 } // the cam that turns the bolt
        // handle
        Node { position: "0.02,0,0.078"; angles: "90,0,0"
            Loft { oval: [0.6]; bevel: 0.010; round: 0.04; widths: [0.036, 0.038, 0.072, 0.070]; top: [0.020,0.05, 0.020,0.115, 0.024,0.155, 0.034,0.215]
                bottom: [-0.020,0.05, -0.020,0.115, -0.024,0.155, -0.008,0.215] } }
    }
    BoltInCarrier { // three lugs; turned, it comes out of the loose carrier
        id: bolt; material: "steel"
        led: [0,0, 0.14,1]; lockedAngle: "-30,0,0"; turns: [0.03,1, 0.14,0]
        fittedTo: carrier
        tableAngles: "0,270,0"; mass: 0.1
        fittedAt: "-0.40,0,0.0"; homeAngles: "0,270,0"
        Stretch { name: "Unlocked"; to: "-0.48,0,0.0"; letGo: Stretch.Home }
        Stretch { to: "-0.95,0,0.0" }
        lockedWhen: !bolt.Off && !carrier.Off; fitsWhen: carrier.Off
        Lathe { profile: [-0.50,0.014, -0.50,0.046, -0.40,0.046, -0.40,0.032, -0.02,0.032, -0.02,0] }
        Block { width: 0.12; bevel: 0.006; corners: [-0.485,-0.02, -0.42,0.03] } // locking lugs
        FiringPin { id: striker; at: "0.04,0,0"; slidesBy: "-0.02,0,0"; profile: [-0.46,0, -0.46,0.008, -0.06,0.008, -0.04,0.012, 0.04,0.012, 0.04,0] }
        PiecePlate { id: extractor; at: "-0.4,-0.045,0"; homeAngles: "30,0,0"; endAngles: "30,0,12"; width: 0.012; corners: [-0.515,-0.012, -0.39,0.012] }
    }

    component GuardHalf: SlidingPart {
        property real side: 1
        fittedAt: "-1.40,0,0.0"; seatRadius: 0.4; mass: 0.1
        Stretch { name: "Tilted"; to: Qt.vector3d(-1.43, 0, 0.06 * side); letGo: Stretch.Home } // forward out of the receiver's edge
        Stretch { to: Qt.vector3d(-1.43, 0, 0.25 * side); letGo: Stretch.Home }
        freeWhen: ring.Out
        soundFallDown: "fallWood"
        Extrusion { material: "birch"; width: 0.082; middle: 0.062 * side; bevel: 0.026; round: 0.03
            outline: [-2.04,-0.075, -2.04,0.135, -0.925,0.165, -0.925,0.085, -0.69,0.085, -0.69,-0.128, -1.20,-0.122]
            holes: [0, 1, 2, 3, 4, 5].map(i => { const x = -1.96 + i * 0.172; return [x,0.015, x,0.072, x + 0.14,0.075, x + 0.14,0.015]; }) }
    }
    GuardHalf {
        id: leftGuard
    }
    GuardHalf {
        id: rightGuard
        side: -1
    }

    Condition { id: guardsOff; when: leftGuard.Off && rightGuard.Off }
    Condition { id: roomForPiston; when: guardsOff && (pusher.Pressed || pusher.Off) }
    StrokeRod { // pushed back, it takes push rod and carrier along. It can be lifted out only once that rod has made room
        id: piston
        mass: 0.04
        x: -2.20; axis: 0.115; profile: [-2.30,0, -2.30,0.030, -2.06,0.030, -2.06,0.020, -1.72,0.020, -1.72,0.028, -1.68,0.028, -1.68,0]
        Stretch { name: "Pressed"; to: "-2.12,0,0.115"; fingerWay: "0.08,0,0.08"; letGo: Stretch.Home }
        Stretch { to: "-2.14,0,0.34"; when: roomForPiston }
        leavesWhen: guardsOff && !carrier.fliesBack; fitsWhen: roomForPiston
        thrownOffWhen: bullet.leaves && roomForPiston // nothing is left to hold it
    }
    StrokeRod { // pressed back against its spring, it makes room for the piston
        id: pusher
        pressed: (piston.Pressed && piston.out) || piston.Sliding
        mass: 0.06; seatRadius: 0.35 // most lay it before the sight's block, and not halfway into it
        x: -1.20; axis: 0.115; taken: [-1.63, -0.93]
        profile: [-1.67,0, -1.67,0.018, -0.88,0.018, -0.88,0.026, -0.85,0.026, -0.85,0.014, -0.53,0.014, -0.53,0]
        Stretch { name: "Pressed"; to: "-1.08,0,0.115"; letGo: Stretch.Nearer } // its spring takes it home until it is hooked
        Stretch { to: "-1.08,0,0.39"; when: piston.Off }
        lockedWhen: pusher.On && carrier.On && carrier.held // either finger would move what the other one holds
        freeWhen: guardsOff; leavesWhen: !carrier.fliesBack; fitsWhen: piston.Off; closesWhen: piston.On
        Node { id: pusherCollar; position: "-0.85,0,0.115" }
        Node { id: pusherTail; position: "-0.30,0,0" } // where it meets the closed carrier
    }
    SpringPart {
        id: pusherSpring
        mass: 0.01
        fittedAt: "-0.86,0,0.115"; drawnTo: "-1.15,0,0.115"
        leavesWhen: pusher.Off; pushedHomeWhen: !pusher.Off
        Coil { follows: pusherCollar; followsWhen: pusherSpring.On && !pusher.Off; from: -0.98; to: -0.70; pressedTo: -0.79; axis: 0.115; radius: 0.026; wire: 0.007
            turns: 14 }
    }

    Condition { id: handleInWay; when: !carrier.Off && carrier.back > 0.5 }
    DrawnPart { // its axle holds the trigger group in. The lever upright, it comes out at the side
        id: selector
        tableAngles: "180,0,0"; mass: 0.06
        fittedAt: "0.64,-0.1,-0.03"; drawnTo: "0.64,-0.40,-0.03"; byItself: true; time: 0.12
        leavesWhen: selectorLever.Free; fitsWhen: triggerGroup.On && cover.Off
        soundIn: "pinIn"; soundHome: "latchLight"; soundOut: "pinOut"
        Pin { x: 0.64; z: -0.03; bevel: 0.008; profile: [-0.134,0, -0.134,0.030, -0.10,0.030, -0.10,0.018, 0.098,0.018, 0.098,0] }
        TouchBox { position: "0.64,-0.12,0.01"; size: "0.18,0.08,0.25" } // the lower half of the upright lever
        Block { visible: false; width: 0.03; middle: -0.115; corners: [0.56,-0.09, 0.72,0.37] } // what lies on the table
        Toggle { // closes the handle's slot
            id: selectorLever
            handsTo: selector; handsWhen: selector.Off
            position: "0.64,-0.1,-0.03"; starts: "Safe"; apart: "Free"; passes: true
            Notch { name: "Fire"; at: 22 }
            Notch { name: "Safe"; at: 40; when: !handleInWay }
            Notch { name: "Free"; at: 115; when: selector.Off || (cover.Off && (!handleInWay || selectorLever.Free)) }
            Extrusion { width: 0.016; middle: -0.115; bevel: 0.006; round: 0.02
                outline: [0.665,-0.06, 0.68,0.0, 0.635,0.065, 0.565,0.115, 0.30,0.13, 0.265,0.125, 0.265,0.08, 0.32,0.07, 0.525,0.05, 0.58,-0.02, 0.605,-0.06] }
            Pressed { y: -0.123; line: [0.325,0.102, 0.545,0.084, 0.600,0.038, 0.630,-0.010]; width: 0.026; out: 0.006; soft: 0.009 } // a bead stiffens it
            Extrusion { width: 0.05; middle: -0.125; bevel: 0.006; round: 0.006; outline: [0.265,0.08, 0.265,0.125, 0.29,0.128, 0.29,0.077] } // for the finger
        }
    }
    SlidingPart { // hammer, sears and trigger in one housing, hooked in at its front
        id: triggerGroup; material: "nitrided"
        mass: 0.25
        fittedAt: "0.0,0,-0.12"; handAngles: "0,14,0"
        Stretch { name: "Tilted"; turnsTo: "0,14,0" }
        Stretch { to: "0.02,0,-0.30" }
        freeWhen: selector.Off && magazine.Off
        Block { width: 0.13; bevel: 0.008; round: 0.02; corners: [0.0,-0.158, 0.60,-0.118] }
        Extrusion { // its guard, pressed from a broad strip
            width: 0.075; bevel: 0.010; round: 0.05
            outline: [0.0,-0.13, 0.60,-0.13, 0.60,-0.17, 0.555,-0.20, 0.52,-0.315, 0.44,-0.36, 0.17,-0.36, 0.09,-0.315, 0.055,-0.195, 0.0,-0.17]
            holes: [0.095,-0.16, 0.525,-0.16, 0.49,-0.295, 0.43,-0.332, 0.18,-0.332, 0.125,-0.295]
        }
        Block { width: 0.01; middle: 0.05; bothSides: true; bevel: 0.003; corners: [0.02,-0.12, 0.50,-0.06] }
        Pin { material: "steel"; x: 0.10; z: -0.10; radius: 0.012; length: 0.116 }
        BladeTrigger {
            id: trigger; x: 0.346; top: -0.13; tip: -0.322
            lockedWhen: selector.Off
            blockedWhen: !selectorLever.Fire; blockedFraction: 0.08
        }
        Driven { // the trigger's rod pulls the sear aside; once the hammer has fallen it drops off that, until the trigger is let go
            by: trigger.pulled
            position: "0.34,0.026,-0.12"; slidesTo: "0.365,0.026,-0.12"
            DrivenPlate { id: triggerRod; by: hammer.Disconnected; at: "0.4,0.026,-0.12"; swings: [40,30]; width: 0.012
                outline: [0.30,-0.10, 0.30,-0.075, 0.315,-0.075, 0.32,-0.095, 0.41,-0.10, 0.41,-0.125, 0.33,-0.118] }
        }
        PiecePlate { id: sear; at: "0.33,0,-0.085"; swings: [54,40]; angles: "0,40,0"; material: "steel"; width: 0.05
            outline: [0.225,-0.075, 0.22,-0.05, 0.24,-0.046, 0.34,-0.06, 0.36,-0.085, 0.345,-0.105, 0.31,-0.085] }
        PiecePlate { // only the closed carrier holds it off the hammer
            id: autoSear; at: "0.05,-0.036,-0.115"; swings: [40,28]; angles: "0,40,0"
            material: "steel"; width: 0.012; outline: [0.035,-0.115, 0.015,-0.035, 0.03,-0.028, 0.06,-0.08, 0.12,-0.10, 0.12,-0.118]
        }
        DrivenStrip { // its long legs also return the trigger
            by: hammer.back; at: "0.36,0,-0.115"; swings: [90,86]
            width: 0.012; middle: 0.036; bothSides: true; round: 0.03; path: [0.07,-0.07, 0.10,-0.118, 0.14,-0.118, 0.36,-0.112]
        }
        Hammer {
            id: hammer
            touchable: false; position: "0.10,0,-0.10"; swings: [20,112]
            carrierReachesWhen: triggerGroup.On; strikesWhen: triggerGroup.On && bolt.On
            cam: [0,20, 0.08,45, 0.16,62, 0.24,78, 0.32,92, 0.42,103, 0.53,109, 1,110]
            Sear { state: Hammer.UntilLocked; at: 107; when: !carrier.Closed && (carrier.On || hammer.UntilLocked); part: autoSear; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 107; when: !trigger.reset; sound: "soundOnBackCock" } // one shot a pull
            Sear { state: Hammer.Cocked; at: 101; when: trigger.pulled < 0.84; part: sear; sound: "soundOnFrontCock" }
            Extrusion { material: "steel"; width: 0.05; bevel: 0.006; round: 0.01
                outline: [0.07,-0.12, 0.06,-0.05, 0.032,-0.015, 0.032,0.022, 0.08,0.03, 0.11,0.0, 0.125,-0.06, 0.125,-0.12] }
        }
    }

    RifleRounds {
        face: -0.50; chamber: -0.77; muzzle: -3.92
        ramp: "-0.22,0,-0.055"; ejectsAt: -0.12; rampAngle: "0,7,0"; muzzleSpeed: 850
    }
    AmmoBox { position: "1.4,-0.07,-1.2" }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; ignores: feed }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [selectorLever, carrier, bolt] }
            Step { brings: sight.Off }
            Step { brings: cheekRest.Off }
            Step { brings: coverLock.Open && cover.Off }
            Step { brings: carrier.Off; still: !selectorLever.Free; shows: [carrier, bolt] }
            Step { brings: bolt.Off; still: !selectorLever.Free }
            Step { brings: triggerGroup.Off && selector.Off; shows: [selectorLever, selector, triggerGroup] }
            Step { name: "handguard off"; brings: flag.Open && leftGuard.Off && rightGuard.Off; shows: [flag, ring, leftGuard, rightGuard] }
            Step { name: "gas piston out"; brings: piston.Off && pusher.Off && pusherSpring.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { name: "gas piston in"; brings: pusherSpring.On && pusher.On && piston.On; judgedWhen: pusher.On && piston.On }
            Step { name: "handguard on"; brings: leftGuard.On && rightGuard.On && flag.On; shows: [leftGuard, rightGuard, ring, flag] }
            Step { name: "trigger group in"; brings: triggerGroup.On && selector.On && !selectorLever.Free }
            Step { brings: bolt.On }
            Step { brings: carrier.On; reaches: carrier.Closed; shows: [carrier, bolt] }
            Step { brings: cover.On && coverLock.On }
            Step { brings: cheekRest.On }
            Step { brings: sight.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body, magazine, cover]; edges: [carrier, leftGuard, rightGuard, selector, triggerGroup] }
        SeeThrough { level: 2; glass: [leftGuard, rightGuard, triggerGroup]; edges: [bolt, barrel] }
    }
}
