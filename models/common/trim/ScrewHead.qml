import Armourer

// A screw across the weapon. Its head stands out of the side of the weapon.
Pin {
    id: screw
    property real wall: 0.09       // the y coordinate of the surface; below 0: on the right side
    property real r: 0.03          // the radius of its head
    property real shank: 0.08      // the length of its shank
    property real tall: 0.014      // how far the head stands out
    property string drive: "slot"  // or cross, hex, torx
    property real turned: (x * 611 + z * 373) % 75 // degrees; the default differs from screw to screw
    readonly property real side: wall < 0 ? -1 : 1
    // the number of points; how far out they are, and how far out the corners between them are, as fractions of the head's radius
    readonly property var drives: ({ slot: [1, 0.85, 0.85], cross: [4, 0.7, 0.2], hex: [3, 0.6, 0.6], torx: [6, 0.62, 0.42] })
    readonly property var tips: drives[drive] ?? drives.slot
    wrong: drive in drives ? "" : "drive is none of " + Object.keys(drives).join(", ")
    function rim(i) { // a corner of the recess for the screwdriver
        const angle = (turned + 180 * i / tips[0]) * Math.PI / 180, far = r * tips[1 + i % 2]
        return [x + far * Math.cos(angle), z + far * Math.sin(angle)]
    }
    bevel: 0.003
    profile: side > 0 ? [wall - shank,0, wall - shank,r * 0.55, wall,r * 0.55, wall,r, wall + tall * 0.6,r, wall + tall,r * 0.88, wall + tall,0]
                      : [wall - tall,0, wall - tall,r * 0.88, wall - tall * 0.6,r, wall,r, wall,r * 0.55, wall + shank,r * 0.55, wall + shank,0]
    Pressed {
        readonly property var corners: [].concat(...Array.from({length: 2 * tips[0]}, (_, i) => rim(i)))
        material: "engraved"; y: screw.wall + screw.side * (screw.tall + 0.001); out: -r / 4; soft: r / 12; round: 0; width: r * 0.25
        line: drive == "slot" ? corners : []
        outline: drive == "slot" ? [] : corners
    }
}
