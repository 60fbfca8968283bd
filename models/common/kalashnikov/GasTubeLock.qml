import QtQuick
import Armourer

// The lever at a Kalashnikov's rear sight: turned up, it lets the gas tube go.
Toggle {
    locked: gasTubeLock.Open && !gasTube.On && !gasTube.Off
    position: "-0.34,-0.085,0.15"
    clicksAt: 0.8; springs: false; apart: 1
    Notch { name: "Closed"; at: 90 }
    Notch { name: "Open"; at: 10 }
    soundToggle: "latchLight"
    Extrusion { width: 0.018; middle: -0.086; bevel: 0.004; round: 0.015; outline: [-0.365,0.125, -0.365,0.175, -0.20,0.17, -0.165,0.155, -0.19,0.135] }
}
