import Armourer

// The receiver of a Garand and the rifles derived from it. The closed bolt, with its face at x -0.50, reaches up to
// the bridge, on which the aperture sight sits between two ears. The heel behind the bridge covers the open bolt. The
// operating rod runs in a track along the right side.
Node {
    Lathe { material: "lacquered"; profile: [-0.49,0.050, -0.49,0.090, -0.70,0.090, -0.72,0.080, -0.72,0.050] } // the ring around the chamber
    Extrusion { material: "lacquered"; width: 0.022; middle: 0.078; round: 0.010
        outline: [-0.52,-0.085, -0.52,0.032, -0.03,0.032, 0.03,0.046, 0.07,0.046, 0.09,0.000, 0.50,0.000, 0.50,-0.085] }
    Extrusion { material: "lacquered"; width: 0.022; middle: -0.078; round: 0.010
        outline: [-0.52,-0.085, -0.52,-0.030, -0.08,-0.030, -0.04,0.010, 0.02,0.042, 0.07,0.046, 0.09,0.000, 0.50,0.000, 0.50,-0.085] }
    // the roof over the open bolt
    Sheet { material: "lacquered"; from: 0.05; to: 0.432; thickness: 0.016; round: 0.058; path: [-0.081,-0.030, -0.081,0.062, 0.081,0.062, 0.081,-0.030] }
    // its rails stand out below the sight, as far as its rear end
    Pressed { material: "lacquered"; y: 0.089; bothSides: true
        outline: [-0.500,-0.080, -0.500,-0.046, -0.075,-0.046, -0.030,-0.006, 0.522,-0.006, 0.530,-0.036, 0.532,-0.080]; round: 0.006; out: 0.006; soft: 0.005 }
    Loft { // the heel
        material: "lacquered"; oval: [0.45, 0.6, 0.8]; widest: 0.35; widths: [0.179, 0.178, 0.172, 0.150]; round: 0.03
        top: [0.42,0.0705, 0.475,0.064, 0.502,0.052, 0.522,0.032, 0.534,0.006, 0.543,-0.070]; bottom: [0.42,-0.085, 0.543,-0.090]
    }
    // the ears, thinner than the walls from which they rise; ridges lead up to them
    Extrusion { material: "lacquered"; width: 0.013; middle: 0.076; bothSides: true; bevel: 0.003; round: 0.008
        outline: [0.070,0.000, 0.078,0.074, 0.195,0.086, 0.236,0.106, 0.255,0.117, 0.330,0.117, 0.354,0.104, 0.394,0.072, 0.430,0.066, 0.430,0.000] }
    Pin { material: "lacquered"; x: 0.287; z: 0.084; bevel: 0.003; radius: 0.030; from: 0.072; to: 0.091; bothSides: true } // the bosses for the sight's knobs
    // rear sight
    Loft { widths: [0.07, 0.08, 0.07]; oval: [0.3]; round: 0.02; bevel: 0.004; top: [0.235,0.076, 0.265,0.092, 0.365,0.094, 0.415,0.078]
        bottom: [0.235,0.062, 0.415,0.062] }
    Extrusion { width: 0.046; bevel: 0.004; round: 0.014; outline: [0.317,0.08, 0.321,0.152, 0.345,0.152, 0.355,0.08] }
    Rod { material: "engraved"; axis: 0.131; bevel: 0; from: 0.315; to: 0.353; radius: 0.007 } // its hole
    Pin { x: 0.287; z: 0.084; flutes: 22; radius: 0.040; from: 0.090; to: 0.117 } // elevation
    Pin { x: 0.287; z: 0.084; flutes: 22; radius: 0.040; from: -0.124; to: -0.086 } // windage
}
