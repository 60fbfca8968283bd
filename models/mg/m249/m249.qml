import Armourer

// 1035 mm from the flash hider (x -2.60) to the butt plate (2.57); the bore lies at z 0, the closed bolt's face at x 0,
// the operating rod runs at z -0.15. Belt or magazine: it takes both.
ModelScene {
    cartridge: "5.56x45"
    RootDetail {
        id: receiver; material: "anodised"
        showsRightSide: true
        Node {
            id: walls
            // trunnion
            Extrusion { width: 0.21; bevel: 0.015; round: 0.02
                outline: [-0.34,-0.21, -0.34,0.05, -0.28,0.095, 0.0,0.095, 0.0,0.075, -0.06,0.072, -0.06,-0.21] }
            // bent from sheet
            component Wall: Milled { nose: -10; thickness: 0.014; round: 0.018; corners: 0.008
                section: [0.090,-0.225, 0.111,-0.218, 0.120,-0.200, 0.120,0.085]; outline: [-0.30,-0.225, -0.30,0.085, 1.36,0.085, 1.36,-0.225] }
            Wall { only: "left" }
            Wall { only: "right"; holes: [[0.10,-0.035, 0.10,0.055, 0.42,0.055, 0.42,-0.035], [0.450,-0.100, 0.442,-0.085,
                    0.450,-0.070, 1.130,-0.070, 1.138,-0.085, 1.130,-0.100]] }
            Block { width: 0.190; corners: [-0.28,-0.225, 0.80,-0.212] }
            Pressed { y: 0.12; bothSides: true; line: [0.50,0.040, 1.31,0.040]; width: 0.032; soft: 0.011 } // stiffen its sides
            Pressed { y: 0.12; bothSides: true; line: [-0.24,-0.155, 1.31,-0.155]; width: 0.032; soft: 0.011 }
            component Rivet: Pin { bevel: 0.006; radius: 0.015; length: 0.250 }
            Rivet { x: -0.24; z: 0.035; count: 3; step: "0.085,0,0" }
            Rivet { x: -0.24; z: -0.085; count: 3; step: "0.085,0,0" }
            Rivet { x: 0.50; z: -0.195; count: 5; step: "0.18,0,0" }
            Pressed { y: 0.12; bothSides: true; line: [-0.045,-0.13, -0.045,0.07]; width: 0.008; out: -0.004; soft: 0.004 } // there the trunnion ends
            Marking { text: "MACHINE GUN 5.56 MM M249"; x: 0.90; z: -0.015; y: -0.1205; height: 0.027 }
        }
        Block { width: 0.045; middle: 0.140; bevel: 0.01; round: 0.02; corners: [-0.02,-0.20, 0.44,-0.04] } // on the left, the magazine's well
        Extrusion { width: 0.030; middle: 0.075; bothSides: true; bevel: 0.006; round: 0.02; outline: [-0.30,-0.170, -0.36,-0.175, -0.435,-0.210, -0.435,-0.245, -0.30,-0.245] } // ears for the handguard's pin
        // ears of the cover's hinge
        Extrusion { width: 0.05; middle: 0.085; bothSides: true; bevel: 0.01; round: 0.02; outline: [-0.10,0.07, -0.10,0.14, -0.06,0.16, 0.0,0.16, 0.03,0.07] }
        Node {
            id: frameInner
            Block { material: "anodised"; width: 0.016; middle: 0.098; bothSides: true; bevel: 0.004; corners: [-0.06,-0.085, 1.32,-0.065] }
            Block { material: "anodised"; width: 0.010; middle: 0.113; bothSides: true; bevel: 0.002; corners: [1.265,-0.215, 1.335,0.070] } // the rear pins' bearings
        }
        FoldingPart { // over the ejection port: a case throws it open, only a finger shuts it
            id: dustCover; material: "anodised"
            opensWhen: slide.On && piston.back > 0.3 && piston.back < 0.9; apartOpen: true
            lockedWhen: piston.fliesBack
            position: "0.26,-0.124,-0.040"; homeAngles: "70,0,0"; endAngles: "250,0,0"; sounds: "latchLight"
            Block { width: 0.012; middle: -0.127; bevel: 0.003; round: 0.01; corners: [0.080,-0.040, 0.440,0.068] }
            Block { width: 0.014; middle: -0.133; bevel: 0.004; round: 0.012; corners: [0.12,-0.010, 0.40,0.040] }
            Rod { axis: -0.045; middle: -0.126; from: 0.08; to: 0.44; radius: 0.010 }
        }
        Node { id: port; position: "0.30,-0.12,0.01"; angles: "130,320,0" }
        Node { id: linkPort; position: "0.28,-0.12,0.12"; angles: "45,0,0" }
    }

    // --- pins: each is pushed from side to side, and stays in its hole. On: out ---

    PushedPin { id: stockPin; x: 1.30; z: 0.035; half: 0.122; lockedWhen: stockPin.Out && !stock.On }
    PushedPin { id: gripPin; x: 1.30; z: -0.185; half: 0.122; lockedWhen: gripPin.Out && stock.Off }
    PushedPin { id: handguardPin; x: -0.40; z: -0.225; half: 0.122; lockedWhen: handguardPin.Out && !handguard.On }

    // --- furniture ---

    SlidingPart { // swings down about the lower pin, and comes off once that is out, too
        id: stock; material: "polymer"
        allAngles: "0,200,0"; mass: 0.7
        fittedAt: "1.30,0,-0.185"; seatRadius: 0.45
        Stretch { name: "Open"; turnsTo: "0,246,0"; fingerWay: "0,0,-0.3"; letGo: Stretch.OuterEnd }
        Stretch { to: "1.30,0,-0.60"; when: gripPin.Out; letGo: Stretch.Onward }
        leavesWhen: stockPin.Out; fitsWhen: grip.On || grip.Swinging; closesWhen: !spring.Between && !piston.Leaving
        pushedOutWhen: stockPin.Out && piston.hitsRear // nothing but the pin holds it
        soundIn: "stockPolymer"; soundOut: "stockWoodOff"; soundHome: "latchHeavy"; soundUnlock: "latchLight"
        Extrusion { material: "anodised"; width: 0.20; bevel: 0.012; round: 0.015
            outline: [1.24,-0.215, 1.25,-0.15, 1.365,-0.12, 1.365,0.0, 1.25,0.01, 1.25,0.065, 1.42,0.075, 1.42,-0.215] }
        // a slot for the sling
        Loft { round: 0.035; bevel: 0.010; widths: [0.212, 0.220, 0.230, 0.224]; oval: [0.24, 0.50, 0.46, 0.40]; top: [1.362,0.083, 2.52,0.058]
            bottom: [1.362,-0.225, 1.60,-0.232, 1.71,-0.258, 2.20,-0.478, 2.29,-0.506, 2.52,-0.532]
            holes: [2.06,-0.330, 2.07,-0.305, 2.18,-0.355, 2.195,-0.370, 2.18,-0.392, 2.07,-0.342] }
        Extrusion { material: "rubber"; width: 0.220; bevel: 0.008; round: 0.014; outline: [2.50,0.058, 2.555,0.055, 2.57,-0.10, 2.56,-0.530, 2.50,-0.532] }
        // the buffer, against which the rod runs
        DrivenRod { by: piston.back; led: [0.94,0, 1,1]; at: "1.36,0,-0.15"; slidesBy: "0.025,0,0"
            profile: [1.355,0, 1.355,0.040, 1.38,0.046, 1.46,0.046, 1.46,0] }
        FoldingPart { // the shoulder rest
            id: stockTail; material: "anodised"
            position: "2.54,0,0.070"; swings: [160,330]; sounds: "latchLight"
            Block { width: 0.16; round: 0.01; corners: [2.26,0.060, 2.54,0.076] }
            Pin { x: 2.54; z: 0.068; radius: 0.016; length: 0.18 }
        }
    }

    SlidingPart {
        id: grip; material: "polymer"
        tableAngles: "0,20,0"; mass: 0.35
        homeAngles: "0,20,0"; handAngles: "0,36,0"
        fittedAt: "0.74,0,-0.19"; seatRadius: 0.45
        Stretch { name: "Swinging"; turnsTo: "0,36,0"; fingerWay: "0,0,-0.12" } // down about its front edge
        Stretch { to: "0.73,0,-0.29" }
        leavesWhen: gripPin.Out && stock.Off; pushedHomeWhen: !stock.Off
        Extrusion { width: 0.012; middle: 0.095; bothSides: true; round: 0.02
            outline: [0.70,-0.20, 0.70,-0.285, 1.00,-0.31, 1.36,-0.305, 1.36,-0.165, 1.26,-0.165, 1.26,-0.20] }
        Extrusion { width: 0.19; bevel: 0.006; outline: [0.98,-0.315, 0.98,-0.295, 1.34,-0.290, 1.34,-0.308] }
        GuardBow { width: 0.080; thickness: 0.022; roots: [0.036, 0.034]; bevel: 0.005
            line: [0.722,-0.28, 0.722,-0.385, 0.752,-0.448, 0.84,-0.474, 0.98,-0.472, 1.10,-0.425] }
        Loft {
            widths: [0.19, 0.155, 0.165, 0.170, 0.172]; oval: [0.35, 0.5, 0.4]; bevel: 0.014
            top: [1.36,-0.285, 1.33,-0.37, 1.34,-0.50, 1.42,-0.745]; bottom: [1.02,-0.285, 1.08,-0.39, 1.130,-0.53, 1.185,-0.77]
        }
        Pressed { material: "stippled"; y: 0.084; bothSides: true; out: 0.004; round: 0.03
            outline: [1.125,-0.42, 1.300,-0.42, 1.310,-0.52, 1.375,-0.71, 1.205,-0.72, 1.165,-0.56] }
        BladeTrigger {
            id: trigger; x: 0.91; top: -0.265; tip: -0.44; material: "anodised"; blockedFraction: 0.08
            blockedWhen: safety.Safe || !grip.On; handsTo: grip; handsWhen: !grip.On
        }
        OpenSear { pivot: "1.22,0,-0.24"; riddenBy: piston.back; ridden: [0.46,0, 0.50,1, 0.84,1, 0.86,0]
            outline: [0.97,-0.255, 0.96,-0.195, 1.00,-0.195, 1.03,-0.23, 1.25,-0.225, 1.25,-0.26] }
        DrivenRod { id: searPlunger; by: trigger.pulled; at: "1.09,0,-0.245"; slidesBy: "0.02,0,0"
            profile: [1.075,0, 1.075,0.010, 1.095,0.014, 1.10,0.014, 1.10,0] }
        Spring { from: 1.10; to: 1.16; axis: -0.245; radius: 0.012; wire: 0.005; turns: 6; pressedBy: searPlunger }
        DrivenPlate { // and the lock that trips it, and slips off once it has
            by: trigger.pulled; led: [0,0, 0.73,1, 0.76,0.3, 1,0.45]; at: "0.94,0,-0.27"; swings: [30,45]
            outline: [0.91,-0.28, 0.91,-0.255, 1.06,-0.25, 1.06,-0.27]
        }
        SafetyButton { // a button across the housing. It goes on only while neither trigger nor piston keeps the sear down
            id: safety
            lockedWhen: !grip.On || (safety.Fire && (trigger.pulled > 0.1 || (piston.back > 0.46 && piston.back < 0.86)))
            position: "1.05,-0.015,-0.265"; slidesTo: "1.05,0.015,-0.265"; sounds: "soundOnPosition"
            Pin { material: "anodised"; x: 1.05; z: -0.265; radius: 0.020; from: -0.130; to: 0.100 }
        }
    }

    SlidingPart {
        id: handguard; material: "polymer"
        allAngles: "0,40,0"; mass: 0.25
        fittedAt: "-0.40,0,-0.225"; seatRadius: 0.25
        Stretch { name: "Swinging"; turnsTo: "0,28,0"; fingerWay: "0,0,-0.4" } // its front end down, about its pin
        Stretch { to: "-0.46,0,-0.60" }
        leavesWhen: handguardPin.Out && legs.Open // folded, they lie under its front
        soundIn: "stockPolymer"; sounds: "latchLight"
        Loft {
            widths: [0.24, 0.26, 0.26, 0.25]; oval: [0.25, 0.3]; round: 0.08; bevel: 0.02
            top: [-0.355,-0.035, -1.44,-0.035]; bottom: [-0.355,-0.255, -0.52,-0.272, -1.26,-0.272, -1.44,-0.245]
        }
        Block { width: 0.272; bevel: 0.008; round: 0.009; corners: [-1.34,-0.107, -0.50,-0.087]; count: 5; step: "0,0,-0.031" } // ribs for the hand
        ScrewHead { x: -1.405; z: -0.085; wall: 0.124; r: 0.018; bothSides: true }
        Block { width: 0.10; bevel: 0.02; round: 0.02; corners: [-0.44,-0.26, -0.37,-0.20] }
    }

    DrawnPart { // the bipod's mount, on the gas tube
        id: bipod; material: "anodised"
        mass: 0.5
        fittedAt: "-1.55,0,-0.15"; drawnTo: "-1.62,0,-0.15"; seatRadius: 0.25
        freeWhen: barrel.Off && gasTube.Off; leavesWhen: legs.Open
        pushedHomeWhen: !gasTube.Off || !barrel.Off // gas tube and barrel hold it
        soundIn: "rodIn"; sounds: "latchLight"; soundFallDown: "fallSteel"
        Lathe { axis: -0.15; profile: [-1.40,0.058, -1.40,0.070, -1.45,0.070, -1.45,0.082, -1.61,0.082, -1.61,0.058] } // its rear end sits in the handguard
        Extrusion { width: 0.19; bevel: 0.02; round: 0.02; outline: [-1.67,-0.275, -1.66,-0.20, -1.56,-0.20, -1.55,-0.275] }
        Block { visible: false; width: 0.17; corners: [-1.71,-1.40, -1.52,-0.07] } // what lies on the table
        FoldingPart { // both legs swing on it, and rest under the handguard
            id: legs
            startsOpen: true; snapsAt: 0.05; handsTo: bipod; handsWhen: bipod.Off || (barrel.Off && gasTube.Off && legs.Open)
            opensWhen: !handguard.On // nothing else keeps them folded
            position: "-1.62,0,-0.288"; swings: [100,190]; fingerWay: "-0.8,0,-0.4"; sounds: "latchHeavy"; soundTaken: "latchLight"
            Extrusion { material: "anodised"; width: 0.15; bevel: 0.02; round: 0.02; outline: [-1.67,-0.36, -1.66,-0.22, -1.58,-0.22, -1.57,-0.36] }
            component TubeLeg: BipodLeg {
                id: leg; joint: 0.58; foot: 1.06; material: "anodised"
                Node { // the collar out of which the thinner tube is drawn, and its button
                    position: leg.hinge; angles: leg.stands
                    Lathe { angles: "0,90,0"; flutes: 16; depth: 0.002; profile: [0.515,0.026, 0.515,0.037, 0.585,0.037, 0.585,0.022] }
                    Block { width: 0.020; middle: -0.036; bevel: 0.004; round: 0.008; corners: [-0.012,-0.505, 0.012,-0.455] }
                }
            }
            TubeLeg { by: legs.Open && receiver.turnedOver; spreads: 20; leans: -22; hinge: "-1.62,0.055,-0.313" }
            TubeLeg { by: legs.Open && !receiver.turnedOver; spreads: -20; hinge: "-1.62,-0.055,-0.313" }
        }
        Driven { // shut round the handguard's front, the folded legs' yoke holds that
            by: legs.Folded
            position: "-1.50,0,-0.20"; swings: [190,230]
            Extrusion { material: "anodised"; width: 0.12; bevel: 0.006; round: 0.012; outline: [-1.52,-0.25, -1.52,-0.215, -1.40,-0.235, -1.40,-0.255] }
        }
    }

    // --- what runs ---

    CockingHandle {
        id: handle; material: "anodised"; tornAway: false
        blockedWhen: safety.Safe && grip.On; blockedFraction: 0.5
        fittedAt: "0.50,-0.13,-0.085"; captive: true; Stretch { name: "Drawn"; to: "1.11,-0.13,-0.085"; time: 0.1 }
        Node { id: hook; position: "0.55,0,-0.15" }
        Block { width: 0.016; middle: -0.130; bevel: 0.004; round: 0.01; corners: [0.43,-0.112, 0.72,-0.058] }
        Extrusion { width: 0.11; middle: -0.185; bevel: 0.014; round: 0.025; outline: [0.480,-0.112, 0.475,-0.062, 0.545,-0.058, 0.575,-0.085, 0.545,-0.112] }
        TouchBox { position: "0.54,0.17,-0.085"; size: "0.16,0.04,0.12" } // from the other side, fingers reach round to it
    }

    // a strip behind the handle keeps dirt out of its slot
    DrivenPlate { id: slotCover; by: handle.out; at: "0.7,-0.103,-0.085"; slidesBy: "0.15,0,0"; material: "engraved"; width: 0.004; bevel: 0; corners: [0.66,-0.103, 1.17,-0.067] }

    Condition { id: searUp; when: grip.On && spring.On && trigger.pulled < 0.4 }
    OpenBolt {
        id: piston; material: "steel"
        lockedWhen: piston.On && !piston.held && (spring.Sliding || (cover.On && !spring.Off))
        mass: 0.4
        stroke: Way { from: "0.55,0,-0.15"; to: "1.17,0,-0.15" }
        rate: [700, 1220][gas.notch]; changedRate: [840, 1460][gas.notch]; changesRateWhen: magazine.On; thrownBackWhen: gasCollar.On; sprungWhen: spring.On; fires: feed
        firesAtSpeed: 0.06; thrownOffWhen: piston.hitsRear && !stock.On && spring.Off; barrelFixedWhen: barrel.On
        // three notches for the sear; without its spring a finger eases the piston over it
        Catch { at: 1.11; when: searUp } Catch { at: 1.125; when: searUp } Catch { at: 1.14; when: searUp }
        FrontStop { on: hook; when: handle.held }
        RearStop { at: 0.86; when: safety.Safe && grip.On } // it cannot be cocked on safe
        fittedAt: "1.17,0,-0.15"; seatRadius: 0.25; Stretch { to: "2.40,0,-0.15" }
        freeWhen: !stock.On && spring.Off; fitsWhen: slide.On && slidePin.In && bolt.On
        soundFallDown: "fallSteelHeavy"
        // three notches for the sear, and a bed for the slide
        Extrusion { width: 0.11; bevel: 0.006; round: 0.003
            outline: [0.10,-0.172, 0.10,-0.115, 0.17,-0.105, 0.25,-0.105, 0.27,-0.122, 0.41,-0.122, 0.43,-0.105, 0.62,-0.105, 0.66,-0.12, 0.66,-0.195,
                0.445,-0.195, 0.440,-0.174, 0.420,-0.193, 0.415,-0.174, 0.395,-0.193, 0.390,-0.172] }
        SideGroove { y: 0.055; line: [0.14,-0.150, 0.62,-0.150] }
        Lathe { axis: -0.15; profile: [0.12,0.026, -1.42,0.026, -1.44,0.040, -1.48,0.040, -1.485,0.034, -1.50,0.034, -1.505,0.040, -1.55,0.040, -1.55,0] }
        Node { id: springSeat; position: "0.25,0,-0.15" }
        TouchBox { position: "0.40,0,-0.04"; size: "0.50,0.04,0.12" } // behind the slide, as long as that cannot be taken
    }
    DrawnPart { // carries the bolt; lifted off the rod once its pin is out
        id: slide; material: "steel"
        fittedTo: piston
        mass: 0.2
        fittedAt: "0.45,0,-0.02"; drawnTo: "0.45,0,0.15"; letGo: Stretch.Home; seatRadius: 0.2
        freeWhen: piston.Off; leavesWhen: slidePin.Out
        soundIn: "soundIn1"
        Extrusion { width: 0.125; bevel: 0.010; round: 0.010
            outline: [0.17,-0.100, 0.17,0.052, 0.24,0.060, 0.60,0.060, 0.64,0.03, 0.64,-0.100, 0.43,-0.100, 0.41,-0.068, 0.27,-0.068, 0.25,-0.100] }
        SideGroove { y: 0.0625; line: [0.24,0.024, 0.34,0.024, 0.45,-0.026]; width: 0.034; out: -0.014 } // the bolt's cam track
        SideGroove { y: 0.0625; line: [0.50,0.030, 0.61,0.030]; width: 0.016 }
        Extrusion { width: 0.030; bevel: 0.004; round: 0.01; outline: [0.46,0.055, 0.47,0.092, 0.55,0.092, 0.56,0.055] } // drives the feed lever
        PushedPin { id: slidePin; x: 0.50; z: -0.085; half: 0.064; to: -0.064; lockedWhen: !piston.Off || !slide.On // holds it on the rod
            TouchBox { position: "0.50,0,-0.085"; size: "0.14,0.20,0.14" } }
    }
    BoltInCarrier { // the slide's cam track turns its lugs out of the barrel before it takes it along
        id: bolt; material: "steel"
        led: [0,0, 0.16,1]; lockedAngle: "35,0,0"; turns: [0.03,1, 0.16,0]
        fittedTo: slide
        mass: 0.08
        fittedAt: "0.05,0,0"; handAngles: "35,0,0"; unlocks: Way { from: "0.15,0,0"; to: "0.05,0,0" }
        Stretch { name: "Turned"; turnsTo: "35,0,0"; byItself: true; time: 0.1 } // out of the cam track
        Stretch { to: "-0.30,0,0"; jumpsTo: 0.05 }
        leavesWhen: slide.Off
        soundIn: "soundIn1"
        Lathe { profile: [0.0,0.0, 0.0,0.028, 0.05,0.030, 0.06,0.040, 0.46,0.040, 0.48,0.025, 0.48,0] }
        Lathe { flutes: 7; depth: 0.014; profile: [0.008,0.028, 0.008,0.054, 0.055,0.054, 0.055,0.028] } // lugs
        Block { width: 0.022; bevel: 0.003; round: 0.006; corners: [0.30,0.03, 0.37,0.068] } // runs in the cam track
        TopExtractor { id: extractor; swings: [0,4]; pivot: "0.1,0,0.025"; face: 0.001 }
        DrivenRod { by: !feed.Empty; at: "0,0,-0.014"; slidesBy: "0.016,0,0"; from: -0.010; to: 0.04; radius: 0.006 } // the ejector
        Spring { from: 0.10; to: 0.44; radius: 0.018; wire: 0.006; turns: 14; pressedBy: striker }
        // it reaches the primer once the bolt is locked
        DrivenRod { id: striker; by: piston.back; led: [0,0, 0.14,1]; at: "0.44,0,0"; slidesBy: "0.03,0,0"
            profile: [-0.005,0, -0.005,0.005, 0.06,0.005, 0.07,0.012, 0.50,0.012, 0.50,0] }
    }

    GuidedSpring { // lifted out of its groove, it comes out to the rear
        id: spring; follows: springSeat; material: "steel"
        mass: 0.12
        fittedAt: "1.28,0,-0.15"; seatRadius: 0.2
        Stretch { name: "Lifted"; turnsTo: "0,268,0"; fingerWay: "0,0,0.10"; time: 0.1; letGo: Stretch.Home }
        Stretch { to: "2.10,0,-0.13"; letGo: Stretch.Onward }
        freeWhen: !stock.On; leavesWhen: piston.back < 0.1; fitsWhen: piston.On
        soundHome: "latchLight"
        axis: -0.15; free: 0.25; pressedTo: 0.95; rear: 1.235
        Rod { axis: -0.15; from: 0.42; to: 1.24; radius: 0.011 }
        Extrusion { width: 0.09; bevel: 0.010; round: 0.012 // stands out of the receiver
            outline: [1.235,-0.182, 1.235,-0.118, 1.270,-0.118, 1.290,-0.100, 1.40,-0.100, 1.42,-0.120, 1.42,-0.180, 1.40,-0.200, 1.33,-0.200, 1.315,-0.182]
            slots: [1.335,-0.150, 1.375,-0.150, 0.03] }
    }

    // --- the feed ---

    FoldingPart { // raised, it stays where it is let go, until the closing cover takes it down
        id: tray; material: "anodised"
        lockedWhen: cover.On || belt.Laid; foldsWhen: cover.On || cover.out < 0.6; apartOpen: true
        snapsAt: 0.1; staysWhen: tray.Open
        position: "-0.04,0,0.12"; swings: [200,140]
        soundOpen: "latchLight"; soundClose: "soundIn0"
        // between its two halves the rounds drop
        Block { width: 0.075; middle: 0.09; bevel: 0.004; corners: [0.0,0.085, 0.54,0.099]; count: 2; step: "0,-0.165,0" }
        Extrusion { width: 0.22; bevel: 0.004; outline: [-0.06,0.10, -0.06,0.118, 0.07,0.099, 0.07,0.085, 0.0,0.085] }
        Block { width: 0.22; bevel: 0.004; corners: [0.42,0.085, 0.56,0.102] }
        Block { width: 0.05; middle: -0.085; bevel: 0.004; corners: [0.09,0.095, 0.115,0.135]; count: 2; step: "0.26,0,0" } // against which each round stops
    }
    FeedCover {
        id: cover; material: "anodised"
        captive: true; apart: "Open"
        fittedAt: "-0.04,0,0.12"; homeAngles: "0,200,0"
        Stretch { name: "Open"; turnsTo: "0,108,0"; letGo: Stretch.OuterEnd; fingerWay: "-0.6,0,0.7" } // it falls right open
        closesWhen: piston.back > 0.15 || !belt.Laid // it does not latch on a round that lies on the closed bolt
        latches: coverLatch
        soundUnlock: "latchHeavy"; soundHome: "coverOn"
        component Lid: Milled { round: 0.030; thickness: 0.014; corners: 0.014; bevel: 0.004; section: [0.130,0.080, 0.130,0.178, 0.116,0.212, 0.082,0.232] }
        // here the belt comes in
        Lid { only: "left"; nose: 0.03; outline: [0.60,0.155, 0.60,0.232, 0.00,0.232, -0.045,0.218, -0.076,0.190, -0.080,0.168, 0.03,0.155] }
        Lid { // here the links leave
            only: "right"; nose: 0.03; outline: [0.60,0.080, 0.60,0.232, 0.00,0.232, -0.045,0.218, -0.076,0.190, -0.080,0.168,
                -0.010,0.166, 0.012,0.148, 0.018,0.080]
            holes: [[0.10,0.094, 0.10,0.150, 0.42,0.150, 0.42,0.094]]
        }
        Block { width: 0.18; bevel: 0.001; corners: [0.03,0.219, 0.57,0.224] } // its roof, seen from within
        // behind the feed it falls to the receiver
        Lid { nose: 100; outline: [0.55,0.080, 0.55,0.232, 0.74,0.230, 0.90,0.212, 1.06,0.172, 1.20,0.132, 1.30,0.112, 1.30,0.080] }
        // over the feed lever
        Extrusion { width: 0.12; bevel: 0.010; round: 0.012; outline: [-0.02,0.215, 0.03,0.238, 0.12,0.248, 0.50,0.248, 0.62,0.238, 0.68,0.220] }
        Pressed { y: 0.13; bothSides: true; line: [0.66,0.132, 0.90,0.124]; width: 0.030 } // ribs pressed into its sides
        Block { material: "engraved"; width: 0.006; middle: -0.113; bevel: 0; corners: [0.08,0.086, 0.44,0.158] }
        Block { material: "blued"; width: 0.010; middle: -0.120; bevel: 0.002; corners: [0.11,0.094, 0.41,0.108] } // the sill
        Extrusion { width: 0.13; bevel: 0.02; round: 0.03; outline: [-0.08,0.10, -0.088,0.14, -0.07,0.18, -0.03,0.212, 0.03,0.235, 0.03,0.16, -0.02,0.10] }
        Pin { x: -0.04; z: 0.12; radius: 0.018; length: 0.25 }
        // rear sight
        EaredSight { x: 0.76; low: 0.19; foot: 0.256; top: 0.345; wide: 0.046; half: 0.054 }
        Pin { x: 0.84; z: 0.235; flutes: 26; depth: 0.0025; radius: 0.030; from: -0.105; to: -0.068 }
        // swings with the rod
        DrivenPlate { by: piston.back; led: [0.16,0, 0.87,1]; at: "0.85,0,0.2"; homeAngles: "0,160,5"; endAngles: "0,160,355"
            outline: [0.12,0.195, 0.12,0.218, 0.88,0.205, 0.88,0.182] }
        DrivenPlate { // three pawls hold the belt
            by: belt.Laid && box.fed; at: "0.24,-0.04,0.195"; homeAngles: "0,160,0"; endAngles: "12,160,0"
            width: 0.04; middle: -0.025; round: 0; corners: [0.10,0.165, 0.17,0.178]; count: 3; step: "0.10,0,0"
        }
        // the inner pawl takes it along as the rod comes back
        FeedSlide { by: piston.back; pawlBy: piston.back; front: 0.11; rear: 0.22; height: 0.168; middle: 0.03; travel: -0.03 }
        FeedSlide { by: piston.back; pawlBy: piston.back; front: 0.24; rear: 0.35; height: 0.168; middle: 0.03; travel: 0.03 } // the outer pawl takes it along as the rod runs home
        DrivenPlate { // two guides press the links down
            by: box.fed; led: [0,0, 0.5,1, 0.9,0.2, 1,0]; at: "0.24,-0.075,0.185"; endAngles: "346,0,0"
            width: 0.05; middle: -0.050; corners: [0.04,0.160, 0.09,0.172]; count: 2; step: "0.33,0,0"
        }
        // one on each side, pressed in
        PiecePlate { id: coverLatch; at: "0.96,0,0.135"; slidesBy: "0,0.015,0"; material: "anodised"; width: 0.278; bevel: 0.008
            corners: [0.94,0.108, 1.02,0.165] }
    }

    StanagMagazine { // for firing; it goes in while the box is off
        id: magazine
        accessory: true
        fitsWhen: box.Off
        feedWay: Way { from: "0.385,0,-0.06"; to: "0.29,0,-0.03"; then: "0,0,0" }
    }

    Belt { // the box: two hundred rounds, whose free end lies in the feed or under its lid
        id: box; material: "olive"
        mass: 0.6
        fittedAt: "0.22,0,-0.24"; seatRadius: 0.4
        Stretch { to: "0.22,0,-0.62"; byItself: true; time: 0.25 }
        leavesWhen: belt.Stowed; fitsWhen: magazine.Off
        feedWay: overTray
        led: [0.16,0, 0.87,1]; links: links; stack: beltRounds; end: belt
        soundIn: "magazineInPolymer"; sounds: "polymerMagazine"; soundOut: "magazineOutPolymer"
        Block { width: 0.41; middle: 0.03; bevel: 0.012; round: 0.035; corners: [0.0,-0.90, 0.44,-0.33] }
        Block { width: 0.424; middle: 0.03; bevel: 0.006; round: 0.016; corners: [-0.010,-0.385, 0.450,-0.275] } // its lid snaps over the rim
        Pressed { y: 0.235; outline: [0.040,-0.860, 0.040,-0.430, 0.400,-0.430, 0.400,-0.860]; out: -0.007; round: 0.025; soft: 0.008 }
        Pressed { y: -0.175; outline: [0.040,-0.860, 0.040,-0.430, 0.400,-0.430, 0.400,-0.860]; out: -0.007; round: 0.025; soft: 0.008 }
        // ribs in these fields
        Node { Block { width: 0.424; middle: 0.03; bevel: 0.004; round: 0.009; corners: [0.066,-0.840, 0.084,-0.590]; count: 7; step: "0.048,0,0" } }
        Block { width: 0.33; middle: 0.03; bevel: 0.006; round: 0.02; corners: [0.04,-0.911, 0.40,-0.89] } // it stands on this
        Block { width: 0.12; middle: 0.03; bevel: 0.008; round: 0.015; corners: [0.445,-0.46, 0.470,-0.33] } // the lid's snap
        Block { width: 0.16; bevel: 0.015; round: 0.02; corners: [0.0,-0.30, 0.44,-0.225] } // its hook
        component Stencil: Marking { material: "white"; x: 0.22; y: -0.175 }
        Stencil { text: "200 CARTRIDGES"; z: -0.500; height: 0.032 }
        Stencil { text: "5.56 MM BALL M855"; z: -0.550; height: 0.024 }
        Block { material: "olive"; width: 0.30; middle: -0.03; bevel: 0.008; round: 0.012; corners: [0.0,-0.290, 0.44,-0.258] }
        DrivenPlate { // a flap over the mouth, which the belt holds open until its end has passed
            by: (belt.Laid && beltRounds.count > 9) || (belt.held && !belt.Laid); at: "0.22,0.254,-0.268"; homeAngles: "270,0,0"; endAngles: "0,0,0"
            material: "olive"; width: 0.103; middle: 0.2085; corners: [0.0,-0.274, 0.44,-0.262]
        }
        BeltEnd {
            id: belt; byItself: true
            leavesWhen: !cover.On; fitsWhen: box.On && cover.Open && tray.Folded && beltRounds.count > 0
            position: "0.36,0,0.11"; slidesTo: "0.36,0,0.26"
            Block { visible: false; width: 0.06; middle: 0.19; corners: [0.0,-0.290, 0.44,-0.258] } // its middle: there it lies in the box's mouth
            TouchBox { position: "0.22,0.03,-0.565"; size: "0.50,0.50,0.73" }
            LinkBelt {
                id: beltRounds
                position: "0.36,0,0.11" // base of the round that the bolt takes next
                capacity: 200; shown: 66; pitch: 0.062; stowedBy: 8; reaches: 9
                path: [0,0.11, 0.17,0.11, 0.19,0.06, 0.19,-0.32, -0.13,-0.32, -0.13,-0.378, 0.19,-0.378, 0.19,-0.436, -0.13,-0.436, -0.13,-0.494, 0.19,-0.494,
                    0.19,-0.552, -0.13,-0.552, -0.13,-0.61, 0.19,-0.61, 0.19,-0.668, -0.13,-0.668, -0.13,-0.726, 0.19,-0.726, 0.19,-0.784, -0.13,-0.784,
                    -0.13,-0.842, 0.19,-0.842]
                round: Component { LinkedRound { kind: "5.56x45"; pitch: 0.062 } }
                emptyLink: Component { Link { radius: 0.024; pitch: 0.062 } }
            }
        }
    }

    // --- barrel and gas ---

    DrawnPart {
        id: barrel; material: "anodised"
        mass: 1
        fittedAt: "-0.30,0,0"; drawnTo: "-0.47,0,0"; seatRadius: 0.25
        leavesWhen: piston.Off || piston.FarBack; fitsWhen: !gasTube.Sliding; latches: barrelLock
        thrownOffWhen: barrel.Sliding && piston.On && piston.Closed && piston.hitsBarrel // the bolt runs against it
        soundIn: "rodIn"; sounds: "latchHeavy"
        Lathe { profile: [-0.005,0.026, -0.005,0.058, -0.34,0.058, -0.35,0.064, -0.46,0.064, -0.48,0.054, -1.70,0.044, -2.34,0.038, -2.34,0.014] }
        Lathe { flutes: 5; depth: 0.012; profile: [-2.30,0.040, -2.30,0.050, -2.37,0.050, -2.56,0.054, -2.60,0.048, -2.60,0.020] }
        Block { material: "engraved"; width: 0.103; bevel: 0.001; round: 0.008; corners: [-2.555,-0.010, -2.395,0.010] } // the flash hider's slots
        Lathe { bevel: 0.006; profile: [-1.745,0.040, -1.745,0.062, -1.870,0.062, -1.870,0.040] } // gas block: a ring about the barrel, one for the regulator
        Extrusion { width: 0.070; bevel: 0.015; round: 0.02; outline: [-1.750,-0.12, -1.765,-0.075, -1.755,-0.03, -1.865,-0.03, -1.855,-0.075, -1.870,-0.12] }
        Lathe { axis: -0.15; bevel: 0.006; profile: [-1.72,0.044, -1.72,0.064, -1.895,0.064, -1.895,0.044] }
        EaredSight { x: -1.809; low: 0.04; foot: 0.185; top: 0.310; sheet: true }
        Piece {
            id: barrelLock
            position: "-0.38,0.06,0.02"; swings: [190,215]; angles: "0,190,0"
            // the open cover lets it rise
            DrivenPlate { by: cover.Open || barrel.Off; at: "-0.38,0.075,0.02"; swings: [0,10]; material: "anodised"
                outline: [-0.35,-0.02, -0.35,0.02, -0.47,0.01, -0.47,-0.02] }
        }
        DrivenRod { // by which one carries it, hot as it is: turned out as long as it is held or off
            id: barrelHand; by: barrel.held || !barrel.On; at: "-0.44,0,0"; homeAngles: "20,0,0"; endAngles: "50,0,0"
            material: "anodised"; profile: [-0.40,0.060, -0.40,0.072, -0.48,0.072, -0.48,0.060]
            Extrusion { width: 0.035; bevel: 0.010; round: 0.03
                outline: [-0.41,0.06, -0.42,0.235, -0.47,0.290, -0.52,0.290, -0.52,0.262, -0.47,0.225, -0.465,0.06] }
            Lathe { material: "polymer"; axis: 0.276; bevel: 0.012; profile: [-0.49,0, -0.49,0.030, -0.53,0.036, -0.88,0.036, -0.92,0.030, -0.92,0] }
        }
    }
    SlidingPart { // the heat shield over the barrel
        id: barrelCover
        fittedTo: barrel
        allAngles: "0,200,0"; mass: 0.08
        fittedAt: "-0.56,0,0.05"; seatRadius: 0.25
        Stretch { name: "Turned"; turnsTo: "0,212,0"; time: 0.1; letGo: Stretch.Home } // unhooked at its rear
        Stretch { to: "-0.56,0,0.30"; letGo: Stretch.Onward }
        soundIn: "coverOn"; soundOut: "coverOff"; soundFallDown: "fallSheet"
        Milled {
            material: "polymer"; nose: -10; thickness: 0.014; round: 0.05; corners: 0.008; bevel: 0.006; section: [0.072,-0.015, 0.078,0.04, 0.045,0.080]
            outline: [-1.66,-0.015, -1.66,0.080, -0.56,0.080, -0.56,-0.015]
            slots: [].concat(...Array.from({length: 8}, (_, i) => [-1.575 + i * 0.12,0.018, -1.515 + i * 0.12,0.018, 0.03]))
        }
        Block { material: "polymer"; width: 0.090; bevel: 0.002; corners: [-1.655,0.063, -0.565,0.069] } // its back, seen from within
        Block { material: "engraved"; width: 0.003; middle: 0.0605; bothSides: true; bevel: 0; corners: [-1.62,0.000, -0.66,0.037] }
    }
    DrawnPart { // the regulator's plug, drawn back out of the gas block
        id: gasRegulator
        fittedTo: barrel
        mass: 0.04
        fittedAt: "-1.80,0,-0.15"; drawnTo: "-1.55,0,-0.15"
        freeWhen: barrel.Off; leavesWhen: gasCollar.Off; pushedHomeWhen: !barrel.Off || !gasCollar.Off || gasCollar.held
        soundIn: "soundIn1"
        Lathe { material: "steel"; axis: -0.15; profile: [-1.62,0.024, -1.62,0.044, -1.74,0.044, -1.75,0.034, -1.96,0.034, -1.97,0.026, -1.99,0.026, -1.99,0] }
    }
    SlidingPart {
        id: gasCollar
        fittedTo: barrel
        tableAngles: "10,0,0"; mass: 0.04
        homeAngles: "10,0,0"; handAngles: "100,0,0"
        fittedAt: "-1.93,0,-0.15"
        Stretch { name: "Turned"; turnsTo: "100,0,0"; byItself: true; time: 0.13 }
        Stretch { to: "-2.20,0,-0.15"; jumpsTo: 0.1 }
        leavesWhen: barrel.Off; fitsWhen: gasRegulator.On
        thrownOffWhen: bullet.leaves && gasCollar.Sliding // half on, a shot blows it away
        sounds: "screw"
        TouchBox { position: "-1.915,0,-0.15"; size: "0.34,0.22,0.24" }
        Lathe { material: "anodised"; axis: -0.15; profile: [-1.905,0.035, -1.905,0.046, -1.915,0.046, -1.915,0.035] }
        Dial { // on the gun a touch gives it more gas, or less
            id: gas; material: "anodised"
            settings: 2; turns: 60; toAndFro: true
            lockedWhen: barrel.Off || !gasCollar.On
            position: "-1.93,0,-0.15"
            Lathe { axis: -0.15; flutes: 12; depth: 0.006; profile: [-1.91,0.035, -1.91,0.058, -1.985,0.058, -1.985,0.035] }
            Block { width: 0.026; bevel: 0.006; round: 0.01; corners: [-1.985,-0.105, -1.92,-0.085] }
            TouchBox { position: "-1.915,0,-0.15"; size: "0.35,0.24,0.26" }
        }
    }
    SlidingPart { // in which the rod's piston runs: turned out of its lock, it comes forward
        id: gasTube
        tableAngles: "10,0,0"; mass: 0.1
        homeAngles: "10,0,0"; handAngles: "70,0,0"
        fittedAt: "-0.90,0,-0.15"; seatRadius: 0.2
        Stretch { name: "Turned"; turnsTo: "70,0,0"; byItself: true; time: 0.13 }
        Stretch { to: "-1.80,0,-0.15" }
        freeWhen: barrel.Off
        soundIn: "rodIn"; sounds: "screw"
        Lathe { material: "anodised"; axis: -0.15; profile: [-0.32,0.042, -0.32,0.060, -0.40,0.060, -0.40,0.054, -1.715,0.054, -1.715,0.042] }
        TouchBox { position: "-1.66,0,-0.15"; size: "0.16,0.20,0.20" }
    }

    // --- the shot ---

    Cases { id: cases; flyOutForce: 3.8; maxRandomForce: 1 }
    Cases {
        id: links
        port: linkPort; flyOutForce: 3; maxRandomForce: 0.7
        round: Component { SpentLinks { radius: 0.024; pitch: 0.062 } }
    }
    Shot { sound: "shotMachineGun"; from: "-0.25,0,0"; muzzle: "-2.60,0,0" }
    Feed {
        id: feed
        reachesRoundsWhen: (belt.Laid && cover.On) || magazine.On
        magazine: box
        feedWay: Way { id: overTray; from: "0.36,0,0.11"; to: "0.29,0,0.095"; then: "0,0,0" } // out of its link .. down the ramp .. chamber
        chamberWay: Way { from: "0,0,0"; to: "0.37,0,0" }
        rampAngle: "0,-10,0"; ejectAngle: "0,0,-20"
        muzzleSpeed: 900
    }
    AmmoBox { position: "2.7,-0.07,-1.45" }

    GameController {
        assembledWhen: box.On || magazine.On
        TakeApart {
            Step { name: "box off, cocked, empty"; brings: belt.Stowed && box.Off && cover.Open && tray.Open; reaches: feed.Empty && piston.FarBack
                still: bullet.Unfired; ignores: [stockPin, gripPin, handguardPin]; shows: [piston, handle, cover, tray, belt, box] }
            Step { name: "butt and grip off"; brings: stockPin.Out && gripPin.Out && stock.Off && spring.Off && grip.Off
                shows: [trigger, piston, stockPin, gripPin, stock, spring, grip]; through: [walls, dustCover] }
            Step { name: "rod and bolt out"; brings: piston.Off && slidePin.Out && slide.Off && bolt.Off
                shows: [piston, handle, slidePin, slide, bolt]; through: [walls, dustCover] }
            Step { name: "barrel apart"; brings: barrel.Off && barrelCover.Off && gasCollar.Off && gasRegulator.Off }
            Step { name: "gas tube off"; brings: handguardPin.Out && handguard.Off && gasTube.Off && bipod.Off }
        }
        PutTogether {
            Step { name: "gas tube on"; brings: bipod.On && gasTube.On && handguard.On && handguardPin.In }
            Step { name: "barrel on"; brings: gasRegulator.On && gasCollar.On && barrelCover.On && barrel.On }
            Step { name: "rod and bolt in"; brings: bolt.On && slide.On && slidePin.In && piston.On }
            Step { name: "butt and grip on"; brings: spring.On && grip.On && stock.On && gripPin.In && stockPin.In }
            Step { name: "box on, cover shut"; brings: box.On && cover.On && tray.Folded; shows: [cover, tray, box] }
        }
        SeeThrough { level: 1; glass: [receiver, walls, dustCover, cover, box, magazine]; edges: [handguard, stock, grip, barrelCover, slotCover] }
        SeeThrough { level: 2; edges: [tray, frameInner, barrel, gasTube, piston, handle, slide, bolt] }
    }
}
