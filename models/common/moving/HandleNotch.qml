import Armourer

// The knob of a cocking handle. Drawn fully back, it can be turned up into a notch beside its slot, where it stays.
Toggle {
    fingerWay: "0,0,0.1"; soundToggle: "soundOn"
    Notch { name: "InSlot"; at: 0 }
}
