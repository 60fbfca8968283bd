import Armourer

// A bolt whose rear end drops in front of a shoulder of the receiver, and so locks. The carrier lifts
// it out and then takes it along. Without the carrier the bolt slides off to the front. The scene
// must call the two `bolt` and `carrier`, and give their shapes.
BoltInCarrier {
    id: tilting; material: "steel"
    property real face: -0.50            // the x coordinate of its face when closed
    property real free: 0.09             // the share of the carrier's way by which the bolt has been lifted out
    property real drops: 3               // degrees by which its rear drops
    property real unlocked: face + 0.015 // the x coordinate of its origin when it is unlocked
    required property real off           // the x coordinate of its origin when it has left the carrier
    property int letGo: Stretch.Nearer   // where it goes when it is let go half off
    led: [0,0, free,1]; lockedAngle: Qt.vector3d(0, drops, 0); turns: [free / 3,1, free,0]
    allAngles: "0,270,0"; mass: 0.15; soundFallDown: "fallSteelLight"
    fittedAt: Qt.vector3d(face + 0.02, 0, 0)
    Stretch { name: "Unlocked"; to: Qt.vector3d(tilting.unlocked, 0, 0) }
    Stretch { to: Qt.vector3d(tilting.off, 0, 0); letGo: tilting.letGo }
    lockedWhen: !bolt.Off && !carrier.Off; fitsWhen: carrier.Off
}
