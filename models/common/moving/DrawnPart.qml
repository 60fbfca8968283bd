import Armourer

// A part that a finger draws straight off. With `byItself`, for small parts that a finger only pushes, it comes out by itself.
SlidingPart {
    id: part
    required property vector3d drawnTo
    property alias turnsTo: way.turnsTo // its angles at the end of the way
    property alias letGo: way.letGo
    property alias byItself: way.byItself
    property alias time: way.time
    Stretch { id: way; to: part.drawnTo }
}
