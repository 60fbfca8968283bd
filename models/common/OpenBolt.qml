import Armourer

// One that waits behind, where the sear has caught it.
BoltCarrier { soundCaught: "latchHeavy" }
