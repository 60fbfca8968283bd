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
    function hole(x) {
        const r = wide / 2, half = end => Array.from({length: 7}, (_, i) => end + (i - 3) * 30).map(angle => angle * Math.PI / 180)
        return [].concat(...half(180).map(a => [x + r + r * Math.cos(a), z - r * Math.sin(a)]),
            ...half(0).map(a => [x + length - r + r * Math.cos(a), z - r * Math.sin(a)]))
    }
    bevel: 0.004; holes: Array.from({length: slots}, (_, i) => hole(slot + i * step))
}
