import Armourer

// The letters beside the safety lever of a Kalashnikov: safe, automatic fire, bursts if it has them, single shots.
Marking {
    property string burst
    text: "П"; x: 0.375; y: -0.0925; z: 0.026; height: 0.018 // placed so that the lever does not cover them
    Marking { text: "АВ"; x: 0.375; y: -0.0925; z: burst ? 0.004 : -0.004; height: 0.018 }
    Marking { visible: burst; material: "white"; text: burst; x: 0.375; y: -0.0925; z: -0.018; height: 0.018 }
    Marking { text: "ОД"; x: 0.375; y: -0.0925; z: burst ? -0.040 : -0.034; height: 0.018 }
}
