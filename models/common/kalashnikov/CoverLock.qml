import Armourer

// A small lever at the rear of the receiver, on the right. Turned up, it releases the cover. The scene must have a
// `cover`.
Toggle {
    id: lock
    property real z: 0.09
    property real wall: -0.099 // the y coordinate of the surface on which it lies
    property bool staysHalfTurned: false
    lockedWhen: lock.Open && !cover.On
    position: Qt.vector3d(0.985, lock.wall + 0.01, lock.z)
    clicksAt: 0.6; apart: "Open"; passes: lock.staysHalfTurned
    Notch { name: "Closed"; at: 10 }
    Notch { name: "HalfTurned"; at: 42; exists: lock.staysHalfTurned }
    Notch { name: "Open"; at: 75 }
    soundToggle: "latchHeavy"
    Extrusion { width: 0.018; middle: lock.wall - 0.009; bevel: 0.004; round: 0.015
        outline: [1.0,lock.z - 0.018, 1.0,lock.z + 0.022, 0.93,lock.z + 0.022, 0.87,lock.z + 0.015, 0.865,lock.z - 0.005, 0.93,lock.z - 0.015] }
    TouchBox { position: Qt.vector3d(0.93, 0, lock.z); size: "0.17,0.27,0.10" } // reaches through the weapon, because the weapon may lie on this side
}
