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
    Extrusion { material: "anodised"; width: 0.112; bevel: 0.014; outline: [0.394,-0.075, 0.394,-0.400, 0.393,-0.467, 0.390,-0.535, 0.384,-0.602, 0.376,-0.669, 0.366,-0.736, 0.354,-0.802, 0.340,-0.868, 0.324,-0.934, 0.028,-0.855, 0.042,-0.799, 0.054,-0.743, 0.065,-0.686, 0.073,-0.629, 0.080,-0.572, 0.084,-0.515, 0.087,-0.457, 0.088,-0.400, 0.088,-0.074] } // straight in its well, bent below it
    Strip { material: "anodised"; width: 0.120; thickness: 0.030; round: 0; path: [0.330,-0.340, 0.330,-0.400, 0.329,-0.457, 0.327,-0.513, 0.323,-0.570, 0.317,-0.626, 0.310,-0.683, 0.301,-0.739, 0.291,-0.794, 0.279,-0.850] } // ribs
    Strip { material: "anodised"; width: 0.120; thickness: 0.030; round: 0; path: [0.240,-0.340, 0.240,-0.400, 0.239,-0.454, 0.237,-0.508, 0.233,-0.562, 0.228,-0.616, 0.221,-0.670, 0.212,-0.723, 0.203,-0.777, 0.191,-0.829] }
    Strip { material: "anodised"; width: 0.120; thickness: 0.030; round: 0; path: [0.150,-0.340, 0.150,-0.400, 0.149,-0.452, 0.147,-0.503, 0.143,-0.555, 0.138,-0.606, 0.132,-0.657, 0.124,-0.708, 0.114,-0.759, 0.103,-0.809] }
    Extrusion { material: "anodised"; width: 0.118; round: 0.008; outline: [0.335,-0.916, 0.328,-0.942, 0.021,-0.859, 0.027,-0.837] } // floor plate
    Extrusion { material: "anodised"; width: 0.01; middle: 0.05; bevel: 0.003; outline: [0.20,-0.08, 0.21,-0.052, 0.395,-0.052, 0.405,-0.08]; count: 2; step: "0,-0.1,0" } // lips
    stack: PressedStack {
        id: rounds
        feed: magazine.feed; byBolt: magazine.byBolt; byCarrier: magazine.byCarrier; followerByBolt: magazine.followerByBolt; followerByCarrier: magazine.followerByCarrier
        position: "0.385,0,-0.068" // base of the top round, under the bolt's path
        capacity: 30; pitch: 0.0245; side: 0.024; straight: 14; bend: 0.73; room: 4.8
        follower: Detail { position: "0.385,0,-0.068"; Extrusion { material: "polymer"; width: 0.09; bevel: 0.005; outline: [0.095,-0.10, 0.095,-0.07, 0.385,-0.07, 0.385,-0.10] } }
        coil: Component { MagazineCoil { from: -0.04; to: -0.25; wide: 0.06 } }
    }
}
