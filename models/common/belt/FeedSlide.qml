import Armourer

// The slide in the cover of a belt feed. The carrier moves it to and fro by the feed lever. Its pawl passes over each round,
// drops behind it, and so moves the belt. If the carrier is not called `slide`, the scene must set both `by` and `pawlBy`.
Driven {
    id: feedSlide
    required property real front // x of its ends
    required property real rear
    required property real height
    property alias pawlBy: pawl.by
    property real middle: 0.045  // the y coordinate when the carrier is in front
    property real travel: -0.035   // how far it moves when the carrier comes back

    by: slide.back; led: [0.14,0, 0.87,1]
    position: Qt.vector3d(front, middle, height)
    slidesBy: Qt.vector3d(0, travel, 0)
    Extrusion {
        material: "steel"; width: 0.08; middle: feedSlide.middle; bevel: 0.003; round: 0.006
        outline: [feedSlide.front,feedSlide.height, feedSlide.front,feedSlide.height + 0.016, feedSlide.rear,feedSlide.height + 0.016,
            feedSlide.rear,feedSlide.height]
    }
    Driven {
        id: pawl
        readonly property real quarter: (feedSlide.rear - feedSlide.front) / 4
        by: slide.back; led: [0.14,0, 0.5,1, 0.87,0]
        position: Qt.vector3d(feedSlide.front, feedSlide.middle - 0.025, feedSlide.height); endAngles: "16,0,0"
        Extrusion {
            material: "steel"; width: 0.05; middle: feedSlide.middle; bevel: 0.003; count: 2; step: Qt.vector3d(pawl.quarter * 2, 0, 0)
            outline: [feedSlide.front + pawl.quarter / 2,feedSlide.height - 0.024, feedSlide.front + pawl.quarter / 2,feedSlide.height + 0.002,
                feedSlide.front + pawl.quarter * 1.5,feedSlide.height + 0.002, feedSlide.front + pawl.quarter * 1.5,feedSlide.height - 0.024]
        }
    }
}
