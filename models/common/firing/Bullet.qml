import Armourer
import "../feeding/rounds.js" as Rounds

// The bullet of the scene's cartridge in flight. At x 0 is the place where the case's mouth held it.
Lathe {
    material: "copper"
    bevel: 0.4 / mmPerUnit
    profile: Rounds.bullet(cartridge).map(x => x / mmPerUnit)
}
