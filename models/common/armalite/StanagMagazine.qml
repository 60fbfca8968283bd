import Armourer

// The magazine for thirty rounds that most 5.56 x 45 mm rifles share. The bore is at z 0, the closed bolt's face at x 0.
RifleMagazine {
    id: magazine; material: moulded ? "polymer" : "parkerised"
    property bool moulded: false // made of plastic; the scene then adds the ribs
    property real tilts: 0 // degrees by which it tilts in the mouth of the well
    homeAngles: "0,270,0"
    Stretch { to: "0.24,0,-0.49"; turnsTo: Qt.vector3d(0, 270 + magazine.tilts, 0) }
    soundHome: "magazineInSteel"; soundUnlock: "magazineOutSteel"; soundFallDown: "fallSheet"
    // straight in its upper half, bent below
    Extrusion { width: 0.112; bevel: 0.016; outline: [0.394,-0.075, 0.394,-0.558, 0.393,-0.606, 0.390,-0.653, 0.385,-0.700, 0.379,-0.748, 0.370,-0.794,
            0.360,-0.841, 0.347,-0.887, 0.333,-0.932, 0.043,-0.835, 0.053,-0.801, 0.063,-0.767, 0.070,-0.733, 0.077,-0.698, 0.082,-0.663, 0.085,-0.628,
            0.087,-0.593, 0.088,-0.558, 0.088,-0.074] }
    // two broad raised fields on each side
    Pressed { visible: !magazine.moulded; y: 0.056; bothSides: true; round: 0.016; out: 0.008; soft: 0.014
        outline: [0.373,-0.360, 0.373,-0.558, 0.369,-0.651, 0.358,-0.744, 0.339,-0.836, 0.320,-0.900, 0.203,-0.864,
            0.220,-0.806, 0.237,-0.724, 0.247,-0.641, 0.250,-0.558, 0.250,-0.360] }
    Pressed { visible: !magazine.moulded; y: 0.056; bothSides: true; round: 0.016; out: 0.008; soft: 0.014
        outline: [0.232,-0.360, 0.232,-0.558, 0.228,-0.640, 0.219,-0.722, 0.203,-0.802, 0.186,-0.859, 0.069,-0.822,
            0.084,-0.772, 0.098,-0.702, 0.106,-0.630, 0.109,-0.558, 0.109,-0.360] }
    // the plain neck, which the well guides
    Pressed { visible: !magazine.moulded; y: 0.056; bothSides: true; outline: [0.390,-0.10, 0.390,-0.30, 0.092,-0.30, 0.092,-0.10]; round: 0.01; out: 0.002
        soft: 0.004 }
    Extrusion { width: 0.120; bevel: 0.003; round: 0.004; outline: [0.340,-0.930, 0.335,-0.944, 0.032,-0.843, 0.037,-0.829] } // floor plate
    straight: 20; bend: 1.2; room: 4.8
}
