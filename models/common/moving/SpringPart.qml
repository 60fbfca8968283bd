import Armourer

// A spring that is a removable part, alone or with its guide.
DrawnPart { soundHome: "springIn"; soundOut: "springOut" }
