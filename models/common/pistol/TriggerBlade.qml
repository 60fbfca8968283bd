import QtQuick
import Armourer

// A trigger's curved blade with a blunt tip: from its root in the frame down, and forward where the finger lies.
Loft {
    required property point root // x and z of its middle
    required property point tip
    property point thickness: Qt.point(0.10, 0.056) // seen from the side, there
    property real bend: 0.03     // further back than straight under the root
    readonly property point knee: Qt.point(root.x + bend, root.y + (tip.y - root.y) * 0.62)

    // one of its sides: 1 its back, -1 its front
    function outline(side) {
        const points = []
        const put = (t, turned) => {
            const x = (1 - t) * (1 - t) * root.x + 2 * t * (1 - t) * knee.x + t * t * tip.x, z = (1 - t) * (1 - t) * root.y + 2 * t * (1 - t) * knee.y + t * t * tip.y
            const dx = (1 - t) * (knee.x - root.x) + t * (tip.x - knee.x), dz = (1 - t) * (knee.y - root.y) + t * (tip.y - knee.y)
            const r = (thickness.x + t * (thickness.y - thickness.x)) / 2 / Math.hypot(dx, dz)
            points.push(x + r * (dx * Math.sin(turned) - side * dz * Math.cos(turned)), z + r * (dz * Math.sin(turned) + side * dx * Math.cos(turned)))
        }
        for (let i = 0; i <= 8; ++i)
            put(i / 8, 0)
        for (let turned = 0.35; turned < 1.5; turned += 0.35) // round its tip
            put(1, turned)
        return points
    }
    widths: [0.078]; oval: [0.22]; bevel: 0.001; top: outline(1); bottom: outline(-1)
}
