import Armourer

// A small latch, button or screw across the weapon. The part that names it moves it, such as by `latches`.
Piece {
    id: pin
    required property vector3d at // a point on its axis; y is where it stands out of the weapon
    property real from            // y of its ends
    property real to
    property real radius: 0.02
    property int flutes: 0
    property var profile: [from,0, from,radius, to,radius, to,0]
    position: at
    Pin { x: pin.at.x; z: pin.at.z; flutes: pin.flutes; bevel: 0.004; profile: pin.profile }
}
