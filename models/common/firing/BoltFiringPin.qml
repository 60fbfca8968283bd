import Armourer

// The firing pin of a plain bolt. The falling hammer presses it forward. The scene must have a part called `hammer`.
Driven {
    id: striker
    required property real tip
    required property real head // the x coordinate where the hammer strikes it
    readonly property real k: 1 / mmPerUnit
    by: hammer.back; led: [0,1, 0.06,0]
    position: Qt.vector3d(head, 0, 0); slidesTo: Qt.vector3d(head - 4 * k, 0, 0)
    Lathe { material: "steel"; profile: [tip,0, tip,1.4 * k, head - 24 * k,1.4 * k, head - 24 * k,3.2 * k, head,3.2 * k, head,0] }
}
