import Armourer

// The magazine for thirty 5.45 mm rounds.
KalashnikovMagazine {
    id: box
    property string finish: "polymer"
    property bool ribbed: finish === "polymer" // bakelite ones are smooth
    mass: 0.25; followerMaterial: "polymer"
    soundIn: "magazineInPolymer"; soundOut: "magazineOutPolymer"; soundFallDown: "fallPolymer"
    Loft { material: box.finish; oval: [0.2]; widths: [0.128]; round: 1
        top: [0.354,-0.046, 0.351,-0.167, 0.342,-0.292, 0.324,-0.415, 0.300,-0.537, 0.268,-0.657, 0.229,-0.776, 0.182,-0.891, 0.129,-1.004]
        bottom: [0.030,-0.044, 0.028,-0.152, 0.020,-0.256, 0.005,-0.361, -0.016,-0.463, -0.043,-0.565, -0.076,-0.664, -0.115,-0.762, -0.160,-0.857] }
    // a little thicker along its rear and front edges
    Strip { material: box.finish; width: 0.1365; thickness: 0.046; round: 0
        path: [0.326,-0.081, 0.322,-0.192, 0.312,-0.303, 0.296,-0.414, 0.274,-0.523, 0.246,-0.631, 0.213,-0.737, 0.173,-0.841, 0.128,-0.943] }
    Strip { material: box.finish; width: 0.1365; thickness: 0.034; round: 0
        path: [0.052,-0.079, 0.048,-0.175, 0.040,-0.271, 0.026,-0.367, 0.007,-0.462, -0.017,-0.555, -0.046,-0.647, -0.080,-0.737, -0.119,-0.825] }
    // ribs along its curve, below a collar that rests against the receiver
    Pressed { visible: box.ribbed; material: box.finish; y: 0.064; bothSides: true; round: 0.05; width: 0.044; out: 0.011; soft: 0.009
        line: [0.128,-0.300, 0.116,-0.383, 0.089,-0.514, 0.052,-0.643, -0.021,-0.831] }
    Pressed { visible: box.ribbed; material: box.finish; y: 0.064; bothSides: true; round: 0.05; width: 0.044; out: 0.011; soft: 0.009
        line: [0.223,-0.315, 0.212,-0.400, 0.183,-0.538, 0.144,-0.673, 0.067,-0.871] }
    Loft { visible: box.ribbed; material: box.finish; oval: [0.2]; widths: [0.147]; bevel: 0.008; top: [0.354,-0.168, 0.351,-0.217, 0.347,-0.266]
        bottom: [0.025,-0.152, 0.022,-0.193, 0.019,-0.234] }
    // the rim for the floor plate
    Loft { material: box.finish; oval: [0.2]; widths: [0.139, 0.142]; bevel: 0.004; top: [0.156,-0.959, 0.133,-1.006]; bottom: [-0.144,-0.816, -0.163,-0.855] }
    FloorPlate { front: "-0.163,-0.855"; back: "0.133,-1.006"; wide: 0.134 } // the floor plate, slid over the rim
    pitch: 0.028; side: 0.0205; bend: 0.73
}
