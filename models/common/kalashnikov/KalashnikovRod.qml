import Armourer

// The cleaning rod under a Kalashnikov's barrel, in its RodSeat.
SlidingPart {
    id: rod
    required property RodSeat under
    readonly property real head: under.head
    mass: 0.08
    fittedAt: "-0.5,0,-0.072"; seatRadius: 0.1 // the seat is for its rear end
    Stretch { to: "-1.3,0,-0.072" } // its way out of the gas block
    latches: [under.latch]
    soundIn: "rodIn"; soundOut: "rodOut"; soundFallDown: "fallSteelLight"
    Lathe { material: "blued"; axis: -0.072
        profile: [rod.head - 0.08,0, rod.head - 0.08,0.012, rod.head - 0.04,0.014, rod.head - 0.035,0.009, rod.head - 0.01,0.009, rod.head - 0.005,0.013,
            -0.50,0.013, -0.50,0] }
    TouchBox { position: Qt.vector3d(rod.head + 0.1, 0, -0.072); size: "0.24,0.07,0.07" } // its head sits inside the front sight's foot
}
