import QtQuick
import Armourer

// What a belt throws out once it is empty: single links, or as many as hang together.
BulletShell {
    id: links
    required property real radius // of the cases, in units
    required property real pitch
    property int count: 1
    gone: Node {}
    Link.Pocket { angles: "90,0,0"; around: links.radius; joined: links.count > 1; count: links.count; step: Qt.vector3d(0, links.pitch, 0) }
    Link.Bridge { angles: "90,0,0"; around: links.radius; pitch: links.pitch; count: links.count; step: Qt.vector3d(0, links.pitch, 0) }
}
