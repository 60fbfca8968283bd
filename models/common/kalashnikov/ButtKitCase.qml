import Armourer

// The case with the cleaning kit, inside a ButtTrap.
SlidingPart {
    id: box
    required property ButtTrap trap
    readonly property real end: trap.lid - 0.025
    tableAt: "-2.3,-0.089,-0.95"; mass: 0.1
    fittedAt: Qt.vector3d(trap.x, 0, trap.z); seatRadius: 0.1
    Stretch { name: "PressedIn"; to: Qt.vector3d(trap.x - 0.08, 0, trap.z); byItself: true; time: 0.06 }
    // pushed out by its spring, at once, however short the click; from there a finger draws it
    Stretch { name: "PoppingOut"; to: Qt.vector3d(trap.x + 0.10, 0, trap.z); byItself: true; time: 0.01; letGo: Stretch.Off }
    Stretch { to: Qt.vector3d(box.end + 0.10, 0, box.trap.z); drag: "0.15,0,0"; letGo: Stretch.Stays }
    pushedHome: box.PoppingOut
    soundUnlock: "latchLight"; soundHome: "soundIn2"
    Lathe { axis: box.trap.z; profile: [box.trap.x,0, box.trap.x,0.05, box.end - 0.05,0.05, box.end - 0.05,0.052, box.end,0.052, box.end,0] }
    // larger than the case, because the stock around it would otherwise take the finger
    TouchBox { position: Qt.vector3d(box.end + 0.008, 0, box.trap.z); size: "0.09,0.24,0.16" }
}
