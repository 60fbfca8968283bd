import Armourer

// The hammer of most 5.56 x 45 mm rifles, with its disconnector and the sear that waits for the bolt to lock. The
// scene must have a part called `lower` that carries the group, a `carrier`, a `firingPin`, a `trigger`, and a `selector`
// with a notch Single.
// The bore is at z 0, the closed bolt's face at x 0.
Piece {
    id: group; material: "parkerised"
    property var cam: [0,202, 0.05,212, 0.15,231, 0.25,246, 0.35,257, 0.45,264, 0.55,267.5, 0.75,273] // follows the carrier's underside
    property alias strikesWhen: hammer.strikesWhen
    property alias countsWhen: hammer.countsWhen
    property alias countsOnWhen: hammer.countsOnWhen
    property alias apart: hammer.apart
    property alias sears: hammer.data // for more sears, as for bursts
    Pin { material: "nitrided"; x: 0.49; z: -0.20; radius: 0.012; length: 0.156 } // the hammer's axis
    Driven { // it moves forward with the trigger
        id: disconnector
        by: trigger.pulled; when: !selector.Auto
        position: "0.595,0,-0.235"; swings: [200,188]
        DrivenPlate { // its head gives way to the hammer's hook, until the hook is behind it
            by: hammer.back; led: [0.86,0, 0.905,1, 0.912,0]; when: trigger.held; at: "0.595,0,-0.235"; swings: [0,9]
            material: "parkerised"; width: 0.016; round: 0
            outline: [0.562,-0.184, 0.580,-0.174, 0.604,-0.172, 0.615,-0.182, 0.618,-0.205, 0.66,-0.210, 0.66,-0.222, 0.582,-0.222, 0.586,-0.194, 0.564,-0.194]
        }
    }
    Pin { material: "nitrided"; x: 0.745; z: -0.115; radius: 0.010; length: 0.154 } // the automatic sear's axis
    Piece {
        id: autoSear
        position: "0.745,0,-0.115"; swings: [270,284]; angles: "0,270,0"
        DrivenPlate { // it gives way to the hammer, too
            by: hammer.back; led: [0.86,0, 0.905,1, 0.912,0]; at: "0.745,0,-0.115"; swings: [0,-7]
            width: 0.018; middle: 0.035; round: 0; outline: [0.73,-0.14, 0.695,-0.11, 0.70,-0.095, 0.735,-0.10, 0.75,-0.07, 0.765,-0.07, 0.765,-0.135]
        }
    }
    Hammer {
        id: hammer; material: "spring"
        touchable: false; position: "0.49,0,-0.20"; swings: [202,273]
        carrierReachesWhen: lower.On; strikesWhen: firingPin.On
        cam: group.cam
        Sear { state: Hammer.Cocked; at: 258; when: trigger.pulled < 0.6; sound: "soundCockFront" }
        Sear { state: Hammer.Disconnected; at: 267; when: (selector.Single || selector.Safe) && !trigger.reset; sound: "soundCockBack" }
        Sear { state: Hammer.UntilLocked; at: 267; when: !selector.Single && lower.On && !carrier.Closed; part: autoSear; sound: "soundAutoCock" }
        soundMisFire: "soundDryFire"
        Extrusion { // its foot has the notch for the trigger, its back the hook for the disconnector
            material: "parkerised"; width: 0.045; bevel: 0.004; round: 0.006
            outline: [0.462,-0.210, 0.468,-0.17, 0.455,-0.07, 0.417,-0.03, 0.417,0.03, 0.475,0.03, 0.489,-0.03, 0.503,-0.115, 0.504,-0.150, 0.522,-0.150,
                0.524,-0.124, 0.541,-0.122, 0.546,-0.165, 0.525,-0.188, 0.507,-0.196, 0.520,-0.212, 0.507,-0.230, 0.476,-0.230]
        }
        Pin { // the coils of its spring, on both sides
            x: 0.49; z: -0.20; bevel: 0.001; count: 2; step: "0,-0.080,0"
            profile: [0.026,0, 0.026,0.018, 0.029,0.022, 0.032,0.018, 0.035,0.022, 0.038,0.018, 0.041,0.022, 0.044,0.018, 0.047,0.022, 0.050,0.018, 0.054,0.018,
                0.054,0]
        }
        // the spring's ends push the hammer from behind
        Strip { width: 0.006; middle: 0.029; bothSides: true; thickness: 0.006; round: 0.005; path: [0.508,-0.19, 0.516,-0.15, 0.50,-0.08] }
    }
}
