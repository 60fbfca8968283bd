import QtQuick
import Armourer
import "rounds.js" as Rounds

// The scene's cartridge: the middle of its base at 0, its nose to the muzzle.
BulletShell {
    readonly property var mm: Rounds.called(cartridge)
    readonly property real k: 1 / mmPerUnit
    readonly property real r: mm.head / 2 * k
    readonly property real mouth: -mm.caseLength * k
    readonly property bool isBottle: mm.neck < mm.head * 0.85

    Lathe {
        material: caseOf || mm.caseOf || "brass"
        bevel: 0.6 * k
        profile: (mm.rim ? [0,0, 0,mm.rim / 2 * k, -1.4 * k,mm.rim / 2 * k, -1.4 * k,r] : [0,0, 0,r, -1.4 * k,r, -1.8 * k,r * 0.84, -2.8 * k,r * 0.84, -3.6 * k,r])
            .concat(isBottle ? [mouth * 0.79,r * 0.89, mouth * 0.88,mm.neck / 2 * k] : [], [mouth,mm.neck / 2 * k])
    }
    Lathe { material: "engraved"; bevel: 0; profile: [mouth,mm.neck * 0.45 * k, mouth,0] } // the empty case's inside
    gone: Lathe {
        material: "copper"
        bevel: 0.4 * k
        profile: Rounds.nose(mm).map((x, i) => x * k + (i % 2 ? 0 : mouth))
    }
}
