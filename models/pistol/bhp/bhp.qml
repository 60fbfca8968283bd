import Armourer

// 197 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.18. The grip leans back by 0.25 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100; material: "royalblue"
    PistolFrame {
        id: frame
        Moulded { // milled from one forging: round below along the dust cover, with a flat strap for a trigger guard, and a palm swell
            whole: true; hollow: -0.205; thickness: 0.024; round: 0.04
            holes: [-0.270,-0.2235, -0.308,-0.246, -0.328,-0.290, -0.332,-0.335, -0.322,-0.385, -0.296,-0.434, -0.254,-0.474, -0.196,-0.499, -0.120,-0.509,
                -0.036,-0.503, 0.030,-0.484, 0.074,-0.454, 0.093,-0.418, 0.088,-0.355, 0.070,-0.285, 0.046,-0.2235]
            outline: [
                -0.865,-0.115, 0.66,-0.115, 0.705,-0.118, 0.738,-0.126, 0.760,-0.141, 0.770,-0.161, 0.768,-0.182, 0.754,-0.199, 0.731,-0.208, 0.700,-0.215,
                0.668,-0.231, 0.640,-0.258, 0.619,-0.295, 0.607,-0.340, 0.602,-0.400, 0.605,-0.470, 0.617,-0.560, 0.637,-0.670, 0.658,-0.770, 0.674,-0.860,
                0.684,-0.950, 0.687,-1.030, 0.681,-1.051, 0.664,-1.060,
                0.251,-1.060, 0.199,-0.856, 0.112,-0.508, 0.098,-0.486,
                0.066,-0.508, 0.012,-0.530, -0.060,-0.542, -0.130,-0.544, -0.205,-0.534, -0.275,-0.505, -0.326,-0.458, -0.356,-0.400, -0.373,-0.335,
                -0.391,-0.285, -0.421,-0.245, -0.462,-0.224, -0.510,-0.2195, -0.862,-0.2195]
            fields: [
                { y: 0.058, edge: 0.007 }, // the trigger guard
                { y: 0.116, edge: 0.007, soft: 0.20, outline: [-0.05,0.2, -0.03,-0.40, 0.0,-0.62, 0.0,-1.4, 1.2,-1.4, 1.2,0.2] }, // the frame grows out of the grip
                // sharp edges
                { y: 0.116, edge: 0.004, soft: 0.024, outline: [-1.1,0.1, -1.1,-0.204, 0.060,-0.204, 0.115,-0.32, 0.125,-0.42, 0.17,-0.54, 0.34,-1.4, 1.2,-1.4,
                        0.9,0.1] },
                { y: 0.116, edge: 0.026, soft: 0.150, outline: [0.42,-0.34, 1.2,-0.34, 1.2,-1.5, 0,-1.5, 0,-0.61, 0.42,-0.61] },
                { y: 0.116, edge: 0.072, soft: 0.140, outline: [0.055,-0.590, 0.162,-1.025, 0.372,-1.025, 0.265,-0.590] } ] // the front strap
        }
        // the tail is solid but for the hammer's slot
        Extrusion { width: 0.062; middle: 0.079; bothSides: true; bevel: 0.002
            outline: [0.625,-0.119, 0.660,-0.119, 0.704,-0.122, 0.736,-0.130, 0.757,-0.144, 0.766,-0.162,
                0.764,-0.180, 0.752,-0.196, 0.730,-0.204, 0.699,-0.211, 0.666,-0.228, 0.625,-0.228] }
        // closes that slot below
        Extrusion { width: 0.110; bevel: 0.002
            outline: [0.767,-0.161, 0.766,-0.171, 0.766,-0.180, 0.759,-0.189, 0.753,-0.196, 0.741,-0.201, 0.730,-0.205, 0.715,-0.209, 0.699,-0.212,
                0.683,-0.220,
                0.673,-0.201, 0.686,-0.187, 0.706,-0.172, 0.722,-0.168, 0.739,-0.160] }
        // lanyard ring
        Extrusion { width: 0.032; middle: 0.070; bevel: 0.008; round: 0.02; outline: [0.608,-1.030, 0.608,-1.120, 0.662,-1.120, 0.648,-1.030]
            holes: [0.645,-1.070, 0.645,-1.105, 0.669,-1.105, 0.666,-1.070] }
        Ejector { id: ejector; tip: "0.36,-0.035" }
        Marking { text: "T 218846"; x: -0.55; z: -0.150; y: 0.1165; height: 0.018 }
        Pin { material: "engraved"; x: -0.17; z: -0.18; radius: 0.024; from: 0.095; to: 0.1175; bothSides: true } // the slide stop's hole
        Pin { x: 0.03; z: -0.19; radius: 0.014; length: 0.236 }
        Pin { x: 0.56; z: -0.255; radius: 0.014; length: 0.22 }
        CheckeredPanels {
            id: grips; material: "wood"; widths: [0.284, 0.296, 0.310, 0.312, 0.312, 0.312]; oval: [0.46, 0.55, 0.46]; bevel: 0.010; corners: 0.05
            top: [0.576,-0.236, 0.589,-0.241, 0.593,-0.257, 0.580,-0.320, 0.573,-0.405, 0.578,-0.500, 0.594,-0.610, 0.615,-0.731, 0.636,-0.850, 0.648,-0.953,
                0.651,-1.036]
            bottom: [0.203,-0.236, 0.190,-0.241, 0.186,-0.257, 0.196,-0.340, 0.196,-0.415, 0.180,-0.465, 0.150,-0.502, 0.135,-0.536,
                0.161,-0.642, 0.203,-0.811, 0.239,-0.945, 0.267,-1.033]
            field: [0.222,-0.268, 0.306,-0.268, 0.390,-0.268, 0.475,-0.268, 0.560,-0.268, 0.548,-0.420,
                0.552,-0.523, 0.567,-0.629, 0.587,-0.745, 0.606,-0.862, 0.620,-1.003, 0.288,-1.003, 0.259,-0.909, 0.223,-0.778, 0.179,-0.593, 0.176,-0.543,
                0.226,-0.478]
            PanelScrew { at: "0.415,-0.66"; out: 0.165 }
        }
        MagazineCatch {
            id: magazineCatch
            drawsOut: true; letsGoWhen: false
            position: "0.15,0.1,-0.41"; slidesTo: "0.15,0.075,-0.41"
            Pin { x: 0.15; z: -0.41; profile: [-0.12,0, -0.12,0.026, 0.06,0.026, 0.06,0.037, 0.142,0.037, 0.142,0] }
            Pin { checkered: true; x: 0.15; z: -0.41; bevel: 0.003; radius: 0.030; from: 0.10; to: 0.145 }
        }
        Trigger { // without slide or magazine it moves, but no longer reaches the sear
            id: trigger
            position: "0.03,0,-0.19"; swings: [70,56]; blockedFraction: 0.14
            blockedWhen: (safety.Safe || hammer.HalfCocked) && !slide.Off
            disconnectsWhen: !slide.Closed || !magazine.On; resets: 0.3
            TriggerBlade { root: "0.03,-0.17"; tip: "-0.032,-0.42"; thickness: "0.092,0.042"; bend: 0.036; widths: [0.065] }
        }
        // lifts the bar in the slide, which presses on the sear
        DrivenPlate { id: triggerLever; by: trigger.pulled; at: "0.05,-0.06,-0.16"; slidesBy: "0,0,0.025"
            outline: [0.045,-0.25, 0.05,-0.12, 0.075,-0.12, 0.075,-0.25] }
        // feels for the magazine: without it, the lever stays clear of the bar
        DrivenRod { id: magazineFeeler; by: !magazine.On; at: "0.075,0,-0.3"; slidesBy: "0.025,0,0"
            profile: [0.04,0, 0.04,0.02, 0.085,0.02, 0.095,0.012, 0.095,0] }
        Toggle { // on both sides; its edge fits two notches of the slide. A finger that holds the slide right back sets it by moving up
            id: safety
            position: "0.60,0,-0.165"
            drawnBy: slide; drawnWhen: slide.FarBack && safety.Fire && !frame.turnedOver
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 56; when: (!hammer.Fallen && (slide.Closed || slide.FarBack)) || slide.Off }
            Pin { x: 0.60; z: -0.165; radius: 0.022; length: 0.27 }
            component Arm: ForgedLever {
                wall: 0.116; flat: 0.020; high: 0.030; pad: [0.526, 0.444]; groove: [0.456, 0.456]; grooves: 4; spacing: 0.0125
                top: [0.444,-0.142, 0.452,-0.132, 0.500,-0.132, 0.522,-0.132, 0.560,-0.137, 0.576,-0.133, 0.601,-0.133, 0.610,-0.136, 0.618,-0.141,
                    0.624,-0.149, 0.627,-0.158]
                bottom: [0.444,-0.158, 0.452,-0.168, 0.500,-0.176, 0.522,-0.173, 0.560,-0.181, 0.576,-0.187, 0.592,-0.190, 0.601,-0.191,
                    0.610,-0.188, 0.618,-0.183, 0.624,-0.175, 0.627,-0.166]
            }
            Arm {}
            Arm { wall: -0.116 }
        }
        HammerSear { id: sear }
        // sends the sear home
        LeafSpring { by: trigger.onSear; led: [0.3,0, 1,1]; returnsIn: 0.02; bends: 3; width: 0.03; path: [0.605,-0.6, 0.592,-0.46, 0.59,-0.31] }
        LeafSpring { by: trigger.pulled; bends: -8; width: 0.02; middle: 0.045; path: [0.1,-0.15, 0.115,-0.21, 0.085,-0.28] } // sends the trigger home
        LeafSpring { by: stopLever.Up; bends: 8; width: 0.008; middle: 0.09; path: [0.03,-0.165, -0.1,-0.172] } // keeps the slide stop down
        PistolHammer {
            id: hammer
            apart: Hammer.HalfCocked
            blocked: safety.Safe && hammer.HalfCocked; strikesWhen: !slideStop.Off // without it the slide is not locked
            axle: "0.635,0,-0.145"; raisedBy: null
            Sear { state: Hammer.HalfCocked; at: 50; when: !trigger.trips; part: sear; drawnBy: trigger }
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.trips }
            Extrusion { // a ring for the thumb
                width: 0.08; bevel: 0.008; slots: [0.643,-0.018, 0.643,-0.018, 0.060]
                outline: [0.600,-0.185, 0.598,-0.110, 0.593,-0.075, 0.587,-0.058, 0.578,-0.039, 0.575,-0.019,
                    0.578,0.001, 0.588,0.019, 0.602,0.034, 0.621,0.043, 0.641,0.046, 0.661,0.043, 0.680,0.034, 0.694,0.019, 0.704,0.001, 0.707,-0.019,
                    0.704,-0.039, 0.695,-0.058, 0.684,-0.078, 0.676,-0.110, 0.682,-0.185]
            }
        }
        StrutSpring { id: strutSpring; at: "0.555,0,-0.42"; leans: 81 }
    }

    Condition { id: heldBack; when: safety.Safe && slide.FarBack }
    SlideStop {
        id: slideStop; at: "-0.17,0,-0.18"; head: 0.14
        turnsTo: "0,18,0" // turned up past its catch
        leavesWhen: heldBack && slide.back > 0.9; drawnByLeverWhen: !slideStop.On || heldBack
        fitsWhen: slide.On || (slide.Leaving && slide.out < 0.16); pushedHomeWhen: true
        closesWhen: slide.FarBack; stopsAt: 0.27 // until then its lever stands out beside the slide
        ForgedLever {
            wall: 0.116; flat: 0.020; high: 0.034; pad: [0.004, 0.166]; groove: [0.092, 0.092]; grooves: 5; spacing: 0.0135
            top: [-0.207,-0.175, -0.203,-0.164, -0.197,-0.155, -0.188,-0.148, -0.177,-0.144, -0.166,-0.143, -0.155,-0.141, -0.145,-0.143,
                -0.110,-0.140, -0.010,-0.124, 0.085,-0.120, 0.166,-0.118]
            bottom: [-0.207,-0.185, -0.203,-0.196, -0.197,-0.205, -0.188,-0.212, -0.177,-0.216, -0.166,-0.217, -0.145,-0.214, -0.010,-0.178,
                0.066,-0.176, 0.085,-0.179, 0.130,-0.172, 0.158,-0.158, 0.166,-0.142]
        }
    }

    PistolSlide {
        id: slide
        mass: 0.36; rear: 0.21; seatRadius: 0.3
        Catch { at: 0.12; when: (stopLever.Up && slideStop.On) || heldBack }
        FrontStop { at: 0.19; when: heldBack } // there the slide stop comes out
        RearStop { at: -0.292; when: safety.Safe }
        fittedAt: "-0.28,0,0"; Stretch { to: "-1.9,0,0"; letGo: Stretch.Onward; staysWhen: slide.out < 0.45 } // clear of the frame
        freeWhen: slideStop.Off && (slide.Off || (safety.Fire && trigger.pulled < 0.3)); fitsWhen: barrel.On && !recoil.Lifted && !recoil.Sliding
        pushedHomeWhen: !slideStop.Off // by its pin
        Milled { // its round top, and the notches of stop and safety below
            nose: -1.13; section: [0.112,-0.115, 0.112,0.012, 0.110,0.030, 0.105,0.048, 0.097,0.065, 0.086,0.080, 0.072,0.093, 0.056,0.104, 0.038,0.112,
                0.019,0.116, 0.000,0.118]
            outline: [-0.880,-0.115, -0.921,-0.030, -0.938,-0.008, -0.960,0.008, -0.990,0.018, -1.030,0.023, -1.168,0.025, -1.168,0.118, 0.57,0.118,
                0.57,-0.115]
            leftNotches: [0.16,-0.115, 0.155,-0.095, 0.125,-0.095, 0.12,-0.115, -0.385,-0.115, -0.39,-0.08, -0.45,-0.08, -0.455,-0.115]
            port: [-0.34,-0.01, -0.01]; grooves: slide.grooves(13, 0.0155, [0.35,-0.102, 0.35,0.050, 0.008])
        }
        Sheet { from: -0.01; to: 0.57; thickness: 0.024; round: 0.06; path: [-0.098,0.0, -0.094,0.042, -0.076,0.078, -0.045,0.098, 0,0.104] }
        // its sides are thinned before the muzzle, behind a soft step, and close round the spring's tunnel, which runs back into the frame
        Milled {
            nose: 100; section: [0.030,-0.202, 0.052,-0.194, 0.070,-0.178, 0.080,-0.155, 0.083,-0.125, 0.083,0.060]
            outline: [-0.83,0.060, -1.168,0.060, -1.168,-0.150, -1.162,-0.172, -1.146,-0.190, -1.122,-0.200, -1.09,-0.202, -0.83,-0.202]
        }
        Rod { material: "engraved"; from: -1.172; to: -1.15; radius: 0.066 } // the barrel's hole
        Block { material: "steel"; width: 0.156; bevel: 0.004; corners: [0,-0.06, 0.55,0.086] } // breech
        Block { material: "engraved"; width: 0.004; middle: 0.087; bothSides: true; bevel: 0; corners: [-0.46,-0.114, -0.38,-0.07] } // the notch's
        Marking { text: "FABRIQUE NATIONALE D'ARMES DE GUERRE HERSTAL BELGIQUE"; x: -0.30; z: 0.0; y: 0.1125; height: 0.018 }
        Marking { text: "BROWNING'S PATENT DEPOSE"; x: -0.30; z: -0.035; y: 0.1125; height: 0.018 }
        // sights
        Extrusion { material: "nitrided"; width: 0.022; bevel: 0.004; round: 0.02
            outline: [-1.125,0.095, -1.108,0.125, -1.085,0.142, -1.055,0.149, -1.025,0.145, -0.99,0.130, -0.955,0.095] }
        NotchedSight { front: 0.395; on: 0.102; tall: 0.046; length: 0.110 }
        Node { id: springSeat; position: "-1.08,0,-0.145" }
        DrivenPlate { // over the magazine to the sear: so the trigger needs the slide in its place
            id: searLever; by: trigger.onSear; led: [0.3,0, 1,1]; returnsIn: 0.02; at: "0.3,-0.06,-0.08"; homeAngles: "0,2,0"
            width: 0.02; outline: [0.05,-0.09, 0.05,-0.07, 0.54,-0.07, 0.54,-0.10, 0.50,-0.09]
        }
        Pin { x: 0.30; z: -0.08; radius: 0.014; length: 0.228 } // on which it turns
        SlideFiringPin { rear: 0.584; collar: 0.48; struckAt: 0.61 }
        SideExtractor { pivot: "0.2,-0.108,0.01"; height: 0.028 }
    }

    TippingBarrel {
        id: barrel; material: "steel"; origin: -1.1; pinnedWhen: slide.On
        Lathe { profile: [-1.192,0.045, -1.192,0.058, -1.182,0.065, -0.40,0.065, -0.38,0.084, -0.34,0.084, -0.34,0.072, -0.30,0.072, -0.30,0.084, -0.25,0.084,
                -0.25,0.072, -0.21,0.072, -0.21,0.084, -0.02,0.084, -0.02,0.05] }
        Block { width: 0.09; bevel: 0.006; corners: [-0.05,0.04, 0.0,0.088] } // hood
        // the cam, open below
        Extrusion { width: 0.08; bevel: 0.006; round: 0.01
            outline: [-0.29,-0.06, -0.285,-0.13, -0.235,-0.215, -0.20,-0.215, -0.205,-0.16, -0.15,-0.145, -0.10,-0.16, -0.07,-0.21, -0.03,-0.21, -0.04,-0.06] }
    }

    LeftBehindPart { // with its spring
        id: recoil
        mass: 0.03
        fittedAt: "-0.30,0,-0.145"
        Stretch { name: "Lifted"; to: "-0.29,0,-0.21"; letGo: Stretch.Home }
        Stretch { to: "0.0,0,-0.45"; letGo: Stretch.Home }
        freeWhen: slide.Off; fitsWhen: barrel.On
        sounds: "latchLight"
        Lathe { material: "steel"; axis: -0.145; profile: [-0.28,0, -0.28,0.042, -0.305,0.042, -0.305,0.021, -0.80,0.021, -0.815,0.014, -0.815,0] }
        Pin { x: -0.25; z: -0.145; radius: 0.032; length: 0.08 } // its head holds the slide stop's pin
        Driven { // fingers that hold the loose spring press it together
            by: recoil.held && recoil.Off
            position: "0,0,-0.145"; slidesTo: "0.06,0,-0.145"
            DrivenPoint { id: coilEnd; follows: springSeat; at: "-1.14,0,-0.145"; slidesBy: "0.64,0,0" }
        }
        Spring { from: -1.14; to: -0.308; axis: -0.145; radius: 0.03; wire: 0.009; turns: 28; pressedBy: coilEnd }
    }

    PistolMagazine {
        id: magazine; lips: "0.36,0,-0.10"; capacity: 13; slope: 0.25; bottom: -1.06; clear: -1.19; wide: 0.185
        Loft { widths: [0.22, 0.216]; oval: [0.30]; bevel: 0.008; top: [0.631,-1.060, 0.636,-1.086]; bottom: [0.258,-1.060, 0.252,-1.086] } // floor plate
        FloorCatch { x: 0.45; z: -1.086; r: 0.022 }
        DrivenStrip { // pressed in by the well, it pushes the magazine out
            id: brakeSpring; by: !magazine.Off; at: "0.58,0,-0.90"; slidesBy: "-0.02,0,0"
            width: 0.05; thickness: 0.008; round: 0.08; path: [0.531,-0.722, 0.566,-0.793, 0.579,-0.856, 0.586,-0.945]
        }
    }

    PistolRounds { muzzle: -1.192; keepsRoundWhen: slide.Off }

    GameController {
        id: gun
        PistolSteps {}
        TakeApart { Step { name: "slide off"; brings: slideStop.Off; shows: [slide, safety, slideStop] } }
        PutTogether { Step { name: "slide on"; brings: slideStop.On && safety.Fire; shows: [slide, safety, slideStop] } }
        SeeThrough { level: 1; glass: [frame, grips, magazine]; edges: slide }
        SeeThrough { level: 2; glass: [slide, recoil]; edges: [barrel, safety, slideStop, stopLever, trigger, ejector] }
    }
}
