import Armourer

// 610 mm. An AKS-74U whose receiver is its own butt: what fires it sits ahead of the magazine, on a module that comes off. One
// holds a grenade launcher, and its trigger serves both barrels; another is a mere grip.
KalashnikovAction {
    id: oc14; material: "nitrided"; cartridge: "9x39"
    carrier.pushedHomeWhen: false
    hammer.strikesWhen: bolt.On; carrier.fitsWhen: !bolt.Between
    pistonTo: -0.93; carrier.rate: 700; delaysWhen: gun.inSlowMotion
    bullpup: true; sideRail: false; gripMaterial: ""
    carrier.freeWhen: spring.Off && stock.Open; spring.letGo: Stretch.Home; spring.shutBy: cover.Open && !cover.out
    carrierShapes: FrontStop { at: -0.96; when: gasTube.Between } // its piston goes into the tube
    spring.leavesWhen: !cover.On && carrier.back < 0.16 && stock.Open; spring.fitsWhen: !cover.On && carrier.back < 0.16 && stock.Open
    trigger.resets: 0.29; trigger.pulledByRodWhen: (launcherTrigger.trips && launcherSelector.Rifle && launcher.On) || (gripTrigger.trips && grip.On)

    receiverShapes: [
        SelectorLetters {},
        Marking { text: "ОЦ-14   9×39   0187"; x: 0.15; y: 0.0925; z: 0.045 },
        // the butt's hinge: its outer knuckles
        Rod { position: "1.10,-0.098,0"; angles: "0,90,0"; bevel: 0.003; from: -0.068; to: -0.030; radius: 0.018; count: 2; step: "0.152,0,0" },
        Block { width: 0.012; middle: -0.097; bevel: 0.004; round: 0.010; corners: [0.985,0.030, 1.10,0.068]; count: 2; step: "0,0,-0.152" }, // the leaves that bear the knuckles
        Pin { x: 1.025; z: 0.049; radius: 0.011; from: -0.112; to: -0.09; count: 2; step: "0,0,-0.152" }, // rivets of these leaves
        // holds the gas tube's front end
        PiecePlate { id: gasTubeCatch; at: "-0.40,-0.075,0.10"; slidesBy: "0.02,0,0"; width: 0.02; middle: -0.08; corners: [-0.43,0.085, -0.36,0.115] },
        Particles { id: muzzleFire; position: "-1.48,0,0.02"; angles: "0,180,0"; size: 0.8; smoke: 1.2 }, // ahead of whatever is screwed on
        // from the trigger back past the magazine
        DrivenPlate { id: triggerRod; by: trigger.pulled; at: "0.1,0.07,-0.10"; slidesBy: "0.04,0,0"; width: 0.012; round: 0
            outline: [-0.24,-0.112, -0.24,-0.097, 0.62,-0.085, 0.62,-0.10] },
        Node {
            id: barrel; material: "nitrided"
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.44,0.05, -0.46,0.046, -1.16,0.042, -1.16,0.034, -1.30,0.034, -1.30,0.0235] }
            // the block behind the handguard, with the cover's hinge
            Extrusion { width: 0.15; bevel: 0.012; round: 0.015
                outline: [-0.43,-0.03, -0.43,0.185, -0.40,0.205, -0.24,0.205, -0.19,0.18, -0.19,0.105, -0.25,0.105, -0.25,-0.03] }
            Extrusion { width: 0.03; middle: 0.055; bothSides: true; bevel: 0.006; round: 0.02; outline: [-0.30,0.19, -0.29,0.25, -0.23,0.25, -0.21,0.19] }
            Pin { x: -0.26; z: 0.225; radius: 0.013; length: 0.164 }
            // gas block
            Lathe { axis: 0.155; profile: [-0.90,0.04, -0.90,0.058, -0.98,0.058, -1.0,0.05, -1.0,0] }
            Lathe { axis: 0.02; profile: [-0.895,0.04, -0.895,0.060, -1.105,0.060, -1.105,0.036] }
            Extrusion { width: 0.084; bevel: 0.010; round: 0.012
                outline: [-1.104,-0.030, -1.104,0.168, -0.905,0.168, -0.905,-0.02, -0.94,-0.045, -1.085,-0.045] }
        },
        Node {
            id: handle // one carries it by the bridge that holds the sights
            Milled { // its flanks lean in toward the top
                material: "polymer"; nose: 100; corners: 0.035; bevel: 0.012
                section: [0.044,0.16, 0.044,0.375, 0.030,0.415]
                outline: [-1.106,0.16, -1.100,0.20, -1.055,0.395, -1.02,0.415, -0.42,0.415, -0.37,0.39, -0.29,0.195, -0.29,0.16,
                    -0.39,0.16, -0.44,0.335, -0.465,0.35, -0.945,0.35, -0.965,0.335, -0.988,0.16]
            }
            EaredSight { x: -0.972; low: 0.395; foot: 0.415; top: 0.468 }
            Extrusion { width: 0.07; bevel: 0.004; round: 0.01; outline: [-0.49,0.40, -0.485,0.455, -0.46,0.455, -0.45,0.40] }
        }
    ]

    // --- the butt, and all that waits behind it ---

    FoldingPart { // swings aside, toward the eye. What is half out of the receiver keeps it from closing
        id: stock
        blocked: carrier.Leaving || carrier.AlmostOut || spring.Sliding || cover.Open
        apartOpen: true
        position: "1.10,-0.09,0"; homeAngles: "0,0,0"; endAngles: "0,0,230"; sounds: "latchHeavy"
        Block { width: 0.196; bevel: 0.004; round: 0.02; corners: [1.078,-0.178, 1.100,0.232] } // closes the receiver all round
        Milled { // the pad is as broad, its edges cut back
            material: "rubber"; nose: 100; corners: 0.03; bevel: 0.008
            section: [0.076,-0.186, 0.095,-0.150, 0.095,0.190, 0.066,0.240]
            outline: [1.098,0.240, 1.165,0.238, 1.198,0.190, 1.216,0.080, 1.216,-0.030, 1.198,-0.130, 1.170,-0.184, 1.098,-0.186]
            cuts: [1.155,0.095,0, 1.155,0.095,0.1, 1.216,0.064,0]
            depth: 0.007; grooves: [].concat(...Array.from({length: 9}, (_, i) => [1.160,0.180 - 0.0385 * i,
                    1.196 - 0.0010 * (i - 4) * (i - 4),0.180 - 0.0385 * i, 0.009]))
        }
        Rod { position: "1.10,-0.098,0"; angles: "0,90,0"; bevel: 0.003; from: -0.027; to: 0.081; radius: 0.018 } // its knuckle
        Block { width: 0.012; middle: -0.097; bevel: 0.004; round: 0.010; corners: [1.10,-0.081, 1.150,0.027] }
        HeldButton { x: 1.12; z: 0.1; from: 0.05; to: 0.095; by: stock.held } // presses in while a hand has it
    }
    SlidingPart {
        id: cover; material: "nitrided"
        captive: true; apart: "Open"
        mass: 0.1
        fittedAt: "-0.26,0,0.225"; homeAngles: "0,200,0"; handAngles: "0,115,0"
        // what stands up is in its way
        Stretch { name: "Open"; turnsTo: "0,115,0"; letGo: Stretch.OuterEnd; time: 0.4; returnsWhen: !carrier.Leaving && !carrier.AlmostOut && !gasTube.Between }
        pushedOutWhen: stock.Open && grenade.Fired // the launcher's kick throws it open
        covers: true; leavesWhen: stock.Open; closesWhen: stock.Open && spring.On && !gasTube.Between
        givesWay: 0.06; sounds: "cover"
        CoverSheet { from: -0.21; ribs: 0.50; spacing: 0.09 }
        // its eye on the hinge
        Extrusion { width: 0.06; bevel: 0.008; round: 0.015; outline: [-0.285,0.205, -0.285,0.245, -0.20,0.25, -0.16,0.235, -0.16,0.215] }
        // where the cheek rests
        Loft { material: "polymer"; oval: [0.6]; widest: 0; widths: [0.180, 0.190, 0.190, 0.180]; round: 0.03; bevel: 0.010
            top: [0.49,0.246, 0.56,0.268, 0.95,0.272, 1.00,0.262]; bottom: [0.49,0.222, 1.00,0.222] }
    }
    SlidingPart {
        id: gasTube; material: "blued"
        allAngles: "0,270,0"; mass: 0.15
        fittedAt: "-0.90,0,0.155"; seatRadius: 0.45
        Stretch { name: "Swinging"; turnsTo: "0,256,0"; fingerWay: "0,0,0.06"; time: 0.05 }
        Stretch { name: "Sliding"; to: "-0.88,-0.13,0.175"; fingerWay: "0,0,0.12" } // past the handle, toward the eye
        freeWhen: (carrier.Off || carrier.back > 0.5) && cover.Open && stock.Open; latches: [gasTubeCatch]
        givesWay: 0.2; soundFallDown: "fallSteelLight"
        Lathe { axis: 0.155; profile: [-0.43,0.045, -0.43,0.05, -0.885,0.05, -0.90,0.041] }
        Lathe { axis: 0.155; profile: [-0.44,0.05, -0.44,0.062, -0.47,0.062, -0.47,0.05]; count: 2; step: "-0.40,0,0" }
    }

    // --- in front: whatever it is, it holds the handguard on ---

    SlidingPart {
        id: handguard; material: "polymer"
        mass: 0.1
        fittedAt: "-0.60,0,0.0"
        Stretch { name: "Tilting"; to: "-0.62,0,-0.08" }
        Stretch { to: "-0.62,0,-0.26" }
        freeWhen: launcher.Off && grip.Off
        givesWay: 0.2
        Milled {
            nose: 100; corners: 0.02; bevel: 0.008
            section: [0.070,-0.110, 0.100,-0.070, 0.106,0.040, 0.082,0.104]
            outline: [-0.255,0.100, -0.255,-0.105, -0.55,-0.110, -0.885,-0.090, -0.885,0.100]
            holes: [[-0.765,-0.056, -0.765,0.040, -0.305,0.040, -0.305,-0.056]]
            cuts: [-0.78,0.106,0, -0.78,0.106,0.1, -0.885,0.090,0]
        }
        Block { width: 0.014; middle: 0.082; bothSides: true; bevel: 0; corners: [-0.79,-0.075, -0.28,0.055] } // a field lies deeper
        // ribs for the hand
        Extrusion { width: 0.022; middle: 0.089; bothSides: true; bevel: 0.007; round: 0.008
            outline: [-0.742,-0.052, -0.742,0.036, -0.722,0.036, -0.722,-0.052]; count: 10; step: "0.0455,0,0" }
    }

    MuzzleDevice { // the launcher's barrel ends below it
        id: muzzlePiece; material: "nitrided"
        lockedWhen: muzzlePiece.Sliding && carrier.fliesBack
        mass: 0.15
        fittedAt: "-1.22,0,0.02"; homeAngles: "0,0,0"; handAngles: "360,0,0"; seatRadius: 0.25
        Stretch { name: "OnThread"; to: "-1.28,0,0.02"; turnsTo: "360,0,0"; byItself: true; time: 0.4 }
        Stretch { to: "-1.45,0,0.02" }
        leavesWhen: launcher.Off; fitsWhen: frontGrip.Off && silencer.Off
        thrownOffWhen: bullet.leaves && muzzlePiece.Sliding
        sounds: "screw"; soundFallDown: "fallSteelLight"
        Lathe { axis: 0.02; flutes: 12; profile: [-1.165,0.035, -1.165,0.060, -1.22,0.060, -1.22,0.035] }
        Lathe { axis: 0.02; profile: [-1.22,0.035, -1.22,0.055, -1.34,0.055, -1.36,0.062, -1.50,0.062, -1.51,0.054, -1.51,0.025] }
        Pin { material: "engraved"; x: -1.39; z: 0.02; radius: 0.012; length: 0.125; count: 3; step: "-0.04,0,0" }
    }

    DrawnPart { // phosphated, as army launchers are
        id: launcher; material: "lacquered"
        mass: 0.8
        fittedAt: "-0.5,0,-0.25"; drawnTo: "-0.85,0,-0.25"; seatRadius: 0.2
        leavesWhen: launcher.heldThroughOther; fitsWhen: grip.Off && !handguard.Between && muzzlePiece.On
        givesWay: 0.2; sounds: "latchHeavy"
        Release { // pressed and drawn forward, the launcher's latch lets it slide off
            id: launcherLock
            lockedWhen: !launcher.On
            handsTo: launcher; handsWhen: launcherLock.fingerHasMoved
            position: "-0.60,0,-0.135"; slidesTo: "-0.60,0,-0.12"
            soundPressed: "latchLight"
            Pin { x: -0.60; z: -0.145; flutes: 26; depth: 0.0025; radius: 0.022; length: 0.23 }
            TouchBox { position: "-0.61,0,-0.22"; size: "0.18,0.27,0.26" }
        }
        Node {
            id: launcherBody
            // barrel
            Lathe { axis: -0.25; profile: [-0.62,0, -0.62,0.112, -0.86,0.112, -0.864,0.1095, -1.222,0.1095, -1.232,0.122, -1.288,0.122, -1.300,0.116,
                    -1.300,0.104, -1.20,0.103] }
            Marking { text: "ГП 0187"; x: -0.80; z: -0.25; y: -0.1125; height: 0.022 }
            Lathe { axis: -0.25; bevel: 0.006; profile: [-0.62,0.10, -0.62,0.122, -0.68,0.122, -0.70,0.112, -0.70,0.10] } // screwed into its breech
            Milled { // closes up to the handguard: it runs on the rail there, and slopes down to the barrel
                nose: 100; corners: 0.012; bevel: 0.006; section: [0.100,-0.225, 0.085,-0.172, 0.085,-0.118, 0.074,-0.095]
                outline: [-0.20,-0.095, -0.20,-0.215, -1.02,-0.215, -1.09,-0.150, -1.08,-0.095]
                cuts: [-0.98,0.085,0, -0.98,0.085,0.1, -1.09,0.060,0]
            }
        }
        Extrusion { width: 0.05; bevel: 0.008; round: 0.01; outline: [-1.16,-0.14, -1.14,-0.056, -1.12,-0.046, -1.08,-0.046, -1.07,-0.14] }
        Milled { // housing of both triggers' work
            material: "polymer"; nose: 100; corners: 0.03; bevel: 0.010; section: [0.046,-0.37, 0.070,-0.315, 0.070,-0.14]
            outline: [-0.64,-0.14, -0.64,-0.36, -0.56,-0.36, -0.44,-0.31, -0.22,-0.31, -0.18,-0.20, -0.20,-0.14]
            cuts: [-0.255,0.070,0, -0.255,0.070,-0.1, -0.18,0.046,0]
        }
        Pin { material: "blued"; x: -0.585; z: -0.315; radius: 0.013; length: 0.146 } // axes of its hammer and trigger
        Pin { material: "blued"; x: -0.46; z: -0.275; radius: 0.013; length: 0.146 }
        KalashnikovGrip { id: launcherGrip; x: -1.255; z: -0.14 }
        Strip { width: 0.085; thickness: 0.016; round: 0.05; path: [-0.62,-0.355, -0.605,-0.475, -0.45,-0.475, -0.39,-0.44, -0.37,-0.40] } // guard
        Trigger { // draws the rifle's sear by its rod, or cocks and drops the launcher's hammer
            id: launcherTrigger
            lockedWhen: !launcher.On || (selector.held && launcherSelector.Rifle) || (launcherSelector.held && launcherSelector.Launcher)
            blockedWhen: selector.Safe && launcherSelector.Rifle; blockedFraction: 0.16; launchesWhen: launcherSelector.Launcher
            position: "-0.46,0,-0.22"; swings: [187,171]
            Extrusion { width: 0.045; round: 0.015; outline: [-0.49,-0.30, -0.43,-0.30, -0.445,-0.37, -0.48,-0.445, -0.51,-0.435, -0.48,-0.37] }
        }
        Toggle { // which of the two it works
            id: launcherSelector
            onlyForFiring: true
            lockedWhen: !launcher.On || (launcherSelector.Launcher && launcherTrigger.Through)
            position: "-0.30,-0.07,-0.235"
            Notch { name: "Rifle"; at: 20 }
            Notch { name: "Launcher"; at: 100 }
            soundToggle: "latchLight"
            Pin { x: -0.30; z: -0.235; radius: 0.03; from: -0.09; to: -0.06 }
            Extrusion { width: 0.018; middle: -0.095; round: 0.01; outline: [-0.28,-0.25, -0.28,-0.22, -0.40,-0.225, -0.40,-0.245] }
            TouchBox { position: "-0.34,-0.09,-0.235"; size: "0.18,0.06,0.12" }
        }
        DrivenPlate { // the launcher's hammer, cocked and dropped by a single pull
            id: launcherHammer; by: launcherTrigger.pulled; led: [0,0, 0.95,1]; ledBack: [0.05,0, 0.95,0]; soundBack: "soundFire"
            when: launcherSelector.Launcher; at: "-0.52,0,-0.27"; swings: [20,60]
            outline: [-0.535,-0.285, -0.60,-0.25, -0.59,-0.225, -0.51,-0.225, -0.50,-0.26]
            Node { id: launcherHammerTail; position: "-0.51,0,-0.235" }
        }
        DrivenRod { // its spring, on a rod that points at it
            follows: launcherHammerTail; at: "-0.27,0,-0.25"; angles: "0,270,0"
            bevel: 0.002; profile: [-0.255,0, -0.255,0.016, -0.27,0.016, -0.27,0.006, -0.40,0.006, -0.40,0]
            Spring { from: -0.505; to: -0.271; axis: -0.25; radius: 0.011; wire: 0.005; turns: 14; pressedBy: launcherHammerTail }
        }
        DrivenRod { // the firing pin, which it strikes
            by: launcherTrigger.pulled > 0.955 && launcherSelector.Launcher; at: "-0.61,0,-0.25"; slidesBy: "-0.02,0,0"
            bevel: 0.002; profile: [-0.66,0, -0.66,0.006, -0.615,0.012, -0.60,0.012, -0.60,0]
        }
        // holds the grenade
        PiecePlate { id: grenadeCatch; at: "-0.8,0,-0.13"; slidesBy: "0,0,0.02"; material: "steel"
            outline: [-0.845,-0.165, -0.845,-0.135, -0.76,-0.135, -0.76,-0.150, -0.825,-0.150] }
        SlidingPart { // pushes the grenade out again. Only then can it be drawn back; else one that is loaded drives it home
            id: remover
            fittedTo: launcher; fittedAt: "-0.80,-0.12,-0.16"; captive: true; givesWay: 0.05; soundHome: "latchLight"
            Stretch { name: "Pushed"; to: "-1.00,-0.12,-0.16"; clicksWhen: true; returnsWhen: !grenade.InBarrel || grenade.out > 0.22 }
            pushedHomeWhen: grenade.Loaded; lockedWhen: grenade.InBarrel && grenade.out > 0.3 // it reaches no further
            Block { width: 0.03; middle: -0.118; round: 0.01; corners: [-0.85,-0.18, -0.73,-0.14] }
            TouchBox { position: "-0.79,-0.12,-0.16"; size: "0.18,0.06,0.10" }
        }
        FoldingPart {
            id: launcherSight
            lockedWhen: !optics.Off || !muzzlePiece.On; foldsWhen: !optics.Off || !muzzlePiece.On
            position: "-0.375,-0.118,-0.185"; swings: [10,95]; sounds: "latchLight"
            Pin { x: -0.375; z: -0.185; bevel: 0.003; radius: 0.014; from: -0.127; to: -0.06 }
            Block { width: 0.012; middle: -0.118; bevel: 0.003; round: 0.01; corners: [-0.60,-0.205, -0.36,-0.165]; slots: [-0.54,-0.185, -0.42,-0.185, 0.015] }
            TouchBox { position: "-0.49,-0.12,-0.183"; size: "0.12,0.05,0.08" }
        }
    }
    LauncherGrenade {
        id: grenade; x: -0.78; z: -0.25; struckWhen: launcherTrigger.Through && launcherSelector.Launcher
        drawnBy: remover; givesWay: 0.05
        // its ribs run in the rifling
        Stretch { name: "InBarrel"; to: "-1.66,0,-0.25"; turnsTo: "0,270,60"; returnsWhen: !remover.held; barred: remover.held && 0.773 }
        latches: [grenadeCatch]
    }
    Flash { id: launchFlash; soundDefault: "shotLauncher"; bare: Particles { size: 1.5; smoke: 2 } }
    Flash { id: explosion; soundDefault: "shotRocket"; bare: Particles { angles: "0,180,0"; size: 4; smoke: 4 } }

    // --- the rifle's own front, for firing ---

    DrawnPart { // a grip with a trigger, in the launcher's place
        id: grip
        mass: 0.2
        fittedAt: "-0.4,0,-0.20"; drawnTo: "-0.85,0,-0.20"; accessory: true; seatRadius: 0.2
        freeWhen: !muzzlePiece.On && frontGrip.Off && !silencer.On
        fitsWhen: launcher.Off && !handguard.Between
        givesWay: 0.2; sounds: "latchHeavy"; soundFallDown: "fallPolymer"
        Extrusion { width: 0.09; bevel: 0.01; round: 0.01; outline: [-0.24,-0.125, -0.24,-0.15, -0.80,-0.15, -0.82,-0.125] }
        Extrusion { material: "polymer"; width: 0.13; bevel: 0.02; round: 0.03; outline: [-0.62,-0.14, -0.60,-0.20, -0.24,-0.20, -0.20,-0.14] }
        KalashnikovGrip { id: riflesGrip; x: -1.235; z: -0.045 }
        // keeps what is screwed on the muzzle from turning
        PiecePlate { id: gripCatch; at: "-0.8,0,-0.13"; slidesBy: "0.02,0,0"; width: 0.04; corners: [-0.84,-0.145, -0.76,-0.118] }
        Strip { width: 0.085; thickness: 0.016; round: 0.05; path: [-0.62,-0.18, -0.60,-0.33, -0.42,-0.33, -0.37,-0.29] }
        Trigger {
            id: gripTrigger
            lockedWhen: !grip.On || selector.held
            blockedWhen: selector.Safe; blockedFraction: 0.15
            position: "-0.46,0,-0.10"; swings: [187,170]
            Extrusion { width: 0.045; round: 0.015
                outline: [-0.495,-0.17, -0.42,-0.17, -0.425,-0.215, -0.44,-0.26, -0.475,-0.315, -0.503,-0.303, -0.478,-0.26, -0.475,-0.215] }
        }
    }
    MuzzleDevice {
        id: frontGrip
        lockedWhen: frontGrip.Sliding && carrier.fliesBack
        mass: 0.2
        fittedAt: "-1.22,0,0.02"; homeAngles: "0,0,0"; handAngles: "360,0,0"; seatRadius: 0.25; accessory: true
        Stretch { name: "OnThread"; to: "-1.28,0,0.02"; turnsTo: "360,0,0"; byItself: true; time: 0.4 }
        Stretch { to: "-1.45,0,0.02" }
        fitsWhen: muzzlePiece.Off && silencer.Off; latches: [gripCatch]
        thrownOffWhen: bullet.leaves && frontGrip.Sliding
        sounds: "screw"; soundFallDown: "fallPolymer"
        Lathe { axis: 0.02; profile: [-1.165,0.035, -1.165,0.060, -1.42,0.060, -1.43,0.052, -1.43,0.025] }
        Block { width: 0.08; bevel: 0.01; round: 0.015; corners: [-1.29,-0.06, -1.17,0.0] }
        Loft { material: "polymer"; oval: [0.8]; round: 0.05; widths: [0.10, 0.115, 0.105]; top: [-1.165,-0.05, -1.16,-0.25, -1.165,-0.44]
            bottom: [-1.29,-0.05, -1.295,-0.25, -1.29,-0.44] }
    }
    Silencer {
        id: silencer
        from: -1.165; to: -2.32; axis: 0.02; turns: 360
        lockedWhen: silencer.Sliding && carrier.fliesBack
        Stretch { to: "-1.45,0,0.02" }
        fitsWhen: muzzlePiece.Off && frontGrip.Off; latches: [gripCatch]
        thrownOffWhen: bullet.leaves && silencer.Sliding
        Particles { id: quietFire; position: "-2.33,0,0.02"; angles: "0,180,0"; size: 0.2; smoke: 0.6 }
    }
    SlidingPart {
        id: optics
        mass: 0.3
        fittedAt: "-0.68,0,0.425"; accessory: true
        Stretch { name: "OnRail"; to: "-0.45,0,0.425" }
        Stretch { to: "-0.45,0,0.655"; letGo: Stretch.Onward }
        soundHome: "soundScrewIn"; soundUnlock: "soundScrew"
        Block { width: 0.09; bevel: 0.01; round: 0.01; corners: [-0.80,0.39, -0.56,0.44] }
        Lathe { axis: 0.505; profile: [-0.50,0.046, -0.50,0.062, -0.58,0.062, -0.60,0.048, -0.78,0.048, -0.82,0.072, -0.96,0.072, -0.965,0.064] }
        Lathe { material: "lens"; axis: 0.505; profile: [-0.95,0.066, -0.955,0] }
        Pin { x: -0.69; z: 0.505; flutes: 26; depth: 0.0025; profile: [-0.08,0, -0.08,0.03, 0.04,0.03] }
        ClampScrew { x: -0.68; z: 0.415; wall: -0.045; by: optics.held || !optics.On }
    }

    // --- rounds ---

    Magazine9x39 { id: magazine; capacity: 20; rocks: 4; latches: oc14.magazineCatch }
    KalashnikovBolt { id: bolt; fittedTo: oc14.carrier; slidesOut.jumpsTo: 0.1 }
    Cases { maxRandomForce: 0.7 }
    FlyingBullet { id: bullet; from: "-0.28,0,0.02"; to: "-1.30,0,0.02" }
    Flash {
        id: flash
        soundDefault: "shotRifle"
        bare: Particles {}
        braked: muzzleFire
        silenced: quietFire
    }
    Feed {
        id: feed; face: bolt.face
        ramp: "0.22,0,-0.025"; ejectsAt: 0.30; rampAngle: "0,7,0"; muzzleSpeed: 300
    }
    AmmoBox { position: "0.4,-0.07,-1.6" }

    GameController {
        id: gun
        assembledWhen: handguard.On && ((launcher.On && muzzlePiece.On) || (grip.On && (frontGrip.On || (silencer.On && optics.On))))
        TakeApart {
            still: feed.Empty && bullet.Unfired && grenade.Off
            Step { brings: magazine.Off; reaches: grenade.Off; still: feed.Chambered; shows: [magazine, remover, grenade]; through: launcherBody }
            Step { name: "chamber checked"; reaches: feed.Empty && carrier.Closed && hammer.Fallen; judgedWhen: !bullet.Unfired
                shows: [carrier, bolt, selector, launcherTrigger, hammer] }
            Step { name: "cover open, spring out"; brings: stock.Open && cover.Open && spring.Off }
            Step { brings: carrier.Off && bolt.Off }
            Step { brings: gasTube.Off }
            Step { name: "front off"; brings: launcher.Off && muzzlePiece.Off && handguard.Off; shows: [launcherLock, launcher, muzzlePiece, handguard] }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired && grenade.Off
            Step { name: "front on"; brings: handguard.On && muzzlePiece.On && launcher.On }
            Step { brings: gasTube.On }
            Step { brings: carrier.On && bolt.On }
            Step { name: "spring in, closed"; brings: spring.On && cover.On && stock.Folded; shows: [carrier, spring, cover, stock] }
            Step { name: "control check"; reaches: selector.Safe; still: hammer.Fallen; shows: [selector, launcherTrigger, hammer] }
            Step { brings: magazine.On; still: selector.Safe && hammer.Fallen }
        }
        SeeThrough { level: 1; glass: [receiver, cover]; edges: [handguard, muzzlePiece, breech, magazine, silencer, gasTube, selector] }
        SeeThrough { level: 2; glass: [breech, magazine, selector, gasTube, slower, slowerHead, launcher, launcherBody, launcherGrip, grip, riflesGrip, silencer]
            edges: [barrel, baffles, carrier, bolt, handle] }
    }
}
