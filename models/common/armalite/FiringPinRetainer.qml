import Armourer

// The small pin that holds an ArmaliteFiringPin in its carrier. The firing pin hands the finger to it: `handsTo:
// firingPinRetainer`. The scene must have a `carrier` and a `firingPin`.
DrawnPart {
    fittedTo: carrier; tableAngles: "0,0,90"; mass: 0.01
    fittedAt: "0.388,0,0"; drawnTo: "0.388,0.15,0"; byItself: true; handAngles: "0,0,90"
    leavesWhen: carrier.Off; fitsWhen: carrier.Off && firingPin.On
    soundIn: "pinIn"; soundOut: "pinOut"; soundFallDown: "fallSteelLight"
    Pin { material: "steel"; x: 0.388; z: 0; profile: [-0.055,0, -0.055,0.006, 0.056,0.006, 0.056,0.013, 0.066,0.013, 0.066,0] }
    TouchBox { position: "0.388,0.03,0"; size: "0.09,0.12,0.09" }
}
