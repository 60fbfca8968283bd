import Armourer

// A lower receiver that two push pins hold on the upper one. When the rear pin is out, it swings open on the front pin;
// when both are out, it slides off. The carrier must be closed or out, because otherwise it reaches into both
// receivers. The scene must have a `carrier`.
SlidingPart {
    id: lower
    required property vector3d hinge // the position of its front pin
    required property real opens     // how far it opens, in degrees
    property SlideSwitch frontPin    // the pins; default: the scene's parts of these names
    property SlideSwitch rearPin
    readonly property alias slidesOff: slidesOff
    covers: true; seatRadius: 0.2; stopsAt: 0.24 // there it meets the carrier
    fittedAt: hinge; homeAngles: "0,90,0"; handAngles: Qt.vector3d(0, 90 + opens, 0)
    Stretch { name: "Hinged"; turnsTo: Qt.vector3d(0, 90 + lower.opens, 0); letGo: Stretch.OuterEnd; time: 0.8 }
    Stretch { id: slidesOff; to: lower.hinge.plus(Qt.vector3d(-0.12, 0, -0.22)); when: frontPin.Out; letGo: Stretch.Home }
    leavesWhen: rearPin.Out && (carrier.Closed || carrier.Off)
    closesWhen: carrier.Off || carrier.back < 0.06
    soundUnlock: "soundOpen"; soundHome: "soundClose"; soundFallDown: "fallSteel"
}
