import Armourer

// A magazine that is hooked in at its front edge and swings back under a Kalashnikov's catch, with its lips, follower
// and spring. The scene shapes the box around them.
Magazine {
    id: box
    property int capacity: 30
    property alias pitch: rounds.pitch
    property alias side: rounds.side
    property alias bend: rounds.bend
    property alias room: rounds.room
    property alias follower: follower
    property string followerMaterial: "steel"
    property real x: 0      // its offset from the position in an AK
    property real rocks: 25 // degrees by which it swings
    property real leans: 0  // degrees by which it leans to the right; used only by the AN-94
    function at(line) { return line.map((value, i) => i % 2 ? value : value + x) } // x,z ... as in an AK
    fittedAt: Qt.vector3d(x + 0.08, 0, 0); homeAngles: Qt.vector3d(-leans, 0, 0); handAngles: Qt.vector3d(0, rocks, 0); seatRadius: 0.2
    // a finger that moves straight down swings it, too
    Stretch { name: "Rocking"; to: Qt.vector3d(box.x + 0.07, 0, -0.03); turnsTo: Qt.vector3d(-box.leans, box.rocks, 0); fingerWay: "-0.05,0,-0.05"
        letGo: Stretch.Onward; time: 0.05 }
    Stretch { to: Qt.vector3d(box.x + 0.04, 0, -0.16) }
    givesWay: 0.75
    // lips
    Extrusion { material: "blued"; width: 0.012; middle: 0.055; bothSides: true; bevel: 0.003; outline: at([0.13,-0.05, 0.15,-0.005, 0.33,-0.005, 0.35,-0.05]) }
    Block { material: "blued"; width: 0.08; bevel: 0.004; corners: at([0.012,-0.05, 0.04,-0.02]) } // hook
    Extrusion { material: "blued"; width: 0.05; bevel: 0.004; outline: at([0.34,-0.12, 0.34,-0.085, 0.375,-0.085, 0.365,-0.12]) } // the lug under the catch
    stack: PressedStack {
        id: rounds
        byBolt: [0.5,1, 0.75,0.7, 0.76,0]; byCarrier: [0.08,1, 0.28,0.8, 0.39,0]; followerByBolt: [0,1, 0.32,0, 0.5,1, 0.72,0]
        followerByCarrier: [0.09,1, 0.3,0]
        position: Qt.vector3d(box.x + 0.33, 0, -0.045) // the top round's base, under the path of the bolt
        capacity: box.capacity
        follower: Piece { id: follower; position: Qt.vector3d(box.x + 0.33, 0, -0.045)
            Block { material: box.followerMaterial; width: 0.1; corners: at([0.06,-0.075, 0.33,-0.045]) } }
        coil: Component { MagazineCoil { from: -0.05; to: -0.24 } }
    }
}
