import QtQuick
import Armourer

// The magazine of thirty rounds that most rifles for 5.56 x 45 mm share. The bore lies at z 0, the closed bolt's face at x 0.
Magazine {
    id: magazine
    property MagazineFeed feed
    readonly property alias rounds: rounds
    property var byBolt: [0,0.77]               // how far that presses the rounds down, by how far the carrier is back
    property var byCarrier: [0.5,0.77, 0.51,0]
    property var followerByBolt: [0.85,1.2, 0.94,0]
    property var followerByCarrier: [0.65,1.2, 0.66,0]
    property real tilts: 0 // degrees, in the mouth of its well
    position: "0.95,0,-1.25"; mass: 0.15
    fromAngle: "0,270,0"; toAngle: "0,270,0"
    home: "0.24,0,-0.2"
    Stretch { to: "0.24,0,-0.56"; turnsTo: Qt.vector3d(0, 270 + magazine.tilts, 0); letGo: Stretch.Stays }
    givesWay: 0.3
    soundHome: "magazineInSteel"; soundUnlock: "magazineOutSteel"; soundFallDown: "fallSheet"
    Extrusion { material: "parkerised"; width: 0.112; bevel: 0.014; round: 0.02; outline: [0.407,-0.075, 0.401,-0.233, 0.384,-0.397, 0.355,-0.559, 0.316,-0.719, 0.265,-0.876, -0.048,-0.762, -0.005,-0.627, 0.030,-0.490, 0.054,-0.350, 0.069,-0.210, 0.074,-0.074] }
    Strip { material: "parkerised"; width: 0.119; thickness: 0.028; round: 0.2; path: [0.127,-0.342, 0.106,-0.469, 0.078,-0.594, 0.037,-0.734] } // ribs
    Strip { material: "parkerised"; width: 0.119; thickness: 0.028; round: 0.2; path: [0.221,-0.354, 0.200,-0.487, 0.170,-0.617, 0.127,-0.764] }
    Strip { material: "parkerised"; width: 0.119; thickness: 0.028; round: 0.2; path: [0.315,-0.367, 0.293,-0.505, 0.262,-0.641, 0.217,-0.794] }
    Extrusion { material: "parkerised"; width: 0.125; round: 0.008; outline: [0.274,-0.875, 0.265,-0.898, -0.065,-0.775, -0.057,-0.755] } // floor plate
    Extrusion { material: "parkerised"; width: 0.01; middle: 0.05; bevel: 0.003; outline: [0.20,-0.08, 0.21,-0.052, 0.395,-0.052, 0.405,-0.08]; count: 2; step: "0,-0.1,0" } // lips
    stack: PressedStack {
        id: rounds
        feed: magazine.feed; byBolt: magazine.byBolt; byCarrier: magazine.byCarrier; followerByBolt: magazine.followerByBolt; followerByCarrier: magazine.followerByCarrier
        position: "0.385,0,-0.068" // base of the top round, under the bolt's path
        capacity: 30; pitch: 0.0245; side: 0.024; bend: 0.6
        follower: Detail { position: "0.385,0,-0.068"; Extrusion { material: "polymer"; width: 0.09; bevel: 0.005; outline: [0.095,-0.10, 0.095,-0.07, 0.385,-0.07, 0.385,-0.10] } }
        coil: Component { MagazineCoil { from: -0.04; to: -0.25; wide: 0.06 } }
    }
}
