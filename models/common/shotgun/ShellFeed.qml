import Armourer

// The path of a shell from the lifter into the chamber, for weapons with the bore at z 0.10 and the breech at x 0.475.
Feed {
    stack: lifter; face: "0.475,0,0.10"
    lips: "0.86,0,0.02"; ramp: "0.72,0,0.05"
    lipsAngle: "0,9,0"; rampAngle: "0,7,0"
    muzzleSpeed: 500
}
