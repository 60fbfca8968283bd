import Armourer

// The plug at the front of a rifle's gas block. After a quarter turn it comes out.
SlidingPart {
    id: plug; material: "nitrided"
    required property real x   // the x coordinate of its head
    required property real z
    property real comes: -0.22 // how far it is drawn out
    property real jumpsTo: 0.1 // fraction of that by which it comes out by itself once it has turned; 0: a finger must draw it on
    mass: 0.03
    fittedAt: Qt.vector3d(x, 0, z)
    Stretch { name: "Turned"; turnsTo: "90,0,0"; byItself: true; time: 0.3 }
    Stretch { to: Qt.vector3d(plug.x + plug.comes, 0, plug.z); turnsTo: "90,0,0"; jumpsTo: plug.jumpsTo }
    Rod { material: "steel"; axis: plug.z; from: plug.x + 0.11; to: plug.x; radius: 0.024 }
    Lathe { axis: plug.z; flutes: 8; depth: 0.005
        profile: [plug.x + 0.005,0, plug.x + 0.005,0.036, plug.x - 0.06,0.036, plug.x - 0.065,0.028, plug.x - 0.065,0] }
    Extrusion { width: 0.02; bevel: 0.004; round: 0.006
        outline: [plug.x,plug.z + 0.015, plug.x,plug.z + 0.06, plug.x - 0.03,plug.z + 0.06, plug.x - 0.035,plug.z + 0.015] }
    Driven { // its detent
        by: plug.held || !plug.On
        position: Qt.vector3d(plug.x + 0.04, 0.035, plug.z); slidesTo: Qt.vector3d(plug.x + 0.055, 0.035, plug.z)
        Rod { material: "steel"; axis: plug.z; middle: 0.03; from: plug.x + 0.04; to: plug.x + 0.005; radius: 0.006 }
    }
    TouchBox { position: Qt.vector3d(plug.x - 0.03, 0, plug.z + 0.01); size: "0.10,0.12,0.13" }
}
