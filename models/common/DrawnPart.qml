import QtQuick
import Armourer

// A part that one draws straight off. Let go on its way, it stays there.
SlidingPart {
    id: part
    required property vector3d drawnTo
    Stretch { to: part.drawnTo; letGo: Stretch.Stays }
}
