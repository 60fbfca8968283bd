import Armourer

// 955 mm from the muzzle (x -2.325) to the butt plate; the bore lies at z 0.02, the breech at x -0.1. Outside a Kalashnikov, but its
// piston is short and stays ahead; a regulator sets how hard the gas drives it, or not at all, for a grenade on the bare muzzle.
ModelScene {
    cartridge: "7.62x39"; material: "nitrided"; caseMaterial: "copper"
    RootDetail {
        id: receiver
        showsRightSide: true // there are handle and ejection port
        Extrusion { width: 0.02; middle: 0.082; bevel: 0.004; round: 0.015
            outline: [-0.25,-0.135, -0.25,0.07, -0.22,0.092, 1.02,0.092, 1.08,0.06, 1.08,-0.135] }
        Extrusion { width: 0.02; middle: -0.082; bevel: 0.004; round: 0.015
            outline: [-0.25,-0.135, -0.25,0.07, -0.22,0.10, -0.13,0.10, -0.11,0.05, 0.36,0.05, 0.39,0.085, 0.655,0.085, 0.665,0.092, 1.02,0.092, 1.08,0.06,
                1.08,-0.135] }
        // guides the magazine
        Pressed { y: 0.092; bothSides: true; round: 0.03; outline: [0.03,-0.10, 0.03,-0.02, 0.33,-0.02, 0.33,-0.10]; out: -0.012; soft: 0.018 }
        Pressed { y: -0.092; line: [0.47,0.020, 0.93,0.020]; width: 0.052; out: 0.016; soft: 0.018 } // a rib stiffens the sheet
        Pin { x: -0.20; z: 0.03; radius: 0.013; length: 0.196; count: 3; step: "0.055,0,-0.055" } // rivets of the breech
        Pin { x: 0.965; z: -0.10; radius: 0.014; length: 0.196; count: 2; step: "0.075,0,0.07" }     // rivets of the rear block
        Pin { material: "blued"; x: 0.45; z: -0.07; bevel: 0.003; radius: 0.017; length: 0.198 } // the hammer's axis
        Pin { material: "blued"; x: 0.64; z: -0.07; bevel: 0.003; radius: 0.017; length: 0.198 } // the trigger's
        // breech and feed ramp
        Extrusion { width: 0.15; material: "steel"; outline: [-0.25,-0.13, -0.25,0.07, -0.105,0.07, -0.105,-0.02, -0.02,-0.08, -0.02,-0.13] }
        Block { width: 0.178; bevel: 0.001; corners: [0.38,-0.1355, 1.08,-0.115] } // floor behind the magazine
        Block { width: 0.178; bevel: 0.001; corners: [-0.25,-0.1355, -0.005,-0.12] } // floor ahead of the magazine
        // rear block: behind its ledge sits the spring
        Extrusion { width: 0.15; outline: [0.985,-0.13, 0.985,0.06, 1.045,0.06, 1.045,0.11, 1.08,0.11, 1.08,-0.13] }
        Marking { text: "81"; x: 0.145; y: 0.0925; z: 0.042; height: 0.030 }
        Marking { material: "engraved"; text: "式"; x: 0.192; y: 0.0925; z: 0.042; height: 0.030 } // by itself: one text takes its letters from one font
        Marking { text: "3024718"; x: 0.17; y: 0.0925; z: 0.006; height: 0.02 }
        Marking { material: "white"; text: "0"; x: 0.775; y: 0.0925; z: 0.062; height: 0.02 }
        Marking { material: "white"; text: "2"; x: 0.752; y: 0.0925; z: 0.041; height: 0.02 }
        Marking { material: "white"; text: "1"; x: 0.738; y: 0.0925; z: -0.009; height: 0.02 }
        // trigger guard
        Strip { width: 0.085; thickness: 0.018; round: 0.05
            path: [0.36,-0.142, 0.43,-0.145, 0.458,-0.312, 0.70,-0.318, 0.775,-0.275, 0.80,-0.145, 0.86,-0.142] }
        // grip
        Loft { material: "birch"; bevel: 0.025; round: 0.1; oval: [0.45, 0.8, 0.75]; widths: [0.125, 0.155, 0.15]
            top: [1.095,-0.13, 1.068,-0.155, 1.048,-0.195, 1.046,-0.245, 1.066,-0.32, 1.102,-0.41, 1.138,-0.50, 1.166,-0.595]
            bottom: [0.812,-0.13, 0.826,-0.17, 0.846,-0.23, 0.866,-0.30, 0.880,-0.38, 0.898,-0.46, 0.925,-0.54, 0.962,-0.635] }

        KalashnikovCatch { id: magazineCatch }
        RodSeat { id: rodSeat; head: -1.70 }
        ButtTrap { id: trap; x: 1.86; z: -0.29; lid: 2.447 }
        KalashnikovHammer { hammer.strikesWhen: bolt.On }

        Node {
            id: barrel
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.47,0.05, -0.50,0.044, -1.22,0.041, -1.34,0.039, -1.60,0.040, -1.85,0.040, -2.29,0.039, -2.30,0.042,
                    -2.325,0.042, -2.325,0.021, -2.29,0.019] }
            // rings that hold a grenade's tail
            Lathe { axis: 0.02; profile: [-1.88,0.038, -1.88,0.0435, -1.90,0.0435, -1.90,0.038]; count: 7; step: "-0.055,0,0" }
            KalashnikovSightBlock {}
            // gas block, and the front sight right before it: the muzzle stays bare
            Lathe { axis: 0.155; profile: [-1.22,0.04, -1.22,0.06, -1.34,0.06, -1.34,0.035] }
            Lathe { axis: 0.02; profile: [-1.36,0.038, -1.36,0.058, -1.22,0.058, -1.22,0.038] }
            Extrusion { width: 0.076; bevel: 0.006; round: 0.008; outline: [-1.355,0.0, -1.335,0.155, -1.23,0.155, -1.23,0.0] }
            HoodedSight { position: "0,0,0.02"; x: -1.610; ring: 0.223; within: 0.035 }
            // carries the cleaning rod
            Extrusion { width: 0.05; bevel: 0.006; round: 0.008; outline: [-1.695,-0.10, -1.695,0.0, -1.53,0.0, -1.55,-0.05, -1.59,-0.10] }
        }
        Driven { // its leaf rises with the gas tube's lever
            id: rearSight
            by: gasTubeLock.Open
            position: "-0.43,0,0.245"; swings: [20,12]
            TangentSight { hinge: -0.445; notch: -0.11; z: 0.226; rise: 0.022 }
        }
        Node {
            id: handguard
            Loft { // swells for the palm
                material: "birch"; oval: [0.4, 0.45, 0.6, 0.6, 0.55, 0.5]; widest: 0.8; round: 0.15; bevel: 0.010
                widths: [0.190, 0.196, 0.226, 0.232, 0.206, 0.184]
                top: [-0.255,0.080, -1.14,0.080]; bottom: [-0.255,-0.128, -0.36,-0.134, -0.55,-0.156, -0.78,-0.158, -0.98,-0.132, -1.14,-0.112]
            }
            // fluted for the fingers
            Pressed { material: "birch"; y: 0.105; bothSides: true; line: [-0.42,0.030, -1.02,0.030]; width: 0.058; out: -0.012; soft: 0.024 }
            // ferrule
            Loft { oval: [0.5]; widest: 0.8; bevel: 0.006; widths: [0.194]; top: [-1.125,0.084, -1.18,0.084]; bottom: [-1.125,-0.118, -1.18,-0.110] }
            // the ferrule's rolled edge
            Loft { oval: [0.5]; widest: 0.8; bevel: 0.004; widths: [0.200]; top: [-1.125,0.086, -1.137,0.086]; bottom: [-1.125,-0.121, -1.137,-0.119] }
            Pin { x: -1.155; z: 0.045; radius: 0.013; length: 0.200 } // the ferrule's pin
        }
        Node {
            id: butt
            Loft { material: "birch"; oval: [0.6, 0.9, 0.8]; widths: [0.16, 0.165, 0.18]; top: [1.075,0.074, 1.18,0.073, 1.40,0.068, 2.432,0.022]
                bottom: [1.075,-0.132, 1.18,-0.145, 1.34,-0.200, 1.55,-0.290, 2.432,-0.580] }
            Loft { bevel: 0.006; oval: [0.8]; widths: [0.183]; top: [2.430,0.024, 2.450,0.020]; bottom: [2.430,-0.582, 2.450,-0.582] } // butt plate
            WireSwivel { x: 2.05; z: -0.455; slopes: -18 }
        }
        // a latch that the gas tube's lever draws
        DrivenPlate { by: gasTubeLock.notchesTurned; led: [0,0, 0.6,0, 1,1]; at: "-0.44,-0.082,0.13"; slidesBy: "0.025,0,0"; material: ""; width: 0.016
            corners: [-0.485,0.118, -0.40,0.142] }
        // a leaf that clicks into the selector's notches
        LeafSpring { by: selector.notchesTurned; led: [0,0, 0.5,1, 1,0, 1.5,1, 2,0]; path: [0.975,-0.06, 0.9,-0.046, 0.86,-0.052, 0.83,-0.045]; bends: 6; width: 0.016
            middle: 0.055 }
        Node { id: port; position: "0.25,-0.05,0.06"; angles: "53,304,0" } // cases fly along its z axis
        BoltCatchPlate { // behind the magazine: its last round raises it
            id: boltCatch
            underCarrier: 0.25; touchable: false // only the carrier lets it down
            at: "0.385,0.05,-0.06"; slidesBy: "0,0,0.06"; material: "steel"; bevel: 0.004; outline: [0.365,-0.24, 0.365,-0.02, 0.40,-0.02, 0.405,-0.24]
        }
    }

    KalashnikovMagazine {
        id: magazine; mass: 0.3; seatRadius: 0.25
        latches: magazineCatch
        MagazineBox { material: "nitrided"; wide: 0.13; ribs: [0.20, 0.50, 0.80]; rib: 0.066; out: 0.007; plain: 0.14; plate: 0
            back: [0.350,-0.045, 0.348,-0.18, 0.333,-0.33, 0.300,-0.48, 0.249,-0.63, 0.178,-0.77, 0.080,-0.915]
            front: [0.035,-0.045, 0.032,-0.17, 0.018,-0.29, -0.012,-0.42, -0.055,-0.54, -0.108,-0.645, -0.170,-0.725] }
        FloorPlate { material: "nitrided"; thick: 0.026; front: "-0.170,-0.725"; back: "0.080,-0.915"; wide: 0.13 }
        pitch: 0.0285; side: 0.023; bend: 1.1
    }

    KalashnikovCover {
        id: cover; ribs: 0; seatRadius: 0.3; slotMaterial: "blued"; leavesWhen: true; opensBy: "0,0,0.16"
        ajar: Stretch.Onward; pushedHomeWhen: cover.Tilting && cover.out < 0.5 && spring.On // hardly open, it snaps shut
    }

    Carrier {
        id: carrier; material: "steel"
        allAngles: "0,90,0"; mass: 0.45
        stroke: Way { from: "-0.12,0,0.155"; to: "0.46,0,0.155"; seatRadius: 0.3 }
        rate: [700, 700, 700, 820][regulator.notch]; thrownBackIn: [0.3, 0.3, 0.3, 0.176][regulator.notch] // the larger hole: twice as fast
        sprungWhen: !spring.Off; thrownBackWhen: piston.On && gasRegulator.On && (regulator.Normal || regulator.Strong)
        Catch { at: 0.42; when: boltCatch.Up && bolt.On }
        FrontStop { on: pistonEnd; when: piston.Drawn || piston.Lifted } // drawn out of the gas block, it pushes the carrier back
        RearStop { at: -0.035; when: selector.Safe && !hammer.Cocked } // the lowered hammer is held, and it holds the carrier
        // past the spring's end its rear turns up
        fittedAt: "0.46,0,0.155"; Stretch { to: "0.50,0,0.175"; turnsTo: "0,82,0"; letGo: Stretch.Onward } Stretch { to: "0.75,0,0.40"; fingerWay: "0,0,0.1"; letGo: Stretch.Onward }
        freeWhen: spring.Off; fitsWhen: bolt.On; pushedHomeWhen: carrier.Leaving // barely lifted, it sinks back
        Extrusion { width: 0.125; bevel: 0.015; round: 0.02; outline: [-0.12,0.115, -0.10,0.20, 0.02,0.208, 0.38,0.208, 0.38,0.08, 0.30,0.075, -0.08,0.075] }
        Lathe { axis: 0.155; profile: [-0.08,0, -0.08,0.036, -0.17,0.036, -0.18,0.030, -0.18,0] } // the piston strikes it here
        Node { // what sticks out is no part of its body, or it would lie askew
            CarrierFlank { material: "parkerised" }
            BoltSleeve {}
        }
        TouchBox { position: "0.03,0.115,0.115"; size: "0.14,0.05,0.09" } // turned over, it is moved through the cover
        Node { id: springSeat; position: "0,0,0.135" } // the bottom of the hole in which the spring sits
    }

    KalashnikovBolt { id: bolt; fittedTo: carrier } // clear of the carrier

    ReturnSpring {
        id: spring; pusher: springSeat; fitsWhen: cover.Off && carrier.back < 0.06
        ajar: Stretch.Onward; pushedHomeWhen: spring.Tilting && spring.out < 0.5
    }

    // --- gas tube, piston and regulator ---

    SlidingPart {
        id: gasTube
        seatRadius: 0.3; allAngles: "0,270,0"; mass: 0.15
        fittedAt: "-1.20,0,0.155"
        Stretch { name: "Turned"; turnsTo: "0,258,0"; letGo: Stretch.Onward; time: 0.1 }
        Stretch { name: "Sliding"; to: "-1.0,0,0.345"; letGo: Stretch.Onward }
        covers: true; leavesWhen: gasTubeLock.Open; fitsWhen: !piston.Between
        givesWay: 0.2; soundFallDown: "fallWood"
        Sheet { from: -1.20; to: -0.45; round: 0.03; thickness: 0.012; path: [-0.05,0.11, -0.05,0.175, -0.02,0.205, 0.02,0.205, 0.05,0.175, 0.05,0.11] }
        Block { visible: false; width: 0.01; middle: 0.10; corners: [-1.20,-0.03, -0.45,0.35] } // on the table it lies on this side
        Node {
            id: upperHandguard
            Loft { material: "birch"; oval: [0.7]; widest: 0.05; widths: [0.196, 0.204, 0.184]; top: [-0.49,0.228, -0.8,0.233, -1.11,0.219]
                bottom: [-0.49,0.094, -1.11,0.094] }
            // held in caps of sheet steel
            Loft { oval: [0.7]; widest: 0.05; bevel: 0.005; widths: [0.202]; top: [-0.472,0.230, -0.496,0.231]; bottom: [-0.472,0.091, -0.496,0.091] }
            Loft { oval: [0.7]; widest: 0.05; bevel: 0.005; widths: [0.190]; top: [-1.10,0.222, -1.13,0.220]; bottom: [-1.10,0.091, -1.13,0.091] }
        }
    }
    GasTubeLock { id: gasTubeLock; lockedWhen: !gasTube.On }
    StrokeRod {
        id: piston
        seatRadius: 0.3; allAngles: "0,270,0"; mass: 0.1
        x: -1.26; axis: 0.155; travel: 0.1; pushes: 0.12; taken: [-1.13, -0.37]
        profile: [-1.30,0, -1.30,0.030, -1.20,0.030, -1.19,0.018, -0.62,0.018, -0.61,0.028, -0.56,0.028, -0.55,0.016, -0.19,0.016, -0.19,0]
        Stretch { name: "Drawn"; to: "-1.16,0,0.155"; fingerWay: "0.07,0,0.07"; letGo: Stretch.Home } // out of the gas block, against its spring: lifted, it comes back, too
        Stretch { name: "Lifted"; when: regulator.Apart; to: "-1.152,0,0.270"; turnsTo: "0,278,0"; letGo: Stretch.Onward; time: 0.1 } // over it
        Stretch { to: "-1.568,0,0.329"; letGo: Stretch.Onward } // forward out of the sight's base
        Stretch { name: "Clear"; to: "-1.65,0,0.75"; letGo: Stretch.Onward } // clear of the rifle
        freeWhen: gasTube.Off; leavesWhen: !carrier.fliesBack
        // rests against the rear sight's block, while the piston runs back
        Coil { follows: receiver; followsWhen: piston.On || piston.Drawn || piston.Lifted; from: -0.27; to: -0.56; pressedTo: -0.37; axis: 0.155; radius: 0.025
            wire: 0.007; turns: 15 }
        Node { id: pistonEnd; position: "-0.12,0,0.155" }
    }
    DrawnPart { // the piston behind it keeps it in
        id: gasRegulator
        mass: 0.05
        fittedAt: "-1.34,0,0.155"; drawnTo: "-1.47,0,0.155"; seatRadius: 0.3
        Stretch { name: "Clear"; to: "-1.62,0,0.55" } // past the front sight, and clear of the barrel
        freeWhen: piston.Off
        Lathe { axis: 0.155; profile: [-1.30,0, -1.30,0.034, -1.345,0.034, -1.345,0.052, -1.36,0.052, -1.36,0] }
        Toggle { // for the take-down; one hole, none, a larger hole
            id: regulator
            lockedWhen: !piston.On
            position: "-1.40,0,0.155"; homeAngles: "0,0,0"; endAngles: "150,0,0"
            fingerWay: receiver.turnedOver ? "0,0,0.35" : "0,0,-0.35" // its near side goes with the finger
            starts: "Normal"; apart: "Apart"
            Notch { name: "Apart"; at: 0; when: gasTube.Off || gasRegulator.Off }
            Notch { name: "Normal"; at: 0.333 }
            Notch { name: "Shut"; at: 0.666 }
            Notch { name: "Strong"; at: 1 }
            soundToggle: "latchLight"
            Lathe { axis: 0.155; flutes: 14; profile: [-1.355,0, -1.355,0.058, -1.40,0.058, -1.405,0.045, -1.405,0] }
            Extrusion { width: 0.03; round: 0.01; outline: [-1.365,0.20, -1.365,0.245, -1.40,0.245, -1.405,0.20] } // thumb-piece
        }
    }

    // --- trigger group ---

    Toggle { // on the left, above the grip: down single shots, to the front automatic fire, up safe
        id: selector
        position: "0.86,0.1,-0.02"
        starts: "Auto"
        Notch { name: "Safe"; at: 70 }
        Notch { name: "Auto"; at: 45 }
        Notch { name: "Single"; at: 20 }
        Extrusion { width: 0.016; middle: 0.108; round: 0.015; outline: [0.885,-0.03, 0.875,0.005, 0.85,0.01, 0.775,0.045, 0.76,0.02, 0.84,-0.035] }
        Pin { x: 0.86; z: -0.02; bevel: 0.008; radius: 0.026; from: 0.08; to: 0.124 }
        TouchBox { position: "0.82,0,0.0"; size: "0.16,0.24,0.11" } // also through the wall, from the right
    }

    Trigger {
        id: trigger
        position: "0.64,0,-0.07"; swings: [187,156]; blockedFraction: 0.16; resets: 0.29
        blockedWhen: selector.Safe; pushedBack: hammer.Fallen && hammer.back > 0.65 && hammer.back < 0.84
        pushedFraction: 0.61
        KalashnikovTrigger {}
    }
    ButtKitCase { id: kitCase; trap: trap; seatRadius: 0.25 }

    KalashnikovRod {
        id: cleaningRod; seatRadius: 0.3; under: rodSeat
        leavesWhen: cleaningRod.heldThroughOther // only its head is free
        Release { id: rodHead; handsTo: cleaningRod; TouchBox { position: "-1.62,0,-0.072"; size: "0.34,0.08,0.08" } }
    }

    Cases { maxRandomForce: 0.7 } // more, and some fall back into the port
    Shot { sound: "shotRifle"; from: "-0.28,0,0.02"; muzzle: "-2.325,0,0.02" }
    Feed {
        id: feed; face: bolt.face
        ramp: "0.22,0,-0.025"; ejectsAt: 0.30; rampAngle: "0,7,0"; muzzleSpeed: 715
    }
    AmmoBox { position: "-1.0,-0.07,-1.5" }

    GameController {
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: [carrier, bolt] }
            Step { brings: kitCase.Off && cleaningRod.Off; still: feed.Empty && bullet.Unfired; through: butt }
            Step { name: "action out"; brings: cover.Off && spring.Off && carrier.Off && bolt.Off; ignores: gasTubeLock }
            Step { name: "gas system out"; brings: gasTube.Off && piston.Off && gasRegulator.Off && gasTubeLock.Open
                shows: [gasTubeLock, gasTube, regulator, piston, gasRegulator] }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "gas system in"; brings: gasRegulator.On && piston.On && gasTube.On && gasTubeLock.Closed; ignores: [feed, bullet] }
            Step { name: "action in"; brings: bolt.On && carrier.On && spring.On && cover.On }
            Step { brings: kitCase.On && cleaningRod.On; through: butt }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver]; edges: [handguard, upperHandguard, butt, magazine, cover, gasTube] }
        SeeThrough { level: 2; glass: [barrel, handguard, upperHandguard, butt, magazine, cover, gasTube]; edges: [gasRegulator, regulator, carrier, bolt] }
    }
}
