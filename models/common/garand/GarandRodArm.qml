import Armourer

// The rear half of a Garand's operating rod. Behind the tube under the barrel a knee leads out of the wood to the right,
// and an arm along the receiver. Its hump takes hold of the bolt's lug; the handle curls outward.
Node {
    Loft { position: "0,-0.050,0"; widths: [0.060, 0.080, 0.084]; oval: [0.8, 0.4, 0.3]; round: 0.05; bevel: 0.006 // the knee
        top: [-1.10,-0.062, -1.02,-0.046, -0.80,-0.008, -0.62,0.004]; bottom: [-1.10,-0.122, -0.94,-0.116, -0.78,-0.068, -0.62,-0.034] }
    Loft { position: "0,-0.100,0"; widths: [0.026, 0.032, 0.038, 0.036]; oval: [0.3]; round: 0.04; bevel: 0.006
        top: [-1.00,-0.040, -0.78,-0.004, -0.62,0.024, -0.50,0.052, -0.34,0.052, -0.30,0.020, -0.165,0.014]
        bottom: [-1.00,-0.064, -0.76,-0.046, -0.56,-0.032, -0.165,-0.028] }
    Extrusion { width: 0.085; middle: -0.145; bevel: 0.020; round: 0.022 // its handle
        outline: [-0.350,0.026, -0.360,-0.005, -0.328,-0.036, -0.258,-0.040, -0.226,-0.012, -0.234,0.028, -0.282,0.038] }
    Pressed { y: -0.187; line: [-0.325,-0.006, -0.262,-0.006]; width: 0.030; out: -0.010; soft: 0.010 } // hollowed for the finger
}
