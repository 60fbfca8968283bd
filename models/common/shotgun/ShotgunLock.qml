import Armourer

// Hammer, mainspring and sear behind a shotgun's bolt, for weapons with the bore at
// z 0.10. The scene must have a part called `trigger`.
Piece {
    id: lock
    required property real hammerX  // the x coordinate of the hammer's pin; below: those of sear and trigger
    required property real searX
    required property real triggerX
    readonly property real foot: hammerX + 0.05 // the x coordinate of the hammer's foot, which presses the mainspring
    readonly property real tail: (searX + triggerX) / 2 + 0.02
    property alias cam: hammer.cam
    property alias carrierReachesWhen: hammer.carrierReachesWhen
    property alias strikesWhen: hammer.strikesWhen
    property alias loweredWhen: hammer.loweredWhen
    property alias startsCocked: hammer.startsCocked
    property alias firingCocked: hammer.firingCocked
    property alias sears: hammer.data // sears in addition to the trigger's
    function at(x, pairs) { return pairs.map((v, i) => i % 2 ? v : v + x) } // x,z ... from x
    Hammer {
        id: hammer
        touchable: false; position: Qt.vector3d(lock.hammerX, 0, -0.07); swings: [0,84]
        cam: [0.04,0, 0.18,28, 0.35,52, 0.60,70, 1,80]
        Sear { state: Hammer.Cocked; at: 66; when: !trigger.trips || trigger.pulled < 0.8; part: sear; drawnBy: trigger }
        Extrusion { material: "steel"; width: 0.05; round: 0.01
            outline: lock.at(lock.hammerX, [-0.015,-0.09, 0.025,-0.09, 0.04,0.06, 0.03,0.135, -0.032,0.135, -0.032,0.06, -0.01,0.03]) }
    }
    Pin { material: "steel"; x: lock.hammerX; z: -0.07; bevel: 0.003; radius: 0.013; length: 0.084 } // the hammer's axis, whose ends show in the housing
    Driven {
        id: strut
        by: hammer.back
        position: Qt.vector3d(lock.foot, 0, -0.085); slidesTo: Qt.vector3d(lock.foot + 0.055, 0, -0.085)
        Lathe { material: "steel"; axis: -0.085; profile: lock.at(lock.foot, [-0.015,0, -0.015,0.018, 0,0.018, 0,0.007, 0.125,0.007, 0.125,0]) }
    }
    Spring { from: lock.foot; to: lock.foot + 0.17; axis: -0.085; radius: 0.014; wire: 0.006; turns: 12; pressedBy: strut }
    Piece {
        id: sear
        position: Qt.vector3d(lock.searX, 0, -0.06); swings: [2,10]; angles: "0,10,0"
        Extrusion { material: "steel"; width: 0.03; bevel: 0.003
            outline: lock.at(lock.searX, [-0.055,-0.06, -0.055,-0.04, 0.01,-0.045]).concat(lock.at(lock.triggerX, [0.03,-0.066, 0.03,-0.082]),
                lock.searX,-0.07) }
        Node { id: searTail; position: Qt.vector3d(lock.tail, 0, -0.055) }
    }
    Pin { material: "steel"; x: lock.tail; z: -0.022; radius: 0.006; length: 0.068 }
    // pushes the sear home, and with it the trigger
    Spring { position: Qt.vector3d(lock.tail, 0, -0.055); angles: "0,270,0"; from: 0; to: 0.029; radius: 0.010; wire: 0.004; turns: 4; pressedBy: searTail }
}
