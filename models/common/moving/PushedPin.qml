import Armourer

// A pin through a rifle. A finger pushes it out to its stop, and in again.
SlideSwitch {
    id: pin
    required property real x
    required property real z
    property real half: 0.08 // half the width of the parts through which it goes
    property real tall: 0.07 // the height of the area that a finger can touch
    property real to: -0.10  // the y coordinate to which it comes out; below 0: on the right
    apartOpen: true; sounds: "pin"
    position: Qt.vector3d(x, 0, z); slidesTo: Qt.vector3d(x, to, z)
    Pin { material: "steel"; x: pin.x; z: pin.z; radius: 0.0195; from: 0.01 - pin.half; to: pin.half } // bright where one sees it only when it is out
    Pin { material: "nitrided"; x: pin.x; z: pin.z
        profile: [-pin.half,0, -pin.half,0.018, pin.half,0.018, pin.half,0.024, pin.half + 0.008,0.024, pin.half + 0.008,0] }
    // can be touched from both sides, in or out, without covering the selector
    TouchBox { position: Qt.vector3d(pin.x, -pin.to / 2, pin.z); size: Qt.vector3d(0.12, 2 * pin.half + 0.14, pin.tall) }
}
