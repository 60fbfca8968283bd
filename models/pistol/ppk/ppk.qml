import Armourer

// 155 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -0.84. The grip leans back by 0.22 for each unit down.
ModelScene {
    cartridge: "32 ACP"; mmPerUnit: 100
    PistolFrame {
        id: frame; material: "rustblue"; position: "0.2,0,0.4"
        Moulded { // milled from one forging, down to the front strap
            round: 0.04
            outline: [
                -0.672,-0.128, 0.560,-0.128, 0.686,-0.129, 0.690,-0.195, 0.612,-0.234, 0.52,-0.32, 0.30,-0.32, 0.262,-0.38, 0.316,-0.62, 0.366,-0.840,
                0.218,-0.840, 0.168,-0.62, 0.116,-0.38, 0.104,-0.31, 0.092,-0.268, 0.068,-0.241, 0.032,-0.227, -0.03,-0.221, -0.20,-0.220, -0.33,-0.214,
                -0.44,-0.202, -0.54,-0.179, -0.62,-0.152, -0.680,-0.130]
            fields: [
                { y: [0.0895, 0.095, 0.094, 0.094, 0.094, 0.094], edge: 0.008 },
                { y: 0.094, edge: 0.046, soft: 0.140, outline: [0.040,-0.420, 0.100,-0.730, 0.300,-0.730, 0.235,-0.420] } ] // round in front
        }
        // the barrel stands fast in it
        Lathe { id: barrel; material: "steel"; profile: [-0.858,0.036, -0.858,0.050, -0.852,0.057, -0.015,0.057, -0.015,0.045] }
        BarrelSeat { foot: -0.128; r: 0.072 }
        Ejector { tip: "0.35,-0.035" }
        Pin { x: 0.55; z: -0.175; profile: [-0.099,0, -0.098,0.014, 0.098,0.014, 0.098,0] }
        Marking { text: "215417 K"; x: 0.32; z: -0.174; y: 0.0968; height: 0.016 }
        Node {
            id: grips; material: "bakelite"
            Loft { // of one piece, round the back
                widths: [0.215, 0.244, 0.264, 0.268, 0.260, 0.244]; oval: [0.5, 0.62, 0.62]
                top: [0.662,-0.190, 0.646,-0.214, 0.616,-0.237, 0.591,-0.263, 0.572,-0.300, 0.561,-0.345, 0.558,-0.410,
                    0.564,-0.480, 0.577,-0.560, 0.590,-0.640, 0.600,-0.730, 0.604,-0.808, 0.597,-0.840]
                bottom: [0.128,-0.190, 0.148,-0.380, 0.201,-0.620, 0.251,-0.840]
                // its upper edge follows the frame
                holes: [0.000,-0.300, 0.100,-0.292, 0.122,-0.282, 0.165,-0.245, 0.187,-0.238, 0.215,-0.234, 0.72,-0.226, 0.72,-0.15, 0.0,-0.15]
            }
            Pressed {
                checkered: true; y: 0.13; bothSides: true; round: 0.03; out: 0.004
                outline: [0.178,-0.262, 0.500,-0.256, 0.482,-0.340, 0.490,-0.430, 0.514,-0.560, 0.533,-0.670, 0.543,-0.812, 0.284,-0.812, 0.212,-0.470]
            }
            component Banner: Pressed { // the maker's, waving
                property real rim: 0
                y: 0.13; bothSides: true; round: 0.010
                readonly property list<real> edge: [-0.134,0.014, -0.100,0.026, -0.060,0.031, -0.020,0.027, 0.020,0.017, 0.060,0.012, 0.100,0.016, 0.134,0.028,
                    0.120,0.000, 0.134,-0.028, 0.100,-0.038, 0.060,-0.042, 0.020,-0.037, -0.020,-0.027, -0.060,-0.023, -0.100,-0.028, -0.134,-0.040,
                    -0.120,-0.013]
                readonly property list<real> at: edge.map((v, i) => i % 2 ? -0.347 + v - Math.sign(v + 0.006) * rim : 0.343 + v * (0.95 - 9 * rim))
            }
            Banner { out: 0.006; soft: 0.004; outline: at }
            Banner { out: 0.012; soft: 0.003; rim: 0.004; width: 0.006; line: at.concat(at.slice(0, 2)) }
            Marking { text: "WALTHER"; x: 0.343; z: -0.352; y: 0.1400; height: 0.026; material: "rubber" }
            PanelScrew { at: "0.385,-0.57"; out: 0.146; r: 0.025 }
        }

        MagazineCatch {
            id: magazineCatch; material: "rustblue"; dropsBy: 0.25
            position: "0.115,0.1,-0.212"; slidesTo: "0.115,0.075,-0.212"
            Pin { x: 0.115; z: -0.206; profile: [-0.10,0, -0.10,0.018, 0.06,0.018, 0.06,0.036, 0.134,0.036, 0.134,0] }
            Pin { checkered: true; x: 0.115; z: -0.206; bevel: 0.003; radius: 0.029; from: 0.10; to: 0.137 }
        }
        Toggle { // keeps the slide from going back too far. Drawn down and aside it lets it off
            id: guard; material: "rustblue"
            lockedWhen: slide.fliesBack; freeWhen: guard.Open || !slide.caught // the open slide stands above it
            position: "0.13,0,-0.40"; clicksAt: 0.95
            soundToggle: "latchHeavy"
            Notch { name: "Closed"; at: 60; when: !slide.Leaving }
            Notch { name: "Open"; at: 45 }
            GuardBow { width: 0.124; thickness: 0.034; roots: [0.200, 0.044]; bevel: 0.005
                line: [-0.355,-0.170, -0.354,-0.226, -0.354,-0.268, -0.342,-0.315, -0.312,-0.366, -0.262,-0.406, -0.190,-0.431, -0.103,-0.439, -0.011,-0.430,
                    0.078,-0.410, 0.162,-0.384] }
            // holds it in either place
            DrivenRod { id: guardPlunger; by: guard.Open; at: "0.1,0,-0.392"; slidesBy: "0.02,0,0.005"
                profile: [0.11,0, 0.11,0.014, 0.18,0.014, 0.195,0.007, 0.195,0] }
        }
        Trigger {
            id: trigger; material: "rustblue"
            position: "-0.01,0,-0.12"; swings: [70,51]; blockedFraction: 0.11; pushedFraction: 0.47
            pullsFromThere: true; pushedBack: hammer.Cocked || letDown // a cocked hammer takes up half its way
            blockedWhen: safety.Safe && slide.Closed && !letDown; disconnectsWhen: letDown || (!slide.Closed && !slide.Off)
            TriggerBlade { root: "-0.023,-0.15"; tip: "-0.086,-0.350"; thickness: "0.108,0.046"; bend: 0.040; widths: [0.070]; bevel: 0.004 }
        }
        Driven { // an open slide presses the trigger bar down, off the sear, until the trigger has been let go
            id: disconnector
            by: !trigger.connected
            position: "0.02,0,-0.20"; swings: [40,42]
            // the trigger bar, with the cocking lever at its end
            DrivenPlate { id: triggerBar; by: trigger.pulled; at: "0,-0.078,-0.2"; slidesBy: "0.06,0,0.01"; width: 0.014
                outline: [0.02,-0.215, 0.02,-0.185, 0.38,-0.19, 0.46,-0.15, 0.48,-0.18, 0.40,-0.22] }
        }
        BoltCatchPlate { // inside, without a lever: the slide must be drawn back to let it go
            id: stopLever; touchable: false; underCarrier: 0.2; at: "0.10,0,-0.17"; swings: [40,32]
            material: "steel"; width: 0.014; middle: 0.072; bevel: 0.003; round: 0.01
            outline: [0.08,-0.19, 0.08,-0.155, 0.38,-0.15, 0.40,-0.125, 0.42,-0.125, 0.42,-0.175]
        }
        RidingSear {
            id: sear; at: "0.48,0,-0.215"; swings: [27,40]
            outline: [0.440,-0.220, 0.450,-0.190, 0.507,-0.179, 0.529,-0.187, 0.505,-0.225, 0.470,-0.240]
        }
        DrivenPlate { // stands before the hammer until the sear has been drawn right up
            id: hammerStop; by: trigger.pulled || hammer.Fallen || hammer.Safe; led: [0.75,0, 0.95,1]; at: "0.5,0.04,-0.13"; slidesBy: "0,0,0.025"
            outline: [0.475,-0.19, 0.475,-0.11, 0.53,-0.11, 0.53,-0.135, 0.50,-0.14, 0.50,-0.19]
        }
        Condition { id: letDown; when: safety.Safe && slide.Closed && (hammer.Cocked || hammer.Safe) } // by the safety, which then keeps the sear off it
        PistolHammer {
            id: hammer; material: "rustblue"
            lockedWhen: slide.Leaving; blocked: safety.Safe && slide.Closed && !letDown
            axle: "0.55,0,-0.175"
            loweredWhen: safety.Safe
            Sear { state: Hammer.Notched; at: 41.8; when: safety.Safe; lifts: true; sound: "" } // short of the firing pin
            Sear { state: Hammer.Safe; at: 41.85; when: letDown; sound: "" }
            Sear { state: Hammer.HalfCocked; at: 43; when: !trigger.trips && !letDown; part: sear; sound: "" }
            Sear { state: Hammer.Cocked; at: 85; when: !trigger.trips && (safety.Fire || !slide.Closed) }
            // a ring for the thumb
            Extrusion { width: 0.07; bevel: 0.004
                outline: [0.525,-0.20, 0.545,-0.11, 0.553,-0.030, 0.562,-0.004, 0.580,0.020, 0.589,0.031, 0.600,0.039, 0.614,0.043, 0.628,0.044, 0.641,0.040,
                    0.653,0.033, 0.662,0.022, 0.668,0.010, 0.670,-0.004, 0.668,-0.018, 0.662,-0.030, 0.653,-0.041, 0.628,-0.085, 0.612,-0.20]
                slots: [0.622,-0.004, 0.622,-0.004, 0.042] }
            DrivenPlate { // by it a pull raises the hammer. Let go, the trigger slips past
                id: hook; by: trigger.pulled; led: [0.15,0, 0.75,1, 1,0]; at: "0.54,0.03,-0.13"; swings: [40,60]
                width: 0.016; outline: [0.515,-0.205, 0.522,-0.125, 0.55,-0.12, 0.55,-0.145, 0.535,-0.21]
            }
        }
        StrutSpring { id: strutSpring; at: "0.50,0,-0.40"; leans: 83; length: 0.36; radius: 0.026 }
    }

    BarrelSpring { id: recoil; front: -1.0; pressed: -0.36; radius: 0.07; turns: 15; pushedHomeWhen: slide.held } // by what goes on over it

    GuardedSlide {
        id: slide; material: "rustblue"
        away: "-1.1,0,0.1"; ahead.letGo: Stretch.Onward; ahead.staysWhen: !recoil.On || slide.out > 0.53 // as far as its spring pushes it
        ahead.returnsWhen: guard.Open || slide.out > 0.1 // its rear goes down behind an open guard only
        SlideRails { from: -0.60; to: 0.60; low: -0.127; half: 0.0945 }
        Milled { // slim, with a round top that stands back behind the flat sides
            section: [0.0945,-0.127, 0.0975,-0.100, 0.0995,-0.073, 0.1005,-0.046, 0.1005,-0.014, 0.0990,0.018, 0.0927,0.0223, 0.0897,0.0315, 0.0858,0.0403,
                0.0810,0.0488, 0.0753,0.0566, 0.0687,0.0639, 0.0614,0.0705, 0.0534,0.0763, 0.0448,0.0812, 0.0358,0.0853, 0.0263,0.0884, 0.0166,0.0906,
                0.0067,0.0918, 0,0.092]; round: 0.002; thickness: 0.024
            outline: [-0.846,0.092, 0.492,0.092, 0.512,0.090, 0.530,0.083, 0.542,0.071, 0.548,0.054, 0.550,0.03, 0.555,0.0, 0.572,-0.030, 0.592,-0.065,
                0.602,-0.10, 0.604,-0.127, -0.685,-0.127, -0.765,-0.106, -0.836,-0.083, -0.846,-0.072]; corners: 0.006
            port: [-0.215,-0.03, -0.01]; cuts: [].concat(...Array.from({length: 8}, (_, i) => { // its nose is rounded off
                const turn = 0.1 * (i + 1), x = -0.822 - 0.030 * Math.sin(turn), y = 0.070 + 0.030 * Math.cos(turn)
                return [x,y,0, x,y,1, x - 0.05 * Math.cos(turn),y - 0.05 * Math.sin(turn),0]
            }))
            grooves: [].concat(...Array.from({length: 22}, (_, i) => [0.235 + 0.0145 * i,-0.108, 0.235 + 0.0145 * i,0.025, 0.0105])); depth: 0.005
        }
        Lathe { profile: [-0.848,0.059, -0.848,0.072, -0.844,0.078, -0.79,0.078, -0.79,0.059] } // its flat nose runs on the barrel
        // closed below, as far as it does not meet the barrel's foot
        Extrusion { width: 0.176; bevel: 0.004
            outline: [-0.843,-0.074, -0.836,-0.082, -0.765,-0.105, -0.69,-0.125, -0.62,-0.125, -0.62,-0.108, -0.68,-0.108, -0.775,-0.084, -0.79,-0.062,
                -0.843,-0.062] }
        Block { material: "steel"; width: 0.13; bevel: 0.004; corners: [0,-0.065, 0.53,0.066] } // breech
        Marking { text: "Waffenfabrik Walther Zella-Mehlis (Thür.)"; x: -0.36; z: 0.0; y: 0.1005; height: 0.016 }
        Marking { text: "Walther's Patent Cal. 7,65 m/m  Mod. PPK"; x: -0.36; z: -0.04; y: 0.1005; height: 0.016 }
        ProofMark { at: "-0.33,-0.1005,-0.010"; tall: 0.045 }
        ProofMark { at: "0.14,-0.1005,-0.045"; tall: 0.045 }
        // sights
        Extrusion { material: "nitrided"; width: 0.02; bevel: 0.0015; round: 0.02; outline: [-0.785,0.088, -0.76,0.11, -0.732,0.115, -0.71,0.11, -0.70,0.088] }
        Extrusion { material: "nitrided"; width: 0.09; bevel: 0.006; round: 0.008; outline: [0.375,0.088, 0.390,0.104, 0.422,0.115, 0.452,0.115, 0.457,0.088] }
        // looks out above the hammer while a round is in the chamber
        DrivenRod { id: chamberPin; by: feed.Chambered; at: "0.5,0,0.055"; slidesBy: "0.035,0,0"; profile: [0.02,0, 0.02,0.008, 0.525,0.008, 0.533,0.004, 0.533,0] }
        Node { id: springSeat; position: "-0.80,0,0" }
        Pin { material: "red"; x: 0.385; z: -0.040; radius: 0.010; from: 0.094; to: 0.1024 } // bared when it is ready to fire
        Toggle { // turned down it lets the hammer down, and locks it
            id: safety; material: "rustblue"
            lockedWhen: !slide.Closed
            position: "0.47,0,0.01"
            Notch { name: "Fire"; at: 65 }
            Notch { name: "Safe"; at: 35 }
            TouchBox { position: "0.35,0.14,0.01"; size: "0.13,0.07,0.10" } // only its thumbpiece: the slide is drawn by the grooves around it
            Pin { x: 0.47; z: 0.01; radius: 0.022; from: -0.104; to: 0.119 }
            ForgedLever { // hub, arm and thumbpiece are one forging
                wall: 0.100; flat: 0.012; high: 0.031; pad: [0.382, 0.304]
                top: [0.507,0.018, 0.498,0.036, 0.472,0.047, 0.446,0.046, 0.405,0.039, 0.365,0.044, 0.322,0.043, 0.304,0.030]
                bottom: [0.507,0.002, 0.498,-0.016, 0.472,-0.027, 0.446,-0.026, 0.405,-0.019, 0.365,-0.024, 0.322,-0.023, 0.304,-0.010]
                groove: [0.318, 0.318]; grooves: 4; spacing: 0.0125
            }
        }
        LeverPlunger { lever: safety.notchesTurned; at: "0.498,-0.04,0.01"; tail: 0.55 }
        DrivenPlate { // the safety turns it against the sear: the hammer falls, and strikes nothing
            id: hammerRelease; by: safety.Safe; at: "0.49,0.05,-0.03"; swings: [40,62]
            width: 0.018; outline: [0.475,-0.02, 0.505,-0.02, 0.505,-0.09, 0.475,-0.12]
        }
        Driven { // on safe its axle takes the firing pin out of the hammer's reach
            id: pinLock
            by: safety.Safe
            position: "0.56,0,0"; slidesTo: "0.547,0,0"
            FiringPin {
                id: firingPin; when: !slide.Off; at: "0.56,0,0"; slidesBy: "-0.015,0,0"
                profile: [0.55,0, 0.55,0.014, 0.44,0.014, 0.44,0.02, 0.40,0.02, 0.40,0.012, 0.275,0.012, 0.275,0.025, 0.255,0.025, 0.255,0.012, 0.08,0.012,
                    0.06,0.006, 0.012,0.006, 0.012,0]
                Spring { from: 0.085; to: 0.255; radius: 0.021; wire: 0.007; turns: 9 }
            }
        }
        SideExtractor { pivot: "0.15,-0.097,0"; slideAngles: "0,90,0" }
        TouchBox { position: "0.48,0.14,-0.01"; size: "0.12,0.09,0.24" }
        TouchBox { position: "0.36,0.14,-0.085"; size: "0.30,0.09,0.09" }
    }

    PistolMagazine {
        id: magazine
        single: true; slot: 0.07; wide: 0.12; length: 0.25
        lips: "0.345,0,-0.10"; capacity: 7; pitch: 0.087; skirt: 0.05; slope: 0.22; bottom: -0.847; dropsIn: true
        // its floor plate, drawn out for the little finger
        Loft {
            material: "bakelite"; widths: [0.19, 0.226, 0.240, 0.246, 0.246, 0.246]; oval: [0.5, 0.4]; round: 0.03; bevel: 0.007
            top: [0.098,-0.899, 0.101,-0.890, 0.108,-0.884, 0.120,-0.882, 0.168,-0.879, 0.205,-0.866, 0.236,-0.841, 0.600,-0.841]
            bottom: [0.098,-0.907, 0.102,-0.917, 0.112,-0.924, 0.130,-0.926, 0.210,-0.922, 0.600,-0.877]
        }
    }

    PistolRounds {
        muzzle: -0.84; reachesRoundsWhen: slide.On; muzzleSpeed: 300; flash: 0.6
        ramp: "0.235,0,-0.065"; ejectsAt: 0.29; rampAngle: "0,11,0"
    }

    GameController {
        TakeApart {
            still: bullet.Unfired
            Step { brings: magazine.Off; ignores: guard }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: slide }
            Step { name: "slide and spring off"; brings: slide.Off && recoil.Off && guard.Closed; still: feed.Empty; shows: [guard, slide, recoil] }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: recoil.On && slide.On; ignores: guard; shows: [recoil, guard, slide] }
            Step { brings: guard.Closed && slide.On && recoil.On; shows: guard }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, grips, slide] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, safety] }
    }
}
