import QtQuick
import Armourer

// The lower receiver of an Armalite, with grip and butt left to its rifle: fire control, catches, and the two pins that hold it.
HingedLower {
    id: lower; material: "anodised"
    property Carrier boltCarrier
    property Magazine magazine
    property MagazineFeed feed
    property bool takenOff: false // when the rifle is taken apart, or it stays on its front pin
    property alias cam: control.cam
    property alias wellFlares: well.flares
    readonly property alias hammerFace: control.hammerFace // for the firing pin
    readonly property alias magazineCatch: magazineCatch
    hangs: !takenOff
    carrier: boltCarrier; frontPin: frontPin; rearPin: rearPin
    position: "-0.01,0,-0.105"; mass: 0.6
    fromAngle: "0,90,0"; toAngle: "0,130,0"
    attachedBounds: Way { from: "-0.01,0,-0.105"; to: "-0.13,0,-0.33" }
    soundFallDown: "fallSteel"
    // the receiver: a wall on each side with the raised magazine well, closed below and behind
    Extrusion { width: 0.012; middle: 0.068; bothSides: true; bevel: 0.004; round: 0.02; outline: [-0.045,-0.08, -0.045,-0.125, -0.01,-0.142, 0.04,-0.155, 0.064,-0.19, 0.066,-0.387, 0.414,-0.367, 0.417,-0.268, 0.80,-0.268, 0.90,-0.20, 0.995,-0.10, 0.995,-0.02, 0.935,-0.02, 0.93,-0.08] }
    StanagWell { id: well }
    Extrusion { width: 0.02; middle: -0.072; bevel: 0.009; round: 0.012; outline: [-0.01,-0.118, -0.01,-0.085, 0.15,-0.085, 0.17,-0.10, 0.15,-0.118] } // in it a spring holds the front pin's detent,
    Block { width: 0.02; middle: -0.072; bevel: 0.009; round: 0.012; corners: [0.80,-0.135, 0.95,-0.102] } // and here the rear one's
    Block { width: 0.13; corners: [0.41,-0.268, 0.54,-0.252] }
    Block { width: 0.13; corners: [0.65,-0.268, 0.80,-0.252] }
    Extrusion { width: 0.13; outline: [0.84,-0.235, 0.84,-0.08, 0.93,-0.08, 0.94,-0.055, 0.99,-0.055, 0.99,-0.10, 0.90,-0.195] }
    GuardStrap {}
    ReceiverPin {
        id: rearPin; apart: 1
        locked: !lower.Closed || frontPin.held
        position: "0.79,0,-0.118"; slidesTo: "0.79,-0.10,-0.118"
        byTap: true; sounds: "pin"
        Pin { material: "parkerised"; x: 0.79; z: -0.118; profile: [-0.08,0, -0.08,0.018, 0.078,0.018, 0.078,0.024, 0.086,0.024, 0.086,0] }
        TouchBox { position: "0.79,0.05,-0.118"; size: "0.07,0.28,0.07" } // from either side, in or out
    }
    ReceiverPin {
        id: frontPin
        locked: lower.Sliding || lower.Off || rearPin.held
        apart: lower.takenOff ? 1 : 0; onlyForFiring: !lower.takenOff
        position: "-0.01,0,-0.105"; slidesTo: "-0.01,-0.10,-0.105"
        byTap: true; sounds: "pin"
        Pin { material: "parkerised"; x: -0.01; z: -0.105; profile: [-0.08,0, -0.08,0.018, 0.078,0.018, 0.078,0.024, 0.086,0.024, 0.086,0] }
        TouchBox { position: "-0.01,0.05,-0.105"; size: "0.07,0.28,0.07" }
    }
    MagazineCatch {
        id: magazineCatch
        magazine: lower.magazine
        position: "0.452,-0.08,-0.225"; slidesTo: "0.452,-0.062,-0.225"
        Pin { material: "anodised"; flutes: 14; depth: 0.003; x: 0.452; z: -0.225; radius: 0.024; from: -0.098; to: -0.07 }
    }
    BoltCatch {
        id: boltCatch; material: "anodised"
        locked: !lower.Closed
        position: "0.46,0.078,-0.13"; fromAngle: "0,0,10"; toAngle: "0,0,21"
        carrier: lower.boltCarrier; magazine: lower.magazine; feed: lower.feed
        Extrusion { width: 0.016; middle: 0.088; bevel: 0.005; round: 0.012; outline: [0.43,-0.185, 0.43,-0.135, 0.445,-0.115, 0.445,-0.075, 0.49,-0.075, 0.49,-0.185] }
        Block { width: 0.07; middle: 0.045; bevel: 0.004; corners: [0.45,-0.105, 0.48,-0.083] }
        Node { id: boltCatchFoot; position: "0.465,0.08,-0.168" }
    }
    Spring { position: "0.465,0.08,-0.168"; angles: "0,0,270"; from: 0; to: 0.055; radius: 0.009; wire: 0.004; turns: 6; pressedBy: boltCatchFoot } // holds it down

    Toggle {
        id: selector; material: "anodised"
        locked: !lower.Closed
        position: "0.70,0,-0.165"
        starts: 2; apart: 2
        Notch { name: "Safe"; at: 90; when: selector.Safe || !hammer.Fallen } // forward,
        Notch { name: "Single"; at: 180 } // up,
        Notch { name: "Auto"; at: 270 }   // back
        Extrusion { width: 0.016; middle: -0.093; bothSides: true; bevel: 0.006; round: 0.015; outline: [0.675,-0.19, 0.675,-0.14, 0.71,-0.14, 0.805,-0.15, 0.815,-0.165, 0.805,-0.18, 0.71,-0.19] }
        Pin { x: 0.70; z: -0.165; radius: 0.018; length: 0.208 }
    }
    SelectorDetent { tip: "0.70,0.03,-0.184" }
    FireControl { id: control; boltCarrier: lower.boltCarrier; feed: lower.feed }
}
