import Armourer

// A pin that guides an ArmaliteBolt in its carrier, and holds it there. The firing pin passes through the cam pin and
// holds it in turn. The scene must have a `bolt`, a `carrier` and a `firingPin`.
DrawnPart {
    fittedTo: bolt; tableAngles: "0,90,0"; mass: 0.02
    // leans to the left, so that it passes the gas key
    fittedAt: "0.15,0.03,0.043"; drawnTo: "0.15,0.104,0.15"; byItself: true; homeAngles: "325,90,0"; handAngles: "0,90,0"
    leavesWhen: carrier.Off && firingPin.Off; fitsWhen: carrier.Off && firingPin.Off && bolt.On
    soundIn: "pinIn"; soundOut: "pinOut"; soundFallDown: "fallSteelLight"
    Pin { material: "steel"; position: "0.15,0,0"; angles: "55,0,0"; x: 0; z: 0
        profile: [-0.055,0, -0.055,0.016, 0.045,0.016, 0.045,0.02, 0.068,0.02, 0.068,0] }
    TouchBox { position: "0.15,0.02,0.05"; size: "0.09,0.16,0.12" } // large enough for every position into which the loose carrier may have rolled
}
