import Armourer

// A machine gun's recoil spring on its rod. The front end of the coil follows the carrier from the point `free` on.
SlidingPart {
    id: spring
    required property real axis
    required property real free
    required property real pressedTo // the x coordinate to which the carrier compresses it
    required property real rear    // the x coordinate of the coil's other end
    property real coil: 0.021
    property real wire: 0.008
    property int turns: 42
    property alias follows: freeEnd.follows // the point in the carrier that presses it
    allAngles: "0,270,0"
    soundIn: "springIn"; soundOut: "springOut"; soundFallDown: "fallSteelLight"
    Driven {
        id: freeEnd
        position: Qt.vector3d(spring.free, 0, spring.axis); slidesTo: Qt.vector3d(spring.pressedTo, 0, spring.axis)
        Lathe { material: "steel"; axis: spring.axis
            profile: [spring.free,0.013, spring.free,spring.coil + 0.005, spring.free + 0.013,spring.coil + 0.005, spring.free + 0.013,0.013] }
    }
    Spring { from: spring.free + 0.013; to: spring.rear; axis: spring.axis; radius: spring.coil; wire: spring.wire; turns: spring.turns; pressedBy: freeEnd }
}
