import QtQuick
import Armourer

// 1090 mm from muzzle (x -3.17) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.50. It breaks open on a
// hinge behind the magazine, and the action slides out to the rear.
ModelScene {
    RootDetail {
        id: receiver
        fromAngle: "0,0,0"; toAngle: "0,0,180"
        Node { // milled from one block
            id: body
            Extrusion { width: 0.02; middle: 0.088; bevel: 0.006; round: 0.015; outline: [-0.68,-0.10, -0.68,0.095, 0.93,0.095, 0.93,0.0, 0.60,-0.05, 0.08,-0.07, 0.06,-0.20, -0.55,-0.20, -0.60,-0.10] }
            Extrusion { width: 0.02; middle: -0.088; bevel: 0.006; round: 0.015; outline: [-0.68,-0.10, -0.68,0.095, -0.42,0.095, -0.42,0.01, -0.05,0.01, -0.05,0.095, 0.93,0.095, 0.93,0.0, 0.60,-0.05, 0.08,-0.07, 0.06,-0.20, -0.55,-0.20, -0.60,-0.10] } // the port
            Extrusion { width: 0.18; bevel: 0.01; round: 0.02; outline: [-0.70,-0.09, -0.70,0.15, -0.56,0.15, -0.56,-0.09] }
            Strip { width: 0.17; thickness: 0.02; round: 0; path: [-0.56,-0.09, -0.545,-0.195] }
        }
        Extrusion { material: "engraved"; width: 0.004; middle: 0.0985; bevel: 0; outline: [-0.50,0.052, -0.50,0.068, 0.12,0.068, 0.12,0.052] } // the handle's slot
        Marking { text: "FN  HERSTAL"; x: -0.14; z: -0.005; y: 0.099; height: 0.03 }
        Marking { text: "CAL. 7,62"; x: -0.14; z: -0.055; y: 0.099; height: 0.026 }
        Node {
            id: barrel
            Lathe { profile: [-0.51,0.034, -0.51,0.068, -0.85,0.066, -0.90,0.052, -2.02,0.046, -2.85,0.042, -2.86,0.020] }
            Lathe { profile: [-2.80,0.020, -2.80,0.050, -2.90,0.054, -3.17,0.054, -3.17,0.030] } // flash hider
            Extrusion { material: "engraved"; width: 0.111; outline: [-3.13,-0.009, -3.13,0.009, -2.95,0.009, -2.95,-0.009] }
            // gas block with the front sight between its ears
            Extrusion { width: 0.10; bevel: 0.012; round: 0.015; outline: [-2.25,-0.06, -2.25,0.175, -2.03,0.175, -2.03,-0.06] }
            Extrusion { width: 0.014; middle: 0.045; bevel: 0.004; round: 0.02; outline: [-2.19,0.16, -2.17,0.30, -2.10,0.30, -2.08,0.16]; count: 2; step: "0,-0.09,0" }
            Extrusion { width: 0.014; bevel: 0.002; outline: [-2.137,0.16, -2.137,0.275, -2.123,0.275, -2.123,0.16] }
        }
        Node {
            id: gasTube
            Lathe { axis: 0.12; profile: [-0.66,0.036, -0.66,0.046, -2.05,0.046, -2.05,0.036] }
        }
        Node {
            id: handguard
            Loft { material: "wood"; oval: [0.6, 0.8, 0.75]; widest: 0.8; widths: [0.18, 0.215, 0.20]; round: 0.08; top: [-2.00,0.085, -0.71,0.085]; bottom: [-2.00,-0.10, -1.7,-0.125, -1.0,-0.135, -0.71,-0.115] }
        }
        Node { id: port; position: "-0.20,-0.10,0.05"; angles: "320,0,0" }

        CockingHandle { // the action runs without it
            id: handle; carrier: carrier
            locked: carrier.thrownBack
            position: "-0.47,0.11,0.06"; moveBoundsObj: Segment { from: "-0.47,0.11,0.06"; to: "0.08,0.11,0.06" }
            Node { id: hook; position: "-0.33,0,0.06" }
            Pin { x: -0.47; z: 0.06; bevel: 0.008; profile: [0.095,0, 0.095,0.022, 0.13,0.018, 0.15,0.028, 0.21,0.03, 0.22,0.022, 0.22,0] }
            TouchBox { position: "-0.47,0.16,0.06"; size: "0.12,0.12,0.12" }
        }
        MagazineCatch {
            id: magazineCatch
            magazine: magazine
            position: "-0.03,0,-0.19"; fromAngle: "0,40,0"; toAngle: "0,52,0"
            Extrusion { width: 0.08; bevel: 0.006; round: 0.015; outline: [-0.065,-0.30, -0.065,-0.15, -0.02,-0.15, -0.015,-0.30] }
            TouchBox { position: "-0.035,0,-0.24"; size: "0.08,0.15,0.14" }
        }
        BoltCatch { // an empty magazine lifts it
            id: boltCatch
            carrier: carrier; magazine: magazine; feed: feed
            position: "0.03,0.10,-0.13"; moveBoundsObj: Segment { from: "0.03,0.10,-0.13"; to: "0.03,0.10,-0.095" }
            soundUp: "latchLight"; soundDown: "latchLight"
            Extrusion { width: 0.02; middle: 0.108; bevel: 0.005; round: 0.01; outline: [0.0,-0.19, 0.0,-0.09, 0.055,-0.09, 0.055,-0.19] }
        }
        FoldingPart { // to carry it by, at its balance
            id: carryingHandle
            startsOpen: true; byTap: true; onlyForFiring: true
            position: "-0.62,0,0.11"; fromAngle: "115,0,0"; toAngle: "10,0,0"
            soundOpen: "latchLight"; soundClose: "latchLight"
            Strip { width: 0.03; thickness: 0.018; round: 0.04; path: [-0.62,0.12, -0.62,0.32, -0.55,0.335] }
            Lathe { material: "wood"; axis: 0.335; profile: [-0.56,0, -0.56,0.032, -0.40,0.04, -0.20,0.034, -0.20,0] }
        }
    }

    Magazine {
        id: magazine
        position: "-1.1,0,-0.85"; mass: 0.25
        home: "-0.30,0,-0.25"
        Stretch { name: "Rocking"; to: "-0.30,0,-0.29" }
        Stretch { to: "-0.27,0,-0.80"; letGo: Stretch.Stays }
        givesWay: 0.3; latches: magazineCatch; reloadObject: ammoBox
        soundHome: "magazineInSteel"; soundUnlock: "magazineOutSteel"; soundFallDown: "fallSteel"
        Loft { material: "blued"; oval: [0.15]; widths: [0.135]; round: 0.2; top: [-0.08,-0.10, -0.08,-0.40, -0.09,-0.76]; bottom: [-0.505,-0.10, -0.505,-0.40, -0.515,-0.74] }
        Extrusion { material: "blued"; width: 0.148; bevel: 0.008; round: 0.012; outline: [-0.53,-0.725, -0.08,-0.75, -0.08,-0.78, -0.53,-0.755] }
        Strip { material: "blued"; width: 0.143; thickness: 0.026; round: 0.1; path: [-0.24,-0.28, -0.24,-0.42, -0.25,-0.70]; count: 2; step: "-0.12,0,0" } // pressed ribs
        Extrusion { material: "blued"; width: 0.012; middle: 0.058; bevel: 0.003; outline: [-0.48,-0.105, -0.46,-0.065, -0.12,-0.065, -0.09,-0.105]; count: 2; step: "0,-0.116,0" }
        stack: CartridgeStack {
            id: rounds
            position: "-0.11,0,-0.09"
            capacity: 20; pitch: 0.029; side: 0.027; room: 2
            follower: Detail { position: "-0.11,0,-0.09"; Extrusion { material: "steel"; width: 0.10; bevel: 0.005; outline: [-0.47,-0.13, -0.47,-0.09, -0.11,-0.09, -0.11,-0.13] } }
            coil: Component { Node { Extrusion { material: "spring"; width: 0.08; bevel: 0.002; outline: [-0.03,-0.006, -0.03,0, -0.34,0, -0.34,-0.006] } } }
        }
    }

    HingedReceiver { // trigger housing and butt, in which the recoil spring sits
        id: lower
        release: takedownLever; locked: carrier.held || carrier.Leaving || cover.Sliding
        blocked: carrier.In && carrier.back > 0.02
        position: "0.04,0,-0.16"; fromAngle: "0,10,0"; toAngle: "0,42,0"; blockedAngle: "0,11,0"
        latch: lowerLatch
        soundOpen: "latchHeavy"; soundClose: "coverOn"
        Extrusion { width: 0.185; bevel: 0.01; round: 0.02; outline: [0.0,-0.21, 0.0,-0.125, 0.09,-0.085, 0.60,-0.065, 0.93,-0.015, 0.99,-0.015, 0.99,-0.15, 0.90,-0.20, 0.30,-0.22] }
        Extrusion { width: 0.14; bevel: 0.012; round: 0.02; outline: [0.94,-0.10, 0.94,0.155, 1.02,0.155, 1.04,0.10, 1.04,-0.13] }
        Extrusion { width: 0.05; bevel: 0.006; round: 0.015; outline: [0.93,0.15, 0.945,0.225, 0.975,0.225, 0.99,0.15]; hole: [0.955,0.19, 0.955,0.21, 0.965,0.21, 0.965,0.19] } // peep sight
        Pin { material: "blued"; x: 0.04; z: -0.165; profile: [-0.10,0, -0.10,0.028, 0.10,0.028, 0.10,0] } // hinge
        Loft { material: "polymer"; checkered: true; oval: [0.7, 0.8]; widths: [0.14, 0.165, 0.16]; round: 0.15; top: [0.92,-0.18, 0.84,-0.30, 0.96,-0.68]; bottom: [0.62,-0.20, 0.66,-0.33, 0.74,-0.71] }
        Strip { width: 0.07; thickness: 0.02; round: 0.08; path: [0.28,-0.21, 0.31,-0.38, 0.60,-0.38, 0.67,-0.31] }
        Node {
            id: butt
            Loft { material: "wood"; oval: [0.6, 0.85, 0.8]; widths: [0.15, 0.18, 0.195]; round: 0.06; top: [1.03,0.10, 1.2,0.085, 2.24,0.03]; bottom: [1.03,-0.14, 1.3,-0.17, 2.24,-0.48] }
            Loft { oval: [0.75]; widths: [0.20]; round: 0.02; top: [2.235,0.032, 2.28,0.03]; bottom: [2.235,-0.482, 2.28,-0.48] }
        }
        Lathe { material: "steel"; axis: -0.02; profile: [1.00,0.032, 1.00,0.045, 1.75,0.045, 1.75,0] } // the spring's tube
        Marking { material: "white"; text: "S"; x: 0.615; z: -0.115; y: 0.0935; height: 0.024 }
        Marking { material: "white"; text: "R"; x: 0.58; z: -0.150; y: 0.0935; height: 0.024 }
        Marking { material: "white"; text: "A"; x: 0.60; z: -0.188; y: 0.0935; height: 0.024 }
        Toggle {
            id: selector
            locked: !lower.Closed
            position: "0.71,0.09,-0.14"
            Notch { name: "Auto"; at: 10 }
            Notch { name: "Single"; at: 35 }
            Notch { name: "Safe"; at: 65; when: !trigger.pulls }
            Extrusion { width: 0.02; middle: 0.106; bevel: 0.005; round: 0.015; outline: [0.73,-0.165, 0.73,-0.115, 0.61,-0.145, 0.61,-0.165] }
            TouchBox { position: "0.67,0.105,-0.145"; size: "0.16,0.06,0.1" }
        }
        Trigger {
            id: trigger
            locked: !lower.Closed
            blocked: selector.Safe; blockedAngle: "0,97,0"
            position: "0.47,0,0.08"; fromAngle: "0,100,0"; toAngle: "0,88,0"
            Extrusion { width: 0.05; bevel: 0.008; round: 0.02; outline: [0.43,-0.16, 0.51,-0.16, 0.505,-0.23, 0.47,-0.35, 0.435,-0.34, 0.465,-0.23] }
        }
        Hammer {
            id: hammer
            layer: 0; position: "0.42,0,-0.105"; fromAngle: "0,20,0"; toAngle: "0,115,0"
            carrier: carrier; fires: feed; meets: lower.Closed; strikes: lower.Closed && bolt.On
            cam: [0,20, 0.3,113, 1,114]
            Sear { state: Hammer.UntilLocked; at: 106; when: !carrier.Closed; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 106; when: selector.Single && trigger.pulled > 0.65; sound: "soundOnBackCock" }
            Sear { state: Hammer.Cocked; at: 100; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
            Extrusion { material: "steel"; width: 0.06; bevel: 0.006; round: 0.01; outline: [0.395,-0.13, 0.385,0.025, 0.44,0.035, 0.46,-0.005, 0.445,-0.13] }
        }
        ReceiverRelease {
            id: takedownLever; half: lower
            position: "0.90,0.10,-0.03"
            TouchBox { position: "0.85,0.10,-0.03"; size: "0.2,0.08,0.12" }
            Driven {
                by: takedownLever.held
                position: "0.92,0.10,-0.03"; fromAngle: "0,30,0"; toAngle: "0,5,0"
                Extrusion { width: 0.02; middle: 0.112; bevel: 0.005; round: 0.015; outline: [0.94,-0.055, 0.94,-0.005, 0.80,-0.015, 0.77,-0.03, 0.80,-0.048] }
            }
            Detail {
                id: lowerLatch
                position: "0.92,0,0.0"; moveBoundsObj: Segment { from: "0.92,0,0.0"; to: "0.945,0,0.0" }
                Extrusion { material: "blued"; width: 0.08; bevel: 0.004; outline: [0.90,-0.02, 0.90,0.01, 0.95,0.01, 0.95,-0.02] }
            }
        }
    }

    SlidingPart {
        id: cover
        position: "1.05,0,0.75"; mass: 0.08
        home: "0.35,0,0.12"
        Stretch { to: "1.85,0,0.12"; letGo: Stretch.Stays }
        leavesWhen: lower.Open; fitsWhen: lower.Open
        soundHome: "coverOn"; soundUnlock: "coverOff"; soundFallDown: "fallSheet"
        Sheet { from: -0.555; to: 0.925; thickness: 0.014; round: 0.05; path: [-0.088,0.098, -0.088,0.13, -0.055,0.158, 0.055,0.158, 0.088,0.13, 0.088,0.098] }
    }

    Carrier {
        id: carrier
        locked: carrier.thrownBack || (carrier.In && (!lower.Open || !cover.Off))
        position: "-0.9,0,1.2"; angles: "0,90,0"; mass: 0.4
        fromAngle: "0,90,0"; toAngle: "0,90,0"
        stroke: Segment { from: "-0.30,0,0"; to: "0.25,0,0" }
        rate: 650; driven: piston.On && gasPlug.On; sprung: lower.Closed
        FrontStop { on: hook; when: handle.held }
        FrontStop { at: 0.20; when: boltCatch.Up && lower.Closed }
        FrontStop { at: 0.08; when: lower.Open } // it stays where it is pushed to
        leaves: Segment { from: "0.25,0,0"; to: "1.40,0,0" }
        open: lower.Open && cover.Off; fits: bolt.On
        soundBack: "boltHeavyBack"; soundFront: "boltHeavyFront"; soundFallDown: "fallSteelHeavy"
        Extrusion { material: "steel"; width: 0.15; bevel: 0.012; round: 0.015; outline: [-0.42,0.05, -0.42,0.14, 0.20,0.14, 0.24,0.08, 0.24,-0.04, 0.02,-0.04, 0.02,0.05] }
        Lathe { material: "steel"; axis: 0.03; profile: [0.22,0, 0.22,0.016, 0.90,0.016, 0.92,0.010, 0.92,0] } // presses on the spring in the butt
    }
    CarrierBolt { // its rear drops behind a shoulder of the receiver; the carrier lifts it out
        id: bolt
        carrier: carrier; led: [0,0, 0.09,1]; lockedAngle: "0,4,0"; turns: [0.03,1, 0.09,0]
        parentObj: carrier
        position: "0.7,0,1.35"; angles: "0,0,0"; mass: 0.15
        home: "-0.48,0,0.0"; fromAngle: "0,270,0"; toAngle: "0,270,0"
        Stretch { name: "Unlocked"; to: "-0.485,0,0.0"; byItself: true; time: 0.05 }
        Stretch { to: "-1.05,0,0.0"; letGo: Stretch.Stays }
        locked: !bolt.Off && carrier.In; fitsWhen: carrier.Off
        soundFallDown: "fallSteelLight"
        Extrusion { material: "steel"; width: 0.10; bevel: 0.012; round: 0.012; outline: [-0.48,-0.045, -0.48,0.045, -0.02,0.045, -0.02,-0.05, -0.12,-0.06] }
        Lathe { material: "steel"; profile: [-0.50,0.014, -0.50,0.045, -0.46,0.045, -0.46,0.014] }
        Lathe { material: "steel"; profile: [-0.05,0, -0.05,0.012, 0.03,0.012, 0.03,0] } // the firing pin's tail
        Node { id: boltFace; position: "-0.50,0,0" }
        Detail {
            id: extractor
            position: "-0.36,0,0.04"; fromAngle: "0,0,0"; toAngle: "0,4,0"
            Extrusion { material: "blued"; width: 0.034; bevel: 0.003; outline: [-0.515,0.036, -0.515,0.052, -0.34,0.055, -0.34,0.04] }
        }
    }

    GasPiston {
        id: piston
        carrier: carrier; pushes: 0.13
        position: "-1.65,0,0.75"; mass: 0.08
        home: "-1.95,0,0.12"; stroke: Segment { from: "-1.95,0,0.12"; to: "-1.88,0,0.12" }
        Stretch { to: "-3.45,0,0.12"; letGo: Stretch.Stays }
        leavesWhen: gasPlug.Off; fitsWhen: gasPlug.Off
        thrownOffWhen: piston.Sliding && piston.out > 0.6 && bullet.flies
        soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; axis: 0.12; profile: [-2.04,0, -2.04,0.032, -1.99,0.032, -1.99,0.026, -1.97,0.026, -1.97,0.032, -1.92,0.032, -1.92,0.018, -0.50,0.018, -0.50,0] }
        Spring { from: -1.05; to: -0.68; axis: 0.12; radius: 0.027; wire: 0.006; turns: 16 }
    }
    SlidingPart { // its catch pressed, it turns a quarter and comes out
        id: gasPlug
        position: "-2.7,0,0.75"; mass: 0.04
        home: "-2.20,0,0.12"; toAngle: "90,0,0"
        Stretch { name: "Turned"; to: "-2.185,0,0.12"; turnsTo: "90,0,0"; byItself: true; time: 0.2 }
        Stretch { to: "-2.55,0,0.12"; letGo: Stretch.Stays }
        thrownOffWhen: gasPlug.Sliding && bullet.flies // half drawn, the gas blows it out
        soundUnlock: "screwClick"; soundHome: "screwIn"; soundFallDown: "fallSteelLight"
        Lathe { material: "blued"; axis: 0.12; profile: [-2.06,0, -2.06,0.030, -2.26,0.030, -2.26,0.040, -2.32,0.040, -2.33,0.032, -2.33,0] }
        Extrusion { width: 0.03; bevel: 0.004; round: 0.008; outline: [-2.30,0.14, -2.30,0.185, -2.265,0.185, -2.265,0.14] } // the catch
    }

    FlameEmmiter { id: flame; position: "-3.18,0,0"; soundDefault: "shotRifle"; psDefault: Particles { position: "-3.18,0,0"; angles: "0,180,0"; size: 1 } }
    BulletPool { id: cases; port: port }
    BulletFired {
        id: bullet
        barrel: Segment { from: "-0.756,0,0"; to: "-3.18,0,0" }
        flame: flame
        Lathe { material: "copper"; profile: [0,0.0195, -0.03,0.0195, -0.07,0.013, -0.10,0.002, -0.10,0] }
    }
    MagazineFeed {
        id: feed
        extractor: extractor
        magazine: magazine; stack: rounds; carrier: carrier; bolt: bolt; boltFace: boltFace
        feedPath: Segment { from: "-0.11,0,-0.09"; to: "-0.24,0,-0.055"; then: "-0.5,0,0" } // lips .. ramp .. chamber
        chamberPath: Segment { from: "-0.5,0,0"; to: "-0.08,0,0" }
        rampAngle: "0,7,0"; ejectAngle: "0,0,20"
        pool: cases; bullet: bullet; muzzleSpeed: 840
    }
    AmmoBox { id: ammoBox; position: "-1.9,-0.07,-1.2"; caseLength: 51.2; length: 71.1; head: 11.94; neck: 8.72; caseOf: "brass" }

    MagazineGun {
        round: Component { Cartridge { caseLength: 51.2; length: 71.1; head: 11.94; neck: 8.72; caliber: 7.82 } }
        TakeApart {
            Step { name: "magazine out"; brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; now: feed.Empty; still: bullet.Unfired; handles: handle }
            Step { name: "broken open"; brings: lower.Open; handles: [takedownLever, lower] }
            Step { name: "cover off"; brings: cover.Off }
            Step { name: "carrier and bolt out"; brings: carrier.Off && bolt.Off; through: body }
            Step { name: "gas piston out"; brings: gasPlug.Off && piston.Off }
        }
        PutTogether {
            Step { name: "gas piston in"; brings: piston.On && gasPlug.On }
            Step { name: "bolt and carrier in"; brings: bolt.On && carrier.In; through: body }
            Step { name: "cover on"; brings: cover.On }
            Step { name: "closed"; brings: lower.Closed; handles: lower }
            Step { name: "magazine in"; brings: magazine.On }
        }
        SeeThrough { when: cover.Off; glass: body } // one looks and reaches in
        SeeThrough { level: 1; glass: [receiver, body, handguard, lower]; edges: [gasTube, cover] }
        SeeThrough { level: 2; glass: [receiver, body, magazine, handguard, lower, butt, gasTube]; edges: [barrel, cover, carrier] }
    }
}
