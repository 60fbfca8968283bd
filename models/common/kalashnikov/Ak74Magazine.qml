import QtQuick
import Armourer

// Thirty rounds of 5.45 mm.
Magazine {
    id: box
    property string of: "polymer"
    property bool ribbed: of === "polymer" // bakelite ones are smooth
    required property MagazineFeed feed
    property alias rounds: rounds
    property alias follower: follower
    position: "0.55,-0.067,-0.72"; mass: 0.25
    home: "0.08,0,0"; toAngle: "0,25,0"; seat: 0.2
    Stretch { name: "Rocking"; to: "0.07,0,-0.03"; turnsTo: "0,25,0"; letGo: Stretch.Off; time: 0.05 }
    Stretch { to: "0,0,-0.32"; letGo: Stretch.Stays }
    givesWay: 0.75; reloadObject: ammoBox
    soundIn: "magazineInPolymer"; soundOut: "magazineOutPolymer"; soundFallDown: "fallPolymer"
    Loft { material: box.of; oval: [0.2]; widths: [0.128]; round: 1; top: [0.354,-0.045, 0.347,-0.237, 0.327,-0.428, 0.294,-0.618, 0.247,-0.804, 0.188,-0.987]; bottom: [0.030,-0.045, 0.024,-0.215, 0.006,-0.383, -0.023,-0.550, -0.064,-0.715, -0.117,-0.876] }
    // a little thicker along its spine and its front
    Strip { material: box.of; width: 0.1365; thickness: 0.046; round: 0; path: [0.322,-0.08, 0.316,-0.237, 0.306,-0.330, 0.287,-0.472, 0.261,-0.612, 0.228,-0.751, 0.175,-0.930] }
    Strip { material: box.of; width: 0.1365; thickness: 0.034; round: 0; path: [0.053,-0.08, 0.049,-0.220, 0.040,-0.301, 0.023,-0.428, 0.000,-0.554, -0.030,-0.679, -0.080,-0.842] }
    Node { // ribs along its curve, below a collar that bears against the receiver
        visible: box.ribbed
        Extrusion { material: box.of; width: 0.152; bevel: 0.011; round: 0.012; outline: [0.124,-0.248, 0.117,-0.322, 0.107,-0.395, 0.096,-0.468, 0.083,-0.541, 0.068,-0.614, 0.050,-0.685, 0.030,-0.757, 0.007,-0.827, 0.035,-0.836, 0.058,-0.765, 0.078,-0.693, 0.096,-0.620, 0.112,-0.547, 0.125,-0.473, 0.136,-0.399, 0.146,-0.325, 0.153,-0.251] }
        Extrusion { material: box.of; width: 0.152; bevel: 0.011; round: 0.012; outline: [0.221,-0.256, 0.213,-0.332, 0.204,-0.408, 0.192,-0.484, 0.178,-0.560, 0.162,-0.635, 0.144,-0.710, 0.123,-0.784, 0.100,-0.857, 0.127,-0.866, 0.151,-0.792, 0.172,-0.717, 0.191,-0.642, 0.207,-0.566, 0.221,-0.489, 0.233,-0.412, 0.242,-0.335, 0.250,-0.258] }
        Loft { material: box.of; oval: [0.2]; widths: [0.147]; bevel: 0.008; top: [0.352,-0.164, 0.346,-0.260]; bottom: [0.026,-0.151, 0.021,-0.235] }
    }
    Loft { material: box.of; oval: [0.2]; widths: [0.139, 0.142]; bevel: 0.004; top: [0.204,-0.940, 0.192,-0.986]; bottom: [-0.108,-0.829, -0.122,-0.874] } // its rim,
    Loft { oval: [0.2]; widths: [0.138]; bevel: 0.003; top: [0.192,-0.986, 0.187,-1.002]; bottom: [-0.124,-0.874, -0.129,-0.890] } // on which the floor plate is slid
    Extrusion { width: 0.012; middle: 0.055; bevel: 0.003; outline: [0.13,-0.05, 0.15,-0.005, 0.33,-0.005, 0.35,-0.05]; count: 2; step: "0,-0.11,0" } // lips
    Extrusion { width: 0.08; bevel: 0.004; outline: [0.012,-0.05, 0.012,-0.02, 0.04,-0.02, 0.04,-0.05] } // hook
    Extrusion { width: 0.05; bevel: 0.004; outline: [0.34,-0.12, 0.34,-0.085, 0.375,-0.085, 0.365,-0.12] } // under the catch
    stack: PressedStack {
        id: rounds
        feed: box.feed; byBolt: [0.5,1, 0.75,0.7, 0.76,0]; byCarrier: [0.08,1, 0.28,0.8, 0.39,0]; followerByBolt: [0,1, 0.32,0, 0.5,1, 0.72,0]; followerByCarrier: [0.09,1, 0.3,0]
        position: "0.33,0,-0.045" // base of the top round, under the bolt's path
        capacity: 30; pitch: 0.028; side: 0.0205; bend: 0.62
        follower: Detail { id: follower; position: "0.33,0,-0.045"; Extrusion { material: "polymer"; width: 0.1; bevel: 0.005; outline: [0.06,-0.075, 0.06,-0.045, 0.33,-0.045, 0.33,-0.075] } }
        coil: Component { MagazineCoil { from: -0.05; to: -0.24 } }
    }
}
