import Armourer

// A front sight with a ring around it, on a pillar that rises from a collar around the barrel.
Lathe {
    id: sight; material: "nitrided"
    required property real x      // the x coordinate of the post
    required property real ring   // the z coordinate of the ring's centre
    property real collar: 0.060   // the radius of the collar
    property real within: 0.030   // the inner radius of the ring
    bevel: 0.006; profile: [x - 0.075,collar - 0.02, x - 0.075,collar, x + 0.075,collar, x + 0.075,collar - 0.02]
    Loft {
        oval: [0.4]; widths: [0.105, 0.085, 0.060, 0.056]; bevel: 0.006
        top: [sight.x - 0.065,0.02, sight.x - 0.057,sight.collar, sight.x - 0.037,sight.collar + 0.03, sight.x - 0.031,sight.ring - sight.within]
        bottom: [sight.x + 0.065,0.02, sight.x + 0.057,sight.collar, sight.x + 0.037,sight.collar + 0.03, sight.x + 0.031,sight.ring - sight.within]
    }
    Lathe { axis: sight.ring; profile: [sight.x - 0.047,sight.within, sight.x - 0.047,sight.within + 0.011, sight.x + 0.047,sight.within + 0.011,
            sight.x + 0.047,sight.within] }
    Block { width: 0.012; bevel: 0.002; corners: [sight.x - 0.006,sight.ring - sight.within - 0.005, sight.x + 0.006,sight.ring + 0.010] }
}
