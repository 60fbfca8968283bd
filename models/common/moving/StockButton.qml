import Armourer

// The button that holds a folding stock. It is pressed in while `by` holds.
Driven {
    id: button
    required property real x
    required property real z
    property real y: 0.10 // the y coordinate of its top
    position: Qt.vector3d(x, y, z); slidesTo: Qt.vector3d(x, y - 0.015, z)
    Pin { x: button.x; z: button.z; profile: [button.y - 0.038,0, button.y - 0.038,0.026, button.y - 0.003,0.026, button.y,0.02, button.y,0] }
}
