import QtQuick
import Armourer

// The magazine of thirty rounds that most rifles for 5.56 x 45 mm share. The bore lies at z 0, the closed bolt's face at x 0.
RifleMagazine {
    id: magazine; material: moulded ? "polymer" : "parkerised"
    property bool moulded: false // of plastic, which has ribs of its own
    property real tilts: 0 // degrees, in the mouth of its well
    position: "0.95,0,-1.25"
    fromAngle: "0,270,0"; toAngle: "0,270,0"
    Stretch { to: "0.24,0,-0.56"; turnsTo: Qt.vector3d(0, 270 + magazine.tilts, 0); letGo: Stretch.Stays }
    soundHome: "magazineInSteel"; soundUnlock: "magazineOutSteel"; soundFallDown: "fallSheet"
    Extrusion { width: 0.112; bevel: 0.026; outline: [0.394,-0.075, 0.394,-0.558, 0.393,-0.606, 0.390,-0.653, 0.385,-0.700, 0.379,-0.748, 0.370,-0.794, 0.360,-0.841, 0.347,-0.887, 0.333,-0.932, 0.043,-0.835, 0.053,-0.801, 0.063,-0.767, 0.070,-0.733, 0.077,-0.698, 0.082,-0.663, 0.085,-0.628, 0.087,-0.593, 0.088,-0.558, 0.088,-0.074] } // straight down to its middle, bent below
    Pressed { visible: !magazine.moulded; y: 0.056; bothSides: true; width: 0.086; out: 0.004; soft: 0.010; round: 0.2; line: [0.308,-0.36, 0.308,-0.558, 0.304,-0.643, 0.294,-0.728, 0.278,-0.812, 0.267,-0.850] } // two broad fields,
    Pressed { visible: !magazine.moulded; y: 0.056; bothSides: true; width: 0.086; out: 0.004; soft: 0.010; round: 0.2; line: [0.172,-0.36, 0.172,-0.558, 0.169,-0.631, 0.160,-0.703, 0.146,-0.774, 0.138,-0.808] }
    Pressed { visible: !magazine.moulded; y: 0.056; bothSides: true; outline: [0.390,-0.10, 0.390,-0.30, 0.092,-0.30, 0.092,-0.10]; round: 0.01; out: 0.002; soft: 0.004 } // and a plain neck, which the well guides
    Extrusion { width: 0.118; round: 0.008; outline: [0.344,-0.923, 0.336,-0.948, 0.030,-0.845, 0.038,-0.821] } // floor plate
    straight: 20; bend: 1.2; room: 4.8
}
