import Armourer

// A front sight: a post between two spread ears, on a pillar. Many rear sights look the same from the side.
Extrusion {
    id: sight
    required property real x    // the x coordinate of the post
    required property real low  // the z coordinate where the pillar begins
    required property real foot // the z coordinate where post and ears stand on it
    required property real top  // the z coordinate of their tops
    property real wide: 0.034   // distance from the post to the foot of each ear
    property real half: 0.046   // distance from the post to each end of the sight
    property bool sheet         // the sight is bent from sheet metal: its ears stand upright, and have a window
    property real spread: sheet ? 0 : 6 // degrees. From about 12 degrees the far ear would reflect the lamp, and the near one would be black
    readonly property real tall: (top - foot) / Math.cos(spread * Math.PI / 180)
    function at(way) { return way.map((v, i) => v * (i % 2 ? tall : half)) } // x,z ... as fractions of its half length and its height
    width: 2 * wide; bevel: 0.008; round: 0.012; outline: [x + 1.6 * half,low, x + 1.15 * half,foot, x - 1.15 * half,foot, x - 1.6 * half,low]
    component Ear: Extrusion {
        required property int side
        position: Qt.vector3d(sight.x, side * (sight.wide - 0.006), sight.foot); angles: Qt.vector3d(-side * sight.spread, 0, 0)
        width: 0.012; bevel: 0.003; round: 0.010; outline: sight.at([-1.05,-0.1, -0.9,0.35, -0.56,0.9, -0.35,1, 0.27,1, 0.52,0.86, 0.8,0.35, 0.95,-0.1])
        holes: sight.sheet ? sight.at([-0.62,0.16, -0.34,0.80, 0.30,0.80, 0.58,0.16]) : []
    }
    // the end of the pin that holds the post
    Pressed { visible: !sight.sheet; y: sight.wide; bothSides: true; line: [sight.x, sight.foot + 0.3 * (sight.top - sight.foot)]; width: 0.44 * sight.half
        out: 0.004; soft: 0.004 }
    Ear { side: 1 }
    Ear { side: -1 }
    Extrusion { width: 0.012; bevel: 0.002; outline: [sight.x - 0.012,sight.foot - 0.01, sight.x - 0.006,sight.foot + 0.88 * (sight.top - sight.foot),
            sight.x + 0.006,sight.foot + 0.88 * (sight.top - sight.foot), sight.x + 0.012,sight.foot - 0.01] }
}
