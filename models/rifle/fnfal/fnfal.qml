import Armourer

// 1090 mm from muzzle (x -3.45) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.50. It breaks open on a
// hinge behind the magazine, and the action slides out to the rear.
ModelScene {
    cartridge: "7.62x51"
    RootDetail {
        id: receiver; material: "lacquered"
        centredAt: -0.7
        Node { // milled from one block
            id: body
            Milled { // thick round the magazine, milled thinner above it, with a rail for the handle; its lower edge rises to the rear
                nose: -10; thickness: 0.022; corners: 0.015; bevel: 0.004; port: [-0.42,0.01,-0.05]
                section: [0.104,-0.205, 0.112,-0.192, 0.112,-0.140, 0.086,-0.112, 0.086,0.016, 0.108,0.030, 0.108,0.072, 0.082,0.090, 0.082,0.20]
                outline: [-0.68,-0.10, -0.68,0.095, 0.695,0.095, 0.695,0.008, 0.05,-0.124, 0.05,-0.20, -0.55,-0.20, -0.61,-0.10]
            }
            Block { width: 0.19; bevel: 0.006; round: 0.015; corners: [-0.70,-0.09, -0.56,0.162] }
            Strip { width: 0.17; thickness: 0.02; round: 0; path: [-0.56,-0.09, -0.545,-0.195] }
        }
        Block { material: "engraved"; width: 0.004; middle: 0.1072; bevel: 0; round: 0.009; corners: [-0.50,0.042, 0.12,0.062] } // the handle's slot
        Marking { text: "FABRIQUE NATIONALE D'ARMES DE GUERRE"; x: 0.02; z: -0.014; y: 0.087; height: 0.015 }
        Marking { text: "HERSTAL  BELGIQUE"; x: 0.02; z: -0.040; y: 0.087; height: 0.015 }
        Marking { text: "CAL. 7,62"; x: -0.30; z: -0.170; y: 0.113; height: 0.018 }
        Node {
            id: barrel; material: "lacquered"
            Lathe { profile: [-0.51,0.034, -0.51,0.068, -0.85,0.066, -0.90,0.052, -2.02,0.046, -3.12,0.040, -3.12,0.020] }
            // flash hider, long enough for rifle grenades
            Lathe { profile: [-3.06,0.020, -3.06,0.046, -3.10,0.055, -3.45,0.055, -3.45,0.032] }
            Lathe { profile: [-3.13,0.050, -3.13,0.060, -3.15,0.060, -3.15,0.050] }
            Block { material: "engraved"; width: 0.1105; bevel: 0.001; round: 0.008; corners: [-3.43,-0.010, -3.30,0.010] }
            Block { material: "engraved"; width: 0.088; bevel: 0.001; round: 0.006; corners: [-3.43,0.034, -3.30,0.044]; count: 2; step: "0,0,-0.078" }
            // gas block with the front sight between its ears
            TwinRing { from: -2.25; to: -2.035; low: [0, 0.062]; high: [0.12, 0.058]; web: 0.042 }
            Rod { material: "engraved"; axis: 0.12; bevel: 0; from: -2.2505; to: -2.245; radius: 0.034 } // the plug goes in here
            EaredSight { x: -2.13; low: 0.14; foot: 0.176; top: 0.292; wide: 0.042; half: 0.036; spread: 7 }
            SlingSwivel { x: -2.14; z: -0.05; drop: 0.10 }
        }
        Node {
            id: gasTube; material: "lacquered"
            Lathe { axis: 0.12; profile: [-0.66,0.036, -0.66,0.046, -2.05,0.046, -2.05,0.036] }
        }
        Node {
            id: handguard
            Loft {
                material: "wood"; oval: [0.6, 0.8, 0.75]; widest: 0.72; widths: [0.185, 0.22, 0.21]; round: 0.08; top: [-2.02,0.125, -0.696,0.125]
                bottom: [-2.02,-0.105, -1.85,-0.130, -1.0,-0.152, -0.696,-0.145]
                holes: [[-1.88,0.012, -1.88,0.045, -1.62,0.045, -1.62,0.012], [-1.52,0.012, -1.52,0.045, -1.26,0.045, -1.26,0.012],
                    [-1.16,0.012, -1.16,0.045, -0.90,0.045, -0.90,0.012]]
            }
        }
        Node { id: port; position: "-0.20,-0.10,0.05"; angles: "60,0,0" }

        CockingHandle { // the action runs without it
            id: handle
            fittedAt: "-0.47,0.11,0.06"; captive: true; Stretch { name: "Drawn"; to: "0.08,0.11,0.06"; time: 0.1 }
            Node { id: hook; position: "-0.33,0,0.06" }
            Pin { x: -0.47; z: 0.06; bevel: 0.008; profile: [0.095,0, 0.095,0.022, 0.13,0.018, 0.15,0.028, 0.21,0.03, 0.22,0.022, 0.22,0] }
            TouchBox { position: "-0.47,0.16,0.06"; size: "0.12,0.12,0.12" }
        }
        PaddleCatch { id: magazineCatch; handsTo: magazine; handsWhen: !magazine.Off; x: -0.03; z: -0.19; tip: -0.325; width: 0.08 }
        // an empty magazine lifts it
        BoltCatchPlate { id: boltCatch; at: "0.03,0.10,-0.13"; slidesBy: "0,0,0.035"; width: 0.02; middle: 0.108; round: 0.01
            corners: [-0.060,-0.182, -0.022,-0.100] }
        FoldingPart { // to carry it by, at its balance; it hangs at the left side, out of the way of flying cases
            id: carryingHandle
            onlyForFiring: true; material: "lacquered"
            position: "-0.62,0,0.11"; homeAngles: "20,0,0"; endAngles: "168,0,0"; sounds: "latchLight"
            // a band round the receiver's ring
            Sheet { from: -0.660; to: -0.580; thickness: 0.024; round: 0.03; path: [0.0,0.150, 0.10,0.150, 0.140,0.105, 0.142,0.085] }
            // the band's arm, forged on, which bends into the rod
            Extrusion { width: 0.026; middle: 0.143; bevel: 0.009; round: 0.03
                outline: [-0.660,0.105, -0.580,0.105, -0.586,0.030, -0.592,-0.052, -0.535,-0.062, -0.535,-0.108, -0.622,-0.108, -0.646,-0.080, -0.650,0.020] }
            Lathe { middle: 0.143; axis: -0.085; profile: [-0.556,0, -0.556,0.031, -0.538,0.031, -0.538,0] }
            Lathe { material: "wood"; middle: 0.143; axis: -0.085; bevel: 0.008
                profile: [-0.538,0, -0.538,0.030, -0.49,0.038, -0.36,0.042, -0.22,0.037, -0.155,0.029, -0.155,0] }
            Lathe { middle: 0.143; axis: -0.085; profile: [-0.156,0, -0.156,0.026, -0.140,0.026, -0.136,0.016, -0.124,0.014, -0.124,0] }
        }
    }

    RockingMagazine {
        id: magazine
        seatRadius: 0.25; mass: 0.25
        lips: "-0.11,0,-0.09"; capacity: 20; pitch: 0.0285; side: 0.027; bend: 0.4; room: 2; givesWay: 0.5
        MagazineBox { material: "lacquered"; wide: 0.132; plate: 0.016; rib: 0.046; plain: 0.26; back: [-0.092,-0.10, -0.104,-0.42, -0.143,-0.735]
            front: [-0.497,-0.10, -0.508,-0.39, -0.543,-0.672] }
    }

    Condition { id: unlocked; when: takedownLever.Turned && (carrier.Closed || !carrier.On) }
    SlidingPart { // trigger housing and butt, in which the recoil spring sits
        id: lower; material: "lacquered"
        captive: true; apart: "Open"; lockedWhen: carrier.held
        closesWhen: !cover.Sliding && (carrier.Closed || carrier.Off); givesWay: 0.4; stopsAt: 0.45 // below what sticks out of the receiver
        leavesWhen: unlocked; pushedOutWhen: unlocked; fittedAt: "0.04,0,-0.16"; Stretch { name: "Open"; turnsTo: "0,32,0"; letGo: Stretch.OuterEnd }
        soundUnlock: "latchHeavy"; soundHome: "coverOn"
        Extrusion { width: 0.168; bevel: 0.01; round: 0.02
            outline: [0.06,-0.20, 0.06,-0.058, 0.705,-0.058, 0.705,0.12, 0.73,0.145, 0.79,0.145, 0.822,0.122, 0.826,0.085,
                0.815,0.02, 0.785,-0.075, 0.755,-0.150, 0.725,-0.190, 0.68,-0.208, 0.60,-0.212, 0.16,-0.215] }
        // peep sight, as high as the post
        Extrusion { width: 0.05; bevel: 0.006; round: 0.015; outline: [0.715,0.14, 0.727,0.272, 0.767,0.272, 0.785,0.14]
            holes: [0.740,0.244, 0.740,0.262, 0.753,0.262, 0.753,0.244] }
        Extrusion { width: 0.012; middle: 0.045; bothSides: true; bevel: 0.004; round: 0.02
            outline: [0.70,0.135, 0.706,0.190, 0.718,0.232, 0.775,0.232, 0.797,0.190, 0.812,0.135] }
        Milled { // its sides rise in one line from the hinge to the rear sight; their lower edge is planed off
            nose: -10; thickness: 0.028; corners: 0.01; bevel: 0.005; section: [0.076,-0.217, 0.110,-0.172, 0.110,0.02, 0.103,0.085, 0.078,0.145, 0.078,0.20]
            outline: [0.04,-0.212, 0.022,-0.209, 0.007,-0.199, -0.003,-0.184, -0.007,-0.165, -0.003,-0.146, 0.007,-0.132, 0.022,-0.123, 0.10,-0.106,
                0.55,-0.014,
                0.66,0.008, 0.69,0.022, 0.703,0.050, 0.705,0.12, 0.73,0.145, 0.79,0.145, 0.822,0.122, 0.828,0.085,
                0.817,0.02, 0.787,-0.075, 0.757,-0.152, 0.727,-0.192, 0.68,-0.210, 0.60,-0.214, 0.16,-0.217]
        }
        Pin { x: 0.04; z: -0.165; radius: 0.034; length: 0.234 } // hinge
        Block { material: "engraved"; width: 0.2345; bevel: 0; corners: [0.010,-0.170, 0.070,-0.160] } // the screw's slot in the hinge
        Node {
            id: grip
            Loft { material: "polymer"; oval: [0.7, 0.85]; widths: [0.14, 0.165, 0.17, 0.165]; round: 0.1
                top: [0.750,-0.190, 0.703,-0.240, 0.693,-0.300, 0.713,-0.370, 0.757,-0.450, 0.807,-0.535, 0.853,-0.620, 0.883,-0.690]
                bottom: [0.430,-0.200, 0.475,-0.300, 0.517,-0.400, 0.555,-0.500, 0.590,-0.600, 0.623,-0.725] }
            // rough where the palm lies
            Pressed { material: "stippled"; y: 0.082; bothSides: true; out: 0.004; round: 0.03
                outline: [0.515,-0.310, 0.669,-0.300, 0.696,-0.380, 0.841,-0.645, 0.664,-0.665, 0.570,-0.470] }
        }
        Extrusion { // the guard, a broad strap between hinge and grip
            width: 0.080; bevel: 0.010
            outline: [0.034,-0.200, 0.035,-0.217, 0.035,-0.235, 0.036,-0.252, 0.038,-0.270, 0.042,-0.289, 0.047,-0.309, 0.053,-0.328, 0.062,-0.345,
                0.073,-0.358,
                0.085,-0.370, 0.100,-0.380, 0.115,-0.388, 0.134,-0.395, 0.155,-0.398, 0.177,-0.401, 0.200,-0.403, 0.226,-0.405, 0.254,-0.406, 0.282,-0.406,
                0.310,-0.405, 0.338,-0.404, 0.366,-0.402, 0.393,-0.399, 0.420,-0.392, 0.446,-0.381, 0.471,-0.366, 0.495,-0.350, 0.520,-0.335, 0.5,-0.205]
            holes: [0.072,-0.222, 0.072,-0.233, 0.073,-0.245, 0.073,-0.256, 0.075,-0.268, 0.078,-0.283, 0.082,-0.298, 0.087,-0.313, 0.094,-0.326, 0.102,-0.336,
                0.112,-0.346, 0.123,-0.353, 0.135,-0.360, 0.150,-0.365, 0.168,-0.368, 0.186,-0.370, 0.205,-0.372, 0.230,-0.374, 0.256,-0.375, 0.284,-0.375,
                0.310,-0.374, 0.335,-0.373, 0.359,-0.371, 0.383,-0.367, 0.405,-0.361, 0.427,-0.352, 0.449,-0.340, 0.467,-0.326, 0.478,-0.310, 0.479,-0.291,
                0.473,-0.268, 0.463,-0.245, 0.455,-0.222]
        }
        Node {
            id: butt
            Loft { material: "wood"; widest: 0.65; oval: [0.65, 0.9, 0.9]; widths: [0.17, 0.175, 0.185, 0.20]; round: 0.06
                top: [0.80,0.126, 0.95,0.114, 1.985,0.05]; bottom: [0.71,-0.165, 0.85,-0.182, 1.0,-0.205, 1.15,-0.245, 1.35,-0.318, 1.985,-0.565] }
            Loft { oval: [0.75]; widths: [0.203]; bevel: 0.006; top: [1.982,0.052, 2.002,0.05]; bottom: [1.982,-0.567, 2.002,-0.566] }
            SlingSwivel { x: 1.62; z: -0.41 }
        }
        Node { id: springTube; Lathe { axis: 0.03; profile: [0.80,0.036, 0.80,0.041, 1.52,0.041, 1.52,0] } }
        // the carrier's tail presses on it
        Coil { follows: carrier; followsWhen: lower.On && carrier.On; from: 0.84; to: 1.51; pressedTo: 1.40; axis: 0.03; radius: 0.029; wire: 0.005; turns: 20 }
        Marking { text: "117402"; x: 0.20; z: -0.165; y: 0.1105; height: 0.020 }
        Marking { material: "white"; text: "S"; x: 0.427; z: -0.088; y: 0.1105; height: 0.020 }
        Marking { material: "white"; text: "1"; x: 0.413; z: -0.126; y: 0.1105; height: 0.020 }
        Marking { material: "white"; text: "A"; x: 0.418; z: -0.179; y: 0.1105; height: 0.020 }
        ThumbLever { // above the grip
            id: selector; x: 0.54; z: -0.125; wall: 0.110; reach: 0.11
            lockedWhen: !lower.On; starts: "Single"
            Notch { name: "Auto"; at: 10 }
            Notch { name: "Single"; at: 35 }
            Notch { name: "Safe"; at: 65 }
        }
        BladeTrigger {
            id: trigger; x: 0.3; top: -0.16; tip: -0.354
            lockedWhen: !lower.On
            blockedWhen: selector.Safe; blockedFraction: 0.25
        }
        DrivenRod { id: plunger; by: trigger.pulled; at: "0.36,0,-0.165"; slidesBy: "0.025,0,0"; from: 0.335; to: 0.40; radius: 0.010 } // the trigger's plunger
        Node { Spring { from: 0.38; to: 0.47; axis: -0.165; radius: 0.013; wire: 0.004; turns: 8; pressedBy: plunger } }
        PiecePlate { // the trigger lifts it out of the hammer's notch
            id: sear; at: "0.3,0,-0.125"; swings: [54,40]; angles: "0,40,0"
            material: "steel"; width: 0.05; outline: [0.225,-0.092, 0.22,-0.068, 0.24,-0.064, 0.33,-0.095, 0.345,-0.13, 0.32,-0.145, 0.28,-0.115]
        }
        PiecePlate { // it holds the hammer until the carrier has closed
            id: autoSear; at: "0.05,-0.04,-0.13"; swings: [40,28]; angles: "0,40,0"
            material: "steel"; width: 0.012; outline: [0.035,-0.13, 0.015,-0.06, 0.03,-0.052, 0.06,-0.10, 0.12,-0.125, 0.12,-0.14]
        }
        Hammer {
            id: hammer
            touchable: false; position: "0.11,0,-0.125"; swings: [20,112]
            carrierReachesWhen: lower.On; strikesWhen: lower.On && bolt.On
            cam: [0,20, 0.08,45, 0.16,62, 0.24,78, 0.32,92, 0.42,103, 0.55,109, 1,110]
            Sear { state: Hammer.UntilLocked; at: 107; when: !carrier.Closed; part: autoSear; sound: "soundOnAutoCock" }
            // also on automatic, while the trigger is pulled only half way
            Sear { state: Hammer.Disconnected; at: 107; when: !trigger.reset && (selector.Single || trigger.pulled < 0.78); sound: "soundOnBackCock" }
            Sear { state: Hammer.Cocked; at: 101; when: trigger.pulled < 0.5; part: sear; sound: "soundOnFrontCock" }
            Extrusion { material: "steel"; width: 0.055; bevel: 0.006; round: 0.01
                outline: [0.08,-0.145, 0.07,-0.06, 0.022,-0.02, 0.022,0.02, 0.07,0.03, 0.10,0.0, 0.135,-0.07, 0.135,-0.145] }
        }
        // the hammer's spring sits between rod and tube
        DrivenRod { id: hammerRod; by: hammer.back; at: "0.15,0,-0.165"; slidesBy: "0.04,0,0"
            profile: [0.125,0, 0.125,0.013, 0.145,0.016, 0.155,0.016, 0.155,0.006, 0.26,0.006, 0.26,0] }
        Node { Spring { from: 0.155; to: 0.262; axis: -0.165; radius: 0.013; wire: 0.004; turns: 9; pressedBy: hammerRod } }
        Toggle { // a boss on its axle, an arm, and a thumb piece that stands off
            id: takedownLever
            lockedWhen: !lower.On; handsTo: lower; handsWhen: unlocked; position: "0.69,0.116,-0.02"; clicksAt: 0.9
            Notch { name: "Locking"; at: 30 }
            Notch { name: "Turned"; at: -10; heldOnlyWhen: true }
            Pin { x: 0.69; z: -0.02; profile: [0.09,0, 0.09,0.026, 0.128,0.026, 0.128,0] }
            Loft { position: "0,0.122,0"; oval: [0.3, 0.3, 0.5]; bevel: 0.005; round: 0.01; widths: [0.016, 0.020, 0.036]
                top: [0.535,-0.010, 0.560,-0.004, 0.60,-0.010, 0.69,0.002]; bottom: [0.535,-0.034, 0.560,-0.040, 0.60,-0.032, 0.69,-0.042] }
            TouchBox { position: "0.61,0.10,0.01"; size: "0.3,0.08,0.16" }
            DrivenPlate { id: lowerLatch; by: takedownLever.notchesTurned; at: "0.7,0,0"; slidesBy: "0.025,0,0"; width: 0.08; corners: [0.68,-0.02, 0.73,0.01] }
        }
    }

    DrawnPart {
        id: cover; material: "lacquered"
        tableAngles: "270,0,0"; seatRadius: 0.3; mass: 0.08
        fittedAt: "0.35,0,0.12"; drawnTo: "0.85,0,0.12"
        freeWhen: lower.Open
        sounds: "cover"; soundFallDown: "fallSheet"
        Sheet { from: -0.555; to: 0.70; thickness: 0.014; round: 0.05; path: [-0.088,0.098, -0.088,0.13, -0.055,0.158, 0.055,0.158, 0.088,0.13, 0.088,0.098] }
        Block { visible: false; width: 0.17; corners: [-0.555,0.098, 0.70,0.14] } // on the table it lies on its edges
        TouchBox { position: "0.07,0,0.08"; size: "1.25,0.23,0.18" } // beside it, too: fingers there would take the carrier out from under it
    }

    Carrier {
        id: carrier; material: "steel"
        handsTo: handle; handsWhen: lower.On && cover.On && carrier.On // through the port, from the right
        seatRadius: 0.3; allAngles: "0,90,0"; mass: 0.4
        stroke: Way { from: "-0.30,0,0"; to: "0.25,0,0" }
        rate: 650; thrownBackWhen: piston.On && gasPlug.On; sprungWhen: lower.On
        FrontStop { on: hook; when: handle.held }
        Catch { at: 0.20; when: boltCatch.Up && lower.On }
        fittedAt: "0.25,0,0"; Stretch { to: "1.1,0,0" }
        freeWhen: lower.Open; fitsWhen: bolt.On
        sounds: "heavyBolt"; soundFallDown: "fallSteelHeavy"
        Extrusion { width: 0.15; bevel: 0.012; round: 0.015; outline: [-0.42,0.05, -0.42,0.14, 0.10,0.14, 0.13,0.11, 0.13,0.045, 0.0,0.045] }
        SideGroove { y: 0.075; line: [-0.38,0.078, 0.07,0.078] }
        // its sides lift the bolt
        Extrusion { width: 0.016; middle: 0.062; bothSides: true; round: 0.012
            outline: [-0.36,0.06, -0.36,0.018, -0.17,0.018, -0.16,-0.01, 0.06,-0.01, 0.13,0.06] }
        DrivenStrip { // the tail hangs on a hinge, and presses on the spring in the butt
            by: carrier.back; at: "0.11,0,0.075"; swings: [20,18]
            material: "steel"; width: 0.028; thickness: 0.026; round: 0.05; path: [0.10,0.085, 0.20,0.075, 0.55,0.045, 0.84,0.03]
        }
        TouchBox { position: "0.34,0,0.04"; size: "1.0,0.17,0.22" } // its tail is thin, and the bolt is taken by its front
    }
    TiltingBolt {
        id: bolt; rear: -0.04; off: -1.05; letGo: Stretch.Stays
        fittedTo: carrier; seatRadius: 0.3
        FiringPin { id: striker; at: "0.03,0,0"; slidesBy: "-0.02,0,0"; profile: [-0.46,0, -0.46,0.008, -0.08,0.008, -0.06,0.012, 0.03,0.012, 0.03,0] }
    }

    StrokeRod {
        id: piston
        seatRadius: 0.25; mass: 0.08
        x: -1.95; axis: 0.12
        profile: [-2.04,0, -2.04,0.032, -1.99,0.032, -1.99,0.026, -1.97,0.026, -1.97,0.032, -1.92,0.032, -1.92,0.018, -1.075,0.018, -1.075,0.030, -1.05,0.030,
            -1.05,0.018, -0.50,0.018, -0.50,0]
        Stretch { name: "Sprung"; to: "-2.30,0,0.12"; letGo: Stretch.OuterEnd } // out of the gas block, until the plug presses it in
        Stretch { to: "-3.05,0,0.12" }
        freeWhen: gasPlug.Off; pushedOutWhen: gasPlug.Off; pushedHomeWhen: !gasPlug.Off
        thrownOffWhen: bullet.leaves && piston.Sliding && piston.out > 0.94
        // pressed against a shoulder of the receiver
        Coil { follows: receiver; from: -0.68; to: -1.05; pressedTo: -0.85; axis: 0.12; radius: 0.027; wire: 0.006; turns: 16 }
    }
    SlidingPart { // its catch pressed, it turns a quarter and comes out
        id: gasPlug
        seatRadius: 0.3; mass: 0.04
        fittedAt: "-2.20,0,0.12"; handAngles: "90,0,0"
        Stretch { name: "Turned"; to: "-2.185,0,0.12"; turnsTo: "90,0,0"; byItself: true }
        Stretch { to: "-2.90,0,0.12"; jumpsTo: 0.12; letGo: Stretch.Onward; staysWhen: piston.Off } // the piston's spring pushes it out
        fitsWhen: !piston.Sliding
        thrownOffWhen: bullet.leaves && gasPlug.Sliding // half drawn, the gas blows it out
        soundUnlock: "screwClick"; soundHome: "screwIn"
        Lathe { axis: 0.12; profile: [-2.06,0, -2.06,0.030, -2.26,0.030, -2.26,0.040, -2.32,0.040, -2.33,0.032, -2.33,0] }
        latches: [plugCatch]
        PiecePlate { id: plugCatch; at: "-2.28,0,0.16"; slidesBy: "0,0,-0.015"; corners: [-2.30,0.14, -2.265,0.185] }
    }

    RifleRounds {
        face: bolt.face; chamber: -0.756; muzzle: -3.47
        ramp: "-0.24,0,-0.055"; ejectsAt: -0.08; rampAngle: "0,7,0"; muzzleSpeed: 850
    }
    AmmoBox { position: "-1.9,-0.07,-1.2" }

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: handle }
            Step { brings: lower.Open; shows: [takedownLever, lower] }
            Step { brings: cover.Off }
            Step { brings: carrier.Off && bolt.Off }
            Step { brings: gasPlug.Off && piston.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: piston.On && gasPlug.On; judgedWhen: gasPlug.On }
            Step { brings: bolt.On && carrier.On }
            Step { brings: cover.On; shows: [carrier, cover] }
            Step { brings: lower.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body, handguard, lower, butt, cover]; edges: [grip, gasTube, magazine, carrier, springTube] }
        SeeThrough { level: 2; glass: [magazine, gasTube, springTube]; edges: [barrel, bolt, handle, hammerRod] }
    }
}
