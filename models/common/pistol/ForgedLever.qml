import QtQuick
import Armourer

// A lever on a pistol's side, forged in one piece: flat over its axle, and rising to a grooved end for the thumb.
Loft { // top and bottom: its edges
    id: lever
    required property real wall  // y of the side it lies on; below 0 it is the right one
    required property var stands // how far it stands off that, evenly spread from the same end to the other
    property var groove: []      // the first one: x,z, x,z
    property int grooves: 5
    property real apart: 0.0155
    position: Qt.vector3d(0, wall, 0)
    oval: [0.06]; bevel: 0.003; round: 0.006; widths: stands.map(v => 2 * v)
    Pressed { visible: lever.groove.length > 0; y: Math.sign(lever.wall) * Math.max(...lever.stands); width: 0.006; out: -0.005; soft: 0.003; line: lever.groove; count: lever.grooves; step: Qt.vector3d(lever.apart, 0, 0) }
}
