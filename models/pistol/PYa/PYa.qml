import Armourer

// 198 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.135. The grip leans back by 0.22 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    PistolFrame {
        id: frame; material: "nitrided"
        Moulded { // from a short blunt tail in one curve into the back strap; the front of the trigger guard is hollowed for the other hand
            whole: true; hollow: -0.2; round: 0.03
            holes: [-0.325,-0.2405, -0.356,-0.262, -0.364,-0.320, -0.366,-0.400, -0.374,-0.470, -0.366,-0.500, -0.330,-0.511, -0.100,-0.511, -0.020,-0.503,
                0.048,-0.474, 0.090,-0.425, 0.088,-0.350, 0.070,-0.280, 0.042,-0.2405]
            outline: [
                -0.842,-0.1215, 0.69,-0.1215, 0.758,-0.1235, 0.783,-0.130, 0.800,-0.143, 0.806,-0.159, 0.803,-0.177, 0.79,-0.198, 0.752,-0.232, 0.708,-0.276,
                0.672,-0.326, 0.651,-0.38, 0.640,-0.436, 0.637,-0.5, 0.645,-0.59, 0.661,-0.676, 0.681,-0.771, 0.695,-0.8565, 0.701,-0.942,
                0.699,-1.037, 0.698,-1.1225, 0.694,-1.1462, 0.682,-1.1605,
                0.256,-1.1605, 0.205,-0.930, 0.126,-0.570, 0.116,-0.530, 0.100,-0.512, 0.060,-0.530, 0.0,-0.547, -0.08,-0.554, -0.360,-0.556, -0.410,-0.550,
                -0.436,-0.528, -0.440,-0.492, -0.426,-0.420, -0.414,-0.340, -0.418,-0.290, -0.440,-0.254, -0.50,-0.236, -0.828,-0.236, -0.842,-0.222]
            fields: [
                { y: 0.060, edge: 0.007 }, // the trigger guard
                { y: 0.122, edge: 0.007, soft: 0.20, outline: [-0.05,0.2, -0.03,-0.40, 0.0,-0.62, 0.0,-1.4, 1.2,-1.4, 1.2,0.2] }, // the frame grows out of the grip
                { y: 0.122, edge: 0.004, soft: 0.024, outline: [-1.2,0, -1.2,-0.222, 0.03,-0.222, 0.22,-0.40, 0.32,-1.3, 1.2,-1.3, 0.9,0] },
                { y: 0.122, edge: 0.030, soft: 0.150, outline: [0.42,-0.34, 1.2,-0.34, 1.2,-1.5, 0,-1.5, 0,-0.61, 0.42,-0.61] }, // round in the hand
                { y: 0.122, edge: 0.104, soft: 0.140, outline: [0.053,-0.600, 0.207,-1.300, 0.417,-1.300, 0.263,-0.600] }, // the front strap
                // the safety lies in it
                { out: -0.0025, soft: 0.018, round: 0.03, outline: [0.400,-0.228, 0.400,-0.05, 0.735,-0.05, 0.735,-0.200, 0.70,-0.228] },
                // the slide stop lies in it
                { only: "left", out: -0.0025, soft: 0.018, round: 0.03, outline: [-0.235,-0.232, -0.235,0, 0.145,0, 0.140,-0.202, 0.02,-0.208, -0.11,-0.236] } ]
        }
        // the tail is solid but for the hammer's slot
        Extrusion { width: 0.068; middle: 0.082; bothSides: true; bevel: 0.002
            outline: [0.725,-0.119, 0.758,-0.127, 0.781,-0.134, 0.797,-0.145, 0.802,-0.159, 0.799,-0.175, 0.787,-0.195, 0.749,-0.229, 0.725,-0.229] }
        // closes that slot below
        Extrusion { width: 0.110; bevel: 0.002
            outline: [0.800,-0.175, 0.794,-0.186, 0.788,-0.196, 0.769,-0.213, 0.753,-0.195, 0.775,-0.181, 0.780,-0.177, 0.794,-0.171] }
        // the spring lies in it
        Sheet { from: -0.815; to: -0.07; thickness: 0.012; round: 0.04; path: [-0.094,-0.15, -0.090,-0.214, 0.090,-0.214, 0.094,-0.15] }
        Extrusion { width: 0.084; bevel: 0.002; outline: [-0.406,-0.345, -0.40,-0.345, -0.402,-0.355, -0.408,-0.355]; count: 6; step: "-0.004,0,-0.02" }
        Ejector { id: ejector; tip: "0.36,-0.035" }
        Marking { text: "МР-443"; x: -0.60; z: -0.18; y: 0.122; height: 0.027 }
        Marking { text: "0624"; x: 0.27; z: -0.225; y: 0.122; height: 0.023 }
        Pin { material: "engraved"; x: -0.16; z: -0.185; radius: 0.024; from: 0.095; to: 0.1235; bothSides: true } // the slide stop's hole
        Pin { x: 0.03; z: -0.175; radius: 0.014; length: 0.256 }
        Moulded { // two plastic panels, wrapped round to both straps, seen as one body round the magazine
            id: grips
            material: "polymer"; round: 0.03
            readonly property var back: [0.69,-0.256, 0.664,-0.296, 0.640,-0.34, 0.627,-0.391, 0.619,-0.44, 0.615,-0.5,
                0.622,-0.59, 0.638,-0.676, 0.657,-0.771, 0.671,-0.8565, 0.677,-0.942, 0.676,-1.037, 0.675,-1.113, 0.665,-1.1396]
            readonly property var front: [0.305,-1.1396, 0.283,-1.1082, 0.252,-0.961, 0.206,-0.752, 0.176,-0.619, 0.164,-0.55,
                0.180,-0.507, 0.200,-0.465, 0.212,-0.42, 0.216,-0.35, 0.22,-0.3, 0.232,-0.272, 0.256,-0.257, 0.42,-0.256]
            function across(line, z) { // x of one of them at a height
                for (let i = 0; i + 3 < line.length; i += 2)
                    if ((line[i + 1] - z) * (line[i + 3] - z) <= 0) return line[i] + (line[i + 2] - line[i]) * (z - line[i + 1]) / (line[i + 3] - line[i + 1])
            }
            readonly property var ribs: Array.from({length: 21}, (_, i) => { // from edge to edge, below a smooth place for the thumb
                const z = -0.395 - 0.034 * i
                return { out: -0.010, soft: 0.004, round: 0.001, outline: [0,z, 1,z, 1,z + 0.011, 0,z + 0.011] }
            })
            outline: [...back, ...front]
            fields: [{ outline: [0,0, 1.2,0, 1.2,-1.17, 0,-1.17], y: [0.136, 0.141, 0.148, 0.154, 0.155, 0.153, 0.149], edge: 0.030, soft: 0.001 }].concat(ribs)
        }

        CatchButton { id: magazineCatch; at: "0.16,-0.40"; out: 0.155; drawsOut: true }
        PistolTrigger {
            id: trigger; material: "nitrided"
            position: "0.03,0,-0.175"; swings: [70,46]; blockedFraction: 0.12; pushedFraction: 0.46
            blockedWhen: safety.Safe
            TriggerBlade { root: "0.012,-0.150"; tip: "-0.088,-0.430"; thickness: "0.126,0.046"; bend: 0.055 }
        }
        TriggerBar {
            id: triggerBar; middle: -0.094
            outline: [0.02,-0.215, 0.02,-0.185, 0.3,-0.185, 0.34,-0.165, 0.535,-0.165, 0.535,-0.2, 0.32,-0.215]
            leaf: [0.13,-0.235, 0.3,-0.245, 0.4,-0.215]
        }
        Toggle { // on both sides
            id: safety; material: "nitrided"
            position: "0.65,0,-0.175"
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 56; when: (slide.back < 0.03 || slide.Off) && !trigger.trips }
            Pin { x: 0.65; z: -0.175; radius: 0.024; length: 0.312 }
            component Arm: ForgedLever {
                wall: 0.118; flat: 0.024; high: 0.039; pad: [0.553, 0.455]; groove: [0.476, 0.476]; grooves: 5; spacing: 0.0135
                top: [0.455,-0.152, 0.463,-0.142, 0.535,-0.139, 0.640,-0.143, 0.664,-0.150, 0.682,-0.168]
                bottom: [0.455,-0.170, 0.463,-0.180, 0.535,-0.191, 0.575,-0.187, 0.608,-0.200, 0.640,-0.206, 0.664,-0.200, 0.682,-0.182]
            }
            Arm {}
            Arm { wall: -0.118 }
        }
        LeverPlunger { lever: safety.notchesTurned; at: "0.625,0.08,-0.178" }
        HammerSear { id: sear }
        PistolHammer {
            id: hammer; material: "nitrided"
            apart: Hammer.HalfCocked
            blocked: safety.Safe && hammer.HalfCocked
            axle: "0.735,0,-0.145"
            strikesWhen: !slideStop.Off // without it the slide is not locked
            Sear { state: Hammer.HalfCocked; at: 43; when: !trigger.trips; part: sear; drawnBy: trigger }
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.trips }
            Extrusion { width: 0.08; bevel: 0.010; round: 0.012
                outline: [0.70,-0.17, 0.699,-0.020, 0.704,0.006, 0.718,0.023, 0.742,0.029, 0.768,0.025, 0.792,0.012, 0.808,-0.008, 0.806,-0.024,
                    0.792,-0.031, 0.776,-0.040, 0.767,-0.058, 0.767,-0.17] }
            // where the thumb lies
            Extrusion { width: 0.089; bevel: 0.002; outline: [0.754,0.014, 0.757,0.031, 0.763,0.029, 0.760,0.012]; count: 4; step: "0.0110,0,-0.0070" }
        }
        StrutSpring { id: strutSpring; at: "0.59,0,-0.44"; leans: 83 }
    }

    SlideStop {
        id: slideStop; at: "-0.16,0,-0.185"; head: 0.150; finish: "nitrided"
        leavesWhen: slide.On && !slide.caught && !slide.fliesBack; fitsWhen: slide.Closed || (slide.Leaving && slide.out < 0.035) // its pin takes the slide home
        ForgedLever {
            wall: 0.116; flat: 0.024; high: 0.040; pad: [0.007, 0.108]; groove: [0.030, 0.030]; grooves: 6; spacing: 0.0125
            top: [-0.204,-0.176, -0.195,-0.160, -0.174,-0.149, 0.016,-0.134, 0.100,-0.131, 0.108,-0.137]
            bottom: [-0.204,-0.194, -0.195,-0.210, -0.174,-0.221, -0.142,-0.217, 0.016,-0.193, 0.100,-0.183, 0.108,-0.177]
        }
    }

    PistolSlide {
        id: slide; material: "nitrided"
        lockedWhen: slideStop.Sliding
        mass: 0.45
        sprungWhen: recoil.On && !slideStop.Off
        Catch { at: 0.12; when: stopLever.Up && slideStop.On }
        RearStop { at: -0.292; when: safety.Safe || !slideStop.On }
        fittedAt: "-0.3,0,0"; seatRadius: 0.25; Stretch { to: "-1.9,0,0"; letGo: Stretch.Onward; staysWhen: slide.out < 0.45 } // clear of the frame
        freeWhen: slideStop.Off; fitsWhen: barrel.On && !recoil.Sliding
        soundFallDown: "fallSteel"
        SlideRails { from: -0.84; to: 0.74; low: -0.114; half: 0.125 }
        Milled { // full sides, which reach back beside the hammer, and above a step a narrower top; its bevelled nose reaches down before the dust cover
            section: [0.082,-0.236, 0.125,-0.196, 0.125,0.004, 0.103,0.018, 0.099,0.072, 0.058,0.118]; round: 0.016; nose: -0.847
            outline: [-0.847,-0.114, -0.847,-0.229, -1.04,-0.206, -1.135,-0.135, -1.135,0.099, -1.115,0.118, 0.725,0.118, 0.738,0.018, 0.752,-0.02,
                0.764,-0.114]
            leftNotches: [-0.385,-0.114, -0.39,-0.085, -0.45,-0.085, -0.455,-0.114]
            port: [-0.34,-0.02, -0.01]; cuts: [-1.088,0.125,0, -1.088,0.125,1, -1.135,0.102,0]
            grooves: slide.grooves(10, 0.030, [0.405,-0.098, 0.420,-0.008, 0.019])
        }
        // one sees into the gap above the frame
        Block { material: "engraved"; width: 0.004; middle: 0.110; bothSides: true; bevel: 0; corners: [-0.84,-0.121, 0.74,-0.108] }
        Block { material: "steel"; width: 0.13; bevel: 0.004; corners: [0,-0.06, 0.67,0.090] } // breech
        Block { material: "engraved"; width: 0.004; middle: 0.101; bothSides: true; bevel: 0; corners: [-0.46,-0.119, -0.38,-0.08] } // the notch's
        Marking { text: "9×19"; x: -0.62; z: -0.045; y: 0.1255; height: 0.027 }
        Marking { text: "0624 МР"; x: 0.26; z: -0.075; y: -0.1255; height: 0.022 }
        PistolSights { front: -1.085; rear: 0.485; on: 0.116; tall: 0.044 }
        Node { id: springSeat; position: "-1.05,0,-0.15" }
        SlideFiringPin { rear: 0.7; collar: 0.535 }
        SideExtractor { pivot: "0.2,-0.122,0.005"; height: 0.034 }
    }

    LeftBehindPart {
        id: barrel; material: "steel"
        ridesAlong: 0.06; unlockedAngles: "0,1.3,0"; pinnedWhen: !slideStop.Off
        mass: 0.12
        fittedAt: "-1.05,0,0"
        Stretch { name: "Tilting"; to: "-0.98,0,-0.05"; turnsTo: "0,5,0"; letGo: Stretch.Home }
        Stretch { to: "-0.50,0,-0.42"; turnsTo: "0,12,0"; letGo: Stretch.Onward; staysWhen: recoil.Off } // the spring pushes it out
        freeWhen: slide.Off
        sounds: "latchLight"
        Lathe { profile: [-1.163,0.045, -1.163,0.060, -1.155,0.067, -0.98,0.069, -0.94,0.062, -0.35,0.066, -0.35,0.05] }
        // its square block locks in the ejection port
        Extrusion { width: 0.155; bevel: 0.008; outline: [-0.34,-0.07, -0.34,0.103, 0.0,0.103, 0.0,-0.05, -0.03,-0.07] }
        ChamberMouth {}
        // along the slot the slide stop's pin draws it down
        Extrusion { width: 0.08; bevel: 0.006; round: 0.012; outline: [-0.30,-0.06, -0.28,-0.15, -0.245,-0.22, -0.05,-0.22, -0.03,-0.15, -0.04,-0.06]
            slots: [-0.18,-0.185, -0.09,-0.165, 0.055] }
    }

    LeftBehindPart { // with its spring; the barrel lies on it
        id: recoil
        mass: 0.03
        fittedAt: "-0.30,0,-0.15"
        Stretch { to: "-0.14,0,-0.38"; letGo: Stretch.Home }
        freeWhen: slide.Off && barrel.Off
        sounds: "latchLight"
        Lathe { material: "steel"; axis: -0.15; profile: [-0.28,0, -0.28,0.045, -0.305,0.045, -0.305,0.021, -0.95,0.021, -0.965,0.014, -0.965,0] }
        Coil { follows: springSeat; from: -1.035; to: -0.308; pressedTo: -0.45; axis: -0.15; radius: 0.03; wire: 0.01; turns: 26 }
    }

    PistolMagazine {
        id: magazine; lips: "0.36,0,-0.10"; capacity: 18; slope: 0.22; bottom: -1.17
        // floor plate
        Loft { material: "anodised"; widths: [0.256, 0.246]; oval: [0.3]; bevel: 0.010; top: [0.703,-1.163, 0.708,-1.196]
            bottom: [0.252,-1.163, 0.234,-1.196] }
        FloorCatch { x: 0.471; z: -1.196 }
    }

    PistolRounds { muzzle: -1.163; keepsRoundWhen: slide.Off; muzzleSpeed: 450 }

    GameController {
        id: gun
        PistolSteps {}
        TakeApart { Step { name: "slide off"; brings: slideStop.Off; shows: [slideStop, slide] } }
        PutTogether {
            Step { name: "barrel in"; judgedWhen: barrel.On }
            Step { name: "slide on"; brings: slideStop.On; shows: [slide, slideStop] }
        }
        SeeThrough { level: 1; glass: [frame, grips, magazine]; edges: slide }
        SeeThrough { level: 2; glass: slide; edges: [barrel, safety, slideStop, stopLever, magazineCatch, ejector, strut] }
    }
}
