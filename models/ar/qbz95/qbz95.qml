import Armourer

// 745 mm from muzzle (x -2.35) to butt. The bore lies at z 0, the closed bolt's face at x 0. No hammer turns in it: behind the
// carrier a striker runs straight ahead.
ModelScene {
    cartridge: "5.8x42"
    Condition { id: rearClosed; when: striker.On && cover.On }
    RootDetail {
        id: receiver; material: "polymer"
        PinBore { of: pinFront }
        Node {
            id: body
            readonly property list<real> belly: [0.098, 0.110, 0.1135, 0.1135, 0.110, 0.098, 0.074]
            Moulded { // what the left hand holds: a little broader than the shell, and round below
                hollow: -0.18; thickness: 0.03; round: 0.03
                outline: [-1.56,-0.085, -1.56,0.080, -0.560,0.080, -0.560,-0.190, -0.90,-0.205, -1.20,-0.208, -1.42,-0.192, -1.51,-0.155]
                fields: [
                    { y: 0.1, edge: 0.03 },
                    { y: body.belly, edge: 0.030, soft: 0.02, outline: [-1.8,0.095, -0.40,0.095, -0.40,-0.22, -1.8,-0.22] },
                    { y: body.belly, edge: 0.008, soft: 0.10, outline: [-0.66,0.095, -0.30,0.095, -0.30,-0.22, -0.66,-0.22] }, // joins the shell
                    { y: body.belly, edge: 0.005, soft: 0.012, outline: [-1.44,0.095, -0.79,0.095, -0.79,-0.22, -1.44,-0.22] } ] // round the shell's slots
                holes: Array.from({length: 9}, (_, i) => [-1.392 + 0.066 * i,-0.112, -1.392 + 0.066 * i,0.032, -1.359 + 0.066 * i,0.032,
                        -1.359 + 0.066 * i,-0.112])
            }
            Strip { width: 0.140; thickness: 0.014; round: 0.03; path: [-1.550,-0.080, -1.500,-0.148, -1.400,-0.184] } // rounds off its nose below
            Block { material: "engraved"; width: 0.004; middle: 0.078; bothSides: true; bevel: 0; corners: [-1.42,-0.135, -0.80,0.055] } // dark within
            Moulded { // one shell from the grip to the butt, closed round the magazine; the cover shuts it above
                round: 0.03
                outline: [-0.58,0.092, 0.519,0.092, 0.519,-0.285, -0.04,-0.285, -0.09,-0.215, -0.58,-0.190]
                holes: [[0.02,-0.06, 0.02,0.06, 0.41,0.06, 0.41,-0.06]]
                fields: [
                    { y: 0.106, edge: 0.010 },
                    // drawn in toward the magazine
                    { y: [0.106, 0.106, 0.104, 0.082], edge: 0.012, soft: 0.01, outline: [-0.10,-0.12, 0.8,-0.12, 0.8,-0.295, -0.10,-0.295] },
                    { out: -0.016, soft: 0.010, round: 0.016, outline: [-0.44,-0.130, -0.40,0.045, -0.06,0.045, -0.06,-0.150] },
                    { out: 0.010, soft: 0.009, round: 0.010, outline: [-0.02,-0.085, 0.49,-0.085, 0.49,0.085, -0.02,0.085] }, // a frame round the port
                    { out: -0.009, soft: 0.005, round: 0.009, outline: [0.03,-0.194, 0.44,-0.194, 0.44,-0.176, 0.03,-0.176] } ]
            }
            Moulded { // the butt, a step broader again
                hollow: -0.20; thickness: 0.03; round: 0.02
                outline: [0.520,-0.283, 0.520,-0.061, 1.29,-0.061, 1.29,-0.43, 1.12,-0.38, 0.95,-0.335, 0.78,-0.30, 0.62,-0.283]
                fields: [
                    { y: 0.111, edge: 0.010 },
                    { y: 0.111, edge: 0.025, soft: 0.03, outline: [0.60,-0.10, 1.21,-0.10, 1.21,-0.6, 0.60,-0.6] },
                    { out: -0.016, soft: 0.008, round: 0.014, outline: [0.590,-0.098, 1.135,-0.098, 1.135,-0.312, 0.590,-0.222] } ]
            }
            Block { width: 0.018; middle: 0.092; bothSides: true; bevel: 0.003; corners: [0.51,-0.095, 1.285,-0.025] } // the cover's edge laps over these
            // shuts the port on the side that does not throw
            Block { width: 0.018; middle: 0.1005; round: 0.01; corners: [0.025,-0.055, 0.405,0.055] }
            Pressed { material: "stippled"; checkered: true; y: 0.091; bothSides: true; round: 0.010; out: 0.002; soft: 0.004
                outline: [-0.415,-0.112, -0.380,0.028, -0.080,0.028, -0.080,-0.130] }
            Pressed { y: 0.106; bothSides: true; line: [-0.5,-0.155]; width: 0.070; out: -0.010; soft: 0.004 } // the pin's head sits in it
            ScrewHead { x: -0.02; z: -0.205; wall: 0.106; r: 0.018 }
            ScrewHead { x: 1.20; z: -0.18; wall: 0.111; r: 0.018 }
            // for the sling
            Pressed { material: "engraved"; y: 0.108; bothSides: true; line: [1.215,-0.285, 1.215,-0.345]; width: 0.030; out: -0.018; soft: 0.004 }
            Marking { text: "95"; x: 0.72; z: -0.155; y: 0.1035; height: 0.030 }
            Marking { text: "5.8 mm  0713628"; x: 0.22; z: -0.120; y: 0.1065; height: 0.014 }
            Marking { material: "white"; text: "0"; x: 0.931; z: -0.128; y: 0.1037; height: 0.022 }
            Marking { material: "red"; text: "2"; x: 0.911; z: -0.186; y: 0.1037; height: 0.022 }
            Marking { material: "red"; text: "1"; x: 0.927; z: -0.245; y: 0.1037; height: 0.022 }
        }
        // two light rails guide the action
        Block { id: rails; material: "blued"; width: 0.010; middle: 0.076; bothSides: true; bevel: 0.003; corners: [-0.30,-0.055, 1.26,-0.035] }
        Node {
            id: barrel; material: "nitrided"
            Lathe { material: "steel"; profile: [0.045,0.052, 0.045,0.068, -0.10,0.068, -0.10,0.045] }
            Lathe { profile: [-0.10,0.045, -0.10,0.058, -0.30,0.058, -0.31,0.047, -1.56,0.043, -1.76,0.042, -1.77,0.036, -2.12,0.034, -2.12,0.0152,
                    -0.03,0.0152] }
            GasBlock { rear: -1.575; front: -1.73; z: 0.1 }
            Extrusion { width: 0.04; bevel: 0.006; round: 0.01; outline: [-1.80,-0.03, -1.80,-0.085, -1.90,-0.085, -1.93,-0.03] } // bayonet lug
            Lathe { profile: [-2.06,0.032, -2.06,0.048, -2.135,0.050, -2.14,0.03] }
            Birdcage { id: flashHider; muzzle: -2.35 }
        }
        Node { id: port; position: "0.24,-0.10,0.01"; angles: "75,0,0" }
        Node { id: wall; position: "1.22,0,0" } // behind the striker's spring

        PaddleCatch { id: magazineCatch; x: 0.495; z: -0.24; tip: -0.41; width: 0.08; material: "nitrided" }
        Toggle {
            id: selector; material: "nitrided"
            position: "1.03,0.108,-0.19"; starts: "Auto"
            Notch { name: "Safe"; at: 65; when: selector.Safe || !hammer.Fallen || hammer.back < 0.34 }
            Notch { name: "Auto"; at: 35 }
            Notch { name: "Single"; at: 5 }
            Extrusion { width: 0.02; middle: 0.132; bevel: 0.006; round: 0.014
                outline: [1.055,-0.215, 1.055,-0.165, 0.945,-0.172, 0.925,-0.187, 0.945,-0.205] }
            Pin { x: 1.03; z: -0.19; radius: 0.028; from: 0.068; to: 0.144 }
            TouchBox { position: "0.99,0,-0.19"; size: "0.16,0.34,0.11" } // from either side
        }
        SelectorDetent { tip: "1.03,0.078,-0.219" }
        BentTrigger {
            id: trigger
            lockedWhen: !grip.On
            blockedWhen: selector.Safe; blockedFraction: 0.12; resets: 0.15
            x: -0.722; z: -0.105; tip: -0.385; material: "nitrided"
            Pin { material: "steel"; x: -0.72; z: -0.123; radius: 0.010; from: 0; to: 0.087 } // draws the bar
        }
        DrivenPlate { // from the trigger past the magazine to the sear
            id: triggerBar; by: trigger.pulled; when: grip.On; at: "-0.7,0.078,-0.12"; slidesBy: "0.06,0,0"
            width: 0.010; outline: [-0.74,-0.135, -0.74,-0.105, 0.90,-0.085, 0.90,-0.115]
        }
        OpenSear { // the striker runs over it
            id: sear; pivot: "1.08,0,-0.09"; riddenBy: hammer.back; ridden: [0.70,0, 0.76,1, 0.772,0]
            outline: [0.93,-0.10, 0.93,-0.055, 0.955,-0.05, 0.98,-0.075, 1.10,-0.08, 1.10,-0.105]
        }
        DrivenPlate { // keeps it after a single shot, until the trigger has been let go
            id: disconnector; by: trigger.pulled; led: [0.35,0, 0.6,1]; when: selector.Single; at: "1.1,-0.03,-0.09"; swings: [20,28]
            width: 0.018; outline: [0.96,-0.07, 0.96,-0.095, 1.10,-0.11, 1.115,-0.08]
        }
        Driven { // keeps the striker until the bolt is shut
            id: searAuto
            by: carrier.back; led: [0,0, 0.02,1]
            position: "1.20,0.03,-0.085"; swings: [20,28]
            // gives way, too
            DrivenPlate { by: hammer.back; led: [0.83,0, 0.889,1, 0.9,0]; at: "1.2,0.03,-0.085"; swings: [0,-6]; width: 0.018
                outline: [1.04,-0.065, 1.04,-0.095, 1.20,-0.105, 1.215,-0.075] }
        }
        Hammer { // the striker's mechanism; only between carrier and cover has it any force
            id: hammer
            touchable: false; position: "0.60,0,0"; slidesTo: "1.07,0,0"
            strikesWhen: striker.On && bolt.On
            carrierReachesWhen: striker.On || (striker.Drawn && striker.out < 0.77) // from further back it goes in over its sear, which catches it
            cam: [0,0, 1,0.47]
            Sear { state: Hammer.UntilLocked; at: 0.42; when: !carrier.Closed && rearClosed; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 0.39; when: selector.Single && !trigger.reset && rearClosed; sound: "soundOnBackCock" }
            Sear { state: Hammer.Cocked; at: 0.36; when: trigger.pulled < 0.6 || striker.Off; sound: "soundOnFrontCock" }
        }
        PushedPin { id: pinRear; x: 1.20; z: -0.10; half: 0.114; to: 0.10; lockedWhen: !cover.On }
    }

    SlidingPart { // it closes the action behind, and takes up its blow
        id: cover
        mass: 0.25
        fittedAt: "0.95,0,0.07"
        Stretch { name: "Open"; to: "1.10,0,0.07"; letGo: Stretch.Onward; staysWhen: striker.Off } // whose spring pushes it off
        Stretch { to: "1.9,0,1.15"; letGo: Stretch.Onward; staysWhen: striker.Off } // clear of the striker, which springs out behind
        givesWay: 0.2
        freeWhen: pinRear.Out; leavesWhen: !carrier.fliesBack
        fitsWhen: (coverTop.On || coverTop.Back) && (carrier.Off || carrier.back < 0.75); closesWhen: pinRear.Out
        pushedOutWhen: pinRear.Out && carrier.hitsRear
        sounds: "cover"; soundFallDown: "fallPolymer"
        Moulded { // round where the cheek lies
            material: "polymer"; round: 0.02
            outline: [0.520,-0.058, 0.520,0.197, 1.29,0.150, 1.29,-0.058]
            fields: [
                { y: 0.111, edge: 0.008 },
                { y: [0.058, 0.078, 0.094, 0.105, 0.110, 0.111, 0.111, 0.111, 0.111], edge: 0.008, soft: 0.01,
                    outline: [0.40,0.215, 1.4,0.160, 1.4,-0.070, 0.40,-0.070] } ]
        }
        Milled {
            material: "rubber"; nose: 100; corners: 0.03; round: 0.010; bevel: 0.012
            section: [0.113,-0.44, 0.113,0.16]
            outline: [1.288,-0.437, 1.288,0.158, 1.355,0.142, 1.375,0.10, 1.375,-0.385, 1.355,-0.425]
            cuts: [1.29,0.113,0.050, 1.37,0.113,0.045, 1.29,0.060,0.155,   1.29,0.113,-0.36, 1.37,0.113,-0.36, 1.29,0.080,-0.43]
        }
        Pressed { material: "rubber"; y: 0.1132; bothSides: true; line: [1.325,0.030, 1.358,0.030]; width: 0.016; out: -0.010; soft: 0.005; count: 8
            step: "0,0,-0.05" }
        // ribs for the cheek
        Pressed { material: "polymer"; y: 0.111; bothSides: true; line: [0.64,0.018, 1.20,0.018]; width: 0.016; out: -0.010; soft: 0.004; count: 3
            step: "0,0,0.032" }
        DrivenPlate { // the buffer gives way to the striker, and its pin to it
            id: buffer; by: cover.On && carrier.On && carrier.back > 0.85; at: "1.25,0,-0.035"; swings: [20,32]
            width: 0.07; outline: [1.235,-0.045, 1.225,0.045, 1.25,0.05, 1.27,-0.045]
        }
        DrivenRod { id: bufferPin; by: buffer.moved; at: "1.27,0,0.03"; slidesBy: "0.02,0,0"; material: "rubber"; from: 1.25; to: 1.285; radius: 0.022 }
    }

    SlidingPart {
        id: striker; material: "steel"; pressed: hammer.back
        allAngles: "0,90,0"; mass: 0.08
        fittedAt: "0.60,0,0"
        Stretch { name: "Drawn"; to: "1.07,0,0" } // as far as it runs
        Stretch { to: "1.36,0,0"; letGo: Stretch.Onward; staysWhen: recoil.Off }
        Stretch { to: "2.0,0,-0.40"; letGo: Stretch.Onward; staysWhen: recoil.Off }
        freeWhen: cover.Off; leavesWhen: !(selector.Safe && hammer.Fallen); fitsWhen: carrier.On && carrier.back < 0.33
        closesWhen: !cover.Off || !hammer.Cocked; stopsAt: 0.766 // on its sear
        pushedOutWhen: cover.Off && hammer.Cocked // nothing holds its spring behind
        pushedHomeWhen: !cover.Off
        Lathe { profile: [0.60,0, 0.60,0.040, 0.70,0.040, 0.70,0.028, 0.66,0.026, 0.66,0.012, 0.86,0.012, 0.86,0] }
        Block { width: 0.14; bevel: 0.006; corners: [0.62,-0.05, 0.68,-0.01] } // runs on the rails; the sears catch it below
        Node { id: springSeat; position: "0.70,0,0" }
        Coil { follows: wall; followsWhen: rearClosed; from: 1.22; to: 0.70; pressedTo: 0.78; radius: 0.022; wire: 0.007; turns: 24 }
    }

    Condition { id: rearOpen; when: cover.Off && striker.Off } // nothing then stands behind the carrier
    TallCarrier {
        id: carrier; half: 0.065
        CamTrack { y: -0.060; line: [0.200,-0.022, 0.262,0.006] }
        stroke: Way { from: "0.45,0,0"; to: "0.92,0,0" }
        rate: 650; thrownBackWhen: gasPort.On && piston.On
        // its spring rests on one of them; without it, the cover's buffer pushes, but not far
        sprungWhen: (recoil.On && !rearOpen) || (cover.On && carrier.back > 0.85)
        RearStop { at: 0.60; when: !striker.Off && cover.Off } // the loose striker stands in its way
        RearStop { at: 0.515; when: !striker.Off && cover.On && selector.Safe }
        fittedAt: "0.92,0,0"; Stretch { to: "1.4,0,0" } Stretch { to: "1.9,0,0.2"; fingerWay: "0.35,0,0" }
        seatRadius: 0.25
        freeWhen: rearOpen; fitsWhen: bolt.On; thrownOffWhen: carrier.hitsRear && rearOpen
        TouchBox { position: "0.37,0,0.04"; size: "0.50,0.28,0.19" } // through the receiver's wall
        Node { // what sticks out is no part of its body, or it would lie askew
            Block { width: 0.05; bevel: 0.006; corners: [-0.27,0.108, 0.12,0.134] }
        }
        DrivenPlate { // on its way out the cocking handle sinks, to pass under the carrying handle
            id: cockingHandle; by: carrier.Leaving; at: "-0.24,0,0.2"; slidesBy: "0,0,-0.11"; material: "nitrided"; width: 0.04; corners: [-0.265,0.12, -0.215,0.215]
            Block { width: 0.12; bevel: 0.010; round: 0.02; corners: [-0.28,0.205, -0.20,0.245] }
        }
    }
    LeftBehindPart { // guide and spring reach into the carrier, and rest on the cover
        id: recoil
        pinnedWhen: cover.On
        handsTo: carrier; handsWhen: recoil.On && carrier.On && !cover.Off
        allAngles: "0,90,0"; mass: 0.05
        fittedAt: "0.30,0,0.09"; seatRadius: 0.45
        Stretch { to: "1.5,0,0.09" }
        pushedHomeWhen: carrier.On && (cover.held || striker.held) // which are about to go in behind it
        freeWhen: carrier.Off || rearOpen
        soundIn: "springIn"; soundOut: "springOut"
        Lathe { material: "steel"; axis: 0.09; profile: [0.16,0, 0.16,0.008, 1.20,0.008, 1.20,0.026, 1.23,0.026, 1.23,0] }
        Coil { follows: carrier; followsWhen: recoil.On; from: 0.60; to: 1.20; pressedTo: 1.07; axis: 0.09; radius: 0.018; wire: 0.006; turns: 36 }
    }
    BoltInCarrier { // in the loose carrier it is turned once more, and drawn out
        id: bolt; material: "steel"
        led: [0,0, 0.08,1]; lockedAngle: "-22,0,0"; turns: [0,1, 0.08,0]
        unlocks: Way { from: "0.10,0,0"; to: "0.062,0,0" }
        fittedTo: carrier
        tableAngles: "0,270,0"; mass: 0.06
        fittedAt: "0.10,0,0"; homeAngles: "22,270,0"; handAngles: "60,270,0"
        Stretch { name: "Turning"; turnsTo: "60,270,0"; byItself: true }
        Stretch { to: "-0.35,0,0" }
        freeWhen: carrier.Off
        Lathe { flutes: 6; depth: 0.012; profile: [0.045,0.03, 0.045,0.048, 0.0,0.048, 0.0,0.026, 0.01,0.024] }
        Lathe { profile: [0.355,0.010, 0.355,0.022, 0.30,0.030, 0.07,0.033, 0.045,0.033] }
        Pin { x: 0.22; z: 0; radius: 0.018; from: 0.02; to: 0.062 } // runs in the carrier's cam
        PiecePlate { id: extractor; at: "0.06,-0.038,0"; endAngles: "0,0,10"; width: 0.014
            outline: [0.005,-0.012, 0.005,0.012, 0.12,0.009, 0.12,-0.009] }
        DrivenRod { // struck, the firing pin gives way
            by: hammer.Fallen && striker.On && carrier.Closed; at: "0.60,0,0"; slidesFrom: "0.607,0,0"; slidesTo: "0.593,0,0"
            profile: [0.012,0, 0.012,0.006, 0.06,0.009, 0.605,0.009, 0.605,0]
        }
    }

    SlidingPart { // handle and sights, over the gas system
        id: coverTop
        mass: 0.25
        fittedAt: "-0.5,0,0.25"
        Stretch { name: "Back"; to: "-0.40,0,0.25"; fingerWay: "0.1,0,0.05"; staysWhen: cover.Off; letGo: Stretch.Home }
        Stretch { to: "-0.37,0,0.46"; fingerWay: "0,0,0.2" }
        givesWay: 0.6; seatRadius: 0.3
        freeWhen: cover.Off
        sounds: "cover"; soundFallDown: "fallPolymer"
        Moulded { // handle and foot in one, which goes on into the butt
            material: "polymer"; round: 0.04
            outline: [-1.54,0.06, -1.540,0.135, -1.505,0.145, -1.470,0.155, -1.435,0.166, -1.400,0.180, -1.363,0.199, -1.326,0.221, -1.290,0.245, -1.255,0.270,
                -1.220,0.299, -1.186,0.330, -1.152,0.360, -1.120,0.385, -1.097,0.400, -1.075,0.413, -1.053,0.423, -1.030,0.432, -1.004,0.438, -0.976,0.441,
                -0.948,0.443, -0.920,0.445, -0.02,0.445, 0.07,0.437, 0.15,0.408, 0.516,0.197, 0.516,0.06]
            holes: [[-1.13,0.142, -0.99,0.315, -0.90,0.352, -0.05,0.352, 0.06,0.315, 0.26,0.142]]
            fields: [
                { y: 0.074, edge: 0.016 },
                { y: [0.074, 0.088, 0.098, 0.101, 0.101], edge: 0.012, soft: 0.05, outline: [-1.8,0.185, 0.7,0.175, 0.7,0.03, -1.8,0.03] },
                { y: [0.040, 0.050, 0.070, 0.094, 0.107, 0.111, 0.111, 0.111, 0.111, 0.111, 0.111], edge: 0.012, soft: 0.16,
                    outline: [0.40,0.30, 0.9,0.30, 0.9,-0.155, 0.40,-0.155] } ]
        }
        // grooved for the fingers
        Pressed { material: "polymer"; y: 0.074; bothSides: true; line: [-0.90,0.398, -0.04,0.398]; width: 0.030; out: -0.010; soft: 0.005 }
        // vents over the gas system
        Pressed { material: "engraved"; y: 0.101; bothSides: true; line: [-1.36,0.105, -1.24,0.105]; width: 0.026; out: -0.010; soft: 0.004; count: 4
            step: "0.18,0,0" }
        EaredSight { material: "nitrided"; x: -0.965; low: 0.42; foot: 0.45; top: 0.515; wide: 0.036; sheet: true }
        EaredSight { material: "nitrided"; x: -0.065; low: 0.42; foot: 0.45; top: 0.508; wide: 0.036; sheet: true }
        Pin { x: -0.07; z: 0.465; flutes: 26; depth: 0.0025; radius: 0.022; from: -0.068; to: -0.035 }
    }

    GasPlug {
        id: gasPort; x: -1.71; z: 0.1; seatRadius: 0.25
        leavesWhen: !carrier.fliesBack; fitsWhen: !piston.Between && !coverTop.On // which would keep it from turning home
        thrownOffWhen: bullet.leaves && gasPort.Sliding && gasPort.out > 0.47 // half drawn, the gas blows it out
    }
    StrokeRod {
        id: piston; material: "steel"
        allAngles: "0,90,0"; mass: 0.06
        x: -0.6; axis: 0.1; travel: 0.06; pushes: 0.12; taken: [-1.65, -1.43]
        profile: [0.09,0, 0.09,0.012, -0.80,0.012, -0.81,0.020, -1.50,0.020, -1.50,0.024, -1.56,0.024, -1.56,0]
        Stretch { to: "-1.95,0,0.10"; fingerWay: "-0.9,0,0" }
        freeWhen: gasPort.Off; leavesWhen: !carrier.fliesBack
        thrownOffWhen: bullet.leaves && piston.Sliding && piston.out > 0.87
        Coil { by: piston.back; from: -0.36; to: -0.62; pressedTo: -0.42; axis: 0.1; radius: 0.02; wire: 0.006; turns: 14 }
        Lathe { axis: 0.1; profile: [-0.62,0.011, -0.62,0.025, -0.63,0.025, -0.63,0.011] } // its spring stands between this and the receiver
    }

    SlidingPart { // grip and guard are one, and swing down on their front end
        id: grip; material: "polymer"
        allAngles: "0,20,0"; mass: 0.15
        fittedAt: "-1.10,0,-0.17"
        Stretch { name: "Tilting"; turnsTo: "0,30,0"; fingerWay: "0,0,-0.05" }
        Stretch { to: "-1.10,0,-0.25"; fingerWay: "0,0,-0.1" }
        givesWay: 0.2; seatRadius: 0.35
        freeWhen: pinFront.Off
        Moulded { // so broad a guard that the left hand can hold it grows out of the grip
            whole: true; round: 0.04
            outline: [
                -1.430,-0.150, -1.397,-0.173, -1.364,-0.195, -1.331,-0.218, -1.300,-0.245, -1.267,-0.282, -1.237,-0.324, -1.207,-0.367, -1.175,-0.410,
                -1.141,-0.454, -1.106,-0.498, -1.069,-0.541, -1.030,-0.580, -0.988,-0.614, -0.943,-0.644, -0.897,-0.671, -0.850,-0.695, -0.804,-0.713,
                -0.757,-0.727, -0.709,-0.740, -0.660,-0.752, -0.607,-0.765, -0.553,-0.777, -0.499,-0.788, -0.445,-0.800, -0.190,-0.750,
                -0.238,-0.600, -0.285,-0.460, -0.312,-0.350, -0.300,-0.285, -0.255,-0.235, -0.200,-0.185, -0.610,-0.185,
                -0.585,-0.300, -0.548,-0.400, -0.526,-0.470, -0.525,-0.530,
                -0.505,-0.614, -0.544,-0.610, -0.583,-0.607, -0.622,-0.603, -0.660,-0.597, -0.699,-0.588, -0.737,-0.578, -0.775,-0.566, -0.810,-0.550,
                -0.843,-0.531, -0.875,-0.510, -0.904,-0.486, -0.930,-0.460, -0.952,-0.431, -0.971,-0.400, -0.986,-0.367, -0.995,-0.335, -0.998,-0.307,
                -0.997,-0.278, -0.992,-0.251, -0.985,-0.225, -0.976,-0.205, -0.965,-0.186, -0.952,-0.168, -0.940,-0.150]
            fields: [
                { y: 0.070, edge: 0.016 },
                { y: [0.086, 0.080, 0.078, 0.080, 0.083, 0.085], edge: 0.016, soft: 0.05, round: 0.05,
                    outline: [-0.64,-0.18, 0,-0.18, 0,-0.9, -0.47,-0.9, -0.50,-0.60, -0.56,-0.40] } ]
        }
        // ribs for the palm
        Pressed { y: 0.08; bothSides: true; line: [-0.480,-0.425, -0.365,-0.399]; width: 0.018; out: -0.012; soft: 0.004; count: 9; step: "0.0125,0,-0.036" }
        Pressed { y: 0.070; bothSides: true; line: [-1.235,-0.245, -1.115,-0.410, -0.985,-0.555, -0.800,-0.655, -0.625,-0.690]; width: 0.022; round: 0.3
            out: -0.010; soft: 0.006 }
    }
    LoosePin { id: pinFront; material: "nitrided"; x: -0.5; z: -0.155; half: 0.096; fitsWhen: grip.On }

    RifleMagazine {
        id: magazine; material: "polymer"
        seatRadius: 0.3
        Stretch { name: "Rocking"; to: "0.235,0,-0.26"; turnsTo: "0,3,0"; letGo: Stretch.OuterEnd }
        Stretch { to: "0.20,0,-0.62" }
        latches: magazineCatch; sounds: "polymerMagazine"
        MagazineBox { wide: 0.122; plate: 0; ribs: [0.24, 0.5, 0.76]; rib: 0.062; out: 0.006; plain: 0.36
            back: [0.407,-0.075, 0.395,-0.379, 0.344,-0.680, 0.246,-0.973]; front: [0.062,-0.075, 0.052,-0.341, 0.006,-0.603, -0.080,-0.859] }
        Extrusion { width: 0.138; bevel: 0.008; round: 0.012; outline: [0.052,-0.29, 0.050,-0.322, 0.403,-0.332, 0.404,-0.30] }
        Extrusion { width: 0.134; bevel: 0.008; round: 0.010; outline: [0.264,-0.950, 0.246,-0.999, -0.102,-0.875, -0.084,-0.826] }
        pitch: 0.0262; bend: 0.55
    }

    Cases { flyOutForce: 7 }
    RifleShot { muzzle: -2.35 }
    StanagFeed { id: feed }
    AmmoBox { position: "1.4,-0.07,-1.8" }

    GameController {
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: carrier }
            Step { brings: pinRear.Out && cover.Off; ignores: [pinFront, striker] }
            Step { name: "action out"; brings: striker.Off && carrier.Off && bolt.Off && recoil.Off; ignores: coverTop }
            Step { name: "gas system out"; brings: coverTop.Off && gasPort.Off && piston.Off }
            Step { brings: pinFront.Off && grip.Off }
        }
        PutTogether {
            Step { brings: grip.On && pinFront.On }
            Step { name: "gas system in"; brings: piston.On && gasPort.On && coverTop.On }
            Step { name: "action in"; brings: bolt.On && recoil.On && carrier.On && (striker.On || striker.Drawn) }
            Step { brings: cover.On && pinRear.In; still: feed.Empty && bullet.Unfired }
            Step { brings: magazine.On; still: feed.Empty && bullet.Unfired }
        }
        SeeThrough { level: 1; glass: [receiver, body, cover, coverTop, grip]; edges: magazine }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, flashHider, buffer, carrier, cockingHandle, bolt] }
    }
}
