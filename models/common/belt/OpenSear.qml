import QtQuick
import Armourer

// The sear of an open bolt, which the trigger draws down. What it holds runs over it, and it springs up behind. A carrier
// that is not called `slide` is named in `riddenBy`.
Driven {
    id: sear
    required property vector3d pivot
    required property var ridden // share of the carrier's way, how far it is pressed down, share ...
    property alias riddenBy: nose.by
    property alias outline: shape.outline
    by: trigger.pulled
    position: pivot; swings: [30,22]; angles: "0,30,0"
    Driven {
        id: nose
        by: slide.back; led: sear.ridden; when: trigger.pulled < 0.3
        position: sear.pivot; swings: [0,-6]
        Extrusion { id: shape; material: "steel"; width: 0.075; bevel: 0.004 }
    }
}
