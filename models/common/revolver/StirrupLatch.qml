import Armourer

// The latch of Webley revolvers: a stirrup over the breech that holds the barrel's strap, with a lever for the thumb on
// the left. The scene must have a `barrel`.
Release {
    id: latch
    property real at: 0.47 // the x coordinate of its screw
    position: Qt.vector3d(latch.at, 0, -0.06); swings: [0,32]
    soundPressed: "latchLight"
    staysInWhen: barrel.Open && barrel.out < 0.08 // the closing strap pushes the latch back, which then snaps over it
    readonly property real o: latch.at - 0.47
    Extrusion { width: 0.036; middle: 0.098; bevel: 0.004; round: 0.03
        outline: [o + 0.432,-0.075, o + 0.428,0.000, o + 0.446,0.075, o + 0.452,0.140, o + 0.512,0.140, o + 0.518,0.060, o + 0.518,0.000, o + 0.565,-0.040,
            o + 0.630,-0.056, o + 0.685,-0.098, o + 0.714,-0.148, o + 0.700,-0.172, o + 0.670,-0.160, o + 0.625,-0.122, o + 0.560,-0.098, o + 0.480,-0.092] }
    Extrusion { width: 0.032; middle: -0.097; bevel: 0.004; round: 0.03
        outline: [o + 0.432,-0.085, o + 0.428,0.000, o + 0.446,0.075, o + 0.452,0.140, o + 0.512,0.140, o + 0.518,0.060, o + 0.515,-0.030, o + 0.495,-0.085] }
    Extrusion { width: 0.22; round: 0.015; outline: [o + 0.452,0.122, o + 0.452,0.158, o + 0.512,0.158, o + 0.512,0.122] }
    Loft { checkered: true; position: Qt.vector3d(latch.o, 0.112, 0); widths: [0.014, 0.022, 0.024, 0.018]; oval: [0.5]; bevel: 0.006
        top: [0.600,-0.052, 0.640,-0.068, 0.682,-0.102, 0.708,-0.146]; bottom: [0.600,-0.108, 0.630,-0.120, 0.665,-0.150, 0.690,-0.166] }
    ScrewHead { x: latch.at + 0.004; z: -0.050; wall: 0.114; r: 0.030; shank: 0.02 }
}
