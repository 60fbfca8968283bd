import Armourer

// A barrel that locks in its slide until the frame draws its rear end down. Off the frame it tips out of the slide in
// the same way, after the recoil spring has been taken out. The scene must have parts called `slide` and `recoil`.
LeftBehindPart {
    required property real origin // the x coordinate about which it tips
    property alias ajar: tilting.letGo // what it does when it is let go hardly tipped
    ridesAlong: 0.06; unlockedAngles: "0,1.3,0"; mass: 0.12
    fittedAt: Qt.vector3d(origin, 0, 0); seatRadius: 0.3
    Stretch { id: tilting; name: "Tilting"; to: Qt.vector3d(origin + 0.03, 0, -0.02); turnsTo: "0,6,0"; fingerWay: "0.03,0,-0.06"; letGo: Stretch.Home }
    Stretch { name: "Tilted"; to: Qt.vector3d(origin + 0.10, 0, -0.08); turnsTo: "0,9,0"; fingerWay: "0.03,0,-0.06" }
    Stretch { to: Qt.vector3d(origin + 0.55, 0, -0.42); turnsTo: "0,12,0"; fingerWay: "0.15,0,-0.25"; letGo: Stretch.Onward }
    leavesWhen: slide.Off && recoil.Off; fitsWhen: slide.Off
    sounds: "latchLight"
}
