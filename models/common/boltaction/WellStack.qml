import Armourer

// The rounds in a rifle's fixed magazine, pressed in from above: two columns on a plate, with a flat W-shaped spring.
TopLoadedStack {
    id: well
    required property vector3d base // the position of the top round's base
    function at(...way) { return way.map((v, i) => v + (i % 2 ? base.z : base.x)) } // x,z ... from the top round's base
    position: base; capacity: 5; pitch: 0.031; side: 0.026; coils: 2; room: 0; followerHeight: 0.5
    follower: Piece {
        position: well.base
        Extrusion { material: "steel"; width: 0.095; bevel: 0.006; outline: well.at(-0.385,-0.020, -0.385,0.002, -0.005,0.010, -0.005,-0.018) }
    }
    coil: Component { FoldedSpring { from: -0.06; to: -0.34 } }
    TouchBox { position: well.base.plus(Qt.vector3d(-0.18, 0, 0.045)); size: "0.38,0.11,0.14" }
}
