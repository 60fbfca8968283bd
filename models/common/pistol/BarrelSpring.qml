import Armourer

// A recoil spring around the barrel. The slide compresses it with its `springSeat`. The scene must have a `slide`.
DrawnPart {
    id: recoil
    required property real front   // the x coordinate of its front end when relaxed
    required property real pressed // that of the same end when fully compressed
    property real radius: 0.076
    property real wire: 0.011
    property int turns: 17
    mass: 0.01; seatRadius: 0.4
    fittedAt: "-0.50,0,0"; drawnTo: Qt.vector3d(recoil.front - 0.13, 0, 0)
    freeWhen: slide.Off
    sounds: "spring"
    Coil { follows: springSeat; followsWhen: recoil.On && !slide.Off; from: recoil.front; to: -0.23; pressedTo: recoil.pressed; radius: recoil.radius; wire: recoil.wire
        turns: recoil.turns }
}
