import Armourer

// A pistol's magazine with one or two columns of rounds, at 100 mm to a unit. From its lips down to `bottom` it leans
// back by `slope` for each unit. The scene must call its catch `magazineCatch`.
Magazine {
    id: box
    required property vector3d lips      // the position of the top round's base
    required property int capacity
    required property real slope
    required property real bottom
    property real clear: bottom - 0.07   // drawn far enough, it goes on by itself to here, free of the grip
    property alias staysWhen: down.staysWhen // let go on its way down; else it falls
    property bool dropsIn: false         // let go right over the grip, it goes in by itself
    property real length: 0.297          // the length of a round
    property real wide: 0.195
    property bool single: false          // a single column of rounds
    property real pitch: 0.1             // for a single column: distance from one round to the next
    property real skirt: 0.09            // how far its follower reaches down around the spring
    property bool moulded: false         // of polymer, with smooth sides
    property real slot: 0                // the width of a slot down both sides, in which the follower's button runs
    readonly property real margin: Math.max(0.018, 0.06 * slope) // in a magazine that leans, the edges of the rounds stand out
    readonly property real front: lips.x - length - margin
    readonly property real back: lips.x + margin
    readonly property real spacing: single ? pitch : Math.min(0.058, (lips.z - bottom - 0.17) / capacity)
    readonly property real side: single ? 0 : Math.sqrt(0.0101 - spacing * spacing) / 2 // of each column from the middle, where the top round lies
    readonly property real neck: single ? 0 : Math.sqrt(0.0101 - side * side) - spacing
    readonly property real under: single ? pitch / 2 : spacing - 0.05 // from where the next round would lie up to the lower side of the last round
    readonly property real between: single ? pitch : 2 * spacing // distance from one round of a column to the next
    readonly property vector2d button: Qt.vector2d(lips.x - 0.55 * length + 0.12 * slope, lips.z - 0.12)
    readonly property real mouth: lips.z - 0.015 // the z coordinate where the box ends and its lips begin
    readonly property real shoulder: single ? mouth : mouth - 0.1 // below it the box is of one width
    function lean(z) { return (-0.115 - z) * slope } // how far back its edges are at this height
    readonly property var windows: [].concat(...Array.from({length: Math.floor((-0.33 - bottom) / between - 0.5)}, (_, i) => {
        const z = lips.z - (Math.ceil(0.22 / between) + i) * between - neck, x = back - 0.08 + lean(z)
        return [x,z, x,z, 0.03]
    }))

    material: moulded ? "polymer" : ""
    fittedAt: lips; mass: 0.1; seatRadius: 0.2
    Stretch { id: down; to: Qt.vector3d(lips.x + 0.45 * slope, 0, lips.z - 0.45); letGo: Stretch.Onward; staysWhen: box.out < 0.92 } // put in, it goes home by itself
    Stretch { name: "Falling"; to: Qt.vector3d(lips.x + (lips.z - clear) * slope, 0, clear); letGo: Stretch.Onward; fingerWay: "0,0,-0.15" } // ahead of the finger
    givesWay: dropsIn ? 0.07 : 0.25; pushedHomeWhen: box.dropsIn && box.Sliding && box.out < 0.11; latches: magazineCatch
    soundHome: "magazineInSteel"; soundUnlock: "magazineOutSteel"; soundFallDown: "fallSteel"
    // A box of sheet metal has a hole beside every second round, so that the user can count them.
    Extrusion { width: wide; bevel: Math.min(0.022, wide / 5); round: 0.015
        outline: [front + lean(shoulder),shoulder, back + lean(shoulder),shoulder, back + lean(bottom),bottom, front + lean(bottom),bottom]
        slots: moulded ? [] : slot ? [button.x,button.y, button.x + (button.y - bottom - 0.06) * slope,bottom + 0.06, slot] : windows }
    // narrows to a single column at the top
    Loft { visible: !single; widths: [Math.min(0.15, wide), wide, wide, wide, wide, wide + 0.001]; oval: [0.1]; bevel: 0.001
        top: [back + lean(mouth),mouth, back + lean(mouth - 0.155),mouth - 0.155]
        bottom: [front + lean(mouth),mouth, front + lean(mouth - 0.155),mouth - 0.155] }
    // a groove that stiffens the box
    Pressed { visible: !moulded && !slot; y: wide / 2; bothSides: true; width: 0.05; out: -0.005; soft: 0.016
        line: [front + 0.12 + 0.22 * slope,-0.33, front + 0.12 + lean(bottom) - 0.07 * slope,bottom + 0.07] }
    Extrusion { // one of polymer has a raised field on its sides
        readonly property real high: box.mouth - 0.20
        readonly property real low: box.bottom + 0.12
        visible: moulded; width: wide + 0.008; bevel: 0.004; round: 0.03
        outline: [front + 0.045 + lean(high),high, back - 0.045 + lean(high),high, back - 0.045 + lean(low),low, front + 0.045 + lean(low),low]
    }
    Sheet { // its lips are bent over the top round, so that only the slide takes it out
        readonly property real half: Math.max(0.056, single ? 0.53 * pitch : 0)
        from: front + 0.14; to: back; thickness: 0.012; bothSides: true
        path: [half,lips.z - 0.04, half,lips.z + 0.012, 0.57 * half,lips.z + 0.75 * half]
    }
    stack: RoundStack {
        id: column
        position: lips
        capacity: box.capacity; open: slot > 0; pitch: spacing; side: box.side; neck: box.neck; lean: Math.atan(slope) * 57.3
        follower: Piece { // its lower part surrounds the spring. With two columns of rounds, the shorter column rests on its ridge
            position: lips; material: "steel"
            Extrusion {
                width: Math.min(0.115, wide - 0.02); bevel: 0.004; position: Qt.vector3d(lips.x, 0, lips.z + under)
                outline: [-length + skirt * slope,-skirt, -length,-0.012, 0.012 - length,0, -0.012,0, 0,-0.012, skirt * slope,-skirt,
                    skirt * slope - 0.012,-skirt, -0.012,-0.012, 0.012 - length,-0.012, 0.012 - length + skirt * slope,-skirt]
            }
            Pin { visible: slot > 0; x: button.x; z: button.y + under; radius: 0.028; from: wide / 2 - 0.03; to: wide / 2 + 0.012 }
            Extrusion { visible: !single; width: 0.04; middle: 0.032; bevel: 0.008; round: 0.02; position: lips
                outline: [0.03 - length,0, 0.05 - length,0.055, -0.04,0.055, -0.02,0] }
        }
        room: (lips.z - box.neck - bottom - 0.015) / spacing - box.capacity - 1; followerHeight: (0.025 - under) / spacing
        coil: Component { MagazineCoil { from: -0.02; to: 0.02 - box.length; wide: Math.min(0.09, box.wide - 0.04); wire: 0.012 } }
    }
}
