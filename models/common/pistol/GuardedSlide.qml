import QtQuick
import Armourer

// The slide of a pistol whose barrel stands fast in the frame. The trigger guard stops it: drawn down, it lets the slide go on
// until its rear comes off the rails. Its scene has a recoil, a guard and a stopLever.
Carrier {
    id: slide
    property vector3d away: "-1.2,0,0.1" // from there it goes off over the barrel
    property alias passes: ahead.when
    locked: slide.thrownBack
    position: "-0.9,0,1.3"; allAngles: "0,90,0"; mass: 0.3
    stroke: Way { from: "-0.3,0,0"; to: "0.2,0,0" }
    sprung: recoil.On
    FrontStop { at: 0.08; when: stopLever.Up } // behind the next round
    RearStop { at: 0.11; when: guard.Closed }
    home: "0.2,0,0"; seat: 0.25; Stretch { to: "0.19,0,0.09"; turnsTo: "0,83,0" } Stretch { id: ahead; to: slide.away }
    open: guard.Open; fits: !recoil.Sliding; jumpsOff: true
    sounds: "lightSlide"
}
