import Armourer

// The rear sight of a Kalashnikov.
KalashnikovSightBlock {
    TangentSight { hinge: -0.445; notch: -0.11; z: 0.226; rise: 0.022 }
}
