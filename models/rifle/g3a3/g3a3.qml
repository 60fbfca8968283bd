import Armourer

// 1025 mm from muzzle (x -2.95) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.50. Two pins hold the
// stock; two others, alike, the handguard and the trigger housing, which turns on its own.
ModelScene {
    cartridge: "7.62x51"
    RootDetail {
        id: receiver; material: "nitrided"
        Node { // pressed steel, with the long bead along its side and broad panels above the magazine
            id: body
            component Shell: Sheet { thickness: 0.015; round: 0.05 }
            Shell { from: -0.72; to: 0.97; path: [-0.03,0.153, 0,0.16, 0.065,0.145, 0.098,0.065, 0.098,0.005, 0.090,-0.03, 0.086,-0.115] }
            Block { width: 0.176; bevel: 0.006; corners: [-0.718,-0.124, -0.500,-0.104] } // its floor before the magazine
            component Bead: Rod { axis: 0.036; radius: 0.036; bevel: 0.030 }
            Bead { middle: 0.082; from: 0.825; to: -0.69 }
            Bead { middle: -0.082; from: -0.44; to: -0.69 }
            Bead { middle: -0.082; from: 0.825; to: -0.04 }
            Lathe { profile: [-0.70,0.04, -0.70,0.058, -0.78,0.058, -0.78,0.04] }
            Lathe { axis: 0.10; profile: [-0.64,0.04, -0.64,0.056, -2.20,0.056, -2.24,0.044, -2.24,0.0] } // the cocking tube
            // its handle's slot, with the notch
            Extrusion { material: "engraved"; width: 0.020; middle: 0.0465; bevel: 0; round: 0.008
                outline: [-1.90,0.090, -1.90,0.110, -1.365,0.110, -1.365,0.132, -1.335,0.132, -1.335,0.090] }
            // well
            Extrusion { width: 0.030; middle: 0.091; bothSides: true; bevel: 0.012; round: 0.03
                outline: [-0.620,-0.045, -0.620,-0.085, -0.530,-0.130, -0.522,-0.235, -0.070,-0.235, -0.062,-0.045] }
            Block { width: 0.218; bevel: 0.004; round: 0.010; corners: [-0.530,-0.240, -0.064,-0.214] }
            // spot welds hold its rim
            Pressed { y: 0.106; bothSides: true; line: [-0.49,-0.190]; width: 0.016; out: -0.003; soft: 0.006; count: 2; step: "0.385,0,0" }
            Strip { width: 0.17; thickness: 0.02; round: 0; path: [-0.512,-0.10, -0.508,-0.235] }
            Marking { text: "G3A3"; x: -0.42; z: -0.100; y: 0.1063; height: 0.036 }
            Marking { text: "HK  7,62 x 51  5/63"; x: -0.30; z: -0.150; y: 0.1063; height: 0.022 }
            // drum sight
            Lathe { // a leaning cup: the view goes through its rear wall, over the lower front one
                position: "0.745,0,0.215"; angles: "0,72,0"; bevel: 0.006
                profile: [-0.03,0, -0.03,0.050, -0.064,0.050, -0.064,0.066, -0.01,0.068, -0.01,0.072, 0.03,0.072, 0.03,0]
            }
            Extrusion { width: 0.11; bevel: 0.012; round: 0.02; outline: [0.58,0.14, 0.635,0.195, 0.66,0.222, 0.84,0.222, 0.865,0.195, 0.91,0.14] }
        }
        Node {
            id: rightWall // in the lesson it stays in sight behind the bolt, while the rest is glass
            Shell { from: -0.72; to: 0.97; path: [-0.095,0.08, -0.065,0.145, -0.03,0.153] } // above the port
            Shell { from: -0.72; to: 0.97; path: [-0.086,-0.115, -0.090,-0.03] }             // below the port
            component BesidePort: Shell { path: [-0.090,-0.03, -0.098,0.005, -0.098,0.065, -0.095,0.08] }
            BesidePort { from: -0.72; to: -0.42 }
            BesidePort { from: -0.06; to: 0.97 }
        }
        // front sight
        Block { width: 0.034; bevel: 0.006; corners: [-2.20,-0.03, -2.12,0.15] }
        // the hood's foot runs out on the tube
        Extrusion { width: 0.046; bevel: 0.004; round: 0.006; outline: [-2.205,0.130, -2.196,0.188, -2.124,0.188, -2.095,0.162, -2.050,0.148, -2.050,0.130] }
        Lathe { axis: 0.23; profile: [-2.195,0.046, -2.195,0.062, -2.125,0.062, -2.125,0.046, -2.195,0.046] }
        Extrusion { width: 0.013; bevel: 0.002; outline: [-2.165,0.18, -2.163,0.235, -2.157,0.235, -2.155,0.18] }
        Node {
            id: barrel
            Lathe { profile: [-0.51,0.034, -0.51,0.07, -0.74,0.07, -0.80,0.052, -2.55,0.044, -2.56,0.022] }
            Extrusion { width: 0.06; bevel: 0.006; outline: [-2.05,-0.03, -2.02,-0.108, -1.94,-0.108, -1.91,-0.03] // takes the handguard's pin
                holes: [-2.002,-0.087, -2.002,-0.069, -1.989,-0.056, -1.971,-0.056, -1.958,-0.069, -1.958,-0.087, -1.971,-0.100, -1.989,-0.100] }
            Lathe { profile: [-2.50,0.03, -2.50,0.040, -2.74,0.040, -2.74,0.046, -2.76,0.054, -2.95,0.056, -2.95,0.030] } // flash hider
            component HiderSlot: Block { material: "engraved"; width: 0.1135; bevel: 0; round: 0.009; corners: [-2.92,-0.010, -2.785,0.010] }
            HiderSlot {}
            HiderSlot { angles: "50,0,0" }
            HiderSlot { angles: "-50,0,0" }
            Lathe { profile: [-2.37,0.04, -2.37,0.056, -2.39,0.056, -2.39,0.04]; count: 3; step: "-0.035,0,0" } // for rifle grenades
        }
        Node { id: port; position: "-0.20,-0.10,0.05"; angles: "60,0,0" }
        PinHole { id: upperHole; position: "0.91,0,-0.045"; fitsWhen: stock.On }
        PinHole { id: lowerHole; position: "0.87,0,-0.135"; fitsWhen: stock.On }
        PinHole { id: gripHole; position: "0.02,0,-0.145"; fitsWhen: grip.On || grip.Open || (grip.Sliding && grip.out < 0.3) }
        PinHole { id: guardHole; position: "-1.98,0,-0.078"; fitsWhen: handguard.On }

        CockingHandle { // in the tube above the barrel; turned up at its rear end it stays there
            id: cockingHandle
            fittedAt: "-1.90,0.0,0.10"; keptBackWhen: notch.Notched; captive: true; Stretch { name: "Drawn"; to: "-1.35,0.0,0.10"; time: 0.1 }
            Node { id: hook; position: "-0.33,0,0.10" }
            HandleNotch {
                id: notch; handle: cockingHandle
                position: "-1.90,0,0.10"; endAngles: "45,0,0"
                Pin { x: -1.90; z: 0.10; bevel: 0.006; profile: [0.03,0, 0.03,0.02, 0.090,0.024, 0.090,0] }
                Driven { // the lever lies along the tube; a hand that draws it swings it out
                    by: cockingHandle.held || notch.held || notch.Notched
                    position: "-1.90,0.085,0.10"; homeAngles: "0,0,359"; endAngles: "0,0,280"
                    Loft { material: "polymer"; position: "0,0.090,0"; oval: [0.4]; widths: [0.040, 0.046, 0.036]; round: 0.1
                        top: [-2.125,0.118, -2.06,0.131, -1.94,0.128, -1.865,0.122]; bottom: [-2.125,0.082, -2.06,0.069, -1.94,0.072, -1.865,0.078] }
                }
                TouchBox { position: "-1.90,0.04,0.10"; size: "0.14,0.36,0.12" } // from the right a hand reaches round the tube
            }
        }
        PaddleCatch { id: magazineCatch; x: -0.035; z: -0.19; tip: -0.315; width: 0.08 }
    }

    AnyHolePin {
        id: pin1; hole: upperHole; holes: [upperHole, lowerHole, upperRest, lowerRest]
        tableAngles: "0,0,90"
        x: 0.91; z: -0.045; r: 0.02; half: 0.12
    }
    AnyHolePin {
        id: pin2; hole: lowerHole; holes: [upperHole, lowerHole, upperRest, lowerRest]
        tableAngles: "0,0,90"
        x: 0.87; z: -0.135; r: 0.02; half: 0.12
    }
    AnyHolePin {
        id: pin3; hole: gripHole; holes: [gripHole, guardHole]
        tableAngles: "0,0,90"
        x: 0.02; z: -0.145
    }
    AnyHolePin {
        id: pin4; hole: guardHole; holes: [gripHole, guardHole]
        tableAngles: "0,0,90"
        x: -1.98; z: -0.078
    }

    RockingMagazine {
        id: magazine
        mass: 0.28
        lips: "-0.11,0,-0.09"; capacity: 20; pitch: 0.029; side: 0.027; room: 2; rockedLetGo: Stretch.Stays
        MagazineBox { material: "nitrided"; wide: 0.135; rib: 0.048; out: 0.004; ribs: [0.2, 0.5, 0.8]; back: [-0.095,-0.10, -0.098,-0.76]
            front: [-0.495,-0.10, -0.498,-0.74] }
    }

    SlidingPart {
        id: handguard; material: "olive"
        PinBore { of: pin4 }
        allAngles: "0,40,0"; mass: 0.18
        fittedAt: "-0.80,0,-0.02"; seatRadius: 0.3
        Stretch { name: "Tilting"; turnsTo: "0,32,0"; fingerWay: "0,0,-0.1" }
        Stretch { to: "-0.80,0,-0.14" }
        freeWhen: guardHole.Empty; givesWay: 0.3
        Loft { oval: [0.5, 0.6, 0.55]; widths: [0.175, 0.21, 0.21]; round: 0.15; bevel: 0.02; top: [-2.09,0.052, -0.725,0.052]
            bottom: [-2.09,-0.118, -2.0,-0.135, -1.4,-0.152, -0.725,-0.150] }
        // grooves for the fingers
        Pressed { y: 0.104; bothSides: true; line: [-1.88,-0.100, -0.90,-0.100]; width: 0.026; out: -0.008; count: 4; step: "0,0,0.034" }
    }

    SlidingPart { // it closes the receiver, and brings buffer and recoil spring
        id: stock; material: "nitrided"
        PinBore { of: pin1 }
        PinBore { of: pin2 }
        mass: 0.7
        fittedAt: "1.30,0,0.0"; seatRadius: 0.4
        Stretch { name: "Loosened"; to: "1.38,0,0.0"; letGo: Stretch.Onward } // by the recoil spring
        Stretch { name: "Pushed"; to: "2.15,0,0.0" }
        // Without its pins a shot pushes it out, and the next one throws it off.
        pushedOutWhen: upperHole.Empty && lowerHole.Empty && bullet.flies && !bolt.fliesBack && bolt.back > 0.3 && bolt.back < 0.8
        thrownOffWhen: bolt.hitsRear && !stock.On
        freeWhen: !bolt.fliesBack; leavesWhen: upperHole.Empty && lowerHole.Empty; fitsWhen: bolt.On
        soundFallDown: "fallPolymer"
        Loft { oval: [0.4]; widths: [0.222]; round: 0.05; top: [0.83,0.172, 1.06,0.165]; bottom: [0.83,-0.09, 0.89,-0.175, 1.06,-0.165] }
        Loft { material: "olive"; oval: [0.6, 0.8, 0.75]; widths: [0.20, 0.19, 0.21]; round: 0.06; top: [1.04,0.15, 1.20,0.125, 2.13,0.07]
            bottom: [1.04,-0.14, 1.25,-0.16, 2.13,-0.46] }
        Loft { material: "rubber"; oval: [0.75]; widths: [0.212, 0.20]; round: 0.03; top: [2.12,0.072, 2.175,0.06]; bottom: [2.12,-0.458, 2.175,-0.45] }
        Pin { x: 1.80; z: -0.16; radius: 0.045; length: 0.212 } // where the sling hooks in
        // here the pins wait while one cleans it
        Pin { material: "engraved"; x: 1.42; z: -0.02; bevel: 0; radius: 0.024; length: 0.203; count: 2; step: "0,0,-0.11" }
        PinHole { id: upperRest; position: "1.42,0,-0.02" }
        PinHole { id: lowerRest; position: "1.42,0,-0.13" }
        Node { Rod { material: "steel"; axis: 0.10; from: 0.16; to: 0.90; radius: 0.009 } }
        // the buffer gives way to the carrier's end
        DrivenRod { by: bolt.back; led: [0.95,0, 1,1]; at: "0.92,0,0.02"; slidesBy: "0.02,0,0"; from: 0.92; to: 1.06; radius: 0.04 }
        Coil { follows: bolt; followsWhen: stock.On && bolt.On; from: 0.14; to: 0.88; pressedTo: 0.69; axis: 0.10; radius: 0.020; wire: 0.006; turns: 28 }
    }

    SlidingPart { // the trigger housing swings down on its pin; without it, it comes off
        id: grip; material: "nitrided"
        PinBore { of: pin3 }
        allAngles: "0,40,0"; mass: 0.4
        fittedAt: "0.02,0,-0.145"; seatRadius: 0.4
        Stretch { name: "Open"; turnsTo: "0,62,0"; letGo: Stretch.OuterEnd; fingerWay: "0,0,-0.2" }
        Stretch { to: "0.04,0,-0.33"; when: gripHole.Empty }
        pushedHomeWhen: grip.Sliding && gripHole.Filled // the pin draws it back to its hinge
        leavesWhen: stock.Off; closesWhen: stock.Off; givesWay: 0.5
        soundHome: "coverOn"; soundUnlock: "soundUnlock"; soundFallDown: "fallPolymer"
        Extrusion { width: 0.20; bevel: 0.016; round: 0.012
            outline: [-0.045,-0.10, -0.045,-0.248, -0.025,-0.268, 0.60,-0.276, 0.74,-0.268, 0.82,-0.244, 0.87,-0.205, 0.90,-0.155, 0.90,-0.10] }
        Extrusion { width: 0.206; bevel: 0.004; round: 0.008; outline: [-0.030,-0.240, -0.030,-0.226, 0.80,-0.226, 0.77,-0.240] } // pressed edge
        GuardBow { width: 0.090; bevel: 0.012; thickness: 0.031; roots: [0.064, 0.040] // broad, pressed in one with it
            line: [0.040,-0.245, 0.077,-0.338, 0.105,-0.384, 0.169,-0.423, 0.270,-0.433, 0.380,-0.427, 0.462,-0.403, 0.500,-0.370, 0.508,-0.330, 0.498,-0.250] }
        Loft { material: "olive"; oval: [0.5, 0.7, 0.7]; widths: [0.175, 0.165, 0.178, 0.175, 0.165]; round: 0.06
            top: [0.850,-0.160, 0.818,-0.225, 0.796,-0.258, 0.768,-0.280, 0.751,-0.305, 0.748,-0.340,
                0.756,-0.385, 0.774,-0.440, 0.803,-0.510, 0.835,-0.580, 0.865,-0.640, 0.892,-0.695]
            bottom: [0.440,-0.180, 0.478,-0.280, 0.504,-0.350, 0.531,-0.420, 0.560,-0.490, 0.589,-0.560, 0.618,-0.630, 0.643,-0.690, 0.658,-0.730]
        }
        Pressed { material: "olive"; checkered: true; y: 0.086; bothSides: true
            outline: [0.723,-0.340, 0.749,-0.440, 0.809,-0.580, 0.856,-0.675, 0.669,-0.695, 0.611,-0.560, 0.566,-0.440, 0.540,-0.360]; out: 0.004; soft: 0.008 }
        Marking { material: "white"; text: "S"; x: 0.385; z: -0.123; y: 0.1005; height: 0.022 }
        Marking { material: "red"; text: "E"; x: 0.395; z: -0.174; y: 0.1005; height: 0.022 }
        Marking { material: "red"; text: "F"; x: 0.425; z: -0.214; y: 0.1005; height: 0.022 }
        ThumbLever {
            id: selector; x: 0.56; z: -0.130; wall: 0.10; reach: 0.14; droop: 17
            lockedWhen: !grip.On; starts: "Single"
            Notch { name: "Safe"; at: 52 }
            Notch { name: "Single"; at: 35 }
            Notch { name: "Auto"; at: 18 }
        }
        BladeTrigger {
            id: trigger; material: "nitrided"; x: 0.3; top: -0.14; tip: -0.394
            lockedWhen: !grip.On
            blockedWhen: selector.Safe; blockedFraction: 0.25
        }
        // its heel presses the spring that returns it
        DrivenRod { id: triggerHeel; by: trigger.pulled; at: "0.35,0,-0.19"; slidesBy: "0.025,0,0"; from: 0.335; to: 0.385; radius: 0.010 }
        Node { Spring { from: 0.36; to: 0.46; axis: -0.19; radius: 0.013; wire: 0.004; turns: 8; pressedBy: triggerHeel } }
        PiecePlate { // the trigger tips it out of the hammer's notch
            id: sear; at: "0.33,0,-0.135"; swings: [50,40]; angles: "0,40,0"
            material: "steel"; width: 0.045; outline: [0.24,-0.155, 0.24,-0.135, 0.30,-0.12, 0.395,-0.105, 0.405,-0.12, 0.35,-0.15]
        }
        PiecePlate { // it lets the hammer go only once the carrier has closed
            id: autoSear; at: "0.64,0.035,-0.13"; swings: [40,52]; angles: "0,40,0"
            material: "steel"; width: 0.014; outline: [0.58,-0.085, 0.575,-0.06, 0.60,-0.055, 0.66,-0.11, 0.66,-0.15, 0.63,-0.15]
        }
        DrivenPlate { // swings up behind a case as the bolt comes back
            id: ejector; by: bolt.back; led: [0.15,0, 0.5,1]; when: grip.On; at: "0.22,0.06,-0.115"; swings: [20,28]
            width: 0.014; outline: [0.03,-0.125, 0.02,-0.085, 0.04,-0.08, 0.24,-0.105, 0.26,-0.125]
        }
        Hammer {
            id: hammer
            touchable: false; position: "0.43,0,-0.10"; swings: [20,113]
            carrierReachesWhen: grip.On; strikesWhen: grip.On && boltHead.On && striker.On
            cam: [0,20, 0.05,22, 0.1,40, 0.2,65, 0.3,83, 0.4,97, 0.5,106, 0.6,110, 1,111]
            Sear { state: Hammer.UntilLocked; at: 107; when: !bolt.Closed; part: autoSear; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 107; when: selector.Single && !trigger.reset; sound: "soundOnBackCock" }
            Sear { state: Hammer.Cocked; at: 101; when: trigger.pulled < 0.84; part: sear; sound: "soundOnFrontCock" }
            Extrusion { material: "steel"; width: 0.055; bevel: 0.006; round: 0.01
                outline: [0.405,-0.125, 0.40,-0.03, 0.392,0.015, 0.44,0.03, 0.465,-0.005, 0.455,-0.125] }
        }
        // the hammer's spring on its guide
        DrivenRod { id: hammerRod; by: hammer.back; at: "0.47,0,-0.145"; slidesBy: "0.04,0,0"
            profile: [0.45,0, 0.45,0.014, 0.475,0.014, 0.475,0.006, 0.64,0.006, 0.64,0] }
        Node { Spring { from: 0.475; to: 0.66; axis: -0.145; radius: 0.013; wire: 0.004; turns: 14; pressedBy: hammerRod } }
    }

    HeavyCarrier { // the carrier; rollers in its head hold it shut until it has drawn the locking piece away
        id: bolt; material: "steel"
        lockedWhen: bolt.On && stock.On
        handsTo: stock; handsWhen: stock.Pushed && bolt.back > 0.99 // which it draws off
        allAngles: "0,90,0"; mass: 0.7
        handle: cockingHandle; stroke: Way { from: "-0.30,0,0"; to: "0.25,0,0"; seatRadius: 0.4 }
        rate: 550; sprungWhen: !stock.Off && (stock.On || 0.2); thrownOffWhen: bolt.hitsRear && stock.Off
        FrontStop { on: hook; when: cockingHandle.held || notch.Notched }
        fittedAt: "0.25,0,0"; seatRadius: 0.4; Stretch { to: "1.64,0,0" }
        freeWhen: stock.Off; fitsWhen: boltHead.On
        // its rear is cut away below for the hammer
        Extrusion { width: 0.15; bevel: 0.008; round: 0.012
            outline: [-0.36,-0.06, -0.36,0.13, 0.37,0.13, 0.37,0.035, 0.24,0.025, 0.19,-0.035, 0.10,-0.06] }
        Lathe { profile: [-0.38,0.052, -0.38,0.066, -0.34,0.066, -0.34,0.052] } // the seat of the bolt head
        SideGroove { y: 0.075; line: [-0.33,0.068, 0.34,0.068]; width: 0.030 }
        SideGroove { y: 0.075; line: [-0.16,-0.015, 0.10,-0.015] }
        Lathe { axis: 0.10; profile: [-0.95,0.020, -0.95,0.037, -0.36,0.037, -0.36,0.0] } // reaches into the cocking tube
        DrivenPlate { // clamps the head, and gives way as that moves forward
            by: !boltHead.On || (bolt.On && bolt.back > 0.02); at: "-0.24,0.077,0.01"; swings: [20,30]
            material: "parkerised"; width: 0.010; middle: 0.077; round: 0.008
            outline: [-0.47,-0.008, -0.47,0.022, -0.36,0.032, -0.20,0.030, -0.20,-0.012, -0.36,-0.014]
        }
        TouchBox { position: "0.1,0,0.03"; size: "0.52,0.26,0.18" } // through the walls
    }
    BoltInCarrier { // the bolt head; turned, it slides off the loose carrier
        id: boltHead
        led: [0,0, 0.05,1]
        fittedTo: bolt
        tableAngles: "0,90,0"; mass: 0.1
        fittedAt: "-0.42,0,0.0"; homeAngles: "0,270,0"
        Stretch { name: "Unlocked"; to: "-0.435,0,0.0"; byItself: true; time: 0.05 }
        Stretch { name: "Turned"; turnsTo: "75,270,0"; byItself: true; time: 0.15 }
        Stretch { to: "-0.73,0,0.0"; letGo: Stretch.Onward; staysWhen: boltHead.out > 0.2 } // the firing pin's spring pushes it, but not off
        lockedWhen: !boltHead.Off && !bolt.Off; fitsWhen: lockingPiece.On
        Lathe { material: "steel"; profile: [-0.50,0.014, -0.50,0.057, -0.38,0.060, -0.35,0.052, -0.35,0.016] }
        Driven { // the rollers: the carrier lets them in as it draws the locking piece from between them
            by: bolt.back; led: [0,0, 0.05,1]; when: bolt.On
            position: "-0.42,0.05,0"; slidesTo: "-0.42,0.034,0"
            Rod { material: "steel"; position: "-0.42,0.052,0"; angles: "0,90,0"; from: -0.026; to: 0.026; radius: 0.021 }
        }
        Driven {
            by: bolt.back; led: [0,0, 0.05,1]; when: bolt.On
            position: "-0.42,-0.05,0"; slidesTo: "-0.42,-0.034,0"
            Rod { material: "steel"; position: "-0.42,-0.052,0"; angles: "0,90,0"; from: -0.026; to: 0.026; radius: 0.021 }
        }
        TopExtractor { id: extractor; swings: [0,4]; pivot: "-0.39,0,0.041"; face: -0.505 }
    }
    DrawnPart {
        id: lockingPiece
        fittedTo: bolt
        tableAngles: "0,270,0"; mass: 0.04
        fittedAt: "-0.34,0,0.0"; drawnTo: "-0.65,0,0.0"; homeAngles: "0,270,0"
        lockedWhen: !lockingPiece.Off && !boltHead.Off; fitsWhen: striker.On
        Lathe { material: "steel"; profile: [-0.46,0.013, -0.41,0.020, -0.36,0.038, -0.22,0.038, -0.22,0.013] }
        TouchBox { position: "-0.44,0,0"; size: "0.20,0.17,0.14" } // little of it stands out of the carrier
    }
    DrawnPart {
        id: striker
        fittedTo: bolt
        tableAngles: "0,270,0"; mass: 0.015
        fittedAt: "-0.20,0,0.0"; drawnTo: "-0.85,0,0.0"; homeAngles: "0,270,0"
        lockedWhen: !striker.Off && !lockingPiece.Off
        TouchBox { position: "-0.50,0,0"; size: "0.36,0.18,0.14" } // little of it stands out of the carrier
        FiringPin {
            at: "0.405,0,0"; slidesBy: "-0.015,0,0"
            profile: [-0.492,0, -0.487,0.007, -0.24,0.007, -0.24,0.012, 0.05,0.012, 0.05,0.022, 0.07,0.022, 0.07,0.012, 0.405,0.012, 0.405,0]
            Node { id: pinCollar; position: "0.05,0,0" }
        }
        Spring { from: 0.05; to: -0.22; radius: 0.016; wire: 0.004; turns: 16; pressedBy: pinCollar } // between its collar and the locking piece
    }

    RifleRounds {
        face: -0.50; chamber: -0.756; muzzle: -2.96
        feed.bolt: boltHead
        ramp: "-0.24,0,-0.055"; ejectsAt: -0.08; rampAngle: "0,7,0"; muzzleSpeed: 850
    }
    AmmoBox { position: "2.3,-0.07,-1.2" }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: [cockingHandle, notch] }
            Step { name: "stock and trigger housing off"; brings: upperHole.Empty && lowerHole.Empty && stock.Off && gripHole.Empty && grip.Off
                ignores: guardHole; shows: [pin1, pin2, stock, pin3, grip] }
            Step { name: "bolt out and apart"; brings: bolt.Off && boltHead.Off && lockingPiece.Off && striker.Off; through: [body, magazineCatch] }
            Step { brings: guardHole.Empty && handguard.Off; shows: [pin4, handguard] }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: handguard.On && guardHole.Filled; shows: [handguard, pin4] }
            Step { name: "bolt together and in"; brings: striker.On && lockingPiece.On && boltHead.On && bolt.On }
            Step { name: "trigger housing and stock on"; brings: grip.On && gripHole.Filled && stock.On && upperHole.Filled && lowerHole.Filled && guardHole.Filled
                judgedWhen: gripHole.Filled && upperHole.Filled && lowerHole.Filled && guardHole.Filled // over an open housing, too
                shows: [grip, pin3, stock, pin1, pin2] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body, rightWall]; edges: [stock, grip, handguard, magazine] }
        SeeThrough { level: 2; glass: [magazine, stock, handguard, grip, selector]; edges: [barrel, bolt, boltHead, ejector, autoSear] }
    }
}
