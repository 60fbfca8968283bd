import Armourer

// A Kalashnikov's return spring on its guide rod. The scene must have a `carrier` and a `cover`.
SlidingPart {
    id: spring
    required property Node pusher // the point on the carrier that pushes it
    property real front: 0    // x of the coil's front end while the bolt is closed
    property real rear: 0.975 // that of its rear end
    property real axis: 0.135
    property real travel: 0.67  // how far the bolt presses it
    property int letGo: Stretch.Onward // where it goes when it is let go half out
    property alias ajar: tilting.letGo // where it goes when it is let go half tilted
    property alias shutBy: coverShuts.by // how far the cover is shut on the first stretch of its way
    property vector3d pressedBy: "-0.005,0,0.03" // the finger's way that presses its rear end out of the groove
    readonly property real tip: rear + 0.135 - travel // x of the rear end of the rod's moving half
    allAngles: "0,90,0"; mass: 0.05
    fittedAt: Qt.vector3d(front - 0.05, 0, axis)
    Stretch { name: "Pressed"; to: Qt.vector3d(spring.front - 0.10, 0, spring.axis); fingerWay: spring.pressedBy; time: 0.05; letGo: Stretch.Home } // its rear end leaves the groove
    Stretch { id: tilting; name: "Tilting"; turnsTo: "0,85,0"; fingerWay: "0,0,0.045"; time: 0.05; letGo: Stretch.Home }
    Stretch { name: "Sliding"; to: Qt.vector3d(spring.front + 0.33, 0, spring.axis + 0.04); letGo: spring.letGo; time: 0.1 }
    leavesWhen: !cover.On && !carrier.FarBack; fitsWhen: !cover.On && (carrier.Closed || carrier.Midway)
    // the cover presses its rear end in: under a hand further, and furthest as it shuts
    pressed: (cover.On && 0.17) || (cover.On && cover.held && 0.33) || coverShuts.moved
    Driven { id: coverShuts; by: cover.Tilting && !cover.out; led: [0.8,0, 1,0.6] }
    soundIn: "springIn"; soundOut: "springOut"
    Rod { material: "steel"; axis: spring.axis; from: spring.tip - 0.02; to: spring.rear + 0.005; radius: 0.017 }
    Spring { from: spring.front + 0.02; to: spring.rear; axis: spring.axis; radius: 0.025; wire: 0.009; turns: 30; pressedBy: guideRod }
    GuideRod { id: guideRod; spring: spring; follows: spring.pusher; at: Qt.vector3d(spring.front, 0, spring.axis); slidesBy: Qt.vector3d(spring.travel, 0, 0)
        profile: [spring.front,0, spring.front,0.028, spring.front + 0.02,0.028, spring.front + 0.02,0.010, spring.tip,0.010, spring.tip,0] }
    Block { width: 0.08; bevel: 0.008; round: 0.01; corners: [spring.rear,spring.axis - 0.065, spring.rear + 0.065,spring.axis + 0.055] }
    Block { width: 0.05; bevel: 0.01; round: 0.01; corners: [spring.rear + 0.055,spring.axis - 0.005, spring.rear + 0.13,spring.axis + 0.04] }
}
