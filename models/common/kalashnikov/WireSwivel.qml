import Armourer

// A wire loop for the sling, in a plate screwed to the lower edge of the stock.
Sheet {
    id: swivel
    required property real x
    required property real z        // the z coordinate of the wood's lower edge
    property real slopes: 0         // the slope of that edge, in degrees
    position: Qt.vector3d(x, 0, z); angles: Qt.vector3d(0, slopes, 0)
    from: -0.006; to: 0.006; thickness: 0.012; round: 0.025; path: [0,-0.016, 0.062,-0.016, 0.088,-0.080, -0.088,-0.080, -0.062,-0.016, 0,-0.016]
    Block { width: 0.05; bevel: 0.004; round: 0.016; corners: [-0.075,-0.010, 0.075,0.03] }
    Pin { x: 0; z: -0.016; bevel: 0.003; radius: 0.013; length: 0.070 }
}
