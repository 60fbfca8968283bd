import QtQuick
import Armourer

// On a slide's top: a blade in front, behind it a square notch between two ears.
Extrusion {
    required property real front // x where the blade begins
    required property real rear  // and the notch
    required property real on    // z of the top
    property real tall: 0.045
    material: "nitrided" // matt: it must not shine into the eye
    width: 0.035; bevel: 0.003; outline: [front,on, front + 0.01,on + tall, front + 0.08,on + tall, front + 0.105,on]
    Extrusion { width: 0.11; bevel: 0.003; outline: [rear,on, rear + 0.03,on + 0.5 * tall, rear + 0.12,on + 0.5 * tall, rear + 0.12,on] }
    Extrusion { width: 0.06; middle: 0.055; bothSides: true; bevel: 0.004; outline: [rear,on, rear + 0.004,on + 0.2 * tall, rear + 0.06,on + tall + 0.002, rear + 0.12,on + tall + 0.002, rear + 0.125,on] }
}
