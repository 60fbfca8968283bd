import QtQuick
import Armourer

// What sits on a thread: held, it turns itself off that. Longer ones are then drawn away, on a stretch of their own.
SlidingPart {
    id: part
    required property vector3d unscrewedTo // where its thread lets it go
    required property vector3d turns       // in degrees, until then
    property real time: 0.5                // s
    sounds: "screw"
    Stretch { name: "Unscrewing"; to: part.unscrewedTo; turnsTo: part.turns; byItself: true; time: part.time }
}
