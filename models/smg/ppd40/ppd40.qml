import QtQuick
import Armourer

// 788 mm from the jacket's end (x -1.90) to the butt plate; the bore lies at z 0, the closed bolt's face at x -0.59. A
// tube holds bolt and spring: whoever turns off the cap at its end draws both out to the rear.
ModelScene {
    RootDetail {
        id: receiver
        fromAngle: "0,0,180"; toAngle: "0,0,0" // its right side up: there is the handle
        // tube: closed rings at port and sight, behind them a slot for the handle
        Sheet { from: -0.64; to: -0.56; thickness: 0.014; round: 0.05; path: [0,0.09, 0.064,0.064, 0.09,0, 0.064,-0.064, -0.064,-0.064, -0.09,0, -0.064,0.064, 0,0.09] }
        Sheet { from: -0.56; to: -0.37; thickness: 0.014; round: 0.05; path: [0.045,0.080, 0.09,0, 0.072,-0.055] }
        Sheet { from: -0.56; to: -0.37; thickness: 0.014; round: 0.05; path: [-0.045,0.080, -0.09,0, -0.072,-0.055] }
        Sheet { from: -0.37; to: -0.31; thickness: 0.014; round: 0.05; path: [0,0.09, 0.064,0.064, 0.09,0, 0.064,-0.064, -0.064,-0.064, -0.09,0, -0.064,0.064, 0,0.09] }
        Sheet { from: -0.31; to: 0.60; thickness: 0.014; round: 0.05; path: [-0.083,0.040, -0.064,0.064, 0,0.09, 0.064,0.064, 0.09,0, 0.064,-0.064, -0.064,-0.064, -0.088,-0.012] }
        Marking { angles: "90,0,0"; text: "ПД 2746  1940 г."; x: 0.27; y: 0.092; z: 0 }
        // rear sight
        Extrusion { width: 0.09; bevel: 0.008; round: 0.01; outline: [-0.36,0.07, -0.35,0.125, -0.27,0.135, -0.04,0.115, 0.02,0.07] }
        Strip { width: 0.055; thickness: 0.014; round: 0.01; path: [-0.33,0.145, -0.03,0.128] }
        Extrusion { width: 0.075; bevel: 0.006; outline: [-0.16,0.125, -0.16,0.155, -0.11,0.152, -0.11,0.12] }
        Extrusion { width: 0.018; middle: 0.018; bevel: 0.003; outline: [-0.05,0.13, -0.05,0.168, -0.03,0.168, -0.03,0.128]; count: 2; step: "0,-0.036,0" }

        Node {
            id: stock
            Loft { // butt and wrist, up to the drum
                material: "wood"; oval: [0.35, 0.5, 0.85, 0.85, 0.8]; widths: [0.235, 0.235, 0.215, 0.19, 0.205]
                top: [-0.36,-0.028, 0.66,-0.028, 0.70,-0.095, 0.80,-0.125, 1.02,-0.125, 2.02,-0.18]
                bottom: [-0.36,-0.20, 0.46,-0.215, 0.62,-0.315, 0.80,-0.335, 1.02,-0.365, 2.02,-0.70]
            }
            Loft { // fore-end, in front of it
                material: "wood"; oval: [0.7, 0.7]; widths: [0.18, 0.225]; bevel: 0.03
                top: [-1.06,-0.05, -0.625,-0.028]; bottom: [-1.06,-0.145, -0.625,-0.20]
            }
        }
        Loft { material: "steel"; oval: [0.8]; widths: [0.21]; top: [2.015,-0.175, 2.045,-0.18]; bottom: [2.015,-0.70, 2.045,-0.70] } // butt plate
        Strip { material: "blued"; width: 0.17; thickness: 0.014; round: 0.03; path: [-1.045,-0.06, -1.045,-0.15] }
        Pin { material: "steel"; x: -0.98; z: -0.10; profile: [-0.097,0, -0.097,0.02, 0.097,0.02, 0.097,0] }
        Strip { material: "steel"; width: 0.03; thickness: 0.014; round: 0.03; path: [1.62,-0.545, 1.64,-0.62, 1.74,-0.655, 1.76,-0.585] } // sling loop
        // housing of the drum's mouth, between the two pieces of wood
        Extrusion { width: 0.014; middle: 0.088; bevel: 0.004; outline: [-0.635,-0.205, -0.635,-0.03, -0.35,-0.03, -0.35,-0.205]; count: 2; step: "0,-0.176,0" }
        Node {
            id: triggerHousing
            Strip { width: 0.12; thickness: 0.016; round: 0.01; path: [-0.35,-0.205, 0.52,-0.222] }
            Strip { width: 0.075; thickness: 0.016; round: 0.08; path: [0.04,-0.22, 0.07,-0.375, 0.44,-0.375, 0.52,-0.225] }
        }
        Spring { id: selectorSpring; angles: "0,0,0"; from: 0.02; to: 0.10; axis: -0.17; radius: 0.012; wire: 0.005; turns: 8 }

        Node {
            id: barrel
            // jacket: rings, and between them ribs that leave long slots
            Lathe { profile: [-0.63,0.07, -0.63,0.092, -0.72,0.092, -0.72,0.08] }
            Lathe { profile: [-1.00,0.078, -1.00,0.092, -1.065,0.092, -1.065,0.078]; count: 2; step: "-0.345,0,0" }
            Lathe { profile: [-1.69,0.078, -1.69,0.092, -1.87,0.092, -1.90,0.08, -1.90,0.045] }
            Sheet { from: -1.00; to: -0.72; thickness: 0.014; round: 0.05; path: [0.04,0.075, 0.061,0.06, 0.078,0.034]; count: 3; step: "-0.345,0,0" }
            Sheet { from: -1.00; to: -0.72; thickness: 0.014; round: 0.05; path: [0.078,-0.034, 0.061,-0.06, 0.04,-0.075]; count: 3; step: "-0.345,0,0" }
            Sheet { from: -1.00; to: -0.72; thickness: 0.014; round: 0.05; path: [-0.078,0.034, -0.061,0.06, -0.04,0.075]; count: 3; step: "-0.345,0,0" }
            Sheet { from: -1.00; to: -0.72; thickness: 0.014; round: 0.05; path: [-0.04,-0.075, -0.061,-0.06, -0.078,-0.034]; count: 3; step: "-0.345,0,0" }
            Lathe { material: "parkerised"; profile: [-0.595,0.021, -0.595,0.072, -0.66,0.072, -0.68,0.055, -1.00,0.048, -1.885,0.038, -1.905,0.034, -1.905,0.02] }
            // front sight
            Extrusion { width: 0.06; bevel: 0.008; round: 0.01; outline: [-1.84,0.08, -1.83,0.125, -1.74,0.125, -1.73,0.08] }
            Extrusion { width: 0.014; bevel: 0.003; outline: [-1.80,0.12, -1.793,0.19, -1.777,0.19, -1.77,0.12] }
        }
        FlameEmmiter { id: flame; position: "-1.91,0,0"; soundDefault: "shotSubmachineGun"; psDefault: Particles { position: "-1.91,0,0"; angles: "0,180,0"; size: 0.7 } }
        Node { id: port; position: "-0.43,0,0.10"; angles: "25,0,0" } // cases fly along its z axis

        MagazineCatch {
            id: magazineLock
            position: "-0.31,0,-0.16"; fromAngle: "0,20,0"; toAngle: "0,8,0"
            Strip { material: "steel"; width: 0.08; thickness: 0.016; round: 0.02; path: [-0.33,-0.14, -0.325,-0.25, -0.24,-0.275] }
            TouchBox { position: "-0.28,0,-0.25"; size: "0.14,0.16,0.1" }
        }
    }

    Magazine {
        id: magazine
        position: "0.55,0.04,-1.1"; angles: "0,0,90"; mass: 0.6
        toAngle: "0,0,90" // it lies on its back
        home: "-0.495,0,-0.501"
        Stretch { to: "-0.495,0,-0.85"; letGo: Stretch.Stays }
        givesWay: 0.43; latches: magazineLock; reloadObject: ammoBox
        soundHome: "drumIn"; soundUnlock: "magazineOutSteel"; soundFallDown: "fallSteelHeavy"
        Lathe { axis: -0.501; flutes: 8; depth: 0; profile: [-0.58,0.385, -0.36,0.385, -0.355,0.375, -0.355,0.30, -0.345,0.29, -0.345,0.12, -0.335,0.11, -0.335,0] }
        Extrusion { width: 0.12; bevel: 0.01; round: 0.01; outline: [-0.59,-0.18, -0.59,-0.05, -0.385,-0.05, -0.385,-0.18] } // mouth
        Node {
            id: drumCover
            Lathe { axis: -0.501; flutes: 8; depth: 0; profile: [-0.58,0.392, -0.615,0.392, -0.625,0.382, -0.625,0.335, -0.615,0.325, -0.615,0.29, -0.63,0.28, -0.63,0.15, -0.645,0.14, -0.645,0.06, -0.635,0.05, -0.635,0] }
            Extrusion { material: "steel"; width: 0.05; bevel: 0.006; round: 0.01; outline: [-0.665,-0.62, -0.665,-0.40, -0.64,-0.37, -0.63,-0.37, -0.63,-0.62] } // its latch
            Lathe { material: "steel"; axis: -0.501; profile: [-0.635,0.035, -0.675,0.035, -0.685,0.025, -0.685,0] }
        }
        Detail {
            id: rotor
            layer: 0; position: "-0.495,0,-0.501"
            Lathe { material: "steel"; axis: -0.501; profile: [-0.58,0, -0.58,0.10, -0.40,0.10, -0.40,0] }
        }
        Detail {
            id: follower
            layer: 0; position: "-0.495,0,-0.501"
            Extrusion { material: "steel"; width: 0.03; outline: [-0.56,-0.42, -0.56,-0.19, -0.42,-0.19, -0.42,-0.42] }
        }
        Detail {
            id: snail
            layer: 0; position: "-0.495,0,-0.501"
            Lathe { material: "steel"; axis: -0.501; bevel: 0; profile: [-0.55,0.314, -0.55,0.320, -0.46,0.320, -0.46,0.314] }
            Extrusion { material: "steel"; width: 0.02; outline: [-0.56,-0.18, -0.56,-0.13, -0.42,-0.13, -0.42,-0.18] }
        }
        stack: DrumStack {
            id: rounds
            position: "-0.405,0,-0.055" // base of the top round, under the bolt's path
            capacity: 71; pitch: 0.0505; outer: 0.345; inner: 0.284; middle: 0.446
            guide: snail; pusher: follower; rotor: rotor
            round: Component { BulletShell { // plainer than the one that is fired: through glass 71 are seen at once
                Lathe { material: "brass"; bevel: 0; profile: [0,0, 0,0.0249, -0.099,0.0225, -0.110,0.0213, -0.125,0.0213] }
                bullet: Lathe { material: "copper"; bevel: 0; profile: [-0.125,0.0195, -0.150,0.0165, -0.170,0.007, -0.174,0] }
            } }
        }
    }

    Carrier {
        id: bolt
        locked: bolt.thrownBack
        position: "-0.9,0,0.75"; angles: "0,90,0"; mass: 0.6
        fromAngle: "0,90,0"; toAngle: "0,90,0"
        stroke: Segment { from: "-0.25,0,0"; to: "0.21,0,0" }
        rate: 900; sprung: cap.Fitted; fires: feed
        FrontStop { at: 0.14; when: safety.OnCocked || !trigger.pulls } // the sear
        RearStop { at: -0.235; when: safety.OnClosed }
        RearStop { at: 0.155; when: safety.OnCocked }
        leaves: Segment { from: "0.21,0,0"; to: "1.05,0,0" }
        open: cap.Off
        soundCaught: "latchHeavy"; soundBack: "boltHeavyBack"; soundFront: "boltHeavyFront"; soundFallDown: "fallSteelHeavy"
        Lathe { material: "steel"; profile: [-0.59,0.028, -0.59,0.066, -0.57,0.074, 0.06,0.074, 0.06,0.034] }
        Extrusion { material: "steel"; width: 0.036; bevel: 0.005; outline: [-0.585,-0.078, -0.585,-0.03, -0.46,-0.03, -0.46,-0.078] } // pushes the round
        Pin { material: "steel"; x: -0.27; z: 0.014; bevel: 0.01; profile: [-0.275,0, -0.275,0.03, -0.20,0.034, -0.18,0.022, -0.06,0.022] } // handle
        Node { id: boltFace; position: "-0.59,0,0" }
        Node { id: springSeat; position: "-0.30,0,0" } // the bottom of the hole in which the spring sits
        Detail {
            id: extractor
            position: "-0.45,0,0.05"; fromAngle: "0,270,0"; toAngle: "0,274,0"
            Extrusion { width: 0.03; bevel: 0.003; outline: [-0.60,0.035, -0.60,0.058, -0.45,0.062, -0.45,0.046] }
        }
        Driven { // the striker's lever: the last of the way forward tips it, and it drives the striker
            id: strikerLever
            by: bolt.back; led: [0,1, 0.03,0]
            position: "-0.50,0,-0.045"; fromAngle: "0,20,0"; toAngle: "0,0,0"
            Extrusion { material: "steel"; width: 0.028; bevel: 0.003; outline: [-0.515,-0.07, -0.515,0.01, -0.49,0.01, -0.485,-0.07] }
        }
        Driven {
            id: striker
            by: bolt.back; led: [0,1, 0.03,0]
            position: "-0.50,0,0"; moveBoundsObj: Segment { from: "-0.50,0,0"; to: "-0.515,0,0" }
            Lathe { material: "steel"; profile: [-0.58,0, -0.575,0.007, -0.53,0.007, -0.53,0.022, -0.36,0.022, -0.36,0] }
        }
        HandleSafety {
            id: safety; bolt: bolt
            onlyForFiring: true; locked: bolt.Off
            position: "-0.27,-0.15,0.014"; moveBoundsObj: Segment { from: "-0.27,-0.15,0.014"; to: "-0.27,-0.125,0.014" }
            soundSafetyOn: "soundOn"; soundSafetyOff: "soundOff"
            TouchBox { position: "-0.27,-0.2,0.014"; size: "0.12,0.2,0.12" }
            Extrusion { width: 0.05; middle: -0.15; bevel: 0.005; outline: [-0.30,-0.012, -0.30,0.04, -0.24,0.04, -0.24,-0.012] }
        }
    }

    SlidingPart { // holds the spring in, and the bolt
        id: cap
        position: "1.1,0,0.75"; mass: 0.12
        home: "0.60,0,0"; toAngle: "70,0,0"
        Stretch { name: "Turned"; to: "0.61,0,0"; turnsTo: "70,0,0"; byItself: true }
        Stretch { name: "OnTube"; to: "0.75,0,0"; letGo: Stretch.Off } // the spring pushes it off
        fitsWhen: bolt.In
        soundUnlock: "soundUnlock"; soundHome: "soundScrewIn"; soundFallDown: "fallSteelLight"
        Lathe { flutes: 24; depth: 0.003; profile: [0.53,0.094, 0.53,0.108, 0.67,0.108, 0.69,0.095, 0.69,0] }
        Lathe { material: "steel"; profile: [0.68,0.05, 0.62,0.05, 0.62,0.012, 0.22,0.012, 0.21,0.006, 0.21,0] } // seat and guide of the spring
        Driven {
            id: freeEnd
            by: !cap.Off; layer: 0
            position: "-0.30,0,0"; moveBoundsObj: Segment { from: "-0.30,0,0"; to: "0.40,0,0" }
        }
        Spring { from: -0.30; to: 0.62; radius: 0.022; wire: 0.008; turns: 40; pressedBy: freeEnd }
    }

    Trigger {
        id: trigger
        disconnected: selector.Single && !bolt.Back // one shot a pull: the passing bolt parts it from the sear
        position: "0.29,0,0.10"; fromAngle: "0,100,0"; toAngle: "0,89,0"
        Extrusion { material: "steel"; width: 0.05; bevel: 0.008; round: 0.02; outline: [0.25,-0.12, 0.33,-0.12, 0.325,-0.215, 0.295,-0.345, 0.26,-0.335, 0.285,-0.215] }
    }
    Toggle { // a flag on the right side, in front of the trigger
        id: selector
        position: "0.13,0,-0.27"
        Notch { name: "Auto"; at: 40 }
        Notch { name: "Single"; at: 160 }
        Pin { material: "steel"; x: 0.13; z: -0.27; profile: [-0.075,0, -0.075,0.024, 0.05,0.024, 0.05,0] }
        Extrusion { width: 0.016; middle: -0.068; bevel: 0.005; round: 0.02; outline: [0.15,-0.295, 0.15,-0.245, 0.03,-0.255, 0.03,-0.285] }
        TouchBox { position: "0.09,-0.07,-0.27"; size: "0.16,0.08,0.1" }
    }
    Driven {
        id: sear
        by: trigger.pulls
        position: "0.30,0,-0.12"; fromAngle: "0,30,0"; toAngle: "0,20,0"
        Extrusion { material: "steel"; width: 0.05; bevel: 0.004; outline: [0.07,-0.115, 0.07,-0.06, 0.10,-0.06, 0.12,-0.10, 0.32,-0.11, 0.32,-0.14, 0.14,-0.135] }
    }
    Driven { // the passing bolt turns it down
        id: disconnectorLever
        by: bolt.back; led: [0.5,0, 0.75,1]
        position: "0.20,0,-0.15"; fromAngle: "0,20,0"; toAngle: "0,35,0"
        Extrusion { material: "steel"; width: 0.03; middle: 0.03; bevel: 0.004; outline: [0.19,-0.165, 0.19,-0.145, 0.26,-0.125, 0.27,-0.155] }
    }

    BulletPool { id: cases; port: port }
    BulletFired {
        id: bullet
        barrel: Segment { from: "-0.76,0,0"; to: "-1.91,0,0" }
        flame: flame
        Lathe { material: "copper"; profile: [0.02,0.019, 0,0.019, -0.04,0.004] }
    }
    MagazineFeed {
        id: feed
        risesEarly: true; extractor: extractor
        magazine: magazine; stack: rounds; carrier: bolt; bolt: bolt; boltFace: boltFace
        feedPath: Segment { from: "-0.405,0,-0.055"; to: "-0.47,0,-0.045"; then: "-0.59,0,0" } // lips .. ramp .. chamber
        chamberPath: Segment { from: "-0.59,0,0"; to: "-0.32,0,0" }
        rampAngle: "0,9,0"; ejectAngle: "0,20,0"
        pool: cases; bullet: bullet; muzzleSpeed: 500
    }
    AmmoBox { id: ammoBox; position: "1.45,-0.07,-1.2"; caseLength: 25; length: 34.8; head: 9.95; neck: 8.5; caseOf: "brass" }

    MagazineGun {
        waitsLoaded: false
        round: Component { Cartridge { caseLength: 25; length: 34.8; head: 9.95; neck: 8.5; caliber: 7.8 } }
        TakeApart {
            Step { name: "drum out"; brings: magazine.Off; still: feed.Empty && bullet.Unfired }
            Step { name: "chamber checked"; now: bolt.Back; handles: [bolt, trigger] }
            Step { name: "cap off"; brings: cap.Off; still: bolt.In }
            Step { name: "bolt out"; brings: bolt.Off }
        }
        PutTogether {
            Step { name: "bolt in"; brings: bolt.In; handles: [bolt, trigger] }
            Step { name: "cap on"; brings: cap.On }
            Step { name: "drum in"; brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, stock, magazine, drumCover]; edges: triggerHousing }
        SeeThrough { level: 2; glass: [receiver, stock, triggerHousing, magazine, drumCover]; edges: [barrel, snail, bolt, selectorSpring] }
    }
}
