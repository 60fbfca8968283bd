import Armourer

// The lifter below the open action, on which a shell from the tube lies.
Lifter {
    position: "0.86,0,-0.055"; liftsTo: "0.86,0,0.02"; liftedAngle: "0,9,0"; capacity: 1; pitch: 0
    led: [0.30,0, 0.36,1, 0.80,1, 0.94,0]
    TouchBox { position: "0.67,0,0.04"; size: "0.37,0.17,0.24" } // can be touched through the port, or through the see-through wall on the other side
}
