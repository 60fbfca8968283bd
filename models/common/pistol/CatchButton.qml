import Armourer

// A magazine catch across the grip, with a button on the left behind the trigger guard.
MagazineCatch {
    id: button
    required property point at
    required property real out // distance of its outer end from the weapon's middle
    property real r: 0.040
    dropsBy: 0.25
    position: Qt.vector3d(at.x, 0.1, at.y); slidesTo: Qt.vector3d(at.x, 0.075, at.y)
    Pin { x: button.at.x; z: button.at.y; profile: [0.02 - button.out,0, 0.02 - button.out,0.026, 0.06,0.026, 0.06,button.r, button.out - 0.012,button.r,
            button.out - 0.008,button.r - 0.005, button.out - 0.008,0] }
    Pin { checkered: true; x: button.at.x; z: button.at.y; bevel: 0.003; radius: button.r - 0.008; from: 0.06; to: button.out }
}
