import Armourer

// A ring of round wire for the lanyard, in the eye of a stud below the grip.
Node {
    id: lanyard
    property real x: 1.0     // the x coordinate of the stud
    property real foot: -1.1 // the z coordinate where the stud leaves the grip
    property real ring: 0.075
    property real wire: 0.014
    Extrusion { width: 0.056; bevel: 0.016; round: 0.02
        outline: [x - 0.040,foot + 0.03, x + 0.040,foot + 0.03, x + 0.027,foot - 0.075, x - 0.027,foot - 0.075] }
    Pin {
        x: lanyard.x; z: lanyard.foot - 0.05 - lanyard.ring; bevel: 0.001
        profile: [].concat(...Array.from({length: 13}, (_, i) => [wire * Math.sin(i * Math.PI / 6), ring + wire * Math.cos(i * Math.PI / 6)]))
    }
}
