import Armourer

// 833 mm from muzzle (x -1.86) to the opened stock. The bore lies at z 0, the closed bolt's face at x -0.60. Tube, barrel
// and magazine well are one half, the frame with brown bakelite, grip, trigger and stock the other; a turn parts them.
ModelScene {
    cartridge: "9x19"
    Condition { id: nested; when: !receiver.Off && bolt.On && spring.On }
    RootDetail {
        id: frame
        Milled { // upright below the tube, then drawn in to a narrow floor
            material: "bakelite"; nose: 100; corners: 0.024; round: 0.022; bevel: 0.006; section: [0.052,-0.232, 0.084,-0.205, 0.103,-0.128, 0.103,-0.062]
            outline: [-0.32,-0.062, 0.745,-0.062, 0.725,-0.130, 0.680,-0.200, 0.655,-0.232, 0.16,-0.232, -0.32,-0.200]
        }
        ScrewHead { material: "blued"; x: -0.255; z: -0.170; wall: 0.090; r: 0.017; shank: 0.18 }
        Loft { // two shells on a steel frame, swelling into the palm
            material: "bakelite"; oval: [0.5, 0.8, 0.9, 0.85]; widths: [0.17, 0.175, 0.185, 0.17]; round: 0.3
            top: [1.075,-0.165, 1.020,-0.215, 0.968,-0.30, 1.002,-0.50, 1.048,-0.685]
            bottom: [0.735,-0.195, 0.745,-0.27, 0.767,-0.38, 0.815,-0.56, 0.863,-0.70]
        }
        Milled { // behind the moulding the frame's bare steel carries the grip
            nose: 100; corners: 0.030; round: 0.012; bevel: 0.004; section: [0.060,-0.236, 0.088,-0.214, 0.094,-0.150, 0.094,-0.062]
            outline: [0.70,-0.062, 1.20,-0.062, 1.20,-0.165, 1.085,-0.205, 0.98,-0.236, 0.645,-0.236, 0.675,-0.20]
        }
        Loft { oval: [0.3]; widths: [0.040]; round: 0.3; top: [1.205,-0.15, 1.066,-0.208, 0.979,-0.30, 1.013,-0.50, 1.059,-0.70]
            bottom: [0.69,-0.18, 0.731,-0.27, 0.756,-0.38, 0.804,-0.56, 0.854,-0.718] }
        // the frame's foot
        Loft { material: "nitrided"; oval: [0.85]; widths: [0.145]; bevel: 0.006; round: 0.01; top: [1.040,-0.680, 1.046,-0.706]
            bottom: [0.862,-0.694, 0.868,-0.720] }
        Lathe { profile: [1.165,0.062, 1.165,0.098, 1.205,0.098, 1.232,0.086, 1.243,0.055, 1.245,0] } // closes the tube
        Extrusion { width: 0.208; round: 0.05; outline: [1.145,-0.165, 1.145,-0.045, 1.265,-0.03, 1.265,-0.165] } // where the stock hinges
        GuardBow { material: "nitrided"; width: 0.09; bevel: 0.005; thickness: 0.020; roots: [0.030, 0.040]
            line: [0.295,-0.215, 0.302,-0.315, 0.355,-0.385, 0.465,-0.408, 0.590,-0.395, 0.685,-0.345, 0.760,-0.265] }
        Pin { x: 0.895; z: -0.43; radius: 0.022; length: 0.188 }
        Node { id: springRest; position: "1.20,0,0" }
        Node { id: port; position: "-0.47,0,0.10"; angles: "45,0,0" } // cases fly along its z axis

        Toggle { // drawn down and turned, the bolt under the frame's front lets the tube go
            id: latch
            apart: "Open"
            lockedWhen: latch.Closed && !magazine.Off
            position: "-0.22,0,-0.21"; slidesTo: "-0.22,0,-0.26"
            Notch { name: "Closed"; at: 0; when: receiver.On }
            Notch { name: "Open"; at: 1; when: magazine.Off } // the magazine shuts it
            DrivenPlate { // its knob turns as it comes down
                by: latch.notchesTurned; at: "-0.22,0,-0.21"; endAngles: "0,0,90"; material: ""; width: 0.016; corners: [-0.262,-0.295, -0.178,-0.282]
                Pin { angles: "90,0,0"; x: -0.22; z: 0; flutes: 26; depth: 0.0025
                    profile: [-0.285,0, -0.285,0.046, -0.235,0.046, -0.235,0.03, -0.14,0.03, -0.14,0] }
            }
        }
        FoldingPart { // folds under the frame
            id: stock
            startsOpen: true
            position: "1.20,0,-0.10"; swings: [312,151]; fingerWay: "1.8,0,0.5"; sounds: "stockFold"
            Extrusion { width: 0.024; middle: 0.115; bothSides: true; bevel: 0.004; round: 0.03
                outline: [1.155,-0.055, 1.25,-0.062, 2.23,-0.192, 2.270,-0.200, 2.270,-0.240, 2.23,-0.250, 1.25,-0.138, 1.155,-0.145] }
            Pressed { y: 0.127; bothSides: true; line: [1.34,-0.112, 2.13,-0.212]; width: 0.030; out: -0.005; soft: 0.006 } // two arms, grooved
            Pin { x: 1.20; z: -0.10; bevel: 0.003
                profile: [-0.140,0, -0.140,0.038, -0.127,0.044, 0.127,0.044, 0.140,0.038, 0.140,0.020, 0.136,0.018, 0.136,0] }
            DrivenPin { // the butt plate lays itself flat
                by: stock.foldedFraction; led: [0.5,0, 1,1]; at: "2.245,0,-0.22"; swings: [20,-52]
                material: ""; from: -0.135; to: 0.135; radius: 0.03
                Loft { oval: [0.15]; widths: [0.11, 0.17, 0.17, 0.17, 0.11]; round: 1; bevel: 0.006
                    top: [2.267,-0.050, 2.295,-0.16, 2.303,-0.32, 2.295,-0.48, 2.267,-0.600]
                    bottom: [2.235,-0.062, 2.253,-0.16, 2.257,-0.32, 2.253,-0.48, 2.235,-0.588] }
            }
        }
        BentTrigger {
            id: trigger
            pushedFraction: 0.33; pushedBack: receiver.Turning || receiver.Sliding || (bolt.back > 0.78 && bolt.back < 0.888) // by the sear, on which bolt or tube presses
            x: 0.52; z: -0.14; tip: -0.365; material: "nitrided"
            Node { id: triggerHook; position: "0.485,0,-0.178" }
        }
        DrivenPlate {
            id: sear; by: trigger.onSear || (receiver.On && bolt.Midway && bolt.back > 0.78); at: "0.52,0,-0.13"; swings: [30,22.4]
            width: 0.05; bevel: 0.004; round: 0; outline: [0.18,-0.12, 0.18,-0.072, 0.21,-0.072, 0.23,-0.115, 0.54,-0.12, 0.54,-0.15, 0.25,-0.15]
        }
        // between trigger and sear
        DrivenPlate { id: searLever; by: trigger.pulled; at: "0.62,0,-0.165"; swings: [30,42]; width: 0.035
            outline: [0.49,-0.155, 0.49,-0.175, 0.63,-0.185, 0.65,-0.165, 0.63,-0.145] }
        Spring { from: 0.485; to: 0.33; axis: -0.178; radius: 0.012; wire: 0.005; turns: 12; pressedBy: triggerHook } // draws the trigger forward again
        // pushes the lever up
        DrivenPin { id: triggerPin; by: trigger.pulled; at: "0.535,0,-0.20"; slidesBy: "0,0,0.015"; z: -0.195; from: -0.035; to: 0.035; radius: 0.012 }
        // the bolt runs against it at the end of its way
        DrivenRod { id: buffer; follows: springTail; followsWhen: nested; at: "0.73,0,0"; slidesBy: "0.07,0,0"; profile: [0.73,0.045, 0.73,0.07, 0.76,0.07, 0.76,0.045] }
        Node { Spring { from: 0.76; to: 1.18; radius: 0.058; wire: 0.014; turns: 14; pressedBy: buffer } }
        Lathe { material: "nitrided"; profile: [0.85,0.069, 0.85,0.078, 1.17,0.078, 1.17,0.069, 0.85,0.069] } // in its sleeve
    }

    SlidingPart { // free once the latch is open and the trigger pulled: a quarter turn, then forward
        id: receiver
        mass: 1.2
        fittedAt: "0.0,0,0.0"; handAngles: "50,0,0"; givesWay: 0.12; seatRadius: 0.3
        Stretch { name: "Turning"; turnsTo: "50,0,0"; fingerWay: "-0.08,0,0" }
        Stretch { to: "-0.6,0,0"; letGo: Stretch.Onward; time: 0.15 } // the spring behind the bolt pushes it
        Stretch { name: "Lifting"; to: "-0.8,0,0.5"; letGo: Stretch.Onward; time: 0.15 } // clear of the frame
        freeWhen: latch.Open; leavesWhen: trigger.pulled > 0.6; pushedOutWhen: latch.Open && trigger.pulled > 0.6
        fitsWhen: !bolt.Between; closesWhen: latch.Open // the frame is behind a bolt that is half out
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        Node {
            id: tube
            Lathe { profile: [-0.86,0.08, -0.86,0.098, -0.66,0.098, -0.66,0.08] }
            TubeWall { from: -0.665; to: -0.36; radius: 0.091; first: 71; last: -46 } // open above for the cases, below for the rounds
            TubeWall { from: -0.665; to: -0.60; radius: 0.091; first: 64; last: 226 }
            TubeWall { from: -0.60; to: -0.36; radius: 0.091; first: 177; last: 226 } // below the port
            TubeWall { from: -0.665; to: -0.640; radius: 0.091; first: 220; last: 320 }
            TubeWall { from: -0.36; to: 0.33; radius: 0.091; first: 17; last: 355 } // slotted on the left for the handle
            TubeWall { from: 0.33; to: 0.39; radius: 0.091; first: 55; last: 355 } // its safety notch
            TubeWall { from: 0.39; to: 0.42; radius: 0.091; first: 17; last: 355 }
            TubeWall { from: 0.42; to: 1.16; radius: 0.091; first: 17; last: 378.3 }
        }
        // dark behind the slot, except for the bolt
        Marking { material: "engraved"; line: [-0.36,0.009, 0.42,0.009]; y: 0.012; thickness: 0.07 }
        Block { visible: false; width: 0.18; corners: [0.60,-0.09, 1.10,0.09] } // what lies on the table
        Marking { angles: "90,0,0"; text: "MP 40   bnz 42"; x: 0.88; y: 0.1005; z: 0.01; height: 0.026 }
        // magazine well: it hugs the magazine, rounded in front, ribbed
        Block { width: 0.014; middle: 0.076; bothSides: true; bevel: 0.004; round: 0.015; corners: [-0.620,-0.37, -0.398,-0.05] }
        Loft { oval: [0.9]; widths: [0.166]; top: [-0.603,-0.05, -0.603,-0.37]; bottom: [-0.638,-0.05, -0.638,-0.37] }
        Strip { width: 0.15; thickness: 0.014; round: 0; path: [-0.400,-0.05, -0.400,-0.37] }
        Pressed { y: 0.083; bothSides: true; line: [-0.580,-0.12, -0.580,-0.325]; width: 0.026; out: 0.007; count: 4; step: "0.046,0,0" }
        Loft { oval: [0.3]; widths: [0.176]; bevel: 0.006; top: [-0.392,-0.366, -0.392,-0.384]; bottom: [-0.645,-0.366, -0.645,-0.384] } // its rim
        // holds the catch's spring
        Extrusion { material: "nitrided"; width: 0.11; bevel: 0.012; round: 0.015
            outline: [-0.405,-0.07, -0.405,-0.20, -0.375,-0.225, -0.345,-0.205, -0.335,-0.07] }
        // sights
        Extrusion { width: 0.084; bevel: 0.004; round: 0.01; outline: [-0.335,0.08, -0.325,0.112, -0.20,0.120, -0.155,0.106, -0.135,0.08] }
        Extrusion { width: 0.070; bevel: 0.003; round: 0.006; outline: [-0.232,0.105, -0.222,0.168, -0.204,0.168, -0.190,0.105] } // its notch for 100 m stands
        // the one for 200 m lies before it
        Extrusion { width: 0.050; bevel: 0.003; round: 0.006; outline: [-0.312,0.110, -0.312,0.124, -0.226,0.132, -0.226,0.112] }
        Node {
            id: barrel
            Lathe { profile: [-0.605,0.021, -0.605,0.078, -0.70,0.078, -0.71,0.055, -0.97,0.055] }
            Lathe { flutes: 12; depth: 0.006; profile: [-0.86,0.06, -0.86,0.105, -0.95,0.105, -0.97,0.085, -0.97,0.05] }
            Lathe { bevel: 0.003; profile: [-0.97,0.021, -0.97,0.064, -1.035,0.064, -1.045,0.057, -1.33,0.052, -1.335,0.047, -1.80,0.044, -1.80,0.023] }
            Lathe { flutes: 30; depth: 0.002; profile: [-1.785,0.03, -1.785,0.055, -1.845,0.055, -1.86,0.046, -1.86,0.023] } // the cap over its thread
            Lathe { material: "engraved"; bevel: 0; profile: [-1.85,0.024, -1.85,0] }
            // the bar on which it rests, hooked in front, and the front sight in its hood
            Extrusion { material: "polymer"; width: 0.06; bevel: 0.01; round: 0.012
                outline: [-1.70,-0.04, -1.71,-0.135, -1.675,-0.135, -1.65,-0.108, -1.02,-0.108, -0.98,-0.05] }
            Lathe { bevel: 0.006; profile: [-1.78,0.044, -1.78,0.062, -1.68,0.062, -1.68,0.044] }
            Extrusion { width: 0.014; bevel: 0.003; outline: [-1.74,0.055, -1.735,0.14, -1.725,0.14, -1.72,0.055] }
            Sheet { from: -1.77; to: -1.69; thickness: 0.01; round: 0.03; path: [-0.035,0.06, -0.045,0.115, 0,0.155, 0.045,0.115, 0.035,0.06] }
        }
        MagazineCatchPlate {
            id: magazineCatch
            handsTo: receiver; handsWhen: magazine.Off
            at: "-0.37,0,-0.28"; swings: [40,32]; material: "nitrided"; width: 0.10; bevel: 0.004
            outline: [-0.396,-0.350, -0.396,-0.19, -0.355,-0.19, -0.350,-0.24, -0.322,-0.325, -0.328,-0.350]
            Block { width: 0.104; bevel: 0.003; corners: [-0.350,-0.340, -0.314,-0.332]; count: 4; step: "-0.003,0,0.016" } // ribbed for the thumb
        }
    }

    BoxMagazine {
        id: magazine
        fittedTo: receiver
        mass: 0.25
        lips: "-0.43,0,-0.08"; capacity: 32; pitch: 0.0345; side: 0.013; room: 1.5
        fittedAt: "-0.52,0,-0.38"
        Stretch { to: "-0.52,0,-0.75" }
        fitsWhen: receiver.On
        MagazineBox { wide: 0.125; ribs: [0.27, 0.66]; rib: 0.038; out: 0.0035; plain: 0.27; plate: 0.018; bevel: 0.003; back: [-0.420,-0.10, -0.420,-1.27]
            front: [-0.600,-0.10, -0.600,-1.27] }
        // through the floor plate's hole the stud that holds it
        Pin { material: "engraved"; angles: "-90,0,0"; x: -0.51; z: 0; bevel: 0; radius: 0.026; from: 1.278; to: 1.289 }
        Pin { angles: "-90,0,0"; x: -0.51; z: 0; radius: 0.02; from: 1.278; to: 1.292 }
    }

    OpenBolt {
        id: bolt; material: "steel"
        fittedTo: receiver
        lockedWhen: receiver.Between
        mass: 0.6
        stroke: Way { from: "-0.35,0,0"; to: "0.31,0,0" }
        rate: 500; sprungWhen: spring.On && !receiver.Off; fires: shots.feed; firesFrom: 0.45
        // the sear, which stays in the frame; turned up there, the handle holds it, too
        Catch { at: 0.24; when: (receiver.On && !trigger.trips) || notch.Safe }
        Catch { at: 0.275; when: notch.Safe }
        RearStop { at: 0.285; when: notch.Safe }
        fittedAt: "0.31,0,0"; Stretch { to: "1.42,0,0" }
        freeWhen: receiver.Off; fitsWhen: receiver.Off
        Lathe { profile: [-0.60,0.028, -0.60,0.064, -0.45,0.064, -0.45,0.078, -0.42,0.078, -0.42,0.064, -0.16,0.064, -0.16,0.078, -0.12,0.078,
                -0.12,0.05] }
        TubeWall { from: -0.58; to: -0.15; radius: 0.070; first: -10; last: 240 } // its grooves take ejector and sear
        Block { width: 0.036; corners: [-0.595,-0.08, -0.47,-0.03] } // pushes the round
        Block { visible: false; width: 0.156; corners: [-0.60,-0.078, -0.12,0.078] } // what lies on the table
        TopExtractor { id: extractor; pivot: "-0.45,0,0.04"; face: -0.60; swings: [0,4] }
        Toggle { // turned up behind the sear it lies in the safety notch; the finger keeps the bolt all the while
            id: notch; drawnBy: bolt; handsTo: bolt; passes: true; fingerWay: "0,0,0.1"; soundToggle: "soundOn"
            Notch { name: "InSlot"; at: 0 }
            Notch { name: "Safe"; at: 1; when: bolt.FarBack }
            position: "-0.27,0,0"; homeAngles: "0,0,0"; endAngles: "35,0,0"
            Pin { x: -0.27; z: 0.009; bevel: 0.01; radius: 0.016; from: 0.05; to: 0.15 }
            Extrusion { width: 0.075; middle: 0.165; bevel: 0.016; round: 0.014
                outline: [-0.322,0.022, -0.310,0.038, -0.280,0.047, -0.245,0.043, -0.217,0.022, -0.205,-0.012,
                    -0.208,-0.058, -0.225,-0.072, -0.245,-0.062, -0.252,-0.030, -0.270,-0.012, -0.308,-0.008] }
            TouchBox { position: "-0.27,0.17,0"; size: "0.20,0.16,0.20" }
        }
    }
    DrawnPart { // a spring in three tubes that slide into each other
        id: spring
        fittedTo: bolt
        mass: 0.15
        fittedAt: "0.2,0,0"; drawnTo: "0.6,0,0"; letGo: Stretch.Nearer; seatRadius: 0.3
        Node { id: springTail; position: "0.12,0,0" }
        leavesWhen: receiver.Off; fitsWhen: !bolt.On; handsTo: bolt; handsWhen: receiver.Off && bolt.On
        soundHome: "springIn"; soundOut: "springOut"; soundFallDown: "fallSteelLight"
        Lathe { material: "blued"; profile: [-0.50,0, -0.50,0.046, 0.12,0.046, 0.12,0.038] }
        DrivenRod { id: middleTube; follows: springRest; followsWhen: nested; at: "0.70,0,0"; slidesBy: "-0.52,0,0"; material: "blued"
            profile: [0.08,0.030, 0.08,0.038, 0.68,0.038, 0.68,0.030] }
        DrivenRod { id: rearTube; follows: springRest; followsWhen: nested; at: "1.20,0,0"; slidesBy: "-0.75,0,0"; material: "blued"
            profile: [0.62,0, 0.62,0.028, 1.16,0.028, 1.16,0.060, 1.20,0.060, 1.20,0]; TouchBox { position: "1.18,0,0"; size: "0.18,0.16,0.16" } }
    }

    SubmachineRounds {
        id: shots
        face: -0.60; muzzle: -1.86; box: "1.4,-0.07,-1.2"
        risesEarly: true; reachesRoundsWhen: receiver.On; ejectAngle: "0,20,0"
    }

    GameController {
        TakeApart {
            Step { brings: magazine.Off; still: latch.Closed }
            Step { name: "chamber checked"; brings: !feed.Chambered; reaches: bolt.FarBack; still: latch.Closed; shows: notch }
            Step { brings: receiver.Off; shows: [latch, trigger, receiver] }
            Step { brings: bolt.Off; ignores: spring }
            Step { brings: spring.Off }
        }
        PutTogether {
            still: !feed.Chambered
            Step { brings: spring.On }
            Step { brings: bolt.On }
            Step { brings: receiver.On && latch.Closed }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, receiver, tube] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, bolt, notch, spring, middleTube, rearTube] }
    }
}
