import QtQuick
import Armourer

// Where a LoosePin goes in, on the part whose side is seen there: covered by its head while it sits.
Pin {
    required property var of
    material: "engraved"; x: of.x; z: of.z; profile: [0,0, 0,0.02, of.half + 0.004,0.02, of.half + 0.004,0]
}
