import Armourer

// The block below a Kalashnikov's carrier in which the bolt turns. It pushes the hammer back.
Extrusion {
    id: sleeve
    property real from: 0.14
    property real to: 0.335
    width: 0.092; bevel: 0.002; round: 0.006
    outline: [sleeve.from,0.02, sleeve.from - 0.01,0.09, sleeve.to + 0.025,0.09, sleeve.to,0.02]
    Lathe { axis: 0.02; profile: [sleeve.from,0.03, sleeve.from,0.046, sleeve.to,0.046, sleeve.to,0.03] }
}
