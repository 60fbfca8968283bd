import Armourer

// 230 mm from muzzle (x -1.49) to the rear of its box, at 100 mm to a unit. The bore lies at z 0, the closed bolt's face at x -0.12: the
// bolt reaches forward round the barrel, so that the magazine sits in the grip.
ModelScene {
    cartridge: "380 ACP"; mmPerUnit: 100;
    RootDetail {
        id: receiver; material: "parkerised"
        Sheet { from: -1.03; to: 0.80; thickness: 0.025; round: 0.03; path: [-0.15,-0.02, -0.15,-0.37, 0.15,-0.37, 0.15,-0.02] }
        Block { width: 0.31; bevel: 0.01; corners: [0.77,-0.38, 0.81,0.0] }
        Block { width: 0.31; bevel: 0.01; corners: [-1.05,-0.38, -1.01,-0.05] }
        // the magazine's housing is the grip, with a ribbed strap behind it
        Block { width: 0.27; bevel: 0.035; round: 0.02; corners: [-0.15,-1.33, 0.215,-0.36] }
        Block { width: 0.290; bevel: 0.010; round: 0.015; corners: [-0.165,-0.405, 0.225,-0.36] } // a flange where it is welded on
        Loft { material: "polymer"; widths: [0.25, 0.265, 0.26]; round: 0.12; top: [0.50,-0.37, 0.405,-0.42, 0.352,-0.50, 0.335,-0.62, 0.335,-0.90, 0.348,-1.16]
            bottom: [0.19,-0.37, 0.19,-1.16] }
        Loft { material: "polymer"; widths: [0.276]; oval: [0.6]; bevel: 0.008; top: [0.346,-0.566, 0.346,-0.594]; bottom: [0.222,-0.566, 0.222,-0.594]
            count: 11; step: "0,0,-0.052" }
        GuardBow { material: "nitrided"; width: 0.150; bevel: 0.007; thickness: 0.026; roots: [0.036, 0.036]
            line: [-0.800,-0.37, -0.790,-0.52, -0.765,-0.665, -0.680,-0.738, -0.54,-0.748, -0.13,-0.745] }
        Pressed { y: 0.1625; bothSides: true; line: [-0.97,-0.325]; width: 0.040; out: -0.003; soft: 0.019; count: 4; step: "0.095,0,0" } // spot welds
        Pressed { y: 0.1625; bothSides: true; line: [0.54,-0.325]; width: 0.040; out: -0.003; soft: 0.019; count: 3; step: "0.095,0,0" }
        // the housing is folded, and welded along its front
        Pressed { y: 0.135; bothSides: true; line: [-0.100,-0.42, -0.100,-1.31]; width: 0.014; out: 0.006; soft: 0.012 }
        Pin { material: "engraved"; x: -0.93; z: -0.10; bevel: 0; radius: 0.046; from: 0.137; to: 0.1635; bothSides: true } // the takedown pin's hole
        Pin { material: "blued"; x: 0.40; z: -0.25; radius: 0.026; bevel: 0.006; length: 0.336 } // the sear's axis
        Marking { text: "M.A.C.  INGRAM M11"; x: 0.30; z: -0.125; y: 0.1635; height: 0.046 }
        Marking { text: "CAL .380 AUTO"; x: 0.17; z: -0.190; y: 0.1635; height: 0.036 }
        Strip { width: 0.22; thickness: 0.03; path: [-0.99,-0.36, -0.99,-0.43, -0.84,-0.43, -0.84,-0.36] }
        Node { // a loop of webbing for the left hand, sewn together below the loop that holds it
            material: "webbing"
            position: "-0.915,0,-0.40"; angles: "0,0,64" // limp, it has turned a little toward the hand
            Strip { // a band as broad as the loop through which it runs, and back to its own seam
                width: 0.24; thickness: 0.018; round: 0.12
                path: [0.035,0.0, 0.045,-0.10, 0.060,-0.26, 0.050,-0.46, -0.010,-0.66, -0.070,-0.80, -0.115,-0.84, -0.160,-0.80, -0.170,-0.68,
                    -0.145,-0.50, -0.100,-0.30, -0.055,-0.12, -0.040,0.0]
            }
            Strip { width: 0.235; thickness: 0.020; round: 0.05; path: [-0.062,-0.06, -0.085,-0.14, -0.125,-0.26, -0.150,-0.33] } // sewn down here
        }
        Node {
            id: barrel
            Lathe { profile: [-0.12,0.05, -0.12,0.085, -1.02,0.085, -1.02,0.11, -1.06,0.11, -1.06,0.08] }
            Lathe { bevel: 0; profile: [-1.085,0.070, -1.0905,0.079, -1.096,0.070]; count: 35; step: "-0.011,0,0" } // the silencer's fine thread
            Lathe { bevel: 0.005; profile: [-1.05,0.05, -1.05,0.071, -1.49,0.071, -1.49,0.048] }
            Lathe { material: "engraved"; bevel: 0; profile: [-1.475,0.049, -1.475,0] }
        }
        Node { id: port; position: "-0.14,-0.04,0.10"; angles: "20,0,0" } // cases fly along its z axis
        Node { id: springRest; position: "0.75,0,0.05" }

        SafetyButton { // in front of the trigger
            id: safety
            blocked: trigger.pulled > 0.26
            position: "-0.66,0,-0.35"; slidesTo: "-0.78,0,-0.35"; sounds: "soundOnPosition"
            Block { material: "nitrided"; bevel: 0.01; round: 0.02; corners: [-0.72,-0.435, -0.60,-0.365] }
            TouchBox { position: "-0.66,0,-0.39"; size: "0.2,0.2,0.14" }
        }
        Toggle {
            id: selector; material: "parkerised"
            position: "-0.45,0.17,-0.17"; endAngles: "0,-179,0"
            fingerWay: ["0.18,0,-0.18", "0.18,0,0.18"][selector.notch] // straight across, or down from either mark
            Notch { name: "Auto"; at: 0 }
            Notch { name: "Single"; at: 1 }
            Pin { x: -0.45; z: -0.17; profile: [0.06,0, 0.06,0.022, 0.14,0.022, 0.14,0.05, 0.20,0.05, 0.20,0] }
            // turns on the disconnector
            Extrusion { material: "steel"; width: 0.03; middle: 0.075; bevel: 0.004; round: 0.012
                outline: [-0.485,-0.195, -0.485,-0.145, -0.45,-0.135, -0.355,-0.155, -0.355,-0.18, -0.45,-0.205] }
            // thicker under the thumb
            Loft { position: "0,0.188,0"; widths: [0.030, 0.030, 0.046, 0.060]; oval: [0.3]; round: 0.02; bevel: 0.006
                top: [-0.43,-0.138, -0.55,-0.150, -0.63,-0.146]; bottom: [-0.43,-0.202, -0.55,-0.190, -0.63,-0.194] }
        }
        Marking { text: "SMG"; x: -0.66; z: -0.262; y: 0.1635; height: 0.023 }
        Marking { text: "SEMI"; x: -0.30; z: -0.262; y: 0.1635; height: 0.023 }
        MagazineCatchPlate {
            id: magazineCatch; handsTo: magazine; handsWhen: !magazine.Off
            at: "0.33,0,-1.24"; swings: [40,30]; material: "nitrided"; width: 0.11; bevel: 0.014; round: 0.016
            outline: [0.285,-1.305, 0.285,-1.15, 0.330,-1.15, 0.335,-1.225, 0.372,-1.285, 0.368,-1.305]
        }
        Trigger {
            id: trigger
            disconnectsWhen: selector.Single && !bolt.FarBack // one shot a pull
            blockedWhen: safety.Safe; blockedFraction: 0.21
            position: "-0.42,0,-0.22"; swings: [100,81]
            Extrusion { material: "nitrided"; width: 0.11; bevel: 0.015; round: 0.04
                outline: [-0.46,-0.18, -0.38,-0.18, -0.34,-0.26, -0.335,-0.42, -0.36,-0.55, -0.45,-0.68, -0.51,-0.655, -0.44,-0.54, -0.43,-0.42,
                    -0.50,-0.31, -0.50,-0.27] }
            Pin { material: "steel"; x: -0.42; z: -0.22; radius: 0.022; length: 0.28 }
            // the coils of its spring
            Pin { material: "spring"; x: -0.42; z: -0.22; bevel: 0.001; count: 2; step: "0,-0.145,0"
                profile: [0.058,0, 0.058,0.030, 0.063,0.038, 0.069,0.030, 0.075,0.038, 0.081,0.030, 0.087,0.038, 0.087,0] }
        }
        DrivenPlate { // two bars lead past the magazine to the sear behind it
            id: triggerBars; by: trigger.pulled; at: "-0.42,0,-0.28"; slidesBy: "0.055,0,0"
            width: 0.016; middle: 0.125; bothSides: true; bevel: 0.004; round: 0.012
            outline: [-0.45,-0.215, -0.39,-0.215, -0.33,-0.185, 0.22,-0.185, 0.22,-0.22, -0.31,-0.22, -0.38,-0.30, -0.45,-0.30]
        }
        DrivenPlate { // set to single shots, the selector lets it rise between trigger and bars
            id: disconnector; by: selector.Single && trigger.pulled > 0.6; at: "-0.2,0.075,-0.17"; swings: [40,54]
            outline: [-0.345,-0.215, -0.355,-0.17, -0.325,-0.16, -0.20,-0.15, -0.185,-0.17, -0.20,-0.19, -0.31,-0.20]
            Node { id: disconnectorFoot; position: "-0.30,0.075,-0.20" }
        }
        Spring { position: "-0.30,0.075,-0.20"; angles: "0,90,0"; from: 0; to: 0.10; radius: 0.018; wire: 0.007; turns: 6; pressedBy: disconnectorFoot }
        DrivenPlate { // its nose holds the bolt
            id: sear; by: trigger.onSear || (upper.On && bolt.Midway && bolt.back > 0.03); at: "0.40,0,-0.25"; swings: [40,27]
            width: 0.12; bevel: 0.006; round: 0.008
            outline: [0.225,-0.22, 0.22,-0.085, 0.272,-0.085, 0.295,-0.195, 0.40,-0.215, 0.52,-0.225, 0.52,-0.255, 0.40,-0.285, 0.31,-0.285]
            Node { id: searBelly; position: "0.325,0,-0.285" }
            Block { width: 0.27; bevel: 0.004; corners: [0.235,-0.23, 0.272,-0.185] } // here the bars reach it
            Pin { x: 0.40; z: -0.25; radius: 0.024; length: 0.28 }
        }
        Spring { position: "0.325,0,-0.285"; angles: "0,90,0"; from: 0.0; to: 0.075; radius: 0.035; wire: 0.011; turns: 5; pressedBy: searBelly }
        Block { material: "rubber"; width: 0.28; bevel: 0.012; corners: [0.735,-0.34, 0.77,-0.07] } // takes up the bolt's blow
    }

    BoxMagazine {
        id: magazine
        tableAt: "0.95,0,-1.12"; mass: 0.12
        lips: "0.155,0,-0.13"; capacity: 32; pitch: 0.0495; side: 0.046; room: 1
        fittedAt: "0.03,0,-0.4"
        Stretch { to: "0.03,0,-1.48" }
        givesWay: 0.25
        MagazineBox { material: "parkerised"; wide: 0.20; rib: 0.045; ribs: [0.28, 0.72]; out: -0.007; plate: 0.035; back: [0.185,-0.14, 0.185,-1.82]
            front: [-0.12,-0.14, -0.12,-1.82] }
        // through the floor plate's hole the stud that holds it
        Pin { material: "engraved"; angles: "-90,0,0"; x: 0.0325; z: 0; bevel: 0; radius: 0.0442; from: 1.835; to: 1.857 }
        Pin { angles: "-90,0,0"; x: 0.0325; z: 0; bevel: 0.008; radius: 0.034; from: 1.835; to: 1.863 }
    }

    DrawnPart { // a clip keeps the takedown pin in
        id: pinLock
        tableAt: "-1.9,0,-0.5"; tableAngles: "0,0,90"; mass: 0.01
        fittedAt: "-0.93,0.15,-0.10"; drawnTo: "-0.93,0.55,-0.10"; byItself: true
        fitsWhen: pin.On
        sounds: "pin"
        Pin { material: "parkerised"; x: -0.93; z: -0.10; profile: [0.03,0, 0.03,0.02, 0.18,0.02, 0.195,0.014, 0.195,0] }
        Strip { width: 0.018; middle: 0.186; thickness: 0.018; round: 0.042
            path: [-0.945,-0.112, -0.900,-0.147, -0.815,-0.147, -0.815,-0.053, -0.900,-0.053, -0.945,-0.088] }
        TouchBox { position: "-0.88,0.18,-0.10"; size: "0.18,0.07,0.14" }
    }
    DrawnPart { // it holds the upper at the front
        id: pin
        tableAt: "-1.9,0,-0.9"; tableAngles: "0,0,90"; mass: 0.02
        fittedAt: "-0.93,0,-0.10"; drawnTo: "-0.93,0.60,-0.10"; byItself: true
        freeWhen: pinLock.Off; fitsWhen: upper.On
        sounds: "pin"
        Pin { material: "parkerised"; x: -0.93; z: -0.10; profile: [-0.175,0, -0.175,0.045, 0.165,0.045, 0.175,0.035, 0.175,0] }
    }

    SlidingPart { // hooked in at the rear, it is lifted off by its front
        id: upper; material: "parkerised"
        tableAt: "-0.4,0,1.25"; homeAngles: "0,40,0"; tableAngles: "-50,90,-90"; mass: 0.3
        fittedAt: "0.78,0,0.0"; seatRadius: 0.3
        Stretch { name: "Tilting"; turnsTo: "0,52,0"; fingerWay: "0,0,0.2" }
        Stretch { to: "0.66,0,0.27" }
        leavesWhen: pin.Off && !bolt.fliesBack; fitsWhen: !bolt.Between; givesWay: 0.92 // it springs open
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        Block { visible: false; width: 0.34; corners: [-1.05,-0.05, 0.78,0.10] } // on the table it lies on its edges
        Sheet { from: -1.05; to: 0.78; thickness: 0.025; round: 0.06; path: [0.175,-0.05, 0.175,0.17, 0.04,0.17] }
        Sheet { from: -1.05; to: -0.22; thickness: 0.025; round: 0.06; path: [-0.175,-0.05, -0.175,0.17, -0.04,0.17] }
        Sheet { from: -0.22; to: 0.06; thickness: 0.025; round: 0.03; path: [-0.16,0.17, -0.04,0.17] } // the port, on the right
        Sheet { from: 0.06; to: 0.78; thickness: 0.025; round: 0.06; path: [-0.175,-0.05, -0.175,0.17, -0.04,0.17] }
        Block { width: 0.09; bevel: 0.001; corners: [-1.05,0.158, -0.62,0.182] } // in front of the handle's slot, and behind it
        Block { width: 0.09; bevel: 0.001; corners: [0.36,0.158, 0.78,0.182] }
        Block { width: 0.34; bevel: 0.004; corners: [0.75,-0.05, 0.78,0.17] }
        // sights
        Extrusion { width: 0.03; bevel: 0.006; outline: [-0.98,0.17, -0.96,0.28, -0.92,0.28, -0.88,0.17] }
        Extrusion { bevel: 0.01; round: 0.02; outline: [0.68,0.17, 0.69,0.29, 0.72,0.29, 0.73,0.17] }
    }

    OpenBolt {
        id: bolt; material: "steel"
        lockedWhen: bolt.On && (upper.held || (pin.Off && !upper.Off))
        handsTo: handle; handsWhen: bolt.heldThroughOther && handle.On && upper.Off && bolt.FarBack // there its knob comes out
        tableAt: "0.9,0,1.3"; allAngles: "0,90,0"; mass: 0.4
        stroke: Way { from: "0.0,0,0"; to: "0.60,0,0" }
        rate: 1200; sprungWhen: !upper.Off; fires: shots.feed
        Catch { at: 0.40; when: upper.On && !trigger.trips } // the sear; nothing presses the bolt on it once the upper is off
        RearStop { at: 0.44; when: upper.Off } // here it can be lifted out; behind the sear, so that a trembling finger leaves it back
        RearStop { at: 0.02; when: safety.Safe && upper.On }
        fittedAt: "0.44,0,0"; Stretch { to: "0.36,0,0.29" }
        freeWhen: upper.Off && handle.Off && feed.Empty
        soundFallDown: "fallSteelHeavy"
        // a block whose front half reaches round the barrel, relieved where it would rub
        Milled {
            thickness: 0.044; corners: 0.016; bevel: 0.008
            section: [0.118,-0.120, 0.130,-0.106, 0.130,-0.040, 0.119,-0.030, 0.119,0.060, 0.130,0.070, 0.130,0.124, 0.116,0.140]
            outline: [-0.98,-0.100, -0.98,0.140, 0.13,0.140, 0.13,-0.120, 0.02,-0.120, 0.02,-0.090, -0.05,-0.090, -0.05,-0.120, -0.12,-0.120, -0.15,-0.100]
            port: [-0.47,-0.066, -0.12]
        }
        Extrusion { width: 0.20; bevel: 0.004; outline: [-0.12,-0.090, -0.12,0.094, -0.48,0.094, -0.48,0.136, 0.128,0.136, 0.128,-0.090] }
        TopExtractor { id: extractor; pivot: "0.06,0,0.05"; face: -0.12 }
        DrivenRod { // the rod slides through the bolt
            id: coilEnd; follows: springRest; followsWhen: bolt.On; at: "0.74,0,0.05"; slidesBy: "-0.60,0,0"; from: 0.22; to: 0.74; radius: 0.02
            Rod { axis: -0.06; middle: 0.07; from: 0.24; to: 0.74; radius: 0.018 } // the ejector slides through it, too: it then stands before the bolt's face
            Block { width: 0.20; bevel: 0.006; corners: [0.74,-0.09, 0.755,0.14] }
        }
        Spring { from: 0.74; to: -0.08; axis: 0.05; radius: 0.035; wire: 0.013; turns: 16; pressedBy: coilEnd }
    }
    DrawnPart { // on top; it comes up out of the bolt
        id: handle; material: "parkerised"
        fittedTo: bolt
        tableAt: "-1.9,0,-0.05"; mass: 0.03
        fittedAt: "-0.30,0,0.15"; drawnTo: "-0.30,0,0.45"; letGo: Stretch.Home; seatRadius: 0.3
        lockedWhen: bolt.fliesBack || (handle.On && pin.Off && !upper.Off); handsTo: bolt; handsWhen: handle.On && !(upper.Off && bolt.FarBack)
        fitsWhen: bolt.FarBack && upper.Off
        Block { width: 0.07; bevel: 0.006; corners: [-0.35,0.10, -0.25,0.21] }
        Rod { position: "-0.30,0,0"; angles: "0,90,0"; bevel: 0.012; from: -0.20; to: -0.295; radius: 0.098 } // a round knob
        // one aims through the knob's notch
        Extrusion { width: 0.06; middle: 0.052; bothSides: true; bevel: 0.008; outline: [-0.375,0.28, -0.365,0.325, -0.235,0.325, -0.225,0.28] }
    }

    SlidingPart { // two wires that slide into the box, lock out and come off to the rear
        id: stock; material: "parkerised"
        starts: "Extended"
        lockedWhen: !stock.held && (stock.On || (stock.Extended && stock.out > 0.98)) // only its button frees it
        tableAt: "1.8,0,0.5"; mass: 0.15
        fittedAt: "0.58,0,-0.28"
        Stretch { name: "Extended"; to: "2.30,0,-0.28"; letGo: Stretch.OuterEnd; staysWhen: stock.out < 0.975; clicksWhen: true } // let go before it clicks, it stays there
        Stretch { name: "Leaving"; to: "2.75,0,-0.28"; when: stock.held; staysWhen: stock.out > 0.1; letGo: Stretch.Home }
        soundHome: "soundToggle"
        Rod { axis: -0.28; middle: 0.11; bothSides: true; from: 0.74; to: 2.60; radius: 0.025 }
        Pin { x: 2.59; z: -0.28; radius: 0.028; length: 0.26 }
        FoldingPart { // turned down it lies at the shoulder
            id: butt; material: "parkerised"
            handsTo: stock; handsWhen: stock.Off && !stock.held
            position: "2.59,0,-0.28"; swings: [40,219]; staysWhen: butt.openFraction > 0.1 && butt.openFraction < 0.9
            Strip { width: 0.05; middle: 0.10; bothSides: true; thickness: 0.05; round: 0.05; path: [2.59,-0.28, 2.65,-0.26, 2.65,0.10] }
            Pin { x: 2.65; z: 0.10; radius: 0.026; length: 0.25 }
        }
    }
    Release { // below the box
        id: stockLock; handsTo: stock; staysInWhen: stock.Leaving || (stock.Extended && stock.out < 0.98)
        lockedWhen: stock.Off
        position: "0.63,0,-0.36"; slidesTo: "0.63,0,-0.34"
        Pin { material: "parkerised"; x: 0.63; z: -0.365; radius: 0.035; length: 0.12 }
        TouchBox { position: "0.63,0,-0.37"; size: "0.18,0.2,0.12" }
    }

    MuzzleDevice {
        id: silencer
        accessory: true; silences: true
        tableAt: "-1.4,0,1.3"; mass: 0.5
        fittedAt: "-1.6,0,0"
        Stretch { name: "Screwing"; to: "-1.95,0,0"; turnsTo: "300,0,0"; byItself: true; time: 0.8 }
        Stretch { to: "-2.2,0,0"; jumpsTo: 0.12 }
        thrownOffWhen: bullet.leaves && silencer.Sliding // only put over the muzzle, it goes with the shot
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"
        Lathe { material: "parkerised"; profile: [-1.70,0.06, -1.70,0.12, -1.08,0.12, -1.08,0.24, -2.0,0.24, -2.02,0.22, -2.02,0.20, -3.25,0.20, -3.28,0.18, -3.28,0.06] }
        Lathe { material: "rubber"; flutes: 24; depth: 0.008; profile: [-1.15,0.245, -1.15,0.255, -1.9,0.255, -1.9,0.245] }
        Lathe { id: baffles; material: "steel"; bevel: 0; profile: [-1.75,0.06, -1.87,0.19, -1.89,0.18]; count: 8; step: "-0.18,0,0" }
    }

    SubmachineRounds {
        id: shots
        face: -0.12; muzzle: -1.51; quiet: -3.28; muzzleSpeed: 400; flash: 1; sound: "shotPistol"; box: "2.2,-0.07,-2.9"
        risesEarly: true; reachesRoundsWhen: upper.On; ejectsAt: 0.30
    }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: !bolt.FarBack }
            Step { name: "chamber checked"; reaches: bolt.FarBack && upper.On; shows: handle }
            Step { name: "upper off"; brings: pinLock.Off && pin.Off && upper.Off }
            Step { brings: handle.Off && bolt.Off }
            Step { brings: stock.Off; shows: [stockLock, stock]; through: receiver }
        }
        PutTogether {
            still: !feed.Chambered
            Step { brings: !(stock.Off || stock.Leaving) }
            Step { brings: bolt.On && handle.On }
            Step { name: "upper on"; brings: upper.On && pin.On && pinLock.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, upper, magazine, silencer] }
        SeeThrough { level: 2; edges: [barrel, baffles, bolt, selector] }
    }
}
