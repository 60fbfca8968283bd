import QtQuick
import Armourer

// A small latch, button or screw across the weapon that another part moves.
Detail {
    id: pin
    required property vector3d at // a point on its axis; y is where it stands out of the weapon
    property vector3d goes        // by how much it slides; zero if it turns
    property real from            // y of its ends
    property real to
    property real radius: 0.02
    property int flutes: 0
    property var profile: [from,0, from,radius, to,radius, to,0]
    position: at; slidesTo: goes.length() > 0 ? at.plus(goes) : Qt.vector3d(NaN, 0, 0)
    Pin { x: pin.at.x; z: pin.at.z; flutes: pin.flutes; bevel: 0.004; profile: pin.profile }
}
