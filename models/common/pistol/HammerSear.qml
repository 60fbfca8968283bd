import Armourer

// The sear that holds a PistolHammer by its foot. The scene must call that hammer `hammer`.
Piece {
    readonly property vector3d axle: hammer.axle.plus(Qt.vector3d(-0.105, 0, -0.102))
    position: axle; swings: [27,40]; angles: "0,40,0"
    Extrusion { material: "steel"; width: 0.05; bevel: 0.003
        outline: [-0.057,-0.060, -0.014,0.020, 0.055,0.107, 0.077,0.099, 0.025,0, -0.011,-0.070].map((v, i) => v + (i % 2 ? axle.z : axle.x)) }
}
