import Armourer

// The sear below a bolt. The trigger draws it down. Its nose holds the cocking piece. The scene must have a `trigger`.
Driven {
    id: sear
    required property real pivot // x of its ends
    required property real nose
    property real top: -0.06
    by: trigger.pulled
    position: Qt.vector3d(pivot, 0, -0.12); swings: [0,5]
    Extrusion { width: 0.035; bevel: 0.004; outline: [sear.pivot,-0.13, sear.pivot,-0.110, sear.nose - 0.036,-0.104, sear.nose - 0.036,sear.top,
            sear.nose,sear.top, sear.nose,-0.13] }
}
