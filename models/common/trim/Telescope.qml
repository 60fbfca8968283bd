import Armourer

// The tube of a telescope. `body` leads from inside its front rim to inside its rear rim, where the lenses sit. Two
// rings hold the tube. Two drums on a saddle, one on top and one on the right, adjust it.
Lathe {
    id: tube
    required property var body // the profile of the tube, as for a Lathe
    required property real z   // the z coordinate of its axis
    property real y: 0
    property var rings: []     // the x coordinates of both rings
    property real drums: 0     // the x coordinate of the drums; 0: there are none
    readonly property real slim: Math.min(...body.filter((v, i) => i % 2 && i > 1 && i < body.length - 1)) // the smallest radius between its ends
    component Lens: Lathe {
        required property int rim // the number of the corner of `body` at which the lens sits
        required property real inward
        readonly property real x: tube.body[rim * 2] + inward
        material: "lens"; axis: tube.z; middle: tube.y
        profile: [x,0, x,tube.body[rim * 2 + 1] + 0.004]
    }
    component Rim: Lathe { // the screwed-in ring that holds the lens
        required property int corner // the number of the corner of `body` at its widest place there
        required property real inward
        readonly property real x: tube.body[corner * 2]
        readonly property real wide: tube.body[corner * 2 + 1]
        axis: tube.z; middle: tube.y; bevel: 0.003; flutes: 40; depth: 0.0015
        profile: [x - inward * 0.2,wide - 0.006, x - inward * 0.2,wide + 0.004, x + inward,wide + 0.004, x + inward,wide - 0.006]
    }
    component Ring: Lathe {
        required property int number
        readonly property real x: tube.rings[number] ?? 0
        visible: tube.rings.length > number; axis: tube.z; middle: tube.y; bevel: 0.005
        profile: [x - 0.038,tube.slim - 0.004, x - 0.038,tube.slim + 0.015, x + 0.038,tube.slim + 0.015, x + 0.038,tube.slim - 0.004]
    }
    component Drum: Lathe {
        visible: tube.drums != 0; flutes: 24; depth: 0.003; position: Qt.vector3d(tube.drums, tube.y, tube.z)
        profile: [tube.slim,0.034, tube.slim + 0.012,0.036, tube.slim + 0.014,0.042, tube.slim + 0.044,0.042, tube.slim + 0.050,0.036, tube.slim + 0.050,0]
    }
    axis: z; middle: y; profile: body
    Lathe { // black inside, as far as the tube can be seen into from the muzzle
        readonly property real x: tube.body[0] - 0.0055
        readonly property real r: tube.body[1]
        material: "engraved"; axis: tube.z; middle: tube.y; bevel: 0
        profile: [x,r - 0.001, x,r + 0.005, x + 0.036,r + 0.005, x + 0.036,r - 0.001, x,r - 0.001]
    }
    Lens { rim: 0; inward: 0.02 }
    Lens { rim: body.length / 2 - 1; inward: -0.015 }
    Rim { corner: 1; inward: 0.032 }
    Rim { corner: body.length / 2 - 2; inward: -0.032 }
    Ring { number: 0 }
    Ring { number: 1 }
    Lathe {
        visible: tube.drums != 0; axis: tube.z; middle: tube.y; bevel: 0.006
        profile: [tube.drums - 0.055,tube.slim - 0.004, tube.drums - 0.055,tube.slim + 0.010, tube.drums + 0.055,tube.slim + 0.010,
            tube.drums + 0.055,tube.slim - 0.004]
    }
    Drum { angles: "0,270,0" }
    Drum { angles: "0,0,270" }
}
