import Armourer

// The visible end of the hole for a LoosePin or an AnyHolePin. The fitted pin's head covers it.
Pin {
    required property var of
    readonly property real out: of.half + (of.half < 0 ? -0.004 : 0.004)
    material: "engraved"; x: of.x; z: of.z; profile: [0,0, 0,of.r + 0.002, out,of.r + 0.002, out,0]
}
