import Armourer

// The spur by which a thumb cocks a hammer: wider than the hammer, and checkered on top.
Loft {
    id: spur
    required property list<real> line // its upper edge from the hammer to the tip: x,z, x,z ...
    property string finish: "blued"
    property real wide: 0.115
    property real thick: 0.036
    property real lean: 0.012   // how much further back its lower side is
    material: finish; widths: [wide * 0.5, wide * 0.84, wide, wide * 0.84]; oval: [0.5]; bevel: 0.015
    top: line; bottom: line.map((at, i) => i % 2 ? at - thick * (1.2 - 0.6 * i / line.length) : at + lean) // thinner toward its tip
    Strip { position: "0,0,-0.0060"; material: spur.finish; checkered: true; width: spur.wide * 0.5; thickness: 0.010; round: 0.1
        path: spur.line.slice(2).map((at, i, all) => i < all.length - 2 ? at : 0.6 * at + 0.4 * all[i - 2]) }
}
