import Armourer

// The selector of most 5.56 x 45 mm rifles, with a lever on both sides. The scene gives its notches. The scene must
// have a `lower`.
Toggle {
    material: "anodised"
    lockedWhen: !lower.On
    position: "0.70,0,-0.165"
    // invisible; it moves the middle of the part's shapes toward the lever, and a finger turns the part by its middle
    Block { visible: false; width: 0.2; corners: [0.70,-0.185, 0.815,-0.145] }
    component Wing: Node {
        Loft { oval: [0.5, 0.9]; bevel: 0.008; round: 0.02; widths: [0.020, 0.034, 0.026]; top: [0.700,-0.142, 0.76,-0.147, 0.818,-0.154]
            bottom: [0.700,-0.188, 0.76,-0.183, 0.818,-0.176] }
    }
    Wing { position: "0,0.094,0" }
    Wing { position: "0,-0.094,0" }
    Pin { x: 0.70; z: -0.165; bevel: 0.006; radius: 0.026; length: 0.212 }
    // A click at a place to which the lever can turn must take the lever, too, and not the pin beside it.
    TouchBox { position: "0.70,0,-0.165"; size: "0.25,0.21,0.05" }
    TouchBox { position: "0.70,0,-0.165"; size: "0.05,0.21,0.25" }
}
