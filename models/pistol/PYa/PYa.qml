import QtQuick
import Armourer

// 198 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.135. The grip leans back by 0.22 for each unit down.
ModelScene {
    reach: 3
    RootDetail {
        id: frame
        position: "0.35,0,0.4"; fromAngle: "0,0,0"; toAngle: "0,0,180" // its left side up: there are slide stop and magazine catch
        // two side walls, and what closes them in front, below and behind
        Extrusion {
            width: 0.024; middle: 0.113; bevel: 0.006; round: 0.015; count: 2; step: "0,-0.226,0"
            outline: [-0.82,-0.225, -0.84,-0.20, -0.84,-0.122, 0.60,-0.122, 0.72,-0.13, 0.785,-0.16, 0.79,-0.19, 0.75,-0.21, 0.70,-0.235, 0.665,-0.29, 0.66,-0.38, 0.69,-0.62, 0.75,-0.95, 0.785,-1.19, 0.305,-1.19, 0.25,-0.95, 0.13,-0.45, 0.11,-0.29, 0.06,-0.24, -0.36,-0.24]
        }
        Sheet { from: -0.84; to: -0.30; thickness: 0.024; round: 0.03; path: [-0.113,-0.15, -0.105,-0.225, 0.105,-0.225, 0.113,-0.15] } // dust cover
        Strip { width: 0.226; thickness: 0.024; round: 0.03; path: [0.12,-0.28, 0.142,-0.45, 0.262,-0.95, 0.317,-1.19] } // front strap
        Strip { width: 0.226; thickness: 0.024; round: 0.05; path: [0.78,-0.18, 0.75,-0.197, 0.69,-0.228, 0.653,-0.29, 0.648,-0.38, 0.678,-0.62, 0.738,-0.95, 0.773,-1.19] } // back strap
        Strip { width: 0.12; thickness: 0.056; round: 0.04; path: [-0.40,-0.225, -0.385,-0.34, -0.395,-0.47, -0.33,-0.515, -0.02,-0.51, 0.15,-0.45] } // trigger guard, its front hollowed for the other hand
        Extrusion { width: 0.124; bevel: 0.003; outline: [-0.418,-0.365, -0.408,-0.365, -0.412,-0.375, -0.42,-0.375]; count: 5; step: "-0.0005,0,-0.02" }
        // ears beside the hammer
        Extrusion { width: 0.05; middle: 0.09; bevel: 0.008; round: 0.02; count: 2; step: "0,-0.18,0"; outline: [0.625,-0.14, 0.625,-0.03, 0.665,0.0, 0.70,-0.02, 0.75,-0.14] }
        Extrusion { material: "steel"; width: 0.014; middle: 0.055; bevel: 0.003; outline: [0.36,-0.16, 0.36,-0.035, 0.40,-0.035, 0.50,-0.10, 0.50,-0.16] } // ejector
        Marking { text: "МР-443"; x: -0.60; z: -0.18; y: 0.1255; height: 0.036 }
        Marking { text: "0624"; x: 0.47; z: -0.215; y: 0.1255; height: 0.03 }
        Pin { material: "blued"; x: 0.03; z: -0.175; profile: [-0.128,0, -0.128,0.014, 0.128,0.014, 0.128,0] }
        Node {
            id: grips
            Loft { // two plastic panels, seen as one body round the magazine
                material: "polymer"; widths: [0.27, 0.30, 0.30, 0.30]; oval: [0.3]; round: 0.2
                top: [0.635,-0.30, 0.63,-0.38, 0.66,-0.62, 0.72,-0.95, 0.75,-1.16]; bottom: [0.175,-0.30, 0.175,-0.46, 0.29,-0.95, 0.335,-1.16]
            }
            // ribs across
            Extrusion { material: "polymer"; width: 0.312; bevel: 0.006; outline: [0.205,-0.42, 0.605,-0.42, 0.608,-0.438, 0.209,-0.438]; count: 20; step: "0.0068,0,-0.035" }
        }
        Node { id: port; position: "-0.12,-0.02,0.05"; angles: "20,0,0" } // cases fly along its z axis

        MagazineCatch {
            id: magazineCatch
            magazine: magazine
            position: "0.16,0.1,-0.40"; moveBoundsObj: Segment { from: "0.16,0.1,-0.40"; to: "0.16,0.075,-0.40" }
            Pin { flutes: 18; depth: 0.003; x: 0.16; z: -0.40; profile: [-0.135,0, -0.135,0.026, 0.06,0.026, 0.06,0.04, 0.155,0.04, 0.155,0] }
        }
        Trigger {
            id: trigger
            position: "0.03,0,-0.175"; fromAngle: "0,70,0"; toAngle: "0,46,0"; blockedAngle: "0,67,0"; kick: 11
            restsOnHammer: true; pushed: hammer.Cocked // a cocked hammer takes up half its way
            blocked: safety.Safe; disconnected: !slide.Closed && !slide.Off
            Loft { widths: [0.075]; oval: [0.5]; top: [0.07,-0.16, 0.05,-0.24, 0.03,-0.32, 0.01,-0.38, -0.035,-0.435, -0.08,-0.472]; bottom: [-0.035,-0.16, -0.055,-0.24, -0.045,-0.31, -0.045,-0.37, -0.07,-0.425, -0.10,-0.455] }
        }
        Driven { // draws the sear; the running slide presses it down
            id: triggerBar
            by: trigger.pulled
            position: "0,0,-0.15"; moveBoundsObj: Segment { from: "0,0,-0.15"; to: "0.06,0,-0.15" }
            Extrusion { material: "steel"; width: 0.012; middle: -0.094; bevel: 0.003; round: 0.01; outline: [0.02,-0.215, 0.02,-0.185, 0.30,-0.185, 0.34,-0.165, 0.50,-0.165, 0.50,-0.20, 0.32,-0.215] }
        }
        Toggle { // on both sides
            id: safety
            position: "0.60,0,-0.175"
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 56; when: slide.Closed || slide.Off }
            Pin { x: 0.60; z: -0.175; profile: [-0.145,0, -0.145,0.024, 0.145,0.024, 0.145,0] }
            Extrusion { width: 0.018; middle: 0.135; bevel: 0.005; round: 0.02; count: 2; step: "0,-0.27,0"; outline: [0.63,-0.205, 0.63,-0.15, 0.56,-0.135, 0.41,-0.145, 0.41,-0.185, 0.54,-0.195, 0.575,-0.21] }
            Extrusion { width: 0.04; middle: 0.15; bevel: 0.008; round: 0.012; count: 2; step: "0,-0.30,0"; outline: [0.40,-0.185, 0.40,-0.145, 0.51,-0.142, 0.51,-0.185] }
            Extrusion { width: 0.345; bevel: 0.002; outline: [0.41,-0.178, 0.41,-0.152, 0.418,-0.152, 0.418,-0.178]; count: 5; step: "0.021,0,0" }
        }
        Detail {
            id: sear
            layer: 0; position: "0.565,0,-0.25"; fromAngle: "0,32,0"; toAngle: "0,40,0"; angles: "0,40,0"
            Extrusion { material: "steel"; width: 0.05; bevel: 0.003; outline: [0.535,-0.31, 0.545,-0.23, 0.60,-0.185, 0.62,-0.20, 0.59,-0.25, 0.585,-0.32] }
        }
        Hammer {
            id: hammer
            locked: safety.Safe
            position: "0.665,0,-0.145"; fromAngle: "0,40,0"; toAngle: "0,100,0"; doubleAction: trigger
            carrier: slide; fires: feed
            cam: [0,40, 0.35,100]
            Sear { state: Hammer.HalfCocked; at: 49; when: !trigger.pulls; part: sear }
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.pulls }
            soundMisFire: "soundDryFire"
            Extrusion { width: 0.085; bevel: 0.008; round: 0.02; outline: [0.63,-0.17, 0.635,0.035, 0.655,0.065, 0.72,0.065, 0.745,0.03, 0.72,-0.02, 0.70,-0.06, 0.70,-0.17] }
            Extrusion { width: 0.09; bevel: 0.002; outline: [0.685,0.06, 0.685,0.07, 0.695,0.07, 0.695,0.06]; count: 4; step: "0.012,0,-0.003" }
            TouchBox { position: "0.72,0,0.03"; size: "0.20,0.18,0.18" }
            Node { id: hammerFace; position: "0.635,0,0" }
        }
        Driven { // pressed down on its spring as the hammer goes back
            id: strut
            by: hammer.pushed; led: [0,0, 1,1]
            position: "0,0,-0.55"; moveBoundsObj: Segment { from: "0,0,-0.55"; to: "0.013,0,-0.629" } // level with the coil's end
            Extrusion { material: "steel"; width: 0.03; bevel: 0.004; outline: [0.595,-0.19, 0.615,-0.18, 0.638,-0.45, 0.613,-0.45] }
        }
        Node { position: "0.625,0,-0.44"; angles: "0,80,0"; Spring { from: 0; to: 0.42; radius: 0.032; wire: 0.012; turns: 15; pressedBy: strut } }
    }

    SlidingPart { // its pin goes through the slot under the barrel, and pulls that down and up
        id: slideStop
        position: "-1.7,0,-0.8"; mass: 0.02
        home: "-0.16,0,-0.185"
        Stretch { to: "-0.16,0.30,-0.185"; byItself: true }
        leavesWhen: slide.Closed && safety.Fire; fitsWhen: slide.Closed
        soundHome: "pinIn"; soundUnlock: "pinOut"; soundFallDown: "fallSteelLight"
        Pin { material: "blued"; x: -0.16; z: -0.185; profile: [-0.13,0, -0.13,0.02, 0.10,0.022, 0.155,0.03, 0.155,0] }
        TouchBox { position: "-0.17,0.10,-0.185"; size: "0.11,0.13,0.09" }
        BoltCatch {
            id: stopLever
            handsTo: slideStop; handsWhen: !slideStop.On
            position: "-0.16,0,-0.185"; fromAngle: "0,40,0"; toAngle: "0,30,0"; underCarrier: 0.2
            carrier: slide; magazine: magazine; feed: feed
            soundUp: "latchLight"; soundDown: "latchLight"
            Extrusion { width: 0.02; middle: 0.136; bevel: 0.005; round: 0.015; outline: [-0.195,-0.215, -0.195,-0.155, -0.13,-0.145, 0.13,-0.135, 0.24,-0.138, 0.24,-0.18, 0.08,-0.188, -0.13,-0.22] }
            Extrusion { width: 0.04; middle: 0.152; bevel: 0.008; round: 0.012; outline: [0.13,-0.182, 0.13,-0.138, 0.24,-0.138, 0.24,-0.182] }
            Extrusion { width: 0.045; middle: 0.154; bevel: 0.002; outline: [0.14,-0.176, 0.14,-0.145, 0.148,-0.145, 0.148,-0.176]; count: 5; step: "0.021,0,0" }
            Extrusion { width: 0.05; middle: 0.08; bevel: 0.004; outline: [0.0,-0.175, 0.0,-0.125, 0.04,-0.125, 0.04,-0.175] } // the lug that the follower lifts
        }
    }

    Carrier {
        id: slide
        locked: slide.thrownBack || slideStop.Sliding
        position: "-0.75,0,1.3"; mass: 0.45
        stroke: Segment { from: "-0.3,0,0"; to: "0.2,0,0" }
        sprung: recoil.On && !slideStop.Off
        FrontStop { at: 0.12; when: slideStop.On && stopLever.Up }
        RearStop { at: -0.3; when: safety.Safe || !slideStop.On }
        leaves: Segment { from: "-0.3,0,0"; to: "-1.0,0,0" }
        open: slideStop.Off && (safety.Fire || slide.Off); fits: barrel.On && recoil.On
        soundBack: "slideLightBack"; soundFront: "slideLightFront"; soundFallDown: "fallSteel"
        // side walls, the left one with the stop's notch below; from them the top slopes in to a narrow flat
        Extrusion { width: 0.028; middle: 0.111; bevel: 0.005; outline: [-1.12,-0.12, -1.135,-0.10, -1.135,0.03, 0.62,0.03, 0.62,-0.12, -0.385,-0.12, -0.39,-0.085, -0.45,-0.085, -0.455,-0.12] }
        Extrusion { width: 0.028; middle: -0.111; bevel: 0.005; outline: [-1.12,-0.12, -1.135,-0.10, -1.135,0.03, -0.34,0.03, -0.34,-0.02, -0.01,-0.02, -0.01,0.03, 0.62,0.03, 0.62,-0.12] }
        Sheet { from: -1.135; to: 0.62; thickness: 0.026; round: 0.006; path: [0,0.104, 0.062,0.104, 0.11,0.035, 0.111,0.02] }
        Sheet { from: -1.135; to: -0.34; thickness: 0.026; round: 0.006; path: [-0.111,0.02, -0.11,0.035, -0.062,0.104, 0,0.104] }
        Sheet { from: -0.01; to: 0.62; thickness: 0.026; round: 0.006; path: [-0.111,0.02, -0.11,0.035, -0.062,0.104, 0,0.104] }
        // its bevelled nose reaches down before the dust cover
        Loft { widths: [0.19, 0.25, 0.25]; oval: [0.1]; widest: 1; round: 0; top: [-1.135,-0.10, -0.855,-0.10]; bottom: [-1.135,-0.16, -1.04,-0.215, -0.855,-0.225] }
        Extrusion { material: "steel"; width: 0.13; bevel: 0.004; outline: [0,-0.06, 0,0.085, 0.60,0.085, 0.60,-0.06] } // breech
        Extrusion { width: 0.258; bevel: 0.004; outline: [0.36,-0.10, 0.375,0.02, 0.387,0.02, 0.372,-0.10]; count: 10; step: "0.022,0,0" } // where fingers draw it back
        Marking { text: "9×19"; x: -0.62; z: -0.045; y: 0.1255; height: 0.036 }
        // sights
        Extrusion { width: 0.03; bevel: 0.004; outline: [-1.08,0.11, -1.06,0.152, -1.0,0.152, -0.99,0.11] }
        Extrusion { width: 0.17; bevel: 0.006; round: 0.004; outline: [0.45,0.11, 0.47,0.135, 0.56,0.135, 0.56,0.11] }
        Extrusion { width: 0.055; middle: 0.052; bevel: 0.004; outline: [0.48,0.13, 0.50,0.165, 0.555,0.165, 0.555,0.13]; count: 2; step: "0,-0.104,0" }
        Node { id: boltFace; position: "0,0,0" }
        Node { id: springSeat; position: "-1.05,0,-0.15" }
        FiringPin {
            id: firingPin
            layer: 0; position: "0.64,0,0"; moveBoundsObj: Segment { from: "0.64,0,0"; to: "0.625,0,0" }
            hammerFace: hammerFace
            Lathe { material: "steel"; profile: [0.63,0, 0.63,0.018, 0.50,0.018, 0.50,0.026, 0.47,0.026, 0.47,0.014, 0.08,0.014, 0.06,0.006, 0.012,0.006, 0.012,0] }
        }
        Driven { // its claw gives way to each rim
            id: extractor
            by: !feed.Chambered
            position: "0.2,-0.12,0.0"; fromAngle: "0,0,4"
            Extrusion { width: 0.016; middle: -0.122; bevel: 0.003; round: 0.008; outline: [-0.03,-0.012, -0.03,0.022, 0.26,0.022, 0.26,-0.012] }
        }
    }

    StayingPart {
        id: barrel
        parentObj: slide
        lockedFor: 0.06; unlocked: "0,1.3,0"; pinned: !slideStop.Off
        position: "0.4,0,1.35"; mass: 0.12
        home: "-1.05,0,0"
        Stretch { name: "Tilting"; to: "-0.98,0,-0.05"; turnsTo: "0,5,0" }
        Stretch { to: "-0.50,0,-0.42"; turnsTo: "0,12,0" }
        leavesWhen: slide.Off; fitsWhen: slide.Off && recoil.On
        soundFallDown: "fallSteel"
        Lathe { material: "steel"; profile: [-1.125,0.045, -1.125,0.062, -1.115,0.069, -0.98,0.069, -0.94,0.062, -0.35,0.066, -0.35,0.05] }
        Extrusion { material: "steel"; width: 0.155; bevel: 0.008; outline: [-0.34,-0.07, -0.34,0.10, 0.0,0.10, 0.0,-0.05, -0.03,-0.07] } // its square block locks in the ejection port
        Extrusion { material: "steel"; width: 0.08; bevel: 0.006; round: 0.012; outline: [-0.30,-0.06, -0.28,-0.15, -0.245,-0.22, -0.05,-0.22, -0.03,-0.15, -0.04,-0.06]; slots: [-0.18,-0.185, -0.09,-0.165, 0.055] } // along the slot the slide stop's pin draws it down
    }

    StayingPart { // with its spring; the barrel lies on it
        id: recoil
        parentObj: slide
        position: "-1.5,0,0.3"; mass: 0.03
        home: "-0.30,0,-0.15"
        Stretch { to: "0.0,0,-0.45" }
        leavesWhen: slide.Off && barrel.Off; fitsWhen: slide.Off && barrel.Off
        soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; axis: -0.15; profile: [-0.28,0, -0.28,0.045, -0.305,0.045, -0.305,0.021, -0.95,0.021, -0.965,0.014, -0.965,0] }
        Driven {
            id: coilEnd
            follows: springSeat; by: !recoil.Off
            position: "-1.4,0,-0.15"; moveBoundsObj: Segment { from: "-1.4,0,-0.15"; to: "-0.45,0,-0.15" }
        }
        Spring { from: -1.4; to: -0.308; axis: -0.15; radius: 0.03; wire: 0.01; turns: 26; pressedBy: coilEnd }
    }

    PistolMagazine {
        id: magazine
        position: "1.85,0,-0.4"
        lips: "0.36,0,-0.10"; holds: 18; slope: 0.22; bottom: -1.20
        Extrusion { width: 0.25; bevel: 0.01; round: 0.01; outline: [0.295,-1.20, 0.775,-1.20, 0.785,-1.235, 0.31,-1.235] } // floor plate
    }

    FlameEmmiter { id: flame; soundDefault: "shotPistol"; psDefault: Particles { size: 0.8 } }
    BulletPool { id: cases; port: port }
    BulletFired {
        id: bullet
        barrel: Segment { from: "-0.2,0,0"; to: "-1.125,0,0" }
        flame: flame
        Lathe { material: "copper"; profile: [0.06,0.045, -0.02,0.045, -0.075,0.012] }
    }
    MagazineFeed {
        id: feed
        magazine: magazine; stack: magazine.rounds; carrier: slide; bolt: slide; boltFace: boltFace
        feedPath: Segment { from: "0.36,0,-0.10"; to: "0.26,0,-0.065"; then: "0,0,0" } // lips .. ramp .. chamber
        chamberPath: Segment { from: "0,0,0"; to: "0.34,0,0" }
        rampAngle: "0,10,0"; ejectAngle: "0,0,20"
        pool: cases; bullet: bullet; muzzleSpeed: 460
    }

    AmmoBox { id: ammoBox; position: "2.3,-0.07,0.95"; unit: 100; caseLength: 19.15; length: 29.7; head: 9.96; neck: 9.65; caseOf: "brass" }

    MagazineGun {
        round: Component { Cartridge { unit: 100; caseLength: 19.15; length: 29.7; head: 9.96; neck: 9.65; caliber: 9 } }
        PistolSteps {}
        TakeApart { Step { name: "slide off"; brings: slideStop.Off; handles: [slideStop, slide] } }
        PutTogether { Step { name: "slide on"; brings: slideStop.On; handles: [slide, slideStop] } }
        SeeThrough { level: 1; glass: [frame, grips, slide] }
        SeeThrough { level: 2; glass: [frame, grips, slide, magazine]; edges: [barrel, safety, slideStop] }
    }
}
