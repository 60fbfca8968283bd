import Armourer

// A bent wire, strap or leaf of the lockwork that moves as its `by` or `follows` says. For a spring that only bends use LeafSpring.
Driven {
    id: strip
    required property vector3d at // the point about which it turns, or from which it slides
    required property var path    // its shape from the side: x,z, x,z ...
    property real width: 0.04
    property real thickness: 0.01
    property real middle: at.y
    property bool bothSides: false
    property real round: 0.02
    material: "spring"
    position: at
    Strip { width: strip.width; middle: strip.middle; bothSides: strip.bothSides; thickness: strip.thickness; round: strip.round; path: strip.path }
}
