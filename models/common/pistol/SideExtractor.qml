import Armourer

// The extractor in the side of a slide, with its spring-loaded plunger. It rests on the rim of the round in the
// chamber, and its claw snaps over each rim. The scene must have a part called `feed`.
Driven {
    id: side
    required property vector3d pivot     // the position of its rear end, in the slide's wall
    property real height: 0.028
    property string finish: "blued"
    property vector3d slideAngles        // the slide's own angles in the plan
    readonly property real outward: pivot.y > 0 ? 1 : -1
    by: feed.Chambered
    position: pivot; endAngles: Qt.vector3d(0, 0, -4 * outward)
    Piece {
        id: extractor
        position: pivot; angles: slideAngles; endAngles: Qt.vector3d(0, 0, -5 * side.outward)
        Extrusion {
            material: side.finish; width: 0.016; middle: pivot.y; bevel: 0.003; round: 0.008
            outline: [-0.03,pivot.z - height / 2, -0.03,pivot.z + height / 2, pivot.x + 0.02,pivot.z + height / 2, pivot.x + 0.02,pivot.z - height / 2]
        }
    }
    Driven {
        id: plunger
        by: feed.Chambered
        position: pivot; slidesTo: Qt.vector3d(pivot.x + 0.014, pivot.y, pivot.z)
        Lathe { material: "steel"; bevel: 0.001; axis: pivot.z; middle: pivot.y - 0.012 * side.outward
            profile: [pivot.x + 0.015,0, pivot.x + 0.015,0.007, pivot.x + 0.035,0.007, pivot.x + 0.035,0.010, pivot.x + 0.042,0.010, pivot.x + 0.042,0] }
    }
    Spring { from: pivot.x + 0.042; to: pivot.x + 0.12; axis: pivot.z; middle: pivot.y - 0.012 * side.outward; radius: 0.008; wire: 0.004; turns: 7
        pressedBy: plunger }
}
