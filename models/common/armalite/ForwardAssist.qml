import QtQuick
import Armourer

// A plunger that pushes an Armalite's carrier home when it has stopped short.
Release {
    onlyForFiring: true
    position: "0.78,-0.12,0.008"; soundPressed: "soundPush"; slidesTo: "0.754,-0.107,0.008"
    Lathe { material: "anodised"; position: "0.73,-0.098,0.008"; angles: "0,0,-27"; bevel: 0.009; profile: [0.064,0, 0.064,0.034, 0.036,0.034, 0.036,0.026, 0.0,0.026, 0.0,0] }
}
