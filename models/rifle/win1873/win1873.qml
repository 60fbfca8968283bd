import Armourer

// 1100 mm from muzzle (x -2.69) to butt; the bore lies at z 0.10, the tube under it at -0.005, the closed breech at x 0.36.
// Two toggle links on each side of the bolt stand in line behind it: the lever breaks them, and so draws it back.
ModelScene {
    id: root
    cartridge: "44-40"
    readonly property list<real> octagon: [0,-0.056, 0.0232,-0.056, 0.056,-0.0232, 0.056,0.0232, 0.0232,0.056, -0.0232,0.056, -0.056,0.0232, -0.056,-0.0232,
        -0.0232,-0.056, 0,-0.056]

    function oblong(from, to, z, radius) { // with round ends
        const points = []
        for (let i = 0; i < 24; ++i) {
            const angle = Math.PI * (i + 0.5) / 12 - Math.PI / 2
            points.push((i < 12 ? to - radius : from + radius) + radius * Math.cos(angle), z + radius * Math.sin(angle))
        }
        return points
    }

    component Wall: Moulded { // polished by hand, frame and side plates together
        property real proud: 0
        material: "casehardened"; hollow: -1; thickness: 0.018; round: 0.02; bevel: 0.003
        fields: [{ y: 0.077, edge: 0.003 }, { outline: [0.2,0.158, 0.2,-0.13, 1.2,-0.13, 1.2,0.158],
                y: [0.0685, 0.0745, 0.0772, 0.0775, 0.0762, 0.0738, 0.0705].map(y => y + proud), edge: 0.003, soft: 0.003 }]
    }
    Condition { id: linked; when: rightToggleLink.On || leftToggleLink.On } Condition { id: unlinked; when: rightToggleLink.Off && leftToggleLink.Off }
    Condition { id: sidesOff; when: rightSidePlate.Off && leftSidePlate.Off } Condition { id: leverIn; when: !lever.Off && !lever.Drawn }
    Condition { id: tangFree; when: stock.Off && rightTangScrew.Off && leftTangScrew.Off && lever.Off && carrierLever.Off }
    RootDetail {
        id: receiver; material: "blued"
        showsRightSide: true
        Pin { material: "engraved"; x: 0.66; z: -0.104; radius: 0.017; from: 0.06; to: 0.0785; bothSides: true } // the hole of the lever's pin

        Wall {
            outline: [0.28,0.154, 0.36,0.158, 0.8,0.158, 0.857,0.151, 0.932,0.106, 0.97,0.076, 0.988,0.067, 1.022,0.059, 1.1,0.054, 1.1,-0.126, 1.06,-0.13,
                0.29,-0.13, 0.28,-0.12]
            holes: [0.46,-0.085, 0.46,0.086, 0.49,0.105, 0.860,0.105, 0.890,0.102, 0.917,0.092, 0.941,0.077, 0.959,0.057, 0.970,0.035, 0.974,0.010,
                0.970,-0.015, 0.959,-0.037, 0.941,-0.057, 0.917,-0.072, 0.890,-0.082, 0.860,-0.085]
        }

        Extrusion { width: 0.12; bevel: 0.004; outline: [0.28,0.045, 0.28,0.154, 0.355,0.157, 0.355,0.045] } // ring that holds the barrel
        Extrusion { width: 0.052; bevel: 0.003; outline: [0.625,0.150, 0.625,0.166, 0.80,0.166, 0.845,0.158, 0.86,0.140] } // rail of the dust cover
        Block { width: 0.12; bevel: 0.004; corners: [0.28,-0.128, 0.362,-0.055] }
        Extrusion { width: 0.10; bevel: 0.004; round: 0.02; outline: [1.06,0.005, 1.06,0.055, 1.20,0.042, 1.60,0.007, 1.60,-0.012, 1.20,0.022] } // upper tang
        Marking { text: "44 CAL."; x: 0.80; z: -0.108; y: -0.0775; height: 0.016 }
        Marking { text: "No. 84 531 A"; x: 0.82; z: -0.108; y: 0.0775; height: 0.014 }

        Node {
            id: barrel; material: "blued"
            Sheet { position: "0,0,0.10"; path: root.octagon; from: 0.30; to: -2.69; thickness: 0.014; round: 0.001 }
            Lathe { axis: 0.10; profile: [0.355,0.0275, 0.355,0.052, -2.685,0.052, -2.685,0.0275, -2.5,0.0275] }
            Extrusion { width: 0.05; bevel: 0.004; outline: [-0.24,0.155, -0.24,0.168, -0.60,0.168, -0.62,0.155] } // sight's base
            Extrusion { width: 0.07; bevel: 0.003; round: 0.006; outline: [-0.24,0.165, -0.24,0.215, -0.255,0.215, -0.27,0.180, -0.58,0.172, -0.58,0.165] }
            Extrusion { width: 0.012; bevel: 0.003; outline: [-2.56,0.155, -2.56,0.200, -2.60,0.205, -2.64,0.155] }
            Marking { position: "0,0,0.10"; angles: "-45,0,0"; text: "WINCHESTER'S-REPEATING-ARMS. NEW HAVEN.CT. KING'S-IMPROVEMENT"; x: -1.25; y: -0.0632
                height: 0.02 }
        }
        Node {
            id: tubeWall; material: "blued"
            Lathe { axis: -0.005; profile: [0.30,0.034, 0.30,0.043, -2.39,0.043, -2.39,0.050, -2.46,0.050, -2.46,0.043, -2.66,0.043, -2.675,0.036, -2.675,0] }
            Block { width: 0.05; bevel: 0.006; corners: [-2.45,0.0, -2.40,0.06] } // ring that holds it
        }
        Node {
            id: foreEnd; material: "blued"
            Loft { material: "wood"; widths: [0.150, 0.150, 0.135]; oval: [0.75]; widest: 0.75; bevel: 0.01; top: [0.29,0.105, -0.3,0.105, -0.86,0.100]
                bottom: [0.29,-0.112, -0.3,-0.102, -0.86,-0.080] }
            // its steel cap
            Loft { widths: [0.140]; oval: [0.75]; widest: 0.75; bevel: 0.006; top: [-0.86,0.102, -0.93,0.100]; bottom: [-0.86,-0.083, -0.93,-0.080] }
        }
        Node { id: port; position: "0.50,0,0.22"; angles: "12,15,0" }   // cases fly along its z axis, out of the top
        Node { id: outlet; position: "0.56,-0.09,0"; angles: "90,0,0" } // out of the open side

        TubeMagazine { // the newest round pushes the one on the carrier on into it
            id: tube
            position: "0.36,0,-0.005"
            lockedWhen: true
            capacity: 14; pitch: 0.2035; firingWith: 14
            openWhen: !lever.Open && slide.Closed && rightSidePlate.On && linked
            keptWhen: !rightSidePlate.Off || lifter.lift > 0.1; outlet: outlet // then the carrier closes it
            restocksWhen: slide.back > 0.9
            follower: Piece {
                position: "0.36,0,-0.005"
                id: follower
                Lathe { material: "steel"; axis: -0.005; profile: [0.355,0, 0.355,0.03, 0.26,0.03, 0.26,0.022, 0.34,0.02, 0.34,0] }
            }
        }
        Spring { from: 0.30; to: -2.66; axis: -0.005; radius: 0.027; wire: 0.006; turns: 60; pressedBy: follower }

        Lifter {
            id: lifter
            position: "0.565,0,-0.005"; liftsTo: "0.565,0,0.10"
            capacity: 2; pitch: 0.2035; firingWith: 1; startsWith: 2 // one of these goes on into the chamber
            led: [0.02,0, 0.07,0.56, 0.12,0.83, 0.155,1, 0.97,1]; raised: [0.47,0, 0.51,0.14, 0.62,0.42, 0.76,0.71, 0.97,1]
            openWhen: false; keptWhen: !rightSidePlate.Off && carrier.On; outlet: outlet
            takesWhen: slide.Closed
        }
        Driven { // unseen: where the links bring the bolt, as the lever breaks them
            id: cam
            by: lever.out; led: [0.05,0, 0.167,0.07, 0.25,0.12, 0.5,0.29, 0.667,0.43, 0.75,0.51, 0.833,0.62, 0.917,0.76, 1,1]
            position: "0.36,0,0.10"; slidesTo: "0.60,0,0.10"
        }
        // the lever's spring: it keeps that shut, or open
        LeafSpring { by: lever.out; led: [0,0.3, 0.2,1, 0.7,1, 1,0]; path: [0.47,-0.075, 0.56,-0.078, 0.67,-0.096]; bends: 3; width: 0.014; middle: 0.034 }
    }

    SlidingPart { // hangs a little open until the hand at the trigger squeezes it shut
        id: lever; material: "casehardened"
        pressed: ajar.moved || raised.moved
        Driven { id: raised; by: slide.On && slide.back; led: [0.42,0, 1,0.5] } // by the bolt, when no link holds that
        Driven { // raises the carrier at the end of its way
            id: lifts; by: lever.Open && lever.out; led: [0.71,0, 0.99,1]; ledBack: [0,0, 0.3,1]; returnsIn: 0.2
        }
        Driven { id: ajar; by: !trigger.held && !leverLock.Locking && !lever.held; led: [0,0, 1,0.02] }
        mass: 0.4
        fittedAt: "0.66,0,-0.125"; seatRadius: 0.25
        Stretch { // as it lifts a round, it can only go on
            name: "Open"; turnsTo: "0,60,0"; fingerWay: "0,0,-0.3"; time: 0.4; letGo: Stretch.Nearer; staysWhen: leverScrew.Off || !leverLock.Free
            returnsWhen: lifter.lift < 0.38 || lifter.lift > 0.97 || lifter.Empty || feed.Feeding
        }
        Stretch { name: "Drawn"; to: "0.66,0,-0.45"; when: leverScrew.Off && fingerLeverPin.Off && unlinked }
        covers: true; leavesWhen: leverLock.Free; closesWhen: leverLock.Free; fitsWhen: carrierLever.On && grip.On && fingerLeverPin.Off
        givesWay: 0.05
        soundUnlock: "boltTurnUp"; soundHome: "boltTurnDown"; soundFallDown: "fallSteelHeavy"
        // its arm stands between the links
        Extrusion { width: 0.05; bevel: 0.006; round: 0.02
            outline: [0.62,-0.125, 0.63,-0.09, 0.715,0.015, 0.725,0.065, 0.765,0.065, 0.765,0.01, 0.72,-0.10,
                0.74,-0.138, 0.94,-0.128, 0.94,-0.150, 0.80,-0.145, 0.66,-0.135] }
        Extrusion { // the trigger's bow, and a loop for the fingers that lies along the tang
            width: 0.074; bevel: 0.010
            outline: [0.63,-0.12, 0.64,-0.132, 0.87,-0.152, 0.91,-0.162, 0.955,-0.187, 0.964,-0.196, 0.978,-0.215, 0.995,-0.249, 1.033,-0.292, 1.061,-0.311,
                1.093,-0.322, 1.127,-0.325, 1.19,-0.316, 1.25,-0.318, 1.5,-0.365, 1.574,-0.373, 1.64,-0.373, 1.695,-0.367, 1.72,-0.36, 1.76,-0.339,
                1.775,-0.325,
                1.784,-0.311, 1.792,-0.294, 1.796,-0.274, 1.794,-0.235, 1.787,-0.218, 1.776,-0.204, 1.76,-0.193, 1.735,-0.184, 1.66,-0.17, 1.55,-0.159,
                1.232,-0.142, 1.228,-0.197, 1.217,-0.228, 1.2,-0.253, 1.177,-0.273, 1.15,-0.286, 1.122,-0.29, 1.094,-0.286, 1.067,-0.273, 1.044,-0.253,
                1.027,-0.228, 0.999,-0.172, 0.985,-0.155, 0.985,-0.135]
            holes: [1.272,-0.194, 1.283,-0.184, 1.3,-0.178, 1.345,-0.177, 1.55,-0.19, 1.619,-0.199, 1.718,-0.219, 1.744,-0.232, 1.757,-0.25, 1.759,-0.275,
                1.75,-0.301, 1.735,-0.318, 1.711,-0.33, 1.642,-0.339, 1.551,-0.335, 1.439,-0.32, 1.336,-0.301, 1.3,-0.29, 1.283,-0.278, 1.272,-0.262,
                1.267,-0.232]
        }
    }

    component RearLink: Driven { // turns about the receiver's pin; the front one is hinged to its end
        property real side: 1
        by: slide.back; led: [0,0, 0.1,0.32, 0.2,0.46, 0.3,0.57, 0.5,0.74, 0.7,0.87, 1,1]
        position: "0.93,0,0.04"; swings: [0,-59.4]
        Extrusion { material: "steel"; width: 0.014; middle: 0.036 * side; bevel: 0.003; round: 0.02
            outline: [0.965,0.010, 0.965,0.068, 0.93,0.075, 0.745,0.078, 0.715,0.05, 0.745,0.022, 0.93,0.005] }
        Pin { material: "blued"; x: 0.745; z: 0.05; bevel: 0.002; profile: [0.022 * side,0, 0.022 * side,0.017, 0.0585 * side,0.017, 0.0585 * side,0] }
    }
    component FrontLink: Driven {
        property real side: 1
        by: slide.back; led: [0,0, 0.1,0.285, 0.2,0.41, 0.3,0.515, 0.5,0.68, 0.7,0.82, 1,1]
        position: "0.745,0,0.05"; swings: [0,134.8]
        Extrusion { material: "steel"; width: 0.012; middle: 0.050 * side; bevel: 0.003; round: 0.02
            outline: [0.775,0.022, 0.775,0.078, 0.56,0.099, 0.53,0.07, 0.56,0.042]; slots: [0.562,0.070, 0.562,0.070, 0.030] }
    }
    component ToggleLink: SlidingPart {
        property real side: 1
        fittedAt: "0.93,0,0.04"; mass: 0.04; seatRadius: 0.14
        Pin { material: "steel"; x: 0.93; z: 0.04
            profile: [0.020 * side,0.017, 0.020 * side,0.034, 0.050 * side,0.034, 0.050 * side,0.017, 0.020 * side,0.017] }
        Block { visible: false; width: 0.036; middle: 0.038 * side; corners: [0.53,0.005, 0.965,0.099] } // what lies on the table
        TouchBox { position: Qt.vector3d(0.76, 0.04 * side, 0.015); size: "0.42,0.04,0.17" } // nothing behind it is taken through the opening
        soundIn: "pinIn"; soundOut: "pinOut"
    }
    ToggleLink {
        id: rightToggleLink
        side: -1
        Stretch { to: "0.93,-0.28,0.04"; byItself: true }
        freeWhen: rightSidePlate.Off; fitsWhen: fingerLeverPin.On && leverIn && togglePin.On && boltPin.On && slide.On
        RearLink { side: -1; when: rightToggleLink.On; FrontLink { side: -1; when: rightToggleLink.On } }
    }
    ToggleLink {
        id: leftToggleLink
        handAngles: "0,0,180"; tableAngles: "0,0,180"
        Stretch { to: "0.93,0.28,0.04"; byItself: true }
        freeWhen: leftSidePlate.Off; fitsWhen: fingerLeverPin.On && leverIn && togglePin.On && boltPin.On && slide.On
        RearLink { when: leftToggleLink.On; FrontLink { when: leftToggleLink.On } }
    }

    Carrier { // the breech bolt
        id: slide
        seatRadius: 0.6; mass: 0.15
        handle: lever; stroke: Way { from: "0.36,0,0.10"; to: "0.60,0,0.10" }
        thrownBackWhen: unlinked; sprungWhen: linked || grip.Sliding
        lockedWhen: linked || grip.Sliding
        FrontStop { on: cam; when: linked } RearStop { on: cam; when: linked }
        fittedAt: "0.60,0,0.10"; Stretch { to: "1.12,0,0.10" }
        freeWhen: striker.Off; leavesWhen: lever.Off
        soundFront: ""; soundBack: ""
        Lathe { material: "steel"; axis: 0.10; profile: [0.36,0.010, 0.36,0.031, 0.505,0.031, 0.505,0.035, 0.80,0.035, 0.80,0.025] }
        Extrusion { material: "steel"; width: 0.056; bevel: 0.005; round: 0.012; outline: [0.51,0.045, 0.51,0.100, 0.61,0.100, 0.61,0.045] } // for the links' pin
        PiecePlate { id: extractor; at: "0.5,0,0.125"; swings: [0,6]; width: 0.022; outline: [0.345,0.130, 0.345,0.140, 0.52,0.138, 0.52,0.126, 0.36,0.126] }
    }
    DrawnPart {
        id: striker
        fittedTo: slide
        mass: 0.04
        fittedAt: "0.95,0,0.10"; drawnTo: "1.45,0,0.10"
        freeWhen: grip.Off; leavesWhen: retractor.Off; fitsWhen: slide.On
        pushedHomeWhen: !grip.Off
        sounds: "latchLight"
        DrivenRod { // its retractor draws it out of the case before the links break; the hammer drives it in
            by: hammer.back; led: [0,0, 0.06,1]; when: striker.On; at: "0.95,0,0.1"; slidesBy: "0.015,0,0"
            profile: [0.355,0, 0.360,0.008, 0.52,0.008, 0.52,0.018, 0.80,0.018, 0.80,0.025, 0.954,0.025, 0.960,0.019, 0.960,0]
        }
    }
    DrawnPart { // draws the firing pin back as the action opens
        id: retractor
        fittedTo: slide
        mass: 0.01
        fittedAt: "0.67,0,0.06"; drawnTo: "0.67,0,-0.28"; letGo: Stretch.Home; seatRadius: 0.13
        freeWhen: boltPin.Off; leavesWhen: sidesOff; fitsWhen: striker.On
        soundHome: "latchLight"
        Extrusion { width: 0.030; bevel: 0.004; round: 0.01; outline: [0.535,0.050, 0.535,0.086, 0.70,0.086, 0.72,0.050, 0.70,0.020, 0.66,0.020, 0.64,0.050] }
        TouchBox { position: "0.63,0,0.045"; size: "0.20,0.08,0.09" }
    }
    component CrossPin: SlidingPart {
        mass: 0.01; seatRadius: 0.2; handAngles: "90,0,0"; tableAngles: "90,0,0"
        soundIn: "pinIn"; soundOut: "pinOut"
    }
    CrossPin { // joins links and bolt
        id: boltPin
        fittedTo: slide; fittedAt: "0.56,0,0.07"
        Stretch { to: "0.56,-0.25,0.07"; byItself: true }
        leavesWhen: unlinked && (slide.Off || sidesOff); fitsWhen: slide.Off || rightSidePlate.Off
        Pin { material: "blued"; x: 0.56; z: 0.07; radius: 0.014; length: 0.112 }
        TouchBox { position: "0.56,-0.03,0.07"; size: "0.10,0.08,0.10" }
    }
    CrossPin { // the links turn about it
        id: togglePin
        onlyForFiring: true; fittedAt: "0.93,0,0.04"
        Stretch { to: "0.93,-0.25,0.04"; byItself: true }
        leavesWhen: unlinked && sidesOff; fitsWhen: rightSidePlate.Off
        Pin { x: 0.93; z: 0.04; radius: 0.016; length: 0.11 }
        TouchBox { position: "0.93,0,0.04"; size: "0.06,0.13,0.06" }
    }
    CrossPin { // the lever turns about it
        id: fingerLeverPin
        fittedAt: "0.66,0,-0.115"
        Stretch { to: "0.66,-0.25,-0.115"; byItself: true }
        leavesWhen: unlinked && sidesOff; fitsWhen: leverIn && rightSidePlate.Off
        Pin { material: "blued"; x: 0.66; z: -0.104; radius: 0.015; from: -0.081; to: 0.079 }
        TouchBox { position: "0.66,0,-0.104"; size: "0.06,0.18,0.06" }
    }

    component Screw: SlidingPart {
        mass: 0.01; seatRadius: 0.2; handAngles: "90,0,0"; tableAngles: "90,0,0"
        sounds: "screw"
    }
    component CrossScrew: Screw {
        id: screw
        required property real x
        required property real z
        property real wall: -0.067 // y of its head
        fittedAt: Qt.vector3d(x, 0, z)
        Stretch { name: "Unscrewing"; to: Qt.vector3d(screw.x, screw.wall < 0 ? -0.25 : 0.25, screw.z); turnsTo: "0,1080,0"; byItself: true; time: 0.6 }
        ScrewHead { material: "steel"; x: screw.x; z: screw.z; wall: screw.wall; r: 0.022; shank: 0.14; tall: 0.016 }
        TouchBox { position: Qt.vector3d(screw.x, 0, screw.z); size: Qt.vector3d(0.10, 2 * Math.abs(screw.wall) + 0.04, 0.11) }
    }
    component UprightScrew: Lathe { material: "blued"; angles: "0,90,0"; bevel: 0.003; profile: [0.17,0, 0.17,0.010, 0.02,0.010, 0,0.022, 0,0] } // its head up
    CrossScrew { // holds both springs, of lever and carrier lever
        id: leverScrew; x: 0.50; z: -0.06; wall: -0.056
        leavesWhen: sidesOff; fitsWhen: leverIn
    }
    component SidePlate: SlidingPart {
        property real side: 1
        mass: 0.08; fittedAt: "0.70,0,0"; seatRadius: 0.2
        soundUnlock: "latchLight"; soundHome: "latchHeavy"; soundFallDown: "fallSteel"
        Wall { only: side < 0 ? "right" : "left"; proud: 0.0012
            outline: [0.462,-0.083, 0.462,0.085, 0.491,0.103, 0.860,0.103, 0.889,0.100, 0.916,0.091, 0.939,0.076, 0.957,0.056, 0.968,0.034, 0.972,0.010,
                0.968,-0.014, 0.957,-0.036, 0.939,-0.056, 0.916,-0.071, 0.889,-0.080, 0.860,-0.083]
            holes: side < 0 ? [root.oblong(0.492, 0.752, -0.012, 0.043)] : [] }
    }
    SidePlate {
        id: rightSidePlate; material: "blued"
        Pin { material: "engraved"; x: 0.55; z: 0.055; radius: 0.015; from: -0.06; to: -0.0795 } // its screw's hole
        side: -1
        Stretch { to: "0.70,-0.30,0"; byItself: true; time: 0.25 }
        leavesWhen: plateScrew.Off
        Driven { // the loading gate yields inward to a round
            id: gate
            by: tube.passing; led: [0,0, 0.1,1, 0.92,1, 1,0]
            position: "0.505,-0.066,0"; endAngles: "0,0,11"
            Extrusion { width: 0.018; middle: -0.066; bevel: 0.002; outline: root.oblong(0.495, 0.749, -0.012, 0.040) }
            Pressed { y: -0.075; line: [0.640,-0.012, 0.695,-0.012]; width: 0.052; out: -0.008; soft: 0.020 } // hollowed for the thumb
            Extrusion { width: 0.004; middle: -0.058; bevel: 0.001; outline: root.oblong(0.488, 0.755, -0.012, 0.046) }
        }

    }
    SidePlate {
        id: leftSidePlate; material: "blued"
        handAngles: "0,0,180"; tableAngles: "0,0,180"
        Stretch { to: "0.70,0.30,0"; byItself: true; time: 0.25 }
        leavesWhen: plateScrew.Off
    }
    CrossScrew { id: plateScrew; x: 0.55; z: 0.055; fitsWhen: rightSidePlate.On && leftSidePlate.On }

    DrawnPart { // the brass block that lifts each round before the barrel
        id: carrier
        mass: 0.15
        fittedAt: "0.48,0,-0.04"; drawnTo: "0.48,0,-0.39"; seatRadius: 0.16; handAngles: "90,0,0"; tableAngles: "90,0,0"
        freeWhen: carrierLever.Sliding || carrierLever.out > 0.9; leavesWhen: lifter.Empty && tube.Empty
        soundHome: "latchLight"
        DrivenPlate {
            id: carrierBlock; by: lifts.moved; at: "0.48,0,-0.04"; slidesBy: "0,0,0.105"
            material: "brass"; width: 0.100; bevel: 0.005; round: 0; corners: [0.368,-0.100, 0.590,-0.044]
            Sheet { from: 0.368; to: 0.590; thickness: 0.012; round: 0.032; path: [-0.044,0.042, -0.044,-0.044, 0.044,-0.044, 0.044,0.042] }
            Block { width: 0.070; bevel: 0.001; corners: [0.3705,-0.1268, 0.490,-0.095] }
            // its foot fills the frame's underside, but for the slot of its lever
            Block { width: 0.030; middle: 0.039; bothSides: true; bevel: 0.001; corners: [0.368,-0.127, 0.600,-0.095] }
        }
    }
    SlidingPart {
        id: carrierLever
        mass: 0.05
        fittedAt: "0.66,0,-0.115"; handAngles: "0,-70,0"; seatRadius: 0.16
        Stretch { name: "Hanging"; turnsTo: "0,-70,0"; fingerWay: "0,0,-0.1"; returnsWhen: carrier.On } // the carrier goes in past it
        Stretch { to: "0.66,0,-0.32" }
        freeWhen: lever.Off; leavesWhen: leverScrew.Off; fitsWhen: grip.On
        sounds: "latchLight"
        DrivenPlate { // its spring, under the lever's screw
            by: lifts.moved; at: "0.48,-0.014,-0.114"; swings: [10,7]
            material: "blued"; width: 0.021; round: 0.01; bevel: 0.002
            outline: [0.495,-0.1255, 0.495,-0.114, 0.66,-0.105, 0.74,-0.120, 0.74,-0.128, 0.66,-0.1255]
        }
        DrivenPlate {
            by: lifts.moved; at: "0.66,0.012,-0.115"; swings: [0,27]
            width: 0.022; bevel: 0.002
            outline: [0.495,-0.1255, 0.495,-0.098, 0.60,-0.098, 0.64,-0.085, 0.70,-0.090, 0.74,-0.126, 0.70,-0.128, 0.63,-0.127]
        }
    }
    SlideSwitch { // over the opened top; the bolt takes it along
        id: dustCover
        opensWhen: slide.back > 0.5; staysWhen: slide.Closed
        position: "0.50,0,0.17"; slidesTo: "0.72,0,0.17"
        apartOpen: true; sounds: "latchLight"
        Extrusion { width: 0.106; outline: [0.365,0.156, 0.365,0.170, 0.38,0.176, 0.625,0.176, 0.635,0.170, 0.635,0.156] }
        Extrusion { width: 0.070; bevel: 0.002; outline: [0.385,0.172, 0.385,0.184, 0.396,0.184, 0.398,0.172]; count: 4; step: "0.018,0,0" }
    }

    DrawnPart { // lower tang with the lock
        id: grip
        mass: 0.35
        fittedAt: "1.10,0,-0.13"; drawnTo: "1.10,0,-0.49"; seatRadius: 0.2
        leavesWhen: tangFree
        sounds: "latchHeavy"
        Extrusion { width: 0.105; round: 0.02; outline: [0.92,-0.120, 0.92,-0.090, 1.10,-0.095, 1.22,-0.125, 1.58,-0.152, 1.87,-0.212,
                1.868,-0.230, 1.70,-0.199, 1.55,-0.176, 1.20,-0.152, 1.10,-0.130] }
        Extrusion { width: 0.012; middle: 0.046; bothSides: true; bevel: 0.003; round: 0.02; outline: [0.94,-0.10, 0.98,-0.045, 1.06,-0.045, 1.12,-0.10] }
        LeafSpring { by: hammer.back; path: [1.55,-0.148, 1.45,-0.128, 1.2,-0.075, 1.075,-0.072]; bends: -4 } // the mainspring bends as the hammer is drawn
        DrivenPlate { // the sear, which the trigger lifts out of the hammer's notch
            by: trigger.pulled; led: [0.05,0, 0.6,1]; at: "1.105,0,-0.104"; swings: [12,3]
            width: 0.028; outline: [1.057,-0.120, 1.057,-0.108, 1.105,-0.096, 1.160,-0.100, 1.160,-0.112, 1.105,-0.112]
        }
        LeafSpring { by: trigger.pulled; led: [0.05,0, 0.6,1]; path: [1.3,-0.138, 1.22,-0.112, 1.155,-0.098]; bends: 3; width: 0.024 } // the sear's spring
        Pin { x: 1.02; z: -0.09; radius: 0.015; length: 0.108 }
        DrivenPlate { // keeps the trigger back from an open lever
            id: safety; by: lever.out; led: [0,0, 0.02,1]; at: "1.16,0,-0.15"; swings: [0,-10]
            material: ""; width: 0.016; outline: [1.15,-0.172, 1.15,-0.145, 1.18,-0.145, 1.172,-0.178]
        }
        Toggle { // turned across the lever's tail, it keeps that shut
            id: leverLock
            lockedWhen: grip.Off; handsTo: grip; handsWhen: tangFree
            position: "1.81,0,-0.255"; swings: [10,80]; angles: "0,10,0"; fingerWay: "0.07,0,0"
            soundToggle: "latchLight"
            Notch { name: "Free"; at: 0 }
            Notch { name: "Locking"; at: 1 } // an open lever then no longer shuts
            Extrusion { width: 0.03; round: 0.01; outline: [1.800,-0.215, 1.835,-0.222, 1.832,-0.275, 1.802,-0.272] }
            TouchBox { position: "1.81,0,-0.27"; size: "0.09,0.08,0.07" }
        }
        Hammer {
            id: hammer; material: "blued"
            handsTo: grip; handsWhen: stock.Off && lever.Off; lockedWhen: lever.Off && !stock.Off
            position: "1.02,0,-0.09"; swings: [0,66]
            cam: [0,0, 0.25,20.6, 0.5,39, 0.75,52.4, 1,61.3]
            passedOverWhen: !grip.On || !striker.On; firesFrom: 0.56 // at full cock
            strikesWhen: striker.On && grip.On
            loweredWhen: hammer.HalfCocked // from there it falls too softly to fire
            Sear { state: Hammer.HalfCocked; at: 14; when: grip.On && trigger.pulled < 0.5 && hammer.back > 0.1 } // a game begins with it down
            Sear { state: Hammer.Cocked; at: 37; when: grip.On && trigger.pulled < 0.6 }
            Extrusion { width: 0.056; bevel: 0.006; round: 0.02
                outline: [0.951,0.07, 0.97,0, 0.98,-0.12, 1.055,-0.12, 1.064,-0.05, 1.040,0.040, 1.036,0.090,
                    1.044,0.120, 1.064,0.145, 1.092,0.162, 1.108,0.172, 1.108,0.182, 1.088,0.188, 1.058,0.180, 1.030,0.160, 1.004,0.146, 0.975,0.142,
                    0.953,0.130] }
            HammerSpur { finish: "blued"; wide: 0.076; thick: 0.016; lean: 0.004; line: [1.034,0.164, 1.060,0.1815, 1.088,0.1885, 1.110,0.1810] }
            // the stirrup through which the mainspring draws it
            DrivenPlate { by: hammer.back; at: "1.062,0,-0.055"; swings: [10,-30]; width: 0.020
                outline: [1.052,-0.050, 1.068,-0.047, 1.088,-0.070, 1.074,-0.080] }
        }
        Trigger {
            id: trigger
            position: "1.11,0,-0.115"; swings: [187,167]
            lockedWhen: grip.Off || lever.held || tangFree
            handsTo: lever; handsWhen: trigger.fingerHasMoved && !lever.On && leverIn && trigger.pulled < 0.5 // the hand that pulls it squeezes the lever shut first
            blockedWhen: !lever.On || !slide.Closed; blockedFraction: 0.15
            Extrusion { width: 0.032; bevel: 0.01; round: 0.02
                outline: [1.095,-0.115, 1.13,-0.115, 1.130,-0.18, 1.115,-0.225, 1.085,-0.262, 1.070,-0.255, 1.088,-0.215, 1.095,-0.17] }
            TouchBox { position: "1.10,0,-0.22"; size: "0.09,0.08,0.11" }
        }
    }
    CrossScrew { id: rightTangScrew; x: 0.98; z: -0.095; fitsWhen: grip.On }
    CrossScrew { id: leftTangScrew; x: 1.05; z: -0.070; wall: 0.067; fitsWhen: grip.On }

    DrawnPart {
        id: stock
        mass: 0.8
        fittedAt: "1.12,0,-0.05"; drawnTo: "1.68,0,-0.05"; seatRadius: 0.25
        leavesWhen: gripScrew1.Off && gripScrew2.Off; fitsWhen: grip.On
        sounds: "latchHeavy"; soundFallDown: "fallWood"
        Loft {
            id: wood
            material: "wood"; bevel: 0.001; widths: [0.15, 0.145, 0.15, 0.17, 0.185, 0.19]; oval: [0.7, 0.9, 0.95, 0.8, 0.4]
            top: [1.105,0.046, 1.3,0.028, 1.55,0.002, 1.85,-0.030, 2.3,-0.082, 2.790,-0.147]
            bottom: [1.105,-0.120, 1.3,-0.142, 1.55,-0.163, 1.85,-0.222, 2.3,-0.418, 2.790,-0.666]
            // it ends in a crescent: heel and toe run out behind its middle
            holes: [2.790,-0.130, 2.774,-0.150, 2.754,-0.205, 2.734,-0.285, 2.724,-0.365, 2.724,-0.450, 2.736,-0.535, 2.758,-0.605, 2.786,-0.668, 2.85,-0.668, 2.85,-0.130]
        }
        // the butt plate follows the crescent
        Loft { material: "casehardened"; bevel: 0.004; widths: [0.124, 0.192, 0.194, 0.194, 0.194, 0.194, 0.194, 0.192, 0.124]; oval: [0.05]; round: 0.3
            top: [2.796,-0.141, 2.774,-0.205, 2.754,-0.285, 2.743,-0.365, 2.743,-0.450, 2.756,-0.535, 2.778,-0.605, 2.806,-0.668]
            bottom: [2.774,-0.141, 2.752,-0.205, 2.732,-0.285, 2.721,-0.365, 2.721,-0.450, 2.734,-0.535, 2.756,-0.605, 2.784,-0.668] }
        Extrusion { width: 0.060; bevel: 0.004; round: 0.02; outline: [2.56,-0.122, 2.56,-0.110, 2.74,-0.132, 2.74,-0.150] } // its tang, let into the heel
    }
    Screw { // through the upper tang
        id: gripScrew1
        fittedAt: "1.42,0,0.02"; handAngles: "0,0,0"; tableAngles: "0,0,0" // it lies flat as it is
        Stretch { name: "Unscrewing"; to: "1.42,0,0.32"; turnsTo: "0,0,1080"; byItself: true; time: 0.6 }
        fitsWhen: stock.On
        UprightScrew { position: "1.42,0,0.020" }
        TouchBox { position: "1.42,0,0"; size: "0.12,0.18,0.12" }
    }
    Screw { // and up through the lower one
        id: gripScrew2
        fittedAt: "1.30,0,-0.17"; handAngles: "0,0,0"; tableAngles: "0,0,0"
        Stretch { name: "Unscrewing"; to: "1.30,0,-0.45"; turnsTo: "0,0,1080"; byItself: true; time: 0.6 }
        fitsWhen: stock.On
        UprightScrew { position: "1.30,0,-0.172"; angles: "0,270,0" }
        TouchBox { position: "1.30,0,-0.15"; size: "0.12,0.18,0.12" }
    }

    Cases { flyOutForce: 2.0; maxRandomForce: 0.5 }
    Shot { sound: "shotRifle"; from: "0.15,0,0.10"; muzzle: "-2.69,0,0.10" }
    Feed {
        id: feed; face: "0.36,0,0.10"
        magazine: carrier; stack: lifter
        lips: "0.57,0,0.10"; ramp: "0.46,0,0.10"; ejectsAt: 0.57
        ejectAngle: "0,25,0"
        reachesRoundsWhen: linked; muzzleSpeed: 400
    }
    LooseShells { // through the gate in the side, one after the other
        tube: tube; lifter: lifter
        mouth: "0.565,0,-0.005"; door: "0.76,-0.10,-0.01"; below: "1.06,-0.20,-0.02"; lies: "0.565,0,-0.005"; window: "0.565,0,0.35"; leans: 0
        first: "-1.6,-0.08,-1.5"; next: "0.30,0,0"; anytime: true
    }

    GameController {
        id: gun
        TakeApart {
            Step { brings: feed.Empty && lifter.Empty; shows: [lever]; through: [receiver, barrel, carrierBlock] }
            Step { name: "links off"; brings: plateScrew.Off && rightSidePlate.Off && leftSidePlate.Off && rightToggleLink.Off && leftToggleLink.Off
                ignores: [gripScrew1, gripScrew2, leftTangScrew, rightTangScrew]; shows: lever }
            Step { name: "lever off"; brings: leverScrew.Off && fingerLeverPin.Off && lever.Off && carrierLever.Off && carrier.Off
                ignores: [boltPin, retractor]; through: receiver }
            Step { name: "stock off"; brings: gripScrew1.Off && gripScrew2.Off && stock.Off; through: stock }
            Step { name: "lock out"; brings: rightTangScrew.Off && leftTangScrew.Off && grip.Off; through: receiver }
            Step { name: "bolt out"; brings: boltPin.Off && retractor.Off && striker.Off && slide.Off }
        }
        PutTogether {
            still: feed.Empty && lifter.Empty
            Step { name: "bolt in"; brings: slide.On && striker.On && retractor.On && boltPin.On; judgedWhen: boltPin.On }
            Step { name: "lock in"; brings: grip.On && rightTangScrew.On && leftTangScrew.On }
            Step { name: "stock on"; brings: stock.On && gripScrew1.On && gripScrew2.On; through: stock }
            Step { name: "lever on"; brings: carrier.On && carrierLever.On && leverIn && fingerLeverPin.On && leverScrew.On; through: receiver }
            Step { name: "links on"; brings: leftToggleLink.On && rightToggleLink.On && leftSidePlate.On && rightSidePlate.On && plateScrew.On
                judgedWhen: plateScrew.On }
        }
        SeeThrough { level: 1; glass: receiver; edges: [stock, foreEnd, rightSidePlate, leftSidePlate] }
        SeeThrough { level: 1; when: !receiver.turnedOver; edges: rightToggleLink } // the one in front
        SeeThrough { level: 1; when: receiver.turnedOver; edges: leftToggleLink }
        SeeThrough { level: 2; glass: foreEnd; edges: [barrel, tubeWall, gate, rightToggleLink, leftToggleLink, carrierBlock, slide, grip] }
    }
}
