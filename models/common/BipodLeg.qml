import QtQuick
import Armourer

// A bipod's leg under the hinge that folds both. Lying on the table, the gun spreads only the one that is up, and leans it a
// little, so that one sees them both. Tubes with a foot, unless the scene draws another.
Driven {
    id: leg
    required property vector3d hinge // y below 0: the right leg, which is up as the round begins, and so drawn spread
    property real joint: foot        // so far below the hinge a thinner tube comes out of it,
    property real foot: 0            // and there it stands
    property real spreads: hinge.y < 0 ? -34 : 34 // degrees
    property real leans: hinge.y < 0 ? 7 : -16 // in perspective, both stand alike
    readonly property vector3d stands: hinge.y < 0 ? Qt.vector3d(360 + spreads, 360 + leans, 0) : Qt.vector3d(0, 0, 0)
    position: hinge; fromAngle: "0,170,0"; toAngle: Qt.vector3d((360 + spreads) % 360, 170 + leans, 0)
    Node {
        visible: leg.foot > 0; position: leg.hinge; angles: leg.stands
        Lathe { angles: "0,90,0"; profile: [-0.03,0, -0.03,0.030, leg.joint - 0.03,0.030, leg.joint,0.027, leg.joint,0.022, leg.foot - 0.01,0.022] }
        Extrusion { width: 0.08; bevel: 0.012; round: 0.02; outline: [-0.055,0.02 - leg.foot, 0.055,0.02 - leg.foot, 0.095,-0.03 - leg.foot, -0.055,-0.03 - leg.foot] }
    }
}
