import QtQuick
import Armourer

// A front sight in its ring, on a pillar that grows out of a collar round the barrel.
Lathe {
    id: sight; material: "nitrided"
    required property real x      // of the post
    required property real ring   // z of the ring's middle
    property real collar: 0.060   // its radius
    property real within: 0.030   // the ring's
    bevel: 0.006; profile: [x - 0.075,collar - 0.02, x - 0.075,collar, x + 0.075,collar, x + 0.075,collar - 0.02]
    Loft {
        oval: [0.4]; widths: [0.105, 0.085, 0.060, 0.056]; bevel: 0.006
        top: [sight.x - 0.065,0.02, sight.x - 0.057,sight.collar, sight.x - 0.037,sight.collar + 0.03, sight.x - 0.031,sight.ring - sight.within]
        bottom: [sight.x + 0.065,0.02, sight.x + 0.057,sight.collar, sight.x + 0.037,sight.collar + 0.03, sight.x + 0.031,sight.ring - sight.within]
    }
    Lathe { axis: sight.ring; profile: [sight.x - 0.047,sight.within, sight.x - 0.047,sight.within + 0.011, sight.x + 0.047,sight.within + 0.011, sight.x + 0.047,sight.within] }
    Block { width: 0.012; bevel: 0.002; corners: [sight.x - 0.006,sight.ring - sight.within - 0.005, sight.x + 0.006,sight.ring + 0.010] }
}
