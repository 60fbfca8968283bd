import Armourer

// A recoil spring with its guide rod under the barrel. The front of the slide compresses it with
// its `springSeat`. Off the frame it swings out of the slide, and its spring pushes it clear. The
// scene must have a `slide` with that seat, and a `barrel`.
LeftBehindPart {
    id: guide
    required property real front      // the x coordinate of the rod's front end
    property real head: -0.28         // the x coordinate of the rod's rear end
    property string rod: "steel"
    property alias ajar: swung.letGo // what it does when it is let go more than half swung out
    property int turns: 25
    property real wire: 0.011
    mass: 0.03
    fittedAt: Qt.vector3d(head - 0.02, 0, -0.145)
    Stretch { id: swung; name: "Swung"; to: Qt.vector3d(head, 0, -0.20); turnsTo: "0,5,0"; fingerWay: "0,0,-0.05"; letGo: Stretch.Home }
    Stretch { to: Qt.vector3d(head + 0.28, 0, -0.45); turnsTo: "0,5,0"; fingerWay: "0,0,-0.3"; letGo: Stretch.Onward }
    leavesWhen: slide.Off; fitsWhen: slide.Off && barrel.On; pushedHomeWhen: guide.Swung && guide.out < 0.5
    sounds: "latchLight"
    Lathe { material: rod; axis: -0.145; profile: [head,0, head,0.045, head - 0.025,0.045, head - 0.025,0.021, front + 0.015,0.021, front,0.014, front,0] }
    TouchBox { position: Qt.vector3d((front + head) / 2, 0, -0.165); size: Qt.vector3d(head - front, 0.34, 0.14) } // the slide's walls hide it
    // relaxed, it ends hardly beyond its seat, or it would stick out of the slide
    Coil { follows: springSeat; from: front - 0.07; to: head - 0.028; pressedTo: head - 0.17; axis: -0.145; radius: 0.03; wire: guide.wire
        turns: guide.turns }
}
