import Armourer

// A bolt carrier whose block stands over the bolt and reaches down behind it. A sleeve in front holds the bolt. The bore is at
// z 0, the closed bolt's face at x 0.
HeavyCarrier {
    property real top: 0.135        // z of its block
    property real low: -0.055
    required property real half     // half the block's width
    material: "parkerised"; allAngles: "0,90,0"; mass: 0.4; soundFallDown: "fallSteelHeavy"
    Extrusion { width: 2 * half; bevel: 0.007; round: 0.010 // its rear lets the hammer rise
        outline: [0.10,0.045, 0.10,top - 0.02, 0.12,top, 0.60,top, 0.60,low + 0.045, 0.55,low, 0.30,low, 0.28,0.045] }
    Lathe { profile: [0.30,0.034, 0.30,0.060, 0.18,0.060, 0.175,0.056, 0.16,0.056, 0.16,0.036] }
    SideGroove { y: half; line: [0.14,top - 0.035, 0.56,top - 0.035] }
    SideGroove { y: half; line: [0.35,0.022, 0.55,0.022] }
}
