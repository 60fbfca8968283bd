import QtQuick
import Armourer

// Stands in the way of a firing pin or striker until a trigger drawn right back lifts it.
Driven {
    property real at: 0.42 // x of its middle
    by: trigger.onSear; when: !slide.Off; led: [0.6,0, 0.95,1]
    position: Qt.vector3d(at, 0, -0.03); slidesTo: Qt.vector3d(at, 0, 0)
    Block { material: "steel"; width: 0.05; bevel: 0.006; corners: [at - 0.025,-0.075, at + 0.025,-0.018] }
}
