import QtQuick
import Armourer

// A telescope's tube, turned from inside its front rim to inside its rear one: there sit the lenses.
Lathe {
    id: tube
    required property var body // as a Lathe's profile
    required property real z   // of its axis
    property real y: 0
    component Lens: Lathe {
        required property int rim // which corner of the body
        required property real inward
        readonly property real x: tube.body[rim * 2] + inward
        material: "lens"; axis: tube.z; middle: tube.y
        profile: [x,0, x,tube.body[rim * 2 + 1] + 0.004]
    }
    axis: z; middle: y; profile: body
    Lens { rim: 0; inward: 0.02 }
    Lens { rim: body.length / 2 - 1; inward: -0.015 }
}
