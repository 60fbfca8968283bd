import Armourer

// The striker in a slide, with its spring. When the slide comes home, a sear holds the striker back. The scene must
// have parts called `trigger` and `slide`.
Hammer {
    id: striker; material: "steel"
    property real lug: 0.57  // the x coordinate of the lug that the sear holds
    property real drawnTo: 0.68 // the x coordinate when it is fully back
    touchable: false; startsCocked: true
    position: "0.60,0,0"; slidesFrom: "0.585,0,0"; slidesTo: Qt.vector3d(striker.drawnTo, 0, 0) // from the primer to fully back
    cam: [0,0, 0.3,drawnTo - 0.585]
    soundMisFire: "soundDryFire"
    Sear { state: Hammer.Fallen; at: 0.015; when: !trigger.trips || slide.Off; lifts: true; sound: "" } // keeps the striker off the primer
    Lathe { profile: [lug + 0.06,0, lug + 0.06,0.035, lug + 0.01,0.035, lug + 0.01,0.02, 0.13,0.02, 0.10,0.012, 0.06,0.012, 0.04,0.005, 0.012,0.005, 0.012,0] }
    Rod { material: "polymer"; from: 0.15; to: 0.175; radius: 0.034 } // the ring against which its spring pushes
    Block { width: 0.03; bevel: 0.004; corners: [lug,-0.09, lug + 0.03,-0.02] }
}
