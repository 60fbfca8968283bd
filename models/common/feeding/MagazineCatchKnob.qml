import Armourer

// A magazine catch that is pressed in from the side.
MagazineCatch {
    id: knob
    required property vector3d at
    property real from              // y of its ends
    property real to
    property real radius: 0.022
    property bool checkered: false
    property int flutes: 0
    property real depth: 0.004      // of the flutes
    property real bevel: 0.004
    property var profile: [from,0, from,radius, to,radius, to,0]
    position: at
    Pin { x: knob.at.x; z: knob.at.z; checkered: knob.checkered; flutes: knob.flutes; depth: knob.depth; bevel: knob.bevel; profile: knob.profile }
}
