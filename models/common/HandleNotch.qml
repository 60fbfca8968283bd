import QtQuick
import Armourer

// The knob of a cocking handle: drawn right back, it turns up into a notch beside its slot, and stays there.
Toggle {
    drag: "0,0,0.1"; soundToggle: "soundOn"
    Notch { name: "InSlot"; at: 0 }
}
