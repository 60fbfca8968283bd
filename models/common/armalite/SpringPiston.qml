import Armourer

// A long piston with the recoil spring around its rod. A HandleThroughRod joins the rod to the carrier. The scene must
// have a `carrier` and a `handle`.
SlidingPart {
    id: piston
    required property real z
    property real head: -1.25      // the x coordinate of the shoulder that presses the spring
    property alias pushed: hand.by // how far a finger pushes it back
    property alias strikes: lone.by // moves the piston without the carrier, as a shot does when they are not joined
    mass: 0.12
    soundFallDown: "fallSteelLight"
    Driven { // moves with the carrier while the handle joins them
        id: pistonRod
        follows: rodSeat; followsWhen: handle.On && carrier.On && piston.On
        position: Qt.vector3d(0.05, 0, piston.z); slidesTo: Qt.vector3d(0.525, 0, piston.z)
        Driven {
            id: hand; by: false
            position: Qt.vector3d(-1.0, 0, piston.z); slidesTo: Qt.vector3d(-0.525, 0, piston.z)
            Driven {
                id: lone; material: "steel"
                position: Qt.vector3d(-1.0, 0, piston.z); slidesTo: Qt.vector3d(-0.7, 0, piston.z)
                Lathe { axis: piston.z; profile: [0.11,0, 0.11,0.016, 0.03,0.016, 0.02,0.011, piston.head,0.011, piston.head - 0.01,0.022, piston.head - 0.18,0.022,
                        piston.head - 0.18,0] }
                Lathe { axis: piston.z; profile: [piston.head - 0.14,0.021, piston.head - 0.14,0.0235, piston.head - 0.148,0.0235, piston.head - 0.148,0.021]
                    count: 3; step: "-0.014,0,0" }
                Node { id: pistonHead; position: Qt.vector3d(piston.head, 0, piston.z) }
            }
        }
    }
    Coil { follows: pistonHead; followsWhen: piston.On; from: piston.head; to: -0.13; pressedTo: piston.head + 0.50; axis: piston.z; radius: 0.0185; wire: 0.006
        turns: 52 }
    Lathe { material: "steel"; axis: piston.z; profile: [-0.13,0.012, -0.13,0.022, -0.12,0.022, -0.12,0.012] }
    Rod { visible: false; axis: piston.z; from: piston.head - 0.18; to: -0.13; radius: 0.022 } // invisible; the shape with which it lies on the table
}
