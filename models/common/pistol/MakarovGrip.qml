import QtQuick
import Armourer

// The Makarov's grip: bakelite of one piece, round the back of the frame, checkered on both sides.
Node {
    Loft {
        material: "bakelite"; widths: [0.235, 0.275, 0.295, 0.295, 0.285]; oval: [0.42]; round: 0.2
        top: [0.655,-0.226, 0.606,-0.280, 0.588,-0.370, 0.616,-0.500, 0.668,-0.680, 0.700,-0.860, 0.715,-1.000, 0.722,-1.125]
        bottom: [0.118,-0.262, 0.140,-0.420, 0.190,-0.660, 0.245,-0.920, 0.286,-1.125]
    }
    Loft {
        material: "bakelite"; checkered: true; widths: [0.274, 0.290, 0.300, 0.299, 0.294]; oval: [0.35]; round: 0.1; bevel: 0.006
        top: [0.540,-0.345, 0.566,-0.480, 0.617,-0.690, 0.650,-0.880, 0.668,-1.060]
        bottom: [0.178,-0.345, 0.203,-0.480, 0.248,-0.700, 0.298,-0.930, 0.325,-1.060]
    }
}
