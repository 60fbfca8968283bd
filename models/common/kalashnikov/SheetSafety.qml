import QtQuick
import Armourer

// The safety lever of the Kalashnikov's relatives, put on safe: bent of sheet in one sweep, its lower edge turned out for the finger.
Extrusion {
    property real down: 0 // degrees, where a round begins on fire
    angles: Qt.vector3d(0, -down, 0); width: 0.012; middle: -0.108; bevel: 0.002; round: 0.012
    outline: [-0.038,-0.022, -0.050,0.010, -0.085,0.060, -0.130,0.088, -0.180,0.098, -0.530,0.108, -0.530,0.160, -0.170,0.164, -0.115,0.152, -0.060,0.112, 0.018,0.040, 0.038,0.018, 0.042,-0.004, 0.034,-0.028, 0.014,-0.041, -0.010,-0.042]
    Pressed { y: -0.1145; round: 0.06; line: [-0.475,0.135, -0.175,0.131, -0.115,0.105, -0.058,0.050]; width: 0.024; out: 0.006; soft: 0.006 } // a bead stiffens it
    Loft { position: "0,-0.130,0"; widths: [0.036]; oval: [0.3]; bevel: 0.006; top: [-0.530,0.119, -0.462,0.118]; bottom: [-0.530,0.103, -0.462,0.102] } // its edge, bent out for the finger
    Pin { x: 0; z: 0; bevel: 0.003; radius: 0.025; from: -0.121; to: -0.07 } // its axle
    ScrewHead { x: 0; z: 0; wall: -0.121; r: 0.013 }
}
