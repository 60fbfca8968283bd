import Armourer

// The shells in the tube under a barrel, at z -0.04. The tube's mouth is at x 0.43.
TubeMagazine {
    readonly property alias end: follower // the follower, against which the tube's spring presses
    position: "0.43,0,-0.04" // the base of the shell at its mouth
    pitch: 0.29; startsWith: 1
    follower: Piece {
        id: follower
        position: "0.43,0,-0.04"
        Lathe { material: "olive"; axis: -0.04; profile: [0.43,0, 0.43,0.05, 0.33,0.052, 0.33,0.04, 0.41,0.04, 0.41,0] }
    }
    TouchBox { position: "0.35,0,-0.05"; size: "0.28,0.10,0.12" } // the shell that is visible through the see-through receiver
}
