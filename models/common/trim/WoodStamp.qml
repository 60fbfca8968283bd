import Armourer

// An inspector's stamp in a stock: letters with a ring around them.
Node {
    id: stamp
    required property real x
    required property real z
    required property real y       // the y coordinate of the surface; below 0: on the right side
    property string text
    property real r: 0.035         // the radius of the ring; 0: no ring
    readonly property var ring: [].concat(...Array.from({length: 25}, (_, i) => i * Math.PI / 12).map(a => [x + r * Math.cos(a), z + r * Math.sin(a)]))
    Marking { material: "engraved"; text: stamp.text; x: stamp.x; z: stamp.z; y: stamp.y
        height: stamp.r > 0 ? stamp.r * 1.6 / Math.max(2, stamp.text.length) : 0.03 }
    Pressed { y: stamp.y; line: stamp.r > 0 ? stamp.ring : []; width: 0.004; out: -0.003; soft: 0.002; round: 0 }
}
