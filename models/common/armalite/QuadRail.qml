import Armourer

// A handguard around a barrel at z 0, with a rail on each of its four sides, and vents in the slopes between them.
Milled {
    id: guard
    required property real rear  // x of its ends
    required property real front
    required property int teeth
    required property int vents  // number of vents in each row
    required property real first // the x coordinate of the middle of the rearmost vent
    required property real spacing // distance from one vent to the next
    property real ventLength: 0.046    // the length of each vent; the default makes them longer than wide
    function vent(x, z) { // a half circle around each of its ends
        const r = 0.021, half = guard.ventLength / 2 - r
        return [].concat(...Array.from({length: 16}, (_, i) => {
            const angle = (i + 0.5) * Math.PI / 8
            return [x + (Math.cos(angle) > 0 ? half : -half) + r * Math.cos(angle), z + r * Math.sin(angle)]
        }))
    }
    thickness: 0.014; corners: 0; round: 0.004
    section: [0.055,-0.135, 0.125,-0.068, 0.125,0.068, 0.055,0.135]
    outline: [front,-0.135, front,0.135, rear,0.135, rear,-0.135]
    holes: [].concat(...Array.from({length: vents}, (_, i) => [vent(first - i * spacing, 0.1), vent(first - i * spacing, -0.1)]))
    Block { width: 0.11; bevel: 0; corners: [guard.front,-0.134, guard.rear,-0.121] }
    PicatinnyRail { from: guard.front + 0.008; teeth: guard.teeth; top: 0.154 }
    Block { width: 0.106; bevel: 0.004; corners: [guard.front + 0.008,-0.154, guard.front + 0.034,-0.13]; count: guard.teeth; step: "0.05,0,0" }
    Block { width: 0.018; middle: 0.132; bothSides: true; bevel: 0.003; corners: [guard.front + 0.004,-0.046, guard.rear - 0.004,0.046] }
    Block { width: 0.036; middle: 0.142; bothSides: true; bevel: 0.004; corners: [guard.front + 0.008,-0.053, guard.front + 0.034,0.053]; count: guard.teeth
        step: "0.05,0,0" }
}
