import Armourer

// 757 mm from muzzle (x -1.62) to the drawn out stock. The bore lies at z 0, the closed bolt's face at x -0.60. The bolt
// runs on two rods; with the barrel off, all that comes out of the tube's front in one piece.
ModelScene {
    cartridge: "45 ACP"
    RootDetail {
        id: receiver; material: "parkerised"
        showsRightSide: true // there are crank and port
        centredAt: 0.3 // leaves room in the picture for the butt
        Node { // two halves, welded together along the middle
            id: tube
            Lathe { profile: [-0.80,0.10, -0.80,0.118, -0.58,0.118, -0.58,0.10] }
            TubeWall { from: -0.585; to: -0.20; thickness: 0.018; radius: 0.109; first: 130; last: -186 } // open for port and cover
            Lathe { profile: [-0.205,0.10, -0.205,0.118, 0.60,0.118, 0.635,0.114, 0.662,0.102, 0.68,0.082, 0.69,0.05, 0.692,0] }
            // the seam
            Extrusion { width: 0.012; bevel: 0.003
                outline: [-0.79,-0.122, -0.79,0.122, 0.61,0.122, 0.66,0.105, 0.692,0.06, 0.692,-0.06, 0.66,-0.105, 0.61,-0.122]
                holes: [-0.78,-0.11, -0.78,0.11, 0.60,0.11, 0.60,-0.11] }
            Lathe { bevel: 0.005; profile: [-0.165,0.11, -0.165,0.1225, -0.19,0.1225, -0.19,0.11] } // a pressed ridge
            Lathe { bevel: 0.008; profile: [0.555,0.11, 0.555,0.123, 0.585,0.123, 0.585,0.11] } // another ridge, where the halves close behind
            // the channel along which the stock slides
            Pressed { y: 0.108; bothSides: true; line: [-0.130,-0.058, 0.520,-0.058]; width: 0.066; out: -0.010 }
            // the barrel's bushing is spot-welded in
            Pressed { y: 0.110; bothSides: true; line: [-0.745,0.052]; width: 0.018; out: -0.003; soft: 0.005; count: 3; step: "0,0,-0.052" }
            Pressed { y: 0.110; bothSides: true; line: [0.618,0.050]; width: 0.016; out: -0.003; soft: 0.005; count: 3; step: "0,0,-0.050" }
        }
        Marking { text: "GUIDE LAMP"; x: 0.08; z: 0.045; y: -0.1195; height: 0.026 }
        Marking { text: "M3  CAL .45"; x: 0.38; z: 0.045; y: -0.1195; height: 0.026 }
        // sights
        Block { width: 0.070; bevel: 0.003; corners: [-0.775,0.108, -0.645,0.124] }
        Extrusion { width: 0.018; bevel: 0.003; outline: [-0.752,0.12, -0.722,0.192, -0.698,0.192, -0.685,0.12] }
        Strip { width: 0.075; thickness: 0.012; round: 0.012; path: [0.455,0.120, 0.560,0.122, 0.572,0.205] } // a bent tab with a hole to look through
        // well of the magazine
        Loft { oval: [0.28]; widths: [0.172]; bevel: 0.004; top: [-0.385,-0.06, -0.385,-0.335]; bottom: [-0.612,-0.06, -0.612,-0.335] }
        Loft { oval: [0.28]; widths: [0.186]; bevel: 0.008; top: [-0.377,-0.318, -0.377,-0.342]; bottom: [-0.620,-0.318, -0.620,-0.342] } // its rolled rim
        Pressed { y: 0.086; bothSides: true; line: [-0.562,-0.15, -0.562,-0.28]; width: 0.022; out: -0.004; soft: 0.009; count: 2; step: "0.125,0,0" }
        // straps in which the stock slides
        Sheet { bothSides: true; from: 0.490; to: 0.560; thickness: 0.012; round: 0.022
            path: [0.108,0.012, 0.116,-0.020, 0.162,-0.028, 0.162,-0.092, 0.110,-0.100, 0.080,-0.106]; count: 2; step: "-0.47,0,0" }
        // grip
        Loft { oval: [0.4, 0.55, 0.55]; widths: [0.15, 0.125, 0.13]; round: 0.25
            top: [0.60,-0.075, 0.525,-0.105, 0.478,-0.16, 0.467,-0.25, 0.495,-0.42, 0.533,-0.62]
            bottom: [0.24,-0.075, 0.272,-0.12, 0.287,-0.20, 0.30,-0.32, 0.322,-0.46, 0.343,-0.62] }
        // its seam
        Extrusion { width: 0.014; bevel: 0.004; round: 0.02
            outline: [0.60,-0.082, 0.532,-0.110, 0.485,-0.165, 0.474,-0.25, 0.502,-0.42, 0.538,-0.615,
                0.336,-0.615, 0.315,-0.46, 0.293,-0.32, 0.28,-0.20, 0.265,-0.12, 0.24,-0.082] }
        Block { material: "engraved"; width: 0.098; bevel: 0.002; round: 0.03; corners: [0.358,-0.6215, 0.518,-0.610] } // open below
        Pin { material: "nitrided"; angles: "-90,0,0"; x: 0.438; z: 0; bevel: 0.006; radius: 0.036; from: 0.60; to: 0.626 } // the oiler's cap
        Node { id: port; position: "-0.42,-0.11,0.03"; angles: "60,0,0" } // cases fly along its z axis, to the right

        MagazineCatchPlate { id: magazineCatch; material: "parkerised"; at: "-0.52,0.10,-0.24"; slidesBy: "0,-0.015,0"; width: 0.025; round: 0.015
            corners: [-0.54,-0.28, -0.465,-0.20] }
        FoldingPart { // shut, its lug holds the bolt, forward or on the sear: it is the safety
            id: cover; material: "parkerised"
            startsOpen: true; liftsTo: 0.47; snapsAt: 0.1 // it latches only when pressed shut, else it falls open
            // only at either end does its lug find its place in the bolt, and the crank pushes it out as it is turned
            opensWhen: !bolt.On || (bolt.Midway && bolt.back > 0.05) || (lower.On && crank.out > 0.1)
            lockedWhen: bolt.fliesBack && cover.foldedFraction > 0.55 // the case knocks it out of the hand
            position: "-0.39,-0.05,0.112"; homeAngles: "179,0,0"; endAngles: "10,0,0"
            soundClose: "coverOn"
            Rod { middle: -0.05; axis: 0.117; from: -0.62; to: -0.17; radius: 0.009 } // its hinge
            Rod { middle: -0.05; axis: 0.117; from: -0.60; to: -0.54; radius: 0.018; count: 3; step: "0.175,0,0" } // the hinge is rolled round a pin
            Node { // it leans back, its inside turned up
                position: "0,-0.05,0.117"; angles: "-28,0,0"
                // thin, and bent to the tube on which it lies when shut
                Sheet { from: -0.60; to: -0.19; thickness: 0.01; round: 0.12; path: [0.001,-0.003, 0.045,0.071, 0.001,0.145] }
                Sheet { from: -0.44; to: -0.35; thickness: 0.01; round: 0.01; path: [0.001,0.139, -0.002,0.149, 0.008,0.163] } // its lip, for a finger
                // ribs keep its ends in shape
                Sheet { from: -0.590; to: -0.574; thickness: 0.018; round: 0.12; path: [0.001,0.001, 0.044,0.071, 0.001,0.141]; count: 2; step: "0.374,0,0" }
                Block { width: 0.014; middle: 0.020; bevel: 0.004; round: 0.012; corners: [-0.345,0.041, -0.225,0.095] } // the lug, on a plate with two rivets
                Pin { x: -0.330; z: 0.068; bevel: 0.003; radius: 0.008; from: 0.007; to: 0.03; count: 2; step: "0.090,0,0" }
                Block { material: "steel"; width: 0.035; middle: 0.003; bevel: 0.004; corners: [-0.31,0.048, -0.26,0.088] }
            }
        }
        // trigger and sear turn between two cheeks, which the trigger housing hides
        Extrusion { width: 0.012; middle: 0.038; bothSides: true; bevel: 0.003; round: 0.02
            outline: [-0.02,-0.10, -0.02,-0.135, 0.06,-0.178, 0.14,-0.178, 0.17,-0.10] }
        BentTrigger {
            id: trigger; disconnectsWhen: cover.Folded
            pushedFraction: 0.33; pushedBack: bolt.Midway // by its sear, on which the bolt runs
            x: 0.1; z: -0.14; tip: -0.345; material: "nitrided"
            Node { id: triggerBack; position: "0.147,0,-0.172" }
        }
        Spring { from: 0.147; to: 0.285; axis: -0.172; radius: 0.010; wire: 0.004; turns: 9; pressedBy: triggerBack } // brings the trigger back
        DrivenPlate {
            id: sear; by: trigger.onSear || (bolt.Midway && bolt.back > 0.04); at: "0.10,0,-0.15"; swings: [30,20]
            width: 0.05; bevel: 0.004; round: 0; outline: [-0.16,-0.13, -0.16,-0.085, -0.13,-0.085, -0.10,-0.13, 0.12,-0.14, 0.12,-0.165, -0.08,-0.16]
        }
        Release {
            id: stockLock; handsTo: stock; soundPressed: "soundPush"; staysInWhen: stock.Free || stock.Leaving || (stock.Extended && stock.out < 0.98)
            lockedWhen: stock.Off
            position: "0.40,-0.10,-0.13"; slidesTo: "0.40,-0.08,-0.13"
            Pin { material: "parkerised"; x: 0.40; z: -0.13; radius: 0.023; from: -0.092; to: -0.05 }
            TouchBox { position: "0.40,0,-0.13"; size: "0.1,0.28,0.1" } // from either side
        }
    }

    SlidingPart { // a bent wire: it slides along the tube, locks out and comes off to the rear
        id: stock; material: "parkerised"
        starts: "Extended"
        lockedWhen: !stock.held && (stock.On || (stock.Extended && stock.out > 0.98)) // only its button frees it
        tableAngles: "270,0,0"; mass: 0.25
        fittedAt: "1.0,0,-0.08"; seatRadius: 0.3
        Stretch { name: "Extended"; to: "1.85,0,-0.08"; letGo: Stretch.OuterEnd; staysWhen: stock.out < 0.975; clicksWhen: true; returnsWhen: stock.out < 0.98 || stockLock.pressed }
        Stretch { name: "Leaving"; to: "2.1,0,-0.08"; when: stock.held }
        Stretch { name: "Free"; to: "2.15,0,-0.08"; letGo: Stretch.Onward } // of its straps
        soundHome: "soundToggle"
        component Wire: Loft { oval: [1]; widths: [0.04]; round: 0.1; top: [-0.25,-0.04, 1.32,-0.04, 1.38,-0.457]
            bottom: [-0.25,-0.08, 1.285,-0.08, 1.34,-0.463] }
        Wire { position: "0,0.135,0" }
        Wire { position: "0,-0.135,0" }
        Pin { x: 1.36; z: -0.46; radius: 0.02; length: 0.31 }
        TouchBox { position: "0.53,0,-0.06"; size: "1.5,0.23,0.04" } // between the wires
    }

    BoxMagazine {
        id: magazine
        mass: 0.35
        lips: "-0.415,0,-0.09"; capacity: 30; pitch: 0.0318; side: 0.026; room: 1.5
        fittedAt: "-0.515,0,-0.35"
        Stretch { to: "-0.515,0,-0.66" }
        closesWhen: !bolt.Leaving
        MagazineBox { material: "parkerised"; wide: 0.135; ribs: [0.28, 0.72]; rib: 0.030; plain: 0.27; back: [-0.405,-0.10, -0.405,-1.15]
            front: [-0.590,-0.10, -0.590,-1.15] }
        // through the floor plate's hole the stud that holds it
        Pin { material: "engraved"; angles: "-90,0,0"; x: -0.4975; z: 0; bevel: 0; radius: 0.026; from: 1.17; to: 1.181 }
        Pin { angles: "-90,0,0"; x: -0.4975; z: 0; radius: 0.02; from: 1.17; to: 1.184 }
    }

    SlidingPart {
        id: barrel; material: "nitrided"
        mass: 0.5
        fittedAt: "-1.0,0,0"
        Stretch { name: "Turning"; to: "-1.08,0,0"; turnsTo: "320,0,0"; byItself: true; time: 0.6 }
        Stretch { to: "-1.40,0,0"; letGo: Stretch.Onward }
        lockedWhen: !barrel.Off && bolt.fliesBack; fitsWhen: !bolt.Between
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"
        Lathe { profile: [-0.605,0.03, -0.605,0.07, -0.80,0.07, -0.80,0.03] }
        Node {
            id: collar
            Lathe { flutes: 20; profile: [-0.802,0.06, -0.802,0.118, -0.86,0.118, -0.87,0.10, -0.89,0.058, -0.89,0.05] }
        }
        Lathe { profile: [-0.88,0.03, -0.88,0.047, -1.61,0.043, -1.62,0.04, -1.62,0.029, -1.50,0.029, -1.50,0] }
    }

    DrawnPart { // trigger housing and crank; the trigger guard, hooked into the grip, holds it. The trigger itself stays on the receiver
        id: lower
        mass: 0.3
        fittedAt: "-0.05,0,-0.12"; drawnTo: "-0.05,0,-0.35"
        freeWhen: guard.Open; leavesWhen: crank.out < 0.02; closesWhen: !bolt.Leaving
        soundHome: "coverOn"
        Loft { material: "parkerised"; oval: [0.4]; widths: [0.13, 0.145, 0.145]; round: 0.03; top: [-0.373,-0.10, 0.265,-0.10]
            bottom: [-0.373,-0.15, -0.33,-0.185, 0.265,-0.185] }
        Block { material: "parkerised"; width: 0.096; bevel: 0.006; round: 0.012; corners: [-0.350,-0.202, -0.285,-0.165] } // here the guard is hinged
        Block { visible: false; width: 0.01; middle: 0.068; corners: [-0.37,-0.52, 0.265,-0.10] } // on the table it lies on this side
        // the boss on which the crank turns
        Pin { material: "parkerised"; x: -0.12; z: -0.142; bevel: 0.008; profile: [-0.124,0, -0.124,0.046, -0.060,0.052, -0.060,0] }
        Toggle {
            id: guard
            apart: "Open"; handsTo: lower; handsWhen: !lower.On
            position: "-0.32,0,-0.19"
            Notch { name: "Closed"; at: 75 }
            Notch { name: "Open"; at: 100 }
            // spring steel
            Strip { material: "nitrided"; width: 0.080; thickness: 0.021; round: 0.09; path: [-0.30,-0.189, -0.10,-0.20, -0.05,-0.37, 0.22,-0.37, 0.31,-0.30] }
            Pin { angles: "-90,0,0"; x: -0.255; z: 0; radius: 0.014; from: 0.18; to: 0.202 }
        }
        CockingHandle { // turned back it draws the bolt by a pawl
            id: crank; material: "parkerised"
            handsTo: lower; handsWhen: !lower.On; blockedWhen: cover.Folded && !bolt.FarBack; blockedFraction: 0.05
            fittedTo: lower; fittedAt: "-0.12,-0.12,-0.14"; allAngles: "0,40,0"; captive: true; sprung: true
            Stretch { name: "Drawn"; turnsTo: "0,170,0" }
            Node { id: pawl; position: "-0.35,-0.05,0.06" }
            Pin { x: -0.12; z: -0.14; radius: 0.036; from: -0.15; to: -0.06 }
            // the lever that pushes the bolt back
            Extrusion { material: "steel"; width: 0.05; middle: -0.02; bevel: 0.006; round: 0.01
                outline: [-0.10,-0.165, -0.095,-0.125, -0.165,-0.075, -0.195,-0.085, -0.155,-0.155] }
            Extrusion { width: 0.025; middle: -0.14; bevel: 0.008; round: 0.03; outline: [-0.095,-0.165, -0.10,-0.115, -0.31,-0.055, -0.325,-0.09] }
            Pin { x: -0.30; z: -0.075; bevel: 0.01; profile: [-0.25,0, -0.25,0.024, -0.20,0.026, -0.15,0.02, -0.14,0] }
        }
    }

    OpenBolt { // with its rods and springs
        id: bolt; material: "steel"
        lockedWhen: bolt.On && !lower.Off
        mass: 0.9
        handle: crank; stroke: Way { from: "-0.35,0,0"; to: "0.20,0,0" }
        rate: 450; sprungWhen: !barrel.Off || bolt.Open; fires: shots.feed; barrelFixedWhen: barrel.On
        Catch { at: 0.13; when: !trigger.connected || trigger.pulled < 0.74 } // the sear
        FrontStop { on: pawl; when: crank.held && crank.out > 0.02 && lower.On }
        RearStop { at: -0.33; when: cover.Folded }
        fittedAt: "-0.35,0,0"; Stretch { to: "-1.7,0,0" } Stretch { to: "-2.0,0,0"; letGo: Stretch.Onward } // the rods are as good as out
        freeWhen: barrel.Off && lower.Off && !magazine.On
        Lathe { profile: [-0.60,0.036, -0.60,0.078, -0.14,0.078, -0.14,0.092, -0.10,0.092, -0.10,0.0] }
        TubeWall { from: -0.58; to: -0.13; radius: 0.084; first: -62; last: 202 } // flat below, over the magazine
        Block { width: 0.05; corners: [-0.595,-0.094, -0.45,-0.03] } // pushes the round
        TouchBox { position: "-0.77,0,0"; size: "0.34,0.14,0.14" } // with the barrel off, fingers take it in front
        Block { material: "blued"; width: 0.02; middle: -0.085; bevel: 0.004; corners: [-0.33,-0.02, -0.24,0.03] } // where the cover's lug grips
        TopExtractor { id: extractor; pivot: "-0.45,0,0.05"; face: -0.60; swings: [0,4] }
        DrivenRod { // rods and rear plate stand still while it runs
            id: recoil; follows: receiver; followsWhen: bolt.On; at: "0.64,0,0"; slidesBy: "-0.59,0,0"; from: 0.62; to: 0.645; radius: 0.09
            Rod { middle: 0.05; bothSides: true; from: -0.55; to: 0.64; radius: 0.014 }
        }
        Spring { from: 0.62; to: -0.10; middle: 0.05; radius: 0.024; wire: 0.009; turns: 26; pressedBy: recoil }
        Spring { from: 0.62; to: -0.10; middle: -0.05; radius: 0.024; wire: 0.009; turns: 26; pressedBy: recoil }
    }

    SubmachineRounds {
        id: shots
        face: -0.60; muzzle: -1.62; muzzleSpeed: 275; box: "1.5,-0.07,-1.55"
        risesEarly: true; reachesRoundsWhen: lower.On; feed.fallsOutWhen: barrel.Off && bolt.Leaving; ejectAngle: "0,0,340"; ejectsAt: -0.28
    }

    GameController {
        TakeApart {
            still: !feed.Chambered
            Step { brings: magazine.Off; still: bullet.Unfired }
            Step { name: "chamber checked"; reaches: bolt.FarBack; still: bullet.Unfired; shows: crank }
            Step { brings: stock.Off; ignores: guard; shows: [stockLock, stock] }
            Step { brings: guard.Open && lower.Off }
            Step { brings: barrel.Off && bolt.Off; shows: [trigger, barrel, bolt] }
        }
        PutTogether {
            still: !feed.Chambered
            Step { brings: bolt.On && barrel.On }
            Step { brings: lower.On && guard.Closed }
            Step { brings: !(stock.Off || stock.Free) }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, tube]; edges: [barrel, lower] }
        SeeThrough { level: 2; glass: [barrel, lower]; edges: [magazine, bolt, collar] }
    }
}
