import Armourer

// A hammer spring on a rod. When the hammer is cocked, its foot swings forward and draws the rod along; the rod's end
// presses the spring against a plate. The scene must have a part called `hammer`.
Piece {
    id: group
    property real foot      // x of the hammer's foot
    property real axis      // z of the rod
    property real floor     // the z coordinate of the surface on which the plate stands
    Driven {
        id: rod
        by: hammer.back
        position: "0,0,0"; slidesTo: "-0.035,0,0"
        Lathe {
            material: "steel"; axis: group.axis; bevel: 0.002
            profile: [-0.015,0, -0.015,0.014, 0.02,0.014, 0.02,0.006, 0.175,0.006, 0.175,0.015, 0.185,0.015, 0.185,0].map((v, i) => i % 2 ? v : group.foot + v)
        }
    }
    Spring { from: group.foot + 0.175; to: group.foot + 0.05; axis: group.axis; radius: 0.011; wire: 0.005; turns: 12; pressedBy: rod }
    Extrusion {
        material: "steel"; width: 0.04; bevel: 0.003
        outline: [group.foot + 0.04,group.floor, group.foot + 0.04,group.axis + 0.015, group.foot + 0.05,group.axis + 0.015, group.foot + 0.05,group.floor]
    }
}
