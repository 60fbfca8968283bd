import Armourer

// 762 mm from muzzle (x -1.67) to butt; the bore lies at z 0, the closed bolt's face at x -0.69. The magazine sticks out
// to the left, so the gun is seen from above its left side, and so that the magazine does not seem to lean.
ModelScene {
    cartridge: "9x19"
    RootDetail {
        id: receiver; material: "parkerised"
        position: "0,0.19,0.25"; homeAngles: "319,0,358"; endAngles: "75,0,180"
        // a tube with holes for port, handle and magazine
        Node {
            id: tube
            Lathe { profile: [-0.72,0.082, -0.80,0.082, -0.80,0.095, -0.72,0.095] }
            TubeWall { from: -0.73; to: -0.40; thickness: 0.014; radius: 0.09; first: 150; last: 30 }
            TubeWall { from: -0.73; to: -0.40; thickness: 0.014; radius: 0.09; first: -30; last: -150 }
            TubeWall { from: -0.40; to: 0.62; thickness: 0.014; radius: 0.09; first: 163; last: -163 } // open on the right for the handle
            Marking { angles: "90,0,0"; text: "STEN MK II"; x: -0.565; y: 0.125; z: 0; height: 0.03 }
        }
        // sights
        Extrusion { width: 0.06; bevel: 0.006; round: 0.01; outline: [0.50,0.08, 0.51,0.15, 0.55,0.155, 0.57,0.08] }
        Extrusion { width: 0.035; outline: [-0.795,0.085, -0.785,0.135, -0.765,0.135, -0.745,0.085] }
        // trigger housing, welded on below
        Extrusion { width: 0.12; bevel: 0.007; round: 0.03; outline: [-0.22,-0.06, 0.56,-0.06, 0.55,-0.185, -0.19,-0.19] }
        Strip { width: 0.085; thickness: 0.024; round: 0.12; path: [-0.06,-0.18, -0.04,-0.385, 0.34,-0.385, 0.40,-0.18] }
        Pin { x: -0.14; z: -0.13; radius: 0.012; length: 0.128; count: 2; step: "0.62,0,0" }
        Rod { from: -0.205; to: 0.555; axis: -0.069; middle: 0.059; radius: 0.009; bothSides: true } // its weld
        Marking { text: "R"; x: 0.105; z: -0.14; y: 0.0605; height: 0.030 } // the selector pushed in from here: single shots
        Marking { text: "A"; x: 0.105; z: -0.14; y: -0.0605; height: 0.030 } // pushed in from there: automatic
        Node { id: port; position: "-0.53,-0.10,0.0"; angles: "75,0,0" } // cases fly along its z axis, to the right

        FoldingPart { // the magazine's housing: turned down it closes both holes
            id: housing; material: "parkerised"
            lockedWhen: !housingLock.Free; snapsAt: 0.08; staysWhen: housing.openFraction > 0.08 // less, and a trembling finger did not free it
            position: "-0.56,0,0"; homeAngles: "0,0,0"; endAngles: "280,0,0"; fingerWay: "0,0,-0.2"; sounds: "soundToggle"
            Lathe { profile: [-0.735,0.098, -0.735,0.118, -0.395,0.118, -0.395,0.098] }
            Loft { angles: "90,0,0"; oval: [0.3]; widths: [0.172]; bevel: 0.006; top: [-0.462,-0.085, -0.462,-0.355]; bottom: [-0.703,-0.085, -0.703,-0.355] }
            // its weld, drop by drop
            component Bead: Lathe { middle: 0.088; bevel: 0.006; profile: [-0.706,0, -0.706,0.005, -0.692,0.014, -0.682,0.005, -0.682,0]; count: 20
                step: "0.0118,0,0" }
            Bead { axis: 0.086 }
            Bead { axis: -0.086 }
            // its mouth
            Loft { material: "engraved"; angles: "90,0,0"; oval: [0.2]; widths: [0.142]; bevel: 0; top: [-0.477,-0.34, -0.477,-0.3555]
                bottom: [-0.688,-0.34, -0.688,-0.3555] }
            Release { // the finger that presses it draws the magazine out
                id: magazineCatch; handsTo: magazine; handsWhen: !magazine.Off; lockedWhen: housingLock.Free; material: "parkerised"
                position: "-0.445,0.33,0"; slidesBy: "-0.02,0,0"
                Block { width: 0.06; middle: 0.33; bevel: 0.008; round: 0.015; corners: [-0.465,-0.05, -0.42,0.05] }
                TouchBox { position: "-0.425,0.33,0"; size: "0.1,0.12,0.14" }
            }
        }
        Release { // pulled out, the knob in front of the housing lets that turn, which then keeps it out
            id: housingLock; handsTo: housing
            lockedWhen: !magazine.Off || housing.openFraction > 0.03
            staysInWhen: housing.openFraction > 0.03; soundPressed: "latchLight"
            position: "-0.75,0.0,0.11"; slidesTo: "-0.78,0,0.11"
            Rod { material: "parkerised"; axis: 0.11; flutes: 12; from: -0.74; to: -0.78; radius: 0.026 }
            TouchBox { position: "-0.77,0,0.11"; size: "0.1,0.1,0.1" }
        }
        Spring { from: 0.207; to: 0.36; axis: -0.168; radius: 0.011; wire: 0.005; turns: 11; pressedBy: triggerBack } // brings the trigger back
        // raises the sear's nose
        Spring { position: "0.11,0,-0.13"; angles: "0,90,0"; from: 0; to: 0.05; radius: 0.011; wire: 0.004; turns: 6; pressedBy: searTail }
    }

    Magazine {
        id: magazine; material: "parkerised"; seatRadius: 0.25
        mass: 0.25
        fittedTo: housing
        fittedAt: "-0.56,0.40,0"; handAngles: "311,0,0"
        Stretch { to: "-0.56,0.72,0" }
        freeWhen: housing.openFraction < 0.03
        givesWay: 0.3; latches: magazineCatch; sounds: "steelMagazine"
        Block { width: 1.01; middle: 0.745; bevel: 0.004; round: 0.016; corners: [-0.675,-0.06, -0.49,0.06] }
        // its neck leads two columns into one, between lips
        Loft { angles: "90,0,0"; oval: [0.25, 0.15]; widths: [0.078, 0.084, 0.102, 0.12]; bevel: 0.002; top: [-0.49,-0.092, -0.49,-0.25]; bottom: [-0.675,-0.092, -0.675,-0.25] }
        component Lip: Sheet { from: -0.605; to: -0.494; thickness: 0.008; round: 0.02 }
        Lip { path: [0.13,0.033, 0.062,0.033, 0.041,0.022] }
        Lip { path: [0.13,-0.033, 0.062,-0.033, 0.041,-0.022] }
        // floor plate, folded over the flanges on which it slides
        Block { material: "parkerised"; width: 0.014; middle: 1.2555; round: 0.016; corners: [-0.684,-0.068, -0.481,0.068] }
        Block { material: "parkerised"; width: 0.034; middle: 1.243; round: 0.006; corners: [-0.684,0.060, -0.481,0.0685] }
        Block { material: "parkerised"; width: 0.034; middle: 1.243; round: 0.006; corners: [-0.684,-0.0685, -0.481,-0.060] }
        Pin { material: "engraved"; x: -0.582; z: 0; bevel: 0; radius: 0.0195; from: 1.25; to: 1.2630 } // through its hole the stud that holds it
        Pin { x: -0.582; z: 0; bevel: 0.006; radius: 0.0155; from: 1.25; to: 1.2660 }
        Pressed { angles: "90,0,0"; y: 0.061; line: [-0.617,-0.45, -0.617,-1.18]; width: 0.034; out: 0.006; count: 2; step: "0.07,0,0" } // ribs
        Pressed { angles: "270,0,0"; y: 0.061; line: [-0.617,0.45, -0.617,1.18]; width: 0.034; out: 0.006; count: 2; step: "0.07,0,0" }
        stack: RoundStack {
            id: rounds
            position: "-0.505,0.055,0"; angles: "90,0,0" // base of the top round
            capacity: 32; pitch: 0.0345; side: 0.013; room: 1.5
            follower: Piece { position: "-0.505,0.055,0"; angles: "90,0,0"
                Block { material: "steel"; width: 0.02; middle: 0.09; corners: [-0.66,-0.028, -0.505,0.028] } }
            coil: Component { MagazineCoil { from: -0.03; to: -0.14 } }
        }
    }

    OpenBolt {
        id: bolt; material: "steel"
        lockedWhen: bolt.On && cap.On && handle.Off
        mass: 0.6
        stroke: Way { from: "-0.35,0,0"; to: "0.11,0,0" }
        rate: 500; sprungWhen: driven; fires: feed; barrelFixedWhen: barrel.On && sleeve.On
        Condition { id: driven; when: spring.On && (cap.On || cap.Turned) }
        // the sear; turned up there, the handle holds it, too. Without its spring the bolt stays on it, unless a finger pushes it
        Catch { at: 0.04; when: !trigger.trips || (notch.Safe && !handle.Off) || !(driven || bolt.held) }
        Catch { at: 0.075; when: notch.Safe && !handle.Off }
        RearStop { at: 0.085; when: notch.Safe }
        RearStop { at: -0.342; when: pushIn.OnClosed }
        fittedAt: "0.11,0,0"; Stretch { to: "1.05,0,0" }
        freeWhen: spring.Off && handle.Off; handsTo: spring; handsWhen: handle.Off && !spring.Off && bolt.back > 0.99
        Lathe { profile: [-0.69,0.028, -0.69,0.055, -0.40,0.055, -0.40,0.073, -0.25,0.073, -0.25,0.062, -0.20,0.062, -0.20,0.073, -0.12,0.073,
                -0.12,0.034] }
        TubeWall { from: -0.67; to: -0.39; radius: 0.064; thickness: 0.018; first: 42; last: 318 } // cut away for the magazine's lips
        Block { width: 0.03; middle: 0.065; corners: [-0.685,-0.03, -0.56,0.03] } // pushes the round
        TopExtractor { id: extractor; pivot: "-0.55,0,0.04"; face: -0.69; swings: [0,4] }
        Node { id: springSeat; position: "-0.40,0,0" }
        TouchBox { position: "-0.25,0,0"; angles: "41,0,0"; size: "0.24,0.2,0.2" } // all round the tube, and not over the handle
    }
    // The cocking handle. Fingers take its end, pushIn: over the closed bolt a click pushes that in through the tube. Whatever draws the
    // handle draws the bolt, and at the rear turns it up into the safety notch. Without the cap it comes out there instead.
    DrawnPart {
        id: handle
        fittedTo: bolt
        tableAngles: "0,0,90"; mass: 0.04
        fittedAt: "-0.30,-0.06,0"; drawnTo: "-0.30,-0.45,0"; byItself: true
        lockedWhen: bolt.fliesBack; handsTo: bolt; handsWhen: handle.On && !(cap.Off && bolt.back > 0.4)
        fitsWhen: bolt.On && bolt.back > 0.4 && !cap.On
        Pin { material: "parkerised"; x: -0.30; z: 0; radius: 0.022; from: -0.10; to: 0.05 }
        Toggle {
            id: notch; drawnBy: bolt; handsTo: handle; fingerWay: "0,0,0.1"; soundToggle: "soundOn"
            Notch { name: "InSlot"; at: 0 }
            Notch { name: "Safe"; at: 1; when: handle.On && bolt.FarBack }
            position: "-0.30,0,0"; homeAngles: "0,0,0"; endAngles: "320,0,0"
            Pin { material: "parkerised"; x: -0.30; z: 0; profile: [-0.23,0, -0.23,0.026, -0.08,0.022, -0.08,0] }
            Toggle {
                id: pushIn; handsTo: handle; handsWhen: pushIn.fingerHasMoved || !bolt.Closed
                Notch { name: "Free"; at: 0 }
                Notch { name: "OnClosed"; at: 1; when: bolt.Closed && handle.On }
                TouchBox { position: "-0.30,-0.18,0.01"; size: "0.13,0.16,0.15" } // the whole handle
                position: "-0.30,-0.20,0"; slidesTo: "-0.30,-0.16,0"
                clicksAt: 1; soundToggle: "soundOn"
                Pin { material: "parkerised"; x: -0.30; z: 0; bevel: 0.01; profile: [-0.29,0, -0.29,0.03, -0.25,0.036, -0.22,0.036, -0.22,0] }
            }
        }
    }
    SlidingPart { // the recoil spring on its guide: only the cap keeps it pressed in the tube
        id: spring
        mass: 0.05
        fittedAt: "0.55,0,0"
        Stretch { to: "1.72,0,0"; letGo: Stretch.Onward; staysWhen: coilEnd.moved < 0.01; time: 0.4 // as far as the spring pushes it
            barred: cap.OnTube && capStop.moved }
        lockedWhen: !spring.Off && (!cap.Off || bolt.fliesBack)
        pushedOutWhen: !cap.On && !cap.Turned && !spring.held; pushedHomeWhen: cap.On || cap.Turned; givesWay: 0.02
        leavesWhen: cap.Off; fitsWhen: bolt.On; closesWhen: bolt.On
        soundHome: "springIn"; soundOut: "springOut"
        Lathe { material: "steel"; profile: [0.58,0, 0.58,0.06, 0.55,0.06, 0.55,0.012, 0.30,0.012, 0.30,0] }
        Driven { id: coilEnd; follows: springSeat; position: "-0.60,0,0"; slidesTo: "0.40,0,0" }
        Spring { from: -0.60; to: 0.54; radius: 0.024; wire: 0.009; turns: 36; pressedBy: coilEnd }
    }
    SlidingPart { // pressed in and turned it comes off; the stock's plate hooks over it
        id: cap
        mass: 0.06
        fittedAt: "0.61,0,0"; handAngles: "60,0,0"; seatRadius: 0.35
        Stretch { name: "Turned"; to: "0.60,0,0"; turnsTo: "60,0,0"; byItself: true }
        Stretch { name: "OnTube"; to: "1.15,0,0"; letGo: Stretch.Onward } // the spring follows it
        Stretch { name: "Behind"; to: "1.30,0,0.2"; fingerWay: "0.5,0,0"; letGo: Stretch.Onward } // out of the way of spring and bolt
        Driven { id: capStop; by: cap.out; led: [0,1, 1,0.53] } // what it bars of the spring's way
        lockedWhen: !cap.Off && (bolt.fliesBack || stock.Sliding || stock2.Sliding || stock3.Sliding)
        leavesWhen: stock.Off && stock2.Off && stock3.Off; fitsWhen: !spring.Off
        soundUnlock: "soundUnlock"; soundHome: "soundScrewIn"
        // the stock presses it in
        Piece { id: capBoss; position: "0.66,0,0"; slidesTo: "0.64,0,0"; Lathe { material: "steel"; profile: [0.64,0.03, 0.67,0.03, 0.675,0.02, 0.675,0] } }
        Lathe { material: "parkerised"; profile: [0.62,0, 0.62,0.062, 0.56,0.062, 0.56,0.074, 0.59,0.074, 0.59,0.092, 0.635,0.092, 0.635,0.055, 0.665,0.05, 0.665,0] }
    }

    // Three stocks hook on the same cap: the skeleton comes with the gun, the others lie beside it when firing.
    component Stock: SlidingPart {
        fittedAt: "0.66,0,0"
        Stretch { to: "0.66,0,-0.28" }
        covers: true; latches: capBoss
        Block { material: "parkerised"; width: 0.14; bevel: 0.003; round: 0.03; corners: [0.64,-0.20, 0.662,0.07] }
    }
    component Hook: Release { // fitted, a stock comes off only by the cap
        TouchBox { position: "0.75,0,-0.03"; size: "0.41,0.2,0.26" }
    }

    Stock {
        id: stock
        leavesWhen: stock.heldThroughOther && !bolt.fliesBack
        Hook { id: hook; handsTo: stock }
        mass: 0.4
        fitsWhen: cap.On && stock2.Off && stock3.Off
        // a loop of tube, welded to its plate
        Strip { material: "parkerised"; width: 0.084; thickness: 0.084; round: 0.23
            path: [0.655,-0.018, 2.070,-0.058, 2.083,-0.675, 1.55,-0.375, 0.655,-0.150] }
        Lathe { material: "parkerised"; axis: -0.018; bevel: 0.010; profile: [0.66,0.038, 0.66,0.052, 0.686,0.048, 0.686,0.038] } // welds, as the torch left them
        Lathe { material: "parkerised"; axis: -0.152; bevel: 0.010; profile: [0.66,0.038, 0.66,0.052, 0.686,0.048, 0.686,0.038] }
    }
    Stock {
        id: stock2
        leavesWhen: stock2.heldThroughOther && !bolt.fliesBack
        Hook { id: hook2; handsTo: stock2 }
        accessory: true
        mass: 0.4
        fitsWhen: cap.On && stock.Off && stock3.Off
        // one tube with a plate
        Strip { material: "parkerised"; width: 0.085; thickness: 0.085; round: 0.08; path: [0.67,-0.03, 2.06,-0.32] }
        Loft { material: "parkerised"; oval: [0.9]; widths: [0.11]; top: [2.05,-0.08, 2.11,-0.09]; bottom: [2.05,-0.60, 2.11,-0.61] }
        Strip { material: "parkerised"; width: 0.05; thickness: 0.04; round: 0.05; path: [0.86,-0.10, 0.92,-0.34, 1.02,-0.34, 1.03,-0.13] }
    }
    Stock {
        id: stock3
        leavesWhen: stock3.heldThroughOther && !bolt.fliesBack
        Hook { id: hook3; handsTo: stock3 }
        accessory: true
        mass: 0.5
        fitsWhen: cap.On && stock.Off && stock2.Off
        Loft {
            material: "wood"; oval: [0.8, 0.85, 0.8]; widths: [0.14, 0.16, 0.17]
            top: [0.66,0.03, 0.80,-0.03, 1.0,-0.05, 2.08,-0.12]; bottom: [0.66,-0.13, 0.78,-0.28, 0.86,-0.30, 1.02,-0.22, 2.08,-0.62]
        }
        Loft { material: "parkerised"; oval: [0.8]; widths: [0.175]; top: [2.075,-0.115, 2.11,-0.12]; bottom: [2.075,-0.62, 2.11,-0.62] }
    }

    DrawnPart {
        id: barrel
        mass: 0.4
        fittedAt: "-1.1,0,0"; drawnTo: "-1.30,0,0"
        leavesWhen: sleeve.Off; lockedWhen: !sleeve.Off; pushedHomeWhen: !sleeve.Off; givesWay: 0.077; pushedOutWhen: bolt.hitsBarrel && !feed.Empty
        Lathe { material: "nitrided"; bevel: 0.003; profile: [-0.695,0.021, -0.695,0.075, -0.82,0.075, -0.83,0.055, -1.67,0.05, -1.67,0.023] }
        Lathe { material: "engraved"; bevel: 0; profile: [-1.66,0.024, -1.66,0] }
    }
    SlidingPart { // screwed onto the tube it holds the barrel
        id: sleeve; material: "engraved"
        mass: 0.25
        fittedAt: "-1.05,0,0"
        Stretch { name: "Turning"; to: "-1.12,0,0"; turnsTo: "340,0,0"; byItself: true; time: 0.4 }
        Stretch { to: "-1.85,0,0"; jumpsTo: 0.12 }
        fitsWhen: !barrel.Off
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"
        Lathe { material: "parkerised"; checkered: true; profile: [-0.802,0.078, -0.802,0.108, -0.92,0.108, -0.92,0.09] }
        Loft { // drilled in rows; in its holes the barrel shows
            id: drilled; material: "parkerised"; angles: "45,0,0"; oval: [1]; widths: [0.188]; bevel: 0.003
            top: [-1.33,0.094, -0.91,0.094]; bottom: [-1.33,-0.094, -0.91,-0.094]
            function hole(x, z) { return [].concat(...Array.from({length: 16}, (_, i) => [x + 0.025 * Math.cos(i * Math.PI / 8),
                    z + (z ? 0.018 : 0.025) * Math.sin(i * Math.PI / 8)])) }
            holes: [0, 1, 2, 3].map(i => hole(-1.255 + 0.085 * i, 0.064)).concat([0, 1, 2].map(i => hole(-1.2125 + 0.085 * i, 0)),
                [0, 1, 2, 3].map(i => hole(-1.255 + 0.085 * i, -0.064)))
        }
        Node { // the dark beside it
            id: holes
            Block { angles: "45,0,0"; width: 0.004; bevel: 0; corners: [-1.32,-0.088, -0.92,0.088] }
            Lathe { bevel: 0; profile: [-1.331,0, -1.331,0.053, -1.32,0.053] } // the dark in the muzzle
        }
    }

    Toggle { // a button through the housing: one shot a pull, or all
        id: selector; atTouch: true
        position: "0.05,0,-0.14"; slidesFrom: "0.05,0.02,-0.14"; slidesTo: "0.05,-0.02,-0.14"
        Notch { name: "Auto"; at: 0 }
        Notch { name: "Single"; at: 1 }
        Pin { material: "parkerised"; x: 0.05; z: -0.14; radius: 0.026; length: 0.23 }
    }
    BentTrigger {
        id: trigger
        disconnectsWhen: selector.Single && !bolt.FarBack // one shot a pull: the passing bolt parts it from the sear
        x: 0.16; z: -0.12; tip: -0.345; width: 0.04; material: "parkerised"
        Node { id: triggerBack; position: "0.207,0,-0.168" }
    }
    Driven { // a rod from the trigger to the sear's tail
        id: disconnector
        by: trigger.pulled
        position: "0.17,0,-0.15"; slidesTo: "0.20,0,-0.15"
        // single shots push it off that
        DrivenPlate { by: selector.Single && trigger.pulled > 0.9; at: "0.17,0.03,-0.15"; swings: [0,10]
            outline: [0.155,-0.165, 0.155,-0.142, 0.24,-0.136, 0.25,-0.118, 0.27,-0.118, 0.27,-0.155] }
    }
    DrivenPlate {
        id: sear; by: trigger.onSear || (bolt.Midway && bolt.back > 0.25); at: "0.20,0,-0.11"; swings: [30,20]
        width: 0.05; bevel: 0.004; round: 0; outline: [-0.07,-0.12, -0.07,-0.066, -0.04,-0.066, -0.02,-0.10, 0.22,-0.10, 0.22,-0.13, 0.0,-0.13]
        Node { id: searTail; position: "0.11,0,-0.13" }
    }

    Cases {}
    Shot { sound: "shotSubmachineGun"; flash: 0.7; from: "-0.86,0,0"; muzzle: "-1.68,0,0" }
    Feed {
        id: feed; recoilDriven: true; face: "-0.69,0,0"
        risesEarly: true
        ramp: "-0.57,0.045,0"; ejectsAt: -0.42; rampAngle: "0,0,9"; muzzleSpeed: 400
        fallsOutWhen: barrel.Off
    }
    AmmoBox { position: "0.3,-0.07,-1.3" }

    GameController {
        assembledWhen: !stock.Off || !stock2.Off || !stock3.Off
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: !bolt.FarBack }
            Step { name: "chamber checked"; reaches: bolt.FarBack }
            Step { name: "spring out"; brings: stock.Off && cap.Off && spring.Off; through: tube }
            Step { brings: handle.Off && bolt.Off }
            Step { brings: sleeve.Off && barrel.Off }
        }
        PutTogether {
            still: !feed.Chambered
            Step { brings: barrel.On && sleeve.On }
            Step { brings: bolt.On && handle.On }
            Step { name: "spring in"; brings: spring.On && cap.On && stock.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; edges: [receiver, tube] }
        SeeThrough { level: 2; glass: [sleeve, holes, barrel, housing, bolt]; edges: magazine }
    }
}
