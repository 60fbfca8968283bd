import Armourer

// 206 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -1.2. The slide runs inside the frame's rails. The grip leans back by 0.25 for each unit down.
ModelScene {
    cartridge: "9x19"; mmPerUnit: 100; material: "nitrided"
    PistolFrame {
        id: frame
        Moulded { // milled from one forging, whose upper edges hold the slide: round below, with a strap for a trigger guard and a long tail over the hand
            whole: true; hollow: -0.200; thickness: 0.0216; round: 0.04
            holes: [-0.272,-0.2175, -0.318,-0.240, -0.345,-0.290, -0.352,-0.350, -0.338,-0.410, -0.300,-0.464, -0.246,-0.501, -0.176,-0.521, -0.096,-0.524,
                -0.010,-0.511, 0.058,-0.486, 0.100,-0.448, 0.110,-0.410, 0.104,-0.345, 0.084,-0.270, 0.058,-0.2175]
            outline: [
                -0.972,-0.075, 0.700,-0.075, 0.768,-0.077, 0.822,-0.083, 0.850,-0.097, 0.860,-0.120, 0.853,-0.146, 0.818,-0.176, 0.760,-0.214, 0.708,-0.260,
                0.674,-0.312, 0.654,-0.370, 0.646,-0.432, 0.647,-0.495, 0.659,-0.570, 0.683,-0.672, 0.708,-0.770, 0.724,-0.860, 0.732,-0.950, 0.737,-1.050,
                0.742,-1.135, 0.735,-1.159, 0.718,-1.170,
                0.285,-1.170, 0.240,-1.020, 0.140,-0.560, 0.124,-0.512, 0.108,-0.497,
                0.070,-0.524, 0.006,-0.548, -0.090,-0.562, -0.182,-0.558, -0.266,-0.534, -0.332,-0.490, -0.376,-0.428, -0.395,-0.350, -0.410,-0.290,
                -0.440,-0.244, -0.482,-0.219, -0.530,-0.2135, -0.948,-0.2135, -0.972,-0.200]
            fields: [
                { y: 0.062, edge: 0.007 }, // the trigger guard
                { y: 0.1226, edge: 0.007, soft: 0.20, outline: [-0.05,0.2, -0.03,-0.40, 0.0,-0.62, 0.0,-1.4, 1.2,-1.4, 1.2,0.2] }, // the frame grows out of the grip
                // sharp edges
                { y: 0.1226, edge: 0.004, soft: 0.024, outline: [-1.1,0.1, -1.1,-0.204, 0.060,-0.204, 0.125,-0.32, 0.135,-0.42, 0.18,-0.54, 0.36,-1.4, 1.2,-1.4,
                        1.0,0.1] },
                { y: 0.1226, edge: 0.040, soft: 0.060, outline: [-1.1,-0.13, -1.1,-0.34, -0.55,-0.34, -0.55,-0.13] }, // round below the barrel
                { y: 0.1226, edge: 0.026, soft: 0.150, outline: [0.42,-0.34, 1.2,-0.34, 1.2,-1.5, 0,-1.5, 0,-0.61, 0.42,-0.61] },
                { y: 0.1226, edge: 0.104, soft: 0.140, outline: [0.070,-0.600, 0.236,-1.300, 0.446,-1.300, 0.280,-0.600] }, // the front strap
                // lighter under the barrel
                { out: -0.008, soft: 0.008, round: 0.06, outline: [-1.1,-0.158, -0.60,-0.158, -0.54,-0.230, -0.54,-0.34, -1.1,-0.34] } ]
        }
        // the tail is solid but for the hammer's slot
        Extrusion { width: 0.069; middle: 0.082; bothSides: true; bevel: 0.002
            outline: [0.715,-0.123, 0.768,-0.123, 0.821,-0.123, 0.847,-0.123, 0.856,-0.123, 0.850,-0.144, 0.816,-0.173, 0.758,-0.211, 0.715,-0.211] }
        Ejector { id: ejector; tip: "0.36,-0.035" }
        Marking { text: "B 04127"; x: -0.56; z: -0.125; y: 0.1231; height: 0.019 }
        // meets the slide's own mark where the slide stop comes out
        Marking { material: "engraved"; line: [0.404,-0.085, 0.404,-0.100]; thickness: 0.003; y: 0.1235 }
        Pin { material: "engraved"; x: -0.17; z: -0.175; radius: 0.024; from: 0.095; to: 0.124; bothSides: true } // the slide stop's hole
        Pin { x: 0.03; z: -0.165; radius: 0.014; length: 0.252 }
        Pin { x: 0.725; z: -0.125; radius: 0.018; length: 0.252 }
        CheckeredPanels {
            id: grips; material: "polymer"; widths: [0.270, 0.298, 0.318, 0.322, 0.314, 0.298]; oval: [0.40, 0.46, 0.46]; bevel: 0.010
            top: [0.700,-0.205, 0.660,-0.270, 0.636,-0.340, 0.624,-0.410, 0.624,-0.480, 0.640,-0.580, 0.668,-0.695, 0.691,-0.810, 0.701,-0.930, 0.706,-1.040,
                0.711,-1.140]
            bottom: [0.180,-0.225, 0.195,-0.300, 0.205,-0.380, 0.205,-0.430, 0.192,-0.475, 0.165,-0.515, 0.150,-0.555,
                0.172,-0.640, 0.210,-0.780, 0.268,-1.020, 0.308,-1.140]
            field: [0.234,-0.262, 0.280,-0.260, 0.352,-0.258, 0.424,-0.255, 0.496,-0.253, 0.568,-0.250, 0.609,-0.248, 0.577,-0.329, 0.564,-0.408,
                0.566,-0.484, 0.582,-0.587, 0.611,-0.701, 0.633,-0.814, 0.641,-1.041, 0.644,-1.092, 0.340,-1.092, 0.311,-1.005, 0.252,-0.769, 0.198,-0.563,
                0.237,-0.495, 0.251,-0.400]
            PanelScrew { at: "0.43,-0.70"; out: 0.174 }
        }
        Node { id: stopPin; position: "-0.17,0,-0.175" }
        Node { id: takedown; position: "-0.2,0,0" } // there the slide lets the slide stop out

        CatchButton { id: magazineCatch; at: "0.155,-0.43"; out: 0.15; drawsOut: true; letsGoWhen: false }
        Trigger {
            id: trigger
            position: "0.03,0,-0.165"; swings: [70,46]; blockedFraction: 0.12; pushedFraction: 0.46
            pullsFromThere: true; pushedBack: hammer.Cocked // a cocked hammer takes up half its way
            blockedWhen: safety.Safe; disconnectsWhen: slide.Open; resets: 0.7
            TriggerBlade { root: "0.02,-0.15"; tip: "-0.078,-0.435"; thickness: "0.100,0.046"; bend: 0.044; widths: [0.07] }
        }
        TriggerBar {
            id: triggerBar; middle: -0.094
            outline: [0.02,-0.205, 0.02,-0.175, 0.3,-0.175, 0.34,-0.155, 0.53,-0.155, 0.53,-0.19, 0.32,-0.205]
            leaf: [0.13,-0.235, 0.3,-0.245, 0.4,-0.215]
        }
        Toggle {
            id: safety
            position: "0.64,0,-0.11"
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 56; when: slide.Closed || slide.Off }
            Pin { x: 0.64; z: -0.11; radius: 0.022; from: -0.12; to: 0.147 }
            ForgedLever {
                wall: 0.1226; flat: 0.021; high: 0.032; pad: [0.550, 0.438]; groove: [0.453, 0.453]; grooves: 5; spacing: 0.0135
                top: [0.438,-0.090, 0.446,-0.079, 0.520,-0.079, 0.545,-0.079, 0.598,-0.085, 0.616,-0.080, 0.644,-0.079, 0.653,-0.082, 0.662,-0.088,
                    0.668,-0.096, 0.671,-0.106]
                bottom: [0.438,-0.104, 0.446,-0.115, 0.520,-0.125, 0.545,-0.121, 0.598,-0.130, 0.616,-0.138, 0.633,-0.140, 0.644,-0.141,
                    0.653,-0.138, 0.662,-0.132, 0.668,-0.124, 0.671,-0.114]
            }
        }
        LeverPlunger { lever: safety.notchesTurned; at: "0.617,0.075,-0.115" }
        HammerSear { id: sear }
        DrivenPlate { // lifts the block out of the firing pin's way
            id: pinLever; by: trigger.onSear; led: [0.6,0, 0.95,1]; at: "0.53,0.02,-0.17"; swings: [40,51]
            outline: [0.40,-0.10, 0.43,-0.08, 0.545,-0.15, 0.55,-0.185, 0.51,-0.185, 0.42,-0.115]
        }
        LeafSpring { by: stopLever.Up; bends: 8; width: 0.008; middle: 0.09; path: [0.03,-0.165, -0.1,-0.172] } // keeps the slide stop down
        PistolHammer {
            id: hammer
            apart: Hammer.HalfCocked
            blocked: safety.Safe
            axle: "0.725,0,-0.125"
            Sear { state: Hammer.HalfCocked; at: 43; when: !trigger.trips; part: sear; drawnBy: trigger }
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.trips }
            Extrusion { // a ring for the thumb
                width: 0.08; bevel: 0.008; slots: [0.747,0.004, 0.747,0.004, 0.056]
                outline: [0.705,-0.185, 0.702,-0.080, 0.697,-0.050, 0.694,-0.034, 0.686,-0.016, 0.683,0.003,
                    0.686,0.022, 0.695,0.039, 0.709,0.052, 0.726,0.061, 0.745,0.064, 0.764,0.061, 0.781,0.052, 0.795,0.039, 0.804,0.022, 0.807,0.003,
                    0.804,-0.016, 0.796,-0.034, 0.784,-0.055, 0.777,-0.085, 0.786,-0.185]
            }
            DrivenPlate { // hinged on the hammer, it stays level as that is drawn
                id: disconnector; by: hammer.back; at: "0.745,0.05,-0.07"; swings: [0,-55]
                width: 0.014; outline: [0.635,-0.115, 0.64,-0.09, 0.74,-0.055, 0.76,-0.07, 0.745,-0.087]
            }
        }
        StrutSpring { id: strutSpring; at: "0.6,0,-0.42"; leans: 80; radius: 0.035 }
    }

    SlideStop {
        id: slideStop; at: "-0.17,0,-0.175"; head: 0.147; finish: "nitrided"
        drawnByLeverWhen: !slideStop.On || (slide.Closed && stopLever.heldDown) // outward, down its side
        leavesWhen: slide.On && safety.Fire && slide.back < 0.4; fitsWhen: slide.On || slide.Leaving
        ForgedLever {
            wall: 0.1226; flat: 0.021; high: 0.035; pad: [0.025, 0.188]; groove: [0.098, 0.098]; grooves: 5; spacing: 0.0135
            top: [-0.208,-0.170, -0.204,-0.159, -0.198,-0.149, -0.188,-0.142, -0.177,-0.138, -0.154,-0.135, -0.145,-0.137, -0.110,-0.136,
                -0.010,-0.114, 0.085,-0.100, 0.188,-0.096]
            bottom: [-0.208,-0.180, -0.204,-0.191, -0.198,-0.201, -0.188,-0.208, -0.177,-0.212, -0.166,-0.213, -0.145,-0.209, -0.010,-0.172,
                0.066,-0.162, 0.085,-0.168, 0.140,-0.158, 0.178,-0.140, 0.188,-0.120]
        }
    }

    PistolSlide {
        id: slide
        lockedWhen: slideStop.Sliding
        mass: 0.4
        Catch { at: 0.12; when: stopLever.Up && slideStop.On }
        FrontStop { on: takedown; when: slideStop.Sliding }
        RearStop { on: takedown; when: !slideStop.On }
        RearStop { at: -0.292; when: safety.Safe }
        fittedAt: "-0.3,0,0"; Stretch { to: "-0.35,0,0" } Stretch { to: "-1.0,0,0" } // its spring pushes it a little forward
        freeWhen: slideStop.Off && (safety.Fire || slide.Off) && !slide.fliesBack; fitsWhen: barrel.On && !recoil.Sliding
        SlideRails { from: -0.94; to: 0.67; low: -0.12; half: 0.099 }
        Milled { // narrow, between the frame's rails, with the stop's two notches below; over a ledge its round top
            section: [0.099,-0.12, 0.099,0.034, 0.0925,0.046, 0.0895,0.079, 0.050,0.117, 0,0.117]; round: 0.08; nose: -1.15
            outline: [-1.19,-0.12, -1.19,0.117, 0.68,0.117, 0.68,-0.12]
            leftNotches: [-0.07,-0.12, -0.075,-0.09, -0.11,-0.09, -0.115,-0.12, -0.385,-0.12, -0.39,-0.08, -0.45,-0.08, -0.455,-0.12]
            port: [-0.34,-0.01, -0.01]; grooves: slide.grooves(14, 0.017, [0.425,-0.071, 0.425,0.040, 0.0085])
        }
        // its full front, flush with the frame
        Milled {
            nose: 100; section: [0.078,-0.2135, 0.104,-0.208, 0.119,-0.197, 0.1226,-0.180, 0.1226,-0.165, 0.1226,0.087]; round: 0.012; corners: 0.01
            bevel: 0.004
            outline: [-1.19,-0.073, -1.19,-0.118, -1.183,-0.138, -1.165,-0.156, -1.135,-0.174, -1.09,-0.190, -1.03,-0.202, -0.947,-0.2115, -0.947,-0.073]
        }
        Block { material: "steel"; width: 0.145; bevel: 0.004; corners: [0,-0.06, 0.66,0.092] } // breech
        Marking { text: "CZ 75  CAL. 9 PARA"; x: -0.52; z: -0.005; y: 0.1; height: 0.020 }
        Marking { material: "engraved"; line: [0.324,-0.056, 0.324,-0.071]; thickness: 0.003; y: 0.1035 }
        // sights
        Extrusion { material: "nitrided"; width: 0.028; bevel: 0.0015; outline: [-1.12,0.103, -1.12,0.120, -1.04,0.153, -1.005,0.153, -1.002,0.103] }
        NotchedSight { front: 0.475; on: 0.105; length: 0.110 }
        Node { id: springSeat; position: "-1.10,0,-0.145" }
        SlideFiringPin { rear: 0.69; collar: 0.53 }
        FiringPinBlock { }
        SideExtractor { pivot: "0.2,-0.092,0.014"; height: 0.028 }
    }

    LeftBehindPart {
        id: barrel; material: "steel"
        ridesAlong: 0.07; unlockedAngles: "0,1.3,0"; pinnedWhen: slide.On
        mass: 0.12
        fittedAt: "-1.1,0,0"; seatRadius: 0.3
        Stretch { name: "Tilting"; to: "-1.03,0,-0.05"; turnsTo: "0,5,0"; fingerWay: "0.03,0,-0.06"; letGo: Stretch.Home }
        Stretch { to: "-0.55,0,-0.42"; turnsTo: "0,12,0"; fingerWay: "0.12,0,-0.2" }
        freeWhen: slide.Off; leavesWhen: recoil.Off
        sounds: "latchLight"
        Lathe { profile: [-1.214,0.045, -1.214,0.06, -1.204,0.068, -1.02,0.068, -0.98,0.06, -0.40,0.064, -0.38,0.078, -0.02,0.078, -0.02,0.05] }
        // the chamber's round top fills the ejection port; in front of it two ribs lock into the slide
        Lathe { axis: 0.016; profile: [-0.48,0.05, -0.48,0.092, -0.44,0.092, -0.44,0.074, -0.405,0.074, -0.405,0.092, -0.365,0.092, -0.365,0.074, -0.332,0.074,
                -0.332,0.094, -0.006,0.094, -0.006,0.06] }
        // the lug with its slot: along it the slide stop's pin draws the barrel down
        Extrusion { width: 0.08; bevel: 0.006; round: 0.012; outline: [-0.30,-0.06, -0.28,-0.14, -0.245,-0.21, -0.06,-0.21, -0.04,-0.15, -0.05,-0.06]
            slots: [-0.19,-0.175, -0.10,-0.155, 0.055] }
        TouchBox { position: "-0.18,0,-0.06"; size: "0.34,0.32,0.32" } // a finger there has the barrel, and not the slide around it
    }

    LeftBehindPart { // with its spring
        id: recoil
        mass: 0.03; seatRadius: 0.3
        fittedAt: "-0.30,0,-0.145"
        Stretch { to: "0.0,0,-0.45"; fingerWay: "0.04,0,-0.2"; letGo: Stretch.Home }
        freeWhen: slide.Off; fitsWhen: barrel.On
        sounds: "latchLight"
        Lathe { material: "steel"; axis: -0.145; profile: [-0.28,0, -0.28,0.045, -0.305,0.045, -0.305,0.021, -1.0,0.021, -1.015,0.014, -1.015,0] }
        Driven { // fingers that hold the loose spring press it together
            by: recoil.held && recoil.Off
            position: "0,0,-0.145"; slidesTo: "0.07,0,-0.145"
            DrivenPoint { id: coilEnd; follows: springSeat; at: "-1.17,0,-0.145"; slidesBy: "0.67,0,0" }
        }
        Spring { from: -1.17; to: -0.308; axis: -0.145; radius: 0.03; wire: 0.009; turns: 28; pressedBy: coilEnd }
    }

    PistolMagazine {
        id: magazine; lips: "0.36,0,-0.10"; capacity: 15; slope: 0.25; bottom: -1.17; dropsIn: true
        Loft { widths: [0.246, 0.238]; oval: [0.35]; bevel: 0.010; top: [0.722,-1.170, 0.726,-1.204]; bottom: [0.287,-1.170, 0.268,-1.206] } // floor plate
        FloorCatch { x: 0.497; z: -1.205 }
        DrivenStrip { // the well presses it in, so that no magazine drops out by itself
            id: brakeSpring; by: !magazine.Off; at: "0.58,0,-0.92"; slidesBy: "-0.02,0,0"
            width: 0.06; thickness: 0.008; round: 0.08; path: [0.548,-0.79, 0.585,-0.87, 0.60,-0.94, 0.61,-1.04]
        }
    }

    PistolRounds { muzzle: -1.214; keepsRoundWhen: slide.Off }

    GameController {
        PistolSteps {}
        TakeApart { Step { name: "slide off"; brings: slideStop.Off; shows: [slideStop, slide] } }
        PutTogether { Step { name: "slide on"; brings: slideStop.On; shows: [slide, slideStop] } }
        SeeThrough { level: 1; glass: [frame, grips, magazine]; edges: [slide, safety] }
        SeeThrough { level: 2; glass: [slide, safety, ejector]; edges: barrel }
    }
}
