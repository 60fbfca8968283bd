import Armourer

// 1206 mm from muzzle (x -3.08) to recoil pad; the bore lies at z 0.10, the tube under it at -0.04, the breech at x 0.475.
ModelScene {
    cartridge: "12/70"

    RootDetail {
        id: receiver; material: "anodised"
        showsRightSide: true // there is the ejection port
        // the receiver is of light alloy: flat walls, a roof that falls off to the tang with its safety
        Extrusion { width: 0.045; middle: -0.055; round: 0.015
            outline: [0.28,-0.090, 0.28,0.170, 1.08,0.174, 1.20,0.165, 1.31,0.128, 1.405,0.078, 1.428,-0.03, 1.423,-0.090]
            holes: [0.485,0.035, 0.485,0.165, 0.875,0.165, 0.875,0.035] }
        Block { material: "engraved"; width: 0.002; middle: 0.031; bevel: 0; corners: [0.43,-0.02, 0.95,0.170] } // the dark behind the port
        Pin { material: "engraved"; x: 1.20; z: -0.05; radius: 0.022; from: -0.0785; to: -0.05 } // the hole of the housing's pin
        Extrusion { width: 0.045; middle: 0.055; round: 0.015
            outline: [0.28,-0.090, 0.28,0.170, 1.08,0.174, 1.20,0.165, 1.31,0.128, 1.405,0.078, 1.428,-0.03, 1.423,-0.090]
            slots: [1.20,-0.05, 1.20,-0.05, 0.034] }
        Loft { widths: [0.156, 0.156, 0.156, 0.15]; widest: 0; round: 0.1; bevel: 0.01; top: [0.28,0.203, 1.08,0.208, 1.20,0.201, 1.31,0.167, 1.408,0.117]
            bottom: [0.28,0.166, 1.08,0.170, 1.20,0.161, 1.31,0.124, 1.408,0.074] }
        // the walls end in a round edge
        component Foot: Loft { widths: [0.045]; oval: [1]; widest: 1; bevel: 0.005; top: [0.28,-0.089, 1.423,-0.089]; bottom: [0.28,-0.116, 1.421,-0.116] }
        Foot { position: "0,0.055,0" }
        Foot { position: "0,-0.055,0" }
        Strip { width: 0.09; thickness: 0.022; round: 0.04; path: [1.396,0.08, 1.416,-0.03, 1.408,-0.105] }
        Extrusion { width: 0.09; outline: [0.285,-0.11, 0.285,0.02, 0.42,0.02, 0.42,0.0, 0.40,-0.11] } // the tube is screwed into it
        Marking { text: "MOSSBERG"; x: 0.72; z: -0.035; y: -0.0785 }
        Marking { text: "MODEL 500 A  12 GA."; x: 0.72; z: -0.07; y: -0.0785 }
        Marking { text: "MOSSBERG  500 A"; x: 0.75; z: 0.02; y: 0.0785 }
        Marking { text: "K 417 362"; x: 0.75; z: -0.03; y: 0.0785 }

        Node {
            id: magazineTube
            Lathe { material: "blued"; axis: -0.04; profile: [0.42,0.0575, 0.42,0.0635, -1.32,0.0635, -1.33,0.05, -1.33,0.0] }
        }
        Spring { from: 0.36; to: -1.30; axis: -0.04; radius: 0.045; wire: 0.009; turns: 34; pressedBy: tube.end }

        Node {
            id: stock; material: "wood"
            Loft { // with its full pistol grip, whose end is cut flat
                widths: [0.142, 0.138, 0.142, 0.150, 0.156, 0.162, 0.168, 0.172, 0.176, 0.180, 0.183, 0.185, 0.185]
                oval: [0.7, 0.95, 0.75, 0.5, 0.8, 0.95, 0.95, 0.95, 0.9, 0.9, 0.9, 0.8, 0.8]
                top: [1.398,0.116, 1.48,0.076, 1.58,0.030, 1.69,0.000, 1.79,-0.004, 1.87,0.008, 1.94,0.020, 2.03,0.014, 2.89,-0.08]; round: 0.06
                bottom: [1.42,-0.113, 1.49,-0.124, 1.550,-0.148, 1.600,-0.184, 1.640,-0.228, 1.674,-0.278, 1.704,-0.332, 1.734,-0.382, 1.768,-0.416,
                    1.915,-0.404, 1.980,-0.384, 2.05,-0.378, 2.13,-0.396, 2.25,-0.440, 2.85,-0.70]
            }
            // the grip's cap
            Loft { material: "rubber"; oval: [0.4]; widths: [0.040, 0.100, 0.124, 0.132, 0.132, 0.124, 0.100, 0.040]; round: 0; bevel: 0.005
                top: [1.752,-0.385, 1.916,-0.368]; bottom: [1.757,-0.428, 1.920,-0.412] }
            Pressed { checkered: true; y: 0.072; bothSides: true; out: -0.005; soft: 0.006; round: 0.03
                outline: [1.52,-0.010, 1.64,-0.055, 1.78,-0.105, 1.90,-0.200, 1.895,-0.335, 1.775,-0.350, 1.715,-0.265, 1.640,-0.165, 1.565,-0.105] }
            Loft { material: "white"; widths: [0.187]; oval: [0.8]; bevel: 0.002; top: [2.88,-0.079, 2.89,-0.08]; bottom: [2.84,-0.698, 2.85,-0.701] }
            Loft { material: "rubber"; widths: [0.187]; oval: [0.8]; top: [2.89,-0.08, 2.95,-0.092]; bottom: [2.85,-0.701, 2.91,-0.72] } // recoil pad
        }
        Node { id: port; position: "0.90,-0.04,0.11"; angles: "50,-20,0" } // shells fly along its z axis
        Node { id: outlet; position: "0.60,0,-0.30"; angles: "180,0,0" }   // out of the loading port
        Node { id: takedown; position: "-0.42,0,-0.04" }                   // where the fore-end stands as the bolt slide comes out

        ShellTube {
            id: tube
            capacity: 5
            openWhen: (interrupter.Off || latch.moved < 0.1) && !feed.Feeding && !lifter.Arriving; keptWhen: !cartridgeStop.Off; outlet: outlet
            heldBackWhen: latch.moved > 0.1 && interrupter.On
            restocksWhen: foreEnd.FarBack
        }
        ShellLifter {
            id: lifter
            led: [0.2,1, 0.88,1, 0.98,0]; raised: [0,1] // it hangs up, and only dips for a shell
            outlet: outlet; keptWhen: elevator.On
            openWhen: foreEnd.back > 0.93 && (lifter.Empty || !tube.Empty) // with the bolt behind the rounds
            takesWhen: foreEnd.back > 0.94 && elevator.On && boltSlide.On
        }
    }

    Condition { id: slideTaken; when: boltSlide.Sliding || (boltSlide.On && boltSlide.held) }
    ForeEnd {
        id: foreEnd
        mass: 0.4
        stroke: Way { from: "-0.68,0,-0.04"; to: "-0.18,0,-0.04" }
        Catch { at: -0.215; when: lifter.Arriving || lifter.passing > 0 }
        FrontStop { on: breech; when: barrel.Sliding } // the barrel pushes the bolt back
        FrontStop { on: takedown; when: slideTaken } RearStop { on: takedown; when: slideTaken }
        RearStop { at: -0.672; when: (actionLock.Holding && !barrel.Sliding) || tube.passing > 0; sound: "soundConnect" }
        fittedAt: "-0.68,0,-0.04"; seatRadius: 0.25; Stretch { to: "-1.88,0,-0.04" }
        freeWhen: barrel.Off && boltSlide.Off; pushedHomeWhen: !barrel.Off
        Block { width: 0.010; middle: 0.068; bothSides: true; bevel: 0.003; corners: [-0.21,-0.03, 0.80,0.0] } // action bars
        Node {
            id: slideTube
            Lathe { axis: -0.04; profile: [-0.20,0.066, -0.20,0.072, -1.195,0.072, -1.195,0.066] }
            Lathe { axis: -0.04; flutes: 8; profile: [-1.180,0.07, -1.180,0.086, -1.208,0.086, -1.208,0.07] } // nut that holds the wood
        }
        Node {
            id: wood; material: "engraved"
            Loft {
                material: "wood"; widths: [0.185, 0.215, 0.225, 0.225, 0.215, 0.19]; oval: [0.9]; widest: 0.6; bevel: 0.02
                top: [-1.185,0.045, -0.195,0.05]; bottom: [-1.185,-0.12, -1.04,-0.145, -0.66,-0.15, -0.34,-0.145, -0.195,-0.125]
            }
            // grooves for the hand
            Pressed { material: "wood"; y: 0.112; bothSides: true; line: [-1.04,-0.022, -0.33,-0.022]; width: 0.016; out: -0.006; soft: 0.006; count: 3
                step: "0,0,-0.026" }
            Rod { axis: -0.04; bevel: 0.001; from: -0.193; to: -1.187; radius: 0.066 } // it is hollow
        }
    }

    ActionSlide {
        id: boltSlide; width: 0.126; corners: [0.60,0.005, 0.81,0.035]
        fittedTo: foreEnd
        fittedAt: "0.71,0,0.02"; drawnTo: "0.71,0,-0.32"; seatRadius: 0.25; letGo: Stretch.Home
        freeWhen: triggerHousing.Off; leavesWhen: cartridgeStop.Off && interrupter.Off
        fitsWhen: foreEnd.On && bolt.On && elevator.On
        sounds: "latchLight"
        TouchBox { position: "0.705,0,0"; size: "0.24,0.17,0.12" } // before the action bars
    }

    ShellBolt {
        id: bolt; struckAt: 0.878
        mass: 0.2
        led: [0.06,0, 1,1]; ridesWhen: boltSlide.On
        fittedAt: "0.67,0,0.10"; unlocks: Way { from: "0.475,0,0.10"; to: "0.935,0,0.10" }
        Stretch { to: "-0.05,0,0.10" }
        freeWhen: barrel.Off && boltSlide.Off
        Loft { material: "bright"; widths: [0.118]; oval: [0.8]; bevel: 0.006; top: [0.505,0.163, 0.83,0.163, 0.885,0.135]; bottom: [0.505,0.047, 0.885,0.047] }
        Pressed { material: "bright"; y: -0.059; line: [0.72,0.100, 0.86,0.100]; width: 0.012; out: -0.005; soft: 0.004 }
        DrivenPlate { id: lockingBlock; by: foreEnd.back; led: [0.03,0, 0.06,1]; at: "0.74,0,0.11"; swings: [0,-8]; material: ""; width: 0.05
            outline: [0.56,0.13, 0.56,0.178, 0.66,0.178, 0.76,0.14, 0.74,0.10] }
        Block { material: "blued"; width: 0.010; middle: 0.054; bevel: 0.003; corners: [0.468,0.085, 0.60,0.115] } // left claw
    }

    BoltInCarrier { // no bolt, but the same: as the fore-end reaches its rear, this turns down for a shell. It comes out last
        id: elevator; material: "steel"
        mass: 0.08
        led: [0.88,0, 0.98,0.6]; ridesWhen: boltSlide.On
        fittedAt: "1.16,0,0.04"; handAngles: "0,-20,0"
        Stretch { name: "Hanging"; turnsTo: "0,-20,0"; letGo: Stretch.Home }
        Stretch { to: "1.16,0,-0.18"; letGo: Stretch.Onward }
        leavesWhen: bolt.Off && triggerHousing.Off
        sounds: "latchLight"
        DrivenPlate { // its arms spring together on their way out, past the walls
            by: elevator.Sliding; at: "1.16,0.047,0.04"; homeAngles: "0,0,10"; endAngles: "0,0,8"
            width: 0.010; outline: [1.19,0.02, 1.19,0.055, 1.10,0.055, 0.86,0.0, 0.50,-0.005, 0.49,-0.03, 0.88,-0.025, 1.12,0.02]
        }
        DrivenPlate { by: elevator.Sliding; at: "1.16,-0.047,0.04"; homeAngles: "0,0,10"; endAngles: "0,0,12"; width: 0.010
            outline: [1.19,0.02, 1.19,0.055, 1.10,0.055, 0.86,0.0, 0.50,-0.005, 0.49,-0.03, 0.88,-0.025, 1.12,0.02] }
        Block { width: 0.09; bevel: 0.003; corners: [0.50,-0.031, 0.66,-0.021] }
        Pin { x: 1.16; z: 0.04; radius: 0.014; length: 0.12 }
    }

    component ShellStop: SlidingPart { // a leaf in the receiver's wall
        property real side: 1
        mass: 0.03; handAngles: "90,0,0"; tableAngles: "90,0,0"; seatRadius: 0.3
        fittedAt: Qt.vector3d(0.55, 0.062 * side, -0.06)
        Stretch { name: "Lifting"; to: Qt.vector3d(0.57, 0.05 * side, -0.06); byItself: true; time: 0.1 } // its stud out of the wall
        Stretch { to: Qt.vector3d(0.57, 0.05 * side, -0.38); jumpsTo: 0.15; letGo: Stretch.Onward }
        leavesWhen: triggerHousing.Off && foreEnd.back < 0.9; fitsWhen: boltSlide.On // the elevator is down before them
        sounds: "latchLight"
    }
    ShellStop { // holds the shells in the tube
        id: cartridgeStop
        side: -1
        Extrusion { material: "steel"; width: 0.010; middle: -0.062; bevel: 0.003; round: 0.01
            outline: [0.31,-0.085, 0.31,-0.045, 0.66,-0.04, 0.76,-0.055, 0.76,-0.08, 0.60,-0.095] }
        Block { material: "steel"; width: 0.02; middle: -0.052; bevel: 0.003; corners: [0.434,-0.085, 0.45,-0.05] }
        DrivenStrip { // the action bar presses its spring, as the fore-end comes right back
            by: foreEnd.back; led: [0.94,0, 1,1]; at: "0.52,-0.052,-0.06"; homeAngles: "0,0,2"; endAngles: "0,0,6"
            width: 0.012; thickness: 0.006; path: [0.52,-0.06, 0.62,-0.045, 0.72,-0.06]
        }
    }
    ShellStop { // lets them go one by one
        id: interrupter
        side: 1
        Extrusion { material: "steel"; width: 0.010; middle: 0.062; bevel: 0.003; round: 0.01
            outline: [0.56,-0.09, 0.56,-0.04, 0.70,-0.035, 0.80,-0.05, 0.80,-0.09] }
        Driven { // closes as the fore-end is drawn back, and opens only when that is nearly home
            id: latch
            by: foreEnd.back; led: [0.5,0, 0.54,1]; ledBack: [0.2,0, 0.22,1]
            position: "0.58,0.062,-0.06"; endAngles: "0,0,5"; material: "steel"
            Block { width: 0.010; middle: 0.062; corners: [0.31,-0.075, 0.58,-0.045] }
            Block { width: 0.02; middle: 0.052; bevel: 0.003; corners: [0.405,-0.075, 0.42,-0.045] }
        }
    }

    Condition { id: unscrewed; when: barrelScrew.Unscrewing && barrelScrew.out > 0.99 }
    DrawnPart {
        id: barrel
        mass: 0.9
        fittedAt: "-1.3,0,0.10"; drawnTo: "-1.64,0,0.10"; seatRadius: 0.25
        leavesWhen: unscrewed
        fitsWhen: (foreEnd.Off || foreEnd.out < 0.15) && !bolt.Sliding
        soundHome: "rodHome"
        Lathe { axis: 0.10; profile: [0.30,0.05, 0.30,0.073, 0.05,0.070, -0.5,0.062, -1.4,0.056, -3.08,0.053, -3.08,0.046, -2.9,0.046] }
        Lathe { material: "steel"; axis: 0.10; profile: [0.47,0.054, 0.47,0.058, 0.30,0.060, 0.30,0.051] }
        // hook into which the bolt locks
        Extrusion { material: "steel"; width: 0.05; bevel: 0.004; outline: [0.30,0.148, 0.30,0.165, 0.66,0.178, 0.66,0.168, 0.47,0.152] }
        Extrusion { width: 0.04; bevel: 0.003; outline: [0.282,0.188, 0.282,0.199, -3.07,0.179, -3.07,0.168] } // ventilated rib
        // no light falls through its narrow vents
        Extrusion { material: "engraved"; width: 0.012; bevel: 0; outline: [0.26,0.15, 0.26,0.193, -3.06,0.173, -3.06,0.145] }
        Block { width: 0.026; bevel: 0.003; corners: [0.245,0.14, 0.282,0.19]; count: 24; step: "-0.143,0,-0.00075" }
        Rod { material: "white"; axis: 0.188; bevel: 0.003; from: -3.03; to: -3.055; radius: 0.010 } // bead
        Lathe { material: "engraved"; axis: 0.10; bevel: 0; profile: [-3.0815,0, -3.0815,0.046, -3.070,0.046] } // the bore
        Marking { text: "O.F. MOSSBERG & SONS  NORTH HAVEN CONN. USA"; x: -0.45; z: 0.10; y: 0.0705; height: 0.02 }
        Marking { text: "12 GA. 2 3/4 IN. FULL"; x: -0.20; z: 0.10; y: -0.0715; height: 0.02 }
        Extrusion { width: 0.06; bevel: 0.012; round: 0.015; outline: [-1.30,0.055, -1.34,-0.09, -1.375,-0.09, -1.39,0.055] } // its lug, before the tube's end
        Node { id: breech; position: "-0.63,0,-0.04" } // as far as it pushes the fore-end back, by the bolt
    }
    SlidingPart { // stays on the barrel, which it draws home
        id: barrelScrew
        fittedTo: barrel; apart: "Unscrewing"
        mass: 0.03
        fittedAt: "-1.36,0,-0.04"; sounds: "screw"
        // a closed bolt is locked into the barrel: the screw then hardly gives
        Stretch { name: "Loosened"; to: "-1.364,0,-0.04"; turnsTo: "108,0,0"; byItself: true; time: 0.05; clicksWhen: foreEnd.Closed && barrel.On && bolt.On && boltSlide.On }
        Stretch { name: "Unscrewing"; to: "-1.40,0,-0.04"; turnsTo: "1080,0,0"; byItself: true; staysWhen: barrel.held || !barrel.On }
        Stretch { name: "Never"; to: "-1.42,0,-0.04"; when: false; letGo: Stretch.Home } // it stays in the barrel's ring
        handsTo: barrel; handsWhen: unscrewed || !barrel.On
        Rod { axis: -0.04; from: -1.31; to: -1.38; radius: 0.018 }
        Lathe { axis: -0.04; flutes: 20; profile: [-1.38,0.05, -1.385,0.060, -1.43,0.060, -1.445,0.05, -1.447,0] }
    }

    SlidingPart {
        id: triggerHousing; material: "polymer"
        mass: 0.2
        fittedAt: "0.83,0,-0.10"; handAngles: "0,14,0"
        Stretch { name: "Hanging"; turnsTo: "0,14,0"; letGo: Stretch.Home }
        Stretch { to: "0.85,0,-0.31" }
        leavesWhen: housingPin.Off && !trigger.held
        fitsWhen: cartridgeStop.On && interrupter.On
        sounds: "latchHeavy"
        Extrusion { width: 0.012; middle: 0.034; bothSides: true; bevel: 0.003
            outline: [0.83,-0.12, 0.83,-0.05, 0.92,-0.03, 1.12,-0.015, 1.30,-0.025, 1.34,-0.12]; slots: [1.20,-0.05, 1.20,-0.05, 0.034] }
        Block { width: 0.115; bevel: 0.010; round: 0.012; corners: [0.82,-0.134, 1.40,-0.105] }
        Extrusion { // in one with it
            width: 0.074; bevel: 0.016; round: 1
            outline: [0.975,-0.325, 0.923,-0.132, 0.853,-0.114, 1.368,-0.116, 1.42,-0.111, 1.282,-0.339]
            holes: [0.958,-0.11, 0.993,-0.308, 1.245,-0.307, 1.32,-0.192, 1.315,-0.113, 1.32,-0.115, 1.002,-0.116]
        }
        ShotgunLock {
            hammerX: 0.91; searX: 1.04; triggerX: 1.22
            cam: [0.06,0, 0.19,22, 0.25,45, 0.35,64, 0.45,74, 0.55,78, 1,78]
            carrierReachesWhen: triggerHousing.On && boltSlide.On; strikesWhen: barrel.On && bolt.On
            sears: Sear { state: Hammer.Notched; at: 30; when: trigger.pulled < 0.8 } // should the hand slip off half way
            loweredWhen: hammer.Notched // from there it falls too softly to fire
        }
        ShotgunTrigger {
            id: trigger
            lockedWhen: housingPin.Off || triggerHousing.held || safety.held
            pinX: 1.22
            blockedWhen: safety.Safe; disconnectsWhen: foreEnd.On && !foreEnd.Closed
        }
        DrivenPlate { // parts trigger and sear as the action opens
            by: foreEnd.back; led: [0.02,0, 0.06,1]; at: "1.14,0.022,-0.05"; swings: [5,18]
            width: 0.010; outline: [1.06,-0.085, 1.06,-0.07, 1.14,-0.04, 1.24,-0.05, 1.24,-0.065, 1.15,-0.06]
        }
        // the action lock's spring
        LeafSpring { by: actionLock.Holding; bends: 5; width: 0.008; thickness: 0.006; middle: 0.044; round: 0.02; path: [1.20,-0.099, 1.06,-0.101, 0.93,-0.082] }
        Release { // its tip stands behind the guard
            id: actionLock
            lockedWhen: triggerHousing.Off || triggerHousing.Sliding
            waitsWhen: hammer.Cocked && triggerHousing.On && foreEnd.Closed; soundPressed: "latchLight"
            staysInWhen: !hammer.Cocked || !triggerHousing.On || !foreEnd.Closed
            position: "1.02,0.045,-0.08"; swings: [8,2]; angles: "0,2,0"
            Extrusion { width: 0.012; middle: 0.044; bevel: 0.003; round: 0.01
                outline: [0.83,-0.07, 0.83,-0.03, 1.04,-0.06, 1.37,-0.095, 1.412,-0.170, 1.388,-0.177, 1.35,-0.120, 1.04,-0.09] }
            TouchBox { position: "1.405,0,-0.165"; size: "0.06,0.13,0.05" }
        }
    }
    LoosePin { id: housingPin; x: 1.20; z: -0.05; half: -0.07; head: r; fitsWhen: triggerHousing.On; leavesWhen: !receiver.turnedOver }
    SafetyButton { // under the thumb, on the tang
        id: safety
        lockedWhen: trigger.held; opensWhen: elevator.Sliding
        position: "1.27,0,0.18"; slidesTo: "1.32,0,0.162" // forward one sees red: it fires
        sounds: "latchLight"
        Loft { widths: [0.03, 0.04, 0.03]; oval: [0.6]; bevel: 0.004; top: [1.225,0.210, 1.27,0.213, 1.31,0.198]; bottom: [1.225,0.17, 1.31,0.15] }
        TouchBox { position: "1.27,0,0.20"; size: "0.11,0.08,0.06" }
    }

    Cases { flyOutForce: 2.6; maxRandomForce: 0.5 }
    ShellShot { muzzle: "-3.08,0,0.10" }
    ShellFeed { id: feed; magazine: elevator; ejectsAt: 0.90; fallsOutWhen: bolt.Off || (barrel.Off && trigger.pulled > 0.8 && hammer.Fallen) }
    LooseShells { tube: tube; lifter: lifter; first: "-0.6,-0.08,-1.2"; laid: 7; anytime: true }

    GameController {
        TakeApart {
            still: bullet.Unfired
            Step { name: "unloaded"; brings: feed.Empty && tube.Empty && lifter.Empty; reaches: barrel.On && bolt.On; judgedWhen: !bullet.Unfired; shows: [foreEnd, actionLock]; through: magazineTube }
            Step { brings: barrel.Off; shows: [barrelScrew, barrel] }
            Step { brings: housingPin.Off && triggerHousing.Off }
            Step { brings: cartridgeStop.Off && interrupter.Off; shows: [foreEnd, cartridgeStop, interrupter]; through: receiver }
            Step { name: "fore-end and bolt off"; brings: boltSlide.Off && foreEnd.Off && bolt.Off; through: receiver }
            Step { brings: elevator.Off; through: receiver }
        }
        PutTogether {
            still: bullet.Unfired && feed.Empty && tube.Empty && lifter.Empty
            Step { name: "elevator, bolt and fore-end in"; brings: elevator.On && bolt.On && foreEnd.On }
            Step { brings: boltSlide.On; through: receiver }
            Step { brings: cartridgeStop.On && interrupter.On; through: receiver }
            Step { brings: triggerHousing.On && housingPin.On }
            Step { brings: barrel.On; shows: [foreEnd, barrel] }
        }
        SeeThrough { level: 1; edges: [receiver, stock, wood, magazineTube, triggerHousing] }
        SeeThrough { level: 2; glass: [receiver, triggerHousing, magazineTube, wood, slideTube]
            edges: [foreEnd, barrel, bolt, cartridgeStop, interrupter, latch, elevator] }
    }
}
