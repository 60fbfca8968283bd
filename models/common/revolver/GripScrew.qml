import QtQuick
import Armourer

// Holds both panels of a grip, which its scene calls leftGrip and rightGrip.
SlidingPart {
    id: screw
    required property point at // x and z of it
    property real wall: 0.157  // where its head lies
    position: "-0.55,0,1.05"; angles: "90,0,0"; toAngle: "90,0,0"; mass: 0.01; seat: 0.2
    home: Qt.vector3d(at.x, 0.15, at.y)
    Stretch { name: "Unscrewing"; to: Qt.vector3d(screw.at.x, 0.36, screw.at.y); turnsTo: "0,1080,0"; byItself: true; time: 0.5 }
    fitsWhen: leftGrip.On && rightGrip.On
    soundOut: "screwOut"; soundIn: "screwIn"
    TouchBox { position: Qt.vector3d(screw.at.x, 0, screw.at.y); size: "0.12,0.34,0.12" }
    ScrewHead { x: screw.at.x; z: screw.at.y; wall: screw.wall; shank: 0.22 }
}
