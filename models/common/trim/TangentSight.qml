import Armourer

// The leaf of a tangent sight, folded down on its base: the hinge is at the front, the
// notch at the rear, and the slider is set to a short range.
Node {
    id: sight
    required property real hinge // the x coordinate of the hinge; `notch`: that of the other end
    required property real notch
    required property real z     // the z coordinate of the surface on which it lies
    property real rise: 0        // how much higher that surface is at the notch than at the hinge
    property real slider: 0.7    // the slider's position, as a fraction of the leaf's length
    property real width: 0.07
    function at(fraction, above) { return [hinge + (notch - hinge) * fraction, z + rise * fraction + above] }
    function bar(from, to, low, high) { return [...at(from, low), ...at(from, high), ...at(to, high), ...at(to, low)] }
    Extrusion { width: sight.width; bevel: 0.003; outline: sight.bar(0, 1, -0.004, 0.014) }
    Extrusion { width: sight.width; bevel: 0.003; round: 0.003; outline: sight.bar(0.955, 1, 0, 0.034) } // the notch is cut into this edge
    Extrusion { width: sight.width + 0.024; round: 0.005; outline: sight.bar(sight.slider - 0.07, sight.slider + 0.07, -0.002, 0.024) }
    // the slider's buttons
    Pin { x: sight.at(sight.slider, 0)[0]; z: sight.at(sight.slider, 0.010)[1]; bevel: 0.003
        profile: [-sight.width / 2 - 0.022,0, -sight.width / 2 - 0.022,0.010, sight.width / 2 + 0.022,0.010, sight.width / 2 + 0.022,0] }
}
