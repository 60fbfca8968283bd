import Armourer

// A bolt or bolt carrier that sounds heavy.
Carrier { sounds: "heavyBolt" }
