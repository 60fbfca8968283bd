import QtQuick
import Armourer

// What is seen of a SelectiveHammer's sears, besides the trigger's own: on the left the one that waits for the bolt to shut, on
// the right the one that keeps the hammer after a single shot. They reach for its head, which lies back between them.
Driven { // by nothing: it stays where the weapon has it
    id: sears
    property real pinX // the hammer's
    property real pinZ
    property real scale_: 1
    property alias linked: single.when // to the trigger
    function at(pairs) { return pairs.map((v, i) => (i % 2 ? pinZ : pinX) + v * scale_) }
    Driven {
        by: hammer.waits
        position: Qt.vector3d(sears.pinX + 0.20 * sears.scale_, 0.036 * sears.scale_, sears.pinZ - 0.01 * sears.scale_); swings: [32,20]
        Extrusion { material: "steel"; width: 0.016 * sears.scale_; middle: 0.036 * sears.scale_; bevel: 0.003; round: 0.006; outline: sears.at([0.185,-0.015, 0.185,0.035, 0.15,0.045, 0.155,0.065, 0.205,0.06, 0.215,-0.015]) }
    }
    Driven {
        id: single
        by: hammer.Disconnected || (selector.Single && trigger.pulled > 0.65)
        position: Qt.vector3d(sears.pinX + 0.16 * sears.scale_, -0.036 * sears.scale_, sears.pinZ - 0.01 * sears.scale_); swings: [32,20]
        Extrusion { material: "steel"; width: 0.016 * sears.scale_; middle: -0.036 * sears.scale_; bevel: 0.003; round: 0.006; outline: sears.at([0.10,-0.015, 0.15,-0.005, 0.145,0.025, 0.115,0.035, 0.12,0.055, 0.165,0.05, 0.175,-0.015]) }
    }
}
