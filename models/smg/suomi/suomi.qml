import Armourer

// 870 mm from the jacket's end (x -2.26) to the butt plate; the bore lies at z 0, the closed bolt's face at x -0.69. Its
// bolt runs in a tube; the handle below the cap at the tube's end stands still while it fires.
ModelScene {
    cartridge: "9x19"
    RootDetail {
        id: receiver
        showsRightSide: true // there is the handle
        Node { // open at the upper right for the cases
            id: tube
            Lathe { profile: [-0.78,0.088, -0.78,0.108, -0.66,0.108, -0.66,0.088] }
            TubeWall { from: -0.67; to: -0.47; thickness: 0.018; radius: 0.096; first: 112; last: -40 }
            TubeWall { from: -0.67; to: -0.47; thickness: 0.018; radius: 0.096; first: 160; last: 220 }
            Lathe { profile: [-0.48,0.085, -0.48,0.105, 0.54,0.105, 0.54,0.085] }
            Marking { text: "31"; x: 0.30; z: 0.02; y: 0.104 }
            Marking { angles: "90,0,0"; text: "TIKKAKOSKI"; x: 0.28; y: 0.107; z: 0 }
        }
        // rear sight
        Extrusion { bevel: 0.008; round: 0.01; outline: [-0.40,0.085, -0.39,0.135, -0.30,0.145, -0.06,0.125, -0.02,0.085] }
        TangentSight { hinge: -0.37; notch: -0.05; z: 0.150; rise: -0.018 }
        Node {
            id: stock
            Loft {
                material: "birch"; oval: [0.7, 0.7, 0.85, 0.85, 0.8]; widest: 0.72; widths: [0.25, 0.25, 0.225, 0.20, 0.215]
                top: [-0.43,-0.03, 0.62,-0.03, 0.70,-0.105, 0.82,-0.14, 1.04,-0.135, 2.06,-0.19]
                bottom: [-0.43,-0.225, 0.44,-0.235, 0.60,-0.36, 0.72,-0.395, 0.86,-0.355, 1.04,-0.385, 2.06,-0.74]
            }
            WoodStamp { at: "1.70,-0.106,-0.36"; letters: "SA"; r: 0.036 }
        }
        Loft { oval: [0.8]; widths: [0.22]; top: [2.055,-0.185, 2.09,-0.19]; bottom: [2.055,-0.74, 2.09,-0.745] } // butt plate
        Strip { width: 0.05; middle: 0.115; thickness: 0.02; round: 0.03; path: [1.62,-0.40, 1.64,-0.47, 1.78,-0.50, 1.80,-0.43] } // sling loop, on the left
        // housing of the magazine
        Block { width: 0.018; middle: 0.088; bothSides: true; bevel: 0.003; round: 0.01; corners: [-0.745,-0.215, -0.43,-0.03] }
        Strip { width: 0.18; thickness: 0.018; round: 0; path: [-0.745,-0.05, -0.745,-0.215] }
        Node {
            id: triggerGuard
            Strip { material: "nitrided"; width: 0.086; thickness: 0.012; round: 0.01; path: [-0.43,-0.2225, 0.46,-0.233] } // let into the wood
            GuardBow { material: "nitrided"; width: 0.074; thickness: 0.020; bevel: 0.008; roots: [0.05, 0.045]
                line: [-0.030,-0.225, -0.020,-0.335, 0.035,-0.395, 0.17,-0.410, 0.31,-0.400, 0.385,-0.350, 0.435,-0.235] }
            ScrewHead { angles: "-90,0,0"; x: -0.30; z: 0; wall: 0.229; r: 0.022; tall: 0.004 }
        }
        Spring { from: 0.25; to: 0.40; axis: -0.20; radius: 0.012; wire: 0.005; turns: 11; pressedBy: triggerBack } // brings the trigger back
        // raises the sear's nose
        Spring { position: "0.09,0,-0.157"; angles: "0,90,0"; from: 0; to: 0.06; radius: 0.012; wire: 0.004; turns: 6; pressedBy: searTail }
        Node { id: port; position: "-0.53,-0.05,0.08"; angles: "45,0,0" } // cases fly along its z axis

        MagazineCatch {
            id: magazineLock
            position: "-0.40,0,-0.18"; swings: [20,8]
            Extrusion { material: "nitrided"; width: 0.055; bevel: 0.006; round: 0.014
                outline: [-0.434,-0.16, -0.428,-0.262, -0.405,-0.290, -0.318,-0.300, -0.318,-0.284, -0.390,-0.270, -0.412,-0.245, -0.416,-0.16] }
            TouchBox { position: "-0.37,0,-0.275"; size: "0.14,0.16,0.1" }
        }
        ThumbLever { // a lever at the receiver's front keeps the jacket from turning
            id: barrelLock
            apart: "Open"
            x: -0.74; z: -0.06; wall: -0.118; reach: -0.14; deep: 0.04
            Notch { name: "Closed"; at: 100 }
            Notch { name: "Open"; at: 20 }
        }
    }

    Drum71 { id: magazine; material: "blued"; latches: magazineLock }

    SlidingPart { // holds bolt and spring in; it turns only with the handle drawn back
        id: cap
        mass: 0.15
        fittedAt: "0.55,0,0"; handAngles: "70,0,0"; seatRadius: 0.5
        Stretch { name: "Turned"; to: "0.56,0,0"; turnsTo: "70,0,0"; byItself: true; time: 0.4 }
        Stretch { name: "OnTube"; to: "1.5,0,0"; letGo: Stretch.OuterEnd } // the spring pushes it off
        lockedWhen: bolt.fliesBack; leavesWhen: !selector.Safe || bolt.FarBack; fitsWhen: bolt.On && !bolt.fliesBack
        soundUnlock: "soundUnlock"; soundHome: "soundScrewIn"; soundFallDown: "fallSteelLight"
        Lathe { flutes: 20; profile: [0.60,0, 0.60,0.106, 0.50,0.106, 0.50,0.122, 0.62,0.122, 0.65,0.105, 0.66,0.06, 0.66,0] }
        Lathe { material: "steel"; profile: [0.64,0.05, 0.58,0.05, 0.58,0.012, 0.16,0.012, 0.15,0.006, 0.15,0] } // seat and guide of the spring
        DrivenRod { // lets air out as the bolt runs back, and none in as it comes home: that brakes it
            id: valve; by: bolt.fliesBack; at: "0.65,0,0.05"; slidesBy: "0.04,0,0"
            profile: [0.62,0, 0.62,0.012, 0.665,0.012, 0.67,0.02, 0.68,0.02, 0.68,0]
        }
        Coil { follows: bolt; from: -0.40; to: 0.58; pressedTo: 0.30; radius: 0.022; wire: 0.008; turns: 40 }
    }

    CockingHandle {
        id: handle; sprung: true
        blockedWhen: selector.Safe && bolt.On && !bolt.FarBack; blockedFraction: 0.05; pressed: drawnBack.moved
        fittedAt: "0.60,-0.08,-0.09"; captive: true; Stretch { name: "Drawn"; to: "1.06,-0.08,-0.09"; time: 0.1 }
        Node { id: hook; position: "-0.35,0,0" } // takes the bolt along
        Driven { id: drawnBack; by: cap.Turned }
        Lathe { axis: -0.09; middle: -0.08; profile: [0.0,0, 0.0,0.022, 0.66,0.022, 0.68,0.016, 0.68,0] }
        Pin { x: 0.64; z: -0.09; bevel: 0.01; profile: [-0.225,0, -0.225,0.030, -0.165,0.034, -0.15,0.026, -0.08,0.024] }
        // bent down for the hand like a rifle's
        Loft { oval: [1]; widths: [0.040, 0.036, 0.052, 0.056]; bevel: 0.026; round: 0.1; position: "0,-0.205,0"
            top: [0.662,-0.075, 0.68,-0.16, 0.725,-0.25, 0.745,-0.315]; bottom: [0.615,-0.08, 0.64,-0.17, 0.675,-0.265, 0.69,-0.33] }
    }

    OpenBolt {
        id: bolt; material: "steel"
        lockedWhen: !cap.Off
        allAngles: "0,90,0"; mass: 0.6
        stroke: Way { from: "-0.35,0,0"; to: "0.11,0,0" }
        rate: 900; sprungWhen: !cap.Off; firesAtSpeed: 0.06; thrownOffWhen: bolt.hitsRear && cap.Off; fires: shots.feed; barrelFixedWhen: jacket.On || jacket.Turned
        Catch { at: 0.04; when: !trigger.trips } // the sear
        FrontStop { on: hook; when: handle.held || handle.out > 0 }
        fittedAt: "0.11,0,0"; Stretch { to: "0.95,0,0"; letGo: Stretch.Onward; staysWhen: bolt.out < 0.6 } // let go far out, it slips off
        freeWhen: cap.Off
        Lathe { profile: [-0.69,0.028, -0.69,0.066, -0.52,0.066, -0.52,0.08, -0.44,0.08, -0.44,0.066, -0.16,0.066, -0.16,0.08, -0.10,0.08, -0.10,0.034] }
        TubeWall { from: -0.67; to: -0.51; radius: 0.072; first: -60; last: 160 } // its grooves take ejector and sear
        TubeWall { from: -0.41; to: -0.15; radius: 0.072; first: -60; last: 160 }
        Block { width: 0.036; corners: [-0.685,-0.082, -0.56,-0.03] } // pushes the round
        TopExtractor { id: extractor; pivot: "-0.55,0,0.045"; face: -0.69 }
        TouchBox { position: "-0.3,0,0"; size: "0.3,0.23,0.16" } // all round the tube
    }

    SlidingPart { // turned out of its lugs, it slides off over the barrel
        id: jacket
        mass: 0.5
        fittedAt: "-1.3,0,0"; handAngles: "90,0,0"
        Stretch { name: "Turned"; turnsTo: "90,0,0"; byItself: true; staysWhen: !barrelLock.Open }
        Stretch { to: "-3.0,0,0" }
        leavesWhen: barrelLock.Open; fitsWhen: barrel.On || (barrel.Sliding && barrel.out < 0.5); closesWhen: barrelLock.Open
        soundUnlock: "soundUnlock"; soundHome: "soundScrewIn"
        SlottedJacket { oval: [1]; widths: [0.2]; top: [-2.215,0.1, -0.77,0.1]; bottom: [-2.215,-0.1, -0.77,-0.1]; slot: -2.125; length: 0.17; wide: 0.048
            step: 0.225; slots: 6 }
        component TopSlot: Extrusion { material: "engraved"; angles: "90,0,0"; width: 0.003; bevel: 0; round: 0.0235
            outline: [-1.0,-0.024, -1.0,0.024, -0.83,0.024, -0.83,-0.024]; count: 6; step: "-0.225,0,0" }
        TopSlot { middle: 0.0992 }
        TopSlot { middle: -0.0992 }
        Lathe { bevel: 0.003; profile: [-2.215,0.1, -2.26,0.1, -2.26,0.082, -2.222,0.082, -2.222,0] } // cut off square: the muzzle stands in it
        // front sight
        EaredSight { x: -2.135; low: 0.09; foot: 0.118; top: 0.178; wide: 0.03 }
    }

    DrawnPart {
        id: barrel
        mass: 0.6
        fittedAt: "-1.2,0,0"; drawnTo: "-1.50,0,0"; givesWay: 0.17
        lockedWhen: !barrel.Off && bolt.fliesBack
        leavesWhen: jacket.Off; pushedHomeWhen: !jacket.Off; pushedOutWhen: bolt.hitsBarrel // nothing holds it against the bolt's blow
        Lathe { profile: [-0.695,0.021, -0.695,0.082, -0.77,0.082, -0.78,0.055, -1.20,0.048, -2.22,0.040, -2.27,0.038, -2.275,0.022, -2.15,0.022, -2.15,0] }
    }

    Toggle { // a slide in the front of the trigger guard
        id: selector; material: "nitrided"
        position: "0.03,0,-0.31"; slidesFrom: "0.0,0,-0.31"; slidesTo: "0.07,0,-0.31"
        Notch { name: "Auto"; at: 0 }
        Notch { name: "Single"; at: 0.5 }
        Notch { name: "Safe"; at: 1; when: !trigger.trips }
        Block { width: 0.06; bevel: 0.01; round: 0.02; corners: [-0.055,-0.34, 0.045,-0.28] }
    }
    BentTrigger {
        id: trigger
        blockedWhen: selector.Safe
        disconnectsWhen: selector.Single && bolt.Midway && !handle.held // one shot a pull: the bolt that it lets go parts it from the sear
        x: 0.2; z: -0.14; tip: -0.375; material: "nitrided"
        Node { id: triggerBack; position: "0.25,0,-0.20" }
    }
    Driven { // between trigger and sear
        id: disconnector
        by: trigger.pulled
        position: "0.21,0,-0.17"; slidesTo: "0.24,0,-0.17"
        // tips off that after a single shot
        DrivenPlate { by: selector.Single && trigger.pulled > 0.9; at: "0.21,0.03,-0.17"; swings: [0,12]
            outline: [0.19,-0.19, 0.19,-0.165, 0.245,-0.16, 0.25,-0.14, 0.275,-0.14, 0.28,-0.18] }
    }
    DrivenPlate {
        id: sear; by: trigger.onSear || (bolt.Midway && bolt.back > 0.06); at: "0.20,0,-0.14"; swings: [30,20]
        width: 0.05; bevel: 0.004; round: 0; outline: [-0.07,-0.135, -0.07,-0.075, -0.04,-0.075, -0.02,-0.12, 0.22,-0.13, 0.22,-0.16, 0.0,-0.155]
        Node { id: searTail; position: "0.09,0,-0.157" }
    }

    SubmachineRounds {
        id: shots
        face: -0.69; muzzle: -2.27; box: "1.45,-0.07,-1.2"
        risesEarly: true; feed.lips: "-0.505,0,-0.055"; ejectAngle: "0,20,0"
    }

    GameController {
        TakeApart {
            still: !feed.Chambered && bullet.Unfired && barrelLock.Closed
            Step { brings: magazine.Off; still: !cap.Off }
            Step { name: "chamber checked"; reaches: bolt.FarBack; still: !cap.Off; shows: handle }
            Step { brings: cap.Off && bolt.Off; shows: [cap, handle, bolt]; through: tube }
            Step { brings: jacket.Off && barrel.Off; ignores: barrelLock; shows: [barrelLock, jacket, barrel] }
        }
        PutTogether {
            still: !feed.Chambered && bullet.Unfired
            Step { name: "barrel in"; brings: barrel.On && jacket.On && barrelLock.Closed }
            Step { brings: bolt.On && cap.On; shows: [bolt, handle, cap] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, tube, stock, magazine, drumCover]; edges: [triggerGuard, jacket] }
        SeeThrough { level: 2; glass: [triggerGuard, jacket]; edges: [guide, barrel, cap, bolt, selector] }
    }
}
