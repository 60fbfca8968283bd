import Armourer

// A telescope on the rail at a Kalashnikov's left side. Its clamp opens while a
// finger holds it, and it slides off to the rear.
SlidingPart {
    id: scope; material: "nitrided" // painted black
    property real x: 0 // its offset from the position on an AK-74
    property real height: 0.41 // the height of the telescope's axis
    function along(line) { return line.map((value, i) => i % 2 ? value : value + x) } // x,z ... as on an AK-74
    function at(line) { return line.map((value, i) => value + (i % 2 ? height : x)) } // the same, z from the telescope's axis
    mass: 0.6
    latches: [clamp]
    fittedAt: Qt.vector3d(0.70 + x, 0.1, 0); accessory: true; seatRadius: 0.4 // a large seat, because its rail can't be seen from the right
    Stretch { name: "OnRail"; to: Qt.vector3d(1.25 + x, 0.1, 0) }
    soundIn: "latchHeavy"; soundOut: "latchHeavy"; soundFallDown: "fallSteel"
    // the leg, with an opening under the telescope for the iron sights
    Extrusion { width: 0.035; middle: 0.135; bevel: 0.006; round: 0.02
        outline: along([0.44,-0.065, 0.44,0.05, 0.50,height - 0.085, 0.80,height - 0.085, 0.88,0.05, 0.88,-0.065])
        holes: along([0.55,0.06, 0.56,height - 0.09, 0.74,height - 0.09, 0.76,0.06]) }
    // the foot, which reaches over the cover with a gap
    Block { width: 0.19; middle: 0.055; bevel: 0.008; round: 0.015; corners: at([0.47,-0.098, 0.83,-0.066]) }
    Extrusion { width: 0.135; bevel: 0.03; round: 0.03; outline: at([0.48,-0.08, 0.46,0.055, 0.52,0.08, 0.80,0.08, 0.84,0.045, 0.82,-0.08]) } // body
    Marking { material: "white"; text: "№ 88214"; x: 0.745 + scope.x; y: -0.068; z: scope.height - 0.012; height: 0.016 }
    // the maker's mark, a prism
    Marking { material: "white"; line: scope.at([0.530,-0.018, 0.562,-0.018, 0.546,0.010, 0.530,-0.018]); y: -0.068; thickness: 0.003 }
    Lathe { axis: height; profile: along([0.50,0.058, 0.34,0.062, 0.28,0.080, -0.19,0.080, -0.20,0.076, -0.20,0.068, 0.10,0.068]) } // front part, sun shade
    Lathe { axis: height; profile: along([0.24,0.080, 0.24,0.084, 0.22,0.084, 0.22,0.080]) }
    Lathe { material: "lens"; axis: height; profile: along([0.10,0.068, 0.095,0.0]) }
    // the drum for the range
    Node { position: Qt.vector3d(0.63 + x, 0, height + 0.08); angles: "0,90,0"; Lathe { flutes: 22; profile: [0,0.046, -0.055,0.046, -0.055,0] }
        Lathe { profile: [0.01,0.052, -0.012,0.052] } }
    Pin { x: 0.63 + scope.x; z: height - 0.005; flutes: 22; profile: [-0.125,0, -0.125,0.042, -0.06,0.042] } // the drum for the wind
    Lathe { axis: height; profile: along([0.80,0.056, 0.92,0.056, 0.96,0.072, 1.12,0.072]) }
    Lathe { material: "rubber"; axis: height; profile: along([1.10,0.068, 1.10,0.080, 1.20,0.080, 1.23,0.072, 1.27,0.080, 1.46,0.092, 1.46,0.076, 1.12,0.06, 1.12,0]) }
    Piece {
        id: clamp
        position: Qt.vector3d(0.60 + x, 0.155, 0); homeAngles: "0,0,10"; endAngles: "0,0,100"; angles: "0,0,10"
        Pin { x: 0.60 + scope.x; z: 0; radius: 0.026; from: 0.14; to: 0.176 } // its pivot
        Extrusion { width: 0.014; middle: 0.162; bevel: 0.003; round: 0.01
            outline: along([0.60,-0.016, 0.60,0.016, 0.74,0.010, 0.79,0.018, 0.80,0.0, 0.79,-0.014, 0.74,-0.010]) }
    }
}
