import Armourer

// A silencer that is screwed on in firing mode, with the baffles inside it.
MuzzleDevice {
    id: silencer; material: "anodised"
    required property real from // the x coordinate of its rear end
    required property real to   // the x coordinate of its mouth
    property real axis: 0       // the z coordinate of its axis
    property real radius: 0.092
    property real turns: 720    // degrees that it turns on its thread
    silences: true; accessory: true
    tableAngles: "0,0,0"; mass: 0.4
    fittedAt: Qt.vector3d(from - 0.06, 0, axis)
    Stretch { name: "OnThread"; to: Qt.vector3d(silencer.from - 0.14, 0, silencer.axis); turnsTo: Qt.vector3d(silencer.turns, 0, 0); byItself: true; time: silencer.turns / 2160 }
    sounds: "screw"
    // the front cap is screwed in
    Lathe { axis: silencer.axis; profile: [silencer.from - 0.21,0.035, silencer.from,0.035, silencer.from,silencer.radius - 0.014, silencer.from - 0.03,silencer.radius,
            silencer.to + 0.135,silencer.radius, silencer.to + 0.135,silencer.radius - 0.005, silencer.to + 0.125,silencer.radius - 0.005,
            silencer.to + 0.125,silencer.radius + 0.002, silencer.to + 0.02,silencer.radius + 0.002, silencer.to,silencer.radius - 0.012, silencer.to,0.022] }
    // the holes for the spanner that turns the cap
    Pin { material: "engraved"; x: silencer.to + 0.065; z: silencer.axis; bevel: 0; radius: 0.010; length: 2 * silencer.radius + 0.006 }
    Lathe { axis: silencer.axis; flutes: 26
        profile: [silencer.from - 0.05,silencer.radius - 0.004, silencer.from - 0.05,silencer.radius + 0.004, silencer.from - 0.16,silencer.radius + 0.004,
            silencer.from - 0.16,silencer.radius - 0.004] }
    Node {
        id: baffles
        Lathe { material: "steel"; bevel: 0; axis: silencer.axis
            profile: [silencer.from - 0.22,0.02, silencer.from - 0.27,silencer.radius - 0.008, silencer.from - 0.28,silencer.radius - 0.012]
            count: (silencer.from - silencer.to - 0.25) / 0.12; step: "-0.12,0,0" }
    }
}
