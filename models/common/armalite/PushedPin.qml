import QtQuick
import Armourer

// A pin through both receivers of a rifle. A finger pushes it out to the right, as far as it comes, and in again.
ReceiverPin {
    id: pin
    required property real x
    required property real z
    property real half: 0.08 // of the width that it goes through
    apart: 1; byTap: true; sounds: "pin"
    position: Qt.vector3d(x, 0, z); slidesTo: Qt.vector3d(x, -0.10, z)
    Pin { material: "parkerised"; x: pin.x; z: pin.z; profile: [-pin.half,0, -pin.half,0.018, pin.half,0.018, pin.half,0.024, pin.half + 0.008,0.024, pin.half + 0.008,0] }
    TouchBox { position: Qt.vector3d(pin.x, 0.05, pin.z); size: "0.07,0.28,0.07" }
}
