import Armourer

// 757 mm from muzzle (x -2.44) to butt. The bore lies at z 0, the closed bolt's face at x 0. No gas system: a lever between
// bolt and carrier holds the action back until the pressure has fallen.
ModelScene {
    cartridge: "5.56x45"; caseMaterial: "steel"
    Condition { id: joined; when: slide.On && recoilPin.In }
    RootDetail {
        id: plastic; material: "polymer"
        Node {
            id: body
            Milled { // what the left hand holds: along its top lies the bipod, in a channel
                nose: 100; corners: 0.04; round: 0.008; bevel: 0.008
                section: [0.048,-0.236, 0.078,-0.206, 0.113,-0.128, 0.117,-0.100, 0.110,0.010, 0.093,0.036, 0.0915,0.10]
                outline: [-1.74,0.102, -0.06,0.112, -0.06,-0.190, -0.58,-0.172, -1.00,-0.165, -1.04,-0.212, -1.09,-0.222, -1.58,-0.190, -1.69,-0.155,
                    -1.74,-0.095]
            }
            // grooves for the fingers
            Pressed { y: 0.113; bothSides: true; line: [-1.55,-0.070, -1.11,-0.070]; width: 0.021; out: -0.013; soft: 0.004; count: 3; step: "0,0,0.033" }
            Milled { // round the magazine it is a step broader
                nose: 100; corners: 0.020; round: 0.008; bevel: 0.007; section: [0.070,-0.256, 0.120,-0.175, 0.123,-0.090, 0.0965,0.115]
                outline: [-0.235,0.105, 0.57,0.115, 0.57,-0.20, 0.50,-0.20, 0.44,-0.255, -0.03,-0.248, -0.085,-0.205, -0.145,-0.200]
                holes: [[0.02,-0.06, 0.02,0.06, 0.40,0.06, 0.40,-0.06]]
            }
            // the cheek lies on these, and one shuts the port on the side that does not throw: this one is set up for a left-handed shooter
            component Cheek: Milled {
                material: "rubber"
                thickness: 0.034; corners: 0.03; round: 0.010; bevel: 0.007; section: [0.126,-0.12, 0.126,0.066, 0.108,0.140, 0.076,0.200, 0.074,0.6]
                outline: [-0.075,-0.118, -0.055,0.145, 0.02,0.195, 0.56,0.205, 0.56,-0.118]
            }
            Pressed { material: "engraved"; y: 0.110; bothSides: true; line: [0.49,0.13]; width: 0.050; out: -0.011; soft: 0.004 } // the upper pin's hole
            Cheek { only: "right" }
            Cheek { only: "left"; holes: [[0.02,-0.06, 0.02,0.06, 0.40,0.06, 0.40,-0.06]] }
            // the port's lip
            Extrusion { width: 0.012; middle: 0.1255; bevel: 0.004; round: 0.02; outline: [0.0,-0.080, 0.0,0.068, 0.42,0.068, 0.42,-0.080]
                holes: [0.02,-0.06, 0.02,0.056, 0.40,0.056, 0.40,-0.06] }
            Marking { text: "FAMAS  5,56 F1"; x: 0.24; z: -0.158; y: 0.1055; height: 0.017 }
            // where the left hand holds it
            Pressed { material: "stippled"; checkered: true; y: 0.100; bothSides: true; round: 0.014; out: 0.002; soft: 0.004
                outline: [-1.60,-0.180, -1.62,-0.106, -1.06,-0.106, -1.06,-0.200, -1.10,-0.212] }
            Marking { text: "F 284157"; x: -0.30; z: -0.04; y: 0.1045; height: 0.016 }
            Marking { material: "white"; text: "R"; x: -0.81; z: -0.078; y: 0.1160; height: 0.017 }
            Marking { material: "white"; text: "S"; x: -0.88; z: -0.078; y: 0.1160; height: 0.017 }
            Marking { material: "white"; text: "1"; x: -0.95; z: -0.078; y: 0.1160; height: 0.017 }
        }
        Node {
            id: grip
            Loft {
                widths: [0.178, 0.162, 0.160, 0.168, 0.170, 0.160]; oval: [0.24, 0.42, 0.42, 0.36]; round: 0.08; bevel: 0.016
                top: [-0.190,-0.165, -0.258,-0.230, -0.276,-0.290, -0.266,-0.370, -0.165,-0.715]
                bottom: [-0.545,-0.165, -0.526,-0.290, -0.482,-0.400, -0.470,-0.500, -0.425,-0.755]
            }
            // ribs for the palm
            Pressed { y: 0.079; bothSides: true; line: [-0.435,-0.350, -0.310,-0.337]; width: 0.016; out: -0.009; soft: 0.003; count: 11
                step: "0.0085,0,-0.031" }
            Strip { material: "nitrided"; width: 0.11; thickness: 0.026; round: 0.13; path: [-1.085,-0.17, -1.045,-0.425, -0.45,-0.445] }
        }
        Node { // the light tube in which the action runs
            id: receiver; material: "nitrided"
            Block { width: 0.03; middle: 0.070; bothSides: true; bevel: 0.003; corners: [0.40,0.09, 0.415,0.13] } // on which the recoil springs stand
            // under the butt it is open at the sides
            Block { width: 0.010; middle: 0.082; bothSides: true; bevel: 0.003; round: 0.01; corners: [-0.36,-0.07, 1.20,0.15]
                holes: [[0.02,-0.06, 0.02,0.06, 0.40,0.06, 0.40,-0.06], [0.575,-0.045, 0.575,0.075, 1.02,0.075, 1.05,0.045, 1.05,-0.045],
                    [0.595,0.086, 0.595,0.125, 1.12,0.125, 1.12,0.086]] }
            Block { width: 0.17; bevel: 0.004; corners: [0.50,-0.07, 0.62,-0.055] }
            Block { width: 0.17; bevel: 0.004; corners: [1.02,-0.07, 1.20,-0.055] }
            Block { width: 0.010; middle: 0.082; bothSides: true; bevel: 0.003; round: 0.02; corners: [0.94,-0.12, 1.04,-0.05] } // hold triggerGroupPin
            // a slot between them for the cocking handle
            Block { width: 0.065; middle: 0.056; bothSides: true; bevel: 0.004; corners: [-0.36,0.138, 1.20,0.155] }
        }
        Node {
            id: barrel; material: "blued"
            Lathe { material: "steel"; profile: [0.0,0.0245, 0.0,0.062, -0.36,0.062, -0.36,0.04] }
            Lathe { material: "nitrided"; profile: [-0.36,0.04, -0.36,0.052, -1.30,0.047, -1.78,0.044, -1.79,0.038, -2.44,0.036, -2.44,0.0145, -0.03,0.0145] }
            // a sleeve and two rings hold rifle grenades
            Lathe { material: "nitrided"; profile: [-1.79,0.036, -1.79,0.053, -1.86,0.053, -1.87,0.045, -1.92,0.045, -1.92,0.036] }
            Lathe { material: "nitrided"; profile: [-1.98,0.03, -1.98,0.055, -2.01,0.055, -2.01,0.03]; count: 2; step: "-0.13,0,0" }
            Birdcage { id: flashHider; muzzle: -2.44 }
        }
        Node { id: port; position: "0.22,0.10,0.01"; angles: "285,0,0" }

        PaddleCatch { id: magazineCatch; touchable: false; material: "nitrided"; x: 0.485; z: -0.25; tip: -0.42; width: 0.08 }
        BentTrigger {
            id: trigger
            lockedWhen: burstSelector.held
            // it stands in the trigger's way, sooner or later
            blockedWhen: selector.Safe || (selector.Single && (trigger.held || trigger.pulled > 0.75))
            blockedFraction: selector.notch == 2 ? 0.83 : 0.12
            x: -0.722; z: -0.105; tip: -0.365; material: "nitrided"
            Pin { material: "steel"; x: -0.72; z: -0.123; radius: 0.010; from: 0; to: 0.084 } // draws the bar
        }
        // from the trigger past the magazine to the sears
        DrivenPlate { id: triggerBar; by: trigger.pulled; at: "-0.7,0.075,-0.12"; slidesBy: "0.06,0,0"; width: 0.010; material: "nitrided"
            outline: [-0.74,-0.135, -0.74,-0.105, 0.62,-0.14, 0.62,-0.17] }
        Toggle { // under the guard; from automatic fire to single shots and back its way leads through safe
            id: selector
            atTouch: true
            position: "-0.88,0,-0.155"
            Notch { name: "Auto"; at: 50 }
            Notch { name: "Safe"; at: 90 }
            Notch { name: "Single"; at: 130 }
            soundToggle: "latchLight"
            Extrusion { material: "nitrided"; width: 0.056; bevel: 0.010; round: 0.016
                outline: [-0.902,-0.158, -0.862,-0.142, -0.820,-0.218, -0.822,-0.246, -0.850,-0.262, -0.872,-0.246] }
            Pin { x: -0.88; z: -0.155; radius: 0.026; length: 0.08 }
        }

        Driven { // the pin joins it to the carrier
            id: recoil
            by: slide.back; when: joined; position: "0.45,0,0.10"; slidesTo: "0.92,0,0.10"
            Lever { // with its rods; without the carrier it moves against their springs alone
                id: chargingHandle; material: "steel"
                lockedWhen: slide.fliesBack; handsTo: slide; handsWhen: joined
                fittedTo: recoil; fittedAt: "0.45,0,0.10"
                Stretch { to: "0.92,0,0.10"; letGo: Stretch.Home }
                Block { width: 0.045; bevel: 0.006; corners: [-0.32,0.135, 0.66,0.165] }
                Block { width: 0.10; bevel: 0.008; corners: [0.56,0.085, 0.68,0.137] }
                Lathe { axis: 0.11; middle: 0.058; bothSides: true; profile: [-0.345,0, -0.345,0.019, -0.33,0.019, -0.33,0.010, 0.58,0.010, 0.58,0] }
                Block { material: "blued"; width: 0.05; bevel: 0.008; round: 0.012; corners: [-0.32,0.155, -0.26,0.215] }
                Block { material: "blued"; width: 0.13; bevel: 0.012; round: 0.02; corners: [-0.335,0.205, -0.25,0.25] }
                PushedPin {
                    id: recoilPin; x: 0.62; z: 0.105; half: 0.092; to: 0.09; lockedWhen: !coverBack.Off || slide.fliesBack || !slide.Closed
                    Pin { material: "steel"; x: 0.62; z: 0.105; radius: 0.021; from: 0.09; to: 0.102 } // its head, bright from use
                    TouchBox { position: "0.62,0,0.12"; size: "0.13,1.2,0.09" } // above what is seen of the carrier
                }
            }
        }
        Spring { from: -0.33; to: 0.40; axis: 0.11; middle: 0.058; radius: 0.016; wire: 0.005; turns: 30; pressedBy: chargingHandle }
        Spring { from: -0.33; to: 0.40; axis: 0.11; middle: -0.058; radius: 0.016; wire: 0.005; turns: 30; pressedBy: chargingHandle }
        DrivenRod { // it softens the end of the carrier's way
            id: buffer; by: slide.back; led: [0,0, 0.82,0, 1,1]; when: slide.On; at: "1.08,0,0.03"; slidesBy: "0.07,0,0"
            material: "rubber"; profile: [1.08,0, 1.08,0.04, 1.13,0.04, 1.13,0.02, 1.19,0.02, 1.19,0]
        }
        // softens the last of the carrier's way, too
        DrivenPlate { id: bufferLever; by: slide.back; led: [0,0, 0.82,0, 1,1]; when: slide.On; at: "1.17,0,-0.045"; swings: [20,40]; width: 0.06
            outline: [1.155,-0.05, 1.145,0.03, 1.17,0.035, 1.19,-0.05] }
        // catches the handle as it comes to the rear
        DrivenPlate { id: hook; by: slide.back; led: [0,0, 0.75,0, 0.95,1, 1,0.6]; when: slide.On; at: "1.165,0,0.155"; swings: [20,26]
            outline: [1.0,0.15, 1.01,0.178, 1.10,0.186, 1.18,0.178, 1.19,0.14, 1.14,0.14, 1.13,0.15] }
    }

    SlidingPart { // the long handle closes the receiver above, and carries the sights
        id: coverUp
        PinBore { of: pinUp }
        mass: 0.3
        fittedAt: "-0.5,0,0.30"
        Stretch { name: "Back"; to: "-0.40,0,0.30"; fingerWay: "0.08,0,0.04"; letGo: Stretch.Home } // a finger that already lifts it slides it, too
        Stretch { to: "-0.40,0,0.53" }
        freeWhen: pinUp.Off
        sounds: "cover"; soundFallDown: "fallPolymer"
        Milled { // a slim bar on two sloping feet
            material: "polymer"; nose: 100; corners: 0.06; round: 0.008; bevel: 0.009
            section: [0.102,0.085, 0.102,0.112, 0.0895,0.160, 0.079,0.172, 0.076,0.440, 0.066,0.474, 0.044,0.493]
            outline: [-1.742,0.085, -1.735,0.20, -1.60,0.42, -1.53,0.475, -1.44,0.492, 0.16,0.492, 0.27,0.465, 0.62,0.225, 0.62,0.12]
            holes: [[-1.57,0.165, -1.55,0.220, -1.450,0.358, -1.38,0.382, -0.02,0.382, 0.09,0.352, 0.27,0.215, 0.29,0.165]]
        }
        // its sides are fluted
        Pressed { material: "polymer"; y: 0.078; bothSides: true; line: [-1.605,0.255, -1.482,0.432, 0.165,0.432, 0.36,0.285]; width: 0.040; round: 0.04
            out: -0.014; soft: 0.004 }
        ScrewHead { x: -1.635; z: 0.20; wall: 0.081; r: 0.016 }
        ScrewHead { x: 0.41; z: 0.245; wall: 0.084; r: 0.016 }
        EaredSight { material: "nitrided"; x: -1.372; low: 0.47; foot: 0.485; top: 0.525 }
        Extrusion { material: "nitrided"; width: 0.07; bevel: 0.006; round: 0.01; outline: [0.04,0.46, 0.055,0.517, 0.085,0.517, 0.13,0.46] }
    }
    LoosePin { id: pinUp; material: "nitrided"; x: 0.49; z: 0.13; half: 0.101; fitsWhen: coverUp.On }

    component BipodLeg: FoldingPart { // folded, it lies along the hand guard; a finger that takes it there first draws out its foot
        id: leg; material: "nitrided"
        property real side: 1
        lockedWhen: !coverUp.On; foldsWhen: !coverUp.On
        onlyForFiring: true
        position: Qt.vector3d(-1.62, leg.side * 0.10, 0.07)
        sounds: "latchLight"
        Extrusion { width: 0.036; middle: leg.side * 0.116; bevel: 0.010; round: 0.020
            outline: [-1.665,0.030, -1.665,0.110, -1.59,0.110, -1.52,0.094, -1.52,0.046, -1.59,0.030] }
        // pressed from light metal, with a groove that stiffens it
        Extrusion { width: 0.040; middle: leg.side * 0.114; bevel: 0.007; round: 0.008; outline: [-1.56,0.044, -1.56,0.096, -0.70,0.090, -0.70,0.050] }
        Extrusion { material: "engraved"; width: 0.002; middle: leg.side * 0.1335; bevel: 0; round: 0.009
            outline: [-1.46,0.061, -1.46,0.079, -0.79,0.077, -0.79,0.063] }
        Pin { x: -1.62; z: 0.07; bevel: 0.006; profile: [leg.side * 0.112 - 0.030,0, leg.side * 0.112 - 0.030,0.024, leg.side * 0.112 + 0.030,0.024,
                leg.side * 0.112 + 0.030,0] }
        Pin { x: -0.735; z: 0.07; bevel: 0.003
            profile: [leg.side * 0.112 - 0.026,0, leg.side * 0.112 - 0.026,0.011, leg.side * 0.112 + 0.026,0.011, leg.side * 0.112 + 0.026,0] }
        Driven {
            by: leg.held && leg.openFraction < 0.5; returnsIn: 0.6
            position: Qt.vector3d(-0.90, leg.side * 0.116, 0.07)
            slidesTo: Qt.vector3d(-0.72, leg.side * 0.116, 0.07)
            Block { width: 0.018; middle: leg.side * 0.113; bevel: 0.004; corners: [-0.92,0.054, -0.63,0.086] }
            Extrusion { material: "rubber"; width: 0.032; middle: leg.side * 0.115; bevel: 0.008; round: 0.010
                outline: [-0.655,0.050, -0.655,0.090, -0.575,0.100, -0.555,0.094, -0.555,0.046, -0.575,0.040] }
            Passage { position: Qt.vector3d(-0.72, leg.side * 0.16, 0.07); size: "0.40,0.06,0.12" } // what is carried past behind it can be seen
        }
    }
    BipodLeg { id: leftBipodLeg; side: 1; homeAngles: "0,0,0"; endAngles: "15,95,0" }
    BipodLeg { id: rightBipodLeg; side: -1; homeAngles: "0,0,0"; endAngles: "-15,95,0" }

    SlidingPart { // hammer, sears and the burst's wheel, in a housing of their own
        id: triggerGroup; material: "polymer"
        tableAngles: "0,40,0"; mass: 0.25
        fittedAt: "0.80,0,-0.12"; homeAngles: "0,40,0"
        Stretch { name: "Tilting"; turnsTo: "0,46,0"; to: "0.80,0,-0.18"; letGo: Stretch.Onward } // without its pin it drops out
        Stretch { to: "0.80,0,-0.55"; letGo: Stretch.Onward }
        leavesWhen: triggerGroupPin.Out; fitsWhen: !coverBack.On
        soundFallDown: "fallSteel"
        Block { visible: false; width: 0.135; corners: [0.575,-0.235, 1.02,-0.06] } // what lies on the table
        Node {
            id: triggerGroupBox
            Block { width: 0.012; middle: 0.060; bothSides: true; bevel: 0.003; round: 0.01; corners: [0.60,-0.20, 1.018,-0.06]
                holes: [[0.635,-0.175, 0.635,-0.120, 0.665,-0.080, 0.775,-0.080, 0.775,-0.175], [0.805,-0.175, 0.805,-0.125, 0.940,-0.125, 0.940,-0.175]] }
            Pressed { y: 0.0675; bothSides: true; line: [0.60,-0.215, 0.80,-0.215]; width: 0.012; out: -0.006; soft: 0.003 }
            Block { width: 0.135; bevel: 0.006; round: 0.01; corners: [0.575,-0.235, 1.02,-0.195] }
            Pin { material: "engraved"; x: 0.99; z: -0.085; radius: 0.020; length: 0.133 } // the pin's hole
            Marking { material: "white"; text: "0"; x: 0.86; z: -0.222; y: 0.0685; height: 0.015 }
            Marking { material: "white"; text: "3"; x: 0.93; z: -0.222; y: 0.0685; height: 0.015 }
        }
        Hammer {
            id: hammer; material: "steel"
            touchable: false; startsCocked: true; firingCocked: true; position: "0.71,0,-0.095"; swings: [20,115]
            carrierReachesWhen: triggerGroup.On; strikesWhen: triggerGroup.On && bolt.On && striker.On; countsWhen: burstSelector.Three
            cam: [0,20, 0.3,113, 1,114]
            Sear { state: Hammer.UntilLocked; at: 106; when: hammer.actionOpen; sound: "soundOnAutoCock" }
            Sear { state: Hammer.UntilLocked; at: 106; when: !triggerGroup.On; lifts: true; sound: "soundOnAutoCock" } // as the housing comes down
            Sear { state: Hammer.Disconnected; at: 106; when: trigger.pulled > 0.5 && trigger.pulled < 0.92; sound: "soundOnBackCock" }
            // after the third round it waits for the trigger
            Sear { state: Hammer.Notched; at: 109; when: burstSelector.Three && hammer.strokes > 2 && trigger.pulled > 0.05; sound: "soundOnBackCock" }
            Sear { state: Hammer.Cocked; at: 100; when: trigger.pulled < 0.7; sound: "soundOnFrontCock" }
            Extrusion { width: 0.06; bevel: 0.006; round: 0.01
                outline: [0.692,-0.115, 0.685,-0.095, 0.675,0.035, 0.73,0.045, 0.75,0.005, 0.735,-0.10, 0.728,-0.115] }
            Extrusion { width: 0.028; bevel: 0.003; outline: [0.695,-0.165, 0.695,-0.11, 0.725,-0.11, 0.722,-0.165] } // its foot, between the sear's arms
        }
        HammerRod { id: hammerRod; foot: 0.72; axis: -0.150; floor: -0.195 }
        Piece { // in sight when the housing is glass
            material: "steel"
            Pin { x: 0.71; z: -0.095; radius: 0.013; length: 0.132 }
            Pin { x: 0.87; z: -0.10; radius: 0.009; length: 0.1; count: 2; step: "-0.16,0,-0.06" }
        }
        DrivenPlate {
            id: searFront; by: trigger.pulled; when: triggerGroup.On; at: "0.71,0,-0.16"; swings: [30,24]
            width: 0.010; middle: 0.022; bothSides: true; round: 0; outline: [0.65,-0.165, 0.65,-0.135, 0.85,-0.12, 0.85,-0.15]
        }
        DrivenPlate { // keeps the hammer until the bolt is shut
            id: searAuto; by: slide.back; led: [0,0, 0.02,1]; when: triggerGroup.On; at: "0.87,0.03,-0.1"; swings: [20,28]
            width: 0.018; outline: [0.80,-0.075, 0.80,-0.105, 0.87,-0.125, 0.885,-0.085, 0.86,-0.075]
            Node { id: searAutoTip; position: "0.81,0.03,-0.109" }
        }
        DrivenPlate { // keeps it after a single shot, until the trigger has been let go; drawn right back, that takes it out of the way
            id: searDisconnector; by: trigger.pulled; led: [0.3,0, 0.5,1, 0.86,1, 0.95,0]; when: triggerGroup.On; at: "0.87,-0.03,-0.1"; swings: [20,28]
            width: 0.018; outline: [0.80,-0.075, 0.80,-0.105, 0.87,-0.125, 0.885,-0.085, 0.86,-0.075]
            Node { id: disconnectorTip; position: "0.81,-0.03,-0.109" }
        }
        UprightCoil { position: "0.81,0.03,-0.109"; height: 0.085; pressedBy: searAutoTip }
        UprightCoil { position: "0.81,-0.03,-0.109"; height: 0.085; pressedBy: disconnectorTip }
        DrivenPin { // counts the rounds of a burst
            id: burstWheel; by: hammer.strokes; led: [0,0, 3,1]; at: "0.68,0.045,-0.115"; swings: [10,100]
            material: "brass"; flutes: 8; depth: 0.006; from: 0.036; to: 0.050; radius: 0.034
        }
        DrivenPlate { // every cocking of the hammer swings it, and it turns the wheel
            id: burstDriver; by: hammer.back; at: "0.74,0.045,-0.13"; swings: [30,55]
            width: 0.012; outline: [0.69,-0.135, 0.69,-0.120, 0.75,-0.122, 0.75,-0.142]
        }
        DrivenPlate { // keeps it where it is, until the trigger is let go
            id: burstLimiter; by: trigger.pulled; when: triggerGroup.On; at: "0.64,0.045,-0.15"; swings: [40,15]
            width: 0.012; outline: [0.63,-0.165, 0.635,-0.095, 0.652,-0.095, 0.655,-0.165]
        }
        Toggle { // under the housing: free fire, or bursts of three
            id: burstSelector
            lockedWhen: !triggerGroup.On
            position: "0.86,0,-0.235"; slidesTo: "0.93,0,-0.235"
            Notch { name: "Free"; at: 0 }
            Notch { name: "Three"; at: 1 }
            soundToggle: "latchLight"
            Block { width: 0.06; bevel: 0.006; round: 0.01; corners: [0.825,-0.285, 0.895,-0.225] }
        }
    }
    PushedPin {
        id: triggerGroupPin; x: 0.99; z: -0.085; half: 0.09; to: 0.09; lockedWhen: coverBack.On; opensWhen: triggerGroup.Between // which pushes it out
    }

    SlidingPart { // the butt
        id: coverBack; material: "polymer"
        mass: 0.35
        fittedAt: "0.95,0,0"
        Stretch { name: "Back"; to: "1.05,0,0"; letGo: Stretch.OuterEnd; time: 0.02 }
        Stretch { to: "1.65,0,0.03" }
        leavesWhen: pinBack.Off; fitsWhen: joined || slide.Off; closesWhen: triggerGroupPin.In
        stopsAt: 0.6; pushedHomeWhen: coverBack.Back && coverBack.out < 1 && slide.Closed // until it is unhooked, it springs home
        pushedOutWhen: pinBack.Off && slide.hitsRear // one shot unhooks it
        thrownOffWhen: bullet.leaves && (coverBack.Sliding || coverBack.out > 0.8) // the second shot throws it off
        sounds: "cover"
        Milled { // open below: there the trigger housing shows
            nose: 100; corners: 0.02; round: 0.008; bevel: 0.007; section: [0.090,-0.48, 0.113,-0.215, 0.113,0.105, 0.0965,0.166, 0.056,0.207]
            outline: [0.572,0.205, 1.30,0.205, 1.30,-0.47, 1.24,-0.445, 1.19,-0.395, 1.10,-0.285, 1.03,-0.225, 0.97,-0.20, 0.572,-0.20]
        }
        Pressed { material: "engraved"; y: 0.113; bothSides: true; line: [0.67,-0.09]; width: 0.050; out: -0.010; soft: 0.004 } // the pin's hole
        Pressed { y: 0.113; bothSides: true; line: [0.77,0.008, 1.20,0.008]; width: 0.021; out: -0.013; soft: 0.004; count: 3; step: "0,0,0.032" }
        Milled { // hollow, for the shoulder
            material: "rubber"; nose: 100; corners: 0.018; round: 0.010; bevel: 0.014; section: [0.084,-0.485, 0.116,-0.40, 0.116,0.125, 0.076,0.217]
            outline: [1.285,0.215, 1.375,0.215, 1.350,0.13, 1.332,0.03, 1.323,-0.08, 1.325,-0.18, 1.338,-0.30, 1.360,-0.40, 1.385,-0.48, 1.285,-0.475]
            grooves: [1.303,0.17, 1.303,-0.44, 0.010]
        }
        Strip { material: "blued"; width: 0.03; thickness: 0.016; path: [1.13,-0.29, 1.12,-0.36, 1.20,-0.43, 1.26,-0.40] } // sling loop
        Extrusion { material: "engraved"; width: 0.004; middle: 0.1115; bevel: 0; round: 0.02
            outline: [1.075,-0.225, 1.075,-0.095, 1.255,-0.095, 1.255,-0.335] }
        Lathe { material: "brass"; axis: -0.165; middle: 0.098; profile: [1.09,0, 1.09,0.022, 1.20,0.022, 1.205,0.012, 1.235,0.012, 1.235,0] } // the oil
        FoldingPart {
            id: oilerCover
            position: "1.165,0.122,-0.25"; homeAngles: "0,0,0"; endAngles: "-110,0,0"; sounds: "latchLight"
            Extrusion { material: "polymer"; width: 0.010; middle: 0.121; bevel: 0.004; round: 0.03; outline: [1.07,-0.23, 1.07,-0.09, 1.26,-0.09, 1.26,-0.34] }
        }
        DrivenRod { // its spring
            by: oilerCover.openFraction; at: "1.09,0.116,-0.232"; slidesBy: "0,0.022,0"
            material: "spring"; bevel: 0.001; profile: [1.09,0, 1.09,0.006, 1.094,0.009, 1.098,0.006, 1.102,0.009, 1.106,0.006, 1.110,0.009, 1.114,0.006,
                1.118,0.009, 1.122,0.006, 1.122,0]
        }
    }
    LoosePin { id: pinBack; material: "nitrided"; x: 0.67; z: -0.09; half: 0.104; fitsWhen: coverBack.On }

    HeavyCarrier {
        id: slide; material: "bright"
        lockedWhen: !slide.Off && !slide.held && !coverBack.Off
        allAngles: "0,90,0"; mass: 0.4
        handle: chargingHandle; stroke: Way { from: "0.45,0,0"; to: "0.92,0,0" }
        rate: 950; sprungWhen: recoilPin.In
        fittedAt: "0.92,0,0"; Stretch { to: "1.70,0,0" }
        freeWhen: coverBack.Off && recoilPin.Out; fitsWhen: bolt.On; thrownOffWhen: slide.hitsRear && coverBack.Off && recoilPin.Out
        soundFallDown: "fallSteelHeavy"
        Extrusion { width: 0.014; middle: 0.061; bothSides: true; bevel: 0.004; round: 0.01
            outline: [0.10,-0.02, 0.10,0.075, 0.62,0.075, 0.62,-0.05, 0.36,-0.05, 0.34,-0.02] }
        Block { width: 0.13; bevel: 0.008; corners: [0.10,0.055, 0.55,0.08] }
        Pressed { y: 0.068; bothSides: true; line: [0.135,0.036, 0.50,0.036]; width: 0.014; out: -0.004; soft: 0.003 }
        Marking { text: "284157"; x: 0.30; z: 0.006; y: 0.0682; height: 0.018 }
        Block { width: 0.13; bevel: 0.008; round: 0.01; corners: [0.45,-0.05, 0.62,0.08]; holes: [0.44,-0.014, 0.44,0.014, 0.63,0.014, 0.63,-0.014] }
    }
    BoltInCarrier { // the lever lets it follow the carrier only slowly at first
        id: bolt; material: "bright"
        led: [0,0, 0.16,1]
        unlocks: Way { from: "0.36,0,0"; to: "0.32,0,0" }
        fittedTo: slide
        allAngles: "0,270,0"; mass: 0.12
        fittedAt: "0.36,0,0"
        Stretch { name: "Turning"; turnsTo: "0,258,0"; letGo: Stretch.Home }
        Stretch { to: "0.30,0,-0.15" }
        freeWhen: slide.Off; fitsWhen: lockingPiece.On
        soundFallDown: "fallSteelLight"
        Block { width: 0.10; bevel: 0.010; round: 0.012; corners: [0.02,-0.048, 0.33,0.042]; holes: [0.01,-0.012, 0.01,0.012, 0.34,0.012, 0.34,-0.012] }
        Block { width: 0.010; middle: 0.046; bothSides: true; bevel: 0.004; round: 0.008; corners: [0.045,-0.046, 0.325,0.040] } // its flanks
        SideGroove { y: 0.051; line: [0.09,0.0, 0.29,0.0] }
        Lathe { profile: [0.0,0.014, 0.0,0.046, 0.04,0.046, 0.04,0.014] }
        TopExtractor { id: extractor; swings: [0,4]; pivot: "0.12,0,0.04"; face: 0 }
        // the ejector, pressed in as long as a round lies before it
        DrivenRod { by: feed.Chambered && bolt.On; at: "0.01,0.022,-0.02"; slidesBy: "0.015,0,0"; bevel: 0.001; from: -0.012; to: 0.05; radius: 0.005 }
    }
    BoltInCarrier { // the delay lever: its feet stand in the receiver, its arms press on the carrier
        id: lockingPiece; material: "steel"
        led: [0,0, 1,0]; lockedAngle: "0,-38,0"; turns: [0,1, 0.16,0]
        fittedTo: slide
        allAngles: "0,90,0"; mass: 0.04
        fittedAt: "0.39,0,-0.035"
        Stretch { to: "0.39,0.30,-0.035"; byItself: true }
        leavesWhen: bolt.Off; fitsWhen: !striker.Off
        sounds: "pin"
        Block { width: 0.026; middle: 0.036; bothSides: true; round: 0.010; corners: [0.372,-0.060, 0.408,0.048] }
        Pin { x: 0.39; z: -0.035; radius: 0.016; length: 0.136 }
        TouchBox { position: "0.39,0,0"; size: "0.18,0.18,0.18" }
    }
    DrawnPart {
        id: striker
        pressed: struck.moved
        Driven { id: struck; by: hammer.back || !slide.Closed; led: [0,-0.0217, 0.04,0] } // by the hammer's face
        fittedTo: slide
        allAngles: "0,270,0"; mass: 0.02
        fittedAt: "0.50,0,0"; drawnTo: "1.10,0,0"
        freeWhen: lockingPiece.Off; pushedHomeWhen: !lockingPiece.Off || bolt.held
        Lathe { material: "steel"; profile: [0.012,0, 0.012,0.006, 0.06,0.009, 0.58,0.009, 0.58,0.016, 0.61,0.016, 0.61,0.010, 0.69,0.010, 0.69,0] }
        TouchBox { position: "0.675,0,0"; size: "0.11,0.14,0.12" } // behind the carrier
    }

    RifleMagazine {
        id: magazine; material: "nitrided"
        fittedAt: "0.22,0,-0.2"
        Stretch { to: "0.21,0,-0.48" }
        latches: magazineCatch; sounds: "steelMagazine"; soundFallDown: "fallSheet"
        // straight
        Loft { oval: [0.15]; widths: [0.116]; round: 0.3; top: [0.407,-0.075, 0.400,-0.50, 0.385,-0.86]; bottom: [0.065,-0.075, 0.058,-0.50, 0.043,-0.83] }
        Pressed { y: 0.058; bothSides: true; line: [0.300,-0.34, 0.285,-0.77]; width: 0.090; out: 0.005; soft: 0.014; count: 2; step: "-0.135,0,0" }
        Extrusion { width: 0.126; bevel: 0.006; round: 0.008; outline: [0.395,-0.845, 0.393,-0.875, 0.033,-0.845, 0.035,-0.815] }
        capacity: 25; pitch: 0.0262; bend: 0.10
    }

    Cases { maxRandomForce: 0.7 }
    RifleShot { muzzle: -2.44 }
    StanagFeed {
        id: feed; recoilDriven: true
        ejectAngle: "0,0,-20"
    }
    AmmoBox { position: "1.2,-0.07,-1.3" }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; ignores: feed }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [chargingHandle, slide] }
            Step { name: "covers off"; brings: pinUp.Off && coverUp.Off && pinBack.Off && coverBack.Off; ignores: recoilPin }
            Step { brings: triggerGroup.Off; shows: [triggerGroupPin, triggerGroup] }
            Step { name: "carrier out and apart"; brings: recoilPin.Out && slide.Off && bolt.Off && lockingPiece.Off && striker.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { name: "carrier together and in"; brings: striker.On && lockingPiece.On && bolt.On && slide.On && recoilPin.In }
            Step { brings: triggerGroup.On && triggerGroupPin.In; ignores: recoilPin }
            Step { name: "covers on"; brings: coverUp.On && pinUp.On && coverBack.On && pinBack.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [plastic, body, coverBack, oilerCover, receiver, magazine]; edges: [coverUp, grip] }
        SeeThrough { level: 2; edges: [triggerGroupBox, barrel, flashHider, buffer, slide, bolt] }
    }
}
