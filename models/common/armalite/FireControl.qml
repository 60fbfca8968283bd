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
        Extrusion { material: "parkerised"; width: 0.05; bevel: 0.012; round: 0.02; outline: [0.556,-0.235, 0.562,-0.258, 0.582,-0.29, 0.588,-0.32, 0.583,-0.35, 0.562,-0.388, 0.588,-0.394, 0.614,-0.365, 0.626,-0.325, 0.632,-0.28, 0.65,-0.255, 0.65,-0.235] }
        Extrusion { material: "parkerised"; width: 0.045; bevel: 0.004; round: 0.008; outline: [0.505,-0.215, 0.67,-0.222, 0.67,-0.245, 0.56,-0.25, 0.505,-0.235] }
        Pin { // the coils of its spring, which push its nose up
            material: "spring"; x: 0.595; z: -0.235; bevel: 0.001; count: 2; step: "0,-0.080,0"
            profile: [0.026,0, 0.026,0.015, 0.029,0.019, 0.032,0.015, 0.035,0.019, 0.038,0.015, 0.041,0.019, 0.044,0.015, 0.047,0.019, 0.050,0.015, 0.054,0.015, 0.054,0]
        }
        Strip { material: "spring"; width: 0.006; middle: 0.029; thickness: 0.006; round: 0.005; path: [0.595,-0.253, 0.55,-0.247, 0.515,-0.237]; count: 2; step: "0,-0.058,0" }
    }
    HammerGroup { id: group; boltCarrier: control.boltCarrier; feed: control.feed }
}
