import Armourer

// The jacket around a barrel, with a row of long slots in its sides through which the barrel can be seen.
Loft {
    id: jacket
    required property real slot   // the x coordinate of the first slot's front end
    required property real length // the length of each slot
    required property real wide
    required property real step   // distance from one slot to the next
    property int slots: 4
    property real z: 0            // the z coordinate of their middle
    function hole(x) { // half a circle round its front end, and then half a one round its rear end
        const r = wide / 2, points = []
        for (const [middle, first] of [[x + r, 90], [x + length - r, -90]])
            for (let angle = first; angle <= first + 180; angle += 30)
                points.push(middle + r * Math.cos(angle * Math.PI / 180), z - r * Math.sin(angle * Math.PI / 180))
        return points
    }
    bevel: 0.004; holes: Array.from({length: slots}, (_, i) => hole(slot + i * step))
}
