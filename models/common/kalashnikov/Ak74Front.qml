import QtQuick
import Armourer

// An AK-74M ahead of its rear sight: barrel, gas block, front sight, lower handguard, and what holds rod and muzzle device.
// A scene calls it front.
Detail {
    property alias rodStop: rodStop
    property alias rodCatch: rodCatch
    property alias muzzleCatch: muzzleCatch
    // hinge of the stock, on the left
    Extrusion { width: 0.05; middle: 0.10; bevel: 0.006; round: 0.012; outline: [1.03,0.03, 1.03,0.055, 1.15,0.055, 1.15,0.03]; count: 2; step: "0,0,-0.165" }
    Detail { // gives way to the cleaning rod's tail
        id: rodStop
        position: "-0.47,0,-0.072"; moveBoundsObj: Segment { from: "-0.47,0,-0.072"; to: "-0.49,0,-0.072" }
        Lathe { material: "steel"; axis: -0.072; profile: [-0.5,0, -0.5,0.018, -0.47,0.018, -0.47,0] }
    }
    Detail { // holds its head
        id: rodCatch
        position: "-2.06,0,-0.072"; moveBoundsObj: Segment { from: "-2.06,0,-0.072"; to: "-2.06,-0.012,-0.072" }
        Extrusion { material: "steel"; width: 0.05; outline: [-2.065,-0.085, -2.065,-0.06, -2.05,-0.06, -2.05,-0.085] }
    }
    Detail { // keeps the muzzle device from turning
        id: muzzleCatch
        position: "-2.06,0,0.09"; moveBoundsObj: Segment { from: "-2.06,0,0.09"; to: "-2.045,0,0.09" }
        Lathe { material: "steel"; axis: 0.072; profile: [-2.075,0, -2.075,0.009, -2.03,0.009, -2.03,0] }
    }
    Node {
        id: barrel
        Lathe { axis: 0.02; profile: [-0.11,0.05, -0.47,0.05, -0.50,0.044, -1.22,0.040, -1.42,0.037, -2.02,0.036, -2.02,0.033, -2.14,0.033, -2.14,0.014] }
        // gas block, upright, with the bayonet's lug; front sight with the muzzle's thread
        Extrusion { width: 0.085; bevel: 0.015; round: 0.015; outline: [-1.40,-0.10, -1.40,0.05, -1.38,0.07, -1.38,0.19, -1.36,0.205, -1.24,0.205, -1.22,0.19, -1.22,0.09, -1.24,0.06, -1.24,-0.04, -1.27,-0.10] }
        Extrusion { width: 0.085; bevel: 0.015; round: 0.015; outline: [-2.06,-0.04, -2.06,0.07, -2.04,0.085, -1.86,0.085, -1.84,0.06, -1.84,-0.02, -1.88,-0.10, -2.02,-0.10] }
        Extrusion { width: 0.05; bevel: 0.01; round: 0.01; outline: [-2.0,0.08, -1.98,0.23, -1.91,0.23, -1.87,0.08] }
        Extrusion { width: 0.014; middle: 0.05; bevel: 0.005; round: 0.02; outline: [-1.985,0.20, -1.975,0.30, -1.96,0.325, -1.93,0.325, -1.915,0.30, -1.905,0.20]; count: 2; step: "0,-0.1,0" } // two ears
        Extrusion { material: "steel"; width: 0.014; bevel: 0.002; outline: [-1.952,0.22, -1.952,0.305, -1.938,0.305, -1.938,0.22] } // and the post between them
    }
    Node {
        id: handguard
        Loft { material: "polymer"; oval: [0.4, 0.6, 0.5]; widest: 0.95; widths: [0.185, 0.225, 0.22, 0.18]; top: [-0.255,0.084, -1.12,0.084]; bottom: [-0.255,-0.13, -0.36,-0.145, -0.75,-0.148, -1.0,-0.13, -1.12,-0.105] }
        Extrusion { material: "polymer"; width: 0.226; bevel: 0.004; round: 0.012; outline: [-0.36,0.0, -0.36,0.018, -1.02,0.018, -1.02,0.0]; count: 3; step: "0,0,-0.04" } // ribs for the fingers
        Loft { oval: [0.5]; widest: 0.9; widths: [0.185]; top: [-1.11,0.086, -1.165,0.086]; bottom: [-1.11,-0.108, -1.165,-0.104] } // ferrule
    }
}
