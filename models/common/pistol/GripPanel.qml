import Armourer

// One of the two panels on a grip, held by the scene's `gripScrew`: the left one, or the right one with `side: -1`.
SlidingPart {
    id: half
    property real side: 1
    covers: true; mass: 0.05; soundOut: "stockWoodOff"; soundIn: "stockWood"; soundFallDown: "fallWood"
    fittedAt: Qt.vector3d(0.95, 0.07 * side, -0.70); seatRadius: 0.3
    Stretch { name: "Lifting"; to: Qt.vector3d(0.95, 0.35 * side, -0.70); byItself: true; time: 0.25 }
    leavesWhen: gripScrew.Off; fitsWhen: gripScrew.Off
    // the screw's hole
    Pin { material: "engraved"; position: Qt.vector3d(gripScrew.at.x, 0, gripScrew.at.y); x: 0; z: 0; radius: 0.022; from: 0; to: (gripScrew.wall + 0.009) * half.side }
}
