import Armourer

// 970 mm from muzzle (x -2.47) to butt. A long piston above the barrel is one with the carrier. The bore lies at z 0, the
// closed bolt's face at x 0, the piston at z 0.105.
ModelScene {
    cartridge: "5.56x45"
    RootDetail {
        id: upper; material: "anodised"
        showsRightSide: true // there are port and charging handle
        component Wall: Milled { // over a ledge it is narrower: there the handle runs
            thickness: 0.014; corners: 0.008; round: 0.005; bevel: 0.004
            section: [0.082,-0.078, 0.082,-0.066, 0.093,-0.052, 0.093,0.044, 0.083,0.058, 0.083,0.5]
            outline: [-0.10,-0.078, -0.10,0.112, 0.98,0.112, 0.98,-0.05, 0.95,-0.078]
        }
        Wall { only: "left" }
        Wall { only: "right"; holes: [[0.045,-0.044, 0.045,0.096, 0.88,0.096, 0.88,0.066, 0.41,0.066, 0.41,-0.044]] } // the port runs on as the handle's slot
        // the slot is dark: behind it runs the recoil spring
        Block { material: "engraved"; width: 0.002; middle: -0.068; bevel: 0; corners: [0.42,0.062, 0.885,0.10] }
        Sheet { from: -0.10; to: 0.98; thickness: 0.014
            path: [-0.076,0.102, -0.0745,0.120, -0.068,0.138, -0.057,0.153, -0.040,0.165, -0.02,0.17, 0.02,0.17, 0.040,0.165, 0.057,0.153, 0.068,0.138,
                0.0745,0.120, 0.076,0.102] }
        Pressed { y: 0.092; bothSides: true; line: [0.49,-0.030, 0.93,-0.030]; width: 0.030; out: -0.006; soft: 0.005 }
        // pins of the barrel's extension
        Pressed { y: 0.092; bothSides: true; line: [-0.065,-0.020]; width: 0.018; out: 0.004; soft: 0.008; count: 2; step: "0,0,0.045" }
        Block { width: 0.150; bevel: 0.008; corners: [-0.104,-0.100, -0.056,-0.066] } // closes it below, before the hinge
        CaseDeflector {}
        Block { width: 0.075; round: 0.02; corners: [-0.04,-0.135, 0.02,-0.07] } // hinge of the lower receiver
        // rear sight between its wings
        EaredSight { x: 0.760; low: 0.160; foot: 0.198; top: 0.290; wide: 0.062; half: 0.086; spread: 5 }
        Pin { flutes: 26; depth: 0.0025; x: 0.76; z: 0.235; radius: 0.028; from: -0.09; to: -0.062 }
        Node {
            id: barrel; material: "nitrided"
            BarrelExtension {}
            Lathe { profile: [-0.085,0.045, -0.085,0.062, -0.15,0.062, -0.16,0.045, -1.80,0.04, -1.81,0.036, -2.26,0.036, -2.27,0.031, -2.325,0.031,
                    -2.325,0.0145, -2.28,0.0143] }
            // gas block with its tube, the front sight between round wings on top
            GasBlock { rear: -1.49; front: -1.68; z: 0.105 }
            EaredSight { x: -1.578; low: 0.135; foot: 0.19; top: 0.298; wide: 0.038; sheet: true }
            Block { width: 0.04; bevel: 0.006; corners: [-1.60,-0.09, -1.52,-0.05] } // bayonet lug
            Lathe { axis: 0.105; profile: [-1.48,0.025, -1.48,0.034, -1.28,0.034, -1.28,0.025] } // gas tube
            // flash hider and brake
            Lathe { profile: [-2.255,0.032, -2.255,0.05, -2.325,0.055] }
            Lathe { flutes: 8; depth: 0.012; profile: [-2.325,0.03, -2.325,0.055, -2.455,0.055] }
            Lathe { profile: [-2.455,0.055, -2.47,0.052, -2.47,0.03, -2.34,0.028] }
        }
        Node { // two halves of ribbed polymer
            id: handguard; material: "polymer"
            Milled { // with flat sides, grooved below a ledge, and vents in it
                thickness: 0.02; corners: 0.016; round: 0.008; bevel: 0.006
                section: [0.050,-0.150, 0.082,-0.137, 0.100,-0.112, 0.106,-0.078, 0.109,-0.012, 0.106,0.048, 0.097,0.064, 0.095,0.108, 0.080,0.144, 0.052,0.168]
                outline: [-0.105,0.168, -0.105,-0.150, -1.28,-0.150, -1.28,0.158]
                holes: Array(6).fill(-0.25).map((x, i) => [x - 0.165 * i,0.080, x - 0.165 * i,0.112, x - 0.11 - 0.165 * i,0.112, x - 0.11 - 0.165 * i,0.080])
            }
            Pressed { y: 0.105; bothSides: true; line: [-0.20,-0.082, -0.20,0.030]; width: 0.026; out: -0.012; soft: 0.005; count: 20; step: "-0.052,0,0" }
            Block { width: 0.11; bevel: 0; corners: [-1.275,-0.148, -0.11,-0.136] } // its floor
            Lathe { material: "parkerised"; profile: [-1.275,0.05, -1.275,0.085, -1.295,0.085, -1.295,0.05] }
        }
        Node { id: port; position: "0.25,-0.08,0"; angles: "75,0,0" } // cases fly along its z axis
        Node { id: handleOut; position: "1.0,0,0" } // where the slot lets the handle out, seen from the carrier
    }

    Carrier { // with its long piston
        id: carrier; material: "bright"
        handsTo: handle; handsWhen: carrier.heldThroughOther && handle.On && !lower.On && carrier.back > 0.99 // there it comes out of its slot
        mass: 0.5; lockedWhen: lower.On && !carrier.heldThroughOther
        stroke: Way { from: "0.5,0,0"; to: "1.0,0,0" }
        rate: 800; thrownBackWhen: gasPort.On || gasPort.Turned; sprungWhen: !recoil.Off
        Catch { at: 0.955; when: boltCatch.Up && lower.On }
        FrontStop { on: handleOut; when: handle.Sliding || (handle.held && carrier.back > 0.97) } // the handle draws it on
        RearStop { at: 0.975; when: lower.On }
        fittedAt: "1.0,0,0"; Stretch { to: "2.1,0,0"; letGo: Stretch.OuterEnd; staysWhen: true } // pushed in, it leaves the hand where the handle goes in
        freeWhen: !lower.On && recoil.Off && handle.Off
        pushedHomeWhen: handle.held && handle.Off // drawn too far, it slips back to where the handle goes in
        fitsWhen: carrierCover.On && firingPin.On && camPin.On && bolt.On
        soundFront: "soundForward"
        Extrusion { width: 0.11; bevel: 0.01; round: 0.012; outline: [0.03,0.068, 0.03,0.135, 0.46,0.135, 0.46,0.045, 0.42,0.045, 0.42,0.058] }
        Sheet { from: 0.42; to: 0.085; thickness: 0.014; round: 0; path: [-0.054,0, -0.052,0.02, -0.045,0.06, 0.045,0.06, 0.052,0.02, 0.054,0] }
        Block { width: 0.006; middle: -0.054; bevel: 0.002; corners: [0.045,0.0, 0.42,0.075] } // its flank, which fills the port
        // the rail on which it runs
        Extrusion { width: 0.024; middle: -0.054; bevel: 0.009; round: 0.006
            outline: [0.075,0.052, 0.075,0.120, 0.440,0.120, 0.440,0.052, 0.240,0.052, 0.225,0.036, 0.130,0.036, 0.115,0.052] }
        Block { material: "engraved"; width: 0.002; middle: -0.0565; bevel: 0; corners: [0.05,0.030, 0.42,0.037] }
        Lathe { axis: 0.105; profile: [0.04,0, 0.04,0.02, -0.05,0.02, -0.06,0.015, -1.25,0.015, -1.26,0.023, -1.44,0.023, -1.44,0] }
        Lathe { axis: 0.105; profile: [-1.40,0.022, -1.40,0.0245, -1.408,0.0245, -1.408,0.022]; count: 3; step: "-0.014,0,0" }
        Block { material: "engraved"; width: 0.1105; bevel: 0; round: 0.01; corners: [0.285,0.066, 0.325,0.098] } // seat of the handle
        Lathe { material: "engraved"; axis: 0.095; bevel: 0; profile: [0.4615,0, 0.4615,0.024, 0.45,0.024] } // tunnel of the spring
        TouchBox { position: "0.33,0,0.10"; size: "0.24,0.24,0.08" } // through the walls
    }
    SlotHandle {
        id: handle; material: "nitrided"; x: 0.305; z: 0.082
        handsWhen: handle.On && (lower.On || carrier.back < 0.99); fitsWhen: carrier.On && carrier.back > 0.95
        // a stout hook
        Extrusion { width: 0.085; middle: -0.155; bevel: 0.014; round: 0.022
            outline: [0.285,0.045, 0.265,0.075, 0.27,0.125, 0.30,0.145, 0.345,0.14, 0.35,0.105, 0.33,0.06, 0.325,0.045] }
    }
    DrawnPart { // held, it comes out below, and frees the firing pin
        id: carrierCover; material: "bright"
        fittedTo: carrier
        lockedWhen: !carrier.Off
        allAngles: "0,270,0"; mass: 0.08
        fittedAt: "0.25,0,-0.02"; drawnTo: "0.25,0,-0.24"; byItself: true
        fitsWhen: carrier.Off
        soundIn: "soundIn2"; soundOut: "soundOut1"
        CarrierFloor {}
    }
    Condition { id: carrierFreeWhen; when: carrier.Off && carrierCover.Off }
    ArmaliteBolt {
        id: bolt
        fittedTo: carrier
        led: [0,0, 0.08,1]; turns: [0,1, 0.08,0]
    }
    CamPin { id: camPin; leavesWhen: carrierFreeWhen && firingPin.Off; fitsWhen: carrierFreeWhen && firingPin.Off && bolt.On
        TouchBox { position: "0.15,0,0.05"; size: "0.09,0.28,0.24" } // stands out of the carrier
    }
    ArmaliteFiringPin { id: firingPin; leavesWhen: carrierFreeWhen; fitsWhen: carrier.Off && camPin.On }
    SlidingPart { // it drops out as the firing pin is drawn to the rear, and is back with that
        id: retainingPin
        fittedTo: carrier; drawnBy: firingPin; leavesWhen: !firingPin.On; fitsWhen: firingPin.On; refitsWhen: firingPin.On
        tableAngles: "0,0,90"; mass: 0.01
        handAngles: "0,0,90"; soundOut: ""
        fittedAt: "0.388,0,0"; Stretch { to: "0.388,0.14,0"; byItself: true }
        Pin { material: "steel"; x: 0.388; z: 0; profile: [-0.05,0, -0.05,0.006, 0.05,0.006, 0.05,0.011, 0.058,0.011, 0.058,0] }
    }

    DrawnPart { // its end is the latch of the lower receiver: pressed, it lets that swing open
        id: recoil
        handsTo: lower; handsWhen: recoil.On && lower.On
        // right back, the open rifle's carrier draws it out
        drawnBy: carrier; covers: true; leavesWhen: recoil.held || (!lower.On && carrier.back > 0.98 && !carrier.heldThroughOther)
        allAngles: "0,90,0"; mass: 0.08
        fittedAt: "0.96,0,0.095"; drawnTo: "1.75,0,0.095"
        fitsWhen: !lower.On && carrier.On
        soundIn: "springIn"; soundOut: "springOut"
        Lathe { material: "steel"; axis: 0.095; profile: [0.96,0, 0.96,0.01, 0.17,0.01, 0.16,0.006, 0.16,0] }
        Coil { follows: carrier; followsWhen: recoil.On && carrier.On; from: 0.10; to: 0.955; pressedTo: 0.60; axis: 0.095; radius: 0.0175; wire: 0.007; turns: 34 }
        DrivenPlate { by: lower.heldThroughOther && recoil.On; at: "1,0,0.06"; slidesBy: "-0.015,0,0"; material: "parkerised"; width: 0.10; bevel: 0.01
            round: 0.015; outline: [0.955,-0.035, 0.955,0.135, 1.005,0.135, 1.02,0.11, 1.02,0.0, 1.0,-0.035] }
        TouchBox { position: "0.99,0,0.05"; size: "0.13,0.24,0.19" } // little of the latch shows behind the receiver
    }

    GasPlug {
        id: gasPort; x: -1.66; z: 0.105
        thrownOffWhen: bullet.leaves && gasPort.Sliding && gasPort.out > 0.5 // half drawn, the gas blows it out
    }

    HingedLower { // hangs on one pin; at its rear the recoil spring latches it
        id: lower; material: "anodised"
        frontPin: hingePin
        leavesWhen: recoil.Off || lower.heldThroughOther
        pushedOutWhen: recoil.Off && carrier.hitsRear
        closesWhen: !recoil.Between && (carrier.Off || carrier.back < 0.7)
        tableAngles: "0,90,0"; mass: 0.7
        hinge: "-0.01,0,-0.105"; opens: 40; slidesOff.staysWhen: lower.out > 0.5
        Milled { // a wall on each side
            thickness: 0.012; corners: 0.014; round: 0.004; bevel: 0.005; section: [0.069,-0.275, 0.076,-0.256, 0.076,0.5]
            outline: [-0.036,-0.08, -0.046,-0.092, -0.046,-0.120, -0.030,-0.138, 0.0,-0.143, 0.035,-0.148, 0.055,-0.163, 0.064,-0.19, 0.066,-0.268, 0.80,-0.268,
                0.94,-0.19, 1.04,-0.14, 1.04,-0.06, 0.97,-0.08]
        }
        Block { width: 0.13; corners: [0.41,-0.268, 0.54,-0.252] }
        Block { width: 0.13; corners: [0.65,-0.268, 0.80,-0.252] }
        Extrusion { width: 0.13; bevel: 0.01; outline: [0.86,-0.235, 0.86,-0.085, 1.04,-0.065, 1.04,-0.14, 0.94,-0.19] }
        StanagWell { side: 0.077 }
        GuardStrap {}
        // the forging is thinner within its rims
        Pressed { y: -0.087; outline: [0.105,-0.165, 0.385,-0.165, 0.385,-0.325, 0.100,-0.325]; round: 0.03; out: -0.005; soft: 0.03 }
        Marking { text: "DAEWOO PRECISION INDUSTRIES"; x: 0.235; y: 0.105; z: -0.20; height: 0.014 }
        Marking { text: "K2  CAL 5.56 MM"; x: 0.235; y: 0.105; z: -0.235; height: 0.022 }
        Marking { text: "K 428815"; x: 0.235; y: 0.105; z: -0.275; height: 0.022 }
        SelectorWords {}
        TwoSidedMarking { text: "3"; x: 0.667; y: 0.080; z: -0.225; height: 0.022 }
        ArmaliteGrip { id: grip }
        Driven { // a short buffer takes the carrier's last push
            id: buffer
            by: carrier.back; led: [0,0, 0.85,0, 0.96,1]; when: lower.On && carrier.On
            position: "0.975,0,0.0"; slidesFrom: "0.975,0,-0.02"; slidesTo: "1.0,0,-0.02"
            Lathe { material: "rubber"; axis: -0.03; profile: [1.03,0, 1.03,0.028, 0.985,0.028, 0.975,0.02, 0.975,0] }
        }
        FireControl {
            id: fireControl
            strikesWhen: firingPin.On; triggerResets: 0.38
            countsWhen: selector.Burst && !carrier.held; countsOnWhen: hammer.strokes < 3 // cocked by hand, it counts none
            cam: [0,202, 0.048,212, 0.143,231, 0.24,246, 0.33,257, 0.43,264, 0.52,267.5, 0.71,273]
            sears: [
                Sear { state: Hammer.Disconnected; at: 267; when: selector.Burst && hammer.strokes > 2 && !trigger.reset; sound: "soundCockBack" },
                DrivenPin { // a ratchet on the hammer's axis counts a burst: one tooth a shot
                    by: hammer.strokes; led: [0,0, 1,0.333, 2,0.667, 3,1]; at: "0.49,0,-0.20"; swings: [20,199]
                    flutes: 6; depth: 0.014; from: 0.028; to: 0.04; radius: 0.045
                }
            ]
        }
        RifleSelector { // all round: automatic, three rounds, safe, single
            id: selector
            allRound: true
            Notch { name: "Auto"; at: 45 }
            Notch { name: "Burst"; at: 135 }
            Notch { name: "Safe"; at: 225; when: !hammer.Fallen || selector.Safe }
            Notch { name: "Single"; at: 315 }
        }
        SelectorDetent { tip: "0.70,0.03,-0.188" }
        MagazineButton { id: magazineCatch; lockedWhen: !magazine.On && !lower.On }
        RifleBoltCatch { id: boltCatch }
        PushedPin { id: hingePin; x: -0.01; z: -0.105; lockedWhen: lower.Sliding || lower.Off }
        // block of the hinge
        Extrusion { width: 0.13; bevel: 0.014; round: 0.02; outline: [1.025,-0.15, 1.025,0.075, 1.04,0.09, 1.09,0.09, 1.09,-0.17, 1.04,-0.17] }
        // the knuckle round the hinge's pin
        Lathe { material: "nitrided"; position: "1.09,-0.07,-0.04"; angles: "0,90,0"; profile: [0.085,0.022, 0.085,0.032, 0.03,0.032, 0.03,0.022] }
        Driven { // its lock: folding, the butt slides down out of it
            by: stock.openFraction; led: [0,0, 0.1,1, 0.9,1, 1,0]
            position: "1.09,-0.07,-0.04"; slidesTo: "1.09,-0.07,-0.06"
            FoldingPart { // folds to the right
                id: stock
                startsOpen: true
                lockedWhen: lower.On && stock.Folded && upper.turnedOver; blocked: upper.turnedOver // the table is in its way
                handsTo: lower; handsWhen: !lower.On && (stock.openFraction > 0.99 || upper.turnedOver) // folded, it can still be unfolded
                position: "1.09,-0.07,-0.04"; homeAngles: "0,0,182"; endAngles: "0,0,0"; sounds: "stockFold"; soundTaken: "soundPush"; soundLetGo: "soundRelease"
                Pin { material: "nitrided"; position: "1.09,-0.07,-0.04"; angles: "90,0,0"; x: 0; z: 0; radius: 0.022; length: 0.28 }
                Milled { // moulded, with rounded sides
                    material: "polymer"; nose: 100; corners: 0.03; round: 0.012; bevel: 0.008
                    section: [0.066,-0.56, 0.077,-0.34, 0.077,0.030, 0.064,0.080, 0.040,0.106]
                    outline: [1.095,0.085, 1.28,0.105, 2.285,0.08, 2.285,-0.543, 1.60,-0.29, 1.24,-0.17, 1.095,-0.16]
                    holes: [[1.98,-0.26, 2.09,-0.30, 2.09,-0.21, 1.98,-0.18]]
                    cuts: [1.095,0.064,0, 1.095,0.064,0.1, 1.135,0.078,0]
                    grooves: [2.225,-0.49, 2.225,0.045, 0.012]
                }
                // hollowed between its rims
                Pressed { material: "polymer"; y: 0.074; bothSides: true; out: -0.016; soft: 0.012
                    outline: [1.34,0.005, 1.34,-0.095, 1.62,-0.180, 1.88,-0.275, 1.88,0.005] }
                Pressed { material: "stippled"; checkered: true; y: 0.061; bothSides: true; out: 0.002; soft: 0.004; round: 0.01
                    outline: [1.365,-0.018, 1.365,-0.080, 1.625,-0.158, 1.858,-0.244, 1.858,-0.018] }
                Milled { material: "rubber"; nose: 100; corners: 0.012; round: 0.010; bevel: 0.008; section: [0.072,-0.56, 0.072,0.035, 0.044,0.09]
                    outline: [2.280,0.085, 2.305,0.080, 2.320,0.05, 2.325,-0.22, 2.318,-0.53, 2.300,-0.552, 2.280,-0.548] }
            }
        }
    }
    RaisedWeapon { when: stock.Folded && upper.turnedOver; by: 0.1 } // it then lies on the folded stock

    StanagMagazine {
        id: magazine; material: "anodised"; tilts: 5
        fittedTo: lower; latches: magazineCatch
        byCarrier: [0.475,0.77, 0.485,0]; followerByBolt: [0.81,1.2, 0.89,0]; followerByCarrier: [0.62,1.2, 0.63,0]
    }

    Cases {}
    RifleShot { muzzle: -2.47 }
    StanagFeed { id: feed; reachesRoundsWhen: lower.On }
    AmmoTray {}

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [handle, carrier] }
            Step { brings: hingePin.Out && lower.Off; ignores: recoil; shows: [recoil, lower, hingePin] }
            Step { name: "carrier out"; brings: recoil.Off && handle.Off && carrier.Off && carrierCover.Off && firingPin.Off && camPin.Off && bolt.Off }
            Step { brings: gasPort.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: gasPort.On }
            Step { name: "carrier in"; brings: bolt.On && camPin.On && firingPin.On && carrierCover.On && carrier.On && handle.On && recoil.On }
            Step { brings: lower.On && hingePin.In }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [upper, lower, grip]; edges: [handguard, magazine, stock] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, buffer, carrier, carrierCover, bolt] }
    }
}
