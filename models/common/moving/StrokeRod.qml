import Armourer

// A piston, rod or pusher of a gas system: a shot drives it back a little, and a spring brings it home.
GasPiston {
    id: rod
    required property real x        // the x coordinate of its origin
    required property real axis     // the z coordinate of its axis
    required property var profile   // its profile: x,radius ...
    property real travel: 0.08
    property var taken: [profile[0], profile[profile.length - 2]] // the x coordinates of the stretch where a finger can take it
    sprung: true; pushes: 0.14
    fittedAt: Qt.vector3d(x, 0, axis); stroke: Way { from: Qt.vector3d(rod.x, 0, rod.axis); to: Qt.vector3d(rod.x + rod.travel, 0, rod.axis) }
    Lathe { material: "steel"; axis: rod.axis; profile: rod.profile }
    TouchBox { position: Qt.vector3d((rod.taken[0] + rod.taken[1]) / 2, 0, rod.axis)
        size: Qt.vector3d(Math.abs(rod.taken[1] - rod.taken[0]) + 0.04, 0.07, 0.085) }
}
