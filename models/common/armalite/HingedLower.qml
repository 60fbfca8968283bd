import QtQuick
import Armourer

// A lower receiver that hangs on the upper one by two push pins. With the rear pin out it swings open on the front one; with
// that out too it slides off. The carrier reaches into both, unless it is home or out.
SlidingPart {
    id: lower
    required property vector3d hinge // its front pin
    required property real opens     // degrees
    property ReceiverPin frontPin    // the ones called so, if no others
    property ReceiverPin rearPin
    covers: true; seat: 0.2; stopsAt: 0.24 // there it meets the carrier
    home: hinge; fromAngle: "0,90,0"; toAngle: Qt.vector3d(0, 90 + opens, 0)
    Stretch { name: "Hinged"; turnsTo: Qt.vector3d(0, 90 + lower.opens, 0); letGo: Stretch.Open; time: 0.8 }
    Stretch { to: lower.hinge.plus(Qt.vector3d(-0.12, 0, -0.22)); when: frontPin.Out }
    leavesWhen: rearPin.Out && (carrier.Closed || carrier.Off)
    closesWhen: carrier.Off || carrier.back < 0.06
    soundUnlock: "soundOpen"; soundHome: "soundClose"; soundFallDown: "fallSteel"
}
