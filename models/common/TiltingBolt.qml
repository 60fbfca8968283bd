import QtQuick
import Armourer

// A bolt whose rear drops before a shoulder of the receiver: the carrier lifts it out, and then takes it along. Without that it
// slides off to the front. Its scene calls the two bolt and carrier, and draws what they are like.
CarrierBolt {
    id: tilting; material: "steel"
    property real face: -0.50            // x of it, closed
    property real free: 0.09             // share of the carrier's way by which it is lifted out
    property real drops: 3               // degrees
    property real unlocked: face + 0.015 // x of its origin, when it is
    required property real off           // and when it has left the carrier
    property int letGo: Stretch.Stays
    led: [0,0, free,1]; lockedAngle: Qt.vector3d(0, drops, 0); turns: [free / 3,1, free,0]
    allAngles: "0,270,0"; mass: 0.15; soundFallDown: "fallSteelLight"
    home: Qt.vector3d(face + 0.02, 0, 0)
    Stretch { name: "Unlocked"; to: Qt.vector3d(tilting.unlocked, 0, 0); byItself: true; time: 0.05 }
    Stretch { to: Qt.vector3d(tilting.off, 0, 0); letGo: tilting.letGo }
    locked: !bolt.Off && !carrier.Off; fitsWhen: carrier.Off
    Node { id: boltFace; position: Qt.vector3d(tilting.face, 0, 0) }
}
