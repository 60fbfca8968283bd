import Armourer

// The hole in the floor plate of a pistol's magazine, through which the plate's catch is pressed.
Rod {
    id: hole
    required property real x
    required property real z // the z coordinate of the plate's underside
    property real r: 0.026
    material: "engraved"; position: Qt.vector3d(x, 0, z); angles: "0,90,0"
    from: -0.02; to: 0.001; radius: r; bevel: 0.0005
    Rod { material: "nitrided"; from: -0.02; to: 0.0025; radius: hole.r - 0.007 }
}
