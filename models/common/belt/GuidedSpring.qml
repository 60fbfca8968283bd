import QtQuick
import Armourer

// A machine gun's recoil spring on its rod: the coil's front end follows the carrier, which it meets at `free`.
RodSpring {
    id: spring
    required property real axis
    required property real free
    required property real pressed // how far it is driven back
    required property real rear    // the coil's other end
    property real coil: 0.021
    property real wire: 0.008
    property int turns: 42
    allAngles: "0,270,0"; springEnd: freeEnd
    soundIn: "springIn"; soundOut: "springOut"; soundFallDown: "fallSteelLight"
    Detail {
        id: freeEnd
        layer: 0; position: Qt.vector3d(spring.free, 0, spring.axis); slidesTo: Qt.vector3d(spring.pressed, 0, spring.axis)
        Lathe { material: "steel"; axis: spring.axis; profile: [spring.free,0.013, spring.free,spring.coil + 0.005, spring.free + 0.013,spring.coil + 0.005, spring.free + 0.013,0.013] }
    }
    Spring { from: spring.free + 0.013; to: spring.rear; axis: spring.axis; radius: spring.coil; wire: spring.wire; turns: spring.turns; pressedBy: freeEnd }
}
