import Armourer

// A leg of a bipod whose legs fold together on one hinge. When the gun lies on the table, only the leg that is up is spread,
// and it leans a little, so that both legs can be seen. By default a leg is a tube with a foot; scenes can give another.
Driven {
    id: leg
    required property vector3d hinge // y below 0: the right leg, which is up when the game begins, so it stands spread in the plan
    property real joint: foot        // distance from the hinge to where a thinner tube comes out of the leg
    property real foot: 0            // distance from the hinge to the foot; 0: the scene shapes the leg
    property real spreads: hinge.y < 0 ? -34 : 34 // degrees
    property real leans: hinge.y < 0 ? 7 : -16 // degrees; in perspective both legs then seem to lean alike
    readonly property vector3d stands: hinge.y < 0 ? Qt.vector3d(360 + spreads, 360 + leans, 0) : Qt.vector3d(0, 0, 0)
    position: hinge; homeAngles: "0,170,0"; endAngles: Qt.vector3d((360 + spreads) % 360, 170 + leans, 0)
    Node {
        visible: leg.foot > 0; position: leg.hinge; angles: leg.stands
        Lathe { angles: "0,90,0"; profile: [-0.03,0, -0.03,0.030, leg.joint - 0.03,0.030, leg.joint,0.027, leg.joint,0.022, leg.foot - 0.01,0.022] }
        Extrusion { width: 0.08; bevel: 0.012; round: 0.02
            outline: [-0.055,0.02 - leg.foot, 0.055,0.02 - leg.foot, 0.095,-0.03 - leg.foot, -0.055,-0.03 - leg.foot] }
        // what is carried past behind it can be seen
        Passage { position: Qt.vector3d(0, 0, -leg.foot / 2); size: Qt.vector3d(0.3, 1, leg.foot) }
    }
}
