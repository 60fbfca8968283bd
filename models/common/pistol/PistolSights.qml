import QtQuick
import Armourer

// On a slide's top: a blade that rises to a steep rear face, and a notch behind it.
Extrusion {
    id: sights
    required property real front // x where the blade begins
    required property real rear  // and the notch
    required property real on    // z of the top
    property real tall: 0.045
    material: "nitrided" // matt: it must not shine into the eye
    width: 0.035; bevel: 0.0015; outline: [front,on - 0.004, front,on + 0.2 * tall, front + 0.07,on + tall, front + 0.1,on + tall, front + 0.1,on - 0.004]
    NotchedSight { material: ""; front: sights.rear; on: sights.on; tall: sights.tall }
}
