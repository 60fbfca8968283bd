import QtQuick
import Armourer

// The two panels of a grip, seen as one body round the magazine, moulded with flat ribs across, which end within a smooth border.
Moulded {
    id: panels
    required property list<real> back   // their edges: x,z, x,z ... from the top down
    required property list<real> front
    required property list<real> halves // half their breadth, evenly spread from the top down
    property real soft: 0.05            // how broad their rounded edges are
    property real border: 0.034
    required property real first        // z of the uppermost groove
    required property int grooves
    required property real apart        // from one down to the next
    property real rises: 0              // so far toward the back
    property real wide: 0.35 * apart
    function across(line, z) { // x of an edge at a height
        for (let i = 0; i + 3 < line.length; i += 2)
            if ((line[i + 1] - z) * (line[i + 3] - z) <= 0) return line[i] + (line[i + 2] - line[i]) * (z - line[i + 1]) / (line[i + 3] - line[i + 1])
    }
    function groove(z) {
        const from = across(front, z) + border, to = across(back, z + rises) - border
        return { out: -0.4 * wide, soft: 0.7 * wide, round: 0.4 * wide, outline: [from,z, to,z + rises, to,z + rises + wide, from,z + wide] }
    }
    whole: true
    outline: front.concat(...Array.from({length: back.length / 2}, (_, i) => back.slice(back.length - 2 * i - 2, back.length - 2 * i)))
    fields: [{ y: halves, edge: soft }].concat(Array.from({length: grooves}, (_, i) => groove(first - apart * i)))
}
