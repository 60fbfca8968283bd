import QtQuick
import Armourer

// Holds the panels on a grip, with a head on either side. What is pressed into the panels leaves it out.
Node {
    id: screw
    required property point at // x and z of its middle
    required property real out // how far its heads stand out, from the weapon's middle
    property real radius: 0.03
    material: "blued"
    position: Qt.vector3d(at.x, 0, at.y)
    ScrewHead { x: 0; z: 0; r: screw.radius; wall: screw.out - 0.014; turned: (screw.at.x * 611 - screw.at.y * 373) % 75 }
    ScrewHead { x: 0; z: 0; r: screw.radius; wall: 0.014 - screw.out; turned: (screw.at.x * 373 - screw.at.y * 611) % 75 }
}
