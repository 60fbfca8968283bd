import QtQuick
import Armourer

// A magazine's catch across the grip, with a button on the left behind the trigger guard.
MagazineCatch {
    id: button
    required property point at
    required property real out // how far it stands out, from the weapon's middle
    property real r: 0.040
    position: Qt.vector3d(at.x, 0.1, at.y); slidesTo: Qt.vector3d(at.x, 0.075, at.y)
    Pin { flutes: 18; depth: 0.003; x: button.at.x; z: button.at.y; profile: [0.02 - button.out,0, 0.02 - button.out,0.026, 0.06,0.026, 0.06,button.r, button.out - 0.006,button.r, button.out,button.r - 0.006, button.out,0] }
    Marking { material: "engraved"; line: [button.at.x - 0.024,button.at.y - 0.018, button.at.x + 0.024,button.at.y - 0.018]; thickness: 0.005; y: button.out + 0.0005; count: 4; step: "0,0,0.012" }
}
