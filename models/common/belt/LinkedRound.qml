import QtQuick
import Armourer

// A round of a belt in its link, from its measures in mm. There are a hundred of them: each is drawn as one thing.
BulletShell {
    id: round
    required property real caseLength
    required property real length
    required property real head    // diameters
    required property real neck
    required property real caliber
    required property real pitch   // of the belt, in units
    readonly property real k: 1 / 200
    readonly property real r: head / 2 * k
    readonly property real mouth: -caseLength * k
    readonly property real nose: -length * k

    bullet: bridge // which the last of a belt goes without
    Lathe { material: "brass"; bevel: 0.002; profile: [0,0, 0,round.r, round.mouth * 0.79,round.r * 0.9, round.mouth * 0.88,round.neck / 2 * round.k, round.mouth,round.neck / 2 * round.k] }
    Lathe { material: "copper"; bevel: 0.001; profile: [round.mouth,round.caliber / 2 * round.k, round.mouth + (round.nose - round.mouth) * 0.55,round.caliber / 2 * round.k * 0.8, round.nose,0] }
    Link.Pocket { around: round.r }
    Link.Bridge { id: bridge; around: round.r; pitch: round.pitch }
    TouchBox { position: Qt.vector3d(round.nose / 2, 0, 0); size: Qt.vector3d(-round.nose, round.pitch, round.r * 2) }
}
