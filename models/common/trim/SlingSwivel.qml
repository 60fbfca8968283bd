import Armourer

// A loop as wide as the sling. It hangs across the weapon from a stud below the wood.
Sheet {
    id: swivel
    required property real x
    required property real z      // the z coordinate of the wood's lower edge
    property real wide: 0.19
    property real drop: 0.085
    readonly property real half: wide / 2
    position: Qt.vector3d(x, 0, z)
    from: -0.007; to: 0.007; thickness: 0.013; round: 0.035
    path: [0,-0.018, half,-0.018, half,-drop, -half,-drop, -half,-0.018, 0,-0.018]
    Block { width: 0.05; bevel: 0.008; round: 0.012; corners: [-0.028,-0.026, 0.028,0.03] }
}
