import Armourer

// The notches in which a cylinder's stop catches: one for each chamber.
StopNotch {
    id: first
    property real axis: -0.15 // the z coordinate of the cylinder's axis; `radius` is that of the cylinder, `x` the position of the notches
    property real turned: 0   // degrees between chambers and notches
    property int chambers: 6
    component Next: StopNotch {
        required property int number
        visible: number < first.chambers; radius: first.radius; x: first.x
        angles: Qt.vector3d(number * 360 / first.chambers, 0, 0)
    }
    material: "engraved"; position: Qt.vector3d(0, 0, axis); angles: Qt.vector3d(90 + turned, 0, 0)
    Next { number: 1 }
    Next { number: 2 }
    Next { number: 3 }
    Next { number: 4 }
    Next { number: 5 }
}
