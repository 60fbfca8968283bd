import Armourer

// A groove milled into both sides of a bolt or carrier. In most the receiver's rails run.
Pressed { bothSides: true; width: 0.024; out: -0.008; soft: 0.004 }
