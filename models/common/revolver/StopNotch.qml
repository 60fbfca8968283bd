import Armourer

// The notch for one chamber. StopNotches has those for all chambers.
Pressed {
    id: notch
    required property real radius
    required property real x
    y: notch.radius + 0.0012; out: -0.020; soft: 0.007; round: 0.008
    outline: [x - 0.019,-0.015, x + 0.019,-0.015, x + 0.015,0.015, x - 0.015,0.015]
}
