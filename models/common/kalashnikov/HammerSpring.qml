import Armourer

// The spring of a Kalashnikov's hammer. It is wound around the hammer's axis on both sides. The loop between presses
// the hammer from behind; the two long ends lie on the trigger's tail, and return the trigger, too. The scene must have
// a `hammer` and a `trigger`.
Piece {
    Node {
        angles: "0,0,90"
        Spring { from: 0.036; to: 0.066; axis: -0.07; middle: -0.45; radius: 0.024; wire: 0.010; turns: 3 }
        Spring { from: -0.066; to: -0.036; axis: -0.07; middle: -0.45; radius: 0.024; wire: 0.010; turns: 3 }
    }
    DrivenStrip {
        by: hammer.back; at: "0.45,0,-0.07"; swings: [5,102]
        width: 0.008; middle: 0.035; bothSides: true; round: 0.01; path: [0.474,-0.085, 0.480,-0.05, 0.480,0.005]
        Pin { x: 0.480; z: 0.005; bevel: 0.002; radius: 0.005; length: 0.084 }
    }
    DrivenStrip {
        by: trigger.pulled; at: "0.45,0,-0.07"; swings: [90,85.8]
        width: 0.008; middle: 0.035; bothSides: true; round: 0.03; path: [0.45,-0.094, 0.50,-0.090, 0.60,-0.055, 0.69,-0.045]
    }
}
