import Armourer

// A spring-loaded plunger beside a lever's axle. It clicks into the axle at both ends of the lever's travel.
Piece {
    id: plunger
    required property vector3d at  // its tip
    property alias lever: pin.by   // the position of the lever: `lever: safety.notchesTurned`
    property real tail: at.x - 0.09 // the x coordinate where its spring ends
    readonly property real back: tail < at.x ? -1 : 1
    Driven {
        id: pin
        led: [0,0, 0.1,1, 0.9,1, 1,0]
        position: plunger.at; slidesTo: plunger.at.plus(Qt.vector3d(0.014 * plunger.back, 0, 0))
        Lathe { material: "steel"; axis: plunger.at.z; middle: plunger.at.y; bevel: 0.001
            profile: [0,0, 0,0.006, 0.01,0.011, 0.03,0.011, 0.03,0].map((v, i) => i % 2 ? v : plunger.at.x + v * plunger.back) }
    }
    Spring { from: plunger.at.x + 0.03 * plunger.back; to: plunger.tail; axis: plunger.at.z; middle: plunger.at.y; radius: 0.010; wire: 0.004; turns: 6
        pressedBy: pin }
}
