import Armourer

// The box of a magazine of smoked plastic. `back` and `front` lead from the lips down, with a few points each; both
// edges are seen along the plastic, and so are dark. The sides are thin, so that the rounds behind them are seen
// sharply, and cover the edges of the rims.
Strip {
    id: box
    required property var back  // x,z, x,z ...
    required property var front
    property real wide: 0.118
    function within(line, by) { return line.map((v, i) => i % 2 ? v : v + by) } // x,z ..., moved along the weapon
    component Rim: Strip { material: "smoked"; width: box.wide - 0.012; thickness: 0.016; round: 1 }
    component Wall: Strip { material: "polymer"; width: box.wide + 0.004; thickness: 0.018; round: 1 }
    material: "smoked"; width: wide - 0.012; thickness: 0.016; round: 1; path: within(back, -0.027)
    Rim { path: box.within(box.front, 0.027) }
    Wall { path: box.within(box.back, -0.011) }
    Wall { path: box.within(box.front, 0.011) }
    component Pane: Node {
        Loft { material: "smoked"; oval: [0]; widths: [0.003]; round: 1; bevel: 0; top: box.within(box.back, -0.009); bottom: box.within(box.front, 0.009) }
    }
    Pane { position: `0,${box.wide / 2 - 0.004},0` }
    Pane { position: `0,${0.004 - box.wide / 2},0` }
}
