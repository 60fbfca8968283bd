import Armourer

// 180 mm long, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.03. The grip leans back by 0.31 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100
    PistolFrame {
        id: frame; material: "olive"; position: "0.25,0,0.4"
        readonly property var palm: [0.212,-0.568, 0.232,-0.525, 0.258,-0.505, 0.304,-0.491, 0.363,-0.474, 0.423,-0.457, 0.482,-0.443, 0.524,-0.437,
            0.530,-0.47,
            0.547,-0.53, 0.584,-0.645, 0.618,-0.770, 0.639,-0.90, 0.654,-1.035, 0.334,-1.035, 0.316,-0.93, 0.298,-0.85, 0.270,-0.77, 0.234,-0.665, 0.219,-0.600]
        Moulded { // with a marked swell for the palm, softly waved between the fingers; the guard swings out of the dust cover
            hollow: -0.2; holes: [-0.318,-0.266, -0.343,-0.271, -0.358,-0.287, -0.363,-0.315, -0.362,-0.37, -0.364,-0.425,
                -0.361,-0.465, -0.350,-0.496, -0.328,-0.519, -0.290,-0.531, -0.16,-0.518, -0.05,-0.500, 0.03,-0.472, 0.085,-0.435, 0.100,-0.40,
                0.085,-0.33, 0.073,-0.29, 0.055,-0.266]
            outline: [
                -0.932,-0.117, 0.60,-0.117, 0.685,-0.119, 0.710,-0.127, 0.718,-0.143, 0.708,-0.160, 0.670,-0.187, 0.631,-0.227, 0.603,-0.281, 0.589,-0.345,
                0.586,-0.410, 0.597,-0.470, 0.619,-0.545, 0.649,-0.640, 0.677,-0.740, 0.699,-0.840, 0.713,-0.940, 0.725,-1.035, 0.737,-1.092,
                0.283,-1.092, 0.299,-1.045, 0.294,-1.005, 0.274,-0.930, 0.258,-0.850, 0.220,-0.770, 0.180,-0.665, 0.170,-0.595, 0.144,-0.530, 0.120,-0.513,
                0.05,-0.531, -0.03,-0.555, -0.15,-0.574, -0.27,-0.582, -0.340,-0.581, -0.385,-0.572, -0.414,-0.553, -0.428,-0.525, -0.428,-0.490, -0.420,-0.45,
                -0.417,-0.40, -0.423,-0.35, -0.446,-0.300, -0.50,-0.264, -0.56,-0.260,
                -0.65,-0.262, -0.65,-0.236, -0.7,-0.236, -0.7,-0.262, -0.895,-0.262, -0.914,-0.257, -0.925,-0.247, -0.930,-0.232, -0.932,-0.212]
            fields: [
                { y: 0.066, edge: 0.012 }, // the trigger guard
                { y: 0.127, edge: 0.012, soft: 0.100, outline: [-0.700,0, -0.700,-0.301, -0.220,-0.301, -0.220,0] }, // the guard's front widens into the frame
                // the frame grows out of the grip
                { y: 0.127, edge: 0.012, soft: 0.22, outline: [-0.09,-0.20, -0.08,-0.38, -0.05,-0.62, -0.04,-1.3, 1.2,-1.3, 1.2,-0.24] },
                { y: 0.127, edge: 0.006, soft: 0.010, outline: [-1.1,0, -1.1,-0.30, -0.54,-0.30, -0.44,-0.266, -0.335,-0.266, -0.315,-0.300, 0.045,-0.300,
                        0.070,-0.275, 0.24,-0.29, 0.360,-1.3, 1.2,-1.3, 0.9,0] },
                { y: [0.127, 0.137, 0.149, 0.156, 0.157, 0.154, 0.150], edge: 0.130, soft: 0.16, round: 0.05, outline: [0.16,-0.36, 0.9,-0.32, 1.2,-1.4,
                        0.16,-1.4] },
                // the rail begins with a step
                { out: -0.008, soft: 0.005, round: 0.05, outline: [-1.1,-0.152, -0.56,-0.152, -0.45,-0.190, -0.40,-0.235, -0.47,-0.32, -1.1,-0.32] },
                { out: -0.032, soft: 0.005, round: 0.006, outline: [-1.1,-0.221, -1.1,-0.199, -0.56,-0.199, -0.56,-0.221] }, // a lamp slides on
                // for thumb and finger, round the slide lock
                { out: -0.016, soft: 0.007, round: 0.02, outline: [-0.365,-0.220, -0.365,-0.135, -0.245,-0.135, -0.245,-0.220] },
                // the slide stop lies in it
                { only: "left", out: -0.016, soft: 0.006, round: 0.020, outline: [-0.065,-0.216, -0.065,0, 0.385,0, 0.385,-0.186, 0.30,-0.198, 0.08,-0.200] },
                // the strap is one of three, for small hands and large
                { out: 0.005, soft: 0.004, outline: [0.533,-0.40, 0.543,-0.46, 0.562,-0.53, 0.599,-0.645, 0.633,-0.770, 0.654,-0.90, 0.669,-1.035, 0.686,-1.3,
                        1.2,-1.3, 1.0,-0.40] },
                { out: -0.012, soft: 0.006, round: 0.02, outline: frame.palm } ]
        }
        Sheet { from: -0.926; to: -0.40; thickness: 0.012; path: [-0.082,-0.15, -0.074,-0.20, 0.074,-0.20, 0.082,-0.15] } // the spring lies in it
        Block { material: "blued"; width: 0.010; middle: 0.093; bothSides: true; bevel: 0.002; corners: [-0.7,-0.129, 0.56,-0.105] } // the slide runs on them
        Pressed { material: "olive"; checkered: true; y: 0.145; bothSides: true; out: 0.0015; outline: frame.palm }
        Marking { text: "WALTHER"; x: 0.36; z: -0.385; y: 0.132; height: 0.038; material: "rubber" }
        Ejector { tip: "0.36,-0.035" }
        Pin { x: -0.02; z: -0.19; radius: 0.013; from: -0.129; to: 0.10 }
        Pin { x: 0.58; z: -0.175; radius: 0.013; length: 0.27 }
        MagazineCatch { // a lever in the guard's corner, for either hand
            id: magazineCatch
            position: "0.14,0,-0.37"; swings: [40,32]
            Loft { material: "polymer"; widths: [0.196, 0.236, 0.262, 0.264]; oval: [0.25]; round: 0.08; bevel: 0.010
                top: [-0.085,-0.512, -0.035,-0.500, 0.03,-0.478, 0.048,-0.470]; bottom: [-0.080,-0.560, 0.02,-0.540, 0.055,-0.528] }
            Pressed { material: "polymer"; y: 0.118; bothSides: true; line: [-0.062,-0.545, -0.064,-0.520]; width: 0.007; out: -0.006; soft: 0.003; count: 7
                step: "0.0165,0,0.0052" }
            Extrusion { material: "polymer"; width: 0.14; bevel: 0.004; outline: [0.06,-0.465, 0.09,-0.440, 0.15,-0.385, 0.165,-0.44, 0.11,-0.495, 0.06,-0.52] }
        }
        Trigger { // a cocked striker takes up half its way
            id: trigger
            position: "-0.02,0,-0.14"; swings: [70,49]; pushedFraction: 0.43
            pullsFromThere: true; pushedBack: striker.Cocked
            disconnectsWhen: slide.Open || slide.AlmostOut; resets: 0.6
            Loft { material: "polymer"; widths: [0.08]; oval: [0.35]; bevel: 0.001
                top: [0.017,-0.145, 0.019,-0.192, 0.016,-0.239, 0.008,-0.283, -0.005,-0.325, -0.023,-0.365, -0.045,-0.402, -0.071,-0.436, -0.101,-0.467,
                    -0.109,-0.473, -0.12,-0.474, -0.129,-0.472, -0.136,-0.468]
                bottom: [-0.085,-0.17, -0.078,-0.206, -0.075,-0.241, -0.076,-0.275, -0.082,-0.308, -0.091,-0.34, -0.105,-0.371, -0.123,-0.401, -0.145,-0.43,
                    -0.149,-0.439, -0.148,-0.45, -0.144,-0.459, -0.139,-0.465] }
        }
        Driven { // the running slide presses it off the sear's lever, until the trigger is let go
            by: !trigger.connected
            position: "0,0,-0.2"; swings: [0,2.5]
            DrivenPlate { // takes the striker along until it slips off it, and turns the sear's lever
                id: triggerBar; by: trigger.pulled; at: "0,-0.095,-0.2"; slidesBy: "0.06,0,-0.01"
                width: 0.012; round: 0.015; outline: [-0.04,-0.225, -0.04,-0.17, 0.06,-0.145, 0.40,-0.15, 0.53,-0.11, 0.53,-0.16, 0.38,-0.19, 0.05,-0.20]
                Extrusion { width: 0.19; bevel: 0.003; outline: [0.49,-0.16, 0.49,-0.135, 0.53,-0.13, 0.53,-0.16] }
            }
        }
        // sends bar and trigger forward
        Node { Spring { from: 0.535; to: 0.66; axis: -0.148; middle: -0.075; radius: 0.014; wire: 0.006; turns: 8; pressedBy: triggerBar } }
        DrivenPlate { // the trigger bar turns it, or the decocker: it then draws the sear down
            id: searLever; by: trigger.trips || decocker.Pressed; at: "0.5,0.05,-0.21"; swings: [0,12]
            width: 0.016; outline: [0.47,-0.235, 0.48,-0.15, 0.505,-0.145, 0.52,-0.185, 0.62,-0.175, 0.62,-0.20, 0.53,-0.225]
        }
        PiecePlate { id: sear; at: "0.64,0,-0.16"; swings: [32,40]; angles: "0,40,0"; material: "steel"; width: 0.05
            outline: [0.535,-0.14, 0.535,-0.075, 0.56,-0.08, 0.57,-0.125, 0.655,-0.145, 0.655,-0.18, 0.60,-0.18] }
        SlideLock {
            id: slideLock; material: "nitrided"; springsBackWhen: slide.Open
            Block { width: 0.262; bevel: 0.004; round: 0.008; corners: [-0.345,-0.205, -0.265,-0.15] }
            Block { material: "engraved"; width: 0.2635; bevel: 0; corners: [-0.337,-0.197, -0.273,-0.191]; count: 3; step: "0,0,0.017" }
        }
        StopLever {
            id: stopLever; material: "nitrided"; position: "-0.02,0,-0.175"
            ForgedLever {
                wall: 0.114; flat: 0.020; high: 0.038; pad: [0.211, 0.352]; groove: [0.262, 0.262]; grooves: 6; spacing: 0.0140; bevel: 0.004
                top: [-0.040,-0.160, -0.032,-0.151, 0.246,-0.134, 0.344,-0.132, 0.352,-0.139]
                bottom: [-0.040,-0.184, -0.032,-0.193, 0.040,-0.191, 0.230,-0.184, 0.246,-0.186, 0.344,-0.184, 0.352,-0.177]
            }
        }
    }

    PistolSlide { // a closed lock keeps it in its place; a cocked striker lets it go only a little forward
        id: slide; material: "nitrided"
        // a groove for fingers
        function wave(x) { return [].concat(...Array.from({length: 13}, (_, i) => [x + 0.011 - 0.010 * Math.sin(i * 0.57) - 0.0012 * i,-0.101 + i * 0.0074])) }
        mass: 0.34
        Catch { at: 0.12; when: stopLever.Up }
        fittedAt: "-0.3,0,0"; Stretch { to: "-0.35,0,0"; staysWhen: true }
        Stretch { to: "-1.8,0,0"; when: !striker.Cocked }
        freeWhen: slideLock.Open || slide.AlmostOut || slide.Off; leavesWhen: slide.held; fitsWhen: barrel.On && !recoil.Between
        SlideRails { from: -0.93; to: 0.66; low: -0.115; half: 0.127 }
        Milled { // its upper half leans in, and is rounded off; the muzzle end slopes all round, and reaches down before the dust cover
            section: [0.106,-0.205, 0.127,-0.172, 0.127,-0.004, 0.106,0.016, 0.096,0.074, 0.052,0.118]; round: 0.003; bevel: 0.006; nose: -0.937
            outline: [-0.937,-0.115, -0.937,-0.205, -0.968,-0.203, -0.985,-0.194, -0.998,-0.176, -1.008,-0.145, -1.016,-0.095, -1.018,-0.04, -1.018,0.092,
                -1.008,0.110, -0.994,0.118, 0.675,0.118, 0.690,0.046, 0.690,-0.05, 0.675,-0.115]
            leftNotches: [-0.06,-0.115, -0.065,-0.085, -0.12,-0.085, -0.125,-0.115]
            port: [-0.34,-0.03, -0.01]; cuts: [-0.992,0.126,0, -0.992,0.126,1, -1.018,0.108,0]
        }
        Loft { widths: [0.20, 0.215]; oval: [0.5]; bevel: 0.01; top: [0.655,0.088, 0.70,0.067]; bottom: [0.655,-0.11, 0.695,-0.10] } // back plate
        Block { material: "steel"; width: 0.14; bevel: 0.004; corners: [0,-0.06, 0.30,0.079] } // breech
        // dark behind the stop's notch
        Block { material: "engraved"; width: 0.004; middle: 0.101; bothSides: true; bevel: 0; corners: [-0.13,-0.116, -0.055,-0.08] }
        // waves where fingers draw it back, and in front
        Pressed { y: 0.126; bothSides: true; line: slide.wave(0.436); width: 0.019; out: -0.013; soft: 0.005; round: 0; count: 8; step: "0.0305,0,0" }
        Pressed { y: 0.126; bothSides: true; line: slide.wave(-0.938); width: 0.019; out: -0.013; soft: 0.005; round: 0; count: 5; step: "0.0305,0,0" }
        Marking { material: "engraved"; text: "P99"; x: -0.68; z: -0.05; y: 0.1275; height: 0.050 }
        Marking { material: "engraved"; text: "Carl Walther Waffenfabrik Ulm/Do."; x: -0.19; z: -0.055; y: 0.1275; height: 0.019 }
        Marking { material: "engraved"; text: "9x19"; x: 0.25; z: -0.05; y: 0.1275; height: 0.022 }
        Marking { material: "engraved"; text: "148527"; x: 0.16; z: -0.060; y: -0.1275; height: 0.024 }
        ProofMark { at: "-0.50,-0.1275,-0.035" }
        PistolSights { material: "polymer"; front: -0.95; rear: 0.52; on: 0.114; tall: 0.043 }
        Node { id: springSeat; position: "-0.96,0,-0.145" }
        Toggle { // flush with the slide's top: pressed in, it stops the striker short and lets it down. A moving slide takes it out of reach
            id: decocker
            lockedWhen: !slide.Closed && !slide.Leaving
            position: "0.45,0.08,0.10"; slidesTo: "0.45,0.075,0.062"
            soundToggle: "latchLight"
            Notch { name: "Up"; at: 0 }
            Notch { name: "Pressed"; at: 1; heldOnlyWhen: true }
            Block { material: "polymer"; width: 0.052; middle: 0.074; bevel: 0.016; round: 0.016; corners: [0.31,0.044, 0.50,0.097] }
            Block { material: "engraved"; width: 0.002; middle: 0.0998; bevel: 0; corners: [0.335,0.056, 0.341,0.080]; count: 9; step: "0.0165,0,0" }
            TouchBox { position: "0.425,0,0.085"; size: "0.22,0.26,0.11" } // a thumb reaches over the slide
        }
        SlideStriker { // the trigger draws it right back, too, when it has been let down. Cocked, it looks out of the back plate, red
            id: striker; lug: 0.56; startsCocked: false
            raisedBy: trigger
            loweredWhen: decocker.Pressed
            drawnBackBy: trigger
            Sear { state: Hammer.Cocked; at: 0.075; when: !trigger.trips && !slide.Off && !decocker.Pressed; part: sear; drawnBy: trigger }
            Rod { material: "red"; from: 0.66; to: 0.62; radius: 0.012 }
        }
        Node { Spring { from: 0.175; to: 0.48; radius: 0.028; wire: 0.009; turns: 14; pressedBy: striker } }
        Lathe { material: "polymer"; profile: [0.48,0.03, 0.48,0.042, 0.53,0.042, 0.53,0.03] } // the striker's tube
        FiringPinBlock { at: 0.38; by: trigger.pulled }
        SideExtractor { pivot: "0.2,-0.122,-0.004"; height: 0.032
            Block { material: "red"; width: 0.003; middle: -0.113; bevel: 0; corners: [0.0,-0.018, 0.05,0.010] } // seen as it stands out
        }
    }

    TiltingBarrel { id: barrel; muzzle: -1.03; roof: 0.097; TouchBox { position: "-0.45,0,-0.04"; size: "0.90,0.26,0.14" } }

    RecoilSpring { id: recoil; seatRadius: 0.5; ajar: Stretch.Onward; front: -0.905; rod: "polymer"; turns: 23 }

    PistolMagazine {
        id: magazine
        closesWhen: !magazineCatch.held
        clear: -1.31; lips: "0.36,0,-0.10"; capacity: 15; slope: 0.31; bottom: -1.12
        // floor plate
        Loft { material: "polymer"; widths: [0.298, 0.286]; oval: [0.5]; top: [0.739,-1.094, 0.748,-1.152]; bottom: [0.281,-1.094, 0.271,-1.152] }
        FloorCatch { x: 0.51; z: -1.152 }
    }

    PistolRounds { muzzle: -1.03; keepsRoundWhen: slide.Off }

    GameController {
        PistolSteps {}
        TakeApart {
            Step { name: "magazine out"; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; still: bullet.Unfired } // by hand, not by a shot
            Step { name: "slide off"; shows: [striker, slideLock, slide]; ignores: feed }
            Step { name: "barrel out"; ignores: feed }
        }
        PutTogether {
            Step { name: "barrel in"; ignores: feed }
            Step { name: "slide on"; brings: slide.On; still: bullet.Unfired }
            Step { name: "magazine in"; still: bullet.Unfired }
        }
        SeeThrough { level: 1; glass: [frame, slide]; edges: magazine }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, triggerBar] }
    }
}
