import Armourer

// The stock of a Kalashnikov that folds to the left. The weapon lies on this side, so it must be turned over first. The
// scene must have a `receiver`.
FoldingPart {
    id: stock; material: "nitrided"
    onlyForFiring: true; lockedWhen: stock.Folded && !receiver.turnedOver; blocked: !receiver.turnedOver
    startsOpen: true
    position: "1.11,0.105,0"; homeAngles: "0,0,178"; endAngles: "0,0,0"
    soundOpen: "latchHeavy"; soundClose: "stockFold"
    RaisedWeapon { when: stock.Folded && !receiver.turnedOver; by: 0.17 } // it then lies on the folded stock
}
