import Armourer

// A 40 mm grenade for the launcher under a Kalashnikov, with its flashes.
Grenade {
    id: grenade; material: "aluminium"
    required property real x // the x coordinate of its rear end in the barrel
    required property real z
    function at(line) { return line.map((value, i) => i % 2 ? value : value + x) } // x,z ... from its rear end
    lockedWhen: grenade.Loaded || grenade.flying
    fittedTo: launcher
    allAngles: "0,270,0"; mass: 0.2; givesWay: 0.3
    fittedAt: Qt.vector3d(x - 0.27, 0, z)
    barrelWay: Way { from: Qt.vector3d(grenade.x - 0.27, 0, grenade.z); to: Qt.vector3d(grenade.x - 1.23, 0, grenade.z) }
    flightBox: Box { size: "7.8,8,8" }
    soundHome: "soundClipIn2"
    Lathe { axis: grenade.z; profile: grenade.at([0,0, 0,0.055, -0.07,0.058, -0.07,0.1, -0.13,0.1]) }
    Lathe { material: "olive"; axis: grenade.z; profile: grenade.at([-0.13,0.1, -0.39,0.1]) }
    Lathe { axis: grenade.z; profile: grenade.at([-0.39,0.1, -0.47,0.075, -0.50,0.05, -0.515,0.03, -0.515,0]) }
}
