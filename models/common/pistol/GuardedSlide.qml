import Armourer

// The slide of a pistol whose barrel is fixed to the frame. The trigger guard limits its travel:
// when the guard is drawn down, the slide can go on until its rear comes off the rails. On its way
// back on, a closed guard gives way, unless the scene says otherwise. The scene must have parts called `recoil`, `guard` and `stopLever`.
Carrier {
    id: slide
    property vector3d away: "-1.2,0,0.1" // its position when it has come off over the front of the barrel
    property alias barred: ahead.barred
    property alias ahead: ahead // off its rails and out over the barrel
    property int letGo: Stretch.Usual // off its rails; Stretch.Onward: there its spring pushes it off the barrel
    allAngles: "0,90,0"; mass: 0.3
    stroke: Way { from: "-0.3,0,0"; to: "0.2,0,0" }
    sprungWhen: recoil.On
    Catch { at: 0.08; when: stopLever.Up } // the slide stops behind the next round
    RearStop { at: 0.11; when: guard.Closed }
    fittedAt: "0.2,0,0"; seatRadius: 0.25
    Stretch { to: "0.19,0,0.09"; turnsTo: "0,83,0"; letGo: slide.letGo; staysWhen: !recoil.On || slide.out < 0.4 }
    Stretch { id: ahead; to: slide.away; letGo: slide.letGo; staysWhen: !recoil.On }
    freeWhen: guard.Open || !slide.On; fitsWhen: !recoil.Sliding; pushedOutWhen: slide.hitsRear
    sounds: "lightSlide"
}
