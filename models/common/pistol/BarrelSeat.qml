import Armourer

// The boss of a frame in which a fixed barrel sits, at 100 mm to a unit. On its back, rounds run up into the chamber.
Node {
    id: seat
    required property real foot // the z coordinate of the frame's top
    property real r: 0.078      // of the ring around the barrel
    Lathe { profile: [-0.225,0.05, -0.225,seat.r, -0.018,seat.r, -0.018,0.05] }
    Extrusion { // in front, the slide's floor runs in below it
        width: 1.7 * seat.r; bevel: 0.006; round: 0.015
        outline: [-0.22,-0.05, -0.22,seat.foot + 0.030, -0.145,seat.foot + 0.026, -0.145,seat.foot - 0.02, 0.03,seat.foot - 0.02,
            0.03,seat.foot + 0.055, -0.022,-0.05]
    }
}
