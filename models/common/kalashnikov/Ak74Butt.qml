import QtQuick
import Armourer

// The solid butt of an AK-74M, with the chamber for the cleaning kit.
ButtTrap {
    x: 1.74; z: -0.285; lid: 2.257
    Node {
        id: butt
        SlideBody { material: "polymer"; nose: 100; corners: 0.02; bevel: 0.020; section: [0.080,-0.7, 0.080,0.3]; outline: [1.095,0.080, 2.24,0.01, 2.24,-0.587, 1.62,-0.347, 1.33,-0.200, 1.20,-0.142, 1.095,-0.132] }
        Pressed { material: "polymer"; y: 0.080; bothSides: true; outline: [1.24,0.020, 2.11,-0.045, 2.11,-0.480, 1.63,-0.290, 1.36,-0.160, 1.24,-0.100]; round: 0.03; out: -0.013; soft: 0.010 } // hollowed between its rims
        Pressed { material: "polymer"; y: 0.080; bothSides: true; line: [1.34,-0.020, 2.04,-0.090]; width: 0.020; out: 0.004; soft: 0.008; count: 2; step: "0,0,-0.055" } // ribs in that
        Pressed { material: "polymer"; y: 0.080; bothSides: true; line: [2.175,0.012, 2.175,-0.55]; width: 0.008; out: -0.004; soft: 0.004 } // where its rear is joined on
        Extrusion { material: "rubber"; width: 0.165; bevel: 0.012; round: 0.02; outline: [2.23,0.012, 2.25,0.006, 2.26,-0.575, 2.23,-0.588] } // butt plate
    }
}
