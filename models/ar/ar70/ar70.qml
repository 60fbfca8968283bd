import Armourer

// 998 mm from muzzle (x -2.56) to butt. The charging handle joins the carrier to the piston above the barrel. The bore lies at
// z 0, the closed bolt's face at x 0, the piston at z 0.11.
ModelScene {
    cartridge: "5.56x45"
    RootDetail {
        id: upper; material: "nitrided"
        showsRightSide: true // there are port and charging handle
        component Half: Milled { // pressed steel, a trapezium seen from the muzzle
            thickness: 0.012; corners: 0.012; round: 0.010; bevel: 0.004
            section: [0.092,-0.080, 0.092,0.044, 0.084,0.056, 0.074,0.134, 0.050,0.172]
            outline: [-0.12,-0.078, -0.12,0.172, 0.96,0.172, 0.96,-0.078]
        }
        Half { only: "left" }
        Half { only: "right"; holes: [[0.055,0.068, 0.055,0.100, 0.630,0.100, 0.630,0.068], [0.052,-0.048, 0.052,0.044, 0.402,0.044, 0.402,-0.048]] }
        Block { material: "engraved"; width: 0.003; middle: -0.067; corners: [0.04,0.06, 0.65,0.108] } // the dark behind the handle's slot
        // pressed in, to stiffen it
        Pressed { y: -0.092; outline: [0.480,-0.046, 0.480,0.026, 0.915,0.026, 0.915,-0.046]; round: 0.03; out: -0.009; soft: 0.014 }
        Pressed { y: 0.092; outline: [-0.045,-0.046, -0.045,0.026, 0.915,0.026, 0.915,-0.046]; round: 0.03; out: -0.009; soft: 0.014 }
        // the port's rim
        Extrusion { width: 0.010; middle: -0.093; bevel: 0.004; round: 0.012; outline: [0.025,-0.072, 0.025,0.056, 0.43,0.056, 0.43,-0.072]
            holes: [0.05,-0.052, 0.05,0.044, 0.405,0.044, 0.405,-0.052] }
        Block { width: 0.075; round: 0.02; corners: [-0.07,-0.135, -0.01,-0.07] }
        Block { width: 0.075; round: 0.02; corners: [0.845,-0.135, 0.915,-0.07] }
        // rivets of the trunnion
        Pressed { y: 0.092; bothSides: true; line: [-0.088,-0.045]; width: 0.018; out: 0.004; soft: 0.008; count: 2; step: "0,0,0.065" }
        Marking { text: "P. BERETTA  GARDONE V.T."; x: 0.42; y: 0.0785; z: 0.112; height: 0.018 }
        Marking { text: "AR 70/90  CAL. 5.56 NATO"; x: 0.42; y: 0.0815; z: 0.080; height: 0.022 }
        Node { // the carrying handle, clamped to a rail: one aims through below it
            id: carryHandle; material: "nitrided"
            Extrusion { width: 0.016; middle: 0.036; bothSides: true; round: 0.03
                outline: [-0.10,0.180, -0.085,0.235, 0.02,0.385, 0.06,0.405, 0.62,0.405, 0.66,0.385, 0.775,0.235, 0.79,0.180]
                holes: [-0.015,0.215, 0.065,0.345, 0.085,0.352, 0.595,0.352, 0.615,0.345, 0.700,0.215] }
            // what a hand holds
            Loft { material: "polymer"; bevel: 0.014; oval: [0.6]; widths: [0.094]; top: [0.05,0.422, 0.63,0.422]; bottom: [0.05,0.350, 0.63,0.350] }
            Block { width: 0.086; bevel: 0.008; corners: [-0.11,0.165, 0.955,0.200] }
            Block { width: 0.098; bevel: 0.006; round: 0.01; corners: [-0.075,0.172, 0.0,0.212]; count: 2; step: "0.69,0,0" } // its clamps
            Pin { x: -0.038; z: 0.192; bevel: 0.006; radius: 0.020; length: 0.122; count: 2; step: "0.69,0,0" } // the clamps' screws
            // wings of the sight
            Extrusion { width: 0.014; middle: 0.04; bothSides: true; bevel: 0.004; round: 0.025
                outline: [0.800,0.19, 0.835,0.318, 0.855,0.335, 0.905,0.335, 0.925,0.318, 0.955,0.19] }
            Pin { x: 0.885; z: 0.235; flutes: 26; depth: 0.0025; bevel: 0.005; radius: 0.024; from: -0.085; to: -0.045 }
        }
        FoldingPart { // two holes: turned over, the other one stands up
            id: rearSight
            onlyForFiring: true
            position: "0.865,0,0.27"; swings: [180,90]; fingerWay: "-0.06,0,0.06"; sounds: "latchLight"
            staysWhen: rearSight.openFraction > 0.05 && rearSight.openFraction < 0.95
            Extrusion { material: "anodised"; width: 0.05; bevel: 0.003; round: 0.008
                outline: [0.858,0.260, 0.858,0.320, 0.87,0.320, 0.87,0.277, 0.915,0.277, 0.915,0.265, 0.87,0.260] }
            Rod { material: "engraved"; axis: 0.300; bevel: 0; from: 0.8715; to: 0.8565; radius: 0.008 }
            TouchBox { position: "0.88,0,0.29"; size: "0.10,0.12,0.09" }
        }
        Node {
            id: barrel; material: "nitrided"
            BarrelExtension {}
            Lathe { profile: [-0.085,0.045, -0.085,0.062, -0.16,0.062, -0.17,0.045, -1.30,0.044, -1.31,0.041, -2.15,0.038, -2.16,0.031, -2.25,0.031,
                    -2.25,0.0145, -2.20,0.0143] }
        }
        Node { id: port; position: "0.25,-0.08,0"; angles: "75,0,0" } // cases fly along its z axis
    }

    HingedLower { // opens like a book, and stays on its front pin
        id: lower; material: "nitrided"
        apart: "Hinged"; frontPin: axle; rearPin: receiverPin
        mass: 1.0
        hinge: "-0.04,0,-0.105"; opens: 35; leavesWhen: receiverPin.Out && (carrier.Off || carrier.back < 0.57)
        Moulded { // pressed, with beads round its well
            hollow: -1; thickness: 0.012; round: 0.02
            outline: [-0.105,-0.082, -0.105,-0.155, 0.050,-0.155, 0.042,-0.34, 0.042,-0.378, 0.430,-0.378, 0.430,-0.34, 0.424,-0.265,
                0.90,-0.265, 0.99,-0.225, 1.0,-0.19, 1.0,-0.082]
            fields: [
                { y: 0.076, edge: 0.012 },
                { out: 0.006, soft: 0.014, round: 0.001, outline: [-0.2,-0.347, -0.2,-0.5, 0.7,-0.5, 0.7,-0.347] }, // its mouth is pressed outward
                { out: -0.008, soft: 0.018, round: 0.03, outline: [0.100,-0.185, 0.100,-0.305, 0.378,-0.305, 0.378,-0.185] },
                { out: 0.005, soft: 0.007, round: 0.010, outline: [0.03,-0.142, 0.03,-0.122, 0.41,-0.122, 0.41,-0.142] } ]
        }
        Extrusion { width: 0.13; bevel: 0.008; outline: [0.052,-0.364, 0.052,-0.157, -0.10,-0.154, -0.10,-0.140, 0.083,-0.140, 0.083,-0.364] }
        Extrusion { width: 0.13; bevel: 0.008; outline: [0.398,-0.35, 0.398,-0.10, 0.422,-0.10, 0.422,-0.364] }
        Block { width: 0.13; corners: [0.41,-0.265, 0.54,-0.249] }
        Block { width: 0.13; corners: [0.65,-0.265, 0.90,-0.249] }
        Extrusion { width: 0.13; bevel: 0.01; outline: [0.86,-0.262, 0.86,-0.15, 0.93,-0.15, 0.93,-0.09, 1.0,-0.09, 1.0,-0.19, 0.99,-0.222, 0.90,-0.262] }
        Block { material: "nitrided"; width: 0.160; bevel: 0.010; round: 0.02; corners: [0.975,-0.165, 1.03,0.145] } // closes the receiver behind
        Strip { width: 0.07; thickness: 0.024; round: 0.04; path: [0.412,-0.285, 0.425,-0.385, 0.465,-0.412, 0.76,-0.412] } // trigger guard
        TwoSidedMarking { text: "S"; x: 0.564; y: 0.0765; z: -0.165; height: 0.024 }
        TwoSidedMarking { text: "1"; x: 0.665; y: 0.0765; z: -0.112; height: 0.024; finish: "red" }
        TwoSidedMarking { text: "A"; x: 0.842; y: 0.0765; z: -0.165; height: 0.024; finish: "red" }
        ArmaliteGrip { // broad and deep
            id: grip
            back: [0.975,-0.175, 0.895,-0.275, 0.90,-0.37, 0.965,-0.53, 1.065,-0.725]
            front: [0.69,-0.25, 0.695,-0.34, 0.725,-0.45, 0.755,-0.58, 0.80,-0.785]
            roughBack: [0.865,-0.33, 0.925,-0.52, 1.01,-0.70]; roughFront: [0.74,-0.36, 0.785,-0.54, 0.84,-0.735]
        }
        Node {
            id: butt
            Moulded {
                material: "polymer"; whole: true; round: 0.035
                outline: [1.025,0.120, 1.20,0.112, 2.375,0.063, 2.375,-0.550, 1.46,-0.235, 1.30,-0.178, 1.18,-0.155, 1.025,-0.145]
                holes: [1.540,-0.008, 2.075,-0.030, 2.075,-0.320, 1.580,-0.145]
                fields: [
                    { y: 0.084, edge: 0.014 },
                    { y: 0.078, edge: 0.014, soft: 0.008, outline: [0.9,0.2, 1.10,0.2, 1.10,-0.2, 0.9,-0.2] }, // its neck
                    { out: -0.022, soft: 0.010, round: 0.035, outline: [1.440,0.062, 2.155,0.036, 2.155,-0.425, 1.480,-0.195] } // thinner round its hollow
                ]
            }
            Milled { material: "rubber"; nose: 100; corners: 0.018; round: 0.014; bevel: 0.012
                section: [0.058,-0.570, 0.088,-0.510, 0.088,0.020, 0.056,0.072]
                outline: [2.370,0.070, 2.420,0.066, 2.436,0.02, 2.443,-0.24, 2.436,-0.51, 2.418,-0.568, 2.370,-0.562]
                grooves: [2.394,0.04, 2.394,-0.53, 0.010] }
        }
        FireControl { id: fireControl; strikesWhen: firingPin.On && lower.On; triggerResets: 0.35 }
        HammerStrut {}
        RifleSelector {
            id: selector; material: "nitrided"
            starts: "Auto"
            Notch { name: "Safe"; at: 90; when: !hammer.Fallen || selector.Safe }
            Notch { name: "Single"; at: 180 }
            Notch { name: "Auto"; at: 270 }
        }
        SelectorDetent { tip: "0.70,0.03,-0.188" }
        MagazineButton { id: magazineCatch; material: "nitrided" }
        RifleBoltCatch {
            id: boltCatch; material: "nitrided"
            Node { id: boltCatchFoot; position: "0.465,0.08,-0.168" }
        }
        // holds it down
        Spring { position: "0.465,0.08,-0.168"; angles: "0,0,270"; from: 0; to: 0.055; radius: 0.009; wire: 0.004; turns: 6; pressedBy: boltCatchFoot }
        SlideSwitch { // never leaves
            id: axle
            touchable: false
            position: "-0.04,0,-0.105"; slidesTo: "-0.04,-0.10,-0.105"
            Pin { material: "anodised"; x: -0.04; z: -0.105; radius: 0.018; length: 0.168 }
        }
        PushedPin { id: receiverPin; x: 0.88; z: -0.105; lockedWhen: !lower.On }
    }

    Carrier {
        id: carrier; material: "parkerised"
        mass: 0.35
        stroke: Way { from: "0.5,0,0"; to: "0.975,0,0" }
        rate: 650; thrownBackWhen: gasBlock.On && gasRegulator.Folded && piston.On
        sprungWhen: handle.On && piston.On
        Catch { at: 0.95; when: boltCatch.Up && lower.On }
        FrontStop { on: pistonEnd; when: piston.held && pistonPushed.Sliding }
        fittedAt: "0.975,0,0"; Stretch { to: "1.45,0,0" }
        freeWhen: !lower.On && handle.Off
        fitsWhen: bolt.On && (firingPinRetainer.On || firingPin.Off)
        soundFront: "soundForward"; soundFallDown: "fallSteelHeavy"
        Extrusion { width: 0.11; bevel: 0.01; round: 0.012; outline: [0.03,0.068, 0.03,0.138, 0.44,0.138, 0.44,0.045, 0.42,0.045, 0.09,0.045, 0.09,0.068] }
        Lathe { profile: [0.42,0, 0.42,0.056, 0.085,0.056, 0.075,0.05, 0.075,0.035, 0.30,0.032, 0.30,0] }
        CamTrack {}
        Block { material: "engraved"; width: 0.1105; bevel: 0; round: 0.01; corners: [0.065,0.068, 0.105,0.10] } // seat of the handle
        SideGroove { y: 0.055; line: [0.15,0.104, 0.40,0.104] }
        Pin { material: "engraved"; x: 0.388; z: 0; radius: 0.013; length: 0.1135 } // the hole for the firing pin's retainer
        TouchBox { position: "0.25,0.11,0.03"; size: "0.35,0.03,0.14" } // turned over, it is moved through the wall
        TouchBox { position: "0.19,-0.03,0.0725"; size: "0.47,0.11,0.055" } // drawn half way, it is taken in the slot of the handle
        Node { id: rodSeat; position: "0.05,0,0.11" }
    }
    HandleThroughRod {
        id: handle; material: "nitrided"; z: 0.084
        // hooked, for a glove
        Extrusion { width: 0.075; middle: -0.165; bevel: 0.014; round: 0.02
            outline: [0.050,0.050, 0.045,0.105, 0.075,0.150, 0.115,0.150, 0.125,0.105, 0.120,0.050] }
    }
    TwoLugBolt {
        id: bolt
        fittedTo: carrier; slidesOut.letGo: Stretch.Onward; slidesOut.staysWhen: bolt.out < 0.32 // let go further out, it comes off
        leavesWhen: true; handsTo: carrier; handsWhen: bolt.On && !carrier.Off // in the port, a finger on it has the carrier
        tableAngles: "0,270,0"
    }
    ArmaliteFiringPin {
        id: firingPin
        handsTo: firingPinRetainer; handsWhen: firingPin.On && !firingPinRetainer.Off // which keeps it
        fitsWhen: carrier.Off && firingPinRetainer.Off
    }
    FiringPinRetainer {
        id: firingPinRetainer
        Pin { material: "steel"; x: 0.388; z: 0; radius: 0.008; from: -0.059; to: 0 } // its end looks out of the hole
    }
    FoldingPart { // whatever passes behind it throws it open
        id: dustCover; material: "nitrided"
        opensWhen: carrier.On && carrier.back > 0.15 && !carrier.caught; apartOpen: true
        lockedWhen: carrier.fliesBack
        position: "0.23,-0.094,-0.052"; homeAngles: "0,90,10"; endAngles: "0,90,165"
        Block { width: 0.01; middle: -0.095; bevel: 0.004; round: 0.01; corners: [0.048,-0.05, 0.404,0.044] }
        Rod { axis: -0.052; middle: -0.094; from: 0.43; to: 0.03; radius: 0.010 }
        Spring { material: "blued"; from: 0.18; to: 0.28; axis: -0.052; middle: -0.094; radius: 0.012; wire: 0.009; turns: 7 }
        // its latch, pressed in as it snaps shut
        DrivenPin { by: dustCover.openFraction; led: [0,0, 0.05,1, 0.15,0]; at: "0.226,-0.080,0.034"; slidesBy: "0,-0.013,0"; bevel: 0.002; from: -0.095; to: -0.076
            radius: 0.007 }
    }

    // from the muzzle back, each keeps the next from coming off
    MuzzleDevice { // long enough to launch grenades from
        id: muzzle
        tableAngles: "0,0,0"; mass: 0.08; fittedAt: "-2.20,0,0"
        Stretch { name: "OnThread"; to: "-2.29,0,0"; turnsTo: "720,0,0"; byItself: true; time: 0.5 }
        Stretch { to: "-2.57,0,0" }
        thrownOffWhen: bullet.leaves && muzzle.Sliding // unscrewed, but still on
        fitsWhen: !gasBlock.Leaving && (!gasBlock.Sliding || gasBlock.out < 0.5)
        sounds: "screw"
        Lathe { material: "nitrided"; profile: [-2.14,0.032, -2.14,0.05, -2.25,0.05, -2.255,0.059, -2.28,0.059, -2.285,0.05, -2.32,0.05, -2.325,0.059,
                -2.35,0.059, -2.355,0.05] }
        Birdcage { id: flashHider; muzzle: -2.56 }
        // its lock, pressed for as long as it turns
        DrivenPlate { by: muzzle.held || !muzzle.On; at: "-2.19,0,0.055"; swings: [20,32]; width: 0.02
            outline: [-2.125,0.046, -2.125,0.060, -2.235,0.062, -2.235,0.050] }
    }
    SlidingPart {
        id: gasBlock; material: "nitrided"
        mass: 0.15; fittedAt: "-1.40,0,0"
        Stretch { to: "-2.13,0,0" } // up to a muzzle device left half off, which the finger then draws
        Stretch { name: "Leaving"; to: "-2.35,0,0"; when: muzzle.Off }
        handsTo: muzzle; handsWhen: muzzle.Sliding && gasBlock.Sliding && gasBlock.out > 0.99
        leavesWhen: muzzle.Off || muzzle.Sliding; fitsWhen: muzzle.Off && (!gasTube.Leaving || gasTube.out < 0.5)
        pushedHomeWhen: muzzle.On || muzzle.OnThread // each goes home before what comes after it
        Lathe { profile: [-1.32,0.046, -1.32,0.062, -1.48,0.062, -1.48,0.046, -1.32,0.046] }
        Lathe { axis: 0.11; profile: [-1.31,0.033, -1.31,0.046, -1.49,0.046, -1.50,0.035, -1.50,0] }
        Block { width: 0.06; bevel: 0.012; round: 0.015; corners: [-1.47,0.04, -1.33,0.12] }
        EaredSight { x: -1.40; low: 0.13; foot: 0.215; top: 0.335; wide: 0.042; half: 0.052 }
        FoldingPart { // raised for a grenade, it shuts the gas off
            id: gasRegulator
            handsTo: gasBlock; handsWhen: !gasBlock.On
            onlyForFiring: true
            position: "-1.36,0,0.16"; swings: [20,95]; sounds: "latchLight"
            Extrusion { material: "nitrided"; width: 0.07; bevel: 0.006; round: 0.01
                outline: [-1.345,0.150, -1.345,0.172, -1.50,0.172, -1.52,0.16, -1.50,0.150] }
        }
    }
    SlidingPart {
        id: gasTube
        mass: 0.06; fittedAt: "-0.7,0,0.11"
        Stretch { to: "-0.74,0,0.11" } // up to the gas block, which the finger then draws
        Stretch { name: "Leaving"; to: "-2.0,0,0.11"; when: gasBlock.Off }
        handsTo: gasBlock; handsWhen: !gasBlock.Off && gasTube.Sliding && gasTube.out > 0.99
        leavesWhen: !muzzle.On || gasBlock.Off; fitsWhen: gasBlock.Off && piston.On
        pushedHomeWhen: !gasBlock.Off
        Lathe { material: "steel"; axis: 0.11; profile: [-0.13,0.025, -0.13,0.032, -1.46,0.032, -1.46,0.025, -0.13,0.025] }
    }
    SpringPiston {
        id: piston; z: 0.11
        fittedAt: "-1.0,0,0.11"; seatRadius: 0.3
        Stretch { name: "Turned"; turnsTo: "90,0,0"; fingerWay: "-0.2,0,0"; letGo: Stretch.Home }
        Stretch { to: "-1.22,0,0.11"; turnsTo: "90,0,0"; letGo: Stretch.Onward; staysWhen: piston.out < 0.74; when: !gasBlock.On } // let go further out, it comes off
        covers: true; lockedWhen: piston.On && !gasTube.Off; leavesWhen: pistonPushed.On; fitsWhen: gasTube.Off && !gasBlock.On
        handsTo: carrier; handsWhen: handle.On // which joins them
        strikes: bullet.kicks && handle.Off && piston.On && gasBlock.On && gasRegulator.Folded
        pushed: pistonPushed.out
    }
    Lever { // without the handle, a finger can push the piston back, and the carrier with it
        id: pistonPushed; touchable: false
        drawnBy: piston; leavesWhen: piston.On && handle.Off
        fittedAt: "-1.0,0,0.11"; Stretch { to: "-0.525,0,0.11"; letGo: Stretch.Home }
        Node { id: pistonEnd; position: "0.5,0,0" } // where it has the carrier
    }
    SlidingPart { // its front swings down, then it comes off the receiver's edge
        id: handguard; material: "polymer"
        mass: 0.2
        fittedAt: "-0.13,0,0.02"; allAngles: "0,90,0"
        Stretch { name: "Tilted"; turnsTo: "0,72,0"; letGo: Stretch.Onward }
        Stretch { to: "-0.30,0,-0.25"; turnsTo: "0,72,0"; letGo: Stretch.Onward }
        Loft { bevel: 0.010; round: 0.03; oval: [0.75]; widths: [0.204, 0.210, 0.194]; top: [-0.108,0.163, -1.30,0.153]
            bottom: [-0.108,-0.133, -0.30,-0.142, -0.70,-0.138, -1.20,-0.116, -1.30,-0.095] }
        // collars at either end
        Loft { bevel: 0.007; round: 0.02; oval: [0.72]; widths: [0.214, 0.226]; top: [-0.108,0.170, -0.225,0.172]; bottom: [-0.108,-0.140, -0.225,-0.152] }
        Loft { bevel: 0.007; round: 0.02; oval: [0.72]; widths: [0.220, 0.198]; top: [-1.185,0.168, -1.30,0.160]; bottom: [-1.185,-0.128, -1.30,-0.100] }
        // ribs between the collars
        Loft { bevel: 0.003; oval: [0.75]; widths: [0.228]; top: [-0.266,0.1715, -0.294,0.1715]; bottom: [-0.266,-0.1525, -0.294,-0.1525]; count: 7
            step: "-0.0715,0,0" }
        Loft { bevel: 0.003; oval: [0.75]; widths: [0.224]; top: [-0.7665,0.169, -0.7945,0.169]; bottom: [-0.7665,-0.1466, -0.7945,-0.1455]; count: 6
            step: "-0.0715,0,0.0015" }
        Pin { material: "engraved"; x: -0.3165; z: 0.122; bevel: 0; radius: 0.010; length: 0.176; count: 12; step: "-0.0715,0,0" } // vents
        Lathe { material: "anodised"; axis: 0.03; profile: [-1.295,0.06, -1.295,0.10, -1.315,0.10, -1.315,0.06] }
    }

    StanagMagazine { id: magazine; material: "nitrided"; fittedTo: lower; latches: magazineCatch }

    Cases {}
    RifleShot { muzzle: -2.56; bareMuzzle: -2.25 }
    StanagFeed { id: feed; reachesRoundsWhen: lower.On }
    AmmoTray {}

    GameController {
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: [handle, carrier] }
            Step { brings: receiverPin.Out && !lower.On }
            Step { name: "carrier out"; brings: handle.Off && carrier.Off && firingPinRetainer.Off && firingPin.Off && bolt.Off }
            Step { name: "gas system out"; brings: handguard.Off && muzzle.Off && gasBlock.Off && gasTube.Off && piston.Off }
        }
        PutTogether {
            Step { name: "gas system in"; brings: piston.On && gasTube.On && gasBlock.On && muzzle.On && handguard.On }
            Step { name: "carrier in"; brings: bolt.On && firingPin.On && firingPinRetainer.On && carrier.On && handle.On }
            Step { brings: lower.On && receiverPin.In; still: feed.Empty && bullet.Unfired }
            Step { brings: magazine.On; still: feed.Empty && bullet.Unfired }
        }
        SeeThrough { level: 1; glass: [upper, carryHandle, lower]; edges: [handguard, grip, butt, gasBlock] }
        SeeThrough { level: 2; glass: [magazine, handguard, grip, butt, gasBlock]
            edges: [barrel, muzzle, flashHider, gasTube, gasRegulator, carrier, bolt, dustCover] }
    }
}
