import Armourer

// A small coil spring that stands upright below the part that presses it: a sear, a catch, a detent.
Spring {
    property real height: 0.05
    angles: "0,90,0"; from: 0; to: height; radius: 0.007; wire: 0.003; turns: Math.round(height / 0.008)
}
