import QtQuick
import Armourer

// A hammer's spring in the grip, and the foot of the strut that presses it: `Driven { follows: strutSpring.foot }`, in the
// hammer. Its scene has a hammer.
Detail {
    id: spring
    required property vector3d at  // the strut's foot, on top of the coil
    required property real leans   // the coil, in degrees: 90 stands upright
    required property real pressed // as the hammer is right back
    property real length: 0.42
    property real radius: 0.032
    property real wire: 0.012
    property alias led: collar.led
    readonly property alias foot: foot
    readonly property vector3d down: Qt.vector3d(Math.cos(leans * Math.PI / 180), 0, -Math.sin(leans * Math.PI / 180))
    readonly property vector3d level: Qt.vector3d(0, 0, at.z + at.x * down.x / down.z) // with the coil's end
    Driven {
        id: collar
        by: hammer.pushed
        position: spring.level; slidesTo: spring.level.plus(spring.down.times(spring.pressed))
        Node {
            id: foot
            position: spring.at; angles: Qt.vector3d(0, spring.leans, 0)
            Lathe { material: "steel"; profile: [-0.015,0, -0.015,0.018, -0.006,spring.radius, 0.004,spring.radius, 0.004,0] }
        }
    }
    Node {
        position: spring.at; angles: Qt.vector3d(0, spring.leans, 0)
        Spring { from: 0; to: spring.length; radius: spring.radius; wire: spring.wire; turns: 15; pressedBy: collar }
        Rod { material: "steel"; from: spring.length; to: spring.length + 0.025; radius: spring.radius + 0.004 }
    }
}
