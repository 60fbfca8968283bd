import QtQuick
import Armourer

// The silenced pistol: the Makarov's frame and lockwork under a slide that ends at the chamber. There is no room for a
// spring round the barrel: it stands in the grip, and a lever carries its push up to the slide. 310 mm long, at 100 mm
// to a unit. The bore lies at z 0, the closed slide's breech face at x 0. The grip leans back by 0.2 for each unit down.
ModelScene {
    reach: 3
    RootDetail {
        id: frame
        position: "0.85,0,0.35"; fromAngle: "0,0,0"; toAngle: "0,0,180" // its left side up: there are safety and slide stop
        Extrusion { width: 0.20; bevel: 0.01; round: 0.02; outline: [-0.43,-0.225, -0.45,-0.16, 0.56,-0.16, 0.63,-0.168, 0.68,-0.205, 0.665,-0.225, 0.60,-0.245, 0.10,-0.28, 0.05,-0.245, -0.32,-0.235] }
        Strip { width: 0.17; thickness: 0.03; round: 0.04; path: [0.105,-0.26, 0.125,-0.42, 0.235,-1.12] } // front strap
        Strip { width: 0.09; thickness: 0.028; round: 0.05; path: [0.61,-0.23, 0.60,-0.42, 0.64,-0.70, 0.70,-1.10] } // back strap, inside the grip
        Strip { width: 0.03; thickness: 0.016; round: 0.03; path: [0.65,-1.08, 0.69,-1.15, 0.74,-1.13, 0.72,-1.04] } // lanyard loop
        // the barrel stands fast in it
        Lathe { material: "steel"; profile: [-1.05,0.046, -1.05,0.058, -1.04,0.063, -0.12,0.063, -0.12,0.078, -0.015,0.078, -0.015,0.05] }
        Extrusion { material: "steel"; width: 0.13; bevel: 0.006; outline: [-0.13,-0.16, -0.13,-0.05, -0.02,-0.05, 0.03,-0.10, 0.03,-0.16] }
        Extrusion { material: "steel"; width: 0.014; middle: 0.055; bevel: 0.003; outline: [0.30,-0.17, 0.30,-0.035, 0.34,-0.035, 0.44,-0.10, 0.44,-0.17] } // ejector
        Pin { material: "blued"; x: 0.60; z: -0.195; profile: [-0.103,0, -0.103,0.014, 0.103,0.014, 0.103,0] }
        Marking { text: "ИН 1274"; x: -0.27; z: -0.20; y: 0.1015; height: 0.034 }
        Node { id: port; position: "-0.12,-0.02,0.05"; angles: "20,0,0" } // cases fly along its z axis
        Extrusion { material: "steel"; width: 0.11; bevel: 0.006; outline: [0.50,-1.06, 0.50,-1.03, 0.66,-1.03, 0.66,-1.06] } // the spring stands on it
        Driven { // how far the lever presses the spring
            id: spoon
            by: slide.back
            position: "0,0,-0.4465"; moveBoundsObj: Segment { from: "0,0,-0.4465"; to: "0.055,0,-0.7265" } // level with the coil's end
        }

        Release {
            id: silencerCoverBtn; frees: silencerCover
            locked: !silencerCover.On || !silencer.Off || !slide.Off
            position: "-0.49,0,-0.20"; moveBoundsObj: Segment { from: "-0.49,0,-0.20"; to: "-0.475,0,-0.20" }
            Extrusion { width: 0.10; bevel: 0.008; round: 0.012; outline: [-0.52,-0.225, -0.52,-0.17, -0.42,-0.17, -0.42,-0.225] }
            TouchBox { position: "-0.50,0,-0.21"; size: "0.12,0.22,0.09" }
        }
        Release { // the magazine keeps it from being pressed
            id: gripLock; frees: grip
            locked: !grip.On || !magazine.Off
            position: "0.50,0.12,-0.32"; moveBoundsObj: Segment { from: "0.50,0.12,-0.32"; to: "0.50,0.10,-0.32" }
            Pin { x: 0.50; z: -0.32; profile: [0.05,0, 0.05,0.035, 0.155,0.035, 0.16,0.03, 0.16,0] }
            TouchBox { position: "0.50,0.14,-0.32"; size: "0.13,0.08,0.11" }
        }
        MagazineCatch { // at the heel: pressed back
            id: magazineCatch
            magazine: magazine
            position: "0.66,0,-0.90"; fromAngle: "0,40,0"; toAngle: "0,33,0"
            Extrusion { width: 0.10; bevel: 0.006; round: 0.01; outline: [0.66,-1.10, 0.68,-1.08, 0.735,-1.10, 0.745,-1.165, 0.69,-1.17, 0.665,-1.14] }
            Extrusion { width: 0.105; bevel: 0.002; outline: [0.70,-1.17, 0.70,-1.175, 0.707,-1.175, 0.707,-1.17]; count: 3; step: "0.013,0,0" }
        }
        Toggle { // keeps the slide from going back too far. Drawn down and aside it lets it off
            id: guard
            position: "0.13,0,-0.44"
            soundToggle: "latchHeavy"
            Notch { name: "Closed"; at: 60; when: slide.In || slide.Off }
            Notch { name: "Open"; at: 45 }
            Strip { width: 0.09; thickness: 0.03; round: 0.14; path: [0.125,-0.425, 0.02,-0.465, -0.16,-0.47, -0.28,-0.42, -0.35,-0.30, -0.365,-0.185] }
        }
        Trigger {
            id: trigger
            position: "0.03,0,-0.12"; fromAngle: "0,70,0"; toAngle: "0,51,0"; blockedAngle: "0,68,0"; kick: 9
            restsOnHammer: true; pushed: hammer.Cocked // a cocked hammer takes up half its way
            blocked: safety.Safe; disconnected: !slide.Closed && !slide.Off
            Loft { widths: [0.065]; oval: [0.5]; top: [0.065,-0.17, 0.05,-0.24, 0.035,-0.31, 0.015,-0.36, -0.025,-0.40, -0.065,-0.43]; bottom: [-0.02,-0.17, -0.04,-0.24, -0.03,-0.30, -0.03,-0.35, -0.055,-0.395, -0.085,-0.42] }
        }
        Driven { // with the cocking lever at its end
            id: triggerBar
            by: trigger.pulled
            position: "0,0,-0.2"; moveBoundsObj: Segment { from: "0,0,-0.2"; to: "0.06,0,-0.19" }
            Extrusion { material: "steel"; width: 0.014; middle: -0.08; bevel: 0.003; round: 0.01; outline: [0.02,-0.235, 0.02,-0.205, 0.42,-0.215, 0.50,-0.17, 0.52,-0.20, 0.44,-0.245] }
        }
        BoltCatch {
            id: stopLever
            position: "0.02,0,-0.185"; fromAngle: "0,40,0"; toAngle: "0,32,0"; underCarrier: 0.2
            carrier: slide; magazine: magazine; feed: feed
            soundUp: "latchLight"; soundDown: "latchLight"
            Extrusion { width: 0.016; middle: 0.112; bevel: 0.004; round: 0.015; outline: [0.14,-0.205, 0.14,-0.165, 0.26,-0.16, 0.40,-0.165, 0.40,-0.20] }
            Extrusion { width: 0.035; middle: 0.124; bevel: 0.007; round: 0.012; outline: [0.12,-0.21, 0.12,-0.165, 0.22,-0.165, 0.22,-0.21] }
            Extrusion { width: 0.04; middle: 0.126; bevel: 0.002; outline: [0.13,-0.203, 0.13,-0.172, 0.136,-0.172, 0.136,-0.203]; count: 5; step: "0.017,0,0" }
        }
        Detail {
            id: sear
            layer: 0; position: "0.53,0,-0.235"; fromAngle: "0,32,0"; toAngle: "0,40,0"; angles: "0,40,0"
            Extrusion { material: "steel"; width: 0.05; bevel: 0.003; outline: [0.49,-0.24, 0.50,-0.21, 0.565,-0.175, 0.58,-0.19, 0.555,-0.245, 0.52,-0.26] }
        }
        Hammer {
            id: hammer
            locked: safety.Safe
            position: "0.60,0,-0.195"; fromAngle: "0,40,0"; toAngle: "0,100,0"; doubleAction: trigger
            lowered: safety.Safe
            carrier: slide; fires: feed
            cam: [0,40, 0.35,100]
            Sear { state: Hammer.HalfCocked; at: 47; when: !trigger.pulls && safety.Fire; part: sear }
            Sear { state: Hammer.Cocked; at: 85; when: !trigger.pulls && safety.Fire }
            soundMisFire: "soundDryFire"
            Extrusion { width: 0.07; bevel: 0.008; round: 0.02; outline: [0.575,-0.22, 0.605,-0.10, 0.61,0.02, 0.63,0.05, 0.68,0.055, 0.71,0.03, 0.70,-0.01, 0.66,-0.04, 0.635,-0.22] }
            Extrusion { width: 0.075; bevel: 0.002; outline: [0.66,0.05, 0.66,0.062, 0.668,0.062, 0.668,0.05]; count: 4; step: "0.011,0,-0.005" }
            TouchBox { position: "0.68,0,0.01"; size: "0.20,0.16,0.18" }
            Node { id: hammerFace; position: "0.608,0,0" }
        }
        Driven { // a leaf, which works hammer, trigger bar and magazine catch
            id: mainspring
            by: hammer.pushed; led: [0,0, 1,1]
            position: "0.64,0,-0.95"; fromAngle: "0,40,0"; toAngle: "0,44,0"
            Strip { material: "spring"; width: 0.06; thickness: 0.012; round: 0.06; path: [0.645,-0.95, 0.60,-0.70, 0.555,-0.45, 0.575,-0.26] }
        }
    }

    MuzzleDevice { // the same width as the casing behind it, to which it is turned fast
        id: silencer
        silences: true
        position: "-1.7,0,1.2"; mass: 0.25
        home: "-1.7,0,0"
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.35 }
        Stretch { to: "-2.15,0,0"; letGo: Stretch.Stays }
        fitsWhen: gasTube.On && silencerCover.On
        thrownOffWhen: !silencer.On && slide.thrownBack // left unlocked, a shot blows it off
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"; soundFallDown: "fallSteelHeavy"
        Lathe { profile: [-1.075,0.05, -1.075,0.158, -1.085,0.163, -2.40,0.163, -2.42,0.15, -2.42,0.045] }
        Lathe { flutes: 30; depth: 0.005; profile: [-1.14,0.16, -1.14,0.168, -1.34,0.168, -1.34,0.16] }
        Lathe { profile: [-2.28,0.16, -2.285,0.167, -2.295,0.167, -2.30,0.16] }
        Lathe { material: "steel"; profile: [-0.96,0.066, -0.96,0.095, -1.08,0.095, -1.08,0.066] } // turned into the gas tube
    }

    SlidingPart { // the casing round the barrel: it goes back over that, once the slide is out of its way
        id: silencerCover
        position: "-0.1,0,1.2"; mass: 0.2
        home: "-0.68,0,0"
        Stretch { to: "0.40,0,0"; letGo: Stretch.Stays }
        locked: silencerCover.On && !silencerCover.held; leavesWhen: silencer.Off && backLock.Off && slide.Off; fitsWhen: slide.Off && backLock.Off
        soundHome: "latchHeavy"; soundUnlock: "latchHeavy"; soundFallDown: "fallSteel"
        Lathe { profile: [-0.32,0.145, -0.32,0.158, -0.33,0.163, -1.065,0.163, -1.07,0.158, -1.07,0.145] }
        Extrusion { width: 0.022; bevel: 0.004; outline: [-1.02,0.155, -1.01,0.205, -0.96,0.205, -0.93,0.155] }
        TouchBox { position: "-0.7,0,0"; size: "0.72,0.33,0.33" }
    }

    MuzzleDevice { // closes the casing, and holds the three rings in it
        id: gasTube
        position: "-2.3,0,0.55"; mass: 0.06
        home: "-0.96,0,0"
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.35 }
        Stretch { to: "-1.5,0,0"; letGo: Stretch.Stays }
        leavesWhen: silencer.Off && guard.Open; fitsWhen: frontLock.On && guard.Open
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"; soundFallDown: "fallSteelLight"
        Lathe { profile: [-1.07,0.098, -1.07,0.142, -1.03,0.142, -1.03,0.11, -0.84,0.11, -0.84,0.098] }
        Extrusion { material: "engraved"; width: 0.03; bevel: 0.002; outline: [-0.99,-0.111, -0.99,0.111, -0.95,0.111, -0.95,-0.111]; count: 2; step: "0.07,0,0" }
        TouchBox { position: "-0.96,0,0"; size: "0.24,0.30,0.30" }
    }
    SlidingPart {
        id: frontLock
        position: "-1.75,-0.06,0.55"; angles: "0,0,90"; mass: 0.03
        home: "-0.79,0,0"
        Stretch { to: "-1.45,0,0"; letGo: Stretch.Stays }
        leavesWhen: gasTube.Off; fitsWhen: gasTube.Off && filter.On
        soundHome: "latchLight"; soundUnlock: "latchLight"; soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; profile: [-0.835,0.068, -0.835,0.138, -0.80,0.138, -0.79,0.12, -0.75,0.12, -0.75,0.068] }
        TouchBox { position: "-0.79,0,0"; size: "0.14,0.28,0.28" }
    }
    SlidingPart { // a roll of steel mesh, which cools the gas
        id: filter
        position: "-1.1,0,0.55"; mass: 0.04
        home: "-0.61,0,0"
        Stretch { to: "-1.45,0,0"; letGo: Stretch.Stays }
        leavesWhen: frontLock.Off; fitsWhen: frontLock.Off && backLock.On
        soundHome: "latchLight"; soundUnlock: "latchLight"; soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; checkered: true; profile: [-0.745,0.068, -0.745,0.132, -0.48,0.132, -0.48,0.068] }
        TouchBox { position: "-0.61,0,0"; size: "0.27,0.28,0.28" }
    }
    SlidingPart {
        id: backLock
        position: "-0.5,-0.06,0.55"; angles: "0,0,90"; mass: 0.03
        home: "-0.41,0,0"
        Stretch { to: "-1.45,0,0"; letGo: Stretch.Stays }
        leavesWhen: filter.Off && guard.Open; fitsWhen: filter.Off && frontLock.Off && guard.Open && silencerCover.On && slide.In
        soundHome: "latchLight"; soundUnlock: "latchLight"; soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; profile: [-0.475,0.068, -0.475,0.12, -0.42,0.12, -0.40,0.138, -0.35,0.138, -0.35,0.068] }
        TouchBox { position: "-0.41,0,0"; size: "0.14,0.28,0.28" }
    }

    SlidingPart {
        id: recoil
        position: "-2.1,-0.09,-0.7"; mass: 0.015
        home: "0.50,0,-0.68"
        Stretch { to: "0.33,0,0.17"; letGo: Stretch.Stays }
        leavesWhen: grip.Off && slide.Off; fitsWhen: grip.Off && slide.Off
        soundHome: "springIn"; soundUnlock: "springOut"; soundFallDown: "fallSteelLight"
        Driven {
            id: coilEnd
            follows: spoon; by: slidePusher.On && recoil.On
            position: "0,0,-0.4465"; moveBoundsObj: Segment { from: "0,0,-0.4465"; to: "0.055,0,-0.7265" } // level with the coil's end
            Pin { material: "steel"; x: 0.445; z: -0.36; profile: [-0.04,0, -0.04,0.02, 0.085,0.02, 0.085,0] }
        }
        Strip { material: "steel"; width: 0.024; thickness: 0.024; path: [0.455,-0.40, 0.575,-1.02] } // its guide
        Node { position: "0.445,0,-0.36"; angles: "0,79,0"; Spring { from: 0; to: 0.67; radius: 0.037; wire: 0.012; turns: 22; pressedBy: coilEnd } }
        TouchBox { position: "0.51,0,-0.68"; size: "0.22,0.12,0.72" }
    }

    Carrier { // behind its last stop its rear comes off the rails
        id: slide
        locked: slide.thrownBack
        position: "0.95,0,1.2"; angles: "0,90,0"; fromAngle: "0,90,0"; toAngle: "0,90,0"; tilted: "0,83,0"; mass: 0.3
        stroke: Segment { from: "-0.3,0,0"; to: "0.2,0,0" }
        sprung: recoil.On && slidePusher.On && grip.On
        FrontStop { at: 0.05; when: stopLever.Up }
        RearStop { at: -0.3; when: safety.Safe }
        RearStop { at: 0.11; when: guard.Closed }
        leaves: Segment { from: "0.2,0,0"; to: "0.19,0,0.09"; then: "0.10,0,0.6"; seat: 0.25 }
        open: guard.Open && slidePusher.Off && backLock.Off; fits: recoil.On && silencerCover.On
        soundBack: "slideLightBack"; soundFront: "slideLightFront"; soundFallDown: "fallSteel"
        Extrusion { width: 0.026; middle: 0.094; bevel: 0.007; round: 0.02; outline: [-0.30,-0.155, 0.60,-0.155, 0.60,0.03, -0.30,0.03] }
        Extrusion { width: 0.026; middle: -0.094; bevel: 0.007; round: 0.006; outline: [-0.30,-0.155, 0.60,-0.155, 0.60,0.03, -0.01,0.03, -0.01,-0.03, -0.27,-0.03, -0.27,0.03, -0.30,0.03] }
        Sheet { from: -0.30; to: 0.60; thickness: 0.024; round: 0.06; path: [0,0.098, 0.04,0.097, 0.09,0.06, 0.095,0.02] }
        Sheet { from: -0.30; to: -0.27; thickness: 0.024; round: 0.06; path: [-0.095,0.02, -0.09,0.06, -0.04,0.097, 0,0.098] }
        Sheet { from: -0.01; to: 0.60; thickness: 0.024; round: 0.06; path: [-0.095,0.02, -0.09,0.06, -0.04,0.097, 0,0.098] }
        Extrusion { material: "steel"; width: 0.165; bevel: 0.004; outline: [0,-0.07, 0,0.08, 0.59,0.08, 0.59,-0.07] } // breech
        Extrusion { width: 0.219; bevel: 0.003; outline: [0.27,-0.14, 0.27,0.02, 0.277,0.02, 0.277,-0.14]; count: 11; step: "0.0155,0,0" } // where fingers draw it back
        // sights on a matt rib
        Extrusion { width: 0.045; bevel: 0.003; outline: [-0.29,0.10, -0.29,0.112, 0.58,0.112, 0.58,0.10] }
        Extrusion { width: 0.10; bevel: 0.006; outline: [0.34,0.105, 0.41,0.155, 0.45,0.205, 0.52,0.205, 0.55,0.105] }
        Node { id: boltFace; position: "0,0,0" }
        Marking { line: [0.515,-0.065, 0.521,-0.065]; thickness: 0.028; y: 0.1085; material: "red" } // bared when it is ready to fire
        Toggle { // turned up it lets the hammer down, and locks it, the trigger and the slide
            id: safety
            locked: (!slide.Closed && !slide.Off) || slide.thrownBack
            position: "0.52,0,0.015"
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 72 }
            Pin { x: 0.52; z: 0.015; profile: [-0.112,0, -0.112,0.03, 0.118,0.03, 0.118,0] }
            Extrusion { width: 0.02; middle: 0.116; bevel: 0.006; round: 0.02; outline: [0.55,0.0, 0.55,0.045, 0.50,0.05, 0.38,-0.005, 0.345,-0.04, 0.375,-0.065, 0.50,-0.02] }
            Extrusion { width: 0.04; middle: 0.13; bevel: 0.008; round: 0.012; outline: [0.335,-0.055, 0.34,-0.01, 0.40,0.01, 0.405,-0.04] }
            Extrusion { width: 0.045; middle: 0.132; bevel: 0.002; outline: [0.347,-0.048, 0.35,-0.015, 0.356,-0.013, 0.353,-0.046]; count: 4; step: "0.013,0,0.003" }
        }
        FiringPin { // with three flats, and no spring
            id: firingPin
            layer: 0; position: "0.615,0,0"; moveBoundsObj: Segment { from: "0.615,0,0"; to: "0.60,0,0" }
            hammerFace: hammerFace
            Lathe { material: "steel"; flutes: 3; depth: 0.005; profile: [0.605,0, 0.605,0.014, 0.55,0.014, 0.55,0.02, 0.10,0.02, 0.08,0.007, 0.012,0.007, 0.012,0] }
        }
        Driven { // its claw gives way to each rim
            id: extractor
            by: !feed.Chambered
            position: "0.15,-0.103,0.0"; fromAngle: "0,0,4"
            Extrusion { width: 0.016; middle: -0.103; bevel: 0.003; round: 0.008; outline: [-0.03,-0.012, -0.03,0.016, 0.17,0.016, 0.17,-0.012] }
        }
    }

    SlidingPart { // one end on the spring, the other in the slide
        id: slidePusher
        position: "-1.2,-0.16,-0.6"; mass: 0.03
        home: "0.40,0,-0.95"
        Stretch { to: "0.95,0,-0.60"; letGo: Stretch.Stays }
        leavesWhen: grip.Off && safety.Fire; fitsWhen: grip.Off && slide.In && recoil.On && safety.Fire
        soundHome: "latchHeavy"; soundUnlock: "latchHeavy"; soundFallDown: "fallSteelLight"
        Pin { material: "steel"; x: 0.40; z: -0.95; profile: [0.05,0, 0.05,0.045, 0.105,0.045, 0.105,0] }
        Driven {
            id: pusherArm
            by: slide.back
            position: "0.40,0,-0.95"; fromAngle: "0,40,0"; toAngle: "0,68,0"
            Strip { material: "steel"; width: 0.022; middle: 0.085; thickness: 0.06; round: 0.06; path: [0.40,-0.95, 0.37,-0.62, 0.28,-0.42, 0.25,-0.15] }
            TouchBox { position: "0.28,0.085,-0.6"; size: "0.20,0.05,0.75" }
        }
    }

    SlidingPart { // of one piece: drawn off to the rear
        id: grip
        position: "-0.3,0,-0.75"; mass: 0.06
        home: "0.45,0,-0.70"
        Stretch { to: "1.15,0,-0.70"; letGo: Stretch.Stays }
        locked: grip.On && !grip.held; leavesWhen: magazine.Off; fitsWhen: magazine.Off && recoil.On && slidePusher.On
        soundHome: "latchHeavy"; soundUnlock: "latchHeavy"; soundFallDown: "fallPolymer"
        Loft {
            material: "bakelite"; widths: [0.235, 0.28, 0.295, 0.285]; oval: [0.5]; round: 0.3
            top: [0.64,-0.245, 0.63,-0.34, 0.65,-0.55, 0.69,-0.80, 0.745,-1.12]; bottom: [0.16,-0.25, 0.155,-0.42, 0.205,-0.72, 0.27,-1.12]
        }
        Extrusion { material: "bakelite"; checkered: true; width: 0.303; bevel: 0.012; round: 0.04; outline: [0.22,-0.40, 0.54,-0.40, 0.57,-0.55, 0.65,-1.0, 0.325,-1.0, 0.235,-0.62] }
    }

    PistolMagazine {
        id: magazine
        position: "2.2,0,-0.2"
        single: true; wide: 0.125; length: 0.25
        lips: "0.31,0,-0.11"; holds: 8; slope: 0.2; bottom: -1.13
        Extrusion { width: 0.17; bevel: 0.01; round: 0.01; outline: [0.215,-1.13, 0.66,-1.13, 0.665,-1.165, 0.20,-1.165] } // floor plate
    }

    FlameEmmiter { id: flame; soundDefault: "shotPistol"; psDefault: Particles { size: 0.6 } }
    BulletPool { id: cases; port: port }
    BulletFired {
        id: bullet
        barrel: Segment { from: "-0.15,0,0"; to: "-1.05,0,0" }
        flame: flame
        Lathe { material: "copper"; profile: [0.05,0.046, -0.02,0.046, -0.06,0.02] }
    }
    MagazineFeed {
        id: feed
        magazine: magazine; stack: magazine.rounds; carrier: slide; bolt: slide; boltFace: boltFace
        feedPath: Segment { from: "0.31,0,-0.11"; to: "0.22,0,-0.07"; then: "0,0,0" } // lips .. ramp .. chamber
        chamberPath: Segment { from: "0,0,0"; to: "0.29,0,0" }
        rampAngle: "0,11,0"; ejectAngle: "0,0,20"
        pool: cases; bullet: bullet; muzzleSpeed: 290
    }

    AmmoBox { id: ammoBox; position: "2.3,-0.07,0.95"; unit: 100; caseLength: 18.1; length: 25; head: 9.95; neck: 9.9; caseOf: "brass" }

    MagazineGun {
        round: Component { Cartridge { unit: 100; caseLength: 18.1; length: 25; head: 9.95; neck: 9.9; caliber: 9.25 } }
        TakeApart {
            Step { name: "magazine out"; brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; now: feed.Empty; still: bullet.Unfired; handles: slide }
            Step { name: "silencer off"; brings: silencer.Off }
            Step { name: "grip, lever off"; brings: grip.Off && slidePusher.Off; handles: [gripLock, grip, slidePusher] }
            Step { name: "gas tube out"; now: guard.Open; brings: gasTube.Off && frontLock.Off && filter.Off && backLock.Off; handles: [guard, gasTube, frontLock, filter, backLock] }
            Step { name: "slide off"; brings: slide.Off && guard.Closed; handles: [slide, guard] }
            Step { name: "spring, casing off"; brings: recoil.Off && silencerCover.Off; handles: [recoil, silencerCoverBtn, silencerCover] }
        }
        PutTogether {
            Step { name: "casing, spring on"; brings: silencerCover.On && recoil.On }
            Step { name: "slide on"; now: guard.Open; brings: slide.In; handles: [guard, slide] }
            Step { name: "gas tube in"; brings: backLock.On && filter.On && frontLock.On && gasTube.On && guard.Closed; handles: [backLock, filter, frontLock, gasTube, guard] }
            Step { name: "lever, grip on"; brings: slidePusher.On && grip.On }
            Step { name: "silencer on"; brings: silencer.On }
            Step { name: "magazine in"; brings: magazine.On }
        }
        SeeThrough { when: gasTube.Off && silencerCover.On; glass: silencerCover }
        SeeThrough { level: 1; glass: [grip, slide, silencer, silencerCover] }
        SeeThrough { level: 2; glass: [frame, grip, slide, magazine, silencer, silencerCover, gasTube]; edges: [safety, stopLever] }
    }
}
