import Armourer

// The rails along a slide's lower edges, which run in the frame's grooves, and the grooves over them. They show when the slide is off.
Block {
    id: rails
    required property real from // x of their ends
    required property real to
    required property real low  // the z coordinate of the slide's lower edge
    required property real half // how far its sides stand out there
    width: 0.016; middle: half - 0.034; bothSides: true; bevel: 0.002; corners: [from,low, to,low + 0.018]
    Block { material: "engraved"; width: 0.002; middle: rails.half - 0.0285; bothSides: true; bevel: 0
        corners: [rails.from,rails.low + 0.018, rails.to,rails.low + 0.040] }
}
