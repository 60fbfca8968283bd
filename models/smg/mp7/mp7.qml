import Armourer

// 415 mm with the stock pushed in, from muzzle (x -1.03) to butt. The bore lies at z 0, the closed bolt's face at x -0.13.
// A short gas piston above the barrel drives the carrier, which turns the bolt.
ModelScene {
    cartridge: "4.6x30"
    RootDetail {
        id: plastic; material: "polymer"
        Node {
            id: shell
            component Half: Milled { // a shell with sloping shoulders; a groove sets its upper part off
                thickness: 0.020; corners: 0.016; bevel: 0.008
                section: [0.101,-0.06, 0.101,0.046, 0.084,0.049, 0.084,0.062, 0.110,0.068, 0.118,0.080, 0.112,0.130, 0.066,0.177]
                outline: [-0.888,0.052, -0.884,0.150, -0.862,0.176, 0.795,0.176, 0.80,0.121, 0.856,0.120, 0.856,-0.06, -0.836,-0.06, -0.845,0.036]
                cuts: [-0.81,0.103,0, -0.81,0.103,0.1, -0.888,0.084,0]
            }
            Half { only: "left" }
            Half { only: "right"; holes: [[0.02,0.078, 0.02,0.134, 0.26,0.134, 0.26,0.078]] } // the port
            Block { width: 0.16; bevel: 0; corners: [-0.84,0.153, 0.79,0.162] } // its ceiling, seen through that
            Moulded { // its lower half is a step broader, and runs into the pistol grip that takes the magazine, and the guard
                whole: true; round: 0.02; holes: [-0.425,-0.160, -0.355,-0.325, -0.325,-0.355, -0.285,-0.362, -0.045,-0.356,
                    -0.060,-0.28, -0.072,-0.20, -0.085,-0.160]
                outline: [
                    -0.836,0.030, -0.50,0.030, -0.40,-0.012, 0.36,-0.012, 0.46,0.030, 0.856,0.030, 0.856,-0.099, 0.60,-0.107, 0.44,-0.113, 0.36,-0.124,
                    0.295,-0.148, 0.248,-0.185, 0.222,-0.230, 0.214,-0.285, 0.228,-0.37, 0.255,-0.47, 0.292,-0.60,
                    -0.008,-0.615, -0.030,-0.470, -0.040,-0.405, -0.300,-0.412, -0.355,-0.405, -0.400,-0.355, -0.470,-0.185, -0.490,-0.146, -0.795,-0.140,
                    -0.836,-0.085]
                fields: [
                    { y: 0.060, edge: 0.014 }, // the guard
                    { y: 0.098, edge: 0.008, soft: 0.014, outline: [-1.2,-0.153, -0.07,-0.153, -0.07,-0.2, 1.2,-0.2, 1.2,0.2, -1.2,0.2] },
                    // planed off below
                    { y: [0.100, 0.108, 0.115, 0.121], edge: 0.006, soft: 0.022, outline: [-1.2,-0.112, -0.50,-0.112, 0.10,-0.106, 0.86,-0.070, 1.2,-0.070,
                            1.2,0.2, -1.2,0.2] },
                    { y: [0.112, 0.093, 0.089, 0.092, 0.097, 0.100], edge: 0.050, soft: 0.050, round: 0.05,
                        outline: [-0.095,-0.115, 0.9,-0.100, 0.9,-0.7, -0.02,-0.7, -0.045,-0.42, -0.070,-0.25] },
                    { out: -0.010, soft: 0.07, outline: [-1.2,0.2, -0.80,0.2, -0.80,-0.3, -1.2,-0.3] },
                    // the slide stop lies in it
                    { only: "left", out: -0.011, soft: 0.008, round: 0.03, outline: [-0.288,-0.100, -0.288,-0.036, -0.072,-0.036, -0.072,-0.100] },
                    // the heads of its pins, too
                    { out: -0.009, soft: 0.007, round: 0.0318, outline: [0.708,-0.018, 0.772,-0.018, 0.772,-0.082, 0.708,-0.082] } ]
            }
            Extrusion { width: 0.200; bevel: 0.018; round: 0.016; outline: [-0.012,-0.578, -0.014,-0.620, 0.300,-0.602, 0.288,-0.560] } // its rim is flared
            Pressed { material: "stippled"; y: 0.09; bothSides: true; out: 0.005; soft: 0.008; round: 0.035
                outline: [-0.048,-0.235, 0.005,-0.56, 0.262,-0.545, 0.200,-0.30, 0.175,-0.215] }
            Pin { x: 0.12; z: -0.050; from: 0.08; to: 0.1245; radius: 0.040 } // a boss for the selector's axle
            Block { width: 0.240; bevel: 0.010; round: 0.02; corners: [-0.79,-0.075, -0.53,0.005] } // side rails are screwed on here
            Pressed { y: 0.120; bothSides: true; line: [-0.70,-0.035, -0.62,-0.035]; width: 0.026; out: -0.010; soft: 0.006 }
            // the holes of the two pins that hold the back plate
            Pin { material: "engraved"; x: 0.74; z: -0.05; profile: [0.10,0, 0.10,0.018, 0.116,0.018, 0.116,0]; count: 2; step: "0,0,0.14" }
            Pressed { y: 0.112; bothSides: true; line: [0.74,0.09]; width: 0.060; out: -0.008; soft: 0.006 }
            ScrewHead { x: -0.755; z: -0.035; wall: 0.12; r: 0.015; drive: "hex" }
            ScrewHead { x: -0.565; z: -0.035; wall: 0.12; r: 0.015; drive: "hex" }
            Pressed { y: 0.114; bothSides: true; line: [-0.730,0.099, -0.10,0.099]; width: 0.032; out: -0.010; soft: 0.008 } // a long hollow
            // grooves behind the hollow
            Pressed { y: 0.114; bothSides: true; line: [0.34,0.086, 0.34,0.116]; width: 0.014; out: -0.007; soft: 0.005; count: 11; step: "0.026,0,0" }
            Marking { material: "red"; text: "1"; x: -0.020; z: 0.015; y: 0.1015; height: 0.018 }
            Marking { material: "red"; text: "30"; x: -0.036; z: -0.050; y: 0.1220; height: 0.018 }
            Marking { material: "white"; text: "4.6mm x 30"; x: 0.12; z: 0.100; y: 0.118; height: 0.022 }
            Marking { text: "61-084213"; x: 0.585; z: -0.016; y: 0.1155; height: 0.015 }
            Marking { text: "MP7"; x: 0.42; z: -0.016; y: 0.1155; height: 0.024 }
            Marking { material: "white"; text: "0"; x: 0.018; z: 0.036; y: 0.1015; height: 0.018 }
        }
        PicatinnyRail { material: "anodised"; from: -0.84; teeth: 31; top: 0.212 }
        // a pair of low sights, folded down
        EaredSight { material: "anodised"; x: -0.765; low: 0.20; foot: 0.222; top: 0.256; wide: 0.040; half: 0.058 }
        EaredSight { material: "anodised"; x: 0.625; low: 0.20; foot: 0.222; top: 0.256; wide: 0.040; half: 0.058 }
        Node {
            id: barrel; material: "anodised"
            Lathe { profile: [-0.14,0.015, -0.14,0.058, -0.25,0.058, -0.25,0.042, -0.64,0.038, -0.92,0.034, -0.92,0.05, -1.01,0.05, -1.03,0.042, -1.03,0.016] }
            Block { material: "engraved"; width: 0.102; bevel: 0.002; round: 0.006; corners: [-1.0,-0.008, -0.94,0.008] }
            Block { material: "blued"; width: 0.07; bevel: 0.01; round: 0.02; corners: [-0.84,-0.03, -0.66,0.135] } // gas block
        }
        Node { id: port; position: "0.14,-0.10,0.06"; angles: "320,0,0" }
        PinHole { id: hole1; position: "0.74,0,0.09"; fitsWhen: backPlate.On }
        PinHole { id: hole2; position: "0.74,0,-0.05"; fitsWhen: backPlate.On }
        MagazineCatchPlate { // behind the guard
            id: magazineCatch; handsTo: magazine; handsWhen: !magazine.Off
            at: "-0.075,0,-0.27"; swings: [40,52]; material: "polymer"; width: 0.19; bevel: 0.008; round: 0.015
            outline: [-0.10,-0.34, -0.10,-0.26, -0.05,-0.26, -0.04,-0.34]
        }
        ThumbLever {
            id: selector; material: "polymer"
            x: 0.12; z: -0.05; wall: 0.122; reach: 0.13; deep: 0.067
            Notch { name: "Auto"; at: 50 }
            Notch { name: "Single"; at: 75 }
            Notch { name: "Safe"; at: 100 }
        }
        BentTrigger {
            id: trigger
            blockedWhen: selector.Safe
            disconnectsWhen: selector.Single && !slide.Closed
            x: -0.19; z: -0.11; tip: -0.333; pin: 0.15; material: "polymer"
            Node { id: triggerBack; position: "-0.148,0,-0.125" }
            DrivenPlate { // a blade in its face, pressed in first
                id: triggerSafety; by: trigger.held; at: "-0.2,0,-0.15"; swings: [8,2]
                material: "polymer"; width: 0.018; outline: [-0.215,-0.15, -0.215,-0.20, -0.24,-0.295, -0.22,-0.295, -0.19,-0.20, -0.19,-0.15]
            }
        }
        Spring { from: -0.148; to: -0.085; axis: -0.125; radius: 0.012; wire: 0.004; turns: 7; pressedBy: triggerBack }
        SelectorDetent { tip: "0.12,0.065,-0.092" }
        DrivenPlate {
            id: sear; by: trigger.onSear; at: "0.26,0,-0.08"; swings: [30,20]; width: 0.05; outline: [0.212,-0.10, 0.212,-0.068, 0.34,-0.06, 0.34,-0.09]
            Node { id: searNose; position: "0.225,0,-0.10" }
        }
        UprightCoil { position: "0.225,0,-0.10"; height: 0.035; pressedBy: searNose }
        Driven { // past the magazine, from the trigger to its sear
            id: triggerBar
            by: trigger.pulled
            position: "-0.16,0.068,-0.10"; slidesTo: "-0.142,0.068,-0.10"
            Pin { material: "steel"; x: -0.162; z: -0.108; radius: 0.008; from: -0.03; to: 0.074 }
            DrivenPlate { // after a single shot its end has slipped off the sear, until the trigger is let go
                by: !trigger.connected; at: "-0.162,0.068,-0.108"; swings: [10,14]; width: 0.012
                outline: [-0.175,-0.125, -0.175,-0.09, -0.15,-0.085, 0.195,-0.07, 0.205,-0.09, -0.13,-0.108]
                Pin { x: 0.193; z: -0.081; radius: 0.008; from: -0.02; to: 0.074 }
            }
        }
        SelectiveHammer { id: hammer; pinX: 0.345; pinZ: -0.075; scale: 0.9; carrierReachesWhen: backPlate.On && slide.On; strikesWhen: striker.On && bolt.On }
        SelectiveSears { id: searAuto; pinX: 0.345; pinZ: -0.075; scale: 0.9 }
        DrivenPlate { // the fallen hammer stands it up before the striker's head
            id: strikerLock; by: hammer.back; led: [0,0, 0.6,1]; at: "0.375,0.05,-0.075"; swings: [20,95]
            material: ""; width: 0.012; outline: [0.365,-0.085, 0.365,0.01, 0.345,0.018, 0.348,0.032, 0.385,0.028, 0.388,-0.085]
        }
        BoltCatchPlate { // above the trigger
            id: slideStop; at: "-0.10,0.09,-0.075"; swings: [40,28]
            material: "polymer"; width: 0.026; middle: 0.121; bevel: 0.006; round: 0.012
            outline: [-0.265,-0.094, -0.265,-0.056, -0.175,-0.046, -0.100,-0.056, -0.100,-0.090]
        }
    }
    FoldingPart { // under the barrel
        id: gripFront; material: "polymer"
        onlyForFiring: true; startsOpen: true
        position: "-0.62,0,-0.14"; swings: [280,360]; sounds: "stockFold"
        Milled {
            nose: 100; corners: 0.03; round: 0.008; bevel: 0.018; section: [0.054,-0.48, 0.062,-0.42, 0.064,-0.12]
            outline: [-0.505,-0.12, -0.53,-0.22, -0.536,-0.346, -0.528,-0.48, -0.665,-0.48, -0.665,-0.36, -0.68,-0.25, -0.70,-0.12]
        }
        Pressed { y: 0.063; bothSides: true; line: [-0.640,-0.235, -0.560,-0.235]; width: 0.020; out: -0.008; soft: 0.007; count: 7; step: "0.001,0,-0.031" }
        // its latch, pressed in by the hand that folds it
        DrivenPin { id: gripLock; by: gripFront.held; at: "-0.60,0.068,-0.175"; slidesBy: "0,-0.016,0"; material: "anodised"; from: 0.05; to: 0.072 }
    }

    BoxMagazine {
        id: magazine; material: "lacquered"
        seatRadius: 0.25; mass: 0.15
        lips: "0.135,0,-0.07"; capacity: 40; pitch: 0.021; side: 0.018; lean: 8; room: 1
        fittedAt: "0.12,0,-0.35"
        Stretch { to: "0.20,0,-0.90" }
        MagazineBox { wide: 0.115; ribs: [0.2, 0.5, 0.8]; plate: 0; back: [0.17,-0.09, 0.30,-0.96]; front: [-0.055,-0.09, 0.075,-0.96] }
        // its floor
        Extrusion { material: "polymer"; width: 0.134; bevel: 0.010; round: 0.010
            outline: [0.034,-0.934, 0.034,-0.972, 0.052,-0.998, 0.312,-0.998, 0.322,-0.982, 0.318,-0.948, 0.075,-0.948] }
    }

    Condition { id: unpinned; when: hole1.Empty && hole2.Empty }
    DrawnPart { // carrier, spring, handle and stock hang on it, and come out with it
        id: backPlate
        mass: 0.08
        fittedAt: "0.82,0,0.03"; drawnTo: "2.02,0,0.03"; letGo: Stretch.Onward // the recoil spring pushes it out
        leavesWhen: unpinned && !slide.fliesBack; fitsWhen: slide.On && !charger.Off && recoil.On; thrownOffWhen: slide.hitsRear && unpinned // nothing else stops the carrier
        soundFallDown: "fallPolymer"
        Block { material: "polymer"; width: 0.20; bevel: 0.004; corners: [0.857,-0.100, 0.875,0.121] }
        Block { width: 0.09; bevel: 0.006; round: 0.008; corners: [0.68,-0.086, 0.86,0.122]
            slots: [0.74,0.09, 0.74,0.09, 0.040,  0.74,-0.05, 0.74,-0.05, 0.040] }
        // guides it in; and on that it lies flat, or the carrier would dip into the table
        Pin { material: "steel"; x: 0.695; z: 0.02; radius: 0.010; length: 0.2 }
        TouchBox { position: "0.77,0,0.02"; size: "0.18,0.18,0.19" } // over the stock's rods, which cross it
    }
    component LikePin: AnyHolePin {
        id: like; half: 0.107; tail: 0.1185; tableAngles: "0,0,90"; holes: [hole1, hole2, store1, store2]
        // its head is coated black
        Pin { material: "anodised"; x: like.x; z: like.z; bevel: 0.003
            profile: [like.half,0, like.half,like.r + 0.009, like.half + 0.012,like.r + 0.009, like.half + 0.019,like.r + 0.001, like.half + 0.019,like.r * 0.5,
                like.half + 0.012,like.r * 0.4, like.half + 0.012,0] }
    }
    LikePin { id: pin1; tableAt: "1.45,0,0.75"; hole: hole1; x: 0.74; z: 0.09 }
    LikePin { id: pin2; tableAt: "1.45,0,0.45"; hole: hole2; x: 0.74; z: -0.05 }

    SlidingPart { // it clicks at three lengths; without the back plate it comes off
        id: stock
        fittedTo: backPlate
        mass: 0.25
        fittedAt: "0.94,0,0.0"
        Stretch { name: "Short"; to: "1.65,0,0.0"; letGo: Stretch.OuterEnd; staysWhen: stock.out < 0.975; clicksWhen: !backPlate.Off } // let go before it clicks, it stays there
        Stretch { name: "Middle"; to: "1.85,0,0.0"; when: stock.held; letGo: Stretch.Nearer; clicksWhen: !backPlate.Off }
        Stretch { name: "Long"; to: "2.05,0,0.0"; when: stock.held; letGo: Stretch.Nearer; clicksWhen: !backPlate.Off }
        Stretch { name: "Leaving"; to: "2.10,0,0.0"; when: stock.held }
        latches: stockLock
        handsTo: backPlate; handsWhen: unpinned && !backPlate.Off && !stock.Off && !stock.Leaving
        PinHole { id: store1; position: "0.93,0,-0.20"; fitsWhen: gun.firing && !stock.Off } // its pins wait here
        PinHole { id: store2; position: "0.93,0,-0.36"; fitsWhen: gun.firing && !stock.Off }
        soundHome: "soundToggle"; soundFallDown: "fallPolymer"
        Block { width: 0.012; middle: 0.070; bothSides: true; bevel: 0.004; corners: [-0.27,-0.055, 0.96,-0.015] }
        Milled { // pushed in, it lies flat against the receiver
            material: "polymer"; nose: 100; corners: 0.016; round: 0.010; bevel: 0.010
            section: [0.074,-0.425, 0.100,-0.250, 0.106,-0.12, 0.106,0.080, 0.080,0.121]
            outline: [0.958,0.121, 0.951,-0.08, 0.962,-0.425, 0.908,-0.425, 0.90,-0.22, 0.876,-0.105, 0.876,0.121]
        }
        Milled { // its pad
            material: "rubber"; nose: 100; corners: 0.010; round: 0.010; bevel: 0.008
            section: [0.070,-0.428, 0.095,-0.250, 0.101,-0.12, 0.101,0.075, 0.076,0.118]
            outline: [0.972,0.118, 0.982,0.10, 0.973,-0.08, 0.985,-0.40, 0.976,-0.425, 0.950,-0.428, 0.940,-0.08, 0.945,0.118]
        }
        PiecePlate { id: stockLock; at: "0.93,0,-0.2"; slidesBy: "0,0,0.02"; material: "polymer"; width: 0.06; bevel: 0.008
            outline: [0.888,-0.34, 0.882,-0.28, 0.93,-0.28, 0.93,-0.34] }
    }
    SlidingPart { // its wings stand out above the stock
        id: charger
        fittedTo: backPlate
        tableAngles: "270,0,0"; mass: 0.05
        fittedAt: "0.80,0,0.14"
        Stretch { name: "Drawn"; to: "1.16,0,0.14"; staysWhen: slide.caught || slide.Off; clicksWhen: slide.On && backPlate.Off; letGo: Stretch.Home }
        Stretch { name: "Slipping"; to: "1.62,0,0.14"; when: slide.Off && backPlate.Off }
        // it is hooked into the carrier
        handsTo: backPlate; handsWhen: unpinned && slide.On && (charger.On || charger.Drawn)
        lockedWhen: slide.fliesBack; fitsWhen: backPlate.Off; pushedHomeWhen: slide.On && !slide.caught // by the carrier that it hooks into
        soundHome: "soundReloadForward"; soundOut: "soundOut1"
        Block { width: 0.06; bevel: 0.003; corners: [0.10,0.138, 0.14,0.152] }
        Block { width: 0.014; middle: 0.023; bothSides: true; bevel: 0.003; corners: [0.12,0.138, 0.60,0.152] } // slotted, as light as it can be
        Block { width: 0.06; bevel: 0.003; corners: [0.58,0.138, 0.84,0.152] }
        Extrusion { material: "polymer"; width: 0.178; bevel: 0.01; round: 0.012; outline: [0.803,0.122, 0.803,0.175, 0.955,0.172, 0.980,0.156, 0.980,0.122] }
        Extrusion { material: "polymer"; width: 0.224; bevel: 0.008; round: 0.01; outline: [0.870,0.126, 0.870,0.166, 0.945,0.164, 0.962,0.150, 0.962,0.126] }
        Block { material: "polymer"; width: 0.160; bevel: 0.003; corners: [0.826,0.150, 0.834,0.180]; count: 6; step: "0.019,0,-0.0015" } // ribbed for the fingers
        TouchBox { position: "0.88,0,0.145"; size: "0.18,0.26,0.08" }
        Node { id: hook; position: "0,0,0.05" }
    }

    Carrier {
        id: slide; material: "steel"
        fittedTo: backPlate
        lockedWhen: backPlate.On && (hole1.Filled || hole2.Filled)
        handsTo: backPlate; handsWhen: slide.On && !backPlate.Off
        allAngles: "0,90,0"; mass: 0.3
        handle: charger; stroke: Way { from: "0.0,0,0.05"; to: "0.38,0,0.05" }
        rate: 950; thrownBackWhen: gasPiston.On && gasPlug.On; sprungWhen: recoil.On
        Catch { at: 0.32; when: slideStop.Up && !backPlate.Off }
        FrontStop { on: hook; when: charger.held && !backPlate.Off }
        RearStop { at: 0.07; when: backPlate.Off } // there it slips off the handle's hook
        fittedAt: "0.07,0,0.05"; Stretch { to: "0.16,0,0.0"; letGo: Stretch.Onward }
        Stretch { to: "-0.50,0,0.0"; letGo: Stretch.Onward; staysWhen: slide.out > 0.36 } // as far as the spring pushes it
        // nothing sticks out of it
        freeWhen: backPlate.Off; fitsWhen: recoil.On && ((boltPin.On && (slidePin.On || striker.Off)) || (bolt.Off && striker.Off))
        soundFallDown: "fallSteelHeavy"
        Milled { // a rail guides it on either side, the bolt's pin has its cam slot, and behind it is cut away over the hammer
            nose: 100; corners: 0.012; bevel: 0.005
            section: [0.050,-0.05, 0.060,-0.040, 0.060,0.052, 0.050,0.058, 0.050,0.084, 0.060,0.090, 0.060,0.108, 0.046,0.125]
            outline: [-0.07,0.035, -0.07,0.125, 0.09,0.125, 0.09,0.108, 0.14,0.108, 0.14,0.125, 0.30,0.125, 0.30,-0.024, 0.19,-0.024, 0.16,-0.05,
                0.025,-0.05, 0.0,-0.02, -0.02,0.035]
            slots: [0.028,0.008, 0.062,0.022, 0.030,  0.25,0, 0.25,0, 0.026]
        }
        Lathe { axis: 0.09; profile: [-0.06,0.024, -0.11,0.024, -0.11,0] } // the piston strikes here
        Node { id: springSeat; position: "0.16,0,0.07" } // the bottom of a hole
    }
    BoltInCarrier { // its pin leads it in the carrier
        id: bolt; material: "steel"
        led: [0,0, 0.08,1]; lockedAngle: "-30,0,0"; turns: [0.02,1, 0.08,0]
        fittedTo: slide
        tableAngles: "0,0,0"; mass: 0.06
        fittedAt: "-0.05,0,0"; homeAngles: "0,270,0"
        Stretch { name: "Unlocked"; to: "-0.065,0,0"; letGo: Stretch.Home }
        Stretch { to: "-0.31,0,0" }
        lockedWhen: !bolt.Off && (!slide.Off || !striker.Off); fitsWhen: slide.Off && boltPin.Off && striker.Off
        Lathe { profile: [-0.13,0.008, -0.13,0.036, -0.06,0.036, -0.06,0.028, 0.10,0.028, 0.10,0.01] }
        Lathe { flutes: 6; depth: 0.012; profile: [-0.125,0.03, -0.125,0.048, -0.085,0.048, -0.085,0.03] }
        handsTo: boltPin; handsWhen: boltPin.On && !bolt.Off
        TopExtractor { id: extractor; pivot: "-0.06,0,0.018"; face: -0.13; swings: [0,4] }
    }
    component CarrierPin: SlidingPart { // across the carrier
        id: across
        required property real x
        required property real z
        property real r: 0.012
        fittedTo: slide; tableAngles: "0,0,90"; mass: 0.01; sounds: "pin"
        fittedAt: Qt.vector3d(x, 0, z); homeAngles: "0,270,0"
        Stretch { to: Qt.vector3d(across.x, 0.25, across.z); byItself: true }
        Pin { x: across.x; z: across.z; radius: across.r; from: -0.062; to: 0.066 }
        TouchBox { position: Qt.vector3d(across.x, 0.06, across.z); size: "0.07,0.06,0.07" }
    }
    CarrierPin { // through the bolt, too
        id: boltPin; x: 0.03; z: 0.01; r: 0.014
        lockedWhen: !boltPin.Off && (!slide.Off || !striker.Off); fitsWhen: slide.Off && bolt.On && striker.Off
    }
    DrawnPart {
        id: striker; material: "steel"
        pressed: struck.moved
        Driven { id: struck; by: hammer.back || !slide.Closed; led: [0,-0.0375, 0.04,0] } // by the hammer's face
        fittedTo: slide
        mass: 0.01
        fittedAt: "0.10,0,0"; drawnTo: "0.50,0,0"; pushedHomeWhen: slidePin.held; homeAngles: "0,270,0"
        lockedWhen: !striker.Off && (!slide.Off || !slidePin.Off); fitsWhen: slide.Off && boltPin.On && slidePin.Off
        soundHome: "soundIn1"; soundOut: "soundOut1"
        Lathe { profile: [-0.125,0, -0.12,0.005, 0.0,0.005, 0.0,0.010, 0.28,0.010, 0.28,0] }
        Block { width: 0.034; bevel: 0.004; corners: [0.27,-0.012, 0.33,0.012] }
        TouchBox { position: "0.32,0,0"; size: "0.24,0.2,0.14" } // only its end sticks out of the carrier
        // stands in the carrier, and so is pressed as the pin is struck
        Coil { by: hammer.back; led: [0,1, 0.05,0]; from: 0.08; to: 0.24; pressedTo: 0.095; radius: 0.014; wire: 0.004; turns: 12 }
    }
    CarrierPin { // it keeps the striker in
        id: slidePin; x: 0.25; z: 0
        lockedWhen: !slidePin.Off && !slide.Off; fitsWhen: slide.Off && striker.On
    }
    SpringPart { // the spring on its guide, behind the carrier
        id: recoil
        fittedTo: backPlate
        seatRadius: 0.3; mass: 0.04
        fittedAt: "0.55,0,0.07"; drawnTo: "-0.05,0,0.07"; letGo: Stretch.Onward // let go anywhere, it runs out
        freeWhen: backPlate.Off && slide.Off
        Lathe { material: "steel"; axis: 0.07; profile: [0.16,0, 0.16,0.010, 0.70,0.010, 0.70,0.032, 0.72,0.032, 0.72,0] }
        Coil { follows: springSeat; followsWhen: recoil.On && slide.On; from: 0.08; to: 0.70; pressedTo: 0.56; axis: 0.07; radius: 0.026; wire: 0.008; turns: 20 }
    }

    GasPiston {
        id: gasPiston; lockedWhen: gasPiston.On && !(gasPlug.Off && cap.Off)
        seatRadius: 0.25; mass: 0.03
        fittedAt: "-0.40,0,0.09"; stroke: Way { from: "-0.40,0,0.09"; to: "-0.355,0,0.09" }
        Stretch { to: "-1.03,0,0.09" }
        Stretch { name: "Slipping"; to: "-1.22,0,0.09"; letGo: Stretch.Onward } // clear of the receiver
        freeWhen: gasPlug.Off && cap.Off; pushedHomeWhen: !gasPlug.Off || !cap.Off
        thrownOffWhen: bullet.leaves && ((gasPiston.Sliding && gasPiston.out > 0.33) || gasPiston.Slipping)
        Lathe { material: "steel"; axis: 0.09; profile: [-0.12,0, -0.12,0.014, -0.62,0.014, -0.62,0.022, -0.68,0.022, -0.70,0.018, -0.70,0] }
        TouchBox { position: "-0.40,0,0.09"; size: "0.3,0.26,0.08" } // on the shell's sides
    }
    SlidingPart { // unscrews while it is held
        id: gasPlug; lockedWhen: gasPlug.On && !cap.Off
        mass: 0.02
        fittedAt: "-0.78,0,0.09"; handAngles: "270,0,0"
        Stretch { name: "Turned"; to: "-0.80,0,0.09"; turnsTo: "270,0,0"; byItself: true; time: 0.5 }
        Stretch { to: "-1.15,0,0.09"; jumpsTo: 0.12; letGo: Stretch.Onward }
        freeWhen: cap.Off; fitsWhen: !gasPiston.Slipping
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"
        Lathe { material: "steel"; axis: 0.09; profile: [-0.70,0, -0.70,0.022, -0.84,0.022, -0.845,0.03, -0.90,0.03, -0.905,0.024, -0.905,0] }
        TouchBox { position: "-0.91,0,0.09"; size: "0.12,0.2,0.09" }
    }
    DrawnPart { // closes the front; its latch gives way
        id: cap
        mass: 0.03
        fittedAt: "-0.90,0,0.10"; drawnTo: "-1.14,0,0.10"
        latches: capLatch; leavesWhen: !slide.fliesBack; fitsWhen: !gasPlug.Sliding && !gasPiston.Slipping
        soundUnlock: "soundUnlock"; soundFallDown: "fallPolymer"
        Extrusion { material: "polymer"; width: 0.15; bevel: 0.015; round: 0.025; outline: [-0.925,0.05, -0.925,0.15, -0.90,0.172, -0.86,0.172, -0.86,0.05] }
        PiecePlate { id: capLatch; at: "-0.9,0,0.16"; swings: [40,60]; width: 0.04; corners: [-0.93,0.16, -0.875,0.178] }
    }

    RedDotSight {
        id: optics
        rail: 0.26
    }

    SubmachineRounds {
        face: -0.13; muzzle: -1.04; muzzleSpeed: 735; box: "1.95,-0.07,-1.6" // beside the loose magazine, so that the well is not on the way
        flyOutForce: 3.2; reachesRoundsWhen: backPlate.On; feed.recoilDriven: false; ramp: "0.05,0,-0.04"; ejectsAt: 0.17
    }

    GameController {
        id: gun
        TakeApart {
            still: bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; brings: feed.Empty; shows: charger }
            Step { name: "back plate off"; brings: hole1.Empty && hole2.Empty && backPlate.Off; ignores: stock; shows: [pin1, pin2, backPlate] }
            Step { name: "carrier and stock out"; brings: recoil.Off && slide.Off && charger.Off && stock.Off }
            Step { name: "bolt apart"; brings: slidePin.Off && striker.Off && boltPin.Off && bolt.Off; through: slide }
            Step { name: "gas piston out"; brings: cap.Off && gasPlug.Off && gasPiston.Off; through: [shell, barrel] }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "gas piston in"; brings: gasPiston.On && gasPlug.On && cap.On }
            Step { name: "bolt together"; brings: bolt.On && boltPin.On && striker.On && slidePin.On; through: slide }
            Step { name: "carrier and stock in"; brings: !charger.Off && slide.On && recoil.On && !stock.Off; ignores: backPlate }
            Step { name: "back plate on"; brings: backPlate.On && hole1.Filled && hole2.Filled; shows: [backPlate, pin1, pin2] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [plastic, shell]; edges: [gripFront, magazine, cap, stock, stockLock] }
        SeeThrough { level: 2; glass: [gripFront, magazine, stock, stockLock]; edges: [barrel, gripLock, backPlate, slide, bolt, selector] }
    }
}
