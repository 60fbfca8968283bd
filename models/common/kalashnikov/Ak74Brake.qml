import QtQuick
import Armourer

// The muzzle brake of an AK-74: two chambers, each with a window on both sides.
MuzzleDevice {
    position: "2.75,-0.073,-0.36"; mass: 0.1
    home: "-2.06,0,0.02"
    latches: [front.muzzleCatch]
    soundIn: "screwIn"; soundOut: "screwOut"; soundFallDown: "fallSteelLight"
    Lathe { axis: 0.02; flutes: 10; depth: 0.004; profile: [-2.065,0.035, -2.065,0.058, -2.12,0.058, -2.13,0.052] } // collar
    Lathe { axis: 0.02; profile: [-2.12,0.03, -2.12,0.054, -2.17,0.054, -2.18,0.068, -2.455,0.068, -2.455,0.018] } // two chambers,
    Extrusion { material: "engraved"; width: 0.138; bevel: 0.002; round: 0.008; outline: [-2.215,-0.022, -2.215,0.062, -2.315,0.062, -2.315,-0.022] } // each with a window on both sides
    Extrusion { material: "engraved"; width: 0.138; bevel: 0.002; round: 0.008; outline: [-2.355,-0.022, -2.355,0.062, -2.425,0.062, -2.425,-0.022] }
}
