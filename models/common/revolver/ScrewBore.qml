import Armourer

// The hole for an AnyHoleScrew in the plate that it holds. The fitted screw's head covers it.
Pin {
    required property var of
    readonly property real out: of.wall + 0.002 * of.side
    readonly property real inside: out - 0.020 * of.side
    material: "engraved"; x: of.at.x; z: of.at.y; profile: [inside,0, inside,0.018, out,0.018, out,0]
}
