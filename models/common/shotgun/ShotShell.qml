import Armourer

// A shotgun shell, from its measures in mm. Its closed front end opens when it is fired. The middle of its base is at
// 0, and its front points to the muzzle.
Round {
    property real length: 58    // length of the closed shell
    property real hull: 70      // length of the opened hull
    property real rim: 22.5     // diameter of the rim; `body`: of the hull
    property real body: 20.3
    readonly property real k: 1 / 200 // units in a mm
    readonly property real r: body / 2 * k
    readonly property real closed: -length * k

    Lathe { material: "brass"; bevel: 0.002; profile: [0,0, 0,rim / 2 * k, -0.008,rim / 2 * k, -0.010,r + 0.002, -0.077,r + 0.002, -0.077,r - 0.004] }
    Lathe { material: "hull"; bevel: 0.002; profile: [-0.07,r, closed + 0.012,r] }
    onlyWhole: Lathe { material: "hull"; bevel: 0.003; profile: [closed + 0.014,r, closed,r * 0.9, closed + 0.004,r * 0.7, closed + 0.012,0] }
    onlyFired: Lathe { visible: false; material: "hull"; bevel: 0.001
        profile: [closed + 0.014,r, -hull * k,r * 1.03, -hull * k,r * 0.94, closed + 0.02,r * 0.9, closed + 0.02,0] }
}
