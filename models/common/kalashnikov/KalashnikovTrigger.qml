import Armourer

// The shape of a Kalashnikov's trigger: a broad blade, hollow in front for the finger.
Extrusion {
    property bool bullpup: false // only the arm inside the receiver, which a rod draws
    width: 0.05; round: 0.02
    outline: bullpup ? [0.53,-0.055, 0.69,-0.055, 0.69,-0.09, 0.53,-0.08]
                     : [0.53,-0.055, 0.69,-0.055, 0.69,-0.09, 0.677,-0.12, 0.672,-0.17, 0.660,-0.215, 0.635,-0.26, 0.60,-0.297, 0.57,-0.285,
                         0.598,-0.245, 0.610,-0.20, 0.606,-0.15, 0.59,-0.105, 0.53,-0.085]
    Pin { x: 0.675; z: -0.060; bevel: 0.002; radius: 0.008; length: 0.08 } // the ends of the hammer's spring lie on its tail
}
