import Armourer
import "rounds.js" as Rounds

// A wooden box with two rows of the scene's cartridges. A magazine dropped on it is filled.
AmmoSupply {
    readonly property var mm: Rounds.called(cartridge)
    readonly property real k: 1 / mmPerUnit
    readonly property real row: mm.length * k + 0.02 // space for a round along its length
    readonly property real pitch: mm.head * k * 1.05 // space for a round across
    readonly property real x: row + 0.02           // half the inner size of the box
    readonly property real z: pitch * 4 + 0.01

    Extrusion { material: "wood"; width: 0.03; middle: -0.055; outline: [-x,-z, x,-z, x,z, -x,z] }
    Extrusion { material: "wood"; width: 0.14; bevel: 0.01; outline: [-x - 0.035,-z - 0.035, x + 0.035,-z - 0.035, x + 0.035,-z, -x - 0.035,-z]; count: 2
        step: Qt.vector3d(0, 0, 2 * z + 0.035) }
    Extrusion { material: "wood"; width: 0.13; bevel: 0.01; outline: [-x - 0.03,-z, -x,-z, -x,z, -x - 0.03,z]; count: 2; step: Qt.vector3d(2 * x + 0.03, 0, 0) }
    component Row: Node {
        required property real base // the x coordinate of the rounds' bases
        Lathe {
            material: caseMaterial || mm.caseMaterial || "brass"; axis: -3.5 * pitch; bevel: 0.002; count: 8; step: Qt.vector3d(0, 0, pitch)
            profile: Rounds.caseOutline(mm).map((x, i) => x * k + (i % 2 ? 0 : base))
        }
        Lathe {
            material: mm.bulletMaterial ?? "copper"; axis: -3.5 * pitch; bevel: 0; count: 8; step: Qt.vector3d(0, 0, pitch)
            profile: Rounds.bulletOutline(mm).map((x, i) => x * k + (i % 2 ? 0 : base - mm.caseLength * k))
        }
        Lathe { // the brass head of a shotgun shell
            material: "brass"; axis: -3.5 * pitch; bevel: 0.002; count: 8; step: Qt.vector3d(0, 0, pitch); visible: mm.brassHead > 0
            profile: [0,0, 0,mm.head / 2 + 0.5, -1.5,mm.head / 2 + 0.5, -1.5,mm.head / 2 + 0.2,
                -(mm.brassHead ?? 1),mm.head / 2 + 0.2].map((x, i) => x * k + (i % 2 ? 0 : base))
        }
    }
    Row { base: -0.01 }
    Row { base: row }
}
