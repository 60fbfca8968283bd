import QtQuick
import Armourer

// A slotted screw on either side of a grip. Panels laid round it leave it out.
Node {
    id: screw
    required property point at // x and z of its middle
    required property real out // how far its heads stand out, from the weapon's middle
    property real radius: 0.03
    property real turned: 30   // its slot, in degrees
    material: "blued"
    position: Qt.vector3d(at.x, 0, at.y); angles: Qt.vector3d(0, turned, 0)
    Pin { x: 0; z: 0; bevel: 0.006; radius: screw.radius; length: 2 * screw.out }
    Marking { material: "engraved"; line: [-0.7 * screw.radius,0, 0.7 * screw.radius,0]; thickness: 0.008; y: screw.out; bothSides: true }
}
