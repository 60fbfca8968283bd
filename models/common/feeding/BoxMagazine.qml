import Armourer
import "rounds.js" as Rounds

// A box magazine: two columns of rounds between bent lips, with a follower and its spring. The scene shapes the box
// around them, gives the stretches on which the magazine comes off, and must have a part called `magazineCatch`.
Magazine {
    id: magazine
    required property vector3d lips // the position of the top round's base
    property alias capacity: column.capacity
    property alias pitch: column.pitch // distance from one round to the next
    property alias side: column.side   // distance of each column from the middle
    property alias lean: column.lean
    property alias bend: column.bend
    property alias straight: column.straight
    property alias room: column.room
    readonly property var mm: Rounds.called(cartridge)
    readonly property real k: 1 / mmPerUnit
    readonly property real length: mm.length * k
    readonly property real wall: side + (mm.head / 2 + 0.8) * k
    givesWay: 0.3; latches: magazineCatch; sounds: "steelMagazine"
    component Lip: Sheet { // bent over the rounds, so that only the bolt can take them out
        required property real on
        from: lips.x - 0.75 * length; to: lips.x + k; thickness: 1.6 * k; round: 2 * k
        path: [on * wall,lips.z - 6 * k, on * wall,lips.z + 1.5 * k, on * (wall - 3 * k),lips.z + 4 * k]
    }
    Lip { on: 1 }
    Lip { on: -1 }
    stack: RoundStack {
        id: column
        position: lips
        follower: Piece {
            position: lips; material: "steel"
            Block { width: 2 * wall - 2 * k; bevel: k; corners: [lips.x - length - k,lips.z - 6 * k, lips.x,lips.z] }
        }
        coil: Component { MagazineCoil { from: -3 * k; to: 4 * k - magazine.length; wide: 2 * wall - 6 * k; wire: 1.2 * k } }
    }
}
