import Armourer

// The pistol grip of an AKM and of most later models: smooth, with a checkered field on each side.
Node {
    property string finish: "polymer"
    property real x: 0 // its offset from the position on an AKM
    property real z: 0
    property real size: 1    // its length, relative to that on an AKM
    property real upright: 0 // how much steeper it is
    function at(line) {
        const down = i => line[i] + 0.13 // distance from the receiver's floor
        return line.map((value, i) => i % 2 ? down(i) * size - 0.13 + z : value + upright * down(i + 1) + x)
    }
    Loft {
        material: finish; bevel: 0.025; round: 0.1; oval: [0.45, 0.7, 0.65]; widths: [0.125, 0.15, 0.15]
        top: at([1.055,-0.13, 1.035,-0.17, 1.025,-0.225, 1.095,-0.40, 1.16,-0.565])
        bottom: at([0.83,-0.13, 0.845,-0.21, 0.895,-0.37, 0.925,-0.46, 0.955,-0.595])
    }
    component Field: Pressed { y: 0.075; bothSides: true; outline: at([0.995,-0.215, 1.065,-0.40, 1.115,-0.53, 0.97,-0.55, 0.935,-0.415, 0.885,-0.235])
        round: 0.012 }
    Field { material: finish; out: -0.005; soft: 0.005 } // sunk, so that a border remains around the rough field
    Field { material: finish == "polymer" ? "stippled" : finish; checkered: true; out: 0.003; soft: 0.010 }
}
