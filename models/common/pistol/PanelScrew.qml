import QtQuick
import Armourer

// Holds the panels on a grip, with a head on either side. What is pressed into the panels leaves it out.
ScrewHead {
    id: screw
    required property point at // x and z of its middle
    required property real out // how far its heads stand out, from the weapon's middle
    material: "blued"
    x: 0; z: 0; position: Qt.vector3d(at.x, 0, at.y)
    wall: out - tall; turned: (at.x * 611 - at.y * 373) % 75
    ScrewHead { x: 0; z: 0; r: screw.r; wall: -screw.wall; turned: screw.turned + 50 }
}
