import Armourer

// 1226 mm from muzzle brake (x -3.95) to butt plate. The bore lies at z 0, the closed bolt's face at x -0.50.
ModelScene {
    cartridge: "7.62x54R"
    RootDetail {
        id: receiver
        centredAt: -0.45; showsRightSide: true // there are handle and ejection port
        function airHoles(z, radius) { // five in a row, each with its twelve corners
            return [0, 1, 2, 3, 4].map(i => [].concat(...Array.from({length: 12}, (_, n) => [-2.22 - 0.165 * i - radius * Math.cos(n * Math.PI / 6),
                    z + radius * Math.sin(n * Math.PI / 6)])));
        }
        Node {
            id: body
            Block { width: 0.018; middle: 0.082; bevel: 0.006; round: 0.02; corners: [-0.66,-0.09, 0.76,0.06] }
            Extrusion { width: 0.018; middle: -0.082; bevel: 0.006; round: 0.02
                outline: [-0.66,-0.09, -0.66,0.06, -0.48,0.06, -0.46,0.035, 0.58,0.035, 0.60,0.06, 0.76,0.06, 0.76,-0.09] }
            // the gas rod comes through it
            Loft { oval: [0.7]; widest: 0.3; widths: [0.182]; round: 0.02; bevel: 0.006; top: [-0.67,0.138, -0.62,0.150, -0.52,0.150]
                bottom: [-0.67,0.0, -0.52,0.0] }
            Lathe { profile: [-0.50,0.050, -0.50,0.092, -0.70,0.092, -0.73,0.080, -0.73,0.050] } // ring round the chamber
            Extrusion { width: 0.15; bevel: 0.012; round: 0.02; outline: [0.74,-0.09, 0.74,0.075, 0.81,0.07, 0.90,0.01, 0.90,-0.09] }
        }
        Node {
            id: barrel
            Lathe { profile: [-0.51,0.032, -0.51,0.075, -0.80,0.070, -1.20,0.056, -2.9,0.046, -3.62,0.040, -3.62,0.020] }
            // muzzle brake: six slots on either side, between a rib above and one below
            Lathe { profile: [-3.49,0.020, -3.49,0.056, -3.530,0.056, -3.538,0.078, -3.61,0.078, -3.61,0.04] }
            Lathe { material: "engraved"; profile: [-3.60,0.03, -3.60,0.070, -3.94,0.070, -3.94,0.026] }
            Lathe { profile: [-3.632,0.03, -3.632,0.072, -3.663,0.072, -3.663,0.03]; count: 6; step: "-0.052,0,0" }
            Lathe { profile: [-3.925,0.03, -3.925,0.076, -3.955,0.076, -3.955,0.026] }
            Sheet { from: -3.94; to: -3.60; thickness: 0.008; round: 0
                path: [-0.065,0.033, -0.048,0.055, -0.025,0.0685, 0,0.073, 0.025,0.0685, 0.048,0.055, 0.065,0.033] }
            Sheet { from: -3.94; to: -3.60; thickness: 0.008; round: 0
                path: [-0.065,-0.033, -0.048,-0.055, -0.025,-0.0685, 0,-0.073, 0.025,-0.0685, 0.048,-0.055, 0.065,-0.033] }
            // gas chamber with its regulator, front sight and lug in one piece
            Lathe { profile: [-3.36,0.040, -3.36,0.060, -2.98,0.064, -2.98,0.040] }
            TwinRing { from: -3.20; to: -2.98; low: [0, 0.066]; high: [0.12, 0.053]; web: 0.044 }
            Lathe { axis: 0.12; profile: [-3.19,0.040, -3.225,0.040, -3.225,0] }
            Lathe { axis: 0.12; flutes: 5; profile: [-3.22,0.034, -3.285,0.034, -3.295,0.028, -3.295,0] }
            Lathe { material: "steel"; axis: 0.12; profile: [-2.98,0.012, -2.98,0.018, -2.88,0.018, -2.88,0.012] } // the nozzle on which the piston sits
            HoodedSight { material: ""; x: -3.415; ring: 0.180; collar: 0.062 }
            Block { width: 0.05; bevel: 0.006; round: 0.01; corners: [-3.50,-0.085, -3.20,-0.03] }
            // rear sight: base, leaf, slider
            // a sleeve round barrel and rod
            Loft { oval: [0.75]; widest: 0.3; widths: [0.180, 0.178, 0.172]; round: 0.02; bevel: 0.004; top: [-1.16,0.128, -0.72,0.128, -0.655,0.118]
                bottom: [-1.16,-0.01, -0.655,-0.01] }
            Extrusion { width: 0.094; bevel: 0.008; round: 0.03
                outline: [-1.15,0.10, -1.14,0.150, -1.08,0.157, -0.90,0.160, -0.74,0.157, -0.675,0.128, -0.66,0.10] }
            TangentSight { hinge: -1.115; notch: -0.72; z: 0.156; width: 0.075; slider: 0.62 }
        }
        Node {
            id: stock
            Loft {
                material: "birch"; round: 0.06; widest: 0.75; oval: [0.8, 0.8, 0.8, 0.75, 0.7, 0.9, 0.8]
                widths: [0.19, 0.20, 0.21, 0.215, 0.215, 0.175, 0.18, 0.195]
                top: [-2.05,0.005, -0.76,0.012, -0.68,0.032, 0.76,0.034, 0.86,0.032, 0.93,-0.005, 1.01,-0.065, 1.10,-0.108, 1.19,-0.108, 1.29,-0.075,
                    1.38,-0.055, 2.165,-0.120]
                bottom: [-2.05,-0.145, -0.74,-0.18, 0.0,-0.200, 0.45,-0.208, 0.60,-0.219, 0.74,-0.236, 0.84,-0.258, 0.92,-0.288, 1.00,-0.330, 1.06,-0.348,
                    1.13,-0.342, 1.22,-0.345, 1.34,-0.365, 2.165,-0.655]
            }
            // butt plate
            Loft { oval: [0.75]; widths: [0.20]; round: 0.02; bevel: 0.006; top: [2.162,-0.117, 2.182,-0.122]; bottom: [2.162,-0.657, 2.182,-0.657] }
            SlingSwivel { x: 1.64; z: -0.47 }
            WoodStamp { at: "1.75,-0.096,-0.23"; letters: "Т" }
            // sheet metal below the barrel, through whose holes air reaches it
            Loft {
                material: "blued"; oval: [0.7]; widths: [0.135, 0.175]; widest: 0.9; bevel: 0.004; top: [-2.96,-0.008, -2.05,-0.008]
                bottom: [-2.96,-0.115, -2.05,-0.138]
                holes: receiver.airHoles(-0.052, 0.024)
            }
        }
        // in the wood behind the band
        PiecePlate { id: bandCatch; at: "-1.98,-0.098,-0.06"; slidesBy: "0,0.015,0"; width: 0.012; outline: [-2.02,-0.072, -2.02,-0.048, -1.80,-0.05, -1.80,-0.07] }
        Node { id: port; position: "-0.26,-0.05,0.10"; angles: "25,304,0" } // cases fly along its z axis

        MagazineCatchPlate {
            id: magazineCatch
            at: "-0.02,0,-0.17"; swings: [40,52]; width: 0.05; round: 0.015; outline: [-0.055,-0.27, -0.055,-0.08, -0.012,-0.08, -0.005,-0.27]
            DrivenPlate { // folded up, its lever cannot be pushed by a stone or a strap
                by: magazine.held || !magazine.On; at: "-0.03,0,-0.255"; swings: [95,40]
                material: ""; width: 0.06; outline: [-0.05,-0.268, -0.045,-0.242, 0.05,-0.225, 0.055,-0.245]
            }
            TouchBox { position: "-0.028,0,-0.25"; size: "0.08,0.14,0.14" }
        }
        // the follower of an empty magazine lifts it
        BoltCatchPlate { id: boltCatch; at: "0.02,0.03,-0.08"; slidesBy: "0,0,0.035"; bevel: 0.004; corners: [-0.01,-0.12, 0.05,-0.06] }
        Release { // lets the cleaning rod go
            id: ramrodCatch; handsTo: ramrod; handsWhen: !ramrod.Off
            lockedWhen: !bayonet.Off
            position: "-3.27,0,-0.10"; slidesTo: "-3.27,0,-0.08"
            soundPressed: "latchLight"
            Block { width: 0.055; bevel: 0.006; round: 0.012; corners: [-3.32,-0.14, -3.22,-0.06] }
            TouchBox { position: "-3.27,0,-0.10"; size: "0.20,0.12,0.16" }
        }
    }

    Condition { id: clipIn; when: !clip1.Off || !clip2.Off }
    Magazine {
        id: magazine
        mass: 0.2
        fittedAt: "-0.28,0,-0.2"; handAngles: "0,6,0"
        Stretch { name: "Rocking"; to: "-0.28,0,-0.24"; turnsTo: "0,6,0"; fingerWay: "0,0,-0.03" }
        Stretch { to: "-0.26,0,-0.45" }
        fitsWhen: triggerGuard.On
        givesWay: 0.3; latches: magazineCatch; sounds: "steelMagazine"
        MagazineBox { wide: 0.136; plate: 0.014; rib: 0.040; out: 0.005; plain: 0.30; back: [-0.068,-0.10, -0.068,-0.30, -0.078,-0.465]
            front: [-0.495,-0.10, -0.495,-0.30, -0.505,-0.42] }
        Extrusion { width: 0.012; middle: 0.06; bothSides: true; bevel: 0.003; outline: [-0.47,-0.105, -0.45,-0.065, -0.10,-0.065, -0.07,-0.105] }
        stack: TopLoadedStack {
            id: rounds
            position: "-0.08,0,-0.085"
            capacity: 10; pitch: 0.0265; side: 0.028; bend: 0.6; room: 1.6
            openWhen: magazine.On && carrier.back > 0.85 // with the bolt behind the rounds
            follower: Piece { position: "-0.08,0,-0.085"; Block { material: "steel"; width: 0.10; corners: [-0.46,-0.125, -0.08,-0.085] } }
            coil: Component { MagazineCoil { from: -0.03; to: -0.34; wide: 0.08 } }
        }
    }

    // --- for firing ---

    DrawnPart { // slides onto the receiver's rails from behind
        id: scope
        accessory: true; starts: "On"
        mass: 0.4
        fittedAt: "0.40,0,0.1"; drawnTo: "1.0,0,0.1"
        latches: [scopeLatch]
        soundHome: "latchHeavy"; soundOut: "latchHeavy"
        Node { id: scopeSides; Extrusion { width: 0.02; middle: 0.108; bothSides: true; bevel: 0.006; round: 0.02
                outline: [0.20,-0.04, 0.20,0.04, 0.32,0.20, 0.60,0.20, 0.72,0.04, 0.72,-0.04]; holes: [0.34,0.05, 0.39,0.14, 0.53,0.14, 0.58,0.05] } }
        Block { width: 0.236; bevel: 0.008; corners: [0.30,0.175, 0.62,0.205] }
        Telescope { rings: [0.295, 0.595]; drums: 0.45; z: 0.27; body: [0.14,0.055, 0.14,0.068, 0.78,0.068, 0.80,0.062, 0.80,0.050] }
        PiecePlate { id: scopeLatch; at: "0.7,0.128,0"; swings: [30,110]; angles: "0,30,0"; width: 0.016
            outline: [0.68,-0.015, 0.68,0.02, 0.56,0.012, 0.56,-0.01] }
    }
    Bayonet {
        id: bayonet; fitsWhen: !ramrod.Sliding && !band.AtMuzzle; pushedHomeWhen: true // by its catch
        pommel: -3.06; guard: -3.66; tip: -4.92; axis: -0.14; ring: 0.068; grip: "birch"
    }

    // --- the action ---

    SlidingPart { // pushed forward against the spring, it rises off its rails; it carries the clip's guide
        id: cover
        tableAngles: "0,270,270"; mass: 0.12
        fittedAt: "0.40,0,0.12"; homeAngles: "0,270,0"; handAngles: "0,270,270" // carried off, it turns its back up
        Stretch { name: "Pushed"; to: "0.27,0,0.12"; barred: carrier.back && carrier.Open; letGo: Stretch.Home } // as far as an open carrier
        Stretch { name: "Rising"; to: "0.27,0,0.35"; letGo: Stretch.Onward }
        leavesWhen: !clipIn && !carrier.held; fitsWhen: carrier.Closed || carrier.Off
        givesWay: 1; sounds: "cover"; soundFallDown: "fallSheet"
        Sheet { from: 0.0; to: 0.72; thickness: 0.014; round: 0.06; path: [-0.094,0.062, -0.094,0.10, -0.055,0.155, 0.055,0.155, 0.094,0.10, 0.094,0.03] }
        Marking { text: "1941 г.  НК 3127"; x: 0.34; z: 0.068; y: 0.1012; height: 0.028 }
        Loft { oval: [0.7]; widest: 0; widths: [0.212, 0.206, 0.176]; bevel: 0.005; round: 0.03; top: [0.700,0.168, 0.752,0.163, 0.785,0.120]; bottom: [0.700,0.060, 0.785,0.064] }
        Block { width: 0.006; middle: -0.083; bevel: 0; corners: [0.005,0.03, 0.72,0.11] } // behind the handle's track
        // the clip's guide
        Extrusion { width: 0.035; middle: 0.062; bothSides: true; round: 0.008; outline: [-0.10,0.09, -0.09,0.19, 0.0,0.20, 0.06,0.155, 0.06,0.09] }
        Extrusion { width: 0.10; bevel: 0.004; outline: [-0.055,0.13, -0.055,0.185, -0.02,0.19, 0.04,0.155, 0.04,0.13] }
        Rod { material: "steel"; axis: 0.095; from: 0.54; to: 0.74; radius: 0.009 } // enters the spring's guide
    }
    SlidingPart {
        id: recoilSpring
        mass: 0.04
        fittedAt: "-0.10,0,0.095"; homeAngles: "0,360,0"; handAngles: "0,352,0"
        Stretch { name: "Tilted"; turnsTo: "0,352,0"; letGo: Stretch.Home } // its rear end first
        Stretch { to: "0.10,0,0.25"; fingerWay: "0,0,0.12"; letGo: Stretch.Home }
        freeWhen: cover.Off && carrier.Closed; pushedHomeWhen: !cover.Off
        soundHome: "springIn"; soundOut: "springOut"
        DrivenPoint { id: coilEnd; follows: carrier; followsWhen: recoilSpring.On && carrier.On; at: "-0.10,0,0.095"; slidesBy: "0.59,0,0" }
        DrivenRod { // pushed forward, the cover takes its guide along
            follows: cover; followsWhen: cover.On || cover.Pushed; at: "0.66,0,0.095"; slidesBy: "-0.13,0,0"
            profile: [0.10,0.010, 0.10,0.014, 0.62,0.014, 0.62,0.028, 0.66,0.028, 0.66,0.010]
            Node { Spring { from: -0.10; to: 0.62; axis: 0.095; radius: 0.021; wire: 0.005; turns: 27; pressedBy: coilEnd } }
        }
    }

    HeavyCarrier {
        id: carrier; material: "steel"
        allAngles: "0,90,0"; mass: 0.4
        stroke: Way { from: "-0.30,0,0"; to: "0.28,0,0" }
        rate: 450; thrownBackWhen: piston.On && pistonRod.On && pusher.On; sprungWhen: recoilSpring.On
        lockedWhen: cover.held && !cover.Off
        Catch { at: 0.23; when: boltCatch.Up }
        Catch { at: 0.23; when: clipIn } RearStop { at: 0.23; when: clipIn }
        FrontStop { on: tappet; when: pusher.On }
        fittedAt: "0.28,0,0"; Stretch { to: "0.28,0,0.06" } Stretch { to: "0.12,0,0.33" } // up off its rails, then up and forward
        freeWhen: cover.Off && recoilSpring.Off; fitsWhen: bolt.On
        soundFallDown: "fallSteelHeavy"
        Extrusion { width: 0.126; bevel: 0.006; round: 0.008
            outline: [-0.50,0.06, -0.50,0.112, -0.465,0.135, 0.10,0.135, 0.12,0.10, 0.12,0.02, 0.04,0.02, 0.02,0.055] }
        SideGroove { y: 0.063; line: [-0.42,0.112, 0.02,0.112]; width: 0.018 }
        // rails, which run in the receiver's grooves
        Extrusion { width: 0.016; middle: 0.064; bothSides: true; bevel: 0.003; round: 0.010
            outline: [-0.490,0.042, -0.490,0.084, -0.475,0.092, 0.05,0.092, 0.05,0.042] }
        Pin { x: 0.045; z: 0.054; profile: [-0.17,0.016, -0.05,0.018] } // handle: a hook for one finger
        Extrusion { material: "blued"; width: 0.075; middle: -0.185; bevel: 0.018; round: 0.03
            outline: [0.012,0.022, 0.0,0.075, 0.025,0.118, 0.065,0.122, 0.085,0.085, 0.078,0.022] }
    }
    TiltingBolt {
        id: bolt; rear: -0.06; off: -1.05; letGo: Stretch.Stays
        fittedTo: carrier
        FiringPin { id: striker; at: "0.0,0,0"; slidesBy: "-0.02,0,0"; profile: [-0.46,0, -0.46,0.008, -0.10,0.008, -0.08,0.012, 0.0,0.012, 0.0,0] }
    }

    // --- trigger guard, with the whole lockwork on it ---

    SlidingPart {
        id: triggerGuard; material: "nitrided"
        tableAngles: "0,20,0"; mass: 0.3
        fittedAt: "-0.02,0,-0.17"; homeAngles: "0,20,0"; handAngles: "0,34,0"
        Stretch { name: "Swinging"; turnsTo: "0,34,0" }
        Stretch { to: "0,0,-0.43" }
        pushedOutWhen: lockButton.pressed && magazine.Off; lockedWhen: triggerGuard.On && !triggerGuard.held; fitsWhen: magazine.Off
        sounds: "latchHeavy"
        Extrusion { width: 0.11; bevel: 0.008; round: 0.015; outline: [-0.005,-0.22, -0.005,-0.185, 0.69,-0.195, 0.71,-0.228] }
        Extrusion { // its guard, milled in one with it
            width: 0.070; bevel: 0.012; round: 0.05
            outline: [-0.002,-0.195, 0.60,-0.205, 0.60,-0.242, 0.555,-0.272, 0.47,-0.36, 0.35,-0.395, 0.18,-0.395, 0.09,-0.35, 0.045,-0.255, -0.002,-0.228]
            holes: [0.085,-0.222, 0.53,-0.227, 0.452,-0.325, 0.34,-0.36, 0.19,-0.36, 0.12,-0.325]
        }
        TouchBox { position: "0.30,0,-0.30"; size: "0.50,0.06,0.18" } // also by its hole
        Extrusion { width: 0.01; middle: 0.045; bothSides: true; bevel: 0.003; outline: [0.0,-0.19, 0.0,-0.07, 0.46,-0.07, 0.56,-0.19] }
        Toggle { // a flag behind the trigger: down, it stands in its way
            id: safety
            lockedWhen: trigger.held || !triggerGuard.On
            position: "0.405,0,-0.205"; swings: [20,75]; fingerWay: "-0.05,0,-0.1"
            Notch { name: "Fire"; at: 0 }
            Notch { name: "Safe"; at: 1 }
            Extrusion { width: 0.06; bevel: 0.006; round: 0.01; outline: [0.392,-0.212, 0.412,-0.19, 0.486,-0.286, 0.482,-0.306, 0.456,-0.310] }
            TouchBox { position: "0.45,0,-0.27"; size: "0.10,0.08,0.10" }
        }
        // its detent gives way between the notches
        DrivenPlate { by: safety.notchesTurned; led: [0,0, 0.5,1, 1,0]; at: "0.396,0,-0.17"; slidesBy: "0,0,0.013"; width: 0.018; corners: [0.388,-0.19, 0.406,-0.12] }
        BladeTrigger {
            id: trigger; x: 0.311; top: -0.16; tip: -0.345; resets: 0.4
            lockedWhen: !triggerGuard.On || safety.held
            blockedWhen: safety.Safe; blockedFraction: 0.25
        }
        RearSearLock {
            id: lock
            carrierReachesWhen: triggerGuard.On; strikesWhen: triggerGuard.On && bolt.On
        }
        Toggle { // its flap covers the latch, unless a telescope is to stay on
            id: lockCover; material: "nitrided"
            lockedWhen: !triggerGuard.On
            position: "0.745,0,-0.228"
            Notch { name: "Closed"; at: 120 }
            Notch { name: "Open"; at: 20; when: scope.Off }
            soundToggle: "latchLight"
            Block { width: 0.07; round: 0.01; corners: [0.60,-0.250, 0.755,-0.226] }
        }
        Release {
            id: lockButton; handsTo: triggerGuard; handsWhen: magazine.Off
            lockedWhen: lockCover.Closed || !triggerGuard.On || (carrier.On && carrier.back > 0.97)
            position: "0.655,0,-0.223"; slidesTo: "0.635,0,-0.223"
            soundPressed: "latchLight"
            Block { width: 0.05; round: 0.01; corners: [0.62,-0.253, 0.69,-0.203] }
            TouchBox { position: "0.655,0,-0.238"; size: "0.10,0.09,0.08" }
        }
    }

    // --- the fore-end ---

    DrawnPart {
        id: ramrod
        mass: 0.06
        fittedAt: "-2.4,0,-0.1"; drawnTo: "-3.7,0,-0.1"
        covers: true; leavesWhen: ramrod.heldThroughOther; fitsWhen: bayonet.Off && !band.Sliding && !band.AtMuzzle // only its catch frees it
        soundUnlock: "rodOut"; soundIn: "rodIn"; soundHome: "latchLight"
        Lathe { material: "steel"; axis: -0.1; profile: [-3.46,0, -3.46,0.016, -3.36,0.018, -3.34,0.012, -1.30,0.012, -1.30,0] }
    }
    SlidingPart { // holds both handguards
        id: band
        mass: 0.05
        fittedAt: "-2.07,0,0"
        Stretch { name: "Sliding"; to: "-2.98,0,0.035" }
        Stretch { name: "AtMuzzle"; to: "-4.03,0,0.06"; when: bayonet.Off }
        freeWhen: ramrod.Off; fitsWhen: bayonet.Off && upperCover.On; latches: [bandCatch]
        sounds: "latchLight"
        Sheet { from: -2.12; to: -2.02; thickness: 0.014; round: 0.05
            path: [-0.104,-0.08, -0.104,0.10, -0.06,0.178, 0.06,0.178, 0.104,0.10, 0.104,-0.08, 0.06,-0.156, -0.06,-0.156, -0.104,-0.08] }
        SlingSwivel { x: -2.07; z: -0.04; wide: 0.16 }
    }
    SlidingPart { // perforated; hung on the gas chamber at its front
        id: upperCover; material: "engraved"
        tableAngles: "0,270,0"; mass: 0.08
        fittedAt: "-2.95,0,0.10"; homeAngles: "0,270,0"; handAngles: "0,240,0"
        Stretch { name: "Raised"; turnsTo: "0,240,0"; letGo: Stretch.Home }
        Stretch { to: "-2.88,0,0.24" }
        freeWhen: band.Off; fitsWhen: handguard.On
        sounds: "cover"; soundFallDown: "fallSheet"
        Loft {
            material: "blued"; oval: [0.8]; widest: 0.1; widths: [0.14, 0.18]; round: 0.01; bevel: 0.004; top: [-2.96,0.148, -2.06,0.168]
            bottom: [-2.96,-0.006, -2.06,-0.006]
            holes: receiver.airHoles(0.054, 0.033)
        }
    }
    DrawnPart {
        id: handguard
        tableAngles: "0,270,0"; mass: 0.1
        fittedAt: "-1.20,0,0.05"; drawnTo: "-1.29,0,0.27"; turnsTo: "0,262,0"; homeAngles: "0,270,0"; handAngles: "0,262,0"
        freeWhen: upperCover.Off; fitsWhen: !pistonRod.Pressed && !pistonRod.Sliding
        soundFallDown: "fallWood"
        Loft {
            material: "birch"; oval: [0.9]; widest: 0.35; widths: [0.185, 0.20, 0.20]; round: 0.04; top: [-2.06,0.165, -1.6,0.170, -1.15,0.164]
            bottom: [-2.06,-0.015, -1.6,-0.015, -1.15,-0.015]
            holes: [-1.96, -1.72, -1.48].map(x => [x,0.043, x,0.059, x + 0.008,0.067, x + 0.152,0.067, x + 0.16,0.059, x + 0.16,0.043, x + 0.152,0.035,
                    x + 0.008,0.035])
        }
    }

    // --- gas: piston, rod and pusher, one behind the other ---

    StrokeRod { // a cup on the nozzle
        id: piston
        mass: 0.03
        x: -2.90; axis: 0.12
        profile: [-2.955,0.019, -2.955,0.030, -2.74,0.030, -2.74,0.020, -2.70,0.020, -2.70,0]
        Stretch { name: "Sliding"; to: "-2.74,0,0.12" }
        Stretch { name: "Free"; to: "-2.72,0,0.30" }
        freeWhen: pistonRod.Off && upperCover.Off; givesWay: 0.55; covers: true
        thrownOffWhen: bullet.leaves && pistonRod.Off && upperCover.Off // nothing behind it holds it
    }
    StrokeRod { // pressed back against the pusher's spring, it rises out
        id: pistonRod
        mass: 0.05
        x: -1.90; axis: 0.12; taken: [-2.64, -1.28]
        profile: [-2.70,0, -2.70,0.016, -1.22,0.016, -1.22,0]
        Stretch { name: "Pressed"; to: "-1.82,0,0.12"; letGo: Stretch.Home }
        Stretch { to: "-1.79,0,0.30" }
        freeWhen: handguard.Off && upperCover.Off; fitsWhen: pusher.On; givesWay: 0.55
    }
    StrokeRod { // its rear end stands before the carrier
        id: pusher
        pressed: (pistonRod.Pressed && pistonRod.out) || pistonRod.Sliding
        mass: 0.04; seatRadius: 0.35
        x: -0.90; axis: 0.12; taken: [-1.27, -1.13]
        profile: [-1.28,0.017, -1.28,0.026, -1.16,0.026, -1.14,0.014, -0.505,0.014, -0.505,0]
        Stretch { to: "-1.48,0,0.12" }
        freeWhen: pistonRod.Off; fitsWhen: handguard.Off
        Node { id: tappet; position: "-0.305,0,0.12" } // where the carrier's origin is when this touches it
        // pressed against a shoulder of the receiver
        Coil { follows: receiver; from: -0.72; to: -1.13; pressedTo: -0.90; axis: 0.12; radius: 0.021; wire: 0.006; turns: 18 }
    }

    // --- rounds ---

    Condition { id: takesClips; when: (boltCatch.Up || recoilSpring.Off) && carrier.back > 0.91 && cover.On }
    SteelClip {
        id: clip1
        fitsWhen: takesClips; other: clip2; x: -0.08; pitch: 0.068
    }
    SteelClip {
        id: clip2
        fitsWhen: takesClips; other: clip1; x: -0.08; pitch: 0.068
    }

    RifleRounds {
        face: bolt.face; flash: 1.1; chamber: -0.77; muzzle: -3.97
        ramp: "-0.22,0,-0.055"; ejectsAt: -0.05; rampAngle: "0,7,0"; muzzleSpeed: 850
    }
    AmmoBox { position: "2.2,-0.07,-1.2" }

    GameController {
        TakeApart {
            still: bullet.Unfired
            Step { brings: magazine.Off; ignores: bullet }
            Step { brings: feed.Empty; shows: [carrier, bolt] }
            Step { brings: cover.Off && recoilSpring.Off }
            Step { brings: carrier.Off && bolt.Off }
            Step { brings: triggerGuard.Off && ramrod.Off; shows: [lockCover, lockButton, triggerGuard, ramrodCatch, ramrod]; through: [receiver, body, stock] }
            Step { name: "handguards off"; brings: band.Off && upperCover.Off && handguard.Off }
            Step { name: "gas piston out"; brings: pistonRod.Off && piston.Off && pusher.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "gas piston in"; brings: pusher.On && piston.On && pistonRod.On }
            Step { name: "handguards on"; brings: handguard.On && upperCover.On && band.On }
            Step { brings: triggerGuard.On && ramrod.On }
            Step { brings: bolt.On && carrier.On }
            Step { brings: recoilSpring.On && cover.On; shows: [carrier, recoilSpring, cover] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: stock; edges: [receiver, body, magazine, cover, upperCover, handguard, scopeSides] }
        SeeThrough { level: 2; glass: [receiver, body, magazine, upperCover, handguard, scopeSides, triggerGuard]; edges: [carrier, bolt, barrel] }
    }
}
