import Armourer

// 270 mm with the stock folded, at 100 mm to a unit. The bore lies at z 0, the closed bolt's face at x -0.10, the muzzle at
// x -1.25.
ModelScene {
    cartridge: "32 ACP"; mmPerUnit: 100
    RootDetail {
        id: lower; material: "lacquered"
        Node { // short and deep: a channel of pressed steel, hardly longer before the magazine than behind it
            id: frame
            Moulded {
                hollow: -10; thickness: 0.036; round: 0.05; whole: true
                outline: [-0.74,-0.065, 1.42,-0.065, 1.42,-0.23, 1.33,-0.335, 0.27,-0.335, 0.255,-0.425, -0.145,-0.445, -0.175,-0.325, -0.62,-0.265,
                    -0.74,-0.17]
                fields: [
                    { y: 0.159, edge: 0.022 },
                    { y: [0.159, 0.1605, 0.1600, 0.1570, 0.1510], edge: 0.016, soft: 0.010, outline: [-0.9,-0.066, -0.9,-0.45, 1.6,-0.45, 1.6,-0.066] },
                    { out: 0.009, soft: 0.010, round: 0.035, outline: [-0.148,-0.200, 0.235,-0.200, 0.235,-0.6, -0.148,-0.6] }, // thicker round the magazine
                    { out: 0.012, soft: 0.020, outline: [-1,-0.095, -1,0.1, 1.6,0.1, 1.6,-0.095] }, // its rim laps over the upper half
                    // under the selector
                    { only: "left", out: -0.010, soft: 0.030, round: 0.06, outline: [0.86,-0.250, 0.86,-0.140, 1.12,-0.140, 1.12,-0.250] } ]
            }
            Strip { width: 0.28; thickness: 0.03; round: 0.05; path: [-0.73,-0.10, -0.73,-0.17, -0.62,-0.245, -0.157,-0.308, -0.124,-0.430] }
            Strip { width: 0.28; thickness: 0.03; round: 0.05; path: [0.25,-0.415, 0.265,-0.325, 1.33,-0.325, 1.41,-0.23, 1.41,-0.09] }
            Pin { x: 0.66; z: -0.20; radius: 0.028; length: 0.336 } // axes of trigger and sear
            Pin { x: 0.80; z: -0.27; radius: 0.022; length: 0.336 }
        }
        GuardBow { width: 0.135; bevel: 0.011; thickness: 0.028; roots: [0.06, 0.06]
            line: [0.272,-0.330, 0.272,-0.430, 0.295,-0.545, 0.360,-0.635, 0.455,-0.685, 0.560,-0.698, 0.665,-0.685, 0.765,-0.640, 0.850,-0.560, 0.910,-0.460,
                0.945,-0.330] }
        // the wooden grip hides the rate reducer
        Extrusion { bevel: 0.01; round: 0.05; outline: [1.03,-0.30, 1.25,-0.30, 1.40,-0.95, 1.20,-0.98] }
        Node {
            id: gripPanels
            Loft { // it swells toward its end, and ends round
                material: "birch"; oval: [0.45, 0.65, 0.75, 0.8]; widths: [0.25, 0.28, 0.32, 0.36, 0.33]; bevel: 0.07
                top: [1.375,-0.325, 1.350,-0.43, 1.375,-0.62, 1.445,-0.82, 1.505,-0.99, 1.495,-1.11]
                bottom: [0.955,-0.335, 1.010,-0.47, 1.038,-0.65, 1.034,-0.85, 1.050,-1.03, 1.150,-1.175]
            }
            ScrewHead { x: 1.23; z: -0.78; wall: 0.170; r: 0.045; tall: 0.012 }
            ScrewHead { x: 1.23; z: -0.78; wall: -0.170; r: 0.045; tall: 0.012 }
        }
        component Cut: Marking { material: "engraved"; y: 0.1595; height: 0.04 }
        Cut { text: "vz. 61   1964"; x: -0.35; z: -0.135 }
        Cut { text: "H 8823"; x: 0.43; z: -0.135 }
        Cut { text: "20"; x: 0.80; z: -0.195 }
        Cut { text: "0"; x: 0.905; z: -0.295 }
        Cut { text: "1"; x: 1.175; z: -0.295 }
        Node { id: port; position: "0.0,0,0.22"; angles: "340,0,0" } // cases fly up and a little to the right

        Toggle {
            id: selector
            position: "1.04,0.16,-0.195"
            Notch { name: "Auto"; at: 190 }
            // else the bolt is above its stop; the closing upper half presses that down again
            Notch { name: "Safe"; at: 130; when: bolt.Off || (upper.Open && upper.out > 0.09) || (upper.On && (selector.Safe || bolt.back < 0.1 || bolt.FarBack)) }
            Notch { name: "Single"; at: 70 }
            Pin { x: 1.04; z: -0.195; radius: 0.05; from: 0.12; to: 0.18 }
            Extrusion { width: 0.03; middle: 0.17; bevel: 0.008; round: 0.03; outline: [1.08,-0.225, 1.08,-0.165, 0.89,-0.175, 0.89,-0.215] }
        }
        MagazineCatchKnob { id: magazineCatch; at: "-0.26,0.15,-0.265"; slidesBy: "0,-0.03,0"; checkered: true; from: 0.10; to: 0.18; radius: 0.05 }
        Trigger {
            id: trigger
            blockedWhen: selector.Safe; blockedFraction: 0.22; resets: 0.22
            position: "0.66,0,-0.20"; swings: [100,82]
            Extrusion { bevel: 0.012; round: 0.04
                outline: [0.61,-0.16, 0.70,-0.16, 0.755,-0.21, 0.755,-0.255, 0.715,-0.28, 0.71,-0.42, 0.68,-0.52, 0.64,-0.61, 0.60,-0.625, 0.565,-0.60,
                    0.60,-0.52, 0.62,-0.43, 0.60,-0.30] }
            Pin { material: "steel"; x: 0.66; z: -0.20; radius: 0.022; length: 0.24 }
            Extrusion { material: "steel"; width: 0.07; bevel: 0.006; round: 0.01; outline: [0.615,-0.18, 0.615,-0.095, 0.65,-0.095, 0.70,-0.18] }
            Node { id: triggerNose; position: "0.615,0,-0.125" }
        }
        Block { material: "steel"; width: 0.24; bevel: 0.006; corners: [0.435,-0.20, 0.472,-0.09] }
        Spring { from: 0.615; to: 0.475; axis: -0.125; radius: 0.026; wire: 0.009; turns: 8; pressedBy: triggerNose }
        DrivenPlate { // the trigger raises its tail, and its nose leaves the hammer
            id: sear; by: trigger.pulled; at: "0.8,0,-0.27"; swings: [40,56]; width: 0.08
            outline: [0.74,-0.245, 0.74,-0.215, 0.80,-0.235, 0.875,-0.165, 0.905,-0.165, 0.90,-0.215, 0.84,-0.295, 0.78,-0.295]
            Pin { x: 0.80; z: -0.27; radius: 0.018; length: 0.24 }
        }
        SelectiveHammer { id: hammer; pinX: 0.96; pinZ: -0.20; scale: 2; strikesWhen: upper.On; passedOverWhen: upper.Open
            cockedWhen: trigger.pulled < 0.38 }
        SelectiveSears { id: searAuto; pinX: 0.96; pinZ: -0.20; scale: 2 }
        Driven { // a weight that the bolt throws down; it waits at the rear until a spring has brought that home
            id: slower
            by: upper.On && bolt.back; led: [0.96,0, 0.99,1]; ledBack: [0.96,0]; returnsIn: 0.014; soundBack: "soundDown"
            position: "1.28,0,-0.45"; slidesTo: "1.327,0,-0.80"
            Lathe { material: "steel"; position: "1.28,0,-0.45"; angles: "0,82.4,0"
                profile: [-0.12,0, -0.12,0.03, -0.08,0.045, 0.09,0.045, 0.09,0.022, 0.14,0.022, 0.14,0] }
        }
        // so far above that the weight lies at the same x on both axes
        Node { position: "1.111,0,0.819"; angles: "0,82.4,0"; Spring { from: 1.375; to: 1.86; radius: 0.036; wire: 0.010; turns: 16; pressedBy: slower } }
        DrivenPlate { // holds the bolt while the weight is on its way
            id: slowerHook; by: bolt.back; led: [0.9,0, 1,1]; at: "1.34,0,-0.22"; swings: [40,55]
            width: 0.06; bevel: 0.008; round: 0.02; outline: [1.31,-0.24, 1.31,-0.06, 1.28,-0.02, 1.35,-0.02, 1.37,-0.24]
        }
        BoltCatch { // the empty magazine lifts it, the selector on safe, or a finger
            id: boltStop
            liftedWhen: selector.Safe || feed.ranDry; coveredWhen: !upper.Open; underCarrier: 0.2
            lockedWhen: selector.Safe // which holds it up
            position: "0.36,0,-0.24"; slidesTo: "0.36,0,-0.18"
            Block { material: "steel"; width: 0.12; bevel: 0.008; corners: [0.33,-0.30, 0.40,-0.09] }
            Extrusion { width: 0.03; middle: 0.168; bevel: 0.008; round: 0.02; outline: [0.24,-0.31, 0.24,-0.25, 0.38,-0.24, 0.38,-0.31] }
        }
    }
    SlideSwitch { // a finger pushes it out or in
        id: pin
        apartOpen: true; lockedWhen: pin.Out && !upper.On
        position: "-0.60,0,-0.18"; slidesTo: "-0.60,0.12,-0.18"; sounds: "pin"
        Pin { x: -0.60; z: -0.18; radius: 0.045; length: 0.33 }
    }

    SlidingPart { // with its barrel: a little forward, then up
        id: upper; material: "lacquered"
        captive: true; apart: "Open"; givesWay: 1
        mass: 0.5
        fittedAt: "-0.70,0,-0.02"; homeAngles: "0,60,0"; handAngles: "0,39,0"
        Stretch { name: "Forward"; to: "-0.80,0,-0.02" }
        Stretch { name: "Open"; turnsTo: "0,39,0"; fingerWay: "0,0,0.48"; letGo: Stretch.OuterEnd; when: stock.Open // folded, that lies over it
                  returnsWhen: !selector.Safe || upper.out > 0.05 }
        leavesWhen: pin.Out && !selector.Safe && (bolt.Off || bolt.back < 0.05); lockedWhen: bolt.fliesBack
        pushedOutWhen: bolt.hitsBarrel && !selector.Safe // let go to run home, the bolt throws it forward
        closesWhen: !selector.Safe
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        Node {
            id: cover
            // flat walls with the thin slots in which the knobs run, and round above
            component Vault: TubeWall { position: "0,0,0.085"; thickness: 0.025; radius: 0.131; first: -7; last: 187 }
            Block { width: 0.025; middle: 0.131; bothSides: true; bevel: 0.001; corners: [-0.74,-0.08, 1.40,0.09]; slots: [0.30,0.04, 0.93,0.04, 0.052] }
            // behind the closed bolt the slot shows steel, not the table
            Block { material: "engraved"; width: 0.006; middle: 0.1205; bothSides: true; bevel: 0; corners: [0.60,-0.01, 0.98,0.09] }
            Vault { from: -0.74; to: -0.12 }
            Vault { from: -0.12; to: 0.22; last: 38 } // the port, on top
            Vault { from: -0.12; to: 0.22; first: 142 }
            Vault { from: 0.22; to: 1.38 }
            Lathe { axis: 0.085; profile: [1.37,0, 1.37,0.143, 1.395,0.135, 1.40,0.12, 1.40,0] }
        }
        Node {
            id: front
            Loft { oval: [0.45]; widths: [0.20, 0.262, 0.266]; round: 0.05; top: [-0.94,0.14, -0.91,0.205, -0.72,0.213]
                bottom: [-0.94,-0.03, -0.90,-0.075, -0.72,-0.08] }
            Lathe { profile: [-0.90,0.07, -0.90,0.105, -0.975,0.098, -0.99,0.07] }
            Extrusion { width: 0.20; bevel: 0.008; round: 0.03; outline: [-0.71,-0.06, -0.69,-0.215, -0.53,-0.225, -0.50,-0.06]; slots: [-0.60,-0.18, -0.60,-0.18, 0.092] } // the pin goes through it
            Lathe { profile: [-0.105,0.04, -0.105,0.11, -0.25,0.11, -0.25,0.09, -0.72,0.08, -1.24,0.075, -1.25,0.065, -1.25,0.04] }
            EaredSight { material: "nitrided"; x: -0.855; low: 0.20; foot: 0.232; top: 0.335; wide: 0.062; half: 0.055 }
            EaredSight { material: "nitrided"; x: 1.035; low: 0.20; foot: 0.232; top: 0.325; wide: 0.080; half: 0.055 }
        }
        Block { visible: false; width: 0.26; corners: [-0.74,-0.08, 1.40,0.21] }
        Node { id: knobHole; position: "0.30,0,0" } // where the knobs come off, seen from the bolt
    }

    DrawnPart { // the wire stock hangs on a piece that comes off as well
        id: stockRoot; material: "lacquered"
        onlyForFiring: true
        mass: 0.2
        fittedAt: "1.45,0,-0.05"; drawnTo: "1.45,0,-0.55"; byItself: true
        leavesWhen: stock.Open; soundFallDown: "fallSteelLight"
        Extrusion { width: 0.26; bevel: 0.015; round: 0.03; outline: [1.395,-0.22, 1.395,0.14, 1.47,0.15, 1.50,0.08, 1.495,-0.18] }
        // its cheeks reach along the walls
        Extrusion { width: 0.012; middle: 0.158; bothSides: true; bevel: 0.004; round: 0.05
            outline: [1.26,0.02, 1.26,0.14, 1.52,0.14, 1.52,-0.20, 1.42,-0.20, 1.40,0.02] }
        // its latch
        DrivenPlate { by: stock.held; at: "1.44,0,0.16"; slidesBy: "0,0,-0.025"; material: ""; width: 0.11; bevel: 0.008
            outline: [1.405,0.13, 1.405,0.175, 1.475,0.17, 1.475,0.13] }
        FoldingPart { // forward, over the top
            id: stock
            startsOpen: true; snapsAt: 0.27; onlyForFiring: true
            handsTo: stockRoot; handsWhen: stockRoot.Off || upper.Open // which is then in its way
            position: "1.47,0,0.08"; swings: [87,265]; fingerWay: "1.8,0,-0.5"; sounds: "stockFold"
            // through the wires' eyes
            Pin { x: 1.47; z: 0.08; bevel: 0.006; profile: [-0.228,0, -0.228,0.036, -0.214,0.046, -0.148,0.046, -0.148,0.030, 0.148,0.030, 0.148,0.046,
                    0.214,0.046, 0.228,0.036, 0.228,0] }
            component Wire: Lathe { // bent at its ends
                property real length
                middle: 0.18; bothSides: true
                profile: [-0.032,0, -0.028,0.018, -0.014,0.030, 0,0.034, length,0.034, length + 0.014,0.030, length + 0.028,0.018, length + 0.032,0]
            }
            Wire { position: "1.47,0,0.078"; angles: "0,3.1,0"; length: 2.38 }
            Driven {
                id: stockButt; by: stock.openFraction; led: [0,1, 0.5,0]
                position: "3.83,0,-0.05"; swings: [20,110]
                Strip { width: 0.066; thickness: 0.066; middle: 0.18; bothSides: true; round: 0.2; path: [3.855,-0.07, 3.925,-0.20, 3.935,-0.42, 3.86,-0.63] }
                Pin { x: 3.85; z: -0.052; bothSides: true; bevel: 0.012; radius: 0.050; from: 0.139; to: 0.221 } // its hinge
                Pin { x: 3.86; z: -0.63; bevel: 0.01; radius: 0.034; length: 0.426 }
            }
        }
    }

    BoxMagazine {
        id: magazine
        mass: 0.12
        lips: "0.17,0,-0.115"; capacity: 20; pitch: 0.047; side: 0.038; bend: 0.85; room: 1.2
        fittedAt: "0.05,0,-0.4"; allAngles: "0,40,0"
        Stretch { to: "0.025,0,-0.79"; turnsTo: "0,43,0" }
        // one arc, with its rounds
        MagazineBox { material: "lacquered"; wide: 0.17; rib: 0.052; ribs: [0.28, 0.72]; out: 0.007; plate: 0.035
            back: [0.205,-0.115, 0.169,-0.597, 0.094,-0.952, -0.012,-1.270]; front: [-0.10,-0.115, -0.133,-0.548, -0.199,-0.868, -0.298,-1.160] }
        Node { // the stud in its floor plate
            position: "-0.155,0,-1.215"; angles: "0,21,0"
            Pin { material: "engraved"; angles: "-90,0,0"; x: 0; z: 0; bevel: 0; radius: 0.039; from: 0; to: 0.037 }
            Pin { angles: "-90,0,0"; x: 0; z: 0; bevel: 0.008; radius: 0.03; from: 0; to: 0.043 }
        }
    }

    StrikingBolt { // runs in the upper half, and rises with it
        id: bolt; material: "steel"
        fittedTo: upper
        lockedWhen: bolt.On && !upper.Open && !bolt.heldThroughOther
        // drawn back by a knob to where they come off, it hands the finger to the one in sight
        handsTo: lower.turnedOver ? knobRight : knobLeft
        handsWhen: bolt.heldThroughOther && knobsFree && ((knobLeft.On && !lower.turnedOver) || (knobRight.On && lower.turnedOver))
        allAngles: "0,90,0"; mass: 0.25
        handle: knobLeft; stroke: Way { from: "0.0,0,0"; to: "0.62,0,0" }
        rate: 850; sprungWhen: upper.On || upper.Forward; barrelFixedWhen: pin.In
        Catch { at: 0.56; when: boltStop.Up && upper.On }
        FrontStop { at: 0.59; when: slower.moved > 0 }
        // the bolt stop then stands behind the closed bolt
        RearStop { at: 0.03; when: upper.On && (selector.Safe || (boltStop.held && !boltStop.heldDown)); sound: "soundConnect" }
        RearStop { on: knobHole; when: upper.Open && (knobLeft.On || knobRight.On) }
        FrontStop { at: 0.30; when: upper.Open && knobLeft.Off && knobRight.Off } // the knobs go in again here
        fittedAt: "0.62,0,0"; seatRadius: 0.4; Stretch { to: "1.9,0,0" }
        freeWhen: upper.Open && knobLeft.Off && knobRight.Off
        pushedHomeWhen: !upper.Open || upper.out < 0.9 // by the upper half, as that swings shut
        Milled { // its upper half reaches far over the barrel; a knob goes in on either side
            nose: 100; corners: 0.025; bevel: 0.010; section: [0.096,-0.080, 0.125,-0.050, 0.125,0.084, 0.110,0.092, 0.110,0.114, 0.125,0.122, 0.088,0.170]
            outline: [-0.62,0.084, -0.62,0.150, -0.59,0.170, 0.67,0.170, 0.67,-0.010, 0.50,-0.010, 0.45,-0.080, 0.20,-0.080, 0.20,-0.050, 0.10,-0.050,
                0.06,-0.080, -0.10,-0.080, -0.10,0.084]
            slots: [0.30,0.04, 0.30,0.04, 0.064]
        }
        TopExtractor { id: extractor; pivot: "0.10,0,0.08"; face: -0.10; swings: [210,214] } // on the axes of the upper half
        DrivenRod { // two springs on rods that rest against the rear
            id: rods; follows: upper; followsWhen: bolt.On; at: "1.36,0,0.08"; slidesBy: "-0.66,0,0"
            middle: 0.07; bothSides: true; profile: [0.20,0, 0.20,0.014, 1.34,0.014, 1.34,0.03, 1.37,0.03, 1.37,0]
        }
        Spring { material: "blued"; from: 1.34; to: 0.60; axis: 0.08; middle: 0.07; radius: 0.026; wire: 0.01; turns: 28; pressedBy: rods }
        Spring { material: "blued"; from: 1.34; to: 0.60; axis: 0.08; middle: -0.07; radius: 0.026; wire: 0.01; turns: 28; pressedBy: rods }
    }
    Condition { id: knobsFree; when: upper.Open && bolt.Midway && bolt.back > 0.46 } // here they come off, and go on
    DrawnPart {
        id: knobLeft
        fittedTo: bolt
        tableAngles: "0,0,0"; mass: 0.02
        fittedAt: "0.30,0.12,0.04"; drawnTo: "0.30,0.45,0.04"; byItself: true
        lockedWhen: bolt.fliesBack || (knobLeft.On && upper.Forward); handsTo: bolt; handsWhen: knobLeft.On && !knobsFree
        fitsWhen: knobsFree
        Pin { x: 0.30; z: 0.04; flutes: 24; bevel: 0.012
            profile: [0.10,0, 0.10,0.023, 0.155,0.023, 0.155,0.050, 0.170,0.058, 0.215,0.058, 0.236,0.044, 0.244,0.022, 0.246,0] }
        TouchBox { position: "0.30,-0.10,0.04"; size: "0.14,0.14,0.14" } // from the other side, fingers reach through the slots
    }
    DrawnPart {
        id: knobRight
        fittedTo: bolt
        tableAngles: "180,0,0"; mass: 0.02
        fittedAt: "0.30,-0.12,0.04"; drawnTo: "0.30,-0.45,0.04"; byItself: true
        lockedWhen: bolt.fliesBack || (knobRight.On && upper.Forward); handsTo: bolt; handsWhen: knobRight.On && !knobsFree
        fitsWhen: knobsFree
        Pin { x: 0.30; z: 0.04; flutes: 24; bevel: 0.012
            profile: [-0.246,0, -0.244,0.022, -0.236,0.044, -0.215,0.058, -0.170,0.058, -0.155,0.050, -0.155,0.023, -0.10,0.023, -0.10,0] }
        TouchBox { position: "0.30,0.10,0.04"; size: "0.14,0.14,0.14" }
    }

    SubmachineRounds {
        face: -0.10; muzzle: -1.25; muzzleSpeed: 300; flash: 0.9; sound: "shotPistol"; box: "2.3,-0.07,-1.75"
        reachesRoundsWhen: !upper.Open; feed.keepsRoundWhen: upper.Open || bolt.Off; ejectAngle: "0,20,0"; ramp: "0.05,0,-0.08"; ejectsAt: 0.34
    }

    GameController {
        TakeApart {
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty && upper.On; still: bullet.Unfired; shows: knobLeft }
            Step { brings: pin.Out && upper.Open }
            Step { name: "bolt out"; brings: knobLeft.Off && knobRight.Off && bolt.Off; through: [upper, cover] }
        }
        PutTogether {
            Step { name: "bolt in"; brings: bolt.On && knobLeft.On && knobRight.On }
            Step { brings: upper.On && pin.In }
            Step { brings: magazine.On; still: feed.Empty }
        }
        SeeThrough { level: 1; glass: [lower, frame, cover, gripPanels] }
        SeeThrough { level: 2; edges: [front, magazine, bolt] }
    }
}
