import Armourer

// An empty belt whose links stay joined, thrown out once its box is empty. The scene must have a game called `gun`, a `belt`
// with its `rounds`, and a `beltPort`.
EmptyBelt {
    id: empty
    required property real radius // as in Link
    required property real pitch
    required property int links
    readonly property vector3d first: Qt.vector3d(0.1, 0, 0) // from the port
    readonly property vector3d next: Qt.vector3d(0, pitch, 0)
    mass: 0.2; port: beltPort; when: gun.firing && belt.Stowed && rounds.count < 1
    Link.Pocket { position: empty.first; angles: "90,0,0"; around: empty.radius; joined: true; count: empty.links; step: empty.next }
    Link.Bridge { position: empty.first; angles: "90,0,0"; around: empty.radius; pitch: empty.pitch; count: empty.links; step: empty.next }
}
