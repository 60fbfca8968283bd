import Armourer

// 490 mm long, and folded a plain box of 270. The bore lies at z 0, the closed bolt's face at x -0.05. The rear half of the
// body swings under the front half, and takes the grip with its magazine along.
ModelScene {
    cartridge: "9x18"
    RootDetail {
        id: receiver; material: "nitrided"
        Node { // a pressed channel, open above for bolt and sights
            id: body
            // wider below, where the sear lies
            Sheet { from: -1.08; to: 0.356; thickness: 0.009; round: 0.024
                path: [-0.0785,0.10, -0.0785,-0.006, -0.0925,-0.020, -0.0925,-0.0885, 0.0925,-0.0885, 0.0925,-0.020, 0.0785,-0.006, 0.0785,0.10] }
            Block { width: 0.15; bevel: 0.01; corners: [-1.10,-0.09, -1.06,0.105] }
            Sheet { from: -1.08; to: -0.58; thickness: 0.009; round: 0.018; path: [-0.0835,0.082, -0.0835,0.111, 0.0835,0.111, 0.0835,0.082] }
            Pressed { y: 0.083; bothSides: true; line: [-0.925,0.044, 0.235,0.044]; width: 0.050; out: 0.012; soft: 0.012 } // a rib stiffens its walls
            // a second sheet round its end
            Sheet { from: -1.112; to: -1.010; thickness: 0.012; round: 0.022
                path: [-0.0845,0.117, -0.0845,-0.002, -0.0985,-0.016, -0.0985,-0.094, 0.0985,-0.094, 0.0985,-0.016, 0.0845,-0.002, 0.0845,0.117,
                    -0.0845,0.117] }
            Block { width: 0.15; bevel: 0.012; round: 0.02; corners: [-1.106,-0.086, -1.03,0.110] }
            Block { width: 0.160; bevel: 0.002; round: 0.004; corners: [0.32,-0.03, 0.40,0.070] }
            Block { material: "engraved"; width: 0.008; middle: 0.074; bothSides: true; bevel: 0; corners: [0.345,-0.03, 0.380,0.092] } // the dark in the joint
            Pin { x: -1.060; z: 0.065; radius: 0.017; bevel: 0.007; length: 0.192 } // rivets
            Pin { x: -1.060; z: -0.055; radius: 0.017; bevel: 0.007; length: 0.220 }
            Extrusion { width: 0.212; bevel: 0.004; round: 0.03; outline: [0.205,-0.093, 0.205,-0.035, 0.395,-0.035, 0.415,-0.093] } // cheeks of the hinge
            Marking { text: "ПП-90  0317"; x: -0.075; z: -0.058; y: 0.098; height: 0.026 }
        }
        // hinge, a drilled pin
        Pin { id: hinge; material: "blued"; x: 0.36; z: -0.09
            profile: [-0.112,0, -0.112,0.018, -0.118,0.020, -0.118,0.030, -0.108,0.036, 0.108,0.036, 0.118,0.030, 0.118,0.020, 0.112,0.018, 0.112,0] }
        Extrusion { width: 0.05; bevel: 0.008; round: 0.03; outline: [0.30,-0.08, 0.33,-0.125, 0.39,-0.125, 0.42,-0.08] }
        Lathe { id: barrel; material: "blued"; profile: [-0.055,0.022, -0.055,0.05, -0.58,0.045, -1.10,0.045, -1.10,0.06, -1.13,0.06, -1.135,0.05, -1.135,0.024,
                -1.03,0.024, -1.03,0] }
        Node { id: port; position: "-0.15,-0.08,0.06"; angles: "320,0,0" }
        Node { id: springRest; position: "0.38,0,0.05" }
        Node { id: offSear; position: "0.28,0,0" }

        component Sight: SlidingPart { // a leaf that folds down, and stays where it is let go
            onlyForFiring: true; captive: true; homeAngles: "0,130,0"; givesWay: 0.07
            Stretch { name: "Folded"; turnsTo: "0,40,0"; fingerWay: "-0.05,0,-0.05"; clicksWhen: true }
            sounds: "latchLight"
        }
        Sight {
            id: sightFront
            fittedAt: "-1.0,0,0.135" // folded, it lies on the roof, where a finger finds it
            Extrusion { material: "blued"; width: 0.07; round: 0.008
                outline: [-1.045,0.108, -1.040,0.130, -1.020,0.142, -0.980,0.142, -0.960,0.130, -0.955,0.108] }
            Extrusion { material: "blued"; width: 0.018; bevel: 0.003; outline: [-1.016,0.145, -1.008,0.205, -0.992,0.205, -0.984,0.145] }
        }
        Sight {
            id: sightRear
            fittedAt: "0.30,0,0.115"
            // it stands on both walls, and lets the cocking knob pass between
            Extrusion { material: "anodised"; width: 0.02; middle: 0.062; bothSides: true; bevel: 0.003
                outline: [0.262,0.09, 0.285,0.135, 0.288,0.18, 0.31,0.18, 0.318,0.135, 0.335,0.09] }
            Extrusion { material: "anodised"; width: 0.144; bevel: 0.003; outline: [0.288,0.162, 0.29,0.185, 0.308,0.185, 0.31,0.162] }
            // its notch
            Extrusion { material: "blued"; width: 0.03; middle: 0.025; bothSides: true; bevel: 0.003
                outline: [0.29,0.18, 0.292,0.207, 0.306,0.207, 0.308,0.18] }
        }
        ThumbLever { // in front of the trigger
            id: safety; material: "anodised"; x: -0.40; z: -0.055; wall: 0.097; deep: 0.03
            onlyForFiring: true; lockedWhen: safety.Fire && trigger.pulled > 0.1 // or it would stop a running bolt on a fired case
            Notch { name: "Fire"; at: 160 }
            Notch { name: "Safe"; at: 200 }
            soundToggle: "soundOnPosition"
        }
        Toggle { // drawn down it lets the spring's rod go, and the bolt with it
            id: recoilLock
            apart: "Free"; lockedWhen: !bolt.Closed || (recoilLock.Free && stock.Opened)
            position: "0.28,0,-0.06"; slidesTo: "0.28,0,-0.09"
            Notch { name: "Held"; at: 0 }
            Notch { name: "Free"; at: 1 }
            Pin { material: "anodised"; x: 0.28; z: -0.055; radius: 0.020; length: 0.226 }
            TouchBox { position: "0.28,0.09,-0.055"; size: "0.08,0.06,0.08" }
        }
    }

    Toggle { // the rear half: out, half way, or under the front half
        id: stock; material: "nitrided"
        apart: "Closed"; lockedWhen: stock.Opened && bolt.On && !bolt.Closed; passes: true; staysWhen: true; clicksAt: 0.3; freeWhen: stock.Half || stockLock.Free
        position: "0.36,0,-0.09"
        Notch { name: "Opened"; at: 130; when: stock.Opened || bolt.Closed || bolt.Off } // a bolt drawn back is in its way
        Notch { name: "Half"; at: 230 } // no further from the last one than a finger can draw it on the screen
        Notch { name: "Closed"; at: 309; when: !magazine.Sliding } // the magazine, too, is in its way
        // a frame, open at the sides: folded, it closes round grip and magazine
        Milled { thickness: 0.009; round: 0.010; section: [0.0995,-0.105, 0.0995,-0.022, 0.0875,-0.008, 0.0875,0.074, 0.066,0.1025]
            outline: [0.365,-0.105, 0.365,0.1025, 1.38,0.1025, 1.38,-0.105]
            holes: [[0.604,-0.040, 0.628,-0.064, 1.272,-0.064, 1.296,-0.040, 1.296,0.030, 1.272,0.054, 0.628,0.054, 0.604,0.030]]; corners: 0.02 }
        // whose rims are turned
        Extrusion { width: 0.026; middle: 0.088; bothSides: true; bevel: 0.004; round: 0.060; outline: [0.590,-0.078, 0.590,0.068, 1.310,0.068, 1.310,-0.078]
            holes: [0.606,-0.062, 0.606,0.052, 1.294,0.052, 1.294,-0.062] }
        // for the shoulder
        Extrusion { material: "rubber"; width: 0.206; bevel: 0.012; round: 0.016
            outline: [1.355,-0.112, 1.355,0.110, 1.395,0.116, 1.410,0.100, 1.415,-0.100, 1.400,-0.116] }
        Extrusion { width: 0.216; bevel: 0.004; round: 0.036; outline: [0.322,-0.130, 0.322,-0.052, 0.560,-0.052, 0.560,-0.108, 0.400,-0.130] } // hinge plates
        Pin { x: 1.335; z: 0.065; radius: 0.017; bevel: 0.007; length: 0.210; count: 2; step: "0,0,-0.12" }
        Release {
            id: stockLock; handsTo: stock
            position: "0.47,0.10,0.03"; slidesTo: "0.47,0.085,0.03"
            // it goes right through
            Pin { material: "anodised"; x: 0.47; z: 0.03
                profile: [-0.12,0, -0.12,0.042, -0.08,0.046, -0.08,0.010, 0.08,0.010, 0.08,0.046, 0.12,0.042, 0.12,0] }
            TouchBox { position: "0.48,0.10,0.03"; size: "0.20,0.06,0.16" }
            TouchBox { position: "0.48,-0.10,0.03"; size: "0.20,0.06,0.16" }
        }
    }
    Driven { // as the rear half comes, the grip lies down into it
        id: grip; material: "polymer"
        by: stock.notchesTurned; led: [0.4,0, 1.2,0.2, 1.6,1]
        position: "0.11,0,-0.15"; swings: [0,90] // about such a point that it also sinks
        Loft { oval: [0.3]; widths: [0.145, 0.152, 0.15]; bevel: 0.014; round: 0.3; top: [0.20,-0.09, 0.182,-0.20, 0.176,-0.36, 0.185,-0.50, 0.200,-0.62]
            bottom: [-0.075,-0.09, -0.052,-0.16, -0.044,-0.30, -0.040,-0.62] }
        Pressed { y: 0.076; bothSides: true; line: [-0.012,-0.215, 0.142,-0.215]; width: 0.013; out: -0.007; soft: 0.007; count: 13; step: "0.0008,0,-0.028" }
        ScrewHead { material: "blued"; x: 0.07; z: -0.145; wall: 0.070; r: 0.015; tall: 0.008 }
        ScrewHead { material: "blued"; x: 0.07; z: -0.145; wall: -0.070; r: 0.015; tall: 0.008 }
        DrivenStrip { // the guard's strap lies down on it
            id: guardStrap; by: grip.moved; led: [0,0, 0.7,0.76, 1,1]; at: "-0.05,0,-0.288"; swings: [200,63]
            material: "nitrided"; width: 0.08; thickness: 0.024; round: 0.06; path: [-0.366,-0.255, -0.335,-0.286, -0.03,-0.29]
        }
        MagazineCatchPlate {
            id: magazineCatch
            at: "0.22,0,-0.60"; swings: [40,30]; width: 0.06; bevel: 0.005; round: 0.01; outline: [0.165,-0.66, 0.165,-0.55, 0.20,-0.55, 0.225,-0.66]
            TouchBox { position: "0.23,0,-0.6"; size: "0.08,0.1,0.14" }
        }
    }
    DrivenStrip { // the front half of the guard swings with it
        id: guardFront; by: grip.moved; led: [0,0, 0.3,-0.36, 0.6,-0.06, 1,1]; at: "-0.40,0,-0.09"; swings: [100,61]
        material: "nitrided"; width: 0.08; thickness: 0.024; round: 0.1; path: [-0.402,-0.075, -0.395,-0.155, -0.366,-0.255]
        Pin { material: "blued"; x: -0.366; z: -0.257; radius: 0.019; length: 0.092 } // hinged to the strap
    }
    BoxMagazine {
        id: magazine
        fittedTo: grip
        mass: 0.12
        lips: "0.11,0,-0.075"; capacity: 30; pitch: 0.026; side: 0.021; lean: 2; room: 1.5
        fittedAt: "0.06,0,-0.2"
        Stretch { to: "0.087,0,-0.79" }
        leavesWhen: !stock.Closed; fitsWhen: stock.Opened; handsTo: stock; handsWhen: stock.Half && !magazine.Off // half folded, the butt is moved by it, too
        MagazineBox { material: "nitrided"; wide: 0.11; ribs: [0.2, 0.5, 0.8]; rib: 0.025; plate: 0; back: [0.135,-0.09, 0.16,-0.895]
            front: [-0.035,-0.09, -0.01,-0.895] }
        FloorPlate { material: "nitrided"; front: "-0.010,-0.893"; back: "0.160,-0.893"; wide: 0.11 }
    }
    BentTrigger {
        id: trigger
        lockedWhen: grip.moved > 0.23 // the grip hides it
        blockedWhen: safety.Safe
        x: -0.16; z: -0.08; tip: -0.255; pin: 0.16; material: "nitrided"
    }
    DrivenPlate { // from the trigger to the sear's front end
        id: triggerLever; by: trigger.pulled; at: "-0.11,0,-0.085"; swings: [30,42]
        material: ""; width: 0.06; outline: [-0.175,-0.086, -0.175,-0.076, -0.11,-0.074, -0.105,-0.086, -0.115,-0.086]
    }
    DrivenPlate { // it lies along the floor, on either side of the magazine; its rear end holds the bolt
        id: sear; by: trigger.onSear || (bolt.Midway && bolt.back > 0.4); at: "0.0,0,-0.07"; swings: [30,36]
        width: 0.01; middle: 0.062; bothSides: true; bevel: 0.002; round: 0; corners: [-0.17,-0.078, 0.245,-0.067]
        Block { width: 0.134; bevel: 0.002; corners: [-0.17,-0.078, -0.14,-0.067] }
        Block { width: 0.134; bevel: 0.002; corners: [0.215,-0.078, 0.245,-0.042] }
    }

    OpenBolt {
        id: bolt; material: "steel"
        allAngles: "0,90,0"; mass: 0.5
        stroke: Way { from: "0.0,0,0"; to: "0.36,0,0" }
        rate: 700; sprungWhen: recoilLock.Held && recoil.On; fires: shots.feed
        Catch { at: 0.30; when: !trigger.trips } // the sear
        RearStop { on: offSear; when: recoilLock.Free && trigger.trips } // which pushes a bolt without its spring off itself
        RearStop { at: 0.02; when: safety.Safe }
        RearStop { at: 0.315; when: safety.Safe } // also once it is cocked
        fittedAt: "0.36,0,0"; Stretch { to: "1.02,0,0" }
        freeWhen: recoilLock.Free && !stock.Opened; fitsWhen: recoil.On
        Extrusion { width: 0.110; bevel: 0.002; outline: [-0.05,-0.060, -0.05,0.050, 0.078,0.050, 0.078,-0.030, 0.038,-0.060] }
        Milled { // round the barrel; in the groove on top lies the spring: let go, the bolt slides off over it
            thickness: 0.014; corners: 0.014; bevel: 0.005; round: 0.008
            section: [0.056,-0.065, 0.065,-0.055, 0.065,-0.014, 0.057,-0.008, 0.057,0.024, 0.065,0.030, 0.065,0.070, 0.052,0.085, 0.020,0.085]
            outline: [-0.56,0.085, 0.08,0.085, 0.08,-0.030, 0.04,-0.065, -0.36,-0.065, -0.40,-0.040, -0.53,-0.040, -0.56,-0.010]
        }
        Block { material: "blued"; width: 0.08; bevel: 0.012; round: 0.015; corners: [-0.50,0.08, -0.40,0.15] } // cocking knob
        Block { material: "blued"; width: 0.084; bevel: 0.002; corners: [-0.49,0.148, -0.48,0.154]; count: 4; step: "0.02,0,0" }
        TopExtractor { id: extractor; pivot: "0.04,0,0.03"; face: -0.05 }
    }
    SpringPart { // the spring on its rod, behind and above the bolt
        id: recoil
        mass: 0.04
        fittedAt: "0.36,0,0.068"; drawnTo: "0.36,0,0.45"; letGo: Stretch.Home
        freeWhen: bolt.Off
        DrivenRod { // let go by its lock, it springs back out of the bolt's front end
            id: recoilRod; by: recoilLock.Free && recoil.On; at: "0,0,0.068"; slidesBy: "0.06,0,0"; from: -0.52; to: 0.33; radius: 0.006
            Rod { axis: 0.068; bevel: 0.002; from: -0.525; to: -0.505; radius: 0.012 }
        }
        Block { material: "steel"; width: 0.034; bevel: 0.004; corners: [0.355,0.052, 0.39,0.084] } // no wider than the bolt's groove
        TouchBox { position: "0.22,0,0.10"; size: "0.42,0.24,0.14" } // through the wall, once the bolt is out
        Block { visible: false; width: 0.034; corners: [-0.52,0.052, 0.39,0.084] } // what lies on the table
        Coil { follows: bolt; followsWhen: bolt.On; from: -0.05; to: 0.35; pressedTo: 0.30; axis: 0.068; radius: 0.012; wire: 0.005; turns: 34 }
    }

    SubmachineRounds {
        id: shots
        face: -0.05; muzzle: -1.14; muzzleSpeed: 300; flash: 0.6; box: "-1.3,-0.07,-1.6"
        risesEarly: true; reachesRoundsWhen: stock.Opened; ejectsAt: 0.17
    }

    Condition { id: unloaded; when: !feed.Chambered && bullet.Unfired }
    GameController {
        id: gun
        TakeApart {
            Step { brings: magazine.Off; still: unloaded }
            Step { name: "chamber checked"; reaches: bolt.FarBack; still: unloaded; through: stock }
            Step { brings: recoilLock.Free && bolt.Off; shows: [trigger, recoilLock, stockLock, stock, bolt]; through: [body, stock, bolt] }
            Step { brings: recoil.Off }
        }
        PutTogether {
            Step { brings: recoil.On }
            Step { brings: bolt.On && recoilLock.Held; still: unloaded; shows: [bolt, stockLock, stock, trigger, recoilLock]; through: [body, stock, bolt] }
            Step { brings: magazine.On && !stock.Half; still: unloaded && !bolt.FarBack; shows: [stockLock, stock, magazine] }
        }
        SeeThrough { level: 1; glass: [receiver, body]; edges: [stock, grip] }
        SeeThrough { level: 2; glass: [stock, grip]; edges: [magazine, barrel, hinge, bolt, safety] }
    }
}
