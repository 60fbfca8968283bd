import Armourer

// A slide that runs back over its barrel, and comes off to the front. The scene must
// have parts called `barrel` and `recoil`.
Carrier {
    id: slide
    property real rear: 0.2 // the x coordinate where its travel ends; it begins at -0.3
    // Grooves for a Milled, where fingers draw it back: their number, their
    // distance, and the first one as x,z, x,z, width.
    function grooves(many, apart, first) { return [].concat(...Array.from({length: many},
            (_, i) => first.map((v, of) => of % 2 || of == 4 ? v : v + apart * i))) }
    stroke: Way { from: "-0.3,0,0"; to: Qt.vector3d(slide.rear, 0, 0) }
    sprungWhen: recoil.On; fitsWhen: barrel.On && recoil.On
    sounds: "lightSlide"
}
