import QtQuick
import Armourer

// A small plunger, pin or tube along the weapon: the part that it works with moves it.
Detail {
    id: rod
    required property vector3d at // on its axis
    property vector3d goes        // so far
    property real from            // x of its ends
    property real to
    property real radius: 0.008
    property real bevel: 0.004
    property var profile: [from,0, from,radius, to,radius, to,0]
    position: at; slidesTo: goes.length() > 0 ? at.plus(goes) : Qt.vector3d(NaN, 0, 0)
    Lathe { axis: rod.at.z; middle: rod.at.y; bevel: rod.bevel; profile: rod.profile }
}
