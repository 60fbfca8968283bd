import QtQuick
import Armourer

// Where a cylinder's stop catches: a small pocket for each chamber, into which it slides over a shallow lead.
Node {
    id: notches
    property real axis: -0.15
    required property real radius        // of the cylinder
    required property real x             // of their middle
    property real turned: 0              // degrees from the chambers
    property int chambers: 6
    property real way: 1                 // from which side the stop comes: -1 for the other
    property string finish: "blued"
    component Notch: Pressed {
        required property int chamber
        readonly property real x: notches.x
        readonly property real up: notches.way
        visible: chamber < notches.chambers; material: notches.finish
        position: Qt.vector3d(0, 0, notches.axis); angles: Qt.vector3d(90 + notches.turned + chamber * 360 / notches.chambers, 0, 0)
        y: notches.radius + 0.0012; out: -0.020; soft: 0.007; round: 0.008
        outline: [x - 0.019,-0.015 * up, x + 0.019,-0.015 * up, x + 0.015,0.015 * up, x - 0.015,0.015 * up]
        Pressed {
            material: notches.finish; angles: Qt.vector3d(-7.5 * notches.way, 0, 0)
            y: notches.radius + 0.0009; out: -0.0008; soft: 0.014; round: 0.014
            outline: [x - 0.013,-0.020 * up, x + 0.013,-0.020 * up, x + 0.017,0.022 * up, x - 0.017,0.022 * up]
        }
    }
    Notch { chamber: 0 }
    Notch { chamber: 1 }
    Notch { chamber: 2 }
    Notch { chamber: 3 }
    Notch { chamber: 4 }
    Notch { chamber: 5 }
}
