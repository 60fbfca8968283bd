import Armourer

// A piston in one piece with its rod. It strikes the carrier, and a spring of its own brings it home.
GasPiston {
    id: piston; material: "steel"
    required property real z
    required property real head  // the x coordinate of its front end
    required property real rear  // the x coordinate of its rear end
    property real collar: -0.34  // the x coordinate of the collar that presses its spring against the receiver
    allAngles: "0,0,0"; mass: 0.06
    fittedAt: Qt.vector3d(head + 0.1, 0, z)
    stroke: Way { from: Qt.vector3d(piston.head + 0.1, 0, piston.z); to: Qt.vector3d(piston.head + 0.157, 0, piston.z) }
    Lathe { axis: piston.z; profile: [piston.rear,0, piston.rear,0.015, piston.rear - 0.06,0.015, piston.rear - 0.07,0.012, piston.head + 0.15,0.012,
            piston.head + 0.14,0.018, piston.head + 0.08,0.018, piston.head + 0.075,0.024, piston.head,0.024, piston.head,0] }
    Lathe { axis: piston.z; profile: [piston.head + 0.06,0.023, piston.head + 0.06,0.0255, piston.head + 0.052,0.0255, piston.head + 0.052,0.023]; count: 3
        step: "-0.018,0,0" }
    Lathe { axis: piston.z; profile: [piston.collar + 0.01,0.011, piston.collar + 0.01,0.024, piston.collar,0.024, piston.collar,0.011] }
    Coil { by: piston.back; from: piston.collar + 0.24; to: piston.collar + 0.01; pressedTo: piston.collar + 0.183; axis: piston.z; radius: 0.019; wire: 0.006
        turns: 14 }
}
