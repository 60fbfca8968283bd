import Armourer
import "rounds.js" as Rounds

// The scene's cartridge. The middle of its base is at 0, and it points to the muzzle.
Round {
    readonly property var mm: Rounds.called(cartridge)
    readonly property real k: 1 / mmPerUnit
    readonly property real mouth: -mm.caseLength * k

    Lathe {
        material: caseMaterial || mm.caseMaterial || "brass"
        bevel: 0.6 * k
        profile: Rounds.caseOutline(mm).map(x => x * k)
    }
    Lathe { material: "engraved"; bevel: 0; profile: [mouth,mm.neck * 0.45 * k, mouth,0] } // the empty case's inside
    onlyWhole: Lathe {
        material: "copper"
        bevel: 0.4 * k
        profile: Rounds.bulletOutline(mm).map((x, i) => x * k + (i % 2 ? 0 : mouth))
    }
}
