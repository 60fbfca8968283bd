import QtQuick
import Armourer

// A bolt's handle: out to the right, and then bent down along the stock to its ball.
Node {
    id: handle
    required property real x
    required property real out        // y of the bend, to the right
    required property real length     // from there to the ball's end
    property real falls: 14           // degrees, before the bend
    property real bent: 60            // and after it
    property real thickness: 0.021
    property real ball: 0.052
    readonly property real middle: ball * 0.8 - length
    readonly property var arc: [].concat(...[25, 45, 65, 80, 95, 110, 125, 140, 153, 166, 180].map(a => [middle + ball * Math.cos(a * Math.PI / 180), ball * Math.sin(a * Math.PI / 180)]))
    Pin { angles: Qt.vector3d(handle.falls, 0, 0); x: handle.x; z: 0; bevel: 0.008; profile: [-0.04,handle.thickness + 0.006, -0.09,handle.thickness + 0.002, -handle.out,handle.thickness, -handle.out - 0.020,handle.thickness * 0.55] }
    Node {
        position: Qt.vector3d(handle.x, -handle.out, -handle.out * Math.tan(handle.falls * Math.PI / 180)); angles: Qt.vector3d(handle.bent, 0, 0)
        Pin { x: 0; z: 0; bevel: 0.01; profile: [0.012,handle.thickness * 0.6, 0,handle.thickness].concat(handle.arc) }
    }
}
