import Armourer

// The visible end of the hole for a LoosePin. The fitted pin's head covers it.
Pin {
    required property var of
    material: "engraved"; x: of.x; z: of.z; profile: [0,0, 0,0.02, of.half + 0.004,0.02, of.half + 0.004,0]
}
