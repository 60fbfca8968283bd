import Armourer

// An open bolt: the sear holds it back until the trigger is pulled.
StrikingBolt { sounds: "heavyBolt"; soundCaught: "latchHeavy" }
