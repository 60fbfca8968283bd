import QtQuick
import Armourer

// What a Kalashnikov's bolt carrier shows in the ejection port: its flank, which fills it from the receiver's edge to the
// cover's, and the handle, a hook that grows out of it and runs in the slot under the cover.
Node {
    Extrusion { material: "bright"; width: 0.010; middle: -0.066; bevel: 0.001; outline: [-0.150,0.044, -0.150,0.080, -0.176,0.080, -0.176,0.142, 0.372,0.142, 0.372,0.044] }
    Extrusion { material: "bright"; width: 0.125; bevel: 0.004; round: 0.01; outline: [-0.178,0.104, -0.178,0.180, -0.10,0.180, -0.10,0.085, -0.135,0.085] } // its nose, against the breech
    Node { // seen from above
        position: "0,0,0.117"; angles: "90,0,0"; material: "bright"
        Extrusion { width: 0.046; bevel: 0.010; round: 0.01; outline: [-0.030,0.05, 0.105,0.05, 0.082,0.075, 0.068,0.11, 0.062,0.16, -0.004,0.16, -0.002,0.11, -0.010,0.075] }
        Extrusion { width: 0.076; bevel: 0.026; round: 0.02; outline: [0.066,0.135, 0.060,0.17, 0.044,0.207, 0.016,0.220, -0.012,0.212, -0.014,0.19, -0.004,0.165, -0.004,0.135] }
    }
}
