import Armourer

// The solid stock of an AK-74M, with the chamber for the cleaning kit.
ButtTrap {
    x: 1.74; z: -0.285; lid: 2.257
    Node {
        id: butt
        Loft {
            material: "polymer"; round: 0.08; bevel: 0.008; widths: [0.150, 0.160, 0.168, 0.166]; oval: [0.34, 0.38, 0.24]
            top: [1.095,0.080, 2.24,0.010]; bottom: [1.095,-0.132, 1.20,-0.142, 1.33,-0.200, 1.62,-0.347, 2.24,-0.587]
        }
        // recessed between its edges
        Pressed { material: "polymer"; y: 0.080; bothSides: true; outline: [1.26,0.010, 2.11,-0.055, 2.11,-0.460, 1.63,-0.275, 1.37,-0.150, 1.26,-0.090]
            round: 0.04; out: -0.012; soft: 0.009 }
        // ribs in the recess
        Pressed { material: "polymer"; y: 0.080; bothSides: true; line: [1.36,-0.035, 2.03,-0.100]; width: 0.026; out: 0.005; soft: 0.006; count: 2
            step: "0,0,-0.065" }
        // the joint of its rear part
        Pressed { material: "polymer"; y: 0.080; bothSides: true; line: [2.175,-0.005, 2.175,-0.545]; width: 0.008; out: -0.004; soft: 0.004 }
        // butt plate
        Loft { material: "rubber"; oval: [0.24]; widths: [0.168, 0.160]; bevel: 0.008; top: [2.236,0.011, 2.260,0.004]; bottom: [2.236,-0.588, 2.260,-0.576] }
    }
}
