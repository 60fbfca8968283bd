import QtQuick
import Armourer

// What holds a round in its belt: two loops around the case.
Lathe {
    required property real radius // of the case, in units
    material: "parkerised"; bevel: 0.001
    profile: [-0.05,radius + 0.005, -0.185,radius + 0.005]
}
