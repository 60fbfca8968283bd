import Armourer

// What all 5.56 x 45 mm magazines share: lips, follower and spring, and how the bolt takes their rounds. The scene
// shapes the box. The bore is at z 0, the closed bolt's face at x 0.
Magazine {
    property alias capacity: rounds.capacity
    property alias pitch: rounds.pitch
    property alias side: rounds.side
    property alias bend: rounds.bend
    property alias room: rounds.room
    property alias straight: rounds.straight
    property alias byCarrier: rounds.byCarrier
    property alias followerByBolt: rounds.followerByBolt
    property alias followerByCarrier: rounds.followerByCarrier
    fittedAt: "0.24,0,-0.2"; mass: 0.15
    givesWay: 0.3
    // lips
    Extrusion { material: "blued"; width: 0.01; middle: 0.05; bothSides: true; bevel: 0.003; outline: [0.20,-0.08, 0.21,-0.052, 0.395,-0.052, 0.405,-0.08] }
    stack: PressedStack {
        id: rounds
        byBolt: [0,0.77]; byCarrier: [0.5,0.77, 0.51,0]; followerByBolt: [0.85,1.2, 0.94,0]; followerByCarrier: [0.65,1.2, 0.66,0]
        position: "0.385,0,-0.068" // the top round's base, under the path of the bolt
        capacity: 30; pitch: 0.0245; side: 0.024
        follower: Piece { position: "0.385,0,-0.068"; Block { material: "polymer"; width: 0.084; corners: [0.112,-0.10, 0.368,-0.07] } }
        coil: Component { MagazineCoil { from: -0.04; to: -0.25; wide: 0.06 } }
    }
}
