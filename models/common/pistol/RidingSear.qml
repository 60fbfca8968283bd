import QtQuick
import Armourer

// A sear that rides on the hammer as that is drawn, and drops into its notch. Its scene has a hammer.
Detail {
    id: rider
    required property vector3d at // its axle
    required property var outline
    property var led: [0.1,0, 0.3,0.7, 0.7,1, 0.75,0] // by how far the hammer is drawn
    property real wide: 0.05
    layer: 0; position: at; swings: [32,40]; angles: "0,40,0"
    Driven {
        by: hammer.pushed; led: rider.led
        position: rider.at; swings: [40,36]
        Extrusion { material: "steel"; width: rider.wide; bevel: 0.003; round: 0.004; outline: rider.outline }
    }
}
