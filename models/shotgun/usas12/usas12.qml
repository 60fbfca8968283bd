import Armourer

// 960 mm from muzzle (x -1.825) to butt; the bore lies at z 0.10, the breech at x 0.475, the gas tube at z 0.24.
ModelScene {
    cartridge: "12/70";

    RootDetail {
        id: receiver
        showsRightSide: true // there is the ejection port
        component Wall: Moulded { // over a ledge it is narrower, where the handle runs; its shoulders slope
            property list<real> hollowed // milled into its side
            material: "nitrided"; hollow: -1; thickness: 0.022; whole: true
            outline: [0.10,-0.05, 0.10,0.270, 0.30,0.275, 1.66,0.275, 1.74,0.24, 1.74,-0.05]
            fields: [
                { y: 0.0895, edge: 0.008 },
                { y: 0.080, edge: 0.008, soft: 0.008, outline: [0,0.191, 2,0.191, 2,0.4, 0,0.4] },
                { y: [0.052, 0.080], edge: 0.004, soft: 0.004, outline: [0,0.237, 2,0.237, 2,0.275, 0,0.275] },
                { y: 0.080, edge: 0.008, soft: 0.012, outline: [0,-0.030, 2,-0.030, 2,-0.2, 0,-0.2] }
            ].concat(hollowed.length ? { out: -0.014, soft: 0.012, round: 0.025, outline: hollowed } : [])
        }
        Wall { only: "left"; hollowed: [0.15,0.012, 0.15,0.165, 1.66,0.165, 1.69,0.135, 1.69,0.012] }
        Wall { only: "right"; holes: [[0.485,0.03, 0.485,0.17, 0.89,0.17, 0.89,0.03], [0.484,0.200, 0.484,0.230, 1.076,0.230, 1.076,0.200]] }
        Block { material: "engraved"; width: 0.003; middle: -0.012; bevel: 0; corners: [0.47,0.180, 1.09,0.245] } // the dark behind the handle's slot
        Strip { material: "nitrided"; width: 0.10; thickness: 0.018; round: 0.03; path: [0.11,0.258, 1.65,0.258, 1.726,0.226, 1.726,0.20] }
        Block { material: "nitrided"; bevel: 0.004; corners: [0.11,-0.05, 0.40,0.03] }
        // milled into its sides, and rivets
        Pressed { material: "nitrided"; y: -0.0895; line: [0.19,0.050, 0.42,0.050]; width: 0.024; out: -0.009; soft: 0.009; count: 3; step: "0,0,0.045" }
        Pressed { material: "nitrided"; y: 0.0805; bothSides: true; line: [1.19,0.217]; width: 0.024; out: 0.005; soft: 0.007; count: 3; step: "0.2,0,0" }
        Pressed { material: "nitrided"; y: 0.0805; bothSides: true; line: [0.155,0.217]; width: 0.024; out: 0.005; soft: 0.007; count: 2; step: "0.2,0,0" }
        // carrying handle with the rear sight
        Milled {
            material: "polymer"; nose: 100; corners: 0.045; bevel: 0.012; section: [0.062,0.24, 0.062,0.292, 0.047,0.312, 0.047,0.6]
            outline: [0.40,0.25, 0.425,0.290, 0.535,0.450, 0.600,0.487, 1.32,0.487, 1.40,0.465, 1.435,0.25]
            holes: [[0.565,0.300, 0.660,0.408, 0.700,0.418, 1.230,0.418, 1.270,0.395, 1.285,0.300]]
        }
        Extrusion { material: "anodised"; width: 0.014; middle: 0.047; bothSides: true; bevel: 0.003; round: 0.015
            outline: [1.215,0.425, 1.235,0.500, 1.255,0.524, 1.325,0.524, 1.345,0.500, 1.365,0.425] }
        Pin { material: "blued"; flutes: 22; depth: 0.003; bevel: 0.003; x: 1.288; z: 0.478; radius: 0.022; from: -0.078; to: -0.05 } // windage
        Lathe { axis: 0.485; bevel: 0.002; profile: [1.28,0.010, 1.28,0.022, 1.295,0.022, 1.295,0.010, 1.28,0.010] }
        Marking { text: "USAS-12"; x: 1.34; z: 0.108; y: -0.095; height: 0.026 }
        Marking { text: "12 GA. 2 3/4"; x: 1.34; z: 0.060; y: -0.095; height: 0.018 }
        Marking { text: "DAEWOO PRECISION INDUSTRIES"; x: 1.10; z: 0.06; y: 0.095; height: 0.020 }

        Node { // polymer round barrel and gas tube
            id: handguard; material: "polymer"
            Milled { // planed, with open vents, and grooves for the fingers; narrower toward its front
                thickness: 0.022; corners: 0.03; round: 0.020; bevel: 0.016
                section: [0.066,-0.01, 0.104,0.030, 0.115,0.070, 0.115,0.142, 0.107,0.154, 0.107,0.212, 0.064,0.283]
                outline: [0.098,0.282, -0.6,0.281, -1.16,0.272, -1.16,0.035, -1.08,0.018, -0.6,0.0, 0.03,-0.008, 0.098,0.005]
                holes: Array(6).fill(-0.04).map((x, i) => [x - 0.18 * i,0.168, x - 0.18 * i,0.202, x - 0.12 - 0.18 * i,0.202, x - 0.12 - 0.18 * i,0.168])
                grooves: [0.0,0.060, -1.03,0.060, 0.016, 0.0,0.088, -1.03,0.088, 0.016, 0.0,0.116, -1.03,0.116, 0.016]
            }
            // its floor
            Extrusion { width: 0.11; bevel: 0; outline: [0.095,0.018, 0.03,0.008, -0.6,0.014, -1.08,0.032, -1.155,0.048, -1.155,0.040, -1.08,0.022, -0.6,0.004,
                    0.03,-0.004, 0.095,0.009] }
            Extrusion { width: 0.15; bevel: 0.003; outline: [-1.150,0.05, -1.150,0.262, -1.164,0.262, -1.164,0.05] } // its cap
        }
        Node { id: unlocked; position: "0.525,0,0.10" } // where the carrier has drawn the rollers in
        PinHole { id: frontHole; position: "0.44,0,-0.075"; fitsWhen: lower.On }
        PinHole { id: rearHole; position: "1.62,0,-0.085"; fitsWhen: lower.On }
        Node { id: port; position: "0.90,-0.04,0.11"; angles: "50,340,0" } // shells fly along its z axis

        FoldingPart {
            id: dustCover; material: "nitrided"
            opensWhen: carrier.back > 0.1; apartOpen: true; snapsAt: 0.01 // only a finger shuts it, all the way
            position: "0.69,-0.092,0.018"; homeAngles: "0,0,0"; endAngles: "150,0,0"; sounds: "latchLight"
            Block { width: 0.016; middle: -0.096; bevel: 0.006; round: 0.015; corners: [0.475,0.018, 0.90,0.18] }
            Pressed { y: -0.104; outline: [0.64,0.105, 0.64,0.160, 0.735,0.160, 0.735,0.105]; out: 0.010; soft: 0.008 } // over its latch
            Block { width: 0.006; middle: -0.086; bevel: 0.002; round: 0.006; corners: [0.52,0.052, 0.855,0.066]; count: 3; step: "0,0,0.038" } // ribs within
            Rod { axis: 0.020; middle: -0.092; from: 0.455; to: 0.920; radius: 0.009 }
        }
        FoldingPart { // the handle's notch, into which it drops when it is drawn right back. A touch frees it
            id: notch; touchable: false; time: 0.02; sounds: "latchLight"
            opensWhen: handle.out > 0.97 && handle.held && handle.fingerHasMoved
            foldsWhen: handle.out < 0.97 || (handle.held && !handle.fingerHasMoved)
        }
        CockingHandle { // in its notch it holds the action open
            id: handle
            sprung: true; lockedWhen: !barrel.On
            keptBackWhen: notch.Open && !handle.held && barrel.On
            fittedAt: "0.50,-0.10,0.215"; captive: true; Stretch { name: "Drawn"; to: "1.025,-0.10,0.215"; time: 0.1 }
            Node { id: hook; position: "0.475,0,0.10" }
            Pin { x: 0.50; z: 0.215; bevel: 0.008; profile: [-0.07,0, -0.07,0.015, -0.12,0.015, -0.135,0.026, -0.20,0.028, -0.215,0.02, -0.215,0] }
            TouchBox { position: "0.50,-0.15,0.215"; size: "0.09,0.14,0.08" }
        }
    }

    SlidingPart { // grip, lock and magazine well
        id: lower; material: "nitrided"
        Pin { material: "engraved"; x: 0.44; z: -0.075; radius: 0.017; from: 0.07; to: 0.0835; bothSides: true; count: 2; step: "1.18,0,-0.01" } // screws
        tableAt: "-0.85,0,-0.90"; mass: 0.5
        fittedAt: "0.44,0,-0.05"; handAngles: "0,10,0"; seatRadius: 0.3
        Stretch { name: "Hanging"; turnsTo: "0,10,0"; letGo: Stretch.Home }
        Stretch { to: "0.46,0,-0.35" }
        leavesWhen: frontScrew.Off && rearScrew.Off
        soundHome: "latchHeavy"; soundFallDown: "fallPolymer"
        Moulded {
            hollow: -1; thickness: 0.014; round: 0.03
            outline: [0.385,-0.045, 1.70,-0.045, 1.725,-0.075, 1.70,-0.145, 0.985,-0.150, 0.935,-0.215, 0.40,-0.215]
            fields: [
                { y: 0.0815, edge: 0.014 },
                { out: 0.007, soft: 0.014, round: 0.02, outline: [0.30,-0.150, 1.00,-0.150, 1.00,-0.3, 0.30,-0.3] }, // stiffened round the magazine
                { out: -0.008, soft: 0.012, round: 0.03, outline: [1.120,-0.118, 1.120,-0.064, 1.500,-0.064, 1.500,-0.118] } ]
        }
        Block { width: 0.14; bevel: 0.006; corners: [0.95,-0.145, 1.70,-0.12] }
        Extrusion { // trigger guard
            material: "polymer"; width: 0.085; bevel: 0.014; round: 0.03
            outline: [0.955,-0.135, 0.968,-0.20, 0.975,-0.29, 1.01,-0.325, 1.27,-0.325, 1.335,-0.30, 1.36,-0.24, 1.35,-0.135]
            holes: [0.985,-0.146, 0.995,-0.21, 1.002,-0.275, 1.025,-0.298, 1.255,-0.298, 1.300,-0.275, 1.310,-0.21, 1.295,-0.146]
        }
        Loft { material: "polymer"; widths: [0.13, 0.165, 0.17, 0.165]; top: [1.630,-0.130, 1.595,-0.210, 1.679,-0.400, 1.763,-0.600]
            bottom: [1.300,-0.130, 1.345,-0.230, 1.380,-0.320, 1.359,-0.360, 1.424,-0.440, 1.492,-0.630] }
        // rough where the palm lies
        Pressed { material: "stippled"; y: 0.083; bothSides: true; out: 0.004; round: 0.03
            outline: [1.422,-0.300, 1.587,-0.260, 1.662,-0.420, 1.725,-0.575, 1.507,-0.590, 1.448,-0.430] }
        MagazineCatch {
            id: drumCatch
            lockedWhen: lower.Off && magazine.Off
            position: "0.93,0,-0.15"; swings: [100,80]; angles: "0,100,0"
            Strip { thickness: 0.018; path: [0.93,-0.12, 0.935,-0.20, 0.95,-0.25] }
            TouchBox { position: "0.945,0,-0.225"; size: "0.06,0.20,0.08" }
        }
        DrivenPlate { // the disconnector, which goes with the trigger
            by: trigger.pulled; when: !selector.Auto; at: "1.22,0.028,-0.06"; swings: [0,9] // whose cam then keeps it down
            width: 0.012; middle: 0.030; round: 0.008; outline: [1.11,0.005, 1.12,0.025, 1.14,0.02, 1.15,-0.03, 1.27,-0.055, 1.27,-0.075, 1.13,-0.055]
        }
        DrivenPlate { // the automatic sear: the carrier lets it down as it closes
            by: carrier.back; led: [0,1, 0.05,0]; at: "1.3,-0.03,0"; swings: [0,-10]
            width: 0.012; outline: [1.13,0.0, 1.13,0.022, 1.29,0.022, 1.34,0.045, 1.35,0.03, 1.32,0.0, 1.32,-0.07, 1.28,-0.07, 1.275,0.0, 1.16,0.005]
        }
        ShotgunLock {
            hammerX: 1.08; searX: 1.17; triggerX: 1.2
            carrierReachesWhen: lower.On; strikesWhen: barrel.On && bolt.On && striker.On
            sears: [
                Sear { state: Hammer.UntilLocked; at: 69; when: !carrier.Closed },
                Sear { state: Hammer.Disconnected; at: 73; when: (selector.Single || selector.Safe) && !trigger.reset }
            ]
        }
        ShotgunTrigger {
            id: trigger; material: "nitrided"; resets: 0.39
            lockedWhen: !lower.On
            pinX: 1.20; pinZ: -0.10
            blockedWhen: selector.Safe; disconnectsWhen: selector.Single && !carrier.Closed
        }
        ThumbLever {
            id: selector; material: "anodised"
            starts: "Auto" // an uncocked hammer keeps it off Safe
            lockedWhen: !lower.On
            x: 1.40; z: -0.09; wall: -0.0885; reach: 0.14; deep: 0.02
            Notch { name: "Safe"; at: 100; when: !hammer.Fallen }
            Notch { name: "Single"; at: 55 }
            Notch { name: "Auto"; at: 10 }
        }
    }
    Magazine {
        id: magazine; material: "polymer"
        tableAt: "0.9,0.1,-0.97"; tableAngles: "0,0,90"; handAngles: "0,0,90"; mass: 0.7
        fittedAt: "0.69,0,-0.30"; seatRadius: 0.3
        Stretch { to: "0.69,0,-0.56" }
        givesWay: 0.3; latches: drumCatch; fittedTo: lower
        soundHome: "drumIn"; soundUnlock: "magazineOutPolymer"
        Lathe { axis: -0.56; bevel: 0.012; profile: [0.412,0, 0.412,0.385, 0.420,0.412, 0.440,0.432, 0.470,0.441, 0.872,0.441, 0.890,0.433, 0.902,0.412,
                0.902,0.12, 0.908,0.10, 0.908,0] }
        Lathe { axis: -0.56; profile: [0.636,0.42, 0.636,0.452, 0.676,0.452, 0.676,0.42] } // the seam of its halves
        Lathe { axis: -0.56; flutes: 60; depth: 0.010; bevel: 0.012; profile: [0.700,0.40, 0.700,0.446, 0.842,0.446, 0.842,0.40] } // ribbed, for the hand
        Lathe { axis: -0.56; flutes: 60; depth: 0.010; bevel: 0.012; profile: [0.490,0.40, 0.490,0.446, 0.616,0.446, 0.616,0.40] }
        Lathe { axis: -0.56; profile: [0.440,0.42, 0.440,0.449, 0.470,0.449, 0.470,0.42] }
        Lathe { axis: -0.56; profile: [0.862,0.42, 0.862,0.449, 0.888,0.449, 0.888,0.42] }
        Lathe { axis: -0.56; bevel: 0.005; profile: [0.42,0.300, 0.404,0.300, 0.404,0.270, 0.42,0.270] } // stiffened in front, by two rings and eight spokes
        Lathe { axis: -0.56; bevel: 0.005; profile: [0.42,0.090, 0.397,0.090, 0.397,0] }
        component Spokes: Block { position: "0,0,-0.56"; width: 0.024; bevel: 0.006; corners: [0.400,-0.375, 0.42,0.375] }
        Spokes {} Spokes { angles: "45,0,0" } Spokes { angles: "90,0,0" } Spokes { angles: "135,0,0" }
        Block { width: 0.142; bevel: 0.01; round: 0.01; corners: [0.50,-0.24, 0.885,-0.045] } // neck
        // widens into the drum
        Loft { oval: [0.3]; round: 0.08; bevel: 0.004; widths: [0.146, 0.17, 0.30, 0.46]; top: [0.892,-0.13, 0.892,-0.30]; bottom: [0.493,-0.13, 0.493,-0.30] }
        PieceRod { id: rotor; at: "0.69,0,-0.56"; material: "polymer"; from: 0.53; to: 0.86; radius: 0.28 }
        PiecePlate { id: pusher; at: "0.69,0,-0.56"; material: "polymer"; width: 0.05; corners: [0.54,-0.28, 0.85,-0.15] }
        Piece { id: guide; position: "0.69,0,-0.56" }
        stack: DrumStack {
            id: rounds
            position: "0.86,0,-0.015" // base of the top shell, under the bolt's path
            capacity: 20; pitch: 0.115; outer: 0.36; inner: 0.36; middle: 0.545
        }
    }
    component LowerScrew: AnyHolePart { // either fits both holes
        holes: [frontHole, rearHole]; mass: 0.02; handAngles: "90,0,0"; tableAngles: "90,0,0"; seatRadius: 0.12
        sounds: "screw"
    }
    component ScrewNut: SlidingPart { // on the other side: it goes wherever its screw does, and drops off once that lies on the table
        id: nut
        property real x
        property real z
        mass: 0.01; soundFallDown: "fallSteelLight"
        fittedAt: Qt.vector3d(x, 0.085, z); Stretch { to: Qt.vector3d(nut.x, 0.50, nut.z); letGo: Stretch.Onward }
        Pin { x: nut.x; z: nut.z; profile: [0.070,0, 0.070,0.016, 0.080,0.024, 0.098,0.024, 0.098,0] }
    }
    LowerScrew {
        id: frontScrew
        tableAt: "1.8,-0.1,-0.9"; hole: frontHole; fittedAt: "0.44,0,-0.075"
        Stretch { to: "0.44,-0.28,-0.075"; turnsTo: "0,720,0"; byItself: true; time: 0.5 }
        ScrewHead { material: "nitrided"; x: 0.44; z: -0.075; wall: -0.081; r: 0.024; shank: 0.17 }
        TouchBox { position: "0.44,0,-0.075"; size: "0.10,0.20,0.10" }
    }
    Condition { id: frontScrewLies; when: frontScrew.Off && !frontScrew.held }
    ScrewNut {
        id: frontNut; x: 0.44; z: -0.075; tableAt: "1.9,-0.1,-0.9"
        fittedTo: frontScrew; handsTo: frontScrew; pressed: frontScrew.Sliding && frontScrew.out
        pushedOutWhen: frontScrewLies; pushedHomeWhen: !frontScrewLies; refitsWhen: !frontScrewLies
    }
    LowerScrew {
        id: rearScrew
        tableAt: "2.2,-0.1,-0.9"; hole: rearHole; fittedAt: "1.62,0,-0.085"
        Stretch { to: "1.62,-0.28,-0.085"; turnsTo: "0,720,0"; byItself: true; time: 0.5 }
        ScrewHead { material: "nitrided"; x: 1.62; z: -0.085; wall: -0.081; r: 0.024; shank: 0.17 }
    }
    Condition { id: rearScrewLies; when: rearScrew.Off && !rearScrew.held }
    ScrewNut {
        id: rearNut; x: 1.62; z: -0.085; tableAt: "2.3,-0.1,-0.9"
        fittedTo: rearScrew; handsTo: rearScrew; pressed: rearScrew.Sliding && rearScrew.out
        pushedOutWhen: rearScrewLies; pushedHomeWhen: !rearScrewLies; refitsWhen: !rearScrewLies
    }

    DrawnPart {
        id: barrel; material: "nitrided"
        tableAt: "1.7,0,0.95"; mass: 1.2
        fittedAt: "-0.8,0,0.10"; drawnTo: "-2.5,0,0.10"; seatRadius: 0.4
        leavesWhen: gasCap.Off && (carrier.Off || carrier.back > 0.09)
        closesWhen: carrier.Off || carrier.back > 0.09
        soundHome: "rodHome"
        Lathe { axis: 0.10; profile: [0.30,0.05, 0.30,0.073, 0.05,0.070, -0.5,0.062, -1.70,0.056, -1.70,0.064, -1.825,0.064, -1.825,0.046, -1.7,0.046] }
        Lathe { material: "steel"; axis: 0.10; profile: [0.56,0.058, 0.56,0.066, 0.30,0.068, 0.30,0.051] }
        // gas block
        Extrusion { material: "nitrided"; width: 0.08; bevel: 0.012; round: 0.015; outline: [-1.18,0.10, -1.18,0.27, -1.24,0.30, -1.32,0.30, -1.36,0.10] }
        Lathe { material: "engraved"; axis: 0.10; bevel: 0; profile: [-1.8265,0, -1.8265,0.046, -1.815,0.046] } // the bore
        Lathe { axis: 0.24; profile: [0.08,0.022, 0.08,0.030, -1.25,0.030, -1.25,0.022] } // gas tube
        DrivenRod { // its rod gives the carrier a push
            by: carrier.back; led: [0,0, 0.13,1]; when: barrel.On && carrier.On; at: "0.4,0,0.24"; slidesBy: "0.06,0,0"
            bevel: 0.003; profile: [-1.24,0, -1.24,0.021, -1.10,0.021, -1.10,0.015, 0.435,0.015, 0.435,0]
        }
        Extrusion { // front sight: an open triangle on the barrel, steep before and sloping behind, with the post between its ears
            material: "nitrided"; width: 0.062; bevel: 0.010; round: 0.008
            outline: [-1.150,0.145, -1.150,0.235, -1.262,0.478, -1.266,0.486, -1.318,0.486, -1.320,0.478, -1.344,0.260, -1.346,0.205, -1.368,0.185,
                -1.440,0.170,
                -1.440,0.145]
            holes: [-1.212,0.285, -1.316,0.285, -1.302,0.420, -1.276,0.420]
        }
        // its two rings round the barrel
        Lathe { material: "nitrided"; axis: 0.10; profile: [-1.17,0.060, -1.17,0.079, -1.22,0.079, -1.22,0.060]; count: 2; step: "-0.215,0,0" }
        Extrusion { material: "nitrided"; width: 0.012; bevel: 0.003; outline: [-1.284,0.47, -1.286,0.525, -1.298,0.525, -1.300,0.47] }
        Extrusion { material: "nitrided"; width: 0.010; middle: 0.026; bothSides: true; bevel: 0.003; round: 0.008
            outline: [-1.258,0.455, -1.270,0.530, -1.276,0.542, -1.308,0.542, -1.314,0.530, -1.326,0.455] }
    }
    SlidingPart {
        id: gasCap
        tableAt: "2.3,-0.04,-0.4"; mass: 0.05
        fittedAt: "-1.36,0,0.24"
        Stretch { name: "Unscrewing"; to: "-1.45,0,0.24"; turnsTo: "1080,0,0"; byItself: true; time: 0.5 }
        leavesWhen: !carrier.fliesBack; fitsWhen: barrel.On && stock.On
        sounds: "screw"
        Lathe { axis: 0.24; flutes: 12; profile: [-1.30,0, -1.30,0.022, -1.34,0.022, -1.34,0.036, -1.40,0.036, -1.41,0.028, -1.41,0] }
    }
    SlidingPart { // with recoil spring and buffer
        id: stock
        tableAt: "-2.8,0,-0.75"; mass: 0.6
        fittedAt: "2.0,0,0.05"; seatRadius: 0.6
        Stretch { name: "Drawn"; to: "2.10,0,0.05"; letGo: Stretch.Onward; staysWhen: carrier.Off || carrier.Closed } // by the pressed recoil spring
        Stretch { to: "2.60,0,0.05" }
        leavesWhen: gasCap.Off; fitsWhen: carrier.Off || carrier.back < 0.3
        sounds: "latchHeavy"; soundFallDown: "fallPolymer"
        Loft { // its comb is straight, as the recoil goes
            material: "polymer"; widths: [0.158, 0.166, 0.172, 0.172]; oval: [0.30, 0.42, 0.42]; round: 0.05; bevel: 0.008
            top: [1.745,0.232, 1.86,0.252, 2.905,0.250]; bottom: [1.745,-0.045, 1.88,-0.055, 2.860,-0.425]
        }
        // the receiver's end plate
        Loft { material: "nitrided"; widths: [0.140]; oval: [0.35]; bevel: 0.004; top: [1.735,0.222, 1.760,0.222]; bottom: [1.735,-0.038, 1.760,-0.038] }
        // rough only on its flats
        Pressed { material: "stippled"; y: 0.086; bothSides: true; out: -0.004; round: 0.05; outline: [1.96,-0.030, 1.96,0.185, 2.80,0.185, 2.775,-0.300] }
        SlingSwivel { material: "nitrided"; from: -0.006; to: 0.006; thickness: 0.012; x: 2.67; z: -0.345 }
        ScrewHead { x: 1.84; z: 0.14; wall: 0.083; r: 0.020 }
        Milled { material: "rubber"; nose: 100; corners: 0.016; round: 0.010; bevel: 0.010; section: [0.087,-0.44, 0.087,0.180, 0.050,0.258]
            outline: [2.895,0.255, 2.955,0.250, 2.972,0.225, 2.935,-0.415, 2.915,-0.432, 2.855,-0.425]; grooves: [2.935,0.16, 2.900,-0.39, 0.010] }
        Lathe { material: "steel"; axis: 0.10; profile: [1.75,0, 1.75,0.040, 1.62,0.040, 1.62,0.016, 1.30,0.016, 1.30,0] } // buffer on its guide
        Coil { by: !stock.Off && carrier.back; from: 1.14; to: 1.62; pressedTo: 1.44; axis: 0.10; radius: 0.030; wire: 0.009; turns: 18 }
    }

    HeavyCarrier {
        id: carrier; material: "steel"
        lockedWhen: carrier.On && !stock.Off && !barrel.Off
        tableAt: "-2.2,0,0.95"; mass: 0.5
        stroke: Way { from: "0.475,0,0.10"; to: "0.995,0,0.10" }
        rate: 360; thrownBackWhen: gasCap.On; sprungWhen: stock.On || stock.Drawn
        FrontStop { on: hook; when: handle.held || notch.Open }
        FrontStop { on: unlocked; when: barrel.Sliding } // a half-drawn barrel pushes it back there, and can so go home again
        fittedAt: "0.995,0,0.10"; seatRadius: 0.25; Stretch { to: "1.62,0,0.10" }
        freeWhen: stock.Off; fitsWhen: bolt.On && boltPin.On && firingPinRetainer.On && striker.On
        Block { width: 0.124; bevel: 0.03; round: 0.012; corners: [0.60,0.035, 1.05,0.175] }
        SideGroove { y: 0.062; line: [0.65,0.130, 1.01,0.130] }
        SideGroove { y: 0.062; line: [0.65,0.083, 0.90,0.083] }
        Pin { material: "engraved"; x: 0.98; z: 0.075; radius: 0.018; from: -0.0625; to: 0 } // the hole of the firing pin's retainer
        // takes the gas's push
        Extrusion { material: "nitrided"; width: 0.04; bevel: 0.006; outline: [0.44,0.20, 0.44,0.235, 0.78,0.235, 0.82,0.17, 0.70,0.17, 0.68,0.20] }
    }
    BoltInCarrier { // locked by two rollers
        id: bolt
        fittedTo: carrier
        tableAt: "-1.65,0,0.95"; mass: 0.15
        led: [0,0, 0.087,1]
        fittedAt: "0.55,0,0.10"; givesWay: 0.9
        Stretch { name: "Unlocked"; to: "0.505,0,0.10" }
        Stretch { to: "0.31,0,0.10" }
        freeWhen: carrier.Off && boltPin.Off
        Lathe { material: "steel"; axis: 0.10; profile: [0.475,0.012, 0.475,0.054, 0.58,0.054, 0.58,0.044, 0.82,0.044, 0.82,0.012] }
        DrivenPlate { by: carrier.back; led: [0,0, 0.09,1]; at: "0.545,0.05,0.1"; slidesBy: "0,-0.014,0"; width: 0.04; bevel: 0.014
            corners: [0.525,0.065, 0.565,0.135] }
        DrivenPlate { by: carrier.back; led: [0,0, 0.09,1]; at: "0.545,-0.05,0.1"; slidesBy: "0,0.014,0"; width: 0.04; bevel: 0.014
            corners: [0.525,0.065, 0.565,0.135] }
        TopExtractor { id: extractor; pivot: "0.58,0,0.14"; face: 0.475; swings: [0,4] }
    }
    DrawnPart { // holds the bolt
        id: boltPin
        fittedTo: carrier
        tableAt: "-2.3,-0.1,1.35"; mass: 0.02
        fittedAt: "0.70,0,0.12"; drawnTo: "0.70,0,0.42"; byItself: true
        freeWhen: carrier.Off && (striker.Off || striker.Sprung); fitsWhen: bolt.On
        soundIn: "pinIn"; soundOut: "pinOut"
        Block { width: 0.04; bevel: 0.008; corners: [0.68,0.05, 0.72,0.190] }
        TouchBox { position: "0.70,0,0.15"; size: "0.20,0.20,0.16" }
    }
    SlidingPart {
        id: striker
        fittedTo: carrier
        tableAt: "-3.45,-0.05,0.95"; mass: 0.03
        fittedAt: "0.85,0,0.10"
        Stretch { name: "Sprung"; to: "0.97,0,0.10"; letGo: Stretch.OuterEnd; time: 0.1 }
        Stretch { to: "1.50,0,0.10" }
        freeWhen: carrier.Off; leavesWhen: firingPinRetainer.Off
        // by its spring; the pin presses it in
        pushedOutWhen: firingPinRetainer.Off && !firingPinRetainer.held; pushedHomeWhen: firingPinRetainer.held || !firingPinRetainer.Off
        Spring { from: 0.94; to: 0.72; axis: 0.10; radius: 0.016; wire: 0.005; turns: 12; pressedBy: collar }
        FiringPin {
            id: firingPin; at: "1.065,0,0.10"; slidesBy: "-0.017,0,0"
            profile: [0.49,0, 0.49,0.007, 0.60,0.009, 0.94,0.010, 0.94,0.020, 1.055,0.020, 1.065,0.012, 1.065,0]
            Node { id: collar; position: "0.94,0,0.10" }
        }
        TouchBox { position: "1.08,0,0.10"; size: "0.26,0.14,0.18" }
    }
    LoosePin { // keeps the striker in
        id: firingPinRetainer; material: "nitrided"; x: 0.98; z: 0.075; r: 0.014; half: -0.055
        fittedTo: carrier; tableAt: "-2.75,-0.1,1.35"
        freeWhen: carrier.Off; fitsWhen: striker.On || striker.Sprung
    }

    Cases { flyOutForce: 3.5; maxRandomForce: 0.8 }
    ShellShot { muzzle: "-1.825,0,0.10" }
    Feed {
        id: feed; face: "0.475,0,0.10"
        ramp: "0.74,0,0.03"; ejectsAt: 0.875; rampAngle: "0,8,0"; muzzleSpeed: 500; reachesRoundsWhen: lower.On
    }
    AmmoBox { position: "2.4,-0.07,-1.55" }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: handle }
            Step { brings: gasCap.Off && stock.Off }
            Step { name: "carrier apart"; brings: carrier.Off && firingPinRetainer.Off && striker.Off && boltPin.Off && bolt.Off
                ignores: [barrel, frontScrew, rearScrew]; through: receiver }
            Step { name: "barrel and lower off"; brings: frontScrew.Off && rearScrew.Off && lower.Off && barrel.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { name: "barrel and lower on"; brings: barrel.On && lower.On && frontScrew.On && rearScrew.On }
            Step { name: "carrier in"; brings: bolt.On && boltPin.On && striker.On && firingPinRetainer.On && carrier.On }
            Step { brings: stock.On && gasCap.On; shows: [carrier, stock, gasCap] }
            Step { brings: magazine.On }
        }
        // the butt does not go on before the carrier is forward, which nothing pushes there but a finger
        SeeThrough { when: !gun.firing && !carrier.Off && carrier.back > 0.29 && (stock.Off || stock.Sliding); edges: receiver }
        SeeThrough { level: 1; glass: [receiver]; edges: [handguard, magazine, lower] }
        SeeThrough { level: 2; edges: [stock, barrel, carrier, handle, bolt, dustCover] }
    }
}
