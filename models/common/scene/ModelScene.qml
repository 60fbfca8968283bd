import Armourer

// The base of every weapon's scene. A model's own file adds its parts, its rounds and its controller.
Node {
    property real mmPerUnit: 200 // the scale of the plan; 100 for pistols
    property string cartridge // the weapon's cartridge, by its name in rounds.js
    property string caseMaterial // the material of the case, if it differs from that in rounds.js
    property Component round: cartridge == "12/70" ? shells : bulleted
    Component { id: bulleted; Cartridge {} }
    Component { id: shells; ShotShell {} }
    wrong: mmPerUnit > 0 ? "" : "mmPerUnit must be above 0"

    Box { id: looseBounds; position: "0,1,0"; size: "7.6,2.5,4.2" } // the space in which loose parts can be carried. Large weapons make it larger
    Box { id: cameraBounds; size: "3,0.1,2.8" }
    CameraController {
        angles: "90,0,0" // the camera looks down; z points up on the screen
        moveBounds: cameraBounds
        Camera { position: "0,0,-4" }
    }
    MultiTouchController {}
    GUIController {}
    WeaponHolder { id: weaponHolder }
    Tutorial {
        fingertip: Node {
            id: fingertip
            position: "0,-5,0" // hidden under the table
            Lathe { angles: "0,0,90"; material: "blued"; profile: [0,0.06, 0,0.1, 0.02,0.1, 0.02,0.06, 0,0.06] }
        }
    }
}
