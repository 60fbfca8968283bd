import QtQuick
import Armourer

// What a pistol is built on. It lies with its left side up: there are the levers.
RootDetail {
    property alias port: port
    position: "0.35,0,0.4"; fromAngle: "0,0,0"; toAngle: "0,0,180"
    Node { id: port; position: "-0.12,-0.02,0.05"; angles: "20,0,0" } // cases fly along its z axis
}
