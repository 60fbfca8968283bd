import Armourer

// The slanted slot in the round lower half of a carrier: in it runs the pin that turns the bolt.
Pressed { material: "engraved"; y: -0.056; bothSides: true; line: [0.132,-0.022, 0.195,0.004]; width: 0.022; out: 0.004; soft: 0.001 }
