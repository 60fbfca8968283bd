import Armourer

// A slide stop that can be taken out of the frame. Its pin goes through the barrel's lug, which
// moves the barrel down and up. The scene shapes the lever, and has a `magazine` with its `column`, and a `feed`.
SlidingPart {
    id: stop
    default property alias leverShapes: stopLever.data
    required property vector3d at // the position of its pin
    property real head: 0.15      // how far the pin reaches to the left
    property string finish: "blued"
    property alias turnsTo: way.turnsTo
    property alias drawnByLeverWhen: stopLever.handsWhen // when this holds, a finger on the lever takes the whole slide stop
    tableAngles: "80,0,0"; mass: 0.02
    fittedAt: at
    Stretch { id: way; to: stop.at.plus(Qt.vector3d(0, 0.3, 0)); byItself: true }
    sounds: "pin"
    Pin { material: stop.finish; x: stop.at.x; z: stop.at.z; profile: [-0.128,0, -0.128,0.02, 0.10,0.022, stop.head,0.026, stop.head,0] }
    // invisible: the shape with which it lies on the table, as long as its lever
    Block { visible: false; width: 0.03; middle: 0.115; corners: [stop.at.x,stop.at.z - 0.02, stop.at.x + 0.30,stop.at.z + 0.05] }
    TouchBox { position: stop.at.plus(Qt.vector3d(-0.01, 0.10, 0)); size: "0.11,0.13,0.09" }
    BoltCatch {
        id: stopLever; material: stop.finish
        handsTo: stop; handsWhen: !stop.On
        position: stop.at; swings: [40,30]; underCarrier: 0.2
        liftedWhen: stop.On && feed.ranDry // not while it lies on the table
        // the lug that the magazine's follower lifts
        Block { width: stop.head - 0.075; middle: (stop.head + 0.035) / 2; bevel: 0.004; corners: [0.0,stop.at.z + 0.01, 0.04,stop.at.z + 0.055] }
    }
}
