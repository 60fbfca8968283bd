import Armourer

// 1270 mm from the flash hider (x -3.30) to the butt plate; the bore lies at z 0, the closed bolt's face at x 0, the piston
// runs below at z -0.17. The pan lies on top, its 47 rounds with their noses to its middle.
ModelScene {
    cartridge: "7.62x54R";
    RootDetail {
        id: receiver; material: "lacquered"
        position: "0,0.24,0"; centredAt: -0.3; homeAngles: "338,0,180"; endAngles: "338,0,0" // its right side up: there is the handle
        Node { // shroud: round where the barrel lies, below it the tube for piston and spring
            id: shroud
            Lathe { profile: [-0.20,0.085, -0.20,0.128, -0.34,0.128, -0.36,0.112, -0.40,0.112, -0.40,0.085] }
            SlottedJacket { widths: [0.224, 0.204]; oval: [1]; round: 0; top: [-0.37,0.112, -2.13,0.102]; bottom: [-0.37,-0.112, -2.13,-0.102]; slots: 5
                slot: -2.06; step: 0.33; length: 0.28; wide: 0.062 }
            Lathe { profile: [-2.10,0.075, -2.12,0.102, -2.14,0.110, -2.26,0.110, -2.28,0.100, -2.28,0.075] }
            Extrusion { material: "engraved"; width: 0.050; bevel: 0; round: 0.026; outline: [-0.46,0.08, -0.46,0.1125, -0.74,0.1115, -0.74,0.08] }
            Extrusion { material: "engraved"; width: 0.050; bevel: 0; round: 0.026; outline: [-0.79,0.08, -0.79,0.1115, -1.07,0.1100, -1.07,0.08]; count: 4
                step: "-0.33,0,-0.0018" }
            Lathe { axis: -0.17; profile: [-0.20,0.050, -0.20,0.068, -1.10,0.066, -1.12,0.058, -2.06,0.056, -2.06,0.046] }
            Block { width: 0.10; bevel: 0.01; corners: [-2.06,-0.16, -0.20,-0.06] }
            // front sight on the shroud's end
            EaredSight { x: -2.205; low: 0.09; foot: 0.240; top: 0.376; spread: 7 }
        }
        Node {
            id: body
            Extrusion { width: 0.022; middle: 0.100; bevel: 0.006; round: 0.02; outline: [-0.22,-0.236, -0.22,0.062, 1.42,0.052, 1.42,-0.19, 0.72,-0.236] }
            Extrusion { width: 0.022; middle: -0.100; bevel: 0.006; round: 0.02; outline: [-0.22,-0.236, -0.22,0.062, 1.42,0.052, 1.42,-0.19, 0.72,-0.236]
                slots: [0.50,-0.125, 1.34,-0.125, 0.044] }
            // steps of the milled block
            Extrusion { width: 0.236; bevel: 0.006; round: 0.012
                outline: [-0.10,-0.238, -0.10,-0.175, 0.34,-0.175, 0.40,-0.165, 1.38,-0.165, 1.415,-0.188, 0.72,-0.238]
                holes: [0.0,-0.228, 0.0,-0.185, 0.70,-0.185, 0.70,-0.228] }
            // rounded off above
            Sheet { from: -0.22; to: 1.42; thickness: 0.022; round: 0.05; path: [0.100,0.040, 0.098,0.074, 0.078,0.102, 0.050,0.109] }
            Sheet { from: -0.22; to: 1.42; thickness: 0.022; round: 0.05; path: [-0.050,0.109, -0.078,0.102, -0.098,0.074, -0.100,0.040] }
            Extrusion { width: 0.13; bevel: 0.008; outline: [-0.22,0.085, -0.22,0.118, 0.08,0.130, 0.08,0.100] }
            Extrusion { width: 0.13; bevel: 0.008; outline: [0.56,0.090, 0.56,0.122, 1.42,0.112, 1.42,0.080] } // between them the rounds come down
            Block { width: 0.20; bevel: 0.006; corners: [-0.22,-0.242, 0.22,-0.22] }
            // the ring that holds the shroud
            Extrusion { width: 0.222; bevel: 0.02; round: 0.02; outline: [-0.24,-0.243, -0.24,0.108, -0.10,0.110, -0.10,-0.243] }
            Marking { text: "Д-1943"; x: 0.26; z: -0.03; y: -0.1125; height: 0.036 }
            Marking { text: "№ 2417"; x: 0.26; z: -0.085; y: -0.1125; height: 0.030 }
        }
        // rear sight behind the pan, with the pan's catch in its foot
        Extrusion { width: 0.100; bevel: 0.006; round: 0.020
            outline: [0.61,0.10, 0.625,0.20, 0.640,0.318, 0.94,0.300, 0.94,0.286, 0.86,0.268, 0.815,0.225, 0.835,0.165, 0.95,0.10] }
        Extrusion { width: 0.012; middle: 0.052; bothSides: true; bevel: 0.003; round: 0.03
            outline: [0.632,0.27, 0.645,0.350, 0.668,0.392, 0.735,0.394, 0.785,0.352, 0.815,0.27] }
        TangentSight { hinge: 0.66; notch: 1.02; z: 0.316; rise: -0.022; slider: 0.62; width: 0.070 }
        Node {
            id: inside; material: "steel"
            Block { width: 0.016; middle: 0.080; bothSides: true; bevel: 0.004; corners: [-0.05,-0.090, 1.35,-0.070] } // on which the carrier runs
            Block { width: 0.020; middle: 0.078; bothSides: true; bevel: 0.004; corners: [0.29,-0.03, 0.33,0.04] } // the flaps stand against these shoulders
        }
        Flash {
            id: flash; soundDefault: "shotMachineGun"; soundMuzzle: "shotMachineGun"
            bare: Particles { position: "-3.05,0,0"; angles: "0,180,0"; size: 1.6 }
            braked: Particles { position: "-3.30,0,0"; angles: "0,180,0"; size: 0.9 }
        }
        Node { id: port; position: "0.42,0,-0.24"; angles: "180,0,0" } // cases fall out below
        Node { id: springRest; position: "-0.24,0,-0.17" }

        DrivenPlate { // a lever beside the mouth, pressed by the carrier, turns the next round down to the bolt
            id: follower; by: boltCarrier.back; led: [0.45,0, 0.9,1]; at: "0.55,0.07,0.1"; swings: [20,32]
            width: 0.012; corners: [0.12,0.09, 0.56,0.115]
        }
        // its spring
        DrivenPlate { by: boltCarrier.back; led: [0.45,0, 0.9,1]; at: "0.6,0.086,0.075"; swings: [0,9]; material: "spring"; width: 0.008; bevel: 0.001
            outline: [0.30,0.084, 0.30,0.090, 0.60,0.078, 0.60,0.070] }
        FoldingPart { // slides over the mouth when no pan lies on it, and stays wherever it is let go; the pan pushes it open
            id: dustCover
            lockedWhen: !magazine.Off; opensWhen: !magazine.Off; staysWhen: magazine.Off; startsOpen: true
            position: "0.30,0,0.135"; slidesTo: "-0.20,0,0.135"; sounds: "latchLight"
            Block { width: 0.16; round: 0.01; corners: [-0.43,0.130, 0.08,0.146] }
            Block { width: 0.14; bevel: 0.003; corners: [-0.04,0.144, -0.025,0.160]; count: 4; step: "0.025,0,0" }
        }
        MagazineCatch {
            id: magazineCatch
            position: "0.98,0,0.20"; swings: [40,32]; angles: "0,40,0"
            Extrusion { width: 0.06; bevel: 0.006; round: 0.012; outline: [0.78,0.160, 0.78,0.192, 0.90,0.198, 1.08,0.19, 1.12,0.155, 1.06,0.15] }
            Extrusion { material: "steel"; width: 0.05; bevel: 0.004; outline: [0.580,0.195, 0.580,0.222, 0.64,0.230, 0.64,0.195] }
        }
    }

    // --- barrel and gas ---

    Condition { id: turnsFree; when: boltCarrier.back > 0.2 || gasTube.Off } // further forward, the piston keeps the barrel from turning
    SlidingPart { // turned out of its lugs it is drawn forward
        id: barrel
        tableAt: "0.6,-0.05,1.35"; allAngles: "40,0,0"; mass: 1
        fittedAt: "-0.60,0,0"; seatRadius: 0.45
        Stretch { name: "Turned"; turnsTo: "95,0,0"; fingerWay: "-0.15,0,0"; letGo: Stretch.Nearer; time: 0.12 }
        Stretch { to: "-1.5,0,0"; turnsTo: "95,0,0"; fingerWay: "-0.4,0,0" }
        leavesWhen: turnsFree; closesWhen: turnsFree && !barrelLock.pressed
        pushedOutWhen: barrelLock.pressed && turnsFree
        sounds: "latchHeavy"; soundIn: "rodIn"
        Lathe { profile: [-0.005,0.034, -0.005,0.072, -0.10,0.072, -0.11,0.064, -0.60,0.060, -1.40,0.050, -2.30,0.044, -2.98,0.040, -3.02,0.036, -3.02,0.018] }
        Block { width: 0.15; bevel: 0.006; corners: [-0.09,-0.03, -0.02,0.03] } // lugs
        // gas block
        Lathe { bevel: 0.006; profile: [-2.30,0.04, -2.30,0.058, -2.46,0.058, -2.46,0.04] }
        Extrusion { width: 0.068; bevel: 0.010; round: 0.02; outline: [-2.31,-0.15, -2.33,-0.085, -2.31,-0.03, -2.45,-0.03, -2.43,-0.085, -2.45,-0.15] }
        Lathe { axis: -0.17; bevel: 0.006; profile: [-2.30,0.04, -2.30,0.054, -2.46,0.054, -2.46,0.04] }
        Pin { x: -2.38; z: -0.085; bevel: 0.003; radius: 0.014; length: 0.078 }
    }
    Release { // on the left of the receiver
        id: barrelLock; handsTo: barrel; handsWhen: turnsFree
        lockedWhen: barrel.Off
        position: "-0.06,-0.115,0"; slidesTo: "-0.06,-0.100,0"
        staysInWhen: barrel.Turned; waitsWhen: turnsFree && barrel.out < 0.6 // until the barrel turns on by itself
        soundPressed: "soundUnlock"
        Pin { x: -0.06; z: 0; flutes: 26; depth: 0.0025; radius: 0.036; from: -0.135; to: -0.10 }
        TouchBox { position: "-0.06,0,0"; size: "0.12,0.34,0.12" }
    }
    MuzzleDevice { // a cone that hides the flash
        id: flashHider
        fittedTo: barrel
        tableAt: "3.3,-0.05,1.35"; mass: 0.1
        fittedAt: "-3.10,0,0"; handAngles: "170,0,0"
        Stretch { name: "Unscrewing"; to: "-3.20,0,0"; turnsTo: "170,0,0"; byItself: true }
        Stretch { to: "-3.40,0,0"; byItself: true }
        sounds: "screw"
        Lathe { profile: [-2.95,0.036, -2.95,0.058, -3.04,0.058, -3.05,0.050, -3.29,0.088, -3.30,0.082, -3.06,0.042] }
        Block { width: 0.125; bevel: 0.004; corners: [-3.025,-0.02, -2.965,0.02] }
    }
    DrawnPart {
        id: gasTube
        fittedTo: barrel
        tableAt: "2.35,-0.08,0.85"; mass: 0.06
        fittedAt: "-2.38,0,-0.17"; drawnTo: "-2.72,0,-0.17"
        leavesWhen: barrel.Off && gasTubeNut.Off; pushedHomeWhen: !barrel.Off
        handsTo: gas; handsWhen: barrel.On && gasTube.On
        Lathe { material: "steel"; axis: -0.17
            profile: [-2.08,0.028, -2.08,0.044, -2.26,0.044, -2.27,0.050, -2.48,0.050, -2.49,0.038, -2.56,0.038, -2.56,0.02] }
        Dial { // its three ports let more gas through, or less. The nut must come off before it turns
            id: gas
            settings: 3; turns: 120; atTouch: false; fingerWay: "-0.6,0,0" // drawn forward, it clicks into the next
            lockedWhen: gasTubeNut.On || (barrel.On && boltCarrier.back < 0.2); handsTo: gasTube; handsWhen: barrel.Off || gasTube.Off
            position: "-2.50,0,-0.17"; soundToggle: "latchLight"
            Lathe { axis: -0.17; flutes: 12; depth: 0.006; profile: [-2.47,0.03, -2.47,0.062, -2.53,0.062, -2.53,0.03] }
            Block { material: "steel"; width: 0.02; bevel: 0.003; corners: [-2.525,-0.115, -2.475,-0.100] }
        }
    }
    ScrewedPart {
        id: gasTubeNut
        fittedTo: barrel
        tableAt: "3.2,-0.08,0.85"; mass: 0.03
        fittedAt: "-2.56,0,-0.17"; unscrewedTo: "-2.64,0,-0.17"; turns: "170,0,0"; time: 0.2; handAngles: "170,0,0"
        Stretch { to: "-2.80,0,-0.17"; byItself: true }
        fitsWhen: gasTube.On
        Lathe { axis: -0.17; flutes: 6; profile: [-2.54,0.024, -2.54,0.052, -2.60,0.052, -2.61,0.030, -2.63,0.026, -2.63,0] }
        TouchBox { position: "-2.62,0,-0.17"; size: "0.18,0.20,0.20" }
    }

    // --- trigger frame with the butt ---

    SlidingPart {
        id: grip
        tableAt: "-1.3,-0.05,-1.25"; mass: 1
        homeAngles: "0,20,0"; handAngles: "0,28,0"; tableAngles: "0,20,0"
        fittedAt: "0.74,0,-0.20"; seatRadius: 0.25
        Stretch { name: "Lowered"; turnsTo: "0,28,0"; fingerWay: "0,0,-0.10"; letGo: Stretch.Home }
        Stretch { to: "1.30,0,-0.42"; turnsTo: "0,28,0"; fingerWay: "0.35,0,-0.35"; letGo: Stretch.Home }
        leavesWhen: gripLock.Off; fitsWhen: boltCarrier.On && !boltCarrier.FarBack
        Pin { material: "engraved"; x: 0.80; z: -0.225; radius: 0.020; from: 0.07; to: 0.1195; bothSides: true } // its screw's hole
        soundHome: "coverOn"; soundUnlock: "soundUnlock"; soundFallDown: "fallWood"
        Node {
            id: frame
            Extrusion { width: 0.022; middle: 0.080; bothSides: true; bevel: 0.006; round: 0.02
                outline: [0.74,-0.20, 1.46,-0.16, 1.46,-0.28, 1.34,-0.32, 0.80,-0.30, 0.74,-0.27] }
            Extrusion { width: 0.17; bevel: 0.01; round: 0.01; outline: [0.74,-0.30, 0.74,-0.27, 1.40,-0.30, 1.40,-0.33, 1.34,-0.335] }
            // closes the receiver, and runs out into the wood
            Loft { material: "lacquered"; widths: [0.224, 0.220, 0.208, 0.192]; oval: [0.36, 0.50, 0.85]; round: 0.16; bevel: 0.003
                top: [1.42,0.112, 1.49,0.106, 1.575,0.036]; bottom: [1.42,-0.285, 1.575,-0.270] }
        }
        GuardBow { width: 0.075; thickness: 0.018; roots: [0.03, 0.03]; bevel: 0.004
            line: [0.860,-0.305, 0.872,-0.425, 0.940,-0.505, 1.070,-0.526, 1.210,-0.495, 1.330,-0.385, 1.375,-0.320] }
        Node {
            id: wood
            Loft { material: "birch"; oval: [0.85, 0.95, 0.9, 0.85]; widths: [0.19, 0.165, 0.19, 0.21, 0.215]; round: 0.25
                top: [1.52,0.045, 1.66,0.01, 1.82,-0.085, 1.98,-0.115, 2.12,-0.06, 2.28,0.015, 2.50,0.03, 3.01,0.02]
                bottom: [1.52,-0.27, 1.70,-0.275, 1.86,-0.315, 2.02,-0.345, 2.16,-0.335, 2.34,-0.36, 2.60,-0.45, 2.99,-0.60] }
            Loft { oval: [0.8]; widths: [0.215]; top: [3.00,0.022, 3.05,0.015]; bottom: [2.985,-0.602, 3.035,-0.605] }
            Pin { x: 2.30; z: -0.28; radius: 0.020; from: -0.11; to: -0.08 } // sling swivel's plate
        }
        BladeTrigger {
            id: trigger; x: 1.08; top: -0.28; tip: -0.486
            handsTo: grip; handsWhen: !grip.On
        }
        DrivenPlate { // a hand round the neck presses this safety in
            id: triggerLock; by: trigger.held; at: "1.36,0,-0.31"; swings: [40,27]
            material: ""; width: 0.045; bevel: 0.008; round: 0.018
            outline: [1.20,-0.335, 1.20,-0.305, 1.40,-0.295, 1.56,-0.270, 1.70,-0.285, 1.71,-0.315, 1.64,-0.355, 1.50,-0.360, 1.38,-0.335]
        }
        Driven {
            id: sear
            by: trigger.pulled
            position: "1.36,0,-0.25"; swings: [30,22]
            DrivenPlate { // the carrier runs over it, and it springs up behind
                by: boltCarrier.back; led: [0.50,0, 0.56,1, 0.77,1, 0.79,0]; when: trigger.pulled < 0.3; at: "1.36,0,-0.25"; swings: [0,-6]
                width: 0.06; outline: [1.06,-0.27, 1.06,-0.225, 1.10,-0.225, 1.14,-0.25, 1.38,-0.24, 1.38,-0.275]
            }
        }
        ScrewedPart { // oil and tools behind a cap in the butt
            id: kitCase
            apart: "On"; fittedTo: grip
            tableAt: "0.1,-0.08,0.5"; mass: 0.08
            fittedAt: "2.90,0,-0.14"; unscrewedTo: "2.97,0,-0.14"; turns: "170,0,0"; time: 0.2; handAngles: "170,0,0"
            Stretch { to: "3.18,0,-0.14"; jumpsTo: 0.05 } // no further: the butt lies near the edge of the screen
            Lathe { material: "steel"; axis: -0.14; profile: [2.65,0, 2.65,0.052, 3.02,0.052, 3.03,0.050, 3.03,0] }
            Lathe { axis: -0.14; flutes: 20; profile: [3.04,0, 3.04,0.064, 3.075,0.064, 3.085,0.055, 3.085,0] }
        }
    }
    ScrewedPart {
        id: gripLock
        tableAt: "-2.0,-0.12,-1.78"; tableAngles: "0,0,90"; handAngles: "0,0,90"; mass: 0.04
        fittedAt: "0.80,0,-0.225"; unscrewedTo: "0.80,-0.26,-0.225"; turns: "0,360,0"; time: 0.2; seatRadius: 0.12
        fitsWhen: grip.On
        ScrewHead { x: 0.80; z: -0.225; wall: -0.118; r: 0.034; shank: 0.242 } // its end shows on the left
        TouchBox { position: "0.80,0,-0.225"; size: "0.1,0.32,0.1" }
    }

    // --- the action ---

    OpenBolt {
        id: boltCarrier; material: "steel"
        tableAt: "-1.9,-0.05,-0.66"; mass: 0.8
        stroke: Way { from: "0.30,0,-0.17"; to: "1.08,0,-0.17" }
        rate: [550, 270, 190][gas.notch]; thrownBackWhen: piston.On && gasTube.On; sprungWhen: recoil.On && piston.On && lockLever.Locked; fires: feed; firesAtSpeed: 0
        Catch { at: 0.92; when: grip.On && trigger.pulled < 0.25 } // the sear
        fittedAt: "1.08,0,-0.17"; seatRadius: 0.6; Stretch { to: "3.20,0,-0.17" }
        freeWhen: grip.Off && lockLever.Open; thrownOffWhen: boltCarrier.hitsRear && grip.Off && lockLever.Open
        Extrusion { width: 0.14; bevel: 0.01; round: 0.012
            outline: [0.02,-0.205, 0.02,-0.140, 0.08,-0.125, 0.30,-0.125, 0.32,-0.07, 0.44,-0.07, 0.46,-0.125, 0.60,-0.125, 0.62,-0.215, 0.475,-0.215,
                0.465,-0.190, 0.30,-0.190, 0.28,-0.205] } // below, the notch for the sear
        SideGroove { y: 0.07; line: [0.07,-0.165, 0.57,-0.165] }
        Block { width: 0.04; corners: [0.36,-0.08, 0.42,-0.035] } // takes the firing pin along
        Lathe { axis: -0.17; profile: [0.03,0.026, -2.06,0.022, -2.06,0] }
        Pin { x: 0.53; z: -0.125; bevel: 0.012; profile: [-0.29,0, -0.30,0.026, -0.22,0.034, -0.14,0.018, -0.06,0.018] } // handle
        TouchBox { position: "0.53,0,-0.14"; size: "0.26,0.26,0.13" } // also from the other side
        Block { visible: false; width: 0.008; middle: 0.086; corners: [0.02,-0.23, 0.62,0.10] } // on the table it lies on this side
    }

    BoltInCarrier {
        id: bolt; material: "steel"
        led: [0,0, 0.1,1]; unlocks: Way { from: "0.25,0,0"; to: "0.172,0,0" } // the carrier runs so far before it takes the bolt along
        fittedTo: boltCarrier
        tableAt: "-0.3,-0.05,-1.15"; tableAngles: "90,0,0"; mass: 0.3
        handAngles: "90,0,0"
        fittedAt: "0.172,0,0"; seatRadius: 0.2; givesWay: 0.35
        Stretch { to: "-0.22,0,0.03"; byItself: true } // forward, off the carrier's post
        leavesWhen: boltCarrier.Off; fitsWhen: firingPin.On && leftLockingFlap.On && rightLockingFlap.On
        soundIn: "soundIn1"
        Extrusion { width: 0.105; bevel: 0.008; round: 0.012; outline: [0.02,-0.050, 0.02,0.045, 0.50,0.050, 0.52,0.03, 0.52,-0.03, 0.46,-0.050] }
        Lathe { profile: [0.0,0.034, 0.0,0.044, 0.05,0.044, 0.05,0.0] }
        // between them the next round slides
        Block { width: 0.012; middle: 0.034; bothSides: true; bevel: 0.003; round: 0.004; corners: [0.14,0.040, 0.48,0.060] }
        Extrusion { width: 0.03; bevel: 0.004; outline: [0.0,0.03, 0.0,0.10, 0.05,0.10, 0.12,0.045] } // takes the round out of the mouth
        PiecePlate { id: extractor; at: "0.16,0,-0.04"; swings: [20,27]; angles: "0,20,0"; outline: [-0.012,-0.045, -0.012,-0.026, 0.16,-0.032, 0.16,-0.05] }
    }
    component Flap: SlidingPart { // the firing pin, coming home, drives them apart into the receiver's sides
        id: flap
        required property int side
        required property SlidingPart other // whichever a finger takes off, or puts on, brings the other
        fittedTo: bolt; pushedOutWhen: other.Off; pushedHomeWhen: other.On; refitsWhen: other.On
        tableAngles: "90,0,0"; handAngles: "90,0,0"; mass: 0.03
        fittedAt: Qt.vector3d(0.30, 0.06 * side, 0); seatRadius: 0.4
        Stretch { to: Qt.vector3d(0.30, 0.24 * flap.side, 0); byItself: true; letGo: Stretch.Onward }
        leavesWhen: bolt.Off; fitsWhen: !firingPin.Off
        soundIn: "soundIn0"
        Driven {
            by: boltCarrier.back; led: [0,0, 0.02,0, 0.09,1]
            position: Qt.vector3d(0.12, 0.058 * flap.side, 0); homeAngles: Qt.vector3d(0, 0, 6 * flap.side); endAngles: "0,0,0"
            Extrusion { material: "steel"; width: 0.030; middle: 0.068 * flap.side; round: 0.008; outline: [0.10,-0.030, 0.10,0.030, 0.31,0.036, 0.31,-0.036] }
        }
        Block { material: "steel"; width: 0.030; middle: 0.068 * flap.side; corners: [0.08,-0.026, 0.13,0.026] }
        Block { visible: false; width: 0.030; middle: 0.068 * flap.side; corners: [0.08,-0.036, 0.31,0.036] } // what lies on the table
        TouchBox { position: Qt.vector3d(0.23, 0.15 * flap.side, 0); size: "0.30,0.20,0.26" }
    }
    Flap { id: leftLockingFlap; other: rightLockingFlap; side: 1; tableAt: "0.10,-0.05,-1.15" }
    Flap { id: rightLockingFlap; other: leftLockingFlap; side: -1; tableAt: "0.42,-0.05,-1.15" }
    DrawnPart {
        id: firingPin
        fittedTo: bolt
        tableAt: "-0.45,-0.05,-1.50"; mass: 0.03
        fittedAt: "0.45,0,0"; drawnTo: "0.95,0,0"; seatRadius: 0.35
        freeWhen: leftLockingFlap.Off && rightLockingFlap.Off; pushedHomeWhen: !leftLockingFlap.Off || !rightLockingFlap.Off
        Lathe { material: "steel"; profile: [0.33,0, 0.33,0.020, 0.55,0.020, 0.56,0] }
        TouchBox { position: "0.53,0,0"; size: "0.10,0.10,0.10" }
        DrivenRod { by: boltCarrier.back; led: [0,0, 0.1,1]; at: "0.45,0,0"; slidesBy: "0.05,0,0"
            profile: [-0.008,0, 0.0,0.006, 0.10,0.008, 0.20,0.010, 0.22,0.028, 0.33,0.028, 0.34,0] }
    }

    ScrewedPart {
        id: piston
        fittedTo: boltCarrier
        tableAt: "0.15,-0.05,-1.50"; mass: 0.05
        fittedAt: "-2.05,0,-0.17"; unscrewedTo: "-2.12,0,-0.17"; turns: "170,0,0"; time: 0.2; handAngles: "170,0,0"
        Stretch { to: "-2.35,0,-0.17"; byItself: true }
        freeWhen: boltCarrier.Off
        Lathe { material: "steel"; axis: -0.17
            profile: [-1.94,0.026, -1.94,0.042, -1.98,0.042, -1.99,0.032, -2.10,0.032, -2.11,0.040, -2.24,0.040, -2.25,0.034, -2.25,0.022, -2.18,0.018] }
        Node { id: pistonSeat; position: "-1.94,0,-0.17" }
    }
    Condition { id: emptied; when: boltCarrier.Off && piston.Off }
    Condition { id: bared; when: emptied && recoil.Off }
    LeftBehindPart { // it lies round the rod, between the piston and the bush
        id: recoil
        pinnedWhen: lockLever.Locked
        tableAt: "-0.8,-0.05,-1.78"; seatRadius: 0.3; mass: 0.08
        fittedAt: "-0.50,0,-0.17"
        Stretch { to: "-2.0,0,-0.17" }
        freeWhen: emptied; fitsWhen: !springBushing.Off; pushedHomeWhen: !emptied
        soundIn: "springIn"; soundOut: "springOut"
        Coil { follows: pistonSeat; followsWhen: piston.On && !boltCarrier.Off; from: -1.93; to: -0.30; pressedTo: -1.05; axis: -0.17; radius: 0.037; wire: 0.010
            turns: 52 }
    }
    LeftBehindPart { // the bush that takes the spring's thrust; its lever locks it in the receiver
        id: springBushing
        pinnedWhen: lockLever.Locked
        tableAt: "0.65,-0.05,-1.50"; seatRadius: 0.3; mass: 0.04
        fittedAt: "-0.25,0,-0.17"
        Stretch { to: "-2.0,0,-0.17" } // it goes onto the rod at its end
        freeWhen: bared; pushedHomeWhen: !bared
        Lathe { material: "steel"; axis: -0.17; profile: [-0.30,0.028, -0.30,0.046, -0.19,0.046, -0.19,0.028] }
        Toggle {
            id: lockLever
            apart: "Open"; lockedWhen: !boltCarrier.Closed && !bared; handsTo: springBushing; handsWhen: springBushing.Off || boltCarrier.Off
            position: "-0.25,-0.13,-0.17"; swings: [40,130]; fingerWay: "0,0,-0.08" // open, it points straight down: a finger draws it up past its hinge
            Notch { name: "Locked"; at: 0 }
            Notch { name: "Open"; at: 1; when: lockLever.fingerHasMoved || lockLever.Open } // a mere touch leaves it locked
            soundToggle: "latchHeavy"
            Pin { x: -0.25; z: -0.17; radius: 0.034; from: -0.155; to: -0.04 }
            TouchBox { position: "-0.18,0,-0.18"; size: "0.26,0.34,0.14" } // from the other side, fingers reach round to it
            Extrusion { width: 0.024; middle: -0.145; bevel: 0.006; round: 0.02; outline: [-0.27,-0.20, -0.27,-0.14, -0.06,-0.15, -0.06,-0.19] }
        }
    }

    // --- the pan ---

    Magazine {
        id: magazine; material: "lacquered"
        tableAt: "-0.70,-0.12,1.13"; mass: 0.6
        handAngles: "90,0,0"; tableAngles: "90,0,0"
        fittedAt: "-0.64,0,0.20"; seatRadius: 0.4
        Stretch { name: "Tilting"; to: "-0.64,0,0.28"; turnsTo: "0,-5,0"; letGo: Stretch.Home }
        Stretch { to: "-0.64,0,0.75"; turnsTo: "0,-5,0"; letGo: Stretch.Onward }
        givesWay: 0.35; latches: magazineCatch
        soundHome: "drumIn"; soundUnlock: "magazineOutSteel"
        Block { width: 0.78; bevel: 0.002; corners: [-0.45,0.180, 0.33,0.188] }
        Node { // the plate on which the rounds lie, open above the bolt
            angles: "0,90,0"; position: "-0.057,0,0"
            Lathe { profile: [-0.165,0, -0.165,0.10, -0.170,0.55, -0.174,0.620, -0.185,0.620, -0.185,0.56, -0.180,0.10, -0.180,0] }
        }
        // its cover turns, but the table carries it, too
        Lathe { visible: false; position: "-0.057,0,0"; angles: "0,90,0"; profile: [-0.176,0, -0.176,0.66, -0.31,0.6, -0.31,0] }
        Piece {
            id: panCover; material: "lacquered"
            position: "-0.057,0,0.25"
            Lathe { position: "-0.057,0,0"; angles: "0,90,0"; bevel: 0.003
                profile: [-0.176,0.61, -0.176,0.660, -0.190,0.660, -0.194,0.632, -0.270,0.627, -0.284,0.610, -0.313,0.29, -0.323,0.285, -0.326,0.15,
                    -0.336,0.145, -0.338,0.05, -0.350,0.045, -0.350,0] }
            component Rib: Loft {
                required property real at // degrees
                position: "-0.057,0,0"; angles: Qt.vector3d(0, 0, at)
                widths: [0.036, 0.056, 0.060, 0.056, 0.036]; oval: [1]; round: 0.04; bevel: 0.006
                top: [0.300,0.300, 0.335,0.323, 0.45,0.317, 0.57,0.299, 0.608,0.270]; bottom: [0.300,0.275, 0.608,0.245]
            }
            Rib { at: 15 } Rib { at: 45 } Rib { at: 75 } Rib { at: 105 } Rib { at: 135 } Rib { at: 165 }
            Rib { at: 195 } Rib { at: 225 } Rib { at: 255 } Rib { at: 285 } Rib { at: 315 } Rib { at: 345 }
        }
        Node { // the spring that turns it, wound up as the pan is filled
            angles: "0,90,0"; position: "-0.057,0,0"
            Spring { from: -0.315; to: -0.20; radius: 0.085; wire: 0.010; turns: 9 }
        }
        stack: RoundStack { // all round the pan's middle, their noses inward
            id: rounds
            position: "0.50,0,0.215" // base of the round over the mouth
            capacity: 47; pitch: 0; bend: 7.5; axis: "0,0,1"; about: "-0.557,0,0"; rotor: panCover
            round: Component { Round { // plainer than the one that is fired
                Lathe { material: "brass"; bevel: 0; profile: [0,0, 0,0.036, -0.007,0.036, -0.010,0.031, -0.212,0.027, -0.236,0.0213, -0.2685,0.0213] }
                onlyWhole: Lathe { material: "copper"; bevel: 0; profile: [-0.2685,0.0195, -0.32,0.016, -0.37,0.006, -0.386,0] }
            } }
        }
    }

    // --- the bipod ---

    DrawnPart {
        id: bipod; material: "anodised"
        Pin { material: "engraved"; x: -2.00; z: 0; radius: 0.016; from: 0.11; to: 0.1275; bothSides: true } // its screw's hole
        tableAt: "2.6,-0.05,-0.35"; tableAngles: "0,10,0"; mass: 0.5
        fittedAt: "-2.00,0,-0.10"; drawnTo: "-2.00,0,-0.50"; letGo: Stretch.Nearer; seatRadius: 0.45
        freeWhen: bipodLock.Off
        soundIn: "soundIn0"; soundFallDown: "fallSteel"
        Sheet { from: -2.045; to: -1.955; thickness: 0.016; round: 0.05; path: [-0.075,-0.27, -0.075,-0.20, -0.118,-0.10, -0.118,0.02] }
        Sheet { from: -2.045; to: -1.955; thickness: 0.016; round: 0.05; path: [0.075,-0.27, 0.075,-0.20, 0.118,-0.10, 0.118,0.02] }
        Driven { // the upper half of the clamp
            id: clamp
            by: bipod.held || bipod.Off
            position: "-2.00,0.118,0.02"; endAngles: "-40,0,0"
            Sheet { from: -2.045; to: -1.955; thickness: 0.016; round: 0.07; path: [-0.118,0.0, -0.112,0.115, 0.112,0.115, 0.118,0.0] }
        }
        Block { width: 0.15; bevel: 0.012; round: 0.015; corners: [-2.06,-0.33, -1.94,-0.24] }
        SplayedLeg { id: rightBipodLeg; material: "anodised"; hinge: "-2.00,-0.05,-0.30"; length: 1.34; lockedWhen: bipod.Off; opensWhen: bipod.Off }
        SplayedLeg { id: leftBipodLeg; material: "anodised"; hinge: "-2.00,0.05,-0.30"; length: 1.34; lockedWhen: bipod.Off; opensWhen: bipod.Off }
        // holds the folded legs together
        DrivenPlate { id: legLock; by: leftBipodLeg.Folded && rightBipodLeg.Folded; at: "-1.94,-0.085,-0.285"; swings: [20,70]; material: ""
            width: 0.012; corners: [-1.95,-0.30, -1.84,-0.27] }
    }
    ScrewedPart {
        id: bipodLock
        fittedTo: bipod
        tableAt: "-0.85,-0.12,-1.30"; tableAngles: "0,0,90"; handAngles: "0,0,90"; mass: 0.03
        fittedAt: "-2.00,0,0.0"; unscrewedTo: "-2.00,-0.22,0.0"; turns: "0,360,0"; time: 0.2; seatRadius: 0.12
        fitsWhen: bipod.On
        Pin { x: -2.00; z: 0.0; profile: [-0.165,0, -0.165,0.018, -0.14,0.018, -0.14,0.030, -0.125,0.030, -0.125,0.012, 0.145,0.012, 0.145,0] }
        Block { width: 0.014; middle: -0.155; bevel: 0.004; round: 0.012; corners: [-2.06,-0.014, -1.94,0.014] }
        TouchBox { position: "-2.00,-0.01,0.0"; size: "0.22,0.36,0.20" }
    }

    // --- the shot ---

    Cases { flyOutForce: 2.5; maxRandomForce: 1 }
    FlyingBullet { id: bullet; from: "-0.30,0,0"; to: "-3.30,0,0" }
    Feed {
        id: feed
        fallsOutWhen: !barrel.On
        ramp: "0.40,0,0.13"; ejectsAt: 0.48; rampAngle: "0,-12,0"; ejectAngle: "0,20,0"; muzzleSpeed: 850
    }

    AmmoBox { position: "2.6,-0.07,1.35" } // above, where the pan comes off: the way down to a box below would lead back onto the receiver

    GameController {
        TakeApart {
            Step { brings: magazine.Off }
            Step { brings: barrel.Off; shows: [boltCarrier, barrelLock, barrel] }
            Step { brings: gripLock.Off && grip.Off }
            Step { brings: lockLever.Open && boltCarrier.Off }
            Step { brings: bolt.Off }
            Step { name: "firing pin out"; brings: leftLockingFlap.Off && rightLockingFlap.Off && firingPin.Off }
            Step { name: "spring off"; brings: piston.Off && recoil.Off && springBushing.Off }
            Step { brings: flashHider.Off }
            Step { brings: gasTubeNut.Off && gasTube.Off }
            Step { brings: bipodLock.Off && bipod.Off }
        }
        PutTogether {
            Step { brings: bipod.On && bipodLock.On }
            Step { brings: gasTube.On && gasTubeNut.On }
            Step { brings: flashHider.On }
            Step { name: "spring on"; brings: springBushing.On && recoil.On && piston.On; judgedWhen: piston.On }
            Step { name: "firing pin in"; brings: firingPin.On && leftLockingFlap.On && rightLockingFlap.On }
            Step { brings: bolt.On }
            Step { brings: boltCarrier.On && lockLever.Locked }
            Step { brings: grip.On && gripLock.On }
            Step { brings: barrel.On; shows: [boltCarrier, barrel] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body, shroud, magazine]; edges: [grip, frame, wood] }
        SeeThrough { level: 2; glass: [magazineCatch, bolt]; edges: [panCover, barrel, leftLockingFlap, rightLockingFlap] }
    }
}
