import Armourer

// The rear part of the Makarov's slide: breech, firing pin, extractor and safety. The scene must have a `slide`.
Piece {
    id: breech
    property bool startsSafe: false
    // grooves for the slide, where fingers draw it back
    readonly property var grooves: [].concat(...Array.from({length: 15}, (_, i) => [0.275 + 0.0145 * i,-0.135, 0.275 + 0.0145 * i,0.025, 0.0085]))

    Block { material: "steel"; width: 0.165; bevel: 0.004; corners: [0,-0.07, 0.59,0.066] }
    Pin { material: "red"; x: 0.445; z: 0.0; radius: 0.014; from: 0.10; to: 0.1085 } // a red dot that is visible when the safety is on fire
    Toggle { // turned up, it lets the hammer down without a shot, and locks hammer, trigger and slide
        id: safety
        starts: breech.startsSafe ? "Safe" : "Fire"; apart: "Fire"
        lockedWhen: slide.back > 0.1 || slide.fliesBack
        position: "0.540,0,0"
        Notch { name: "Fire"; at: 40 }
        Notch { name: "Safe"; at: 72 }
        Pin { x: 0.540; z: 0; radius: 0.028; from: -0.112; to: 0.116 }
        readonly property vector3d startAngles: Qt.vector3d(0, breech.startsSafe ? 0 : -32, 0) // as a game begins
        ForgedLever { // round above its axle
            position: "0.540,0.107,0"; angles: safety.startAngles
            wall: 0.107; flat: 0.016; high: 0.032; pad: [-0.159, -0.246]; groove: [-0.234, -0.234]; grooves: 5; spacing: 0.0125
            top: [-0.246,0.030, -0.238,0.037, -0.168,0.039, -0.145,0.035, -0.060,0.035, -0.034,0.043, -0.008,0.044, 0.012,0.043, 0.032,0.032,
                0.044,0.010]
            bottom: [-0.246,-0.018, -0.238,-0.025, -0.168,-0.031, -0.145,-0.031, -0.060,-0.035, -0.034,-0.042, -0.008,-0.044, 0.012,-0.043,
                0.032,-0.032, 0.044,-0.010]
        }
        Node { position: "0.540,0,0"; angles: safety.startAngles; TouchBox { position: "-0.12,0.15,0"; size: "0.32,0.08,0.19" } }
    }
    FiringPin { // with three flat sides and no spring
        id: firingPin; when: !slide.Off; at: "0.615,0,0"; slidesBy: "-0.015,0,0"
        flutes: 3; depth: 0.005; profile: [0.605,0, 0.605,0.014, 0.55,0.014, 0.55,0.02, 0.10,0.02, 0.08,0.007, 0.012,0.007, 0.012,0]
    }
    SideExtractor { id: extractor; pivot: "0.15,-0.103,0" }
}
