import QtQuick
import Armourer

// The case with the cleaning kit, inside a ButtTrap.
PoppingCase {
    id: box
    required property ButtTrap trap
    readonly property real end: trap.lid - 0.025
    home: Qt.vector3d(trap.x, 0, trap.z)
    Lathe { axis: box.trap.z; profile: [box.trap.x,0, box.trap.x,0.05, box.end - 0.05,0.05, box.end - 0.05,0.052, box.end,0.052, box.end,0] }
    // larger than the case, because the stock around it would otherwise take the finger
    TouchBox { position: Qt.vector3d(box.end + 0.008, 0, box.trap.z); size: "0.09,0.24,0.16" }
}
