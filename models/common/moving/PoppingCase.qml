import QtQuick
import Armourer

// What lies in a butt on a spring, like a cleaning kit: it pops out after a click, however short, and from there a finger draws it.
SlidingPart {
    id: box
    required property vector3d home
    fittedAt: home; seatRadius: 0.1; mass: 0.1
    Stretch { name: "PressedIn"; to: Qt.vector3d(box.home.x - 0.08, 0, box.home.z); byItself: true; time: 0.06 }
    Stretch { to: Qt.vector3d(box.home.x + 0.4, 0, box.home.z); jumpsTo: 0.38 }
    soundUnlock: "latchLight"
}
