import Armourer

// A sear that slides along the hammer while that is cocked, and drops into its
// notch. The scene must have a part called `hammer`.
Piece {
    id: rider
    required property vector3d at // its axle
    required property var outline
    property var led: [0.1,0, 0.3,0.7, 0.7,1, 0.75,0] // how the sear moves with the hammer: hammer's position, fraction, position, fraction ...
    property real width: 0.05
    position: at; swings: [32,40]; angles: "0,40,0"
    Driven {
        by: hammer.back; led: rider.led
        position: rider.at; swings: [40,36]
        Extrusion { material: "steel"; width: rider.width; bevel: 0.003; round: 0.004; outline: rider.outline }
    }
}
