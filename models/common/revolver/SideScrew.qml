import Armourer

// A screw that comes out to one side by itself while a finger holds it.
SlidingPart {
    id: screw
    required property point at   // its x and z coordinates
    required property real wall  // the y coordinate of the surface on which its head lies; below 0: on the right side
    property real r: 0.03        // the radius of its head
    property real shank: 0.08    // the length of its shank
    property vector3d touched: "0.10,0.24,0.10"
    readonly property real side: wall < 0 ? -1 : 1
    tableAngles: "90,0,0"; handAngles: "90,0,0"; mass: 0.01
    fittedAt: Qt.vector3d(at.x, wall, at.y)
    Stretch { name: "Unscrewing"; to: Qt.vector3d(screw.at.x, screw.wall + 0.22 * screw.side, screw.at.y); turnsTo: "0,720,0"; byItself: true; time: 0.4 }
    sounds: "screw"
    // can't be touched from the other side
    TouchBox { position: Qt.vector3d(screw.at.x, screw.side * screw.touched.y / 4, screw.at.y); size: screw.touched.times(Qt.vector3d(1, 0.5, 1)) }
    ScrewHead { x: screw.at.x; z: screw.at.y; wall: screw.wall; r: screw.r; shank: screw.shank }
}
