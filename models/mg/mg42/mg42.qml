import Armourer

// 1220 mm from the flash hider (x -2.95) to the butt plate (3.15); the bore lies at z 0, and so does all that runs in it. The
// closed bolt's face is at x 0.
ModelScene {
    cartridge: "7.92x57"
    RootDetail {
        id: receiver; material: "anodised"
        showsRightSide: true
        Node { // the barrel's jacket, of one piece with the receiver: open all along the right, where the barrel comes out
            id: jacket
            function row(x, count, step, z, length, wide) { return [].concat(...Array.from({length: count},
                    (_, i) => x + i * step).map(x => [x + wide / 2,z, x + length - wide / 2,z, wide])) }
            component Side: Milled { nose: -10; thickness: 0.014; round: 0.014; corners: 0.004; bevel: 0.007
                section: [0.066,-0.126, 0.080,-0.123, 0.109,-0.078, 0.109,0.078, 0.080,0.123, 0.066,0.126] }
            Side { // its edges are pierced, too
                only: "right"; outline: [-2.62,-0.126, -2.62,0.126, -0.46,0.126, -0.46,-0.126]
                holes: [[-2.39,-0.068, -2.39,0.068, -0.40,0.068, -0.40,-0.068]]
                slots: jacket.row(-2.34, 7, 0.265, 0.100, 0.17, 0.026).concat(jacket.row(-2.34, 7, 0.265, -0.100, 0.17, 0.026))
            }
            Side { only: "left"; outline: [-2.62,-0.126, -2.62,0.126, -0.46,0.126, -0.46,-0.126]; slots: jacket.row(-2.36, 6, 0.31, 0, 0.25, 0.066) }
            Sheet { from: -0.46; to: -2.62; thickness: 0.010; path: [-0.070,0.120, 0.070,0.120]; count: 2; step: "0,0,-0.240" }
            Block { material: "engraved"; width: 0.004; middle: -0.066; bevel: 0; corners: [-2.42,-0.116, -0.50,-0.084] } // nor does one look in here
            Lathe { profile: [-2.60,0.070, -2.60,0.120, -2.66,0.106, -2.66,0.070] }
            Block { material: "engraved"; width: 0.05; bevel: 0.002; round: 0.012; corners: [-0.72,0.105, -0.58,0.1275]; count: 7; step: "-0.25,0,0" }
            Loft { // it widens into the receiver, above and below the barrel's door
                widths: [0.224, 0.240, 0.246]; oval: [0.30, 0.16]; widest: 0; bevel: 0.002
                top: [-0.55,0.126, -0.118,0.126]; bottom: [-0.55,0.066, -0.50,0.063, -0.118,0.063]
            }
            Loft {
                widths: [0.224, 0.240, 0.246]; oval: [0.30]; widest: 1; bevel: 0.002
                top: [-0.55,-0.066, -0.50,-0.063, -0.118,-0.063]; bottom: [-0.55,-0.126, -0.45,-0.130, -0.25,-0.172, -0.118,-0.177]
            }
            Block { width: 0.014; middle: 0.106; bevel: 0.004; corners: [-0.50,-0.12, -0.14,0.12] }
        }
        Node {
            id: walls
            component Wall: Milled { // pressed from sheet, and rounded below
                nose: -10; thickness: 0.014; round: 0.02; corners: 0.008
                section: [0.092,-0.177, 0.112,-0.170, 0.123,-0.146, 0.123,0.062, 0.112,0.086]
                outline: [-0.16,-0.177, -0.16,0.086, 1.72,0.086, 1.72,-0.177]
            }
            Wall { only: "left" }
            Wall { only: "right"; slots: [0.422,-0.060, 1.458,-0.060, 0.034] }
            Block { width: 0.190; corners: [-0.15,-0.177, 0.06,-0.163] } // below; cases drop out between the two
            Block { width: 0.190; corners: [0.62,-0.177, 1.71,-0.163] }
            Block { width: 0.222; corners: [1.12,0.072, 1.71,0.086] }
            Block { material: "engraved"; width: 0.004; middle: -0.107; bevel: 0; corners: [0.40,-0.080, 1.48,-0.040] } // closes the view in through the slot
            // the handle's rail
            Block { width: 0.016; middle: -0.126; bevel: 0.006; round: 0.02; corners: [0.36,-0.108, 1.54,-0.014]; slots: [0.42,-0.060, 1.46,-0.060, 0.032] }
            Pressed { y: 0.126; bothSides: true; line: [0.18,0.042, 1.02,0.042]; width: 0.048; out: 0.009; soft: 0.016 } // stiffen its sides
            Pressed { y: 0.123; bothSides: true; line: [-0.075,-0.12, -0.075,0.035]; width: 0.05; out: 0.008; soft: 0.017; count: 2; step: "0.13,0,0" }
            Pressed { y: 0.123; bothSides: true; line: [1.16,0.042, 1.58,0.042]; width: 0.048; out: 0.009; soft: 0.016 }
            Pressed { y: 0.123; bothSides: true; line: [0.38,-0.145, 1.58,-0.145]; width: 0.034; soft: 0.012 }
            Lathe { profile: [1.66,0.098, 1.66,0.116, 1.70,0.116, 1.70,0.130, 1.735,0.130, 1.735,0.098] } // ring in which the buffer locks
            Block { material: "steel"; width: 0.014; middle: 0.102; bothSides: true; bevel: 0.004; corners: [-0.10,-0.020, 1.66,0.004] } // the bolt's rails
            Marking { text: "MG42"; x: 1.30; z: 0.037; y: -0.1325; height: 0.024 }
            Marking { text: "cra"; x: 1.48; z: 0.037; y: -0.1325; height: 0.020 }
        }
        PinHole { id: frontMount; position: "-2.21,0,-0.125" }
        PinHole { id: rearMount; position: "-0.72,0,-0.125" }
        FoldingPart { // the front sight
            id: sightFront; material: "anodised"
            position: "-2.45,0,0.128"; swings: [100,190]; sounds: "latchLight"
            Extrusion { width: 0.060; bevel: 0.008; round: 0.01; outline: [-2.442,0.158, -2.502,0.153, -2.502,0.103, -2.442,0.088] }
            Extrusion { width: 0.018; bevel: 0.004; round: 0.006; outline: [-2.492,0.148, -2.617,0.133, -2.617,0.113, -2.492,0.103] }
        }
        Extrusion { width: 0.10; bevel: 0.01; round: 0.012; outline: [-0.122,0.115, -0.135,0.165, -0.54,0.165, -0.60,0.150, -0.64,0.115] }
        FoldingPart { // the rear sight's leaf
            id: sightRear; material: "anodised"
            position: "-0.20,0,0.16"; swings: [200,290]; sounds: "latchLight"
            Block { width: 0.060; bevel: 0.004; round: 0.008; corners: [-0.58,0.162, -0.18,0.18] }
            Block { width: 0.085; bevel: 0.006; round: 0.008; corners: [-0.36,0.158, -0.30,0.192] }
            Extrusion { width: 0.070; bevel: 0.004; round: 0.008; outline: [-0.555,0.17, -0.560,0.225, -0.585,0.225, -0.585,0.17] }
        }
        FoldingPart { // drawn out, it swings the barrel's rear end free, as long as the bolt is back
            id: barrelDoor; material: "anodised"
            blocked: slide.On && !slide.FarBack && barrel.On; apartOpen: true; snapsAt: 0.05 // it shuts only when it is pushed right home
            lockedWhen: barrel.Between // it does not shut on a barrel that is half out
            position: "-0.47,-0.112,0"; homeAngles: "0,0,190"; endAngles: "0,0,25"; fingerWay: "-0.4,0,0"; sounds: "latchHeavy"
            Block { width: 0.016; middle: -0.112; round: 0.02; corners: [-0.48,-0.060, -0.15,0.060] }
            Block { width: 0.040; middle: -0.130; bevel: 0.010; round: 0.02; corners: [-0.26,-0.045, -0.16,0.045] }
            Passage { when: barrelDoor.Open; position: "-0.32,-0.12,0"; size: "0.34,0.4,0.12" } // what is carried past behind it can be seen
            // its latch
            DrivenPlate { by: barrelDoor.held; at: "-0.15,-0.126,0"; slidesBy: "-0.03,0,0"; width: 0.014; corners: [-0.18,-0.016, -0.125,0.016] }
        }
        PiecePlate { // a spring that snaps into the flash hider's knurl
            id: flashHiderCatch; at: "-2.5,0,0.125"; swings: [190,200]; angles: "0,190,0"
            material: "anodised"; outline: [-2.49,0.122, -2.49,0.134, -2.56,0.136, -2.655,0.118, -2.675,0.104, -2.66,0.100, -2.56,0.122]
        }
        Node { id: port; position: "0.42,-0.02,-0.12"; angles: "155,0,0" }
    }

    // --- butt, buffer and spring: each is turned by a quarter and drawn back ---

    SlidingPart {
        id: buffer
        mass: 0.4
        fittedAt: "1.72,0,0"; seatRadius: 0.25
        Stretch { name: "Turned"; turnsTo: "90,0,0"; byItself: true; time: 0.15 }
        Stretch { to: "3.05,0,0"; jumpsTo: 0.1; letGo: Stretch.Onward; staysWhen: recoil.Off || slide.Off } // the recoil spring pushes it out
        Stretch { name: "Aside"; to: "3.05,0,0.42"; letGo: Stretch.Onward } // there the recoil spring can be drawn out of it
        leavesWhen: !slide.fliesBack; fitsWhen: !cockingSlide.Unhooked && !cockingSlide.Sliding; latches: bufferCatch
        soundIn: "rodIn"; soundHome: "latchHeavy"; soundUnlock: "latchLight"; soundFallDown: "fallSteelHeavy"
        Lathe { material: "anodised"; flutes: 4; depth: 0.012; profile: [1.735,0.06, 1.735,0.128, 1.80,0.128, 1.80,0.06] }
        Lathe { material: "steel"; profile: [1.62,0.050, 1.62,0.092, 1.74,0.092, 1.80,0.075, 2.02,0.075, 2.03,0.06, 2.03,0] }
        Rod { visible: false; from: 1.57; to: 2.03; radius: 0.128 } // makes it lie level on the table, with its spring
        // its head gives way under the bolt carrier
        DrivenRod { by: slide.back; when: buffer.On; led: [0.95,0, 1,1]; at: "1.62,0,0"; slidesBy: "0.04,0,0"
            profile: [1.57,0.047, 1.57,0.072, 1.66,0.072, 1.66,0.047] }
        PiecePlate { id: bufferCatch; at: "1.78,0,-0.14"; swings: [190,172]; angles: "0,190,0"; material: "anodised"; width: 0.045
            outline: [1.66,-0.165, 1.66,-0.120, 1.78,-0.120, 1.79,-0.145] }
    }
    SlidingPart {
        id: stock; material: "anodised"
        fittedTo: buffer
        mass: 0.7
        fittedAt: "1.85,0,0"; seatRadius: 0.25
        Stretch { name: "Turned"; turnsTo: "90,0,0"; byItself: true; time: 0.15 }
        Stretch { to: "2.13,0,0"; jumpsTo: 0.2; letGo: Stretch.Onward; staysWhen: stock.out < 1 }
        Stretch { name: "Aside"; to: "2.35,0,-0.75"; letGo: Stretch.Onward } // out of the way of all that follows
        latches: stockCatch
        soundIn: "stockWood"; soundOut: "stockWoodOff"; soundHome: "latchHeavy"; soundUnlock: "latchLight"; soundFallDown: "fallWood"
        Lathe { profile: [1.805,0.076, 1.805,0.125, 1.86,0.125, 1.86,0.076] }
        PiecePlate { id: stockCatch; at: "1.88,0,-0.13"; slidesBy: "0.04,0,0"; material: "anodised"; width: 0.050
            outline: [1.815,-0.150, 1.815,-0.118, 1.93,-0.118, 1.94,-0.150] }
        Loft { // a neck for the left hand, then the fishtail
            material: "wood"; widths: [0.235, 0.205, 0.185, 0.185, 0.195, 0.205]; oval: [0.85, 0.8, 0.65, 0.5]; round: 0.14; bevel: 0.02
            top: [1.855,0.118, 2.02,0.090, 2.30,0.078, 2.80,0.088, 3.12,0.125]
            bottom: [1.855,-0.118, 2.02,-0.125, 2.46,-0.135, 2.60,-0.200, 2.70,-0.360, 2.82,-0.425, 3.12,-0.435]
        }
        Extrusion { width: 0.210; bevel: 0.010; round: 0.03; outline: [3.105,0.125, 3.14,0.130, 3.145,0.02, 3.130,-0.17, 3.14,-0.440, 3.105,-0.435] }
    }
    GuidedSpring {
        id: recoil; follows: springSeat; axis: 0; free: 0.42; pressedTo: 1.25; rear: 1.56; coil: 0.031; wire: 0.010; turns: 38
        fittedTo: buffer
        mass: 0.12
        fittedAt: "1.60,0,0"; seatRadius: 0.2
        Stretch { to: "1.49,0,0" }
        leavesWhen: buffer.Off; pushedHomeWhen: buffer.held
        Rod { material: "steel"; from: 1.56; to: 1.63; radius: 0.044 }
        TouchBox { position: "1.0,0,0"; size: "1.14,0.16,0.16" }
    }

    // --- trigger group ---

    LoosePin { id: gripPin; material: "anodised"; x: 1.52; z: -0.205; half: -0.105; fitsWhen: grip.On }
    DrawnPart {
        id: grip; material: "anodised"
        PinBore { of: gripPin }
        tableAngles: "0,20,0"; mass: 0.4
        homeAngles: "0,20,0"; handAngles: "0,36,0"
        fittedAt: "0.88,0,-0.18"; drawnTo: "0.87,0,-0.35"; turnsTo: "0,36,0"; seatRadius: 0.25 // swings down about its front edge
        leavesWhen: gripPin.Off
        soundFallDown: "fallPolymer"
        Extrusion { width: 0.012; middle: 0.096; bothSides: true; round: 0.02; outline: [0.86,-0.165, 0.86,-0.225, 1.14,-0.245, 1.56,-0.245, 1.58,-0.165] }
        Block { width: 0.19; bevel: 0.006; corners: [1.12,-0.252, 1.55,-0.234] }
        GuardBow { width: 0.070; thickness: 0.021; roots: [0.032, 0.030]; bevel: 0.005
            line: [0.885,-0.225, 0.890,-0.325, 0.925,-0.398, 1.020,-0.428, 1.16,-0.424, 1.295,-0.380] }
        Loft {
            material: "bakelite"; widths: [0.145, 0.145, 0.160, 0.150]; oval: [0.5, 0.6]; round: 0.1; bevel: 0.03 // two panels
            top: [1.515,-0.245, 1.470,-0.32, 1.500,-0.46, 1.585,-0.675]; bottom: [1.230,-0.245, 1.262,-0.36, 1.315,-0.5, 1.370,-0.71]
        }
        Loft { // in a sheet frame
            widths: [0.060]; oval: [0.2]; round: 0.1
            top: [1.530,-0.245, 1.483,-0.32, 1.513,-0.46, 1.600,-0.68]; bottom: [1.217,-0.245, 1.249,-0.36, 1.302,-0.5, 1.355,-0.72]
        }
        // grooves
        Pressed { material: "bakelite"; y: 0.078; bothSides: true; width: 0.014; out: -0.006; soft: 0.004; count: 5; step: "0.014,0,-0.040"
            line: [1.322,-0.436, 1.345,-0.4305, 1.387,-0.4205, 1.429,-0.4105, 1.452,-0.405] }
        BladeTrigger {
            id: trigger; x: 1.09; top: -0.21; tip: -0.39; material: "anodised"; blockedFraction: 0.08
            blockedWhen: safety.Safe || !grip.On; handsTo: grip; handsWhen: !grip.On
        }
        OpenSear { pivot: "1.42,0,-0.19"; ridden: [0.46,0, 0.53,1, 0.90,1, 0.92,0]
            outline: [1.15,-0.21, 1.14,-0.135, 1.18,-0.135, 1.21,-0.18, 1.45,-0.175, 1.45,-0.22] }
        // and what trips it
        DrivenPlate { by: trigger.pulled; at: "1.12,0,-0.21"; swings: [30,45]; outline: [1.09,-0.22, 1.09,-0.195, 1.26,-0.19, 1.26,-0.21] }
        SafetyButton { // a button through the grip: it blocks the sear only when that holds the bolt
            id: safety
            lockedWhen: !grip.On || !slide.FarBack || trigger.pulled > 0.1; foldsWhen: !slide.FarBack
            position: "1.36,-0.015,-0.285"; slidesTo: "1.36,0.015,-0.285"; sounds: "soundOnPosition"
            Pin { material: "anodised"; x: 1.36; z: -0.285; radius: 0.024; from: -0.110; to: 0.085 }
            TouchBox { position: "1.36,0,-0.285"; size: "0.08,0.24,0.07" }
        }
    }

    // --- what runs ---

    CockingHandle { // once bolt and buffer are out it can be drawn past its slot's end, and taken off
        id: cockingSlide
        handAngles: "40,0,0"; tableAngles: "0,0,0"; mass: 0.1
        fittedAt: "0.44,-0.13,-0.060"; seatRadius: 0.4
        Stretch { name: "Drawn"; to: "1.24,-0.13,-0.060"; time: 0.1; staysWhen: !slide.On; letGo: Stretch.Home } // only the bolt takes it home
        Stretch { name: "Unhooked"; to: "1.40,-0.13,-0.060"; when: slide.Off && buffer.Off; letGo: Stretch.Onward; staysWhen: cockingSlide.out < 1 }
        Stretch { to: "1.85,-0.22,-0.060"; turnsTo: "40,0,0"; letGo: Stretch.Onward }
        fitsWhen: slide.Off && buffer.Off
        soundIn: "soundIn1"
        Node { id: hook; position: "0.60,0,0" }
        Block { material: "anodised"; width: 0.018; middle: -0.132; round: 0.012; corners: [0.38,-0.092, 0.74,-0.028] }
        DrivenPlate { // folds out as one takes it
            id: foldingHandle; by: cockingSlide.held || !cockingSlide.On; at: "0.44,-0.140,-0.060"; homeAngles: "20,0,0"; endAngles: "90,0,0"
            material: "anodised"; width: 0.12; middle: -0.195; bevel: 0.024; round: 0.03
            outline: [0.384,-0.060, 0.396,-0.028, 0.440,-0.016, 0.500,-0.030, 0.520,-0.060, 0.500,-0.090, 0.440,-0.104, 0.396,-0.092]
        }
        TouchBox { position: "0.48,0,-0.060"; size: "0.22,0.36,0.12" } // from the other side, fingers reach round to it
    }

    OpenBolt {
        id: slide; material: "steel"
        lockedWhen: slide.On && !slide.held && cover.On
        mass: 0.6
        handle: cockingSlide; stroke: Way { from: "0.60,0,0"; to: "1.40,0,0" }
        rate: 1200; changedRate: 720; changesRateWhen: flashHider.Off // that throws the gas back against the barrel
        sprungWhen: (recoil.On && buffer.On) || (cockingSlide.out > 0 && !cockingSlide.held) // which takes it home by itself, too
        fires: fired.feed; firesAtSpeed: 0; barrelFixedWhen: barrel.On && barrelDoor.Folded
        Catch { at: 1.32; when: grip.On && trigger.pulled < 0.25 } // the sear
        FrontStop { on: hook; when: cockingSlide.held && !cockingSlide.Off }
        RearStop { at: 0.94; when: safety.Safe && grip.On }
        fittedAt: "1.40,0,0"; seatRadius: 0.25
        Stretch { to: "2.34,0,0"; letGo: Stretch.Onward; staysWhen: slide.out < 1 }
        Stretch { to: "2.34,0,0.85"; letGo: Stretch.Onward } // where the bolt can be drawn out of it
        freeWhen: buffer.Off; fitsWhen: bolt.On && !cockingSlide.Unhooked && !cockingSlide.Sliding; thrownOffWhen: slide.hitsRear && buffer.Off
        Lathe { bevel: 0.006; profile: [0.24,0.040, 0.24,0.064, 0.30,0.070, 0.38,0.070, 0.39,0.060, 0.62,0.060, 0.63,0.070, 0.78,0.070, 0.80,0.060,
            0.80,0.036] }
        Block { width: 0.19; bevel: 0.008; round: 0.01; corners: [0.34,-0.018, 0.74,0.002] } // runs in the receiver's rails
        Extrusion { width: 0.030; bevel: 0.004; round: 0.01; outline: [0.40,0.06, 0.42,0.105, 0.52,0.105, 0.54,0.06] } // drives the feed lever
        Node { id: springSeat; position: "0.42,0,0" }
        TouchBox { position: "0.13,0,0.025"; size: "0.24,0.02,0.15" } // inside the bolt, by which one can draw it, too
    }
    BoltInCarrier { // two rollers lock it to the barrel; both run back a little together before they are pressed in
        id: bolt; material: "steel"
        led: [0.06,0, 0.15,1]
        fittedTo: slide
        mass: 0.25
        fittedAt: "0.05,0,0"; seatRadius: 0.2; unlocks: Way { from: "0.10,0,0"; to: "0.05,0,0" }
        handAngles: "90,0,0"; tableAngles: "90,0,0"
        Stretch { name: "Turned"; turnsTo: "90,0,0"; byItself: true; time: 0.12 }
        Stretch { to: "-0.35,0,0" }
        freeWhen: slide.Off; fitsWhen: boltPusher.On; soundIn: "soundIn1"
        Lathe { profile: [0.0,0.0, 0.0,0.038, 0.03,0.040, 0.03,0.060, 0.24,0.060, 0.25,0.036, 0.36,0.036, 0.36,0] }
        Extrusion { width: 0.03; bevel: 0.004; outline: [0.0,0.03, 0.0,0.115, 0.05,0.115, 0.13,0.055] } // takes the round out of its link
        PiecePlate { id: extractor; at: "0.12,0,-0.036"; swings: [20,28]; angles: "0,20,0"; material: "anodised"; width: 0.04
            outline: [-0.012,-0.045, -0.012,-0.026, 0.12,-0.03, 0.12,-0.05] }
        // rollers: out into the barrel's lugs, or in
        DrivenRod { by: slide.back; led: [0.06,0, 0.14,1]; at: "0.1,-0.078,0"; slidesBy: "0,0.022,0"; from: 0.08; to: 0.12; radius: 0.020 }
        DrivenRod { by: slide.back; led: [0.06,0, 0.14,1]; at: "0.1,0.078,0"; slidesBy: "0,-0.022,0"; from: 0.08; to: 0.12; radius: 0.020 }
        // laid down, it falls apart; taken up, all is back in it
        DrivenPlate { id: boltLocker; by: bolt.Off && !bolt.held; at: "0.3,0,0"; slidesBy: "0.22,0,-0.03"; width: 0.05; bevel: 0.008
            outline: [0.195,-0.010, 0.195,0.010, 0.245,0.027, 0.30,0.027, 0.30,-0.027, 0.245,-0.027] // a wedge between the rollers
            Lathe { profile: [0.29,0, 0.29,0.024, 0.345,0.024, 0.345,0.030, 0.38,0.030, 0.38,0] } }
        DrivenRod { id: firingPin; by: boltLocker.moved; at: "0.25,0,0"; slidesBy: "0.02,-0.15,-0.05"
            profile: [-0.006,0, -0.006,0.006, 0.08,0.006, 0.09,0.013, 0.34,0.013, 0.34,0] }
        DrivenRod { id: ejector; by: boltLocker.moved; at: "0.1,0,0.026"; slidesBy: "0.40,-0.15,-0.08"; from: 0.01; to: 0.20 }
    }
    DrawnPart { // its spring presses the bolt forward, and so the rollers apart
        id: boltPusher
        fittedTo: slide
        mass: 0.1
        fittedAt: "0.42,0,0"; drawnTo: "0.04,0,0"; seatRadius: 0.2
        leavesWhen: bolt.Off; pushedHomeWhen: bolt.held
        soundIn: "soundIn1"
        Lathe { material: "steel"; profile: [0.12,0, 0.12,0.022, 0.37,0.022, 0.37,0.034, 0.41,0.034, 0.41,0.020, 0.58,0.020, 0.58,0.030, 0.60,0.030, 0.60,0] }
        DrivenRod { id: pusherEnd; by: slide.back; led: [0.06,0, 0.15,1]; at: "0.15,0,0"; slidesBy: "-0.05,0,0"
            profile: [0.14,0.022, 0.14,0.034, 0.155,0.034, 0.155,0.022] }
        Spring { from: 0.155; to: 0.37; radius: 0.028; wire: 0.007; turns: 12; pressedBy: pusherEnd }
        TouchBox { position: "0.20,0,0"; size: "0.28,0.2,0.2" }
        // the bar that strikes the ejector as the bolt comes back
        DrivenPlate { id: ejectorBar; by: boltPusher.Off && !boltPusher.held; at: "0.45,0,0.03"; slidesBy: "0,0.055,0.09"; width: 0.02
            corners: [0.38,0.024, 0.62,0.036] }
    }

    // --- the feed ---

    LoosePin {
        id: coverPin; material: "anodised"
        x: -0.06; z: 0.15; half: -0.14; freeWhen: cover.Open; leavesWhen: belt.Off
        TouchBox { position: "-0.06,0,0.15"; size: "0.16,0.34,0.14" }
    }
    Driven { id: underCover; by: cover.out; led: [0,1, 0.76,0] } // the tray rises no further than the cover, which takes it down again
    SlidingPart {
        id: tray; material: "anodised"
        tableAngles: "-90,180,0"; mass: 0.15
        homeAngles: "0,200,0"; handAngles: "0,130,0" // carried, it stands as it is hooked in
        fittedAt: "-0.06,0,0.15"; seatRadius: 0.8
        Stretch { name: "Open"; turnsTo: "0,130,0"; staysWhen: tray.out > 0.64; fingerWay: "-0.15,0,0.55"; clicksWhen: coverPin.Off && tray.drawnHome
            barred: !cover.Sliding && underCover.moved; letGo: Stretch.Home } // raised, it leans against the open cover
        Stretch { to: "-0.04,0,0.22"; time: 0.1; when: coverPin.Off && cover.Off; letGo: Stretch.Home }
        leavesWhen: !cover.On && belt.Off
        soundIn: "soundIn0"; soundUnlock: "latchLight"; soundHome: "soundIn0"; soundFallDown: "fallSheet"
        // between its two halves the rounds drop
        Extrusion { // seen from above
            angles: "90,0,0"; width: 0.016; middle: 0.100; bevel: 0.004; round: 0.014
            outline: [-0.01,-0.105, -0.01,0.105, 0.04,0.146, 0.50,0.146, 0.54,0.120, 0.92,0.120, 0.92,-0.120, 0.54,-0.120, 0.50,-0.146, 0.04,-0.146]
            holes: [[0.08,-0.060, 0.08,0.048, 0.50,0.048, 0.50,-0.060]]
        }
        Extrusion { width: 0.20; bevel: 0.004; round: 0.006; outline: [-0.09,0.115, -0.09,0.135, 0.06,0.112, 0.06,0.094, -0.02,0.094] }
        Block { width: 0.028; middle: -0.075; bevel: 0.004; corners: [0.59,0.100, 0.87,0.1135]; count: 3; step: "0,0.075,0" }
        Block { width: 0.012; middle: 0.150; bothSides: true; bevel: 0.003; round: 0.01; corners: [0.04,0.060, 0.50,0.125] }
        Block { width: 0.05; middle: -0.105; bevel: 0.004; corners: [0.10,0.105, 0.13,0.150]; count: 2; step: "0.35,0,0" }
        TouchBox { position: "0.85,0,0.13"; size: "0.24,0.28,0.10" }
    }
    FeedCover {
        id: cover; material: "anodised"
        tableAngles: "-90,180,0"; mass: 0.5
        PinBore { of: coverPin }
        homeAngles: "0,200,0"; handAngles: "0,108,0" // carried, it stands as it is hooked in
        fittedAt: "-0.06,0,0.15"; seatRadius: 0.8
        Stretch { name: "Open"; turnsTo: "0,108,0"; letGo: Stretch.OuterEnd; fingerWay: "-0.4,0,0.4"; clicksWhen: coverPin.Off }
        Stretch { to: "-0.08,0,0.24"; when: coverPin.Off; letGo: Stretch.Home }
        fitsWhen: tray.On || tray.Open; pushedHomeWhen: cover.Sliding // let go half off, it sinks back onto its hinge
        closesWhen: coverPin.On && (slide.back > 0.49 || belt.Off)
        latches: coverLatch
        soundUnlock: "latchHeavy"; soundHome: "coverOn"; soundOut: "coverOff"; soundFallDown: "fallSteel"
        Milled { // one long angular pressing, open at its sides for the belt alone
            nose: 100; round: 0.022; corners: 0.014; bevel: 0.010; section: [0.133,0.088, 0.133,0.212, 0.120,0.240, 0.092,0.256]
            outline: [1.10,0.088, 1.10,0.158, 0.90,0.210, 0.68,0.256, -0.060,0.256, -0.098,0.240, -0.110,0.205,
                -0.108,0.088, 0.040,0.088, 0.048,0.160, 0.485,0.160, 0.495,0.088]
        }
        Pressed { y: 0.133; bothSides: true; line: [0.00,0.208, 0.72,0.208]; width: 0.040; out: 0.009; soft: 0.014 }
        Pressed { y: 0.130; bothSides: true; line: [0.60,0.140, 0.98,0.128]; width: 0.034; out: 0.008; soft: 0.013 }
        Extrusion { width: 0.064; bevel: 0.010; round: 0.012; outline: [-0.02,0.250, 0.00,0.270, 0.66,0.270, 0.72,0.244] }
        Block { width: 0.026; middle: 0.066; bothSides: true; bevel: 0.005; corners: [0.00,0.250, 0.62,0.263] }
        Extrusion { width: 0.044; bevel: 0.010; round: 0.02; outline: [0.75,0.215, 0.78,0.250, 0.90,0.222, 1.03,0.189, 1.05,0.150] }
        // the first lever swings with the bolt
        DrivenPlate { id: feedLever; by: slide.back; led: [0.14,0, 0.87,1]; at: "0.9,0,0.2"; homeAngles: "0,160,5"; endAngles: "0,160,358"; width: 0.035
            outline: [0.14,0.215, 0.14,0.240, 0.95,0.185, 0.95,0.160] }
        // the second lever turns a rocker, whose ends draw two slides across in turn: one takes the belt along as the bolt runs home, one as it comes back
        DrivenPlate { by: feedLever.moved; at: "0.28,0.03,0.225"; endAngles: "0,0,22"; corners: [0.18,0.222, 0.38,0.234] }
        FeedSlide { front: 0.16; rear: 0.27; height: 0.205; middle: 0.03 }
        FeedSlide { front: 0.30; rear: 0.41; height: 0.205; middle: 0.03; travel: 0.035 }
        PiecePlate { id: coverLatch; at: "1.09,0,0.125"; slidesBy: "-0.02,0,0"; material: "anodised"; width: 0.11; bevel: 0.01; round: 0.015
            outline: [1.06,0.095, 1.06,0.155, 1.15,0.140, 1.15,0.095] }
    }

    HangingBelt {
        id: belt; material: "anodised"
        kind: "7.92x57"; pitch: 0.0735; capacity: 50; shown: 0; startsWith: 50
        joined: true; pathOut: [0,0.135, -0.14,0.135, -0.18,0.20, -0.16,0.34, -0.04,0.54, 0.0,0.74, 0.0,2.0]; trails: 22
        leavesWhen: !cover.On && !cockingSlide.held // nor does a bolt that is eased home by its handle pull it out
        fitsWhen: gun.firing && cover.Open && coverPin.On && tray.On
    }

    // --- barrel ---

    SlidingPart { // through the door its rear end swings out, and it follows to the rear
        id: barrel
        mass: 1
        fittedAt: "-0.30,0,0"; seatRadius: 0.45
        Stretch { name: "SwungOut"; to: "-0.20,-0.20,0"; turnsTo: "0,0,-6"; fingerWay: "0.2,0,0" }
        Stretch { to: "0.75,-0.24,0"; letGo: Stretch.Home }
        Stretch { name: "Aside"; to: "0.75,-0.24,0.55"; letGo: Stretch.Onward } // above the receiver
        freeWhen: barrelDoor.openFraction > 0.7; fitsWhen: !barrelBushing.Off
        soundIn: "rodIn"; sounds: "latchHeavy"
        DrivenRod { // locked to the bolt, it recoils with that for the first bit
            id: barrelTube; by: slide.back; led: [0,0, 0.06,1, 0.16,0]; at: "-0.30,0,0"; slidesBy: "0.045,0,0"
            material: "blued"; profile: [-0.62,0.030, -0.62,0.050, -1.60,0.046, -2.62,0.042, -2.65,0.038, -2.65,0.016]
            Lathe { profile: [-0.005,0.036, -0.005,0.066, -0.13,0.066, -0.14,0.080, -0.20,0.080, -0.21,0.066, -0.42,0.066, -0.44,0.054, -0.70,0.052,
                    -0.70,0.03] }
        }
    }
    SlidingPart { // the barrel's front bearing
        id: barrelBushing
        mass: 0.06
        fittedAt: "-2.50,0,0"; seatRadius: 0.32 // also held before the muzzle
        Stretch { to: "-1.95,0,0"; letGo: Stretch.Onward; staysWhen: barrelBushing.out < 1; fingerWay: "0.14,0,-0.1" }
        Stretch { to: "-1.90,-0.12,-0.35"; letGo: Stretch.Onward } // beside the bipod
        freeWhen: barrel.Off; pushedHomeWhen: !barrel.Off
        soundIn: "soundIn1"
        Lathe { material: "anodised"; profile: [-2.36,0.046, -2.36,0.072, -2.42,0.080, -2.60,0.080, -2.60,0.046] }
    }
    MuzzleDevice {
        id: flashHider; material: "anodised"
        latches: flashHiderCatch
        mass: 0.15
        fittedAt: "-2.62,0,0"; seatRadius: 0.2
        Stretch { name: "OnThread"; to: "-2.72,0,0"; turnsTo: "720,0,0"; byItself: true; time: 0.5 }
        sounds: "screw"
        Lathe { profile: [-2.64,0.060, -2.64,0.092, -2.72,0.092, -2.755,0.066, -2.785,0.064, -2.86,0.086, -2.94,0.118, -2.95,0.110, -2.95,0.050] }
        Lathe { flutes: 16; depth: 0.005; profile: [-2.655,0.088, -2.655,0.099, -2.705,0.099, -2.705,0.088] }
        DrivenRod { // the booster in it drops out when it is laid down
            id: gasBooster; by: flashHider.Off && !flashHider.held; at: "-2.7,0,0"; slidesBy: "0.22,0,-0.04"
            profile: [-2.66,0.024, -2.66,0.050, -2.76,0.050, -2.78,0.036, -2.78,0.024]
        }
    }
    AnyHolePart { // the bipod clamps on under the muzzle, or, for wide arcs, under the middle
        id: bipod; hole: frontMount; holes: [frontMount, rearMount]
        mass: 0.6
        homeAngles: "0,20,0"; handAngles: "0,36,0"; tableAngles: "0,20,0"
        fittedAt: "-2.21,0,-0.125"; seatRadius: 0.25
        Stretch { to: "-2.21,0,-0.44"; turnsTo: "0,36,0"; letGo: Stretch.Home }
        latches: bipodCatch
        soundIn: "soundIn1"; sounds: "latchHeavy"; soundFallDown: "fallSteel"
        Extrusion { material: "anodised"; width: 0.13; bevel: 0.016; round: 0.02; outline: [-2.27,-0.21, -2.26,-0.12, -2.16,-0.12, -2.15,-0.21] }
        PiecePlate { id: bipodCatch; at: "-2.14,0,-0.15"; slidesBy: "0.025,0,0"; material: "anodised"; width: 0.08; corners: [-2.17,-0.175, -2.115,-0.135] }
        Block { visible: false; width: 0.15; corners: [-2.30,-1.34, -2.12,-0.12] } // what lies on the table
        FoldingPart {
            id: bipodHead
            startsOpen: true; handsTo: bipod; handsWhen: bipod.Off || barrel.Off
            opensWhen: rearMount.Filled; blocked: rearMount.Filled // there the belt is in its way
            position: "-2.21,0,-0.195"; swings: [100,190]; sounds: "latchHeavy"
            Extrusion { material: "anodised"; width: 0.15; bevel: 0.016; round: 0.02; outline: [-2.27,-0.27, -2.26,-0.18, -2.16,-0.18, -2.15,-0.27] }
            component PressedLeg: BipodLeg { // sheet round a long hollow
                id: leg; material: "anodised"; spreads: hinge.y < 0 ? -20 : 20; leans: hinge.y < 0 ? 7 : -2
                Node {
                    position: leg.hinge; angles: leg.stands
                    Passage { position: "0,0,-0.55"; size: "0.3,1,1.1" } // what is carried past behind it can be seen
                    Extrusion { width: 0.064; bevel: 0.006; round: 0.02; outline: [-0.056,-0.01, 0.056,-0.01, 0.037,-1.06, -0.037,-1.06]
                        holes: [-0.034,-0.13, 0.034,-0.13, 0.020,-0.97, -0.020,-0.97] }
                    Extrusion { width: 0.014; bevel: 0; outline: [-0.042,-0.11, 0.042,-0.11, 0.026,-1.00, -0.026,-1.00] }
                    Extrusion { width: 0.085; bevel: 0.012; round: 0.02; outline: [-0.050,-1.03, 0.050,-1.03, 0.095,-1.09, 0,-1.14, -0.095,-1.09] } // a spade
                }
            }
            PressedLeg { by: bipodHead.Open && receiver.turnedOver; hinge: "-2.21,0.055,-0.22" }
            PressedLeg { by: bipodHead.Open && !receiver.turnedOver; hinge: "-2.21,-0.055,-0.22" }
        }
    }

    // --- the shot ---

    BeltRounds {
        id: fired; magazine: belt; reachesRoundsWhen: tray.On && cover.On; feed.fallsOutWhen: !barrel.On || barrelDoor.Open
        muzzle: -2.95; bareMuzzle: -2.66; radius: 0.030; pitch: 0.0735
        feed.recoilDriven: true; ramp: "0.36,0,0.115"; ejectsAt: 0.50; muzzleSpeed: 750
    }
    AmmoBox { position: "1.55,-0.07,-1.45" }

    Condition { id: shut; when: !cover.Off && barrelDoor.Folded }
    GameController {
        id: gun
        TakeApart {
            Step { brings: belt.Off && cover.Open; still: feed.Empty && barrelDoor.Folded; judgedWhen: !bullet.Unfired; shows: [cover, belt] }
            Step { name: "cocked, empty"; brings: buffer.On && grip.On; reaches: feed.Empty && slide.FarBack && trigger.Released && tray.Open
                still: barrelDoor.Folded && bullet.Unfired; shows: [tray, cockingSlide, slide] }
            Step { name: "butt and spring off"; brings: buffer.Off && stock.Off && recoil.Off; still: shut }
            Step { name: "bolt out"; brings: slide.Off && bolt.Off && boltPusher.Off; still: shut; through: [walls, slide] }
            Step { name: "grip and handle off"; brings: cockingSlide.Off && gripPin.Off && grip.Off; still: shut }
            Step { name: "cover and tray off"; brings: cover.Off && coverPin.Off && tray.Off }
            Step { name: "barrel out"; brings: flashHider.Off && barrel.Off && barrelBushing.Off; shows: [barrelDoor, barrel, barrelBushing, flashHider]
                through: jacket }
            Step { brings: bipod.Off }
        }
        PutTogether { // its belt would be in the way of a bipod in the middle. What went on too early is charged only once
            still: frontMount.Filled
            Step { brings: bipod.On; ignores: [barrelBushing, barrel, flashHider, tray, cover, coverPin, grip, gripPin, cockingSlide, boltPusher, bolt, slide,
                recoil, buffer, stock] }
            Step { name: "barrel in"; brings: barrelBushing.On && barrel.On && flashHider.On && barrelDoor.Folded }
            Step { name: "cover and tray on"; brings: !tray.Off && !cover.Off && coverPin.On; reaches: belt.Off; shows: [tray, cover, coverPin] }
            Step { name: "grip and handle on"; brings: grip.On && gripPin.On && cockingSlide.On }
            Step { name: "bolt in"; brings: boltPusher.On && bolt.On && slide.On; still: bullet.Unfired; through: [walls, slide] }
            Step { name: "spring and butt on"; brings: recoil.On && buffer.On && stock.On; judgedWhen: buffer.On && stock.On; still: bullet.Unfired }
            Step { brings: tray.On && cover.On; still: bullet.Unfired }
        }
        SeeThrough { level: 1; glass: [receiver, walls, jacket, grip, cover]; edges: [stock, foldingHandle, flashHider] }
        SeeThrough { level: 2; glass: [stock, foldingHandle, barrelDoor, flashHider]; edges: [tray, slide, bolt, barrelTube, gasBooster] }
    }
}
