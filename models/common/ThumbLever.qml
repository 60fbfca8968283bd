import QtQuick
import Armourer

// A safety or selector that a thumb turns: a lever on an axle through the weapon, its end bent out and rounded for the finger.
Toggle {
    id: lever
    required property real x
    required property real z
    required property real wall    // y of the side on which it lies; below 0 the right one
    property real reach: 0.12      // from its axle to its end, forward; below 0 to the rear
    property bool twoSided: false
    property real deep: 2 * Math.abs(wall) + (twoSided ? 0.014 : 0.004) // as far as its axle reaches in
    readonly property int side: wall < 0 ? -1 : 1
    readonly property real end: x - reach
    readonly property real k: reach < 0 ? -1 : 1
    position: Qt.vector3d(x, 0, z); soundToggle: "soundToggle"
    Pin {
        readonly property real far: lever.wall - lever.side * lever.deep
        x: lever.x; z: lever.z; bevel: 0.005; profile: [far,0, far,0.024, lever.wall + lever.side * 0.014,0.024, lever.wall + lever.side * 0.014,0]
    }
    Extrusion {
        width: 0.014; middle: lever.wall + lever.side * 0.009; bothSides: lever.twoSided; bevel: 0.005; round: 0.014
        outline: [lever.x + lever.k * 0.026,lever.z - 0.018, lever.x + lever.k * 0.026,lever.z + 0.018, lever.x - lever.k * 0.02,lever.z + 0.024, lever.end,lever.z + 0.013, lever.end,lever.z - 0.013, lever.x - lever.k * 0.02,lever.z - 0.024]
    }
    Extrusion {
        width: 0.022; middle: lever.wall + lever.side * 0.020; bothSides: lever.twoSided; bevel: 0.007; round: 0.012
        outline: [lever.end,lever.z - 0.015, lever.end,lever.z + 0.015, lever.end + lever.k * 0.034,lever.z + 0.016, lever.end + lever.k * 0.034,lever.z - 0.016]
    }
    TouchBox {
        readonly property real across: Math.min(lever.deep, 2 * Math.abs(lever.wall))
        position: Qt.vector3d(lever.x - lever.reach / 2, lever.wall - lever.side * across / 2, lever.z); size: Qt.vector3d(Math.abs(lever.reach) + 0.06, across + 0.05, 0.09)
    }
}
