import Armourer

// The blade beside the magazine that throws the case out, at 100 mm to a unit. It stands in the frame, and runs in a groove of the slide.
Extrusion {
    required property vector2d tip // x,z of its upper front corner
    property real foot: -0.20
    material: "blued"; width: 0.014; middle: 0.055; bevel: 0.002
    outline: [tip.x + 0.018,foot, tip.x + 0.018,-0.080, tip.x,tip.y - 0.010, tip.x,tip.y, tip.x + 0.022,tip.y, tip.x + 0.050,-0.085, tip.x + 0.054,foot]
}
