import QtQuick
import Armourer

// A plunger that pushes an Armalite's carrier home when it has stopped short.
Release {
    onlyForFiring: true
    position: "0.87,-0.1,0.01"; soundPressed: "soundPush"; moveBoundsObj: Segment { from: "0.87,-0.1,0.01"; to: "0.83,-0.1,0.01" }
    Lathe { material: "anodised"; axis: 0.012; middle: -0.115; bevel: 0.01; profile: [0.885,0, 0.885,0.035, 0.850,0.035, 0.845,0.022, 0.80,0.022, 0.80,0] }
}
