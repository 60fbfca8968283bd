import Armourer

// 183 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.06. The grip leans back by 0.30 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    PistolFrame {
        id: frame; material: "polymer"; position: "0.3,0,0.4"
        Moulded { // full, for two columns of nine rounds; the trigger guard is straight in front, with a lip for the other hand
            hollow: -0.2; round: 0.03; holes: [-0.336,-0.262, -0.340,-0.36, -0.344,-0.44, -0.344,-0.478, -0.334,-0.507, -0.308,-0.524, -0.270,-0.529,
                -0.18,-0.525, -0.08,-0.511, 0.0,-0.484, 0.05,-0.455, 0.078,-0.41, 0.073,-0.34, 0.060,-0.29, 0.040,-0.262]
            outline: [
                -0.797,-0.117, 0.60,-0.117, 0.646,-0.1195, 0.674,-0.126, 0.689,-0.139, 0.690,-0.157, 0.672,-0.178, 0.636,-0.203, 0.601,-0.238, 0.577,-0.282,
                0.563,-0.335, 0.560,-0.395, 0.571,-0.465, 0.599,-0.565, 0.631,-0.670, 0.659,-0.765, 0.678,-0.855, 0.691,-0.950, 0.705,-1.060, 0.721,-1.135,
                0.289,-1.135, 0.284,-1.090, 0.264,-1.0, 0.228,-0.88, 0.166,-0.68, 0.116,-0.532, 0.088,-0.513, 0.02,-0.540, -0.08,-0.566, -0.20,-0.580,
                -0.310,-0.583, -0.368,-0.577, -0.402,-0.560, -0.417,-0.530, -0.410,-0.48, -0.401,-0.42, -0.400,-0.33, -0.414,-0.28, -0.445,-0.250, -0.50,-0.238,
                -0.757,-0.234, -0.787,-0.222, -0.797,-0.20]
            fields: [
                { y: 0.070, edge: 0.012 }, // the trigger guard
                { y: 0.127, edge: 0.012, soft: 0.100, outline: [-0.700,0, -0.700,-0.297, -0.220,-0.297, -0.220,0] }, // the guard's front widens into the frame
                { y: 0.127, edge: 0.010, soft: 0.09, outline: [0.03,-0.24, 0.040,-0.40, 0.08,-0.62, 0.119,-1.3, 1.2,-1.3, 1.2,-0.24] }, // the frame grows out of the grip
                { y: 0.127, edge: 0.010, soft: 0.040, outline: [-1.2,0, -1.2,-0.252, -0.350,-0.252, -0.330,-0.300, 0.040,-0.300, 0.060,-0.270, 0.24,-0.29,
                        0.349,-1.3, 1.2,-1.3, 0.9,0] },
                { y: [0.127, 0.136, 0.150, 0.159, 0.160, 0.157, 0.154], edge: 0.120, soft: 0.05, round: 0.05, outline: [0.04,-0.30, 0.9,-0.25, 1.2,-1.3,
                        0.129,-1.3, 0.122,-0.50] },
                // a ledge over guard and grip
                { out: 0.009, soft: 0.006, round: 0.06, outline: [-1.2,0.2, -1.2,-0.164, -0.55,-0.164, -0.46,-0.262, 0.05,-0.262, 0.13,-0.252, 0.55,-0.222,
                        0.80,-0.222, 0.80,0.2] },
                { y: 0.127, edge: 0.020, soft: 0.04, outline: [-1.2,-0.19, -1.2,-0.33, -0.50,-0.33, -0.50,-0.19] },
                // the dust cover is drawn in below
                { out: -0.010, soft: 0.008, round: 0.06, outline: [-1.2,-0.168, -0.55,-0.168, -0.47,-0.26, -0.47,-0.33, -1.2,-0.33] },
                // the slide stop lies in it
                { only: "left", out: -0.006, soft: 0.008, round: 0.03, outline: [-0.165,-0.235, -0.165,0, 0.235,0, 0.235,-0.190, 0.05,-0.200, -0.04,-0.235] },
                { out: -0.005, soft: 0.006, round: 0.03, outline: [0.092,-0.450, 0.092,-0.332, 0.218,-0.332, 0.218,-0.450] }, // round the magazine catch
                { out: -0.011, soft: 0.010, round: 0.03, outline: frame.palm },
                { out: -0.008, soft: 0.008, round: 0.03, outline: frame.thumb },
                { out: -0.010, soft: 0.006, round: 0.008, outline: [-0.755,-0.200, -0.755,-0.186, -0.56,-0.186, -0.56,-0.200] }
            ].concat(frame.ribs)
        }
        // the slide stop's hole
        Pin { material: "engraved"; x: -0.10; z: -0.185; radius: 0.026; from: 0.11; to: 0.1315 }
        Pin { material: "engraved"; x: -0.10; z: -0.185; radius: 0.026; from: -0.1375; to: -0.11 }
        readonly property var back: [0.516,-0.486, 0.529,-0.530, 0.547,-0.592, 0.577,-0.690, 0.603,-0.780, 0.622,-0.865, 0.637,-0.950, 0.652,-1.050]
        readonly property var front: [0.329,-1.066, 0.277,-0.890, 0.222,-0.712, 0.183,-0.600, 0.180,-0.572, 0.195,-0.552, 0.253,-0.532, 0.382,-0.506]
        readonly property var palm: [...back.map((v, i) => i % 2 ? v : v + 0.15), ...front] // open to the back strap
        readonly property var thumb: [0.268,-0.300, 0.520,-0.276, 0.505,-0.335, 0.500,-0.400, 0.505,-0.448, 0.380,-0.470, 0.255,-0.492]
        function across(line, z) { // x of one of its borders at a height
            for (let i = 0; i + 3 < line.length; i += 2)
                if ((line[i + 1] - z) * (line[i + 3] - z) <= 0) return line[i] + (line[i + 2] - line[i]) * (z - line[i + 1]) / (line[i + 3] - line[i + 1])
        }
        readonly property var ribs: Array.from({length: 13}, (_, i) => { // rising to the back strap, and round it
            const z = -0.607 - 0.034 * i, from = across(front, z) + 0.012, to = across(back, z + 0.035) + 0.12
            return { out: -0.010, soft: 0.005, round: 0.001, outline: [from,z, to,z + 0.035, to,z + 0.048, from,z + 0.013] }
        })
        Pressed { material: "stippled"; checkered: true; y: 0.140; bothSides: true; round: 0.03; out: 0.0015
            outline: [0.277,-0.308, 0.510,-0.285, 0.496,-0.340, 0.490,-0.400, 0.494,-0.442, 0.380,-0.462, 0.265,-0.483] }
        Sheet { from: -0.78; to: -0.40; thickness: 0.012; path: [-0.094,-0.15, -0.092,-0.212, 0.092,-0.212, 0.094,-0.15] } // the spring lies in it
        Block { width: 0.092; bevel: 0.003; corners: [-0.406,-0.355, -0.385,-0.345]; count: 8; step: "-0.0013,0,-0.02" }
        Ejector { id: ejector; tip: "0.36,-0.035"; middle: 0.075 }
        Pin { material: "blued"; x: 0.59; z: -0.175; radius: 0.012; length: 0.264 }
        Pin { material: "blued"; x: 0.30; z: -0.185; radius: 0.011; length: 0.270 }
        MagazineCatch {
            id: magazineCatch; material: "polymer"
            position: "0.155,0.1,-0.39"; slidesTo: "0.155,0.075,-0.39"
            Block { width: 0.322; bevel: 0.008; round: 0.03; corners: [0.115,-0.425, 0.195,-0.355] }
            Block { width: 0.332; bevel: 0.003; corners: [0.128,-0.418, 0.135,-0.362]; count: 4; step: "0.015,0,0" }
        }
        Trigger { // it slides. Once the striker has fallen it stays back, until the slide has cocked it anew
            id: trigger
            position: "0,0,-0.33"; slidesTo: "0.075,0,-0.33"
            pushedBack: striker.Fallen; pushedFraction: 1
            disconnectsWhen: slide.Open; resets: 0.2
            Loft { material: "polymer"; widths: [0.09]; oval: [0.5]
                top: [0.01,-0.164, 0.019,-0.207, 0.023,-0.25, 0.021,-0.292, 0.015,-0.333, 0.004,-0.371, -0.012,-0.408, -0.031,-0.442, -0.054,-0.474,
                    -0.063,-0.482, -0.075,-0.485, -0.085,-0.484, -0.094,-0.48]
                bottom: [-0.095,-0.21, -0.084,-0.24, -0.076,-0.269, -0.073,-0.298, -0.073,-0.327, -0.076,-0.356, -0.084,-0.384, -0.095,-0.412, -0.11,-0.44,
                    -0.113,-0.451, -0.11,-0.463, -0.104,-0.472, -0.098,-0.478] }
            Driven { // in its face: unless a finger presses it in, the trigger cannot move
                id: triggerSafety
                by: trigger.held || trigger.pulled > 0.05
                position: "-0.06,0,-0.23"; swings: [48,40]
                Loft { material: "polymer"; widths: [0.026]; oval: [0.5]
                    top: [-0.035,-0.279, -0.033,-0.293, -0.032,-0.318, -0.035,-0.352, -0.044,-0.387, -0.056,-0.416, -0.064,-0.431]
                    bottom: [-0.075,-0.276, -0.085,-0.289, -0.089,-0.314, -0.093,-0.349, -0.102,-0.383, -0.111,-0.412, -0.104,-0.429] }
            }
        }
        DrivenPlate { // from the trigger to the sear
            id: triggerBar; by: trigger.pulled; at: "0,-0.095,-0.2"; slidesBy: "0.06,0,0"
            width: 0.012; round: 0.015; outline: [-0.04,-0.245, -0.04,-0.20, 0.06,-0.165, 0.40,-0.16, 0.52,-0.145, 0.52,-0.18, 0.38,-0.19, 0.05,-0.205]
        }
        PiecePlate { id: sear; at: "0.59,0,-0.175"; swings: [30,40]; angles: "0,40,0"; material: "steel"; width: 0.06
            outline: [0.53,-0.15, 0.535,-0.075, 0.56,-0.08, 0.57,-0.135, 0.62,-0.155, 0.62,-0.195, 0.57,-0.195] }
        Toggle { // the slide presses it down as soon as it leaves: then the trigger no longer reaches the sear
            id: disconnector
            touchable: false; position: "0.44,-0.06,-0.14"; slidesTo: "0.44,-0.06,-0.175"; soundToggle: ""
            Notch { name: "Up"; at: 0; when: slide.Off || slide.back < 0.05 }
            Notch { name: "Pressed"; at: 1; when: !slide.Off && slide.back > 0.02 }
            Extrusion { material: "steel"; width: 0.03; middle: -0.06; round: 0.01
                outline: [0.42,-0.20, 0.42,-0.115, 0.435,-0.10, 0.455,-0.10, 0.47,-0.115, 0.47,-0.20] }
        }
        Spring { position: "0.445,0,-0.20"; angles: "0,90,0"; from: 0; to: 0.09; middle: -0.06; radius: 0.013; wire: 0.005; turns: 7; pressedBy: disconnector }
        DrivenPlate { // turns the barrel as the slide draws that back, and stops it there
            id: barrelLock; by: slide.back; led: [0,0, 0.16,1]; at: "-0.2,0,-0.13"; homeAngles: "0,0,0"; endAngles: "14,0,0"
            width: 0.17; bevel: 0.008; corners: [-0.26,-0.21, -0.14,-0.115]
        }
    }

    SlidingPart { // its axis keeps the slide from running off: pressed in and turned down, it comes out
        id: slideStop; material: "nitrided"
        mass: 0.02; seatRadius: 0.35
        fittedAt: "-0.10,0,-0.185"; homeAngles: "0,40,0"; tableAngles: "90,0,0"
        Stretch { name: "Pressed"; to: "-0.10,-0.02,-0.185"; byItself: true; time: 0.07 }
        Stretch { name: "Turned"; to: "-0.10,-0.02,-0.185"; turnsTo: "0,120,0"; fingerWay: "0,0,-0.12"; letGo: Stretch.Onward; staysWhen: true }
        Stretch { name: "Drawn"; to: "-0.10,0.30,-0.185"; fingerWay: "0,0,-0.25"; byItself: true }
        leavesWhen: slide.Closed; fitsWhen: !slide.Off; pushedHomeWhen: slideStop.Turned && slideStop.out < 0.05 // only pressed in
        sounds: "latchLight"; soundIn: "pinIn"; soundOut: "pinOut"
        Pin { x: -0.10; z: -0.185; profile: [-0.140,0, -0.140,0.024, 0.12,0.024, 0.155,0.036, 0.155,0] }
        TouchBox { position: "-0.10,0.10,-0.185"; size: "0.12,0.14,0.12" }
        TouchBox { position: "0.03,0.07,-0.17"; size: "0.28,0.14,0.08" } // under its lever
        StopLever {
            id: stopLever; material: "nitrided"
            lockedWhen: slideStop.On && slide.Closed; handsTo: slideStop; handsWhen: !slideStop.On // fingers take it alone only to let the slide run home
            position: "-0.10,0,-0.185"
            ForgedLever {
                wall: 0.125; flat: 0.018; high: 0.035; pad: [0.033, 0.170]; groove: [0.078, 0.078]; spacing: 0.015
                top: [-0.148,-0.176, -0.140,-0.158, -0.120,-0.145, -0.094,-0.143, -0.070,-0.144, 0.054,-0.140, 0.062,-0.133, 0.162,-0.131,
                    0.170,-0.138]
                bottom: [-0.148,-0.194, -0.140,-0.212, -0.120,-0.225, -0.094,-0.226, -0.070,-0.213, 0.054,-0.192, 0.062,-0.197, 0.162,-0.187,
                    0.170,-0.180]
            }
        }
    }

    PistolSlide { // bent from sheet, with the bolt set into it
        id: slide; material: "nitrided"
        mass: 0.30; seatRadius: 0.35
        sprungWhen: recoilGuide.On && (!slideStop.Off || !slideStop.held) // without the slide stop it is pushed out a little
        Catch { at: 0.12; when: stopLever.Up && slideStop.On }
        fittedAt: "-0.3,0,0"; Stretch { to: "-0.35,0,0" }
        // the cocked striker stops it; off its rails, it goes on until it is clear of the frame
        Stretch { to: "-1.8,0,0"; when: striker.Fallen || firingPin.Off }
        freeWhen: slideStop.Off && (feed.Empty || firingPin.Off) // on a round it stays closed, and fires without its slide stop, too
        fitsWhen: barrel.On; pushedHomeWhen: slide.Leaving && slideStop.held
        SlideRails { from: -0.79; to: 0.65; low: -0.109; half: 0.127 }
        Milled { // a step along each side, and the narrower top. The nose reaches down before the dust cover
            section: [0.086,-0.219, 0.127,-0.178, 0.127,-0.004, 0.110,0.012, 0.107,0.070, 0.062,0.113]; round: 0.016; bevel: 0.004; nose: -0.80
            outline: [-0.80,-0.109, -0.80,-0.219, -0.925,-0.219, -0.966,-0.172, -0.97,-0.09, -0.97,0.113, 0.66,0.113, 0.66,-0.109]
            leftNotches: [-0.06,-0.109, -0.065,-0.085, -0.12,-0.085, -0.125,-0.109]
            port: [-0.34,-0.03, -0.01]; cuts: [-0.89,0.127,0, -0.89,0.127,1, -0.97,0.114,0]
            grooves: slide.grooves(7, 0.037, [0.395,-0.092, 0.395,-0.010, 0.019])
        }
        // one sees into the gap above the frame
        Block { material: "engraved"; width: 0.004; middle: 0.112; bothSides: true; bevel: 0; corners: [-0.79,-0.1165, 0.65,-0.103] }
        Block { width: 0.010; middle: 0.095; bothSides: true; bevel: 0.001; corners: [-0.60,-0.121, 0.58,-0.109] } // hooked under the frame's rails

        Block { material: "engraved"; width: 0.004; middle: 0.100; bothSides: true; bevel: 0; corners: [-0.13,-0.114, -0.055,-0.08] } // the notch's
        Lathe { profile: [-0.94,0.07, -0.94,0.10, -0.975,0.10, -0.985,0.092, -0.985,0.07] } // collar round the muzzle
        Marking { material: "engraved"; text: "ГШ-18"; x: -0.66; z: -0.05; y: 0.1275; height: 0.053 }
        Marking { material: "engraved"; text: "9x19"; x: 0.20; z: -0.055; y: 0.1275; height: 0.024 }
        Marking { material: "engraved"; text: "040371"; x: -0.62; z: -0.055; y: -0.1275; height: 0.030 }
        PistolSights { front: -0.91; rear: 0.5; on: 0.111; tall: 0.046 }
        // the recoil spring stays in the slide as its guide is taken out, and stretches
        DrivenRod { id: springEnd; follows: guideHead; at: "-0.20,0,-0.165"; slidesBy: "-0.54,0,0" // the ring at its end
            bevel: 0.002; profile: [-0.200,0.022, -0.200,0.043, -0.216,0.043, -0.216,0.036, -0.250,0.026, -0.250,0.022] }
        Node { id: recoilSpring; Spring { from: -0.21; to: -0.90; axis: -0.165; radius: 0.032; wire: 0.011; turns: 20; pressedBy: springEnd } }
        // springs into the bolt, and keeps it from turning
        DrivenPlate { id: boltLock; by: bolt.held && bolt.On; at: "0.34,0.035,0.07"; slidesBy: "0,0,0.02"; corners: [0.31,0.052, 0.37,0.086] }
    }

    LeftBehindPart { // turned by its lugs it unlocks; pulled forward out of its seat, it makes room for the bolt
        id: barrel; material: "steel"
        ridesAlong: 0.08; unlockedAngles: "18,0,0"
        mass: 0.12; seatRadius: 0.35
        fittedAt: "-0.95,0,0"; givesWay: 0.5
        Stretch { name: "Pulled"; to: "-1.09,0,0"; turnsTo: "18,0,0"; letGo: Stretch.Nearer }
        Stretch { name: "Tilted"; to: "-0.69,0,0"; turnsTo: "18,4,0"; when: bolt.Off } // out of the slide's nose
        Stretch { to: "-0.09,0,-0.06"; turnsTo: "0,8,0" } // over the recoil spring, until it is behind that
        leavesWhen: slide.Off && recoilGuide.Off; fitsWhen: !bolt.On; closesWhen: bolt.On
        sounds: "latchLight"
        Lathe { material: "blued"; profile: [-1.06,0.045, -1.06,0.056, -1.052,0.063, -0.30,0.063, -0.30,0.05] }
        Lathe { profile: [-0.30,0.05, -0.30,0.082, -0.0,0.082, -0.0,0.05] } // chamber
        Lathe { flutes: 10; depth: 0.016; bevel: 0.003; profile: [-0.86,0.06, -0.86,0.079, -0.80,0.079, -0.80,0.06] } // its ten lugs lock in the slide's nose
        Block { width: 0.09; bevel: 0.02; corners: [-0.33,0.039, 0.0,0.099] }
        Extrusion { width: 0.07; bevel: 0.006; round: 0.012; outline: [-0.27,-0.07, -0.26,-0.135, -0.14,-0.135, -0.13,-0.07] } // the cam that turns it
        TouchBox { position: "-0.20,0,-0.10"; size: "0.26,0.28,0.20" } // round the cam, also on the slide's wall
    }

    SlidingPart { // tipped down and drawn forward, it drops out of the slide
        id: bolt
        fittedTo: slide
        mass: 0.08; seatRadius: 0.3
        fittedAt: "0.30,0,0"
        Stretch { name: "Tipped"; to: "0.27,0,-0.05"; turnsTo: "0,-10,0"; fingerWay: "0,0,-0.12"; letGo: Stretch.Nearer }
        Stretch { to: "0.12,0,-0.50"; turnsTo: "0,-10,0"; letGo: Stretch.Onward; staysWhen: bolt.out < 0.5 } // let go further out, it comes off
        leavesWhen: slide.Off && firingPin.Off && recoilGuide.Off && !barrel.On
        fitsWhen: barrel.Pulled || barrel.Off; closesWhen: barrel.Pulled || barrel.Off
        sounds: "latchHeavy"
        Extrusion { material: "steel"; width: 0.15; bevel: 0.006; outline: [0.0,-0.06, 0.0,0.09, 0.66,0.09, 0.66,-0.10, 0.40,-0.10, 0.38,-0.06]
            holes: [0.22,0.02, 0.54,0.02, 0.54,-0.03, 0.22,-0.03] }
        SideGroove { y: 0.075; line: [0.05,0.058, 0.61,0.058]; width: 0.020 }
        Pin { x: 0.595; z: -0.045; bevel: 0.003; radius: 0.017; length: 0.156 }
        // looks out behind
        Extrusion { material: "blued"; width: 0.170; bevel: 0.006; round: 0.02; outline: [0.64,0.088, 0.692,0.088, 0.705,0.040, 0.705,-0.100, 0.64,-0.100] }
        SideExtractor { pivot: "0.2,-0.084,0.0175"; height: 0.035; finish: "steel" }
        TouchBox { position: "0.24,0,-0.15"; size: "0.20,0.06,0.12" }
    }

    DrawnPart { // with its spring. Its end looks out of the bolt when it is cocked
        id: firingPin
        fittedTo: bolt
        mass: 0.02; seatRadius: 0.35
        fittedAt: "0.50,0,0"; drawnTo: "0.50,0,-0.35"
        freeWhen: slide.Off; fitsWhen: bolt.On; pushedHomeWhen: !slide.Off
        TouchBox { position: "0.50,0,-0.02"; size: "0.32,0.24,0.20" }
        TouchBox { position: "0.50,0,-0.15"; size: "0.20,0.06,0.12" } // below the slide
        TouchBox { position: "0.18,0,0"; size: "0.32,0.08,0.08" } // its needle, on the table
        Hammer { // half cocked by the slide: the trigger draws it the rest of its way
            id: striker; material: "steel"
            touchable: false; startsCocked: true
            position: "0.60,0,0"; slidesFrom: "0.585,0,0"; slidesTo: "0.68,0,0" // in the primer .. right back
            drawnBackBy: trigger;
            cam: [0,0, 0.3,0.095]
            Sear { state: Hammer.Fallen; at: 0.015; when: !trigger.trips || slide.Off; lifts: true; sound: "" } // off the primer
            Sear { state: Hammer.Cocked; at: 0.075; when: !trigger.trips && !slide.Off; part: sear; drawnBy: trigger }
            soundMisFire: "soundDryFire"
            Lathe { profile: [0.645,0, 0.645,0.022, 0.56,0.022, 0.56,0.036, 0.53,0.036, 0.53,0.02, 0.13,0.02, 0.10,0.012, 0.06,0.012, 0.04,0.005, 0.012,0.005,
                    0.012,0] }
            Rod { from: 0.155; to: 0.175; radius: 0.033 } // its collar
            Block { width: 0.03; bevel: 0.004; corners: [0.53,-0.09, 0.56,-0.02] } // the lug that the sear holds
        }
        Spring { from: 0.175; to: 0.49; radius: 0.028; wire: 0.009; turns: 14; pressedBy: striker }
        Lathe { material: "steel"; profile: [0.49,0.024, 0.49,0.036, 0.51,0.036, 0.51,0.024] } // rests in the bolt
    }

    LeftBehindPart { // held by the slide stop's axis
        id: recoilGuide
        mass: 0.02; seatRadius: 0.35
        fittedAt: "-0.26,0,-0.165"
        Stretch { name: "Swung"; to: "-0.24,0,-0.21"; turnsTo: "0,5,0"; letGo: Stretch.Home }
        Stretch { to: "-0.15,0,-0.31"; turnsTo: "0,5,0"; letGo: Stretch.Home }
        freeWhen: slide.Off; fitsWhen: barrel.On
        Lathe { material: "steel"; axis: -0.165; profile: [-0.24,0, -0.24,0.045, -0.265,0.045, -0.265,0.020, -0.84,0.020, -0.855,0.013, -0.855,0] }
        Node { id: guideHead; position: "-0.268,0,-0.165" }
        TouchBox { position: "-0.26,0,-0.17"; size: "0.28,0.28,0.16" }
    }

    PistolMagazine {
        id: magazine; lips: "0.36,0,-0.10"; capacity: 18; slope: 0.30; bottom: -1.15; seatRadius: 0.5
        // floor plate
        Loft { material: "polymer"; widths: [0.306, 0.296]; oval: [0.45]; bevel: 0.01; top: [0.715,-1.137, 0.725,-1.186]; bottom: [0.301,-1.137, 0.305,-1.186] }
        FloorCatch { x: 0.515; z: -1.186 }
    }

    PistolRounds { muzzle: -1.06; muzzleSpeed: 550; bolt: slide; box: "2.4,-0.07,-2.45" }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty && !slide.Off && striker.Fallen; still: bullet.Unfired; ignores: slideStop; shows: [slide, trigger] }
            Step { brings: slideStop.Off && slide.Off }
            Step { brings: recoilGuide.Off && firingPin.Off; still: !barrel.Off }
            Step { brings: barrel.Off && bolt.Off; shows: [barrel, bolt, barrel] }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: !barrel.Off && bolt.On; judgedWhen: bolt.On }
            Step { brings: barrel.On && recoilGuide.On && firingPin.On }
            Step { brings: !slide.Off && slideStop.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, slide] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, bolt, ejector, trigger] }
    }
}
