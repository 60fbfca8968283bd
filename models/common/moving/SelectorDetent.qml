import Armourer

// The spring-loaded pin below a selector's axle. It is up in each notch, and pressed down
// between two. The scene must have a part called `selector`.
Piece {
    id: detent
    property vector3d tip // the point where it touches the axle
    Driven {
        id: detentPin
        by: selector.notchesTurned; led: [0,0, 0.5,1, 1,0, 1.5,1, 2,0, 2.5,1, 3,0, 3.5,1, 4,0]
        position: "0,0,0"; slidesTo: "0,0,-0.014"
        Extrusion { material: "steel"; width: 0.012; middle: detent.tip.y
            outline: [-0.006,-0.028, -0.006,0, 0.006,0, 0.006,-0.028].map((v, i) => v + (i % 2 ? detent.tip.z : detent.tip.x)) }
    }
    UprightCoil { position: Qt.vector3d(detent.tip.x, detent.tip.y, detent.tip.z - 0.025); height: 0.036; pressedBy: detentPin }
}
