import Armourer

// The empty links that a belt throws out: one, or as many as hang together.
Round {
    id: links
    required property real radius // the radius of the cases, in units
    required property real pitch
    property int count: 1
    gone: Node {}
    Link.Pocket { angles: "90,0,0"; around: links.radius; joined: links.count > 1; count: links.count; step: Qt.vector3d(0, links.pitch, 0) }
    Link.Bridge { angles: "90,0,0"; around: links.radius; pitch: links.pitch; count: links.count; step: Qt.vector3d(0, links.pitch, 0) }
}
