import QtQuick
import Armourer

// The end of a carrier's handle, out on the right: flattened, and hooked to the rear for a finger. It stands where it is put.
Node {
    angles: "90,0,0" // seen from above
    Loft { oval: [0.6]; bevel: 0.010; round: 0.06; widths: [0.046, 0.076, 0.088, 0.086]; top: [0.032,0.05, 0.032,0.10, 0.024,0.15, 0.028,0.19, 0.040,0.222]; bottom: [-0.032,0.05, -0.032,0.10, -0.030,0.15, -0.022,0.19, -0.002,0.222] }
}
