import QtQuick
import Armourer

// The bar with which a trigger draws the sear. The running slide presses it down, out of that one's reach, until the trigger
// is let go: then a leaf lifts it again. Its scene has a trigger.
Detail {
    id: bar
    required property real beside // the weapon's middle
    required property var outline // of the bar: x,z, x,z ...
    required property var leaf    // its spring's path
    property string metal: "steel"
    Driven {
        by: !trigger.connected
        position: "0.03,0,-0.2"; swings: [0,2.5]
        Driven {
            by: trigger.pulled
            position: "0,0,-0.2"; slidesTo: "0.06,0,-0.2"
            Extrusion { material: bar.metal; width: 0.012; middle: bar.beside; bevel: 0.003; round: 0.012; outline: bar.outline }
        }
    }
    Driven {
        by: !trigger.connected
        position: Qt.vector3d(bar.leaf[0], 0, bar.leaf[1]); swings: [0,2.5]
        Strip { material: "spring"; position: Qt.vector3d(0, bar.beside, 0); width: 0.008; thickness: 0.006; round: 0.03; path: bar.leaf }
    }
}
