import Armourer

// A cylinder for six rounds that swings out to the left on its crane, with its rounds and the ejector rod. The scene
// must call the parts of its lockwork `trigger` and `hammer`. The rear end of the barrel is at x 0.
Node {
    id: swing
    property real axis: -0.15         // the z coordinate of the cylinder's axis; the crane's hinge is 0.275 below it
    property real caliber: 0.057      // the radius of the bullet
    property alias returnsWhen: swung.returnsWhen // the crane can swing back only while this holds
    property alias slidesWhen: track.when // the crane can slide forward off its hinge only while this holds
    property alias cylinderShapes: cylinder.data
    property bool fluted: true        // false: the scene shapes the outside of the cylinder
    property real side: 0.045         // the y coordinate of the hinge, left of the middle
    property string finish: "blued"
    // the outline of the crane's arm in front of the cylinder
    property var yoke: [-0.178,axis + 0.040, -0.003,axis + 0.040, -0.003,axis - 0.318, -0.031,axis - 0.315, -0.061,axis - 0.302, -0.089,axis - 0.280,
        -0.114,axis - 0.250, -0.136,axis - 0.213, -0.154,axis - 0.170, -0.167,axis - 0.123, -0.175,axis - 0.072, -0.178,axis - 0.020]
    property var section: [side + 0.0415,-1, side + 0.0415,1] // the section of that arm, as for a Milled
    property alias crane: crane
    property alias ejector: ejector
    property alias cylinder: cylinder
    property alias rounds: rounds

    SlidingPart {
        id: crane
        tableAngles: "90,0,0"; mass: 0.3
        fittedAt: Qt.vector3d(0, swing.side, swing.axis - 0.275)
        Stretch { id: swung; name: "Open"; turnsTo: "-88,0,0"; fingerWay: "0,0,-0.18"; letGo: Stretch.OuterEnd; time: 0.3 }
        Stretch { id: track; to: Qt.vector3d(-0.30, swing.side, swing.axis - 0.275) }
        covers: true; closesWhen: trigger.pulled < 0.1 && !ejector.Pushed
        lockedWhen: crane.On && (trigger.held || hammer.held)
        drawnBy: cylinder; seatRadius: 0.2; sounds: "latchHeavy"; soundOut: "soundOut2"; soundIn: "soundIn1"; soundFallDown: "fallSteelHeavy"
        Lathe { material: "steel"; axis: swing.axis; profile: [-0.015,0.030, -0.015,0.048, 0.38,0.048, 0.38,0.030] }
        Lathe { material: swing.finish; axis: swing.axis
            profile: [-0.198,0.021, -0.198,0.034, -0.17,0.038, -0.17,0.050, -0.15,0.058, -0.018,0.058, -0.018,0.030] }
        Milled { only: "left"; nose: 100; material: swing.finish; bevel: 0.004; corners: 0.012; section: swing.section; outline: swing.yoke }
        Spring { axis: swing.axis; from: -0.14; to: 0.37; radius: 0.025; wire: 0.006; turns: 16; pressedBy: rodCollar } // the spring that returns the ejector
        Rod { visible: false; axis: swing.axis; from: 0; to: 0.43; radius: 0.22 } // invisible; the shape with which it lies on the table, on its cylinder
        Rod { material: swing.finish; axis: swing.axis - 0.275; middle: swing.side; from: -0.05; to: 0.20; radius: 0.026 } // its hinge
    }
    Condition { id: swungOut; when: crane.Off || (crane.Open && crane.out > 0.8) || crane.Sliding }
    SlidingPart {
        id: ejector; material: "steel"
        fittedTo: crane; captive: true
        fittedAt: Qt.vector3d(0, 0, swing.axis); Stretch { name: "Pushed"; to: Qt.vector3d(0.33, 0, swing.axis); time: 0.12; letGo: Stretch.Home }
        leavesWhen: crane.On || swungOut; handsTo: crane; handsWhen: crane.On
        soundUnlock: "rodOut"; soundHome: "rodHome"
        Rod { axis: swing.axis; from: -0.55; to: 0.40; radius: 0.020 }
        Lathe { material: swing.finish; flutes: 18; depth: 0.003; axis: swing.axis; profile: [-0.53,0.02, -0.53,0.040, -0.62,0.044, -0.645,0.036, -0.645,0] }
        Lathe { flutes: 6; depth: 0.035; axis: swing.axis; profile: [0.405,0.03, 0.405,0.115, 0.431,0.115, 0.431,0.06, 0.438,0.06, 0.438,0.03] }
        Node { id: rodCollar; position: Qt.vector3d(-0.14, 0, swing.axis) }
        Node { id: star; position: Qt.vector3d(0.43, 0, swing.axis) }
    }
    Cylinder {
        id: cylinder
        fittedTo: crane; captive: true; chambers: rounds; grip: 0.22; mass: 0.3
        // the cylinder is riveted to the crane, and never comes off
        fittedAt: Qt.vector3d(0, 0, swing.axis); Stretch { to: Qt.vector3d(-0.5, 0, swing.axis); letGo: Stretch.Home } leavesWhen: false
        hand: trigger.pulled; led: [0,0, 0.86,1]; spinsWhen: !crane.On; flung: -6
        turnsBack: true; turnsWhen: trigger.pulled < 0.1 // otherwise the cylinder's stop holds it
        lockedWhen: crane.On && (trigger.held || hammer.held)
        handsTo: crane; handsWhen: crane.Off || crane.Sliding
        FlutedCylinder { material: swing.finish; visible: swing.fluted; axis: swing.axis; from: 0; to: 0.414; radius: 0.220; bevel: 0.007; fraction: 0.54
            depth: 0.038; fluteEnd: 0.285 }
        StopNotches { visible: swing.fluted; axis: swing.axis; radius: 0.220; x: 0.345 } // the notches for the cylinder's stop
        Chambers {
            id: rounds
            position: Qt.vector3d(0.43, 0, swing.axis)
            count: 6; radius: 0.15; travel: 0.31; startsLoaded: [1]
            dropsLive: 3 // clear of the grip
            passWhen: swungOut; star: star; inLineWhen: crane.On
            breechOpen: crane.out; sparesAt: "2.25,-0.05,-0.2"; sparesStep: "0,0,-0.16"; seatRadius: 0.2
            bore: Component { Node { Lathe { // its end lies just below the base of a round
                material: "engraved"; bevel: 0
                profile: [-0.432,0, -0.432,swing.caliber, -0.0155,swing.caliber + 0.008, -0.0155,0]
            } } }
            muzzleSpeed: 260
        }
    }
}
