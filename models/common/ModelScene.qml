import QtQuick
import Armourer

// What every weapon's scene has. A model's own file adds its parts, its rounds and its controller.
Node {
    Box { id: looseBounds; position: "0,1,0"; size: "7.6,2.5,4.2" } // as far as loose parts can be carried

    Box { id: cameraBounds; size: "3,0.1,2" }
    CameraController {
        angles: "90,0,0" // looks down; up on the screen is z
        moveBoundsObj: cameraBounds
        Camera { position: "0,0,-4" }
    }
    MultiTouchController {}
    GUIController {}
    RateOfFireCtrl {}
    FPSCtrl {}
    WaterPostProcAnim {}
    FireShaker {} // holds the weapon
}
