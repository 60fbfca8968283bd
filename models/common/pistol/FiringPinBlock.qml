import Armourer

// Blocks a firing pin or striker until a fully pulled trigger lifts it. The scene must have a `slide` and a `trigger`.
Driven {
    property real at: 0.42 // the x coordinate of its middle
    by: trigger.onSear; when: !slide.Off; led: [0.6,0, 0.95,1]
    position: Qt.vector3d(at, 0, -0.03); slidesTo: Qt.vector3d(at, 0, 0)
    Block { material: "steel"; width: 0.05; bevel: 0.006; corners: [at - 0.025,-0.075, at + 0.025,-0.018] }
}
