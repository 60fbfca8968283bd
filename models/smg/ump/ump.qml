import Armourer

// 690 mm with the stock open, from muzzle (x -1.52) to butt. The bore lies at z 0, the closed bolt's face at x -0.52.
ModelScene {
    cartridge: "45 ACP"
    RootDetail {
        id: upper; material: "polymer"
        Node { // of black polymer, with steel rails inside
            id: body
            readonly property var vents: [-1.195, -0.985, -0.775].map(x => [x - 0.080,-0.064, x - 0.072,-0.050, x - 0.058,-0.044, x + 0.058,-0.044,
                    x + 0.072,-0.050, x + 0.080,-0.064, x + 0.072,-0.078, x + 0.058,-0.084, x - 0.058,-0.084, x - 0.072,-0.078])
            component Half: Milled { // one moulding with handguard: below a ledge it is a step broader
                nose: -1.31; thickness: 0.026; corners: 0.018; round: 0.004; bevel: 0.006
                section: [0.050,-0.206, 0.070,-0.190, 0.115,-0.128, 0.115,-0.006, 0.090,0.100, 0.054,0.157]
                outline: [-1.40,0.05, -1.395,0.115, -1.36,0.156, 0.62,0.156, 0.74,0.122, 0.74,-0.115, -0.216,-0.115, -0.222,-0.130, -0.222,-0.200, -0.62,-0.205,
                    -1.29,-0.182, -1.345,-0.15, -1.385,-0.05]
                cuts: [-1.33,0.115,0, -1.33,0.115,0.1, -1.40,0.080,0]
            }
            // the left half has the handle's channel
            Half { only: "left"; holes: [[-0.995,0.073, -0.435,0.073, -0.435,0.110, -0.500,0.110, -0.515,0.101, -0.995,0.101]].concat(body.vents) }
            Half { only: "right"; holes: [[-0.51,0.038, -0.51,0.102, -0.21,0.102, -0.21,0.038]].concat(body.vents) } // the right half has the port
            Milled { // the rear half stands out
                nose: 100; thickness: 0.030; corners: 0.018; round: 0.004; bevel: 0.006
                section: [0.120,-0.006, 0.128,0.002, 0.128,0.022, 0.104,0.104, 0.064,0.164]
                outline: [-0.150,-0.006, -0.085,0.164, 0.62,0.164, 0.742,0.127, 0.742,-0.006]
                cuts: [-0.112,0.128,0, -0.064,0.108,0.10, -0.152,0.110,0]
            }
            Block { width: 0.12; bevel: 0; corners: [-1.30,0.1305, 0.62,0.14] } // its ceiling, seen through the port
            Block { material: "engraved"; width: 0.004; middle: 0.0775; bevel: 0; corners: [-1.02,0.068, -0.41,0.106] } // the dark behind the handle's channel
            Block { material: "engraved"; width: 0.13; bevel: 0; corners: [-1.32,-0.165, -0.56,-0.045] } // the dark below the barrel
            Milled { // the magazine well, stiffened below
                nose: 100; corners: 0.012; round: 0.005; bevel: 0.008; section: [0.103,-0.45, 0.107,-0.310, 0.097,-0.295, 0.100,-0.08]
                outline: [-0.200,-0.08, -0.222,-0.14, -0.222,-0.43, -0.490,-0.45, -0.515,-0.30, -0.545,-0.20, -0.565,-0.10]
                cuts: [-0.558,0.074,-0.14, -0.490,0.074,-0.45, -0.475,0.104,-0.284]
            }
            Pressed { y: 0.100; bothSides: true; round: 0.016; out: -0.007; soft: 0.006; outline: [-0.515,-0.152, -0.478,-0.268, -0.248,-0.268, -0.248,-0.152] }
            // and grooved where a hand holds it
            Pressed { y: 0.105; bothSides: true; line: [-0.455,-0.330, -0.452,-0.415]; width: 0.014; out: -0.005; soft: 0.005; count: 8; step: "0.027,0,0" }
            Extrusion { material: "engraved"; width: 0.15; bevel: 0.001; outline: [-0.47,-0.452, -0.47,-0.43, -0.24,-0.42, -0.24,-0.434] } // the well's mouth
            ScrewHead { x: -0.50; z: -0.086; wall: 0.110; r: 0.016; drive: "hex" } // rails are screwed on here
            ScrewHead { x: -0.27; z: -0.086; wall: 0.110; r: 0.016; drive: "hex" }
            ScrewHead { x: -0.50; z: -0.086; wall: -0.110; r: 0.016; drive: "hex" }
            ScrewHead { x: -0.27; z: -0.086; wall: -0.110; r: 0.016; drive: "hex" }
            // in it lies the bolt's catch
            Pressed { y: 0.115; outline: [-0.115,-0.094, -0.115,-0.012, 0.01,-0.010, 0.125,-0.030, 0.125,-0.088]; out: -0.010; soft: 0.007 }
            Pin { material: "blued"; x: 0.70; z: 0.065; radius: 0.016; length: 0.240 }
            PicatinnyRail { material: "anodised"; from: -1.03; teeth: 28; top: 0.196 }
            Marking { material: "engraved"; angles: "16.3,0,0"; text: "HK"; x: 0.42; z: 0.022; y: 0.1300; height: 0.040 } // as the wall leans
            Marking { material: "engraved"; angles: "16.3,0,0"; text: "UMP"; x: 0.53; z: 0.016; y: 0.1300; height: 0.028 }
            Marking { material: "engraved"; angles: "16.3,0,0"; text: "cal. .45 ACP"; x: 0.10; z: 0.022; y: 0.1300; height: 0.020 }
        }
        // sights
        Extrusion { bevel: 0.01; round: 0.02; outline: [-1.31,0.145, -1.275,0.172, -1.245,0.205, -1.165,0.205, -1.135,0.172, -1.10,0.145] }
        Lathe { axis: 0.228; bevel: 0.005; profile: [-1.24,0.036, -1.24,0.048, -1.17,0.048, -1.17,0.036] } // a round hood
        Extrusion { material: "blued"; width: 0.014; bevel: 0.003; outline: [-1.215,0.18, -1.21,0.228, -1.195,0.228, -1.19,0.18] }
        // the rear one flips over between its ears
        EaredSight { x: 0.495; low: 0.145; foot: 0.182; top: 0.258; wide: 0.050; half: 0.075; spread: 3 }
        ScrewHead { x: 0.495; z: 0.205; wall: 0.052; r: 0.017 }
        Node {
            id: barrel; material: "nitrided"
            Lathe { profile: [-0.53,0.03, -0.53,0.07, -0.75,0.07, -0.76,0.05, -1.50,0.046, -1.52,0.04, -1.52,0.03] }
            Lathe { profile: [-1.36,0.044, -1.36,0.062, -1.42,0.062, -1.42,0.044] }
        }
        Node { id: port; position: "-0.36,-0.11,0.05"; angles: "320,0,0" }
        Node { id: springRest; position: "0.70,0,0.06" }

        CockingHandle { // in its channel on the left; turned up at the rear end it stays there
            id: charger
            fittedAt: "-0.95,0.10,0.09"; keptBackWhen: notch.Notched; captive: true; Stretch { name: "Drawn"; to: "-0.48,0.10,0.09"; time: 0.1 }
            Node { id: hook; position: "-0.33,0,0.07" }
            HandleNotch {
                id: notch; handle: charger
                position: "-0.95,0.05,0.09"; homeAngles: "0,0,0"; endAngles: "40,0,0"
                Pin { material: "blued"; x: -0.95; z: 0.09; profile: [0.07,0, 0.07,0.02, 0.14,0.022, 0.14,0] }
                // drawn out for two fingers
                Extrusion { material: "polymer"; width: 0.085; middle: 0.170; bevel: 0.016; round: 0.03
                    outline: [-0.985,0.060, -0.992,0.100, -0.965,0.128, -0.925,0.124, -0.880,0.090, -0.892,0.066, -0.935,0.052] }
                TouchBox { position: "-0.95,-0.12,0.09"; size: "0.13,0.04,0.11" } // turned over, it is moved through the wall
            }
        }
        BoltCatchPlate {
            id: slideStop; lockedWhen: !lower.On; coveredWhen: lower.On; at: "-0.06,0.09,-0.04"; swings: [40,28]
            material: "polymer"; width: 0.026; middle: 0.112; bevel: 0.006; round: 0.02
            outline: [-0.09,-0.078, -0.09,-0.028, 0.0,-0.025, 0.10,-0.044, 0.10,-0.074]
        }
    }

    FoldingPart { // folded, it lies along the right side, out of the way of what leaves through the rear
        id: stock; material: "polymer"
        startsOpen: true; apartOpen: false
        lockedWhen: upper.turnedOver && stock.Folded
        readonly property real barred: 0.4 // fraction of its way that is barred by what sticks out behind
        blocked: upper.turnedOver || (stock.barred && (bolt.Leaving || (recoil.Sliding && recoil.out > 0.15))) // the table is in its way
        position: "0.73,-0.10,0"; homeAngles: "0,0,185"; endAngles: "0,0,0"; sounds: "stockFold"; soundTaken: "soundPush"; soundLetGo: "soundRelease"
        fingerWay: "1.4,0,0" // shorter than its own way: turned over, the weapon lies near the screen's edge
        Milled { // arm, brace and butt are one moulding with planed edges
            nose: 100; corners: 0.025; round: 0.008; bevel: 0.012; section: [0.062,-0.46, 0.062,0.048, 0.036,0.105]
            outline: [0.75,0.095, 0.75,-0.115, 0.86,-0.145, 0.98,-0.185, 1.70,-0.415, 1.80,-0.455, 1.90,-0.46, 1.90,0.105, 1.80,0.105, 0.87,0.085]
            holes: [[0.955,-0.005, 0.975,0.005, 1.74,0.000, 1.775,-0.020, 1.785,-0.06, 1.785,-0.29, 1.770,-0.325, 1.735,-0.328, 0.985,-0.100, 0.955,-0.080]]
            cuts: [0.98,0.036,-0.185, 1.70,0.036,-0.415, 1.40,0.062,-0.270]
        }
        Milled { material: "rubber"; nose: 100; corners: 0.014; round: 0.010; bevel: 0.010; section: [0.046,-0.47, 0.068,-0.42, 0.068,0.070, 0.046,0.115]
            outline: [1.888,0.115, 1.92,0.112, 1.932,0.08, 1.932,-0.25, 1.942,-0.45, 1.925,-0.47, 1.888,-0.47]; grooves: [1.911,0.09, 1.911,-0.44, 0.008] }
        // the hinge's flange
        Milled { nose: 100; corners: 0.012; round: 0.008; bevel: 0.010; section: [0.085,-0.12, 0.085,0.055, 0.058,0.10]
            outline: [0.75,0.10, 0.85,0.086, 0.865,0.05, 0.865,-0.09, 0.85,-0.118, 0.75,-0.11] }
        Pressed { y: 0.062; bothSides: true; line: [1.00,0.044, 1.72,0.050]; width: 0.034; out: -0.009; soft: 0.008 } // channels save weight
        Pressed { y: 0.062; bothSides: true; line: [1.08,-0.170, 1.66,-0.352]; width: 0.026; out: -0.008; soft: 0.007 }
        Pressed { y: 0.062; bothSides: true; line: [1.832,0.020, 1.832,-0.370]; width: 0.030; out: -0.009; soft: 0.008 }
        HeldButton { id: stockLock; by: stock.held; x: 0.795; z: 0.0; radius: 0.026; from: 0.062; to: 0.10 }
    }

    RaisedWeapon { when: stock.Folded && !upper.turnedOver; by: 0.19 } // it then lies on the folded stock
    // rises while the stock swings through below: not all the way, or it would leave the picture
    RaisedWeapon { when: stock.openFraction && stock.foldedFraction && !upper.turnedOver; by: 1 }

    BoxMagazine {
        id: magazine; material: "polymer"
        mass: 0.2
        lips: "-0.285,0,-0.08"; capacity: 25; pitch: 0.036; side: 0.025; lean: 3; room: 1
        fittedAt: "-0.38,0,-0.3"
        Stretch { to: "-0.363,0,-0.69" }
        sounds: "polymerMagazine"
        Node {
            id: magazineBody
            Extrusion { width: 0.14; bevel: 0.010; round: 0.02; outline: [-0.475,-0.09, -0.43,-1.08, -0.205,-1.08, -0.25,-0.09]
                holes: [-0.354,-0.40, -0.326,-1.0, -0.284,-1.0, -0.312,-0.40] }
            Extrusion { width: 0.155; bevel: 0.01; round: 0.02; outline: [-0.438,-1.115, -0.442,-1.078, -0.193,-1.078, -0.193,-1.115] }
        }
        Pressed { y: 0.070; bothSides: true; line: [-0.425,-0.44, -0.398,-1.02]; width: 0.016; out: 0.005; soft: 0.005 } // a rib along its front
        // a clear pane
        Extrusion { material: "smoked"; width: 0.004; middle: 0.064; bothSides: true; bevel: 0.001
            outline: [-0.400,-0.38, -0.370,-1.01, -0.277,-1.01, -0.305,-0.38] }
    }

    LoosePin { id: pin; x: 0.64; z: -0.15; half: 0.108; fitsWhen: lower.On } // its one pin
    SlidingPart { // trigger group and grip: the rear swings down, then it comes off its hinge
        id: lower; material: "polymer"
        tableAngles: "0,40,0"; mass: 0.35
        fittedAt: "-0.22,0,-0.13"; homeAngles: "0,40,0"; handAngles: "0,75,0"
        Stretch { name: "Open"; turnsTo: "0,75,0"; letGo: Stretch.OuterEnd; fingerWay: "0,0,-0.12" } // by its own weight
        Stretch { to: "-0.22,0,-0.35" }
        covers: true; freeWhen: pin.Off
        closesWhen: !recoil.Between && !bolt.Leaving // nothing sticks out behind
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        // housing, guard and grip are one moulding
        Milled {
            nose: 100; corners: 0.012; bevel: 0.008; section: [0.064,-0.246, 0.109,-0.186, 0.109,-0.10]
            outline: [-0.22,-0.102, 0.735,-0.102, 0.745,-0.15, 0.71,-0.20, 0.62,-0.245, -0.216,-0.24]
        }
        PinBore { of: pin }
        Pin { material: "blued"; x: 0.085; z: -0.165; radius: 0.016; length: 0.226 } // axes of hammer and trigger
        Pin { material: "blued"; x: 0.185; z: -0.160; radius: 0.014; length: 0.226 }
        Extrusion { width: 0.13; bevel: 0.009; round: 0.06; outline: [-0.165,-0.19, -0.150,-0.375, -0.105,-0.432, 0.43,-0.425, 0.51,-0.19]
            holes: [-0.118,-0.235, -0.106,-0.360, -0.080,-0.396, 0.403,-0.390, 0.372,-0.235] }
        Loft { oval: [0.5, 0.7, 0.7]; widths: [0.19, 0.165, 0.178, 0.17]; bevel: 0.025
            top: [0.745,-0.145, 0.738,-0.185, 0.638,-0.275, 0.630,-0.35, 0.665,-0.46, 0.706,-0.56, 0.728,-0.66, 0.748,-0.745]
            bottom: [0.33,-0.18, 0.385,-0.29, 0.428,-0.44, 0.462,-0.58, 0.468,-0.66, 0.452,-0.735, 0.450,-0.765] }
        // rough where the palm lies
        Pressed { material: "stippled"; y: 0.085; bothSides: true; out: 0.0035; soft: 0.005; round: 0.04
            outline: [0.445,-0.345, 0.595,-0.335, 0.628,-0.45, 0.688,-0.70, 0.510,-0.715, 0.460,-0.50] }
        Toggle { // on both sides
            id: selector; material: "polymer"
            lockedWhen: !lower.On
            position: "0.46,0.10,-0.175"
            Notch { name: "Auto"; at: 20 }
            Notch { name: "Single"; at: 36 }
            Notch { name: "Safe"; at: 52 }
            Pin { x: 0.46; z: -0.175; radius: 0.035; length: 0.25 }
            Extrusion { width: 0.02; middle: 0.118; bothSides: true; round: 0.015
                outline: [0.481,-0.201, 0.469,-0.145, 0.330,-0.190, 0.309,-0.210, 0.337,-0.221] }
        }
        Marking { material: "red"; text: "F"; x: 0.283; z: -0.209; y: 0.1095; height: 0.017 }
        Marking { material: "red"; text: "F"; x: 0.283; z: -0.209; y: -0.1095; height: 0.017 }
        Marking { material: "red"; text: "E"; x: 0.276; z: -0.166; y: 0.1095; height: 0.017 }
        Marking { material: "red"; text: "E"; x: 0.276; z: -0.166; y: -0.1095; height: 0.017 }
        Marking { material: "white"; text: "S"; x: 0.290; z: -0.124; y: 0.1095; height: 0.017 }
        Marking { material: "white"; text: "S"; x: 0.290; z: -0.124; y: -0.1095; height: 0.017 }
        PaddleCatch { id: magazineCatch; material: "polymer"; x: -0.165; z: -0.22; tip: -0.325 }
        BentTrigger {
            id: trigger
            lockedWhen: !lower.On
            blockedWhen: selector.Safe
            width: 0.07; x: 0.2; z: -0.15; tip: -0.383; material: "polymer"
        }
        SelectiveHammer { id: hammer; pinX: 0.085; pinZ: -0.10; carrierReachesWhen: lower.On; strikesWhen: lower.On }
        SelectiveSears { id: searAuto; pinX: 0.085; pinZ: -0.10 }
        DrivenPlate {
            id: sear; by: trigger.pulled; at: "0.2,0,-0.165"; swings: [30,24]; width: 0.05; outline: [0.27,-0.185, 0.27,-0.155, 0.07,-0.125, 0.07,-0.15]
            Node { id: searTail; position: "0.25,0,-0.155" }
        }
        Spring { position: "0.25,0,-0.155"; angles: "0,270,0"; from: 0; to: 0.05; radius: 0.012; wire: 0.004; turns: 6; pressedBy: searTail }
        Driven { // set to single shots, the selector pushes it under the sear's tail
            by: selector.Single
            position: "0.36,0.04,-0.16"; slidesTo: "0.33,0.04,-0.16"
            DrivenPlate { // slips off the sear's tail once the trigger is right back
                id: disconnector; by: trigger.pulled > 0.65; at: "0.36,0.04,-0.16"; swings: [0,-10]
                width: 0.02; outline: [0.28,-0.155, 0.28,-0.135, 0.32,-0.14, 0.42,-0.15, 0.42,-0.175, 0.30,-0.17]
            }
        }
        DrivenRod { // a pin that clicks into the selector's three notches
            id: detent; by: selector.notchesTurned; led: [0,0, 0.1,1, 0.9,1, 1,0, 1.1,1, 1.9,1, 2,0]; at: "0.5,0.06,-0.175"; slidesBy: "0.015,0,0"
            profile: [0.485,0, 0.49,0.009, 0.52,0.009, 0.52,0]
        }
        Spring { from: 0.52; to: 0.60; axis: -0.175; middle: 0.06; radius: 0.010; wire: 0.004; turns: 8; pressedBy: detent }
    }

    HeavyCarrier {
        id: bolt; material: "steel"
        lockedWhen: bolt.On && lower.On
        handsTo: recoil; handsWhen: bolt.back > 0.98 && recoil.On && !lower.On // it would only push that out
        allAngles: "0,90,0"; mass: 0.6
        handle: charger; stroke: Way { from: "-0.30,0,0"; to: "0.18,0,0" }
        rate: 600; sprungWhen: recoil.On
        Catch { at: 0.13; when: slideStop.Up && lower.On }
        FrontStop { on: hook; when: charger.held || notch.Notched }
        fittedAt: "0.18,0,0"; seatRadius: 0.25; Stretch { to: "1.45,0,0" }
        freeWhen: !lower.On && recoil.Off && stock.Folded
        Milled { // its upper part reaches over the barrel, to the handle; the receiver's rails lie in its flanks
            nose: 100; corners: 0.014; bevel: 0.005
            section: [0.060,-0.070, 0.075,-0.055, 0.075,-0.018, 0.061,-0.010, 0.061,0.022, 0.075,0.030, 0.075,0.048, 0.052,0.056, 0.052,0.086, 0.040,0.100]
            outline: [-0.86,0.056, -0.86,0.078, -0.84,0.100, 0.04,0.100, 0.04,-0.022, -0.06,-0.022, -0.10,-0.070, -0.52,-0.070, -0.52,0.056]
        }
        Block { width: 0.05; corners: [-0.515,-0.078, -0.36,-0.03] }
        BoltFiringPin { id: striker; tip: -0.5; head: 0.06 }
        TopExtractor { id: extractor; pivot: "-0.38,0,0.04"; face: -0.52 }
    }
    SpringPart { // spring, rod and rear plate
        id: recoil
        mass: 0.08
        fittedAt: "0.70,0,0.06"; drawnTo: "1.42,0,0.06"
        freeWhen: !lower.On && stock.Folded; fitsWhen: bolt.On
        pushedHomeWhen: stock.foldedFraction < 0.41 || (recoil.out < 0.3 && lower.Open) // by what closes behind it
        Rod { material: "steel"; axis: 0.06; from: 0.0; to: 0.70; radius: 0.010 }
        TouchBox { position: "0.60,0,0.04"; size: "0.32,0.24,0.17" } // through the walls, and over the hinge of the folded butt
        Block { material: "polymer"; width: 0.15; bevel: 0.01; round: 0.02; corners: [0.68,-0.04, 0.72,0.11] }
        Coil { follows: bolt; followsWhen: recoil.On; from: 0.02; to: 0.68; pressedTo: 0.60; axis: 0.06; radius: 0.026; wire: 0.01; turns: 26 }
    }

    SubmachineRounds {
        face: -0.52; muzzle: -1.52; muzzleSpeed: 300; box: "1.5,-0.07,-1.3"
        reachesRoundsWhen: lower.On; ramp: "-0.36,0,-0.055"; ejectsAt: -0.20
    }

    GameController {
        id: gun
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: [charger, notch] }
            Step { brings: pin.Off && lower.Off }
            Step { brings: recoil.Off && bolt.Off; through: [upper, body]; shows: [stock, recoil, bolt] }
        }
        PutTogether {
            Step { brings: bolt.On && recoil.On }
            Step { brings: lower.On && pin.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [upper, body, lower]; edges: [magazine, magazineBody, stock] }
        SeeThrough { level: 2; glass: [magazine, magazineBody, stock]; edges: [barrel, bolt, charger, notch, trigger, disconnector] }
    }
}
