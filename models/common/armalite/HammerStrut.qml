import Armourer

// A strut behind a HammerGroup's hammer. When the hammer is cocked, the strut compresses
// a spring. The scene must have a part called `hammer`.
Piece {
    Driven {
        id: strut
        by: hammer.back
        position: "0,0,0"; slidesTo: "0.045,0,0"
        Lathe { material: "steel"; axis: -0.165; middle: -0.045; bevel: 0.002; profile: [0.50,0, 0.50,0.010, 0.55,0.010, 0.55,0.004, 0.628,0.004, 0.628,0] }
    }
    Spring { from: 0.55; to: 0.675; axis: -0.165; middle: -0.045; radius: 0.010; wire: 0.004; turns: 11; pressedBy: strut }
}
