import Armourer

// An empty link of a belt: bent steel that encloses the case, and two narrow arms that reach to the next link with a gap
// between them. In belts whose links fall apart, the loops of two links hold each case, and brass is visible between them.
Node {
    id: link
    required property real radius // the radius of the case, in units
    required property real pitch  // the distance from one round of the belt to the next
    property bool joined          // the empty belt stays in one piece: its links are whole sleeves

    component Pocket: Lathe {
        required property real around
        property bool joined
        readonly property real loop: around + 0.0045
        readonly property real gap: around - 0.003
        material: "parkerised"; bevel: 0.001
        profile: joined ? [-0.045,gap, -0.045,loop, -0.182,loop, -0.182,gap]
                        : [-0.052,gap, -0.052,loop, -0.085,loop, -0.085,gap, -0.099,gap, -0.099,loop, -0.141,loop, -0.141,gap, -0.155,gap, -0.155,loop,
                            -0.188,loop, -0.188,gap]
    }
    component Bridge: Extrusion {
        required property real around
        required property real pitch
        material: "parkerised"; bevel: 0.002
        width: pitch - around; middle: pitch / 2
        outline: [-0.062,-around * 0.2, -0.062,around * 0.2, -0.078,around * 0.2, -0.078,-around * 0.2]
        count: 2; step: Qt.vector3d(-0.098, 0, 0)
    }
    // empty links that hang out of the feed can be used to pull the belt, too
    TouchBox { position: "-0.11,0,0"; size: Qt.vector3d(0.15, link.pitch, link.radius * 2) }
    Pocket { around: link.radius; joined: link.joined }
    Bridge { around: link.radius; pitch: link.pitch }
}
