import Armourer

// A magazine catch: a paddle behind the magazine that a finger presses forward.
MagazineCatch {
    id: paddle
    required property real x // the x coordinate of its hinge
    required property real z
    required property real tip // the z coordinate of its lower end
    property real width: 0.06
    function at(...way) { return way.map((v, i) => i % 2 ? z + v * (z - tip) : x + v) } // x,z ...: x from its root, z upward in lengths of the paddle
    position: Qt.vector3d(x, 0, z); swings: [40,52]
    Extrusion { width: paddle.width; bevel: 0.008; round: 0.012
        outline: paddle.at(-0.040,0.05, 0.006,0.05, 0.002,-0.25, -0.020,-0.62, -0.018,-0.95, -0.040,-1, -0.052,-0.75, -0.040,-0.35) }
    TouchBox { position: Qt.vector3d(paddle.x - 0.01, 0, (paddle.z + paddle.tip) / 2); size: "0.08,0.14,0.14" }
}
