import QtQuick
import Armourer

// The solid butt of an AK-74M, with the chamber for the kit case: its spring and its lid.
Detail {
    property alias kitSpring: kitSpring
    property alias trapLid: trapLid
    Node {
        id: butt
        Loft { material: "polymer"; round: 0.08; oval: [0.5, 0.7, 0.6]; widths: [0.14, 0.155, 0.165]; top: [1.15,0.055, 1.3,0.05, 2.23,-0.05]; bottom: [1.15,-0.135, 1.28,-0.15, 1.45,-0.29, 2.23,-0.66] }
        Extrusion { material: "polymer"; width: 0.172; bevel: 0.006; round: 0.05; outline: [1.45,-0.04, 2.12,-0.11, 2.12,-0.56, 1.50,-0.245]; hole: [1.49,-0.075, 2.08,-0.14, 2.08,-0.505, 1.52,-0.22] } // a rim around its flat sides
        Extrusion { material: "rubber"; width: 0.165; bevel: 0.012; round: 0.02; outline: [2.215,-0.055, 2.25,-0.06, 2.26,-0.66, 2.215,-0.67] } // butt plate
    }
    Detail { // behind the kit case
        id: kitSpring
        position: "1.74,0,-0.30"; moveBoundsObj: Segment { from: "1.94,0,-0.30"; to: "1.66,0,-0.30" }
        Lathe { material: "steel"; axis: -0.30; profile: [1.725,0, 1.725,0.035, 1.74,0.035, 1.74,0] }
    }
    Spring { from: 1.725; to: 1.55; axis: -0.30; radius: 0.026; wire: 0.007; turns: 9; pressedBy: kitSpring }
    Detail { // the kit case's lid
        id: trapLid
        position: "2.257,0,-0.23"; fromAngle: "0,100,0"; toAngle: "0,20,0"; angles: "0,100,0"
        Extrusion { width: 0.12; bevel: 0.004; outline: [2.252,-0.37, 2.252,-0.23, 2.268,-0.23, 2.268,-0.37] }
    }
}
