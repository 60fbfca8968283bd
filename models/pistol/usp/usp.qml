import QtQuick
import Armourer

// 194 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.15. The grip leans back by 0.24 for each unit down.
ModelScene {
    reach: 3
    RootDetail {
        id: frame
        position: "0.35,0,0.4"; fromAngle: "0,0,0"; toAngle: "0,0,180" // its left side up: there are control lever and slide stop
        Extrusion { // dust cover and body, of polymer
            material: "polymer"; width: 0.25; bevel: 0.014; round: 0.02
            outline: [-1.06,-0.20, -1.06,-0.105, 0.60,-0.105, 0.69,-0.113, 0.755,-0.15, 0.765,-0.185, 0.735,-0.21, 0.68,-0.235, 0.62,-0.32, 0.13,-0.33, 0.06,-0.24, -0.36,-0.24, -0.40,-0.235, -1.02,-0.235]
        }
        Extrusion { material: "polymer"; width: 0.256; bevel: 0.004; outline: [-1.0,-0.192, -1.0,-0.172, -0.45,-0.172, -0.45,-0.192] } // grooves for lamps
        Extrusion { material: "polymer"; width: 0.22; bevel: 0.004; outline: [-0.86,-0.242, -0.86,-0.232, -0.82,-0.232, -0.82,-0.242] }
        Strip { material: "polymer"; width: 0.13; thickness: 0.07; round: 0.05; path: [-0.37,-0.23, -0.375,-0.36, -0.39,-0.49, -0.33,-0.53, -0.02,-0.525, 0.16,-0.455] } // trigger guard
        Extrusion { material: "polymer"; width: 0.134; bevel: 0.003; outline: [-0.405,-0.37, -0.396,-0.37, -0.398,-0.38, -0.407,-0.38]; count: 6; step: "-0.0014,0,-0.018" }
        Node {
            id: grips
            Loft {
                material: "polymer"; widths: [0.25, 0.285, 0.295, 0.29, 0.29]; oval: [0.45]; round: 0.3
                top: [0.66,-0.235, 0.625,-0.32, 0.635,-0.48, 0.69,-0.75, 0.73,-0.98, 0.785,-1.16]; bottom: [0.09,-0.28, 0.125,-0.36, 0.16,-0.50, 0.225,-0.78, 0.275,-1.0, 0.315,-1.16]
            }
            Extrusion { material: "polymer"; checkered: true; width: 0.304; bevel: 0.008; round: 0.05; outline: [0.25,-0.42, 0.56,-0.42, 0.575,-0.55, 0.665,-1.02, 0.375,-1.02, 0.26,-0.55] }
        }
        Marking { text: "HK"; x: 0.40; z: -0.365; y: 0.148; height: 0.05; material: "engraved" }
        Extrusion { material: "steel"; width: 0.09; bevel: 0.003; outline: [-0.66,-0.238, -0.66,-0.19, -0.50,-0.19, -0.50,-0.238] } // the plate with its number
        Extrusion { material: "steel"; width: 0.014; middle: 0.055; bevel: 0.003; outline: [0.36,-0.16, 0.36,-0.035, 0.40,-0.035, 0.50,-0.10, 0.50,-0.16] } // ejector
        Pin { x: 0.035; z: -0.175; profile: [-0.127,0, -0.127,0.014, 0.127,0.014, 0.127,0] }
        Pin { x: 0.655; z: -0.15; profile: [-0.127,0, -0.127,0.014, 0.127,0.014, 0.127,0] }
        Node { id: takedown; position: "-0.155,0,0" } // there the slide lets the slide stop out
        Node { id: port; position: "-0.12,-0.02,0.05"; angles: "20,0,0" } // cases fly along its z axis

        MagazineCatch { // a lever behind the guard, for either thumb
            id: magazineCatch
            magazine: magazine
            position: "0.10,0,-0.38"; fromAngle: "0,40,0"; toAngle: "0,32,0"
            Extrusion { width: 0.29; bevel: 0.008; round: 0.015; outline: [0.075,-0.385, 0.10,-0.365, 0.195,-0.40, 0.205,-0.425, 0.185,-0.44, 0.09,-0.41] }
            Extrusion { width: 0.295; bevel: 0.002; outline: [0.155,-0.425, 0.16,-0.395, 0.166,-0.397, 0.161,-0.427]; count: 3; step: "0.013,0,-0.004" }
        }
        Trigger {
            id: trigger
            position: "0.035,0,-0.08"; fromAngle: "0,70,0"; toAngle: "0,53,0"; blockedAngle: "0,68,0"; kick: 8
            restsOnHammer: true; pushed: hammer.Cocked // a cocked hammer takes up half its way
            blocked: safety.Safe; disconnected: !slide.Closed && !slide.Off
            Loft { material: "polymer"; widths: [0.08]; oval: [0.5]; top: [0.075,-0.16, 0.055,-0.24, 0.035,-0.32, 0.01,-0.39, -0.03,-0.445, -0.07,-0.485]; bottom: [-0.03,-0.16, -0.055,-0.24, -0.045,-0.31, -0.045,-0.375, -0.07,-0.435, -0.095,-0.47] }
        }
        Driven { // draws the sear; the running slide presses it down
            id: triggerBar
            by: trigger.pulled
            position: "0,0,-0.15"; moveBoundsObj: Segment { from: "0,0,-0.15"; to: "0.06,0,-0.15" }
            Extrusion { material: "steel"; width: 0.012; middle: -0.094; bevel: 0.003; round: 0.01; outline: [0.02,-0.215, 0.02,-0.185, 0.30,-0.165, 0.50,-0.165, 0.50,-0.20, 0.32,-0.205] }
        }
        Toggle { // up is safe; pressed all the way down it lets the hammer down, and springs back
            id: safety
            position: "0.545,0,-0.16"
            starts: 1; apart: 1
            Notch { name: "Decock"; at: 26; when: safety.held }
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 58 }
            Pin { x: 0.545; z: -0.16; profile: [0.11,0, 0.11,0.034, 0.15,0.034, 0.15,0] }
            Extrusion { width: 0.018; middle: 0.138; bevel: 0.005; round: 0.02; outline: [0.58,-0.19, 0.58,-0.135, 0.51,-0.12, 0.36,-0.128, 0.36,-0.17, 0.48,-0.18, 0.52,-0.195] }
            Extrusion { width: 0.045; middle: 0.155; bevel: 0.008; round: 0.012; outline: [0.34,-0.172, 0.34,-0.128, 0.45,-0.125, 0.45,-0.172] }
            Extrusion { width: 0.05; middle: 0.157; bevel: 0.002; outline: [0.35,-0.165, 0.35,-0.135, 0.358,-0.135, 0.358,-0.165]; count: 5; step: "0.021,0,0" }
        }
        Marking { text: "S"; x: 0.31; z: -0.20; y: 0.126; height: 0.028 }
        Marking { text: "F"; x: 0.36; z: -0.215; y: 0.126; height: 0.028; material: "red" }
        Detail {
            id: sear
            layer: 0; position: "0.565,0,-0.25"; fromAngle: "0,32,0"; toAngle: "0,40,0"; angles: "0,40,0"
            Extrusion { material: "steel"; width: 0.05; bevel: 0.003; outline: [0.535,-0.31, 0.545,-0.23, 0.60,-0.185, 0.62,-0.20, 0.59,-0.25, 0.585,-0.32] }
        }
        Hammer {
            id: hammer
            locked: safety.Safe
            position: "0.655,0,-0.15"; fromAngle: "0,40,0"; toAngle: "0,100,0"; doubleAction: trigger
            lowered: safety.Decock
            carrier: slide; fires: feed
            cam: [0,40, 0.35,100]
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.pulls && !safety.Decock; part: sear }
            soundMisFire: "soundDryFire"
            Extrusion { width: 0.08; bevel: 0.008; round: 0.02; outline: [0.62,-0.175, 0.625,0.035, 0.645,0.065, 0.72,0.07, 0.745,0.045, 0.735,0.015, 0.69,-0.03, 0.69,-0.175] }
            Extrusion { width: 0.085; bevel: 0.002; outline: [0.69,0.062, 0.69,0.074, 0.70,0.074, 0.70,0.062]; count: 4; step: "0.012,0,-0.002" }
            TouchBox { position: "0.71,0,0.03"; size: "0.20,0.18,0.18" }
            Node { id: hammerFace; position: "0.625,0,0" }
        }
        Driven { // pressed down on its spring as the hammer goes back
            id: strut
            by: hammer.pushed; led: [0,0, 1,1]
            position: "0,0,-0.55"; moveBoundsObj: Segment { from: "0,0,-0.55"; to: "0.013,0,-0.629" } // level with the coil's end
            Extrusion { material: "steel"; width: 0.03; bevel: 0.004; outline: [0.595,-0.19, 0.615,-0.18, 0.638,-0.45, 0.613,-0.45] }
        }
        Node { position: "0.625,0,-0.44"; angles: "0,80,0"; Spring { from: 0; to: 0.42; radius: 0.032; wire: 0.012; turns: 15; pressedBy: strut } }
    }

    SlidingPart { // its pin goes through the lug under the barrel, and pulls that down and up
        id: slideStop
        position: "-1.7,0,-0.8"; mass: 0.02
        home: "-0.16,0,-0.17"
        Stretch { to: "-0.16,0.30,-0.17"; byItself: true }
        leavesWhen: slide.In; fitsWhen: slide.In
        soundHome: "pinIn"; soundUnlock: "pinOut"; soundFallDown: "fallSteelLight"
        Pin { material: "blued"; x: -0.16; z: -0.17; profile: [-0.13,0, -0.13,0.02, 0.10,0.022, 0.155,0.03, 0.155,0] }
        TouchBox { position: "-0.17,0.10,-0.17"; size: "0.11,0.13,0.09" }
        BoltCatch {
            id: stopLever
            handsTo: slideStop; handsWhen: !slideStop.On
            position: "-0.16,0,-0.17"; fromAngle: "0,40,0"; toAngle: "0,30,0"; underCarrier: 0.2
            carrier: slide; magazine: magazine; feed: feed
            soundUp: "latchLight"; soundDown: "latchLight"
            Extrusion { width: 0.02; middle: 0.136; bevel: 0.005; round: 0.015; outline: [-0.20,-0.20, -0.20,-0.14, -0.13,-0.13, 0.13,-0.12, 0.28,-0.122, 0.28,-0.158, 0.08,-0.165, -0.13,-0.205] }
            Extrusion { width: 0.045; middle: 0.153; bevel: 0.008; round: 0.012; outline: [0.12,-0.165, 0.12,-0.122, 0.28,-0.122, 0.28,-0.16] }
            Extrusion { width: 0.05; middle: 0.155; bevel: 0.002; outline: [0.13,-0.158, 0.13,-0.128, 0.138,-0.128, 0.138,-0.158]; count: 7; step: "0.021,0,0" }
            Extrusion { width: 0.05; middle: 0.08; bevel: 0.004; outline: [0.0,-0.16, 0.0,-0.11, 0.04,-0.11, 0.04,-0.16] } // the lug that the follower lifts
        }
    }

    Carrier {
        id: slide
        locked: slide.thrownBack || slideStop.Sliding
        position: "-0.9,0,1.3"; mass: 0.42
        stroke: Segment { from: "-0.3,0,0"; to: "0.2,0,0" }
        sprung: recoil.On && !slideStop.Off
        FrontStop { at: 0.12; when: slideStop.On && stopLever.Up }
        FrontStop { on: takedown; when: slideStop.Sliding }
        RearStop { on: takedown; when: slideStop.Sliding }
        RearStop { at: -0.3; when: slideStop.Off }
        leaves: Segment { from: "-0.3,0,0"; to: "-1.0,0,0" }
        open: slideStop.Off; fits: barrel.On && recoil.On
        soundBack: "slideLightBack"; soundFront: "slideLightFront"; soundFallDown: "fallSteel"
        // side walls, the left one with the stop's two notches below; from them the top slopes in to a narrow flat
        Extrusion {
            width: 0.026; middle: 0.107; bevel: 0.006; round: 0.006
            outline: [-1.10,-0.10, -1.13,-0.07, -1.13,0.045, 0.61,0.045, 0.61,-0.10, 0.01,-0.10, 0.005,-0.075, -0.03,-0.075, -0.035,-0.10, -0.385,-0.10, -0.39,-0.065, -0.45,-0.065, -0.455,-0.10]
        }
        Extrusion { width: 0.026; middle: -0.107; bevel: 0.006; outline: [-1.10,-0.10, -1.13,-0.07, -1.13,0.045, -0.34,0.045, -0.34,-0.02, -0.01,-0.02, -0.01,0.045, 0.61,0.045, 0.61,-0.10] }
        Sheet { from: -1.13; to: 0.61; thickness: 0.026; round: 0.012; path: [0,0.112, 0.07,0.112, 0.106,0.06, 0.107,0.03] }
        Sheet { from: -1.13; to: -0.34; thickness: 0.026; round: 0.012; path: [-0.107,0.03, -0.106,0.06, -0.07,0.112, 0,0.112] }
        Sheet { from: -0.01; to: 0.61; thickness: 0.026; round: 0.012; path: [-0.107,0.03, -0.106,0.06, -0.07,0.112, 0,0.112] }
        Extrusion { width: 0.19; bevel: 0.01; outline: [-1.125,-0.19, -1.125,-0.08, -1.07,-0.08, -1.07,-0.20] } // holds the recoil spring's front end
        Extrusion { material: "steel"; width: 0.15; bevel: 0.004; outline: [0,-0.06, 0,0.09, 0.60,0.09, 0.60,-0.06] } // breech
        Extrusion { width: 0.244; bevel: 0.004; outline: [0.36,-0.085, 0.38,0.045, 0.392,0.045, 0.372,-0.085]; count: 9; step: "0.023,0,0" } // where fingers draw it back
        Marking { text: "USP"; x: -0.86; z: -0.02; y: 0.1205; height: 0.055 }
        Marking { text: "9 mm × 19"; x: -0.60; z: -0.02; y: 0.1205; height: 0.034 }
        // sights, with their white dots
        Extrusion { width: 0.035; bevel: 0.004; outline: [-1.08,0.118, -1.07,0.165, -0.99,0.165, -0.98,0.118] }
        Extrusion { width: 0.18; bevel: 0.006; round: 0.004; outline: [0.43,0.118, 0.46,0.145, 0.55,0.145, 0.56,0.118] }
        Extrusion { width: 0.058; middle: 0.055; bevel: 0.004; outline: [0.46,0.14, 0.485,0.178, 0.55,0.178, 0.55,0.14]; count: 2; step: "0,-0.11,0" }
        Node { id: boltFace; position: "0,0,0" }
        Node { id: springSeat; position: "-1.06,0,-0.145" }
        FiringPin {
            id: firingPin
            layer: 0; position: "0.63,0,0"; moveBoundsObj: Segment { from: "0.63,0,0"; to: "0.615,0,0" }
            hammerFace: hammerFace
            Lathe { material: "steel"; profile: [0.62,0, 0.62,0.018, 0.50,0.018, 0.50,0.026, 0.47,0.026, 0.47,0.014, 0.08,0.014, 0.06,0.006, 0.012,0.006, 0.012,0] }
        }
        Driven { // blocks the firing pin until the trigger lifts it
            id: pinBlock
            by: trigger.pulled; led: [0.6,0, 0.95,1]
            position: "0.42,0,-0.03"; moveBoundsObj: Segment { from: "0.42,0,-0.03"; to: "0.42,0,0" }
            Extrusion { material: "steel"; width: 0.05; bevel: 0.005; outline: [0.395,-0.075, 0.395,-0.015, 0.445,-0.015, 0.445,-0.075] }
        }
        Driven { // its claw gives way to each rim
            id: extractor
            by: !feed.Chambered
            position: "0.2,-0.116,0.0"; fromAngle: "0,0,4"
            Extrusion { width: 0.016; middle: -0.117; bevel: 0.003; round: 0.008; outline: [-0.03,-0.012, -0.03,0.022, 0.26,0.022, 0.26,-0.012] }
        }
    }

    StayingPart { // it turns out of the slide before it can be drawn out
        id: barrel
        parentObj: slide
        lockedFor: 0.06; unlocked: "0,1.3,0"; pinned: !slideStop.Off
        position: "0.2,0,1.35"; mass: 0.12
        home: "-1.05,0,0"
        Stretch { name: "Turning"; to: "-1.02,0,-0.02"; turnsTo: "0,6,0" }
        Stretch { name: "Tilted"; to: "-0.95,0,-0.08"; turnsTo: "0,9,0" }
        Stretch { to: "-0.50,0,-0.42"; turnsTo: "0,12,0" }
        leavesWhen: slide.Off && recoil.Off; fitsWhen: slide.Off
        soundFallDown: "fallSteel"
        Lathe { material: "steel"; profile: [-1.15,0.045, -1.15,0.058, -1.14,0.064, -0.98,0.068, -0.94,0.06, -0.35,0.064, -0.35,0.05] }
        Lathe { material: "rubber"; profile: [-1.06,0.066, -1.06,0.071, -1.04,0.071, -1.04,0.066] } // the ring that centres it in the slide
        Extrusion { material: "steel"; width: 0.15; bevel: 0.008; outline: [-0.34,-0.07, -0.34,0.105, 0.0,0.105, 0.0,-0.05, -0.03,-0.07] } // its square block locks in the ejection port
        Extrusion { material: "steel"; width: 0.08; bevel: 0.006; round: 0.012; outline: [-0.30,-0.06, -0.28,-0.14, -0.245,-0.205, -0.05,-0.205, -0.03,-0.14, -0.04,-0.06]; slots: [-0.18,-0.17, -0.09,-0.15, 0.055] }
    }

    StayingPart { // with two springs: the small one at its rear takes up the last of the blow
        id: recoil
        parentObj: slide
        position: "-1.5,0,0.3"; mass: 0.04
        home: "-0.30,0,-0.145"
        Stretch { name: "Tilted"; to: "-0.27,0,-0.19"; turnsTo: "0,6,0" }
        Stretch { to: "0.0,0,-0.45"; turnsTo: "0,6,0" }
        leavesWhen: slide.Off; fitsWhen: slide.Off && barrel.On
        soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; axis: -0.145; profile: [-0.275,0, -0.275,0.042, -0.305,0.042, -0.305,0.021, -1.12,0.021, -1.135,0.014, -1.135,0] }
        Lathe { material: "steel"; axis: -0.145; profile: [-0.39,0.02, -0.39,0.044, -0.405,0.044, -0.405,0.02] }
        Spring { from: -0.388; to: -0.308; axis: -0.145; radius: 0.03; wire: 0.014; turns: 4 }
        Driven {
            id: coilEnd
            follows: springSeat; by: !recoil.Off
            position: "-1.1,0,-0.145"; moveBoundsObj: Segment { from: "-1.1,0,-0.145"; to: "-0.50,0,-0.145" }
        }
        Spring { from: -1.1; to: -0.408; axis: -0.145; radius: 0.03; wire: 0.01; turns: 22; pressedBy: coilEnd }
    }

    PistolMagazine {
        id: magazine
        position: "1.85,0,-0.4"
        lips: "0.36,0,-0.10"; holds: 15; slope: 0.24; bottom: -1.165
        soundHome: "magazineInPolymer"; soundUnlock: "magazineOutPolymer"
        Extrusion { material: "polymer"; width: 0.27; bevel: 0.015; round: 0.015; outline: [0.30,-1.165, 0.785,-1.165, 0.80,-1.215, 0.31,-1.215] } // floor plate
    }

    FlameEmmiter { id: flame; soundDefault: "shotPistol"; psDefault: Particles { size: 0.8 } }
    BulletPool { id: cases; port: port }
    BulletFired {
        id: bullet
        barrel: Segment { from: "-0.2,0,0"; to: "-1.15,0,0" }
        flame: flame
        Lathe { material: "copper"; profile: [0.06,0.045, -0.02,0.045, -0.075,0.012] }
    }
    MagazineFeed {
        id: feed
        magazine: magazine; stack: magazine.rounds; carrier: slide; bolt: slide; boltFace: boltFace
        feedPath: Segment { from: "0.36,0,-0.10"; to: "0.26,0,-0.065"; then: "0,0,0" } // lips .. ramp .. chamber
        chamberPath: Segment { from: "0,0,0"; to: "0.34,0,0" }
        rampAngle: "0,10,0"; ejectAngle: "0,0,20"
        pool: cases; bullet: bullet; muzzleSpeed: 350
    }

    AmmoBox { id: ammoBox; position: "2.3,-0.07,0.95"; unit: 100; caseLength: 19.15; length: 29.7; head: 9.96; neck: 9.65; caseOf: "brass" }

    MagazineGun {
        round: Component { Cartridge { unit: 100; caseLength: 19.15; length: 29.7; head: 9.96; neck: 9.65; caliber: 9 } }
        PistolSteps {}
        TakeApart { Step { name: "slide off"; brings: slideStop.Off; handles: [slideStop, slide] } }
        PutTogether { Step { name: "slide on"; brings: slideStop.On; handles: [slide, slideStop] } }
        SeeThrough { level: 1; glass: [frame, grips, slide] }
        SeeThrough { level: 2; glass: [frame, grips, slide, magazine]; edges: [barrel, safety, triggerBar] }
    }
}
