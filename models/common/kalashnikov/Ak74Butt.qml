import QtQuick
import Armourer

// The solid butt of an AK-74M, with the chamber for the kit case: its spring and its lid.
Detail {
    property alias kitSpring: kitSpring
    property alias trapLid: trapLid
    Node {
        id: butt
        Loft { material: "polymer"; round: 0.08; oval: [0.5, 0.7, 0.6]; widths: [0.152, 0.157, 0.165]; top: [1.095,0.080, 1.35,0.070, 2.235,0.01]; bottom: [1.095,-0.132, 1.20,-0.142, 1.26,-0.165, 1.40,-0.235, 1.62,-0.347, 2.235,-0.585] }
        Pressed { y: 0.08; bothSides: true; outline: [1.42,0.025, 2.17,-0.032, 2.17,-0.47, 2.13,-0.485, 1.66,-0.305, 1.42,-0.185]; out: 0.003; soft: 0.01; material: "stippled" } // a skin that does not slip, within a smooth rim
        Extrusion { material: "rubber"; width: 0.165; bevel: 0.012; round: 0.02; outline: [2.23,0.012, 2.25,0.006, 2.26,-0.575, 2.23,-0.588] } // butt plate
    }
    Detail { // behind the kit case
        id: kitSpring
        position: "1.74,0,-0.30"; slidesFrom: "1.94,0,-0.30"; slidesTo: "1.66,0,-0.30"
        Rod { material: "steel"; axis: -0.30; from: 1.725; to: 1.74; radius: 0.035 }
    }
    Spring { from: 1.725; to: 1.58; axis: -0.30; radius: 0.026; wire: 0.007; turns: 9; pressedBy: kitSpring }
    Detail { // the kit case's lid
        id: trapLid
        position: "2.257,0,-0.23"; swings: [100,20]; angles: "0,100,0"
        Block { width: 0.12; bevel: 0.004; corners: [2.248,-0.37, 2.261,-0.23] }
    }
}
