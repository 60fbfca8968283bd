import QtQuick
import Armourer

// The Makarov's grip: bakelite of one piece, round the back of the frame, checkered on both sides.
Node {
    Loft {
        material: "bakelite"; widths: [0.235, 0.275, 0.295, 0.295, 0.285]; oval: [0.42]; round: 0.2
        top: [0.655,-0.226, 0.594,-0.275, 0.566,-0.370, 0.590,-0.500, 0.640,-0.680, 0.668,-0.860, 0.680,-1.000, 0.686,-1.125]
        bottom: [0.118,-0.262, 0.140,-0.420, 0.190,-0.660, 0.245,-0.920, 0.286,-1.125]
    }
    Loft {
        material: "bakelite"; checkered: true; widths: [0.274, 0.290, 0.300, 0.299, 0.294]; oval: [0.35]; round: 0.1; bevel: 0.006
        top: [0.523,-0.345, 0.545,-0.480, 0.592,-0.690, 0.622,-0.880, 0.638,-1.060]
        bottom: [0.178,-0.345, 0.203,-0.480, 0.248,-0.700, 0.298,-0.930, 0.325,-1.060]
    }
}
