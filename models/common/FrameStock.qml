import QtQuick
import Armourer

// The stock of bent sheet metal of Kalashnikov rifles. It folds to the left on a hinge at x 1.11.
Node {
    Block { width: 0.045; middle: 0.10; bevel: 0.006; round: 0.012; corners: [1.085,-0.105, 1.20,0.025] }
    Block { width: 0.14; bevel: 0.012; round: 0.01; corners: [1.09,-0.12, 1.22,0.045] }
    Strip { width: 0.055; thickness: 0.05; round: 0.03; path: [1.20,0.015, 2.20,-0.03] }
    Strip { width: 0.055; thickness: 0.05; round: 0.03; path: [1.20,-0.09, 2.205,-0.505] }
    Strip { width: 0.05; thickness: 0.03; round: 0.03; path: [1.72,-0.02, 1.72,-0.29] }
    Extrusion { width: 0.11; bevel: 0.012; round: 0.03
        outline: [2.17,0.0, 2.21,0.0, 2.225,-0.1, 2.225,-0.44, 2.24,-0.56, 2.20,-0.57, 2.185,-0.44, 2.185,-0.1] }
}
