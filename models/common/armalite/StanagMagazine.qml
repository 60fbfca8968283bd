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
    Pressed { visible: !magazine.moulded; y: 0.056; bothSides: true; width: 0.040; out: 0.007; line: [0.330,-0.36, 0.330,-0.558, 0.326,-0.646, 0.316,-0.734, 0.299,-0.821, 0.287,-0.863] }
    Pressed { visible: !magazine.moulded; y: 0.056; bothSides: true; width: 0.040; out: 0.007; line: [0.240,-0.36, 0.240,-0.558, 0.237,-0.639, 0.227,-0.720, 0.211,-0.800, 0.201,-0.839] }
    Pressed { visible: !magazine.moulded; y: 0.056; bothSides: true; width: 0.040; out: 0.007; line: [0.150,-0.36, 0.150,-0.558, 0.147,-0.629, 0.139,-0.700, 0.126,-0.770, 0.117,-0.805] }
    Extrusion { width: 0.118; round: 0.008; outline: [0.344,-0.923, 0.336,-0.948, 0.030,-0.845, 0.038,-0.821] } // floor plate
    straight: 20; bend: 1.2; room: 4.8
}
