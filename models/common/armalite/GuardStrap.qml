import QtQuick
import Armourer

// The trigger guard of an Armalite: a flat strap from the magazine well to the ears in front of the grip.
Strip {
    material: "anodised"; width: 0.06; thickness: 0.02; round: 0.03; path: [0.41,-0.352, 0.445,-0.378, 0.50,-0.392, 0.69,-0.392, 0.75,-0.385]
    Extrusion { material: "anodised"; width: 0.10; bevel: 0.01; round: 0.02; outline: [0.660,-0.255, 0.69,-0.275, 0.702,-0.31, 0.706,-0.402, 0.735,-0.404, 0.80,-0.255] }
}
