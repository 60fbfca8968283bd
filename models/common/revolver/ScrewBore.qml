import Armourer

// The visible end of the hole for an AnyHoleScrew, on the plate that it holds. The fitted screw's head covers it.
Pin {
    required property var of
    readonly property real out: of.wall + 0.002 * of.side
    material: "engraved"; x: of.at.x; z: of.at.y; profile: [0,0, 0,0.018, out,0.018, out,0]
}
