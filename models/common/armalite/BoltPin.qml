import Armourer

// A pin that holds an ArmaliteBolt in its carrier, and guides it. It lies straight across, and comes out to the left.
DrawnPart {
    mass: 0.02
    fittedAt: "0.22,0,0"; drawnTo: "0.22,0.26,0"; byItself: true
    soundIn: "pinIn"; soundOut: "pinOut"; soundFallDown: "fallSteelLight"
    Pin { material: "steel"; x: 0.22; z: 0; profile: [-0.05,0, -0.05,0.019, 0.062,0.019, 0.062,0.024, 0.082,0.024, 0.082,0] }
    TouchBox { position: "0.22,0,0.03"; size: "0.09,0.24,0.26" } // large enough for every position into which the loose carrier may have rolled
}
