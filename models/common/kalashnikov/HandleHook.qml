import QtQuick
import Armourer

// The end of a carrier's handle, out on the right: flattened, and hooked to the rear for a finger. It stands where it is put.
Node {
    angles: "90,0,0" // seen from above
    Loft { oval: [0.7]; bevel: 0.016; round: 0.06; widths: [0.046, 0.060, 0.070, 0.068]; top: [0.032,0.05, 0.031,0.10, 0.025,0.15, 0.028,0.19, 0.038,0.218]; bottom: [-0.032,0.05, -0.031,0.10, -0.028,0.15, -0.021,0.19, -0.006,0.218] }
}
