import QtQuick
import Armourer

// The solid butt of an AK-74M, with the chamber for the cleaning kit.
ButtTrap {
    x: 1.74; z: -0.285; lid: 2.257
    Node {
        id: butt
        Extrusion { material: "polymer"; width: 0.160; bevel: 0.030; round: 0.02; outline: [1.095,0.080, 2.24,0.01, 2.24,-0.587, 1.62,-0.347, 1.33,-0.200, 1.20,-0.142, 1.095,-0.132] }
        Extrusion { material: "rubber"; width: 0.165; bevel: 0.012; round: 0.02; outline: [2.23,0.012, 2.25,0.006, 2.26,-0.575, 2.23,-0.588] } // butt plate
    }
}
