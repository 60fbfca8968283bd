import Armourer

// A safety or selector for the thumb: a lever on an axle through the weapon, with its end bent out and rounded.
Toggle {
    id: lever
    required property real x
    required property real z
    required property real wall    // the y coordinate of the surface on which it lies; below 0: on the right side
    property real reach: 0.12      // distance from its axle to its end, forward; below 0: to the rear
    property real droop: 0         // degrees by which it points down in its first notch
    property bool twoSided: false
    property real deep: 2 * Math.abs(wall) + (twoSided ? 0.014 : 0.004) // how far its axle reaches into the weapon
    readonly property int side: wall < 0 ? -1 : 1
    readonly property real k: reach < 0 ? -1 : 1
    readonly property real turn: droop * Math.PI / 180
    readonly property vector3d droopAngles: Qt.vector3d(0, -droop, 0)
    position: Qt.vector3d(x, 0, z)
    Pin {
        readonly property real far: lever.wall - lever.side * lever.deep
        x: lever.x; z: lever.z; profile: [far,0, far,0.024, lever.wall + lever.side * 0.010,0.024, lever.wall + lever.side * 0.010,0.026,
            lever.wall + lever.side * 0.030,0.026, lever.wall + lever.side * 0.030,0]
    }
    // invisible; it moves the middle of the part's shapes toward the lever, and a finger turns the part by its middle
    Block { position: Qt.vector3d(lever.x, 0, lever.z); angles: lever.droopAngles; visible: false; width: 0.02; middle: lever.wall
        corners: [0,-0.02, -lever.reach,0.02] }
    component Arm: Loft { // forged in one piece with the disc on its axle, and bent out toward its end
        function at(above) { return [lever.k * 0.020,0.018 * above, 0,0.0265 * above, -lever.k * 0.022,0.0215 * above, -lever.k * 0.045,0.0135 * above,
                lever.k * 0.045 - lever.reach,0.0115 * above, lever.k * 0.020 - lever.reach,0.0150 * above, -lever.reach,0.0125 * above] }
        oval: [0.12, 0.12, 0.3]; bevel: 0.003; round: 0.008; widths: [0.020, 0.022, 0.024, 0.034, 0.046]; top: at(1); bottom: at(-1)
    }
    Node { position: Qt.vector3d(lever.x, lever.wall + lever.side * 0.012, lever.z); angles: lever.droopAngles; Arm {} }
    Node { visible: lever.twoSided; position: Qt.vector3d(lever.x, -lever.wall - lever.side * 0.012, lever.z); angles: lever.droopAngles; Arm {} }
    TouchBox {
        readonly property real across: Math.min(lever.deep, 2 * Math.abs(lever.wall))
        position: Qt.vector3d(lever.x - lever.reach / 2 * Math.cos(lever.turn), lever.wall - lever.side * across / 2,
            lever.z - lever.reach / 2 * Math.sin(lever.turn)); angles: lever.droopAngles; size: Qt.vector3d(Math.abs(lever.reach) + 0.06, across + 0.05, 0.09)
    }
}
