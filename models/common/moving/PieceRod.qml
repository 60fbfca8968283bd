import Armourer

// A small plunger, pin or tube along the weapon. The part that names it moves it, such as by `latches`.
Piece {
    id: rod
    required property vector3d at // a point on its axis
    property real from            // x of its ends
    property real to
    property real radius: 0.008
    property real bevel: 0.004
    property var profile: [from,0, from,radius, to,radius, to,0]
    position: at
    Lathe { axis: rod.at.z; middle: rod.at.y; bevel: rod.bevel; profile: rod.profile }
}
