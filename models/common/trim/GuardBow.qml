import Armourer

// A trigger guard: a strap, thin from the side and broad from below, which
// becomes thicker where it joins the frame at both ends.
Extrusion {
    id: bow
    required property list<real> line   // the strap's middle line from the frame around to the frame: x,z, x,z ...
    property real thickness: 0.032
    property list<real> roots: [0.07, 0.06] // its thickness at both ends
    property real grows: 0.12           // the share of its length over which it becomes thicker
    width: 0.10; bevel: 0.014; round: 0 // smooth already: rounding its short pieces left bright slits between them
    outline: edges()
    function edges() {
        const at = i => [line[2 * i], line[2 * i + 1]], last = line.length / 2 - 1, way = []
        for (let i = 0; i < last; ++i) // a smooth curve through all points
            for (let s = 0; s < 1; s += 0.125) {
                const p = [Math.max(i - 1, 0), i, i + 1, Math.min(i + 2, last)].map(at)
                way.push([0,
                        1].map(k => p[1][k] + s * ((p[2][k] - p[0][k]) / 2 + s * (p[0][k] - 2.5 * p[1][k] + 2 * p[2][k] - p[3][k] / 2 + s * (1.5 * (p[1][k] - p[2][k]) + (p[3][k] - p[0][k]) / 2)))))
            }
        way.push(at(last))
        const far = [0]
        for (let i = 1; i < way.length; ++i) far.push(far[i - 1] + Math.hypot(way[i][0] - way[i - 1][0], way[i][1] - way[i - 1][1]))
        const whole = far[far.length - 1], outer = [], inner = []
        for (let i = 0; i < way.length; ++i) {
            const a = way[Math.max(i - 1, 0)], b = way[Math.min(i + 1, way.length - 1)], size = Math.hypot(b[0] - a[0], b[1] - a[1])
            const root = (share, thickest) => (thickest - bow.thickness) * Math.pow(Math.max(0, 1 - share / grows), 2)
            const half = (bow.thickness + root(far[i], roots[0]) + root(whole - far[i], roots[1])) / 2
            const aside = [(b[1] - a[1]) / size * half, (a[0] - b[0]) / size * half]
            outer.push(way[i][0] + aside[0], way[i][1] + aside[1])
            inner.unshift(way[i][0] - aside[0], way[i][1] - aside[1])
        }
        return outer.concat(inner)
    }
}
