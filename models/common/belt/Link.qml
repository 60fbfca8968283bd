import QtQuick
import Armourer

// An empty link of a belt: a pocket around the case, and the bridge to the next one.
Node {
    id: link
    required property real radius // of the case, in units
    required property real pitch  // of the belt

    component Pocket: Lathe {
        required property real around
        material: "parkerised"; bevel: 0.001
        profile: [-0.05,around + 0.005, -0.185,around + 0.005]
    }
    component Bridge: Extrusion {
        required property real around
        required property real pitch
        material: "parkerised"; bevel: 0
        width: pitch - around; middle: pitch / 2
        outline: [-0.075,-around * 0.7, -0.075,around * 0.7, -0.16,around * 0.7, -0.16,-around * 0.7]
    }
    Pocket { around: link.radius }
    Bridge { around: link.radius; pitch: link.pitch }
}
