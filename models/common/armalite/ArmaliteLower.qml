import Armourer

// The lower receiver of an Armalite: fire control, catches, and the two pins that hold it. The model's own scene adds
// grip and stock. The scene must have a `firingPin` and a `hammer`.
HingedLower {
    id: lower; material: "anodised"
    property bool takenOff: false // true: the receiver comes off when the rifle is taken apart; false: it stays on its front pin
    property alias triggerLockedWhen: control.triggerLockedWhen
    property alias triggerResets: control.triggerResets
    property alias wellFlares: well.flares
    property alias wellRibs: well.ribs
    property alias guardBows: guard.bowed
    readonly property alias magazineCatch: magazineCatch
    apart: takenOff ? "" : "Hinged"
    mass: 0.6
    hinge: "-0.01,0,-0.105"; opens: 40
    Milled { // a wall on each side, rounded at the front pin, and rising to the rear
        thickness: 0.012; corners: 0.014; round: 0.004; bevel: 0.005; section: [0.067,-0.275, 0.074,-0.256, 0.074,0.5]
        outline: [-0.036,-0.072, -0.046,-0.090, -0.046,-0.120, -0.030,-0.138, 0.0,-0.143, 0.035,-0.148, 0.055,-0.163, 0.064,-0.19, 0.066,-0.268, 0.80,-0.268,
            0.90,-0.20, 0.965,-0.12, 0.995,-0.07, 0.995,-0.02, 0.935,-0.02, 0.932,-0.072]
    }
    StanagWell { id: well }
    // holds the spring for the front pin's detent
    Extrusion { width: 0.02; middle: -0.072; bevel: 0.009; round: 0.012; outline: [-0.01,-0.118, -0.01,-0.085, 0.15,-0.085, 0.17,-0.10, 0.15,-0.118] }
    Block { width: 0.02; middle: -0.072; bevel: 0.009; round: 0.012; corners: [0.80,-0.135, 0.95,-0.102] } // holds the spring for the rear pin's detent
    Block { width: 0.13; corners: [0.41,-0.268, 0.54,-0.252] }
    Block { width: 0.13; corners: [0.65,-0.268, 0.80,-0.252] }
    Extrusion { width: 0.13; outline: [0.84,-0.235, 0.84,-0.08, 0.93,-0.08, 0.94,-0.055, 0.99,-0.055, 0.99,-0.10, 0.90,-0.195] }
    GuardStrap { id: guard }
    PushedPin { id: rearPin; x: 0.79; z: -0.118; tall: 0.05; lockedWhen: !lower.On || frontPin.held }
    PushedPin {
        id: frontPin; x: -0.01; z: -0.105
        lockedWhen: lower.Sliding || lower.Off || rearPin.held
        apartOpen: lower.takenOff; onlyForFiring: !lower.takenOff
    }
    MagazineButton { id: magazineCatch }
    RifleBoltCatch {
        id: boltCatch
        Node { id: boltCatchFoot; position: "0.465,0.08,-0.168" }
    }
    // holds the bolt catch down
    Spring { position: "0.465,0.08,-0.168"; angles: "0,0,270"; from: 0; to: 0.055; radius: 0.009; wire: 0.004; turns: 6; pressedBy: boltCatchFoot }

    RifleSelector {
        id: selector
        starts: "Auto"
        Notch { name: "Safe"; at: 90; when: !hammer.Fallen || selector.Safe } // the lever points forward
        Notch { name: "Single"; at: 180 } // up
        Notch { name: "Auto"; at: 270 }   // back
    }
    SelectorDetent { tip: "0.70,0.03,-0.184" }
    FireControl { id: control; strikesWhen: firingPin.On }
}
