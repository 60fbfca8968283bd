import Armourer

// The muzzle brake of an AK-74: two chambers, each with a window on both sides. The scene must have a `front`.
MuzzleDevice {
    mass: 0.1
    fittedAt: "-2.06,0,0.02"
    latches: [front.muzzleCatch]
    sounds: "screw"; soundFallDown: "fallSteelLight"
    Lathe { axis: 0.02; flutes: 16; depth: 0.003; profile: [-2.065,0.035, -2.065,0.064, -2.10,0.064, -2.105,0.058] } // the collar, with notches for the catch
    Lathe { axis: 0.02; profile: [-2.10,0.03, -2.10,0.060, -2.125,0.066, -2.265,0.066, -2.27,0.062, -2.27,0.030] } // the first chamber
    Lathe { axis: 0.02; profile: [-2.36,0.022, -2.36,0.066, -2.38,0.066, -2.38,0.022] } // the wall between the two windows, which go right through
    Lathe { axis: 0.02; profile: [-2.425,0.018, -2.425,0.066, -2.45,0.066, -2.455,0.062, -2.455,0.018] }
    // the strips above and below that join these walls
    Sheet { from: -2.44; to: -2.26; thickness: 0.014; round: 0
        path: [-0.050,0.0515, -0.039,0.0652, -0.025,0.0745, -0.009,0.0782, 0.009,0.0782, 0.025,0.0745, 0.039,0.0652, 0.050,0.0515] }
    Sheet { from: -2.44; to: -2.26; thickness: 0.014; round: 0
        path: [-0.050,-0.0115, -0.039,-0.0252, -0.025,-0.0345, -0.009,-0.0382, 0.009,-0.0382, 0.025,-0.0345, 0.039,-0.0252, 0.050,-0.0115] }
}
