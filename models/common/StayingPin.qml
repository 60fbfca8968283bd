import QtQuick
import Armourer

// A pin that a finger pushes from one side of the weapon to the other. It stays
// in its hole. Its state On means that it is out.
Slider {
    id: pin
    required property real x
    required property real z
    property real half: 0.122 // half the width of the parts through which it goes
    openApart: true; sounds: "pin"
    position: Qt.vector3d(x, 0, z); slidesTo: Qt.vector3d(x, -half, z)
    Pin { material: "anodised"; x: pin.x; z: pin.z
        profile: [-pin.half - 0.012,0, -pin.half - 0.012,0.029, -pin.half,0.029, 0.004 - pin.half,0.018, pin.half,0.018, pin.half,0] }
    // reaches to both sides, so that the pin can be touched from either
    TouchBox { position: Qt.vector3d(pin.x, 0, pin.z); size: Qt.vector3d(0.08, 4.5 * pin.half, 0.08) }
}
