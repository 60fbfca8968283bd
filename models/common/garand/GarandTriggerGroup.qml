import Armourer

// Trigger and safety of a Garand and the rifles derived from it, in the housing that also holds the GarandHammer. The
// trigger guard is its latch: swung down, it releases the housing and cocks the hammer. The scene must have a `hammer`.
SlidingPart {
    id: triggerGroup; material: "lacquered"
    mass: 0.45
    property alias comesOutWhen: out.when
    property alias worksWhen: groupWorks.when // trigger, safety and hammer work only while this holds
    Condition { id: groupWorks; when: triggerGroup.On }
    fittedAt: "0.30,0,-0.14"
    Stretch { name: "Unlatched"; to: "0.30,0,-0.165"; fingerWay: "0,0,-0.16" }
    Stretch { id: out; to: "0.31,0,-0.38" }
    givesWay: 0.3; soundHome: "latchHeavy"; soundUnlock: "latchHeavy"; soundFallDown: "fallSteel"
    // its walls
    Extrusion { width: 0.016; middle: 0.044; bothSides: true; round: 0.025
        outline: [-0.02,-0.255, -0.02,-0.215, 0.03,-0.135, 0.50,-0.135, 0.62,-0.21, 0.70,-0.22, 0.70,-0.255] }
    Block { width: 0.124; bevel: 0.006; round: 0.010; corners: [-0.02,-0.255, 0.70,-0.232] } // the flange that closes the stock
    Pin { material: "steel"; x: 0.43; z: -0.175; bevel: 0.003; radius: 0.015; length: 0.112 } // the trigger's axis
    Pin { material: "steel"; x: 0.10; z: -0.095; bevel: 0.003; radius: 0.016; length: 0.116 } // the hammer's axis
    // the two ears that hold it
    Extrusion { width: 0.014; middle: 0.044; bothSides: true; bevel: 0.004; round: 0.015; outline: [0.06,-0.15, 0.075,-0.07, 0.125,-0.07, 0.14,-0.15] }
    DrivenStrip { // the guard, which turns about its front end
        by: !triggerGroup.On; at: "0.02,0,-0.25"; swings: [20,52]
        material: "lacquered"; width: 0.10; thickness: 0.024; round: 0.05
        path: [0.0,-0.252, 0.075,-0.254, 0.112,-0.278, 0.135,-0.345, 0.165,-0.392, 0.22,-0.412, 0.47,-0.414, 0.545,-0.398, 0.595,-0.355, 0.630,-0.295,
            0.665,-0.262, 0.72,-0.252]
    }
    Toggle { // a tab in front of the trigger; pushed back into the guard, it is on safe
        id: safety
        lockedWhen: trigger.held || !groupWorks
        position: "0.14,0,-0.21"
        Notch { name: "Fire"; at: 60 }
        Notch { name: "Safe"; at: 25; when: !hammer.Fallen || !groupWorks } // also while a finger draws the action
        Extrusion { width: 0.035; bevel: 0.006; round: 0.012; outline: [0.10,-0.22, 0.15,-0.22, 0.165,-0.275, 0.13,-0.345, 0.105,-0.335, 0.125,-0.275] }
        TouchBox { position: "0.13,0,-0.30"; size: "0.08,0.08,0.11" }
    }
    Driven { // a leaf spring holds the safety in both positions
        by: safety.Safe
        position: "0.26,0.028,-0.224"; swings: [0,7]
        Strip { material: "spring"; width: 0.018; thickness: 0.005; position: "0,0.028,0"; path: [0.26,-0.224, 0.19,-0.216, 0.145,-0.206] }
    }
    Trigger {
        id: trigger
        handsTo: triggerGroup; handsWhen: !groupWorks
        blockedWhen: safety.Safe || !groupWorks; blockedFraction: 0.08
        pushedBack: hammer.Fallen && hammer.back > 0.65 && hammer.back < 0.84; pushedFraction: 0.5 // by the hammer, as it passes the sear
        position: "0.40,0,0.08"; swings: [100,88]
        Extrusion { width: 0.05; bevel: 0.010; round: 0.012
            outline: [0.35,-0.20, 0.442,-0.20, 0.440,-0.26, 0.428,-0.315, 0.402,-0.365, 0.374,-0.394, 0.350,-0.382, 0.372,-0.342, 0.386,-0.298, 0.386,-0.250] }
    }
    DrivenPlate { // the trigger's sear, which holds the hammer by its notch
        by: trigger.pulled; led: [0.4,0, 0.84,1]; at: "0.45,0,-0.195"; swings: [30,25]
        width: 0.060; outline: [0.126,-0.170, 0.126,-0.138, 0.146,-0.150, 0.185,-0.158, 0.185,-0.176]
        Extrusion { width: 0.008; middle: 0.026; bothSides: true; bevel: 0.002; round: 0.006
            outline: [0.17,-0.174, 0.17,-0.153, 0.43,-0.180, 0.47,-0.185, 0.47,-0.210, 0.42,-0.210] }
    }
    DrivenPlate { // the second sear, which holds the hammer by its head after a shot, while the trigger is still pulled
        by: hammer.Disconnected; at: "0.29,0,-0.19"; swings: [30,18]
        width: 0.040; outline: [0.275,-0.205, 0.270,-0.085, 0.235,-0.068, 0.235,-0.054, 0.290,-0.062, 0.305,-0.205]
    }
    DrivenPoint { id: springEnd; by: hammer.back; at: "0.14,0,-0.115"; slidesBy: "0.05,0,0" }
    Node { Spring { from: 0.14; to: 0.35; axis: -0.205; radius: 0.018; wire: 0.006; turns: 14; pressedBy: springEnd } } // the hammer's spring
}
