import Armourer

// The magazine catch of most 5.56 x 45 mm rifles: a button on the right.
MagazineCatch {
    material: "anodised"
    position: "0.452,-0.08,-0.225"; slidesTo: "0.452,-0.062,-0.225"
    Pin { checkered: true; x: 0.452; z: -0.225; radius: 0.024; from: -0.098; to: -0.07 }
}
