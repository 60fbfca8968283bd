import QtQuick
import Armourer

// What is behind the breech of an AK-74 and of all that was made from it: receiver, carrier, return spring, trigger group with
// its rate reducer. The bore lies at z 0.02, the breech at x -0.1, the receiver's rear at 1.08.
ModelScene {
    id: action
    required property SlidingPart cover   // which holds the return spring
    required property MagazineFeed feed
    property alias fixed: receiver.data   // what else is fast on the receiver
    property alias strikes: hammer.strikes
    property alias fits: carrier.fits
    property alias moving: carrier.data   // or on the carrier
    property alias rate: carrier.rate
    property alias driven: carrier.driven
    property alias balanced: carrier.balanced
    property alias carrierOpen: carrier.open      // nothing keeps it in
    property alias springLeaves: spring.leavesWhen
    property alias springFits: spring.fitsWhen
    property alias sears: hammer.data     // besides its usual ones
    property bool bursts: false           // its selector has a fourth notch
    property bool sideRail: true
    property bool delays: true            // its rate reducer does
    property alias onSelector: selector.data
    property alias carrier: carrier       // for what is built on it
    property alias port: port
    property alias magCatch: magCatch
    property alias hammerFace: hammerFace
    property real pistonTo: -1.25         // x of its front end
    property bool bullpup: false          // its trigger sits ahead of the magazine, and draws this one's sear by a rod
    property alias triggerDrawn: trigger.drawn
    property string gripOf: "polymer"     // "" has a grip of its own
    property bool guarded: !bullpup       // false: and a trigger guard of its own, too

    RootDetail {
        id: receiver
        fromAngle: "0,0,180"; toAngle: "0,0,0" // its right side up: there are handle, selector and ejection port
        // stamped walls with the oval dimple above the magazine; the right one is lower where the handle runs
        Extrusion { width: 0.02; middle: 0.082; bevel: 0.004; round: 0.015; outline: [-0.25,-0.135, -0.25,0.07, -0.22,0.092, 1.02,0.092, 1.08,0.06, 1.08,-0.135] }
        Extrusion { width: 0.02; middle: -0.082; bevel: 0.004; round: 0.015; outline: [-0.25,-0.135, -0.25,0.07, -0.22,0.10, -0.13,0.10, -0.11,0.05, 0.20,0.05, 0.25,0.078, 0.38,0.078, 0.39,0.085, 0.655,0.085, 0.665,0.092, 1.02,0.092, 1.08,0.06, 1.08,-0.135] }
        Pressed { y: 0.092; bothSides: true; line: [0.10,-0.05, 0.26,-0.05]; width: 0.08; out: -0.012; soft: 0.020 } // here it guides the magazine
        Pin { x: -0.20; z: 0.03; bevel: 0.004; radius: 0.013; length: 0.196; count: 3; step: "0.055,0,-0.055" } // rivets of breech
        Pin { x: 0.965; z: -0.10; bevel: 0.004; radius: 0.014; length: 0.196; count: 2; step: "0.075,0,0.07" }     // and rear block
        Pin { x: 0.375; z: -0.108; bevel: 0.004; radius: 0.013; length: 0.196 }
        Pin { material: "steel"; x: 0.45; z: -0.07; radius: 0.013; length: 0.198 } // the hammer's axis
        Pin { material: "steel"; x: 0.64; z: -0.07; radius: 0.013; length: 0.198 } // the trigger's
        Block { visible: action.sideRail; width: 0.022; middle: 0.103; bevel: 0.005; round: 0.01; corners: [0.44,-0.055, 0.88,0.045]; slots: [0.56,-0.005, 0.76,-0.005, 0.03] } // rail for a sight
        Strip { // trigger guard: a strap of sheet steel, riveted on at both ends
            visible: action.guarded
            width: 0.085; thickness: 0.018; round: 0.05; path: [0.35,-0.142, 0.445,-0.143, 0.458,-0.312, 0.70,-0.318, 0.775,-0.275, 0.80,-0.143, 0.86,-0.142]
        }
        // grip
        Node {
            visible: action.gripOf
            KalashnikovGrip { of: action.gripOf || "polymer" }
        }

        Detail { // magazine catch
            id: magCatch
            position: "0.395,0,-0.11"; swings: [100,80]; angles: "0,100,0"
            Strip { width: 0.05; thickness: 0.02; round: 0.03; path: [0.39,-0.09, 0.395,-0.16, 0.41,-0.25] }
        }
        HammerSpring { id: hammerSpring }

        Node {
            id: breech
            Extrusion { width: 0.14; material: "steel"; outline: [-0.25,-0.13, -0.25,0.07, -0.105,0.07, -0.105,-0.02, -0.02,-0.08, -0.02,-0.13] } // breech and feed ramp
            Block { width: 0.14; corners: [0.38,-0.135, 1.0,-0.115] }                                             // floor
            Extrusion { width: 0.14; outline: [0.985,-0.13, 0.985,0.06, 1.045,0.06, 1.045,0.11, 1.08,0.11, 1.08,-0.13] }                       // rear block: behind its ledge sits the spring
        }
        Node { id: port; position: "0.25,-0.05,0.06"; angles: "53,304,0" } // cases fly along its z axis
        Detail {
            id: autoSear
            layer: 0; position: "0.545,0.064,-0.06"; swings: [20,5]
            Extrusion { material: "steel"; width: 0.012; middle: 0.064; bevel: 0.003; outline: [0.53,-0.085, 0.565,-0.085, 0.565,0.0, 0.55,0.05, 0.53,0.04] }
        }
        Detail {
            id: backSear
            layer: 0; position: "0.64,0.047,-0.07"; swings: [180,150]; angles: "0,180,0"
            Extrusion { material: "steel"; width: 0.014; middle: 0.047; bevel: 0.003; outline: [0.55,-0.06, 0.55,-0.038, 0.66,-0.045, 0.66,-0.09, 0.62,-0.09] }
        }
    }

    Carrier {
        id: carrier; material: "bright"
        position: "-0.12,-0.077,1.27"; allAngles: "0,90,0"; mass: 0.5
        tilted: "0,82,0"
        stroke: Way { from: "-1.25,0,0.155"; to: "-0.67,0,0.155" }
        rate: 650; sprung: !spring.Loose
        RearStop { at: -1.08; when: selector.Safe } // the lever closes the slot in which the handle runs,
        RearStop { at: -1.18; when: selector.Safe && !hammer.Cocked } // and an uncocked hammer stops it at once
        leaves: Way { from: "-0.67,0,0.155"; to: "-0.61,0,0.175"; then: "-0.15,0,0.25" } // past the spring's end its rear turns up
        open: spring.Loose; jumpsOff: true // a shot without the spring
        Extrusion { width: 0.125; bevel: 0.006; round: 0.01; outline: [-0.11,0.075, -0.11,0.122, 0.38,0.122, 0.38,0.08, 0.30,0.075] } // its rails,
        Extrusion { width: 0.085; bevel: 0.015; round: 0.02; outline: [-0.12,0.10, -0.11,0.20, 0.02,0.208, 0.38,0.208, 0.38,0.10] }              // and its slimmer back
        Lathe { axis: 0.155; profile: [-0.08,0.036, -0.17,0.036, -0.20,0.026] }
        Node { // what sticks out is no part of its body, or it would lie askew
            CarrierFlank {}
            Extrusion { width: 0.07; bevel: 0.01; round: 0.01; outline: [0.15,0.02, 0.13,0.09, 0.36,0.09, 0.33,0.02] }
            Lathe { axis: 0.02; profile: [0.14,0.03, 0.14,0.046, 0.335,0.046, 0.335,0.03] } // holds the bolt, pushes the hammer
        }
        Lathe { axis: 0.155; profile: [-0.11,0.028, action.pistonTo + 0.30,0.022, action.pistonTo + 0.13,0.022, action.pistonTo + 0.13,0.038, action.pistonTo + 0.10,0.038, action.pistonTo + 0.10,0.030, action.pistonTo + 0.08,0.030, action.pistonTo + 0.08,0.038, action.pistonTo + 0.05,0.038, action.pistonTo + 0.05,0.030, action.pistonTo + 0.03,0.030, action.pistonTo + 0.03,0.038, action.pistonTo,0.038, action.pistonTo,0] }
        Node { id: springSeat; position: "0,0,0.135" } // the bottom of the hole in which the spring sits
    }

    KalashnikovSpring {
        id: spring
        cover: action.cover
        position: "2.6,-0.107,0.72"; allAngles: "0,90,0"; mass: 0.05
        home: "-0.05,0,0.135"
        Stretch { name: "Pressed"; to: "-0.10,0,0.135"; time: 0.05 } // its end leaves its groove
        Stretch { name: "Tilting"; turnsTo: "0,85,0"; time: 0.05 }
        Stretch { name: "Sliding"; to: "0.33,0,0.175"; letGo: Stretch.Off; time: 0.1 }
        leavesWhen: !cover.Fitted && !carrier.Back; fitsWhen: !cover.Fitted && (carrier.Closed || carrier.Open)
        underCover: 0.17; underHand: 0.33
        rod: guideRod; pusher: springSeat
        soundIn: "springIn"; sounds: "metal"; soundOut: "springOut"
        Rod { material: "steel"; axis: 0.135; from: 0.42; to: 0.98; radius: 0.017 }
        Spring { from: 0.02; to: 0.975; axis: 0.135; radius: 0.025; wire: 0.009; turns: 30; pressedBy: guideRod }
        Detail {
            id: guideRod
            position: "0,0,0.135"; slidesTo: "0.67,0,0.135"
            Lathe { material: "steel"; axis: 0.135; profile: [0,0, 0,0.028, 0.02,0.028, 0.02,0.010, 0.44,0.010, 0.44,0] }
        }
        Block { width: 0.08; bevel: 0.008; round: 0.01; corners: [0.975,0.07, 1.04,0.19] }
        Block { width: 0.05; bevel: 0.01; round: 0.01; corners: [1.03,0.13, 1.105,0.175] } // looks out through the cover
    }

    Toggle { // it closes the slot in which the handle runs: a carrier that is back pushes it off safe, and keeps it from single
        id: selector
        locked: trigger.held
        position: "0.775,-0.1,-0.03"
        apart: 1
        Notch { name: "Safe"; at: 40; when: !carrier.Back && !carrier.Leaving }
        Notch { name: "Auto"; at: 33.4 }
        Notch { name: "Burst"; at: 26.7; when: selector.at > 1.5 || (!carrier.Back && !carrier.Leaving); cut: action.bursts }
        Notch { name: "Single"; at: 20; when: selector.Single || (!carrier.Back && !carrier.Leaving) }
        SafetyLever {}
        TouchBox { position: "0.5,0.105,0.02"; size: "0.4,0.03,0.15" } // turned over, it is moved through the wall
    }

    Trigger {
        id: trigger
        locked: selector.held
        position: "0.64,0,-0.07"; swings: [187,156]; blockedAngle: "0,182,0"
        blocked: selector.Safe; pushed: hammer.Fallen && hammer.pushed > 0.65 && hammer.pushed < 0.84
        kick: 16
        KalashnikovTrigger { bullpup: action.bullpup }
    }

    Hammer {
        id: hammer
        layer: 0; position: "0.45,0,-0.07"; swings: [0,97.2]
        carrier: carrier; fires: action.feed; slowed: slower.PressedBack && action.delays
        cam: [0.07,7.6, 0.2,42.6, 0.26,54.8, 0.3,70.3, 0.36,85.3, 0.46,97.2, 0.73,97.2, 0.75,96] // the carrier's underside; with the bolt home it rests on the firing pin
        Sear { state: Hammer.UntilLocked; at: 92; when: carrier.back > 0.15; part: autoSear; sound: "soundOnAutoCock" } // it has two steps:
        Sear { state: Hammer.UntilLocked; at: 88; when: !carrier.Closed; sound: "soundOnAutoCock" }                // this one lets go
        Sear { state: Hammer.Disconnected; at: 86; when: selector.Single && trigger.pulled > 0.65; part: backSear; sound: "soundOnBackCock" }
        Sear { state: Hammer.Cocked; at: 80; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
        Extrusion { material: "steel"; width: 0.06; round: 0.01; outline: [0.425,-0.095, 0.475,-0.095, 0.47,0.03, 0.445,0.058, 0.366,0.058, 0.366,0.0, 0.425,-0.025] } // upright, or it would stand in the bolt's way when cocked
        Node { id: hammerFace; position: "0.325,0,0.02" }
        spring: hammerSpring.loop
    }

    RateReducer {
        id: slower
        hammer: hammer
        meetsFrom: 0.2; meetsTo: 0.64
        layer: 0; position: "0.64,-0.052,-0.07"; swings: [180,165]
        Extrusion { material: "steel"; width: 0.02; middle: -0.052; bevel: 0.003; outline: [0.54,-0.055, 0.54,-0.03, 0.57,-0.02, 0.67,-0.04, 0.67,-0.095, 0.62,-0.095] }
        head: Detail {
            id: slowerHead
            position: "0.56,-0.052,-0.03"; swings: [20,50]; angles: "0,20,0"
            Extrusion { material: "steel"; width: 0.016; middle: -0.052; bevel: 0.003; outline: [0.545,-0.04, 0.535,0.0, 0.555,0.01, 0.575,-0.03] }
        }
        spring: Detail {
            position: "0.70,-0.052,-0.10"; angles: "0,270,0"
            Rod { material: "spring"; middle: -0.052; axis: -0.10; from: 0.70; to: 0.60; radius: 0.006 }
        }
        springLooksTo: Node { position: "0.60,-0.052,-0.10" }
    }
}
