import Armourer

// The spring of a PistolHammer, in the grip, with the foot of the strut that
// compresses it. The scene must call that hammer `hammer`.
Piece {
    id: spring
    required property vector3d at // the position of the strut's foot, on top of the coil
    required property real leans  // the angle of the coil in degrees; 90: upright
    property real length: 0.42
    property real radius: 0.032
    readonly property alias foot: foot
    readonly property vector3d down: Qt.vector3d(Math.cos(leans * Math.PI / 180), 0, -Math.sin(leans * Math.PI / 180))
    readonly property vector3d level: Qt.vector3d(0, 0, at.z + at.x * down.x / down.z) // a point level with the coil's end

    // How far down the foot is when the hammer is drawn this far. The strut keeps its length.
    function pressed(drawn) {
        const turn = drawn * 60 * Math.PI / 180, arm = hammer.pin.minus(hammer.axle), strut = at.minus(hammer.pin).length()
        const pin = hammer.axle.plus(Qt.vector3d(arm.x * Math.cos(turn) + arm.z * Math.sin(turn), 0, arm.z * Math.cos(turn) - arm.x * Math.sin(turn)))
        const from = at.minus(pin), along = from.dotProduct(down)
        return Math.sqrt(along * along - from.dotProduct(from) + strut * strut) - along
    }
    Driven {
        id: collar
        by: hammer.back; led: [].concat(...[0, 0.25, 0.5, 0.75, 1].map(drawn => [drawn, spring.pressed(drawn) / spring.pressed(1)]))
        position: spring.level; slidesTo: spring.level.plus(spring.down.times(spring.pressed(1)))
        Node {
            id: foot
            position: spring.at; angles: Qt.vector3d(0, spring.leans, 0)
            Lathe { material: "steel"; profile: [-0.015,0, -0.015,0.018, -0.006,spring.radius, 0.004,spring.radius, 0.004,0] }
        }
    }
    Node {
        position: spring.at; angles: Qt.vector3d(0, spring.leans, 0)
        Spring { from: 0; to: spring.length; radius: spring.radius; wire: 0.012; turns: 15; pressedBy: collar }
        Rod { material: "steel"; from: spring.length; to: spring.length + 0.025; radius: spring.radius + 0.004 }
    }
}
