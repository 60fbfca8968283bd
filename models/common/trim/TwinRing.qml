import Armourer

// A casting that holds a tube above or below the barrel. Seen from the muzzle it has two rings with a web between them.
Milled {
    required property real from // x of its ends
    required property real to
    required property var low   // z and radius of the lower ring
    required property var high  // z and radius of the upper ring
    property real web: 0.75 * Math.min(low[1], high[1]) // half the thickness of the web
    function ring(z, radius, first, last) { // y,z ... from one angle to the other
        const points = []
        for (let i = 0; i <= 8; ++i) {
            const angle = first + (last - first) * i / 8
            points.push(radius * Math.cos(angle), z + radius * Math.sin(angle))
        }
        return points
    }
    nose: 100; round: 0.004; corners: 0.004; bevel: 0.004
    section: ring(low[0], low[1], -1.54, Math.acos(web / low[1])).concat(ring(high[0], high[1], -Math.acos(web / high[1]), 1.54))
    outline: [from,low[0] - low[1], from,high[0] + high[1], to,high[0] + high[1], to,low[0] - low[1]]
}
