import QtQuick
import Armourer

// A part that one draws straight off. Let go on its way it stays there, unless its scene knows better; small ones that a
// finger only pushes come out by themselves.
SlidingPart {
    id: part
    required property vector3d drawnTo
    property vector3d turnsTo: Qt.vector3d(NaN, 0, 0) // as it goes there
    property int letGo: byItself ? Stretch.Home : Stretch.Stays
    property bool byItself: false
    property real time: 0.2 // that it then takes, in s
    Stretch { to: part.drawnTo; turnsTo: part.turnsTo; letGo: part.letGo; byItself: part.byItself; time: part.time }
}
