import Armourer

// The rear half of a Kalashnikov and of all rifles derived from it, from the breech on: receiver, carrier, return
// spring and trigger group. The bore is at z 0.02, the breech at x -0.1, the rear end of the receiver at x 1.08.
ModelScene {
    id: action
    property alias receiverShapes: receiver.data // the pieces that a model's scene adds to the receiver; below: to other parts
    property alias carrierShapes: carrier.data
    property alias selectorShapes: selector.data
    property alias sears: striking.sears // sears in addition to the usual ones
    property alias carrier: carrier       // the model's own scene refers to these, and changes them: `carrier.rate: 600`
    property alias spring: spring
    property alias hammer: striking.hammer
    property alias trigger: trigger
    property alias selector: selector
    property alias port: port
    property alias magazineCatch: magazineCatch
    property bool carrierBars: false      // a carrier that is back keeps the selector from the notch Single
    property int carrierLetGo: Stretch.Usual // where it goes when it is let go half out
    property bool bursts: false           // the selector has a fourth notch, for bursts
    property bool hasReducer: true        // a rate reducer delays the hammer
    property alias delaysWhen: delays.when // while this holds: some delay it by so little that only slow motion shows it
    property bool bullpup: false          // the trigger is in front of the magazine, and moves the arm of this one by a rod
    property bool milled: false           // the receiver is milled from a block instead of bent from sheet metal, so it has no rivets
    property bool sideRail: true
    property bool guarded: !bullpup       // shape the trigger guard; false: the scene shapes it
    property string gripMaterial: "polymer" // "": the scene shapes the grip
    property string carrierMaterial: "parkerised"
    property real pistonTo: -1.25         // the x coordinate of the piston's front end

    RootDetail {
        id: receiver
        showsRightSide: true // where handle, selector and ejection port are
        // stamped walls with the oval dimple above the magazine; the right one is lower where the handle runs
        Extrusion { width: 0.02; middle: 0.082; bevel: 0.004; round: 0.015
            outline: [-0.25,-0.135, -0.25,0.07, -0.22,0.092, 1.02,0.092, 1.08,0.06, 1.08,-0.135] }
        Extrusion { width: 0.02; middle: -0.082; bevel: 0.004; round: 0.015
            outline: [-0.25,-0.135, -0.25,0.07, -0.22,0.10, -0.13,0.10, -0.11,0.05, 0.20,0.05, 0.25,0.078, 0.38,0.078, 0.39,0.085, 0.655,0.085, 0.665,0.092,
                1.02,0.092, 1.08,0.06, 1.08,-0.135] }
        Block { width: 0.178; bevel: 0.001; corners: [-0.25,-0.1355, -0.005,-0.12] } // the floor in front of the magazine
        // the dimple that guides the magazine
        Pressed { visible: !action.milled; y: 0.092; bothSides: true; line: [0.10,-0.05, 0.26,-0.05]; width: 0.08; out: -0.006; soft: 0.020 }
        Pin { visible: !action.milled; x: -0.20; z: 0.03; radius: 0.013; length: 0.196; count: 3; step: "0.055,0,-0.055" } // rivets of the breech
        // rivets of the rear block
        Pin { visible: !action.milled; x: 0.965; z: -0.10; radius: 0.014; length: 0.196; count: 2; step: "0.075,0,0.07" }
        Pin { visible: !action.milled; x: 0.375; z: -0.108; radius: 0.013; length: 0.196 }
        Pin { x: 0.45; z: -0.07; bevel: 0.003; radius: 0.015; length: 0.192; count: 2; step: "0.19,0,0" } // the axes of hammer and trigger
        // rail for a sight
        Block { visible: action.sideRail; width: 0.022; middle: 0.103; round: 0.01; corners: [0.44,-0.055, 0.88,0.045]
            slots: [0.56,-0.005, 0.76,-0.005, 0.03] }
        Strip { // trigger guard: a strap of sheet steel, riveted on at both ends
            visible: action.guarded
            width: 0.085; thickness: 0.018; round: 0.05; path: [0.35,-0.142, 0.445,-0.143, 0.458,-0.312, 0.70,-0.318, 0.775,-0.275, 0.80,-0.143, 0.86,-0.142]
        }
        Node {
            visible: action.gripMaterial
            KalashnikovGrip { finish: action.gripMaterial || "polymer" }
        }

        KalashnikovCatch { id: magazineCatch }
        Condition { id: delays; when: action.hasReducer }
        KalashnikovHammer { id: striking; sprungWhen: !delays || hammer.back < 0.2 || hammer.back > 0.64 || 0.06 }

        Node {
            id: breech
            // breech and feed ramp
            Extrusion { width: 0.14; material: "steel"; outline: [-0.25,-0.13, -0.25,0.07, -0.105,0.07, -0.105,-0.02, -0.02,-0.08, -0.02,-0.13] }
            Block { width: 0.178; bevel: 0.001; corners: [0.38,-0.1355, 1.08,-0.115] }                             // the floor behind the magazine
            // the rear block; the spring's end sits behind its ledge
            Extrusion { width: 0.14; outline: [0.985,-0.13, 0.985,0.06, 1.045,0.06, 1.045,0.11, 1.08,0.11, 1.08,-0.13] }
        }
        Node { id: port; position: "0.25,-0.05,0.06"; angles: "53,304,0" } // cases fly out along its z axis
    }

    Carrier {
        id: carrier; material: action.carrierMaterial
        allAngles: "0,90,0"; mass: 0.5
        stroke: Way { from: "-1.25,0,0.155"; to: "-0.67,0,0.155"; seatRadius: 0.5 }
        rate: 650; sprungWhen: !spring.Off
        RearStop { at: -1.08; when: selector.Safe } // a lever on safe closes the slot in which the handle runs
        RearStop { at: -1.18; when: selector.Safe && !hammer.Cocked } // an uncocked hammer then stops the carrier immediately
        // behind the spring's end the carrier's rear can be lifted
        fittedAt: "-0.67,0,0.155"; Stretch { to: "-0.67,0,0.175"; turnsTo: "0,82,0"; letGo: action.carrierLetGo }
        Stretch { to: "-0.15,0,0.25"; letGo: action.carrierLetGo }
        freeWhen: spring.Off; pushedOutWhen: carrier.hitsRear // by a shot without the spring
        pushedHomeWhen: carrier.AlmostOut // back onto its rails
        Extrusion { width: 0.125; bevel: 0.006; round: 0.01; outline: [-0.11,0.075, -0.11,0.122, 0.38,0.122, 0.38,0.08, 0.30,0.075] } // its rails
        // its narrower upper part
        Extrusion { width: 0.085; bevel: 0.015; round: 0.02; outline: [-0.12,0.10, -0.11,0.20, 0.02,0.208, 0.38,0.208, 0.38,0.10] }
        Lathe { axis: 0.155; profile: [-0.08,0.036, -0.17,0.036, -0.20,0.026] }
        Node { // in a node of its own, because parts that stick out would make the carrier lie tilted on the table
            CarrierFlank { material: action.carrierMaterial }
            BoltSleeve {}
        }
        Lathe { axis: 0.155; profile: [-0.11,0.028, action.pistonTo + 0.30,0.022, action.pistonTo + 0.13,0.022, action.pistonTo + 0.13,0.038,
                action.pistonTo + 0.10,0.038, action.pistonTo + 0.10,0.030, action.pistonTo + 0.08,0.030, action.pistonTo + 0.08,0.038,
                action.pistonTo + 0.05,0.038, action.pistonTo + 0.05,0.030, action.pistonTo + 0.03,0.030, action.pistonTo + 0.03,0.038, action.pistonTo,0.038,
                action.pistonTo,0] }
        Node { id: springSeat; position: "0,0,0.135" } // the bottom of the hole for the spring
    }

    ReturnSpring { id: spring; pusher: springSeat }

    Condition { id: forward; when: carrier.back < 0.3 || carrier.AlmostOut || carrier.Off } // no further back than it gets on safe
    Toggle { // its lever closes the slot in which the handle runs. A carrier that is back pushes the selector off safe
        id: selector
        position: "0.775,-0.1,-0.03"; apart: "Auto"
        Notch { name: "Safe"; at: 40; when: forward }
        Notch { name: "Auto"; at: 33.4 }
        Notch { name: "Burst"; at: 26.7; exists: action.bursts }
        Notch { name: "Single"; at: 20; when: !action.carrierBars || forward || selector.Single }
        SafetyLever {}
        TouchBox { position: "0.5,0.105,0.02"; size: "0.4,0.03,0.15" } // when the weapon is turned over, a finger moves it through the wall
    }

    Trigger {
        id: trigger
        lockedWhen: selector.held
        position: "0.64,0,-0.07"; swings: [187,156]; blockedFraction: 0.16; resets: 0.65
        blockedWhen: selector.Safe; pushedBack: hammer.Fallen && hammer.back > 0.65 && hammer.back < 0.84
        pushedFraction: 0.52
        KalashnikovTrigger { bullpup: action.bullpup }
    }

    DrivenPlate { // the rate reducer: the hammer presses it aside on its way back, and it snaps over; the falling hammer must press it back
        id: slower; by: hammer.back; led: [0.2,0, 0.42,1, 0.421,0.45, 0.64,0]; ledBack: [0.2,0.9, 0.64,0]; at: "0.64,-0.052,-0.07"; visible: action.hasReducer
        swings: [180,165]
        width: 0.02; round: 0; outline: [0.54,-0.055, 0.54,-0.03, 0.57,-0.02, 0.67,-0.04, 0.67,-0.095, 0.62,-0.095]
        DrivenPlate {
            id: slowerHead; by: hammer.back; led: [0.42,0, 0.421,0.5, 0.64,0]; ledBack: [0.2,1, 0.64,0]; returnsIn: 0.33; at: "0.56,-0.052,-0.03"
            swings: [20,50]
            material: ""; width: 0.016; round: 0; outline: [0.545,-0.04, 0.535,0.0, 0.555,0.01, 0.575,-0.03]
            Node { id: slowerSpringSeat; position: "0.60,-0.052,-0.10" }
        }
        DrivenRod { follows: slowerSpringSeat; at: "0.70,-0.052,-0.10"; angles: "0,270,0"; material: "spring"; from: 0.70; to: 0.60; radius: 0.006 }
    }
}
