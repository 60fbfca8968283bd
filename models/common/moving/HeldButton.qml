import Armourer

// A round button in the weapon's side that is pressed in while `by` holds.
Driven {
    id: button
    required property real x
    required property real z
    required property real from // y of its ends
    required property real to
    property real radius: 0.02
    position: Qt.vector3d(x, 0, z); slidesTo: Qt.vector3d(x, from + to > 0 ? -0.014 : 0.014, z)
    Pin { x: button.x; z: button.z; radius: button.radius; from: button.from; to: button.to }
}
