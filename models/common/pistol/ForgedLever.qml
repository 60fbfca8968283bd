import Armourer

// A lever on a pistol's side: a flat arm of even thickness, with a raised, grooved pad for the thumb at one end.
Extrusion {
    id: lever
    required property real wall  // the y coordinate of the surface on which it lies; below 0: on the right side
    required property real flat  // how far the arm stands out from that
    required property var top    // its upper edge, from one end to the other: x,z, x,z ...
    required property var bottom // the lower one, from the same end
    property real high: flat     // how far the pad stands out
    property var pad: [top[0], top[top.length - 2]] // the x coordinates where it begins to rise, and of its tip
    property var groove: []      // those of its first groove, at the lower edge and at the upper one
    property int grooves: 5
    property real spacing: 0.0155
    readonly property real ahead: Math.sign(pad[1] - pad[0]) // toward the tip
    readonly property real crest: pad[0] + 0.2 * (pad[1] - pad[0]) // where the pad has its full height
    function points(line) { return line.filter((_, i) => i % 2 == 0).map((x, i) => [x, line[2 * i + 1]]) }
    function heightAt(line, x) { // z on this edge
        const all = points(line).sort((a, b) => a[0] - b[0]), next = all.findIndex(p => p[0] >= x)
        const i = next < 0 ? all.length - 1 : Math.max(1, next), [ax, az] = all[i - 1], [bx, bz] = all[i]
        return az + (bz - az) * Math.min(1, Math.max(0, (x - ax) / (bx - ax)))
    }
    function ofPad(line) { // the edge from where the pad begins to its tip
        const beyond = points(line).filter(([x]) => (x - pad[0]) * ahead > 0).sort((a, b) => (a[0] - b[0]) * ahead)
        return [pad[0], heightAt(line, pad[0])].concat(...beyond)
    }
    position: Qt.vector3d(0, wall, 0)
    width: 2 * flat; bevel: 0.4 * flat; round: 0.006
    outline: top.concat(...points(bottom).reverse())
    Loft {
        readonly property real face: 2 * (lever.high - (lever.groove.length ? 0.007 : 0))
        visible: lever.high - lever.flat > 0.008
        oval: [0.12]; bevel: 0.005; round: 0.004
        widths: [2 * lever.flat, 0.9 * face, face, face, face, 0.85 * face]
        top: lever.ofPad(lever.top); bottom: lever.ofPad(lever.bottom)
    }
    component Rib: Extrusion { // the rib between two grooves
        required property int number
        readonly property var first: lever.groove.length ? lever.groove : [0, 0]
        readonly property real from: (number - 1) * lever.spacing + 0.0035
        readonly property real to: number * lever.spacing - 0.0035
        function low(x) { return [first[0] + x, lever.heightAt(lever.bottom, first[0] + x) + 0.003] }
        function high(x) { return [first[1] + x, lever.heightAt(lever.top, first[1] + x) - 0.003] }
        visible: lever.groove.length > 0 && number <= lever.grooves && [from, to].every(x => (first[0] + x - lever.crest) * lever.ahead > 0)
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
