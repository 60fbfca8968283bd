import Armourer

// A tray with 5.56 x 45 mm rounds. A magazine dropped on it is filled.
Prop {
    position: "1.12,-0.14,-1.34"
    Block { material: "olive"; width: 0.015; middle: 0.0075; round: 0.04; corners: [-0.62,-0.46, 0.62,0.46] }
    Block { material: "olive"; width: 0.055; middle: 0.0275; round: 0.04; corners: [-0.64,-0.48, 0.64,0.48]
        hole: [-0.615,-0.455, 0.615,-0.455, 0.615,0.455, -0.615,0.455] }
    Lathe { material: "brass"; axis: -0.4; middle: 0.039; bevel: 0; profile: [-0.25,0.023, -0.43,0.0215, -0.445,0.016, -0.475,0.016]; count: 17
        step: "0,0,0.05" }
    Lathe { material: "copper"; axis: -0.4; middle: 0.039; bevel: 0; profile: [-0.47,0.0145, -0.49,0.0135, -0.537,0.002]; count: 17; step: "0,0,0.05" }
}
