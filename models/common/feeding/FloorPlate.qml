import Armourer

// The floor plate of a steel or plastic magazine, which slides over its rim from the front: thin sheet with a shallow
// recess, and a hole into which the stud of the inner plate snaps.
Extrusion {
    id: plate
    required property vector2d front // x,z of the front corner of the box's lower end
    required property vector2d back
    required property real wide      // the width of the box
    property real thick: 0.020
    property real hole: 0.1          // the hole's distance behind the middle, as a fraction of half the length
    property real sunk: 0.005        // the depth of the recess
    readonly property vector2d along: back.minus(front)
    readonly property real half: along.length() / 2
    readonly property real side: wide / 2 + 0.007
    position: Qt.vector3d((front.x + back.x) / 2, 0, (front.y + back.y) / 2)
    angles: Qt.vector3d(90, Math.atan2(-along.y, along.x) * 180 / Math.PI, 0) // the outline is seen from above
    width: thick; middle: -thick / 2; bevel: 0.006; round: 0.022
    outline: [-half - 0.010,-side, -half - 0.010,side, half + 0.002,side, half + 0.002,-side]
    Pressed { y: -plate.thick; outline: [-plate.half + 0.030,-plate.wide * 0.30, -plate.half + 0.030,plate.wide * 0.30, plate.half - 0.030,plate.wide * 0.30,
            plate.half - 0.030,-plate.wide * 0.30]; out: -plate.sunk; soft: 0.002 + plate.sunk }
    Pin { material: "engraved"; x: plate.half * plate.hole; z: 0; bevel: 0; radius: 0.023; from: -plate.thick - 0.0004; to: -0.004 }
    Pin { material: "parkerised"; x: plate.half * plate.hole; z: 0; radius: 0.017; from: -plate.thick - 0.0030; to: -0.004 }
}
