import QtQuick
import Armourer

// The safety lever of weapons related to the Kalashnikov, drawn on safe: a stamped
// plate whose lower edge is bent out for the thumb.
Extrusion {
    property real down: 0 // degrees by which it is turned down, for scenes that begin on fire
    angles: Qt.vector3d(0, -down, 0); width: 0.009; middle: -0.1055; bevel: 0.002; round: 0.012
    outline: [-0.036,-0.034, -0.052,0.000, -0.062,0.026, -0.130,0.072, -0.180,0.082, -0.530,0.086, -0.530,0.162, -0.150,0.164, -0.104,0.148, 0.026,0.050,
        0.046,0.022, 0.049,-0.008, 0.038,-0.034, 0.014,-0.048, -0.016,-0.046]
    Pressed { y: -0.110; line: [-0.445,0.130, -0.165,0.127, -0.120,0.110, -0.050,0.058]; width: 0.020; out: 0.006; soft: 0.006 } // a rib stiffens it
    // its edge, bent out for the thumb
    Extrusion { width: 0.032; middle: -0.124; bevel: 0.003; round: 0.003; outline: [-0.530,0.086, -0.530,0.096, -0.450,0.096, -0.450,0.086] }
    Pin { x: 0; z: 0; bevel: 0.003; radius: 0.025; from: -0.119; to: -0.07 } // its axle
    ScrewHead { x: 0; z: 0; wall: -0.119; r: 0.013 }
}
