import Armourer

// An open bolt: the sear holds it back until the trigger is pulled.
BoltCarrier { soundCaught: "latchHeavy" }
