import QtQuick
import Armourer

// What a Kalashnikov's bolt carrier shows in the ejection port: its flank, down to the receiver's edge, and the handle, a stout hook on
// a neck that runs in the slot under the cover.
Node {
    Extrusion { material: "steel"; width: 0.010; middle: -0.060; bevel: 0.002; outline: [-0.115,0.042, -0.115,0.09, 0.375,0.09, 0.375,0.042] }
    Extrusion { material: "steel"; width: 0.125; bevel: 0.004; round: 0.01; outline: [-0.178,0.104, -0.178,0.180, -0.10,0.180, -0.10,0.085, -0.135,0.085] } // its nose, against the breech
    Extrusion { material: "steel"; width: 0.10; middle: -0.095; bevel: 0.008; round: 0.012; outline: [0.010,0.099, 0.010,0.133, 0.052,0.133, 0.052,0.099] }
    Extrusion { material: "steel"; width: 0.045; middle: -0.150; bevel: 0.014; round: 0.02; outline: [0.0,0.093, 0.0,0.141, 0.056,0.141, 0.056,0.093] }
    Extrusion { material: "steel"; width: 0.055; middle: -0.190; bevel: 0.022; round: 0.03; outline: [-0.006,0.091, -0.010,0.125, 0.006,0.155, 0.040,0.155, 0.060,0.125, 0.056,0.085, 0.020,0.079] }
}
