import Armourer

// A barrel whose square block fills the ejection port, and so locks it to the slide. A cam
// below it draws it down when it moves back in the frame.
TippingBarrel {
    required property real muzzle    // the x coordinate of the muzzle's front end
    required property real roof      // the z coordinate of its block's top
    property real neck: 0.067        // its radius behind the muzzle
    origin: muzzle + 0.09
    Lathe { profile: [muzzle,0.045, muzzle,0.06, muzzle + 0.01,0.067, muzzle + 0.17,0.067, muzzle + 0.21,neck, -0.33,neck, -0.33,0.05] }
    Extrusion { width: 0.165; bevel: 0.010; outline: [-0.34,-0.07, -0.34,roof, -0.024,roof, -0.024,-0.05, -0.05,-0.07] }
    Extrusion { width: 0.088; bevel: 0.006; outline: [-0.05,roof - 0.040, -0.05,roof, 0.0,roof, 0.0,roof - 0.036] } // its hood reaches back over the round
    ChamberMouth { rear: -0.024 }
    Marking { text: "9x19"; x: -0.17; z: roof - 0.040; y: 0.0825; height: 0.024 }
    Extrusion { width: 0.09; bevel: 0.006; round: 0.012
        outline: [-0.30,-0.06, -0.285,-0.14, -0.24,-0.205, -0.12,-0.205, -0.12,-0.16, -0.05,-0.13, -0.03,-0.06] }
}
