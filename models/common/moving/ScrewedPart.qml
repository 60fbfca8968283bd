import Armourer

// A part on a thread. It unscrews itself while a finger holds it. Long parts are then
// drawn away along another stretch, which the scene adds.
SlidingPart {
    id: part
    required property vector3d unscrewedTo // its position when it comes free of the thread
    required property vector3d turns       // its turn until then, in degrees
    property real time: 0.5                // time for that, in s
    sounds: "screw"
    Stretch { name: "Unscrewing"; to: part.unscrewedTo; turnsTo: part.turns; byItself: true; time: part.time }
}
