import Armourer

// A lever on a pistol's side: a flat arm of even thickness, with a raised, grooved pad for the thumb at one end.
Extrusion {
    id: lever
    required property real wall  // the y coordinate of the surface on which it lies; below 0: on the right side
    required property var stands // its height above that surface at evenly spaced places, from one end to the other
    required property var top    // its upper edge, from the same end: x,z, x,z ...
    required property var bottom
    property var groove: []      // the first groove of the pad: x,z, x,z
    property int grooves: 5
    property real spacing: 0.0155
    readonly property real flat: Math.min(...stands)
    readonly property real high: Math.max(...stands)
    readonly property bool padFirst: stands[0] > stands[stands.length - 1]
    readonly property real padRoot: { // the x coordinate where the pad begins to rise
        const limit = flat + 0.4 * (high - flat), last = stands.length - 1
        let i = padFirst ? 0 : last
        while (stands[i] > limit) i += padFirst ? 1 : -1
        const next = padFirst ? i - 1 : i + 1, share = stands[next] > limit ? (limit - stands[i]) / (stands[next] - stands[i]) : 0
        return top[0] + (top[top.length - 2] - top[0]) * (i + share * (next - i)) / last
    }
    readonly property real tip: padFirst ? top[0] : top[top.length - 2]
    readonly property real crest: padRoot + 0.2 * (tip - padRoot) // the x coordinate where the pad has its full height
    function points(line) { return line.filter((v, i) => i % 2 == 0).map((x, i) => [x, line[2 * i + 1]]) }
    function straight(line, up) { // fills hollows in the edge, or the lever would be narrower in the middle than at its ends
        const all = points(line)
        return [].concat(...all.map(([x, z], i) => {
            let hollow = 0
            for (const [ax, az] of all.slice(0, i))
                for (const [bx, bz] of all.slice(i + 1))
                    if (bx != ax) hollow = Math.max(hollow, up * (az + (bz - az) * (x - ax) / (bx - ax) - z))
            return [x, z + up * Math.min(hollow, 0.010)]
        }))
    }
    function ofPad(line) {
        const all = points(line), isInFront = padFirst == (top[0] < top[top.length - 2]), isOn = x => isInFront ? x < padRoot : x > padRoot
        return [].concat(...all.map(([x, z], i) => {
            const [bx, bz] = all[i - 1] || [x, z]
            const root = isOn(x) != isOn(bx) ? [padRoot, bz + (z - bz) * (padRoot - bx) / (x - bx)] : []
            return isOn(x) ? [...root, x, z] : root
        }))
    }
    function edge(line, x) { // the edge's z coordinate at x
        const all = points(line).sort((a, b) => a[0] - b[0]), i = Math.max(1, all.findIndex(p => p[0] >= x))
        const [ax, az] = all[i - 1], [bx, bz] = all[i]
        return az + (bz - az) * Math.min(1, Math.max(0, (x - ax) / (bx - ax)))
    }
    readonly property var upper: straight(top, 1)
    readonly property var lower: straight(bottom, -1)
    position: Qt.vector3d(0, wall, 0)
    width: 2 * flat; bevel: 0.4 * flat; round: 0.006
    outline: upper.concat(...points(lower).reverse())
    Loft {
        readonly property real face: 2 * (lever.high - (lever.groove.length ? 0.007 : 0))
        visible: lever.high - lever.flat > 0.008
        oval: [0.12]; bevel: 0.005; round: 0.004
        widths: lever.padFirst ? [0.85 * face, face, face, face, 0.9 * face, 2 * lever.flat] : [2 * lever.flat, 0.9 * face, face, face, face, 0.85 * face]
        top: lever.ofPad(lever.upper); bottom: lever.ofPad(lever.lower)
    }
    component Rib: Extrusion { // the rib between two grooves
        required property int number
        readonly property var g: lever.groove.length ? lever.groove : [0,0, 0,1]
        readonly property real from: (number - 1) * lever.spacing + 0.0035
        readonly property real to: number * lever.spacing - 0.0035
        function low(x) { return [g[0] + x, lever.edge(lever.lower, g[0] + x) + 0.003] }
        function high(x) { return [g[2] + x, lever.edge(lever.upper, g[2] + x) - 0.003] }
        visible: lever.groove.length > 0 && number <= lever.grooves && [from, to].every(x => (g[0] + x - lever.crest) * (lever.tip - lever.crest) > 0)
        width: 2 * lever.high; bevel: 0.0015; outline: [...low(from), ...high(from), ...high(to), ...low(to)]
    }
    Rib { number: 0 }
    Rib { number: 1 }
    Rib { number: 2 }
    Rib { number: 3 }
    Rib { number: 4 }
    Rib { number: 5 }
    Rib { number: 6 }
    Rib { number: 7 }
}
