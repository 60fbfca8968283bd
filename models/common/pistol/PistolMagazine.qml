import QtQuick
import Armourer

// A pistol's magazine with two columns of rounds, or a single one, at 100 mm to a unit. From its lips
// it leans back by `slope` for each unit down, to `bottom`. The scene calls its catch magazineCatch.
Magazine {
    required property vector3d lips      // where the base of the top round lies
    property alias rounds: column        // for the feed
    required property int holds
    required property real slope
    required property real bottom
    property real length: 0.297          // of a round
    property real wide: 0.195
    property bool single: false          // one column,
    property real pitch: 0.1             // with so much from round to round
    property real skirt: 0.09            // how far its follower reaches down round the spring
    readonly property real margin: Math.max(0.018, 0.06 * slope) // in one that leans, each round's edges stand out
    readonly property real front: lips.x - length - margin
    readonly property real back: lips.x + margin
    readonly property real apart: single ? pitch : Math.min(0.058, (lips.z - bottom - 0.13) / holds)
    readonly property real under: single ? pitch / 2 : apart - 0.05 // the last round's belly, from where the next would lie
    readonly property real leaned: (-0.115 - bottom) * slope

    home: lips; mass: 0.1; seat: 0.1
    Stretch { to: Qt.vector3d(lips.x + 0.65 * slope, 0, lips.z - 0.65); letGo: Stretch.Stays }
    givesWay: 0.25; latches: magazineCatch
    soundHome: "magazineInSteel"; soundUnlock: "magazineOutSteel"; soundFallDown: "fallSteel"
    Extrusion { width: wide; bevel: 0.025; round: 0.015; outline: [front + 0.1 * slope,-0.215, back + 0.1 * slope,-0.215, back + leaned,bottom, front + leaned,bottom] }
    Loft { widths: [Math.min(0.12, wide), wide - 0.004]; oval: [0.3]; top: [back,-0.115, back + 0.1 * slope,-0.22]; bottom: [front,-0.115, front + 0.1 * slope,-0.22] } // narrows to one column
    Extrusion { width: 0.012; middle: 0.046; bothSides: true; bevel: 0.003; outline: [front + 0.13,-0.12, front + 0.16,-0.075, back - 0.01,-0.075, back,-0.12] } // lips
    Pin { material: "rubber"; x: back - 0.05 + 0.3 * slope; z: -0.415; profile: [-wide / 2 - 0.002,0, -wide / 2 - 0.002,0.014, wide / 2 + 0.002,0.014, wide / 2 + 0.002,0]; count: Math.min(5, (-0.33 - bottom) / 0.12); step: Qt.vector3d(0.12 * slope, 0, -0.12) } // through its holes the rounds can be counted
    stack: CartridgeStack {
        id: column
        position: lips
        capacity: holds; pitch: apart; side: single ? 0 : Math.sqrt(0.0101 - apart * apart) / 2; lean: Math.atan(slope) * 57.3
        follower: Detail { // its skirt goes round the spring; of two columns the shorter one rests on its ridge
            position: lips; material: "steel"
            Extrusion {
                width: Math.min(0.115, wide - 0.02); bevel: 0.004; position: Qt.vector3d(lips.x, 0, lips.z + under)
                outline: [-length + skirt * slope,-skirt, -length,-0.012, 0.012 - length,0, -0.012,0, 0,-0.012, skirt * slope,-skirt, skirt * slope - 0.012,-skirt, -0.012,-0.012, 0.012 - length,-0.012, 0.012 - length + skirt * slope,-skirt]
            }
            Extrusion { visible: !single; width: 0.04; middle: 0.032; bevel: 0.008; round: 0.02; position: lips; outline: [0.03 - length,0, 0.05 - length,0.055, -0.04,0.055, -0.02,0] }
        }
        room: (lips.z - bottom - 0.015) / apart - holds - 1; followerHeight: (0.025 - under) / apart
        coil: Component { MagazineCoil { from: -0.02; to: 0.02 - magazine.length; wide: Math.min(0.09, magazine.wide - 0.04); wire: 0.012 } }
    }
}
