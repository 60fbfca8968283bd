import Armourer

// An empty link that a belt throws out.
Round {
    id: links
    required property real radius // the radius of the cases, in units
    required property real pitch
    onlyWhole: Node {}
    Link.Pocket { angles: "90,0,0"; around: links.radius }
    Link.Bridge { angles: "90,0,0"; around: links.radius; pitch: links.pitch }
}
