import Armourer

// A heavy bolt, or what carries it. While a shot throws it back, no finger has it.
Carrier {
    id: carrier
    locked: carrier.thrownBack; sounds: "heavyBolt"
}
