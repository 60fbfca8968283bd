import Armourer

// 747 mm from the compensator (x -1.75) to the butt plate. The bore lies at z 0, the closed bolt's face at x -0.50. Behind
// the bolt stands a threaded tube: running back over it the bolt must turn it, and that takes the force out of the recoil.
ModelScene {
    cartridge: "7.62x25"
    RootDetail {
        id: receiver
        showsRightSide: true // there are handle, port and selector
        Node {
            id: upper
            // a bent sheet, open below: port, then the slot in which the handle runs
            component Vault: Milled { thickness: 0.016; round: 0.045; corners: 0.010
                section: [0.0895,-0.06, 0.0935,-0.025, 0.0945,0.005, 0.0935,0.035, 0.0890,0.096, 0,0.096]
                outline: [-0.66,-0.06, -0.66,0.096, 0.92,0.096, 0.92,-0.06] }
            Vault { only: "left" }
            Block { width: 0.05; bevel: 0; corners: [-0.655,0.081, 0.915,0.091] } // joins both below the ridge
            Vault { only: "right"; holes: [[-0.47,-0.035, -0.47,0.041, 0.46,0.041, 0.46,0.012, -0.19,0.012, -0.19,-0.035]] }
            // the ring at the trunnion
            Sheet { from: -0.68; to: -0.63; thickness: 0.02; round: 0.06
                path: [-0.087,-0.06, -0.0935,0.005, -0.088,0.093, 0.088,0.093, 0.0935,0.005, 0.087,-0.06] }
            Sheet { from: 0.88; to: 0.93; thickness: 0.02; round: 0.06
                path: [-0.088,-0.045, -0.0935,0.005, -0.088,0.093, 0.088,0.093, 0.0935,0.005, 0.088,-0.045] }
            Marking { text: "№ 1   1942 г."; x: 0.68; z: 0.025; y: -0.094; height: 0.02 }
            Marking { text: "О"; x: 0.320; z: -0.040; y: -0.0945; height: 0.015 }
            Marking { text: "П"; x: 0.250; z: -0.012; y: -0.0945; height: 0.015 }
        }
        // cheeks for the stock's hinge
        Extrusion { width: 0.020; middle: 0.095; bothSides: true; bevel: 0.006; round: 0.03; outline: [0.80,-0.04, 0.80,0.03, 0.91,0.03, 0.96,0.0, 0.96,-0.04] }
        // behind the slot: the bolt, or darkness
        Block { material: "engraved"; width: 0.002; middle: -0.053; bevel: 0; corners: [-0.18,0.001, 0.45,0.080] }
        // rear sight: a notch on a stepped leaf
        Extrusion { width: 0.07; bevel: 0.006; outline: [-0.42,0.09, -0.42,0.115, -0.16,0.115, -0.14,0.09] }
        Extrusion { width: 0.046; bevel: 0.004; round: 0.01; outline: [-0.40,0.112, -0.40,0.130, -0.20,0.150, -0.20,0.185, -0.185,0.185, -0.18,0.112] }
        Extrusion { width: 0.012; middle: 0.034; bothSides: true; bevel: 0.004; round: 0.02; outline: [-0.36,0.11, -0.32,0.140, -0.24,0.140, -0.19,0.11] }
        Node { id: port; position: "-0.33,-0.08,0.03"; angles: "50,0,0" } // cases fly along its z axis
        Node {
            id: barrel
            Lathe { material: "bright"; profile: [-0.51,0.021, -0.51,0.062, -0.66,0.062, -0.68,0.040, -1.40,0.035, -1.50,0.033, -1.50,0.02] }
            // breech block with the feed ramp
            Extrusion { material: "steel"; width: 0.11; bevel: 0.004; outline: [-0.64,-0.08, -0.64,0.05, -0.54,0.05, -0.515,-0.03, -0.525,-0.08] }
        }
        Node { // jacket with its oval vents, compensator
            id: jacket
            SlottedJacket { oval: [1]; widths: [0.142, 0.148]; top: [-1.45,0.071, -0.66,0.074]; bottom: [-1.45,-0.071, -0.66,-0.074]; slot: -1.345; length: 0.11
                wide: 0.034; step: 0.165 }
            Block { material: "engraved"; width: 0.034; bevel: 0; round: 0.015; corners: [-0.93,0.05, -0.83,0.0745]; count: 3; step: "-0.165,0,0" }
            // cut across three times, the compensator blows upward
            Lathe { bevel: 0.002; profile: [-1.45,0.030, -1.45,0.052, -1.50,0.056, -1.555,0.056, -1.555,0.030] }
            Lathe { bevel: 0.002; profile: [-1.58,0.030, -1.58,0.056, -1.61,0.056, -1.61,0.030]; count: 2; step: "-0.055,0,0" }
            Lathe { profile: [-1.69,0.030, -1.69,0.056, -1.73,0.056, -1.75,0.050, -1.75,0.026] }
            TubeWall { from: -1.695; to: -1.55; radius: 0.0453; thickness: 0.020; first: 140; last: 400 }
            Rod { material: "engraved"; bevel: 0; from: -1.50; to: -1.742; radius: 0.031 }
            // front sight under its hood
            EaredSight { x: -1.38; low: 0.05; foot: 0.085; top: 0.18; sheet: true }
        }
        Node { // fore-end and foregrip, carved from one piece
            id: woodFront; material: "wood"
            Loft { widths: [0.15, 0.165, 0.165, 0.155]; oval: [0.55]; widest: 0.8; round: 0.1; top: [-1.22,-0.028, -0.685,-0.028]
                bottom: [-1.22,-0.115, -1.12,-0.135, -0.80,-0.135, -0.685,-0.125] }
            Loft { oval: [0.8, 0.95, 0.9]; widths: [0.14, 0.145, 0.15, 0.145]; round: 0.12; top: [-0.80,-0.10, -0.845,-0.20, -0.85,-0.34, -0.865,-0.52]
                bottom: [-1.15,-0.10, -1.045,-0.18, -1.025,-0.26, -1.045,-0.34, -1.03,-0.42, -1.055,-0.51] }
            Pin { material: "blued"; x: -0.74; z: -0.08; radius: 0.014; length: 0.168 }
            ScrewHead { material: "blued"; x: -0.945; z: -0.315; wall: 0.073; r: 0.019; shank: 0.15 }
            ScrewHead { material: "blued"; x: -0.945; z: -0.315; wall: -0.073; r: 0.019; shank: 0.02 }
            Pressed { y: 0.08; bothSides: true; line: [-1.17,-0.082, -0.86,-0.082]; width: 0.020; out: -0.008; soft: 0.008 } // for the fingertips
        }
    }

    Driven { // the folded stock makes room for the opening trigger housing
        id: stockRoom; by: lower.Open && lower.out && stock.foldedFraction; position: "0.91,0,-0.005"; swings: [0,-34]
        FoldingPart { // folds under the weapon
            id: stock
            startsOpen: true
            position: "0.91,0,-0.005"; swings: [306,130]; fingerWay: "0.5,0,1"; sounds: "stockFold"
            // folded, they leave the handle's slot free
            Extrusion { width: 0.036; middle: 0.125; bothSides: true; bevel: 0.009; round: 0.03
                outline: [0.868,-0.034, 0.868,0.036, 1.00,0.056, 1.95,0.006, 1.965,-0.083, 1.02,-0.036] }
            Pressed { y: 0.142; bothSides: true; line: [1.04,0.0090, 1.84,-0.0330]; width: 0.042; out: -0.012; soft: 0.012 } // its arms are channels
            Pin { x: 0.91; z: -0.005; radius: 0.034; from: 0.10; to: 0.148; bothSides: true }
            DrivenPin { // the butt plate lays itself flat
                id: butt; by: stock.foldedFraction; led: [0.4,0, 1,1]; at: "1.93,0,-0.055"; swings: [20,105]
                material: ""; from: -0.145; to: 0.145; radius: 0.024
                Loft { widths: [0.20, 0.25, 0.26, 0.23, 0.19]; oval: [0.5]; round: 0.1
                    top: [1.955,0.062, 1.984,-0.02, 1.996,-0.14, 1.998,-0.28, 1.976,-0.47]
                    bottom: [1.915,0.052, 1.932,-0.02, 1.938,-0.14, 1.940,-0.28, 1.920,-0.455] }
                // a rib stiffens it
                Loft { widths: [0.12, 0.09]; oval: [0.4]; bevel: 0.008; round: 0.02; top: [1.945,-0.12, 1.945,-0.30]; bottom: [1.895,-0.12, 1.925,-0.30] }
            }
            Driven {
                id: buttSpring
                by: stock.foldedFraction; led: [0,0, 0.5,1, 1,0]
                position: "1.85,0,-0.05"; slidesTo: "1.82,0,-0.05"
                Spring { from: 1.80; to: 1.90; axis: -0.05; middle: 0.098; radius: 0.012; wire: 0.004; turns: 9 }
            }
            // the button that holds it at either end
            DrivenPin { id: stockButton; by: stock.held || (stock.openFraction > 0.01 && stock.openFraction < 0.99); at: "0.91,-0.15,-0.005"; slidesBy: "0,0.015,0"; material: ""
                from: -0.165; to: -0.14; radius: 0.018 }
        }
    }

    SlidingPart { // the trigger housing: held by its latch it slides forward, out of the receiver's rear, and swings down
        id: lower
        captive: true; apart: "Open"
        lockedWhen: (lower.On && !lower.held) || bolt.held
        fittedAt: "-0.62,0,-0.09"; homeAngles: "0,10,0"; handAngles: "0,62,0"
        Stretch { name: "Forward"; to: "-0.65,0,-0.09"; byItself: true; time: 0.12 }
        Stretch { name: "Ajar"; turnsTo: "0,13,0"; letGo: Stretch.Onward; fingerWay: "0,0,-0.05" } // or it would jump open
        Stretch { name: "Open"; turnsTo: "0,62,0"; letGo: Stretch.OuterEnd; fingerWay: "0,0,-0.3"
            returnsWhen: !bolt.Between || lower.out > 0.4 } // a bolt that hangs out is in its way
        closesWhen: !bolt.Between
        soundUnlock: "latchHeavy"; soundHome: "coverOn"
        Node {
            id: housing
            Extrusion { width: 0.014; middle: 0.070; bothSides: true; round: 0.02
                outline: [-0.65,-0.06, 0.93,-0.06, 0.93,-0.105, 0.70,-0.150, -0.24,-0.150, -0.285,-0.18, -0.295,-0.295, -0.525,-0.295, -0.53,-0.135,
                    -0.65,-0.125] }
            Strip { width: 0.145; thickness: 0.014; path: [-0.64,-0.12, -0.525,-0.135, -0.518,-0.293] }
            component Fold: Loft { widths: [0.1555]; oval: [0.42]; bevel: 0.008 } // the sheet is bent there, not cut
            Fold { top: [-0.652,-0.095, -0.526,-0.100]; bottom: [-0.652,-0.130, -0.526,-0.146] }
            Fold { top: [0.57,-0.110, 0.70,-0.110, 0.935,-0.070]; bottom: [0.57,-0.157, 0.70,-0.157, 0.935,-0.111] }
            Block { material: "engraved"; width: 0.12; bevel: 0; corners: [0.075,-0.143, 0.225,-0.139] } // beside the trigger it is dark
            Strip { width: 0.145; thickness: 0.014; path: [-0.302,-0.293, -0.292,-0.18, -0.24,-0.145, 0.08,-0.145] }
            Strip { width: 0.145; thickness: 0.014; path: [0.22,-0.145, 0.70,-0.145, 0.925,-0.10, 0.93,-0.06] }
            // closes the receiver's rear
            Extrusion { width: 0.155; bevel: 0.012; round: 0.03; outline: [0.925,-0.10, 0.925,0.055, 0.955,0.055, 0.965,0.03, 0.965,-0.07, 0.955,-0.10] }
            Block { width: 0.163; bevel: 0.006; round: 0.012; corners: [-0.535,-0.300, -0.288,-0.278] } // the well's lip
            // the well's pressed ribs
            Pressed { y: 0.077; bothSides: true; line: [-0.465,-0.245, -0.465,-0.165]; width: 0.028; out: 0.007; soft: 0.011; count: 3; step: "0.05,0,0" }
            Pressed { y: 0.077; bothSides: true; line: [-0.56,-0.105]; width: 0.026; count: 2; step: "0.34,0,0" } // rivets
            Pressed { y: 0.077; bothSides: true; line: [0.62,-0.115]; width: 0.026; count: 2; step: "0.20,0,0.01" }
            Marking { material: "engraved"; text: "А"; x: 0.325; z: -0.115; y: -0.0785; height: 0.015 }
        }
        Pin { x: -0.62; z: -0.09; radius: 0.024; length: 0.192 } // hinge
        GuardBow { width: 0.095; bevel: 0.004; thickness: 0.019; roots: [0.030, 0.026]
            line: [-0.165,-0.145, -0.135,-0.240, -0.095,-0.320, -0.020,-0.350, 0.100,-0.356, 0.215,-0.350, 0.285,-0.310, 0.316,-0.235, 0.312,-0.150] }
        Loft { material: "wood"; oval: [0.8, 0.95, 0.9]; widths: [0.135, 0.145, 0.15, 0.145]; round: 0.12
            top: [0.62,-0.14, 0.525,-0.20, 0.53,-0.32, 0.61,-0.62]; bottom: [0.30,-0.14, 0.315,-0.24, 0.36,-0.34, 0.365,-0.42, 0.40,-0.50, 0.43,-0.62] }
        ScrewHead { x: 0.46; z: -0.36; wall: -0.073; r: 0.020; shank: 0.15 }
        ScrewHead { x: 0.46; z: -0.36; wall: 0.073; r: 0.020; shank: 0.02 }

        Piece {
            id: magazineLock
            position: "-0.22,0,-0.15"; swings: [20,8]
            Strip { thickness: 0.02; round: 0.03; path: [-0.23,-0.15, -0.27,-0.19, -0.275,-0.31, -0.235,-0.36] }
        }
        BentTrigger {
            id: trigger
            lockedWhen: lower.held
            blockedWhen: selector.Safe
            disconnectsWhen: selector.Single && !bolt.Closed
            x: 0.15; z: -0.09; tip: -0.325; pin: 0.15; material: "nitrided"
        }
        DrivenPlate { id: triggerBar; follows: trigger; at: "0.19,0,-0.12"; slidesBy: "0.06,0,0"; width: 0.020; corners: [0.19,-0.132, 0.44,-0.108] }
        DrivenStrip {
            id: triggerSpring; by: trigger.pulled; at: "0.24,0.025,-0.10"; swings: [30,38]
            width: 0.014; thickness: 0.006; path: [0.17,-0.10, 0.24,-0.095, 0.34,-0.13]
        }
        DrivenPlate { // between the bar and the striker's sear
            id: sear; by: trigger.onSear; at: "0.28,0.03,-0.125"; swings: [30,34]
            width: 0.014; outline: [0.075,-0.138, 0.075,-0.127, 0.28,-0.116, 0.445,-0.112, 0.45,-0.128, 0.28,-0.134]
        }
        // on the selector's axle
        DrivenRod { id: selectorDetent; by: selector.notchesTurned; led: [0,0, 0.5,1, 1,0, 1.5,1, 2,0]; at: "0.25,-0.055,-0.115"; slidesBy: "0.015,0,0"; bevel: 0.002
            profile: [0.247,0, 0.251,0.007, 0.275,0.007, 0.275,0] }
        Spring { from: 0.275; to: 0.33; axis: -0.115; middle: -0.055; radius: 0.007; wire: 0.003; turns: 7; pressedBy: selectorDetent }
        UprightCoil { position: "0.51,-0.03,-0.115"; height: 0.032; pressedBy: disconnectorTail }
        DrivenPlate { // single shots: the returning bolt has parted bar and sear
            id: disconnector; by: selector.Single && striker.Disconnected; at: "0.42,-0.03,-0.1"; swings: [30,45]; width: 0.018
            outline: [0.40,-0.115, 0.40,-0.055, 0.425,-0.055, 0.44,-0.095, 0.52,-0.10, 0.52,-0.115]
            Node { id: disconnectorTail; position: "0.51,-0.03,-0.115" }
        }
        PiecePlate { // reaches up into the bolt's way, where the striker's nose runs
            id: strikerSear; at: "0.02,0,-0.1"; swings: [26,20]; angles: "0,20,0"
            material: "steel"; width: 0.045; outline: [-0.21,-0.115, -0.21,-0.062, -0.18,-0.062, -0.16,-0.095, 0.02,-0.09, 0.10,-0.10, 0.10,-0.125]
        }
        ThumbLever {
            id: selector
            x: 0.225; z: -0.115; wall: -0.083; reach: -0.08; deep: 0.02
            Notch { name: "Auto"; at: 130 }
            Notch { name: "Single"; at: 90 }
            Notch { name: "Safe"; at: 50 }
            soundToggle: "soundOnPosition"
        }
    }
    Release { // behind the grip
        id: lowerLock; handsTo: lower
        lockedWhen: lower.Open || bolt.held
        position: "0.95,0,-0.09"; slidesTo: "0.935,0,-0.09"
        Extrusion { width: 0.09; bevel: 0.008; round: 0.015; outline: [0.94,-0.105, 0.94,0.02, 0.985,0.01, 0.995,-0.04, 0.985,-0.095] }
        Block { width: 0.085; bevel: 0.003; corners: [0.985,-0.08, 0.998,-0.07]; count: 4; step: "0,0,0.02" }
        TouchBox { position: "0.98,0,-0.05"; size: "0.12,0.2,0.16" }
    }

    BoxMagazine {
        id: magazine
        fittedTo: lower
        mass: 0.2
        lips: "-0.315,0,-0.055"; capacity: 30; pitch: 0.0249; side: 0.0235; bend: 0.65
        fittedAt: "-0.41,0,-0.30"
        Stretch { to: "-0.41,0,-0.60" }
        givesWay: 0.35; latches: magazineLock
        MagazineBox { wide: 0.115; ribs: [0.27, 0.73]; rib: 0.040; out: 0.0045; plate: 0; back: [-0.303,-0.062, -0.323,-0.349, -0.381,-0.631, -0.475,-0.904]
            front: [-0.503,-0.061, -0.522,-0.322, -0.574,-0.579, -0.654,-0.826] }
        FloorPlate { front: "-0.654,-0.825"; back: "-0.475,-0.903"; wide: 0.115 }
    }

    SlidingPart { // in three pieces, pushed into one another; pressed in and turned it comes free of its catch
        id: ramrod
        mass: 0.05
        fittedAt: "-1.30,0,-0.078"; handAngles: "90,0,0"
        Stretch { name: "Pressed"; to: "-1.27,0,-0.078"; turnsTo: "90,0,0"; byItself: true; time: 0.12 }
        Stretch { to: "-1.92,0,-0.078"; jumpsTo: 0.12 }
        Lathe { material: "blued"; axis: -0.078; profile: [-1.62,0, -1.62,0.012, -1.60,0.018, -1.55,0.018, -1.54,0.011, -0.80,0.011, -0.80,0] }
        Pin { material: "engraved"; x: -1.578; z: -0.078; radius: 0.008; length: 0.038 }
        DrivenRod { id: ramrod2; by: ramrod.Off && !ramrod.held; at: "-0.8,0,-0.078"; slidesBy: "0.55,0,0"; from: -1.40; to: -0.802 }
        DrivenRod { id: ramrod3; by: ramrod.Off && !ramrod.held; at: "-0.8,0,-0.078"; slidesBy: "1.05,0,0"
            profile: [-1.35,0, -1.35,0.0055, -0.83,0.0055, -0.804,0.0055, -0.804,0] }
    }

    HeavyCarrier {
        id: bolt; material: "steel"
        homeAngles: "0,90,0"; tableAngles: "0,90,-90"; mass: 0.4
        stroke: Way { from: "-0.45,0,0"; to: "0.10,0,0" }
        rate: 600; sprungWhen: boltTube.On
        RearStop { at: -0.43; when: lower.Open && feed.Empty } // here it can only be turned out
        fittedAt: "-0.435,0,0"; Stretch { to: "-0.435,0,-0.03"; turnsTo: "0,102,0" } Stretch { to: "-0.37,0,-0.12" }
        freeWhen: lower.Open && !lower.held && feed.Empty; pushedHomeWhen: bolt.Leaving
        soundFallDown: "fallSteelHeavy"
        Lathe { profile: [-0.50,0, -0.50,0.034, -0.47,0.036, -0.47,0.066, -0.03,0.066, -0.02,0.060, -0.02,0.050] }
        Extrusion { material: "steel"; width: 0.036; outline: [-0.495,-0.070, -0.495,-0.03, -0.30,-0.05, -0.30,-0.070] } // pushes the round
        // handle
        Pin { material: "blued"; x: -0.155; z: 0.028; bevel: 0.005; profile: [-0.215,0, -0.215,0.024, -0.205,0.028, -0.150,0.028, -0.140,0.020, -0.05,0.018] }
        PiecePlate { id: extractor; at: "-0.36,-0.04,0"; homeAngles: "0,270,0"; endAngles: "0,270,4"; width: 0.014; corners: [-0.508,-0.01, -0.36,0.01] }
        Spring { from: -0.16; to: -0.03; radius: 0.017; wire: 0.006; turns: 12; pressedBy: striker }
        Hammer { // runs in the bolt; its nose below rests on the sear
            id: striker; material: "steel"
            touchable: false
            position: "-0.20,0,0"; slidesTo: "-0.08,0,0"
            cam: [0.2,0, 0.35,0.095]; strikesWhen: boltTube.On
            loweredWhen: bolt.held && !bolt.Closed // the sear keeps it back: the bolt comes after it, without a blow
            Sear { state: Hammer.Cocked; at: 0.09; when: bolt.On && boltTube.On && trigger.pulled < 0.8; stands: true; part: strikerSear }
            Sear { state: Hammer.Disconnected; at: 0.105; when: bolt.On && (selector.Single || selector.Safe) && !trigger.reset
                stands: true }
            Sear { state: Hammer.UntilLocked; at: 0.085; when: striker.actionOpen || feed.Feeding } // in a burst it strikes as the bolt closes
            Lathe { profile: [-0.505,0, -0.50,0.005, -0.47,0.007, -0.44,0.014, -0.26,0.014, -0.25,0.030, -0.16,0.030, -0.16,0] }
            Extrusion { width: 0.030; bevel: 0.004; outline: [-0.25,-0.085, -0.25,-0.02, -0.18,-0.02, -0.21,-0.085] }
        }
    }

    SlidingPart { // the bolt's thread turns it, and the screw in its end
        id: boltTube
        mass: 0.15
        fittedAt: "0.42,0,0"
        Stretch { name: "Turned"; to: "0.50,0,-0.02" }
        Stretch { to: "0.95,0,-0.36"; letGo: Stretch.Onward; staysWhen: boltTube.out < 0.3 } // let go further out, it comes off
        freeWhen: bolt.Off; pushedHomeWhen: !lower.Open // by the closing housing
        covers: true; lockedWhen: boltTube.On && !bolt.Off && !lower.Open; handsTo: bolt; handsWhen: !bolt.Off
        soundIn: "springIn"; soundOut: "springOut"; soundFallDown: "fallSteelLight"
        TouchBox { position: "0.66,0,0"; size: "0.44,0.22,0.10" } // behind the slot, too
        DrivenRod {
            id: thread; by: bolt.back; led: [0,0, 0.5,1]; at: "0.42,0,0"; homeAngles: "0,0,0"; endAngles: "110,0,0"
            profile: [-0.05,0.020, -0.05,0.036, -0.03,0.040, 0.86,0.040, 0.87,0.034, 0.87,0.014]
            Spring { material: "steel"; from: -0.03; to: 0.34; radius: 0.040; wire: 0.012; turns: 3 } // three steep threads
        }
        DrivenPlate {
            id: screw; by: bolt.back; led: [0,0, 0.5,1]; at: "0.88,0,0"; homeAngles: "0,0,0"; endAngles: "160,0,0"; material: "engraved"; width: 0.012; bevel: 0
            corners: [0.915,-0.046, 0.9215,0.046]
            Lathe { material: "steel"; profile: [0.86,0, 0.86,0.050, 0.915,0.050, 0.92,0.044, 0.92,0] }
        }
        DrivenRod { id: springEnd; follows: bolt; followsWhen: bolt.On; at: "-0.02,0,0"; slidesBy: "0.58,0,0"
            profile: [-0.02,0.046, -0.02,0.060, -0.01,0.060, -0.01,0.046] }
        Spring { material: "blued"; from: -0.01; to: 0.86; radius: 0.052; wire: 0.008; turns: 30; pressedBy: springEnd }
    }

    SubmachineRounds {
        face: -0.50; muzzle: -1.75; muzzleSpeed: 500; box: "1.35,-0.07,-1.4"
        reachesRoundsWhen: lower.On
    }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; ignores: feed }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: bolt }
            Step { brings: ramrod.Off }
            Step { brings: lower.Open; shows: [lowerLock, lower] }
            Step { brings: bolt.Off && boltTube.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: boltTube.On && bolt.On; judgedWhen: bolt.On }
            Step { brings: lower.On; shows: [lower, lowerLock] }
            Step { brings: ramrod.On }
            Step { brings: magazine.On }
        }
        SeeThrough { when: gun.inTutorial && gun.detaching && ramrod.Off && lower.On; edges: lowerLock } // pressed next
        SeeThrough { level: 1; glass: [receiver, upper, lower, housing]; edges: bolt }
        SeeThrough { level: 2; glass: bolt; edges: [barrel, jacket, woodFront, stock, magazine, thread, screw] }
    }
}
