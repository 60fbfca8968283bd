import Armourer

// The cover of a Kalashnikov's receiver, pressed from sheet metal. Its sides continue the walls, then bend into a
// flat arch. The right side is open at the ejection port, and ends higher where the handle runs.
Sheet {
    id: sheet
    property real ribs: 0.46 // the x coordinate of the first of five ribs across it; 0: no ribs
    property real spacing: 0.1
    property real roof: 0.232 // the z coordinate of its top
    property string slotMaterial: "engraved" // the material of the surface that is visible through the handle's slot
    property real arch: 0.055 // the radius of its bends
    property list<real> bends: [-0.086,0.140, -0.086,roof - 0.035, -0.050,roof, 0.050,roof, 0.086,roof - 0.035, 0.086,0.09] // y,z
    from: -0.18; to: 0.664; round: arch; path: bends
    component Rib: Sheet { // a raised rib with a soft edge
        required property real half // half its width
        property real out: 0
        visible: sheet.ribs; from: sheet.ribs + 0.015 - half; to: sheet.ribs + 0.015 + half; count: 5; step: Qt.vector3d(sheet.spacing, 0, 0)
        readonly property real y: 0.0865 + out
        readonly property real z: sheet.roof + 0.0005 + out
        round: sheet.arch + out; path: [-y,0.138 + 3 * out, -y,z - 0.0355, -0.0505 - out / 2,z, 0.0505 + out / 2,z, y,z - 0.0355, y,0.138 + 3 * out]
    }
    Rib { half: 0.020; out: 0.001 }
    Rib { half: 0.015; out: 0.003 }
    Rib { half: 0.009; out: 0.004 }
    // behind the slot the cover reaches down to the wall
    Sheet { from: 0.664; to: 1.03; round: sheet.arch; path: [sheet.bends[0], 0.09].concat(sheet.bends.slice(2)) }
    Block { material: sheet.slotMaterial; width: 0.004; middle: -0.050; bevel: 0; corners: [0.38,0.08, 1.0,0.15] }
    Block { material: sheet.slotMaterial; width: 0.004; middle: -0.070; bevel: 0; corners: [-0.16,0.142, 0.37,0.150] } // the shadow above the carrier
    Loft { // its rear end, rounded off. It begins within the rest, or it would look like a separate cap
        readonly property real half: 0.008 // of the sheet's thickness
        readonly property real wide: 2 * (sheet.bends[8] + half)
        oval: [0.5]; widest: 0.15; round: 0.03; bevel: 0.018; widths: [wide, wide, wide - 0.012]
        top: [1.011,sheet.roof + half, 1.055,sheet.roof + half, 1.089,sheet.roof - 0.008]; bottom: [1.011,0.084, 1.089,0.084]
    }
}
