import Armourer

// An open bolt: the sear holds it back until the trigger is pulled.
HeavyCarrier { soundCaught: "latchHeavy" }
