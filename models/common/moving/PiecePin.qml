import Armourer

// A small latch, button or screw across the weapon. The part that names it moves it, such as by `latches`.
Piece {
    id: pin
    required property vector3d at // a point on its axis; y is where it stands out of the weapon
    property real from            // y of its ends
    property real to
    property real radius: 0.02
    position: at
    Pin { x: pin.at.x; z: pin.at.z; radius: pin.radius; from: pin.from; to: pin.to }
}
