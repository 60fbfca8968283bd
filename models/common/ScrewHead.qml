import QtQuick
import Armourer

// A slotted screw across the weapon: its head stands on the side wall, its shank goes in from there.
Pin {
    id: screw
    property real wall: 0.09   // y of it: below 0 the right one
    property real r: 0.03      // of its head
    property real shank: 0.08  // as deep as it goes
    property real tall: 0.014  // as far as the head stands out
    readonly property real side: wall < 0 ? -1 : 1
    bevel: 0.003
    profile: side > 0 ? [wall - shank,0, wall - shank,r * 0.55, wall,r * 0.55, wall,r, wall + tall,r, wall + tall,0]
                      : [wall - tall,0, wall - tall,r, wall,r, wall,r * 0.55, wall + shank,r * 0.55, wall + shank,0]
    Extrusion {
        material: "engraved"; bevel: 0.0005; width: 0.003; middle: screw.wall + screw.side * screw.tall
        position: Qt.vector3d(screw.x, 0, screw.z)
        outline: [-r * 0.85,-r * 0.12, -r * 0.85,r * 0.12, r * 0.85,r * 0.12, r * 0.85,-r * 0.12]
    }
}
