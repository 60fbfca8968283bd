import Armourer

// What is pushed or drawn from one end to the other: pins, rings, buttons.
FoldingPart {
    called: ["In", "Out"]; time: 0.06
}
