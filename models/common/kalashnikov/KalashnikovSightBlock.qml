import Armourer

// The block of a Kalashnikov's rear sight. It closes the rear end of the handguards and takes the gas tube; its narrow top, with
// the ramps on which the slider runs, reaches back over the cover.
Milled {
    nose: 100; round: 0.012; bevel: 0.004; corners: 0.008
    section: [0.075,-0.03, 0.075,0.172, 0.068,0.186, 0.047,0.194, 0.045,0.25]
    outline: [-0.47,-0.03, -0.47,0.185, -0.462,0.228, -0.425,0.230, -0.405,0.213, -0.34,0.212, -0.24,0.240, -0.185,0.238, -0.185,0.105, -0.25,0.105,
        -0.25,-0.03]
}
