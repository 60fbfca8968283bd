import Armourer

// 1105 mm from muzzle (x -3.01) to butt plate; the bore lies at z 0, the bolt's face at x 0.25.
ModelScene {
    cartridge: "7.5x55"

    RootDetail {
        id: receiver
        showsRightSide: true // there is the handle
        Lathe { profile: [0.13,0.05, 0.13,0.088, 0.36,0.092, 0.36,0.05] } // ring in which the bolt locks
        Extrusion { width: 0.024; middle: 0.078; round: 0.012; outline: [0.35,-0.10, 0.35,0.05, 0.73,0.05, 1.10,0.05, 1.10,-0.10] } // left wall
        BoltWay { from: 0.35; to: 1.09; radius: 0.063; top: 50 }
        // right one, open for the handle's rod
        Extrusion { width: 0.024; middle: -0.078; round: 0.012; outline: [0.35,-0.10, 0.35,-0.058, 0.74,-0.058, 1.10,-0.050, 1.10,-0.10] }
        // the round bridge hangs over from the left, hardly higher than the bolt
        Sheet { from: 0.76; to: 1.09; thickness: 0.010
            path: [0.085,-0.02, 0.085,0.020, 0.081,0.037, 0.073,0.050, 0.061,0.059, 0.046,0.065, 0.024,0.069, 0,0.070, -0.024,0.069, -0.046,0.065, -0.061,0.059,
                -0.073,0.050, -0.080,0.038] }
        // a low step takes the clip
        Extrusion { width: 0.07; bevel: 0.006; round: 0.01; outline: [0.764,0.06, 0.764,0.084, 0.785,0.084, 0.83,0.074, 0.83,0.06] }
        Extrusion { width: 0.068; bevel: 0.012; outline: [1.06,-0.11, 1.06,-0.062, 1.34,-0.070, 1.48,-0.098, 1.48,-0.12] } // tang
        // trigger guard
        GuardBow { width: 0.075; thickness: 0.023; roots: [0.040, 0.050]; grows: 0.06; bevel: 0.004
            line: [0.850,-0.236, 0.858,-0.305, 0.892,-0.350, 0.968,-0.378, 1.058,-0.378, 1.135,-0.352, 1.190,-0.305, 1.235,-0.246] }
        Strip { width: 0.062; round: 0.2; thickness: 0.018; path: [0.78,-0.236, 0.875,-0.238] } // the guard's plate
        // the guard's tang
        Loft { oval: [0.1]; widths: [0.062, 0.062, 0.062, 0.060, 0.052, 0.024]; round: 0.1; bevel: 0.003
            top: [1.20,-0.237, 1.27,-0.244, 1.38,-0.264, 1.49,-0.308]; bottom: [1.20,-0.259, 1.27,-0.265, 1.38,-0.286, 1.49,-0.330] }
        // its plate surrounds the magazine
        Extrusion { width: 0.014; middle: 0.076; bothSides: true; bevel: 0.003; round: 0.010; outline: [0.27,-0.20, 0.27,-0.242, 0.84,-0.247, 0.84,-0.20] }
        Block { width: 0.164; bevel: 0.004; round: 0.012; corners: [0.262,-0.242, 0.29,-0.20] }
        Loft { oval: [0.1]; widths: [0.050, 0.088, 0.104, 0.112, 0.116]; round: 0; bevel: 0.003; top: [0.12,-0.215, 0.27,-0.220]
            bottom: [0.12,-0.2345, 0.27,-0.2410] }
        ScrewHead { angles: "-90,0,0"; x: 0.185; z: 0; wall: 0.2375; r: 0.026; tall: 0.006 }
        Marking { text: "601 234"; x: 0.52; z: 0.0; y: 0.0905; height: 0.030 }
        Marking { angles: "90,0,0"; text: "K31"; x: 0.25; y: 0.0912; height: 0.020 }

        Node {
            id: barrel
            Lathe { profile: [-2.995,0.018, -3.01,0.021, -3.01,0.037, -0.6,0.050, -0.3,0.064, 0.13,0.074, 0.14,0.03] }
            EaredSight { x: -2.87; low: 0.03; foot: 0.060; top: 0.130; half: 0.050 }
            // rear sight: the quadrant's two cheeks, leaf, slider
            Node {
                position: "0.155,0,0" // right before the receiver
                Extrusion { width: 0.105; bevel: 0.01; round: 0.01; outline: [-0.52,0.03, -0.515,0.076, -0.06,0.080, -0.04,0.03] }
                Extrusion { width: 0.014; middle: 0.046; bothSides: true; bevel: 0.003; round: 0.02
                    outline: [-0.510,0.06, -0.500,0.092, -0.44,0.108, -0.36,0.117, -0.28,0.120, -0.20,0.117, -0.11,0.106, -0.050,0.090, -0.044,0.06] }
                TangentSight { hinge: -0.495; notch: -0.055; z: 0.104; slider: 0.4 }
            }
        }
        Node {
            id: wood
            Loft { // from nose cap to butt in one piece
                material: "wood"; round: 0.1; widest: 0.72; oval: [0.85, 0.75, 0.7, 0.65, 0.5, 0.45, 0.7, 0.7, 0.65]
                widths: [0.160, 0.178, 0.195, 0.22, 0.225, 0.215, 0.180, 0.185, 0.19]
                top: [-2.58,0.0, 0.02,0.0, 0.05,-0.058, 1.08,-0.058, 1.30,-0.076, 1.50,-0.122, 1.64,-0.144, 1.76,-0.140, 1.90,-0.132, 2.508,-0.159]
                bottom: [-2.58,-0.130, -1.4,-0.172, -0.3,-0.216, 0.20,-0.234, 0.85,-0.240, 1.24,-0.255, 1.38,-0.278, 1.48,-0.322, 1.56,-0.360, 1.64,-0.378,
                    1.74,-0.398, 1.90,-0.452, 2.508,-0.757]
            }
            // handguard
            Loft { material: "wood"; oval: [0.8]; widest: 0.45; widths: [0.158, 0.172]; top: [-2.434,0.066, -0.39,0.089]; bottom: [-2.434,-0.02, -0.39,-0.02] }
            // butt plate
            Loft { oval: [0.8]; widest: 0.72; widths: [0.192]; round: 0.02; bevel: 0.008; top: [2.502,-0.155, 2.522,-0.165]
                bottom: [2.502,-0.761, 2.522,-0.761] }
            // upper band with its lugs
            Loft { oval: [0.66]; widest: 0.38; widths: [0.168, 0.174]; bevel: 0.003; top: [-2.62,0.069, -2.44,0.073]; bottom: [-2.62,-0.135, -2.44,-0.143] }
            // the band's rim behind
            Loft { oval: [0.66]; widest: 0.38; widths: [0.184]; bevel: 0.005; top: [-2.475,0.078, -2.43,0.079]; bottom: [-2.475,-0.148, -2.43,-0.149] }
            ScrewHead { x: -2.545; z: -0.045; wall: -0.086; r: 0.020 } // the screw that draws the band together
            Block { width: 0.028; bevel: 0.006; round: 0.01; corners: [-2.76,-0.115, -2.61,-0.070] }
            // lower one
            Loft { oval: [0.62]; widest: 0.36; widths: [0.202]; bevel: 0.004; top: [-1.46,0.083, -1.38,0.084]; bottom: [-1.46,-0.177, -1.38,-0.180] }
            WoodStamp { at: "1.92,-0.096,-0.27"; letters: "W+F" }
            ScrewHead { x: -1.42; z: -0.055; wall: -0.101; r: 0.017 }
            SlingSwivel { x: -1.42; z: -0.175 }
            SlingSwivel { x: 2.08; z: -0.54; wide: 0.15 }
        }
        Node { id: port; position: "0.56,-0.15,0.08"; angles: "53,304,0" } // cases fly along its z axis

        MagazineCatch { // on the magazine's rear edge
            id: magazineCatch
            handsTo: magazine; handsWhen: !magazine.Off
            position: "0.79,0,-0.23"; swings: [40,52]
            // its plate, on the right side
            Extrusion { width: 0.016; middle: -0.080; round: 0.014; outline: [0.700,-0.215, 0.700,-0.318, 0.775,-0.322, 0.790,-0.300, 0.790,-0.215] }
            // ribs for the thumb
            Block { material: "engraved"; width: 0.002; middle: -0.088; bevel: 0; corners: [0.712,-0.284, 0.778,-0.276]; count: 3; step: "0,0,-0.014" }
            Extrusion { width: 0.120; middle: -0.022; round: 0.008; outline: [0.768,-0.215, 0.768,-0.312, 0.790,-0.305, 0.790,-0.215] }
            TouchBox { position: "0.765,0,-0.285"; size: "0.11,0.19,0.11" }
        }
        Release { // the button behind the handle's rod
            id: chargerLock
            handsTo: charger; handsWhen: charger.back > 0.94 && charger.On
            staysInWhen: charger.Leaving; waitsWhen: charger.back > 0.94
            position: "1.06,-0.09,-0.075"; endAngles: "0,0,-12"
            soundPressed: "latchLight"
            Block { width: 0.026; middle: -0.100; bevel: 0.006; round: 0.012; corners: [0.98,-0.100, 1.10,-0.055] }
            Block { width: 0.012; middle: -0.116; bevel: 0.002; corners: [0.99,-0.092, 1.05,-0.087]; count: 3; step: "0,0,0.011" }
            TouchBox { position: "1.04,0,-0.09"; size: "0.16,0.25,0.10" }
        }
    }

    Condition { id: clipFits; when: charger.back > 0.935 } // further forward, the bolt covers the magazine
    Magazine {
        id: magazine
        mass: 0.15
        fittedAt: "0.52,0,-0.22"
        Stretch { to: "0.52,0,-0.45" }
        leavesWhen: !(rounds.passing > 0)
        latches: magazineCatch; sounds: "steelMagazine"; startsWith: 0
        MagazineBox { wide: 0.136; rib: 0.018; out: 0.005; ribs: [0.14, 0.38, 0.62, 0.86]; plain: 0.12; plate: 0.020; back: [0.765,-0.10, 0.765,-0.356]
            front: [0.30,-0.10, 0.30,-0.330] }
        Sheet { bothSides: true; from: 0.44; to: 0.745; thickness: 0.010; round: 0.02; path: [0.062,-0.115, 0.062,-0.070, 0.044,-0.050] } // lips
        stack: WellStack {
            id: rounds; base: "0.715,0,-0.064"
            capacity: 6; pitch: 0.032; stopsBolt: true
            openWhen: magazine.On && clipFits; restocksWhen: charger.Closed
        }
    }

    Bayonet {
        id: bayonet
        pommel: -2.645; guard: -2.99; tip: -4.63; axis: -0.105
    }

    CurvedTrigger {
        id: trigger; x: 1.09; tip: -0.344; pushedFraction: 0.33; pullsFromThere: true
        pushedBack: charger.Closed && cocker.Fallen // the fallen striker lies on the sear
    }
    StrikerSear { id: sear; pivot: 0.90; nose: 1.096 }
    // the link between them
    DrivenPlate { by: trigger.pulled; at: "1.14,0,-0.12"; swings: [0,-12]; material: ""; width: 0.022
        outline: [1.075,-0.150, 1.075,-0.128, 1.155,-0.110, 1.155,-0.130] }
    LeafSpring { by: trigger.pulled; path: [0.92,-0.15, 0.98,-0.138, 1.05,-0.142]; bends: 5; width: 0.018 } // the spring that lifts this link again
    // the ejector springs through the bolt's slit as that comes right back
    DrivenPlate { by: charger.back; led: [0.90,0, 1,1]; at: "0.8,0.068,0"; slidesBy: "0,-0.016,0"; width: 0.018; corners: [0.755,-0.010, 0.85,0.010] }

    Carrier { // the handle on its rod: pulled straight back, it first turns the bolt's lugs out, and then takes all along
        id: charger; material: "steel"
        tableAngles: "256,0,0"; mass: 0.3
        handAngles: "-90,0,0"
        stroke: Way { from: "0.90,0,0"; to: "1.47,0,0" }
        thrownBackWhen: false; sprungWhen: charger.back < 0.027 && cocker.Fallen // hardly opened, the striker draws it shut
        Catch { at: 1.438; when: rounds.stops || !clip.Off || rounds.passing > 0 }
        RearStop { at: 0.908; when: cocker.Safe }
        fittedAt: "1.47,0,0"; seatRadius: 0.3; Stretch { to: "1.93,0,0" }
        freeWhen: charger.Off || chargerLock.pressed; fitsWhen: sleeve.On
        sounds: "heavyBolt"; soundFallDown: "fallSteelHeavy"
        // the long rod
        Extrusion { width: 0.030; middle: -0.086; bevel: 0.007; round: 0.012
            outline: [0.37,-0.040, 0.37,0.008, 0.84,0.012, 0.87,0.030, 1.04,0.030, 1.04,-0.042] }
        Block { material: "engraved"; width: 0.002; middle: -0.1012; bevel: 0; round: 0.006; corners: [0.44,-0.020, 0.80,-0.008] } // lightened by a groove
        Node { // its grip, a stout spool
            angles: "14,0,0"
            Pin { x: 0.95; z: -0.005; bevel: 0.006; profile: [-0.08,0.030, -0.125,0.030, -0.135,0.022, -0.155,0.022] }
            Pin { material: "bakelite"; x: 0.95; z: -0.005; bevel: 0.008
                profile: [-0.140,0, -0.140,0.046, -0.156,0.052, -0.170,0.048, -0.242,0.048, -0.256,0.054, -0.277,0.052, -0.286,0.040, -0.289,0] }
            Pin { x: 0.95; z: -0.005; bevel: 0.003; profile: [-0.281,0, -0.281,0.016, -0.293,0.014, -0.293,0] }
        }
        TouchBox { position: "0.95,0.105,0.0"; size: "0.20,0.03,0.10" } // from the left, fingers reach it over the receiver

        Driven { // what stands still until the lugs are free
            id: core
            by: charger.back; led: [0,0, 0.088,1]
            position: "0.90,0,0"; slidesTo: "0.85,0,0"
            DrivenPoint { id: turner; by: charger.back; led: [0.02,0, 0.088,1]; at: "0.60,0,0"; endAngles: "65,0,0" }
            DrawnHammer { // drawn by its ring and turned, the striker is safe
                id: cocker
                lockedWhen: firingPin.Off
                position: "1.20,0,0"; slidesTo: "1.27,0,0"
                turnedAngle: "80,0,0"
                cam: [0,0, 0.088,0.065]
                Sear { state: Hammer.Cocked; at: 0.052; when: charger.On && trigger.pulled < 0.65 }
                Sear { state: Hammer.UntilLocked; at: 0.06; when: !charger.On && !cocker.turned && !sleeve.Off } // out of the rifle, the hood keeps it drawn
                // only turned over in the closed rifle does its ring lock the bolt
                Sear { state: Hammer.Notched; at: 0.066; when: cocker.turned && !cocker.Safe && (cocker.Notched || !charger.Closed) }
                Sear { state: Hammer.Safe; at: 0.066; when: cocker.turned && !cocker.Notched && (cocker.Safe || charger.Closed) }
            }
        }
    }

    DrawnPart {
        id: striker; material: "steel" // with its ring
        fittedTo: cocker
        mass: 0.06
        fittedAt: "0.40,0,0"; drawnTo: "0.95,0,0"
        leavesWhen: (mainspring.Off && charger.Off) || firingPin.On; fitsWhen: mainspring.Off; pushedHomeWhen: mainspring.held
        handsTo: cocker; handsWhen: firingPin.On
        Lathe { profile: [0.62,0, 0.62,0.012, 1.11,0.012, 1.115,0.030, 1.20,0.030, 1.205,0.020, 1.24,0.020, 1.24,0] }
        Extrusion { width: 0.034; bevel: 0.006; outline: [1.05,-0.066, 1.05,-0.02, 1.19,-0.02, 1.19,-0.05, 1.12,-0.066] }
        Pin { material: "hardened"; x: 1.285; z: 0; bevel: 0.008; profile: [-0.020,0.040, 0.020,0.040, 0.020,0.062, -0.020,0.062, -0.020,0.040] }
    }
    DrawnPart {
        id: mainspring
        fittedTo: core
        mass: 0.03
        fittedAt: "0.80,0,0"; drawnTo: "0.20,0,0"
        freeWhen: firingPin.Off; fitsWhen: striker.On; pushedHomeWhen: firingPin.held
        soundIn: "springIn"; soundOut: "springOut"
        Coil { follows: pinCollar; from: 0.50; to: 1.09; pressedTo: 0.73; radius: 0.021; wire: 0.008; turns: 24 }
        TouchBox { position: "0.80,0,0"; size: "0.45,0.07,0.07" }
    }
    DrawnPart {
        id: firingPin
        fittedTo: cocker
        mass: 0.02
        fittedAt: "0.45,0,0"; drawnTo: "0.05,0,0"; byItself: true // held, it slides out
        leavesWhen: charger.Off && bolt.Off && !cocker.turned; fitsWhen: mainspring.On
        soundIn: "latchLight"; soundOut: "latchLight"
        Lathe { material: "steel"; profile: [0.245,0, 0.25,0.006, 0.32,0.007, 0.35,0.013, 0.58,0.013, 0.59,0.027, 0.63,0.027, 0.63,0] }
        Node { id: pinCollar; position: "0.64,0,0" }
    }
    SlidingPart { // the bolt's inner tube, with its face. Only the outer one keeps it home
        id: bolt
        fittedTo: core
        mass: 0.1
        fittedAt: "0.40,0,0"
        Stretch { name: "Loose"; to: "0.28,0,0"; letGo: Stretch.OuterEnd }
        Stretch { to: "-0.25,0,0" }
        leavesWhen: charger.Off && boltOuter.Off; closesWhen: boltOuter.held || !boltOuter.Off
        pushedOutWhen: boltOuter.Off && !boltOuter.held; pushedHomeWhen: boltOuter.held
        soundFallDown: "fallSteel"
        Lathe { material: "steel"; profile: [0.25,0.012, 0.25,0.040, 0.80,0.038, 0.80,0.030] }
        PiecePlate { id: extractor; at: "0.42,0,0.042"; swings: [0,5]; width: 0.026; outline: [0.242,0.036, 0.242,0.049, 0.46,0.047, 0.46,0.037] }
    }
    ScrewedPart { // over it turns the sleeve with the two lugs
        id: boltOuter; material: "steel"; covers: true
        handsTo: sleeve; handsWhen: !sleeve.Off // and that to the handle
        fittedTo: turner
        mass: 0.12
        fittedAt: "0.55,0,0"; unscrewedTo: "0.549,0,0"; turns: "60,0,0"; time: 0.2; sounds: "metal"
        Stretch { to: "-0.15,0,0"; letGo: Stretch.Onward; staysWhen: boltOuter.out < 0.5 } // let go further out, it comes off
        freeWhen: sleeve.Off; leavesWhen: charger.Off; fitsWhen: bolt.On
        Lathe { profile: [0.31,0.041, 0.31,0.050, 0.78,0.050, 0.78,0.041, 0.31,0.041] }
        Block { width: 0.044; bevel: 0.006; corners: [0.315,0.045, 0.375,0.080]; count: 2; step: "0,0,-0.125" }
        // the curved groove
        Extrusion { material: "engraved"; width: 0.010; middle: 0.0455; bevel: 0; round: 0.006
            outline: [0.48,-0.020, 0.53,-0.020, 0.70,0.018, 0.65,0.018] }
    }
    DrawnPart { // a hood holds its rear end
        id: sleeve; covers: true
        handsTo: charger; handsWhen: !charger.Off
        fittedTo: core
        tableAngles: "180,0,0"; mass: 0.08
        fittedAt: "0.40,0,0"; drawnTo: "0.95,0,0"
        freeWhen: cocker.turned; leavesWhen: charger.Off; fitsWhen: boltOuter.On
        soundIn: "latchHeavy"; soundOut: "latchHeavy"
        Sheet { from: 0.79; to: 1.10; thickness: 0.016; round: 0.03; path: [-0.046,-0.035, -0.046,0.02, -0.025,0.046, 0.025,0.046, 0.046,0.02, 0.046,-0.035] }
        Block { visible: false; width: 0.09; corners: [0.79,-0.035, 1.10,0.02] } // on the table it lies on its edges
        TouchBox { position: "0.945,0,0"; size: "0.31,0.12,0.12" }
    }

    StripperClip {
        id: clip; material: "birch"
        mass: 0.1
        fittedAt: "0.715,0,0.12"; seatRadius: 0.36
        Stretch { to: "0.715,0,0.38" }
        fitsWhen: clipFits && !(rounds.passing > 0)
        pitch: 0.064; capacity: 6
        soundFallDown: "fallPolymer"
        column: Node { position: "0.715,0,-0.002" }
        Block { width: 0.085; bevel: 0.003; corners: [0.718,-0.03, 0.735,0.40] } // pressed of paper
        Block { width: 0.007; middle: 0.042; bevel: 0.002; corners: [0.50,-0.03, 0.735,0.40] }
        Block { width: 0.007; middle: -0.042; bevel: 0.002; corners: [0.64,-0.03, 0.735,0.40] }
    }

    AmmoBox { position: "1.4,-0.07,-1.3" }
    RifleRounds {
        face: 0.25; sound: "shotHeavyRifle"; flash: 1.2; chamber: -0.1; muzzle: -3.01
        ramp: "0.60,0,-0.05"; ejectsAt: 0.74; muzzleSpeed: 800
    }

    LooseRounds { stack: rounds; top: "0.715,0,-0.064"; first: "-3.2,0,1.1"; next: "0,0,0.12" }

    GameController {
        TakeApart {
            still: bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "unloaded"; brings: feed.Empty; shows: [charger] }
            Step { brings: charger.Off; shows: [charger, chargerLock, cocker, striker, firingPin, mainspring, bolt, boltOuter, sleeve, core, turner] }
            Step { name: "bolt apart"; brings: sleeve.Off && boltOuter.Off && bolt.Off; shows: [cocker, striker, firingPin, sleeve, boltOuter, bolt] }
            Step { name: "striker apart"; brings: firingPin.Off && mainspring.Off && striker.Off; shows: [cocker, firingPin, mainspring, striker] }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "striker together"; brings: firingPin.On && mainspring.On && striker.On }
            Step { name: "bolt together"; brings: sleeve.On && boltOuter.On && bolt.On; shows: [cocker, striker, firingPin, sleeve, boltOuter, bolt] }
            Step { brings: charger.On; shows: [charger, cocker, striker, firingPin, mainspring, bolt, boltOuter, sleeve, core, turner] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, wood] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, bolt, boltOuter, sleeve, clip] }
    }
}
