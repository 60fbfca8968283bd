import Armourer

// A heavy bolt or bolt carrier. A finger can't take it while a shot throws it back.
Carrier {
    id: carrier
    sounds: "heavyBolt"
}
