import Armourer

// 1020 mm from muzzle (x -2.40) to butt plate; the bore lies at z 0, the bolt's face at x 0.25.
ModelScene {
    cartridge: "6.5x52"

    RootDetail {
        id: receiver
        showsRightSide: true // there is the bolt's handle
        Lathe { profile: [0.13,0.05, 0.13,0.078, 0.16,0.086, 0.36,0.086, 0.36,0.05] } // ring in which the bolt locks
        Block { width: 0.022; middle: 0.074; round: 0.012; corners: [0.35,-0.10, 1.0,0.030] } // left wall
        BoltWay { from: 0.35; to: 0.87 }
        // right one, with the handle's seat
        Extrusion { width: 0.022; middle: -0.074; round: 0.010
            outline: [0.35,-0.10, 0.35,-0.058, 0.74,-0.058, 0.75,-0.030, 0.84,-0.030, 0.85,0.010, 1.0,0.010, 1.0,-0.10] }
        Milled { // bridge, split for the handle
            nose: 100; thickness: 0.018; corners: 0.004; round: 0; bevel: 0.004
            section: [0.0654,-0.0571, 0.0726,-0.0462, 0.0780,-0.0344, 0.0815,-0.0218, 0.0829,-0.0089,
                0.0824,0.0041, 0.0798,0.0169, 0.0752,0.0291, 0.0688,0.0404, 0.0607,0.0506, 0.0511,0.0594, 0.0402,0.0666, 0.0284,0.0720]
            outline: [0.86,-0.056, 0.86,0.068, 0.99,0.068, 0.99,-0.056]
        }
        Extrusion { width: 0.068; bevel: 0.012; outline: [0.97,-0.11, 0.97,-0.056, 1.22,-0.056, 1.32,-0.078, 1.32,-0.105] } // tang
        // the deep magazine, in one piece with the trigger guard
        Milled { // rounded below and in front
            material: "rustblue"
            nose: 100; thickness: 0.022; round: 0.010; corners: 0.010; bevel: 0.004
            section: [0.028,-0.376, 0.058,-0.375, 0.068,-0.366, 0.071,-0.352, 0.071,-0.10]
            outline: [0.298,-0.10, 0.304,-0.237, 0.343,-0.345, 0.365,-0.390, 0.775,-0.390, 0.765,-0.30, 0.765,-0.10]
        }
        // its front
        Extrusion { material: "rustblue"; width: 0.142; bevel: 0.010; round: 0.010
            outline: [0.278,-0.12, 0.285,-0.237, 0.322,-0.347, 0.345,-0.3755, 0.400,-0.3755, 0.365,-0.33, 0.315,-0.237, 0.308,-0.12] }
        // the rim let into the wood
        Extrusion { material: "rustblue"; width: 0.150; bevel: 0.008; round: 0.012; outline: [0.255,-0.19, 0.26,-0.219, 0.82,-0.226, 0.82,-0.196] }
        // the rim's tongue, with the front screw
        Loft { material: "rustblue"; oval: [0.1]; widths: [0.052, 0.096, 0.110, 0.112, 0.112, 0.112]; round: 0; bevel: 0.004; top: [0.08,-0.180, 0.29,-0.19]
            bottom: [0.08,-0.2085, 0.29,-0.2205] }
        ScrewHead { material: "rustblue"; angles: "-90,0,0"; x: 0.15; z: 0; wall: 0.2105; r: 0.026; tall: 0.006 }
        // trigger guard
        GuardBow { material: "rustblue"; width: 0.090; thickness: 0.024; roots: [0.046, 0.024]
            line: [0.74,-0.350, 0.84,-0.361, 0.94,-0.368, 1.015,-0.362, 1.072,-0.332, 1.115,-0.288, 1.160,-0.252, 1.225,-0.240] }
        // the guard's tail, let into the wood
        Loft { material: "rustblue"; oval: [0.1]; widths: [0.088, 0.084, 0.076, 0.066, 0.052, 0.024]; round: 0.1; bevel: 0.003
            top: [1.19,-0.215, 1.30,-0.228, 1.47,-0.262]; bottom: [1.19,-0.245, 1.30,-0.2565, 1.47,-0.2970] }
        Marking { text: "C 2766"; x: 0.26; z: 0.0; y: 0.0868; height: 0.026 }
        Marking { angles: "90,0,0"; text: "TERNI 1940"; x: 0.26; y: 0.0854; height: 0.017 }

        Node {
            id: barrel
            Lathe { profile: [-2.385,0.017, -2.40,0.020, -2.40,0.036, -1.2,0.042, -0.30,0.052, -0.05,0.064, 0.13,0.070, 0.14,0.03] }
            Extrusion { width: 0.05; bevel: 0.01; round: 0.01; outline: [-2.36,0.02, -2.34,0.052, -2.22,0.052, -2.20,0.02] } // front sight
            Extrusion { width: 0.014; bevel: 0.002; outline: [-2.32,0.045, -2.30,0.096, -2.285,0.098, -2.25,0.045] }
            // the rear one is but a fixed notch
            Extrusion { width: 0.055; bevel: 0.008; round: 0.012; outline: [-0.46,0.03, -0.46,0.092, -0.34,0.104, -0.32,0.092, -0.16,0.086, -0.14,0.03] }
        }
        Node {
            id: wood
            Loft { // from nose cap to butt in one piece
                material: "wood"; round: 0.08; widest: 0.72; oval: [0.85, 0.75, 0.7, 0.6, 0.45, 0.5, 0.85, 0.7, 0.6]
                widths: [0.148, 0.162, 0.178, 0.205, 0.215, 0.205, 0.165, 0.178, 0.182]
                top: [-2.05,0.0, -0.40,0.0, -0.15,-0.012, 0.16,-0.040, 0.36,-0.050, 0.98,-0.052, 1.24,-0.066, 1.46,-0.118, 1.68,-0.128, 1.92,-0.110,
                    2.676,-0.165]
                bottom: [-2.05,-0.112, -1.2,-0.145, -0.3,-0.183, 0.20,-0.205, 0.85,-0.215, 1.18,-0.225, 1.42,-0.275, 1.70,-0.335, 2.0,-0.425, 2.676,-0.723]
            }
            WoodStamp { at: "1.98,-0.09,-0.25"; letters: "RE" }
            // handguard
            Loft { material: "wood"; oval: [0.8]; widest: 0.45; widths: [0.146, 0.158]; top: [-1.984,0.060, -0.48,0.080]; bottom: [-1.984,-0.02, -0.48,-0.02] }
            // butt plate
            Loft { oval: [0.8]; widest: 0.72; widths: [0.184]; round: 0.02; bevel: 0.008; top: [2.670,-0.161, 2.690,-0.171]
                bottom: [2.670,-0.727, 2.690,-0.727] }
            // nose cap
            Loft { oval: [0.7]; widest: 0.38; widths: [0.156, 0.162]; top: [-2.10,0.062, -1.98,0.065]; bottom: [-2.10,-0.114, -1.98,-0.118] }
            Block { width: 0.028; bevel: 0.006; round: 0.01; corners: [-2.22,-0.095, -2.08,-0.058] } // bayonet lug
            // lower band
            Loft { oval: [0.62]; widest: 0.38; widths: [0.184]; bevel: 0.010; top: [-1.12,0.076, -1.05,0.077]; bottom: [-1.12,-0.153, -1.05,-0.156] }
            Block { width: 0.012; middle: -0.087; bevel: 0.004; round: 0.008; corners: [-1.05,-0.065, -0.78,-0.045] }
            // sling loop on the left
            Extrusion { width: 0.020; middle: 0.090; bevel: 0.004; round: 0.02; outline: [2.05,-0.30, 2.05,-0.24, 2.24,-0.27, 2.24,-0.33] }
            Pin { x: 0.20; z: -0.12; radius: 0.022; length: 0.21 }
        }
        Node { id: port; position: "0.56,-0.15,0.08"; angles: "53,304,0" } // cases fly along its z axis
        Node { id: outlet; position: "0.55,0,-0.62"; angles: "180,0,0" } // the magazine's open bottom

        MagazineCatchPlate { // its button is in the front of the guard
            id: clipLock
            letsGoWhen: bolt.back > 0.9 // while that lies over the clip, the lock only gives
            at: "0.81,0,-0.25"; swings: [40,52]; width: 0.04; outline: [0.785,-0.21, 0.785,-0.285, 0.80,-0.300, 0.825,-0.290, 0.81,-0.21]
        }
    }

    Magazine { // six rounds go in together with their clip, and it stays until the last has left it
        id: clip
        mass: 0.1
        fittedAt: "0.68,0,-0.15"; seatRadius: 0.2
        Stretch { to: "0.68,0,0.55"; letGo: Stretch.Onward; time: 0.4 } // the arm pushes it out again, past the telescope, until it has clicked in
        fitsWhen: gun.firing && (bolt.back > 0.9 || bolt.Off); leavesWhen: clipLock.held
        leftOut: true; firingWith: 5; latches: clipLock; outlet: outlet; fallsOutWhen: rounds.count < 1 && !feed.Feeding
        soundHome: "magazineInSteel"; soundUnlock: "latchHeavy"
        Strip { width: 0.088; thickness: 0.007; path: [0.62,-0.020, 0.712,-0.028, 0.712,-0.335, 0.62,-0.330] }
        Extrusion { width: 0.006; middle: 0.042; bothSides: true; bevel: 0.001; round: 0.02
            outline: [0.57,-0.05, 0.62,-0.018, 0.714,-0.026, 0.714,-0.337, 0.62,-0.332, 0.57,-0.30] }
        stack: RoundStack {
            id: rounds
            position: "0.705,0,-0.058" // base of the top round
            capacity: 6; pitch: 0.046; side: 0.011; room: 1
            follower: Piece { position: "0.705,0,-0.058"; Node { id: underRounds; position: "0.60,0,-0.049" } }
        }
    }
    DrivenStrip { // the arm that lifts the rounds out of their clip
        follows: underRounds; followsWhen: clip.On; at: "0.33,0,-0.35"; swings: [51,86]; angles: "0,51,0"
        material: "steel"; width: 0.035; thickness: 0.014; round: 0.03; path: [0.372,-0.317, 0.562,-0.160, 0.588,-0.130] // drawn as it stands without them
        Strip { material: "spring"; width: 0.022; thickness: 0.006; round: 0.04; path: [0.45,-0.268, 0.50,-0.218] }
    }

    DrawnPart {
        id: scope
        accessory: true; starts: "On"
        mass: 0.3
        fittedAt: "0.5,0.10,0.10"; drawnTo: "0.5,0.10,0.34"; turnsTo: "-14,0,0"; byItself: true; time: 0.4 // held, it tips up off its side mount
        soundHome: "latchHeavy"; soundOut: "latchLight"
        Telescope { rings: [0.30, 0.80]; drums: 0.55; z: 0.24; y: 0.098
            body: [-0.02,0.045, -0.02,0.066, 0.10,0.066, 0.16,0.050, 0.98,0.050, 1.04,0.070, 1.18,0.070, 1.18,0.045] }
        Extrusion { width: 0.024; middle: 0.105; bevel: 0.006; round: 0.02
            outline: [0.24,-0.02, 0.24,0.20, 0.86,0.20, 0.86,-0.02, 0.76,-0.02, 0.74,0.11, 0.36,0.11, 0.34,-0.02] }
        MountScrew { by: scope.out; x: 0.29; z: 0.01; wall: 0.108; flutes: 13 }
        MountScrew { by: scope.out; x: 0.81; z: 0.01; wall: 0.108; flutes: 13 }
    }

    CurvedTrigger { // its sear is the bolt's stop as well
        id: trigger; x: 0.98; tip: -0.348; pushedFraction: 0.33; pullsFromThere: true
        pushedBack: bolt.Closed && cocker.Fallen // the fallen cocking piece lies on the sear
        handsTo: bolt; handsWhen: bolt.On && bolt.back > 0.8 && trigger.pulled > 0.95 // drawn on, it takes the bolt over the stop
        pulledByRodWhen: bolt.Leaving // a bolt on its way out holds the trigger down
    }
    StrikerSear { id: sear; pivot: 0.80; nose: 1.018 }
    // the bolt's stop goes down with the sear
    DrivenPlate { by: trigger.pulled; at: "0.93,0,-0.05"; slidesBy: "0,0,-0.035"; width: 0.024; corners: [0.915,-0.105, 0.945,-0.046] }
    DrivenPlate { // the ejector springs up through the bolt's groove as that comes right back
        by: bolt.back; led: [0.90,0, 1,1]; at: "0.86,0.018,-0.058"; swings: [0,10]
        width: 0.012; outline: [0.745,-0.066, 0.745,-0.050, 0.86,-0.052, 0.86,-0.066]
    }

    TurnBolt {
        id: bolt; material: "steel"
        tableAngles: "270,0,0"; mass: 0.3
        stroke: Way { from: "0.25,0,0"; to: "0.76,0,0" }
        liftsWhen: !wing.Safe; risesFrom: 0.9; staysFrom: 0.5
        Catch { at: 0.28; when: false } // holds nothing: from here on back the bolt is FarBack, and before that in, wherever its handle is
        FrontStop { at: 0.733; when: clip.Sliding }
        fittedAt: "0.76,0,0"; Stretch { to: "1.10,0,0" }
        freeWhen: bolt.Off || trigger.pulled > 0.6; fitsWhen: cap.On && !cocker.turned
        Lathe { profile: [0.25,0.028, 0.25,0.042, 0.98,0.042, 0.98,0.030] }
        Block { width: 0.046; bevel: 0.006; corners: [0.262,-0.070, 0.315,0.070] } // its two lugs
        Block { width: 0.030; middle: -0.050; bevel: 0.006; corners: [0.66,-0.020, 0.845,0.020] } // the handle's root guides it
        BentHandle { x: 0.805; falls: 16; out: 0.127; bent: 62; length: 0.176; thickness: 0.018; ball: 0.045 }
        Driven { // what does not turn with the handle
            id: upright
            by: bolt.lift
            position: "0.25,0,0"; endAngles: "90,0,0"
            DrawnHammer {
                id: cocker
                lockedWhen: !cap.On || (!bolt.Off && !bolt.Closed)
                handsTo: wing; handsWhen: wing.Safe // on safe, a finger on it has the safety
                position: "1.10,0,0"; slidesTo: "1.165,0,0"
                cam: [0,0, 0.031,0.065]  // the handle's lift cocks it
                Sear { state: Hammer.Cocked; at: 0.052; when: bolt.On && trigger.pulled < 0.65 }
                Sear { state: Hammer.Notched; at: 0.06; when: bolt.lift > 0.9 && !cocker.turned; takesOver: true }
                Sear { state: Hammer.Safe; at: 0.058; when: bolt.On && wing.Safe && !cocker.Fallen; lifts: true } // drawn back a little further
                Rod { material: "steel"; from: 0.90; to: 1.0; radius: 0.006 }
                TouchBox { position: "1.125,0,0"; size: "0.11,0.09,0.09" } // the cocking piece
            }
        }
        TopExtractor { id: extractor; swings: [0,4]; pivot: "0.46,0,0.039"; face: 0.252 }
    }

    ScrewedPart { // the nut at the firing pin's end: pressed, its pin lets it turn
        id: cap
        fittedTo: cocker
        mass: 0.02
        fittedAt: "0.30,0,0"; unscrewedTo: "0.34,0,0"; turns: "720,0,0"
        Stretch { to: "0.55,0,0"; byItself: true }
        leavesWhen: bolt.Off && cocker.turned; fitsWhen: cockingPiece.On
        covers: true; handsTo: cocker; handsWhen: cap.On && !cocker.turned // first that is drawn out of its notch
        latches: [capPin]
        Lathe { material: "steel"; flutes: 16; depth: 0.003; profile: [1.19,0.012, 1.19,0.034, 1.23,0.036, 1.245,0.028, 1.25,0] }
        Piece {
            id: capPin
            position: "1.215,0,0.030"; slidesTo: "1.215,0,0.015"
            Pin { angles: "90,0,0"; x: 1.215; z: 0; radius: 0.007; from: 0.015; to: 0.042 }
        }
    }
    DrawnPart {
        id: cockingPiece; material: "steel"
        fittedTo: cocker
        mass: 0.05
        fittedAt: "0.25,0,0"; drawnTo: "0.60,0,0"
        freeWhen: cap.Off; fitsWhen: safety.On
        Lathe { profile: [1.03,0.014, 1.03,0.030, 1.10,0.034, 1.185,0.036, 1.19,0.014] }
        Extrusion { width: 0.040; bevel: 0.006; outline: [0.97,-0.066, 0.97,-0.048, 1.06,-0.02, 1.17,-0.02, 1.17,-0.048, 1.08,-0.062] }
    }
    SlidingPart { // a sleeve with a wing
        id: safety
        fittedTo: upright
        mass: 0.05
        fittedAt: "0.20,0,0"
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true }
        Stretch { to: "0.52,0,0"; jumpsTo: 0.12; letGo: Stretch.Onward; staysWhen: safety.out > 0.68 } // pushed by the mainspring, as far as that reaches
        // the cap first: drawn with that on, the cocking piece only cocks
        freeWhen: cockingPiece.Off; leavesWhen: cap.Off; fitsWhen: striker.On && mainspring.On
        sounds: "latchLight"
        Node { id: safetyFront; position: "0.90,0,0" }
        Lathe { material: "steel"; profile: [0.90,0.018, 0.90,0.029, 0.98,0.029, 0.985,0.018] }
        Toggle { // flat on the right, or pressed in and turned up
            id: wing
            handsTo: safety; handsWhen: bolt.Off
            lockedWhen: !bolt.Off && bolt.lift > 0.1
            position: "1.0,0,0"; endAngles: "-88,0,0"; fingerWay: "0,0,0.2"
            Notch { name: "Fire"; at: 0 }
            Notch { name: "Safe"; at: 1; when: bolt.Closed }
            Lathe { material: "steel"; profile: [0.985,0.030, 0.985,0.048, 1.03,0.048, 1.03,0.030, 0.985,0.030] }
            Block { width: 0.05; middle: -0.065; bevel: 0.007; round: 0.010; corners: [0.99,-0.008, 1.06,0.010] }
            Block { width: 0.014; middle: -0.093; round: 0.010; corners: [0.985,-0.018, 1.07,0.020] }
        }
    }
    DrawnPart {
        id: striker
        fittedTo: cocker
        mass: 0.05
        fittedAt: "-0.20,0,0"; drawnTo: "0.60,0,0"
        freeWhen: safety.Off; leavesWhen: bolt.Off; pushedHomeWhen: safety.held
        Lathe { material: "steel"; profile: [0.245,0, 0.25,0.006, 0.32,0.007, 0.34,0.013, 0.36,0.026, 0.39,0.026, 0.39,0.012, 1.22,0.012, 1.22,0] }
    }
    DrawnPart {
        id: mainspring
        fittedTo: cocker
        mass: 0.03
        fittedAt: "-0.20,0,0"; drawnTo: "0.60,0,0"
        leavesWhen: striker.Off; pushedHomeWhen: striker.held; fitsWhen: safety.Off // over the striker as well
        soundIn: "springIn"; soundOut: "springOut"
        Spring { from: 1.12; to: 0.40; radius: 0.021; wire: 0.008; turns: 26; pressedBy: springEnd }
        // its last coil is ground flat
        DrivenRod { id: springEnd; follows: safetyFront; at: "1.12,0,0"; slidesBy: "-0.3,0,0"; bevel: 0.002
            profile: [1.115,0.014, 1.115,0.026, 1.13,0.026, 1.13,0.014] }
    }

    AmmoBox { position: "2.35,-0.07,0.95" } // above, where the clip flies: the way down to it would lead back into the rifle
    RifleRounds {
        face: 0.25; sound: "shotHeavyRifle"; flash: 1.3; chamber: -0.1; muzzle: -2.40
        magazine: clip
        ramp: "0.60,0,-0.045"; ejectsAt: 0.71; rampAngle: "0,5,0"; muzzleSpeed: 700
    }

    GameController {
        id: gun
        TakeApart {
            Step { name: "clip out, unloaded"; brings: feed.Empty; reaches: clip.Off; still: bolt.On; shows: [bolt, clip] }
            Step { brings: bolt.Off; shows: [bolt, trigger, cocker, striker, mainspring, safety, wing, cockingPiece, cap, upright] }
            Step { name: "cap, cocking piece and safety off"; brings: cap.Off && cockingPiece.Off && safety.Off
                shows: [cocker, striker, cap, cockingPiece, safety, wing] }
            Step { brings: striker.Off && mainspring.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: striker.On && mainspring.On }
            Step { name: "safety, cocking piece and cap on"; brings: cap.On && cockingPiece.On && safety.On }
            Step { brings: !(bolt.Off || bolt.Leaving || bolt.FarBack); shows: [bolt, cocker, striker, mainspring, safety, wing, cockingPiece, cap, upright] }
        }
        SeeThrough { when: gun.detaching && !bolt.Off && !(clip.Off && feed.Empty); edges: receiver } // to see the rounds
        SeeThrough { level: 1; glass: [receiver, wood] }
        SeeThrough { level: 2; edges: [barrel, bolt, cockingPiece] }
    }
}
