import QtQuick
import Armourer

// A plunger, pin or rod along the weapon, which something else moves.
Driven {
    id: rod
    required property vector3d at // on its axis
    property vector3d goes        // so far
    property real from            // x of its ends
    property real to
    property real radius: 0.008
    property real bevel: 0.004
    property var profile: [from,0, from,radius, to,radius, to,0]
    material: "steel"
    position: at; slidesTo: at.plus(goes)
    Lathe { axis: rod.at.z; middle: rod.at.y; bevel: rod.bevel; profile: rod.profile }
}
