import Armourer

// The visible end of the hole for a LoosePin or an AnyHolePin. The fitted pin's head covers it.
Pin {
    required property var of
    property real wall: of.half // the y coordinate of the side in which it is
    readonly property real out: wall + (wall < 0 ? -0.004 : 0.004)
    material: "engraved"; x: of.x; z: of.z; profile: [0,0, 0,of.r + 0.002, out,of.r + 0.002, out,0]
}
