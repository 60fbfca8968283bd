import QtQuick
import Armourer

// Round a cylinder, one for each chamber: in them its stop catches.
Node {
    id: notches
    property real axis: 0
    property real x: 0       // of their middle
    property real radius     // of the cylinder
    property int count: 6    // up to seven
    property real turned: 0  // degrees of the first from the top

    component Notch: Node {
        property int number
        visible: number < notches.count
        position: Qt.vector3d(notches.x, 0, notches.axis); angles: Qt.vector3d(notches.turned + 360 / notches.count * number, 0, 0)
        Extrusion {
            material: "engraved"; width: 0.034; bevel: 0.001; round: 0.004
            outline: [-0.022,notches.radius - 0.01, -0.022,notches.radius + 0.001, 0.022,notches.radius + 0.001, 0.022,notches.radius - 0.01]
        }
    }
    Notch { number: 0 }
    Notch { number: 1 }
    Notch { number: 2 }
    Notch { number: 3 }
    Notch { number: 4 }
    Notch { number: 5 }
    Notch { number: 6 }
}
