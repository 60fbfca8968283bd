import Armourer

// The charging handle above the carrier, which hooks into it. When the lower receiver is open, the handle draws the
// carrier out, and then comes out itself. The scene must have a `carrier` and a `lower`.
CockingHandle {
    id: handle; material: "anodised"
    required property real hookBack   // the x coordinate of its hook when fully drawn
    property bool twoLatches: false // a latch on both sides
    readonly property alias pulls: pulls // its hook, which draws the carrier back and, where no spring does, pushes it forward
    lockedWhen: !carrier.Off && !handle.Off && carrier.held
    tableAngles: "0,270,270"; mass: 0.1
    givesWay: 0.1; soundUnlock: ""; soundHome: ""
    fittedAt: "0.5,0,0.1"; homeAngles: "0,270,0"; handAngles: "0,270,270" // when loose, it lies flat
    Stretch { name: "Drawn"; to: Qt.vector3d(handle.hookBack, 0, 0.1); staysWhen: carrier.Off; letGo: Stretch.Home }
    Stretch { name: "SlidingOut"; to: "1.32,0,0.1"; when: !lower.On && !lower.held }
    Stretch { name: "Free"; to: "1.33,0,0.1"; when: carrier.Off && !lower.held }
    fitsWhen: carrier.Off && !lower.On; latches: latch
    pushedHomeWhen: carrier.On && !carrier.FarBack && !lower.On // the carrier takes the handle along
    Extrusion { width: 0.25; bevel: 0.008; round: 0.012; outline: [0.935,0.092, 0.935,0.128, 0.985,0.128, 1.005,0.11, 0.985,0.092] }
    // grooved for the fingers
    Extrusion { width: 0.006; middle: 0.064; bothSides: true; bevel: 0.002; outline: [0.928,0.097, 0.928,0.123, 0.94,0.123, 0.94,0.097]; count: 5
        step: "0,0.012,0" }
    Piece { // the latch, which the drawing finger lifts
        id: latch
        position: "0.95,0.09,0.11"; homeAngles: "0,90,0"; endAngles: "0,90,10"
        Extrusion { material: "anodised"; width: 0.06; middle: 0.1; bothSides: handle.twoLatches; bevel: 0.006; round: 0.01
            outline: [0.90,0.098, 0.90,0.12, 0.94,0.132, 1.0,0.132, 1.0,0.098] }
        Pin { material: "steel"; position: "0.955,0.088,0.113"; angles: "90,0,0"; x: 0; z: 0; bevel: 0.001; radius: 0.006; length: 0.041 } // on which it turns
    }
    Node { id: pulls; position: "0.5,0,0" }
    TouchBox { position: "0.97,0,0.112"; size: "0.12,0.27,0.09" }
}
