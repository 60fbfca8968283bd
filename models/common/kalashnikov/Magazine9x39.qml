import Armourer

// The magazine of the VSS and all weapons with the same cartridge, for 10, 20 or 30 rounds.
KalashnikovMagazine {
    id: box; capacity: 10; material: capacity > 20 ? "nitrided" : "polymer"
    mass: 0.2; rocks: 20; followerMaterial: "polymer"
    soundIn: "magazineInPolymer"; soundOut: "magazineOutPolymer"; soundFallDown: "fallPolymer"
    readonly property real bow: capacity > 20 ? 0.8 : 0.5 // bend in degrees from one round to the next
    readonly property real end: ({10: 0.325, 20: 0.625, 30: 0.88})[capacity] // how far its rear edge reaches down
    function along(x, from, to) { // the curve through x at the magazine's mouth: an arc around the same centre as that of the rounds
        const radius = 0.028 / (bow * Math.PI / 180), points = []
        for (let i = 0; i <= 6; ++i) {
            const angle = (from + (to - from) * i / 6) / radius
            points.push(box.x + 0.33 - radius + (radius + x - 0.33) * Math.cos(angle), -0.045 - (radius + x - 0.33) * Math.sin(angle))
        }
        return points
    }
    MagazineBox { wide: 0.135; back: box.along(0.354, 0, box.end); front: box.along(0.034, 0, box.end); ribs: [0.24, 0.5, 0.76]
        rib: box.capacity > 20 ? 0.066 : 0.052; out: box.capacity > 20 ? 0.007 : 0.011; plain: 0.15; plate: 0 }
    FloorPlate {
        material: "nitrided"
        readonly property var mouth: box.along(0.034, 0, box.end).slice(-2)
        readonly property var spine: box.along(0.354, 0, box.end).slice(-2)
        front: Qt.vector2d(mouth[0], mouth[1]); back: Qt.vector2d(spine[0], spine[1]); wide: 0.142; thick: 0.027; hole: 0
    }
    pitch: 0.028; side: 0.025; bend: bow; room: 1.5
}
