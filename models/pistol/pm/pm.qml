import QtQuick
import Armourer

// 161 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -0.95. The grip leans back by 0.2 for each unit down.
ModelScene {
    reach: 3
    RootDetail {
        id: frame
        position: "0.2,0,0.4"; fromAngle: "0,0,0"; toAngle: "0,0,180" // its left side up: there are safety and slide stop
        Extrusion { width: 0.20; bevel: 0.01; round: 0.02; outline: [-0.43,-0.225, -0.45,-0.16, 0.56,-0.16, 0.63,-0.168, 0.68,-0.205, 0.665,-0.225, 0.60,-0.245, 0.10,-0.28, 0.05,-0.245, -0.32,-0.235] }
        Strip { width: 0.17; thickness: 0.03; round: 0.04; path: [0.105,-0.26, 0.125,-0.42, 0.235,-1.12] } // front strap
        Strip { width: 0.03; thickness: 0.016; round: 0.03; path: [0.65,-1.08, 0.69,-1.15, 0.74,-1.13, 0.72,-1.04] } // lanyard loop
        // the barrel stands fast in it
        Lathe { material: "steel"; profile: [-0.95,0.046, -0.95,0.058, -0.94,0.063, -0.12,0.063, -0.12,0.078, -0.015,0.078, -0.015,0.05] }
        Extrusion { material: "steel"; width: 0.13; bevel: 0.006; outline: [-0.13,-0.16, -0.13,-0.05, -0.02,-0.05, 0.03,-0.10, 0.03,-0.16] }
        Extrusion { material: "steel"; width: 0.014; middle: 0.055; bevel: 0.003; outline: [0.30,-0.17, 0.30,-0.035, 0.34,-0.035, 0.44,-0.10, 0.44,-0.17] } // ejector
        Pin { material: "blued"; x: 0.60; z: -0.195; profile: [-0.103,0, -0.103,0.014, 0.103,0.014, 0.103,0] }
        Marking { text: "ЛТ 4715"; x: -0.27; z: -0.20; y: 0.1015; height: 0.034 }
        Marking { text: "1965"; x: -0.03; z: -0.20; y: 0.1015; height: 0.034 }
        Node {
            id: grips
            Loft { // of one piece, round the back
                material: "bakelite"; widths: [0.235, 0.28, 0.295, 0.285]; oval: [0.5]; round: 0.3
                top: [0.60,-0.245, 0.575,-0.34, 0.60,-0.55, 0.655,-0.80, 0.725,-1.12]; bottom: [0.16,-0.25, 0.155,-0.42, 0.205,-0.72, 0.27,-1.12]
            }
            Extrusion { material: "bakelite"; checkered: true; width: 0.303; bevel: 0.012; round: 0.04; outline: [0.22,-0.36, 0.50,-0.36, 0.53,-0.55, 0.625,-1.0, 0.325,-1.0, 0.235,-0.62] }
            Pin { material: "bakelite"; x: 0.42; z: -0.67; profile: [-0.155,0, -0.155,0.088, 0.155,0.088, 0.155,0] }
            Extrusion { material: "bakelite"; width: 0.326; bevel: 0.012; outline: [0.420,-0.600, 0.436,-0.648, 0.487,-0.648, 0.446,-0.678, 0.461,-0.727, 0.420,-0.697, 0.379,-0.727, 0.394,-0.678, 0.353,-0.648, 0.404,-0.648] }
        }
        Node { id: port; position: "-0.12,-0.02,0.05"; angles: "20,0,0" } // cases fly along its z axis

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

    SlidingPart { // sits round the barrel
        id: recoil
        position: "-0.9,0,-0.9"; mass: 0.01
        home: "-0.50,0,0"
        Stretch { to: "-1.45,0,0"; letGo: Stretch.Stays }
        leavesWhen: slide.Off && guard.Closed; fitsWhen: slide.Off
        soundHome: "springIn"; soundUnlock: "springOut"; soundFallDown: "fallSteelLight"
        Driven {
            id: coilEnd
            follows: springSeat; by: slide.In
            position: "-1.12,0,0"; moveBoundsObj: Segment { from: "-1.12,0,0"; to: "-0.42,0,0" }
        }
        Spring { from: -1.12; to: -0.125; radius: 0.076; wire: 0.012; turns: 22; pressedBy: coilEnd }
        TouchBox { position: "-0.55,0,0"; size: "0.80,0.19,0.19" }
    }

    Carrier { // behind its last stop its rear comes off the rails
        id: slide
        locked: slide.thrownBack
        position: "-0.9,0,1.3"; angles: "0,90,0"; fromAngle: "0,90,0"; toAngle: "0,90,0"; tilted: "0,83,0"; mass: 0.3
        stroke: Segment { from: "-0.3,0,0"; to: "0.2,0,0" }
        sprung: recoil.On
        FrontStop { at: 0.05; when: stopLever.Up }
        RearStop { at: -0.3; when: safety.Safe }
        RearStop { at: 0.11; when: guard.Closed }
        leaves: Segment { from: "0.2,0,0"; to: "0.19,0,0.09"; then: "-1.2,0,0.1"; seat: 0.25 }
        open: guard.Open; fits: recoil.On
        soundBack: "slideLightBack"; soundFront: "slideLightFront"; soundFallDown: "fallSteel"
        Extrusion { width: 0.026; middle: 0.094; bevel: 0.007; round: 0.02; outline: [-0.955,-0.04, -0.93,-0.12, -0.88,-0.155, 0.60,-0.155, 0.60,0.03, -0.955,0.03] }
        Extrusion { width: 0.026; middle: -0.094; bevel: 0.007; round: 0.006; outline: [-0.955,-0.04, -0.93,-0.12, -0.88,-0.155, 0.60,-0.155, 0.60,0.03, -0.01,0.03, -0.01,-0.03, -0.27,-0.03, -0.27,0.03, -0.955,0.03] }
        Sheet { from: -0.955; to: 0.60; thickness: 0.024; round: 0.06; path: [0,0.098, 0.04,0.097, 0.09,0.06, 0.095,0.02] }
        Sheet { from: -0.955; to: -0.27; thickness: 0.024; round: 0.06; path: [-0.095,0.02, -0.09,0.06, -0.04,0.097, 0,0.098] }
        Sheet { from: -0.01; to: 0.60; thickness: 0.024; round: 0.06; path: [-0.095,0.02, -0.09,0.06, -0.04,0.097, 0,0.098] }
        Lathe { profile: [-0.955,0.066, -0.955,0.092, -0.90,0.092, -0.90,0.066] } // its front runs on the barrel
        Extrusion { material: "steel"; width: 0.165; bevel: 0.004; outline: [0,-0.07, 0,0.08, 0.59,0.08, 0.59,-0.07] } // breech
        Extrusion { width: 0.219; bevel: 0.003; outline: [0.27,-0.14, 0.27,0.02, 0.277,0.02, 0.277,-0.14]; count: 11; step: "0.0155,0,0" } // where fingers draw it back
        // sights on a matt rib
        Extrusion { width: 0.045; bevel: 0.003; outline: [-0.93,0.10, -0.93,0.112, 0.58,0.112, 0.58,0.10] }
        Extrusion { width: 0.022; bevel: 0.004; outline: [-0.88,0.108, -0.87,0.14, -0.82,0.14, -0.80,0.108] }
        Extrusion { width: 0.10; bevel: 0.006; outline: [0.43,0.105, 0.44,0.145, 0.50,0.145, 0.51,0.105] }
        Node { id: boltFace; position: "0,0,0" }
        Node { id: springSeat; position: "-0.90,0,0" }
        Marking { line: [0.515,-0.065, 0.521,-0.065]; thickness: 0.028; y: 0.1085; material: "red" } // bared when it is ready to fire
        Toggle { // turned up it lets the hammer down, and locks it, the trigger and the slide
            id: safety
            starts: 1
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

    PistolMagazine {
        id: magazine
        position: "1.7,0,-0.4"
        single: true; wide: 0.125; length: 0.25
        lips: "0.31,0,-0.11"; holds: 8; slope: 0.2; bottom: -1.13
        Extrusion { width: 0.17; bevel: 0.01; round: 0.01; outline: [0.215,-1.13, 0.66,-1.13, 0.665,-1.165, 0.20,-1.165] } // floor plate
    }

    FlameEmmiter { id: flame; soundDefault: "shotPistol"; psDefault: Particles { size: 0.6 } }
    BulletPool { id: cases; port: port }
    BulletFired {
        id: bullet
        barrel: Segment { from: "-0.15,0,0"; to: "-0.95,0,0" }
        flame: flame
        Lathe { material: "copper"; profile: [0.05,0.046, -0.02,0.046, -0.06,0.02] }
    }
    MagazineFeed {
        id: feed
        magazine: magazine; stack: magazine.rounds; carrier: slide; bolt: slide; boltFace: boltFace
        feedPath: Segment { from: "0.31,0,-0.11"; to: "0.22,0,-0.07"; then: "0,0,0" } // lips .. ramp .. chamber
        chamberPath: Segment { from: "0,0,0"; to: "0.29,0,0" }
        rampAngle: "0,11,0"; ejectAngle: "0,0,20"
        pool: cases; bullet: bullet; muzzleSpeed: 315
    }

    AmmoBox { id: ammoBox; position: "2.3,-0.07,0.95"; unit: 100; caseLength: 18.1; length: 25; head: 9.95; neck: 9.9; caseOf: "brass" }

    MagazineGun {
        round: Component { Cartridge { unit: 100; caseLength: 18.1; length: 25; head: 9.95; neck: 9.9; caliber: 9.25 } }
        TakeApart {
            Step { name: "magazine out"; brings: magazine.Off; still: feed.Chambered && safety.Safe }
            Step { name: "chamber checked"; now: feed.Empty; still: bullet.Unfired; handles: [safety, slide] }
            Step { name: "guard open"; now: guard.Open; handles: guard }
            Step { name: "slide off"; brings: slide.Off && guard.Closed; handles: [slide, guard] }
            Step { name: "spring off"; brings: recoil.Off }
        }
        PutTogether {
            Step { name: "spring on"; brings: recoil.On }
            Step { name: "slide on"; brings: slide.In && guard.Closed; handles: [guard, slide] }
            Step { name: "safety on"; brings: safety.Safe }
            Step { name: "magazine in"; brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [grips, slide] }
        SeeThrough { level: 2; glass: [frame, grips, slide, magazine]; edges: [safety, stopLever] }
    }
}
