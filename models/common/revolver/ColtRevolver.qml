import Armourer

// Colt's double-action revolvers: the frame, the lockwork with its single V-spring, and the cylinder that swings out
// to the left on its crane. Each model's own scene adds barrel, grips, screws and steps. It must call the side plate
// `cover`, and the part that holds the crane `craneLock`. The bore is at z 0, the rear end of the barrel at x 0, the
// cylinder's axis at z -0.15. The weapon lies on its right side.
ModelScene {
    id: colt
    property alias frameShapes: frame.data
    property alias cylinder: swing.cylinder
    property alias rounds: swing.rounds
    property alias craneClosesWhen: swing.returnsWhen
    property alias caliber: swing.caliber
    property alias frame: frame // so that the model's own parts can refer to it
    property real muzzle: -1.40
    property string finish: "blued"
    property var strap: [-0.178,0.108, 0.20,0.120, 0.495,0.130] // the upper edge of the strap over the cylinder
    // the rear edge, from the strap around the lockwork down to the trigger guard
    readonly property var back: [0.516,0.116, 0.528,0.080, 0.540,0.044, 0.570,0.020, 0.630,0.006, 0.700,-0.006, 0.760,-0.028, 0.822,-0.075, 0.865,-0.150,
        0.878,-0.260, 0.865,-0.400, 0.75,-0.500, 0.60,-0.512]
    readonly property var leftSide: strap.concat(back, [0.20,-0.492, 0.03,-0.474, 0.00,-0.470, -0.014,-0.460, -0.014,-0.356, 0.436,-0.356, 0.446,-0.356,
            0.446,-0.346, 0.446,0.046, 0.446,0.056, 0.436,0.056, 0.004,0.056, -0.002,-0.107, -0.178,-0.107])
    readonly property var lockRoom: [0.51,-0.450, 0.51,-0.395, 0.595,-0.345, 0.655,-0.20, 0.625,-0.070,
        0.70,-0.090, 0.775,-0.115, 0.805,-0.165, 0.805,-0.290, 0.755,-0.395, 0.645,-0.450]
    readonly property real top: Math.max(strap[1], strap[5])
    // rounded at the top
    readonly property var section: [0.054,-0.520, 0.067,-0.506, 0.076,-0.489, 0.081,-0.470, 0.083,-0.448, 0.083,top - 0.060, 0.0815,top - 0.044,
        0.0765,top - 0.028, 0.069,top - 0.015, 0.059,top - 0.005, 0.048,top]
    property alias hammerShapes: hammer.data // the visible part of the hammer above the frame
    property real rake: 0.20 // how far the grip leans back for each unit down
    function raked(line) { return line.map((at, i) => i % 2 ? at : at + rake * Math.max(-0.35 - line[i + 1], 0)) }

    component Emblem: Pressed { // the maker's mark: a rearing colt
        y: 0.0865; out: -0.0014; soft: 0.003; round: 0.002
        outline: [-0.0144,0.0144, -0.0122,0.0194, -0.0072,0.0252, -0.0050,0.0302, -0.0029,0.0252, 0.0022,0.0202, 0.0058,0.0108, 0.0108,0.0043, 0.0166,0.0007,
            0.0209,0.0043, 0.0252,-0.0014, 0.0245,-0.0108, 0.0209,-0.0050, 0.0187,-0.0065, 0.0173,-0.0122, 0.0209,-0.0187, 0.0173,-0.0281, 0.0122,-0.0281,
            0.0151,-0.0187, 0.0101,-0.0137, 0.0086,-0.0194, 0.0108,-0.0223, 0.0086,-0.0302, 0.0036,-0.0302, 0.0058,-0.0216, 0.0036,-0.0173, 0.0043,-0.0094,
            0.0000,-0.0022, -0.0058,0.0014, -0.0144,-0.0007, -0.0151,-0.0072, -0.0187,-0.0072, -0.0187,0.0022, -0.0086,0.0072,
            -0.0166,0.0094, -0.0202,0.0050, -0.0230,0.0065, -0.0187,0.0144, -0.0072,0.0144, -0.0058,0.0166, -0.0101,0.0151]
    }
    component Cover: SlidingPart { // the side plate with the latch of the crane
        id: plate
        property string finish
        property alias latchTail: cylinderLatch.tail
        material: finish
        mass: 0.06
        fittedAt: "0.65,0.085,-0.28"; seatRadius: 0.25
        Stretch { name: "Lifting"; to: "0.65,0.32,-0.28"; byItself: true; time: 0.25 }
        covers: true; soundOut: "coverOff"; soundIn: "coverOn"
        Extrusion { width: 0.018; middle: 0.0755; bevel: 0.0025; round: 0.045
            outline: [0.49,-0.46, 0.49,-0.385, 0.58,-0.335, 0.64,-0.20, 0.612,-0.060, 0.70,-0.075, 0.785,-0.10, 0.82,-0.16, 0.83,-0.29,
                0.78,-0.39, 0.65,-0.462] }
        TouchBox { position: "0.72,0,-0.30"; size: "0.10,0.19,0.14" } // its edge is visible on the other side, too
        Latch { id: cylinderLatch; material: plate.finish }
    }
    component Latch: Release { // on the cover; drawn back, it releases the crane
        id: latch
        property alias tail: tail
        position: "0.66,0.09,-0.10"; slidesTo: "0.72,0.09,-0.10"
        lockedWhen: cover.Off || !crane.On; barredWhen: trigger.pulled > 0.1
        staysInWhen: cover.On && !crane.On
        soundPressed: "latchLight"
        Node { id: tail; position: "0.45,0.02,-0.15" }
        TouchBox { position: "0.66,0.05,-0.09"; size: "0.20,0.28,0.14" }
        Extrusion { width: 0.066; middle: 0.113; bevel: 0.018; round: 0.02
            outline: [0.598,-0.098, 0.603,-0.122, 0.625,-0.138, 0.660,-0.142, 0.700,-0.138, 0.720,-0.120, 0.726,-0.097,
                0.720,-0.074, 0.700,-0.056, 0.660,-0.052, 0.625,-0.057, 0.603,-0.074] }
        Pressed { checkered: true; y: 0.146; out: 0.002; soft: 0.002
            outline: [0.620,-0.118, 0.640,-0.126, 0.690,-0.125, 0.708,-0.110, 0.708,-0.084, 0.690,-0.069, 0.640,-0.068, 0.620,-0.076] }
    }

    RootDetail {
        id: frame
        position: "0,0.08,0.5"
        // The frame is one forging around the opening for the cylinder. Its left
        // half leaves room for the crane and carries the cover.
        component Half: Milled { material: colt.finish; thickness: 0.07; corners: 0.03; bevel: 0.010; round: 0.002; section: colt.section }
        Half {
            only: "right"
            outline: colt.strap.concat(colt.back, [0.20,-0.492, 0.00,-0.470, -0.031,-0.465, -0.061,-0.452, -0.089,-0.430, -0.114,-0.400, -0.136,-0.363,
                    -0.154,-0.320, -0.167,-0.273, -0.175,-0.222, -0.178,-0.170, -0.178,-0.050])
            // its edges follow the cylinder, which is wider than the frame
            holes: [[0.004,-0.356, 0.004,0.056, 0.436,0.056, 0.446,0.056, 0.446,0.046, 0.446,-0.346, 0.446,-0.356, 0.436,-0.356]]
        }
        Half { only: "left"; outline: colt.leftSide; holes: [colt.lockRoom] }
        // the middle layer between the two halves
        Extrusion { material: colt.finish; width: 0.05; middle: -0.010; bevel: 0.004; round: 0.03; outline: colt.leftSide; holes: colt.lockRoom }
        Lathe { // the frame is thicker around the end of the barrel
            readonly property real ring: Math.min(colt.strap[1], 0.107)
            material: colt.finish; bevel: 0.002; profile: [-0.1785,0.05, -0.1785,ring, 0.002,ring - 0.002, 0.002,0.05]
        }
        // begins at the frame, and continues into the front of the grip
        GuardBow { material: colt.finish; width: 0.104; bevel: 0.014; thickness: 0.032; roots: [0.09, 0.09]
            line: [0.045,-0.420, 0.044,-0.500, 0.047,-0.575, 0.073,-0.666, 0.140,-0.738, 0.234,-0.775, 0.338,-0.778, 0.444,-0.751, 0.530,-0.690, 0.588,-0.605,
                0.625,-0.530, 0.660,-0.450] }
        Extrusion { // both its ends widen in a large curve
            material: colt.finish; width: 0.103; bevel: 0.014; round: 0.01
            outline: [-0.075,-0.430, -0.045,-0.452, -0.010,-0.480, 0.010,-0.512, 0.024,-0.552, 0.037,-0.600, 0.059,-0.640, 0.062,-0.610, 0.067,-0.570,
                0.080,-0.535, 0.104,-0.508, 0.140,-0.492, 0.190,-0.485, 0.190,-0.430]
        }
        Extrusion {
            material: colt.finish; width: 0.103; bevel: 0.014; round: 0.01
            outline: [0.455,-0.470, 0.455,-0.502, 0.510,-0.512, 0.545,-0.530, 0.565,-0.560, 0.572,-0.598, 0.560,-0.650,
                0.600,-0.605, 0.640,-0.540, 0.680,-0.470]
        }
        // the shield behind the cylinder
        Lathe { material: colt.finish; axis: -0.15
            profile: [0.4305,0, 0.4305,0.214, 0.446,0.2155, 0.464,0.211, 0.481,0.200, 0.497,0.183, 0.511,0.161, 0.523,0.136, 0.532,0.112, 0.538,0.092,
                0.542,0.075, 0.542,0] }
        Extrusion { // the frame of the grip, with the hollow for the spring
            material: colt.finish; width: 0.104; bevel: 0.012; round: 0.3
            outline: colt.raked([0.808,-0.130, 0.870,-0.200, 0.884,-0.320, 0.955,-0.460, 1.066,-0.610, 1.142,-0.760, 1.182,-0.900, 1.224,-1.020,
                    1.222,-1.068, 1.190,-1.094, 0.795,-1.136, 0.732,-1.112, 0.726,-1.062, 0.738,-0.980, 0.734,-0.920, 0.707,-0.810, 0.632,-0.610, 0.614,-0.530,
                    0.599,-0.440, 0.646,-0.453, 0.758,-0.397, 0.808,-0.291, 0.808,-0.165])
            holes: colt.raked([0.788,-0.430, 0.880,-0.410, 0.940,-0.505, 1.031,-0.635, 1.095,-0.780, 1.137,-0.925, 1.180,-1.032, 0.806,-1.084, 0.816,-0.940,
                    0.793,-0.810, 0.751,-0.700, 0.711,-0.610, 0.709,-0.530])
        }
        Pin { material: colt.finish; x: 0.385; z: -0.455; bevel: 0.003; radius: 0.022; from: -0.088; to: 0.074 } // the trigger's axis
        // the hammer's axis: on the right, where the grip would half cover it, it ends in the wall
        Pin { material: "steel"; x: 0.66; z: -0.33; bevel: 0.003; radius: 0.026; from: -0.07; to: 0.084 }
        // the two arms of the V-spring that drives hammer and trigger
        LeafSpring { by: hammer.back; bends: 5; thickness: 0.018; round: 0.12
            path: colt.raked([0.976,-1.005, 0.933,-0.93, 0.85,-0.64, 0.76,-0.42, 0.719,-0.38]) }
        LeafSpring { by: trigger.pulled; bends: 3; thickness: 0.018; round: 0.12
            path: colt.raked([0.976,-1.005, 0.903,-0.981, 0.792,-0.7, 0.698,-0.52, 0.626,-0.46]) }
        DrivenPlate { // the rebound lever, which pushes the hammer off the firing pin, and the trigger forward
            id: reboundLever; by: trigger.pulled; at: "0.72,0.036,-0.45"; swings: [20,8]
            width: 0.026; outline: [0.43,-0.43, 0.43,-0.40, 0.56,-0.40, 0.74,-0.43, 0.74,-0.47, 0.55,-0.44]
        }
        // the safety, which is between hammer and frame while the trigger is released
        DrivenPlate { id: safetyLever; by: trigger.pulled; at: "0.555,0.045,-0.1"; slidesBy: "0,0,-0.1"; corners: [0.535,-0.30, 0.565,0.0] }
        DrivenRod { // the bolt that engages the cylinder's ratchet; without the cover it is not pushed there
            follows: cover.latchTail; followsWhen: cover.On; at: "0.45,0,-0.15"; slidesFrom: "0.51,0,-0.15"; slidesTo: "0.45,0,-0.15"
            bevel: 0.003; profile: [0.60,0, 0.60,0.020, 0.425,0.018, 0.425,0]
        }
        // cylinder stop
        DrivenPlate { by: trigger.pulled; led: [0,0, 0.15,1, 0.6,1, 0.8,0]; at: "0.3,0,-0.42"; swings: [20,10]; width: 0.04
            outline: [0.14,-0.43, 0.14,-0.366, 0.17,-0.366, 0.18,-0.40, 0.36,-0.41, 0.36,-0.44] }
    }

    SwingOutCylinder {
        id: swing
        finish: colt.finish; section: colt.section
        crane.pushedOutWhen: cylinderLatch.held && cover.On && trigger.pulled < 0.1
        crane.leavesWhen: (cylinderLatch.held || cover.Off) && trigger.pulled < 0.1
        slidesWhen: craneLock.Off && !cylinder.held
        ejector.handsWhen: crane.On || (craneLock.Off && ejector.On && ejector.fingerHasMoved && ejector.drawnHome) // forward, where it can't go
    }

    // --- lockwork ---

    Trigger {
        id: trigger
        position: "0.385,0,-0.455"; swings: [100,70]
        pushedBack: hammer.cockedFraction; pushedFraction: 0.87; pullsFromThere: true
        Extrusion { material: colt.finish; width: 0.074; bevel: 0.012; round: 0.03
            outline: [0.325,-0.440, 0.385,-0.407, 0.432,-0.425, 0.428,-0.495, 0.418,-0.558, 0.398,-0.616, 0.367,-0.667, 0.331,-0.706, 0.298,-0.724,
                0.276,-0.722,
                0.274,-0.704, 0.300,-0.680, 0.326,-0.642, 0.340,-0.598, 0.344,-0.545, 0.338,-0.495] }
        // its nose lifts the hammer by the strut
        Extrusion { material: "steel"; width: 0.034; bevel: 0.004; round: 0.008
            outline: [0.361,-0.437, 0.422,-0.412, 0.492,-0.441, 0.534,-0.436, 0.557,-0.426, 0.564,-0.435, 0.555,-0.447, 0.485,-0.471, 0.425,-0.485] }
        // the hand that turns the cylinder
        DrivenPlate { by: trigger.pulled; at: "0.43,-0.03,-0.45"; swings: [10,36]; outline: [0.42,-0.47, 0.445,-0.22, 0.465,-0.20, 0.465,-0.45] }
    }
    Hammer {
        id: hammer
        position: "0.66,0,-0.33"; swings: [20,68]
        raisedBy: trigger; fires: swing.rounds
        // the rebound lever keeps the hammer off the firing pin
        Sear { state: Hammer.Fallen; at: 25; when: !trigger.trips || trigger.pulled < 0.5; lifts: true; sound: "" }
        Sear { state: Hammer.Cocked; at: 62; when: !trigger.trips }
        Extrusion { // its flanks are polished bright within the frame
            material: "steel"; width: 0.088; bevel: 0.005; round: 0.02
            outline: [0.590,-0.384, 0.576,-0.250, 0.570,-0.095, 0.752,-0.095, 0.757,-0.205, 0.738,-0.290, 0.716,-0.362, 0.680,-0.386, 0.640,-0.392] }
        DrivenPlate { // the strut by which the trigger draws the hammer; it gives way when the trigger comes back
            by: trigger.trips; at: "0.59,0,-0.27"; swings: [10,25]
            width: 0.034; outline: [0.570,-0.26, 0.605,-0.25, 0.604,-0.36, 0.584,-0.420, 0.562,-0.422, 0.560,-0.400]
        }
        // the link to which the mainspring is hooked
        DrivenPlate { by: hammer.back; at: "0.708,0,-0.362"; swings: [10,-30]; outline: [0.695,-0.355, 0.718,-0.350, 0.745,-0.395, 0.728,-0.408] }
        Driven { // the firing pin, which is loosely hinged in the hammer's face
            by: hammer.back; led: [0,1, 0.1,0]
            position: "0.62,0,-0.01"; swings: [10,16]
            Lathe { material: "steel"; profile: [0.62,0, 0.62,0.018, 0.53,0.016, 0.48,0.007, 0.45,0.006, 0.45,0] }
        }
    }

    RaisedWeapon { when: frame.turnedOver && crane.Between; by: 0.46 } // the weapon rests on its cylinder

    Shot { sound: "shotRevolver"; flash: 0.8; from: "-0.05,0,0"; muzzle: Qt.vector3d(colt.muzzle, 0, 0) }
}
