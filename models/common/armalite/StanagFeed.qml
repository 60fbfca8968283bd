import Armourer

// The path of a round from a StanagMagazine into the chamber and out of the port.
Feed {
    ramp: "0.28,0,-0.05"; ejectsAt: 0.36; rampAngle: "0,6,0"; muzzleSpeed: 900
}
