import Armourer

// A front sight on a rail: a post between two ears. It folds back.
FoldingPart {
    id: sight; material: "anodised"
    property real along           // the x coordinate of its post
    property real rail: 0.152     // the z coordinate of the surface on which it sits
    function at(pairs) { return pairs.map((v, i) => v + (i % 2 ? rail : along)) } // x,z ... from its place on the rail
    startsOpen: true; onlyForFiring: true
    position: Qt.vector3d(along, 0, rail + 0.01); swings: [90,2]; angles: "0,2,0"
    soundOpen: "latchLight"; soundClose: "latchLight"
    Extrusion { width: 0.013; middle: 0.034; bothSides: true; bevel: 0.004; round: 0.012
        outline: sight.at([-0.040,0, -0.038,0.03, -0.027,0.05, -0.022,0.143, -0.012,0.157, 0.012,0.157, 0.022,0.143, 0.027,0.05, 0.038,0.03, 0.040,0])
        holes: sight.at([-0.014,0.062, -0.013,0.132, 0.013,0.132, 0.014,0.062]) }
    Extrusion { width: 0.08; bevel: 0.006; outline: sight.at([-0.025,0, -0.025,0.048, 0.025,0.048, 0.025,0]) }
    Extrusion { width: 0.012; bevel: 0.002; outline: sight.at([-0.006,0.04, -0.005,0.133, 0.005,0.133, 0.006,0.04]) }
}
