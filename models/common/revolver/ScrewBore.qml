import QtQuick
import Armourer

// Where a PlateScrew goes in, on the plate that it holds: covered by its head while it sits.
Pin {
    required property var of
    readonly property real out: of.wall + 0.002 * of.side
    material: "engraved"; x: of.at.x; z: of.at.y; profile: [0,0, 0,0.018, out,0.018, out,0]
}
