import Armourer

// The letters to which the end of a Kalashnikov's selector points: automatic fire, bursts if it has them, single shots. On safe it lies
// over the letter for that, if there is one.
Marking {
    property string safe: "П"
    property string burst
    text: "АВ"; x: 0.192; y: -0.0925; z: 0.026; height: 0.018
    Marking { visible: safe; text: safe; x: 0.300; y: -0.0925; z: 0.036; height: 0.018 }
    Marking { visible: burst; material: "white"; text: burst; x: 0.202; y: -0.0925; z: -0.002; height: 0.018 }
    Marking { text: "ОД"; x: 0.188; y: -0.0925; z: -0.107; height: 0.018 }
}
