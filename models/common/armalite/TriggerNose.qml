import Armourer

// The nose that holds the notch of a HammerGroup's hammer. It belongs to the trigger itself,
// or to a sear that a bar pulls. Its spring pushes it up.
Extrusion {
    material: "nitrided"; width: 0.045; bevel: 0.004; round: 0.008; outline: [0.505,-0.215, 0.67,-0.222, 0.67,-0.245, 0.56,-0.25, 0.505,-0.235]
    Pin {
        material: "spring"; x: 0.595; z: -0.235; bevel: 0.001; count: 2; step: "0,-0.080,0"
        profile: [0.026,0, 0.026,0.015, 0.029,0.019, 0.032,0.015, 0.035,0.019, 0.038,0.015, 0.041,0.019, 0.044,0.015, 0.047,0.019, 0.050,0.015, 0.054,0.015,
            0.054,0]
    }
    Strip { material: "spring"; width: 0.006; middle: 0.029; bothSides: true; thickness: 0.006; round: 0.005; path: [0.595,-0.253, 0.55,-0.247, 0.515,-0.237] }
}
