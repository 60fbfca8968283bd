import QtQuick
import Armourer

// Of the VSS and all that share its cartridge: for 10, 20 or 30 rounds.
KalashnikovMagazine {
    id: box; material: "polymer"
    property int holds: 10
    position: "0.55,-0.067,-0.72"; mass: 0.2; rocks: 20; followerOf: "polymer"
    soundIn: "magazineInPolymer"; soundOut: "magazineOutPolymer"; soundFallDown: "fallPolymer"
    readonly property real bow: holds > 20 ? 0.8 : 0.5 // degrees a round
    readonly property real end: ({10: 0.325, 20: 0.625, 30: 0.88})[holds] // how far down its spine reaches
    function along(x, from, to) { // the magazine's curve through x at its mouth: an arc round the same middle as its rounds'
        const radius = 0.028 / (bow * Math.PI / 180), points = []
        for (let i = 0; i <= 6; ++i) {
            const angle = (from + (to - from) * i / 6) / radius
            points.push(box.x + 0.33 - radius + (radius + x - 0.33) * Math.cos(angle), -0.045 - (radius + x - 0.33) * Math.sin(angle))
        }
        return points
    }
    Loft { oval: [0.2]; widths: [0.135]; round: 1; top: box.along(0.354, 0, box.end); bottom: box.along(0.034, 0, box.end) }
    Loft { widths: [0.154]; bevel: 0.009; round: 1; top: box.along(0.120, 0.1, box.end - 0.04); bottom: box.along(0.088, 0.1, box.end - 0.04) } // ribs
    Loft { widths: [0.154]; bevel: 0.009; round: 1; top: box.along(0.210, 0.1, box.end - 0.04); bottom: box.along(0.178, 0.1, box.end - 0.04) }
    Loft { widths: [0.154]; bevel: 0.009; round: 1; top: box.along(0.300, 0.1, box.end - 0.04); bottom: box.along(0.268, 0.1, box.end - 0.04) }
    Loft { widths: [0.142]; bevel: 0.005; top: box.along(0.357, box.end, box.end + 0.02); bottom: box.along(0.028, box.end, box.end + 0.02) }
    capacity: holds; pitch: 0.028; side: 0.025; bend: bow; room: 1.5
}
