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
    position: Qt.vector3d(x, 0, z)
    Pin {
        readonly property real far: lever.wall - lever.side * lever.deep
        x: lever.x; z: lever.z; bevel: 0.004; profile: [far,0, far,0.024, lever.wall + lever.side * 0.010,0.024, lever.wall + lever.side * 0.010,0.026, lever.wall + lever.side * 0.030,0.026, lever.wall + lever.side * 0.030,0]
    }
    Block { visible: false; width: 0.02; middle: lever.wall; corners: [lever.x,lever.z - 0.02, lever.end,lever.z + 0.02] } // by its middle a finger turns it
    component Arm: Loft { // it rises toward its end
        function at(above) { return [lever.x,lever.z + 0.016 * above, lever.x - lever.k * 0.03,lever.z + 0.016 * above, lever.end + lever.k * 0.03,lever.z + 0.014 * above, lever.end,lever.z + 0.013 * above] }
        oval: [0.5, 0.8]; bevel: 0.008; round: 0.02; widths: [0.018, 0.022, 0.034, 0.040]; top: at(1); bottom: at(-1)
    }
    Node { position: Qt.vector3d(0, lever.wall + lever.side * 0.012, 0); Arm {} }
    Node { visible: lever.twoSided; position: Qt.vector3d(0, -lever.wall - lever.side * 0.012, 0); Arm {} }
    TouchBox {
        readonly property real across: Math.min(lever.deep, 2 * Math.abs(lever.wall))
        position: Qt.vector3d(lever.x - lever.reach / 2, lever.wall - lever.side * across / 2, lever.z); size: Qt.vector3d(Math.abs(lever.reach) + 0.06, across + 0.05, 0.09)
    }
}
