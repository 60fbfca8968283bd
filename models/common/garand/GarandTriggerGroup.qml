import QtQuick
import Armourer

// Trigger and safety of a Garand and its offspring, in the housing that also takes their GarandHammer. The guard is its latch:
// swung down, it lets the housing out, and cocks the hammer.
SlidingPart {
    id: triggerGroup
    mass: 0.45
    home: "0.30,0,-0.14"
    Stretch { name: "Unlatched"; to: "0.30,0,-0.165"; letGo: Stretch.Nearer; drag: "0,0,-0.16" }
    Stretch { to: "0.32,0,-0.62"; letGo: Stretch.Stays }
    givesWay: 0.3; soundHome: "latchHeavy"; soundUnlock: "latchHeavy"; soundFallDown: "fallSteel"
    Extrusion { material: "parkerised"; width: 0.105; bevel: 0.008; round: 0.015; outline: [-0.02,-0.255, -0.02,-0.225, 0.06,-0.07, 0.52,-0.07, 0.66,-0.21, 0.70,-0.22, 0.70,-0.255] }
    Driven { // the guard hangs on its front end
        by: !triggerGroup.Fitted
        position: "0.02,0,-0.25"; fromAngle: "0,20,0"; toAngle: "0,52,0"
        Strip { material: "parkerised"; width: 0.06; thickness: 0.018; round: 0.10; path: [0.02,-0.26, 0.10,-0.265, 0.17,-0.415, 0.52,-0.415, 0.66,-0.275, 0.70,-0.26] }
    }
    Toggle { // a tab ahead of the trigger: pushed back into the guard, it is safe
        id: safety
        locked: trigger.held || !triggerGroup.Fitted; onlyForFiring: true
        position: "0.14,0,-0.21"
        Notch { name: "Fire"; at: 60 }
        Notch { name: "Safe"; at: 25; when: hammer.Cocked && triggerGroup.Fitted }
        soundToggle: "soundToggle"
        Extrusion { width: 0.035; bevel: 0.006; round: 0.012; outline: [0.10,-0.22, 0.15,-0.22, 0.165,-0.275, 0.13,-0.345, 0.105,-0.335, 0.125,-0.275] }
        TouchBox { position: "0.13,0,-0.30"; size: "0.08,0.08,0.11" }
    }
    Trigger {
        id: trigger
        locked: !triggerGroup.Fitted || safety.held
        blocked: safety.Safe; blockedAngle: "0,98,0"
        position: "0.40,0,0.08"; fromAngle: "0,100,0"; toAngle: "0,88,0"
        Extrusion { width: 0.05; bevel: 0.008; round: 0.02; outline: [0.36,-0.20, 0.44,-0.20, 0.435,-0.275, 0.40,-0.385, 0.365,-0.375, 0.395,-0.275] }
    }
    Spring { from: 0.36; to: 0.52; axis: -0.12; radius: 0.018; wire: 0.006; turns: 12 } // the hammer's
}
