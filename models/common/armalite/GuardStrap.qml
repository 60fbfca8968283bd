import Armourer

// The trigger guard of an Armalite: a flat strap from the magazine well to the ears in front of the grip.
Strip {
    property bool bowed // bent down, to leave room for gloves
    material: "anodised"; width: 0.064; thickness: 0.024; round: 0.03
    path: bowed ? [0.405,-0.350, 0.445,-0.392, 0.500,-0.420, 0.560,-0.430, 0.630,-0.424, 0.690,-0.405, 0.735,-0.382] : [0.405,-0.350,
        0.440,-0.375, 0.480,-0.386, 0.69,-0.386, 0.735,-0.382]
    Extrusion { material: "anodised"; width: 0.10; round: 0.012
        outline: [0.650,-0.255, 0.680,-0.272, 0.696,-0.30, 0.700,-0.392, 0.708,-0.402, 0.738,-0.402, 0.80,-0.255] }
    Pin { x: 0.722; z: -0.380; bevel: 0.002; radius: 0.008; length: 0.104 }
}
