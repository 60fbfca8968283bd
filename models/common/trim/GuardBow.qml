import Armourer

// A trigger guard: a strap, thin from the side and broad from below, which becomes thicker where it joins the frame at both ends.
Extrusion {
    id: bow
    required property list<real> line   // the strap's middle line from the frame around to the frame: x,z, x,z ...
    property real thickness: 0.032
    property list<real> roots: [0.07, 0.06] // its thickness at both ends
    property real grows: 0.12           // the length over which it becomes thicker at each end
    width: 0.10; bevel: 0.014 // smooth already: rounding its short pieces left bright slits between them
    outline: edges()
    function edges() {
        const way = middleLine(), last = way.length - 1
        const far = [0] // how far along the strap each point is
        for (let i = 1; i <= last; ++i) far.push(far[i - 1] + Math.hypot(way[i][0] - way[i - 1][0], way[i][1] - way[i - 1][1]))
        const outer = [], inner = []
        for (let i = 0; i <= last; ++i) {
            const a = way[Math.max(i - 1, 0)], b = way[Math.min(i + 1, last)], size = Math.hypot(b[0] - a[0], b[1] - a[1])
            const half = thicknessAt(far[i], far[last] - far[i]) / 2
            const aside = [(b[1] - a[1]) / size * half, (a[0] - b[0]) / size * half]
            outer.push(way[i][0] + aside[0], way[i][1] + aside[1])
            inner.unshift(way[i][0] - aside[0], way[i][1] - aside[1])
        }
        return outer.concat(inner)
    }
    function thicknessAt(fromStart, fromEnd) {
        const more = (far, root) => (root - thickness) * Math.pow(Math.max(0, 1 - far / grows), 2)
        return thickness + more(fromStart, roots[0]) + more(fromEnd, roots[1])
    }
    function middleLine() { // in eight short pieces from each point of `line` to the next
        const at = i => [line[2 * i], line[2 * i + 1]], last = line.length / 2 - 1, way = []
        for (let i = 0; i < last; ++i)
            for (let fraction = 0; fraction < 1; fraction += 0.125) way.push(onCurve(at(Math.max(i - 1, 0)), at(i), at(i + 1), at(Math.min(i + 2, last)), fraction))
        way.push(at(last))
        return way
    }
    // Between b and c, on a smooth curve that comes from a and goes on to d.
    function onCurve(a, b, c, d, fraction) {
        return [0, 1].map(k => {
            const slope = (c[k] - a[k]) / 2, bend = a[k] - 2.5 * b[k] + 2 * c[k] - d[k] / 2
            const turn = 1.5 * (b[k] - c[k]) + (d[k] - a[k]) / 2
            return b[k] + fraction * (slope + fraction * (bend + fraction * turn))
        })
    }
}
