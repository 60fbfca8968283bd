import Armourer

// 5.56 x 45 mm.
Cartridge { kind: "5.56x45" }
