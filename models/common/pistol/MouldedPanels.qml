import Armourer

// The two panels of a grip, made as one body around the magazine, with moulded
// flat ribs across that end inside a smooth border.
Moulded {
    id: panels
    required property list<real> back   // their rear edge from the top down: x,z, x,z ...
    required property list<real> front
    required property list<real> halves // half their width at evenly spaced places, from the top down
    property real soft: 0.05            // the width of their rounded edges
    property real border: 0.034
    required property real first        // the z coordinate of the uppermost groove
    required property int grooves
    required property real spacing        // distance from one groove to the next below
    property real wide: 0.35 * spacing
    function across(line, z) { // the x coordinate of an edge at this height
        for (let i = 0; i + 3 < line.length; i += 2)
            if ((line[i + 1] - z) * (line[i + 3] - z) <= 0) return line[i] + (line[i + 2] - line[i]) * (z - line[i + 1]) / (line[i + 3] - line[i + 1])
    }
    function groove(z) {
        const from = across(front, z) + border, to = across(back, z) - border
        return { out: -0.4 * wide, soft: 0.7 * wide, round: 0.4 * wide, outline: [from,z, to,z, to,z + wide, from,z + wide] }
    }
    whole: true
    outline: front.concat(...Array.from({length: back.length / 2}, (_, i) => back.slice(back.length - 2 * i - 2, back.length - 2 * i)))
    fields: [{ y: halves, edge: soft }].concat(Array.from({length: grooves}, (_, i) => groove(first - spacing * i)))
}
