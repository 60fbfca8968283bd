import Armourer

// 856 mm from the compensator (x -2.17) to the butt plate. The bore lies at z 0, the closed bolt's face at x -0.60. The
// actuator with its knob on top carries the bolt; a bronze piece between them lets go only after a little way.
ModelScene {
    cartridge: "45 ACP"
    RootDetail {
        id: receiver
        Node { // milled from one long block with bevelled edges, hollow from below, slotted above for the knob
            id: body; material: "blued"
            Milled { // round above, with a long slope down to the butt; in front it reaches down before the magazine, which drums enter from the side
                section: [0.092,-0.208, 0.1065,-0.192, 0.1090,-0.125, 0.1100,-0.06, 0.1100,0.005, 0.1098,0.068, 0.1085,0.073, 0.0800,0.1015, 0.0740,0.104]
                bevel: 0.0025; cuts: [-0.695,0.1097,0, -0.695,0.1097,1, -0.715,0.092,0]; nose: -0.67; port: [-0.56,-0.005, -0.30]
                outline: [-0.712,-0.190, -0.715,-0.170, -0.715,0.096, -0.707,0.104, 0.775,0.104, 0.815,0.099, 0.850,0.086, 0.885,0.062, 0.915,0.030,
                    0.938,-0.008, 0.950,-0.050, 0.952,-0.105, -0.385,-0.105, -0.385,-0.132, -0.601,-0.132, -0.601,-0.208, -0.690,-0.208]
            }
            Block { material: "engraved"; width: 0.064; bevel: 0; corners: [-0.52,0.09, 0.30,0.1045] } // the knob's slot
            Pin { x: -0.35; z: 0.0; bevel: 0.006; radius: 0.026; from: 0.10; to: 0.117 } // the ejector, screwed in, and the spring that keeps it from turning
            Extrusion { width: 0.008; middle: 0.112; bevel: 0.003; round: 0.012; outline: [-0.34,-0.014, -0.34,0.014, -0.215,0.010, -0.205,0.0, -0.215,-0.010] }
            Marking { text: "THOMPSON SUBMACHINE GUN"; x: 0.40; z: 0.024; y: 0.1108; height: 0.026 }
            Marking { text: "CALIBRE .45 AUTOMATIC CARTRIDGE"; x: 0.40; z: -0.011; y: 0.1108; height: 0.017 }
            Marking { text: "U.S. MODEL OF 1928 A1"; x: 0.40; z: -0.044; y: 0.1108; height: 0.022 }
            Marking { text: "No. S-47823"; x: -0.52; z: 0.024; y: 0.1108; height: 0.022 }
            // the ladder sight on its base: its leaf with the slide lies folded forward between low wings, and leaves a notch for near shots
            Extrusion { bevel: 0.006; outline: [0.52,0.0995, 0.53,0.1235, 0.76,0.1235, 0.78,0.0995] }
            Extrusion { width: 0.012; middle: 0.052; bothSides: true; bevel: 0.003; round: 0.012; outline: [0.6,0.1065, 0.6,0.1665, 0.7,0.1665, 0.75,0.1065] }
            Block { width: 0.012; middle: 0.034; bothSides: true; bevel: 0.002; corners: [0.530,0.126, 0.665,0.142] }
            Block { width: 0.08; bevel: 0.002; corners: [0.518,0.126, 0.540,0.142] }
            Block { width: 0.094; bevel: 0.003; corners: [0.560,0.122, 0.586,0.149] }
            Extrusion { width: 0.026; middle: 0.022; bothSides: true; bevel: 0.003; round: 0.006
                outline: [0.655,0.115, 0.655,0.160, 0.668,0.174, 0.682,0.174, 0.688,0.115] }
        }
        Node {
            id: barrel
            Lathe { bevel: 0.003; profile: [-0.6,0.03, -0.6,0.075, -0.735,0.075, -0.735,0.062, -1.31,0.056, -1.92,0.046, -1.92,0.06, -2.02,0.06, -2.02,0.036] }
            // fins, lower toward the muzzle
            Lathe { bevel: 0.002; profile: [].concat(...Array.from({length: 29}, (_, i) => [0,1, 0,0, 9,0,
                    9,1].map((v, j) => j % 2 ? (v ? 0.058 : 0.093 - 0.0008 * i) : -0.748 - 0.0192 * i - v / 1000))) }
            Lathe { profile: [-2.138,0.036, -2.138,0.060, -2.17,0.060, -2.17,0.036] } // compensator: cut across four times, it blows upward
            Sheet { from: -2.14; to: -2.018; thickness: 0.018
                path: [-0.051,0.008, -0.051,-0.008, -0.0465,-0.022, -0.037,-0.0355, -0.0235,-0.0455, -0.008,-0.0505, 0.008,-0.0505, 0.0235,-0.0455,
                    0.037,-0.0355, 0.0465,-0.022, 0.051,-0.008, 0.051,0.008] }
            Sheet { from: -2.052; to: -2.037; thickness: 0.018
                path: [0.051,0, 0.0465,0.022, 0.037,0.0355, 0.0235,0.0455, 0.008,0.0505, -0.008,0.0505, -0.0235,0.0455, -0.037,0.0355, -0.0465,0.022, -0.051,0]
                count: 3; step: "-0.0325,0,0" }
            Rod { material: "engraved"; bevel: 0; from: -2.0; to: -2.16; radius: 0.042 }
            Extrusion { width: 0.014; bevel: 0.003; outline: [-2.005,0.055, -1.99,0.135, -1.965,0.135, -1.93,0.055] }
        }
        Extrusion { width: 0.08; bevel: 0.006; outline: [-1.32,-0.078, -1.32,-0.054, -0.70,-0.06, -0.70,-0.10, -1.28,-0.10] } // carries the foregrip
        Loft { // grooved for the fingers
            material: "wood"; bevel: 0.03; oval: [0.7, 0.95, 1, 0.95]; widths: [0.13, 0.158, 0.165, 0.16, 0.15]; round: 0.05
            top: [-0.940,-0.067, -0.962,-0.12, -0.970,-0.19, -0.882,-0.54, -0.872,-0.60]
            bottom: [-1.300,-0.067, -1.285,-0.100, -1.212,-0.165, -1.192,-0.215, -1.200,-0.262, -1.160,-0.325, -1.166,-0.372, -1.124,-0.440, -1.130,-0.488,
                -1.085,-0.555, -1.080,-0.60]
        }
        Node { id: port; position: "-0.45,-0.09,0.05"; angles: "40,0,0" } // cases fly along its z axis
    }

    DrawnPart { // a button lets it slide off to the rear
        id: stock
        seatRadius: 0.25; mass: 0.9
        fittedAt: "1.2,0,-0.25"; drawnTo: "1.38,0,-0.25"
        leavesWhen: stockCatch.pressed; fitsWhen: frame.On // it sits on the frame's rear end
        soundFallDown: "fallWood"
        Loft {
            material: "wood"; bevel: 0.006; oval: [0.45, 0.8, 0.85, 0.8]; widths: [0.205, 0.172, 0.178, 0.20, 0.205]
            top: [0.9535,-0.034, 0.985,-0.042, 1.03,-0.062, 1.09,-0.093, 1.16,-0.120, 1.25,-0.138, 1.38,-0.152, 2.092,-0.265]
            bottom: [0.9535,-0.214, 1.02,-0.224, 1.10,-0.246, 1.22,-0.298, 1.36,-0.374, 1.60,-0.515, 1.86,-0.665, 2.092,-0.79]
        }
        Block { width: 0.10; bevel: 0.004; corners: [0.945,-0.190, 1.03,-0.080] } // a steel slide in it goes onto the frame
        ScrewHead { x: 1.20; z: -0.205; wall: 0.088; r: 0.022 } // a bolt keeps the wrist from splitting
        // butt plate, bent over the heel
        Loft { oval: [0.8]; widths: [0.203]; bevel: 0.008; top: [2.088,-0.262, 2.113,-0.272]; bottom: [2.088,-0.792, 2.113,-0.785] }
        Extrusion { width: 0.07; outline: [2.02,-0.262, 2.025,-0.25, 2.095,-0.258, 2.105,-0.28, 2.03,-0.275] }
        Release {
            id: stockCatch; handsTo: stock; lockedWhen: !stock.On
            position: "0.92,0.09,-0.13"; slidesTo: "0.92,0.06,-0.13"
            Pin { x: 0.985; z: -0.135; radius: 0.016; from: 0.05; to: 0.108 }
            TouchBox { position: "1.15,0,-0.20"; size: "0.42,0.26,0.34" } // the whole wrist
        }
    }

    Condition { id: tripped; when: magazine.On && rounds.count < 1 }
    SlidingPart { // grip, trigger group and magazine well; off to the rear once the stock is out of its way, the button pressed and the sear down
        id: frame
        seatRadius: 0.25; mass: 0.8; fittedAt: "0.20,0,-0.25"
        Stretch { name: "Unlatched"; to: "0.32,0,-0.25"; staysWhen: frame.out > 0.3; letGo: Stretch.Home } // hardly drawn, it springs back
        Stretch { // drawn beside a held trigger, it is stopped by magazine or rocker; the trigger itself takes it past them
            to: "1.45,0,-0.25"
            when: trigger.pulled > 0.95 && !tripped && (!trigger.held || (magazine.Off && (selector.Auto || bolt.Off)))
        }
        freeWhen: stock.Off; leavesWhen: frameCatch.pressed; fitsWhen: !actuator.Leaving
        soundHome: "coverOn"
        Node { // a long plate that runs back into the butt
            id: frameBody; material: "nitrided"
            Milled { // a hair narrower than the receiver, with its lower edge planed off
                nose: -10; thickness: 0.02; corners: 0.012; bevel: 0.004; section: [0.078,-0.226, 0.1025,-0.200, 0.105,-0.155, 0.1035,-0.107, 0.1035,0]
                outline: [-0.382,-0.107, 0.952,-0.107, 0.952,-0.206, 0.62,-0.222, -0.34,-0.226, -0.382,-0.222]
            }
            Extrusion { width: 0.15; bevel: 0.002; outline: [-0.380,-0.109, 0.948,-0.109, 0.948,-0.203, 0.62,-0.219, -0.34,-0.222, -0.380,-0.218] }
        }
        GuardBow { width: 0.11; bevel: 0.005; thickness: 0.022; roots: [0.036, 0.036]
            line: [-0.240,-0.215, -0.228,-0.300, -0.170,-0.375, -0.070,-0.408, 0.045,-0.405, 0.140,-0.368, 0.195,-0.295, 0.205,-0.215] }
        Loft { // swept back, plainer than the foregrip
            material: "wood"; bevel: 0.03; oval: [0.7, 0.95, 1, 0.95]; widths: [0.13, 0.16, 0.17, 0.165, 0.155]; round: 0.12
            top: [0.628,-0.217, 0.560,-0.240, 0.516,-0.285, 0.508,-0.35, 0.560,-0.5, 0.620,-0.66, 0.640,-0.73]
            bottom: [0.21,-0.217, 0.262,-0.262, 0.286,-0.330, 0.292,-0.42, 0.318,-0.54, 0.365,-0.66, 0.392,-0.73]
        }
        Pin { x: 0.458; z: -0.47; radius: 0.022; length: 0.168 }
        Release { // it stays in until the frame is off
            id: frameCatch; handsTo: frame
            lockedWhen: stock.On || !frame.On; staysInWhen: frame.Between; soundPressed: "soundUnlock"
            position: "0.74,0.07,-0.19"; slidesTo: "0.74,0.035,-0.19"
            Pin { x: 0.74; z: -0.185; radius: 0.022; from: 0.05; to: 0.112 }
            TouchBox { position: "0.74,0,-0.165"; size: "0.38,0.26,0.14" }
        }
        MagazineCatch { // a long lever on a pivot; its grooved end is bent out for the thumb
            id: magazineCatch; dropsBy: 0.5
            position: "-0.24,0.11,-0.20"; swings: [40,52]
            ForgedLever {
                wall: 0.104; flat: 0.016; high: 0.038; pad: [-0.171, -0.090]; groove: [-0.150, -0.142]; grooves: 4; spacing: 0.0135
                top: [-0.372,-0.176, -0.240,-0.154, -0.212,-0.160, -0.130,-0.186, -0.090,-0.206]
                bottom: [-0.372,-0.200, -0.268,-0.214, -0.240,-0.216, -0.212,-0.220, -0.180,-0.241, -0.140,-0.250, -0.094,-0.250]
            }
            Pin { x: -0.24; z: -0.180; bevel: 0.003; radius: 0.017; from: 0.06; to: 0.130 }
            TouchBox { position: "-0.13,0.11,-0.21"; size: "0.14,0.08,0.12" }
        }
        ThumbLever {
            id: safety
            lockedWhen: !frame.On; homeAngles: "0,40,0"; endAngles: "0,150,0"; fingerWay: "0.2,0,0" // over the top, or straight back
            x: 0.36; z: -0.185; wall: 0.1095; reach: 0.13; deep: 0.04
            Notch { name: "Fire"; at: 0 }
            Notch { name: "Safe"; at: 1; when: safety.Safe || (actuator.FarBack && !trigger.trips) } // the closed bolt lies on the sear, and that in its way
        }
        ThumbLever {
            id: selector
            lockedWhen: !frame.On; homeAngles: "0,40,0"; endAngles: "0,150,0"; fingerWay: "0.2,0,0"
            x: 0.08; z: -0.185; wall: 0.1095; reach: 0.13; deep: 0.04
            Notch { name: "Auto"; at: 0; when: actuator.FarBack || selector.Auto } // the rocker is free only with the actuator back
            Notch { name: "Single"; at: 1; when: actuator.FarBack || selector.Single }
        }
        component Word: Marking { material: "steel"; z: -0.145; y: 0.1050; height: 0.018 }
        Word { text: "FIRE"; x: 0.285 }
        Word { text: "SAFE"; x: 0.424 }
        Word { text: "FULL AUTO"; x: 0.006 }
        Word { text: "SINGLE"; x: 0.158 }
        BentTrigger {
            id: trigger
            handsTo: frame; handsWhen: trigger.pulled > 0.95 && frame.Between // drawn on, it takes the frame along
            blockedWhen: safety.Safe
            // by the rocker, which the passing actuator tilts: one shot a pull; or by the trip
            disconnectsWhen: (selector.Single && !actuator.FarBack) || tripped
            x: 0.04; z: -0.16; tip: -0.383; width: 0.06
        }
        DrivenPlate { // it stands in the notch below the bolt
            id: sear; by: trigger.onSear || (frame.On && actuator.On && !actuator.FarBack); at: "0.20,0,-0.15"; swings: [30,17]
            width: 0.08; bevel: 0.004; round: 0; outline: [0.03,-0.16, 0.03,-0.055, 0.06,-0.055, 0.075,-0.12, 0.10,-0.14, 0.24,-0.145, 0.24,-0.165, 0.05,-0.165]
        }
        // between trigger and sear
        DrivenPlate { id: searLever; by: trigger.onSear; at: "0.14,0,-0.19"; swings: [30,22]; width: 0.05
            outline: [0.06,-0.205, 0.06,-0.19, 0.14,-0.178, 0.235,-0.168, 0.24,-0.182, 0.14,-0.205] }
        DrivenPlate { // once it has risen it keeps the trigger from the sear, until that is let go
            id: disconnector; by: !trigger.connected && trigger.held; at: "0.1,0.045,-0.18"; swings: [30,38]
            width: 0.025; outline: [0.04,-0.20, 0.04,-0.165, 0.17,-0.155, 0.17,-0.19]
        }
        Driven { // for single shots the selector's eccentric lifts the rocker into the actuator's way
            by: selector.Single
            position: "0.16,0,-0.13"; slidesTo: "0.16,0,-0.115"
            DrivenPlate { id: rocker; by: actuator.back; led: [0.55,0, 0.65,1, 0.75,0]; when: selector.Single; at: "0.16,-0.045,-0.13"; swings: [30,44]
                corners: [0.12,-0.145, 0.20,-0.115] }
        }
        // detents behind the axles of safety and selector
        DrivenRod { id: safetyDetent; by: safety.notchesTurned; led: [0,0, 0.5,1, 1,0]; at: "0.39,0.088,-0.185"; slidesBy: "0.015,0,0"; bevel: 0.002
            profile: [0.386,0, 0.39,0.007, 0.415,0.007, 0.415,0] }
        Spring { from: 0.415; to: 0.47; axis: -0.185; middle: 0.088; radius: 0.007; wire: 0.003; turns: 7; pressedBy: safetyDetent }
        DrivenRod { id: selectorDetent; by: selector.notchesTurned; led: [0,0, 0.5,1, 1,0]; at: "0.11,0.088,-0.185"; slidesBy: "0.015,0,0"; bevel: 0.002
            profile: [0.106,0, 0.11,0.007, 0.135,0.007, 0.135,0] }
        Spring { from: 0.135; to: 0.19; axis: -0.185; middle: 0.088; radius: 0.007; wire: 0.003; turns: 7; pressedBy: selectorDetent }
        // the trip lets the actuator stay back on an empty magazine
        DrivenPlate { id: trip; by: tripped; at: "-0.1,0,-0.16"; swings: [30,36]
            outline: [-0.33,-0.165, -0.33,-0.14, -0.04,-0.15, -0.04,-0.175] }
    }

    Magazine {
        id: magazine
        fittedTo: frame
        seatRadius: 0.25; mass: 0.3
        fittedAt: "-0.51,0,-0.3"
        Stretch { to: "-0.51,0,-0.47"; staysWhen: magazine.out > 0.2; letGo: Stretch.Home } // hardly drawn, it springs back
        givesWay: 0.07; latches: magazineCatch; fitsWhen: drum.Off && frame.On
        sounds: "steelMagazine"
        MagazineBox { wide: 0.13; ribs: []; plate: 0.018; back: [-0.41,-0.11, -0.41,-0.812]; front: [-0.595,-0.11, -0.595,-0.812] }
        // holes to count the rounds
        Pressed { y: 0.065; bothSides: true; line: [-0.545,-0.42]; width: 0.022; out: -0.01; soft: 0.004; material: "engraved"; count: 5; step: "0,0,-0.082" }
        Block { width: 0.04; bevel: 0.006; corners: [-0.415,-0.805, -0.394,-0.14] } // the rib on which it slides
        Extrusion { width: 0.012; middle: 0.055; bothSides: true; bevel: 0.003; outline: [-0.59,-0.115, -0.575,-0.07, -0.415,-0.07, -0.41,-0.115] }
        stack: RoundStack {
            id: rounds
            position: "-0.42,0,-0.085"
            capacity: 20; pitch: 0.034; side: 0.0250; room: 1
            follower: Piece { position: "-0.42,0,-0.085"; Block { material: "steel"; width: 0.10; corners: [-0.59,-0.103, -0.415,-0.085] } }
            coil: Component { MagazineCoil { from: -0.02; to: -0.18; wide: 0.08 } }
        }
    }
    Condition { id: wellFree; when: actuator.FarBack || bolt.Off } // the bolt stands in the drum's way
    Magazine { // pushed into the well from the side
        id: drum
        accessory: true
        tableAngles: "0,0,270"; handAngles: "0,0,270"; mass: 0.9
        fittedAt: "-0.51,0,-0.53"; turnsOnLeft: "0,0,0"
        Stretch { name: "Unlatched"; to: "-0.51,0.05,-0.53"; byItself: true; time: 0.04 }
        Stretch { to: "-0.51,0.45,-0.53"; when: wellFree; byItself: true }
        fitsWhen: magazine.Off && wellFree
        soundHome: "drumIn"; soundUnlock: "magazineOutSteel"
        Lathe { axis: -0.53; profile: [-0.64,0, -0.64,0.34, -0.625,0.36, -0.395,0.36, -0.38,0.34, -0.38,0] }
        Lathe { axis: -0.53; profile: [-0.642,0.20, -0.655,0.19, -0.655,0.05, -0.642,0.04] }
        Block { width: 0.14; bevel: 0.01; corners: [-0.635,-0.24, -0.385,-0.11] }
        Extrusion { width: 0.05; bevel: 0.008; round: 0.02; outline: [-0.685,-0.66, -0.685,-0.40, -0.65,-0.42, -0.65,-0.64] } // the winding key
        Piece { id: rotor; position: "-0.51,0,-0.53"; Rod { material: "steel"; axis: -0.53; from: -0.62; to: -0.40; radius: 0.08 } }
        Piece { id: pusher; position: "-0.51,0,-0.53"; Block { material: "steel"; width: 0.03; corners: [-0.61,-0.45, -0.41,-0.25] } }
        Piece { id: guide; position: "-0.51,0,-0.53"; Block { material: "steel"; width: 0.02; corners: [-0.61,-0.24, -0.41,-0.19] } }
        stack: DrumStack {
            position: "-0.415,0,-0.085"
            capacity: 50; pitch: 0.0625; outer: 0.32; inner: 0.25; middle: 0.445
        }
    }

    component Ahead: WayHint { along: stroke; when: drum.held && magazine.Off && actuator.Closed } // the bolt bars the drum's way
    Ahead { id: barsDrum; of: actuator }
    Ahead { of: bolt }
    Ahead { of: lockPiece }
    OpenBolt {
        id: actuator
        lockedWhen: bolt.Sliding || lockPiece.Sliding
        tableAngles: "270,0,0"; mass: 0.25
        stroke: Way { id: stroke; from: "-0.35,0,0"; to: "0.20,0,0" }
        rate: 700; firesAtSpeed: 0; fires: shots.feed
        sprungWhen: spring.On || lockPiece.Sliding // which leads it home
        Catch { at: 0.13; when: frame.On && bolt.On && !trigger.trips } // the sear, in the bolt's notch
        RearStop { at: -0.30; when: spring.Tilted || spring.Sliding } // it hangs in the way
        fittedAt: "0.20,0,0"; Stretch { to: "0.20,0,-0.30"; letGo: Stretch.Onward }
        freeWhen: frame.Off && spring.Off && bolt.Off && lockPiece.Off; fitsWhen: frame.Off; pushedHomeWhen: actuator.Leaving && actuator.out < 0.5
        Block { width: 0.055; bevel: 0.008; corners: [-0.52,0.06, 0.05,0.093] }
        Block { width: 0.055; bevel: 0.006; corners: [-0.39,0.088, -0.31,0.133] }
        Extrusion { // a round knob, cut through: one aims through its notch
            width: 0.046; middle: 0.035; bothSides: true; bevel: 0.010; round: 0.010
            outline: [-0.388,0.112, -0.395,0.122, -0.397,0.134, -0.393,0.147, -0.385,0.157, -0.374,0.164, -0.362,0.167, -0.35,0.168, -0.338,0.167, -0.326,0.164,
                -0.315,0.157, -0.307,0.147, -0.303,0.134, -0.305,0.122, -0.312,0.112]
        }
    }
    BoltInCarrier { // hangs below the actuator
        id: bolt; material: "steel"
        led: [0,0, 0.087,1]
        fittedTo: actuator
        tableAngles: "90,0,0"; mass: 0.5
        fittedAt: "-0.30,0,0.0"; seatRadius: 0.4 // wherever the actuator may carry it
        Stretch { name: "Unlocked"; to: "-0.285,0,0"; byItself: true; time: 0.05 }
        Stretch { to: "-0.285,0,-0.40"; letGo: Stretch.Nearer }
        lockedWhen: !bolt.Off && (!frame.Off || !spring.Off)
        // only at the rear does it clear the locking piece; a finger that draws it forward from there moves the actuator again
        handsTo: actuator; handsWhen: (bolt.On && !actuator.FarBack) || (bolt.Unlocked && bolt.drawnHome && bolt.heldFor > 0.05)
        fitsWhen: frame.Off && actuator.FarBack; pushedHomeWhen: !frame.Off
        Block { width: 0.11; bevel: 0.004; corners: [-0.598,-0.045, 0.018,0.040] }
        Block { width: 0.11; bevel: 0.004; corners: [0.0,-0.045, 0.098,0.010] }
        // in its flanks the slanted grooves of the locking piece, below the sear's notch
        Extrusion { width: 0.020; middle: 0.060; bothSides: true; bevel: 0.006; outline: [-0.60,-0.075, -0.60,0.055, -0.327,0.055, -0.363,-0.055,
                -0.303,-0.055, -0.267,0.055, 0.02,0.055, 0.02,0.02, 0.10,0.02, 0.10,-0.075, -0.42,-0.075, -0.42,-0.045, -0.50,-0.045, -0.50,-0.075] }
        Block { width: 0.05; bevel: 0.004; corners: [-0.595,-0.09, -0.51,-0.03] }
        DrivenRod { id: firingPin; by: actuator.back; led: [0,1, 0.03,0]; at: "-0.58,0,0"; slidesBy: "-0.014,0,0"; bevel: 0.002
            profile: [-0.594,0, -0.590,0.006, -0.55,0.006, -0.55,0.014, -0.465,0.014, -0.465,0] }
        // the hammer strikes as the bolt closes
        DrivenPlate { id: hammer; by: actuator.back; led: [0,1, 0.04,0]; at: "-0.45,0,-0.05"; swings: [40,20]; material: ""; width: 0.04
            corners: [-0.47,-0.065, -0.43,0.03] }
        TopExtractor { id: extractor; pivot: "-0.45,0,0.03"; face: -0.60; swings: [0,4] }
    }
    Condition { id: reachable; when: frame.Off && actuator.back < 0.087 }
    BoltInCarrier { // a bronze H that climbs out of slanted grooves before it lets the bolt go
        id: lockPiece; material: "brass"
        led: [0,0, 0.087,1]
        fittedTo: actuator
        tableAngles: "90,0,0"; mass: 0.08
        fittedAt: "-0.30,0,0.02"
        Stretch { name: "Lifted"; to: "-0.285,0,0.028"; byItself: true; time: 0.05; fingerWay: "-0.1,0,0" } // back is home, to a finger
        Stretch { to: "-0.285,0,-0.35"; letGo: Stretch.Nearer }
        lockedWhen: !lockPiece.Off && (!frame.Off || !bolt.Off)
        // it climbs out of its grooves in front; a finger that draws it back from there moves the actuator
        handsTo: actuator; handsWhen: (lockPiece.On && actuator.back > 0.087) || (lockPiece.Lifted && lockPiece.drawnHome && lockPiece.heldFor > 0.05)
        fitsWhen: bolt.Off && reachable; pushedHomeWhen: !frame.Off
        Extrusion { width: 0.03; middle: 0.078; bothSides: true; bevel: 0.004; outline: [-0.36,-0.06, -0.32,0.06, -0.27,0.06, -0.31,-0.06] }
        Extrusion { width: 0.15; bevel: 0.004; outline: [-0.345,-0.01, -0.335,0.02, -0.285,0.02, -0.295,-0.01] }
    }
    SlidingPart { // behind the actuator
        id: spring; material: "steel"
        mass: 0.06; fittedAt: "0.60,0,0.055"
        Stretch { name: "Tilted"; to: "0.60,0,-0.06"; turnsTo: "0,12,0"; letGo: Stretch.Onward } // its rear end first
        Stretch { to: "0.72,0,-0.38"; letGo: Stretch.Onward }
        freeWhen: reachable; fitsWhen: actuator.On; pushedHomeWhen: !frame.Off || (spring.Tilted && spring.out < 0.5) // the frame lifts it; hardly tilted, it slides back
        soundHome: "springIn"; soundOut: "springOut"
        Rod { axis: 0.055; from: 0.30; to: 0.78; radius: 0.012 }
        Rod { axis: 0.055; from: 0.76; to: 0.80; radius: 0.045 }
        Coil { follows: actuator; followsWhen: spring.On; from: 0.05; to: 0.76; pressedTo: 0.66; axis: 0.055; radius: 0.028; wire: 0.01; turns: 26 }
    }

    SubmachineRounds {
        id: shots
        face: -0.60; muzzle: -2.17; muzzleSpeed: 300; flash: 0.8; box: "1.5,-0.07,-1.3"
        risesEarly: true; reachesRoundsWhen: frame.On; feed.stack: rounds; feed.lips: "-0.415,0,-0.085"; ejectsAt: -0.28
    }

    GameController {
        id: gun
        assembledWhen: magazine.On || drum.On
        TakeApart {
            Step { brings: magazine.Off }
            Step { name: "chamber checked"; brings: frame.On; reaches: actuator.FarBack; shows: actuator }
            Step { brings: stock.Off }
            Step { brings: frame.Off; shows: [frameCatch, trigger, frame] }
            Step { brings: spring.Off }
            Step { brings: bolt.Off; shows: [actuator, bolt] }
            Step { brings: lockPiece.Off; shows: [actuator, lockPiece] }
            Step { brings: actuator.Off }
        }
        PutTogether {
            Step { brings: actuator.On }
            Step { brings: lockPiece.On; shows: [actuator, lockPiece] }
            Step { brings: bolt.On; shows: [actuator, bolt] }
            Step { brings: spring.On; shows: [actuator, spring] }
            Step { brings: frame.On }
            Step { brings: stock.On }
            Step { brings: magazine.On }
        }
        SeeThrough { when: !gun.firing && stock.Off; glass: body } // what comes out next
        SeeThrough { level: 1; glass: [receiver, body, drum, magazine]; edges: [stock, frame, frameBody, magazineCatch] }
        SeeThrough { level: 2; glass: magazineCatch; edges: [barrel, bolt, safety, selector] }
    }
}
