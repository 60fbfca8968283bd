import Armourer

// A belt that hangs out of the feed on the left and across the table. Only the cover holds it down. The scene must
// have a part called `cover`.
Belt {
    id: belt
    required property string kind   // the cartridge, by its name in rounds.js
    property real pitch: 0.0715     // distance from one round to the next
    property bool joined            // as in Link
    property alias capacity: rounds.capacity
    property alias shown: rounds.shown
    property alias pathOut: rounds.pathOut
    property alias trails: rounds.trails
    property alias byItself: lifted.byItself // it rises while a finger only rests on it
    mass: 0.6; fittedAt: "0.45,0,0.135"; seatRadius: 0.25
    Stretch { id: lifted; to: "0.45,0,0.50"; letGo: Stretch.Home }
    leavesWhen: !cover.On
    leftOut: true; led: [0.14,0, 0.87,1]
    soundIn: "roundsIn"; soundOut: "soundOut"; soundFallDown: "fallSteel"
    Block { id: lyingBelt; visible: false; width: 0.06; corners: [0.0,-1.24, 0.45,0.16] } // invisible; the shape with which it lies on the table
    stack: LinkBelt {
        id: rounds
        position: "0.45,0,0.135" // the base of the round that the bolt takes next
        capacity: 100; shown: 73; pitch: belt.pitch; reaches: 26.5
        // the end of the path lies on the table, beyond the visible part
        path: [0,0.135, 0.115,0.135, 0.115,-0.30, 0.085,-0.52, 0.085,0.12 - 26 * belt.pitch, 0.40,0.12 - 26 * belt.pitch, 0.40,0.10]
        pathOver: [0,0.135, 0.17,0.135, 0.21,0.08, 0.21,-0.20, 0.16,-0.42, 0.03,-0.68, -0.08,-0.85, -0.08,0.25 - 26 * belt.pitch, -0.40,0.25 - 26 * belt.pitch,
            -0.40,0.10]
        round: Component { LinkedRound { kind: belt.kind; pitch: belt.pitch; joined: belt.joined } }
        emptyLink: Component { Link { radius: 0.03; pitch: belt.pitch; joined: belt.joined } }
    }
}
