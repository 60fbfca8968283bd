import QtQuick
import Armourer

// A shell's way from the lifter into the chamber, where the bore lies at z 0.10 and the breech at x 0.475.
MagazineFeed {
    stack: lifter
    lips: "0.86,0,0.02"; ramp: "0.72,0,0.05"
    startAngle: "0,9,0"; rampAngle: "0,7,0"
    muzzleSpeed: 400
}
