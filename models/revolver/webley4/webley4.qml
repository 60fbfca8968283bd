import Armourer

// 260 mm from muzzle (x -1.27) to butt; 1 unit is 100 mm. The bore lies at z 0. It lies on its right side, where its
// latch has its spring.
ModelScene {
    cartridge: "38/200"; mmPerUnit: 100; material: "anodised" // as it left the works in wartime

    RootDetail {
        id: frame
        position: "-0.05,0.08,0.35"
        // the lower half: fork of the hinge, then floor, breech and lock in one
        Loft { widths: [0.10, 0.13]; oval: [0.45]; widest: 0.7; top: [-0.15,-0.335, 0.02,-0.335]; bottom: [-0.15,-0.395, 0.02,-0.415] }
        Pin { x: -0.10; z: -0.36; radius: 0.030; length: 0.14 } // the hinge
        ScrewHead { x: -0.10; z: -0.36; wall: 0.074; r: 0.034 }
        ScrewHead { x: -0.10; z: -0.36; wall: -0.074; r: 0.030 }
        Milled { // floor and breech, vaulted above
            nose: 100; corners: 0.03; bevel: 0.004; round: 0.002
            section: [0.074,-0.50, 0.0740,-0.0100, 0.0729,0.0086, 0.0697,0.0260, 0.0646,0.0409, 0.0580,0.0524, 0.0503,0.0595, 0.0420,0.0620]
            outline: [-0.100,-0.309, -0.075,-0.314, -0.045,-0.328, 0.02,-0.330, 0.376,-0.330, 0.376,0.060, 0.470,0.062, 0.508,0.030, 0.530,-0.025, 0.575,-0.072,
                0.62,-0.10, 0.62,-0.446, 0.50,-0.446, -0.026,-0.414, -0.100,-0.411, -0.119,-0.407, -0.136,-0.396, -0.147,-0.380,
                -0.151,-0.360, -0.147,-0.340, -0.136,-0.324, -0.119,-0.313]
        }
        Extrusion { // the lock behind it is round in the hand
            width: 0.148; bevel: 0.03; round: 0.05
            outline: [0.45,-0.095, 0.575,-0.0725, 0.640,-0.088, 0.700,-0.104, 0.745,-0.121, 0.782,-0.143, 0.812,-0.171, 0.835,-0.203, 0.850,-0.240,
                0.859,-0.280,
                0.862,-0.325, 0.858,-0.370, 0.830,-0.420, 0.670,-0.452, 0.50,-0.447, 0.45,-0.444]
        }
        // the shield behind the cylinder
        Lathe { axis: -0.13; profile: [0.3695,0, 0.3695,0.188, 0.404,0.188, 0.420,0.184, 0.436,0.172, 0.450,0.152, 0.461,0.128, 0.470,0.102,
                0.475,0.076, 0.479,0.052, 0.481,0.033, 0.47,0] }
        Lathe { material: "steel"; bevel: 0.002; profile: [0.3725,0, 0.3725,0.010, 0.3690,0.012, 0.3690,0.034, 0.3725,0.036] } // round the firing pin's hole
        // from the floor to the front strap
        GuardBow { line: [0.030,-0.385, 0.036,-0.46, 0.034,-0.54, 0.062,-0.628, 0.130,-0.687, 0.225,-0.713, 0.326,-0.709, 0.417,-0.678, 0.495,-0.613,
                0.548,-0.535, 0.585,-0.44]; width: 0.112; bevel: 0.005; roots: [0.09, 0.09] }
        Extrusion { // grip frame, in whose hollow the spring lies
            width: 0.100; bevel: 0.010; round: 0.3
            outline: [0.740,-0.170, 0.785,-0.220, 0.810,-0.270, 0.835,-0.320, 0.862,-0.375, 0.890,-0.433, 0.922,-0.501, 0.967,-0.575,
                1.024,-0.655,
                1.087,-0.736, 1.270,-0.930, 1.308,-0.974, 1.325,-1.008, 1.320,-1.038, 1.296,-1.060, 1.250,-1.075, 1.130,-1.098, 0.980,-1.116, 0.900,-1.119,
                0.862,-1.108, 0.846,-1.085, 0.840,-1.040, 0.835,-0.970, 0.822,-0.925, 0.790,-0.865, 0.762,-0.822, 0.728,-0.775, 0.619,-0.622, 0.563,-0.530,
                0.535,-0.473, 0.520,-0.420]
            holes: [0.730,-0.440, 0.846,-0.511, 0.902,-0.604, 0.965,-0.693, 1.102,-0.864, 1.244,-1.031,
                0.910,-1.033, 0.899,-0.938, 0.838,-0.842, 0.781,-0.751, 0.669,-0.578, 0.617,-0.490]
        }
        LanyardRing { x: 1.09; foot: -1.10 }
        ScrewHead { x: 0.33; z: -0.385; wall: 0.072; r: 0.024; shank: 0.15 } // on which trigger and hammer turn
        ScrewHead { x: 0.585; z: -0.27; wall: 0.072; r: 0.030; shank: 0.15 }
        Marking { text: "WEBLEY"; x: 0.505; z: -0.365; y: 0.0745; height: 0.015 }
        Marking { text: "A 38217"; x: 0.18; z: -0.362; y: -0.0745; height: 0.017 }
        Marking { text: "MARK IV .38"; x: 0.500; z: -0.375; y: -0.0745; height: 0.015 }
        // the latch's spring
        LeafSpring { by: barrelLock.pressed; bends: 6; width: 0.03; thickness: 0.014; middle: -0.085; path: [0.44,-0.2, 0.47,-0.08, 0.475,0.02] }
        // the mainspring
        LeafSpring { by: hammer.back; bends: 5; thickness: 0.016; round: 0.12; path: [1.064,-0.945, 1.002,-0.900, 0.826,-0.620, 0.695,-0.370, 0.645,-0.310] }
        // its other arm, below the trigger's lever
        LeafSpring { by: trigger.pulled; bends: 3; thickness: 0.016; round: 0.12; path: [1.064,-0.945, 0.958,-0.900, 0.776,-0.660, 0.634,-0.475, 0.480,-0.410] }
        // cylinder stop
        DrivenPlate { by: trigger.pulled; led: [0,0, 0.15,1, 0.6,1, 0.8,0]; at: "0.26,0,-0.365"; swings: [20,10]; width: 0.035
            outline: [0.12,-0.375, 0.12,-0.320, 0.145,-0.320, 0.155,-0.35, 0.31,-0.36, 0.31,-0.385] }
    }

    // --- grips ---

    component Panel: GripPanel {
        id: panel
        fittedAt: Qt.vector3d(0.87, 0.07 * side, -0.63)
        TouchBox { position: panel.side > 0 ? "0.810,0,-0.880" : "1.175,0,-0.880"; size: "0.07,0.28,0.09" } // an edge of it can be reached from the other side
        Loft { // vulcanite
            material: "ebonite"; position: Qt.vector3d(0, 0.072 * panel.side, 0); bevel: 0.025; round: 0.3
            widths: [0.06, 0.11, 0.13, 0.138, 0.142, 0.148, 0.154, 0.152, 0.135]; oval: [0.5, 0.7, 0.8, 0.8, 0.75, 0.7, 0.65, 0.6]
            top: [0.725,-0.240, 0.772,-0.272, 0.815,-0.318, 0.869,-0.404, 0.890,-0.470, 0.910,-0.507, 0.983,-0.622, 1.076,-0.743, 1.256,-0.935, 1.290,-0.974,
                1.307,-1.004, 1.304,-1.028, 1.288,-1.044, 1.250,-1.058]
            bottom: [0.695,-0.245, 0.645,-0.305, 0.602,-0.380, 0.571,-0.460, 0.575,-0.524, 0.734,-0.774, 0.773,-0.839, 0.795,-0.872, 0.829,-0.935, 0.836,-0.966,
                0.839,-1.041, 0.844,-1.073, 0.850,-1.085, 0.857,-1.080, 0.893,-1.098]
        }
        // the maker's medallion
        Pin { material: "ebonite"; x: 0; z: 0; position: "0.735,0,-0.425"; radius: 0.040; from: 0.10 * panel.side; to: 0.156 * panel.side }
        Marking { text: "W"; x: 0.735; z: -0.425; y: 0.1565 * panel.side; height: 0.030; material: "stamped" }
        Pressed { // its checkering, within a plain border
            checkered: true; material: "ebonite"; y: 0.152 * panel.side; round: 0.05; out: 0.003
            outline: [0.725,-0.295, 0.800,-0.375, 0.874,-0.521, 0.987,-0.690, 1.116,-0.849, 1.242,-1.000,
                0.909,-1.040, 0.871,-0.910, 0.766,-0.755, 0.613,-0.505,
                0.660,-0.375]
        }
    }
    SideScrew { id: gripScrew; at: "0.886,-0.72"; wall: 0.157; shank: 0.22; touched: "0.12,0.34,0.12"; seatRadius: 0.2
        fitsWhen: leftGrip.On && rightGrip.On }
    Panel { id: leftGrip }
    Panel { id: rightGrip; side: -1; tableAngles: "180,0,0"; handAngles: "0,0,0" }

    // --- barrel, latch, cylinder ---

    StirrupLatch { id: barrelLock }
    TopBreak {
        id: top
        muzzleSpeed: 300; rounds.dropsLive: 1.4; rounds.renewsWhen: barrel.Open
        barrel.leavesWhen: barrelLock.held
        cylinder.hand: trigger.pulled; cylinder.led: [0,0, 0.86,1]; cylinder.turnsWhen: false; cylinder.spinsWhen: barrel.Open
        cylinder.leavesWhen: barrel.Open && barrel.out > 0.8 && cylinderCamScrew.Off && cylinderCamLever.Raised
        cylinder.fitsWhen: barrel.Open && barrel.out > 0.8; cylinder.closesWhen: cylinderCamScrew.Off // the screwed down cam stops it on its axle
        cylinderShapes: [
            FlutedCylinder { axis: -0.13; from: 0.002; to: 0.356; radius: 0.195; hole: 0.030; bevel: 0.006; fraction: 0.50; depth: 0.036; fluteEnd: 0.240 },
            StopNotches { axis: -0.13; radius: 0.195; x: 0.295 }
        ]
        barrelShapes: [
            Loft { // guides the cylinder's edge into a holster
                widths: [0.104, 0.130, 0.154, 0.180, 0.206]; oval: [0.35]; bevel: 0.003
                top: [-0.240,-0.112, -0.012,-0.030]; bottom: [-0.240,-0.158, -0.012,-0.238]
            },
            Toggle { // turned up, its cam lets the cylinder off the axle
                id: cylinderCamLever
                apart: "Raised"
                lockedWhen: !cylinderCamScrew.Off
                staysWhen: true; position: "-0.085,0.09,-0.31"; soundToggle: "latchLight"
                Notch { name: "Down"; at: 90; when: !cylinder.Sliding || !cylinderCamScrew.Off }
                Notch { name: "Raised"; at: 145 }
                Extrusion { width: 0.022; middle: 0.083; bevel: 0.008; round: 0.02
                    outline: [-0.105,-0.335, -0.065,-0.335, -0.05,-0.30, -0.11,-0.245, -0.185,-0.235, -0.195,-0.27, -0.12,-0.29] }
                TouchBox { position: "-0.115,0,-0.285"; size: "0.13,0.23,0.13" }
            },
            Marking { text: ".38  145/200"; x: -0.60; z: 0.0; y: 0.0758; height: 0.015 }
        ]
    }
    SideScrew { // holds the cam lever down
        id: cylinderCamScrew; material: "steel"; at: "-0.155,-0.275"; wall: 0.092; r: 0.036
        fittedTo: top.barrel; fitsWhen: cylinderCamLever.Down
    }

    // --- lockwork ---

    Trigger {
        id: trigger
        position: "0.33,0,-0.385"; swings: [100,70]
        pushedBack: hammer.cockedFraction; pushedFraction: 0.87; pullsFromThere: true
        Extrusion { width: 0.055; bevel: 0.010; round: 0.03
            outline: [0.285,-0.370, 0.330,-0.337, 0.380,-0.355, 0.398,-0.426, 0.396,-0.491, 0.380,-0.551, 0.348,-0.602, 0.312,-0.633, 0.290,-0.626,
                0.298,-0.606, 0.324,-0.576, 0.336,-0.532, 0.332,-0.482] }
        // its nose lifts the hammer by the strut
        Extrusion { material: "steel"; width: 0.034; bevel: 0.004; round: 0.008
            outline: [0.308,-0.367, 0.363,-0.343, 0.427,-0.373, 0.465,-0.369, 0.486,-0.359, 0.492,-0.369, 0.485,-0.380, 0.421,-0.403, 0.367,-0.415] }
        // the hand that turns the cylinder
        DrivenPlate { by: trigger.pulled; at: "0.37,-0.03,-0.38"; swings: [10,34]; width: 0.028
            outline: [0.365,-0.395, 0.375,-0.18, 0.392,-0.165, 0.40,-0.38] }
    }
    Hammer {
        id: hammer
        position: "0.585,0,-0.27"; swings: [20,66]
        raisedBy: trigger
        leverPressed: barrelLock.pressed; leverLifts: 0.25 // the latch pushes it off the primer
        Sear { state: Hammer.Fallen; at: 25; when: !trigger.trips || trigger.pulled < 0.5; lifts: true; sound: "" } // off the primer
        Sear { state: Hammer.Cocked; at: 60; when: !trigger.trips }
        Extrusion {
            width: 0.086; bevel: 0.004; round: 0.012
            outline: [0.530,-0.335, 0.515,-0.205, 0.504,-0.068, 0.484,-0.006, 0.480,0.038, 0.489,0.055, 0.512,0.064, 0.545,0.065, 0.580,0.061, 0.615,0.064,
                0.645,0.077, 0.670,0.094, 0.670,0.064, 0.650,0.046, 0.636,0.020, 0.630,-0.012, 0.633,-0.045, 0.650,-0.078, 0.745,-0.125,
                0.694,-0.200, 0.638,-0.305]
        }
        DrivenPlate { // the strut by which the trigger draws it; gives way when that comes back
            by: trigger.trips; at: "0.535,0,-0.22"; swings: [10,25]
            width: 0.034; outline: [0.515,-0.215, 0.548,-0.205, 0.545,-0.295, 0.512,-0.354, 0.490,-0.356, 0.488,-0.333]
        }
        HammerSpur { finish: "anodised"; line: [0.580,0.062, 0.615,0.066, 0.650,0.081, 0.684,0.103, 0.708,0.128, 0.719,0.143]; thick: 0.034; wide: 0.108 }
        // the firing pin is fixed in it
        Lathe { material: "steel"; position: "0.535,0,0"; bevel: 0.002; profile: [0,0.018, -0.08,0.012, -0.145,0.006, -0.150,0] }
    }

    Shot { sound: "shotRevolver"; flash: 0.7; from: "-0.05,0,0"; muzzle: "-1.27,0,0" }

    GameController {
        TakeApart {
            still: rounds.Empty
            Step { reaches: rounds.Empty; brings: barrel.Open; judgedWhen: !bullet.Unfired; shows: [barrelLock, barrel] }
            Step { brings: cylinderCamScrew.Off && cylinder.Off; shows: [cylinderCamScrew, cylinderCamLever, cylinder] }
            Step { name: "grips off"; brings: gripScrew.Off && leftGrip.Off && rightGrip.Off }
        }
        PutTogether {
            still: rounds.Empty
            Step { name: "grips on"; brings: leftGrip.On && rightGrip.On && gripScrew.On }
            Step { brings: cylinder.On && cylinderCamScrew.On; shows: [cylinder, cylinderCamLever, cylinderCamScrew] }
            Step { brings: barrel.On }
        }
        SeeThrough { level: 1; glass: [leftGrip, rightGrip]; edges: [frame, barrel] }
        SeeThrough { level: 2; glass: cylinder }
    }
}
