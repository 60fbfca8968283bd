import QtQuick
import Armourer

// Where a cylinder's stop catches: a small pocket for each chamber.
StopNotch {
    id: first
    property real axis: -0.15 // radius and x are the cylinder's and their own
    property real turned: 0   // degrees from the chambers
    property int chambers: 6
    property string finish: "blued"
    component Next: StopNotch {
        required property int number
        visible: number < first.chambers; radius: first.radius; x: first.x
        angles: Qt.vector3d(number * 360 / first.chambers, 0, 0)
    }
    material: finish; position: Qt.vector3d(0, 0, axis); angles: Qt.vector3d(90 + turned, 0, 0)
    Next { number: 1 }
    Next { number: 2 }
    Next { number: 3 }
    Next { number: 4 }
    Next { number: 5 }
}
