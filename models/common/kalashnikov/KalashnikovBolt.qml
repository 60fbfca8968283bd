import Armourer

// The bolt of a Kalashnikov. It turns in the carrier's cam track. To take it out of the loose carrier, it is turned
// further and drawn out. The scene must have a `carrier`.
BoltInCarrier {
    id: bolt
    property real rear: 0.38 // the x coordinate of its rear end
    property real struckAt: 0.36 // the x coordinate where the hammer meets the firing pin
    property real tail: 0.41 // the x coordinate of the firing pin's rear end
    readonly property vector3d face: "-0.10,0,0.02" // when it is closed
    readonly property alias slidesOut: slidesOut
    led: [0,1, 0.172,0]; lockedAngle: "-35,0,0"; turns: [0.053,1, 0.172,0]; material: "steel"
    tableAngles: "0,270,0"; mass: 0.1
    fittedAt: "-0.20,0,0.02"; homeAngles: "35,270,0"; handAngles: "0,270,0"
    Stretch { name: "Turning"; to: "-0.10,0,0.02"; turnsTo: "0,270,0"; byItself: true; time: 0.1 } // the distance that the carrier moves meanwhile
    Stretch { id: slidesOut; name: "SlidingOut"; to: "-0.35,0,0.02" }
    leavesWhen: carrier.Off; fitsWhen: carrier.Off
    soundFallDown: "fallSteel"
    Lathe { axis: 0.02; profile: [-0.09,0, -0.09,0.027, -0.10,0.029, -0.10,0.040, -0.02,0.040, -0.02,0.029, bolt.rear - 0.01,0.029, bolt.rear,0.02,
            bolt.rear,0] }
    Extrusion { width: 0.11; bevel: 0.008; round: 0.010 // locking lugs
        outline: [-0.090,0.006, -0.086,0.044, -0.044,0.044, -0.024,0.026, -0.026,-0.006, -0.074,-0.006] }
    Extrusion { width: 0.028; round: 0.008; outline: [-0.02,0.04, -0.02,0.07, 0.08,0.07, 0.10,0.04] } // the lug that runs in the carrier's cam track
    PiecePlate {
        id: extractor; at: "-0.03,-0.04,0.02"; endAngles: "0,0,12"
        material: "parkerised"; width: 0.014; middle: -0.051; bevel: 0.003; round: 0.003
        outline: [-0.112,0.010, -0.112,0.030, -0.050,0.033, -0.012,0.030, -0.012,0.010, -0.050,0.007]
        Pin { material: "steel"; x: -0.048; z: 0.020; bevel: 0.001; radius: 0.005; from: -0.05; to: -0.0595 } // on which it turns
    }
    FiringPin {
        id: firingPin; at: Qt.vector3d(bolt.struckAt, 0, 0.02); slidesBy: "-0.02,0,0"; from: -0.08; to: bolt.tail
        by: hammer.back || !carrier.Closed; led: [0.08,1, 0.14,0] // the fallen hammer leans on it
    }
}
