import QtQuick
import Armourer

// The pressed sheet that roofs a Kalashnikov's receiver: its flanks go on from the walls, then bend into a flat arch. On the right it is open where cases fly out, and high where the handle runs.
Sheet {
    id: sheet
    property real ribs: 0.46 // x of the first of five across its back; 0: it is smooth
    property real apart: 0.1
    property real roof: 0.232 // z
    property string slotOf: "engraved" // what is seen through the slot in which the handle runs
    property real arch: 0.055 // how round it bends
    property list<real> bends: [-0.086,0.140, -0.086,roof - 0.035, -0.050,roof, 0.050,roof, 0.086,roof - 0.035, 0.086,0.09] // y,z
    from: -0.18; to: 0.664; round: arch; path: bends
    component Rib: Sheet { // pressed out, with a soft shoulder
        required property real half // of its breadth
        property real out: 0
        visible: sheet.ribs; from: sheet.ribs + 0.015 - half; to: sheet.ribs + 0.015 + half; count: 5; step: Qt.vector3d(sheet.apart, 0, 0)
        readonly property real y: 0.0865 + out
        readonly property real z: sheet.roof + 0.0005 + out
        round: sheet.arch + out; path: [-y,0.138 + 3 * out, -y,z - 0.0355, -0.0505 - out / 2,z, 0.0505 + out / 2,z, y,z - 0.0355, y,0.138 + 3 * out]
    }
    Rib { half: 0.020; out: 0.001 }
    Rib { half: 0.015; out: 0.003 }
    Rib { half: 0.009; out: 0.004 }
    Sheet { from: 0.664; to: 1.03; round: sheet.arch; path: [sheet.bends[0], 0.09].concat(sheet.bends.slice(2)) } // behind the slot it comes down to the wall
    Block { material: sheet.slotOf; width: 0.004; middle: -0.050; bevel: 0; corners: [0.38,0.08, 1.0,0.15] }
    Block { material: sheet.slotOf; width: 0.004; middle: -0.070; bevel: 0; corners: [-0.16,0.142, 0.37,0.150] } // and the shade above the carrier
    SlideBody { // its rear, drawn in and down: of the same section, or it looks like a cap put on
        function half() {
            const all = []
            for (let i = sheet.bends.length - 2; sheet.bends[i] > 0; i -= 2) all.push(sheet.bends[i] + 0.008, sheet.bends[i + 1] + (all.length ? 0.008 : 0))
            return all.concat(0.004, sheet.roof + 0.008)
        }
        nose: 100; bevel: 0.016; corners: 0.012; round: sheet.arch + 0.008; section: half()
        outline: [1.028,0.084, 1.028,sheet.roof + 0.008, 1.045,sheet.roof + 0.007, 1.065,sheet.roof, 1.080,sheet.roof - 0.015, 1.087,sheet.roof - 0.040, 1.087,0.084]
    }
}
