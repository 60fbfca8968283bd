import Armourer

// A button, pin, disc or ratchet across the weapon that moves as its `by` or `follows` says.
Driven {
    id: pin
    required property vector3d at // the point about which it turns, or from which it slides; usually on its axis
    property real x: at.x
    property real z: at.z
    property real from            // y of its ends
    property real to
    property real radius: 0.02
    property int flutes: 0
    property real depth: 0.004    // of the flutes
    property real bevel: 0.004
    property var profile: [from,0, from,radius, to,radius, to,0]
    material: "steel"
    position: at
    Pin { x: pin.x; z: pin.z; flutes: pin.flutes; depth: pin.depth; bevel: pin.bevel; profile: pin.profile }
}
