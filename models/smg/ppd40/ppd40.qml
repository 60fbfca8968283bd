import Armourer

// 788 mm from the jacket's end (x -1.90) to the butt plate; the bore lies at z 0, the closed bolt's face at x -0.59. A
// tube holds bolt and spring: with the cap at its end off, both come out to the rear.
ModelScene {
    cartridge: "7.62x25"
    RootDetail {
        id: receiver; centredAt: 0.2 // the muzzle stays in the first view
        showsRightSide: true // there is the handle
        // tube: closed rings at port and sight, behind them a slot for the handle
        Lathe { profile: [-0.74,0.078, -0.74,0.091, -0.66,0.091, -0.66,0.078] }
        TubeWall { from: -0.67; to: -0.46; thickness: 0.014; radius: 0.084; first: 118; last: 220 }
        TubeWall { from: -0.67; to: -0.46; thickness: 0.014; radius: 0.084; first: 62; last: -40 }
        Lathe { profile: [-0.47,0.078, -0.47,0.091, -0.40,0.091, -0.40,0.078] }
        TubeWall { from: -0.41; to: 0.5; thickness: 0.014; radius: 0.084; first: 163; last: -182 }
        Marking { angles: "90,0,0"; text: "ПД 2746  1940 г."; x: 0.17; y: 0.092; z: 0 }
        // behind the slot: the bolt, or darkness
        Block { material: "engraved"; width: 0.002; middle: -0.053; bevel: 0; corners: [-0.40,-0.011, 0.49,0.039] }
        // rear sight
        Extrusion { width: 0.09; bevel: 0.008; round: 0.01; outline: [-0.46,0.07, -0.45,0.125, -0.37,0.135, -0.14,0.115, -0.08,0.07] }
        TangentSight { hinge: -0.43; notch: -0.13; z: 0.138; rise: -0.015 }

        Node {
            id: stock; material: "wood"
            Loft { // butt and wrist, up to the drum
                oval: [0.7, 0.7, 0.85, 0.85, 0.8]; widest: 0.72; widths: [0.235, 0.235, 0.215, 0.19, 0.205]
                top: [-0.46,-0.028, 0.56,-0.028, 0.6,-0.095, 0.7,-0.125, 0.92,-0.125, 1.92,-0.18]
                bottom: [-0.46,-0.20, 0.36,-0.215, 0.52,-0.315, 0.7,-0.335, 0.92,-0.365, 1.92,-0.70]
            }
            WoodStamp { at: "1.56,-0.100,-0.34"; letters: "Т"; r: 0.030 }
            Loft { // fore-end, in front of it
                oval: [0.7, 0.7]; widest: 0.72; widths: [0.18, 0.225]; bevel: 0.03
                top: [-1.14,-0.049, -0.725,-0.028]; bottom: [-1.14,-0.148, -0.725,-0.20]
            }
        }
        Loft { oval: [0.8]; widths: [0.21]; top: [1.915,-0.175, 1.945,-0.18]; bottom: [1.915,-0.70, 1.945,-0.70] } // butt plate
        // its cap
        Loft { oval: [0.7]; widest: 0.72; widths: [0.188, 0.194]; bevel: 0.008; top: [-1.160,-0.045, -1.095,-0.043]; bottom: [-1.160,-0.152, -1.095,-0.160] }
        Pin { x: -1.05; z: -0.10; radius: 0.02; length: 0.194 }
        SlingSwivel { material: "nitrided"; thickness: 0.013; wide: 0.16; x: 1.59; z: -0.59 }
        // housing of the drum's mouth, between the two pieces of wood
        Block { width: 0.014; middle: 0.088; bothSides: true; bevel: 0.004; corners: [-0.735,-0.205, -0.45,-0.03] }
        Node {
            id: triggerHousing
            Strip { material: "nitrided"; width: 0.090; thickness: 0.012; round: 0.01; path: [-0.45,-0.1975, 0.40,-0.2145] } // let into the wood
            GuardBow { material: "nitrided"; width: 0.070; thickness: 0.018; bevel: 0.007; roots: [0.045, 0.045]
                line: [-0.065,-0.205, -0.050,-0.315, 0.005,-0.368, 0.15,-0.382, 0.29,-0.374, 0.360,-0.325, 0.400,-0.215] }
            ScrewHead { angles: "-90,0,0"; x: -0.33; z: 0; wall: 0.206; r: 0.022; tall: 0.004 }
        }
        // on the selector's axle
        DrivenPlate { id: selectorDetent; by: selector.notchesTurned; led: [0,0, 0.5,1, 1,0]; at: "0.03,0,-0.2"; slidesBy: "0,0,0.014"; width: 0.014
            corners: [0.023,-0.247, 0.037,-0.195] }
        Spring { id: selectorSpring; position: "0.03,0,-0.20"; angles: "0,270,0"; from: 0; to: 0.06; radius: 0.012; wire: 0.005; turns: 7
            pressedBy: selectorDetent }
        Spring { from: 0.238; to: 0.32; axis: -0.18; radius: 0.012; wire: 0.004; turns: 9; pressedBy: triggerBack }
        UprightCoil { position: "0.07,0,-0.136"; height: 0.05; pressedBy: searBelly }

        Node {
            id: barrel
            SlottedJacket { oval: [1]; widths: [0.184]; top: [-1.95,0.092, -0.73,0.092]; bottom: [-1.95,-0.092, -0.73,-0.092]; slot: -1.80; length: 0.30
                wide: 0.07; step: 0.345; slots: 3 }
            Block { material: "engraved"; width: 0.04; bevel: 0.001; corners: [-1.11,0, -0.81,0.0928]; count: 3; step: "-0.345,0,0" }
            Block { material: "engraved"; width: 0.004; bevel: 0; corners: [-1.82,-0.05, -0.79,0.05] } // above and below the barrel one looks into the dark
            Lathe { bevel: 0.003; profile: [-1.95,0.092, -1.995,0.092, -1.995,0.074, -1.957,0.074, -1.957,0] } // cut off square: the muzzle stands in it
            Lathe { profile: [-0.695,0.021, -0.695,0.072, -0.76,0.072, -0.775,0.050, -0.80,0.032, -1.94,0.030, -1.96,0.036, -2.005,0.036, -2.01,0.02,
                    -1.89,0.02, -1.89,0] }
            // front sight
            Extrusion { width: 0.06; bevel: 0.008; round: 0.01; outline: [-1.94,0.08, -1.93,0.125, -1.84,0.125, -1.83,0.08] }
            Extrusion { width: 0.014; bevel: 0.003; outline: [-1.9,0.12, -1.893,0.19, -1.877,0.19, -1.87,0.12] }
        }
        Node { id: port; position: "-0.53,0,0.10"; angles: "25,0,0" } // cases fly along its z axis

        MagazineCatch {
            id: magazineLock
            position: "-0.41,0,-0.16"; swings: [20,8]
            Extrusion { material: "nitrided"; width: 0.055; bevel: 0.006; round: 0.014
                outline: [-0.438,-0.14, -0.434,-0.240, -0.412,-0.266, -0.335,-0.278, -0.335,-0.262, -0.398,-0.248, -0.418,-0.225, -0.422,-0.14] }
            TouchBox { position: "-0.38,0,-0.25"; size: "0.14,0.16,0.1" }
        }
    }

    Drum71 { id: magazine; material: "blued"; latches: magazineLock }

    OpenBolt {
        id: bolt; material: "steel"
        allAngles: "0,90,0"; mass: 0.6
        stroke: Way { from: "-0.35,0,0"; to: "0.11,0,0" }
        rate: 900; sprungWhen: cap.On; firesAtSpeed: 0.06; thrownOffWhen: bolt.hitsRear && cap.Off; fires: shots.feed
        Catch { at: 0.04; when: safety.Safe || !trigger.trips } // the sear
        RearStop { at: -0.342; when: safety.Safe }
        RearStop { at: 0.043; when: safety.Safe }
        fittedAt: "0.11,0,0"; Stretch { to: "0.95,0,0" }
        Stretch { to: "0.95,0,0.40" } // else it would lie down on the butt
        freeWhen: cap.Off
        // a groove for the sear
        Lathe { profile: [-0.69,0.028, -0.69,0.066, -0.67,0.074, -0.465,0.074, -0.465,0.054, -0.388,0.054, -0.388,0.074, -0.04,0.074, -0.04,0.034] }
        Block { width: 0.036; corners: [-0.685,-0.078, -0.56,-0.03] } // pushes the round
        Pin { x: -0.37; z: 0.014; bevel: 0.01; profile: [-0.235,0, -0.235,0.026, -0.19,0.032, -0.17,0.018, -0.125,0.0095, -0.06,0.0095] } // handle
        TouchBox { position: "-0.18,-0.08,0.014"; size: "0.26,0.06,0.10" } // through the slot, behind the handle
        TopExtractor { id: extractor; pivot: "-0.55,0,0.04"; face: -0.69 }
        DrivenPlate { // the striker's lever: the last of the way forward tips it, and it drives the striker
            id: strikerLever; by: bolt.back; led: [0,1, 0.03,0]; at: "-0.6,0,-0.045"; swings: [20,0]
            width: 0.028; outline: [-0.615,-0.07, -0.615,0.01, -0.59,0.01, -0.585,-0.07]
        }
        DrivenRod { id: striker; by: bolt.back; led: [0,1, 0.03,0]; at: "-0.6,0,0"; slidesBy: "-0.015,0,0"
            profile: [-0.68,0, -0.675,0.007, -0.63,0.007, -0.63,0.022, -0.46,0.022, -0.46,0] }
        Toggle { // a click, or a finger that rests on it, pushes it into a notch of the tube; drawn, it takes the bolt along
            id: safety
            onlyForFiring: true; lockedWhen: bolt.Off; handsTo: bolt; handsWhen: safety.fingerHasMoved
            Notch { name: "Free"; at: 0; when: touch.moved > 0 || safety.Safe }
            Notch { name: "Safe"; at: 1; when: (safety.Safe && touch.moved > 0) || (safety.Free && (bolt.Closed || bolt.caught)) }
            Driven { id: touch; by: !safety.held || safety.fingerHasMoved; returnsIn: 0.33 }
            position: "-0.37,-0.15,0.014"; slidesTo: "-0.37,-0.125,0.014"
            clicksAt: 1; soundToggle: "soundOn"
            TouchBox { position: "-0.37,-0.2,0.014"; size: "0.12,0.2,0.12" }
            Block { width: 0.05; middle: -0.15; corners: [-0.4,-0.012, -0.34,0.04] }
        }
    }

    SlidingPart { // holds the spring in, and the bolt
        id: cap
        mass: 0.12
        fittedAt: "0.5,0,0"; handAngles: "70,0,0"; seatRadius: 0.35
        Stretch { name: "Turned"; to: "0.51,0,0"; turnsTo: "70,0,0"; byItself: true }
        Stretch { name: "OnTube"; to: "0.65,0,0"; letGo: Stretch.Onward } // the spring pushes it off
        fitsWhen: bolt.On
        soundUnlock: "soundUnlock"; soundHome: "soundScrewIn"; soundFallDown: "fallSteelLight"
        Lathe { flutes: 24; depth: 0.003; profile: [0.54,0, 0.54,0.094, 0.43,0.094, 0.43,0.108, 0.57,0.108, 0.59,0.095, 0.59,0] }
        Lathe { material: "steel"; profile: [0.58,0.05, 0.52,0.05, 0.52,0.012, 0.12,0.012, 0.11,0.006, 0.11,0] } // seat and guide of the spring
        Coil { follows: bolt; from: -0.4; to: 0.52; pressedTo: 0.3; radius: 0.022; wire: 0.008; turns: 40 }
    }

    BentTrigger {
        id: trigger
        disconnectsWhen: selector.Single && !bolt.FarBack // one shot a pull: the passing bolt parts it from the sear
        x: 0.19; z: -0.12; tip: -0.35; material: "nitrided"
        Node { id: triggerBack; position: "0.238,0,-0.18" }
    }
    Toggle { // a flag on the right side, in front of the trigger
        id: selector; material: "nitrided"
        position: "0.03,0,-0.27"
        Notch { name: "Auto"; at: 40 }
        Notch { name: "Single"; at: 160 }
        Pin { x: 0.03; z: -0.27; radius: 0.024; from: -0.075; to: 0.05 }
        Extrusion { width: 0.016; middle: -0.068; round: 0.02; outline: [0.05,-0.295, 0.05,-0.245, -0.07,-0.255, -0.07,-0.285] }
        TouchBox { position: "-0.01,-0.07,-0.27"; size: "0.16,0.08,0.1" }
    }
    Driven { // between trigger and sear
        by: trigger.pulled
        position: "0.20,0,-0.15"; slidesTo: "0.225,0,-0.15"
        DrivenPlate { // tipped off that by the lever, until the trigger is let go
            id: disconnector; by: !trigger.connected && trigger.held; at: "0.2,0.04,-0.15"; swings: [10,24]
            width: 0.02; outline: [0.18,-0.17, 0.18,-0.15, 0.23,-0.14, 0.235,-0.115, 0.26,-0.115, 0.265,-0.16]
        }
    }
    DrivenPlate {
        id: sear; by: trigger.onSear || (bolt.Midway && bolt.back > 0.03); at: "0.2,0,-0.12"; swings: [30,20]
        width: 0.05; bevel: 0.004; round: 0; outline: [-0.03,-0.115, -0.03,-0.06, 0,-0.06, 0.02,-0.10, 0.22,-0.11, 0.22,-0.14, 0.04,-0.135]
        Node { id: searBelly; position: "0.07,0,-0.136" }
    }
    Driven { // for single shots the selector pushes it back, below the disconnector
        id: disconnectorSlide
        by: selector.Single
        position: "0.1,0,-0.15"; slidesTo: "0.13,0,-0.15"
        // the passing bolt turns it
        DrivenPlate { id: disconnectorLever; by: bolt.back; led: [0.5,0, 0.75,1]; at: "0.1,0.04,-0.15"; swings: [20,35]; width: 0.02
            outline: [0.09,-0.165, 0.09,-0.145, 0.16,-0.125, 0.17,-0.155] }
    }

    SubmachineRounds {
        id: shots
        face: -0.69; muzzle: -2.01; muzzleSpeed: 500; box: "1.6,-0.07,-1.2"
        risesEarly: true; feed.lips: "-0.505,0,-0.055"; ejectAngle: "0,20,0"
    }

    GameController {
        TakeApart {
            still: !feed.Chambered && bullet.Unfired
            Step { brings: magazine.Off }
            Step { name: "chamber checked"; reaches: bolt.FarBack; shows: [bolt, trigger] }
            Step { brings: cap.Off }
            Step { brings: bolt.Off }
        }
        PutTogether {
            still: !feed.Chambered && bullet.Unfired
            Step { brings: bolt.On; shows: [bolt, trigger] }
            Step { brings: cap.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, stock, magazine, drumCover]; edges: triggerHousing }
        SeeThrough { level: 2; glass: triggerHousing; edges: [barrel, guide, bolt, selectorSpring] }
    }
}
