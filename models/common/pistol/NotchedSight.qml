import Armourer

// A rear sight in a dovetail across the top of a slide: a square notch between two ears with flat tops.
Extrusion {
    required property real front // the x coordinate of its front end
    required property real on    // the z coordinate of the slide's top
    property real tall: 0.045
    property real length: 0.12
    readonly property real rear: front + length
    material: "nitrided" // matt, so that it does not reflect light into the eye
    width: 0.11; bevel: 0.0015; outline: [front,on, front,on + 0.3 * tall, front + 0.022,on + 0.5 * tall, rear - 0.002,on + 0.5 * tall, rear - 0.002,on]
    Extrusion { width: 0.058; middle: 0.048; bothSides: true; bevel: 0.0015
        outline: [front,on - 0.004, front,on + 0.3 * tall, front + 0.52 * length,on + tall, rear,on + tall, rear,on - 0.004] }
}
