import Armourer

// Part of a tube's wall that is open on one side: a receiver beside its port, or along the slot of its handle.
Sheet {
    id: wall
    required property real radius // the radius of the middle of the wall
    required property real first  // degrees, from the left side (0) over the top (90) to the right one (180) and on below
    required property real last
    readonly property int steps: Math.ceil(Math.abs(last - first) / 12)
    thickness: 0.016; round: 0
    path: [].concat(...Array.from({length: steps + 1}, (_, i) => {
        const angle = (first + (last - first) * i / steps) * Math.PI / 180
        return [radius * Math.cos(angle), radius * Math.sin(angle)]
    }))
}
