import Armourer

// The rear sight of a Kalashnikov. Its block closes the rear end of the
// handguards, and its leaf reaches back over the cover.
Extrusion {
    width: 0.15; bevel: 0.012; round: 0.015
    outline: [-0.47,-0.03, -0.47,0.20, -0.45,0.222, -0.37,0.226, -0.22,0.244, -0.185,0.238, -0.185,0.105, -0.25,0.105, -0.25,-0.03]
    TangentSight { hinge: -0.445; notch: -0.11; z: 0.226; rise: 0.022 }
}
