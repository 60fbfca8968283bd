import Armourer

// The rail on which sights are clamped, with a tooth every 10 mm. It turns to glass together with the part that carries it.
Block {
    required property real from // x of its first tooth
    required property int teeth
    required property real top  // z
    width: 0.084; bevel: 0.003; corners: [from - 0.004,top - 0.04, from + 0.05 * teeth - 0.022,top - 0.015]
    Block { width: 0.100; bevel: 0.004; corners: [from - 0.002,top - 0.030, from + 0.05 * teeth - 0.024,top - 0.014] } // the slots end above the rail's sides
    Block { width: 0.106; bevel: 0.008; corners: [from,top - 0.022, from + 0.026,top]; count: teeth; step: "0.05,0,0" }
}
