import Armourer

// The chamber's mouth in the square block of a barrel.
Rod {
    property real rear: 0 // the x coordinate of the block's end
    material: "engraved"; bevel: 0; from: rear - 0.01; to: rear + 0.0005; radius: 0.049
}
