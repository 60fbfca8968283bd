import Armourer

// 1215 mm from the flash hider (x -3.20) to the butt plate (2.87); the bore lies at z 0, the closed bolt's face at x 0, the
// slide with its gas piston runs at z -0.16.
ModelScene {
    cartridge: "30-06"
    Condition { id: slowed; when: selector.Slow && actuator.moved > 0 }
    RootDetail {
        id: receiver; material: "lacquered"
        Pin { material: "engraved"; x: 0.63; z: -0.235; radius: 0.018; from: 0.10; to: 0.130; count: 2; step: "-0.855,0,0.020" } // holes of both its pins
        Node {
            id: barrelObj
            Lathe { profile: [-0.02,0.034, -0.008,0.050, -0.008,0.066, -0.50,0.066, -0.54,0.062, -1.00,0.058, -2.30,0.050, -2.80,0.043, -3.05,0.036,
                    -3.05,0.016] }
            // gas port: a ring round the barrel, and one round the tube's end
            Lathe { bevel: 0.006; profile: [-2.300,0.045, -2.300,0.068, -2.490,0.066, -2.490,0.040] }
            Lathe { axis: -0.16; bevel: 0.006; profile: [-2.320,0.060, -2.320,0.075, -2.490,0.075, -2.490,0.045] }
            Extrusion { width: 0.082; bevel: 0.010; round: 0.03; outline: [-2.318,-0.16, -2.345,-0.085, -2.305,0.0, -2.485,0.0, -2.450,-0.085, -2.488,-0.16] }
            Lathe { profile: [-2.675,0.036, -2.675,0.056, -2.815,0.056, -2.815,0.050, -2.940,0.050, -2.940,0.036] } // on it sits the flash hider, too
            Loft { oval: [0.35]; widths: [0.096, 0.062, 0.074]; bevel: 0.006; round: 0.03; top: [-2.812,0.035, -2.785,0.085, -2.794,0.172]
                bottom: [-2.678,0.035, -2.705,0.085, -2.696,0.172] }
            EaredSight { x: -2.745; low: 0.045; foot: 0.170; top: 0.256; half: 0.040 }
        }
        Node {
            id: stockWood
            Loft {
                // flush with the receiver
                material: "wood"; widths: [0.236, 0.212, 0.190, 0.188, 0.196, 0.204, 0.21]; oval: [0.36, 0.6, 0.75, 0.7, 0.6]; bevel: 0.006
                top: [1.36,0.074, 1.44,0.062, 1.54,0.040, 1.66,0.012, 1.80,-0.010, 2.20,-0.045, 2.84,-0.090]
                bottom: [1.36,-0.276, 1.42,-0.292, 1.50,-0.326, 1.58,-0.346, 1.67,-0.344, 1.78,-0.322, 1.90,-0.330, 2.20,-0.420, 2.84,-0.620]
            }
            SlingSwivel { x: 2.42; z: -0.495 }
            Extrusion { width: 0.205; bevel: 0.010; round: 0.02; outline: [2.825,-0.085, 2.855,-0.095, 2.870,-0.30, 2.855,-0.625, 2.825,-0.620] }
        }
        Node {
            id: walls
            component Wall: Moulded { // milled out of a block, in steps
                whole: true; hollow: -10; thickness: 0.016; round: 0.025
                outline: [
                    -0.440,-0.020, -0.440,0.062, -0.400,0.082, -0.050,0.094, 0.400,0.102, 0.560,0.120, 0.680,0.152, 0.780,0.166, 0.880,0.162, 1.000,0.136,
                    1.120,0.106, 1.290,0.090, 1.350,0.078, 1.385,0.050, 1.405,-0.030, 1.410,-0.130, 1.400,-0.225, 1.375,-0.265, -0.275,-0.265, -0.275,-0.020]
                fields: [
                    { y: 0.095, edge: 0.012 }, // narrower round the bolt, and crowned
                    // broader round the slide, and where the butt begins
                    { y: 0.121, edge: 0.005, soft: 0.045, round: 0.08, outline: [-0.015,-0.5, -0.015,-0.050, 1.020,-0.050, 1.130,0.010, 1.200,0.5, 2,0.5,
                            2,-0.5] },
                    { y: 0.121, edge: 0.014, soft: 0.005, outline: [-1,-0.5, -1,0.5, 0.030,0.5, 0.030,-0.5] }, // the ring that takes the barrel
                    { out: 0.007, soft: 0.003, round: 0.010, outline: [-1,-0.150, 0.270,-0.150, 0.315,-0.203, 1.190,-0.203, 1.190,-0.5, -1,-0.5] },
                    // between two ribs runs the handle
                    { out: 0.008, soft: 0.003, round: 0.005, outline: [0.330,-0.096, 0.330,-0.079, 1.250,-0.079, 1.250,-0.096] },
                    { out: 0.008, soft: 0.003, round: 0.005, outline: [0.330,-0.181, 0.330,-0.164, 1.250,-0.164, 1.250,-0.181] } ]
            }
            Wall { only: "left"; holes: [0.385,-0.147, 0.385,-0.113, 1.195,-0.113, 1.195,-0.147] } // the slot of the charging handle
            Extrusion { width: 0.17; bevel: 0.012; round: 0.03
                outline: [-0.435,-0.015, -0.435,0.060, -0.40,0.078, -0.05,0.090, 0.0,0.090, 0.0,-0.02, -0.04,-0.260, -0.270,-0.260, -0.270,-0.015] }
            // closed above
            Extrusion { width: 0.150; bevel: 0.010; round: 0.02
                outline: [0.0,0.078, 0.0,0.094, 0.40,0.102, 0.56,0.120, 0.68,0.152, 0.78,0.166, 0.88,0.162, 1.00,0.136, 1.12,0.106, 1.36,0.088, 1.36,0.070,
                    1.12,0.086, 1.00,0.116, 0.88,0.142, 0.78,0.146, 0.68,0.132, 0.56,0.100, 0.40,0.084] }
            Block { width: 0.215; bevel: 0.006; round: 0.01; corners: [-0.04,-0.262, 0.02,-0.225] }
            Block { width: 0.215; bevel: 0.006; round: 0.01; corners: [0.53,-0.262, 0.60,-0.205] }
            Pressed { y: 0.120; bothSides: true; line: [1.275,-0.035]; width: 0.044; out: 0.007; soft: 0.008 } // heads of its pins
            Pressed { y: 0.098; bothSides: true; line: [0.560,-0.010]; width: 0.036; out: 0.007; soft: 0.008 }
            Marking { text: "S"; x: 1.264; z: -0.170; y: 0.1215; height: 0.024 } // its places: safe, fast, slow
            Marking { text: "A"; x: 1.262; z: -0.240; y: 0.1215; height: 0.024 }
            Marking { text: "F"; x: 1.228; z: -0.250; y: 0.1215; height: 0.024 }
            Marking { text: "BROWNING MACHINE RIFLE"; x: 0.29; z: 0.030; y: 0.100; height: 0.022 }
            Marking { text: "M1918A2  CAL .30"; x: 0.29; z: -0.006; y: 0.100; height: 0.022 }
        }
        Node {
            id: rightWall // in the lesson it stays in sight behind the action, while the others are glass
            Wall { only: "right"; holes: [0.06,-0.035, 0.06,0.062, 0.50,0.062, 0.50,-0.035] } // the ejection port
        }
        // rear sight
        Extrusion { width: 0.15; bevel: 0.01; round: 0.015; outline: [1.07,0.085, 1.10,0.125, 1.18,0.135, 1.32,0.132, 1.34,0.085] }
        Extrusion { width: 0.014; middle: 0.062; bothSides: true; bevel: 0.004; round: 0.02
            outline: [1.13,0.12, 1.17,0.165, 1.22,0.190, 1.29,0.190, 1.325,0.165, 1.33,0.12] }
        Block { width: 0.014; middle: 0.036; bothSides: true; bevel: 0.003; corners: [1.256,0.15, 1.274,0.330] }
        Block { width: 0.086; bevel: 0.003; corners: [1.256,0.322, 1.274,0.336] }
        Block { width: 0.090; bevel: 0.004; round: 0.005; corners: [1.248,0.225, 1.282,0.262] } // its slide
        Pin { x: 1.27; z: 0.155; flutes: 26; depth: 0.0025; radius: 0.026; from: -0.105; to: -0.070 }
        Node {
            id: frameInner
            Block { material: "steel"; width: 0.014; middle: 0.098; bothSides: true; bevel: 0.004; corners: [0.0,-0.105, 1.34,-0.085] }
        }
        Node { id: bufferTube; Lathe { material: "steel"; axis: -0.15; profile: [1.48,0.03, 1.48,0.052, 2.02,0.052, 2.02,0] } } // in the butt
        DrivenRod { // the buffer takes the slide's last bit of way
            id: buffer; by: slide.back; led: [0.92,0, 1,1]; at: "1.42,0,-0.15"; slidesBy: "0.05,0,0"
            profile: [1.385,0, 1.385,0.036, 1.44,0.042, 1.50,0.042, 1.50,0.014, 1.57,0.014, 1.57,0]
        }
        Spring { from: 1.50; to: 1.62; axis: -0.15; radius: 0.032; wire: 0.012; turns: 5; pressedBy: buffer }
        Driven { // a weight in the butt, which the slide throws back; its spring takes its time to bring it home
            id: actuator
            by: slide.back; led: [0.96,0, 0.99,1]; ledBack: [0.96,0]; returnsIn: 0.045; soundBack: "latchLight"
            position: "1.66,0,-0.15"; slidesTo: "1.90,0,-0.15"
            Rod { material: "steel"; axis: -0.15; from: 1.64; to: 1.72; radius: 0.034 }
        }
        Spring { from: 1.72; to: 2.01; axis: -0.15; radius: 0.026; wire: 0.005; turns: 9; pressedBy: actuator }
        DrivenRod { // the sear release, between actuator and stop lever
            by: slowed; at: "1.35,0,-0.238"; slidesBy: "-0.02,0,0"; from: 1.35; to: 1.64
            Block { width: 0.014; bevel: 0.003; corners: [1.635,-0.246, 1.65,-0.19] }
        }
        DrivenPin { // the bolt's guide springs out as the bolt is drawn past it
            by: bolt.held && !bolt.Off; at: "0.84,0.10,0.05"; slidesBy: "0,0.018,0"
            material: "lacquered"; profile: [0.06,0, 0.06,0.014, 0.100,0.014, 0.100,0.024, 0.112,0.024, 0.112,0]
        }
        FoldingPart { // the shoulder rest
            id: stockTail; material: "lacquered"
            position: "2.875,0,-0.085"; swings: [100,10]; sounds: "latchLight"
            Extrusion { width: 0.19; bevel: 0.006; round: 0.01; outline: [2.862,-0.080, 2.872,-0.30, 2.868,-0.42, 2.890,-0.42, 2.895,-0.30, 2.888,-0.080] }
            Pin { x: 2.872; z: -0.085; radius: 0.018; length: 0.196 }
        }
        FoldingPart { // carries the gun at its balance
            id: carryingHandle; material: "lacquered"; swungForPicture: true
            position: "-0.58,0,0"; homeAngles: "100,0,0"; endAngles: "205,0,0"; fingerWay: "0,0,0.3"; sounds: "latchLight"
            Lathe { profile: [-0.52,0.058, -0.52,0.082, -0.64,0.082, -0.64,0.058] }
            Node { // hangs down
                angles: "-105,0,0"
                Loft { oval: [0.5]; widths: [0.100, 0.056, 0.044]; bevel: 0.008; round: 0.03; top: [-0.638,0.050, -0.610,0.095, -0.606,0.160]
                    bottom: [-0.522,0.050, -0.550,0.095, -0.554,0.160] }
                Strip { width: 0.040; thickness: 0.038; round: 0.075; path: [-0.580,0.12, -0.580,0.285, -0.70,0.285] } // a bent rod
                Lathe { material: "wood"; axis: 0.285; bevel: 0.014; profile: [-0.64,0, -0.64,0.034, -0.69,0.042, -0.98,0.042, -1.03,0.034, -1.03,0] }
                Passage { when: carryingHandle.Folded && !carryingHandle.held; position: "-0.83,0,0.1"; size: "0.40,0.12,0.9" }
            }
        }
        Node { id: pinHole; position: "0.56,0,-0.16" }
        Node { id: port; position: "0.32,-0.11,0.02"; angles: "60,0,0" } // on the right, and up
    }

    // --- at the muzzle ---

    MuzzleDevice {
        id: muzzle
        mass: 0.1
        fittedAt: "-3.02,0,0"
        Stretch { name: "OnThread"; to: "-3.10,0,0"; turnsTo: "1080,0,0"; byItself: true; time: 0.5 }
        sounds: "screw"
        Lathe { material: "lacquered"; bevel: 0.003; profile: [-2.998,0.038, -2.998,0.058, -3.190,0.058, -3.20,0.050, -3.20,0.022] }
        Block { material: "engraved"; width: 0.1175; bevel: 0.001; round: 0.008; corners: [-3.165,-0.011, -3.040,0.011] }
    }
    DrawnPart { // slides off the muzzle once the flash hider is gone
        id: bipod; material: "lacquered"
        mass: 0.6
        fittedAt: "-2.97,0,0"; drawnTo: "-3.20,0,0"; seatRadius: 0.3
        freeWhen: muzzle.Off; leavesWhen: !muzzle.held; pushedHomeWhen: !muzzle.Off || muzzle.held
        soundIn: "rodIn"; sounds: "latchLight"; soundFallDown: "fallSteel"
        Lathe { profile: [-2.945,0.040, -2.945,0.070, -2.995,0.070, -2.995,0.040] }
        Extrusion { width: 0.17; bevel: 0.016; round: 0.02; outline: [-3.01,-0.135, -3.00,-0.045, -2.94,-0.045, -2.93,-0.135] }
        BarLeg { id: leftBipodLeg; side: 0.065; loosened: leftBipodLeg.held || (leftBipodLeg.openFraction > 0.01 && leftBipodLeg.openFraction < 0.99) }
        BarLeg { id: rightBipodLeg; side: -0.065; loosened: rightBipodLeg.held || (rightBipodLeg.openFraction > 0.01 && rightBipodLeg.openFraction < 0.99) }
    }
    Condition { id: bipodGone; when: muzzle.Off || bipod.Off } // it no longer keeps the gas tube from sliding forward
    component BarLeg: FoldingPart { // it folds back along the barrel by itself, held by its thumb screw
        id: leg; material: "lacquered"
        required property real side
        property alias loosened: screw.by
        startsOpen: true; foldsWhen: muzzle.Off; handsTo: bipod; handsWhen: bipodGone
        position: Qt.vector3d(-2.97, side, -0.09); swings: [104,190]; sounds: "latchHeavy"
        DrivenPin {
            id: screw; at: "-2.97,0,-0.09"; swings: [0,150]
            material: ""; flutes: 4; depth: 0.008; profile: [leg.side - 0.03,0, leg.side - 0.03,0.034, leg.side + 0.03,0.034, leg.side + 0.03,0]
        }
        Node {
            position: Qt.vector3d(-2.97, leg.side, -0.09); angles: Qt.vector3d(0, leg.side * 90, 0) // so that both are seen
            Passage { when: leg.Open; position: "0,0,-0.6"; size: "0.3,1.0,1.2" } // what is carried past behind it can be seen
            Lathe { angles: "0,90,0"; profile: [-0.04,0, -0.04,0.036, 0.42,0.036, 0.43,0.045, 0.52,0.045, 0.53,0.030, 1.19,0.030] }
            Extrusion { width: 0.080; bevel: 0.012; round: 0.02; outline: [-0.06,-1.16, 0.06,-1.16, 0.10,-1.21, -0.06,-1.21] }
        }
    }

    // --- magazine and trigger housing ---

    BoxMagazine {
        id: magazine; material: "lacquered"
        mass: 0.25
        fittedAt: "0.28,0,-0.20"; seatRadius: 0.25
        Stretch { to: "0.28,0,-0.52" }
        latches: magazineCatch; fitsWhen: grip.On; soundFallDown: "fallSheet"
        lips: "0.475,0,-0.085"; capacity: 20; pitch: 0.0315; side: 0.026; room: 0.9
        MagazineBox { wide: 0.130; plate: 0.014; back: [0.498,-0.080, 0.498,-0.765]; front: [0.035,-0.080, 0.035,-0.765] }
    }
    BarPin { id: triggerGroupPin; x: 0.63; z: -0.235; fitsWhen: grip.On }
    component BarPin: SlidingPart { // a short lever, sprung into a notch, keeps it from turning; turned down out of that, it is drawn out to the left
        id: pin
        required property real x
        required property real z
        tableAngles: "0,0,90"; handAngles: "0,0,90"; mass: 0.03
        fittedAt: Qt.vector3d(x, 0, z); seatRadius: 0.12
        Stretch { name: "Turned"; turnsTo: "0,90,0"; byItself: true; time: 0.15 }
        Stretch { to: Qt.vector3d(pin.x, 0.28, pin.z); fingerWay: "0,0,-0.25"; byItself: true; time: 0.12 }
        soundIn: "pinIn"; soundOut: "pinOut"
        Pin { material: "lacquered"; x: pin.x; z: pin.z; profile: [-0.118,0, -0.118,0.016, 0.125,0.016, 0.125,0.026, 0.142,0.026, 0.142,0] }
        Extrusion { material: "lacquered"; width: 0.014; middle: 0.133; bevel: 0.004; round: 0.014
            outline: [-0.024,-0.024, -0.024,0.024, 0.115,0.012, 0.115,-0.012].map((v, i) => v + (i % 2 ? pin.z : pin.x)) }
        TouchBox { position: Qt.vector3d(pin.x, 0.02, pin.z); size: "0.08,0.30,0.08" }
    }
    Condition { id: groupFree; when: triggerGroupPin.Off && magazine.Off }
    SlidingPart {
        id: grip; material: "lacquered"
        tableAngles: "0,20,0"; mass: 0.4
        homeAngles: "0,20,0"; handAngles: "0,34,0"
        fittedAt: "0.62,0,-0.24"; seatRadius: 0.25
        Stretch { name: "Tilted"; turnsTo: "0,34,0"; fingerWay: "0,0,-0.15" } // its front edge stays hooked in
        Stretch { to: "0.60,0,-0.41" }
        leavesWhen: groupFree; fitsWhen: pinHammer.On
        // its housing is open above, where sear and connector lie
        Extrusion { width: 0.022; middle: 0.094; bothSides: true; bevel: 0.008; round: 0.02
            outline: [0.52,-0.215, 0.52,-0.285, 0.60,-0.298, 1.30,-0.298, 1.36,-0.280, 1.36,-0.215] }
        Extrusion { width: 0.19; bevel: 0.002
            outline: [0.53,-0.220, 0.53,-0.284, 0.60,-0.296, 1.30,-0.296, 1.35,-0.280, 1.35,-0.220, 1.26,-0.220, 1.26,-0.289, 0.66,-0.289, 0.66,-0.220] }
        Pin { x: 0.98; z: -0.245; bevel: 0.003; radius: 0.016; length: 0.214 }
        // trigger guard
        GuardBow { width: 0.085; thickness: 0.024; roots: [0.036, 0.036]; bevel: 0.005
            line: [0.550,-0.280, 0.556,-0.365, 0.610,-0.448, 0.730,-0.484, 0.94,-0.488, 1.08,-0.452, 1.165,-0.365, 1.255,-0.290] }
        TouchBox { position: "0.92,0,-0.38"; size: "0.60,0.02,0.18" } // the bow is thin: fingers reach into it
        MagazineCatch { // in the guard's front: pressed, it lets the magazine go
            id: magazineCatch
            lockedWhen: !grip.On
            position: "0.63,0,-0.34"; slidesTo: "0.61,0,-0.34"
            Extrusion { material: "lacquered"; width: 0.055; bevel: 0.010; round: 0.015
                outline: [0.595,-0.280, 0.595,-0.345, 0.610,-0.372, 0.645,-0.378, 0.665,-0.360, 0.668,-0.280] }
            TouchBox { position: "0.64,0,-0.345"; size: "0.10,0.14,0.10" }
        }
        BladeTrigger {
            id: trigger; material: "lacquered"; x: 0.945; top: -0.28; tip: -0.461; blockedFraction: 0.08
            blockedWhen: selector.Safe || !grip.On; lockedWhen: grip.On && groupFree; handsTo: grip; handsWhen: !grip.On
            Node { id: triggerBack; position: "1.0,0,-0.272" }
            Block { width: 0.050; bevel: 0.004; corners: [0.900,-0.281, 1.000,-0.264] }
        }
        ThumbLever { // safe, fast, slow: it fires no single shots
            id: selector; material: "lacquered"; x: 1.12; z: -0.240; wall: 0.122; reach: -0.12
            starts: "Fast"
            lockedWhen: trigger.held || grip.Off || groupFree
            Notch { name: "Safe"; at: 155 }
            Notch { name: "Fast"; at: 190 }
            Notch { name: "Slow"; at: 225 }
            soundToggle: "soundOnPosition"
        }
        Spring { from: 1.0; to: 1.09; axis: -0.272; middle: -0.016; radius: 0.010; wire: 0.004; turns: 7; pressedBy: triggerBack }
        // the safety's lock steps in behind the trigger
        DrivenPlate { by: selector.Safe; at: "1.05,0.016,-0.272"; slidesBy: "-0.046,0,0"; width: 0.020; corners: [1.05,-0.283, 1.13,-0.262] }
        Driven { // on slow fire it catches the slide again until the actuator is home
            id: sear
            by: trigger.pulled > 0.25 && (selector.Fast || !(actuator.moved > 0))
            position: "0.98,0,-0.245"; swings: [0,8]
            DrivenPlate { // the slide pushes it down on its way back over it
                by: slide.back; led: [0.64,0, 0.67,1, 0.88,1, 0.895,0]; when: trigger.pulled < 0.25; at: "0.98,0,-0.245"; swings: [0,8]
                width: 0.07; bevel: 0.004; round: 0; outline: [0.87,-0.255, 0.87,-0.238, 1.15,-0.225, 1.175,-0.180, 1.215,-0.180, 1.215,-0.255]
                Node { id: searHook; position: "1.195,0,-0.255" }
                Pin { x: 0.98; z: -0.245; radius: 0.010; length: 0.08 }
            }
        }
        Spring { position: "1.195,0,-0.255"; angles: "0,90,0"; from: 0; to: 0.04; radius: 0.012; wire: 0.004; turns: 5; pressedBy: searHook }
        Driven { // the connector lifts the sear's tail, until the stop lever tips it off that
            by: trigger.pulled; led: [0,0, 0.25,1]
            position: "0.88,0,-0.285"; slidesTo: "0.88,0,-0.272"
            DrivenPlate { by: slowed; at: "0.88,0,-0.285"; swings: [0,-25]; width: 0.05; corners: [0.873,-0.288, 0.887,-0.257] }
        }
        DrivenPlate { by: slowed; at: "0.9,-0.05,-0.25"; slidesBy: "-0.02,0,0"; width: 0.014
            outline: [0.90,-0.268, 0.90,-0.245, 0.93,-0.232, 1.33,-0.232, 1.33,-0.245, 0.94,-0.245, 0.93,-0.268] }
    }

    // --- gas tube ---

    BarPin { id: gasTubePin; x: -0.225; z: -0.215; fitsWhen: gasTube.On }
    SlidingPart {
        id: gasTube
        mass: 0.5
        fittedAt: "-1.30,0,-0.16"; seatRadius: 0.45
        Stretch { name: "Loose"; to: "-1.64,0,-0.16" } // as far as the bipod
        Stretch { name: "Forward"; to: "-2.05,0,-0.16"; when: bipodGone }
        Stretch { to: "-2.10,0,-0.50"; fingerWay: "-0.15,0,-0.12"; letGo: Stretch.Onward } // clear of the gas port it comes down
        leavesWhen: gasTubePin.Off; fitsWhen: slide.On && bipodGone; pushedHomeWhen: !bipodGone && !gasTube.Loose
        soundIn: "rodIn"; sounds: "latchLight"
        Lathe { material: "lacquered"; axis: -0.16
            profile: [-0.17,0.045, -0.17,0.064, -1.38,0.064, -1.40,0.072, -1.46,0.072, -1.48,0.066, -2.32,0.064, -2.33,0.045, -2.49,0.045, -2.49,0] }
        SlingSwivel { material: "lacquered"; x: -1.430; z: -0.234; wide: 0.16 }
        Node { // the forearm is screwed to it
            id: handguardWood
            Loft {
                material: "wood"; widths: [0.235, 0.255, 0.25, 0.235]; oval: [0.4, 0.5]; bevel: 0.02
                top: [-0.27,-0.005, -1.33,-0.010]; bottom: [-0.27,-0.272, -0.45,-0.290, -1.08,-0.290, -1.33,-0.255]
            }
        }
        Dial { // three holes, at first the middle one: the larger, the harder the slide is driven
            id: gasRegulator; material: "lacquered"
            handsTo: gasTube; handsWhen: gasTube.Off || (gasTubePin.Off && bipod.Off)
            settings: 3; turns: 120
            position: "-2.53,0,-0.16"
            Lathe { axis: -0.16; flutes: 12; depth: 0.005; profile: [-2.49,0.03, -2.49,0.060, -2.56,0.060, -2.57,0.045, -2.57,0] }
            Block { width: 0.03; bevel: 0.006; round: 0.01; corners: [-2.56,-0.115, -2.50,-0.090] }
        }
    }

    // --- what runs ---

    GuidedSpring { // its guide is locked in the receiver, just ahead of the magazine; the slide's piston runs over it
        id: recoil; follows: springSeat; material: "steel"
        mass: 0.12
        fittedAt: "-0.04,0,-0.16"; seatRadius: 0.25
        Stretch { name: "Turned"; turnsTo: "0,270,90"; byItself: true; time: 0.12 }
        Stretch { name: "Drawn"; to: "0.40,0,-0.24"; letGo: Stretch.Onward }
        Stretch { to: "0.70,0,-0.66"; letGo: Stretch.Onward }
        freeWhen: grip.Off; fitsWhen: slide.On && slide.back < 0.1
        sounds: "screw"
        axis: -0.16; free: -1.30; pressedTo: -0.48; rear: -0.05; coil: 0.020; wire: 0.007; turns: 46
        Lathe { axis: -0.16; profile: [-0.72,0, -0.72,0.010, -0.05,0.010, -0.05,0.034, -0.01,0.034, -0.01,0] }
        Block { width: 0.03; bevel: 0.004; round: 0.01; corners: [-0.035,-0.225, -0.005,-0.16] }
    }
    CockingHandle { // on the left; it does not run with the slide
        id: charger; material: "lacquered"
        mass: 0.1
        fittedAt: "0.42,0.125,-0.130"; seatRadius: 0.2
        Stretch { name: "Drawn"; to: "1.20,0.125,-0.130"; time: 0.1; letGo: Stretch.Home }
        Stretch { to: "1.34,0.22,-0.130"; when: pinHammer.Off }
        lockedWhen: pinHammer.Sliding
        soundIn: "soundIn1"
        Node { id: hook; position: "0.50,0,-0.16" }
        Block { width: 0.018; middle: 0.128; round: 0.012; corners: [0.36,-0.160, 0.62,-0.100] }
        Extrusion { width: 0.12; middle: 0.185; bevel: 0.014; round: 0.02; outline: [0.375,-0.160, 0.365,-0.100, 0.425,-0.095, 0.440,-0.130, 0.430,-0.163] }
        TouchBox { position: "0.44,0,-0.130"; size: "0.20,0.34,0.12" } // from the other side, fingers reach round to it
    }
    OpenBolt { // comes out to the front, once gas tube, spring and hammer are gone
        id: slide; material: "steel"
        lockedWhen: slide.On && !slide.held && ((!grip.Off && gasTube.On) || recoil.Turned || recoil.Drawn || recoil.Sliding || pinHammer.Sliding)
        handsTo: hammer; handsWhen: hammer.On && pinHammer.Off && grip.Off // it hides the loose hammer, which keeps it in
        mass: 0.6
        handle: charger; stroke: Way { from: "0.50,0,-0.16"; to: "1.28,0,-0.16" }
        rate: [600, 660, 480][gasRegulator.notch]; changedRate: [375, 440, 265][gasRegulator.notch]; changesRateWhen: selector.Slow
        thrownBackWhen: gasTube.On; fires: fired.feed
        // the other hand brings it to where spring and pin go in; without its hammer it would slip out in front
        sprungWhen: recoil.On || ((recoil.held || pinHammer.held) && hammer.On)
        Catch { at: 1.20; when: grip.On && (trigger.pulled < 0.25 || slowed) } // the sear
        FrontStop { on: hook; when: charger.held && !charger.Off && pinHammer.On }
        FrontStop { on: pinHole; when: pinHammer.held || pinHammer.Sliding } // where the hammer's pin lines up with the hole in the receiver
        fittedAt: "0.50,0,-0.16"; seatRadius: 0.3; Stretch { to: "-0.45,0,-0.16" }
        freeWhen: gasTube.Off && recoil.Off && hammer.Off; fitsWhen: !bolt.Off
        // its two arms reach round the magazine
        Extrusion { width: 0.016; middle: 0.080; bothSides: true; round: 0.01; outline: [-0.12,-0.205, -0.12,-0.115, 0.56,-0.105, 0.56,-0.205] }
        SideGroove { y: 0.088; line: [-0.09,-0.158, 0.50,-0.153]; width: 0.030 }
        Node {
            id: slideHead // the hammer sits in it
            Extrusion { width: 0.176; bevel: 0.010; round: 0.015; outline: [0.52,-0.205, 0.52,-0.085, 0.60,-0.060, 0.66,-0.085, 0.66,-0.205] }
        }
        Lathe { axis: -0.16; profile: [-0.10,0.026, -0.10,0.086, -0.14,0.086, -0.15,0.040, -2.18,0.040, -2.19,0.032, -2.21,0.032, -2.22,0.040, -2.28,0.040,
                -2.28,0] }
        Node { id: springSeat; position: "-1.30,0,-0.16" }
    }
    DrawnPart { // joins hammer and link to the slide
        id: pinHammer
        fittedTo: slide
        tableAngles: "0,0,90"; mass: 0.02
        handAngles: "0,0,90"
        fittedAt: "0.59,0,-0.140"; drawnTo: "0.59,0.26,-0.140"; byItself: true; seatRadius: 0.12
        freeWhen: charger.On; leavesWhen: grip.Off; fitsWhen: hammer.On && slide.back < 0.1
        soundIn: "pinIn"; soundOut: "pinOut"
        Pin { material: "steel"; x: 0.59; z: -0.140; radius: 0.018; from: -0.088; to: 0.096 }
        TouchBox { position: "0.59,0.03,-0.140"; size: "0.10,0.27,0.10" }
    }
    DrawnPart { // drives the striker home as the slide arrives
        id: hammer
        fittedTo: slide
        mass: 0.08
        fittedAt: "0.60,0,-0.10"; drawnTo: "0.60,0,-0.46"; letGo: Stretch.Home; seatRadius: 0.3
        leavesWhen: pinHammer.Off && grip.Off; fitsWhen: slide.On
        soundIn: "soundIn1"
        Extrusion { material: "blued"; width: 0.060; bevel: 0.008; round: 0.012; slots: [0.59,-0.140, 0.59,-0.140, 0.038]
            outline: [0.548,-0.160, 0.552,-0.060, 0.600,0.006, 0.620,0.012, 0.660,0.012, 0.660,-0.070, 0.635,-0.092,
                0.640,-0.160, 0.615,-0.176, 0.566,-0.176] }
        TouchBox { position: "0.60,0,-0.08"; size: "0.24,0.10,0.24" }
    }
    BoltInCarrier { // its tail rises into the receiver's hump, pushed up by the link: there it is locked, and so it is drawn
        id: bolt; material: "steel"
        led: [0.10,0, 1,1]; ridesWhen: pinHammer.On; lockedAngle: "0,-3.5,0"; turns: [0.02,1, 0.12,0]
        mass: 0.3; allAngles: "0,20,0"
        fittedAt: "0.02,0,0"; seatRadius: 0.25; unlocks: Way { from: "0.02,0,0"; to: "0.70,0,0" }
        Stretch { name: "Drawn"; to: "0.30,0,0" }
        Stretch { to: "0.30,0,-0.40" }
        freeWhen: slide.Off; pushedHomeWhen: !slide.Off
        soundIn: "soundIn1"
        Extrusion { angles: "0,-3.5,0"; width: 0.120; bevel: 0.010; round: 0.012; outline: [0.03,-0.055, 0.03,0.055, 0.58,0.058, 0.62,0.02, 0.62,-0.050] }
        Rod { angles: "0,-3.5,0"; from: 0.0; to: 0.05; radius: 0.038 }
        SideGroove { angles: "0,-3.5,0"; y: 0.060; line: [0.08,0.008, 0.46,0.008] }
        TopExtractor { id: extractor; swings: [336.5,340.5]; pivot: "0.12,0,0.047"; face: 0 }
        Driven { // the striker
            id: striker
            by: slide.back; led: [0,1, 0.06,0]
            position: "0.50,0,0"; slidesFrom: "0.53,0,0"; slidesTo: "0.50,0,0"
            Lathe { angles: "0,-3.5,0"; material: "steel"; profile: [-0.006,0, -0.006,0.006, 0.08,0.006, 0.09,0.014, 0.60,0.014, 0.60,0] }
        }
        Driven { // the lever that locks it, folded up as the slide runs home
            id: lever
            by: slide.back; led: [0,0, 0.14,1]
            position: "0.54,0,0.043"; swings: [20,70]
            Extrusion { angles: "0,-3.5,0"; material: "steel"; width: 0.080; bevel: 0.006; round: 0.02
                outline: [0.50,-0.02, 0.50,0.055, 0.72,0.080, 0.755,0.045, 0.58,-0.02] }
        }
        Driven { // and the link between it and the slide
            id: link
            by: slide.back; led: [0,0, 0.14,1]
            position: "0.60,0,0.017"; swings: [20,60]
            Extrusion { angles: "0,-3.5,0"; material: "steel"; width: 0.040; bevel: 0.006; round: 0.016
                outline: [0.58,0.01, 0.62,0.01, 0.64,-0.14, 0.59,-0.14] }
        }
    }

    // --- the shot ---

    RifleRounds {
        id: fired; sound: "shotMachineGun"; flash: 1.2; chamber: -0.30; muzzle: -3.20; reachesRoundsWhen: pinHammer.On
        ramp: "0.34,0,-0.060"; ejectsAt: 0.46; rampAngle: "0,8,0"; feed.ejectAngle: "0,0,-20"; muzzleSpeed: 850
    }
    AmmoBox { position: "-1.5,-0.07,-1.45" }

    GameController {
        id: gun
        TakeApart {
            Step { brings: magazine.Off; shows: [magazineCatch, magazine] }
            Step { name: "cocked, empty"; brings: grip.On; reaches: slide.FarBack; shows: [charger, slide] }
            Step { brings: muzzle.Off && bipod.Off }
            Step { name: "trigger group, gas tube off"; brings: triggerGroupPin.Off && gasTubePin.Off && grip.Off && gasTube.Off
                ignores: [recoil, pinHammer] }
            Step { brings: recoil.Off; still: pinHammer.On; through: [walls, slide, slideHead] }
            Step { name: "hammer and handle off"; brings: pinHammer.Off && charger.Off && hammer.Off; shows: [charger, slide, pinHammer, hammer]
                through: [walls, slide, slideHead] }
            Step { brings: slide.Off && bolt.Off; through: walls }
        }
        PutTogether {
            Step { brings: bolt.On && slide.On; ignores: charger }
            Step { name: "handle and hammer on"; brings: !charger.Off && hammer.On && pinHammer.On; shows: [charger, slide, pinHammer, hammer]
                through: [walls, slide, slideHead] }
            Step { brings: recoil.On; through: [walls, slide, slideHead] }
            Step { name: "trigger group, gas tube on"; brings: grip.On && gasTube.On && triggerGroupPin.On && gasTubePin.On }
            Step { brings: bipod.On && muzzle.On }
            Step { brings: magazine.On }
        }
        SeeThrough { when: gun.detaching && grip.Off && !recoil.Off; edges: [walls, slide, slideHead] } // fingers reach for it from below
        SeeThrough { level: 1; glass: [receiver, walls, rightWall, magazine, gasTube]; edges: [stockWood, bufferTube, handguardWood, grip] }
        SeeThrough { level: 2; edges: [buffer, selector, barrelObj, charger, frameInner, slide, slideHead, bolt, lever, link] }
    }
}
