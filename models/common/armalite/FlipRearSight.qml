import Armourer

// A rear sight on a rail: a ring above its windage screw. It folds forward.
FoldingPart {
    id: sight; material: "anodised"
    property real along       // the x coordinate of its ring
    property real rail: 0.152 // the z coordinate of the surface on which it sits
    function at(pairs) { return pairs.map((v, i) => v + (i % 2 ? rail : along)) } // x,z ... from its place on the rail
    startsOpen: true; onlyForFiring: true
    position: Qt.vector3d(along, 0, rail + 0.01); swings: [270,358]; angles: "0,358,0"
    soundOpen: "latchLight"; soundClose: "latchLight"
    Extrusion { width: 0.10; bevel: 0.01; round: 0.015; outline: sight.at([-0.033,0, -0.033,0.068, -0.018,0.098, 0.017,0.098, 0.032,0.068, 0.032,0]) }
    Lathe { axis: sight.rail + 0.133; profile: [-0.013,0.012, -0.013,0.044, 0.012,0.044, 0.012,0.012, -0.013,0.012].map((v, i) => i % 2 ? v : v + sight.along) }
    Pin { flutes: 26; depth: 0.0025; x: sight.along; z: sight.rail + 0.053; radius: 0.026; from: -0.085; to: -0.05 }
}
