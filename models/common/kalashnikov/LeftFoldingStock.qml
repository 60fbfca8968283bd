import QtQuick
import Armourer

// The stock of a Kalashnikov that folds to the left, where the table is: one has to turn the weapon over.
FoldingPart {
    material: "nitrided"
    onlyForFiring: true; locked: stock.Folded && !receiver.flipped; blocked: !receiver.flipped
    startsOpen: true; openApart: true
    position: "1.11,0.105,0"; fromAngle: "0,0,178"; toAngle: "0,0,0"
    soundOpen: "latchHeavy"; soundClose: "stockFold"
}
