import Armourer

// 300 mm from muzzle (x -1.29) to butt; 1 unit is 118 mm, so that what breaks open is as in the Webley Mk IV. The bore
// lies at z 0. The whole upper half slides on the grip frame. It lies on its right side.
ModelScene {
    cartridge: "455 Webley"; mmPerUnit: 118

    RootDetail {
        id: frame
        position: "-0.05,0.08,0.35"
        // the long rail on which the upper half runs, the lock between its plates, the grip
        Moulded { // its nose and its lower edges are round
            round: 0.02
            outline: [-0.250,-0.470, -0.250,-0.424, 0.46,-0.424, 0.46,-0.549, 0.24,-0.558, 0.05,-0.554, -0.05,-0.548, -0.14,-0.532, -0.205,-0.506,
                -0.240,-0.484]
            fields: [{ y: 0.073, edge: 0.030 }]
        }
        Pressed { y: 0.073; bothSides: true; line: [-0.155,-0.452, 0.415,-0.452]; width: 0.016; out: -0.009; soft: 0.005 } // a groove runs along it
        Extrusion {
            width: 0.094; bevel: 0.010; round: 0.03
            outline: [0.44,-0.428, 0.605,-0.428, 0.675,-0.345, 0.712,-0.240, 0.718,-0.140, 0.775,-0.112, 0.832,-0.155, 0.850,-0.29,
                0.836,-0.41, 0.765,-0.505, 0.64,-0.555, 0.44,-0.545]
            holes: [0.545,-0.458, 0.625,-0.455, 0.695,-0.340, 0.725,-0.275, 0.800,-0.270, 0.812,-0.320, 0.795,-0.410, 0.740,-0.475, 0.620,-0.518, 0.545,-0.514]
        }
        GuardBow { line: [0.020,-0.505, 0.034,-0.57, 0.036,-0.645, 0.064,-0.723, 0.130,-0.780, 0.225,-0.804, 0.326,-0.800, 0.417,-0.769, 0.494,-0.708,
                0.548,-0.635, 0.580,-0.53]; width: 0.098; bevel: 0.014; roots: [0.09, 0.09] }
        Extrusion { // grip frame, in whose hollow the spring lies
            width: 0.100; bevel: 0.026; round: 0.3
            outline: [0.800,-0.235, 0.841,-0.241, 0.860,-0.248, 0.897,-0.280, 0.912,-0.300, 0.923,-0.323, 0.936,-0.375, 0.943,-0.534, 0.950,-0.570,
                0.990,-0.660,
                1.042,-0.752, 1.105,-0.845, 1.169,-0.924, 1.248,-1.011, 1.281,-1.052, 1.292,-1.069, 1.297,-1.085,
                1.295,-1.098, 1.284,-1.122, 1.227,-1.138, 1.172,-1.145, 0.971,-1.156, 0.911,-1.148, 0.879,-1.132, 0.866,-1.122, 0.858,-1.110, 0.850,-1.080,
                0.848,-1.015, 0.833,-0.962, 0.807,-0.905, 0.773,-0.845, 0.754,-0.813, 0.718,-0.750, 0.560,-0.500]
            holes: [0.725,-0.560, 0.845,-0.480, 0.914,-0.600, 1.012,-0.750, 1.114,-0.895, 1.188,-1.005, 1.203,-1.050,
                0.984,-1.100, 0.932,-0.980, 0.851,-0.860, 0.770,-0.750, 0.717,-0.660]
        }
        LanyardRing { x: 1.10; foot: -1.15 }
        Pin { x: 0.33; z: -0.475; bevel: 0.003; radius: 0.020; length: 0.124 }
        PinHole { id: frontHole; position: "0.50,0.10,-0.47"; fitsWhen: leftSidePlate.On && rightSidePlate.On }
        PinHole { id: rearHole; position: "0.785,0.10,-0.165"; fitsWhen: leftSidePlate.On && rightSidePlate.On }
        // the mainspring
        LeafSpring { by: hammer.back; bends: 5; thickness: 0.016; round: 0.12; path: [1.049,-1.010, 0.979,-0.920, 0.822,-0.660, 0.710,-0.430, 0.665,-0.400] }
        // the recoil spring's lever: its top pushes the upper half forward
        DrivenPlate { id: slideLever; by: slide.back; at: "0.766,0,-0.790"; swings: [10,24]; width: 0.022
            outline: [0.755,-0.810, 0.595,-0.470, 0.620,-0.460, 0.786,-0.790] }
        // the spring behind the lever
        LeafSpring { by: slide.back; bends: 11; width: 0.018; thickness: 0.014; middle: 0.038; round: 0.1
            path: [0.987,-0.955, 0.907,-0.820, 0.768,-0.620, 0.688,-0.575] }
        DrivenPlate { // parts trigger and sear while the upper half is back
            by: slide.back; led: [0,0, 0.15,1]; at: "0.4,0.026,-0.48"; swings: [10,24]
            width: 0.012; outline: [0.39,-0.495, 0.39,-0.470, 0.46,-0.452, 0.50,-0.458, 0.50,-0.470, 0.44,-0.485]
        }
        // the sear's spring
        LeafSpring { by: trigger.pulled; when: slide.Closed; bends: -6; width: 0.014; middle: -0.02; path: [0.41,-0.522, 0.49,-0.512, 0.545,-0.478] }
        // the sear
        DrivenPlate { id: sear; by: trigger.pulled; when: slide.Closed; at: "0.5,0,-0.46"; swings: [10,0]; width: 0.035
            outline: [0.42,-0.485, 0.42,-0.455, 0.55,-0.43, 0.585,-0.45, 0.55,-0.475] }
        Driven { // in the rail, below the cylinder. The zigzag turns that half way to the next chamber as the upper half recoils
            id: stud // and the other half as it comes home
            by: slide.back; led: [0,0, 0.97,0.485]; ledBack: [0.02,1, 0.97,0.515]
            Block { material: "steel"; width: 0.020; bevel: 0.002; corners: [0.280,-0.44, 0.300,-0.318] }
        }
    }

    // --- side plates and grips ---

    component SidePlate: SlidingPart {
        id: plate
        property real side: 1
        covers: true; mass: 0.05; seatRadius: 0.25; soundOut: "coverOff"; soundIn: "coverOn"
        fittedAt: Qt.vector3d(0.62, 0.08 * side, -0.38)
        Stretch { name: "Lifting"; to: Qt.vector3d(0.62, 0.32 * side, -0.38); byItself: true; time: 0.25 }
        leavesWhen: screw1.Off && screw2.Off && !slide.fliesBack; fitsWhen: !slide.Between
        Moulded {
            only: plate.side > 0 ? "left" : "right"; whole: true; hollow: -1; thickness: 0.028; round: 0.035; bevel: 0.0015
            fields: [
                { y: 0.079, edge: 0.005 },
                { y: 0.066, edge: 0.005, soft: 0.10, outline: [0.40,-0.135, 0.60,-0.135, 0.60,0.1, 0.40,0.1] } ] // thinner below the latch
            outline: [0.43,-0.555, 0.43,-0.424, 0.458,-0.424, 0.480,-0.130, 0.505,-0.085, 0.580,-0.105, 0.680,-0.112, 0.735,-0.109, 0.772,-0.112, 0.806,-0.124,
                0.832,-0.146, 0.849,-0.178, 0.857,-0.215, 0.857,-0.256, 0.815,-0.252, 0.760,-0.264, 0.705,-0.303, 0.655,-0.352, 0.620,-0.410, 0.603,-0.480,
                0.606,-0.560]
        }
    }
    SidePlate {
        id: leftSidePlate
        ScrewBore { of: screw1 }
        ScrewBore { of: screw2 }
    }
    SidePlate { // with its inside up, and the bosses into which the screws go
        id: rightSidePlate; side: -1
        component Boss: Pin { id: boss; bevel: 0.004; radius: 0.031; from: -0.060; to: -0.034
            Pin { material: "engraved"; x: boss.x; z: boss.z; bevel: 0; radius: 0.016; from: -0.040; to: -0.0335 } }
        Boss { x: 0.50; z: -0.47 }
        Boss { x: 0.785; z: -0.165 }
    }
    AnyHoleScrew { id: screw1; at: "0.50,-0.47"; wall: 0.078; hole: frontHole; holes: [frontHole, rearHole] }
    AnyHoleScrew { id: screw2; at: "0.785,-0.165"; wall: 0.078; hole: rearHole; holes: [frontHole, rearHole] }
    component Panel: GripPanel {
        id: panel
        fittedAt: Qt.vector3d(0.87, 0.07 * side, -0.70)
        TouchBox { position: panel.side > 0 ? "0.836,0,-0.93" : "1.166,0,-0.93"; size: "0.07,0.28,0.09" } // an edge of it can be reached from the other side
        Loft {
            material: "wood"; position: Qt.vector3d(0, 0.072 * panel.side, 0); bevel: 0.022; round: 0.3
            widths: [0.06, 0.105, 0.125, 0.138, 0.144, 0.148, 0.152, 0.156, 0.160, 0.145]; oval: [0.5, 0.7, 0.75, 0.75, 0.7, 0.65, 0.6]
            top: [0.800,-0.259, 0.850,-0.264, 0.871,-0.270, 0.902,-0.306, 0.912,-0.327, 0.924,-0.377, 0.928,-0.500, 0.939,-0.572, 0.958,-0.617, 1.004,-0.709,
                1.031,-0.757, 1.095,-0.851, 1.127,-0.892, 1.260,-1.041, 1.272,-1.058, 1.281,-1.072, 1.286,-1.087, 1.270,-1.105]
            bottom: [0.765,-0.268, 0.708,-0.308, 0.658,-0.358, 0.624,-0.415, 0.607,-0.485, 0.607,-0.565, 0.619,-0.589, 0.728,-0.746, 0.783,-0.842, 0.819,-0.904,
                0.846,-0.963, 0.861,-1.017, 0.863,-1.081, 0.869,-1.107, 0.876,-1.118, 0.878,-1.112, 0.913,-1.134]
        }
        Pressed { // its checkering, within a plain border
            checkered: true; material: "wood"; y: 0.152 * panel.side; round: 0.05; out: 0.003
            outline: [0.780,-0.330, 0.850,-0.365, 0.886,-0.550, 0.969,-0.733, 1.086,-0.905, 1.207,-1.045,
                0.920,-1.075, 0.860,-0.900, 0.751,-0.700, 0.655,-0.550,
                0.670,-0.430]
        }
    }
    SideScrew { id: gripScrew; at: "0.894,-0.760"; wall: 0.157; shank: 0.22; touched: "0.12,0.34,0.12"; seatRadius: 0.2
        fitsWhen: leftGrip.On && rightGrip.On }
    Panel { id: leftGrip }
    Panel { id: rightGrip; side: -1; tableAngles: "180,0,0"; handAngles: "0,0,0" }

    // --- the upper half ---

    Toggle { // turned down, it holds the upper half
        id: safety
        position: "0.665,0.09,-0.295"; soundToggle: "latchLight"
        lockedWhen: leftSidePlate.Off || slide.fliesBack
        Notch { name: "Fire"; at: 90 }
        Notch { name: "Safe"; at: 118; when: slide.Closed && leftSidePlate.On }
        ForgedLever {
            wall: 0.079; flat: 0.016; high: 0.030; pad: [0.770, 0.818]
            top: [0.632,-0.290, 0.645,-0.268, 0.668,-0.257, 0.695,-0.252, 0.750,-0.218, 0.795,-0.203, 0.818,-0.210]
            bottom: [0.632,-0.302, 0.645,-0.318, 0.668,-0.324, 0.695,-0.307, 0.755,-0.264, 0.800,-0.240, 0.820,-0.222]
            groove: [0.764, 0.759]; grooves: 4; spacing: 0.013
        }
        Pin { x: 0.665; z: -0.293; bevel: 0.005; radius: 0.022; from: 0.07; to: 0.107 }
    }
    Carrier {
        id: slide
        tableAngles: "0,-17,0"; mass: 0.7; rate: 300
        stroke: Way { from: "0,0,-0.40"; to: "0.24,0,-0.40" }
        fittedAt: "0,0,-0.40"; Stretch { to: "-0.70,0,-0.40" }
        freeWhen: leftSidePlate.Off && rightSidePlate.Off; fitsWhen: leftSidePlate.Off && rightSidePlate.Off
        sprungWhen: leftSidePlate.On || rightSidePlate.On || slide.back > 0.02 // it never throws it out in front
        pushedOutWhen: slide.hitsRear // by a shot without the plates, whose lever does not give way
        RearStop { at: 0; when: safety.Safe || (leftSidePlate.Off && rightSidePlate.Off && !slide.held) }
        RearStop { at: 0.05; when: barrel.Open && barrel.out > 0.3 } // that hangs before the rail's nose
        sounds: "lightSlide"
        // its floor lies flush on the rail
        Extrusion { width: 0.144; bevel: 0.004; round: 0.02
            outline: [-0.205,-0.395, -0.190,-0.345, -0.150,-0.334, 0.455,-0.334, 0.453,-0.4225, -0.205,-0.4225] }
        // closes up to the cylinder on both sides
        Block { width: 0.018; middle: 0.063; bothSides: true; bevel: 0.004; corners: [-0.045,-0.350, 0.43,-0.317] }
        Pin { x: -0.10; z: -0.36; radius: 0.030; length: 0.14 } // the hinge
        ScrewHead { x: -0.10; z: -0.36; wall: 0.0715; r: 0.042 }
        ScrewHead { x: -0.10; z: -0.36; wall: -0.0715; r: 0.030 }
        // the breech
        Extrusion { width: 0.148; bevel: 0.012; round: 0.04; outline: [0.376,0.060, 0.465,0.060, 0.492,0.015, 0.515,-0.070, 0.535,-0.098, 0.376,-0.105] }
        Extrusion { width: 0.144; bevel: 0.006; outline: [0.376,-0.080, 0.478,-0.110, 0.463,-0.300, 0.4555,-0.345, 0.376,-0.345] }
        // its tail runs between the side plates
        Extrusion { width: 0.092; bevel: 0.012; round: 0.03; outline: [0.400,-0.080, 0.545,-0.080, 0.560,-0.240, 0.565,-0.330, 0.540,-0.418, 0.400,-0.420] }
        Piece { // the shield: by itself, so that the slide lies flat
            position: "0.42,0,-0.13"
            Lathe { axis: -0.13; bevel: 0.010; profile: [0.3695,0, 0.3695,0.188, 0.404,0.188, 0.420,0.184, 0.436,0.172, 0.450,0.152, 0.461,0.128, 0.470,0.102,
                    0.475,0.076, 0.479,0.052, 0.481,0.033, 0.47,0] }
        }
        Lathe { material: "steel"; bevel: 0.002; profile: [0.52,0, 0.52,0.014, 0.40,0.012, 0.385,0.006, 0.385,0] } // the firing pin
        Marking { text: "WEBLEY-FOSBERY"; x: 0.13; z: -0.378; y: 0.0725; height: 0.014 }

        StirrupLatch {
            id: barrelLock
            at: 0.455
            lockedWhen: slide.Open // the barrel would swing into the frame
            TouchBox { position: "0.61,0.112,-0.11"; size: "0.24,0.04,0.18" }
        }
    }
    // A zigzag is milled round the cylinder, in which runs the stud that turns it. It leaves a land before it and one behind.
    component Land: WebleyfosberyLand {
        required property real end // x of the cylinder's
        property bool isAhead: false
        readonly property real step: 2 * Math.PI * 0.195 / 6 // from chamber to chamber
        // the zigzag's edge round one chamber: one slanting leg turns the cylinder as it recoils, one as it returns, and a straight one lies between
        readonly property var wall: [0.1293,-step / 2, 0.2619,-0.021, 0.289,-0.021, 0.2995,-0.0182, 0.3072,-0.0105, 0.310,0, 0.3072,0.0105, 0.2995,0.0182,
            0.289,0.021, 0.2619,0.021]
        function round(chamber) { return wall.map((v, i) => i % 2 ? v + chamber * step : isAhead ? 0.345 - v : v) } // x,z ...
        axis: -0.13; radius: 0.195; width: 0.0095; middle: 0.19025; bevel: 0.004
        outline: (isAhead ? [-0.5, 0.5, 1.5] : [0, 1]).reduce((all, i) => all.concat(round(i)), []).concat(end, 2 * step, end, -step)
    }
    TopBreak {
        id: top
        on: slide
        muzzleSpeed: 300; caliber: 0.049; muzzle: -1.29; rounds.renewsWhen: barrel.Open
        barrel.leavesWhen: !slide.fliesBack // closed, it only draws the upper half
        cylinder.hand: stud.moved; cylinder.led: [0,0, 0.07,0, 0.43,0.5, 0.57,0.5, 0.93,1] // not while that runs in the straight legs
        cylinder.turnsWhen: false
        cylinder.lockedWhen: slide.fliesBack
        cylinder.leavesWhen: barrel.Open && barrel.out > 0.8 && cylinderLock.pressed; cylinder.fitsWhen: barrel.Open && barrel.out > 0.8
        cylinderShapes: [
            Lathe { axis: -0.13; profile: [0.001,0.030, 0.001,0.1865, 0.355,0.1865, 0.355,0.030] },
            Lathe { material: "nitrided"; axis: -0.13; bevel: 0; profile: [0.020,0.1840, 0.020,0.1876, 0.330,0.1876, 0.330,0.1840] }, // the zigzag's floor is left matt
            Land { end: 0.356 },
            Land { end: 0; isAhead: true }
        ]
        barrelShapes: [
            Release { // the catch that keeps the cylinder on its axle
                id: cylinderLock
                handsTo: top.cylinder
                lockedWhen: !cylinder.On || barrel.On || barrel.out < 0.8
                position: "-0.06,0.075,-0.20"; swings: [90,112]; angles: "0,90,0"
                soundPressed: "latchLight"
                Extrusion { width: 0.020; middle: 0.079; bevel: 0.004; round: 0.010
                    outline: [-0.090,-0.200, -0.078,-0.172, -0.050,-0.166, -0.026,-0.182, -0.024,-0.212, -0.044,-0.232, -0.060,-0.258, -0.070,-0.318,
                        -0.112,-0.318, -0.106,-0.262] }
                ScrewHead { x: -0.056; z: -0.198; wall: 0.088; r: 0.022; tall: 0.008; shank: 0.02 }
                // bent out for the thumb
                Loft { widths: [0.012, 0.030, 0.036]; position: "0,0.088,0"; oval: [0.2]; bevel: 0.003; top: [-0.066,-0.262, -0.069,-0.318]
                    bottom: [-0.104,-0.262, -0.111,-0.318] }
                Pressed { y: 0.100; line: [-0.104,-0.282, -0.071,-0.282]; width: 0.005; out: -0.004; soft: 0.002; count: 4; step: "-0.0008,0,-0.010" }
                TouchBox { position: "-0.07,0,-0.24"; size: "0.12,0.24,0.17" }
            },
            Marking { text: ".455 CORDITE"; x: -0.65; z: 0.0; y: 0.075; height: 0.013 }
        ]
    }
    // --- lockwork ---

    Trigger {
        id: trigger
        position: "0.33,0,-0.475"; swings: [100,78]
        blockedWhen: slide.On && trigger.Released && (hammer.HalfCocked || (hammer.Fallen && trigger.pulled < 0.3)); blockedFraction: 0.18
        disconnectsWhen: !slide.Closed || safety.Safe
        Extrusion { width: 0.055; bevel: 0.010; round: 0.03
            outline: [0.285,-0.460, 0.330,-0.427, 0.380,-0.445, 0.398,-0.516, 0.396,-0.581, 0.380,-0.641, 0.348,-0.692, 0.312,-0.723, 0.290,-0.716,
                0.298,-0.696, 0.324,-0.666, 0.336,-0.622, 0.332,-0.572] }
    }
    Hammer { // drawn by a thumb for the first shot, then by each recoil
        id: hammer
        position: "0.64,0,-0.34"; swings: [20,72]
        cam: [0,20, 1,70]; apart: Hammer.HalfCocked
        lockedWhen: slide.fliesBack || !slide.On
        Sear { state: Hammer.HalfCocked; at: 27; when: !trigger.trips; sound: "latchLight" }
        Sear { state: Hammer.Cocked; at: 62; when: !trigger.trips }
        Extrusion { // it closes the gap behind the breech
            width: 0.080; bevel: 0.012; round: 0.012
            outline: [0.590,-0.400, 0.551,-0.264, 0.505,-0.139, 0.476,-0.070, 0.463,-0.006, 0.464,0.036, 0.474,0.052, 0.495,0.060, 0.525,0.061, 0.560,0.057,
                0.595,0.060, 0.625,0.072, 0.650,0.088, 0.656,0.048, 0.630,0.030, 0.610,0.006, 0.600,-0.024,
                0.602,-0.056, 0.620,-0.088, 0.668,-0.110, 0.726,-0.124, 0.720,-0.140, 0.705,-0.247, 0.694,-0.361]
        }
        HammerSpur { line: [0.560,0.058, 0.595,0.062, 0.630,0.075, 0.664,0.095, 0.692,0.117, 0.708,0.131]; thick: 0.050; lean: 0.014; wide: 0.100 }
        Lathe { material: "steel"; position: "0.56,0,0"; bevel: 0.002; profile: [0,0.018, -0.05,0.012, -0.055,0] }
    }

    Shot { sound: "shotRevolver"; flash: 0.9; from: "-0.05,0,0"; muzzle: "-1.29,0,0" }

    GameController {
        TakeApart {
            still: rounds.Empty
            Step { reaches: rounds.Empty; brings: cylinder.Off; judgedWhen: !bullet.Unfired; shows: [barrelLock, barrel, cylinderLock, cylinder] }
            Step { name: "grips off"; brings: gripScrew.Off && leftGrip.Off && rightGrip.Off; ignores: [screw1, screw2] }
            Step { name: "slide off"; brings: screw1.Off && screw2.Off && leftSidePlate.Off && rightSidePlate.Off && slide.Off }
        }
        PutTogether {
            still: rounds.Empty
            Step { name: "slide on"; brings: slide.On && leftSidePlate.On && rightSidePlate.On && screw1.On && screw2.On }
            Step { name: "grips on"; brings: leftGrip.On && rightGrip.On && gripScrew.On }
            Step { brings: cylinder.On && barrel.On }
        }
        SeeThrough { level: 1; glass: frame; edges: [leftGrip, rightGrip, leftSidePlate, rightSidePlate, barrel] }
        SeeThrough { level: 2; glass: [leftGrip, rightGrip, leftSidePlate, rightSidePlate, barrel]; edges: [slide, safety, cylinder, trigger] }
    }
}
