import QtQuick
import Armourer
import "rounds.js" as Rounds

// The bullet of the scene's cartridge, as it flies: x 0 is where the mouth of its case held it.
Lathe {
    material: "copper"
    bevel: 0.4 / mmPerUnit
    profile: Rounds.bullet(cartridge).map(x => x / mmPerUnit)
}
