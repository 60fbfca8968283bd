import QtQuick
import Armourer

// 1035 mm from the flash hider (x -2.60) to the butt plate (2.57); the bore lies at z 0, the closed bolt's face at x 0,
// the operating rod runs at z -0.15. Belt or magazine: it takes both.
ModelScene {
    component Leg: Node { // of the bipod
        id: leg
        property real middle
        Extrusion { material: "parkerised"; width: 0.050; middle: leg.middle; bevel: 0.018; outline: [-1.65,-0.26, -1.59,-0.26, -1.59,-0.84, -1.65,-0.84] }
        Extrusion { material: "parkerised"; width: 0.036; middle: leg.middle; bevel: 0.014; outline: [-1.64,-0.82, -1.60,-0.82, -1.60,-1.32, -1.64,-1.32] }
        Extrusion { material: "parkerised"; width: 0.075; middle: leg.middle; bevel: 0.012; round: 0.02; outline: [-1.68,-1.30, -1.57,-1.30, -1.53,-1.35, -1.68,-1.35] }
    }
    RootDetail {
        id: receiver
        fromAngle: "0,0,180"; toAngle: "0,0,0"
        Node {
            id: walls
            Extrusion { material: "parkerised"; width: 0.21; bevel: 0.015; round: 0.02; outline: [-0.34,-0.21, -0.34,0.05, -0.28,0.095, 0.0,0.095, 0.0,0.075, -0.06,0.072, -0.06,-0.21] } // trunnion
            Extrusion { material: "parkerised"; width: 0.014; middle: 0.113; bevel: 0.005; round: 0.012; outline: [-0.30,-0.225, -0.30,0.085, 1.36,0.085, 1.36,-0.225] }
            Extrusion {
                material: "parkerised"; width: 0.014; middle: -0.113; bevel: 0.005; round: 0.012
                outline: [-0.30,-0.225, -0.30,0.085, 1.36,0.085, 1.36,-0.225]; hole: [0.10,-0.035, 0.10,0.055, 0.42,0.055, 0.42,-0.035]; slots: [0.46,-0.085, 1.12,-0.085, 0.030]
            }
            Extrusion { material: "parkerised"; width: 0.232; bevel: 0.005; outline: [-0.28,-0.225, -0.28,-0.212, 0.02,-0.212, 0.02,-0.225] }
            Extrusion { material: "parkerised"; width: 0.248; bevel: 0.006; round: 0.01; outline: [0.44,0.030, 0.44,0.050, 1.33,0.050, 1.33,0.030] } // ribs pressed into its sides
            Extrusion { material: "parkerised"; width: 0.248; bevel: 0.006; round: 0.01; outline: [-0.26,-0.165, -0.26,-0.145, 1.33,-0.145, 1.33,-0.165] }
            Pin { material: "parkerised"; x: -0.24; z: 0.03; bevel: 0.005; profile: [-0.127,0, -0.127,0.014, 0.127,0.014, 0.127,0]; count: 3; step: "0.08,0,0" } // rivets
            Pin { material: "parkerised"; x: -0.24; z: -0.19; bevel: 0.005; profile: [-0.127,0, -0.127,0.012, 0.127,0.012, 0.127,0]; count: 8; step: "0.13,0,0" }
            Pin { material: "parkerised"; x: 1.20; z: -0.04; bevel: 0.005; profile: [-0.127,0, -0.127,0.012, 0.127,0.012, 0.127,0]; count: 2; step: "0.08,0,0" }
        }
        Extrusion { material: "parkerised"; width: 0.045; middle: 0.140; bevel: 0.01; round: 0.02; outline: [-0.02,-0.20, -0.02,-0.04, 0.44,-0.04, 0.44,-0.20] } // on the left, the magazine's well
        Extrusion { material: "parkerised"; width: 0.05; middle: 0.085; bevel: 0.01; round: 0.02; outline: [-0.10,0.07, -0.10,0.14, -0.06,0.16, 0.0,0.16, 0.03,0.07]; count: 2; step: "0,-0.17,0" } // ears of the cover's hinge
        Node {
            id: frameInner
            Extrusion { material: "steel"; width: 0.016; middle: 0.098; bevel: 0.004; outline: [-0.06,-0.085, -0.06,-0.065, 1.32,-0.065, 1.32,-0.085]; count: 2; step: "0,-0.196,0" }
        }
        FoldingPart { // over the ejection port: a case throws it open, only a finger shuts it
            id: dustCover
            opens: slide.On && piston.back > 0.3 && piston.back < 0.9; openApart: true
            locked: piston.thrownBack
            position: "0.26,-0.124,-0.040"; fromAngle: "70,0,0"; toAngle: "230,0,0"
            soundOpen: "latchLight"; soundClose: "latchLight"
            Extrusion { material: "parkerised"; width: 0.012; middle: -0.127; bevel: 0.003; round: 0.01; outline: [0.080,-0.040, 0.080,0.068, 0.440,0.068, 0.440,-0.040] }
            Extrusion { material: "parkerised"; width: 0.014; middle: -0.133; bevel: 0.004; round: 0.012; outline: [0.12,-0.010, 0.12,0.040, 0.40,0.040, 0.40,-0.010] }
            Lathe { material: "parkerised"; axis: -0.045; middle: -0.126; profile: [0.08,0, 0.08,0.010, 0.44,0.010, 0.44,0] }
        }
        FlameEmmiter { id: flame; position: "-2.60,0,0"; soundDefault: "shotMachineGun"; psDefault: Particles { position: "-2.60,0,0"; angles: "0,180,0"; size: 1 } }
        Node { id: port; position: "0.30,-0.12,0.01"; angles: "75,0,0" }
        Node { id: linkPort; position: "0.28,-0.12,0.12"; angles: "45,0,0" }
    }

    // --- pins: each is pushed from side to side, and stays in its hole. On: out ---

    component CrossPin: Slider {
        id: pin
        property real x
        property real z
        byTap: true; apart: 1
        position: Qt.vector3d(pin.x, 0, pin.z)
        moveBoundsObj: Segment { from: Qt.vector3d(pin.x, 0, pin.z); to: Qt.vector3d(pin.x, -0.13, pin.z) }
        soundOn: "pinOut"; soundOff: "pinIn"
        Pin { material: "parkerised"; x: pin.x; z: pin.z; profile: [-0.135,0, -0.135,0.030, -0.122,0.030, -0.118,0.018, 0.125,0.018, 0.125,0] }
        TouchBox { position: Qt.vector3d(pin.x, -0.01, pin.z); size: Qt.vector3d(0.08, 0.56, 0.08) } // also reached from the other side
    }
    CrossPin { id: stockPin; x: 1.30; z: 0.035; locked: stockPin.On && !stock.On }
    CrossPin { id: gripPin; x: 1.30; z: -0.185; locked: gripPin.On && (!grip.On || stock.Off || stock.Sliding) }
    CrossPin { id: handguardPin; x: -0.40; z: -0.225; locked: handguardPin.On && !handguard.On }

    // --- furniture ---

    SlidingPart { // swings down about the lower pin, and comes off once that is out, too
        id: stock
        position: "-1.95,-0.05,-0.70"; angles: "0,200,0"; mass: 0.7
        fromAngle: "0,200,0"; toAngle: "0,200,0"
        home: "1.30,0,-0.185"; seat: 0.25
        Stretch { name: "Open"; turnsTo: "0,275,0"; letGo: Stretch.Open }
        Stretch { to: "1.32,0,-0.58"; when: gripPin.On; letGo: Stretch.Stays }
        leavesWhen: stockPin.On; fitsWhen: grip.On; closesWhen: (spring.On || spring.Off) && !piston.Leaving && piston.back < 0.5
        pushedOut: stockPin.On && piston.thrownBack // nothing but the pin holds it
        pushedHome: stock.Sliding // let go half off, it slips back onto the lower pin
        soundIn: "stockPolymer"; soundOut: "stockWoodOff"; soundHome: "latchHeavy"; soundUnlock: "latchLight"; soundFallDown: "fallPolymer"
        Extrusion { material: "parkerised"; width: 0.20; bevel: 0.012; round: 0.015; outline: [1.24,-0.215, 1.25,-0.15, 1.365,-0.12, 1.365,0.0, 1.25,0.01, 1.25,0.065, 1.42,0.075, 1.42,-0.215] }
        Loft {
            material: "polymer"; widths: [0.225, 0.205, 0.20, 0.215, 0.225]; oval: [0.15, 0.3, 0.35, 0.35]; round: 0.10; bevel: 0.006
            top: [1.362,0.083, 2.52,0.058]
            bottom: [1.362,-0.225, 1.60,-0.240, 2.20,-0.525, 2.52,-0.575]
        }
        Extrusion { material: "rubber"; width: 0.215; bevel: 0.02; round: 0.03; outline: [2.51,0.05, 2.555,0.04, 2.57,-0.10, 2.56,-0.55, 2.51,-0.58] }
        Extrusion { material: "engraved"; width: 0.226; bevel: 0.002; round: 0.02; outline: [2.06,-0.375, 2.19,-0.435, 2.19,-0.400, 2.06,-0.340] } // sling slot
        Extrusion { material: "polymer"; width: 0.222; bevel: 0.006; round: 0.02; outline: [1.52,-0.06, 1.52,0.03, 2.40,0.01, 2.40,-0.08] } // a panel on either side
        Driven { // the buffer, against which the rod runs
            by: piston.back; led: [0.94,0, 1,1]
            position: "1.36,0,-0.15"; moveBoundsObj: Segment { from: "1.36,0,-0.15"; to: "1.385,0,-0.15" }
            Lathe { material: "steel"; axis: -0.15; profile: [1.355,0, 1.355,0.040, 1.38,0.046, 1.46,0.046, 1.46,0] }
        }
        FoldingPart { // the shoulder rest
            id: stockTail
            position: "2.54,0,0.070"; fromAngle: "0,160,0"; toAngle: "0,330,0"
            soundOpen: "latchLight"; soundClose: "latchLight"
            Extrusion { material: "parkerised"; width: 0.16; bevel: 0.005; round: 0.01; outline: [2.26,0.060, 2.26,0.076, 2.54,0.076, 2.54,0.060] }
            Pin { material: "parkerised"; x: 2.54; z: 0.068; profile: [-0.09,0, -0.09,0.016, 0.09,0.016, 0.09,0] }
        }
    }

    SlidingPart {
        id: grip
        position: "-0.65,-0.03,-0.95"; angles: "0,20,0"; mass: 0.35
        fromAngle: "0,20,0"; toAngle: "0,36,0"
        home: "0.74,0,-0.19"; seat: 0.25
        Stretch { name: "Swinging"; turnsTo: "0,36,0"; letGo: Stretch.Stays } // down about its front edge
        Stretch { to: "0.70,0,-0.52"; letGo: Stretch.Stays }
        leavesWhen: gripPin.On && stock.Off
        soundHome: "soundIn2"; soundUnlock: "soundOut1"; soundFallDown: "fallPolymer"
        Extrusion { material: "polymer"; width: 0.012; middle: 0.095; bevel: 0.005; round: 0.02; outline: [0.70,-0.20, 0.70,-0.285, 1.00,-0.31, 1.36,-0.305, 1.36,-0.165, 1.26,-0.165, 1.26,-0.20]; count: 2; step: "0,-0.19,0" }
        Extrusion { material: "polymer"; width: 0.19; bevel: 0.006; outline: [0.98,-0.315, 0.98,-0.295, 1.34,-0.290, 1.34,-0.308] }
        Strip { material: "polymer"; width: 0.075; thickness: 0.025; round: 0.07; path: [0.715,-0.27, 0.745,-0.465, 0.99,-0.478, 1.11,-0.40] }
        Loft {
            material: "polymer"; widths: [0.19, 0.155, 0.165, 0.170, 0.172]; oval: [0.35, 0.5, 0.4]; bevel: 0.014
            top: [1.36,-0.285, 1.33,-0.37, 1.34,-0.50, 1.42,-0.745]; bottom: [1.00,-0.285, 1.04,-0.39, 1.085,-0.53, 1.125,-0.775]
        }
        Trigger {
            id: trigger
            position: "0.91,0,-0.03"; fromAngle: "0,100,0"; toAngle: "0,87,0"; blockedAngle: "0,99,0"
            blocked: safety.On; handsTo: grip; handsWhen: !grip.On
            Extrusion { material: "parkerised"; width: 0.045; bevel: 0.008; round: 0.02; outline: [0.860,-0.265, 0.876,-0.302, 0.888,-0.342, 0.887,-0.377, 0.874,-0.408, 0.855,-0.428, 0.858,-0.440, 0.873,-0.438, 0.902,-0.418, 0.926,-0.384, 0.938,-0.343, 0.946,-0.302, 0.960,-0.265] }
        }
        Driven { // the sear
            by: trigger.pulled
            position: "1.22,0,-0.24"; fromAngle: "0,30,0"; toAngle: "0,22,0"; angles: "0,30,0"
            Driven { // the rod runs over it, and it springs up behind
                by: piston.back; led: [0.46,0, 0.50,1, 0.84,1, 0.86,0]; when: trigger.pulled < 0.3
                position: "1.22,0,-0.24"; toAngle: "0,-6,0"
                Extrusion { material: "steel"; width: 0.07; bevel: 0.004; outline: [0.97,-0.255, 0.96,-0.195, 1.00,-0.195, 1.03,-0.23, 1.25,-0.225, 1.25,-0.26] }
            }
        }
        Driven {
            id: searPlunger
            by: trigger.pulled
            position: "1.09,0,-0.245"; moveBoundsObj: Segment { from: "1.09,0,-0.245"; to: "1.11,0,-0.245" }
            Lathe { material: "steel"; axis: -0.245; profile: [1.075,0, 1.075,0.010, 1.095,0.014, 1.10,0.014, 1.10,0] }
        }
        Spring { from: 1.10; to: 1.16; axis: -0.245; radius: 0.012; wire: 0.005; turns: 6; pressedBy: searPlunger }
        Driven { // and the lock that trips it, and slips off once it has
            by: trigger.pulled; led: [0,0, 0.73,1, 0.76,0.3, 1,0.45]
            position: "0.94,0,-0.27"; fromAngle: "0,30,0"; toAngle: "0,45,0"; angles: "0,30,0"
            Extrusion { material: "steel"; width: 0.03; bevel: 0.003; outline: [0.91,-0.28, 0.91,-0.255, 1.06,-0.25, 1.06,-0.27] }
        }
        Slider { // a button across the housing
            id: safety
            byTap: true; locked: !grip.On || (safety.Off && trigger.pulled > 0.1)
            position: "1.05,-0.015,-0.265"
            moveBoundsObj: Segment { from: "1.05,-0.015,-0.265"; to: "1.05,0.015,-0.265" }
            soundOn: "soundOnPosition"; soundOff: "soundOnPosition"
            Pin { material: "parkerised"; x: 1.05; z: -0.265; profile: [-0.125,0, -0.125,0.020, 0.105,0.020, 0.105,0] }
            TouchBox { position: "1.05,0,-0.265"; size: "0.08,0.27,0.06" }
        }
    }

    SlidingPart {
        id: handguard
        position: "2.1,-0.05,-0.75"; angles: "0,40,0"; mass: 0.25
        fromAngle: "0,40,0"; toAngle: "0,40,0"
        home: "-0.40,0,-0.225"; seat: 0.25
        Stretch { name: "Swinging"; turnsTo: "0,28,0"; letGo: Stretch.Stays } // its front end down, about its pin
        Stretch { to: "-0.46,0,-0.60"; letGo: Stretch.Stays }
        leavesWhen: handguardPin.On && bipodLatch.Off
        soundIn: "stockPolymer"; soundHome: "latchLight"; soundUnlock: "latchLight"; soundFallDown: "fallPolymer"
        Loft {
            material: "polymer"; widths: [0.24, 0.26, 0.26, 0.25]; oval: [0.25, 0.3]; round: 0.08; bevel: 0.02
            top: [-0.355,-0.035, -1.44,-0.035]; bottom: [-0.355,-0.27, -0.52,-0.325, -1.26,-0.325, -1.44,-0.275]
        }
        Extrusion { material: "polymer"; width: 0.270; bevel: 0.010; round: 0.018; outline: [-0.50,-0.150, -0.50,-0.110, -1.34,-0.110, -1.34,-0.150]; count: 3; step: "0,0,-0.062" } // broad ribs
        Extrusion { material: "polymer"; width: 0.10; bevel: 0.02; round: 0.02; outline: [-0.37,-0.20, -0.37,-0.26, -0.44,-0.26, -0.44,-0.20] }
    }

    SlidingPart { // the bipod's mount, on the gas tube
        id: bipod
        position: "1.6,-0.08,-0.55"; mass: 0.5
        home: "-1.55,0,-0.15"; seat: 0.25
        Stretch { to: "-2.00,0,-0.15"; letGo: Stretch.Stays }
        leavesWhen: barrel.Off && gasTube.Off && bipodLatch.Off; fitsWhen: barrel.Off && gasTube.Off
        pushedHome: !barrel.Off // by the gas block
        soundIn: "rodIn"; soundHome: "latchLight"; soundUnlock: "latchLight"; soundFallDown: "fallSteel"
        Lathe { material: "parkerised"; axis: -0.15; profile: [-1.45,0.058, -1.45,0.082, -1.68,0.082, -1.68,0.058] }
        Extrusion { material: "parkerised"; width: 0.19; bevel: 0.02; round: 0.02; outline: [-1.67,-0.275, -1.66,-0.20, -1.56,-0.20, -1.55,-0.275] }
        FoldingPart { // both legs swing on it, and rest under the handguard
            id: legs
            startsOpen: true; handsTo: bipod; handsWhen: bipod.Off || (barrel.Off && gasTube.Off)
            position: "-1.62,0,-0.235"; fromAngle: "0,100,0"; toAngle: "0,190,0"
            soundOpen: "latchHeavy"; soundClose: "latchHeavy"
            Extrusion { material: "parkerised"; width: 0.15; bevel: 0.02; round: 0.02; outline: [-1.67,-0.30, -1.66,-0.22, -1.58,-0.22, -1.57,-0.30] }
            Driven { // lying on the table, the gun spreads only the leg that is up
                by: legs.Open && receiver.flipped
                position: "-1.62,0.05,-0.26"; fromAngle: "0,170,0"; toAngle: "34,170,0"
                Leg { middle: 0.055 }
            }
            Driven {
                by: legs.Open && !receiver.flipped
                position: "-1.62,-0.05,-0.26"; fromAngle: "0,170,0"; toAngle: "326,170,0"
                Leg { middle: -0.055 }
            }
        }
        Toggle { // shut round the handguard's front it holds that
            id: bipodLatch
            onlyForFiring: true; locked: !handguard.On
            position: "-1.50,0,-0.20"
            Notch { name: "Off"; at: 190 }
            Notch { name: "On"; at: 230; when: handguard.On }
            soundToggle: "latchLight"
            Extrusion { material: "parkerised"; width: 0.12; bevel: 0.006; round: 0.012; outline: [-1.52,-0.25, -1.52,-0.215, -1.40,-0.235, -1.40,-0.255] }
        }
    }

    // --- what runs ---

    CockingHandle {
        id: handle; carrier: piston
        blocked: safety.On && grip.On; blockedAt: 0.5
        position: "0.50,-0.13,-0.085"
        moveBoundsObj: Segment { from: "0.50,-0.13,-0.085"; to: "1.11,-0.13,-0.085" }
        Node { id: hook; position: "0.55,0,-0.15" }
        Extrusion { material: "parkerised"; width: 0.016; middle: -0.130; bevel: 0.004; round: 0.01; outline: [0.43,-0.112, 0.43,-0.058, 0.72,-0.058, 0.72,-0.112] }
        Extrusion { material: "parkerised"; width: 0.11; middle: -0.185; bevel: 0.014; round: 0.025; outline: [0.480,-0.112, 0.475,-0.062, 0.545,-0.058, 0.575,-0.085, 0.545,-0.112] }
        TouchBox { position: "0.54,0.17,-0.085"; size: "0.16,0.04,0.12" } // from the other side, fingers reach round to it
    }

    Driven { // a strip behind the handle keeps dirt out of its slot
        by: handle.drawn
        position: "0.70,-0.103,-0.085"; moveBoundsObj: Segment { from: "0.70,-0.103,-0.085"; to: "0.85,-0.103,-0.085" }
        Extrusion { material: "parkerised"; width: 0.004; middle: -0.103; bevel: 0; outline: [0.66,-0.103, 0.66,-0.067, 1.17,-0.067, 1.17,-0.103] }
    }

    Carrier {
        id: piston
        locked: piston.In && !piston.held && cover.Fitted && spring.On
        position: "-3.1,-0.05,1.15"; mass: 0.4
        stroke: Segment { from: "0.55,0,-0.15"; to: "1.17,0,-0.15" }
        rate: [800, 1000][gas.setting]; changedRate: 960; changesRate: magazine.On; driven: gasCollar.On; sprung: spring.On; fires: feed; meetsBarrel: barrel.On
        FrontStop { at: 1.08; when: grip.On && trigger.pulled < 0.25 } // three notches for the sear
        FrontStop { at: 1.11; when: grip.On && trigger.pulled < 0.25 }
        FrontStop { at: 1.14; when: grip.On && trigger.pulled < 0.25 }
        FrontStop { on: hook; when: handle.held }
        RearStop { at: 0.86; when: safety.On && grip.On } // it cannot be cocked on safe
        leaves: Segment { from: "1.17,0,-0.15"; to: "2.40,0,-0.15"; seat: 0.25 }
        open: !stock.On && spring.Off; fits: slide.On && slidePin.Off && bolt.On
        soundCaught: "latchHeavy"; soundBack: "boltHeavyBack"; soundFront: "boltHeavyFront"; soundFallDown: "fallSteelHeavy"
        Extrusion { material: "steel"; width: 0.11; bevel: 0.010; round: 0.015; outline: [0.10,-0.195, 0.10,-0.105, 0.62,-0.105, 0.66,-0.12, 0.66,-0.195] }
        Lathe { material: "steel"; axis: -0.15; profile: [0.12,0.026, -1.42,0.026, -1.44,0.040, -1.48,0.040, -1.485,0.034, -1.50,0.034, -1.505,0.040, -1.55,0.040, -1.55,0] }
        Node { id: springSeat; position: "0.25,0,-0.15" }
    }
    SlidingPart { // carries the bolt; lifted off the rod once its pin is out
        id: slide
        parentObj: piston
        position: "-2.0,-0.07,1.68"; mass: 0.2
        home: "0.45,0,-0.02"; seat: 0.2
        Stretch { to: "0.45,0,0.30" }
        leavesWhen: piston.Off && slidePin.On; fitsWhen: piston.Off
        soundIn: "soundIn1"; soundHome: "soundIn2"; soundUnlock: "soundOut1"; soundFallDown: "fallSteel"
        Extrusion { material: "steel"; width: 0.125; bevel: 0.015; round: 0.015; outline: [0.17,-0.100, 0.17,0.052, 0.24,0.060, 0.60,0.060, 0.64,0.03, 0.64,-0.100] }
        Extrusion { material: "steel"; width: 0.030; bevel: 0.004; round: 0.01; outline: [0.46,0.055, 0.47,0.092, 0.55,0.092, 0.56,0.055] } // drives the feed lever
        Slider { // holds it on the rod. On: out
            id: slidePin
            byTap: true; apart: 1; locked: !piston.Off || !slide.On
            position: "0.50,0,-0.085"; moveBoundsObj: Segment { from: "0.50,0,-0.085"; to: "0.50,-0.09,-0.085" }
            soundOn: "pinOut"; soundOff: "pinIn"
            Pin { material: "parkerised"; x: 0.50; z: -0.085; profile: [-0.072,0, -0.072,0.024, -0.064,0.024, -0.060,0.015, 0.062,0.015, 0.062,0] }
            TouchBox { position: "0.50,-0.01,-0.085"; size: "0.09,0.18,0.08" }
        }
    }
    CarrierBolt { // the slide's cam track turns its lugs out of the barrel before it takes it along
        id: bolt
        carrier: piston; led: [0,0, 0.16,1]; lockedAngle: "35,0,0"; turns: [0.03,1, 0.16,0]
        parentObj: slide
        position: "-2.9,-0.09,1.68"; mass: 0.08
        home: "0.05,0,0"; seat: 0.15; unlocks: Segment { from: "0.15,0,0"; to: "0.05,0,0" }
        Stretch { to: "-0.30,0,0" }
        leavesWhen: slide.Off
        soundIn: "soundIn1"; soundHome: "soundIn2"; soundUnlock: "soundOut1"; soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; bevel: 0.004; profile: [0.0,0.0, 0.0,0.028, 0.05,0.030, 0.06,0.040, 0.46,0.040, 0.48,0.025, 0.48,0] }
        Lathe { material: "steel"; flutes: 7; depth: 0.014; profile: [0.008,0.028, 0.008,0.054, 0.055,0.054, 0.055,0.028] } // lugs
        Extrusion { material: "steel"; width: 0.022; bevel: 0.003; round: 0.006; outline: [0.30,0.03, 0.30,0.068, 0.37,0.068, 0.37,0.03] } // runs in the cam track
        Node { id: boltFace; position: "0,0,0" }
        Detail {
            id: extractor
            layer: 0; position: "0.10,0,0.024"; fromAngle: "0,20,0"; toAngle: "0,12,0"; angles: "0,20,0"
            Extrusion { material: "parkerised"; width: 0.024; bevel: 0.002; outline: [-0.009,0.020, -0.009,0.036, 0.10,0.036, 0.10,0.022] }
        }
        Driven { // the ejector
            by: feed.Empty
            position: "0.0,0,-0.014"; moveBoundsObj: Segment { from: "0.004,0,-0.014"; to: "-0.010,0,-0.014" }
            Lathe { material: "steel"; axis: -0.014; profile: [-0.002,0, -0.002,0.006, 0.04,0.006, 0.04,0] }
        }
        Spring { from: 0.10; to: 0.44; radius: 0.018; wire: 0.006; turns: 14; pressedBy: striker }
        Driven { // the striker reaches the primer once the bolt is locked
            id: striker
            by: piston.back; led: [0,1, 0.14,0]
            position: "0.44,0,0"; moveBoundsObj: Segment { from: "0.47,0,0"; to: "0.44,0,0" }
            Lathe { material: "steel"; profile: [-0.005,0, -0.005,0.005, 0.06,0.005, 0.07,0.012, 0.50,0.012, 0.50,0] }
        }
    }

    RodSpring { // lifted out of its groove, it comes out to the rear
        id: spring; bolt: piston
        position: "-3.4,-0.09,0.6"; angles: "0,270,0"; mass: 0.12
        fromAngle: "0,270,0"; toAngle: "0,270,0"
        home: "1.28,0,-0.15"; seat: 0.2
        Stretch { name: "Lifted"; turnsTo: "0,268,0"; drag: "0,0,0.10"; time: 0.1 }
        Stretch { to: "2.15,0,-0.13" }
        leavesWhen: !stock.On && piston.back < 0.1; fitsWhen: !stock.On && piston.In && piston.back < 0.5
        springEnd: freeEnd; springSeat: springSeat
        soundIn: "springIn"; soundOut: "springOut"; soundHome: "latchLight"; soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; axis: -0.15; profile: [0.42,0, 0.42,0.011, 1.24,0.011, 1.24,0] }
        Extrusion { material: "steel"; width: 0.09; bevel: 0.01; round: 0.015; outline: [1.235,-0.20, 1.235,-0.10, 1.345,-0.10, 1.345,-0.20] }
        Detail {
            id: freeEnd
            layer: 0; position: "0.25,0,-0.15"
            moveBoundsObj: Segment { from: "0.25,0,-0.15"; to: "0.95,0,-0.15" }
            Lathe { material: "steel"; axis: -0.15; profile: [0.25,0.012, 0.25,0.026, 0.262,0.026, 0.262,0.012] }
        }
        Spring { from: 0.262; to: 1.235; axis: -0.15; radius: 0.021; wire: 0.008; turns: 40; pressedBy: freeEnd }
    }

    // --- the feed ---

    FoldingPart { // raised, it leans against the open cover, which takes it down again
        id: tray
        locked: cover.Fitted || belt.Laid; folds: cover.Fitted || cover.out < 0.6; openApart: true
        position: "-0.04,0,0.12"; fromAngle: "0,200,0"; toAngle: "0,140,0"
        soundOpen: "latchLight"; soundClose: "soundIn0"
        Extrusion { material: "parkerised"; width: 0.075; middle: 0.09; bevel: 0.004; outline: [0.0,0.085, 0.0,0.099, 0.54,0.099, 0.54,0.085] } // between its two halves the rounds drop
        Extrusion { material: "parkerised"; width: 0.075; middle: -0.075; bevel: 0.004; outline: [0.0,0.085, 0.0,0.099, 0.54,0.099, 0.54,0.085] }
        Extrusion { material: "parkerised"; width: 0.22; bevel: 0.004; outline: [-0.06,0.10, -0.06,0.118, 0.07,0.099, 0.07,0.085, 0.0,0.085] }
        Extrusion { material: "parkerised"; width: 0.22; bevel: 0.004; outline: [0.42,0.085, 0.42,0.102, 0.56,0.102, 0.56,0.085] }
        Extrusion { material: "parkerised"; width: 0.05; middle: -0.085; bevel: 0.004; outline: [0.09,0.095, 0.09,0.135, 0.115,0.135, 0.115,0.095]; count: 2; step: "0.26,0,0" } // against which each round stops
    }
    SlidingPart {
        id: cover
        apart: "Open"
        position: "-0.04,0,0.12"; mass: 0.5
        fromAngle: "0,200,0"; toAngle: "0,200,0"
        home: "-0.04,0,0.12"
        Stretch { name: "Open"; turnsTo: "0,108,0"; letGo: Stretch.Open } // it falls right open
        closesWhen: !belt.Laid || piston.back > 0.15 // it does not latch on a round that lies on the closed bolt
        latches: coverLatch
        soundUnlock: "latchHeavy"; soundHome: "coverOn"
        Sheet { material: "parkerised"; from: 0.03; to: 0.60; thickness: 0.014; round: 0.03; path: [-0.125,0.078, -0.125,0.190, -0.095,0.229, 0.095,0.229, 0.125,0.190, 0.125,0.155] } // open on the left for the belt
        Loft {
            material: "parkerised"; widths: [0.262, 0.25, 0.244]; oval: [0.22]; bevel: 0.010
            top: [0.585,0.235, 0.80,0.230, 0.92,0.216, 1.04,0.180, 1.14,0.145, 1.22,0.122, 1.30,0.110]; bottom: [0.585,0.080, 1.30,0.082]
        }
        Extrusion { material: "parkerised"; width: 0.12; bevel: 0.010; round: 0.012; outline: [-0.02,0.215, 0.03,0.238, 0.12,0.248, 0.50,0.248, 0.62,0.238, 0.68,0.220] } // over the feed lever
        Extrusion { material: "parkerised"; width: 0.264; bevel: 0.005; round: 0.012; outline: [0.62,0.130, 0.62,0.152, 0.92,0.152, 0.92,0.130] } // ribs pressed into its sides
            Extrusion { material: "engraved"; width: 0.010; middle: -0.129; bevel: 0.002; round: 0.012; outline: [0.10,0.095, 0.10,0.150, 0.42,0.150, 0.42,0.095] } // the links leave here
        Extrusion { material: "parkerised"; width: 0.13; bevel: 0.02; round: 0.03; outline: [-0.08,0.10, -0.088,0.14, -0.07,0.18, -0.03,0.212, 0.03,0.235, 0.03,0.16, -0.02,0.10] }
        Loft { // its rounded front end, above the hinge's ears
            material: "parkerised"; widths: [0.23, 0.25, 0.264]; oval: [0.25]; bevel: 0.012
            top: [-0.080,0.176, -0.068,0.198, -0.045,0.216, -0.01,0.229, 0.04,0.234]; bottom: [-0.080,0.165, -0.034,0.165, -0.032,0.110, 0.04,0.110]
        }
        Pin { material: "parkerised"; x: -0.04; z: 0.12; profile: [-0.125,0, -0.125,0.018, 0.125,0.018, 0.125,0] }
        // rear sight
        Extrusion { material: "parkerised"; width: 0.13; bevel: 0.01; round: 0.015; outline: [0.64,0.20, 0.66,0.256, 0.84,0.256, 0.90,0.19] }
        Extrusion { material: "parkerised"; width: 0.014; middle: 0.046; bevel: 0.004; round: 0.03; outline: [0.70,0.245, 0.725,0.345, 0.785,0.345, 0.82,0.245]; count: 2; step: "0,-0.092,0" }
        Extrusion { material: "parkerised"; width: 0.06; bevel: 0.004; round: 0.01; outline: [0.75,0.245, 0.75,0.33, 0.77,0.33, 0.77,0.245] }
        Pin { material: "parkerised"; x: 0.84; z: 0.235; flutes: 14; depth: 0.003; profile: [-0.105,0, -0.105,0.030, -0.068,0.030, -0.068,0] }
        Driven { // swings with the rod
            by: piston.back; led: [0.16,0, 0.87,1]
            position: "0.85,0,0.20"; fromAngle: "0,160,5"; toAngle: "0,160,355"
            Extrusion { material: "steel"; width: 0.03; bevel: 0.004; outline: [0.12,0.195, 0.12,0.218, 0.88,0.205, 0.88,0.182] }
        }
        Driven { // three pawls hold the belt
            by: belt.Laid && box.fed
            position: "0.24,-0.04,0.195"; fromAngle: "0,160,0"; toAngle: "12,160,0"
            Extrusion { material: "steel"; width: 0.04; middle: -0.025; bevel: 0.003; outline: [0.10,0.165, 0.10,0.178, 0.17,0.178, 0.17,0.165]; count: 3; step: "0.10,0,0" }
        }
        FeedSlide { by: piston.back; pawlBy: piston.back; front: 0.11; rear: 0.22; height: 0.168; middle: 0.03; goes: -0.03 } // the inner pawl takes it along as the rod comes back,
        FeedSlide { by: piston.back; pawlBy: piston.back; front: 0.24; rear: 0.35; height: 0.168; middle: 0.03; goes: 0.03 } // the outer one as it runs home
        Driven { // two guides press the links down
            by: box.fed; led: [0,0, 0.5,1, 0.9,0.2, 1,0]
            position: "0.24,-0.075,0.185"; toAngle: "346,0,0"
            Extrusion { material: "steel"; width: 0.05; middle: -0.050; bevel: 0.003; round: 0.006; outline: [0.04,0.160, 0.04,0.172, 0.09,0.172, 0.09,0.160]; count: 2; step: "0.33,0,0" }
        }
        Detail { // one on each side, pressed in
            id: coverLatch
            position: "0.96,0,0.135"; moveBoundsObj: Segment { from: "0.96,0,0.135"; to: "0.96,0.015,0.135" }
            Extrusion { material: "parkerised"; width: 0.278; bevel: 0.008; round: 0.012; outline: [0.94,0.108, 0.94,0.165, 1.02,0.165, 1.02,0.108] }
        }
    }

    Belt { // the box: two hundred rounds, whose free end lies in the feed or under its lid
        id: box
        position: "0.30,0.04,-1.25"; mass: 0.6
        home: "0.22,0,-0.24"; seat: 0.25
        Stretch { to: "0.22,0,-0.62"; byItself: true; time: 0.25 }
        leavesWhen: belt.Stowed; fitsWhen: magazine.Off
        feedPath: overTray
        carrier: piston; led: [0.16,0, 0.87,1]; links: links; reloadObject: ammoBox; stack: rounds; end: belt
        soundIn: "magazineInPolymer"; soundHome: "magazineInPolymer"; soundUnlock: "magazineOutPolymer"; soundOut: "magazineOutPolymer"; soundFallDown: "fallPolymer"
        Extrusion { material: "olive"; width: 0.41; middle: 0.03; bevel: 0.025; round: 0.05; outline: [-0.05,-0.33, -0.05,-0.90, 0.49,-0.90, 0.49,-0.33] }
        Extrusion { material: "olive"; width: 0.43; middle: 0.03; bevel: 0.014; round: 0.03; outline: [-0.065,-0.275, -0.065,-0.385, 0.505,-0.385, 0.505,-0.275] } // its lid snaps over the rim
        Extrusion { material: "olive"; width: 0.424; middle: 0.03; bevel: 0.010; round: 0.02; outline: [0.0,-0.47, 0.0,-0.85, 0.035,-0.85, 0.035,-0.47]; count: 4; step: "0.135,0,0" } // ribs
        Extrusion { material: "olive"; width: 0.12; middle: 0.03; bevel: 0.008; round: 0.015; outline: [0.495,-0.33, 0.495,-0.46, 0.520,-0.46, 0.520,-0.33] } // the lid's snap
        Extrusion { material: "olive"; width: 0.16; bevel: 0.015; round: 0.02; outline: [0.0,-0.225, 0.0,-0.30, 0.44,-0.30, 0.44,-0.225] } // its hook
        Marking { text: "200 CARTRIDGES"; x: 0.22; z: -0.315; y: -0.1865; height: 0.030 }
        Marking { text: "5.56 MM 4 BALL M855"; x: 0.22; z: -0.350; y: -0.1865; height: 0.018 }
        BeltEnd {
            id: belt
            leavesWhen: !cover.Fitted; fitsWhen: box.On && cover.Open && tray.Folded
            thrownOut: !cover.Fitted && !handle.held && !piston.held && piston.back > 0.1 && piston.back < 0.7 // by the rod that runs home: nothing but the cover holds it down
            position: "0.36,0,0.11"; moveBoundsObj: Segment { from: "0.36,0,0.11"; to: "0.36,0,0.26" }
            soundIn: "roundsIn"; soundOut: "soundOut"
            Extrusion { material: "olive"; width: 0.30; middle: -0.03; bevel: 0.008; round: 0.012; outline: [0.0,-0.258, 0.0,-0.290, 0.44,-0.290, 0.44,-0.258] }
            Driven { // the flap over the mouth, under which it lies
                by: belt.Laid
                position: "0.22,0.252,-0.268"; fromAngle: "270,0,0"; toAngle: "0,0,0"
                Extrusion { material: "olive"; width: 0.012; middle: 0.254; bevel: 0.004; round: 0.012; outline: [0.0,-0.262, 0.0,-0.365, 0.44,-0.365, 0.44,-0.262] }
            }
            TouchBox { position: "0.22,0.03,-0.280"; size: "0.44,0.50,0.08" }
            LinkBelt {
                id: rounds
                position: "0.36,0,0.11" // base of the round that the bolt takes next
                capacity: 200; drawn: 66; pitch: 0.062; stowedBy: 8; reaches: 9
                path: [0,0.11, 0.17,0.11, 0.19,0.06, 0.19,-0.32, -0.13,-0.32, -0.13,-0.378, 0.19,-0.378, 0.19,-0.436, -0.13,-0.436, -0.13,-0.494, 0.19,-0.494, 0.19,-0.552, -0.13,-0.552, -0.13,-0.61, 0.19,-0.61, 0.19,-0.668, -0.13,-0.668, -0.13,-0.726, 0.19,-0.726, 0.19,-0.784, -0.13,-0.784, -0.13,-0.842, 0.19,-0.842]
                pathOver: [0,0.11, 0.17,0.11, 0.19,0.06, 0.19,-0.32, -0.13,-0.32, -0.13,-0.378, 0.19,-0.378, 0.19,-0.436, -0.13,-0.436, -0.13,-0.494, 0.19,-0.494, 0.19,-0.552, -0.13,-0.552, -0.13,-0.61, 0.19,-0.61, 0.19,-0.668, -0.13,-0.668, -0.13,-0.726, 0.19,-0.726, 0.19,-0.784, -0.13,-0.784, -0.13,-0.842, 0.19,-0.842]
                round: Component { LinkedRound { kind: "5.56x45"; pitch: 0.062 } }
                emptyLink: Component { Link { radius: 0.024; pitch: 0.062 } }
            }
        }
    }

    StanagMagazine { // for whoever fires; it goes in while the box is off
        id: magazine
        extra: true; feed: feed
        position: "-1.75,0,-1.2"
        fitsWhen: box.Off; reloadObject: ammoBox
        feedPath: Segment { from: "0.385,0,-0.06"; to: "0.29,0,-0.03"; then: "0,0,0" }
    }

    // --- barrel and gas ---

    SlidingPart {
        id: barrel
        position: "0.95,-0.05,1.15"; mass: 1
        home: "-0.30,0,0"; seat: 0.25
        Stretch { to: "-0.80,0,0"; letGo: Stretch.Stays }
        leavesWhen: piston.Off || piston.Back; latches: [barrelLock, barrelHand]
        thrownOffWhen: barrel.Sliding && piston.In && piston.Closed && piston.strikes // the bolt runs against it
        soundIn: "rodIn"; soundHome: "latchHeavy"; soundUnlock: "latchHeavy"; soundFallDown: "fallSteelHeavy"
        Lathe { material: "parkerised"; profile: [-0.005,0.026, -0.005,0.058, -0.34,0.058, -0.35,0.064, -0.46,0.064, -0.48,0.054, -1.70,0.044, -2.34,0.038, -2.34,0.014] }
        Lathe { material: "parkerised"; flutes: 5; depth: 0.012; profile: [-2.30,0.040, -2.30,0.050, -2.37,0.050, -2.56,0.054, -2.60,0.048, -2.60,0.020] }
        Lathe { material: "parkerised"; bevel: 0.006; profile: [-1.745,0.040, -1.745,0.062, -1.870,0.062, -1.870,0.040] } // gas block: a ring about the barrel, one for the regulator
        Extrusion { material: "parkerised"; width: 0.070; bevel: 0.015; round: 0.02; outline: [-1.750,-0.12, -1.765,-0.075, -1.755,-0.03, -1.865,-0.03, -1.855,-0.075, -1.870,-0.12] }
        Lathe { material: "parkerised"; axis: -0.15; bevel: 0.006; profile: [-1.72,0.044, -1.72,0.064, -1.895,0.064, -1.895,0.044] }
        Extrusion { material: "parkerised"; width: 0.055; bevel: 0.010; round: 0.02; outline: [-1.755,0.04, -1.775,0.10, -1.780,0.190, -1.835,0.190, -1.840,0.10, -1.860,0.04] } // front sight
        Extrusion { material: "parkerised"; width: 0.012; middle: 0.034; bevel: 0.004; round: 0.012; outline: [-1.780,0.17, -1.775,0.24, -1.785,0.295, -1.800,0.310, -1.820,0.310, -1.835,0.295, -1.842,0.24, -1.836,0.17]; count: 2; step: "0,-0.068,0" }
        Extrusion { material: "parkerised"; width: 0.012; bevel: 0.002; outline: [-1.803,0.18, -1.803,0.29, -1.815,0.29, -1.815,0.18] }
        Detail {
            id: barrelLock
            position: "-0.38,0.06,0.02"; fromAngle: "0,190,0"; toAngle: "0,215,0"; angles: "0,190,0"
            Driven { // the open cover lets it rise
                by: cover.Open || barrel.Off
                position: "-0.38,0.06,0.02"; toAngle: "0,10,0"
                Extrusion { material: "parkerised"; width: 0.03; middle: 0.075; bevel: 0.006; round: 0.01; outline: [-0.35,-0.02, -0.35,0.02, -0.47,0.01, -0.47,-0.02] }
            }
        }
        Detail { // by which one carries it, hot as it is
            id: barrelHand
            position: "-0.44,0,0"; fromAngle: "20,0,0"; toAngle: "50,0,0"
            Lathe { material: "parkerised"; profile: [-0.40,0.060, -0.40,0.072, -0.48,0.072, -0.48,0.060] }
            Extrusion { material: "parkerised"; width: 0.035; bevel: 0.010; round: 0.03; outline: [-0.41,0.06, -0.42,0.235, -0.47,0.290, -0.52,0.290, -0.52,0.262, -0.47,0.225, -0.465,0.06] }
            Lathe { material: "polymer"; axis: 0.276; bevel: 0.012; profile: [-0.49,0, -0.49,0.030, -0.53,0.036, -0.88,0.036, -0.92,0.030, -0.92,0] }
        }
    }
    SlidingPart { // the heat shield over the barrel
        id: barrelCover
        parentObj: barrel
        position: "1.35,-0.06,1.72"; angles: "0,200,0"; mass: 0.08
        fromAngle: "0,200,0"; toAngle: "0,200,0"
        home: "-0.56,0,0.05"; seat: 0.25
        Stretch { name: "Turned"; turnsTo: "0,212,0"; time: 0.1 } // unhooked at its rear
        Stretch { to: "-0.56,0,0.30" }
        soundIn: "coverOn"; soundOut: "coverOff"; soundFallDown: "fallSheet"
        Sheet { material: "polymer"; from: -0.56; to: -1.66; thickness: 0.014; round: 0.05; path: [-0.072,-0.015, -0.078,0.04, -0.045,0.080, 0.045,0.080, 0.078,0.04, 0.072,-0.015] }
        Extrusion { material: "engraved"; width: 0.168; bevel: 0.002; round: 0.012; outline: [-0.66,0.005, -0.66,0.032, -0.75,0.032, -0.75,0.005]; count: 8; step: "-0.12,0,0" }
    }
    SlidingPart { // the regulator's plug, drawn back out of the gas block
        id: gasRegulator
        parentObj: barrel
        position: "2.75,-0.10,0.62"; mass: 0.04
        home: "-1.80,0,-0.15"
        Stretch { to: "-1.50,0,-0.15" }
        leavesWhen: barrel.Off && gasCollar.Off; fitsWhen: barrel.Off
        soundIn: "soundIn1"; soundHome: "soundIn2"; soundFallDown: "fallSteelLight"
        Lathe { material: "steel"; axis: -0.15; profile: [-1.62,0.024, -1.62,0.044, -1.74,0.044, -1.75,0.034, -1.96,0.034, -1.97,0.026, -1.99,0.026, -1.99,0] }
    }
    SlidingPart {
        id: gasCollar
        parentObj: barrel
        position: "3.30,-0.08,0.62"; angles: "10,0,0"; mass: 0.04
        fromAngle: "10,0,0"; toAngle: "100,0,0"
        home: "-1.93,0,-0.15"
        Stretch { name: "Turned"; turnsTo: "100,0,0"; byItself: true; time: 0.13 }
        Stretch { to: "-2.20,0,-0.15"; time: 0.05 }
        leavesWhen: barrel.Off; fitsWhen: gasRegulator.On
        soundHome: "screwIn"; soundUnlock: "screwOut"; soundFallDown: "fallSteelLight"
        Lathe { material: "parkerised"; axis: -0.15; profile: [-1.905,0.035, -1.905,0.046, -1.915,0.046, -1.915,0.035] }
        Dial { // on the gun a touch gives it more gas, or less
            id: gas
            settings: 2; turns: "60,0,0"
            handsTo: gasCollar; handsWhen: barrel.Off
            position: "-1.93,0,-0.15"
            Lathe { material: "parkerised"; axis: -0.15; flutes: 12; depth: 0.006; profile: [-1.91,0.035, -1.91,0.058, -1.985,0.058, -1.985,0.035] }
            Extrusion { material: "parkerised"; width: 0.026; bevel: 0.006; round: 0.01; outline: [-1.92,-0.105, -1.92,-0.085, -1.985,-0.085, -1.985,-0.105] }
        }
    }
    SlidingPart { // in which the rod's piston runs: turned out of its lock, it comes forward
        id: gasTube
        position: "1.25,-0.10,0.62"; angles: "10,0,0"; mass: 0.1
        fromAngle: "10,0,0"; toAngle: "70,0,0"
        home: "-0.90,0,-0.15"; seat: 0.2
        Stretch { name: "Turned"; turnsTo: "70,0,0"; byItself: true; time: 0.13 }
        Stretch { to: "-1.80,0,-0.15" }
        leavesWhen: barrel.Off; fitsWhen: barrel.Off && bipod.On
        soundIn: "rodIn"; soundHome: "screwIn"; soundUnlock: "screwOut"; soundFallDown: "fallSteelLight"
        Lathe { material: "parkerised"; axis: -0.15; profile: [-0.32,0.042, -0.32,0.060, -0.40,0.060, -0.40,0.054, -1.70,0.054, -1.70,0.042] }
    }

    // --- the shot ---

    BulletPool { id: cases; port: port; flyOutForce: 3; maxRandomForce: 1 }
    BulletPool {
        id: links
        port: linkPort; flyOutForce: 3; maxRandomForce: 0.7
        round: Component { SpentLinks { radius: 0.024; pitch: 0.062 } }
    }
    BulletFired {
        id: bullet
        barrel: Segment { from: "-0.25,0,0"; to: "-2.60,0,0" }
        flame: flame
        Bullet { kind: "5.56x45" }
    }
    MagazineFeed {
        id: feed
        takesRounds: magazine.On || (belt.Laid && cover.Fitted); extractor: extractor; fallsOut: !barrel.On
        magazine: box; stack: rounds; carrier: piston; bolt: bolt; boltFace: boltFace
        feedPath: Segment { id: overTray; from: "0.36,0,0.11"; to: "0.29,0,0.095"; then: "0,0,0" } // out of its link .. down the ramp .. chamber
        chamberPath: Segment { from: "0,0,0"; to: "0.37,0,0" }
        rampAngle: "0,-10,0"; ejectAngle: "0,0,-20"
        pool: cases; bullet: bullet; muzzleSpeed: 900
    }
    AmmoBox { id: ammoBox; position: "2.7,-0.07,-1.45"; kind: "5.56x45" }

    MagazineGun {
        round: Component { Cartridge { kind: "5.56x45" } }
        waitsLoaded: false
        TakeApart {
            Step { name: "box off, cocked, empty"; brings: belt.Stowed && box.Off && cover.Open && tray.Open; now: feed.Empty && piston.Back; still: (stockPin.On || stockPin.Off) && (gripPin.On || gripPin.Off) && (handguardPin.On || handguardPin.Off); handles: [piston, handle, cover, tray, belt, box] }
            Step { name: "butt and grip off"; brings: stockPin.On && gripPin.On && stock.Off && spring.Off && grip.Off; still: handguardPin.On || handguardPin.Off; handles: [trigger, stockPin, gripPin, stock, spring, grip]; through: [walls, dustCover] }
            Step { name: "rod and bolt out"; brings: piston.Off && slidePin.On && slide.Off && bolt.Off; still: handguardPin.On || handguardPin.Off; handles: [piston, handle, slidePin, slide, bolt]; through: [walls, dustCover] }
            Step { name: "barrel apart"; brings: barrel.Off && barrelCover.Off && gasCollar.Off && gasRegulator.Off; still: handguardPin.On || handguardPin.Off }
            Step { name: "gas tube off"; brings: handguardPin.On && handguard.Off && gasTube.Off && bipod.Off }
        }
        PutTogether {
            Step { name: "gas tube on"; brings: bipod.On && gasTube.On && handguard.On && handguardPin.Off }
            Step { name: "barrel on"; brings: gasRegulator.On && gasCollar.On && barrelCover.On && barrel.On }
            Step { name: "rod and bolt in"; brings: bolt.On && slide.On && slidePin.Off && piston.In; through: [walls, dustCover] }
            Step { name: "butt and grip on"; brings: spring.On && grip.On && stock.On && gripPin.Off && stockPin.Off; through: [walls, dustCover] }
            Step { name: "box on, cover shut"; brings: box.On && cover.Fitted && tray.Folded; handles: [cover, tray, box] }
        }
        SeeThrough { when: stock.Off && (!spring.Off || !slide.Off); glass: [walls, dustCover] } // whoever fires reaches in, too
        SeeThrough { level: 1; glass: [walls, dustCover, cover, box]; edges: [handguard, stock, grip, barrelCover] }
        SeeThrough { level: 2; glass: [walls, dustCover, cover, box]; edges: [handguard, stock, grip, barrelCover, tray, frameInner, barrel, gasTube, bolt] }
    }
}
