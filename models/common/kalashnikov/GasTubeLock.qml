import Armourer

// The lever at a Kalashnikov's rear sight. Turned up, it releases the gas tube. The scene must have a `gasTube`.
Toggle {
    id: lock; material: "steel" // paler than the sight, on which it must be seen
    lockedWhen: lock.Open && gasTube.Between
    position: "-0.34,-0.085,0.15"
    apart: "Open"
    Notch { name: "Closed"; at: 90 }
    Notch { name: "Open"; at: 10 }
    soundToggle: "latchLight"
    Extrusion { width: 0.016; middle: -0.088; round: 0.012
        outline: [-0.372,0.138, -0.355,0.126, -0.325,0.130, -0.200,0.142, -0.168,0.146, -0.166,0.160, -0.200,0.168, -0.325,0.172, -0.355,0.174, -0.372,0.162] }
    Block { width: 0.040; middle: -0.100; round: 0.005; corners: [-0.184,0.142, -0.166,0.164] } // bent out for the finger
    Pin { x: -0.34; z: 0.15; radius: 0.015; from: -0.104; to: -0.07 } // its axle, which goes through the sight's block
    TouchBox { position: "-0.26,-0.10,0.15"; size: "0.24,0.08,0.10" }
}
