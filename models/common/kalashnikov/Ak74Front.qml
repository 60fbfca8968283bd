import Armourer

// The front of an AK-74M, up to the rear sight: barrel, gas block, front sight, lower handguard, and the catches for
// cleaning rod and muzzle device. The scene must call it `front`.
Piece {
    property alias rodSeat: rodSeat
    property alias muzzleCatch: muzzleCatch
    // hinge of the stock, on the left
    Block { width: 0.05; middle: 0.10; bevel: 0.006; round: 0.012; corners: [1.03,0.03, 1.15,0.055]; count: 2; step: "0,0,-0.165" }
    RodSeat { id: rodSeat }
    Piece { // keeps the muzzle device from turning
        id: muzzleCatch
        position: "-2.06,0,0.09"; slidesTo: "-2.045,0,0.09"
        Rod { material: "steel"; axis: 0.072; from: -2.075; to: -2.03; radius: 0.009 }
    }
    Node {
        id: barrel
        Lathe { axis: 0.02; profile: [-0.11,0.05, -0.47,0.05, -0.50,0.044, -1.22,0.040, -1.42,0.037, -2.02,0.036, -2.02,0.033, -2.14,0.033, -2.14,0.014] }
        // gas block, with the bayonet's lug
        Lathe { axis: 0.02; profile: [-1.40,0.036, -1.40,0.056, -1.24,0.056, -1.24,0.036] }
        Lathe { axis: 0.155; profile: [-1.22,0.04, -1.22,0.058, -1.345,0.058, -1.365,0.045, -1.365,0] }
        Extrusion { width: 0.072; bevel: 0.008; round: 0.008; outline: [-1.395,0.0, -1.385,0.05, -1.36,0.085, -1.36,0.16, -1.25,0.16, -1.25,0.0] }
        Extrusion { width: 0.052; bevel: 0.006; round: 0.008; outline: [-1.385,-0.098, -1.385,0.0, -1.26,0.0, -1.26,-0.06, -1.30,-0.098] }
        // front sight with the muzzle's thread
        Lathe { axis: 0.02; profile: [-2.06,0.03, -2.06,0.058, -1.85,0.058, -1.85,0.036] }
        // carries the cleaning rod
        Extrusion { width: 0.05; bevel: 0.006; round: 0.008; outline: [-2.05,-0.096, -2.05,0.0, -1.87,0.0, -1.89,-0.05, -1.93,-0.096] }
        KalashnikovFrontSight { x: -1.945 }
    }
    Node {
        id: handguard
        Loft { material: "polymer"; oval: [0.4, 0.6, 0.5]; widest: 0.95; widths: [0.185, 0.225, 0.22, 0.18]; top: [-0.255,0.084, -1.12,0.084]
            bottom: [-0.255,-0.13, -0.36,-0.145, -0.75,-0.148, -1.0,-0.13, -1.12,-0.105] }
        // ribs for the fingers
        Block { material: "polymer"; width: 0.226; bevel: 0.004; round: 0.012; corners: [-1.02,0.0, -0.36,0.018]; count: 3; step: "0,0,-0.04" }
        Loft { oval: [0.5]; widest: 0.9; widths: [0.185]; top: [-1.11,0.086, -1.165,0.086]; bottom: [-1.11,-0.108, -1.165,-0.104] } // ferrule
    }
}
