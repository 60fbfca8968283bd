import Armourer

// 222 mm from muzzle to bolt, at 100 mm to a unit. The bore lies at z 0, the closed bolt's face at x 0, the muzzle at x -1.25.
// The grip leans back by 0.48 for each unit down.
ModelScene {
    id: ruger
    cartridge: "22 LR"; mmPerUnit: 100
    // the trigger guard, from the frame's front end to the front strap, and its inside
    readonly property var guard: [-0.305,-0.16, -0.318,-0.22, -0.320,-0.29, -0.310,-0.355, -0.283,-0.415, -0.240,-0.463, -0.180,-0.499, -0.105,-0.520,
        -0.025,-0.526, 0.055,-0.518, 0.125,-0.500, 0.180,-0.480, 0.215,-0.473, 0.240,-0.485]
    readonly property var opening: [-0.239, -0.204, -0.269, -0.218, -0.284, -0.249, -0.285, -0.297, -0.274, -0.352, -0.251, -0.403, -0.213, -0.441, -0.157,
        -0.468, -0.093, -0.486, -0.026, -0.491, 0.042, -0.484, 0.100, -0.467, 0.148, -0.442, 0.172, -0.416, 0.172, -0.383, 0.148, -0.328, 0.109, -0.282, 0.061,
        -0.247, 0.003, -0.222, -0.069, -0.207]
    RootDetail { // the grip frame. Barrel and receiver are one piece, and come off it
        id: frame
        position: "0.2,0,0.4" // its left side up: there are its levers
        // pressed from two halves with the trigger guard, welded along the middle
        Moulded {
            hollow: -2; thickness: 0.04; round: 0.02
            fields: [{ y: 0.078, edge: 0.022 }, { y: 0.1, edge: 0.036, soft: 0.12, outline: [-1,0, -1,-0.21, -0.28,-0.21, -0.10,-0.200, 0.05,-0.240,
                    0.145,-0.34,
                    0.17,-0.42, 0.12,-0.60, 0.3,-2, 2,-2, 2,0] }]
            outline: [-0.288,-0.108, -0.300,-0.125].concat(ruger.guard, [0.305,-0.62, 0.415,-0.85, 0.510,-1.05, 0.543,-1.115, 1.055,-1.115, 1.058,-1.095,
                    1.010,-0.97, 0.922,-0.78, 0.818,-0.56, 0.780,-0.45, 0.769,-0.40, 0.766,-0.350, 0.768,-0.315, 0.776,-0.283, 0.791,-0.254, 0.812,-0.230,
                    0.838,-0.211, 0.864,-0.198, 0.888,-0.186, 0.905,-0.170, 0.911,-0.148, 0.905,-0.125, 0.888,-0.110, 0.868,-0.105, -0.275,-0.105])
            holes: ruger.opening
        }
        Extrusion { width: 0.12; bevel: 0.004; round: 0.02
            outline: [-0.275,-0.125].concat(ruger.guard, [0.27,-0.42, 0.17,-0.28, 0.05,-0.19, -0.18,-0.17, -0.18,-0.125]); holes: ruger.opening }
        // front strap
        Strip { width: 0.14; thickness: 0.024; round: 0.03; path: [0.190,-0.37, 0.245,-0.47, 0.318,-0.62, 0.428,-0.85, 0.523,-1.05, 0.552,-1.115] }
        Strip { width: 0.14; thickness: 0.024; round: 0.06; path: [0.882,-0.172, 0.830,-0.200, 0.803,-0.221, 0.780,-0.247, 0.764,-0.279, 0.756,-0.31] }
        Ejector { tip: "0.40,-0.05"; middle: 0.045 }
        Pin { x: -0.03; z: -0.155; radius: 0.014; length: 0.204 }
        Pressed { y: 0.1; line: [0.710,-0.192, 0.703,-0.144]; width: 0.028; out: -0.007; soft: 0.003 } // the safety moves along it
        Pressed { y: 0.1; round: 0.012; out: -0.006; soft: 0.003; outline: [0.216,-0.216, 0.216,-0.136, 0.344,-0.136, 0.344,-0.216] } // the bolt's stop moves along it
        CheckeredPanels {
            id: grips
            material: "polymer"; widths: [0.238, 0.272, 0.292, 0.298, 0.296, 0.288, 0.270]; oval: [0.4]; round: 0.1; bevel: 0.022; corners: 0.03
            top: [0.650,-0.342, 0.700,-0.354, 0.728,-0.395, 0.786,-0.56, 0.890,-0.78, 0.978,-0.97, 1.022,-1.070, 1.020,-1.100]
            bottom: [0.262,-0.342, 0.236,-0.365, 0.240,-0.410, 0.282,-0.500, 0.340,-0.62, 0.450,-0.85, 0.556,-1.070, 0.580,-1.100]
            field: [0.290,-0.385, 0.660,-0.385, 0.688,-0.415, 0.744,-0.563, 0.848,-0.783, 0.935,-0.973, 0.972,-1.060,
                0.600,-1.060, 0.494,-0.848, 0.384,-0.618, 0.325,-0.498, 0.282,-0.415]
        }
        Pin { // the works' medallion: a bird of prey
            x: 0; z: 0; position: "0.465,0,-0.49"; radius: 0.046; length: 0.298; material: "spring"
            Pin { x: 0; z: 0; radius: 0.041; length: 0.3000; material: "engraved" }
            Extrusion { width: 0.3025; bevel: 0.001
                outline: [-0.036,0.012, -0.026,0.011, -0.030,0.004, -0.020,0.005, -0.022,-0.003, -0.012,-0.001, -0.007,-0.014, -0.013,-0.030,
                    -0.004,-0.026, 0.000,-0.034, 0.004,-0.026, 0.013,-0.030, 0.007,-0.014, 0.012,-0.001, 0.022,-0.003, 0.020,0.005, 0.030,0.004, 0.026,0.011,
                    0.036,0.012, 0.026,0.022, 0.012,0.017, 0.006,0.014, 0.004,0.026, -0.003,0.029, -0.011,0.022, -0.005,0.021,
                    -0.006,0.014, -0.012,0.017, -0.026,0.022] }
        }
        PanelScrew { at: "0.350,-0.435"; out: 0.148; r: 0.018 }
        PanelScrew { at: "0.80,-0.99"; out: 0.172; r: 0.020 }
        Node { id: pinSeat; position: "0.69,0,0.045" }

        MagazineCatchPlate { // at the heel of the butt
            id: magazineCatch; at: "0.96,0,-1.02"; swings: [40,28]
            width: 0.10; bevel: 0.008; outline: [0.92,-1.04, 0.940,-1.135, 0.918,-1.145, 0.924,-1.165, 0.98,-1.158, 0.985,-1.04]
        }
        Trigger {
            id: trigger
            position: "-0.03,0,-0.155"; swings: [70,54]; blockedFraction: 0.19
            blockedWhen: safety.Safe; disconnectsWhen: !bolt.Closed && !bolt.Off && !receiver.Off; resets: 0.52
            Loft { widths: [0.07]; oval: [0.5]; top: [0.03,-0.14, 0.0,-0.23, -0.005,-0.30, -0.025,-0.36, -0.07,-0.41, -0.11,-0.43]
                bottom: [-0.07,-0.14, -0.095,-0.23, -0.085,-0.29, -0.095,-0.34, -0.12,-0.385, -0.14,-0.41] }
        }
        Driven { // an open bolt presses it down, off the sear, until the trigger has been let go
            id: disconnector
            by: !trigger.connected
            position: "-0.03,0,-0.13"; swings: [40,42]
            DrivenPlate { // along the left of the magazine, to the sear
                id: triggerBar; by: trigger.pulled; at: "0,0.07,-0.2"; slidesBy: "-0.045,0,0"; width: 0.012
                outline: [-0.05,-0.145, -0.05,-0.115, 0.30,-0.125, 0.50,-0.165, 0.60,-0.165, 0.60,-0.195, 0.48,-0.195, 0.28,-0.155]
                Node { id: barHeel; position: "0.50,0.07,-0.195" }
            }
        }
        Spring { position: "0.50,0.07,-0.195"; angles: "0,90,0"; from: 0; to: 0.09; radius: 0.014; wire: 0.005; turns: 7; pressedBy: barHeel } // and up again
        RidingSear {
            id: sear; at: "0.63,0,-0.28"; width: 0.07
            outline: [0.60,-0.30, 0.605,-0.20, 0.625,-0.18, 0.64,-0.20, 0.655,-0.30]
        }
        DrivenPlate { id: strut; by: hammer.back; bevel: 0.004; round: 0.008; at: "0.8,0,-0.62"; swings: [40,36]; material: "steel"
            outline: [0.79,-0.62, 0.575,-0.20, 0.60,-0.185, 0.825,-0.61] }
        Toggle { // the sear lets it up only while it holds the hammer
            id: safety
            onlyForFiring: true
            position: "0.38,0,-0.22"
            Notch { name: "Fire"; at: 40 }
            Notch { name: "Safe"; at: 30; when: hammer.Cocked }
            Extrusion { width: 0.014; middle: 0.068; bevel: 0.003; round: 0.012
                outline: [0.35,-0.24, 0.35,-0.20, 0.70,-0.165, 0.74,-0.175, 0.74,-0.215, 0.68,-0.215] }
            Pin { checkered: true; x: 0.71; z: -0.19; profile: [0.07,0, 0.07,0.022, 0.10,0.022, 0.10,0.034, 0.128,0.034, 0.128,0] }
        }
        LeverPlunger { lever: safety.notchesTurned; at: "0.345,0.068,-0.22"; tail: 0.24 }
        Marking { material: "spring"; text: "S"; x: 0.79; z: -0.145; y: 0.1002; height: 0.019 }
        Marking { material: "red"; text: "F"; x: 0.79; z: -0.190; y: 0.1002; height: 0.019 }
        StopLever {
            id: slideStop; position: "0.08,0,-0.19"
            Block { checkered: true; width: 0.036; middle: 0.114; bevel: 0.008; round: 0.02; corners: [0.225,-0.207, 0.335,-0.155] }
        }
        Toggle { // holds mainspring and bolt pin. It swings out at its lower end, unless the hammer's strut presses on it
            id: housing
            apart: "Open"
            lockedWhen: housing.Closed && housingLock.Closed
            handsTo: boltPin; handsWhen: boltPin.Pulled
            position: "0.73,0,-0.37"
            soundToggle: "latchHeavy"
            Notch { name: "Closed"; at: 70; when: boltPin.On }
            Notch { name: "Open"; at: 32; when: housingLock.Open && hammer.Fallen }
            Extrusion { width: 0.145; bevel: 0.012; round: 0.02
                outline: [0.70,-0.33, 0.745,-0.335, 0.765,-0.41, 0.832,-0.57, 0.938,-0.78, 1.027,-0.97, 1.068,-1.08, 1.068,-1.108, 0.99,-1.108, 0.745,-0.56,
                    0.69,-0.39] }
            TouchBox { position: "0.86,0,-0.62"; size: "0.20,0.22,0.45" }
            TouchBox { position: "1.02,0,-0.98"; size: "0.26,0.32,0.38" } // its lower end, below the open latch

            DrivenPlate { // the strut presses on the mainspring inside
                id: springCap; by: hammer.back; at: "0,0,-1.034"; slidesBy: "0.032,0,-0.062" // level with the coil's end
                width: 0.05; bevel: 0.004; round: 0; outline: [0.775,-0.61, 0.82,-0.635, 0.825,-0.62, 0.78,-0.595]
            }
            Node { position: "0.80,0,-0.62"; angles: "0,62.6,0"; Spring { from: 0; to: 0.42; radius: 0.024; wire: 0.009; turns: 18; pressedBy: springCap } }

            DrivenPin { // keeps the latch at either end
                id: latchPlunger; by: housingLock.notchesTurned; led: [0,0, 0.1,1, 0.9,1, 1,0]; at: "0.985,0.04,-0.935"; slidesBy: "0.006,0,-0.011"
                x: 0.99; z: -0.945; bevel: 0.002; from: 0.03; to: 0.05; radius: 0.012
            }
            Spring { position: "0.995,0.04,-0.955"; angles: "0,62.6,0"; from: 0; to: 0.09; radius: 0.012; wire: 0.005; turns: 7; pressedBy: latchPlunger }
            Toggle { // its free end hooks into the frame
                id: housingLock
                apart: "Open"
                handsTo: housing; handsWhen: housing.Open
                position: "0.983,0,-0.90"
                soundToggle: "latchLight"
                Notch { name: "Closed"; at: 40; when: housing.Closed }
                Notch { name: "Open"; at: 66 }
                Extrusion { width: 0.09; bevel: 0.008; round: 0.015
                    outline: [0.958,-0.915, 0.838,-0.655, 0.818,-0.60, 0.858,-0.595, 0.873,-0.63, 1.008,-0.915] }
                Extrusion { width: 0.095; bevel: 0.002; outline: [0.868,-0.66, 0.883,-0.655, 0.887,-0.663, 0.872,-0.668]; count: 5; step: "0.009,0,-0.019" }
                TouchBox { position: "0.90,0,-0.64"; size: "0.20,0.30,0.32" } // before the housing on which it turns
            }
        }
        Hammer { // struck back by the bolt, and let down by the open housing
            id: hammer
            touchable: false
            position: "0.56,0,-0.235"; swings: [40,104]
            strikesWhen: receiver.On; carrierReachesWhen: !receiver.Off; sprungWhen: !boltPin.Off
            cam: [0,40, 0.3,104]
            Sear { state: Hammer.Cocked; at: 88; when: !trigger.trips && housing.Closed; part: sear }
            soundMisFire: "soundDryFire"
            Extrusion { material: "steel"; width: 0.055; bevel: 0.006; round: 0.01
                outline: [0.52,-0.26, 0.505,-0.15, 0.505,0.02, 0.53,0.035, 0.565,0.02, 0.585,-0.13, 0.61,-0.22, 0.60,-0.265] }
        }
    }

    SlidingPart { // with the barrel screwed into it. Without the bolt pin it slides forward off its lug, and lifts off
        id: receiver
        mass: 0.5; seatRadius: 0.25
        fittedAt: "0,0,0"; givesWay: 0.5
        Stretch { name: "Slid"; to: "-0.07,0,0" }
        Stretch { to: "-0.20,0,0.42"; turnsTo: "0,5,0"; letGo: Stretch.Onward }
        freeWhen: boltPin.Off
        sounds: "latchHeavy"
        Node { id: port; position: "0.06,-0.03,0.09"; angles: "20,0,0" } // cases fly along its z axis
        Piece {
            id: barrel
            Way { id: chamberWay; from: "0,0,0"; to: "0.30,0,0" } // it keeps its round on the table, too
            Lathe { profile: [-1.25,0.028, -1.25,0.058, -1.24,0.071, -0.265,0.104, -0.265,0.05] } // one even taper up to the receiver's shoulder
            Lathe { profile: [-0.28,0.03, -0.28,0.106, 0.0,0.106, 0.0,0.029] }
            Extrusion { material: "nitrided"; width: 0.05; bevel: 0.006; outline: [-1.20,0.06, -1.18,0.095, -1.03,0.095, -1.01,0.06] }
            Extrusion { material: "nitrided"; width: 0.025; bevel: 0.003; outline: [-1.17,0.09, -1.10,0.150, -1.06,0.150, -1.05,0.09] } // front sight
        }
        // a tube: open on the right for the cases, below for the rounds
        Sheet { from: -0.27; to: 0.87; thickness: 0.018; round: 0.11
            path: [-0.040,0.110, -0.0206,0.117, 0.0485,0.117, 0.117,0.0485, 0.117,-0.0485, 0.066,-0.099, 0.045,-0.108] }
        Sheet { from: -0.27; to: -0.02; thickness: 0.018; round: 0.11
            path: [0.045,-0.108, -0.045,-0.108, -0.066,-0.099, -0.117,-0.0485, -0.117,0.0485, -0.0644,0.1010, -0.040,0.110] }
        Sheet { from: -0.02; to: 0.34; thickness: 0.018; round: 0.11; path: [-0.045,-0.108, -0.066,-0.099, -0.107,-0.058, -0.114,-0.03] }
        Sheet { from: 0.34; to: 0.87; thickness: 0.018; round: 0.11
            path: [-0.045,-0.108, -0.066,-0.099, -0.117,-0.0485, -0.117,0.0485, -0.0644,0.1010, -0.040,0.110] }
        Extrusion { width: 0.06; outline: [-0.20,-0.15, -0.20,-0.10, -0.10,-0.10, -0.10,-0.13] } // hooks under the frame
        Extrusion { width: 0.16; bevel: 0.008; round: 0.006; outline: [0.72,0.105, 0.73,0.132, 0.82,0.132, 0.83,0.105] } // rear sight
        Extrusion { width: 0.055; middle: 0.048; bothSides: true; bevel: 0.004; outline: [0.765,0.128, 0.77,0.155, 0.815,0.155, 0.815,0.128] }
        Marking { text: "18-45127"; x: 0.14; z: -0.060; y: -0.1185; height: 0.020 }
        Marking { text: "RUGER 22 CAL. LONG RIFLE"; x: 0.21; z: 0.018; y: 0.1185; height: 0.019 }
        Marking { text: "MARK II AUTOMATIC PISTOL"; x: 0.21; z: -0.028; y: 0.1185; height: 0.019 }
    }

    Carrier { // its ears stand out behind the receiver
        id: bolt; material: "steel"
        fittedTo: receiver
        lockedWhen: boltPin.Pulled || (receiver.Sliding && !bolt.Off) || (boltPin.On && housing.Open)
        mass: 0.2
        stroke: Way { from: "0,0,0"; to: "0.42,0,0" }
        rate: 900; sprungWhen: boltPin.On
        Catch { at: 0.385; when: slideStop.Up && boltPin.On }
        fittedAt: "0.42,0,0"; Stretch { to: "0.85,0,0" }
        freeWhen: boltPin.Off; fitsWhen: boltPin.Off && !receiver.Sliding
        sounds: "lightSlide"
        Node { // seen from above: hammer and pin have a slot
            angles: "90,0,0"
            Block { width: 0.15; bevel: 0.02; corners: [0,-0.095, 0.91,0.095]; holes: [0.43,-0.04, 0.43,0.04, 0.84,0.04, 0.84,-0.04] }
        }
        Rod { from: 0; to: 0.40; radius: 0.098 }
        Lathe { profile: [0.88,0, 0.88,0.075, 0.925,0.075, 0.935,0.065, 0.935,0] }
        Extrusion { width: 0.275; bevel: 0.014; round: 0.02; outline: [0.876,-0.078, 0.876,0.078, 0.95,0.078, 0.968,0.06, 0.968,-0.06, 0.95,-0.078] } // ears
        Block { width: 0.292; bevel: 0.003; corners: [0.884,-0.070, 0.894,0.070]; count: 5; step: "0.0155,0,0" } // serrated for the fingers
        // the spring lies in the bolt, and leans on the pin
        DrivenPoint { id: springEnd; follows: pinSeat; followsWhen: boltPin.On; at: "0.86,0,0.045"; slidesBy: "-0.61,0,0" }
        Node { id: recoilSpring; Spring { from: 0.86; to: 0.12; axis: 0.045; radius: 0.022; wire: 0.007; turns: 26; pressedBy: springEnd } }
        SideExtractor { pivot: "0.16,-0.094,0"; finish: "steel" }
        DrivenPlate { // flat, and driven in by the last of the hammer's way
            id: firingPin; by: hammer.back; led: [0,1, 0.06,0]; at: "0.3,0,0"; slidesBy: "-0.015,0,0"
            width: 0.02; bevel: 0.004; round: 0; outline: [0.012,0.012, 0.012,0.03, 0.08,0.035, 0.52,0.035, 0.52,-0.03, 0.46,-0.03, 0.44,0.005, 0.08,0.012]
        }
    }

    SlidingPart { // through frame, receiver and bolt: it holds them together, and the bolt's spring leans on it
        id: boltPin; material: "steel"
        mass: 0.03; seatRadius: 0.2
        fittedAt: "0.72,0,-0.10"; handAngles: "0,-25,0"
        Stretch { name: "Pulled"; to: "0.78,0,-0.50"; turnsTo: "0,-22,0" }
        Stretch { to: "1.10,0,-0.75"; turnsTo: "0,-25,0"; letGo: Stretch.Onward; staysWhen: boltPin.out < 0.62 } // let go further out, it comes off
        lockedWhen: !boltPin.Off && housing.Closed
        freeWhen: housing.Open; fitsWhen: receiver.On && bolt.Closed
        sounds: "pin"
        Block { width: 0.055; bevel: 0.012; round: 0.01; corners: [0.695,-0.345, 0.745,0.10] }
        Block { width: 0.10; bevel: 0.01; round: 0.01; corners: [0.685,-0.375, 0.765,-0.325] }
        TouchBox { position: "0.725,0,-0.32"; size: "0.16,0.34,0.18" } // stands out of the grip, which hides it
    }

    PistolMagazine {
        id: magazine
        clear: -0.81; lips: "0.36,0,-0.09"; capacity: 10; slope: 0.48; bottom: -1.11; length: 0.254; wide: 0.11; single: true; slot: 0.04; pitch: 0.072
        // floor plate
        Loft { widths: [0.110, 0.138, 0.142, 0.142, 0.138]; oval: [0.35]; round: 0.02; bevel: 0.005; top: [0.540,-1.113, 0.915,-1.113]
            bottom: [0.534,-1.132, 0.556,-1.143, 0.920,-1.143] }
    }

    PistolRounds {
        muzzle: -1.25; muzzleSpeed: 400; flash: 0.4
        reachesRoundsWhen: receiver.On; ramp: "0.20,0,-0.05"
    }

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: bolt }
            Step { name: "bolt pin out"; brings: housingLock.Open && housing.Open && boltPin.Off; shows: [hammer, housingLock, housing, boltPin] }
            Step { brings: receiver.Off && bolt.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: receiver.On && bolt.On }
            Step { name: "bolt pin in"; brings: boltPin.On && housing.Closed && housingLock.Closed }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, grips]; edges: receiver }
        SeeThrough { level: 2; glass: [receiver, magazine]; edges: [barrel, bolt, housing, safety, slideStop] }
    }
}
