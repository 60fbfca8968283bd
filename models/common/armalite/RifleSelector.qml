import QtQuick
import Armourer

// The selector of most rifles for 5.56 x 45 mm, a wing on either side. Its scene cuts the notches.
Toggle {
    material: "anodised"
    locked: !lower.On
    position: "0.70,0,-0.165"
    Extrusion { width: 0.016; middle: -0.090; bothSides: true; bevel: 0.006; round: 0.015; outline: [0.675,-0.19, 0.675,-0.14, 0.71,-0.14, 0.805,-0.15, 0.815,-0.165, 0.805,-0.18, 0.71,-0.19] }
    Pin { x: 0.70; z: -0.165; radius: 0.018; length: 0.200 }
    // whoever clicks where it is to go means it, too, and not the pin beside
    TouchBox { position: "0.70,0,-0.165"; size: "0.25,0.21,0.05" }
    TouchBox { position: "0.70,0,-0.165"; size: "0.05,0.21,0.25" }
}
