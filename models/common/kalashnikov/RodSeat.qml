import Armourer

// The parts that hold a cleaning rod under the barrel: a spring-loaded stop for its rear end, and a catch at its head.
// The scene must have a `cleaningRod`.
Piece {
    id: seat
    property real head: -2.06 // the x coordinate of the catch
    property alias latch: rodCatch
    DrivenRod { by: !cleaningRod.Off && !cleaningRod.out; led: [0.3,0, 1,1]; at: "-0.47,0,-0.072"; slidesBy: "-0.02,0,0"; from: -0.5; to: -0.47; radius: 0.018 }
    Piece {
        id: rodCatch
        position: Qt.vector3d(seat.head, 0, -0.072); slidesTo: Qt.vector3d(seat.head, -0.013, -0.072)
        Block { material: "steel"; width: 0.05; corners: [seat.head - 0.005,-0.085, seat.head + 0.01,-0.06] }
    }
}
