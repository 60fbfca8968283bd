import Armourer

// The fore-end of a pump gun, with its action bars: only hands move it, and it stays where they leave it.
Carrier {
    thrownBackWhen: false; sprungWhen: false
    soundFront: "pumpFront"; soundBack: "pumpBack"; soundFallDown: "fallWood"; lockedText: "PumpIsLocked"
}
