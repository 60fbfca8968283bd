import Armourer

// The handle of a bolt: it goes out to the right, and then bends down along the stock to its ball.
Node {
    id: handle
    required property real x
    required property real out        // distance of the bend from the middle, to the right
    required property real length     // length from the bend to the end of the ball
    property real falls: 14           // degrees by which it points down before the bend
    property real bent: 60            // degrees by which it points down after the bend
    property real thickness: 0.021
    property real ball: 0.052
    readonly property real middle: ball * 0.8 - length
    readonly property var arc: [].concat(...[32, 45, 55, 65, 80, 95, 110, 125, 140, 153, 166,
            180].map(a => [middle + ball * Math.cos(a * Math.PI / 180), ball * Math.sin(a * Math.PI / 180)]))
    readonly property var elbow: [0, 30, 50, 70, 90].map(a => [Math.cos(a * Math.PI / 180), Math.sin(a * Math.PI / 180)].map(w => w * thickness))
    Pin { angles: Qt.vector3d(handle.falls, 0, 0); x: handle.x; z: 0; bevel: 0.002
        profile: [-0.03,handle.thickness + 0.012, -0.055,handle.thickness + 0.009,
            -0.085,handle.thickness + 0.003].concat(...[...handle.elbow].reverse().map(p => [-handle.out - p[0], p[1]])) }
    Node {
        position: Qt.vector3d(handle.x, -handle.out, -handle.out * Math.tan(handle.falls * Math.PI / 180)); angles: Qt.vector3d(handle.bent, 0, 0)
        Pin { // thinnest just above the ball
            x: 0; z: 0; bevel: 0.002
            profile: [].concat(...handle.elbow, [handle.middle * 0.35,handle.thickness * 0.95, handle.middle + handle.ball * 1.35,handle.thickness * 0.80,
                    handle.middle + handle.ball * 1.08,handle.thickness * 0.90], handle.arc)
        }
    }
}
