import QtQuick
import Armourer

// The path of a round from a StanagMagazine into the chamber and out of the port.
MagazineFeed {
    feedPath: Way { from: "0.385,0,-0.068"; to: "0.28,0,-0.05"; then: "0,0,0" } // lip .. ramp .. chamber
    chamberPath: Way { from: "0,0,0"; to: "0.36,0,0" }
    rampAngle: "0,6,0"; muzzleSpeed: 900
}
