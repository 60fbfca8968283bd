import QtQuick
import Armourer

// 838 mm with the stock drawn out. The bore lies at z 0, the closed bolt's face at x 0, the muzzle at x -1.985.
ModelScene {
    RootDetail {
        id: upper
        fromAngle: "0,0,180"; toAngle: "0,0,0" // its right side up: there are port, forward assist and magazine catch
        Extrusion { material: "anodised"; width: 0.014; middle: -0.082; bevel: 0.005; outline: [-0.085,-0.078, -0.085,0.05, 0.93,0.05, 0.93,-0.078]; hole: [0.052,-0.045, 0.052,0.04, 0.402,0.04, 0.402,-0.045] }
        Extrusion { material: "anodised"; width: 0.014; middle: 0.082; bevel: 0.005; outline: [-0.085,-0.078, -0.085,0.05, 0.93,0.05, 0.93,-0.078] }
        Sheet { material: "anodised"; from: -0.085; to: 0.93; thickness: 0.014; round: 0.015; path: [-0.082,0.045, -0.055,0.09, -0.055,0.125, 0.055,0.125, 0.055,0.09, 0.082,0.045] }
        Extrusion { material: "anodised"; width: 0.106; bevel: 0.006; outline: [-0.08,0.13, -0.08,0.152, -0.053,0.152, -0.053,0.13]; count: 18; step: "0.05,0,0" } // rail
        Extrusion { material: "anodised"; width: 0.04; middle: -0.1; bevel: 0.018; round: 0.02; outline: [0.40,-0.045, 0.40,0.05, 0.50,0.045, 0.55,-0.03, 0.52,-0.05] } // throws cases forward, past the cheek of who shoots left-handed
        Lathe { material: "anodised"; axis: 0.01; middle: -0.1; profile: [0.83,0, 0.83,0.033, 0.66,0.033, 0.60,0.012, 0.60,0] } // housing of the forward assist
        Extrusion { material: "anodised"; width: 0.075; round: 0.02; outline: [-0.04,-0.07, -0.04,-0.135, 0.02,-0.135, 0.02,-0.07] } // its two lugs, for the pins
        Extrusion { material: "anodised"; width: 0.075; round: 0.02; outline: [0.755,-0.07, 0.755,-0.155, 0.825,-0.155, 0.825,-0.07] }

        Node {
            id: barrel
            Lathe { material: "steel"; profile: [0.05,0.051, 0.05,0.066, -0.085,0.066, -0.085,0.045] } // its extension, in which the bolt locks
            Lathe { material: "anodised"; profile: [-0.085,0.045, -0.60,0.040, -1.27,0.040, -1.27,0.048, -1.385,0.048, -1.395,0.037, -1.515,0.037, -1.525,0.048, -1.775,0.048, -1.78,0.031, -1.84,0.031, -1.84,0.0145, -1.80,0.0143] }
            // front sight: gas block, its frame, the post between its ears, the bayonet's lug
            Extrusion { material: "anodised"; width: 0.10; bevel: 0.02; round: 0.02; outline: [-1.10,-0.06, -1.10,0.06, -1.05,0.06, -1.05,-0.06] }
            Extrusion { material: "anodised"; width: 0.10; bevel: 0.02; round: 0.02; outline: [-1.265,-0.06, -1.265,0.06, -1.205,0.06, -1.205,-0.06] }
            Extrusion { material: "anodised"; width: 0.05; bevel: 0.012; round: 0.012; outline: [-1.265,0.04, -1.225,0.15, -1.19,0.275, -1.115,0.275, -1.05,0.06, -1.05,0.04]; hole: [-1.20,0.085, -1.165,0.205, -1.14,0.205, -1.105,0.085] }
            Extrusion { material: "anodised"; width: 0.014; middle: 0.028; bevel: 0.004; round: 0.012; outline: [-1.195,0.26, -1.205,0.335, -1.19,0.345, -1.12,0.345, -1.105,0.335, -1.11,0.26]; count: 2; step: "0,-0.056,0" }
            Extrusion { material: "anodised"; width: 0.012; bevel: 0.002; outline: [-1.16,0.27, -1.16,0.325, -1.148,0.325, -1.148,0.27] }
            Extrusion { material: "anodised"; width: 0.05; bevel: 0.006; outline: [-1.265,-0.105, -1.265,-0.05, -1.21,-0.05, -1.215,-0.105] }
            Strip { material: "anodised"; width: 0.07; thickness: 0.014; round: 0.03; path: [-1.085,-0.055, -1.09,-0.13, -1.05,-0.13, -1.055,-0.055] } // sling loop
        }
        Node {
            id: gasTube
            Lathe { material: "steel"; axis: 0.088; profile: [0.045,0, 0.045,0.012, -1.12,0.012, -1.12,0] }
        }
        Node {
            id: handguard
            Lathe { material: "anodised"; profile: [-0.085,0.07, -0.085,0.108, -0.11,0.112, -0.185,0.137, -0.20,0.137, -0.20,0.10] } // slip ring
            Lathe {
                material: "polymer"; bevel: 0.004
                profile: [-0.20,0.125].concat(...Array.from({length: 10}, (_, i) => -0.21 - i * 0.077).map(x => [x,0.125, x - 0.014,0.135, x - 0.049,0.135, x - 0.063,0.125]), [-0.985,0.123, -1.02,0.10])
            }
            Lathe { material: "anodised"; profile: [-1.02,0.05, -1.02,0.115, -1.035,0.115, -1.035,0.05] } // cap
        }
        FlameEmmiter {
            id: flame
            position: "-1.985,0,0"
            soundDefault: "shotRifle"; soundMuzzle: "shotRifle"; soundSilent: "shotSilenced"
            psDefault: Particles { position: "-1.84,0,0"; angles: "0,180,0"; size: 1.2 }
            psMuzzle: Particles { position: "-1.985,0,0"; angles: "0,180,0"; size: 0.6 }
            psSilencer: Particles { position: "-2.53,0,0"; angles: "0,180,0"; size: 0.15; smoke: 2 }
            psChamber: Particles { position: "0.2,-0.09,0"; angles: "0,0,270"; size: 0.15; smoke: 0.5 }
        }
        Node { id: port; position: "0.25,-0.07,0"; angles: "75,0,0" } // cases fly along its z axis
        Node { id: caughtCarrier; position: "0.95,0,0" }              // where the bolt catch holds it
    }

    M4a1Lower {
        id: lower
        position: "-0.01,0,-0.105"; mass: 0.6
        fromAngle: "0,90,0"; blockedAngle: "0,91.5,0"; preOpenedAngle: "0,91.5,0"; toAngle: "0,130,0"
        attachedBounds: Segment { from: "-0.01,0,-0.105"; to: "-0.13,0,-0.33" }
        soundFallDown: "fallSteel"
        // the receiver: a wall on each side with the raised magazine well, closed below and behind
        Extrusion { material: "anodised"; width: 0.012; middle: -0.068; bevel: 0.004; round: 0.02; outline: [-0.045,-0.08, -0.045,-0.13, 0.02,-0.155, 0.032,-0.395, 0.445,-0.385, 0.45,-0.268, 0.80,-0.268, 0.90,-0.20, 0.995,-0.10, 0.995,-0.02, 0.935,-0.02, 0.93,-0.08] }
        Extrusion { material: "anodised"; width: 0.012; middle: 0.068; bevel: 0.004; round: 0.02; outline: [-0.045,-0.08, -0.045,-0.13, 0.02,-0.155, 0.032,-0.395, 0.445,-0.385, 0.45,-0.268, 0.80,-0.268, 0.90,-0.20, 0.995,-0.10, 0.995,-0.02, 0.935,-0.02, 0.93,-0.08] }
        Extrusion { material: "anodised"; width: 0.01; middle: -0.076; bevel: 0.005; round: 0.025; outline: [0.025,-0.10, 0.04,-0.39, 0.44,-0.38, 0.44,-0.27, 0.40,-0.14, 0.40,-0.10]; count: 2; step: "0,0.152,0" }
        Extrusion { material: "anodised"; width: 0.13; outline: [0.03,-0.39, 0.03,-0.15, 0.05,-0.12, 0.055,-0.39] }
        Extrusion { material: "anodised"; width: 0.13; outline: [0.425,-0.38, 0.425,-0.10, 0.445,-0.10, 0.445,-0.38] }
        Extrusion { material: "anodised"; width: 0.13; outline: [0.44,-0.268, 0.44,-0.252, 0.54,-0.252, 0.54,-0.268] }
        Extrusion { material: "anodised"; width: 0.13; outline: [0.65,-0.268, 0.65,-0.252, 0.80,-0.252, 0.80,-0.268] }
        Extrusion { material: "anodised"; width: 0.13; outline: [0.84,-0.235, 0.84,-0.08, 0.93,-0.08, 0.94,-0.055, 0.99,-0.055, 0.99,-0.10, 0.90,-0.195] }
        Lathe { material: "anodised"; profile: [1.0,0.065, 1.0,0.085, 0.935,0.085, 0.935,0.065] } // ring into which the tube is screwed
        Strip { material: "anodised"; width: 0.06; thickness: 0.018; round: 0.05; path: [0.44,-0.365, 0.505,-0.43, 0.66,-0.43, 0.715,-0.35] } // trigger guard
        Pin { material: "parkerised"; x: 0.49; z: -0.20; profile: [-0.078,0, -0.078,0.012, 0.078,0.012, 0.078,0] } // the hammer's axis
        Pin { material: "parkerised"; x: 0.595; z: -0.235; profile: [-0.078,0, -0.078,0.012, 0.078,0.012, 0.078,0] } // the trigger's
        Node { id: tubeBottom; position: "1.765,0,0" }
        Node {
            id: tube
            Lathe { material: "anodised"; profile: [1.79,0, 1.79,0.073, 1.0,0.073, 1.0,0.0645, 1.765,0.0645, 1.765,0] }
            Lathe { material: "anodised"; flutes: 13; depth: 0.012; profile: [1.045,0.07, 1.045,0.098, 1.015,0.098] } // castle nut
            Extrusion { material: "anodised"; width: 0.14; bevel: 0.008; round: 0.03; outline: [1.0,-0.11, 1.0,0.09, 1.014,0.09, 1.014,-0.11] }
        }
        Node {
            id: grip
            Extrusion { material: "polymer"; width: 0.125; bevel: 0.045; round: 0.06; outline: [0.70,-0.262, 0.83,-0.262, 0.89,-0.20, 0.94,-0.215, 0.905,-0.33, 1.035,-0.655, 1.02,-0.71, 0.97,-0.725, 0.86,-0.70, 0.825,-0.64, 0.74,-0.39] }
            Extrusion { material: "polymer"; width: 0.11; bevel: 0.03; round: 0.03; outline: [0.775,-0.425, 0.757,-0.475, 0.785,-0.51, 0.86,-0.50, 0.84,-0.41] } // rest for the middle finger
        }
        Detail { // keeps the buffer in its tube
            id: retainer
            position: "0.922,0,-0.068"; moveBoundsObj: Segment { from: "0.922,0,-0.068"; to: "0.922,0,-0.09" }
            Extrusion { material: "steel"; width: 0.025; bevel: 0.004; outline: [0.91,-0.10, 0.91,-0.055, 0.934,-0.055, 0.934,-0.10] }
        }

        M4a1LowerPin {
            id: rearPin
            position: "0.79,0,-0.118"; moveBoundsObj: Segment { from: "0.79,0,-0.118"; to: "0.79,-0.10,-0.118" }
            byTap: true; soundOff: "pinIn"; soundOn: "pinOut"
            Pin { material: "parkerised"; x: 0.79; z: -0.118; profile: [-0.08,0, -0.08,0.018, 0.078,0.018, 0.078,0.024, 0.086,0.024, 0.086,0] }
            TouchBox { position: "0.79,0.05,-0.118"; size: "0.07,0.28,0.07" } // from either side, in or out
        }
        M4a1LowerPin {
            id: frontPin
            position: "-0.01,0,-0.105"; moveBoundsObj: Segment { from: "-0.01,0,-0.105"; to: "-0.01,-0.10,-0.105" }
            byTap: true; soundOff: "pinIn"; soundOn: "pinOut"
            Pin { material: "parkerised"; x: -0.01; z: -0.105; profile: [-0.08,0, -0.08,0.018, 0.078,0.018, 0.078,0.024, 0.086,0.024, 0.086,0] }
            TouchBox { position: "-0.01,0.05,-0.105"; size: "0.07,0.28,0.07" }
        }
        M4a1MagLock {
            id: magazineCatch
            magazine: magazine; soundClick: ""
            position: "0.452,-0.08,-0.225"; moveBoundsObj: Segment { from: "0.452,-0.08,-0.225"; to: "0.452,-0.062,-0.225" }
            Pin { material: "anodised"; flutes: 14; depth: 0.003; x: 0.452; z: -0.225; profile: [-0.098,0, -0.098,0.024, -0.07,0.024, -0.07,0] }
        }
        M4a1SlideStop {
            id: boltCatch
            position: "0.46,0.078,-0.13"; fromAngle: "0,0,10"; toAngle: "0,0,21"
            soundDown: "latchLight"; soundUp: "latchLight"
            Extrusion { material: "anodised"; width: 0.016; middle: 0.088; bevel: 0.005; round: 0.012; outline: [0.43,-0.185, 0.43,-0.135, 0.445,-0.115, 0.445,-0.075, 0.49,-0.075, 0.49,-0.185] }
            Extrusion { material: "anodised"; width: 0.07; middle: 0.045; bevel: 0.004; outline: [0.45,-0.105, 0.45,-0.083, 0.48,-0.083, 0.48,-0.105] }
        }
        M4a1Buttstock {
            id: stock
            position: "1.6,0,0"; moveBoundsObj: Segment { from: "1.4,0,0"; to: "1.805,0,0" }
            soundPush: "latchLight"; soundRelease: "latchHeavy"
            Lathe { material: "polymer"; bevel: 0.012; profile: [1.99,0, 1.99,0.09, 1.28,0.09, 1.265,0.082, 1.265,0.07] } // round the tube
            Extrusion { material: "polymer"; width: 0.075; bevel: 0.02; round: 0.04; outline: [1.32,-0.04, 1.98,-0.04, 1.98,-0.54, 1.93,-0.55, 1.86,-0.44, 1.64,-0.20, 1.53,-0.135, 1.32,-0.115]; slots: [1.925,-0.40, 1.925,-0.30, 0.03] }
            Extrusion { material: "polymer"; width: 0.13; bevel: 0.025; round: 0.03; outline: [1.95,0.085, 2.0,0.075, 2.003,-0.54, 1.975,-0.57, 1.925,-0.565, 1.955,-0.48] } // butt plate
            lever: Detail {
                position: "1.50,0,-0.12"; fromAngle: "0,270,0"; toAngle: "0,277,0"
                Extrusion { material: "polymer"; width: 0.05; bevel: 0.01; round: 0.015; outline: [1.35,-0.15, 1.35,-0.125, 1.52,-0.115, 1.53,-0.145, 1.48,-0.155] }
            }
            lockPin: Detail {
                position: "1.40,0,-0.09"; moveBoundsObj: Segment { from: "1.40,0,-0.09"; to: "1.40,0,-0.105" }
                Extrusion { material: "steel"; width: 0.03; outline: [1.385,-0.125, 1.385,-0.07, 1.415,-0.07, 1.415,-0.125] }
            }
        }

        M4a1Selector {
            id: selector
            position: "0.70,0,-0.165"
            notches: [90, 180, 270] // forward, up, back
            Extrusion { material: "anodised"; width: 0.014; middle: -0.084; bevel: 0.005; round: 0.02; outline: [0.675,-0.19, 0.675,-0.14, 0.715,-0.14, 0.81,-0.153, 0.81,-0.177, 0.715,-0.19]; count: 2; step: "0,0.168,0" }
            Pin { material: "anodised"; x: 0.70; z: -0.165; profile: [-0.085,0, -0.085,0.022, 0.085,0.022, 0.085,0] }
            detent: Detail {
                position: "0.70,0.03,-0.20"; moveBoundsObj: Segment { from: "0.70,0.03,-0.20"; to: "0.70,0.03,-0.213" }
                Extrusion { material: "steel"; width: 0.012; middle: 0.03; outline: [0.694,-0.245, 0.694,-0.185, 0.706,-0.185, 0.706,-0.245] }
            }
        }
        M4a1Trigger {
            id: trigger
            position: "0.595,0,-0.235"
            fromAngle: "0,200,0"; toAngle: "0,178,0"; kick: 9; onSafetyAngle: "0,197,0"
            soundPushed: ""
            Extrusion { material: "parkerised"; width: 0.045; bevel: 0.007; round: 0.012; outline: [0.505,-0.215, 0.67,-0.222, 0.67,-0.245, 0.625,-0.25, 0.622,-0.33, 0.595,-0.40, 0.572,-0.398, 0.59,-0.33, 0.582,-0.252, 0.505,-0.235] }
        }
        M4a1Sear {
            id: disconnector
            layer: 0; position: "0.595,0,-0.235"; fromAngle: "0,200,0"; toAngle: "0,188,0"
            Extrusion { material: "parkerised"; width: 0.016; bevel: 0.003; outline: [0.575,-0.215, 0.58,-0.15, 0.555,-0.135, 0.60,-0.13, 0.61,-0.205, 0.66,-0.21, 0.66,-0.22, 0.58,-0.22] }
        }
        M4a1AutoSear {
            id: autoSear
            layer: 0; position: "0.745,0,-0.115"; fromAngle: "0,180,0"; toAngle: "0,194,0"
            Extrusion { material: "steel"; width: 0.018; middle: 0.035; bevel: 0.003; outline: [0.73,-0.14, 0.695,-0.11, 0.70,-0.095, 0.735,-0.10, 0.75,-0.07, 0.765,-0.07, 0.765,-0.135] }
        }
        M4a1Hammer {
            id: hammer
            layer: 0; position: "0.49,0,-0.20"
            fromAngle: "0,202,0"; toAngle: "0,273,0"; cockedFront: 258; cockedBack: 267; autoCocked: 267
            soundMisFire: "soundDryFire"
            Extrusion { material: "parkerised"; width: 0.045; bevel: 0.006; round: 0.01; outline: [0.465,-0.22, 0.47,-0.17, 0.455,-0.07, 0.43,-0.03, 0.43,0.03, 0.475,0.03, 0.49,-0.03, 0.51,-0.17, 0.515,-0.22] }
            Node { id: hammerFace; position: "0.20,0,0" } // as far ahead of its face as the firing pin's middle
        }
    }

    M4a1Recoil {
        id: buffer
        parentObj: lower
        position: "2.5,-0.08,-0.75"; angles: "0,140,0"; mass: 0.15
        fromAngle: "0,180,0"; toAngle: "0,187,0"
        attached2Bounds: Segment { from: "0.905,0,0"; to: "1.385,0,0" }
        attachedBounds: Segment { from: "0.47,0,0.04"; to: "0.905,0,0" }
        retainer: retainer; tubeBottom: tubeBottom; carrierRear: carrierRear
        soundIn1: "springIn"; soundOut2: "springOut"; soundFallDown: "fallSteelLight"
        Lathe { material: "aluminium"; profile: [1.22,0, 1.22,0.043, 0.94,0.043, 0.94,0.0605, 0.91,0.0605, 0.905,0.05, 0.905,0] }
        Lathe { material: "rubber"; profile: [1.265,0, 1.265,0.03, 1.22,0.035] }
        Spring { from: 1.765; to: 0.945; radius: 0.053; wire: 0.010; turns: 25; pressedBy: springEnd }
        springEnd: Detail {
            id: springEnd
            position: "1.765,0,0"; moveBoundsObj: Segment { from: "2.265,0,0"; to: "1.4,0,0" } // this end sets the rate of fire
        }
        TouchBox { position: "0.92,0,0"; size: "0.05,0.19,0.16" }
    }

    M4a1Slide {
        id: carrier
        position: "-1.9,-0.07,0.6"; angles: "180,0,0"; mass: 0.3
        fromAngle: "0,0,0"; toAngle: "0,6,0"
        lockedBounds: Segment { from: "0.5,0,0"; to: "0.54,0,0" }
        attachedBounds: Segment { from: "0.975,0,0"; to: "0.5,0,0" }
        preAttachedBounds: Segment { from: "1.43,0,0.02"; to: "0.975,0,0" }
        caughtAt: caughtCarrier; handlePulls: handlePulls; handlePushes: handlePushes
        soundFallDown: "fallSteel"
        Lathe { material: "parkerised"; profile: [0.42,0, 0.42,0.061, 0.085,0.061, 0.075,0.054, 0.075,0.035, 0.30,0.032, 0.30,0] }
        Sheet { material: "parkerised"; from: 0.42; to: 0.87; thickness: 0.013; round: 0; path: [-0.046,-0.030, -0.0545,-0.005, -0.051,0.02, -0.037,0.041, -0.015,0.053, 0.015,0.053, 0.037,0.041, 0.051,0.02, 0.0545,-0.005, 0.046,-0.030] }
        Lathe { material: "parkerised"; profile: [0.905,0.03, 0.905,0.061, 0.87,0.061, 0.87,0.03] }
        Extrusion { material: "parkerised"; width: 0.036; bevel: 0.005; round: 0.006; outline: [0.17,0.055, 0.175,0.098, 0.34,0.098, 0.35,0.055] } // gas key
        Lathe { material: "steel"; axis: 0.088; profile: [0.18,0.014, 0.18,0.018, 0.06,0.018, 0.06,0.0135, 0.18,0.0135] }
        Extrusion { material: "parkerised"; width: 0.01; middle: -0.058; bevel: 0.003; outline: [0.45,-0.01, 0.455,0.02, 0.467,0.02, 0.467,-0.01]; count: 12; step: "0.023,0,0" } // notches for the forward assist
        Node { id: carrierRear; position: "0.905,0,0" }
        Node { id: carrierPushes; position: "0.5,0,0.1" }
        Node { id: carrierPulls; position: "0.045,0,0.1" }
    }

    M4a1Handler {
        id: handle
        position: "-1.9,-0.08,1.0"; angles: "0,270,270"; mass: 0.1
        fromAngle: "0,270,0"; toAngle: "0,270,270" // loose, it lies flat
        attachedBounds: Segment { from: "0.975,0,0.1"; to: "0.5,0,0.1" }
        preAttachedBounds: Segment { from: "1.33,0,0.1"; to: "0.975,0,0.1" }
        carrierPushes: carrierPushes; carrierPulls: carrierPulls
        soundFallDown: "fallSteelLight"
        Sheet { material: "anodised"; from: 0.04; to: 0.94; thickness: 0.008; round: 0; path: [-0.032,0.075, -0.032,0.111, 0.032,0.111, 0.032,0.075] }
        Extrusion { material: "anodised"; width: 0.25; bevel: 0.008; round: 0.012; outline: [0.935,0.092, 0.935,0.128, 0.985,0.128, 1.005,0.11, 0.985,0.092] }
        latch: Detail {
            position: "0.95,0.09,0.11"; fromAngle: "0,90,0"; toAngle: "0,90,10"
            Extrusion { material: "anodised"; width: 0.06; middle: 0.1; bevel: 0.006; round: 0.01; outline: [0.90,0.098, 0.90,0.12, 0.94,0.132, 1.0,0.132, 1.0,0.098] }
        }
        Node { id: handlePulls; position: "0.5,0,0" }
        Node { id: handlePushes; position: "1.0,0,0" }
        TouchBox { position: "0.97,0,0.112"; size: "0.12,0.27,0.09" }
    }

    M4a1Bolt {
        id: bolt
        parentObj: carrier
        position: "-1.0,-0.09,0.75"; angles: "0,270,0"; mass: 0.06
        fromAngle: "0,270,0"; toAngle: "0,270,22"; detachedAngle: "0,270,0"
        lockedBounds: Segment { from: "0.1,0,0"; to: "0.06,0,0" } // as far as the carrier runs meanwhile
        attachedBounds: Segment { from: "0.1,0,0"; to: "-0.25,0,0" }
        soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; flutes: 8; depth: 0.012; profile: [0.045,0.03, 0.045,0.048, 0.0,0.048, 0.0,0.026, 0.01,0.024] } // its lugs
        Lathe { material: "steel"; profile: [0.355,0, 0.355,0.018, 0.33,0.022, 0.19,0.022, 0.19,0.031, 0.145,0.031, 0.14,0.029, 0.07,0.033, 0.045,0.033] }
        Node { id: boltFace; position: "0,0,0" }
        extractor: Detail {
            position: "0.06,-0.035,0"; fromAngle: "0,90,0"; toAngle: "0,90,10"
            Extrusion { material: "parkerised"; width: 0.014; middle: -0.038; bevel: 0.003; outline: [0.005,-0.012, 0.005,0.012, 0.12,0.009, 0.12,-0.009] }
        }
    }
    M4a1BoltLock {
        id: camPin
        parentObj: bolt
        position: "-1.5,-0.11,0.05"; angles: "0,90,0"; mass: 0.02
        fromAngle: "325,90,0"; toAngle: "0,90,0" // leans to the left, clear of the gas key
        attachedBounds: Segment { from: "0.15,0.03,0.043"; to: "0.15,0.104,0.15" }
        soundIn: "pinIn"; soundOut: "pinOut"; soundFallDown: "fallSteelLight"
        Pin { material: "steel"; position: "0.15,0,0"; angles: "55,0,0"; x: 0; z: 0; profile: [-0.055,0, -0.055,0.016, 0.045,0.016, 0.045,0.02, 0.068,0.02, 0.068,0] }
        TouchBox { position: "0.15,0.045,0.06"; size: "0.06,0.07,0.06" }
    }
    M4a1Striker {
        id: firingPin
        parentObj: carrier
        position: "-2.9,-0.12,0.6"; angles: "0,270,0"; mass: 0.02
        fromAngle: "0,270,0"; toAngle: "0,270,0"
        attachedBounds: Segment { from: "0.2,0,0"; to: "0.187,0,0" }
        preAttachedBounds: Segment { from: "0.2,0,0"; to: "0.75,0,0" }
        hammerFace: hammerFace
        soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; profile: [0.43,0, 0.43,0.02, 0.405,0.02, 0.405,0.011, 0.37,0.011, 0.365,0.02, 0.355,0.02, 0.35,0.0115, 0.06,0.0115, 0.05,0.006, 0.012,0.006, 0.012,0] }
        TouchBox { position: "0.38,0,0"; size: "0.14,0.14,0.08" }
    }
    M4a1StrikerPin {
        id: retainingPin
        parentObj: carrier
        position: "-2.9,-0.12,0.9"; angles: "0,0,90"; mass: 0.01
        fromAngle: "0,0,0"; toAngle: "0,0,90"
        attachedBounds: Segment { from: "0.388,0,0"; to: "0.388,0.14,0" }
        soundFallDown: "fallSteelLight"
        Pin { material: "steel"; x: 0.388; z: 0; profile: [-0.055,0, -0.055,0.006, 0.056,0.006, 0.056,0.013, 0.064,0.013, 0.064,0] }
    }

    M4a1Magazine {
        id: magazine
        parentObj: lower
        position: "0.95,0,-1.25"; mass: 0.15
        fromAngle: "0,270,0"
        attachBounds: Segment { from: "0.24,0,-0.2"; to: "0.24,0,-0.56" }
        catchLever: magazineCatch; reloadObject: ammoTray
        soundConnect: "soundClipIn1"; soundAttach: "magazineInSteel"; soundDisconnect: "magazineOutSteel"; soundDetach: "soundClipOut2"; soundFallDown: "fallSheet"
        Extrusion { material: "parkerised"; width: 0.112; bevel: 0.014; round: 0.02; outline: [0.407,-0.075, 0.398,-0.301, 0.383,-0.452, 0.361,-0.601, 0.332,-0.749, 0.300,-0.881, -0.021,-0.795, 0.008,-0.677, 0.034,-0.545, 0.054,-0.411, 0.067,-0.277, 0.075,-0.074] }
        Strip { material: "parkerised"; width: 0.118; thickness: 0.016; round: 0.2; path: [0.144,-0.375, 0.126,-0.513, 0.101,-0.650, 0.074,-0.77] } // ribs
        Strip { material: "parkerised"; width: 0.118; thickness: 0.016; round: 0.2; path: [0.223,-0.384, 0.205,-0.526, 0.179,-0.667, 0.151,-0.79] }
        Strip { material: "parkerised"; width: 0.118; thickness: 0.016; round: 0.2; path: [0.303,-0.392, 0.284,-0.538, 0.258,-0.683, 0.23,-0.81] }
        Extrusion { material: "parkerised"; width: 0.125; round: 0.008; outline: [0.314,-0.880, 0.307,-0.904, -0.038,-0.809, -0.032,-0.788] } // floor plate
        Extrusion { material: "parkerised"; width: 0.01; middle: 0.05; bevel: 0.003; outline: [0.20,-0.08, 0.21,-0.052, 0.395,-0.052, 0.405,-0.08]; count: 2; step: "0,-0.1,0" } // lips
        stack: M4a1MagBullets {
            id: rounds
            position: "0.385,0,-0.068" // base of the top round, under the bolt's path
            capacity: 30; pitch: 0.0245; side: 0.024; bend: 0.45
            follower: Detail { position: "0.385,0,-0.068"; Extrusion { material: "polymer"; width: 0.09; bevel: 0.005; outline: [0.095,-0.10, 0.095,-0.07, 0.385,-0.07, 0.385,-0.10] } }
            coil: Component { Node { Lathe { material: "spring"; middle: -0.03; profile: [-0.04,0, -0.04,0.005, -0.25,0.005, -0.25,0]; count: 2; step: "0,0.06,0" } } }
        }
    }

    M4a1DustCover {
        id: dustCover
        position: "0.23,-0.094,-0.052"; fromAngle: "0,90,10"; toAngle: "0,90,165"
        Extrusion { material: "anodised"; width: 0.01; middle: -0.095; bevel: 0.004; round: 0.01; outline: [0.048,-0.05, 0.048,0.044, 0.404,0.044, 0.404,-0.05] }
        Extrusion { material: "anodised"; width: 0.006; middle: -0.102; bevel: 0.003; round: 0.01; outline: [0.08,-0.03, 0.08,0.025, 0.37,0.025, 0.37,-0.03] }
        Lathe { material: "anodised"; axis: -0.052; middle: -0.094; profile: [0.43,0, 0.43,0.008, 0.03,0.008, 0.03,0] }
    }
    M4a1ForwardAssist {
        id: forwardAssist
        position: "0.87,-0.1,0.01"; toAngle: "0,270,0"; moveBoundsObj: Segment { from: "0.87,-0.1,0.01"; to: "0.83,-0.1,0.01" }
        Lathe { material: "anodised"; axis: 0.01; middle: -0.1; profile: [0.905,0, 0.905,0.026, 0.88,0.029, 0.872,0.018, 0.80,0.018, 0.80,0] }
    }

    M4a1BarrelEnd {
        id: flashHider
        staysOn: true; insteadOf: silencer
        position: "2.4,0,0.5"; angles: "0,0,0"; mass: 0.05
        fromAngle: "0,0,0"; toAngle: "720,0,0"
        attachedBounds: Segment { from: "-1.88,0,0"; to: "-1.955,0,0" }
        soundIn: "screwIn"; soundOut: "screwOut"; soundFallDown: "fallSteelLight"
        Lathe { material: "anodised"; profile: [-1.765,0.032, -1.765,0.053, -1.835,0.055, -1.84,0.055] }
        Lathe { material: "anodised"; flutes: 6; depth: 0.014; profile: [-1.84,0.03, -1.84,0.055, -1.965,0.055] }
        Lathe { material: "anodised"; profile: [-1.965,0.055, -1.985,0.052, -1.985,0.03, -1.85,0.028] }
    }
    M4a1BarrelEnd {
        id: silencer
        silences: true; insteadOf: flashHider
        position: "1.3,0,0.75"; angles: "0,0,0"; mass: 0.2
        fromAngle: "0,0,0"; toAngle: "720,0,0"
        attachedBounds: Segment { from: "-2.05,0,0"; to: "-2.125,0,0" }
        soundIn: "screwIn"; soundOut: "screwOut"; soundFallDown: "fallSteel"
        Lathe { material: "anodised"; profile: [-1.765,0.04, -1.765,0.075, -1.80,0.092, -2.52,0.092, -2.53,0.085, -2.53,0.03, -2.50,0.03] }
        Lathe { material: "anodised"; flutes: 24; depth: 0.005; profile: [-1.83,0.09, -1.83,0.098, -1.93,0.098, -1.93,0.09] }
        Node {
            id: baffles
            Lathe { material: "steel"; bevel: 0; profile: [-1.90,0.02, -1.95,0.085, -1.96,0.08]; count: 6; step: "-0.09,0,0" }
        }
    }
    M4a1Sights {
        id: carryHandle
        staysOn: true; insteadOf: optics
        position: "0.4,0,1.0"; angles: "0,0,0"; mass: 0.15
        fromAngle: "0,0,0"; toAngle: "0,0,0"
        attachedBounds: Segment { from: "0.4,0,0.2"; to: "0.4,0,0.27" }
        soundIn: "latchHeavy"; soundOut: "latchLight"; soundFallDown: "fallSteelLight"
        Extrusion { material: "anodised"; width: 0.07; bevel: 0.012; round: 0.04; outline: [0.0,0.155, 0.0,0.19, 0.09,0.30, 0.16,0.325, 0.60,0.325, 0.63,0.355, 0.80,0.355, 0.82,0.31, 0.82,0.155]; hole: [0.115,0.19, 0.165,0.272, 0.58,0.272, 0.62,0.19] }
        Extrusion { material: "anodised"; width: 0.125; bevel: 0.01; outline: [0.01,0.128, 0.01,0.175, 0.81,0.175, 0.81,0.128] }
        Pin { material: "anodised"; flutes: 14; x: 0.73; z: 0.275; profile: [-0.075,0, -0.075,0.035, -0.035,0.035] } // windage
        Lathe { material: "anodised"; axis: 0.36; flutes: 13; depth: 0.002; profile: [0.765,0, 0.765,0.018, 0.745,0.018, 0.745,0] }
        screw1: Detail {
            position: "0.2,-0.08,0.155"; fromAngle: "0,20,0"; toAngle: "0,160,0"; angles: "0,20,0"
            Pin { material: "anodised"; flutes: 13; x: 0.2; z: 0.152; profile: [-0.10,0, -0.10,0.026, -0.06,0.026] }
        }
        screw2: Detail {
            position: "0.6,-0.08,0.155"; fromAngle: "0,20,0"; toAngle: "0,160,0"; angles: "0,20,0"
            Pin { material: "anodised"; flutes: 13; x: 0.6; z: 0.152; profile: [-0.10,0, -0.10,0.026, -0.06,0.026] }
        }
    }
    M4a1Sights {
        id: optics
        insteadOf: carryHandle
        position: "0.1,0,0.85"; angles: "0,0,0"; mass: 0.2
        fromAngle: "0,0,0"; toAngle: "0,0,0"
        attachedBounds: Segment { from: "0.35,0,0.25"; to: "0.35,0,0.32" }
        soundIn: "latchHeavy"; soundOut: "latchLight"; soundFallDown: "fallSteelLight"
        Lathe { material: "anodised"; axis: 0.30; profile: [0.66,0.07, 0.66,0.10, 0.60,0.10, 0.57,0.085, 0.16,0.085, 0.13,0.10, 0.06,0.10, 0.06,0.075, 0.09,0.07] }
        Lathe { material: "copper"; axis: 0.30; profile: [0.10,0, 0.09,0.05, 0.085,0.075] }
        Extrusion { material: "anodised"; width: 0.10; bevel: 0.01; round: 0.015; outline: [0.25,0.155, 0.28,0.25, 0.45,0.25, 0.48,0.155] }
        Extrusion { material: "anodised"; width: 0.125; bevel: 0.01; outline: [0.23,0.128, 0.23,0.175, 0.50,0.175, 0.50,0.128] }
        Pin { material: "anodised"; flutes: 14; x: 0.36; z: 0.33; profile: [-0.125,0, -0.125,0.03, -0.07,0.03] }
        screw1: Detail {
            position: "0.3,-0.08,0.155"; fromAngle: "0,20,0"; toAngle: "0,160,0"; angles: "0,20,0"
            Pin { material: "anodised"; flutes: 13; x: 0.3; z: 0.152; profile: [-0.10,0, -0.10,0.026, -0.06,0.026] }
        }
        screw2: Detail {
            position: "0.43,-0.08,0.155"; fromAngle: "0,20,0"; toAngle: "0,160,0"; angles: "0,20,0"
            Pin { material: "anodised"; flutes: 13; x: 0.43; z: 0.152; profile: [-0.10,0, -0.10,0.026, -0.06,0.026] }
        }
    }

    BulletPool { id: cases; port: port }
    BulletFired {
        id: bullet
        barrel: Segment { from: "-0.25,0,0"; to: "-1.985,0,0" }
        flame: flame
        Lathe { material: "copper"; profile: [0.03,0.014, 0,0.014, -0.06,0.002] }
    }
    M4a1BulletEmmiter {
        id: feed
        magazine: magazine; stack: rounds; carrier: carrier; bolt: bolt; boltFace: boltFace
        feedPath: Segment { from: "0.385,0,-0.068"; to: "0.28,0,-0.05"; then: "0,0,0" } // lip .. ramp .. chamber
        chamberPath: Segment { from: "0,0,0"; to: "0.36,0,0" }
        rampAngle: "0,6,0"; ejectAngle: "0,0,20"
        pool: cases; bullet: bullet; muzzleSpeed: 900
    }

    Prop { // a tray of rounds, where the magazine is laid
        id: ammoTray
        position: "0.85,-0.14,-1.55"
        Extrusion { material: "olive"; width: 0.015; middle: 0.0075; round: 0.04; outline: [-0.62,-0.46, 0.62,-0.46, 0.62,0.46, -0.62,0.46] }
        Extrusion { material: "olive"; width: 0.055; middle: 0.0275; round: 0.04; outline: [-0.64,-0.48, 0.64,-0.48, 0.64,0.48, -0.64,0.48]; hole: [-0.615,-0.455, 0.615,-0.455, 0.615,0.455, -0.615,0.455] }
        Lathe { material: "brass"; axis: -0.4; middle: 0.039; bevel: 0; profile: [-0.25,0.023, -0.43,0.0215, -0.445,0.016, -0.475,0.016]; count: 17; step: "0,0,0.05" }
        Lathe { material: "copper"; axis: -0.4; middle: 0.039; bevel: 0; profile: [-0.47,0.0145, -0.49,0.0135, -0.537,0.002]; count: 17; step: "0,0,0.05" }
    }

    M4a1GameController {
        round: Component { Cartridge { caseLength: 44.7; length: 57.4; head: 9.6; neck: 6.43; caliber: 5.7 } }
        upper: upper; handGuard: handguard; barrel: barrel; gasTube: gasTube
        stock: stock; flashHider: flashHider; silencer: silencer; silencerInner: baffles; sights: carryHandle; optics: optics
        magazine: magazine; magazineCatch: magazineCatch
        lower: lower; lowerTube: tube; lowerGrip: grip; rearPin: rearPin; frontPin: frontPin
        buffer: buffer; carrier: carrier; handle: handle; dustCover: dustCover; forwardAssist: forwardAssist
        firingPin: firingPin; bolt: bolt; camPin: camPin; retainingPin: retainingPin
        selector: selector; trigger: trigger; hammer: hammer; autoSear: autoSear; disconnector: disconnector; boltCatch: boltCatch
        feed: feed; bullet: bullet
    }
    M4a1TutorAnimationCtrl {}
}
