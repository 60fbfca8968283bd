import QtQuick
import Armourer

// Of the VSS and all that share its cartridge: for 10, 20 or 30 rounds.
Magazine {
    id: box
    property int capacity: 10
    required property MagazineFeed feed
    property alias rounds: rounds
    position: "0.55,-0.067,-0.72"; mass: 0.2
    home: "0.08,0,0"; toAngle: "0,20,0"; seat: 0.2
    Stretch { name: "Rocking"; to: "0.07,0,-0.03"; turnsTo: "0,20,0"; letGo: Stretch.Off; time: 0.05 }
    Stretch { to: "0,0,-0.32"; letGo: Stretch.Stays }
    givesWay: 0.75; reloadObject: ammoBox
    soundIn: "magazineInPolymer"; soundOut: "magazineOutPolymer"; soundFallDown: "fallPolymer"
    Extrusion { width: 0.012; middle: 0.055; bevel: 0.003; outline: [0.13,-0.05, 0.15,-0.015, 0.33,-0.015, 0.35,-0.05]; count: 2; step: "0,-0.11,0" } // lips
    Extrusion { width: 0.08; bevel: 0.004; outline: [0.012,-0.05, 0.012,-0.02, 0.04,-0.02, 0.04,-0.05] } // hook
    Extrusion { width: 0.05; bevel: 0.004; outline: [0.34,-0.11, 0.34,-0.075, 0.375,-0.075, 0.365,-0.11] } // under the catch
    readonly property var back: ({10: [0.354,-0.045, 0.352,-0.20, 0.335,-0.37], 20: [0.354,-0.045, 0.348,-0.30, 0.325,-0.50, 0.295,-0.67], 30: [0.354,-0.045, 0.348,-0.33, 0.295,-0.70, 0.245,-0.93]})[capacity]
    readonly property var front: ({10: [0.03,-0.045, 0.026,-0.17, 0.006,-0.33], 20: [0.03,-0.045, 0.022,-0.26, -0.002,-0.45, -0.03,-0.60], 30: [0.03,-0.045, 0.02,-0.28, -0.035,-0.61, -0.075,-0.83]})[capacity]
    function rib(share) { // from a little below its mouth to a little above its foot
        const line = back.map((value, i) => front[i] + (value - front[i]) * share), last = line.length - 1
        const between = (a, b, way) => [line[a] + (line[b] - line[a]) * way, line[a + 1] + (line[b + 1] - line[a + 1]) * way]
        return [...between(0, 2, 0.6), ...line.slice(2, -2), ...between(last - 1, last - 3, 0.1)]
    }
    Loft { material: "polymer"; oval: [0.2]; widths: [0.135]; round: 1; top: box.back; bottom: box.front }
    Loft { material: "polymer"; widths: [0.154]; bevel: 0.009; round: 1; top: box.rib(0.25); bottom: box.rib(0.15) } // ribs
    Loft { material: "polymer"; widths: [0.154]; bevel: 0.009; round: 1; top: box.rib(0.55); bottom: box.rib(0.45) }
    Loft { material: "polymer"; widths: [0.154]; bevel: 0.009; round: 1; top: box.rib(0.85); bottom: box.rib(0.75) }
    Extrusion {
        material: "polymer"; width: 0.142; bevel: 0.005; round: 0.008
        outline: ({10: [0.0,-0.328, 0.341,-0.368, 0.339,-0.388, -0.002,-0.348], 20: [-0.036,-0.597, 0.301,-0.667, 0.297,-0.688, -0.041,-0.618], 30: [-0.082,-0.828, 0.250,-0.928, 0.245,-0.949, -0.088,-0.849]})[box.capacity]
    }
    stack: PressedStack {
        id: rounds
        feed: box.feed; byBolt: [0.5,1, 0.75,0.7, 0.76,0]; byCarrier: [0.08,1, 0.28,0.8, 0.39,0]; followerByBolt: [0,1, 0.32,0, 0.5,1, 0.72,0]; followerByCarrier: [0.09,1, 0.3,0]
        position: "0.33,0,-0.045" // base of the top round, under the bolt's path
        capacity: box.capacity; pitch: 0.028; side: 0.025; bend: 0.5; room: 1.5
        follower: Detail { position: "0.33,0,-0.045"; Extrusion { material: "polymer"; width: 0.1; bevel: 0.005; outline: [0.06,-0.075, 0.06,-0.045, 0.33,-0.045, 0.33,-0.075] } }
        coil: Component { MagazineCoil { from: -0.05; to: -0.24 } }
    }
}
