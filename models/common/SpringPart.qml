import Armourer

// A spring that comes out by itself, or on its guide.
DrawnPart { soundHome: "springIn"; soundOut: "springOut" }
