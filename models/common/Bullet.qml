import QtQuick
import Armourer
import "rounds.js" as Rounds

// The bullet that flies: x 0 is where the mouth of its case held it.
Lathe {
    required property string kind // as rounds.js calls it
    property real unit: 200
    material: "copper"
    bevel: 0.4 / unit
    profile: Rounds.bullet(kind).map(x => x / unit)
}
