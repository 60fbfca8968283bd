import Armourer

// The chamber's mouth in the square block of a barrel, with the polished ramp up which rounds run into it.
Rod {
    id: mouth
    property real rear: 0 // the x coordinate of the block's end
    material: "engraved"; bevel: 0; from: rear - 0.01; to: rear + 0.0005; radius: 0.049
    Extrusion { material: "steel"; width: 0.058; bevel: 0.004
        outline: [mouth.rear - 0.03,-0.040, mouth.rear + 0.001,-0.047, mouth.rear - 0.028,-0.110, mouth.rear - 0.07,-0.110] }
}
