import Armourer

// An inspector's stamp in a stock: letters with a ring around them.
Marking {
    id: stamp
    property real r: 0.035         // the radius of the ring; 0: no ring
    readonly property var ring: [].concat(...Array.from({length: 25}, (_, i) => i * Math.PI / 12).map(a => [x + r * Math.cos(a), z + r * Math.sin(a)]))
    material: "engraved"; height: r > 0 ? r * 1.6 / Math.max(2, text.length) : 0.03
    Pressed { y: stamp.y; line: stamp.r > 0 ? stamp.ring : []; width: 0.004; out: -0.003; soft: 0.002; round: 0 }
}
