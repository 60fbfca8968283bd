import Armourer

// The box of a magazine, pressed from sheet metal. `back` and `front` lead from the lips down, and must have the same
// number of points. Ribs follow its bend, and a floor plate closes it.
Loft {
    id: box
    required property var back        // x,z, x,z ...
    required property var front
    required property real wide
    property var ribs: [0.3, 0.7]     // the position of each rib: 0 at the front edge of the box, 1 at the back
    property real rib: 0.34 * (back[0] - front[0]) / Math.max(1, ribs.length) // the width of the ribs
    property real out: 0.002 + rib / 20 // how far the ribs stand out; below 0 they are pressed in
    property real plain: 0.3          // the fraction of the box's length above the ribs
    property real plate: 0.02         // thickness of the floor plate; 0 if the scene shapes another
    readonly property int last: back.length / 2 - 1
    // its i-th point down; across: 0 at the front .. 1 at the back
    function at(i, across) { return Qt.vector2d(front[2 * i], front[2 * i + 1]).times(1 - across).plus(Qt.vector2d(back[2 * i],
            back[2 * i + 1]).times(across)) }
    function length(way) { return way.reduce((sum, p, i) => i > 0 ? sum + p.minus(way[i - 1]).length() : sum, 0) }
    function cut(way, by) { // shortens the path by this length at its first end
        while (way.length > 2 && by > length(way.slice(0, 2))) {
            by -= length(way.slice(0, 2))
            way.shift()
        }
        way[0] = way[0].plus(way[1].minus(way[0]).normalized().times(by))
        return way
    }
    function along(across) { // the path of a rib, which ends a little above the floor
        const way = Array.from({length: last + 1}, (_, i) => at(i, across))
        return cut(cut(way, plain * length(way)).reverse(), 0.025 + rib / 2).reduce((all, p) => all.concat(p.x, p.y), [])
    }
    component Rib: Pressed {
        required property int number
        readonly property bool has: number < ribs.length
        visible: has; y: wide / 2 + 0.002; bothSides: true; width: box.rib; soft: box.rib * 0.3; out: box.out; round: 1
        line: has ? along(ribs[number]) : []
    }
    top: back; bottom: front; widths: [wide]; oval: [0.15]; round: 1; bevel: 0.004
    Rib { number: 0 }
    Rib { number: 1 }
    Rib { number: 2 }
    Rib { number: 3 }
    FloorPlate { visible: box.plate > 0; front: box.at(box.last, 0); back: box.at(box.last, 1); wide: box.wide; thick: box.plate }
}
