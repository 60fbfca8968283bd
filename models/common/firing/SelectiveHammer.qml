import Armourer

// The hammer of a closed bolt, with three sears. The first releases it only when the bolt is closed. The second holds it
// after a single shot until the trigger is let go. The third is the trigger's own. The scene must have a `trigger`, and a
// `selector` with the notches Safe, Single and Auto. In the plan the hammer lies back, out of the bolt's way.
Hammer {
    id: hammer; material: "steel"
    property real pinX // the x coordinate of its axis
    property real pinZ
    property real scale: 1
    property bool wound: true // show its spring around its axis
    property alias cockedWhen: front.when // the trigger's sear holds the hammer while this holds
    property alias disconnectedWhen: back.when // the second sear holds it while this holds
    function at(pairs) { return pairs.map((v, i) => (i % 2 ? pinZ : pinX) + v * scale) } // x,z ... from its pin
    touchable: false; position: Qt.vector3d(pinX, 0, pinZ)
    swings: [20,115]
    cam: [0,20, 0.3,113, 1,114]
    Sear { state: Hammer.UntilLocked; at: 106; when: hammer.actionOpen; sound: "soundOnAutoCock" }
    Sear { id: back; state: Hammer.Disconnected; at: 106; when: (selector.Single || selector.Safe) && !trigger.reset; sound: "soundOnBackCock" }
    Sear { id: front; state: Hammer.Cocked; at: 100; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
    Pin { x: hammer.pinX; z: hammer.pinZ; bevel: 0.002; radius: 0.010; length: 0.12 }
    Pin { // the coils of its spring, on both sides
        visible: hammer.wound
        material: "spring"; x: hammer.pinX; z: hammer.pinZ; bevel: 0.001; count: 2; step: "0,-0.087,0"
        profile: [0.032,0, 0.032,0.019, 0.035,0.023, 0.038,0.019, 0.041,0.023, 0.044,0.019, 0.047,0.023, 0.050,0.019, 0.053,0.023, 0.055,0.019, 0.055,0]
    }
    // the spring's ends push the hammer from behind
    Strip { visible: hammer.wound; material: "spring"; width: 0.006; middle: 0.035; bothSides: true; thickness: 0.006; round: 0.005
        path: hammer.at([0.02,0.0, 0.038,0.03, 0.035,0.085]) }
    Extrusion { width: 0.06 * hammer.scale; bevel: 0.006; round: 0.01; outline: hammer.at([-0.025,-0.025, -0.035,0.13, 0.02,0.14, 0.04,0.10, 0.025,-0.025]) }
}
