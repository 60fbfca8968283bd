import Armourer

// The bar by which a trigger draws the sear. The running slide presses the bar down, so that it misses the sear,
// until the trigger is let go; then a leaf spring lifts it again. The scene must have a part called `trigger`.
Piece {
    id: bar
    required property real middle // the y coordinate of the bar
    required property var outline // the outline of the bar: x,z, x,z ...
    required property var leaf    // the path of its leaf spring
    property real draws: 0.06     // how far the trigger moves it back; below 0: forward
    property string finish: "steel"
    Driven {
        by: !trigger.connected
        position: "0.03,0,-0.2"; swings: [0,2.5]
        Driven {
            by: trigger.pulled
            position: "0,0,-0.2"; slidesTo: Qt.vector3d(bar.draws, 0, -0.2)
            Extrusion { material: bar.finish; width: 0.012; middle: bar.middle; bevel: 0.003; round: 0.012; outline: bar.outline }
        }
    }
    LeafSpring { by: !trigger.connected; bends: 2.5; width: 0.008; middle: bar.middle; path: bar.leaf }
}
