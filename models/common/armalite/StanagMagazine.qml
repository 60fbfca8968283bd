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
    Extrusion { material: "anodised"; width: 0.112; bevel: 0.014; outline: [0.394,-0.075, 0.394,-0.500, 0.393,-0.563, 0.389,-0.626, 0.382,-0.688, 0.373,-0.750, 0.361,-0.812, 0.346,-0.873, 0.329,-0.934, 0.037,-0.844, 0.050,-0.796, 0.062,-0.748, 0.071,-0.699, 0.078,-0.649, 0.084,-0.600, 0.087,-0.550, 0.088,-0.500, 0.088,-0.074] } // straight above, bent in its lower half
    Strip { material: "anodised"; width: 0.120; thickness: 0.030; round: 0; path: [0.330,-0.340, 0.330,-0.500, 0.329,-0.558, 0.325,-0.616, 0.319,-0.673, 0.311,-0.730, 0.301,-0.787, 0.288,-0.844] } // ribs
    Strip { material: "anodised"; width: 0.120; thickness: 0.030; round: 0; path: [0.240,-0.340, 0.240,-0.500, 0.239,-0.554, 0.236,-0.608, 0.230,-0.662, 0.222,-0.716, 0.213,-0.769, 0.200,-0.822] }
    Strip { material: "anodised"; width: 0.120; thickness: 0.030; round: 0; path: [0.150,-0.340, 0.150,-0.500, 0.149,-0.550, 0.146,-0.601, 0.141,-0.651, 0.134,-0.701, 0.124,-0.751, 0.113,-0.800] }
    Extrusion { material: "anodised"; width: 0.118; round: 0.008; outline: [0.340,-0.918, 0.333,-0.943, 0.028,-0.850, 0.036,-0.825] } // floor plate
    Extrusion { material: "anodised"; width: 0.01; middle: 0.05; bevel: 0.003; outline: [0.20,-0.08, 0.21,-0.052, 0.395,-0.052, 0.405,-0.08]; count: 2; step: "0,-0.1,0" } // lips
    stack: PressedStack {
        id: rounds
        feed: magazine.feed; byBolt: magazine.byBolt; byCarrier: magazine.byCarrier; followerByBolt: magazine.followerByBolt; followerByCarrier: magazine.followerByCarrier
        position: "0.385,0,-0.068" // base of the top round, under the bolt's path
        capacity: 30; pitch: 0.0245; side: 0.024; straight: 18; bend: 0.95; room: 4.8
        follower: Detail { position: "0.385,0,-0.068"; Extrusion { material: "polymer"; width: 0.09; bevel: 0.005; outline: [0.095,-0.10, 0.095,-0.07, 0.385,-0.07, 0.385,-0.10] } }
        coil: Component { MagazineCoil { from: -0.04; to: -0.25; wide: 0.06 } }
    }
}
