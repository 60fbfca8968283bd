import Armourer

// A plunger, pin or rod along the weapon that moves as its `by` or `follows` says.
Driven {
    id: rod
    required property vector3d at // a point on its axis
    property vector3d tilt        // degrees, for a rod that does not lie along the weapon; the positions of its ends are then relative to `at`
    readonly property bool isTilted: tilt.length() > 0
    property real from            // x of its ends
    property real to
    property real radius: 0.008
    property real middle: at.y
    property bool bothSides: false
    property int flutes: 0
    property real depth: 0.004    // of the flutes
    property real bevel: 0.004
    property var profile: [from,0, from,radius, to,radius, to,0]
    material: "steel"
    position: at
    Lathe { position: rod.isTilted ? rod.at : Qt.vector3d(0, 0, 0); angles: rod.tilt; axis: rod.isTilted ? 0 : rod.at.z; middle: rod.isTilted ? 0 : rod.middle
        bothSides: rod.bothSides; flutes: rod.flutes; depth: rod.depth; bevel: rod.bevel; profile: rod.profile }
}
