import QtQuick
import Armourer

// Where the ForwardAssist sits: a short tube, set obliquely into the side of the upper receiver.
Lathe { material: "anodised"; position: "0.73,-0.098,0.008"; angles: "0,0,-27"; bevel: 0.005; profile: [0.03,0, 0.03,0.039, -0.02,0.039, -0.05,0.034, -0.072,0.022, -0.08,0] }
