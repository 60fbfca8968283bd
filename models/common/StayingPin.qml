import QtQuick
import Armourer

// A pin that a touch pushes from one side of the weapon to the other. It stays in its hole. On: out.
Slider {
    id: pin
    required property real x
    required property real z
    property real half: 0.122 // of the width that it goes through
    openApart: true; sounds: "pin"
    position: Qt.vector3d(x, 0, z); slidesTo: Qt.vector3d(x, -half, z)
    Pin { material: "anodised"; x: pin.x; z: pin.z; profile: [-pin.half - 0.012,0, -pin.half - 0.012,0.029, -pin.half,0.029, 0.004 - pin.half,0.018, pin.half,0.018, pin.half,0] }
    TouchBox { position: Qt.vector3d(pin.x, 0, pin.z); size: Qt.vector3d(0.08, 4.5 * pin.half, 0.08) } // also reached from the other side
}
