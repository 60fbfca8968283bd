import Armourer

// 680 mm with the butt drawn out, from muzzle (x -1.63) to butt plate. The bore lies at z 0, the closed bolt's face at
// x -0.50. Three like pins hold stock, trigger housing and handguard.
ModelScene {
    cartridge: "9x19"
    RootDetail {
        id: receiver; material: "nitrided" // black lacquer
        Node { // pressed steel: the stock's rails lie in a long flute on either side
            id: body
            component Wall: Sheet { thickness: 0.014; round: 0.005
                path: [0,0.136, 0.022,0.133, 0.043,0.125, 0.061,0.113, 0.074,0.096, 0.083,0.077, 0.086,0.055,
                    0.073,0.044, 0.073,-0.010, 0.086,-0.021, 0.086,-0.05, 0.081,-0.1] }
            Wall { from: -0.60; to: -0.46; bothSides: true }
            Wall { from: -0.46; to: -0.19 } // on the right, the port
            Sheet { from: -0.46; to: -0.19; thickness: 0.014; round: 0.005; path: [-0.081,-0.10, -0.086,-0.05, -0.086,-0.021, -0.073,-0.010, -0.073,0.044] }
            Wall { from: -0.19; to: 0.58; bothSides: true }
            Block { width: 0.184; bevel: 0.008; round: 0.012; corners: [-0.24,-0.072, 0.46,-0.044] }
            Lathe { profile: [-0.59,0.045, -0.59,0.075, -0.65,0.075, -0.65,0.045] }
            Lathe { axis: 0.085; profile: [-0.60,0.035, -0.60,0.05, -1.455,0.05, -1.475,0.041, -1.475,0.0] } // the cocking tube, and its slot
            Block { material: "engraved"; width: 0.010; middle: 0.047; bevel: 0.001; corners: [-1.30,0.074, -0.78,0.096] }
            // the well fits the magazine
            Extrusion { width: 0.022; middle: 0.076; bothSides: true; bevel: 0.008; round: 0.02
                outline: [-0.535,-0.02, -0.525,-0.235, -0.303,-0.235, -0.303,-0.02] }
            Extrusion { width: 0.184; round: 0.008; outline: [-0.530,-0.212, -0.528,-0.240, -0.297,-0.240, -0.297,-0.212] } // the well's flared rim
            Marking { text: "MP5"; x: -0.415; z: -0.130; y: 0.0885; height: 0.028 }
            Marking { text: "Kal. 9mm x 19"; x: -0.415; z: -0.172; y: 0.0885; height: 0.014 }
            // the barrel's block is welded in
            Pressed { y: 0.085; bothSides: true; line: [-0.575,-0.035]; width: 0.016; out: -0.0012; soft: 0.005; count: 3; step: "0,0,0.055" }
            // the rails inside are welded in, too
            Pressed { y: 0.085; bothSides: true; line: [-0.06,0.068]; width: 0.014; out: -0.0012; soft: 0.005; count: 4; step: "0.17,0,0" }
            Pressed { y: 0.085; bothSides: true; line: [-0.14,-0.046, 0.42,-0.046]; width: 0.018; out: 0.004; soft: 0.004 } // ribs stiffen the sheet
            Pressed { y: 0.078; bothSides: true; line: [-0.15,0.092, 0.24,0.092]; width: 0.016; out: -0.004; soft: 0.003 }
            Pressed { y: 0.086; bothSides: true; line: [-0.46,-0.060, -0.22,-0.060]; width: 0.012; out: -0.004; soft: 0.003 } // creased above the magazine
            Milled { // it is wider round the barrel's block
                nose: -10; thickness: 0.02; corners: 0.004; bevel: 0.006
                section: [0.090,-0.048, 0.091,0.040, 0.089,0.060, 0.085,0.080, 0.077,0.099, 0.064,0.116]
                outline: [-0.602,0.116, -0.602,-0.048, -0.463,-0.048, -0.463,-0.014, -0.479,-0.009, -0.489,0.005, -0.491,0.017,
                    -0.489,0.029, -0.479,0.043, -0.463,0.048, -0.463,0.080, -0.480,0.116]
            }
            Strip { width: 0.15; thickness: 0.02; round: 0; path: [-0.534,-0.09, -0.523,-0.230] }
            Block { width: 0.15; bevel: 0.003; corners: [-0.310,-0.112, -0.250,-0.048] } // behind the magazine
            PinBore { of: pin1 }
            Marking { text: "C 284 617"; x: 0.365; z: 0.066; y: 0.093; height: 0.018 }
        }
        // drum sight, and the post in its ring
        Lathe { // a leaning cup: the view goes through its rear wall, over the lower front one
            position: "0.45,0,0.155"; angles: "0,72,0"; bevel: 0.005
            profile: [-0.02,0, -0.02,0.044, -0.054,0.044, -0.054,0.057, -0.01,0.059, -0.01,0.063, 0.02,0.063, 0.02,0]
        }
        Extrusion { bevel: 0.012; round: 0.02; outline: [0.31,0.115, 0.355,0.145, 0.375,0.168, 0.53,0.168, 0.55,0.145, 0.58,0.115] }
        Extrusion { width: 0.04; round: 0.008; outline: [-1.25,-0.02, -1.235,-0.102, -1.165,-0.102, -1.15,-0.02]; slots: [-1.20,-0.075, -1.20,-0.075, 0.040] } // the handguard's pin goes through it
        // joins tube and barrel
        Extrusion { width: 0.106; round: 0.012; outline: [-1.425,-0.050, -1.440,0.02, -1.440,0.139, -1.335,0.139, -1.322,0.115, -1.322,0.01, -1.335,-0.050] }
        Pressed { y: 0.053; bothSides: true; outline: [-1.44,0.139, -1.44,0.038, -1.322,0.038, -1.322,0.139]; out: 0.007; soft: 0.012 }
        Pin { x: -1.38; z: 0.012; radius: 0.012; length: 0.112 }
        Extrusion { width: 0.066; bevel: 0.006; outline: [-1.408,0.13, -1.390,0.142, -1.350,0.142, -1.332,0.13] }
        Lathe { axis: 0.182; bevel: 0.002; profile: [-1.390,0.044, -1.390,0.053, -1.350,0.053, -1.350,0.044, -1.390,0.044] }
        Extrusion { width: 0.012; bevel: 0.002; outline: [-1.375,0.14, -1.373,0.19, -1.367,0.19, -1.365,0.14] }
        Node {
            id: barrel
            Lathe { profile: [-0.51,0.022, -0.51,0.06, -0.72,0.06, -0.72,0.044, -1.56,0.038, -1.62,0.038, -1.63,0.034, -1.63,0.022] }
            Block { width: 0.094; bevel: 0.006; round: 0.006; corners: [-1.565,-0.018, -1.53,0.018] } // lugs for silencers
        }
        Node { id: port; position: "-0.35,-0.09,0.05"; angles: "40,0,0" }
        PinHole { id: stockHole; position: "0.53,0,-0.055"; fitsWhen: buttStockRoot.On }
        PinHole { id: gripHole; position: "-0.17,0,-0.125"; fitsWhen: grip.On || grip.Open || (grip.Sliding && grip.out < 0.3) } // on it the housing swings
        PinHole { id: guardHole; position: "-1.20,0,-0.075"; fitsWhen: handguard.On }

        CockingHandle { // in the tube above the barrel; turned up at its rear end it stays there
            id: chargeTube
            fittedAt: "-1.28,0.0,0.085"; keptBackWhen: notch.Notched; captive: true; Stretch { name: "Drawn"; to: "-0.82,0.0,0.085"; time: 0.1 }
            Node { id: hook; position: "-0.33,0,0.085" }
            Rod { material: "steel"; axis: 0.085; from: -1.30; to: -0.802; radius: 0.030 } // pushes the bolt's tube back
            HandleNotch {
                id: notch; material: "polymer"; handle: chargeTube
                position: "-1.28,0,0.085"; homeAngles: "0,0,0"; endAngles: "45,0,0"
                Pin { x: -1.28; z: 0.085; bevel: 0.006; radius: 0.022; from: 0.03; to: 0.064 }
                // flared, and swept back
                Lathe { position: "-1.285,0.048,0.085"; angles: "0,0,38"; bevel: 0.007
                    profile: [-0.01,0, -0.01,0.018, 0.03,0.019, 0.09,0.025, 0.125,0.033, 0.142,0.033, 0.150,0.022, 0.150,0] }
            }
        }
        PaddleCatch { id: magazineCatch; material: "nitrided"; x: -0.265; z: -0.16; tip: -0.265 }
        // the button that works the catch from the right
        DrivenPin { id: catchButton; by: magazineCatch.held || magazine.held; at: "-0.28,-0.10,-0.135"; slidesBy: "0,0.012,0"; material: ""
            profile: [-0.115,0, -0.112,0.018, -0.08,0.02, -0.08,0] }
    }

    component LikePin: AnyHolePin { r: 0.02; seatRadius: 0.3; tableAngles: "0,0,90"; holes: [stockHole, gripHole, guardHole] }
    LikePin { id: pin1; hole: stockHole; x: 0.53; z: -0.055; tableAt: "1.5,0,-0.7" }
    LikePin { id: pin2; hole: gripHole; x: -0.17; z: -0.125; tableAt: "1.5,0,-0.9" }
    LikePin { id: pin3; hole: guardHole; x: -1.20; z: -0.075; tableAt: "1.5,0,-1.1" }

    BoxMagazine {
        id: magazine
        tableAt: "-2.0,0,-0.7"; mass: 0.17
        lips: "-0.34,0,-0.075"; capacity: 30; pitch: 0.029; side: 0.021; bend: 0.8; straight: 12; room: 1.5
        fittedAt: "-0.45,0,-0.25"; seatRadius: 0.25
        Stretch { name: "Rocking"; to: "-0.45,0,-0.29" }
        Stretch { to: "-0.435,0,-0.52" }
        MagazineBox { material: "nitrided"; wide: 0.12; ribs: [0.3, 0.68]; plate: 0; back: [-0.330,-0.09, -0.330,-0.41, -0.345,-0.72, -0.424,-1.032]
            front: [-0.498,-0.09, -0.498,-0.41, -0.508,-0.67, -0.583,-0.982] }
        FloorPlate { material: "nitrided"; front: "-0.583,-0.981"; back: "-0.424,-1.031"; wide: 0.12 }
    }

    SlidingPart {
        id: handguard; material: "polymer"
        PinBore { of: pin3; wall: 0.094 }
        tableAt: "-1.0,0,-0.55"; allAngles: "0,40,0"; mass: 0.12
        fittedAt: "-0.74,0,-0.02"; seatRadius: 0.25
        Stretch { name: "Tilting"; turnsTo: "0,30,0"; fingerWay: "0,0,-0.08" }
        Stretch { to: "-0.74,0,-0.14" }
        freeWhen: guardHole.Empty
        // the broad one, which shields the hand from the barrel
        Loft { oval: [0.3, 0.35]; widest: 0.4; widths: [0.165, 0.20, 0.218, 0.22, 0.21]; round: 0.06; bevel: 0.008; top: [-1.31,0.045, -0.603,0.052]
            bottom: [-1.31,-0.085, -1.24,-0.110, -1.0,-0.138, -0.70,-0.158, -0.603,-0.150] }
        Pressed { y: 0.11; bothSides: true; line: [-1.10,-0.095, -0.67,-0.105]; width: 0.011; soft: 0.006; out: -0.006; count: 5; step: "0,0,0.024" }
    }

    DrawnPart { // it closes the receiver behind bolt and spring; without its pin a shot knocks it loose, and the next one throws it off with both
        id: buttStockRoot; material: "nitrided"
        tableAt: "0.9,0,0.85"; mass: 0.35
        fittedAt: "0.65,0,0.0"; drawnTo: "0.76,0,0.0"
        leavesWhen: stockHole.Empty && !bolt.fliesBack
        fitsWhen: stockHole.Empty && !bolt.Leaving && (recoil.Off || recoil.out < 0.5) // nothing sticks out far
        pushedOutWhen: stockHole.Empty && bolt.On && bolt.back > 0.99 && !bolt.fliesBack && !chargeTube.held && !notch.Notched
        thrownOffWhen: bolt.hitsRear && buttStockRoot.Sliding
        soundFallDown: "fallPolymer"
        // reaches into the receiver, below the drawn bolt
        Extrusion { width: 0.14; bevel: 0.006; round: 0.010; outline: [0.50,-0.085, 0.50,0.012, 0.550,0.016, 0.550,0.100, 0.60,0.100, 0.60,-0.085]
            slots: [0.53,-0.055, 0.53,-0.055, 0.044] }
        Block { material: "rubber"; width: 0.10; round: 0.010; corners: [0.541,0.026, 0.555,0.090] } // its buffer
        Node {
            id: stockCover
            Milled { // a cast cap, planed off toward its rear
                nose: 100; corners: 0.02; bevel: 0.006; section: [0.084,-0.108, 0.100,-0.080, 0.106,-0.030, 0.106,0.060, 0.086,0.108, 0.050,0.138]
                outline: [0.582,0.138, 0.690,0.138, 0.735,0.105, 0.742,0.02, 0.735,-0.070, 0.710,-0.108, 0.582,-0.108]
                cuts: [0.690,0.106,0, 0.690,0.106,0.1, 0.742,0.100,0]
            }
            Pressed { y: 0.106; bothSides: true; line: [0.606,0.052, 0.606,-0.022]; width: 0.012; out: -0.005; soft: 0.005; count: 3; step: "0.026,0,0" }
        }
        // what lies on the table
        Block { visible: false; width: 0.20; corners: [0.06,-0.085, 1.70,0.138] }
        Block { visible: false; width: 0.20; corners: [1.66,-0.485, 1.78,0.138] }
        SlidingPart { // two bars; a lever in the plate frees them
            id: buttStock; material: "nitrided"
            captive: true
            lockedWhen: bolt.fliesBack
            handsTo: buttStockRoot; handsWhen: stockHole.Empty || !buttStockRoot.On
            fittedTo: buttStockRoot
            fittedAt: "1.30,0,0.0"
            Stretch { name: "In"; to: "0.50,0,0.0"; clicksWhen: true }
            latches: stockLever
            soundHome: "soundToggle"
            Block { width: 0.022; middle: 0.088; bothSides: true; bevel: 0.006; round: 0.004; corners: [0.60,-0.009, 1.72,0.043] }
            Pressed { y: 0.099; bothSides: true; line: [0.60,0.017, 1.66,0.017]; width: 0.020; out: -0.006; soft: 0.006 } // fluted, too
            Milled { // the steel shoe that takes both bars
                nose: 100; corners: 0.02; bevel: 0.006; section: [0.070,-0.42, 0.100,-0.10, 0.108,-0.030, 0.108,0.070, 0.085,0.105]
                outline: [1.655,0.092, 1.640,0.070, 1.640,-0.030, 1.668,-0.075, 1.700,-0.40, 1.738,-0.42, 1.728,-0.10, 1.728,0.105, 1.690,0.105]
            }
            Milled { // the rubber that lies at the shoulder
                material: "rubber"; nose: 100; corners: 0.022; bevel: 0.010; section: [0.062,-0.485, 0.078,-0.44, 0.096,-0.10, 0.096,0.090, 0.078,0.135]
                outline: [1.712,0.135, 1.706,0.10, 1.706,-0.10, 1.722,-0.47, 1.745,-0.485, 1.792,-0.482, 1.778,-0.36, 1.762,-0.16, 1.764,0.02, 1.782,0.112,
                    1.775,0.135]
            }
            PiecePlate { id: stockLever; at: "1.69,0,-0.05"; swings: [40,28]; width: 0.05; corners: [1.665,-0.14, 1.69,-0.02] }
        }
    }

    SlidingPart { // behind, only the stock holds the trigger housing: with that drawn back it swings down on its pin
        id: grip; material: "polymer"
        PinBore { of: pin2; wall: 0.086 }
        tableAt: "-0.4,0,-0.7"; tableAngles: "0,40,0"; mass: 0.3
        fittedAt: "-0.17,0,-0.125"; homeAngles: "0,40,0"; handAngles: "0,65,0"
        Stretch { name: "Open"; turnsTo: "0,65,0"; letGo: Stretch.OuterEnd; fingerWay: "0,0,-0.2" }
        Stretch { to: "-0.17,0,-0.345"; when: gripHole.Empty }
        leavesWhen: !buttStockRoot.On; closesWhen: !buttStockRoot.On
        pushedHomeWhen: grip.Sliding && gripHole.Filled // the pin draws it up
        soundHome: "coverOn"; soundUnlock: "soundUnlock"
        // a housing and a strap of steel; only the grip is moulded
        Extrusion { material: "nitrided"; width: 0.178; bevel: 0.006; round: 0.02
            outline: [-0.258,-0.082, 0.575,-0.082, 0.575,-0.13, 0.53,-0.19, 0.45,-0.215, 0.05,-0.20, -0.258,-0.17] }
        GuardBow { material: "nitrided"; width: 0.078; bevel: 0.006; thickness: 0.017; roots: [0.024, 0.017]
            line: [-0.152,-0.175, -0.140,-0.265, -0.118,-0.345, -0.060,-0.378, 0.06,-0.382, 0.34,-0.380] }
        Loft { oval: [0.45, 0.65, 0.65]; widths: [0.17, 0.155, 0.165, 0.155]; bevel: 0.025
            top: [0.572,-0.12, 0.568,-0.143, 0.460,-0.279, 0.558,-0.604, 0.585,-0.67]
            bottom: [0.2,-0.15, 0.255,-0.25, 0.300,-0.42, 0.352,-0.63, 0.355,-0.685] }
        // rough where the palm lies
        Pressed { material: "stippled"; y: 0.08; bothSides: true; out: 0.005; soft: 0.012; round: 0.06
            outline: [0.300,-0.31, 0.445,-0.30, 0.480,-0.41, 0.545,-0.63, 0.380,-0.645, 0.335,-0.47] }
        Marking { material: "white"; text: "S"; x: 0.212; z: -0.108; y: 0.089; height: 0.017 }
        Marking { material: "red"; text: "E"; x: 0.198; z: -0.147; y: 0.089; height: 0.017 }
        Marking { material: "red"; text: "F"; x: 0.205; z: -0.185; y: 0.089; height: 0.017 }
        Toggle {
            id: selector
            lockedWhen: !grip.On
            position: "0.36,0.085,-0.13"
            Notch { name: "Auto"; at: 10 }
            Notch { name: "Single"; at: 25 }
            Notch { name: "Safe"; at: 40 }
            // it rises toward its end
            Loft { position: "0,0.112,0"; material: "polymer"; oval: [0.5, 0.85]; bevel: 0.008; round: 0.02; widths: [0.020, 0.036, 0.032]
                top: [0.372,-0.102, 0.325,-0.114, 0.240,-0.163]; bottom: [0.385,-0.148, 0.345,-0.166, 0.252,-0.193] }
            Extrusion { material: "polymer"; width: 0.014; middle: 0.102; bevel: 0.004; round: 0.012
                outline: [0.390,-0.141, 0.373,-0.105, 0.338,-0.111, 0.240,-0.165, 0.248,-0.189, 0.355,-0.163] }
            Pin { x: 0.36; z: -0.13; profile: [0.08,0, 0.08,0.03, 0.12,0.028, 0.122,0.02, 0.122,0] }
        }
        BentTrigger {
            id: trigger
            lockedWhen: !grip.On
            blockedWhen: selector.Safe; resets: 0.2
            x: 0.1; z: -0.13; tip: -0.345; material: "nitrided"
        }
        SelectiveHammer { id: hammer; pinX: 0.115; pinZ: -0.075; carrierReachesWhen: grip.On; strikesWhen: grip.On && boltHead.On && striker.On }
        SelectiveSears { id: searAuto; pinX: 0.115; pinZ: -0.075 }
        DrivenPlate { // it rises behind the opened bolt
            id: ejector; by: !grip.On || bolt.back; led: [0.25,0, 0.4,1]; at: "0,0.02,-0.1"; swings: [30,38]; width: 0.014
            outline: [-0.20,-0.10, -0.20,-0.082, 0.02,-0.09, 0.02,-0.115]
            Node { id: ejectorFoot; position: "-0.13,0.02,-0.10" }
        }
        Spring { position: "-0.13,0.02,-0.10"; angles: "0,90,0"; from: 0; to: 0.05; radius: 0.009; wire: 0.004; turns: 6; pressedBy: ejectorFoot }
        DrivenPlate {
            id: sear; by: trigger.pulled; at: "0.1,0,-0.13"; swings: [30,24]; material: ""; width: 0.05
            outline: [0.06,-0.145, 0.06,-0.115, 0.26,-0.105, 0.26,-0.135]
            Node { id: searTail; position: "0.235,0,-0.107" }
        }
        Spring { position: "0.235,0,-0.107"; angles: "0,270,0"; from: 0; to: 0.06; radius: 0.012; wire: 0.004; turns: 6; pressedBy: searTail }
    }

    HeavyCarrier { // the carrier; rollers in its head hold it shut until it has drawn the locking piece away
        id: bolt
        lockedWhen: bolt.On && (!buttStockRoot.Off || !recoil.Off)
        tableAt: "1.45,0,0"; allAngles: "0,90,0"; mass: 0.5
        handle: chargeTube; stroke: Way { from: "-0.30,0,0"; to: "0.16,0,0" }
        rate: 800; sprungWhen: squeezed; soundCaught: ""
        FrontStop { on: hook; when: chargeTube.held || notch.Notched }
        Catch { at: 0.08; when: recoil.Off } // it stays where it is pushed to
        fittedAt: "0.16,0,0"; seatRadius: 0.25; Stretch { to: "1.05,0,0" }
        freeWhen: buttStockRoot.Off && recoil.Off; thrownOffWhen: bolt.hitsRear && !buttStockRoot.On // nothing stops it behind
        Milled { // the receiver's flutes guide it; behind, it is cut away over the hammer
            material: "steel"; nose: 100; corners: 0.014; bevel: 0.005
            section: [0.058,-0.055, 0.071,-0.044, 0.071,-0.024, 0.058,-0.014, 0.058,0.044, 0.071,0.055, 0.070,0.076, 0.046,0.112]
            outline: [-0.38,-0.050, -0.38,0.112, 0.08,0.112, 0.08,0.018, 0.035,0.018, 0.010,-0.020, -0.09,-0.020, -0.12,-0.055, -0.35,-0.055]
        }
        Marking { text: "617"; x: -0.28; z: 0.015; y: 0.058; height: 0.020 }
        Lathe { material: "steel"; axis: 0.085; profile: [-0.80,0.018, -0.80,0.036, -0.36,0.036, -0.36,0.0] } // reaches into the cocking tube
        Node { id: springSeat; position: "-0.20,0,0.085" }
        TouchBox { position: "-0.13,0,0.03"; size: "0.24,0.20,0.13" } // through the receiver's walls, once nothing holds it in there
    }
    BoltInCarrier { // the bolt head; turned, it slides off the loose carrier
        id: boltHead
        led: [0,0, 0.05,1]
        fittedTo: bolt
        tableAt: "0.95,0,-0.4"; tableAngles: "0,270,0"; mass: 0.08
        fittedAt: "-0.42,0,0.0"; homeAngles: "0,270,0"
        Stretch { name: "Unlocked"; to: "-0.435,0,0.0"; byItself: true; time: 0.05 }
        Stretch { name: "Turned"; turnsTo: "75,270,0"; byItself: true; time: 0.15 }
        Stretch { to: "-0.64,0,0.0"; jumpsTo: 0.1; letGo: Stretch.Onward; staysWhen: boltHead.out > 0.2 } // the firing pin's spring pushes it, but not off
        lockedWhen: !boltHead.Off && !bolt.Off; fitsWhen: bolt.Off && lockingPiece.On
        Lathe { material: "steel"; profile: [-0.488,0.010, -0.488,0.034, -0.50,0.034, -0.50,0.052, -0.455,0.052, -0.455,0.014] }
        Block { material: "steel"; width: 0.080; round: 0.010; corners: [-0.46,-0.046, -0.36,0.046] }
        DrivenRod { // its rollers: out in the barrel's extension, or pressed in as the locking piece draws back
            id: rollLeft; by: bolt.back; led: [0,0, 0.05,1]; at: "-0.42,0.050,0"; slidesBy: "0,-0.014,0"
            tilt: "0,90,0"; from: -0.022; to: 0.022; radius: 0.017
        }
        DrivenRod { id: rollRight; by: rollLeft.moved; at: "-0.42,-0.050,0"; slidesBy: "0,0.014,0"; tilt: "0,90,0"; from: -0.022; to: 0.022; radius: 0.017 }
        TopExtractor { id: extractor; pivot: "-0.40,0,0.025"; face: -0.50; swings: [0,4] }
    }
    DrawnPart {
        id: striker
        pressed: struck.moved
        Driven { id: struck; by: hammer.back || !bolt.Closed; led: [0,0.0273, 0.04,0] } // by the hammer's face
        fittedTo: bolt
        tableAt: "1.0,-0.07,-0.65"; tableAngles: "0,270,0"; mass: 0.01
        fittedAt: "-0.20,0,0.0"; drawnTo: "-0.75,0,0.0"; homeAngles: "0,270,0"
        lockedWhen: !striker.Off && (!bolt.Off || !boltHead.Off); fitsWhen: bolt.Off && lockingPiece.On && boltHead.Off
        pushedHomeWhen: boltHead.held // it makes room for that
        Lathe { material: "steel"; profile: [-0.48,0, -0.475,0.006, -0.30,0.006, -0.30,0.011, 0.095,0.011, 0.095,0] }
        Spring { from: -0.28; to: 0.0; radius: 0.014; wire: 0.004; turns: 16 }
        TouchBox { position: "-0.42,0,0"; size: "0.30,0.12,0.12" } // its thin point, and the locking piece round it
    }
    DrawnPart {
        id: lockingPiece
        fittedTo: bolt
        tableAt: "1.25,0,-0.4"; tableAngles: "0,270,0"; mass: 0.03
        fittedAt: "-0.34,0,0.0"; drawnTo: "-0.54,0,0.0"; homeAngles: "0,270,0"
        lockedWhen: !lockingPiece.Off && (!bolt.Off || !boltHead.Off || !striker.Off)
        fitsWhen: bolt.Off && boltHead.Off && striker.Off
        pushedHomeWhen: boltHead.held || striker.held
        Lathe { material: "steel"; profile: [-0.345,0.012, -0.345,0.034, -0.28,0.034, -0.28,0.026, -0.265,0.026, -0.265,0.034, -0.24,0.034, -0.24,0.012] }
        Node { // seen from above: a wedge between the rollers
            angles: "90,0,0"
            Extrusion { material: "steel"; width: 0.044; bevel: 0.003; outline: [-0.44,-0.011, -0.44,0.011, -0.40,0.013, -0.365,0.030, -0.335,0.030,
                    -0.335,-0.030, -0.365,-0.030, -0.40,-0.013] }
        }
        TouchBox { position: "-0.44,0,0"; size: "0.12,0.12,0.12" }
    }
    Condition { id: squeezed; when: springEnd.moved > 0.01 }
    SlidingPart {
        id: recoil
        tableAt: "1.25,0,0.34"; mass: 0.05; soundHome: "springIn"; soundOut: "springOut"
        fittedAt: "0.46,0,0.085"
        Stretch { to: "1.0,0,0.085"; letGo: Stretch.Onward; staysWhen: !squeezed; time: 0.3 } // behind a drawn bolt it creeps out
        freeWhen: buttStockRoot.Off; fitsWhen: bolt.On
        pushedOutWhen: buttStockRoot.Off && springEnd.moved > 0.2 && (chargeTube.held || notch.Notched); pushedHomeWhen: !buttStockRoot.Off // only the stock keeps it pressed
        thrownOffWhen: bolt.hitsRear && !buttStockRoot.On // with the bolt
        Lathe { axis: 0.085; profile: [-0.15,0, -0.15,0.008, 0.47,0.008, 0.47,0.035, 0.50,0.035, 0.50,0] }
        TouchBox { position: "0.60,0,0.085"; size: "0.24,0.12,0.12" } // behind the open receiver
        DrivenPoint { id: springEnd; at: "-0.24,0,0.085"; slidesTo: "0.32,0,0.085"; follows: springSeat; followsWhen: !recoil.Off && bolt.On }
        Spring { from: -0.24; to: 0.47; axis: 0.085; radius: 0.019; wire: 0.007; turns: 34; pressedBy: springEnd }
    }

    SubmachineRounds {
        face: -0.50; muzzle: -1.64; box: "1.5,-0.07,-1.3"
        feed.bolt: boltHead; ramp: "-0.41,0,-0.05"
    }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: [chargeTube, notch] }
            Step { name: "trigger housing off"; brings: stockHole.Empty && buttStockRoot.Off && gripHole.Empty && grip.Off; judgedWhen: grip.Off; still: !recoil.Off; ignores: guardHole
                shows: [pin1, buttStockRoot, pin2, grip] }
            Step { brings: recoil.Off && bolt.Off; through: [body, magazineCatch, catchButton] }
            Step { name: "bolt apart"; brings: boltHead.Off && striker.Off && lockingPiece.Off }
            Step { brings: guardHole.Empty && handguard.Off; shows: [pin3, handguard] }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: handguard.On && guardHole.Filled; shows: [handguard, pin3] }
            Step { name: "bolt together"; brings: lockingPiece.On && striker.On && boltHead.On; judgedWhen: boltHead.On }
            Step { brings: bolt.On && recoil.On }
            Step { name: "stock and trigger housing on"; brings: grip.On && gripHole.Filled && buttStockRoot.On && stockHole.Filled; judgedWhen: gripHole.Filled && stockHole.Filled
                shows: [grip, pin2, buttStockRoot, pin1] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, body]; edges: [grip, handguard, magazine, stockCover] }
        SeeThrough { level: 2; glass: [grip, handguard, stockCover]; edges: [barrel, bolt, boltHead, buttStockRoot, chargeTube, notch, selector] }
    }
}
