import Armourer

// The slotted flash hider of an Armalite and of many later rifles.
Node {
    id: cage
    property real muzzle // the x coordinate of its front end
    function at(pairs) { return pairs.map((v, i) => i % 2 ? v : v + muzzle) } // x,z ... from its front end
    Lathe { material: "nitrided"; profile: cage.at([0.22,0.032, 0.22,0.050, 0.205,0.054, 0.155,0.054, 0.15,0.050, 0.14,0.050, 0.135,0.055, 0.004,0.055, 0,0.052,
            0,0.034, 0.11,0.032]) }
    Extrusion { material: "engraved"; width: 0.1116; bevel: 0; round: 0.008; outline: cage.at([0.018,-0.0085, 0.018,0.0085, 0.118,0.0085, 0.118,-0.0085]) }
    Extrusion { material: "engraved"; angles: "60,0,0"; width: 0.1116; bevel: 0; round: 0.008
        outline: cage.at([0.018,-0.0085, 0.018,0.0085, 0.118,0.0085, 0.118,-0.0085]) }
    Extrusion { material: "engraved"; angles: "120,0,0"; width: 0.1116; bevel: 0; round: 0.008
        outline: cage.at([0.018,-0.0085, 0.018,0.0085, 0.118,0.0085, 0.118,-0.0085]) }
}
