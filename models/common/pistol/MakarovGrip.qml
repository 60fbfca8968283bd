import Armourer

// The Makarov's grip: one piece of bakelite around the back of the frame, checkered on both sides.
Node {
    Loft {
        material: "russet"; widths: [0.245, 0.276, 0.298, 0.300, 0.292, 0.276]; oval: [0.46, 0.54, 0.54]
        top: [0.668,-0.200, 0.645,-0.232, 0.606,-0.285, 0.580,-0.345, 0.573,-0.410, 0.583,-0.490, 0.611,-0.590, 0.642,-0.690, 0.664,-0.790, 0.676,-0.890,
            0.682,-0.990, 0.685,-1.060, 0.676,-1.085]
        bottom: [0.135,-0.200, 0.133,-0.300, 0.131,-0.345, 0.135,-0.390, 0.143,-0.430, 0.190,-0.660, 0.245,-0.920, 0.286,-1.085]
        // its upper edge follows the frame
        holes: [0.0,-0.45, 0.105,-0.45, 0.108,-0.400, 0.121,-0.350, 0.134,-0.325, 0.150,-0.303, 0.169,-0.285, 0.190,-0.272, 0.212,-0.264, 0.240,-0.259,
            0.288,-0.256, 0.80,-0.240, 0.80,-0.15, 0.0,-0.15]
    }
    readonly property list<real> field: [0.350,-0.338, 0.530,-0.330, 0.543,-0.480, 0.580,-0.690, 0.606,-0.880, 0.622,-1.030,
        0.325,-1.030, 0.240,-0.690, 0.195,-0.480, 0.172,-0.345]
    // a groove around the checkered field
    Pressed { material: "russet"; y: 0.145; bothSides: true; round: 0.05; width: 0.012; out: -0.005; soft: 0.004; line: field.concat(field.slice(0, 2)) }
    Pressed {
        material: "russet"; checkered: true; y: 0.145; bothSides: true; round: 0.05; out: 0.0015
        outline: field
    }
}
