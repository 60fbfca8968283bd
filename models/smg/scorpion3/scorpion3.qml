import Armourer

// 685 mm with the stock open, from muzzle (x -1.58) to butt. The bore lies at z 0, the closed bolt's face at x -0.52.
ModelScene {
    cartridge: "9x19"
    RootDetail {
        id: upper; material: "polymer"
        Node { // angular, of black polymer
            id: body
            component Half: Milled { // a shell: from its waist it slopes in twice, up to the rail
                thickness: 0.020; corners: 0.012; bevel: 0.006
                section: [0.102,-0.125, 0.115,-0.092, 0.115,0.018, 0.096,0.046, 0.096,0.122, 0.064,0.144]
                outline: [-0.66,0.144, 0.60,0.144, 0.74,0.078, 0.74,-0.10, 0.58,-0.115, -0.64,-0.115, -0.60,-0.03]
                cuts: [0.56,0.116,0, 0.56,0.116,0.1, 0.74,0.088,0]
            }
            readonly property var field: [-0.500,-0.082, -0.458,0.008, 0.17,0.008, 0.215,-0.082]
            Half { only: "left"; holes: [body.field] }
            Half { only: "right"; holes: [body.field, [-0.49,0.050, -0.49,0.104, -0.22,0.104, -0.22,0.050]] } // the port
            Block { width: 0.012; middle: 0.0945; bothSides: true; bevel: 0; corners: [-0.52,-0.095, 0.24,0.020] } // a field lies deeper
            Block { width: 0.14; bevel: 0; corners: [-0.62,0.126, 0.60,0.134] } // its ceiling, seen through that
            Milled { // the magazine well, flared toward its mouth
                nose: 100; corners: 0.014; bevel: 0.008
                section: [0.110,-0.37, 0.110,-0.318, 0.100,-0.310, 0.100,-0.09]
                outline: [-0.630,-0.09, -0.638,-0.165, -0.585,-0.330, -0.560,-0.364, -0.237,-0.300, -0.237,-0.09]
                holes: [[-0.585,-0.135, -0.548,-0.288, -0.275,-0.262, -0.275,-0.135]]
            }
            // its walls lie deeper, with ribs to push against
            Block { width: 0.008; middle: 0.087; bothSides: true; bevel: 0; corners: [-0.592,-0.292, -0.26,-0.125] }
            Extrusion { width: 0.020; middle: 0.092; bothSides: true; bevel: 0.006; round: 0.006
                outline: [-0.545,-0.155, -0.515,-0.268, -0.488,-0.266, -0.518,-0.155]; count: 5; step: "0.046,0,0" }
            Extrusion { material: "engraved"; width: 0.14; bevel: 0.001; outline: [-0.53,-0.364, -0.53,-0.33, -0.26,-0.28, -0.26,-0.307] } // its mouth
            Milled { // the fore-end, a step lower than the receiver, and broad where the hand holds it
                nose: 100; corners: 0.014; bevel: 0.008
                section: [0.060,-0.165, 0.094,-0.122, 0.108,-0.092, 0.108,0.018, 0.090,0.046, 0.090,0.122, 0.060,0.140]
                outline: [-1.30,0.140, -0.672,0.140, -0.612,-0.03, -0.648,-0.160, -1.16,-0.150, -1.21,-0.13, -1.30,-0.01]
                cuts: [-1.22,0.108,0, -1.22,0.108,0.1, -1.30,0.086,0]
            }
            // a rail on either side, sunk into it
            Pressed { y: 0.108; bothSides: true; round: 0.012; out: -0.016; soft: 0.006; outline: [-1.215,-0.084, -1.215,0.006, -0.775,0.006, -0.775,-0.084] }
            Block { material: "engraved"; width: 0.200; bevel: 0.002; corners: [-1.205,-0.068, -0.785,-0.010] }
            Block { width: 0.250; bevel: 0.006; corners: [-1.196,-0.074, -1.168,-0.004]; count: 9; step: "0.048,0,0" }
            Extrusion { width: 0.07; bevel: 0.004; outline: [-1.19,-0.172, -1.19,-0.14, -0.72,-0.14, -0.72,-0.185] } // the rail below
            Extrusion { outline: [-1.19,-0.195, -1.19,-0.168, -1.162,-0.168, -1.162,-0.196]; count: 10; step: "0.05,0,-0.001" }
            ScrewHead { x: 0.66; z: -0.045; wall: 0.101; r: 0.015; drive: "torx" } // both halves are screwed together
            ScrewHead { x: -0.55; z: -0.052; wall: 0.115; r: 0.015; drive: "torx" }
            ScrewHead { x: 0.52; z: 0.076; wall: 0.096; r: 0.013; drive: "torx" }
            Block { material: "engraved"; width: 0.004; middle: 0.0885; bevel: 0; round: 0.012; corners: [-1.06,0.091, -0.60,0.119] } // channel of the handle
            Block { material: "engraved"; width: 0.004; middle: 0.0945; bevel: 0; round: 0.012; corners: [-0.66,0.091, -0.48,0.119] }
            Marking { material: "engraved"; text: "CZ"; x: 0.42; z: -0.040; y: 0.1155; height: 0.050 }
            Marking { material: "white"; text: "SCORPION EVO"; x: -0.15; z: -0.040; y: 0.1010; height: 0.024 }
            Extrusion { width: 0.11; round: 0.03; outline: [0.575,-0.09, 0.575,-0.175, 0.665,-0.175, 0.665,-0.09] } // the lug that keeps the pin
        }
        PicatinnyRail { material: "anodised"; from: -1.29; teeth: 38; top: 0.168 }
        // a post between pierced ears; a drum with four apertures
        EaredSight { x: -1.17; low: 0.155; foot: 0.186; top: 0.278; half: 0.056; sheet: true }
        EaredSight { x: 0.475; low: 0.155; foot: 0.186; top: 0.266; half: 0.058; wide: 0.046; spread: 5 }
        Pin { material: "blued"; x: 0.48; z: 0.222; flutes: 26; depth: 0.0025; bevel: 0.003; radius: 0.030; length: 0.104 }
        Node {
            id: barrel
            Lathe { material: "anodised"; profile: [-0.53,0.022, -0.53,0.06, -0.70,0.06, -0.71,0.045, -1.40,0.042, -1.40,0.022] }
            Birdcage { id: flashHider; muzzle: -1.58 }
        }
        Node { id: port; position: "-0.38,-0.11,0.05"; angles: "40,0,0" }
        CockingHandle { // on the left; lifted at its rear end it stays there and holds the bolt open
            id: charger
            blockedWhen: selector.Safe && lower.On && hammer.Fallen; blockedFraction: 0.15
            fittedAt: "-0.98,0.10,0.105"; keptBackWhen: notch.Notched; captive: true; Stretch { name: "Drawn"; to: "-0.52,0.10,0.105"; time: 0.1 }
            Node { id: hook; position: "-0.33,0,0.08" }
            HandleNotch {
                id: notch; material: "polymer"; handle: charger
                position: "-0.98,0.05,0.105"; homeAngles: "0,0,0"; endAngles: "35,0,0"; fingerWay: "0.03,0,0.12"
                DrivenPlate { // a small catch in the slot holds it in front
                    by: charger.out; led: [0,0, 0.03,1]; at: "-0.955,0.093,0.105"; homeAngles: "0,0,0"; endAngles: "0,0,14"
                    material: ""; width: 0.01; outline: [-0.96,0.098, -0.96,0.112, -0.91,0.110, -0.91,0.100]
                }
                Pin { x: -0.98; z: 0.105; bevel: 0.012; radius: 0.018; from: 0.07; to: 0.13 }
                Extrusion { width: 0.065; middle: 0.152; bevel: 0.014; round: 0.014
                    outline: [-1.035,0.080, -1.035,0.126, -0.99,0.134, -0.925,0.128, -0.915,0.105, -0.925,0.082, -0.99,0.076] }
            }
        }
    }

    FoldingPart { // to the right side
        id: stock; material: "polymer"
        startsOpen: true; onlyForFiring: true
        lockedWhen: stock.Folded && !upper.turnedOver // it lies on it
        position: "0.73,-0.105,0"; homeAngles: "0,0,185"; endAngles: "0,0,0"; sounds: "stockFold"
        fingerWay: "0.6,0,0" // turned over, it lies near the edge of the view
        Milled { // its hinge
            nose: 100; corners: 0.012; bevel: 0.006; section: [0.070,-0.105, 0.088,-0.07, 0.088,0.045, 0.058,0.09]
            outline: [0.744,-0.10, 0.744,0.085, 0.83,0.078, 0.885,0.03, 0.885,-0.06, 0.84,-0.10]; cuts: [0.83,0.088,0, 0.83,0.088,0.1, 0.885,0.060,0]
        }
        HeldButton { id: stockLock; by: stock.held; led: [0,0, 1,1]; ledBack: [0,0, 1,1]; soundBack: "latchLight"; x: 0.79; z: 0.0; radius: 0.026; from: 0.062; to: 0.10 }
        Extrusion { width: 0.09; bevel: 0.015; outline: [0.86,-0.040, 0.86,0.058, 1.45,0.052, 1.45,-0.022] }
        SlidingPart { // its length has three places; beyond the last it comes off
            id: stockButt
            onlyForFiring: true
            fittedTo: stock
            mass: 0.2
            fittedAt: "1.5,0,0"
            Stretch { name: "Middle"; to: "1.60,0,0"; letGo: Stretch.Nearer }
            Stretch { name: "Long"; to: "1.70,0,0"; when: stockButt.held; letGo: Stretch.Nearer }
            Stretch { name: "Leaving"; to: "1.95,0,0"; when: stockButt.held; staysWhen: stockButt.out > 0.12; letGo: Stretch.Home }
            latches: buttLatch
            soundHome: "soundToggle"; soundFallDown: "fallPolymer"
            Milled { // a fin, open in its middle
                material: "polymer"; nose: 100; corners: 0.02; round: 0.008; bevel: 0.014
                section: [0.064,-0.45, 0.064,0.040, 0.052,0.086]
                outline: [1.12,-0.058, 1.12,0.074, 1.80,0.084, 1.835,0.06, 1.842,-0.43, 1.765,-0.445, 1.60,-0.290, 1.23,-0.072]
                holes: [[1.37,-0.060, 1.768,-0.050, 1.772,-0.360, 1.645,-0.236]]
            }
            // a groove along its back
            Pressed { material: "polymer"; y: 0.064; bothSides: true; line: [1.18,-0.006, 1.66,0.000]; width: 0.034; out: -0.010; soft: 0.008 }
            Milled { // its pad is a little broader, and ribbed
                material: "rubber"; nose: 100; corners: 0.014; bevel: 0.006; section: [0.060,-0.45, 0.071,-0.41, 0.071,0.040, 0.060,0.080]
                outline: [1.812,-0.437, 1.805,0.078, 1.835,0.068, 1.862,0.03, 1.866,-0.40, 1.850,-0.437]
                depth: 0.010; grooves: [].concat(...Array.from({length: 13}, (_, i) => [1.828,0.000 - 0.032 * i, 1.852,0.000 - 0.032 * i, 0.012]))
            }
            PiecePlate { id: buttLatch; at: "1.19,0,-0.05"; slidesBy: "0,0,0.03"; material: "polymer"; width: 0.06; bevel: 0.008
                outline: [1.135,-0.078, 1.135,-0.03, 1.225,-0.03, 1.225,-0.084] }
        }
    }

    RaisedWeapon { when: stock.Folded && !upper.turnedOver; by: 0.19 } // it then lies on its stock
    // rises while the stock swings through below: not all the way, or it would leave the picture
    RaisedWeapon { when: stock.openFraction && stock.foldedFraction && !upper.turnedOver; by: 1 }

    BoxMagazine {
        id: magazine; material: "polymer"
        mass: 0.15
        lips: "-0.325,0,-0.075"; capacity: 30; pitch: 0.03; side: 0.020; bend: 0.51; room: 1.5
        fittedAt: "-0.40,0,-0.3"
        Stretch { to: "-0.39,0,-0.62" }
        sounds: "polymerMagazine"
        ClearBox { wide: 0.125; back: [-0.306,-0.09, -0.311,-0.30, -0.375,-0.75, -0.446,-1.07]
            front: [-0.484,-0.09, -0.490,-0.30, -0.553,-0.74, -0.618,-1.005] }
        Node {
            id: magazineEnds
            // a rib down its windows
            Extrusion { width: 0.004; middle: 0.064; bothSides: true; bevel: 0.0015
                outline: [-0.400,-0.09, -0.406,-0.30, -0.470,-0.743, -0.540,-1.035, -0.530,-1.035, -0.460,-0.743, -0.396,-0.30, -0.390,-0.09] }
            Extrusion { width: 0.129; bevel: 0.003; outline: [-0.618,-1.005, -0.602,-0.940, -0.430,-1.005, -0.446,-1.07] } // hides the spring
            Extrusion { width: 0.145; bevel: 0.01; round: 0.02; outline: [-0.650,-1.002, -0.430,-1.080, -0.445,-1.125, -0.665,-1.047] }
        }
    }

    SlideSwitch { // pushed through, it lets the trigger group swing down
        id: pin
        apartOpen: true; lockedWhen: pin.Out && !lower.On
        position: "0.62,0,-0.135"; slidesTo: "0.62,0.05,-0.135"; sounds: "pin"
        Pin { material: "anodised"; x: 0.62; z: -0.135; radius: 0.026; length: 0.23 }
        TouchBox { position: "0.62,0.10,-0.135"; size: "0.09,0.06,0.09" }
    }
    SlidingPart {
        id: lower; material: "polymer"
        tableAngles: "0,40,0"; mass: 0.3
        fittedAt: "-0.24,0,-0.12"; homeAngles: "0,40,0"; handAngles: "0,75,0"; seatRadius: 0.35
        Stretch { name: "Rocked"; turnsTo: "0,43,0"; time: 0.05; letGo: Stretch.Home } // so far as the bolt in front lets it
        Stretch { name: "Open"; turnsTo: "0,75,0"; when: notch.Notched || bolt.Off || bolt.FarBack; returnsWhen: notch.Notched || bolt.Off || bolt.FarBack
            fingerWay: "0,0,-0.12" }
        Stretch { to: "-0.24,0,-0.38" }
        freeWhen: pin.Out; fitsWhen: !bolt.Between
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        Moulded { // housing, guard and grip in one: raked, with a hump under the web of the hand and a swell in its palm
            hollow: -0.20; round: 0.014; holes: [-0.130,-0.232, -0.125,-0.265, -0.050,-0.385, -0.02,-0.397, 0.29,-0.394, 0.335,-0.375, 0.322,-0.30, 0.298,-0.232]
            outline: [
                -0.236,-0.104, 0.73,-0.104, 0.738,-0.15, 0.722,-0.185, 0.690,-0.212, 0.650,-0.238, 0.618,-0.268, 0.598,-0.305, 0.592,-0.350,
                0.604,-0.410, 0.650,-0.530, 0.690,-0.640, 0.725,-0.755,
                0.492,-0.755, 0.462,-0.650, 0.432,-0.560, 0.405,-0.490, 0.375,-0.458, 0.31,-0.446, -0.06,-0.446, -0.105,-0.420, -0.190,-0.285, -0.205,-0.238,
                -0.236,-0.236]
            fields: [
                { y: 0.064, edge: 0.022 }, // the trigger guard
                { y: 0.101, edge: 0.010, soft: 0.022, outline: [-0.4,0, -0.4,-0.232, 0.30,-0.232, 0.36,-0.36, 0.9,-0.36, 0.9,0] },
                { y: [0.099, 0.086, 0.088, 0.094, 0.090, 0.086], edge: 0.070, soft: 0.09, round: 0.05, outline: [0.30,-0.30, 0.9,-0.30, 0.9,-0.9, 0.34,-0.9,
                        0.36,-0.46] },
                // the bolt stop lies in it
                { out: -0.008, soft: 0.008, round: 0.02, outline: [-0.135,-0.200, -0.135,0, 0.150,0, 0.150,-0.178, 0.04,-0.184, 0.00,-0.200] },
                { out: -0.006, soft: 0.010, round: 0.04, outline: [0.385,-0.120, 0.385,-0.300, 0.500,-0.300, 0.500,-0.120] }, // the selector lies in it
                { out: -0.005, soft: 0.008, round: 0.03, outline: lower.palm } ]
        }
        readonly property var palm: [0.552,-0.345, 0.604,-0.50, 0.665,-0.700, 0.520,-0.700, 0.472,-0.55, 0.420,-0.40, 0.420,-0.345]
        Pressed { material: "stippled"; y: 0.088; bothSides: true; out: 0.0015; soft: 0.006; round: 0.03; outline: lower.palm }
        Pin { material: "blued"; x: 0.18; z: -0.150; radius: 0.012; length: 0.208 } // the trigger's
        Pin { material: "blued"; x: 0.60; z: -0.205; radius: 0.010; length: 0.206 }
        ThumbLever {
            id: selector; material: "polymer"
            lockedWhen: !lower.On
            x: 0.44; z: -0.165; wall: 0.101; reach: 0.12; droop: 80; twoSided: true
            Notch { name: "Auto"; at: 10 }
            Notch { name: "Burst"; at: 40 }
            Notch { name: "Single"; at: 66 }
            Notch { name: "Safe"; at: 90 }
        }
        SelectorDetent { tip: "0.44,0.06,-0.207" }
        component Letters: Node { // in an arc, as the lever points
            id: letters
            required property real side
            Marking { material: "white"; text: "0"; x: 0.300; z: -0.165; y: letters.side; height: 0.017 }
            Marking { material: "red"; text: "1"; x: 0.312; z: -0.200; y: letters.side; height: 0.017 }
            Marking { material: "red"; text: "3"; x: 0.346; z: -0.263; y: letters.side; height: 0.017 }
            Marking { material: "red"; text: "20"; x: 0.414; z: -0.313; y: letters.side; height: 0.017 }
        }
        Letters { side: 0.1005 }
        Letters { side: -0.1005 }
        PaddleCatch { id: magazineCatch; material: "polymer"; x: -0.185; z: -0.22; tip: -0.325 }
        BoltCatch {
            id: boltStop
            lockedWhen: !lower.On; coveredWhen: lower.On
            position: "-0.05,0.09,-0.14"; swings: [40,28]
            Extrusion { material: "polymer"; width: 0.026; middle: 0.120; bevel: 0.008; round: 0.014
                outline: [-0.115,-0.185, -0.115,-0.118, -0.02,-0.118, 0.02,-0.132, 0.13,-0.138, 0.13,-0.165, 0.02,-0.168, -0.02,-0.185] }
            Node { id: boltStopTail; position: "0.10,0.085,-0.165" }
            Block { material: "engraved"; width: 0.002; middle: 0.133; bevel: 0; corners: [-0.100,-0.176, -0.092,-0.127]; count: 5; step: "0.017,0,0" }
        }
        UprightCoil { position: "0.10,0.085,-0.165"; height: 0.045; pressedBy: boltStopTail }
        BentTrigger {
            id: trigger
            pushedBack: hammer.Fallen && hammer.back > 0.65 && hammer.back < 0.84; pushedFraction: 0.25 // by the hammer, as it passes the sear
            Node { id: triggerBack; position: "0.226,0,-0.19" }
            lockedWhen: !lower.On || selector.held
            blockedWhen: selector.Safe; resets: 0.49
            x: 0.18; z: -0.15; tip: -0.383; material: "polymer"
        }
        Spring { from: 0.226; to: 0.30; axis: -0.19; middle: -0.045; radius: 0.012; wire: 0.004; turns: 8; pressedBy: triggerBack }
        DrivenPlate { // lifts the striker's safety in the closed bolt
            id: strikerSafetyLever; by: trigger.pulled; at: "0.12,-0.058,-0.14"; swings: [30,36]
            width: 0.012; outline: [0.17,-0.165, 0.17,-0.145, 0.12,-0.125, -0.03,-0.09, -0.03,-0.07, -0.045,-0.07, -0.05,-0.10, 0.10,-0.155]
        }
        SelectiveHammer {
            id: hammer
            pinX: 0.065; pinZ: -0.10; carrierReachesWhen: lower.On || lower.Rocked; strikesWhen: lower.On
            countsOnWhen: trigger.pulled > 0.37 // else the ratchet goes back
            cockedWhen: trigger.pulled < 0.76
            // the ratchet has counted three
            Sear { state: Hammer.Disconnected; at: 106; when: selector.Burst && !trigger.reset && hammer.strokes > 2; sound: "soundOnBackCock" }
        }
        SelectiveSears { id: searAuto; pinX: 0.065; pinZ: -0.10 }
        DrivenPin { // one tooth for each shot of a burst, and back as the trigger is let go
            id: ratchet; by: hammer.strokes; led: [0,0, 3,1]; when: selector.Burst; at: "0.13,0.05,-0.13"; swings: [40,160]
            flutes: 9; depth: 0.008; from: 0.04; to: 0.055; radius: 0.035
        }
        // the hammer's pawl pushes it on
        DrivenPlate { id: ratchetPusher; by: hammer.back; at: "0.07,0.048,-0.1"; swings: [30,52]; width: 0.012
            outline: [0.06,-0.11, 0.06,-0.09, 0.10,-0.085, 0.125,-0.095, 0.10,-0.10] }
        // a hook keeps the ratchet there
        DrivenPlate { id: ratchetHook; by: trigger.pulled; at: "0.21,0.048,-0.15"; swings: [40,30]; width: 0.012
            outline: [0.22,-0.16, 0.22,-0.145, 0.18,-0.12, 0.165,-0.125, 0.175,-0.145] }
        DrivenPlate { id: sear; by: trigger.pulled; at: "0.18,0,-0.165"; swings: [30,24]; width: 0.05
            outline: [0.25,-0.185, 0.25,-0.155, 0.05,-0.125, 0.05,-0.15] }
    }

    HeavyCarrier { // with its spring: drawn back a little, it tilts down out of the upper
        id: bolt; material: "steel"
        lockedWhen: bolt.On && !lower.Off
        allAngles: "0,90,0"; mass: 0.6
        handle: charger; stroke: Way { from: "-0.30,0,0"; to: "0.18,0,0" }
        rate: 1150; sprungWhen: true
        Catch { at: 0.12; when: boltStop.Up && (lower.On || lower.Rocked) } // swung down, the trigger group takes the stop along
        FrontStop { on: hook; when: charger.held || notch.Notched }
        RearStop { at: -0.05; when: lower.Off && charger.out < 0.02 }
        RearStop { at: -0.22; when: selector.Safe && lower.On && hammer.Fallen }
        fittedAt: "-0.05,0,0"; Stretch { to: "-0.10,0,-0.18"; turnsTo: "0,80,0"; letGo: Stretch.Nearer } Stretch { to: "-0.13,0,-0.35"; letGo: Stretch.Onward }
        freeWhen: lower.Off; fitsWhen: notch.InSlot // or the handle is in its way
        pushedHomeWhen: bolt.Leaving && lower.held // out of the way of the trigger group
        Milled { // its upper part reaches over the barrel, to the handle; behind it is cut away over the hammer
            nose: 100; corners: 0.012; bevel: 0.005
            section: [0.056,-0.070, 0.070,-0.056, 0.070,0.004, 0.058,0.010, 0.058,0.030, 0.070,0.036, 0.070,0.070, 0.046,0.100]
            outline: [-0.82,0.050, -0.82,0.072, -0.79,0.100, 0.02,0.100, 0.02,-0.018, -0.10,-0.018, -0.15,-0.070, -0.52,-0.070, -0.52,0.050]
        }
        Pin { material: "blued"; x: -0.41; z: 0.054; radius: 0.008; length: 0.142 } // holds the extractor, and the next one the striker
        Pin { material: "blued"; x: -0.03; z: -0.004; radius: 0.008; length: 0.142 }
        Block { width: 0.045; corners: [-0.515,-0.078, -0.38,-0.03] }
        BoltFiringPin { id: striker; tip: -0.5; head: 0.04 }
        DrivenPlate { // it blocks the striker until the trigger is pulled
            id: strikerSafety; by: bolt.Closed && trigger.pulled > 0.5; at: "-0.04,-0.05,-0.03"; slidesBy: "0,0,0.016"; material: ""; width: 0.02
            corners: [-0.055,-0.062, -0.025,-0.012]
            Block { width: 0.05; middle: -0.025; bevel: 0.002; corners: [-0.055,-0.03, -0.025,-0.018] }
        }
        TopExtractor { id: extractor; pivot: "-0.40,0,0.04"; face: -0.52 }
        // the spring's guide rests against the rear wall
        DrivenRod { id: recoil; follows: upper; followsWhen: bolt.On; at: "0.68,0,0.06"; slidesBy: "-0.53,0,0"
            profile: [-0.20,0, -0.20,0.009, 0.66,0.009, 0.66,0.03, 0.68,0.03, 0.68,0] }
        Spring { from: 0.66; to: 0.0; axis: 0.06; radius: 0.02; wire: 0.008; turns: 28; pressedBy: recoil }
    }

    SubmachineRounds {
        face: -0.52; muzzle: -1.58; box: "1.65,-0.07,-1.45"
        reachesRoundsWhen: lower.On; ejectsAt: -0.22
    }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [charger, notch] }
            Step { brings: pin.Out && lower.Off; shows: [pin, charger, notch, lower] }
            Step { brings: bolt.Off; shows: [charger, notch, bolt] }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: bolt.On }
            Step { brings: lower.On && pin.In; shows: [charger, notch, lower, pin] }
            Step { brings: magazine.On }
        }
        SeeThrough { when: !gun.firing && !bolt.Off && pin.Out && (lower.Off || !gun.detaching); edges: body } // until the pin is in again
        SeeThrough { level: 1; glass: [upper, body, lower]; edges: [magazine, magazineEnds, stock, selector] }
        SeeThrough { level: 2; glass: [magazine, magazineEnds, barrel, flashHider, stock, selector]
            edges: [bolt, stockButt, buttLatch, trigger, boltStop] }
    }
}
