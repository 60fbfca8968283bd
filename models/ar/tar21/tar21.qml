import Armourer

// 720 mm from muzzle (x -2.42) to butt plate. The bore lies at z 0, the closed bolt's face at x 0, far behind the trigger:
// a rod along the magazine joins that to the hammer pack in the butt.
ModelScene {
    cartridge: "5.56x45"
    RootDetail {
        id: plastic; material: "polymer"
        Node {
            id: body
            Moulded { // one shell in steps: what the left hand holds, what carries the sights, the action's housing, the butt
                whole: true; hollow: -1; thickness: 0.012; round: 0.04
                outline: [
                    -1.86,0.112, -1.80,0.130, -1.130,0.190, -1.06,0.205, -0.98,0.240, -0.90,0.245, -0.10,0.250, 0.16,0.250, 0.28,0.264, 0.40,0.268, 0.655,0.266,
                    0.88,0.258, 1.12,0.246,
                    1.12,-0.553, 0.97,-0.498, 0.86,-0.458, 0.74,-0.418, 0.655,-0.390, -0.01,-0.392, -0.06,-0.365, -0.10,-0.305, -0.16,-0.265, -0.30,-0.245,
                    -1.05,-0.214, -1.30,-0.207, -1.62,-0.200, -1.775,-0.165, -1.86,-0.100]
                holes: [[0.03,-0.055, 0.03,0.065, 0.42,0.065, 0.42,-0.055]]
                fields: [
                    { y: 0.116, edge: 0.010 },
                    { y: [0.050, 0.069, 0.088, 0.099, 0.110, 0.111, 0.113, 0.114, 0.112, 0.111, 0.106, 0.099, 0.086], edge: 0.012, soft: 0.006, round: 0.001,
                        outline: [-2,0.195, -1.117,0.195, -1.117,-0.21, -2,-0.21] },
                    { out: -0.030, soft: 0.22, outline: [-2.5,0.8, -1.765,0.8, -1.765,-0.8, -2.5,-0.8] }, // narrower toward the muzzle
                    { y: [0.050, 0.080, 0.103, 0.116, 0.125, 0.126, 0.128, 0.129, 0.127, 0.126, 0.122, 0.116, 0.104], edge: 0.012, soft: 0.010, round: 0.001,
                        outline: [-1.115,0.252, 0.1,0.252, 0.1,-0.29, -1.115,-0.29] },
                    { y: [0.050, 0.086, 0.114, 0.126, 0.134, 0.135, 0.137, 0.136, 0.135, 0.134, 0.130, 0.126, 0.118, 0.100], edge: 0.012, soft: 0.012,
                        round: 0.06, outline: [-0.235,0.27, 0.80,0.27, 0.80,-0.392, -0.06,-0.392, -0.155,-0.262, -0.200,-0.10, -0.125,0.078] },
                    { y: [0.048, 0.094, 0.117, 0.127, 0.128, 0.129, 0.129, 0.128, 0.126, 0.124, 0.122, 0.118, 0.115], edge: 0.010, soft: 0.010, round: 0.001,
                        outline: [0.655,0.268, 1.3,0.268, 1.3,-0.6, 0.655,-0.6] },
                    { out: -0.016, soft: 0.004, round: 0.001, outline: [0.646,0.4, 0.658,0.4, 0.658,-0.6, 0.646,-0.6] }, // the seam before it
                    // a long step, from which the roof leans in
                    { out: -0.016, soft: 0.020, round: 0.01, outline: [-2,0.4, -2,0.085, -1.13,0.128, -0.20,0.150, 0.60,0.158, 1.3,0.135, 1.3,0.4] },
                    { out: -0.011, soft: 0.007, round: 0.01, outline: [-1.112,-0.172, -0.205,-0.190, -0.165,-0.255, -0.165,-0.6, -1.112,-0.6] }, // a step below
                    // the magazine's well
                    { out: -0.014, soft: 0.006, round: 0.02, outline: [-0.125,-0.255, -0.075,-0.345, -0.010,-0.372, 0.60,-0.372, 0.60,-0.225, -0.09,-0.225] },
                    { out: -0.022, soft: 0.012, round: 0.018, outline: [-1.705,-0.135, -1.660,0.025, -1.165,0.025, -1.165,-0.135] }, // the grip's hollow for the fingers
                    { out: -0.018, soft: 0.010, round: 0.014, outline: [-0.99,0.012, -0.46,0.012, -0.46,-0.032, -0.99,-0.032] }, // the hollow for the thumb
                    { out: -0.024, soft: 0.014, round: 0.025, outline: [0.74,0.010, 1.060,0.005, 1.060,-0.400, 0.74,-0.285] } ] // thinner between its rims
            }
            // closes it above
            Strip { width: 0.094; thickness: 0.014; round: 0.03
                path: [-1.845,0.107, -1.8,0.121, -1.13,0.181, -1.06,0.196, -0.98,0.231, -0.9,0.237, 0.16,0.242, 0.28,0.256, 0.4,0.26, 0.655,0.258, 0.88,0.25,
                    1.11,0.238] }
            // closes it below, on either side of the trigger
            Loft { oval: [0]; round: 0.02; bevel: 0.002; widths: [0.100, 0.140, 0.150, 0.150, 0.150]
                top: [-1.845,-0.082, -1.770,-0.148, -1.62,-0.182, -0.86,-0.200]; bottom: [-1.845,-0.096, -1.770,-0.160, -1.62,-0.194, -0.86,-0.212] }
            Strip { width: 0.156; thickness: 0.014; round: 0.03
                path: [-0.73,-0.218, -0.30,-0.235, -0.17,-0.254, -0.108,-0.296, -0.070,-0.352, -0.022,-0.380, 0.030,-0.380] }
            Pressed { material: "stippled"; checkered: true; y: 0.120; bothSides: true; out: 0.0015
                outline: [-0.090,-0.250, -0.055,-0.335, 0.000,-0.358, 0.585,-0.358, 0.585,-0.240] }
            Pin { x: 0.90; z: -0.20; radius: 0.046; length: 0.250; bevel: 0.008 } // the pin's boss in it
            // ribs round the front
            Extrusion { material: "stippled"; width: 0.026; middle: 0.096; bothSides: true; bevel: 0.006; round: 0.01
                outline: [-1.655,-0.140, -1.620,0.030, -1.585,0.030, -1.620,-0.140]; count: 8; step: "0.058,0,0" }
            Marking { text: "IMI  ISRAEL"; x: -0.62; z: -0.125; y: 0.1285; height: 0.022 }
            Pressed { y: 0.127; line: [-0.84,0.075]; width: 0.050; out: -0.008; soft: 0.003 } // its screws sit in bores
            Pressed { y: 0.127; line: [-0.32,0.025]; width: 0.050; out: -0.008; soft: 0.003 }
            Pressed { y: 0.127; line: [-1.06,-0.140]; width: 0.050; out: -0.008; soft: 0.003 }
            ScrewHead { x: -0.84; z: 0.075; wall: 0.127; r: 0.018; drive: "torx" }
            ScrewHead { x: -0.32; z: 0.025; wall: 0.127; r: 0.018; drive: "torx" }
            ScrewHead { x: -0.06; z: -0.20; wall: 0.135; r: 0.018; drive: "torx" }
            ScrewHead { x: -1.06; z: -0.140; wall: 0.127; r: 0.018; drive: "torx" }
            // shuts the port on the side that does not throw
            Extrusion { material: "rubber"; width: 0.03; middle: 0.1265; bevel: 0.004; round: 0.02
                outline: [-0.03,-0.100, -0.03,0.060, 0.00,0.100, 0.49,0.100, 0.52,0.070, 0.52,-0.100] }
            // turns the cases aside
            Extrusion { width: 0.05; middle: -0.130; bevel: 0.016; round: 0.02; outline: [0.43,-0.06, 0.43,0.07, 0.52,0.05, 0.52,-0.04] }
            Marking { text: "TAVOR TAR-21  CAL. 5.56 mm"; x: 0.24; z: -0.165; y: 0.1352; height: 0.016 }
            Pressed { y: 0.1415; outline: [0.03,-0.065, 0.03,0.075, 0.43,0.075, 0.43,-0.065]; out: -0.005 } // that cover, hollowed
            Pressed { y: 0.1415; line: [0.475,-0.060, 0.475,0.070]; width: 0.014; out: 0.004; soft: 0.005 } // the cover's catch
            Marking { material: "red"; text: "A"; x: -0.405; z: -0.155; y: 0.1365; height: 0.022 }
            Marking { material: "red"; text: "R"; x: -0.415; z: -0.105; y: 0.1365; height: 0.022 }
            Marking { material: "white"; text: "S"; x: -0.370; z: -0.041; y: 0.1365; height: 0.022 }
        }
        Node {
            id: handle
            Moulded { // a guard for the whole hand grows out of the grip
                whole: true; round: 0.04
                outline: [
                    -1.570,-0.170, -1.542,-0.195, -1.515,-0.219, -1.487,-0.245, -1.460,-0.275, -1.428,-0.321, -1.396,-0.374, -1.364,-0.429, -1.330,-0.480,
                    -1.293,-0.528, -1.255,-0.576, -1.214,-0.620, -1.170,-0.660, -1.122,-0.695, -1.070,-0.725, -1.016,-0.752, -0.960,-0.775, -0.902,-0.794,
                    -0.841,-0.807, -0.780,-0.819, -0.720,-0.830, -0.667,-0.840, -0.615,-0.850, -0.563,-0.859, -0.508,-0.866, -0.438,-0.872, -0.365,-0.877,
                    -0.289,-0.881, -0.215,-0.885,
                    -0.305,-0.65, -0.372,-0.46, -0.388,-0.36, -0.330,-0.26, -0.215,-0.20, -0.215,-0.17]
                holes: [-1.180,-0.195, -1.199,-0.203, -1.218,-0.210, -1.236,-0.218, -1.250,-0.230, -1.260,-0.246, -1.266,-0.266, -1.269,-0.287,
                    -1.268,-0.310, -1.259,-0.348, -1.240,-0.391, -1.216,-0.434, -1.190,-0.475, -1.160,-0.515, -1.126,-0.553, -1.089,-0.589, -1.050,-0.620,
                    -1.010,-0.646, -0.967,-0.668, -0.923,-0.686, -0.880,-0.702, -0.840,-0.713, -0.800,-0.722, -0.760,-0.729, -0.720,-0.735, -0.682,-0.741,
                    -0.645,-0.746, -0.607,-0.750, -0.570,-0.755, -0.590,-0.62, -0.622,-0.50, -0.658,-0.36, -0.705,-0.26, -0.775,-0.195]
                fields: [
                    { y: 0.074, edge: 0.016 },
                    { y: [0.110, 0.096, 0.086, 0.083, 0.084, 0.087, 0.090], edge: 0.016, soft: 0.06, round: 0.05,
                        outline: [-0.78,-0.17, -0.10,-0.17, -0.10,-0.90, -0.545,-0.90, -0.56,-0.70, -0.62,-0.45] } ]
            }
            Pressed { y: 0.083; bothSides: true; checkered: true; round: 0.04; out: 0.003; soft: 0.005
                outline: [-0.600,-0.375, -0.430,-0.365, -0.415,-0.460, -0.350,-0.650, -0.282,-0.820, -0.475,-0.805, -0.525,-0.660, -0.575,-0.500] }
        }
        Node {
            id: barrel; material: "blued"
            Lathe { material: "steel"; profile: [0.05,0.052, 0.05,0.068, -0.10,0.068, -0.10,0.045] } // its extension takes the bolt's lugs
            Lathe { material: "nitrided"; profile: [-0.10,0.045, -0.10,0.060, -0.30,0.060, -0.31,0.048, -1.80,0.048, -1.90,0.046, -2.10,0.045, -2.11,0.038,
                    -2.24,0.037, -2.24,0.0145, -0.03,0.0145] }
            Extrusion { width: 0.09; bevel: 0.012; round: 0.015; outline: [-1.20,-0.05, -1.20,0.125, -1.34,0.125, -1.36,-0.05] } // gas block
            Lathe { axis: 0.088; profile: [-1.20,0.024, -1.20,0.035, -0.90,0.035, -0.90,0.024] }
            Birdcage { muzzle: -2.42 }
        }
        Node { // steel walls within the plastic
            id: receiver; material: "blued"
            Block { width: 0.008; middle: 0.082; bothSides: true; bevel: 0.002; corners: [-0.30,-0.10, 1.08,0.15]
                holes: [0.03,-0.055, 0.03,0.065, 0.42,0.065, 0.42,-0.055] }
            Block { width: 0.158; bevel: 0.003; corners: [-0.30,0.145, 1.08,0.158] }
        }
        Extrusion { material: "nitrided"; width: 0.10; bevel: 0.008; outline: [-1.12,0.19, -1.10,0.245, 0.13,0.275, 0.17,0.25] } // rail
        Block { material: "nitrided"; width: 0.106; corners: [-1.08,0.245, -1.055,0.265]; count: 24; step: "0.05,0,0.0012" }
        Node { id: port; position: "0.24,-0.13,0.01"; angles: "75,0,0" }
        component LowSight: FoldingPart { // folded, it lies in the rail
            startsOpen: true; onlyForFiring: true; sounds: "latchLight"
        }
        LowSight {
            id: frontSight
            position: "-1.04,0,0.255"; homeAngles: "0,90,0"; endAngles: "0,2,0"; angles: "0,2,0"
            EaredSight { material: "anodised"; x: -1.045; low: 0.25; foot: 0.282; top: 0.352; wide: 0.036; half: 0.042; sheet: true }
        }
        LowSight {
            id: rearSight
            position: "0.02,0,0.28"; homeAngles: "0,270,0"; endAngles: "0,358,0"; angles: "0,358,0"
            EaredSight { material: "anodised"; x: 0.02; low: 0.275; foot: 0.310; top: 0.377; wide: 0.040; half: 0.040; sheet: true }
        }

        CockingHandle { // stays in front while one fires
            id: charger
            fittedAt: "-1.42,0.12,0.075"; captive: true; Stretch { name: "Drawn"; to: "-0.96,0.12,0.075"; time: 0.1 }
            Node { id: hook; position: "0.45,0,0.09" }
            Block { material: "steel"; width: 0.012; middle: 0.098; bevel: 0.003; corners: [-1.44,0.055, -0.70,0.085] }
            Pin { material: "polymer"; x: -1.42; z: 0.07; bevel: 0.012; profile: [0.09,0, 0.09,0.020, 0.13,0.022, 0.15,0.034, 0.23,0.034, 0.23,0] }
            TouchBox { position: "-1.42,-0.13,0.07"; size: "0.13,0.04,0.11" } // turned over, it is moved through the wall
        }
        Pressed { material: "engraved"; y: 0.1125; line: [-1.446,0.070, -1.100,0.070]; width: 0.026; out: -0.008; soft: 0.005 } // its slot
        Pressed { material: "engraved"; y: 0.1275; line: [-1.130,0.070, -0.934,0.070]; width: 0.026; out: -0.008; soft: 0.005 }

        Toggle {
            id: selector; material: "nitrided"
            position: "-0.27,0.12,-0.11"
            Notch { name: "Auto"; at: 5 }
            Notch { name: "Single"; at: 35 }
            Notch { name: "Safe"; at: 65 }
            Extrusion { width: 0.02; middle: 0.150; bevel: 0.006; round: 0.014
                outline: [-0.245,-0.124, -0.259,-0.078, -0.362,-0.127, -0.368,-0.150, -0.352,-0.165] }
            Pin { x: -0.27; z: -0.11; radius: 0.028; from: 0.085; to: 0.162 }
            TouchBox { position: "-0.31,0,-0.125"; size: "0.15,0.36,0.12" } // from either side
        }
        SelectorDetent { tip: "-0.27,0.095,-0.139" }
        BentTrigger {
            id: trigger
            blockedWhen: selector.Safe; blockedFraction: 0.12
            x: -0.797; z: -0.18; tip: -0.435; material: "polymer"
        }
        DrivenPlate { // from the trigger past the magazine to the sear
            id: triggerRod; by: trigger.pulled; at: "-0.74,0.095,-0.13"; slidesBy: "0.06,0,0"; width: 0.012
            outline: [-0.80,-0.15, -0.80,-0.12, 0.60,-0.15, 0.60,-0.18]
            Pin { x: 0.58; z: -0.165; radius: 0.018; from: 0.06; to: 0.105 } // its roller
        }

        component TakedownPin: PushedPin {
            id: takedown; half: 0.138; to: 0.10
            // worn bright by the cartridge that pushes it
            Pin { material: "steel"; x: takedown.x; z: takedown.z
                profile: [0.140,0, 0.140,0.017, 0.1475,0.017, 0.1495,0.014, 0.1495,0.008, 0.1455,0.006, 0.1455,0] }
        }
        TakedownPin { id: boltCatchLeverPin; x: 0.56; z: -0.215; lockedWhen: boltCatchLeverPin.Out && !slideStopLever.On } // holds the lever of the bolt catch
        TakedownPin { id: hammerPackPin; x: 0.90; z: -0.20; lockedWhen: hammerPackPin.Out && !hammerAssembly.On }  // holds the hammer pack
        TakedownPin { id: buttPin; x: 1.03; z: 0.105; lockedWhen: buttPin.Out && !butt.On }        // holds the butt plate
        PaddleCatch { id: magazineCatch; x: 0.505; z: -0.29; tip: -0.475; width: 0.08; material: "polymer" }
        // the plate that it draws out of the magazine
        DrivenPlate { by: magazineCatch.held || magazine.Sliding; at: "0.44,0,-0.305"; slidesBy: "0.02,0,0"; width: 0.06
            outline: [0.415,-0.312, 0.415,-0.300, 0.475,-0.298, 0.475,-0.314] }
    }

    SlidingPart { // a door on its lower edge
        id: butt; material: "polymer"
        captive: true; apart: "Open"
        fittedAt: "1.13,0,-0.46"; homeAngles: "0,40,0"; handAngles: "0,125,0"
        Stretch { name: "Open"; turnsTo: "0,125,0"; letGo: Stretch.OuterEnd; time: 0.25; fingerWay: "0.3,0,-0.4" }
        leavesWhen: buttPin.Out; stopsAt: 0.7; closesWhen: !carrier.Between && !(slideStop.Up && carrier.FarBack) // it meets the carrier
        pushedOutWhen: buttPin.Out && carrier.On && carrier.back > 0.07 && (carrier.fliesBack || carrier.caught || charger.held)
        sounds: "cover"
        Loft { round: 0.02; oval: [0.3]; bevel: 0.004; widths: [0.25]; top: [1.125,0.246, 1.155,0.244]; bottom: [1.125,-0.555, 1.155,-0.580] }
        Loft { material: "rubber"; round: 0.04; oval: [0.35]; bevel: 0.02; widths: [0.252, 0.235]; top: [1.152,0.249, 1.215,0.226]
            bottom: [1.152,-0.585, 1.225,-0.615] }
        Block { width: 0.10; bevel: 0.006; corners: [1.08,0.07, 1.14,0.13] } // through it goes the pin
        Node { id: plate; position: "0.45,0,0.05" } // as far ahead of it as the carrier is
    }

    SlidingPart { // hangs in front of the hammer pack, and comes out first
        id: slideStopLever
        mass: 0.03
        fittedAt: "0.55,0,-0.16"; Stretch { to: "0.55,0,-0.48"; letGo: Stretch.Onward; staysWhen: slideStopLever.out < 0.37 } // let go further out, it comes off
        leavesWhen: boltCatchLeverPin.Out; fitsWhen: !hammerAssembly.Between
        Block { material: "steel"; width: 0.10; round: 0.01; corners: [0.53,-0.24, 0.59,-0.18] }
        TouchBox { position: "0.565,0,-0.34"; size: "0.14,0.16,0.20" }
        Block { visible: false; width: 0.12; corners: [0.515,-0.46, 0.62,-0.11] } // what lies on the table
        BoltCatch {
            id: slideStop
            handsTo: slideStopLever; handsWhen: boltCatchLeverPin.Out || !slideStopLever.On
            liftedWhen: slideStopLever.On && feed.ranDry
            position: "0.56,0.03,-0.15"; slidesTo: "0.56,0.03,-0.105"
            Block { material: "steel"; width: 0.03; middle: 0.03; bevel: 0.004; corners: [0.545,-0.24, 0.575,-0.11] }
            // pressed behind the magazine, it lets the bolt go
            Extrusion { material: "polymer"; width: 0.12; bevel: 0.010; round: 0.02; outline: [0.530,-0.460, 0.515,-0.235, 0.62,-0.235, 0.612,-0.450] }
            Pressed { material: "polymer"; y: 0.06; bothSides: true; line: [0.542,-0.425, 0.600,-0.420]; width: 0.010; out: -0.006; soft: 0.004; count: 4
                step: "-0.001,0,0.026" }
        }
    }

    SlidingPart {
        id: hammerAssembly
        seatRadius: 0.3; mass: 0.25
        fittedAt: "0.80,0,-0.18"; Stretch { to: "0.80,0,-0.56" }
        lockedWhen: hammerAssembly.On && !(boltCatchLeverPin.Out && hammerPackPin.Out && slideStopLever.Off)
        freeWhen: slideStopLever.Off
        TouchBox { position: "0.80,0,-0.31"; size: "0.28,0.28,0.16" } // through the walls
        Extrusion { material: "anodised"; width: 0.012; middle: 0.062; bothSides: true; bevel: 0.003; round: 0.01
            outline: [0.63,-0.32, 0.63,-0.105, 0.98,-0.105, 0.98,-0.32]; holes: [0.74,-0.255, 0.74,-0.160, 0.79,-0.130, 0.94,-0.130, 0.94,-0.255] }
        // closes the butt below
        Extrusion { material: "polymer"; width: 0.20; bevel: 0.014; round: 0.015
            outline: [0.63,-0.386, 0.63,-0.300, 1.105,-0.300, 1.105,-0.540, 0.97,-0.492, 0.86,-0.452, 0.74,-0.412] }
        Pressed { material: "polymer"; y: 0.10; bothSides: true; out: -0.012; soft: 0.006
            outline: [0.665,-0.372, 0.665,-0.330, 1.07,-0.330, 1.07,-0.488, 0.86,-0.416] }
        Pressed { material: "polymer"; y: 0.088; bothSides: true; line: [0.80,-0.335, 0.80,-0.392]; width: 0.016; out: 0.010; soft: 0.004; count: 3
            step: "0.09,0,0" }
        Pin { material: "steel"; x: 0.69; z: -0.13; bevel: 0.003; radius: 0.014; length: 0.146; count: 2; step: "0.265,0,-0.155" }
        Pin { material: "steel"; x: 0.70; z: -0.20; bevel: 0.003; radius: 0.014; length: 0.146 }
        SelectiveHammer { id: hammer; pinX: 0.69; pinZ: -0.13; scale: 1.15; carrierReachesWhen: hammerAssembly.On
            strikesWhen: hammerAssembly.On && bolt.On && striker.On
            cockedWhen: trigger.pulled < 0.25 }
        DrivenPlate { id: sear; by: trigger.pulled; when: hammerAssembly.On; at: "0.7,0,-0.2"; swings: [30,24]; width: 0.05
            outline: [0.64,-0.205, 0.64,-0.175, 0.84,-0.16, 0.84,-0.19] }
        SelectiveSears { id: searAuto; pinX: 0.69; pinZ: -0.13; scale: 1.15; linkedWhen: hammerAssembly.On }
    }

    TallCarrier {
        id: carrier; half: 0.07; top: 0.14
        Pin { material: "engraved"; x: 0.22; z: 0; radius: 0.019; from: 0.05; to: 0.063 } // the hole of the bolt's pin
        lockedWhen: !carrier.Off && butt.On
        seatRadius: 0.3
        handle: charger; stroke: Way { from: "0.45,0,0"; to: "0.92,0,0" }
        rate: 800; sprungWhen: butt.On || buttPin.In
        FrontStop { on: hook; when: charger.held }
        Catch { at: 0.89; when: slideStop.Up && slideStopLever.On }
        RearStop { on: plate; when: butt.held } // closing, that pushes it home
        fittedAt: "0.92,0,0"; Stretch { to: "2.15,0,0" }
        freeWhen: butt.Open; fitsWhen: slideGuide.On; thrownOffWhen: carrier.hitsRear && butt.Open
        TouchBox { position: "0.52,0,0.04"; size: "0.56,0.32,0.21" } // through the walls
        TouchBox { position: "-0.40,0,0.088"; size: "1.0,0.32,0.06" } // turned over, it is drawn on by its piston: the rest is off the screen
        Node { // the piston is one with it; what sticks out is no part of its body, or it would lie askew
            Lathe { axis: 0.088; profile: [0.12,0, 0.12,0.022, -0.90,0.022, -0.91,0.016, -0.94,0.016, -0.945,0.022, -1.0,0.022, -1.0,0] }
        }
    }
    LeftBehindPart { // guide, spring and buffer: behind the carrier they rest on the butt plate
        id: slideGuide
        pinnedWhen: butt.On
        handsTo: carrier; handsWhen: slideGuide.On && !carrier.Off
        seatRadius: 0.25; allAngles: "0,90,0"; mass: 0.08
        fittedAt: "0.40,0,0.088"
        Stretch { name: "Turning"; turnsTo: "45,90,0"; byItself: true; time: 0.12 } // its retainer must turn out of the carrier first
        Stretch { to: "0.80,0,0.088"; letGo: Stretch.Onward; staysWhen: slideGuide.out < 0.3 } // let go further out, it comes off
        leavesWhen: carrier.Off || butt.Open; fitsWhen: carrier.Off && boltPin.On // through the open butt a finger draws the carrier by it
        soundIn: "springIn"; soundOut: "springOut"
        Lathe { material: "steel"; axis: 0.088; profile: [0.20,0, 0.20,0.010, 1.08,0.010, 1.08,0.036, 1.115,0.036, 1.115,0] }
        DrivenRod { // the retainer, which goes along with the carrier
            id: recoil; follows: carrier; followsWhen: slideGuide.On; at: "0.42,0,0.088"; slidesBy: "0.48,0,0"
            flutes: 4; depth: 0.008; profile: [0.40,0.012, 0.40,0.030, 0.44,0.030, 0.44,0.012]
        }
        Spring { from: 0.44; to: 1.08; axis: 0.088; radius: 0.020; wire: 0.006; turns: 26; pressedBy: recoil }
    }
    Condition { id: pinFree; when: carrier.Off && slideGuide.Off }
    ArmaliteBolt {
        id: bolt
        turnedRound: true
        handsTo: boltPin; handsWhen: bolt.On && !boltPin.Off // which holds it
        fittedTo: carrier
        leavesWhen: pinFree; fitsWhen: carrier.Off && boltPin.Off && striker.On
    }
    BoltPin {
        id: boltPin; fittedTo: carrier
        seatRadius: 0.25; freeWhen: pinFree; fitsWhen: bolt.On
    }
    DrawnPart { // it comes out at the front, once the bolt is off
        id: striker
        pressed: struck.moved
        Driven { id: struck; by: hammer.back || !carrier.Closed; led: [0,0.0186, 0.04,0] } // by the hammer's face
        fittedTo: carrier
        seatRadius: 0.25; allAngles: "0,270,0"; mass: 0.02
        fittedAt: "0.30,0,0"; drawnTo: "-0.40,0,0"; pushedHomeWhen: bolt.held // half in, it would keep the bolt out
        freeWhen: carrier.Off && bolt.Off
        Lathe { material: "steel"; profile: [0.015,0, 0.015,0.006, 0.07,0.011, 0.40,0.011, 0.40,0.019, 0.47,0.019, 0.47,0.012, 0.665,0.012, 0.665,0] }
        // stands in the carrier, and so is pressed as the pin is struck
        Coil { by: hammer.back; led: [0,1, 0.05,0]; from: 0.35; to: 0.40; pressedTo: 0.363; radius: 0.016; wire: 0.004; turns: 5 }
        TouchBox { position: "0.18,0,0"; size: "0.24,0.09,0.07" }
    }

    StanagMagazine {
        id: magazine; material: "nitrided"
        latches: magazineCatch
    }

    RailSight { // on the barrel, held by two screws
        id: optics; material: "lens"
        accessory: true; mass: 0.12
        fittedAt: "-0.74,0,0.30"; Stretch { to: "-0.74,0,0.52"; letGo: Stretch.Home }
        play: 0.08
        Block { material: "nitrided"; width: 0.13; bevel: 0.010; round: 0.015; corners: [-0.890,0.255, -0.370,0.315] }
        Milled { // the lamp and its battery, behind a slanted glass
            material: "nitrided"; nose: 100; corners: 0.03; round: 0.014; bevel: 0.006; section: [0.080,0.300, 0.086,0.320, 0.086,0.385, 0.066,0.412]
            outline: [-0.925,0.305, -0.912,0.350, -0.870,0.368, -0.560,0.372, -0.545,0.408, -0.365,0.408, -0.325,0.385, -0.325,0.305]
        }
        Milled { // a hood closes round it
            material: "nitrided"; nose: 100; corners: 0.03; round: 0.020; bevel: 0.006; section: [0.082,0.350, 0.082,0.490, 0.056,0.530]
            outline: [-0.898,0.352, -0.872,0.530, -0.580,0.526, -0.562,0.512, -0.550,0.352]
        }
        Extrusion { width: 0.128; bevel: 0.004; outline: [-0.888,0.366, -0.858,0.512, -0.842,0.512, -0.872,0.366] }
        Extrusion { material: "engraved"; width: 0.122; bevel: 0; outline: [-0.880,0.360, -0.850,0.512, -0.580,0.512, -0.568,0.360] } // dark within
        Extrusion { width: 0.128; bevel: 0.003; outline: [-0.573,0.368, -0.590,0.505, -0.578,0.505, -0.560,0.368] }
        // its glasses end in dark cheeks
        Extrusion { material: "engraved"; width: 0.002; middle: 0.0655; bothSides: true; bevel: 0
            outline: [-0.892,0.362, -0.862,0.514, -0.574,0.510, -0.556,0.362] }
        // its frame
        Extrusion { material: "nitrided"; width: 0.150; bevel: 0.003; round: 0.006; outline: [-0.902,0.352, -0.872,0.492, -0.856,0.492, -0.886,0.352] }
        Pin { material: "nitrided"; x: -0.42; z: 0.352; flutes: 20; depth: 0.003; bevel: 0.006; radius: 0.036; length: 0.200 } // how bright it is
        ScrewHead { material: "nitrided"; x: -0.70; z: 0.470; wall: 0.081; r: 0.014 } // for where the dot stands
        Pressed { material: "nitrided"; y: 0.083; bothSides: true; line: [-0.840,0.336, -0.520,0.336]; width: 0.018; out: -0.006; soft: 0.006 }
        ClampScrew { x: -0.80; z: 0.284; wall: 0.065; by: optics.held || optics.Off }
        ClampScrew { x: -0.48; z: 0.284; wall: 0.065; by: optics.held || optics.Off }
    }

    Cases { flyOutForce: 7 }
    RifleShot { muzzle: -2.42 }
    StanagFeed {
        id: feed
    }
    AmmoBox { position: "1.2,-0.07,-1.3" }

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: charger }
            Step { name: "carrier out"; brings: buttPin.Out && butt.Open && carrier.Off; ignores: [boltCatchLeverPin, hammerPackPin]; through: [body, handle] }
            Step { name: "bolt apart"; brings: slideGuide.Off && boltPin.Off && bolt.Off && striker.Off }
            Step { name: "hammer pack out"; brings: boltCatchLeverPin.Out && hammerPackPin.Out && slideStopLever.Off && hammerAssembly.Off; through: [body, handle] }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { name: "hammer pack in"; brings: hammerAssembly.On && slideStopLever.On && boltCatchLeverPin.In && hammerPackPin.In }
            Step { name: "bolt together"; brings: striker.On && bolt.On && boltPin.On && slideGuide.On }
            Step { name: "carrier in"; brings: carrier.On && butt.On && buttPin.In }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [plastic, body, receiver, handle]; edges: [magazine, hammerAssembly] }
        SeeThrough { level: 2; glass: magazine; edges: [barrel, carrier, bolt, sear] }
    }
}
