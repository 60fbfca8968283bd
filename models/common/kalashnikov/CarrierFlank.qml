import Armourer

// The side of a Kalashnikov's bolt carrier that is visible in the ejection port, with an arch above the bolt. The
// handle grows out of it, runs in the slot under the cover, and ends in a rounded hook.
Node {
    material: "bright"
    Extrusion { width: 0.010; middle: -0.066; bevel: 0.002; round: 0.03
        outline: [-0.176,0.100, -0.176,0.142, 0.372,0.142, 0.372,0.044, 0.060,0.044, 0.040,0.074, -0.010,0.096, -0.080,0.100] }
    Pressed { y: -0.071; line: [0.130,0.068, 0.360,0.068]; width: 0.014; out: -0.004; soft: 0.004 } // the groove for the receiver's rail
    // its front end, which meets the breech
    Extrusion { width: 0.125; bevel: 0.004; round: 0.01; outline: [-0.178,0.104, -0.178,0.180, -0.10,0.180, -0.10,0.100, -0.135,0.100] }
    HandleHook { position: "0.036,0,0.117" }
}
