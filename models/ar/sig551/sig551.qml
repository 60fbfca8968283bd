import Armourer

// 833 mm from muzzle (x -1.97) to butt. The charging handle joins the carrier to the piston rod above the barrel, round which the
// recoil spring lies. The bore lies at z 0, the closed bolt's face at x 0, the piston at z 0.115.
ModelScene {
    cartridge: "5.56x45"
    RootDetail {
        id: upper; material: "nitrided"
        showsRightSide: true // there are port and charging handle
        component Wall: Milled { // pressed of sheet: over a ledge it is narrower, where the handle runs
            thickness: 0.014; corners: 0.012; bevel: 0.004
            section: [0.084,-0.078, 0.084,-0.068, 0.092,-0.058, 0.092,0.058, 0.085,0.068, 0.085,0.5]
            outline: [-0.12,-0.078, -0.12,0.12, 0.95,0.12, 0.97,0.08, 0.97,-0.078]
        }
        Wall { only: "left" }
        Wall { only: "right"; holes: [[0.052,-0.048, 0.052,0.05, 0.402,0.05, 0.402,-0.048], [0.055,0.073, 0.055,0.104, 0.630,0.104, 0.630,0.073]] }
        Sheet { from: -0.12; to: 0.95; thickness: 0.014
            path: [-0.078,0.112, -0.0765,0.124, -0.070,0.140, -0.058,0.153, -0.040,0.162, -0.02,0.165, 0.02,0.165, 0.040,0.162, 0.058,0.153, 0.070,0.140,
                0.0765,0.124, 0.078,0.112] }
        Block { material: "rubber"; width: 0.003; middle: -0.070; corners: [0.04,0.064, 0.65,0.112] } // a lip closes the handle's slot
        Pressed { y: -0.092; line: [0.49,-0.035, 0.88,-0.035]; width: 0.045; out: 0.009 }
        Pressed { y: 0.092; line: [-0.02,0.020, 0.86,0.020]; width: 0.045; out: 0.009 }
        // the port's rim
        Block { width: 0.012; middle: -0.093; round: 0.015; corners: [0.025,-0.072, 0.43,0.064]; holes: [0.05,-0.052, 0.05,0.052, 0.405,0.052, 0.405,-0.052] }
        Pin { x: -0.07; z: -0.035; radius: 0.010; bevel: 0.003; length: 0.192; count: 2; step: "0,0,0.07" } // rivets hold the trunnion
        Pressed { y: 0.092; bothSides: true; line: [0.50,-0.062]; width: 0.016; out: -0.002; count: 5; step: "0.09,0,0" } // spot welds
        // drum sight
        Extrusion { width: 0.10; bevel: 0.01; round: 0.015; outline: [0.66,0.155, 0.68,0.205, 0.88,0.205, 0.91,0.15] }
        Lathe { axis: 0.228; bevel: 0.008; profile: [0.715,0, 0.715,0.058, 0.735,0.062, 0.82,0.062, 0.82,0] }
        Rod { axis: 0.228; flutes: 30; depth: 0.003; bevel: 0.003; from: 0.785; to: 0.815; radius: 0.0665 } // its knurl
        Rod { material: "engraved"; axis: 0.266; from: 0.821; to: 0.714; radius: 0.012 }
        Pin { flutes: 26; depth: 0.0025; x: 0.77; z: 0.18; radius: 0.022; from: -0.075; to: -0.045 }
        Marking { text: "SIG SG 551"; x: 0.55; y: 0.0925; z: -0.02; height: 0.03 }
        Marking { text: "SIG ARMS  SWITZERLAND"; x: 0.55; y: 0.0925; z: -0.055; height: 0.016 }
        Node {
            id: barrel; material: "nitrided"
            BarrelExtension {}
            Lathe { profile: [-0.085,0.045, -0.085,0.062, -0.16,0.062, -0.17,0.045, -1.64,0.042, -1.65,0.037, -1.75,0.037, -1.76,0.031, -1.815,0.031,
                    -1.815,0.0145, -1.77,0.0143] }
            // gas block, and the hooded front sight on it
            GasBlock { rear: -1.455; front: -1.64; z: 0.115 }
            Extrusion { width: 0.05; bevel: 0.01; round: 0.02; outline: [-1.47,0.15, -1.49,0.215, -1.58,0.215, -1.6,0.15] }
            Lathe { axis: 0.272; profile: [-1.5,0.046, -1.5,0.06, -1.57,0.06, -1.57,0.046, -1.5,0.046] }
            Extrusion { width: 0.012; bevel: 0.002; outline: [-1.542,0.21, -1.54,0.272, -1.53,0.272, -1.528,0.21] }
            Birdcage { id: flashHider; muzzle: -1.97 }
        }
        DrivenPlate { // a latch keeps gas tube and cap from turning
            id: gasLatch; by: (capped || gasTube.On || gasTube.Turned) && (gasCap.held || gasTube.held)
            at: "-1.61,0.03,0.165"; slidesBy: "0.03,0,0"
            width: 0.016; corners: [-1.625,0.150, -1.555,0.172]
        }
        Node { id: port; position: "0.25,-0.08,0"; angles: "75,0,0" } // cases fly along its z axis
    }

    HingedLower {
        id: lower; material: "nitrided"
        leavesWhen: rearPin.Out && (carrier.Off || carrier.back < 0.53 || carrier.caught) // a bolt that is held open does not keep it shut
        fitsWhen: !handguardDown.Sliding; closesWhen: carrier.Off || carrier.back < 0.53
        seatRadius: 0.45; tableAngles: "0,90,0"; mass: 0.7
        hinge: "-0.05,0,-0.11"; opens: 35; slidesOff.staysWhen: lower.out > 0.5
        Milled { // a wall on each side, drawn in below
            thickness: 0.012; corners: 0.016; round: 0.005; bevel: 0.005; section: [0.068,-0.27, 0.076,-0.246, 0.076,0.5]
            outline: [-0.10,-0.068, -0.10,-0.135, -0.01,-0.16, 0.01,-0.20, 0.45,-0.20, 0.47,-0.262, 0.80,-0.262, 0.95,-0.16, 0.972,-0.10, 0.94,-0.068]
        }
        Pressed { y: 0.076; bothSides: true; line: [0.03,-0.150, 0.42,-0.150]; width: 0.030; out: 0.006; soft: 0.009 } // stiffens it over the magazine
        Strip { width: 0.140; thickness: 0.014; path: [-0.092,-0.072, -0.092,-0.129, -0.008,-0.152, 0.014,-0.192] } // closed below, round the pin
        Extrusion { width: 0.13; outline: [0.01,-0.20, 0.0,-0.15, 0.045,-0.12, 0.055,-0.20] }
        Extrusion { width: 0.13; outline: [0.43,-0.25, 0.425,-0.10, 0.445,-0.10, 0.465,-0.25] }
        Block { width: 0.13; corners: [0.46,-0.262, 0.54,-0.246] }
        Block { width: 0.13; corners: [0.65,-0.262, 0.80,-0.246] }
        Extrusion { width: 0.13; bevel: 0.01; outline: [0.86,-0.22, 0.86,-0.09, 0.97,-0.09, 0.95,-0.16] }
        Strip { width: 0.06; thickness: 0.022; round: 0.06; path: [0.508,-0.24, 0.512,-0.425, 0.60,-0.438, 0.76,-0.43] } // trigger guard
        TwoSidedMarking { text: "S"; x: 0.564; y: 0.080; z: -0.165; height: 0.024 }
        TwoSidedMarking { text: "1"; x: 0.634; y: 0.080; z: -0.112; height: 0.024; finish: "red" }
        TwoSidedMarking { text: "3"; x: 0.778; y: 0.080; z: -0.112; height: 0.024; finish: "red" }
        TwoSidedMarking { text: "20"; x: 0.856; y: 0.080; z: -0.165; height: 0.024; finish: "red" }
        Node {
            id: grip; material: "polymer"
            Loft {
                bevel: 0.02; round: 0.06; oval: [0.6]; widths: [0.13, 0.15, 0.16, 0.168]
                top: [0.945,-0.170, 0.920,-0.235, 0.912,-0.31, 0.93,-0.38, 0.975,-0.49, 1.055,-0.645]
                bottom: [0.695,-0.25, 0.705,-0.33, 0.725,-0.41, 0.735,-0.49, 0.76,-0.57, 0.795,-0.64, 0.83,-0.715]
            }
            // ribs
            Extrusion { width: 0.169; round: 0.006; outline: [0.775,-0.395, 0.775,-0.380, 0.885,-0.345, 0.885,-0.360]; count: 7; step: "0.0175,0,-0.040" }
        }
        FireControl {
            id: fireControl
            strikesWhen: bolt.On; countsOnWhen: !trigger.reset
            cam: [0,202, 0.05,212, 0.15,231, 0.25,246, 0.35,257, 0.45,264, 0.55,267.5, 0.75,273]
            sears: [ // after a shot or a burst the hammer waits until the trigger is let go, also if the selector is turned on meanwhile
                Sear { state: Hammer.Disconnected; at: 267; sound: "soundCockBack"
                    when: !trigger.reset && (selector.Single || ((selector.Burst || hammer.Disconnected) && hammer.strokes > 2)) },
                Sear { state: Hammer.Cocked; at: 258; when: trigger.pulled < 0.81; sound: "soundCockFront" }
            ]
        }
        DrivenPin { // a ratchet beside the trigger counts a burst: one tooth a shot
            id: ratchet; by: hammer.strokes; led: [0,0, 1,0.333, 2,0.667, 3,1]; at: "0.595,0,-0.235"; swings: [20,90]
            flutes: 9; depth: 0.012; from: 0.03; to: 0.042; radius: 0.04
        }
        DrivenPlate { // the trigger's pawl holds the ratchet until the trigger is let go
            by: trigger.pulled; led: [0,0, 0.5,1]; at: "0.66,0.036,-0.2"; swings: [90,104]
            width: 0.01; outline: [0.675,-0.21, 0.63,-0.232, 0.632,-0.222, 0.65,-0.19, 0.675,-0.185]
        }
        DrivenPlate { // the hammer swings this lever, and that takes the ratchet on
            id: chargeover; by: hammer.back; led: [0,1, 0.6,0]; at: "0.52,0.036,-0.215"; swings: [20,34]
            width: 0.010; outline: [0.505,-0.225, 0.51,-0.195, 0.575,-0.185, 0.60,-0.195, 0.57,-0.205]
        }
        RifleSelector {
            id: selector; material: "nitrided"
            starts: "Auto"
            Notch { name: "Safe"; at: 90 }
            Notch { name: "Single"; at: 150 }
            Notch { name: "Burst"; at: 210; when: !selector.Single || !hammer.Disconnected } // a sear that waits for the trigger is in its way
            Notch { name: "Auto"; at: 270 }
        }
        SelectorDetent { tip: "0.70,0.05,-0.188" }
        DrivenPlate { by: trigger.pulled; at: "0.665,0,-0.225"; slidesBy: "0,0,-0.013"; width: 0.02; corners: [0.655,-0.245, 0.675,-0.215] } // the trigger's buffer
        RifleBoltCatch { id: boltCatch }
        MagazineCatchPlate {
            id: magazineCatch; at: "0.475,0,-0.23"; swings: [20,32]
            material: "nitrided"; width: 0.05; round: 0.01; outline: [0.455,-0.245, 0.46,-0.20, 0.485,-0.20, 0.495,-0.25, 0.485,-0.345, 0.465,-0.345]
        }
        PushedPin { id: rearPin; x: 0.90; z: -0.10; lockedWhen: !lower.On || frontPin.held; blocked: stock.Folded }
        PushedPin { id: frontPin; x: -0.05; z: -0.11; lockedWhen: lower.Sliding || lower.Off || rearPin.held }
        Piece { // closes the upper half behind the carrier, and carries the butt
            id: endPlate; position: "0.96,0,0.02"; material: "nitrided"
            Milled { // as round above as the roof that it closes
                nose: 100; corners: 0.006; round: 0.030; bevel: 0.005; section: [0.076,-0.12, 0.076,0.095, 0.052,0.140, 0.020,0.150]
                outline: [0.948,-0.12, 0.948,0.150, 0.982,0.150, 0.990,0.060, 0.990,-0.12]
            }
            FoldingPart { // folds to the right
                id: stock
                startsOpen: true
                handsTo: lower; handsWhen: !lower.On
                lockedWhen: lower.On && stock.Folded && upper.turnedOver; blocked: rearPin.Out || upper.turnedOver // pin or table are in its way
                position: "0.99,-0.07,0.02"; homeAngles: "0,0,182"; endAngles: "0,0,0"; sounds: "stockFold"; soundTaken: "soundPush"; soundLetGo: "soundRelease"
                Pin { material: "parkerised"; position: "0.99,-0.07,0.02"; angles: "90,0,0"; x: 0; z: 0; radius: 0.018; length: 0.18 }
                HeldButton { material: "parkerised"; x: 1.02; z: 0.05; radius: 0.026; from: 0.05; to: 0.085; by: stock.held || stock.openFraction < 0.98 }
                Milled { // an open frame with planed rims
                    material: "polymer"; nose: 100; corners: 0.04; round: 0.04; bevel: 0.018
                    section: [0.058,-0.52, 0.068,-0.30, 0.073,-0.08, 0.068,0.03, 0.038,0.105]
                    outline: [0.99,0.105, 2.135,0.075, 2.135,-0.505, 2.02,-0.46, 1.60,-0.26, 1.15,-0.10, 0.99,-0.07]
                    holes: [[1.24,-0.005, 1.94,-0.02, 1.96,-0.32, 1.90,-0.33, 1.60,-0.19, 1.26,-0.07]]
                }
                // the frame's stiffening rib
                Pressed { material: "polymer"; y: 0.066; bothSides: true; line: [1.21,0.042, 1.99,0.026, 2.01,-0.385, 1.90,-0.385, 1.585,-0.238, 1.22,-0.096]
                    width: 0.026; out: 0.006; soft: 0.008; round: 0.05 }
                Milled { material: "rubber"; nose: 100; corners: 0.012; round: 0.010; bevel: 0.008; section: [0.070,-0.52, 0.070,0.035, 0.044,0.085]
                    outline: [2.128,0.078, 2.150,0.074, 2.168,0.05, 2.175,-0.2, 2.168,-0.485, 2.150,-0.508, 2.128,-0.505]
                    grooves: [2.150,0.045, 2.150,-0.475, 0.008] }
            }
        }
    }
    RaisedWeapon { when: stock.Folded && upper.turnedOver; by: 0.1 } // it then lies on the folded stock

    Carrier {
        id: carrier; material: "parkerised"
        mass: 0.35
        stroke: Way { from: "0.5,0,0"; to: "0.975,0,0" }
        rate: 700; thrownBackWhen: capped && handle.On && piston.On
        sprungWhen: handle.On && piston.On
        Catch { at: 0.95; when: boltCatch.Up && lower.On }
        fittedAt: "0.975,0,0"; Stretch { to: "1.38,0,0" }
        freeWhen: !lower.On && handle.Off
        fitsWhen: bolt.On
        soundFront: "soundForward"; soundFallDown: "fallSteelHeavy"
        Extrusion { width: 0.11; bevel: 0.01; round: 0.012; outline: [0.03,0.068, 0.03,0.14, 0.44,0.14, 0.44,0.045, 0.42,0.045, 0.09,0.045, 0.09,0.068] }
        Lathe { profile: [0.42,0, 0.42,0.056, 0.085,0.056, 0.075,0.05, 0.075,0.035, 0.30,0.032, 0.30,0] }
        CamTrack {}
        Block { material: "engraved"; width: 0.1105; bevel: 0; round: 0.01; corners: [0.065,0.072, 0.105,0.104] } // seat of the handle
        SideGroove { y: 0.055; line: [0.15,0.104, 0.40,0.104] }
        TouchBox { position: "0.25,0,0.03"; size: "0.35,0.25,0.14" } // it is also moved through the wall, from either side
        Node { id: rodSeat; position: "0.05,0,0.115" }
    }
    HandleThroughRod {
        id: handle; z: 0.088
        fitsWhen: carrier.Closed && piston.On // under a closed lower receiver, too
        Block { material: "rubber"; width: 0.10; middle: -0.165; bevel: 0.018; round: 0.026; corners: [0.045,0.060, 0.155,0.116] }
    }
    TwoLugBolt {
        id: bolt
        fittedTo: carrier
        leavesWhen: true; handsTo: carrier; handsWhen: bolt.On && !carrier.Off // in the port, a finger on it has the carrier
        tableAngles: "0,270,0"
        FiringPin { at: "0.2,0,0"; slidesBy: "-0.013,0,0"; from: 0.43; to: 0.015; radius: 0.009 } // which stays in it
    }

    SpringPiston {
        id: piston; z: 0.115; head: -1.39
        fittedAt: "-1.34,0,0.115"; seatRadius: 0.25
        Stretch { to: "-2.69,0,0.115" }
        freeWhen: gasCap.Off && handle.Off; fitsWhen: gasTube.On
        pushedHomeWhen: !gasCap.Off // a little way out, it goes in before the cap
        strikes: bullet.kicks && handle.Off && piston.On && capped
        TouchBox { position: "-1.46,0,0.115"; size: "0.16,0.1,0.1" }
    }
    Condition { id: capped; when: gasCap.On || gasCap.Turned }
    GasPlug {
        id: gasCap; x: -1.635; z: 0.115; comes: -0.16
        seatRadius: 0.25
        fitsWhen: gasTube.On && (piston.Off || piston.out < 0.2)
        thrownOffWhen: bullet.leaves && gasCap.Sliding && gasCap.out > 0.5 && piston.On // half drawn, the gas blows it off
    }
    SlidingPart { // turned, it comes out through the gas block
        id: gasTube; material: "steel"
        seatRadius: 0.3; mass: 0.06
        fittedAt: "-1.34,0,0.115"
        Stretch { name: "Turned"; turnsTo: "90,0,0"; byItself: true; time: 0.3 }
        Stretch { to: "-2.44,0,0.115"; turnsTo: "90,0,0"; jumpsTo: 0.02 }
        leavesWhen: gasCap.Off && piston.Off
        Lathe { axis: 0.115; profile: [-0.13,0.025, -0.13,0.032, -1.625,0.032, -1.625,0.025, -0.13,0.025] }
        Block { width: 0.012; bevel: 0.002; corners: [-1.625,0.14, -1.59,0.158] }
    }
    SlidingPart { // pushed back it comes free of the gas block, and tilts off below
        id: handguardDown; material: "polymer"
        seatRadius: 0.3; mass: 0.1
        fittedAt: "-0.14,0,-0.02"; allAngles: "0,90,0"
        Stretch { name: "Freed"; to: "-0.11,0,-0.02"; fingerWay: "0,0,-0.04" }
        Stretch { to: "-0.11,0,-0.02"; turnsTo: "0,78,0"; fingerWay: "0,0,-0.15" }
        freeWhen: lower.Off; fitsWhen: !handguardUp.Between; pushedHomeWhen: !lower.Off
        Milled { // with grooves for the fingers
            nose: 100; corners: 0.02; round: 0.03; bevel: 0.008; depth: 0.010; section: [0.046,-0.117, 0.078,-0.092, 0.092,-0.045, 0.096,0.010, 0.093,0.062]
            outline: [-0.110,0.062, -1.452,0.062, -1.452,-0.075, -0.85,-0.115, -0.110,-0.115]
            grooves: [].concat(...Array.from({length: 20}, (_, i) => [-0.215 - 0.055 * i,-0.070, -0.215 - 0.055 * i,0.036, 0.022]))
            cuts: [-1.452,0.080,0, -1.452,0.080,0.1, -0.95,0.092,0]
        }
    }
    SlidingPart { // its rear tilts up, and it slides off
        id: handguardUp
        seatRadius: 0.3; mass: 0.07
        fittedAt: "-1.42,0,0.10"; allAngles: "0,90,0"
        Stretch { name: "Tilted"; turnsTo: "0,85,0" }
        Stretch { to: "-1.33,0,0.14"; turnsTo: "0,85,0"; fingerWay: "0.05,0,0.1" }
        freeWhen: handguardDown.Off
        soundFallDown: "fallPolymer"
        Block { visible: false; width: 0.01; middle: 0.085; corners: [-1.45,-0.10, -0.11,0.28] } // on the table it lies on this side
        Milled {
            material: "polymer"; nose: 100; corners: 0.012; round: 0.03; bevel: 0.008; section: [0.089,0.030, 0.086,0.100, 0.072,0.146, 0.044,0.171]
            outline: [-0.110,0.17, -1.452,0.162, -1.452,0.065, -0.110,0.065]; cuts: [-1.452,0.076,0, -1.452,0.076,0.1, -0.95,0.087,0]
            holes: Array(7).fill(-0.22).map((x, i) => [x - 0.16 * i,0.076, x - 0.16 * i,0.106, x - 0.10 - 0.16 * i,0.106, x - 0.10 - 0.16 * i,0.076])
        }
    }

    RifleMagazine { // clear, to show its rounds, with studs that join it to others
        id: magazine; material: "polymer"
        fittedTo: lower
        seatRadius: 0.3; allAngles: "0,270,0"; mass: 0.12
        fittedAt: "0.06,0,-0.16"
        Stretch { name: "Rocked"; turnsTo: "0,282,0"; letGo: Stretch.OuterEnd }
        Stretch { to: "0.02,0,-0.50"; turnsTo: "0,282,0" }
        latches: magazineCatch; sounds: "polymerMagazine"
        ClearBox { back: [0.407,-0.072, 0.400,-0.272, 0.350,-0.63, 0.283,-0.895]; front: [0.078,-0.072, 0.071,-0.249, 0.027,-0.57, -0.031,-0.799] }
        Node { // a rib on each side, where the cases have their necks
            Loft { position: "0,0.060,0"; oval: [0.3]; widths: [0.006]; round: 1; bevel: 0.002; top: [0.193,-0.10, 0.187,-0.257, 0.141,-0.59, 0.083,-0.822]
                bottom: [0.179,-0.10, 0.173,-0.257, 0.127,-0.59, 0.069,-0.818] }
            Loft { position: "0,-0.060,0"; oval: [0.3]; widths: [0.006]; round: 1; bevel: 0.002; top: [0.193,-0.10, 0.187,-0.257, 0.141,-0.59, 0.083,-0.822]
                bottom: [0.179,-0.10, 0.173,-0.257, 0.127,-0.59, 0.069,-0.818] }
        }
        // studs
        Pin { x: 0.103; z: -0.316; profile: [-0.084,0, -0.084,0.018, -0.066,0.022, 0.066,0.022, 0.084,0.018, 0.084,0]; count: 2; step: "0.247,0,-0.039" }
        Pin { x: 0.048; z: -0.647; profile: [-0.084,0, -0.084,0.018, -0.066,0.022, 0.066,0.022, 0.084,0.018, 0.084,0]; count: 2; step: "0.24,0,-0.072" }
        Extrusion { width: 0.128; bevel: 0.006; round: 0.01; outline: [0.298,-0.874, 0.287,-0.909, -0.042,-0.807, -0.032,-0.774] }
        bend: 0.5
    }

    Cases {}
    RifleShot { muzzle: -1.97 }
    StanagFeed { id: feed; reachesRoundsWhen: lower.On }
    AmmoTray {}

    GameController {
        id: gun
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: [handle, carrier] }
            Step { name: "lower off"; brings: frontPin.Out && rearPin.Out && lower.Off; ignores: handle; shows: [rearPin, frontPin, lower] }
            Step { name: "carrier out"; brings: handle.Off && carrier.Off && bolt.Off }
            Step { name: "gas system out"; brings: gasCap.Off && piston.Off && gasTube.Off && handguardDown.Off && handguardUp.Off }
        }
        PutTogether {
            Step { name: "gas system in"; brings: gasTube.On && piston.On && gasCap.On && handguardUp.On && handguardDown.On }
            Step { name: "carrier in"; brings: bolt.On && carrier.On && handle.On }
            Step { name: "lower on"; brings: lower.On && frontPin.In && rearPin.In }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [upper, endPlate, lower, grip]; edges: [magazine, stock, handguardDown, handguardUp] }
        SeeThrough { level: 2; glass: [magazine, handguardDown, handguardUp]; edges: [barrel, flashHider, gasTube, carrier, bolt, selector, trigger, chargeover] }
    }
}
