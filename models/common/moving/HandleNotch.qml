import Armourer

// The knob of a cocking handle. Drawn fully back, it can be turned up into a notch beside its slot, where it stays.
Toggle {
    id: knob
    required property Detail handle
    drawnBy: handle; handsTo: handle; handsWhen: knob.InSlot
    fingerWay: "0,0,0.1"; soundToggle: "soundOn"
    Notch { name: "InSlot"; at: 0 }
    Notch { name: "Notched"; at: 1; when: handle.out > 0.95 }
}
