import Armourer

// One of the small screws in a side plate. Each fits any of the holes.
AnyHolePart {
    id: screw
    required property point at // its x and z coordinates
    property real wall: 0.088  // the y coordinate of the plate; below 0: on the right side
    property vector3d touched: "0.09,0.24,0.09"
    readonly property real side: wall < 0 ? -1 : 1
    tableAngles: "90,0,0"; handAngles: "90,0,0"; mass: 0.01; seatRadius: 0.09
    fittedAt: Qt.vector3d(at.x, 0.09 * side, at.y)
    Stretch { name: "Unscrewing"; to: Qt.vector3d(screw.at.x, 0.30 * screw.side, screw.at.y); turnsTo: "0,720,0"; byItself: true; time: 0.4 }
    sounds: "screw"
    // can't be touched from the other side
    TouchBox { position: Qt.vector3d(screw.at.x, screw.side * screw.touched.y / 4, screw.at.y); size: screw.touched.times(Qt.vector3d(1, 0.5, 1)) }
    ScrewHead { x: screw.at.x; z: screw.at.y; wall: screw.wall; r: 0.026 }
}
