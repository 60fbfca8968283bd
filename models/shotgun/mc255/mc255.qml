import Armourer

// 1115 mm from muzzle (x -3.55) to butt; 1 unit is 200 mm. The bore lies at z 0, the barrel ends at x 0, the axis of its
// cylinder lies at z -0.105. It lies on its right side: the cylinder swings out to the left.
ModelScene {
    id: mc255; cartridge: "12/70"
    // from the strap over the lock down to the guard
    readonly property var back: [0.43,0.110, 0.472,0.108, 0.500,0.085, 0.516,0.045, 0.555,0.010, 0.598,-0.012, 0.625,-0.032, 0.636,-0.070, 0.636,-0.200,
        0.630,-0.300, 0.610,-0.345]

    RootDetail {
        id: frame
        position: "0.75,0.05,0.35"
        ; material: "blued"
        // one forging round its window, whose tail reaches into the stock: its right half, and the left one, which leaves room for the crane
        Extrusion {
            width: 0.070; middle: -0.031; bevel: 0.011; round: 0.04
            outline: [-0.125,0.090, 0.10,0.104].concat(mc255.back, [0.20,-0.345, -0.02,-0.342, -0.080,-0.334, -0.112,-0.300, -0.125,-0.230, -0.125,-0.05])
            holes: [-0.001,-0.260, -0.001,0.050, 0.015,0.050, 0.39,0.050, 0.405,0.050, 0.405,-0.260]
        }
        Extrusion {
            width: 0.070; middle: 0.031; bevel: 0.011; round: 0.04
            outline: [-0.125,0.090, 0.10,0.104].concat(mc255.back, [0.20,-0.345, 0.02,-0.343, 0.00,-0.342, 0.00,-0.33, 0.00,-0.275, 0.00,-0.260, 0.015,-0.260,
                    0.39,-0.260, 0.405,-0.260, 0.405,-0.245, 0.405,0.035, 0.405,0.050, 0.39,0.050, 0.015,0.050, -0.001,0.050, -0.001,0.035, -0.001,-0.055,
                    -0.001,-0.066, -0.015,-0.066, -0.11,-0.066, -0.125,-0.066])
        }
        // its tang, let into the wood
        Extrusion { width: 0.050; bevel: 0.008; round: 0.02
            outline: [0.560,0.004, 0.605,-0.019, 0.660,-0.045, 0.720,-0.069, 0.800,-0.109, 0.870,-0.138, 0.905,-0.150, 0.905,-0.165, 0.80,-0.135, 0.70,-0.100,
                0.60,-0.090] }
        Lathe { profile: [-0.001,0.046, -0.001,0.078, -0.125,0.078, -0.125,0.046] } // round the barrel's root
        // the shield behind the cylinder, whose shoulders run out into the frame's sides
        Loft { oval: [1, 1, 0.95, 0.85, 0.75]; bevel: 0.004; widths: [0.322, 0.324, 0.310, 0.262, 0.195, 0.135, 0.110]
            top: [0.394,0.056, 0.57,0.030]; bottom: [0.394,-0.266, 0.57,-0.240] }
        Lathe { material: "steel"; bevel: 0.002; profile: [0.398,0.008, 0.3925,0.008, 0.3925,0.026, 0.398,0.028] } // through it the striker comes
        ScrewHead { material: "blued"; x: 0.345; z: -0.305; wall: 0.066; r: 0.017; shank: 0.13; tall: 0.009 } // on which trigger and hammer turn
        ScrewHead { material: "blued"; x: 0.565; z: -0.19; wall: 0.066; r: 0.021; shank: 0.13; tall: 0.009 }
        Marking { text: "МЦ 255"; x: 0.21; z: -0.305; y: 0.0665; height: 0.026 }
        Marking { text: "ТУЛА"; x: 0.21; z: -0.305; y: -0.0665; material: "engraved" }
        Marking { text: "12 × 70"; x: -0.45; z: 0.028; y: 0.0580; height: 0.018; material: "engraved" }
        // the mainspring
        DrivenStrip { by: hammer.back; at: "0.76,0,-0.14"; swings: [10,16]; thickness: 0.012; round: 0.05
            path: [0.78,-0.10, 0.77,-0.16, 0.68,-0.20, 0.60,-0.215] }
        // cylinder stop
        DrivenPlate { by: trigger.pulled; led: [0,0, 0.15,1, 0.6,1, 0.8,0]; at: "0.3,0,-0.3"; swings: [16,8]
            outline: [0.16,-0.308, 0.16,-0.272, 0.18,-0.272, 0.19,-0.293, 0.33,-0.298, 0.33,-0.31] }
        // the safety bar stands between hammer and frame while the trigger is forward
        DrivenPlate { by: trigger.pulled; at: "0.49,0.03,-0.06"; slidesBy: "0,0,-0.06"; width: 0.02; corners: [0.48,-0.20, 0.497,0.01] }
        // the striker
        DrivenRod { by: hammer.back; led: [0,1, 0.1,0]; at: "0.46,0,0"; slidesBy: "-0.015,0,0"; bevel: 0.001
            profile: [0.505,0, 0.505,0.014, 0.44,0.014, 0.435,0.006, 0.422,0.005, 0.422,0] }
        Node {
            id: barrel; material: "blued"
            Lathe { profile: [0,0.047, 0,0.062, -0.12,0.068, -0.30,0.065, -0.9,0.058, -3.53,0.052, -3.55,0.050, -3.55,0.046] }
            Extrusion { width: 0.032; bevel: 0.003; outline: [-0.10,0.084, -0.10,0.095, -3.53,0.077, -3.53,0.066] } // rib
            // no light falls through its narrow vents
            Extrusion { material: "engraved"; width: 0.010; bevel: 0; outline: [-0.14,0.06, -0.14,0.090, -3.52,0.071, -3.52,0.045] }
            Block { material: "polymer"; width: 0.020; bevel: 0.003; corners: [-0.16,0.055, -0.12,0.088]; count: 17; step: "-0.208,0,-0.001" }
            Rod { material: "brass"; axis: 0.085; bevel: 0.002; from: -3.48; to: -3.505; radius: 0.010 } // bead
        }
        Node {
            id: wood; material: "wood"
            Loft { // butt with its half pistol grip
                widths: [0.14, 0.165, 0.175, 0.175, 0.17, 0.165, 0.17, 0.19, 0.205]; oval: [0.75, 0.9, 0.9, 0.85, 0.7, 0.6]
                top: [0.612,-0.024, 0.660,-0.044, 0.720,-0.067, 0.800,-0.105, 0.90,-0.140, 1.00,-0.155, 1.10,-0.158, 1.22,-0.160, 1.55,-0.172, 2.02,-0.200]
                bottom: [0.598,-0.345, 0.640,-0.352, 0.685,-0.375, 0.755,-0.440, 0.805,-0.530, 0.840,-0.575, 0.900,-0.580, 0.970,-0.545, 1.060,-0.505,
                    1.180,-0.505, 1.40,-0.570, 2.035,-0.820]
            }
            Pressed { checkered: true; y: 0.085; bothSides: true; out: 0.002; soft: 0.004; round: 0.015
                outline: [0.690,-0.215, 0.800,-0.225, 0.900,-0.285, 1.010,-0.420, 0.945,-0.475, 0.870,-0.535, 0.815,-0.455, 0.755,-0.380, 0.690,-0.335] }
            // butt plate
            Loft { material: "rubber"; widths: [0.205, 0.205]; oval: [0.6]; top: [2.02,-0.200, 2.08,-0.203]; bottom: [2.035,-0.820, 2.095,-0.822] }
            Loft { // fore-end, close before the frame
                widths: [0.135, 0.165, 0.178, 0.180, 0.170, 0.145, 0.09]; oval: [0.8]; widest: 0.25; bevel: 0.02
                top: [-0.130,-0.004, -0.24,0.000, -0.50,0.004, -0.90,0.006, -1.20,0.002, -1.36,-0.004, -1.44,-0.020]
                bottom: [-0.130,-0.262, -0.24,-0.262, -0.50,-0.252, -0.90,-0.226, -1.20,-0.188, -1.36,-0.145, -1.44,-0.085]
            }
            Pressed { checkered: true; y: 0.085; bothSides: true; out: 0.003; soft: 0.006; round: 0.01
                outline: [-0.36,-0.060, -1.04,-0.045, -1.12,-0.085, -1.04,-0.130, -0.88,-0.165, -0.55,-0.195, -0.36,-0.205, -0.42,-0.130] }
        }
    }

    // --- trigger guard ---

    SlidingPart { // hooked into the frame before the trigger; its tail is caught behind it
        id: triggerGuard; material: "blued"
        mass: 0.06; seatRadius: 0.22
        fittedAt: "0.10,0,-0.335"
        Stretch { name: "Swinging"; turnsTo: "0,25,0"; fingerWay: "0,0,-0.15"; letGo: Stretch.OuterEnd }
        Stretch { name: "Unhooking"; to: "0.095,0,-0.340" }
        Stretch { name: "Sliding"; to: "0.088,0,-0.348" }
        lockedWhen: triggerGuard.On && !triggerGuard.held
        closesWhen: !craneAxis.Drawn
        soundHome: "latchHeavy"; soundUnlock: "latchLight"
        Extrusion { // a broad bow, closed by the strap that lies in the frame
            width: 0.082; bevel: 0.009; round: 0.07
            outline: [0.020,-0.336, 0.022,-0.356, 0.080,-0.368, 0.115,-0.400, 0.130,-0.470, 0.172,-0.545, 0.260,-0.580, 0.355,-0.582, 0.455,-0.565,
                0.530,-0.510,
                0.572,-0.440, 0.598,-0.395, 0.625,-0.374, 0.625,-0.336]
            holes: [0.146,-0.362, 0.157,-0.470, 0.190,-0.525, 0.265,-0.554, 0.355,-0.556, 0.440,-0.542, 0.507,-0.495, 0.545,-0.430, 0.565,-0.362]
        }
        Extrusion { width: 0.05; bevel: 0.006; round: 0.008; outline: [0.555,-0.37, 0.555,-0.325, 0.585,-0.325, 0.60,-0.37] }
    }
    Release { // the catch of its tail
        id: triggerGuardLatch; material: "blued"; handsTo: triggerGuard
        lockedWhen: !triggerGuard.On || trigger.pulled > 0.1 // a raised hammer draws that back, too
        position: "0.62,0,-0.365"; slidesTo: "0.645,0,-0.375"
        soundPressed: "latchLight"; staysInWhen: triggerGuard.Swinging && triggerGuard.out < 0.3 // until the tail has passed it
        Extrusion { width: 0.052; bevel: 0.012; round: 0.014; outline: [0.595,-0.395, 0.60,-0.345, 0.635,-0.355, 0.665,-0.39, 0.65,-0.405] }
    }

    // --- crane and cylinder ---

    SlidingPart { // the pin on which the crane swings; the guard's hook keeps it in
        id: craneAxis
        mass: 0.03; seatRadius: 0.16
        fittedAt: "-0.02,0.03,-0.305"
        Stretch { name: "Drawn"; to: "-0.50,0.03,-0.305" }
        freeWhen: !triggerGuard.On; fitsWhen: !crane.Sliding
        sounds: "pin"
        // its head stands out before the frame, below the fore-end
        Lathe { material: "blued"; axis: -0.305; middle: 0.03
            profile: [0.24,0, 0.24,0.011, -0.116,0.011, -0.116,0.020, -0.126,0.024, -0.152,0.024, -0.166,0.017, -0.170,0] }
        TouchBox { position: "-0.16,0.02,-0.31"; size: "0.12,0.14,0.08" }
    }
    Condition { id: ejects; when: crane.Open && crane.out > 0.8 && craneAxis.On }
    SlidingPart {
        id: crane; material: "blued"
        mass: 0.3
        fittedAt: "0,0.03,-0.305"
        Stretch { name: "Open"; turnsTo: "-88,0,0"; fingerWay: "0,0,-0.2"; letGo: Stretch.OuterEnd; time: 0.3 }
        Stretch { to: "-0.55,0.03,-0.305"; fingerWay: "-0.55,0,-0.2"; letGo: Stretch.Onward; when: craneAxis.Off } // pushed up, it swings shut
        pushedOutWhen: cylinderLatch.held && trigger.pulled < 0.1
        leavesWhen: cylinderLatch.held && trigger.pulled < 0.1; closesWhen: trigger.pulled < 0.1 && ejector.out < 0.05
        fitsWhen: craneAxis.Off && cylinder.On
        drawnBy: cylinder; seatRadius: 0.45; sounds: "latchHeavy"; soundOut: "soundOut2"; soundIn: "soundIn1"; soundFallDown: "fallSteelHeavy"
        Lathe { material: "steel"; axis: -0.105; profile: [-0.012,0, -0.012,0.032, 0.38,0.032, 0.38,0.018, 0,0.018, 0,0] } // the arbor
        Extrusion { width: 0.064; middle: 0.033; bevel: 0.010; round: 0.02
            outline: [-0.125,-0.068, -0.002,-0.068, -0.002,-0.338, -0.08,-0.334, -0.115,-0.29, -0.125,-0.22] }
        Lathe { axis: -0.305; middle: 0.03; profile: [-0.02,0.011, -0.02,0.020, 0.14,0.020, 0.14,0.011] } // its hinge
        Lever { // swung back, it pushes the star out
            id: ejectorLever
            fittedTo: crane; fittedAt: "-0.07,0.06,-0.27"; lockedWhen: crane.On
            Stretch { turnsTo: "0,55,0"; fingerWay: "0.22,0,0"; letGo: Stretch.Home }
            handsTo: crane; handsWhen: !ejects
            soundUnlock: "rodOut"; soundHome: "rodHome"
            Extrusion { width: 0.022; middle: 0.078; bevel: 0.006; round: 0.012
                outline: [-0.09,-0.285, -0.055,-0.285, -0.04,-0.16, -0.03,-0.07, -0.055,-0.06, -0.07,-0.15] }
            Extrusion { width: 0.04; middle: 0.082; bevel: 0.006; round: 0.01; outline: [-0.06,-0.095, -0.03,-0.095, -0.022,-0.055, -0.058,-0.05] }
            TouchBox { position: "-0.06,0.045,-0.10"; size: "0.13,0.11,0.10" } // the whole end of the crane throws the cases out
        }
    }
    Cylinder {
        id: cylinder; material: "blued"
        fittedTo: crane; grip: 0.17; toNext: true; mass: 0.4
        tableAngles: "0,0,0"; seatRadius: 0.2
        fittedAt: "0,0,-0.105"; Stretch { to: "0.45,0,-0.105" }
        freeWhen: crane.Off
        hand: trigger.pulled; led: [0,0, 0.76,1]; turnsWhen: crane.On; turnsBack: true; spinsWhen: crane.Open; flung: 2.5
        lockedWhen: crane.On && trigger.pulled > 0.01
        handsTo: crane; handsWhen: crane.Sliding
        soundFallDown: "fallSteelHeavy"
        FlutedCylinder { axis: -0.105; from: 0; to: 0.390; radius: 0.165; hole: 0.034; flutes: 5; bevel: 0.005; fraction: 0.5; depth: 0.022; fluteEnd: 0.255 }
        StopNotches { axis: -0.105; radius: 0.165; x: 0.315; chambers: 5 } // where its stop catches
        Lever { // the star, which takes the shells by their rims. Its rod slides in the arbor
            id: ejector; material: "steel"
            fittedTo: cylinder; fittedAt: "0.385,0,-0.105"
            Stretch { to: "0.76,0,-0.105"; letGo: Stretch.Home }
            pressed: ejectorLever.out && cylinder.On
            handsTo: cylinder; handsWhen: !ejects
            Lathe { flutes: 5; depth: 0.03; axis: -0.105; bevel: 0.002; profile: [0.382,0, 0.382,0.085, 0.391,0.085, 0.391,0.045, 0.395,0.045, 0.395,0] }
            Rod { axis: -0.105; from: 0.385; to: 0.003; radius: 0.016 }
            Node { id: star; position: "0.391,0,-0.105" }
            TouchBox { position: "0.425,0,-0.105"; size: "0.07,0.15,0.15" } // its edge looks out behind the open cylinder
        }
        Chambers {
            id: rounds
            position: "0.391,0,-0.105"
            count: 5; radius: 0.105; travel: 0.36; startsLoaded: [1]; dropsLive: 3
            passWhen: (crane.Open && crane.out > 0.8) || crane.Sliding || crane.Off; star: star; inLineWhen: crane.On
            breechOpen: crane.out; renewsWhen: crane.On; renewsAll: true; sparesAt: "0.08,-0.10,-0.7"; sparesStep: "-0.42,0,0"; seatRadius: 0.17
            bore: Component { Node { Lathe { material: "engraved"; bevel: 0; profile: [-0.3925,0, -0.3925,0.047, -0.0005,0.055, -0.0005,0] } } }
            muzzleSpeed: 1000
        }
    }
    Release { // on the left, behind the cylinder
        id: cylinderLatch; material: "blued"
        position: "0.53,0.07,-0.03"; slidesTo: "0.57,0.07,-0.03"
        lockedWhen: !crane.On
        staysInWhen: !crane.On
        soundPressed: "latchLight"
        TouchBox { position: "0.55,0,-0.04"; size: "0.12,0.24,0.09" }
        Extrusion { width: 0.03; middle: 0.078; bevel: 0.008; round: 0.012; outline: [0.505,-0.055, 0.505,-0.010, 0.56,-0.030, 0.585,-0.045, 0.575,-0.065] }
        Extrusion { width: 0.033; middle: 0.078; bevel: 0.001; outline: [0.518,-0.052, 0.518,-0.020, 0.522,-0.021, 0.522,-0.053]; count: 5
            step: "0.010,0,-0.002" }
    }

    // --- lockwork ---

    Trigger {
        id: trigger
        position: "0.345,0,-0.305"; swings: [100,78]
        pushedBack: hammer.cockedFraction; pushedFraction: 0.77; pullsFromThere: true
        lockedWhen: !triggerGuard.On
        blockedWhen: !crane.On; blockedFraction: 0.14 // the open crane's latch bars the lockwork
        Extrusion { width: 0.04; bevel: 0.010; round: 0.012
            outline: [0.315,-0.294, 0.345,-0.269, 0.378,-0.282, 0.390,-0.339, 0.389,-0.392, 0.378,-0.442, 0.357,-0.484, 0.333,-0.510, 0.319,-0.504,
                0.324,-0.487, 0.341,-0.463, 0.349,-0.427, 0.346,-0.385, 0.334,-0.347] }
        // its nose lifts the hammer by the strut
        Extrusion { material: "steel"; width: 0.026; bevel: 0.003; round: 0.006
            outline: [0.322,-0.294, 0.375,-0.267, 0.440,-0.281, 0.478,-0.272, 0.497,-0.260, 0.504,-0.266, 0.497,-0.276, 0.437,-0.307, 0.383,-0.323] }
        // the hand that turns the cylinder
        DrivenPlate { by: trigger.pulled; at: "0.375,-0.025,-0.3"; swings: [10,34]; width: 0.02; outline: [0.37,-0.31, 0.392,-0.15, 0.405,-0.14, 0.405,-0.30] }
    }
    Hammer {
        id: hammer
        position: "0.565,0,-0.19"; swings: [20,66]
        raisedBy: trigger
        lockedWhen: !triggerGuard.On; blocked: !crane.On
        Sear { state: Hammer.Fallen; at: 25; when: !trigger.trips || trigger.pulled < 0.5; lifts: true; sound: "" } // off the striker
        Sear { state: Hammer.Cocked; at: 60; when: !trigger.trips }
        Extrusion { // half sunk in the frame
            width: 0.060; bevel: 0.012; round: 0.04
            outline: [0.528,-0.228, 0.513,-0.134, 0.504,-0.055, 0.490,0.024, 0.489,0.066, 0.503,0.090, 0.537,0.097, 0.575,0.089, 0.612,0.084, 0.652,0.092,
                0.678,0.102, 0.685,0.091, 0.655,0.066, 0.628,0.036, 0.616,-0.002, 0.642,-0.038, 0.625,-0.125, 0.602,-0.212]
        }
        DrivenPlate { // the strut by which the trigger draws it; gives way when that comes back
            by: trigger.trips; at: "0.525,0,-0.15"; swings: [10,25]
            width: 0.026; outline: [0.510,-0.148, 0.535,-0.140, 0.535,-0.205, 0.516,-0.256, 0.498,-0.257, 0.496,-0.240]
        }
        HammerSpur { line: [0.598,0.089, 0.634,0.092, 0.665,0.101, 0.694,0.116]; wide: 0.084; thick: 0.024; lean: 0.006 }
    }

    RaisedWeapon { when: frame.turnedOver && crane.Between; by: 0.35 } // on its cylinder

    Flash { id: flash; soundDefault: "shotShotgun"; bare: Particles {} }
    Projectile {
        id: bullet
        barrelWay: Way { from: "-0.05,0,0"; to: "-3.55,0,0" }
        Lathe { material: "steel"; profile: [0.05,0.04, 0,0.04, -0.02,0.03] } // the charge
    }

    GameController {
        TakeApart {
            still: rounds.Empty
            Step { name: "unloaded"; reaches: rounds.Empty; still: !crane.Off; judgedWhen: !bullet.Unfired; shows: [cylinderLatch, crane, ejectorLever] }
            Step { brings: triggerGuard.Off; still: !crane.Off; through: [frame, triggerGuard] }
            Step { name: "cylinder off"; brings: craneAxis.Off && crane.Off && cylinder.Off; through: frame }
        }
        PutTogether {
            still: rounds.Empty
            Step { name: "cylinder on"; brings: cylinder.On && crane.On && craneAxis.On }
            Step { brings: triggerGuard.On }
        }
        SeeThrough { level: 1; glass: [frame]; edges: [wood, triggerGuard, cylinder] }
        SeeThrough { level: 2; glass: [wood, triggerGuard, cylinder]; edges: [barrel, crane, ejector, ejectorLever] }
    }
}
