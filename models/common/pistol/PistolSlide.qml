import QtQuick
import Armourer

// A slide that runs back over its barrel, and comes off to the front. Its scene has a barrel, a recoil and a stopLever.
Carrier {
    id: slide
    property real rear: 0.2 // its way back begins at -0.3, and ends here
    // grooves for a SlideBody where fingers draw it back: so many, so far apart. The first: x,z, x,z, width
    function grooves(many, apart, first) { return [].concat(...Array.from({length: many}, (_, i) => first.map((v, of) => of % 2 || of == 4 ? v : v + apart * i))) }
    locked: slide.thrownBack
    position: "-0.9,0,1.3"
    stroke: Way { from: "-0.3,0,0"; to: Qt.vector3d(slide.rear, 0, 0) }
    sprung: recoil.On; fits: barrel.On && recoil.On
    sounds: "lightSlide"
    Node { id: boltFace }
}
