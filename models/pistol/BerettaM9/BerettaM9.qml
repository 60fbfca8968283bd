import QtQuick
import Armourer

// 210 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.25. The grip leans back by 0.22 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    PistolFrame {
        id: frame; position: "0.4,0,0.4"; port.position: "-0.12,-0.02,0.06"
        // two side walls, what closes them below, and the grip with its round straps
        component Wall: SlideBody { material: "anodised"; thickness: 0.024; corners: 0.02; bevel: 0.004; round: 0.004 }
        Wall { // along the dust cover its lower edge is milled off in two planes, which rise to the muzzle
            section: [0.124,-0.26, 0.124,0.1]
            cuts: [-1.0,0.124,-0.152, 0,0.124,-0.174, -1.0,0.115,-0.183,  -1.0,0.115,-0.183, 0,0.115,-0.205, -1.0,0.094,-0.206]
            outline: [-1.022,-0.192, -1.022,-0.1125, 0.056,-0.1125, 0.06,-0.1125, 0.06,-0.117, 0.06,-0.242, -0.36,-0.238, -1.005,-0.204]
        }
        Wall { // round trigger and grip it keeps its full breadth
            section: [0.124,-0.60, 0.124,0.1]
            outline: [0.046,-0.117, 0.046,-0.1125, 0.051,-0.1125, 0.73,-0.1125, 0.800,-0.118, 0.828,-0.140, 0.824,-0.164, 0.792,-0.189, 0.738,-0.222, 0.688,-0.266, 0.62,-0.32, 0.26,-0.58, 0.165,-0.52, 0.120,-0.42, 0.104,-0.34, 0.085,-0.275, 0.05,-0.245, 0.018,-0.243, 0.046,-0.18]
        }
        Pressed { material: "anodised"; y: 0.124; round: 0.024; out: -0.007; soft: 0.003; outline: [-0.070,-0.184, -0.070,-0.118, 0.268,-0.118, 0.268,-0.184] } // in which the slide stop lies
        Pressed { material: "anodised"; y: 0.124; line: [0.17,-0.43]; width: 0.104; out: -0.008; soft: 0.008 } // and the magazine catch
        Sheet { material: "anodised"; from: -1.015; to: -0.07; thickness: 0.02; round: 0.05; path: [-0.102,-0.14, -0.084,-0.200, 0.084,-0.200, 0.102,-0.14] } // dust cover
        Loft {
            material: "anodised"; widths: [0.242, 0.244, 0.245, 0.245, 0.242]; oval: [0.36, 0.4]; round: 0.2; bevel: 0.01
            top: [0.660,-0.114, 0.790,-0.115, 0.842,-0.124, 0.862,-0.148, 0.856,-0.172, 0.826,-0.195, 0.776,-0.218, 0.727,-0.250, 0.692,-0.296, 0.672,-0.354, 0.661,-0.430, 0.668,-0.540, 0.702,-0.680, 0.738,-0.820, 0.754,-0.940, 0.764,-1.040, 0.792,-1.125]
            bottom: [0.055,-0.24, 0.088,-0.34, 0.104,-0.45, 0.130,-0.58, 0.162,-0.76, 0.192,-0.92, 0.206,-1.02, 0.204,-1.08, 0.190,-1.125]
        }
        Extrusion { // trigger guard, its front hooked for the other hand
            material: "anodised"; width: 0.140; bevel: 0.008; round: 0.05
            outline: [-0.56,-0.20, -0.460,-0.240, -0.412,-0.29, -0.402,-0.34, -0.408,-0.41, -0.445,-0.49, -0.458,-0.525, -0.442,-0.555, -0.385,-0.568, -0.10,-0.566, 0.0,-0.558, 0.080,-0.534, 0.17,-0.48, 0.19,-0.20]
            hole: [-0.30,-0.243, -0.336,-0.27, -0.341,-0.33, -0.352,-0.40, -0.380,-0.465, -0.382,-0.500, -0.36,-0.520, -0.30,-0.524, -0.08,-0.520, 0.006,-0.507, 0.068,-0.462, 0.108,-0.402, 0.112,-0.34, 0.085,-0.275, 0.045,-0.243]
        }
        Block { material: "anodised"; width: 0.088; bevel: 0.002; corners: [-0.408,-0.352, -0.39,-0.343]; count: 5; step: "-0.0035,0,-0.018" } // its grooves
        Extrusion { material: "steel"; width: 0.014; middle: 0.055; bevel: 0.003; outline: [0.36,-0.16, 0.36,-0.035, 0.4,-0.035, 0.535,-0.1, 0.535,-0.16] } // ejector
        Marking { text: "U.S. 9mm M9-BERETTA U.S.A.-65490"; x: -0.70; z: -0.16; y: 0.1245; height: 0.018 }
        Pin { x: 0.03; z: -0.195; radius: 0.018; length: 0.256 }
        Pin { x: 0.735; z: -0.16; radius: 0.014; length: 0.252 }
        Strip { width: 0.05; thickness: 0.022; round: 0.04; path: [0.715,-1.115, 0.72,-1.175, 0.775,-1.175, 0.775,-1.115] } // lanyard loop
        ChequeredPanels {
            id: grips; material: "polymer"; wide: [0.292, 0.322, 0.344, 0.350, 0.334]; oval: [0.38, 0.54, 0.56, 0.52]; round: 0.2; bevel: 0.010; corners: 0.05
            top: [0.640,-0.229, 0.664,-0.234, 0.671,-0.252, 0.648,-0.325, 0.638,-0.425, 0.650,-0.535, 0.682,-0.670, 0.716,-0.810, 0.734,-0.930, 0.745,-1.030, 0.764,-1.108]
            bottom: [0.228,-0.229, 0.208,-0.234, 0.204,-0.252, 0.216,-0.350, 0.220,-0.425, 0.204,-0.480, 0.166,-0.520, 0.142,-0.560, 0.158,-0.660, 0.188,-0.830, 0.214,-0.960, 0.224,-1.050, 0.216,-1.108]
            field: [0.235,-0.262, 0.636,-0.262, 0.614,-0.330, 0.606,-0.425, 0.618,-0.545, 0.651,-0.684, 0.685,-0.824, 0.702,-0.944, 0.718,-1.078, 0.260,-1.078, 0.256,-1.030, 0.232,-0.890, 0.200,-0.720, 0.176,-0.572, 0.246,-0.500, 0.250,-0.400]
            PanelScrew { at: "0.40,-0.43"; out: 0.177; r: 0.028 }
            PanelScrew { at: "0.52,-0.985"; out: 0.189; r: 0.028 }
            Pin { // maker's medal
                x: 0; z: 0; position: "0.455,0,-0.70"; bevel: 0.002; profile: [-0.177,0, -0.177,0.040, -0.180,0.042, -0.180,0.049, 0.180,0.049, 0.180,0.042, 0.177,0.040, 0.177,0]
                Marking { text: "PB"; y: 0.1775; height: 0.029; material: "rubber" }
                Marking { text: "PB"; y: -0.1775; height: 0.029; material: "rubber" }
            }
        }

        CatchButton { id: magazineCatch; at: "0.17,-0.43"; out: 0.155 }
        Trigger { // on safe it moves, but no longer reaches hammer and sear
            id: trigger; material: "nitrided"
            position: "0.03,0,-0.12"; swings: [70,51]; kick: 9
            restsOnHammer: true; pushed: hammer.Cocked // a cocked hammer takes up half its way
            disconnected: slide.In && (!slide.Closed || safety.Safe); resets: 0.7
            TriggerBlade { root: "0.018,-0.15"; tip: "-0.075,-0.452" }
        }
        TriggerBar {
            id: triggerBar; beside: -0.128; metal: "blued"
            outline: [0.01,-0.225, 0.01,-0.17, 0.06,-0.165, 0.3,-0.185, 0.535,-0.15, 0.579,-0.19, 0.45,-0.206, 0.44,-0.250, 0.39,-0.250, 0.38,-0.214, 0.28,-0.225, 0.05,-0.225] // its hook reaches under the panel, to the spring
            leaf: [0.25,-0.315, 0.33,-0.295, 0.42,-0.255]
        }
        Toggle { // its half-round axle keeps the slide on until it is turned down
            id: takedownLever; material: "nitrided"
            apart: 1
            position: "-0.33,0,-0.155"
            soundToggle: "latchHeavy"
            Notch { name: "Closed"; at: 40; when: slide.In || slide.Leaving } // not behind one that stands half off
            Notch { name: "Open"; at: 125 }
            Pin { x: -0.33; z: -0.155; profile: [-0.128,0, -0.128,0.03, 0.128,0.03, 0.145,0.036, 0.145,0] }
            ForgedLever {
                wall: 0.124; stands: [0.030, 0.032, 0.026, 0.026, 0.038, 0.042]; groove: [-0.228,-0.176, -0.228,-0.132]; grooves: 4; apart: 0.0135
                top: [-0.372,-0.150, -0.364,-0.131, -0.348,-0.118, -0.328,-0.114, -0.308,-0.118, -0.280,-0.133, -0.250,-0.129, -0.174,-0.129]; bottom: [-0.372,-0.160, -0.364,-0.179, -0.348,-0.192, -0.328,-0.196, -0.308,-0.192, -0.280,-0.177, -0.250,-0.180, -0.174,-0.180]
            }
        }
        DrivenPin { id: takedownButton; by: takedownLever.held || takedownLever.Open; at: "-0.33,0,-0.155"; goes: "0,0.02,0"; material: ""; from: -0.155; to: -0.10 } // on the right: pressed in, it lets the lever turn
        StopLever {
            id: stopLever; material: "nitrided"; position: "-0.02,0,-0.155"
            ForgedLever {
                wall: 0.124; stands: [0.014, 0.016, 0.017, 0.022, 0.040, 0.044]; groove: [0.158,-0.173, 0.158,-0.127]; grooves: 6; apart: 0.0145
                top: [-0.054,-0.144, -0.044,-0.132, 0.070,-0.131, 0.130,-0.123, 0.252,-0.123]; bottom: [-0.054,-0.164, -0.044,-0.177, 0.020,-0.173, 0.090,-0.166, 0.130,-0.177, 0.252,-0.177]
            }
            Block { width: 0.065; middle: 0.0875; bevel: 0.004; corners: [0.10,-0.165, 0.14,-0.12] } // the lug that the follower lifts
        }
        DrivenPlate { // lifts the block out of the firing pin's way
            id: pinLever; by: trigger.onSear; led: [0.7,0, 1,1]; at: "0.46,-0.075,-0.17"; swings: [40,50]
            width: 0.014; outline: [0.28,-0.12, 0.3,-0.09, 0.473,-0.15, 0.491,-0.19, 0.44,-0.185]
        }
        HammerSear { id: sear }
        PistolHammer {
            id: hammer
            locked: !slide.Off && slide.back > 0.15 // under the slide
            axle: "0.735,0,-0.16"; face: 0.705
            lowered: safety.Safe && slide.In; soundLowered: "soundDryFire"
            Sear { state: Hammer.HalfCocked; at: 43; when: !trigger.pulls && (safety.Fire || !slide.In); part: sear; drawnBy: trigger }
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.pulls && (safety.Fire || !slide.In) }
            Extrusion { // a ring for the thumb
                width: 0.08; bevel: 0.004; round: 0.02; slots: [0.735,0.006, 0.735,0.006, 0.054]
                outline: [0.695,-0.185, 0.692,-0.065, 0.680,-0.030, 0.676,0.004, 0.685,0.038, 0.708,0.058, 0.738,0.063, 0.769,0.053, 0.790,0.028, 0.794,-0.005, 0.784,-0.040, 0.776,-0.070, 0.776,-0.185]
            }
        }
        StrutSpring { id: strutSpring; at: "0.61,0,-0.44"; leans: 80 }
    }

    PistolSlide {
        id: slide; material: "blued"
        mass: 0.36
        FrontStop { at: 0.12; when: stopLever.Up }
        home: "-0.3,0,0"; Stretch { to: "-0.35,0,0" } Stretch { to: "-1.0,0,0" } // its spring pushes it a little forward
        open: takedownLever.Open && !slide.thrownBack; fits: barrel.On && !recoil.Swung && !recoil.Sliding
        SlideBody { // open on top as far as the barrel goes, but for the bridge that holds the muzzle; its nose holds the spring's front end
            section: [0.122,-0.11, 0.122,-0.052, 0.106,0.040, 0.098,0.068, 0.080,0.092, 0.054,0.108, 0.026,0.113, 0,0.114]; round: 0.010; corners: 0.012; nose: -1.09
            outline: [-1.027,-0.11, -1.027,-0.194, -1.08,-0.187, -1.13,-0.168, -1.165,-0.13, -1.188,-0.06, -1.18,0.113, -1.09,0.113, -1.085,0.040, -1.070,0.018, -1.035,0.004, -0.115,0.010, -0.075,0.020, -0.045,0.044, -0.030,0.080, -0.026,0.113, 0.67,0.113, 0.67,-0.11, -0.285,-0.11, -0.29,-0.075, -0.35,-0.075, -0.355,-0.11]
            port: [-0.40,-0.004, -0.012]; grooves: slide.grooves(10, 0.0185, [0.480,-0.09, 0.480,0.018, 0.0105])
        }
        Block { material: "steel"; width: 0.15; bevel: 0.004; corners: [0,-0.06, 0.66,0.085] } // breech
        // sights
        Extrusion { material: "parkerised"; width: 0.03; bevel: 0.004; outline: [-1.17,0.108, -1.16,0.15, -1.11,0.15, -1.10,0.108] }
        Extrusion { width: 0.10; bevel: 0.003; outline: [0.33,0.104, 0.36,0.132, 0.445,0.132, 0.445,0.104] }
        Extrusion { width: 0.055; middle: 0.05; bothSides: true; bevel: 0.004; outline: [0.33,0.10, 0.335,0.118, 0.385,0.153, 0.445,0.153, 0.45,0.10] }
        Marking { text: "ASSY 9346487 65490"; x: 0.22; z: -0.085; y: -0.1215; height: 0.017 }
        Node { id: springSeat; position: "-1.12,0,-0.145" }
        Pin { material: "red"; x: 0.406; z: 0.004; bevel: 0.001; radius: 0.010; from: 0.110; to: 0.1216 } // seen when it is ready to fire
        Toggle { // on both sides. Pressed down it turns the firing pin's rear end aside and lets the hammer down
            id: safety; material: "nitrided"
            handsTo: slide; handsWhen: safety.drawnBack
            locked: slide.thrownBack || slide.Off
            position: "0.53,0,0.035"
            Notch { name: "Fire"; at: 60 }
            Notch { name: "Safe"; at: 28 }
            Detail { // the firing pin's rear end: on safe the hammer misses it
                layer: 0; position: "0.53,0,0.035"
                Rod { material: "steel"; from: 0.682; to: 0.464; radius: 0.018 }
            }
            Pin { x: 0.53; z: 0.035; radius: 0.03; length: 0.26 }
            component Arm: ForgedLever { // ribbed in front, where it stands off for the thumb
                wall: 0.119; stands: [0.052, 0.050, 0.036, 0.028, 0.026, 0.026]; groove: [0.374,0.058, 0.374,0.098]; grooves: 4; apart: 0.014
                top: [0.362,0.094, 0.372,0.103, 0.425,0.101, 0.450,0.087, 0.492,0.073, 0.512,0.080, 0.535,0.081, 0.558,0.072, 0.573,0.052, 0.577,0.035]
                bottom: [0.362,0.060, 0.372,0.051, 0.425,0.050, 0.450,0.046, 0.482,0.024, 0.494,0.003, 0.512,-0.008, 0.535,-0.011, 0.558,-0.002, 0.573,0.018, 0.577,0.034]
            }
            Arm {}
            Arm { wall: -0.119 }
            TouchBox { position: "0.43,0,0.075"; size: "0.20,0.36,0.13" }
        }
        DrivenPlate { id: safetyPlunger; by: safety.Safe; at: "0.53,-0.1,0"; goes: "0,0,-0.028"; width: 0.016; corners: [0.518,-0.108, 0.542,0.0] } // on safe it presses the trigger bar down
        SlideFiringPin { rear: 0.462; collar: 0.4; struck: 0.71 }
        DrivenPlate { id: pinBlock; by: trigger.onSear; when: !slide.Off; led: [0.6,0, 0.95,1]; at: "0.3,0,0.03"; goes: "0,0,0.025"; width: 0.05; corners: [0.275,-0.02, 0.325,0.095] } // blocks the firing pin until the trigger lifts it
        DrivenPlate { // its claw stands out while a round is in the chamber
            id: extractorClaw; by: feed.Chambered; at: "0.2,-0.109,0.02"; fromAngle: "0,0,0"; toAngle: "0,0,3"; material: ""; width: 0.018; corners: [-0.03,0.005, 0.22,0.035]
            Marking { line: [0.06,0.02, 0.066,0.02]; thickness: 0.014; y: -0.1185; material: "red" }
        }
    }

    StayingPart { // goes straight back with the slide until its block lets go
        id: barrel
        lockedFor: 0.09
        position: "0.3,0,1.35"; mass: 0.14
        home: "-1.15,0,0"
        Stretch { name: "Tilting"; to: "-1.12,0,-0.03"; turnsTo: "0,5,0"; letGo: Stretch.Stays }
        Stretch { name: "Tilted"; to: "-1.0,0,-0.08"; turnsTo: "0,9,0"; letGo: Stretch.Stays }
        Stretch { to: "-0.55,0,-0.42"; turnsTo: "0,12,0"; letGo: Stretch.Stays }
        leavesWhen: slide.Off && recoil.Off; fitsWhen: slide.Off
        sounds: "latchLight"
        Lathe { profile: [-1.25,0.045, -1.25,0.062, -1.24,0.068, -0.42,0.068, -0.40,0.091, -0.02,0.091, -0.02,0.05] }
        Extrusion { width: 0.12; bevel: 0.006; outline: [-0.36,-0.07, -0.36,-0.13, -0.30,-0.185, -0.06,-0.185, -0.04,-0.06] } // lugs round the block
        DrivenPlate { // its wings lock into the slide's walls; the frame presses it down out of them
            id: lockingBlock; by: slide.back; led: [0.02,0, 0.18,1]; at: "-0.32,0,-0.08"; swings: [0,-12]; width: 0.06; outline: [-0.34,-0.10, -0.32,-0.06, -0.10,-0.075, -0.09,-0.16, -0.16,-0.19, -0.30,-0.13]
            Extrusion { width: 0.20; bevel: 0.005; outline: [-0.20,-0.12, -0.20,-0.075, -0.12,-0.08, -0.12,-0.12] } // wings
        }
        DrivenRod { id: lockingPin; by: slide.back; led: [0.02,0, 0.09,1]; at: "-0.05,0,-0.13"; goes: "-0.025,0,0"; from: -0.10; to: -0.02; radius: 0.014 } // the frame stops it, and so it wedges the block down
    }

    RecoilSpring { id: recoil; front: -1.085; head: -0.36; wire: 0.009; turns: 28 }

    PistolMagazine {
        id: magazine
        position: "1.9,0,-0.4"
        lips: "0.36,0,-0.10"; holds: 15; slope: 0.22; bottom: -1.13
        Extrusion { width: 0.24; bevel: 0.01; round: 0.01; outline: [0.208,-1.126, 0.69,-1.126, 0.695,-1.165, 0.235,-1.165, 0.205,-1.150] } // floor plate
    }

    PistolRounds { muzzle: -1.25 }

    MagazineGun {
        PistolSteps {}
        TakeApart { Step { name: "slide off"; brings: takedownLever.Open; handles: [takedownLever, slide] } }
        PutTogether { Step { name: "slide on"; brings: takedownLever.Closed; handles: [slide, takedownLever] } }
        SeeThrough { level: 1; glass: [frame, grips, slide] }
        SeeThrough { level: 2; glass: [frame, grips, slide, magazine]; edges: [barrel, safety, stopLever] }
    }
}
