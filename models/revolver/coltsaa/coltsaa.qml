import Armourer

// 275 mm from muzzle (x -1.40) to butt; 1 unit is 100 mm. The bore lies at z 0, the barrel ends at x 0, the cylinder's
// axis lies at z -0.14. It lies on its left side: its gate is on the right.
ModelScene {
    cartridge: "45 Colt"; mmPerUnit: 100

    RootDetail {
        id: frame; material: "casehardened"
        position: "-0.05,0.08,0.42"
        showsRightSide: true
        Milled { // one forging round its window, with a straight underside; the strap's edges are milled off
            nose: 100; corners: 0.014; bevel: 0.006; round: 0.014; section: [0.070,-0.426, 0.085,-0.402, 0.085,0.052, 0.074,0.094, 0.046,0.118]
            outline: [-0.130,0.116, 0.500,0.118, 0.528,0.096, 0.550,0.055, 0.588,0.010, 0.645,-0.026, 0.715,-0.055, 0.748,-0.072, 0.775,-0.092, 0.789,-0.119,
                0.795,-0.150, 0.795,-0.186, 0.790,-0.225, 0.779,-0.266, 0.765,-0.305, 0.748,-0.340, 0.728,-0.372, 0.685,-0.425, 0.060,-0.425, -0.005,-0.415,
                -0.034,-0.403, -0.060,-0.385, -0.082,-0.362, -0.100,-0.335, -0.113,-0.304, -0.122,-0.270, -0.130,-0.195]
            holes: [[0.004,-0.340, 0.004,0.060, 0.446,0.060, 0.446,-0.340]] // its edges hug the cylinder, which bulges over them
        }
        Lathe { bevel: 0; profile: [-0.131,0.05, -0.131,0.107, -0.127,0.109, 0.003,0.107, 0.003,0.05] } // swells out round the barrel's root
        // the shield swells out behind the cylinder: whole on the left, on the right it leaves room for the gate
        Loft { position: "0,0.07,0"; widths: [0.03, 0.188, 0.256, 0.276, 0.256, 0.188, 0.03]; oval: [1]; widest: 0; bevel: 0.004
            top: [0.480,0.050, 0.540,-0.005, 0.577,-0.070, 0.590,-0.140, 0.577,-0.210, 0.540,-0.275, 0.480,-0.330]; bottom: [0.436,0.050, 0.436,-0.330] }
        Loft { position: "0,-0.085,0"; widths: [0.234, 0.198, 0.134, 0.03]; oval: [1]; widest: 0; bevel: 0.002
            top: [0.580,-0.191, 0.564,-0.238, 0.530,-0.287, 0.480,-0.330]; bottom: [0.436,-0.191, 0.436,-0.330] }
        Loft { position: "0,-0.06,0"; widths: [0.04, 0.120, 0.178]; oval: [1]; widest: 0; bevel: 0.002; top: [0.470,0.058, 0.512,0.032, 0.538,0.005]
            bottom: [0.436,0.058, 0.436,0.005] }
        Moulded { // the guard's plate lies along the frame; its bow and the front strap's root grow out of that
            material: "royalblue"; whole: true; round: 0.02
            outline: [
                -0.052,-0.392, -0.020,-0.432, 0.030,-0.455, 0.078,-0.460, 0.084,-0.485, 0.090,-0.545, 0.106,-0.597, 0.132,-0.642, 0.171,-0.678, 0.218,-0.703,
                0.270,-0.716, 0.326,-0.720, 0.377,-0.718, 0.425,-0.708, 0.470,-0.692, 0.509,-0.669, 0.545,-0.640, 0.575,-0.607, 0.600,-0.570,
                0.622,-0.541, 0.650,-0.524, 0.682,-0.522, 0.714,-0.534, 0.744,-0.560, 0.772,-0.600, 0.815,-0.610, 0.800,-0.392]
            holes: [0.120,-0.457, 0.120,-0.500, 0.124,-0.540, 0.138,-0.584, 0.162,-0.625, 0.194,-0.654, 0.234,-0.674, 0.280,-0.686, 0.326,-0.689, 0.372,-0.687,
                0.415,-0.678, 0.455,-0.664, 0.491,-0.643, 0.523,-0.616, 0.550,-0.586, 0.572,-0.552, 0.588,-0.515, 0.600,-0.480, 0.602,-0.457]
            fields: [
                { y: 0.081, edge: 0.008 },
                { y: 0.078, edge: 0.012, soft: 0.10, outline: [0.55,-0.520, 1,-0.520, 1,-1, 0.55,-1] },
                { y: 0.052, edge: 0.013, soft: 0.09, outline: [0,-0.490, 0.578,-0.490, 0.590,-0.56, 0.60,-1, 0,-1] } ]
        }
        component StrapScrew: Node { // from below: they hold guard and straps
            Lathe { material: "engraved"; bevel: 0; profile: [-0.01,0, -0.01,0.025, 0.0006,0.025, 0.0006,0] }
            Lathe { material: "royalblue"; profile: [-0.01,0, -0.01,0.022, 0.004,0.022, 0.004,0] }
            Block { material: "engraved"; width: 0.007; bevel: 0; corners: [0,-0.020, 0.0046,0.020] }
        }
        StrapScrew { position: "0.036,0,-0.4565"; angles: "0,86,0" }
        StrapScrew { position: "0.975,0,-1.1135"; angles: "0,76,0" }
        component FrameScrew: Node { // from side to side, with a head on both
            id: screw
            property real x
            property real z: -0.380
            property real r
            ScrewHead { material: "royalblue"; x: screw.x; z: screw.z; r: screw.r; wall: 0.085; shank: 0.085; tall: 0.010 }
            ScrewHead { material: "royalblue"; x: screw.x; z: screw.z; r: screw.r; wall: -0.085; shank: 0.085; tall: 0.010 }
        }
        FrameScrew { x: 0.40; r: 0.024 } // the trigger's screw
        FrameScrew { x: 0.20; r: 0.020 } // the stop's screw
        FrameScrew { x: 0.61; z: -0.32; r: 0.029 } // the hammer's screw
        Marking { text: "PAT. SEPT. 19. 1871"; x: 0.665; z: -0.215; y: 0.0855; height: 0.012; material: "engraved" }
        Block { material: "engraved"; width: 0.018; bevel: 0.001; corners: [0.10,0.112, 0.50,0.1185] } // the groove that serves as rear sight
        // the mainspring, a single leaf
        LeafSpring { by: hammer.back; bends: 5; width: 0.06; thickness: 0.016; round: 0.2
            path: [1.220,-0.990, 1.115,-0.800, 0.930,-0.520, 0.762,-0.345, 0.690,-0.327] }
        // a split leaf: this arm for the trigger
        LeafSpring { by: trigger.pulled; bends: 3; width: 0.024; middle: 0.016; path: [0.08,-0.432, 0.2,-0.436, 0.345,-0.441] }
        // the other arm for the bolt
        LeafSpring { by: hammer.back; led: [0.05,0, 0.15,1, 0.75,1, 0.85,0]; bends: 3; width: 0.024; middle: -0.016
            path: [0.08,-0.432, 0.2,-0.436, 0.345,-0.441] }
        Lathe { axis: -0.0967; middle: -0.1331; bevel: 0.006; profile: [-0.131,0, -0.131,0.047, 0.003,0.046, 0.003,0] } // the ejector's spring ends in it
        // throws the ejector rod forward again
        Spring { axis: -0.0967; middle: -0.1331; from: -1.125; to: -0.01; radius: 0.026; wire: 0.006; turns: 16; pressedBy: rodCollar }
        // the hand, which turns the cylinder as the hammer is drawn
        DrivenPlate { by: hammer.back; at: "0.5,-0.03,-0.33"; slidesBy: "0,0,0.08"; outline: [0.56,-0.36, 0.50,-0.25, 0.455,-0.22, 0.475,-0.25, 0.53,-0.37] }
        DrivenPlate { // the bolt that stops it: drawn in while the hammer is on its way
            id: cylinderStop; by: hammer.back; led: [0.05,0, 0.15,1, 0.75,1, 0.85,0]; at: "0.2,0,-0.42"; swings: [20,10]
            width: 0.04; outline: [0.10,-0.43, 0.10,-0.366, 0.13,-0.366, 0.14,-0.405, 0.42,-0.415, 0.42,-0.44]
        }
        Loft { // the straps run round a handle like a plough's
            id: straps
            material: "royalblue"; widths: [0.150, 0.156, 0.158, 0.164, 0.176]; oval: [0.16]; bevel: 0.008
            readonly property list<real> back: [0.770,-0.085, 0.842,-0.100, 0.904,-0.142, 0.957,-0.214, 1.004,-0.320, 1.051,-0.455, 1.107,-0.615, 1.180,-0.775,
                1.268,-0.900, 1.334,-0.964, 1.350,-0.996, 1.322,-1.030]
            readonly property list<real> front: [0.700,-0.515, 0.743,-0.560, 0.788,-0.625, 0.829,-0.710, 0.861,-0.800, 0.881,-0.885, 0.886,-0.970,
                0.873,-1.050, 0.862,-1.106, 0.884,-1.134]
            top: back; bottom: front
        }
        Loft { // of one piece, it swells out between them, and is flush with their edges
            id: wood
            material: "wood"; widths: [0.160, 0.212, 0.240, 0.252, 0.262, 0.276, 0.262]; oval: [0.45, 0.6, 0.66, 0.68, 0.66, 0.62, 0.6]; bevel: 0.035
            top: [0.755,-0.098, 0.836,-0.108, 0.896,-0.149, 0.949,-0.219, 0.996,-0.324, 1.043,-0.459, 1.099,-0.619, 1.172,-0.780, 1.258,-0.905, 1.316,-0.966,
                1.326,-0.986, 1.306,-1.012]
            bottom: [0.688,-0.500, 0.752,-0.556, 0.797,-0.621, 0.838,-0.707, 0.870,-0.798, 0.890,-0.884, 0.895,-0.970, 0.883,-1.050, 0.878,-1.092, 0.896,-1.114]
        }
        Node {
            id: barrel; material: "royalblue"
            Lathe { profile: [0,0.058, 0,0.085, -0.10,0.100, -0.13,0.1060, -1.388,0.0885, -1.40,0.082, -1.40,0.058] }
            // front sight
            Extrusion { width: 0.020; bevel: 0.002
                outline: [-1.353,0.075, -1.353,0.088, -1.340,0.115, -1.320,0.136, -1.294,0.149, -1.265,0.154, -1.236,0.149, -1.210,0.136, -1.190,0.115,
                    -1.177,0.088, -1.177,0.075] }
            Marking { angles: "90,-0.8,0"; text: "COLT'S PT. F.A. MFG. CO. HARTFORD CT. U.S.A."; x: -0.65; z: 0; y: 0.1074; height: 0.018
                material: "engraved" }
        }
        Node {
            id: barrelTube; material: "royalblue" // houses the ejector rod
            Rod { material: "engraved"; axis: -0.1259; middle: -0.1666; from: -0.16; to: -1.165; radius: 0.008 } // the slot in which the rod's head slides
            Lathe { axis: -0.0967; middle: -0.1331; profile: [-0.132,0.030, -0.132,0.050, -1.225,0.050, -1.245,0.042, -1.245,0.030] }
            Block { width: 0.05; middle: -0.10; bevel: 0.01; corners: [-1.10,-0.08, -1.02,-0.045] }
            ScrewHead { x: -1.06; z: -0.0967; wall: -0.180; r: 0.019; shank: 0.02; tall: 0.005 }
        }
    }

    FoldingPart { // the loading gate, hinged along its lower edge
        id: gate; material: "casehardened"
        position: "0.50,-0.175,-0.195"; homeAngles: "0,0,0"; endAngles: "100,0,0"; apartOpen: true
        lockedWhen: rod.held || rounds.Moving || cylinder.Rolling
        Loft { position: "0,-0.142,0"; widths: [0.030, 0.078, 0.118, 0.130, 0.118]; oval: [1]; widest: 0; bevel: 0.002
            top: [0.536,0.004, 0.560,-0.042, 0.572,-0.090, 0.576,-0.140, 0.570,-0.190]; bottom: [0.438,0.004, 0.438,-0.190] }
        // for the thumb
        Loft { position: "0,-0.172,0"; widths: [0.030, 0.048, 0.054, 0.048, 0.030]; oval: [0.7]; round: 0.3; bevel: 0.010
            top: [0.520,0.014, 0.545,-0.010, 0.553,-0.034, 0.545,-0.056, 0.524,-0.076]; bottom: [0.462,0.014, 0.462,-0.076] }
    }
    SlidingPart { // the ejector rod: its head is turned out, then it goes back through the chamber behind the gate
        id: rod
        captive: true
        fittedAt: "-0.20,-0.1331,-0.0967"
        Stretch { name: "Turned"; turnsTo: "50,0,0"; byItself: true; time: 0.12 }
        Stretch { name: "Sliding"; to: "-0.02,-0.1331,-0.0967"; letGo: Stretch.Home }
        Stretch { name: "Through"; to: "0.02,-0.1331,-0.0967"; when: cylinder.Off || rounds.atGate; time: 0.01; letGo: Stretch.Home }
        // with the gate shut, only to the live round behind it, or else to the gate
        Stretch { name: "Inside"; to: "0.415,-0.1331,-0.0967"; when: gate.Open || cylinder.Off || !rounds.liveAtGate; time: 0.07; letGo: Stretch.Home }
        Stretch { name: "Out"; to: "0.785,-0.1331,-0.0967"; fingerWay: "0.2,0,0"; when: gate.Open; time: 0.06; letGo: Stretch.Home }
        soundHome: "rodHome"; soundUnlock: "rodOut"
        Rod { material: "steel"; axis: -0.0967; middle: -0.1331; from: -0.20; to: -1.17; radius: 0.022 }
        Lathe { axis: -0.0967; middle: -0.1331; profile: [-1.13,0.02, -1.13,0.030, -1.17,0.030, -1.17,0.02] }
        // its head, beside the barrel
        Extrusion { width: 0.045; middle: -0.195; bevel: 0.012; round: 0.02
            outline: [-1.190,-0.118, -1.190,-0.074, -1.130,-0.074, -1.115,-0.0967, -1.130,-0.118] }
        Block { width: 0.05; middle: -0.165; bevel: 0.006; corners: [-1.17,-0.108, -1.14,-0.085] }
        TouchBox { position: "-1.15,-0.19,-0.10"; size: "0.14,0.12,0.12" }
        Node { id: rodCollar; position: "-1.125,-0.1331,-0.0967" }
        Node { id: rodTip; position: "-0.20,-0.1331,-0.0967" }
    }
    Driven { // what it strikes at the end of its way: a round, the shut gate, the frame
        by: rod.held && rod.out > 0.99 && (rod.Through || rod.Inside || rod.Out); led: [0,0, 1,1]; ledBack: [0,0, 1,1]; soundBack: "latchHeavy"
    }
    SlidingPart { // the pin on which the cylinder turns
        id: cylinderPin; material: "steel"
        mass: 0.03; seatRadius: 0.4
        fittedAt: "0,0,-0.14"
        Stretch { name: "Unlocked"; to: "-0.43,0,-0.14"; fingerWay: "-0.3,0,0" }
        Stretch { name: "Free"; to: "-0.57,0,-0.14" } // out of the cylinder, its tip still in the frame
        leavesWhen: cylinderPinLock.pressed; fitsWhen: !cylinder.Rolling; closesWhen: !cylinder.Rolling
        soundOut: "pinOut"; soundIn: "soundIn1"; soundHome: "pinIn"
        Rod { axis: -0.14; from: 0.43; to: -0.135; radius: 0.030 }
        Lathe { axis: -0.14; flutes: 16; profile: [-0.132,0.02, -0.132,0.040, -0.245,0.040, -0.262,0.032, -0.262,0] }
    }
    Condition { id: pinDrawn; when: cylinderPin.Free || cylinderPin.Off } // out of the cylinder
    Release { // the catch across the frame: pressed in, it lets the pin go
        id: cylinderPinLock; handsTo: cylinderPin
        lockedWhen: cylinderPin.Off
        position: "-0.07,-0.105,-0.195"; slidesTo: "-0.07,-0.080,-0.195"
        soundPressed: "latchLight"; staysInWhen: cylinderPin.Unlocked // the pin's flank holds it there, until its groove comes back
        Pin { x: -0.07; z: -0.195; bevel: 0.005; radius: 0.026; from: -0.122; to: -0.05 }
        TouchBox { position: "-0.07,0,-0.195"; size: "0.15,0.30,0.17" }
    }

    Trigger {
        id: trigger; material: "royalblue"
        position: "0.40,0,-0.435"; swings: [100,74]
        pushedBack: hammer.cockedFraction; pushedFraction: 0.54; pullsFromThere: true
        blockedWhen: (hammer.Notched || hammer.Safe) && !hammer.held; blockedFraction: 0.12 // its nose stands in the hammer's notch
        Extrusion { width: 0.05; bevel: 0.016; round: 0.02
            outline: [0.355,-0.420, 0.400,-0.387, 0.450,-0.405, 0.467,-0.473, 0.465,-0.525, 0.450,-0.574, 0.418,-0.615, 0.382,-0.640, 0.360,-0.634,
                0.368,-0.618, 0.394,-0.594, 0.406,-0.558, 0.402,-0.518] }
        // its nose stands in the hammer's notches
        Extrusion { material: "steel"; width: 0.036; bevel: 0.003
            outline: [0.365,-0.425, 0.416,-0.386, 0.480,-0.350, 0.510,-0.342, 0.516,-0.350, 0.493,-0.378, 0.456,-0.437, 0.411,-0.472] }
    }
    Cylinder {
        id: cylinder; material: "royalblue"
        seatRadius: 0.25; mass: 0.25; grip: 0.21
        fittedAt: "0,0,-0.14"; rolls: true
        Stretch { name: "Rolling"; to: "0,-0.45,-0.14"; byItself: true; time: 0.28 } // out of its window, as long as a finger holds it
        hand: hammer.back; led: [0.12,0, 0.30,0.2, 0.84,1]
        turnsWhen: hammer.Notched && !pinDrawn && !rod.held && !rounds.Moving
        freeWhen: pinDrawn && gate.Open && !rod.held; leavesWhen: !rounds.Moving
        soundFallDown: "fallSteelHeavy"; soundOut: "soundOut3"; soundIn: "soundIn1"
        FlutedCylinder { axis: -0.14; from: 0.001; to: 0.429; radius: 0.211; bevel: 0.007; hole: 0.042; fraction: 0.54; depth: 0.038; fluteEnd: 0.280 }
        StopNotches { axis: -0.14; radius: 0.211; x: 0.345; turned: 12 }
        Lathe { material: "steel"; axis: -0.14; flutes: 6; depth: 0.02; profile: [0.41,0.035, 0.41,0.070, 0.434,0.070, 0.434,0.035] } // ratchet
        Chambers {
            id: rounds
            position: "0.43,0,-0.14"
            count: 6; radius: 0.14; travel: 0.42; startsLoaded: [5]; firingEmpty: [0]
            passWhen: gate.Open && cylinder.On; gateAt: 72; rod: rodTip
            rodStopsWhen: rod.Sliding && rod.out > 0.99 && !rounds.atGate
            inLineWhen: cylinder.On
            sparesAt: "1.75,-0.05,-0.25"; sparesStep: "0,0,-0.15"; seatRadius: 0.11
            bore: Component { Node { Lathe { material: "engraved"; bevel: 0; profile: [-0.4305,0, -0.4305,0.057, -0.0005,0.065, -0.0005,0] } } }
            muzzleSpeed: 300; dropsLive: 2.6; dropsFired: 3 // clear of the frame
        }
    }
    Hammer { // single action: only a thumb draws it, past two notches to the third
        id: hammer; material: "steel"
        position: "0.61,0,-0.32"; swings: [20,76]
        apart: Hammer.Notched
        blocked: rod.held || rounds.Moving || (pinDrawn && cylinder.On)
        Sear { state: Hammer.Safe; at: 28; when: !trigger.trips; sound: "latchLight" } // off the primer
        Sear { state: Hammer.Notched; at: 37; when: !trigger.trips; sound: "latchLight" } // half-cocked: the cylinder is free
        Sear { state: Hammer.Cocked; at: 70; when: !trigger.trips }
        Extrusion {
            material: "casehardened"; width: 0.084; bevel: 0.012; round: 0.012
            outline: [0.548,-0.379, 0.534,-0.250, 0.541,-0.057, 0.528,0.040, 0.529,0.096, 0.535,0.114, 0.548,0.125, 0.568,0.129, 0.600,0.126, 0.635,0.121,
                0.670,0.119, 0.705,0.121, 0.740,0.129, 0.775,0.142, 0.805,0.158,
                      0.812,0.116, 0.775,0.098, 0.738,0.078, 0.708,0.054, 0.686,0.022, 0.674,-0.016, 0.672,-0.060, 0.682,-0.110, 0.695,-0.186, 0.675,-0.351]
        }
        Extrusion { // its foot, with the three notches: safe, half cock, full cock
            width: 0.060; bevel: 0.002
            outline: [0.579,-0.235, 0.523,-0.270, 0.518,-0.350, 0.498,-0.357, 0.518,-0.355, 0.499,-0.370, 0.519,-0.366, 0.524,-0.391, 0.530,-0.404,
                0.520,-0.421,
                0.536,-0.411, 0.578,-0.420, 0.626,-0.409, 0.665,-0.385]
        }
        HammerSpur { finish: "casehardened"; line: [0.700,0.126, 0.735,0.131, 0.770,0.144, 0.805,0.161, 0.840,0.180, 0.870,0.192, 0.890,0.195]; thick: 0.052
            lean: 0.014; wide: 0.110 }
        Lathe { position: "0.565,0,-0.005"; bevel: 0.002; profile: [0,0.018, -0.07,0.012, -0.11,0.006, -0.115,0] } // the firing pin is fixed in it
    }

    Flash { id: flash; soundDefault: "shotRevolver"; bare: Particles { size: 0.9; smoke: 2 } }
    FlyingBullet { id: bullet; from: "-0.05,0,0"; to: "-1.40,0,0" }
    AmmoBox { id: ammoBox; position: "1.65,-0.07,1.2" }

    GameController {
        TakeApart {
            still: rounds.Empty
            Step { name: "unloaded"; reaches: rounds.Empty; judgedWhen: !bullet.Unfired; shows: [hammer, gate, cylinder, rod]; through: barrelTube }
            Step { brings: cylinderPin.Off; shows: [cylinderPinLock, cylinderPin] }
            Step { brings: cylinder.Off; still: gate.Open }
        }
        PutTogether {
            Step { brings: cylinder.On }
            Step { brings: cylinderPin.On && gate.Folded }
        }
        SeeThrough { level: 1; glass: [wood, barrelTube]; edges: frame }
        SeeThrough { level: 2; edges: [wood, barrelTube, barrel, cylinder] }
    }
}
