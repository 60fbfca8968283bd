import Armourer

// 943 mm from the muzzle brake (x -2.455) to the butt plate; the bore lies at z 0.02, the breech at x -0.1. Barrel and action are one
// unit, which recoils in the polymer body on the tube below the barrel.
ModelScene {
    cartridge: "5.45x39"; material: "nitrided"
    RootDetail {
        id: receiver; material: "polymer"
        showsRightSide: true // there are handle and ejection port
        Node {
            id: body
            Milled { // two walls, over a ledge a little closer
                thickness: 0.022; corners: 0.02; round: 0.008; bevel: 0.005; section: [0.082,-0.14, 0.108,-0.092, 0.108,0.004, 0.095,0.030, 0.095,0.5]
                outline: [-0.28,-0.14, -0.28,0.07, 0.95,0.075, 1.06,0.06, 1.09,0.02, 1.09,-0.14]
                cuts: [1.09,0.092,0, 1.09,0.092,0.1, 1.02,0.103,0]
            }
            Block { width: 0.18; bevel: 0.006; round: 0.02; corners: [0.0,-0.125, 0.37,-0.02] }
            // a stouter box round the magazine
            Pressed { y: 0.105; bothSides: true; outline: [-0.035,-0.15, -0.035,-0.060, -0.005,-0.030, 0.365,-0.030, 0.395,-0.060, 0.395,-0.15]; round: 0.012
                out: 0.022; soft: 0.012 }
            // a stouter box round the trigger
            Pressed { y: 0.106; bothSides: true; outline: [0.435,-0.118, 0.435,-0.030, 0.90,-0.030, 0.960,-0.072, 0.960,-0.118]; round: 0.008; out: 0.012
                soft: 0.008 }
            Pressed { y: 0.108; bothSides: true; line: [0.62,0.0]; width: 0.046; out: -0.006; soft: 0.003; count: 2; step: "0.30,0,0" }
            // hold its steel insert, in their bores
            Pin { material: "parkerised"; x: 0.62; z: 0.0; bevel: 0.003; radius: 0.017; length: 0.211; count: 2; step: "0.30,0,0" }
            Block { width: 0.15; bevel: 0.01; corners: [0.38,-0.14, 1.08,-0.115] }
            Block { width: 0.168; bevel: 0.004; corners: [-0.28,-0.141, -0.002,-0.130] } // closed below, as far as the magazine
            Extrusion { width: 0.15; bevel: 0.01; outline: [1.045,-0.14, 1.045,0.05, 1.09,0.03, 1.09,-0.14] }
        }
        Node {
            id: handguard
            // a trough, deep enough to hide barrel and gas tube between its walls
            Milled { // the walls flare to a ledge, and close again below it; the front leans
                thickness: 0.022; corners: 0.02; round: 0.008; bevel: 0.005
                section: [0.064,-0.172, 0.100,-0.125, 0.116,-0.092, 0.116,0.022, 0.098,0.052, 0.096,0.110, 0.084,0.150, 0.084,0.5]
                outline: [-0.27,0.150, -0.27,-0.140, -0.36,-0.168, -0.94,-0.168, -1.08,-0.148, -1.195,-0.140, -1.212,-0.105, -1.172,0.130, -1.15,0.150]
            }
            // its floor
            Extrusion { width: 0.12; bevel: 0.004
                outline: [-0.275,-0.115, -0.275,-0.138, -0.36,-0.165, -0.94,-0.165, -1.08,-0.145, -1.19,-0.137, -1.19,-0.115] }
            // grooves for the fingers
            Pressed { y: 0.114; bothSides: true; line: [-1.06,0.000, -0.36,0.000]; width: 0.026; out: -0.016; soft: 0.004; count: 3; step: "0,0,-0.041" }
        }
        ScrewHead { x: -1.125; z: -0.010; wall: 0.104; r: 0.016; drive: "cross" }
        ScrewHead { x: -1.125; z: -0.010; wall: -0.104; r: 0.016; drive: "cross" }
        Lathe { material: "nitrided"; axis: -0.066; profile: [-1.04,0.042, -1.90,0.042, -1.92,0.034, -1.92,0] } // on which the barrel slides
        Node { // carries the spring that sends the unit forward again
            Rod { material: "steel"; axis: -0.085; from: -0.34; to: -1.05; radius: 0.013 }
        }
        Spring { from: -0.875; to: -0.35; axis: -0.085; radius: 0.025; wire: 0.009; turns: 17; pressedBy: recoilSeat }
        DrivenRod { id: recoilSeat; by: firingUnit.recoiled; at: "-0.875,0,-0.085"; slidesBy: "0.22,0,0"
            profile: [-0.885,0.014, -0.885,0.031, -0.870,0.031, -0.870,0.014] }
        Marking { text: "АН-94   5,45×39   0116"; x: 0.20; y: 0.1065; z: 0.015; height: 0.018 }
        // hinge of the stock
        Block { material: "nitrided"; width: 0.05; middle: -0.10; bevel: 0.010; round: 0.012; corners: [1.03,0.03, 1.15,0.055]; count: 2; step: "0,0,-0.165" }

        KalashnikovCatch { id: magazineCatch }
        // gives way to the cleaning rod's tail
        PieceRod { id: rodStop; at: "0.16,0,-0.095"; slidesBy: "-0.02,0,0"; material: "steel"; from: 0.14; to: 0.16; radius: 0.012 }
        DrivenStrip { // a spring, which lifts the front piece of the rod once the rear one no longer lies over it
            id: rodBed; by: rodRear.Off; at: "1.10,0.02,-0.07"; slidesBy: "0,0.015,0.025"
            material: "steel"; width: 0.02; thickness: 0.004; path: [0.72,-0.075, 0.80,-0.067, 1.0,-0.067, 1.06,-0.075]
        }
        Trigger {
            id: trigger; material: "nitrided"
            lockedWhen: !grip.On
            position: "0.60,0,-0.11"; swings: [187,160]; blockedFraction: 0.11
            blockedWhen: safety.Safe; pushedBack: firingUnit.recoiled; pushedFraction: 0.22 // the recoiling unit draws it along a little
            Extrusion { width: 0.045; round: 0.02
                outline: [0.52,-0.10, 0.65,-0.10, 0.65,-0.13, 0.642,-0.16, 0.632,-0.20, 0.61,-0.245, 0.572,-0.285, 0.543,-0.272, 0.57,-0.235, 0.58,-0.19,
                    0.568,-0.145, 0.52,-0.125] }
        }
        Toggle { // on the left, above the trigger: it slides the sear plate
            id: selector
            lockedWhen: !grip.On || trigger.held || firingUnit.Lifted || firingUnit.Off
            position: "0.62,0.105,-0.065"
            Notch { name: "Auto"; at: 60 }
            Notch { name: "Burst"; at: 40 }
            Notch { name: "Single"; at: 20 }
            soundToggle: "latchLight"
            Extrusion { width: 0.016; middle: 0.118; round: 0.012; outline: [0.64,-0.085, 0.645,-0.055, 0.61,-0.04, 0.50,-0.015, 0.49,-0.035, 0.60,-0.08] }
            Pin { x: 0.62; z: -0.065; radius: 0.022; from: 0.08; to: 0.13 }
            TouchBox { position: "0.56,0,-0.05"; size: "0.18,0.27,0.08" } // also through the wall, from the right
        }
        Driven { // the selector slides it, and the trigger turns it: so it meets the sear sooner, later or twice
            by: selector.notchesTurned; led: [0,0, 2,1]
            position: "0.62,0.05,-0.09"; slidesTo: "0.585,0.05,-0.09"
            DrivenPlate { id: searPlate; by: trigger.pulled; at: "0.62,0.05,-0.09"; swings: [20,12]; width: 0.014
                outline: [0.40,-0.10, 0.40,-0.055, 0.43,-0.05, 0.64,-0.08, 0.64,-0.10] }
        }
        DrivenPlate { // holds the cocked hammer by its nose, until that lifts its tail
            id: sear; by: trigger.pulled; led: [0.45,0, 0.62,1]; at: "0.4,0.032,-0.075"; swings: [30,16]
            width: 0.014; outline: [0.37,-0.09, 0.37,-0.065, 0.445,-0.045, 0.455,-0.005, 0.472,-0.005, 0.48,-0.05, 0.46,-0.07, 0.41,-0.09]
        }
        DrivenPlate { // the recoiling unit carries it back, and it comes between sear plate and sear, until the trigger is let go
            id: disconnector; by: firingUnit.recoiled > 0.6 || hammer.Disconnected; at: "0.5,-0.032,-0.085"; swings: [20,4]
            width: 0.012; outline: [0.43,-0.095, 0.43,-0.055, 0.445,-0.05, 0.46,-0.075, 0.52,-0.075, 0.52,-0.095]
        }
        // a leaf that keeps the safety in its place
        LeafSpring { by: safety.notchesTurned; led: [0,0, 0.5,1, 1,0]; path: [0.58,-0.122, 0.5,-0.128, 0.475,-0.136, 0.455,-0.132]; bends: 6; width: 0.02 }
        DrivenPlate { // holds the folded stock: it gives way to the butt's edge, and snaps behind that
            by: stock.foldedFraction; led: [0.9,0, 0.98,1, 1,0]; at: "-0.06,-0.115,-0.09"; homeAngles: "0,0,40"; endAngles: "0,0,10"
            material: ""; corners: [-0.085,-0.11, -0.062,-0.07]
        }
        Toggle { // in front of the trigger, inside the guard: pushed back it is safe
            id: safety; material: "nitrided"
            lockedWhen: !grip.On || !firingUnit.On
            position: "0.47,0,-0.15"
            Notch { name: "Fire"; at: 60 }
            Notch { name: "Safe"; at: 30; when: (carrier.Closed && firingUnit.recoiled < 0.05) || safety.Safe }
            soundToggle: "latchLight"
            Extrusion { width: 0.03; bevel: 0.006; round: 0.01; outline: [0.455,-0.14, 0.455,-0.16, 0.44,-0.235, 0.46,-0.24, 0.485,-0.16, 0.485,-0.14] }
            TouchBox { position: "0.46,0,-0.20"; size: "0.06,0.14,0.09" }
        }
        Toggle { // holds the grip's rear end
            id: gripLock; material: "nitrided"
            lockedWhen: gripLock.Open && !grip.On
            position: "1.0,-0.105,-0.11"
            clicksAt: 0.6; apart: "Open"
            Notch { name: "Closed"; at: 20 }
            Notch { name: "Open"; at: 95 }
            soundToggle: "latchHeavy"
            Extrusion { width: 0.016; middle: -0.115; round: 0.012; outline: [0.98,-0.095, 0.98,-0.125, 1.0,-0.13, 1.08,-0.12, 1.08,-0.10, 1.0,-0.09] }
            Pin { x: 1.0; z: -0.11; radius: 0.016; from: -0.125; to: -0.08 }
            TouchBox { position: "1.03,0,-0.11"; size: "0.12,0.28,0.06" } // through the weapon: it may lie on this side
        }
        CoverLock {
            id: coverLock; material: "nitrided"; z: 0.045; wall: -0.107
            lockedWhen: coverLock.Open && !cover.On && (firingUnit.Lifted || firingUnit.Off)
            // its head is pressed in before it turns
            HeldButton { material: "steel"; x: 0.985; z: 0.045; radius: 0.016; from: -0.135; to: -0.08; by: coverLock.held || coverLock.Open }
        }
    }

    SlidingPart {
        id: grip; material: "polymer"
        mass: 0.15
        fittedAt: "0.80,0,-0.20"
        Stretch { name: "Tilting"; to: "0.80,0,-0.26"; turnsTo: "0,8,0"; letGo: Stretch.Home }
        Stretch { to: "0.80,0,-0.43" }
        leavesWhen: gripLock.Open && magazine.Off && selector.Auto && safety.Fire
        givesWay: 0.3
        KalashnikovGrip { id: gripShell; z: -0.015 }
        Strip { width: 0.12; thickness: 0.028; round: 0.06; path: [0.43,-0.15, 0.445,-0.325, 0.72,-0.330, 0.89,-0.285] } // in one with the guard
        Strip { width: 0.14; thickness: 0.022; path: [0.42,-0.152, 1.04,-0.152] }
    }

    Ak74Magazine {
        id: magazine
        latches: magazineCatch; givesWay: 0.5
        leans: 9 // clear of the pulley and its cable
        fitsWhen: grip.On; thrownOffWhen: magazine.Sliding && firingUnit.Lifted
    }

    // --- the unit that recoils ---

    Condition { id: hammerSprung; when: striker.On && buffer.On }
    An94Unit {
        id: firingUnit
        pairsWhen: !selector.Single; jamsWhen: feeder.blocked
        mass: 1.2
        fittedAt: "0,0,0.02"; recoil: Way { from: "0,0,0.02"; to: "0.22,0,0.02" }
        Stretch { name: "Forward"; to: "-0.10,0,0.02" }
        Stretch { name: "Lifted"; to: "-0.10,0,0.42"; when: !magazine.On && selector.Auto }
        covers: true; lockedWhen: firingUnit.On && (!cover.Off || coverLock.Closed || carrier.fliesBack)
        pushedHomeWhen: coverLock.Closed || !cover.Off // cover and lock take it along
        leavesWhen: safety.Fire && feeder.Empty
        fitsWhen: magazine.Off && wheel.On && buffer.On // wheel and buffer go on before it
        givesWay: 0.3; seatRadius: 0.25
        soundFallDown: "fallSteelHeavy"
        Node {
            id: unitWalls
            Extrusion { width: 0.012; middle: 0.060; bevel: 0.003; round: 0.012; outline: [-0.27,-0.03, -0.27,0.11, 0.80,0.11, 0.82,0.08, 0.82,-0.03] }
            Extrusion { width: 0.012; middle: -0.060; bevel: 0.003; round: 0.012
                outline: [-0.27,-0.03, -0.27,0.11, -0.12,0.11, -0.10,0.075, 0.52,0.075, 0.54,0.11, 0.80,0.11, 0.82,0.08, 0.82,-0.03] }
        }
        // ribs that slide along the body, and on which it lies on the table
        Block { width: 0.006; middle: 0.069; bevel: 0.001; corners: [-0.26,-0.025, 0.80,-0.015]; count: 2; step: "0,0,0.112" }
        Block { width: 0.11; bevel: 0.01; corners: [-0.27,-0.035, -0.105,0.12] }
        Block { width: 0.11; bevel: 0.006; corners: [0.79,-0.03, 0.82,0.05] }
        Node {
            id: barrel; material: "nitrided"
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.30,0.05, -0.32,0.044, -1.36,0.042, -1.50,0.040, -2.02,0.038, -2.02,0.031, -2.14,0.031, -2.14,0.014] }
            Lathe { axis: 0.135; profile: [-0.26,0.03, -1.36,0.03, -1.38,0.022, -1.38,0] } // gas tube
            Lathe { axis: 0.02; profile: [-1.41,0.040, -1.41,0.058, -1.22,0.058, -1.22,0.040] } // gas block; its foot slides on the tube below
            Lathe { axis: 0.135; profile: [-1.21,0.03, -1.21,0.048, -1.35,0.048, -1.375,0.034, -1.375,0] }
            Lathe { axis: -0.066; profile: [-1.39,0.043, -1.39,0.054, -1.24,0.054, -1.24,0.043] }
            Block { width: 0.04; round: 0.006; corners: [-0.915,-0.115, -0.887,-0.02] } // presses the recoil spring
            Lathe { axis: 0.02; profile: [-0.86,0.042, -0.865,0.051, -0.935,0.051, -0.94,0.042] } // the collar on which it stands
            Extrusion { width: 0.076; bevel: 0.006; round: 0.008; outline: [-1.395,-0.07, -1.395,0.06, -1.345,0.135, -1.225,0.135, -1.225,-0.02, -1.25,-0.07] }
            Lathe { axis: 0.02; profile: [-2.045,0.030, -2.045,0.054, -1.78,0.056, -1.78,0.036] }
            Lathe { axis: -0.066; profile: [-1.97,0, -1.97,0.052, -1.81,0.052, -1.81,0.043] }
            Extrusion { width: 0.07; bevel: 0.006; round: 0.008; outline: [-1.965,-0.07, -1.975,0.02, -1.79,0.02, -1.82,-0.07] }
            // its front sight: a tall triangle under a ring
            Loft { material: "nitrided"; oval: [0.35]; widths: [0.104, 0.070, 0.062]; bevel: 0.006; round: 0.03; top: [-1.965,0.045, -1.945,0.10, -1.925,0.215]
                bottom: [-1.785,0.045, -1.810,0.10, -1.875,0.215] }
            Lathe { material: "nitrided"; axis: 0.245; profile: [-1.930,0.034, -1.930,0.045, -1.868,0.045, -1.868,0.034] }
            Block { width: 0.012; bevel: 0.002; corners: [-1.905,0.20, -1.893,0.255] }
        }
        // keeps the muzzle brake from turning
        PieceRod { id: brakeCatch; at: "-2.06,0,-0.042"; slidesBy: "0.025,0,0"; material: "steel"; from: -2.078; to: -1.99; radius: 0.009 }
        Node { id: port; position: "0.12,-0.05,0.08"; angles: "60,304,0" } // cases fly along its z axis
        Toggle { // the cable's end hangs on the rammer's hook
            id: cableEnd
            lockedWhen: !firingUnit.Off || !wheel.Off || !rammer.On || !carrier.Closed
            position: "0.40,-0.078,-0.02"; slidesTo: "0.47,-0.078,-0.02"
            apart: "Unhooked"
            Notch { name: "Hooked"; at: 0 }
            Notch { name: "Unhooked"; at: 1 }
            soundToggle: "latchLight"
            Block { material: "copper"; width: 0.02; middle: -0.078; bevel: 0.004; round: 0.008; corners: [0.38,-0.035, 0.44,-0.005] }
            TouchBox { position: "0.42,-0.01,-0.075"; size: "0.14,0.20,0.11" } // through the unit: it may lie on this side
        }
        // the cable: from the slide forward round the wheel, and back to the rammer
        Spring { material: "steel"; from: 0.02; to: -0.20; axis: 0.052; middle: -0.074; radius: 0.003; wire: 0.006; turns: 40; pressedBy: cableFront }
        Spring { material: "steel"; from: 0.36; to: -0.20; axis: -0.012; middle: -0.074; radius: 0.003; wire: 0.006; turns: 60; pressedBy: cableRear }
        Strip { material: "steel"; width: 0.006; middle: -0.074; thickness: 0.006; round: 0.01
            path: [-0.20,0.052, -0.2226,0.0426, -0.232,0.02, -0.2226,-0.0026, -0.20,-0.012] }
        DrivenPlate {
            id: cableFront; follows: carrier; at: "0.02,-0.074,0.052"; slidesBy: "0.44,0,0"
            material: "copper"; width: 0.012; round: 0; corners: [0.0,0.046, 0.03,0.058]
        }
        DrivenPoint { id: cableRear; follows: rammer; followsWhen: rammer.On; at: "0.36,-0.074,-0.012"; slidesBy: "-0.14,0,0" }
        // draws the rammer back
        Coil { follows: rammer; followsWhen: rammer.On; from: 0.625; to: 0.795; pressedTo: 0.48; axis: -0.038; radius: 0.009; wire: 0.005; turns: 16 }
        An94Feeder {
            id: feeder
            ramsWhen: rammer.On && cableEnd.Hooked && firingUnit.On
            position: "0.20,0,-0.01"; capacity: 1; pitch: 0.03
            soundBlocked: "latchHeavy"
        }
        DrivenPlate { // the feeder's lever lets the next one by, and lies under it until the bolt takes it
            id: feederLever; by: feeder.filled; led: [0,0, 0.6,0, 1,1]; at: "0.22,0.045,-0.03"; swings: [10,30]
            width: 0.012; outline: [0.08,-0.045, 0.08,-0.03, 0.23,-0.02, 0.23,-0.04]
        }
        DrivenPlate { // the feeder's tray gives way under a round that comes in
            by: feeder.filled; led: [0,0, 0.5,1, 0.9,1, 1,0]; at: "-0.09,-0.045,-0.028"; swings: [20,26]
            width: 0.012; outline: [-0.095,-0.035, -0.095,-0.02, 0.08,-0.012, 0.21,-0.02, 0.21,-0.035]
        }
        Hammer { // drives `striker`, the hammer that one sees: it runs straight. Nothing holds it unless it can strike
            id: hammer
            touchable: false; position: "0.205,0,0.02"; slidesTo: "0.57,0,0.02"
            strikesWhen: hammerSprung && bolt.On; loweredWhen: !hammerSprung || buffer.held // out of the body no trigger reaches it
            cam: [0.24,0, 1,0.335] // the bolt pushes it
            Sear { state: Hammer.UntilLocked; at: 0.31; when: !carrier.Closed && hammerSprung; sound: "soundOnAutoCock" }
            Sear { state: Hammer.Disconnected; at: 0.29; when: selector.Single && !trigger.reset && hammerSprung; sound: "soundOnBackCock" }
            // two, and no more
            Sear { state: Hammer.Disconnected; at: 0.29; when: selector.Burst && hammer.strokes > 1 && !trigger.reset && hammerSprung
                sound: "soundOnBackCock" }
            // a tap is enough for a burst
            Sear { state: Hammer.Cocked; at: 0.27; when: trigger.pulled < 0.6 && hammerSprung && !buffer.held && !(selector.Burst && firingUnit.pairing)
                sound: "soundOnFrontCock" }
        }
        FlyingBullet { id: bullet; from: "-0.28,0,0.02"; to: "-2.455,0,0.02" }
        Feed { // it takes only what lies on the feeder
            id: feed; face: bolt.face
            reachesRoundsWhen: false
            tray: feeder
            lips: "0.33,0,-0.045"; ramp: "0.20,0,-0.01"; ejectsAt: 0.22; rampAngle: "0,5,0"; muzzleSpeed: 900
        }
    }

    Carrier {
        id: carrier; material: "steel"
        fittedTo: firingUnit
        lockedWhen: cableEnd.Hooked && !firingUnit.On // the cable holds it
        allAngles: "0,90,0"; mass: 0.25
        stroke: Way { from: "0.0,0,0.10"; to: "0.44,0,0.10" }
        rate: 600; changedRate: 1800; changesRateWhen: !selector.Single && hammer.strokes < 1 // the first round of a pull brings another along
        sprungWhen: buffer.On; balancedWhen: firingUnit.On
        RearStop { at: 0.03; when: safety.Safe && firingUnit.On }
        RearStop { at: 0.35; when: magazine.On && feeder.blocked && firingUnit.On } // short of where it throws out: take the magazine out first
        fittedAt: "0.44,0,0.10"; Stretch { to: "0.48,0,0.12"; turnsTo: "0,80,0" } Stretch { to: "0.62,0,0.38"; fingerWay: "0,0,0.1" }
        freeWhen: firingUnit.Off && buffer.Off && striker.Off; fitsWhen: bolt.On
        Extrusion { width: 0.10; bevel: 0.012; round: 0.015; outline: [-0.08,0.07, -0.08,0.125, 0.20,0.13, 0.20,0.055, 0.14,0.055, 0.12,0.07] }
        Node { // what sticks out is no part of its body, or it would lie askew
            // handle
            Node { position: "0.03,0,0.095"; angles: "90,0,0"
                Loft { oval: [0.6]; bevel: 0.010; round: 0.04; widths: [0.036, 0.038, 0.074, 0.070]; top: [0.020,0.05, 0.020,0.115, 0.024,0.155, 0.034,0.210]
                    bottom: [-0.020,0.05, -0.020,0.115, -0.024,0.155, -0.008,0.210] } }
            Block { width: 0.05; bevel: 0.006; corners: [0.14,0.02, 0.19,0.07] }
        }
        TouchBox { position: "0.03,0,0.09"; size: "0.34,0.18,0.16" } // or a finger would move the whole unit
    }
    KalashnikovBolt {
        id: bolt
        rear: 0.19; struckAt: 0.205; tail: 0.205
        fittedTo: carrier; led: [0,1, 0.25,0]; turns: [0.08,1, 0.25,0]; slidesOut.jumpsTo: 0.15
        fittedAt: "-0.19,0,0.02"
    }
    SlidingPart {
        id: striker; material: "steel"
        fittedTo: firingUnit; pressed: hammer.back
        mass: 0.05
        fittedAt: "0.205,0,0.02"; handAngles: "0,0,0"
        Stretch { name: "Drawn"; to: "0.57,0,0.02"; fingerWay: "0.2,0,0.1" } // as far as it runs; a finger may also draw it up at once
        Stretch { name: "Lifted"; to: "0.60,0,0.34" }
        leavesWhen: firingUnit.Off && buffer.Off; fitsWhen: carrier.On && carrier.back < 0.9
        Lathe { axis: 0.02; profile: [0.205,0, 0.205,0.030, 0.22,0.036, 0.29,0.036, 0.29,0.026, 0.22,0.024] }
        Block { width: 0.10; bevel: 0.006; corners: [0.22,-0.02, 0.25,0.05] }
        TouchBox { position: "0.26,0,0.02"; size: "0.16,0.16,0.12" }
        Node { id: hammerSpringSeat; position: "0.23,0,0.02" }
    }
    SlidingPart { // it drives the hammer, and stops the slide
        id: buffer
        fittedTo: firingUnit
        allAngles: "0,90,0"; mass: 0.06
        fittedAt: "0.20,0,0.02"
        Stretch { name: "Pressed"; to: "0.17,0,0.02"; fingerWay: "-0.005,0,0.03"; time: 0.05; letGo: Stretch.Home } // its end leaves its groove
        Stretch { name: "Tilting"; turnsTo: "0,80,0"; fingerWay: "0,0,0.045"; time: 0.05; letGo: Stretch.Home }
        Stretch { name: "Sliding"; to: "0.45,0,0.16"; letGo: Stretch.Onward; time: 0.1 }
        freeWhen: carrier.Closed; leavesWhen: firingUnit.Off; fitsWhen: striker.On
        soundIn: "springIn"; soundOut: "springOut"
        Lathe { material: "steel"; axis: 0.02; profile: [0.66,0, 0.66,0.034, 0.74,0.034, 0.74,0.012, 0.78,0.012, 0.78,0] }
        Spring { from: 0.245; to: 0.665; axis: 0.02; radius: 0.019; wire: 0.008; turns: 22; pressedBy: bufferRod }
        GuideRod { id: bufferRod; spring: buffer; follows: hammerSpringSeat; at: "0.23,0,0.02"; slidesBy: "0.37,0,0"; from: 0.23; to: 0.245; radius: 0.021 }
        Block { width: 0.09; bevel: 0.008; round: 0.01; corners: [0.745,0.0, 0.785,0.10] }
        TouchBox { position: "0.72,0,0.05"; size: "0.18,0.16,0.12" } // through the unit's walls
    }
    BoltInCarrier { // drawn forward by the cable whenever the slide runs back
        id: rammer; material: "steel"
        led: [0,0, 1,1]; ridesWhen: cableEnd.Hooked
        unlocks: Way { from: "0.36,0,-0.02"; to: "0.22,0,-0.02" }
        fittedTo: firingUnit
        allAngles: "0,270,0"; mass: 0.03
        fittedAt: "0.36,0,-0.02"
        Stretch { name: "Lowered"; to: "0.36,0,-0.10"; letGo: Stretch.Onward } // its spring drives it out
        Stretch { to: "0.60,0,-0.14"; letGo: Stretch.Onward }
        leavesWhen: firingUnit.Off && cableEnd.Unhooked
        givesWay: 1
        Extrusion { width: 0.03; bevel: 0.004; round: 0.006; outline: [0.34,-0.045, 0.34,0.0, 0.36,0.0, 0.37,-0.028, 0.62,-0.028, 0.62,-0.045] }
        Block { width: 0.10; bevel: 0.004; corners: [0.40,-0.042, 0.45,-0.03] }
        TouchBox { position: "0.48,0,-0.035"; size: "0.32,0.14,0.07" }
    }
    DrawnPart { // the pulley
        id: wheel
        fittedTo: firingUnit
        allAngles: "0,0,0"; mass: 0.02
        fittedAt: "-0.20,-0.075,0.02"; drawnTo: "-0.20,-0.16,0.02"; byItself: true
        leavesWhen: firingUnit.Off; fitsWhen: cableEnd.Hooked
        soundIn: "pinIn"; soundOut: "pinOut"
        Pin { material: "steel"; x: -0.20; z: 0.02; profile: [-0.085,0, -0.085,0.042, -0.078,0.034, -0.071,0.034, -0.066,0.042, -0.066,0] }
        DrivenPin { id: wheelHub; by: carrier.back; at: "-0.20,-0.085,0.02"; swings: [10,600]; material: ""; flutes: 6; depth: 0.008
            profile: [-0.09,0, -0.09,0.022, -0.08,0.022] }
        TouchBox { position: "-0.20,-0.08,0.02"; size: "0.12,0.05,0.12" }
    }

    // --- what closes it ---

    SlidingPart {
        id: cover; material: "nitrided"
        tableAngles: "0,270,270"; mass: 0.15
        fittedAt: "-0.20,0,0.12"; homeAngles: "0,270,0"; handAngles: "0,270,270" // carried off, it turns its back up
        Stretch { name: "Tilting"; turnsTo: "0,260,0"; letGo: Stretch.Onward }
        Stretch { name: "Sliding"; to: "0.10,0,0.40"; letGo: Stretch.Onward }
        freeWhen: coverLock.Open; fitsWhen: firingUnit.On || firingUnit.Forward; pushedHomeWhen: coverLock.Closed // the lock takes a half-open cover along
        pushedOutWhen: coverLock.Open && (carrier.fliesBack || firingUnit.recoiled > 0.2) // a shot knocks an open one up
        givesWay: 0.3; sounds: "cover"; soundFallDown: "fallSheet"
        Pressed { y: 0.080; bothSides: true; line: [-0.20,0.172, 0.74,0.172]; width: 0.016; out: 0.005; soft: 0.008 } // stiffens it
        Sheet { from: -0.27; to: 1.0; round: 0.05; path: [-0.098,0.130, -0.098,0.15, -0.06,0.205, 0.06,0.205, 0.098,0.15, 0.098,0.075] }
        // its rim in front
        Sheet { from: -0.268; to: -0.248; thickness: 0.030; round: 0.04
            path: [-0.082,0.110, -0.082,0.143, -0.052,0.189, 0.052,0.189, 0.082,0.143, 0.082,0.110] }
        // the port, in which the handle runs
        Block { width: 0.0155; middle: -0.098; bevel: 0.002; corners: [-0.27,0.075, 1.0,0.134]; slots: [0.015,0.106, 0.455,0.106, 0.044] }
        // its rear, drawn down
        Milled { nose: 100; bevel: 0.006; corners: 0.012; round: 0.05; section: [0.106,0.073, 0.106,0.132, 0.106,0.153, 0.063,0.213, 0.004,0.213]
            outline: [0.975,0.073, 0.975,0.213, 1.010,0.210, 1.035,0.196, 1.066,0.150, 1.076,0.122, 1.078,0.073] }
        // rear sight: a star of five holes
        EaredSight { material: "nitrided"; x: 0.88; low: 0.20; foot: 0.228; top: 0.300; wide: 0.046; half: 0.040 }
        Rod { axis: 0.262; flutes: 5; depth: 0.010; from: 0.872; to: 0.888; radius: 0.036 }
    }

    // --- stock, kit and muzzle ---

    FoldingPart { // to the right. Behind it lie the pieces of the cleaning rod
        id: stock
        lockedWhen: stock.Folded && receiver.turnedOver; blocked: receiver.turnedOver || rodRear.Between || rodFront.Between
        startsOpen: true
        position: "1.11,-0.105,0"; homeAngles: "0,0,182"; endAngles: "0,0,360"
        soundOpen: "latchHeavy"; soundClose: "stockFold"
        // keeps it unfolded
        DrivenPlate { by: stock.held || stock.Folded; at: "1.15,0,0.045"; slidesBy: "0,0,-0.013"; width: 0.05; corners: [1.125,0.03, 1.18,0.06] }
        StockKnuckle { side: -1 }
        Ak74Butt { id: trap }
        Node { id: slingLoop; Strip { width: 0.02; middle: 0.092; thickness: 0.014; path: [2.02,-0.055, 2.03,-0.10, 2.12,-0.105, 2.13,-0.06] } }
    }
    RaisedWeapon { when: stock.Folded && receiver.turnedOver; by: 0.18 } // it then lies on the folded stock
    ButtKitCase {
        id: kitCase
        trap: trap; fittedTo: stock
        lockedWhen: stock.openFraction > 0 && stock.openFraction < 1
    }
    DrawnPart {
        id: rodRear
        mass: 0.04
        fittedAt: "1.05,0.05,-0.09"; drawnTo: "1.50,0.05,-0.09"; seatRadius: 0.3
        freeWhen: stock.Folded; fitsWhen: rodFront.On; pushedHomeWhen: stock.openFraction > 0
        soundIn: "rodIn"; soundOut: "rodOut"
        Lathe { material: "steel"; axis: -0.09; middle: 0.05; profile: [0.60,0, 0.60,0.009, 1.15,0.009, 1.16,0.016, 1.34,0.016, 1.34,0] }
        TouchBox { position: "1.28,-0.10,-0.095"; size: "0.14,0.44,0.05" } // the folded stock stands beside it
    }
    DrawnPart {
        id: rodFront
        fittedTo: rodBed
        mass: 0.04
        fittedAt: "1.05,0.02,-0.05"; drawnTo: "1.50,0.02,-0.05"; seatRadius: 0.3
        freeWhen: stock.Folded && rodRear.Off; pushedHomeWhen: stock.openFraction > 0 || rodRear.held
        soundIn: "rodIn"; soundOut: "rodOut"
        Lathe { material: "steel"; axis: -0.05; middle: 0.02
            profile: [0.58,0, 0.58,0.012, 0.62,0.012, 0.625,0.008, 1.15,0.008, 1.16,0.014, 1.33,0.014, 1.33,0] }
        TouchBox { position: "1.28,-0.10,-0.04"; size: "0.14,0.44,0.05" }
    }
    MuzzleDevice {
        id: brake
        fittedTo: firingUnit
        latches: [brakeCatch]
        mass: 0.1
        fittedAt: "-2.06,0,0.02"; homeAngles: "0,0,0"; handAngles: "90,0,0"; seatRadius: 0.25
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.25 }
        Stretch { to: "-2.35,0,0.02" }
        thrownOffWhen: bullet.leaves && brake.Sliding // half off, a shot blows it away
        sounds: "screw"
        Lathe { axis: 0.02; flutes: 10; profile: [-2.05,0.034, -2.05,0.056, -2.12,0.056, -2.13,0.050] }
        // two round chambers side by side, like an eight, that throw the gas to the front and out
        Lathe { material: "nitrided"; axis: 0.02; bevel: 0.006
            profile: [-2.10,0.034, -2.10,0.060, -2.125,0.078, -2.245,0.078, -2.25,0.056, -2.325,0.052, -2.345,0.070, -2.445,0.070, -2.455,0.062, -2.455,0.03] }
        // its gas leaves to the sides
        Sheet { material: "engraved"; from: -2.194; to: -2.176; bothSides: true; thickness: 0.004
            path: [0.0643,-0.0267, 0.0726,-0.0123, 0.0778,0.0035, 0.0795,0.0200, 0.0778,0.0365, 0.0726,0.0523, 0.0643,0.0667] }
        Lathe { material: "engraved"; axis: 0.02; bevel: 0; profile: [-2.457,0, -2.457,0.03, -2.45,0.03] }
    }

    Cases { maxRandomForce: 0.7 }
    Flash {
        id: flash
        soundDefault: "shotRifle"
        bare: Particles {}
        braked: Particles { size: 0.8; smoke: 1.2 }
    }
    AmmoBox { position: "-0.4,-0.07,-1.6" }

    GameController {
        TakeApart {
            still: feed.Empty && feeder.Empty && bullet.Unfired
            Step { brings: magazine.Off; ignores: [feed, feeder] }
            Step { name: "chamber checked"; reaches: feed.Empty && feeder.Empty; shows: [carrier, bolt] }
            Step { name: "kit out"; brings: kitCase.Off && rodRear.Off && rodFront.Off; through: butt; shows: [stock, kitCase, rodRear, rodFront] }
            // the folded stock lies over the lock
            Step { name: "unit out"; brings: coverLock.Open && cover.Off && firingUnit.Off; shows: [stock, coverLock, cover, firingUnit] }
            Step { name: "buffer, wheel off"; brings: buffer.Off && wheel.Off && cableEnd.Unhooked; ignores: rammer; through: carrier }
            Step { name: "action apart"; brings: striker.Off && carrier.Off && bolt.Off && rammer.Off }
            Step { name: "brake, grip off"; brings: brake.Off && gripLock.Open && grip.Off }
        }
        PutTogether {
            still: feed.Empty && feeder.Empty && bullet.Unfired
            Step { name: "brake, grip on"; brings: brake.On && grip.On && gripLock.Closed }
            Step { name: "action together"; brings: bolt.On && carrier.On && striker.On && rammer.On; ignores: buffer }
            Step { name: "buffer, wheel on"; brings: buffer.On && cableEnd.Hooked && wheel.On }
            Step { name: "unit in"; brings: firingUnit.On && cover.On && coverLock.Closed }
            Step { name: "kit in"; brings: kitCase.On && rodFront.On && rodRear.On; through: butt; shows: [stock, kitCase, rodRear, rodFront] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body, cover]; edges: [handguard, magazine, butt, slingLoop, grip, gripShell, unitWalls] }
        SeeThrough { level: 2; glass: [handguard, magazine, grip, gripShell, unitWalls, butt, slingLoop]
            edges: [barrel, brake, carrier, bolt, striker, coverLock, searPlate] }
    }
}
