import QtQuick
import Armourer

// The striker in a slide, on its spring. As it comes home the slide leaves it on a sear. Its scene has a trigger and a slide.
Hammer {
    id: striker; material: "steel"
    property real lug: 0.57  // x of what the sear holds
    property real drawnTo: 0.68 // x of its place right back
    layer: 0; waitsCocked: true
    position: "0.60,0,0"; slidesFrom: "0.585,0,0"; slidesTo: Qt.vector3d(striker.drawnTo, 0, 0) // in the primer .. right back
    cam: [0,0, 0.3,drawnTo - 0.585]
    soundMisFire: "soundDryFire"
    Sear { state: Hammer.Fallen; at: 0.015; when: !trigger.pulls || slide.Off; lifts: true; sound: "" } // off the primer
    Lathe { profile: [lug + 0.06,0, lug + 0.06,0.035, lug + 0.01,0.035, lug + 0.01,0.02, 0.13,0.02, 0.10,0.012, 0.06,0.012, 0.04,0.005, 0.012,0.005, 0.012,0] }
    Rod { material: "polymer"; from: 0.15; to: 0.175; radius: 0.034 } // the ring that its spring pushes
    Block { width: 0.03; bevel: 0.004; corners: [lug,-0.09, lug + 0.03,-0.02] }
}
