import QtQuick
import Armourer

// The extractor on top of a plain bolt: its claw snaps over the rim of the round that is fed. The scene calls it extractor.
Detail {
    required property vector3d pivot // its rear end
    required property real face      // x of the bolt's
    readonly property real k: 1 / mmPerUnit
    position: pivot; swings: [270,274] // in a slide that is turned by 90 degrees; in others [0,4]
    Extrusion { width: 6 * k; bevel: 0.6 * k; outline: [face - 2 * k,pivot.z - k, face - 2 * k,pivot.z + 3.5 * k, pivot.x,pivot.z + 4.5 * k, pivot.x,pivot.z + 2 * k] }
}
