import QtQuick
import Armourer

// A part that one draws straight off. Let go on its way it stays there, unless its scene knows better.
SlidingPart {
    id: part
    required property vector3d drawnTo
    property int letGo: Stretch.Stays
    Stretch { to: part.drawnTo; letGo: part.letGo }
}
