import Armourer

// The sear of an open bolt, which the trigger draws down. The carrier runs over it, and it springs up behind the
// carrier. The scene must have a `trigger`; if the carrier is not called `slide`, it must set `riddenBy`.
Driven {
    id: sear
    required property vector3d pivot
    required property var ridden // how far the carrier presses it down: fraction of the carrier's way, fraction, fraction, fraction ...
    property alias riddenBy: nose.by
    property alias outline: shape.outline
    by: trigger.pulled
    position: pivot; swings: [30,22]
    Driven {
        id: nose
        by: slide.back; led: sear.ridden; when: trigger.pulled < 0.3
        position: sear.pivot; swings: [0,-6]
        Extrusion { id: shape; material: "steel"; width: 0.075; bevel: 0.004 }
    }
}
