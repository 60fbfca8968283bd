import Armourer

// An inspector's stamp in a stock: letters with a ring around them.
Marking {
    id: stamp
    required property vector3d at // on the wood's surface; y below 0: on the right side
    property string letters
    property real r: 0.035         // the radius of the ring; 0: no ring
    readonly property var ring: [].concat(...Array.from({length: 25}, (_, i) => i * Math.PI / 12).map(a => [at.x + r * Math.cos(a), at.z + r * Math.sin(a)]))
    text: letters; x: at.x; y: at.y; z: at.z; material: "engraved"; height: r > 0 ? r * 1.6 / Math.max(2, letters.length) : 0.03
    Pressed { y: stamp.at.y; line: stamp.r > 0 ? stamp.ring : []; width: 0.004; out: -0.003; soft: 0.002; round: 0 }
}
