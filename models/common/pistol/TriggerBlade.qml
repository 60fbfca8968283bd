import Armourer

// A trigger's curved blade with a blunt tip. From its root in the frame it leads
// down, and then forward where the finger rests.
Loft {
    required property point root // x and z of its middle
    required property point tip
    property point thickness: Qt.point(0.10, 0.056) // its thickness from the side, at the root and at the tip
    property real bend: 0.03     // how far it curves back behind a straight line
    readonly property point knee: Qt.point(root.x + bend, root.y + (tip.y - root.y) * 0.62)

    // The outline of one of its sides; 1: the back, -1: the front.
    function outline(side) {
        const points = []
        const put = (t, turned) => {
            const x = (1 - t) * (1 - t) * root.x + 2 * t * (1 - t) * knee.x + t * t * tip.x,
            z = (1 - t) * (1 - t) * root.y + 2 * t * (1 - t) * knee.y + t * t * tip.y
            const dx = (1 - t) * (knee.x - root.x) + t * (tip.x - knee.x), dz = (1 - t) * (knee.y - root.y) + t * (tip.y - knee.y)
            const r = (thickness.x + t * (thickness.y - thickness.x)) / 2 / Math.hypot(dx, dz)
            points.push(x + r * (dx * Math.sin(turned) - side * dz * Math.cos(turned)), z + r * (dz * Math.sin(turned) + side * dx * Math.cos(turned)))
        }
        for (let i = 0; i <= 8; ++i)
            put(i / 8, 0)
        for (let turned = 0.35; turned < 1.5; turned += 0.35) // around its tip
            put(1, turned)
        return points
    }
    widths: [0.078]; oval: [0.22]; bevel: 0.001; top: outline(1); bottom: outline(-1)
}
