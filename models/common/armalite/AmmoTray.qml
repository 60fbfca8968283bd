import Armourer

// A tray with 5.56 x 45 mm rounds. A magazine dropped on it is filled.
AmmoSupply {
    position: "2.05,-0.14,-1.34"
    Block { material: "olive"; width: 0.015; middle: 0.0075; round: 0.04; corners: [-0.62,-0.46, 0.62,0.46] }
    Block { material: "olive"; width: 0.055; middle: 0.0275; round: 0.04; corners: [-0.64,-0.48, 0.64,0.48]
        holes: [-0.615,-0.455, 0.615,-0.455, 0.615,0.455, -0.615,0.455] }
    component Row: Node { // `position` is that of the first round's base
        Lathe { material: "brass"; bevel: 0; profile: [0,0.023, -0.18,0.0215, -0.195,0.016, -0.225,0.016]; count: 17; step: "0,0,0.05" }
        Lathe { material: "copper"; bevel: 0; profile: [-0.22,0.0145, -0.24,0.0135, -0.287,0.002]; count: 17; step: "0,0,0.05" }
    }
    Row { position: "-0.313,0.039,-0.4" }
    Row { position: "-0.011,0.039,-0.4" }
    Row { position: "0.291,0.039,-0.4" }
    Row { position: "0.593,0.039,-0.4" }
}
