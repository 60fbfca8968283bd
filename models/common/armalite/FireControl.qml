import Armourer

// Trigger and hammer as in most 5.56 x 45 mm rifles, side by side in the lower receiver. The scene must have a `lower`
// and a `selector`.
Piece {
    id: control
    property alias cam: group.cam
    property alias strikesWhen: group.strikesWhen
    property alias countsWhen: group.countsWhen
    property alias countsOnWhen: group.countsOnWhen
    property alias apart: group.apart
    property alias sears: group.sears
    property alias triggerLockedWhen: trigger.lockedWhen
    property alias triggerResets: trigger.resets
    Pin { material: "nitrided"; x: 0.595; z: -0.235; radius: 0.012; length: 0.156 } // the trigger's axis
    Trigger {
        id: trigger
        lockedWhen: !lower.On
        position: "0.595,0,-0.235"; swings: [200,178]; blockedFraction: 0.14; pushedFraction: 0.41
        blockedWhen: selector.Safe; pushedBack: hammer.Fallen
        soundPushed: ""
        Extrusion { material: "nitrided"; width: 0.05; bevel: 0.012; round: 0.02
            outline: [0.556,-0.235, 0.562,-0.258, 0.582,-0.29, 0.588,-0.32, 0.583,-0.35, 0.562,-0.388,
                0.588,-0.394, 0.614,-0.365, 0.626,-0.325, 0.632,-0.28, 0.65,-0.255, 0.65,-0.235] }
        TriggerNose {}
        TouchBox { position: "0.59,0,-0.32"; size: "0.17,0.05,0.17" } // a finger may touch anywhere inside the guard
    }
    HammerGroup { id: group }
}
