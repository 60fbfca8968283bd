import Armourer

// What an open bolt leaves to see: the hollow in the receiver's left wall, with the raceway in which the bolt's lug runs.
Node {
    id: way
    required property real from // the x coordinates of its ends
    required property real to
    property real radius: 0.060 // of the hollow
    property real top: 35       // degrees by which its edges lie above and below the bolt's axis
    property real bottom: -62
    TubeWall { from: way.from; to: way.to; radius: way.radius; first: way.bottom; last: -24; thickness: 0.008 }
    TubeWall { from: way.from; to: way.to; radius: way.radius; first: 24; last: way.top; thickness: 0.008 }
    TubeWall { material: "engraved"; from: way.from; to: way.to; radius: way.radius + 0.002; first: -26; last: 26; thickness: 0.002 }
}
