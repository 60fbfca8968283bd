import Armourer

// The front sight of a Kalashnikov: a narrow-waisted foot on a sleeve, with a drum that holds the post between two ears.
Node {
    id: sight; material: "nitrided"
    property real x: -1.95 // the x coordinate of the post
    property real foot: 0.05 // the z coordinate where the foot begins at its sleeve
    function at(line) { return line.map((value, i) => i % 2 ? value : value + x) } // x,z ... from the post
    component Ear: Node {
        required property int side
        position: Qt.vector3d(sight.x, side * 0.038, 0.205); angles: Qt.vector3d(-side * 9, 0, 0)
        Extrusion { width: 0.014; bevel: 0.004; round: 0.010
            outline: [-0.044,-0.010, -0.042,0.020, -0.030,0.066, -0.020,0.082, 0.020,0.082, 0.030,0.066, 0.042,0.020, 0.044,-0.010] }
    }
    Loft {
        bevel: 0.006; round: 0.03; oval: [0.5, 0.5, 0.3]; widths: [0.10, 0.07, 0.07, 0.10]
        top: at([-0.085,foot, -0.060,foot + 0.025, -0.046,foot + 0.07, -0.044,0.205])
        bottom: at([0.085,foot, 0.058,foot + 0.025, 0.045,foot + 0.07, 0.044,0.205])
    }
    Ear { side: 1 }
    Ear { side: -1 }
    Pin { x: sight.x; z: 0.192; bevel: 0.003; radius: 0.024; length: 0.106 }
    Block { material: "engraved"; width: 0.107; bevel: 0; corners: at([-0.002,0.194, 0.002,0.214]) } // the mark on the drum
    Extrusion { material: "steel"; width: 0.014; bevel: 0.002; outline: at([-0.007,0.20, -0.007,0.264, 0.007,0.264, 0.007,0.20]) }
}
