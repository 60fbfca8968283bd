import QtQuick
import Armourer

// A small latch, button or screw across the weapon: the part that it works with moves it.
Detail {
    id: pin
    required property vector3d at // its axis; y is where it stands out
    property vector3d goes        // so far
    property real from            // y of its ends
    property real to
    property real radius: 0.02
    property int flutes: 0
    property var profile: [from,0, from,radius, to,radius, to,0]
    position: at; slidesTo: goes.length() > 0 ? at.plus(goes) : Qt.vector3d(NaN, 0, 0)
    Pin { x: pin.at.x; z: pin.at.z; flutes: pin.flutes; bevel: 0.004; profile: pin.profile }
}
