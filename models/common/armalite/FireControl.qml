import QtQuick
import Armourer

// Trigger and hammer, as most rifles for 5.56 x 45 mm have them side by side in the lower receiver.
Driven { // by nothing: it stays where the receiver has it
    id: control
    by: lower.On; position: "0.49,0,-0.20"
    property Carrier boltCarrier
    property MagazineFeed feed
    property alias cam: group.cam
    property alias strikes: group.strikes
    property alias countsOn: group.countsOn
    property alias sears: group.sears
    readonly property alias hammerFace: group.hammerFace // for the firing pin
    Pin { material: "parkerised"; x: 0.595; z: -0.235; profile: [-0.078,0, -0.078,0.012, 0.078,0.012, 0.078,0] } // the trigger's
    Trigger {
        id: trigger
        locked: !lower.On || carrier.Off
        position: "0.595,0,-0.235"
        fromAngle: "0,200,0"; toAngle: "0,178,0"; blockedAngle: "0,197,0"; kick: 9
        blocked: selector.Safe; pushed: hammer.Fallen
        soundPushed: ""
        Extrusion { material: "parkerised"; width: 0.045; bevel: 0.007; round: 0.012; outline: [0.505,-0.215, 0.67,-0.222, 0.67,-0.245, 0.625,-0.25, 0.622,-0.32, 0.600,-0.378, 0.577,-0.374, 0.59,-0.32, 0.582,-0.252, 0.505,-0.235] }
    }
    HammerGroup { id: group; boltCarrier: control.boltCarrier; feed: control.feed }
}
