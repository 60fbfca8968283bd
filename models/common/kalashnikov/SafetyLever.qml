import Armourer

// The safety lever of a Kalashnikov, on safe in the plan. This stamped plate rises from its axis above
// the grip and runs forward just under the cover's edge, where it closes the slot up to the
// handle. It is springy, and stands a little away from the wall.
Extrusion {
    property real down: 0 // degrees by which it is turned down, for scenes that begin on fire
    position: "0.775,0.007,-0.03"; angles: Qt.vector3d(0, -down, 0) // the position of its axis
    width: 0.009; middle: -0.1125; bevel: 0.002; round: 0.010
    outline: [-0.040,-0.034, -0.056,0.000, -0.062,0.022, -0.160,0.088, -0.190,0.091, -0.539,0.091, -0.539,0.170, -0.140,0.170, -0.104,0.154, 0.028,0.050,
        0.050,0.022, 0.053,-0.008, 0.041,-0.036, 0.016,-0.052, -0.018,-0.050]
    Pressed { y: -0.117; line: [-0.455,0.136, -0.165,0.134, -0.125,0.118, -0.052,0.060]; width: 0.020; out: 0.006; soft: 0.006 } // a rib stiffens it
    // its edge, bent out for the thumb
    Extrusion { width: 0.034; middle: -0.132; bevel: 0.003; round: 0.003; outline: [-0.539,0.091, -0.539,0.101, -0.460,0.101, -0.460,0.091] }
    Pin { x: 0; z: 0; bevel: 0.003; radius: 0.024; from: -0.1265; to: -0.09 } // the riveted end of its axis
}
