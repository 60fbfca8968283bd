import QtQuick
import Armourer

// The bar with which a trigger draws the sear. The running slide presses it down, out of that one's reach, until the trigger
// is let go: then a leaf lifts it again. Its scene has a trigger.
Detail {
    id: bar
    required property real beside // the weapon's middle
    required property var outline // of the bar: x,z, x,z ...
    required property var leaf    // its spring's path
    property real draws: 0.06     // how far the trigger takes it back; below 0, forward
    property string metal: "steel"
    Driven {
        by: !trigger.connected
        position: "0.03,0,-0.2"; swings: [0,2.5]
        Driven {
            by: trigger.pulled
            position: "0,0,-0.2"; slidesTo: Qt.vector3d(bar.draws, 0, -0.2)
            Extrusion { material: bar.metal; width: 0.012; middle: bar.beside; bevel: 0.003; round: 0.012; outline: bar.outline }
        }
    }
    LeafSpring { by: !trigger.connected; bends: 2.5; wide: 0.008; beside: bar.beside; path: bar.leaf }
}
