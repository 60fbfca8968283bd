import QtQuick
import Armourer

// Of the VSS and all that share its cartridge: for 10, 20 or 30 rounds.
Magazine {
    id: box; material: "polymer"
    property int capacity: 10
    required property MagazineFeed feed
    property alias rounds: rounds
    position: "0.55,-0.067,-0.72"; mass: 0.2
    home: "0.08,0,0"; toAngle: "0,20,0"; seat: 0.2
    Stretch { name: "Rocking"; to: "0.07,0,-0.03"; turnsTo: "0,20,0"; letGo: Stretch.Off; time: 0.05 }
    Stretch { to: "0,0,-0.32"; letGo: Stretch.Stays }
    givesWay: 0.75
    soundIn: "magazineInPolymer"; soundOut: "magazineOutPolymer"; soundFallDown: "fallPolymer"
    Extrusion { material: "blued"; width: 0.012; middle: 0.055; bothSides: true; bevel: 0.003; outline: [0.13,-0.05, 0.15,-0.015, 0.33,-0.015, 0.35,-0.05] } // lips
    Block { material: "blued"; width: 0.08; bevel: 0.004; corners: [0.012,-0.05, 0.04,-0.02] } // hook
    Extrusion { material: "blued"; width: 0.05; bevel: 0.004; outline: [0.34,-0.11, 0.34,-0.075, 0.375,-0.075, 0.365,-0.11] } // under the catch
    readonly property real pitch: 0.028
    readonly property real bend: capacity > 20 ? 0.8 : 0.5
    readonly property real end: ({10: 0.325, 20: 0.625, 30: 0.88})[capacity] // how far down its spine reaches
    function along(x, from, to) { // the magazine's curve through x at its mouth: an arc round the same middle as its rounds'
        const radius = pitch / (bend * Math.PI / 180), points = []
        for (let i = 0; i <= 6; ++i) {
            const angle = (from + (to - from) * i / 6) / radius
            points.push(0.33 - radius + (radius + x - 0.33) * Math.cos(angle), -0.045 - (radius + x - 0.33) * Math.sin(angle))
        }
        return points
    }
    Loft { oval: [0.2]; widths: [0.135]; round: 1; top: box.along(0.354, 0, box.end); bottom: box.along(0.034, 0, box.end) }
    Loft { widths: [0.154]; bevel: 0.009; round: 1; top: box.along(0.120, 0.1, box.end - 0.04); bottom: box.along(0.088, 0.1, box.end - 0.04) } // ribs
    Loft { widths: [0.154]; bevel: 0.009; round: 1; top: box.along(0.210, 0.1, box.end - 0.04); bottom: box.along(0.178, 0.1, box.end - 0.04) }
    Loft { widths: [0.154]; bevel: 0.009; round: 1; top: box.along(0.300, 0.1, box.end - 0.04); bottom: box.along(0.268, 0.1, box.end - 0.04) }
    Loft { widths: [0.142]; bevel: 0.005; top: box.along(0.357, box.end, box.end + 0.02); bottom: box.along(0.028, box.end, box.end + 0.02) }
    stack: PressedStack {
        id: rounds
        feed: box.feed; byBolt: [0.5,1, 0.75,0.7, 0.76,0]; byCarrier: [0.08,1, 0.28,0.8, 0.39,0]; followerByBolt: [0,1, 0.32,0, 0.5,1, 0.72,0]; followerByCarrier: [0.09,1, 0.3,0]
        position: "0.33,0,-0.045" // base of the top round, under the bolt's path
        capacity: box.capacity; pitch: box.pitch; side: 0.025; bend: box.bend; room: 1.5
        follower: Detail { position: "0.33,0,-0.045"; Block { material: "polymer"; width: 0.1; bevel: 0.005; corners: [0.06,-0.075, 0.33,-0.045] } }
        coil: Component { MagazineCoil { from: -0.05; to: -0.24 } }
    }
}
