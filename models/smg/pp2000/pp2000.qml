import Armourer

// 340 mm with the stock folded, from muzzle (x -0.98) to the stock's mount. The bore lies at z 0, the closed bolt's face at
// x -0.07. The magazine stands in the grip; with the stock off, a spare one at the rear serves as butt.
ModelScene {
    cartridge: "9x19"
    RootDetail {
        id: frame; material: "polymer"
        Node { // one polymer piece: its trigger guard runs forward into the front grip
            id: shell
            Moulded {
                whole: true; hollow: -0.11; thickness: 0.014; round: 0.03
                outline: [
                    -0.890,0.055, 0.685,0.055, 0.700,0.030, 0.700,-0.085, 0.600,-0.118, 0.420,-0.113, 0.360,-0.126, 0.312,-0.155, 0.278,-0.200, 0.264,-0.260,
                    0.270,-0.320, 0.290,-0.395, 0.312,-0.480, 0.326,-0.555, 0.328,-0.602,
                    0.040,-0.614, 0.036,-0.574, -0.100,-0.568, -0.600,-0.545, -0.700,-0.430, -0.872,-0.095, -0.890,-0.060]
                holes: [-0.515,-0.118, -0.518,-0.270, -0.495,-0.400, -0.445,-0.478, -0.360,-0.500, 0.034,-0.520,
                    0.022,-0.430, 0.000,-0.300, -0.012,-0.215, -0.038,-0.118]
                fields: [
                    { y: 0.081, edge: 0.015 }, // under the barrel it widens into the front grip, whose foot is the trigger guard
                    { y: 0.066, edge: 0.015, soft: 0.045, outline: [-0.47,-0.42, 0.03,-0.42, 0.03,-0.7, -0.47,-0.7] },
                    // the pistol grip takes the magazine
                    { y: [0.088, 0.092, 0.096, 0.098, 0.096, 0.092, 0.088], edge: 0.018, soft: 0.018, round: 0.05,
                        outline: [-0.055,-0.10, 0.6,-0.10, 0.6,-0.63, 0.034,-0.63, 0.034,-0.52, 0.014,-0.40, -0.006,-0.25] },
                    // above them the body: a rail runs along its foot
                    { y: 0.098, edge: 0.006, soft: 0.008, outline: [-1.2,-0.103, -1.2,0.2, 1.2,0.2, 1.2,-0.103] },
                    { y: 0.087, edge: 0.005, soft: 0.010, outline: [-1.2,-0.032, -1.2,0.2, 1.2,0.2, 1.2,-0.032] },
                    { y: 0.074, edge: 0.004, soft: 0.006, outline: [-1.2,0.025, -1.2,0.2, 1.2,0.2, 1.2,0.025] }, // the receiver stands on the body's shoulder
                    { out: -0.016, soft: 0.16, outline: [-1.2,0.4, -0.81,0.4, -0.81,-0.4, -1.2,-0.4] } ]
            }
            // sunk and roughened where the hands lie
            Pressed { y: 0.095; checkered: true; bothSides: true; out: -0.010; soft: 0.008; round: 0.03
                outline: [0.226,-0.200, 0.212,-0.25, 0.214,-0.31, 0.250,-0.44, 0.268,-0.560, 0.090,-0.570, 0.060,-0.40, 0.026,-0.200] }
            Pressed { y: 0.080; checkered: true; bothSides: true; out: -0.010; soft: 0.008; round: 0.03
                outline: [-0.562,-0.155, -0.562,-0.275, -0.530,-0.420, -0.590,-0.455, -0.655,-0.385, -0.768,-0.155] }
            // a plate with its number
            Extrusion { material: "blued"; width: 0.180; bevel: 0.002; round: 0.006; outline: [0.37,-0.022, 0.37,0.016, 0.60,0.016, 0.60,-0.022] }
            component Axle: Pin { // in its bore
                id: axle
                material: "engraved"; z: -0.005; bevel: 0; radius: 0.0160; length: 0.1748
                Pin { material: "blued"; x: axle.x; z: -0.005; bevel: 0.005; radius: 0.0135; length: 0.1770 }
            }
            Axle { x: 0.30 } // the hammer's pin
            Axle { x: -0.12 } // the trigger's pin
            Axle { x: -0.77 }
            Block { width: 0.12; bevel: 0.006; round: 0.015; corners: [0.665,0.02, 0.70,0.085] } // it holds the latch
            Marking { material: "rubber"; text: "9x19"; x: -0.42; z: -0.004; y: 0.0875; height: 0.018 }
            Marking { text: "ПП-2000  0182"; x: 0.485; z: -0.003; y: 0.0905; height: 0.019 }
            component Letter: Marking { material: "white"; y: 0.0875; height: 0.016 }
            Letter { text: "П"; x: -0.006; z: 0.000 }
            Letter { material: "red"; text: "А"; x: -0.020; z: -0.060; y: 0.0985 }
            Letter { text: "О"; x: 0.003; z: -0.134; y: 0.0985 }
        }
        Node {
            id: barrel
            Lathe { profile: [-0.075,0.024, -0.075,0.055, -0.20,0.055, -0.21,0.042, -0.96,0.038, -0.98,0.032, -0.98,0.023] }
            Block { width: 0.12; bevel: 0.008; round: 0.01; corners: [-0.90,-0.05, -0.85,0.052] }
        }
        Node { id: port; position: "0.05,-0.09,0.07"; angles: "60,0,0" }
        MagazineCatchKnob {
            id: magazineCatch
            at: "-0.02,0.07,-0.19"; slidesBy: "0,-0.015,0"; material: "polymer"; checkered: true; from: -0.094; to: 0.094; radius: 0.026
            TouchBox { position: "-0.02,0.08,-0.19"; size: "0.08,0.06,0.08" }
        }
        ThumbLever { // under the thumb
            id: selector; material: "blued"
            x: 0.13; z: -0.06; wall: 0.098; reach: 0.13; deep: 0.034
            starts: "Auto"
            Notch { name: "Single"; at: 60 }
            Notch { name: "Auto"; at: 90 }
            Notch { name: "Safe"; at: 120 }
        }
        BentTrigger {
            id: trigger
            blockedWhen: selector.Safe
            x: -0.12; z: -0.095; tip: -0.297; pin: 0.155; material: "polymer"
        }
        DrivenPlate { id: triggerRod; by: trigger.pulled; at: "-0.08,0.066,-0.08"; slidesBy: "0.03,0,0"; width: 0.014; corners: [-0.13,-0.09, 0.36,-0.07] }
        Spring { from: 0.36; to: 0.48; axis: -0.08; middle: 0.066; radius: 0.009; wire: 0.004; turns: 10; pressedBy: triggerRod } // brings rod and trigger back
        DrivenPlate {
            id: sear; by: trigger.pulled; at: "0.36,0,-0.1"; swings: [30,24]; width: 0.05; outline: [0.26,-0.112, 0.26,-0.097, 0.46,-0.090, 0.46,-0.107]
            Node { id: searTail; position: "0.43,0,-0.090" }
        }
        Spring { position: "0.43,0,-0.090"; angles: "0,270,0"; from: 0; to: 0.06; radius: 0.010; wire: 0.004; turns: 6; pressedBy: searTail }
        DrivenPlate { // keeps the hammer after a single shot, until the trigger is let go
            id: disconnector; by: selector.Single && trigger.pulled > 0.65; at: "0.4,0.034,-0.1"; swings: [30,40]
            width: 0.014; outline: [0.29,-0.105, 0.285,-0.08, 0.305,-0.075, 0.32,-0.09, 0.42,-0.092, 0.42,-0.107]
        }
        SelectiveHammer { id: hammer; pinX: 0.305; pinZ: -0.09; scale: 0.9; strikesWhen: receiver.On }
        SelectiveSears { id: searAuto; pinX: 0.305; pinZ: -0.09; scale: 0.9 }
        Release { // held in, it lets the receiver's rear rise
            id: receiverLock; handsTo: receiver; staysInWhen: receiver.held; waitsWhen: !receiver.Off
            lockedWhen: slide.fliesBack || receiver.Off
            position: "0.70,0,0.04"; slidesTo: "0.68,0,0.04"
            soundPressed: "soundUnlock"
            Extrusion { width: 0.09; bevel: 0.008; round: 0.012; outline: [0.68,0.008, 0.68,0.08, 0.725,0.075, 0.725,0.008] }
            TouchBox { position: "0.71,0,0.04"; size: "0.1,0.2,0.1" }
        }
    }

    SlidingPart {
        id: receiver; material: "nitrided"
        tableAngles: "0,40,0"; mass: 0.3
        fittedAt: "-0.86,0,0.09"; seatRadius: 0.3; homeAngles: "0,40,0"; handAngles: "0,30,0"
        Stretch { name: "Tilting"; turnsTo: "0,30,0"; fingerWay: "0,0,0.27" }
        Stretch { to: "-0.98,0,0.30" }
        lockedWhen: receiver.On && !receiver.held; fitsWhen: slide.Off || slide.Closed
        soundHome: "coverOn"
        Node {
            id: roof
            Sheet { from: -0.90; to: -0.04; thickness: 0.014; round: 0.003
                path: [-0.089,0.03, -0.089,0.074, -0.076,0.084, -0.076,0.118, -0.036,0.165, -0.030,0.165] }
            // the left side in one piece
            Sheet { from: -0.90; to: 0.68; thickness: 0.014; round: 0.003; path: [0.030,0.165, 0.036,0.165, 0.076,0.118, 0.076,0.084, 0.089,0.074, 0.089,0.03] }
            Sheet { from: -0.04; to: 0.68; thickness: 0.014; path: [-0.037,0.165, 0.037,0.165] }
            // before it the port, on the right
            Sheet { from: 0.20; to: 0.68; thickness: 0.014; round: 0.003
                path: [-0.089,0.03, -0.089,0.074, -0.076,0.084, -0.076,0.118, -0.036,0.165, -0.030,0.165] }
            // a hair wider than what it closes
            component End: Milled { nose: 100; round: 0.003; corners: 0.005; bevel: 0.005
                section: [0.0962,0.03, 0.0962,0.0775, 0.0832,0.0880, 0.0832,0.1209, 0.0415,0.1703] }
            End { outline: [-0.918,0.032, -0.918,0.160, -0.906,0.171, -0.880,0.171, -0.880,0.032] }
            End { outline: [0.655,0.032, 0.655,0.171, 0.672,0.171, 0.686,0.158, 0.686,0.032] }
        }
        Pressed { y: 0.089; bothSides: true; line: [-0.73,0.052]; width: 0.018; out: -0.003; soft: 0.006; count: 5; step: "0.32,0,0" } // spot welds
        PicatinnyRail { from: -0.32; teeth: 16; top: 0.20 }
        Extrusion { width: 0.012; middle: 0.034; bothSides: true; bevel: 0.003; round: 0.02
            outline: [-0.896,0.16, -0.885,0.262, -0.868,0.283, -0.837,0.283, -0.820,0.262, -0.809,0.16]
            holes: [-0.880,0.176, -0.871,0.256, -0.861,0.269, -0.844,0.269, -0.834,0.256, -0.825,0.176] }
        Block { width: 0.084; corners: [-0.89,0.16, -0.815,0.18] }
        Extrusion { width: 0.012; bevel: 0.003; outline: [-0.86,0.17, -0.857,0.25, -0.847,0.25, -0.844,0.17] }
        EaredSight { x: 0.570; low: 0.155; foot: 0.196; top: 0.268; wide: 0.040; half: 0.036 }
    }

    Carrier { // its mass lies over the barrel
        id: slide; material: "steel"
        lockedWhen: !slide.Off && receiver.Between
        allAngles: "0,90,0"; mass: 0.5
        stroke: Way { from: "0.0,0,0.05"; to: "0.36,0,0.05" }
        rate: 600; sprungWhen: recoil.On && (receiver.On || receiver.held)
        Catch { at: 0.35; when: receiver.Off && !receiver.held && !slide.held } // it runs home only as a hand brings the receiver
        RearStop { at: 0.03; when: selector.Safe && receiver.On }
        RearStop { at: 0.355; when: slide.held && !receiver.Off } // a shot throws it further back than a hand
        fittedAt: "0.36,0,0.05"; Stretch { to: "0.46,0,0.42" }
        freeWhen: receiver.Off
        soundOut: "soundOut1"
        Milled { // cut away below, where the hammer stands
            nose: 100; corners: 0.012; bevel: 0.005
            section: [0.053,-0.055, 0.065,-0.042, 0.065,0.012, 0.054,0.018, 0.054,0.042, 0.065,0.048, 0.065,0.082, 0.057,0.088, 0.057,0.110, 0.044,0.130]
            outline: [-0.84,0.062, -0.84,0.108, -0.81,0.130, 0.27,0.130, 0.27,-0.014, 0.19,-0.014, 0.15,-0.055, -0.07,-0.055, -0.07,0.062]
        }
        Block { width: 0.02; middle: 0.056; bothSides: true; corners: [-0.66,0.02, -0.08,0.07] }
        BoltFiringPin { id: striker; tip: -0.05; head: 0.29 }
        Node { id: springSeat; position: "0.13,0,0.06" } // the bottom of a hole
        TopExtractor { id: extractor; pivot: "0.06,0,0.03"; face: -0.07 }
        DrivenPlate { // it lies along the slot on top, and stands out to the side while the bolt is drawn
            id: carryingHandle; by: slide.held && receiver.On; at: "-0.79,0,0.15"; homeAngles: "0,90,0"; endAngles: frame.turnedOver ? "0,90,90" : "0,90,-90"
            material: "lacquered"; width: 0.05; bevel: 0.01; round: 0.015
            outline: [-0.82,0.135, -0.82,0.182, -0.70,0.19, -0.60,0.207, -0.56,0.207, -0.55,0.135]
            Rod { material: "lacquered"; axis: 0.14; from: -0.81; to: -0.77; radius: 0.02 }
            Block { material: "lacquered"; width: 0.054; bevel: 0.003; corners: [-0.655,0.17, -0.647,0.201]; count: 5; step: "0.018,0,0.003" }
        }
    }
    SpringPart {
        id: recoil; material: "steel"
        mass: 0.05
        fittedAt: "0.50,0,0.06"; drawnTo: "0.50,0,0.28"
        freeWhen: slide.Off; leavesWhen: receiver.Off; pushedHomeWhen: !slide.Off || !receiver.Off
        covers: true; lockedWhen: recoil.On && !receiver.Off; handsTo: slide; handsWhen: !slide.Off
        Rod { axis: 0.06; from: 0.20; to: 0.66; radius: 0.010 }
        Block { bevel: 0.006; round: 0.01; corners: [0.64,0.0, 0.662,0.10] }
        Coil { follows: springSeat; followsWhen: recoil.On && !slide.Off; from: 0.08; to: 0.64; pressedTo: 0.50; axis: 0.06; radius: 0.026; wire: 0.008; turns: 18 }
    }

    component Clip: Magazine {
        id: clip; material: "polymer"
        property real ends: -0.618 // z of its lower end
        property alias capacity: column.capacity
        readonly property real leans: -0.15 * (ends + 0.09)
        readonly property RoundStack rounds: column // for the feed, which may only follow what tells of its changes
        fittedAt: "0.16,0,-0.35"
        Stretch { to: "0.235,0,-0.85" }
        givesWay: 0.3; latches: magazineCatch; sounds: "polymerMagazine"; pushedOutWhen: clip.elsewhere && stockLock.pressed
        Extrusion { material: "smoked"; width: 0.125; bevel: 0.014; round: 0.025
            outline: [0.005,-0.09, 0.005 + clip.leans,clip.ends, 0.21 + clip.leans,clip.ends, 0.21,-0.09] }
        Extrusion { width: 0.155; bevel: 0.014; round: 0.015
            outline: [-0.022 + clip.leans,clip.ends - 0.042, -0.028 + clip.leans,clip.ends + 0.01, 0.235 + clip.leans,clip.ends + 0.01,
                0.23 + clip.leans,clip.ends - 0.035] }
        Extrusion { width: 0.012; middle: 0.052; bothSides: true; bevel: 0.003; outline: [0.02,-0.095, 0.035,-0.055, 0.175,-0.055, 0.195,-0.095] }
        stack: RoundStack {
            id: column
            position: "0.17,0,-0.075"
            capacity: 20; pitch: 0.025; side: 0.021; lean: 8; room: 1
            follower: Piece { position: "0.17,0,-0.075"; Block { material: "polymer"; width: 0.09; corners: [0.02,-0.11, 0.17,-0.075] } }
            coil: Component { MagazineCoil { from: 0.04; to: -0.10 } }
        }
    }
    component ButtSeat: OtherSeat { fittedAt: "0.92,0,0.0"; homeAngles: "0,290,0"; Stretch { to: "1.25,0,-0.02" } }
    Clip {
        id: magazine
        mass: 0.12
        fitsWhen: longMagazine.Off
        ButtSeat { fitsWhen: stockRoot.Off && !longMagazine.elsewhere }
    }
    Clip {
        id: longMagazine
        accessory: true; ends: -1.27; capacity: 44
        tableAngles: "0,290,0"; mass: 0.2
        fitsWhen: magazine.Off
        ButtSeat { fitsWhen: stockRoot.Off && !magazine.elsewhere }
    }

    DrawnPart { // the stock's mount: a spare magazine can take its place
        id: stockRoot
        onlyForFiring: true
        mass: 0.15
        fittedAt: "0.74,0,-0.03"; drawnTo: "1.05,0,-0.03"
        latches: stockLock; pushedOutWhen: stockLock.pressed; fitsWhen: !magazine.elsewhere && !longMagazine.elsewhere
        soundHome: "stockFold"; soundUnlock: "soundUnlock"
        Extrusion { material: "polymer"; width: 0.165; bevel: 0.014; round: 0.012; outline: [0.69,-0.095, 0.69,0.002, 0.745,0.002, 0.765,-0.015, 0.765,-0.075] }
        Block { visible: false; width: 0.08; middle: -0.115; corners: [-0.45,-0.36, 0.76,0.0] } // on the table it lies on the stock
        FoldingPart { // to the right side, along the weapon
            id: stock
            onlyForFiring: true; blocked: !frame.turnedOver // the table is in its way
            handsTo: stockRoot; handsWhen: !stockRoot.On
            position: "0.76,-0.10,-0.05"; homeAngles: "0,0,0"; endAngles: "0,0,175"; sounds: "stockFold"
            DrivenPlate { // down out of its latch, before it swings
                id: stockFrame; by: stock.held || stock.openFraction; led: [0,0, 0.02,1]; at: "0.76,-0.1,-0.05"; slidesBy: "0,0,-0.02"; material: "polymer"
                width: 0.05; bevel: 0.008; round: 0.02; corners: [0.72,-0.10, 0.80,0.0]
                Strip { width: 0.024; middle: -0.105; thickness: 0.024; round: 0.03; path: [0.76,-0.015, -0.52,0.0, -0.52,-0.085, 0.76,-0.085] }
                // for the shoulder; folded, it lies behind the front grip
                Extrusion { material: "polymer"; width: 0.060; middle: -0.125; bevel: 0.012; round: 0.02
                    outline: [-0.565,0.02, -0.585,-0.34, -0.565,-0.36, -0.525,-0.36, -0.500,-0.11, -0.500,0.02] }
                Block { material: "polymer"; width: 0.012; middle: -0.095; bevel: 0.003; round: 0.005; corners: [-0.563,-0.165, -0.518,-0.153]; count: 8
                    step: "-0.001,0,-0.025" }
            }
        }
    }
    Release {
        id: stockLock; handsTo: stockRoot; staysInWhen: stockRoot.Sliding
        onlyForFiring: true; lockedWhen: stockRoot.Off && !magazine.elsewhere && !longMagazine.elsewhere
        handsWhen: !stockRoot.Off
        position: "0.64,0.08,-0.04"; slidesTo: "0.64,0.065,-0.04"
        Pin { material: "polymer"; x: 0.64; z: -0.04; profile: [0.07,0, 0.07,0.024, 0.10,0.022, 0.10,0] }
    }

    Cases {}
    Shot { sound: "shotSubmachineGun"; flash: 0.7; from: "-0.161,0,0"; muzzle: "-0.99,0,0" }
    Pp2000Feed {
        id: feed; recoilDriven: true; face: "-0.07,0,0"
        reachesRoundsWhen: receiver.On
        lips: "0.17,0,-0.075"; ramp: "0.10,0,-0.045"; ejectsAt: 0.21; rampAngle: "0,9,0"; muzzleSpeed: 450
    }
    AmmoBox { position: "-1.3,-0.07,-0.9" }

    GameController {
        assembledWhen: magazine.On || longMagazine.On
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: slide }
            Step { brings: receiver.Off; shows: [receiverLock, receiver]; through: shell }
            Step { brings: slide.Off && recoil.Off }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: recoil.On && slide.On }
            Step { brings: receiver.On; shows: [receiver, receiverLock] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, shell, receiver, roof]; edges: selector }
        SeeThrough { level: 2; edges: [barrel, magazine, longMagazine, slide, hammer, stockRoot] }
    }
}
