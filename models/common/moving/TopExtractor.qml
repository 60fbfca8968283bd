import Armourer

// The extractor on top of a plain bolt. Its claw snaps over the rim of the round
// that is fed. The scene must call it `extractor`.
Piece {
    required property vector3d pivot // its rear end
    required property real face      // the x coordinate of the bolt's face
    readonly property real k: 1 / mmPerUnit
    position: pivot; swings: [270,274] // for slides that are turned by 90 degrees; others need [0,4]
    Extrusion { width: 6 * k; bevel: 0.6 * k
        outline: [face - 2 * k,pivot.z - k, face - 2 * k,pivot.z + 3.5 * k, pivot.x,pivot.z + 4 * k, pivot.x,pivot.z - k] }
}
