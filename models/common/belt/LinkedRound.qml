import Armourer
import "../feeding/rounds.js" as Rounds

// A round of a belt in its link. A belt has a hundred of them, so each has only a few simple shapes.
Round {
    id: round
    required property string kind // the cartridge, by its name in rounds.js
    required property real pitch  // the distance from one round of the belt to the next, in units
    property bool joined          // as in Link
    readonly property var mm: Rounds.called(kind)
    readonly property real k: 1 / 200
    readonly property real r: mm.head / 2 * k
    readonly property real mouth: -mm.caseLength * k
    readonly property real nose: -mm.length * k

    onlyWhole: bridge // the bridge to the next link; the last round of a belt has none
    Lathe { material: caseMaterial || round.mm.caseMaterial || "brass"; bevel: 0.002
        profile: [0,0, 0,round.r, round.mouth * 0.79,round.r * 0.9, round.mouth * 0.88,round.mm.neck / 2 * round.k, round.mouth,round.mm.neck / 2 * round.k] }
    Lathe { material: "copper"; bevel: 0.001
        profile: [round.mouth,round.mm.caliber / 2 * round.k, round.mouth + (round.nose - round.mouth) * 0.55,round.mm.caliber / 2 * round.k * 0.8,
            round.nose,0] }
    Link.Pocket { around: round.r; joined: round.joined }
    Link.Bridge { id: bridge; around: round.r; pitch: round.pitch }
    TouchBox { position: Qt.vector3d(round.nose / 2, 0, 0); size: Qt.vector3d(-round.nose, round.pitch, round.r * 2) }
}
