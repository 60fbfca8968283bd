import Armourer

// A part that a finger draws straight off. Let go on its way it stays there, unless the scene sets `letGo`. With `byItself`, for small
// parts that a finger only pushes, it comes out by itself.
SlidingPart {
    id: part
    required property vector3d drawnTo
    property alias turnsTo: way.turnsTo // its angles at the end of the way
    property int letGo: byItself ? Stretch.Home : Stretch.Stays
    property bool byItself: false
    property real time: 0.2 // time in s for the way when it moves by itself
    Stretch { id: way; to: part.drawnTo; letGo: part.letGo; byItself: part.byItself; time: part.time }
}
