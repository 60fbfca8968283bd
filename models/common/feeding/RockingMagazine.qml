import Armourer

// A rifle's magazine that is hooked in at its front edge and then swings up to its catch.
BoxMagazine {
    id: magazine
    property alias rockedLetGo: rocking.letGo
    property alias outLetGo: sliding.letGo
    readonly property vector3d hook: lips.plus(Qt.vector3d(-0.19, 0, -0.14))
    fittedAt: hook; handAngles: "0,6,0"
    // the finger can move forward, or anyhow down: also straight to the box of rounds
    Stretch { id: rocking; name: "Rocking"; to: magazine.hook.plus(Qt.vector3d(0, 0, -0.04)); turnsTo: "0,6,0"; fingerWay: "-0.01,0,-0.03"; letGo: Stretch.OuterEnd }
    Stretch { id: sliding; to: magazine.hook.plus(Qt.vector3d(0.03, 0, -0.34)); fingerWay: "-0.04,0,-0.3" }
}
