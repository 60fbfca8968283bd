import Armourer

// 889 mm from muzzle (x -1.99) to butt. The bore lies at z 0, the closed bolt's face at x 0, the piston at z 0.105.
ModelScene {
    id: scar
    // the handle's slot, and vents
    readonly property var slots: [[-0.13,0.098, -0.13,0.128, 0.47,0.128, 0.47,0.098]].concat([0, 1, 2, 3,
            4].map(i => -0.49 - 0.095 * i).map(x => [x,-0.056, x,-0.026, x - 0.06,-0.026, x - 0.06,-0.056]))
    cartridge: "5.56x45"
    RootDetail {
        id: upper; material: "sand"
        showsRightSide: true // there are port and charging handle
        // one extrusion from the butt to the front of the handguard
        component Half: Milled { // its lower half stands back under an edge; above, it slopes in to the rail
            thickness: 0.012; corners: 0.012; round: 0.004; bevel: 0.004
            section: [0.080,-0.090, 0.088,-0.070, 0.091,0.056, 0.104,0.066, 0.096,0.150, 0.052,0.210]
            outline: [-0.98,-0.088, -0.98,0.210, 0.98,0.210, 0.98,-0.088]
            holes: scar.slots
        }
        Half { only: "left" }
        Half { only: "right"; holes: scar.slots.concat([[0.052,-0.048, 0.052,0.045, 0.402,0.045, 0.402,-0.048]]) }
        PicatinnyRail { from: -0.97; teeth: 39; top: 0.234 }
        Block { material: "engraved"; width: 0.003; middle: 0.077; bothSides: true; corners: [-0.15,0.09, 0.49,0.136] } // the dark behind the handle's slots
        // throws cases forward
        Extrusion { width: 0.036; middle: -0.100; bevel: 0.012; round: 0.008; outline: [0.412,-0.050, 0.412,0.050, 0.446,0.050, 0.492,-0.022, 0.492,-0.050] }
        Block { width: 0.160; bevel: 0.006; corners: [-0.98,-0.098, -0.02,-0.08] } // under the barrel
        ScrewHead { material: "parkerised"; x: -0.16; z: 0.015; wall: -0.090; r: 0.019; drive: "torx" } // they clamp the barrel
        ScrewHead { material: "parkerised"; x: -0.25; z: 0.015; wall: -0.090; r: 0.019; drive: "torx" }
        ScrewHead { material: "parkerised"; x: -0.34; z: 0.015; wall: -0.090; r: 0.019; drive: "torx" }
        Block { width: 0.236; bevel: 0.010; round: 0.01; corners: [-0.97,-0.005, -0.535,0.105] } // rails at the sides, screwed on
        Block { width: 0.31; bevel: 0.012; corners: [-0.577,-0.005, -0.550,0.105]; count: 8; step: "-0.05,0,0" }
        Block { width: 0.082; bevel: 0.004; corners: [-0.965,-0.110, -0.09,-0.095] } // a rail below
        Block { width: 0.106; bevel: 0.006; corners: [-0.128,-0.128, -0.10,-0.095]; count: 17; step: "-0.05,0,0" }
        Pressed { y: 0.101; bothSides: true; line: [0.55,0.113, 0.94,0.113]; width: 0.030; out: -0.008; soft: 0.006 }
        Marking { text: "FN SCAR"; x: 0.30; y: 0.0905; z: 0.010; height: 0.034 }
        Marking { text: "FN HERSTAL  BELGIUM"; x: 0.72; y: 0.0835; z: -0.010; height: 0.016 }
        Node {
            id: barrel; material: "nitrided"
            BarrelExtension {}
            Lathe { profile: [-0.085,0.045, -0.085,0.068, -0.42,0.068, -0.43,0.045, -1.27,0.045, -1.28,0.037, -1.77,0.037, -1.77,0.03, -1.99,0.03, -1.99,0.0145,
                    -1.95,0.0143] }
            Birdcage { muzzle: -1.985 }
        }
        Node { // the gas block carries the front sight
            id: gasPort; material: "nitrided"
            GasBlock { rear: -1.02; front: -1.23; z: 0.105 }
            Lathe { axis: 0.105; profile: [-1.02,0.024, -1.02,0.036, -0.985,0.036, -0.985,0.023] }
            Extrusion { width: 0.06; bevel: 0.006; round: 0.01; outline: [-1.06,0.14, -1.07,0.195, -1.16,0.195, -1.17,0.14] }
            Strip { width: 0.05; thickness: 0.012; round: 0.03; path: [-1.08,-0.05, -1.085,-0.105, -1.17,-0.105, -1.175,-0.05] } // sling loop
        }
        FlipFrontSight { id: frontSight; material: "nitrided"; along: -1.115; rail: 0.19; onlyForFiring: false }
        FlipRearSight { id: rearSight; material: "nitrided"; along: 0.82; rail: 0.232; onlyForFiring: false }
        Node { id: port; position: "0.25,-0.08,0"; angles: "75,0,0" } // cases fly along its z axis
        Node { id: handleOut; position: "1.04,0,0" } // where the slot lets the handle out, seen from the carrier
    }

    SlidingPart { // hooked in at its rear: it slides back, its front swings down, and it comes off
        id: lower; material: "earth"
        tableAngles: "0,90,0"; mass: 0.4
        fittedAt: "0.93,0,-0.10"; seatRadius: 0.25; homeAngles: "0,90,0"; handAngles: "0,77,0"
        Stretch { name: "Unhooking"; to: "0.955,0,-0.10"; fingerWay: "0.06,0,-0.06"; letGo: Stretch.Home }
        Stretch { name: "Hinged"; turnsTo: "0,77,0"; fingerWay: "0,0,-0.15" }
        Stretch { to: "0.87,0,-0.22"; letGo: Stretch.Home }
        leavesWhen: lowerPin.Out; covers: true; fitsWhen: !stockRoot.Between
        Moulded { // its well stands out, and levers lie in hollows
            hollow: -1; thickness: 0.020; round: 0.02
            outline: [-0.06,-0.09, -0.06,-0.145, -0.01,-0.165, 0.045,-0.195, 0.052,-0.34, 0.044,-0.385, 0.430,-0.37,
                0.424,-0.34, 0.424,-0.275, 0.80,-0.275, 0.90,-0.20, 0.965,-0.09]
            fields: [
                { y: 0.082, edge: 0.014 },
                { out: 0.009, soft: 0.006, round: 0.03, outline: [-0.2,-0.160, 0.385,-0.160, 0.410,-0.185, 0.410,-0.9, -0.2,-0.9] },
                { out: -0.014, soft: 0.006, round: 0.012, outline: [0.095,-0.215, 0.365,-0.215, 0.365,-0.315, 0.095,-0.325] },
                { out: 0.010, soft: 0.008, round: 0.01, outline: [-0.2,-0.352, 0.6,-0.342, 0.6,-0.5, -0.2,-0.5] },
                { out: -0.006, soft: 0.004, round: 0.02, outline: [0.415,-0.262, 0.415,-0.105, 0.515,-0.105, 0.515,-0.262] } ]
        }
        Strip { width: 0.150; thickness: 0.014; path: [-0.050,-0.092, -0.052,-0.136, -0.008,-0.157, 0.050,-0.190] } // closed below, round the pin
        Extrusion { width: 0.14; bevel: 0.008; outline: [0.046,-0.383, 0.05,-0.34, 0.042,-0.18, 0.065,-0.15, 0.083,-0.383] }
        Extrusion { width: 0.14; bevel: 0.008; outline: [0.399,-0.369, 0.399,-0.12, 0.424,-0.12, 0.424,-0.34, 0.428,-0.369] }
        Block { width: 0.14; corners: [0.41,-0.277, 0.54,-0.258] }
        Block { width: 0.14; corners: [0.65,-0.277, 0.81,-0.258] }
        Extrusion { width: 0.14; bevel: 0.01; outline: [0.84,-0.24, 0.84,-0.11, 0.955,-0.11, 0.90,-0.20] }
        Marking { text: "CAL 5.56x45"; x: 0.225; y: 0.083; z: -0.245; height: 0.020 }
        Marking { text: "MADE IN BELGIUM"; x: 0.225; y: 0.083; z: -0.285; height: 0.014 }
        Extrusion { // trigger guard, wide enough for gloves
            width: 0.078; bevel: 0.01; round: 0.04
            outline: [0.41,-0.255, 0.41,-0.365, 0.475,-0.425, 0.745,-0.425, 0.80,-0.255]
            holes: [0.43,-0.262, 0.43,-0.345, 0.488,-0.401, 0.692,-0.401, 0.708,-0.33, 0.69,-0.262]
        }
        Pin { material: "parkerised"; x: 0.555; z: -0.145; radius: 0.012; length: 0.172; count: 2; step: "0.055,0,-0.085" } // axes of hammer and trigger

        TwoSidedMarking { text: "S"; x: 0.580; y: 0.083; z: -0.175; height: 0.024 }
        TwoSidedMarking { text: "1"; x: 0.665; y: 0.083; z: -0.118; height: 0.024; finish: "red" }
        TwoSidedMarking { text: "A"; x: 0.835; y: 0.083; z: -0.175; height: 0.024; finish: "red" }
        ArmaliteGrip { id: grip; finish: "earth" }
        FireControl {
            id: fireControl
            apart: Hammer.Cocked
            cam: [0,202, 0.044,212, 0.132,231, 0.22,246, 0.31,257, 0.40,264, 0.48,267.5, 0.66,273]
            // its automatic sear holds the hammer wherever the trigger would let it go
            sears: Sear { state: Hammer.UntilLocked; at: 258; when: !(lower.On && carrier.Closed); takesOver: true }
        }
        HammerStrut {}
        Toggle {
            id: selector
            lockedWhen: !lower.On
            position: "0.70,0,-0.175"
            starts: "Auto"
            Notch { name: "Safe"; at: 90; when: !hammer.Fallen || selector.Safe } // the pull forward
            Notch { name: "Single"; at: 180 } // the pull up
            Notch { name: "Auto"; at: 270 }   // the pull back
            Pin { material: "polymer"; x: 0.70; z: -0.175; radius: 0.027; length: 0.200 }
            Extrusion { material: "polymer"; width: 0.014; middle: -0.106; bothSides: true; bevel: 0.004; round: 0.012
                outline: [0.690,-0.199, 0.675,-0.175, 0.690,-0.151, 0.715,-0.153, 0.802,-0.160, 0.802,-0.190, 0.715,-0.197] }
            // its end, thick for the thumb
            Block { material: "polymer"; width: 0.026; middle: -0.108; bothSides: true; bevel: 0.004; round: 0.004; corners: [0.752,-0.189, 0.801,-0.161] }
            Pin { material: "parkerised"; x: 0.70; z: -0.175; radius: 0.012; length: 0.230 }
            TouchBox { position: "0.70,0,-0.175"; size: "0.25,0.22,0.06" }
            TouchBox { position: "0.70,0,-0.175"; size: "0.06,0.22,0.25" }
        }
        SelectorDetent { tip: "0.70,0.03,-0.197" }
        MagazineCatchKnob { id: magazineCatch; lockedWhen: !lower.On; at: "0.465,-0.085,-0.215"; slidesBy: "0,0.018,0"; material: "polymer"; checkered: true
            from: -0.102; to: -0.07; radius: 0.026 }
        DrivenPlate { // the same for a left thumb
            by: magazineCatch.held || magazine.Sliding; at: "0.465,0.09,-0.215"; homeAngles: "0,0,0"; endAngles: "0,0,6"
            material: "polymer"; width: 0.016; round: 0.015; corners: [0.44,-0.24, 0.50,-0.19]
        }
        BoltCatch {
            id: boltCatch
            lockedWhen: !lower.On; coveredWhen: lower.On
            position: "0.46,0.082,-0.13"; homeAngles: "0,0,10"; endAngles: "0,0,21"
            Extrusion { material: "polymer"; width: 0.016; middle: 0.095; round: 0.012
                outline: [0.43,-0.178, 0.43,-0.135, 0.445,-0.115, 0.50,-0.115, 0.50,-0.178] }
            Block { material: "parkerised"; width: 0.07; middle: 0.05; bevel: 0.004; corners: [0.45,-0.125, 0.48,-0.075] }
        }
        PushedPin { id: lowerPin; x: 0; z: -0.125; half: 0.085; tall: 0.11; lockedWhen: !lower.On } // holds the lower receiver's front
    }

    Condition { id: loose; when: !lower.On || !stockRoot.On }
    DrawnPart { // closes the receiver's rear, and slides down off it with the whole butt
        id: stockRoot
        mass: 0.45
        fittedAt: "1.03,0,0.05"; drawnTo: "1.03,0,-0.21"
        freeWhen: lower.Off; fitsWhen: !recoil.Between && !carrier.Between
        soundHome: "latchHeavy"; soundUnlock: "latchLight"; soundFallDown: "fallPolymer"
        Milled { material: "earth"; nose: 100; corners: 0.010; bevel: 0.006; section: [0.074,-0.092, 0.092,-0.060, 0.092,0.145, 0.054,0.208]
            outline: [0.985,-0.09, 0.985,0.206, 1.066,0.206, 1.066,-0.055, 1.035,-0.09] }
        Pin { material: "parkerised"; position: "1.075,-0.07,0.05"; angles: "90,0,0"; x: 0; z: 0; radius: 0.014; length: 0.26 } // its hinge

        Block { visible: false; width: 0.18; corners: [0.985,-0.34, 2.10,0.208] } // what lies on the table
        FoldingPart {
            id: stock
            startsOpen: true
            blocked: upper.turnedOver // the table is in its way
            handsTo: stockRoot; handsWhen: loose // then the butt is carried as one piece
            position: "1.075,-0.07,0.05"; homeAngles: "0,0,182"; endAngles: "0,0,0"; sounds: "stockFold"
            Node {
                id: stockBody
                Milled { // shaped like a boot: a level neck, and a step down to its foot
                    material: "earth"; nose: 100; corners: 0.03; round: 0.03; bevel: 0.014
                    section: [0.040,-0.340, 0.068,-0.310, 0.079,-0.240, 0.084,-0.11, 0.083,0.02, 0.077,0.095, 0.060,0.142, 0.040,0.170]
                    // a sling goes through it
                    outline: [1.078,0.170, 1.95,0.170, 1.95,-0.34, 1.66,-0.340, 1.59,-0.300, 1.470,-0.100, 1.42,-0.074, 1.078,-0.066]
                    holes: [[1.582,-0.262, 1.618,-0.200, 1.636,-0.210, 1.600,-0.272]]
                }
                // thinner between its rims
                Pressed { material: "earth"; y: 0.082; bothSides: true; outline: [1.19,0.078, 1.66,0.078, 1.66,-0.140, 1.575,-0.165, 1.485,-0.036, 1.19,-0.030]
                    out: -0.010; soft: 0.006; round: 0.03 }

            }
            // pressed in, it lets the butt fold
            HeldButton { material: "parkerised"; x: 1.13; z: -0.015; radius: 0.026; from: 0.04; to: 0.085; by: stock.held }
            Toggle { // the cheek rest, at three heights
                id: cheek
                lockedWhen: loose; position: "1.16,0,0.16"
                Notch { name: "Low"; at: 90 }
                Notch { name: "Middle"; at: 87 }
                Notch { name: "High"; at: 84 }
                passes: true
                soundToggle: "latchLight"; soundTaken: "soundPush"; soundLetGo: "soundRelease"
                Milled { // a saddle over the butt's back
                    material: "earth"; nose: 100; corners: 0.018; round: 0.02; bevel: 0.008; section: [0.094,0.102, 0.090,0.142, 0.074,0.182, 0.042,0.208]
                    outline: [1.125,0.125, 1.125,0.185, 1.17,0.206, 1.64,0.208, 1.71,0.190, 1.71,0.102, 1.21,0.102, 1.19,0.125]
                }
                // its button, pressed in while a hand has it
                HeldButton { material: "parkerised"; x: 1.645; z: 0.132; radius: 0.014; from: 0; to: 0.092; by: cheek.held }
            }
            Toggle { // slides through six lengths
                id: butt; material: "earth"
                handsTo: stockRoot; handsWhen: loose
                position: "2.0,0,0"; slidesFrom: "1.85,0,0"; slidesTo: "2.10,0,0"
                notches: [0, 0.2, 0.4, 0.6, 0.8, 1]; starts: "3"; passes: true; clicksAt: 0.6
                soundToggle: "latchLight"; soundTaken: "soundPush"; soundLetGo: "soundRelease"
                Milled {
                    nose: 100; corners: 0.025; round: 0.03; bevel: 0.012
                    section: [0.048,-0.400, 0.078,-0.370, 0.091,-0.300, 0.097,-0.13, 0.095,0.03, 0.086,0.115, 0.066,0.158, 0.044,0.178]
                    outline: [1.80,0.178, 2.085,0.178, 2.085,-0.400, 1.80,-0.400, 1.745,-0.350, 1.725,-0.230, 1.80,-0.030]
                }
                // grooves
                Pressed { y: 0.092; bothSides: true; line: [1.86,0.072, 2.035,0.072]; width: 0.020; out: -0.010; soft: 0.006; count: 4
                    step: "-0.004,0,-0.042" }
                Pressed { y: 0.094; bothSides: true; outline: [1.775,-0.310, 1.810,-0.130, 2.045,-0.130, 2.045,-0.320]; out: -0.010; soft: 0.006; round: 0.03 }
                // its button: by itself, or the hollow would bend it
                Node { Pin { material: "earth"; x: 1.885; z: -0.235; bevel: 0.008; radius: 0.034; length: 0.200 } }
                Milled { material: "rubber"; nose: 100; corners: 0.018; round: 0.012; bevel: 0.012
                    section: [0.052,-0.405, 0.088,-0.350, 0.094,-0.10, 0.086,0.110, 0.048,0.182]
                    outline: [2.080,0.180, 2.125,0.176, 2.140,0.13, 2.148,-0.12, 2.140,-0.36, 2.122,-0.402, 2.080,-0.404]
                    grooves: [2.102,0.15, 2.102,-0.37, 0.010] }
                DrivenPlate { by: butt.held; at: "1.9,0,-0.39"; swings: [90,97]; material: "polymer"; width: 0.07; bevel: 0.008
                    outline: [1.76,-0.425, 1.76,-0.385, 1.92,-0.385, 1.92,-0.41] }
            }
        }
    }
    RaisedWeapon { when: stock.Folded && stockRoot.On && upper.turnedOver; by: 0.12 } // it then lies on the folded stock

    Carrier { // tall and heavy, with the bolt at its foot
        id: carrier; material: "parkerised"
        handsTo: handle; handsWhen: carrier.heldThroughOther && handle.On && stockRoot.Off && carrier.back > 0.99 // there it comes out of its slot
        allAngles: "0,0,0"; mass: 0.45
        stroke: Way { from: "0.5,0,0"; to: "1.04,0,0" }
        rate: 600; thrownBackWhen: piston.On && gasKey.On; sprungWhen: !recoil.Off
        Catch { at: 0.945; when: boltCatch.Up && lower.On }
        FrontStop { on: handleOut; when: handle.Off && handle.held && stockRoot.Off && carrier.back > 0.97 } // the handle that is brought draws it on
        RearStop { at: 0.97; when: !stockRoot.Off }
        fittedAt: "1.04,0,0"; Stretch { to: "1.60,0,0"; letGo: Stretch.OuterEnd; staysWhen: true } // pushed in, it leaves the hand where the handle goes in
        freeWhen: stockRoot.Off && handle.Off; thrownOffWhen: carrier.hitsRear && stockRoot.Off && handle.Off
        pushedHomeWhen: handle.held && handle.Off // drawn too far, it slips back to where the handle goes in
        fitsWhen: (firingPinRetainer.On && firingPin.On && camPin.On) || (firingPin.Off && firingPinRetainer.Off && (camPin.On || bolt.Off))
        soundFront: "soundForward"
        Extrusion { width: 0.11; bevel: 0.012; round: 0.012; outline: [-0.18,0.072, -0.18,0.158, 0.46,0.158, 0.46,0.045, 0.09,0.045, 0.09,0.072] }
        Lathe { profile: [0.42,0, 0.42,0.056, 0.085,0.056, 0.075,0.05, 0.075,0.035, 0.30,0.032, 0.30,0] }
        CamTrack {}
        Block { width: 0.15; bevel: 0.004; corners: [-0.14,0.072, 0.44,0.088] } // runs on the receiver's rails
        Lathe { material: "engraved"; axis: 0.115; bevel: 0; profile: [0.462,0, 0.462,0.027, 0.45,0.027] } // tunnel of the spring
        SideGroove { y: 0.055; line: [-0.02,0.122, 0.42,0.122] }
        Block { material: "engraved"; width: 0.1105; bevel: 0; round: 0.01; corners: [-0.115,0.10, -0.065,0.13] } // seat of the handle
    }
    SlidingPart {
        id: handle; material: "parkerised"
        fittedTo: carrier
        handsTo: carrier; handsWhen: handle.On && (!stockRoot.Off || carrier.back < 0.99)
        tableAngles: "90,0,0"; mass: 0.05
        fittedAt: "-0.09,0,0.115"; turnsOnLeft: "0,0,180"; handAngles: "90,0,0"; Stretch { to: "-0.09,-0.30,0.115"; byItself: true; time: 0.15 }
        fitsWhen: carrier.On && carrier.back > 0.99
        soundIn: "latchLight"
        Pin { x: -0.09; z: 0.115; radius: 0.013; from: 0.03; to: -0.12 }
        Loft { position: "0,-0.165,0"; widths: [0.10]; oval: [0.25]; bevel: 0.010; round: 0.02; top: [-0.128,0.143, -0.052,0.143]
            bottom: [-0.122,0.086, -0.058,0.086] }
        // ridged for the finger
        Block { width: 0.006; middle: -0.2155; bevel: 0.002; round: 0.003; corners: [-0.116,0.092, -0.108,0.137]; count: 4; step: "0.0165,0,0" }
        TouchBox { position: "-0.09,-0.16,0.115"; size: "0.12,0.13,0.10" }
        TouchBox { position: "-0.09,0.11,0.115"; size: "0.14,0.03,0.08" } // turned over, it is moved through the slot on the other side
    }
    SlidingPart { // the carrier drives it out as soon as no butt holds it
        id: recoil; material: "steel"
        allAngles: "0,90,0"; mass: 0.08
        fittedAt: "0.95,0,0.115"; Stretch { to: "2.3,0,0.115"; letGo: Stretch.Onward; staysWhen: carrier.Closed }
        freeWhen: stockRoot.Off; fitsWhen: carrier.On
        pushedOutWhen: stockRoot.Off && carrier.back > 0.25; closesWhen: carrier.back < 0.25
        soundIn: "springIn"; soundOut: "springOut"
        Block { width: 0.10; bevel: 0.008; round: 0.012; corners: [0.955,0.065, 0.982,0.165] }
        Lathe { axis: 0.115; profile: [0.96,0, 0.96,0.01, 0.06,0.01, 0.05,0.006, 0.05,0] }
        Coil { follows: carrier; followsWhen: recoil.On && carrier.On; from: -0.02; to: 0.955; pressedTo: 0.53; axis: 0.115; radius: 0.018; wire: 0.007; turns: 36 }
    }

    ArmaliteBolt { id: bolt; fittedTo: carrier; led: [0,0, 0.074,1]; turns: [0,1, 0.074,0] }
    CamPin { id: camPin }
    ArmaliteFiringPin {
        id: firingPin
        handsTo: firingPinRetainer; handsWhen: firingPin.On && !firingPinRetainer.Off // which keeps it
        fitsWhen: carrier.Off && camPin.On && firingPinRetainer.Off; letGo: Stretch.Stays
    }
    FiringPinRetainer { id: firingPinRetainer }

    GasPlug {
        id: gasKey; x: -1.24; z: 0.105
        fitsWhen: piston.On || (piston.Sliding && piston.out < 0.3) // which it pushes home
        thrownOffWhen: bullet.leaves && gasKey.Sliding // half drawn, the gas blows it out
    }
    StrokePiston {
        id: piston; z: 0.105; head: -1.125; rear: -0.185; collar: -0.46
        pushes: 0.106
        Stretch { to: "-2.0,0,0.105" }
        freeWhen: gasKey.Off; leavesWhen: !carrier.fliesBack; pushedHomeWhen: !gasKey.Off
        thrownOffWhen: bullet.leaves && piston.Sliding && gasKey.Off
        TouchBox { position: "-1.245,0,0.105"; size: "0.05,0.10,0.08" } // it is taken through the key's hole
    }

    StanagMagazine {
        id: magazine; moulded: true; soundFallDown: "fallPolymer"
        // for the hand: each stands across the bend
        component Rib: Pressed { material: "polymer"; y: 0.056; bothSides: true; width: 0.022; out: 0.007; soft: 0.004 }
        Rib { line: [0.130,-0.420, 0.352,-0.420]; count: 3; step: "0,0,-0.046" }
        Rib { line: [0.130,-0.558, 0.352,-0.558] }
        Rib { line: [0.129,-0.595, 0.351,-0.604] }
        Rib { line: [0.127,-0.631, 0.348,-0.650] }
        Rib { line: [0.124,-0.668, 0.343,-0.695] }
        Rib { line: [0.119,-0.705, 0.337,-0.741] }
        Rib { line: [0.111,-0.741, 0.329,-0.786] }
        Rib { line: [0.104,-0.777, 0.319,-0.831] }
        Rib { line: [0.094,-0.813, 0.306,-0.875] }
        fittedTo: lower; latches: magazineCatch
        byCarrier: [0.44,0.77, 0.45,0]; followerByBolt: [0.75,1.2, 0.83,0]; followerByCarrier: [0.57,1.2, 0.58,0]
    }

    Cases {}
    RifleShot { muzzle: -1.99 }
    StanagFeed { id: feed; reachesRoundsWhen: lower.On }
    AmmoTray {}

    GameController {
        id: gun
        TakeApart {
            still: bullet.Unfired
            Step { brings: magazine.Off }
            Step { name: "chamber checked"; brings: feed.Empty; shows: [handle, carrier] }
            Step { name: "lower and butt off"; brings: lowerPin.Out && lower.Off && stockRoot.Off }
            Step { name: "carrier out"; brings: recoil.Off && handle.Off && carrier.Off; through: upper }
            Step { name: "bolt taken apart"; brings: firingPinRetainer.Off && firingPin.Off && camPin.Off && bolt.Off
                shows: [carrier, firingPinRetainer, firingPin, camPin, bolt]; through: carrier }
            Step { brings: gasKey.Off && piston.Off; through: gasPort }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: piston.On && gasKey.On }
            Step { name: "bolt put together"; brings: bolt.On && camPin.On && firingPin.On && firingPinRetainer.On
                shows: [carrier, bolt, camPin, firingPin, firingPinRetainer] }
            Step { name: "carrier in"; brings: carrier.On && handle.On && recoil.On }
            Step { name: "butt and lower on"; brings: stockRoot.On && lower.On && lowerPin.In }
            Step { brings: magazine.On }
        }
        Condition { id: lacksParts; when: !gun.detaching && !gun.firing && (bolt.Off || camPin.Off || firingPin.Off || firingPinRetainer.Off) }
        SeeThrough { when: lacksParts && carrier.Off; edges: carrier } // they go into it
        SeeThrough { when: lacksParts && !carrier.Off; edges: upper } // it must come out again
        SeeThrough { level: 1; edges: [upper, lower, grip, magazine, stockBody, butt] }
        SeeThrough { level: 2; glass: [upper, lower, magazine, stockBody, butt]; edges: [barrel, gasPort, cheek, stockRoot, carrier, bolt] }
    }
}
