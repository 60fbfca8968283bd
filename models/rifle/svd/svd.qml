import QtQuick
import Armourer

// 1225 mm from muzzle (x -3.90) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.50.
ModelScene {
    RootDetail {
        id: receiver
        position: "-0.4,0,0"; fromAngle: "0,0,180"; toAngle: "0,0,0" // its right side up: there are handle, selector and ejection port
        Node { // milled from one block
            id: body
            Extrusion { width: 0.016; middle: 0.085; bevel: 0.005; round: 0.015; outline: [-0.66,-0.135, -0.66,0.10, 0.88,0.10, 0.88,-0.135] }
            Extrusion { width: 0.016; middle: -0.085; bevel: 0.005; round: 0.015; outline: [-0.66,-0.135, -0.66,0.10, -0.48,0.10, -0.46,0.045, 0.78,0.045, 0.80,0.10, 0.88,0.10, 0.88,-0.135] }
            Extrusion { width: 0.17; bevel: 0.01; outline: [-0.68,-0.12, -0.68,0.14, -0.54,0.14, -0.54,-0.12] }
            Extrusion { width: 0.17; bevel: 0.01; outline: [0.80,-0.13, 0.80,0.09, 0.88,0.09, 0.88,-0.13] }
        }
        Marking { text: "СВД 1963  КА 0417"; x: 0.20; z: 0.005; y: -0.0935; height: 0.026 }
        Extrusion { width: 0.02; middle: 0.105; bevel: 0.006; outline: [0.10,-0.05, 0.10,0.03, 0.68,0.03, 0.68,-0.05] } // rail for the sight
        Node {
            id: barrel
            Lathe { profile: [-0.51,0.032, -0.51,0.062, -0.75,0.062, -0.80,0.050, -2.2,0.040, -3.56,0.034, -3.56,0.020] }
            Lathe { profile: [-3.40,0.020, -3.40,0.044, -3.58,0.046, -3.60,0.052, -3.88,0.056, -3.90,0.050, -3.90,0.030] } // flash hider
            Extrusion { material: "engraved"; width: 0.115; outline: [-3.84,-0.009, -3.84,0.009, -3.64,0.009, -3.64,-0.009] }
            Loft { oval: [0.4]; widths: [0.085, 0.05, 0.07]; top: [-3.46,-0.05, -3.43,0.08, -3.41,0.20]; bottom: [-3.28,-0.05, -3.31,0.08, -3.33,0.20] }
            Lathe { axis: 0.235; profile: [-3.41,0.040, -3.41,0.054, -3.33,0.054, -3.33,0.040] } // the front sight in its hood
            Extrusion { width: 0.012; bevel: 0.002; outline: [-3.377,0.19, -3.377,0.245, -3.363,0.245, -3.363,0.19] }
            // gas block with its regulator; rear sight
            Extrusion { width: 0.10; bevel: 0.012; round: 0.015; outline: [-2.46,-0.05, -2.44,0.165, -2.28,0.165, -2.24,-0.05] }
            Lathe { axis: 0.115; profile: [-2.44,0.03, -2.50,0.03, -2.50,0.044, -2.54,0.044, -2.54,0] }
            Extrusion { width: 0.15; bevel: 0.012; round: 0.015; outline: [-0.86,-0.05, -0.86,0.20, -0.83,0.225, -0.64,0.225, -0.62,0.14, -0.62,-0.05] }
            Extrusion { width: 0.07; bevel: 0.004; outline: [-0.84,0.222, -0.84,0.24, -0.50,0.265, -0.50,0.247] }
            Extrusion { width: 0.09; bevel: 0.005; outline: [-0.70,0.225, -0.70,0.27, -0.65,0.274, -0.65,0.228] }
        }
        Node { // skeleton butt and grip in one
            id: butt
            Loft {
                material: "wood"; oval: [0.6, 0.75, 0.8]; widths: [0.15, 0.15, 0.16, 0.175]; round: 0.04
                top: [0.87,0.075, 1.02,0.055, 1.20,0.04, 2.19,-0.035]
                bottom: [0.87,-0.14, 1.02,-0.66, 1.20,-0.69, 2.19,-0.62]
                hole: [1.12,-0.14, 1.93,-0.19, 1.95,-0.47, 1.16,-0.54]
            }
            Loft { material: "rubber"; oval: [0.75]; widths: [0.178]; round: 0.02; top: [2.185,-0.035, 2.23,-0.04]; bottom: [2.185,-0.62, 2.23,-0.615] }
            Pin { material: "steel"; x: 1.02; z: -0.02; profile: [-0.082,0, -0.082,0.02, 0.082,0.02, 0.082,0] }
        }
        Node { id: port; position: "-0.22,-0.05,0.06"; angles: "53,304,0" } // cases fly along its z axis

        MagazineCatch {
            id: magazineCatch
            magazine: magazine
            position: "-0.02,0,-0.13"; fromAngle: "0,40,0"; toAngle: "0,52,0"
            Extrusion { width: 0.06; bevel: 0.006; round: 0.015; outline: [-0.05,-0.25, -0.05,-0.11, -0.01,-0.11, -0.005,-0.25] }
            TouchBox { position: "-0.025,0,-0.2"; size: "0.08,0.14,0.13" }
        }
        BoltCatch { // the follower of an empty magazine lifts it
            id: boltCatch
            carrier: carrier; magazine: magazine; feed: feed
            position: "0.02,0.03,-0.08"; moveBoundsObj: Segment { from: "0.02,0.03,-0.08"; to: "0.02,0.03,-0.045" }
            soundUp: "latchLight"; soundDown: "latchLight"
            Extrusion { material: "steel"; width: 0.03; middle: 0.03; bevel: 0.004; outline: [-0.01,-0.12, -0.01,-0.06, 0.05,-0.06, 0.05,-0.12] }
        }
        Toggle { // its lever closes the handle's slot; upright it lets the trigger group go
            id: selector
            locked: trigger.held
            position: "0.74,-0.1,-0.03"; starts: 1; apart: 2
            Notch { name: "Fire"; at: 22 }
            Notch { name: "Safe"; at: 40; when: !carrier.Back && !carrier.Leaving }
            Notch { name: "Free"; at: 115; when: cover.Off && carrier.Off }
            soundToggle: "soundToggle"
            Extrusion { width: 0.016; middle: -0.115; bevel: 0.006; round: 0.02; outline: [0.765,-0.06, 0.78,0.0, 0.735,0.065, 0.665,0.115, 0.40,0.13, 0.365,0.125, 0.365,0.08, 0.42,0.07, 0.625,0.05, 0.68,-0.02, 0.705,-0.06] }
            Extrusion { width: 0.05; middle: -0.125; bevel: 0.006; round: 0.006; outline: [0.365,0.08, 0.365,0.125, 0.39,0.128, 0.39,0.077] } // for the finger
            Pin { x: 0.74; z: -0.03; bevel: 0.008; profile: [-0.132,0, -0.132,0.028, -0.09,0.028, -0.09,0] }
        }
        Toggle {
            id: coverLock
            locked: !cover.On
            position: "0.86,-0.09,0.04"; apart: 1
            Notch { name: "Closed"; at: 50 }
            Notch { name: "Open"; at: 130 }
            soundToggle: "latchLight"
            Extrusion { width: 0.016; middle: -0.102; bevel: 0.004; round: 0.012; outline: [0.835,0.015, 0.835,0.065, 0.88,0.065, 0.90,-0.02, 0.885,-0.10, 0.86,-0.10] }
            TouchBox { position: "0.87,-0.10,-0.03"; size: "0.10,0.08,0.17" }
        }
        Toggle { // a flag on the ring: turned out, it lets that slide
            id: flag
            locked: ring.On
            position: "-2.14,-0.075,0.0"; apart: 1
            Notch { name: "Closed"; at: 20 }
            Notch { name: "Open"; at: 100 }
            soundToggle: "latchLight"
            Extrusion { width: 0.016; middle: -0.10; bevel: 0.004; round: 0.012; outline: [-2.165,-0.025, -2.165,0.03, -2.05,0.025, -2.02,0.0, -2.05,-0.02] }
            TouchBox { position: "-2.09,-0.10,0.0"; size: "0.16,0.08,0.1" }
        }
        Slider { // the ring that holds both halves of the handguard
            id: ring
            locked: flag.Closed || leftGuard.Off || rightGuard.Off
            byTap: true; apart: 1
            position: "-2.06,0,0.02"; moveBoundsObj: Segment { from: "-2.06,0,0.02"; to: "-2.17,0,0.02" }
            soundOn: "latchHeavy"; soundOff: "latchHeavy"
            Sheet { from: -2.10; to: -1.99; thickness: 0.014; round: 0.05; path: [-0.095,-0.06, -0.095,0.12, -0.05,0.18, 0.05,0.18, 0.095,0.12, 0.095,-0.06, 0.05,-0.11, -0.05,-0.11, -0.095,-0.06] }
        }
    }

    Magazine {
        id: magazine
        position: "-0.4,0,-0.95"; mass: 0.21
        home: "-0.28,0,-0.2"
        Stretch { name: "Rocking"; to: "-0.28,0,-0.24" }
        Stretch { to: "-0.25,0,-0.65"; letGo: Stretch.Stays }
        givesWay: 0.3; latches: magazineCatch; reloadObject: ammoBox
        soundHome: "magazineInSteel"; soundUnlock: "magazineOutSteel"; soundFallDown: "fallSteel"
        Loft { oval: [0.15]; widths: [0.14]; round: 0.6; top: [-0.06,-0.10, -0.06,-0.32, -0.10,-0.575]; bottom: [-0.50,-0.10, -0.505,-0.30, -0.54,-0.50] }
        Extrusion { width: 0.153; bevel: 0.008; round: 0.012; outline: [-0.555,-0.475, -0.09,-0.555, -0.095,-0.59, -0.56,-0.51] }
        Strip { width: 0.15; thickness: 0.022; round: 0.2; path: [-0.17,-0.18, -0.17,-0.32, -0.20,-0.52]; count: 3; step: "-0.10,0,0.012" } // pressed ribs
        Extrusion { width: 0.012; middle: 0.06; bevel: 0.003; outline: [-0.47,-0.105, -0.45,-0.065, -0.10,-0.065, -0.07,-0.105]; count: 2; step: "0,-0.12,0" }
        stack: CartridgeStack {
            id: rounds
            position: "-0.08,0,-0.085"
            capacity: 10; pitch: 0.034; side: 0.028; bend: 1; room: 2
            follower: Detail { position: "-0.08,0,-0.085"; Extrusion { material: "steel"; width: 0.10; bevel: 0.005; outline: [-0.46,-0.125, -0.46,-0.085, -0.08,-0.085, -0.08,-0.125] } }
            coil: Component { Node { Extrusion { material: "spring"; width: 0.08; bevel: 0.002; outline: [-0.03,-0.006, -0.03,0, -0.34,0, -0.34,-0.006] } } }
        }
    }

    SlidingPart { // the telescope hangs on the rail at the left
        id: sight
        position: "-2.6,-0.08,1.35"; mass: 0.6
        home: "0.40,0.1,0"
        Stretch { name: "OnRail"; to: "1.05,0.1,0"; letGo: Stretch.Stays }
        latches: [clamp]
        soundIn: "latchHeavy"; soundOut: "latchHeavy"; soundFallDown: "fallSteel"
        Extrusion { width: 0.035; middle: 0.135; bevel: 0.006; round: 0.01; outline: [0.20,-0.065, 0.20,0.05, 0.26,0.26, 0.52,0.26, 0.60,0.05, 0.60,-0.065] }
        Extrusion { width: 0.16; middle: 0.07; bevel: 0.01; round: 0.01; outline: [0.26,0.26, 0.26,0.305, 0.52,0.305, 0.52,0.26] }
        Extrusion { width: 0.12; bevel: 0.02; round: 0.03; outline: [0.22,0.29, 0.22,0.45, 0.54,0.45, 0.54,0.29] } // body
        Pin { x: 0.36; z: 0.38; flutes: 20; depth: 0.004; profile: [-0.115,0, -0.115,0.045, -0.05,0.045] }       // its two drums
        Pin { x: 0.36; z: 0.38; flutes: 20; depth: 0.004; profile: [0.05,0.045, 0.115,0.045, 0.115,0] }
        Lathe { axis: 0.37; profile: [0.24,0.05, -0.16,0.05, -0.24,0.078, -0.46,0.078, -0.47,0.074, -0.47,0.064] }
        Lathe { material: "lens"; axis: 0.37; profile: [-0.455,0.064, -0.46,0.0] }
        Lathe { axis: 0.37; profile: [0.52,0.05, 0.72,0.05, 0.76,0.068, 0.96,0.068] }
        Lathe { material: "rubber"; axis: 0.37; profile: [0.94,0.062, 0.94,0.074, 1.01,0.068, 1.08,0.080, 1.20,0.088, 1.20,0.072] } // eyecup
        Detail {
            id: clamp
            position: "0.34,0.155,0"; fromAngle: "0,0,10"; toAngle: "0,0,100"; angles: "0,0,10"
            Extrusion { material: "steel"; width: 0.016; middle: 0.16; bevel: 0.004; round: 0.01; outline: [0.32,-0.02, 0.32,0.02, 0.50,0.015, 0.50,-0.015] }
        }
    }

    SlidingPart {
        id: cheekRest
        position: "2.3,0,0.9"; mass: 0.08
        home: "1.55,0,0.05"
        Stretch { to: "1.55,0,0.45"; letGo: Stretch.Stays }
        leavesWhen: sight.Off; fitsWhen: sight.Off; latches: [cheekLatch]
        soundHome: "latchLight"; soundUnlock: "latchLight"; soundFallDown: "fallPolymer"
        Loft { material: "polymer"; oval: [0.8]; widths: [0.155, 0.175, 0.165]; round: 0.1; top: [1.25,0.085, 1.50,0.10, 1.88,0.075]; bottom: [1.25,0.005, 1.50,-0.03, 1.88,-0.03] }
        Detail {
            id: cheekLatch
            position: "1.60,-0.08,-0.02"; fromAngle: "0,20,0"; toAngle: "0,100,0"
            Extrusion { material: "blued"; width: 0.014; middle: -0.092; bevel: 0.004; round: 0.01; outline: [1.58,-0.045, 1.58,0.0, 1.72,-0.01, 1.72,-0.035] }
        }
    }

    SlidingPart { // it brings the return spring on its guide
        id: cover
        position: "0.6,0,0.75"; angles: "0,270,270"; mass: 0.15
        home: "-0.50,0,0.12"; fromAngle: "0,270,0"; toAngle: "0,270,270" // carried off, it turns its back up
        Stretch { name: "Tilting"; turnsTo: "0,262,0"; time: 0.05 }
        Stretch { name: "Sliding"; to: "0.05,0,0.42"; letGo: Stretch.Off }
        leavesWhen: coverLock.Open && sight.Off && !carrier.Back; fitsWhen: sight.Off && !carrier.Leaving && !carrier.held && coverLock.Open
        givesWay: 0.2
        soundUnlock: "coverOff"; soundHome: "coverOn"; soundFallDown: "fallSheet"
        Sheet { from: -0.54; to: 0.80; thickness: 0.014; round: 0.05; path: [-0.092,0.118, -0.092,0.14, -0.058,0.178, 0.058,0.178, 0.092,0.14, 0.092,0.095] }
        Extrusion { width: 0.19; bevel: 0.03; round: 0.03; outline: [0.78,0.10, 0.78,0.182, 0.885,0.175, 0.885,0.10] }
        Extrusion { width: 0.014; middle: -0.092; bevel: 0.004; outline: [0.10,0.105, 0.10,0.14, 0.80,0.14, 0.80,0.105] }
        Extrusion { material: "engraved"; width: 0.004; middle: -0.080; bevel: 0; outline: [0.22,0.04, 0.22,0.13, 0.80,0.13, 0.80,0.04] } // the dark behind the handle's slot
        Lathe { material: "steel"; axis: 0.095; profile: [-0.02,0, -0.02,0.011, 0.80,0.011, 0.80,0] }
        Driven {
            id: coilEnd
            follows: springSeat; by: cover.On && carrier.In
            position: "-0.10,0,0.095"; moveBoundsObj: Segment { from: "-0.10,0,0.095"; to: "0.50,0,0.095" }
        }
        Spring { from: -0.10; to: 0.78; axis: 0.095; radius: 0.022; wire: 0.007; turns: 34; pressedBy: coilEnd }
    }

    Carrier {
        id: carrier
        locked: carrier.thrownBack
        position: "-0.3,0,1.25"; angles: "0,90,0"; mass: 0.5
        fromAngle: "0,90,0"; toAngle: "0,90,0"
        stroke: Segment { from: "-0.30,0,0"; to: "0.28,0,0" }
        rate: 450; driven: piston.On && pusher.On; sprung: cover.On
        RearStop { at: -0.05; when: selector.Safe } // the lever closes the slot in which the handle runs
        FrontStop { at: 0.23; when: boltCatch.Up }
        leaves: Segment { from: "0.28,0,0"; to: "0.34,0,0.02"; then: "0.50,0,0.45" }
        open: cover.Off; fits: bolt.On
        soundBack: "boltHeavyBack"; soundFront: "boltHeavyFront"; soundFallDown: "fallSteelHeavy"
        Extrusion { material: "steel"; width: 0.14; bevel: 0.015; round: 0.02; outline: [-0.50,0.06, -0.50,0.125, -0.44,0.15, 0.20,0.15, 0.20,0.02, 0.06,0.02, 0.04,0.055] }
        Pin { material: "steel"; x: 0.02; z: 0.08; bevel: 0.01; profile: [-0.22,0, -0.22,0.022, -0.165,0.02, -0.11,0.016, -0.05,0.019] } // handle
        Node { id: springSeat; position: "-0.10,0,0.095" }
    }
    CarrierBolt { // three lugs; turned, it comes out of the loose carrier
        id: bolt
        carrier: carrier; led: [0,0, 0.08,1]; lockedAngle: "-30,0,0"; turns: [0.02,1, 0.08,0]
        parentObj: carrier
        position: "1.3,0,1.25"; angles: "0,0,0"; mass: 0.1
        home: "-0.40,0,0.0"; fromAngle: "0,270,0"; toAngle: "0,270,0"
        Stretch { name: "Unlocked"; to: "-0.415,0,0.0"; byItself: true; time: 0.05 }
        Stretch { to: "-0.95,0,0.0"; letGo: Stretch.Stays }
        locked: !bolt.Off && carrier.In; fitsWhen: carrier.Off
        soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; profile: [-0.50,0.014, -0.50,0.046, -0.40,0.046, -0.40,0.032, 0.06,0.032, 0.06,0] }
        Extrusion { material: "steel"; width: 0.12; bevel: 0.006; outline: [-0.485,-0.02, -0.485,0.03, -0.42,0.03, -0.42,-0.02] } // locking lugs
        Lathe { material: "steel"; profile: [0.05,0, 0.05,0.012, 0.09,0.012, 0.09,0] } // the firing pin's tail
        Node { id: boltFace; position: "-0.50,0,0" }
        Detail {
            id: extractor
            position: "-0.40,-0.04,0"; toAngle: "0,0,12"
            Extrusion { material: "blued"; width: 0.012; middle: -0.045; bevel: 0.003; outline: [-0.515,-0.012, -0.515,0.012, -0.39,0.012, -0.39,-0.012] }
        }
    }

    component GuardHalf: SlidingPart {
        property real at
        home: "-1.40,0,0.0"; mass: 0.1
        leavesWhen: ring.On; fitsWhen: ring.On && piston.On && pusher.On
        soundHome: "soundIn2"; soundUnlock: "soundOut1"; soundFallDown: "fallWood"
        Extrusion { material: "wood"; width: 0.082; middle: at; bevel: 0.026; round: 0.03; outline: [-2.04,-0.075, -2.04,0.135, -0.90,0.165, -0.90,-0.125, -1.30,-0.12]; holes: [[-1.94,0.045, -1.94,0.075, -1.80,0.08, -1.80,0.045], [-1.72,0.045, -1.72,0.08, -1.58,0.085, -1.58,0.045], [-1.50,0.045, -1.50,0.085, -1.36,0.09, -1.36,0.045]] }
    }
    GuardHalf {
        id: leftGuard
        at: 0.062
        position: "2.2,0,-0.65"
        Stretch { to: "-1.40,0,0.45" }
    }
    GuardHalf {
        id: rightGuard
        at: -0.062
        position: "2.2,-0.16,-1.05"
        Stretch { to: "-1.40,0,-0.45" }
    }

    GasPiston {
        id: piston
        carrier: carrier; pushes: 0.14
        position: "-2.5,0,0.75"; mass: 0.04
        home: "-2.20,0,0.115"; stroke: Segment { from: "-2.20,0,0.115"; to: "-2.12,0,0.115" }
        Stretch { to: "-2.10,0,0.50"; letGo: Stretch.Stays }
        leavesWhen: pusher.Pressed && ring.On && leftGuard.Off && rightGuard.Off; fitsWhen: pusher.Pressed
        soundHome: "soundIn2"; soundUnlock: "soundOut1"; soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; axis: 0.115; profile: [-2.30,0, -2.30,0.030, -2.20,0.030, -2.20,0.020, -1.72,0.020, -1.72,0.028, -1.68,0.028, -1.68,0] }
    }
    GasPiston { // pressed back against its spring, it makes room for the piston
        id: pusher
        carrier: carrier; pushes: 0.14; stroke: Segment { from: "-1.20,0,0.115"; to: "-1.12,0,0.115" }
        position: "-1.5,0,0.75"; mass: 0.06
        home: "-1.20,0,0.115"
        Stretch { name: "Pressed"; to: "-1.08,0,0.115"; letGo: Stretch.Open }
        Stretch { to: "-1.08,0,0.52"; letGo: Stretch.Stays; when: piston.Off }
        leavesWhen: leftGuard.Off && rightGuard.Off && !carrier.thrownBack; fitsWhen: piston.Off && pusherSpring.On; closesWhen: piston.On
        soundHome: "soundIn2"; soundUnlock: "soundOut1"; soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; axis: 0.115; profile: [-1.67,0, -1.67,0.018, -0.88,0.018, -0.88,0.026, -0.85,0.026, -0.85,0.014, -0.53,0.014, -0.53,0] }
    }
    SlidingPart {
        id: pusherSpring
        position: "2.3,0,1.35"; mass: 0.01
        home: "-0.86,0,0.115"
        Stretch { to: "-1.25,0,0.115"; letGo: Stretch.Stays }
        leavesWhen: pusher.Off && leftGuard.Off && rightGuard.Off; fitsWhen: pusher.Off
        soundHome: "springIn"; soundOut: "springOut"; soundFallDown: "fallSteelLight"
        Spring { from: -0.98; to: -0.70; axis: 0.115; radius: 0.026; wire: 0.007; turns: 14 }
        TouchBox { position: "-0.90,0,0.115"; size: "0.24,0.08,0.10" }
    }

    SlidingPart { // hammer, sears and trigger in one housing
        id: triggerGroup
        position: "0.9,0,-0.95"; mass: 0.25
        home: "0.40,0,-0.12"
        Stretch { to: "0.42,0,-0.55"; letGo: Stretch.Stays }
        leavesWhen: selector.Free && magazine.Off; fitsWhen: selector.Free && carrier.Off
        soundHome: "soundIn2"; soundUnlock: "soundOut1"; soundFallDown: "fallSteel"
        Extrusion { width: 0.13; bevel: 0.008; round: 0.02; outline: [0.06,-0.155, 0.06,-0.115, 0.78,-0.115, 0.78,-0.155] }
        Strip { width: 0.07; thickness: 0.02; round: 0.08; path: [0.14,-0.15, 0.20,-0.34, 0.66,-0.34, 0.74,-0.15] }
        Extrusion { width: 0.01; middle: 0.05; bevel: 0.003; outline: [0.30,-0.12, 0.30,-0.04, 0.62,-0.04, 0.62,-0.12]; count: 2; step: "0,-0.1,0" }
        Trigger {
            id: trigger
            locked: !triggerGroup.On || selector.Free
            blocked: !selector.Fire; blockedAngle: "0,97,0"
            position: "0.48,0,0.08"; fromAngle: "0,100,0"; toAngle: "0,88,0"
            Extrusion { width: 0.05; bevel: 0.008; round: 0.02; outline: [0.44,-0.13, 0.52,-0.13, 0.515,-0.20, 0.48,-0.31, 0.445,-0.30, 0.475,-0.20] }
        }
        Hammer {
            id: hammer
            layer: 0; position: "0.38,0,-0.085"; fromAngle: "0,20,0"; toAngle: "0,115,0"
            carrier: carrier; fires: feed; meets: triggerGroup.On; strikes: triggerGroup.On && bolt.On
            cam: [0,20, 0.3,113, 1,114]
            Sear { state: Hammer.UntilLocked; at: 106; when: !carrier.Closed; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 106; when: trigger.pulled > 0.65; sound: "soundOnBackCock" } // one shot a pull
            Sear { state: Hammer.Cocked; at: 100; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
            Extrusion { material: "steel"; width: 0.06; bevel: 0.006; round: 0.01; outline: [0.355,-0.11, 0.345,0.025, 0.40,0.035, 0.42,0.0, 0.405,-0.11] }
        }
    }

    FlameEmmiter { id: flame; position: "-3.92,0,0"; soundDefault: "shotRifle"; psDefault: Particles { position: "-3.92,0,0"; angles: "0,180,0"; size: 1 } }
    BulletPool { id: cases; port: port }
    BulletFired {
        id: bullet
        barrel: Segment { from: "-0.77,0,0"; to: "-3.92,0,0" }
        flame: flame
        Lathe { material: "copper"; profile: [0,0.0195, -0.03,0.0195, -0.08,0.013, -0.12,0.002, -0.12,0] }
    }
    MagazineFeed {
        id: feed
        extractor: extractor
        magazine: magazine; stack: rounds; carrier: carrier; bolt: bolt; boltFace: boltFace
        feedPath: Segment { from: "-0.08,0,-0.085"; to: "-0.22,0,-0.055"; then: "-0.5,0,0" } // lips .. ramp .. chamber
        chamberPath: Segment { from: "-0.5,0,0"; to: "-0.05,0,0" }
        rampAngle: "0,7,0"; ejectAngle: "0,0,20"
        pool: cases; bullet: bullet; muzzleSpeed: 830
    }
    AmmoBox { id: ammoBox; position: "1.4,-0.07,-1.2"; caseLength: 53.7; length: 77; head: 12.4; neck: 8.5; caseOf: "brass" }

    MagazineGun {
        round: Component { Cartridge { caseLength: 53.7; length: 77; head: 12.4; neck: 8.5; caliber: 7.92; rimmed: true } }
        TakeApart {
            Step { name: "magazine out"; brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; now: feed.Empty; still: bullet.Unfired; handles: [selector, carrier, bolt] }
            Step { name: "sight off"; brings: sight.Off }
            Step { name: "cheek rest off"; brings: cheekRest.Off }
            Step { name: "cover off"; brings: cover.Off; handles: [coverLock, cover] }
            Step { name: "carrier out"; brings: carrier.Off; handles: [carrier, bolt] }
            Step { name: "bolt out"; brings: bolt.Off }
            Step { name: "trigger group out"; brings: triggerGroup.Off; handles: [selector, triggerGroup] }
            Step { name: "handguard off"; brings: leftGuard.Off && rightGuard.Off; handles: [flag, ring, leftGuard, rightGuard] }
            Step { name: "gas piston out"; brings: piston.Off && pusher.Off && pusherSpring.Off }
        }
        PutTogether {
            Step { name: "gas piston in"; brings: pusherSpring.On && pusher.On && piston.On }
            Step { name: "handguard on"; brings: leftGuard.On && rightGuard.On && flag.Closed; handles: [leftGuard, rightGuard, ring, flag] }
            Step { name: "trigger group in"; brings: triggerGroup.On && !selector.Free; handles: [triggerGroup, selector] }
            Step { name: "bolt in"; brings: bolt.On }
            Step { name: "carrier in"; brings: carrier.In; handles: [carrier, bolt] }
            Step { name: "cover on"; brings: cover.On && coverLock.Closed; handles: [cover, coverLock] }
            Step { name: "cheek rest on"; brings: cheekRest.On }
            Step { name: "sight on"; brings: sight.On }
            Step { name: "magazine in"; brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body, magazine, cover]; edges: [carrier, leftGuard, rightGuard, selector, triggerGroup] }
        SeeThrough { level: 2; glass: [receiver, body, magazine, cover, leftGuard, rightGuard, triggerGroup, butt]; edges: [carrier, bolt, barrel, selector] }
    }
}
