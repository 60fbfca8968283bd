import Armourer

// The silent rifle VSS and the weapons derived from it. Each model's own scene adds the parts in front of the receiver
// and behind it, and the steps. The bore is at z 0.02, the breech at x -0.1, the rear end of the receiver at x 1.0. Of
// its two springs the upper one closes the bolt; the lower one drives a hammer that runs straight at the firing pin.
// The scene must have an `optics`.
ModelScene {
    id: vss; cartridge: "9x39"; material: "nitrided"
    property alias receiverShapes: receiver.data // the pieces that a model's scene adds to the receiver
    property int capacity: 10
    property real muzzle: -1.1
    property real silencedMuzzle: -2.14
    property real rate: 700

    Condition { id: hammerSprung; when: striker.On && fireSpring.On }
    RootDetail {
        id: receiver
        showsRightSide: true // where handle, safety and ejection port are
        Node {
            id: walls
            // The milled walls: their lower edges are rounded, the upper ones set
            // back. The right wall is lower where the handle runs.
            Sheet { from: -0.25; to: 1.0; thickness: 0.014; round: 0.035; path: [-0.078,0.052, -0.078,-0.078, -0.068,-0.104] }
            Extrusion { width: 0.015; middle: -0.0725; bevel: 0.003; round: 0.015
                outline: [-0.25,0.03, -0.25,0.09, -0.22,0.11, -0.14,0.11, -0.12,0.05, 0.32,0.05, 0.35,0.085, 0.62,0.085, 0.65,0.11, 0.96,0.11, 1.0,0.07,
                    1.0,0.03] }
            // milled out to save weight
            Pressed { y: 0.085; bothSides: true; outline: [-0.19,-0.078, -0.19,-0.005, 0.30,-0.005, 0.30,-0.078]; round: 0.03; out: -0.007; soft: 0.007 }
            Block { width: 0.140; bevel: 0.002; corners: [-0.25,-0.106, -0.005,-0.090] } // the floor in front of the magazine
            Pin { x: 0.56; z: -0.075; radius: 0.013; length: 0.184; count: 2; step: "0.16,0,0.02" }
            // rail for a sight
            Block { width: 0.022; middle: 0.096; round: 0.01; corners: [0.44,-0.045, 0.88,0.045]; slots: [0.56,0.0, 0.76,0.0, 0.03] }
        }
        // the left wall, which stays in sight behind what lies before it while the others are glass: else the weapon would seem to be in two
        Sheet { from: -0.25; to: 1.0; thickness: 0.014; round: 0.035; path: [0.078,0.052, 0.078,-0.078, 0.068,-0.104] }
        Extrusion { width: 0.015; middle: 0.0725; bevel: 0.003; round: 0.015; outline: [-0.25,0.03, -0.25,0.09, -0.22,0.11, 0.96,0.11, 1.0,0.07, 1.0,0.03] }
        // the trigger guard, a strap that ends at the grip
        Strip { width: 0.09; thickness: 0.024; round: 0.07; path: [0.40,-0.105, 0.435,-0.125, 0.46,-0.262, 0.73,-0.268, 0.80,-0.20, 0.82,-0.10] }
        Node {
            id: breech
            // breech and feed ramp
            Extrusion { width: 0.13; material: "steel"; outline: [-0.25,-0.095, -0.25,0.075, -0.105,0.075, -0.105,-0.02, -0.02,-0.07, -0.02,-0.095] }
            Block { width: 0.13; corners: [0.38,-0.10, 0.96,-0.085] }                                                // floor
            // the rear block, against which both springs rest
            Extrusion { width: 0.13; outline: [0.945,-0.095, 0.945,-0.005, 0.965,-0.005, 0.965,0.05, 1.0,0.05, 1.0,-0.095] }
        }
        Node { id: port; position: "0.20,-0.05,0.08"; angles: "53,304,0" } // cases fly out along its z axis

        KalashnikovCatch { id: magazineCatch }
        Trigger {
            id: trigger
            position: "0.56,0,-0.075"; swings: [187,162]; blockedFraction: 0.04
            blockedWhen: safety.Safe; pushedFraction: 0.32
            Extrusion { width: 0.045; round: 0.02
                outline: [0.48,-0.06, 0.62,-0.06, 0.62,-0.09, 0.602,-0.115, 0.596,-0.155, 0.58,-0.20, 0.535,-0.248, 0.505,-0.237, 0.532,-0.195, 0.538,-0.15,
                    0.522,-0.105, 0.48,-0.085] }
        }
        // the block that carries the selector
        Extrusion { width: 0.07; bevel: 0.008; round: 0.012; outline: [0.625,-0.095, 0.645,-0.150, 0.660,-0.163, 0.700,-0.163, 0.735,-0.150, 0.80,-0.095] }
        SlideSwitch { // the selector, a cross bolt behind the trigger: pushed to the left for single shots, to the right for automatic fire
            id: selector
            lockedWhen: selector.In && hammer.Disconnected // while the hammer waits for the trigger to be let go, the selector can't leave single shots
            position: "0.68,0.02,-0.14"; slidesTo: "0.68,-0.02,-0.14"; sounds: "latchLight"
            Pin { x: 0.68; z: -0.133; bevel: 0.005; radius: 0.019; from: -0.058; to: 0.098 }
            TouchBox { position: "0.68,0.02,-0.14"; size: "0.08,0.20,0.10" }
        }
        Driven { // the trigger draws the sear down, and so does the hammer when it passes over it
            by: hammer.back; led: [0.68,0, 0.74,1, 0.80,1, 0.83,0]
            position: "0.70,0,-0.055"; swings: [20,14]
            DrivenPlate {
                id: sear; by: trigger.pulled; at: "0.70,0,-0.055"; swings: [20,10]
                width: 0.05; bevel: 0.004; round: 0; outline: [0.62,-0.085, 0.66,-0.035, 0.72,-0.035, 0.735,-0.075]
            }
        }
        DrivenPlate { // the disconnector: on single shots a pulled trigger raises it into the hammer's way
            id: disconnector; by: trigger.pulled; led: [0,0, 0.6,1]; when: selector.In; at: "0.60,0.04,-0.06"; swings: [12,0]
            width: 0.014; round: 0; outline: [0.59,-0.085, 0.60,-0.03, 0.715,-0.02, 0.735,-0.005, 0.75,-0.02, 0.74,-0.05, 0.62,-0.085]
        }
        DrivenPlate { // the automatic sear, which holds the hammer until the bolt has closed
            id: autoSear; by: carrier.back; led: [0.02,1, 0.15,0]; at: "0.86,-0.04,-0.06"; swings: [0,12]
            width: 0.014; round: 0; outline: [0.76,-0.05, 0.755,-0.02, 0.77,-0.005, 0.785,-0.02, 0.87,-0.035, 0.88,-0.085, 0.84,-0.085]
        }
        Hammer { // the mechanism of the straight hammer. No sear holds it while it could not strike
            id: hammer
            touchable: false; position: "0.345,0,0.02"; slidesTo: "0.81,0,0.02"
            strikesWhen: hammerSprung && bolt.On; loweredWhen: !hammerSprung
            cam: [0.19,0, 1,0.46] // the bolt pushes the hammer back
            Sear { state: Hammer.UntilLocked; at: 0.41; when: !carrier.Closed && hammerSprung; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 0.38; when: selector.In && !trigger.reset && hammerSprung; sound: "soundOnBackCock" }
            Sear { state: Hammer.Cocked; at: 0.35; when: trigger.pulled < 0.6 && hammerSprung; sound: "soundOnFrontCock" }
        }
    }

    Magazine9x39 { id: magazine; capacity: vss.capacity; latches: magazineCatch }

    SlidingPart {
        id: cover; material: "nitrided"
        tableAngles: "0,270,270"; mass: 0.1
        fittedAt: "-0.26,0,0.17"; homeAngles: "0,270,0"; handAngles: "0,270,270" // when carried, it lies with its top up
        Stretch { name: "Tilting"; turnsTo: "0,262,0"; time: 0.05; letGo: Stretch.Home }
        Stretch { name: "Sliding"; to: "-0.26,0,0.50"; letGo: Stretch.Onward }
        leavesWhen: carrier.Closed && !carrier.held && optics.Off; fitsWhen: optics.Off; closesWhen: spring.On
        givesWay: 0.2; sounds: "cover"; soundFallDown: "fallSheet"
        Sheet { from: -0.20; to: 0.96; round: 0.05; path: [-0.088,0.14, -0.088,0.178, -0.050,0.215, 0.050,0.215, 0.088,0.178, 0.088,0.11] }
        Pressed { angles: "90,0,0"; y: 0.2225; line: [-0.06,0, 0.84,0]; width: 0.052; out: 0.006; soft: 0.010 } // stiffens its roof
        // cases fly out in front of this strip, and the handle runs below it
        Extrusion { width: 0.014; middle: -0.088; bevel: 0.004; outline: [0.32,0.135, 0.32,0.16, 0.96,0.16, 0.96,0.105, 0.62,0.105, 0.60,0.135] }
        Block { material: "engraved"; width: 0.004; middle: -0.048; bevel: 0; corners: [0.34,0.075, 0.94,0.155] } // the shadow behind the handle's slot
        Block { material: "engraved"; width: 0.004; middle: -0.064; bevel: 0; corners: [-0.16,0.140, 0.33,0.150] } // the shadow above the carrier
        Extrusion { width: 0.17; bevel: 0.035; round: 0.03; outline: [0.94,0.11, 0.94,0.22, 1.0,0.215, 1.0,0.11] }
        Block { material: "engraved"; width: 0.178; bevel: 0.002; round: 0.01; corners: [0.45,0.165, 0.90,0.172] } // a rolled groove on both sides
    }

    Carrier {
        id: carrier; material: "parkerised"
        lockedWhen: cover.held
        allAngles: "0,90,0"; mass: 0.4
        stroke: Way { from: "-0.66,0,0.145"; to: "-0.10,0,0.145"; seatRadius: 0.3 }
        rate: vss.rate; sprungWhen: spring.On || (hammerSprung && hammer.Fallen) // the hammer's spring also pushes the carrier
        RearStop { at: -0.56; when: safety.Safe } // the lever on safe blocks the handle
        // when both springs and the hammer are out, the carrier's rear can turn up
        fittedAt: "-0.10,0,0.145"; Stretch { to: "0.20,0,0.30"; turnsTo: "0,82,0" }
        freeWhen: spring.Off && fireSpring.Off && striker.Off && optics.Off; fitsWhen: !bolt.SlidingOut
        soundFallDown: "fallSteelHeavy"
        Extrusion { width: 0.115; bevel: 0.006; round: 0.01; outline: [-0.11,0.075, -0.11,0.120, 0.32,0.120, 0.32,0.08, 0.28,0.075] }
        Extrusion { width: 0.085; bevel: 0.015; round: 0.02; outline: [-0.12,0.10, -0.11,0.18, 0.0,0.19, 0.32,0.19, 0.32,0.10] }
        Lathe { axis: 0.145; profile: [-0.11,0.030, -0.40,0.026, -0.54,0.026, -0.54,0.036, -0.57,0.036, -0.57,0.030, -0.59,0.030, -0.59,0.036, -0.62,0.036,
                -0.62,0.030, -0.64,0.030, -0.64,0.036, -0.66,0.036, -0.66,0] }
        Node { // in a node of its own, because parts that stick out would make the carrier lie tilted on the table
            CarrierFlank { material: "parkerised"; position: "-0.025,0.005,-0.003" }
            BoltSleeve { to: 0.24 }
        }
        Node { id: springSeat; position: "0,0,0.145" } // the bottom of the hole for the spring
    }

    KalashnikovBolt {
        id: bolt
        rear: 0.33; struckAt: 0.345; tail: 0.345
        fittedTo: carrier
        slidesOut.letGo: Stretch.Onward
    }

    SlidingPart {
        id: striker; material: "steel"
        pressed: hammer.back
        mass: 0.06
        fittedAt: "0.345,0,0.02"; handAngles: "0,0,0"
        Stretch { name: "Drawn"; to: "0.81,0,0.02" } // as far as it moves when cocked
        Stretch { name: "Lifted"; to: "0.84,0,0.30"; fingerWay: "0,0,0.15"; letGo: Stretch.Onward; when: carrier.Closed }
        leavesWhen: fireSpring.Off && spring.Off; fitsWhen: cover.Off && spring.Off && carrier.Closed && bolt.On
        seatRadius: 0.3; pushedHomeWhen: spring.On // the end of the spring reaches down behind the hammer
        Lathe { axis: 0.02; profile: [0.345,0, 0.345,0.034, 0.36,0.040, 0.47,0.040, 0.47,0.030, 0.36,0.028] }
        Block { width: 0.10; bevel: 0.006; corners: [0.36,-0.02, 0.40,0.055] } // the rails that run in the receiver's grooves; the sears catch it from below
        TouchBox { position: "0.50,0,0.02"; size: "0.42,0.28,0.15" } // also over the safety lever, which lies before it
        Node { id: fireSpringSeat; position: "0.37,0,0.02" }
    }

    SlidingPart { // the spring that drives the hammer
        id: fireSpring
        covers: true // otherwise a finger would take the stock behind it while the striker is cocked
        allAngles: "0,90,0"; mass: 0.03
        fittedAt: "0.35,0,0.02"
        Stretch { name: "Pressed"; to: "0.31,0,0.02"; fingerWay: "-0.005,0,0.03"; time: 0.05; letGo: Stretch.Home } // its rear end leaves the groove
        Stretch { name: "Tilting"; turnsTo: "0,82,0"; fingerWay: "0,0,0.045"; time: 0.05; letGo: Stretch.Home }
        Stretch { name: "Sliding"; to: "0.62,0,0.16"; letGo: Stretch.Onward; time: 0.1 }
        leavesWhen: cover.Off && spring.Off && hammer.Fallen && carrier.Closed // a cocked hammer compresses the spring completely
        fitsWhen: spring.Off && striker.On && carrier.Closed
        soundIn: "springIn"; soundOut: "springOut"
        Rod { material: "steel"; axis: 0.02; from: 0.55; to: 0.945; radius: 0.012 }
        Spring { from: 0.385; to: 0.935; axis: 0.02; radius: 0.020; wire: 0.008; turns: 26; pressedBy: fireRod }
        GuideRod { id: fireRod; spring: fireSpring; follows: fireSpringSeat; at: "0.37,0,0.02"; slidesBy: "0.46,0,0"; from: 0.37; to: 0.385; radius: 0.022 }
        Extrusion { width: 0.07; bevel: 0.006; round: 0.01; outline: [0.93,0, 0.93,0.055, 0.966,0.055, 0.966,0.135, 0.99,0.135, 0.99,0.052, 0.965,0] } // stands out above the walls
        TouchBox { position: "0.79,0,0.02"; size: "0.36,0.18,0.12" }
        TouchBox { position: "0.965,0,0.11"; size: "0.12,0.04,0.13" } // the end that stands out
    }

    ReturnSpring {
        id: spring; pusher: springSeat
        front: 0.05; rear: 0.895; axis: 0.145; travel: 0.58
        leavesWhen: cover.Off && carrier.Closed; fitsWhen: carrier.Closed
    }

    SlidingPart { // after a turn it is free of its catch, and slides back out of the empty receiver
        id: gasTube
        seatRadius: 0.3; mass: 0.08
        fittedAt: "-0.45,0,0.145"; homeAngles: "0,0,0"; handAngles: "60,0,0"
        Stretch { name: "Turning"; turnsTo: "60,0,0"; byItself: true; time: 0.25 }
        Stretch { to: "0.05,0,0.145" }
        leavesWhen: carrier.Off; fitsWhen: carrier.Off && cover.Off
        pushedHomeWhen: !carrier.Off // the carrier's rod runs into the gas tube
        Lathe { axis: 0.145; profile: [-0.24,0.038, -0.24,0.046, -0.66,0.046, -0.66,0.038] }
        Lathe { axis: 0.145; profile: [-0.25,0.046, -0.25,0.054, -0.29,0.054, -0.29,0.046] }
        Block { width: 0.03; bevel: 0.004; corners: [-0.29,0.185, -0.25,0.205] }
    }

    Toggle { // on fire in the plan; turned up, its end closes the slot in which the handle runs
        id: safety
        position: "0.72,-0.09,-0.02"
        Notch { name: "Fire"; at: 26 }
        Notch { name: "Safe"; at: 44; when: carrier.back < 0.2 || carrier.Off } // further back the handle blocks it
        soundToggle: "latchHeavy"
        SafetyLever { position: "0.72,0.007,-0.02"; down: 18 }
        TouchBox { position: "0.54,0.105,-0.02"; size: "0.42,0.03,0.14" } // when the weapon is turned over, a finger moves it through the wall
    }

    Cases { id: cases; maxRandomForce: 0.7 }
    FlyingBullet { id: bullet; from: "-0.28,0,0.02"; to: Qt.vector3d(vss.muzzle, 0, 0.02) }
    Flash {
        id: flash
        soundDefault: "shotRifle"
        bare: Particles {}
        silenced: Particles { position: Qt.vector3d(vss.silencedMuzzle, 0, 0.02); angles: "0,180,0"; size: 0.2; smoke: 0.6 }
    }
    Feed {
        id: feed
        face: bolt.face
        lips: "0.33,0,-0.045"; ramp: "0.22,0,-0.025"; ejectsAt: 0.27; rampAngle: "0,7,0"
        muzzleSpeed: 300
    }
    AmmoBox { position: "-1.1,-0.07,-1.5" }
}
