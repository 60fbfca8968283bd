import QtQuick
import Armourer

// The arched sheet that roofs a Kalashnikov's receiver. On the right it is open where cases fly out, and high where the handle runs.
Sheet {
    id: sheet
    property real ribs: 0.46 // x of the first of five across its back; 0: it is smooth
    property real apart: 0.1
    property real roof: 0.232 // z
    property string slotOf: "engraved" // what is seen through the slot in which the handle runs
    property real arch: 0.08 // how round it bends
    property list<real> bends: [-0.098,0.145, -0.098,roof, 0.098,roof, 0.098,0.09] // y,z
    from: -0.18; to: 1.03; round: arch; path: bends
    component Rib: Sheet { // pressed out, with a soft shoulder
        required property real half // of its breadth
        property real out: 0
        visible: sheet.ribs; from: sheet.ribs + 0.015 - half; to: sheet.ribs + 0.015 + half; count: 5; step: Qt.vector3d(sheet.apart, 0, 0)
        round: 0.081 + out; path: [-0.099 - out,0.160 + out, -0.099 - out,sheet.roof + 0.001 + out, 0.099 + out,sheet.roof + 0.001 + out, 0.099 + out,0.160 + out]
    }
    Rib { half: 0.024 }
    Rib { half: 0.017; out: 0.002 }
    Extrusion { width: 0.0155; middle: -0.098; bevel: 0.001; outline: [0.36,0.138, 0.36,0.155, 1.03,0.155, 1.03,0.09, 0.668,0.09, 0.660,0.138] }
    Block { material: sheet.slotOf; width: 0.004; middle: -0.050; bevel: 0; corners: [0.38,0.08, 1.0,0.15] }
    Block { material: sheet.slotOf; width: 0.004; middle: -0.070; bevel: 0; corners: [-0.16,0.142, 0.37,0.150] } // and the shade above the carrier
    SlideBody { // its rear, drawn in and down: of the same section, or it looks like a cap put on
        function half() {
            const all = []
            for (let i = sheet.bends.length - 2; sheet.bends[i] > 0; i -= 2) all.push(sheet.bends[i] + 0.008, sheet.bends[i + 1] + (all.length ? 0.008 : 0))
            return all.concat(0.004, sheet.roof + 0.008)
        }
        nose: 100; bevel: 0.016; corners: 0.012; round: sheet.arch + 0.008; section: half()
        outline: [1.005,0.084, 1.005,sheet.roof + 0.008, 1.045,sheet.roof + 0.007, 1.065,sheet.roof, 1.080,sheet.roof - 0.015, 1.087,sheet.roof - 0.040, 1.087,0.084]
    }
}
