import Armourer

// The handle of a carrier, on the right: flat, it grows out of the carrier and bends back
// into a hook for a finger. The scene gives its position.
Node {
    angles: "90,0,0" // seen from above
    Loft {
        oval: [0.35, 0.6, 0.8]; bevel: 0.014; round: 0.06; widths: [0.042, 0.042, 0.046, 0.050, 0.048]
        top: [0.072,0.05, 0.050,0.072, 0.038,0.10, 0.036,0.14, 0.044,0.18, 0.060,0.212]
        bottom: [-0.062,0.05, -0.044,0.072, -0.034,0.10, -0.026,0.14, -0.012,0.18, 0.010,0.214]
    }
}
