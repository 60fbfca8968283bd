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
    Extrusion { material: "anodised"; width: 0.112; bevel: 0.014; outline: [0.394,-0.075, 0.394,-0.435, 0.393,-0.497, 0.391,-0.559, 0.388,-0.621, 0.383,-0.682, 0.377,-0.744, 0.370,-0.805, 0.361,-0.866, 0.351,-0.927, 0.050,-0.869, 0.059,-0.815, 0.067,-0.761, 0.073,-0.707, 0.079,-0.653, 0.083,-0.599, 0.086,-0.544, 0.087,-0.490, 0.088,-0.435, 0.088,-0.074] }
    Strip { material: "anodised"; width: 0.120; thickness: 0.030; round: 0; path: [0.330,-0.340, 0.330,-0.435, 0.329,-0.488, 0.328,-0.541, 0.325,-0.594, 0.322,-0.647, 0.317,-0.699, 0.312,-0.752, 0.305,-0.804, 0.298,-0.857] } // ribs
    Strip { material: "anodised"; width: 0.120; thickness: 0.030; round: 0; path: [0.240,-0.340, 0.240,-0.435, 0.240,-0.487, 0.238,-0.538, 0.236,-0.589, 0.232,-0.640, 0.228,-0.691, 0.222,-0.742, 0.216,-0.792, 0.209,-0.843] }
    Strip { material: "anodised"; width: 0.120; thickness: 0.030; round: 0; path: [0.150,-0.340, 0.150,-0.435, 0.150,-0.485, 0.148,-0.534, 0.146,-0.584, 0.142,-0.633, 0.138,-0.682, 0.133,-0.731, 0.127,-0.780, 0.120,-0.829] }
    Extrusion { material: "anodised"; width: 0.118; round: 0.008; outline: [0.357,-0.908, 0.353,-0.932, 0.044,-0.877, 0.048,-0.853] } // floor plate
    Extrusion { material: "anodised"; width: 0.01; middle: 0.05; bevel: 0.003; outline: [0.20,-0.08, 0.21,-0.052, 0.395,-0.052, 0.405,-0.08]; count: 2; step: "0,-0.1,0" } // lips
    stack: PressedStack {
        id: rounds
        feed: magazine.feed; byBolt: magazine.byBolt; byCarrier: magazine.byCarrier; followerByBolt: magazine.followerByBolt; followerByCarrier: magazine.followerByCarrier
        position: "0.385,0,-0.068" // base of the top round, under the bolt's path
        capacity: 30; pitch: 0.0245; side: 0.024; straight: 15; bend: 0.5; room: 4.8
        follower: Detail { position: "0.385,0,-0.068"; Extrusion { material: "polymer"; width: 0.09; bevel: 0.005; outline: [0.095,-0.10, 0.095,-0.07, 0.385,-0.07, 0.385,-0.10] } }
        coil: Component { MagazineCoil { from: -0.04; to: -0.25; wide: 0.06 } }
    }
}
