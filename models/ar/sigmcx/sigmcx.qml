import Armourer

// 908 mm with the stock drawn out. No tube behind it: two return springs lie on the back of its carrier. The bore lies at
// z 0, the closed bolt's face at x 0.
ModelScene {
    cartridge: "5.56x45"
    RootDetail {
        id: upper; material: "anodised"
        showsRightSide: true // there are port, forward assist and magazine catch
        component Shell: Milled { // milled: upright walls under sloping shoulders
            thickness: 0.014; corners: 0.006; round: 0.004; bevel: 0.004
            section: [0.080,-0.078, 0.080,-0.066, 0.089,-0.056, 0.089,0.066, 0.056,0.125]; outline: [-0.085,-0.078, -0.085,0.125, 0.93,0.125, 0.93,-0.078]
        }
        Shell { only: "left" }
        Shell { only: "right"; holes: [[0.052,-0.055, 0.052,0.056, 0.402,0.056, 0.402,-0.055]] }
        // milled flats
        Pressed { y: 0.089; outline: [0.00,0.040, 0.88,0.040, 0.88,0.000, 0.62,0.000, 0.59,-0.030, 0.00,-0.030]; round: 0.012; out: -0.008; soft: 0.007 }
        PicatinnyRail { from: -0.08; teeth: 20; top: 0.152 }
        Block { material: "anodised"; width: 0.150; bevel: 0.006; corners: [-0.086,-0.096, -0.056,-0.066] } // closes it below, before the hinge
        CaseDeflector {}
        AssistHousing {}
        Block { width: 0.075; round: 0.02; corners: [-0.04,-0.135, 0.02,-0.07] } // its two lugs, for the pins
        Block { width: 0.075; round: 0.02; corners: [0.755,-0.155, 0.825,-0.07] }
        Node {
            id: barrel; material: "nitrided"
            BarrelExtension {}
            Lathe { profile: [-0.085,0.045, -0.085,0.066, -0.22,0.066, -0.23,0.046, -1.40,0.046, -1.41,0.038, -1.955,0.038, -1.965,0.031, -2.03,0.031,
                    -2.03,0.0145, -1.99,0.0143] }
            Pin { material: "steel"; x: -0.12; z: -0.03; radius: 0.018; length: 0.14; count: 2; step: "-0.07,0,0" } // two screws clamp it
            Extrusion { width: 0.09; bevel: 0.012; round: 0.015; outline: [-1.20,-0.055, -1.20,0.12, -1.37,0.12, -1.38,0.055, -1.37,-0.055] } // gas block
            Birdcage { muzzle: -2.175 }
        }
        FlipRearSight { id: rearSight; material: "nitrided"; along: 0.80 }
        Node { id: port; position: "0.25,-0.07,0"; angles: "75,0,0" } // cases fly along its z axis
    }

    ArmaliteLower {
        id: lower
        takenOff: true; wellFlares: true; wellRibs: 4; seatRadius: 0.45; triggerResets: 0.31
        tableAt: "1.05,0,-0.52"; tableAngles: "0,90,0"
        leavesWhen: rearPin.Out && (stockBase.Off || stock.notchesTurned < 1.5) // drawn out, it keeps the receivers together
        closesWhen: !recoil.Between && (carrier.Off || carrier.back < 0.06) && (stockBase.Off || stock.notchesTurned < 2.5)
        // closes the upper receiver, and takes the springs' push
        Block { material: "anodised"; width: 0.145; bevel: 0.012; round: 0.02; corners: [0.945,-0.12, 1.0,0.082] }
        Block { material: "anodised"; width: 0.10; corners: [0.995,-0.115, 1.02,-0.09]; count: 4; step: "0,0,0.05" } // a rail for any butt
        Marking { text: "SIG MCX"; x: 0.288; y: 0.105; z: -0.17; height: 0.032 } // far out, or the letters would settle on the wall under the well
        Marking { text: "SIG SAUER  NEWINGTON NH"; x: 0.288; y: 0.105; z: -0.215; height: 0.0105 }
        Marking { text: "MULTI CAL"; x: 0.288; y: 0.105; z: -0.245; height: 0.016 }
        Marking { text: "63C 001288"; x: 0.288; y: 0.105; z: -0.28; height: 0.016 }
        SelectorWords { fires: "red" }
        ArmaliteGrip { // steeper than most, with a flat foot
            id: grip
            back: [0.97,-0.155, 0.925,-0.245, 0.925,-0.35, 0.965,-0.50, 1.015,-0.69]
            front: [0.70,-0.245, 0.712,-0.34, 0.74,-0.45, 0.755,-0.56, 0.78,-0.725]
            roughBack: [0.895,-0.29, 0.925,-0.48, 0.965,-0.655]; roughFront: [0.755,-0.34, 0.78,-0.50, 0.81,-0.69]
        }
        MagazineCatch { // for a left thumb
            id: leftCatch
            position: "0.452,0.078,-0.225"; slidesTo: "0.452,0.06,-0.225"
            Pin { material: "anodised"; checkered: true; x: 0.452; z: -0.225; radius: 0.02; from: 0.07; to: 0.092 }
        }
    }

    DrawnPart { // slides down off its rail, while its catch is pressed
        id: stockBase; material: "anodised"
        fittedTo: lower
        apart: "On"; leavesWhen: stock.notchesTurned < 1.5
        handsTo: lower; handsWhen: !gun.firing // then it is only something to hold that by
        tableAt: "2.8,0,0.6"; allAngles: "0,90,0"; mass: 0.2
        fittedAt: "1.05,0,-0.02"; drawnTo: "1.05,0,-0.32"
        soundHome: "latchHeavy"; soundUnlock: "latchLight"
        Milled { // a block with planed edges
            nose: 100; corners: 0.010; round: 0.004; bevel: 0.006; section: [0.056,-0.13, 0.075,-0.108, 0.075,0.050, 0.048,0.083]
            outline: [1.005,-0.13, 1.005,0.083, 1.075,0.083, 1.105,0.060, 1.195,0.060, 1.245,0.025, 1.245,-0.105, 1.215,-0.13]
            cuts: [1.130,0.075,0, 1.130,0.075,0.1, 1.245,0.050,0]
        }
        Milled { // beside it the sleeves of its rails
            nose: 100; corners: 0.006; round: 0.004; bevel: 0.005; section: [0.108,-0.096, 0.130,-0.080, 0.130,-0.020, 0.108,-0.004]
            outline: [1.012,-0.096, 1.000,-0.084, 1.000,-0.016, 1.012,-0.004, 1.345,-0.004, 1.362,-0.022, 1.362,-0.078, 1.345,-0.096]
            grooves: [1.07,-0.062, 1.23,-0.062, 0.008, 1.07,-0.038, 1.23,-0.038, 0.008]
        }
        ScrewHead { x: 1.032; z: -0.05; wall: -0.130; r: 0.013; tall: 0.006; drive: "hex" }
        latches: [ Piece {
            position: "1.05,0,-0.14"; slidesTo: "1.05,0,-0.125"
            Block { material: "nitrided"; width: 0.05; bevel: 0.006; corners: [1.03,-0.15, 1.07,-0.10] }
        } ]
        DrivenPin { by: stockBase.held || !stockBase.On; at: "1.05,0,-0.10"; swings: [0,90]; material: "nitrided"; bevel: 0.003; from: -0.086; to: 0.086
            radius: 0.018
            Block { material: "engraved"; width: 0.1725; bevel: 0; corners: [1.036,-0.103, 1.064,-0.097] }
        } // a screw that its catch turns
        DrivenPin { // the button that holds the rails, and its pin in one of their notches
            by: stock.held; at: "1.29,0.13,-0.05"; slidesBy: "0,0.012,0"
            material: "parkerised"; profile: [0.10,0, 0.10,0.008, 0.125,0.008, 0.125,0.016, 0.138,0.016, 0.138,0]
        }

        Toggle { // its end is drawn out on two flat rails
            id: stock
            handsTo: stockBase; handsWhen: !gun.firing || !stockBase.On
            position: "1.46,0,-0.05"; slidesTo: "2.0,0,-0.05"
            passes: true; clicksAt: 0.6; staysWhen: stock.notchesTurned > 2.2 && stock.notchesTurned < 2.8 // its rails have no notch there
            Condition { id: lowerShuts; when: lower.Hinged && lower.out < 0.2 } // a closing lower receiver pushes the stock in to its first notch
            Notch { name: "In"; at: 0 }
            Notch { name: "First"; at: 0.18 }
            Notch { name: "Second"; at: 0.39; when: !lowerShuts }
            Notch { name: "Out"; at: 1; when: !lowerShuts }
            soundToggle: "latchLight"; soundTaken: "soundPush"; soundLetGo: "soundRelease"
            Block { material: "nitrided"; width: 0.034; middle: 0.103; bothSides: true; bevel: 0.006; corners: [0.445,-0.08, 1.45,-0.02] }
            // their notches
            Block { material: "engraved"; width: 0.002; middle: 0.1205; bevel: 0; round: 0.006; corners: [0.88,-0.060, 0.91,-0.040]; count: 3
                step: "0.15,0,0" }
            Milled { // a frame that one sees through
                material: "polymer"; nose: 100; corners: 0.03; round: 0.010; bevel: 0.010
                section: [0.052,-0.56, 0.088,-0.30, 0.137,-0.130, 0.137,0.035, 0.100,0.095]
                outline: [1.545,0.095, 1.445,0.090, 1.385,0.035, 1.380,-0.125, 1.415,-0.25, 1.46,-0.54, 1.53,-0.56, 1.555,-0.30, 1.56,-0.06]
                holes: [[1.458,-0.18, 1.508,-0.18, 1.512,-0.34, 1.494,-0.46, 1.472,-0.44]]
                cuts: [1.380,0.125,0, 1.380,0.125,0.1, 1.415,0.140,0]
            }
            Pressed { material: "polymer"; y: 0.137; bothSides: true; line: [1.432,0.018, 1.432,-0.108]; width: 0.014; out: -0.006; soft: 0.005; count: 4
                step: "0.026,0,0" }
            Milled { // its rubber pad
                material: "rubber"; nose: 100; corners: 0.012; round: 0.010; bevel: 0.008
                section: [0.046,-0.56, 0.080,-0.30, 0.120,-0.130, 0.120,0.035, 0.090,0.085]
                outline: [1.538,0.085, 1.565,0.075, 1.580,0.03, 1.584,-0.06, 1.578,-0.30, 1.552,-0.535, 1.522,-0.555, 1.545,-0.30, 1.550,-0.06]
            }
        }
    }

    SlidingPart { // the front pin holds it: with that out it runs forward off the barrel
        id: handguard; material: "nitrided"
        tableAt: "2.6,0,1.05"; seatRadius: 0.35; mass: 0.3
        fittedAt: "-0.75,0,0"
        Stretch { to: "-0.80,0,0" }
        Stretch { name: "OverMuzzle"; to: "-3.0,0,0.05"; turnsTo: "0,3,0"; letGo: Stretch.Onward }
        leavesWhen: frontPin.Out; closesWhen: frontPin.Out && !piston.Between && !gasKey.Between
        lockedWhen: handguard.OverMuzzle && bullet.kicks // a shot takes it out of the hand
        Sheet { from: -0.09; to: -1.50; thickness: 0.014; path: [-0.089,0.095, -0.05,0.134, 0.05,0.134, 0.089,0.095] }
        Sheet { from: -0.09; to: -1.50; thickness: 0.014; path: [-0.089,-0.065, -0.05,-0.112, 0.05,-0.112, 0.089,-0.065] }
        Block { // two rows of slots through either wall: what is clamped on holds there
            width: 0.014; middle: 0.089; bothSides: true; corners: [-1.50,-0.07, -0.09,0.10]
            slots: Array(7).fill(-0.20).reduce((all, first, i) => all.concat([0.064, -0.016].reduce((row, z) => row.concat(first - 0.183 * i,z,
                    first - 0.183 * i - 0.11,z, 0.038), [])), [])
        }
        PicatinnyRail { from: -1.487; teeth: 28; top: 0.152 }
        Lathe { profile: [-0.088,0.05, -0.088,0.088, -0.10,0.088, -0.10,0.05] }
        FlipFrontSight { id: frontSight; material: "nitrided"; along: -1.41 }
    }

    Condition { id: closedIn; when: carrier.On && lower.On } // the receivers hold what sits on the carrier
    ArmaliteCarrier { // its upper half, with the springs on its back; the lower one closes over bolt and firing pin
        id: carrier; material: "parkerised"
        assistedWhen: forwardAssist.held; drawnOutWhen: handle.SlidingOut || handle.Free
        lockedWhen: (!carrier.Off && !handle.Off && handle.held) || closedIn
        tableAt: "-1.9,-0.07,0.84"; mass: 0.3; handAngles: upper.turnedOver ? "0,0,0" : "180,0,0" // its left side up
        stroke: Way { from: "0.5,0,0"; to: "0.955,0,0" }
        rate: 800; thrownBackWhen: piston.On && (gasKey.On || gasKey.Turned)
        sprungWhen: lower.On && recoil.On
        Catch { at: 0.94; when: boltCatch.Up && lower.On }
        FrontStop { on: handle.pulls; when: handle.held }
        RearStop { on: handle.pulls; when: handle.held && !lower.On }
        fittedAt: "0.955,0,0"; Stretch { to: "1.65,0,0.02"; turnsTo: "0,6,0" }
        freeWhen: !lower.On && !lower.held
        fitsWhen: carrierCover.On && !recoil.Between
        handleHook: handle.pulls
        soundFront: "soundForward"
        Sheet { from: 0.42; to: 0.085; thickness: 0.014; round: 0
            path: [-0.054,0, -0.052,0.02, -0.038,0.04, -0.016,0.053, 0.016,0.053, 0.038,0.04, 0.052,0.02, 0.054,0] }
        Sheet { from: 0.42; to: 0.48; thickness: 0.013; round: 0
            path: [-0.046,-0.030, -0.0545,-0.005, -0.051,0.02, -0.037,0.041, -0.015,0.053, 0.015,0.053, 0.037,0.041, 0.051,0.02, 0.0545,-0.005, 0.046,-0.030] }
        // the piston strikes its front
        Extrusion { width: 0.036; round: 0.006; outline: [0.09,0.055, 0.09,0.10, 0.16,0.10, 0.18,0.075, 0.475,0.075, 0.48,0.055] }
        Block { width: 0.112; corners: [0.19,0.045, 0.205,0.083] } // takes the springs
        // notches for the forward assist
        Extrusion { width: 0.01; middle: -0.058; bevel: 0.003; outline: [0.43,-0.01, 0.432,0.02, 0.44,0.02, 0.44,-0.01]; count: 3; step: "0.02,0,0" }
        DrivenPlate { // blocks the firing pin until the hammer comes
            by: hammer.back; led: [0,1, 0.2,0]; at: "0.46,0.03,0.03"; swings: [90,104]
            width: 0.01; outline: [0.40,-0.012, 0.40,0.012, 0.45,0.035, 0.47,0.035, 0.46,0.015, 0.415,-0.012]
        }
        // the pin that keeps the firing pin in
        DrivenPin { id: strikerPin; by: firingPin.held || !firingPin.On; at: "0.388,0,0"; slidesBy: "0,0.035,0"
            profile: [-0.03,0, -0.03,0.006, 0.056,0.006, 0.056,0.013, 0.064,0.013, 0.064,0] }
    }
    SlidingPart { // held, it swings down at its rear, and then off
        id: carrierCover; material: "parkerised"
        fittedTo: carrier
        lockedWhen: !carrierCover.Off && closedIn; handsTo: carrier; handsWhen: !carrierCover.Off && !carrier.Off
        tableAt: "-1.6,-0.07,0.3"; allAngles: "0,270,0"; mass: 0.08
        fittedAt: "0.10,0,-0.02"
        Stretch { name: "Open"; turnsTo: "0,284,0"; byItself: true }
        Stretch { to: "0.10,0,-0.26"; byItself: true }
        fitsWhen: carrier.Off && firingPin.On
        CarrierFloor {}
    }
    DrawnPart { // both springs with their rods
        id: recoil
        fittedTo: carrier
        lockedWhen: !recoil.Off && closedIn; handsTo: carrier; handsWhen: !recoil.Off && !carrier.Off
        tableAt: "-2.98,-0.07,0.87"; seatRadius: 0.25; allAngles: "0,270,0"; mass: 0.06
        fittedAt: "0.55,0,0.066"; drawnTo: "0.62,0,0.24"; turnsTo: "0,262,0"; byItself: true
        fitsWhen: carrier.Off
        Rod { material: "steel"; axis: 0.066; middle: 0.045; bothSides: true; from: 0.22; to: 0.21; radius: 0.011 }
        Spring { from: 0.925; to: 0.22; axis: 0.066; middle: 0.045; radius: 0.0105; wire: 0.005; turns: 34; pressedBy: springPlate }
        Spring { from: 0.925; to: 0.22; axis: 0.066; middle: -0.045; radius: 0.0105; wire: 0.005; turns: 34; pressedBy: springPlate }
        DrivenPlate { // stays against the lower receiver's end, as the carrier runs back under it; with that open, nothing presses it
            id: springPlate; by: carrier.back; when: lower.On && carrier.On; at: "0.925,0,0.066"; slidesBy: "-0.455,0,0"
            width: 0.122; corners: [0.925,0.045, 0.94,0.086]
            Lathe { axis: 0.066; middle: 0.045; bothSides: true; profile: [0.93,0, 0.93,0.0055, 0.56,0.0055, 0.555,0.003, 0.555,0] }
        }
        TouchBox { position: "0.6,0,0.066"; size: "0.7,0.13,0.05" }
    }

    ChargingHandle {
        id: handle; hookBack: 0.955; twoLatches: true
        handsTo: carrier; handsWhen: !lower.On && carrier.On && carrier.back > 0.95 // it goes on with the carrier, out of the open rifle
        Sheet { from: 0.04; to: 0.94; thickness: 0.008; round: 0
            path: [-0.028,0.08, -0.028,0.114, -0.018,0.114, -0.014,0.110, 0.014,0.110, 0.018,0.114, 0.028,0.114, 0.028,0.08] }
    }

    Condition { id: carrierBare; when: carrier.Off && carrierCover.Off }
    ArmaliteBolt {
        id: bolt
        fittedTo: carrier
        led: [0,0, 0.088,1]; turns: [0,1, 0.088,0]
        leavesWhen: carrierBare && firingPin.Off; fitsWhen: carrierBare
        tableAt: "-0.5,-0.09,0.75"
    }
    CamPin { id: camPin; leavesWhen: carrierBare && firingPin.Off; fitsWhen: carrierBare && firingPin.Off && bolt.On; tableAt: "-1.45,-0.11,0.42" }
    ArmaliteFiringPin {
        id: firingPin
        leavesWhen: carrierBare; fitsWhen: carrierBare && camPin.On; tableAt: "-2.9,-0.12,0.6"
        // stands in the carrier, and so is pressed as the pin is struck
        Coil { by: hammer.back; led: [0,1, 0.05,0]; from: 0.32; to: 0.37; pressedTo: 0.333; radius: 0.015; wire: 0.004; turns: 5 }
    }

    GasPlug {
        id: gasKey; x: -1.38; z: 0.088; jumpsTo: 0
        tableAt: "3.4,0,0.65"; seatRadius: 0.25
        freeWhen: handguard.Off; fitsWhen: !piston.Sliding || piston.out < 0.235
        pushedHomeWhen: handguard.Sliding
        thrownOffWhen: bullet.leaves && gasKey.Sliding && gasKey.out > 0.47 && handguard.Off // half drawn, the gas blows it out
    }
    StrokePiston {
        id: piston; z: 0.088; head: -1.265; rear: 0.085; collar: -0.43
        tableAt: "2.95,0,0.65"; seatRadius: 0.3
        Stretch { to: "-2.65,0,0.088" }
        freeWhen: handguard.Off; leavesWhen: !carrier.fliesBack; fitsWhen: gasKey.Off
        pushedHomeWhen: !gasKey.Off // a little way out, it goes in before the key
        handsTo: gasKey; handsWhen: piston.On && !gasKey.Off // which closes its way out
        thrownOffWhen: bullet.leaves && piston.Sliding && piston.out > 0.235 && gasKey.Off && handguard.Off
    }

    StanagMagazine {
        id: magazine; seatRadius: 0.3
        fittedTo: lower; latches: [lower.magazineCatch, leftCatch]
        byCarrier: [0.52,0.77, 0.53,0]; followerByBolt: [0.89,1.2, 0.96,0]; followerByCarrier: [0.68,1.2, 0.69,0]
        moulded: true // smooth, with ridges along its edges, a panel between them, and a foot
        Extrusion { material: "polymer"; width: 0.1236; bevel: 0.014
            outline: [0.397,-0.30, 0.398,-0.435, 0.397,-0.497, 0.395,-0.559, 0.392,-0.621, 0.387,-0.682, 0.381,-0.744, 0.374,-0.805, 0.365,-0.866, 0.357,-0.912,
                0.042,-0.862, 0.055,-0.80, 0.063,-0.75, 0.070,-0.70, 0.076,-0.645, 0.080,-0.59, 0.082,-0.54, 0.083,-0.49, 0.084,-0.435, 0.085,-0.30] }
        Extrusion { material: "polymer"; width: 0.138; bevel: 0.004; round: 0.003; outline: [0.093,-0.412, 0.150,-0.418, 0.150,-0.436, 0.093,-0.430]; count: 12
            step: "-0.0025,0,-0.034" }
        Extrusion { material: "polymer"; width: 0.138; bevel: 0.004; round: 0.003; outline: [0.332,-0.438, 0.390,-0.444, 0.390,-0.462, 0.332,-0.456]; count: 12
            step: "-0.0025,0,-0.034" }
        Pressed { material: "polymer"; y: 0.0618; bothSides: true; out: -0.005; soft: 0.005
            outline: [0.178,-0.425, 0.306,-0.435, 0.302,-0.62, 0.276,-0.835, 0.148,-0.815, 0.170,-0.64] }
        Extrusion { material: "polymer"; width: 0.142; bevel: 0.008; round: 0.012; outline: [0.372,-0.890, 0.363,-0.957, 0.016,-0.895, 0.028,-0.838] }
    }
    ArmaliteDustCover { id: dustCover }
    ForwardAssist { id: forwardAssist }

    Cases {}
    RifleShot { muzzle: -2.175 }
    StanagFeed { id: feed; reachesRoundsWhen: lower.On }
    AmmoTray {}

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [handle, carrier] }
            Step { name: "lower off"; brings: rearPin.Out && frontPin.Out && lower.Off; still: !carrier.Off && !handle.Off }
            Step { name: "carrier out"; brings: carrier.Off && handle.Off && recoil.Off && carrierCover.Off && firingPin.Off && camPin.Off && bolt.Off }
            Step { name: "gas system out"; brings: handguard.Off && gasKey.Off && piston.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "gas system in"; brings: piston.On && gasKey.On && handguard.On }
            Step { name: "carrier in"; brings: bolt.On && camPin.On && firingPin.On && carrierCover.On && recoil.On && handle.On && carrier.On }
            Step { name: "lower closed"; brings: lower.On && frontPin.In && rearPin.In; shows: [carrier, lower, frontPin, rearPin]; through: upper }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [upper, lower]; edges: [grip, handguard, magazine, dustCover] }
        SeeThrough { level: 2; glass: [handguard, magazine, dustCover]; edges: [barrel, stockBase, carrierCover, bolt] }
        SeeThrough { when: gun.detaching && lower.Off && !bolt.Off; edges: [upper, carrierCover] }
        SeeThrough { when: !gun.detaching && !gun.firing && handguard.On && carrier.Off; edges: carrierCover }
    }
}
