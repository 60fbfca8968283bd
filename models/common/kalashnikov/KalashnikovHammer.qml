import Armourer

// A Kalashnikov's hammer with its spring, and the two sears in addition to the trigger's own. It belongs into the
// receiver. The scene must have a `carrier`, a `selector` and a `trigger`.
Piece {
    property alias hammer: hammer
    property alias sprungWhen: hammer.sprungWhen
    property alias sears: hammer.data // sears in addition to the usual ones
    HammerSpring {}
    PiecePlate {
        id: autoSear; at: "0.545,0.064,-0.06"; swings: [20,5]
        material: "steel"; width: 0.012; bevel: 0.003; round: 0; outline: [0.53,-0.085, 0.565,-0.085, 0.565,0.0, 0.55,0.05, 0.53,0.04]
    }
    PiecePlate {
        id: backSear; at: "0.64,0.047,-0.07"; swings: [180,150]; angles: "0,180,0"
        material: "steel"; width: 0.014; bevel: 0.003; round: 0; outline: [0.55,-0.06, 0.55,-0.038, 0.66,-0.045, 0.66,-0.09, 0.62,-0.09]
    }
    Hammer {
        id: hammer
        touchable: false; position: "0.45,0,-0.07"; swings: [0,97.2]
        countsWhen: !selector.Auto; countsOnWhen: trigger.pulled > 0.4 // a burst's ratchet is reset by a trigger that is let go
        // follows the carrier's underside; when the bolt is home, the hammer rests on the firing pin
        cam: [0.07,7.6, 0.2,42.6, 0.26,54.8, 0.3,70.3, 0.36,85.3, 0.46,97.2, 0.73,97.2, 0.75,96]
        // the automatic sear has two steps; this is the first
        Sear { state: Hammer.UntilLocked; at: 92; when: carrier.back > 0.15; part: autoSear; sound: "soundOnAutoCock"; takesOver: true }
        // the second step, which releases the hammer
        Sear { state: Hammer.UntilLocked; at: 88; when: !carrier.Closed; sound: "soundOnAutoCock"; takesOver: true }
        Sear { state: Hammer.Disconnected; at: 86; when: selector.Single && !trigger.reset; part: backSear; sound: "soundOnBackCock" }
        Sear { state: Hammer.Cocked; at: 80; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
        // its head is upright, or the cocked hammer would stand in the bolt's way
        Extrusion { material: "steel"; width: 0.06; round: 0.01
            outline: [0.425,-0.095, 0.475,-0.095, 0.47,0.03, 0.445,0.058, 0.366,0.058, 0.366,0.0, 0.425,-0.025] }
    }
}
